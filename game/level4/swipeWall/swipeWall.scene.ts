// Walls come closer with two things each, and somebody steps in front of the right one.

import { moving } from '../../../art/index.ts';
import {
  area,
  dataFor,
  type Frame,
  figure,
  group,
  type LevelScene,
  picture,
  type Story,
  shadowless,
  story,
  type WallParts,
  type WallStep,
  wall,
  wallTables,
  withParts,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { MakeoverTable } from '../../stagecraft/SwipeWallLevelBase.ts';
import { inTurn, toChoose, toSteer } from '../../stagecraft/tipWords.ts';

interface SwipeWallStory<M extends Items, R extends Items, B extends string, L extends string>
  extends Omit<Story<M, B, L>, 'game'> {
  readonly steps: readonly WallStep[];
  /** The place with the role, and the place of the result. */
  readonly map1: M;
  readonly map2: R;
}
type SwipeWallFrame<M, R, B extends string> = Frame<B> & {
  readonly map1: Item<M>;
  readonly map2: Item<R>;
  readonly scene: Item<{ readonly HSlideRole: Item }>;
  readonly wall: Item<WallParts>;
  readonly wallEnd: Item;
  readonly shengji: Item<unknown, 'animation'>;
};

export function swipeWallScene<
  const M extends Items,
  const R extends Items,
  const B extends string,
  const L extends string,
>({ steps, map1, map2, data, ...rest }: SwipeWallStory<M, R, B, L>): LevelScene<SwipeWallFrame<M, R, B>, L> {
  const { icons, ...tables } = wallTables(steps, ({ left, right, third, answer }, operate) =>
    answer === 'third'
      ? inTurn(operate, toChoose(third![0]))
      : answer === 'left'
        ? toSteer('left', '人物', left[0])
        : toSteer('right', '人物', right[0]),
  );
  const scene = story({
    ...rest,
    sounds: { bgm: { music: 'playful' }, ...rest.sounds },
    data: dataFor<MakeoverTable>(tables, data),
    game: {
      map1: group(map1),
      shengji: figure(moving({ puff: shadowless('puff') }, { animation: 'pop' }), {
        at: [0, -560],
        scale: 3,
        hidden: true,
      }),
      scene: group({ HSlideRole: area([750, 760], { at: [0, -280] }) }),
      wallEnd: area([0, 0], { at: [0, -70] }),
      wall: wall({ at: [0, 245], hidden: true }),
      guideHand: picture('pointer', { at: [0, -420], size: 110, hidden: true }),
      map2: group(map2, { hidden: true }),
      iconSpriteNodes: icons,
    },
  });
  return withParts(scene);
}
