// A villain has taken her up a cliff and sleeps. She climbs down whatever can be tied together, and misses the stairs.

import { line, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  component,
  counter,
  figure,
  group,
  picture,
  type Shard,
  shadowless,
  shards,
} from '../../../workshop/kit/index.ts';
import { chapter } from '../eventScene/chapters.scene.ts';
import { carried, eventScene, touched } from '../eventScene/eventScene.scene.ts';

const hidden = true;
const floats = [component('NodeAnimation', { motion: 'float', size: 8 })];

const brown = drawProp('icon:feather');
/** As white as the gull that has lost it. */
const feather = drawing(
  () => brown.svg().replaceAll('#f3ad61', '#ffffff').replaceAll('#d3883e', '#d5dbe3').replaceAll('#a56953', '#9b9b9b'),
  brown.box,
);
/** On its upper edge stands the hut. */
const cliff = drawing(
  () =>
    shape('0,20 300,10 322,40 300,190 316,330 282,470 300,600 262,690 0,690', '#c2a184') +
    shape('0,0 290,-6 330,16 318,44 270,36 210,52 130,38 60,54 0,40', '#9ccf7e') +
    line('40,170 120,190', '#a58468', 8) +
    line('150,330 230,315', '#a58468', 8) +
    line('30,500 110,515', '#a58468', 8),
  () => ({ x: 0, y: -10, width: 330, height: 700 }),
);
/** Cut into it, and overgrown. */
const steps = drawing(
  () => {
    const across = (i: number) => Math.abs((i % 16) - 8) * 22;
    return repeat(
      32,
      i => rect(across(i), i * 22, 70, 22, '#8a6a4c', 3) + rect(across(i), i * 22, 70, 12, '#f0dcb8', 3),
    );
  },
  () => ({ x: 0, y: 0, width: 250, height: 704 }),
);
/** On the stairs: here and there a step looks out. */
const BUSHES = [
  [-200, 110],
  [-300, 20],
  [-310, -90],
  [-180, -160],
  [-190, -270],
  [-310, -330],
  [-300, -450],
  [-185, -530],
] as const;
/** The foot of another one, at the beach. */
const foot = drawing(
  () =>
    shape('60,20 170,0 170,330 0,330 22,210 8,120', '#c2a184') +
    shape('44,26 110,-2 172,-4 172,34 120,48 60,40', '#9ccf7e') +
    line('60,140 120,150', '#a58468', 8) +
    line('50,250 130,240', '#a58468', 8),
  () => ({ x: 0, y: -4, width: 170, height: 334 }),
);
const hangs = { motion: 'dangle', mood: 'worried' } as const;
const girl = person('princess', {
  hair: 'long',
  hairColor: 'blonde',
  pose: 'hang',
  mood: 'worried',
  acts: {
    ...Object.fromEntries([1, 2, 3, 5, 6, 7, 8, 9].map(step => [`at_${step}`, hangs])),
    animation: hangs,
    at_4: { motion: 'dangle', mood: 'joy' },
    at_12: { motion: 'scared', mood: 'shocked' },
    at_lose: { motion: 'dangle', mood: 'scared' },
    diao: { pose: 'sit', motion: 'still', mood: 'dizzy' },
    at_win: { pose: 'stand', motion: 'happy', mood: 'joy' },
    at_win2: { pose: 'stand', motion: 'still', mood: 'shocked' },
  },
});
const wildMan = person('man', {
  hair: 'messy',
  wears: 'rags',
  mood: 'happy',
  slots: { beard: { look: 'beard', color: 'black' }, zheng: { wear: 'suit', hidden } },
  acts: { at_3: { motion: 'thumbsUp', mood: 'smug' }, at_win2: { motion: 'point', mood: 'smug' } },
});
const villain = person('thief', {
  mood: 'angry',
  slots: { zhen: { icon: 'draw:pillow', at: 'handRight', size: 170 } },
  acts: { reng: { motion: 'throw', mood: 'angry' } },
});
/** How much larger the bread lies there than it is drawn. */
const BREAD = 1.25;
const bread = drawProp('icon:baguette-bread');
const [upper, lower] = shards(bread, [1, 1], '#fff0cc');
const half = ({ art, at: [x, y] }: Shard, apart: number) =>
  picture(art, { at: [x * BREAD, y * BREAD + apart], scale: BREAD, angle: apart });

