import { draw } from '@norvane/devhost/testing/draw';
import { forgetUser } from '@norvane/sdk/src/session/signedInUser';
import { expect, test, vi } from 'vitest';
import { useLoadingStore } from './useLoadingStore';
import { type RunPageTask, usePageTask } from './usePageTask';

let run: RunPageTask;
function Page({ tellLate }: { tellLate?: (error: unknown) => void }) {
  run = usePageTask(tellLate);
  return null;
}

const isLoading = () => useLoadingStore.getState().isLoading;

test('the overlay lasts as long as a task, and what a task answers goes to its page', async () => {
  draw(<Page />);
  const [first, second] = [Promise.withResolvers<string>(), Promise.withResolvers<string>()];
  const answers = [run(() => first.promise), run(() => second.promise)];
  first.resolve('saved');
  await expect(answers[0]).resolves.toBe('saved');
  expect(isLoading()).toBe(true);
  second.reject(new Error('refused'));
  await expect(answers[1]).rejects.toThrow('refused');
  expect(isLoading()).toBe(false);
});

test('a page that goes takes its overlay along, and hears no more of its tasks', async () => {
  const { redraw } = draw(<Page />);
  const answer = Promise.withResolvers<void>();
  const heard: string[] = [];
  run(() => answer.promise).then(
    () => heard.push('answer'),
    () => heard.push('error'),
  );
  expect(isLoading()).toBe(true);
  redraw(null);
  expect(isLoading()).toBe(false);
  answer.resolve();
  await new Promise(resolve => setTimeout(resolve));
  expect(heard).toEqual([]);
});

test.each([
  ['the user', () => {}, 1],
  ['nobody who has signed in since', forgetUser, 0],
])('what fails after the page has closed is told to %s', async (_, meanwhile, times) => {
  const tellLate = vi.fn();
  const { redraw } = draw(<Page tellLate={tellLate} />);
  const answer = Promise.withResolvers<void>();
  await expect(run(() => Promise.reject(new Error('at once')))).rejects.toThrow('at once');
  run(() => answer.promise);
  redraw(null);
  meanwhile();
  answer.reject(new Error('late'));
  await new Promise(resolve => setTimeout(resolve));
  expect(tellLate.mock.calls).toEqual(Array(times).fill([new Error('late')]));
});
