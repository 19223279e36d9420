// He looks only at his phone, so she makes herself up until the phone finds her: a beauty, distance nought metres. And growing.

import { line, oval, shape } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, makeOverScene, together } from './makeOver.scene.ts';

/**
 * Three things start out of sight: his downcast face, which the act shua shows, the hearts, which
 * the cue win turns on and win3 off again, and the cable, which comes with the cue lose.
 */
const hidden = true;
/** Grilled, without any bone. */
const chicken = drawing(
  () =>
    shape('-58,6 -44,-30 0,-42 44,-30 60,2 40,34 -8,40 -46,32', '#d99a5b') +
    shape('-50,4 -38,-26 0,-36 40,-26 52,0 34,26 -8,32 -40,26', '#f6cf9a') +
    line('-30,-16 -14,18', '#b8743a', 6) +
    line('-6,-24 10,18', '#b8743a', 6) +
    line('18,-24 32,12', '#b8743a', 6),
  () => ({ x: -60, y: -44, width: 122, height: 86 }),
);

/**
 * Each slot is a trouble that one step removes by name: tuimao in the second, you in the third,
 * heiyan in the fourth, dan in the fifth. A wrong card may put the same look back, as the razor
 * does with legHair. The sad face is a slot of its own so that step five can swap it, which is why
 * each card there brings a face along with its make-up. Her rags are no slot; step one clears them
 * as clothes.
 */
const her = person('woman', {
  hair: 'bob',
  hairColor: 'brown',
  wears: 'rags',
  mood: 'sad',
  slots: {
    tuimao: { look: 'legHair' },
    you: { look: 'oily' },
    heiyan: { look: 'eyeBags' },
    dan: { face: 'sad' },
  },
  acts: {
    han: { motion: 'point', mood: 'worried' },
    fei: { motion: 'hit', mood: 'shocked' },
    qi: { motion: 'handsOnHips', mood: 'angry' },
    zou: { motion: 'wave', mood: 'smug' },
  },
});
/**
 * Looking at the phone is his resting state: shua is the idle act and also the one that the cue
 * ask calls, so he returns to the screen after xiu or fan. The downward face dixia is hidden by
 * itself and appears only through the shows list of shua; the other acts set a mood instead. Cues
 * name the rest: xiu for a right card, fan for the lipstick, ai and ku after a win, tui after a
 * loss.
 */
const him = person('man', {
  pose: 'sit',
  idle: 'shua',
  hair: 'messy',
  wears: 'hoodie',
  color: 'blue',
  slots: {
    shouji: { icon: 'mobile-phone', at: 'handRight', size: 92 },
    dixia: { face: 'happy', gaze: 'down', hidden },
  },
  acts: {
    shua: { motion: 'idle', shows: ['dixia'] },
    fan: { motion: 'no', mood: 'bored' },
    xiu: { motion: 'lookAround', mood: 'shy' },
    tui: { motion: 'giveLeft', mood: 'bored' },
    ai: { motion: 'idle', mood: 'love' },
    ku: { motion: 'lookAround', mood: 'cry' },
  },
});

/** From his phone along the floor, and under her feet. */
const cable = drawing(
  () => line('470,0 440,110 330,172 180,158 60,146 -60,148 -160,176', '#3b3350', 7),
  () => ({ x: -160, y: 0, width: 630, height: 184 }),
);
/** Of concealer, around an eye. */
const RING = {
  icon: drawing(
    () => oval(0, 0, 26, 28, '#ffffff'),
    () => ({ x: -26, y: -28, width: 52, height: 56 }),
  ),
  at: 'face',
  size: 50,
  dx: -27,
  z: 71,
} as const;
/**
 * Lies over one eye, 27 left of the middle. The card adds a second one as { ...PATCH, dx: 27 },
 * which puts the pair 54 apart; dx has to follow the spread, or the -27 would win and both would
 * cover the same eye. RING is doubled in the same way.
 */
const PATCH = { icon: 'adhesive-bandage', at: 'face', size: 58, dx: -27, dy: -8, z: 99 } as const;

/**
 * Step five differs from the others: of names only the pencil, because its partner is no card but
 * the sheet baizhi under boxes, placed at x 10 like the nightstand. The level class accepts the
 * sheet on meibi while curStep is 5 and brings zhengrong, so these names must agree in both
 * places. Step six joins two cards as usual. A wrong card does not stop play, since loses is set
 * at the end. Cues can also move her: lose2 takes her from x -150 to -270 while the cable is in
 * view.
 */
