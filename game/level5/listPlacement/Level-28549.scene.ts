// Seven heroes of old come out of the bath, and the landlady has tidied up their things. She has labelled them as she
// understands them: a staff for the washing, a roll of guests. One of them has made a temple of himself, with his tail for a
// flagpole, and the one without a penny is the god of wealth. Nobody pays, and the washing still hangs on the staff.
// It weighs six tons, and she has lifted it every day.

import { dot, line, oval, pair, rect, shape } from '../../../art/draw.ts';
import { animal, byItself, drawing, outfit, person } from '../../../art/index.ts';
import { backdrop, collage, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { MONKEY_KING } from './monkeyKing.scene.ts';
import { onCloth, rolePagesScene } from './rolePages.scene.ts';
import { fireWheels } from './things.scene.ts';

/**
 * Two bare strokes on one centre, with no fill, so whatever is behind shows through the hole. The
 * wide one runs from radius 64 to 88 (76 with 12 either side) and the narrow one from 71 to 85.
 * That leaves a dark rim of 7 inside and 3 outside, and the ring looks round and not flat. The
 * narrow one has to come second, or the wide one would cover it whole. The same drawing serves as
 * the card and as what he holds, so a change shows in both.
 */
const goldRing = drawing(
  () =>
    dot(0, 0, 76, 'none', 'stroke="#e8951e" stroke-width="24"') +
    dot(0, 0, 78, 'none', 'stroke="#ffd23f" stroke-width="14"'),
);
/**
 * Later strokes lie over earlier ones, and the order hides the joints: first the shaft, then the
 * fork, then the three blades, and the light ridge last of all. The side blades start at y -82
 * while the prongs end at -86, so the ends of the prongs are tucked under the metal. Up is
 * negative here: the middle tip at -182 stands 40 above the side tips at -142. The ridge, from
 * -146 to -52, stays inside the middle blade, which runs from -182 to -40. Move a blade and its
 * prong or ridge has to go with it.
 */
const threePoints = drawing(
  () =>
    line('0,-40 0,130', '#8a4d28', 20) +
    line('-54,-86 -54,-54 0,-32 54,-54 54,-86', '#e8951e', 20) +
    shape('-74,-82,0 -54,-142,0 -34,-82,0', '#7f8bab') +
    shape('34,-82,0 54,-142,0 74,-82,0', '#7f8bab') +
    shape('-24,-40,0 -22,-110 0,-182,0 22,-110 24,-40,0', '#7f8bab') +
    line('0,-146 0,-52', '#c3cbdd', 8),
);
/** A monk's cap. */
const monkCap = drawing(
  () =>
    shape('-62,30,0.2 -54,-18,0.4 0,-52,0.5 54,-18,0.4 62,30,0.2', '#3b3552') + rect(-66, 18, 132, 20, '#d9a441', 8),
);
/** Whoever holds it gets all he wants. To the landlady it is for soup. */
const ruyi = drawing(
  () =>
    line('-64,104 -50,58 -12,26 4,-20 18,-58', '#2f7d5c', 26) +
    line('-64,104 -50,58 -12,26 4,-20 18,-58', '#6fcf9f', 14) +
    pair(s => dot(30 + s * 34, -74, 25, '#2f7d5c')) +
    dot(30, -94, 32, '#2f7d5c') +
    pair(s => dot(30 + s * 33, -75, 17, '#8fe0b6')) +
    dot(30, -94, 23, '#8fe0b6') +
    dot(30, -86, 10, '#ffd23f') +
    line('-64,104 -76,124', '#e8304f', 7) +
    line('-62,104 -60,128', '#e8304f', 7),
);
/** One for him and one for her. */
const twoSwords = collage(['sword', -20, -8, 150], ['sword', 20, 16, 150]);

/** One of the names has run. */
const wetList = collage(
  ['icon:scroll', 0, 0, 110],
  [
    drawing(() => oval(0, 0, 24, 9, '#5b4a78', 'opacity=".75"') + oval(16, 10, 9, 6, '#5b4a78', 'opacity=".6"')),
    4,
    0,
    52,
  ],
);

/** What the landlady takes his things for. */
const LABELS: Readonly<Record<string, string>> = {
  金箍: '大号戒指',
  金箍棒: '晾衣杆',
  虎皮裙: '豹纹短裙',
  一撮猴毛: '堵下水道的',
};

/**
 * The monkey of the finale, where he stands under the key thief, and that key is what the king
 * bubble points at. His own animation is still: the bobbing comes from the float on the whole
 * flight group, so cloud, monkey and washing move as one. The name win3 ties four things together:
 * the landlady's last line, his shocked face here, the washing in before_win3 at his side, and the
 * after_win3 slot in her hand. The staff changes owner on that line, so if the line gets another
 * key, all of them must follow.
 */
const king = animal('monkey', {
  mood: 'smug',
  slots: {
    band: { icon: 'draw:goldBand', at: 'head', size: 120, dy: 44 },
    skirt: { icon: 'draw:tigerSkirt', at: 'chest', size: 120, dy: 46 },
  },
  acts: { animation: 'still', at_win3: { motion: 'still', mood: 'shocked' } },
});
/** The staff over his shoulder, as the landlady has used it. */
const washing = drawing(
  () =>
    rect(-130, -7, 260, 14, '#e8304f', 7) +
    rect(-136, -9, 34, 18, '#ffd23f', 7) +
    rect(102, -9, 34, 18, '#ffd23f', 7) +
    shape('-66,4,0 -20,4,0 -2,28,0 -18,40,0 -24,34,0 -24,84,0 -62,84,0 -62,34,0 -68,40,0 -84,28,0', '#ffffff') +
    shape('8,4,0 56,4,0 62,62,0 38,62,0 32,30,0 26,62,0 2,62,0', '#6bb5ee') +
    shape('70,4,0 88,4,0 88,44,0 104,54,0 100,66,0 70,60,0', '#ff8fa3'),
  () => ({ x: -136, y: -9, width: 272, height: 94 }),
);

/** His mouth is the gate, his eyes are the windows, and there was nowhere to put the tail. */
const temple = drawing(
  () =>
    line('100,-24 172,-30 196,-120 168,-220 192,-330', '#a9683c', 20) +
    shape('192,-338,0 268,-314,0 192,-282,0', '#e8304f') +
    pair(s => dot(s * 138, -128, 30, '#a9683c') + dot(s * 138, -128, 17, '#f3c79d')) +
    rect(-132, -214, 264, 212, '#f3c79d', 12) +
    rect(-146, -14, 292, 16, '#b9a297', 5) +
    shape('-172,-196,0 -126,-226 -90,-282 -74,-318,0 74,-318,0 90,-282 126,-226 172,-196,0', '#a9683c') +
    rect(-84, -330, 168, 20, '#7a4528', 9) +
    pair(
      s =>
        dot(s * 54, -142, 33, '#7a4528') +
        dot(s * 54, -142, 26, '#fff1d0') +
        line(`${s * 54 - 26},-142 ${s * 54 + 26},-142`, '#7a4528', 5) +
        line(`${s * 54},-168 ${s * 54},-116`, '#7a4528', 5) +
        dot(s * 54, -142, 12, '#7a4528'),
    ) +
    shape('-58,-4,0 -58,-58 0,-88 58,-58 58,-4,0', '#8c2f39') +
    rect(-3, -80, 6, 76, '#f3c79d') +
    pair(s => dot(s * 15, -40, 6, '#ffd23f')),
);

/**
 * One backdrop for all seven pages, so a change here changes every page at once, and a page that
 * should look different needs a backdrop of its own. The finale doesn't use it: its door opens on
 * a street in the evening. The page of the monkey king sets place after spreading MONKEY_KING, so
 * this bathroom wins over any place that comes with the spread. The same goes for his things,
 * asks, refuses, declines and thanks, which is why they stand below the spread and not above it.
 */
const place = backdrop('bathroom');
/**
 * What a hero has on before his things come back. Five of the seven spread it into who: the pig is
 * an animal and goes without, and the monkey king brings his who with MONKEY_KING. The first hero
 * thus becomes a boy with pyjamas, slippers, no hair and an angry mood. Whatever is written after
 * the spread wins, so a hero with other shoes must name them behind it. The const assertion keeps
 * the two words as literal types. Without it they would widen to string, and a parameter that
 * takes a fixed set of names would refuse them.
 */
const bare = { wears: 'pyjamas', shoes: 'slippers' } as const;

/**
 * Names are the links between pages. Each key of declines is the name of a gift on another page,
 * so a renamed gift must be renamed there too. The monkey king's gifts get their names from
 * LABELS, and the exclamation mark hides a miss: a gift without a label would end up with
 * undefined for a name. Gifts count on from page to page: 6 + 6 + 4 + 4 makes 20, so his four are
 * 21 to 24, the numbers in the keys around the temple. Add or drop a gift before him and those
 * keys must move.
 */
export default rolePagesScene({
  id: 28549,
  name: '七位大侠丢装备',
  title: '帮七位大侠凑齐装备',
  levelType: '动脑',
  quotes: 'things',
  TimerNum: 200,
  loses: {},
  bubbles: {
    keeper: { at: [-130, 190], who: 'keeperSk', voice: 'woman' },
    king: { at: [110, 235], who: 'thief', tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['who1', '柜子混了，老板娘还瞎贴标签'],
    win: ['keeper', '站住，澡钱没付，我衣裳还没干'],
    win2: ['king', '这杆子一万三千斤，你拿得动吗'],
    win3: ['keeper', '我天天拿它晾衣裳'],
  },
  pages: [
    {
      name: '哪吒',
      who: { role: 'boy', ...bare, hair: 'none', mood: 'angry' },
      at: [-125, -280],
      place,
      asks: '我是哪吒，六样东西，少一样我哭',
      refuses: '这么大的人用的，我才七岁',
      declines: { 大号戒指: '我的圈套手上，这个套头上，会疼', 大号叉子: '三个尖，那是三只眼用的' },
      thanks: '齐了，澡钱找我爹要',
      gifts: [
        {
          name: '烤串的签',
          icon: 'spear',
          worn: { icon: 'draw:spear', at: 'handRight', size: 210, grip: [0.25, 0.75] },
        },
        {
          name: '取暖用的',
          icon: fireWheels,
          worn: { icon: fireWheels, at: 'feet', size: 170, dy: 116 },
          says: '还热着，别摸',
        },
        { name: '大号手镯', icon: goldRing, worn: { icon: goldRing, at: 'handLeft', size: 90, grip: [0.5, 0.08] } },
        {
          name: '俩小丸子',
          icon: byItself({ hair: 'buns', color: 'black' }),
          worn: { hair: 'buns', color: 'black' },
          insteadOf: { hair: 'spiky', color: 'brown' },
        },
        {
          name: '大树叶',
          icon: 'lotusLeaf',
          worn: { wear: 'scholar', color: 'green' },
          says: '藕做的身子，荷叶做的衣裳',
        },
        { name: '红窗帘', icon: 'ribbon', worn: { look: 'scarf', color: 'red' } },
      ],
    },
    {
      name: '二郎神',
      who: { role: 'man', ...bare, hair: 'none', mood: 'smug' },
      place,
      asks: '一共六样，眼睛少一只，头顶也凉',
      refuses: '这个，狗都不要',
      declines: { 带翅膀的帽: '我自己会飞，帽子不用会' },
      thanks: '澡钱找狗要，它洗得最久',
      gifts: [
        {
          name: '大号叉子',
          icon: threePoints,
          worn: { icon: threePoints, at: 'handRight', size: 230, grip: [0.5, 0.72] },
        },
        {
          name: '多出来的眼',
          icon: 'icon:eye',
          worn: { icon: 'eye', at: 'head', size: 46, dy: 62 },
          says: '看见了，谁偷用我洗发水',
        },
        { name: '谁家的狗', icon: 'dog', lies: { stands: [120, -330], size: 130 }, says: '它说澡堂里有座庙，一股猴味' },
        { name: '树杈子', icon: 'slingshot', worn: { icon: 'draw:slingshot', at: 'handLeft', size: 110 } },
        { name: '铁背心', icon: 'armour', worn: { icon: 'draw:armour', at: 'chest', size: 190, dy: 10 } },
        {
          name: '大丸子',
          icon: byItself({ hair: 'topknot', color: 'black' }),
          worn: { hair: 'topknot', color: 'black' },
        },
      ],
    },
    {
      name: '白娘子',
      who: { role: 'woman', ...bare, hair: 'none', mood: 'happy' },
      place,
      asks: '四样，快点，尾巴要露出来了',
      refuses: '官人见了会晕的',
      declines: { 豹纹短裙: '我是带鳞的，不是带毛的' },
      thanks: '这回像人了吧',
      gifts: [
        {
          name: '情侣水果刀',
          icon: twoSwords,
          worn: { icon: twoSwords, at: 'handRight', size: 180, grip: [0.25, 0.75] },
        },
        {
          name: '没人还的伞',
          icon: 'icon:umbrella',
          worn: { icon: 'umbrella', at: 'handLeft', size: 160 },
          says: '借出去三回，回回带个官人回来',
        },
        {
          name: '白床单',
          icon: onCloth(outfit('palace', { color: 'white' })),
          worn: { wear: 'palace', color: 'white' },
        },
        {
          name: '假发一顶',
          icon: byItself({ hair: 'palace', color: 'black' }),
          worn: { hair: 'palace', color: 'black' },
        },
      ],
    },
    {
      name: '姜子牙',
      who: { role: 'oldMan', ...bare, slots: { beard: { look: 'longBeard' } }, mood: 'neutral' },
      place,
      asks: '一共四样，不急，自己会上钩',
      refuses: '不是它，它愿意，我不愿意',
      declines: { 晾衣杆: '杆子太直，我只要钩子直' },
      thanks: '澡钱不急，谁愿意谁付',
      gifts: [
        {
          name: '客人名单',
          icon: wetList,
          worn: { icon: wetList, at: 'handLeft', size: 110 },
          says: '泡湿了，有个神仙的名字糊了',
        },
        { name: '赶羊的', icon: 'whip', worn: { icon: 'draw:whip', at: 'chest', size: 120, dy: 70 } },
        {
          name: '坏掉的鱼竿',
          icon: 'fishingRod',
          worn: { icon: 'draw:fishingRod', at: 'handRight', size: 190, grip: [0.15, 0.85] },
        },
        { name: '大锅盖', icon: 'bambooHat', worn: { icon: 'draw:bambooHat', at: 'head', size: 190, dy: 58 } },
      ],
    },
    {
      ...MONKEY_KING,
      gifts: MONKEY_KING.gifts.map(gift => ({ ...gift, name: LABELS[gift.name]! })),
      place,
      things: {
        raw_21_without22: group({ raw_23_without24: picture(temple, { stands: [-125, -340], scale: 0.94 }) }),
      },
      asks: '没人，这儿就一座小庙',
      refuses: '这个俺不收，不，小庙不收',
      declines: { 金色小船: '香火钱太多，不敢收', 搓背耙子: '这个供八戒，不，不供' },
      thanks: '变得多像，你咋认出俺的',
    },
    {
      name: '猪八戒',
      who: { animal: 'pig', mood: 'hungry' },
      voice: 'man',
      place,
      asks: '我就两样，剩下的你们留着吃',
      refuses: '这个能吃吗，不能就算了',
      declines: { 大汤勺: '勺里没汤，还不如给我耙子' },
      thanks: '谁点的外卖，借我闻闻',
      gifts: [
        {
          name: '搓背耙子',
          icon: 'rake',
          worn: { icon: 'draw:rake', at: 'handLeft', size: 190, grip: [0.25, 0.75] },
          says: '搓背就靠它',
        },
        { name: '黑帽子', icon: monkCap, worn: { icon: monkCap, at: 'head', size: 110, dy: 8 } },
      ],
    },
    {
      name: '财神',
      who: { role: 'boss', ...bare, mood: 'worried' },
      voice: 'man',
      place,
      things: Object.fromEntries(
        [
          [-300, -318, 46],
          [-238, -306, 42],
          [-14, -320, 46],
          [44, -302, 42],
          [108, -322, 46],
          [176, -306, 42],
        ].map(([x, y, size], i) => [`dropped${i}`, picture('icon:coin', { at: [x!, y!], size: size! })]),
      ),
      asks: '我不是大侠，我兜里一分钱没有',
      refuses: '大侠的东西，别往我这塞',
      declines: { 搓背耙子: '地上的不用耙，不是我的' },
      thanks: '别嚷，财神从来不带零钱',
      gifts: [
        { name: '金色小船', icon: 'ingot', worn: { icon: 'draw:ingot', at: 'handLeft', size: 110 } },
        {
          name: '大汤勺',
          icon: ruyi,
          worn: { icon: ruyi, at: 'handRight', size: 150, grip: [0.25, 0.75] },
          says: '这叫如意，拿它盛汤也行',
        },
        {
          name: '红浴袍',
          icon: outfit('emperor', { color: 'red' }),
          worn: { wear: 'emperor', color: 'red' },
          also: { look: 'longBeard', color: 'black' },
        },
        { name: '带翅膀的帽', icon: 'gauzeHat', worn: { look: 'officialHat' } },
      ],
    },
  ],
  finale: {
    door: picture(backdrop('street', 'evening')),
    keeperSk: figure(
      person('oldWoman', {
        mood: 'happy',
        acts: {
          animation: 'wave',
          at_win: { motion: 'handsOnHips', mood: 'angry' },
          at_win2: { motion: 'handsOnHips', mood: 'neutral' },
          at_win3: { motion: 'still', mood: 'smug' },
        },
        slots: { after_win3: { icon: washing, at: 'handRight', size: 350, grip: [0.04, 0.36], hidden: true } },
      }),
      {
        at: [-150, -345],
        scale: 0.95,
      },
    ),
    flight: group(
      {
        cloud: picture('icon:cloud', { at: [0, -84], size: 190 }),
        thief: figure(king, { at: [0, -70], scale: 0.5 }),
        before_win3: group({ washing: picture(washing, { at: [112, -48] }) }),
      },
      { at: [115, 10], has: [component('NodeAnimation', { motion: 'float', size: 16, seconds: 1.8 })] },
    ),
  },
});
