// The opera is in its sixth hour, and nineteen of the audience have fallen asleep, some with open eyes: birds have settled on those.
// Whoever shuts them on purpose is awake, and praises a style of singing that is nothing but snoring: the singer, who turns her back to us, sleeps as well.
// Only the mirror behind the curtain shows it. Once awake, she begins again.

import { dot, line, oval, rect, repeat, shape } from '../../../art/draw.ts';
import { animal, COVERED, drawing, type PropName, person, type RoleName } from '../../../art/index.ts';
import {
  type Actor,
  collage,
  crowd,
  figure,
  group,
  picture,
  portrait,
  type Standee,
  standee,
  touched,
} from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout, type Says, unseen } from './findTargets.scene.ts';

/**
 * Painted from back to front, so later parts hide the edges of earlier ones. Five bands of 108
 * starting at 560 end at 1100, and the floor drawn from 1090 covers the last 10. The box is
 * COVERED, the same area the first rectangle fills from top to bottom.
 */
const hall = drawing(
  () =>
    rect(0, COVERED.y, 750, COVERED.height, '#6d2438') +
    repeat(2, row =>
      repeat(4, i => {
        // Four columns 180 apart, starting at 28, end at 568 + 154 = 722, inside the width of 750.
        // The ledge begins 150 below the top and is 50 high, so it reaches 10 below its niche of
        // 190.
        const [x, y] = [28 + i * 180, -20 + row * 250];
        return rect(x, y, 154, 190, '#4c172a', 70) + rect(x - 8, y + 150, 170, 50, '#c98f4a', 10);
      }),
    ) +
    repeat(5, row => rect(0, 560 + row * 108, 750, 108, row % 2 ? '#8f3348' : '#9c3c50')) +
    rect(0, 1090, 750, 460, '#b97b4b') +
    rect(0, 1090, 750, 16, '#e0a76c') +
    repeat(7, i => oval(60 + i * 105, 1092, 26, 12, '#ffe9a8')),
  () => COVERED,
);

/** The hindquarters of a dancing lion: a man under a cloth. */
const lion = drawing(
  () =>
    line('-30,-60 -30,0', '#ffc93a', 26) +
    line('30,-60 30,0', '#ffc93a', 26) +
    oval(-34, 0, 20, 9, '#e8394f') +
    oval(36, 0, 20, 9, '#e8394f') +
    shape('-80,-50 -70,-130 0,-160 66,-130 84,-50 0,-40', '#e8394f') +
    repeat(6, i => dot(-64 + i * 26, -46, 14, i % 2 ? '#fff6e0' : '#ffc93a')) +
    line('66,-120 96,-160 92,-190', '#ffc93a', 14) +
    dot(92, -196, 20, '#fff6e0'),
);
/** Out of the thief's sleeve, into grandfather's pocket. */
const sleeve = drawing(
  () =>
    line('0,0 24,42 66,56', '#fffdf6', 18) +
    line('0,0 24,42 66,56', '#3a3550', 18, 'stroke-dasharray="6 8"') +
    dot(72, 58, 10, '#ffd2ae'),
);

/** She has gone on knitting in her sleep. */
const sweater = drawing(
  () =>
    [-22, 0, 22]
      .flatMap(y => [-1, 1].map(side => line(`${side * 20},${y} ${side * 66},${y}`, '#8fc4f7', 14)))
      .join('') +
    [-22, 0, 22].flatMap(y => [-1, 1].map(side => rect(side * 70 - 5, y - 8, 10, 16, '#f2455f', 3))).join('') +
    rect(-24, -32, 48, 64, '#3f7fd0', 8) +
    rect(-14, -32, 28, 8, '#f2455f', 3),
);

/**
 * Taken from the second parameter of person(), so it follows that signature. That parameter may be
 * left out, hence NonNullable.
 */
type Options = NonNullable<Parameters<typeof person>[1]>;
/**
 * Gives a whole `slots` object meant to be spread into the options. A spread doesn't merge: a
 * second `slots` beside it would replace this one or be replaced. Whoever needs a turn or a dx,
 * such as the soldier or the flag bearer, therefore writes his slots out in full.
 */
const holds = (icon: string, size: number, at: 'handRight' | 'face' = 'handRight', dy = 0) =>
  ({ slots: { held: { icon, at, size, dy } } }) as Options;
/**
 * The cast gives people the same type as the tiger and the cat, so that one list of sleepers can
 * hold both.
 */
