// Midnight in the kitchen, one piece of cake, and seven monsters before it.
// He tells each of them what is in it, and what drives off one pleases the next. His wife knows: she has eaten it.

import { dot, line, oval, path, rect } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  component,
  conversation,
  figure,
  group,
  hearts,
  picture,
} from '../../../workshop/kit/index.ts';
import { leftTalk, rightTalk } from './replyDuel.scene.ts';

const hidden = true;
const ACTS = { talk: { motion: 'talk', mood: 'hungry' }, chi: { motion: 'eat', mood: 'joy' } } as const;
const behind = (x: number, y: number, scale = 0.56) => ({ at: [x, y], scale }) as const;
const beats = component('NodeAnimation', { motion: 'beat', size: 14, seconds: 0.9 });

/** A little devil with a feeding bottle, in a frame. */
const photo = drawing(
  () =>
    rect(0, 0, 120, 140, '#ffffff', 8) +
    rect(10, 10, 100, 100, '#ffe7a8', 4) +
    path('M40 42L34 22L52 34zM80 42L86 22L68 34z', '#8c1636') +
    dot(60, 58, 28, '#f06a5a') +
    dot(50, 54, 4, '#3b2140') +
    dot(70, 54, 4, '#3b2140') +
    oval(60, 70, 8, 6, '#7a1230') +
    oval(44, 64, 4, 8, '#8fd3ff') +
    oval(76, 64, 4, 8, '#8fd3ff') +
    path('M36 110Q36 86 60 86Q84 86 84 110z', '#ffffff') +
    rect(66, 82, 20, 26, '#8fd3ff', 5) +
    rect(68, 74, 16, 9, '#f4b93a', 4) +
    line('48,98 74,98', '#f06a5a', 9, 'stroke-linecap="round"'),
  () => ({ x: 0, y: 0, width: 120, height: 140 }),
);

