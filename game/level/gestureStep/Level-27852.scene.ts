// She has been to the doctor, which was dear, and he sends her home to work. She tidies
// up, and him with it. All she wants in the end is a door that locks.

import { oval, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  figure,
  group,
  onShelf,
  photoOf,
  picture,
  story,
  window,
} from '../../../workshop/kit/index.ts';

const hidden = true;
const phone = { icon: 'mobile-phone', at: 'handRight', size: 80 } as const;

/** Of sunflower seeds, from the sofa to the door. */
const shells = drawing(
  () => repeat(26, i => oval(10 + i * 15, 14 + ((i * 17) % 34), 7, 4, i % 3 ? '#4a3558' : '#fffdf6')),
  () => ({ x: 0, y: 0, width: 400, height: 60 }),
);

const husband = person('man', {
  hair: 'messy',
  wears: 'pyjamas',
  color: 'blue',
  pose: 'sit',
  mood: 'bored',
  slots: { shouji: phone },
});
const thrown = person('man', {
  hair: 'messy',
  wears: 'pyjamas',
  color: 'blue',
  mood: 'joy',
  slots: { shouji: phone },
  acts: { at_start2: { motion: 'argue', mood: 'angry' } },
});
const landed = person('man', {
  hair: 'messy',
  wears: 'pyjamas',
  color: 'blue',
  pose: 'sit',
  mood: 'joy',
  slots: { before_win: phone, after_win: { ...phone, icon: 'draw:phone', hidden } },
  acts: { at_win: { motion: 'still', mood: 'cry' } },
});
const wife = person('woman', {
  hair: 'ponytail',
  wears: 'blouseAndSkirt',
  color: 'navy',
  mood: 'worried',
  slots: {
    saoba: { icon: 'broom', at: 'handRight', size: 190, hidden },
    mabu: { icon: 'draw:rag', at: 'handRight', size: 90, hidden },
    cunzhe: { icon: 'closed-book', at: 'handRight', size: 90, hidden },
  },
  acts: {
    at_3: { motion: 'wipe', mood: 'happy', shows: ['saoba'] },
    at_4: { motion: 'happy', mood: 'smug', shows: ['cunzhe'] },
    at_5: { motion: 'wipe', mood: 'happy', shows: ['mabu'] },
    at_7: { motion: 'wipe', mood: 'happy', shows: ['mabu'] },
    at_8: { motion: 'wave', mood: 'joy' },
    at_9: { motion: 'idle', mood: 'worried' },
  },
});
const atHospital = person('woman', {
  hair: 'ponytail',
  wears: 'blouseAndSkirt',
  color: 'navy',
  mood: 'sick',
  slots: { danzi: { icon: 'receipt', at: 'handRight', size: 90 } },
  acts: { at_start2: { motion: 'idle', mood: 'shocked' }, animation2: { motion: 'leave', mood: 'angry' } },
});

const wedding = photoOf([
  person('bride', { hair: 'ponytail', mood: 'joy' }),
  person('groom', { hair: 'messy', mood: 'happy' }),
]);

/** Thin, with room for a thumb. */
const bottle = (x: number, y: number) =>
  area([84, 100], { at: [x, y] }, { ping: picture(drawProp('bottle', { color: 'green' }), { size: 44 }) });

