// He fell through time with a pile of shopping vouchers, and there is no shop
// in the cave. They are good for everything else: the painted bison sees red and runs, and behind it is the hole that blows the
// fire out. When the last one is gone he gets change: somebody has been there before him.

import { dot, line, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { area, backdrop, carried, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { renovationScene } from './renovation.scene.ts';

/**
 * The name is the property key itself, so hidden alone in braces means hidden: true. Renaming it
 * would break those shorthands.
 */
const hidden = true;
/**
 * Ground heights: things by the back wall stand on the first, people in front on the second at
 * scale 0.55 to 0.6. Counter and seller are set 30 and 50 below BACK, between the two rows.
 */
const [BACK, FRONT] = [-244, -470];

/**
 * Drawn around 0,0 so that it can be tilted and pinned anywhere: tray, wall, nose, hair and nappy
 * use this one drawing. The five dots run down x 36 from -24 to 24, between the cream field, which
 * ends at 24, and the right edge at 64.
 */
const voucher = drawing(
  () =>
    rect(-64, -34, 128, 68, '#f0525f', 8) +
    rect(-54, -26, 78, 52, '#fff1d6', 5) +
    written('满减', -48, -20, 66, 40, '#e0313a') +
    repeat(5, i => dot(36, -24 + i * 12, 3, '#fff1d6')),
);

/**
 * The meat has its slot from the start but is hidden, so at_9, at_win and at_win2 each have to
 * list it. Leave it out of one and his hand is empty during that line.
 */
const traveller = person('clerk', {
  mood: 'worried',
  slots: { meat: { icon: 'meat-on-bone', at: 'handLeft', size: 130, hidden } },
  acts: {
    while_start: { motion: 'scared', mood: 'shocked' },
    at_9: { motion: 'happy', mood: 'joy', shows: ['meat'] },
    at_win: { motion: 'eat', mood: 'happy', shows: ['meat'] },
    at_win2: { motion: 'still', mood: 'shocked', shows: ['meat'] },
    at_10: { motion: 'scared', mood: 'cry' },
  },
});
/**
 * One slot holds either the drops or the voucher, so the two are never seen together, and the size
 * goes from 46 to 90 with the swap. He stays sick in both states; only the act for spot 3 cheers
 * him up.
 */
const chief = (wiped: boolean) =>
  person('oldMan', {
    hair: 'messy',
    wears: 'rags',
    color: 'brown',
    mood: 'sick',
    slots: { nose: { icon: wiped ? voucher : 'sweat-droplets', at: 'face', size: wiped ? 90 : 46, dy: 26, z: 99 } },
    acts: { at_3: { motion: 'nod', mood: 'joy' } },
  });
const leaves = drawing(() =>
  repeat(14, i => {
    // Two rows of seven on a step of 22. Leaf 9 is the third of the second row: x is 2 * 22 - 66 +
    // 11 = -11 and y is 34. The 11 puts it between the two upper leaves at -22 and 0, and since a
    // leaf is 30 wide and 58 high, neighbours and rows overlap.
    const [x, y] = [(i % 7) * 22 - 66 + (i > 6 ? 11 : 0), i > 6 ? 34 : 0];
    return (
      shape(`${x},${y - 22} ${x + 15},${y + 4} ${x},${y + 36},0 ${x - 15},${y + 4}`, i % 2 ? '#4f9a45' : '#7cc15a') +
      line(`${x},${y - 14} ${x},${y + 28}`, '#3a7a35', 2)
    );
  }),
);
/** He wears what he is given as he wears leaves. */
const vouchers = collage(
  ...[0, 1, 2, 3, 4, 5].map(
    i => [voucher, (i % 2) * 56 - 28, 44 - Math.floor(i / 2) * 36, 74, i % 2 ? -8 : 8] as const,
  ),
);
/** Where somebody has painted a bison. */
const rock = drawing(
  () =>
    shape('-100,-30 -84,52 -20,70 60,64 100,20 88,-54 10,-70 -70,-62', '#e9d2ae') +
    repeat(3, i => line(`${i * 22 - 78},-46 ${i * 22 - 70},-22`, '#b5603a', 5)) +
    repeat(3, i => dot(i * 18 + 34, 50, 5, '#b5603a')),
);
/**
 * Leaves and vouchers share one slot with the same size and offset, so the new clothes sit where
 * the old ones did. Apart from them only the mood changes.
 */
const hunter = (isPaid: boolean) =>
  person('man', {
    hair: 'tangled',
    skin: 'tan',
    wears: 'rags',
    color: '#5f9a4a',
    mood: isPaid ? 'smug' : 'shy',
    slots: {
      leaves: { icon: isPaid ? vouchers : leaves, at: 'chest', size: 190, dy: 26 },
      spear: { icon: 'draw:spear', at: 'handRight', size: 260 },
    },
    acts: { at_5: 'handsOnHips' },
  });
/**
 * The bow is in both versions and only its hidden flag differs. Her spot opens after the hunter's
 * spot 5, which is why not_8 speaks of somebody else wearing red first.
 */
const woman = (bow: boolean) =>
  person('woman', {
    hair: 'long',
    wears: 'raggedDress',
    color: 'brown',
    mood: bow ? 'joy' : 'bored',
    slots: { bow: { icon: voucher, at: 'head', size: 110, dy: 22, hidden: !bow } },
    acts: { at_8: 'happy' },
  });
/**
 * Mood, nappy and motion hang on one flag, so the crying stops in the same swap that brings the
 * voucher.
 */
const baby = (nappy: boolean) =>
  person('baby', {
    mood: nappy ? 'joy' : 'cry',
    slots: { nappy: { icon: voucher, at: 'chest', size: 130, dy: 42, hidden: !nappy } },
    acts: { animation: nappy ? 'clap' : 'cry' },
  });
/**
 * The bitten voucher is shown by the act for spot 10, the drop that loses the level.
 */
const seller = person('man', {
  hair: 'messy',
  wears: 'rags',
  mood: 'bored',
  slots: { bitten: { icon: voucher, at: 'handRight', size: 130, hidden } },
  acts: { at_10: { motion: 'eat', mood: 'disgusted', shows: ['bitten'] } },
});
/**
 * Takes the seller's place once spot 9 is done. He is called man there, so talk5 lists that name
 * as well as pa_9. He needs no bitten voucher, because spot 9 also hides area_10, where one would
 * pay.
 */
const seated = person('man', { hair: 'messy', wears: 'rags', mood: 'joy', pose: 'sit' });

/**
 * Eight vouchers serve spots 1 to 8; spot 9 takes the suitcase, and 10 is the losing one, with
 * errorTips for tips. Spots 4 and 6 share place and reach: 4 starts hidden and is brought by 6,
 * once the bison has left that wall. not_1, not_3, not_7 and not_8 match the reactions that have a
 * when. The nine pictures of after_win2 make an untidy pile where the suitcase lay: for i 4, x is
 * -150, y is -394 and the tilt is 188 % 40 - 20 = 8.
 */
export default renovationScene({
  id: 24647,
  name: '原始人不收券',
  title: '在石器时代活下去',
  levelType: '搞笑',
  view: { at: [0, -130], width: 750 },
  bubbles: {
    talk1: { at: [-240, -85], who: 'mainSk' },
    talk2: { at: [-70, -110], who: ['pa_3', 'new_3'] },
    talk3: { at: [130, -85], who: ['pa_8', 'new_8'], tail: 'right' },
    talk4: { at: [-262, 55], who: 'new_5' },
    talk5: { at: [250, 110], who: ['man', 'pa_9'], tail: 'right' },
  },
  lines: {
    hollow: ['talk1', '里面空的，就剩个壳，真结实'],
    start: ['talk1', '刚领购物券就穿越了，没人认'],
    start2: ['talk5', '怎么又来个拿红叶子买肉的'],
    not_1: ['talk1', '点一张灭一张，哪来的风'],
    not_3: ['talk2', '擦了又流，这冷风吹得没完'],
    not_7: ['talk5', '火都快灭了，它冻得慌，你还扇'],
    not_8: ['talk3', '红的呀，有人敢穿我才敢戴'],
    win: ['talk1', '头一回，券没过期就用完了'],
    win2: ['talk5', '找你的红叶子，上一个人留下的'],
    win3: ['talk1', '背面写着，千万别买他的肉'],
  },
  vain: {
    sellerSk: ['talk5', '红叶子不换肉，我站了三万年'],
    mainSk: { brought: ['talk1', '给我没用，这里没有超市'], suitcase: 'hollow' },
    meat: ['talk5', '肉不白拿，我腿都站麻了'],
    counter: ['talk5', '这是柜台，搬走我上哪卖'],
    suitcase: 'hollow',
  },
  tray: { what: voucher, count: 8, size: 116 },
  behind: { cave: picture(backdrop('cave')) },
  spots: [
    {
      id: 1,
      tips: '拖动购物券到快灭的火',
      stands: [28, BACK],
      reach: [80, 130],
      was: ['fire', 84],
      becomes: ['fire', 130],
      says: ['talk1', '这张券，总算火了一把'],
    },
    {
      id: 7,
      tips: '拖动购物券给猛犸象',
      stands: [-80, BACK],
      reach: [170, 170],
      was: group({
        cold: picture('icon:mammoth', { stands: [-80, BACK], size: 170 }),
        after_1: picture('icon:sweat-droplets', { at: [-150, -100], size: 60, hidden }),
      }),
      becomes: group({
        mammoth: picture('icon:mammoth', { stands: [-80, BACK], size: 170 }),
        fan: picture(voucher, { at: [-158, -150], size: 80, angle: 40 }),
      }),
      says: ['talk5', '它说早热了，这大衣脱不下来'],
    },
    {
      id: 4,
      tips: '拖动购物券到漏风的洞',
      at: [210, 215],
      reach: [190, 150],
      hidden: true,
      was: group({
        hole: picture('icon:hole', { at: [212, 210], size: 130 }),
        wind: picture('wind', { at: [96, 205], size: 80, angle: 180 }),
      }),
      becomes: group({
        one: picture(voucher, { at: [197, 230], size: 110, angle: 12 }),
        two: picture(voucher, { at: [227, 190], size: 110, angle: -14 }),
      }),
      says: ['talk1', '不漏风了，墙纸满三百减四十'],
    },
    {
      id: 6,
      tips: '拖动购物券到墙上的画',
      at: [210, 215],
      reach: [190, 150],
      was: group({
        wall: picture(rock, { at: [212, 215], size: 180 }),
        painted: picture('icon:bison', { at: [210, 215], size: 115 }),
      }),
      becomes: group({
        red: picture(voucher, { at: [-318, 175], size: 80, angle: -20 }),
        bison: picture('icon:bison', { at: [-238, 200], size: 130, angle: 12 }),
        cross: picture('icon:anger-symbol', { at: [-180, 260], size: 50 }),
      }),
      says: ['talk5', '牛见了红，追到对面墙上去了'],
    },
    {
      id: 5,
      tips: '拖动购物券给穿树叶的猎人',
      at: [-265, -50],
      reach: [120, 200],
      was: figure(hunter(false), { at: [-265, BACK], scale: 0.42 }),
      becomes: figure(hunter(true), { at: [-265, BACK], scale: 0.42 }),
      says: ['talk4', '一身满减，野猪都追着我跑'],
    },
    {
      id: 9,
      tips: '拖动空箱子给卖肉的人',
      at: [280, -165],
      reach: [110, 240],
      was: figure(seller, { at: [270, BACK - 50], scale: 0.42 }),
      becomes: group({
        case: picture('icon:luggage', { stands: [270, BACK - 50], size: 120 }),
        man: figure(seated, { at: [270, BACK - 55], scale: 0.42 }),
      }),
      says: ['talk5', '能坐能躺还带盖，肉归你'],
    },
    {
      id: 3,
      tips: '拖动购物券给流鼻涕的酋长',
      at: [-60, -250],
      reach: [130, 250],
      was: figure(chief(false), { at: [-60, FRONT], scale: 0.55 }),
      becomes: figure(chief(true), { at: [-60, FRONT], scale: 0.55 }),
      says: ['talk2', '一张就擦净，我闻见肉了'],
    },
    {
      id: 8,
      tips: '拖动购物券给长头发的女人',
      at: [115, -260],
      reach: [130, 290],
      was: figure(woman(false), { at: [115, FRONT], scale: 0.55 }),
      becomes: figure(woman(true), { at: [115, FRONT], scale: 0.55 }),
      says: ['talk3', '他穿一身，不如我戴一朵'],
    },
    {
      id: 2,
      tips: '拖动购物券给哭着的宝宝',
      at: [275, -370],
      reach: [130, 170],
      was: figure(baby(false), { at: [275, FRONT], scale: 0.6 }),
      becomes: figure(baby(true), { at: [275, FRONT], scale: 0.6 }),
      says: ['talk3', '真吸水，这叶子哪棵树上摘的'],
    },
    {
      id: 10,
      errorTips: '您已游戏失败，不能拖动购物券买肉',
      at: [195, -155],
      reach: [80, 90],
      says: ['talk5', '嚼了半天没肉味，你出去'],
    },
  ],
  body: {
    counter: picture('boulder', { stands: [195, BACK - 30], size: 90 }),
    meat: picture('icon:meat-on-bone', { at: [195, -158], size: 90 }),
    sellerSk: area([110, 240], { at: [280, -165] }),
    mainSk: figure(traveller, { at: [-250, FRONT], scale: 0.58 }),
    after_win2: group(
      Object.fromEntries(
        [0, 1, 2, 3, 4, 5, 6, 7, 8].map(i => [
          `change${i}`,
          picture(voucher, { at: [-163 + (i % 3) * 13, -450 + i * 14], size: 88, angle: ((i * 47) % 40) - 20 }),
        ]),
      ),
      { hidden },
    ),
    suitcase: carried('icon:luggage', { at: [-150, -395], size: 105 }),
  },
});
