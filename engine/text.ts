// Widths of letters and the breaking of lines.

/** Marks that never begin a line. */
const CLOSING = new Set('，。！？、：；”’）》」…~,.!?:;)');

/** The game's font, Noto Sans SC ExtraBold, at size 1: how far letters reach above and below the line they stand on. */
export const FONT = { ascent: 1.16, descent: 0.288 };
/** From the middle of a line down to where its letters stand, at size 1. */
export const FOOT = 0.38;

const LARGE = 40;
/** How wide a line in their own colour rounds the corners of large letters. Drawing it takes longer than the letters themselves. */
export const roundingOf = (size: number) => (size < LARGE ? 0 : size * 0.0125);

/** The font's own widths, in thousandths of the size: from the space to "~", then from the hard space to "ÿ". */
const ASCII = [
  228, 384, 603, 599, 599, 974, 756, 338, 389, 389, 518, 599, 338, 377, 338, 386, 599, 599, 599, 599, 599, 599, 599,
  599, 599, 599, 338, 338, 599, 599, 599, 525, 1024, 651, 688, 662, 722, 623, 595, 725, 766, 340, 577, 697, 588, 865,
  757, 778, 677, 778, 695, 631, 633, 755, 631, 925, 642, 594, 616, 389, 386, 389, 599, 570, 631, 598, 651, 532, 651,
  588, 385, 607, 649, 313, 314, 619, 323, 974, 649, 631, 651, 651, 450, 502, 433, 646, 591, 880, 580, 589, 522, 389,
  304, 389, 599,
];
const LATIN = [
  228, 384, 599, 599, 599, 599, 304, 1000, 631, 854, 408, 543, 599, 377, 524, 631, 413, 1000, 428, 428, 631, 674, 1000,
  1000, 631, 428, 423, 543, 920, 960, 930, 525, 651, 651, 651, 651, 651, 651, 961, 662, 623, 623, 623, 623, 340, 340,
  340, 340, 750, 757, 778, 778, 778, 778, 778, 1000, 778, 755, 755, 755, 755, 594, 700, 716, 598, 598, 598, 598, 598,
  598, 895, 532, 588, 588, 588, 588, 313, 313, 313, 313, 637, 649, 631, 631, 631, 631, 631, 1000, 631, 646, 646, 646,
  646, 589, 651, 589,
];
const OTHERS: Readonly<Record<string, number>> = { '–': 547, '—': 911, '€': 599, '™': 774 };

/** Everything else is as wide as a Chinese sign. */
const widthOf = (letter: string, code: number) => ASCII[code - 0x20] ?? LATIN[code - 0xa0] ?? OTHERS[letter] ?? 1000;

/** The width of a text for letters of size 1. */
export function advance(text: string): number {
  let sum = 0;
  for (const letter of text) sum += widthOf(letter, letter.codePointAt(0)!);
  return sum / 1000;
}

/** Some mini-game runtimes know nothing of words. */
const dictionary =
  typeof Intl === 'object' && Intl.Segmenter ? new Intl.Segmenter('zh', { granularity: 'word' }) : undefined;

/** The words of a text, with all that stands between them; none where the device doesn't know them. */
export const wordsOf = (text: string): readonly string[] | undefined =>
  dictionary && Array.from(dictionary.segment(text), ({ segment }) => segment);

/**
 * Breaks a text into lines no wider than `width`; line breaks in the text stay. No sign is left alone in the last line, and no
 * word is torn where that takes no further line: a text is as large on every device.
 */
export function breakLines(text: string, size: number, width: number): string[] {
  return text.split('\n').flatMap(paragraph => {
    const lines = fill(paragraph, size, width);
    const words = lines.length > 1 && wordsOf(paragraph);
    if (!words) return lines;
    const whole = fill(
      words.flatMap(word => (advance(word) * size > width ? [...word] : word)),
      size,
      width,
    );
    return whole.length === lines.length && whole.at(-1)!.length > 1 ? whole : lines;
  });
}

/** Puts as many pieces into each line as there is room for. */
function fill(pieces: Iterable<string>, size: number, width: number): string[] {
  const lines: string[][] = [[]];
  let room = width + 0.01;
  for (const piece of pieces) {
    const taken = advance(piece) * size;
    room -= taken;
    if (room >= 0 || CLOSING.has(piece[0]!) || lines.at(-1)!.length === 0) lines.at(-1)!.push(piece);
    else {
      lines.push([piece]);
      room = width + 0.01 - taken;
    }
  }
  const [before = [], last] = lines.slice(-2);
  if (last?.join('').length === 1 && before.length > 2 && !CLOSING.has(before.at(-1)!)) last.unshift(before.pop()!);
  return lines.map(line => line.join(''));
}
