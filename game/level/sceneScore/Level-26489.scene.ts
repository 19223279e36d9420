// Three small brothers under one coat want to pass for a grown-up. Grown-ups pay, children don't.

import { drawCharacter, drawing, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

const hidden = true;
const boy = (color: 'red' | 'yellow' | 'blue') =>
  person('boy', { color, mood: 'happy', acts: { qi: { motion: 'stomp', mood: 'angry' } } });

const head = drawing(() => drawCharacter(person('boy', { mood: 'smug' }), { hide: ['body', 'clothes', 'shoes'] }));

const tower = person('man', {
  wears: 'trenchCoat',
  color: 'brown',
  hair: 'spiky',
  hairColor: 'brown',
  shoes: 'boots',
  shoeColor: 'yellow',
  mood: 'happy',
  slots: {
    datou: { hair: 'slick', color: 'brown', hidden },
    naizui: { look: 'pacifier' },
    huzi: { look: 'moustache', color: 'black', hidden },
    tang: { icon: 'lollipop', at: 'handRight', size: 100 },
    gongwenbao: { icon: 'briefcase', at: 'handRight', size: 110, hidden },
    naiping: { icon: 'baby-bottle', at: 'handLeft', size: 95 },
    jiegeyanjing: { icon: 'eyes', at: 'feet', size: 84, dy: -120, z: 63 },
    pixie: { shoes: 'loafers', color: 'black', hidden },
  },
  acts: { animation: { motion: 'idle' }, jing: { motion: 'scared', mood: 'shocked' } },
});

export default groupPhotoScene({
  id: 26489,
  name: '三兄弟合体',
  title: '装成大人拍证件照',
  teller: 'woman',
  photo: '成人票，八十元',
  gathers: true,
  view: { at: [0, -150], width: 740 },
  voices: { p1: 'boy', p2: 'boy', p3: 'boy', ht: 'boy' },
  vain: { pai: ['', '别挡着牌子，后面还有字'], p1: ['', '一个一个来'], ht: ['ht_talk', '我站不稳，谁来按住我别晃'] },
  lines: {
    '10001': ['p2_talk', '大人才能坐过山车，合体'],
    win: ['', '成人票八十，一米二以下免费'],
    win2: ['p2_talk', '散了散了，合体亏了八十'],
  },
  people: {
    ht: figure(tower, { at: [0, -545], scale: 1.28, hidden }),
    p1: figure(boy('red'), { at: [-235, -560], scale: 1.15 }),
    p2: figure(boy('yellow'), { at: [0, -560], scale: 1.15 }),
    p3: figure(boy('blue'), { at: [235, -560], scale: 1.15 }),
  },
  faults: {
    p3_head: {
      on: ['ht', 'neck'],
      place: { at: [-25, -240], size: [170, 260] },
      hold: 1,
      tips: '长按歪歪扭扭的身子',
      says: '都别动，老三有点恐高',
    },
    p3_hair: {
      on: ['ht', 'hat'],
      swipe: 'left',
      hides: 'hair',
      shows: 'datou',
      tips: '左滑最上面的头发',
      says: '梳个背头，立马老十岁',
    },
    p3_mouth: {
      on: ['ht', 'face', 0, -26],
      place: { size: [140, 80] },
      hides: 'naizui',
      tips: '点击嘴里的奶嘴',
      says: '这是老三的，我就帮他含着',
    },
    p3_beard: {
      on: ['ht', 'feet', -150, 0],
      thing: 'moustache',
      place: { size: 150, reach: [150, 90] },
      onto: 'ht',
      gives: { ht: 'huzi' },
      tips: '拖动地上的胡子给高个子',
      says: '我爸的，他还没睡醒',
    },
    p2_face: {
      on: ['ht', 'belly', 0, 18],
      thing: head,
      place: { size: 124 },
      tips: '点击肚子上的脸',
      says: '别探头，你现在是肚子',
    },
    p2_hand: {
      on: ['ht', 'chest', 52, 0],
      thing: 'icon:raised-hand',
      place: { size: 84, angle: -20 },
      swipe: 'down',
      tips: '下滑多出来的手',
      says: '大人只有两只手，记住了',
    },
    p2_foot: {
      on: ['ht', 'knees', -78, 40],
      thing: 'icon:hiking-boot',
      place: { size: 96 },
      hold: 1,
      tips: '长按伸出来的脚',
      says: '收一收，踢到大哥了',
    },
    p3_hand: {
      on: ['ht', 'handRight'],
      place: { at: [145, -225], size: [150, 180] },
      swipe: 'right',
      hides: 'tang',
      shows: 'gongwenbao',
      tips: '右滑手里的棒棒糖',
      says: '换成公文包，糖在包里',
    },
    p1_hand: {
      on: ['ht', 'handLeft'],
      swipe: 'up',
      hides: 'naiping',
      tips: '上滑手里的奶瓶',
      says: '大人喝茶，虽然茶是苦的',
    },
    p1_eyes: {
      on: ['ht', 'knees', 0, 0],
      swipe: 'up',
      hides: 'jiegeyanjing',
      tips: '上滑衣服底下的眼睛',
      says: '大哥在下面，啥也看不见',
    },
    p1_shoe: {
      on: ['ht', 'feet', 0, -10],
      hides: 'shoes',
      shows: 'pixie',
      tips: '点击黄色的雨靴',
      says: '皮鞋大了六码，能当船',
    },
    p1_bear: {
      on: ['ht', 'feet', 150, 0],
      thing: 'icon:teddy-bear',
      place: { size: 130 },
      swipe: 'right',
      tips: '右滑地上的玩具熊',
      says: '熊先回家，它不到年龄',
    },
  },
  game: {
    park: picture(backdrop('zoo')),
    pai: group(
      {
        mu: picture('sign', { at: [0, 0], size: 210 }),
        zi: words('成人票80元', { letters: 30 }, { at: [0, 34] }),
      },
      { at: [-255, 130] },
    ),
  },
});
