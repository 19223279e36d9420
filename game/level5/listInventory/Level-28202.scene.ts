// Twenty dishes and remedies leave the palace kitchen, and each has one taker, who only hints at what he wants. The one with the skull is for the drain.
// Only the cook gets nothing, and what the others say of themselves tells it.

import { dot, line, rect, shape } from '../../../art/draw.ts';
import { animal, drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  area,
  backdrop,
  collage,
  figure,
  fitted,
  fullLength,
  group,
  picture,
  type Thing,
  type Vain,
  words,
} from '../../../workshop/kit/index.ts';
import { quoted } from '../../stagecraft/tipWords.ts';
import { board } from '../timedList/placing.scene.ts';
import { stairs } from './stairs.scene.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
/**
 * Centres of the five columns; with the four rows they give exactly the twenty places that GUESTS
 * fills. The `item_` areas are 140 wide, so a pitch of 145 leaves 5 between neighbours, and a
 * pitch under 140 would make them overlap.
 */
const PLACES = [-290, -145, 0, 145, 290] as const;
/**
 * Top row first, since y grows upward here. The rows lie 152 or 153 apart and an `item_` area is
 * 148 high, which leaves 4 or 5 between them. `stairs` gets the same numbers, so the steps move
 * along with the guests.
 */
const ROWS = [122, -30, -183, -335] as const;
/**
 * Heights handed to `fitted`: 134 for somebody drawn as Art, 92 for one given by a plain name,
 * such as the basin, the hole or the chipmunk.
 */
const [WHO, THING] = [134, 92];

/** Somebody who waits for one thing, what he says of himself, and the thing at his feet in the end. */
type Taker = readonly [id: number, who: Art | PropName, wants: string, dish: Art | PropName];
/** One letter in each of these people's words turns red when he is served, and together they tell who got nothing. */
const CONFESSION: ReadonlyMap<number, string> = new Map([
  [9, '只'],
  [6, '有'],
  [5, '厨'],
  [3, '子'],
  [12, '没'],
  [22, '吃'],
  [21, '上'],
]);
/**
 * Size of the letters on a tag and also the distance counted from one to the next when a red
 * letter is placed, so this relies on full-width characters. Five of them take 120, which still
 * fits a column.
 */
const LETTERS = 24;
const RED = { color: '#e0322b', rim: '#ffffff', rimWidth: 7 } as const;
/**
 * Takes the position in the list, not the guest's id. Position 7 gives column 7 % 5 = 2 and row 1,
 * so [0, -30]; a twenty-first guest would find no row.
 */
const placeOf = (i: number) => [PLACES[i % 5]!, ROWS[Math.floor(i / 5)]!] as const;
const takers = (all: readonly Taker[]): Record<string, Thing> => {
  // The keys keep the order of these three passes: first the guests with their dishes and areas,
  // then the tags, then the red letters. Each red letter thus comes after the tag it lies on, with
  // the same y + 2 as its white twin.
  return Object.fromEntries([
    ...all.flatMap(([id, who, , dish], i): [string, Thing][] => {
      const [x, y] = placeOf(i);
      const tall = typeof who === 'string' ? THING : WHO;
      // Needed before the picture is placed: half the height is added to y + 16, so tall and short
      // guests alike stand with their feet on that line.
      const size = fitted(who, tall);
      // The id in these keys is the id of the guest's step: `item_9` is the `onto` of step 9, and
      // the same key is used in `vain` and `places`. Renumbering a guest means changing all of
      // them.
      return [
        [`guest${id}`, picture(who, { at: [x, y + 16 + size[1] / 2], size })],
        [`after_${id}`, picture(dish, { at: [x + 38, y + 44], size: fitted(dish, 70), hidden })],
        [`item_${id}`, area([140, 148], { at: [x, y + 78] })],
      ];
    }),
    ...all.map(([id, , wants], i): [string, Thing] => {
      const [x, y] = placeOf(i);
      return [
        `tag${id}`,
        words(wants, { letters: LETTERS, color: '#ffffff', rim: '#8a2f4a', rimWidth: 7 }, { at: [x, y + 2] }),
      ];
    }),
    ...all.flatMap(([id, , wants], i): [string, Thing][] => {
      // The red letter is laid over its white one by counting from the middle of the tag. For 12
      // the letter 没 has index 2 of four, so (2 - 1.5) * 24 = 12 to the right; for 9 it is (0 - 2)
      // * 24 = -48. A letter that is missing from the words would give index -1 and land left of
      // the tag, so change CONFESSION and the words together.
      const letter = CONFESSION.get(id);
      if (!letter) return [];
      const [x, y] = placeOf(i);
      const across = (wants.indexOf(letter) - (wants.length - 1) / 2) * LETTERS;
      const look = { letters: LETTERS, ...RED, rimWidth: 3 }; // a wider rim would lie on the next letter
      return [[`after_${id}b`, words(letter, look, { at: [x + across, y + 2], hidden })]];
    }),
  ]);
};
/** Whoever has been served asks for nothing more. */
const untilServed = (vain: Vain): Vain =>
  Object.fromEntries(
    Object.entries(vain).map(([who, says]) =>
      who.startsWith('item') ? [who.replace('item', 'before'), { [who]: says }] : [who, says],
    ),
  );
