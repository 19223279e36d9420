// Two couples are locked out on a landing, and the lamp only burns while
// somebody moves. So they dance. The locksmith tries the handle first.

import { moving, person } from '../../../art/index.ts';
import { backdrop, cover, figure, picture } from '../../../workshop/kit/index.ts';
import { wordGridScene } from './wordGrid.scene.ts';

/**
 * Shorthand flag for what starts out of sight: the light beam, the locksmith and the darkness
 * after losing.
 */
const hidden = true;
/**
 * The one height at which the four dancers and the locksmith stand.
 */
const FLOOR = -150;
/**
 * The step ids, from which the acts of the dancers and the lamp are built. They have to match the
 * ids in steps below.
 */
const STEPS = [1, 2, 3, 4, 5, 6, 7];
/**
 * One motion for each step, found by position: step 3 has index 2, so at_3_2 is 'hop'. A longer
 * STEPS needs a longer list here, because the lookup takes for granted that an entry exists.
 */
const DANCES = ['float', 'nod', 'hop', 'walk', 'dance', 'clap', 'shake'] as const;
/** Still while somebody asks, and dancing with the right word. */
const dancer = Object.fromEntries(
  STEPS.flatMap((step, i) => [
    [`at_${step}`, { motion: 'still', mood: 'worried' }],
    [`at_${step}_2`, { motion: DANCES[i]!, mood: 'joy' }],
  ]),
) as Record<'at_1', { readonly motion: 'still'; readonly mood: 'worried' }>;
/**
 * The beam is hidden by default, so an act without this shows leaves the lamp dark. That is how
 * at_lose puts it out.
 */
const BURNS = { motion: 'still', shows: ['guang'] } as const;
/**
 * For a wrong word: the beam is there but flickers, as the line about the flashing lamp says.
 */
const BLINKS = { motion: 'blink', shows: ['guang'] } as const;
/** It burns while they dance, and goes out with the next question. */
const light = moving(
  { guang: { what: 'lightBeam', hidden } },
  {
    animation: 'still',
    ...(Object.fromEntries(STEPS.map(step => [`at_${step}_2`, BURNS])) as Record<'at_1_2', typeof BURNS>),
    at_wrong: BLINKS,
    at_wrong_2: BLINKS,
    at_wrong_3: BLINKS,
    at_last: BURNS,
    at_lose: 'still',
  },
);
/**
 * How the four of them take the ending, whatever their age. The old couple replace at_lose with
 * their own.
 */
const end = {
  at_win2: { motion: 'still', mood: 'shocked' },
  at_win3: { motion: 'dance', mood: 'joy' },
  at_lose: { motion: 'scared', mood: 'scared' },
} as const;
/** How a wrong step is taken. */
const wrongly = <const A>(act: A) => ({ at_wrong: act, at_wrong_2: act, at_wrong_3: act });
/**
 * The young couple stand shocked at a wrong step, and are scared when the light goes out.
 */
const young = { ...dancer, ...end, ...wrongly({ motion: 'still', mood: 'shocked' }) } as const;
/**
 * Used by the old couple for each wrong step and for losing.
 */
const LAUGHS = { motion: 'laugh', mood: 'joy' } as const;
/**
 * at_lose has to come after the spread of end, which brings a scared one: the later key wins, so
 * the old couple laugh in the dark.
 */
const old = { ...dancer, ...end, ...wrongly(LAUGHS), at_lose: LAUGHS } as const;

/**
 * The old couple ask in turn, talk3 for odd steps and talk4 for even ones, and the right word
 * brings an answer in says along with the dance. The seven words have 21 characters and the grid
 * has 7 by 5, or 35, cells, so 14 are left even with all the words in it at once. The three wrong
 * lines go with the three at_wrong acts, so a fourth would need an act for dancers and lamp. A
 * cover of 70 dims the landing from the start, and losing adds one of 150.
 */
