// The ark is for pairs of animals, and twelve have come aboard alone because of their names. The last one was born in the year
// of the tiger.

import { rect, repeat } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, standee, touched } from '../../../workshop/kit/index.ts';
import { findTargets, type Hideout, sized } from './findTargets.scene.ts';

const COLUMNS = [-318, -191, -64, 64, 191, 318];
const at = (place: number) => [COLUMNS[place % 6]!, 206 - Math.floor(place / 6) * 126] as const;
/** The decks that they stand on. */
const decks = drawing(() => repeat(4, i => rect(-372, i * 126, 744, 14, '#8a5c42', 4)));

/** The picture, place and name of each, and why it thinks that it is an animal. */
const FAKES = {
  bear: ['icon:teddy-bear', 1, '布小熊', '我是熊，肚子里是棉花'],
  ox: ['icon:tractor', 4, '铁牛', '我叫铁牛，喝油的'],
  mouse: ['icon:computer-mouse', 6, '鼠标', '我也姓鼠，还有尾巴'],
  hotdog: ['icon:hot-dog', 9, '热狗', '我是狗，最热的那种'],
  horse: ['icon:carousel-horse', 11, '木马', '我跑得快，就是老在原地'],
  duster: ['featherDuster', 14, '鸡毛掸子', '身上全是鸡毛，算半只鸡'],
  pig: ['piggyBank', 16, '存钱罐', '我有钱，让我上船'],
  plane: ['icon:small-airplane', 19, '飞机', '会飞的都是鸟'],
  clock: ['icon:alarm-clock', 22, '闹钟', '我会打鸣，比鸡准'],
  carp: ['icon:carp-streamer', 24, '鲤鱼旗', '有风我就能游'],
  rex: ['icon:t-rex', 27, '恐龙', '我来晚了，晚了六千万年'],
} as const satisfies Readonly<Record<string, readonly [PropName, number, string, string]>>;
type Fake = keyof typeof FAKES;
const PAIRS: readonly (readonly [PropName, number, number])[] = [
  ['icon:elephant', 2, 3],
  ['icon:lion', 7, 8],
  ['icon:zebra', 12, 13],
  ['icon:penguin', 15, 21],
  ['icon:panda', 17, 23],
  ['icon:monkey', 18, 20],
  ['icon:giraffe', 25, 26],
];

export default findTargets({
  id: 26531,
  name: '动物里混了谁',
  title: '找出12个混上船的',
  levelType: '找茬',
  view: { at: [0, 110], width: 700 },
  unseen: 'plain',
  bubbles: { captain: { at: [120, -246], tail: 'right', voice: 'oldMan' } },
  lines: {
    start: ['captain', '一样两只，谁落单了'],
    last: ['captain', '箱子后面谁在学老虎叫'],
    stowaway_2: ['captain', '人都混进来了'],
    win: ['captain', '雨停了，都下船吧'],
  },
  vain: { pairs: ['captain', '这俩是一对，有票'], captainSk: ['captain', '我也落单，我是船长'] },
  picture: {
    hold: picture(backdrop('shipHold')),
    decks: picture(decks, { at: [0, -38] }),
    pairs: group(
      Object.fromEntries(
        PAIRS.flatMap(([what, ...places]) =>
          places.map(place => [`animal${place}`, picture(what, sized(what, 100, { at: at(place) }))]),
        ),
      ),
    ),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(FAKES).map(([name, [what, place, card, says]], i): [string, Hideout] => [
        name,
        {
          what,
          place: sized(what, 98, { at: at(place) }),
          card,
          tip: `点击${card}`,
          says: [(['boy', 'man', 'girl'] as const)[i % 3]!, says],
        },
      ]),
    ) as { readonly [F in Fake]: Hideout }),
    stowaway: {
      what: standee(person('thief', { pose: 'crouch' }), 0.42),
      found: standee(person('thief', { mood: 'shy' }), 0.4),
      place: { stands: [250, -440] },
      card: '属虎的人',
      icon: 'icon:tiger',
      tip: '右滑木箱，点击后面的人',
      says: ['man', '我属虎的，也算老虎'],
      cover: {
        what: touched('crate', { stands: [250, -450], size: 170 }),
        gesture: 'right',
      },
    },
  },
  front: {
    captainSk: figure(
      person('captain', { hairColor: 'grey', slots: { list: { icon: 'clipboard', at: 'handRight', size: 120 } } }),
      {
        at: [138, -455],
        scale: 0.38,
      },
    ),
  },
});
