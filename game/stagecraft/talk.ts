// Talk bubbles and message boxes: plates that grow with what is said in them.

import { type Box, boxAround, type Point } from '../../engine/geometry.ts';
import { Label } from '../../engine/label.ts';
import type { Node } from '../../engine/node.ts';
import { Sprite } from '../../engine/sprite.ts';
import { stage } from '../../engine/stage.ts';
import { advance, breakLines } from '../../engine/text.ts';

const MOST_ROWS = 3;
/** Between a plate and the edge of the screen. */
const EDGE = 14;
/** How wide plates are written on as a rule; a very long text widens its own for once. */
const widths = new WeakMap<Node, number>();

/** Writes a text on a plate and makes the plate fit, growing from its anchor. What its edges keep is its margin. */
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
  const lines = fits ? clauses : (breakAtWords(text, rows, room / fontSize) ?? breakLines(text, fontSize, room));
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
  plate.height = Math.max(node.height + above + below, top + bottom + 4);
  node.x = (0.5 - plate.anchorX) * plate.width;
  node.y = (1 - plate.anchorY) * plate.height - (plate.height - (bottom - top)) / 2;
}

/** Two who speak at once have half of the screen each. */
const HALF = 150;
function narrow(plate: Node): () => void {
  const text = plate.child('text')!;
  const usual = widths.get(text) ?? text.width;
  widths.set(text, Math.min(usual, HALF));
  return () => void widths.set(text, usual);
}

/** Somebody else says the same at the same time as the speaker. */
export async function echo(say: () => Promise<void>, speaker: Node, plate: Node, text: string): Promise<void> {
  const widen = [speaker, plate].map(narrow);
  const saying = say();
  write(plate, text);
  Object.assign(plate, { active: true, opacity: 255 });
  const homes = [speaker, plate].map(one => [one, one.x] as const);
  for (const [one] of homes) one.x += toOwnHalf(one.worldBox());
  await saying;
  plate.active = false;
  for (const [one, x] of homes) one.x = x;
  for (const one of widen) one();
}
/** How far a plate reaches over the middle of the screen, and has to go back. */
function toOwnHalf({ x, width }: Box): number {
  const [left, right] = [stage.width / 2 - x, x + width - stage.width / 2];
  return left > right ? -Math.max(0, right) : Math.max(0, left);
}

const MARKS = /[，。？！、]+$/;
/** Without the marks at its end, which may stand out. */
const lengthOf = (line: string) => advance(line.replace(MARKS, ''));

/** Lines that end where the speaker takes breath. They may be too long. */
function breakAtPauses(text: string, room: number): string[] {
  const lines: string[] = [];
  for (const clause of text.match(/[^，。？！、]*[，。？！、]+|[^，。？！、]+/g) ?? []) {
    const longer = (lines.at(-1) ?? '') + clause;
    if (lines.length > 0 && lengthOf(longer) <= room) lines[lines.length - 1] = longer;
    else lines.push(clause);
  }
  return lines;
}

/** Some mini-game runtimes know nothing of words. */
const words =
  typeof Intl === 'object' && Intl.Segmenter ? new Intl.Segmenter('zh', { granularity: 'word' }) : undefined;

/** Lines that tear no word apart, if there are as few of them. */
function breakAtWords(text: string, rows: number, room: number): string[] | undefined {
  if (!words || text.includes('\n')) return undefined;
  const lines = [''];
  for (const { segment } of words.segment(text)) {
    const longer = lines.at(-1) + segment;
    if (lengthOf(longer) <= room) lines[lines.length - 1] = longer;
    else lines.push(segment);
  }
  return lines.length <= rows && lines.every(line => line && lengthOf(line) <= room) ? lines : undefined;
}

/** Past this share of the screen, whoever speaks stands at its side. */
const SIDE = 0.62;

/** A bubble that has come to somebody at the side of the screen grows towards the middle, or its tail would point beside him. */
export function growToMiddle(plate: Node): void {
  const share = plate.worldPosition.x / stage.width;
  const isTurned = plate.anchorX < 0.5 ? share > SIDE : share < 1 - SIDE;
  for (const node of [plate, plate.child('text')!]) node.scaleX = Math.abs(node.scaleX) * (isTurned ? -1 : 1);
}

/** Where a plate belongs that was moved, as long as nobody else has moved it. */
const moved = new WeakMap<Node, { readonly home: Point; readonly at: Point }>();

/** How far a plate may reach behind the task without losing words. */
const TUCKED = 10;

/** How far a plate that reaches up to the task, or to the hearts below it, has to come down. */
export function overlap({ x, y, width, height }: Box, overhead: readonly Node[]): number {
  const under = overhead.map(node => {
    const isRow = node.width === 0; // of hearts
    const above = isRow ? node.worldBox() : boxAround(node.worldCorners());
    const isBeside = x > above.x + above.width || above.x > x + width;
    return !node.live || isBeside || y > above.y ? 0 : y + height - above.y - (isRow ? 0 : TUCKED);
  });
  return Math.max(0, ...under);
}

/**
 * The game's own buttons lie over every level, in columns beside the
 * task: so far from the middle, and down to so far below the top.
 */
const BUTTONS = { beside: 251, left: 266, right: 394 } as const;
/** A plate has no words at its edges. */
const WORDLESS = { side: 36, top: 24 } as const;

/** How far a plate moves whose words would be behind a button: towards the middle, or down where that is much less. */
function awayFromButtons({ x, y, width, height }: Box): Point {
  const column = stage.width / 2 - BUTTONS.beside - WORDLESS.side;
  const [left, right] = [column - x, x + width + column - stage.width];
  const isWide = left + right > 0; // and would come behind those of the other side
  const top = y + height - WORDLESS.top - stage.height;
  for (const [over, depth, way] of [
    [right, BUTTONS.right, -1],
    [left, BUTTONS.left, 1],
  ] as const) {
    const down = top + depth;
    if (over > 0 && down > 0) return isWide || down < over / 2 ? { x: 0, y: -down } : { x: way * over, y: 0 };
  }
  return { x: 0, y: 0 };
}

/**
 * A long line of somebody who stands at the side moves its plate towards the middle, and one of somebody
 * high up moves it out from behind the task, the hearts and the buttons. The next one begins where it was.
 */
export function keepInside(plate: Node, overhead: readonly Node[] = []): void {
  const before = moved.get(plate);
  if (before && plate.x === before.at.x && plate.y === before.at.y) Object.assign(plate, before.home);
  const home = { x: plate.x, y: plate.y };
  const move = (right: number, up: number) => {
    const { x, y } = plate.worldPosition;
    plate.worldPosition = { x: x + right, y: y + up };
  };
  const { x, width } = plate.worldBox();
  move(Math.max(EDGE, Math.min(x, stage.width - EDGE - width)) - x, 0);
  move(0, -overlap(plate.worldBox(), overhead));
  const away = awayFromButtons(plate.worldBox());
  move(away.x, away.y);
  move(0, -overlap(plate.worldBox(), overhead));
  moved.set(plate, { home, at: { x: plate.x, y: plate.y } });
}
