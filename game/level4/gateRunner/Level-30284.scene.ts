// Her mirror is narrow, and says that it can't get her in. She runs from 666 to 54, and fits. It
// has been a mirror from the funfair all the time. A girl runs until she fits into her mirror.

import { group as moved } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, fullLength, group, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, runScene, slimming } from './run.scene.ts';

/**
 * Only the trousers change their colour, at the last of the five steps; the rest just follows the
 * build. The grey trousers, yellow top and red sneakers are repeated by hand in the narrow glass
 * below and have to match.
 */
const looks = slimming([666, 537, 334, 229, 54], (build, i) => ({
  ku: { wear: 'trousers', color: i < 4 ? 'grey' : 'denim', build },
  yi: { wear: 'top', color: 'yellow', ease: 5, build },
  xie: { shoes: 'sneakers', color: 'red', build },
}));
/**
 * The bob is set here since no look touches the hair. Her two won acts are the same as those of
 * the reflection, so that both dance and both get angry at the same line.
 */
const girl = (view: 'front' | 'back') =>
  person('woman', {
    view,
    hair: 'bob',
    wears: 'nothing',
    shoes: 'none',
    mood: 'happy',
    acts: {
      at_open: { motion: 'lookAround', mood: 'worried' },
      at_won: { motion: 'dance', mood: 'joy' },
      at_won_3: { motion: 'handsOnHips', mood: 'angry' },
      at_lost: { motion: 'think', mood: 'shy' },
    },
  });
/**
 * The looks do not reach her mirror image, so it brings its own yellow clothes. It is slim at
 * first and round from the third won line on, when the mirror owns up to being a funfair one.
 */
const reflection = (build: 'slim' | 'round') =>
  person('woman', {
    build,
    hair: 'bob',
    wears: 'casual',
    color: 'yellow',
    shoes: 'sneakers',
    mood: 'joy',
    acts: { at_won: { motion: 'dance', mood: 'joy' }, at_won_3: { motion: 'handsOnHips', mood: 'angry' } },
  });
/**
 * Shared by both reflections. The round one overrides the scale with 0.63 across and 0.42 down,
 * which squashes her where the slim one keeps her proportions at 0.49.
 */
const IN_THE_MIRROR = { at: [190, -408], scale: 0.49, opacity: 235 } as const;
/**
 * The same mirror hangs in all three scenes. Its 190 across is also that of the reflections and of
 * the narrow glass, so they have to be moved together.
 */
const mirror = picture('mirror', { stands: [190, -460], scale: 0.97 });

/** In a glass that is too narrow for her at any weight. */
const tooWide = drawing(
  () => {
    const { svg, box } = fullLength(
      person('woman', {
        build: 'round',
        hair: 'bob',
        wears: 'nothing',
        shoes: 'none',
        mood: 'shy',
        slots: {
          ku: { wear: 'trousers', color: 'grey', build: 'round' },
          yi: { wear: 'top', color: 'yellow', ease: 5, build: 'round' },
          xie: { shoes: 'sneakers', color: 'red', build: 'round' },
        },
      }),
    );
    // The box is in her own units and need not start at 0, so its corner is taken into account
    // below.
    const { x, y, width, height } = box();
    // Each direction has its own factor, so she becomes 270 by 320 whatever her proportions were.
    // The glass is 172 wide, which cuts off 49 on either side.
    const [across, down] = [270 / width, 320 / height];
    // The scale works first and the shift after it, so the shift is given in scaled units. Her
    // middle lands on 0 across, her top on -150 and her bottom on -150 + 320 = 170, the lower tip
    // of the ellipse.
    const place = `translate(${-(x + width / 2) * across} ${-150 - y * down}) scale(${across} ${down})`;
    // The clip is on the outer group, so the ellipse is not stretched along with her. The box
    // given below is exactly that ellipse.
    return `<clipPath id="narrowGlass"><ellipse rx="86" ry="170"/></clipPath><g clip-path="url(#narrowGlass)">${moved(place, svg())}</g>`;
  },
  () => ({ x: -86, y: -170, width: 172, height: 340 }),
);

/**
 * Three good catches of -5 and the right choices lead from 666 to 531, 258, 203, 149 and 34, which
 * is 20 below the goal. The last stage turns the second one round: halving beats a fixed number at
 * 516, but at 134 it leaves 67, still above 54, while -100 leaves 34. Below 200 taking off 100 is
 * the better one, so keep the count under that there.
 */
