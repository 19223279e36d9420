// A magician can make things vanish, and their owners would like them back. Nobody has told him how that is done. His
// assistant has been gone for three years: whoever looks closely sees her stand beside him.

import { drawing, type PropName, person, type RoleName } from '../../../art/index.ts';
import type { VoiceName } from '../../../art/sound/index.ts';
import {
  type Actor,
  type Art,
  artOf,
  backdrop,
  crowd,
  figure,
  group,
  picture,
  type Standee,
  standee,
} from '../../../workshop/kit/index.ts';
import { findTargets, type Hideout, type Says } from './findTargets.scene.ts';

/** The picture, size, place and name of each, and its owner's line. */
const GONE = {
  wallet: ['wallet', 50, [-84, -388], '钱包', 'boss', '一直在我后兜里呀，钱呢'],
  key: ['icon:key', 64, [-50, 120], '钥匙', 'lady', '我在门口站了两天'],
  shoe: ['icon:high-heeled-shoe', 70, [166, -252], '高跟鞋', 'lady', '咦，鞋怎么是热的，刚有人穿过'],
  phone: ['phone', 36, [48, 168], '手机', 'groom', '八十个未接，全是我打的'],
  ring: ['icon:ring', 34, [128, -86], '戒指', 'groom', '卡着拿不下来，谁戴着呢'],
  glasses: ['icon:glasses', 56, [64, -306], '眼镜', 'grandpa', '在我自己头上，我找了三天'],
  ball: ['icon:soccer-ball', 84, [-193, 203], '足球', 'pupil', '我以为是我踢飞的'],
  cat: ['cat', 120, [-166, -96], '小猫', 'pupil', '它自己走的，别夸他'],
  cap: ['icon:billed-cap', 84, [212, 246], '帽子', 'grandpa', '头发呢，也还我'],
  cake: ['icon:birthday-cake', 84, [-306, -16], '蛋糕', 'son', '我还没许愿呢，它先没了'],
  violin: ['icon:violin', 96, [306, -16], '小提琴', 'mother', '邻居们还说要谢谢你呢'],
} as const satisfies Readonly<Record<string, readonly [PropName, number, readonly [number, number], string, ...Says]>>;
type Thing = keyof typeof GONE;
/** Vanished, but for a shimmer. */
const gone = (what: PropName | Art, left = 0.45): Art =>
  drawing(
    () => `<g opacity="${left}">${artOf(what).svg()}</g>`,
    () => artOf(what).box(),
  );
/** Some of them have something on their string, and one wears a cap. */
const BALLOONS = [
  [-306, 170, 0],
  [-200, 190, 0],
  [-50, 220, 0],
  [60, 260, -10],
  [112, 204, 0],
  [212, 180, 0],
  [310, 120, 0],
] as const;

const assistant = person('beauty', { mood: 'angry', color: 'gold', acts: { animation: 'handsOnHips' } });

const OWNERS: readonly (readonly RoleName[])[] = [
  ['clerk', 'mother', 'woman', 'boss', 'groom', 'oldMan', 'schoolboy', 'girl', 'boy'],
];
const owners = crowd(
  OWNERS.map(row =>
    Object.fromEntries(row.map((role, i): [string, Actor] => [`owner${i}`, person(role, { view: 'back' }) as Actor])),
  ),
  { back: [-450, 0.4], front: [-450, 0.4], width: 740 },
) as Readonly<Record<string, Standee>>;

/** Whoever gets something back says so from his place in the row. */
const fromRow = (place: number, voice: VoiceName, tall = 190) => {
  const name = `owner${place}`;
  const [x, y] = owners[name]!.at;
  return { at: [x, y + tall], who: name, voice } as const;
};

export default findTargets({
  id: 26256,
  name: '东西都去哪了',
  title: '找回变没的12样东西',
  levelType: '找茬',
  view: { at: [0, 0], width: 660 },
  unseen: 'plain',
  bubbles: {
    he: { at: [60, 90], voice: 'man' },
    helper: { at: [150, 40], voice: 'woman', mood: 'angry' },
    mother: fromRow(1, 'woman'),
    lady: fromRow(2, 'woman'),
    boss: fromRow(3, 'man'),
    groom: fromRow(4, 'man'),
    grandpa: fromRow(5, 'oldMan'),
    pupil: fromRow(6, 'boy', 150),
    son: fromRow(8, 'boy', 150),
  },
  lines: {
    start: ['he', '变没我会，变回来还没学'],
    start_2: ['he', '上一个变没的，三年了还没信'],
    win: ['he', '好了，全都变回来了'],
    win_2: ['helper', '那我呢，还有我三年工资呢'],
    win_3: ['he', '变没我会，变回来还没学'],
  },
  vain: {
    topHat: ['he', '帽子别掀，鸽子在睡觉'],
    balloons: ['he', '气球是吹的，我到现在还头晕'],
    heSk: ['he', '别点我，我也会没的'],
    shimmer: ['he', '那是灯光，灯光怎么会叉腰'],
    ownerRow: ['lady', '我就请了半天假，都三年了'],
  },
  picture: {
    stage: picture(backdrop('stage')),
    speakers: group({
      left: picture('loudspeaker', { stands: [-306, -250], size: 120 }),
      right: picture('loudspeaker', { stands: [306, -250], size: 120 }),
    }),
    before_win_2: group({ shimmer: picture(gone(standee(assistant, 0.6), 0.03), { stands: [170, -260] }) }),
    balloons: group(
      Object.fromEntries(
        BALLOONS.map(([x, y, angle], i) => [`balloon${i}`, picture('icon:balloon', { at: [x, y], size: 120, angle })]),
      ),
    ),
    heSk: figure(
      person('groom', {
        mood: 'worried',
        slots: { wand: { icon: 'magic-wand', at: 'handRight', size: 120 }, cape: { look: 'cape', color: 'wine' } },
        acts: { at_win_2: { motion: 'shake', mood: 'scared' }, at_win_3: { motion: 'idle', mood: 'smug' } },
      }),
      { at: [20, -260], scale: 0.62 },
    ),
    after_win_2: group(
      {
        helperSk: figure(assistant, {
          at: [170, -260],
          scale: 0.6,
        }),
      },
      { hidden: true },
    ),
    ownerRow: group(
      Object.fromEntries(Object.entries(owners).map(([name, { who, at }]) => [name, picture(who, { stands: at })])),
    ),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(GONE).map(([name, [what, size, at, card, ...says]]): [string, Hideout] => [
        name,
        {
          // The ball passes for a balloon.
          what: gone(what, name === 'ball' ? 0.22 : 0.45),
          found: what,
          place: { at, size },
          size: [Math.max(84, size), Math.max(84, size)],
          card,
          tip: `点击${card}`,
          says,
        },
      ]),
    ) as { readonly [T in Thing]: Hideout }),
    watch: {
      what: gone('icon:watch'),
      found: 'icon:watch',
      place: { at: [-62, -206], size: 96, angle: 30 },
      card: '手表',
      tip: '点击礼帽旁边的手表',
      says: ['grandpa', '还是慢三分钟，没错，我的'],
      behind: { topHat: picture('icon:top-hat', { at: [-150, -190], size: 150 }) },
    },
  },
});
