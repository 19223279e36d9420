// He builds the fastest computer in the street. The cat has waited for something so warm.
// She has heard the last one from three streets away. It seems to have two tails: one of them is the graphics card's cable.

import { dot, line, rect, shape } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const CASE = [40, -120] as const;
/** The middles of the CPU's socket and of the place for the small drive, seen from the middle of the board. */
const [SOCKET, SLOT] = [
  [-22, 55],
  [-45, -15],
] as const;
const spins = component('NodeAnimation', { motion: 'swing', size: 180, seconds: 0.5 });
const glows = component('NodeAnimation', { motion: 'beat', size: 3, seconds: 0.8 });

const box = drawing(() => rect(-165, -215, 330, 430, '#3a3346', 20) + rect(-148, -198, 296, 396, '#221d2e', 10));
const board = drawing(
  () =>
    rect(-120, -160, 220, 250, '#2f8f6b', 8) +
    line('-90,-20 -20,-20', '#ffd04a', 5) +
    line('60,-120 60,40', '#ffd04a', 5) +
    rect(-70, -128, 76, 76, '#1f5f4a', 6) +
    rect(-104, 44, 180, 14, '#1f5f4a', 4),
);
const chip = drawing(
  () =>
    rect(-28, -28, 56, 56, '#c9cbd8', 5) +
    rect(-18, -18, 36, 36, '#8d8aa3', 3) +
    shape('-25,25,0 -25,8,0 -8,25,0', '#e8304f'),
);
const flap = drawing(() => rect(-38, -38, 76, 76, '#b9b4cc', 6) + line('-24,0 24,0', '#8d8aa3', 6));
/** Its cover from the side, and shut, with a window for the chip. */
const raised = drawing(() => rect(-38, -11, 76, 22, '#b9b4cc', 6) + rect(-38, 5, 76, 6, '#8d8aa3', 3));
const frame = drawing(
  () =>
    rect(-33, -33, 66, 66, 'none', 5, 'stroke="#b9b4cc" stroke-width="12"') +
    rect(-12, 32, 24, 10, '#8d8aa3', 3) +
    shape('-40,40,0 -40,22,0 -22,40,0', '#e8304f'),
);
const sticks = drawing(() => rect(-16, -66, 13, 132, '#e8304f', 3) + rect(6, -66, 13, 132, '#e8304f', 3));
const card = drawing(
  () =>
    rect(-118, -26, 236, 52, '#4a4660', 8) +
    dot(-62, 0, 20, '#8fd4ff') +
    dot(0, 0, 20, '#8fd4ff') +
    dot(62, 0, 20, '#8fd4ff'),
);
const slat = drawing(() => rect(-60, -9, 120, 18, '#8fa8d8', 4));
const drive = drawing(() => rect(-48, -8, 96, 16, '#5fb85a', 3));
const pump = drawing(
  () => dot(0, 0, 44, '#4a4660') + dot(0, 0, 34, '#8fd4ff') + line('30,-30 90,-60 120,-40', '#2a2336', 12),
);
const fanArt = drawing(
  () =>
    dot(0, 0, 42, '#4a4660') +
    [0, 90, 180, 270].map(turn => `<g transform="rotate(${turn})">${rect(-7, -36, 14, 32, '#ffb3c9', 7)}</g>`).join(''),
);
const power = drawing(() => rect(-70, -34, 140, 68, '#8d8aa3', 8) + dot(-26, 0, 24, '#4a4660'));
/** Its cables run side by side, like tails. */
const wired = drawing(
  () =>
    power.svg() +
    line('52,-14 88,-14 88,-150 64,-168', '#ffb62e', 9) +
    line('52,4 102,4 102,-158 74,-182', '#e8304f', 9),
  () => ({ x: -70, y: -34, width: 140, height: 68 }),
);
const disk = drawing(() => rect(-44, -30, 88, 60, '#c9cbd8', 8) + dot(-8, 0, 20, '#8d8aa3'));
const cable = drawing(() => line('-40,20 0,-20 40,20', '#ffb62e', 11) + line('-40,34 0,-6 40,34', '#e8304f', 11));
/** The graphics card's own, in the colours of the cat. */
const plug = drawing(
  () =>
    line('-20,0 20,-10 60,20', '#ff9a3c', 15) +
    line('-4,-11 0,2', '#d9691e', 6) +
    line('14,-16 18,-2', '#d9691e', 6) +
    line('38,-6 32,8', '#d9691e', 6) +
    rect(-44, -12, 28, 24, '#f4f4fa', 9),
);
/** With room for a thumb round it. */
const loosePlug = drawing(
  () => plug.svg(),
  () => ({ x: -52, y: -44, width: 120, height: 88 }),
);
const lid = drawing(
  () =>
    rect(-165, -215, 330, 430, '#9fd0f5', 20, 'fill-opacity=".4" stroke="#4f7fae" stroke-width="14"') +
    line('-120,-160 -60,-190', '#ffffff', 14),
);

