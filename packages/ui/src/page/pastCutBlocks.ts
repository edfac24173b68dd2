import type { HostInstance } from 'react-native';

/** So much above the letters of a line is blank. */
const blank = 3;

/**
 * The height on the screen, from `edge` on, at which a content can end without cutting through a line: whatever stands
 * above the field is then visible as a whole or not at all.
 */
export function pastCutBlocks(content: HostInstance, edge: number, fieldTop: number): number {
  let past = edge;
  for (const block of content.children) {
    const { top, bottom } = block.getBoundingClientRect();
    if (top + blank >= past || bottom <= past) continue;
    past = bottom <= fieldTop ? bottom : pastCutBlocks(block as HostInstance, past, fieldTop);
  }
  return past;
}
