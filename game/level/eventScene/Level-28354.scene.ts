// A boy has pulled the lowest tin out of a tower as high as the ceiling.
// It leans to one side, and whatever holds it there sends it to the other.

import { person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, shadowless } from '../../../workshop/kit/index.ts';
import { carried, eventScene, onShelf } from './eventScene.scene.ts';

/**
 * A shared constant lets the layout below write the shorthand `hidden` for nodes that start out of
 * view.
 */
const hidden = true;

/**
 * Six rows of three give the indices 0 to 17, and without `tin1` seventeen pictures remain. The
 * level class keeps its own `TINS = 18` and hides `tin17` and then `tin16` when things slip, so a
 * change here needs the same change there.
 */
const ROWS = 6;
/** The lowest row lacks its middle tin. */
const tins = Object.fromEntries(
  Array.from({ length: ROWS * 3 }, (_, i) => {
    // Rows count upwards from the floor and columns from left to right. For example, `tin16` gives
    // row 5 and column 1, so it stands at [0, 505], and `tin17` beside it at [74, 505]. Row 0
    // stands at y = 0, which puts the origin of the `tower` group, whose angle the level tweens,
    // at the foot of the pile. Only that row keeps its shadow.
    const [row, column] = [Math.floor(i / 3), i % 3];
    return [
      `tin${i}`,
      picture(row ? shadowless('can') : 'can', { stands: [(column - 1) * 74, row * 101], size: 66 }),
    ] as const;
  }).filter(([name]) => name !== 'tin1'),
);

/**
 * The part after `at_` is either the name of a line, as in `start` and `lift_tin`, or the id of a
 * step. So he is glad at 8, when the guard fills the gap, and cries at 10, when the tin goes back
 * in.
 */
const boy = person('boy', {
  mood: 'scared',
  acts: {
    at_start: { motion: 'scared', mood: 'scared' },
    at_lift_tin: { motion: 'no', mood: 'worried' },
    at_8: { motion: 'idle', mood: 'joy' },
    at_10: { motion: 'cry', mood: 'cry' },
  },
});
/**
 * He is startled at both endings in which the tower comes down: 9 for a third thing on the wrong
 * side, 10 for the tin.
 */
const guard = person('policeman', {
  mood: 'worried',
  acts: { at_9: { motion: 'scared', mood: 'shocked' }, at_10: { motion: 'scared', mood: 'shocked' } },
});
/**
 * The same policeman once more, crouching and at a smaller scale, so that he fits the gap in the
 * lowest row. He belongs to `after_8` and starts hidden; his last act goes with the line about his
 * itching nose.
 */
const holder = person('policeman', {
  pose: 'crouch',
  mood: 'shocked',
  acts: { at_win2: { motion: 'still', mood: 'shocked' } },
});
/**
 * His clapping is his plain `animation`, tied to no step, since he stands in the `after_win`
 * group, which starts hidden.
 */
const manager = person('boss', { mood: 'joy', acts: { animation: { motion: 'clap', mood: 'joy' } } });
const visitor = (color: 'pink' | 'teal') =>
  person('woman', {
    color,
    view: 'back',
    slots: { camera: { icon: 'camera', at: 'handRight', size: 90 } },
    acts: { animation: 'wave' },
  });

/**
 * Steps 1 to 7 are the props, and each id also names its `held` picture. Those have no position,
 * because `#hold` sets it from their height: if `held1` is 130 high, its middle goes to -440 + 65
 * = -375, and the next thing on that side starts at -440 + 109.2 = -330.8. Changing a size
 * therefore moves whatever is piled above it. `before_8` starts hidden and is shown as the seventh
 * prop is placed. Traps 9 and 10 are the two collapses.
 */
