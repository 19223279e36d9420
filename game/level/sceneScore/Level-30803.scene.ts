// Eight people in old costumes pose like a family. They have never met: they
// queue for the toilet, as all that they say tells, and it is the photographer's queue.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

/**
 * Shorthand for the second look of a swap, which waits in its slot until the fault is mended.
 */
const hidden = true;
/**
 * The back row stands 405 higher than the front one, -170 against -575, and is a touch smaller.
 */
const BACK = { y: -170, scale: 0.66 } as const;
const FRONT = { y: -575, scale: 0.67 } as const;
/**
 * Turns a place in a row into what `figure` takes: `stands(-280, BACK)` gives `at: [-280, -170]`
 * and `scale: 0.66`.
 */
const stands = (x: number, { y, scale }: typeof BACK | typeof FRONT) => ({ at: [x, y], scale }) as const;
/**
 * All eight carry these, because the level plays `look` on the whole list of them in one loop. The
 * run goes with the line `win3`, which tells them that the toilet is free.
 */
const acts = {
  look: { motion: 'lookAround', mood: 'worried' },
  at_win3: { motion: 'run', mood: 'shocked' },
} as const;
/**
 * A wrong face and the smile that replaces it. The faults hide `face` and show `smile` by these
 * names, so both slots have to keep them.
 */
const feels = (mood: 'hungry' | 'evil' | 'bored' | 'angry') =>
  ({ face: { face: mood }, smile: { face: 'happy', hidden } }) as const;

/**
 * His own hat waits hidden beneath the green helmet. `nan1_mao` hides the one and shows the other
 * at once, so he isn't left bareheaded. The tea has nothing to replace it and simply goes.
 */
const emperor = person('emperor', {
  slots: {
    ...feels('evil'),
    hat: { look: 'emperorHat', hidden },
    nan1_maozi: { look: 'builderHat', color: 'green' },
    nan1_shou1: { icon: 'bubble-tea', at: 'handRight', size: 110 },
  },
  acts,
});
/**
 * Spelled out instead of using `feels`, since his hungry face also needs a gaze to the right,
 * which `feels` has no room for.
 */
const scholar = person('scholar', {
  slots: {
    face: { face: 'hungry', gaze: 'right' },
    smile: { face: 'happy', hidden },
    nan2_shou: { icon: 'mobile-phone', at: 'handRight', size: 90 },
  },
  acts,
});
/**
 * Both colours share size and offsets, so that one can take the other's place on the same dress
 * without a jump.
 */
const tassel = (color: 'gold' | 'navy') =>
  ({ icon: 'draw:tassel', color, at: 'chest', size: 130, dx: 34, dy: 70, z: 99 }) as const;

/**
 * Gold is worn at the start and navy after the exchange, so here 2 comes before 1. The hats of the
 * maid and the warrior count the other way.
 */
const lady = person('consort', {
  color: 'sky',
  slots: {
    nv1_liushu2: tassel('gold'),
    nv1_liushu1: { ...tassel('navy'), hidden },
  },
  acts,
});
/**
 * `animation` seats her on the floor, so she starts with her legs crossed. The act `nv2` is what
 * the fault `nv2_qiaojiao` plays to get her up. It comes after the spread, which leaves her `look`
 * and the run as the others have them.
 */
const rider = person('consort', {
  color: 'purple',
  slots: {
    nv2_qitou1: { icon: 'draw:helmet', at: 'head', size: 170, dy: 40, z: 99 },
    nv2_qitou2: { icon: 'flower', at: 'head', size: 70, hidden },
  },
  acts: { ...acts, animation: { pose: 'floor', mood: 'bored' }, nv2: 'idle' },
});
/**
 * Hat and sunglasses are separate slots, so the crown can go before or after `nv3_lian` is tapped.
 */
const maid = person('servant', {
  slots: {
    nv3_maozi1: { look: 'phoenixHat' },
    nv3_maozi2: { look: 'strawHat', hidden },
    nv3_lian: { look: 'sunglasses' },
  },
  acts,
});
/**
 * A consort's figure in a scholar's clothes. The party hat turns into a bamboo one, while the
 * scarf comes off and leaves the neck bare.
 */
const warrior = person('consort', {
  wears: 'scholar',
  color: 'wine',
  hair: 'ponytail',
  slots: {
    nv4_maozi1: { look: 'partyHat' },
    nv4_maozi2: { icon: 'draw:bambooHat', at: 'head', size: 170, dy: 42, hidden },
    nv4_weijin: { look: 'scarf', color: 'green' },
  },
  acts,
});
/**
 * Both exchanges end with her. She starts in the maid's straw hat and the lady's navy tassel, and
 * is done with `crown`, the gold tassel and a smile.
 */
