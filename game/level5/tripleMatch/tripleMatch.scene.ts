// Three of a kind are brought together in a box of a shelf and sold, and each kind changes something in the room above.

import { rect } from '../../../art/draw.ts';
import { type Drawing, drawing, drawProp, drawUi, moving, type PropName } from '../../../art/index.ts';
import {
  type Art,
  area,
  artOf,
  button,
  component,
  type Frame,
  figure,
  group,
  type LevelScene,
  picture,
  type Said,
  type Story,
  story,
  type Thing,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { BoardSettings } from './ShelfBoard.ts';

const TOP = 34;
const BOX = [236, 182] as const;
const ITEM = 84;

const plain = (width: number, height: number, svg: string): Drawing =>
  drawing(
    () => svg,
    () => ({ x: 0, y: 0, width, height }),
  );
const wall = plain(64, 64, rect(0, 0, 64, 64, '#b9744a') + rect(0, 0, 64, 8, '#8f5334'));
const compartment = plain(
  236,
  182,
  rect(4, 0, 228, 182, '#f9e2bd', 12) + rect(4, 0, 228, 20, '#e5c193', 12) + rect(0, 160, 236, 22, '#8f5334', 6),
);
const cap = plain(236, 16, rect(0, 0, 236, 16, '#8f5334', 6));

/** A picture at the foot of a square, so that all of them can take each other's place on a board. */
function inSquare(what: Art | PropName): Art {
  const art = artOf(what);
  return drawing(
    () => art.svg(),
    () => {
      const { x, y, width, height } = art.box();
      const size = Math.max(width, height);
      return { x: x - (size - width) / 2, y: y - (size - height), width: size, height: size };
    },
  );
}

/** A kind of thing: how it looks on the shelf, and what is said when three of it are sold. */
type Ware<B extends string> = readonly [look: Art | PropName, says?: Said<B>];

interface ShelfStory<
  Opening extends Items,
  Room extends Items,
  G extends Items,
  B extends string,
  L extends string,
  K extends number,
> extends Omit<Story<G, B, L>, 'game'> {
  readonly tips: string;
  readonly board: BoardSettings;
  readonly wares: { readonly [kind in K]: Ware<NoInfer<B>> };
  /** The scene before the shelf. */
  readonly opening: Opening;
  /** Above the shelf. "old_26" goes and "new_26" comes when kind 26 is sold; things of the latter sort begin hidden. */
  readonly room: Room;
  /** Above everything: "lose_img" at least. */
  readonly game: G;
  /** A hand shows the first move, and two buttons help. Otherwise one of them comes when nothing else is left. */
  readonly helps?: true;
  /** Shows the panel with the board's numbers, for whoever looks for better ones. */
  readonly designs?: true;
}
type ShelfFrame<Opening, Room, B extends string> = Frame<B> & {
  readonly scene0: Item<Opening>;
  readonly scene1: Item<Room & { readonly [name in 'container' | 'btnShuffle' | 'btnEliminate']: Item }>;
};

const free = picture(
  drawUi('pill', 80, 40),
  { at: [92, 36] },
  { word: words('免费', { letters: 24, color: '#ffd36b' }) },
);
const tool = (text: string, x: number, hidden = false) =>
  button(text, [220, 84], { at: [x, -592], hidden }, { kind: 'secondary', parts: { free } });

function panel(settings: BoardSettings): Thing {
  const { map, ...others } = settings;
  const values = { map: `${map.x},${map.y}`, ...others };
  const lines = Object.entries(values).map(([name, text], i) => [
    name,
    picture(
      drawUi('field', 340, 88),
      { at: [110, 200 - i * 62], scale: 0.68, has: [component('EditBox', { text: String(text) })] },
      { text: words('', { letters: 36 }, { size: [300, 50] }), name: words(name, { letters: 36 }, { at: [-330, 0] }) },
    ),
  ]);
  const redo = button('again', [200, 70], { at: [0, -190] });
  return group({ ...Object.fromEntries(lines), redo }, { at: [0, 120] }) as unknown as Thing;
}

export function shelfScene<
  const Opening extends Items,
  const Room extends Items,
  const G extends Items,
  const B extends string,
  const L extends string,
  const K extends number,
>({
  board,
  wares,
  opening,
  room,
  game,
  lines,
  sounds,
  designs,
  helps,
  set,
  tips,
  ...rest
}: ShelfStory<Opening, Room, G, B, L, K>): LevelScene<G & ShelfFrame<Opening, Room, B>, L> {
  const kinds = Object.entries(wares) as unknown as [string, Ware<B>][];
  const icons = kinds.map(([kind, [look]]) => [kind, inSquare(look)] as const);
  const first = icons[0]![1];
  const scene = story({
    ...rest,
    sounds: { put: { sound: 'put' }, xiaochu: { sound: 'coins' }, ...sounds },
    set: { ...set, ...board },
    data: { ...rest.data, rows: [{ id: 1, tips }] },
    lines: { ...lines, ...Object.fromEntries(kinds.flatMap(([kind, [, says]]) => (says ? [[kind, says]] : []))) },
    game: {
      scene1: group(
        {
          ...room,
          wall: picture(wall, { at: [0, TOP], anchor: [0.5, 1], size: [2400, 1100] }),
          container: area([3 * BOX[0], 0], { at: [0, TOP - 8] }),
          btnShuffle: tool('打乱', helps ? -130 : 0, !helps),
          ...(helps && {
            btnEliminate: tool('拿走三个', 130),
            guide: picture('pointer', { hidden: true, size: 90, anchor: [0.2, 0.9] }),
          }),
          box: area(
            BOX,
            { hidden: true },
            {
              bg: picture(compartment),
              top: picture(cap, { at: [0, BOX[1] / 2 + 4] }),
              itemRoot: group({}),
              effect: figure(moving({ stars: drawProp('confetti') }, { animation: 'pop' }), {
                at: [0, -70],
                hidden: true,
              }),
            },
          ),
          blockModel: area(
            [ITEM - 8, 130],
            { hidden: true },
            {
              picture: picture(first, { size: [ITEM, ITEM], at: [0, -16] }),
              mask: picture(first, { size: [ITEM * 0.86, ITEM * 0.86], at: [0, 22], tint: '#7d6f8e', opacity: 190 }),
            },
          ),
          iconSf: group(
            Object.fromEntries(icons.map(([kind, icon]) => [kind, picture(icon, { size: [ITEM, ITEM] })])),
            { hidden: true },
          ),
        } as Items,
        { hidden: true },
      ),
      scene0: group(opening),
      ...game,
      ...(designs && { editor: panel(board) }),
    },
  } as unknown as Story<Items, B, L>);
  return withParts(scene);
}