export default eventScene({
  id: 28354,
  name: '罐头塔要倒了',
  title: '别让罐头塔倒下来',
  loses: { at: 1, back: 'mistake' },
  levelType: '动脑',
  view: { at: [0, -130], width: 740 },
  sounds: { tin: { sound: 'drop' }, crash: { sound: 'crash' } },
  teller: 'man',
  messageAt: [0, 350],
  bubbles: {},
  lines: {
    start: ['', '别喘气，别塞回去，要倒了'],
    start2: ['', '谁拿点东西来，把它顶住'],
    slips: ['', '顶反了，掉了一罐'],
    lift_tin: ['', '别塞，一塞全下来了'],
    not_8: ['', '我先看着，你把两边顶结实了'],
    wish_8: ['', '底下就缺一罐，可罐子站不住了'],
    aside: ['', '叫我靠边站？我从不靠边'],
    small: ['', '就这一罐，哪顶得住一座塔'],
    win: ['', '这叫艺术，十块钱一位'],
    win2: ['', '经理，我鼻子有点痒'],
  },
  vain: {
    boy: [
      ['', '我就想要最下面这一罐'],
      ['', '它们为啥不把好吃的放上面'],
    ],
    guard: [
      ['', '我别的不会，就会站岗'],
      ['', '站了八年，风都没吹动过我'],
    ],
    left: { guard: 'aside', tin: 'small' },
    right: { guard: 'aside', tin: 'small' },
    brought: ['', '放那儿没用，得顶在塔边上'],
  },
  steps: [
    { id: 1, tips: '拖动法棍到塔歪的那一边', says: ['', '硬得跟钢筋一样，难怪卖不掉'] },
    { id: 2, tips: '拖动西瓜到塔歪的那一边', says: ['', '保熟，也保这塔不倒'] },
    { id: 3, tips: '拖动拖把到塔歪的那一边', says: ['', '先这样，谁都别拖地'] },
    { id: 4, tips: '拖动小熊到塔歪的那一边', says: ['', '它看着软，其实很能扛'] },
    { id: 5, tips: '拖动地毯到塔歪的那一边', says: ['', '又往那边去了，它是不是故意的'] },
    { id: 6, tips: '拖动梯子到塔歪的那一边', says: ['', '吱呀一声，我心也吱呀一声'] },
    { id: 7, tips: '拖动披萨到塔歪的那一边', says: ['', '别闻了，顶住再吃'] },
    { id: 8, tips: '拖动保安到塔底的空位', says: ['', '站住了，谁都别动，尤其是你'] },
    {
      id: 9,
      trap: true,
      errorTips: '您已游戏失败，不能顶在塔的另一边',
      says: ['', '三罐都掉了，剩下的也跟来了'],
    },
    {
      id: 10,
      trap: true,
      errorTips: '您已游戏失败，不能拖动罐头到塔底的空位',
      says: ['', '我放回去了，放回去也不行呀'],
    },
  ],
  game: {
    shop: picture(backdrop('shop')),
    left: area([150, 650], { at: [-180, -85] }),
    right: area([150, 650], { at: [180, -85] }),
    tower: group(tins, { at: [0, -400] }),
    before_8: group({ question: picture('question', { at: [0, -355], size: 66 }) }, { hidden }),
    gap: area([100, 110], { at: [0, -355] }),
    held1: picture(shadowless('icon:baguette-bread'), { size: 130, hidden }),
    held2: picture(shadowless('icon:watermelon'), { size: 110, hidden }),
    held3: picture(shadowless('mop'), { size: 140, hidden }),
    held4: picture(shadowless('icon:teddy-bear'), { size: 120, hidden }),
    held5: picture(shadowless('carpet'), { size: 150, hidden }),
    held6: picture(shadowless('ladder'), { size: 90, hidden }),
    held7: picture(shadowless('icon:pizza'), { size: 110, hidden }),
    fallen1: picture('can', { at: [-120, -415], size: 54, angle: 90, hidden }),
    fallen2: picture('can', { at: [110, -420], size: 54, angle: 80, hidden }),
    boy: figure(boy, { at: [-305, -450], scale: 0.72 }),
    tin: carried('can', { at: [-300, -330], size: 70 }),
    guard: figure(guard, { at: [300, -450], scale: 0.66 }, { move: area([0, 0]) }),
    after_8: figure(holder, { at: [0, -425], scale: 0.46, hidden }),
    before_win: group({
      list: onShelf({
        bread: ['icon:baguette-bread', '法棍'],
        melon: ['icon:watermelon', '西瓜'],
        mop: ['mop', '拖把'],
        bear: ['icon:teddy-bear', '小熊'],
        carpet: ['carpet', '地毯'],
        ladder: ['ladder', '梯子'],
        pizza: ['icon:pizza', '披萨'],
      }),
    }),
    after_win: group(
      {
        boss: figure(manager, { at: [295, -450], scale: 0.66 }),
        one: figure(visitor('pink'), { at: [-150, -640], scale: 0.5 }),
        other: figure(visitor('teal'), { at: [130, -640], scale: 0.5 }),
      },
      { hidden },
    ),
  },
});
