// A squirrel hides its nuts so well that it never finds them again. That is how the forest has grown. Some animals are there
// twice, and only one of the two has a nut.

import type { PropName } from '../../../art/index.ts';
import { backdrop, collage, group, picture, touched } from '../../../workshop/kit/index.ts';
import { inTurn, toDo, toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout } from './findTargets.scene.ts';

/** Covers over nuts: their size, place, way and name in a tip, and the squirrel's line. */
const COVERED = {
  stone: ['stone', 130, [-280, -262], 'up', '石头', '这块石头我记了一年，记错了'],
  hat: ['icon:top-hat', 120, [60, -340], 'up', '帽子', '帽子的主人去年就走了'],
  tree: ['tree', 150, [200, -545], 'up', '小树', '我说怎么拔不动，长根了'],
  pumpkin: ['pumpkin', 130, [290, -300], 'down', '南瓜', '南瓜是后来长的，不怪我'],
  leaf: ['icon:maple-leaf', 120, [-110, -255], 'down', '落叶', '这片叶子底下，对，还有九万片'],
  branch: ['icon:nest-with-eggs', 120, [-300, 120], 'down', '鸟巢', '我说找不着，它孵着呢'],
  nest: ['icon:empty-nest', 120, [10, 190], 'down', '空鸟窝', '房东，我来拿行李'],
  web: ['icon:spider-web', 120, [290, 90], 'down', '蜘蛛网', '存网盘里了'],
} as const satisfies Readonly<
  Record<string, readonly [PropName, number, readonly [number, number], 'up' | 'down', string, string]>
>;
/**
 * These keys also name the covers, as in stoneCover, which the vain lines below and the player's
 * swipes refer to. Rename all of them together.
 */
type Covered = keyof typeof COVERED;
/**
 * Nuts that are a part of something: its place, the thing, the nut's place in it and its size, the name in a tip, and now and
 * then a remark.
 */
const WORN = {
  cloud: [[-190, 290], 'icon:cloud', 90, [0, 18], 46, '云', '飞上去的，不是我放的'],
  kite: [[-60, 300], 'icon:kite', 80, [30, -40], 36, '风筝尾巴', '当时怕它飞跑，拿栗子坠着'],
  balloon: [[130, 290], 'icon:balloon', 80, [0, -50], 40, '气球底下的栗子', '我怕它丢，拴了个气球'],
  owl: [[-170, 180], 'icon:owl', 90, [0, -14], 44, '猫头鹰的肚子', '请它看着，它抱着睡了'],
  bat: [[160, 180], 'icon:bat', 90, [-4, 0], 34, '蝙蝠的肚子', '飞来飞去，也没给我掉下来'],
  bee: [[-90, 80], 'icon:honeybee', 90, [6, -8], 38, '蜜蜂的肚子', '我说它怎么飞不动'],
  butterfly: [[110, 70], 'icon:turkey', 90, [-10, -2], 40, '火鸡的肚子', '它胖了一圈，我以为过节呢'],
  parrot: [[200, -10], 'icon:parrot', 90, [0, -8], 40, '鹦鹉的翅膀', '它天天喊，我以为它学我说话'],
  rabbit: [[-320, 0], 'icon:rabbit', 90, [34, -8], 36, '兔子尾巴', '这尾巴是借的吧'],
  snail: [[-210, -20], 'icon:snail', 100, [16, 2], 62, '蜗牛的壳', '它背着我的栗子，走了半年'],
  mushroom: [[-70, -50], 'icon:mushroom', 90, [0, 18], 74, '蘑菇的帽子', '我说这蘑菇咋嚼不动'],
  fox: [[70, -60], 'icon:fox', 90, [0, -22], 30, '狐狸的鼻子', '狐狸说没看见，我就信了'],
  hedgehog: [[298, -30], 'icon:hedgehog', 90, [8, 14], 44, '刺猬的背', '扎上面了，怪我随手一放'],
  tulip: [[-300, -140], 'icon:bear', 90, [0, -14], 36, '小熊的鼻子', '我闻着就是这儿，它也闻着呢'],
  frog: [[-180, -140], 'icon:frog', 90, [0, 40], 42, '青蛙的帽子', '借你戴戴，你还戴出门了'],
  cactus: [[-40, -160], 'icon:cactus', 90, [0, 44], 40, '仙人掌的花', '藏这最安全，我自己也不敢拿'],
  sunflower: [[90, -170], 'icon:sunflower', 100, [0, 20], 46, '向日葵的花心', '怪不得这朵瓜子这么大'],
  deer: [[205, -140], 'icon:deer', 90, [8, 0], 36, '小鹿身上的栗子', '斑点多一个，你都不数数'],
  log: [[300, -160], 'icon:wood', 90, [0, 26], 46, '木头的年轮', '难怪，这木头一岁就不长了'],
  lizard: [[170, -260], 'icon:moose', 100, [-34, -12], 34, '驼鹿的鼻子', '这鼻子能吃，你咋忍住的'],
  paws: [[-230, -598], 'icon:chipmunk', 130, [-34, -14], 44, '花栗鼠手里的栗子', '这颗我一直拿着？怪不得手酸'],
  basket: [[300, -440], 'icon:basket', 90, [0, 14], 44, '篮子里的栗子', '原来我有篮子呀'],
} as const satisfies Readonly<
  Record<string, readonly [Spot, thing: PropName, large: number, nut: Spot, size: number, where: string, says?: string]>
