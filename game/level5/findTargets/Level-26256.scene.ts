// A magician can make things vanish, and their owners would like them back. Nobody has told him how that is done. What has vanished
// is only unseen: candles burn on a cake, and a ring, a shoe and a bow hang in the air. His assistant has worn them for three years.
// She has learnt as much as he.

import { oval } from '../../../art/draw.ts';
import { drawing, type PropName, person, type RoleName } from '../../../art/index.ts';
import type { VoiceName } from '../../../art/sound/index.ts';
import {
  type Actor,
  backdrop,
  crowd,
  figure,
  group,
  picture,
  portrait,
  type Standee,
} from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout, type Says, unseen } from './findTargets.scene.ts';

/** The picture, size, place and name of each, and its owner's line. All but one pass for a part of something else. */
const GONE = {
  wallet: ['wallet', 50, [-84, -388], '钱包', 'boss', '一直在我后兜里呀，钱呢'],
  shoe: ['icon:high-heeled-shoe', 46, [156, -244], '高跟鞋', 'lady', '咦，鞋怎么是热的，还想跑'],
  phone: ['phone', 22, [-306, -96], '手机', 'groom', '八十个未接，全是我打的'],
  ring: ['icon:ring', 40, [218, -122], '戒指', 'groom', '卡着拿不下来，还捏了我一下'],
  glasses: ['icon:glasses', 56, [64, -306], '眼镜', 'grandpa', '在我自己头上，我找了三天'],
  ball: ['icon:soccer-ball', 64, [-306, -184], '足球', 'pupil', '我说这音响怎么是圆的'],
  cat: ['cat', 120, [-150, -142], '小猫', 'pupil', '它自己走的，别夸他'],
  cap: ['icon:billed-cap', 84, [212, 246], '帽子', 'grandpa', '头发呢，也还我'],
  cake: ['icon:birthday-cake', 84, [-306, -16], '蛋糕', 'son', '我还没许愿呢，它先没了'],
  violin: ['icon:violin', 130, [306, -50], '小提琴', 'mother', '邻居们还说要谢谢你呢'],
} as const satisfies Readonly<Record<string, readonly [PropName, number, readonly [number, number], string, ...Says]>>;
/** What hides most of them. */
const BEFORE: { readonly [T in keyof typeof GONE]?: Items } = {
  cat: { topHat: picture('icon:top-hat', { at: [-150, -190], size: 150 }) },
  violin: { speaker: picture('loudspeaker', { stands: [306, -250], size: 120 }) },
};
/**
 * The ten keys of GONE. With the watch and the assistant, which are written out by hand under
 * targets, they make the twelve of the title, so a change here has to be matched there.
 * Object.fromEntries gives back plain string keys, and this type puts the real names back in the
 * cast.
 */
type Thing = keyof typeof GONE;
/** Nobody has blown them out. */
const flames = drawing(
  () => [-27, 0, 27].map(x => oval(x, -30, 11, 19, '#ff9a2e') + oval(x, -26, 6, 11, '#fff3a8')).join(''),
  () => ({ x: -42, y: -42, width: 84, height: 84 }),
);
/** All that is left of her. */
const shade = drawing(() => oval(0, 0, 52, 11, '#3a2440', 'opacity=".4"'));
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

/**
 * One person for two uses: the figure that comes into view once she is found, and the portrait on
 * her card, so that both look alike. The wand in her hand begins hidden and is tied to win_3, the
 * same cue that the magician's own group and the sparkles are named after.
 */
const assistant = person('beauty', {
  mood: 'angry',
  color: 'gold',
  slots: {
    bow: { icon: 'ribbon', at: 'head', size: 80, dy: 16 },
    after_win_3: { icon: 'magic-wand', at: 'handRight', size: 120, hidden: true },
  },
  acts: { animation: 'still', at_win_3: { motion: 'still', mood: 'smug' } },
});

/**
 * The order counts, as the bubbles refer to their speakers by index: 1 is the mother, 5 the old
 * man, 8 the boy. A role put in at the front would shift all the lines by one person. Places 0 and
 * 7 have no bubble of their own.
 */
const OWNERS: readonly (readonly RoleName[])[] = [
  ['clerk', 'mother', 'woman', 'boss', 'groom', 'oldMan', 'schoolboy', 'beauty', 'boy'],
];
/**
 * Gives each owner a key from his index, owner0 to owner8, and a place to stand. The result is
 * read twice, for the bubbles in fromRow and for the pictures in ownerRow, so speaker and picture
 * can't drift apart. The index starts again with each row, so a second row in OWNERS would repeat
 * the same keys.
 */
