// A doctor runs through the night to somebody who has swallowed a sock. The patient is the vacuum
// cleaner. It brings up all the socks of the last three years, for which father has slept on the sofa.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture, portrait } from '../../../workshop/kit/index.ts';
import { endlessWay, type Look, runScene } from './run.scene.ts';

/**
 * He wears nothing of his own because coat and shoes come from looks, as the slots yi and xie.
 * Later looks use the same names again, so overalls replace the coat at 41, boots replace the
 * loafers, and the drill takes the wrench's place in ban at 81. A new name there would put one
 * thing over the other. The stethoscope hangs on his chest, so it is hidden when he is seen from
 * behind, as he is during the run.
 */
const doctor = (view: 'front' | 'back') =>
  person('doctor', {
    view,
    wears: 'nothing',
    mood: 'worried',
    slots: {
      xiang: { icon: 'briefcase', at: 'handRight', size: 120 },
      stethoscope: { look: 'stethoscope', hidden: view === 'back' },
    },
    acts: { at_won: { motion: 'wipe', mood: 'happy' }, at_lost: { motion: 'no', mood: 'worried' } },
  });
/** The more he does for this patient, the less he looks like a doctor. */
const looks: readonly Look[] = [
  { has: { yi: { wear: 'doctor' }, xie: { shoes: 'loafers', color: 'brown' } } },
  { at: 21, has: { dai: { look: 'belt', color: 'brown' }, ban: { icon: 'wrench', at: 'handLeft', size: 120 } } },
  { at: 41, has: { yi: { wear: 'overalls' }, xie: { shoes: 'boots', color: 'brown' } } },
  { at: 61, has: { mao: { look: 'builderHat' } } },
  {
    at: 81,
    has: {
      ban: { icon: 'draw:drill', at: 'handLeft', size: 170 },
    },
  },
];
/**
 * He cries by default and has an act only for won, so he is still crying if the run is lost. The
 * phone is in his hand from the start, as the doctor is on the other end of the call when the
 * story opens.
 */
const boy = person('boy', {
  wears: 'pyjamas',
  color: 'sky',
  mood: 'cry',
  slots: { shouji: { icon: 'mobile-phone', at: 'handRight', size: 80 } },
  acts: { at_won: { motion: 'happy', mood: 'joy' } },
});
/**
 * She appears only after a win. She looks worried until won_2, where she has to admit that the
 * socks weren't her husband's doing, and turns shy with that line.
 */
const mother = person('mother', {
  wears: 'pyjamas',
  color: 'pink',
  mood: 'worried',
  acts: { at_won_2: { motion: 'idle', mood: 'shy' } },
});
/**
 * He too is seen only after a win. The pillow tells of his nights on the sofa before he says a
 * word, and he stays sleepy until won_3, his own line, where he cries.
 */
const father = person('father', {
  wears: 'pyjamas',
  color: 'navy',
  mood: 'sleepy',
  slots: { zhen: { icon: 'draw:pillow', at: 'handLeft', size: 150 } },
  acts: { at_won_3: { motion: 'idle', mood: 'cry' } },
});

/**
 * The four right choices before the last wall give 15 + 16 + 16 + 16 = 63, and the third choice
 * there adds 25, which makes 88. The other 12 points are six catches at 2. Right and wrong at that
 * wall bring only 1 each, so whoever misses the third stands at 64 and would need eighteen
 * catches. The third is opened by a double tap, which its hint only suggests and its tip says
 * outright. The start line quotes the goal in words. At the opening the doctor is a portrait in
 * the picture yi and speaks through talkYi; talkYi2 is for his full figures after the run.
 */
