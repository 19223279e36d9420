// She has two suitors. One wants sincerity, and leaves when he has it; the other one only lacked ambition.

import { drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  button,
  collage,
  component,
  figure,
  group,
  picture,
  portrait,
  row,
  touched,
} from '../../../workshop/kit/index.ts';
import { areaDragScene } from './areaDrag.scene.ts';

const GROUND = -430;
const [LEFT, RIGHT] = [-200, 200];

const girl = person('woman', {
  wears: 'sundress',
  mood: 'shy',
  acts: {
    animation2: { motion: 'cry', mood: 'cry' },
    animation3: { motion: 'happy', mood: 'love' },
    animation4: { motion: 'think', mood: 'worried' },
  },
});
const rich = person('clerk', {
  hair: 'slick',
  hairColor: 'blonde',
  color: 'purple',
  mood: 'smug',
  slots: {
    glasses: { look: 'sunglasses' },
    ring: { icon: 'ring', at: 'handRight', size: 80, hidden: true },
  },
  acts: {
    animation1: { motion: 'give', mood: 'wink', shows: ['ring'] },
    animation2: { motion: 'no', mood: 'disgusted', hides: ['ring'] },
    animation3: { motion: 'crossArms', mood: 'bored', hides: ['ring'] },
    animation4: { motion: 'wave', mood: 'joy', hides: ['ring'] },
    animation5: { motion: 'bow', mood: 'worried', hides: ['glasses', 'ring'] },
  },
});
const poor = person('man', {
  wears: 'casual',
  color: 'sky',
  mood: 'happy',
  slots: {
    courier: { wear: 'overalls', color: 'orange', hidden: true },
    helmet: { look: 'builderHat', hidden: true },
    box: { icon: 'takeout-box', at: 'handRight', size: 100, hidden: true },
    suit: { wear: 'suit', color: 'navy', hidden: true },
    leather: { shoes: 'loafers', color: 'black', hidden: true },
  },
  acts: {
    animation2: { motion: 'run', mood: 'joy', shows: ['courier', 'helmet', 'box'], hides: ['clothes'] },
    animation3: {
      motion: 'handsOnHips',
      mood: 'smug',
      shows: ['suit', 'leather'],
      hides: ['clothes', 'shoes', 'courier', 'helmet', 'box'],
    },
    animation4: {
      motion: 'thumbsUp',
      mood: 'joy',
      shows: ['suit', 'leather'],
      hides: ['clothes', 'shoes', 'courier', 'helmet', 'box'],
    },
  },
});
const husband = person('man', {
  wears: 'casual',
  color: 'sky',
  mood: 'love',
  acts: {
    animation2: { motion: 'give', mood: 'happy' },
    animation3: { motion: 'drink', mood: 'happy' },
    animation4: { motion: 'think', mood: 'worried' },
    animation5: { motion: 'hugSelf', mood: 'hungry' },
  },
});
const heiress = person('beauty', {
  color: 'gold',
  hairColor: 'red',
  mood: 'smug',
  slots: {
    sign: { icon: 'p-button', at: 'handLeft', size: 90 },
    second: { icon: 'p-button', at: 'handRight', size: 90 },
  },
});
const mother = person('oldWoman', { mood: 'disgusted', color: 'wine', slots: { necklace: { look: 'necklace' } } });
/** Of the two, on their day. */
const WEDDING = collage(
  [drawProp('photo', { people: [] }), 0, 0, 150],
  [portrait(girl, '#a9dcf2'), -29, 12, 72],
  [portrait(husband, '#a9dcf2'), 29, 7, 72],
);
/** A bowl that nobody has rinsed. */
const SUDS = collage([drawProp('bowl', { color: '#f8312f' }), 0, 0, 110], ['bubbles', -6, 34, 80]);
/** Everybody is about as tall, and takes things from head to foot. */
const onto = (x: number) => [230, 500, { at: [x, GROUND + 250], hidden: true }] as const;
const toRich = { tips: '拖动真心给富二代', area: onto(RIGHT) };
const toPoor = { tips: '拖动上进心给穷小子', area: onto(LEFT) };
const tooLate = { tips: '重新开始，点击“选富二代”', area: onto(RIGHT) };

