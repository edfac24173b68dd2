/**
 * For the style of a text whose lines are low. Phones cut what reaches past them: the lower parts of Arabic letters, and
 * the upper marks of Thai. The padding makes room for them, and the negative margin keeps the text's place.
 */
export const roomForMarks = { paddingVertical: 4, marginVertical: -4 } as const;
