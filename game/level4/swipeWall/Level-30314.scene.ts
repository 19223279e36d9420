// Two tubs for nine yuan ninety, one too hot and one too cold, and what is handed in smells better and
// better. They sit in the sign of a hotpot place. What the one can't stand does the other one good.

import { dot, line, path, rect, repeat } from '../../../art/draw.ts';
import { type Drawing, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture, words } from '../../../workshop/kit/index.ts';
import { bambooBed, heatLamp, overHead } from './bath.scene.ts';
import { pairStoryScene } from './pairStory.scene.ts';

const held = (icon: string | Drawing, size = 96) => ({ icon, at: 'handRight', size, z: 95 }) as const;
const left = (icon: string, size = 90) => ({ icon, at: 'handLeft', size, z: 95 }) as const;
/** On the rim of the tub, where it stays. */
const rim = (icon: string | Drawing, dx: number, size = 70) =>
  ({ icon, at: 'feet', size, dx, dy: -205, z: 94 }) as const;
/** On the floor before it. */
const before = (icon: string, dx: number, size = 100) => ({ icon, at: 'feet', size, dx, dy: -22, z: 95 }) as const;
const iceBucket = collage(['icon:ice', 0, 34, 62], ['icon:bucket', 0, 0, 100]);
const blowtorch = drawing(
  () =>
    rect(60, 70, 54, 100, '#e8823a', 10) +
    rect(60, 96, 54, 26, '#fff0d2') +
    line('87,72 87,44 44,34', '#8f97ad', 14) +
    path('M40 22 Q0 6 -40 30 Q0 40 38 46 Z', '#ff8a2a') +
    path('M38 28 Q12 22 -10 32 Q14 38 36 41 Z', '#ffe27a'),
);
const scallions = drawing(() =>
  repeat(
    14,
    i =>
      dot(((i * 0.7549) % 1) * 210, ((i * 0.5698) % 1) * 44, 9, '#3fae5a') +
      dot(((i * 0.7549) % 1) * 210, ((i * 0.5698) % 1) * 44, 4, '#d8f2b8'),
  ),
);
/** On the wall. */
const board = drawing(() => rect(0, 0, 300, 96, '#f5b52e', 14) + rect(8, 8, 284, 80, '#d8342c', 9));
/** The waitress scatters them over both. */
const after_won_3 = { icon: scallions, at: 'feet', size: 190, dy: -140, z: 97, hidden: true } as const;
const TABLE = { icon: 'draw:table', at: 'feet', size: 130, dx: 70, dy: -30, z: 94 } as const;
/** Under the tub, one at each end. */
const wheels = [before('draw:fireWheel', -84, 84), before('draw:fireWheel', 84, 84)] as const;
const tub = (color: 'red' | 'white', size: number) =>
  ({ icon: 'draw:bathtub', at: 'feet', size, dy: -14, z: 92, color }) as const;
const hot = person('man', {
  wears: 'tshirt',
  color: 'green',
  pose: 'floor',
  mood: 'dizzy',
  slots: {
    after_won_3,
    gang: tub('red', 322), // he has long legs
    huo: { icon: 'fire', at: 'feet', size: 74, dy: -34, z: 93 },
    han: { look: 'sweat' },
  },
  acts: {
    animation: { motion: 'idle', mood: 'dizzy' },
    wrong: { motion: 'shake', mood: 'angry' },
    at_won: { motion: 'idle', mood: 'joy' },
    at_won_2: { motion: 'still', mood: 'shocked' },
    at_won_3: { motion: 'still', mood: 'shocked' },
    at_lost: { motion: 'still', mood: 'hungry' },
    at_lost_2: { motion: 'still', mood: 'shocked' },
  },
});
const cold = person('oldMan', {
  wears: 'tshirt',
  color: 'sky',
  pose: 'floor',
  mood: 'cold',
  slots: { after_won_3, gang: tub('white', 300) },
  acts: {
    animation: { motion: 'shake', mood: 'cold' },
    wrong: { motion: 'shake', mood: 'angry' },
    at_won: { motion: 'idle', mood: 'joy' },
    at_won_2: { motion: 'still', mood: 'shocked' },
    at_won_3: { motion: 'still', mood: 'shocked' },
    at_lost_2: { motion: 'still', mood: 'shocked' },
  },
});

