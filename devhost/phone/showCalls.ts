import type { HostCall } from '../hostModule';
import { shownArguments } from './shownArguments';

const list = document.querySelector('.calls ol') as HTMLOListElement;
const filter = document.querySelector('.calls input') as HTMLInputElement;

const hideOthers = (line: HTMLElement) => {
  line.hidden = !line.textContent?.toLowerCase().includes(filter.value.toLowerCase());
};
filter.addEventListener('input', () => {
  for (const line of list.children) hideOthers(line as HTMLElement);
});

function lineOf(call: HostCall): HTMLElement {
  const line = document.createElement('li');
  const place = document.createElement('span');
  place.textContent = `${call.module}.`;
  const name = document.createElement('b');
  name.textContent = call.method;
  line.append(place, name, `(${shownArguments(call)})`);
  hideOthers(line);
  return line;
}

/** Shows the plug-in's calls, the latest on top. A shorter list than before belongs to another plug-in. */
export function showCalls(calls: HostCall[]): void {
  if (calls.length < list.children.length) list.replaceChildren();
  for (const call of calls.slice(list.children.length)) list.prepend(lineOf(call));
}
