// A grandmother is too anxious for fairy tales: each page gets the one
// thing with which nothing happens. The wolf would like to hear more.

import { path, rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, hearts, onShelf, picture, type Thing, words } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { partInfoScene, touched } from './partInfo.scene.ts';

const hidden = true;
const book = drawing(
  () =>
    rect(0, 0, 640, 500, '#a5522f', 20) +
    rect(14, 12, 306, 470, '#fffaf0', 10) +
    rect(320, 12, 306, 470, '#fff5e4', 10) +
    path('M320 12 V482', 'none', 'stroke="#e2cfae" stroke-width="8"'),
  () => ({ x: 0, y: 0, width: 640, height: 500 }),
);
type XY = readonly [number, number];
const [LEFT, RIGHT]: readonly XY[] = [
  [-150, 132],
  [150, 110],
];
/** It talks too much. */
const MIRROR: XY = [262, 190];
const at = ([x, y]: XY, dx: number, dy: number): XY => [x + dx, y + dy];

/** Its page stays open. */
const LAST = 7;
/** A page lies open from the line before it to its own second one. */
const page = (id: number, title: string, parts: Items) =>
  [
    id === 1 ? 'page1' : `after_${id - 1}_2`,
    group(
      {
        [id === LAST ? 'page7_open' : `before_${id}_2`]: group({
          ti: words(title, { letters: 34, color: '#a5522f' }, { at: [-150, 286] }),
          ...parts,
        }),
      },
      { hidden: id > 1 },
    ) as Thing,
  ] as const;
const saved = (what: Parameters<typeof picture>[0], where: XY, size: number) =>
  picture(what, { at: where, size, hidden });

