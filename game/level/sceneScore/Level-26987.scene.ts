// Four friends pose for a glossy photo. The camera is the X-ray of their check-up.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

/**
 * For slots that a fault brings out later: the heels and the kissing face.
 */
const hidden = true;
/**
 * Puts the four friends on one ground line at one size, so that only x tells them apart.
 */
const stands = (x: number) => ({ at: [x, -520], scale: 0.88 }) as const;
/**
 * Four columns, 156 apart and even around 0. The skeletons on the film use the same x values, so
 * each one appears where its friend stood. The touch areas in the faults have their own numbers
 * and must be moved by hand if these change.
 */
const PLACES = [-234, -78, 78, 234] as const;

/**
 * Both pairs of shoes are slots: p1_shoe hides the slippers and shows the heels. She has no
 * `poses` act like the others, because p1_body already puts her hands on her hips.
 */
const first = person('woman', {
  wears: 'modern',
  color: 'purple',
  hair: 'wavy',
  slots: {
    luosenvshou1: { icon: 'hot-beverage', at: 'handLeft', size: 90 },
    luosenvxie1: { shoes: 'slippers', color: 'pink' },
    luosenvxie2: { shoes: 'heels', color: 'purple', hidden },
  },
  acts: { luosenvzuozhi: { motion: 'handsOnHips', mood: 'smug' } },
});
/**
 * Her two faces are slots as well, so p2_face swaps bored for kiss by hiding one and showing the
 * other. The phone and the apron are simply taken away.
 */
const second = person('woman', {
  wears: 'evening',
  color: 'red',
  hair: 'long',
  hairColor: 'black',
  slots: {
    face: { face: 'bored' },
    hongqunnvkaixin: { face: 'kiss', hidden },
    hongqunnvshou1: { icon: 'mobile-phone', at: 'handLeft', size: 90 },
    hongqunnvqunzi1: { wear: 'apron', color: 'yellow' },
  },
  acts: { poses: { motion: 'happy' } },
});
/**
 * Go by what the slots hold: lvqunnvqunzi1 is the scarf, taken off by p3_shoulder, and lvqunluan
 * is the dirt, wiped off by p3_dress. Burger and bracelet are in different hands, which gives
 * p3_hand and p3_bracelet separate places to touch.
 */
const third = person('woman', {
  wears: 'evening',
  color: 'green',
  hair: 'bun',
  mood: 'wink',
  slots: {
    lvqunnvqunzi1: { look: 'scarf', color: 'orange' },
    lvqunluan: { look: 'stained', color: '#8a6a4a' },
    lvqunnvshou1: { icon: 'hamburger', at: 'handRight', size: 90 },
    lvqunnvshoulian1: { icon: 'draw:bracelet', at: 'handLeft', size: 80 },
  },
  acts: { poses: { motion: 'handsOnHips' } },
});
/**
 * Both of her slots go with a swipe to the right, the sunglasses from the face and the necklace
 * from the neck.
 */
const fourth = person('woman', {
  wears: 'evening',
  color: 'white',
  hair: 'bob',
  hairColor: 'chestnut',
  mood: 'joy',
  slots: {
    baiqunnvyan: { look: 'sunglasses' },
    baiqunnvxianglian1: { look: 'necklace', color: 'gold' },
  },
  acts: { poses: { motion: 'happy' } },
});

/**
 * The lighter sheet is inset by 14 on each side: 690 - 28 = 662 and 840 - 28 = 812.
 */
const film = drawing(
  () => rect(0, 0, 690, 840, '#0d1b33') + rect(14, 14, 662, 812, '#1b3357', 20),
  () => ({ x: 0, y: 0, width: 690, height: 840 }),
);

/**
 * Hints at metal still being worn. It is offered until fault 12, the bracelet, is dealt with.
 */
const RINGS = ['', '师傅：谁还叮当响，片子上一道白'] as const;
/**
 * Hints at the burger, so it belongs under before_9 and drops out once that has been eaten.
 */
const ATE = ['', '师傅：谁刚吃过，我这儿看得见'] as const;
/**
 * Gives nothing away, which makes it the fallback when no other hint fits.
 */
const BREATHE = ['', '师傅：吸气，憋住，说你呢'] as const;

/**
 * The numbers in wish_, not_ and before_ follow the order of `faults`: p1_hand is 1, p1_body is 2,
 * p3_bracelet is 12. Moving a fault shifts the lines of those after it. `after` forms one chain,
 * from coffee to hands on hips to phone, and the rest can be done freely. The area of p3_shoulder
 * lies wholly inside that of p3_dress, but one wants a swipe up and the other down. The cast on
 * the skeletons keeps their computed names from widening the keys of `print` to any string.
 */
