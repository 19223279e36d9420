// At ten at night a boy remembers that he has to bring a robot of fifteen things to school. The household gives what it has. The
// notes on the plan fit each thing, and all of them fit somebody else: under the stain stands whom they are about. What is worn on a
// foot is a mouth here, as everybody flees when it comes near.

import { dot, heart, line, oval, rect, repeat } from '../../../art/draw.ts';
import type { PropName } from '../../../art/index.ts';
import { drawing, person } from '../../../art/index.ts';
import { type Art, backdrop, component, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { toDrag } from '../../stagecraft/tipWords.ts';
import { placing } from './placing.scene.ts';

const plan = drawing(
  () => rect(0, 0, 470, 640, '#7fa0c9', 16) + rect(10, 10, 450, 620, '#eef5fc', 12),
  () => ({ x: 0, y: 0, width: 470, height: 640 }),
);
const [INK, PALE] = ['#7fa0c9', '#d7e5f5'] as const;
/** Drawn by the boy with a blue pencil. */
const sketch = (width: number, height: number, svg: string): Art =>
  drawing(
    () => svg,
    () => ({ x: 0, y: 0, width, height }),
  );
const block = (width: number, height: number, round: number, more = '') =>
  sketch(
    width,
    height,
    rect(0, 0, width, height, INK, round) + rect(5, 5, width - 10, height - 10, PALE, round - 4) + more,
  );
const limb = sketch(100, 100, line('14,14,0 86,86,0', INK, 26) + line('14,14,0 86,86,0', PALE, 16));
const joint = sketch(60, 60, dot(30, 30, 30, INK) + dot(30, 30, 24, PALE) + dot(30, 30, 7, INK));
const eye = sketch(44, 44, dot(22, 22, 22, INK) + dot(22, 22, 17, '#ffffff') + dot(22, 22, 7, INK));
const leg = block(56, 110, 18);
/** The parts of the robot as they wait: the plan tells what is wanted, and not what will do. Those of a kind may change places. */
const PLAN: readonly (readonly [part: string, look: Art, kind?: string])[] = [
  [
    '天线',
    sketch(
      80,
      80,
      line('40,80 16,12', INK, 6) + line('40,80 64,12', INK, 6) + dot(16, 10, 9, INK) + dot(64, 10, 9, INK),
    ),
  ],
  ['头', block(140, 110, 26)],
  ['眼睛', eye, 'eye'],
  ['眼睛', eye, 'eye'],
  ['嘴巴', sketch(40, 18, rect(0, 0, 40, 18, INK, 6) + repeat(4, i => rect(4 + i * 8.5, 4, 6, 10, '#ffffff', 1)))],
  [
    '脖子',
    sketch(
      60,
      62,
      repeat(4, i => rect(0, i * 16, 60, 13, INK, 6) + rect(4, i * 16 + 3, 52, 7, PALE, 3)),
    ),
  ],
  ['肚子', block(170, 190, 26)],
  ['心脏', sketch(76, 76, heart(38, 36, 34, '#f2879b'))],
  ['胳膊', limb, 'arm'],
  ['胳膊', limb, 'arm'],
  ['关节', joint, 'joint'],
  ['关节', joint, 'joint'],
  ['腿', leg, 'leg'],
  ['腿', leg, 'leg'],
  ['脚', block(138, 56, 26)],
];
/** From head to foot: what it really is, and what somebody misses tomorrow. */
const PARTS: readonly (readonly [name: string, icon: PropName, x: number, y: number, size: number, says: string])[] = [
  ['筷子', 'icon:chopsticks', 40, 302, 80, '明早吃面，全家用手'],
  ['锅', 'pot', 40, 216, 140, '锅拿走，明天喝西北风'],
  ['纽扣', 'button', 6, 214, 44, '你爸明天敞着怀上班'],
  ['硬币', 'icon:coin', 74, 214, 44, '你爸的私房钱，原来还剩一块'],
  ['登山鞋', 'icon:hiking-boot', 40, 178, 54, '让它闭上，我刚开的窗'],
  ['卷纸', 'icon:roll-of-paper', 40, 122, 66, '剩下半卷，全家省着用'],
  ['快递箱', 'icon:package', 40, 12, 190, '快递箱别扔，里头有我的鞋'],
  ['闹钟', 'icon:alarm-clock', 40, 20, 76, '行，明天全家都迟到'],
  ['勺子', 'icon:spoon', -110, 106, 120, '喝汤也用手'],
  ['牙刷', 'icon:toothbrush', 212, 4, 130, '谁的，算了，都别问'],
  ['手套', 'icon:gloves', -66, 44, 84, '另一只呢，也拿来吧'],
  ['围巾', 'icon:scarf', 146, 76, 66, '织了一冬天，就差一个头'],
  ['乳液', 'icon:lotion-bottle', -6, -130, 110, '趁今晚，全家多抹两层'],
  ['奶瓶', 'icon:baby-bottle', 86, -130, 110, '弟弟哭了，你去哄'],
  ['肥皂', 'icon:soap', 40, -216, 128, '行，今晚谁也不用洗澡了'],
];

/** Spilt on the title. */
const stain = drawing(
  () => oval(62, 26, 62, 25, '#b98a5a') + dot(118, 40, 13, '#b98a5a') + oval(60, 24, 48, 16, '#a87848'),
  () => ({ x: 0, y: 0, width: 132, height: 54 }),
);

/** Put together it steps out of the plan, and its arms swing. */
const robot = group(
  {
    ...Object.fromEntries(
      PARTS.map(([, icon, x, y, size], i) => {
        const isArm = Math.abs(x - 40) > 100;
        const moves = component('NodeAnimation', { motion: 'swing', size: isArm ? 16 : 3, seconds: isArm ? 0.6 : 1 });
        return [`end${i + 1}`, picture(icon, { at: [x, y], size, has: [moves] })];
      }),
    ),
    spark: picture('icon:high-voltage', { at: [40, 352], size: 50 }),
  },
  { at: [40, -130] },
);

/** What belongs on a larger thing is still drawn there when that has come. */
const drawnOn = (...ids: readonly number[]) =>
  group(
    Object.fromEntries(
      ids.map(id => {
        const [, , x, y, size] = PARTS[id - 1]!;
        return [`before_${id}`, picture(PLAN[id - 1]![1], { at: [x, y], size })];
      }),
    ),
  );

/** What the boy has written of his father. */
const NOTES = [
  ['一开饭就举起来', 180, 300],
  ['出了事全扣这', 196, 244],
  ['老爱往下掉', -98, 214],
  ['全家都躲它', -98, 176],
  ['越着急越短', 146, 140],
  ['啥都往里塞', 214, -82],
  ['七点就乱跳', 208, -114],
  ['天天往', 244, 108],
  ['嘴边送', 244, 80],
  ['变天先想它', -102, -8],
  ['一捏就软', 196, -152],
  ['一沾水就溜', 200, -216],
] as const;

const lyingAt = (place: number) =>
  [-304 + (place % 8) * 87, -466 - Math.floor(place / 8) * 114, ((place * 37) % 30) - 15] as const;

export default placing({
  id: 30797,
  component: 'ListPictureLevelBase',
  name: '凑齐十五样',
  title: '用家里的东西拼机器人',
  levelType: '搞笑',
  solution: { at: [60, 44], size: [470, 640] },
  view: { at: [60, 170], width: 740 },
  bubbles: {
    boy: { at: [-214, -160], who: 'boySk' },
    mom: { at: [-310, -104], who: 'momSk' },
    boyLast: { at: [-214, 0], tail: 'right', who: 'boySk' },
    robot: { at: [90, 236], who: 'end2', voice: 'monster' },
  },
  lines: {
    start: ['boy', '妈，我想起来了，明天手工课'],
    win: ['mom', '儿子，这张是语文作业'],
    win2: ['boy', '没事，两门一起交'],
    win3: ['robot', '锅扣我头上，学也替你上'],
    win4: ['boyLast', '爸，那你早点充电'],
  },
  vain: {
    item1: ['mom', '一开饭，谁都先抢的那俩'],
    item6: ['mom', '你在厕所喊我，不就因为它短了'],
    item8: ['mom', '它一停，我们全得迟到'],
    place15: {
      item5: ['mom', '这鞋不怕水，是全家怕它'],
      item11: ['mom', '脚戴手套，走一步鼓一下掌'],
    },
    place8: { item4: ['mom', '硬币会跳，早跳你爸兜里了'] },
    item5: ['mom', '拿远点，它一来我就想开窗'],
    item15: ['mom', '小心点拿，一湿就抓不住'],
    item11: ['mom', '手不怕冷，一变天哪儿先疼'],
    item12: ['mom', '脖子不冷，天一冷哪儿先疼'],
    item13: ['mom', '和奶瓶一般高，站得稳'],
    item14: ['mom', '和乳液一般高，站得稳'],
    brought: ['mom', '图纸上不是那么画的'],
  },
  behind: {
    room: picture(backdrop('livingRoom', 'night')),
    plan: picture(plan, { at: [60, 44] }),
    notes: group(
      Object.fromEntries(
        NOTES.map(([text, x, y], i) => [`note${i}`, words(text, { letters: 24, color: '#5f82ad' }, { at: [x, y] })]),
      ),
    ),
    toBelly: picture(sketch(36, 24, line('36,24 0,0', INK, 4)), { at: [134, -70] }),
    heartNote: picture('icon:red-heart', { at: [132, -114], size: 22 }),
    heading: words('我的爸爸', { letters: 34, color: '#3f5f88' }, { at: [-88, 322] }),
    before_win: picture(stain, { at: [-34, 320] }),
    momSk: figure(
      person('mother', {
        mood: 'sleepy',
        acts: { at_win: { motion: 'idle', mood: 'shocked' }, at_win3: { motion: 'idle', mood: 'smug' } },
      }),
      {
        at: [-320, -392],
        scale: 0.5,
      },
    ),
    boySk: figure(
      person('boy', {
        mood: 'worried',
        acts: { at_win2: { motion: 'idle', mood: 'shy' }, at_win4: { motion: 'jump', mood: 'joy' } },
      }),
      {
        at: [-224, -400],
        scale: 0.62,
      },
    ),
  },
  before: {
    after_2: group({ cardHintsFace: drawnOn(3, 4, 5) }, { hidden: true }),
    after_7: group({ cardHintsBelly: drawnOn(8) }, { hidden: true }),
    after_win3: group(
      {
        emptyPlan: picture(plan, { at: [60, 44] }),
        title: words('我的爸爸', { letters: 34, color: '#3f5f88' }, { at: [-88, 322] }),
        robotSk: robot,
      },
      { hidden: true },
    ),
  },
  cards: PARTS.map(([name, icon, x, y, size, says], i) => ({
    id: i + 1,
    name,
    icon,
    at: [x, y] as const,
    size,
    inHand: Math.max(72, Math.min(size, 104)),
    empty: PLAN[i]![1],
    ...(PLAN[i]![2] && { kind: PLAN[i]![2] }),
    isNamed: true as const,
    lies: lyingAt((i * 7) % PARTS.length),
    tip: toDrag(name, `图纸上的${PLAN[i]![0]}`),
    says: ['mom', says] as const,
  })),
});
