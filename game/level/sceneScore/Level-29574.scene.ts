// Two couples are cold, and one red scarf goes round all four of them. It doesn't end: grandmother is still knitting it.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

const hidden = true;
const stands = (x: number) => ({ at: [x, -540], scale: 0.94 }) as const;
const flakes = (x: number, y: number) =>
  picture(drawProp('snow', { color: '#ffffff' }), { at: [x, y], size: 260, opacity: 190 });
const scarf = { look: 'scarf', color: 'red' } as const;

const boy1 = person('man', {
  wears: 'hoodie',
  color: 'teal',
  slots: {
    face: { face: 'cold' },
    face2: { face: 'happy', hidden },
    scarf1: scarf,
    pot: { icon: 'draw:pot', at: 'head', size: 150, dy: 30, z: 99 },
    cat: { icon: 'cat', at: 'chest', size: 120, dy: 60, z: 98 },
  },
});
const girl1 = person('woman', {
  wears: 'cardigan',
  color: 'pink',
  hair: 'ponytail',
  slots: {
    face: { face: 'angry' },
    face2: { face: 'joy', hidden },
    scarf2: scarf,
    potato: { icon: 'roasted-sweet-potato', at: 'handLeft', size: 95 },
    socks: { icon: 'socks', at: 'handRight', size: 100, dx: -45 },
    gloves: { icon: 'gloves', at: 'handRight', size: 90, hidden },
  },
});
const boy2 = person('man', {
  wears: 'casual',
  color: 'orange',
  hair: 'curly',
  slots: {
    face: { face: 'sleepy' },
    face2: { face: 'happy', hidden },
    scarf3: scarf,
    quilt: { icon: 'draw:quilt', at: 'chest', size: 210, dy: 70, z: 97 },
  },
});
const girl2 = person('woman', {
  wears: 'trenchCoat',
  color: 'yellow',
  hair: 'bob',
  slots: {
    face: { face: 'cry' },
    face2: { face: 'happy', hidden },
    scarf4: scarf,
    snow: { icon: 'snowflake', at: 'head', size: 100, dy: 20, z: 99 },
    kettle: { icon: 'hot-beverage', at: 'handLeft', size: 100 },
  },
});
const grandmother = person('oldWoman', {
  mood: 'happy',
  slots: { yarn: { icon: 'yarn', at: 'handRight', size: 110 } },
  acts: { animation: { motion: 'walk', mood: 'happy' } },
});

export default groupPhotoScene({
  id: 29574,
  name: '这围巾是谁的',
  title: '拍好两对情侣的雪景照',
  teller: 'woman',
  photo: '下雪天，四个人一条心',
  view: { at: [0, -120], width: 740 },
  voices: { a: 'man', b: 'woman', c: 'man', d: 'woman', nai: 'oldWoman' },
  vain: {
    cat: { a: ['a_talk', '别拽它，多摸一会儿就走'] },
    c_face: { c: ['c_talk', '呼，把我脸捂热了再叫我'] },
    a: ['a_talk', '手别伸进来，漏风'],
    b: ['b_talk', '冻死了，快点拍'],
  },
  lines: {
    start: ['b_talk', '下雪了，拍张好看的，别抖'],
    win: ['d_talk', '拍好了，这围巾到底谁的'],
    win2: ['c_talk', '咋越拉越长，还没到头'],
    win3: ['nai_talk', '都别动，奶奶还没织完呢'],
  },
  people: {
    a: figure(boy1, stands(-280)),
    b: figure(girl1, stands(-95)),
    c: figure(boy2, stands(92)),
    d: figure(girl2, stands(278)),
    nai: figure(grandmother, { at: [560, -600], scale: 0.86, hidden }),
  },
  faults: {
    pot: { on: ['a', 'hat'], swipe: 'up', hides: 'pot', tips: '上滑左边男生头上的锅', says: '当帽子挺好，就是有回音' },
    a_face: { on: ['a', 'face'], hides: 'face', shows: 'face2', tips: '点击左边男生冻僵的脸', says: '化开了，会笑了' },
    cat: { on: ['a', 'belly'], hold: 1, hides: 'cat', tips: '长按左边男生怀里的猫', says: '它不是猫，是暖宝宝' },
    potato: {
      on: ['b', 'handLeft'],
      swipe: 'down',
      hides: 'potato',
      tips: '下滑粉衣女生的烤红薯',
      says: '刚买的，拍完再啃',
    },
    socks: {
      on: ['b', 'handRight', -45],
      hides: 'socks',
      shows: 'gloves',
      tips: '点击粉衣女生手上的袜子',
      says: '手套换上，袜子给脚送回去',
    },
    b_face: {
      on: ['b', 'face'],
      hides: 'face',
      shows: 'face2',
      tips: '点击粉衣女生生气的脸',
      says: '笑一个，回家再算账',
    },
    quilt: {
      on: ['c', 'belly'],
      swipe: 'down',
      hides: 'quilt',
      tips: '下滑橙衣男生的被子',
      says: '我说床上咋少了一条',
    },
    c_face: {
      on: ['c', 'face'],
      hold: 1,
      hides: 'face',
      shows: 'face2',
      tips: '长按橙衣男生打瞌睡的脸',
      says: '醒了醒了，春天到了吗',
    },
    snow: { on: ['d', 'hat'], swipe: 'left', hides: 'snow', tips: '左滑黄衣女生头上的雪', says: '雪归地上，我归暖气' },
    kettle: { on: ['d', 'handLeft'], hides: 'kettle', tips: '点击黄衣女生手里的热水', says: '喝完了，眼镜全是雾' },
    d_face: {
      on: ['d', 'face'],
      swipe: 'right',
      hides: 'face',
      shows: 'face2',
      tips: '右滑黄衣女生的眼泪',
      says: '没哭，眼泪是冻出来的',
    },
    snowman: {
      on: ['c', 'feet'],
      thing: 'snowmanHead',
      place: { size: 110 },
      swipe: 'left',
      tips: '左滑地上的雪人头',
      says: '它想抢镜，先靠边站',
    },
  },
  game: {
    hills: picture(backdrop('meadow', 'night')),
    snowfield: picture('snowField', { at: [0, -330], size: [900, 1000] }),
    flakes: flakes(-230, 300),
    flakes2: flakes(40, 210),
    flakes3: flakes(270, 60),
  },
});
