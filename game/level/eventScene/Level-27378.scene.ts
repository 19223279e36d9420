// The emperor's son was lost twenty years ago, and nine young men come
// home at once. Only one of them never said that he was a prince.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';
import { inRows } from './lineup.scene.ts';

/** The others' reactions to each test. */
const acts = {
  leaves: { motion: 'run', view: 'side', mood: 'worried' },
  passes1: { motion: 'nod', mood: 'smug' },
  passes2: { motion: 'no', mood: 'bored' },
  passes3: { motion: 'coverEars', mood: 'worried' },
  passes4: { motion: 'crossArms', mood: 'smug' },
  passes5: { motion: 'eat', mood: 'happy' },
  passes6: { motion: 'dance', mood: 'joy' },
  passes7: { motion: 'think', mood: 'worried' },
  passes8: { motion: 'scared', mood: 'scared' },
  passes9: { motion: 'coverEyes', mood: 'shocked' },
} as const;
const heir = { wears: 'scholar', color: 'gold', mood: 'smug' } as const;
const hidden = { hidden: true } as const;
const [p1, p2, p3, p4, p5, p6, p7, p8, p9] = inRows([4, 5], [-235, 0.5], [-420, 0.56]);

const DOOR = { stands: [-290, -130], size: [160, 290] } as const;

