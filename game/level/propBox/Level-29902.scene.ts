// A landlord looks for a wife for his son, and ten girls don't want
// to be one. Then there is one left, under a veil: it's his mother.

import { line } from '../../../art/draw.ts';
import { drawing, drawProp, person, type Recipe } from '../../../art/index.ts';
import { area, backdrop, cover, figure, group, picture, queue } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

/**
 * Shorthand for what must not be seen at the start.
 */
const hidden = true;
/**
 * Where the front girl, the landlord and the mother stand. area_role adds 210, half of its own
 * height of 420, to cover the girl from the feet up.
 */
const GROUND = -400;
/**
 * The upper of two rows of things, 105 above the other. The backpack and the cupboard stand in it.
 */
const ROW = -515;
/**
 * The lower row. What the backpack and the cupboard hide lies here at the same x as its opener, so
 * move the two together.
 */
const SHELF = -620;
/**
 * The right hand is the default; the garlic and the tea of the standing girl go into the left. To
 * name a hand, a call has to give the size as well.
 */
const held = (icon: string, size = 110, at: 'handLeft' | 'handRight' = 'handRight') => ({ icon, at, size }) as const;

/**
 * One girl for each of the ten steps that drive one away, in the order of the queue. A step is not
 * tied to a girl: whoever is in front does it. Add a useful step and the queue needs another girl.
 */
const GIRLS = [
  ['pink', 'braid'],
  ['teal', 'bun'],
  ['purple', 'long'],
  ['orange', 'ponytail'],
  ['sky', 'buns'],
  ['green', 'bob'],
  ['red', 'fringe'],
  ['yellow', 'ponytail'],
  ['plum', 'wavy'],
  ['cream', 'braid'],
] as const;
/**
 * The front place is a case of its own, since area_role, zuo and the touch of step 3 all sit at
 * its x of 40. The others line up behind, further right, a little higher and smaller: i = 1 gives
 * [159, -316] at 0.572, i = 9 gives [431, -300] at 0.508.
 */
const place = (i: number) =>
  i === 0
    ? ({ at: [40, GROUND], scale: 0.82 } as const)
    : ({ at: [125 + i * 34, -318 + i * 2], scale: 0.58 - i * 0.008 } as const);

/**
 * The acts at_N_2 go with the `next` line of step N, his answer to what the girl did. Six steps
 * share one shake of the head and get it from the list; the rest have their own. He claps at 11
 * and 12 because those are the traps, where he has found his bride. A new step needs an entry here
 * or its id in the list.
 */
const landlord = person('boss', {
  wears: 'scholar',
  color: 'gold',
  mood: 'smug',
  slots: { abacus: { icon: 'abacus', at: 'handLeft', size: 84, dx: 14 }, wet: { look: 'wet', hidden } },
  acts: {
    animation: { motion: 'nod', mood: 'smug' },
    ...Object.fromEntries(
      [1, 2, 3, 5, 6, 8].map(id => [`at_${id}_2`, { motion: 'shake', mood: 'disgusted' } as const]),
    ),
    at_4_2: { motion: 'shake', mood: 'cry' },
    at_7_2: { motion: 'lookAround', mood: 'neutral' },
    at_9_2: { motion: 'scared', mood: 'scared' },
    at_10_2: { motion: 'shake', mood: 'disgusted', shows: ['wet'] },
    at_11_2: { motion: 'clap', mood: 'joy' },
    at_12_2: { motion: 'clap', mood: 'joy' },
    at_win: { motion: 'happy', mood: 'joy' },
    at_win2: { motion: 'scared', mood: 'shocked' },
  },
});
/**
 * Used twice: small in the background of the street, and walking on the opening page.
 */
const son = person('man', { wears: 'scholar', color: 'red', hair: 'topknot', mood: 'shy' });
/**
 * Makes a walking copy and leaves the recipe it was given alone. `animations` is replaced as a
 * whole, not merged, so the copy keeps the clothes and slots but none of the other acts. That is
 * enough for the opening page, where the two do nothing but walk.
 */
const walks = (who: Recipe): Recipe => ({ ...who, animations: { animation: { motion: 'walk', mood: 'happy' } } });
/**
 * The son once more, with a bow for the wedding page. The look is written out again here, so a
 * change of his clothes or hair has to be made in both.
 */
const groom = person('man', {
  wears: 'scholar',
  color: 'red',
  hair: 'topknot',
  mood: 'shy',
  acts: { animation: { motion: 'bow', mood: 'shy' } },
});

/**
 * Shared by the game and by the preview in `view`, so that both show the same street. The bun has
 * a slot on the girl because the `has` of step 1 is taken by the puffy cheeks; its act shows the
 * slot instead. `seat` is shown by `sits` and again by the act of step 10, otherwise the stool
 * would vanish under her while she drinks.
 */
