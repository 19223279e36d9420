// A school at the bottom of the sea calls the register in the dark. What looks like an umbrella or a stone there may answer
// as well, if it breathes: bubbles rise from all pupils, even where nobody is seen, and none from the fish on a
// line. The last one has moved into the lamp, and when it burns the teacher can read the sign that has hung there all the time. They have known it for years.

import { dot, line, rect, repeat, shape } from '../../../art/draw.ts';
import { animal, COVERED, drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import {
  type Art,
  collage,
  cover,
  figure,
  fullLength,
  group,
  picture,
  touched,
  words,
} from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout, type Says, unseen } from './findTargets.scene.ts';

/** Nobody else swims in it: what can be seen can be found. */
const sea = drawing(
  () =>
    rect(0, COVERED.y, 750, COVERED.height, '#8fcbe3') +
    rect(0, COVERED.y, 750, 320 - COVERED.y, '#b9e3f0') +
    rect(0, 320, 750, 260, '#a4d7ea') +
    repeat(4, i =>
      shape(
        `${124 + i * 185},${COVERED.y},0 ${194 + i * 185},${COVERED.y},0 ${60 + i * 190},1000,0 ${-90 + i * 190},1000,0`,
        '#ffffff',
        'opacity=".18"',
      ),
    ) +
    shape('-20,960 190,930 420,965 620,930 780,960 780,1560,0 -20,1560,0', '#f0ddb0'),
  () => COVERED,
);

/** The shade of the teacher's lamp. */
const shell = drawing(
  () =>
    shape('-14,-46 -66,-4 -58,34 -30,54 0,60 30,54 58,34 66,-4 14,-46', '#ff9f6b') +
    ['-46,26', '-24,44', '0,50', '24,44', '46,26'].map(tip => line(`0,-40 ${tip}`, '#e0703f', 5)).join('') +
    rect(-20, -52, 40, 14, '#e0703f', 5),
);
const breath = drawing(() =>
  [
    [0, 0, 7],
    [12, -16, 9],
    [-2, -34, 6],
  ]
    .map(([x, y, r]) => dot(x!, y!, r!, '#bfeaf7', 'opacity=".85"') + dot(x! - r! / 3, y! - r! / 3, r! / 3, '#ffffff'))
    .join(''),
);
const board = drawing(
  () =>
    rect(-6, 0, 12, 84, '#8a6a4a', 4) + rect(-56, -30, 112, 60, '#8a6a4a', 8) + rect(-50, -24, 100, 48, '#fff0c9', 5),
);
/** Too small to be seen in the dark. */
const nobody = unseen(116, 116);
const mermaid = fullLength(person('mermaid', { mood: 'shy' }));

/** The picture of each, its name in a tip, and its answer. */
const PUPILS = {
  whale: ['icon:whale', '鲸鱼', 'monster', '到，能不能别让我坐第一排'],
  dolphin: ['icon:dolphin', '海豚', 'girl', '到，作业被浪冲走了'],
  octopus: ['icon:octopus', '章鱼', 'boy', '到，八只手，作业还是没写完'],
  jellyfish: ['icon:jellyfish', '水母', 'ghost', '到，不是伞，是我没骨头'],
  seal: ['icon:seal', '海豹', 'boy', '到，石头打呼噜，没见过吧'],
  shark: ['icon:shark', '鲨鱼', 'man', '到，我真的没吃同桌'],
  fish: ['icon:tropical-fish', '条纹小鱼', 'girl', '到，鲨鱼旁边能换座吗'],
  blowfish: ['icon:blowfish', '河豚', 'boy', '到，别闻，我不是榴莲'],
  squid: ['icon:squid', '鱿鱼', 'woman', '到，不是火箭，我喷的是墨水'],
  mermaid: [mermaid, '美人鱼', 'woman', '到，体育课我请假，没腿'],
  crab: ['icon:crab', '螃蟹', 'man', '到，排队我只会横着排'],
  lobster: ['icon:lobster', '龙虾', 'man', '到，谁又拿我剪纸'],
  shrimp: ['icon:shrimp', '虾米', 'baby', '到，我站起来就这么高'],
  oyster: ['icon:oyster', '有珍珠的贝壳', 'oldWoman', '到，有珍珠不代表有钱'],
  coral: ['icon:coral', '珊瑚', 'oldWoman', '到，站了一学期，都当我是树'],
  snail: ['icon:spiral-shell', '海螺', 'boy', '到，喂，听见大海了吗'],
  otter: ['icon:otter', '海獭', 'girl', '到，我躺着听行吗'],
  penguin: ['icon:penguin', '企鹅', 'man', '到，我从南边游来的，热坏了'],
  plankton: ['icon:microbe', '浮游生物', 'baby', '到，平时你们都看不见我'],
} as const satisfies Readonly<Record<string, readonly [PropName | Art, string, ...Says]>>;
type Pupil = keyof typeof PUPILS;

