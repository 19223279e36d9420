// Somebody at the lower edge, walls that come down to them, and the place where the result is seen.

import { moving, type PropName } from '../../../art/index.ts';
import type { Art } from '../../../workshop/art.ts';
import { pictures } from '../../../workshop/cards.ts';
import { area, figure, group, type LevelScene, picture } from '../../../workshop/scene.ts';
import { type Frame, type Story, story, tipRow, withParts } from '../../../workshop/story.ts';
import { type WallParts, wall } from '../../../workshop/wall.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { Opening } from '../../common/WallLevelBase.ts';
import type { WallRow } from './SwipeWallLevelBase.ts';

type Offer = readonly [name: string, icon: Art | PropName];

/** A wall: two things, perhaps a third one behind them, and the right one. */
export interface Step {
  readonly left: Offer;
  readonly right: Offer;
  readonly third?: Offer;
  readonly opening?: Opening;
  readonly answer: 'left' | 'right' | 'third';
}

const OPERATE: Readonly<Record<Opening, string>> = {
  away: '左滑左边，右滑右边',
  split: '左滑中间的接缝',
  merge: '右滑左边，左滑右边',
  double: '双击左边的名字',
};

interface SwipeWallStory<M extends Items, R extends Items, B extends string, L extends string>
  extends Omit<Story<M, B, L>, 'game'> {
  readonly steps: readonly Step[];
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
  const rows = steps.map(({ left, right, third, opening, answer }, i): WallRow => {
    const operate = opening && OPERATE[opening];
    return {
      id: `${i + 1}`,
      name1: left[0],
      icon1: `${i + 1}_1`,
      name2: right[0],
      icon2: `${i + 1}_2`,
      ...(third && { name3: third[0], icon3: `${i + 1}_3`, opening, operate }),
      right: answer === 'third' ? 0 : answer === 'left' ? 1 : 2,
    };
  });
  const Config = rows.map(({ id, name1, name2, name3, operate, right }) => {
    const tips = [`${operate}，选${name3}`, `左滑人物，选${name1}`, `右滑人物，选${name2}`][right]!;
    return tipRow(id, tips);
  });
  const icons = steps.flatMap(({ left, right, third }, i) =>
    [left, right, third].flatMap((offer, k) => (offer ? [[`${i + 1}_${k + 1}`, offer[1]] as const] : [])),
  );
  const scene = story({
    ...rest,
    sounds: { bgm: { music: 'playful' }, ...rest.sounds },
    data: { ...data, Config, levelConfig: rows },
    game: {
      map1: group(map1),
      shengji: figure(moving({ puff: 'puff' }, { animation: 'pop' }), { at: [0, -560], scale: 3, hidden: true }),
      scene: group({ HSlideRole: area([750, 760], { at: [0, -280] }) }),
      wallEnd: area([0, 0], { at: [0, -70] }),
      wall: wall({ at: [0, 245], hidden: true }),
      guideHand: picture('pointer', { at: [0, -420], size: 110, hidden: true }),
      map2: group(map2, { hidden: true }),
      iconSpriteNodes: pictures(Object.fromEntries(icons)),
    },
  });
  return withParts(scene);
}