const man = person('man', {
  hair: 'messy',
  wears: 'hoodie',
  color: 'navy',
  mood: 'happy',
  slots: { phones: { look: 'headphones' } },
  acts: {
    while_each: { motion: 'nod', mood: 'joy' },
    at_win: { motion: 'happy', mood: 'joy' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'still', mood: 'dizzy' },
  },
});
const cat = animal('cat', {
  mood: 'bored',
  acts: {
    animation: { motion: 'idle', mood: 'bored' },
    while_each: { motion: 'lookAround', mood: 'love' },
    while_4: { motion: 'still', mood: 'sad' },
    while_5: { motion: 'still', mood: 'disgusted' },
    at_lose: { motion: 'still', mood: 'happy' },
  },
});
const wife = person('woman', { hair: 'bob', wears: 'cardigan', mood: 'worried' });
const sleeper = animal('cat', {
  mood: 'joy',
  acts: { animation: { motion: 'still', mood: 'love' }, at_win3: { motion: 'still', mood: 'asleep' } },
});

export default toolJobScene({
  id: 27509,
  name: '装机别装炸了',
  title: '组装游戏电脑',
  set: { swipeReach: 5 },
  sounds: { once_lost: { sound: 'electric' } },
  loses: { at: 1, back: 'mistake', seconds: 300 },
  levelType: '动脑',
  view: { at: [0, -20], width: 750 },
  bubbles: {
    talk1: { at: [-265, 95], who: 'man' },
    talk2: { at: [285, -70], who: 'cat', tail: 'right', voice: 'boy' },
    her: { at: [270, 90], who: 'wife', tail: 'right' },
    talk3: { at: [60, 290], who: 'after_win2', voice: 'boy', mood: 'happy' },
  },
  lines: {
    start: ['talk1', '吃了一年泡面，今天装台最猛的'],
    start2: ['her', '上回装的那台，邻居以为过年'],
    start3: ['talk1', '这回先装底下的，再装上面的'],
    start4: ['her', '我去我妈家等，离三条街'],
    lift_power: ['talk1', '电源别一个人走，线还等着呢'],
    no_1: ['talk1', '主板没放，零件没地方站'],
    no_2: ['talk1', 'CPU的盖子还扣着'],
    no_3: ['talk1', '脑子还没装呢'],
    no_4: ['talk1', '硅脂没涂，糊味出来了'],
    no_6: ['talk1', '没内存，它啥也记不住'],
    no_7: ['talk1', '保护壳还锁着，没拧下来'],
    no_8: ['talk1', '固态还没插，壳子先盖上了'],
    no_9: ['talk1', '卡槽的壳子还在桌上'],
    no_10: ['talk1', '显卡呢，泡面都白吃了'],
    no_13: ['talk1', '没插线，插座在看我'],
    no_14: ['talk1', '显卡没插电，黑屏真清楚'],
    no_15: ['talk1', '没装风冷，冒烟了'],
    no_16: ['talk1', '硬盘没装，白学习了'],
    '13_after_10': ['talk2', '理得真齐，像我这两条尾巴'],
    '10_after_13': ['talk2', '最烫的这块，够暖两条尾巴'],
    late: ['talk2', '装好叫我，我先去别家暖和'],
    lose: ['talk2', '砰一声，这下暖和了'],
    win: ['talk1', '亮了，满帧，上号，斗地主'],
    win2: ['talk1', '哎，你坐哪儿呢'],
    win3: ['talk3', '再加张显卡，屁股还有点凉'],
  },
  vain: {
    cat: ['talk2', '不吃，我等它热'],
    after_14: { cat: ['talk2', '不吃，我等它热'] },
    after_10: { cat: ['talk2', '等热了，两条尾巴一起暖'] },
    cables: ['talk1', '线和电源，得牵着手进机箱'],
    flapBox: ['talk1', '这盖子得往上掀'],
    plugBox: ['talk1', '插头得往左边插'],
    brought: ['talk1', '装机箱里，别往身上装'],
  },
  tools: {
    board: [board, '主板'],
    cpu: [chip, 'cpu'],
    paste: ['tube', '硅脂'],
    cooler: [pump, '水冷'],
    memory: [sticks, '内存条'],
    screwdriver: ['icon:screwdriver', '螺丝刀'],
    drive: [drive, 'm.2硬盘'],
    graphics: [card, '显卡'],
    cables: [cable, '线组'],
    power: [power, '电源'],
    modular: [
      drawing(
        () =>
          rect(-70, -34, 140, 68, '#8d8aa3', 8) +
          dot(-26, 0, 24, '#4a4660') +
          line('40,-34 60,-64 84,-40', '#ffb62e', 10),
      ),
      '模组电源',
    ],
    fan: [fanArt, '风冷'],
    disk: [disk, '硬盘'],
    guard: [slat, '卡槽保护壳'],
    lid: [lid, '盖板'],
  },
  places: { case: '机箱' },
  mixes: { modular: ['cables', 'power'] },
  last: 17,
  steps: [
    { id: 1, takes: 'board', onto: 'case', tips: '使用主板', says: ['talk1', '地基打好，小房子要开工了'] },
    { id: 2, of: 'flapBox', by: 'up', after: 1, tips: '上滑打开cpu盖子', says: ['talk1', '掀开了，屏住呼吸'] },
    { id: 3, takes: 'cpu', onto: 'case', after: 2, tips: '使用cpu', says: ['talk1', '小三角对小三角，手别抖'] },
    {
      id: 4,
      takes: 'paste',
      onto: 'case',
      works: 'dab',
      after: 3,
      tips: '使用硅脂',
      says: ['talk2', '闻着像猫条，不是'],
    },
    { id: 5, takes: 'cooler', onto: 'case', ends: [2, 4], tips: '使用水冷', says: ['talk2', '冷的，那我不来了'] },
    {
      id: 6,
      takes: 'memory',
      onto: 'case',
      works: 'hit',
      after: 1,
      tips: '使用内存条',
      says: ['talk1', '咔哒两声，比心跳好听'],
    },
    {
      id: 7,
      takes: 'screwdriver',
      onto: 'case',
      works: 'shake',
      after: 1,
      tips: '使用螺丝刀',
      says: ['talk1', '保护壳先下来，螺丝归猫玩'],
    },
    {
      id: 8,
      takes: 'drive',
      onto: 'case',
      after: 7,
      tips: '使用m.2硬盘',
      says: ['talk1', '口香糖那么大，装得下三百个游戏'],
    },
    {
      id: 9,
      takes: 'guard',
      onto: 'case',
      after: 7,
      ends: 8,
      tips: '使用卡槽保护壳',
      errorTips: '您已操作失误，请重新开始游戏！（使用卡槽保护壳之前需要使用m.2硬盘）',
      says: ['talk1', '盖回去，少颗螺丝，猫，交出来'],
    },
    {
      id: 10,
      takes: 'graphics',
      onto: 'case',
      after: 1,
      tips: '使用显卡',
      says: ['talk2', '这块好，最烫的就是它'],
    },
    {
      id: 12,
      extra: true,
      takes: 'power',
      onto: 'case',
      after: 1,
      ends: 13,
      says: ['talk1', '电源坐稳了，线组在外面看着'],
    },
    {
      id: 13,
      takes: 'modular',
      onto: 'case',
      after: 1,
      tips: '拖动线组到电源，|拖动模组电源到机箱',
      says: ['talk1', '线理得比我头发整齐'],
    },
    {
      id: 14,
      of: 'plugBox',
      by: 'left',
      after: [10, 13],
      tips: '左滑插上显卡电源',
      says: ['talk2', '通电的感觉，尾巴都直了'],
    },
    { id: 15, takes: 'fan', onto: 'case', after: 1, tips: '使用风冷', says: ['talk1', '风往上吹，刚好吹我刘海'] },
    { id: 16, takes: 'disk', onto: 'case', after: 1, tips: '使用硬盘', says: ['talk1', '三千张猫的照片，全放这儿'] },
    { id: 17, takes: 'lid', onto: 'case', tips: '使用盖板', says: ['talk1', '合体，按开机'] },
  ],
  game: {
    room: picture(backdrop('bedroom', 'night')),
    man: figure(man, { at: [-265, -345], scale: 0.92 }),
    wife: figure(wife, { at: [270, -345], scale: 0.9 }),
    before_win2: group({ cat: figure(cat, { at: [285, -345], scale: 0.62 }) }),
    after_win2: figure(sleeper, { at: [40, 52], scale: 0.72, hidden }),
    box: picture(box, { at: CASE }),
    innards: group(
      {
        after_1: picture(board, { hidden }),
        from1to7: picture(slat, { at: SLOT, hidden }),
        after_8: picture(drive, { at: SLOT, hidden }),
        after_9: picture(slat, { at: SLOT, hidden }),
        from2to3: picture(
          drawing(() => rect(-34, -34, 68, 68, '#123f30', 4)),
          { at: SOCKET, hidden },
        ),
        from2to3b: picture(raised, { at: [SOCKET[0], SOCKET[1] + 46], hidden }),
        from3to5: group({ chip: picture(chip), frame: picture(frame) }, { at: SOCKET, hidden }),
        from4to5: picture('foam', { at: SOCKET, size: 40, hidden }),
        after_5: picture(pump, { at: [19, 66], hidden }),
        after_6: picture(sticks, { at: [70, 10], hidden }),
        after_10: picture(card, { at: [-4, -84], hidden }),
        after_12: picture(power, { at: [-60, -150], hidden }),
        after_13: picture(wired, { at: [-60, -150], hidden }),
        after_14: picture(plug, { at: [134, -84], hidden }),
        after_15: picture(fanArt, { at: [112, 150], hidden, has: [spins] }),
        after_16: picture(disk, { at: [80, -150], hidden }),
        after_17: picture(lid, { hidden }),
        after_win: picture(
          drawing(
            () =>
              rect(-165, -215, 330, 430, 'none', 20, 'stroke="#ff5fb8" stroke-width="14"') +
              rect(-150, -200, 300, 400, 'none', 14, 'stroke="#5fe0ff" stroke-width="8"'),
          ),
          { hidden, has: [glows] },
        ),
      },
      { at: CASE },
    ),
    after_1b: group({ flapBox: picture(flap, { at: [18, -65], size: 90 }, { click: area([0, 0]) }) }, { hidden }),
    after_10b: group(
      { plugBox: picture(loosePlug, { at: [214, -296], size: 110 }, { click: area([0, 0]) }) },
      { hidden },
    ),
    after_lose: picture('smoke', { at: [40, 60], size: 420, hidden }),
    after_7: picture('screw', { at: [325, -335], size: 44, angle: 60, hidden }),
    case: area([340, 440], { at: CASE }),
  },
});
