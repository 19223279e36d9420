// He sleeps, and his phone gets numbers. Read aloud they are words; only the last one is really a number.

import { drawProp, person } from '../../../art/index.ts';
import {
  backdrop,
  component,
  conversation,
  figure,
  group,
  picture,
  seatIn,
  touched,
} from '../../../workshop/kit/index.ts';
import { chat, DING, writes } from './chat.scene.ts';

/**
 * One spot serves the back of the bed, the front of the bed and the sleeper's seat. Both bed parts
 * stand 32 lower, at y -502, and use the scale 1.3 that seatIn is given too, so change these
 * together or he no longer lies in the bed. The game lists back, man and front in that order,
 * which puts him between the mattress and the quilt.
 */
const BED = [120, -470] as const;
/**
 * Kept apart from the game because it is used twice, as the figure itself and as the body that
 * seatIn places. The level plays both acts by name: beida runs once for 0.8 seconds while he is
 * being woken, and xing goes with the talk after the win. Both set the mood to shocked, since the
 * resting mood is asleep.
 */
const sleeper = person('man', {
  idle: 'daiji',
  pose: 'desk',
  wears: 'pyjamas',
  mood: 'asleep',
  acts: {
    beida: { motion: 'shake', mood: 'shocked', seconds: 0.8, loop: false },
    xing: { motion: 'talk', mood: 'shocked' },
  },
});
/**
 * Pairs a text with the friend's bubble, for places where somebody else would otherwise speak.
 * friend('你谁呀，我兄弟呢') gives ['his_chat', '你谁呀，我兄弟呢']. As const keeps the pair a fixed tuple with
 * the literal bubble name, not a loose list of strings.
 */
const friend = (text: string) => ['his_chat', text] as const;

/**
 * The first reply is the one that carries on in the first eight steps, while the ninth is solved
 * by its deed, a double tap on qipao_box. That box lies at the same point as the thought bubble
 * paopao, 210 wide over a cloud of 200, so move both together. The phone shouji likewise shares
 * [0, 205] with the chat that takes its place. The sums must agree as well: the ninth message is
 * 1919, she sends 88, and win4 asks for the remaining 1831.
 */
export default conversation({
  id: 27151,
  name: '兄弟发来暗号',
  title: '解读男友兄弟的暗号',
  set: { doubleTapSeconds: 0.6 },
  loses: { at: 1 },
  levelType: '搞笑',
  view: { at: [0, -165], width: 750 },
  sounds: DING,
  bubbles: {
    girl_talk: { at: [-245, 5], who: 'nv' },
    boy_talk: { at: [40, -150], who: 'nan' },
    his_chat: writes('man'),
    my_chat: writes('woman'),
  },
  asks: 'his_chat',
  replies: 'my_chat',
  faces: { '904': 'angry' },
  lines: {
    lose: friend('你谁呀，我兄弟呢'),
    win: ['boy_talk', '什么酒，那是我欠他的钱'],
    win2: ['girl_talk', '那你接着睡，我给他回个88'],
    win3: ['my_chat', '88'],
    win4: friend('88收到，还差1831'),
  },
  steps: [
    {
      asks: '56',
      replies: [
        ['无聊', '我也56'],
        ['五点六分', '好，五点六分见'],
        ['五十六块', '五十六块转你了'],
      ],
    },
    {
      asks: '246',
      replies: [
        ['饿死了', '冰箱里有剩饭'],
        ['公交车', '246路早就停运了'],
        ['双数', '你数漏了，还有8'],
      ],
    },
    {
      asks: '1798',
      replies: [
        ['一起酒吧', '不去，在家陪女朋友'],
        ['那年的事', '那年我还没出生呢'],
        ['门牌号', '你搬家了呀'],
      ],
    },
    {
      asks: '7456',
      replies: [
        ['气死我了', '多喝热水'],
        ['验证码', '验证码收到了'],
        ['七点多来', '七点我都睡了'],
      ],
    },
    {
      asks: '555',
      replies: [
        ['呜呜呜', '别哭，像个大人'],
        ['三个五', '我有三个六，管上'],
        ['五百五十五', '太贵了，不买'],
      ],
    },
    {
      asks: '1414',
      replies: [
        ['意思意思', '一口都不行'],
        ['十四加十四', '等于二十八'],
        ['十四号', '十四号我没空'],
      ],
    },
    {
      asks: '584',
      replies: [
        ['我发誓', '你上回也584'],
        ['五八四十', '五八四十，你少打个0'],
        ['五百八十四', '584步，走得真少'],
      ],
    },
    {
      asks: '9494',
      replies: [
        ['就是就是', '知道就好', friend('最后一句，我要听他亲口说')],
        ['九千多块', '九千多，我哪来的钱'],
        ['九点四十', '九点四十我在上班'],
      ],
    },
    {
      asks: '1919',
      replies: [
        ['要酒要酒', '行，来我家喝', friend('喝什么喝，你是谁')],
        ['依旧依旧', '我也依旧爱你', friend('我兄弟从来不说这个')],
        ['一九一九年', '那年的事我不记得了', friend('三月份的事，你不记得')],
      ],
      deed: ['girl_talk', '快醒醒，你兄弟要酒要酒'],
      tips: '【双击男友的梦】',
    },
  ],
  game: {
    bedroom: picture(backdrop('bedroom', 'night')),
    chat: chat({ title: '铁哥们', at: [0, 205], size: [490, 430], messages: { his_chat: 'his', my_chat: 'hers' } }),
    nv: figure(
      person('woman', {
        idle: 'daiji',
        hair: 'ponytail',
        wears: 'pyjamas',
        color: 'yellow',
        slots: { phone: { icon: 'mobile-phone', at: 'handRight', size: 80 } },
        acts: {
          shuohua: 'talk',
          da: { motion: 'knock', mood: 'angry', seconds: 0.8, loop: false },
          qi: { motion: 'angry', mood: 'angry' },
          nod: { motion: 'nod', mood: 'smug', seconds: 0.8, loop: false },
          shengqi: { motion: 'scared', mood: 'shocked', seconds: 1, loop: false },
          at_win4: { motion: 'still', mood: 'shocked' },
          at_lose: { motion: 'still', mood: 'shocked' },
        },
      }),
      { at: [-245, -465], scale: 0.8 },
    ),
    bed: picture(drawProp('bed', { part: 'back' }), { stands: [BED[0], BED[1] - 32], scale: 1.3 }),
    nan: figure(sleeper, seatIn('bed', BED, sleeper, 1.3)),
    quilt: picture(drawProp('bed', { part: 'front' }), { stands: [BED[0], BED[1] - 32], scale: 1.3 }),
    shouji: picture(drawProp('phone', { on: 1 }), { at: [0, 205], size: 240, hidden: true }),
    imgNode: group({
      qipao_box: touched([210, 180], { at: [215, -115] }),
    }),
    paopao: group(
      {
        cloud: picture('icon:thought-balloon', { size: 200 }),
        money: picture('icon:money-with-wings', { at: [4, 18], size: 84 }),
      },
      { at: [215, -115], has: [component('NodeAnimation', { motion: 'float' })] },
    ),
  },
});
