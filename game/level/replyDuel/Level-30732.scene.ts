// Mother scolds for a broken vase, and father scolds along, very loudly. The boy says little and saves something up for the
// end: a card from the heart. Then father remembers who broke the vase. Whoever is scolded says little, and the right thing.

import { heart, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { area, backdrop, conversation, figure, group, hearts, picture } from '../../../workshop/kit/index.ts';
import { PAIR } from './replyDuel.scene.ts';

/**
 * For the after_win group, in which the boy is happy beside his mother. He is a second figure, not
 * the one from before_win, so without this there would be two boys during the whole scolding.
 */
const hidden = true;
/**
 * Shared by both parents, who spread it first and then add their own, because the later key wins.
 * So mother's at_win becomes a hug, while father keeps the happy one from here. With the spread
 * last, the hug would be lost.
 */
const scolds = {
  animation: { motion: 'handsOnHips', mood: 'angry' },
  animation1: { motion: 'argue', mood: 'angry' },
  while_right: { motion: 'nod', mood: 'shy' },
  while_wrong: { motion: 'stomp', mood: 'angry' },
  at_win: { motion: 'happy', mood: 'joy' },
} as const;
/** On the hand that nobody need look at. */
const plaster = drawing(
  () =>
    rect(0, 0, 70, 50, '#ffffff', 12, 'stroke="#c9c2d8" stroke-width="4"') +
    rect(29, 11, 12, 28, '#e5445a') +
    rect(21, 19, 28, 12, '#e5445a'),
);
/**
 * What the heart hides. The writing starts at 15 and is 170 wide, which leaves 15 on the right of
 * the 200 as well, and it ends at 132, inside the inner sheet that reaches down to 142. A longer
 * text has to fit the same box.
 */
const card = drawing(
  () =>
    rect(0, 0, 200, 150, '#ffe3ec', 10) +
    rect(8, 8, 184, 134, '#fffafc', 6) +
    heart(100, 52, 32, '#f0627e') +
    written('妈妈最好', 15, 92, 170, 40, '#d8384e'),
);
/**
 * The laugh at_3 belongs to the third question, in which mother asks how he can still laugh, so it
 * has to move along if the steps change places. On losing he cries first and turns his back at
 * lose2, the line in which father joins him at the wall and turns round too.
 */
const boy = person('boy', {
  mood: 'sad',
  acts: {
    animation1: { motion: 'talk', mood: 'shy' },
    while_right: { motion: 'nod', mood: 'happy' },
    while_wrong: { motion: 'scared', mood: 'scared' },
    at_3: { motion: 'laugh', mood: 'joy' },
    at_lose: { motion: 'cry', mood: 'cry' },
    at_lose2: { motion: 'still', view: 'back' },
  },
});

/**
 * The first reply of each step is the right one, and the loss is settled only in the end. With
 * -=+-++ three hearts are gone, and the deed still saves him; with a third mistake in the seventh
 * reply instead, he loses. The heart xin comes after six steps and is opened by holding it. The
 * card lies behind it at the same place, 0 and -285, so move the two together. It goes to mama, an
 * area at mother's own x of -262, which has to follow her if she is moved. On losing, heart and
 * card are both sent far down to -1000, out of the picture.
 */
export default conversation({
  id: 30732,
  name: '憋个大招',
  title: '挨骂时别顶嘴',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    ma_talk: { at: [-235, 135], who: 'ma' },
    wa_talk: { at: [0, 60], who: 'before_win' },
    ba_talk: { at: [235, 135], tail: 'right', who: 'ba' },
  },
  asks: 'ma_talk',
  replies: 'wa_talk',
  faces: { '701_1': 'angry' },
  lines: {
    start: ['ma_talk', '花瓶谁打的，给我站好'],
    lose: ['ma_talk', '还顶嘴，面壁去'],
    lose2: ['ba_talk', '我陪他一起，我怕他无聊'],
    win: ['ma_talk', '好了好了，妈妈抱一个'],
    win2: ['ba_talk', '花瓶是我打的，我也能抱吗'],
    win3: ['ma_talk', '你，面壁去'],
  },
  steps: [
    {
      asks: '听见没有，不许跟你爸似的光嗯',
      also: ['ba_talk', '嗯'],
      replies: [
        ['听见了', '听见了，妈妈', '嗯，比你爸强'],
        ['嗯', '嗯', '又一个嗯，跟你爸一个样'],
        ['耳朵嗡嗡的', '耳朵嗡嗡的，没听清', '没听清呀，那从头再骂'],
      ],
    },
    {
      asks: '那你说，我最怕的是什么',
      also: ['ba_talk', '对，脚底下全是碎片'],
      replies: [
        ['怕我扎着脚', '怕我踩到碎片，扎着脚', '你知道就好'],
        ['怕花钱', '怕再花钱买花瓶', '花瓶不贵，气我的药才贵'],
        ['怕蟑螂', '妈妈最怕蟑螂', '哪呢，你还敢吓我'],
      ],
    },
    {
      asks: '笑，你还笑得出来',
      also: ['ba_talk', '不许笑'],
      replies: [
        ['妈妈好看', '妈妈生气也好看，我没忍住', '少来这套，真的吗'],
        ['我没笑', '我没笑，是脸抽筋', '那我给你揉揉'],
        ['想起笑话', '我想起一个笑话', '讲，不好笑你试试'],
      ],
    },
    {
      asks: '你爸就送过我这一个花瓶',
      also: ['ba_talk', '对，花了我两千'],
      replies: [
        ['爸爸再买一个', '爸爸眼光好，让他再买一个', ['ba_talk', '买就买，小明家都第四个了']],
        ['底下写着二十', '底下写着，二十块', '大人说话，小孩别看底下'],
        ['有点丑', '其实它有点丑', '丑，那也是你爸挑的'],
      ],
    },
    {
      asks: '把手伸出来，我看看划着没',
      also: ['ba_talk', '我的手就不用看了'],
      replies: [
        ['一点没破', '妈妈你看，一点没破', '没破就好，那是谁划的'],
        ['伸左手行吗', '能不能只伸左手', '左右都有份'],
        ['手洗过了', '我的手洗过了', '没问你洗没洗，伸出来'],
      ],
    },
    {
      asks: '隔壁小明，从来不打花瓶',
      also: ['ba_talk', '对，他家都换第四个花瓶了'],
      replies: [
        ['妈说得对', '妈说得对，他家的都打完了', '也是，他都赔三个了'],
        ['你养他吧', '那你去养他吧', '好，明天就换'],
        ['他打碗', '小明打的是碗', '你还想试试碗'],
      ],
    },
    {
      asks: '还有什么话说',
      also: ['ba_talk', '快说，别憋着'],
      replies: [
        ['不敢了', '我再也不敢了', '这话，我听了八百遍'],
        ['没有了', '没有了', '没有，那我接着说'],
        ['问爸爸', '你问问爸爸', ['ba_talk', '问我干嘛，问花瓶去']],
      ],
      deed: '妈妈，节日快乐',
      saves: true,
      takes: 'kapian',
      onto: 'mama',
      after: 'xin',
      tips: '长按男孩的爱心，再|拖动贺卡给妈妈',
    },
  ],
  openers: { xin: { by: 'hold', was: 'icon:red-heart', at: [0, -285], size: 92, after: 6, front: true } },
  things: { kapian: { what: card, at: [0, -285], size: 140, behind: 'xin' } },
  goes: { lose: { xin: [0, -1000], kapian: [0, -1000] } },
  room: {
    room: picture(backdrop('livingRoom')),
    ping: picture('icon:amphora', { stands: [60, -560], size: 110, angle: 70 }),
    sui: picture(drawProp('shards', { color: 'brown' }), { at: [130, -520], size: 130 }),
  },
  game: {
    mama: area([210, 460], { at: [-262, -210] }),
    before_win: figure(boy, { at: [0, -465], scale: 1.04 }),
    ma: figure(person('mother', { mood: 'angry', acts: { ...scolds, at_win: { motion: 'hug', mood: 'love' } } }), {
      at: [-262, -465],
    }),
    ba: figure(
      person('father', {
        slots: { han: { look: 'sweat' }, tie: { icon: plaster, at: 'handRight', size: 50, z: 90 } },
        acts: {
          ...scolds,
          at_win2: { motion: 'talk', mood: 'shy' },
          at_lose2: { motion: 'still', view: 'back' },
          at_win3: { motion: 'still', view: 'back' },
        },
      }),
      { at: [262, -465], scale: [-1, 1] },
    ),
    after_win: group(
      {
        wa2: figure(person('boy', { acts: { animation: { motion: 'happy', mood: 'joy' } } }), {
          at: [-125, -490],
          scale: 1.1,
        }),
      },
      { hidden },
    ),
    hearts: hearts(3, [0, 395]),
  },
});