export default runScene({
  id: 28442,
  name: '帮助拯救病人',
  title: '帮助拯救病人',
  loses: { at: 'score' },
  levelType: '搞笑',
  sounds: { bgm: { music: 'tense' } },
  view: {
    at: [0, -150],
    width: 740,
    of: {
      room: picture(backdrop('livingRoom', 'night')),
      boy: figure(boy, { at: [-225, -490] }),
      runner9: figure(doctor('front'), { at: [235, -540] }),
      patient: picture('vacuum', { stands: [10, -320], scale: 1.4 }),
    },
  },
  voice: 'man',
  bubbles: {
    talkHai: { at: [-175, -90], who: 'hai' },
    talkYi: { at: [190, 20], who: 'yi', tail: 'right', voice: 'man' },
    talkMa: { at: [80, 15], who: 'ma' },
    talkBa: { at: [250, 20], who: 'ba', tail: 'right' },
    talkYi2: { at: [-255, 40], who: ['runner3', 'runner2'] },
  },
  lines: {
    open: ['talkHai', '医生，它吞了只袜子，爸爸又挨骂了'],
    open_2: ['talkYi', '病人别动，我边跑边想办法'],
    start: ['talkRun', '病人情况到一百，就能救回来'],
    missed: ['', '漏了一个零件，病人哼了一声'],
    caught: ['', '这个别给，它就是吃这个病的'],
    nothing: ['talkRun', '得选一个，病人等着呢'],
    won: ['talkYi2', '吐了，三年的袜子都在这儿'],
    won_2: ['talkMa', '原来不是你爸乱丢的'],
    won_3: ['talkBa', '那我能从沙发上搬回来了吗'],
    lost: ['talkYi2', '它把我的袜子也吃了'],
  },
  runner: doctor('back'),
  looks,
  counts: 'icon:stethoscope',
  from: 0,
  goal: 100,
  unit: 2,
  good: { 电池: 'icon:battery', 扳手: 'icon:wrench' },
  bad: { 袜子: 'icon:socks', 毛线: 'icon:yarn' },
  calls: '医生',
  stages: [
    {
      hint: '先给它挂个号',
      right: ['挂家电科', 'icon:electric-plug', 15, '前面排着一台发烧的电饭锅'],
      wrong: ['挂儿科', 'icon:baby', -4, '护士问，它会叫妈妈吗'],
    },
    {
      falls: [4, 3],
      hint: '它噎着了，喘不上气',
      right: ['拍后盖', 'icon:raised-back-of-hand', 16, '咳了一声，出来一个纽扣'],
      wrong: ['量体温', 'icon:thermometer', -4, '温度计也被吸进去了'],
    },
    {
      falls: [3, 3],
      hint: '它嘴张不开',
      right: ['给它看灰尘', 'dust', 16, '它馋得自己张嘴了'],
      wrong: ['给它讲道理', 'icon:speech-balloon', -4, '它转了个圈，撞墙上了'],
    },
    {
      falls: [3, 2],
      hint: '家属太紧张了，在哭',
      right: ['让他吹口哨', 'whistle', 16, '病人一听，轮子动了动'],
      wrong: ['让他签个字', 'icon:memo', -4, '他写了个拼音'],
    },
    {
      hint: '说明书上说，连按两下会倒转',
      right: ['正着开', 'vacuum', 1, '嗡的一声，又吃了块地毯'],
      wrong: ['歪着开', 'icon:cyclone', 1, '它原地跳起了华尔兹'],
      third: ['倒着开', 'icon:tornado', 25],
      opening: 'double',
      tip: '双击牌子，让它倒着开',
    },
  ],
  road: endlessWay(
    ['#4c5a86', '#6d7aa8', '#cfd8f5'],
    [
      picture('streetLamp', { stands: [-309, -6], scale: 0.6 }),
      picture('tree', { stands: [372, -180], scale: 0.6 }),
      picture('icon:ambulance', { stands: [-325, -420], size: 110 }),
      picture('streetLamp', { stands: [361, -546], scale: 0.6 }),
      picture('tree', { stands: [-372, -700], scale: 0.6 }),
    ],
  ),
  before: {
    room1: picture(backdrop('livingRoom', 'night')),
    hai: figure(boy, { at: [-190, -490] }),
    bing: picture('vacuum', { stands: [0, -510], scale: 1.1 }),
    // He is called out of his hospital.
    yi: picture(portrait(person('doctor', { mood: 'worried' }), '#d5eef0'), { at: [190, -130], size: 270 }),
  },
  won: {
    room2: picture(backdrop('livingRoom', 'night')),
    runner2: figure(doctor('front'), { at: [-265, -460], scale: 0.92 }),
    ma: figure(mother, { at: [80, -460], scale: 0.92 }),
    ba: figure(father, { at: [260, -460], scale: 0.92 }),
    hai2: figure(boy, { at: [-85, -480], scale: 0.92 }),
    bing2: picture('vacuum', { stands: [-190, -560], scale: 0.8 }),
    wa1: picture('icon:socks', { stands: [100, -545], size: 110 }),
    wa2: picture('icon:socks', { stands: [185, -575], size: 120 }),
    wa3: picture('icon:socks', { stands: [270, -545], size: 110 }),
  },
  lost: {
    room3: picture(backdrop('livingRoom', 'night')),
    runner3: figure(doctor('front'), { at: [-200, -480] }),
    hai3: figure(boy, { at: [190, -490] }),
    bing3: picture('vacuum', { stands: [0, -510], scale: 1.1 }),
  },
});
