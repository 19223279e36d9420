// Two neighbours eat on their balconies, and each envies the other's supper. They swap, and the other's still smells better.

import { group as moved } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { type Art, area, backdrop, figure, fitted, group, picture, window } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { touched } from './sceneScore.scene.ts';
import { looks, upgradeContest } from './upgradeContest.scene.ts';

const hidden = true;
const SAUSAGE = fitted('sausage', 160);
const laid = (art: Art, x: number, y: number, width: number, turn = 0) => {
  const box = art.box();
  const middle = `translate(${-box.x - box.width / 2} ${-box.y - box.height / 2})`;
  return moved(`translate(${x} ${y}) rotate(${turn}) scale(${width / box.width}) ${middle}`, art.svg());
};
const LOOKS_OUT = {
  1: [[60, 32, 90]],
  2: [
    [36, 34, 65],
    [84, 34, 115],
  ],
  4: [
    [20, 42, 60],
    [46, 32, 80],
    [74, 32, 100],
    [100, 42, 120],
  ],
} as const;
/** Sausages look out of a rice ball or a bowl. */
const stuffed = (count: keyof typeof LOOKS_OUT, food: 'icon:rice-ball' | 'noodles' = 'icon:rice-ball') =>
  drawing(
    () =>
      LOOKS_OUT[count].map(([x, y, turn]) => laid(drawProp('sausage'), x, y, 84, turn)).join('') +
      laid(drawProp(food), 60, 86, 118),
    () => ({ x: 0, y: 0, width: 120, height: 146 }),
  );

const eats = (who: 'man' | 'woman', own: 'mian' | 'fan') =>
  person(who, {
    mood: 'hungry',
    slots: {
      mian: { icon: stuffed(4, 'noodles'), at: 'handRight', size: 130, hidden: own !== 'mian' },
      fan: { icon: stuffed(2), at: 'handRight', size: 130, hidden: own !== 'fan' },
      chang: { icon: 'draw:sausage', at: 'handLeft', size: 110 },
    },
    acts: { animation: { motion: 'eat', mood: 'hungry' }, animation2: { motion: 'idle', mood: 'shocked' } },
  });

/** Sausages hang over it: none, then some, then no room for more. */
const railing = (x: number) => {
  const hung = (count: number) =>
    group(
      Object.fromEntries(
        Array.from({ length: count }, (_, i) => [
          `chang${i}`,
          picture('sausage', { at: [(i - (count - 1) / 2) * (300 / count), -10], size: 84, angle: 55 }),
        ]),
      ),
      { hidden: count > 0 },
    );
  return group(
    { lan: picture('fence', { size: [350, 120] }), look0: hung(0), look1: hung(3), look2: hung(7) },
    { at: [x, -390], size: [340, 130] },
  );
};
/** Somebody's roof, in the dark, on a tall house. */
const roof = (x: number) =>
  group(
    {
      lou: picture(ground('#575a98', { size: [118, 360] }).art!, { at: [0, -246], size: [118, 360] }),
      ding: picture('icon:house', { size: 140, tint: '#8d90c8' }),
    },
    { at: [x, 66] },
  );
/** Stands there like a chimney: one half of a sausage, with the end that somebody has bitten off in the middle. */
const half = (side: 1 | -1, x: number) =>
  group(
    {
      move: area([0, 0]),
      ban: window([SAUSAGE[0] / 2, SAUSAGE[1]], {
        chang: picture('sausage', { at: [(side * SAUSAGE[0]) / 4, 0], size: SAUSAGE }),
      }),
    },
    { at: [x, 152], size: [90, 90], angle: side === 1 ? -115 : 65 },
  );

