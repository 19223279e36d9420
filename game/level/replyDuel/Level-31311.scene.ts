// The emperor examines six candidates, and all he asks are riddles. His mother will ask him the same ones tomorrow.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, type Place, picture } from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, rightTalk } from './replyDuel.scene.ts';

/**
 * These keys name no step or outcome, unlike at_401_1 on the emperor, so one table serves all six
 * candidates whatever their place in the queue.
 */
const ACTS = {
  talk: { motion: 'talk', mood: 'happy' },
  animation2: { motion: 'cry', mood: 'cry' },
  animation4: { motion: 'happy', mood: 'joy' },
  zou: { motion: 'walk', mood: 'shy' },
} as const;
/** The first one stands before the emperor, and the others behind her, each a step lower. */
const placeOf = (i: number): Place => ({ at: [105 + i * 120, -385 - i * 40], scale: 0.9 });
/**
 * The index counts from zero and sets the place: the third candidate has i = 2 and stands at [105
 * + 240, -385 - 80] = [345, -465]. The opening view calls it with the same colours and indexes as
 * r1 and r2, and they have to stay alike for the two pictures to match.
 */
const candidate = (color: 'pink' | 'sky' | 'yellow' | 'purple' | 'green' | 'orange', i: number) =>
  figure(person('consort', { color, mood: 'shy', acts: ACTS }), placeOf(i));

/**
 * One figure for the opening view and the game, so a change shows in both. The right reply of step
 * four has its own act, since his answer to it is a slap on the forehead and not a note.
 */
const emperor = figure(
  person('emperor', {
    mood: 'smug',
    slots: { notes: { icon: 'memo', at: 'handRight', size: 100 } },
    acts: {
      talk: { motion: 'talk', mood: 'smug' },
      at_401_1: { motion: 'coverEyes', mood: 'worried' }, // he tries it
      while_right: { motion: 'write', mood: 'happy' },
      while_wrong: { motion: 'no', mood: 'angry' },
      at_lose: { motion: 'talk', mood: 'sad' },
      at_win4: { motion: 'still', mood: 'shocked' },
    },
  }),
  ON_LEFT,
);

/**
 * Left without a place, which she gets as last at the end of the game. She starts hidden there and
 * speaks in win2 and win4, from the same spot as the candidates' bubble.
 */
const mother = person('oldWoman', {
  wears: 'palace',
  color: 'wine',
  mood: 'happy',
  acts: { talk: { motion: 'talk', mood: 'happy' } },
});

/**
 * A wrong answer doesn't stop the questions; the loss comes after the sixth. The lose run taps c2
 * at step four, still answers five and six, and after the revive repeats steps four to six,
 * because the way back leads to the first mistake.
 */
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
    emperor_talk: leftTalk(172),
    girl_talk: { ...rightTalk(172), who: 'anybody' },
    mother_talk: { ...rightTalk(172), who: 'last' },
  },
  visits: { to: [-20, -215, 0.6], past: [620, -300] },
  isQuiet: true,
  asks: 'emperor_talk',
  replies: 'girl_talk',
  lines: {
    start: ['emperor_talk', '朕只问六题，说慢点，朕好记下来'],
    lose: ['emperor_talk', '有人答错了，朕也跟着错了'],
    win: ['emperor_talk', '六道题，答案都记下了'],
    win2: ['mother_talk', '皇上，妃子选好了吗'],
    win3: ['emperor_talk', '母后，您明天要考的六道题，朕全会了'],
    win4: ['mother_talk', '巧了，哀家昨晚全换了'],
  },
  steps: [
    {
      asks: '什么瓜长着腿，还会回话',
      replies: [
        ['傻瓜', '回皇上，傻瓜', '你看着朕说干什么'],
        ['脑瓜', '回皇上，脑瓜', '脑瓜自己，哪有腿'],
        ['地瓜', '回皇上，地瓜', '朕昨天烤了两个，没人回话'],
      ],
    },
    {
      asks: '什么布天天响，还剪不断',
      replies: [
        ['瀑布', '回皇上，瀑布', '对，朕派人剪过，湿了一身'],
        ['抹布', '回皇上，抹布', '抹布不出声，一剪就断'],
        ['龙袍', '回皇上，龙袍', '剪断过，朕没敢说'],
      ],
    },
    {
      asks: '什么鱼天天挨打，一声不哭',
      replies: [
        ['木鱼', '回皇上，木鱼', '木，鱼，等会，鱼字怎么写来着'],
        ['咸鱼', '回皇上，咸鱼', '咸鱼躺着呢，谁打它呀'],
        ['鳄鱼', '回皇上，鳄鱼', '你去打一下，朕看着'],
      ],
    },
    {
      asks: '什么门进不去，朕一着急就拍它',
      replies: [
        ['脑门', '回皇上，脑门', '朕拍一下，哎哟，真是它'],
        ['嗓门', '回皇上，嗓门', '朕拍嗓子，咳了半天'],
        ['宫门', '回皇上，宫门', '那你是怎么进来的'],
      ],
    },
    {
      asks: '什么东西，你有，别人用得比你多',
      replies: [
        ['名字', '回皇上，名字', '对，朕的名字谁敢用，白起了'],
        ['耳朵', '回皇上，耳朵', '别人用的是嘴，耳朵还是你在用'],
        ['银子', '回皇上，银子', '你借给谁了，朕帮你要'],
      ],
    },
    {
      asks: '什么东西，越洗越脏',
      replies: [
        ['水', '回皇上，水', '难怪朕的洗澡水是黑的'],
        ['麻将', '回皇上，麻将', '麻将洗完，脏的是手'],
        ['抹布', '回皇上，抹布', '抹布洗完，挺白的'],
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