export default pairStoryScene({
  id: 30314,
  name: '浴缸冰火两重天',
  title: '让两人都泡舒服',
  levelType: '搞笑',
  view: {
    at: [0, -180],
    width: 720,
    of: {
      dian0: picture(backdrop('restaurant')),
      a0: figure(hot, { at: [-165, -480], scale: 1.1 }),
      b0: figure(cold, { at: [165, -480], scale: 1.1 }),
    },
  },
  calls: '热的那位',
  takerAlone: true,
  size: 1.1,
  ground: -490,
  people: [hot, cold],
  bubbles: {
    talk1: { at: [-165, 30], who: ['a1', 'end1', 'nv1'] },
    talk2: { at: [165, 30], who: ['b1', 'end2', 'nv2'], tail: 'right' },
    fu_talk: { at: [0, 105], voice: 'girl' },
  },
  lines: {
    begin: ['talk1', '九块九泡个澡，这店真便宜'],
    begin_2: ['talk2', '就是浴缸咋一红一白'],
    start: ['talk1', '我这缸太热，底下好像有火'],
    start2: ['talk2', '我冷，东西来反了就拖缸换位'],
    won: ['talk2', '泡得真香，明天还来'],
    won_2: ['fu_talk', '两位，你们坐的是鸳鸯锅'],
    won_3: ['fu_talk', '澡堂在隔壁，葱花算我送的'],
    lost: ['talk1', '越泡越饿，怪了'],
    lost_2: ['fu_talk', '先生，您把汤底喝了'],
  },
  steps: [
    {
      asks: '先把水温救回来',
      left: ['一桶冰', iceBucket, rim(iceBucket, -100)],
      right: ['一把火', 'icon:fire', before('fire', -60, 74)],
      first: 'left',
      says: ['咕嘟声终于停了', '缸底一亮，我原谅这家店了'],
      wrong: ['咕嘟得更响了，你听', '我胡子上能滑冰了'],
    },
    {
      asks: '服务员推来两样大件',
      left: ['浴霸', heatLamp, overHead],
      right: ['竹凉床', bambooBed, { icon: bambooBed, at: 'behind', size: 290, dy: 30 }],
      first: 'right',
      says: ['往后一靠，后背不冒泡了', '头顶一热，我想起我妈了'],
      wrong: ['上面烤下面煮，快好了', '躺哪不是躺，就是冷'],
    },
    {
      asks: '吹吹风，一个要凉一个要热',
      left: ['电风扇', 'fan', before('draw:fan', -110)],
      right: ['电暖气', drawProp('heater', { on: true }), { ...before('draw:heater', -110), drawn: { on: true } }],
      first: 'left',
      says: ['一吹，香味飘到街对面了', '它一烤，我闻着更香了'],
      wrong: ['抱着它，我可以出锅了', '一阵风，鼻涕成了冰溜子'],
    },
    {
      asks: '光泡不搓哪行，服务员去搬小桌了',
      left: ['热姜浴盐', 'icon:ginger-root', [TABLE, { ...rim('ginger-root', 70), dy: -100 }]],
      right: ['十三合一', 'bottle', [TABLE, { ...rim('draw:bottle', 70), dy: -100 }]],
      first: 'right',
      says: ['闻着像十三种调料，真凉', '撒一把，背上冒汗了'],
      wrong: ['越泡越辣，谁家浴盐这样', '凉得我喊了一声妈'],
    },
    {
      asks: '泡着没意思，来点玩的',
      left: ['小黄鸭', 'rubberDuck', { icon: 'draw:rubberDuck', at: 'chest', size: 96, dy: 60 }],
      right: ['热泡泡', 'icon:bubbles', { icon: 'draw:foam', at: 'chest', size: 150, dy: 50 }],
      first: 'left',
      says: ['鸭子问我，这水咋是咸的', '泡泡是热的，当被子盖'],
      wrong: ['盖上泡泡，我闷熟了', '鸭子冻得直往我怀里钻'],
    },
    {
      asks: '一人拿一样，去治对面那缸',
      left: ['冰锤', 'icon:hammer', held('hammer')],
      right: ['喷火枪', blowtorch, held(blowtorch)],
      first: 'right',
      says: ['别动，我给你那缸加把火', '我给你敲点冰，接着'],
      wrong: ['给我锤子，敲自己的缸吗', '这火离我胡子，也太近了'],
    },
    {
      asks: '泡久了，来点喝的',
      left: ['热红酒', 'icon:wine-glass', left('wine-glass')],
      right: ['冰可乐', 'icon:cup-with-straw', left('cup-with-straw')],
      first: 'right',
      says: ['一口下去，耳朵不冒烟了', '喝两口，脸先暖和了'],
      wrong: ['外面煮，里面也煮', '喝完我说话掉冰碴子'],
    },
    {
      asks: '热的那位想飞走，宝贝可不单卖',
      left: ['风火轮', 'fireWheel', wheels],
      right: ['混天绫', 'ribbon', { look: 'streamer', color: 'red' }],
      both: [
        '风火轮+混天绫',
        collage(['fireWheel', -30, 0, 120], ['ribbon', 56, 0, 130]),
        [...wheels, { look: 'streamer', color: 'red' }],
      ],
      opening: 'onto',
      stands: 'right',
      first: 'right',
      says: ['缸底下起风，总算凉了'],
      wrong: ['就一样，连缸都抬不动', '我恐高，别让我飞'],
    },
  ],
  map1: {
    jie1: picture(backdrop('restaurant')),
    a1: figure(hot, { at: [-165, -480], scale: 1.1 }),
    b1: figure(cold, { at: [165, -480], scale: 1.1 }),
  },
  map2: { dian: picture(backdrop('restaurant')) },
  map3: {
    dian2: picture(backdrop('restaurant', 'evening')),
    pai: picture(board, { at: [0, 325], size: 300 }, { zi: words('鸳鸯火锅', { letters: 46, color: '#ffffff' }) }),
    fu: figure(
      person('maid', {
        slots: { kuai: { icon: 'chopsticks', at: 'handRight', size: 110 } },
        acts: { at_won_2: { motion: 'bow', mood: 'worried' }, at_lost_2: { motion: 'bow', mood: 'worried' } },
      }),
      { at: [0, -362], scale: 0.85 },
    ),
  },
  ends: [
    { at: [-190, -500], scale: 1 },
    { at: [180, -500], scale: 1 },
  ],
});
