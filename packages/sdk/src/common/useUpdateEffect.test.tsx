import { draw } from '@norvane/devhost/testing/draw';
import type { DependencyList } from 'react';
import { expect, test } from 'vitest';
import { useUpdateEffect } from './useUpdateEffect';

function Page(props: { value: string; deps?: DependencyList; runs: string[] }) {
  useUpdateEffect(() => void props.runs.push(props.value), props.deps);
  return null;
}

test.each<[string, (value: string) => DependencyList | undefined, string[]]>([
  ['a list runs when an entry changes', value => [value], ['b']],
  ['an empty list runs once', () => [], ['a']],
  ['no list runs at each drawing', () => undefined, ['a', 'a', 'b']],
])('%s', (_, deps, expected) => {
  const runs: string[] = [];
  const page = (value: string) => <Page value={value} deps={deps(value)} runs={runs} />;
  const { redraw } = draw(page('a'));
  redraw(page('a'));
  redraw(page('b'));
  expect(runs).toEqual(expected);
});
