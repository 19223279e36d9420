// A prince may open three doors. Behind one is a princess, behind another a tiger, and behind the third are all the princes who
// have chosen it. The princess needs nobody: she has won their crowns at cards, and wants the next one. So the cards are hers, and
// the comb is not, as there is no room left on her head.

import { dot, rect, shape } from '../../../art/draw.ts';
import { animal, drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  area,
  backdrop,
  type CardParts,
  cardShelf,
  collage,
  counter,
  figure,
  group,
  hearts,
  picture,
  portrait,
  story,
  type Thing,
  timeLabel,
  touched,
} from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { inTurn, toDrag, toTap } from '../../stagecraft/tipWords.ts';

/**
 * The number of a ware is its position in WARES plus one, and it names `item`, `slot`, `trace` and
 * `cfg` alike. A new ware needs its number here too: the casts further down would keep the type
 * checker from noticing that it is absent.
 */
type Id = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12 | 13;
/** Each ware, its name, in which room, where it is put there, and what is said: by 4 and 6, 7 and 9, 10 and 13 only to both. */
const WARES: readonly (readonly [PropName, string, 1 | 2 | 3, readonly [number, number], string])[] = [
  ['icon:poultry-leg', '鸡腿', 1, [-60, -60], '王子来够了，总算来个送外卖的'],
  ['comb', '梳子', 3, [-74, 134], '快点梳，后面还排着两个'],
  ['icon:yarn', '毛线球', 2, [-62, -150], '我是猛兽，滚过来点'],
  ['icon:toothbrush', '牙刷', 2, [-62, 134], '牙白了，爪子亮了，可以见公主了'],
  ['icon:fish', '鱼', 2, [66, -130], '公主养的，伙食归她管'],
  ['nailClippers', '指甲刀', 2, [62, 134], '刷完牙剪指甲，门板终于安全了'],
  ['powerBank', '充电宝', 1, [62, 134], '鞋有了，电满了，先追剧再逃'],
  ['fan', '风扇', 3, [74, 134], '里面就是有点热，别的都好'],
  ['icon:high-heeled-shoe', '高跟鞋', 1, [-66, -150], '电有了，逃跑穿这个？算了，好看'],
  ['icon:joker', '扑克牌', 1, [-62, 134], '面泡好了吧，我洗牌了'],
  ['icon:watermelon', '西瓜', 3, [0, 134], '切四块，你也有份'],
  ['slippers', '拖鞋', 3, [-66, -160], '来了就换鞋，刚拖的地'],
  ['cupNoodles', '泡面桶', 3, [66, -150], '面泡上了，这回非赢她不可'],
];
/** Whoever plays cards here has none any more. */
const BARE = { crown: { icon: 'crown', at: 'head', hidden: true } } as const;
/** Some shadows are gone, and a note says what is the matter there. */
const NEEDS: { readonly [name: string]: readonly [what: Art | PropName, called: string] } = {
  鸡腿: ['icon:bone', '骨头'],
  梳子: [portrait(person('prince', { hair: 'messy', color: 'green', mood: 'worried', slots: BARE })), '乱头发'],
  扑克牌: ['icon:crown', '墙上的王冠'],
  牙刷: ['icon:tooth', '牙齿'],
  指甲刀: ['icon:paw-prints', '爪印'],
  充电宝: ['icon:low-battery', '空电池'],
  风扇: ['icon:hot-face', '热红的脸'],
  西瓜: ['icon:kitchen-knife', '菜刀'],
  泡面桶: ['kettle', '水壶'],
};
/**
 * Paper for a note of 100 by 100. The picture of the need is laid on it at size 74, so that a rim
 * of paper stays visible around it.
 */
const NOTE = drawing(
  () => rect(0, 0, 100, 100, '#fffaf0', 16),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);
/**
 * Numbers follow the order of WARES, so moving a row renumbers the cards. Whatever names a card by
 * its number has to move along: the lines `no1_2` for the comb and `no3_10` for the cards, the
 * princess's act `at_cfg1`, and the pairs in the level class.
 */
const cards = WARES.map(([icon, name], i) => ({ id: (i + 1) as Id, name, icon }));

/**
 * The crowns already won stand on the one the princess wears, each 44 above the last. The prince's
 * own, which comes with `win_3`, continues the pile at -176, four times 44.
 */
const WON = {
  won1: { icon: 'crown', at: 'head', dy: -44 },
  won2: { icon: 'crown', at: 'head', dy: -88 },
  won3: { icon: 'crown', at: 'head', dy: -132 },
} as const;

/**
 * Width and height of a room, and of the closed door in front of it, so that the door covers the
 * room completely.
 */
