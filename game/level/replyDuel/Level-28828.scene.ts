// Two strangers hold the same umbrella, and the god of thunder strikes whoever is caught lying. Opened, it is
// large enough for two. It is his own, lost last week. Whatever the other one says can be seen to be wrong.

import { person } from '../../../art/index.ts';
import {
  backdrop,
  component,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
  touched,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, PAIR, rightTalk } from './replyDuel.scene.ts';

const hidden = true;

export default conversation({
  id: 28828,
  name: '雷公当裁判',
  title: '在雷公面前要回雨伞',
  loses: { at: 1 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nv_talk: { ...leftTalk('woman', 100), who: 'nv' },
    nan_talk: { ...rightTalk('man', 110), who: 'nan' },
    lei_talk: { at: [-150, 205], voice: 'oldMan', mood: 'angry', who: 'lei' },
  },
  asks: 'nan_talk',
  replies: 'nv_talk',
  lines: {
    '10001': ['lei_talk', '伞是谁的，说假话的我就劈'],
    '10002': ['lei_talk', '劈完了，伞归那边，下一案'],
    '10003': ['nan_talk', '那，一起打吧，我送你'],
    '10003_2': ['lei_talk', '等等，雨字底下一个田，这不是我的伞吗'],
  },
  faces: { '701_1': 'shy' },
  steps: [
    {
      asks: '伞是我的，我早上带出来的',
      replies: [
        ['早上是晴天', '早上大太阳，你打伞给谁看', '给，给影子看'],
        ['我的我的', '明明是我的', '声音大不算，雷公声音更大'],
        ['那算你的', '那算你的吧', '谢谢，再见'],
      ],
    },
    {
      asks: '伞把上刻着个田，我就姓田',
      replies: [
        ['上头还有雨', '你往上看，田上头还有个雨', '那，那是昨天淋上去的'],
        ['我也姓田', '我也姓田', '天下姓田的多了，伞就一把'],
        ['擦掉就好', '擦掉就没了', '雷公，她毁灭证据'],
      ],
    },
    {
      asks: '它跟了我三年，有感情',
      replies: [
        ['吊牌还在', '吊牌还挂着，上礼拜买的', '感，感情来得快'],
        ['五年', '它跟了我五年', '五年，那它该退休了'],
        ['分我点感情', '那感情分我一半', '行，感情归你，伞归我'],
      ],
    },
    {
      asks: '伞里面，还缝着我的名字',
      replies: [
        ['那是洗标', '那是洗标，你叫不可漂白呀', '姓不，名可漂白，怎么了'],
        ['我看看', '打开我看看', '不行，名字怕生'],
        ['我也缝了', '我也缝了名字', '雷公，她抄我'],
      ],
    },
    {
      asks: '不信你问伞，它认不认识我',
      replies: [
        ['它夹你手', '你一碰，它就夹你的手', '哎哟，它，它是亲我'],
        ['伞会说话', '伞还会说话呀', '会，它说它姓田'],
        ['问就问', '问就问，伞，你说', '它害羞，我替它说'],
      ],
    },
    {
      asks: '我知道它打开是什么颜色',
      replies: [
        ['你说说看', '那你先说，说完咱再看', '晴，晴天的颜色'],
        ['紫色', '是紫色', '你看，她都认得我的伞'],
        ['我也知道', '我也知道', '那你别说，听我说，紫的'],
      ],
    },
    {
      asks: '那掰成两半，一人一半',
      replies: [
        ['别掰它', '别掰，它会疼，你拿去吧', '真，真给呀，我都不好意思了'],
        ['掰吧', '掰就掰', '雷公你看，不是她的她不心疼'],
        ['要有布那半', '我要有布的那半', '那我拿根棍子打谁呀'],
      ],
    },
    {
      asks: '雨来了，这伞打开，能站几个人',
      replies: [
        ['一个', '就能站一个', '那就是我'],
        ['八个', '能站八个', '那还有六个是谁'],
        ['你跑快点', '你跑快点就淋不着', '我鞋也是借的'],
      ],
      deed: '别争了，正好站两个',
      by: 'up',
      of: 'san',
      anytime: true,
      tips: '上滑雨伞，把它撑开',
    },
  ],
  /** Under one umbrella there is no room for a quarrel. */
  goes: { '804': { nv: [-60, -465], nan: [130, -465] } },
  room: {
    street: picture(backdrop('street', 'evening')),
    yun: picture('icon:cloud', {
      at: [-190, 305],
      size: 330,
      tint: '#8a90ad',
      has: [component('NodeAnimation', { size: 8, seconds: 2 })],
    }),
  },
  game: {
    lei: figure(
      person('emperor', {
        mood: 'angry',
        color: 'purple',
        slots: { bolt: { icon: 'high-voltage', at: 'handRight', size: 110 } },
        acts: { animation1: { motion: 'shout', mood: 'angry' }, at_10003_2: { motion: 'scared', mood: 'shocked' } },
      }),
      { at: [-190, 225], scale: 0.35 },
    ),
    yu: group({
      after_8: group(
        {
          yu1: picture('rain', { at: [90, 60], size: 420 }),
          yu2: picture('rain', { at: [-285, 20], size: 280 }),
        },
        { hidden },
      ),
    }),
    nv: figure(person('woman', { wears: 'suit', color: 'teal', hair: 'ponytail', slots: STRUCK, acts: DUEL }), ON_LEFT),
    nan: figure(
      person('man', {
        wears: 'trenchCoat',
        hair: 'short',
        slots: {
          ...STRUCK,
          after_804: { icon: 'umbrella', at: 'handRight', size: 470, dy: -150, z: -50, hidden },
          after_10002: { icon: 'closed-umbrella', at: 'handRight', size: 150, hidden },
        },
        acts: {
          ...DUEL,
          at_10003: { motion: 'still', mood: 'happy' }, // the hand that holds the umbrella keeps still
          animation3: { motion: 'still', mood: 'shy' }, // he has not lost, either
          while_wrong: { motion: 'jump', mood: 'joy' },
        },
      }),
      ON_RIGHT,
    ),
    before_10002: group({
      san: touched('icon:closed-umbrella', { at: [0, -330], size: 170 }),
      before_804: picture('icon:label', { at: [-48, -318], size: 54 }),
    }),
    hearts: hearts(1, [0, 395]),
  },
});