export default eventScene({
  id: 27378,
  name: '殿前抓冒牌货',
  title: '找出真太子',
  loses: { at: 1, seconds: 180 },
  levelType: '真假',
  view: { at: [0, -110], width: 740 },
  messageAt: [0, -478],
  teller: 'man',
  bubbles: {
    huangshang_talk: { at: [80, 245], voice: 'oldMan' },
    plumber_talk: { at: [45, -85], who: 'p7' },
  },
  lines: {
    start: ['huangshang_talk', '太子丢了二十年，今天回来九个'],
    start2: ['', '谁要通马桶，手机尾号三七'],
    plumber: ['', '我就是个通马桶的'],
    wish_1: ['', '父皇这张脸，我卖得最好'],
    wish_2: ['', '喵，我是说，父皇'],
    wish_4: ['', '龙椅松了，我给您敲两下'],
    wish_5: ['', '七个矮个子叫我别乱吃东西'],
    wish_6: ['', '父皇的被子，该弹一弹了'],
    wish_8: ['', '我是真龙，不对，我真的是'],
    wish_3: ['huangshang_talk', '有一个从不动，鸟都不怕他'],
    wish_7: ['huangshang_talk', '朕袖子里在震，袍子可别掀'],
    late: ['huangshang_talk', '朕看困了，九个都留下洗碗吧'],
    win: ['huangshang_talk', '就你没抢着当太子，口罩摘了'],
    win2: ['huangshang_talk', '这胡子，随朕'],
    win3: ['plumber_talk', '原来尾号三七是您，马桶在哪'],
  },
  steps: [
    { id: 1, gone: true, tips: '拖动画卷给太子们', says: ['', '这画我仿的，一共卖了八百张'] },
    { id: 2, gone: true, tips: '拖动狸猫给太子们', says: ['', '表弟别喊，当年换太子的就是我'] },
    { id: 3, gone: true, tips: '长按打开窗户，|拖动小鸟给太子们', says: ['', '别落我头上，我就是个稻草人'] },
    { id: 4, gone: true, tips: '双击打开侧门，|拖动木头给太子们', says: ['', '这木头好，我先给您打张床'] },
    { id: 5, gone: true, tips: '拖动苹果给太子们', says: ['', '又是苹果，坏了，我走错童话了'] },
    { id: 6, gone: true, tips: '拖动琵琶给太子们', says: ['', '弹棉花咯，两文钱一床'] },
    { id: 7, gone: true, tips: '右滑皇上的袖子，|拖动手机给太子们', says: ['', '喂，导演，盒饭还没发呢'] },
    { id: 8, gone: true, tips: '拖动屠龙刀给太子们', says: ['', '收起来，我是真龙，不是天子'] },
    {
      id: 9,
      trap: true,
      errorTips: '您已游戏失败，不能掀皇上的龙袍',
      says: ['huangshang_talk', '看什么看，龙袍也是租的'],
    },
  ],
  vain: {
    p7: { tidao: 'plumber', crown: 'plumber', else: 'plumber' },
    p1: 'wish_1',
    p2: 'wish_2',
    p3: ['', '我站着不动，那是有气质'],
    p4: 'wish_4',
    p5: 'wish_5',
    p6: 'wish_6',
    p8: ['', '开饭没，哦不，登基没'],
    p9: 'wish_8',
    weiren: { tidao: ['', '我们下巴光光的，刮啥'], crown: ['', '给我给我，我头刚好'], else: ['', '父皇，是我呀'] },
    huangshang: { tidao: ['huangshang_talk', '别刮，太子就靠这胡子认朕'], else: ['huangshang_talk', '试他们，别试朕'] },
    crown: ['huangshang_talk', '谁都戴得下，朕当年也是试的'],
    chuanghu: ['huangshang_talk', '窗外有鸟叫，吵朕一早上了'],
    door_close: ['huangshang_talk', '侧门后面，堆着朕过冬的柴'],
    chuanghu_open: ['huangshang_talk', '关窗，鸟会落朕头上'],
    door_open: ['huangshang_talk', '那是朕过冬的柴，别数'],
  },
  game: {
    hall: picture(backdrop('palace')),
    door_open: group(
      {
        way: picture(drawProp('door', { open: 1 }), DOOR),
        mucai1: picture('icon:wood', { at: [-310, -95], size: 84 }),
        mucai2: picture('icon:wood', { at: [-262, -95], size: 84 }),
        mucai3: picture('icon:wood', { at: [-286, -50], size: 84 }),
      },
      { hidden: true },
    ),
    yigenmucai: carried('icon:wood', { at: [-290, 10], size: 110, hidden: true }),
    door_close: touched('door', DOOR),
    chuanghu_open: picture(drawProp('window', { open: 1 }), { at: [290, 130], size: [150, 180], hidden: true }),
    feiniao: carried('icon:bird', { at: [290, 130], size: 90, hidden: true }),
    chuanghu: touched('window', { at: [290, 130], size: [150, 180] }),
    huangshang: figure(
      person('emperor', {
        acts: { ringing: { motion: 'idle', mood: 'shy' }, caught: { motion: 'coverEyes', mood: 'shocked' } },
      }),
      { at: [0, -120], scale: 0.8 },
    ),
    huangshang_body_box: touched([150, 170], { at: [0, 40] }),
    huangshang_xiuzi_box: touched([90, 130], { at: [90, 48] }),
    weiren: group({
      p1: figure(
        person('man', {
          ...heir,
          hair: 'topknot',
          slots: {
            ink: { look: 'inkSpots' },
            brush: { icon: 'draw:writingBrush', at: 'handRight', size: 90, ...hidden },
            painting: { icon: 'draw:scrollPainting', at: 'handLeft', size: 120, ...hidden },
          },
          acts: { ...acts, found: { motion: 'write', mood: 'wink', shows: ['brush', 'painting'] } },
        }),
        p1,
      ),
      p2: figure(
        person('man', {
          ...heir,
          hair: 'slick',
          slots: {
            ears: { look: 'catEarsHat', ...hidden },
            cat: { icon: 'cat', at: 'beside', size: 150, ...hidden },
          },
          acts: { ...acts, found: { motion: 'jump', mood: 'shocked', shows: ['ears', 'cat'] } },
        }),
        p2,
      ),
      p3: figure(
        person('man', {
          ...heir,
          hair: 'messy',
          slots: {
            straw: { icon: 'sheaf-of-rice', at: 'head', size: 76, dx: 44 },
            hat: { look: 'strawHat', ...hidden },
            bird: { icon: 'bird', at: 'handLeft', size: 80, ...hidden },
          },
          acts: { ...acts, found: { motion: 'still', mood: 'worried', shows: ['hat', 'bird'] } },
        }),
        p3,
      ),
      p4: figure(
        person('man', {
          ...heir,
          hair: 'short',
          slots: {
            pencil: { icon: 'pencil', at: 'face', size: 66, dx: 66, dy: 40 },
            saw: { icon: 'carpentry-saw', at: 'handRight', size: 110, ...hidden },
            wood: { icon: 'wood', at: 'handLeft', size: 110, ...hidden },
          },
          acts: { ...acts, found: { motion: 'wipe', mood: 'joy', shows: ['saw', 'wood'] } },
        }),
        p4,
      ),
      p5: figure(
        person('man', {
          ...heir,
          hair: 'long',
          slots: {
            bow: { look: 'bowHat', ...hidden },
            apple: { icon: 'red-apple', at: 'handRight', size: 90, ...hidden },
          },
          acts: { ...acts, found: { motion: 'shake', mood: 'dizzy', shows: ['bow', 'apple'] } },
        }),
        p5,
      ),
      p6: figure(
        person('man', {
          ...heir,
          hair: 'topknot',
          slots: {
            fluff: { icon: 'draw:foam', at: 'head', size: 60, dx: 20 },
            pipa: { icon: 'draw:pipa', at: 'chest', size: 170, ...hidden },
          },
          acts: { ...acts, found: { motion: 'wipe', mood: 'joy', shows: ['pipa'] } },
        }),
        p6,
      ),
      p7: figure(
        person('man', {
          wears: 'hoodie',
          color: 'sky',
          mood: 'bored',
          slots: {
            helmet: { look: 'builderHat', color: 'yellow' },
            plunger: { icon: 'draw:plunger', at: 'handRight', size: 130 },
            beard: { look: 'beard', color: 'black', ...hidden },
            mask: { icon: 'draw:faceMask', at: 'face', size: 120, dy: 36 },
          },
          acts: {
            ...acts,
            found: 'wave',
            at_win2: { motion: 'idle', mood: 'shocked', shows: ['beard'], hides: ['mask', 'helmet'] },
            at_win3: { motion: 'give', mood: 'worried', shows: ['beard'], hides: ['mask', 'helmet'] },
          },
        }),
        p7,
      ),
      p8: figure(
        person('man', {
          ...heir,
          hair: 'slick',
          slots: { phone: { icon: 'draw:phone', at: 'handRight', size: 70, ...hidden } },
          acts: { ...acts, found: { motion: 'phone', mood: 'happy', shows: ['phone'] } },
        }),
        p8,
      ),
      p9: figure(
        person('man', {
          ...heir,
          hair: 'topknot',
          slots: {
            dragon: { icon: 'dragon-face', at: 'face', size: 190, ...hidden },
            glaive: { icon: 'draw:glaive', at: 'beside', size: 170, dx: -250, ...hidden },
          },
          acts: { ...acts, found: { motion: 'scared', shows: ['dragon', 'glaive'] } },
        }),
        p9,
      ),
    }),
    weiren_box: area([740, 500], { at: [0, -210], through: true }),
    huajuan: carried('scrollPainting', { at: [-226, 208], size: 100 }),
    limao: carried('cat', { at: [-300, -597], size: 130 }),
    pingguo: carried('icon:red-apple', { at: [-87, 62], size: 64, reach: [90, 90] }),
    qin: carried('pipa', { at: [0, -597], size: 120 }),
    tulongdao: carried('glaive', { at: [155, -597], size: 130 }),
    tidao: carried('icon:razor', { at: [-150, -597], size: 100 }),
    crown: carried('icon:crown', { at: [305, -597], size: 90 }),
    shouji: carried('phone', { at: [88, 46], size: 34, reach: [96, 96], hidden: true }),
  },
});
