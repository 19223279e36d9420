// A boy has forty in maths, and between him and his home stand all who ask. At home mother frames the paper. Father had thirty.

import { person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  carried,
  conversation,
  DUEL,
  figure,
  group,
  picture,
  STRUCK,
} from '../../../workshop/kit/index.ts';
import { CHILD_ON_LEFT, leftTalk, PAIR, rightTalk, VISITING, VISITOR } from './replyDuel.scene.ts';

export default conversation({
  id: 29889,
  name: '一路嘴炮到家',
  title: '别让人问出考了几分',
  loses: { at: 1 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    wa_talk: { ...leftTalk('boy', 110), who: 'wa' },
    ren_talk: { ...rightTalk('woman'), who: 'visitors' },
  },
  asks: 'ren_talk',
  replies: 'wa_talk',
  lines: {
    '10001': ['wa_talk', '数学四十，这一路上，谁问也不能说'],
    '10002': ['ren_talk', '四十呀，大家快来看，四十'],
    '10003': ['ren_talk', '四十，比你爸强，他考三十'],
    '10003_2': ['wa_talk', '爸爸，你的也挂墙上吧'],
  },
  steps: [
    {
      asks: '小朋友，考试了吧，几分呀',
      replies: [
        ['奶奶您几分', '奶奶，您广场舞比赛，领到几分了', '这，这个月不比赛'],
        ['还行', '还行吧', '还行是几十，五十还是六十'],
        ['没考', '我们没考', '我孙子说考了，他九十'],
      ],
    },
    {
      asks: '我家的考了一百，你呢',
      replies: [
        ['他抄我的', '阿姨，他把我的名字也抄上了吗', '啊，他，他给我回家'],
        ['也差不多', '我跟他差不多', '差多少，差六十也叫差不多'],
        ['不告诉你', '不告诉你', '哟，那就是不及格'],
      ],
    },
    {
      asks: '书包挺沉，试卷在里面吧',
      replies: [
        ['装的是砖', '不是试卷，是给您砌花坛的砖', '这孩子，懂事，走吧走吧'],
        ['在里面', '在里面呢', '来，大爷帮你保管'],
        ['很轻的', '不沉，很轻', '分也轻吧'],
      ],
    },
    {
      asks: '回来啦，把手伸出来',
      replies: [
        ['洗手去', '我先去洗手', '洗完也得伸'],
        ['没带', '卷子忘学校了', '那露出来那个角，是啥'],
        ['妈妈真美', '妈妈今天真美', '夸也没用，考砸了吧'],
      ],
      deed: ['ren_talk', '哎哟，还折成了风筝'],
      tips: '拖动风筝给妈妈',
    },
  ],
  game: {
    village: picture(backdrop('village')),
    ma: area([220, 440], { at: [185, -210] }),
    wa: figure(
      person('schoolboy', {
        mood: 'worried',
        slots: { ...STRUCK, bao: { icon: 'backpack', at: 'behind', size: 150 } },
        acts: DUEL,
      }),
      { ...CHILD_ON_LEFT, scale: 1.2 },
    ),
    visitors: group({
      r1: figure(
        person('oldWoman', { slots: { fan: { icon: 'folding-hand-fan', at: 'handRight', size: 100 } }, acts: VISITOR }),
        VISITING,
      ),
      r2: figure(person('woman', { wears: 'evening', hair: 'curly', acts: VISITOR }), VISITING),
      r3: figure(
        person('oldMan', { slots: { xie: { icon: 'hammer', at: 'handRight', size: 110 } }, acts: VISITOR }),
        VISITING,
      ),
      r4: figure(person('mother', { slots: { apron: { wear: 'apron' } }, acts: VISITOR }), VISITING),
    }),
    imgNode: group({ feiji_box: carried('icon:kite', { at: [0, -380], size: 100, hidden: true }) }),
  },
});
