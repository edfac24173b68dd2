import { keyboardHeight } from '../react-native/keyboardHeight';

/** Characters after which a line may end. */
const breaksAfter = /[\s\u00ad\u200b\u200e/–—-]/;
/** Scripts that have no blanks between words, so lines may break anywhere. */
const breaksAnywhere = /[\u0e00-\u109f\u1780-\u17ff\u2e80-\uffdc]/;

interface Line {
  text: string;
  box: DOMRect;
}

/** The lines into which a text is broken. */
function linesOf(text: Text): Line[] {
  const range = text.ownerDocument.createRange();
  const lines: Line[] = [];
  for (let at = 0; at < text.length; at++) {
    range.setStart(text, at);
    range.setEnd(text, at + 1);
    // After a soft hyphen, the range also includes the end of the line before. Only the last box belongs to the letter.
    const box = [...range.getClientRects()].at(-1) ?? range.getBoundingClientRect();
    const line = lines.at(-1);
    const letter = text.data[at] ?? '';
    if (!line || (box.width > 0 && box.top >= line.box.bottom - 1)) lines.push({ text: letter, box });
    else {
      line.text += letter;
      // A blank at the end of a line may be outside its frame, where it can't be seen.
      if (!letter.trim()) continue;
      const left = Math.min(line.box.left, box.left);
      const right = Math.max(line.box.right, box.right);
      line.box = new DOMRect(left, line.box.top, right - left, line.box.height);
    }
  }
  return lines;
}

const tearsWord = (line: Line, next: Line | undefined) =>
  next &&
  !breaksAfter.test(line.text.slice(-1)) &&
  !/^[\s\u00ad]/.test(next.text) &&
  !breaksAnywhere.test(next.text);

const isCut = ({ scrollWidth, clientWidth, scrollHeight, clientHeight, ownerDocument }: Element) =>
  // Sizes are rounded, so they may differ by a pixel.
  ownerDocument !== null && (scrollWidth > clientWidth + 1 || scrollHeight > clientHeight + 1);

/** Whether a line is cut off at the edge of a surrounding element. */
function leavesItsFrame(element: Element, { box }: Line): boolean {
  for (let frame = element.parentElement; frame; frame = frame.parentElement) {
    const { left, right } = frame.getBoundingClientRect();
    const isClosed = getComputedStyle(frame).overflowX !== 'visible';
    if (isClosed && (box.left < left - 1 || box.right > right + 1)) return true;
  }
  return false;
}

/** Whether a line above the field that is being filled in was only half scrolled away. */
function isHalfScrolledAway(element: Element, { box }: Line): boolean {
  if (!element.ownerDocument.activeElement?.matches('input')) return false;
  for (let frame = element.parentElement; frame; frame = frame.parentElement) {
    const { top } = frame.getBoundingClientRect();
    // The upper and lower edges of a line are blank.
    if (/auto|scroll/.test(getComputedStyle(frame).overflowY) && box.top < top - 3 && box.bottom > top + 3)
      return true;
  }
  return false;
}

/** Whether scrolling would bring this height of a page into view. */
function isScrolledAway(element: Element, y: number): boolean {
  let scrolls = false;
  for (let frame = element.parentElement; frame; frame = frame.parentElement) {
    const { top, bottom } = frame.getBoundingClientRect();
    const { overflowY } = getComputedStyle(frame);
    scrolls ||= /auto|scroll/.test(overflowY);
    if (scrolls && overflowY !== 'visible' && (y < top || y > bottom)) return true;
  }
  return false;
}

/** Whether something covers a line. */
function isCovered(element: Element, { box }: Line): boolean {
  const y = (box.top + box.bottom) / 2;
  if (isScrolledAway(element, y)) return false;
  return [box.left + 2, (box.left + box.right) / 2, box.right - 2].some(x => {
    const top = element.ownerDocument.elementFromPoint(x, y);
    return top !== null && !top.contains(element) && !element.contains(top);
  });
}

