// New Year's Eve, and the beast comes down from the mountain to eat somebody. She asks it what relatives ask.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, picture, STRUCK } from '../../../workshop/kit/index.ts';
import { BETWEEN, CHILD_ON_LEFT, leftTalk, ON_RIGHT, quarrelBars, rightTalk } from './replyDuel.scene.ts';

const beast = person('monster', {
  skin: 'red',
  mood: 'evil',
  slots: { horns: { look: 'devilHornsHat' }, scarf: { look: 'scarf', color: 'gold' }, bolt: STRUCK.bolt },
  acts: {
    ...DUEL,
    animation1: { motion: 'shout', mood: 'evil' },
    animation2: { motion: 'scared', mood: 'shy', seconds: 1.1, loop: false },
    animation3: { motion: 'cry', mood: 'cry' },
    animation4: { motion: 'laugh', mood: 'evil' },
  },
});

export default conversation({
  id: 24917,
  name: '过年八连问',
  title: '学亲戚问跑年兽',
  loses: { at: 'score' },
  levelType: '搞笑',
  view: { at: [0, -80], width: 750 },
  bubbles: {
    boy_talk: { ...leftTalk('girl', 85), who: 'girl' },
    girl_talk: { ...rightTalk('monster', 130), who: 'beast' },
    last_talk: { at: [0, 190], tail: 'right', voice: 'woman', mood: 'happy' },
  },
  asks: 'girl_talk',
  replies: 'boy_talk',
  lines: {
    '10001': ['girl_talk', '过年好呀，我下山来吃人了'],
    '10002': ['girl_talk', '问不出来了吧，那我开饭了'],
    '10003': ['girl_talk', '太可怕了，明年我不来了'],
    '10003_2': ['last_talk', '哎哟，这孩子长这么高，考了几分'],
    '10003_3': ['boy_talk', '年兽，等等我，带我一起走'],
  },
  steps: [
    {
      asks: '小姑娘，你看我像谁',
      replies: [
        ['长这么大了', '哎哟，都长这么大了，几岁了', '九，九千岁，问这个干嘛'],
        ['救命呀', '救命呀，年兽来了', '喊吧，都在看晚会呢'],
        ['像我爸', '有点像我爸没睡醒', '那也得吃'],
      ],
    },
    {
      asks: '我在山里等了一整年',
      replies: [
        ['对象呢', '就一个人呀，对象怎么没带来', '我，我不急'],
        ['辛苦了', '等一年呀，辛苦了', '不辛苦，就是饿'],
        ['再等一年', '那再等一年行吗', '不行，饭不等人'],
      ],
    },
    {
      asks: '我一年就上今天一天班',
      replies: [
        ['挣多少', '就上一天，那一个月挣多少', '没，没工资，管饭'],
        ['真羡慕', '真羡慕，我还有寒假作业', '吃了你，作业就不用写了'],
        ['别上了', '那今天也别上了', '不行，要扣全勤'],
      ],
    },
    {
      asks: '我住的山洞，又大又黑',
      replies: [
        ['买的租的', '那山洞是买的还是租的', '捡，捡的，没有房本'],
        ['我怕黑', '我怕黑，我不去', '怕就对了'],
        ['挺凉快', '夏天住着挺凉快吧', '凉快，所以冬天得多吃'],
      ],
    },
    {
      asks: '我一吼，三座山都发抖',
      replies: [
        ['表演一个', '这么厉害，给大家表演一个', '人，人太多了，我忘词了'],
        ['捂耳朵', '我把耳朵捂上了', '捂上正好，不咬耳朵'],
        ['我也会吼', '我也会吼，嗷', '有精神，肉一定紧'],
      ],
    },
    {
      asks: '我一口能吞下一头牛',
      replies: [
        ['咋还瘦了', '那怎么还瘦了，在外面没吃好吧', '别说了，我想我妈了'],
        ['牛真可怜', '牛做错什么了', '它也这么问的'],
        ['我不好吃', '我不好吃，我挑食', '我不挑'],
      ],
    },
    {
      asks: '隔壁山的年兽都怕我',
      replies: [
        ['人家有娃了', '人家孩子都会打酱油了吧', '他，他就比我大两百岁'],
        ['我也怕', '我也怕你', '怕就快点，菜要凉了'],
        ['他在哪', '他在哪，我请他来管管你', '他也来吃饭'],
      ],
    },
    {
      asks: '你，你别再问了',
      replies: [
        ['都是为你好', '问你几句，还不是为你好', '妈耶，我妈也是这么说的'],
        ['那不问了', '行，那不问了', '谢谢，那我开饭了'],
        ['你问我吧', '那换你问我', '你蘸酱油还是蘸醋'],
      ],
    },
  ],
  game: {
    village: picture(backdrop('village', 'night')),
    lantern1: picture('icon:red-paper-lantern', { at: [-300, 250], size: 120 }),
    lantern2: picture('icon:red-paper-lantern', { at: [300, 250], size: 120 }),
    last: figure(
      person('mother', { color: 'red', hair: 'curly', acts: { animation1: { motion: 'talk', mood: 'joy' } } }),
      BETWEEN,
    ),
    girl: figure(person('girl', { wears: 'hoodie', color: 'red', slots: STRUCK, acts: DUEL }), CHILD_ON_LEFT),
    beast: figure(beast, ON_RIGHT),
    bars: quarrelBars('我', '年兽'),
  },
});
