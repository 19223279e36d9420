// A heap of eggs in the forest that nobody has laid. Whoever sits on one decides what comes out. They were for Easter.

import { dot, line, oval } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { backdrop, component, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, touched, trayScene } from './partInfo.scene.ts';

const hidden = true;
const FLOOR = -440;
/** They are painted, if one looks closely. */
const egg = drawing(
  () =>
    oval(45, 60, 43, 56, '#b98a5a') +
    oval(45, 59, 39, 52, '#fff4df') +
    line('10,44 24,54 38,44 52,54 66,44 80,54', '#f2789a', 7) +
    line('12,80 78,80', '#5bb8e8', 8) +
    dot(32, 26, 5, '#ffc533') +
    dot(56, 26, 5, '#ffc533'),
  () => ({ x: 0, y: 0, width: 90, height: 118 }),
);
const out = (what: Parameters<typeof picture>[0], at: readonly [number, number], size = 80) =>
  picture(what, { at, size, hidden, has: [component('NodeAnimation', { motion: 'beat' })] });

const bear = animal('bear', {
  mood: 'asleep',
  acts: { animation: 'sleep', at_1: { motion: 'hug', mood: 'love' } },
});
const grandpa = person('oldMan', {
  pose: 'sit',
  mood: 'asleep',
  slots: { hat: { look: 'strawHat' } },
  acts: { animation: 'sleep', at_8: { motion: 'talk', mood: 'happy' }, at_win2: { motion: 'clap', mood: 'joy' } },
});
const bunny = animal('rabbit', {
  mood: 'happy',
  slots: { lan: { icon: 'basket', at: 'handLeft', size: 130 } },
  acts: { at_win: { motion: 'lookAround', mood: 'worried' }, at_win3: { motion: 'still', mood: 'shocked' } },
});

export default trayScene({
  id: 30981,
  name: '树洞和鸟窝',
  title: '给十一个蛋找妈妈',
  levelType: '搞笑',
  view: { at: [0, -250], width: 750 },
  bubbles: {
    talk1: { at: [150, -150], tail: 'right', voice: 'girl' },
    talk2: { at: [-60, -60], voice: 'boy' },
    talk3: { at: [-245, -205], voice: 'oldMan' },
  },
  lines: {
    start: ['talk3', '谁下的蛋，怎么还堆成堆'],
    start2: ['talk3', '谁孵出来，像谁就归谁'],
    win: ['talk1', '我藏的巧克力彩蛋呢'],
    win2: ['talk2', '妈妈'],
    win3: ['talk1', '巧克力的也能孵呀'],
  },
  vain: { chao: ['talk3', '鸟窝得放树杈上'], dong: ['talk3', '树洞有人住，敲两下'] },
  tray: { what: egg, count: 11, size: 92, heap: [10, -610] },
  steps: [
    {
      id: 1,
      tips: '拖动蛋给熊',
      says: '孵出来个布的，抱着正好',
      area: [170, 160, { at: [60, -210] }],
      voice: 'monster',
    },
    {
      id: 2,
      tips: '拖动鸟窝到树杈，再拖动蛋到鸟窝',
      says: '这个正常，就是嗓门大',
      area: [120, 90, { at: [-230, 140], hidden }],
      voice: 'girl',
    },
    {
      id: 3,
      tips: '双击树洞，拖动蛋到树洞',
      says: '松鼠说，这坚果长腿了',
      area: [110, 110, { at: [-255, -30], hidden }],
      voice: 'girl',
    },
    {
      id: 4,
      tips: '拖动蛋到刺猬',
      says: '浑身是刺，亲生的',
      area: [110, 100, { at: [130, FLOOR + 45] }],
      voice: 'boy',
    },
    { id: 5, tips: '拖动蛋到石头', says: '石头孵了个石头脸', area: [120, 100, { at: [300, -330] }], voice: 'oldMan' },
    { id: 6, tips: '拖动蛋到邮筒', says: '孵出一封信，还没贴邮票', area: [110, 160, { at: [300, -110] }] },
    { id: 7, tips: '拖动蛋到雪人', says: '它一出来就找冰箱', area: [120, 160, { at: [180, -60] }], voice: 'boy' },
    {
      id: 8,
      tips: '拖动蛋到爷爷的草帽',
      says: '随我，一出壳就秃',
      area: [170, 170, { at: [-245, -290] }],
      voice: 'oldMan',
    },
    {
      id: 9,
      tips: '拖动蛋到篝火',
      says: '这个熟了，谁带盐了',
      area: [110, 100, { at: [-90, FLOOR + 40] }],
      voice: 'oldMan',
    },
    { id: 10, tips: '拖动蛋到云', says: '云孵了个会飞的，没落地', area: [150, 100, { at: [30, 270] }], voice: 'girl' },
    {
      id: 11,
      tips: '拖动蛋到恐龙骨头',
      says: '这位妈妈等了六千万年',
      area: [130, 90, { at: [310, FLOOR + 35] }],
      voice: 'monster',
    },
  ],
  game: {
    forest: picture(backdrop('park')),
    tree: picture('tree', { stands: [-235, -200], scale: 1.15 }),
    cloud: picture('cloud', { at: [30, 270], size: 170 }),
    after_10: out('icon:dove', [120, 320]),
    before_3: picture('icon:hole', { at: [-255, -40], size: 10 }),
    after_2: out('icon:front-facing-baby-chick', [-230, 175], 70),
    after_3: out('icon:chipmunk', [-255, -30], 90),
    snowman: picture('icon:snowman', { at: [180, -60], size: 130 }),
    after_7: out('icon:penguin', [200, 60], 90),
    youtong: picture('icon:postbox', { at: [300, -110], size: 150 }),
    after_6: out('icon:love-letter', [230, -130]),
    xiong: figure(bear, { at: [60, -300], scale: 0.6 }),
    after_1: out('icon:teddy-bear', [60, -250], 90),
    stone: picture('stone', { at: [300, -340], size: 120 }),
    after_5: out('icon:moai', [300, -290], 90),
    yeye: figure(grandpa, { at: [-245, FLOOR], scale: 0.72 }),
    after_8: out('icon:baby-chick', [-245, -180], 70),
    ciwei: picture('icon:hedgehog', { at: [130, FLOOR + 40], size: 100 }),
    after_4: out('icon:cactus', [190, FLOOR + 50], 70),
    huo: picture('fire', { at: [-90, FLOOR + 45], size: 100 }),
    after_9: out('icon:cooking', [-90, FLOOR + 75], 90),
    gutou: picture('icon:bone', { at: [310, FLOOR + 30], size: 110 }),
    after_11: out('icon:t-rex', [310, FLOOR + 70], 130),
    tuzi: figure(bunny, { at: [150, FLOOR], scale: 0.75, hidden }),
  },
  boxes: {
    chao: carried('icon:empty-nest', { at: [-20, -130], size: 110 }),
    dong: touched('icon:hole', { at: [-255, -40], size: 100 }),
    cha: touched([150, 130], { at: [-230, 130] }),
  },
});
