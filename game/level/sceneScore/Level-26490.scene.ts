// Five villagers are back from a tug of war with the third prize. One stroke of the brush, and they are kings. The brush has been in
// somebody's hair all the time.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, bannerPosts, figure, picture, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

const hidden = true;
const BACK = { y: -330, scale: 0.92 } as const;
const FRONT = { y: -545, scale: 0.85 } as const;
const stands = (x: number, { y, scale }: typeof BACK | typeof FRONT) => ({ at: [x, y], scale }) as const;
const TEAM = { wears: 'hoodie', color: 'red' } as const;
const acts = { ying: { motion: 'thumbsUp', mood: 'joy' }, han: { motion: 'idle', mood: 'shy' } } as const;
const LETTER = { letters: 48, color: '#ffe08a' } as const;

const stroke = drawing(
  () => rect(0, 0, 5, 34, LETTER.color, 2),
  () => ({ x: 0, y: 0, width: 5, height: 34 }),
);

const first = person('man', {
  ...TEAM,
  hair: 'spiky',
  slots: {
    hair: { hair: 'messy', color: 'black' },
    zuo1toufa2: { hair: 'slick', color: 'black', hidden },
    zuo1shou1: { icon: 'draw:rope', at: 'handLeft', size: 110, dx: 34 },
  },
  acts,
});
const second = person('man', {
  ...TEAM,
  build: 'fat',
  mood: 'joy',
  slots: { zuo2mao: { look: 'strawHat' }, zuo2zui: { look: 'missingTeeth' } },
  acts,
});
const third = person('woman', {
  ...TEAM,
  hair: 'ponytail',
  slots: {
    face: { face: 'cry' },
    zhongnvyanjing: { face: 'happy', hidden },
    jiangpai: { icon: '3rd-place-medal', at: 'chest', size: 96, dy: 20, z: 63 },
  },
  acts,
});
const fourth = person('oldMan', {
  ...TEAM,
  shoes: 'none',
  slots: {
    face: { face: 'asleep' },
    zhongxiashou3: { face: 'happy', hidden },
    zhongxiashou1: { icon: 'draw:thermos', at: 'handRight', size: 96 },
    zhongxiatui2: { shoes: 'sneakers', color: 'white', hidden },
  },
  acts,
});
const fifth = person('woman', {
  ...TEAM,
  hair: 'bob',
  slots: { younvlian: { look: 'dirty' }, younvshou: { icon: 'draw:steamer', at: 'handRight', size: 100 } },
  acts,
});

