// A little girl asks her father back whatever he tells her, until he has no answer left. Grandfather knows the tune: it was his.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, hearts, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { BETWEEN, CHILD_ON_LEFT, leftTalk, ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

export default conversation({
  id: 25488,
  name: '爸爸答不上来',
  title: '问得爸爸答不上来',
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nv_talk: { ...leftTalk('girl', 120), who: 'nv' },
    ba_talk: { ...rightTalk('man'), who: 'ba' },
    ye_talk: { at: [0, 200], voice: 'oldMan', who: 'last' },
  },
  asks: 'ba_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['nv_talk', '爸爸说的，我都要问回去'],
    '10002': ['ba_talk', '没话说了吧，写作业去'],
    '10003': ['ba_talk', '这张嘴，到底像谁呀'],
    '10003_2': ['ye_talk', '像你，你小时候也这么问我'],
  },
  steps: [
    {
      asks: '小孩子不许老玩手机',
      replies: [
        ['你手里是啥', '那爸爸手里那个，是砖头吗', '是，是会发光的砖头'],
        ['就玩一会', '就玩一会，一会一小时', '拿来，我帮你保管'],
        ['妈妈让的', '妈妈说可以玩的', '妈妈就在你后面'],
      ],
    },
    {
      asks: '早点睡，明天还上学呢',
      replies: [
        ['你不上班吗', '那爸爸昨晚几点睡的，不上班吗', '我，我在加班看球'],
        ['我不困', '我不困，眼睛睁得可大了', '闭上就困了'],
        ['讲个故事', '再讲十个故事我就睡', '从前有个孩子，睡了，完'],
      ],
    },
    {
      asks: '吃饭不能挑食，来，苦瓜',
      replies: [
        ['你的苦瓜呢', '爸爸碗里的苦瓜，咋都跑我碗里了', '它，它自己爬过去的'],
        ['我吃饱了', '我吃饱了，一口都吃不下', '那冰淇淋也别吃了'],
        ['苦瓜好苦', '苦瓜太苦了，给我加点糖', '良药苦口，张嘴'],
      ],
    },
    {
      asks: '数学才考八十，你怎么考的',
      replies: [
        ['你考过几分', '爷爷说你考过八分，是十分的卷子吗', '你爷爷，他话太多了'],
        ['题太难', '题太难了，全班都难', '你同桌考了一百'],
        ['下次努力', '下次我一定努力', '这话你上次也说过'],
      ],
    },
    {
      asks: '说话要算话，做人要守信用',
      replies: [
        ['动物园呢', '说好周末去动物园，是哪年的周末', '大象，大象它最近不在家'],
        ['我守信用', '我可守信用了', '那你欠我的背呢，背课文'],
        ['拉钩', '那我们拉钩', '拉钩上吊，作业写了没'],
      ],
    },
    {
      asks: '小孩子别什么都问为什么',
      replies: [
        ['为什么', '为什么', '因为，因为，你妈叫我'],
        ['好的', '好的爸爸，我不问了', '这就对了，写作业去'],
        ['那我问妈妈', '那我去问妈妈', '妈妈让你来问我'],
      ],
    },
  ],
  game: {
    room: picture(backdrop('livingRoom', 'evening')),
    nv: figure(person('girl', { wears: 'playsuit', mood: 'smug', slots: STRUCK, acts: DUEL }), CHILD_ON_LEFT),
    ba: figure(
      person('father', {
        slots: { ...STRUCK, phone: { icon: 'mobile-phone', at: 'handRight', size: 84 } },
        acts: DUEL,
      }),
      ON_RIGHT,
    ),
    last: figure(person('oldMan', { mood: 'happy', acts: { animation1: { motion: 'laugh', mood: 'joy' } } }), BETWEEN),
    hearts: hearts(3),
  },
});
