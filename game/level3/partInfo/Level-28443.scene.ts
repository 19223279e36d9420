// A girl has seen a killer, and hides from him under the jetty. He
// looks for her everywhere but where his new shoes would get wet.

import { dot, path, rect, repeat } from '../../../art/draw.ts';
import { animal, drawing, drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, collage, component, figure, fullLength, picture } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

/**
 * Height of the planks, and so of whoever stands on them: the killer, the bag, the jumping frog
 * and the girl once she is out. The sitting frog and the frog boxes are set 40 to 60 above it, so
 * they move along with it.
 */
const JETTY = -8;
/**
 * Bottom of the lake. The soil stands on it and the bamboo 20 higher, while the leaf and the sweet
 * potato share one point at -580, so that the potato is found where the leaf was pulled.
 */
const FLOOR = -600;
/**
 * The girl and the area that takes what is given to her both start from here; the area lies 150
 * higher, at -390. The snorkel at [-58, -205], the loose bubbles and her speech bubble are plain
 * numbers and have to be moved by hand if she moves.
 */
const HER = [-10, -540] as const;

/**
 * The outline mirrors itself about x = 60, and so do the paired dots, such as 20 and 100 or 36 and
 * 84. Keep both halves in step when changing a point. starBox has no use among the boxes of the
 * level, just an answer under vain.
 */
const starfish = drawing(
  () =>
    path(
      'M60 4C70 4 72 36 80 42C88 48 116 40 118 50C120 60 92 72 88 80C84 90 100 112 90 118C80 122 68 98 60 98C52 98 40 122 30 118C20 112 36 90 32 80C28 72 0 60 2 50C4 40 32 48 40 42C48 36 50 4 60 4Z',
      '#f58a5c',
    ) +
    dot(60, 22, 4, '#ffd0b0') +
    dot(100, 53, 4, '#ffd0b0') +
    dot(20, 53, 4, '#ffd0b0') +
    dot(84, 104, 4, '#ffd0b0') +
    dot(36, 104, 4, '#ffd0b0') +
    dot(50, 58, 5, '#4a3040') +
    dot(70, 58, 5, '#4a3040') +
    dot(60, 74, 5, '#c0472f'),
  () => ({ x: 0, y: 4, width: 120, height: 116 }),
);
/** From her mouth around her face and up to the air. */
const snorkel = drawing(
  () =>
    rect(4, 298, 86, 18, '#6cbf5a', 8) +
    rect(3, 0, 20, 316, '#6cbf5a', 6) +
    repeat(5, i => rect(0, 30 + i * 62, 26, 7, '#4a8f45', 3)),
  () => ({ x: 0, y: 0, width: 90, height: 318 }),
);

/** The soil when it has been dug. */
const sprouting = collage(['icon:seedling', 0, 40, 70], ['soil', 0, 0, 110]);

/**
 * This one goes into her hand as a slot. The frog2 on the jetty is built separately with the same
 * shocked mood, so change both or the frog will look different once given.
 */
const frog = fullLength(animal('frog', { mood: 'shocked' }));
/**
 * Start values for a thing she holds: right hand, size 120, out of sight. A slot that spreads this
 * can replace them by keys written after it, as the bag does with chest and 90. `as const` keeps
 * 'handRight' as that exact word and not just any string.
 */
const held = (icon: string | typeof frog, size = 120) => ({ icon, at: 'handRight', size, hidden: true }) as const;
/**
 * The number in an act is what animNameDict in the level points to. Giving the flower, step 5,
 * leads to 10, so animation10 plays and shows the flower slot. A hidden slot needs an act that
 * names it in shows, or it stays unseen. The wire, step 9, leads to animation2, which shows
 * nothing extra, and the bamboo, step 2, to animation3, because its snorkel is a picture of its
 * own, while_2. Her puffy cheeks are not hidden and are there from the start.
 */