const empress = person('empress', {
  slots: {
    ...feels('bored'),
    crown: { look: 'phoenixHat', hidden },
    nv5_maozi1: { look: 'strawHat' },
    nv5_liushu2: tassel('navy'),
    nv5_liushu1: { ...tassel('gold'), hidden },
  },
  acts,
});
/**
 * The slot has the same name as its fault, which hides it and puts nothing in the hand.
 */
const singer = person('consort', {
  color: 'pink',
  slots: { nv6_huatong: { icon: 'microphone', at: 'handLeft', size: 110 } },
  acts,
});

/**
 * The numbers in `before_6` or `wish_6` match a fault's place among those that have `tips`:
 * `nv2_qitou` is the sixth, and `wish_6` is about her heavy head. Keep them in step when a fault
 * is added or moved. `tassel2` and `straw` have no tips and don't count; they are `tassel1` and
 * `crown` seen from the other person. Take `crown`: the maid's phoenix hat gives way to straw, the
 * empress's straw to the crown, and `clears` names the twin, whose own entry describes the same
 * result.
 */
export default groupPhotoScene({
  id: 30803,
  name: '八人古装大合影',
  title: '收拾得像古代一家人',
  set: { swipeReach: 30 },
  TimerNum: 0,
  levelType: '找茬',
  photo: '古镇留念，衣服记得还',
  teller: 'man',
  view: { at: [0, 40], width: 750 },
  voices: { nan1: 'man', nan2: 'man', nv1: 'woman', nv2: 'girl', nv3: 'girl', nv4: 'woman', nv5: 'woman', nv6: 'girl' },
  vain: {
    sign: ['nan2_talk', '别挡着，让我看看轮到谁了'],
    before_6: { nv2_qitou: 'wish_6' },
    before_7: { nv2: ['nv2_talk', '我腿盘麻了，又不敢放下来'] },
    before_11: { nv5: ['nv5_talk', '本宫的金首饰呢，都在别人身上'] },
    before_5: { nv5: ['nv5_talk', '本宫的金首饰呢，都在别人身上'] },
    before_14: { nv5: ['nv5_talk', '本宫的金首饰齐了，就脸还绷着'] },
    nv5: ['nv5_talk', '本宫的金首饰齐了，看看别人'],
    nan1: { brought: ['nan1_talk', '这是她们的，朕可不敢拿'] },
    nan2: { brought: ['nan2_talk', '赶考呢，脑袋已经够沉了'] },
    nv1: { brought: ['nv1_talk', '这个跟我裙子不搭'] },
    nv3: { brought: ['nv3_talk', '我演丫鬟，戴这个得挨骂'] },
    nv4: { brought: ['nv4_talk', '习武的人，不戴这个'] },
    nv6: { brought: ['nv6_talk', '加上这个，我一唱就跑调'] },
  },
  lines: {
    wish_6: ['nv2_talk', '我头咋这么沉，风还吹不着'],
    wish_8: ['nan1_talk', '朕这杯茶，怎么还得嚼'],
    wish_11: ['nv5_talk', '本宫头上，怎么一股草味'],
    wish_12: ['nv3_talk', '天怎么黑了，才中午呀'],
    wish_14: ['nv5_talk', '都别逗本宫，一笑就完了'],
    win: ['', '这一大家子，真和气'],
    win2: ['nan1_talk', '谁跟他们一家，我排队上厕所的'],
    win3: ['', '厕所没人，你们排的是拍照的队'],
  },
  people: {
    nan2: figure(scholar, stands(-280, BACK)),
    nan1: figure(emperor, stands(-95, BACK)),
    nv1: figure(lady, stands(95, BACK)),
    nv2: figure(rider, stands(275, BACK)),
    nv3: figure(maid, stands(-275, FRONT)),
    nv5: figure(empress, stands(-92, FRONT)),
    nv4: figure(warrior, stands(92, FRONT)),
    nv6: figure(singer, stands(278, FRONT)),
  },
  faults: {
    nan2_tou: {
      on: ['nan2', 'face'],
      swipe: 'left',
      hides: 'face',
      shows: 'smile',
      tips: '左滑书生的馋脸',
      says: '没看他，我数前面还有几个',
    },
    nan2_shou: { on: ['nan2', 'handRight'], hides: 'nan2_shou', tips: '点击书生的手机', says: '赶考呢，手机得上交' },
    nv4_maozi: {
      on: ['nv4', 'hat'],
      swipe: 'up',
      hides: 'nv4_maozi1',
      shows: 'nv4_maozi2',
      tips: '上滑生日帽',
      says: '说是过生日，他们才让我插队',
    },
    nv4_weijin: {
      on: ['nv4', 'neck'],
      hold: 1,
      hides: 'nv4_weijin',
      tips: '长按绿围巾',
      says: '租衣服送的，三十八度也得戴',
    },
    tassel1: {
      on: ['nv1', 'belly', 38, -20],
      onto: 'nv5',
      hides: 'nv1_liushu2',
      shows: 'nv1_liushu1',
      takes: { nv5: 'nv5_liushu2' },
      gives: { nv5: 'nv5_liushu1' },
      clears: 'tassel2',
      tips: '拖动蓝衣女子的金流苏给皇后',
      says: '金的押金八十，蓝的押金五十',
    },
    tassel2: {
      on: ['nv5', 'belly', 38, -20],
      like: 'tassel1',
      onto: 'nv1',
      hides: 'nv5_liushu2',
      shows: 'nv5_liushu1',
      takes: { nv1: 'nv1_liushu2' },
      gives: { nv1: 'nv1_liushu1' },
      clears: 'tassel1',
    },
    nv2_qitou: {
      on: ['nv2', 'hat'],
      swipe: 'up',
      hides: 'nv2_qitou1',
      shows: 'nv2_qitou2',
      tips: '上滑紫衣女子的头盔',
      says: '一路闯着来的，哪顾得上摘',
    },
    nv2_qiaojiao: {
      on: ['nv2', 'knees'],
      place: { size: [180, 290] },
      swipe: 'down',
      acts: 'nv2',
      tips: '下滑盘着腿的女子',
      says: '别让我站，一站就想跑',
    },
    nan1_shou: {
      on: ['nan1', 'handRight'],
      hides: 'nan1_shou1',
      tips: '点击皇上的奶茶',
      says: '拿走，朕一口也不敢再喝',
    },
    nan1_biaoqing: {
      on: ['nan1', 'face'],
      hides: 'face',
      shows: 'smile',
      tips: '点击皇上的坏笑',
      says: '朕没坏笑，朕在咬牙',
    },
    nan1_mao: {
      on: ['nan1', 'hat'],
      hides: 'nan1_maozi',
      shows: 'hat',
      tips: '点击皇上的安全帽',
      says: '朕的皇宫，昨天刚封顶',
    },
    crown: {
      on: ['nv3', 'hat'],
      onto: 'nv5',
      hides: 'nv3_maozi1',
      shows: 'nv3_maozi2',
      takes: { nv5: 'nv5_maozi1' },
      gives: { nv5: 'crown' },
      clears: 'straw',
      tips: '拖动宫女头上的凤冠给皇后',
      says: '凤冠三斤重，谁爱戴谁戴',
    },
    straw: {
      on: ['nv5', 'hat'],
      like: 'crown',
      onto: 'nv3',
      hides: 'nv5_maozi1',
      shows: 'crown',
      takes: { nv3: 'nv3_maozi1' },
      gives: { nv3: 'nv3_maozi2' },
      clears: 'crown',
    },
    nv3_lian: { on: ['nv3', 'face'], hides: 'nv3_lian', tips: '点击宫女的墨镜', says: '墨镜一摘，前面还有七个呀' },
    nv6_huatong: {
      on: ['nv6', 'handLeft'],
      swipe: 'down',
      hides: 'nv6_huatong',
      tips: '下滑粉衣女子的话筒',
      says: '不唱了，高音一上去要坏事',
    },
    nv5_tou: {
      on: ['nv5', 'face'],
      swipe: 'right',
      hides: 'face',
      shows: 'smile',
      tips: '右滑皇后的冷脸',
      says: '本宫不是高冷，是不敢笑',
    },
  },
  game: {
    town: picture(backdrop('ancientStreet')),
    gan: picture(ground('#8d6a50').art!, { at: [275, 110], size: [14, 230] }),
    sign: picture(
      ground('#2f5fa8').art!,
      { at: [275, 245], size: [120, 62] },
      { text: words('厕所', { letters: 34, color: '#ffffff' }) },
    ),
  },
});