const ROOM = [226, 430] as const;
/**
 * Middles of the rooms, looked up by door number minus one. Steps of 244 leave 18 of wall between
 * rooms 226 wide, and the outermost edges, at 357, stay within the wall's half width of 375.
 */
const X = [-244, 0, 244] as const;
/**
 * All rooms share this middle height. The offsets in WARES are counted from here, upwards where
 * they are positive.
 */
const Y = -150;
/**
 * The back wall, the floor and a shelf, drawn from the top left corner downwards. The shelf's
 * upper edge at 112 is 103 above the middle of the room (215 - 112), which is where a ware of size
 * 62 placed at 134 has its lower edge (134 - 31). Moving the shelf means moving those wares as
 * well.
 */
const inside = (colour: string) =>
  drawing(
    () =>
      rect(0, 0, ROOM[0], ROOM[1], colour, 10) +
      rect(0, 330, ROOM[0], 100, '#b97b4b', 10) +
      rect(6, 112, ROOM[0] - 12, 10, '#8f5c36', 4),
  );
/**
 * By door number minus one. The closed door and the edge of the open one take the same colour, so
 * that they look like one door.
 */
const DOORS = ['#e8799c', '#7fae5c', '#5d86cf'] as const;
/** The door, wide open and seen from its edge. */
const leaf = (colour: string) =>
  drawing(
    () => shape('0,0,0 20,14,0 20,416,0 0,430,0', colour) + dot(12, 222, 5, '#ffc53d'),
    () => ({ x: 0, y: 0, width: 20, height: 430 }),
  );
/** The doors are in a wall, and the prince stands on top of it. */
const wall = drawing(
  () => rect(0, 18, 750, 472, '#d9a27c') + rect(0, 0, 750, 22, '#f2c14e', 4),
  () => ({ x: 0, y: 0, width: 750, height: 490 }),
);
/**
 * A room starts hidden with everybody in it, and the level shows it by the name `room1` to
 * `room3`. Its parts go from back to front: wall, people, door edge. People are placed from the
 * middle of the room, and the edge of the door sits at -107, across the left border at -113.
 */
const room = (door: 1 | 2 | 3, colour: string, people: Items) =>
  area(
    ROOM,
    { at: [X[door - 1]!, Y], hidden: true },
    {
      [`wall${door}`]: picture(inside(colour)),
      ...people,
      [`leaf${door}`]: picture(leaf(DOORS[door - 1]!), { at: [-ROOM[0] / 2 + 6, 0] }),
    },
  );

/**
 * Traces and slots are not parts of the rooms and don't hide with them. The doors come after them
 * in `game` and cover them until they are opened. The `cfg` lines are built from WARES, where the
 * door picks the speaker: card 3 belongs to door 2, so the tiger says `cfg3`. A tip names the door
 * first and then the place: for card 1 the left door, then the bone; for card 3, which has no
 * need, the middle door, then its own shadow.
 */
