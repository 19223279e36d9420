// The warden of a hostel asks everybody who comes back too late for his reason. They get in one after the other, or all at once
// when a ball hits her window. It is the wrong house. What each of them holds, and what
// stands on her counter, is his reason, and the last one has a ball.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, conversation, figure, group, picture } from '../../../workshop/kit/index.ts';
import { BROKEN_GLASS, GLASS, PAIR, TALKS } from './replyDuel.scene.ts';

const hidden = true;
/**
 * One rectangle for the place where the ball is dropped, the whole pane and the broken one, so the
 * glass doesn't jump when it breaks. The whole pane takes just the size, as it lies inside the
 * area that already has the position.
 */
const WINDOW = { at: [-215, -110], size: [300, 420] } as const;
/** The front of the hostel, and the warden's lodge with a light in it. */
const front = drawing(
  () => rect(0, 0, 520, 560, '#5f4f86') + rect(0, 0, 520, 26, '#7b69a6') + rect(0, 532, 520, 28, '#4c3f6e'),
);
/**
 * The lit part has to lie exactly behind WINDOW. It is 300 by 420 as well, and with the lodge
 * placed at [-215, -170] its left edge is -215 - 170 + 20 = -365 and its top is -170 + 310 - 40 =
 * 100, the same as the window's. Move one and the other has to follow.
 */
const lodge = drawing(() => rect(0, 0, 340, 620, '#6d5c98', 8) + rect(20, 40, 300, 420, '#f2d59a'));
/**
 * Taken from the signature of person, so the list below follows it when it changes. NonNullable
 * drops the undefined of an argument that may be left out.
 */
type Options = NonNullable<Parameters<typeof person>[1]>;
/**
 * The order is that of the steps: the second question is about the cat, the third about the mud,
 * the sixth about the tree. Each row is drawn twice, as r1 to r7 in the queue and as n1 to n7 in
 * the corridor. The box and the plant are in the hand under a before_ key and on the counter under
 * the matching after_ key, so these have to be renamed together.
 */
const LATE: readonly (readonly [Parameters<typeof person>[0], Options])[] = [
  [
    'man',
    { wears: 'hoodie', color: 'green', slots: { before_101_1: { icon: 'takeout-box', at: 'handRight', size: 90 } } },
  ],
  ['woman', { wears: 'casual', hair: 'braid', slots: { wu: { icon: 'cat', at: 'handRight', size: 120 } } }],
  [
    'man',
    {
      wears: 'tshirt',
      hair: 'messy',
      slots: { ni: { look: 'dirty' }, ban: { icon: 'wrench', at: 'handRight', size: 100 } },
    },
  ],
  ['woman', { wears: 'pyjamas', color: 'pink', hair: 'curly', mood: 'asleep' }],
  [
    'man',
    {
      wears: 'jeans',
      hair: 'short',
      slots: { hu: { look: 'beard', color: 'black' }, xi: { icon: 'performing-arts', at: 'handRight', size: 100 } },
    },
  ],
  [
    'woman',
    {
      wears: 'school',
      hair: 'ponytail',
      slots: { before_601_1: { icon: 'potted-plant', at: 'handRight', size: 130 } },
    },
  ],
  ['man', { wears: 'shorts', color: 'blue', hair: 'spiky' }],
];
/**
 * Makes a copy, because the same row is used again in the corridor with other acts. Acts written
 * into a row would be replaced here, not merged.
 */
const late = (how: Options) => ({ ...how, acts: { zou: { motion: 'walk' } } }) as const;
/**
 * The index counts from zero and the names from one. The first stands at [85, -465], the third at
 * [85 + 330, -465 - 16] = [415, -481], and the negative scale turns them towards the window.
 */
const queue = Object.fromEntries(
  LATE.map(([role, how], i) => [
    `r${i + 1}`,
    figure(person(role, late(how)), { at: [85 + i * 165, -465 - i * 8], scale: [-0.88, 0.88] }),
  ]),
);
/** All of them in the corridor. */
const inside = Object.fromEntries(
  LATE.map(([role, how], i) => [
    `n${i + 1}`,
    figure(person(role, { ...how, acts: { ...TALKS, at_win2: { motion: 'still', mood: 'shocked' } } }), {
      at: [-270 + (i % 4) * 180 + (i > 3 ? 90 : 0), i > 3 ? -500 : -330],
      scale: 0.72,
    }),
  ]),
);

/**
 * A wrong reply costs one of three chances and the queue still moves on, so '+--+=' loses on step
 * five and the revive leads back to that step. The last step has no deed: its first reply wins as
 * well as the ball does. The ball lies behind the backpack at the same spot, which is why the
 * backpack has to be held before the drag. The bubbles of n1 and n3 hang over computed places,
 * -270 and -270 + 2 * 180 = 90, and have to move with the corridor.
 */
