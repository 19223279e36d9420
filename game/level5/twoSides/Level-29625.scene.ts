// Somebody else lives her life and wears her face, and has changed all the labels as well: only the things themselves tell the truth. What can't be copied is a bracelet of ten yuan that nobody else in town would wear.

import { dot, line, group as moved, repeat } from '../../../art/draw.ts';
import { byItself, drawing, outfit, person } from '../../../art/index.ts';
import { backdrop, carried, collage, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { twoSides } from './twoSides.scene.ts';

const hidden = true;
/** Green beads on a string. */
const beads = drawing(
  () =>
    repeat(12, i => {
      const [x, y] = [50 * Math.cos((i * Math.PI) / 6), 38 * Math.sin((i * Math.PI) / 6)];
      return dot(x, y, 13, '#2f9a72') + dot(x, y - 2, 11, '#46c996') + dot(x - 3, y - 6, 3, '#ffffff');
    }),
  () => ({ x: -64, y: -52, width: 128, height: 104 }),
);
const garlic =
  line('0,-14 3,-32 14,-42', '#3f9a45', 8) +
  dot(0, 0, 21, '#cdb6cc') +
  dot(0, -1, 19, '#fffaf4') +
  line('0,-18 -9,0 0,17', '#c9a2c6', 3) +
  line('0,-18 9,0 0,17', '#c9a2c6', 3);
/** From afar they are pearls. */
const garlicString = drawing(
  () =>
    line('-92,-44 -70,6 -28,34 28,34 70,6 92,-44', '#b98a4a', 6) +
    repeat(7, i => {
      const angle = (i * Math.PI) / 6;
      return moved(`translate(${-84 * Math.cos(angle)} ${72 * Math.sin(angle) - 40})`, garlic);
    }),
  () => ({ x: -108, y: -84, width: 216, height: 140 }),
);
/** Birds queue for what will grow there. */
const sown = collage(['plant', 0, 0, 110], ['icon:bird', -70, -26, 56], ['icon:bird', -4, 70, 56]);
const HAIR = { hair: 'wavy', hairColor: 'blonde' } as const;
/** Too much cake for one of them, too far to run for the other: each gets back the figure that is hers. */
const usurper = person('woman', {
  ...HAIR,
  wears: 'nothing',
  mood: 'smug',
  slots: {
    before_5_1: { body: 'slim' },
    after_5_1: { body: 'fat', hidden },
    old_5_1: { wear: 'princess', color: 'pink', build: 'slim' },
    new_5_1: { wear: 'princess', color: 'pink', build: 'fat', hidden },
    after_9_1: { look: 'eyeBags', hidden },
    used1: { icon: 'crown', at: 'head', size: 110, dy: 30, hidden },
    used11: { look: 'longVeil', hidden },
    used12: { icon: 'draw:necklace', at: 'neck', size: 80, dy: -12, hidden },
    after_6_1: { look: 'dirty', hidden },
    used3: { icon: 'broom', at: 'handRight', size: 180, hidden },
    used9: { icon: 'mirror', at: 'handLeft', size: 100, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'smug' },
    animation2: { motion: 'throw', mood: 'disgusted' },
    at_win: { motion: 'stomp', mood: 'angry' },
    at_lose: { motion: 'laugh', mood: 'joy' },
  },
});
const heroine = person('woman', {
  ...HAIR,
  wears: 'nothing',
  mood: 'sad',
  slots: {
    before_10_2: { body: 'fat' },
    after_10_2: { body: 'slim', hidden },
    old_10_2: { wear: 'raggedDress', build: 'fat' },
    new_10_2: { wear: 'raggedDress', build: 'slim', hidden },
    before_6_2: { look: 'dirty' },
    used1: { icon: 'crown', at: 'head', size: 110, dy: 30, hidden },
    used3: { icon: 'broom', at: 'handRight', size: 180, hidden },
    used12: { icon: 'draw:necklace', at: 'neck', size: 80, dy: -12, hidden },
    used4: { wear: 'apron', color: 'orange', hidden },
    used6: { icon: 'draw:towel', at: 'handLeft', size: 90, hidden },
    used10: { shoes: 'sneakers', color: 'grey', hidden },
    lian: { icon: beads, at: 'handRight', size: 64, z: 95, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'neutral' },
    animation2: { motion: 'throw', mood: 'bored' },
    flung: { motion: 'flung', mood: 'shocked', hides: ['used3', 'used6'] },
    at_win2: { motion: 'happy', mood: 'love', hides: ['used3', 'used6'] },
    at_win4: { motion: 'handsOnHips', mood: 'smug', hides: ['used3', 'used6'] },
    at_lose: { motion: 'still', mood: 'angry' },
    at_lose2: { motion: 'stomp', mood: 'angry' },
  },
});
const beloved = person('prince', {
  acts: { animation: { motion: 'talk', mood: 'love' }, at_win4: { motion: 'still', mood: 'shocked' } },
});
const stranger = person('prince', {
  acts: {
    animation: { motion: 'handsOnHips', mood: 'disgusted' },
    kick: { motion: 'kick', mood: 'disgusted', loop: false },
  },
});

export default twoSides({
  id: 29625,
  name: '大女主被顶替',
  title: '摆谱的给左，踏实的给右',
  levelType: '动脑',
  view: { at: [0, -10], width: 740 },
  left: ['左边的人', usurper],
  right: ['右边的人', heroine],
  bubbles: {
    thief_talk: { at: [-170, 190], who: 'zuo1' },
    zuo_talk: { at: [-200, 110], who: ['lose1', 'win1'] },
    you_talk: { at: [200, 110], who: ['lose2', 'win2'], tail: 'right', voice: 'girl' },
    nan_talk: { at: [40, 150], who: ['unused13', 'nan2', 'used13'], tail: 'right' },
  },
  lines: {
    start: ['thief_talk', '凭什么你天生就是大女主，我要夺过来你的一切', 3.5],
    start2: ['thief_talk', '标签我也换了，看谁认得出'],
    diao: ['talk2', '脖子不急，我手腕空落落的'],
    diao2: ['talk1', '地上啥玩意，土死了，扫走'],
    wu: ['talk2', '绿手链扫走了，他认不出我了'],
    zhen: ['talk2', '心上人送的，说是祖传的'],
    jia: ['talk1', '地摊货，也敢碰我的手'],
    win: ['zuo_talk', '为什么这样他都能认出她', 1.5],
    win2: ['you_talk', '终于，是我的东西终于还是回来了', 2.5],
    win3: ['nan_talk', '这绿手链才十块，就她肯戴'],
    win4: ['you_talk', '你不是说，祖传的吗'],
    lose: ['zuo_talk', '最终还是我胜利了，哈哈哈', 1.5],
    lose2: ['you_talk', '最后我还是没办法夺回我的东西', 2.5],
  },
  gifts: [
    {
      name: '遮雨的旧帽子',
      what: 'icon:crown',
      to: 'left',
      left: '正了吗，歪了也是我的',
      right: '戴着它，没法弯腰拖地',
    },
    {
      name: '漏风的老房子',
      what: 'icon:castle',
      to: 'left',
      left: '一百间房，厕所在哪间',
      right: '我一个人，扫到明年',
    },
    {
      name: '皇家权杖',
      what: 'icon:broom',
      to: 'right',
      left: '这根拐杖，怎么长毛了',
      right: '先扫地，再扫清障碍',
    },
    {
      name: '露背晚礼服',
      what: outfit('apron', { color: 'orange' }),
      to: 'right',
      left: '这礼服，后面怎么没有',
      right: '口袋大，装得下一个馒头',
    },
    {
      name: '吃剩的馒头',
      what: 'icon:birthday-cake',
      to: 'left',
      left: '全归我，裙子怎么变小了',
      right: '吃完它，明天城门就窄了',
    },
    {
      name: '贵妇面膜',
      what: 'towel',
      to: 'right',
      left: '一擦，三千块的妆全花了',
      right: '擦完脸，毛巾不认识我了',
    },
    {
      name: '珍珠项链',
      what: garlicString,
      size: 190,
      to: 'right',
      left: '这珍珠，熏得我直掉眼泪',
      right: '这串能吃半年，还防蚊子',
    },
    { name: '黑珍珠', what: 'seeds', to: 'right', left: '这么小的珍珠，退货', right: '种下去，鸟已经排好队了' },
    { name: '擦亮的锅盖', what: 'mirror', to: 'left', left: '镜子呀镜子，你先别说话', right: '没空照，锅要糊了' },
    {
      name: '水晶鞋',
      what: 'icon:running-shoe',
      to: 'right',
      left: '平底的，那我看谁都得抬头',
      right: '跑得快，馒头到家还热着',
    },
    {
      name: '补过的蚊帐',
      what: byItself({ look: 'longVeil' }),
      to: 'left',
      left: '三米长，替她把街扫了',
      right: '盖上它，我看不见路',
    },
    {
      name: '拴狗的链子',
      what: 'necklace',
      to: 'left',
      left: '太沉了，点头要人扶',
      right: '金的呀，洗碗会划盘子',
    },
    {
      name: '心上人',
      what: portrait(beloved),
      to: 'right',
      by: 'nan_talk',
      raw: '你不是小满，再跟着我就踢了',
      left: '小满，嫁给我吧',
      right: '小满，真的是你吗',
    },
  ],
  scene: {
    jie: picture(backdrop('palace')),
    used2: picture('icon:castle', { stands: [-70, -330], size: 150, hidden }),
    used5: picture('icon:birthday-cake', { stands: [-310, -470], size: 110, hidden }),
    used7: picture(garlicString, { stands: [306, -470], size: 110, hidden }),
    used8: picture(sown, { stands: [80, -330], size: 130, hidden }),
    used13: figure(beloved, { at: [30, -380], scale: 0.8, hidden }),
    unused13: figure(stranger, { at: [30, -380], scale: 0.8, hidden }),
  },
  above: {
    braceletBox: carried(beads, { at: [0, -450], size: 100, hidden }),
    scene1: group({
      gong: picture(backdrop('palace', 'night')),
      zuo1: figure(
        person('woman', { hair: 'long', wears: 'evening', acts: { animation: { motion: 'point', mood: 'evil' } } }),
        {
          at: [-180, -400],
          scale: 1,
        },
      ),
      you1: figure(
        person('woman', {
          ...HAIR,
          wears: 'princess',
          slots: { lian: { icon: beads, at: 'handRight', size: 64, z: 95 } },
          acts: { animation: { motion: 'idle', mood: 'shocked' } },
        }),
        {
          at: [190, -400],
          scale: 1,
        },
      ),
    }),
    winNode: group(
      {
        hun: picture(backdrop('palace')),
        win1: figure(usurper, { at: [-250, -400], scale: 0.94 }),
        nan2: figure(beloved, { at: [-40, -400], scale: 0.98 }),
        win2: figure(heroine, { at: [180, -400], scale: 0.94 }),
      },
      { hidden },
    ),
    loseNode: group(
      {
        hun2: picture(backdrop('palace', 'evening')),
        nan3: figure(beloved, { at: [20, -400], scale: [-0.98, 0.98] }),
        lose1: figure(usurper, { at: [-200, -400], scale: 0.94 }),
        lose2: figure(heroine, { at: [240, -400], scale: 0.94 }),
      },
      { hidden },
    ),
  },
});
