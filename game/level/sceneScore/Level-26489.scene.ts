// Three brothers share one photo for their blind dates, as that is cheaper. The girl asks for the photographer.

import { oval, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

/**
 * Shorthand for the mended half of a pair: these slots stay out of sight until a fault lists them
 * under shows.
 */
const hidden = true;
/**
 * Shared by the three brothers, so that they are startled alike when win2 tells whom the girl has
 * picked. The const assertion keeps motion and mood as literal types; without it they would widen
 * to string.
 */
const acts = { at_win2: { motion: 'scared', mood: 'shocked' } } as const;

/** The photographer and his camera, on a toe cap. */
const reflection = drawing(
  () =>
    oval(0, 0, 34, 26, '#8fb4d9') +
    oval(0, -6, 14, 14, '#3b2b33') +
    oval(0, -3, 12, 13, '#ffcfa8') +
    rect(-15, 14, 30, 10, '#5f9a6c', 4) +
    rect(-13, -2, 26, 14, '#22202b', 3) +
    oval(0, 5, 5, 5, '#dfe9f5'),
  () => ({ x: -34, y: -26, width: 68, height: 52 }),
);
/**
 * Places one reflection on a toe cap, dx to the side of the middle of the feet: -27 and 27 give
 * the two shoes. It starts hidden, since slippers don't shine, and p1_shoe shows both together
 * with the black loafers.
 */
const onToe = (dx: number) => ({ icon: reflection, at: 'feet', size: 44, dx, dy: 6, z: 99, hidden }) as const;

/**
 * Shoes are none because both pairs are slots, and p1_shoe swaps tuoxie for pixie. Eyes and hand
 * work the same way: face gives way to jiegeyanjing2, jitui to jiegeshou1. The price label only
 * disappears. Its dx of 40 is repeated in the on entry of p1_tag, so the touch area follows only
 * if both are changed.
 */
const eldest = person('man', {
  wears: 'suit',
  hair: 'slick',
  shoes: 'none',
  slots: {
    face: { face: 'asleep' },
    jiegeyanjing2: { face: 'happy', hidden },
    tuoxie: { shoes: 'slippers', color: 'pink' },
    pixie: { shoes: 'loafers', color: 'black', hidden },
    zuoying: onToe(-27),
    youying: onToe(27),
    jitui: { icon: 'poultry-leg', at: 'handLeft', size: 110 },
    jiegeshou1: { icon: 'bouquet', at: 'handLeft', size: 120, dx: 34, hidden },
    diaopai: { icon: 'label', at: 'chest', size: 100, dx: 40, z: 90 },
  },
  acts,
});
/**
 * He starts in dou, stamping, so his phone has a touch area with a fixed place. It spans y -367 to
 * -273, and the one for his hair begins at -236, which leaves 37 between them; enlarging either
 * can make one swipe ambiguous.
 */
const second = person('clerk', {
  hair: 'none',
  slots: {
    aweitoufa1: { hair: 'tangled', color: 'black' },
    aweitoufa2: { hair: 'short', color: 'black', hidden },
    yacai: { look: 'leafOnTeeth' },
    shouji: { icon: 'mobile-phone', at: 'handRight', size: 100 },
  },
  acts: { ...acts, dou: { motion: 'stomp', mood: 'joy' }, ting: { motion: 'idle', mood: 'joy' } },
});
/**
 * The raised fingers in erduo go away twice over, by the hides of p3_hand and by the act fang that
 * this fault starts. The act keeps the smug mood, so nothing else in his face changes when the
 * hand comes down.
 */
const youngest = person('man', {
  wears: 'suit',
  color: 'navy',
  hair: 'none',
  mood: 'smug',
  slots: {
    xiaoshuai1: { hair: 'spiky', color: 'brown' },
    xiaoshuai2: { hair: 'slick', color: 'brown', hidden },
    chunyin: { look: 'kissMark' },
    daizi: { icon: 'shopping-bags', at: 'handRight', size: 120 },
    erduo: { icon: 'victory-hand', at: 'handLeft', size: 100 },
  },
  acts: { ...acts, fang: { motion: 'idle', mood: 'smug', hides: ['erduo'] } },
});

/**
 * The order of the faults matters, because the numbers in the before_ and wish_ keys follow it: 4
 * is p2_foot, 5 is p1_tag, 9 is p3_kiss and 12 is p3_bag. Moving or inserting a fault means
 * renumbering these lines, or a brother complains about the wrong thing. The slot names in on,
 * hides and shows come from the three persons above. The tips name the gesture and must change
 * with it. On the board the six lines of words stand about 31 apart, from 78 down to -78, within a
 * height of 200.
 */
export default groupPhotoScene({
  id: 26489,
  name: '三兄弟合体',
  title: '拍张三兄弟相亲照',
  teller: 'man',
  photo: '征婚，买一送二',
  gathers: true,
  view: { at: [0, -150], width: 740 },
  messageAt: [0, -120],
  voices: { p1: 'man', p2: 'man', p3: 'boy' },
  vain: {
    before_win: {
      p1_hand: ['p1_talk', '鸡腿戳不走，得抽走'],
      p1_tag: ['p1_talk', '价钱老晃，往哪边扯都行'],
      p2_hair: ['p2_talk', '打结了，戳不开，得梳'],
      p2_phone: ['p2_talk', '别点，正打团呢，要拿就拿走'],
      p2_foot: ['p2_talk', '它自己要抖，得有人按住'],
    },
    before_1: { p1: ['p1_talk', '我睁不开眼，谁帮我往上提提'] },
    before_2: { p1: ['p1_talk', '手里这鸡腿，咋没人管'] },
    before_3: { p1: ['p1_talk', '鞋是不是太舒服了点'] },
    before_5: { p1: ['p1_talk', '胸口老有东西晃，是价钱'] },
    before_10: { p3_hand: ['p3_talk', '手举酸了，谁帮我放下来'] },
    before_11: { p3: ['p3_talk', '头发又翘了，得有人一直按着'] },
    yaoqiu: ['p2_talk', '前头几条还行，最后那条谁会'],
    p1: ['p1_talk', '快点，西装按小时租的'],
    p2: ['p2_talk', '站中间好，我显瘦'],
    p3: ['p3_talk', '别人靠西装，我靠这张脸'],
  },
  lines: {
    '10001': ['p2_talk', '相亲照一张三百，合体拍省六百'],
    wish_4: ['p1_talk', '谁在跺脚，牙都给我震醒了'],
    wish_5: ['p3_talk', '概不退货，大哥咋还留着价钱'],
    wish_9: ['p2_talk', '姑娘瞧见他这脸，还敢来吗'],
    wish_10: ['p1_talk', '人家要专一，他咋举着个二'],
    wish_11: ['p2_talk', '人家怕炸毛的，他还炸着'],
    wish_12: ['p1_talk', '说好专程来，谁顺路买了菜'],
    win: ['p1_talk', '发出去了，有姑娘回复了'],
    win2: ['p3_talk', '她看上的，是鞋上照出来那个'],
    win3: ['', '摄影师：这张不收你们钱了'],
  },
  people: {
    p1: figure(eldest, { at: [-212, -562], scale: 0.94 }),
    p3: figure(youngest, { at: [212, -562], scale: 0.94 }),
    p2: figure(second, { at: [0, -537], scale: 0.94, starts: 'dou' }),
  },
  faults: {
    p1_eyes: {
      on: ['p1', 'face'],
      swipe: 'up',
      hides: 'face',
      shows: 'jiegeyanjing2',
      tips: '上滑左边男人的眼睛',
      says: '昨晚修图修到三点，刚眯着',
    },
    p1_hand: {
      on: ['p1', 'handLeft'],
      swipe: 'any',
      hides: 'jitui',
      shows: 'jiegeshou1',
      tips: '滑动左边男人手里的鸡腿',
      says: '鸡腿放下，换花，花是借的',
    },
    p1_shoe: {
      on: ['p1', 'feet'],
      hides: 'tuoxie',
      shows: ['pixie', 'zuoying', 'youying'],
      tips: '点击左边男人的拖鞋',
      says: '擦得真亮，把摄影师都照进去了',
    },
    p2_foot: {
      on: ['p2', 'feet', 0, 30],
      place: { size: [160, 120] },
      hold: 1,
      tips: '长按中间男人的脚',
      says: '别抖了，地板都跟着抖',
    },
    p1_tag: {
      on: ['p1', 'chest', 40, 0],
      swipe: 'any',
      hides: 'diaopai',
      tips: '滑动西装上的吊牌',
      says: '别撕，塞里面，拍完还要退',
    },
    p2_hair: {
      on: ['p2', 'hat'],
      place: { at: [-3, -134], size: [194, 204] },
      swipe: 'any',
      hides: 'aweitoufa1',
      shows: 'aweitoufa2',
      tips: '滑动中间男人的头发',
      says: '梳开了，昨晚在公园睡的',
    },
    p2_mouth: {
      on: ['p2', 'face', 0, -24],
      place: { size: [120, 80] },
      hides: 'yacai',
      tips: '点击中间男人的牙',
      says: '早上的韭菜，难怪笑得香',
    },
    p2_phone: {
      on: ['p2', 'handRight'],
      place: { at: [87, -320], size: [115, 94] }, // also while he stamps his foot
      swipe: 'any',
      hides: 'shouji',
      tips: '滑动中间男人的手机',
      says: '拿走吧，反正又输了',
    },
    p3_kiss: {
      on: ['p3', 'face'],
      hides: 'chunyin',
      tips: '点击右边男人脸上的口红印',
      says: '我妈亲的，说祝我成功',
    },
    p3_hand: {
      on: ['p3', 'handLeft'],
      swipe: 'down',
      hides: 'erduo',
      acts: 'fang',
      tips: '下滑右边男人比的剪刀手',
      says: '就比个二，差点成了有二心',
    },
    p3_head: {
      on: ['p3', 'hat'],
      hold: 1,
      hides: 'xiaoshuai1',
      shows: 'xiaoshuai2',
      tips: '长按右边男人翘起的头发',
      says: '按住，别松，一松又炸了',
    },
    p3_bag: {
      on: ['p3', 'handRight'],
      hides: 'daizi',
      tips: '点击右边男人的购物袋',
      says: '我妈让顺路买的菜，先藏一下',
    },
  },
  game: {
    pai: picture(backdrop('stage')),
    yaoqiu: picture(
      ground('#fff2b8', { size: [320, 200] }).art!,
      { at: [0, 206], size: [320, 200] },
      {
        tou: words('姑娘的要求', { letters: 28, color: '#c8324a' }, { at: [0, 78] }),
        yi: words('眼里有她，脚踏实地', { letters: 27 }, { at: [0, 46] }),
        er: words('嘴上干净，手里有花', { letters: 27 }, { at: [0, 15] }),
        san: words('专程来的，概不退货', { letters: 27 }, { at: [0, -16] }),
        si: words('没有二心，不许炸毛', { letters: 27 }, { at: [0, -47] }),
        wu: words('会拍照的优先', { letters: 27 }, { at: [0, -78] }),
      },
    ),
  },
});
