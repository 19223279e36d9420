// Ten in the evening, and the guests don't think of going home. She can't tell them to, so she makes each of them think of something. The last one is her husband.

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
  id: 28759,
  name: '今天谁来做客',
  title: '客气地送走每位客人',
  loses: { at: 3, inTheEnd: true },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nv_talk: { ...leftTalk('woman'), who: 'nv' },
    ke_talk: { ...rightTalk('man'), who: 'visitors' },
  },
  asks: 'ke_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['nv_talk', '十点了，赶人不好听，得让他自己想走'],
    '10002': ['ke_talk', '那今晚我们都不走了，打地铺'],
    '10003': ['ke_talk', '老婆，我也是客人吗，怎么连我也送'],
    '10003_2': ['nv_talk', '你去门口，把垃圾也送走'],
  },
  steps: [
    {
      asks: '嫂子，你家沙发真舒服，我再坐会',
      replies: [
        ['末班车', '末班车还有八分钟，就在楼下等你呢', '坏了，我的鞋呢，我的鞋'],
        ['再坐会', '没事，再坐会', '那我躺会'],
        ['你快走吧', '你快走吧', '嫂子，我哪得罪你了'],
      ],
    },
    {
      asks: '妹子，我再讲个故事，就三小时',
      replies: [
        ['你家猫饿了', '姐，你家猫从中午饿到现在了吧', '哎呀，我的大咪，我走了啊'],
        ['我爱听', '好呀，我爱听', '从我出生那天讲起'],
        ['讲短点', '能不能讲短点', '好，两小时五十分'],
      ],
    },
    {
      asks: '小朋友不走，我要看完动画片',
      replies: [
        ['作业本呢', '你的作业本，刚才说它想你了', '阿姨再见，我没来过'],
        ['看吧', '看吧，还有多少', '还有两百集'],
        ['我关电视', '那我关电视了', '哇，阿姨是坏人'],
      ],
    },
    {
      asks: '我再喝一壶茶，这茶好',
      replies: [
        ['厕所坏了', '大爷您喝，就是厕所今天坏了', '坏，坏了，那我得快点回'],
        ['我去烧水', '我去给您烧水', '好，烧两壶'],
        ['茶凉了', '茶凉了', '凉了好，解渴'],
      ],
    },
    {
      asks: '呼，呼，呼',
      replies: [
        ['醒醒', '醒醒，醒醒', '呼，再来一杯'],
        ['着火了', '着火了', '呼，别浪费，烤点串'],
        ['发工资了', '发工资了', '呼，打我卡上'],
      ],
      deed: ['ke_talk', '咦，我怎么站门口了'],
      tips: '拖动睡着的男人到门口',
    },
  ],
  game: {
    room: picture(backdrop('livingRoom', 'night')),
    men: picture('door', { stands: [40, -235], size: 170 }),
    menkou: area([190, 380], { at: [40, -60] }),
    nv: figure(person('woman', { wears: 'cardigan', color: 'pink', hair: 'bun', slots: STRUCK, acts: DUEL }), ON_LEFT),
    visitors: group({
      r1: figure(person('man', { wears: 'hoodie', color: 'orange', hair: 'short', acts: VISITOR }), VISITING),
      r2: figure(person('oldWoman', { wears: 'cardigan', color: 'wine', acts: VISITOR }), VISITING),
      r3: figure(person('boy', { acts: VISITOR }), { ...VISITING, scale: [-1.2, 1.2] }),
      r4: figure(
        person('oldMan', {
          slots: { cha: { icon: 'teacup-without-handle', at: 'handRight', size: 90 } },
          acts: VISITOR,
        }),
        VISITING,
      ),
      r5: figure(
        person('man', {
          wears: 'pyjamas',
          hair: 'messy',
          mood: 'asleep',
          acts: {
            ...VISITOR,
            animation: { motion: 'sleep', mood: 'asleep' },
            animation1: { motion: 'sleep', mood: 'asleep' },
          },
        }),
        VISITING,
      ),
    }),
    imgNode: group({
      nan_box: carried(undefined, { at: [185, -200], size: [190, 420], inHand: 'icon:sleeping-face', hidden: true }),
    }),
    hearts: hearts(3, [0, 395]),
  },
});