>;
type Spot = readonly [x: number, y: number];
/**
 * A key needn't match its picture: butterfly shows a turkey, tulip a bear and lizard a moose. Go
 * by the second field when changing a row.
 */
type Open = keyof typeof WORN;
/** Which of the thirty they are: tips go through all in this order. */
const NUMBERS: Readonly<Record<number, Covered>> = {
  9: 'stone',
  12: 'hat',
  13: 'pumpkin',
  16: 'tree',
  20: 'leaf',
  25: 'branch',
  27: 'nest',
  30: 'web',
};
const nut: PropName = 'icon:chestnut';
/** It has been there for too long, and leaves something behind. */
const sprout: PropName = 'icon:seedling';

/** None grows in the air. */
const sproutAt = ([x, y]: Spot) => ({ at: [x, Math.min(y, y > 250 ? 140 : 100)], size: 60 }) as const;
/**
 * Starts with the 30 places of WORN and COVERED and grows by one with each call of sproutBeside.
 * The Spot annotations widen the literal tuples, without which a computed place couldn't be
 * pushed.
 */
const taken = [...Object.values(WORN).map(([at]): Spot => at), ...Object.values(COVERED).map(([, , at]): Spot => at)];
/** And none on an animal, a cover or another one. */
function sproutBeside([x, y]: Spot) {
  // Ten candidates: five steps sideways, each at two heights below the thing. sproutAt then caps
  // the height, so for the owl at y 180 both rows, 152 and 116, end at 100. Such duplicates do no
  // harm.
  const places = [-84, -56, 0, 56, 84].flatMap(dx => [-28, -64].map(dy => sproutAt([x + dx, y + dy])));
  // The room at a place is the distance to its nearest neighbour, so one close neighbour spoils a
  // place however empty the rest is.
  const roomAt = ({ at }: (typeof places)[0]) =>
    Math.min(...taken.map(other => Math.hypot(at[0] - other[0], at[1] - other[1])));
  // Takes the candidate with the most room, off the edges. The cloud at [-190, 290] gets [-190,
  // 100], about 82 from the owl, its nearest neighbour. The list can't be empty while things stay
  // within 345 of the middle, as a step of 0 keeps their x; the assertions below rely on that.
  const [best] = places.filter(({ at }) => Math.abs(at[0]) < 345).sort((one, other) => roomAt(other) - roomAt(one));
  // Later sprouts must keep clear of this one too, so the result depends on the order of the
  // calls.
  taken.push(best!.at);
  return best!;
}

/** A nut, what it leaves behind, and where a finger finds it. */
const hideout = (at: readonly [number, number], size: number) =>
  ({
    what: nut,
    found: sprout,
    place: { at, size },
    foundAt: sproutAt([at[0], at[1] + 20]),
    size: [92, 92],
  }) as const;
const worn = (name: Open): Hideout => {
  // The wider tuple type lets a row leave out its remark. says is then undefined, and the spread
  // below adds no key for it.
  const [[x, y], , , [dx, dy], size, where, says]:
    | (typeof WORN)[Open]
    | readonly [Spot, PropName, number, Spot, number, string, string?] = WORN[name];
  // The nut's place is the thing's place plus an offset: for the cloud [-190 + 0, 290 + 18], so
  // [-190, 308]. foundAt must come after the spread, since it replaces the simpler spot that
  // hideout chose.
  return {
    ...hideout([x + dx, y + dy], size),
    foundAt: sproutBeside([x, y]),
    tip: toTap(where),
    ...(says && { says: ['squirrel', says] as const }),
  };
};
const below = (name: Covered): Hideout => {
  const [cover, size, at, gesture, where, says] = COVERED[name];
  // The nut lies in the very middle of its cover. Its sprout comes from hideout, 20 higher but
  // capped: the stone at y -262 gives -242, whereas the branch at y 120 gives 100 instead of 140.
  // The tip has two steps, as the cover must go before the nut can be tapped.
  return {
    ...hideout(at, 70),
    tip: inTurn(toDo(gesture, where), '点击栗子'),
    says: ['squirrel', says],
    cover: { what: touched(cover, { at, size }), gesture },
  };
};
/**
 * A queue in the order of WORN, which the loop below empties. It holds 22 names, just the 30
 * numbers less the 8 in NUMBERS. One name too few and worn would fail on undefined; one too many
 * and the last would never become a target.
 */
