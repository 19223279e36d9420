// Monday morning, and the souls of eleven people in the palace are still in bed. Each comes back for what it can't resist; then it turns out to be a holiday.

import { type Layer, person, type RoleName } from '../../../art/index.ts';
import { area, backdrop, component, figure, picture, words } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const drifts = component('NodeAnimation', { motion: 'float', size: 10, seconds: 1.8 });
const SIZE = 0.41;

/** Somebody whose soul hovers over him until his thing is there. */
const lazy = (id: number, role: RoleName, [x, y]: readonly [number, number], held: Layer) => ({
  [`sk${id}`]: figure(
    person(role, {
      mood: 'asleep',
      slots: { [`after_${id}`]: { ...held, hidden } },
      acts: {
        animation: 'still',
        [`at_${id}`]: { motion: 'happy', mood: 'joy' },
        at_win2: { motion: 'still', mood: 'shocked' },
      } as Record<string, object>,
    }),
    { at: [x, y], scale: SIZE },
  ),
  [`before_${id}`]: picture('icon:ghost', { at: [x + 46, y + 168], size: 58, opacity: 200, has: [drifts] }),
  [`who${id}`]: area([150, 190], { at: [x, y + 95] }),
});
const held = (icon: string, size = 130): Layer => ({ icon, at: 'handRight', size });
const [BACK, MIDDLE, FRONT] = [62, -138, -338];

/** From the back to the front; what is written at their feet lies above everybody. */
const PEOPLE = [
  [5, 'eunuch', [-265, BACK], '爱财', held('draw:ingot')],
  [11, 'emperor', [0, BACK], '爱开会', held('scroll')],
  [2, 'empress', [-135, BACK], '爱漂亮', held('draw:lipstick', 90)],
  [10, 'official', [140, BACK], '爱热闹', held('draw:suona', 150)],
  [1, 'consort', [-270, MIDDLE], '爱八卦', held('draw:seeds', 100)],
  [4, 'consort', [-90, MIDDLE], '爱吃辣', held('hot-pepper')],
  [6, 'servant', [90, MIDDLE], '爱撸猫', held('cat', 150)],
  [3, 'oldWoman', [270, MIDDLE], '爱打牌', held('mahjong-red-dragon')],
  [9, 'scholar', [-200, FRONT], '爱追更', held('open-book', 140)],
  [8, 'servant', [0, FRONT], '爱甜', held('bubble-tea')],
  [7, 'consort', [200, FRONT], '爱拆包裹', held('draw:carton', 140)],
] as const;
const people = Object.assign({}, ...PEOPLE.map(([id, role, at, _, thing]) => lazy(id, role, at, thing)));
const tags = Object.fromEntries(
  PEOPLE.map(([id, _, [x, y], loves]) => [
    `tag${id}`,
    words(loves, { letters: 26, color: '#ffffff', rim: '#8a2f4a', rimWidth: 7 }, { at: [x, y + 4] }),
  ]),
);

export default toolJobScene({
  id: 30636,
  name: '后宫集体还魂',
  title: '帮助全部角色还魂',
  loses: { at: 5, back: 'mistake' },
  levelType: '搞笑',
  view: { at: [0, 130], width: 750 },
  bubbles: {
    talk1: { at: [-120, 262], voice: 'woman' },
    talk2: { at: [10, 262], voice: 'man' },
    talk3: { at: [-250, 75], voice: 'woman' },
  },
  lines: {
    not_11: ['talk1', '先叫别人，皇上醒了就得开会'],
    start: ['talk1', '星期一，人来了，魂还在床上'],
    lose: ['talk1', '魂没回来，再睡五分钟'],
    win: ['talk2', '都精神了，哦，今天放假'],
    win2: ['talk3', '皇上，您早说呀'],
  },
  vain: {
    else: [
      ['talk1', '魂看了一眼，又飘远了'],
      ['talk1', '看看他脚下写着爱啥'],
    ],
  },
  tools: {
    seeds: ['seeds', '瓜子'],
    lipstick: ['lipstick', '口红'],
    tile: ['icon:mahjong-red-dragon', '麻将'],
    pepper: ['icon:hot-pepper', '辣椒'],
    ingot: ['ingot', '金元宝'],
    cat: ['cat', '小猫'],
    parcel: ['carton', '快递'],
    tea: ['icon:bubble-tea', '奶茶'],
    book: ['icon:open-book', '话本'],
    suona: ['suona', '唢呐'],
    edict: ['icon:scroll', '圣旨'],
  },
  places: {
    who1: '给爱八卦的',
    who2: '给爱漂亮的',
    who3: '给爱打牌的',
    who4: '给爱吃辣的',
    who5: '给爱财的',
    who6: '给爱撸猫的',
    who7: '给爱拆包裹的',
    who8: '给爱甜的',
    who9: '给爱追更的',
    who10: '给爱热闹的',
    who11: '给皇上',
  },
  steps: [
    { id: 1, takes: 'seeds', onto: 'who1', says: ['talk1', '咔，听说了吗，丽妃昨晚没卸妆'] },
    { id: 2, takes: 'lipstick', onto: 'who2', says: ['talk1', '醒了，先别看我，还差半张嘴'] },
    { id: 3, takes: 'tile', onto: 'who3', says: ['talk1', '碰，谁打的，我梦里就等这张'] },
    { id: 4, takes: 'pepper', onto: 'who4', says: ['talk1', '哈，魂是自己跑回来喝水的'] },
    { id: 5, takes: 'ingot', onto: 'who5', says: ['talk1', '奴才在，奴才一直都在'] },
    { id: 6, takes: 'cat', onto: 'who6', says: ['talk1', '不上班了，今天归它管'] },
    { id: 7, takes: 'parcel', onto: 'who7', says: ['talk1', '我买啥了，忘了，快拆'] },
    { id: 8, takes: 'tea', onto: 'who8', says: ['talk1', '三分糖，七分魂，正好'] },
    { id: 9, takes: 'book', onto: 'who9', says: ['talk1', '后来呢，后来呢，怎么断这儿了'] },
    { id: 10, takes: 'suona', onto: 'who10', says: ['talk1', '滴滴答，隔壁宫的魂也回来了'] },
    {
      id: 11,
      takes: 'edict',
      onto: 'who11',
      after: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10],
      says: ['talk2', '朕看看，今天都有啥事'],
    },
  ],
  game: {
    palace: picture(backdrop('palace')),
    ...people,
    ...tags,
  },
});
