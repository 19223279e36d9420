// Somebody runs away from us and takes what the walls bring, one of two things each. A step tells everything in one place:
// for each thing its name, its picture, what is said to it and what is seen of it from then on.

import type { Layer } from '../../../art/index.ts';
import {
  type Art,
  type Bubble,
  dataFor,
  figure,
  type LevelScene,
  type Said,
  type Story,
  type Thing,
  type WallStep,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { MakeoverTable } from '../../stagecraft/SwipeWallLevelBase.ts';
import { type Gift, type Look, type Person, wardrobe } from '../swipeWall/gifts.scene.ts';
import { laneRunnerScene } from './laneRunner.scene.ts';

type Offer<B extends string> = readonly [
  name: string,
  icon: Gift[1],
  says: string | Said<B>,
  shows?: Layer | readonly Layer[],
];
interface RunStep<B extends string> extends Pick<WallStep, 'opening'> {
  /** Stays on the screen until the wall has come. */
  readonly asks: string;
  readonly hides?: readonly string[];
  /** The first one is right, or the third where there is one. The two stand on either side. */
  readonly things: readonly [Offer<B>, Offer<B>, Offer<B>?];
}
interface LaneStory<B extends string> extends Omit<Story<Items, B, string>, 'game' | 'bubbles'> {
  /** Seen from behind; in the end from the front, with all that the walls have brought. */
  readonly runner: Person;
  readonly ends: { readonly at: readonly [x: number, y: number]; readonly scale?: number };
  readonly steps: readonly RunStep<NoInfer<B>>[];
  /** Things that run along, on 0, 0. */
  readonly along?: Items;
  readonly roadside: readonly Thing[];
  /** Over the road. */
  readonly map1?: Items;
  readonly map2: Items;
  readonly counts: string;
  /** The colours beside the road, and of it. */
  readonly ground?: readonly [beside: string, road: string];
  readonly bubbles: { readonly [bubble in B]: Bubble } & { readonly talk: Bubble };
}

/** Things that walkthroughs touch, and the level's code. */
type RunFrame = {
  readonly map1: Item<{ readonly role: Item<{ readonly mainRole: Item }> }>;
  readonly map2: Item;
  readonly scene: Item<{ readonly HSlideRole: Item }>;
  readonly wall: Item<{ readonly LSlideWall: Item; readonly RSlideWall: Item; readonly LSlideWall2: Item }>;
};

const RUNS = {
  animation: { motion: 'run', seconds: 0.6 },
  stands: { motion: 'idle' },
  gaoxing: { motion: 'run', seconds: 0.3 },
  jingya: { motion: 'walk', seconds: 1.4 },
} as const;

export function laneStoryScene<const B extends string>({
  runner,
  ends,
  steps,
  along = {},
  map1 = {},
  map2,
  lines,
  data,
  ...rest
}: LaneStory<B>): LevelScene<RunFrame> {
  const clothes = wardrobe();
  const looks: Record<string, Look> = {};
  const spoken: Record<string, Said<string>> = {};
  const rows = steps.map(({ asks, hides, things, opening }, index) => {
    const id = index + 1;
    spoken[`hint_${id}`] = ['', asks];
    const cards = things.map((offer, i) => {
      const [name, icon, says, shows] = offer!;
      const slot = `${id}_${(i + 1) % 3}`;
      const { card, look } = clothes.bring(`s${slot}`, [name, icon, shows], hides);
      spoken[slot] = typeof says === 'string' ? ['talk', says] : says;
      looks[slot] = look as Look; // nobody else gets anything
      return card as readonly [string, Art];
    });
    const [left, right, third] = cards;
    return { left, right, ...(third && { third, opening }), answer: third ? 'third' : 'left' };
  });
  const dressed = clothes.dress(runner);
  const runs = { ...dressed, animations: { ...dressed.animations, ...RUNS } };
  const faces = { ...dressed, body: { ...dressed.body, view: 'front' } } as Person;
  const scene = laneRunnerScene({
    component: 'LaneRunnerLevelBase',
    messageAt: [0, -612],
    ...rest,
    steps: rows,
    runner: { ...along, mainRole: figure(runs, { scale: 0.95, starts: 'stands' }) },
    map1,
    map2: { ...map2, jiesuan: figure(faces, ends) },
    lines: { ...spoken, ...lines },
    data: dataFor<MakeoverTable>({ looks }, data),
  } as never) as unknown as LevelScene<Items>;
  return withParts(scene) as unknown as LevelScene<RunFrame>;
}