/**
 * One almond drawn three times. The move is written before the turn, so each almond turns about
 * its own middle; the other way round it would swing about the middle of the picture.
 */
const almonds = drawing(() =>
  [
    [-30, 6, -24],
    [26, 10, 30],
    [0, -24, 4],
  ]
    .map(
      ([x, y, turn]) =>
        `<g transform="translate(${x} ${y}) rotate(${turn})">${shape('0,-38,0 22,-4 14,26 0,32 -14,26 -22,-4', '#b9713e')}${line('0,-24 0,22', '#8f5230', 4)}</g>`,
    )
    .join(''),
);
const poison = collage(['wineBottle', 0, 0, 120], ['icon:skull', 0, -24, 44]);
const supper = collage(
  ['plate', 26, -42, 90],
  ['icon:leafy-green', 26, -30, 50],
  [drawProp('wineBottle', { color: 'green' }), -32, 0, 120],
);
/**
 * Inside a drawing y runs down, in a collage it runs up: the icing at -40 is the top edge of the
 * cake, and the chestnut at 16 sits above the cake's middle at -20.
 */
const chestnutCake = collage(
  [drawing(() => rect(-50, -40, 100, 40, '#d9a45a', 8) + rect(-50, -40, 100, 14, '#f3d9a0', 7)), 0, -20, 100],
  ['icon:chestnut', 0, 16, 44],
);
const expecting = collage(
  [fullLength(animal('cat', { mood: 'happy' })), 0, 0, 134],
  [drawing(() => dot(0, 0, 30, '#f08a2e') + dot(0, 2, 23, '#ffe3bd')), 0, -30, 48],
);
const one = (...who: Parameters<typeof person>) => fullLength(person(...who));

/**
 * The order decides the place, five to a row. The seven guests in CONFESSION come in the same
 * order here as there, so the red letters read row by row as the sentence shown at the end; moving
 * a guest can scramble it. The dish left behind looks like the tool that was brought, except for
 * the cassava flour, which arrives as a sack and stays as bubble tea.
 */
const GUESTS: readonly Taker[] = [
  [9, one('emperor'), '只要最贵的', 'roastChicken'],
  [6, 'icon:chipmunk', '有颗牙崩了', chestnutCake],
  [5, one('official', { color: 'teal', mood: 'sick' }), '进厨房就咳', almonds],
  [7, one('princess', { wears: 'palace', mood: 'hungry' }), '珍珠没了', 'icon:bubble-tea'],
  [3, expecting, '肚子会动', 'medicineBottle'],
  [4, 'basin', '用脚喝汤', 'soup'],
  [2, one('empress', { mood: 'sleepy' }), '数八千羊', 'icon:hot-beverage'],
  [8, one('oldWoman', { wears: 'palace', color: 'purple' }), '说话漏风', 'porridge'],
  [18, one('soldier', { mood: 'happy' }), '刚换岗', supper],
  [12, 'icon:hole', '酒量没底', poison],
  [13, one('oldMan', { wears: 'scholar', hair: 'topknot', hairColor: 'white', color: 'teal' }), '想长生', 'baitBall'],
  [14, one('consort', { mood: 'joy' }), '麻屋红帐', 'icon:custard'],
  [15, fullLength(animal('monkey', { mood: 'smug' })), '礼多猴不怪', 'icon:wrapped-gift'],
  [17, fullLength(animal('cat', { mood: 'asleep' })), '刚生完', 'pot'],
  [16, 'cauldron', '水开了', 'dumplings'],
  [11, one('man', { wears: 'soldier', color: 'red', mood: 'dizzy' }), '快熟了', 'icon:watermelon'],
  [23, one('captain'), '想横着走', 'icon:crab'],
  [22, one('consort', { color: 'green', mood: 'bored' }), '吃啥都没味', 'icon:cucumber'],
  [20, one('soldier', { mood: 'hungry' }), '站岗偷着嚼', 'icon:moon-cake'],
  [21, one('eunuch', { mood: 'smug' }), '嘴合不上', 'sweetDumplings'],
];

