// A show with two guests, and only one of them is what he says. A thing from everyday life tells. In the end somebody in slippers wants to know who is playing the host.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { pairTestScene } from './pairTest.scene.ts';

const hidden = true;
const fake = (motion: 'wave' | 'talk' | 'think' | 'scared' = 'talk') => ({ react: { motion, mood: 'smug' } }) as const;
const real = (motion: 'still' | 'point' | 'eat' | 'argue' | 'sleep' = 'still') =>
  ({ react: { motion, mood: 'neutral' } }) as const;

const host = person('man', {
  wears: 'suit',
  color: 'purple',
  hair: 'slick',
  mood: 'happy',
  slots: { mai: { icon: 'microphone', at: 'handRight', size: 70 } },
  acts: {
    animation: { motion: 'talk', mood: 'happy' },
    at_win: { motion: 'bow', mood: 'joy' },
    at_win3: { motion: 'still', mood: 'shocked' },
    at_win4: { motion: 'sneak', mood: 'shy' },
    at_lose: { motion: 'coverEyes', mood: 'shy' },
  },
});

export default pairTestScene({
  id: 28822,
  name: '嘉宾谁在演',
  title: '六组嘉宾，选出真的那位',
  levelType: '真假',
  view: { at: [0, -130], width: 740 },
  pick: '选他',
  bubbles: {
    talk1: { at: [0, 90], voice: 'man', mood: 'happy' },
    talk2: { at: [250, 60], tail: 'right', voice: 'man', mood: 'angry' },
  },
  lines: {
    start: ['talk1', '欢迎收看，谁在演'],
    start2: ['talk1', '两位都说自己是真的，试试便知'],
    wrong: ['talk1', '可惜，这位是隔壁剧组的'],
    wrong_2: ['talk1', '他演的，出场费八十'],
    wrong_3: ['talk1', '观众席都笑出声了'],
    lose: ['talk1', '选错过人，演员加薪了'],
    lose2: ['talk1', '进段广告，回来重选'],
    win: ['talk1', '恭喜，真的假的，你全看出来了'],
    win2: ['talk2', '等一下，谁把我锁在厕所了'],
    win3: ['talk2', '我才是主持人'],
    win4: ['talk1', '呃，进段广告'],
  },
  pairs: [
    {
      id: 1,
      asks: ['talk1', '第一组，谁是真厨师'],
      test: ['icon:onion', '洋葱'],
      left: [person('chef', { color: 'white', acts: fake('scared') }), '这个苹果，味道有点冲'],
      right: [person('chef', { hair: 'balding', acts: real() }), '切八斤，眼都不带眨的'],
      who: 'right',
      found: ['talk1', '他顺手就把我的洋葱切了'],
    },
    {
      id: 2,
      asks: ['talk1', '谁是真程序员'],
      test: ['icon:alarm-clock', '早上六点的闹钟'],
      left: [person('man', { wears: 'hoodie', color: 'grey', hair: 'messy', acts: real('sleep') }), '六点，我刚下班'],
      right: [person('clerk', { acts: fake('wave') }), '早上好，晨跑去不去'],
      who: 'left',
      found: ['talk1', '他站着睡着了，是真的'],
    },
    {
      id: 3,
      asks: ['talk1', '谁是真老师'],
      test: ['icon:crayon', '粉笔头'],
      left: [person('teacher', { acts: real('point') }), '后排第三个，站起来'],
      right: [person('woman', { wears: 'blouseAndSkirt', hair: 'bun', acts: fake('think') }), '这是口红吗，有点硬'],
      who: 'left',
      found: ['talk1', '全场观众，都坐直了'],
    },
    {
      id: 4,
      asks: ['talk1', '谁是真妈妈'],
      test: ['rice', '剩饭'],
      left: [person('mother', { color: 'pink', acts: fake('wave') }), '倒了吧，叫个外卖'],
      right: [person('mother', { acts: real('eat') }), '别扔，我吃'],
      who: 'right',
      found: ['talk1', '她还让我多穿点'],
    },
    {
      id: 5,
      asks: ['talk1', '谁是真有钱人'],
      test: ['icon:receipt', '停车费小票'],
      left: [person('oldMan', { acts: real('argue') }), '八块？没满一小时，退四块'],
      right: [person('boss', { color: 'gold', acts: fake('wave') }), '不用找了，都拿去'],
      who: 'left',
      found: ['talk1', '这栋楼是他的，停车场也是'],
    },
    {
      id: 6,
      asks: ['talk1', '最后一组，谁真的单身十年'],
      test: ['hotpot', '双人套餐'],
      left: [person('athlete', { acts: fake('think') }), '带谁去好呢，真难选'],
      right: [person('man', { color: 'green', acts: real('eat') }), '正好，我一个人吃俩'],
      who: 'right',
      found: ['talk1', '他连我那份也吃了'],
    },
  ],
  game: {
    stage: picture(backdrop('stage')),
    mainSk: figure(host, { at: [0, -330], scale: 0.76 }),
    after_win2: figure(
      person('man', {
        wears: 'pyjamas',
        shoes: 'slippers',
        hair: 'slick',
        mood: 'angry',
        slots: { zhi: { icon: 'roll-of-paper', at: 'handLeft', size: 80 } },
        acts: { animation: { motion: 'argue', mood: 'angry' } },
      }),
      { at: [250, -440], scale: 0.88, hidden },
    ),
  },
});
