// Seven guests order in riddles. The last one leaves as a potted plant, because potted plants don't pay.

import { animal, drawUi, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  button,
  card,
  figure,
  fitted,
  group,
  picture,
  pictures,
  story,
  tipRow,
  words,
} from '../../../workshop/kit/index.ts';

/** The wishes of a guest: so many of each food. */
export interface Order {
  /**
   * Foods he doesn't want are left out, not set to 0: the level's hint asks whether a name is in
   * here to tell an unwanted food from a surplus one. The third guest has { tui: 2 }, so one leg
   * is too few, and a fish is wrong at any count.
   */
  readonly ans: Readonly<Record<string, number>>;
  /** The money he pays, even for a wrong order. */
  readonly price: number;
}

/**
 * For what the level shows by itself later: guests, serve button, coins and the area for catching
 * the last guest.
 */
const hidden = true;
const FOODS = {
  fan: ['icon:cooked-rice', '米饭'],
  yu: ['icon:fish', '鱼'],
  tui: ['icon:poultry-leg', '鸡腿'],
  cai: ['icon:leafy-green', '青菜'],
  tang: ['soup', '汤'],
  dan: ['icon:egg', '鸡蛋'],
  jiao: ['icon:hot-pepper', '辣椒'],
  gao: ['icon:shortcake', '蛋糕'],
} as const;

/** He comes, orders and waits, and is served wrong or right; the last two are for who doesn't pay. */
const acts = {
  animation: { motion: 'walk' },
  animation2: { motion: 'talk' },
  animation3: { motion: 'no', mood: 'angry' },
  animation4: { motion: 'eat', mood: 'joy', shows: ['dish'] },
  leaves: { motion: 'walk', mood: 'happy', shows: ['dish'] },
  storms: { motion: 'walk', mood: 'angry' },
  animation5: { motion: 'shake', mood: 'shy', shows: ['pen'] },
  sneaks: { motion: 'sneak', mood: 'smug', shows: ['pen'] },
} as const;
/**
 * For the six guests who pay on the spot. They have no slot `pen`, so the two acts that show it
 * are replaced by bare motions; the spread has to come first, or the old ones would win.
 */
const plain = { ...acts, animation5: 'idle', sneaks: 'sneak' } as const;
/**
 * Her acts share their endings with the lines: at_away goes with `away`, told when the last guest
 * sneaks off, and at_win2 with `win2`, where she misses the plant.
 */
const waitress = person('maid', {
  mood: 'happy',
  acts: {
    at_away: { motion: 'lookAround', mood: 'worried' },
    at_win: { motion: 'idle', mood: 'happy' },
    at_win2: { motion: 'think', mood: 'shocked' },
    at_lose: { motion: 'cry', mood: 'cry' },
  },
});
/**
 * He has no bubble and only reacts, with a pose of his own for the second losing line.
 */
const chef = person('chef', {
  mood: 'happy',
  acts: {
    at_lose: { motion: 'still', mood: 'sad' },
    at_lose2: { motion: 'no', mood: 'sad' },
    at_win: { motion: 'clap', mood: 'joy' },
    at_win2: { motion: 'still', mood: 'shocked' },
  },
});
/** What he eats of it first. */
const dish = (icon: string) => ({ dish: { icon, at: 'handRight', size: 90, hidden } }) as const;
const guests = [
  person('worker', { mood: 'hungry', slots: dish('fish'), acts: plain }),
  person('beauty', { mood: 'smug', slots: dish('shortcake'), acts: plain }),
  person('boy', { wears: 'hoodie', color: 'yellow', mood: 'happy', slots: dish('poultry-leg'), acts: plain }),
  person('oldMan', { mood: 'happy', slots: { ...dish('draw:soup'), ya: { look: 'missingTeeth' } }, acts: plain }),
  animal('cat', { mood: 'smug', slots: dish('fish'), acts: plain }),
  person('man', {
    hair: 'spiky',
    wears: 'casual',
    color: 'red',
    mood: 'angry',
    slots: dish('draw:soup'),
    acts: { ...plain, animation4: { motion: 'eat', mood: 'cry', shows: ['dish'] } },
  }),
  person('detective', {
    mood: 'smug',
    slots: { ...dish('poultry-leg'), pen: { icon: 'potted-plant', at: 'chest', size: 260, z: 95, hidden } },
    acts,
  }),
] as const;
const [one, two, three, four, five, six, seven] = guests;
/**
 * Guests start hidden at the far left. The level glides them to x = 60 to order and on to x = 620
 * to leave; it gives only x, so their height is set here.
 */
const COMES = { at: [-620, -190], scale: 0.82, hidden } as const;

/**
 * A card of the menu, four to a row. For i = 5 the column is 5 % 4 = 1, so x = 176 - 264 = -88,
 * and the second row is at y = -555. There are only two rows: an i of 8 would land on the card of
 * 4.
 */
const food = (name: keyof typeof FOODS, i: number) => {
  const [what, text] = FOODS[name];
  const dish = card([165, 130], { at: [(i % 4) * 176 - 264, i < 4 ? -415 : -555] }, { letters: 24 });
  const parts = {
    ...dish.parts,
    icon: picture(what, { at: [0, 20], size: fitted(what, 74) }),
    name: words(text, { letters: 24 }, { at: [0, -40], size: [130, 32] }),
  };
  return { ...dish, parts };
};

/**
 * Only names from FOODS pass here, so a misspelt food doesn't compile, although Order itself takes
 * any string, as the level looks foods up by the names of nodes.
 */
const order = (price: number, ans: { readonly [food in keyof typeof FOODS]?: number }): Order => ({ ans, price });

