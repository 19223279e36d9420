// The boss rings up with his camera on, and she is in bed. Whoever looks closely sees where the noises come from, until
// she changes in a second. Then the filters fall, and the others sit there in their pyjamas, too.

import { line, oval, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import type { Act } from '../../../art/people/recipe.ts';
import {
  area,
  backdrop,
  collage,
  conversation,
  figure,
  group,
  hearts,
  picture,
  window,
} from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { leftTalk, PAIR, QUILT } from './replyDuel.scene.ts';

const hidden = true;
const SCREEN = [250, 230] as const;
/** In bed, bolt upright. */
const IN_BED = { at: [-185, -498], scale: 1.02 } as const;
const COVER = { at: [-185, -391], size: [370, 222] } as const;
const sheet = drawing(() => rect(0, 0, 720, 370, '#e3eaf6', 46) + rect(0, 0, 720, 70, '#f8fbff', 34));
/** One of those that he has cracked. */
const seed = drawing(() => oval(0, 0, 8, 14, '#3b3145') + line('0,-9 0,9', '#ffffff', 3));
const frame = drawing(() => rect(0, 0, 274, 254, '#33264a', 18));
/** Somebody in the meeting. His suit is only a filter. */
const inMeeting = (
  name: string,
  y: number,
  color: 'navy' | 'grey',
  who: Parameters<typeof person>[0],
  hair: 'slick' | 'curly',
  more: Readonly<Record<string, Act>> = {},
) => ({
  [`kuang_${name}`]: picture(frame, { at: [210, y], size: 274 }),
  [`ping_${name}`]: window(
    SCREEN,
    {
      [`qiang_${name}`]: picture(backdrop('office'), { scale: 0.4 }),
      [name]: figure(
        person(who, {
          wears: 'pyjamas',
          color: 'orange',
          hair,
          slots: {
            before_win: { wear: 'suit', color },
            after_win: { icon: 'bear', at: 'chest', size: 76, hidden },
          },
          acts: {
            animation1: { motion: 'talk', mood: 'neutral' },
            while_right: { motion: 'nod', mood: 'happy' },
            while_wrong: { motion: 'shake', mood: 'angry' },
            at_win: { motion: 'scared', mood: 'shocked' },
            ...more,
          },
        }),
        { at: [0, -190], scale: 0.52 },
      ),
    },
    { at: [210, y] },
  ),
});
const SNACK = collage(['plate', 0, 0, 130], ['seeds', 0, 14, 84]);
const her = person('woman', {
  wears: 'pyjamas',
  color: 'pink',
  hair: 'bun',
  mood: 'worried',
  slots: { before_804: { look: 'curlersHat' }, after_804: { wear: 'suit', color: 'navy', hidden } },
  acts: {
    animation1: { motion: 'talk', mood: 'happy' },
    while_right: { motion: 'handsOnHips', mood: 'smug' },
    while_wrong: { motion: 'scared', mood: 'shocked' },
    at_beizi: { motion: 'hugSelf', mood: 'shocked' },
    at_804: { motion: 'handsOnHips', mood: 'smug' },
    at_win: { motion: 'still', mood: 'shocked' },
    at_win2: { motion: 'laugh', mood: 'joy' },
  },
});
const lost = (more: Items) => ({
  wo: picture(backdrop('room', 'evening')),
  after_zhua: picture(drawProp('scratches', { color: '#b78f9c' }), { at: [215, 60], size: 170, hidden }),
  ...more,
});

export default conversation({
  id: 31615,
  name: '一秒大变身',
  title: '别让老板看出你在床上',
  loses: { at: 3, inTheEnd: true, back: 'step' },
  levelType: '搞笑',
  ownCues: ['zhua'],
  sounds: { once_zhua: { sound: 'scratch' } },
  view: PAIR,
  bubbles: {
    nv_talk: { ...leftTalk(62), who: 'nv' },
    ban_talk: { at: [215, 202], tail: 'right', who: 'ban' },
    li_talk: { at: [215, -145], tail: 'right', who: 'li' },
  },
  asks: 'ban_talk',
  replies: 'nv_talk',
  lines: {
    start: ['ban_talk', '小刘，开会了，新换的摄像头怎么黑的'],
    lfLose: ['', '老板：小刘，你那个枕头，比你精神'],
    rgLose: ['', '老板：小刘，你的梦话，讲得最专业'],
    win: ['ban_talk', '坏了，我的特效，怎么也掉了'],
    win2: ['nv_talk', '老板，您的小熊睡衣，真好看'],
    win3: ['', '散会，都回去睡'],
  },
  steps: [
    {
      asks: '开一下摄像头，都等你呢',
      replies: [
        ['网卡了', '老板，我这边，卡，卡，卡了', '哦，那你慢，慢，慢点说'],
        ['摄像头坏了', '摄像头坏了', '昨天刚给你换的新的'],
        ['马上开', '马上就开', '开了，你头上，是发卷吗'],
      ],
    },
    {
      asks: '我怎么听见打呼的声音',
      replies: [
        ['是小李', '是小李，他睡着了', ['li_talk', '没睡，我闭着眼想方案']],
        ['打印机', '是打印机', '你家打印机，还说梦话'],
        ['是我老公', '是我老公', '他也在会上吗'],
      ],
    },
    {
      asks: ['li_talk', '老板，有人嗑瓜子'],
      replies: [
        ['是老板', '老板，您嘴边还有一颗', ['ban_talk', '咳，留着种花的']],
        ['在敲键盘', '我在敲键盘', ['ban_talk', '你敲的键盘，是五香的吗']],
        ['是老鼠', '有只老鼠', ['ban_talk', '它也在会上吗']],
      ],
    },
    {
      asks: '妈，咳，怎么有人喊吃饭',
      replies: [
        ['喊您呢', '老板，是您妈喊您', '妈，我开会呢，先别盛'],
        ['楼下卖盒饭', '楼下卖盒饭的，嗓门大', '九点半，卖什么盒饭'],
        ['是我妈', '是我妈', '你妈，也来开会了'],
      ],
    },
    {
      asks: ['li_talk', '你怎么像躺着说话'],
      replies: [
        ['在鞠躬', '我给老板鞠躬呢，还没起来', ['ban_talk', '懂礼貌，小李你学学']],
        ['你才躺着', '你才躺着呢', ['li_talk', '我坐得直直的，你看']],
        ['没有呀', '没有呀', ['li_talk', '枕头边上，有回音']],
      ],
    },
    {
      asks: '你把方案，念一遍',
      replies: [
        ['照您说的写', '照您说的写的，一个字没改', '那不用念了，我和小熊都同意'],
        ['网又卡了', '网，网，网又卡了', '第一回信你，第二回不信'],
        ['小李念', '让小李念吧', ['li_talk', '我的，也是等你写']],
      ],
    },
    {
      asks: '咱公司就一层，咋没看见你',
      replies: [
        ['堵在路上', '在路上，堵在客厅了', '客厅路，那条路是爱堵'],
        ['在电梯里', '在电梯里', '就一层，你坐的什么电梯'],
        ['我也到了', '我也到了', '那你来敲敲我的门'],
      ],
    },
    {
      asks: '三二一，都开，等我加个特效',
      also: ['nv_talk', '我的西装呢，昨晚还抱着睡的'],
      replies: [
        ['等一下', '等一下，再等一下', '开了，你果然在床上'],
        ['冒烟了', '电脑冒烟了', '没看见烟，就看见床了'],
        ['我请假', '我请个假', '请假，得开摄像头'],
      ],
      deed: '老板好，我一直坐得很直',
      takes: 'xizhuang',
      onto: 'shen',
      tips: '上滑被子，|拖动西装给女人',
    },
  ],
  openers: { beizi: { by: 'up', was: QUILT, ...COVER, after: 7, front: true } },
  things: { xizhuang: { what: 'suit', at: [-185, -385], size: 140, behind: 'beizi' } },
  pages: {
    lfLose: lost({
      chuang2: picture('bed', { stands: [0, -480], size: 560 }),
      zhen2: picture('pillow', { at: [-20, -250], size: 260 }),
      lian2: picture('icon:smiling-face-with-sunglasses', { at: [-20, -250], size: 120 }),
    }),
    rgLose: lost({
      chuang3: picture('bed', { stands: [0, -480], size: 560 }),
      shui: figure(
        person('woman', {
          pose: 'desk',
          wears: 'pyjamas',
          color: 'pink',
          hair: 'bun',
          slots: { juan: { look: 'curlersHat' } },
          acts: { animation: { motion: 'sleep', mood: 'asleep' } },
        }),
        { at: [0, -430] },
      ),
      bei3: picture(QUILT, { at: [0, -390], size: [500, 190] }),
      z: picture('zzz', { at: [140, -20], size: 160 }),
    }),
  },
  room: { wo: picture(backdrop('room')), chuang: picture('bed', { stands: [-185, -465], size: 380 }) },
  game: {
    ...inMeeting('ban', 70, 'navy', 'boss', 'slick'),
    ...inMeeting('li', -270, 'grey', 'man', 'curly', {
      at_2: { motion: 'sleep', mood: 'asleep' },
      at_201_1: { motion: 'scared', mood: 'shocked' },
      at_3: { motion: 'still', mood: 'smug' },
    }),
    before_201_1: group({
      before_202_1: group({
        before_203_1: group({ after_2: picture('zzz', { at: [288, -185], size: 70, hidden }) }),
      }),
    }),
    before_301_1: group({
      while_3: group(
        {
          snack: picture(SNACK, { at: [215, 34], size: 104 }),
          seed: picture(seed, { at: [224, 97], size: 17, angle: -40 }),
        },
        { hidden },
      ),
    }),
    shen: area([230, 300], { at: [-185, -170] }),
    after_804: group({ shan: picture('sparkles', { at: [-185, -215], size: 330 }) }, { hidden }),
    after_win: group(
      Object.fromEntries([70, -270].map(y => [`diao${y}`, picture('sparkles', { at: [210, y], size: 230 })])),
      { hidden },
    ),
    nv: figure(her, IN_BED),
    chuangdan: picture(sheet, COVER),
    hearts: hearts(3, [0, 395]),
  },
});
