// Twenty dishes and remedies leave the palace kitchen, and each has one taker. The one with the skull is for the drain.

import { dot, line, rect, shape } from '../../../art/draw.ts';
import { animal, drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  area,
  backdrop,
  collage,
  figure,
  fitted,
  fullLength,
  picture,
  type Thing,
  words,
} from '../../../workshop/kit/index.ts';
import { stairs } from './stairs.scene.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const PLACES = [-290, -145, 0, 145, 290] as const;
const ROWS = [122, -30, -183, -335] as const;
const [WHO, THING] = [134, 92];

/** Somebody who waits for one thing, what he says of himself, and the thing at his feet in the end. */
type Taker = readonly [id: number, who: Art | PropName, wants: string, dish: Art | PropName];
const placeOf = (i: number) => [PLACES[i % 5]!, ROWS[Math.floor(i / 5)]!] as const;
const takers = (all: readonly Taker[]): Record<string, Thing> => {
  return Object.fromEntries([
    ...all.flatMap(([id, who, , dish], i): [string, Thing][] => {
      const [x, y] = placeOf(i);
      const tall = typeof who === 'string' ? THING : WHO;
      const size = fitted(who, tall);
      return [
        [`guest${id}`, picture(who, { at: [x, y + 16 + size[1] / 2], size })],
        [`after_${id}`, picture(dish, { at: [x + 38, y + 44], size: fitted(dish, 70), hidden })],
        [`item_${id}`, area([140, 148], { at: [x, y + 78] })],
      ];
    }),
    ...all.map(([id, , wants], i): [string, Thing] => {
      const [x, y] = placeOf(i);
      return [
        `tag${id}`,
        words(wants, { letters: 24, color: '#ffffff', rim: '#8a2f4a', rimWidth: 7 }, { at: [x, y + 2] }),
      ];
    }),
  ]);
};
const almonds = drawing(() =>
  [
    [-30, 6, -24],
    [26, 10, 30],
    [0, -24, 4],
  ]
    .map(
      ([x, y, turn]) =>
        `<g transform="translate(${x} ${y}) rotate(${turn})">${shape('0,-38,0 22,-4 14,26 0,32 -14,26 -22,-4', '#b9713e')}${line('0,-24 0,22', '#8f5230', 4)}</g>`,
    )
    .join(''),
);
const poison = collage(['wineBottle', 0, 0, 120], ['icon:skull', 0, -24, 44]);
const supper = collage(
  ['plate', 26, -42, 90],
  ['icon:leafy-green', 26, -30, 50],
  [drawProp('wineBottle', { color: 'green' }), -32, 0, 120],
);
const chestnutCake = collage(
  [drawing(() => rect(-50, -40, 100, 40, '#d9a45a', 8) + rect(-50, -40, 100, 14, '#f3d9a0', 7)), 0, -20, 100],
  ['icon:chestnut', 0, 16, 44],
);
const expecting = collage(
  [fullLength(animal('cat', { mood: 'happy' })), 0, 0, 134],
  [drawing(() => dot(0, 0, 30, '#f08a2e') + dot(0, 2, 23, '#ffe3bd')), 0, -30, 48],
);
const one = (...who: Parameters<typeof person>) => fullLength(person(...who));

