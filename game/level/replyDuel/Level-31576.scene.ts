// She is late for her own exhibition, and seven people stand before the door. She has a kind word for each, and each walks off
// happily. Then she is in, and nobody is left to look at her pictures. Praise has to be about something that can be seen on them.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import {
  backdrop,
  collage,
  conversation,
  figure,
  group,
  picture,
  touched,
  words,
} from '../../../workshop/kit/index.ts';
import { MEETS, PAIR, PAST, QUEUES, queueRoad } from './replyDuel.scene.ts';

const hidden = true;
type Options = NonNullable<Parameters<typeof person>[1]>;
const waiting =
  (role: Parameters<typeof person>[0], icon: string, how: Options = {}) =>
  (at: readonly [number, number]) =>
    figure(
      person(role, {
        ...how,
        slots: { wu: { icon, at: 'handLeft', size: 90 }, ...how.slots },
        acts: QUEUES,
      } as Options),
      { at },
    );
const her = person('woman', {
  wears: 'evening',
  color: 'teal',
  hair: 'bob',
  mood: 'worried',
  slots: { bi: { icon: 'paintbrush', at: 'handRight', size: 110 } },
  acts: {
    animation1: { motion: 'talk', mood: 'happy' },
    while_walking: { motion: 'walk', mood: 'happy', view: 'side' },
    at_10002: { motion: 'cry', mood: 'cry', hides: ['bi'] },
  },
});
const plate = drawing(() => rect(0, 0, 230, 70, '#fff6d8', 10));
const sign = { letters: 34, color: '#c23a50' } as const;
const HALL = collage(
  [backdrop('room', 'festive'), 0, 0],
  ['icon:framed-picture', -200, 210, 150],
  ['landscapeScroll', 200, 200, 170],
);

export default conversation({
  id: 31576,
  name: '一路夸到门口',
  title: '夸得排队的人自己走开',
  loses: { at: 1, back: 'step' },
  levelType: '搞笑',
  view: {
    ...PAIR,
    of: {
      ting0: picture(HALL),
      nv0: figure(her, { at: [190, -465], scale: [-1, 1] }),
      dui0: figure(person('oldWoman', { wears: 'trenchCoat', mood: 'angry', slots: { mao: { look: 'topHat' } } }), {
        at: [-75, -465],
      }),
    },
  },
  visits: { to: PAST, road: ['lu', MEETS] },
  bubbles: {
    dui_talk: { at: [-75, 125], voice: 'woman', who: 'visitors' },
    nv_talk: { at: [195, 125], tail: 'right', voice: 'woman', who: 'after_10001' },
    men_talk: { at: [-75, 115], voice: 'woman', who: '' },
  },
  faces: { '1': 'angry', '2': 'angry', '5': 'sad', '6': 'sad' },
  asks: 'dui_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['nv_talk', '我的画展要开始了，我还在队尾'],
    '10002': ['nv_talk', '我的画展，我自己进不去'],
    '10003': ['nv_talk', '来了来了，画展开始了'],
    '10003_2': ['men_talk', '咦，看画的人呢'],
  },
  steps: [
    {
      asks: '干嘛，我排了两小时了',
      replies: [
        ['帽子好看', '您这帽子，比墙上挂的都好看', '真的呀，我找面镜子照照'],
        ['让一让', '麻烦让一让', '我也想让，谁让我呀'],
        ['头发真好看', '您这头发，真好看', '我戴着帽子呢，你看哪了'],
      ],
    },
    {
      asks: '别挤，我孩子在这儿呢',
      replies: [
        ['像小明星', '这孩子，长得像小明星', '哎哟宝贝，走，咱拍照去'],
        ['有点吵', '孩子有点吵', '你小时候不吵吗'],
        ['几岁了', '孩子几岁了', '三个月，都会排队了，你呢'],
      ],
    },
    {
      asks: '手机没电了，别惹我',
      replies: [
        ['像个诗人', '您不看手机的样子，真像个诗人', '诗人，我回家写一首去'],
        ['我有电', '我手机还满电呢', '你故意的吧'],
        ['少玩点', '手机少玩点好', '你是我妈吗'],
      ],
    },
    {
      asks: '我这鸟，脾气比我大',
      replies: [
        ['唱得真好', '它刚才那两句，比戏台上唱得好', '是吧，我带它报名去'],
        ['羽毛真白', '它这羽毛，真白呀', '它哪根是白的，你找出来'],
        ['好吃吗', '这鸟，好吃吗', '你，你离我远点'],
      ],
    },
    {
      asks: '我练了八年，没人看得出来',
      replies: [
        ['墙都怕您', '您往这一站，墙都往后退', '哈哈，我去推推看'],
        ['没看出来', '我也没看出来', '八年，八年呀'],
        ['累不累', '练八年，累不累', '身上不累，心累'],
      ],
    },
    {
      asks: '我化妆三小时，没人夸',
      replies: [
        ['像没化一样', '您化了吗，我以为天生的', '天生的，我得告诉我妹去'],
        ['有点浓', '是不是有点浓', '你，你才浓'],
        ['三小时呀', '三小时，够吃两顿饭了', '你走开'],
      ],
    },
    {
      asks: '别跟我说话，我戴口罩了',
      replies: [
        ['口罩好看', '您这口罩，真好看', '夸我也没用，我听不见'],
        ['多喝热水', '感冒了，多喝热水', '热水，你跟我妈一样'],
        ['我也感冒了', '我也感冒了', '那你离我远点'],
      ],
      deed: ['dui_talk', '憋死我了，谢谢你，我去喝口水'],
      by: 'down',
      of: 'kouzhao',
      tips: '下滑男人的口罩',
    },
    {
      asks: ['nv_talk', '牌子上写着，画家没来不开门'],
      deed: ['nv_talk', '把牌子翻过来，画家来了'],
      by: 'tap',
      of: 'menpai',
      tips: '点击门上的牌子',
    },
  ],
  goes: { '10003': { after_10001: [-75, -330], nv_talk: [-75, 200] } },
  room: {
    lu: queueRoad(
      HALL,
      [
        waiting('oldWoman', 'folding-hand-fan', { wears: 'trenchCoat', slots: { mao: { look: 'topHat' } } }),
        waiting('mother', 'baby-bottle', {
          slots: { wa: { icon: 'draw:babyBundle', at: 'chest', size: 140, dy: 50, z: 90 } },
        }),
        waiting('man', 'draw:phone', { wears: 'hoodie', hair: 'messy' }),
        waiting('oldMan', 'parrot'),
        waiting('man', 'draw:dumbbell', { wears: 'shorts', color: 'red' }),
        waiting('woman', 'lipstick', { wears: 'princess', hair: 'curly' }),
        waiting('man', 'newspaper', { wears: 'trenchCoat', slots: { before_704: { look: 'mask' } } }),
      ],
      group({
        men: picture('door', { stands: [0, -230], size: 250 }),
        paizi: picture(plate, { at: [0, 40], size: 220 }),
        before_804: words('画家没来', sign, { at: [0, 40] }),
        after_804: words('画家来了', sign, { at: [0, 40], hidden }),
      }),
    ),
  },
  game: {
    before_10003_2: group({ after_10001: figure(her, { at: [195, -465], scale: [-1, 1], hidden }) }),
    while_wrong: picture('anger', { at: [15, 95], size: 100, hidden }),
    after_7: group({ kouzhao: touched([190, 150], { at: [-75, -40] }) }, { hidden }),
    after_8: group({ menpai: touched([250, 110], { at: [-75, 40] }) }, { hidden }),
  },
});