export default story({
  id: 27852,
  name: '懒老公扔出窗',
  title: '帮老婆把家收拾干净',
  touchedInPart: ['USlide66'], // each half of the curtains has its own side
  levelType: '搞笑',
  view: { at: [0, -110], width: 740 },
  sounds: { once_1: { sound: 'drop' }, e2: { sound: 'boing' }, e3: { sound: 'bell' } },
  bubbles: {
    talkPhone: { at: [190, 115], who: 'kaichang_nan', tail: 'right', mood: 'angry' },
    talkNv: { at: [-90, -20], who: 'nv' },
    talkNan: { at: [-75, 265], who: 'who', mood: 'happy' },
    talkWc: { at: [325, 60], who: 'men', tail: 'right', voice: 'woman' },
  },
  lines: {
    wish_8: ['talkNv', '最占地方的那件，还在沙发上'],
    wish_3: ['talkNv', '一走路就咔嚓响，像踩了鸟食'],
    wish_7: ['talkNv', '窗户糊成这样，外面有谁都看不清'],
    wish_6: ['talkNv', '窗帘都快躺地上了，谁给它提提神'],
    wish_4: ['talkNv', '他老去摸那张结婚照，怪了'],
    start: ['talkPhone', '这手机真好玩，比你好玩'],
    start2: ['talkPhone', '看个感冒花八十，快回家干活去'],
    not_10: ['talkNv', '活还没干完，我先憋着'],
    not_5: ['talkNv', '这摊面汤，比他还赖着不走'],
    not_7: ['talkNv', '窗上这层灰，干布擦不动'],
    win: ['talkNan', '老婆开门，我手机没电了'],
    win2: ['talkWc', '有人'],
  },
  vain: {
    diban: {
      move3: ['talkNv', '扫把给我，你全扫沙发底下了'],
      move7: ['talkNv', '抹布给我，你越擦越大片'],
    },
    before_7: { chuang: { move7: ['talkNv', '抹布给我，你把太阳都擦没了'] } },
    moveWazi: ['talkNv', '这只别动，里面是我的私房钱'],
    moveNan: ['talkNv', '他一坐下就不动，窗外倒是挺宽敞'],
    USlide4: ['talkNv', '结婚照歪了，往上推推看'],
    before_6: { USlide6: ['talkNv', '窗帘掉了一半，往上提'], USlide66: ['talkNv', '窗帘掉了一半，往上提'] },
    cesuo: ['talkNv', '厕所是留给我的，别占'],
    sofa: { moveNv: ['talkNv', '我一坐沙发，他准喊我倒水'] },
    brought: ['talkNv', '放这儿，明天还得我收'],
  },
  steps: [
    {
      id: 1,
      tips: '拖动垃圾到垃圾桶*3',
      says: [
        ['talkNv', '他说这是装饰品'],
        ['talkNv', '放了半年，他天天说明天扔'],
        ['talkNv', '地板出来了，好久不见'],
      ],
    },
    { id: 2, tips: '拖动脏碗到洗碗池', says: ['talkNv', '八个碗粘成一个，洗着倒快'] },
    { id: 3, tips: '拖动扫把给美女', says: ['talkNv', '从沙发扫到门口，全是瓜子壳'] },
    { id: 4, tips: '上滑打开结婚照，|拖动存折给美女', says: ['talkNv', '他藏的存折，每一笔都是外卖'] },
    { id: 5, tips: '拖动清洁喷壶到地板，随后|拖动抹布给美女', says: ['talkNv', '原来这块不是地毯，是面汤'] },
    { id: 6, tips: '上滑窗帘修好窗帘', says: ['talkNv', '修好了，他还说破的通风'] },
    { id: 7, tips: '拖动清洁喷壶至窗户，随后|拖动抹布给美女', says: ['talkNv', '擦干净了，飞出去都没感觉'] },
    { id: 8, tips: '拖动丈夫到窗外', says: ['talkNan', '幸好是一楼，外面信号还真好'] },
    {
      id: 9,
      tips: '拖动啤酒瓶到垃圾桶*3',
      says: [
        ['talkNv', '空的'],
        ['talkNv', '也是空的'],
        ['talkNv', '这瓶里还住了只蚂蚁，请你搬家'],
      ],
    },
    { id: 10, tips: '拖动女人到厕所', says: ['talkWc', '忙了一天，终于能坐下了'] },
  ],
  game: {
    map2: group({ home: picture(backdrop('room')) }),
    scene: group({
      chuang: picture('window', { at: [-110, 165], size: 210 }),
      after_8: window(
        [158, 168],
        {
          garden: picture(backdrop('village'), { at: [0, 20], scale: 0.4 }),
          cushion: picture('airCushion', { at: [0, -75], size: 170 }),
          who: figure(landed, { at: [0, -100], scale: 0.4 }),
        },
        { at: [-110, 165], hidden },
      ),
      before_7: picture('stain', { at: [-110, 175], size: 150, opacity: 180 }),
      mo7: picture('bubbles', { at: [-110, 170], size: 150, hidden }),
      torn: picture(drawProp('curtains', { broken: 1 }), { at: [-110, 165], size: [290, 250] }),
      item6: picture(drawProp('curtains', { open: 1 }), { at: [-110, 165], size: [300, 250], hidden }),
      USlide6: area([80, 230], { at: [-225, 165] }),
      USlide66: area([80, 230], { at: [5, 165] }),
      move4: picture('icon:closed-book', { at: [135, 185], size: 90, hidden }, { zi: area([0, 0]) }),
      USlide4: picture(wedding, { at: [135, 185], size: 140, angle: 8 }),
      chizi: picture(drawProp('sink', { color: 'sky' }), { stands: [-300, -225], size: 130 }),
      cesuo: group(
        {
          men: picture('door', { stands: [0, -155], size: [150, 310] }),
          pai: picture('icon:water-closet', { at: [0, 60], size: 62 }),
        },
        { at: [305, -70], size: [150, 310] },
      ),
      sofa: picture('sofa', { stands: [110, -260], size: 230 }),
      moveNan: area([170, 260], { at: [110, -150] }, { nan: figure(husband, { at: [0, -125], scale: 0.62 }) }),
      diban: area([750, 230], { at: [0, -380] }),
      before_3: picture(shells, { at: [110, -325] }),
      stain5: picture('stain', { at: [165, -395], size: 190 }),
      mo5: picture('bubbles', { at: [165, -385], size: 150, hidden }),
      move2: picture('dishPile', { stands: [-215, -330], size: 90 }),
      move11: picture('rubbishBag', { stands: [-330, -445], size: 90 }),
      move12: picture('rubbish', { stands: [-235, -448], size: 96 }),
      move13: picture('carton', { stands: [55, -448], size: 90 }),
      moveWazi: picture('sock', { at: [-315, -275], size: 76 }),
      move91: bottle(215, -240),
      move92: bottle(38, -245),
      move93: bottle(255, -290),
      bin: picture('bin', { stands: [325, -448], size: 105 }),
      moveNv: area([160, 410], { at: [-90, -235] }, { nv: figure(wife, { at: [0, -205], scale: 0.78 }) }),
      list: onShelf({ move3: ['icon:broom', '扫把'], move5: ['sprayBottle', '清洁喷壶'], move7: ['rag', '抹布'] }),
    }),
    map1: group({
      hospital: picture(backdrop('hospital')),
      kaichang_nv: figure(atHospital, { at: [-170, -450], scale: 0.95 }),
      kaichang_nan: figure(thrown, { at: [170, -450], scale: 0.95 }),
    }),
  },
});
