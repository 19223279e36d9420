// Four pilgrims have mixed up all that tells them apart, and even their places. In the end only the horse
// looks into the camera, and it is a dragon. It has had horns all the time.

import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture, shadowless } from '../../../workshop/kit/index.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

const hidden = true;
const brownHorse = drawProp('icon:horse');
const whiteHorse = drawing(
  () =>
    brownHorse
      .svg()
      .replace('#1c1c1c', '#c3bdd6') // the mane, but not the eye
      .replace('#a56953', '#ffffff')
      .replace('#6d4534', '#dcdce8'),
  brownHorse.box,
);
const horse = (place: { readonly at: readonly [number, number]; readonly scale?: number }) =>
  picture(
    whiteHorse,
    { size: 230, ...place },
    {
      jiao1: picture(drawProp('antler'), { at: [-66, 112], size: 58 }),
      jiao2: picture(drawProp('antler'), { at: [-92, 110], size: 50, scale: [-1, 1] }),
    },
  );
const HOOP = { icon: 'draw:hulaHoop', at: 'head', size: 92, dy: 46, color: 'gold' } as const;
const BEADS = { icon: 'prayer-beads', at: 'chest', size: 96 } as const;
const LOTUS = { icon: 'lotus', at: 'head', size: 100 } as const;
const SKIN = { icon: 'draw:tigerSkirt', at: 'chest', size: 130, dy: 84 } as const;
const STAFF = { icon: 'draw:magicStaff', size: 220, turn: -34 } as const;
/** Just as the photo is taken. */
const acts = { blinks: { motion: 'still', mood: 'asleep' } } as const;
const stands = (x: number, scale: number) => ({ at: [x, -540], scale }) as const;

const monk = person('man', {
  hair: 'none',
  wears: 'robe',
  color: 'yellow',
  slots: {
    jiasha: { wear: 'robe', color: 'red', hidden },
    fozhu: BEADS,
    jingu: HOOP,
    maozi: { ...LOTUS, hidden },
  },
  acts,
});
const pig = animal('pig', {
  mood: 'happy',
  slots: {
    jiasha: { wear: 'robe', color: 'red' },
    hupi: SKIN,
    pa: { icon: 'draw:rake', at: 'handRight', size: 170, turn: -34, hidden },
  },
  acts,
});
const monkey = animal('monkey', {
  mood: 'smug',
  slots: {
    hupi: { ...SKIN, hidden },
    xingli: { icon: 'luggage', at: 'handRight', size: 150 },
    bang: { ...STAFF, at: 'handLeft', turn: 34, hidden },
  },
  acts: { ...acts, animation: { motion: 'stomp', mood: 'angry' }, zhan: { motion: 'idle', mood: 'smug' } },
});
const friar = person('man', {
  hair: 'messy',
  wears: 'robe',
  color: 'navy',
  mood: 'worried',
  slots: {
    huzi: { look: 'beard', color: 'brown' },
    maozi: LOTUS,
    jingu: { ...HOOP, hidden },
    fozhu: { ...BEADS, hidden },
    bang: { ...STAFF, at: 'handLeft', turn: 34 },
    xingli: { icon: 'luggage', at: 'handLeft', size: 150, hidden },
  },
  acts,
});

