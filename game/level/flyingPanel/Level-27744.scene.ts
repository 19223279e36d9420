// It pours, and a man offers her a place under his umbrella. She makes herself up with whatever
// the rain can't spoil. He sells umbrellas.

import { line, path, rect, repeat } from '../../../art/draw.ts';
import { COVERED, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, collage, component, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { BY_PANELS, dressUpScene } from './dressUp.scene.ts';

/** A street in the rain. */
const GREY = '#b4c0d2';
/**
 * Wins the fifth step; one edit here changes both the panel picture and the garment.
 */
const TOP = { color: 'red', sleeve: 'none', neck: 'strap', print: 'flowers', printColor: 'white' } as const;
/**
 * Shared in the same way by the sixth step. The flared trousers beside it have no constant, so
 * their colour has to be changed in two places.
 */
const SKIRT = { color: 'sky', length: 0.5, flare: 22, folds: 7 } as const;

/**
 * The steps undress her by slot name: `mei` and `hu` together in the third, `shenti` in the
 * fourth, then `yifu` and `kuzi`. Both choices of the fourth bring `body: 'normal'`, so she has a
 * body again whichever she takes. `kuzi` and `yifu` share colour and dots because they are one
 * pair of pyjamas, taken off in two steps.
 */
const woman = person('woman', {
  hair: 'tangled',
  wears: 'nothing',
  shoes: 'slippers',
  shoeColor: 'pink',
  slots: {
    shenti: { body: 'fat' },
    mei: { look: 'monobrow' },
    hu: { look: 'moustache' },
    yanquan: { look: 'eyeBags' },
    kuzi: { wear: 'trousers', color: 'sky', print: 'dots', ease: 5, flare: 7 },
    yifu: { wear: 'top', color: 'sky', print: 'dots', sleeve: 'long', loose: 1, ease: 5, collar: 'white' },
  },
  acts: {
    at_start_2: { motion: 'wave', mood: 'happy' },
    at_won_2: { motion: 'still', mood: 'shy' },
    at_won_3: { motion: 'still', mood: 'shocked' },
    at_won_4: { motion: 'angry', mood: 'angry' },
    at_lost: { motion: 'still', mood: 'shy' },
  },
});
/** Its stick is long enough to hold it over his head with his arm down. */
const umbrella = drawing(
  () =>
    rect(-9, -640, 18, 610, '#433b6b', 8) +
    path('M0 -34Q0 10 -34 10T-64 -24', 'none', 'stroke="#8a4b33" stroke-width="22" stroke-linecap="round"') +
    path(
      'M-215 -410Q-200 -612 0 -620Q200 -612 215 -410Q172 -446 129 -410Q86 -446 43 -410Q0 -446 -43 -410Q-86 -446 -129 -410Q-172 -446 -215 -410z',
      '#8d65c5',
    ),
  () => ({ x: -215, y: -640, width: 430, height: 662 }),
);
/**
 * `grip` is a share of the umbrella's box: 0.5 × 430 - 215 = 0 is the middle of the stick, and
 * 0.95 × 662 - 640 is about -11, just below the stick's end at -30, where the hook is. Changing
 * the box in `umbrella` therefore moves the point he holds.
 */
const seller = person('man', {
  wears: 'trenchCoat',
  mood: 'happy',
  slots: { umbrella: { icon: umbrella, at: 'handLeft', size: 600, grip: [0.5, 0.95], z: -5 } },
  acts: {
    at_right: { motion: 'idle', mood: 'love' },
    at_wrong: { motion: 'idle', mood: 'worried' },
    at_won: { motion: 'idle', mood: 'love' },
    at_won_3: { motion: 'talk', mood: 'happy' },
    at_lost: { motion: 'idle', mood: 'scared' },
  },
});
/**
 * One still picture with all the drops in it. Nothing is random, so it comes out the same each
 * time it is drawn.
 */
const drops = drawing(
  () =>
    repeat(64, i => {
      // Wrapping at 800 scatters the drops: number 5 starts at x 685, number 6 at 822 - 800 = 22.
      // As 137 and 800 share no factor, no two of the 64 start at the same x.
      const [x, y] = [(i * 137) % 800, (i * 263) % COVERED.height];
      // A stroke ends 12 to the left and 64 lower, so number 6 runs from x 22 to 10. Only its
      // start is wrapped, and its end may lie past the edge of the box.
      return line(`${x},${y} ${x - 12},${y + 64}`, '#b9dcf5', 5, 'stroke-linecap="round" opacity=".7"');
    }),
  () => ({ x: 0, y: 0, width: 800, height: COVERED.height }),
);
/**
 * Sits on the node, so the whole sheet of rain moves and not the single drops.
 */
const pours = component('NodeAnimation', { motion: 'float', size: 16, seconds: 0.5 });
/**
 * Used as `rain` in `s1` and as `rain2` in `s2`, listed last in both, after the figures it falls
 * in front of.
 */
const rain = picture(drops, { at: [0, 0], through: true, has: [pours] });

/**
 * The answers have to agree with the list in the play file, whose last entry is the `opening` of
 * the eighth step. There `third` puts on what the left and right choices hold singly. Figures and
 * bubbles share an x, 300 for `nan` and `nan_talk`, 215 and -150 at the end, and have to be moved
 * together. `_rolePosX` likewise begins with -20, the x of `nv`. The price stands twice, on the
 * sign in `after_won_3` and in the line `won_3`.
 */
export default dressUpScene({
  id: 27744,
  isSilent: true,
  loses: BY_PANELS,
  waits: true,
  name: '雨天也要美',
  title: '选不怕雨的打扮',
  set: { flightSeconds: 4, _rolePosX: [-20, -165, 60] },
  levelType: '变美',
  view: { at: [0, -175], width: 700 },
  bubbles: {
    nv_talk: { at: [0, 0] },
    nan_talk: { at: [300, -28], tail: 'right' },
    nv_talk2: { at: [-150, 30], who: 'jiesuan_nv' },
    nan_talk2: { at: [215, 46], who: 'jiesuan_nan', tail: 'right' },
  },
  speaks: 'nv_talk',
  lines: {
    start: ['nan_talk', '美女，雨这么大，来伞下试试'],
    start_2: ['nv_talk', '等我一分钟，先美一下'],
    over: ['nv_talk', '好了，伞往我这边挪挪'],
    won: ['nan_talk2', '你太好看了，我都不忍心说'],
    won_2: ['nv_talk2', '说吧，我不会拒绝的'],
    won_3: ['nan_talk2', '伞二十块，好看的打八折'],
    won_4: ['nv_talk2', '你是卖伞的呀'],
    lost: ['nan_talk2', '这伞漏雨，你别过来'],
    nothing: ['nv_talk', '光站着，只能收到雨水'],
  },
  steps: [
    {
      asks: '鸟窝头，趁雨没停赶紧弄',
      hides: ['hair'],
      left: ['洗发水', 'icon:lotion-bottle', '天上的水，比我家水压还大', { hair: 'long', color: 'chestnut' }],
      right: ['吹风机', 'hairDryer', '吹了半天，吹的都是雨', { hair: 'messy', color: 'chestnut' }],
      answer: 'left',
    },
    {
      asks: '脸上全是水，得抹个不怕兑水的',
      left: ['粉底', 'compact', '像刚刷的墙，就是干不了', { look: 'facePaint', color: 'white' }],
      right: ['精华', 'sprayBottle', '补了三斤水，真水灵', { look: 'makeup' }, ['yanquan']],
      answer: 'right',
    },
    {
      asks: '眉毛连成一条，偏偏我脸皮薄',
      hides: ['mei', 'hu'],
      left: ['脱毛膏', 'tube', '一抹就掉，雨还帮我冲了'],
      right: ['胶带', 'tape', '撕是撕下来了，脸也跟着起来了', { look: 'puffyCheeks' }],
      answer: 'left',
    },
    {
      asks: '伞小得瘦点，可我还得站得住',
      hides: ['shenti'],
      left: ['减脂餐', 'icon:green-salad', '连吃三个月，雨还没停', { body: 'normal' }],
      right: ['空盘子', 'plate', '伞够用了，我站不住了', [{ body: 'normal' }, { look: 'eyeBags' }]],
      answer: 'left',
    },
    {
      asks: '睡衣吸饱了水，重十斤',
      hides: ['yifu'],
      left: [
        '棉大衣',
        outfit('coat', { color: 'navy', length: 0.5 }),
        '更重了，我迈不动腿',
        { wear: 'coat', color: 'navy', length: 0.5 },
      ],
      right: ['性感吊带', outfit('top', TOP), '布就这么点，湿不到哪去', { wear: 'top', ...TOP }],
      answer: 'right',
    },
    {
      asks: '裤腿拖在水里，都养上鱼了',
      hides: ['kuzi'],
      left: ['百褶裙', outfit('skirt', SKIRT), '转一圈，甩干了', { wear: 'skirt', ...SKIRT }],
      right: [
        '喇叭裤',
        drawProp('flares', { color: 'wine' }),
        '这回一边一条鱼',
        { wear: 'trousers', color: 'wine', flare: 20 },
      ],
      answer: 'left',
    },
    {
      asks: '雨从上面灌，进来得出得去',
      hides: ['shoes'],
      left: ['雨靴', 'alone', '灌满了，里面能泡脚', { shoes: 'boots', color: 'yellow' }],
      right: ['凉鞋', 'icon:womans-sandal', '水从前面进，后面出', { shoes: 'heels', color: 'red' }],
      answer: 'right',
    },
    {
      asks: '项链和包包，少一样都不成套',
      left: ['项链', 'necklace', '光有项链，手空着', { look: 'necklace', color: 'gold' }],
      right: ['包包', 'icon:handbag', '光有包，脖子凉', { icon: 'handbag', at: 'handRight', size: 110 }],
      third: [
        '全套首饰',
        collage(['necklace', -34, 24, 96], ['icon:handbag', 36, -24, 96]),
        '齐了，雨水见了我都得让路',
        [
          { look: 'necklace', color: 'gold' },
          { icon: 'handbag', at: 'handRight', size: 110 },
        ],
      ],
      opening: 'join',
      tips: '右滑项链，|左滑包包，角色留在中间',
      answer: 'third',
    },
  ],
  s1: {
    street: picture(backdrop('street', 'sunless'), { tint: GREY }),
    stock: picture('icon:closed-umbrella', { at: [196, -462], size: 96 }),
    stock2: picture('icon:closed-umbrella', { at: [226, -446], size: 96 }),
    nan: figure(seller, { at: [300, -500], scale: 0.8 }),
    nv: figure(woman, { at: [-20, -540], scale: 1 }),
    rain,
  },
  s2: {
    street2: picture(backdrop('street', 'sunless'), { tint: GREY }),
    after_won_3: group(
      {
        counter: picture('counter', { stands: [60, -360], size: [560, 190] }),
        s1u: picture('icon:umbrella', { at: [-10, -95], size: 120 }),
        s2u: picture('icon:umbrella', { at: [95, -95], size: 120 }),
        s3u: picture('icon:closed-umbrella', { at: [50, -190], size: 100 }),
        price: words('雨伞20元', { letters: 34, color: '#ffffff', rim: '#4a3558' }, { at: [32, -272] }),
      },
      { hidden: true },
    ),
    jiesuan_nan: figure(seller, { at: [215, -500], scale: 0.95 }),
    jiesuan_nv: figure(woman, { at: [-150, -540], scale: 1 }),
    rain2: rain,
  },
});
