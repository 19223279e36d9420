// The scales say 666. A monkey sits on her shoulders, and a cat on the monkey … They all wanted to know their weight and were too shy
// to step up alone. When they are gone the scales have something to confess.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { runStoryScene } from './runStory.scene.ts';

const girl = person('girl', {
  hair: 'bob',
  wears: 'pyjamas',
  color: 'sky',
  mood: 'happy',
  slots: {
    daxiang: { icon: 'elephant', at: 'behind', size: 440, dx: 90, dy: 0, flip: true },
    xiongmao: { icon: 'panda', at: 'behind', size: 190, dx: -150, dy: 130 },
    zhu: { icon: 'pig', at: 'behind', size: 200, dx: 165, dy: 150 },
    houzi: { icon: 'monkey', at: 'head', size: 150, dy: -40 },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    at_open: { motion: 'idle', mood: 'shocked' },
    at_won: { motion: 'jump', mood: 'joy' },
    at_won_3: { motion: 'idle', mood: 'bored' },
  },
});
const scale = picture('scales', { stands: [0, -600], size: 330 });

export default runStoryScene({
  id: 30284,
  name: '体重六百六十六',
  title: '让秤从666降到54',
  loses: { at: 1, back: 'mistake' },
  levelType: '搞笑',
  sounds: { bgm: { music: 'playful' } },
  view: {
    at: [0, -70],
    width: 740,
    of: { bath: picture(backdrop('bathroom')), girl: figure(girl, { at: [0, -260], scale: 0.62, starts: 'at_open' }) },
  },
  voice: 'girl',
  speaksAt: [0, -130],
  bubbles: {
    talkNv: { at: [30, 10], voice: 'girl' },
    talkCheng: { at: [215, -565], tail: 'right', voice: 'ghost' },
  },
  lines: {
    open: ['talkNv', '昨天还五十四，今天六百六'],
    open_2: ['talkCheng', '要不您回头看看'],
    more: ['talkRun', '秤还在喘，再轻一点'],
    nothing: ['talkRun', '我不动，他们也不动'],
    won: ['talkNv', '五十四，原来不怪我'],
    won_2: ['talkCheng', '有句话，我憋了三年'],
    won_3: ['talkCheng', '谁站上来，我都说五十四'],
    lost: ['talkCheng', '要不您去隔壁卡车秤试试'],
  },
  runner: figure(girl, { scale: 0.95, starts: 'animation' }),
  counts: 'icon:balance-scale',
  from: 666,
  goal: 54,
  unit: -5,
  good: { 羽毛: 'icon:feather', 气球: 'icon:balloon' },
  bad: { 哑铃: 'dumbbell', 汉堡: 'icon:hamburger' },
  calls: '女孩',
  stages: [
    {
      falls: [3, 2],
      hint: '后面这头最大的，怕什么来着',
      right: ['一只老鼠', 'icon:mouse', -300, '大象踮着脚走的，怕吵醒它', [], ['daxiang']],
      wrong: ['一根香蕉', 'icon:banana', 60, '它吃完，更不想下来了'],
    },
    {
      falls: [3, 3],
      hint: '黑眼圈那位，是不是没睡好',
      right: ['一张床', 'icon:bed', -90, '它抱着枕头，自己下去了', [], ['xiongmao']],
      wrong: ['一杯咖啡', 'icon:hot-beverage', 20, '这下精神了，要跟我聊天'],
    },
    {
      falls: [3, 3],
      hint: '哼哼的那位，脸皮有点薄',
      right: ['一面镜子', 'icon:mirror', -90, '它说今天没化妆，先走了', [], ['zhu']],
      wrong: ['一位大厨', 'icon:cook', 20, '它躲到我身后，抖得秤直响'],
    },
    {
      falls: [3, 3],
      hint: '头上还有谁在挠我',
      right: ['一颗桃子', 'icon:peach', -40, '它给我留了一个核', [], ['houzi']],
      wrong: ['一顶帽子', 'icon:top-hat', 10, '它戴上了，还问我好不好看'],
    },
    {
      falls: [3, 2],
      hint: '人都走了，怎么还差一点',
      right: ['掏空口袋', 'icon:coin', -30, '原来是我攒的一块钱，三百个'],
      wrong: ['脱掉袜子', 'icon:socks', 5, '秤说它想下班了'],
    },
  ],
  road: { bath: picture(backdrop('bathroom')) },
  before: {
    bath1: picture(backdrop('bathroom')),
    cheng1: scale,
    runner1: figure(girl, { at: [0, -480], scale: 0.95 }),
  },
  won: { bath2: picture(backdrop('bathroom')), cheng2: scale, runner2: figure(girl, { at: [0, -480], scale: 0.95 }) },
  lost: {
    bath3: picture(backdrop('bathroom', 'evening')),
    cheng3: scale,
    runner3: figure(girl, { at: [0, -480], scale: 0.95 }),
  },
});
