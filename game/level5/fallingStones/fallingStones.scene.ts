// Coins hold up a pile of stones: three equal ones in a row go, until all stones have come down.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, drawUi, moving, type PropName } from '../../../art/index.ts';
import {
  type Art,
  area,
  artOf,
  button,
  component,
  counter,
  type Frame,
  figure,
  group,
  type LevelScene,
  picture,
  type Story,
  story,
  type Thing,
  timeLabel,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';

/** Boxes are so much narrower than coins: the hole of a single coin lets stones through. */
const GAP = 8;
const TOP = 160;
const STONE = 36;

const panel = {
  ...drawing(
    () => rect(0, 0, 100, 100, '#4a3558', 30, 'opacity=".55"'),
    () => ({ x: 0, y: 0, width: 100, height: 100 }),
  ),
  insets: { left: 40, right: 40, top: 40, bottom: 40 },
};

const numbered = (count: number, make: (i: number) => Thing): Thing =>
  group(Object.fromEntries(Array.from({ length: count }, (_, i) => [i, make(i)]))) as unknown as Thing;

interface StonesStory<G extends Items, B extends string, L extends string> extends Story<G, B, L> {
  readonly columns?: number;
  readonly rows?: number;
  /** From the middle of a coin to the middle of the next. */
  readonly pitch?: number;
  /** What the coins look like, and how often each comes compared with the others. At least three. */
  readonly coins: readonly (readonly [look: Art | PropName, weight: number])[];
  readonly stones: readonly (Art | PropName)[];
}
type StonesFrame<B extends string> = Frame<B> & {
  readonly [name in 'grid' | 'touchNode' | 'totalTxt' | 'lblTime' | 'btnClean']: Item;
};

export function stonesScene<const G extends Items, const B extends string, const L extends string>({
  columns = 11,
  rows = 10,
  pitch = 58,
  coins,
  stones,
  game,
  data,
  sounds,
  ...rest
}: StonesStory<G, B, L>): LevelScene<G & StonesFrame<B>, L> {
  const [width, height] = [columns * pitch, rows * pitch];
  const bottom = TOP - height;
  const at = (i: number) =>
    [((i % columns) - (columns - 1) / 2) * pitch, TOP - (Math.floor(i / columns) + 0.5) * pitch] as const;
  const wall = (x: number, y: number, w: number, h: number) => area([w, h], { at: [x, y] });
  const scene = story({
    ...rest,
    sounds: {
      move: { sound: 'put' },
      xiaochu: { sound: 'coins' },
      win: { sound: 'win' },
      lose: { sound: 'boom' },
      ...sounds,
    },
    data: { ...data, typeConfigs: Object.fromEntries(coins.map(([, weight], i) => [i + 1, weight])) },
    game: {
      ...game,
      panel: picture(panel, { at: [0, TOP - height / 2], size: [width + 16, height + 16] }),
      grid2: numbered(columns * rows, i => area([pitch - GAP, pitch], { at: at(i) })),
      walls: group({
        left: wall(-width / 2 - 60, bottom + 700, 100, 1400),
        right: wall(width / 2 + 60, bottom + 700, 100, 1400),
        leftEdge: wall(-425, -600, 100, 800),
        rightEdge: wall(425, -600, 100, 800),
        floor: wall(0, -717, 1000, 100),
      }),
      stoneContainer: group({}),
      grid: numbered(columns * rows, i => area([pitch, pitch], { at: at(i) })),
      cleanLayer: group({}),
      touchNode: area([width, height], { at: [0, TOP - height / 2] }),
      stoneGenArea: area(
        [480, 150],
        { at: [0, 345] },
        { basePoint: area([480, 150], { at: [-240, -75], anchor: [0, 0] }) },
      ),
      lblTime: timeLabel([0, 408]),
      counters: group({
        totalTxt: counter([0, -455]),
        btnClean: button(
          '清两排',
          [200, 80],
          { at: [0, -515] },
          {
            parts: {
              ready: picture('pointer', { at: [100, -30], size: 70, hidden: true, has: [component('NodeAnimation')] }),
            },
          },
        ),
        power: picture(
          drawUi('track', 200, 26),
          { at: [0, -575] },
          { powerPb: picture(drawUi('fill', 'video', 190, 16), { at: [-95, 0], anchor: [0, 0.5] }) },
        ),
      }),
      prohibit_click_mask: area([2400, 1800], { has: [component('BlockInput')] }),
      pre_stones: group(
        Object.fromEntries(stones.map((stone, i) => [`stone${i + 1}`, picture(stone, { size: [STONE, STONE] })])),
        { hidden: true },
      ),
      pre_coins: group(
        Object.fromEntries(
          coins.map(([coin], i) => [`${i + 1}`, picture(artOf(coin), { size: [pitch - 4, pitch - 4] })]),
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
