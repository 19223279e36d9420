// Two people side by side, the things that come one by one between them, and what each of the two says to each thing.

import type { PropName } from '../../../art/index.ts';
import {
  type Art,
  area,
  type Bubble,
  card,
  type Frame,
  fitted,
  group,
  type LevelScene,
  picture,
  type Said,
  type Speech,
  type Story,
  saidBy,
  story,
  type Thing,
  tipRow,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { ItemRow, Side } from './SortingLevelBase.ts';

interface Sorted {
  readonly name: string;
  readonly what: Art | PropName;
  /** Who should get it. */
  readonly to: Side;
  /** What the left one and the right one say when they get it. */
  readonly left: Speech;
  readonly right: Speech;
  /** Where it stands from then on, if it is not used up. */
  readonly rests?: ItemRow['rests'];
}

const PLATE = [0, -545] as const;
const PICTURE = 112;

/** What each of the two can do: wait, hold what comes, and fling away what is an insult. */
export const TAKES = {
  daiji: 'idle',
  na: 'carry',
  diu: { motion: 'throw', mood: 'angry', seconds: 0.8 },
} as const;

interface SortingStory<G extends Items, B extends string, L extends string> extends Omit<Story<G, B, L>, 'bubbles'> {
  readonly items: readonly Sorted[];
  /** `talkLeft` and `talkRight` belong to the two, at their heads. */
  readonly bubbles: { readonly [bubble in B]: Bubble } & { readonly talkLeft: Bubble; readonly talkRight: Bubble };
}
type SortingFrame<B extends string> = Frame<B> & {
  readonly scene: Item<{
    readonly itemPlate: Item;
    readonly itemList: Item<{ readonly [item in `move${number}`]: Item }>;
  }>;
  readonly area1: Item;
  readonly area2: Item;
};

export function sortingScene<const G extends Items, const B extends string, const L extends string>({
  items,
  game,
  lines,
  data,
  ...rest
}: SortingStory<G, B, L>): LevelScene<G & SortingFrame<B>, L> {
  const spoken = items.flatMap(({ left, right }, i) => [
    [`${i * 2 + 2}`, saidBy('talkLeft', left)],
    [`${i * 2 + 3}`, saidBy('talkRight', right)],
  ]);
  const Config = items.map(({ name, to, rests }, i): ItemRow => {
    const tips = `拖动${name}给${to === 'left' ? '左边' : '右边'}`;
    return { ...tipRow(`${i + 1}`, tips), name, to, ...(rests && { rests }) };
  });
  const queue = items.map(({ what }, i): [string, Thing] => [
    `move${i + 1}`,
    area(
      [PICTURE, PICTURE],
      { at: [PLATE[0], PLATE[1] + 28], hidden: true },
      { thing: picture(what, { size: fitted(what, PICTURE) }) },
    ),
  ]);
  const scene = story({
    ...rest,
    lines: { ...lines, ...Object.fromEntries(spoken) } as Record<string, Said<B>>,
    data: { ...data, Config },
    game: {
      ...game,
      area1: area([375, 860], { at: [-187, -30] }),
      area2: area([375, 860], { at: [187, -30] }),
      scene: group({
        itemPlate: card([200, 220], { at: PLATE, hidden: true }, { chosen: true }),
        itemList: group(Object.fromEntries(queue)),
      }),
    },
  });
  return withParts(scene);
}
