import { type ReactNode, useState } from 'react';

interface SampleProps<State> {
  start: State;
  children: (state: State, setState: (state: State) => void) => ReactNode;
}

/** Gives a component a state of its own, so that using it changes no other one. */
export function Sample<State>({ start, children }: SampleProps<State>) {
  const [state, setState] = useState(start);
  return children(state, setState);
}
