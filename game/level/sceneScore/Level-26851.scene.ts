// Eight children of his relatives have been staying for eight days.
// Each leaves for a reason of its own, and takes something along.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture, window, words } from '../../../workshop/kit/index.ts';
import { carried, sceneScoreScene, touched } from './sceneScore.scene.ts';

const hidden = true;
const beats = component('NodeAnimation', { motion: 'beat', size: 0.18, seconds: 0.5 });
const hovers = component('NodeAnimation', { motion: 'float', size: 16, seconds: 1.4 });

const man = person('man', {
  color: 'yellow',
  acts: {
    tired: { motion: 'idle', mood: 'dizzy' },
    at_wish_9: { motion: 'idle', mood: 'dizzy' },
    glad: { motion: 'idle', mood: 'joy' },
    animation2: { motion: 'idle', mood: 'happy' },
    amazed: { motion: 'idle', mood: 'shocked' },
  },
});
const acts = {
  noisy: { motion: 'jump', mood: 'joy' },
  pao1: { motion: 'run', mood: 'joy' },
  fei: { motion: 'float', mood: 'joy' },
} as const;
/** The curtain is worn by the one who gets it. */
const all = { acts, slots: { cape: { look: 'cape', color: 'red', hidden } } } as const;
const KIDS = [
  person('boy', all),
  person('girl', { ...all, color: 'pink' }),
  person('boy', { ...all, hair: 'messy', color: 'green' }),
  person('schoolgirl', all),
  person('boy', { ...all, hair: 'curly', hairColor: 'red', color: 'yellow' }),
  person('girl', { ...all, hair: 'buns', hairColor: 'black', color: 'teal' }),
  person('schoolboy', all),
  person('girl', { ...all, hair: 'ponytail', hairColor: 'blonde', color: 'orange' }),
] as const;
/** The last one stands in front. */
const kid = (i: number) => {
  const [row, column] = [Math.floor(i / 4), i % 4];
  return figure(KIDS[i]!, { at: [(column - 1.5) * 118 + row * 40 - 20, row ? -70 : 10], scale: 0.48, starts: 'noisy' });
};

const inFront = (i: number) => figure(KIDS[[4, 1, 7, 5][i]!]!, { at: [[-285, -130, 130, 285][i]!, -480], scale: 0.82 });

