// A husband is asked where his pay went, and a parrot listens that calls out whoever lies.
// The money peeps out everywhere, so he must not let her look, either. Some peeps out under her own heel.

import { drawProp, person } from '../../../art/index.ts';
import {
  backdrop,
  component,
  conversation,
  DUEL,
  figure,
  group,
  picture,
  STRUCK,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, ON_RIGHT, quarrelBars, rightTalk } from './replyDuel.scene.ts';

/**
 * The parrot's one cry, "liar, liar", shared by the second reply of all nine steps, each of which
 * is a plain untruth. It returns as win2, right after the wife claims that she never hid a cent,
 * so the same words that caught him now catch her. A new wording has to fit both uses.
 */
const LIAR = ['bird_talk', '骗人，骗人'] as const;

/**
 * One peeping banknote, tilted by its angle so that the notes don't look stamped from one mould.
 * The first two lie in the open from the start, at x -222 on his side and 232 on hers; the second
 * is what his closing line, asking her to take off her shoe as well, is about. The other three sit
 * in hidden groups with the thing they stick out of, so note and hiding place appear together.
 */
const note = (at: readonly [number, number], angle: number) => picture('icon:dollar-banknote', { at, size: 52, angle });

/**
 * Each step offers a true but evasive reply, a lie, and an invitation to look that turns up money.
 * The groups after_3 to after_6 carry the number of the step that asks about their object: vase,
 * photo, book, ice block. Moving a step therefore means renaming its group. The ice has opacity
 * 150 so that the note inside shows through. In step eight the parrot lists insole, vase and
 * photo, which works only after the steps about them. That retort is a pair naming bird_talk,
 * while her own retorts are bare strings.
 */
export default conversation({
  id: 26873,
  name: '工资去哪了',
  title: '不说谎，也别招',
  loses: { at: 'score' },
  levelType: '搞笑',
  view: { at: [0, -50], width: 750 },
  bubbles: {
    boy_talk: { ...leftTalk(), who: 'nan' },
    girl_talk: { ...rightTalk(), who: 'nv' },
    bird_talk: { at: [0, 145], voice: 'baby', mood: 'smug' },
  },
  asks: 'girl_talk',
  replies: 'boy_talk',
  lines: {
    lose: ['girl_talk', '行了，钱归我，鞋垫还你'],
    win: ['girl_talk', '算了，反正我一分都没藏过'],
    win2: LIAR,
    win3: ['boy_talk', '老婆，你的鞋也脱一下'],
  },
  steps: [
    {
      asks: '这个月的工资发了没有',
      replies: [
        ['发了', '发了，你猜发了多少', '少来，在哪呢'],
        ['还没发', '没发，老板说下个月一起', LIAR],
        ['脱了鞋说', '坐下，脱了鞋慢慢说', '好呀，脱吧，哟，这是啥'],
      ],
    },
    {
      asks: '你怎么突然高了两厘米',
      replies: [
        ['鞋底厚', '今天这鞋底，是有点厚', '下回给我也买一双'],
        ['又长个了', '我又长个了', LIAR],
        ['你量量看', '不信你拿尺子量', '量就量，哟，鞋里硌手'],
      ],
    },
    {
      asks: '花瓶里怎么一滴水都没有',
      replies: [
        ['花也没有', '你看，它连花都没有', '也是，哪天买一束'],
        ['刚浇过', '我早上刚浇过', LIAR],
        ['你去灌点', '那你去灌点水', '一灌，漂上来三张'],
      ],
    },
    {
      asks: '我妈这相框怎么鼓起来了',
      replies: [
        ['妈有福气', '妈这么有福气，鼓点正常', '算你会说话'],
        ['妈胖了', '妈最近胖了', LIAR],
        ['拆开晒晒', '受潮了，拆开晒晒', '我来拆，妈，您背后是什么'],
      ],
    },
    {
      asks: '这本书你天天看，讲的啥',
      replies: [
        ['知识是财富', '书里讲，知识就是财富', '那你多看看'],
        ['讲历史', '讲历史的，可感人了', LIAR],
        ['你念两页', '要不，你念两页', '第一页一百，第二页也一百'],
      ],
    },
    {
      asks: '这块冰里冻着的是什么',
      replies: [
        ['别化开', '这个可不能化开，一化就没了', '这么娇气'],
        ['带鱼', '带鱼，过年吃的', LIAR],
        ['炖汤吧', '拿去，晚上炖汤', '炖就炖，汤里捞出三百'],
      ],
    },
    {
      asks: '你走路怎么哗啦哗啦响',
      replies: [
        ['你听力真好', '老婆，你这听力真好', '那当然'],
        ['膝盖响', '年纪大了，膝盖响', LIAR],
        ['我跳两下', '你听错了，我跳两下', '叮当，叮当，跳出八块五'],
      ],
    },
    {
      asks: '你是不是有事瞒着我',
      replies: [
        ['有', '有，你越来越美，我一直没说', '哎呀，这种事可以多瞒点'],
        ['绝对没有', '没有，绝对没有', LIAR],
        ['你问鹦鹉', '不信，你问鹦鹉', ['bird_talk', '鞋垫，花瓶，相框']],
      ],
    },
    {
      asks: '最后问一遍，工资去哪了',
      replies: [
        ['没出家门', '放心，它一步都没出过家门', '家里，那我也不急了'],
        ['花光了', '花光了，一分没剩', LIAR],
        ['你找找看', '不信，你找找看', '找就找，一张，两张，三张'],
      ],
    },
  ],
  game: {
    home: picture(backdrop('livingRoom')),
    shelf: picture('cupboard', { stands: [0, -345] }),
    bird: picture('icon:parrot', {
      stands: [0, -134],
      size: 200,
      has: [component('NodeAnimation', { motion: 'swing' })],
    }),
    after_3: group(
      { qian3: note([-90, -402], 24), ping: picture('icon:amphora', { stands: [-95, -480], size: 84 }) },
      { hidden: true },
    ),
    after_4: group(
      {
        qian4: note([2, -420], -30),
        xiang: picture(drawProp('photo', { people: ['#8c8798'] }), { stands: [-28, -480], size: 84 }),
      },
      { hidden: true },
    ),
    after_5: group(
      { qian5: note([50, -418], 12), shu: picture('icon:blue-book', { stands: [38, -480], size: 70 }) },
      { hidden: true },
    ),
    after_6: group(
      {
        cash: picture('icon:dollar-banknote', { size: 50 }),
        ice: picture('iceBlock', { size: 84, opacity: 150 }),
      },
      { at: [100, -440], hidden: true },
    ),
    qian1: note([-222, -474], 10),
    qian2: note([232, -476], -12),
    nan: figure(
      person('man', {
        mood: 'worried',
        slots: STRUCK,
        acts: { ...DUEL, animation3: { motion: 'scared', mood: 'cry' } },
      }),
      ON_LEFT,
    ),
    nv: figure(
      person('woman', {
        color: 'orange',
        hair: 'ponytail',
        mood: 'smug',
        slots: STRUCK,
        acts: { ...DUEL, animation3: 'crossArms' },
      }),
      ON_RIGHT,
    ),
    bars: quarrelBars('老公', '老婆'),
  },
});