export default conversation({
  id: 30317,
  name: '七个怪人挡路',
  title: '劝走怪人，保住蛋糕',
  loses: { at: 1 },
  levelType: '搞笑',
  set: { swipeReach: 100 },
  view: {
    at: [0, -110],
    width: 750,
    of: {
      chu0: picture(backdrop('kitchen', 'night')),
      xi0: figure(person('vampire'), { at: [-285, -465], scale: 0.9 }),
      wu0: figure(person('witch'), { at: [-130, -465], scale: 0.9 }),
      lang0: figure(animal('wolf', { mood: 'hungry' }), { at: [145, -430], scale: 1.2 }),
      mo0: figure(person('devil'), { at: [290, -465], scale: 0.9 }),
      gao0: picture('icon:shortcake', { at: [10, -165], size: 140 }),
    },
  },
  bubbles: {
    me_talk: { ...leftTalk(95), who: 'walker' },
    ta_talk: { ...rightTalk(165), voice: 'monster', who: 'anybody' },
    ma_talk: { at: [150, -95], tail: 'right', who: 'after_win2' },
  },
  asks: 'ta_talk',
  replies: 'me_talk',
  sounds: { bgm: { music: 'tense' }, works: { sound: 'done' } },
  lines: {
    start: ['me_talk', '最后一块蛋糕，他们全看上了'],
    start2: ['me_talk', '打是打不过，我有嘴'],
    '704_1': ['ta_talk', '别给他们看，我走还不行吗'],
    lose: ['ta_talk', '那就不客气了，关灯'],
    lose2: ['ta_talk', '嗝，服务员，买单'],
    win: ['me_talk', '终于没人抢了，咦，蛋糕呢'],
    win2: ['ma_talk', '看什么看，快睡觉去'],
    win3: ['me_talk', '老婆，你嘴上有奶油'],
  },
  steps: [
    {
      asks: '三百年没吃过甜的了，给我',
      tips: '吸血鬼：是大蒜馅',
      replies: [
        ['是大蒜馅', '这块是大蒜馅的', '打扰了，我去喝番茄汁'],
        ['是糯米馅', '这块是糯米馅的', '粘牙好，我就靠这两颗牙'],
        ['是番茄馅', '这块是番茄馅的', '红的好，我就爱红的'],
      ],
    },
    {
      asks: '我蹦了十条街，专门来吃它',
      tips: '僵尸：糯米做的',
      replies: [
        ['糯米做的', '它是糯米做的', '怪不得，我脚底板直冒烟'],
        ['大蒜做的', '它是大蒜做的', '蒜好，我又不是吸血的那位'],
        ['掉地上过', '它掉地上过', '我也是地里出来的'],
      ],
    },
    {
      asks: '我怕亮，正好，你家没开灯',
      tips: '女鬼：要点蜡烛',
      replies: [
        ['要点蜡烛', '吃它得先点二十根蜡烛', '太亮了，我先飘了'],
        ['没有勺子', '家里没有勺子', '没事，我不用勺，用飘的'],
        ['吃了长胖', '吃了会胖十斤', '我三百年没有体重了'],
      ],
    },
    {
      asks: '嗷，兽医不让吃的，我一口不碰',
      tips: '狼人：巧克力的',
      replies: [
        ['巧克力的', '这是巧克力的，你不能吃', '对，兽医就这么说的'],
        ['骨头馅的', '这是骨头馅的', '嗷，那我来对了'],
        ['月亮不圆', '今晚月亮不圆', '圆不圆，夜宵都得吃'],
      ],
    },
    {
      asks: '锅里要又脏又毒的，咦，谁躲着咽口水',
      tips: '女巫：干净卫生',
      replies: [
        ['干净卫生', '这块特别干净，新鲜健康', '那有什么营养'],
        ['有蜥蜴', '里面放了三只蜥蜴', '识货，快倒锅里'],
        ['已经馊了', '这块已经馊了', '馊的好，省得我下毒'],
      ],
    },
    {
      asks: '我不挑，我只吃脑子',
      tips: '丧尸：没带脑子',
      replies: [
        ['没带脑子', '做它的人没带脑子', '那我上别家找找'],
        ['核桃的', '这是核桃的，补脑', '补的也算，给我'],
        ['很聪明', '这蛋糕考过一百分', '好学生，我最爱吃'],
      ],
    },
    {
      asks: '我什么都吃，就怕丢人，桌布底下别翻',
      replies: [
        ['是辣的', '这块是辣的', '辣的好，我家就在火上'],
        ['过期了', '这块过期了，发酸', '酸的好，我从小喝酸奶'],
        ['是我舔过的', '这块我舔过了', '没事，我不嫌弃'],
      ],
      deed: '这照片上，抱着奶瓶哭的是你吧',
      tips: '上滑桌布，|拖动照片到红脸怪人',
    },
  ],
  game: {
    kitchen: picture(backdrop('kitchen', 'night')),
    walker: figure(
      person('man', {
        wears: 'pyjamas',
        color: 'sky',
        slots: { zhao: { icon: photo, at: 'handRight', size: 130, hidden } },
        acts: {
          talk: { motion: 'talk', mood: 'smug' },
          ku: { motion: 'cry', mood: 'cry' },
          at_704: { motion: 'holdUp', mood: 'smug', shows: ['zhao'] },
          at_win: { motion: 'talk', mood: 'smug' },
          at_win2: { motion: 'still', mood: 'shocked' },
        },
      }),
      { at: [-120, -400], scale: 0.6 },
    ),
    visitors: group({
      v1: figure(person('vampire', { acts: ACTS }), behind(-215, -226)),
      v2: figure(
        person('undead', {
          slots: { after_201_1: { icon: 'draw:smoke', at: 'feet', size: 190, dy: -20, z: 99, hidden } },
          acts: { ...ACTS, animation: { motion: 'hop', mood: 'hungry' } },
        }),
        behind(60, -226),
      ),
      v3: figure(person('ghost', { acts: ACTS }), behind(225, -226)),
      v4: figure(animal('wolf', { acts: ACTS }), behind(290, -330, 0.82)),
      v5: figure(
        person('witch', {
          slots: { guo: { icon: 'draw:cauldron', color: 'black', at: 'beside', size: 150 } },
          acts: ACTS,
        }),
        behind(200, -490),
      ),
      v6: figure(person('zombie', { acts: ACTS }), behind(-10, -490)),
      v7: figure(
        person('devil', {
          acts: { ...ACTS, at_704: { motion: 'still', mood: 'shy' } },
        }),
        behind(-230, -490),
      ),
    }),
    after_win2: figure(
      person('woman', {
        wears: 'pyjamas',
        color: 'pink',
        slots: { naiyou: { look: 'moustache', color: 'white' } },
        acts: { talk: { motion: 'handsOnHips', mood: 'smug' }, at_win3: { motion: 'still', mood: 'shy' } },
      }),
      { at: [150, -500], scale: 0.66, hidden },
    ),
    zhuo: picture('roundTable', { stands: [-30, -525], size: 170 }),
    before_lose2: group({ before_win: picture('icon:shortcake', { at: [-30, -380], size: 84 }) }),
    imgNode: group({
      pic: area(
        [130, 150],
        { at: [-30, -460], hidden },
        { move: area([0, 0]), zhaopian: picture(photo, { size: 110 }) },
      ),
      action1: area(
        [190, 150],
        { at: [-30, -465] },
        {
          click: area([0, 0]),
          bu: picture('tablecloth', { at: [0, 16] }),
          shan: picture('sparkles', { at: [0, 0], size: 110, hidden, has: [beats] }),
        },
      ),
    }),
    maozi: picture('slippers', { size: 80, hidden }),
    hearts: hearts(1),
  },
});
