// The last basket of buns is steaming, she is hungry, and seven people stand before her, one
// harder to please than the other. The last one behind his mask is the baker: all of them are his
// relatives, so that it looks busy. Each of them shows why he needn't stand here.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, picture, touched } from '../../../workshop/kit/index.ts';
import { MEETS, PAIR, PAST, QUEUES, queueRoad, WAITS } from './replyDuel.scene.ts';

const hidden = true;
type Options = NonNullable<Parameters<typeof person>[1]>;
const waiting =
  (role: Parameters<typeof person>[0], icon: string, how: Options = {}) =>
  (at: readonly [number, number]) =>
    figure(
      person(role, {
        ...how,
        slots: { wu: { icon, at: 'handLeft', size: 90 }, ...how.slots },
        acts: { ...QUEUES, ...how.acts },
      } as Options),
      { at },
    );
/** Talks in this mood until the right reply has been given. */
const until = (reply: number, mood: 'angry' | 'bored' | 'sad' | 'smug') => ({
  animation1: { motion: 'talk', mood } as const,
  [`at_${reply}_1`]: { motion: 'talk', mood: 'happy' } as const,
});
const her = person('woman', {
  wears: 'hoodie',
  color: 'yellow',
  hair: 'ponytail',
  mood: 'hungry',
  slots: {
    wei: { look: 'scarf' },
    wu: { icon: 'raised-back-of-hand', at: 'face', size: 66, dx: 2, dy: 38, turn: 40, z: 99, hidden: true },
    after_win3: { icon: 'draw:steamedBun', at: 'handRight', size: 100, hidden },
  },
  acts: {
    animation1: { motion: 'talk', mood: 'happy' },
    while_walking: { motion: 'walk', mood: 'hungry', view: 'side' },
    at_601: { motion: 'peer', mood: 'shocked', shows: ['wu'] },
    at_601_1: 'idle',
    at_lose: { motion: 'cry', mood: 'cry' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win3: { motion: 'eat', mood: 'joy' },
  },
});

export default conversation({
  id: 31862,
  ownCues: ['tai'],
  name: '排队的都难缠',
  title: '哄走前面排队的人',
  loses: { at: 1, back: 'step' },
  levelType: '搞笑',
  view: {
    ...PAIR,
    of: {
      jie0: picture(backdrop('street')),
      nv0: figure(her, { at: [190, -465], scale: [-1, 1] }),
      ye0: figure(person('oldMan', { mood: 'angry' }), { at: [-75, -465] }),
    },
  },
  visits: { to: PAST, road: ['lu', MEETS] },
  bubbles: {
    dui_talk: { at: [-75, 125], voice: 'man', who: 'anybody' },
    ban_talk: { at: [-75, 125], who: 'after_tai' },
    nv_talk: { at: [195, 125], tail: 'right', who: 'nv' },
  },
  asks: 'dui_talk',
  replies: 'nv_talk',
  lines: {
    start: ['nv_talk', '就剩一笼包子了，前面还有七个人'],
    lose: ['nv_talk', '我就是想吃个包子'],
    win: ['ban_talk', '前面六个，都是我家亲戚'],
    win2: ['nv_talk', '那我一路，都白哄了'],
    win3: ['ban_talk', '没白哄，送你一个肉的'],
  },
  steps: [
    {
      asks: '站我后面，别喘气',
      replies: [
        ['棚下凉快', '那边棚子底下，凉快着呢', '凉快归我，包子归你'],
        ['腰板真直', '大爷，您腰板真直', '我这是热得站直了'],
        ['我冷', '我冷，喘气暖和', '你暖和了，我后脖子更热'],
      ],
    },
    {
      asks: '我要挑八十个，慢慢挑',
      replies: [
        ['篮子小了', '您这篮子，装八个就满了', '哎哟，我换个大的，弟弟你盯着'],
        ['家里真热闹', '八十个，您家真热闹', '热闹，所以得一个个挑'],
        ['给我留一个', '给我留一个吧', '行，你是第八十一个'],
      ],
    },
    {
      asks: '喂，听不见，大点声',
      replies: [
        ['那是香蕉', '您拿的，是根香蕉', '我说怎么越打越甜，手机落家了'],
        ['棚下有信号', '那边棚子底下，信号满格', '喂，棚下也听不见'],
        ['你小点声', '你小点声', '喂，有人让我小点声，喂'],
      ],
    },
    {
      asks: '爷爷让我排到中午，怎么还没到',
      replies: [
        ['已经到了', '你的表，十二点了', '真的呀，舅舅再见，我回家了'],
        ['给你糖', '给你颗糖', '我要包子，哇'],
        ['还早呢', '还早呢，回家等吧', '爷爷说，骗子都这么讲'],
      ],
    },
    {
      asks: '我一分钟几百万，都耗在这了',
      replies: [
        ['您掉钱了', '您脚边，掉钱了', '哎哟，我回去数数少没少'],
        ['那您快走', '那您快走吧', '走了，几百万不就白耗了'],
        ['电视上见过', '我在电视上见过您', '那你排我后面，别挤明星'],
      ],
    },
    {
      asks: '我在生气，别跟我说话，夸也不行',
      replies: [
        ['捂住嘴', '唔', '总算有个听话的，我不气了'],
        ['生气都好看', '您生气都这么好看', '我说了，别跟我说话'],
        ['那不说了', '好，那我不说话', '你这不是还在说'],
      ],
    },
    {
      asks: '这包子真香，我排三天都值',
      replies: [
        ['真有那么香', '真有那么香吗', '香得我天天来排'],
        ['三天呀', '三天，您没回过家吗', '回，就在那扇门后面'],
        ['您让让我', '那您让让我吧', '不行，我走了就没人排了'],
      ],
      deed: ['dui_talk', '嘘，我是老板，排着显得热闹'],
      by: 'down',
      of: 'kouzhao',
      tips: '下滑男人的口罩',
    },
  ],
  things: { hudie: { what: 'icon:butterfly', at: [318, -90], size: 78 } },
  room: {
    lu: queueRoad(
      backdrop('street', 'sunless'),
      [
        waiting('oldMan', 'folding-hand-fan', { acts: until(101, 'bored') }),
        waiting('oldWoman', 'basket', { color: 'wine' }),
        waiting('man', 'banana', {
          wears: 'hoodie',
          hair: 'messy',
          slots: { wu: { icon: 'banana', at: 'handRight', size: 96 } },
          acts: { animation: { motion: 'phone', mood: 'angry' }, animation1: { motion: 'phone', mood: 'angry' } },
        }),
        waiting('girl', 'teddy-bear', {
          mood: 'sad',
          slots: { biao: { icon: 'draw:wallClock', drawn: { time: [12, 0] }, grip: [0.5, 0.95], size: 84 } },
          acts: until(401, 'sad'),
        }),
        waiting('boss', 'briefcase', {
          slots: { before_501_1: { icon: 'draw:banknotes', at: 'feet', size: 90, dx: 62 } },
          acts: until(501, 'smug'),
        }),
        waiting('woman', 'handbag', { wears: 'evening', hair: 'long', mood: 'angry', acts: until(601, 'angry') }),
        waiting('chef', 'draw:steamedBun', { slots: { before_704: { look: 'mask' } } }),
      ],
      group({
        after_tai: figure(person('chef', { acts: WAITS }), { at: [0, -430], hidden }),
        tai: picture('table', { stands: [0, -475], size: 260 }),
        long: picture('steamer', { stands: [0, -335], size: 190 }),
        qi: picture('steam', { stands: [0, -230], size: 130 }),
      }),
    ),
  },
  game: {
    nv: figure(her, { at: [195, -465], scale: [-1, 1] }),
    after_7: group({ kouzhao: touched([190, 150], { at: [-75, -40] }) }, { hidden }),
  },
});