export default conversation({
  id: 31308,
  name: '排队来找我吵',
  title: '帮晚归的同学混进楼',
  loses: { at: 3, back: 'step' },
  levelType: '搞笑',
  view: PAIR,
  visits: { to: [15, -222, 0.55], past: [700, -465] },
  bubbles: {
    yi_talk: { at: [-215, 110] },
    ke_talk: { at: [85, 35], voice: 'man', who: 'anybody' },
    n1_talk: { at: [-270, 40] },
    n3_talk: { at: [90, 40] },
  },
  asks: 'yi_talk',
  replies: 'ke_talk',
  sounds: { '704': { sound: 'glass' } },
  lines: {
    start: ['yi_talk', '十一点锁门，堵车这种话别跟我说'],
    lose: ['yi_talk', '都别进了，在外面数星星吧'],
    win: ['n1_talk', '嘘，都进来了，后窗根本没锁'],
    win2: ['n3_talk', '等等，咱们不是住对面那栋吗'],
    right: ['yi_talk', '行，进去吧，轻点走'],
    right_2: ['yi_talk', '快进去，怪了，今晚全是生面孔'],
    right_3: ['yi_talk', '进去进去，就这一回'],
    '704': ['yi_talk', '谁踢的球，站住'],
  },
  steps: [
    {
      asks: '你，怎么才回来',
      replies: [
        ['给您买宵夜', '给您排队买炒粉去了，还热着'],
        ['图书馆自习', '我在图书馆自习', '图书馆什么时候卖炒粉了'],
        ['路上堵车', '路上堵车，我走路回来的', '说了别提堵车'],
      ],
    },
    {
      asks: '你，楼里不让养猫',
      replies: [
        ['它来上班', '它来上班的，您看您脚边'],
        ['是毛线帽', '这是毛线帽，会打呼噜的那种', '它冲我眨眼了'],
        ['它不吵', '它不吵，从来不叫', '它刚说了声喵'],
      ],
    },
    {
      asks: '你，怎么一身泥',
      replies: [
        ['修水管去了', '门口水管漏了，我给修好了'],
        ['扶奶奶过街', '扶奶奶过马路，她来回过了三遍', '这条街就我一个奶奶'],
        ['打球摔的', '打球摔的', '你们打球，用扳手打呀'],
      ],
    },
    {
      asks: '你，怎么穿着睡衣从外面来',
      replies: [
        ['我在梦游', '我在梦游，您小点声，别叫醒我'],
        ['倒垃圾去了', '倒垃圾去了', '闭着眼睛倒的呀'],
        ['去上早课', '我去上早课', '半夜十一点，哪门子早课'],
      ],
    },
    {
      asks: '又胡子又面具，能是大一的',
      replies: [
        ['刚演完戏', '刚演完戏，胡子忘摘了'],
        ['考试愁的', '让考试愁出来的', '愁只会掉头发，没听过长胡子'],
        ['我显老', '我就是显老', '显老，我还显小呢'],
      ],
    },
    {
      asks: '你，搬棵树进来干什么',
      replies: [
        ['生日快乐', '送您的，祝您生日快乐'],
        ['宿舍太热', '宿舍太热，种树乘凉', '等它长大，你都毕业了'],
        ['捡来的', '路边捡的，没人要', '它站得好好的，你管那叫捡'],
      ],
    },
    {
      asks: '最后一个，说什么都没用了',
      replies: [
        ['陪您吹蜡烛', '那我不进了，陪您把蜡烛吹了'],
        ['求求您了', '求求您了', '求也没用，我说过了'],
        ['我睡楼梯', '那我睡楼梯，打呼噜给您听', '我耳朵不好，你白打'],
      ],
      takes: 'qiu',
      onto: 'boli',
      tips: '选“陪您吹蜡烛”，或者长按书包，|拖动足球到窗户',
    },
  ],
  goes: { '704': { yi: [-815, -400] } },
  openers: { bao: { by: 'hold', was: 'icon:backpack', at: [305, -445], size: 120, after: 6, front: true } },
  things: { qiu: { what: 'icon:soccer-ball', at: [305, -445], size: 100, behind: 'bao' } },
  room: {
    street: picture(backdrop('street', 'night')),
    lou: picture(front, { at: [-130, 48], size: [520, 560] }),
    men: picture('door', { stands: [25, -232], size: 190 }),
    ting: picture(lodge, { at: [-215, -170], size: [340, 620] }),
  },
  game: {
    yi: figure(
      person('oldWoman', {
        mood: 'angry',
        slots: { jing: { look: 'glasses' } },
        acts: {
          animation1: { motion: 'talk', mood: 'angry' },
          while_right: { motion: 'happy', mood: 'joy' },
          while_wrong: { motion: 'angry', mood: 'angry' },
          at_704: { motion: 'run', mood: 'angry' },
        },
      }),
      { at: [-215, -400], scale: 0.92 },
    ),
    qiang: picture('counter', { stands: [-215, -490], size: 330 }),
    boli: area(WINDOW.size, { at: WINDOW.at }, { before_704: picture(GLASS, { size: WINDOW.size }) }),
    after_704: picture(BROKEN_GLASS, { ...WINDOW, hidden }),
    dangao: picture('icon:birthday-cake', { stands: [-215, -352], size: 84 }),
    before_201_1: picture('icon:mouse', { stands: [-18, -505], size: 72 }),
    after_101_1: picture('icon:takeout-box', { stands: [-318, -352], size: 80, hidden }),
    after_601_1: picture('icon:potted-plant', { stands: [-115, -352], size: 115, hidden }),
    visitors: group(queue),
  },
  pages: { win: { hall: picture(backdrop('hallway', 'night')), ...inside } },
});
