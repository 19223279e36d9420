// A star is dressed in eighteen pieces, each in its own place. He plays the hind legs of the horse, and one piece has told it.

import { dot, line, rect, shape } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { area, backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { onCloth } from '../listPlacement/rolePages.scene.ts';
import { toolJobScene } from './toolJob.scene.ts';

/**
 * Shorthand for the slots and groups that start out unseen. The sweat in before_1 goes without it,
 * since he has it until he is wiped with the towel.
 */
const hidden = true;

/** Two men in one horse. */
const legs = (x: number, trousers: string, boots: string) =>
  [x, x + 58]
    .map(
      at =>
        line([[at, -190] as const, [at, -40] as const], trousers, 34) +
        shape(`${at - 46},0,0 ${at - 44},-26 ${at - 16},-62,0 ${at + 20},-62,0 ${at + 20},0,0`, boots),
    )
    .join('');
/**
 * The head is on the left, so the legs at 82 are the hind ones, in dark boots like those the star
 * puts on. Both pairs come first, because the body has to cover their tops: they begin at -190 and
 * the belly ends at -160. The hoofs, or rather the boots, are at y 0 and everything else is above,
 * in negative numbers. The second function gives the frame by hand, 600 by 547 and down to y 2, so
 * that the picture can stand on its feet at the place that stands names.
 */
const steed = drawing(
  () =>
    legs(-130, '#e8657a', '#c98a4a') +
    legs(82, '#5ab4f2', '#2f2a3e') +
    line('186,-300 236,-290 246,-210 232,-150', '#2f2a3e', 30) +
    shape('-190,-250 -180,-338 -110,-366 120,-366 196,-330 200,-220 168,-160 -150,-160', '#a56a4f') +
    shape('-196,-230 -206,-400 -196,-470 -120,-470 -96,-400 -70,-330 -110,-250', '#a56a4f') +
    shape('-130,-500 -196,-500 -300,-430 -330,-380 -300,-350 -190,-390 -120,-430', '#b97d60') +
    shape('-170,-486 -164,-536,0 -130,-492', '#a56a4f') +
    line('-116,-500 -84,-440 -66,-370', '#2f2a3e', 32) +
    dot(-200, -452, 11, '#2f2a3e') +
    dot(-306, -390, 7, '#6f4433') +
    [-300, -270, -240, -210].map(y => line(`4,${y} 24,${y - 6}`, '#f3d9b1', 7)).join('') +
    line('14,-356 14,-170', '#7a4a38', 5),
  () => ({ x: -340, y: -545, width: 600, height: 547 }),
);

/** It passes for the whisk that sages carry. */
const tail = drawing(
  () =>
    shape('-30,-104 30,-104 24,-66 0,-54 -24,-66', '#a56a4f') +
    line('0,-70 14,-20 -8,30 10,92', '#2f2a3e', 30) +
    line('4,-60 20,0 2,70', '#4a4260', 7),
);

/** On its strap, which goes round him. */
const tailWorn = collage([tail, 0, 0, 110], [drawing(() => rect(0, -10, 100, 20, '#a56a4f', 6)), 50, 44, 100]);

/**
 * Each after_ slot has the id of the step that puts the piece on, so the numbers have to follow
 * the table in steps. The order here is not that of the ids: the underclothes come before the
 * robe, and the robe before the belly, tail and cape. Step 14 has two slots, one flag to each
 * side, mirrored by flip and dx. dy grows downward: the flags at -150 stand high behind him, and
 * the tail at 130 hangs low. The perfume, step 18, has no slot, as its sparkles are a picture in
 * game.
 */
const star = person('man', {
  hair: 'slick',
  wears: 'pyjamas',
  mood: 'smug',
  slots: {
    before_1: { look: 'sweat' },
    after_2: { wear: 'robe', color: 'white', hidden },
    after_5: { wear: 'emperor', color: 'red', length: 0.88, hidden }, // what is below it looks out
    after_6: { icon: tailWorn, at: 'behind', size: 116, dx: -84, dy: 130, hidden },
    after_4: { look: 'roundBelly', color: 'red', hidden },
    after_7: { look: 'oily', hidden },
    after_8: { look: 'raisedBrows', hidden },
    after_10: { icon: 'draw:goldBand', color: 'wine', at: 'head', size: 130, dy: 72, hidden },
    after_15: { icon: 'draw:necklace', at: 'chest', size: 190, z: 90, hidden },
    after_9: { look: 'makeup', hidden },
    after_3: { shoes: 'boots', color: 'black', hidden },
    after_12: { look: 'longBeard', hidden },
    after_13: { look: 'cape', color: 'gold', hidden },
    after_14: { icon: 'triangular-flag', at: 'behind', size: 190, dx: -120, dy: -150, flip: true, hidden },
    after_14b: { icon: 'triangular-flag', at: 'behind', size: 190, dx: 120, dy: -150, hidden },
    after_11: { look: 'phoenixHat', hidden },
    after_16: { icon: 'draw:sword', at: 'handRight', size: 210, hidden },
    after_17: { icon: 'folding-hand-fan', at: 'neck', size: 170, dx: 84, dy: -50, z: 1, hidden },
  },
});
/** Somewhere on him, or on either side of him. */
const spot = (y: number, x = 0) => area([70, 70], { at: [80 + x, y] });
/**
 * She has no slots and no acts, so no step changes her looks. Her name in game, dresser, is also
 * what the bubble talk2 and her line in vain refer to, so the three have to stay alike.
 */
const dresser = person('oldWoman', {
  wears: 'overalls',
  mood: 'neutral',
});

/**
 * The first spot of each step is the one that has a name in places; the further ones, such as
 * cheek2 or thighs, are there to be hit as well. The robe needs four: chest, body and belly are
 * only 22 apart, at -38, -60 and -82, with areas 70 high, so a drop on one is easily a drop on its
 * neighbour. The place is called crownPlace because crown is already the tool.
 */
export default toolJobScene({
  id: 29184,
  name: '十八件行头',
  title: '十八件行头各就各位',
  reach: 80,
  inHand: 1.8,
  TimerNum: 200,
  timeWaits: true,
  inTableOrder: true,
  levelType: '搞笑',
  teller: 'man',
  messageAt: [0, -432],
  view: { at: [0, 80], width: 740 },
  bubbles: {
    talk1: { at: [60, 225], who: 'starSk', tail: 'right' },
    talk2: { at: [-245, 20], who: 'dresser' },
  },
  lines: {
    start: ['talk1', '今晚首演，十八件，一件不能少'],
    start2: ['talk2', '您演的啥角，穿这么多'],
    win: ['', '前腿：准备好了吗，后腿'],
    win2: ['', '后腿：好了，前腿，你慢点走'],
  },
  vain: {
    pads: ['talk2', '三碗饭吃下去，哪儿先鼓'],
    band: ['talk1', '往两边勒，眼睛就吊起来了'],
    fan: ['talk1', '手要拿剑，热的是后脖子'],
    flags: ['talk1', '将军的旗，自己是看不见的'],
    base: ['talk2', '脸上哪儿最高，先油哪儿'],
    pearls: ['talk1', '一点头就响，你说挂哪儿'],
    cape: ['talk1', '一走就飘，得有俩地方扛着'],
    brows: ['talk1', '左边演悲，右边演喜，就差颜色'],
    tail: ['talk1', '这不是拿着的，往后腰别'],
    towel: ['talk1', '露水，都是从最上头下来的'],
    perfume: ['talk1', '一会儿得抬胳膊，哪儿最熏人'],
    dresser: ['talk2', '我还演啥，我演的是累'],
    brought: [
      ['talk1', '挂错地方了，小心发型'],
      ['talk2', '这件不戴那儿'],
    ],
  },
  tools: {
    towel: ['towel', '毛巾'],
    under: [outfit('robe', { color: 'white' }), '里衣'],
    boots: [byItself({ shoes: 'boots', color: 'black' }), '高靴'],
    pads: [drawProp('pillow', { color: 'red' }), '三碗饭'],
    robe: [outfit('emperor', { color: 'red' }), '大红袍'],
    tail: [tail, '大拂尘'],
    base: ['creamJar', '底油'],
    brows: ['browPencil', '半悲半喜'],
    rouge: ['compact', '害羞'],
    band: [drawProp('goldBand', { color: 'wine' }), '精神带'],
    crown: [byItself({ look: 'phoenixHat' }), '金冠'],
    beard: [onCloth(byItself({ look: 'longBeard' })), '长髯'],
    cape: [drawProp('cape', { color: 'gold' }), '一走带风'],
    flags: ['icon:triangular-flag', '卡门的旗'],
    pearls: ['necklace', '点头会响'],
    sword: ['sword', '宝剑'],
    fan: ['icon:folding-hand-fan', '后脑风'],
    perfume: ['perfume', '香水'],
  },
  quotes: true,
  places: {
    brow: '脑门上',
    chest: '胸口',
    feet: '脚上',
    belly: '肚子上',
    body: '身上',
    waist: '后腰',
    nose: '鼻子上',
    eyebrow: '眉毛上',
    cheek: '脸蛋上',
    temple: '太阳穴',
    crownPlace: '头顶',
    chin: '下巴上',
    shoulder: '肩膀上',
    back: '后背上',
    neck: '脖子上',
    hand: '手里',
    collar: '后领子',
    armpit: '胳肢窝',
  },
  steps: [
    { id: 1, takes: 'towel', onto: 'brow', works: 'rub' },
    { id: 2, takes: 'under', onto: 'chest' },
    { id: 3, takes: 'boots', onto: 'feet' },
    { id: 4, takes: 'pads', onto: 'belly' },
    { id: 5, takes: 'robe', onto: ['body', 'chest', 'belly', 'thighs'] },
    { id: 6, takes: 'tail', onto: ['waist', 'waist2', 'waist3'] },
    { id: 7, takes: 'base', onto: 'nose', works: 'rub' },
    { id: 8, takes: 'brows', onto: 'eyebrow', works: 'dab' },
    { id: 9, takes: 'rouge', onto: ['cheek', 'cheek2'], works: 'dab' },
    {
      id: 10,
      takes: 'band',
      onto: ['temple', 'temple2', 'brow', 'eyebrow'],
      works: 'shake',
    },
    { id: 11, takes: 'crown', onto: 'crownPlace' },
    { id: 12, takes: 'beard', onto: 'chin' },
    { id: 13, takes: 'cape', onto: ['shoulder', 'shoulder2'] },
    { id: 14, takes: 'flags', onto: ['back', 'back2'] },
    { id: 15, takes: 'pearls', onto: 'neck' },
    { id: 16, takes: 'sword', onto: ['hand', 'hand2'] },
    { id: 17, takes: 'fan', onto: ['collar', 'collar2'] },
    {
      id: 18,
      takes: 'perfume',
      onto: ['armpit', 'armpit2'],
      works: 'dab',
    },
  ],
  game: {
    dressingRoom: picture(backdrop('room', 'evening')),
    dressingTable: picture('dressingTable', { stands: [-90, -235], size: 330 }),
    rack: picture(drawProp('clothesRack', { full: 1 }), { stands: [285, -245], size: 330 }),
    before_win: group({
      starSk: figure(star, { at: [80, -345], scale: 1.12 }),
      after_18: picture('sparkles', { at: [4, -46], size: 64, hidden }),
      dresser: figure(dresser, { at: [-250, -345], scale: 0.86 }),
    }),
    brow: spot(149),
    eyebrow: spot(122),
    nose: spot(88),
    cheek: spot(80, -48),
    cheek2: spot(80, 48),
    temple: spot(122, -80),
    temple2: spot(122, 80),
    crownPlace: spot(220),
    chin: spot(48),
    neck: spot(20),
    collar: spot(24, -36),
    collar2: spot(24, 36),
    shoulder: spot(-4, -70),
    shoulder2: spot(-4, 70),
    back: spot(30, -110),
    back2: spot(30, 110),
    armpit: spot(-46, -72),
    armpit2: spot(-46, 72),
    chest: spot(-38),
    belly: spot(-82),
    waist: spot(-112),
    waist2: spot(-132, -60),
    waist3: spot(-132, 60),
    body: spot(-60),
    thighs: spot(-190),
    hand: spot(-106, -114),
    hand2: spot(-106, 114),
    feet: spot(-325),
    after_win: group(
      {
        theatre: picture(backdrop('stage')),
        steed: picture(steed, { stands: [30, -345] }),
      },
      { hidden },
    ),
  },
});