const open = Object.keys(WORN) as Open[];
/**
 * Object.fromEntries keeps the order of the entries, which is the order of the tips. That holds
 * only for keys that don't look like whole numbers, since those would move to the front. The cast
 * restores the names that fromEntries loses.
 */
const inOrder = Object.fromEntries(
  Array.from({ length: 30 }, (_, i): [string, Hideout] => {
    // NUMBERS counts from 1 and the index from 0: index 8 is number 9, the stone, and index 9
    // takes the next name from the queue, the rabbit.
    const covered = NUMBERS[i + 1];
    if (covered) return [covered, below(covered)];
    const name = open.shift()!;
    return [name, worn(name)];
  }),
) as { readonly [N in Open | Covered]: Hideout };

/**
 * The wearers get their names from the keys of WORN, and the bubbles and vain lines use pawsWearer
 * and owlWearer, so a renamed key has to be followed there. The trees of after_win are four rows
 * of seven: rows shift by 20 to the left and right in turn, and every second tree stands 20
 * higher.
 */
export default findTargets({
  id: 31192,
  name: '藏东西的高手',
  title: '找回30颗过冬的栗子',
  levelType: '找茬',
  loses: { at: 3, back: 'mistake' },
  view: {
    at: [0, -200],
    width: 740,
    of: {
      meadow: picture(backdrop('meadow')),
      squirrel: picture('icon:chipmunk', { at: [-170, -200], size: 300 }),
      held: picture(nut, { at: [-248, -232], size: 100 }),
      hat: picture('icon:top-hat', { at: [90, -240], size: 170 }),
      pumpkin: picture('pumpkin', { at: [280, -230], size: 170 }),
    },
  },
  unseen: 'plain',
  fliesOut: true,
  bubbles: {
    squirrel: { at: [-245, -532], who: 'pawsWearer', voice: 'boy' },
    bird: { at: [-170, 236], who: 'owlWearer', voice: 'oldWoman' },
  },
  lines: {
    start: ['squirrel', '我眼花了，你帮我找找'],
    start_2: ['bird', '你搬来那年，这儿还一棵树都没有'],
    lose: ['squirrel', '不找了，我先去冬眠'],
    win: ['bird', '这一整片林子，都是你忘的'],
  },
  vain: {
    stoneCover: ['squirrel', '陷土里了，推不动'],
    hatCover: ['squirrel', '帽子不让推，它有身份'],
    treeCover: ['squirrel', '这树不挪窝，倒像能拔'],
    pumpkinCover: ['squirrel', '南瓜太沉，我抬不动'],
    leafCover: ['squirrel', '叶子只会往下落'],
    branchCover: ['squirrel', '轻点，上面孵着呢'],
    nestCover: ['squirrel', '没人住，就是有点歪'],
    webCover: ['squirrel', '上头粘得真牢'],
    pawsWearer: ['squirrel', '嘴里没有，看看别处'],
    twinSnail: ['squirrel', '这是它自己的壳，有圈圈的'],
    twinFox: ['squirrel', '这鼻子是真的，还湿着'],
    twinMushroom: ['squirrel', '这顶是圆的，我的栗子有尖'],
    twinSunflower: ['squirrel', '这朵真长瓜子，有格子的'],
    twinBear: ['squirrel', '真鼻子，它打喷嚏了'],
  },
  picture: {
    meadow: picture(backdrop('meadow')),
    wearers: group(
      Object.fromEntries(
        Object.entries(WORN).map(([name, [at, what, size]]) => [`${name}Wearer`, picture(what, { at, size })]),
      ),
    ),
    // They have nothing that isn't theirs.
    twinSnail: picture('icon:snail', { at: [190, -400], size: 88 }),
    twinFox: picture('icon:fox', { at: [-50, -570], size: 90 }),
    twinMushroom: picture('icon:mushroom', { at: [60, -460], size: 90 }),
    twinSunflower: picture('icon:sunflower', { at: [-50, -430], size: 96 }),
    twinBear: picture('icon:bear', { at: [70, -590], size: 90 }),
  },
  targets: inOrder,
  front: {
    after_win: group(
      {
        trees: picture(
          collage(
            ...[240, 120, 0, -120].flatMap((y, row) =>
              [-330, -220, -110, 0, 110, 220, 330].map(
                (x, i) => ['icon:deciduous-tree', x + (row % 2) * 40 - 20, y + (i % 2) * 20, 150] as const,
              ),
            ),
          ),
          { at: [0, -210] },
        ),
      },
      { hidden: true },
    ),
  },
});