const people = {
  sonSk: figure(son, { at: [-120, -330], scale: 0.6 }),
  roleLayer: queue(
    GIRLS.map(([color, hair]) =>
      person('woman', {
        wears: 'scholar',
        color,
        hair,
        mood: 'worried',
        slots: {
          shoes: { shoes: 'flats', color: 'black' }, // not boots: one of them shows her legs
          seat: { look: 'stool', hidden },
          mantou: { icon: 'draw:steamedBun', at: 'handRight', size: 70, hidden },
        },
        acts: {
          sits: { motion: 'still', mood: 'sleepy', pose: 'sit', shows: ['seat'] },
          leaves_5: { motion: 'float', pose: 'ride', view: 'left', mood: 'joy' },
        },
      }),
    ),
    place,
  ),
  dizhuSk: figure(landlord, { at: [-250, GROUND], scale: 0.88 }), // before those who leave behind him
};

/** Across the street, for a lantern and a broom. */
const rope = drawing(
  () => line('-420,-10 0,4 420,-10', '#8a6a4a', 6),
  () => ({ x: -420, y: -14, width: 840, height: 24 }),
);

/**
 * The tea belongs to two steps, and the level's `squat` decides which one counts. While the girl
 * stands, allows() turns down step 10 and lets 12 through, so she serves tea and the game is lost.
 * After a swipe down on zuo it is the other way round: 10 is open and everything else waits until
 * she has drunk. The nested after_sits and before_10 give her thirsty answer for that time. The
 * walkers start at x -600 because startGame() brings them in to 0.
 */
