// However far a girl walks at night, she comes out where she was, with
// eight little ghosts after her. It is the sports ground, and they jog.

import { rect, repeat } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, queue, words } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const GROUND = -480;
const FLOOR = -655;
const TREE = { stands: [-130, -190], scale: 0.95 } as const;

const girl = person('girl', {
  hair: 'ponytail',
  wears: 'sundress',
  color: 'yellow',
  mood: 'worried',
  slots: {
    bag: { icon: 'handbag', at: 'handLeft', size: 130 },
    bagOpen: {
      icon: drawProp('icon:handbag', { open: 1 }),
      at: 'handLeft',
      size: 130,
      grip: [0.5, 0.06],
      hidden: true,
    },
    siwa: { look: 'longSocks', color: 'sky' },
  },
  acts: { walks: 'walk', at_win: { motion: 'happy', mood: 'joy' }, at_win2: { motion: 'still', mood: 'shocked' } },
});
const HEADBANDS = [
  'beanieHat',
  'bowHat',
  'partyHat',
  'bunnyEarsHat',
  'strawHat',
  'catEarsHat',
  'topHat',
  'haloHat',
] as const;
const ghost = (i: number) =>
  person('ghost', {
    mood: 'happy',
    hair: (['long', 'short', 'twinTails', 'messy'] as const)[i % 4]!,
    slots: {
      hat: { look: HEADBANDS[i]! },
      number: { icon: `keycap-${i + 1}`, at: 'chest', size: 60 },
      fire: { icon: 'fire', at: 'head', size: 100, hidden: true },
      bird: { icon: 'bird', at: 'head', size: 100, hidden: true },
      charm: { look: 'talisman', hidden: true },
      stocking: { icon: byItself({ look: 'longSocks', color: 'sky' }), at: 'face', size: 110, hidden: true },
      axe: { icon: 'axe', at: 'handRight', size: 110, hidden: true },
      bug: { icon: 'bug', at: 'face', size: 70, hidden: true },
      cloud: { icon: 'cloud-with-rain', at: 'head', size: 130, hidden: true },
      leaf: { icon: 'fallen-leaf', at: 'face', size: 130, hidden: true },
      fan: { icon: 'folding-hand-fan', at: 'handRight', size: 110, hidden: true },
    },
    idle: 'animation',
    acts: {
      animation: { motion: 'haunt', mood: 'happy' },
      follows: { motion: 'hop', mood: 'joy' },
      gets_1: { motion: 'run', mood: 'shocked', shows: ['fire'] },
      gets_2: { motion: 'coverEyes', mood: 'scared', shows: ['bird'] },
      gets_3: { motion: 'still', mood: 'sleepy', shows: ['charm'] },
      gets_4: { motion: 'sneak', mood: 'smug', shows: ['stocking'] },
      gets_5: { motion: 'no', mood: 'scared', shows: ['axe'] },
      gets_6: { motion: 'scared', mood: 'scared', shows: ['bug'] },
      gets_7: { motion: 'run', mood: 'worried', shows: ['cloud'] },
      gets_8: { motion: 'lookAround', mood: 'worried', shows: ['leaf'] },
      gets_9: { motion: 'dance', mood: 'love', shows: ['fan'] },
    },
  });

/** The running track, on which nobody has looked down. */
const track = drawing(
  () => rect(0, 0, 1200, 236, '#7d4350') + repeat(4, i => rect(0, 8 + i * 72, 1200, 5, '#d8cfe0')),
  () => ({ x: 0, y: 0, width: 1200, height: 236 }),
);

