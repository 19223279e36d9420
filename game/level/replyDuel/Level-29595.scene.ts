// A little rabbit is home alone, and the same wolf comes to the gate eight times, each time as somebody else. As a
// sheep he wants to wash himself. It does him good. Whoever he says he is would know something that he does not.

import { dot, path, rect } from '../../../art/draw.ts';
import { animal, drawing } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  area,
  backdrop,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
} from '../../../workshop/kit/index.ts';
import { PAIR, VISITING } from './replyDuel.scene.ts';

const hidden = true;
/**
 * Taken from the second parameter of animal, so that a slot which animal doesn't know fails to
 * compile here. Both that parameter and its slots may be left out, hence the two NonNullable:
 * without them the type would also admit undefined.
 */
type Slots = NonNullable<NonNullable<Parameters<typeof animal>[1]>['slots']>;
/**
 * Shared by the eight visitors, so a change here shows on each of them. The moods run against the
 * rabbit's: at while_right she jumps for joy and he stomps, and at while_wrong he is the one who
 * laughs. The const assertion keeps 'talk' or 'evil' as that very word, where it would otherwise
 * widen to string.
 */
const acts = {
  animation1: { motion: 'talk', mood: 'evil' },
  while_right: { motion: 'stomp', mood: 'angry' },
  while_wrong: { motion: 'laugh', mood: 'joy' },
  zou: { motion: 'sneak', mood: 'evil' },
} as const;
/**
 * The place and scale stand after the spread, so they win over whatever VISITING says about them.
 * The negative first scale mirrors him, and as both numbers are 1.5 in amount he isn't stretched.
 */
const PLACE = { ...VISITING, at: [195, -455], scale: [-1.5, 1.5] } as const;
/**
 * One wolf in one place, told apart by his slots alone: r1 to r8 would stand on top of each other
 * if they were shown together. What goes into more is handed to figure apart from the place, and
 * only r8 needs it, for the move area that goes with being dragged into the tub. A new disguise is
 * one more call with other slots.
 */
const wolf = (slots: Slots, more = {}) => figure(animal('wolf', { mood: 'evil', slots, acts }), PLACE, more);
/**
 * The shapes are painted in the order in which they are joined, so the big disc has to come first.
 * The white one of radius 46 covers the blue one of 58 except for a ring 12 wide. The plate runs
 * from 24 to 96 and the lettering from 28 to 92, so both are centred on 60 like the discs.
 */
const meter = drawing(
  () =>
    dot(60, 60, 58, '#4a5f8f') +
    dot(60, 60, 46, '#ffffff') +
    rect(24, 42, 72, 38, '#dff0ff', 6) +
    written('水表', 28, 44, 64, 34, '#2c4a86'),
);
/** It has red handles, as he is grey himself. */
const cutlery = drawing(
  () =>
    path('M8,78V8Q34,22 30,78Z', '#ffffff', 'stroke="#4a5f8f" stroke-width="4"') +
    rect(8, 74, 22, 56, '#e5445a', 8) +
    path('M62,4V40Q62,60 79,60Q96,60 96,40V4H88V36H83V4H75V36H70V4Z', '#ffffff', 'stroke="#4a5f8f" stroke-width="4"') +
    rect(69, 58, 20, 72, '#e5445a', 8),
);
/**
 * A slot for what he carries in his right hand, given as the name of an icon or as a drawing of
 * our own such as cutlery. The const assertion matters, since 'handRight' would otherwise widen to
 * string and no longer name a particular place on the body. The carton of r1 goes to the left hand
 * and is therefore written out.
 */
const holds = (icon: string | typeof cutlery, size = 100) => ({ icon, at: 'handRight', size }) as const;

/**
 * The first reply of a step is the one that gets rid of him, except in the eighth, where the deed
 * does it: r8 is dragged onto zaopen. Three misses lose, but only after that deed, and hearts(3)
 * has to agree with loses.at. The good replies to steps 4 and 5 point at shuibiao and jingzi, so
 * these must stay in the picture. The first line of win is spoken by after_804, which starts
 * hidden and has to be shown before it. In the rabbit's animation2 the empty hides replaces the
 * one from DUEL because it follows the spread.
 */