export default areaDragScene({
  id: 25693,
  name: '穷小子和富二代',
  title: '帮女孩嫁对人',
  closes: '18',
  levelType: '动脑',
  view: { at: [0, -55], width: 720 },
  TimerNum: 180,
  loses: { at: 1, tells: 'last' },
  bubbles: {
    talk1: { at: [LEFT, GROUND + 520], who: ['poor1', 'nanzhu'] },
    talk2: { at: [RIGHT, GROUND + 520], who: ['rich1', 'rich4', 'cj2', 'cj3'], tail: 'right' },
    talk3: { at: [40, GROUND + 500], who: 'new_4' },
    talk4: { at: [-330, -210], who: 'zixingche', voice: 'man' },
    talk5: { at: [RIGHT, GROUND + 520], who: 'nvzhuren', tail: 'right' },
    talk6: { at: [-140, GROUND + 500], who: ['pa_5', 'nvzhuren', 'wife'] },
  },
  vain: {
    nvzhuren: { gold: 'heart', brought: ['talk5', '我不缺上进心，我缺老公'] },
    pa_5: 'heart',
    wife: 'heart',
    zixingche: { gold: 'chain' },
    jiufangzi: { gold: 'chain' },
    new_4: { gold: ['talk3', '才一颗，还不够一两'] },
    new_5: { gold: ['talk2', '她家不收真心，只收车位'] },
  },
  lines: {
    start: ['talk2', '嫁给我，我家停车位比你家大'],
    17: ['talk1', '嫁给我，天天吃面，上进心明天再说'],
    10: ['talk2', '董事长好，我来面试司机'],
    18: ['talk1', '会开车就行，停车费自理'],
    pull: ['talk4', '拉我一下，我链条掉了'],
    house: ['talk1', '再往右拉一下，房子卡住了'],
    chain: ['talk4', '真心修不了车，我缺根链条'],
    heart: ['talk6', '真心是要送人的，我自己有'],
  },
  spots: [
    { id: 1, tips: '点击“选富二代”' },
    { id: 2, ...toRich, says: ['talk2', '真心我收下了，下个月订婚'] },
    { id: 3, ...toRich, says: ['talk2', '真心挺好，就是不能刷卡'] },
    { id: 4, ...toRich, says: ['talk3', '真心论斤卖，也不够停车费'] },
    {
      id: 5,
      ...toRich,
      says: [
        ['talk2', '她家陪嫁两个车位，再见'],
        ['talk4', '叮铃铃，往左边看呀'],
      ],
    },
    { id: 6, tips: '右滑屏幕，拉出左边的自行车', says: ['talk1', '别送真心了，我就缺点上进心'] },
    { id: 7, ...toPoor, says: ['talk1', '我去送外卖，一天八十单'] },
    { id: 8, ...toPoor, says: ['talk1', '我开了家店，员工是自行车'] },
    {
      id: 9,
      ...toPoor,
      says: [
        ['talk1', '公司上市了，自行车升了副总'],
        ['talk1', '新房太大，还卡在左边'],
      ],
    },
    { id: 10, tips: '右滑屏幕，拉出左边的新房' },
    { id: 11, area: onto(RIGHT), says: ['talk2', '你的真心真好用，我转送她了'] },
    { id: 12, ...tooLate, says: ['talk2', '结婚照拍好了，相框懒得挂'] },
    { id: 13, ...tooLate, says: ['talk2', '今晚吃面，你煮，我负责爱你'] },
    { id: 14, ...tooLate, says: ['talk2', '碗别洗了，泡泡就是一碗汤'] },
    { id: 15, ...tooLate, says: ['talk2', '今晚喝水吧，我懒得下楼买菜'] },
    { id: 16, ...tooLate, says: ['talk2', '老婆，真心管够，就是不管饱'] },
  ],
  tray: { what: 'icon:red-heart', count: 6, size: 120, word: '真心' },
  onShelf: { shangjinxin_2: row({ what: 'icon:fire', count: 3, size: 130, word: '上进心' }, 'shang') },
  body: {
    street: picture(backdrop('park')),
    scene1: group({
      car: picture('car', { stands: [300, GROUND + 40], size: 330 }),
      bike: picture('icon:bicycle', { stands: [-290, GROUND + 30], size: 210 }),
      poor1: figure(poor, { at: [-220, GROUND], scale: 0.9 }),
      rich1: figure(rich, { at: [220, GROUND], scale: 0.9 }),
      girl1: figure(girl, { at: [0, GROUND - 30], scale: 0.82 }),
      anniu1: button(
        '选穷小子',
        [270, 100],
        { at: [-190, -560] },
        { kind: 'secondary', parts: { click: area([0, 0]) } },
      ),
      anniu2: button('选富二代', [270, 100], { at: [190, -560] }, { parts: { click: area([0, 0]) } }),
    }),
    scene2: group(
      {
        jiufangzi: picture('icon:derelict-house', { at: [-476, -190], size: 380 }),
        shop: picture('icon:convenience-store', { at: [-100, -200], size: 360, hidden: true }),
        xinfangzi: picture('icon:castle', { at: [-560, -80], size: 560, hidden: true }),
        new_4: figure(mother, { at: [30, GROUND + 20], scale: 0.84, hidden: true }),
        che: picture('car', { stands: [290, GROUND + 60], size: 330 }),
        new_5: figure(heiress, { at: [45, GROUND + 10], scale: 0.86, hidden: true }),
        cj3: figure(rich, { at: [RIGHT, GROUND], scale: 0.9 }),
        pa_5: figure(girl, { at: [-130, GROUND], scale: 0.86, starts: 'animation3' }),
        nvzhuren: figure(girl, { at: [-130, GROUND], scale: 0.86, starts: 'animation2', hidden: true }),
        nanzhu: figure(poor, { at: [LEFT - 376, GROUND], scale: 0.9 }),
        zixingche: picture(
          'icon:bicycle',
          { stands: [-400, GROUND - 20], size: 200 },
          { lingdai: picture('icon:necktie', { at: [-48, 6], size: 84, hidden: true }) },
        ),
        huadong: touched([750, 830], { at: [0, -40], hidden: true }),
      },
      { hidden: true },
    ),
    scene3: group(
      {
        room: picture(backdrop('room')),
        jiehunzhao: picture(WEDDING, { at: [0, 0], size: 150, hidden: true }),
        wife: figure(girl, { at: [LEFT, GROUND], scale: 0.88 }),
        cj2: figure(husband, { at: [RIGHT, GROUND], scale: 0.9 }),
        table: picture('roundTable', { stands: [0, GROUND - 10], size: 220 }),
        new_13: picture('icon:steaming-bowl', { stands: [0, GROUND + 88], size: 110, hidden: true }),
        new_14: picture(SUDS, { stands: [0, GROUND + 88], size: 110, hidden: true }),
        new_15: picture('glassOfWater', { stands: [0, GROUND + 88], size: 90, hidden: true }),
      },
      { hidden: true },
    ),
    scene4: group(
      {
        night: picture(backdrop('street', 'night')),
        heiress4: figure(heiress, { at: [-60, GROUND], scale: 0.88 }),
        given: picture('icon:red-heart', {
          at: [-60, GROUND + 260],
          size: 110,
          has: [component('NodeAnimation', { motion: 'beat', seconds: 1 })],
        }),
        rich4: figure(rich, { at: [RIGHT, GROUND], scale: 0.9, starts: 'animation4' }),
        girl4: figure(girl, { at: [-270, GROUND - 30], scale: 0.84, starts: 'animation2' }),
      },
      { hidden: true },
    ),
  },
});
