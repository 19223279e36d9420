// A painter has finished a landscape, and eleven queue to get into it. Whoever ordered it has paid for the empty space.

import { dot, line, path } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { backdrop, component, figure, fullLength, group, picture } from '../../../workshop/kit/index.ts';
import { carried, lots, partInfoScene } from './partInfo.scene.ts';

const SCROLL = -425;
const hidden = true;

/** Nothing has bitten yet. */
const rod = drawing(
  () =>
    line('6,150 100,34 132,10', '#7a5230', 8) +
    path('M132 10V104', 'none', 'stroke="#5b4668" stroke-width="3"') +
    dot(132, 108, 7, '#e0313a'),
  () => ({ x: 0, y: 4, width: 142, height: 152 }),
);
const old = person('oldMan', {
  pose: 'sit',
  wears: 'scholar',
  slots: { hat: { look: 'strawHat' }, rod: { icon: rod, at: 'handRight', size: 170, grip: [0.04, 0.96] } },
  acts: { at_win2: { motion: 'talk', mood: 'smug' } },
});
const herd = person('boy', {
  wears: 'robe',
  color: 'green',
  hair: 'buns',
  hairColor: 'black',
  pose: 'sit',
  mood: 'joy',
});
const swims = component('NodeAnimation', { size: 5, seconds: 2.6 });
const rises = component('NodeAnimation', { motion: 'beat', size: 6, seconds: 2 });

type Look = Parameters<typeof picture>[0];
const painted = (
  what: Look,
  at: readonly [number, number],
  size: number,
  room = { at, width: Math.max(130, size), height: Math.max(120, size) },
) =>
  ({
    item: carried(what, { size: Math.min(130, Math.max(100, size)), reach: [130, 110] }),
    room: [room.width, room.height, { at: room.at }],
    there: picture(what, { at, size, has: [swims] }),
  }) as const;

const TREE = [-250, 90] as const;
const { places, itemRoot } = lots(
  {
    1: painted('icon:full-moon', [-60, 310], 90, { at: [0, 310], width: 560, height: 130 }),
    2: painted('icon:hut', [200, 95], 130, { at: [170, 70], width: 300, height: 200 }),
    3: { ...painted('steam', [215, 180], 70), there: picture('steam', { at: [220, 190], size: 80, has: [rises] }) },
    4: painted('boat', [30, -170], 230),
    5: {
      item: carried(fullLength(old), { size: 120 }),
      room: [190, 170, { at: [30, -100] }],
      there: group({ anglerSk: figure(old, { scale: 0.3 }) }, { at: [20, -150], has: [swims] }),
    },
    6: painted('icon:fish', [-235, -165], 90, { at: [-220, -190], width: 220, height: 170 }),
    7: painted('icon:swan', [250, -170], 110, { at: [250, -180], width: 180, height: 180 }),
    8: {
      item: carried('icon:cherry-blossom', { size: 110 }),
      room: [170, 190, { at: [TREE[0], TREE[1] + 50] }],
      there: group(
        {
          one: picture('icon:cherry-blossom', { at: [-45, 40], size: 58 }),
          two: picture('icon:cherry-blossom', { at: [35, 70], size: 66 }),
          three: picture('icon:cherry-blossom', { at: [0, 10], size: 50 }),
        },
        { at: TREE },
      ),
      before: { new8: group({}, { hidden }) },
    },
    9: painted('icon:water-buffalo', [-160, -300], 150, { at: [-40, -330], width: 480, height: 130 }),
    10: {
      item: carried(fullLength(herd), { size: 110 }),
      room: [150, 140, { at: [-160, -265] }],
      there: group({ herdSk: figure(herd, { scale: 0.26 }) }, { at: [-152, -285] }),
    },
    11: {
      item: carried('stampSeal', { size: 90 }),
      room: [130, 120, { at: [270, -330] }],
      there: picture('sealPrint', { at: [275, -330], size: 76 }),
    },
  },
  { at: [255, -560] },
);

const painter = person('scholar', {
  color: 'grey',
  slots: { beard: { look: 'beard', color: 'grey' }, brush: { icon: 'draw:writingBrush', at: 'handRight', size: 130 } },
  acts: { at_win: { motion: 'scared', mood: 'shocked' } },
});
const buyer = person('official', {
  mood: 'angry',
  acts: { animation: 'argue', at_win2: { motion: 'still', mood: 'shocked' } },
});
const bird = animal('bird', { mood: 'smug' });