const who = (role: RoleName, options: Options = {}): Actor => person(role, options) as Actor;
/** Some sleep like that. */
const open = (mood: 'asleep' | 'shocked') => (mood === 'asleep' ? 'neutral' : mood);
/** What has settled on them meanwhile, as on anybody who doesn't move for hours. */
const OPEN_EYED: Readonly<Record<string, PropName>> = {
  soldier: 'icon:bird',
  tickets: 'icon:nest-with-eggs',
  critic: 'icon:bird',
  painted: 'icon:dove',
};
/** Pointing at it means whoever it sits on. */
const perch = unseen(44, 64);
/** They sit in the back row as well, and see everything. */
const AWAKE = { guest: 'man', visitor: 'woman' } as const;
/**
 * Maps a sleeper to the wakeful person seated right after him. The keys have to be names from
 * SLEEPERS: seated() looks them up while walking through the rows, and the pictures of guest and
 * visitor below rely on finding their seats.
 */
const NEXT_TO: Readonly<Record<string, keyof typeof AWAKE>> = { soldier: 'guest', tickets: 'visitor' };
/**
 * The first entry is a function, not a finished actor, because everyone is needed twice, asleep
 * and startled. The second is a phrase that toTap() turns into the tip. The rest is the speaker's
 * voice followed by the words: for `held`, 'man' and then his line.
 */
type Sleeper = readonly [who: (mood: 'asleep' | 'shocked') => Actor, where: string, ...says: Says];

/** From the back row to the front: who sleeps, where a tip finds him, and what he says when he wakes up. */
const SLEEPERS = [
  {
    soldier: [
      mood =>
        who('soldier', {
          mood: open(mood),
          slots: { held: { icon: 'draw:spear', at: 'handRight', size: 230, turn: -42 } },
        }),
      '拄着长矛的士兵',
      'man',
      '报告，敌人在哪',
    ],
    bearer: [
      mood =>
        who('worker', {
          mood,
          slots: { held: { icon: 'triangular-flag', at: 'handLeft', size: 150, dx: 30, dy: -50 } },
        }),
      '举着旗的旗手',
      'man',
      '我睡了，旗可没睡',
    ],
    drummer: [
      mood => who('farmer', { mood, ...holds('drum', 170, 'face', 150) }),
      '抱着鼓的鼓手',
      'man',
      '咚，到我了吗',
    ],
    tickets: [
      mood => who('policeman', { mood: open(mood), ...holds('ticket', 90) }),
      '拿着票的检票员',
      'man',
      '票呢，哦对，我就是检票的',
    ],
    lady: [
      mood => who('beauty', { mood, ...(mood === 'asleep' && holds('folding-hand-fan', 150, 'face', 20)) }),
      '扇子挡着脸的太太',
      'woman',
      '我没睡，咦，我扇子呢',
    ],
    lion: [mood => animal('tiger', { mood, view: 'left' }) as Actor, '舞狮的后半截', 'boy', '前面那位，下班了叫我'],
  },
  {
    domino1: [mood => who('clerk', { mood }), '倒成一排的第一个人', 'man', '别推，后面的'],
    domino2: [mood => who('mother', { mood }), '倒成一排的第二个人', 'woman', '我没推，是后面推我'],
    domino3: [mood => who('captain', { mood }), '倒成一排的第三个人', 'man', '后面没人，是我困'],
    moustache: [
      mood => who('boss', { mood, slots: { beard: { look: 'moustache', color: 'black' } } } as Options),
      '留胡子的蓝西装先生',
      'man',
      '谁吹我胡子，哦，我自己',
    ],
    tea: [
      mood => who('servant', { mood, ...holds('teapot', 100) }),
      '提着茶壶的丫鬟',
      'girl',
      '茶倒三遍了，哦，梦里倒的',
    ],
  },
  {
    father: [
      mood => who('father', { mood, ...holds('baby-bottle', 90, 'face', 40) }),
      '含着奶瓶的爸爸',
      'man',
      '奶挺好喝，孩子呢',
    ],
    critic: [
      mood => who('scholar', { mood: open(mood), ...holds('pen', 90) }),
      '穿长衫的评论家',
      'man',
      '五颗星，刚才唱的啥',
    ],
    held: [mood => who('athlete', { mood }), '被两边人夹住的运动员', 'man', '你俩别走，一走我就倒'],
    granny: [
      mood =>
        who('oldWoman', {
          mood,
          slots: { held: { icon: mood === 'asleep' ? 'draw:wool' : sweater, at: 'face', size: 190, dy: 116 } },
        } as Options),
      '织毛衣的奶奶',
      'oldWoman',
      '这毛衣咋织出六只袖子',
    ],
    painted: [mood => who('official', { mood: open(mood) }), '睁着眼睛睡的官老爷', 'man', '我没睡，这眼睛画得像吧'],
    cat: [mood => animal('cat', { mood }) as Actor, '最右边的猫', 'baby', '喵，唱到鱼了吗'],
  },
  {
    thief: [mood => who('thief', { mood }), '手伸进别人口袋的小偷', 'man', '我的手怎么在他兜里'],
    grandpa: [mood => who('oldMan', { mood }), '小偷旁边的爷爷', 'oldMan', '谁的手在我兜里，还挺暖和'],
  },
] as const satisfies readonly Readonly<Record<string, Sleeper>>[];
/**
 * The box is centred on the origin, from -84 to 84 and from -128 to 128, so that the mirror can be
 * placed by its middle. The foot ends exactly at 128, while 20 are left empty above the frame to
 * balance it.
 */
