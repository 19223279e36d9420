// Somebody sits below, and somebody above has a hook and too short a rope. First there is a torn plan to put together.

import { rect } from '../../../art/draw.ts';
import { drawing, type PropName } from '../../../art/index.ts';
import {
  type Actor,
  type Art,
  area,
  component,
  dataFor,
  type Find,
  figure,
  group,
  type Known,
  type LevelScene,
  type Named,
  type Opener,
  type PropParts,
  type Props,
  picture,
  type Step,
  shadowless,
  type Thing,
  type Told,
  window,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import { forbidden, inTurn, toGive } from '../../stagecraft/tipWords.ts';
import { carried, partInfoScene } from './partInfo.scene.ts';
import type { RopeTable } from './RopeRescueLevelBase.ts';

interface RopePiece extends Find {
  readonly name: string;
  /** The deed that opens it before, for the tip: 双击画像. */
  readonly opens?: string;
  readonly says: string;
  /** Where it is lost, and why. */
  readonly trap?: true;
}
type Scenery = Items & { readonly nv: Items[string] };
interface RopeRescue<
  G extends Scenery,
  T extends Named<Find>,
  O extends Named<Opener>,
  B extends string,
  L extends string,
> extends Omit<Told<B, L>, 'data'> {
  /** Twelve blocks of this, around its middle. */
  readonly plan: { readonly what: Art; readonly room: Art };
  /** How he gets there. */
  readonly way: Items;
  readonly game: G;
  /** The line with which the woman, "nv", goes up the rope. */
  readonly climbs: NoInfer<L>;
  /** With the hook. "animation2" is what he does when his own thing is taken. */
  readonly man: Actor<'animation' | 'animation2', string>;
  readonly his: string;
  /** By the numbers of their steps: those of the traps are the last ones. */
  readonly ropes: { readonly [id: number]: RopePiece };
  readonly openers: O;
  /** Further things that are carried, and what they do. */
  readonly tools?: T;
  readonly steps?: readonly Step<NoInfer<B>>[];
  readonly goes?: Told<string, string>['goes'];
  readonly pages?: Props['pages'];
}
type Parts = { readonly [name in `ropei${number}` | `area_${number}`]: Item } & {
  readonly nan: Item;
  readonly plan: Item;
  readonly way: Item;
};

const [WIDTH, HEIGHT] = [600, 432];
/** Beside the host's buttons. */
const BOARD = [-58, 160] as const;
const [COLUMNS, ROWS] = [4, 3];
const BLOCK = [WIDTH / COLUMNS, HEIGHT / ROWS] as const;
/** The blocks as they lie about. */
const HEAP = [7, 2, 10, 5, 0, 8, 3, 11, 6, 1, 9, 4] as const;
/** It hangs from here, and reaches so far down with all that is tied to it. */
export const ROPE = { x: 70, top: 100, length: 400, size: 62 } as const;
const ledge = drawing(
  () => rect(0, 0, 330, 34, '#6b4a3a', 6) + rect(0, 0, 330, 14, '#94705a', 6),
  () => ({ x: 0, y: 0, width: 330, height: 34 }),
);

function planOf({ what, room }: { readonly what: Art; readonly room: Art }): Thing {
  const [w, h] = BLOCK;
  const blocks = HEAP.map((lies, i) => {
    const middle = [((i % COLUMNS) + 0.5) * w - WIDTH / 2, HEIGHT / 2 - (Math.floor(i / COLUMNS) + 0.5) * h] as const;
    const look = (place: Parameters<typeof window>[2]) =>
      window([w - 3, h - 3], { tu: picture(what, { at: [-middle[0], -middle[1]], size: [WIDTH, HEIGHT] }) }, place);
    const at = [BOARD[0] + middle[0], BOARD[1] + middle[1]] as const;
    const heap = [-264 + (lies % 4) * 176, -190 - Math.floor(lies / 4) * 160] as const;
    return { n: i + 1, at, heap, look };
  });
  return group(
    {
      room: picture(room, { has: [component('BlockInput')] }), // the ropes lie below
      board: picture(
        drawing(
          () => rect(0, 0, WIDTH + 24, HEIGHT + 24, '#a9713f', 10) + rect(9, 9, WIDTH + 6, HEIGHT + 6, '#f3e6cf', 6),
          () => ({ x: 0, y: 0, width: WIDTH + 24, height: HEIGHT + 24 }),
        ),
        { at: BOARD },
      ),
      ...Object.fromEntries(blocks.map(({ n, at, look }) => [`placed_${n}`, look({ at, hidden: true })])),
      ...Object.fromEntries(blocks.map(({ n, at }) => [`kong${n}`, area(BLOCK, { at })])),
      ...Object.fromEntries(
        blocks.map(({ n, heap, look }) => [
          `pian${n}`,
          carried(undefined, { at: heap, size: BLOCK }, { look: look({}) }),
        ]),
      ),
    },
    { size: [750, 1334] },
  );
}

export function ropeRescueScene<
  const G extends Scenery,
  const O extends Named<Opener>,
  const B extends string,
  const L extends string,
  const T extends Named<Find> = Record<never, never>,
>({
  plan,
  way,
  game: { nv, ...game },
  climbs,
  man,
  his,
  ropes,
  tools,
  steps = [],
  ...rest
}: RopeRescue<G, T & Known<T, Find>, O & Known<O, Opener>, B, L>): LevelScene<G & Parts & PropParts<T, O>, L> {
  const rows = Object.entries(ropes).map(([id, piece]) => ({ ...piece, id: Number(id) }));
  const step = Math.round(ROPE.length / rows.filter(({ trap }) => !trap).length);
  const there = {
    ...game,
    ledge: picture(ledge, { at: [10, ROPE.top] }),
    gouzi: picture('icon:hook', { at: [ROPE.x, ROPE.top + 25], size: 60 }),
    nan: figure(man, { at: [-60, ROPE.top + 10], scale: 0.42 }),
  };
  const scene = partInfoScene({
    component: 'RopeRescueLevelBase',
    ...rest,
    bar: '进度：',
    data: dataFor<RopeTable>({ his, climbs, rope: { ...ROPE, step } }),
    sounds: { placed: { sound: 'put' }, once_lose: { sound: 'wrong' }, ...rest.sounds },
    things: {
      ...Object.fromEntries(
        rows.map(({ id, name: _, opens: __, says: ___, trap: ____, ...find }) => [`ropei${id}`, find]),
      ),
      ...tools,
    },
    steps: [
      { id: 1, tips: '拖动碎片，拼好图纸' },
      ...rows.map(({ id, name, opens, says, trap }) => ({
        id,
        takes: `ropei${id}`,
        onto: 'nanTouch',
        gone: true,
        tips: trap ? '' : inTurn(opens ?? '', toGive(name, '男人')),
        says: ['nan_talk', says],
        ...(trap && { extra: true, trap: forbidden(toGive(name, '男人')) }),
      })),
      ...steps,
    ],
    view: {
      at: [0, 115],
      width: 740,
      of: {
        ...there,
        ...Object.fromEntries(
          rows
            .slice(0, 6)
            .map(({ what }, i) => [
              `tied${i}`,
              picture(what as PropName, { at: [ROPE.x, ROPE.top - i * step], size: ROPE.size }),
            ]),
        ),
        nv,
      },
    },
    game: {
      ...there,
      ropes: group(
        Object.fromEntries(
          rows.map(({ id, what }) => [
            `after_${id}`,
            picture(shadowless(what as PropName), { size: ROPE.size, hidden: true }),
          ]),
        ),
      ),
      nv,
    },
    boxes: {
      nanTouch: area([270, 300], { at: [-10, ROPE.top + 80] }),
      way: group(way, { size: [750, 1334], hidden: true }),
      plan: planOf(plan),
    },
  } as never);
  return withParts(scene);
}
