// A marathon with 888 runners, and he is the last. He overtakes one after the other, and the road
// gets wider and wider. At the finish nobody claps: they have all turned left, and he hasn't.

import { line, rect, shape } from '../../../art/draw.ts';
import { drawCharacter, drawing, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture, shadowless, words } from '../../../workshop/kit/index.ts';
import { type Look, runScene } from './run.scene.ts';

const runner = (view: 'front' | 'back') =>
  person('man', {
    view,
    hair: 'slick',
    wears: 'nothing',
    shoes: 'none',
    mood: 'happy',
    acts: {
      at_won: { motion: 'laugh', mood: 'joy' },
      at_won_2: { motion: 'lookAround', mood: 'shocked' },
      at_lost: { motion: 'fallAsleep', mood: 'dizzy' },
    },
  });
/** He starts in pyjamas, and dresses on the way. */
const looks: readonly Look[] = [
  {
    has: {
      yi: { wear: 'pyjamas' },
      xie: { shoes: 'slippers', color: 'pink' },
      zhen: { icon: 'draw:pillow', at: 'handLeft', size: 150 },
    },
  },
  { at: 788, has: { zhen: 'none' } },
  { at: 638, has: { xie: { shoes: 'sneakers', color: 'red' } } },
  { at: 570, has: { yi: { wear: 'shorts', color: 'blue' } } },
  { at: 260, has: { er: { look: 'headphones' } } },
  { at: 200, has: { dai: { look: 'sash', color: 'yellow' } } },
  { at: 100, has: { pi: { look: 'cape', color: 'red' } } },
  { at: 70, has: { huo: { icon: 'draw:fire', at: 'behind', size: 300, dy: 110 } } },
];
const field = drawing(
  () =>
    rect(0, 0, 1400, 1200, '#9fd3a8') +
    shape('660,0 740,0 1090,1200 310,1200', '#8f97ad') +
    shape('696,0 704,0 716,1200 684,1200', '#ffffff'),
  () => ({ x: 0, y: 0, width: 1400, height: 1200 }),
);
/** Nothing red is left of the slice. */
const rind = drawing(
  () =>
    line('6,30 34,74 80,90 126,74 154,30', '#2f9a4f', 26) +
    line('14,26 40,62 80,76 120,62 146,26', '#d8f0b8', 14) +
    line('52,64 80,71 100,67', '#f08a7c', 4),
  () => ({ x: -8, y: 12, width: 176, height: 94 }),
);
const guard = person('worker', { mood: 'bored', acts: { at_won_3: { motion: 'point', mood: 'bored' } } });
const rival = person('athlete', { view: 'back', acts: { runs: { motion: 'run', seconds: 0.5 } } });

/** Up there from the goose. */
const climber = shadowless(drawing(() => drawCharacter(person('athlete', { mood: 'scared' }))));
const tree = picture(
  'tree',
  { hidden: true },
  { after_14_0: picture(climber, { at: [0, 95], size: 135, hidden: true }) },
);

/** It honks into one. */
const loudGoose = collage(['icon:goose', -30, 8, 110], ['icon:loudspeaker', 42, 6, 74]);

