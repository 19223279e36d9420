// A strong man and a thin one have swapped their muscles overnight. One of them trains to get his back,
// the other one thinks that they stay by themselves. Two bodies, and each has the other one's habits.

import { line, oval, path, repeat } from '../../../art/draw.ts';
import { type Drawing, drawing, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { pairStoryScene } from './pairStory.scene.ts';

/**
 * The two users write it in shorthand as `{ hidden }`, so the name itself becomes the option key
 * and renaming it would pass a different option. It is set on the evening gym in `map2` and on
 * `page_lost` in `map3`, both of which are listed after a scene they would otherwise cover from
 * the start.
 */
const hidden = true;
/**
 * `held` compares this with exact strings, so the `draw:` prefix matters. `rests('draw:sofa')`
 * puts the sofa at the feet with size 330, while plain 'sofa', which is what the choice uses for
 * its own picture, would land in the right hand at 100. A `Drawing` equals none of those strings
 * and goes to the hand too. Only that last case uses `size`: `trains('draw:treadmill')` passes
 * 110, but the treadmill still comes out at 290.
 */
type Thing = string | Drawing;
/** In his hand, or under his feet and behind him. */
const held = (icon: Thing, size = 100) =>
  icon === 'draw:treadmill'
    ? ({ icon, at: 'feet', size: 290, dy: 12, z: -9 } as const)
    : icon === 'draw:sofa'
      ? ({ icon, at: 'feet', size: 330, dy: -20, z: -9 } as const)
      : icon === 'draw:barbell'
        ? ({ icon, at: 'chest', size: 300, dy: 40, z: 95 } as const)
        : ({ icon, at: 'handRight', size } as const);
/**
 * Later shapes paint over earlier ones, so the order is plate, meat, then the three stripes;
 * moving the plate down would bury the meat. The stripes keep the same slant because both ends
 * shift by 20 for each `i`: with i = 1 the stripe runs from 68,32 to 60,58. The result serves both
 * as the picture of the first choice and as the thing held through `trains(breast)`.
 */
const breast = drawing(
  () =>
    oval(70, 62, 68, 26, '#ffffff') +
    oval(70, 58, 54, 19, '#dfe6f2') +
    path('M26 54 Q34 18 76 20 Q120 24 116 50 Q100 70 66 66 Q36 68 26 54 Z', '#f0c48e') +
    repeat(3, i =>
      line(
        [
          [48 + i * 20, 32],
          [40 + i * 20, 58],
        ],
        '#b97a45',
        5,
      ),
    ),
);
/**
 * The shirt carries a build of its own, so it has to change together with the body.
 * `trains('draw:dumbbell', 'normal')` therefore shows the dumbbell, a normal body and this shirt
 * with build 'normal', and hides `ti` and `yi`, the slim body and shirt he starts in. Without a
 * build, as with the treadmill, nothing but the thing is added, and body and shirt stay as they
 * are.
 */
const RED = { wear: 'tshirt', color: 'red' } as const;
/**
 * `rests` pairs this shirt with the second man's body in the same way, only downwards: muscular at
 * the start, 'normal' with the hotpot in the third step, 'slim' with the phone in the sixth. The
 * phone also passes '火锅', the label of the choice that brought the normal body, because hiding
 * `ti` and `yi` covers just the starting pair. The barbell passes '哑铃' for the first man for the
 * same reason. Rename such a label and its entry in `hides` must follow.
 */
const YELLOW = { wear: 'tshirt', color: 'yellow' } as const;
/**
 * Body and shirt vary from picture to picture, so the hair is what keeps him recognisable. He is
 * muscular in `map1`, slim in `people` and slim again in `page_lost`, with this hair spread into
 * each of them.
 */
const trainer = { hair: 'spiky', hairColor: 'black' } as const;
/**
 * He runs the opposite way: slim in `map1`, muscular in `people` and in `page_lost`. Change his
 * hair here and not in a single figure, or he turns into somebody else between two pages.
 */
const idler = { hair: 'messy', hairColor: 'brown' } as const;
/** Training makes one of them stronger. The other one only holds the thing. */
const trains = (icon: Thing, build?: 'normal' | 'muscular', hides: readonly string[] = []) => ({
  first: {
    shows: [held(icon, 110), ...(build ? [{ body: build } as const, { ...RED, build } as const] : [])],
    hides: build ? ['ti', 'yi', ...hides] : hides,
  },
  second: { shows: held(icon, 110) },
});
/** … and whoever rests gets weaker. */
const rests = (icon: Thing, build?: 'normal' | 'slim', hides: readonly string[] = []) => ({
  first: { shows: held(icon) },
  second: {
    shows: [held(icon), ...(build ? [{ body: build } as const, { ...YELLOW, build } as const] : [])],
    hides: build ? ['ti', 'yi', ...hides] : hides,
  },
});

/**
 * In each step `first` names the side meant for the man in red, and the other side is for the man
 * in yellow, so swapping `left` and `right` means changing `first` too. In `says` and `wrong` the
 * red one's line comes first. A wrong pick changes no body, since `trains` gives the yellow man
 * just the thing and `rests` does so for the red one. For the lost page, `ends` moves both men out
 * to x -900 and 900, and `page_lost` has its own pair on the places they leave, -180 and 190, at
 * the same scale 0.95.
 */
export default pairStoryScene({
  id: 27714,
  name: '一觉醒来肌肉没了',
  title: '帮红衣服的他练回来',
  levelType: '搞笑',
  view: {
    at: [0, -165],
    width: 720,
    of: {
      gym0: picture(backdrop('gym')),
      shou0: figure(person('man', { ...trainer, wears: 'tshirt', color: 'red', build: 'slim', mood: 'shocked' }), {
        at: [-140, -560],
      }),
      zhuang0: figure(person('man', { ...idler, wears: 'tshirt', color: 'yellow', build: 'muscular', mood: 'smug' }), {
        at: [140, -560],
      }),
    },
  },
  calls: '红衣服的他',
  inHand: true,
  caption: '第二天早上',
  people: [
    person('man', {
      ...trainer,
      wears: 'nothing',
      shoes: 'sneakers',
      shoeColor: 'red',
      slots: {
        ti: { body: 'slim' },
        ku: { wear: 'trousers', color: 'navy' },
        yi: { ...RED, build: 'slim' },
        huzi: { look: 'beard', color: 'black' },
        zang: { look: 'dirty' },
      },
      acts: {
        at_start: { motion: 'still', mood: 'shocked' },
        at_won: { motion: 'still', mood: 'smug' },
        at_won_2: { motion: 'handsOnHips', mood: 'smug' },
        at_12_1: { pose: 'sit', motion: 'idle', mood: 'sad' },
        at_5_1: { motion: 'carry', mood: 'joy' },
      },
    }),
    person('man', {
      ...idler,
      wears: 'nothing',
      shoes: 'sneakers',
      shoeColor: 'yellow',
      slots: {
        ti: { body: 'muscular' },
        ku: { wear: 'trousers', color: 'navy' },
        yi: { ...YELLOW, build: 'muscular' },
      },
      acts: {
        wrong: { motion: 'nod', mood: 'smug' },
        at_start2: { motion: 'handsOnHips', mood: 'smug' },
        at_2_2: { pose: 'sit', motion: 'idle', mood: 'smug' },
        at_6_2: { motion: 'still', mood: 'shocked' },
        at_15_2: { motion: 'carry', mood: 'smug' },
        at_won: { motion: 'angry', mood: 'angry' },
        at_won_3: { motion: 'stomp', mood: 'angry' },
      },
    }),
  ],
  bubbles: {
    talk1: { at: [-160, 0], who: ['a1', 'end1', 'nv1'] },
    talk2: { at: [160, 0], who: ['a2', 'end2', 'zhuang', 'nv2'], tail: 'right' },
    tu_talk: { at: [20, 110] },
  },
  lines: {
    begin: ['talk1', '顿顿鸡胸肉，就换这一身'],
    begin_2: ['talk2', '要是睡一觉就能长就好了'],
    start: ['talk1', '我的肌肉呢，胡子倒是长了'],
    start2: ['talk2', '真长了，还挺合身'],
    won: ['talk2', '我的肌肉呢，谁给穿走了'],
    won_2: ['talk1', '它认识路，自己回来的'],
    won_3: ['talk2', '那昨晚那张健身卡，退给我'],
    lost: ['tu_talk', '哥哥真壮，合个影吧'],
    lost_2: ['talk2', '没练，睡出来的'],
  },
  steps: [
    {
      asks: '早饭，一个要长肉，一个要省事',
      left: ['鸡胸肉', breast, trains(breast)],
      right: ['炸薯条', 'icon:french-fries', rests('french-fries')],
      first: 'left',
      says: ['又是你，老朋友', '肌肉都有了，吃啥不一样'],
      wrong: ['嘎嘣脆，就是肉不肯来', '这么干，我得就着奶茶吃'],
    },
    {
      asks: '饭后干点啥',
      left: ['沙发', 'sofa', rests('draw:sofa')],
      right: ['哑铃', 'dumbbell', trains('draw:dumbbell', 'normal')],
      first: 'right',
      says: ['一百下，胳膊想起我来了', '往这一靠，沙发都夸我壮'],
      wrong: ['靠着靠着，又瘦了一圈', '两根手指就行，没意思'],
    },
    {
      asks: '上午的课，一个动腿，一个动嘴',
      left: ['跑步机', 'treadmill', trains('draw:treadmill')],
      right: ['火锅', 'hotpot', rests('draw:hotpot', 'normal')],
      first: 'left',
      says: ['跑了十公里，还在原地', '奇怪，袖子怎么松了'],
      wrong: ['吃饱了，练不动了', '跑两步，风都躲着我'],
    },
    {
      asks: '他这一脸胡子，教练都认不出来',
      left: ['游戏机', 'icon:video-game', rests('video-game')],
      right: [
        '剃须刀',
        'shaver',
        {
          first: { shows: held('draw:shaver'), hides: ['huzi', 'zang'] },
          second: { shows: held('draw:shaver') },
        },
      ],
      first: 'right',
      says: ['刮完一看，原来我在下面', '大拇指练得最好'],
      wrong: ['玩到天黑，胡子打结了', '我又没胡子，刮个寂寞'],
    },
    {
      asks: '最难的一样来了',
      left: ['杠铃', 'barbell', trains('draw:barbell', 'muscular', ['哑铃'])],
      right: ['奶茶', 'icon:bubble-tea', rests('bubble-tea')],
      first: 'left',
      says: ['起，连眉毛都举起来了', '加珍珠，加椰果，加一觉'],
      wrong: ['喝完，珍珠比我有劲', '举一下就行了吧，拍照没'],
    },
    {
      asks: '睡前，一个拉伸，一个躺平',
      left: ['手机', 'phone', rests('mobile-phone', 'slim', ['火锅'])],
      right: ['瑜伽垫', 'yogaMat', trains('draw:yogaMat')],
      first: 'right',
      says: ['拉一拉，明天更大一号', '我胳膊呢，怎么举不动手机了'],
      wrong: ['刷了三百个健身视频，没练', '垫子真软，我睡这了'],
    },
  ],
  map1: {
    gym: picture(backdrop('gym', 'evening')),
    a1: figure(
      person('man', {
        ...trainer,
        wears: 'tshirt',
        color: 'red',
        build: 'muscular',
        slots: { ku: { wear: 'trousers', color: 'navy' } },
        acts: { at_begin: { motion: 'handsOnHips', mood: 'smug' } },
      }),
      { at: [-150, -540] },
    ),
    a2: figure(
      person('man', {
        ...idler,
        wears: 'tshirt',
        color: 'yellow',
        build: 'slim',
        shoes: 'sneakers',
        shoeColor: 'yellow',
        slots: { ku: { wear: 'trousers', color: 'navy' } },
        acts: { at_begin_2: { motion: 'think', mood: 'sleepy' } },
      }),
      { at: [150, -540] },
    ),
  },
  map2: { room: picture(backdrop('gym')), after_hint_6: picture(backdrop('gym', 'evening'), { hidden }) },
  map3: {
    gym2: picture(backdrop('gym', 'evening')),
    page_lost: group(
      {
        beach: picture(backdrop('seaside')),
        tu: figure(
          person('woman', {
            hair: 'long',
            wears: 'hoodie',
            color: 'white',
            slots: { er: { look: 'bunnyEarsHat' }, ji: { icon: 'camera', at: 'handRight', size: 90 } },
            acts: { at_lost: { motion: 'clap', mood: 'love' } },
          }),
          { at: [20, -400], scale: 0.86 },
        ),
        // Each has the other one's body again, whatever he did for it.
        shou: figure(
          person('man', {
            ...trainer,
            wears: 'tshirt',
            color: 'red',
            build: 'slim',
            slots: {
              ku: { wear: 'trousers', color: 'navy' },
              before_4_1: { look: 'beard', color: 'black' },
              before_4_2: { look: 'dirty' },
            },
            acts: { animation: { motion: 'still', mood: 'cry' } },
          }),
          { at: [-180, -560], scale: 0.95 },
        ),
        zhuang: figure(
          person('man', {
            ...idler,
            wears: 'tshirt',
            color: 'yellow',
            build: 'muscular',
            shoes: 'sneakers',
            shoeColor: 'yellow',
            slots: { ku: { wear: 'trousers', color: 'navy' } },
            acts: {
              at_lost: { motion: 'handsOnHips', mood: 'smug' },
              at_lost_2: { motion: 'happy', mood: 'smug' },
            },
          }),
          { at: [190, -560], scale: 0.95 },
        ),
      },
      { hidden },
    ),
  },
  ends: [
    { at: [-180, -560], lost: [-900, -560], scale: 0.95 },
    { at: [190, -560], lost: [900, -560], scale: 0.95 },
  ],
});