export default groupPhotoScene({
  id: 26987,
  name: '四闺蜜拍大片',
  title: '拍出满意的照片',
  teller: { 师傅: 'man', 闺蜜: 'girl' },
  photo: '体检报告，骨头都很好看',
  view: { at: [0, -150], width: 740 },
  voices: { p1: 'woman', p2: 'girl', p3: 'woman', p4: 'girl' },
  vain: {
    before_1: { p1_hand: ['p1_talk', '咖啡往外边拿，别挡着我'] },
    before_2: { p1_body: ['p1_talk', '我想叉个腰，谁帮我按住'] },
    before_5: { p1: 'wish_5' },
    before_9: { p3_hand: ATE, before_12: { else: [RINGS, ATE, BREATHE] }, else: [ATE, BREATHE] },
    p1: ['p1_talk', '我这腰，叉着才上镜'],
    before_10: { p4: ['', '师傅：墨镜摘了，放右边'], p4_eyes: ['p4_talk', '闪光灯呢，我墨镜都戴好了'] },
    before_11: { p4: ['', '师傅：项链摘了，放右边'] },
    before_12: { else: [RINGS, BREATHE] },
    else: BREATHE,
  },
  lines: {
    '10001': ['p3_talk', '大片一年拍一次，还得空着肚子'],
    wish_5: ['p1_talk', '谁走路啪嗒啪嗒，哦，是我'],
    wish_6: ['p3_talk', '你们闻，谁身上一股排骨汤'],
    wish_8: ['p3_talk', '热死了，我脖子喘不上气'],
    wish_9: ['', '师傅：有位的早饭，我这儿看得见'],
    wish_10: ['p4_talk', '咋天黑了，灯还没开吗'],
    wish_11: ['', '师傅：谁脖子上一圈白'],
    wish_12: ['', '师傅：手腕上那个圈，不是骨头吧'],
    not_2: ['p1_talk', '等我把咖啡放下'],
    not_3: ['p2_talk', '等她摆好姿势，我再跟上'],
    win: ['', '师傅：体检拍片，你们摆啥姿势'],
    win2: ['', '闺蜜：能把我P瘦点吗'],
    win3: ['', '师傅：这已经是最瘦的了'],
  },
  people: {
    p1: figure(first, stands(PLACES[0])),
    p2: figure(second, stands(PLACES[1])),
    p3: figure(third, stands(PLACES[2])),
    p4: figure(fourth, stands(PLACES[3])),
  },
  faults: {
    p1_hand: {
      on: ['p1', 'handLeft'],
      swipe: 'left',
      hides: 'luosenvshou1',
      tips: '左滑紫裙女孩的咖啡',
      says: '不是说要空腹吗，我就闻闻',
    },
    p1_body: {
      on: ['p1', 'chest'],
      place: { at: [-234, -300], size: [156, 458] },
      hold: 1,
      after: 'p1_hand',
      acts: 'luosenvzuozhi',
      tips: '左滑咖啡，再|长按紫裙女孩',
      says: '叉个腰，腰就出来了',
    },
    p2_hand: {
      on: ['p2', 'handLeft'],
      swipe: 'up',
      after: 'p1_body',
      hides: 'hongqunnvshou1',
      tips: '上滑红裙女孩的手机',
      says: '金属的不让带，自拍都不行',
    },
    p2_face: {
      on: ['p2', 'face'],
      place: { at: [-77, -152], size: [115, 146] },
      hides: 'face',
      shows: 'hongqunnvkaixin',
      tips: '点击红裙女孩的脸',
      says: '嘟个嘴，显脸小',
    },
    p1_shoe: {
      on: ['p1', 'feet'],
      place: { at: [-234, -490], size: [130, 150] },
      hides: ['luosenvxie1', 'shoes'],
      shows: 'luosenvxie2',
      tips: '点击紫裙女孩的拖鞋',
      says: '高跟鞋穿上，骨架都高级了',
    },
    p2_dress: {
      on: ['p2', 'knees', 0, 40],
      place: { at: [-78, -300], size: [100, 210] },
      swipe: 'right',
      hides: 'hongqunnvqunzi1',
      tips: '右滑红裙女孩的围裙',
      says: '出门太急，锅里还炖着汤',
    },
    p3_dress: {
      on: ['p3', 'knees', 0, 40],
      place: { at: [70, -295], size: [112, 470] },
      swipe: 'down',
      hides: 'lvqunluan',
      tips: '下滑绿裙女孩身上的灰',
      says: '拍拍灰，反正也看不见',
    },
    p3_shoulder: {
      on: ['p3', 'neck'],
      place: { at: [83, -245], size: [84, 120] },
      swipe: 'up',
      hides: 'lvqunnvqunzi1',
      tips: '上滑绿裙女孩的围巾',
      says: '锁骨得露出来，一会儿有用',
    },
    p3_hand: {
      on: ['p3', 'handRight'],
      hold: 1,
      hides: 'lvqunnvshou1',
      tips: '长按绿裙女孩的汉堡',
      says: '吃完了，这下谁也看不见',
    },
    p4_eyes: {
      on: ['p4', 'face'],
      swipe: 'right',
      hides: 'baiqunnvyan',
      tips: '右滑白裙女孩的墨镜',
      says: '那边的灯好亮，真专业',
    },
    p4_necklace: {
      on: ['p4', 'neck'],
      swipe: 'right',
      hides: 'baiqunnvxianglian1',
      tips: '右滑白裙女孩的项链',
      says: '项链也要摘，这么讲究',
    },
    p3_bracelet: {
      on: ['p3', 'handLeft'],
      swipe: 'left',
      hides: 'lvqunnvshoulian1',
      tips: '左滑绿裙女孩的手镯',
      says: '摘就摘，本来也是借的',
    },
  },
  game: {
    room: picture(backdrop('hospital')),
    xuzhi: picture(
      ground('#fff2b8', { size: [190, 120] }).art!,
      { at: [50, 218], size: [190, 120] },
      {
        tou: words('拍片须知', { letters: 30, color: '#c8324a' }, { at: [0, 36] }),
        du: words('肚子要空', { letters: 28 }, { at: [0, 0] }),
        tie: words('铁的不带', { letters: 28 }, { at: [0, -36] }),
      },
    ),
  },
  print: {
    film: picture(film, { size: [690, 940], at: [0, 10] }),
    ...(Object.fromEntries(
      PLACES.map((x, i) => [
        `gutou${i}`,
        picture(drawProp('skeleton', { on: (i % 2) + 1, high: 560 }), { stands: [x, -370] }),
      ]),
    ) as Record<never, never>),
  },
});
