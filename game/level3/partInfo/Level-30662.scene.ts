// A man hangs from a rope, and another hacks at it. Ten protections later both turn out to be selling the rope.

import { oval, path, shape } from '../../../art/draw.ts';
import { drawing, outfit, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, shadowless } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const GRASS = -240;
/** Where the rope hangs over the edge. */
const ROPE = [120, -245] as const;
const hidden = true;

const hanging = person('clerk', {
  wears: 'cardigan',
  color: 'navy',
  pose: 'hang',
  mood: 'scared',
  slots: { tie: { icon: 'draw:necktie', at: 'neck', size: 130, dy: 50 }, sweat: { look: 'sweat' } },
  acts: {
    animation: { motion: 'dangle', pose: 'hang', mood: 'scared' },
    while: { motion: 'dangle', pose: 'hang', mood: 'worried' },
    while_11: { motion: 'dangle', pose: 'hang', mood: 'shocked' },
    at_win: { motion: 'dangle', pose: 'hang', mood: 'joy' },
    at_win3: { motion: 'dangle', pose: 'hang', mood: 'shocked' },
  },
});
const brute = person('athlete', {
  wears: 'overalls',
  color: 'brown',
  hair: 'messy',
  mood: 'evil',
  slots: {
    beard: { look: 'beard', color: 'black' },
    vest: { wear: 'shorts', color: 'brown', hidden },
    axe: { icon: 'axe', at: 'handRight', size: 190 },
  },
  acts: {
    animation: { motion: 'handsOnHips', mood: 'evil' },
    hacks: { motion: 'attack', pose: 'crouch', mood: 'angry' },
    at_9: { motion: 'laugh', mood: 'joy' },
    at_win: { motion: 'still', pose: 'floor', mood: 'dizzy' },
    at_win3: { motion: 'handsOnHips', mood: 'wink' },
  },
});
const rescuer = person('woman', {
  wears: 'hoodie',
  color: 'yellow',
  hair: 'ponytail',
  mood: 'happy',
  slots: {
    rope: { icon: 'draw:rope', at: 'handLeft', size: 130 },
    phone: { icon: 'draw:selfieStick', at: 'handRight', size: 230, hidden },
  },
  acts: {
    at_win3: { motion: 'wave', mood: 'joy', shows: ['phone'] },
    at_win4: { motion: 'point', mood: 'wink', shows: ['phone'] },
  },
});
/** The shirt under his overalls. */
const shirt = outfit('tshirt', { color: 'white' });
const vine = drawing(
  () =>
    path('M8 104C60 96 88 70 66 42C48 20 18 40 34 62C52 84 96 60 104 8', 'none', 'stroke="#4d9a3f" stroke-width="10"') +
    [
      [20, 92],
      [74, 82],
      [62, 28],
      [30, 46],
      [96, 36],
    ]
      .map(([x, y]) => oval(x!, y!, 12, 7, '#7cc85a'))
      .join(''),
  () => ({ x: 0, y: 0, width: 112, height: 112 }),
);
/** Another cliff, over the abyss, for whoever nests there. */
const farCliff = drawing(
  () =>
    shape('20,30,0 230,20,0 230,900,0 60,900,0 36,560 58,380 16,180', '#c9ad95') +
    shape('0,26 60,6 150,10 230,0,0 230,46,0 130,52 40,58', '#aed19f'),
  () => ({ x: 0, y: 0, width: 230, height: 900 }),
);
/** What lies on the cliff lies on one of these. */
const ledge = drawing(
  () => shape('0,4 40,0 330,2 350,6 318,20 180,26 24,18', '#a98f7b'),
  () => ({ x: 0, y: 0, width: 350, height: 26 }),
);
const floats = component('NodeAnimation', { size: 8, seconds: 2 });
/** Things round the rope while the axe works on it. */
const guard = (what: Parameters<typeof picture>[0], size = 100, angle = 0) =>
  picture(shadowless(what), { at: ROPE, size, angle, hidden });
const [A, B, C] = [-305, -190, -75];
const [TOP, MIDDLE, LOW] = [-330, -450, -575];

