// Half an hour to the wedding, and everything comes down in pairs.
// They change places so often that they can't stop for the photo.

import { drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { BY_PANELS, dressUpScene } from './dressUp.scene.ts';

/**
 * Has the color of TRAIN, because the halves come down in steps 3 and 4 and have to look like one
 * dress; change them together. Whoever stands on the right in step 3 wears this, the groom
 * included.
 */
const BODICE = { color: '#ffd3e3', neck: 'bare', sleeve: 'none', to: 'waist', drop: 8 } as const;
/**
 * Falls on the left in step 4, while the answer there is 'right': answers name the side where the
 * groom belongs, and he should be under the trousers.
 */
const TRAIN = { color: '#ffd3e3', length: 0.97, flare: 70, folds: 6, hem: 'wavy' } as const;
/**
 * Gives its navy to the coat of step 3 and the trousers of step 4, so they make one suit. The
 * shirt under the coat writes its red tie out again; change the two together.
 */
const JACKET = { color: 'navy', tie: 'red' } as const;

/**
 * What both start in. huzi is here, hidden, for the bride as well: if the two stand the wrong way
 * round in step 5, she gets look 5_1, which takes huzi off. The dirt, zang, goes with look 7_0,
 * which wear() gives to both of them at once.
 */
const untidy = {
  wears: 'nothing',
  shoes: 'none',
  slots: {
    kuzi: { wear: 'trousers', color: 'sky', print: 'dots', ease: 5, flare: 7 },
    yifu: { wear: 'top', color: 'sky', print: 'dots', sleeve: 'long', loose: 0.6, collar: 'white' },
    huzi: { look: 'moustache', color: 'black', hidden: true },
    zang: { look: 'dirty' },
  },
} as const;
/**
 * The slots key replaces the whole object from ...untidy, so untidy.slots is spread again; without
 * that he would lose his pyjamas and the dirt. His own huzi then overrides the hidden one and
 * shows. zhangyin waits for at_lost_3, when the 'slap' sounds. The hints of steps 4 and 7 put him
 * back to idle after his searches at 3_1 and 6_2.
 */
const groom = person('man', {
  ...untidy,
  hair: 'messy',
  slots: { ...untidy.slots, huzi: { look: 'moustache', color: 'black' }, zhangyin: { look: 'slap', hidden: true } },
  acts: {
    at_right: { motion: 'happy', mood: 'joy' },
    at_wrong: { motion: 'scared', mood: 'shocked' },
    // He looks for the ring, in his pockets and in his shoes.
    at_3_1: { motion: 'handsOnHips', mood: 'worried' },
    at_hint_4: 'idle',
    at_6_2: { motion: 'bow', mood: 'worried' },
    at_hint_7: 'idle',
    at_start: { motion: 'scared', mood: 'shocked' },
    at_over: { motion: 'wave', mood: 'love' },
    at_won_2: { motion: 'walk', mood: 'shy' },
    at_lost_2: { motion: 'handsOnHips', mood: 'smug' },
    at_lost_3: { motion: 'shake', mood: 'dizzy', shows: ['zhangyin'] },
  },
});
/**
 * Takes the slots of untidy unchanged, so her moustache stays hidden. Her push at at_lost_3
 * belongs with his zhangyin and the sound at once_lost_3; keep the three on the same line.
 */
const bride = person('woman', {
  ...untidy,
  hair: 'tangled',
  acts: {
    at_start: { motion: 'shout', mood: 'worried' },
    at_over: { motion: 'wave', mood: 'love' },
    at_won_2: { motion: 'walk', mood: 'happy' },
    at_lost_2: { motion: 'still', mood: 'shocked' },
    at_lost_3: { motion: 'push', mood: 'angry' },
  },
});
/**
 * Her acts go with lines from her own bubble: won, won_3 and lost. At won_2 the bride talks and
 * the couple walks.
 */
const photographer = person('clerk', {
  wears: 'casual',
  slots: { camera: { icon: 'camera-with-flash', at: 'chest', size: 130 } },
  acts: {
    at_won: { motion: 'shout', mood: 'worried' },
    at_won_3: { motion: 'still', mood: 'dizzy' },
    at_lost: { motion: 'think', mood: 'worried' },
  },
});

/**
 * In a step, left and right are sides, not people, and answer is the side for the groom. He starts
 * on the left, as step 1 needs; step 2 wants 'right', so they change places, and so on up to step
 * 6. Level28043 relies on this order with WASHING = 7 and RING = 8, and its LEFT and RIGHT repeat
 * the -125 and 125 of nan and nv. In step 8 a bride on the right gets the third option, which
 * therefore lists the bouquet again beside the ring, while the groom gets the watch of 8_1.
 */
export default dressUpScene({
  id: 28043,
  sounds: { once_lost_3: { sound: 'slap' } },
  loses: BY_PANELS,
  name: '婚纱别给新郎穿',
  title: '帮助男女搭配婚礼的装扮',
  waits: true,
  set: { flightSeconds: 4 },
  levelType: '变美',
  lostWith: { dress: ['1', '3', '4', '6'] },
  seat: 'nv_box',
  copies: ['nan', 'jiesuan_nan', 'jiesuan_nv'],
  effect: 'hearts',
  lands: 100,
  view: { at: [0, -170], width: 700 },
  bubbles: {
    nv_talk: { at: [0, 0] },
    nan_talk2: { at: [-190, 30], who: 'jiesuan_nan' },
    nv_talk2: { at: [30, 10], who: 'jiesuan_nv' },
    she_talk: { at: [275, -60], tail: 'right' },
  },
  speaks: 'nv_talk',
  lines: {
    start: ['nv_talk', '老公，半小时后结婚，快起来'],
    start_2: ['nv_talk', '东西掉哪边归哪边，滑一下换位置'],
    over: ['nv_talk', '都穿好了，走，结婚去'],
    won: ['she_talk', '二位站好，别再换位置了'],
    won_2: ['nv_talk2', '换了一早上，腿停不下来了'],
    won_3: ['she_talk', '拍好了，四个人，全是虚的'],
    lost: ['she_talk', '新郎，你是不是忘了点啥'],
    lost_2: ['nan_talk2', '没忘呀，我连起床都没忘'],
    dress: ['she_talk', '请问，哪位是新娘'],
    dress_2: ['nan_talk2', '别说，穿着还挺合身'],
    lost_3: ['nv_talk2', '那你去敬酒，我回家睡觉'],
  },
  steps: [
    {
      asks: '新郎理头发，新娘戴头纱',
      left: ['发胶', 'sprayBottle', '开头不错，站着都能对', { hair: 'slick', color: 'black' }, ['hair']],
      right: [
        '头纱',
        'head',
        '老公，你头上那个是我的',
        [{ hair: 'bun', color: 'chestnut' }, { look: 'longVeil' }, { look: 'veilHat' }],
        ['hair'],
      ],
      tips: '不用滑动，让新娘站在头纱下面',
      answer: 'left',
    },
    {
      asks: '胸花别戴反，他一闻花就打喷嚏',
      left: ['鲜花', 'icon:rose', '他一路打喷嚏，司机都说保重', { icon: 'rose', at: 'chest', size: 64, dx: 32, z: 70 }],
      right: [
        '布花',
        'silkFlower',
        '戴对了，他一个喷嚏没打',
        { icon: 'draw:silkFlower', at: 'chest', size: 64, dx: 32, z: 70 },
      ],
      tips: '滑动换位置，让新娘站在鲜花下面',
      answer: 'right',
    },
    {
      asks: '睡衣脱了，换上身',
      hides: ['yifu'],
      left: [
        '西装',
        outfit('coat', JACKET),
        '他一穿上就翻兜，找啥呢',
        [
          { wear: 'top', color: 'white', collar: 'white', tie: 'red', sleeve: 'none' },
          { wear: 'coat', ...JACKET },
        ],
      ],
      right: ['婚纱上半身', outfit('top', BODICE), '老公，吸气，再吸', { wear: 'top', ...BODICE }],
      tips: '滑动换位置，让新娘站在婚纱下面',
      answer: 'left',
    },
    {
      asks: '还有下半身',
      hides: ['kuzi'],
      left: ['婚纱下半身', outfit('skirt', TRAIN), '老公，你踩着自己裙子了', { wear: 'skirt', ...TRAIN }],
      right: ['西裤', outfit('trousers', JACKET), '真长，能顺便把教堂拖了', { wear: 'trousers', ...JACKET }],
      tips: '滑动换位置，让新娘站在裙摆下面',
      answer: 'right',
    },
    {
      asks: '一个亲着扎，一个照着白',
      left: ['剃须刀', 'shaver', '光滑，亲一口不扎了', [], ['huzi']],
      right: ['口红', 'lipstick', '老公，这颜色你比我好看', { look: 'lipstick' }],
      tips: '滑动换位置，让新娘站在口红下面',
      answer: 'left',
    },
    {
      asks: '拍照要一样高，谁矮谁垫垫',
      hides: ['shoes'],
      left: [
        '高跟鞋',
        drawProp('highHeel', { color: 'pink' }),
        '老公，你怎么突然长高了',
        { shoes: 'heels', color: 'pink' },
      ],
      right: ['皮鞋', 'leatherShoes', '他连鞋里都倒了倒，找啥呢', { shoes: 'loafers', color: 'black' }],
      tips: '滑动换位置，让新娘站在高跟鞋下面',
      answer: 'right',
    },
    {
      asks: '俩人脸上都有灰，光一样洗不掉',
      left: ['毛巾', 'towel', '干擦，越擦越匀'],
      right: ['肥皂', 'icon:soap', '没水，脸上起皮了'],
      third: ['热毛巾', collage(['towel', 0, 0, 120], ['steam', 0, 78, 80]), '洗完一看，原来你长这样', [], ['zang']],
      opening: 'join',
      tip: '右滑毛巾，|左滑肥皂',
      answer: 'third',
    },
    {
      asks: '他闻不得花，咋老盯着花束看',
      left: ['手表', 'icon:watch', '花真香，就是少了点亮的', { icon: 'watch', at: 'handLeft', size: 50 }],
      right: ['花束', 'icon:bouquet', '老公，你捧花，我看表', { icon: 'bouquet', at: 'handRight', size: 110 }],
      third: [
        '钻戒',
        'icon:ring',
        '原来他找了一早上的是这个',
        [
          { icon: 'bouquet', at: 'handRight', size: 110 },
          { icon: 'ring', at: 'handLeft', size: 56 },
        ],
      ],
      opening: 'tapRight',
      tips: '让新娘站在右边，|点击花束',
      answer: 'third',
    },
  ],
  s1: {
    bedroom: picture(backdrop('weddingRoom')),
    nv_box: group(
      { nan: figure(groom, { at: [-125, 0], scale: 1 }), nv: figure(bride, { at: [125, 0], scale: 0.88 }) },
      { at: [0, -540], size: [500, 500], anchor: [0.5, 0] },
    ),
  },
  s2: {
    hall: picture(backdrop('wedding')),
    she: figure(photographer, { at: [290, -560], scale: 0.86 }),
    jiesuan_nan: figure(groom, { at: [-200, -500], scale: 0.95 }),
    jiesuan_nv: figure(bride, { at: [20, -500], scale: 0.88 }),
  },
});
