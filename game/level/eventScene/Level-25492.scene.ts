// A poor family gives its younger son away. Twenty years later he asks his
// brother where all the money comes from: it is his own, from New Year.

import { rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, carried, figure, group, picture, shelf, touched } from '../../../workshop/kit/index.ts';
import { chapter } from './chapters.scene.ts';
import { eventScene } from './eventScene.scene.ts';
import { border, half } from './halves.scene.ts';

const hidden = true;
const FLOOR = -440;
const GROUND = -430;
const idle = (mood: 'neutral' | 'worried' | 'happy' | 'sad' | 'smug' | 'joy') => ({ motion: 'idle', mood }) as const;
/** They stay in their half. */
const coins = (name: string, count: number, x: number) =>
  group(
    Object.fromEntries(
      Array.from({ length: count }, (_, i) => [
        `${name}${i + 1}`,
        carried('icon:coin', { at: [x + (i - (count - 1) / 2) * 88, -590], size: 84 }),
      ]),
    ),
  );

/** Upright, against the wall. */
const piano = drawing(
  () =>
    rect(0, 0, 190, 170, '#4a2f3f', 8) +
    rect(14, 14, 162, 60, '#5e3d50', 6) +
    rect(-6, 84, 202, 30, '#ffffff', 4) +
    repeat(13, i => rect(6 + i * 14, 84, 7, 18, '#2b2446')) +
    rect(6, 170, 14, 16, '#2b2446') +
    rect(170, 170, 14, 16, '#2b2446'),
  () => ({ x: -6, y: 0, width: 202, height: 186 }),
);

const mother = (isOld = false) =>
  person(isOld ? 'oldWoman' : 'mother', {
    wears: 'nothing',
    slots: {
      before_8: { wear: 'raggedDress' },
      after_8: { wear: 'palace', color: 'red', hidden },
      after_12: { icon: 'draw:teaTray', at: 'handLeft', size: 130, hidden },
    },
    acts: { animation: idle('sad'), at_8: idle('joy') },
  });

const father = person('oldMan', {
  wears: 'nothing',
  shoes: 'loafers',
  slots: {
    before_10: { wear: 'rags', color: 'teal' },
    after_10: { wear: 'suit', hidden },
    tea: { icon: 'draw:teaTray', at: 'chest', size: 160 },
  },
  acts: { animation: idle('happy'), at_10: idle('joy') },
});

const LEFT_WINDOW = { at: [-250, 250], size: 150 } as const;
const RIGHT_WINDOW = { at: [110, 250], size: 150 } as const;

