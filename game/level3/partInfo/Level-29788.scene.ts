// Eleven cats lie in a heap, and grandmother finds a job for each. When all are busy they look at her: it is time to open the tins.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { touched, trayScene } from './partInfo.scene.ts';

type XY = readonly [number, number];

const hidden = true;
const FURS = ['orange', 'grey', 'white', 'brown'] as const;
/** A cat at work. */
const worker = (id: number, [x, y]: XY, motion: 'idle' | 'shake' | 'push' | 'eat' | 'hop' | 'dance' | 'stomp' | 'no') =>
  figure(
    animal('cat', {
      color: FURS[id % FURS.length]!,
      mood: id % 2 ? 'smug' : 'happy',
      acts: { animation: motion, at_win2: { motion: 'still', mood: 'hungry' } },
    }),
    { at: [x, y], scale: 0.38, hidden },
  );

const cat = { voice: 'boy' } as const;

const grandma = person('oldWoman', {
  mood: 'angry',
  slots: { after_11: { look: 'scarf', color: 'orange', hidden } },
  acts: {
    at_11: { motion: 'happy', mood: 'joy' },
    at_win: { motion: 'idle', mood: 'happy' },
    at_win2: { motion: 'scared', mood: 'shocked' },
  },
});
const grandpa = person('oldMan', { pose: 'sit', mood: 'bored', acts: { at_8: { motion: 'nod', mood: 'joy' } } });
const baby = person('baby', { mood: 'cry', acts: { at_3: { motion: 'clap', mood: 'joy' } } });

export default trayScene({
  id: 29788,
  name: '谁也别想闲着',
  title: '给每只猫找个活干',
  loses: { seconds: 180 },
  levelType: '搞笑',
  view: { at: [0, -500], width: 620 },
  bubbles: { talk1: { at: [-70, 25], voice: 'oldWoman' }, talk2: { at: [-10, -500], voice: 'boy' } },
  lines: {
    start: ['talk1', '十一只猫堆着睡，没一只干活的'],
    win: ['talk1', '都有活干了，我可算能歇会儿'],
    win2: ['talk2', '到点了，该你上班开罐头了'],
  },
  vain: { gui: ['talk1', '柜门点一下就开'] },
  tray: { what: 'icon:cat-face', count: 11, size: 108, heap: [0, -610] },
  steps: [
    {
      id: 1,
      tips: '拖动小猫到地上的水',
      area: [150, 110, { at: [215, -470] }],
      says: '肚皮拖地，拖完还能舔干',
      ...cat,
    },
    { id: 2, tips: '拖动小猫到毛线', area: [120, 110, { at: [-195, -470] }], says: '毛线交给我，保证越理越乱', ...cat },
    { id: 3, tips: '拖动小猫给宝宝', area: [130, 160, { at: [-300, -310] }], says: '尾巴给你拽，一下一块钱', ...cat },
    { id: 4, tips: '拖动小猫到老鼠', area: [120, 110, { at: [315, -330] }], says: '谈好了，它搬去隔壁住', ...cat },
    {
      id: 5,
      tips: '拖动小猫到坏掉的灯',
      area: [150, 140, { at: [-70, 275] }],
      says: '灯坏了用我，眼睛能亮一宿',
      ...cat,
    },
    { id: 6, tips: '拖动小猫到脏碗', area: [140, 110, { at: [-285, -75] }], says: '舔过了，比洗的还亮', ...cat },
    {
      id: 7,
      tips: '点击衣柜，拖动小猫到衣服',
      area: [170, 200, { at: [285, 20], hidden }],
      says: '衣服太素，我给加点毛',
      ...cat,
    },
    { id: 8, tips: '拖动小猫给爷爷', area: [150, 200, { at: [115, -210] }], says: '踩背一小时，收你两条鱼', ...cat },
    { id: 9, tips: '拖动小猫到停了的钟', area: [140, 140, { at: [-285, 170] }], says: '明早四点，我准时踩脸', ...cat },
    { id: 10, tips: '拖动小猫到花瓶', area: [120, 140, { at: [90, 280] }], says: '花瓶我看着，才推了三下', ...cat },
    { id: 11, tips: '拖动小猫给奶奶', area: [150, 220, { at: [-95, -140] }], says: '给你当围脖，还会打呼噜', ...cat },
  ],
  boxes: { gui: touched([200, 310], { at: [285, 30] }) },
  game: {
    room: picture(backdrop('room')),
    deng: picture(drawProp('ceilingLamp', { color: 'grey' }), { at: [-70, 300], size: 130 }),
    guang: picture('glow', { at: [-70, 200], size: 240, name: 'while_5', hidden }),
    after_5: worker(5, [-70, 130], 'idle'),
    zhong: picture('wallClock', { at: [-285, 170], size: 130 }),
    after_9: worker(9, [-250, 90], 'stomp'),
    ban: picture('wallShelf', { at: [90, 205], size: 190 }),
    hua: picture('vase', { stands: [60, 222], size: 80 }),
    after_10: worker(10, [125, 215], 'push'),
    zhuozi: picture('nightstand', { stands: [-285, -265], size: 140 }),
    wan: picture('bowl', { stands: [-285, -130], size: 110 }),
    after_6: worker(6, [-325, -128], 'eat'),
    gui2: picture(drawProp('wardrobe', { open: 1 }), { stands: [285, -129], scale: 0.72, hidden }),
    gui1: picture('wardrobe', { stands: [285, -129], scale: 0.72 }),
    after_7: worker(7, [285, -120], 'dance'),
    yizi: picture('armchair', { stands: [115, -400], size: 230 }),
    yeye: figure(grandpa, { at: [115, -425], scale: 0.7 }),
    after_8: worker(8, [165, -150], 'stomp'),
    mainSk: figure(grandma, { at: [-95, -430], scale: 0.85 }),
    baobao: figure(baby, { at: [-300, -410], scale: 0.6 }),
    after_3: worker(3, [-225, -415], 'hop'),
    before_4: picture('icon:mouse', { at: [315, -335], size: 90 }),
    after_4: worker(4, [315, -390], 'no'),
    before_1: picture('puddle', { at: [215, -480], size: 150 }),
    after_1: worker(1, [215, -510], 'shake'),
    maoxian: picture('icon:yarn', { at: [-195, -475], size: 100 }),
    after_2: worker(2, [-245, -520], 'shake'),
  },
});
