// A mother and her baby are kept warm and fed by what the nurse throws, anywhere. The family hands it
// to whom it looks at. All that is wrong with the two comes from grandfather's visit.

import { person } from '../../../art/index.ts';
import { area, backdrop, card, figure, group, picture, pictures, story, tipRow } from '../../../workshop/kit/index.ts';

const hidden = true;
/** The mother sits at the left, and the baby lies at the right. */
const [MOTHER, BABY] = [-1, 1] as const;
/** Things that the nurse throws, and who needs them. */
const SIGNS = [
  ['心电仪', 'heartMonitor', MOTHER],
  ['保温箱', 'incubator', BABY],
  ['吊瓶', 'drip', MOTHER],
  ['奶瓶', 'icon:baby-bottle', BABY],
  ['暖宝宝', 'plasterPad', MOTHER],
  ['小被子', 'quilt', BABY],
  ['氧气瓶', 'gasCylinder', MOTHER],
] as const;

const nurse = person('nurse', { mood: 'happy', acts: { animation: 'throw' } });
const COLD = { motion: 'scared', mood: 'cold' } as const;
const mother = person('mother', {
  pose: 'sit',
  hair: 'tangled',
  wears: 'pyjamas',
  color: 'sky',
  mood: 'sleepy',
  slots: {
    after_5_1: { icon: 'draw:plasterPad', at: 'chest', size: 70, hidden },
    lianqing: { look: 'facePaint', color: 'green', hidden },
    lianhei: { look: 'facePaint', color: 'purple', hidden },
    ping: { icon: 'baby-bottle', at: 'handRight', size: 80, hidden },
  },
  acts: {
    at_4_0: { motion: 'drink', mood: 'joy', shows: ['ping'] },
    at_start: { motion: 'wave', mood: 'sleepy' },
    at_1_1: { motion: 'idle', mood: 'shocked' },
    at_hint_3: { motion: 'idle', mood: 'dizzy', shows: ['lianqing'] },
    at_3_1: { motion: 'idle', mood: 'happy' },
    at_hint_5: COLD,
    at_5_1: { motion: 'idle', mood: 'joy' },
    at_hint_7: { motion: 'coverEyes', mood: 'dizzy', shows: ['lianhei'] },
    at_7_1: { motion: 'idle', mood: 'happy' },
    at_both: { motion: 'still', mood: 'asleep' },
    at_lost: { motion: 'cry', mood: 'cry' },
    at_lost_2: { motion: 'point', mood: 'angry' },
  },
});
const baby = person('baby', {
  slots: {
    after_6_1: { look: 'swaddle', color: 'sky', hidden },
    ping: { icon: 'baby-bottle', at: 'handRight', size: 90, hidden },
    lianhei: { look: 'facePaint', color: 'purple', hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'sleepy' },
    at_2_1: { motion: 'idle', mood: 'happy' },
    at_hint_3: { motion: 'cry', mood: 'cry' },
    at_4_1: { motion: 'drink', mood: 'joy', shows: ['ping'] },
    at_hint_5: COLD,
    at_6_1: { motion: 'idle', mood: 'joy' },
    at_hint_7: { motion: 'shake', mood: 'dizzy', shows: ['lianhei'] },
    at_7_0: { motion: 'idle', mood: 'happy' },
    at_both: { motion: 'still', mood: 'asleep' },
    at_won: { motion: 'idle', mood: 'wink' },
    at_won_2: { motion: 'idle', mood: 'smug' },
    at_lost: { motion: 'cry', mood: 'cry' },
  },
});
const catches = (who: 'father' | 'oldWoman') =>
  person(who, {
    view: 'side',
    acts: {
      animation: { motion: 'give', mood: 'worried' },
      at_won: { motion: 'sleep', mood: 'asleep' },
      at_lost_2: { motion: 'still', mood: 'shocked' },
    },
  });
const grandfather = person('oldMan', {
  view: 'side',
  acts: {
    animation: { motion: 'give', mood: 'worried' },
    at_hint_7: { motion: 'give', mood: 'smug', hides: ['shoes'] },
    at_both: { motion: 'give', mood: 'shy', hides: ['shoes'] },
    at_won: { motion: 'sleep', mood: 'asleep', hides: ['shoes'] },
    at_lost_2: { motion: 'still', mood: 'shocked' },
  },
});
const SIGN = [190, 210] as const;
/** Names are read while a sign is still far away, and small. */
const NAMED = { letters: 44 } as const;

