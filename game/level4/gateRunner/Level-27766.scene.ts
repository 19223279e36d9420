// A ghost runs after a young man all night, and he runs for his life. At dawn
// there is a ribbon across the road: he has won the marathon, and she is second.

import { line, path, rect } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, drawUi, outfit, person } from '../../../art/index.ts';
import { backdrop, component, cover, figure, group, picture, SHOWS_COUNT, words } from '../../../workshop/kit/index.ts';
import { spectators, speedGateScene } from './speedGate.scene.ts';

/**
 * Shorthand for the options below. A slot marked with it starts out of sight until the `looks` of
 * the level class or an act's `shows` names it, so a new slot without it would be worn from the
 * first second.
 */
const hidden = true;
/**
 * Shared by the slot `yifu2` and the picture offered at step 3, so that what he picks is what he
 * then wears.
 */
const SPORTS = { color: 'sky', sleeve: 'none' } as const;
/**
 * Also used twice, but the picture at step 3 sets `color: 'cream'` after the spread, and the later
 * key wins: the vest on offer is cream, the one worn is white.
 */
const VEST = { color: 'white', sleeve: 'none', neck: 'strap', loose: 1, ease: 12 } as const;
/**
 * Only the worn `kuzi2` takes these values. The picture at step 4 is a separate prop that repeats
 * `navy`, so a new colour has to be set in both places.
 */
const SHORTS = { color: 'navy', length: 0.3, flare: 5 } as const;
/**
 * Worn as `kuzi3`. As with the shorts, the picture on offer names its own `purple`.
 */
const WIDE = { color: 'purple', ease: 16, flare: 30 } as const;

/** Of towelling, round the forehead. */
const headband = drawing(
  () => path('M4 20 Q75 -8 146 20 L144 46 Q75 20 6 46 Z', '#e8344c') + line('8,33 75,8,0.5 142,33', '#ffffff', 5),
  () => ({ x: 0, y: 0, width: 150, height: 48 }),
);
/** What carries him. */
const RIDE = ['zixingche', 'motuo', 'huojian', 'huo'] as const;

/**
 * One wardrobe for both views, because the class applies the same `looks` to the small runner and
 * to the large figures. What is not hidden here is what he starts in: `kuzi1`, `yifu3` and
 * `xiezi3`. The digits are not pick numbers: at wall 3, pick 1 shows `yifu2` and pick 2 shows
 * `yifu1`. `qi` is the seated act played from wall 7 on. The standing acts `rest`, `at_win2` and
 * `at_lose2` hide `RIDE`, or he would stand at the finish with a vehicle still at his feet.
 */
const man = (view: 'side' | 'front') =>
  person('man', {
    view,
    hair: 'messy',
    wears: 'nothing',
    shoes: 'none',
    mood: 'scared',
    slots: {
      kuzi1: { wear: 'trousers', color: 'orange', print: 'stars', ease: 5 },
      kuzi2: { wear: 'trousers', ...SHORTS, hidden },
      kuzi3: { wear: 'trousers', ...WIDE, hidden },
      yifu3: { wear: 'top', color: 'orange', print: 'stars', sleeve: 'long' },
      yifu2: { wear: 'top', ...SPORTS, hidden },
      yifu1: { wear: 'top', ...VEST, hidden },
      xiezi3: { shoes: 'slippers', color: 'orange' },
      xiezi1: { shoes: 'heels', color: 'red', hidden },
      xiezi2: { shoes: 'sneakers', color: 'red', hidden },
      toudai: { icon: headband, at: 'face', size: 150, dy: -58, z: 98, hidden },
      yanzhao: { look: 'eyeMask', hidden },
      tongku: { icon: 'bubble-tea', at: 'handRight', size: 100, hidden },
      zixingche: { icon: 'bicycle', at: 'feet', size: 330, dy: -30, z: 90, flip: true, hidden },
      motuo: { icon: 'motor-scooter', at: 'feet', size: 330, dy: -30, z: 90, flip: true, hidden },
      bianpao: { icon: 'firecracker', at: 'behind', size: 170, hidden },
      qiyou: { icon: 'fuel-pump', at: 'behind', size: 170, hidden },
      huojian: { icon: 'rocket', at: 'behind', size: 260, turn: 45, hidden },
      huo: { icon: 'draw:fire', at: 'behind', size: 190, dy: 120, hidden },
    },
    acts: {
      animation: { motion: 'run', mood: 'scared' },
      qi: { pose: 'sit', motion: 'drive', mood: 'scared' },
      rest: { motion: 'wipe', mood: 'shocked', hides: RIDE },
      at_win2: { motion: 'still', mood: 'joy', hides: RIDE },
      at_lose2: { motion: 'still', mood: 'shy', hides: RIDE },
    },
  });
/**
 * `small` runs in the lane as `mainSk`. `large` serves the view, the opening, the panel and the
 * finish, so a slot added to `man` is there for each of them.
 */
