// Somebody asks for one thing after another, and all of them lie about in the scene.

import { rect } from '../../../art/draw.ts';
import { drawing, type PropName } from '../../../art/index.ts';
import {
  type Art,
  dataFor,
  type Frame,
  fitted,
  group,
  type Known,
  type LevelScene,
  picture,
  type Said,
  shadowless,
  story,
  type Thing,
  type Told,
  touched,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { AskTable, Round } from './AskingLevelBase.ts';
import { board } from './placing.scene.ts';

/**
 * Its name, its picture (or the room of something drawn already),
 * where it lies, how large, how it is turned, what is said to it.
 */
interface Goods<B extends string> {
  readonly name: string;
  readonly icon: Art | PropName | readonly [width: number, height: number];
  readonly at: readonly [x: number, y: number, size?: number, angle?: number];
  readonly says?: Said<B>;
}
interface Asking<
  G extends Readonly<Record<string, Goods<B>>>,
  Behind extends Items,
  Front extends Items,
  B extends string,
  L extends string,
> extends Told<B, L> {
  readonly behind: Behind;
  readonly goods: G;
  readonly front?: Front;
  readonly rounds: readonly Round<keyof G & string>[];
  /** The wishes are not written down: this one says them, and "shuo" repeats them. */
  readonly asker?: NoInfer<B>;
  /** Where the found things go. */
  readonly basket: readonly [x: number, y: number];
  /** The heights of shelves behind the things. */
  readonly shelves?: readonly number[];
  /** The middle of the plate with what is asked for. */
  readonly askAt?: readonly [x: number, y: number];
}
type Parts<G, B extends string> = Frame<B> & { readonly things: Item<{ readonly [N in keyof G]: Item }> };

const THUMB = 84;
/** A board to stand things on, from one wall to the other. */
const plank = drawing(
  () => rect(0, 0, 730, 14, '#c98a52', 5) + rect(0, 12, 730, 8, '#a8683a', 4),
  () => ({ x: 0, y: 0, width: 730, height: 20 }),
);
const PLATE = [470, 62] as const;

export function asking<
  const G extends Readonly<Record<string, Goods<B>>>,
  const Behind extends Items,
  const B extends string,
  const L extends string,
  const Front extends Items = Record<never, never>,
>({
  behind,
  goods,
  front,
  rounds,
  basket,
  shelves = [],
  askAt = [0, 330],
  asker,
  lines,
  data,
  ...rest
}: Asking<G & Known<G, Goods<B>>, Behind, Front, B, L>): LevelScene<Behind & Front & Parts<G, B>, L> {
  const all = Object.entries<Goods<B>>(goods);
  const thing = ({ icon, at: [x, y, size = 96, angle = 0] }: Goods<B>): Thing => {
    if (Array.isArray(icon)) return touched(icon as [number, number], { at: [x, y] });
    const what = icon as Art | PropName;
    const [width, height] = fitted(what, size);
    const room = touched([Math.max(width, THUMB), Math.max(height, THUMB)], { at: [x, y], angle });
    return { ...room, parts: { ...(room.parts as Items), look: picture(what, { size: [width, height] }) } };
  };
  const spoken = all.flatMap(([name, { says }]) => (says ? [[name, says]] : []));
  const scene = story({
    component: 'AskingLevelBase',
    messageAt: [0, -430],
    ...rest,
    lines: {
      ...lines,
      ...Object.fromEntries(spoken),
      ...(asker && Object.fromEntries(rounds.map(({ asks }, i) => [`round_${i + 1}`, [asker, asks]]))),
    } as Record<string, Said<B>>,
    data: dataFor<AskTable>({ rounds, names: Object.fromEntries(all.map(([name, one]) => [name, one.name])) }, data),
    game: {
      ...behind,
      shelves: group(Object.fromEntries(shelves.map((y, i) => [`plank${i + 1}`, picture(plank, { at: [0, y] })]))),
      things: group({
        ...Object.fromEntries(all.map(([name, one]) => [name, thing(one)])),
        ...(asker && { shuo: touched(shadowless('icon:speaker-high-volume'), { at: askAt, size: 84 }) }),
      }),
      ...front,
      basket: group({}, { at: basket }),
      ...(!asker && {
        askPlate: picture(
          board(...PLATE, '#8f6ad0', '#ffffff'),
          { at: askAt },
          { ask: words('', { letters: 32 }, { size: [PLATE[0] - 30, PLATE[1] - 10] }) },
        ),
      }),
    },
  });
  return withParts(scene);
}