export default toolJobScene({
  id: 28202,
  name: '御膳别上错',
  title: '把二十道御膳送对人',
  loses: { at: 3, back: 'mistake', seconds: 300, offer: '点击复活按钮复活到错误操作前' },
  hearts: true,
  inHand: 1.5,
  levelType: '动脑',
  teller: 'man',
  messageAt: [0, -432],
  view: { at: [0, 128], width: 720 },
  bubbles: {
    cook: { at: [-72, -230], voice: 'man' },
    eunuch: { at: [285, -178], tail: 'right', voice: 'man', who: 'guest21' },
  },
  lines: {
    start: ['eunuch', '传膳，谁吃啥，看脚下'],
    start2: ['', '御厨：咕噜，别看我，是锅在响'],
    lose: ['eunuch', '又送错了，御膳房该换人了'],
    late: ['eunuch', '菜都凉了，各位明天再吃'],
    win: ['eunuch', '都送对了，谁也没闹'],
    win2: ['cook', '响的不是锅，二十道没我一口'],
  },
  vain: {
    else: [
      ['eunuch', '不是他的，端回来，手别抖'],
      ['eunuch', '看准了再上，厨子的锅都叫半天了'],
    ],
  },
  tools: {
    duck: ['roastChicken', '燕窝鸭子'],
    chestnut: [chestnutCake, '栗子糕'],
    almond: [almonds, '苦杏仁'],
    cassava: [drawProp('sack', { show: 'bubble-tea' }), '木薯粉'],
    antai: ['medicineBottle', '安胎药'],
    safflower: ['soup', '红花汤'],
    sleeping: ['icon:hot-beverage', '安神药'],
    broth: ['porridge', '汤羹'],
    wine: [supper, '小菜+竹叶青'],
    poison: [poison, '毒酒'],
    pill: ['baitBall', '丹药'],
    cheese: ['icon:custard', '花生酪'],
    nuts: ['icon:wrapped-gift', '坚果大礼包'],
    black: ['pot', '乌鸡汤'],
    raw: ['dumplings', '生饺'],
    melon: ['icon:watermelon', '冰镇西瓜'],
    crab: ['icon:crab', '蟹粉酥'],
    pickle: ['icon:cucumber', '酸黄瓜'],
    snack: ['icon:moon-cake', '点心'],
    sticky: ['sweetDumplings', '糯米糍'],
  },
  places: {
    item_9: '给当家的',
    item_6: '给过冬的松鼠',
    item_5: '给咳嗽的',
    item_7: '给馋奶茶的',
    item_3: '给揣崽的猫',
    item_4: '泡脚盆',
    item_2: '给睡不着的',
    item_8: '给没牙的',
    item_18: '给刚下班的',
    item_12: '下水道',
    item_13: '给炼丹的',
    item_14: '给爱花生的',
    item_15: '给猴子',
    item_17: '给坐月子的猫',
    item_16: '开水锅',
    item_11: '给热坏的',
    item_23: '给想横着走的',
    item_22: '给没胃口的',
    item_20: '给站岗的',
    item_21: '给话多的',
  },
  steps: [
    { id: 9, takes: 'duck', onto: 'item_9', says: ['', '当家的：鸭子留下，燕窝是啥'] },
    { id: 6, takes: 'chestnut', onto: 'item_6', says: ['', '囤栗子：先存脸上，开春吃'] },
    { id: 5, takes: 'almond', onto: 'item_5', says: ['', '老咳嗽：苦得我忘了咳'] },
    { id: 7, takes: 'cassava', onto: 'item_7', says: ['', '馋奶茶：珍珠我自己搓'] },
    { id: 3, takes: 'antai', onto: 'item_3', says: ['', '揣着崽：喵，五个，都姓橘'] },
    { id: 4, takes: 'safflower', onto: 'item_4', says: ['', '要泡脚：泡脚的，谁也别喝'] },
    { id: 2, takes: 'sleeping', onto: 'item_2', says: ['', '睡不着：睡了，梦里还在宫斗'] },
    { id: 8, takes: 'broth', onto: 'item_8', says: ['', '没牙了：吸溜，碗都进来半个'] },
    { id: 18, takes: 'wine', onto: 'item_18', says: ['', '刚下班：干了这杯，明天请假'] },
    { id: 12, takes: 'poison', onto: 'item_12', says: ['', '下水道：倒得好，谁点的菜'] },
    { id: 13, takes: 'pill', onto: 'item_13', says: ['', '在炼丹：唔，山楂丸吧'] },
    { id: 14, takes: 'cheese', onto: 'item_14', says: ['', '爱花生：盘底都能照镜子了'] },
    { id: 15, takes: 'nuts', onto: 'item_15', says: ['', '嘴不停：礼盒留下，坚果拿走'] },
    { id: 17, takes: 'black', onto: 'item_17', says: ['', '坐月子：喵，五个娃都来舔碗'] },
    { id: 16, takes: 'raw', onto: 'item_16', says: ['', '水开了：问它生不生，它说生'] },
    { id: 11, takes: 'melon', onto: 'item_11', says: ['', '热坏了：别叫我，我住瓜里了'] },
    { id: 23, takes: 'crab', onto: 'item_23', says: ['', '想横着走：借过，都借过'] },
    { id: 22, takes: 'pickle', onto: 'item_22', says: ['', '没胃口：酸，再来一缸'] },
    { id: 20, takes: 'snack', onto: 'item_20', says: ['', '藏点心：我没吃，嘴自己在动'] },
    { id: 21, takes: 'sticky', onto: 'item_21', says: ['', '话太多：总管，总，唔，唔唔'] },
  ],
  game: {
    palace: picture(backdrop('palace')),
    steps: stairs(...ROWS),
    ...takers([
      [9, one('emperor'), '当家的', 'roastChicken'],
      [6, 'icon:chipmunk', '囤栗子', chestnutCake],
      [5, one('official', { color: 'teal', mood: 'sick' }), '老咳嗽', almonds],
      [7, one('princess', { wears: 'palace', mood: 'hungry' }), '馋奶茶', 'icon:bubble-tea'],
      [3, expecting, '揣着崽', 'medicineBottle'],
      [4, 'basin', '要泡脚', 'soup'],
      [2, one('empress', { mood: 'sleepy' }), '睡不着', 'icon:hot-beverage'],
      [8, one('oldWoman', { wears: 'palace', color: 'purple' }), '没牙了', 'porridge'],
      [18, one('soldier', { mood: 'happy' }), '刚下班', supper],
      [12, 'icon:hole', '下水道', poison],
      [
        13,
        one('oldMan', { wears: 'scholar', hair: 'topknot', hairColor: 'white', color: 'teal' }),
        '在炼丹',
        'baitBall',
      ],
      [14, one('consort', { mood: 'joy' }), '爱花生', 'icon:custard'],
      [15, fullLength(animal('monkey', { mood: 'smug' })), '嘴不停', 'icon:wrapped-gift'],
      [17, fullLength(animal('cat', { mood: 'asleep' })), '坐月子', 'pot'],
      [16, 'cauldron', '水开了', 'dumplings'],
      [11, one('man', { wears: 'soldier', color: 'red', mood: 'dizzy' }), '热坏了', 'icon:watermelon'],
      [23, one('captain'), '想横着走', 'icon:crab'],
      [22, one('consort', { color: 'green', mood: 'bored' }), '没胃口', 'icon:cucumber'],
      [20, one('soldier', { mood: 'hungry' }), '藏点心', 'icon:moon-cake'],
      [21, one('eunuch', { mood: 'smug' }), '话太多', 'sweetDumplings'],
    ]),
    after_win2: figure(person('chef', { mood: 'hungry' }), { at: [-72, -420], scale: 0.36, hidden }),
  },
});
