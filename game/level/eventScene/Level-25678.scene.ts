// A father spends his last two notes on his car, and comes home with five when somebody buys it. What his family lacks then is no money.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, row, shelf } from '../../../workshop/kit/index.ts';
import { chapter, storey } from './chapters.scene.ts';
import { eventScene } from './eventScene.scene.ts';

const DRESSED = { shows: ['dress', 'beads'], hides: ['clothes'] } as const;
const AT_SCHOOL = { shows: ['school'], hides: ['clothes'] } as const;

const father = person('father', {
  mood: 'love',
  acts: {
    at_2: { motion: 'clap', mood: 'joy' },
    at_3: { motion: 'handsOnHips', mood: 'smug' },
    at_scene2: { motion: 'crossArms', mood: 'sad' },
  },
});
const atHome = person('father', {
  mood: 'happy',
  acts: { at_15: { motion: 'wipe', mood: 'happy' }, at_16: { motion: 'think', mood: 'worried' } },
});
const mother = person('mother', {
  wears: 'raggedDress',
  mood: 'worried',
  slots: { dress: { wear: 'evening', color: 'red', hidden: true }, beads: { look: 'necklace', hidden: true } },
  acts: {
    at_12: { motion: 'handsOnHips', mood: 'joy', ...DRESSED },
    at_15: { motion: 'happy', mood: 'love', ...DRESSED },
  },
});
const daughter = person('girl', {
  wears: 'raggedDress',
  mood: 'sad',
  slots: { school: { wear: 'school', hidden: true } },
  acts: {
    at_13: { motion: 'jump', mood: 'joy', ...AT_SCHOOL },
    at_16: { motion: 'point', mood: 'happy', ...AT_SCHOOL },
    at_win: { motion: 'jump', mood: 'joy', ...AT_SCHOOL },
  },
});

export default eventScene({
  id: 25678,
  name: '钱和时间给谁',
  title: '让一家人过上好日子',
  levelType: '动脑',
  view: { at: [0, 205], width: 750 },
  bubbles: {
    baba_talk: { at: [-135, 262], voice: 'man' },
    maijia_talk: { at: [15, 262], voice: 'man', mood: 'smug' },
    mama_talk: { at: [-265, -95], voice: 'woman' },
    nver_talk: { at: [-135, -165], voice: 'girl' },
    jia_talk: { at: [-10, -80], voice: 'man' },
  },
  lines: {
    start: ['baba_talk', '就剩两张钱了，先给宝贝花'],
    carFirst: ['mama_talk', '他的钱只认那辆车，先随他吧'],
    scene2: ['maijia_talk', '这车我要了，给你五张'],
    scene2_2: ['baba_talk', '宝贝走了，钱拿回家吧'],
    scene3: ['baba_talk', '车没了，周末突然好长'],
    win: ['nver_talk', '爸，咱家啥时候买辆车呀'],
  },
  steps: [
    ...chapter(1, [
      { id: 2, tips: '拖动钱给汽车', says: ['baba_talk', '宝贝穿金的，我都不敢坐了'] },
      { id: 3, tips: '再拖动钱给汽车', says: ['baba_talk', '再戴朵花，今晚就能出嫁'] },
    ]),
    ...chapter(2, [
      { id: 10, tips: '拖动钱到破墙', says: ['mama_talk', '墙补好了，隔壁聊天听不见了'] },
      { id: 11, tips: '拖动钱到炉灶', says: ['mama_talk', '灶换了，菜难吃就没借口了'] },
      { id: 12, tips: '拖动钱给妈妈', says: ['mama_talk', '穿这么好看，谁去倒垃圾'] },
      { id: 13, tips: '拖动钱给女儿', says: ['nver_talk', '新校服呀，作业能退吗'] },
      { id: 14, tips: '拖动钱到地上的坑', says: ['nver_talk', '我的坑呢，我还养了青蛙'] },
    ]),
    ...chapter(3, [
      { id: 15, tips: '拖动闹钟给妈妈', says: ['mama_talk', '你擦地，我坐着，这才叫陪伴'] },
      { id: 16, tips: '拖动闹钟给女儿', says: ['jia_talk', '这题我会，就是答案不对'] },
    ]),
  ],
  vain: {
    baba: ['baba_talk', '别管我，我不用花钱'],
    che: ['baba_talk', '轻点摸，它昨天刚洗的澡'],
    mama: { gold: 'carFirst', else: ['mama_talk', '别看我，看看这个家'] },
    nver: { gold: 'carFirst', else: ['nver_talk', '爸爸上次抱我，还是怕我刮到车'] },
    before_14: ['nver_talk', '坑里住着我的青蛙，别踩'],
    before_11: ['mama_talk', '这锅年纪大，烧水得排队'],
    qiang: ['mama_talk', '墙上有洞，也算带阳台'],
    jia: ['jia_talk', '我在家呀，不用找了'],
    after_11: ['mama_talk', '新灶，第一顿先煮泡面'],
    after_14: ['nver_talk', '桌子真平，就是没青蛙'],
    web: ['mama_talk', '别碰，这家就它有新衣服'],
  },
  game: {
    garage: storey(backdrop('garage'), [-10, 830], 120),
    before_scene3: group({ baba: figure(father, { at: [-245, 25], scale: 0.64 }) }),
    che: area([400, 250], { at: [130, 130] }),
    before_2: picture(drawProp('car', { color: 'grey', dirty: 1 }), { stands: [130, 30], size: 400 }),
    after_2: group(
      {
        before_scene2_2: group({
          after_scene2: figure(person('boss', { mood: 'joy' }), { at: [-75, 30], scale: 0.6, hidden: true }),
          car: picture(drawProp('car', { color: 'gold', shiny: 1 }), { stands: [130, 30], size: 400 }),
          after_3: picture('icon:hibiscus', { at: [190, 232], size: 110, hidden: true }),
        }),
      },
      { hidden: true },
    ),
    before_10: group({
      room: storey(backdrop('room', 'night'), [-500, -20], 170),
      web: picture('icon:spider-web', { at: [-60, -75], size: 100, opacity: 150 }),
      hole: picture('icon:hole', { at: [170, -130], size: [150, 110] }),
      draught: picture('icon:dashing-away', { at: [90, -150], size: 84 }),
    }),
    after_10: group({ livingRoom: storey(backdrop('livingRoom'), [-500, -20], 170) }, { hidden: true }),
    before_11: picture('cauldron', { stands: [280, -420], size: 130 }),
    after_11: picture('oven', { stands: [285, -420], size: 150, hidden: true }),
    before_14: picture('icon:hole', { at: [120, -415], size: 150 }),
    after_14: picture('schoolDesk', { stands: [125, -440], size: 170, hidden: true }),
    mama: figure(mother, { at: [-290, -430], scale: 0.6 }),
    nver: figure(daughter, { at: [-165, -440], scale: 0.62 }),
    qiang: area([330, 150], { at: [150, -130] }),
    shelf,
    gold: row({ what: 'banknotes', count: 2, size: 130 }, 'gold'),
    after_scene2_2: group(
      {
        bills: row({ what: 'banknotes', count: 5, size: 130 }, 'money'),
      },
      { hidden: true },
    ),
    after_scene3: group(
      {
        jia: figure(atHome, { at: [-20, -430], scale: 0.6 }),
        clocks: row({ what: 'icon:alarm-clock', count: 2, size: 120 }, 'time'),
      },
      { hidden: true },
    ),
  },
});
