// 各省 here means that everybody saves. Who hasn't bought a rocket today has saved a hundred million, and has none of it.

import { rect } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const SUMS = [
  ['省一毛', 'icon:coin'],
  ['省一块', 'piggyBank'],
  ['省一百', 'icon:yen-banknote'],
  ['省一万', 'icon:money-bag'],
  ['省一亿', 'goldBar'],
] as const;
const [ACROSS, UP, GROUND] = [146, 110, -136];
const column = drawing(
  () => rect(0, 0, 138, 460, '#ffffff', 20) + rect(5, 5, 128, 450, '#fff0cf', 16),
  () => ({ x: 0, y: 0, width: 138, height: 460 }),
);

const saved = <const Id extends number>(id: Id, name: string, icon: Art | PropName, says: string) => {
  const tier = Math.floor((id - 1) / 3);
  return {
    id,
    name,
    icon,
    kind: SUMS[tier]![0],
    at: [(tier - 2) * ACROSS, GROUND + 112 + ((id - 1) % 3) * UP] as const,
    size: 92,
    says: ['', says] as const,
    tip: `拖动${name}到“${SUMS[tier]![0]}”`,
  };
};

export default placing({
  id: 29801,
  name: '各省排位赛',
  title: '各省了多少钱',
  levelType: '搞笑',
  loses: { at: 3 },
  view: { at: [0, 50], width: 740 },
  messageAt: [0, 314],
  teller: 'man',
  bubbles: {
    father: { at: [-180, -262], voice: 'man' },
    mother: { at: [20, -262], voice: 'woman' },
    child: { at: [210, -300], tail: 'right', voice: 'boy' },
  },
  lines: {
    start: ['father', '今天咱家没花的钱，都算省的'],
    win: ['father', '一天省了三个亿'],
    win2: ['mother', '那三个亿呢'],
    win3: ['child', '爸说在飞机上'],
  },
  vain: {
    item1: ['father', '一盏灯，关一晚才一毛'],
    item2: ['mother', '超市一个袋子才一毛'],
    item3: ['father', '挤出来那点，也就一毛'],
    item4: ['father', '公交一趟才一块'],
    item5: ['father', '买瓶水，不就一块钱'],
    item6: ['child', '摇一次一块，我记得清'],
    item7: ['mother', '剪一次头，敢要一百'],
    item8: ['mother', '一顿火锅，怎么也得一百'],
    item9: ['mother', '一束花一百，三天就蔫'],
    item10: ['father', '新手机，快一万了'],
    item11: ['child', '咱仨去趟海边，得一万'],
    item12: ['mother', '那么小一个圈，要一万'],
    else: ['father', '账可不是这么算的'],
  },
  behind: {
    room: picture(backdrop('livingRoom')),
    columns: group(
      Object.fromEntries(
        SUMS.map(([sum, what], i) => [
          `sum${i + 1}`,
          picture(
            column,
            { at: [(i - 2) * ACROSS, 48] },
            {
              money: picture(what, { at: [0, -158], size: 48 }),
              sum: words(sum, { letters: 32, color: '#c0392b' }, { at: [0, -205] }),
            },
          ),
        ]),
      ),
    ),
    fatherSk: figure(person('father', { acts: { at_win: { motion: 'handsOnHips', mood: 'smug' } } }), {
      at: [-190, -620],
      scale: 0.62,
    }),
    motherSk: figure(person('mother', { acts: { at_win2: { motion: 'crossArms', mood: 'angry' } } }), {
      at: [10, -620],
      scale: 0.62,
    }),
    childSk: figure(person('boy', { acts: { at_win3: 'point' } }), { at: [210, -590], scale: 0.72 }),
  },
  cards: [
    saved(1, '关了灯', 'icon:light-bulb', '黑着省电，撞了桌子另算'),
    saved(2, '自带袋子', 'plasticBag', '家里的袋子，装着一袋子袋子'),
    saved(3, '剪开牙膏', 'toothpaste', '里面还能刷一个礼拜'),
    saved(4, '走路回家', 'icon:running-shoe', '追着公交跑，省得明明白白'),
    saved(5, '自带开水', 'thermos', '泡了三天的茶，越泡越淡定'),
    saved(6, '没坐摇摇车', 'icon:carousel-horse', '站旁边听完歌，一样的'),
    saved(7, '自己剪头', 'icon:scissors', '明天起，全家戴帽子'),
    saved(8, '没下馆子', 'hotpot', '在家涮，排队的只有猫'),
    saved(9, '没过情人节', 'icon:bouquet', '一人省一半，感情没省'),
    saved(10, '没换手机', 'icon:mobile-phone', '屏幕碎了，看啥都像下雪'),
    saved(11, '没去海边', 'icon:beach-with-umbrella', '浴缸里放包盐，差不多'),
    saved(12, '没买钻戒', 'icon:ring', '易拉罐上那个，也挺亮'),
    saved(13, '没买飞机', 'icon:airplane', '楼下也没地方停'),
    saved(14, '没买小岛', 'icon:desert-island', '岛上收不到快递，不要了'),
    saved(15, '没买火箭', 'icon:rocket', '月球上又没有亲戚'),
  ],
});
