// Widths of letters and the breaking of lines.

/** Marks that never begin a line. */
const CLOSING = new Set('，。！？、：；”’）》…~,.!?:;)');

const isWide = (code: number) => code > 0x2e7f || code === 0x2014 || code === 0x2026;

/** The width of a text for letters of size 1. */
export function advance(text: string): number {
  let sum = 0;
  for (const letter of text) sum += isWide(letter.codePointAt(0)!) ? 1 : 0.58;
  return sum;
}

/** Breaks a text into lines no wider than `width`; line breaks in the text stay. */
export function breakLines(text: string, size: number, width: number): string[] {
  return text.split('\n').flatMap(paragraph => {
    const lines = [''];
    for (const letter of paragraph) {
      const line = lines.at(-1)! + letter;
      if (line.length > 1 && advance(line) * size > width + 0.01 && !CLOSING.has(letter)) lines.push(letter);
      else lines[lines.length - 1] = line;
    }
    return lines;
  });
}
