// The boss is not to be disturbed: he plays, and his secretary keeps everybody out. Only one visitor needs no appointment. It's his mother.

import { person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  carried,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, PAIR, rightTalk, VISITING, VISITOR } from './replyDuel.scene.ts';

export default conversation({
  id: 30614,
  name: '老板不见客',
  title: '帮老板挡住所有客人',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    mi_talk: { ...leftTalk('woman'), who: 'mi' },
    ke_talk: { ...rightTalk('man'), who: 'visitors' },
    ban_talk: { at: [0, 205], voice: 'man', who: 'ban' },
  },
  asks: 'ke_talk',
  replies: 'mi_talk',
  lines: {
    '10001': ['ban_talk', '谁来都说我不在，我快通关了'],
    '10002': ['ban_talk', '都进来了，我死了，我是说游戏里'],
    '10003': ['ke_talk', '玩游戏呀，那妈陪你玩'],
    '10003_2': ['ban_talk', '妈，你左边那个是跳，右边是打'],
  },
  steps: [
    {
      asks: '我来收水费，欠三个月了',
      replies: [
        ['早停水了', '您上个月就把水停了，我们洗手都用可乐', '哎呀，忘了，那我去给你们打开'],
        ['他在里面', '他在里面', '好，我进去聊聊水'],
        ['我付', '我先替他付吧', '好人呀，三万八'],
      ],
    },
    {
      asks: '我是来面试的，越快越好',
      replies: [
        ['我正要辞职', '您来得巧，我正想辞职呢', '啊，那，那我再考虑考虑'],
        ['请进', '请进，第一间', '哇，老板在打游戏，我要留下'],
        ['下次', '下次再来吧', '我可以等，我没工作，有的是时间'],
      ],
    },
    {
      asks: '我约了他谈一个亿的生意',
      replies: [
        ['在楼下等您', '他在楼下咖啡厅等您，等了两小时', '怪不得，我说咖啡怎么还没人付'],
        ['一个亿呀', '一个亿，您里面请', '是一个亿，不过是游戏币'],
        ['真的吗', '真的吗，我不信', '我也不太信，所以来谈谈'],
      ],
    },
    {
      asks: '我儿子呢，我给他送鸡汤',
      replies: [
        ['他不在', '老板他不在', '不在，那屋里谁喊的冲呀'],
        ['在开会', '他在开会', '开会好，开会也得喝汤'],
        ['要预约', '您得先预约', '我预约了，怀他那天就预约了'],
      ],
      deed: ['mi_talk', '您请，您不用预约'],
      tips: '拖动通行牌给送汤的妈妈',
    },
  ],
  game: {
    office: picture(backdrop('office', 'evening')),
    ban: figure(
      person('boss', {
        pose: 'desk',
        slots: { game: { icon: 'video-game', at: 'handRight', size: 100 } },
        acts: { animation1: { motion: 'talk', mood: 'shocked' } },
      }),
      { at: [0, -250], scale: 0.62 },
    ),
    desk: picture('desk', { stands: [0, -330], size: 280 }),
    mi: figure(
      person('woman', {
        wears: 'suit',
        hair: 'ponytail',
        slots: { ...STRUCK, glasses: { look: 'glasses' } },
        acts: DUEL,
      }),
      ON_LEFT,
    ),
    visitors: group({
      r1: figure(
        person('man', {
          wears: 'overalls',
          slots: { dan: { icon: 'receipt', at: 'handRight', size: 100 } },
          acts: VISITOR,
        }),
        VISITING,
      ),
      r2: figure(
        person('woman', {
          wears: 'blouseAndSkirt',
          slots: { jian: { icon: 'page-facing-up', at: 'handRight', size: 90 } },
          acts: VISITOR,
        }),
        VISITING,
      ),
      r3: figure(
        person('man', {
          wears: 'suit',
          color: 'gold',
          hair: 'slick',
          slots: { bao: { icon: 'briefcase', at: 'handRight', size: 120 } },
          acts: VISITOR,
        }),
        VISITING,
      ),
      r4: figure(
        person('oldWoman', { slots: { tang: { icon: 'pot-of-food', at: 'handRight', size: 110 } }, acts: VISITOR }),
        VISITING,
      ),
    }),
    kemen: area([220, 400], { at: [185, -230] }),
    imgNode: group({ pai_box: carried('icon:identification-card', { at: [0, -455], size: 90, hidden: true }) }),
    hearts: hearts(3, [0, 395]),
  },
});