const pages = [
  page(1, '灰姑娘', {
    zhong: picture('tallClock', { at: at(LEFT!, -80, -10), size: 80 }),
    gua: picture('pumpkin', { at: at(LEFT!, 60, -60), size: 120 }),
    before_1: figure(person('princess', { mood: 'scared', acts: { animation: 'run' } }), {
      at: at(RIGHT!, 0, -180),
      scale: 0.5,
    }),
    after_1: group(
      {
        ta: figure(person('princess', { wears: 'pyjamas', mood: 'asleep', acts: { animation: 'sleep' } }), {
          at: at(RIGHT!, 0, -180),
          scale: 0.5,
        }),
        nao: picture('icon:alarm-clock', { at: at(RIGHT!, 95, -120), size: 80 }),
      },
      { hidden },
    ),
  }),
  page(2, '小红帽', {
    lang: figure(animal('wolf', { mood: 'hungry' }), { at: at(LEFT!, 0, -180), scale: 0.62 }),
    nv: figure(
      person('girl', {
        color: 'red',
        mood: 'happy',
        slots: {
          mao: { look: 'beanieHat', color: 'red' },
          after_2: { icon: 'draw:phone', at: 'handRight', size: 60, hidden },
        },
        acts: { at_2: { motion: 'phone', mood: 'happy' } },
      }),
      {
        at: at(RIGHT!, 0, -180),
        scale: 0.62,
      },
    ),
  }),
  page(3, '豌豆公主', {
    chuang: picture(drawProp('bed', { single: 1 }), { stands: at(RIGHT!, 0, -190), size: 230 }),
    before_3: group({
      dou: picture('icon:pea-pod', { at: at(LEFT!, 0, -80), size: 110 }),
      leng: figure(person('princess', { acts: { animation: { motion: 'shake', pose: 'bed', mood: 'cold' } } }), {
        at: at(RIGHT!, 0, -150),
        scale: 0.42,
      }),
    }),
    after_3: group(
      {
        ta: figure(person('princess', { pose: 'bed', mood: 'asleep', acts: { animation: 'sleep' } }), {
          at: at(RIGHT!, 0, -150),
          scale: 0.42,
        }),
        wandou: picture('icon:pea-pod', { at: at(RIGHT!, 64, -56), size: 64 }),
        bei: picture('quilt', { at: at(RIGHT!, 0, -130), size: 190 }),
      },
      { hidden },
    ),
  }),
  page(4, '三只小猪', {
    lang: figure(
      animal('wolf', {
        mood: 'angry',
        acts: { animation: { motion: 'shout', mood: 'angry' }, at_4: { motion: 'idle', mood: 'dizzy' } },
      }),
      {
        at: at(LEFT!, 0, -180),
        scale: 0.6,
      },
    ),
    before_4: picture('haystack', { at: at(RIGHT!, 0, -80), size: 230 }),
    after_4: saved('farmhouse', at(RIGHT!, 0, -70), 260),
    zhu: group({
      da: picture('icon:pig-face', { at: at(RIGHT!, -58, -100), size: 60 }),
      er: picture('icon:pig-face', { at: at(RIGHT!, 0, -72), size: 60 }),
      xiao: picture('icon:pig-face', { at: at(RIGHT!, 58, -100), size: 60 }),
    }),
  }),
  page(5, '狼来了', {
    hai: figure(person('boy', { mood: 'joy', acts: { animation: { motion: 'shout', mood: 'joy' } } }), {
      at: at(LEFT!, 0, -180),
      scale: 0.62,
    }),
    yang: picture('sheep', { at: at(RIGHT!, 0, -90), size: 200 }),
    after_5: saved('cctv', at(RIGHT!, 70, 90), 120),
  }),
  page(6, '龟兔赛跑', {
    gui: picture('icon:turtle', { at: at(LEFT!, 0, -90), size: 190 }),
    before_6: figure(animal('rabbit', { mood: 'asleep', acts: { animation: 'sleep' } }), {
      at: at(RIGHT!, 0, -180),
      scale: 0.6,
    }),
    after_6: group(
      {
        tu: figure(
          animal('rabbit', {
            mood: 'joy',
            slots: { bei: { icon: 'hot-beverage', at: 'handRight', size: 80 } },
            acts: { animation: 'run' },
          }),
          {
            at: at(RIGHT!, 0, -180),
            scale: 0.6,
          },
        ),
      },
      { hidden },
    ),
  }),
  page(7, '白雪公主', {
    wu: figure(person('witch', { mood: 'smug', slots: { ping: { icon: 'red-apple', at: 'handRight', size: 90 } } }), {
      at: at(LEFT!, 0, -180),
      scale: 0.48,
    }),
    xue: figure(person('princess', { hair: 'bob', hairColor: 'black', mood: 'happy' }), {
      at: at(RIGHT!, 0, -180),
      scale: 0.48,
    }),
    after_7: saved('bubbles', at(LEFT!, 70, -50), 110),
    jingkuang: picture('mirror', { at: MIRROR, size: 84 }),
    before_8: picture('icon:face-with-open-mouth', { at: at(MIRROR, 0, 8), size: 50 }),
    after_8: saved('icon:zipper-mouth-face', at(MIRROR, 0, 8), 50),
  }),
];

