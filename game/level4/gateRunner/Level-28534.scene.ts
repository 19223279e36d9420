// She wants to come out of the drill a beauty, and does. Somebody wants her to sit with him and asks
// whether she is new. She has stood in front of him for two weeks; he knows the back of her head.

import { group as mirrored, path } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, type Look, runScene } from './run.scene.ts';

/**
 * Two closed outlines, the pale one painted after the brown one and therefore on top of it. The
 * outer runs from 14 to 80 across and from 4 to 174 down, the inner from 24 to 70 and from 14 to
 * 164, which leaves a brown rim about ten units wide. Swapping the two would hide the pale part.
 */
const insole =
  path(
    'M14 44 Q14 4 44 4 Q80 4 78 52 Q76 84 70 104 Q74 132 68 152 Q60 174 44 174 Q26 174 22 150 Q20 124 26 100 Q14 74 14 44 Z',
    '#8a5a3a',
  ) +
  path(
    'M24 46 Q24 14 45 14 Q70 14 68 52 Q66 84 60 104 Q63 130 58 148 Q54 164 44 164 Q34 164 32 148 Q30 124 36 100 Q24 72 24 46 Z',
    '#d9b98c',
  );
/**
 * The second insole is the first one mirrored: x becomes 180 - x, so 14 to 80 turns into 100 to
 * 166 and a gap of 20 stays between the two. The box from 10 to 170 is centred on the same axis at
 * 90, with a margin of 4 at each side. Moving the axis means moving the box.
 */
const insoles = drawing(
  () => insole + mirrored('translate(180 0) scale(-1 1)', insole),
  () => ({ x: 10, y: 0, width: 160, height: 178 }),
);
/**
 * Hair is 'none' because each hairstyle comes from the looks through the slot fa; a style given
 * here would be a second one. The uniform stays, since no look touches it. She runs seen from the
 * back and stands in the other scenes seen from the front.
 */
const girl = (view: 'front' | 'back') =>
  person('woman', {
    view,
    hair: 'none',
    wears: 'soldier',
    mood: 'happy',
    acts: {
      at_won: { motion: 'idle', mood: 'shy' },
      at_won_2: { motion: 'idle', mood: 'smug' },
      at_lost: { motion: 'fallAsleep', mood: 'dizzy' },
    },
  });
/** Her looks after the sun, the quilts and the whistle. */
const looks: readonly Look[] = [
  {
    has: {
      fa: { hair: 'tangled', color: 'brown' },
      bao: { icon: 'draw:snackBag', at: 'handRight', size: 130 },
      zhen: { icon: 'draw:pillow', at: 'handLeft', size: 150 },
    },
  },
  { at: 55, has: { bao: 'none', mao: { look: 'soldierHat' } } },
  { at: 161, has: { zhen: 'none', shui: { icon: 'draw:thermos', at: 'handRight', size: 110 } } },
  { at: 269, has: { fa: { hair: 'ponytail', color: 'brown' }, shui: 'none' } },
  { at: 438, has: { fa: { hair: 'twinTails', color: 'black' }, jiang: { look: 'sash', color: 'red' } } },
  {
    at: 666,
    has: {
      fa: { hair: 'wavy', color: 'black' },
      mao: { look: 'wreathHat' },
      guang: { icon: 'draw:sparkles', at: 'behind', size: 420 },
    },
  },
];
/**
 * His faces answer her: he is shocked during won_2, when she says she has stood in front of him
 * for two weeks, and shy during won_3, when he asks her to turn round.
 */
const boy = person('man', {
  wears: 'soldier',
  mood: 'happy',
  acts: { at_won_2: { motion: 'idle', mood: 'shocked' }, at_won_3: { motion: 'think', mood: 'shy' } },
});
/**
 * He stands silent before the run and shouts only when it is lost. There he takes the same spot,
 * [170, -480], that the boy has in the won scene, which is why one bubble, talkNan, can serve them
 * both.
 */
const sergeant = person('soldier', { mood: 'angry', acts: { at_lost: { motion: 'shout', mood: 'angry' } } });

/**
 * The goal is the sum of a run without a mistake: 4 + 6 + 8 + 9 + 9 = 36 good things at one point
 * each, and signs of 50 + 100 + 100 + 160 + 220 = 630, together 666. Both open signs of the last
 * wall give only 100, so the march behind the sad song is needed. The looks start one point above
 * the sum after each wall, 54, 160, 268 and 437, so she changes with the next thing she catches.
 * New values for signs or falls need new thresholds.
 */
