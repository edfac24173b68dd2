interface TextRun {
  text: string;
  isBold: boolean;
}

/** The runs of a text in which "<b>" and "</b>" mark passages. Only a pair on one line counts. */
export const parseHtmlText = (html: string): TextRun[] =>
  // Splitting by a group keeps what it holds: each second part is a marked passage.
  html
    .split(/<b>(.*?)<\/b>/)
    .map((text, at) => ({ text, isBold: at % 2 === 1 }))
    .filter(({ text, isBold }) => text || isBold);
