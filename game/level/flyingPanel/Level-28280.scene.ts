// A mother has not slept for three days. Her family catches what helps and dodges what makes a noise. The baby has put them all to sleep.

import { person } from '../../../art/index.ts';
import { area, backdrop, card, figure, group, picture, pictures, story, tipRow } from '../../../workshop/kit/index.ts';

const hidden = true;
const SIGNS = [
  ['尿布', 'towel', true],
  ['铜锣', 'gong', false],
  ['奶瓶', 'icon:baby-bottle', true],
  ['鸡汤', 'icon:pot-of-food', true],
  ['唢呐', 'suona', false],
  ['被子', 'quilt', true],
  ['枕头', 'pillow', true],
] as const;

const mother = person('mother', {
  pose: 'sit',
  hair: 'tangled',
  wears: 'pyjamas',
  color: 'pink',
  mood: 'sleepy',
  slots: { yandai: { look: 'eyeBags' } },
  acts: {
    at_start: { motion: 'cry', mood: 'cry' },
    at_1_1: { motion: 'idle', mood: 'happy' },
    at_2_0: { motion: 'idle', mood: 'happy' },
    at_2_1: { motion: 'coverEars', mood: 'shocked' },
    at_4_0: { motion: 'idle', mood: 'hungry' },
    at_4_1: { motion: 'eat', mood: 'joy' },
    at_5_1: { motion: 'coverEars', mood: 'cry' },
    at_both: { motion: 'still', mood: 'asleep' },
    at_lost: { motion: 'cry', mood: 'cry' },
    at_lost_2: { motion: 'point', mood: 'angry' },
  },
});
const baby = person('baby', {
  acts: {
    animation: { motion: 'cry', mood: 'cry' },
    at_1_1: { motion: 'idle', mood: 'happy' },
    at_1_0: { motion: 'cry', mood: 'cry' },
    at_2_1: { motion: 'cry', mood: 'cry' },
    at_3_0: { motion: 'cry', mood: 'cry' },
    at_3_1: { motion: 'idle', mood: 'joy' },
    at_5_0: { motion: 'idle', mood: 'sleepy' },
    at_5_1: { motion: 'cry', mood: 'cry' },
    at_6_0: { motion: 'scared', mood: 'cold' },
    at_6_1: { motion: 'idle', mood: 'sleepy' },
    at_both: { motion: 'still', mood: 'asleep' },
    at_won: { motion: 'idle', mood: 'wink' },
    at_won_2: { motion: 'idle', mood: 'smug' },
    at_lost: { motion: 'cry', mood: 'cry' },
  },
});
const catches = (who: 'father' | 'oldMan' | 'oldWoman') =>
  person(who, {
    view: 'side',
    acts: {
      animation: { motion: 'give', mood: 'worried' },
      at_won: { motion: 'sleep', mood: 'asleep' },
      at_lost_2: { motion: 'still', mood: 'shocked' },
    },
  });
const SIGN = [190, 210] as const;

export default story({
  id: 28280,
  name: '宝妈快撑不住了',
  title: '接有用的，躲吵人的',
  levelType: '搞笑',
  TimerNum: 180,
  messageAt: [0, -612],
  view: { at: [0, -125], width: 750 },
  sounds: { bgm: { music: 'playful' } },
  bubbles: {
    ma_talk: { at: [-190, 60], voice: 'woman', mood: 'sad' },
    ba_talk: { at: [0, -70], voice: 'man' },
    bao_talk: { at: [215, 20], tail: 'right', voice: 'baby' },
  },
  lines: {
    start: ['ma_talk', '三天没合眼了，我快撑不住了'],
    start_2: ['ba_talk', '老婆你歇着，东西我们来接'],
    hint_1: ['', '宝宝尿湿了，一直哼哼'],
    '1_1': ['ba_talk', '换好了，屁股滑得能照镜子'],
    '1_0': ['ba_talk', '没接着，宝宝自己游起来了'],
    hint_2: ['', '刚哄好，二舅要来助助兴'],
    '2_1': ['ba_talk', '当的一声，整栋楼都起床了'],
    '2_0': ['ba_talk', '躲过去了，隔壁起床了'],
    hint_3: ['', '宝宝饿了，抓着自己的脚啃'],
    '3_1': ['ba_talk', '喝得真快，随我'],
    '3_0': ['ba_talk', '没接着，他又啃上左脚了'],
    hint_4: ['', '妈妈也饿了一天'],
    '4_1': ['ma_talk', '好喝，这碗别让我洗就行'],
    '4_0': ['ma_talk', '我闻着了，它从我头上飞走了'],
    hint_5: ['', '宝宝快睡了，三姨想给他吹一段'],
    '5_1': ['ba_talk', '一口气，吹醒了三代人'],
    '5_0': ['ba_talk', '躲开了，三姨在楼下吹得挺好'],
    hint_6: ['', '夜里凉，娘俩啥也没盖'],
    '6_1': ['ba_talk', '都盖上了，就我露着'],
    '6_0': ['ba_talk', '被子从窗户出去了'],
    hint_7: ['', '枕头只来一个，花盆后面那是啥'],
    '7_1': ['ma_talk', '我枕了，宝宝不干了'],
    '7_0': ['ma_talk', '一个都没有，枕胳膊吧'],
    both: ['ba_talk', '一人一个，谁也别抢'],
    won: ['bao_talk', '嘘，大人总算都睡着了'],
    won_2: ['bao_talk', '哄了三天，累死我了'],
    lost: ['bao_talk', '哇，哇，哇'],
    lost_2: ['ma_talk', '你们都出去，我自己来'],
  },
  data: {
    Config: SIGNS.map(([name, , isWanted], i) =>
      tipRow(
        `${i + 1}`,
        i === 6 ? '双击花盆，找出另一个枕头' : isWanted ? `滑动转身，面对${name}` : `滑动转身，背对${name}`,
      ),
    ),
    levelConfig: SIGNS.map(([props, , wanted], i) => ({ id: `${i + 1}`, props, icon: `s${i + 1}`, wanted })),
  },
  game: {
    bedroom: picture(backdrop('bedroom', 'night')),
    sofa: picture('armchair', { stands: [-210, -330], size: 300 }),
    mama: figure(mother, { at: [-210, -330], scale: 0.8 }),
    chuang: picture('crate', { stands: [215, -350], size: 230 }),
    bb: figure(baby, { at: [215, -270], scale: 0.9 }),
    nan_box: group(
      {
        laoren1: figure(catches('oldWoman'), { at: [-120, 40], scale: 0.72 }),
        laoren2: figure(catches('oldMan'), { at: [-60, 20], scale: 0.76 }),
        baba: figure(catches('father'), { at: [20, 0], scale: 0.9 }),
      },
      { at: [0, -550], scale: [-1, 1], size: [300, 480], anchor: [0.5, 0] },
    ),
    zhentou: picture('pillow', { at: [285, -480], size: 110, angle: 30 }),
    scene: group({
      HSlideRole: area([750, 560], { at: [0, -340] }),
      doubleClickPengzai: picture('plant', { stands: [300, -570], size: 130 }),
    }),
    signs: group({
      left_side: card(SIGN, { hidden }),
      middle_side: card(SIGN, { hidden }),
      right_side: card(SIGN, { hidden }),
    }),
    guideHand: picture('pointer', { at: [0, -420], size: 110, hidden: true }),
    iconSpriteNodes: pictures(Object.fromEntries(SIGNS.map(([, what], i) => [`s${i + 1}`, what]))),
  },
});
