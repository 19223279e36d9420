// A heap of lost children, all in the same uniform, and for each a job in which naughtiness
// is a talent. Their mother can't tell which one is hers, until homework is mentioned.

import { dot, line, path, rect } from '../../../art/draw.ts';
import { drawing, drawProp, type Layer, person } from '../../../art/index.ts';
import { backdrop, component, figure, fitted, fullLength, group, picture } from '../../../workshop/kit/index.ts';
import { doorScene } from './doorCheck.scene.ts';

/**
 * Shorthand, so that a bare `hidden` can stand in the options of what starts out of sight: the
 * mother who comes as the guest, and the wheels that wait for step 6.
 */
const hidden = true;
/**
 * Spread into the idle child and into the working ones, so that they can't drift apart: the ending
 * depends on nobody being able to tell them from each other. `as const` keeps 'sky' and 'smug' as
 * literal types instead of plain strings.
 */
const UNIFORM = { color: 'sky', mood: 'smug' } as const;
const HAT: Layer = { look: 'beanieHat', color: 'yellow' };
/**
 * The child that lies in the tray, sixteen times over. `busy` repeats him with the same hat and
 * adds a tool in his right hand, so a change of clothes has to go through `UNIFORM` or `HAT` to
 * reach both.
 */
const child = fullLength(person('boy', { ...UNIFORM, slots: { hat: HAT } }));
/** At work, with a tool. */
const busy = (icon: string) =>
  fullLength(
    person('boy', { ...UNIFORM, slots: { hat: HAT, wu: { icon, at: 'handRight', size: 150 } satisfies Layer } }),
  );

/**
 * The keys after `at_` are names of lines, so the acts follow the talk: she stops covering her
 * ears at `win`, and points at `win4`, where she gives the advice about homework. A renamed line
 * needs its act renamed too.
 */
const guard = person('policewoman', {
  mood: 'worried',
  acts: {
    animation: { motion: 'coverEars', mood: 'worried' },
    at_win: { motion: 'still', mood: 'happy' },
    at_win4: { motion: 'point', mood: 'smug' },
  },
});
/**
 * She plays the guest up to `win4`. For `win5` the page brings its own figure, `caller`, so an act
 * for `win5` or `win6` belongs there and not here.
 */
const mother = person('mother', {
  color: 'red',
  mood: 'worried',
  acts: {
    at_come: { motion: 'walk', mood: 'worried' },
    at_win: { motion: 'lookAround', mood: 'worried' },
    at_win3: { motion: 'think', mood: 'worried' },
  },
});
/**
 * The same mother on the page of `win5`. She keeps the red of `mother` so that she is known again,
 * and now holds the exercise book that sets the children running.
 */
const caller = person('mother', {
  color: 'red',
  slots: { zuoye: { icon: 'draw:exerciseBook', at: 'handLeft', size: 110 } },
  acts: { animation: { motion: 'shout', mood: 'happy' }, at_win6: { motion: 'still', mood: 'shocked' } },
});
/**
 * The policewoman on the page of `win5`, where she takes over from `guard`. She is shocked while
 * the children run, and laughs at `win6`, her own line.
 */
const amazed = person('policewoman', {
  acts: { animation: { motion: 'still', mood: 'shocked' }, at_win6: { motion: 'laugh', mood: 'joy' } },
});
/**
 * Used twice, in the scene and on the page of `win5`, with the same place and scale, so that he
 * doesn't jump when the page turns. His `at_5` goes with step 5, in which he confesses.
 */
const thief = person('thief', { mood: 'smug', acts: { at_5: { motion: 'cry', mood: 'cry' } } });

/** Roads one above the other, for all that stands there. */
const bridge = drawing(
  () =>
    [90, 375, 660].map(x => rect(x - 13, 20, 26, 150, '#a9a6b8')).join('') +
    rect(0, 0, 750, 24, '#8f8ca0') +
    rect(0, 0, 750, 8, '#c9c6d4'),
  () => ({ x: 0, y: 0, width: 750, height: 170 }),
);
/**
 * The heights belong to the things that stand on the bridges. The drawing is 170 high with its
 * road at the top, so a centre at -53 puts the road at -53 + 85 = 32, and the steps placed `on` 30
 * stand there. In the same way -233 gives -148, for those on -150. Move a bridge, and its steps
 * must move with it.
 */
