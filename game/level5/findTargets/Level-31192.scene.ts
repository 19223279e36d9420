// A squirrel hides its nuts so well that it never finds them again. That is how the forest has grown.

import type { PropName } from '../../../art/index.ts';
import { backdrop, collage, group, picture, touched } from '../../../workshop/kit/index.ts';
import { findTargets, type Hideout } from './findTargets.scene.ts';

/** What lies over a nut, how large, where, which way it goes, how a tip calls it, and what the squirrel says. */
const COVERED = {
  stone: ['stone', 140, [-270, -290], 'up', '石头', '这块石头我记了一年，记错了'],
  hat: ['icon:top-hat', 130, [60, -330], 'up', '帽子', '帽子的主人去年就走了'],
  pumpkin: ['pumpkin', 140, [290, -310], 'up', '南瓜', '南瓜是后来长的，不怪我'],
  leaf: ['icon:maple-leaf', 130, [-110, -260], 'up', '落叶', '这片叶子底下，对，还有九万片'],
  branch: ['icon:nest-with-eggs', 120, [-300, 130], 'down', '鸟巢', '我说找不着，它孵着呢'],
  nest: ['icon:empty-nest', 130, [10, 170], 'down', '空鸟窝', '房东，我来拿行李'],
  web: ['icon:spider-web', 130, [290, 90], 'down', '蜘蛛网', '存网盘里了'],
} as const satisfies Readonly<
  Record<string, readonly [PropName, number, readonly [number, number], 'up' | 'down', string, string]>
>;
type Covered = keyof typeof COVERED;
const OPEN = {
  mushroom: [[-180, -90], '蘑菇旁边的栗子', '就放在这，谁也没想到，包括我'],
  root: [[150, -130], '树根边的栗子', '埋的时候有记号，记号飞走了，是只鸟'],
  cheek: [[-40, -60], '草里的栗子', '我以为那是石头，踢了半年'],
  hole: [[310, -120], '右边的栗子', '这颗不是我的，先拿着'],
} as const satisfies Readonly<Record<string, readonly [readonly [number, number], string, string]>>;
type Open = keyof typeof OPEN;
const nut: PropName = 'icon:chestnut';
/** It has been there for too long. */
const sprouted = collage(['icon:seedling', 0, 36, 66], [nut, 0, 0, 60]);

export default findTargets({
  id: 31192,
  name: '藏东西的高手',
  title: '找回12颗过冬的栗子',
  levelType: '找茬',
  TimerNum: 150,
  view: { at: [-70, -500], width: 640 },
  unseen: 'plain',
  bubbles: { squirrel: { at: [-180, -440], voice: 'boy' }, bird: { at: [110, -120], voice: 'oldWoman' } },
  lines: {
    start: ['squirrel', '我藏得太好了，一颗都找不着'],
    last: ['squirrel', '还差一颗，埋在一棵小树旁边'],
    tree_2: ['squirrel', '不对，它就是那颗栗子'],
    win: ['bird', '这一整片林子，都是你忘的'],
  },
  vain: { squirrelSk: ['squirrel', '嘴里没有，真找过了'] },
  picture: { forest: picture(backdrop('forest')) },
  targets: {
    ...(Object.fromEntries(
      Object.entries(OPEN).map(([name, [at, where, says]]): [string, Hideout] => [
        name,
        {
          what: nut,
          found: sprouted,
          place: { at, size: 60 },
          foundAt: { at: [at[0], at[1] + 16] },
          size: [88, 88],
          tip: `点击${where}`,
          says: ['squirrel', says],
        },
      ]),
    ) as { readonly [O in Open]: Hideout }),
    ...(Object.fromEntries(
      Object.entries(COVERED).map(([name, [cover, size, at, gesture, where, says]]): [string, Hideout] => [
        name,
        {
          what: nut,
          found: sprouted,
          place: { at, size: 70 },
          foundAt: { at: [at[0], at[1] + 16] },
          size: [92, 92],
          tip: `${gesture === 'up' ? '上滑' : '下滑'}${where}，点击栗子`,
          says: ['squirrel', says],
          cover: { what: touched(cover, { at, size }), gesture },
        },
      ]),
    ) as { readonly [C in Covered]: Hideout }),
    tree: {
      what: collage([nut, 0, 0, 60]),
      found: collage(['icon:seedling', 0, 40, 80], [nut, 0, 0, 60]),
      place: { at: [190, -560] },
      tip: '上滑小树苗',
      says: ['squirrel', '找到了，怎么长头发了'],
      cover: {
        what: touched('tree', { stands: [190, -640], size: 170 }),
        gesture: 'up',
        finds: true,
        early: ['squirrel', '小树别拔，我在这认路'],
      },
    },
  },
  front: {
    squirrelSk: picture('icon:chipmunk', { at: [-200, -550], size: 190 }),
    after_win: group(
      {
        trees: picture(
          collage(
            ...([-330, -230, -120, 0, 110, 230, 330] as const).map(
              (x, i) => ['icon:deciduous-tree', x, (i % 2) * 20, 150] as const,
            ),
          ),
          { at: [0, -250] },
        ),
      },
      { hidden: true },
    ),
  },
});
