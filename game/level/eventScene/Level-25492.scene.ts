// A couple keeps two purses: a tape runs through the flat, and each pays for half of everything. Then a cockroach comes into her half.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  area,
  backdrop,
  figure,
  fitted,
  group,
  type Place,
  picture,
  shelf,
  window,
} from '../../../workshop/kit/index.ts';
import { chapter } from './chapters.scene.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const GROUND = -420;
const UNPAID = '#7b7394';

const husband = person('man', {
  mood: 'smug',
  wears: 'pyjamas',
  color: 'sky',
  acts: {
    at_1: { motion: 'clap', mood: 'joy' },
    at_3: { motion: 'handsOnHips', mood: 'happy' },
    at_5: { motion: 'eat', mood: 'happy' },
    at_scene2_2: { motion: 'crossArms', mood: 'smug' },
    at_8: { motion: 'give', mood: 'happy' },
    at_win: { motion: 'think', mood: 'love' },
    at_win3: { motion: 'scared', mood: 'worried' },
  },
});
const wife = person('woman', {
  mood: 'bored',
  wears: 'pyjamas',
  color: 'pink',
  acts: {
    at_2: { motion: 'laugh', mood: 'joy' },
    at_4: { motion: 'handsOnHips', mood: 'smug' },
    at_6: { motion: 'eat', mood: 'happy' },
    at_scene2: { motion: 'scared', mood: 'shocked' },
    at_8: { motion: 'hug', mood: 'happy' },
    at_win2: { motion: 'happy', mood: 'love' },
  },
});

/** One half of a thing that stands on the line. */
const half = (
  what: Art | PropName,
  side: -1 | 1,
  size: number,
  [x, y]: readonly [number, number],
  place: Place = {},
) => {
  const [width, height] = fitted(what, size);
  const { tint, ...rest } = place;
  const whole = picture(what, { at: [(-side * width) / 4, 0], size: [width, height], ...(tint && { tint }) });
  return window([width / 2, height], { whole }, { at: [x + (side * width) / 4, y], ...rest });
};
const dull = { tint: UNPAID };
const hidden = { hidden: true };
const TAPE = drawing(
  () => rect(0, 0, 18, 850, '#e8476a') + rect(3, 0, 4, 850, '#ff9db1'),
  () => ({ x: 0, y: 0, width: 18, height: 850 }),
);
const screen = 'tablet';
const match = drawProp('tablet', { show: 'soccer-ball' });
const lamp = drawProp('ceilingLamp', { on: 1 });

const coin = (x: number) => carried('icon:coin', { at: [x, -566], size: 96 });

