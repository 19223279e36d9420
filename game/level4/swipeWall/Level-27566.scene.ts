// A woman is so hot that she smokes, and gets ready for the coolest place she knows. The whole
// town is in the water already, like dumplings in a pot. She cools down, piece by piece.

import { line, path, rect } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';

const STRAPS = { color: 'yellow', sleeve: 'none', neck: 'strap', print: 'dots' } as const;
const HOTPOT = { color: 'red', print: 'flowers', printColor: 'yellow' } as const;
const ICY = { color: 'sky', trim: 'blue' } as const;
const SHORTS = { color: 'orange', length: 0.3, flare: 6 } as const;
const LONG = { color: 'plum', length: 0.95, flare: 34 } as const;

/** A band and a brim, and nothing on top. */
const visor = drawing(
  () =>
    path('M6 36 Q90 18 174 36 L173 50 Q90 32 7 50 Z', '#4f7df0') +
    path('M24 46 Q90 30 156 46 Q176 64 148 70 Q90 54 32 70 Q4 64 24 46 Z', '#3560cf'),
  () => ({ x: 0, y: 26, width: 180, height: 46 }),
);
const onHead = { icon: visor, at: 'head', size: 134, dy: 75, z: 97 } as const;
/** Shares fall in green and rise in red. */
const shares = (ways: string, color: string) =>
  drawing(
    () => rect(4, 4, 132, 112, '#ffffff', 14) + line(ways, color, 11),
    () => ({ x: 0, y: 0, width: 140, height: 120 }),
  );
const FALL = shares('20,26 48,54 70,40 120,98', '#2fa866');
/** It reaches over her head. */
const skewer = collage(
  [drawing(() => line('0,260 140,0', '#a87440', 9)), 0, 0],
  ['icon:roasted-sweet-potato', 72, 146, 104],
);
const RISE = shares('20,96 48,64 70,78 120,22', '#e8434f');

const woman = person('woman', {
  hair: 'long',
  hairColor: 'black',
  wears: 'nothing',
  shoes: 'boots',
  shoeColor: 'brown',
  mood: 'worried',
  slots: {
    before_won: { icon: 'draw:smoke', at: 'head', size: 150, dy: -40, z: -5 },
    after_lost: { icon: 'draw:smoke', at: 'head', size: 280, dy: -80, z: -6, hidden: true },
    kuzi: { wear: 'trousers', color: 'denim' },
    yifu: { wear: 'top', color: 'wine', sleeve: 'long', neck: 'high', loose: 0.7, ease: 5 },
    han: { look: 'sweat' },
    quan: { icon: 'ring-buoy', at: 'chest', size: 170, dy: 50, z: 90, hidden: true },
  },
  acts: {
    at_start: { motion: 'wipe', mood: 'worried' },
    at_won: { motion: 'wave', mood: 'joy', shows: ['quan'] },
    at_won_2: { motion: 'still', mood: 'shocked', shows: ['quan'] },
    at_won_3: { motion: 'still', mood: 'worried', shows: ['quan'] },
    at_lost: { motion: 'wipe', mood: 'worried' },
    at_lost_2: { motion: 'still', mood: 'shocked' },
  },
});
const ring = { icon: 'ring-buoy', at: 'chest', size: 170, dy: 50, z: 90 } as const;
const SWIMS = { animation: { motion: 'float', mood: 'worried' } } as const;
const swimmer = (who: 'man' | 'girl' | 'oldWoman' | 'clerk' | 'boy' | 'chef') =>
  person(who, { slots: { ring }, acts: SWIMS });
/** Comes up when she looks round. */
const crowd = (all: Items) => group({ after_won_2: group(all, { hidden: true }) });
const uncle = person('oldMan', {
  wears: 'shorts',
  color: 'teal',
  slots: {
    vest: { wear: 'top', sleeve: 'none', neck: 'strap', color: 'white' },
    ring: { ...ring, hidden: true },
    hongshu: { icon: skewer, at: 'handRight', size: 335, grip: [0.23, 0.97], hidden: true },
  },
  acts: {
    at_won_3: { motion: 'wave', mood: 'happy', shows: ['ring'] },
    at_won: { motion: 'idle', mood: 'sleepy', shows: ['ring'] },
    at_won_2: { motion: 'idle', mood: 'sleepy', shows: ['ring'] },
    at_lost_2: { motion: 'holdUp', mood: 'happy', shows: ['hongshu'] },
  },
});

