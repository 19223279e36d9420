// Grandmother must not be shocked, so she dresses as they do in the village, seven things
// of it, and brings small oranges. Grandmother didn't want to be behind the times either.

import { line } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { area, backdrop, collage, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { endlessWay, runScene } from './run.scene.ts';

const hidden = true;
const woman = (view: 'front' | 'back') =>
  person('woman', {
    view,
    hair: 'wavy',
    wears: 'evening',
    color: 'black',
    shoes: 'heels',
    mood: 'happy',
    acts: {
      at_8: { motion: 'give', mood: 'happy' },
      at_won: { motion: 'idle', mood: 'joy' },
      at_won_2: { motion: 'idle', mood: 'shy' },
      at_lost: { motion: 'shake', mood: 'cry' },
    },
  });
const SCARF = { look: 'hoodHat', color: 'red' } as const;
const padded = { color: 'red', sleeve: 'long', print: 'flowers', printColor: 'yellow', ease: 14, loose: 0.9 } as const;
/** With its sleeves, as it lies in a shop. */
const jacket = drawing(() => {
  const top = outfit('top', padded);
  const { x, y, width, height } = top.box();
  const sleeve = (from: number, to: number) =>
    line(`${x + width * from},${y + height * 0.24} ${x + width * to},${y + height * 0.78}`, '#f23d55', width * 0.2);
  return sleeve(0.22, -0.06) + sleeve(0.78, 1.06) + top.svg();
});
/** So thin that one sees through them. */
const stockings = drawProp('silkStockings', { color: '#3b2b46' });
/** All that is left of a sack. */
const oranges = collage(
  ['icon:tangerine', -34, 18, 74],
  ['icon:tangerine', 34, 18, 74],
  ['icon:tangerine', 0, 24, 74],
  ['icon:tangerine', -18, -22, 74],
  ['icon:tangerine', 20, -20, 74],
);
const grandma = person('oldWoman', {
  wears: 'modern',
  color: 'pink',
  mood: 'happy',
  slots: {
    jing: { look: 'sunglasses' },
    er: { look: 'headphones' },
    after_8: { icon: oranges, at: 'handRight', size: 130, hidden },
  },
  acts: {
    at_8: { motion: 'eat', mood: 'joy' },
    at_won: { motion: 'dance', mood: 'joy', hides: ['after_8'] },
    at_lost: { motion: 'handsOnHips', mood: 'angry' },
  },
});
export default runScene({
  id: 29554,
  name: '带橘子看外婆',
  title: '穿对衣服，带橘子看外婆',
  levelType: '搞笑',
  view: {
    at: [0, -70],
    width: 740,
    of: {
      village: picture(backdrop('village')),
      woman: figure(woman('front'), { at: [-170, -480] }),
      cock: picture('icon:rooster', { at: [60, -150], size: 170 }),
      orange: picture('icon:tangerine', { at: [230, -130], size: 200 }),
    },
  },
  sounds: { bgm: { music: 'home' } },
  voice: 'woman',
  bubbles: {
    talkNv: { at: [-140, 35], who: ['runner1', 'runner2'] },
    talkPo: { at: [180, 15], who: 'po2', tail: 'right' },
  },
  lines: {
    open: ['talkNv', '回村看外婆，她说穿暖和点'],
    open_2: ['talkNv', '我这身进村，狗都不认我'],

    nothing: ['talkRun', '不换一样，外婆要唠叨的'],
    end: ['talkNv', '外婆，我回来了，您在哪'],
    end_2: ['talkPo', '拎的啥，我数三下，快给我'],
    bag: ['talkPo', '包挺亮，里头装的是吃的吧'],
    8: ['talkNv', '砂糖橘，您慢慢剥'],
    kept: ['talkPo', '数完了，橘子你自己留着吧'],
    won: ['talkPo', '橘子放下，走，跟外婆蹦迪'],
    won_2: ['talkNv', '外婆等等，我秋裤太紧'],
    lost: ['talkPo', '你是来看我，还是来气我的'],
  },
  vain: { apo: ['talkPo', '来就来，手里那袋是给我的吧'] },
  runner: woman('back'),
  counts: 'icon:tangerine',
  from: 0,
  goal: 7,
  unit: 1,
  reach: 110,
  hintsFirst: true,
  stages: [
    {
      hint: '按住我拉过去，碰到哪件穿哪件',
      right: [
        '花棉袄',
        jacket,
        1,
        '一穿上，暖气费省了',
        [
          { wear: 'trousers', color: 'brown' },
          { wear: 'top', ...padded },
        ],
        ['clothes'],
      ],
      wrong: [
        '小裙子',
        outfit('skirt', { color: 'pink' }),
        0,
        '外婆会拿毯子把我卷起来',
        [
          { wear: 'skirt', color: 'pink' },
          { wear: 'top', color: 'pink' },
        ],
        ['clothes'],
      ],
    },
    {
      right: [
        '厚秋裤',
        outfit('jeans', { color: 'purple' }),
        1,
        '外婆隔着三层，也能摸出来',
        { wear: 'jeans', color: 'purple' },
      ],
      wrong: [
        '薄丝袜',
        stockings,
        0,
        '外婆问，这袜子咋破得这么匀',
        [
          { wear: 'shorts', color: 'brown' },
          { look: 'stockings', color: '#8a6a72' },
        ],
        ['s1_1_0'], // the trousers that came with the jacket
      ],
    },
    {
      right: [
        '大棉鞋',
        drawProp('slippers', { color: '#f23d55' }),
        1,
        '踩到啥，都像踩着云',
        { shoes: 'slippers', color: 'red' },
        ['shoes'],
      ],
      wrong: [
        '长筒靴',
        byItself({ shoes: 'boots', color: 'brown' }),
        0,
        '鸡窝门口，靴子陷进去了',
        { shoes: 'boots', color: 'brown' },
        ['shoes'],
      ],
    },
    {
      right: ['不化妆', 'icon:soap', 1, '外婆说，这才像我家的娃', { look: 'freckles' }],
      wrong: ['大墨镜', 'icon:sunglasses', 0, '村口大爷要给我带路', { look: 'sunglasses' }],
    },
    {
      hint: '前头咚咚响，外婆在干啥',
      right: [
        '一把瓜子',
        'seeds',
        1,
        '从村口嗑到门口，谁家的事都知道了',
        { icon: 'draw:seeds', at: 'handLeft', size: 90 },
      ],
      wrong: [
        '一杯咖啡',
        'icon:hot-beverage',
        0,
        '外婆说，药别空着肚子喝',
        { icon: 'hot-beverage', at: 'handLeft', size: 100 },
      ],
    },
    {
      right: ['红头巾', byItself(SCARF), 1, '三个大爷喊我回家吃饭，喊错人了', SCARF],
      wrong: ['大波浪', 'hairDryer', 0, '卷发筒忘了拆，鸡跟了我一路', { look: 'curlersHat' }],
    },
    {
      hint: '还没给外婆带礼物呢',
      right: ['砂糖橘', oranges, 1, '一路吃一路捡，还剩一堆', { icon: oranges, at: 'handRight', size: 130 }],
      wrong: ['名牌包', 'icon:handbag', 0, '外婆会往里装二十个鸡蛋', { icon: 'handbag', at: 'handRight', size: 130 }],
    },
  ],
  road: endlessWay(
    ['#b5d78a', '#e6cfa0', '#f5e8cc'],
    [
      picture('tree', { stands: [-372, 0], scale: 0.6 }),
      picture('icon:rooster', { stands: [330, -260], size: 90 }),
      picture('haystack', { stands: [-335, -335], scale: 0.5 }),
      picture('fence', { stands: [335, -586], scale: 0.5 }),
      picture('icon:tangerine', { stands: [-335, -780], size: 80 }),
    ],
  ),
  before: {
    street1: picture(backdrop('street')),
    runner1: figure(woman('front'), { at: [-130, -480] }),
    xiang: picture('suitcase', { stands: [110, -490] }),
  },
  won: {
    village2: picture(backdrop('village')),
    runner2: figure(woman('front'), { at: [-150, -480] }),
    after_end_2: group({ po2: figure(grandma, { at: [180, -480] }) }, { hidden }),
    after_8: group({ after_won: picture(oranges, { at: [40, -540], size: 130, hidden }) }, { hidden }),
    apo: area([260, 470], { at: [180, -250] }),
    // Whoever pulls her along, as on the way, hands them over, too.
    moveJu: group({ ju: picture(oranges, { at: [45, 0], size: 130 }) }, { at: [-107, -245], size: [300, 470], hidden }),
    shu: words('', { letters: 110, color: '#ffffff', rim: '#e8364f' }, { at: [0, 60], size: [200, 140] }),
  },
  afterwards: '拖动砂糖橘给外婆',
});
