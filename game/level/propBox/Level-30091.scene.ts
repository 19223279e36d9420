// A girl spends New Year's Eve alone in the city and lays the table for
// sixteen dishes. There is a knock. Her parents have brought sixteen.

import { drawProp, type PropName, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { toDrag } from '../../stagecraft/tipWords.ts';
import { carried, propBoxScene, touched } from './propBox.scene.ts';

/**
 * Named like the property it fills, for the shorthand in slots and pictures.
 */
const hidden = true;

/** Each dish: its look, its name, her line, and whether something hides it. */
const DISHES = [
  ['roastChicken', '烧鸡', '大吉大利，它就是那个吉'],
  ['hotpot', '火锅', '一个人的火锅，没人抢'],
  ['dumplings', '饺子', '我包的，一个比一个胖'],
  ['noodles', '长寿面', '一根到底，别咬断'],
  ['greens', '青菜', '总得有个绿的，给妈看'],
  ['tofu', '豆腐', '一碰就散，跟我的工资一样'],
  ['icon:shrimp', '大虾', '笑弯了腰的，就是它'],
  ['icon:crab', '螃蟹', '横着走了一年，该歇歇了'],
  ['steamedFish', '鱼', '年年有余，先把今年的吃了'],
  ['sweetDumplings', '汤圆', '团团圆圆，就差人了'],
  ['icon:ear-of-corn', '玉米', '牙缝里能留到元宵'],
  ['sausage', '香肠', '妈寄来的，路上走了八天'],
  ['icon:tangerine', '橘子', '去年吐的籽，它还当真了'],
  ['braisedMeat', '红烧肉', '四四方方，像我租的房'],
  ['steamedBun', '馒头', '发了发了，妈又发消息问桌子'],
  ['icon:birthday-cake', '蛋糕', '年糕卖完了，蛋糕也是糕'],
] as const satisfies readonly (readonly [PropName | `icon:${string}`, string, string])[];

/**
 * Tips for the dishes that must be uncovered first, with the opening before the bar and the
 * dragging after it. The keys are the same five as in HIDDEN below; a dish without an entry gets
 * the plain tip built by toDrag, which would leave out how to reach it.
 */
const OPENED: Readonly<Record<number, string>> = {
  2: '双击打开柜子，|拖动火锅到桌子',
  7: '拖动斧头到木箱，|拖动大虾到桌子',
  8: '拖动斧头到木箱，|拖动螃蟹到桌子',
  10: '双击打开冰箱，|拖动汤圆到桌子',
  16: '双击打开烤箱，|拖动蛋糕到桌子',
};
/** In two rows on the floor, and those that something hides. */
const HIDDEN: Readonly<Record<number, readonly [number, number]>> = {
  2: [-295, -250],
  7: [-325, -455],
  8: [-180, -460],
  10: [293, -238],
  16: [300, -575],
};
/** They look as if they grew on the plant, or belonged to the sofa. */
const GROWN: Readonly<Record<number, readonly [number, number]>> = { 13: [-258, -112], 15: [-130, -84] };
/**
 * Ids of the dishes that lie openly on the floor: sixteen less five hidden and two grown leaves 1,
 * 3, 4, 5, 6, 9, 11, 12 and 14. The in operator works with these numbers because object keys are
 * compared as strings.
 */
const floor = DISHES.map((_, i) => i + 1).filter(id => !(id in HIDDEN || id in GROWN));
/**
 * Gives a dish its starting place: a fixed one if something hides it or it has grown somewhere,
 * otherwise the next free spot in the floor grid.
 */
const placeOf = (id: number) => {
  // This is -1 for a hidden or grown dish, which does no harm, as such a dish finds its place in a
  // table before the grid formula is reached.
  const i = floor.indexOf(id);
  // Six columns, 103 apart. Dish 9 has i = 5 and lands at [197, -535]; dish 11 has i = 6 and
  // starts the second row at [-318, -625]. The axe lies at [197, -625], the sixth spot of that
  // row, so the floor holds eleven dishes before one would lie on the axe.
  return HIDDEN[id] ?? GROWN[id] ?? ([-318 + (i % 6) * 103, i < 6 ? -535 : -625] as const);
};
/**
 * Ids come from the position in DISHES, counted from 1. Reordering that list shifts OPENED,
 * HIDDEN, GROWN, the wish lines and the boxes of the level class, which all refer to dishes by
 * number.
 */
const rows = DISHES.map(([what, name, says], i) => ({ id: i + 1, what, name, says }));

/**
 * Each act repeats the desk pose, so she stays seated behind the table whatever her mood. The
 * chopsticks are hidden and shown by at_win alone, to go with the line about sixteen dishes and
 * one pair of chopsticks.
 */
const girl = person('woman', {
  wears: 'cardigan',
  color: 'red',
  hair: 'ponytail',
  pose: 'desk',
  mood: 'sad',
  slots: { kuaizi: { icon: 'icon:chopsticks', at: 'handRight', size: 110, hidden } },
  acts: {
    animation: { motion: 'idle', pose: 'desk', mood: 'neutral' },
    while: { motion: 'clap', pose: 'desk', mood: 'happy' },
    at_win: { motion: 'still', pose: 'desk', mood: 'sad', shows: ['kuaizi'] },
    at_win2: { motion: 'still', pose: 'desk', mood: 'shocked' },
    at_win3: { motion: 'cry', pose: 'desk', mood: 'joy' },
    at_win4: { motion: 'still', pose: 'desk', mood: 'shocked' },
  },
});
/**
 * Father and mother differ in body only. At win4 both hang their arms and put the sack away, since
 * the table after_win4 appears at x = 200, between the two at 150 and 255, as if they were
 * carrying it.
 */
const parent = (who: 'oldMan' | 'oldWoman') =>
  person(who, {
    mood: 'joy',
    slots: { bag: { icon: 'draw:sack', at: 'handRight', size: 100 } },
    acts: { animation: 'nod', at_win4: { motion: 'still', pose: 'hang', mood: 'joy', hides: ['bag'] } },
  });

/**
 * Shared by the closed fridge and the open one, so that the second appears exactly where the first
 * stood. The cupboard and the oven write their numbers out twice instead, and both copies have to
 * change together.
 */
const FRIDGE = { stands: [295, -330], size: 130 } as const;

/**
 * Rows feed three parts that must agree on ids: the steps, the served pictures after_1 to
 * after_16, and the draggable propBox_1 to propBox_16. The served dishes stand in two rows of
 * eight: i = 0 at [-196, -202], i = 8 at [-182, -224], shifted by 14 so that the rows don't line
 * up. Grown dishes are drawn at 56 instead of 84 but keep the same reach, so they're as easy to
 * grab. Spreading the false of a dish that isn't hidden adds nothing. The cast restores the
 * propBox names that Object.fromEntries loses from the type.
 */
export default propBoxScene({
  id: 30091,
  name: '给女孩做年夜菜',
  title: '给女孩做年夜菜',
  loses: {},
  levelType: '暖心',
  counts: true,
  sounds: { work_hit: { sound: 'chop' } },
  view: { at: [0, -42], width: 740 },
  bubbles: {
    talk1: { at: [0, 140], who: 'girlSk' },
    talk2: { at: [235, 130], who: 'mother', tail: 'right' },
  },
  lines: {
    start: ['talk1', '今年不回家，一个人也得摆满桌'],
    start2: ['talk1', '妈也怪，电话里光问我桌子多大'],
    win: ['talk1', '十六个菜，一双筷子'],
    win2: ['talk2', '闺女，门没锁，我们带了十六个菜'],
    win3: ['talk1', '妈，爸，桌子不够大'],
    win4: ['talk2', '早问过了，你爸把咱家桌子扛来了'],
    wish_15: ['talk1', '沙发上那个白垫子，咋有面香'],
    wish_13: ['talk1', '花盆里那棵，咋还结果了'],
    wish_16: ['talk1', '年糕卖完了，谁能顶替它'],
  },
  vain: { axe: ['talk1', '斧头可不是菜，木箱里的才是'], brought: ['talk1', '放桌上，我数着呢'] },
  steps: rows.map(({ id, name, says }) => ({
    id,
    tips: OPENED[id] ?? toDrag(name, '桌子'),
    says: ['talk1', says] as const,
  })),
  game: {
    room: picture(backdrop('livingRoom', 'festive')),
    cupboard: picture(drawProp('cupboard', { open: 1 }), { stands: [-295, -330], size: 130, hidden }),
    doubleBox_cupboard: touched('cupboard', { stands: [-295, -330], size: 130 }),
    fridge: picture(drawProp('fridge', { open: 1, inside: [] }), { ...FRIDGE, hidden }),
    doubleBox_fridge: touched('fridge', FRIDGE),
    after_win4: picture(drawProp('table', { cloth: '#f2596f' }), { stands: [200, 52], size: [260, 130], hidden }),
    after_win2: group(
      {
        father: figure(parent('oldMan'), { at: [150, -330], scale: 0.85 }),
        mother: figure(parent('oldWoman'), { at: [255, -330], scale: 0.85 }),
      },
      { hidden },
    ),
    oven: picture(drawProp('oven', { inside: [] }), { at: [300, -575], size: 140, hidden }),
    doubleBox_oven: touched(drawProp('oven', { on: 1, inside: ['birthday-cake'] }), { at: [300, -575], size: 140 }),
    time: words('时间：120', { letters: 24, color: '#ffffff', rim: '#4a3558' }, { at: [300, -488] }),
    heat: words('温度：45', { letters: 24, color: '#ffffff', rim: '#4a3558' }, { at: [300, -462] }),
    girlSk: figure(girl, { at: [0, -312], scale: 1 }),
    table: picture(drawProp('table', { cloth: '#f2596f' }), { stands: [0, -440], size: [480, 250] }),
    area_table: area([480, 270], { at: [0, -290] }),
    laid: group(
      Object.fromEntries(
        rows.map(({ id, what }, i) => [
          `after_${id}`,
          picture(what, { stands: i < 8 ? [-196 + i * 54, -202] : [-182 + (i - 8) * 54, -224], size: 54, hidden }),
        ]),
      ),
    ),
    area_crate: area([130, 120], { at: [-300, -450] }),
    crate: picture('crate', { stands: [-300, -500], size: 120 }),
    opened: picture(drawProp('crate', { open: 1 }), { stands: [-300, -500], size: 130, hidden }),
    axe: carried('icon:axe', { at: [197, -625], size: 90 }),
    dishes: group(
      Object.fromEntries(
        rows.map(({ id, what }) => [
          `propBox_${id}`,
          carried(what, {
            at: placeOf(id),
            size: id in GROWN ? 56 : 84,
            reach: [98, 84],
            ...(id in HIDDEN && { hidden }),
          }),
        ]),
      ) as { readonly [name in `propBox_${number}`]: ReturnType<typeof carried> },
    ),
  },
});
