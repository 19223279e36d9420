// Her ex has died, and four others whom he left sit in the front row. They compare what he promised them, and his
// portrait looks the other way.

import { dot, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';

/**
 * Used both for the picture on the choice and for what she then puts on, so the two can't drift
 * apart. The same goes for the constants below.
 */
const BLACK = { color: 'black', neck: 'v', sleeve: 'long' } as const;
const HEARTS = { color: 'yellow', print: 'stars', printColor: 'red' } as const;
/**
 * The two skirts differ mostly in length and flare: 0.85 and 20 here against 0.5 and 70 for the
 * tutu, which is why the tutu blocks the view of the rows behind.
 */
const LONG = { color: 'black', length: 0.85, flare: 20 } as const;
const TUTU = { color: 'pink', length: 0.5, flare: 70, hem: 'wavy', folds: 6 } as const;
/**
 * Goes into the coat three times: into the drawing and the box of the picture below, and into the
 * coat she wears.
 */
const LEATHER = { color: '#5b4a5e', length: 0.15 } as const;
/** Down both fronts of the jacket. */
const studs = drawing(
  () =>
    repeat(
      8,
      i =>
        dot(-37 - (i > 4 ? 3 : 0), 216 + i * 19, 4, '#dfe6f2') + dot(37 + (i > 4 ? 3 : 0), 216 + i * 19, 4, '#dfe6f2'),
    ),
  () => ({ x: -70, y: 210, width: 140, height: 146 }),
);
/**
 * The picture on the choice: the studs are appended after the coat, because what comes later in an
 * SVG is painted on top. The box is the coat's alone, so the studs have to lie within it; for i =
 * 5, for instance, a pair sits at x -40 and 40, y 311. On her the coat is already worn, so there
 * the studs are added as an icon of their own with a z.
 */
const studded = drawing(
  () => outfit('coat', LEATHER).svg() + studs.svg(),
  () => outfit('coat', LEATHER).box(),
);

/**
 * She wears 'nothing' because her pyjamas are two slots, which lets the steps take them off one at
 * a time: yifu goes when the top is chosen, kuzi when the skirt is. The steps name these slots in
 * hides, so a slot renamed here has to be renamed there. Until the fifth step she therefore stands
 * in a new top and her old pyjama trousers.
 */
const woman = person('woman', {
  hair: 'tangled',
  hairColor: 'brown',
  wears: 'nothing',
  shoes: 'slippers',
  shoeColor: 'pink',
  slots: {
    kuzi: { wear: 'trousers', color: 'sky', print: 'dots', ease: 5 },
    yifu: { wear: 'top', color: 'sky', print: 'dots', sleeve: 'long', loose: 0.6 },
  },
  acts: {
    at_start: { motion: 'think', mood: 'shocked' },
    at_start_2: { motion: 'handsOnHips', mood: 'smug' },
    at_won_2: { motion: 'crossArms', mood: 'bored' },
    at_lost_2: { motion: 'angry', mood: 'angry' },
  },
});
/**
 * Read by the same index as the hair colours in ex, so both lists need the same length and order.
 */
const EXES = ['bob', 'bun', 'wavy', 'short'] as const;
/**
 * Takes 0 to 3: ex(2), for example, has wavy red hair. The ! only quiets the type checker, so with
 * a 4 both the hair and its colour would be undefined. All four share the acts and react as one
 * row, though the bubble ex_talk belongs to qian1 alone.
 */
const ex = (i: number) =>
  person('woman', {
    hair: EXES[i]!,
    hairColor: (['black', 'brown', 'red', 'chestnut'] as const)[i]!,
    wears: 'evening',
    color: 'black',
    acts: {
      at_won: { motion: 'talk', mood: 'sad' },
      at_won_2: { motion: 'still', mood: 'shocked' },
      at_won_3: { motion: 'angry', mood: 'angry' },
      at_lost: { motion: 'point', mood: 'bored' },
    },
  });
/** Of the dead man, and of the back of his head. */
const portraitOf = (view: 'front' | 'back', hidden = false) =>
  group(
    {
      [`kuang_${view}`]: picture('pictureFrame', { size: 210 }),
      [`xiang_${view}`]: picture(portrait(person('man', { view, hair: 'slick', wears: 'suit', mood: 'smug' })), {
        size: 140,
      }),
    },
    { at: [135, 190], hidden },
  );

/**
 * Steps that replace something name it in hides; shawl, flower and bag are simply added. In
 * lostWith a key is a step, or a step and its choice: 3_2 is the second choice of the third step,
 * the studded jacket, and 4_1 the straw hat. Those get the line loud instead of lost. On won_3 the
 * portrait from the front gives way to the one from behind; both are placed at [135, 190], so he
 * seems to turn round. The last step is won by its third choice, which 'away' opens.
 */
export default dressUpScene({
  id: 28045,
  name: '前任葬礼穿什么',
  title: '穿体面点，去前任的葬礼',
  levelType: '变美',
  view: {
    at: [0, -130],
    width: 720,
    of: {
      hall0: picture(backdrop('room', 'sunless')),
      yi0: group({ xiang0: portraitOf('front') }, { at: [20, -310] }),
      a0: figure(
        person('woman', { hair: 'long', hairColor: 'brown', wears: 'evening', color: 'black', mood: 'bored' }),
        { at: [-130, -560] },
      ),
    },
  },
  bubbles: {
    nv_talk: { at: [0, 0] },
    nv_talk2: { at: [-50, -10], who: 'jiesuan_nv' },
    ex_talk: { at: [-250, 60], who: 'qian1' },
  },
  speaks: 'nv_talk',
  lostWith: { loud: ['2', '3_2', '4_1', '5'] },
  puffs: 'never',
  lines: {
    start: ['nv_talk', '前男友走了，我得穿体面点去送送'],
    start_2: ['nv_talk', '听说他的前女友都来'],
    won: ['ex_talk', '他说过，这辈子只爱我一个'],
    won_2: ['nv_talk2', '巧了，我也有这一句'],
    won_3: ['ex_talk', '海边那套房，他到底许给了几个'],
    lost: ['ex_talk', '妹妹，你们馆里几点开席'],
    loud: ['ex_talk', '妹妹，唱歌的在隔壁楼'],
    lost_2: ['nv_talk2', '我也是前女友'],
    nothing: ['nv_talk', '站着发呆，人都散了'],
  },
  steps: [
    {
      asks: '头发得顺，不能像哭过',
      hides: ['hair'],
      left: ['卷发棒', 'curlingIron', '像是刚听到消息', { hair: 'curly', color: 'brown' }],
      right: ['护发素', 'tube', '甩一下，他就翻篇了', { hair: 'long', color: 'brown' }],
      answer: 'right',
    },
    {
      asks: '上身要庄重，还得耐脏',
      hides: ['yifu'],
      left: ['黑上衣', outfit('top', BLACK), '哭没哭，谁也看不出来', { wear: 'top', ...BLACK }],
      right: ['情侣衫', outfit('top', HEARTS), '背后还印着他的名字', { wear: 'top', ...HEARTS }],
      answer: 'left',
    },
    {
      asks: '灵堂里冷，肩上披点啥',
      left: ['黑披肩', 'alone', '暖和，比他会疼人', { look: 'shawl', color: 'black' }],
      right: [
        '铆钉皮衣',
        studded,
        '门口问我带了几个人',
        [
          { wear: 'coat', ...LEATHER },
          { icon: studs, at: 'chest', size: 146, dy: 24, z: 53 },
        ],
      ],
      answer: 'left',
    },
    {
      asks: '头上戴点小的，别抢他风头',
      left: ['大草帽', 'head', '遗像都让我挡住了', { look: 'strawHat' }],
      right: [
        '小白花',
        'icon:white-flower',
        '戴上，纪念他欠的三顿饭',
        { icon: 'white-flower', at: 'head', size: 70, dx: 50, dy: 20 },
      ],
      answer: 'right',
    },
    {
      asks: '睡裤换掉，一会还得鞠躬',
      hides: ['kuzi'],
      left: ['黑长裙', outfit('skirt', LONG), '鞠三个躬，裙子一声没吭', { wear: 'skirt', ...LONG }],
      right: ['蓬蓬纱裙', outfit('skirt', TUTU), '一鞠躬，后面两排看不见了', { wear: 'skirt', ...TUTU }],
      answer: 'left',
    },
    {
      asks: '走进去的时候，要有声音',
      hides: ['shoes'],
      left: [
        '毛拖鞋',
        drawProp('slippers', { color: 'sky' }),
        '悄悄地，像来蹭饭的',
        { shoes: 'slippers', color: 'sky' },
      ],
      right: [
        '高跟鞋',
        drawProp('highHeel', { color: 'red' }),
        '嗒嗒嗒，哭的都停下来看我',
        { shoes: 'heels', color: 'red' },
      ],
      answer: 'right',
    },
    {
      asks: '旧东西一件都不想带，总得拎点啥',
      left: [
        '他送的花',
        'icon:wilted-flower',
        '塑料的，送来那天就是蔫的',
        { icon: 'wilted-flower', at: 'handRight', size: 110 },
      ],
      right: ['合影', 'photo', '他闭着眼，我也瞎了眼', { icon: 'draw:photo', at: 'handRight', size: 110 }],
      third: ['手提包', 'icon:handbag', '空的，去装他答应过的东西', { icon: 'handbag', at: 'handRight', size: 130 }],
      opening: 'away',
      answer: 'third',
    },
  ],
  s1: {
    bedroom: picture(backdrop('bedroom', 'evening')),
    nv: figure(woman, { at: [0, -540] }),
  },
  s2: {
    hall: picture(backdrop('room', 'sunless')),
    before_won_3: portraitOf('front'),
    after_won_3: portraitOf('back', true),
    hua1: picture('icon:white-flower', { at: [15, 130], size: 80 }),
    hua2: picture('icon:white-flower', { at: [255, 130], size: 80 }),
    qian1: figure(ex(0), { at: [-300, -420], scale: 0.72 }),
    qian2: figure(ex(1), { at: [-165, -400], scale: 0.72 }),
    qian3: figure(ex(2), { at: [110, -400], scale: 0.72 }),
    qian4: figure(ex(3), { at: [270, -430], scale: 0.74 }),
    jiesuan_nv: figure(woman, { at: [-30, -610], scale: 0.98 }),
  },
});