export default story({
  id: 29046,
  name: '餐盘别端错',
  title: '按客人说的端七份餐',
  loses: { at: 'end', back: 'first' },
  levelType: '搞笑',
  view: {
    at: [0, 20],
    width: 740,
    of: {
      room: picture(backdrop('restaurant')),
      waitress: figure(waitress, { at: [-230, -290] }),
      guest: figure(one, { at: [130, -290], starts: 'animation2' }),
      dish: picture('rice', { at: [-50, -60], size: 130 }),
    },
  },
  sounds: { bgm: { music: 'playful' }, money: { sound: 'coins' } },
  messageAt: [0, -250],
  bubbles: {
    talk1: {
      at: [90, 232],
      who: ['role1', 'role2', 'role3', 'role4', 'role5', 'role6', 'role7'],
      tail: 'right',
    },
    talk2: { at: [-180, 150], who: 'bossRole2' },
  },
  lines: {
    start: ['talk2', '点菜放盘里，好了按端走'],
    full: ['', '位置已满'],
    '1_1': ['talk1', '管饱的来一碗，瞪着我的来一条'],
    '1_2': ['talk1', '我减肥，只吃叶子，和戴草莓的'],
    '1_3': ['talk1', '鸡有几条腿，就给我来几条'],
    '1_4': ['talk1', '牙掉了一半，饭得先泡个澡'],
    '1_5': ['talk1', '喵，一个会游的，一个还没出生的'],
    '1_6': ['talk1', '照老爷子的泡饭来，饭换成让我哭的'],
    '1_7': ['talk1', '辣的甜的，带壳带刺的不要，别的各一份'],
    '2_1': ['talk1', '还瞪我，先从眼睛吃起'],
    '2_2': ['talk1', '青菜垫着，蛋糕就不胖人'],
    '2_3': ['talk1', '左腿比较咸，右腿比较快'],
    '2_4': ['talk1', '呼噜一口，比有牙那会儿还快'],
    '2_5': ['talk1', '喵，花的是主人的私房钱'],
    '2_6': ['talk1', '哭出来了，心里好受多了'],
    '2_7': ['talk1', '真好吃，我出去接个电话'],
    '3_1': ['talk1', '我说的是饭和鱼，你听成啥了'],
    '3_2': ['talk1', '绿的是青菜，蛋糕不算胖'],
    '3_3': ['talk1', '你数数，鸡就两条腿呀'],
    '3_4': ['talk1', '饭要有，汤也要有，别的嚼不动'],
    '3_5': ['talk1', '喵，鱼一条，蛋一个'],
    '3_6': ['talk1', '他那碗汤，加辣椒，我失恋了'],
    '3_7': ['talk1', '算了，我出去接个电话'],
    '4_7': ['talk1', '别点我，我付钱，我真是盆栽'],
    away: ['talk2', '咱家盆栽，怎么自己走了'],
    win: ['talk2', '七单收齐，一分没少'],
    win2: ['talk2', '等会，咱家盆栽呢'],
    lose: ['talk2', '今天的账，又对不上了'],
    lose2: ['talk2', '客人都去对面了，我也去'],
  },
  data: {
    rows: [
      '点击米饭和鱼，|点击端走',
      '点击青菜和蛋糕，|点击端走',
      '点击鸡腿两次，|点击端走',
      '点击米饭和汤，|点击端走',
      '点击鱼和鸡蛋，|点击端走',
      '点击辣椒和汤，|点击端走',
      '点击米饭、青菜、鸡腿和汤，|点击端走，再|点击溜走的客人',
    ].map((tips, i) => tipRow(i + 1, tips)),
    AnswerCfg: {
      1: order(18, { fan: 1, yu: 1 }),
      2: order(26, { cai: 1, gao: 1 }),
      3: order(20, { tui: 2 }),
      4: order(8, { fan: 1, tang: 1 }),
      5: order(15, { yu: 1, dan: 1 }),
      6: order(9, { jiao: 1, tang: 1 }),
      7: order(36, { fan: 1, cai: 1, tui: 1, tang: 1 }),
    },
  },
  game: {
    room: picture(backdrop('restaurant')),
    before_away: picture('icon:potted-plant', { stands: [318, -195], size: 190 }),
    bossRole1: figure(chef, { at: [-300, -190], scale: 0.72 }),
    bossRole2: figure(waitress, { at: [-165, -200], scale: 0.75 }),
    roleRoot: group({
      role1: figure(one, COMES),
      role2: figure(two, COMES),
      role3: figure(three, COMES),
      role4: figure(four, COMES),
      role5: figure(five, COMES),
      role6: figure(six, COMES),
      role7: figure(seven, COMES),
    }),
    touchArea: area([750, 480], { at: [0, 40], hidden }),
    bar: picture('counter', { stands: [0, -510], size: 780 }),
    kitchen: group({
      counter: picture(drawUi('panel', 740, 480), { at: [0, -435] }),
      okBtn: button('端走', [135, 90], { at: [295, -275], hidden }),
      propRoot: group({
        fan: food('fan', 0),
        yu: food('yu', 1),
        tui: food('tui', 2),
        cai: food('cai', 3),
        tang: food('tang', 4),
        dan: food('dan', 5),
        jiao: food('jiao', 6),
        gao: food('gao', 7),
      }),
      showLayer: picture(drawUi('card', 580, 100), { at: [-70, -275] }),
    }),
    moneyRoot: group(
      {
        coin: picture('icon:coin', { at: [-60, 0], size: 80 }),
        price: words('', { letters: 50, color: '#ffffff', rim: '#4a3558' }, { at: [60, 0], size: [180, 70] }),
      },
      { at: [-40, -100], hidden },
    ),
    iconSpriteNodes: pictures(Object.fromEntries(Object.entries(FOODS).map(([name, [what]]) => [name, what])), 56),
  },
});
