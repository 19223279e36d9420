// A girl has seen monsters since she was little, and nine of them want her to stay. She gets home, and her mother has horns.

import { byItself, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, queue } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const GROUND = -480;
const FLOOR = -655;

const girl = person('girl', {
  hair: 'buns',
  wears: 'nothing',
  mood: 'happy',
  slots: {
    top: { wear: 'tshirt', color: 'green' },
    nv1: { wear: 'jeans' },
    nv2: { wear: 'shorts', color: 'denim', hidden: true },
    siwa: { look: 'longSocks', color: 'gold', hidden: true },
    denglong1: { icon: 'red-paper-lantern', at: 'handLeft', size: 130 },
    after_win2: { look: 'devilHornsHat', hidden: true },
  },
  acts: {
    walks: 'walk',
    at_win: { motion: 'happy', mood: 'joy' },
    at_win2: { motion: 'lookAround', mood: 'shocked' },
    at_win3: { motion: 'think', mood: 'shy' },
  },
});
const KINDS = ['monster', 'witch', 'vampire', 'devil', 'undead', 'mermaid', 'zombie', 'ghost', 'monster'] as const;
const COLOURS = ['teal', 'purple', 'wine', 'red', 'blue', 'sky', 'green', 'white', 'orange'] as const;
const monster = (i: number) =>
  person(KINDS[i]!, {
    mood: 'happy',
    color: COLOURS[i]!,
    slots: {
      lantern: { icon: 'red-paper-lantern', at: 'handRight', size: 120, hidden: true },
      bird: { icon: 'bird', at: 'head', size: 100, hidden: true },
      charm: { look: 'talisman', hidden: true },
      stocking: { icon: byItself({ look: 'longSocks', color: 'gold' }), at: 'face', size: 90, hidden: true },
      axe: { icon: 'axe', at: 'handRight', size: 110, hidden: true },
      bug: { icon: 'bug', at: 'face', size: 70, hidden: true },
      cloud: { icon: 'cloud-with-rain', at: 'head', size: 130, hidden: true },
      leaf: { icon: 'fallen-leaf', at: 'head', size: 130, hidden: true },
      quilt: { icon: drawProp('quilt', { color: 'pink' }), at: 'chest', size: 230, dy: 25, hidden: true },
      fan: { icon: 'folding-hand-fan', at: 'handRight', size: 110, hidden: true },
    },
    idle: 'animation',
    acts: {
      animation: { motion: 'wave', mood: 'happy', seconds: 2 },
      follows: { motion: 'hop', mood: 'joy' },
      gets_1: { motion: 'holdUp', mood: 'love', shows: ['lantern'] },
      gets_2: { motion: 'nod', mood: 'worried', shows: ['bird'] },
      gets_3: { motion: 'bow', mood: 'scared', shows: ['charm'] },
      gets_4: { motion: 'shake', mood: 'disgusted', shows: ['stocking'] },
      gets_5: { motion: 'think', mood: 'sad', shows: ['axe'] },
      gets_6: { motion: 'no', mood: 'disgusted', shows: ['bug'] },
      gets_7: { motion: 'run', mood: 'worried', shows: ['cloud'] },
      gets_8: { motion: 'run', mood: 'bored', shows: ['leaf'] },
      gets_9: { motion: 'nod', mood: 'sleepy', shows: ['quilt'] },
      gets_10: { motion: 'dance', mood: 'love', shows: ['fan'] },
    },
  });
const mother = person('mother', {
  skin: 'red',
  mood: 'happy',
  slots: { horns: { look: 'devilHornsHat' }, apron: { wear: 'apron', color: 'yellow' } },
  acts: { at_win2: 'wave' },
});