const bridges = {
  qiao1: picture(bridge, { at: [0, 118] }),
  qiao2: picture(bridge, { at: [0, -53] }),
  qiao3: picture(bridge, { at: [0, -233] }),
};
/** Over a car that nobody has driven for years. Its wheels can be seen. */
const cloth = drawing(
  () =>
    [60, 182].map(x => dot(x, 116, 20, '#3f3a4d') + dot(x, 116, 9, '#b9bdc9')).join('') +
    path(
      'M6 120 Q2 60 50 52 Q70 4 120 6 Q176 4 194 52 Q242 60 238 120 L214 110 L190 121 L160 110 L120 122 L84 110 L50 121 L28 110 Z',
      '#c9b58e',
    ) +
    line('70,58 60,104', '#a8946c', 4) +
    line('120,20 124,106', '#a8946c', 4) +
    line('176,58 186,104', '#a8946c', 4),
  () => ({ x: 2, y: 4, width: 238, height: 134 }),
);

/**
 * Kept apart from the scene because `left` reads it as well. `as const` holds on to the exact
 * shape of each step, which the `in` checks below need to tell one kind from another. Step 5 is
 * the odd one: it has an `area` around the thief and no `was`, since he is a figure of the scene
 * and no picture of a step. Step 6 lies `behind` the cloth `bu`, which has to be opened first.
 */
const steps = [
  {
    id: 1,
    tips: '拖动孩子到黑板',
    says: '爱画墙的，城市归他刷了',
    at: [-270, 270],
    size: 140,
    was: 'blackboard',
    gets: [busy('crayon'), 120],
  },
  {
    id: 2,
    tips: '拖动孩子到消防车',
    says: '警报器坏了，他顶上，更响',
    on: [-120, 30],
    size: 150,
    was: 'icon:fire-engine',
    gets: [busy('megaphone'), 120],
  },
  {
    id: 3,
    tips: '拖动孩子到大树',
    says: '树叶剪成了爱心，就他看得出来',
    on: [-300, 30],
    size: 190,
    was: 'tree',
    gets: [busy('scissors'), 120],
  },
  {
    id: 4,
    tips: '拖动孩子到施工牌',
    says: '地铁提前三个月挖通',
    on: [-315, -150],
    size: 110,
    was: 'icon:construction',
    gets: [busy('draw:shovel'), 120],
  },
  {
    id: 5,
    tips: '拖动孩子给小偷',
    says: '问到第九个为什么，小偷全招了',
    area: [90, 170, { at: [-160, -260] }],
    at: [-95, -290],
    gets: [busy('red-question-mark'), 120],
  },
  {
    id: 6,
    tips: '双击蒙着的布，|拖动孩子到旧汽车',
    says: '十分钟拆完又装上，多出来俩轮子',
    on: [125, -155],
    size: 190,
    was: 'car',
    gets: [busy('screwdriver'), 120],
    behind: 'bu',
  },
  {
    id: 7,
    tips: '拖动孩子到快递',
    says: '按完门铃就跑，天生送快递',
    on: [310, -150],
    size: 110,
    was: 'icon:package',
    gets: [busy('skateboard'), 120],
  },
  {
    id: 8,
    tips: '拖动孩子到水果摊',
    says: '新口味，先过他的嘴',
    on: [290, 20],
    size: 170,
    was: 'stall',
    gets: [busy('cookie'), 120],
  },
  {
    id: 9,
    tips: '拖动孩子到红绿灯',
    says: '他往那一站，没车敢动',
    at: [110, 270],
    size: 140,
    was: 'trafficLight',
    gets: [busy('stop-sign'), 120],
  },
  {
    id: 10,
    tips: '拖动孩子到狗',
    says: '遛了三圈，狗要求下班',
    on: [10, -370],
    size: 110,
    was: 'icon:dog',
    gets: [busy('bone'), 100],
  },
  {
    id: 11,
    tips: '拖动孩子到广场舞音响',
    says: '广场舞换他领，大妈都歇了',
    at: [-80, 270],
    size: 120,
    was: 'loudspeaker',
    gets: [busy('microphone'), 120],
  },
  {
    id: 12,
    tips: '拖动孩子到保险柜',
    says: '密码他按三下就开，银行连夜换锁',
    on: [70, 30],
    size: 120,
    was: 'safe',
    now: drawProp('safe', { open: 1 }),
    gets: [busy('key'), 120],
  },
  {
    id: 13,
    tips: '拖动孩子到垃圾桶',
    says: '他说他叫老九，捡回来八样宝贝',
    on: [-185, -150],
    size: 110,
    was: 'bin',
    gets: [busy('teddy-bear'), 100],
  },
  {
    id: 14,
    tips: '拖动孩子到邮筒',
    says: '信都叠成飞机，落款是老十三',
    on: [-50, -150],
    size: 110,
    was: 'icon:postbox',
    gets: [busy('airplane'), 100],
  },
  {
    id: 15,
    tips: '拖动孩子到球门',
    says: '他守门，球不敢进来',
    on: [310, -370],
    size: 130,
    was: 'icon:goal-net',
    gets: [busy('soccer-ball'), 120],
    front: false,
  },
  {
    id: 16,
    tips: '拖动孩子到喷泉',
    says: '喷泉嫌水小，他踩一脚更高',
    on: [160, -370],
    size: 140,
    was: 'icon:fountain',
    gets: [busy('water-pistol'), 120],
    front: false,
  },
] as const;
/** Left over from the car. */
const wheels = {
  lun1: picture('wheel', { at: [232, -134], size: 40 }),
  lun2: picture('wheel', { at: [240, -98], size: 38 }),
};
/** All that the children have left behind. */
const left = Object.fromEntries(
  steps.flatMap(step => {
    // Step 5 has no picture to leave behind. The empty list vanishes in `flatMap`, so there is no
    // `liu5`, and the other fifteen steps give one entry each. The check also lets the types
    // accept `step.was` further down.
    if (!('was' in step)) return [];
    // A step has its place either as `on`, where its foot stands, or as `at`. Step 2 becomes
    // `stands: [-120, 30]`, step 1 stays `at: [-270, 270]`.
    const place = 'on' in step ? { stands: step.on } : { at: step.at };
    // The pair sits in a list of its own because `flatMap` takes one level away, and
    // `Object.fromEntries` needs the pair whole. The picture comes from `was` and never from
    // `now`, so a step's place, size or picture changed above changes here too.
    return [[`liu${step.id}`, picture(step.was, { ...place, size: fitted(step.was, step.size) })]];
  }),
);

