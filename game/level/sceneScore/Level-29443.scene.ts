// Two couples pose, and one bride wears what belongs to the other's groom. When
// all goes together the photographer finds that he has left the cap on the lens.

import { dot, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

const hidden = true;
/** The lamp and the camera stand on it, behind the couples. */
const stand = drawing(
  () => rect(0, 0, 12, 600, '#4a4358', 5),
  () => ({ x: 0, y: 0, width: 12, height: 600 }),
);
/** The answer hangs there from the beginning: a red cap on the lens. */
const cap = (x: number, y: number, size: number) => dot(x, y, size, '#b8202f') + dot(x, y, size * 0.76, '#e8364f');
const camera = drawProp('icon:camera');
const capped = drawing(() => {
  const { x, y, width, height } = camera.box();
  return camera.svg() + cap(x + width * 0.5, y + height * 0.58, width * 0.25);
}, camera.box);
const stands = (x: number) => ({ at: [x, -540], scale: 0.88 }) as const;

const LOAFER = { shoes: 'loafers', color: 'black' } as const;
const HEEL = { shoes: 'heels', color: 'pink' } as const;
const groom1 = person('groom', {
  color: 'navy',
  shoes: 'none',
  slots: {
    nan1_zuoxie: { ...LOAFER, foot: 'L' },
    nan1_youxie2: { ...HEEL, foot: 'R' },
    nan1_youxie: { ...LOAFER, foot: 'R', hidden },
  },
});
const bride1 = person('woman', {
  hair: 'bun',
  wears: 'nothing',
  shoes: 'heels',
  shoeColor: 'white',
  mood: 'happy',
  slots: {
    nv1_bai: { wear: 'suit', color: 'white' },
    nv1_fen: { wear: 'wedding', color: 'pink', hidden },
    wreath: { look: 'veilHat' },
    nv1_siwa: { look: 'belt', color: 'pink', hidden },
  },
  acts: {
    animation: { motion: 'wave', mood: 'happy' },
    nv1_fangshou: { motion: 'idle', mood: 'happy' },
    at_win2: { motion: 'still', mood: 'shocked' },
  },
});
const groom2 = person('man', {
  hair: 'slick',
  wears: 'nothing',
  shoes: 'loafers',
  shoeColor: 'brown',
  slots: {
    face: { face: 'love', gaze: 'left' },
    nan2_zheng1: { face: 'happy', hidden },
    nan2_a: { wear: 'wedding', color: 'pink' },
    nan2_c: { wear: 'suit', color: 'white', hidden },
    nan2_yaodai: { look: 'belt', color: 'pink' },
    zheng: { icon: 'draw:certificate', drawn: { wedding: 1 }, at: 'handLeft', size: 90, hidden },
  },
});
const bride2 = person('bride', {
  shoes: 'none',
  slots: {
    nv2_zuoxie: { ...HEEL, foot: 'L' },
    nv2_youxie1: { ...LOAFER, foot: 'R' },
    nv2_youxie2: { ...HEEL, foot: 'R', hidden },
  },
  acts: { animation: { motion: 'hug', mood: 'love' }, nv2_fangshou: { motion: 'idle', mood: 'happy' } },
});

export default groupPhotoScene({
  id: 29443,
  name: '新郎新娘配错了',
  title: '帮新人换回自己的东西',
  set: { swipeReach: 30 },
  photo: '天生两对',
  TimerNum: 180,
  teller: 'man',
  view: { at: [0, -138], width: 740 },
  voices: { nan1: 'man', nv1: 'woman', nan2: 'man', nv2: 'woman' },
  lines: {
    start: ['', '新人站好，咦，今天怎么这么黑', 2.5],
    wish_1: ['nan2_talk', '我腿咋凉飕飕的'],
    wish_2: ['nv1_talk', '门口咋停了三辆出租车'],
    wish_3: ['nv2_talk', '我俩一走路，一个高一个低'],
    wish_7: ['nv1_talk', '腰上松松的，差根啥'],
    wish_8: ['', '脸都看不清，谁是谁呀'],
    win: ['', '坏了，镜头盖没摘，拍的全是黑的'],
    win2: ['nan2_talk', '重拍呀？那裙子还我'],
  },
  vain: {
    nan1: {
      book: ['nan1_talk', '我的证在家供着呢'],
      cloth: ['nan1_talk', '我有西装，冷腿的不是我'],
    },
    nv1: { book: ['nv1_talk', '裙子里掉的，谁刚才穿裙子'] },
    before_1: {
      nv1: { else: ['nv1_talk', '我没站错，衣服站错了'] },
      nan2: { else: ['nan2_talk', '我没站错，是裙子跟错人了'] },
    },
    before_3: {
      nan1: { else: ['nan1_talk', '人没站错，是脚不对劲'] },
      nv2: { else: ['nv2_talk', '我挽着他挺好，就是脚大了一号'] },
    },
    nv2: {
      book: ['nv2_talk', '他的东西，我不管证，管钱'],
      cloth: ['nv2_talk', '我有裙子，冷腿的在旁边'],
      belt: ['nv2_talk', '粉的不是我的，我穿白的'],
    },
    camera2: ['nv2_talk', '开机了，咋还是黑的'],
  },
  people: {
    nan1: figure(groom1, stands(-258)),
    nv1: figure(bride1, stands(-90)),
    nan2: figure(groom2, stands(84)),
    nv2: figure(bride2, stands(245)),
  },
  faults: {
    cloth: {
      on: ['nv1', 'dress'],
      onto: 'nan2',
      hides: 'nv1_bai',
      shows: 'nv1_fen',
      takes: { nan2: 'nan2_a' },
      gives: { nan2: 'nan2_c' },
      clears: 'nanCloth',
      opens: 'book',
      tips: '拖动新娘的白西装给穿裙子的新郎',
      says: '这裙子他穿，比我还合身',
    },
    nanCloth: {
      on: ['nan2', 'dress'],
      like: 'cloth',
      onto: 'nv1',
      hides: 'nan2_a',
      shows: 'nan2_c',
      takes: { nv1: 'nv1_bai' },
      gives: { nv1: 'nv1_fen' },
      clears: 'cloth',
      opens: 'book',
    },
    hand1: {
      on: ['nv1', 'handRight'],
      swipe: 'down',
      acts: 'nv1_fangshou',
      tips: '下滑新娘举着的手',
      says: '我在打车，忘了是拍照',
    },
    shoe: {
      on: ['nan1', 'feet'],
      onto: 'nv2',
      hides: 'nan1_youxie2',
      shows: 'nan1_youxie',
      takes: { nv2: 'nv2_youxie1' },
      gives: { nv2: 'nv2_youxie2' },
      clears: 'nvShoe',
      tips: '拖动左边新郎的高跟鞋给右边的新娘',
      says: '脚舒服了，人矮了',
    },
    nvShoe: {
      on: ['nv2', 'feet'],
      like: 'shoe',
      onto: 'nan1',
      hides: 'nv2_youxie1',
      shows: 'nv2_youxie2',
      takes: { nan1: 'nan1_youxie2' },
      gives: { nan1: 'nan1_youxie' },
      clears: 'shoe',
    },
    hand2: {
      on: ['nv2', 'chest', -65],
      place: { size: [220, 90] }, // from his chest to her shoulder
      swipe: 'down',
      acts: 'nv2_fangshou',
      tips: '下滑右边新娘抱着的手',
      says: '放下了，我冷，不是害羞',
    },
    book: {
      on: ['nv1', 'feet', 90, 0],
      thing: drawProp('certificate', { wedding: 1 }),
      place: { at: [-5, -590], size: 90, hidden },
      onto: 'nan2',
      gives: { nan2: 'zheng' },
      tips: '换好衣服，|拖动结婚证给右边的新郎',
      says: ['nan2_talk', '证在裙子口袋里，差点退了'],
    },
    head: {
      on: ['nan2', 'face'],
      swipe: 'right',
      hides: 'face',
      shows: 'nan2_zheng1',
      tips: '右滑右边新郎的脸',
      says: '没看别人，找镜头呢',
    },
    belt: {
      on: ['nan2', 'belly'],
      onto: 'nv1',
      hides: 'nan2_yaodai',
      gives: { nv1: 'nv1_siwa' },
      tips: '拖动右边新郎的粉腰带给左边的新娘',
      says: ['nv1_talk', '这是我的，难怪我腰上松松的'],
    },
    fillLight: {
      on: ['nan1', 'hat'],
      thing: 'icon:light-bulb',
      place: { at: [-270, 185], size: 110, tint: '#5d5a70' },
      hold: 1,
      opens: 'light',
      tips: '长按左边的灯',
      says: '灯一开，皱纹都没了',
    },
    camera: {
      on: ['nv2', 'hat'],
      thing: capped,
      place: { at: [290, 190], size: 120 },
      double: true,
      opens: 'camera2',
      tips: '双击相机',
      says: ['nv2_talk', '师傅，相机还没开机呢'],
    },
  },
  print: {
    before_win2: picture(
      drawing(
        () => rect(0, 0, 690, 960, '#1d1a26'),
        () => ({ x: 0, y: 0, width: 690, height: 960 }),
      ),
    ),
  },
  game: {
    hall: picture(backdrop('wedding')),
    lightStand: picture(stand, { at: [-270, -160] }),
    cameraStand: picture(stand, { at: [290, -144] }),
    light: group(
      {
        guang: picture('glow', { at: [-270, 195], size: 160 }),
        deng: picture('icon:light-bulb', { at: [-270, 185], size: 110 }),
      },
      { hidden },
    ),
    camera2: picture(
      'icon:camera-with-flash',
      { at: [290, 190], size: 120, hidden },
      {
        before_win2: picture(
          drawing(() => cap(0, 0, 30)),
          { at: [0, -9] },
        ),
      },
    ),
  },
});
