// The zoo's panda has been out in the rain, and his colour runs. The expert brings a bride along, and she runs as well. He barks, she miaows.

import { animal, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, window, words } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
const GROUND = 560;
const sits = { mood: 'sleepy', acts: { animation: 'still' } } as const;
const white = animal('bear', { color: 'white', ...sits });
const panda = animal('panda', sits);
const HIM = { at: [-225, -440], scale: 1.1 } as const;
const HER = { at: [-75, -240], scale: 0.75 } as const;

type Part = readonly [left: number, top: number, right: number, bottom: number];
/** One part of somebody, laid exactly over the same part of somebody else. */
function patch(who: typeof panda, { at: [x, y], scale }: typeof HIM | typeof HER, [left, top, right, bottom]: Part) {
  const [middle, high] = [(scale * (left + right)) / 2, scale * (GROUND - (top + bottom) / 2)];
  const over = figure(who, { at: [-middle, -high], scale });
  return window([scale * (right - left), scale * (bottom - top)], { over }, { at: [x + middle, y + high], hidden });
}
const middleOf = ([left, top, right, bottom]: Part) =>
  [HIM.at[0] + (HIM.scale * (left + right)) / 2, HIM.at[1] + HIM.scale * (GROUND - (top + bottom) / 2)] as const;
const LEFT_EAR = [-95, 215, -30, 285] as const;
const RIGHT_EAR = [30, 215, 95, 285] as const;
const LEFT_EYE = [-68, 288, -1, 366] as const;
const RIGHT_EYE = [1, 288, 68, 366] as const;
const MUZZLE = [-42, 345, 42, 398] as const;
const ARMS = [-85, 398, 85, 492] as const;
const LEGS = [-70, 492, 70, 566] as const;

const keeper = person('woman', {
  wears: 'overalls',
  color: 'green',
  hair: 'braid',
  mood: 'worried',
  acts: {
    at_win: { motion: 'still', mood: 'happy' },
    at_win3: { motion: 'still', mood: 'shocked' },
    at_win4: { motion: 'coverEyes', mood: 'shy' },
    at_lose: { motion: 'cry', mood: 'cry' },
  },
});
const expert = person('oldMan', {
  wears: 'doctor',
  mood: 'happy',
  slots: { glasses: { look: 'glasses' } },
  acts: {
    at_come: 'walk',
    at_win: { motion: 'talk', mood: 'joy' },
    at_win3: { motion: 'still', mood: 'shocked' },
    at_win4: { motion: 'coverEyes', mood: 'shy' },
    at_lose: { motion: 'argue', mood: 'angry' },
  },
});

export default doorScene({
  id: 29624,
  name: '快补个妆',
  title: '给熊猫补好妆再开门',
  levelType: '搞笑',
  view: { at: [-20, -190], width: 750 },
  bubbles: {
    talk1: { at: [0, -5], voice: 'woman' },
    talk2: { at: [275, 45], tail: 'right', voice: 'oldMan' },
    talk3: { at: [-225, -45], voice: 'monster' },
    talk4: { at: [160, -25], tail: 'right', voice: 'girl' },
  },
  lines: {
    start: ['talk1', '一场雨，熊猫掉色了'],
    start2: ['talk1', '专家来了，趁它打盹快描'],
    not_11: ['talk1', '先别开，还有地方是白的'],
    win: ['talk2', '好熊猫，我给它带了新娘'],
    win2: ['talk1', '专家，新娘怎么也掉色'],
    win3: ['talk3', '汪'],
    win4: ['talk4', '喵'],
    lose: ['talk2', '这熊猫，怎么有一半是白熊'],
  },
  tray: { what: 'marker', count: 11, size: 96 },
  room: {
    zoo: picture(backdrop('room'), { tint: '#dff0d0' }),
    men: door(11),
    chuang: picture('window', { at: [-140, 290], size: 170 }),
    yu: picture('rain', { at: [-140, 290], size: 130 }),
    pai: picture('banner', { at: [70, 300], size: 210 }),
    old_8: words('大　猫', { letters: 40, color: '#ffe08a' }, { at: [70, 300] }),
    new_8: words('大熊猫', { letters: 40, color: '#ffe08a' }, { at: [70, 300], hidden }),
  },
  scene: {
    xiong: figure(white, HIM),
    zhuang: group({
      after_1: patch(panda, HIM, LEFT_EAR),
      after_2: patch(panda, HIM, RIGHT_EAR),
      after_6: patch(panda, HIM, ARMS),
      after_7: patch(panda, HIM, LEGS),
      after_3: patch(panda, HIM, LEFT_EYE),
      after_4: patch(panda, HIM, RIGHT_EYE),
      after_5: patch(panda, HIM, MUZZLE),
    }),
    mainSk: figure(keeper, { at: [0, -420], scale: 0.8 }),
    guest: group(
      {
        zhuanjia: figure(expert, { at: [45, -240], scale: 0.85 }),
        xinniang: figure(panda, HER),
        toupai: picture('icon:bouquet', { at: [-75, -190], size: 70 }),
        after_win2: patch(white, HER, RIGHT_EYE),
      },
      { at: [235, -185], size: [300, 480], hidden },
    ),
  },
  steps: [
    { id: 1, tips: '拖动黑笔到熊猫的左耳', says: '耳朵描圆点，别描成兔子', area: [90, 90, { at: middleOf(LEFT_EAR) }] },
    { id: 2, tips: '拖动黑笔到熊猫的右耳', says: '右耳对称，差一点也行', area: [90, 90, { at: middleOf(RIGHT_EAR) }] },
    { id: 3, tips: '拖动黑笔到熊猫的左眼', says: '黑眼圈，我熬夜也有', area: [76, 86, { at: middleOf(LEFT_EYE) }] },
    {
      id: 4,
      tips: '拖动黑笔到熊猫的右眼',
      says: '两个黑眼圈，国宝级的累',
      area: [76, 86, { at: middleOf(RIGHT_EYE) }],
    },
    { id: 5, tips: '拖动黑笔到熊猫的嘴', says: '嘴边擦白，它早上偷吃肉包', area: [100, 60, { at: middleOf(MUZZLE) }] },
    { id: 6, tips: '拖动黑笔到熊猫的胳膊', says: '袖子长一点，显胳膊短', area: [180, 100, { at: middleOf(ARMS) }] },
    { id: 7, tips: '拖动黑笔到熊猫的腿', says: '黑裤子，耐脏', area: [150, 80, { at: middleOf(LEGS) }] },
    { id: 8, tips: '拖动黑笔到掉字的横幅', says: '少个熊字，差点成了大猫', area: [210, 110, { at: [70, 300] }] },
    {
      id: 9,
      tips: '拖动黑笔到骨头',
      says: '骨头涂一涂，就是竹子',
      on: [-90, -455],
      size: 100,
      was: 'icon:bone',
      now: ['bamboo', 110],
    },
    {
      id: 10,
      tips: '拖动黑笔到飞盘',
      says: '飞盘当饭盆，它别去接就行',
      on: [105, -455],
      size: 100,
      was: 'icon:flying-disc',
      now: 'bowl',
    },
    { id: 11, tips: '最后拖动黑笔到门', area: DOOR },
  ],
});
