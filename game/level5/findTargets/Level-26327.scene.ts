// A little knight has a list of treasures, and a dragon that doesn't run away however often it is hit. It is full of sweets.

import { type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, collage, figure, group, picture, standee, touched } from '../../../workshop/kit/index.ts';
import { findTargets, type Hideout } from './findTargets.scene.ts';

/** What it is, how large, where, how the knight calls it, and what he says. */
const TREASURES = {
  crown: ['icon:birthday-cake', 110, [-270, -120], '皇家城堡', '有奶油的城堡，我先占领'],
  shield: ['lid', 96, [-130, 40], '铁盾牌', '妈妈的锅盖，不是，盾牌'],
  horse: ['icon:broom', 120, [310, 30], '战马', '它不吃草，它吃灰'],
  flag: ['icon:t-shirt', 90, [20, 150], '战旗', '爸爸的，袖子在飘'],
  potion: ['icon:cup-with-straw', 84, [120, -120], '魔法药水', '喝完会打嗝'],
  armour: ['carton', 110, [-320, 40], '黄金盔甲', '写着小心轻放，是我'],
  gem: ['icon:lollipop', 84, [-30, -250], '魔法棒', '舔一下，威力少一点'],
  map: ['icon:open-book', 90, [230, -220], '藏宝图', '作业本，上面都是叉'],
  helmet: ['pot', 96, [-250, -290], '头盔', '早上还煮过面'],
  guard: ['dog', 130, [300, -340], '禁卫军', '它叫旺财，不叫将军'],
  coins: ['icon:cookie', 80, [60, -380], '金币', '咬一口，是真的'],
} as const satisfies Readonly<Record<string, readonly [PropName, number, readonly [number, number], string, string]>>;
type Treasure = keyof typeof TREASURES;

const sweets: Art = collage(
  ['icon:candy', -80, 10, 80],
  ['icon:lollipop', -20, 30, 80],
  ['icon:candy', 50, 0, 80, 60],
  ['icon:chocolate-bar', 90, 30, 70],
  ['icon:candy', 10, -20, 80, 20],
);

export default findTargets({
  id: 26327,
  name: '它怎么打不跑',
  title: '帮骑士找齐12样宝物',
  levelType: '找茬',
  view: { at: [110, 180], width: 500 },
  unseen: 'plain',
  bubbles: { knight: { at: [-170, -180], voice: 'boy' }, mother: { at: [200, -130], tail: 'right', voice: 'woman' } },
  lines: {
    start: ['knight', '恶龙守着宝物，我打它都不跑'],
    last: ['knight', '还差最后一样，肯定在龙肚子里'],
    dragon_2: ['knight', '原来恶龙是甜的'],
    win: ['mother', '吃完糖，把我的锅还回来'],
  },
  vain: { knightSk: ['knight', '叫我骑士，别叫宝宝'] },
  picture: {
    garden: picture(backdrop('meadow', 'festive')),
    rope: picture('rope', { at: [190, 330], size: [12, 130] }),
    table: picture('table', { stands: [-270, -330], size: 170 }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(TREASURES).map(([name, [what, size, at, card, says]]): [string, Hideout] => [
        name,
        {
          what,
          place: { at, size },
          size: [Math.max(84, size), Math.max(84, size)],
          card,
          tip: `点击${card}`,
          says: ['knight', says],
        },
      ]),
    ) as { readonly [T in Treasure]: Hideout }),
    dragon: {
      what: sweets,
      found: sweets,
      place: { at: [190, 60] },
      hidden: true,
      card: '龙的宝藏',
      icon: 'icon:candy',
      tip: '点击恶龙三次，再点击掉出来的糖',
      says: ['knight', '下雨啦，下糖啦'],
      cover: {
        what: touched('icon:dragon', { at: [190, 180], size: 230 }),
        gesture: 'tap',
        times: 3,
      },
    },
  },
  front: {
    knightSk: figure(
      person('boy', {
        mood: 'angry',
        slots: { sword: { icon: 'draw:sword', at: 'handRight', size: 150 }, cape: { look: 'cape', color: 'red' } },
        acts: { at_dragon: { motion: 'jump', mood: 'joy' }, at_win: { motion: 'eat', mood: 'happy' } },
      }),
      { at: [-150, -440], scale: 0.62 },
    ),
    after_win: group(
      { motherSk: picture(standee(person('mother', { mood: 'smug' }), 0.56), { stands: [200, -440] }) },
      { hidden: true },
    ),
  },
});
