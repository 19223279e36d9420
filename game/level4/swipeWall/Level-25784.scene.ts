// Grandmother is sixty and wants a second 胎. The whole family spends its money on cradles and nappies. She means a tyre.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { touched, trayScene } from '../../level3/partInfo/partInfo.scene.ts';

const hidden = true;
const [BACK, FRONT] = [-300, -575];
const held = (icon: string, at: 'handLeft' | 'handRight' = 'handRight', size = 110) =>
  ({ icon, at, size, hidden }) as const;
const WINDOW = { at: [-255, 170], size: [150, 170] } as const;
const DOOR = { stands: [190, -165], size: 140 } as const;

const grandmother = person('oldWoman', {
  color: 'red',
  slots: { after_win: { icon: 'draw:wheel', at: 'handLeft', size: 200, hidden } },
  acts: {
    at_start: { motion: 'talk', mood: 'joy' },
    at_not_10: { motion: 'no', mood: 'happy' },
    at_10: { motion: 'clap', mood: 'joy' },
    at_win: { motion: 'still', mood: 'joy' },
    at_win2: { motion: 'still', mood: 'happy' },
    at_win3: { motion: 'nod', mood: 'smug' },
    at_lose: { motion: 'still', mood: 'shocked' },
  },
});
const father = person('father', {
  slots: { after_1: held('draw:milkCarton'), after_1_2: held('baby-bottle', 'handLeft') },
  acts: {
    at_1: { motion: 'still', mood: 'shocked' },
    at_1_2: { motion: 'thumbsUp', mood: 'happy' },
    at_win2: { motion: 'still', mood: 'shocked' },
  },
});
const mother = person('mother', {
  slots: { after_2: held('draw:wool'), after_2_2: held('musical-notes', 'handLeft', 90) },
  acts: {
    at_2: { motion: 'nod', mood: 'happy' },
    at_2_2: { motion: 'dance', mood: 'happy' },
    at_win2: { motion: 'point', mood: 'shocked' },
  },
});
const grandfather = person('oldMan', {
  slots: { after_3: held('draw:towel'), after_3_2: held('graduation-cap', 'handLeft') },
  acts: {
    at_3: { motion: 'think', mood: 'worried' },
    at_3_2: { motion: 'thumbsUp', mood: 'smug' },
    at_win2: { motion: 'still', mood: 'shocked' },
  },
});
const boy = person('boy', {
  slots: { after_4: held('teddy-bear'), after_4_2: { look: 'pacifier', hidden } },
  acts: {
    at_4: { motion: 'crossArms', mood: 'bored' },
    at_4_2: { motion: 'jump', mood: 'joy' },
    at_win2: { motion: 'laugh', mood: 'joy' },
  },
});
const uncle = person('clerk', { wears: 'hoodie', color: 'green', acts: { at_8: { motion: 'cry', mood: 'cry' } } });

