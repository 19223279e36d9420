// He builds a machine so that he need not get up to put out the light, and each part pushes the next. He gets up ten times for it. The switch was beside his pillow.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, cover, figure, group, onTwoShelves, picture, type Thing } from '../../../workshop/kit/index.ts';
import { partInfoScene, shade, touched } from './partInfo.scene.ts';

/**
 * Lets the options below say just `hidden` for what is not to be seen at first.
 */
const hidden = true;
/**
 * Whatever picture() takes as its first argument, read off its signature so that the table follows
 * the kit if that changes.
 */
type Look = Parameters<typeof picture>[0];
/**
 * Across, then up: y grows upwards, so the balloon at -90 hangs lower than the rooster at 60.
 */
type XY = readonly [number, number];
/** The chain from his hand to the lamp, each with its shadow on the wall. */
const CHAIN: readonly (readonly [Look, XY, number])[] = [
  ['icon:yo-yo', [-130, -150], 84],
  ['icon:skateboard', [-40, -205], 110],
  ['icon:books', [90, -190], 100],
  ['icon:mouse-trap', [215, -215], 100],
  ['icon:balloon', [310, -90], 100],
  ['icon:rooster', [310, 60], 110],
  ['icon:bucket', [190, 130], 90],
  ['icon:cat', [60, 105], 110],
  ['icon:fishing-pole', [-60, 130], 110],
];
/**
 * Arrays count from 0, but shadows and steps from 1: the yo-yo at index 0 gives jian1, ying1 and
 * after_1.
 */
const part = (i: number) => i + 1;

/**
 * Serves both the view and the game. The acts at_win and at_win3 bear the names of lines below: he
 * sleeps at the first and is shocked at the last, when he hears about the switch.
 */
const man = person('man', {
  wears: 'pyjamas',
  pose: 'sit',
  mood: 'sleepy',
  acts: {
    animation: { motion: 'idle', mood: 'sleepy' },
    right: { motion: 'clap', mood: 'happy' },
    at_win: { motion: 'sleep', mood: 'asleep' },
    at_win3: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * Her one act goes with win2, the first line she speaks. Her figure in the game, after_win2,
 * starts hidden.
 */
const wife = person('woman', {
  wears: 'pyjamas',
  color: 'pink',
  hair: 'bun',
  mood: 'bored',
  acts: { at_win2: { motion: 'point', mood: 'bored' } },
});

/**
 * CHAIN is mapped three times, to the view, to the shadows and to the hidden pictures, with the
 * same place and size, so that a part put up covers its shadow exactly. Moving an entry moves all
 * three. Changing the order also renumbers them, and then the steps here and the ids in the
 * level's table have to follow. Steps 10 and 11 are the same tap on him, once with the chain
 * complete and once too early. The cast is there because Object.fromEntries forgets the names of
 * the shadows.
 */
export default partInfoScene({
  id: 28923,
  name: '顺序错了全完',
  title: '按顺序装好九样，不下床关灯',
  loses: { at: 1 },
  levelType: '动脑',
  view: {
    at: [0, -30],
    width: 750,
    of: {
      wu: picture(backdrop('room', 'evening')),
      ...Object.fromEntries(CHAIN.map(([what, at, size], i) => [`jian${part(i)}`, picture(what, { at, size })])),
      kang: picture('bed', { stands: [-240, -335], size: 270 }),
      ta: figure(man, { at: [-270, -335], scale: 0.7 }),
    },
  },
  bubbles: {
    talk1: { at: [-265, -5], voice: 'man' },
    talk2: { at: [-180, 40], voice: 'woman' },
  },
  lines: {
    start: ['talk1', '灯在那头，我不想下床'],
    start2: ['talk1', '我发明一个机器，一个推一个'],
    start3: ['talk1', '装齐了再碰我，我一松手就开始'],
    early: ['talk1', '前面那个还空着，谁来推它'],
    more: ['talk1', '又下了一次床，值得'],
    more_2: ['talk1', '快了快了，脚有点凉'],
    win: ['talk1', '灭了，我是天才'],
    win2: ['talk2', '为了不下床，你下了九次床'],
    win3: ['talk2', '开关就在你枕头边上'],
  },
  vain: { else: ['talk1', '看墙上的影子，它该站哪'] },
  steps: [
    { id: 1, tips: '拖动溜溜球到第一个影子', says: ['talk1', '我一松手，球就滚下去'] },
    { id: 2, tips: '拖动滑板到第二个影子', says: ['talk1', '球撞滑板，滑板往前冲'] },
    { id: 3, tips: '拖动书到第三个影子', says: ['talk1', '滑板撞倒书，终于用上了'] },
    { id: 4, tips: '拖动捕鼠夹到第四个影子', says: ['talk1', '书砸到夹子，啪'] },
    { id: 5, tips: '拖动气球到第五个影子', says: ['talk1', '夹子一响，气球就炸'] },
    { id: 6, tips: '拖动公鸡到第六个影子', says: ['talk1', '气球一炸，公鸡以为天亮了'] },
    { id: 7, tips: '拖动水桶到第七个影子', says: ['talk1', '公鸡一蹦，水桶就翻'] },
    { id: 8, tips: '拖动猫到第八个影子', says: ['talk1', '猫最怕水，它会跳起来'] },
    { id: 9, tips: '拖动鱼竿到最后一个影子', says: ['talk1', '猫扑鱼竿，鱼钩拉灯绳'] },
    { id: 10, tips: '点击男人，松手', says: ['talk1', '走你'] },
    { id: 11, says: ['talk1', '还没装齐就松手，全完了'] },
  ],
  game: {
    room: picture(backdrop('room', 'evening')),
    guang: picture('glow', { at: [-190, 250], size: 330 }),
    before_win: picture(drawProp('ceilingLamp', { on: 1 }), { at: [-190, 290], size: 150 }),
    yingzi: group(
      Object.fromEntries(
        CHAIN.map(([what, at, size], i) => [`ying${part(i)}`, shade(what, { at, size })]),
      ) as unknown as { readonly [shadow in `ying${number}`]: Thing<Record<never, never>> },
    ),
    ...Object.fromEntries(
      CHAIN.map(([what, at, size], i) => [`after_${part(i)}`, picture(what, { at, size, hidden })]),
    ),
    chuang: picture('bed', { stands: [-240, -335], size: 270 }),
    after_win2: figure(wife, { at: [-175, -330], scale: 0.62, hidden }),
    mainSk: figure(man, { at: [-270, -335], scale: 0.7 }),
    after_win: cover({ opacity: 130, hidden }),
  },
  boxes: {
    songshou: touched([130, 230], { at: [-270, -200] }),
    huo: onTwoShelves({
      mao: ['icon:cat', '猫'],
      qiqiu: ['icon:balloon', '气球'],
      shu: ['icon:books', '书'],
      yugan: ['icon:fishing-pole', '鱼竿'],
      qiu: ['icon:yo-yo', '溜溜球'],
      gongji: ['icon:rooster', '公鸡'],
      huaban: ['icon:skateboard', '滑板'],
      shuitong: ['icon:bucket', '水桶'],
      jiazi: ['icon:mouse-trap', '捕鼠夹'],
    }),
  },
});
