// A heap of little girls at the door, and an aunt who has the day off. Each one
// that is busy costs her something; they are so quiet that their mother goes back to the pool.

import { animal, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  figure,
  fullLength,
  group,
  headOf,
  onShelf,
  picture,
  seatIn,
  story,
  window,
} from '../../../workshop/kit/index.ts';

const hidden = true;
const BED = [-185, -200] as const;

/** They wear these in turn, and whoever is carried off wears hers there as well. */
const dresses = {
  pink: { wear: 'sundress', color: 'pink' },
  yellow: { wear: 'sundress', color: 'yellow', hidden },
  sky: { wear: 'sundress', color: 'sky', hidden },
  green: { wear: 'sundress', color: 'green', hidden },
} as const;
const COLOURS = ['pink', 'yellow', 'sky', 'green'] as const;

const sister = (act: Parameters<typeof person>[1] = {}) =>
  person('girl', {
    wears: 'nothing',
    shoes: 'sneakers',
    shoeColor: 'red',
    ...act,
    slots: { ...dresses, ...act.slots },
  } as {
    slots: typeof dresses;
  });

const aunt = person('woman', {
  hair: 'tangled',
  wears: 'pyjamas',
  color: 'white',
  pose: 'bed',
  mood: 'sleepy',
  slots: { huzi: { icon: 'tiger-face', at: 'face', size: 170, dy: -14, z: 95, hidden } },
  acts: {
    animation: { motion: 'still', mood: 'shocked' },
    at_1: { motion: 'still', mood: 'sleepy' },
    at_5: { motion: 'still', mood: 'sleepy' },
    at_10: { motion: 'still', mood: 'bored' },
    at_win: { motion: 'still', mood: 'dizzy' },
    at_win2: { motion: 'still', mood: 'dizzy' },
    at_win3: { motion: 'still', mood: 'shocked' },
  },
});
const mother = person('mother', {
  color: 'red',
  mood: 'happy',
  slots: { buoy: { icon: 'ring-buoy', at: 'chest', size: 190, dy: 70, z: 90 } },
  acts: { animation: { motion: 'wave', mood: 'joy' } },
});

/** All who wait behind the first one; the last of them comes next. */
const heap = Object.fromEntries(
  Array.from({ length: 10 }, (_, i) => [
    `wa${i + 1}`,
    picture(fullLength(person('girl', { color: COLOURS[(10 - i) % COLOURS.length]!, mood: 'joy' })), {
      at: [-90 + (i % 4) * 60 + (i > 3 ? 15 : 0), 95 + Math.floor(i / 4) * 55],
      size: 105,
    }),
  ]).reverse(),
);

