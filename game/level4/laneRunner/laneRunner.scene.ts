// Somebody runs along a road, and walls come with two things to choose from. Then it shows where the run has led.

import { type Hex, rect } from '../../../art/draw.ts';
import { drawing, moving } from '../../../art/index.ts';
import {
  area,
  dataFor,
  type FieldsOf,
  type Frame,
  figure,
  group,
  type LevelScene,
  picture,
  SHOWS_COUNT,
  type Story,
  story,
  type Thing,
  type WallParts,
  type WallStep,
  wall,
  wallTables,
  withParts,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item, Items } from '../../common/scene.ts';
import type { MakeoverRules, MakeoverTable, SwipeWallLevelBase } from '../../stagecraft/SwipeWallLevelBase.ts';
import { inTurn, toChoose, toSteer } from '../../stagecraft/tipWords.ts';

interface LaneRunnerStory<T extends Items, M extends Items, R extends Items, B extends string, L extends string>
  extends Omit<Story<M, B, L>, 'game'>,
    Pick<MakeoverRules, 'shuffles' | 'copies' | 'still'> {
  readonly set?: FieldsOf<SwipeWallLevelBase>;
  readonly steps: readonly WallStep[];
  /** The runner and what follows them, standing on 0, 0. */
  readonly runner: T;
  /** Along the road, y from −900 to 130. They pass by again and again. */
  readonly roadside: readonly Thing[];
  readonly map1: M;
  readonly map2: R;
  /** The name of the count above the road. */
  readonly counts: string;
  /** The colours beside the road, and of it. */
  readonly ground?: readonly [beside: Hex, road: Hex];
}
type LaneRunnerFrame<T, M, R, B extends string> = Frame<B> & {
  readonly map1: Item<M & { readonly role: Item<T> }>;
  readonly map2: Item<R>;
  readonly scene: Item<{ readonly HSlideRole: Item }>;
  readonly wall: Item<WallParts>;
  readonly wallEnd: Item;
  readonly shengji: Item<unknown, 'animation'>;
};

const ROUND = 1050;
const DASH = 150;
const FEET = [0, -570] as const;

const plain = (width: number, height: number, color: string, round = 0) =>
  drawing(
    () => rect(0, 0, width, height, color, round),
    () => ({ x: 0, y: 0, width, height }),
  );

export function laneRunnerScene<
  const T extends Items,
  const M extends Items,
  const R extends Items,
  const B extends string,
  const L extends string,
>({
  steps,
  runner,
  roadside,
  map1,
  map2,
  counts,
  ground: [beside, road] = ['#a5d98a', '#8f97ad'],
  shuffles = true,
  copies = ['jiesuan'],
  still,
  data,
  ...rest
}: LaneRunnerStory<T, M, R, B, L>): LevelScene<LaneRunnerFrame<T, M, R, B>, L> {
  const { icons, ...tables } = wallTables(steps, ({ left, right, third, answer }, operate) =>
    third
      ? inTurn(operate, toChoose(third[0]))
      : toSteer(
          shuffles ? ['left', 'right'] : answer === 'right' ? 'right' : 'left',
          '角色',
          (answer === 'right' ? right : left)[0],
        ),
  );
  const dashes = Array.from({ length: ROUND / DASH }, (_, i) =>
    picture(plain(16, 80, '#ffffff', 6), { at: [0, i * DASH - 860], opacity: 200 }),
  );
  const tile = (y: number) =>
    group(Object.fromEntries([...dashes, ...roadside].map((thing, i) => [`passing${i}`, thing])), { at: [0, y] });
  const scene = story({
    ...rest,
    set: { runs: true, _wallFarScale: 0.6, endsEarly: false, ...rest.set },
    sounds: { bgm: { music: 'party' }, ...rest.sounds },
    data: dataFor<MakeoverTable>(
      { who: 'mainRole', seat: 'role', puffs: 'whenTaken', shuffles, copies, still, ...tables },
      data,
    ),
    game: {
      map1: group({
        grass: picture(plain(64, 64, beside), { size: [1000, 1800] }),
        road: picture(plain(64, 64, road), { size: [560, 1800] }),
        bg1: tile(0),
        bg2: tile(ROUND),
        ...map1,
        role: group(runner, { at: FEET }),
      }),
      shengji: figure(moving({ puff: 'puff' }, { animation: 'pop' }), { at: FEET, scale: 3, hidden: true }),
      scene: group({ HSlideRole: area([750, 760], { at: [0, -280] }) }),
      wallEnd: area([0, 0], { at: [0, -70] }),
      wall: wall({ at: [0, 270], hidden: true }),
      guideHand: picture('pointer', { at: [0, -420], size: 110, hidden: true }),
      numBox: group(
        {
          labeb: words(counts, { letters: 32, color: '#ffffff', rim: '#4a3558' }, { at: [-80, 0] }),
          blockNum: words('', { letters: 32, color: '#ffffff', rim: '#4a3558' }, { at: [72, 0], has: SHOWS_COUNT }),
        },
        { at: [0, 404] },
      ),
      map2: group(map2, { hidden: true }),
      iconSpriteNodes: icons,
    },
  });
  return withParts(scene);
}