export default propBoxScene({
  id: 29902,
  name: '地主来挑媳妇',
  title: '让地主一个都看不上',
  set: { doubleTapSeconds: 0.3 },
  loses: { at: 1, back: 'mistake', seconds: 180, unmarked: true },
  levelType: '搞笑',
  counts: true,
  view: { at: [0, -100], width: 740, of: { village: picture(backdrop('ancientStreet')), ...people } },
  bubbles: {
    talk1: { at: [40, 15], who: 'anybody', tail: 'right', voice: 'woman' },
    talk2: { at: [-250, 80], who: 'dizhuSk' },
    talk3: { at: [60, 0], who: 'after_win', tail: 'right' },
  },
  lines: {
    start: ['talk2', '这群女孩好，我要给我儿子挑一个老婆', 3.5],
    start2: ['talk1', '坏了，得想办法离开这里才行', 1.5],
    start3: ['talk2', '爱吃烧鸡的，站着端茶的，我都要'],
    sits: ['talk1', '站累了，我坐会儿，有水吗'],
    lose: ['', '夫妻对拜', 1.5],
    win: ['talk2', '咦，还剩一个，就她了'],
    win2: ['talk3', '儿呀，我出来买个菜'],
    wish_3: ['talk1', '天再冷我也不穿秋裤，为啥呢'],
    wish_10: ['talk1', '站了一上午，腿都软了'],
    wish_7: ['talk1', '他眼神不好，再黑点就好了'],
  },
  vain: {
    after_sits: { before_10: { brought: ['talk1', '嗓子冒烟，给口水喝'] } },
    dizhuSk: { brought: ['talk2', '别给我，我看看她会啥'], else: ['talk2', '我挑媳妇，先看吃相再看坐相'] },
    fan: ['talk1', '我吃得越香，他越满意'],
    before_sits: { cha: ['talk1', '站着端茶，他最喜欢了'] },
    brought: ['talk1', '先顾我，他盯着我呢'],
    else: ['talk1', '我越体面他越满意，快想办法'],
  },
  openers: {
    shubao: { by: 'double', was: 'icon:backpack', at: [-325, ROW], size: 112, front: true },
    guizi: {
      by: 'double',
      was: 'nightstand',
      now: drawProp('nightstand', { open: 1 }),
      at: [-215, ROW],
      size: 95,
      front: true,
    },
    saoba: { by: 'down', was: 'icon:broom', at: [-80, 215], size: 144 },
  },
  things: {
    mantou: { what: 'steamedBun', at: [-105, ROW], size: 90 },
    dasuan: { what: 'icon:garlic', at: [0, ROW], size: 84 },
    gongpin: { what: 'incense', at: [105, ROW], size: 90 },
    zhuan: { what: 'brick', at: [-105, SHELF], size: 90 },
    cha: { what: 'icon:teacup-without-handle', at: [0, SHELF], size: 84 },
    fan: { what: 'roastChicken', at: [105, SHELF], size: 95 },
    boshi: { what: 'icon:graduation-cap', at: [-325, SHELF], size: 90, behind: 'shubao' },
    jiutan: { what: 'wineJar', at: [-215, SHELF], size: 90, behind: 'guizi' },
    saozhou: { what: 'icon:broom', at: [215, SHELF], size: 100, behind: 'saoba' },
  },
  steps: [
    {
      id: 1,
      tips: '拖动馒头给女孩',
      takes: 'mantou',
      says: '我一顿二十个，这是开胃的',
      acts: { motion: 'eat', mood: 'joy', shows: ['mantou'] },
      has: { look: 'puffyCheeks' },
      next: '比我娘还能吃，养不起',
    },
    {
      id: 2,
      tips: '双击书包，|拖动博士帽给女孩',
      takes: 'boshi',
      says: '等我读完博士再嫁，还有十二年',
      acts: ['smug', 'still'],
      has: { look: 'graduateHat' },
      next: '那时候，我儿子都退休了',
    },
    {
      id: 3,
      tips: '下滑女孩的腿',
      by: 'down',
      at: [40, -350],
      size: 100,
      says: '我这腿毛，冬天省一条棉裤',
      acts: ['smug', 'kick'],
      has: { look: 'legHair' },
      next: '比我儿子头发还多',
    },
    {
      id: 4,
      tips: '拖动大蒜给女孩',
      takes: 'dasuan',
      says: '老爷，您凑近点，哈',
      acts: ['happy', 'shout'],
      has: held('garlic', 80, 'handLeft'),
      next: '我眼泪下来了，不是感动',
    },
    {
      id: 5,
      tips: '下滑绳上的扫把，|拖动扫把给女孩',
      takes: 'saozhou',
      says: '我骑它回娘家，两分钟',
      acts: { motion: 'float', pose: 'ride', mood: 'joy' },
      has: { icon: 'broom', at: 'chest', size: 300, dx: 36, dy: 110, turn: 40, z: 12 },
      next: '我是娶媳妇，不是请神仙',
    },
    {
      id: 6,
      tips: '双击柜子，|拖动酒坛给女孩',
      takes: 'jiutan',
      says: '先干三坛，再谈感情',
      acts: ['dizzy', 'drink'],
      has: held('draw:wineJar'),
      next: '那是我藏了十年的酒',
    },
    {
      id: 7,
      tips: '点击灯笼',
      by: 'tap',
      at: [135, 225],
      size: 100,
      was: 'icon:red-paper-lantern',
      says: '天黑了，我妈喊我吃饭',
      acts: ['happy', 'sneak'],
      next: '怪了，我咋也听见我娘喊我',
    },
    {
      id: 8,
      tips: '拖动供香给女孩',
      takes: 'gongpin',
      says: '我太爷爷也来相亲，他坐这儿',
      acts: ['happy', 'pray'],
      has: held('draw:incense', 90),
      next: '替我问好，不用送了',
    },
    {
      id: 9,
      tips: '拖动砖给女孩',
      takes: 'zhuan',
      says: '嘿，我平时就这么开核桃',
      acts: ['angry', 'attack'],
      has: held('draw:brick', 100),
      next: '我儿子脑袋，跟核桃差不多大',
    },
    {
      id: 10,
      tips: '下滑女孩让她坐下，|拖动茶给女孩',
      takes: 'cha',
      says: '呸，这茶叶，扫地扫来的吧',
      acts: { motion: 'drink', mood: 'disgusted', pose: 'sit', shows: ['seat'] },
      has: held('teacup-without-handle', 80),
      next: '坐没坐相，还喷我一脸',
    },
    {
      id: 11,
      takes: 'fan',
      trap: '您已游戏失败，不能拖动饭菜给女孩',
      says: '真香，您儿子也吃这个吗',
      acts: ['joy', 'eat'],
      has: held('draw:roastChicken'),
      next: '我儿子也爱烧鸡，就她了',
    },
    {
      id: 12,
      takes: 'cha',
      trap: '您已游戏失败，不能拖动茶给站着的女孩',
      says: '老爷，请喝茶',
      acts: ['happy', 'bow'],
      has: held('teacup-without-handle', 80, 'handLeft'),
      next: '站得直，懂规矩，就她了',
    },
  ],
  sounds: { arrives: { sound: 'steps' } },
  pages: {
    begin: {
      road: picture(backdrop('meadow')),
      walkers: group(
        {
          erzi: figure(walks(son), { at: [-130, -390], scale: 0.7 }),
          dizhu: figure(walks(landlord), { at: [60, -430], scale: 1 }),
        },
        { at: [-600, 0] },
      ),
    },
    lose: {
      hall: picture(backdrop('weddingRoom')),
      bride: figure(person('oldBride', { mood: 'cry', acts: { animation: { motion: 'bow', mood: 'cry' } } }), {
        at: [140, -420],
        scale: 1,
      }),
      groom: figure(groom, { at: [-140, -420], scale: 1 }),
    },
  },
  room: {
    village: picture(backdrop('ancientStreet')),
    rope: picture(rope, { at: [0, 275] }),
    after_7: picture('icon:red-paper-lantern', { at: [135, 225], size: 78, tint: '#8a7f93', hidden }),
  },
  game: {
    pos1: area([10, 10], { at: [-470, -190], scale: 0.6 }),
    while_7: cover({ opacity: 130, hidden }),
    ...people,
    zuo: area([120, 150], { at: [40, -190] }, { click: area([0, 0]) }),
    area_role: area([170, 420], { at: [40, GROUND + 210] }),
    after_win: figure(
      person('oldWoman', {
        wears: 'scholar',
        color: 'purple',
        slots: { before_win2: { look: 'redVeil' } },
        acts: { at_win2: { motion: 'handsOnHips', mood: 'angry' } },
      }),
      { at: [60, GROUND], scale: 0.85, hidden },
    ),
  },
});