export default makeOverScene({
  id: 28533,
  name: '手机比我好看',
  title: '让他放下手机看她',
  loses: { at: 'end', back: 'first', tells: 'last' },
  levelType: '变美',
  who: 'nv',
  speaks: 'nv_talk',
  view: { at: [-10, -30], width: 720 },
  bubbles: {
    nv_talk: { at: [-140, 205] },
    nan_talk: { at: [215, 120], tail: 'right' },
  },
  vain: {
    baizhi: ['nv_talk', '白纸有了，黑的还没找着'],
  },
  sounds: { bgm: { music: 'playful' } },
  lines: {
    '10001': ['nv_talk', '饭都凉了，回家吧'],
    '10002': ['nan_talk', '等我刷完这条'],
    '10003': ['nv_talk', '手机比我好看是吧，等着'],
    win: ['nan_talk', '附近有个美女，距离零米'],
    win2: ['nv_talk', '我走了，你再刷新一下'],
    win3: ['nan_talk', '怎么变成五百米了，别走呀'],
    lose: ['nv_talk', '亲爱的，咱回家吧'],
    lose2: ['nan_talk', '让一让，你踩着我充电线了'],
  },
  steps: [
    {
      asks: '换身衣服，颜色要像未接来电',
      tips: '步骤一：选紧身裙',
      hides: ['clothes'],
      cards: {
        jinshenqun: [
          '紧身裙',
          outfit('modern', { color: 'red' }),
          '红得像来电话，他摸了摸手机',
          { wear: 'modern', color: 'red' },
        ],
        shuiyi: [
          '睡衣',
          outfit('pyjamas', { color: 'sky' }),
          '他打了个哈欠，接着刷',
          { wear: 'pyjamas', color: 'sky' },
        ],
        baichenshan: [
          '白衬衫',
          outfit('blouse', { color: 'white' }),
          '白得反光，他把屏幕调亮了',
          [
            { wear: 'blouse', color: 'white' },
            { wear: 'trousers', color: 'white' },
          ],
        ],
      },
    },
    {
      asks: '腿毛这么长，剃了怪可惜的',
      tips: '步骤二：选毛线针',
      hides: ['tuimao'],
      cards: {
        maoxian: ['毛线针', 'crochetHook', '织成一双袜子，纯手工', { look: 'longSocks', color: 'brown' }],
        guamao: ['刮毛刀', 'icon:razor', '刮一茬长一茬，跟韭菜一样', { look: 'legHair' }],
        tuomao: ['脱毛膏', 'tube', '毛没掉，倒是更顺滑了', { look: 'legHair' }],
      },
    },
    {
      asks: '一脸油，再加啥都得炸熟',
      tips: '步骤三：选洗面奶',
      hides: ['you'],
      cards: {
        ximian: ['洗面奶', 'toothpaste', '洗干净了，他手机叮了一声'],
        mutan: ['木炭', 'charcoal', '有油有炭，就差羊肉串了', [{ look: 'dirty' }, { look: 'beard', color: 'black' }]],
        haizao: ['海藻泥', 'kelp', '再撒点虾皮就能喝了', { look: 'facePaint', color: 'green' }],
      },
    },
    {
      asks: '黑眼圈又干又皱，像两颗葡萄干',
      tips: '步骤四：选水光针',
      hides: ['heiyan'],
      cards: {
        shuiguang: [
          '水光针',
          'icon:syringe',
          '水灵灵的，他手机又叮了一声',
          { icon: 'sparkles', at: 'face', size: 48, dx: 46, dy: -18 },
        ],
        zhexia: ['遮瑕', 'creamJar', '盖了三层，变成白眼圈了', [RING, { ...RING, dx: 27 }]],
        chuangke: ['创可贴', 'icon:adhesive-bandage', '贴上了，什么也看不见', [PATCH, { ...PATCH, dx: 27 }]],
      },
    },
    {
      asks: '我不丑，得让大夫白纸黑字写下来',
      tips: '步骤五：拖动柜子上的白纸到眉笔变成整容单，|选整容单',
      hides: ['dan', 'face'],
      cards: {
        meibi: ['眉笔', 'browPencil', '光有笔，我往哪儿写呀', [{ face: 'worried' }, { look: 'monobrow' }]],
        yanying: ['眼影盘', 'makeup', '五颜六色的，像打翻了晚饭', [{ face: 'sad' }, { look: 'smokyEyes' }]],
        kouhong: ['口红', 'icon:lipstick', '他直摇头，说火锅别放这么辣', [{ face: 'angry' }, { look: 'lipstick' }]],
      },
      of: ['meibi'],
      made: {
        zhengrong: ['整容单', 'icon:clipboard', '大夫写着，脸没问题，换男友', [{ face: 'smug' }, { look: 'makeup' }]],
      },
    },
    {
      asks: '临走摆一桌，兔子和狐狸都得夸',
      tips: '步骤六：拖动青菜和鸡胸肉组合，然后|选择减脂餐',
      errorTips: '步骤六：拖动青菜和鸡胸肉组合，然后|选择减脂餐',
      cards: {
        qingcai: ['青菜', 'greens', '光吃草，走不到门口', { icon: 'leafy-green', at: 'handLeft', size: 90 }],
        jixiong: ['鸡胸肉', chicken, '太干了，咽到明天早上', { icon: chicken, at: 'handLeft', size: 90 }],
        shui: ['水', 'glassOfWater', '一肚子水，走路带响', { icon: 'draw:glassOfWater', at: 'handLeft', size: 80 }],
      },
      of: ['qingcai', 'jixiong'],
      made: {
        jianzhi: [
          '减脂餐',
          together('greens', chicken),
          '饱了，包也拎好了',
          { icon: 'handbag', at: 'handLeft', size: 110 },
        ],
      },
    },
  ],
  cues: {
    '10001': { nv: 'han' },
    '10003': { nv: 'qi' },
    '1': { nv: 'animation' },
    ask: { nan: 'shua' },
    right: { nan: 'xiu' },
    kouhong: { nan: 'fan' },
    win: { nan: 'ai', xin: true },
    win2: { nv: 'zou' },
    win3: { nv: { x: -620 }, nan: 'ku', xin: false },
    lose: { nv: 'han', xian: true },
    lose2: { nan: 'tui', nv: { x: -270, does: 'fei' } },
  },
  game: {
    bangongshi: picture(backdrop('office', 'evening')),
    guizi: picture('nightstand', { stands: [10, -330], size: 150 }),
    shafa: picture('sofa', { stands: [215, -400], size: 330 }),
    nan: figure(him, { at: [215, -405], scale: 0.94 }),
    xin: group({ xin1: picture('hearts', { at: [215, 95], size: 130 }) }, { hidden }),
    xian: picture(cable, { at: [-55, -350], hidden }),
    nv: figure(her, { at: [-150, -405], scale: 1.04 }),
  },
  boxes: {
    baizhi: carried(drawProp('sheet'), { at: [10, -168], size: 100 }),
  },
});
