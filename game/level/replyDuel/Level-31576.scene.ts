// She is late for her own exhibition, and seven people stand before the door. She has a kind word for each, and each walks off
// happily. Then she is in, and nobody is left to look at her pictures. Praise has to be about something that can be seen on them.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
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
/**
 * Takes who it is first and the place later, so queueRoad gets functions, and a person is made
 * only when a place is given. how.slots is spread again inside slots, because the new slots would
 * otherwise replace it and the hat, the baby or the mask would be lost. A slot called wu in it
 * would take the place of the icon. acts comes after how, so the whole queue behaves by QUEUES
 * whatever how says.
 */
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
/**
 * Shown in the opening view and again as after_start, mirrored both times, since she stands to the
 * right of the one she talks to. The brush has a slot of its own so that at_lose can take it out
 * of her hand while she cries.
 */
const her = person('woman', {
  wears: 'evening',
  color: 'teal',
  hair: 'bob',
  mood: 'worried',
  slots: { bi: { icon: 'paintbrush', at: 'handRight', size: 110 } },
  acts: {
    animation1: { motion: 'talk', mood: 'happy' },
    while_walking: { motion: 'walk', mood: 'happy', view: 'side' },
    at_lose: { motion: 'cry', mood: 'cry', hides: ['bi'] },
  },
});
/**
 * The empty board. Its words are laid over it separately, so the writing can change at step 8
 * while the board stays.
 */
const plate = drawing(() => rect(0, 0, 230, 70, '#fff6d8', 10));
/**
 * The three signs share this, so that only the words differ when the board is turned over.
 */
const sign = { letters: 34, color: '#c23a50' } as const;
/**
 * Serves the opening view and the road alike, so the hall stays the same when the level starts. An
 * entry gives what is shown, its x and y and, for the two pictures on the wall, a size.
 */
const HALL = collage(
  [backdrop('room', 'festive'), 0, 0],
  ['icon:framed-picture', -200, 210, 150],
  ['landscapeScroll', 200, 200, 170],
);

/**
 * Steps 1 to 7 face the people in the order in which queueRoad gets them, and step 8 faces the
 * door, so both lists have to keep the same order. Six go away at a reply; at step 7 even the
 * first reply loses, and the mask has to be pulled down. The end is told by groups at the door:
 * after_win shows it open, win2 takes away the open door together with her, and after_win2 puts a
 * closed one there whose sign says that the painter has come. faces sets a mood for steps 1, 2, 5
 * and 6 only.
 */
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
    dui_talk: { at: [-75, 125], voice: 'woman', who: 'anybody' },
    nv_talk: { at: [195, 125], tail: 'right', who: 'after_start' },
    men_talk: { at: [-75, 115], voice: 'woman', who: '' },
  },
  faces: { '1': 'angry', '2': 'angry', '5': 'sad', '6': 'sad' },
  asks: 'dui_talk',
  replies: 'nv_talk',
  lines: {
    start: ['nv_talk', '我的画展要开始了，我还在队尾'],
    lose: ['nv_talk', '我的画展，我自己进不去'],
    win: ['nv_talk', '来了来了，画展开始了'],
    win2: ['men_talk', '咦，看画的人呢'],
  },
  steps: [
    {
      asks: '干嘛，我排了两小时了',
      replies: [
        ['帽子好看', '您这帽子，比墙上挂的都好看', '真的呀，我找面镜子照照'],
        ['裙子好看', '您这裙子，真好看', '这是大衣，你看哪了'],
        ['头发真好看', '您这头发，真好看', '我戴着帽子呢，你看哪了'],
      ],
    },
    {
      asks: '别挤，我孩子在这儿呢',
      replies: [
        ['睡得真香', '这么吵，他还睡得真香', '是吧，走，宝贝，咱回家睡'],
        ['头发真多', '这孩子，头发真多', '就一根，你数数'],
        ['眼睛真大', '这孩子，眼睛真大', '他闭着呢，你看谁了'],
      ],
    },
    {
      asks: '手机没电了，别惹我',
      replies: [
        ['像个诗人', '您这一头乱发，真像个诗人', '诗人，我回家写一首去'],
        ['打字真快', '您打字真快', '没电，我打给谁看'],
        ['裤子真挺', '您这裤子，熨得真挺', '我睡觉穿的，三天没脱'],
      ],
    },
    {
      asks: '我这鸟，脾气比我大',
      replies: [
        ['羽毛真红', '它这羽毛，红得像画的', '是吧，我带它选美去'],
        ['羽毛真白', '它这羽毛，真白呀', '它哪根是白的，你找出来'],
        ['真文静', '它真文静，不爱说话', '它刚骂了你三句'],
      ],
    },
    {
      asks: '我练了八年，没人看得出来',
      replies: [
        ['胳膊真粗', '您这胳膊，墙见了都往后退', '哈哈，我去推推看'],
        ['跑得真快', '您肯定跑得快', '八年，我就没挪过窝'],
        ['腿真粗', '您这腿，真粗', '腿，我举的是哑铃'],
      ],
    },
    {
      asks: '我化妆三小时，没人夸',
      replies: [
        ['口红好看', '您这口红，颜色真正', '识货，我再去补一层'],
        ['像没化一样', '您化了吗，我以为天生的', '那我这三小时，白化了'],
        ['天生好看', '您天生好看，不用化', '不用化，你早三小时说呀'],
      ],
    },
    {
      asks: '别跟我说话，我戴口罩了',
      replies: [
        ['口罩好看', '您这口罩，真好看', '夸我也没用，我听不见'],
        ['多喝热水', '感冒了，多喝热水', '热水，戴着口罩怎么喝'],
        ['笑得真甜', '您笑得真甜', '你看得见我笑呀'],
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
  goes: { win: { after_start: [-75, -245], nv_talk: [-75, 215] } },
  things: { hudie: { what: 'icon:butterfly', at: [318, -90], size: 78 } },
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
        waiting('woman', 'lipstick', {
          wears: 'princess',
          hair: 'curly',
          slots: { chun: { look: 'lipstick', color: 'red' } },
        }),
        waiting('man', 'newspaper', { wears: 'trenchCoat', slots: { before_704: { look: 'mask' } } }),
      ],
      group({
        before_win: group({
          men: picture('door', { stands: [0, -230], size: 250 }),
          paizi: picture(plate, { at: [0, 40], size: 220 }),
          before_804: words('画家没来', sign, { at: [0, 40] }),
          after_804: words('画家来了', sign, { at: [0, 40], hidden }),
        }),
        after_win: group(
          { before_win2: picture(drawProp('door', { open: 1, beyond: '#f6dfa8' }), { stands: [0, -230], size: 250 }) },
          { hidden },
        ),
        after_win2: group(
          {
            men2: picture('door', { stands: [0, -230], size: 250 }),
            paizi2: picture(plate, { at: [0, 40], size: 220 }),
            zi2: words('画家来了', sign, { at: [0, 40] }),
          },
          { hidden },
        ),
      }),
    ),
  },
  game: {
    before_win2: group({ after_start: figure(her, { at: [195, -465], scale: [-1, 1], hidden }) }),
    while_wrong: picture('anger', { at: [15, 95], size: 100, hidden }),
    after_7: group({ kouzhao: touched([190, 150], { at: [-75, -40] }) }, { hidden }),
    after_8: group({ menpai: touched([250, 110], { at: [-75, 40] }) }, { hidden }),
  },
});