function hintFaults(field: HTMLInputElement): string[] {
  const view = field.ownerDocument.defaultView;
  const pen = document.createElement('canvas').getContext('2d');
  if (!view || !pen) return [];
  const { font, paddingLeft, paddingRight } = view.getComputedStyle(field);
  pen.font = font;
  const room = field.clientWidth - Number.parseFloat(paddingLeft) - Number.parseFloat(paddingRight);
  return pen.measureText(field.placeholder).width > room ? [`cut: ${field.placeholder}`] : [];
}

/** Whether something isn't quite on the part of the screen that a turned phone's camera leaves. */
function isOffScreen({ left, right }: DOMRect, { body, defaultView }: Document): boolean {
  const measure = body.querySelector('[style*=safe-area-inset]');
  const beside = measure ? Number.parseFloat(getComputedStyle(measure).paddingLeft) : 0;
  return left < beside - 1 || right > (defaultView?.innerWidth ?? 0) - beside + 1;
}

function textFaults(element: Element, text: Text): string[] {
  const lines = linesOf(text);
  const faults = {
    cut: isCut(element) || lines.some(line => leavesItsFrame(element, line)),
    'half scrolled away': lines.some(line => isHalfScrolledAway(element, line)),
    torn: lines.some((line, at) => tearsWord(line, lines[at + 1])),
    'off the screen': lines.some(({ box }) => isOffScreen(box, element.ownerDocument)),
    covered: lines.some(line => isCovered(element, line)),
  };
  return Object.entries(faults).flatMap(([fault, isThere]) => (isThere ? [`${fault}: ${text.data}`] : []));
}

/** How far the element can be moved up by scrolling. */
function wayUp(element: Element): number {
  let way = 0;
  for (let frame = element.parentElement; frame; frame = frame.parentElement) {
    if (/auto|scroll/.test(getComputedStyle(frame).overflowY))
      way += frame.scrollHeight - frame.clientHeight - frame.scrollTop;
  }
  return way;
}

/** Whether the middle of a button can't be reached, not even by scrolling. */
function isOutOfReach(button: Element): boolean {
  const { top, bottom } = button.getBoundingClientRect();
  const y = (top + bottom) / 2;
  if (isScrolledAway(button, y)) return false;
  const { activeElement, defaultView: view } = button.ownerDocument;
  if (!view) return false;
  // While a field has the focus, the keyboard covers the lower part.
  const covered = activeElement?.matches('input') ? keyboardHeight(view) : 0;
  if (y < 0 || y - wayUp(button) > view.innerHeight - covered) return true;
  for (let frame = button.parentElement; frame; frame = frame.parentElement) {
    const edges = frame.getBoundingClientRect();
    if (getComputedStyle(frame).overflowY === 'hidden' && (y < edges.top || y > edges.bottom)) return true;
  }
  return false;
}

/**
 * Finds what a user couldn't read or press on the page, or in the dialog above it: texts that are cut off, broken
 * within a word, covered or off the screen, and buttons that can't be reached.
 */
export function layoutFaults({ body }: Document): string[] {
  const shown = [...body.querySelectorAll('[aria-modal=true]')].at(-1) ?? body;
  const isSeen = (element: Element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
  const faults: string[] = [];
  const texts = body.ownerDocument.createTreeWalker(shown, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) {
    const text = texts.currentNode as Text;
    const element = text.parentElement;
    if (element && text.data.trim() && !element.closest('script, style') && isSeen(element))
      faults.push(...textFaults(element, text));
  }
  for (const field of shown.querySelectorAll('input')) {
    if (!field.value && isSeen(field)) faults.push(...hintFaults(field));
  }
  for (const button of shown.querySelectorAll('[role=button]')) {
    const isOff = isOffScreen(button.getBoundingClientRect(), body.ownerDocument);
    if (isSeen(button) && (isOff || isOutOfReach(button)))
      faults.push(`out of reach: ${button.ariaLabel ?? button.textContent}`);
  }
  return faults;
}