export default runScene({
  id: 29360,
  name: '路越跑越宽',
  title: '从第888名跑到第1名',
  levelType: '搞笑',
  view: {
    at: [0, -70],
    width: 740,
    of: {
      street: picture(backdrop('street')),
      first: figure(rival, { at: [60, -260], scale: 0.5 }),
      second: figure(rival, { at: [190, -280], scale: 0.55 }),
      third: figure(rival, { at: [310, -300], scale: 0.6 }),
      runner9: figure(runner('front'), { at: [-170, -490] }),
    },
  },
  voice: 'man',
  bubbles: {
    talkPao: { at: [-150, 35], who: ['runner3', 'runner1', 'runner2'] },
    talkGong: { at: [190, 35], who: 'gong', tail: 'right', voice: 'oldMan' },
  },
  lines: {
    open: ['talkPao', '第888名，后面是收垃圾的车'],
    open_2: ['talkPao', '稳住，我喜欢从后面超'],
    start: ['talkRun', '路是越跑越宽的，东西也是'],
    missed: ['', '漏了一个，冠军归捡到的大爷了'],
    caught: ['', '滑了一跤，被十个人超了'],
    nothing: ['', '我原地踏步，他们又跑远了'],
    won: ['talkPao', '第一名，后面一个人都没有'],
    won_2: ['talkPao', '怎么前面也没有'],
    won_3: ['talkGong', '上个路口，他们都左转了'],
    lost: ['talkPao', '垃圾车师傅，捎我一段呗'],
  },
  runner: runner('back'),
  looks,
  counts: 'icon:trophy',
  from: 888,
  goal: 1,
  unit: -10,
  good: { 香蕉: 'icon:banana', 矿泉水: 'waterBottle' },
  bad: { 西瓜皮: rind, 路障: 'icon:construction' },
  runsOn: true,
  // The next things come out of the distance right over his head: what he says there stands in the sky.
  stages: [
    {
      falls: [3, 2],
      hint: '前面好挤，挤不过去',
      right: ['喊借过', 'icon:megaphone', -120, ['', '我喊开水开水，全让开了']],
      wrong: ['排队等', 'icon:bus-stop', 60, ['', '队伍是卖煎饼的']],
      idle: '+20',
    },
    {
      falls: [3, 3],
      right: [
        '踩滑板',
        'icon:skateboard',
        -130,
        ['', '小朋友借的，只能玩十分钟'],
        { icon: 'skateboard', at: 'feet', size: 190, turn: 45, dx: -50, dy: 25, z: 85 },
      ],
      wrong: ['骑木马', 'icon:carousel-horse', 50, ['', '摇得很快，人没动']],
      idle: '+20',
    },
    {
      falls: [3, 3],
      hint: '算算哪个超得多',
      right: ['/2', '', '/2', ['', '超了一半人，另一半在系鞋带']],
      wrong: ['-99', '', -99, ['', '九十九个，都是同一个旅行团']],
      idle: '+20',
    },
    {
      falls: [3, 3],
      hint: '前面越跑越空，得再快点',
      right: ['想起锅没关', 'icon:cooking', -40, ['', '脚自己就飞起来了']],
      wrong: ['想起没吃饭', 'icon:cooked-rice', 60, ['', '一想，腿就软了']],
      idle: '+20',
    },
    {
      falls: [3, 3],
      hint: '后面没人撵，我跑不快',
      right: [
        '背后贴优惠券',
        'icon:ticket',
        -60,
        ['', '大妈追着我跑，停不下来'],
        { icon: 'ticket', at: 'chest', size: 100, dy: 20, z: 89 },
      ],
      wrong: ['背后贴加油', 'icon:fuel-pump', 30, ['', '有辆车停下来，问我多少钱一升']],
      idle: '+20',
    },
    {
      falls: [3, 3],
      hint: '有人拉我合影，先别理',
      right: ['边跑边挥手', 'icon:waving-hand', 0, ['', '挥得太勤，来了辆出租车']],
      wrong: ['帮人拍照', 'icon:camera', 70, ['', '她说再来一张，来了八十张']],
      neither: ['', '成绩好看，比什么都好看'],
    },
    {
      falls: [3, 2],
      hint: '最后一群对手，得吓吓他们',
      right: ['一只鹅', 'icon:goose', -53, '它追他们，他们追风', [], ['背后贴优惠券']],
      wrong: ['一个喇叭', 'icon:postal-horn', 10, '按了一下，没人信我是车', [], ['背后贴优惠券']],
      third: ['大喇叭鹅', loudGoose, -53, '嘎的一声，全上树了', [], ['背后贴优惠券']],
      firstWillDo: true,
      idle: '-53',
    },
  ],
  road: {
    tian: picture(backdrop('meadow')),
    lu: picture(field, { at: [0, -370] }),
    shu0: tree,
    shu1: tree,
    shu2: picture('streetLamp', { hidden: true }),
    shu3: tree,
    shu4: picture('streetLamp', { hidden: true }),
    shu5: tree,
    // The others, until he has overtaken them.
    before_2_1: group({
      pao1: figure(rival, { at: [-62, 40], scale: 0.19, starts: 'runs' }),
      pao2: figure(rival, { at: [64, 46], scale: 0.18, starts: 'runs' }),
    }),
    before_6_1: group({
      pao3: figure(rival, { at: [-26, 66], scale: 0.17, starts: 'runs' }),
      pao4: figure(rival, { at: [32, 74], scale: 0.16, starts: 'runs' }),
    }),
    before_14_0: group({
      before_14_1: group({
        pao5: figure(rival, { at: [-32, 96], scale: 0.14, starts: 'runs' }),
        pao6: figure(rival, { at: [40, 98], scale: 0.14, starts: 'runs' }),
        pao7: figure(rival, { at: [4, 90], scale: 0.15, starts: 'runs' }),
      }),
    }),
  },
  before: {
    street1: picture(backdrop('street')),
    runner1: figure(runner('front'), { at: [-150, -490] }),
    laji: picture('icon:delivery-truck', { stands: [215, -440], size: 300 }),
    che: picture('rubbishBag', { stands: [130, -494], scale: 0.9 }),
    che2: picture('rubbishBag', { stands: [240, -526], scale: 1.1 }),
  },
  won: {
    meadow: picture(backdrop('meadow')),
    men: picture('banner', { stands: [10, 180], scale: 1 }),
    zhong: words('终点？', { letters: 56, color: '#ffffff', rim: '#b3173f' }, { at: [10, 306] }),
    runner2: figure(runner('front'), { at: [-150, -490] }),
    gong: figure(guard, { at: [190, -490] }),
  },
  lost: {
    street3: picture(backdrop('street', 'evening')),
    runner3: figure(runner('front'), { at: [-150, -490] }),
    laji3: picture('icon:delivery-truck', { stands: [215, -440], size: 300 }),
    che3: picture('rubbishBag', { stands: [130, -494], scale: 0.9 }),
  },
});
