// A page that somebody has written in a hurry, as it is read. 【错→对】 is a wrong word with the right one, 【酉⇒酒】 a word and
// 【□→火锅】 a gap that are put right while a finger rests on them, and 【或】 a word that can go by itself: "part_1".
// 《贼~官》 is a word in the place of another: two of them are turned round by a finger that wipes across, more are carried one
// after the other. In 《土>平也→平地》 and 《交<木风→校风》 a part has slipped into the neighbour, and the upper stroke of 《王^土》
// belongs to 《了^子》 above it. An empty paragraph begins a new page, which a finger turns.

const COLUMNS = 14;
const NEVER_FIRST = /[，。：；！？、）]/;

export interface Piece {
  readonly text: string;
  readonly right?: string;
  /** Wrong words take a tap, the others are `tapped` no more than right ones. */
  readonly kind: 'right' | 'apart' | 'tapped' | 'held' | 'gap' | 'swapped' | 'stroke' | 'slip>' | 'slip<';
  /** The part of a letter that belongs to the neighbour. */
  readonly part?: string;
}
export interface Written extends Piece {
  readonly column: number;
  readonly row: number;
  readonly page: number;
  readonly paragraph: number;
}

export const lengthOf = ({ text, right, kind }: Piece) =>
  Math.max([...text].length, kind === 'gap' ? [...right!].length : 0);

const MARKS = /《(.+?)([~^])(.+?)》|《(.)([><])(.+?)→(.+?)》|【([^】]+?)([→⇒])(.+?)】|【(.+?)】|([^【《])/gu;
/** Words that belong together, and single letters. */
const piecesOf = (paragraph: string): Piece[] =>
  [...paragraph.matchAll(MARKS)].map(
    ([, odd, sign, place, first, slip, rest, whole, wrong, arrow, right, apart, letter]) => {
      if (letter) return { text: letter, kind: 'right' };
      if (apart) return { text: apart, kind: 'apart' };
      if (odd) return { text: odd, right: place!, kind: sign === '~' ? 'swapped' : 'stroke' };
      if (wrong) return { text: wrong, right: right!, kind: wrong === '□' ? 'gap' : arrow === '⇒' ? 'held' : 'tapped' };
      return slip === '>'
        ? { text: rest!, right: whole!, part: first!, kind: 'slip>' }
        : { text: first! + rest!.slice(1), right: whole!, part: rest![0]!, kind: 'slip<' };
    },
  );

/** Where everything stands: a heading in the middle, paragraphs with an indent. */
export function written(text: readonly string[]) {
  const pieces: Written[] = [];
  let [row, rows, page] = [0, 0, 0];
  for (const [number, paragraph] of text.entries()) {
    if (!paragraph) {
      row = 0;
      page++;
      continue;
    }
    const all = piecesOf(paragraph);
    const long = all.reduce((sum, piece) => sum + lengthOf(piece), 0);
    let column = row === 0 ? (COLUMNS - long) / 2 : long <= COLUMNS ? 0 : 2;
    for (const piece of all) {
      if (column + lengthOf(piece) > COLUMNS && !NEVER_FIRST.test(piece.text)) {
        column = 0;
        row++;
      }
      pieces.push({ ...piece, column, row, page, paragraph: number });
      column += lengthOf(piece);
    }
    row++;
    rows = Math.max(rows, row);
  }
  return { pieces, rows, pages: page + 1 };
}

/** Letters in a row without a correction between them. */
export function runsOf(pieces: readonly Written[]): Written[] {
  const runs: Written[] = [];
  for (const piece of pieces) {
    if (piece.right !== undefined) continue;
    const last = runs.at(-1);
    const follows =
      last?.page === piece.page && last.row === piece.row && last.column + lengthOf(last) === piece.column;
    if (last?.kind === 'right' && follows && piece.kind === 'right')
      runs[runs.length - 1] = { ...last, text: last.text + piece.text };
    else runs.push(piece);
  }
  return runs;
}

/** From the middle of the page to that of a place of so many letters. */
export const columnOf = ({ column }: Written, letters: number) => column + letters / 2 - COLUMNS / 2;
