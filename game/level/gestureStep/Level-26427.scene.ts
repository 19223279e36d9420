// A beauty can't find her bathroom any more: it must be somewhere behind all this. Once she sits there, one thing is missing.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, headOf, picture, window } from '../../../workshop/kit/index.ts';
import { chapter } from '../eventScene/chapters.scene.ts';
import { carried, eventScene, touched } from '../eventScene/eventScene.scene.ts';

const hidden = true;
const grime = drawing(
  () => rect(0, 0, 230, 230, '#4d3d33d0', 0),
  () => ({ x: 0, y: 0, width: 230, height: 230 }),
);
const snores = component('NodeAnimation', { motion: 'beat', size: 5, seconds: 2 });
const held = {
  sao: { icon: 'icon:broom', at: 'handRight', size: 170, hidden },
  ma: { icon: 'draw:rag', at: 'handRight', size: 90, hidden },
  zhe: { icon: 'ledger', at: 'handLeft', size: 80, hidden },
} as const;
const hurried = person('beauty', {
  mood: 'worried',
  slots: held,
  acts: {
    at_start: { motion: 'hop', mood: 'worried' },
    at_2: { motion: 'no', mood: 'disgusted' },
    at_3: { motion: 'wipe', mood: 'shocked', shows: ['sao'], hides: ['ma'] },
    at_5: { motion: 'wipe', mood: 'smug', shows: ['ma'], hides: ['sao'] },
  },
});
const atLast = person('beauty', {
  mood: 'worried',
  slots: held,
  acts: {
    at_4: { motion: 'happy', mood: 'joy' },
    at_7: { motion: 'wipe', mood: 'happy', shows: ['ma'] },
    at_8: { motion: 'hop', mood: 'joy', hides: ['ma'] },
  },
});
const husband = person('man', {
  wears: 'pyjamas',
  pose: 'lie',
  mood: 'asleep',
  acts: { at_4: { motion: 'wakeUp', mood: 'shocked' } },
});
/** On the wedding photo. */
const husbandThen = person('man', { mood: 'happy' });
const outside = person('man', { wears: 'pyjamas', mood: 'happy', acts: { at_win2: { motion: 'wave', mood: 'joy' } } });