export default conversation({
  id: 29595,
  name: '又有人上门了',
  title: '别给大灰狼开门',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  set: { reactsToDeeds: false },
  view: {
    ...PAIR,
    of: {
      yuan0: picture(backdrop('meadow')),
      tu0: figure(animal('rabbit', { mood: 'shocked' }), { at: [-185, -440], scale: 1.5 }),
      lang0: figure(
        animal('wolf', { mood: 'evil', slots: { mao: { look: 'curlersHat' }, jing: { look: 'glasses' } } }),
        {
          at: [185, -440],
          scale: [-1.6, 1.6],
        },
      ),
    },
  },
  bubbles: {
    tu_talk: { at: [-200, 95], voice: 'girl', who: 'tu' },
    lang_talk: { at: [195, 125], tail: 'right', voice: 'monster', who: 'anybody' },
    xi_talk: { at: [60, -120], voice: 'monster', who: 'after_804' },
  },
  asks: 'lang_talk',
  replies: 'tu_talk',
  faces: {
    '101_1': 'shocked',
    '201_1': 'shocked',
    '301_1': 'scared',
    '401_1': 'worried',
    '501_1': 'scared',
    '601_1': 'shocked',
    '701_1': 'worried',
    '801_1': 'evil',
  },
  lines: {
    start: ['tu_talk', '妈妈出门了，外婆在屋里打麻将'],
    start2: ['tu_talk', '妈妈说，暗号就是没有暗号'],
    lose: ['tu_talk', '外婆，来客人了，他问盐放哪了'],
    win: ['xi_talk', '水温正好，能再搓搓背吗'],
    win2: ['tu_talk', '搓背八块，别的狼都是这个价'],
  },
  steps: [
    {
      asks: '快递，开下门',
      replies: [
        ['带刀叉干嘛', '叔叔，送快递带刀叉干嘛', '坏，坏了，忘藏起来了'],
        ['等我穿鞋', '等一下，我穿上鞋', '不急，叔叔先铺餐巾'],
        ['是什么呀', '里面是什么呀', '大惊喜，你先闭上眼'],
      ],
    },
    {
      asks: '乖乖，外婆看你来了',
      replies: [
        ['外婆在家', '外婆在屋里打麻将，就差你一个', '又，又是她，上回赢了我八百'],
        ['声音好粗', '外婆，你声音怎么这么粗', '感冒了，开门让外婆暖暖'],
        ['牙好大', '外婆，你牙怎么这么大', '吃糖方便，开门尝尝'],
      ],
    },
    {
      asks: '小朋友，打针了，叔叔从来不怕针',
      replies: [
        ['你先打', '那你先给自己打一针', '我，我晕针，我先走了'],
        ['我怕疼', '我怕疼', '不疼，啊呜一下就好'],
        ['昨天打过了', '我昨天打过了', '那补一针，再撒点盐'],
      ],
    },
    {
      asks: '查水表的，水表在你家里',
      replies: [
        ['在你脚边', '水表在门外，就在你脚边', '谁，谁装的，这么不懂事'],
        ['在厨房', '水表在厨房', '厨房好，我就爱厨房'],
        ['没用水', '我家这月没用水', '没用水，那锅里拿什么煮'],
      ],
    },
    {
      asks: '我是警察，来抓大灰狼',
      replies: [
        ['照照镜子', '篱笆上有镜子，你照照就抓到了', '站，站住，哎，他怎么跟着我跑'],
        ['往东跑了', '大灰狼往东边跑了', '我刚从东边来，没碰见我呀'],
        ['快保护我', '快进来保护我', '对，离我越近越安全'],
      ],
    },
    {
      asks: '圣诞老人来了，开门收礼物',
      replies: [
        ['走烟囱', '圣诞老人走烟囱，灶上正烧水呢', '烧，烧着水呀，那明年再来'],
        ['礼物大吗', '礼物大不大呀', '门缝塞不进，你开大点'],
        ['放袜子里', '礼物放门口袜子里', '袜子太小，你出来，我量量'],
      ],
    },
    {
      asks: '宝贝，妈妈回来了',
      replies: [
        ['暗号是啥', '妈妈，暗号是啥', '暗，暗号是，胡萝卜，不对吗'],
        ['好想你', '妈妈，我好想你', '妈妈也想了一路，怎么做你'],
        ['尾巴好长', '妈妈，你怎么长了条大尾巴', '新烫的，开门给你摸摸'],
      ],
    },
    {
      asks: '咩，我是小羊，借你家澡盆洗洗',
      replies: [
        ['请进', '请进来洗吧', '咩，不进屋，我就馋门口这盆水'],
        ['羊怕水', '羊不是怕水吗', '咩，谁怕水，有本事你推我呀'],
        ['咩', '咩', '咩什么咩，水都要凉了'],
      ],
      deed: '外婆快看，羊洗成狼了',
      takes: 'r8',
      onto: 'zaopen',
      tips: '拖动小羊到澡盆',
    },
  ],
  room: {
    yuan: picture(backdrop('meadow')),
    yan: picture('smoke', { at: [-165, 112], size: 110 }),
    jia: picture('farmhouse', { stands: [-230, -230], size: 380 }),
  },
  game: {
    zaopen: area([150, 200], { at: [-20, -420] }),
    tu: figure(
      animal('rabbit', {
        slots: STRUCK,
        acts: {
          animation1: { motion: 'talk', mood: 'happy' },
          animation2: { ...DUEL.animation2, hides: [] },
          while_right: { motion: 'jump', mood: 'joy' },
          at_lose: { motion: 'scared', mood: 'scared' },
        },
      }),
      { at: [-205, -455], scale: 1.35 },
    ),
    visitors: group({
      r1: wolf({
        mao: { look: 'beanieHat', color: 'yellow' },
        xiang: { icon: 'draw:carton', at: 'handLeft', size: 120 },
        cha: holds(cutlery),
      }),
      r2: wolf({ mao: { look: 'curlersHat' }, jing: { look: 'glasses' }, yi: { wear: 'cardigan', color: 'purple' } }),
      r3: wolf({ yi: { wear: 'doctor' }, han: { look: 'sweat' }, zhen: holds('syringe') }),
      r4: wolf({ mao: { look: 'builderHat' }, yi: { wear: 'overalls' }, ban: holds('wrench') }),
      r5: wolf({ mao: { look: 'policeHat' }, yi: { wear: 'police' } }),
      r6: wolf({ mao: { look: 'santaHat' }, hu: { look: 'beard', color: 'white' }, li: holds('wrapped-gift') }),
      r7: wolf({ er: { look: 'bunnyEarsHat' }, yi: { wear: 'sundress', color: 'pink' }, chun: { look: 'lipstick' } }),
      r8: wolf(
        { yun: { icon: 'cloud', at: 'head', size: 170, dy: 50 }, yun2: { icon: 'cloud', at: 'chest', size: 170 } },
        { move: area([0, 0]) },
      ),
    }),
    /** The gate, with the mirror that he ought to look into. */
    zhalan: picture('fence', { stands: [240, -500], size: [330, 130] }),
    jingzi: picture('icon:mirror', { at: [140, -430], size: 84 }),
    shuibiao: picture(meter, { at: [312, -440], size: 84 }),
    after_804: group(
      {
        xi: figure(animal('wolf', { mood: 'love', slots: { pao: { icon: 'bubbles', at: 'head', size: 100 } } }), {
          at: [-10, -485],
          scale: 1.2,
        }),
      },
      { hidden },
    ),
    pen: picture('bathtub', { stands: [-10, -500], size: 250 }),
    hearts: hearts(3, [0, 395]),
  },
});
