// A father pushes his wife to the delivery room, bed and all. The nurse asks whom he will
// hug first, and the right answer is in the first-aid box. Whoever has to wait sulks.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, window, words } from '../../../workshop/kit/index.ts';
import { endlessWay, runScene } from './run.scene.ts';

/**
 * Allows the shorthand { hidden } for after_6_1, the second of two endings laid over each other in
 * the lost scene. Without it the sulking baby's door would show together with the sleeping mother.
 */
const hidden = true;
/**
 * The back view pushes the bed and the front view stands in the rooms. His stride takes half a
 * second, and the runner starts with it through starts: 'runs'. The hoodie is only what he sets
 * out in, as either sign of the fifth wall puts something else on him. He faints in won_3, right
 * as he asks whether he may lie down on the bed.
 */
const father = (view: 'front' | 'back') =>
  person('father', {
    view,
    hair: 'messy',
    hairColor: 'black',
    wears: 'hoodie',
    color: 'yellow',
    mood: 'scared',
    acts: {
      runs: { motion: 'run', seconds: 0.5 },
      at_won: { motion: 'happy', mood: 'joy' },
      once_won_3: { motion: 'faint', mood: 'dizzy' },
      at_lost: { motion: 'pray', mood: 'worried' },
    },
  });
/**
 * Used as she is only in the lost scene, where she stands beside the door. Her acts for winning
 * take effect through the copy below that holds the baby.
 */
const mother = person('mother', {
  wears: 'pyjamas',
  color: 'pink',
  mood: 'worried',
  acts: {
    at_won: { motion: 'still', mood: 'happy' },
    at_won_3: { motion: 'laugh', mood: 'joy' },
  },
});
/**
 * The bump is a slot of its own, so the mother after the birth is simply drawn without it. She is
 * used before the run and on the bed, never in an ending.
 */
const expecting = person('mother', {
  wears: 'pyjamas',
  color: 'pink',
  mood: 'worried',
  slots: { duzi: { look: 'babyBump' } },
  acts: { animation: { motion: 'hugSelf', mood: 'worried' } },
});
/**
 * Both levels are copied, since body has to keep its other fields and the mother herself must not
 * change her pose: she stands without a child in the lost scene. The baby is a separate figure at
 * [-205, -330], laid over her arms, so the two have to be moved together.
 */
const holding = { ...mother, body: { ...mother.body, pose: 'cradle' } } as const;
/**
 * Dressed in the same pink pyjamas as the other two, so that she is still the same woman when she
 * lies in bed.
 */
const sleeping = person('mother', { pose: 'bed', mood: 'asleep', wears: 'pyjamas', color: 'pink' });
/**
 * The mood is passed on to the act as well, otherwise the face could change while the baby talks
 * in lost_2. Smug goes with the bell, angry with the door, happy with the won scene.
 */
const baby = (mood: 'happy' | 'angry' | 'smug') =>
  person('baby', { pose: 'swaddled', mood, acts: { at_lost_2: { motion: 'talk', mood } } });
/**
 * She is shocked and runs in lost_2, the line in which she asks who is ringing.
 */
const nurse = person('nurse', {
  acts: {
    at_won: { motion: 'clap', mood: 'joy' },
    at_lost: { motion: 'talk', mood: 'worried' },
    at_lost_2: { motion: 'run', mood: 'shocked' },
  },
});
/** Seen from behind: the white cover of a bed on wheels. */
const bed = drawing(
  () =>
    rect(30, 150, 24, 40, '#5d6480', 6) +
    rect(186, 150, 24, 40, '#5d6480', 6) +
    rect(10, 20, 220, 140, '#8fc4ec', 26) +
    rect(10, 20, 220, 44, '#ffffff', 22),
  () => ({ x: 0, y: 0, width: 240, height: 190 }),
);

/**
 * Width and height of the opening in the door, shared by the window and the dark picture behind
 * the baby. The drawing below repeats 74 and 352 as its own numbers, so they have to be changed
 * together. As const keeps it a pair instead of a list of any length.
 */
const GAP = [74, 352] as const;
const dark = drawing(
  () => rect(0, 0, 74, 352, '#3f3a6b'),
  () => ({ x: 0, y: 0, width: 74, height: 352 }),
);

/**
 * Strength comes from the signs alone: 20 + 10 = 30, doubled 60, then 75, 85, 95, and with both
 * hugged 105, past the goal of 100. No right answer can be left out: without the pen or the gown
 * he ends at 95, and hugging only one leaves 90. The first-aid box has to be dropped on the
 * glimmer to open that third answer. In company the z values stack the bed over the mother and her
 * over the pillow, so that the cover lies on her.
 */
