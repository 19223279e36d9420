// The further back in the fridge, the older it gets. The museum takes everything, and mother puts new leftovers in.

import { dot, oval, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, figure, type Place, picture, words } from '../../../workshop/kit/index.ts';
import { carried } from '../../level/eventScene/eventScene.scene.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;

const inside = drawing(
  () =>
    rect(-170, -520, 340, 520, '#c9d6e8', 20) +
    rect(-154, -504, 308, 488, '#eef6ff', 12) +
    [0, 1, 2].map(i => rect(-154, -384 + i * 122, 308, 10, '#a9c0da')).join(''),
);
const shut = drawing(
  () =>
    rect(-170, -520, 340, 520, '#b9c9de', 20) +
    rect(-162, -512, 324, 180, '#dfeaf7', 14) +
    rect(-162, -322, 324, 314, '#dfeaf7', 14) +
    rect(128, -430, 14, 80, '#8d9db8', 6) +
    rect(128, -300, 14, 110, '#8d9db8', 6),
);
const mould = drawing(
  () =>
    [...Array(9)]
      .map((_, i) => dot(-110 + ((i * 73) % 220), -430 + ((i * 97) % 380), 18 + (i % 3) * 8, '#9ab36a', 'opacity=".8"'))
      .join(''),
  () => ({ x: -160, y: -510, width: 320, height: 500 }),
);
const wet = drawing(
  () => [...Array(12)].map((_, i) => oval(-120 + ((i * 61) % 240), -440 + ((i * 83) % 390), 9, 14, '#8fd4ff')).join(''),
  () => ({ x: -160, y: -510, width: 320, height: 500 }),
);
/** One of the finds, with its date. */
const find = (
  what: Parameters<typeof carried>[0],
  at: readonly [number, number],
  year: string,
  size = 84,
  more: Place = {},
) =>
  carried(
    what,
    { at, size, ...more },
    { year: words(year, { letters: 22, color: '#ffffff', rim: '#4a3558', rimWidth: 5 }, { at: [0, -size * 0.42] }) },
  );

const mother = person('mother', {
  mood: 'happy',
  slots: { after_win2: { icon: 'pot-of-food', at: 'handRight', size: 100, hidden } },
  acts: { while_each: { motion: 'still', mood: 'shy' }, at_win2: { motion: 'give', mood: 'joy' } },
});
const expert = person('oldMan', {
  wears: 'suit',
  color: 'brown',
  mood: 'shocked',
  slots: { glasses: { look: 'glasses' }, lens: { icon: 'draw:magnifier', at: 'handRight', size: 110 } },
  acts: {
    animation: { motion: 'lookAround', mood: 'shocked' },
    while_each: { motion: 'still', mood: 'love' },
    at_win2: { motion: 'thumbsUp', mood: 'love' },
  },
});

const DIG = ['talk2', '别急，先拿最新的，越往里越老'] as const;