const girl = person('woman', {
  pose: 'floor',
  mood: 'worried',
  slots: {
    cheeks: { look: 'puffyCheeks' },
    bag: { ...held('draw:plasticBag'), at: 'chest', size: 90, dy: 40 },
    straw: { ...held('draw:straw'), at: 'face', size: 80, dy: 50 },
    bottle: held('draw:waterBottle'),
    battery: held('battery', 90),
    balloon: held('balloon', 130),
    frog: held(frog, 110),
    potato: held('roasted-sweet-potato', 100),
    flower: held('sunflower', 120),
    soil: { icon: 'seedling', at: 'head', size: 110, hidden: true },
    worm: { icon: 'worm', at: 'head', size: 90, hidden: true },
  },
  acts: {
    animation2: { motion: 'shake', mood: 'shocked' },
    animation3: { motion: 'still', mood: 'happy' },
    animation4: { motion: 'think', mood: 'joy', shows: ['bag', 'straw'] },
    animation5: { motion: 'drink', mood: 'happy', shows: ['bottle'] },
    animation6: { motion: 'thumbsUp', mood: 'joy', shows: ['battery'] },
    animation7: { motion: 'drink', mood: 'shocked', shows: ['balloon'] },
    animation8: { motion: 'talk', mood: 'kiss', shows: ['frog'] },
    animation9: { motion: 'eat', mood: 'joy', shows: ['potato'] },
    animation10: { motion: 'think', mood: 'love', shows: ['flower'] },
    animation11: { motion: 'pray', mood: 'smug', shows: ['soil'] },
    animation12: { motion: 'laugh', mood: 'joy', shows: ['worm'] },
  },
});
/**
 * Glasses and torch are not hidden, so no act has to show them. at_1_16 carries the id of the line
 * the level gives as found, and makes him point; a new id for that line needs a new name here.
 */
const killer = person('man', {
  mood: 'evil',
  hair: 'slick',
  wears: 'trenchCoat',
  color: 'black',
  shoeColor: 'white',
  slots: {
    glasses: { look: 'sunglasses' },
    torch: { icon: 'flashlight', at: 'handRight', size: 90 },
  },
  acts: { walks: 'walk', at_1_16: { motion: 'point', mood: 'evil' } },
});
/**
 * Shared by the loose bubbles and the plastic bag, so a new size or time changes both.
 */
const rises = component('NodeAnimation', { size: 14, seconds: 2 });

/**
 * Steps 1 to 8 are the things that help, and 9 to 11 the traps, which have an errorTips in place
 * of tips and next. The ids must agree with given, trap and animNameDict in the level. Some things
 * are two entries, a picture and a box without art over it: cell and cellBox both lie at [235,
 * 40]. Move one and the other has to follow, or she would be handed a battery from an empty spot.
 * coconutBox and starBox have no use in the level and get only their lines under vain.
 */
