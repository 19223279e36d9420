// The emperor examines six candidates, and all he asks are riddles. His mother will ask him the same ones tomorrow.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, type Place, picture } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, rightTalk } from './replyDuel.scene.ts';

const ACTS = {
  talk: { motion: 'talk', mood: 'happy' },
  animation2: { motion: 'cry', mood: 'cry' },
  animation4: { motion: 'happy', mood: 'joy' },
  zou: { motion: 'walk', mood: 'shy' },
} as const;
/** The first one stands before the emperor, and the others behind her, each a step lower. */
const placeOf = (i: number): Place => ({ at: [105 + i * 120, -385 - i * 40], scale: 0.9 });
const candidate = (color: 'pink' | 'sky' | 'yellow' | 'purple' | 'green' | 'orange', i: number) =>
  figure(person('consort', { color, mood: 'shy', acts: ACTS }), placeOf(i));

const emperor = figure(
  person('emperor', {
    mood: 'smug',
    slots: { notes: { icon: 'notebook', at: 'handRight', size: 100 } },
    acts: {
      talk: { motion: 'talk', mood: 'smug' },
      while_right: { motion: 'write', mood: 'happy' },
      while_wrong: { motion: 'no', mood: 'angry' },
    },
  }),
  ON_LEFT,
);

const mother = person('oldWoman', {
  wears: 'palace',
  color: 'wine',
  mood: 'happy',
  acts: { talk: { motion: 'talk', mood: 'happy' } },
});

export default conversation({
  id: 31311,
  name: '回答对问题',
  title: '回答对问题',
  loses: { at: 'end', back: 'first', strictly: { at: 1, back: 'first' } },
  levelType: '动脑',
  view: {
    at: [0, 0],
    width: 740,
    of: { hall: picture(backdrop('palace')), emperor, first: candidate('pink', 0), second: candidate('sky', 1) },
  },
  bubbles: {
    emperor_talk: leftTalk('man', 172),
    girl_talk: { ...rightTalk('woman', 172), who: 'visitors' },
    mother_talk: { ...rightTalk('oldWoman', 172), who: 'last' },
  },
  visits: { to: [-20, -215, 0.6], past: [620, -300] },
  asks: 'emperor_talk',
  replies: 'girl_talk',
  lines: {
    '10001': ['emperor_talk', '朕只问六题，说慢点，朕好记下来'],
    '10002': ['emperor_talk', '有人答错了，朕也跟着错了'],
    '10003': ['emperor_talk', '六道题，答案都记下了'],
    '10003_2': ['mother_talk', '皇上，妃子选好了吗'],
    '10003_3': ['emperor_talk', '母后，您明天要考的六道题，朕全会了'],
  },
  steps: [
    {
      asks: '什么瓜不能吃',
      replies: [
        ['傻瓜', '回皇上，傻瓜', '你看着朕说干什么'],
        ['苦瓜', '回皇上，苦瓜', '朕昨天刚吃了两盘'],
        ['生瓜', '回皇上，生瓜', '朕牙好，生的也啃'],
      ],
    },
    {
      asks: '什么布剪不断',
      replies: [
        ['瀑布', '回皇上，瀑布', '对，朕派人剪过，湿了一身'],
        ['抹布', '回皇上，抹布', '朕一剪就断了'],
        ['龙袍', '回皇上，龙袍', '剪断过，朕没敢说'],
      ],
    },
    {
      asks: '什么鱼不能红烧',
      replies: [
        ['木鱼', '回皇上，木鱼', '木，鱼，等会，鱼字怎么写来着'],
        ['咸鱼', '回皇上，咸鱼', '朕的御厨就会这个'],
        ['鲸鱼', '回皇上，鲸鱼', '锅大点就行，朕有'],
      ],
    },
    {
      asks: '什么门，人人都进不去',
      replies: [
        ['脑门', '回皇上，脑门', '朕拍一下，还真进不去'],
        ['宫门', '回皇上，宫门', '那你是怎么进来的'],
        ['后门', '回皇上，后门', '嘘，后门是最好进的'],
      ],
    },
    {
      asks: '什么东西，你有，别人用得比你多',
      replies: [
        ['名字', '回皇上，名字', '对，朕的名字谁敢用，白起了'],
        ['银子', '回皇上，银子', '这个朕信，国库就是这么空的'],
        ['手帕', '回皇上，手帕', '那你该换一块了'],
      ],
    },
    {
      asks: '什么东西，越洗越脏',
      replies: [
        ['水', '回皇上，水', '难怪朕的洗澡水是黑的'],
        ['手', '回皇上，手', '那你洗的是谁的手'],
        ['马', '回皇上，马', '马洗完，是朕脏了'],
      ],
    },
  ],
  game: {
    hall: picture(backdrop('palace')),
    visitors: group({
      r1: candidate('pink', 0),
      r2: candidate('sky', 1),
      r3: candidate('yellow', 2),
      r4: candidate('purple', 3),
      r5: candidate('green', 4),
      r6: candidate('orange', 5),
    }),
    emperor,
    last: figure(mother, { at: [185, -465], hidden: true }),
  },
});
