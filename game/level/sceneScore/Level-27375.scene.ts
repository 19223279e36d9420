// The bridesmaid stands in the middle of a wedding photo of four. When all is right there is nobody left to press the button. Somebody has.

import { animal, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

const hidden = true;
const stands = (x: number) => ({ at: [x, -540], scale: 0.94 }) as const;

const groom = person('groom', {
  slots: {
    face: { face: 'dizzy' },
    face2: { face: 'joy', hidden },
    apron: { icon: 'draw:chefHat', at: 'head', size: 140, dy: 30, z: 99 },
    list: { icon: 'receipt', at: 'handRight', size: 120, dx: -75, dy: -70, z: 99 },
  },
  acts: { at_win2: { motion: 'lookAround', mood: 'shocked' } },
});
const maid = person('woman', {
  wears: 'evening',
  color: 'pink',
  hair: 'bun',
  slots: {
    face: { face: 'smug' },
    face2: { face: 'happy', hidden },
    veil: { look: 'longVeil' },
    flowers: { icon: 'bouquet', at: 'handRight', size: 115 },
  },
});
const bride = person('bride', {
  slots: {
    face: { face: 'angry' },
    face2: { face: 'love', hidden },
    veil2: { look: 'longVeil', hidden },
    flowers2: { icon: 'bouquet', at: 'handRight', size: 115, hidden },
    mop: { icon: 'broom', at: 'handLeft', size: 170 },
  },
  acts: { at_win2: { motion: 'lookAround', mood: 'shocked' } },
});
const best = person('clerk', {
  slots: {
    face: { face: 'hungry' },
    face2: { face: 'happy', hidden },
    plate: { icon: 'draw:roastChicken', at: 'handLeft', size: 130 },
    trainers: { icon: 'running-shoe', at: 'feet', size: 100 },
  },
});
const dog = animal('dog', {
  mood: 'smug',
  slots: { camera: { icon: 'camera', at: 'handRight', size: 130 } },
  acts: { animation: { motion: 'happy', mood: 'smug' } },
});

export default groupPhotoScene({
  id: 27375,
  name: '伴娘站到中间了',
  title: '拍好四个人的结婚照',
  teller: 'woman',
  photo: '新婚快乐，汪',
  view: { at: [0, -120], width: 740 },
  voices: { xl: 'man', bn: 'girl', xn: 'woman', bl: 'man' },
  bubbles: { gou_talk: { at: [60, -330], tail: 'right', voice: 'monster' } },
  vain: { bn: ['bn_talk', '我就站一下，沾沾喜气'], bl: ['bl_talk', '我负责吃，不负责好看'] },
  lines: {
    start: ['xn_talk', '就请了你俩，咋还站中间了'],
    not_1: ['xl_talk', '怀里还揣着账单，牵不了'],
    win: ['xn_talk', '拍得真好，四个人都在笑'],
    win2: ['xl_talk', '等等，咱四个都在，谁按的快门'],
    win3: ['gou_talk', '汪，看镜头'],
  },
  people: {
    xl: figure(groom, stands(-280)),
    bn: figure(maid, stands(-95)),
    xn: figure(bride, stands(92)),
    bl: figure(best, stands(278)),
  },
  faults: {
    xn_move: {
      on: ['xn', 'body'],
      moves: true,
      onto: 'xl',
      after: 'list',
      tips: '点击新郎的账单，拖动新娘给新郎',
      says: '让一让，结婚的站这边',
    },
    list: {
      on: ['xl', 'handRight', -75, 70],
      hides: 'list',
      tips: '点击新郎怀里的账单',
      says: '八十桌，我手不抖，是风大',
    },
    hat: {
      on: ['xl', 'hat', 0, 30],
      swipe: 'up',
      hides: 'apron',
      tips: '上滑新郎的厨师帽',
      says: '菜是我炒的，省八千',
    },
    xl_face: {
      on: ['xl', 'face'],
      hides: 'face',
      shows: 'face2',
      tips: '点击新郎的脸',
      says: '不晕了，刚才敬酒敬反了',
    },
    veil: {
      on: ['bn', 'hat'],
      inHand: 'handkerchief',
      onto: 'xn',
      hides: 'veil',
      gives: { xn: 'veil2' },
      tips: '拖动伴娘的头纱给新娘',
      says: '我就帮你试试透不透气',
    },
    flowers: {
      on: ['bn', 'handRight'],
      inHand: 'icon:bouquet',
      onto: 'xn',
      hides: 'flowers',
      gives: { xn: 'flowers2' },
      tips: '拖动伴娘的捧花给新娘',
      says: '还没扔呢，我先接着了',
    },
    bn_face: {
      on: ['bn', 'face'],
      swipe: 'right',
      hides: 'face',
      shows: 'face2',
      tips: '右滑伴娘得意的脸',
      says: '今天的主角不是我，行吧',
    },
    mop: {
      on: ['xn', 'handLeft'],
      swipe: 'left',
      hides: 'mop',
      tips: '左滑新娘手里的扫把',
      says: '客人来之前，再扫一下',
    },
    xn_face: {
      on: ['xn', 'face'],
      hold: 1,
      hides: 'face',
      shows: 'face2',
      tips: '长按新娘生气的脸',
      says: '不气了，结婚呢',
    },
    plate: {
      on: ['bl', 'handLeft'],
      swipe: 'down',
      hides: 'plate',
      tips: '下滑伴郎手里的烧鸡',
      says: '尝尝咸淡，尝了半只',
    },
    trainers: { on: ['bl', 'feet'], hides: 'trainers', tips: '点击伴郎的球鞋', says: '迎亲要跑，我专业的' },
    bl_face: { on: ['bl', 'face'], hides: 'face', shows: 'face2', tips: '点击伴郎的馋脸', says: '笑完能开席了不' },
  },
  game: { hall: picture(backdrop('weddingRoom')) },
  print: { gou: figure(dog, { at: [0, -470], scale: 0.62 }) },
});