export default runScene({
  id: 28684,
  name: '产房冲刺',
  title: '推她进产房，力气别掉',
  seconds: 3,
  loses: { at: 'end' },
  levelType: '搞笑',
  voice: 'man',
  speaksAt: [0, 0],
  bubbles: {
    talkMa: { at: [-200, 20], who: ['ma1', 'ma2'] },
    talkBa: { at: [30, 40], who: ['ba1', 'runner2'] },
    talkHu: { at: [225, 0], who: ['hu2', 'hu3'], tail: 'right' },
  },
  lines: {
    open: ['talkMa', '老公，孩子说他现在就要出来'],
    open_2: ['talkBa', '叫他等等，我推你去'],
    start: ['talkRun', '按住我，往对的那边挪'],
    slips: ['talkRun', '别松手，一松床就溜回来了'],
    nothing: ['talkRun', '啥也没拿，光顾着喘了'],
    short: ['talkRun', '走对了，前面错过一步'],
    won: ['talkHu', '恭喜，大的小的都好'],
    won_2: ['talkMa', '多亏你推得快，进门就生了'],
    won_3: ['talkBa', '那就好，床能让我躺会不'],
    lost: ['talkHu', '推晚了，当妈的累得要睡一星期'],
    lost_2: ['talkHu', '来了来了，谁在按铃'],
  },
  vain: { moveTool: ['talkRun', '急救箱最后才用，放到牌子上'] },
  runner: figure(father('back'), { at: [-30, -10], scale: 0.75, starts: 'runs' }),
  company: {
    zhen: picture('pillow', { at: [-30, 598], size: 170, z: -3 }),
    ma: figure(expecting, { at: [-30, 400], scale: 0.5, z: -2 }),
    chuang: picture(bed, { at: [-30, 362], size: [262, 420], z: -1 }),
  },
  counts: 'icon:flexed-biceps',
  from: 20,
  goal: 100,
  unit: 1,
  sums: 'value',
  calls: '爸爸',
  tool: {
    what: 'firstAidKit',
    at: [-285, -540],
    size: 150,
    onto: 'glimmer',
    use: 'opens',
  },
  hintsFirst: true,
  stages: [
    {
      hint: ['talkRun', '电梯口排了三十个人'],
      right: ['走坡道', 'icon:wheelchair-symbol', '+10', '让一让，床也会超车'],
      wrong: ['等电梯', 'lift', '-10', '它停五楼，跟外卖聊上了'],
    },
    {
      hint: ['talkRun', '老婆说，她没力气了'],
      right: ['巧克力', 'icon:chocolate-bar', '*2', '一块下去，她能推我了'],
      wrong: ['减肥茶', 'icon:teacup-without-handle', '/2', '喝完更轻了，也更没劲了'],
    },
    {
      hint: ['talkRun', '她太紧张了，想个办法'],
      right: ['深呼吸', 'icon:relieved-face', '+15', '吸，呼，我先把自己吹晕了'],
      wrong: ['恐怖片', 'television', '-15', '她叫得全楼都亮灯了'],
    },
    {
      hint: ['talkRun', '护士说要签字，快'],
      right: ['签字笔', 'icon:pen', '+10', '签好了，手抖，像画了条龙'],
      wrong: ['毛笔', 'writingBrush', '-10', '墨还没磨好，孩子等不了'],
    },
    {
      hint: ['talkRun', '产房门口，穿哪件进去'],
      right: ['无菌服', 'icon:lab-coat', '+10', '穿上了，差点让我去主刀', { wear: 'doctor' }],
      wrong: ['西装', 'suit', '-10', '医生说，满月酒还没到', { wear: 'suit' }],
    },
    {
      hint: ['talkRun', '护士问先抱谁，我得翻翻急救箱'],
      right: ['抱大的', 'icon:woman', '-5', '先抱老婆，小的别生气'],
      wrong: ['抱小的', 'icon:baby', '-5', '先抱小的，老婆瞪我一眼'],
      third: ['都抱', 'icon:people-hugging', '+10', '大的小的，一手搂一个'],
      opening: 'merge',
      tip: '拖动急救箱到牌子上，两个都抱',
    },
  ],
  road: endlessWay(
    ['#bfe0dc', '#e9f4f3', '#a9d3cf'],
    [
      picture('door', { stands: [-335, -80], size: 110 }),
      picture('bench', { stands: [330, -226], scale: 0.6 }),
      picture('plant', { stands: [-335, -400], scale: 0.8 }),
      picture('door', { stands: [335, -620], size: 110 }),
      picture('waterDispenser', { stands: [-335, -711], scale: 0.6 }),
    ],
  ),
  before: {
    room1: picture(backdrop('livingRoom', 'night')),
    ma1: figure(expecting, { at: [-170, -500] }),
    ba1: figure(father('front'), { at: [120, -500] }),
  },
  won: {
    ward: picture(backdrop('hospital')),
    ma2: figure(holding, { at: [-210, -500] }),
    hai2: figure(baby('happy'), { at: [-205, -330], scale: 0.55 }),
    runner2: figure(father('front'), { at: [-20, -510], scale: 0.8, z: 5 }),
    hu2: figure(nurse, { at: [245, -490], scale: 0.92 }),
  },
  // She sleeps for a week, and the baby rings for the nurse. Whoever wanted to save her first has a baby that won't look at him.
  lost: {
    ward3: picture(backdrop('hospital', 'evening')),
    before_6_1: group({
      ma3: figure(sleeping, { at: [-160, -470], scale: 0.95 }),
      hai3: figure(baby('smug'), { at: [40, -460], scale: 0.9 }),
      ling: picture('icon:bellhop-bell', { at: [40, -480], size: 120 }),
    }),
    after_6_1: group(
      {
        ma4: figure(mother, { at: [-225, -490], scale: 0.95 }),
        deng: picture('door', { stands: [20, -222], scale: 0.85 }),
        // It is ajar.
        feng: window(
          GAP,
          { hei: picture(dark, { size: GAP }), hai4: figure(baby('angry'), { at: [-4, -184], scale: 0.6 }) },
          { at: [66, -44] },
        ),
        pai: words('先抱我，再开门', { letters: 34, color: '#ffffff', rim: '#4a3558' }, { at: [20, 172] }),
      },
      { hidden },
    ),
    hu3: figure(nurse, { at: [245, -490], scale: 0.92 }),
  },
});
