// A bride stands on the wrong side of her wedding photo. It is also the wrong wedding: hers is next door.

import { person } from '../../../art/index.ts';
import { area, backdrop, figure, type Place, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

const hidden = true;
const SCALE = 0.94;
const stands = (x: number) => ({ at: [x, -540], scale: SCALE }) as const;

const groom = person('groom', {
  slots: {
    face: { face: 'hungry', gaze: 'left' },
    xinlangyanshen2: { face: 'happy', hidden },
    xinlangduzi: { icon: 'draw:roastChicken', at: 'chest', size: 130, dy: 70, z: 63 },
    xinlangshou1: { icon: 'mobile-phone', at: 'handRight', size: 95 },
    hua: { icon: 'rosette', at: 'chest', size: 70, dx: 30, dy: -10 },
  },
  acts: { wan: { motion: 'give' }, jing: { motion: 'scared', mood: 'shocked' } },
});
const maid = person('woman', {
  hair: 'ponytail',
  wears: 'wedding',
  slots: {
    face: { face: 'cry' },
    banniangnian2: { face: 'happy', hidden },
    shenzi2: { wear: 'evening', color: 'pink', hidden },
    san2: { icon: 'closed-umbrella', at: 'handRight', size: 130 },
    san1: { icon: 'umbrella', at: 'handRight', size: 150, turn: 180, grip: [0.5, 0.9], hidden },
    panghua1: { icon: 'bouquet', at: 'handLeft', size: 110 },
  },
});
const grandma = person('oldWoman', {
  color: 'red',
  mood: 'happy',
  slots: {
    apojinzi: { look: 'necklace', color: 'gold' },
    aposhou2: { icon: 'bucket', at: 'handRight', size: 84 },
  },
});
const bride = person('bride', {
  slots: {
    face: { face: 'bored' },
    xiniangbiaoqing2: { face: 'joy', hidden },
    jinshi1: { look: 'necklace', color: 'gold', hidden },
    panghua2: { icon: 'bouquet', at: 'handLeft', size: 110, hidden },
  },
  acts: { xiao: { motion: 'still', mood: 'shy' } },
});
/** The one whom this groom is waiting for. */
const wife = person('bride', { hair: 'bob', hairColor: 'black', mood: 'joy', slots: { jing: { look: 'glasses' } } });
const other = person('groom', {
  color: 'white',
  mood: 'worried',
  acts: { pao: { motion: 'run', mood: 'worried' }, dao: { motion: 'idle', mood: 'worried' } },
});

const happiness = (place: Place) =>
  words('囍', { letters: 130, color: '#f23d55', rim: '#ffe08a', rimWidth: 10 }, { at: [0, 205], ...place });

export default groupPhotoScene({
  id: 26239,
  name: '新娘站错队了',
  title: '拍好结婚照',
  teller: 'man',
  photo: '百年好合',
  view: { at: [0, -150], width: 740 },
  voices: { xl: 'man', bn: 'girl', ap: 'oldWoman', xn: 'woman', xl2: 'man' },
  vain: {
    zhaopian: ['xl_talk', '这是我老婆，今天咋长变样了'],
    sign: ['xn_talk', '二号厅呀，我记得我订的是三号'],
    before_13: { xl: ['xl_talk', '我边上站的这位，是谁呀'] },
    before_9: { ap: ['ap_talk', '链子戴得脖子沉，该给新娘了'] },
  },
  lines: {
    '10001': ['ap_talk', '新娘咋站我边上，站错队啦'],
    wish_1: ['bn_talk', '一会儿撒红包，我拿啥接'],
    wish_4: ['xl_talk', '我数了两遍，咋有俩新娘'],
    wish_7: ['ap_talk', '新郎的眼睛，咋老往边上跑'],
    wish_10: ['ap_talk', '嫁出去的闺女，泼出去的啥'],
    wish_11: ['xn_talk', '墙上那个字，我咋不认得'],
    wish_12: ['ap_talk', '地上摆个碗，这是请狗吃席呀'],
    wish_3: ['bn_talk', '拿着这个，别人都当我恨嫁'],
    wish_9: ['ap_talk', '脖子好沉，我又不是新娘'],
    not_13: ['xl_talk', '等我放下手机，好牵她'],
    win: ['xl2_talk', '老婆，咱家在三号厅'],
    win2: ['xn_talk', '我就说，你今天咋变帅了'],
    win3: ['xl_talk', '那我老婆呢'],
  },
  people: {
    xl: figure(groom, stands(-280)),
    // Painted first: beside the groom she leaves the maid's bouquet in sight.
    xn: figure(bride, stands(272)),
    bn: figure(maid, stands(-95)),
    ap: figure(grandma, stands(92)),
    xl2: figure(other, { at: [560, -560], scale: 0.9, starts: 'pao', hidden }),
  },
  faults: {
    umbrella: {
      on: ['bn', 'handRight'],
      swipe: 'up',
      hides: 'san2',
      shows: 'san1',
      tips: '上滑伴娘的雨伞',
      says: '倒着拿，一会儿接红包',
    },
    bn_face: {
      on: ['bn', 'face'],
      swipe: 'left',
      hides: 'face',
      shows: 'banniangnian2',
      tips: '左滑伴娘的哭脸',
      says: '没哭，就是份子钱有点贵',
    },
    bn_flower: {
      on: ['bn', 'handLeft'],
      onto: 'xn',
      hides: 'panghua1',
      gives: { xn: 'panghua2' },
      tips: '拖动伴娘的捧花给新娘',
      says: '花还你，我想再单身两年',
    },
    bn_dress: {
      on: ['bn', 'dress'],
      swipe: 'up',
      hides: 'clothes',
      shows: 'shenzi2',
      tips: '上滑伴娘的婚纱',
      says: '我就试试，又不嫁',
    },
    xl_hand: {
      on: ['xl', 'handRight'],
      hides: 'xinlangshou1',
      tips: '点击新郎的手机',
      says: '打完这局，不，现在就不打了',
    },
    xl_belly: {
      on: ['xl', 'belly'],
      hold: 1,
      hides: 'xinlangduzi',
      tips: '长按新郎怀里的烧鸡',
      says: '敬酒前得先垫垫',
    },
    xl_face: {
      on: ['xl', 'face'],
      swipe: 'right',
      hides: 'face',
      shows: 'xinlangyanshen2',
      tips: '右滑新郎的眼睛',
      says: '看镜头，红烧肉跑不了',
    },
    xn_face: {
      on: ['xn', 'face'],
      hides: 'face',
      shows: 'xiniangbiaoqing2',
      tips: '点击新娘的脸',
      says: ['xn_talk', '他今天咋变帅了，我都不敢笑'],
    },
    ap_gold: {
      on: ['ap', 'neck'],
      onto: 'xn',
      hides: 'apojinzi',
      gives: { xn: 'jinshi1' },
      tips: '拖动外婆的金项链给新娘',
      says: '拿着，别让你外公知道',
    },
    ap_water: {
      on: ['ap', 'handRight'],
      swipe: 'down',
      hides: 'aposhou2',
      tips: '下滑外婆手里的水桶',
      says: '水不泼了，地刚拖过',
    },
    xi_reverse: {
      // The groom is the only one who stays where he is.
      on: ['xl', 'hat'],
      place: { at: [0, 205], size: [150, 140] },
      opens: 'xi',
      clears: 'xi1',
      tips: '点击倒着的喜字',
      says: ['ap_talk', '这下正了，刚才看着像欠条'],
    },
    bowl: {
      on: ['ap', 'feet', 0, -75],
      thing: 'bowl',
      place: { size: 110 },
      swipe: 'left',
      tips: '左滑地上的碗',
      says: '碗别放地上，省得狗来吃席',
    },
    xn_move: {
      on: ['xn', 'body'],
      moves: true,
      onto: 'beside',
      after: 'xl_hand',
      tips: '点击新郎的手机，|拖动新娘给新郎',
      says: '让让，我站这边',
    },
  },
  game: {
    hall: picture(backdrop('wedding')),
    zhaopian: picture(
      ground('#ffffff', { size: [168, 112] }).art!,
      { at: [-286, 208], size: [168, 112], angle: 4 },
      {
        ta: picture(portrait(person('groom', { mood: 'joy' }), '#ffd9e6'), { at: [-38, 0], size: 90 }),
        laopo: picture(portrait(wife, '#ffd9e6'), { at: [38, 0], size: 90 }),
      },
    ),
    beside: area([360, 460], { at: [-190, -310] }),
    sign: picture(
      ground('#fff2b8', { size: [170, 70] }).art!,
      { at: [270, 225], size: [170, 70] },
      { text: words('二号厅', { letters: 38 }) },
    ),
    xi1: happiness({ angle: 180 }),
    xi: happiness({ hidden }),
  },
});
