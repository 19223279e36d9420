// The opera is in its sixth hour, and twenty of the audience have fallen asleep. The singer takes the silence for tears.

import { oval, rect, repeat } from '../../../art/draw.ts';
import { COVERED, drawing, person, type RoleName } from '../../../art/index.ts';
import { type Actor, crowd, figure, picture, type Standee, standee, touched } from '../../../workshop/kit/index.ts';
import { findTargets, type Hideout, type Says } from './findTargets.scene.ts';

const hall = drawing(
  () =>
    rect(0, COVERED.y, 750, COVERED.height, '#6d2438') +
    repeat(2, row =>
      repeat(4, i => {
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

/** From the back row to the front: who sleeps, where a tip finds him, and what he says when he wakes up. */
const SLEEPERS = [
  {
    soldier: ['soldier', '最后一排的士兵', 'man', '报告，敌人在哪'],
    farmer: ['farmer', '戴草帽的农民', 'man', '打雷了，哦，是隔壁打呼噜'],
    captain: ['captain', '打瞌睡的船长', 'man', '靠岸了吗'],
    doctor: ['doctor', '穿白大褂的医生', 'man', '下一位'],
    nurse: ['nurse', '戴护士帽的护士', 'woman', '别动，针打完了'],
    cook: ['chef', '戴高帽的厨师', 'man', '坏了，锅里还炖着汤'],
  },
  {
    teacher: ['teacher', '戴眼镜的老师', 'woman', '下课'],
    pupil: ['schoolboy', '老师旁边的学生', 'boy', '到'],
    boss: ['boss', '胖胖的老板', 'man', '散会'],
    officer: ['policeman', '戴警帽的警察', 'man', '谁报的警'],
    father: ['father', '含着奶瓶的爸爸', 'man', '奶挺好喝，孩子呢'],
  },
  {
    bride: ['bride', '穿婚纱的新娘', 'woman', '愿意愿意'],
    groom: ['groom', '新娘旁边的新郎', 'man', '啊，我也愿意'],
    critic: ['scholar', '穿长衫的评论家', 'man', '五颗星，刚才唱的啥'],
    granny: ['oldWoman', '织毛衣的奶奶', 'oldWoman', '这毛衣咋织出六只袖子'],
    painted: ['official', '眼睛画得特别大的大人', 'man', '我没睡，这眼睛画得像吧'],
    worker: ['worker', '戴安全帽的工人', 'man', '谁把灯关了'],
  },
  {
    thief: ['thief', '手伸进别人口袋的小偷', 'man', '我的手怎么在他兜里'],
    grandpa: ['oldMan', '小偷旁边的爷爷', 'oldMan', '我的手怎么在他兜里'],
  },
] as const satisfies readonly Readonly<Record<string, readonly [RoleName, string, ...Says]>>[];

const held = {
  father: { icon: 'baby-bottle', at: 'face', size: 90, dy: 40 },
  granny: { icon: 'draw:wool', at: 'handRight', size: 110 },
  critic: { icon: 'pen', at: 'handRight', size: 90 },
} as const;
const seated = (isAwake: boolean) =>
  crowd(
    SLEEPERS.map(row =>
      Object.fromEntries(
        Object.entries(row).map(([name, [role]]): [string, Actor] => {
          const mood = isAwake ? 'shocked' : name === 'painted' ? 'neutral' : 'asleep';
          const thing = held[name as keyof typeof held];
          return [name, person(role as RoleName, { mood, ...(thing && { slots: { held: thing } }) }) as Actor];
        }),
      ),
    ),
    { back: [0, 0.42], front: [-330, 0.56], width: 700 },
  ) as Readonly<Record<string, Standee>>;
const [asleep, awake] = [seated(false), seated(true)];
type Sleeper = { [R in keyof typeof SLEEPERS]: keyof (typeof SLEEPERS)[R] }[number] & string;

export default findTargets({
  id: 24642,
  name: '台下睡倒一片',
  title: '叫醒20个睡着的人',
  levelType: '找茬',
  TimerNum: 120,
  view: { at: [0, 30], width: 700 },
  unseen: 'plain',
  bubbles: { singer: { at: [-150, -370], voice: 'woman', mood: 'joy' } },
  lines: {
    start: ['singer', '才唱六个小时，嗓子刚开'],
    last: ['singer', '后台谁在打呼噜'],
    win: ['singer', '这么安静，一定是听哭了'],
  },
  vain: {
    singerSk: ['singer', '别打断，高音要来了'],
    kidSk: ['girl', '我没睡，我的爆米花没吃完'],
  },
  picture: { hall: picture(hall) },
  targets: {
    ...(Object.fromEntries(
      SLEEPERS.flatMap(row =>
        Object.entries(row).map(([name, [, where, ...says]]): [string, Hideout] => {
          const { who, at, size } = asleep[name]!;
          return [name, { what: who, found: awake[name]!.who, place: { stands: at }, size, tip: `点击${where}`, says }];
        }),
      ),
    ) as { readonly [N in Sleeper]: Hideout }),
    author: {
      what: standee(person('scholar', { pose: 'floor', mood: 'asleep', color: 'purple' }), 0.6),
      found: standee(person('scholar', { pose: 'floor', mood: 'worried', color: 'purple' }), 0.6),
      place: { stands: [270, -640] },
      tip: '右滑幕布，点击睡着的作者',
      says: ['man', '别删，都是精华'],
      cover: {
        what: touched('curtains', { at: [282, -530], size: [180, 270] }),
        gesture: 'right',
        early: ['man', '后台重地，别掀'],
      },
    },
  },
  front: {
    kidSk: figure(person('girl', { slots: { corn: { icon: 'popcorn', at: 'handRight', size: 110 } } }), {
      at: [150, -330],
      scale: 0.56,
    }),
    singerSk: figure(person('empress', { view: 'back', acts: { animation: 'wave', at_win: { motion: 'bow' } } }), {
      at: [-170, -655],
      scale: 0.62,
    }),
  },
});
