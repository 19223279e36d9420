// At ten at night a boy remembers that he has to bring a robot of fifteen things to school. The household gives what it has, and
// it goes to school by itself: the pot is on its head anyway.

import { rect } from '../../../art/draw.ts';
import type { PropName } from '../../../art/index.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const plan = drawing(
  () => rect(0, 0, 470, 640, '#7fa0c9', 16) + rect(10, 10, 450, 620, '#eef5fc', 12),
  () => ({ x: 0, y: 0, width: 470, height: 640 }),
);
/** From head to foot: what it really is, and what somebody misses tomorrow. */
const PARTS: readonly (readonly [name: string, icon: PropName, x: number, y: number, size: number, says: string])[] = [
  ['筷子', 'icon:chopsticks', 40, 302, 80, '明早吃面，全家用手'],
  ['锅', 'pot', 40, 216, 140, '锅拿走，明天喝西北风'],
  ['纽扣', 'button', 6, 214, 44, '你爸明天敞着怀上班'],
  ['饼干', 'icon:cookie', 74, 214, 44, '一只眼能吃，一只不能'],
  ['海报嘴', 'icon:mouth', 40, 172, 40, '从我海报上剪的吧'],
  ['卷纸', 'icon:roll-of-paper', 40, 122, 66, '剩下半卷，全家省着用'],
  ['快递箱', 'icon:package', 40, 12, 190, '快递箱别扔，里头有我的鞋'],
  ['闹钟', 'icon:alarm-clock', 40, 20, 76, '行，明天全家都迟到'],
  ['勺子', 'icon:spoon', -122, 96, 120, '喝汤也用手'],
  ['牙刷', 'icon:toothbrush', 192, 20, 130, '谁的，算了，都别问'],
  ['袜子', 'sock', -66, 44, 84, '另一只呢，另一只也拿来吧'],
  ['围巾', 'icon:scarf', 154, 66, 70, '织了三年，就差一个头'],
  ['乳液', 'icon:lotion-bottle', -6, -130, 110, '没盖的，今晚得用完'],
  ['奶瓶', 'icon:baby-bottle', 86, -130, 110, '弟弟哭了，你去哄'],
  ['球鞋', 'icon:running-shoe', 40, -216, 138, '你明天穿拖鞋上体育课'],
];

/** Put together it steps out of the plan, and its arms swing. */
const robot = group(
  {
    ...Object.fromEntries(
      PARTS.map(([name, icon, x, y, size]) => {
        const isArm = Math.abs(x - 40) > 100;
        const moves = component('NodeAnimation', { motion: 'swing', size: isArm ? 16 : 3, seconds: isArm ? 0.6 : 1 });
        return [`robot${name}`, picture(icon, { at: [x, y], size, has: [moves] })];
      }),
    ),
    spark: picture('icon:high-voltage', { at: [40, 352], size: 50 }),
  },
  { at: [40, -130] },
);

const lyingAt = (place: number) =>
  [-304 + (place % 8) * 87, -466 - Math.floor(place / 8) * 114, ((place * 37) % 30) - 15] as const;

export default placing({
  id: 30797,
  component: 'PlacingLevelBase',
  name: '凑齐十五样',
  title: '用家里的东西拼机器人',
  levelType: '搞笑',
  solution: { at: [60, 44], size: [470, 640] },
  view: { at: [60, 170], width: 740 },
  bubbles: {
    boy: { at: [-214, -160], voice: 'boy' },
    mom: { at: [-310, -104], voice: 'woman' },
    robot: { at: [90, 236], who: 'robotSk', voice: 'monster' },
  },
  lines: {
    start: ['boy', '妈，我想起来了，明天手工课'],
    win: ['boy', '还有一样，要带一位家长'],
    win2: ['mom', '带你爸，他在家也是摆设'],
    win3: ['robot', '我去吧，锅都扣我头上了'],
  },
  vain: { else: ['mom', '图纸上不是那么画的'] },
  behind: {
    room: picture(backdrop('livingRoom', 'night')),
    plan: picture(plan, { at: [60, 44] }),
    momSk: figure(person('mother', { mood: 'sleepy', acts: { at_win2: { motion: 'idle', mood: 'smug' } } }), {
      at: [-320, -392],
      scale: 0.5,
    }),
    boySk: figure(person('boy', { mood: 'worried', acts: { at_win: { motion: 'jump', mood: 'joy' } } }), {
      at: [-224, -400],
      scale: 0.62,
    }),
  },
  before: {
    after_win3: group({ emptyPlan: picture(plan, { at: [60, 44] }), robotSk: robot }, { hidden: true }),
  },
  cards: PARTS.map(([name, icon, x, y, size, says], i) => ({
    id: i + 1,
    name,
    icon,
    at: [x, y] as const,
    size,
    inHand: Math.max(72, Math.min(size, 104)),
    shape: true as const,
    isNamed: true as const,
    lies: lyingAt((i * 7) % PARTS.length),
    tip: `拖动${name}到图纸上`,
    says: ['mom', says] as const,
  })),
});