export default eventScene({
  id: 25492,
  name: '一家人两本账',
  title: '帮这家人过上好日子',
  loses: { seconds: 240 },
  levelType: '动脑',
  bar: '好日子：',
  view: { at: [0, -190], width: 740 },
  messageAt: [0, 330],
  bubbles: {
    ma_talk: { at: [-280, 130] },
    gege_talk: { at: [-60, -60], who: 'ge1' },
    fu_talk: { at: [245, 150], who: 'fu2', tail: 'right' },
    didi_talk: { at: [-255, -150] },
    yang_talk: { at: [-105, -60] },
    ge_talk: { at: [105, -150], who: ['t_ge', 't_stayGege9'], tail: 'right' },
    qmm_talk: { at: [280, -60], who: ['qmm', 't_mm8'], tail: 'right' },
    qbb_talk: { at: [190, -60], who: 't_qmm_qbb10', tail: 'right' },
    nan_talk: { at: [-230, 140] },
    popo_talk: { at: [200, 140], tail: 'right' },
  },
  vain: {
    window_left: ['ma_talk', '风大，这扇得往右推'],
    window_right: ['ma_talk', '风大，这扇得往左推'],
    before_1: { di1: 'cold' },
    before_2: { di1: 'cold' },
    di1: ['ma_talk', '口说无凭，得有张纸'],
    zhou: ['ma_talk', '一碗粥，养不活两个长个的'],
    didi: { zuo1: 'quiet', zuo2: 'quiet', brought: ['didi_talk', '我不缺啦，给哥哥留着'] },
    t_ge: {
      zuo1: 'notMine',
      zuo2: 'notMine',
      brought: ['ge_talk', '我有课本了，锅里还空着'],
      else: ['ge_talk', '我长大了还您'],
    },
    ma: { brought: ['ma_talk', '我签了八遍，手不听话'], else: ['ma_talk', '娃长个，粥不长'] },
    ge1: { brought: ['gege_talk', '我吃得少，我留下'] },
    before_5: { yang: { brought: ['yang_talk', '我不缺钱，缺点动静'] } },
    yang: { brought: ['yang_talk', '我不缺钱，给孩子花'] },
    before_7: { qmm: { brought: ['qmm_talk', '别给我，看看锅里'] } },
    qmm: { zuo1: 'notOurs', zuo2: 'notOurs', brought: ['qmm_talk', '别给我，老大还没课本'] },
    lie: { zuo1: 'notOurs', zuo2: 'notOurs', brought: 'wallFirst' },
    kuang: { zuo1: 'notOurs', zuo2: 'notOurs', brought: 'wallFirst' },
    guo: { zuo1: ['qmm_talk', '隔壁的钱，咱锅里不煮'], zuo2: ['qmm_talk', '隔壁的钱，咱锅里不煮'] },
    gangqin: { you1: ['yang_talk', '这钱有米味，还给隔壁吧'], you2: ['yang_talk', '这钱有米味，还给隔壁吧'] },
  },
  lines: {
    cold: ['gege_talk', '他还小，风一吹就咳'],
    quiet: ['didi_talk', '校服有了，家里还缺点响动'],
    notMine: ['ge_talk', '隔壁的钱，妈不让拿'],
    notOurs: ['qmm_talk', '隔壁的钱，咱不能要'],
    wallFirst: ['qmm_talk', '墙先裂着，娃等不了'],
    start: ['ma_talk', '两个娃，一碗粥，还让风吹凉了'],
    scene2: ['yang_talk', '小儿子跟我们，样样都得学'],
    scene2_2: ['ge_talk', '我留下，我会烧火'],
    wish_3: ['ma_talk', '一碗粥，养不活两个长个的'],
    wish_4: ['didi_talk', '同学说，我的衣服是背心'],
    wish_5: ['yang_talk', '隔壁太清静了，我不习惯'],
    wish_6: ['ge_talk', '题我都会，就是没有题'],
    wish_8: ['qmm_talk', '人家过年穿红，我穿窟窿'],
    wish_10: ['qbb_talk', '我这身，要饭的都给我让道'],
    wish_11: ['ge_talk', '那窗户就剩个框，猫都嫌风大'],
    wish_7: ['qmm_talk', '锅里的米，互相都不认识'],
    wish_12: ['qmm_talk', '他在茶馆端了半辈子，没端给过我'],
    scene3: ['', '二十年后'],
    '701': ['ge_talk', '妈，我挣钱了，先还您六块'],
    late: ['', '年都过完了，日子还没过好'],
    win: ['nan_talk', '哥，你哪来这么多钱'],
    win2: ['popo_talk', '你俩的压岁钱，妈真帮你们存着'],
  },
  steps: [
    ...chapter(1, [
      { id: 1, tips: '右滑左边的窗户', by: 'right', of: 'window_left', says: ['ma_talk', '左边不漏了'] },
      { id: 2, tips: '左滑右边的窗户', by: 'left', of: 'window_right', says: ['ma_talk', '右边不漏了，玻璃还没装'] },
      {
        id: 3,
        tips: '拖动领养书给右边的夫妻',
        takes: 'book_adopt',
        onto: 'fuqi',
        says: [
          ['fu_talk', '您放心，过年带他回来'],
          ['ma_talk', '压岁钱，妈先帮他存着'],
        ],
      },
    ]),
    ...chapter(2, [
      {
        id: 4,
        tips: '拖动左边的硬币给弟弟',
        takes: 'left',
        onto: 'didi',
        says: ['didi_talk', '新校服，压岁钱又让亲妈存走了'],
      },
      {
        id: 5,
        tips: '拖动左边的硬币到钢琴',
        takes: 'left',
        onto: 'gangqin',
        says: ['yang_talk', '再弹一遍，邻居搬走第三家了'],
      },
      {
        id: 6,
        tips: '拖动右边的硬币给哥哥',
        takes: 'right',
        onto: 't_ge',
        says: ['ge_talk', '课本是旧的，答案都写好了'],
      },
      {
        id: 7,
        tips: '拖动右边的硬币到锅',
        takes: 'right',
        onto: 'guo',
        says: ['qmm_talk', '加了个蛋，一家人看了半天'],
      },
    ]),
    ...chapter(3, [
      {
        id: 9,
        tips: '拖动硬币给哥哥',
        takes: 'money',
        onto: 't_stayGege9',
        says: ['ge_talk', '西装一穿，粥都喝得慢了'],
      },
      { id: 8, tips: '拖动硬币给妈妈', takes: 'money', onto: 't_mm8', says: ['qmm_talk', '红的，过年不用换了'] },
      {
        id: 10,
        tips: '拖动硬币给爸爸',
        takes: 'money',
        onto: 't_qmm_qbb10',
        says: ['qbb_talk', '我也有份，我打工才回来'],
      },
      {
        id: 12,
        tips: '拖动爸爸手里的茶盘给妈妈',
        takes: 'tray',
        onto: 't_mm8',
        says: ['qmm_talk', '二十年了，总算轮到我这桌'],
      },
      {
        id: 11,
        tips: '拖动硬币到破墙',
        takes: 'money',
        onto: 't_wall11',
        says: ['ge_talk', '墙修好了，妈，装上玻璃了'],
      },
    ]),
  ],
  game: {
    scene1: group({
      wu: picture(backdrop('cave')),
      before_2: picture('icon:dashing-away', { at: [-70, 250], size: 90 }),
      after_1: picture('window', { ...LEFT_WINDOW, hidden }),
      after_2: picture('windowFrame', { ...RIGHT_WINDOW, hidden }),
      window_left: touched(drawProp('window', { open: 1 }), LEFT_WINDOW),
      window_right: touched(drawProp('window', { open: 1 }), RIGHT_WINDOW),
      ma: figure(mother(), { at: [-280, GROUND], scale: 0.98 }),
      ge1: figure(person('boy', { acts: { animation: idle('worried') } }), { at: [-110, GROUND], scale: 0.8 }),
      di1: figure(person('boy', { color: 'sky', acts: { animation: idle('sad') } }), { at: [0, GROUND], scale: 0.68 }),
      fuqi: area([230, 520], { at: [230, -170] }),
      fu2: figure(person('beauty', { acts: { animation: idle('happy') } }), { at: [290, GROUND], scale: 0.95 }),
      fu1: figure(person('boss', { acts: { animation: idle('smug') } }), { at: [165, GROUND], scale: 0.95 }),
      zhou: picture('porridge', { at: [110, -560], size: 100 }),
      book_adopt: carried('icon:page-with-curl', { at: [-60, -560], size: 110 }),
    }),
    scene2: group(
      {
        fujia: half('left', backdrop('livingRoom')),
        before_11: group({
          qiongjia: half('right', backdrop('cave')),
          lie: picture('crack', { at: [75, 130], size: 110 }),
          kuang: picture('windowFrame', { at: [175, 190], size: 130 }),
          feng: picture('icon:dashing-away', { at: [175, 190], size: 84 }),
          huo: picture('fire', { stands: [185, -105], size: 70 }),
          guo: picture(drawProp('pot', { open: 1, color: '#5a5868' }), { stands: [185, -68], size: 125 }),
        }),
        after_11: half('right', backdrop('livingRoom'), { hidden }),
        gangqin: picture(piano, { at: [-262, 20], size: [190, 180] }),
        after_5: picture('notes', { at: [-250, 150], size: 90, hidden }),
        xian: border,
        jia2: shelf,
        young: group({
          didi: figure(
            person('boy', {
              wears: 'nothing',
              slots: { before_4: { wear: 'casual', color: 'sky' }, after_4: { wear: 'schoolBoy', hidden } },
              acts: { animation: idle('neutral'), at_4: idle('joy') },
            }),
            { at: [-265, FLOOR], scale: 0.75 },
          ),
          yang: figure(person('beauty', { acts: { animation: idle('smug') } }), { at: [-110, FLOOR], scale: 0.72 }),
          t_ge: figure(
            person('boy', {
              slots: { after_6: { icon: 'books', at: 'handLeft', size: 100, hidden } },
              acts: { animation: idle('worried'), at_6: idle('joy') },
            }),
            { at: [100, FLOOR], scale: 0.78 },
          ),
          qmm: figure(mother(), { at: [275, FLOOR], scale: 0.72 }),
          after_7: picture('icon:egg', { at: [185, 1], size: 44, hidden }),
          left: coins('zuo', 2, -187),
          right: coins('you', 2, 187),
        }),
        grown: group(
          {
            t_wall11: area([350, 420], { at: [195, 210] }),
            didi3: figure(person('man', { color: 'sky', acts: { animation: idle('neutral') } }), {
              at: [-190, FLOOR],
              scale: 0.74,
            }),
            t_stayGege9: figure(
              person('man', {
                wears: 'nothing',
                shoes: 'loafers',
                slots: { before_9: { wear: 'overalls' }, after_9: { wear: 'suit', hidden } },
                acts: { animation: idle('happy'), at_9: idle('smug') },
              }),
              { at: [70, FLOOR], scale: 0.68 },
            ),
            t_qmm_qbb10: figure(father, { at: [190, FLOOR], scale: 0.66 }),
            t_mm8: figure(mother(true), { at: [310, FLOOR], scale: 0.66 }),
            tray: carried(undefined, { at: [190, -262], size: [130, 100] }),
            liu: group(
              Object.fromEntries(
                [0, 1, 2, 3, 4, 5].map(i => [`fei${i}`, picture('icon:coin', { at: [95, -200], size: 60, hidden })]),
              ),
            ),
            money: coins('money', 4, 187),
          },
          { hidden },
        ),
      },
      { hidden },
    ),
    jieju: group(
      {
        jia4: picture(backdrop('livingRoom', 'evening')),
        nan: figure(person('man', { color: 'sky', acts: { animation: idle('worried') } }), { at: [-230, GROUND] }),
        nv: figure(
          person('man', {
            wears: 'suit',
            acts: { animation: idle('smug'), animation7: { motion: 'laugh', mood: 'joy' } },
          }),
          {
            at: [-20, GROUND],
          },
        ),
        popo: figure(
          person('oldWoman', {
            wears: 'palace',
            color: 'red',
            slots: { xi: { icon: 'red-envelope', at: 'handLeft', size: 120 } },
            acts: { animation: idle('joy') },
          }),
          { at: [210, GROUND] },
        ),
      },
      { hidden },
    ),
  },
});
