// Coins hold up a pile of stones: three equal ones in a row go, until all stones have come down.

import { rect } from '../../../art/draw.ts';
import { type BackdropName, drawing, drawProp, drawUi, moving, type PropName } from '../../../art/index.ts';
import {
  type Actor,
  type Art,
  area,
  artOf,
  backdrop,
  button,
  collage,
  component,
  counter,
  dataFor,
  type Frame,
  figure,
  group,
  headOf,
  type LevelScene,
  picture,
  type Story,
  story,
  type Thing,
  timeLabel,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { StonesTable } from './FallingStonesLevelBase.ts';

/** The lower end of the board, and of the stones' place above it. */
const BOTTOM = -395;
/** Stones fall behind it, and are gone. */
const TROUGH = -500;
const STONE = 36;

const plate = (svg: string) => ({
  ...drawing(
    () => svg,
    () => ({ x: 0, y: 0, width: 100, height: 100 }),
  ),
  insets: { left: 40, right: 40, top: 40, bottom: 40 },
});
const panel = plate(rect(0, 0, 100, 100, '#4a3558', 30, 'opacity=".55"'));
const trough = plate(rect(0, 0, 100, 100, '#8a5f48', 16) + rect(0, 0, 100, 16, '#b58560', 8));

/** With so much air around it, measured by its own size. */
const airy = (look: Art | PropName, share: number): Art => {
  const art = artOf(look);
  return drawing(
    () => art.svg(),
    () => {
      const { x, y, width, height } = art.box();
      const [wide, high] = [width * share, height * share];
      return { x: x - wide, y: y - high, width: width + 2 * wide, height: height + 2 * high };
    },
  );
};

/** Where the pieces of a heap lie, from the top down: the middle of each, from the middle of the lowest row. */
const HEAP = [
  [-190, 90],
  [190, 90],
  [-100, 170],
  [105, 165],
  [0, 110],
  [-260, 0],
  [-130, 10],
  [0, 0],
  [130, 10],
  [260, 0],
] as const;
/** The one who was under it when all came down looks out of it. Give it the animation "animation". */
export const buried = (who: Actor, things: readonly (Art | PropName)[]) =>
  moving(
    {
      heap: collage(
        [headOf(who), 0, 300, 250],
        ...HEAP.map(([x, y], i) => [things[i % things.length]!, x, y, 140] as const),
      ),
    },
    { animation: 'drop' },
  );

const numbered = (count: number, make: (i: number) => Thing): Thing =>
  group(Object.fromEntries(Array.from({ length: count }, (_, i) => [i, make(i)]))) as unknown as Thing;

interface StonesStory<G extends Items, B extends string, L extends string> extends Story<G, B, L> {
  readonly tips: string;
  readonly room: BackdropName;
  readonly columns?: number;
  readonly rows?: number;
  /** From the middle of a coin to the middle of the next. */
  readonly pitch?: number;
  /** How much room a coin leaves to the stones between its box and the next one. */
  readonly gap?: number;
  /**
   * The looks of the coins, and how often each comes compared with the others. At least three. Some may `also` look as if they
   * were of another kind.
   */
  readonly coins: readonly (readonly [look: Art | PropName, weight: number, also?: Art | PropName])[];
  readonly stones: readonly (Art | PropName)[];
  /** The side of the square in which a stone is drawn. */
  readonly stone?: number;
  /** How much of that is air on each side. */
  readonly margin?: number;
  /** Besides those left and right of the board and above it: the middle of each, and its size. */
  readonly walls?: readonly (readonly [x: number, y: number, width: number, height: number])[];
  /** No trough: stones stay on the ground, from one edge of the screen to the other. */
  readonly keepsStones?: true;
}
type StonesFrame<B extends string> = Frame<B> & {
  readonly [name in 'grid' | 'touchNode' | 'totalTxt' | 'lblTime' | 'btnClean' | 'walls']: Item;
};

export function stonesScene<const G extends Items, const B extends string, const L extends string>({
  room,
  columns = 11,
  rows = 10,
  pitch = 58,
  gap = 8,
  coins,
  stones,
  stone = STONE,
  margin = 0,
  walls = [],
  keepsStones,
  game,
  tips,
  data,
  sounds,
  ...rest
}: StonesStory<G, B, L>): LevelScene<G & StonesFrame<B>, L> {
  const [width, height] = [columns * pitch, rows * pitch];
  const top = BOTTOM + height;
  const at = (i: number) =>
    [((i % columns) - (columns - 1) / 2) * pitch, top - (Math.floor(i / columns) + 0.5) * pitch] as const;
  const side = width / 2 + 50;
  const lowerSide = keepsStones ? 425 : side;
  /** Stones on the ground are not to lie behind buttons. */
  const desk = keepsStones ? 100 : 0;
  const allWalls = [
    [-side, BOTTOM + 500, 100, 1000],
    [side, BOTTOM + 500, 100, 1000],
    [0, BOTTOM + 1050, 1000, 100],
    [-lowerSide, BOTTOM - 150, 100, 300],
    [lowerSide, BOTTOM - 150, 100, 300],
    ...walls,
  ] as const;
  const scene = story({
    ...rest,
    sounds: {
      move: { sound: 'put' },
      xiaochu: { sound: 'coins' },
      win: { sound: 'win' },
      lose: { sound: 'boom' },
      ...sounds,
    },
    data: dataFor<StonesTable>(
      { rows: [{ id: 1, tips }], typeConfigs: Object.fromEntries(coins.map(([, weight], i) => [i + 1, weight])) },
      data,
    ),
    game: {
      room: picture(backdrop(room)),
      panel: picture(panel, { at: [0, BOTTOM + height / 2], size: [width + 16, height + 16] }),
      simulateT: group({}, { at: [-450, -800] }),
      grid2: numbered(columns * rows, i => area([pitch - gap, pitch], { at: at(i) })),
      walls: group(
        Object.fromEntries(allWalls.map(([x, y, w, h], i) => [`wallArea${i + 1}`, area([w, h], { at: [x, y] })])),
      ),
      stoneContainer: group({}),
      grid: numbered(columns * rows, i => area([pitch, pitch], { at: at(i) })),
      cleanLayer: group({}),
      ...(!keepsStones && { trough: picture(trough, { at: [0, TROUGH - 200], size: [1100, 400] }) }),
      ...game,
      touchNode: area([width, height], { at: [0, BOTTOM + height / 2] }),
      stoneGenArea: area(
        [width - 20, 260],
        { at: [0, top + 140] },
        { basePoint: area([width - 20, 260], { at: [10 - width / 2, -130], anchor: [0, 0] }) },
      ),
      lblTime: timeLabel([0, 408]),
      counters: group({
        totalTxt: counter([0, desk - 530]),
        btnClean: button(
          '清两排',
          [200, 80],
          { at: [0, desk - 588] },
          {
            parts: {
              ready: picture('pointer', { at: [100, -30], size: 70, hidden: true, has: [component('NodeAnimation')] }),
            },
          },
        ),
        power: picture(
          drawUi('track', 200, 26),
          { at: [0, desk - 645] },
          { powerPb: picture(drawUi('fill', 'video', 190, 16), { at: [-95, 0], anchor: [0, 0.5] }) },
        ),
      }),
      prohibit_click_mask: area([2400, 1800], { has: [component('BlockInput')] }),
      pre_stones: group(
        Object.fromEntries(
          stones.map((look, i) => [
            `pre_stone${i + 1}`,
            picture(airy(look, margin / (stone - 2 * margin)), { size: [stone, stone] }),
          ]),
        ),
        { hidden: true },
      ),
      pre_coins: group(
        Object.fromEntries(
          coins.map(([coin], i) => [`${i + 1}`, picture(artOf(coin), { size: [pitch - 4, pitch - 4] })]),
        ),
        { hidden: true },
      ),
      pre_also: group(
        Object.fromEntries(
          coins.flatMap(([, , also], i) =>
            also ? [[`${i + 1}`, picture(artOf(also), { size: [pitch - 4, pitch - 4] })]] : [],
          ),
        ),
        { hidden: true },
      ),
      pre_cleanAnim: figure(moving({ sparks: drawProp('sparkles') }, { animation: 'vanish' }), {
        scale: 0.6,
        hidden: true,
      }),
    },
  } as unknown as Story<G, B, L>);
  return withParts(scene);
}
