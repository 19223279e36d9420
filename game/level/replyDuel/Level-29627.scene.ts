// A boy can't sleep for questions. The duller the answer, the heavier his eyes; in the end somebody else lies awake.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, conversation, figure, hearts, picture, seatIn } from '../../../workshop/kit/index.ts';
import { leftTalk, rightTalk } from './replyDuel.scene.ts';

const BED = [-105, -470] as const;
const boy = person('boy', {
  wears: 'pyjamas',
  color: 'sky',
  mood: 'joy',
  idle: 'daiji',
  pose: 'bed',
  acts: {
    shuohua: { motion: 'talk', mood: 'joy' },
    kun: { motion: 'nod', mood: 'sleepy', seconds: 1.6, loop: false },
    xing: { motion: 'laugh', mood: 'joy', seconds: 1.2, loop: false },
    yun: { motion: 'sleep', mood: 'asleep' },
  },
});

const bed = {
  bedBack: picture(drawProp('bed', { part: 'back' }), { stands: [BED[0], BED[1] - 59], scale: 1.55 }),
  nv: figure(boy, seatIn('bed', BED, boy, 1.55)),
  bedFront: picture(drawProp('bed', { part: 'front' }), { stands: [BED[0], BED[1] - 59], scale: 1.55 }),
};

export default conversation({
  id: 29627,
  name: '灵魂十连问',
  title: '答得越没劲越好',
  loses: { at: 2 },
  levelType: '搞笑',
  view: {
    at: [0, -175],
    width: 750,
    of: {
      bedroom0: picture(backdrop('bedroom', 'night')),
      father0: figure(person('father', { wears: 'pyjamas', mood: 'sleepy', slots: { bags: { look: 'eyeBags' } } }), {
        at: [225, -540],
        scale: 1.05,
      }),
      ...bed,
    },
  },
  bubbles: {
    boy_talk: { ...rightTalk('man'), who: 'nan' },
    girl_talk: { ...leftTalk('boy', 5), who: 'nv' },
  },
  asks: 'girl_talk',
  replies: 'boy_talk',
  lines: {
    '10001': ['boy_talk', '都十点了，我得把他说困了'],
    '10002': ['girl_talk', '爸爸醒醒，我还有九十个问题'],
    '10003': ['boy_talk', '终于睡着了'],
    '10003_2': ['boy_talk', '不对呀，蚂蚁到底有没有姥姥'],
  },
  steps: [
    {
      asks: '爸爸，星星为什么会亮',
      replies: [
        ['按规定亮', '按规定，晚上七点统一开灯'],
        ['在看你', '它们在看你呢', '那我也看它们，看到天亮'],
        ['在爆炸', '它们正在爆炸', '轰，再爆一个'],
      ],
    },
    {
      asks: '恐龙都去哪了',
      replies: [
        ['在开会', '都在开会，还没散会'],
        ['在床底下', '说不定在床底下', '快拿手电，我看看'],
        ['会回来的', '它们会回来的', '那我等它，不睡了'],
      ],
    },
    {
      asks: '鱼睡觉闭不闭眼睛',
      replies: [
        ['看说明书', '说明书第三页，写着不闭'],
        ['去看看', '走，看看鱼缸去', '我先跑过去了'],
        ['没有眼皮', '它没有眼皮', '那我也不用眼皮，你看'],
      ],
    },
    {
      asks: '大海为什么是咸的',
      replies: [
        ['盐度三点五', '因为盐度是百分之三点五'],
        ['鱼哭的', '是鱼哭的', '谁欺负它了，我去打他'],
        ['下次尝尝', '下次带你去尝尝', '现在就去，我穿鞋'],
      ],
    },
    {
      asks: '我是从哪里来的',
      replies: [
        ['排队领的', '先排队，再登记，再签字领的'],
        ['捡来的', '从垃圾桶边上捡的', '哪个垃圾桶，还有没有弟弟'],
        ['从肚子里', '从妈妈肚子里来的', '那我是怎么进去的'],
      ],
    },
    {
      asks: '超人要不要上班',
      replies: [
        ['朝九晚六', '要，朝九晚六，还得打卡'],
        ['天天飞', '不用，他天天在天上飞', '我也会，你看我从床上飞'],
        ['你就是超人', '你就是超人呀', '那我得出去救人了'],
      ],
    },
    {
      asks: '月亮为什么老跟着我',
      replies: [
        ['它顺路', '没跟着你，它就是顺路'],
        ['它喜欢你', '它喜欢你呀', '那开窗，请它进来玩'],
        ['要抓你', '它要来抓你了', '来呀来呀，抓不着'],
      ],
    },
    {
      asks: '衣柜里有没有妖怪',
      replies: [
        ['只有秋裤', '没有，只有秋裤，灰色的'],
        ['有一只', '有一只，圆滚滚的', '它叫什么，我给它送饼干'],
        ['你猜', '你猜有没有', '我猜有三只，开门看看'],
      ],
    },
    {
      asks: '蚂蚁有没有姥姥',
      replies: [
        ['数给你听', '有，一个姥姥，两个姥姥'],
        ['没有', '没有吧', '那谁给它们发压岁钱'],
        ['不知道', '这个爸爸也不知道', '那我们下楼问问它'],
      ],
    },
    {
      asks: '爸爸，上班好玩吗',
      replies: [
        ['讲讲报表', '我给你讲讲报表，先看第一行'],
        ['可好玩了', '可好玩了', '那明天我去上，你去幼儿园'],
        ['不好玩', '一点都不好玩', '那你别去了，咱们玩通宵'],
      ],
    },
  ],
  game: {
    bedroom: picture(backdrop('bedroom', 'night')),
    nan: figure(
      person('father', {
        idle: 'daiji',
        wears: 'pyjamas',
        mood: 'sleepy',
        slots: { bags: { look: 'eyeBags', hidden: true } },
        acts: {
          shuohua: { motion: 'talk', mood: 'bored' },
          beida: { motion: 'shake', mood: 'shocked', seconds: 1, loop: false },
          yun: { motion: 'faint', mood: 'dizzy' },
          xiang: { motion: 'think', mood: 'shocked' },
        },
      }),
      { at: [225, -400], scale: 1.05 },
    ),
    ...bed,
    hearts: hearts(2),
  },
});
