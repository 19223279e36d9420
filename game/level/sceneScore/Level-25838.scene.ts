// He cooks and looks after his skin, she mends the pipes. Their
// presents got mixed up, and they have quarrelled for three streets.

import { dot, group as drawn, line, oval } from '../../../art/draw.ts';
import type { PropName } from '../../../art/index.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { type Art, area, backdrop, figure, fitted, group, picture, window } from '../../../workshop/kit/index.ts';
import { toGive } from '../../stagecraft/tipWords.ts';
import { carried, sceneScoreScene, touched } from './sceneScore.scene.ts';

const hidden = true;

const cushion = drawProp('pillow');
/** She trains in her sleep, too. */
const boxersPillow = drawing(
  () => cushion.svg() + drawn('translate(0 -8) scale(0.5)', drawProp('boxingGlove').svg()),
  () => cushion.box(),
);
/** Whole, as it has yet to be opened. */
const melon = drawing(
  () =>
    line('50,8 54,-6 66,-10', '#5f8f4a', 6) +
    dot(50, 52, 46, '#4caf50') +
    line('50,8 44,30 50,52 44,74 50,96', '#1f7a3a', 8) +
    line('34,12 18,32 22,52 18,72 34,92', '#1f7a3a', 7) +
    line('66,12 76,32 82,52 76,72 66,92', '#1f7a3a', 7),
  () => ({ x: 2, y: -12, width: 96, height: 112 }),
);
const plums = drawing(
  () => line('34,34 56,6 78,30', '#5f8f4a', 6) + oval(32, 62, 30, 32, '#8a3f7d') + oval(82, 58, 30, 32, '#a4528f'),
  () => ({ x: 0, y: 0, width: 114, height: 96 }),
);

/** The one who wants it, the thing, its name, and what is said for it. They are offered in this order. */
const GIFTS = {
  yogamat: ['nan', 'yogaMat', '瑜伽垫', '我能劈叉，你能吗'],
  yaling: ['nv', drawProp('dumbbell', { color: 'pink' }), '哑铃', '十斤的，剥核桃正好'],
  facialCleanser: ['nan', 'pumpBottle', '洗面奶', '我就靠这张脸吃饭'],
  milk: ['nan', 'icon:glass-of-milk', '牛奶', '睡前一杯，梦里都不长皱纹'],
  xigua: ['nv', melon, '西瓜', '不用刀，我一拳就开'],
  essentialOil: ['nan', 'perfume', '精油', '抹一滴，油烟味都高级了'],
  banshou: ['nv', 'wheelWrench', '扳手', '轮胎我换，你在边上撑伞'],
  scraper_ele: ['nv', 'scraper', '刮刀', '墙皮我刮，你刮胡子去'],
  pajamas_woman: ['nan', outfit('pyjamas', { color: 'pink' }), '粉睡衣', '粉的，咦，我手机怎么一直响'],
  pillow_man: ['nan', 'icon:teddy-bear', '小熊', '抱着它，就听不见你打呼噜'],
  wine: ['nv', 'wineBottle', '酒', '水管喝水，我喝这个'],
  pillow_woman: ['nv', boxersPillow, '拳击枕头', '你放心，梦里我只打蚊子'],
  plum: ['nan', plums, '梅子', '炖排骨放两颗，今晚你洗碗'],
  hua: ['nan', 'icon:bouquet', '花', '头一回收到花，手机又响了'],
} as const satisfies Readonly<Record<string, readonly ['nan' | 'nv', Art | PropName, name: string, says: string]>>;
type Gift = keyof typeof GIFTS;
const all = Object.entries(GIFTS) as [Gift, (typeof GIFTS)[Gift]][];
const called = { nan: '丈夫', nv: '妻子' } as const;
const WRONG = '您操作已失效，请重新开始（物品给错人）';

const acts = {
  hao: { motion: 'happy', mood: 'joy' },
  sheng: { motion: 'crossArms', mood: 'angry' },
  huai: { motion: 'no', mood: 'disgusted' },
  ai: { motion: 'hug', mood: 'love' },
  at_win2: { motion: 'still', mood: 'shocked' },
  at_win3: { motion: 'crossArms', mood: 'angry' },
} as const;
const husband = person('man', {
  wears: 'casual',
  color: 'yellow',
  idle: 'sheng',
  slots: {
    weiqun: { wear: 'apron', color: 'pink' },
    mianmo: { icon: 'draw:sheetMask', at: 'face', size: 118 },
    shouji: { icon: 'mobile-phone', at: 'handRight', size: 100, hidden },
  },
  acts: { ...acts, at_win2: { motion: 'phone', mood: 'shocked', shows: ['shouji'] } },
});
const wife = person('woman', {
  wears: 'overalls',
  color: 'blue',
  hair: 'ponytail',
  hairColor: 'black',
  idle: 'sheng',
  slots: { mao: { look: 'builderHat' }, lian: { look: 'dirty' } },
  acts,
});