export default groupPhotoScene({
  id: 29442,
  name: '师父戴了紧箍',
  title: '帮师徒四人拍好合影',
  set: { swipeReach: 30 },
  photo: '西天取经留念',
  TimerNum: 180,
  view: {
    at: [0, -198],
    width: 750,
    of: {
      hill1: picture(backdrop('meadow')),
      horse1: horse({ at: [0, -112], scale: 0.6 }),
      monk1: figure(monk, stands(-258, 0.84)),
      pig1: figure(pig, stands(-112, 1.02)),
      monkey1: figure(monkey, stands(105, 1.05)),
      friar1: figure(friar, stands(255, 0.84)),
    },
  },
  voices: { monk: 'man', pig: 'man', monkey: 'boy', friar: 'oldMan' },
  lines: {
    start: ['', '师徒四人，拍张好看的合影吧', 0.5],
    not_6: ['monkey_talk', '先把行李拿走，我再站好'],
    not_8: ['monk_talk', '先把东西还清楚，再换位置'],
    win: ['monk_talk', '照片呢，为师看看'],
    wish_4: ['friar_talk', '头上顶朵花，我挑担子不好看'],
    wish_7: ['monkey_talk', '地上躺着把耙子，踩着可疼了'],
    win2: ['pig_talk', '师父，就马没闭眼'],
    win3: ['monkey_talk', '何止，它连马都不装了'],
  },
  vain: {
    friar: {
      jiasha: ['friar_talk', '我就是个挑担子的，穿不起'],
      hupi: ['friar_talk', '我怕虎，打虎的是大师兄'],
      else: ['friar_talk', '大师兄说得对，二师兄说得也对'],
    },
    monkey: {
      jingu: ['monkey_talk', '我成佛了，留给沙师弟箍头发'],
      maozi: ['monkey_talk', '这花一看就会念经，不是我'],
      fozhu: ['monkey_talk', '给我就当桃核啃了'],
      jiasha: ['monkey_talk', '袍子太长，翻跟头绊脚'],
      pa: ['monkey_talk', '我用棒子，挠地的不是我'],
    },
    pig: {
      jingu: ['pig_talk', '我耳朵大，套不进'],
      fozhu: ['pig_talk', '这糖葫芦咋咬不动'],
      xingli: ['pig_talk', '挑担子的活，别找我'],
      bang: ['pig_talk', '一万三千五百斤，你当我是谁'],
    },
    monk: {
      hupi: ['monk_talk', '出家人不穿皮草'],
      xingli: ['monk_talk', '为师只带嘴，不带行李'],
      bang: ['monk_talk', '为师用嘴，不用棒子'],
    },
    horse: ['pig_talk', '别拔，它说是自己长的'],
  },
  people: {
    monk: figure(monk, stands(-258, 0.84)),
    pig: figure(pig, stands(-88, 1.02)),
    monkey: figure(monkey, stands(85, 1.05)),
    friar: figure(friar, stands(255, 0.84)),
  },
  faults: {
    jiasha: {
      on: ['pig', 'waist', 0, 30],
      onto: 'monk',
      hides: 'jiasha',
      gives: { monk: 'jiasha' },
      tips: '拖动二师兄身上的袈裟给师父',
      says: '还你，勒得我少吃半碗',
    },
    fozhu: {
      on: ['monk', 'chest'],
      onto: 'friar',
      hides: 'fozhu',
      gives: { friar: 'fozhu' },
      tips: '拖动师父胸前的佛珠给沙师弟',
      says: ['friar_talk', '佛珠真亮，我都想闭眼了'],
    },
    hupi: {
      on: ['pig', 'belly'],
      onto: 'monkey',
      hides: 'hupi',
      gives: { monkey: 'hupi' },
      tips: '拖动二师兄的虎皮给大师兄',
      says: ['monkey_talk', '我说怎么凉飕飕的'],
    },
    jingu: {
      on: ['monk', 'hat'],
      onto: 'friar',
      hides: 'jingu',
      shows: 'maozi',
      takes: { friar: 'maozi' },
      gives: { friar: 'jingu' },
      clears: 'maozi',
      tips: '拖动师父头上的金箍给沙师弟',
      says: '为师念了一路，头疼的是自己',
    },
    maozi: {
      on: ['friar', 'hat'],
      like: 'jingu',
      onto: 'monk',
      hides: 'maozi',
      shows: 'jingu',
      takes: { monk: 'jingu' },
      gives: { monk: 'maozi' },
      clears: 'jingu',
    },
    xingli: {
      on: ['monkey', 'handRight'],
      onto: 'friar',
      hides: 'xingli',
      shows: 'bang',
      takes: { friar: 'bang' },
      gives: { friar: 'xingli' },
      clears: 'bang',
      tips: '拖动大师兄手里的行李给沙师弟',
      says: ['friar_talk', '棒子可算拿走了，我手都麻了'],
    },
    bang: {
      on: ['friar', 'handLeft'],
      place: { at: [175, -337], size: [76, 227] }, // beside the handle of the suitcase
      like: 'xingli',
      onto: 'monkey',
      hides: 'bang',
      shows: 'xingli',
      takes: { monkey: 'xingli' },
      gives: { monkey: 'bang' },
      clears: 'xingli',
    },
    zishi: {
      on: ['monkey', 'body'],
      place: { at: [104, -360], size: [208, 371] }, // beside the robe of his neighbour
      swipe: 'down',
      after: 'xingli',
      acts: 'zhan',
      tips: '换好行李，|下滑跺脚的大师兄',
      says: '不跺了，行李压得我腿麻',
    },
    pa: {
      on: ['pig', 'feet'],
      thing: shadowless('rake'),
      place: { at: [0, -600], size: 150, angle: 80 },
      onto: 'pig',
      shows: 'pa',
      tips: '拖动地上的钉耙给二师兄',
      says: '谁踩了我的耙子，脸疼不疼',
    },
    huanwei: {
      on: ['pig', 'body'],
      moves: true,
      onto: 'monk',
      after: ['jiasha', 'fozhu', 'jingu', 'pa'],
      clears: 'shifu',
      tips: '拖动二师兄和师父换位置',
      says: ['monk_talk', '为师当然站中间'],
    },
    shifu: {
      on: ['monk', 'body'],
      like: 'huanwei',
      moves: true,
      onto: ['pig', 'monkey'], // between the two is the middle
      after: ['jiasha', 'fozhu', 'jingu', 'pa'],
      clears: 'huanwei',
    },
  },
  game: {
    hill: picture(backdrop('meadow')),
    horse: horse({ at: [-20, -60] }),
    dragon: figure(animal('dragon', { mood: 'happy', acts: { animation: { motion: 'wave', mood: 'happy' } } }), {
      at: [0, -175],
      scale: 0.95,
      hidden,
    }),
  },
});