export default partInfoScene({
  id: 28832,
  name: '一页缺一样',
  title: '给七个童话补上八处',
  loses: { at: 3, back: 'mistake' },
  levelType: '搞笑',
  view: { at: [0, 90], width: 700 },
  bubbles: {
    talk1: { at: [-270, -150], who: 'nainai' },
    du: { at: [-165, -325], who: 'nainai' },
    talk2: { at: [165, -325], who: 'haizi', tail: 'right' },
    talk3: { at: [60, -120], who: 'after_win3', voice: 'monster', mood: 'sad' },
  },
  lines: {
    start: ['talk2', '奶奶，讲个故事嘛'],
    start2: ['du', '这书太吓人，少样东西'],
    start3: ['du', '你看，灰姑娘快迟到了'],
    early: ['talk1', '这页用不上，留给别的故事'],
    win: ['talk2', '奶奶，怎么一个坏事都没有'],
    win2: ['du', '都平平安安的，睡吧'],
    win3: ['talk3', '奶奶，再讲一个，我没听够'],
    win4: ['talk1', '躺下，脚盖好，狼也不许踢被子'],
  },
  vain: {
    nainai: { brought: ['du', '我啥都不缺，是书里缺'] },
    haizi: { brought: ['talk2', '别给我，是书里缺'] },
    brought: ['du', '这个帮不上忙，换一样'],
  },
  steps: [
    {
      id: 1,
      tips: '拖动闹钟到灰姑娘那页',
      says: [
        ['du', '闹钟一响就回家，两只鞋都在'],
        ['du', '翻页，她一个人去看外婆'],
      ],
    },
    {
      id: 2,
      after: 1,
      tips: '拖动手机到小红帽那页',
      says: [
        ['du', '先打个电话，外婆说在跳舞，别来'],
        ['du', '这个公主，半夜冻得睡不着'],
      ],
    },
    {
      id: 3,
      after: 2,
      tips: '拖动厚被子到豌豆公主那页',
      says: [
        ['du', '再加一床，盖着豌豆一起睡'],
        ['du', '这草房子，狼一吹就倒'],
      ],
    },
    {
      id: 4,
      after: 3,
      tips: '拖动砖头到三只小猪那页',
      says: [
        ['du', '砖的，狼吹到头晕，吹不动了'],
        ['du', '这孩子老喊狼来了，谁信'],
      ],
    },
    {
      id: 5,
      after: 4,
      tips: '拖动摄像头到狼来了那页',
      says: [
        ['du', '装个摄像头，来没来一看就知道'],
        ['du', '兔子又睡了，急死我'],
      ],
    },
    {
      id: 6,
      after: 5,
      tips: '拖动咖啡到龟兔赛跑那页',
      says: [
        ['du', '喝一杯，它跑过终点了还在跑'],
        ['du', '哎呀，陌生人的苹果'],
      ],
    },
    {
      id: 7,
      after: 6,
      tips: '拖动洗洁精到白雪公主那页',
      says: [
        ['du', '洗三遍，先让送的人吃一口'],
        ['du', '那面镜子嘴碎，谁最美不许它说'],
      ],
    },
    { id: 8, after: 6, tips: '长按墙上的魔镜', says: ['du', '嘘，谁最美，明天再说'] },
  ],
  game: {
    room: picture(backdrop('bedroom', 'night')),
    hearts: hearts(3, [0, 366]),
    shu: picture(book, { at: [0, 80] }),
    ...Object.fromEntries(pages),
    nainai: figure(
      person('oldWoman', {
        mood: 'worried',
        slots: { glasses: { look: 'glasses' } },
        acts: { right: { motion: 'nod', mood: 'happy' } },
      }),
      { at: [-285, -455], scale: 0.6 },
    ),
    after_win3: figure(animal('wolf', { mood: 'shy', slots: { zhen: { look: 'pillow' } } }), {
      at: [60, -455],
      scale: 0.62,
      hidden,
    }),
    after_win4: picture('quilt', { at: [60, -410], size: 170, hidden }),
    haizi: figure(
      person('girl', {
        wears: 'pyjamas',
        color: 'pink',
        mood: 'bored',
        acts: { at_win: { motion: 'think', mood: 'bored' } },
      }),
      { at: [265, -455], scale: 0.66 },
    ),
  },
  boxes: {
    mojing: touched([110, 160], { at: MIRROR, hidden }),
    huo: onShelf({
      shouji: ['phone', '手机'],
      kafei: ['icon:hot-beverage', '咖啡'],
      beizi: ['quilt', '厚被子'],
      naozhong: ['icon:alarm-clock', '闹钟'],
      xijie: ['detergent', '洗洁精'],
      zhuantou: ['brick', '砖头'],
      shexiang: ['cctv', '摄像头'],
    }),
  },
});
