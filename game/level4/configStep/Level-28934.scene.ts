// A bat brings the count the news that the dentist is on her way. Everything that has
// teeth is brushed, and the bat has to be his bow tie. But she has come for his blood.

import { line, rect, repeat, shape } from '../../../art/draw.ts';
import { animal, drawing, drawProp, moving, person } from '../../../art/index.ts';
import { backdrop, component, figure, fullLength, group, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * Marks what must not be seen yet, such as the bat at the count's neck, the dentist and her
 * syringe.
 */
const hidden = true;
/**
 * The sign of brushed teeth that most steps name under gets. The rake is different: its step keeps
 * the same picture before and after, and the sparkle is a separate scene piece, after_8, set 127
 * above the rake's foot where its teeth are.
 */
const shine = 'sparkles';

/** A bag that shows the teeth of its zip. */
const zipped = drawing(
  () =>
    line('44,34 50,4 90,4 96,34', '#7a3fa0', 9) +
    shape('10,30 130,30 138,112,0.3 2,112,0.3', '#a45fd0') +
    rect(14, 46, 112, 24, '#4a2a66', 8) +
    repeat(9, i => rect(20 + i * 11, 49, 7, 9, '#fff3c4', 2) + rect(25 + i * 11, 58, 7, 9, '#fff3c4', 2)) +
    rect(116, 52, 10, 34, '#ffc533', 4),
  () => ({ x: 0, y: 0, width: 140, height: 114 }),
);

/**
 * The suit leaves the neck free for the bat of after_14, whose z of 99 is meant to keep it in
 * front of the clothes. He has no act for win4 because his figure is the scene piece before_win4,
 * which gives way there to smoke and a dropped bat. At lose he stays: after the smoke he still
 * covers his eyes in lose2, since the trick has failed.
 */
const count = person('vampire', {
  mood: 'scared',
  slots: {
    clothes: { wear: 'suit', tie: 'white' }, // a bow tie is missing
    after_7: { icon: 'sparkles', at: 'face', size: 60, dx: 34, dy: 50, hidden },
    after_14: { icon: 'bat', at: 'chest', size: 130, dy: -30, turn: 40, z: 99, hidden },
  },
  acts: {
    at_7: { motion: 'still', mood: 'joy' },
    at_14: { motion: 'handsOnHips', mood: 'smug' },
    at_win: { motion: 'bow', mood: 'joy' },
    at_win3: { motion: 'shake', mood: 'scared' },
    at_lose: { motion: 'scared', mood: 'scared' },
    at_lose2: { motion: 'coverEyes', mood: 'cry' },
  },
});
/**
 * The syringe stays hidden through win2, so that the talk of teeth still sounds like a check-up.
 * It comes out at win3 with the words about blood, and win4 names it under shows again, so she
 * still holds it when he is gone.
 */
const dentist = person('doctor', {
  hair: 'ponytail',
  mood: 'happy',
  slots: { zhen: { icon: 'syringe', at: 'handRight', size: 130, hidden } },
  acts: {
    at_come: 'walk',
    at_win2: { motion: 'nod', mood: 'happy' },
    at_win3: { motion: 'give', mood: 'happy', shows: ['zhen'] },
    at_win4: { motion: 'lookAround', mood: 'shocked', shows: ['zhen'] },
    at_lose: { motion: 'still', mood: 'bored' },
    at_lose2: { motion: 'angry', mood: 'angry' },
  },
});
/** So he goes when he wants to be gone. */
const smoke = (isHidden = false) =>
  figure(moving({ yan: 'puff' }, { once_win4: 'vanish', once_lose: 'vanish' }), {
    at: [-80, -200],
    scale: 2.4,
    hidden: isHidden,
  });

/**
 * There are 15 steps but 14 toothbrushes, because step 14 takes the bat; another brushing step
 * needs another brush. Step 14 also waits for step 7, teeth before tie. Two bats share the bubble
 * talk3: bianfu, which becomes the tie, and diu, which appears at win4, when goes moves the bubble
 * above it and the dentist closer. The smoke inside after_win4 is not hidden itself because its
 * group is, while after_lose stands alone and needs the flag. Shelf things sit 15 above jia and 11
 * above jia2, so they must move with their shelf.
 */
export default doorScene({
  id: 28934,
  name: '蝙蝠来报信',
  title: '刷完所有牙齿再开门',
  levelType: '动脑',
  view: { at: [-20, -60], width: 750 },
  bubbles: {
    talk1: { at: [-80, 90], who: 'before_win4' },
    talk2: { at: [235, 85], who: 'guest', tail: 'right', voice: 'woman' },
    talk3: { at: [85, 255], tail: 'right', voice: 'girl', who: ['bianfu', 'diu'] },
    talk4: { at: [-40, -165], voice: 'girl', who: '' }, // the bat, as a bow tie
  },
  lines: {
    start: ['talk3', '伯爵，牙医上山了'],
    start2: ['talk1', '快刷牙，我三百年没复查了'],
    no_7: ['talk1', '先刷牙，再打领结'],
    no_13: ['talk1', '蝴蝶也排着队呢，给它刷刷'],
    no_14: ['talk1', '等等，我还没打领结'],
    not_15: ['talk1', '稳住大夫，屋里还有牙没刷'],
    win: ['talk1', '大夫你看，全家牙都刷了'],
    win2: ['talk2', '真白，不过今天不看牙'],
    win3: ['talk2', '今天抽血'],
    win4: ['talk3', '他晕血，一直没好意思说'],
    lose: ['talk1', '看我变成蝙蝠飞走'],
    lose2: ['talk2', '没变成，张嘴吧'],
  },
  vain: {
    bianfu: ['talk3', '我刷过了，你脖子上是不是空着'],
    before_14: { after_13: ['talk1', '蝴蝶结太普通，我要会倒挂的'] },
  },
  tray: { what: 'icon:toothbrush', count: 14, size: 92 },
  room: {
    castle: picture(backdrop('room', 'creepy')),
    men: door(),
    guancai: picture('coffin', { stands: [-290, -209], scale: 0.75 }),
    jia: picture('wallShelf', { at: [-108, 130], size: 262 }),
    jia2: picture('wallShelf', { at: [-110, 262], size: 230 }),
  },
  scene: {
    before_win4: figure(count, { at: [-80, -420], scale: 0.94 }),
    after_win4: group(
      {
        qianru: smoke(),
        diu: picture('icon:bat', {
          at: [-80, -60],
          size: 130,
          has: [component('NodeAnimation', { motion: 'float' })],
        }),
      },
      { hidden },
    ),
    after_8: picture(shine, { at: [135, -108], size: 90, hidden }), // on its teeth
    after_lose: smoke(hidden),
    after_13: picture('icon:butterfly', {
      at: [165, 300],
      size: 100,
      hidden,
      has: [component('NodeAnimation', { motion: 'float' })],
    }),
    guest: figure(dentist, { at: [235, -420], scale: 0.9, hidden }),
  },
  things: { bianfu: { what: 'icon:bat', at: [85, 205], size: 110 } },
  goes: { win4: { guest: [60, -420], talk3: [-80, 70] } },
  steps: [
    {
      id: 1,
      tips: '拖动牙刷到梳子',
      says: '梳子牙最齐，天天咬头发',
      on: [-193, 145],
      size: 92,
      was: 'comb',
      gets: shine,
    },
    {
      id: 2,
      tips: '拖动牙刷到骷髅',
      says: '骷髅天天咧嘴笑，牙最上镜',
      on: [-106, 145],
      size: 90,
      was: 'icon:skull',
      gets: shine,
    },
    {
      id: 3,
      tips: '拖动牙刷到南瓜灯',
      says: '它牙缝大，好刷',
      on: [-20, 145],
      size: 90,
      was: 'icon:jack-o-lantern',
      gets: shine,
    },
    {
      id: 4,
      tips: '拖动牙刷到钢琴键盘',
      says: '这么多颗黑的，得补',
      on: [-190, -455],
      size: 150,
      was: 'icon:musical-keyboard',
      gets: shine,
    },
    {
      id: 5,
      tips: '拖动牙刷到锯子',
      says: '锯子牙疼，咬木头咬的',
      on: [-165, 273],
      size: 100,
      was: 'icon:carpentry-saw',
      gets: shine,
    },
    {
      id: 6,
      tips: '拖动牙刷到鳄鱼',
      says: '刷它的时候，手要快',
      on: [80, -455],
      size: 160,
      was: fullLength(animal('crocodile', { mood: 'joy' })),
      gets: shine,
    },
    { id: 7, tips: '拖动牙刷给伯爵', says: '薄荷味的，辣死我了', area: [160, 230, { at: [-80, -60] }] },
    {
      id: 8,
      tips: '拖动牙刷到耙子',
      says: '耙子牙最长，刷得我胳膊酸',
      on: [110, -235],
      size: 190,
      was: 'rake',
      now: 'rake',
    },
    {
      id: 9,
      tips: '拖动牙刷到齿轮',
      says: '齿轮全身都是牙，我刷了一圈',
      on: [-292, 41],
      size: 100,
      was: drawProp('cog', { color: 'grey' }),
      gets: shine,
    },
    {
      id: 10,
      tips: '拖动牙刷到拉链包',
      says: '拉链也是牙，两排对着咬',
      on: [300, -455],
      size: 110,
      was: zipped,
      gets: shine,
    },
    {
      id: 11,
      tips: '拖动牙刷到大蒜',
      says: '蒜我不怕，我见了番茄才腿软',
      on: [-320, -455],
      size: 90,
      was: 'icon:garlic',
      gets: shine,
    },
    {
      id: 12,
      tips: '拖动牙刷到乳牙',
      says: '我的乳牙，留了三百年',
      on: [-60, 273],
      size: 85,
      was: 'icon:tooth',
      gets: shine,
    },
    {
      id: 13,
      tips: '拖动牙刷到蝴蝶',
      says: '蝴蝶没牙，非要跟着排队',
      at: [165, 300],
      size: 100,
      was: 'icon:butterfly',
    },
    {
      id: 14,
      tips: '拖动蝙蝠给伯爵',
      says: ['talk4', '别勒我，我是活的领结'],
      area: [170, 260, { at: [-80, -100] }],
      takes: 'bianfu',
      after: 7,
    },
    { id: 15, tips: '最后拖动牙刷到门', says: '来了来了，我再漱个口', area: DOOR },
  ],
});
