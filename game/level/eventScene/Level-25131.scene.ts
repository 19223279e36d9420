// The exhibits of a museum have partied all night and froze where they stood. Nothing can be moved any more, so the signs change.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import {
  backdrop,
  button,
  figure,
  fullLength,
  group,
  picture,
  shelf,
  TWO_SHELVES,
  words,
} from '../../../workshop/kit/index.ts';
import { carried, eventScene } from './eventScene.scene.ts';

const hidden = true;
const ledge = drawing(
  () => rect(0, 0, 760, 26, '#b98a5c') + rect(0, 0, 760, 8, '#d9ae7e'),
  () => ({ x: 0, y: 0, width: 760, height: 26 }),
);

const SIGNS = [
  '古代军事会议',
  '留白',
  '最早的歌迷',
  '青铜时代夜宵',
  '不吃草的马',
  '一对门卫',
  '古代美人',
  '镇馆之宝',
] as const;
const plate = (i: number, width: number, at: readonly [number, number]) =>
  button(SIGNS[i]!, [width, 60], { at }, { kind: 'quiet', letters: SIGNS[i]!.length > 7 ? 20 : 26 });
/** A sign on the shelf. */
const sign = (id: number, place: number) => {
  const at = [-276 + (place % 4) * 184, place < 4 ? TWO_SHELVES.upper + 16 : TWO_SHELVES.lower + 46] as const;
  return carried(undefined, { at, size: [176, 66] }, { look: plate(id - 1, 176, [0, 0]) });
};
const brass = drawing(
  () => rect(0, 0, 178, 38, '#b9b0d6', 10) + rect(0, 0, 178, 33, '#d9d2ee', 10),
  () => ({ x: 0, y: 0, width: 178, height: 38 }),
);
/** Where an exhibit has its sign. */
const label = (id: number, y = -20) => {
  const text = SIGNS[id - 1]!;
  const word = words(text, { letters: text.length > 7 ? 19 : 24 });
  return group({ sign: picture(brass, { at: [0, y] }, { word }) }, { hidden });
};

const clay = (mood: 'joy' | 'wink') =>
  fullLength(
    person('man', {
      skin: '#cf9a6a',
      wears: 'scholar',
      color: 'brown',
      hair: 'topknot',
      hairColor: 'brown',
      mood,
      pose: 'sit',
      slots: { plates: { icon: 'draw:armour', at: 'chest', size: 230, color: '#a9744a' } },
    }),
  );
const armour = person('man', {
  wears: 'suit',
  color: 'grey',
  skin: '#c9c5d6',
  hair: 'topknot',
  hairColor: 'grey',
  slots: { plates: { icon: 'draw:armour', at: 'chest', size: 230 } },
  mood: 'shocked',
  pose: 'ride',
});
const beauty = person('consort', {
  pose: 'sit',
  mood: 'smug',
  slots: { phone: { icon: 'mobile-phone', at: 'handRight', size: 90 } },
});
const guard = person('policeman', { pose: 'sit', mood: 'asleep', acts: { animation: 'sleep' } });
const director = person('boss', {
  color: 'brown',
  mood: 'angry',
  acts: { animation: { motion: 'point', mood: 'angry' } },
});
/** He shouts at them all. */
const alarmed = person('boss', { color: 'brown', acts: { animation: { motion: 'shout', mood: 'angry' } } });
const pupil = (who: 'schoolgirl' | 'schoolboy') =>
  person(who, { mood: 'happy', acts: { animation: { motion: 'nod', mood: 'happy' } } });

