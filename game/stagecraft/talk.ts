// Talk bubbles and message boxes: plates that grow with what is said in them.

import { type Box, boxAround, type Point } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { Sprite } from '../../engine/sprite.ts';
import { advance, breakLines, wordsOf } from '../../engine/text.ts';
import { buttonColumns, levelBox } from '../common/window.ts';

const MOST_ROWS = 3;
/** Between a plate and the edge of the level. */
export const EDGE = 14;
/** The usual width of each label. A very long text widens its own for once. */
const widths = new WeakMap<Node, number>();

/** Writes a text on a plate and makes the plate fit, growing from its anchor. The insets of its picture are the margin. */
export function write(plate: Node, text: string): void {
  const label = plate.child('text')?.get(Label);
  if (!label) throw new Error(`"${plate.name}" has no child "text" to write on`);
  const { fontSize, node } = label;
  const usual = widths.get(node) ?? node.width;
  widths.set(node, usual);
  // Two even lines read better than a full one and a single letter; more than three are made longer.
  const rows = Math.min(MOST_ROWS, Math.ceil((advance(text) * fontSize) / usual));
  const room = rows < 2 ? usual : (advance(text) / rows + 1) * fontSize;
  node.width = Math.max(usual, room);
  const longest = node.width / fontSize;
  const clauses = breakAtPauses(text, longest);
  const fits = clauses.length <= rows && clauses.every(line => lengthOf(line) <= longest);
  const lines = fits ? clauses : (breakAtWords(text, rows, longest + 1) ?? breakLines(text, fontSize, room));
  node.width = Math.max(node.width, ...lines.map(line => lengthOf(line) * fontSize));
  label.text = lines.join('\n');
  const insets = plate.get(Sprite)?.frame?.insets;
  if (!insets) return;
  const widest = Math.max(...label.lines.map(line => advance(line))) * fontSize;
  // Half of the margin is edge enough: the corners are round, the words are not.
  const [left, right, top, bottom] = [insets.left, insets.right, insets.top, insets.bottom].map(Math.round) as [
    number,
    number,
    number,
    number,
  ];
  const [side, above] = [Math.min(left, right), top * 0.6];
  const below = above + bottom - top;
  plate.width = Math.max(widest + side * 2, left + right + 4);
  node.width = Math.min(node.width, plate.width);
  plate.height = Math.max(node.height + above + below, top + bottom + 4);
  node.x = (0.5 - plate.anchorX) * plate.width;
  node.y = (1 - plate.anchorY) * plate.height - (plate.height - (bottom - top)) / 2;
}

/** The box of a plate on the screen, without its tail. */
export function paperOf(plate: Node): Box {
  const { x, y, width, height } = boxAround(plate.worldCorners());
  const insets = plate.get(Sprite)?.frame?.insets;
  const tail = insets ? ((insets.bottom - insets.top) / plate.height) * height : 0;
  return { x, y: y + tail, width, height: height - tail };
}

const MARKS = /[，。？！、]+$/;
/** The length of a line without the marks at its end, which may stand out. */
const lengthOf = (line: string) => advance(line.replace(MARKS, ''));

/** Breaks a text only after commas and the like. The lines may be too long. */
function breakAtPauses(text: string, room: number): string[] {
  const lines: string[] = [];
  for (const clause of text.match(/[^，。？！、]*[，。？！、]+|[^，。？！、]+/g) ?? []) {
    const longer = (lines.at(-1) ?? '') + clause;
    if (lines.length > 0 && lengthOf(longer) <= room) lines[lines.length - 1] = longer;
    else lines.push(clause.trimStart());
  }
  return lines;
}

/** Signs that belong to the word before them, and those that are words by themselves. */
const PARTICLES = '的了吗吧呢呀啊嘛哇啦着过地得里上下中们';
const LITTLE_WORDS =
  '我你您他她它咱朕谁这那哪是在有没不都也就还又再才只很太真最好把被给让叫跟和与对向从到用为要会能可想得该别快先正刚比说像等当';
const HAN = /\p{Script=Han}/u;
const CLOSING_MARK = /^[，。！？、：；”’）》」…~,.!?:;)]/;
/** Lines of uneven length cost so much for each letter. */
const UNEVEN = 0.4;

/**
 * The cost of a new line between two words. A word that the runtime doesn't know, such as 御花园, comes in pieces, and one of
 * them is a single sign that means nothing by itself: next to such a sign a line had better not end.
 */