export default upgradeContest({
  id: 27386,
  name: '隔壁吃得真香',
  title: '给左右邻居各加6根香肠',
  levelType: '动脑',
  wants: 6,
  props: { what: 'sausage', found: true },
  limits: true,
  sides: {
    left: { who: '左边', button: '左边开吃', errorTips: '您已游戏失败，左边香肠加多了' },
    right: { who: '右边', button: '右边开吃', errorTips: '您已游戏失败，右边香肠加多了' },
  },
  bubbles: {
    zuo_talk: { at: [-215, 195], who: ['zuo0', 'zuo1', 'zuo'] },
    you_talk: { at: [185, 195], who: ['you2', 'you1', 'you'], tail: 'right' },
  },
  vain: {
    mao: { moneyLayer: ['you_talk', '猫不算邻居，别惯着它'], else: ['zuo_talk', '它也是闻着味来的'] },
    chuanmao_box: ['zuo_talk', '箱子里有动静，敲两下看看'],
    zuo: {
      moneyLayer: ['zuo_talk', '我挂不下了，栏杆还空着'],
      brought: 'half_zuo',
      else: ['zuo_talk', '别挡着，我正闻隔壁呢'],
    },
    you: {
      moneyLayer: ['you_talk', '我也拿不下了，挂栏杆吧'],
      brought: 'half_you',
      else: ['you_talk', '嘘，他那桶面真香'],
    },
    paomian: { moneyLayer: ['zuo_talk', '碗满了，栏杆上还能挂'], else: 'half_zuo' },
    fantuan: { moneyLayer: ['you_talk', '饭团满了，挂栏杆上吧'], else: 'half_you' },
  },
  lines: {
    half_zuo: ['zuo_talk', '半截不算，得凑成一根'],
    half_you: ['you_talk', '半截不算，得凑成一根'],
    wish_9: ['zuo_talk', '这面里，只有盖子上有肉'],
    wish_10: ['you_talk', '它穿着黑背心，里头是空的'],
    wish_1: ['zuo_talk', '光闻不嚼，牙都闲着'],
    wish_2: ['you_talk', '他嘴动了，我也不能闲着'],
    wish_11: ['zuo_talk', '我家栏杆光着，怪冷的'],
    wish_12: ['you_talk', '他挂出来馋我，我拿啥还手'],
    '10001': ['zuo_talk', '泡面没肉，全靠闻隔壁下饭'],
    '10002': ['you_talk', '一家六根香肠，谁也别馋谁'],
    short: ['zuo_talk', '整根没了，谁家烟囱冒肉香'],
    full: ['', '这儿真满了，换个地方'],
    ready: ['you_talk', '香肠没了，一起开吃吧'],
    won_left: ['zuo_talk', '开吃，咦，还是隔壁香'],
    won_right: ['you_talk', '真香呀，我说他那碗'],
    few_left: ['zuo_talk', '没吃饱，我接着闻隔壁'],
    few_right: ['you_talk', '没吃饱，隔壁分我一口'],
    lost_left: ['zuo_talk', '撑死了，看见面就饱'],
    lost_right: ['you_talk', '吃不动了，饭团给猫吧'],
    win: ['zuo_talk', '要不咱俩换着吃'],
    win2: ['you_talk', '换完了，怎么还是隔壁香'],
  },
  steps: [
    { id: 9, side: 'left', betters: 'paomian', tips: '拖动香肠到泡面', says: ['zuo_talk', '加根肠，泡面敢叫套餐了'] },
    {
      id: 10,
      side: 'right',
      betters: 'fantuan',
      tips: '拖动香肠到饭团',
      says: ['you_talk', '塞根肠进去，饭团有内涵了'],
    },
    { id: 1, side: 'left', betters: 'zuo', tips: '拖动香肠给左边邻居', says: ['zuo_talk', '先空口来一根，替面尝尝'] },
    { id: 2, side: 'right', betters: 'you', tips: '拖动香肠给右边邻居', says: ['you_talk', '一口一根，这只能算一口'] },
    {
      id: 11,
      side: 'left',
      betters: 'langgan_left',
      tips: '拖动香肠到左边栏杆',
      says: ['zuo_talk', '晾外面，顺便馋馋隔壁'],
    },
    {
      id: 12,
      side: 'right',
      betters: 'langgan_right',
      tips: '拖动香肠到右边栏杆',
      says: ['you_talk', '他晾我也晾，谁怕谁'],
    },
    { id: 17, side: 'left', betters: 'paomian', tips: '拖动香肠到泡面', says: ['zuo_talk', '肠比面多，这该叫肠粉'] },
    {
      id: 18,
      side: 'right',
      betters: 'fantuan',
      tips: '拖动香肠到饭团',
      says: ['you_talk', '再塞一根，饭团都站不稳了'],
    },
    { id: 3, side: 'left', betters: 'zuo', tips: '拖动香肠给左边邻居', says: ['zuo_talk', '脖子上挂一根，省得回屋拿'] },
    { id: 4, side: 'right', betters: 'you', tips: '拖动香肠给右边邻居', says: ['you_talk', '插头上当发簪，饿了就拔'] },
    {
      id: 13,
      side: 'left',
      betters: 'langgan_left',
      tips: '拖动香肠到左边栏杆',
      says: ['zuo_talk', '挂满了，晾衣服都没地方了'],
    },
    {
      id: 14,
      side: 'right',
      betters: 'langgan_right',
      tips: '拖动香肠到右边栏杆',
      says: ['you_talk', '香味全飘他家去了，亏了'],
    },
    { id: 5, side: 'left', betters: 'zuo', tips: '拖动香肠给左边邻居', says: ['zuo_talk', '头上顶一根，当天线'] },
    { id: 6, side: 'right', betters: 'you', tips: '拖动香肠给右边邻居', says: ['you_talk', '另一只手也别闲着'] },
    { id: 7, side: 'left', betters: 'zuo', tips: '拖动香肠给左边邻居', says: ['zuo_talk', '没手了，这根我先闻着'] },
    { id: 8, side: 'right', betters: 'you', tips: '拖动香肠给右边邻居', says: ['you_talk', '挂胸口，像得了块奖牌'] },
    { id: 100, extra: true, tips: '拖动半截香肠到另外半截', says: ['you_talk', '两家各出半截，凑一根'] },
  ],
  game: { jie: picture(backdrop('rooftop', 'night')) },
  left: {
    fangzi1: roof(-312),
    zuo: figure(
      person('man', {
        mood: 'hungry',
        slots: {
          chang1: { icon: 'draw:sausage', at: 'handLeft', size: 110, hidden },
          chang2: { icon: 'draw:sausage', at: 'neck', size: 120, hidden },
          chang3: { icon: 'draw:sausage', at: 'head', size: 130, dy: 48, hidden },
          chang4: { icon: 'draw:sausage', at: 'handRight', size: 110, hidden },
        },
        acts: { animation: { motion: 'lookAround', mood: 'hungry' }, animation2: { motion: 'eat', mood: 'joy' } },
      }),
      { at: [-215, -350], scale: 0.92 },
    ),
    bgItem_left: group({ ban_zuo: half(1, -312) }),
    paomian: looks(130, [-75, -240], 'cupNoodles', stuffed(1, 'noodles'), stuffed(4, 'noodles')),
    langgan_left: railing(-187),
  },
  right: {
    fangzi2: roof(318),
    you: figure(
      person('woman', {
        mood: 'hungry',
        slots: {
          chang1: { icon: 'draw:sausage', at: 'handRight', size: 110, hidden },
          chang2: { icon: 'draw:sausage', at: 'head', size: 130, dy: 48, hidden },
          chang3: { icon: 'draw:sausage', at: 'handLeft', size: 110, hidden },
          chang4: { icon: 'draw:sausage', at: 'neck', size: 120, hidden },
        },
        acts: { animation: { motion: 'lookAround', mood: 'hungry' }, animation2: { motion: 'eat', mood: 'joy' } },
      }),
      { at: [215, -350], scale: 0.92 },
    ),
    bgItem_right: group({ ban_you: half(-1, 318) }),
    fantuan: looks(130, [75, -240], 'icon:rice-ball', stuffed(1), stuffed(2)),
    langgan_right: railing(187),
  },
  boxes: {
    mao: picture('icon:cat', { at: [0, -395], size: 92, hidden }),
    chuanmao_box: touched('carton', { at: [0, -395], size: 96 }),
  },
  ends: {
    win_left: { zuo1: figure(eats('man', 'mian'), { at: [-190, -430], scale: 1.08 }) },
    win_right: { you1: figure(eats('woman', 'fan'), { at: [190, -430], scale: 1.08 }) },
    few_left: { zuo2: figure(person('man', { mood: 'hungry' }), { at: [-190, -430], scale: 1.08 }) },
    few_right: { you2: figure(person('woman', { mood: 'hungry' }), { at: [190, -430], scale: 1.08 }) },
    fail_left: { zuo0: figure(person('man', { mood: 'dizzy' }), { at: [-190, -430], scale: 1.08 }) },
    fail_right: { you0: figure(person('woman', { mood: 'dizzy' }), { at: [190, -430], scale: 1.08 }) },
  },
});
