// Somebody wants to fish in peace, and eight people stand in line on the jetty to sell
// him something. He sells them his own things, each to whoever misses just that, and each
// falls into the water for it. What is sold is gone.

import { dot, oval } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import {
  type Art,
  backdrop,
  collage,
  conversation,
  figure,
  group,
  headOf,
  picture,
  STRUCK,
} from '../../../workshop/kit/index.ts';
import { leftTalk, ON_LEFT, PAIR, TALKS } from './replyDuel.scene.ts';

const hidden = true;
const GAP = 154;
const struck = { motion: 'shake', mood: 'dizzy', seconds: 1.5, loop: false, shows: ['bolt', 'soot'] } as const;
const acts = {
  ...TALKS,
  animation2: struck,
  animation3: { motion: 'faint', mood: 'dizzy', seconds: 0.9, shows: ['soot'] },
} as const;

type Options = NonNullable<Parameters<typeof person>[1]>;
/** There is air under its film. */
const bubbly = collage(
  ['icon:mobile-phone', 0, 0, 110],
  [
    drawing(() =>
      ['-14,-22 5', '6,-30 7', '14,-8 5', '-8,0 8', '10,14 6', '-14,24 5']
        .map(one => one.split(/[ ,]/).map(Number) as [number, number, number])
        .map(([x, y, radius]) => dot(x, y, radius, '#ffffff') + dot(x, y, radius - 2, '#a9dcf5'))
        .join(''),
    ),
    0,
    0,
  ],
);
const SELLERS = [
  ['man', 'umbrella', { wears: 'suit', hair: 'slick' }],
  ['man', 'draw:dumbbell', { wears: 'shorts', color: 'red' }],
  ['woman', 'house', { wears: 'suit', color: 'navy', hair: 'bob' }],
  ['boy', 'alarm-clock', { hair: 'messy' }],
  ['man', 'open-book', { wears: 'cardigan', color: 'teal', hair: 'tuft' }],
  ['woman', bubbly, { wears: 'casual', color: 'pink', hair: 'ponytail' }],
  ['man', 'memo', { wears: 'suit', color: 'brown', hair: 'curly' }],
  ['farmer', 'basket', {}],
] as const satisfies readonly (readonly [Parameters<typeof person>[0], string | Art, Options])[];
const sellers = SELLERS.map(([role, icon, how]) =>
  person(role, {
    ...how,
    slots: { bolt: STRUCK.bolt, soot: STRUCK.soot, ware: { icon, at: 'handRight', size: 110 } },
    acts,
  }),
);

const queue = Object.fromEntries(
  sellers.map((seller, i) => [`r${i + 1}`, figure(seller, { at: [95 + GAP * i, -440], scale: [-0.86, 0.86] })]),
);
/** As much water as hides a chin. */
const ripple = drawing(
  () => oval(60, 18, 60, 18, '#ffffff') + oval(60, 22, 54, 15, '#9fd6ec'),
  () => ({ x: 0, y: 0, width: 120, height: 37 }),
);
/** Her tail is part of her head's picture. */
const PONYTAIL = 5;
/** They swim. */
const heads = Object.fromEntries(
  SELLERS.flatMap(([role, , how], i) => {
    const [x, y] = [-35 + (i % 4) * 100 + (i > 3 ? 35 : 0), i > 3 ? -325 : -215];
    return [
      [
        `h${i + 1}`,
        picture(
          headOf(person(role, how)),
          i === PONYTAIL ? { at: [x + 10, y - 14], size: 116 } : { at: [x, y], size: 96 },
        ),
      ],
      [`water${i + 1}`, picture(ripple, { at: [x, y - 52], size: 106 })],
    ];
  }),
);