export default groupPhotoScene({
  id: 26490,
  sounds: { writes: { sound: 'swipe' } },
  name: '最后一笔搞定',
  title: '拍出满意的照片',
  teller: 'woman',
  photo: '红旗村拔河队，王者归来',
  messageAt: [0, 190],
  gathers: true,
  view: { at: [0, 60], width: 740 },
  voices: { p1: 'man', p3: 'girl', p2: 'man', p4: 'oldMan', p5: 'woman' },
  vain: {
    hengfu: ['p3_talk', '三者归来，听着就差一点'],
    chengji: ['p1_talk', '那张纸别拍进去，千万别'],
    before_1: { p1_hair: ['p1_talk', '往上捋，对面还没松手呢'] },
    before_2: { p1_gun: ['p1_talk', '帮我往下放，胳膊举三天了'] },
    before_4: { p2_mao: ['p2_talk', '帽子往右摘，左边有只鸟住着'] },
    before_5: { p3_eyes: ['p3_talk', '往左擦，右边已经哭干了'] },
    before_6: { p3_gun: { pen: 'not_12', else: ['p3_talk', '往上塞领子里，下面兜不住'] } },
    before_7: { p5_face: ['p5_talk', '泥往左擦，右边那颗是痣'] },
    before_8: { p5_hand: ['p5_talk', '包子往上送，嘴在上面'] },
    before_9: { p4_face: ['p5_talk', '大爷睡得沉，得按住了摇'] },
    before_10: { p4_foot: ['p4_talk', '脚冰凉，捂住别松手'] },
  },
  lines: {
    '10001': ['p2_talk', '拿了第三，照片得拍得像第一'],
    wish_1: ['p5_talk', '有人的头发，还在往对面使劲'],
    wish_2: ['p2_talk', '比完三天了，谁还没松手'],
    wish_3: ['p5_talk', '谁一笑，就往里灌风'],
    wish_6: ['p1_talk', '她胸口那个数，叫我咋吹牛'],
    wish_10: ['p5_talk', '大爷，地上凉不凉'],
    wish_11: ['p3_talk', '咱有奖杯？咋还冒热气'],
    wish_12: ['p3_talk', '横幅上，咋像少写了一笔'],
    not_12: ['p3_talk', '那是我的发簪，先把人拾掇好'],
    win: ['', '王者呀，一共几个队参加'],
    win2: ['p2_talk', '三个'],
  },
  people: {
    p1: figure(first, stands(-225, BACK)),
    p3: figure(third, stands(0, BACK)),
    p2: figure(second, stands(245, BACK)),
    p4: figure(fourth, stands(-125, FRONT)),
    p5: figure(fifth, stands(125, FRONT)),
  },
  faults: {
    p1_hair: {
      on: ['p1', 'hat'],
      swipe: 'up',
      hides: 'hair',
      shows: 'zuo1toufa2',
      tips: '上滑左后男人的乱头发',
      says: '头发是被对面拖乱的',
    },
    p1_gun: {
      on: ['p1', 'handLeft', 10, 0],
      swipe: 'down',
      hides: 'zuo1shou1',
      tips: '下滑左后男人手里的绳子',
      says: '比完三天了，忘了松手',
    },
    p2_mouth: {
      on: ['p2', 'face', 0, -40],
      place: { size: [120, 70] },
      hides: 'zuo2zui',
      tips: '点击右后男人漏风的牙',
      says: '最后那下，我是用牙拔的',
    },
    p2_mao: {
      on: ['p2', 'hat'],
      swipe: 'right',
      hides: 'zuo2mao',
      tips: '右滑右后男人的草帽',
      says: '今天不种地，我是运动员',
    },
    p3_eyes: {
      on: ['p3', 'face'],
      swipe: 'left',
      hides: 'face',
      shows: 'zhongnvyanjing',
      tips: '左滑中间女孩的哭脸',
      says: '没哭，是眼睛在流汗',
    },
    p3_gun: {
      on: ['p3', 'chest', 0, -10],
      swipe: 'up',
      hides: 'jiangpai',
      tips: '上滑中间女孩的铜牌',
      says: '塞衣服里，谁问都说是金的',
    },
    p5_face: {
      on: ['p5', 'face'],
      swipe: 'left',
      hides: 'younvlian',
      tips: '左滑前排女人的脏脸',
      says: '最后一米，我是用脸刹的车',
    },
    p5_hand: {
      on: ['p5', 'handRight'],
      swipe: 'up',
      hides: 'younvshou',
      tips: '上滑前排女人的包子',
      says: '力气全靠它，一顿八个',
    },
    p4_face: {
      on: ['p4', 'face'],
      hold: 1,
      hides: 'face',
      shows: 'zhongxiashou3',
      tips: '长按打瞌睡的大爷',
      says: '我没睡，我在蓄力',
    },
    p4_foot: {
      on: ['p4', 'feet'],
      hold: 1,
      shows: 'zhongxiatui2',
      tips: '长按大爷的光脚',
      says: '旧的那双，还在对面队手里',
    },
    p4_hand: {
      on: ['p4', 'handRight'],
      hides: 'zhongxiashou1',
      tips: '点击大爷手里的保温杯',
      says: '这不是奖杯，是枸杞',
    },
    pen: {
      on: ['p3', 'hat', 92, -4],
      thing: 'writingBrush',
      place: { size: 108 },
      onto: 'san',
      after: 'all',
      tips: '拖动毛笔到横幅上的三字',
    },
  },
  game: {
    village: picture(backdrop('village')),
    chengji: picture(
      ground('#ffffff', { size: [138, 92] }).art!,
      { at: [-262, -515], size: [138, 92], angle: -9 },
      {
        sai: words('参赛队', { letters: 28 }, { at: [0, 18] }),
        jige: words('共3个', { letters: 28, color: '#c8324a' }, { at: [0, -18] }),
      },
    ),
    gan: bannerPosts([0, 280], 560, -320),
    hengfu: picture(
      'banner',
      { at: [0, 305], size: [560, 120] },
      {
        san: words('三', LETTER, { at: [-74, 12] }),
        shu: words('王', LETTER, { at: [-74, 12], hidden }),
        yibi: picture(stroke, { at: [-74, 28], size: [5, 34], hidden }),
        bi: picture('writingBrush', { at: [-109, -14], size: 90, hidden }),
        zhe: words('者归来', LETTER, { at: [26, 12] }),
      },
    ),
  },
});
