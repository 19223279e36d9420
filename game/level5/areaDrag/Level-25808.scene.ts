// Eighteen brides under red veils, and he has forgotten which one is his.
// Roses and a ring would please them all. His manners at home drive the others away; one of them takes off her slipper.
// She has hired them all to take her place, and behind her hangs the advertisement.

import { oval, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  area,
  backdrop,
  carried,
  collage,
  cover,
  figure,
  group,
  picture,
  touched,
} from '../../../workshop/kit/index.ts';
import { renovationScene } from './renovation.scene.ts';

const hidden = true;
const FRONT = -445;

const bride = person('oldBride', { acts: { pao: { motion: 'run' } } });
const wife = person('oldBride', {
  slots: { slipper: { icon: 'draw:slippers', at: 'handRight', size: 100, hidden } },
  acts: {
    pao: 'run',
    at_1: 'nod',
    at_2: 'dance',
    at_4: 'clap',
    at_5: 'jump',
    at_6: 'clap',
    while_7: { motion: 'attack', mood: 'angry', shows: ['slipper'] },
    at_win: { motion: 'handsOnHips', mood: 'smug', hides: ['veil'], shows: ['slipper'] },
  },
});
const flesh = drawing(
  () => oval(50, 50, 50, 46, '#fff6dc') + oval(29, 50, 17, 33, '#ffd34d') + oval(71, 50, 17, 33, '#ffd34d'),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);
const openDurian = collage(['durian', 0, 0, 160], [flesh, 0, -12, 84]);
const groom = person('groom', {
  color: 'red',
  mood: 'worried',
  slots: {
    dao: { icon: 'kitchen-knife', at: 'handRight', size: 90, hidden: true },
    liulian: { icon: openDurian, at: 'handRight', size: 160, hidden },
    bang: { icon: 'collision', at: 'handLeft', size: 130, hidden },
    pump: { icon: 'draw:bicyclePump', at: 'handRight', size: 130, hidden },
    hit: { icon: 'collision', at: 'handRight', size: 130, hidden },
  },
  acts: {
    at_1: { motion: 'dance', mood: 'happy' },
    at_2: { motion: 'drink', mood: 'joy' }, // the microphone is at his mouth
    while_4: { motion: 'push', mood: 'smug', shows: ['bang', 'pump'] },
    at_5: { motion: 'eat', mood: 'love', shows: ['liulian'] },
    at_6: { motion: 'eat', mood: 'joy' },
    at_7: { motion: 'scared', mood: 'shocked' },
    at_win: { motion: 'still', mood: 'shocked', shows: ['hit'] },
    at_win2: { motion: 'hug', mood: 'love', hides: ['hit'] },
  },
});

/** He has the groom's things, and asks the question. */
const host = person('man', {
  wears: 'suit',
  color: 'purple',
  mood: 'happy',
  slots: {
    zcrfentong: { icon: 'draw:hairDryer', at: 'handLeft', size: 150 },
    zcrmaikefen: { icon: 'microphone', at: 'handRight', size: 130 },
  },
  acts: { animation: 'idle', while_start: 'talk', at_win: 'happy' },
});

/** Three rows of six. Who stands where tells nothing. */
const PLACES = [9, 2, 14, 18, 6, 11, 4, 16, 1, 17, 7, 13, 12, 5, 10, 3, 15, 8];
const WIFE = 18;
function placeOf(number: number) {
  const i = PLACES.indexOf(number);
  const row = Math.floor(i / 6);
  return { at: [-280 + (i % 6) * 102 + (row % 2) * 50, 115 - row * 130], scale: 0.31 } as const;
}
/** One step for each row, so that all of them are seen. */
const stairs = drawing(
  () =>
    [0, 1, 2]
      .map(
        i => rect(0, i * 130, 900, 130, ['#f6dfc0', '#efd0a8', '#e6bf90'][i]!) + rect(0, i * 130, 900, 14, '#fff3dd'),
      )
      .join(''),
  () => ({ x: 0, y: 0, width: 900, height: 390 }),
);
/** As red as she is, who stands before it to the end. */
const wanted = drawing(
  () =>
    rect(0, 0, 50, 150, '#e8394a', 6) +
    rect(4, 4, 42, 142, 'none', 4, 'stroke="#ffd34d" stroke-width="2"') +
    written('招/老/婆', 6, 8, 38, 134, '#ffe9a8'),
  () => ({ x: 0, y: 0, width: 50, height: 150 }),
);
const veiled = (number: number) => figure(bride, placeOf(number));
const others = Object.fromEntries(
  PLACES.filter(number => number !== WIFE)
    .toSorted((one, other) => placeOf(other).at[1] - placeOf(one).at[1])
    .map(number => [`xinliang_${number}`, veiled(number)]),
) as { readonly [name in `xinliang_${number}`]: ReturnType<typeof veiled> };

