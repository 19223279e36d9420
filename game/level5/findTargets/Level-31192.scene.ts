// A squirrel hides its nuts so well that it never finds them again. That is how the forest has grown.

import type { PropName } from '../../../art/index.ts';
import { backdrop, collage, group, picture, touched } from '../../../workshop/kit/index.ts';
import { findTargets, type Hideout } from './findTargets.scene.ts';

/** Covers over nuts: their size, place, way and name in a tip, and the squirrel's line. */
const COVERED = {
  stone: ['stone', 130, [-280, -262], 'up', '石头', '这块石头我记了一年，记错了'],
  hat: ['icon:top-hat', 120, [60, -340], 'up', '帽子', '帽子的主人去年就走了'],
  tree: ['tree', 150, [200, -545], 'up', '小树', '我说怎么拔不动，长根了'],
  pumpkin: ['pumpkin', 130, [290, -300], 'down', '南瓜', '南瓜是后来长的，不怪我'],
  leaf: ['icon:maple-leaf', 120, [-110, -255], 'down', '落叶', '这片叶子底下，对，还有九万片'],
  branch: ['icon:nest-with-eggs', 120, [-300, 120], 'down', '鸟巢', '我说找不着，它孵着呢'],
  nest: ['icon:empty-nest', 120, [10, 190], 'down', '空鸟窝', '房东，我来拿行李'],
  web: ['icon:spider-web', 120, [290, 90], 'down', '蜘蛛网', '存网盘里了'],
} as const satisfies Readonly<
  Record<string, readonly [PropName, number, readonly [number, number], 'up' | 'down', string, string]>
>;
type Covered = keyof typeof COVERED;
/** Places of the other nuts, the thing in front, its name in a tip, and now and then a remark. */
const OPEN = {
  cloud: [[-190, 290], 'icon:cloud', '云', '飞上去的，不是我放的'],
  kite: [[-60, 300], 'icon:kite', '风筝'],
  balloon: [[130, 290], 'icon:balloon', '气球', '我怕它丢，拴了个气球'],
  owl: [[-170, 190], 'icon:owl', '猫头鹰', '请它看着，它白天睡觉'],
  bat: [[160, 180], 'icon:bat', '蝙蝠'],
  bee: [[-90, 80], 'icon:honeybee', '蜜蜂'],
  butterfly: [[110, 70], 'icon:butterfly', '蝴蝶'],
  parrot: [[200, -10], 'icon:parrot', '鹦鹉', '它天天喊，我以为它学我说话'],
  rabbit: [[-320, 0], 'icon:rabbit', '兔子'],
  snail: [[-210, -20], 'icon:snail', '蜗牛', '它背着我的栗子，走了半年'],
  mushroom: [[-70, -50], 'icon:mushroom', '蘑菇'],
  fox: [[70, -60], 'icon:fox', '狐狸', '狐狸说没看见，我就信了'],
  hedgehog: [[298, -30], 'icon:hedgehog', '刺猬'],
  tulip: [[-300, -140], 'icon:tulip', '郁金香'],
  frog: [[-180, -140], 'icon:frog', '青蛙'],
  cactus: [[-40, -160], 'icon:cactus', '仙人掌', '藏这最安全，我自己也不敢拿'],
  sunflower: [[90, -170], 'icon:sunflower', '向日葵'],
  deer: [[205, -140], 'icon:deer', '小鹿'],
  log: [[300, -160], 'icon:wood', '木头'],
  lizard: [[170, -260], 'icon:lizard', '蜥蜴'],
  boot: [[50, -470], 'icon:hiking-boot', '靴子', '这只鞋归我，栗子也归我'],
  basket: [[300, -440], 'icon:basket', '篮子', '原来我有篮子呀'],
} as const satisfies Readonly<
  Record<
    string,
    | readonly [readonly [number, number], PropName, string]
    | readonly [readonly [number, number], PropName, string, string]
  >
>;
type Open = keyof typeof OPEN;
/** Which of the thirty they are: tips go through all in this order. */
const NUMBERS: Readonly<Record<number, Covered>> = {
  9: 'stone',
  12: 'hat',
  13: 'pumpkin',
  16: 'tree',
  20: 'leaf',
  25: 'branch',
  27: 'nest',
  30: 'web',
};
const nut: PropName = 'icon:chestnut';
/** It has been there for too long, and leaves something behind. */
const sprout: PropName = 'icon:seedling';

/** A nut, what it leaves behind, and where a finger finds it. */
const hideout = (at: readonly [number, number], size: number) =>
  ({
    what: nut,
    found: sprout,
    place: { at, size },
    foundAt: { at: [at[0], Math.min(at[1] + 20, at[1] > 250 ? 140 : 100)], size: 60 }, // none grows in the air
    size: [92, 92],
  }) as const;
const behind = (name: Open): Hideout => {
  const [at, before, where, says]: readonly [readonly [number, number], PropName, string, string?] = OPEN[name];
  return {
    ...hideout(at, 54),
    tip: `点击${where}后面的栗子`,
    ...(says && { says: ['squirrel', says] as const }),
    behind: { [`${name}Front`]: picture(before, { at: [at[0] + 24, at[1] - 26], size: 70 }) },
  };
};
const below = (name: Covered): Hideout => {
  const [cover, size, at, gesture, where, says] = COVERED[name];
  return {
    ...hideout(at, 70),
    tip: `${gesture === 'up' ? '上滑' : '下滑'}${where}，点击栗子`,
    says: ['squirrel', says],
    cover: { what: touched(cover, { at, size }), gesture },
  };
};
const open = Object.keys(OPEN) as Open[];
const inTurn = Object.fromEntries(
  Array.from({ length: 30 }, (_, i): [string, Hideout] => {
    const covered = NUMBERS[i + 1];
    if (covered) return [covered, below(covered)];
    const name = open.shift()!;
    return [name, behind(name)];
  }),
) as { readonly [N in Open | Covered]: Hideout };

export default findTargets({
  id: 31192,
  name: '藏东西的高手',
  title: '找回30颗过冬的栗子',
  levelType: '找茬',
  loses: { at: 3, back: 'mistake' },
  view: { at: [-55, -516], width: 640 },
  unseen: 'plain',
  fliesOut: true,
  bubbles: { squirrel: { at: [-245, -532], voice: 'boy' }, bird: { at: [-100, 160], voice: 'oldWoman' } },
  lines: {
    start: ['squirrel', '我眼花了，你帮我找找'],
    lose: ['squirrel', '不找了，我先去冬眠'],
    win: ['bird', '这一整片林子，都是你忘的'],
  },
  vain: { squirrelSk: ['squirrel', '嘴里没有，真找过了'] },
  picture: { meadow: picture(backdrop('meadow')) },
  targets: inTurn,
  front: {
    squirrelSk: picture('icon:chipmunk', { at: [-230, -598], size: 130 }),
    after_win: group(
      {
        trees: picture(
          collage(
            ...[240, 120, 0, -120].flatMap((y, row) =>
              [-330, -220, -110, 0, 110, 220, 330].map(
                (x, i) => ['icon:deciduous-tree', x + (row % 2) * 40 - 20, y + (i % 2) * 20, 150] as const,
              ),
            ),
          ),
          { at: [0, -210] },
        ),
      },
      { hidden: true },
    ),
  },
});