export default eventScene({
  id: 26427,
  name: '美女家真乱',
  title: '收拾屋子，找出厕所',
  badlySeen: ['after_8'], // he looks in through the dark window
  levelType: '搞笑',
  view: { at: [0, -90], width: 750 },
  bubbles: {
    meinv_talk: { at: [-30, 95] },
    mao_talk: { at: [-210, -310], who: 'after_3', voice: 'boy' },
    nv_talk: { at: [-160, 85] },
    chuang_talk: { at: [60, 250], tail: 'right', voice: 'man' },
    men_talk: { at: [280, -125], who: 'sign', tail: 'right', voice: 'woman', mood: 'happy' },
  },
  lines: {
    wish_9: ['meinv_talk', '哪来的酒味，花都站不稳了'],
    start: ['meinv_talk', '憋不住了，我家厕所埋哪了'],
    no_15: ['meinv_talk', '干擦擦不动，先喷一喷'],
    scene2: ['nv_talk', '看见厕所门了，咋还躺着个人'],
    no_17: ['nv_talk', '干擦擦不动，先喷一喷'],
    no_6: ['nv_talk', '窗帘先修好，外面都看见我了'],
    no_7: ['nv_talk', '窗户还没擦亮，我蹲着害怕'],
    no_4: ['nv_talk', '老公笑得那么假，私房钱藏哪了'],
    no_8: ['nv_talk', '他堵着门，都发霉了，该晒晒了'],
    win: ['men_talk', '老公，纸呢'],
    win2: ['chuang_talk', '你刚才当垃圾扔了'],
  },
  vain: {
    meinv: {
      laji3: ['meinv_talk', '厕所都没找到，要纸干嘛，扔了'],
      ping1: ['meinv_talk', '花是假的，酒是真的，扔了'],
      pen1: ['meinv_talk', '我昨天洗过澡，喷地上'],
      brought: ['meinv_talk', '别给我，我快憋不住了'],
    },
    diban: {
      saoba: ['meinv_talk', '扫把给我，我来扫'],
      brought: ['meinv_talk', '别往地上放了，我脚都没处站'],
    },
    before_5: { diban: { mabu1: ['meinv_talk', '抹布给我，我来擦'] } },
    before_7: { chuang: { mabu2: ['nv_talk', '抹布给我，我来擦'] } },
    chi: ['meinv_talk', '这池子只洗碗，垃圾进桶'],
    before_1: ['meinv_talk', '这些先不管，地上的先扔'],
    before_8: 'no_8',
    move10: { pen2: ['nv_talk', '喷我干嘛，喷窗户'] },
    move8: { brought: ['nv_talk', '他都发霉了，得晒晒'] },
    cesuo: ['nv_talk', '里面没人，快扶我过去'],
    tong: {
      wan: ['meinv_talk', '别扔，碗洗洗还能用'],
      saoba: ['meinv_talk', '扫把扔了，地谁来扫'],
      mabu1: ['meinv_talk', '留着，一会儿还得擦呢'],
      pen1: ['meinv_talk', '桶不用喷，地上那摊才要'],
    },
  },
  steps: [
    ...chapter(1, [
      {
        id: 1,
        tips: '拖动垃圾到垃圾桶*3',
        takes: 'laji',
        all: true,
        onto: 'tong',
        says: ['meinv_talk', '卷纸也扔了，反正现在用不上'],
      },
      { id: 2, tips: '拖动脏碗到洗碗池', says: ['meinv_talk', '最下面那个，是去年的年夜饭'] },
      {
        id: 3,
        tips: '拖动扫把给美女',
        says: [
          ['meinv_talk', '扫出一只猫，我没养猫呀'],
          ['mao_talk', '我进来迷路三个月了'],
        ],
      },
      { id: 15, extra: true },
      {
        id: 5,
        after: [15],
        tips: '拖动清洁喷壶到地板，随后|拖动抹布给美女',
        says: ['meinv_talk', '地板能照镜子了，我真好看'],
      },
      {
        id: 9,
        tips: '拖动啤酒瓶到垃圾桶*3',
        takes: 'ping',
        all: true,
        onto: 'tong',
        says: ['meinv_talk', '都是我老公喝的，我只喝露水'],
      },
    ]),
    ...chapter(2, [
      {
        id: 4,
        tips: '上滑打开结婚照，|拖动存折给美女',
        says: [
          ['nv_talk', '照片后面还藏着存折'],
          ['nv_talk', '老公的私房钱，现在跟我姓'],
        ],
      },
      { id: 6, tips: '上滑窗帘修好窗帘', says: ['nv_talk', '结婚那天就掉了'] },
      { id: 17, extra: true },
      {
        id: 7,
        after: [17],
        tips: '拖动清洁喷壶至窗户，随后|拖动抹布给美女',
        says: ['nv_talk', '玻璃干净了，外面原来是白天'],
      },
      { id: 8, tips: '拖动丈夫到窗外', says: ['chuang_talk', '一楼就是好，我去晒太阳了'] },
      { id: 10, after: [8, 4, 6, 7], tips: '拖动女人到厕所', says: ['men_talk', '终于找到你了，马桶'] },
    ]),
  ],
  game: {
    scene1: group({
      living: picture(backdrop('livingRoom')),
      after_2: picture('dishPile', { stands: [250, -66], size: 110, hidden }),
      chi: picture('sink', { stands: [285, -257], scale: 1.05 }),
      before_2: group({ fly: picture('icon:fly', { at: [-215, -30], size: 50, has: [component('NodeAnimation')] }) }),
      before_1: group({
        web: picture('icon:spider-web', { at: [300, 205], size: 150, opacity: 170 }),
        sock: picture('icon:socks', { at: [150, 75], size: 90, angle: 30 }),
        mark: picture('stain', { at: [-310, -60], size: 110, opacity: 170 }),
      }),
      table: picture('table', { stands: [-245, -260], size: 220 }),
      wan: carried('dishPile', { stands: [-245, -150], size: 130 }),
      before_15: picture('stain', { at: [10, -395], size: 230 }),
      after_15: picture('foam', { at: [10, -395], size: 250, hidden }),
      diban: area([330, 150], { at: [10, -380] }),
      after_5: picture('icon:sparkles', { at: [60, -380], size: 130, hidden }),
      meinv: figure(hurried, { at: [0, -340], scale: 0.85 }),
      after_3: picture('cat', { stands: [-215, -440], size: 130, hidden }),
      ping: group({
        ping1: carried(
          'bottle',
          { stands: [-330, -150], size: 90, reach: [84, 130] },
          { hua: picture('icon:rose', { at: [0, 62], size: 74 }) },
        ),
        ping2: carried('bottle', { at: [208, -395], size: 84, reach: [84, 130] }),
        ping3: carried('bottle', { at: [-120, -200], size: 80, angle: 80, reach: [130, 84] }),
      }),
      tong: picture('bin', { stands: [285, -460], size: 150 }),
      laji: group({
        laji1: carried(
          'rubbishBag',
          { stands: [150, -300], size: 120 },
          { smell: picture('stink', { at: [0, 110], size: 90 }) },
        ),
        laji2: carried('icon:pizza', { at: [-120, -590], size: 110 }),
        laji3: carried('icon:roll-of-paper', { at: [30, -560], size: 104 }),
      }),
      saoba: carried('icon:broom', { at: [-120, -460], size: 130 }),
      pen1: carried('sprayBottle', { at: [225, -575], size: 80, reach: [90, 130] }),
      mabu1: carried('rag', { at: [318, -580], size: 100 }),
    }),
    scene2: group(
      {
        bedroom: picture(backdrop('room')),
        yard: window(
          [230, 230],
          {
            park: picture(backdrop('park'), { scale: 0.4 }),
            after_8: figure(outside, { at: [0, -240], scale: 0.66, hidden }),
          },
          { at: [30, 110] },
        ),
        before_17: picture(grime, { at: [30, 110] }),
        after_17: picture('foam', { at: [30, 110], size: 230, hidden }),
        frame: picture('windowFrame', { at: [30, 110], size: 260 }),
        chuang: area([240, 240], { at: [30, 110] }),
        after_6: picture(drawProp('curtains', { open: 1 }), { at: [30, 110], size: 330, hidden }),
        USlide6: touched('curtains', { at: [30, -40], size: 250, angle: -14 }),
        hole: picture('safe', { at: [-265, 170], size: 120 }),
        move4: carried('icon:ledger', { at: [-265, 170], size: 100, hidden }),
        USlide4: touched(
          'photo',
          { at: [-265, 170], size: 170 },
          {
            she: picture(headOf(hurried), { at: [-30, 14], size: 56 }),
            he: picture(headOf(husbandThen), { at: [32, 14], size: 50 }),
          },
        ),
        cesuo: picture('door', { stands: [290, -250], size: [160, 330] }),
        sign: picture('icon:restroom', { at: [290, 0], size: 80 }),
        before_8: area([160, 330], { at: [290, -85] }),
        move8: carried(
          undefined,
          { at: [112, -275], size: [390, 240] },
          { zhangfu: figure(husband, { at: [8, -135], scale: 0.8, has: [snores] }) },
        ),
        move10: carried(
          undefined,
          { at: [-160, -190], size: [190, 470] },
          { nv: figure(atLast, { at: [0, -235], scale: 0.86 }) },
        ),
        pen2: carried('sprayBottle', { at: [-60, -540], size: 90, reach: [100, 140] }),
        mabu2: carried('rag', { at: [80, -560], size: 110 }),
      },
      { hidden },
    ),
  },
});
