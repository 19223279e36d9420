// The final of the staring contest: whoever blinks first has lost, and the champion has never
// blinked. It's a goldfish. She holds out, until the judge has a closer look: it sleeps with its eyes open.

import { line } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture, portrait } from '../../../workshop/kit/index.ts';
import { type Look, runScene } from './run.scene.ts';

const hidden = true;
const girl = person('schoolgirl', {
  mood: 'shocked',
  acts: {
    at_won_3: { motion: 'idle', mood: 'dizzy' },
    at_lost: { motion: 'cry', mood: 'sleepy' },
    at_lost_left: { motion: 'fallAsleep', mood: 'asleep' },
    at_lost_right: { motion: 'coverEyes', mood: 'asleep' },
  },
});
/** So she looks after so many seconds. */
const looks: readonly Look[] = [
  {},
  { at: 21, has: { han: { look: 'sweat' } } },
  { at: 41, has: { yan: { look: 'eyeBags' } } },
  { at: 61, has: { lei: { look: 'tears' } } },
  { at: 81, has: { shi: { look: 'wet' } } },
];
const fish = animal('fish', { mood: 'shocked', acts: { at_lost: { motion: 'idle', mood: 'smug' } } });
/** Two, and sharp at both ends. */
const toothpicks = drawing(() =>
  [-16, 16]
    .map(
      x =>
        line(
          [
            [x - 8, -98],
            [x + 8, 0],
          ],
          '#d9a765',
          4,
        ) +
        line(
          [
            [x - 6, -86],
            [x + 6, -12],
          ],
          '#d9a765',
          9,
        ),
    )
    .join(''),
);
/** They lie on the floor. */
const broken = drawing(
  () =>
    ['0,30 44,22', '56,34 96,26', '20,56 60,66', '74,62 112,54']
      .map(half => line(half, '#9a6a35', 11) + line(half, '#ffe0a3', 5))
      .join(''),
  () => ({ x: -5, y: 16, width: 122, height: 56 }),
);
const tank = drawProp('fishTank', { inside: [] });
const judge = person('teacher', { mood: 'happy', acts: { at_won_2: { motion: 'shout', mood: 'shocked' } } });