export default eventScene({
  id: 25131,
  name: '文物半夜开派对',
  title: '给文物挂上合适的牌子',
  loses: { at: 1, back: 'mistake' },
  levelType: '动脑',
  view: { at: [0, 110], width: 740 },
  teller: 'ghost',
  messageAt: [0, 350],
  bubbles: {
    director_talk: { at: [0, 30], who: 'after_9' },
    boss_talk: { at: [100, -400], who: 'after_win2' },
    class_talk: { at: [60, -420], who: 'teacher' },
  },
  lines: {
    start: ['', '馆长来了，都别动，一推就响'],
    start2: ['', '回不去了，快给我们挂个牌子'],
    win: ['class_talk', '同学们看，这个保安做得真像'],
    win2: ['boss_talk', '这宝贝，上个月还找我领工资'],
  },
  vain: {
    soldiers: {
      sign4: ['', '我们是泥捏的，铜的在楼下吃'],
      sign6: ['', '我们不守门，我们守锅'],
    },
    before_1: { soldiers: ['', '我们在涮肉，得说成是干正事'] },
    before_2: { frame: ['', '画里的人出去了，得有个说法'] },
    dino: {
      sign5: ['', '我吃草，一天八百斤'],
      else: ['', '耳机摘不下来，我听了六千万年'],
    },
    pot: { sign8: ['', '我镇不住，里面是泡面'] },
    before_4: { pot: ['', '面还没吃完，谁给解释一下'] },
    rider: { sign1: ['', '我一个人，开啥会'] },
    before_5: { rider: ['', '我的马呢，哦，骑的是车'] },
    lions: {
      sign8: ['', '宝不敢当，我们就看个门'],
      else: ['', '并排蹲了一晚上，腿麻了'],
    },
    vase: {
      sign8: ['', '镇馆得有力气，我一碰就碎'],
      else: ['', '这口红挺贵的，别擦'],
    },
    guard: {
      sign6: ['', '门卫就他一个，凑不成对'],
      sign2: ['', '他脸上有口水，不算留白'],
      else: ['', '嘘，他睡着了，比我们还像文物'],
    },
    lady: {
      sign7: ['', '别挂我，馆长一看就知道我出来了'],
      else: ['', '我再刷一会儿手机就回画里'],
    },
  },
  steps: [
    { id: 1, tips: '拖动“古代军事会议”牌子到兵马俑', says: ['', '对，我们在研究毛肚涮几秒'] },
    { id: 2, tips: '拖动“留白”牌子到空画框', says: ['', '空的才值钱，我再玩一会儿'] },
    { id: 3, tips: '拖动“最早的歌迷”牌子到恐龙', says: ['', '这首歌我听了六千万年'] },
    { id: 4, tips: '拖动“青铜时代夜宵”牌子到铜锅', says: ['', '三千年前就有夜宵了'] },
    { id: 5, tips: '拖动“不吃草的马”牌子到骑车的盔甲', says: ['', '蹄子是圆的，就是硌得慌'] },
    { id: 6, tips: '拖动“一对门卫”牌子到狮子', says: ['', '守了一辈子大门，今晚才认识'] },
    { id: 7, tips: '拖动“古代美人”牌子到花瓶', says: ['', '本来我就叫这个'] },
    { id: 8, tips: '拖动“镇馆之宝”牌子到保安', says: ['', '馆是他镇的，就是镇睡着了'] },
    {
      id: 9,
      trap: true,
      errorTips: '您已游戏失败，不能推动文物',
      says: [
        ['', '都说了，一推就响'],
        ['director_talk', '警报响了，谁在里面涮火锅'],
      ],
    },
  ],
  game: {
    hall: picture(backdrop('room', 'evening')),
    upper: picture(ledge, { at: [0, 80] }),
    lower: picture(ledge, { at: [0, -130] }),
    soldiers: group(
      {
        click: group({}),
        left: picture(clay('joy'), { at: [-62, 92], size: 100 }),
        right: picture(clay('wink'), { at: [62, 92], size: 100 }),
        food: picture('hotpot', { stands: [0, 8], size: 110 }),
        after_1: label(1),
      },
      { at: [-240, 90], size: [210, 190], anchor: [0.5, 0] },
    ),
    frame: group(
      { click: group({}), look: picture('pictureFrame', { stands: [0, 20], size: 150 }), after_2: label(2) },
      { at: [-10, 95], size: [150, 190], anchor: [0.5, 0] },
    ),
    rider: group(
      {
        click: group({}),
        who: figure(armour, { at: [0, 36], scale: 0.33 }),
        bike: picture('icon:bicycle', { stands: [0, 0], size: 170 }),
        after_5: label(5, -10),
      },
      { at: [235, 80], size: [180, 180], anchor: [0.5, 0] },
    ),
    dino: group(
      {
        click: group({}),
        look: picture('dinosaur', { stands: [0, 0], size: 230 }),
        music: picture('icon:headphone', { at: [52, 112], size: 92 }),
        after_3: label(3, -4),
      },
      { at: [-245, -120], size: [210, 160], anchor: [0.5, 0] },
    ),
    pot: group(
      {
        click: group({}),
        noodles: picture('cupNoodles', { at: [26, 130], size: 76 }),
        look: picture('cauldron', { stands: [0, 0], size: 120 }),
        after_4: label(4, -4),
      },
      { at: [-10, -120], size: [140, 160], anchor: [0.5, 0] },
    ),
    lions: group(
      {
        click: group({}),
        one: picture('stoneLion', { stands: [-46, 0], size: 84 }),
        other: picture('stoneLion', { stands: [46, 0], size: 84 }),
        after_6: label(6, -4),
      },
      { at: [235, -120], size: [200, 130], anchor: [0.5, 0] },
    ),
    vase: group(
      {
        click: group({}),
        look: picture('vase', { stands: [0, 0], size: 84 }),
        hair: picture('wig', { at: [0, 134], size: 96 }),
        lips: picture('lipPrint', { at: [0, 62], size: 40 }),
        after_7: label(7, 6),
      },
      { at: [-265, -332], size: [120, 180], anchor: [0.5, 0] },
    ),
    lady: group({
      bench: picture('bench', { stands: [-75, -325], size: 190 }),
      she: figure(beauty, { at: [-75, -325], scale: 0.36 }),
    }),
    guard: group(
      {
        click: group({}),
        stool: picture('stool', { stands: [0, 0], size: 80 }),
        who: figure(guard, { at: [0, 0], scale: 0.38 }),
        snore: picture('zzz', { at: [70, 170], size: 70 }),
        after_8: label(8, 6),
      },
      { at: [250, -332], size: [150, 190], anchor: [0.5, 0] },
    ),
    after_win2: figure(director, { at: [110, -335], scale: 0.5, hidden }),
    after_win: group(
      {
        before_win2: group({
          one: figure(pupil('schoolgirl'), { at: [8, -345], scale: 0.34 }),
          other: figure(pupil('schoolboy'), { at: [66, -345], scale: 0.34 }),
          teacher: figure(person('teacher', { mood: 'happy', acts: { animation: 'point' } }), {
            at: [138, -345],
            scale: 0.42,
          }),
        }),
      },
      { hidden },
    ),
    after_9: figure(alarmed, { at: [90, -335], scale: 0.55, hidden }),
    board: { ...shelf, place: { ...shelf.place, at: [0, TWO_SHELVES.top] } },
    sign1: sign(1, 5),
    sign2: sign(2, 2),
    sign3: sign(3, 7),
    sign4: sign(4, 0),
    sign5: sign(5, 3),
    sign6: sign(6, 6),
    sign7: sign(7, 1),
    sign8: sign(8, 4),
  },
});
