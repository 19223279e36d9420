// Widths of letters and the breaking of lines.

/** Marks that never begin a line. */
const CLOSING = new Set('，。！？、：；”’）》」…~,.!?:;)');

/** The game's font, Noto Sans SC Bold, at size 1: how far letters reach above and below the line they stand on. */
export const FONT = { ascent: 1.16, descent: 0.288 };

/** The font's own widths, in thousandths of the size: from the space to "~", then from the hard space to "ÿ". */
const ASCII = [
  227, 370, 574, 590, 590, 963, 740, 325, 378, 378, 507, 590, 325, 370, 325, 387, 590, 590, 590, 590, 590, 590, 590,
  590, 590, 590, 325, 325, 590, 590, 590, 514, 1007, 641, 681, 656, 714, 615, 585, 717, 757, 330, 568, 686, 578, 853,
  749, 770, 667, 770, 682, 624, 625, 748, 619, 915, 627, 580, 613, 378, 387, 378, 590, 567, 626, 591, 644, 527, 644,
  581, 372, 597, 640, 304, 306, 604, 315, 964, 641, 626, 644, 644, 437, 495, 421, 637, 576, 863, 562, 574, 511, 378,
  296, 378, 590,
];
const LATIN = [
  227, 370, 590, 590, 590, 590, 296, 1000, 626, 849, 403, 529, 590, 370, 513, 626, 404, 1000, 424, 424, 626, 664, 1000,
  1000, 626, 424, 420, 529, 909, 948, 921, 514, 641, 641, 641, 641, 641, 641, 951, 656, 615, 615, 615, 615, 330, 330,
  330, 330, 742, 749, 770, 770, 770, 770, 770, 1000, 770, 748, 748, 748, 748, 580, 690, 700, 591, 591, 591, 591, 591,
  591, 891, 527, 581, 581, 581, 581, 304, 304, 304, 304, 630, 641, 626, 626, 626, 626, 626, 1000, 626, 637, 637, 637,
  637, 574, 644, 574,
];
const OTHERS: Readonly<Record<string, number>> = { '–': 544, '—': 908, '€': 590, '™': 760 };

/** Everything else is as wide as a Chinese sign. */
const widthOf = (letter: string, code: number) => ASCII[code - 0x20] ?? LATIN[code - 0xa0] ?? OTHERS[letter] ?? 1000;

/** The width of a text for letters of size 1. */
export function advance(text: string): number {
  let sum = 0;
  for (const letter of text) sum += widthOf(letter, letter.codePointAt(0)!);
  return sum / 1000;
}

/** Breaks a text into lines no wider than `width`; line breaks in the text stay. No sign is left alone in the last line. */
export function breakLines(text: string, size: number, width: number): string[] {
  return text.split('\n').flatMap(paragraph => {
    const lines = [''];
    for (const letter of paragraph) {
      const line = lines.at(-1)! + letter;
      if (line.length > 1 && advance(line) * size > width + 0.01 && !CLOSING.has(letter)) lines.push(letter);
      else lines[lines.length - 1] = line;
    }
    const [before = '', last] = lines.slice(-2);
    if (last?.length === 1 && before.length > 2 && !CLOSING.has(before.at(-1)!))
      lines.splice(-2, 2, before.slice(0, -1), before.at(-1)! + last);
    return lines;
  });
}