export default trayScene({
  id: 25784,
  name: '婆婆六十生二胎',
  title: '把钱发完，迎接二胎',
  levelType: '搞笑',
  view: { at: [0, -190], width: 750 },
  bubbles: {
    po_talk: { at: [0, 20], voice: 'oldWoman', mood: 'happy' },
    ba_talk: { at: [-255, 0], voice: 'man' },
    ma_talk: { at: [-130, 10], voice: 'woman' },
  },
  lines: {
    start: ['po_talk', '我六十了，还想要个二胎'],
    start2: ['ba_talk', '妈您真行，全家都准备起来'],
    not_10: ['po_talk', '不急，家里先备齐了我再去'],
    lose: ['po_talk', '二胎抱回来了，咋啥都没备'],
    lose2: ['po_talk', '算了，先靠墙放着'],
    win: ['po_talk', '看，二胎，又黑又圆'],
    win2: ['ma_talk', '妈，这是个轮胎呀'],
    win3: ['po_talk', '对呀，三轮车的头胎爆了'],
  },
  vain: {
    che: ['po_talk', '别塞车上，它就缺个胎'],
  },
  tray: { what: 'icon:yen-banknote', count: 14, size: 96, heap: [40, -600] },
  steps: [
    {
      id: 1,
      tips: '拖动钱给爸爸（两次）',
      area: [120, 190, { at: [-255, -130] }],
      says: ['四十岁了，我要当哥哥了', '奶粉买了十桶，我先替他尝尝'],
    },
    {
      id: 2,
      tips: '拖动钱给妈妈（两次）',
      area: [120, 190, { at: [-130, -130] }],
      says: ['给小叔子织毛衣，巴掌大就够', '再报个胎教班，天天听二胡'],
      voice: 'woman',
    },
    {
      id: 3,
      tips: '拖动钱给爷爷（两次）',
      area: [130, 190, { at: [260, -140] }],
      says: ['七十了，重新学换尿布', '毕业了，就是前后老穿反'],
      voice: 'oldMan',
    },
    {
      id: 4,
      tips: '拖动钱给小男孩（两次）',
      area: [120, 170, { at: [-285, -410] }],
      says: ['他一出生，我就得喊叔叔', '给叔叔买个奶嘴，我先试试'],
      voice: 'boy',
    },
    {
      id: 5,
      tips: '拖动钱给小狗',
      area: [110, 150, { at: [-165, -470] }],
      says: '汪，哄睡归我，我先躺下了',
      voice: 'boy',
    },
    {
      id: 6,
      tips: '拖动钱给小猫',
      area: [110, 150, { at: [295, -450] }],
      says: '喵，小床归我，他睡纸箱',
      voice: 'girl',
    },
    {
      id: 7,
      tips: '拖动钱到存钱罐',
      area: [110, 110, { at: [-50, 130] }],
      says: '叔叔上大学的钱，先喂我',
      voice: 'girl',
    },
    {
      id: 8,
      tips: '左滑木门，拖动钱给小叔',
      area: [120, 190, { at: [190, 0] }],
      says: '我不是老小了，心里空落落的',
    },
    {
      id: 9,
      tips: '双击窗户，拖动钱给邻居大妈',
      area: [140, 150, { at: WINDOW.at }],
      says: '六十生二胎，我得带全楼来看',
      voice: 'oldWoman',
    },
    {
      id: 10,
      tips: '发完别的钱，最后一张给奶奶',
      area: [140, 190, { at: [0, -110] }],
      says: '钱够了，我去把二胎抱回来',
      voice: 'oldWoman',
    },
  ],
  game: {
    room: picture(backdrop('room')),
    shelf7: picture('wallShelf', { at: [-50, 60], size: 180 }),
    piggy: picture('piggyBank', { stands: [-50, 72], size: 100 }),
    room9: group(
      {
        neighbour: figure(
          person('oldWoman', { hair: 'curly', hairColor: 'black', color: 'teal', pose: 'desk', mood: 'shocked' }),
          {
            at: [-255, 80],
            scale: 0.42,
          },
        ),
        frame: picture('windowFrame', WINDOW),
      },
      { hidden },
    ),
    window1: picture('window', WINDOW),
    door1: picture('door', DOOR),
    door2: group(
      { open: picture(drawProp('door', { open: 1 }), DOOR), uncle: figure(uncle, { at: [205, -165], scale: 0.42 }) },
      { hidden },
    ),
    father: figure(father, { at: [-255, BACK - 20], scale: 0.62 }),
    mother: figure(mother, { at: [-130, BACK - 20], scale: 0.62 }),
    che: picture('icon:auto-rickshaw', { stands: [130, BACK + 10], size: 150 }),
    lou: picture('icon:dashing-away', { at: [80, BACK + 25], size: 54 }),
    mainSk: figure(grandmother, { at: [0, BACK - 20], scale: 0.72 }),
    grandfather: figure(grandfather, { at: [260, BACK - 40], scale: 0.68 }),
    boy: figure(boy, { at: [-285, FRONT + 40], scale: 0.72 }),
    dog: figure(animal('dog', { acts: { at_5: { motion: 'sleep', mood: 'asleep' } } }), {
      at: [-165, FRONT + 20],
      scale: 0.5,
    }),
    cat: figure(animal('cat', { acts: { at_6: { motion: 'happy', mood: 'smug' } } }), {
      at: [295, FRONT + 40],
      scale: 0.5,
    }),
  },
  boxes: {
    doorBox: touched([120, 190], { at: [190, 0] }),
    windowBox: touched('window', WINDOW),
  },
});
