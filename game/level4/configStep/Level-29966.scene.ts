// Somebody knocks at a hut in the forest, and a woman alone puts a moustache on whatever could
// be a strong man. Not on herself: she is allergic to it. It's a woodpecker, on a house call.

import { group as moved, shape } from '../../../art/draw.ts';
import { animal, type Drawing, drawIcon, drawing, drawProp, moving, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * Shorthand for slots and figures that wait for their step.
 */
const hidden = true;
/**
 * The same drawing goes on the tray, into `bearded` and onto things as a sticker, so a change here
 * shows in those places together. The moustaches of the woman and the cat are looks of their own.
 */
const beard = drawProp('moustache');
/** With room for a thumb. */
const onTray = drawing(beard.svg, () => {
  // Adds 30 above and 30 below. A box from 0 to 40 becomes one from -30 to 70, and the moustache
  // stays in the middle; with the height alone it would sit at the top.
  const { x, y, width, height } = beard.box();
  return { x, y: y - 30, width, height: height + 60 };
});
/** With a moustache where the face is, in shares of the picture. */
const bearded = (what: Drawing, across: number, down: number, wide: number) =>
  drawing(() => {
    // The first box is that of the picture underneath, and `own` is the moustache's.
    const [{ x, y, width, height }, own] = [what.box(), beard.box()];
    // `wide` is a share of the picture's width. On a picture 200 wide, 0.5 asks for 100, and a
    // moustache 80 wide is scaled by 1.25. One scale serves both directions, so its shape is kept.
    const scale = (wide * width) / own.width;
    // Puts middle on middle. The scale works before the shift, so the moustache's own middle is
    // scaled before it is taken off. With 200 wide and `across` 0.5 the aim is 100; a middle at 50
    // scaled by 1.25 is 62.5, which leaves a shift of 37.5.
    const left = x + width * across - (own.x + own.width / 2) * scale;
    // The same downwards, where 0 is the top edge and 1 the bottom: 0.36 of a height of 300 is
    // 108.
    const top = y + height * down - (own.y + own.height / 2) * scale;
    return what.svg() + moved(`translate(${left} ${top}) scale(${scale})`, beard.svg());
  }, what.box);
/**
 * Both dolls use it at different sizes. Places in `bearded` are shares, so the same numbers fit
 * the two.
 */
const doll = drawIcon('nesting-dolls');
/**
 * The star is found by its colour in the drawing's text, and just the first such path is cut out.
 * Should the colour change, nothing matches and the star stays on the tree while another lies on
 * the floor.
 */
const tree = drawIcon('christmas-tree');
/** Its star has fallen. */
const starless = drawing(() => tree.svg().replace(/<path[^>]*#f9c23c[^>]*>/, ''), tree.box);
/**
 * 八哥 is both a myna and "eighth brother", so this bird belongs to step 8, and the guest's first
 * line at the win plays on it.
 */
const cage = drawProp('birdcage', { inside: ['icon:blackbird'] });

/**
 * The star of step 12 and the moustache and spots of step 19 can't meet on her, as each of these
 * steps ends the other.
 */
const lady = person('woman', {
  hair: 'bob',
  color: 'green',
  mood: 'scared',
  slots: {
    after_12: { icon: 'star', at: 'chest', size: 70, z: 90, hidden },
    after_19: { look: 'moustache', color: 'black', hidden },
    new_19: { look: 'spots', hidden },
  },
  acts: {
    at_12: { motion: 'handsOnHips', mood: 'smug' },
    at_13: { motion: 'point', mood: 'angry' },
    at_19: { motion: 'shake', mood: 'sick' },
    at_win: { motion: 'handsOnHips', mood: 'neutral' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win4: { motion: 'laugh', mood: 'happy' },
    at_lose: { motion: 'bow', mood: 'shy' },
  },
});
/**
 * Looks up with love when she becomes sheriff at 12, and gets a moustache of its own at 13.
 */
const cat = animal('cat', {
  color: 'grey',
  mood: 'neutral',
  slots: { after_13: { look: 'moustache', color: 'black', hidden } },
  acts: {
    at_12: { motion: 'still', mood: 'love' },
    at_13: { motion: 'handsOnHips', mood: 'smug' },
  },
});
/** Long enough for doors. */
const bill = drawing(
  () => shape('0,20,0 100,0,0 100,36,0', '#5a5368') + shape('0,20,0 100,18,0 100,36,0', '#3a3448'),
  () => ({ x: 0, y: 0, width: 100, height: 36 }),
);
/**
 * A doctor by his case and glasses. The beak is a separate drawing pinned to the face, moved by
 * `dx` and `dy` and with a high `z` to lie over the rest. He eats at win4, where he says he needs
 * no fee.
 */
const pecker = animal('bird', {
  color: 'red',
  mood: 'happy',
  slots: {
    bao: { icon: 'briefcase', at: 'handLeft', size: 110 },
    ting: { look: 'glasses' },
    zui: { icon: bill, at: 'face', size: 84, dx: -36, dy: 30, z: 99 },
  },
  acts: {
    at_come: 'hop',
    at_win: { motion: 'wave', mood: 'joy' },
    at_win3: { motion: 'point', mood: 'neutral' },
    at_win4: { motion: 'eat', mood: 'joy' },
    at_lose: { motion: 'argue', mood: 'angry' },
  },
});
/**
 * Three empty bubbles, to be filled by the three texts below; the two counts have to agree.
 */
const chat = drawProp('phone', { chat: [-1, -1, -1], high: 520 });
/**
 * The texts share a left edge at -66 and go down by 80 each time, from -416 to -256, to fall on
 * the bubbles. They add nothing to the size, so the phone's own box still serves.
 */
const message = drawing(
  () =>
    chat.svg() +
    written('在吗', -66, -416, 106, 50, '#402a32', 34) +
    written('就你一个', -66, -336, 143, 50, '#402a32', 34) +
    written('人在家吧', -66, -256, 140, 50, '#402a32', 34),
  chat.box,
);

/**
 * Winning uses 13 of the 14 moustaches, since 9 takes the phone and 12 the star. The phone is
 * there twice at one spot: first as something to tap twice, then as something to drag, which lies
 * behind the first. Step 9 shows the same jar before and after, and the phone whirling in it is
 * the figure under `after_9`. Steps 12 and 19 share the woman's area: the star there is right, a
 * moustache is the trap. The door is 14 but comes last, and `not_14` goes by that id.
 */
export default doorScene({
  id: 29966,
  name: '门外是谁',
  title: '贴胡子，装出一屋大汉再开门',
  badlySeen: ['after_9'], // the phone is in the jar
  set: { doubleTapSeconds: 0.8 },
  levelType: '搞笑',
  view: { at: [-40, -200], width: 740 },
  sounds: { once_start2: { sound: 'knock' }, once_shouji: { sound: 'done' }, blow: { sound: 'box' } },
  bubbles: {
    talk1: { at: [-50, -5], who: 'nv', mood: 'scared' },
    talk2: { at: [230, -50], who: ['before_open', 'guest'], tail: 'right', voice: 'boy', mood: 'happy' },
  },
  lines: {
    start: ['talk1', '装成一屋大汉吧，可我对胡子过敏'],
    start2: ['talk2', '咚咚咚，有人在家吗'],
    loud: ['talk1', '它不靠胡子，靠嗓门'],
    not_14: ['talk1', '先别开，大汉还没到齐'],
    win: ['talk2', '听说八哥住这，自家亲戚呀'],
    win2: ['talk1', '啄木鸟呀，你敲什么门'],
    win3: ['talk2', '出诊的，你家门里有虫'],
    win4: ['talk2', '诊费不用了，我吃饱了'],
    nearly: ['talk2', '差点信了，咋还有不像大汉的'],
    lose: ['talk2', '骗鸟呢，哪有什么大汉'],
  },
  vain: {
    area_9: ['talk1', '坛子没脸，找个话多的装进去'],
    shouji: { brought: 'loud' },
    dianhua: { brought: 'loud' },
  },
  tray: { what: onTray, count: 14, size: 92 },
  room: {
    hut: picture(backdrop('room', 'evening'), { tint: '#ffe2bd' }),
    men: door(),
    jia1: picture('wallShelf', { at: [-220, 235], size: 290 }),
    jia2: picture('wallShelf', { at: [60, 235], size: 250 }),
    jia3: picture('wallShelf', { at: [-25, 85], size: 340 }),
  },
  openers: {
    shouji: {
      by: 'double',
      was: 'phone',
      at: [112, 164],
      size: 128,
      says: '它大声念出来了，全村都听见了',
    },
  },
  things: {
    dianhua: { what: drawProp('phone', { chat: [-1] }), at: [112, 164], size: 128, behind: 'shouji' },
    xing: { what: 'icon:star', at: [-185, -395], size: 70, behind: 11 },
  },
  scene: {
    nv: figure(lady, { at: [-50, -415], scale: 0.8 }),
    mao: figure(cat, { at: [75, -430], scale: 0.42 }),
    guest: figure(pecker, { at: [235, -420], scale: 0.7, hidden }),
    after_9: group(
      {
        zhuan: figure(moving({ ji: 'phone' }, { animation: 'still', once_9: 'whirl' }), {
          at: [-315, -420],
          scale: 0.3,
        }),
      },
      { hidden },
    ),
    after_shouji: figure(moving({ xiaoxi: message }, { animation: 'still', once_shouji: 'peep' }), {
      at: [215, -458],
      hidden,
    }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动胡子给大套娃',
      says: '大哥肚子里，还有个二哥',
      on: [-310, 250],
      size: 95,
      was: doll,
      now: bearded(doll, 0.5, 0.36, 0.5),
    },
    {
      id: 2,
      tips: '拖动胡子给小套娃',
      says: '二哥人不高，胡子不能少',
      on: [-230, 250],
      size: 66,
      was: doll,
      now: bearded(doll, 0.5, 0.36, 0.5),
      behind: 1,
    },
    {
      id: 3,
      tips: '拖动胡子给台灯',
      says: '三哥一生气就发光',
      on: [-145, 250],
      size: 90,
      was: 'lamp',
      gets: [beard, 50],
    },
    {
      id: 4,
      tips: '拖动胡子给仙人掌',
      says: '四哥惹不起，谁碰扎谁',
      on: [-35, 250],
      size: 90,
      was: 'icon:cactus',
      gets: [beard, 50],
    },
    {
      id: 5,
      tips: '拖动胡子给闹钟',
      says: '五哥脾气爆，到点就吼',
      on: [55, 250],
      size: 90,
      was: 'icon:alarm-clock',
      gets: [beard, 50],
    },
    {
      id: 6,
      tips: '拖动胡子给南瓜',
      says: '六哥没头发，脸还圆',
      on: [-150, 100],
      size: 90,
      was: 'icon:jack-o-lantern',
      gets: [beard, 50],
    },
    {
      id: 7,
      tips: '拖动胡子给拳击手套',
      says: '七哥练拳的，就是不开口',
      on: [-60, 100],
      size: 90,
      was: 'boxingGlove',
      gets: [beard, 50],
    },
    {
      id: 8,
      tips: '拖动胡子给笼里的八哥',
      says: '这是八哥，真的八哥',
      on: [145, 250],
      size: 100,
      was: cage,
      now: bearded(cage, 0.6, 0.6, 0.4),
    },
    {
      id: 9,
      tips: '双击手机，再|拖动手机到坛子',
      says: '九哥话多，去坛子里说吧',
      on: [-315, -455],
      size: 120,
      was: 'wineJar',
      now: 'wineJar',
      takes: 'dianhua',
    },
    {
      id: 10,
      tips: '拖动胡子给玩具熊',
      says: '十哥毛多，见人就抱',
      on: [25, 100],
      size: 90,
      was: 'icon:teddy-bear',
      gets: [beard, 42, [0, 24]],
    },
    {
      id: 11,
      tips: '拖动胡子给圣诞树',
      says: '这位一点头，就掉下来一颗星',
      at: [-180, -130],
      size: 230,
      was: tree,
      now: starless,
      gets: [beard, 80],
      area: [120, 220, { at: [-190, -130] }],
    },
    {
      id: 12,
      tips: '拖动星星给女孩',
      says: '星星别胸口，我就是警长',
      area: [140, 270, { at: [-50, -220] }],
      takes: 'xing',
      ends: 19,
    },
    {
      id: 13,
      tips: '拖动胡子给猫',
      says: '猫自带胡子，再加一层，当副警长',
      area: [110, 160, { at: [75, -350] }],
    },
    {
      id: 15,
      tips: '拖动胡子给冰箱',
      says: '这位又高又冷，没人敢惹',
      on: [-310, -245],
      size: 250,
      was: 'fridge',
      gets: [beard, 80],
      area: [120, 240, { at: [-315, -120] }],
    },
    {
      id: 19,
      says: '阿嚏，说了我过敏，全露馅了',
      area: [140, 270, { at: [-50, -220] }],
      trap: '您已游戏失败，不能拖动胡子给女孩',
      ends: [12, 13],
    },
    { id: 14, tips: '最后拖动胡子到门', area: DOOR },
  ],
});