export default wordGridScene({
  id: 29441,
  name: '拼对就跳舞',
  title: '拼出七种舞，别让灯灭了',
  levelType: '搞笑',
  view: { at: [0, 60], width: 720 },
  bubbles: {
    talk1: { at: [-270, 170], who: 'a' },
    talk2: { at: [-130, 165], who: 'b' },
    talk3: { at: [255, 170], who: 'd', tail: 'right', voice: 'man', mood: 'happy' },
    talk5: { at: [0, 165], who: 'after_win' },
    talk4: { at: [130, 165], who: 'c', tail: 'right' },
  },
  lines: {
    start: ['talk1', '门锁了，开锁的还有半小时'],
    start2: ['talk2', '这灯不动就灭，我怕黑'],
    start3: ['talk3', '那就跳，我报一个你跳一个'],
    wrong: ['talk3', '跳错了，灯闪了一下'],
    wrong_2: ['talk4', '这个我腰不行，下一个'],
    wrong_3: ['talk3', '别乱扭，灯会晕'],
    last: ['talk3', '我报完了，灯都看晕了'],
    lose: ['talk2', '灯灭了，谁踩我脚'],
    lose2: ['talk4', '跺一下，重来'],
    win: ['talk1', '开锁的来了，师傅快'],
    win2: ['talk5', '门没锁啊，你们推了吗'],
    win3: ['talk4', '那再跳一首，正热乎'],
  },
  grid: { columns: 7, rows: 5, between: '左右前后手脚头肩东西南北' },
  steps: [
    { id: 1, word: '华尔兹', asks: ['talk3', '一圈一圈地转，别踩脚的那个'], says: ['talk2', '一二三，你踩我三下了'] },
    { id: 2, word: '机械舞', asks: ['talk4', '一卡一卡的，像没上油'], says: ['talk1', '我不用学，早上起床就这样'] },
    { id: 3, word: '天鹅湖', asks: ['talk3', '踮起脚，假装是只鹅'], says: ['talk2', '你像鹅，我像湖'] },
    { id: 4, word: '太空步', asks: ['talk4', '往前走，人却往后退'], says: ['talk1', '我下楼了，我怎么下楼了'] },
    { id: 5, word: '扭秧歌', asks: ['talk3', '腰上系绸子，三步一回头'], says: ['talk4', '这个我会，让开'] },
    { id: 6, word: '广播体操', asks: ['talk4', '上学天天跳，全国都会'], says: ['talk1', '第八节，整理运动，不想整理'] },
    { id: 7, word: '抖腿', asks: ['talk3', '实在没劲了，不挪窝也能跳的'], says: ['talk2', '灯没灭，他抖得真稳'] },
  ],
  game: {
    landing: picture(backdrop('hallway', 'evening')),
    an: cover({ opacity: 70 }),
    deng1: figure(light, { at: [0, -211], scale: 1.61, opacity: 60 }),
    deng: picture('ceilingLamp', { at: [0, 385], size: 150 }),
    after_win: figure(
      person('worker', {
        slots: { box: { icon: 'toolbox', at: 'handLeft', size: 90 } },
        acts: { at_win2: { motion: 'handsOnHips', mood: 'bored' } },
      }),
      { at: [0, FLOOR], scale: 0.66, hidden },
    ),
    a: figure(person('man', { color: 'red', acts: young }), { at: [-270, FLOOR], scale: 0.66 }),
    b: figure(person('woman', { color: 'pink', acts: young }), { at: [-130, FLOOR], scale: 0.66 }),
    c: figure(person('oldWoman', { color: 'teal', acts: old }), { at: [130, FLOOR], scale: 0.66 }),
    d: figure(person('oldMan', { color: 'orange', acts: { ...old, at_last: { motion: 'dance', mood: 'joy' } } }), {
      at: [255, FLOOR],
      scale: 0.66,
    }),
    after_lose: cover({ opacity: 150, hidden }),
  },
});