export default story({
  id: 31766,
  name: '三扇门后有啥',
  title: '给门里的人摆好东西',
  levelType: '动脑',
  loses: { at: 5, back: 'mistake' },
  view: { at: [0, -120], width: 740 },
  bubbles: {
    prince: { at: [-150, 240], who: 'princeSk' },
    princess: { at: [-240, 80], who: 'princessSk' },
    tiger: { at: [0, 80], who: 'tigerSk', voice: 'monster' },
    others: { at: [250, 80], who: ['oldPrince1', 'oldPrince2', 'oldPrince3'], tail: 'right' },
  },
  lines: {
    start: ['prince', '一扇公主，一扇老虎'],
    start_2: ['prince', '还有一扇，没人出来过'],
    start_3: ['prince', '先点开门，照影子和画摆，错了掉心'],
    open1: ['princess', '救我的先别急，有吃的吗'],
    open2: ['tiger', '进来关门，风大'],
    open3: ['others', '又来一个，坐，王冠带了吗'],
    closed: ['prince', '门还关着，里头没人接'],
    no1_2: ['princess', '你看我头上，还有地方梳吗'],
    no3_10: ['others', '还玩？我们就剩睡衣了'],
    no1: ['princess', '看看墙上，我缺的不是它'],
    no2: ['tiger', '看看墙上，别吵我睡觉'],
    no3: ['others', '看看墙上，换一样来'],
    near: ['prince', '门对了，位置错了，看影子和画'],
    lose: ['prince', '送错五回，剩下的不送了'],
    win: ['others', '东西齐了，公主，发牌'],
    win_2: ['prince', '那公主，下回再救吧'],
    win_3: ['princess', '不急，他们的王冠全输给我了'],
    ...(Object.fromEntries(
      WARES.map(([, , door, , text], i) => [`cfg${i + 1}`, [['princess', 'tiger', 'others'][door - 1], text]]),
    ) as Record<never, never>),
  },
  vain: { princeSk: { brought: ['prince', '别给我，我是送货的'] } },
  data: {
    rows: cards.map(({ id, name }, i) => ({
      id,
      name,
      door: WARES[i]![2],
      tips: inTurn(
        toTap(`${['左边', '中间', '右边'][WARES[i]![2] - 1]}的门`),
        toDrag(name, `${NEEDS[name]?.[1] ?? `${name}的影子`}上`),
      ),
    })),
  },
  game: {
    palace: picture(backdrop('palace', 'evening')),
    princeSk: figure(
      person('prince', {
        slots: { ...BARE, before_win_3: { icon: 'crown', at: 'head' } },
        acts: {
          carries: 'carry',
          at_win: 'idle',
          at_win_2: { motion: 'wave', mood: 'joy' },
          at_win_3: { motion: 'idle', mood: 'shocked' },
        },
      }),
      {
        at: [-205, 98],
        scale: 0.4,
        starts: 'carries',
      },
    ),
    before_win: picture('carton', { at: [-205, 222], size: 76 }),
    wall: picture(wall, { at: [0, -136] }),
    room1: room(1, '#f7cfdc', {
      princessSk: figure(
        person('princess', {
          mood: 'hungry',
          slots: { ...WON, after_win_3: { icon: 'crown', at: 'head', dy: -176, hidden: true } },
          acts: { at_cfg1: { motion: 'idle', mood: 'happy' }, at_win_3: { motion: 'laugh', mood: 'smug' } },
        }),
        {
          at: [0, -200],
          scale: 0.5,
        },
      ),
    }),
    room2: room(2, '#cfe0b8', { tigerSk: figure(animal('tiger', { mood: 'sleepy' }), { at: [0, -200], scale: 0.56 }) }),
    room3: room(3, '#bfd3f2', {
      oldPrince1: figure(person('prince', { pose: 'floor', wears: 'pyjamas', mood: 'bored', slots: BARE }), {
        at: [-50, -120],
        scale: 0.38,
      }),
      oldPrince2: figure(
        person('prince', { pose: 'floor', wears: 'pyjamas', color: 'green', hair: 'messy', mood: 'smug', slots: BARE }),
        { at: [50, -130], scale: 0.38 },
      ),
      oldPrince3: figure(
        person('prince', {
          pose: 'floor',
          wears: 'pyjamas',
          color: 'red',
          hair: 'balding',
          mood: 'sleepy',
          slots: BARE,
        }),
        { at: [0, -200], scale: 0.38 },
      ),
    }),
    traces: group(
      Object.fromEntries(
        WARES.map(([icon, name, door, [x, y]], i) => {
          // The middle of the room plus the ware's offset: card 1 lies at -244 - 60 = -304 and
          // -150 - 60 = -210. The slots below use the same sum and size, so a placed ware appears
          // exactly where its trace was.
          const place = { at: [X[door - 1]! + x, Y + y], size: 62 } as const;
          // Found by the ware's name, so a name changed in WARES must be changed in NEEDS too, or
          // the note silently turns into a shadow. Cards 3, 5, 9 and 12 have no entry on purpose
          // of this choice and show their shadows.
          const need = NEEDS[name];
          // A pair of name and picture for `Object.fromEntries`: the note where there is a need,
          // otherwise the ware itself, tinted dark and half transparent.
          return [
            `trace${i + 1}`,
            need
              ? picture(collage([NOTE, 0, 0, 100], [need[0], 0, 0, 74]), place)
              : picture(icon, { ...place, tint: '#4a3558', opacity: 70 }),
          ];
        }),
      ),
    ),
    bg: group(
      Object.fromEntries(
        WARES.map(([icon, , door, [x, y]], i) => [
          `slot${i + 1}`,
          picture(icon, { at: [X[door - 1]! + x, Y + y], size: 62, hidden: true }),
        ]),
      ),
    ) as unknown as Thing<{ readonly [I in Id as `slot${I}`]: Thing }>,
    things: group({
      door1: touched(drawProp('door', { color: DOORS[0] }), { at: [X[0], Y], size: ROOM }),
      door2: touched(drawProp('door', { color: DOORS[1] }), { at: [X[1], Y], size: ROOM }),
      door3: touched(drawProp('door', { color: DOORS[2] }), { at: [X[2], Y], size: ROOM }),
    }),
    seat: area([750, 900], { at: [0, -20] }),
    loveValueRoot: hearts(5, [0, 395]),
    countLabel: counter([0, 350]),
    list: cardShelf(cards) as unknown as Thing<CardParts<readonly { readonly id: Id }[]>>,
    lblTime: timeLabel([250, 405]),
  },
});
