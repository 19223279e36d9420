// She wants to come out of the drill a beauty, and does. Somebody asks for her number and whether she is new. She has stood in front of
// him for two weeks; he knows the back of her head.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, runStoryScene } from './runStory.scene.ts';

const girl = (view: 'front' | 'back') =>
  person('woman', {
    view,
    hair: 'tangled',
    wears: 'soldier',
    mood: 'happy',
    slots: { mao: { look: 'soldierHat' } },
    acts: {
      at_won: { motion: 'idle', mood: 'shy' },
      at_won_2: { motion: 'idle', mood: 'smug' },
      at_lost: { motion: 'fallAsleep', mood: 'dizzy' },
    },
  });
const boy = person('man', {
  wears: 'soldier',
  mood: 'love',
  acts: { at_won_2: { motion: 'idle', mood: 'shocked' }, at_won_3: { motion: 'think', mood: 'shy' } },
});
const sergeant = person('soldier', { mood: 'angry', acts: { at_lost: { motion: 'shout', mood: 'angry' } } });

export default runStoryScene({
  id: 28534,
  name: '军训蜕变记',
  title: '军训666分蜕变成美女',
  loses: { at: 'score' },
  levelType: '搞笑',
  voice: 'woman',
  bubbles: {
    talkNv: { at: [-140, 35], voice: 'woman' },
    talkNan: { at: [170, 35], tail: 'right', voice: 'man' },
  },
  lines: {
    open: ['talkNv', '军训开始了，我要靠军训蜕变成美女！'],
    more: ['talkRun', '腰还没直，再站会儿'],
    nothing: ['talkRun', '报告，我左右不分'],
    won: ['talkNan', '嗨，你是新来的学生吗，留个微信吧'],
    won_2: ['talkNv', '我站你前面两个礼拜了'],
    won_3: ['talkNan', '你转过去，我认认后脑勺'],
    lost: ['talkNan', '你怎么回事，不要想着偷懒！'],
  },
  runner: girl('back'),
  counts: 'icon:military-medal',
  from: 0,
  goal: 666,
  unit: 5,
  good: { 太阳: 'icon:sun-with-face', 豆腐块被子: 'quilt', 口哨: 'whistle' },
  bad: { 薯条: 'icon:french-fries', 汉堡: 'icon:hamburger', 游戏机: 'icon:video-game' },
  stages: [
    {
      falls: [3, 2],
      right: ['防晒', 'icon:lotion-bottle', 90, '抹了三层，敬礼手滑'],
      wrong: ['身体乳', 'creamJar', -10, '太香了，蜜蜂跟着我踢正步'],
    },
    {
      falls: [3, 3],
      right: ['水', 'waterBottle', 110, '一口喝完，肚子里也在齐步走'],
      wrong: ['加糖奶茶', 'icon:bubble-tea', -20, '珍珠跟着我一二一'],
    },
    {
      falls: [3, 3],
      right: ['花露水', 'sprayBottle', 110, '蚊子绕着我走，还敬了个礼'],
      wrong: ['香水', 'perfume', -20, '蚊子说，这家有格调'],
    },
    {
      falls: [3, 3],
      hint: '脚底板要冒烟了',
      right: ['卫生巾', 'sanitaryPad', 130, '垫在鞋里，踩着云站军姿', { hair: 'ponytail', color: 'black' }, ['hair']],
      wrong: ['硬鞋垫', 'icon:mans-shoe', -20, '垫完，我跟地板一样硬'],
    },
    {
      falls: [3, 2],
      hint: '放首歌提提神，右边那首里有东西',
      right: ['DJ音乐', 'icon:mirror-ball', 5, '全排踢着正步蹦起来了'],
      wrong: ['伤感情歌', 'icon:broken-heart', 5, '全排哭着向右看齐'],
      third: ['军歌光盘', 'icon:optical-disk', 150, '一开口，树都站直了', { look: 'lipstick' }],
      opening: 'tapRight',
      tip: '点击右边，选军歌光盘',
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