const [small, large] = [man('side'), man('front')];
/**
 * The pursuer in the lane, seen from the side like `small`. She starts at x -85 and he at x 40,
 * which leaves 125 units between them.
 */
const ghost = person('ghost', {
  view: 'side',
  hair: 'long',
  acts: { animation: { motion: 'haunt', mood: 'happy' } },
});
/**
 * The same ghost for the large pictures, where she speaks or poses. Her medal stays hidden until
 * `at_win3` shows it, which goes with the line `win3`, where she says that she came second.
 */
const runnerUp = person('ghost', {
  hair: 'long',
  slots: { hao: { icon: '2nd-place-medal', at: 'chest', size: 90, hidden } },
  acts: {
    animation: { motion: 'float', mood: 'happy' },
    at_win3: { motion: 'float', mood: 'cry', shows: ['hao'] },
    at_lose: { motion: 'give', mood: 'joy' },
  },
});
/** Beside the road of a marathon. */
const helper = person('woman', {
  color: 'yellow',
  mood: 'joy',
  slots: { burger: { icon: 'hamburger', at: 'handRight', size: 110 } },
  acts: { animation: { motion: 'holdUp', mood: 'joy' } },
});
/**
 * The second function gives the bounds and has to agree with the first: both say 900 by 66. The
 * drawing is placed twice, at y 30 and y -210, so the two lanes lie 240 apart.
 */
const lane = drawing(
  () => rect(0, 0, 900, 66, '#5b6590', 12),
  () => ({ x: 0, y: 0, width: 900, height: 66 }),
);
/**
 * Hung on the rocket `moveTool`, the one thing here that is dragged by itself, to make it stand
 * out.
 */
const beats = component('NodeAnimation', { motion: 'beat' });

/**
 * In `steps`, `right` and `wrong` name the two sides and not the verdict: `right` is pick 1,
 * reached by swiping up, and `wrong` is pick 2, reached by swiping down. The class's `answer`
 * decides which one is good. At step 2 it holds 2, so the water under `wrong` is the good choice,
 * and the tip says to swipe down. Step 8 has a third pick, the `tool`. Line keys are step and
 * pick, so `8_3` is said for the rocket. Reordering steps means changing `answer`, `looks`, the
 * lines and the tips together.
 */