export default runScene({
  id: 30284,
  name: '体重六百六十六',
  title: '从666减到54，照进镜子里',
  loses: { at: 'score' },
  levelType: '搞笑',
  sounds: { bgm: { music: 'playful' } },
  voice: 'woman',
  bubbles: {
    talkNv: { at: [-150, 45], who: ['runner1', 'runner2'] },
    talkJing: { at: [190, 45], who: ['jing1', 'jing3', 'shou', 'pang'], tail: 'right', voice: 'ghost' },
  },
  lines: {
    open: ['talkNv', '魔镜魔镜，我人呢'],
    open_2: ['talkJing', '我就这么宽，您得自己想办法'],
    start: ['talkRun', '野菜哑铃都要，汉堡别理我'],
    missed: ['', '漏了一样，镜子往里缩了缩'],
    caught: ['', '就一口，镜子说它看见了'],
    nothing: ['talkRun', '站着发呆，可不掉秤'],
    won: ['talkNv', '进来了，整个人都进来了'],
    won_2: ['talkJing', '有句话，怕您砸我，没敢说'],
    won_3: ['talkJing', '我是游乐园退休的哈哈镜'],
    lost: ['talkJing', '不怪您，怪我妈把我生窄了'],
  },
  runner: girl('back'),
  looks,
  counts: 'icon:balance-scale',
  from: 666,
  goal: 54,
  reach: 90,
  unit: -5,
  good: { 野菜: 'icon:herb', 哑铃: 'dumbbell' },
  bad: { 汉堡: 'icon:hamburger', 薯条: 'icon:french-fries' },
  calls: '女孩',
  stages: [
    {
      falls: [3, 3],
      hint: '哪个费腿选哪个',
      right: ['跟奶奶买菜', 'icon:old-woman', -120, '跑了六个市场，省了八毛'],
      wrong: ['跟爷爷钓鱼', 'icon:fishing-pole', 40, '坐了一天，鱼没来，饭来了三顿'],
    },
    {
      falls: [3, 2],
      hint: '哪个减得多，考考你',
      right: ['/2', '', '/2', '一半没了，裤子在后面追我'],
      wrong: ['-99', '', -99, '九十九，听着多，就是听着'],
    },
    {
      falls: [3, 2],
      right: ['给大象搓澡', 'icon:elephant', -40, '搓完它瘦了，我也瘦了'],
      wrong: ['给厨师试菜', 'icon:cook', 50, '他问咸不咸，我说再来一盘'],
    },
    {
      falls: [3, 3],
      right: ['追垃圾车', 'icon:articulated-lorry', -39, '追上了，垃圾忘在家里'],
      wrong: ['等电梯', 'icon:elevator', 30, '等着等着，点了个外卖'],
    },
    {
      falls: [3, 3],
      hint: '最后一回，除法不一定赢',
      right: ['-100', '', -100, '轻了一百，镜子吸了口凉气'],
      wrong: ['/2', '', '/2', '除早了，还露着一只胳膊'],
    },
  ],
  road: endlessWay(
    ['#cfe8c2', '#d17f5f', '#ffffff'],
    [
      picture('tree', { stands: [-372, 0], scale: 0.6 }),
      picture('mirror', { stands: [330, -260], scale: 0.5 }),
      picture('bench', { stands: [-340, -386], scale: 0.6 }),
      picture('tree', { stands: [372, -640], scale: 0.5 }),
      picture('tree', { stands: [-372, -743], scale: 0.6 }),
    ],
  ),
  before: { jia1: picture(backdrop('bedroom')), jing1: mirror, runner1: figure(girl('front'), { at: [-140, -480] }) },
  won: {
    jia2: picture(backdrop('bedroom')),
    jing2: mirror,
    before_won_3: group({ shou: figure(reflection('slim'), IN_THE_MIRROR) }),
    after_won_3: group(
      { pang: figure(reflection('round'), { ...IN_THE_MIRROR, scale: [0.63, 0.42] }) },
      { hidden: true },
    ),
    runner2: figure(girl('front'), { at: [-140, -480] }),
  },
  lost: {
    jia3: picture(backdrop('bedroom', 'evening')),
    jing3: mirror,
    li3: picture(tooWide, { at: [190, -250] }),
    runner3: figure(girl('front'), { at: [-140, -480] }),
  },
});