export default dressUpScene({
  id: 27566,
  name: '热到冒烟了',
  title: '帮她从头凉到脚',
  levelType: '搞笑',
  view: { at: [0, -60], width: 700 },
  bubbles: {
    nv_talk: { at: [0, 0] },
    nv_talk2: { at: [-150, 0], who: 'jiesuan_nv' },
    ye_talk2: { at: [-230, -20], who: 'lost_ye' },
    ye_talk: { at: [205, -45], tail: 'right' },
  },
  copies: ['jiesuan_nv'],
  speaks: 'nv_talk',
  endsEarly: true,
  isLostHere: true,
  goes: { lost_2: { lost_ye: [-250, -545] } },
  lines: {
    start: ['nv_talk', '热得我头顶都冒烟了'],
    won: ['nv_talk2', '大海，我一个人来凉快了'],
    won_2: ['nv_talk2', '怎么全城的人都在水里'],
    won_3: ['ye_talk', '姑娘往里挪挪，这锅饺子还差俩'],
    lost: ['nv_talk', '忙活半天，烟更大了'],
    lost_2: ['', '', 0.5],
    lost_3: ['ye_talk2', '姑娘别动，我烤个红薯'],
    nothing: ['nv_talk', '站着不动，也出了二两汗'],
  },
  steps: [
    {
      asks: '胳膊最烫，先给它降温',
      left: ['防晒衣', outfit('coat', { color: 'yellow', length: 0.2 }), '晒不着了，改成蒸的了'],
      right: ['冰袖', 'alone', '胳膊提前过冬了', { wear: 'armSleeves', ...ICY }],
      answer: 'right',
    },
    {
      asks: '谁让我七月还穿高领毛衣',
      hides: ['yifu'],
      left: ['火锅店T恤', outfit('top', HOTPOT), '衣服上写着特辣，看着就热', { wear: 'top', ...HOTPOT }],
      right: ['小吊带', outfit('top', STRAPS), '脖子终于露头了', { wear: 'top', ...STRAPS }],
      answer: 'right',
    },
    {
      asks: '裤子粘腿上，得撕下来',
      hides: ['kuzi'],
      left: ['热裤', drawProp('shorts', { color: 'orange' }), '叫热裤，其实挺凉', { wear: 'trousers', ...SHORTS }],
      right: ['长裙', outfit('skirt', LONG), '裙子里面自己有个夏天', { wear: 'skirt', ...LONG }],
      answer: 'left',
    },
    {
      asks: '靴子里的水，快烧开了',
      hides: ['shoes'],
      left: ['运动鞋', 'alone', '跑得快，热得也快', { shoes: 'sneakers', color: 'red' }],
      right: [
        '凉拖',
        drawProp('flipFlops', { color: 'sky' }),
        '十个脚趾，排着队乘凉',
        { shoes: 'slippers', color: 'sky' },
      ],
      answer: 'right',
    },
    {
      asks: '脑门烫得能煎蛋了',
      left: [
        '退热贴',
        drawProp('plasterPad', { color: 'sky' }),
        '滋的一声，冒了股白烟',
        [
          { icon: 'draw:plasterPad', color: 'sky', at: 'head', size: 76, dy: 46, z: 95 },
          { icon: 'draw:smoke', color: 'white', at: 'head', size: 80, dy: -20, z: -5 },
        ],
        ['han', 'before_won'],
      ],
      right: ['数学考卷', 'icon:memo', '一看分数，又冒一头汗', { look: 'sweat' }],
      answer: 'left',
    },
    {
      asks: '肚子里也着火了',
      left: ['炸鸡汉堡', 'icon:hamburger', '鸡刚出锅，我也是'],
      right: ['冰西瓜', 'icon:watermelon', '咬一口，牙都打哆嗦', { icon: 'watermelon', at: 'handRight', size: 110 }],
      answer: 'right',
    },
    {
      asks: '再看点让人心凉的',
      left: ['跌了的股票', FALL, '凉了，从心凉到钱包'],
      right: ['涨了的股票', RISE, '一高兴，又热起来了'],
      answer: 'left',
    },
    {
      asks: '想吹点风，家里又停电了',
      left: ['小电扇', 'fan', '没电，我举着它自己转圈'],
      right: ['大树', 'tree', '躲树底下，风还不要钱'],
      answer: 'right',
    },
    {
      asks: '头发贴脖子，太阳晒脸，一次解决',
      left: ['皮筋', 'hairTie', '脖子凉了，脸还在烤'],
      right: ['空顶帽', visor, '脸凉了，脖子长痱子了', onHead],
      third: [
        '扎头发戴帽子',
        'head',
        '上面下面，都通风了',
        [{ hair: 'braid', color: 'black' }, onHead],
        ['hair', '退热贴'],
      ],
      opening: 'merge',
      answer: 'third',
    },
    {
      asks: '人凉了，还得找个凉快地方待着',
      left: ['市中心', 'icon:cityscape', '两边都是楼，正好夹着烤'],
      right: ['海边', 'icon:beach-with-umbrella', '票买好了，站票'],
      answer: 'right',
    },
    {
      asks: '路上喝一杯，左边那杯不要糖就好了',
      left: ['全糖奶茶', 'icon:bubble-tea', '喝完更渴，又买了一杯', { icon: 'bubble-tea', at: 'handLeft', size: 90 }],
      right: ['饼干', 'icon:cookie', '嘴里起沙尘暴了'],
      third: [
        '无糖奶茶',
        'icon:cup-with-straw',
        '糖没了，冰给了一大桶',
        { icon: 'cup-with-straw', at: 'handLeft', size: 110 },
      ],
      opening: 'double',
      stands: 'left',
      answer: 'third',
    },
  ],
  s1: {
    street: picture(backdrop('street')),
    after_8_2: picture('tree', { stands: [265, -250], size: 430, hidden: true }),
    nv: figure(woman, { at: [0, -540] }),
    lost_ye: figure(uncle, { at: [-640, -545] }),
  },
  s2: {
    sea: picture(backdrop('seaside')),
    far: crowd({
      p1: figure(swimmer('man'), { at: [-310, -330], scale: 0.6 }),
      p2: figure(swimmer('girl'), { at: [-40, -330], scale: 0.6 }),
      p3: figure(swimmer('chef'), { at: [45, -330], scale: 0.6 }),
      p4: figure(swimmer('clerk'), { at: [130, -330], scale: 0.6 }),
      p5: figure(swimmer('oldWoman'), { at: [322, -330], scale: 0.6 }),
    }),
    waves: picture('seaFront', { at: [0, -215], anchor: [0.5, 1], size: [900, 500] }),
    near: crowd({
      p6: figure(swimmer('boy'), { at: [35, -590], scale: 0.8 }),
      ye: figure(uncle, { at: [215, -650], scale: 0.95 }),
    }),
    jiesuan_nv: figure(woman, { at: [-150, -650], scale: 0.95 }),
    waves2: picture('seaFront', { at: [0, -450], anchor: [0.5, 1], size: [900, 500] }),
  },
});
