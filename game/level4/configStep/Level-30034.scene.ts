// A caveman has lived in town for three years, and his parents come. He makes his flat a cave
// again, and himself a caveman to be carried into it. They ask for the password of his Wi-Fi.

import { line, path } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, fullLength, group, picture } from '../../../workshop/kit/index.ts';
import { cord, DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * Shorthand for the options of what starts out of sight: the caveman in his cave, the tiger, and
 * the parents. The names tell when a thing changes, so the cat is `before_13` and the tiger
 * `after_13`, and step 13 itself needs no `was` or `now`.
 */
const hidden = true;
/**
 * The man as he is until step 10. He is the same 'clerk' as `caveman`, barefoot in both, so that
 * he can be known again when the suit is gone. Both have an act for `lose` with the same shy mood.
 */
const son = person('clerk', {
  shoes: 'none',
  mood: 'worried',
  acts: { at_lose: { motion: 'bow', mood: 'shy' } },
});
/**
 * Used twice. In the scene he sits in the cave, hidden until step 11, and each of his acts keeps
 * the crouch so that he doesn't stand up through the roof. As the thing `yeren` he is a copy with
 * its animations emptied, to be carried upright. That copy is 366 high around -237, so his feet
 * are at -237 - 183 = -420, just where the son stood before step 10.
 */
const caveman = person('clerk', {
  wears: 'rags',
  color: 'orange',
  shoes: 'none',
  hair: 'messy',
  mood: 'joy',
  slots: { huzi: { look: 'beard', color: 'brown' } },
  acts: {
    animation: { motion: 'happy', pose: 'crouch', mood: 'joy' },
    at_win: { motion: 'hug', pose: 'crouch', mood: 'joy' },
    at_win2: { motion: 'still', pose: 'crouch', mood: 'shocked' },
    at_win4: { motion: 'still', pose: 'crouch', mood: 'shy' },
    at_lose: { motion: 'still', pose: 'crouch', mood: 'shy' },
  },
});
/**
 * The rock comes first and the dark opening over it, so the order matters. The box has to hold the
 * curves and not their control points: the right side is pulled towards 316 but gets no further
 * than about 307, within the 308 where the box ends. At 296 wide the cave is about 237 high, so
 * from -236 it reaches up to about 1, and the router of step 6 sits on top at -6. A new size here
 * means a new place there.
 */
const cave = drawing(
  () =>
    path('M0 250 Q-6 150 40 80 Q90 0 160 4 Q240 0 278 90 Q316 160 304 250 Z', '#8b8794') +
    path('M40 250 Q34 160 74 108 Q110 54 158 56 Q216 54 242 116 Q268 170 262 250 Z', '#3d3547') +
    line('20,190 34,150', '#6f6b79', 7) +
    line('248,60 268,92', '#6f6b79', 7) +
    line('96,44 124,26', '#b3afbb', 7),
  () => ({ x: -4, y: 0, width: 312, height: 250 }),
);
/** A message on stone. */
const slab = drawing(
  () =>
    path('M8 10 L86 4 L94 118 L4 122 Z', '#9a97a5') +
    path('M14 16 L80 11 L87 110 L11 114 Z', '#b9b6c2') +
    line('26,34 44,32 52,44', '#6f6b79', 5) +
    line('62,30 70,42', '#6f6b79', 5) +
    line('24,60 74,57', '#6f6b79', 5) +
    line('26,82 40,80 40,94', '#6f6b79', 5) +
    line('56,80 72,92', '#6f6b79', 5),
  () => ({ x: 2, y: 2, width: 94, height: 122 }),
);
/**
 * Dressed in rags like his son, but with a phone and sunglasses, which give the ending away as
 * soon as he walks in. His acts at `win` and `win3` go with the two lines that he speaks there.
 * `at_come` is a bare motion, with no mood of its own.
 */
const father = person('oldMan', {
  wears: 'rags',
  color: 'orange',
  hair: 'tangled',
  shoes: 'none',
  mood: 'happy',
  slots: {
    beard: { look: 'longBeard', color: 'grey' },
    ya: { icon: 'mobile-phone', at: 'handRight', size: 70 },
    mo: { look: 'sunglasses' },
  },
  acts: {
    at_come: 'walk',
    at_win: { motion: 'phone', mood: 'smug' },
    at_win3: { motion: 'talk', mood: 'smug' },
    at_lose: { motion: 'still', mood: 'angry' },
  },
});
/**
 * Her selfie stick is there for `win4`, the one line spoken in `talk3`, where she turns out to be
 * streaming. Until then she acts beside her husband's lines: at `win3` he does the talking, and
 * she looks around in disgust.
 */
const mother = person('oldWoman', {
  wears: 'raggedDress',
  shoes: 'sneakers',
  hair: 'curly',
  mood: 'happy',
  slots: { gan: { icon: 'draw:selfieStick', at: 'handLeft', size: 150 }, er: { look: 'headphones' } },
  acts: {
    at_come: 'walk',
    at_win: { motion: 'still', mood: 'joy' },
    at_win3: { motion: 'lookAround', mood: 'disgusted' },
    at_win4: { motion: 'happy', mood: 'joy' },
    at_lose: { motion: 'still', mood: 'shocked' },
  },
});

/**
 * The tray has 18 stones for 19 steps, because step 11 takes `yeren` instead; the door in step 19
 * takes a stone like the rest. Step 11 waits for 5 and 10, the cave and the man to put in it, and
 * then moves `talk1` over the cave. The cord in `before_8` is 600 long around 680, so it ends at
 * 380, just inside the lamp, whose top is at 325 + 60 = 385. It goes with the lamp, as a bat needs
 * no cord.
 */
export default doorScene({
  id: 30034,
  name: '亲戚突然登门',
  title: '把家变回山洞再开门',
  levelType: '搞笑',
  view: { at: [-20, -90], width: 750 },
  bubbles: {
    talk1: { at: [-75, 10], who: ['before_10', 'yeren', 'after_11', 'new_5'] },
    talk2: { at: [285, 55], tail: 'right', who: 'ba' },
    talk3: { at: [175, 30], tail: 'right', who: 'ma' },
  },
  lines: {
    start: ['talk1', '爸妈从山洞来了，还给我发了定位'],
    start2: ['talk1', '不能让他们知道我用上电了'],
    no_5: ['talk1', '洞呢，我总不能蹲沙发上'],
    no_11: ['talk1', '先别开，我还没回洞里呢'],
    not_19: ['talk1', '先别开，还有不像山洞的'],
    win: ['talk2', '儿啊，无线密码多少'],
    win2: ['talk1', '爸，山洞里哪来的网'],
    win3: ['talk2', '咱村早通了，你怎么还住洞里'],
    win4: ['talk3', '直播呢，家人们快看原始人'],
    nearly: ['talk2', '洞挺像样，怎么还差点意思'],
    lose: ['talk2', '净是些怪东西，你是我儿子吗'],
  },
  handsOut: 'last',
  tray: { what: 'boulder', count: 18, size: 104, heap: [0, -615] },
  room: {
    room: picture(backdrop('room'), { tint: '#f0e4d2' }),
    men: door(),
    before_8: group({ xian: picture(cord, { at: [20, 680], size: [4, 600] }) }),
    jia: picture('wallShelf', { at: [-5, 165], size: 300 }),
    jia2: picture('wallShelf', { at: [-290, 85], size: 150 }),
  },
  scene: {
    before_10: figure(son, { at: [-75, -420], scale: 0.78 }),
    after_11: figure(caveman, { at: [-230, -262], scale: 0.54, hidden }),
    before_13: figure(animal('cat', { mood: 'happy' }), { at: [-210, -445], scale: 0.42 }),
    after_13: figure(animal('tiger', { mood: 'happy' }), { at: [-235, -525], scale: 0.58, hidden }),
    guest: group(
      { ba: figure(father, { at: [50, -240], scale: 0.86 }), ma: figure(mother, { at: [-60, -245], scale: 0.78 }) },
      { at: [235, -185], size: [300, 480], hidden },
    ),
  },
  things: { yeren: { what: fullLength({ ...caveman, animations: {} }), at: [-75, -237], size: 366, behind: 10 } },
  goes: { 11: { talk1: [-235, 20] } },
  steps: [
    {
      id: 1,
      tips: '拖动石头到电视',
      says: '电视就一个台，看火',
      on: [62, -236],
      size: 116,
      was: drawProp('television', { on: 1 }),
      now: ['fire', 116],
    },
    {
      id: 2,
      tips: '拖动石头到手机',
      says: '手机换石板，发一条刻三天',
      on: [-115, 185],
      size: 90,
      was: 'phone',
      now: slab,
    },
    {
      id: 3,
      tips: '拖动石头到闹钟',
      says: '天亮了就是天亮了',
      on: [-5, 185],
      size: 90,
      was: 'icon:alarm-clock',
      now: 'icon:rooster',
    },
    {
      id: 4,
      tips: '拖动石头到披萨',
      says: '披萨切成八块，祖宗看了笑话',
      on: [100, 185],
      size: 90,
      was: 'icon:pizza',
      now: 'icon:meat-on-bone',
    },
    {
      id: 5,
      tips: '拖动石头到沙发',
      says: '沙发垒成洞，三室变一洞',
      on: [-230, -236],
      size: 250,
      was: 'sofa',
      now: [cave, 296],
    },
    {
      id: 6,
      tips: '拖动石头到山洞顶上的路由器',
      says: '路由器换成鸟窝，信号全靠喊',
      on: [-230, -6],
      size: 84,
      was: 'router',
      now: 'icon:nest-with-eggs',
      behind: 5,
    },
    {
      id: 7,
      tips: '拖动石头到结婚照',
      says: '墙上的画，得自己用手按',
      at: [-180, 320],
      size: 120,
      was: 'photo',
      now: 'handPrint',
    },
    {
      id: 8,
      tips: '拖动石头到吊灯',
      says: '灯灭了，蝙蝠会回来的',
      at: [20, 325],
      size: 120,
      was: drawProp('ceilingLamp', { on: 1 }),
      now: ['icon:bat', 80],
    },
    {
      id: 9,
      tips: '拖动石头到台式电脑',
      says: '算账还是用石子快',
      on: [-290, 102],
      size: 120,
      was: drawProp('computer', { on: 1 }),
      now: ['stone', 90],
    },
    {
      id: 10,
      tips: '拖动石头给男人',
      says: '西装掉了，真舒坦，该回洞里了',
      area: [150, 300, { at: [-75, -260] }],
    },
    {
      id: 11,
      tips: '拖动野人到山洞',
      says: '回家喽，就是有点漏风',
      area: [230, 230, { at: [-235, -140] }],
      takes: 'yeren',
      after: [5, 10],
    },
    {
      id: 12,
      tips: '拖动石头到自行车',
      says: '轮子还没发明呢，收好',
      on: [50, -455],
      size: 140,
      was: 'icon:bicycle',
      now: ['icon:mammoth', 140],
    },
    { id: 13, tips: '拖动石头给猫', says: '猫往前倒几万年，就这样', area: [130, 130, { at: [-210, -380] }] },
    {
      id: 14,
      tips: '拖动石头到空调',
      says: '空调拆了，热了就扇叶子',
      at: [-315, 310],
      size: 110,
      was: 'airConditioner',
      now: 'icon:herb',
    },
    {
      id: 15,
      tips: '拖动石头到拖鞋',
      says: '脚底板自带防滑',
      on: [-325, -455],
      size: 80,
      was: 'slippers',
      now: 'icon:footprints',
    },
    {
      id: 16,
      tips: '拖动石头到机器人',
      says: '扫地的换成乌龟，一样慢',
      on: [228, -455],
      size: 90,
      was: 'icon:robot',
      now: 'icon:turtle',
    },
    {
      id: 17,
      tips: '拖动石头到日历',
      says: '日子打成结，今天是第九个疙瘩',
      at: [150, 320],
      size: 100,
      was: 'icon:spiral-calendar',
      now: 'icon:knot',
    },
    {
      id: 18,
      tips: '拖动石头到蛋糕',
      says: '生日蛋糕换成蛋，自己孵',
      on: [325, -455],
      size: 90,
      was: 'icon:birthday-cake',
      now: 'icon:egg',
    },
    { id: 19, tips: '最后拖动石头到门', area: DOOR },
  ],
});