export default eventScene({
  id: 25492,
  name: '一家人两本账',
  title: '各付各的，把账付清',
  levelType: '动脑',
  view: { at: [0, -60], width: 740 },
  bubbles: {
    nan_talk: { at: [-235, 75], voice: 'man' },
    nv_talk: { at: [240, 75], tail: 'right', voice: 'woman' },
    guolai_talk: { at: [-60, 75], voice: 'woman' },
  },
  lines: {
    start: ['nv_talk', '线左边归你付，右边归我付'],
    scene2: ['nv_talk', '蟑螂，我要到你那边睡'],
    scene2_2: ['nan_talk', '过线一块，概不赊账'],
    not_8: ['nv_talk', '硬币过不去，都怪这条线'],
    win: ['nan_talk', '一块能住几天来着'],
    win2: ['guolai_talk', '一辈子，蟑螂归你'],
    win3: ['nan_talk', '这账咋越算越亏'],
  },
  steps: [
    ...chapter(1, [
      { id: 1, tips: '拖动左边的硬币到电视左边', says: ['nan_talk', '球赛我付的，只看左半场'] },
      { id: 2, tips: '拖动右边的硬币到电视右边', says: ['nv_talk', '球门在我这边，进球另收费'] },
      { id: 3, tips: '拖动左边的硬币到吊灯左边', says: ['nan_talk', '我这边亮了，你别借光'] },
      { id: 4, tips: '拖动右边的硬币到吊灯右边', says: ['nv_talk', '我这边亮，你把影子收回去'] },
      { id: 5, tips: '拖动左边的硬币到火锅左边', says: ['nan_talk', '辣的归我，你的肉别漂过来'] },
      { id: 6, tips: '拖动右边的硬币到火锅右边', says: ['nv_talk', '肉是我的，它自己游过去的'] },
    ]),
    ...chapter(2, [
      { id: 7, tips: '上滑撕掉地上的红线', says: ['nan_talk', '线撕了，房租咋算'] },
      { id: 8, tips: '拖动硬币给丈夫', says: ['nan_talk', '收到，找你半张床'] },
    ]),
  ],
  vain: {
    nan: {
      right: ['nan_talk', '你的钱过线，算你的还是我的'],
      left: ['nan_talk', '我的钱还我，等于没花'],
      else: ['nan_talk', '我站我这边，没踩线'],
    },
    nv: { right: ['nv_talk', '我付我自己，多浪费'], else: ['nv_talk', '看可以，别伸手过线'] },
    before_1: ['nan_talk', '黑屏，谁付钱谁有画面'],
    before_2: ['nv_talk', '我这半还没付，别偷看'],
    before_3: ['nan_talk', '灯绳在我这边，电费也在'],
    before_4: ['nv_talk', '没付钱，先黑着'],
    before_5: ['nan_talk', '汤凉着呢，投币加热'],
    before_6: ['nv_talk', '别动筷子，先动钱包'],
    before_7: ['nv_talk', '这线是我量的，一毫米不差'],
    zhanglang: ['nv_talk', '别碰它，它还没交房租'],
    left: ['nan_talk', '我的钱，只管左半边'],
    right: ['nv_talk', '我的钱，只管右半边'],
    dianshi: ['nan_talk', '看球别说话，说话加钱'],
    after_4: ['nv_talk', '灯都亮了，账还没算清'],
  },
  game: {
    scene1: group({
      room: picture(backdrop('livingRoom')),
      dianshi: group({
        before_1: half(screen, -1, 270, [0, 60]),
        after_1: half(match, -1, 270, [0, 60], hidden),
        before_2: half(screen, 1, 270, [0, 60]),
        after_2: half(match, 1, 270, [0, 60], hidden),
      }),
      before_3: half(lamp, -1, 230, [0, 290], dull),
      after_3: half(lamp, -1, 230, [0, 290], hidden),
      before_4: half(lamp, 1, 230, [0, 290], dull),
      after_4: half(lamp, 1, 230, [0, 290], hidden),
    }),
    scene2: group({ night: picture(backdrop('bedroom', 'night')) }, { hidden: true }),
    before_7: area([100, 850], { at: [0, -35] }, { click: area([0, 0]), tape: picture(TAPE) }),
    before_scene2: group({
      zhuozi: picture('roundTable', { stands: [0, GROUND - 20], size: 230 }),
      before_5: half('hotpot', -1, 190, [0, -262], dull),
      after_5: half('hotpot', -1, 190, [0, -262], hidden),
      before_6: half('hotpot', 1, 190, [0, -262], dull),
      after_6: half('hotpot', 1, 190, [0, -262], hidden),
    }),
    nan: figure(husband, { at: [-255, GROUND], scale: 0.84 }),
    nv: figure(wife, { at: [255, GROUND], scale: 0.84 }),
    after_scene2: group({ zhanglang: touched('icon:cockroach', { at: [310, -410], size: 90 }) }, { hidden: true }),
    shelf,
    left: group({ zuo1: coin(-300), zuo2: coin(-190), zuo3: coin(-80) }),
    right: group({ you1: coin(80), you2: coin(190), you3: coin(300) }),
    after_scene2_2: group({ right2: group({ yikuai: coin(190) }) }, { hidden: true }),
  },
});