export default story({
  id: 25270,
  name: '帮姐姐带娃',
  title: '帮姐姐带娃',
  levelType: '搞笑',
  view: { at: [0, -75], width: 740 },
  sounds: { e1: { sound: 'swipe' }, e2: { sound: 'dog' }, e3: { sound: 'cat' }, e4: { sound: 'drop' } },
  bubbles: {
    talkYi: { at: [-250, 50], who: 'xiaoyi' },
    talkWa: { at: [90, -70], who: 'nvhai', mood: 'happy' },
    talkDoctor: { at: [30, -190], who: ['yisheng', 'bingren'], mood: 'happy' },
    talkPainter: { at: [-310, 35], who: 'after_10', mood: 'happy' },
    talkBan: { at: [125, -25], who: 'after_3', mood: 'happy' },
    nodeTalk: { at: [265, 110], who: ['before_start2', 'after_win'], tail: 'right', mood: 'happy' },
  },
  lines: {
    wish_1: ['talkWa', '我要躺着听公主的事'],
    wish_2: ['talkYi', '狗子也想打扮，最下面那格好香'],
    wish_3: ['talkYi', '老板等我三页字，我就想睡三页'],
    wish_4: ['talkWa', '我要骑个不吃草，也不喊累的'],
    wish_5: ['talkYi', '好吵，谁来给我挡一挡'],
    wish_6: ['talkWa', '窗外有人叽叽叫，我要跟它玩'],
    wish_7: ['talkWa', '我会看病，她会生病'],
    wish_8: ['talkWa', '有没有不会睡着的小姨'],
    wish_9: ['talkYi', '被子里毛茸茸的，不是我的脚'],
    wish_10: ['talkWa', '小姨睡着了，脸上好空呀'],
    start: ['nodeTalk', '我去趟超市，咦，我泳衣呢'],
    start2: ['talkWa', '小姨，妈妈说你今天有空'],
    start3: ['talkYi', '我就请了半天假，来了十一个'],
    next: ['talkDoctor', '下一位，哪里不舒服'],
    price: ['talkDoctor', '挂号两块，娃娃半价'],
    alone: ['talkDoctor', '我娃娃烧得厉害，大夫呢'],
    win: ['nodeTalk', '这么乖呀，那我再游两圈'],
    win2: ['talkYi', '姐，我明天还得上班呢'],
    win3: ['talkBan', '不用去了，老板说留下我'],
  },
  vain: {
    nvhai: {
      move1: ['talkWa', '我不认字，要躺着听'],
      move2: ['talkWa', '狗子在那头，我够不着'],
      brought: ['talkWa', '这个没意思，换一个'],
    },
    gou: {
      move2: ['talkYi', '它自己抹不了，得让娃来抹'],
      move8: ['talkYi', '它一打电话，就只会喂喂汪'],
      move7: ['talkYi', '它没病，它就是胖'],
      else: ['talkYi', '狗也要放假的'],
    },
    xiaoyi: {
      move1: ['talkYi', '念给谁听，我边上又没娃'],
      move7: ['talkYi', '不用听，我的心已经碎了'],
      move10: ['talkYi', '我不会画，她们手正痒呢'],
      moveGirl: ['talkYi', '我这头满了，往边上放'],
      brought: ['talkYi', '别给我，给她们'],
    },
    area1: { move1: ['talkYi', '放床上没用，得我来念'] },
    before_3: { area3: { moveGirl: ['talkYi', '电脑还黑着，她玩啥'] } },
    brought: ['talkYi', '放那儿她能玩三秒'],
  },
  // Whoever gets something goes off with it, and the next one has free hands.
  steps: [
    { id: 1, tips: '拖动一个小女孩到小姨床上，|然后童话书给小姨', says: ['talkYi', '从前有个公主，她睡着了，我也是'] },
    {
      id: 2,
      tips: '拖动小女孩到狗的位置，下滑最下层柜子，然后|拖动化妆品给小女孩',
      says: ['talkYi', '狗子照完镜子，不认识我了'],
    },
    { id: 3, tips: '点击打开电脑，|拖动小女孩到椅子上', says: ['talkYi', '她在帮我上班，打字比我快'] },
    { id: 4, tips: '拖动小女孩到木马', says: ['talkYi', '骑吧，别骑到楼下去'] },
    { id: 5, tips: '拖动积木给小女孩', gone: true, says: ['talkYi', '墙砌这儿好，谁也叫不醒我'] },
    { id: 6, tips: '右滑窗帘，然后|拖动小鸟给小女孩', gone: true, says: ['talkYi', '鸟在她头上安家了，不收房租'] },
    {
      id: 7,
      tips: '拖动听诊器给其中一个小女孩，然后|拖动破旧的布娃娃给另一个小女孩',
      gone: true,
    },
    { id: 8, tips: '拖动手机给小女孩', gone: true, says: ['talkYi', '手机最好使，别告诉我姐'] },
    { id: 9, tips: '上划被子，看到一个猫咪，|拖动一个小女孩给猫咪', says: ['talkYi', '猫说它也请了半天假'] },
    { id: 10, tips: '拖动画笔给小女孩', gone: true, says: ['talkPainter', '小姨你睡，醒来就是大老虎'] },
  ],
  game: {
    room: picture(backdrop('room'), { tint: '#fff3c9' }),
    scene: group({
      glass: picture('window', { at: [60, 200], size: 170 }),
      move6: picture('icon:bird', { at: [60, 180], size: 84, hidden }),
      RSlide6: picture('curtains', { at: [60, 195], size: [220, 210] }),
      men: picture('door', { stands: [300, -215], size: 140 }),
      desk: picture('desk', { stands: [125, -215], size: 190 }),
      screen: picture(drawProp('computer', { on: 1 }), { stands: [125, -100], size: 110, hidden }),
      click3: picture('computer', { stands: [125, -100], size: 110 }),
      area3: area([170, 290], { at: [125, -120] }, { chair: picture('officeChair', { at: [0, -90], size: 90 }) }),
      after_3: figure(sister({ view: 'back', acts: { animation: 'wipe' } }), {
        at: [125, -275],
        scale: 0.42,
        hidden,
      }),
      bedBack: picture(drawProp('bed', { part: 'back' }), { stands: [BED[0], BED[1] - 11], scale: 1.1 }),
      lying: window(
        [340, 330],
        { xiaoyi: figure(aunt, seatIn('bed', [0, -165], aunt, 1.1)) },
        { at: [BED[0], BED[1] + 165] },
      ),
      after_1: picture(headOf(person('girl', { mood: 'asleep' })), { at: [-125, -55], size: 90, hidden }),
      bedFront: picture(drawProp('bed', { part: 'front' }), { stands: [BED[0], BED[1] - 11], scale: 1.1 }),
      shu: picture('icon:open-book', { at: [-262, -104], size: 84, hidden }),
      area1: area([190, 130], { at: [-110, -60] }),
      area9: area([150, 100], { at: [-110, -140] }, { mao: picture('icon:cat', { size: 92, hidden }) }),
      weiba: picture('icon:cat-face', { at: [-75, -112], size: 70 }),
      RSlide9: picture(drawProp('quilt', { folded: 1, color: 'yellow' }), { at: [-110, -150], size: 140 }),
      after_9: figure(sister({ pose: 'kneel', mood: 'happy', acts: { animation: 'clap' } }), {
        at: [-30, -190],
        scale: 0.42,
        hidden,
      }),
      area2: area(
        [150, 170],
        { at: [-300, -355] },
        {
          gou: figure(animal('dog', { mood: 'happy', acts: { animation: 'idle' } }), { at: [0, -85], scale: 0.46 }),
          after_2: picture('icon:ribbon', { at: [0, 78], size: 60, hidden }),
        },
      ),
      area22: area(
        [110, 150],
        { at: [-200, -355] },
        {
          girl2: figure(sister({ mood: 'happy', acts: { animation: 'wipe' } }), {
            at: [0, -85],
            scale: 0.42,
            hidden,
          }),
        },
      ),
      cabinet: picture('drawers', { stands: [325, -300], size: 92 }),
      move2: picture('makeup', { at: [322, -188], size: 94, hidden }),
      DSlide2: area([100, 90], { at: [325, -265] }, { drawer: picture('drawer', { size: 84 }) }),
      area4: area([130, 140], { at: [-60, -390] }, { horse: picture('icon:carousel-horse', { size: 120 }) }),
      after_4: figure(sister({ pose: 'sit', mood: 'joy', acts: { animation: 'hop' } }), {
        at: [-62, -425],
        scale: 0.42,
        hidden,
      }),
      after_5: group(
        {
          girl5: picture(headOf(person('girl', { mood: 'joy' })), { at: [-215, -165], size: 80 }),
          ...Object.fromEntries(
            [0, 1, 2, 3, 4].map(i => [`brick${i}`, picture('blocks', { at: [-330 + i * 66, -225], size: 84 })]),
          ),
        },
        { hidden },
      ),
      after_6: group(
        {
          girl6: figure(sister({ mood: 'joy', acts: { animation: 'clap' } }), { at: [225, -275], scale: 0.42 }),
          bird6: picture('icon:bird', { at: [225, -95], size: 56 }),
        },
        { hidden },
      ),
      mama: group({
        before_start2: figure(mother, { at: [290, -300], scale: 0.8 }),
        after_win: figure(mother, { at: [290, -300], scale: 0.8, hidden }),
      }),
      after_8: figure(sister({ mood: 'bored', acts: { animation: 'phone' } }), {
        at: [22, -285],
        scale: 0.42,
        hidden,
      }),
      yisheng: figure(
        sister({ mood: 'smug', slots: { tingzhen: { look: 'stethoscope' } }, acts: { animation: 'talk' } }),
        { at: [25, -440], scale: 0.42, hidden },
      ),
      bingren: figure(
        sister({
          mood: 'sick',
          slots: { wawa: { icon: 'draw:ragDoll', at: 'handRight', size: 120 } },
          acts: { animation: 'idle' },
        }),
        { at: [300, -445], scale: 0.42, hidden },
      ),
      after_10: figure(
        sister({
          mood: 'joy',
          slots: { bi: { icon: 'paintbrush', at: 'handRight', size: 110 } },
          acts: { animation: 'wipe' },
        }),
        { at: [-320, -215], scale: 0.42, hidden },
      ),
      babyList: group(heap, { at: [165, -400] }),
      moveGirl: area(
        [130, 220],
        { at: [165, -345] },
        { nvhai: figure(sister({ mood: 'joy', acts: { animation: 'jump' } }), { at: [0, -100], scale: 0.55 }) },
      ),
      list: onShelf({
        move1: ['icon:open-book', '童话书'],
        move5: ['blocks', '积木'],
        move7: ['icon:stethoscope', '听诊器'],
        move77: ['ragDoll', '布娃娃'],
        move8: ['phone', '手机'],
        move10: ['icon:paintbrush', '画笔'],
      }),
    }),
  },
});
