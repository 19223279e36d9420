// She can't eat plain rice, so something hot has to go on each bowl. Whatever
// sounds hot will do. After fourteen bowls she longs for plain rice.

import { path, repeat } from '../../../art/draw.ts';
import { animal, byItself, drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, results, touched } from './partInfo.scene.ts';

const TABLE = -300;
const FLOOR = -650;
const WINDOW = [-265, 175] as const;
const CUPBOARD = { at: [120, 235], size: 150 } as const;
const FRIDGE = { stands: [304, -211], scale: 0.72 } as const;
const BOWL = { size: 150 } as const;

const girl = person('woman', {
  mood: 'bored',
  hair: 'short',
  wears: 'sundress',
  color: 'yellow',
  slots: {
    toufa: { hair: 'ponytail', color: 'red' },
    lajiaomeijia: { look: 'longNails', color: 'red' },
    fire: { icon: 'fire', at: 'face', size: 120, dx: 70, dy: 40, turn: 90, hidden: true },
  },
  acts: {
    animation2: { motion: 'eat', mood: 'joy' },
    animation4: { motion: 'shake', seconds: 1, mood: 'sick', loop: false },
    enough: { motion: 'shout', mood: 'cry' },
    content: { motion: 'eat', mood: 'love' },
  },
});
const poster = portrait(person('witch', { mood: 'wink', color: 'red', slots: { hat: { look: 'bowHat' } } }), '#ffb3a1');
/** Five of them, as red as peppers. */
const redNails = drawing(
  () =>
    repeat(
      5,
      i =>
        `<g transform="translate(${14 + i * 20} ${58 + Math.abs(i - 2) * 7}) rotate(${(i - 2) * 12})">${path('M-9 0C-9 -30 -5 -54 0 -58C5 -54 9 -30 9 0C9 12 -9 12 -9 0Z', '#e0303f')}${path('M-4 -4C-4 -24 -3 -38 -1 -44', 'none', 'stroke="#ff9aa4" stroke-width="3"')}</g>`,
    ),
  () => ({ x: -8, y: -2, width: 124, height: 84 }),
);
const food = (what: Parameters<typeof picture>[0], size = 84) => picture(what, { at: [0, 62], size });
const pepper = (x: number) => carried('icon:hot-pepper', { stands: [x, FLOOR], size: 80 });

