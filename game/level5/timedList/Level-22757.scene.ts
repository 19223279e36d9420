// A pancake stall is set up before the first customers wake. Somebody waits already, and it is a coat stand.
// “A set” is asked for by all, and a jacket with trousers is one, too.
// An egg goes with it, and the hen that lays it is at work already.

import { dot, line, oval, rect, repeat, scatter, shape } from '../../../art/draw.ts';
import { animal, drawing, drawProp, outfit, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { quoted, toDrag } from '../../stagecraft/tipWords.ts';
import { placing } from './placing.scene.ts';

/**
 * Painting order hides the seams: the counter's top overlaps the blue front by 2, and the lower
 * rail runs from 252 to 266, over the end of the front and down to where the stripes begin. Light
 * and dark stripes are 47 wide, so a pair repeats every 94. The foot at 360 covers their lower
 * ends, which reach 364.
 */
const cart = drawing(
  () =>
    rect(0, 0, 730, 26, '#fff3dc', 6) +
    rect(0, 24, 730, 230, '#bfe3f2') +
    rect(0, 92, 730, 12, '#5f97b8') +
    rect(0, 252, 730, 14, '#5f97b8') +
    repeat(8, i => rect(i * 94, 266, 47, 98, '#7fb8d8')) +
    repeat(8, i => rect(47 + i * 94, 266, 47, 98, '#6aa5c8')) +
    rect(0, 360, 730, 18, '#4f83a3', 6),
  () => ({ x: 0, y: 0, width: 730, height: 378 }),
);

/** Round, flat and without a handle: batter is spread on it. */
const GRIDDLE = drawing(
  () =>
    rect(22, 44, 86, 22, '#8b8798', 4) +
    dot(46, 56, 5, '#ff8a3d') +
    dot(65, 56, 5, '#ff8a3d') +
    dot(84, 56, 5, '#ff8a3d') +
    oval(65, 30, 64, 22, '#3c3848') +
    oval(65, 26, 62, 20, '#5d5870') +
    oval(50, 22, 26, 6, '#77728c'),
  () => ({ x: 0, y: 0, width: 130, height: 68 }),
);
/**
 * The inner shape lies about 8 inside the outer one and leaves a darker rim. Each triple in the
 * strings is x, y and radius: the first set makes pale blisters, the second small brown spots on
 * top of them.
 */
const CRISP = drawing(
  () =>
    shape('6,10 50,4 94,10 96,50 92,92 50,96 8,92 4,50', '#e9a83f') +
    shape('14,16 50,12 86,16 88,50 84,84 50,88 16,84 12,50', '#f7c564') +
    scatter('30,32,9 62,28,7 72,54,10 44,58,8 28,72,7 62,76,6', ([x, y, r]) => dot(x!, y!, r!, '#ffe0a0')) +
    scatter('48,40,3 36,50,2 76,36,3 56,68,3', ([x, y, r]) => dot(x!, y!, r!, '#b9742a')),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);

/**
 * One drawing serves as the card and as the suit seen at its place after it has been put there.
 * The guest who wears it at the end is dressed separately, with downJacket and red, so a change
 * here has to be made there as well.
 */
const SUIT = outfit('downJacket', { color: 'red' });

/**
 * The fields are read by position, and an optional one can't be skipped: a kind needs something in
 * the place of says before it. The row's index plus one becomes the card's id, which makes the
 * order binding. The suit is the 17th row, and place17, before_17 and after_17 count on that, as
 * do the other numbers in vain. The index LAID and the indexes of the two loose eggs depend on it
 * too, so a new good is easiest to add at the end.
 */
type Good = readonly [
  name: string,
  icon: Art | PropName,
  x: number,
  y: number,
  size: number,
  says?: string,
  kind?: string,
];
/** Eleven places have a note in place of a shadow, and some of these could mean two things. */
const NOTES: Readonly<Record<string, string>> = {
  铲子: '翻脸\n最快的',
  甜酱: '专说\n好话的',
  辣酱: '吃完\n找水的',
  收款码: '嘀一声的',
  衣裤: '喊一套就给',
  油条: '成双\n成对的',
  薄脆: '咔嚓\n一声的',
  葱花: '吃了聪明的',
  香菜: '一半人跑的',
  豆浆: '磨出来的',
  餐盒: '带走\n才用的',
};
/** Where they stand: on the cart's top, on its shelf, and around it. Eggs and stools are all alike. */
const GOODS: readonly Good[] = [
  ['铁板', GRIDDLE, -56, -20, 124, '先热着，我也先热着'],
  ['面糊', drawProp('bowl', { full: 1 }), 66, -18, 92, '绿豆的，别拿去敷脸'],
  ['鸡蛋', 'icon:egg', 164, -8, 76, '', 'egg'],
  ['鸡蛋', 'icon:egg', 240, -8, 76, '', 'egg'],
  ['鸡蛋', 'icon:egg', 316, -8, 76, '加一个蛋，咱就是朋友', 'egg'],
  ['铲子', 'spatula', -164, -4, 90],
  ['甜酱', drawProp('sauceJar', { color: 'brown' }), -250, -6, 82, '多刷点，少说话'],
  ['辣酱', 'chilliJar', -328, -6, 74, '微辣，就是哭一小会儿'],
  ['油条', 'friedDough', 170, -164, 96],
  ['薄脆', CRISP, -50, -164, 84, '咬一口，整条街都听见'],
  ['葱花', 'springOnion', 280, -164, 86],
  ['香菜', 'icon:herb', -160, -164, 80, '一半人要，一半人跑'],
  ['豆浆', 'icon:cup-with-straw', -270, -164, 76],
  ['餐盒', 'icon:takeout-box', 60, -164, 84],
  ['招牌', 'icon:placard', 300, 104, 120, '祖传的，上个月传给我的'],
  ['凳子', 'stool', -290, -330, 100, '谁排累了，谁先坐会儿'],
  ['衣裤', SUIT, 44, 92, 84, '难怪喊他半天不理我'],
  ['收款码', 'qrCode', 170, 92, 84, '这个最要紧，摆正'],
];

/** From behind it is a customer in a woollen hat, but for the feet. */
const COAT_STAND = drawing(
  () =>
    rect(70, 90, 11, 214, '#a8703f') +
    line('75,286 34,314', '#a8703f', 11) +
    line('75,286 117,314', '#a8703f', 11) +
    line('75,286 75,318', '#8a5a30', 11) +
    line('36,128 75,112 115,128', '#a8703f', 9) +
    dot(75, 12, 13, '#ffffff') +
    oval(75, 58, 44, 44, '#3f8f86') +
    rect(30, 66, 90, 26, '#2f6f68', 12) +
    rect(42, 92, 66, 24, '#ffb627', 12),
  () => ({ x: 0, y: 0, width: 150, height: 324 }),
);
/**
 * The suit takes its starting place from this point, 22 lower, at -164, -407, so it still hangs on
 * the stand when the stand is moved.
 */
const STAND = [-164, -385] as const;

/** She sits on the third egg. */
const [HEN, LAID] = [[300, -385], 4] as const;

/**
 * Loose goods lie in two rows of nine, 82 apart. Index 10 is in column 1 of the second row, at
 * -246, -605, with -10 as its third number. Eggs 2 and 3 move one column right, filling the gap of
 * the egg under the hen and leaving free the column at -164, below the coat stand. That egg lies
 * at 278, -363. A good with a note gets a hint, another one a shape. The two figures of the guest
 * share place and scale, so he seems to change clothes when after_win2 takes over from
 * before_win2.
 */
export default placing({
  id: 22757,
  component: 'ListPictureLevelBase',
  name: '煎饼果子来一套',
  title: '把煎饼摊摆起来',
  levelType: '搞笑',
  TimerNum: 120,
  view: { at: [0, 82], width: 740 },
  bubbles: {
    cook: { at: [-70, 240], who: 'cookSk' },
    guest: { at: [40, -230], who: ['wrapped', 'after_win'], tail: 'right' },
  },
  lines: {
    start: ['cook', '六点开张，那位都排半天了'],
    win: ['guest', '大姐，来一套，冻死我了'],
    win2: ['cook', '来，上衣裤子，一套'],
    win3: ['guest', '那，再加个蛋'],
    win4: ['cook', '给，刚下的，捂捂手'],
  },
  hints: { goes: true, letters: 22, color: '#a8443c', width: 116 },
  vain: {
    hen: ['cook', '它来上班的，别催'],
    before_17: { stand: ['cook', '人家没伸手，兴许还没想好'] },
    place17: ['cook', '那是现成的，不用我摊'],
    place6: { item15: ['cook', '招牌不能翻脸，祖传的'] },
    place7: { item8: ['cook', '它一开口，人就哭'] },
    place8: { item7: ['cook', '甜的吃完不找水，找我添'], item13: ['cook', '豆浆就是水，还找啥'] },
    place9: { item11: ['cook', '葱是一把一把的，不成对'] },
    place11: { item12: ['cook', '香菜不管聪明，专管吓人'] },
    place12: { item11: ['cook', '葱花谁都要，没人跑'] },
    place13: { item2: ['cook', '面糊也是磨的，喝着糊嘴'] },
    place18: { item10: ['cook', '扫薄脆，只能扫出渣来'] },
    place10: { item18: ['cook', '这张没味，夹不了'] },
    brought: ['cook', '那儿不对，看印子，看字条'],
  },
  behind: {
    street: picture(backdrop('street')),
    cookSk: figure(person('oldWoman', { wears: 'chef', slots: { hat: { look: 'chefHat' } } }), {
      at: [-130, -25],
      scale: 0.48,
    }),
    cart: picture(cart, { at: [0, -144] }),
  },
  before: {
    stand: picture(COAT_STAND, { at: STAND, size: [116, 250] }),
    hen: figure(animal('chicken', { mood: 'smug' }), { at: HEN, scale: 0.42, z: 99 }),
    after_17: group({ before_win2: picture(SUIT, { at: [44, 106], size: 58 }) }, { hidden: true }),
    after_win: group(
      { before_win2: figure(person('father', { wears: 'shorts', mood: 'cold' }), { at: [130, -550], scale: 0.62 }) },
      { hidden: true },
    ),
    after_win2: group(
      {
        wrapped: figure(
          person('father', {
            mood: 'shocked',
            wears: 'downJacket',
            color: 'red',
            slots: { after_win4: { icon: 'egg', at: 'handRight', size: 76, hidden: true } },
            acts: { at_win4: { motion: 'still', mood: 'shocked' } },
          }),
          { at: [130, -550], scale: 0.62 },
        ),
        dog: figure(animal('dog', { mood: 'hungry' }), { at: [-50, -550], scale: 0.5 }),
      },
      { hidden: true },
    ),
  },
  cards: GOODS.map(([name, icon, x, y, size, says, kind], i) => ({
    id: i + 1,
    name,
    icon,
    at: [x, y] as const,
    size,
    ...(NOTES[name] ? { hint: NOTES[name] } : { shape: true as const }),
    inHand: name === '衣裤' ? 172 : Math.min(size, 82),
    lies:
      i === LAID
        ? ([HEN[0] - 22, HEN[1] + 22] as const)
        : name === '衣裤'
          ? ([STAND[0], STAND[1] - 22] as const)
          : ([
              -328 + ((i === 2 || i === 3 ? i + 1 : i) % 9) * 82,
              -515 - Math.floor(i / 9) * 90,
              ((i * 37) % 40) - 20,
            ] as const),
    ...(name === '衣裤' && { full: null }),
    tip: toDrag(name, NOTES[name] ? quoted(NOTES[name]) : '它的影子'),
    ...(says && { says: ['cook', says] as const }),
    ...(kind && { kind }),
  })),
});
