// The pictures of the modes in their list: who waits there, and the colour behind him.

import { dot, group, light } from '../art/draw.ts';
import { type Drawing, drawCharacter, drawIcon, drawing, drawUi, person, type RoleName } from '../art/index.ts';
import type { MODES } from './kinds.ts';

const ROW = { width: 694, height: 154 };
/** How far heads reach over the upper edge. */
const HEAD = 60;
const LIP = 10;

type Mood = NonNullable<NonNullable<Parameters<typeof person>[1]>['mood']>;
/** The waist, from the top of the figure. */
type Guest = readonly [icon: string, who: RoleName, mood: Mood, waist: number];
const GUESTS: { readonly [Mode in keyof typeof MODES]: Guest } = {
  1: ['brain', 'woman', 'joy', 305],
  2: ['performing-arts', 'ghost', 'smug', 305],
  3: ['lipstick', 'bride', 'joy', 305],
  4: ['magnifying-glass-tilted-left', 'detective', 'joy', 305],
  5: ['red-heart', 'oldWoman', 'love', 350],
  6: ['trophy', 'emperor', 'smug', 305],
  7: ['clown-face', 'monster', 'joy', 390],
};
/** By the number of the background; there are fewer than modes. */
const COLOURS = ['#6f86b8', '#5fb8ff', '#8f6ad0', '#f2607c', '#c99a63', '#3fc58a', '#ff8f4a'];

const within = (id: string, top: number, content: string) =>
  `<clipPath id="${id}"><rect y="${top}" width="${ROW.width}" height="${ROW.height - LIP - top}" rx="30"/></clipPath><g clip-path="url(#${id})">${content}</g>`;

const sizeOf = (art: Drawing) => Math.max(art.box().width, art.box().height);

function guest([icon, who, mood, waist]: Guest): Drawing {
  const [sign, scale] = [drawIcon(icon), 0.66];
  const { x, y } = sign.box();
  const size = 92 / sizeOf(sign);
  return drawing(
    () =>
      group(`translate(28 26) scale(${size}) translate(${-x} ${-y})`, sign.svg()) +
      within(
        'row',
        -HEAD,
        group(`translate(572 ${152 - waist * scale}) scale(${scale})`, drawCharacter(person(who, { mood }))),
      ),
    () => ({ x: 0, y: -HEAD, width: ROW.width, height: ROW.height - LIP + HEAD }),
  );
}

const background = (colour: string): Drawing =>
  drawing(
    () => drawUi('row', ROW.width, ROW.height, colour).svg() + within('row', 0, dot(572, 80, 120, light(colour, 0.25))),
    () => ({ x: 0, y: 0, ...ROW }),
  );

export const MODE_PICTURES: Readonly<Record<string, Drawing>> = Object.fromEntries([
  ...Object.entries(GUESTS).map(([mode, who]) => [`bundle/local/modeIcon/mode${mode}`, guest(who)]),
  ...COLOURS.map((colour, number) => [`bundle/local/modeNameBg/moshi${number}`, background(colour)]),
]);
