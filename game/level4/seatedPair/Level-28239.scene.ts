// Nine grown-ups have put on school uniforms, because they want the summer
// holidays back. At five one of them has to fetch his son, who sits behind him.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { seatedPairScene } from './seatedPair.scene.ts';

/**
 * Under the sitter in both answers to the eighth test, so that it favours neither. The adult
 * shakes and holds a bad back, the child hops about on it as if it were a horse. The negative z
 * puts it behind the sitter rather than over the legs, and being fixed at the feet it belongs to
 * the figure and not to the room.
 */
const stool = { icon: 'draw:stool', at: 'feet', size: 130, z: -1 } as const;

/**
 * For the two grown-ups left in class after a lost game, who both play the phone motion without
 * end. The motion is named in their acts and the phone itself is given here as a slot, in the
 * right hand, so the two have to be kept in step. Both figures share this one object, and a new
 * size or hand changes them together.
 */
const PHONE = { icon: 'mobile-phone', at: 'handRight', size: 70 } as const;

/**
 * Nine tests for nine adults. Cast and unmasked stand in the same order, so the spiky boy's place
 * is the boss's. A test without a thing to give names its gesture in by and explains it in tips:
 * 2, 6 and 9 do. The last is the only hold, 1.5 seconds long, and moves the clock from three to
 * five. That hour carries the ending: the father appears with win2's bubble, remembers his son,
 * and is shocked at win3, when the boy appears on the other side. Each bubble names its figure in
 * who, so those keys must match the ones in game.
 */
export default seatedPairScene({
  id: 28239,
  name: '冒牌学生混进来',
  title: '找出全部的冒牌学生',
  levelType: '真假',
  view: { at: [0, 5], width: 660 },
  pick: '是大人',
  voice: 'boy',
  them: '两个学生',
  right: '好吧，我明天还得上班',
  wrong: '我真的才八岁',
  set: { holdSeconds: 1.5 },
  sounds: { '9': { sound: 'clock' } },
  host: {
    who: person('teacher', {
      pose: 'sit',
      acts: { at_win: { motion: 'crossArms', mood: 'angry' }, at_win3: { motion: 'laugh', mood: 'joy' } },
    }),
    voice: 'woman',
    called: '老师',
    scale: 0.74,
  },
  cast: [person('schoolboy'), person('schoolgirl'), person('schoolboy', { hair: 'spiky', hairColor: 'brown' })],
  unmasked: [person('father', { mood: 'shy' }), person('mother', { mood: 'shy' }), person('boss', { mood: 'shy' })],
  bubbles: {
    talk2: { at: [-170, 152], who: 'after_win' },
    talk3: { at: [170, 100], who: 'after_win3', tail: 'right' },
  },
  lines: {
    start: ['host', '班上多了九个人，都想放暑假'],
    start2: ['host', '大人再装，也装不了一节课'],
    lose: ['host', '剩下的都在打听股票，这课没法上'],
    win: ['host', '九位家长，说吧，图什么'],
    win2: ['talk2', '图暑假，糟了，我得去接儿子'],
    win3: ['talk3', '爸，我坐你后排，坐一学期了'],
  },
  vain: { pairs: ['host', '光看没用，得让他们动一动'] },
  openers: {
    shubao: { by: 'double', was: 'icon:backpack', now: drawProp('icon:backpack', { open: 1 }), called: '书包' },
  },
  tests: [
    {
      id: 1,
      what: ['thermos', '保温杯'],
      says: ['host', '渴了吧，喝口水'],
      fake: ['drink', 'happy', '枸杞放了没，我再泡一遍'],
      real: ['no', 'disgusted', '我要冰的，加两根吸管'],
      caught: '这杯子，跟我十年了',
    },
    {
      id: 2,
      part: 'legs',
      by: 'tap',
      tips: '点击一个学生的腿',
      says: ['host', '原地跳两下'],
      fake: ['still', 'worried', '等下，我膝盖说要下雨'],
      real: ['jump', 'joy', '两百个，你数漏了，重来'],
      caught: '比天气预报准',
    },
    {
      id: 3,
      what: ['exerciseBook', '作业本'],
      says: ['host', '作业交上来'],
      fake: ['phone', 'smug', '小李，把这个写一下，五点前给我'],
      real: ['hug', 'cry', '狗吃了，狗也不会写', { icon: 'dog', size: 120 }],
      caught: '小李说他也不会',
    },
    {
      id: 4,
      what: ['icon:lollipop', '棒棒糖'],
      says: ['host', '答对了，奖励一根糖'],
      fake: ['think', 'neutral', '我先看看配料表'],
      real: ['eat', 'joy', '舌头变蓝没有，给你看'],
      caught: '字太小了，谁有老花镜',
    },
    {
      id: 5,
      what: ['icon:hibiscus', '小红花'],
      says: ['host', '小红花，谁想要'],
      fake: ['think', 'smug', '这个年底能折现吗'],
      real: ['jump', 'love', '贴我脑门上，洗脸也不摘'],
      caught: '那我换三天年假行不行',
    },
    {
      id: 6,
      part: 'hands',
      by: 'double',
      tips: '双击一个学生的手',
      says: ['host', '手伸出来，检查卫生'],
      fake: ['give', 'smug', '这茧子，是签字签的'],
      real: ['give', 'shy', '左手洗了，右手还没轮到'],
      caught: '签的都是，同意别人休假',
    },
    {
      id: 7,
      what: [drawProp('sheet', { text: '期末考卷/家长签名' }), '考卷'],
      behind: 'shubao',
      says: ['host', '考卷发了，拿回去签字'],
      fake: ['argue', 'angry', '这个季度，怎么又降了'],
      real: ['write', 'smug', '家长签名是吧，我签得可像了'],
      caught: '下季度我们一定冲七十',
    },
    {
      id: 8,
      what: ['stool', '小板凳'],
      says: ['host', '坐小板凳，腰挺直'],
      fake: ['shake', 'sick', '哎哟，我的腰', stool],
      real: ['hop', 'happy', '它会跑，驾', stool],
      caught: '我办公室的椅子会按摩',
    },
    {
      id: 9,
      by: 'hold',
      at: [-285, 235],
      size: 115,
      was: drawProp('wallClock', { time: [3, 0] }),
      now: drawProp('wallClock', { time: [5, 0] }),
      tips: '长按墙上的钟，拨到下课',
      says: ['host', '下课了'],
      fake: ['nod', 'neutral', '今天就到这，散会'],
      real: ['run', 'joy', '冲呀，秋千是我的'],
      caught: '会议纪要谁写的，发我',
    },
  ],
  room: {
    place: picture(backdrop('classroom', 'day', ['clock'])),
    seat: picture('officeChair', { stands: [0, -250], scale: 0.62 }),
  },
  game: {
    after_lose: group(
      {
        da: figure(person('father', { mood: 'smug', acts: { animation: 'phone' }, slots: { ji: PHONE } }), {
          at: [-200, -300],
          scale: 0.86,
        }),
        da2: figure(person('boss', { mood: 'smug', acts: { animation: 'phone' }, slots: { ji: PHONE } }), {
          at: [200, -300],
          scale: 0.86,
        }),
      },
      { hidden: true },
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