export default runScene({
  id: 28882,
  name: '最后一关别眨眼',
  title: '忍住不眨眼，撑到100秒',
  loses: { at: 'score' },
  levelType: '搞笑',
  sounds: { bgm: { music: 'tense' } },
  view: {
    at: [0, -150],
    width: 740,
    of: {
      stage: picture(backdrop('stage')),
      girl: figure(girl, { at: [-190, -490] }),
      spark: picture('spark', { at: [0, -160], size: 130 }),
      fish: figure(fish, { at: [200, -300], scale: 1.05 }),
    },
  },
  voice: 'girl',
  speaksAt: [0, -190],
  bubbles: {
    talkNv: { at: [-190, -90], who: ['runner1', 'runner2', 'runner3'] },
    talkCai: { at: [205, 95], who: ['cai', 'cai2'], tail: 'right' },
    talkYu: { at: [200, -240], who: 'yu3', tail: 'right', voice: 'oldMan' },
  },
  lines: {
    open: ['talkCai', '不眨眼大赛，决赛开始'],
    open_2: ['talkNv', '对面这位，生下来就没眨过'],
    missed: ['', '漏了一滴，眼皮掉了一毫米'],
    caught: ['', '接这个，眼睛更想闭了'],
    nothing: ['talkRun', '不想办法，眼皮就自己想办法'],
    won: ['talkNv', '一百秒，它还不眨'],
    won_2: ['talkCai', '等等，它在打呼噜'],
    won_3: ['talkCai', '你赢了，它早就睡着了'],
    lost: ['talkYu', '年轻人，先把眼皮练没了再来'],
    lost_left: ['talkNv', '牙签断了，我也断电了'],
    lost_right: ['talkNv', '胶带一撕，眉毛跟着走了'],
  },
  runner: girl,
  looks,
  tool: { what: 'icon:paintbrush', onto: 'wall', use: 'opens' },
  vain: {
    moveTool: ['talkRun', '画笔最后再用，先睁着'],
    after_11: { moveTool: ['talkRun', '画眼皮上太痒，先画牌子上'] },
  },
  counts: 'icon:eyes',
  from: 0,
  goal: 100,
  reach: 90,
  unit: 2,
  good: { 眼药水: 'icon:droplet', 闹钟: 'icon:alarm-clock' },
  bad: { 洋葱: 'icon:onion', 枕头: 'pillow' },
  calls: '女孩',
  stages: [
    {
      falls: [5, 5],
      hint: '来了阵风，眼睛好痒',
      right: [
        '游泳镜',
        'icon:goggles',
        11,
        '风吹不着，就是有点像青蛙',
        { icon: 'goggles', at: 'face', size: 150, dy: -25 },
      ],
      wrong: ['电风扇', 'fan', -4, '以风治风，治出两行泪'],
    },
    {
      falls: [5, 5],
      hint: '瞌睡虫爬上来了',
      right: ['想起没写作业', 'icon:notebook', 10, '眼睛一下瞪圆了', [], ['游泳镜']],
      wrong: ['数一数羊', 'icon:ewe', -5, '数到第三只，我也想趴下', [], ['游泳镜']],
    },
    {
      falls: [5, 5],
      hint: '观众要拍照，有闪光灯',
      right: ['让他拍鱼', portrait(fish, '#8fd3f5'), 10, '鱼没眨，相机先眨了'],
      wrong: ['让他拍我', 'icon:camera-with-flash', -5, '十张照片，八张闭眼'],
    },
    {
      falls: [5, 5],
      hint: '妈妈在台下喊我吃饭',
      right: ['看红烧肉', 'braisedMeat', 10, '舍不得眨，怕少看一眼'],
      wrong: ['看苦瓜', 'bitterGourd', -4, '两只眼睛都不想看'],
    },
    {
      falls: [5, 5],
      hint: '太无聊了，可我不能下台',
      right: ['跟它聊天', 'icon:speech-balloon', 7, '它吐了个泡泡，我没接住'],
      wrong: ['跟它赛跑', 'icon:person-running', -4, '它没动，我跑出了一身汗'],
    },
    {
      hint: '眼皮好沉，得找东西帮我撑着',
      right: ['两根牙签', toothpicks, 1],
      wrong: ['一卷胶带', 'tape', 1],
      third: [
        '画双假眼睛',
        'icon:eyes',
        8,
        '里面闭着，外面瞪着，舒服',
        { icon: 'eyes', at: 'head', size: 105, dy: 105, z: 95 },
      ],
      tip: '拖动画笔到牌子上，画双假眼睛',
    },
  ],
  road: { stage: picture(backdrop('stage')) },
  before: {
    stage1: picture(backdrop('stage')),
    cai: figure(judge, { at: [205, -430] }),
    runner1: figure(girl, { at: [-210, -490] }),
    gang: picture(tank, { stands: [205, -560], size: 330 }),
    yu: figure(fish, { at: [205, -520], scale: 0.5 }),
  },
  won: {
    stage2: picture(backdrop('stage')),
    cai2: figure(judge, { at: [205, -430] }),
    runner2: figure(girl, { at: [-210, -490] }),
    gang2: picture(tank, { stands: [205, -560], size: 330 }),
    yu2: figure(fish, { at: [205, -520], scale: 0.5 }),
    after_won_2: picture('zzz', { at: [60, -300], size: 110, hidden }),
  },
  lost: {
    stage3: picture(backdrop('stage', 'evening')),
    runner3: figure(girl, { at: [-190, -490] }),
    gang3: picture(tank, { stands: [190, -540], size: 350 }),
    yu3: figure(fish, { at: [190, -500], scale: 0.54 }),
    after_lost_left: picture(broken, { at: [-70, -470], size: 120, hidden }),
    after_lost_right: picture('tape', { at: [-60, -560], size: 130, hidden }),
  },
});