export default runScene({
  id: 28534,
  name: '军训蜕变记',
  title: '军训666分蜕变成美女',
  loses: { at: 'score' },
  levelType: '搞笑',
  voice: 'woman',
  bubbles: {
    talkNv: { at: [-140, 35], who: ['runner1', 'runner2'] },
    talkNan: { at: [170, 35], who: ['jiao3', 'nan'], tail: 'right' },
  },
  lines: {
    open: ['talkNv', '军训开始了，我要靠军训蜕变成美女！', 3],
    missed: ['', '漏了一个，教官的眼睛是尺子'],
    missed_2: ['', '又漏一个，被子都替你脸红'],
    caught: ['', '军训不许带这个，扣一分'],
    nothing: ['talkRun', '报告，我左右不分'],
    won: ['talkNan', '嗨，你是新来的学生吗，留个微信吧', 2],
    won_2: ['talkNv', '我站你前面两个礼拜了'],
    won_3: ['talkNan', '你转过去，我认认后脑勺'],
    lost: ['talkNan', '你怎么回事，不要想着偷懒！', 3],
  },
  runner: girl('back'),
  counts: 'icon:military-medal',
  from: 0,
  goal: 666,
  unit: 1,
  looks,
  good: { 太阳: 'icon:sun-with-face', 豆腐块被子: 'quilt', 口哨: 'whistle' },
  bad: { 薯条: 'icon:french-fries', 汉堡: 'icon:hamburger', 游戏机: 'icon:video-game' },
  calls: '女孩',
  // Written by hand from good, bad and the right sign of each wall, so it has to change with them.
  // The last step names the sad song as the place to tap, because the level class puts clickWall
  // on that sign and then shows the march in its position.
  errorTipOf: () =>
    '您的操作已失误，正确操作为【① 接住全部的太阳、豆腐块被子、口哨，躲避全部的薯条、汉堡、游戏机②牌子选：防晒霜、水、花露水、卫生巾、军歌光盘※ 军歌光盘点击伤感情歌出现】',
  runsOn: true,
  stages: [
    {
      falls: [4, 5],
      hint: '太阳今天就盯着我一个人',
      right: ['防晒', 'icon:lotion-bottle', 50, '抹了三层，敬礼手滑'],
      wrong: ['身体乳', 'creamJar', 10, '太香了，蜜蜂跟着我踢正步'],
    },
    {
      falls: [6, 7],
      hint: '越喝越渴的，教官不让带',
      right: ['水', 'waterBottle', 100, '一口喝完，肚子里也在齐步走'],
      wrong: ['加糖奶茶', 'icon:bubble-tea', -5, '珍珠跟着我一二一'],
    },
    {
      falls: [8, 10],
      hint: '谁在我耳边嗡嗡唱歌',
      right: ['花露水', 'sprayBottle', 100, '蚊子绕着我走，还敬了个礼'],
      wrong: ['香水', 'perfume', 30, '蚊子说，这家有格调'],
    },
    {
      falls: [9, 12],
      hint: '脚底板要冒烟了',
      right: ['卫生巾', 'sanitaryPad', 160, '垫在鞋里，踩着云站军姿'],
      wrong: ['硬鞋垫', insoles, 30, '垫完，我跟地板一样硬'],
    },
    {
      falls: [9, 12],
      hint: '得提神，不许哭，不许蹦',
      right: ['伤感情歌', 'icon:broken-heart', 100, '全排哭着向右看齐'],
      wrong: ['DJ音乐', 'icon:mirror-ball', 100, '全排踢着正步蹦起来了'],
      third: ['军歌光盘', 'icon:optical-disk', 220, '一开口，树都站直了'],
      opening: 'tapRight',
      tip: '点击“伤感情歌”，|站到“军歌光盘”下面',
    },
  ],
  road: endlessWay(
    ['#9ccf8f', '#d9825f', '#ffffff'],
    [
      picture('tree', { stands: [-372, 0], scale: 0.6 }),
      picture('banner', { stands: [330, -184], scale: 0.3 }),
      picture('bench', { stands: [-340, -386], scale: 0.6 }),
      picture('tree', { stands: [372, -540], scale: 0.6 }),
      picture('loudspeaker', { stands: [-335, -745], scale: 0.7 }),
    ],
  ),
  before: {
    ground1: picture(backdrop('park')),
    runner1: figure(girl('front'), { at: [-130, -480] }),
    jiao: figure(sergeant, { at: [170, -480] }),
  },
  won: {
    ground2: picture(backdrop('park')),
    runner2: figure(girl('front'), { at: [-130, -480] }),
    nan: figure(boy, { at: [170, -480] }),
  },
  lost: {
    ground3: picture(backdrop('park', 'evening')),
    runner3: figure(girl('front'), { at: [-130, -480] }),
    jiao3: figure(sergeant, { at: [170, -480] }),
  },
});
