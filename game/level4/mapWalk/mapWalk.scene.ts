// Somebody walks through a row of rooms and is made over in them. Each step lays out things on a shelf: some are put on her
// or given to her, and "done" shows what has come of it.

import { line, oval, pair } from '../../../art/draw.ts';
import { drawing, moving, type PropName } from '../../../art/index.ts';
import {
  type Art,
  area,
  type Bubble,
  button,
  collage,
  dataFor,
  type Frame,
  figure,
  fitted,
  group,
  type LevelScene,
  picture,
  type Said,
  type Speech,
  type Story,
  saidBy,
  shelf,
  story,
  type Thing,
  TWO_SHELVES,
  tipRow,
  window,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Items, Item as Thinglike } from '../../common/scene.ts';
import { toGive, toPress } from '../../stagecraft/tipWords.ts';
import type { WalkTable } from './MapWalkLevelBase.ts';

/** A thing on the shelf: its name, its picture, and what she says when she gets it. */
type Offer = readonly [name: string, what: Art | PropName, says: Speech];

export interface WalkStep {
  /** Said when the step begins: what it is about, and what to look for. */
  readonly intro: Said;
  /** Said whatever came of it. */
  readonly end: Said;
  /** By their numbers, which no other step uses. */
  readonly items: { readonly [id: number]: Offer };
  /** Without one of these the walk is over; or places of the room where she must have been. */
  readonly right: readonly (number | string)[];
  /** Comes to the shelf when these two are pushed together there. */
  readonly made?: { readonly [id: number]: readonly [half: number, other: number] };
  /** Of each of these lists she takes one thing; the one before goes back to the shelf. */
  readonly either?: readonly (readonly number[])[];
}

interface MapWalkStory<G extends Items, R extends Items, P extends Items, B extends string, L extends string>
  extends Omit<Story<G, B, L>, 'bubbles'> {
  /** From left to right, each 750 wide, with the middle of its own screen at (0, 0). */
  readonly rooms: readonly Items[];
  /** The walker: the figure "nv", whatever belongs to her, and "box", where things can be dropped on her. */
  readonly role: R;
  readonly roleAt: readonly [x: number, y: number];
  readonly steps: readonly WalkStep[];
  /** Things that set her off in the first room, and their tips. */
  readonly props: P;
  readonly opening: string;
  /** The name of the one who gets the things, as the tips say it. */
  readonly her?: string;
  /** The step's number plus this is the number of its lines and of its tips. */
  readonly offset?: 0 | 1;
  /** `talk` is hers. */
  readonly bubbles: { readonly [bubble in B]: Bubble } & { readonly talk: Bubble };
}
type MapWalkFrame<R, P, B extends string> = Frame<B> & {
  readonly map: Thinglike<{ readonly moveRole: Thinglike<R> }>;
  readonly scene: Thinglike<P>;
  readonly itemList: Thinglike<{ readonly clickItem: Thinglike } & { readonly [item in `${number}`]: Thinglike }>;
};

export const ROOM = 750;
const LONGEST_ROW = 5;
const LONGEST_SCREEN = 1800;

/** Up to the chin in foam, with a cap on. */
const bather = collage(
  [
    drawing(
      () =>
        oval(0, 0, 50, 52, '#ffd0a8') +
        pair(s => line(`${s * 30},-4 ${s * 20},4 ${s * 10},-4`, '#4a3558', 5)) +
        line('-10,20 0,26 10,20', '#b8453a', 5),
    ),
    0,
    0,
    104,
  ],
  ['showerCap', 0, 46, 120],
);

/** Somebody has a bath in it: the figure "xizao". */
export const bathtub = (at: readonly [x: number, y: number] = [0, 0], scale = 1.5) =>
  figure(
    moving(
      {
        steam: { what: 'steam', at: [0, -120] },
        head: { what: bather, at: [35, -165] },
        duck: { what: 'rubberDuck', at: [-65, -168], scale: 0.5 },
        tub: 'bathtub',
      },
      { animation: 'shake' },
    ),
    { at, scale, hidden: true },
  );

