// A child has to go to the bathroom at night, and monsters stand on all walls. They are furniture, except for the last one.

import type { PropName } from '../../../art/index.ts';
import { person } from '../../../art/index.ts';
import { type Art, backdrop, figure, type Place, picture } from '../../../workshop/kit/index.ts';
import { type RoleGift, rolePagesScene } from './rolePages.scene.ts';

/** On the wall it is a monster, on the ground a thing. */
const monster = (what: Art | PropName, place: Place) =>
  picture(what, { tint: '#000000', opacity: 175, size: 230, ...place });
const thing = (name: string, icon: Art | PropName, x: number, says: string): RoleGift => ({
  name,
  icon,
  says,
  lies: { stands: [x, -335], size: 130 },
});
const who = {
  wears: 'pyjamas',
  hair: 'messy',
  mood: 'scared',
  slots: { torch: { icon: 'flashlight', at: 'handRight', size: 90 } },
} as const;
const usual = {
  name: '小男孩',
  who: { role: 'boy', ...who },
  voice: 'boy',
  waits: 'scared',
  at: [-245, -335],
} as const;
const [A, B, C, D] = [-80, 60, 190, 310];

export default rolePagesScene({
  id: 31860,
  name: '黑影里少了谁',
  title: '给黑影找到真身',
  levelType: '真假',
  view: {
    at: [0, -60],
    width: 740,
    of: {
      room: picture(backdrop('bedroom', 'night')),
      shadow1: monster('icon:teddy-bear', { at: [30, -20] }),
      shadow2: monster('icon:umbrella', { at: [230, 10] }),
      child: figure(person('boy', who), { at: [-215, -335], scale: 1.1 }),
    },
  },
  bubbles: { father: { at: [150, 170], tail: 'right', voice: 'man' }, child: { at: [-220, 80], voice: 'boy' } },
  lines: {
    win: ['child', '还有一个黑影，它在嚼东西'],
    win2: ['father', '嘘，别告诉你妈，分你一半'],
  },
  pages: [
    {
      ...usual,
      place: backdrop('bedroom', 'night'),
      asks: '想尿尿，可墙上趴着三个怪物',
      refuses: '影子不长这样',
      thanks: '都是自己人，下一关',
      gifts: [
        thing('小熊', 'icon:teddy-bear', A, '圆耳朵妖怪，原来是你，晚上别站着'),
        thing('雨伞', 'icon:umbrella', B, '大蝙蝠，收起来就老实了'),
        thing('木马', 'icon:carousel-horse', C, '马面，你白天还让我骑呢'),
      ],
      things: {
        raw_1: monster('icon:teddy-bear', { at: [A, 70] }),
        raw_2: monster('icon:umbrella', { at: [B + 30, 130] }),
        raw_3: monster('icon:carousel-horse', { at: [C + 30, -20] }),
      },
    },
    {
      ...usual,
      place: backdrop('hallway', 'night'),
      asks: '走廊里，一个没头，一个全是刺',
      refuses: '照了照，影子没动',
      gifts: [
        thing('大衣', 'icon:coat', A + 20, '没头的那个，是我爸的大衣'),
        thing('仙人掌', 'icon:cactus', C, '刺猬精，每周浇一次水'),
      ],
      things: { raw_4: monster('icon:coat', { at: [A + 20, 60] }), raw_5: monster('icon:cactus', { at: [C, 40] }) },
    },
    {
      ...usual,
      place: backdrop('livingRoom', 'night'),
      asks: '客厅有个长脖子，还有个三只脚',
      refuses: '脖子不够长，脚不够多',
      gifts: [
        thing('吉他', 'icon:guitar', A + 20, '长脖子不吃人，就是跑调'),
        thing('望远镜', 'icon:telescope', C, '三只脚的在看月亮，不看我'),
      ],
      things: {
        raw_6: monster('icon:guitar', { at: [A + 20, 60], angle: 40 }),
        raw_7: monster('icon:telescope', { at: [C, 50] }),
      },
    },
    {
      ...usual,
      place: backdrop('kitchen', 'night'),
      asks: '厨房，一个长鼻子，一个全是爪',
      refuses: '不是它，鼻子方向反了',
      gifts: [
        thing('水壶', 'kettle', A + 20, '象鼻怪，明早烧水用你'),
        thing('拖把', 'mop', C, '一头乱发，跟我起床一样'),
      ],
      things: { raw_8: monster('kettle', { at: [A + 20, 50] }), raw_9: monster('mop', { at: [C, 60] }) },
    },
    {
      ...usual,
      place: backdrop('bathroom', 'night'),
      asks: '到厕所了，里面有四个在等我',
      refuses: '这个影子没在排队',
      thanks: '尿完了，冲水声把它们吓跑了',
      gifts: [
        thing('小黄鸭', 'icon:duck', A, '小的那个，会叫，嘎'),
        thing('牙刷', 'icon:toothbrush', B, '细长的是牙刷精，专抓不刷牙的'),
        thing('吹风机', 'hairDryer', C, '大嘴怪，吹的是热气'),
        thing('水桶', 'icon:bucket', D - 20, '圆肚子，装满了才厉害'),
      ],
      things: {
        raw_10: monster('icon:duck', { at: [A, 20], size: 170 }),
        raw_11: monster('icon:toothbrush', { at: [B, 130], size: 200 }),
        raw_12: monster('hairDryer', { at: [C, 10], size: 180 }),
        raw_13: monster('icon:bucket', { at: [D - 40, 150], size: 150 }),
      },
    },
    {
      ...usual,
      place: backdrop('rooftop', 'night'),
      asks: '回去的路上，阳台又来三个',
      refuses: '月亮底下照不出这个',
      thanks: '十六个，我全认识了，睡觉',
      cheers: { motion: 'handsOnHips', mood: 'smug' },
      gifts: [
        thing('自行车', 'icon:bicycle', A, '两只大眼睛，原来是轮子'),
        thing('花洒壶', 'wateringCan', B + 20, '又一个长鼻子，你俩认识吗'),
        thing('大剪刀', 'icon:scissors', C + 20, '大钳子，咔嚓，是剪刀'),
      ],
      things: {
        raw_14: monster('icon:bicycle', { at: [A, 10] }),
        raw_15: monster('wateringCan', { at: [B + 20, 150], size: 180 }),
        raw_16: monster('icon:scissors', { at: [C + 30, 30] }),
      },
    },
  ],
  finale: {
    dark: picture(backdrop('kitchen', 'moonless')),
    open: picture('fridge', { stands: [250, -335], size: 330 }),
    fatherSk: figure(
      person('father', {
        wears: 'pyjamas',
        mood: 'shocked',
        slots: { leg: { icon: 'poultry-leg', at: 'handLeft', size: 100 } },
        acts: { animation: 'eat', at_win2: { motion: 'still', mood: 'shy' } },
      }),
      { at: [110, -335], scale: 0.95 },
    ),
    childSk: figure(person('boy', { wears: 'pyjamas', hair: 'messy', mood: 'shocked' }), {
      at: [-220, -335],
      scale: 0.95,
    }),
  },
});
