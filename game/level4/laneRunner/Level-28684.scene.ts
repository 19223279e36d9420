// A father runs to the delivery room with all that his wife orders by phone. When he gets there, he is the one who has to lie down.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { laneStoryScene } from './laneStory.scene.ts';

const father = { hair: 'messy', hairColor: 'black', wears: 'hoodie', color: 'yellow' } as const;

export default laneStoryScene({
  id: 28684,
  name: '产房冲刺',
  title: '带齐东西冲进产房',
  loses: { at: 'end' },
  levelType: '搞笑',
  view: {
    at: [0, -130],
    width: 700,
    of: {
      hall0: picture(backdrop('hospitalCorridor')),
      ba0: figure(
        person('father', {
          ...father,
          mood: 'scared',
          slots: { nai: { icon: 'baby-bottle', at: 'handRight', size: 110 } },
          acts: { animation: 'run' },
        }),
        { at: [0, -520] },
      ),
    },
  },
  counts: '准备：',
  ground: ['#bfe0dc', '#e9f4f3'],
  runner: person('father', {
    view: 'back',
    ...father,
    acts: {
      at_won: { motion: 'still', mood: 'joy' },
      once_won_2: { motion: 'faint', mood: 'dizzy' },
      at_lost: { motion: 'wave', mood: 'happy' },
      at_lost_2: { motion: 'cry', mood: 'cry' },
    },
  }),
  ends: { at: [-60, -560], scale: 0.95 },
  bubbles: {
    talk: { at: [0, -110], voice: 'man' },
    hu_talk: { at: [-250, 30], voice: 'woman', mood: 'happy' },
    ba_talk: { at: [-60, 20], voice: 'man' },
    ma_talk: { at: [250, -60], tail: 'right', voice: 'woman' },
  },
  lines: {
    begin: ['talk', '老婆别急，我马上到'],
    begin_2: ['talk', '你要啥，路上我给你带'],
    end: ['talk', '到了到了，产房在哪'],
    won: ['hu_talk', '恭喜，是个闺女，都好着呢'],
    won_2: ['ba_talk', '生，生，生了，咚'],
    won_3: ['ma_talk', '护士，床让给他，我走着回去'],
    lost: ['hu_talk', '先生，您太太昨天就出院了'],
    lost_2: ['ma_talk', '叫爸爸，就是跑丢的那个'],
    nothing: ['talk', '光顾着跑，啥也没拿'],
  },
  steps: [
    {
      asks: '老婆来电话，想吃酸的',
      things: [
        ['柠檬', 'icon:lemon', '我替她尝了，酸了一路', { icon: 'lemon', at: 'handRight', size: 80 }],
        ['榴莲', 'durian', '护士把我和它一起请出去了', { icon: 'draw:durian', at: 'handRight', size: 120 }],
      ],
    },
    {
      asks: '老婆说，认床，要家里那个枕头',
      things: [
        ['旧枕头', 'pillow', '就是它，口水印我都认得', { icon: 'draw:pillow', at: 'handLeft', size: 130 }],
        ['新床垫', 'bed', '背着它，我卡在门里了', { icon: 'draw:bed', at: 'chest', size: 230, z: 95 }],
      ],
    },
    {
      asks: '老婆说，小的也要有得喝',
      things: [
        ['奶瓶', 'icon:baby-bottle', '拿了俩，万一我也要喝'],
        ['保温杯', 'thermos', '还没出生，先给他泡枸杞'],
      ],
    },
    {
      asks: '老婆说，带个让我不紧张的',
      things: [
        ['猫的照片', 'icon:cat-face', '猫胖了，她看了准笑', { icon: 'cat-face', at: 'chest', size: 100, z: 95 }],
        ['我的照片', 'photo', '她说，看了更疼', { icon: 'draw:photo', at: 'chest', size: 110, z: 95 }],
      ],
    },
    {
      asks: '老婆说，电梯前排了三十个人',
      things: [
        ['爬楼梯', 'stairs', '一二，吸气，怎么像是我生'],
        ['等电梯', 'liftDoor', '它停五楼，跟外卖聊上了'],
      ],
    },
    {
      asks: '老婆说，快教我，吸和呼怎么来着',
      things: [
        ['吸', 'icon:nose', '光吸不呼，我飘起来了'],
        ['呼', 'icon:wind-face', '光呼不吸，我瘪了'],
        ['深呼吸', 'icon:relieved-face', '吸，呼，护士夸我学得好'],
      ],
      opening: 'merge',
    },
  ],
  roadside: [
    picture('door', { stands: [-335, -80], size: 110 }),
    picture('bench', { stands: [330, -226], scale: 0.6 }),
    picture('plant', { stands: [-335, -400], scale: 0.8 }),
    picture('door', { stands: [335, -620], size: 110 }),
    picture('waterDispenser', { stands: [-335, -711], scale: 0.6 }),
  ],
  map2: {
    ward: picture(backdrop('hospital')),
    hu: figure(
      person('nurse', {
        slots: { wa: { icon: 'baby', at: 'handRight', size: 90 } },
        acts: {
          at_won: { motion: 'give', mood: 'joy' },
          at_won_2: { motion: 'still', mood: 'shocked' },
          at_lost: { motion: 'no', mood: 'worried' },
        },
      }),
      { at: [-250, -490], scale: 0.88 },
    ),
    ma: figure(
      person('mother', {
        wears: 'pyjamas',
        color: 'pink',
        acts: {
          at_won_2: { motion: 'still', mood: 'bored' },
          at_won_3: { motion: 'point', mood: 'happy' },
          at_lost_2: { motion: 'point', mood: 'bored' },
        },
      }),
      { at: [235, -520], scale: 0.92 },
    ),
  },
});