/**
 * No step has an `after`, so the dishes can be served in any order. `untilServed` turns `item_6:
 * {…}` into `before_6: { item_6: {…} }` and leaves `brought` and `else` as they are. The refusals
 * repeat the guest's words from GUESTS as the speaker's name, so a change there has to be made
 * here too. `served` starts empty and is filled by the level class with the count of completed
 * steps, so its key must stay.
 */
export default toolJobScene({
  id: 28202,
  name: '御膳别上错',
  title: '把二十道御膳送对人',
  sounds: { lifts: { sound: 'pick' }, works: { sound: 'put' } },
  loses: { at: 3, back: 'mistake', seconds: 300, offer: '点击复活按钮复活到错误操作前' },
  hearts: true,
  inHand: 1.5,
  levelType: '动脑',
  teller: 'man',
  messageAt: [0, -432],
  view: { at: [0, 128], width: 720 },
  bubbles: {
    cook: { at: [80, -230], who: 'after_win2' },
  },
  lines: {
    start: ['', '太监：传膳，都不肯明说，看脚下'],
    start2: ['', '御厨：咕噜，别看我，是锅在响'],
    lose: ['', '太监：又送错了，御膳房该换人了'],
    late: ['', '太监：菜都凉了，各位明天再吃'],
    win: ['', '皇上：你没吃上，咋不早说'],
    win2: ['cook', '说了，锅替我叫了一晚上'],
  },
  vain: untilServed({
    item_6: {
      nuts: ['', '有颗牙崩了：上回就是它崩的'],
      broth: ['', '有颗牙崩了：一颗而已，软的我能嚼'],
      brought: ['', '有颗牙崩了：要软的，还得是栗子味'],
    },
    item_15: { chestnut: ['', '礼多猴不怪：就一块，礼太轻了'], brought: ['', '礼多猴不怪：没系蝴蝶结，不算礼'] },
    item_3: {
      pickle: ['', '肚子会动：馋归馋，先稳住里面的'],
      black: ['', '肚子会动：还没生呢，补早了'],
      brought: ['', '肚子会动：里面的踢我，说不要'],
    },
    item_17: {
      raw: ['', '刚生完：我生完了，它还是生的'],
      antai: ['', '刚生完：来晚了，都跑出来了'],
      brought: ['', '刚生完：得补补，越黑越补'],
    },
    item_18: { poison: ['', '刚换岗：我是下班，不是下线'], brought: ['', '刚换岗：有菜有酒才算下班'] },
    item_12: { wine: ['', '酒量没底：好酒别糟蹋，我专收坏的'], brought: ['', '酒量没底：好东西别倒，我专收坏的'] },
    item_13: {
      cheese: ['', '想长生：长生果不算，我要圆的'],
      almond: ['', '想长生：太苦，活久了也苦'],
      brought: ['', '想长生：要圆的，炉子里出来的'],
    },
    item_14: { sticky: ['', '麻屋红帐：里面的胖子不是它'], brought: ['', '麻屋红帐：里面的白胖子呢'] },
    item_21: { almond: ['', '嘴合不上：苦了更有话说，得粘住'], brought: ['', '嘴合不上：不够粘，我还能说'] },
    item_5: { sticky: ['', '进厨房就咳：粘住了，从鼻子咳'], brought: ['', '进厨房就咳：药没有不苦的，来点苦的'] },
    item_8: {
      snack: ['', '说话漏风：咬不动，要能吸溜的'],
      chestnut: ['', '说话漏风：掉渣，全漏出来了'],
      brought: ['', '说话漏风：要能吸溜的'],
    },
    item_4: {
      broth: ['', '用脚喝汤：脚不尝咸淡，要活血的'],
      black: ['', '用脚喝汤：脚不用坐月子'],
      brought: ['', '用脚喝汤：脚要红的，泡着活血'],
    },
    item_9: { brought: ['', '只要最贵的：这个不够贵，端走'] },
    item_7: { brought: ['', '珍珠没了：不是戴的，是嚼的'] },
    item_2: { brought: ['', '数八千羊：越吃越精神，羊都醒了'] },
    item_16: { brought: ['', '水开了：咕嘟，下点生的来'] },
    item_11: { brought: ['', '快熟了：要冰的，快'] },
    item_23: { brought: ['', '想横着走：没八条腿，教不了我'] },
    item_22: { brought: ['', '吃啥都没味：来点酸的，开开胃'] },
    item_20: { brought: ['', '站岗偷着嚼：要小的，好往袖子里藏'] },
    brought: [
      ['', '太监：不是他的，端回来，手别抖'],
      ['', '太监：看准了，厨子的锅叫半天了'],
    ],
    else: ['', '太监：看准了，厨子的锅叫半天了'],
  }),
  tools: {
    duck: ['roastChicken', '燕窝鸭子'],
    chestnut: [chestnutCake, '栗子糕'],
    almond: [almonds, '苦杏仁'],
    cassava: [drawProp('sack', { show: 'bubble-tea' }), '木薯粉'],
    antai: ['medicineBottle', '安胎药'],
    safflower: ['soup', '红花汤'],
    sleeping: ['icon:hot-beverage', '安神药'],
    broth: ['porridge', '汤羹'],
    wine: [supper, '小菜+竹叶青'],
    poison: [poison, '毒酒'],
    pill: ['baitBall', '丹药'],
    cheese: ['icon:custard', '花生酪'],
    nuts: ['icon:wrapped-gift', '坚果大礼包'],
    black: ['pot', '乌鸡汤'],
    raw: ['dumplings', '生饺'],
    melon: ['icon:watermelon', '冰镇西瓜'],
    crab: ['icon:crab', '蟹粉酥'],
    pickle: ['icon:cucumber', '酸黄瓜'],
    snack: ['icon:moon-cake', '点心'],
    sticky: ['sweetDumplings', '糯米糍'],
  },
  places: Object.fromEntries(GUESTS.map(([id, , wants]) => [`item_${id}`, quoted(wants)])),
  steps: [
    { id: 9, takes: 'duck', onto: 'item_9', says: ['', '只要最贵的：鸭子留下，燕窝是啥'] },
    { id: 6, takes: 'chestnut', onto: 'item_6', says: ['', '有颗牙崩了：先存脸上，开春吃'] },
    { id: 5, takes: 'almond', onto: 'item_5', says: ['', '进厨房就咳：苦得我忘了咳'] },
    { id: 7, takes: 'cassava', onto: 'item_7', says: ['', '珍珠没了：珍珠我自己搓'] },
    { id: 3, takes: 'antai', onto: 'item_3', says: ['', '肚子会动：喵，五个，都姓橘'] },
    { id: 4, takes: 'safflower', onto: 'item_4', says: ['', '用脚喝汤：泡脚的，谁也别喝'] },
    { id: 2, takes: 'sleeping', onto: 'item_2', says: ['', '数八千羊：睡了，梦里还在宫斗'] },
    { id: 8, takes: 'broth', onto: 'item_8', says: ['', '说话漏风：吸溜，碗都进来半个'] },
    { id: 18, takes: 'wine', onto: 'item_18', says: ['', '刚换岗：干了这杯，明天请假'] },
    { id: 12, takes: 'poison', onto: 'item_12', says: ['', '酒量没底：倒得好，谁点的菜'] },
    { id: 13, takes: 'pill', onto: 'item_13', says: ['', '想长生：唔，山楂丸吧'] },
    { id: 14, takes: 'cheese', onto: 'item_14', says: ['', '麻屋红帐：胖子找着了，住进酪里了'] },
    { id: 15, takes: 'nuts', onto: 'item_15', says: ['', '礼多猴不怪：礼盒留下，坚果拿走'] },
    { id: 17, takes: 'black', onto: 'item_17', says: ['', '刚生完：喵，够黑，谁也别抢'] },
    { id: 16, takes: 'raw', onto: 'item_16', says: ['', '水开了：问它生不生，它说生'] },
    { id: 11, takes: 'melon', onto: 'item_11', says: ['', '快熟了：别叫我，我住瓜里了'] },
    { id: 23, takes: 'crab', onto: 'item_23', says: ['', '想横着走：借过，都借过'] },
    { id: 22, takes: 'pickle', onto: 'item_22', says: ['', '吃啥都没味：酸，再来一缸'] },
    { id: 20, takes: 'snack', onto: 'item_20', says: ['', '站岗偷着嚼：我没吃，嘴自己在动'] },
    { id: 21, takes: 'sticky', onto: 'item_21', says: ['', '嘴合不上：总管，总，唔，唔唔'] },
  ],
  game: {
    palace: picture(backdrop('palace')),
    steps: stairs(...ROWS),
    ...takers(GUESTS),
    served: words('', { letters: 28, color: '#ffffff', rim: '#4a3558', rimWidth: 6 }, { at: [206, 420] }),
    after_win: group(
      {
        paper: picture(board(560, 84), { at: [0, 320] }),
        sentence: words([...CONFESSION.values()].join(''), { letters: 54, ...RED }, { at: [0, 320] }),
      },
      { hidden },
    ),
    after_win2: figure(person('chef', { mood: 'hungry' }), { at: [80, -420], scale: 0.36, hidden }),
  },
});
