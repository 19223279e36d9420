// The queue for ice lollies is long, and a boy hero is last. Whatever he takes
// out, somebody in front remembers something. In the end the vendor does.

import { path } from '../../../art/draw.ts';
import { drawing, drawProp, person, type RoleName } from '../../../art/index.ts';
import { area, backdrop, collage, component, figure, group, picture, shadowless } from '../../../workshop/kit/index.ts';
import { HERO, heroSlots } from './myths.scene.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const FLOOR = -650;
const hidden = true;

type Look = Omit<NonNullable<Parameters<typeof person>[1]>, 'acts' | 'slots'>;
/** Somebody in the queue, and where. */
const waits = (who: RoleName, x: number, y: number, look: Look = {}) =>
  figure(
    person(who, {
      ...look,
      acts: {
        stays: { motion: 'lookAround', mood: 'shocked' },
        caught: { motion: 'scared', mood: 'scared' },
        flees: { motion: 'run', mood: 'scared' },
      },
    }),
    { at: [x, y], scale: y > 0 ? 0.33 : y > -100 ? 0.42 : 0.47 },
  );
const three = drawing(
  () =>
    path(
      'M5 10Q16 0 25 9Q30 20 15 23Q32 27 28 39Q17 51 3 41',
      'none',
      'stroke="#e0362c" stroke-width="7" stroke-linecap="round"',
    ),
  () => ({ x: 0, y: 0, width: 34, height: 50 }),
);
const test = collage(['icon:page-facing-up', 0, 0, 100], [three, 0, 0, 46]);
const hero = person('boy', {
  ...HERO,
  mood: 'bored',
  slots: {
    ...heroSlots,
    wuqi: { icon: 'draw:spear', at: 'handLeft', size: 330, turn: 42 },
    ruler: { icon: 'straight-ruler', at: 'handRight', size: 150, hidden },
    paper: { icon: test, at: 'handRight', size: 130, hidden },
    mirror: { icon: 'mirror', at: 'handRight', size: 130, hidden },
    bead: { icon: 'crystal-ball', at: 'handRight', size: 120, hidden },
    hammer: { icon: 'hammer', at: 'handRight', size: 150, hidden },
    knife: { icon: 'kitchen-knife', at: 'handRight', size: 130, hidden },
    lolly: { icon: 'draw:popsicle', at: 'handRight', size: 130, hidden },
    onion: { icon: 'onion', at: 'beside', size: 90, hidden },
    ball: { icon: 'draw:shuttlecock', at: 'feet', size: 100, dx: 60, dy: -90, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'bored' },
    while_1: { motion: 'point', mood: 'smug', shows: ['ruler'] },
    while_2: { motion: 'point', mood: 'happy', shows: ['paper'] },
    while_3: { motion: 'wave', mood: 'joy' },
    while_4: { motion: 'shout', mood: 'happy' },
    while_5: { motion: 'kick', mood: 'joy', shows: ['ball'] },
    while_6: { motion: 'point', mood: 'smug', shows: ['mirror'] },
    while_7: { motion: 'point', mood: 'wink', shows: ['bead'] },
    while_8: { motion: 'point', mood: 'happy', shows: ['hammer'] },
    while_9: { motion: 'idle', mood: 'joy', shows: ['knife', 'onion'] },
    at_win: { motion: 'happy', mood: 'joy' },
    at_win2: { motion: 'lookAround', mood: 'shocked' },
    at_win3: { motion: 'eat', mood: 'joy', shows: ['lolly'] },
  },
});
const master = person('oldMan', {
  wears: 'robe',
  color: 'white',
  hair: 'topknot',
  hairColor: 'grey',
  mood: 'angry',
  acts: { animation: 'point' },
});