export default renovationScene({
  id: 25808,
  name: '十八个新娘',
  title: '从十八个新娘里找到老婆',
  TimerNum: 180,
  levelType: '搞笑',
  view: { at: [0, -130], width: 750 },
  sounds: { works: { sound: 'done' } },
  bubbles: {
    talk1: { at: [-60, -90], who: 'xinlang' },
    talk3: { at: [-230, -100], who: 'zhuchiren', mood: 'happy' },
    talk2: { at: [90, -90], who: 'laopo' },
  },
  lines: {
    start: ['talk3', '受得了他的才是老婆'],
    not_3: ['talk1', '先别关灯，我还想打气球呢'],
    veil: ['talk3', '别碰，看谁受得了他'],
    wish_7: ['talk1', '我胆子小，就怕腿多的'],
    win: ['talk2', '打完了，人呢，又跑光了'],
    win2: ['talk1', '这准头，是我老婆'],
    win3: ['talk2', '招了十七个，没一个肯接我的班'],
  },
  vain: {
    ...Object.fromEntries(['laopo', ...Object.keys(others)].map(bride => [bride, 'veil'])),
    liulianqieguan: ['talk1', '这么多刺，给我把刀'],
    liulianDrag: { daoziDrag: ['talk1', '榴莲和刀都给我，我来切'] },
    dangao: ['talk1', '这么大，得先切一块'],
    xu: ['talk1', '桌子挡着，谁也抓不着它'],
    xinlangTarget: {
      rose: ['talk1', '送花？她得问我干了啥坏事'],
      ring: ['talk1', '钻戒人人爱，这咋认得出老婆'],
      fengtongDrag: ['talk1', '我手里有刀，先切榴莲'],
      huatongDrag: ['talk1', '我手里有刀，先切榴莲'],
      daqitongDrag: ['talk1', '我手里有刀，气球会跑'],
      else: ['talk1', '给我点平时用的东西'],
    },
  },
  tray: { what: 'banknotes', count: 0 },
  onShelf: {
    props: group({
      daqitongDrag: carried('bicyclePump', { at: [-150, -566], size: [60, 110] }),
      liulianDrag: carried('durian', { at: [0, -566], size: 105 }),
      rose: carried('icon:rose', { at: [-290, -566], size: 100 }),
      ring: carried('icon:ring', { at: [290, -566], size: 90 }),
      daoziDrag: carried('icon:kitchen-knife', { at: [150, -566], size: 100, hidden }),
    }),
  },
  behind: {
    hall: picture(backdrop('weddingRoom')),
    stairs: picture(stairs, { at: [0, -80] }),
    after_3: cover({ opacity: 80, hidden }),
    guan: picture('lightSwitch', { at: [-330, 335], size: 80 }),
    wanted: picture(wanted, { at: [26, 195] }),
    laopo: figure(wife, placeOf(WIFE)),
    ...others,
  },
  spots: [
    { id: 1, tips: '拖动吹风机给新郎', says: ['talk1', '我老婆的头发，天天是我吹的'] },
    { id: 2, tips: '拖动话筒给新郎', says: ['talk1', '我一唱就跑调，老婆十年没跑'] },
    { id: 4, tips: '拖动打气筒给新郎', says: ['talk1', '气球炸了，她从来不躲'] },
    { id: 3, tips: '点击墙上的开关', says: ['talk1', '关灯省电，老婆教的'] },
    { id: 5, tips: '拖动榴莲和刀给新郎', says: ['talk1', '真香，我俩就是吃榴莲认识的'] },
    { id: 6, tips: '拖动刀到蛋糕，再|拖动蛋糕给新郎', says: ['talk1', '抢蛋糕的都不是，她让我吃第一口'] },
    { id: 7, tips: '滑开桌子，|拖动蟑螂给新郎', says: ['talk1', '救命，老婆'] },
  ],
  body: {
    kaiguan: touched(drawProp('lightSwitch', { on: 1 }), { at: [-330, 335], size: 80 }),
    zhuchiren: figure(host, { at: [-265, FRONT], scale: 0.56 }),
    fengtongDrag: carried(undefined, { at: [-325, -285], size: [90, 100] }),
    huatongDrag: carried(undefined, { at: [-205, -285], size: [80, 100] }),
    xinlang: figure(groom, { at: [-80, FRONT], scale: 0.56 }),
    xinlangTarget: area([150, 300], { at: [-70, -290] }),
    liulianqieguan: picture('durian', { at: [-170, -420], size: 70, hidden }),
    zhanglangDrag: carried('icon:cockroach', { at: [215, -420], size: 80, hidden }),
    zhuoziDrag: touched('roundTable', { at: [215, -390], size: 210 }),
    xu: touched([66, 66], { at: [257, -434] }, { roach: picture('icon:cockroach', { size: 38, angle: 50 }) }),
    dangao: picture('icon:birthday-cake', { at: [215, -285], size: 130 }),
    dangaoDrag: carried('icon:shortcake', { at: [215, -300], size: 100, hidden }),
    new_win: picture(collage(['icon:cockroach', 0, 0, 62, 170]), { at: [-5, -415], hidden }),
    hei: cover({ opacity: 200, hidden }),
  },
});
