// Seven aunts question a young man at their gate. Whoever hears another one praised quarrels with her. He brings a parcel.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, picture } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, quarrelBars, rightTalk } from './replyDuel.scene.ts';

const ACTS = {
  animation1: { motion: 'talk', mood: 'happy' },
  animation2: { motion: 'angry', mood: 'angry' },
  animation3: { motion: 'still', mood: 'shocked' },
  quarrel: { motion: 'argue', mood: 'angry' },
  content: { motion: 'laugh', mood: 'joy' },
} as const;
const behind = (x: number, y = -200) => ({ at: [x, y], scale: 0.66 }) as const;

export default conversation({
  id: 24598,
  name: '七大姑审问我',
  title: '夸得七个姑吵起来',
  loses: { at: 'score' },
  levelType: '搞笑',
  view: { at: [0, -25], width: 750 },
  bubbles: {
    me_talk: { ...leftTalk('man', 120), at: [-225, 120] },
    gu_talk: { ...rightTalk('woman', 120), mood: 'happy', who: 'visitors' },
  },
  asks: 'gu_talk',
  replies: 'me_talk',
  lines: {
    '10001': ['me_talk', '大姐，这里是八号院吧'],
    '10002': ['gu_talk', '别走呀，进屋坐下慢慢问'],
    '10003': ['me_talk', '那个，你们吵完谁签收一下'],
    '10003_2': ['gu_talk', '啥，你不是老王家的侄子呀'],
    '10003_3': ['me_talk', '我就是个送快递的'],
  },
  steps: [
    {
      asks: '这孩子，有对象了没',
      replies: [
        ['看上后头的', '没有，想找后头大姐那么爱笑的', '她？昨天打麻将刚赢了我八块'],
        ['还没有', '没有，天天上班哪有空', '没有正好，我家有三个闺女'],
        ['有了', '有了，是我同事', '哪里人，照片拿来我看看'],
      ],
    },
    {
      asks: '一个月挣多少呀',
      replies: [
        ['不如前头那位', '没多少，前头那位才像大老板', '她？她上个月还找我借酱油'],
        ['五千', '五千，还没扣社保', '五千够谁花的，我给你算算'],
        ['不告诉您', '这个不方便说', '不说就是没挣着'],
      ],
    },
    {
      asks: '那房子买了没有',
      replies: [
        ['羡慕红衣服', '没有，红衣服的大姐一看就有三套', '三套？鸡窝也算上了吧'],
        ['租的', '租的，一个月八百', '租的呀，那冬天冷不冷'],
        ['住公司', '我住公司仓库', '哎哟，命苦的孩子，坐下说'],
      ],
    },
    {
      asks: '你这衣服谁给挑的，真老气',
      replies: [
        ['该请花衣服', '早知道请穿花衣服的大姐帮我挑', '她那身花，是窗帘剪的'],
        ['我妈', '我妈给挑的', '你妈是谁，我认得不'],
        ['工作服', '工作服，不好看也得穿', '那换个工作，我帮你介绍'],
      ],
    },
    {
      asks: '会做饭吗，以后谁做饭呀',
      replies: [
        ['闻着隔壁香', '不会，刚才闻着隔壁大姐炖肉真香', '隔壁？那锅肉是我炖的'],
        ['会一点', '会一点，煮面条', '光会煮面条，以后孩子吃啥'],
        ['点外卖', '我点外卖', '外卖多贵呀，我教你腌咸菜'],
      ],
    },
    {
      asks: '打算啥时候要孩子',
      replies: [
        ['学学她们', '先不急，她们都当奶奶了，还这么年轻', '那我呢，我不年轻呀'],
        ['明年', '明年吧', '明年属啥，我给你起个名'],
        ['不想要', '还没想过', '那可不行，你坐下，听我说'],
      ],
    },
    {
      asks: '你说，我们七个谁最好看',
      replies: [
        ['你们商量', '这我可说不好，你们商量一下'],
        ['您最好看', '您，当然是您', '嘴真甜，来，进屋喝三壶茶'],
        ['都一样', '都一样，我分不出来', '分不出来？那你再看一下午'],
      ],
    },
  ],
  game: {
    village: picture(backdrop('village')),
    crowd: group({
      gu1: figure(
        person('mother', { color: 'red', hair: 'curly', slots: { pearls: { look: 'necklace' } }, acts: ACTS }),
        behind(5, -195),
      ),
      gu2: figure(person('oldWoman', { color: 'teal', acts: ACTS }), behind(-75, -215)),
      gu3: figure(person('woman', { wears: 'sundress', color: 'plum', hair: 'bun', acts: ACTS }), behind(85, -215)),
      gu4: figure(
        person('mother', { wears: 'cardigan', color: 'orange', hairColor: 'black', acts: ACTS }),
        behind(330, -200),
      ),
      gu5: figure(
        person('oldWoman', { color: 'red', hair: 'curly', slots: { glasses: { look: 'glasses' } }, acts: ACTS }),
        behind(-335, -200),
      ),
      gu6: figure(
        person('woman', { wears: 'modern', color: 'green', hairColor: 'black', acts: ACTS }),
        behind(170, -180),
      ),
      gu7: figure(person('mother', { wears: 'palace', color: 'pink', hair: 'wavy', acts: ACTS }), behind(-160, -180)),
    }),
    visitors: group({}),
    me: figure(
      person('man', {
        wears: 'overalls',
        color: 'blue',
        slots: { hat: { look: 'beanieHat', color: 'blue' } },
        acts: {
          animation1: 'talk',
          animation2: { motion: 'scared', mood: 'worried' },
          animation3: { motion: 'still', mood: 'cry' },
          animation4: { motion: 'still', mood: 'shy' },
        },
      }),
      { ...ON_LEFT, at: [-225, -465], scale: 1.05 },
    ),
    bars: quarrelBars('我', '七大姑'),
    parcel: picture('icon:package', { stands: [-95, -480], size: 150 }),
  },
});
