// She follows a video with fourteen steps to a smooth white face. It is about buns, and the last step is to steam it for twenty
// minutes.

import { type Layer, type PropName, person } from '../../../art/index.ts';
import { backdrop, figure, onTwoShelves, picture } from '../../../workshop/kit/index.ts';
import { eventScene, touched } from './eventScene.scene.ts';

/** What it is, its name, what it leaves on her, what she says, and what the video says next. */
const STEPS: readonly (readonly [PropName, string, Layer, string, string])[] = [
  ['basin', '清水', { look: 'wet' }, '洗好了，好清爽', '打两个鸡蛋'],
  ['icon:egg', '鸡蛋', { icon: 'cooking', at: 'head', size: 90, dy: 30 }, '滑滑的，还有壳', '倒半杯牛奶'],
  [
    'icon:glass-of-milk',
    '牛奶',
    { icon: 'draw:drops', at: 'face', size: 70, dx: -40, dy: 30 },
    '贵妃也用牛奶',
    '撒面粉，越白越好',
  ],
  ['sack', '面粉', { look: 'mask' }, '这粉底真厚', '加一勺白糖'],
  [
    'icon:honey-pot',
    '白糖',
    { icon: 'sparkles', at: 'face', size: 80, dx: 44, dy: -20 },
    '甜甜的，蚂蚁来了',
    '抹一层油',
  ],
  ['oilBottle', '油', { icon: 'droplet', at: 'face', size: 40, dx: 40, dy: 40 }, '油光满面，高级', '揉，使劲揉'],
  ['rollingPin', '擀面杖', { look: 'puffyCheeks' }, '这按摩有点疼', '切几片黄瓜'],
  ['icon:cucumber', '黄瓜', { look: 'eyeMask' }, '凉快，看不见了', '盖块湿布，醒半小时'],
  ['towel', '湿布', { icon: 'draw:towel', at: 'head', size: 150, dy: 40 }, '醒着呢，我没睡', '正中间，点个红点'],
  ['icon:lipstick', '口红', { icon: 'red-circle', at: 'face', size: 22, dy: -52 }, '眉心一点红，好看', '撒把葱花'],
  ['springOnion', '葱花', { icon: 'herb', at: 'head', size: 80, dx: -40, dy: 20 }, '草本精华，懂', '再来点芝麻'],
  ['seeds', '芝麻', { look: 'freckles' }, '原来雀斑是芝麻', '裹上保鲜膜'],
  [
    'clingFilm',
    '保鲜膜',
    { icon: 'draw:bubbles', at: 'face', size: 100 },
    '锁住水分，也锁住我',
    '最后，上锅蒸二十分钟',
  ],
  ['steamer', '蒸笼', { icon: 'draw:steamer', at: 'head', size: 200, dy: 40 }, '等一下，蒸谁', ''],
];
const goods = Object.fromEntries(STEPS.map(([what, name], i) => [`item${i + 1}`, [what, name] as const]));

export default eventScene({
  id: 31190,
  name: '十四步护肤法',
  title: '照着视频做14步',
  loses: { at: 8, back: 'mistake' },
  levelType: '变美',
  view: { at: [0, 80], width: 560 },
  bubbles: {
    video: { at: [-230, 210], voice: 'woman' },
    she: { at: [110, 190], voice: 'woman', mood: 'happy' },
  },
  lines: {
    start: ['she', '今晚相亲，来个白白嫩嫩教程'],
    start2: ['video', '想要白白嫩嫩，先洗干净'],
    wrong: ['video', '别急，还没到这一步'],
    wrong_2: ['she', '视频没说这个，我再听听'],
    wrong_3: ['video', '顺序错了，就发不起来'],
    lose: ['she', '八回都错，我脸都僵了'],
    win: ['video', '白白嫩嫩的大馒头，好了'],
    win2: ['she', '我说怎么没有卸妆那步'],
  },
  steps: STEPS.map(([, name, , says, next], i) => ({
    id: i + 1,
    tips: `拖动${name}到她脸上`,
    says: next
      ? ([
          ['she', says],
          ['video', next],
        ] as const)
      : (['she', says] as const),
  })),
  game: {
    bathroom: picture(backdrop('bathroom')),
    phone: picture('phone', { at: [-290, 60], size: 130 }),
    before_win: picture('icon:sparkles', { at: [-290, 76], size: 74 }),
    after_win: picture('steamedBun', { at: [-290, 76], size: 84, hidden: true }),
    sheSk: figure(
      person('woman', {
        hair: 'bun',
        wears: 'pyjamas',
        color: 'pink',
        mood: 'happy',
        slots: Object.fromEntries(STEPS.map(([, , layer], i) => [`after_${i + 1}`, { ...layer, hidden: true }])),
        acts: { at_14: { motion: 'still', mood: 'shocked' }, at_win2: { motion: 'still', mood: 'cry' } },
      } as never) as ReturnType<typeof person<'woman'>>,
      { at: [50, -560], scale: 1.45 },
    ),
    face: touched([330, 380], { at: [50, 30] }),
    goods: onTwoShelves(goods) as unknown as ReturnType<
      typeof onTwoShelves<{ readonly item1: readonly [PropName, string]; readonly item14: readonly [PropName, string] }>
    >,
  },
});