export default partInfoScene({
  id: 30171,
  name: '怎么又走回来了',
  title: '把跟着她的小鬼都请走',
  loses: { at: 1, back: 'mistake', unmarked: true },
  levelType: '动脑',
  view: { at: [0, -330], width: 740 },
  sounds: { once_lost: { sound: 'danger' } },
  bubbles: {
    talk1: { at: [215, -55], who: 'nvSk', tail: 'right' },
    talk2: { at: [-20, -70], who: 'anybody' },
    talk3: { at: [-250, -70], who: 'guard', voice: 'man' },
  },
  lines: {
    again: ['talk1', '怎么走来走去都还是在这里', 1.5],
    stay: ['talk2', '留下来陪我们吧小姐姐', 1.5],
    lift_fanBox: ['talk1', '树上还有片叶子，没风吹不下来'],
    win: ['talk1', '终于都不见了，可以回家了', 1.5],
    win2: ['talk3', '姑娘，这是操场，你走了八圈'],
    win3: ['talk3', '出口在那边，明晚还来吗'],
  },
  vain: { nvSk: ['talk1', '别管我，快把后面的请走'], left: 'lift_fanBox' },
  steps: [
    { id: 3, tips: '拖动符咒给最前面的小鬼', says: ['talk2', '上面写着，十点熄灯，我回宿舍了'] },
    { id: 5, tips: '拖动斧头给最前面的小鬼', says: ['talk2', '我是来减肥的，不是来砍柴的'] },
    { id: 7, tips: '拖动乌云给最前面的小鬼', says: ['talk2', '下雨了，体育课改自习，我走了'] },
    { id: 2, tips: '拖动小鸟给最前面的小鬼', says: ['talk2', '它在我头上下蛋，我得孵一会'] },
    { id: 4, tips: '拖动女孩的袜子给最前面的小鬼', says: ['talk2', '套头上没人认得我，先溜了'] },
    { id: 1, tips: '上滑女孩的包，|拖动打火机给最前面的小鬼', says: ['talk2', '我火气大，回去降降火'] },
    { id: 6, tips: '右滑草丛，|拖动虫子给最前面的小鬼', says: ['talk2', '虫子，我做鬼都怕虫子'] },
    { id: 8, tips: '拖动扇子到树上，|拖动树叶给最前面的小鬼', says: ['talk2', '叶子挡着眼，小姐姐不见了'] },
    { id: 9, says: ['talk2', '真凉快，我们再跑一百圈'], errorTips: '您已游戏失败，不能拖动扇子给小鬼' },
  ],
  game: {
    park: picture(backdrop('park', 'night')),
    track: picture(track, { at: [0, -452] }),
    tree: picture('tree', TREE),
    treeNode: area([230, 230], { at: [-130, 50] }),
    left: area([230, 230], { at: [-130, 50] }, { leaf: picture('icon:fallen-leaf', { at: [35, 10], size: 70 }) }),
    sign: picture(drawProp('sign', { plain: 1 }), { stands: [300, -200], size: 150 }, {}),
    rounds: words('第0圈', { letters: 40, color: '#5b3a1e' }, { at: [300, -85] }),
    birdSk: figure(moving({ bird: 'icon:bird' }, { animation: 'hop' }), { at: [-130, 172], scale: 0.9 }),
    grass2: area([10, 10], { at: [-190, FLOOR + 45] }),
    roleLayer: queue(
      HEADBANDS.map((_, i) => ghost(i)),
      i => (i === 0 ? { at: [-20, GROUND], scale: 0.72 } : { at: [-30 - i * 120, GROUND + 60], scale: 0.5 }),
    ),
    nvSk: figure(girl, { at: [215, GROUND], scale: 0.78 }),
    mainNode: area([230, 360], { at: [-20, GROUND + 180] }),
    guard: figure(
      person('oldMan', {
        slots: { whistle: { icon: 'draw:whistle', at: 'neck', size: 60 } },
        acts: { at_win3: { motion: 'point', mood: 'happy', away: true } },
      }),
      {
        at: [-250, GROUND],
        scale: 0.72,
        hidden: true,
      },
    ),
    loseNode: group({ notes: picture('notes', { at: [-20, -30], size: 130 }) }, { hidden: true }),
  },
  boxes: {
    birdBox: carried(undefined, { at: [-130, 222], size: [120, 110] }),
    cloudBox: carried('icon:cloud-with-rain', { at: [100, 235], size: 120 }),
    leftBox: carried('icon:fallen-leaf', { at: [240, -600], size: 90, hidden: true }),
    suitStockingBox: carried(undefined, { at: [235, GROUND + 5], size: [110, 80] }),
    bagBox: touched([130, 130], { at: [165, GROUND + 55] }),
    lighterBox: carried('lighter', { at: [120, GROUND - 45], size: 80, hidden: true }),
    bugBox: carried('icon:bug', { stands: [-310, FLOOR], size: 90, hidden: true }),
    grassBox: touched('grass', { stands: [-310, FLOOR], size: 150 }),
    charmBox: carried('talisman', { stands: [-60, FLOOR], size: 90 }),
    axeBox: carried('icon:axe', { stands: [90, FLOOR], size: 100 }),
    fanBox: carried('icon:folding-hand-fan', { stands: [240, FLOOR], size: 110 }),
  },
});