export default speedGateScene({
  id: 27766,
  name: '夜路别回头',
  title: '别让女鬼追上',
  levelType: '搞笑',
  view: {
    at: [0, -110],
    width: 720,
    of: {
      village0: picture(backdrop('village', 'night')),
      gui0: figure(runnerUp, { at: [170, -420], scale: 0.95 }),
      nan0: figure(large, { at: [-110, -470], starts: 'animation' }),
    },
  },
  calls: '他',
  bubbles: {
    talkGui: { at: [205, -50], who: 'gui1', tail: 'right', voice: 'woman' },
    talkNan: { at: [-180, 40], who: 'nan1' },
    talkGui3: { at: [-290, 305], who: 'gui', voice: 'woman' },
    talkRun: { at: [150, -240], who: 'mainSk2', tail: 'right' },
    talkRen: { at: [-10, 30], who: 'ren', mood: 'happy' },
    talkEnd: { at: [-200, -10], who: 'nan2' },
    talkGui2: { at: [215, 10], who: 'gui2', tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['talkGui', '小哥哥，等等我呀'],
    start1: ['talkNan', '救命，我跑不动了'],
    start2: ['talkRun', '上下滑我，挑能跑快的'],
    '1_1': ['talkRun', '看清了，路边怎么有人鼓掌'],
    '1_2': ['talkRun', '天怎么更黑了'],
    '2_1': ['talkRun', '珍珠卡住了，跑一步响一声'],
    '2_2': ['talkRun', '谁大半夜摆一桌水，真好心'],
    '3_1': ['talkRun', '这背心一穿，像去参加比赛的'],
    '3_2': ['talkRun', '我爸的，兜风，像个塑料袋'],
    '4_1': ['talkRun', '腿说，它早该出来了'],
    '4_2': ['talkRun', '左腿踩右腿，右腿踩左腿'],
    '5_1': ['talkRun', '她说，小哥哥这双借我穿穿'],
    '5_2': ['talkRun', '有弹性，诡都得喘口气'],
    '6_1': ['talkRun', '递汉堡的还冲我喊加油'],
    '6_2': ['talkRun', '太干了，噎得我直翻白眼'],
    '7_1': ['talkRun', '链子掉了，她还帮我装'],
    '7_2': ['talkRun', '突突突，油满着呢，火箭还没点'],
    '8_1': ['talkRun', '噼里啪啦，她说真热闹'],
    '8_2': ['talkRun', '路边喊的加油，不是这个油'],
    '8_3': ['talkRun', '让开让开，我看不见自己的腿了'],
    win: ['talkRen', '恭喜，马拉松第一名'],
    win2: ['talkEnd', '啥马拉松，天亮了，我得救了'],
    win3: ['talkGui2', '就差一步，我才第二'],
    lose: ['talkGui3', '追上了，小哥哥你拖鞋掉了'],
    lose2: ['talkRun', '就为了这个，你追了八里地'],
  },
  vain: { moveTool: ['talkRun', '好东西，就是没火点'] },
  steps: [
    { right: ['运动发带', headband], wrong: ['眼罩', 'eyeMask'], tip: '上滑他，选“运动发带”' },
    { right: ['奶茶', 'icon:bubble-tea'], wrong: ['矿泉水', 'waterBottle'], tip: '下滑他，选“矿泉水”' },
    {
      right: ['运动背心', outfit('top', SPORTS)],
      wrong: ['老头背心', outfit('top', { ...VEST, color: 'cream' })],
      tip: '上滑他，选“运动背心”',
    },
    {
      right: ['运动短裤', drawProp('shorts', { color: 'navy' })],
      wrong: ['肥长裤', drawProp('flares', { color: 'purple' })],
      tip: '上滑他，选“运动短裤”',
    },
    {
      right: ['高跟鞋', 'icon:high-heeled-shoe'],
      wrong: ['跑鞋', byItself({ shoes: 'sneakers', color: 'red' })],
      tip: '下滑他，选“跑鞋”',
    },
    { right: ['汉堡', 'icon:hamburger'], wrong: ['噎人饼干', 'icon:cookie'], tip: '上滑他，选“汉堡”' },
    { right: ['自行车', 'icon:bicycle'], wrong: ['摩托车', 'icon:motor-scooter'], tip: '下滑他，选“摩托车”' },
    {
      right: ['鞭炮', 'icon:firecracker'],
      wrong: ['汽油', 'icon:fuel-pump'],
      tool: ['火箭', 'icon:rocket'],
      tip: '拖动右边的火箭到鞭炮，再|上滑他',
    },
  ],
  opening: {
    road: picture(backdrop('village', 'night')),
    gui1: figure(runnerUp, { at: [210, -480], scale: 0.9 }),
    nan1: figure(large, { at: [-170, -520], starts: 'animation' }),
  },
  ground: {
    meadow: picture(backdrop('meadow', 'night')),
    lane1: picture(lane, { at: [0, 30] }),
    lane2: picture(lane, { at: [0, -210] }),
  },
  scenery: [
    picture('tree', { stands: [-259, 190], scale: 0.5 }),
    picture('icon:house', { stands: [40, 100], size: 150 }),
    picture('fence', { stands: [260, 118], scale: 0.5 }),
    figure(helper, { at: [-130, 85], scale: 0.3 }),
    ...spectators(220),
    group(
      {
        table: picture('table', { stands: [0, 0], size: 150 }),
        ...Object.fromEntries(
          [-45, -15, 15, 45].map((x, i) => [`water${i}`, picture('waterBottle', { stands: [x, 66], size: 42 })]),
        ),
      },
      { at: [600, 85] },
    ),
    picture('tree', { stands: [470, 175], scale: 0.6 }),
    picture('streetLamp', { stands: [725, 192], scale: 0.45 }),
    picture('stone', { stands: [-120, -76], scale: 0.4 }),
    picture('grass', { stands: [330, -94], scale: 0.5 }),
    picture('bamboo', { stands: [470, -9], scale: 0.4 }),
  ],
  runner: {
    gui: figure(ghost, { at: [-85, 0], scale: 0.42 }),
    after_lose: picture(drawProp('slippers', { color: 'orange' }), { at: [110, 25], size: 70, hidden }),
    mainSk: figure(small, { at: [40, 0], scale: 0.45 }),
  },
  touched: { moveTool: picture('icon:rocket', { at: [300, -255], size: 100, has: [beats] }) },
  beside: {
    dark: cover({ opacity: 40, through: true }),
    cao: picture('grass', { at: [302, -285], size: 130 }),
    panel: picture(drawUi('panel', 730, 360), { at: [0, -490] }),
    scoreLabel: words('', { letters: 40 }, { at: [-140, -500], size: [420, 60], has: SHOWS_COUNT }),
    mainSk2: figure(large, { at: [215, -655], scale: 0.62, starts: 'animation' }),
  },
  won: {
    street: picture(backdrop('street')),
    hong: picture('banner', { at: [0, 235], size: 620 }),
    zi: words('马拉松终点', { letters: 56, color: '#ffe9a8' }, { at: [0, 270] }),
    ren: figure(
      person('clerk', { wears: 'casual', color: 'green', acts: { at_win: { motion: 'clap', mood: 'joy' } } }),
      {
        at: [0, -430],
        scale: 0.86,
      },
    ),
    nan2: figure(large, { at: [-215, -540], starts: 'rest' }),
    gui2: figure(runnerUp, { at: [215, -490], scale: 0.92 }),
  },
});
