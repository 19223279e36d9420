// She meets somebody from the net tonight, and asks what to eat for each part of herself. It all shows. He is hungry.

import { type Hex, line, oval, rect, scatter, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { makeOverScene } from './makeOver.scene.ts';

const hidden = true;
const DOOR = { stands: [250, -215], scale: 0.9 } as const;

/** A shell with a trunk. */
const geoduck = drawing(
  () =>
    line('-6,10 20,-24 58,-52', '#c99a6a', 40) +
    line('-6,10 20,-24 56,-50', '#e6c093', 30) +
    oval(60, -53, 9, 13, '#8f6440', 'transform="rotate(48 60 -53)"') +
    shape('-66,22 -40,-18 4,-20 26,12 8,44 -36,50', '#b9a68c') +
    shape('-60,20 -38,-12 2,-14 18,12 4,38 -34,42', '#efe6d4') +
    line('-44,26 -22,-2 4,8', '#cbbb9f', 4),
  () => ({ x: -70, y: -76, width: 150, height: 130 }),
);
const mussel = drawing(
  () =>
    shape('-64,30 -50,-14 -6,-42 48,-40 60,-26 30,20 -16,42', '#24304f') +
    shape('-52,26 -40,-8 -4,-32 42,-32 48,-24 22,14 -16,34', '#46598c') +
    shape('-36,20 -24,-4 4,-20 32,-24 14,8 -14,24', '#f5a54a'),
  () => ({ x: -66, y: -46, width: 130, height: 92 }),
);
/** Eight pieces, as on the bar, in the colour of her skin. */
const belly = (colour: Hex, shade: Hex) => {
  const icon = drawing(
    () =>
      rect(-46, -62, 92, 124, colour, 30) +
      scatter('-20,-42 20,-42 -20,-14 20,-14 -20,14 20,14 -20,42 20,42', ([x, y]) =>
        rect(x - 18, y - 12, 36, 24, shade, 9),
      ),
    () => ({ x: -46, y: -62, width: 92, height: 124 }),
  );
  return { icon, at: 'chest', size: 100, dy: 70, z: 90 } as const;
};
const skin = (colour: `#${string}`, shade: Hex) =>
  [
    { body: 'muscular', skin: colour },
    { ...belly(colour, shade), on: ['qiaokeli'] },
  ] as const;
const carrot = drawing(
  () =>
    shape('-27,-84 27,-84 24,-20 8,84 -8,84 -24,-20', '#f0801f') +
    line('-18,-50 0,-46', '#c95f10', 5) +
    line('18,-14 2,-10', '#c95f10', 5) +
    line('-12,24 2,28', '#c95f10', 5),
  () => ({ x: -28, y: -88, width: 56, height: 176 }),
);

/** One of two, over her own. */
const leg = (icon: string | typeof carrot, dx: number, turn = 0) =>
  ({ icon, at: 'feet', size: 130, dx, dy: -45, turn, grip: [0.5, 0.5], z: 95 }) as const;

const lady = person('woman', {
  hair: 'none',
  wears: 'sundress',
  color: 'teal',
  mood: 'worried',
  slots: {
    ren: { body: 'normal', skin: 'light' },
    toufa: { hair: 'messy', color: 'brown' },
    lian: { look: 'spots' },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    chi: { motion: 'eat', mood: 'happy' },
    xi: { motion: 'happy', mood: 'love' },
    ku: { motion: 'coverEyes', mood: 'cry' },
  },
});
const date = person('clerk', {
  slots: { flowers: { icon: 'bouquet', at: 'handRight', size: 110 } },
  acts: {
    animation: { motion: 'wave', mood: 'shy' },
    xi: { motion: 'give', mood: 'love' },
    e: { motion: 'still', mood: 'hungry' },
    pao: { motion: 'scared', mood: 'shocked' },
  },
});

export default makeOverScene({
  id: 25865,
  component: 'DateLevelBase',
  name: '约会前吃什么',
  title: '帮女孩吃成想要的样子',
  levelType: '变美',
  TimerNum: 180,
  loses: { at: 'end', silent: true },
  who: 'nv1',
  speaks: 'nv_talk',
  view: { at: [0, -110], width: 740 },
  bubbles: {
    nv_talk: { at: [-10, 110], who: 'nv1' },
    nan_talk: { at: [255, 90], who: 'nan1', tail: 'right' },
  },
  lines: {
    '10001': ['nv_talk', '晚上见网友，他光问我像什么菜'],
    win: ['nan_talk', '你比照片还好看，吃啥长的'],
    win2: ['nv_talk', '鸡蛋，木瓜，巧克力'],
    win3: ['nan_talk', '服务员，照她这样来一份'],
    lose: ['nan_talk', '您好，这桌的菜我没点'],
    lose2: ['nv_talk', '别走，我不是菜'],
  },
  steps: [
    {
      asks: '脸要又白又嫩，出门自己带壳',
      hides: ['lian'],
      cards: {
        jidan: ['水煮蛋', 'icon:egg', '', { look: 'makeup' }],
        doufu: ['豆腐', 'tofu', '', { icon: 'draw:tofu', at: 'face', size: 60, dx: -44, dy: 16, z: 99 }],
        qingkou: ['青口', mussel, '', { icon: mussel, at: 'face', size: 64, dx: 44, dy: 16, z: 99 }],
      },
    },
    {
      asks: '嘴要又小又红，还得成双成对',
      cards: {
        yingtao: ['樱桃', 'icon:cherries', '', { look: 'lipstick', color: 'red' }],
        caomei: ['草莓', 'icon:strawberry', '', { look: 'freckles' }],
        xiangbabang: ['象拔蚌', geoduck, '', { icon: geoduck, at: 'face', size: 104, dy: 40, z: 99 }],
      },
    },
    {
      asks: '身板要硬朗，吃带木头的',
      cards: {
        mugua: [
          '木瓜',
          'papaya',
          '',
          [
            { body: 'muscular', skin: 'light' },
            { wear: 'sundress', color: 'teal', build: 'muscular' },
          ],
          ['clothes'],
        ],
        pingguo: ['苹果', 'icon:red-apple', '', { icon: 'red-apple', at: 'chest', size: 70 }],
        xigua: ['西瓜', 'icon:watermelon', '', { icon: 'watermelon', at: 'chest', size: 110 }],
      },
    },
    {
      asks: '肚子要八块，太阳一晒就没了',
      cards: {
        qiaokeli: ['巧克力', 'icon:chocolate-bar', '', belly('#ffcfa8', '#e3a274')],
        tiantianquan: ['甜甜圈', 'icon:doughnut', '', { icon: 'doughnut', at: 'chest', size: 130, dy: 90, z: 90 }],
        shanyu: ['鳝鱼', 'eel', '', { icon: 'draw:eel', at: 'chest', size: 110, dy: 90, z: 90 }],
      },
    },
    {
      asks: '腿要土里拔的，不分节，不漏风',
      cards: {
        luobo: ['萝卜', 'icon:carrot', '', [leg(carrot, -22), leg(carrot, 22)]],
        zhouzi: ['肘子', 'icon:meat-on-bone', '', [leg('meat-on-bone', -32, 45), leg('meat-on-bone', 32, 45)]],
        oujian: ['藕', 'lotusRoot', '', [leg('draw:lotusRoot', -28, 112), leg('draw:lotusRoot', 28, 112)]],
      },
    },
    {
      asks: '头发要能盘起来，也能捞起来',
      hides: ['toufa'],
      cards: {
        miantiao: ['面条', 'noodles', '', { hair: 'long', color: 'black' }],
        xilanhua: ['西兰花', 'icon:broccoli', '', { hair: 'curly', color: 'green' }],
        xianrenzhang: ['仙人掌', 'icon:cactus', '', { hair: 'spiky', color: 'green' }],
      },
    },
    {
      asks: '想全身都白，得喝身上有黑斑的',
      hides: ['ren'],
      cards: {
        niunai: ['牛奶', 'milkCarton', '', skin('#fff1e8', '#efc9b0')],
        mocha: ['抹茶', 'icon:teacup-without-handle', '', skin('#a9cf8c', '#82ab66')],
        putao: ['葡萄汁', drawProp('glassOfWater', { color: 'purple' }), '', skin('#a98ee0', '#8468c0')],
      },
    },
  ],
  cues: {
    right: { nv1: 'chi' },
    ask: { nv1: 'animation' },
    arrives: { menkuang: true, nan1: true },
    win: { nv1: 'xi' },
    win2: { nan1: 'xi' },
    win3: { nan1: 'e' },
    lose: { nan1: 'pao', nv1: 'ku' },
    lose2: { nan1: { x: 755 } },
  },
  game: {
    restaurant: picture(backdrop('restaurant', 'evening')),
    menkuang: picture(drawProp('door', { open: true }), { ...DOOR, hidden }),
    nan1: figure(date, { at: [250, -220], scale: [-0.72, 0.72], hidden }),
    men: picture('door', DOOR),
    nv1: figure(lady, { at: [-20, -440], scale: 0.92 }),
  },
});