/** What some of them pass for in the dark, but for their breath, how large, and how a tip calls that. */
const TAKEN_FOR: { readonly [P in Pupil]?: readonly [Art | PropName, number, string] } = {
  jellyfish: ['icon:umbrella', 116, '像雨伞的影子'],
  seal: ['stone', 116, '像石头的影子'],
  blowfish: ['durian', 104, '像榴莲的影子'],
  squid: ['rocket', 130, '像火箭的影子'],
  lobster: ['icon:scissors', 110, '像剪刀的影子'],
  coral: [drawProp('tree', { bare: 1 }), 130, '像小树的影子'],
  plankton: [nobody, 116, '右边只有气泡的地方'],
};
/** So much of the sea is for each of them: a finger that points at the bubbles means whoever breathes there. */
const REACH = [132, 168] as const;
const DARK = '#3c4f86';
/** Somebody's bait. */
const fishingLine = drawing(() => line('0,0 0,1300', '#8fa9bd', 2.5));
const PLACES = [-296, -150, 0, 150, 296].flatMap((x, column) =>
  [170, 0, -170, -340].map((y, row) => [x, y - (column % 2) * 46 - row * 4] as const),
);
/** The middle of the second row is free for the teacher. */
const SEATS = PLACES.filter((_, i) => i !== 8);

/** They are only what they are. */
const things = (tint?: `#${string}`) => ({
  umbrella: picture('icon:umbrella', { at: [30, -590], size: 96, angle: -20, tint }),
  rock: picture('stone', { at: [300, -580], size: 96, tint }),
  bait: picture('icon:fish', { at: [174, -550], size: 104, scale: [-1, 1], tint }),
});

function hiding(name: Pupil, what: Art | PropName, at: readonly [number, number], called: string, says: Says): Hideout {
  const place = { at, size: name === 'mermaid' ? 80 : 116 };
  const [looks, size = 0, like = called] = TAKEN_FOR[name] ?? [];
  if (!looks) return { what, place, size: REACH, tip: toTap(called), says };
  return {
    what: collage([looks, 0, 0, size]),
    found: what,
    place: { at, tint: DARK },
    foundAt: place,
    size: REACH,
    tip: toTap(like),
    says,
  };
}

export default findTargets({
  id: 26135,
  name: '海底点名册',
  title: '找到20只海洋动物',
  levelType: '找茬',
  view: { at: [-60, 60], width: 600 },
  TimerNum: 120,
  unseen: DARK,
  bubbles: {
    teacher: { at: [-190, -420], who: 'teacherSk', voice: 'oldMan' },
    pupil: { at: [-190, 300], who: 'whale', voice: 'monster' },
  },
  lines: {
    start: ['teacher', '停电也得上课，一班的，点名了'],
    start_2: ['teacher', '潜水的同学，都冒个泡'],
    last: ['teacher', '还差一个，潜得真深'],
    win: ['teacher', '好，人齐了，灯也亮了'],
    win_2: ['teacher', '坏了，我教的是隔壁班'],
    win_3: ['pupil', '我们都快毕业了，没好意思说'],
  },
  vain: {
    teacherSk: ['teacher', '我三百岁了，不用点我'],
    umbrella: ['teacher', '这是真伞，在海底一次没用上'],
    rock: ['teacher', '这是真石头，全班就它不说话'],
    sign: ['teacher', '黑灯瞎火的，牌子亮了再看'],
    bait: ['teacher', '那条是钓我们的，别跟它说话'],
  },
  picture: {
    sea: picture(sea),
    sign: group(
      { board: picture(board), classroom: words('二班', { letters: 36, color: '#6b4a2b' }, { at: [0, 27] }) },
      { at: [-84, -560] },
    ),
    dark: cover({ opacity: 170, tint: '#2a3470' }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(PUPILS).map(([name, [what, called, ...says]], i): [string, Hideout] => [
        name,
        hiding(name as Pupil, what, SEATS[i]!, called, says),
      ]),
    ) as { readonly [N in Pupil]: Hideout }),
    lamp: {
      what: collage(['icon:crab', 0, 0, 90], [shell, 0, 46]),
      found: collage([shell, 0, 46], ['icon:crab', 0, -8, 100]),
      place: { at: [0, 168], size: 130 },
      hidden: true,
      tip: '长按上面的贝壳灯',
      says: ['boy', '到，这壳带灯，我就搬进来了'],
      cover: {
        what: touched(shell, {
          at: [0, 186],
          size: 130,
          tint: '#5b6ba5',
        }),
        gesture: 'hold',
        finds: true,
        early: ['teacher', '老灯了，按久点才亮，先点名'],
        quiet: true,
      },
    },
  },
  front: {
    ...things(DARK),
    string: picture(fishingLine, { at: [223, 110] }),
    bright: group(things(), { hidden: true }),
    breath: group({
      ...Object.fromEntries(
        Object.keys(PUPILS).map((name, i) => [
          `before_${name}`,
          picture(breath, { at: [SEATS[i]![0] + 40, SEATS[i]![1] + 62] }),
        ]),
      ),
      before_lampCover: picture(breath, { at: [52, 240] }),
    }),
    peep: picture(collage([shell, 0, 18], ['icon:eyes', 0, -34, 52]), { at: [0, 168], size: 130, hidden: true }),
    teacherSk: figure(
      animal('turtle', {
        mood: 'bored',
        slots: { book: { icon: 'open-book', at: 'handRight', size: 130 } },
        acts: { at_win_2: { motion: 'still', mood: 'shocked' } },
      }),
      {
        at: [-230, -650],
        scale: 0.62,
      },
    ),
  },
});
