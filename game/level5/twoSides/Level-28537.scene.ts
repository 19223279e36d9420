// Somebody has stolen the title of arm-wrestling champion. What comes with it is getting up at four,
// and what things are called makes hardship sound nice and leisure like training: the barbell is two doughnuts. In the end nobody wants it,
// but the old woman who has lifted a dumbbell behind them all the time. Her bowl has stood on such medals from the beginning.

import { line, group as moved, oval, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { twoSides } from './twoSides.scene.ts';

const hidden = true;
/** A shell with its kernel, seen from within. */
const half = (side: -1 | 1) =>
  moved(
    `translate(${side * 56} -50) rotate(${side * 20})`,
    oval(0, 0, 46, 56, '#9a6536') + oval(0, 0, 37, 46, '#f3d3a0') + line('0,-40 6,-14 -6,12 0,40', '#c68a52', 7),
  );
const cracked = drawing(
  () => half(-1) + half(1),
  () => ({ x: -120, y: -130, width: 240, height: 160 }),
);

/** Rain comes through it. */
const leaking = collage(
  ['icon:umbrella', 0, 0, 130],
  ['icon:hole', -26, 22, 26],
  ['icon:hole', 18, 34, 20],
  ['icon:droplet', -26, -10, 22],
  ['icon:droplet', -34, -40, 18],
  ['icon:droplet', 30, -12, 22],
);

/** A look tells better than a name whom they are for. */
const drink = collage(['icon:trophy', 0, 0, 120], ['straw', 20, 66, 80, -14], ['icon:lemon', -26, 54, 44, 30]);
const barbell = collage(
  [drawing(() => rect(-90, -5, 180, 10, '#8a8f99', 5)), 0, 0],
  ['icon:doughnut', -62, 0, 84],
  ['icon:doughnut', 62, 0, 84],
);
const hotBath = collage(['icon:hot-springs', 0, 78, 62], ['bathtub', 0, 0, 150], ['rubberDuck', 30, 46, 46]);
const coats = collage(
  ['icon:sun', 66, 84, 70],
  ['icon:coat', -46, -6, 96],
  ['icon:coat', 46, -6, 96],
  ['icon:coat', 0, -24, 100],
  ['icon:hot-face', 0, 56, 76],
);

/** Her lunch stands on what she has won. */
const coasters = (count: number) =>
  collage(
    ['stool', 0, 0, 130],
    ...Array.from({ length: count }, (_, i) => ['icon:sports-medal', (i - (count - 1) / 2) * 40, 22, 62, 180] as const),
    ['icon:steaming-bowl', 0, 92, 100],
  );

const SHORTS = { wear: 'shorts', color: 'red' } as const;
const STRIPES = { wear: 'burglar' } as const;
/** Whole, it goes on the ears, and in halves on the eyes. */
const NUT = {
  erji: { look: 'headphones', color: 'brown', hidden },
  used11: { look: 'sunglasses', color: 'brown', hidden },
} as const;
/** Eggs give one of them his arms back, and cake makes the other one round. For a bath he takes his shirt off. */
const champion = person('athlete', {
  mood: 'sad',
  wears: 'nothing',
  build: 'slim',
  slots: {
    before_3_1: { body: 'slim', skin: 'tan' },
    after_3_1: { body: 'muscular', skin: 'tan', hidden },
    old_3_1: { ...SHORTS, build: 'slim' },
    new_3_1: { ...SHORTS, build: 'muscular', hidden },
    xie: { shoes: 'sneakers', color: 'red' },
    before_1_1: { look: 'eyeBags' },
    used1: { icon: 'draw:dumbbell', at: 'handLeft', size: 110, hidden },
    used9: { wear: 'downJacket', color: 'cream', build: 'muscular', hidden },
    after_9_1: { look: 'scarf', color: 'red', hidden },
    new_9_1: { look: 'beanieHat', color: 'red', hidden },
    used7: { icon: leaking, at: 'handRight', size: 170, hidden },
    ...NUT,
  },
  acts: {
    animation: { motion: 'idle', mood: 'angry' },
    animation2: { motion: 'throw', mood: 'disgusted' },
    at_lose: {
      pose: 'floor',
      motion: 'shake',
      mood: 'cry',
      hides: ['xie', 'used1', 'used9', 'after_9_1', 'new_9_1', 'used7', 'erji', 'used11'],
    },
  },
});
const thief = person('man', {
  wears: 'nothing',
  hair: 'slick',
  mood: 'smug',
  slots: {
    before_4_2: { body: 'normal' },
    after_4_2: { body: 'fat', hidden },
    old_4_2: { ...STRIPES, build: 'normal' },
    new_4_2: { ...STRIPES, build: 'fat', hidden },
    xie: { shoes: 'sneakers', color: 'black' },
    pangxie: { shoes: 'sneakers', color: 'black', build: 'fat', hidden },
    after_2_2: { look: 'eyeBags', hidden },
    jiang: { icon: 'sports-medal', at: 'chest', size: 84 },
    used4: { icon: 'shortcake', at: 'handLeft', size: 100, hidden },
    shou: { ...SHORTS, color: 'yellow', build: 'normal', hidden },
    pang: { ...SHORTS, color: 'yellow', build: 'fat', hidden },
    used8: { icon: barbell, at: 'handRight', size: 150, hidden },
    after_10_2: { look: 'towelHat', color: 'white', hidden },
    zan: { icon: 'thumbs-up', at: 'handRight', size: 76, hidden },
    ...NUT,
  },
  acts: {
    animation: { motion: 'idle', mood: 'smug' },
    animation2: { motion: 'throw', mood: 'bored' },
    at_lose: { motion: 'wave', mood: 'joy', shows: ['zan'], hides: ['used8'] },
  },
});

export default twoSides({
  id: 28537,
  name: '冠军被偷了',
  title: '吃苦的给左，享福的给右',
  levelType: '动脑',
  view: { at: [0, -20], width: 740 },
  left: ['左边冠军', champion],
  right: ['右边小偷', thief],
  bubbles: {
    zuo_talk: { at: [-185, 110], who: 'cj2_man1Sk' },
    you_talk: { at: [185, 110], who: ['you1', 'you2'], tail: 'right' },
    rest_talk: { at: [-190, 60], who: 'zuo2' },
    jiao_talk: { at: [40, 176], who: 'lian', tail: 'right' },
  },
  vain: {
    item11Box: ['talk1', '你这是挠它痒痒呢，使劲呀'],
    granny: { item11Box: ['talk1', '大妈一捏，就剩粉了'], else: ['talk1', '别惹大妈，她举一下午了'] },
  },
  lines: {
    start: ['you_talk', '凭什么你就是冠军了，看我偷过来，以后我就是世界冠军了', 3.5],
    squeeze: ['talk1', '冠军从来不用锤子'],
    win: ['you_talk', '还你还你，冠军四点就得起床'],
    win2: ['rest_talk', '别还呀，我刚学会歇着'],
    win3: ['jiao_talk', '没人要呀，那我又能垫个碗'],
    lose: ['zuo_talk', '为什么，我还是打不过他，我失去的真的夺不回来了吗', 3.5],
  },
  gifts: [
    { name: '八十斤的小哑铃', what: 'dumbbell', left: '左手三千下，右手不服气', right: '这是凶器吧，拿远点' },
    { name: '练坐功的沙发', what: 'armchair', left: '坐下去，金牌就起不来了', right: '躺功第一，我站着都能睡' },
    { name: '一顿三十个的生鸡蛋', what: 'icon:egg', left: '吃了二十九个，这个留着孵鸡', right: '冠军不剥壳' },
    { name: '练腮帮子的蛋糕', what: 'icon:shortcake', left: '闻一下，得多跑八圈', right: '金牌味的，再来一块' },
    { name: '四点唱歌的闹钟', what: 'icon:alarm-clock', left: '四点了，我去叫鸡起床', right: '天都没亮，冠军也没亮' },
    { name: '冠军的大奖杯', what: drink, size: 160, left: '那是杯子，不是力气', right: '冰镇的，冠军就是这个味' },
    { name: '下雨不怕的大伞', what: leaking, left: '漏得好，边跑边洗澡', right: '冠军淋湿了，会生锈' },
    {
      name: '冠军专用大杠铃',
      what: barbell,
      size: 200,
      left: '这杠铃掉渣，越举越饿',
      right: '举一下，咬一口，越练越轻',
    },
    {
      name: '又软又暖的棉袄',
      what: coats,
      size: 155,
      left: '全穿上，大太阳底下跑八圈',
      right: '一出汗，金牌打滑',
    },
    { name: '冠军泡的冰水澡', what: hotBath, size: 155, left: '泡软了，还怎么举铁', right: '衣服脱了，冰凉了叫我' },
    {
      name: '没捏开的核桃',
      what: 'walnut',
      ready: [cracked, '捏开的苦核桃', '长按'],
      raw: '没捏开呀，那我当耳机了',
      left: '一捏两半，正好当护目镜',
      right: '壳当墨镜，苦仁我不吃',
    },
  ],
  scene: {
    gym: picture(backdrop('gym')),
    after_lose: picture('glow', { at: [218, -160], size: 620, hidden }),
    granny: figure(
      person('oldWoman', {
        slots: { k: { icon: 'draw:dumbbell', at: 'handRight', size: 150 } },
        acts: { animation: { motion: 'wave', mood: 'neutral' } },
      }),
      { at: [0, -330], scale: 0.56 },
    ),
    lunch: picture(coasters(2), { stands: [-8, -395], size: 110 }),
    used2: picture('armchair', { stands: [235, -385], size: 290, hidden }),
    used3: picture('icon:egg', { stands: [-325, -460], size: 40, hidden }),
    used5: picture('icon:alarm-clock', { stands: [-95, -440], size: 84, hidden }),
    used6: picture(drink, { stands: [95, -440], size: 110, hidden }),
    used10: picture(hotBath, { stands: [300, -485], size: 130, hidden }),
  },
  above: {
    scene1: group({
      tai: picture(backdrop('stage')),
      zuo1: figure(
        person('athlete', {
          slots: { before_start: { icon: 'sports-medal', at: 'chest', size: 90 } },
          acts: { animation: { motion: 'wave', mood: 'joy' }, at_start: { motion: 'still', mood: 'shocked' } },
        }),
        {
          at: [-170, -400],
          scale: 0.96,
        },
      ),
      you1: figure(
        person('man', {
          wears: 'burglar',
          hair: 'slick',
          slots: { after_start: { icon: 'sports-medal', at: 'chest', size: 84, hidden } },
          acts: { animation: { motion: 'sneak', mood: 'evil' } },
        }),
        {
          at: [180, -400],
          scale: 0.96,
        },
      ),
    }),
    winNode: group(
      {
        tai2: picture(backdrop('stage', 'evening')),
        lian: figure(
          person('oldWoman', {
            slots: { k: { icon: 'draw:dumbbell', at: 'handRight', size: 130 } },
            acts: { animation: { motion: 'wave', mood: 'neutral' }, at_win3: { motion: 'wave', mood: 'smug' } },
          }),
          {
            at: [0, -370],
            scale: 0.9,
          },
        ),
        sofa: picture('armchair', { stands: [-200, -430], size: 300 }),
        zuo2: figure(
          person('athlete', {
            pose: 'sit',
            slots: { cake: { icon: 'shortcake', at: 'handLeft', size: 100 } },
            acts: { animation: { motion: 'idle', mood: 'joy' } },
          }),
          {
            at: [-200, -430],
            scale: 0.96,
          },
        ),
        you2: figure(
          person('man', {
            build: 'fat',
            wears: 'burglar',
            hair: 'slick',
            slots: { before_win3: { icon: 'sports-medal', at: 'handLeft', size: 90 } },
            acts: { animation: { motion: 'cry', mood: 'cry' } },
          }),
          {
            at: [225, -420],
            scale: 0.96,
          },
        ),
        before_win3: picture(coasters(2), { stands: [10, -520], size: 190 }),
        after_win3: picture(coasters(3), { stands: [10, -520], size: 190, hidden }),
      },
      { hidden },
    ),
  },
});