const mirror = drawing(
  () => rect(-8, 50, 16, 66, '#c98f4a') + oval(0, 116, 54, 12, '#c98f4a') + dot(0, -24, 84, '#e8b765'),
  () => ({ x: -84, y: -128, width: 168, height: 256 }),
);
/**
 * Shared by the singer's target and the curtain over it, so they move together. The curtain
 * measures 206 by 270 against 168 by 256 for the mirror and thus leaves no edge of it showing.
 */
const MIRROR = [90, -530] as const;
/** The face of somebody who turns her back to us. */
const mirrored = (mood: 'asleep' | 'shocked') =>
  collage([mirror, 0, 0], [portrait(who('empress', { mood }), '#c9e8f7'), 0, 24, 150]);
/** Only his hindquarters are seen. */
const LION = [120, 130] as const;
/**
 * The boy comes before the cloth in the list. He belongs to the found state and to the final
 * sleep; until he is found the target shows the cloth alone, so nothing gives away who is under
 * it.
 */
const dancer = (mood: 'asleep' | 'shocked') => collage([standee(who('boy', { mood }), 0.4), -4, 56], [lion, 0, 0, 150]);
/** Each leans on the next one. */
const LEANS = -18;

/**
 * Turns the rows of SLEEPERS into actors of one mood and lets crowd() give them seats. The result
 * is one flat record for all rows, so a name must not occur in two of them. Only the function is
 * taken from each entry; tip and words are read later, when the targets are built.
 */
const seated = (mood: 'asleep' | 'shocked') =>
  crowd(
    SLEEPERS.map(row =>
      Object.fromEntries(
        Object.entries<Sleeper>(row).flatMap(([name, [make]]) => {
          // Undefined for most names, and then nothing is added. Otherwise the neighbour follows
          // directly in the list: soldier gives soldier and guest, tickets gives tickets and
          // visitor, and the six sleepers of the back row fill eight seats. Neighbours get no
          // mood, so they look alike in both crowds.
          const neighbour = NEXT_TO[name];
          return [[name, make(mood)], ...(neighbour ? [[neighbour, who(AWAKE[neighbour])]] : [])];
        }),
      ),
    ),
    { back: [90, 0.42], front: [-340, 0.54], width: 700 },
  ) as Readonly<Record<string, Standee>>;
/**
 * Built once, when the module loads. Seats and sizes are read from `asleep`, while `awake`
 * supplies just the startled figures, which are then put on the same seats.
 */
const [asleep, awake] = [seated('asleep'), seated('shocked')];
type Name = { [R in keyof typeof SLEEPERS]: keyof (typeof SLEEPERS)[R] }[number] & string;

/**
 * Nineteen sleepers come out of SLEEPERS and the singer is added as the twentieth, as the title
 * says; a change to the list means changing the title. She stays behind the curtain, which goes
 * with a swipe to the right, and the expert speaks her `early` line. At the second winning line
 * after_win_2 shows every sleeper asleep again with a snore above. Guest and visitor are filtered
 * out there, since they sit in the same record but never slept.
 */