const owners = crowd(
  OWNERS.map(row =>
    Object.fromEntries(row.map((role, i): [string, Actor] => [`owner${i}`, person(role, { view: 'back' }) as Actor])),
  ),
  { back: [-450, 0.4], front: [-450, 0.4], width: 740 },
) as Readonly<Record<string, Standee>>;

/** Whoever gets something back says so from his place in the row. */
const fromRow = (place: number, voice: VoiceName, tall = 190) => {
  // Has to be spelt like the keys built for owners, as it serves both to look up the place and to
  // name the speaker in the picture.
  const name = `owner${place}`;
  // The exclamation mark only quiets the type checker: a place beyond 8 finds nothing, and reading
  // its position throws while the module loads.
  const [x, y] = owners[name]!.at;
  // The bubble goes straight above the owner. The schoolboy and the boy pass 150 instead of 190,
  // so that theirs hangs lower.
  return { at: [x, y + tall], who: name, voice } as const;
};

/**
 * The area to tap is at least 84 each way: the phone, drawn at 22, gets 84, while the cat keeps
 * its 120. For the cake only the flames are the target, and the whole cake is just the icon on the
 * card. The right loudspeaker isn't in the speakers group but comes with the violin through
 * BEFORE, though the watch's tip counts on it too. The assistant is an empty area of 130 by 340
 * that reaches from y -266 to 74, from her shade up to her bow.
 */
export default findTargets({
  id: 26256,
  name: '东西都去哪了',
  title: '找回变没的12样东西',
  levelType: '找茬',
  view: { at: [0, 0], width: 660 },
  unseen: 'plain',
  fliesOut: true,
  bubbles: {
    he: { at: [60, 90], who: 'heSk' },
    helper: { at: [150, 40], who: 'helperSk', mood: 'angry' },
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
    last: ['he', '还差一样，会喘气的那样'],
    last_2: ['he', '我就跟她说了句，站着别动'],
    win: ['helper', '那我三年的工资呢'],
    win_2: ['he', '工资呀，变没我会'],
    win_3: ['helper', '变没我也会，变回来还没学'],
  },
  vain: {
    topHat: ['he', '帽子别掀，鸽子在睡觉'],
    balloons: ['he', '气球是吹的，我到现在还头晕'],
    heSk: ['he', '别点我，我也会没的'],
    ownerRow: ['lady', '我们是来领东西的'],
  },
  picture: {
    stage: picture(backdrop('stage')),
    speakers: group({
      left: picture('loudspeaker', { stands: [-306, -250], size: 120 }),
    }),
    balloons: group(
      Object.fromEntries(
        BALLOONS.map(([x, y, angle], i) => [`balloon${i}`, picture('icon:balloon', { at: [x, y], size: 120, angle })]),
      ),
    ),
    after_win_3: picture('sparkles', { at: [20, -120], size: 170, hidden: true }),
    before_win_3: group({
      heSk: figure(
        person('groom', {
          mood: 'worried',
          slots: { wand: { icon: 'magic-wand', at: 'handRight', size: 120 }, cape: { look: 'cape', color: 'wine' } },
          acts: { at_win: { motion: 'shake', mood: 'scared' }, at_win_2: { motion: 'idle', mood: 'smug' } },
        }),
        { at: [20, -260], scale: 0.62 },
      ),
    }),
    before_assistant: group({
      shade: picture(shade, { at: [170, -256] }),
      bow: picture('icon:ribbon', { at: [170, 44], size: 56 }),
    }),
    after_assistant: group(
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
          ...(name === 'cake' ? { what: flames, icon: what } : { what }),
          place: { at, size },
          size: [Math.max(84, size), Math.max(84, size)],
          card,
          tip: toTap(card),
          says,
          behind: BEFORE[name as Thing] ?? {},
        },
      ]),
    ) as { readonly [T in Thing]: Hideout }),
    watch: {
      what: 'icon:watch',
      place: { at: [306, -184], size: 66 },
      size: [92, 92],
      card: '手表',
      tip: '点击右边音响上的手表',
      says: ['grandpa', '没错，是我的，慢三分钟'],
    },
    assistant: {
      what: unseen(130, 340),
      place: { at: [170, -96] },
      size: [130, 340],
      icon: portrait(assistant),
      card: '助手',
      tip: '点击蝴蝶结下面的空地方',
      says: ['helper', '十二样东西，你说谁是东西'],
      asked: true,
    },
  },
});
