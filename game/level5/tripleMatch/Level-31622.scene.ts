// A shop gives away whatever comes in threes. A mother and her boy have nothing at home, and a large sack.
// One of the cushions on the shelf has ears. The three shopkeepers look the same, and in the end they are all that is left on the shelf.

import { flip, line, oval, pair, path, shape } from '../../../art/draw.ts';
import { drawing, drawProp, drawUi, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture, standee, window } from '../../../workshop/kit/index.ts';
import { shelfScene } from './tripleMatch.scene.ts';

const mother = person('poorGirl', {
  mood: 'worried',
  slots: { mamayifu: { wear: 'modern', color: 'blue', hidden: true } },
  acts: {
    pleased: { motion: 'idle', mood: 'happy' },
    glad: { motion: 'happy', mood: 'joy' },
    stunned: { motion: 'still', mood: 'shocked' },
  },
});
const boy = person('boy', {
  wears: 'rags',
  mood: 'hungry',
  slots: {
    xiaohaiyifu: { wear: 'casual', color: 'green', hidden: true },
    exian: { icon: 'draw:dizzy', at: 'head', size: 130, dy: -20 },
  },
  acts: { shout: { motion: 'shout', mood: 'joy' }, glad: { motion: 'happy', mood: 'joy' } },
});
const boss = person('boss', {
  slots: { horn: { icon: 'loudspeaker', at: 'handRight', size: 120 } },
  acts: {
    animation2: { motion: 'shout', mood: 'happy' },
    animation3: { motion: 'shake', mood: 'shocked', seconds: 1 },
    animation4: { motion: 'faint', mood: 'dizzy', hides: ['horn'] },
    laughs: { motion: 'laugh', mood: 'joy', hides: ['horn'] },
  },
});

const floats = component('NodeAnimation', { size: 12, seconds: 0.5 });

const arrow = drawing(() =>
  path('M34 -11H-2V-28L-34 0L-2 28V11H34Z', '#ffffff', 'stroke="#4a3558" stroke-width="8" stroke-linejoin="round"'),
);
const stuffed =
  shape('-78,-34,0.3 -66,-66 0,-74 66,-66 78,-34,0.3 66,-4 0,2 -66,-4', '#f39a3a') +
  [-34, 0, 34].map(x => line(`${x - 4},-68 ${x + 3},-56 ${x - 2},-44`, '#b8601c', 9)).join('');
const corner = (outline: string) => pair(side => shape(flip(outline, side), '#e08626'));
const cushion = drawing(() => corner('46,-66,0 84,-86,0 74,-44,0') + corner('46,-6,0 84,12,0 74,-28,0') + stuffed);
/** Rolled up it passes for one of them, but for its face and its tail. */
const sleeper = drawing(
  () =>
    shape('-74,-44,0 -78,-86,0 -44,-66,0', '#e08626') +
    shape('-30,-66,0 -4,-86,0 2,-62,0', '#e08626') +
    stuffed +
    line('74,-20 44,-5 8,-8 -4,-16', '#e08626', 12) +
    line('-58,-36 -50,-30 -42,-36', '#8a4a1c', 4) +
    line('-24,-36 -16,-30 -8,-36', '#8a4a1c', 4) +
    oval(-33, -25, 4, 3, '#8a4a1c'),
);
const umbrella = (x: number, y: number) => picture('icon:umbrella', { at: [x, y], size: 120 });