function costOfBreak(before: string, after: string): number {
  if (CLOSING_MARK.test(after)) return Number.POSITIVE_INFINITY;
  if (!HAN.test(before) || !HAN.test(after)) return 0;
  if (after.length === 1 && PARTICLES.includes(after)) return 6;
  const isPiece = (word: string) => word.length === 1 && !(PARTICLES + LITTLE_WORDS).includes(word);
  if (isPiece(before) || isPiece(after)) return 3;
  if (before.length === 1) return PARTICLES.includes(before) ? 0.3 : 2.5;
  return LITTLE_WORDS.includes(after[0]!) ? 0.3 : 1;
}

/** Breaks a text into so many lines, between words and as evenly as possible. None is wider than `room`. */
function breakAtWords(text: string, rows: number, room: number): readonly string[] | undefined {
  const all = text.includes('\n') ? undefined : wordsOf(text);
  if (!all) return undefined;
  let best: { readonly cost: number; readonly lines?: readonly string[] } = { cost: Number.POSITIVE_INFINITY };
  const goOn = (from: number, cost: number, lines: readonly string[]): void => {
    if (cost >= best.cost) return;
    if (lines.length === rows - 1) {
      const whole = [...lines, all.slice(from).join('')];
      const lengths = whole.map(lengthOf);
      const sum = cost + UNEVEN * (Math.max(...lengths) - Math.min(...lengths));
      if (Math.max(...lengths) <= room && sum < best.cost) best = { cost: sum, lines: whole };
      return;
    }
    let line = '';
    for (let next = from + 1; next < all.length; next++) {
      line += all[next - 1]!;
      if (lengthOf(line) > room) return;
      goOn(next, cost + costOfBreak(all[next - 1]!, all[next]!), [...lines, line]);
    }
  };
  goOn(0, 0, []);
  return best.lines;
}

/** A line on the screen, from left to right, that no plate may cross upwards. */
export interface Ceiling {
  readonly left: number;
  readonly right: number;
  readonly y: number;
}
/** How far a plate may reach behind the task, as it has no words at its edge. */
const TUCKED = 10;

/** The ceilings of a level: its upper edge, the task, which counts for the whole width, and the hearts below it. */
export function ceilingsOf(overhead: readonly Node[]): Ceiling[] {
  const level = levelBox();
  const all = { left: level.x, right: level.x + level.width };
  const low = overhead.flatMap(node => {
    if (!node.live) return [];
    const { x, y, width } = node.worldBox();
    const isRow = node.width === 0; // of hearts
    if (isRow) return y > level.height / 2 ? { left: x, right: x + width, y } : [];
    return { ...all, y: y + TUCKED };
  });
  return [{ ...all, y: level.height - EDGE }, ...low];
}

/** Moves the left end of a plate of that width so that the level's edges don't cut it off. */
export function besideEdges(x: number, width: number): number {
  const level = levelBox();
  return Math.max(level.x + EDGE, Math.min(x, level.x + level.width - EDGE - width));
}

/** How far a plate has to come down to lie below the ceilings. */
export function overlap({ x, y, width, height }: Box, ceilings: readonly Ceiling[]): number {
  let down = 0;
  for (const { left, right, y: end } of ceilings)
    if (x <= right && left <= x + width) down = Math.max(down, y + height - end);
  return down;
}

/** A plate has no words at its edges. */
const WORDLESS = { side: 36, top: 24 } as const;

/** How far a plate has to move so that no button covers its words: towards the middle, or down where that is much less. */
export function awayFromButtons({ x, y, width, height }: Box): Point {
  const [left, right] = buttonColumns();
  const overLeft = left.x + left.width - x - WORDLESS.side;
  const overRight = x + width - WORDLESS.side - right.x;
  const isWide = overLeft + overRight > 0; // and would come behind those of the other side
  const top = y + height - WORDLESS.top;
  for (const [over, column, way] of [
    [overRight, right, -1],
    [overLeft, left, 1],
  ] as const) {
    const down = top - column.y;
    if (over > 0 && down > 0) return isWide || down < over / 2 ? { x: 0, y: -down } : { x: way * over, y: 0 };
  }
  return { x: 0, y: 0 };
}

/** Moves a plate that reaches over the level's edge, behind the game's buttons or the task. */
export function keepInside(plate: Node, overhead: readonly Node[] = []): void {
  const ceilings = ceilingsOf(overhead);
  const move = (right: number, up: number) => {
    const { x, y } = plate.worldPosition;
    plate.worldPosition = { x: x + right, y: y + up };
  };
  const { x, width } = plate.worldBox();
  move(besideEdges(x, width) - x, 0);
  move(0, -overlap(plate.worldBox(), ceilings));
  const away = awayFromButtons(plate.worldBox());
  move(away.x, away.y);
  move(0, -overlap(plate.worldBox(), ceilings));
}