export default partInfoScene({
  id: 28775,
  name: '排队进画里',
  title: '让十一位住进画里',
  loses: { seconds: 180 },
  levelType: '动脑',
  view: { at: [0, 60], width: 750 },
  bubbles: {
    talk1: { at: [180, -500], who: 'anybody', tail: 'right', voice: 'boy' },
    talk2: { at: [-180, -420], voice: 'oldMan', who: 'painterSk' },
    talk3: { at: [180, -420], who: 'after_win', tail: 'right' },
    talk4: { at: [50, 20], who: 'anglerSk' },
    there: { at: [0, 0], who: 'anybody', voice: 'boy' },
  },
  sounds: { bgm: { music: 'home' } },
  lines: {
    win: ['talk3', '我订的是留白，白呢'],
    win2: ['talk4', '你站的那儿，就是留白'],
    ready_8: ['talk1', '我住树上，插队的总算走了'],
    wrong: ['talk2', '放错了，我可没有橡皮'],
    bird: ['talk2', '那只鸟没排队，赶到屋顶去'],
  },
  vain: { before_2: { birdBox: ['talk2', '让它待着，屋子还没盖'] }, birdBox: 'bird', brought: 'wrong' },
  steps: [
    { id: 1, tips: '拖动月亮到画的天上', says: ['talk1', '我住最高那层'], next: ['there', '这儿信号真好'] },
    { id: 2, tips: '拖动茅屋到山坡', says: ['talk1', '给我块山坡，不要海景'], next: ['there', '一室零厅，够了'] },
    { id: 3, tips: '拖动炊烟到屋顶', says: ['talk1', '没我，屋里就没人做饭'], next: ['there', '今天炖的是白菜'] },
    { id: 4, tips: '拖动小船到河中间', says: ['talk1', '我得有水，不然是木盆'], next: ['there', '画慢点，我晕船'] },
    {
      id: 5,
      tips: '拖动老翁到船上',
      says: ['talk1', '我吃水上饭，脚可不能湿'],
      next: ['there', '别出声，鱼还没排到呢'],
    },
    {
      id: 6,
      tips: '拖动鱼到河左边',
      says: ['talk1', '水我要有树影的那边，离他远点'],
      next: ['there', '他钓右边，我住左边'],
    },
    {
      id: 7,
      tips: '拖动天鹅到河右边',
      says: ['talk1', '哪边飘饭香，哪边的水就归我'],
      next: ['there', '脖子酸，画短点'],
    },
    {
      id: 8,
      tips: '拖动树上的鸟到屋顶，|拖动花到树上',
      says: ['talk1', '我住树上，可有只鸟插队'],
      next: ['there', '终于轮到我开了'],
    },
    { id: 9, tips: '拖动牛到草地', says: ['talk1', '我的床得能吃，嫩一点'], next: ['there', '这草嚼着像纸'] },
    { id: 10, tips: '拖动牧童到牛背上', says: ['talk1', '没排上号，找个四条腿的驮我'], next: ['there', '牛不要票'] },
    {
      id: 11,
      tips: '拖动印章到画的右下角',
      says: ['talk1', '我压轴，右下角留着吧'],
      next: ['there', '盖了章，谁也别想出去'],
    },
  ],
  game: {
    room: picture(backdrop('room')),
    scroll: picture('landscapeScroll', { stands: [0, SCROLL] }),
    tree: picture('tree', { stands: [TREE[0], -60], size: 190 }),
    mirrored: picture('tree', { at: [TREE[0], -188], size: 190, scale: [1, -0.8], opacity: 70 }),
    places,
    painterSk: figure(painter, { at: [-250, -655], scale: 0.4 }),
    after_win: figure(buyer, { at: [250, -655], scale: 0.4, hidden }),
    birdSk: figure(bird, { at: [168, 112], scale: 0.26, hidden }),
  },
  boxes: {
    birdBox: carried(fullLength(bird), { at: [TREE[0], TREE[1] + 60], size: 90 }),
    itemRoot,
  },
});