export default partInfoScene({
  id: 28443,
  name: '水下别冒泡',
  title: '帮女孩呼吸',
  closes: '1_15',
  levelType: '动脑',
  view: { at: [0, -400], width: 700 },
  messageAt: [0, -625],
  bubbles: {
    talk1: { at: [55, -285], who: 'mainSk' },
    talk2: { at: [-60, 255], who: 'nanSk' },
    talk3: { at: [30, 240], who: 'winNode' },
  },
  lines: {
    '1_12': ['talk2', '刚才还有个人，跑哪了', 1.5],
    '1_13': ['talk1', '先在水下憋着，等他不起疑了', 2.5],
    '1_14': ['talk2', '鞋是新的，去那边找找', 1.5],
    '1_15': ['talk3', '他走了，快跑', 1.5],
    '1_16': ['talk2', '那个谁，找到你了', 1.5],
    coconut: ['talk1', '椰子里只有汁，没有气'],
  },
  vain: {
    coconutBox: 'coconut',
    starBox: ['talk1', '海星说它也在憋气'],
    frog1: { earthwormBox: ['talk1', '青蛙说它今天吃素'] },
    frogBox: ['talk1', '青蛙睁着眼睡，得敲两下'],
    chopNode: ['talk1', '竹子太长，得找东西砍一节'],
    bubbles: ['talk1', '别碰泡泡，那是我刚漏的气'],
  },
  steps: [
    {
      id: 1,
      tips: '双击青蛙，|拖动青蛙给女孩',
      says: ['talk1', '青蛙，分我半口气'],
      next: ['talk1', '它说它也不够用'],
    },
    {
      id: 2,
      tips: '拖动铲子到竹子，|拖动竹管给女孩',
      says: ['talk1', '竹子当吸管，上面有风'],
      next: ['talk1', '听见他说，这鞋可不能沾水'],
    },
    {
      id: 3,
      tips: '上滑叶子，|拖动红薯给女孩',
      says: ['talk1', '吃个红薯，自己产气'],
      next: ['talk1', '坏了，后面冒泡了'],
    },
    { id: 4, tips: '拖动塑料袋给女孩', says: ['talk1', '谁打包的空气，还配吸管'], next: ['talk1', '一股韭菜包子味'] },
    { id: 5, tips: '拖动向日葵给女孩', says: ['talk1', '花会造氧气，快造一个'], next: ['talk1', '它说今天周末，休息'] },
    { id: 6, tips: '拖动水瓶给女孩', says: ['talk1', '瓶底还剩一口气'], next: ['talk1', '真的就一口'] },
    {
      id: 7,
      tips: '拖动铲子到土堆，|拖动泥土给女孩',
      says: ['talk1', '头上种棵树，长远打算'],
      next: ['talk1', '等它长大，我都退休了'],
    },
    {
      id: 8,
      tips: '下滑打开书包，|拖动电池给女孩',
      says: ['talk1', '充上电，还能憋两小时'],
      next: ['talk1', '原来我用的是七号'],
    },
    { id: 9, says: ['talk1', '漏电了，我浑身发麻'], errorTips: '您已游戏失败，不能下滑电线' },
    { id: 10, says: ['talk1', '气球要上去，我也要上去了'], errorTips: '您已游戏失败，不能拖动气球给女孩' },
    { id: 11, says: ['talk1', '蚯蚓别挠，我怕痒'], errorTips: '您已游戏失败，不能拖动蚯蚓给女孩' },
  ],
  game: {
    lake: picture(backdrop('lake')),
    nanSk: figure(killer, { at: [-90, JETTY], scale: 0.5 }),
    post: picture('plank', { at: [120, 72], size: [165, 30], angle: 90 }),
    socket: picture('socket', { at: [120, 150], size: 84 }),
    line1: picture('wire', { at: [120, 70], size: 100 }),
    line2: picture('wire', { at: [120, -120], size: 130, hidden: true }),
    dian: picture('lightning', { at: [60, -240], size: 130, hidden: true }),
    bagClose: picture('icon:backpack', { stands: [300, JETTY], size: 120 }),
    bagOpen: picture('icon:backpack', { stands: [300, JETTY], size: 120, angle: 80, hidden: true }),
    cell: picture('icon:battery', { at: [235, 40], size: 76, hidden: true }),
    chopNode: picture('bamboo', { stands: [-320, FLOOR + 20], size: 110 }),
    digNode: picture('soil', { stands: [300, FLOOR], size: 130 }),
    frog1: picture('icon:frog', { at: [-280, JETTY + 40], size: 90 }),
    frog2: figure(animal('frog', { mood: 'shocked' }), { at: [-280, JETTY], scale: 0.34, hidden: true }),
    balloonSk: figure(moving({ balloon: 'icon:balloon' }, { animation: 'sway' }), { at: [-300, -260], scale: 1.2 }),
    earthwormSk: figure(moving({ worm: 'icon:worm' }, { animation: 'shake' }), { at: [190, -560], scale: 0.9 }),
    bubbles: picture('bubbles', { at: [90, -250], size: 90, has: [rises] }),
    mainSk: figure(girl, { at: HER, scale: 0.78 }),
    while_2: picture(snorkel, { at: [-58, -205], size: 90, hidden: true }),
    mainNode: area([300, 290], { at: [HER[0], HER[1] + 150] }),
    loseNode: picture('exclamation', { at: [-190, 220], size: 90, hidden: true }),
    winNode: figure(person('woman', { mood: 'joy', slots: { wet: { look: 'wet' } }, acts: { animation: 'run' } }), {
      at: [0, JETTY],
      scale: 0.5,
      hidden: true,
    }),
  },
  boxes: {
    frogBox: touched([120, 110], { at: [-280, JETTY + 45] }),
    frog2Box: carried(undefined, { at: [-280, JETTY + 60], size: [110, 120], hidden: true }),
    lineBox: touched([100, 150], { at: [120, 75] }),
    bagBox: touched([120, 130], { at: [300, 55] }),
    cellBox: carried(undefined, { at: [235, 40], size: [90, 90], hidden: true }),
    balloonBox: carried(undefined, { at: [-300, -190], size: [110, 140] }),
    plasticBagBox: carried('plasticBag', { at: [290, -170], size: 96, has: [rises] }),
    bottleBox: carried('waterBottle', { at: [230, -310], size: 50, reach: [90, 110] }),
    flowerBox: carried('icon:sunflower', { at: [-225, -400], size: 96 }),
    sweetPotatoBox: carried('icon:roasted-sweet-potato', { at: [-190, FLOOR + 20], size: 90, hidden: true }),
    leaveBox: touched('icon:leafy-green', { at: [-190, FLOOR + 20], size: 120 }),
    bambooBox: carried(drawProp('bambooPipe'), { at: [-320, FLOOR + 90], size: 130, reach: [120, 90], hidden: true }),
    soilBox: carried(sprouting, { at: [300, FLOOR + 25], size: 110, reach: [110, 110], hidden: true }),
    earthwormBox: carried(undefined, { at: [190, -515], size: [100, 90] }),
    shovelBox: carried('shovel', { at: [325, -430], size: 100 }),
    starBox: carried(starfish, { at: [-150, -190], size: 84 }),
    coconutBox: carried('icon:coconut', { at: [120, FLOOR], size: 90 }),
  },
});
