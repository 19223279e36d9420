// No costume, no ball. Ten guests make theirs from what stands about,
// and the first prize goes to somebody who only brings the food.

import { dot, path } from '../../../art/draw.ts';
import { drawing, drawProp, type Layer, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const hidden = { hidden: true } as const;

/** Its stripe runs like a snail's. */
const yogaBall = drawing(
  () =>
    dot(0, 0, 60, '#b58af0') +
    path(
      'M2 4C14 -8 26 8 12 20C-8 34 -36 14 -28 -14C-18 -44 28 -46 42 -14C50 8 44 28 32 40C10 58 -34 50 -46 18C-54 -10 -42 -34 -22 -46',
      'none',
      'stroke="#e6d6ff" stroke-width="9" stroke-linecap="round"',
    ),
  () => ({ x: -60, y: -60, width: 120, height: 120 }),
);

/** The costumes that the things become. */
const COSTUMES = {
  c1: { icon: 'crutch', at: 'handRight', size: 250, hidden: true },
  c2: { icon: 'draw:wineBottle', at: 'handLeft', size: 130, hidden: true },
  c3: { icon: 'draw:carton', at: 'chest', size: 270, dy: 60, hidden: true },
  c4: { look: 'thiefMask', color: 'sky', hidden: true },
  c5: { icon: 'sunflower', at: 'face', size: 320, z: 5, hidden: true },
  c6: { icon: 'airplane', at: 'handLeft', size: 150, hidden: true },
  c7: { wear: 'evening', color: 'red', print: 'stripes', printColor: '#c93a55', hidden: true },
  c8: { icon: 'draw:moon', at: 'handRight', size: 130, dy: 25, hidden: true },
  c10: { icon: 'takeout-box', at: 'head', size: 150, dy: 20, hidden: true },
  c9: { icon: yogaBall, at: 'behind', size: 300, dy: -70, hidden: true },
} as const satisfies Readonly<Record<string, Layer>>;

type Look = NonNullable<Parameters<typeof person>[1]>;
/** Each of the five comes twice: the second time with other hair and other clothes, as somebody else. */
const guest = (
  look: Pick<Look, 'hair' | 'hairColor' | 'color'>,
  hair: Layer,
  color: 'red' | 'green' | 'navy' | 'pink' | 'orange',
) =>
  person('girl', {
    ...look,
    wears: 'tshirt',
    mood: 'happy',
    idle: 'waits',
    slots: {
      hair2: { ...hair, hidden: true } as Layer,
      clothes2: { wear: 'hoodie', color, hidden: true },
      ...COSTUMES,
    },
    acts: {
      waits: { motion: 'idle' },
      shows: { motion: 'dance', mood: 'joy' },
      walks: { motion: 'walk', mood: 'smug' },
      at_late: { motion: 'idle', mood: 'sad' },
    },
  });
const doorman = person('boss', {
  wears: 'suit',
  color: 'black',
  mood: 'bored',
  slots: { glasses: { look: 'sunglasses' } },
  acts: {
    at_start: { motion: 'crossArms' },
    waits: { motion: 'crossArms', mood: 'bored' },
    likes: { motion: 'thumbsUp', mood: 'joy' },
    at_10: { motion: 'clap', mood: 'joy' },
    at_win: { motion: 'thumbsUp', mood: 'love' },
  },
});
const courier = person('man', {
  wears: 'hoodie',
  color: 'yellow',
  mood: 'worried',
  slots: {
    helmet: { icon: 'billed-cap', at: 'head', size: 104, dy: 30 },
    pack: { icon: 'backpack', at: 'behind', size: 190 },
    food: { icon: 'takeout-box', at: 'handLeft', size: 110, ...hidden },
  },
  acts: {
    waits: { motion: 'idle' },
    at_10: { motion: 'run', mood: 'worried', shows: ['food'] },
    at_win: { motion: 'idle', mood: 'shocked' },
    at_win2: { motion: 'no', mood: 'worried' },
  },
});
const shines = component('NodeAnimation', { motion: 'float', size: 6, seconds: 2.6 });

const CUPBOARD = { stands: [300, -630], size: 140 } as const;

export default eventScene({
  id: 28107,
  name: '人手一件怪东西',
  title: '给每个人找件戏服',
  loses: { seconds: 150 },
  levelType: '动脑',
  view: {
    at: [0, -110],
    width: 740,
    of: {
      hall0: picture(backdrop('room', 'evening')),
      men0: figure(doorman, { at: [-265, -420], scale: 0.95 }),
      hua0: figure(
        person('girl', {
          color: 'pink',
          mood: 'joy',
          slots: { hua: { icon: 'sunflower', at: 'face', size: 320, z: 5 } },
        }),
        {
          at: [-45, -440],
        },
      ),
      zei0: figure(
        person('girl', {
          hair: 'curly',
          hairColor: 'red',
          color: 'green',
          mood: 'smug',
          slots: { zei: { look: 'thiefMask' } },
        }),
        { at: [150, -440] },
      ),
      song0: figure(courier, { at: [310, -420], scale: 0.9 }),
    },
  },
  bubbles: {
    nv_talk: { at: [-30, 20], who: 'anybody', voice: 'girl' },
    men_talk: { at: [-245, 170] },
    song_talk: { at: [235, 100], who: 'buddy', tail: 'right' },
  },
  lines: {
    start: ['men_talk', '化装舞会，没戏服不让进'],
    start2: ['men_talk', '还缺个三条腿走路的'],
    not_3: ['nv_talk', '箱子上压着酒瓶，先拿走'],
    wish_2: ['men_talk', '还缺举了一百年手的那位'],
    wish_3: ['men_talk', '还缺个方身子的，天天充电'],
    wish_4: ['men_talk', '还缺个怕人认出脸的'],
    wish_5: ['men_talk', '还缺个追星的，追的那颗叫太阳'],
    wish_6: ['men_talk', '还缺个上班不着地的，打开找找'],
    wish_7: ['men_talk', '还缺个走红毯的，得一身红'],
    wish_8: ['men_talk', '还缺个嫦娥，把家也带来'],
    wish_9: ['men_talk', '还缺个背着家走的'],
    wish_10: ['song_talk', '我的餐呢，客人催八遍了'],
    late: ['men_talk', '舞会散了，都回家吧'],
    win: ['men_talk', '外卖员演得太像了，第一名'],
    win2: ['song_talk', '我真是送外卖的，要超时了'],
  },
  steps: [
    { id: 1, tips: '拖动拐杖给女孩', says: ['nv_talk', '咳，我演我奶奶'] },
    { id: 2, tips: '拖动酒瓶给女孩', says: ['nv_talk', '举高点，自由女神'] },
    { id: 3, tips: '拖动纸箱给女孩', says: ['nv_talk', '滴，我是机器人，滴'] },
    { id: 4, tips: '拖动袜子给女孩', says: ['nv_talk', '袜子剪俩洞，不许动，我是贼'] },
    { id: 5, tips: '拖动向日葵给女孩', says: ['nv_talk', '你往哪走，我往哪转'] },
    { id: 6, tips: '双击打开柜子，|拖动飞机给女孩', says: ['nv_talk', '我演机长，请系好安全带'] },
    { id: 7, tips: '拖动窗帘给女孩', says: ['nv_talk', '窗帘一裹，就是影后'] },
    { id: 8, tips: '拖动窗外的月亮给女孩', says: ['nv_talk', '抱着月亮，我是嫦娥'] },
    { id: 9, tips: '拖动瑜伽球给女孩', says: ['nv_talk', '背上它，慢慢走，蜗牛'] },
    { id: 10, tips: '拖动外卖给外卖员', gone: true, says: ['song_talk', '您的外卖到了，请签收'] },
  ],
  vain: {
    men_box: { brought: ['men_talk', '别贿赂我，我只认戏服'] },
    buddy_box: { brought: ['song_talk', '我不要这个，我的餐呢'], else: ['song_talk', '我不参加，我就送个餐'] },
    after_10: { buddy_box: { brought: ['song_talk', '餐送完了，这单不是我的'] } },
    nv_box: { fastfood: ['nv_talk', '这是吃的，不是穿的'] },
    dui: { brought: ['men_talk', '一个一个来，没戏服的别挤'] },
    else: 'start',
  },
  game: {
    hall: picture(backdrop('room', 'evening')),
    door: picture(drawProp('palaceGate', { open: 1, beyond: '#ffd9a8' }), { stands: [-265, -330], size: 430 }),
    men: figure(doorman, { at: [-297, -360], scale: 0.85 }),
    men_box: area([150, 430], { at: [-297, -140] }),
    chuang: picture(drawProp('window', { night: 1, moonless: 1 }), { at: [70, 205], size: 210 }),
    yueliang: carried('moon', { at: [70, 215], size: 100, has: [shines] }),
    chuanglian: carried('curtains', { at: [70, 205], size: 250 }),
    buddy: figure(courier, { at: [300, -285], scale: 0.8 }),
    buddy_box: area([150, 240], { at: [300, 35] }),
    dui: group({
      nv6: figure(
        guest({ hair: 'buns', hairColor: 'blue', color: 'red' }, { hair: 'ponytail', color: 'brown' }, 'green'),
        { scale: 0.8 },
      ),
      nv5: figure(
        guest({ hair: 'twinTails', hairColor: 'pink', color: 'sky' }, { hair: 'short', color: 'black' }, 'red'),
        { scale: 0.8 },
      ),
      nv4: figure(
        guest({ hair: 'bob', hairColor: 'black', color: 'orange' }, { hair: 'buns', color: 'red' }, 'green'),
        { scale: 0.8 },
      ),
      nv3: figure(
        guest({ hair: 'curly', hairColor: 'red', color: 'green' }, { hair: 'long', color: 'blonde' }, 'navy'),
        { scale: 0.8 },
      ),
      nv2: figure(
        guest({ hair: 'ponytail', hairColor: 'blonde', color: 'purple' }, { hair: 'bob', color: 'blue' }, 'pink'),
        { scale: 0.8 },
      ),
      nv1: figure(
        guest({ hair: 'long', hairColor: 'brown', color: 'pink' }, { hair: 'spiky', color: 'black' }, 'orange'),
        { scale: 0.8 },
      ),
    }),
    nv_box: area([200, 460], { at: [-40, -270] }),
    guizi_open: picture(drawProp('cupboard', { open: 1 }), { ...CUPBOARD, ...hidden }),
    feiji: carried('icon:airplane', { at: [305, -555], size: 100, ...hidden }),
    guizi_box: touched('cupboard', CUPBOARD),
    zhixiang: carried('carton', { stands: [-315, -640], size: 130 }),
    pijiuping: carried('wineBottle', { stands: [-315, -545], size: 44, reach: [90, 110] }),
    manggun: carried('icon:crutch', { at: [-205, -585], size: 96 }),
    heisi_box: carried('icon:socks', { at: [-110, -590], size: 90 }),
    flower: carried('icon:sunflower', { at: [-5, -590], size: 100 }),
    yujiaqiu: carried(yogaBall, { at: [100, -590], size: 100 }),
    fastfood: carried('icon:takeout-box', { at: [200, -590], size: 96 }),
  },
});