export default partInfoScene({
  id: 30983,
  ownCues: ['emptied', 'alone'],
  name: '哪吒一来全跑了',
  title: '让哪吒排到冰棍摊前',
  loses: {},
  levelType: '动脑',
  view: { at: [0, -122], width: 750 },
  bubbles: {
    talk1: { at: [-215, -110], who: 'mainSk' },
    talk2: { at: [0, 300], who: 'bossSk' },
  },
  lines: {
    start: ['talk1', '排到我，冰棍都成糖水了'],
    win: ['talk1', '没人了，终于轮到我了'],
    win2: ['talk1', '老板，你跑什么呀'],
    win3: ['talk1', '钱放桌上了，不用找'],
    stall: ['talk2', '小朋友，不许插队'],
    queue: ['talk2', '后面排着去，我一个一个卖'],
    alone: ['talk2', '人都跑了，你还有啥没亮出来'],
  },
  vain: {
    bossSk: 'stall',
    stall: 'stall',
    mainNode: { shuttlecockBox: ['talk1', '毽子是踢的，哪有用扔的'], else: 'queue' },
    heroNode: { brought: ['talk1', '别给我，给前面的人看'], else: 'start' },
    before_emptied: { heroNode: { else: ['talk1', '一想插队，口袋里的珠子就发烫'] } },
    after_alone: {
      bossSk: 'alone',
      stall: 'alone',
      mainNode: { else: 'alone' },
      heroNode: { else: ['talk1', '还剩一样，给老板看看'] },
    },
  },
  steps: [
    { id: 1, tips: '拖动尺子到人群', says: ['talk1', '量一量，超过一米二要买票'] },
    { id: 2, tips: '拖动试卷到人群', says: ['talk1', '谁的卷子掉了，才考三分'] },
    { id: 3, tips: '双击轿子，|拖动师父到人群', says: ['talk1', '我师父来了，他爱给人讲道理'] },
    { id: 4, tips: '拖动哪吒的长枪到人群', says: ['talk1', '谁帮我扶一下枪，有点烫'] },
    { id: 5, tips: '拖动毽子给哪吒', says: ['talk1', '踢到谁，谁陪我踢一下午'] },
    { id: 6, tips: '拖动镜子到人群', says: ['talk1', '照照看，早上谁没洗脸'] },
    { id: 7, tips: '双击哪吒的口袋，|拖动珠子到人群', says: ['talk1', '这珠子一亮，就是有人插队'] },
    { id: 8, tips: '拖动锤子到人群', says: ['talk1', '摊子松了，谁来扶钉子'] },
    { id: 9, tips: '拖动菜刀到人群', says: ['talk1', '我帮我娘切洋葱，谁来搭把手'] },
  ],
  game: {
    street: picture(backdrop('ancientStreet'), { at: [0, 165], scale: 1.2 }),
    bossSk: waits('chef', 0, 32, { color: 'sky' }),
    stall: picture(drawProp('stall', { inside: [] }), { stands: [0, 20], size: 270 }),
    lollies: group({
      before_win3: picture('popsicle', { at: [-66, 120], size: 24 }),
      green: picture(drawProp('popsicle', { color: 'green' }), { at: [-36, 120], size: 24 }),
      blue: picture(drawProp('popsicle', { color: 'sky' }), { at: [66, 120], size: 24 }),
    }),
    after_win3: picture('banknotes', { at: [20, 112], size: 56, hidden }),
    humanRoot: group({
      one: waits('scholar', -215, -90),
      two: waits('soldier', -145, -50),
      three: waits('servant', -80, -30),
      four: waits('official', 75, -30),
      five: waits('emperor', 145, -50),
      six: waits('consort', 215, -90),
      seven: waits('farmer', -285, -165),
      eight: waits('oldWoman', -125, -175, { wears: 'palace', color: 'purple' }),
      nine: waits('eunuch', 10, -170),
      ten: waits('princess', 150, -175, { wears: 'palace', hair: 'buns' }),
    }),
    while_4: group(
      {
        spear: picture(shadowless('spear'), { size: 210, angle: 42 }),
        heat: picture('steam', { at: [0, 135], size: 70 }),
      },
      { at: [275, -130], hidden },
    ),
    mainNode: area([720, 330], { at: [0, 0] }),
    mainSk: figure(hero, { at: [-215, -450], scale: 0.85 }),
    bead: picture('icon:sparkles', {
      at: [-215, -390],
      size: 64,
      has: [component('NodeAnimation', { motion: 'beat' })],
    }),
    heroNode: area([220, 300], { at: [-215, -310] }),
    chair: picture(drawProp('sedanChair', { open: 1 }), { stands: [270, -470], size: 200, hidden }),
    master: figure(master, { at: [130, -455], scale: 0.5, hidden }),
    masterSk: figure(master, { at: [40, -400], scale: 0.5, hidden }),
  },
  boxes: {
    windowBox: touched('sedanChair', { stands: [270, -470], size: 200 }),
    masterBox: carried(undefined, { at: [130, -330], size: [130, 250], hidden }),
    spearBox: carried(undefined, { at: [-305, -300], size: [120, 370] }),
    pocketBox: touched([90, 90], { at: [-200, -390] }),
    beadBox: carried('icon:crystal-ball', { at: [10, -430], size: 90, hidden }),
    flexibleRulerBox: carried('icon:straight-ruler', { stands: [-300, FLOOR], size: 110 }),
    paperBox: carried(test, { stands: [-180, FLOOR], size: 90 }),
    shuttlecockBox: carried('shuttlecock', { stands: [-60, FLOOR], size: 84 }),
    mirrorBox: carried('icon:mirror', { stands: [60, FLOOR], size: 100 }),
    hammerBox: carried('icon:hammer', { stands: [185, FLOOR], size: 100 }),
    knifeBox: carried('icon:kitchen-knife', { stands: [305, FLOOR], size: 95 }),
  },
});
