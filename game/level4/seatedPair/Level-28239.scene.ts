// Nine grown-ups have put on school uniforms, because they want the summer holidays back. At five one of them has to fetch his son, who sits behind him.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { lookAlikes } from './lookAlikes.scene.ts';

const pupils = [person('schoolboy'), person('schoolgirl'), person('schoolboy', { hair: 'spiky', hairColor: 'brown' })];

export default lookAlikes({
  id: 28239,
  name: '冒牌学生混进来',
  title: '找出全部的冒牌学生',
  levelType: '真假',
  view: { at: [0, 5], width: 660 },
  pick: '是大人',
  voice: 'boy',
  denied: '我真的才八岁',
  bubbles: {
    talk1: { at: [0, 176], tail: 'right', voice: 'woman' },
    talk2: { at: [-170, 152], voice: 'man' },
    talk3: { at: [170, 100], tail: 'right', voice: 'boy' },
  },
  lines: {
    start: ['talk1', '班上多了九个人，都想放暑假'],
    start2: ['talk1', '大人再装，也装不了一节课'],
    wrong: ['talk1', '他真八岁，就是长得操心'],
    wrong_2: ['talk1', '她换牙呢，门牙还在我这'],
    wrong_3: ['talk1', '你把课代表赶走了，谁收作业'],
    lose: ['talk1', '剩下的都在打听股票，这课没法上'],
    win: ['talk1', '九位家长，说吧，图什么'],
    win2: ['talk2', '图暑假，糟了，我得去接儿子'],
    win3: ['talk3', '爸，我坐你后排，坐一学期了'],
  },
  fakes: pupils,
  reals: pupils,
  unmasked: [person('father', { mood: 'shy' }), person('mother', { mood: 'shy' }), person('boss', { mood: 'shy' })],
  tests: [
    {
      what: ['thermos', '保温杯'],
      fake: ['drink', 'happy', '枸杞放了没，我再泡一遍'],
      real: ['no', 'disgusted', '我要冰的，加两根吸管'],
      caught: '这杯子，跟我十年了',
    },
    {
      what: ['skippingRope', '跳绳'],
      fake: ['still', 'worried', '等下，我膝盖说要下雨'],
      real: ['jump', 'joy', '两百个，你数漏了，重来'],
      caught: '外面真下了，你看',
    },
    {
      what: ['exerciseBook', '作业本'],
      fake: ['phone', 'smug', '小李，把这个写一下，五点前给我'],
      real: ['cry', 'cry', '狗吃了，狗也不会写'],
      caught: '小李说他也不会',
    },
    {
      what: ['icon:lollipop', '棒棒糖'],
      fake: ['think', 'neutral', '我先看看配料表'],
      real: ['eat', 'joy', '舌头变蓝没有，给你看'],
      caught: '字太小了，谁有老花镜',
    },
    {
      what: ['icon:hibiscus', '小红花'],
      fake: ['think', 'smug', '这个年底能折现吗'],
      real: ['jump', 'love', '贴我脑门上，洗脸也不摘'],
      caught: '那我换三天年假行不行',
    },
    {
      what: ['icon:bell', '下课铃'],
      by: 'tap',
      at: { at: [-285, 235], size: 100 },
      fake: ['nod', 'neutral', '今天就到这，散会'],
      real: ['run', 'joy', '冲呀，秋千是我的'],
      caught: '会议纪要谁写的，发我',
    },
    {
      what: ['icon:hundred-points', '考卷'],
      fake: ['argue', 'angry', '这个季度，怎么又降了'],
      real: ['write', 'smug', '家长签名是吧，我签得可像了'],
      caught: '下季度我们一定冲七十',
    },
    {
      what: ['chair', '小板凳'],
      fake: ['shake', 'sick', '哎哟，我的腰'],
      real: ['hop', 'happy', '它会骑，驾'],
      caught: '拉我一把，起不来了',
    },
    {
      what: ['icon:water-pistol', '水枪'],
      fake: ['point', 'angry', '地滑，谁拿拖把擦一下'],
      real: ['attack', 'evil', '老师，你千万别回头'],
      caught: '摔了算谁的，先签个字',
    },
  ],
  game: {
    place: picture(backdrop('classroom')),
    mainSk: figure(
      person('teacher', {
        acts: { at_win: { motion: 'crossArms', mood: 'angry' }, at_win3: { motion: 'laugh', mood: 'joy' } },
      }),
      {
        at: [0, -240],
        scale: 0.74,
      },
    ),
    after_win: figure(
      person('father', {
        acts: { animation: { motion: 'bow', mood: 'shy' }, at_win3: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [-190, -300], scale: 0.86, hidden: true },
    ),
    after_win3: figure(person('schoolboy', { mood: 'bored', acts: { animation: 'crossArms' } }), {
      at: [190, -300],
      scale: 0.86,
      hidden: true,
    }),
  },
});
