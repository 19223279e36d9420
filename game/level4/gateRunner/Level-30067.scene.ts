// "Even a salted fish may turn over one day", they say of whoever makes good. This one takes it literally: it wants the sun on its
// other side.

import { oval, rect, repeat } from '../../../art/draw.ts';
import { animal, drawing } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { runStoryScene } from './runStory.scene.ts';

const fish = animal('fish', {
  mood: 'bored',
  acts: { hops: { motion: 'hop', mood: 'happy' }, joy: { motion: 'idle', mood: 'joy' } },
});
/** What fish are dried on. */
const tray = drawing(
  () =>
    oval(210, 62, 205, 58, '#a8743c') +
    oval(210, 52, 205, 50, '#d9a45c') +
    oval(210, 52, 182, 40, '#f0cf8e') +
    repeat(7, i => rect(66 + i * 46, 22, 6, 60, '#d9a45c', 3)),
  () => ({ x: 0, y: 0, width: 420, height: 122 }),
);
const cat = animal('cat', { mood: 'smug' });

export default runStoryScene({
  id: 30067,
  name: '清零就翻身',
  title: '咸度降到0，咸鱼翻身',
  levelType: '搞笑',
  sounds: { bgm: { music: 'playful' } },
  view: { at: [20, -275], width: 740 },
  voice: 'oldMan',
  speaksAt: [0, -270],
  bubbles: {
    talkYu: { at: [-90, -190], voice: 'oldMan' },
    talkMao: { at: [200, -165], tail: 'right', voice: 'boy', mood: 'smug' },
  },
  lines: {
    open: ['talkMao', '晒了三个月，还想翻身'],
    open_2: ['talkYu', '咸鱼也有梦想，先把盐去了'],
    more: ['talkRun', '尝着还有点咸，再冲冲'],
    nothing: ['talkRun', '躺着不动，可翻不了身'],
    won: ['talkYu', '咸度是零，我翻身啦'],
    won_2: ['talkMao', '翻身以后，你想干点啥'],
    won_3: ['talkYu', '晒晒另一面'],
    lost: ['talkMao', '更咸了，我去盛碗粥'],
  },
  runner: figure(fish, { at: [0, 60], scale: 1.5, starts: 'hops' }),
  counts: 'icon:salt',
  from: 888,
  goal: 0,
  unit: -10,
  good: { 清水: 'icon:droplet', 柠檬: 'icon:lemon' },
  bad: { 盐罐: 'icon:salt', 酱油: 'sauceBottle' },
  calls: '咸鱼',
  stages: [
    {
      falls: [3, 2],
      right: ['泡温泉', 'icon:hot-springs', -150, '泡了一会儿，池子先咸了'],
      wrong: ['泡海水', 'icon:water-wave', 80, '忘了，我就是这么咸的'],
    },
    {
      falls: [3, 3],
      right: ['过泼水节', 'icon:water-pistol', -120, '全城都来泼我，人缘真好'],
      wrong: ['进腌菜坛', 'icon:jar', 90, '里面的萝卜叫我前辈'],
    },
    {
      falls: [3, 3],
      right: ['大哭一场', 'icon:loudly-crying-face', -150, '眼泪是咸的，哭掉二两盐'],
      wrong: ['憋着不哭', 'icon:zipper-mouth-face', 40, '都憋在心里，心里更咸'],
    },
    {
      falls: [3, 3],
      hint: '有人请吃饭，我总觉得不对劲',
      right: ['配白粥', 'icon:bowl-with-spoon', 40, '等等，菜呢，菜是我'],
      wrong: ['配馒头', 'steamedBun', 40, '等等，馒头怎么在看我'],
      neither: '都不去，他们就缺一个下饭的',
    },
    {
      falls: [3, 3],
      right: ['进洗衣机', 'washingMachine', -150, '甩干那一下，看见了我奶奶'],
      wrong: ['吹吹风', 'fan', 60, '风一吹，又是一条好鱼干'],
    },
    {
      hint: '身子轻了，就差一个人帮我颠一下',
      right: ['平底锅', 'pan', 5, '光躺锅里，那叫煎鱼'],
      wrong: ['大厨', 'icon:cook', 30, '他空着手，只会看着我咽口水'],
      third: ['颠个勺', 'icon:cooking', -100, '师傅好手腕，我看见天了'],
    },
  ],
  road: { beach: picture(backdrop('seaside')) },
  before: {
    beach1: picture(backdrop('seaside')),
    rack: picture(tray, { at: [-90, -430] }),
    yu: figure(fish, { at: [-90, -420], scale: 1.5 }),
    mao: figure(cat, { at: [205, -500] }),
  },
  won: {
    beach2: picture(backdrop('seaside')),
    yu2: figure(fish, { at: [-90, -260], scale: 1.5, angle: 180, starts: 'joy' }),
    mao2: figure(cat, { at: [205, -500] }),
  },
  lost: {
    beach3: picture(backdrop('seaside', 'evening')),
    yu3: figure(fish, { at: [-90, -420], scale: 1.5 }),
    mao3: figure(cat, { at: [205, -500] }),
    zhou: picture('porridge', { stands: [60, -520], size: 150 }),
  },
});
