// Her robot is to do the dishes, and becomes more human with every part. In the end it lies on the sofa and would like to buy a robot.

import { outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';

const METAL = '#b9c6d3';
const APRON = { color: 'pink' } as const;
const HOME = { color: 'teal', print: 'dots', sleeve: 'long', loose: 1, ease: 8 } as const;

const robot = person('man', {
  skin: METAL,
  hair: 'none',
  wears: 'nothing',
  shoes: 'none',
  slots: {
    tie: { body: 'normal', skin: METAL },
    kuzi: { wear: 'trousers', color: 'grey' },
    yifu: { wear: 'top', color: 'grey', sleeve: 'none' },
    chilun: { icon: 'draw:cog', at: 'chest', size: 80 },
    tianxian: { icon: 'satellite-antenna', at: 'head', size: 80, dy: -40 },
    shouji: { icon: 'mobile-phone', at: 'handRight', size: 50, hidden: true },
  },
  acts: {
    animation: { motion: 'idle', mood: 'neutral' },
    at_over: { motion: 'nod', mood: 'happy' },
    at_won: { pose: 'sit', motion: 'idle', mood: 'sleepy', shows: ['shouji'] },
    at_won_2: { pose: 'sit', motion: 'idle', mood: 'bored', shows: ['shouji'] },
    at_won_3: { pose: 'sit', motion: 'talk', mood: 'smug', shows: ['shouji'] },
    at_lost: { motion: 'wave', mood: 'joy' },
    at_lost_2: { motion: 'wave', mood: 'joy' },
  },
});
const woman = person('mother', {
  wears: 'casual',
  color: 'orange',
  hair: 'ponytail',
  acts: {
    at_start: { motion: 'clap', mood: 'joy' },
    at_right: { motion: 'clap', mood: 'joy' },
    at_wrong: { motion: 'coverEars', mood: 'worried' },
    at_won_2: { motion: 'angry', mood: 'angry' },
    at_won_3: { motion: 'still', mood: 'shocked' },
    at_lost_2: { motion: 'scared', mood: 'shocked' },
  },
});

export default dressUpScene({
  id: 30214,
  name: '机器人到货了',
  title: '把机器人装得像真人',
  levelType: '搞笑',
  who: 'ji',
  copies: ['jiesuan_ji'],
  view: { at: [30, -165], width: 740 },
  bubbles: {
    nv_talk: { at: [275, -60], tail: 'right', voice: 'woman' },
    ji_talk: { at: [0, 0], voice: 'man' },
    nv_talk2: { at: [230, 0], tail: 'right', voice: 'woman' },
    ji_talk2: { at: [-130, -50], voice: 'man' },
  },
  speaks: 'ji_talk',
  lines: {
    start: ['nv_talk', '机器人到了，以后碗归它洗'],
    over: ['nv_talk', '装齐了，去洗碗吧'],
    won: ['ji_talk2', '放那吧，明天再洗'],
    won_2: ['nv_talk2', '我买的是机器人呀'],
    won_3: ['ji_talk2', '要不，咱再买个机器人'],
    lost: ['ji_talk2', '欢迎光临，欢迎光临'],
    lost_2: ['nv_talk2', '放下，那是我的头，不是碗'],
    nothing: ['nv_talk', '别站着呀，零件都在上面'],
  },
  steps: [
    {
      asks: '脑子是空的，给它装一个',
      left: ['计算器', 'icon:abacus', '碗数完了，一个没洗'],
      right: ['人的脑子', 'icon:brain', '请问，这里几点下班'],
      answer: 'right',
    },
    {
      asks: '头上那根天线，老收到隔壁的台',
      hides: ['tianxian'],
      left: ['遥控器', 'remote', '你一换台，我就换一条腿'],
      right: ['耳朵', 'icon:ear', '听见了，可以装没听见'],
      answer: 'right',
    },
    {
      asks: '一身铁皮，走路像搬家',
      hides: ['chilun'],
      left: ['刷层漆', 'paintBucket', '没干，别靠着我', { icon: 'draw:paintBucket', at: 'handLeft', size: 80 }],
      right: ['软皮肤', 'icon:flexed-biceps', '别捏，我怕痒', { body: 'normal', skin: 'fair' }, ['tie']],
      answer: 'right',
    },
    {
      asks: '头顶反光，邻居来投诉了',
      hides: ['hair'],
      left: ['短头发', 'head', '刚装上，就开始掉了', { hair: 'messy', color: 'brown' }],
      right: ['钢丝球', 'wool', '这个能刷锅，你自己刷', { hair: 'curly', color: 'grey' }],
      answer: 'left',
    },
    {
      asks: '穿件衣服吧，人在家穿啥',
      hides: ['yifu'],
      left: ['铁围裙', outfit('apron', APRON), '这是给我的，确定吗', { wear: 'apron', ...APRON }],
      right: ['居家服', outfit('top', HOME), '穿上它，腿就往沙发走', { wear: 'top', ...HOME }],
      answer: 'right',
    },
    {
      asks: '会说话和会看脸色，合起来才像人',
      left: ['会说话', 'icon:speech-balloon', '您请，您先请，您洗碗'],
      right: ['会看脸色', 'icon:eyes', '你脸色不好，碗我就不提了'],
      third: ['会夸人', 'icon:rose', '主人今天真年轻，碗真多'],
      opening: 'merge',
      answer: 'third',
    },
  ],
  s1: {
    kitchen: picture(backdrop('kitchen')),
    wan: picture('dishPile', { stands: [-260, -180], size: 170 }),
    nv: figure(woman, { at: [285, -490], scale: 0.84 }),
    ji: figure(robot, { at: [-20, -540] }),
  },
  s2: {
    room: picture(backdrop('room', 'evening')),
    shafa: picture('sofa', { stands: [-110, -560], size: 480 }),
    jiesuan_ji: figure(robot, { at: [-130, -560], scale: 0.95 }),
    nv2: figure(woman, { at: [245, -560], scale: 0.95 }),
  },
});