export default shelfScene({
  id: 31622,
  name: '货架清仓啦',
  title: '凑齐三个一样的',
  levelType: '动脑',
  view: {
    at: [0, -165],
    width: 750,
    of: {
      shop: picture(backdrop('shop')),
      boss: figure(boss, { at: [20, -430], scale: 0.8 }),
      mother: figure(mother, { at: [-225, -430], scale: 0.8 }),
      boy: figure(boy, { at: [235, -370], scale: 0.8 }),
    },
  },
  sounds: { '15': { sound: 'fight' } },
  bubbles: {
    role1_talk_kc: { at: [-235, -125], who: 'poorMother' },
    role2_talk_kc: { at: [110, 80], who: 'kaichang', mood: 'happy' },
    role3_talk_kc: { at: [225, -230], who: 'poorBoy', tail: 'right' },
    role1_talk: { at: [60, 258], who: 'mainRole' },
    shelf_talk: { at: [0, -620], who: '', voice: 'man', mood: 'sad' },
    guest_talk: { at: [-200, 258], who: 'guest2', mood: 'happy' },
  },
  lines: {
    start: ['role1_talk_kc', '咱家啥都没有，老鼠都饿瘦了'],
    start2: ['role2_talk_kc', '清仓啦，三个一样的白送'],
    start3: ['role3_talk_kc', '妈，快把麻袋拿来'],
    empty: ['role1_talk', '货架空了，咱家终于满了'],
    empty2: ['shelf_talk', '货没了，我们仨可咋办'],
    boss: ['guest_talk', '三个一样的，白送'],
    win: ['role1_talk', '白送的，能退吗'],
    mixed: ['role1_talk', '不像一套，有一个在打呼噜'],
    lose: ['role1_talk', '堵死了，一件都拿不动了'],
  },
  tip: {
    box: picture(drawUi('card', 320, 200), { at: [-90, 20] }, { one: umbrella(-75, 0), two: umbrella(60, 0) }),
    three: umbrella(185, 20),
    arrow: picture(arrow, { at: [88, 20], size: 80 }),
    hand: picture('icon:backhand-index-pointing-up', { at: [205, -75], size: 110 }),
  },
  tips: '拖动三个一样的到同一格',
  helps: true,
  board: {
    map: { x: 3, y: 3 },
    typeTotal: 12,
    blockTotal: 12,
    emptyBoxTotal: 0,
    pairedTotal: 1,
    blankBoxConfig: '[2,2]',
  },
  wares: {
    3: ['curtains', ['role1_talk', '窗帘一拉，外头站仨老板']],
    5: ['floorLamp', ['role1_talk', '灯一开，原来墙是粉的']],
    7: [drawProp('television', { on: 1 }), ['role1_talk', '电视有了，电费下个月再说']],
    9: [sleeper, ['role1_talk', '枕头站起来，把老鼠吓跑了']],
    12: ['plant', ['role1_talk', '这花比你爸还能喝']],
    18: ['icon:umbrella', ['role1_talk', '屋顶不用修了，撑着就行']],
    21: ['carpet', ['role1_talk', '地毯一铺，地就不裂了']],
    26: ['icon:dress', ['role1_talk', '这裙子真好看，吊牌先别剪']],
    28: [cushion, ['role1_talk', '终于不用枕着土豆睡了']],
    30: ['icon:t-shirt', ['role1_talk', '买大一号，能穿到上大学']],
    38: ['sofa', ['role1_talk', '纸箱卖了两毛，咱家有存款了']],
    41: ['roastChicken', ['role1_talk', '慢点吃，饱了才有力气搬']],
  },
  opening: {
    shop: picture(backdrop('shop')),
    kaichang: figure(boss, { at: [110, -330], scale: 0.8 }),
    bg2: picture('fightCloud', { at: [90, -230], size: 560, hidden: true, has: [floats] }),
    poorMother: figure(mother, { at: [-235, -560], scale: 0.8 }),
    poorBoy: figure(boy, { at: [235, -560], scale: 0.8 }),
  },
  room: {
    home: picture(backdrop('room', 'evening'), { stands: [-375, 1030] }),
    old_3: picture(drawProp('window', { broken: 1 }), { stands: [-110, 251], scale: 0.5 }),
    new_3: group(
      {
        pane: picture('window', { stands: [0, 69], scale: 0.52 }),
        outside: window(
          [136, 140],
          Object.fromEntries(
            [-42, 0, 42].map((x, i) => [`face${i + 1}`, figure(boss, { at: [x, -125], scale: 0.2, starts: 'laughs' })]),
          ),
          { at: [0, 152] },
        ),
        cloth: picture(drawProp('curtains', { open: 1 }), { stands: [0, 76], scale: 0.5 }),
      },
      { at: [-110, 165], hidden: true },
    ),
    leak: picture('leak', { at: [-252, 345], size: 56, has: [floats] }),
    new_18: picture('icon:umbrella', { at: [-252, 268], size: 110, hidden: true }),
    old_21: picture('crack', { at: [72, 88], size: 100, angle: 80 }),
    new_21: picture('carpet', { at: [50, 92], size: 330, hidden: true }),
    old_38: picture(drawProp('carton', { open: 1 }), { stands: [-215, 120], scale: 0.75 }),
    new_38: picture('sofa', { stands: [-215, 113], scale: 0.78, hidden: true }),
    new_28_1: picture(cushion, { stands: [-260, 167], size: 92, hidden: true }),
    new_28_2: picture(cushion, { stands: [-215, 177], size: 92, angle: 10, hidden: true }),
    old_5: picture('icon:candle', { stands: [-335, 90], size: 50 }),
    new_5: picture('floorLamp', { stands: [-322, 128], scale: 0.5, hidden: true }),
    old_7: picture('stool', { stands: [290, 143], scale: 0.6 }),
    new_7: picture(drawProp('television', { on: 1 }), { stands: [275, 163], scale: 0.54, hidden: true }),
    mainRole: figure(mother, { at: [20, 54], scale: 0.36 }),
    child: figure(boy, { at: [115, 52], scale: 0.36 }),
    new_41: picture('roastChicken', { at: [70, 60], size: 64, hidden: true }),
    old_9: picture('mouse', { stands: [222, 122], scale: 0.22 }),
    new_9: picture('cat', { stands: [205, 96], scale: 0.36, hidden: true }),
    old_12: picture(drawProp('plant', { dead: 1 }), { stands: [-80, 112], scale: 0.5 }),
    new_12: picture('plant', { stands: [-80, 100], scale: 0.62, hidden: true }),
    new_boss: group(
      Object.fromEntries(
        [-290, -215, -140].map((x, i) => [
          `guest${i + 1}`,
          figure(boss, { at: [x, 54], scale: 0.36, starts: 'laughs' }),
        ]),
      ),
      { hidden: true },
    ),
  },
  game: {
    lose_img: figure(boss, { at: [0, -520], scale: 0.9, starts: 'laughs', hidden: true }),
    lastKind: group({ boss: picture(standee(person('boss', { mood: 'worried' }), 0.27)) }, { hidden: true }),
  },
});
