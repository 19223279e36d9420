// The holidays are over, and a student takes along everything that isn't nailed down. All but his school bag.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

/**
 * The wardrobe, fridge, lower cupboard and door all stand on this height, and the gas cylinder 10
 * above it, at -205. The things behind the other doors have heights of their own, so they must be
 * moved by hand if this changes.
 */
const WALL = -215;
/**
 * The empty containers and their filled twins share this height, so a swap does not make them
 * jump.
 */
const FLOOR = -655;
/**
 * Lets a literal say just `hidden` for `hidden: true`.
 */
const hidden = true;

/**
 * The number in each `after_` slot is the id of the step that the thing belongs to: `after_5` is
 * the gas cylinder and step 5 hands it over. All eleven start hidden. The basin, pot, plunger and
 * cockroach share the head, so their offsets keep them apart, with the cockroach at -70 and the
 * plunger at 77. Renumbering a step means renaming its slot too.
 */
const student = person('schoolboy', {
  mood: 'sleepy',
  slots: {
    after_1: { icon: 'draw:sack', at: 'behind', size: 330, dx: -110, dy: -20, hidden },
    after_5: { icon: 'draw:gasCylinder', at: 'behind', size: 250, dx: 130, dy: 10, hidden },
    after_11: { icon: 'draw:basin', at: 'head', size: 240, turn: 180, dy: 36, grip: [0.5, 0.3], hidden },
    after_3: { icon: 'draw:suitcase', at: 'beside', size: 190, dx: 40, hidden },
    after_2: { icon: 'draw:wovenBag', at: 'handLeft', size: 200, grip: [0.5, 0.06], hidden },
    after_4: {
      icon: drawProp('plasticBag', { inside: ['grapes'] }),
      at: 'handRight',
      size: 150,
      grip: [0.5, 0.06],
      hidden,
    },
    after_6: { icon: 'draw:towel', at: 'neck', size: 150, dy: 40, hidden },
    after_9: { icon: 'draw:pot', at: 'head', size: 210, dy: 20, hidden },
    after_8: { icon: 'plunger', at: 'head', size: 130, dx: 77, dy: 28, turn: 60, hidden },
    after_7: { icon: 'cockroach', at: 'head', size: 56, dx: -70, dy: 78, hidden },
    after_10: { icon: 'draw:router', at: 'chest', size: 120, dy: 40, hidden },
  },
  acts: {
    while: { motion: 'happy', mood: 'joy' },
    at_win: { motion: 'walk', mood: 'smug' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win3: { motion: 'shake', mood: 'worried' },
    leaves: { motion: 'walk', mood: 'smug' },
  },
});
/**
 * Her bag is not hidden, so she already has it in her hand when she appears. She is placed at x
 * -560, beyond the left edge of the view, which is 750 wide around 0 and so ends at -375.
 */
const mother = person('mother', {
  mood: 'happy',
  slots: { bag: { icon: 'backpack', at: 'handRight', size: 170 } },
  acts: { at_win2: { motion: 'wave', mood: 'happy' } },
});

/**
 * This and the next constants place a closed prop among the boxes and its open picture in the game
 * on the same spot, so that opening it looks like one thing changing.
 */
const WARDROBE = { stands: [-285, WALL], size: 150 } as const;
const FRIDGE = { stands: [305, WALL], size: 110 } as const;
const CUPBOARD = { stands: [190, WALL], size: [120, 140] } as const;
/**
 * Hangs by its middle instead of standing on `WALL`. The cockroach inside is placed separately at
 * [190, 125] and has to follow any move.
 */
const WALL_CUPBOARD = { at: [190, 130], size: 120 } as const;
/**
 * The towel, basin and plunger hang below one another at x -130, in the middle of this doorway.
 */
const DOOR = { stands: [-130, WALL], size: 125 } as const;
/**
 * Used for the open, empty suitcase and for the closed one that replaces it.
 */
const SUITCASE = { stands: [-278, FLOOR], size: 105 } as const;

/**
 * Each container exists twice: the empty one lies in `game` as a target, the filled one waits
 * hidden in `boxes`. The quilt, for example, goes onto `sack1`, and `sack2Box` then takes its
 * place at [-95, -655], a little larger at 130 instead of 110. The `vain` table answers the wrong
 * drops: `pack` for a loose thing brought straight to the boy, `empty` or `other` at a container.
 * Steps are tied to slots and boxes by id, not by their place in the list, which starts with 3.
 */
export default partInfoScene({
  id: 30212,
  name: '开学搬空家',
  title: '把十一样东西装上身',
  loses: {},
  levelType: '动脑',
  view: { at: [0, -300], width: 750 },
  bubbles: {
    talk1: { at: [10, 60], who: 'mainSk' },
    talk2: { at: [-230, 20], who: 'motherSk', voice: 'woman' },
  },
  lines: {
    start: ['talk1', '又过完寒假了，得去上学了', 1.5],
    win: ['talk1', '终于收拾完东西了，上路', 1.5],
    win2: ['talk2', '儿子，你书包忘了'],
    win3: ['talk1', '装不下了，明年再带'],
    bag: ['talk1', '书包先放着，太占地方'],
    no_1: ['talk1', '先把被子背上，再腾手拎包'],
    pack: ['talk1', '散着不好拿，先装袋'],
    empty: ['talk1', '空的不带，先往里装'],
    other: ['talk1', '这个不是装它的'],
  },
  vain: {
    before_win: 'bag',
    mainNode: { clothBox: 'pack', quiltBox: 'pack', bedBox: 'pack', fruitBox: 'pack' },
    sack1: { brought: 'other', else: 'empty' },
    bag1: { brought: 'other', else: 'empty' },
    trunk1: { brought: 'other', else: 'empty' },
    plasticBag1: { brought: 'other', else: 'empty' },
    sack2Box: { brought: 'other' },
    bag2Box: { brought: 'other' },
    trunk2Box: { brought: 'other' },
    plasticBag2Box: { brought: 'other' },
  },
  steps: [
    { id: 3, tips: '双击打开衣柜，|拖动衣服到行李箱，|拖动行李箱给男孩', says: ['talk1', '衣服带齐，反正不洗'] },
    { id: 1, tips: '拖动被子到麻袋，|拖动麻袋给男孩', says: ['talk1', '被子背上，像只乌龟'] },
    { id: 2, after: 1, tips: '拖动枕头到编织袋，|拖动编织袋给男孩', says: ['talk1', '枕头得带，我认床'] },
    { id: 4, tips: '双击打开冰箱，|拖动水果到塑料袋，|拖动塑料袋给男孩', says: ['talk1', '水果归我，冰箱归你们'] },
    { id: 5, tips: '双击打开柜子，|拖动煤气罐给男孩', says: ['talk1', '宿舍不让用，看着也饱'] },
    { id: 6, tips: '右滑打开门，|拖动毛巾给男孩', says: ['talk1', '毛巾一条，洗脸擦桌都行'] },
    { id: 7, tips: '双击打开吊柜，|拖动蟑螂给男孩', says: ['talk1', '小强也去，一起长大的'] },
    { id: 8, tips: '右滑打开门，|拖动马桶塞给男孩', says: ['talk1', '有了它，我就是寝室长'] },
    { id: 9, tips: '拖动锅给男孩', says: ['talk1', '自己的锅，自己背'] },
    { id: 10, tips: '拖动路由器给男孩', says: ['talk1', '没网了，爸妈能早点睡'] },
    { id: 11, tips: '右滑打开门，|拖动脸盆给男孩', says: ['talk1', '脸盆，洗脸泡面两用'] },
  ],
  game: {
    room: picture(backdrop('room')),
    shelf: picture('wallShelf', { at: [10, 150], size: 150 }),
    before_win: picture('icon:backpack', { at: [10, 212], size: 100 }),
    closet: picture(drawProp('wardrobe', { open: 1 }), { ...WARDROBE, hidden }),
    refrigerator2: picture(drawProp('fridge', { open: 1 }), { ...FRIDGE, hidden }),
    carbinet: picture(drawProp('cupboard', { open: 1 }), { ...CUPBOARD, hidden }),
    hangingCarbinet: picture(drawProp('cupboard', { open: 1 }), { ...WALL_CUPBOARD, hidden }),
    bathroom: picture(drawProp('door', { open: 1 }), { ...DOOR, hidden }),
    sack1: picture('sack', { stands: [-95, FLOOR], size: 110 }),
    bag1: picture('wovenBag', { stands: [195, FLOOR], size: 130 }),
    trunk1: picture(drawProp('suitcase', { open: 1, inside: [] }), SUITCASE),
    plasticBag1: picture('plasticBag', { stands: [320, FLOOR], size: 90 }),
    mainSk: figure(student, { at: [10, -440], scale: 0.86 }),
    mainNode: area([230, 400], { at: [10, -240] }),
    motherSk: figure(mother, { at: [-560, -450], scale: 0.8 }),
  },
  boxes: {
    closetBox: touched('wardrobe', WARDROBE),
    clothBox: carried('icon:t-shirt', { at: [-285, -60], size: 100, hidden }),
    doorBox: touched('door', DOOR),
    towelBox: carried('towel', { at: [-130, 10], size: 80, hidden }),
    washBox: carried('basin', { at: [-130, -80], size: 96, reach: [96, 80], hidden }),
    plungerBox: carried('icon:plunger', { at: [-130, -165], size: 84, hidden }),
    carbinetBox: touched('cupboard', CUPBOARD),
    gasCylinderBox: carried('gasCylinder', { stands: [190, WALL + 10], size: 70, reach: [80, 110], hidden }),
    hangingCarbinetBox: touched('cupboard', WALL_CUPBOARD),
    cockroachBox: carried('icon:cockroach', { at: [190, 125], size: 76, hidden }),
    refrigeratorBox: touched('fridge', FRIDGE),
    fruitBox: carried('icon:grapes', { at: [305, -100], size: 84, hidden }),
    quiltBox: carried('quilt', { stands: [-290, -470], size: 130 }),
    bedBox: carried('pillow', { stands: [-160, -480], size: 110, reach: [110, 80] }),
    potBox: carried('pot', { stands: [185, -470], size: 110 }),
    routerBox: carried('router', { stands: [310, -470], size: 100 }),
    sack2Box: carried('sack', { stands: [-95, FLOOR], size: 130, hidden }),
    bag2Box: carried('wovenBag', { stands: [195, FLOOR], size: 150, hidden }),
    trunk2Box: carried('suitcase', { ...SUITCASE, hidden }),
    plasticBag2Box: carried(drawProp('plasticBag', { inside: ['grapes'] }), {
      stands: [320, FLOOR],
      size: 100,
      hidden,
    }),
  },
});