export default partInfoScene({
  id: 25692,
  name: '白米饭太无聊',
  title: '给十四碗白饭加点辣',
  loses: { seconds: 180 },
  levelType: '动脑',
  view: { at: [0, -90], width: 750 },
  bubbles: { talk1: { at: [55, 175], who: 'girl' } },
  lines: {
    '16': ['talk1', '光吃白饭，一口都咽不下', 3],
    tired: ['talk1', '干辣椒吃腻了。', 1.7],
    no_4: ['talk1', '抱枕还压着沙发呢'],
    chicken: ['talk1', '活的不行，它还没入味'],
    fish: ['talk1', '鱼缸里是清汤，太淡'],
    hot: ['talk1', '辣死我了，快来碗白米饭', 2.5],
    end: ['talk1', '还是什么都不加最香'],
    late: ['talk1', '饭都凉了，我点外卖去'],
  },
  vain: {
    chickenNode: 'chicken',
    fishTank: 'fish',
    carbinetBox: ['talk1', '柜子里藏着我童年'],
    curtainFullBox: ['talk1', '窗帘得往右拉'],
    refrigeratorBox: ['talk1', '冰箱门往左拉，别敲'],
    riceNode: { dryPepper1Box: 'tired', dryPepper2Box: 'tired', dryPepper3Box: 'tired' },
  },
  steps: [
    { id: 1, tips: '拖动辣椒罐到碗里', says: ['talk1', '一罐下去，终于有味了'] },
    { id: 2, tips: '拖动大蒜到碗里', says: ['talk1', '大蒜辣嗓子，谁也别亲我'] },
    { id: 3, tips: '拖动女孩的红指甲到碗里', says: ['talk1', '辣椒红的美甲，看着就辣'] },
    { id: 4, tips: '拖动沙发上的抱枕到碗里', says: ['talk1', '辣椒抱枕，里面是棉花馅'] },
    { id: 5, tips: '拖动蜡烛到碗里', says: ['talk1', '蜡烛也是蜡，将就一下'] },
    { id: 6, tips: '拖动干辣椒到碗里', says: ['talk1', '总算有一样正经的'] },
    { id: 7, after: 4, tips: '拖动抱枕到碗里，|拖动沙发到碗里', says: ['talk1', '沙发坐久了，屁股火辣辣'] },
    { id: 8, tips: '点击打开柜子，|拖动辣条到碗里', says: ['talk1', '辣条拌饭，童年回来了'] },
    { id: 9, tips: '拖动墙上的辣妹到碗里', says: ['talk1', '辣妹别光站着，一起吃'] },
    { id: 10, tips: '右滑窗帘，|拖动窗帘到碗里', says: ['talk1', '窗帘拉了，也算有个拉'] },
    { id: 11, tips: '拖动女孩的红头发到碗里', says: ['talk1', '头发染了辣椒红，别浪费'] },
    { id: 12, tips: '左滑打开冰箱，|拖动辣椒酱到碗里', says: ['talk1', '冰镇辣椒酱，又冷又烫'] },
    { id: 13, tips: '拖动干辣椒给鸡，|拖动辣子鸡到碗里', says: ['talk1', '辣子鸡来了，鸡先走了'] },
    { id: 14, tips: '拖动干辣椒到鱼缸，|拖动水煮鱼到碗里', says: ['talk1', '水煮鱼，自带锅'] },
  ],
  game: {
    room: picture(backdrop('room')),
    window: picture('window', { at: WINDOW, size: 170 }),
    carbinet: picture(drawProp('cupboard', { open: 1 }), { ...CUPBOARD, hidden: true }),
    refrigerator: picture(drawProp('fridge', { open: 1 }), { ...FRIDGE, hidden: true }),
    girl: figure(girl, { at: [0, -390] }),
    table: picture('table', { stands: [0, -560], size: 490 }),
    bowlRoot: group(
      Object.fromEntries(
        Array.from({ length: 14 }, (_, i) => [
          `bowl${i + 1}`,
          picture(drawProp('bowl', { color: 'blue' }), { at: [-165, TABLE + 30 + i * 20], size: 96, hidden: true }),
        ]),
      ),
    ),
    rice: picture(
      'rice',
      { at: [0, TABLE + 60], ...BOWL },
      {
        itemRoot: results({
          1: food('chilliJar'),
          2: food('icon:garlic'),
          3: food(redNails, 116),
          4: food(drawProp('pillow', { color: 'red' })),
          5: food('icon:candle'),
          6: food('icon:hot-pepper'),
          7: food('sofa', 150),
          8: food('spicyStrips'),
          9: food(poster),
          10: food('curtains'),
          11: food(byItself({ hair: 'ponytail', color: 'red' })),
          12: food('sauceJar'),
          13: food('roastChicken'),
          14: food('icon:pot-of-food'),
        }),
      },
    ),
    riceNode: area([240, 220], { at: [0, TABLE + 90] }),
    chickenNode: figure(animal('chicken', { mood: 'worried' }), { at: [-290, FLOOR], scale: 0.42 }),
    fishTank: picture('fishTank', { stands: [280, FLOOR], size: 150 }),
  },
  boxes: {
    curtainFullBox: touched('curtains', { at: [WINDOW[0], WINDOW[1] - 10], size: [190, 260] }),
    curtainBox: carried('curtains', { at: [-165, WINDOW[1] - 10], size: [50, 250], reach: [80, 250], hidden: true }),
    lameiBox: carried(poster, { at: [-70, 255], size: 120 }),
    carbinetBox: touched('cupboard', CUPBOARD),
    spicyStripBox: carried('spicyStrips', { at: [120, 232], size: 62, reach: [110, 110], hidden: true }),
    refrigeratorBox: touched('fridge', FRIDGE),
    chilliSauceBox: carried('sauceJar', { at: [285, -90], size: 80, hidden: true }),
    sofaBox: carried('sofa', { stands: [-290, -262], size: 180 }),
    pillowBox: carried(drawProp('pillow', { color: 'red' }), { at: [-290, -192], size: 92 }),
    fingernailBox: carried(undefined, { at: [105, -190], size: [90, 110], inHand: redNails }),
    fingernail2Box: carried(undefined, { at: [-105, -190], size: [90, 110], inHand: redNails }),
    hairBox: carried(undefined, { at: [15, 45], size: [200, 230] }),
    chiliJarBox: carried('chilliJar', { stands: [130, TABLE], size: 72 }),
    candleBox: carried('icon:candle', { stands: [200, TABLE], size: 72 }),
    garlicBox: carried('icon:garlic', { stands: [-195, FLOOR], size: 80 }),
    dryPepper1Box: pepper(-95),
    dryPepper2Box: pepper(0),
    dryPepper3Box: pepper(95),
    spicyChickenBox: carried('roastChicken', { stands: [-290, FLOOR], size: 130, hidden: true }),
    boiledFishBox: carried('icon:pot-of-food', { stands: [280, FLOOR], size: 120, hidden: true }),
  },
});