export default findTargets({
  id: 24642,
  name: '台下睡倒一片',
  title: '叫醒20个瞌睡虫',
  levelType: '找茬',
  TimerNum: 120,
  view: { at: [0, 30], width: 700 },
  unseen: 'plain',
  bubbles: {
    singer: { at: [-96, -470], who: 'singerSk', mood: 'joy' },
    expert: { at: [-230, -20], who: 'expertSk' },
    kid: { at: [150, -20], who: 'kidSk' },
  },
  lines: {
    start: ['singer', '咿~呀~呼~噜~噜~'],
    start_2: ['expert', '唱六个小时了，这叫呼噜腔，绝活'],
    last: ['kid', '都醒了，咋还有人打呼噜'],
    win: ['singer', '都醒了？太好了，我从头唱'],
    win_2: ['expert', '还是呼噜那段好听'],
  },
  vain: {
    singerSk: [
      ['singer', '呼~噜~噜~'],
      ['expert', '光看背影哪行，看戏得看脸'],
    ],
    expertSk: ['man', '我没睡，行家都闭着眼听'],
    kidSk: ['girl', '我没睡，我的爆米花没吃完'],
    guestSk: ['man', '我没睡，我在赶鸟，老想落我头上'],
    visitorSk: ['woman', '我没睡，我买的是站票'],
  },
  picture: {
    hall: picture(hall),
    guestSk: picture(asleep.guest!.who, { stands: asleep.guest!.at }),
    visitorSk: picture(asleep.visitor!.who, { stands: asleep.visitor!.at }),
  },
  targets: {
    ...(Object.fromEntries(
      SLEEPERS.flatMap(row =>
        Object.entries<Sleeper>(row).map(([name, [, where, ...says]]): [string, Hideout] => {
          // The lion's actor is a tiger that merely takes up a seat: its place is used, but the
          // cloth replaces its figure and LION its size. Open-eyed sleepers get a bird of size 40
          // and an unseen twin above the head: with a height of 100, the bird is put at 58 in the
          // collage and the twin 118 above the seat.
          const { who: what, at, size } = asleep[name]!;
          // Serves before and after waking. The three dominoes add an angle of -18 to `place` but
          // not to `foundAt`, so they straighten up on the same spot once they are found.
          const place = { stands: at };
          return [
            name,
            {
              what:
                name === 'lion'
                  ? collage([lion, 0, 0, 150])
                  : OPEN_EYED[name]
                    ? collage([what, 0, 0], [OPEN_EYED[name], 4, size[1] * 0.5 + 8, 40])
                    : what,
              found: name === 'lion' ? dancer('shocked') : awake[name]!.who,
              place: name.startsWith('domino') ? { ...place, angle: LEANS } : place,
              foundAt: place,
              size: name === 'lion' ? LION : size,
              ...(OPEN_EYED[name] && {
                twin: { what: perch, found: perch, place: { at: [at[0] + 4, at[1] + size[1] + 18] } },
              }),
              tip: toTap(where),
              says,
            },
          ];
        }),
      ),
    ) as { readonly [N in Name]: Hideout }),
    diva: {
      what: mirrored('asleep'),
      found: mirrored('shocked'),
      place: { at: MIRROR },
      size: [700, 256], // pointing at herself means it as well
      tip: '右滑幕布，|点击镜子里的人',
      says: ['singer', '啊，我唱到哪了'],
      cover: {
        what: touched('curtains', { at: MIRROR, size: [206, 270] }),
        gesture: 'right',
        early: ['expert', '镜子先盖着，她一照就忘词'],
        quiet: true,
      },
    },
  },
  front: {
    after_win_2: group(
      Object.fromEntries(
        Object.entries(asleep)
          .filter(([name]) => !(name in AWAKE))
          .flatMap(([name, { who: sleeper, at, size }]) => [
            [`${name}Again`, picture(name === 'lion' ? dancer('asleep') : sleeper, { stands: at })] as const,
            [`${name}Snores`, picture('zzz', { at: [at[0] + 26, at[1] + size[1]], size: 56 })] as const,
          ]),
      ),
      { hidden: true },
    ),
    expertSk: figure(
      person('doctor', {
        mood: 'asleep',
        acts: {
          animation: { motion: 'clap', mood: 'asleep' },
          at_win: { motion: 'still', mood: 'shocked' },
          at_win_2: { motion: 'sleep', mood: 'asleep' },
        },
      }),
      {
        at: [-300, -340],
        scale: 0.54,
      },
    ),
    kidSk: figure(person('girl', { slots: { corn: { icon: 'popcorn', at: 'handRight', size: 110 } } }), {
      at: [150, -330],
      scale: 0.56,
    }),
    sleeve: picture(sleeve, { at: [4, -186] }),
    singerSk: figure(person('empress', { view: 'back', acts: { animation: 'wave', at_win: { motion: 'bow' } } }), {
      at: [-170, -655],
      scale: 0.62,
    }),
  },
});