export default sceneScoreScene({
  id: 26851,
  name: '熊孩子请出门',
  title: '把八个孩子送出门',
  loses: {},
  levelType: '搞笑',
  view: {
    at: [0, -120],
    width: 740,
    of: {
      room: picture(backdrop('room')),
      host: figure(person('man', { color: 'yellow', mood: 'dizzy' }), { at: [0, -510], scale: 1.1 }),
      kids: group({ one: inFront(0), two: inFront(1), three: inFront(2), four: inFront(3) }),
    },
  },
  bubbles: {
    nan_talk: { at: [-65, 150] },
    child_talk: { at: [60, -290], who: ['anybody', 'xionghiazi'], voice: 'boy', mood: 'happy' },
    back_talk: { at: [140, 20], who: 'xiaohai9', tail: 'right' },
  },
  ownCues: ['gone'],
  vain: {
    uav: ['nan_talk', '遥控器我不会用，他们会'],
    nan: { brought: ['nan_talk', '给我没用，给他们'] },
    before_gone: { xionghiazi: 'stays' },
    exit: { xionghiazi: 'stays' },
  },
  lines: {
    '1': ['nan_talk', '亲戚家的孩子，来玩八天了'],
    wish_2: ['child_talk', '我妈不来喊，我就不走'],
    wish_4: ['child_talk', '饿了，想吃一咬就响的'],
    wish_5: ['child_talk', '超人回家，背后得飘点啥'],
    wish_6: ['nan_talk', '我的宝贝藏好了，谁也别想借'],
    wish_7: ['child_talk', '我家有游戏机，就缺一张圆的'],
    wish_8: ['child_talk', '我陪叔叔八天了，工资呢'],
    wish_3: ['nan_talk', '他们说，动画片一开始就回家'],
    wish_9: ['nan_talk', '直升机转得我头晕，裤兜还硌得慌'],
    stays: ['child_talk', '空着手，我可不走'],
    cape: ['child_talk', '我想冲回家，就差个披风'],
    '10': ['nan_talk', '终于清净了，就是家也空了'],
    win: ['back_talk', '叔叔，这扇门能带走吗'],
  },
  steps: [
    { id: 2, tips: '左滑窗帘', says: ['child_talk', '楼下那个是我妈！快跑'] },
    { id: 3, tips: '长按墙上的钟', says: ['child_talk', '六点了，动画片开始了'] },
    { id: 4, tips: '双击右边的柜子，|拖动薯片给孩子', says: ['child_talk', '我回家吃，别告诉他们'] },
    { id: 5, tips: '左滑窗帘，|拖动窗帘给孩子', says: ['child_talk', '我是超人，我走楼梯飞'] },
    { id: 6, tips: '左滑左边的柜子，|拖动机器人给孩子', says: ['child_talk', '借我玩两天，明年还你'] },
    { id: 7, tips: '下滑抽屉，|拖动光盘给孩子', says: ['child_talk', '光盘有了，我回家找游戏机'] },
    { id: 8, tips: '拖动红包给孩子', says: ['child_talk', '妈！叔叔给我发工资了'] },
    { id: 9, tips: '长按男人，|拖动遥控器给孩子', says: ['child_talk', '它飞出去了，我去追'] },
  ],
  game: {
    room: picture(backdrop('room')),
    view: picture('window', { at: [-255, 160], size: 200 }),
    ma: window(
      [150, 150],
      { mama: figure(person('mother', { mood: 'angry' }), { at: [42, -190], scale: 0.38 }) },
      { at: [-255, 160] },
    ),
    chuangge: picture('windowFrame', { at: [-255, 160], size: 200 }),
    exit: picture(drawProp('door', { open: 1, color: 'brown' }), { stands: [150, -215], size: [170, 330] }),
    clock2: picture(drawProp('wallClock', { time: [6, 0] }), { at: [-40, 280], size: 110, hidden }),
    pocket: picture('remote', { at: [-1, -172], size: 84, angle: -24 }),
    nan: figure(man, { at: [-75, -400], starts: 'tired' }),
    uav: picture('icon:helicopter', { at: [295, 145], size: 110, has: [hovers] }),
    gz_left: picture(drawProp('cupboard', { open: 1 }), { stands: [-265, -350], size: 190, hidden }),
    gz_right: picture(drawProp('cupboard', { open: 1 }), { stands: [282, -350], size: 190, hidden }),
    xionghiazi: group(
      Object.fromEntries(KIDS.map((_, i) => [`xiaohai${i + 1}`, kid(i)])) as unknown as Record<
        'xiaohai1' | 'xiaohai2' | 'xiaohai3' | 'xiaohai4' | 'xiaohai5' | 'xiaohai6' | 'xiaohai7' | 'xiaohai8',
        ReturnType<typeof kid>
      >,
      { at: [0, -560], size: [500, 300] },
    ),
    chouti2: picture(drawProp('drawers', { open: 1, inside: [] }), { stands: [305, -660], size: 120, hidden }),
    showLayer: group({}),
    xiaohai9: figure(KIDS[0], { at: [150, -235], scale: 0.5, hidden, starts: 'noisy' }),
  },
  boxes: {
    curtain2: carried('curtains', { at: [-325, 160], size: [80, 220], hidden }),
    curtain1: touched('curtains', { at: [-255, 165], size: 230 }),
    clock1: touched(drawProp('wallClock', { time: [4, 0] }), { at: [-40, 280], size: 110 }),
    man_box: touched([240, 300], { at: [-40, -170] }),
    control: carried('remote', { at: [15, -190], size: 96, hidden }),
    chips: carried('snackBag', { at: [282, -280], size: 100, hidden }),
    gz_right_box: touched('cupboard', { stands: [282, -350], size: 190 }),
    gundam_move: carried('icon:robot', { at: [-265, -280], size: 100, hidden }),
    gz_left_box: touched('cupboard', { stands: [-265, -350], size: 190 }),
    // It comes from behind the curtain.
    han: words('回家吃饭', { letters: 34, color: '#ffe27a', rim: '#c8372d' }, { at: [-262, 24], has: [beats] }),
    redPocket: carried('icon:red-envelope', { at: [-175, -300], size: 84 }),
    gameDisc: carried('icon:optical-disk', { at: [300, -500], size: 90, hidden }),
    chouti_box: touched('drawers', { stands: [305, -660], size: 120, hidden }),
  },
});