export default toolJobScene({
  id: 31553,
  name: '冰箱翻出老古董',
  title: '清空冰箱再擦干净',
  levelType: '搞笑',
  view: { at: [0, -80], width: 740 },
  bubbles: {
    talk1: { at: [-265, 40], voice: 'woman' },
    talk2: { at: [275, 45], tail: 'right', voice: 'oldMan' },
  },
  lines: {
    start: ['talk1', '冰箱满了，剩菜往哪放'],
    start2: ['talk2', '等等，我是博物馆的，让我看看'],
    no_1: ['talk1', '先把插头往下拔，我怕它咬人'],
    no_2: ['talk2', '门开开，文物在里面喊我'],
    no_21: DIG,
    no_22: DIG,
    no_23: DIG,
    no_24: DIG,
    no_25: DIG,
    no_26: DIG,
    no_3: DIG,
    no_4: ['talk1', '冰还硬着，先撒点盐水'],
    no_7: ['talk1', '清洁剂还没喷呢'],
    no_6: ['talk1', '冰还厚着呢，先铲了'],
    no_8: ['talk1', '霉斑还赖着，使劲擦'],
    no_9: ['talk1', '还湿着呢，先擦干'],
    no_12: ['talk1', '还有味儿，放点香的'],
    win: ['talk2', '这冰箱，我们连底座一起展'],
    win2: ['talk1', '那这碗先放着，过两百年你再来'],
  },
  vain: {
    else: [
      ['talk1', '还能吃，别扔'],
      ['talk2', '轻拿轻放，这是历史'],
    ],
  },
  tools: {
    salt: ['icon:salt', '盐水'],
    shovel: ['spatula', '冰铲'],
    cleaner: ['detergent', '清洁剂'],
    sponge: ['icon:sponge', '海绵'],
    rag: ['rag', '抹布'],
    gun: ['pressureWasher', '高压水枪'],
    lemon: ['icon:lemon', '柠檬'],
  },
  places: { crate: '展柜', inner: '冰箱里' },
  steps: [
    { id: 1, of: 'plug', by: 'down', tips: '下滑拔掉插头', says: ['talk1', '嗡了二十年，它第一次安静'] },
    { id: 2, of: 'shutDoor', by: 'tap', after: 1, tips: '点击打开冰箱', says: ['talk2', '这味道，有年代感'] },
    { id: 21, takes: 'rice', onto: 'crate', after: 2, tips: '拖动剩饭到展柜', says: ['talk1', '昨天的，热热能吃'] },
    {
      id: 22,
      takes: 'mooncake',
      onto: 'crate',
      after: 21,
      tips: '拖动月饼到展柜',
      says: ['talk1', '二零零八年的，五仁，没人吃'],
    },
    {
      id: 23,
      takes: 'fish',
      onto: 'crate',
      after: 22,
      tips: '拖动冻鱼到展柜',
      says: ['talk2', '年年有鱼，就是同一条'],
    },
    {
      id: 24,
      takes: 'wine',
      onto: 'crate',
      after: 23,
      tips: '拖动酒坛到展柜',
      says: ['talk2', '明朝的坛子，你拿来泡萝卜'],
    },
    {
      id: 25,
      takes: 'bronze',
      onto: 'crate',
      after: 24,
      tips: '拖动铜锅到展柜',
      says: ['talk1', '我说火锅怎么少了个锅'],
    },
    { id: 26, takes: 'egg', onto: 'crate', after: 25, tips: '拖动大蛋到展柜', says: ['talk2', '恐龙蛋，还是双黄的'] },
    {
      id: 3,
      takes: 'mammoth',
      onto: 'crate',
      after: 26,
      tips: '拖动冰块到展柜',
      says: ['talk1', '买房的时候就在里面了'],
    },
    { id: 4, takes: 'salt', onto: 'inner', works: 'pour', after: 3, says: ['talk1', '冰化了，原来后面还有墙'] },
    { id: 6, takes: 'shovel', onto: 'inner', works: 'hit', after: 4, says: ['talk2', '慢点铲，每层都是一个朝代'] },
    { id: 7, takes: 'cleaner', onto: 'inner', works: 'dab', after: 6, says: ['talk1', '霉斑说它也是老住户'] },
    { id: 8, takes: 'sponge', onto: 'inner', works: 'rub', after: 7, says: ['talk1', '白的，我一直以为是绿的'] },
    { id: 9, takes: 'rag', onto: 'inner', works: 'rub', after: 8, says: ['talk2', '擦掉了，壁画，没了'] },
    { id: 12, takes: 'lemon', onto: 'inner', after: 9, says: ['talk1', '放半个柠檬，能放到下个世纪'] },
    { id: 16, of: 'plug2', by: 'up', after: 12, tips: '上滑插上插头', says: ['talk1', '又嗡了，还是老声音'] },
    {
      id: 10,
      trap: true,
      takes: 'gun',
      onto: 'inner',
      works: 'rub',
      errorTips: '您的操作已失误，正确操作为：拖动抹布到冰箱里',
      says: ['talk1', '水漫到插座了，快跑'],
    },
  ],
  game: {
    kitchen: picture(backdrop('kitchen')),
    mother: figure(mother, { at: [-270, -345], scale: 0.86 }),
    expert: figure(expert, { at: [280, -345], scale: 0.86 }),
    fridge: picture(inside, { stands: [-10, -345] }),
    before_8: picture(mould, { stands: [-10, -345] }),
    from4to9: picture(wet, { stands: [-10, -345], hidden }),
    from7to8: picture('foam', { at: [-10, -90], size: 260, hidden }),
    after_12: picture('icon:lemon', { at: [-70, 70], size: 70, hidden }),
    after_9: picture('sparkles', { at: [70, 60], size: 90, hidden }),
    mammoth: find('icon:mammoth', [-70, 118], '冰河世纪', 120),
    egg: find('icon:egg', [70, 112], '一亿年前', 96),
    bronze: find('cauldron', [-80, -6], '商朝', 96),
    wine: find('wineJar', [60, -6], '明朝', 86),
    fish: find('icon:fish', [-80, -132], '1999', 96),
    mooncake: find('icon:moon-cake', [60, -132], '2008', 82),
    rice: find('icon:cooked-rice', [-10, -262], '昨天', 92),
    crate: area([220, 330], { at: [255, -170] }),
    pedestal: picture(
      drawing(
        () =>
          rect(-80, -60, 160, 60, '#b98a5a', 8) +
          rect(-70, -160, 140, 100, '#d9f0ff', 6, 'opacity=".7" stroke="#5f93ba" stroke-width="6"'),
      ),
      { stands: [200, -339], scale: 0.86 },
    ),
    after_21: picture('icon:cooked-rice', { at: [168, -262], size: 44, hidden }),
    after_24: picture('wineJar', { at: [204, -262], size: 46, hidden }),
    after_26: picture('icon:egg', { at: [238, -262], size: 46, hidden }),
    inner: area([330, 500], { at: [-10, -95] }),
    shutDoor: picture(shut, { stands: [-10, -345] }, { click: area([0, 0]) }),
    socket: picture('socket', { at: [-255, 243], size: 110 }),
    plug: picture(
      drawing(() => rect(-7, -20, 14, 60, '#3a3346') + rect(-24, -52, 48, 38, '#3a3346', 8)),
      { at: [-255, 208], size: [84, 120] },
      { click: area([0, 0]) },
    ),
    plug2: picture(
      drawing(() => rect(-7, -20, 14, 60, '#3a3346') + rect(-24, -52, 48, 38, '#3a3346', 8)),
      { at: [-255, 145], size: [84, 120], hidden },
      { click: area([0, 0]) },
    ),
  },
});
