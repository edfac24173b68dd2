/*
 * Runs masked on nested arguments and checks that secrets vanish by member name, even within JSON
 * text, while the rest stays.
 */
import { expect, test } from 'vitest';
import { masked } from './masked';

test('the log of host calls tells no secret', () => {
  const session = JSON.stringify({ uid: 7, token: 'a', qxiot: { h: 'b' } });
  const options = { headers: { 'X-TOVRA-K': 'c', 'Content-Type': 'json' } };
  expect(masked([{ data: session }, options, '{broken'.slice(1)])).toBe(
    '[{"data":{"uid":7,"token":"•••","qxiot":"•••"}},{"headers":{"X-TOVRA-K":"•••","Content-Type":"json"}},"broken"]',
  );
});