/** Seen through a window of the car. */
const PANE = [84, 74] as const;
const SEATED = { at: [0, -178], scale: 0.4 } as const;

const home = {
  ting: picture(backdrop('livingRoom')),
  nan: figure(husband, { at: [-200, -430], scale: 1.02 }),
  nv: figure(wife, { at: [150, -430], scale: 1.02 }),
  // The presents that they have given each other.
  chuizi: picture('icon:hammer', { stands: [-305, -470], size: 90 }),
  kouhong: picture('lipstick', { stands: [275, -470], size: 44 }),
} as const;

export default sceneScoreScene({
  id: 25838,
  name: '送错礼更生气',
  title: '礼物送对人，才能和好',
  loses: { at: 'end' },
  levelType: '找茬',
  bar: '满意度：',
  view: { at: [0, 0], width: 740, of: home },
  messageAt: [0, 320],
  teller: 'man',
  data: { gifts: Object.fromEntries(all.map(([gift, [to]], i) => [gift, { id: i + 1, to }])) },
  bubbles: {
    talk_p1: { at: [-185, 175], who: 'nan' },
    talk_p2: { at: [185, 175], who: 'nv', tail: 'right' },
  },
  vain: {
    ting: { brought: ['talk_p2', '别放地上，给该给的人'] },
    chuizi: 'handedOn',
    kouhong: 'handedOn',
  },
  lines: {
    '2001': ['', '红灯九十秒，够他们吵一架了'],
    handedOn: ['talk_p2', '转手送的不算，得送新的'],
    first: ['', '礼物送对人，他们就不吵了'],
    '2002': ['talk_p2', '修房子的是我，你送我口红'],
    '2003': ['talk_p1', '做饭劈叉的是我，你送我锤子'],
    wish_2: ['talk_p2', '核桃又让我一掌拍碎了，得轻点'],
    wish_3: ['talk_p2', '你那张脸，比我的安全帽还亮'],
    wish_4: ['talk_p2', '我倒头就睡，谁半夜还数皱纹'],
    wish_5: ['talk_p1', '刀钝了，那个圆的谁来开呀'],
    wish_6: ['talk_p2', '你一进被窝，满床都是葱花味'],
    wish_7: ['talk_p1', '车胎又瘪了，谁脸上有油谁会修'],
    wish_8: ['talk_p1', '墙皮又掉我面膜上了'],
    wish_9: ['talk_p2', '这色，跟谁的围裙是一套'],
    wish_10: ['talk_p2', '我打呼噜，你抱着谁睡的'],
    wish_11: ['talk_p1', '我一喝就脸红，三天消不下去'],
    wish_12: ['talk_p1', '你半夜出拳，枕头都换八个了'],
    wish_13: ['talk_p2', '排骨炖腻了，问系围裙的咋办'],
    wish_14: ['talk_p1', '修水管的有人谢，做饭的呢'],
    lose: ['talk_p2', '送错的我都记着，今晚你睡沙发'],
    win: ['talk_p1', '老婆，还是你懂我'],
    win2: ['talk_p1', '等等，十四条短信，刷的全是我的卡'],
    win3: ['', '得，九十秒又不够吵了'],
  },
  steps: [
    ...all.map(([, [to, , name, says]], i) => ({
      id: i + 1,
      tips: toGive(name, called[to]),
      says: [to === 'nan' ? 'talk_p1' : 'talk_p2', says] as const,
    })),
    { id: 101, trap: true, errorTips: WRONG, says: ['talk_p1', '行吧，你生日我原样还你'] },
    { id: 102, trap: true, errorTips: WRONG, says: ['talk_p2', '行吧，你生日我原样还你'] },
  ],
  game: {
    scene: group({
      scene_1: group({
        malu: picture(backdrop('street')),
        che: picture('car', { stands: [-60, -499], scale: 1.25 }),
        ta: window(PANE, { nan0: figure(husband, SEATED) }, { at: [-132, -277] }),
        ta2: window(PANE, { nv0: figure(wife, SEATED) }, { at: [-10, -277] }),
        nao: picture('anger', { at: [-60, 10], size: 170 }),
        redLight: touched(drawProp('trafficLight', { on: 'red' }), { stands: [275, -400], size: 130 }),
      }),
      scene_2: group(
        {
          ...home,
          // A wrong present counts on their bodies alone: he holds out what he has got as far as her.
          nan_body: area([160, 570], { at: [-200, -137] }),
          nv_body: area([190, 570], { at: [170, -137] }),
        },
        { hidden },
      ),
    }),
  },
  boxes: Object.fromEntries(
    all.map(([gift, [, what]]) => [
      gift,
      carried(what, { at: [0, -555], size: fitted(what, 165), reach: [170, 150], hidden }),
    ]),
  ) as unknown as { readonly [gift in Gift]: ReturnType<typeof carried> },
});