export default story({
  id: 28280,
  name: '宝妈快撑不住了',
  title: '转身把东西递给对的人',
  set: { doubleTapSeconds: 0.6 },
  levelType: '搞笑',
  TimerNum: 180,
  messageAt: [0, -612],
  view: { at: [0, -125], width: 750 },
  sounds: { bgm: { music: 'playful' } },
  bubbles: {
    ma_talk: { at: [-190, 60], who: 'mama', mood: 'sad' },
    ba_talk: { at: [0, -70], who: 'baba' },
    bao_talk: { at: [215, 20], who: 'bb', tail: 'right' },
  },
  lines: {
    start: ['ma_talk', '刚生完，我都快撑不住了'],
    start_2: ['ba_talk', '护士乱扔，我们看着谁就给谁'],
    hint_1: ['', '先听听妈妈的心跳'],
    '1_1': ['ba_talk', '接上了，她一看账单，跳得更快了'],
    '1_0': ['ba_talk', '宝宝的心跳，像在放儿歌'],
    '2_1': ['bao_talk', '单间真暖和，正好上夜班'],
    '2_0': ['ba_talk', '妈妈塞不进去，护士又推走了'],
    hint_3: ['', '爷爷的补汤太补，有人脸都绿了'],
    '3_1': ['ma_talk', '这个好，不用张嘴，也不用夸'],
    '3_0': ['ba_talk', '宝宝一见针，全楼都醒了'],
    '4_1': ['ba_talk', '喝得真快，随我'],
    '4_0': ['ma_talk', '好喝，比他爷爷的汤强'],
    hint_5: ['', '空调十六度，都在抖，宝宝皮嫩'],
    '5_1': ['ma_talk', '一贴就热，比他爸管用'],
    '5_0': ['ba_talk', '名字叫暖宝宝，宝宝可贴不得'],
    '6_1': ['bao_talk', '都裹上了，大人怎么还不困'],
    '6_0': ['ma_talk', '盖到我膝盖，宝宝还抖着呢'],
    hint_7: ['', '爷爷脱鞋了，氧气就一瓶，花盆后面那是啥'],
    '7_1': ['ma_talk', '我吸上了，宝宝不干了'],
    '7_0': ['ba_talk', '宝宝吸上了，妈妈更紫了'],
    both: ['ba_talk', '一人一瓶，爸，把鞋穿上'],
    won: ['bao_talk', '嘘，大人总算都睡着了'],
    won_2: ['bao_talk', '哄了三天，累死我了'],
    lost: ['bao_talk', '哇，哇，哇'],
    lost_2: ['ma_talk', '你们都出去，我自己来'],
  },
  data: {
    rows: SIGNS.map(([, , side], i) =>
      tipRow(`${i + 1}`, i === 6 ? '双击花盆，找出另一个氧气瓶' : `滑动转身，面对${side === MOTHER ? '妈妈' : '宝宝'}`),
    ),
    levelConfig: SIGNS.map(([props, , side], i) => ({ id: `${i + 1}`, props, side, icon: `s${i + 1}` })),
  },
  game: {
    ward: picture(backdrop('hospital')),
    hushi: group({ before_won: figure(nurse, { at: [70, -200], scale: 0.66 }) }),
    after_3_1: picture('drip', { stands: [-300, -330], size: 240, hidden }),
    sofa: picture('armchair', { stands: [-210, -330], size: 300 }),
    mama: figure(mother, { at: [-210, -330], scale: 0.8 }),
    after_6_0: picture('quilt', { at: [-210, -265], size: 130, hidden }),
    after_1_1: picture('heartMonitor', { stands: [-75, 20], size: 100, hidden }),
    after_1_0: picture('heartMonitor', { stands: [300, 20], size: 100, hidden }),
    before_2_1: picture('cradle', { stands: [215, -380], size: 250 }),
    bb: figure(baby, { at: [215, -270], scale: 0.72 }),
    after_2_1: picture('incubator', { stands: [215, -370], size: 260, hidden }),
    nan_box: group(
      {
        laoren1: figure(catches('oldWoman'), { at: [-120, 40], scale: 0.72 }),
        laoren2: figure(grandfather, { at: [-60, 20], scale: 0.76 }),
        baba: figure(catches('father'), { at: [20, 0], scale: 0.9 }),
      },
      { at: [0, -550], scale: [-1, 1], size: [300, 480], anchor: [0.5, 0] },
    ),
    after_hint_7: picture(
      'leatherShoes',
      { stands: [-300, -500], size: 100, hidden },
      { smell: picture('stinkCloud', { at: [0, 70], size: 80 }) },
    ),
    after_both: group(
      {
        left: picture('gasCylinder', { stands: [-338, -395], size: 54 }),
        right: picture('gasCylinder', { stands: [338, -420], size: 54 }),
      },
      { hidden },
    ),
    after_7_1: picture('gasCylinder', { stands: [-338, -395], size: 54, hidden }),
    after_7_0: picture('gasCylinder', { stands: [338, -420], size: 54, hidden }),
    yangqi: picture('gasCylinder', { at: [320, -470], size: 60, angle: 14 }),
    scene: group({
      HSlideRole: area([340, 500], { at: [0, -310] }),
      doubleClickPengzai: area(
        [130, 165],
        { at: [303, -487] },
        { pot: picture('plant', { stands: [-3, -83], size: 130 }) },
      ),
    }),
    signs: group({
      left_side: card(SIGN, { hidden }, NAMED),
      middle_side: card(SIGN, { hidden }, NAMED),
      right_side: card(SIGN, { hidden }, NAMED),
    }),
    guideHand: picture('pointer', { at: [0, -420], size: 110, hidden: true }),
    iconSpriteNodes: pictures(Object.fromEntries(SIGNS.map(([, what], i) => [`s${i + 1}`, what]))),
  },
});