/**
 * The tray's 16 children match the sixteen steps, one for each. The page of `win5` is a whole set
 * of its own: it lists street, bridges, things and wheels again, but no children, since they have
 * all run off. That is why each bubble names two speakers, one from the scene and one from the
 * page, such as `jingcha` and `ren`. The wheels are hidden in the scene under `after_6`, but plain
 * on the page, which comes after the car is done.
 */
export default doorScene({
  id: 30027,
  name: '熊孩子叠成山',
  title: '给十六个熊孩子找活干',
  set: { doubleTapSeconds: 0.25 },
  levelType: '搞笑',
  view: { at: [0, -330], width: 750 },
  bubbles: {
    talk1: { at: [-290, -235], who: ['ren', 'jingcha'] },
    talk2: { at: [250, -245], who: ['ma', 'guest'], tail: 'right', mood: 'sad' },
  },
  lines: {
    start: ['talk1', '走丢的熊孩子，都叠我这了'],
    start2: ['talk1', '这么大本事，不上班可惜了'],
    win: ['talk2', '请问，我家孩子呢'],
    win2: ['talk1', '上班呢，一个都没闲着'],
    win3: ['talk2', '穿得都一样，哪个是我家的'],
    win4: ['talk1', '您喊声写作业，谁跑就是谁'],
    win5: ['talk2', '写作业啦'],
    win6: ['talk1', '好家伙，十六个全是您家的'],
  },
  vain: { bu: ['talk1', '布底下有东西，先敲两下'] },
  handsOut: 'last',
  tray: { what: child, count: 16, size: 150, heap: [15, -592] },
  letsIn: false,
  room: { street: picture(backdrop('street')), ...bridges },
  openers: {
    bu: { by: 'double', was: cloth, at: [125, -95], size: 200, says: '布底下藏着辆车，还是手动的' },
  },
  pages: {
    win5: {
      jie: picture(backdrop('street')),
      ...bridges,
      ...left,
      ...wheels,
      ku: figure(thief, { at: [-165, -345], scale: 0.38 }),
      yan: picture('dust', { at: [-70, -560], size: 150, has: [component('NodeAnimation')] }),
      yan2: picture('dust', { at: [90, -500], size: 110, has: [component('NodeAnimation')] }),
      maozi: picture('icon:running-shoe', { at: [0, -560], size: 80 }),
      ren: figure(amazed, { at: [-290, -600], scale: 0.7 }),
      ma: figure(caller, { at: [250, -610], scale: 0.7 }),
    },
  },
  scene: {
    zei: figure(thief, { at: [-165, -345], scale: 0.38 }),
    lunzi: group({ after_6: group(wheels, { hidden }) }),
    jingcha: figure(guard, { at: [-290, -600], scale: 0.7 }),
    guest: figure(mother, { at: [250, -610], scale: 0.7, hidden }),
  },
  steps,
});