/** The right things do not lie in front. */
const mixed = (id: string) => (Number(id) * 29) % 23;

/** On one row, or smaller on two. */
function layOut({ items, made = {} }: WalkStep): Thing {
  const offers = Object.entries(items)
    .filter(([id]) => !(id in made))
    .sort(([a], [b]) => mixed(a) - mixed(b));
  const rows = offers.length > LONGEST_ROW ? 2 : 1;
  const long = Math.ceil(offers.length / rows);
  const [size, letters] = rows === 1 ? [120, 28] : [92, 24];
  const width = Math.min(170, 730 / long);
  const lay = ([id, [name, what]]: readonly [string, Offer], i: number, hidden = false) => {
    const [row, column] = [Math.floor(i / long), i % long];
    const inRow = row === 0 ? long : offers.length - long;
    const at = [(column - (inRow - 1) / 2) * width, rows === 1 ? -150 : -82 - row * 146] as const;
    const look = {
      icon: picture(what, { at: [0, 14], size: fitted(what, size) }),
      name: words(name, { letters }, { at: [0, -size / 2 - 8], size: [width - 6, letters + 8] }),
    };
    return area([width - 8, size + 48], { at, name: id, ...(hidden && { hidden }) }, look);
  };
  const things = offers.map((offer, i) => [`item${offer[0]}`, lay(offer, i)] as const);
  const makes = Object.keys(made).map(id => [`item${id}`, lay([id, items[Number(id)]!], 0, true)] as const);
  return group(Object.fromEntries([...things, ...makes]), { hidden: true });
}

export function mapWalkScene<
  const G extends Items,
  const R extends Items,
  const P extends Items,
  const B extends string,
  const L extends string,
>({
  rooms,
  role,
  roleAt,
  steps,
  props,
  opening,
  her = '女孩',
  offset = 1,
  game,
  lines,
  data,
  ...rest
}: MapWalkStory<G, R, P, B, L>): LevelScene<G & MapWalkFrame<R, P, B>, L> {
  const offers = steps.flatMap(({ items }) => Object.entries(items));
  const said: (readonly [string, Said])[] = [
    ...offers.map(([id, [, , says]]) => [`item${id}`, saidBy('talk', says)] as const),
    ...steps.flatMap(({ intro, end }, i) => {
      const id = i + 1 + offset;
      return [[`${id}`, intro] as const, [`${id}001`, end] as const];
    }),
  ];
  const tips = steps.flatMap(({ items, right }, i) => {
    const id = 2 * (i + 1) - 1 + offset;
    const names = right.map(item => items[Number(item)]?.[0] ?? `${item}`);
    return [tipRow(id, toGive(names, her)), tipRow(id + 1, toPress('好了'))];
  });
  const places = rooms.map(
    (parts, i) => [`room${i}`, window([ROOM, LONGEST_SCREEN], parts, { at: [i * ROOM, 0] })] as const,
  );
  const scene = story({
    ...rest,
    lines: { ...lines, ...Object.fromEntries(said) } as Record<string, Said<B>>,
    data: {
      ...dataFor<WalkTable>({
        rows: [...(offset ? [tipRow(1, opening)] : []), ...tips],
        rightList: steps.map(({ right }) => right.map(String)),
        mutexList: steps.flatMap(({ either = [] }) => either.map(list => list.map(String))),
        made: Object.fromEntries(
          steps.flatMap(({ made = {} }) => Object.entries(made).map(([id, halves]) => [id, halves.map(String)])),
        ),
      }),
      ...data,
    },
    game: {
      map: group({ ...Object.fromEntries(places), moveRole: area([200, 80], { at: roleAt }, role) }),
      scene: group(props),
      ...game,
      itemList: {
        ...shelf,
        place: { ...shelf.place, at: [0, TWO_SHELVES.top], hidden: true },
        parts: {
          ...Object.fromEntries(steps.map((step, i) => [`step${i + 1}`, layOut(step)])),
          clickItem: button('好了', [170, 84], { at: [270, 60] }),
        },
      },
    },
  });
  return withParts(scene);
}