export default partInfoScene({
  id: 30662,
  name: '绳子要断了',
  title: '用十样东西护住绳子',
  levelType: '动脑',
  view: { at: [30, -420], width: 660 },
  sounds: { once_lost: { sound: 'drop' } },
  bubbles: {
    talk1: { at: [130, -345], who: 'mainSk', tail: 'right' },
    talk2: { at: [-170, 190], who: 'nanSk', mood: 'angry' },
    talk3: { at: [-60, 150], who: 'nan2Sk' },
  },
  lines: {
    start: ['talk1', '快帮帮我！', 1.5],
    sneers: ['talk2', '就这，我还能砍？', 2],
    gloats: ['talk2', '你完蛋了！！！', 2],
    win: ['talk2', '累死我了，今天就放过你', 3],
    win2: ['talk3', '别担心我来救你上来', 2],
    win3: ['talk3', '家人们看，砍十次都不断'],
    win4: ['talk3', '同款绳子，九块九包邮'],
    eagle: ['talk1', '老鹰在等它的午饭'],
    nest: ['talk1', '鸟窝里只收活的'],
    brute: ['talk2', '别烦我，我在上班'],
    sun: ['talk1', '我够热了，晒那位大哥去'],
    no_8: ['talk1', '鸟窝最后搬，晕了的蛇排它前头'],
    no_9: ['talk1', '先拿羽毛，再搬人家的窝'],
  },
  vain: { nanNode: 'brute', before_8: { eagleSk: 'eagle', nestNode: 'nest' }, mainNode: { sunBox: 'sun' } },
  steps: [
    { id: 1, tips: '拖动领带到绳子上', says: ['talk1', '系条领带，显得正式'] },
    { id: 2, tips: '拖动石头到绳子上', says: ['talk1', '石头，够硬吧'] },
    { id: 3, tips: '拖动木棍到绳子上', says: ['talk1', '木棍替我挨一下'] },
    { id: 4, tips: '拖动蜘蛛网到绳子上', says: ['talk1', '这网比我家的网强'] },
    { id: 5, tips: '拖动藤条到绳子上', says: ['talk1', '藤条，编个麻花'] },
    {
      id: 6,
      tips: '拖动树枝到绳子上',
      says: ['talk1', '大哥砍一下，怎么还看一眼镜头'],
    },
    {
      id: 7,
      tips: '双击云，|拖动太阳给砍绳子的人，|拖动衣服到绳子上',
      gone: true,
      says: ['talk1', '大哥，这衣服眼熟不'],
    },
    {
      id: 8,
      tips: '拖动蛇到鸟窝，|拖动晕倒的蛇到绳子上',
      says: ['talk1', '它晕着呢，打个蝴蝶结'],
    },
    { id: 9, tips: '拖动羽毛到绳子上', says: ['talk1', '羽毛，专治力气大'] },
    {
      id: 10,
      after: [8, 9],
      tips: '拖动鸟窝到绳子上',
      says: ['talk1', '轻点，里面有三个蛋'],
    },
    {
      id: 11,
      says: ['talk1', '糟糕，蛇把绳子咬断了！！', 2],
      errorTips: '您已游戏失败，不能拖动蛇到绳子上',
    },
  ],
  game: {
    place: picture(backdrop('cliff', 'sunless')),
    ledges: group({
      top: picture(ledge, { at: [-190, TOP - 55] }),
      middle: picture(ledge, { at: [-190, MIDDLE - 55] }),
      low: picture(ledge, { at: [-190, LOW - 55] }),
    }),
    farCliff: picture(farCliff, { at: [312, -668] }),
    tree: picture('tree', { stands: [290, -230], size: 260 }),
    nan2Sk: figure(rescuer, { at: [-560, GRASS - 9], scale: 0.68 }),
    nanSk: figure(brute, { at: [-170, GRASS - 10], scale: 0.74 }),
    nanNode: area([210, 380], { at: [-170, -30] }),
    ropeSk: group({
      stump: picture('icon:wood', { stands: [92, GRASS - 15], size: 90 }),
      rope: picture('rope', { at: [ROPE[0], ROPE[1] - 20], size: [26, 210] }),
    }),
    mainSk: figure(hanging, { at: [ROPE[0], -665], scale: 0.58 }),
    mainNode: area([170, 430], { at: [ROPE[0], -400] }),
    while_1: guard('necktie', 60),
    while_2: guard('stone', 110),
    while_3: guard('stick', 130),
    while_4: guard('icon:spider-web', 120),
    while_5: guard(vine, 110),
    while_6: guard('icon:herb', 120),
    while_7: guard(shirt, 130),
    while_8: guard('icon:snake', 120, 180),
    while_9: guard('icon:feather', 110),
    while_10: guard('icon:nest-with-eggs', 130),
    after_11: picture(shadowless('icon:snake'), { at: ROPE, size: 120, hidden }),
    nest: picture('icon:nest-with-eggs', { at: [290, 10], size: 130 }),
    snake2Sk: picture('icon:snake', { at: [255, 50], size: 100, hidden }),
    eagleSk: picture('icon:eagle', { at: [300, 95], size: 150 }),
    stars: picture('dizzy', { at: [250, 110], size: 120, hidden }),
    nestNode: area([190, 230], { at: [290, 50] }),
  },
  boxes: {
    nestBox: carried(undefined, { at: [290, 10], size: [130, 90] }),
    tieBox: carried(undefined, { at: [ROPE[0], -450], size: [90, 170] }),
    sunBox: carried('icon:sun', { at: [70, 225], size: 110, hidden }),
    cloudBox: touched('icon:cloud', { at: [70, 225], size: 150, has: [floats] }),
    stoneBox: carried('stone', { at: [A, TOP], size: 100, reach: [100, 90] }),
    stickBox: carried('stick', { at: [B, TOP], size: 100, reach: [100, 100] }),
    spiderWebBox: carried('icon:spider-web', { at: [C, TOP], size: 95 }),
    vineBox: carried(vine, { at: [A, MIDDLE], size: 90 }),
    branchBox: carried('icon:herb', { at: [B, MIDDLE], size: 95 }),
    snake1Box: carried('icon:snake', { at: [C, MIDDLE], size: 100 }),
    clothBox: carried(shirt, { at: [A, LOW], size: 100, hidden }),
    snake2Box: carried('icon:snake', { at: [B, LOW], size: 95, angle: 180, hidden }),
    featherBox: carried('icon:feather', { at: [C, LOW], size: 90, hidden }),
  },
});
