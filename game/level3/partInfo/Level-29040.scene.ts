// A prisoner makes a dummy and digs a tunnel whenever the guard looks away. The guard only wants to tell him that he has been free since noon.

import { drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  component,
  cover,
  figure,
  group,
  headOf,
  picture,
  window,
} from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const FLOOR = -650;
const BED = [-185, -295] as const;
const GATE = [-130, 165] as const;
const POSTER = [255, 90] as const;
const glances = component('NodeAnimation', { size: 8, seconds: 0.9 });
const hidden = true;

const prisoner = person('prisoner', {
  mood: 'smug',
  slots: {
    spoon: { icon: 'spoon', at: 'handRight', size: 120, hidden },
    bag: { icon: 'draw:rubbishBag', at: 'handRight', size: 150, hidden },
    book: { icon: 'open-book', at: 'handRight', size: 120, hidden },
  },
  acts: {
    animation: { motion: 'lookAround', mood: 'smug' },
    hides: { motion: 'still', mood: 'shy', shows: ['book'] },
    while: { motion: 'happy', mood: 'joy' },
    while_7: { motion: 'wipe', mood: 'joy', shows: ['spoon'] },
    while_8: { motion: 'carry', mood: 'happy', shows: ['bag'] },
    while_10: { motion: 'coverEars', mood: 'shocked' },
    at_lose: { motion: 'scared', mood: 'scared' },
    at_win: { motion: 'idle', mood: 'joy' },
    at_win3: { motion: 'idle', mood: 'shocked' },
  },
});
/** He has something to say. */
const guard = person('policeman', {
  mood: 'neutral',
  acts: { animation: 'walk', looks: { motion: 'talk', mood: 'happy' }, at_lose: { motion: 'point', mood: 'shocked' } },
});
const bed = (options: NonNullable<Parameters<typeof drawProp>[1]>) =>
  picture(drawProp('bed', { single: 1, ...options }), { stands: BED, size: 350 });
const head = headOf(person('prisoner', { hair: 'messy', mood: 'asleep' }));
const bald = headOf(person('prisoner', { hair: 'none', mood: 'asleep' }));

export default partInfoScene({
  id: 29040,
  name: '他一转头就动手',
  title: '趁看守不在，准备越狱',
  levelType: '动脑',
  view: { at: [0, 150], width: 750 },
  bubbles: {
    talk1: { at: [150, -55], voice: 'man' },
    talk2: { at: [GATE[0] + 30, 240], voice: 'man' },
    talk3: { at: [-120, 110], voice: 'man' },
    talk4: { at: [190, 110], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['talk1', '借书不还，关了我八年'],
    start2: ['talk1', '今晚就走，别让看守看见'],
    lose: ['talk2', '你干嘛呢，我话还没说完'],
    hello: ['talk2', '那个，我跟你说件事'],
    hello2: ['talk2', '看书呢，那我待会儿再说'],
    hammer: ['talk1', '锤子太响，他会听见的'],
    win: ['talk3', '自由了，快跑'],
    win2: ['talk4', '你中午就刑满了，我想说一天了'],
    win3: ['talk4', '行李在这儿，洞记得填上'],
  },
  vain: {
    posterNode: { spoonBox: ['talk1', '别戳海报，后面才是墙'], hammerBox: 'hammer' },
    garbageBagBox: ['talk1', '这袋子等着装土，土还没挖'],
  },
  steps: [
    {
      id: 1,
      tips: '拖动报纸到枕头边',
      says: ['talk1', '报纸揉一揉，就是我的头'],
      next: ['talk1', '有点秃，头发都堵在水池里'],
    },
    { id: 2, tips: '下滑水龙头，拖动头发到纸团', says: ['talk1', '攒了八年的头发，终于用上了'] },
    { id: 3, tips: '下滑枕头', says: ['talk1', '枕头躺下，比我还像我'] },
    { id: 4, tips: '拖动假人头到床上', says: ['talk1', '睡得真香，我都不忍心叫'] },
    { id: 5, tips: '拖动被子到床上', says: ['talk1', '盖好，别让我着凉'] },
    { id: 6, tips: '长按海报', says: ['talk1', '海报后面，挖了三年的小坑'] },
    { id: 7, tips: '拖动勺子到小坑', says: ['talk1', '一勺一勺来，就当吃布丁'] },
    { id: 8, tips: '拖动垃圾袋给犯人', says: ['talk1', '土装进袋子，明天他帮我倒'] },
    { id: 9, tips: '点击大洞' },
    { id: 10, says: ['talk1', '完了，整栋楼都醒了'], errorTips: '您已游戏失败，不能拖动锤子到小坑' },
    { id: 11, says: ['talk1', '我走了，床上怎么没有我'] },
  ],
  game: {
    prison: picture(backdrop('prison')),
    corridor: window(
      [430, 300],
      {
        dark: cover({ opacity: 190 }),
        manWalks: group({ man: figure(guard, { scale: 0.82 }) }, { at: [0, -330] }),
      },
      { at: GATE },
    ),
    bars: picture('bars', { at: GATE, size: [450, 320] }),
    eyes: picture('icon:eyes', { at: [GATE[0] + 175, GATE[1] + 105], size: 90, hidden, has: [glances] }),
    poster1: picture('poster', { at: POSTER, size: 150 }),
    hole1: picture('icon:hole', { at: POSTER, size: 90, hidden }),
    hole2: picture('icon:hole', { at: [POSTER[0], POSTER[1] - 10], size: 170, hidden }),
    sink: picture('sink', { stands: [300, -330], size: 130 }),
    water: picture('drops', { at: [300, -205], size: 60, hidden }),
    bedBare: bed({ quilt: false }),
    after_3: picture('pillow', { at: [-160, -190], size: 200, hidden }),
    after_4: picture(head, { at: [-275, -125], size: 115, hidden }),
    after_5: picture('quilt', { at: [-160, -220], size: [300, 150], hidden }),
    paperNode: area([330, 220], { at: [-180, -180] }),
    headNode: area([170, 170], { at: [-275, -130] }),
    mainSk: figure(prisoner, { at: [120, -480], scale: 0.78 }),
    mainNode: area([200, 400], { at: [120, -280] }),
    winNode: group(
      {
        park: picture(backdrop('park')),
        exit: picture('icon:hole', { at: [-150, -400], size: 240 }),
        free: figure(prisoner, { at: [-150, -400], scale: 0.95 }),
        friend: figure(guard, { at: [170, -400], scale: 0.95, starts: 'looks' }),
        bag: picture('icon:luggage', { stands: [295, -400], size: 110 }),
      },
      { hidden },
    ),
  },
  boxes: {
    posterNode: touched([160, 200], { at: POSTER }),
    checkWinBox: touched([170, 170], { at: POSTER, hidden }),
    handleBox: touched([130, 130], { at: [300, -240] }),
    hairBox: carried('wig', { at: [300, -200], size: 100, hidden }),
    pillowBox: touched('pillow', { at: [-280, -90], size: 140 }),
    paperBall: picture(bald, { at: [-75, -150], size: 100, hidden }),
    headBox: carried(head, { at: [-75, -145], size: 115, hidden }),
    paperBox: carried('icon:newspaper', { stands: [-310, FLOOR], size: 100 }),
    quiltBox: carried('quilt', { stands: [-165, FLOOR], size: 140 }),
    spoonBox: carried('icon:spoon', { stands: [-25, FLOOR], size: 100 }),
    garbageBagBox: carried('rubbishBag', { stands: [95, FLOOR], size: 100 }),
    hammerBox: carried('icon:hammer', { stands: [225, FLOOR], size: 105 }),
  },
});