export default conversation({
  id: 25371,
  name: '一个人怼八个',
  title: '让推销的反过来买你的',
  loses: { at: 3, back: 'step' },
  levelType: '搞笑',
  view: PAIR,
  sounds: { hua: { sound: 'splash' } },
  visits: { to: [95, -295, 0.8] },
  bubbles: {
    role_talk: leftTalk(),
    other_talk: { at: [95, 75], who: 'anybody' },
    shui_talk: { at: [65, -155], voice: 'man', who: 'h2' },
  },
  asks: 'other_talk',
  replies: 'role_talk',
  lines: {
    lose: ['role_talk', '我买了一堆东西，就是没钓着鱼'],
    win: ['role_talk', '总算清静了，咦，鱼竿也卖了'],
    win2: ['shui_talk', '老板，你们公司还招人吗'],
  },
  steps: [
    {
      asks: '太阳这么大，要下雨了，先生买伞吧',
      replies: [
        ['卖墨镜', '您看这太阳，墨镜八折', '还真晃眼，给我来一副'],
        ['卖救生圈', '下大了，救生圈才管用', '你说的是下雨，还是发大水'],
        ['不下雨', '不会下雨的', '下了你可别后悔，先买一把'],
      ],
    },
    {
      asks: '哥，办张健身卡吧，我站一天了',
      replies: [
        ['卖小板凳', '小板凳二十块，坐着也能推销', '还真是，来一个'],
        ['卖救生圈', '救生圈套腰上，显瘦', '套上我更站不住了'],
        ['卖公鸡', '公鸡天天五点叫你跑步', '我站都站不住了，还跑'],
      ],
    },
    {
      asks: '老板，看套海景房吧，就是闻不见海',
      replies: [
        ['卖咸鱼', '这条咸鱼往屋里一挂，全是海', '有道理，给我包上'],
        ['卖救生圈', '住海边，得备个救生圈', '二十八楼，淹到我算我的'],
        ['没钱', '我没钱', '没关系，贷六十年'],
      ],
    },
    {
      asks: '叔，买个闹钟吧，就是老没电',
      replies: [
        ['卖公鸡', '公鸡会打鸣，吃米就行', '不用充电，我要了'],
        ['卖咸鱼', '咸鱼也不用充电', '咸鱼刚卖了，你当我没看见'],
        ['我不早起', '我不用早起', '那它叫你睡觉'],
      ],
    },
    {
      asks: '朋友，我卖教你卖东西的课',
      replies: [
        ['你卖了几份', '你今天卖了几份，不如听听我的', '一份没有，老师，多少钱一节'],
        ['我想学', '我正想学这个', '一万八，先交钱'],
        ['卖小板凳', '听课得坐着，买个板凳', '板凳早卖了，跟着掉水里了'],
      ],
    },
    {
      asks: '帅哥，贴个膜吧，我自己的全是泡',
      replies: [
        ['卖尺子', '量鱼的尺子，一刮泡就没了', '还真是，给我一把'],
        ['卖公鸡', '让公鸡啄，一口一个泡', '公鸡刚跟闹钟走了'],
        ['卖救生圈', '泡多不怕，救生圈不沉', '我是手机有泡，又不是水泡'],
      ],
    },
    {
      asks: '大哥，买份落水保险吧，我都怕水',
      replies: [
        ['卖救生圈', '保险等三天，救生圈现在就能戴', '快给我一个，我不会游泳'],
        ['卖墨镜', '戴上墨镜，就看不见水了', '墨镜早卖了，我在后头看着呢'],
        ['保什么', '都保什么呀', '保你掉下去，一次五百'],
      ],
    },
    {
      asks: '老弟，我是来买鱼的',
      replies: [
        ['卖鱼竿', '鱼在水里，您先买根鱼竿', '有道理，这根我要了'],
        ['卖咸鱼', '有条咸鱼，给您包上', '那条不是挂到海景房去了'],
        ['您自己抓', '您下去抓', '我不会游泳，你背我'],
      ],
    },
  ],
  room: { lake: picture(backdrop('lake')) },
  game: {
    after_win: group(heads, { hidden }),
    jetty: picture('plank', { at: [0, -490], size: 980, angle: -15 }),
    before_win: group({
      before_201_1: picture('stool', { stands: [-322, -475], size: 80 }),
      before_101_1: picture('icon:sunglasses', { at: [-322, -385], size: 66 }),
      before_701_1: picture('icon:ring-buoy', { at: [-70, -425], size: 84 }),
      before_601_1: picture('icon:straight-ruler', { at: [-25, -492], size: 80 }),
      before_301_1: picture('icon:fish', { at: [-5, -425], size: 80 }),
      before_401_1: picture('icon:rooster', { stands: [-262, -490], size: 84 }),
    }),
    role: figure(
      person('man', {
        wears: 'casual',
        color: 'green',
        slots: {
          bolt: STRUCK.bolt,
          soot: STRUCK.soot,
          hat: { look: 'strawHat' },
          before_801_1: { icon: 'draw:fishingRod', at: 'handLeft', size: 260 },
        },
        acts: {
          ...TALKS,
          animation2: struck,
          animation4: { motion: 'handsOnHips', mood: 'smug' },
          at_lose: { motion: 'talk', mood: 'cry' },
          at_win: { motion: 'lookAround', mood: 'shocked' },
        },
      }),
      ON_LEFT,
    ),
    visitors: group(queue),
    hua: picture('splash', { at: [0, -262], size: 280, hidden }),
    after_lose: group(
      {
        san: picture('icon:umbrella', { at: [-290, -545], size: 90 }),
        ling: picture('dumbbell', { at: [-200, -550], size: 90 }),
        zhong: picture('icon:alarm-clock', { at: [-115, -545], size: 80 }),
        shu: picture('icon:open-book', { at: [-30, -550], size: 90 }),
      },
      { hidden },
    ),
  },
});