export default partInfoScene({
  id: 31917,
  name: '妖怪拦路赶不完',
  title: '把九个妖怪都打发走',
  loses: { at: 1, back: 'mistake', unmarked: true },
  levelType: '动脑',
  view: { at: [0, -330], width: 740 },
  sounds: { once_lost: { sound: 'danger' } },
  bubbles: {
    talk1: { at: [215, -75], who: 'nvSk', tail: 'right' },
    talk2: { at: [-20, -70], who: 'anybody' },
    talk3: { at: [-230, -60], who: 'mother' },
  },
  lines: {
    start: ['talk1', '我叫小青，从小就能看见妖怪', 1.5],
    stay: ['talk2', '留下来陪我们吧小姐姐', 1.5],
    lift_fanBox: ['talk1', '那片叶子赖树上，就差阵风'],
    win: ['talk1', '终于都不见了，可以回家了', 1.5],
    win2: ['talk3', '闺女回来啦，角又忘了藏'],
    win3: ['talk1', '难怪他们都想留我'],
  },
  vain: { left: 'lift_fanBox' },
  steps: [
    { id: 3, tips: '拖动符咒给最前面的妖怪', says: ['talk2', '这符是我外婆画的，惹不起'] },
    { id: 9, tips: '拖动被子给最前面的妖怪', says: ['talk2', '真暖和，我回洞里补个觉'] },
    { id: 5, tips: '拖动斧头给最前面的妖怪', says: ['talk2', '我丢的是金斧头，我再去捞捞'] },
    { id: 7, tips: '拖动乌云给最前面的妖怪', says: ['talk2', '下雨了，我妆要掉了'] },
    { id: 2, tips: '拖动小鸟给最前面的妖怪', says: ['talk2', '它说我家灶上还炖着汤'] },
    { id: 1, tips: '拖动女孩的灯笼给最前面的妖怪', says: ['talk2', '这灯真亮，我拿回家挂门口'] },
    { id: 4, tips: '上滑女孩的裤腿，|拖动袜子给最前面的妖怪', says: ['talk2', '这味真地道，你也是我们村的吧'] },
    { id: 6, tips: '右滑草丛，|拖动虫子给最前面的妖怪', says: ['talk2', '我吃素的，你别硬塞'] },
    { id: 8, tips: '拖动扇子到树上，|拖动树叶给最前面的妖怪', says: ['talk2', '这伞太小，我回家拿把大的'] },
    { id: 10, says: ['talk2', '真凉快，今晚谁也不许走'], errorTips: '您已游戏失败，不能拖动扇子给妖怪' },
  ],
  game: {
    forest: picture(backdrop('forest', 'evening')),
    tree: picture('tree', { stands: [-130, -318], scale: 1.15 }),
    after_win: picture('farmhouse', { stands: [-215, -318], size: 330, hidden: true }),
    treeNode: area([230, 230], { at: [-130, 5] }),
    left: area([230, 230], { at: [-130, 5] }, { ye: picture('icon:fallen-leaf', { at: [35, 10], size: 70 }) }),
    grass2: area([10, 10], { at: [-190, FLOOR + 45] }),
    roleLayer: queue(
      KINDS.map((_, i) => monster(i)),
      i => (i === 0 ? { at: [-20, GROUND], scale: 0.72 } : { at: [-30 - i * 120, GROUND + 30], scale: 0.5 }),
    ),
    nvSk: figure(girl, { at: [215, GROUND], scale: 0.78 }),
    mainNode: area([230, 360], { at: [-20, GROUND + 180] }),
    mother: figure(mother, { at: [-230, GROUND], scale: 0.75, hidden: true }),
    loseNode: group({ notes: picture('notes', { at: [-20, -30], size: 130 }) }, { hidden: true }),
  },
  boxes: {
    birdBox: carried('icon:bird', { at: [-130, 180], size: 100 }),
    cloudBox: carried('icon:cloud-with-rain', { at: [100, 235], size: 120 }),
    leftBox: carried('icon:fallen-leaf', { at: [300, -600], size: 90, hidden: true }),
    lighterBox: carried(undefined, { at: [160, GROUND + 75], size: [110, 140] }),
    suitStockingBox: carried(undefined, { at: [230, GROUND + 5], size: [120, 80], hidden: true }),
    bodyBox: touched([120, 120], { at: [235, GROUND + 45] }),
    bugBox: carried('icon:bug', { stands: [-310, FLOOR], size: 90, hidden: true }),
    grassBox: touched('grass', { stands: [-310, FLOOR], size: 150 }),
    charmBox: carried('talisman', { stands: [-90, FLOOR], size: 90 }),
    axeBox: carried('icon:axe', { stands: [35, FLOOR], size: 100 }),
    quiltBox: carried(drawProp('quilt', { color: 'pink' }), { stands: [165, FLOOR], size: 130 }),
    fanBox: carried('icon:folding-hand-fan', { stands: [305, FLOOR], size: 110 }),
  },
});