export default eventScene({
  id: 26270,
  name: '这悬崖怎么下',
  title: '接根绳子，帮女孩下来',
  levelType: '动脑',
  view: { at: [-20, 90], width: 700 },
  bubbles: {
    nv_talk: { at: [110, 215], voice: 'girl' },
    nan_talk: { at: [95, -60] },
    end_talk: { at: [-30, -255], who: 'nv', voice: 'girl', mood: 'happy' },
  },
  lines: {
    noPath: ['nv_talk', '我背后全是树，哪来的路'],
    wish_9: ['nv_talk', '会扭的那条，滑点也行'],
    wish_3: ['nv_talk', '谁身上布多，借我点'],
    start: ['nv_talk', '坏人睡着了，我得赶紧下去'],
    start2: ['nv_talk', '没带绳子，不吵不掉渣的都给我'],
    last: ['nv_talk', '脚还悬着，底下那张桌子呢'],
    not_10: ['nv_talk', '还高着呢，跳不到桌子上'],
    win: ['end_talk', '终于下来了，我手都麻了'],
    win2: ['nan_talk', '后面有楼梯，你咋不走呢'],
    lose: ['nv_talk', '糟糕，被发现了'],
  },
  vain: {
    LSlide9: ['nv_talk', '这块崖脚后面，有条尾巴在晃'],
    click7: ['nv_talk', '箱子里有绳子，点一下'],
    pai: ['nv_talk', '牌子背对着我，写的啥呀'],
    steps: 'noPath',
    before_win2: 'noPath',
    xie: ['nv_talk', '它夹我，我一松手就下去了'],
    nan: ['nan_talk', '我扮野人的，上下班热死了'],
    move11: ['nv_talk', '这鸡一捏就叫，他该醒了'],
    move12: ['nv_talk', '面包太脆，吊不住我'],
    before_last: { brought: ['nv_talk', '拿来给我，我接在绳子上'] },
    after_last: { else: 'last' },
  },
  sounds: { reng: { sound: 'growl' } },
  steps: chapter(1, [
    { id: 1, tips: '拖动窗帘给女孩', says: ['nv_talk', '太薄了，还不够长'] },
    { id: 2, tips: '拖动地毯给女孩', says: ['nv_talk', '有点扎手，还差一截'] },
    {
      id: 3,
      tips: '拖动野人的衣服给女孩',
      says: [
        ['nan_talk', '拿去，我天天走上走下，热'],
        ['nv_talk', '味道挺大，还是不够'],
      ],
    },
    { id: 4, tips: '拖动海鸥的毛给女孩', says: ['nv_talk', '好痒好痒，笑得没劲了'] },
    { id: 5, tips: '拖动遮阳伞给女孩', says: ['nv_talk', '防晒是防了，还不够'] },
    { id: 6, tips: '拖动树枝给女孩', says: ['nv_talk', '别断别断，再来点'] },
    { id: 7, tips: '点击打开箱子，|拖动绳子给女孩', says: ['nv_talk', '总算有根绳子，就是短'] },
    { id: 8, tips: '拖动垃圾袋给女孩子', says: ['nv_talk', '憋口气，接着往下'] },
    {
      id: 9,
      tips: '左滑右边的悬崖靠近沙滩的位置（有一点点鳗鱼尾巴），出现鳗鱼，|拖动鳗鱼给女孩',
      says: ['nv_talk', '麻麻的，抓着特别醒脑'],
    },
    { id: 10, after: [1, 2, 3, 4, 5, 6, 7, 8, 9], tips: '右滑桌子' },
    {
      id: 11,
      trap: true,
      errorTips: '您的操作已失误，正确操作为：不能拖动尖叫鸡给女孩',
      says: ['nv_talk', '嘘，你叫得比我还响'],
    },
    {
      id: 12,
      trap: true,
      errorTips: '您的操作已失误，正确操作为：不能拖动法棍面包给女孩',
      says: ['nv_talk', '咔嚓一声，刚出炉的真脆'],
    },
  ]),
  game: {
    beach: picture(backdrop('seaside')),
    countLabel: counter(),
    before_lose: picture('zzz', { at: [-190, 350], size: 70 }),
    hut: picture('icon:hut', { at: [-290, 300], size: 150 }),
    ya: picture(cliff, { at: [-240, -215], size: [330, 900] }),
    gan: picture('stick', { at: [-60, 222], size: 150, angle: -40 }),
    steps: picture(steps, { at: [-235, -215] }),
    before_win2: group(
      Object.fromEntries(
        BUSHES.map(([x, y], i) => [`bush${i}`, picture(shadowless('bush'), { at: [x, y], size: 150 })]),
      ),
    ),
    pai: picture(drawProp('sign', { text: '下山/走后面' }), { stands: [-190, 205], size: 124 }),
    huairen: figure(villain, { at: [-270, 195], scale: 0.34, hidden }),
    stall: picture('stall', { stands: [270, -235], size: 220 }),
    move1: carried('curtains', { at: [262, -150], size: 130 }),
    gull: picture('seagull', { at: [290, 70], size: 120, has: floats }),
    move4: carried(feather, { at: [205, 35], size: 90, has: floats }),
    nan: figure(wildMan, { at: [70, -400], scale: 0.6 }),
    move3: carried(undefined, { at: [70, -260], size: [120, 160] }),
    move5: carried('icon:umbrella-on-ground', { at: [290, -340], size: 140 }),
    move9: carried(drawProp('eel', { color: 'navy' }), { at: [305, -480], size: 130, reach: [140, 80], hidden }),
    tail: picture(drawProp('eel', { color: 'navy' }), { at: [262, -476], size: 130 }),
    // Reaches as far as the tail that looks out beside it.
    LSlide9: touched([176, 165], { at: [288, -465] }, { foot: picture(foot, { at: [30, 0], size: [116, 165] }) }),
    move2: carried('carpet', { at: [45, -470], size: 140, reach: [150, 90] }),
    move12: area(
      [100, 100],
      { at: [170, -480] },
      {
        move: area([0, 0]),
        before_12: picture(bread, { size: 100 }),
        after_12: group({ ban: half(upper!, 8), diao: half(lower!, -14) }, { hidden }),
      },
    ),
    move6: carried('stick', { at: [60, -600], size: 100 }),
    xie: carried('icon:crab', { at: [-60, -560], size: 84 }),
    openChest: picture(drawProp('chest', { open: 1, inside: [] }), { at: [185, -605], size: 130, hidden }),
    move7: carried('rope', { at: [185, -585], size: 100, hidden }),
    click7: touched('chest', { at: [185, -605], size: 130 }),
    move8: carried('rubbishBag', { at: [315, -605], size: 110 }),
    move11: carried('rubberChicken', { at: [170, -330], size: 70 }),
    RSlide10: touched('table', { stands: [-290, -650], size: 130 }),
    nv: figure(girl, { at: [-25, -18], scale: 0.5 }),
    nvBox: area([150, 400], { at: [-25, 157] }),
    zhentou: picture('pillow', { at: [-75, 290], size: 60, hidden }),
  },
});
