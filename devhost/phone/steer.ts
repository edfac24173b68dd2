import type { ForcedAnswer } from '../cloud/World';
import { events, offer } from './choices';
import { cloud, field, find, host } from './page';

/** Handles a form without leaving the page, and shows the outcome beside its button. */
function onSend(form: HTMLFormElement, send: () => Promise<void> | void): void {
  const outcome = form.querySelector('output');
  form.addEventListener('submit', async event => {
    event.preventDefault();
    try {
      await send();
      if (outcome) outcome.textContent = 'Done';
    } catch (error) {
      if (outcome) outcome.textContent = String(error);
    }
  });
  form.addEventListener('input', () => {
    if (outcome) outcome.textContent = '';
  });
}

const answer = find<HTMLFormElement>('form#answer');
const given = (name: string) => field(name, answer).value;

/** A refusal that is valid in the envelopes of all APIs. The codes of the IoT API are texts. */
function refusal(): object {
  const code = Number(given('code')) || given('code');
  return { success: false, code, error_code: code, msg: '' };
}

const outcomes: Record<string, () => Omit<ForcedAnswer, 'path'>> = {
  refused: () => ({ answer: refusal() }),
  lost: () => ({ status: 0 }),
  late: () => ({ delay: 5000 }),
  html: () => ({ status: 502, answer: '<!doctype html><title>Bad gateway</title>' }),
  // Success in the envelopes of all APIs.
  empty: () => ({ answer: { code: 200, success: true, error_code: 0 } }),
  own: () => ({ answer: JSON.parse(given('body')) }),
};

function showOutcomeFields(): void {
  for (const label of answer.querySelectorAll<HTMLElement>('[data-outcome]')) {
    label.hidden = label.dataset.outcome !== given('outcome');
  }
}
answer.addEventListener('change', showOutcomeFields);
showOutcomeFields();

onSend(answer, () => cloud().answer({ path: given('path'), ...outcomes[given('outcome')]?.() }));

field('path', answer).addEventListener('focus', async () => {
  const asked = new Set((await cloud().requests()).map(({ path }) => path));
  offer(
    '#paths',
    [...asked].map(path => [path, '']),
  );
});

const event = find<HTMLFormElement>('form#event');
const [name, payload] = [field('event', event), field('payload', event)];

function suggestPayload(): void {
  payload.value = JSON.stringify(events[name.value as keyof typeof events]) ?? '';
}
name.addEventListener('change', suggestPayload);
suggestPayload();

onSend(event, () => host()?.emit(name.value, payload.value ? JSON.parse(payload.value) : undefined));
