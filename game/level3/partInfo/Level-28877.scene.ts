// Somebody pours water into a well with a girl in it, and she rises with whatever floats. A boy up there wants his ball back.

import { oval } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

/** From one chamber to the next, and where she stands in each at first. */
const STOREY = 1000;
const GROUND = -420;
const hidden = true;

const below = (icon: string, size = 200, dy = -35) => ({ icon, at: 'feet', size, dy, hidden }) as const;
/** Her hands reach up to it. */
const above = (icon: string, size: number, dx = 0) => ({ icon, at: 'head', size, dx, dy: -46, hidden }) as const;
/** Up to the rim of the well. */
const water = drawing(() => oval(150, 28, 150, 28, '#5aa6cf') + oval(140, 26, 84, 10, '#8fd0ea'));
const girl = person('girl', {
  mood: 'scared',
  slots: {
    wet: { look: 'wet' },
    key: { icon: 'old-key', at: 'handRight', size: 110, hidden },
    axe: { icon: 'axe', at: 'handRight', size: 130, hidden },
    bag: below('draw:plasticBag'),
    wood: below('wood', 170, 60),
    turtle: below('turtle', 230, 15),
    balloon: above('balloon', 170, 48),
    puffer: below('blowfish', 190, 0),
    flower: { icon: 'draw:morningGlory', at: 'handRight', size: 130, hidden },
    bamboo: below('draw:bambooPipe', 210, 25),
    bird: { ...above('bird', 150, 20), flip: true },
    duck: below('duck', 210, 35),
    snake: { icon: 'snake', at: 'handRight', size: 130, hidden },
    potato: { icon: 'roasted-sweet-potato', at: 'handRight', size: 120, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'scared' },
    while_1: { motion: 'happy', mood: 'joy', shows: ['bag'] },
    while_1_2: { motion: 'idle', mood: 'disgusted' },
    while_2: { motion: 'idle', mood: 'happy', shows: ['wood'] },
    while_3: { motion: 'idle', mood: 'joy', shows: ['turtle'] },
    while_4: { motion: 'scared', mood: 'cry', shows: ['snake'] },
    while_5: { motion: 'holdUp', mood: 'happy', shows: ['key'] },
    while_6: { motion: 'dangle', pose: 'hang', mood: 'joy', shows: ['balloon'] },
    while_6_2: { motion: 'idle', mood: 'worried' },
    while_7: { motion: 'jump', mood: 'shocked', shows: ['puffer'] },
    while_7_2: { motion: 'idle', mood: 'worried' },
    while_8: { motion: 'shout', mood: 'happy', shows: ['flower'] },
    while_9: { motion: 'eat', mood: 'love', shows: ['potato'] },
    while_10: { motion: 'holdUp', mood: 'angry', shows: ['axe'] },
    while_11: { motion: 'idle', mood: 'smug', shows: ['bamboo'] },
    while_12: { motion: 'dangle', pose: 'hang', mood: 'joy', shows: ['bird'] },
    while_13: { motion: 'idle', mood: 'joy', shows: ['duck'] },
    while_14: { motion: 'jump', mood: 'angry' },
  },
});
const floats = component('NodeAnimation', { size: 9, seconds: 2.2 });
const storey = (n: number) => picture('wellShaft', { stands: [0, -680 + n * STOREY], size: 800 });
const lid = (n: number, lock: 'icon:locked' | 'icon:chains' | 'icon:spider-web') =>
  group(
    { lid: picture('wellLid', { at: [0, 0], size: 680 }), lock: picture(lock, { at: [0, -40], size: 84 }) },
    { at: [0, 345 + n * STOREY] },
  );

export default partInfoScene({
  id: 28877,
  name: '水快淹到脖子了',
  title: '帮女孩浮上三层井',
  levelType: '动脑',
  view: { at: [0, -200], width: 750 },
  bubbles: {
    talk1: { at: [0, 0], who: 'mainSk' },
    talk2: { at: [-190, 130], who: 'boy' },
    talk3: { at: [130, 40], who: 'out', tail: 'right' },
  },
  lines: {
    start: ['talk1', '谁往井里灌水，快淹到脖子了'],
    win: ['talk2', '咦，球没漂上来，漂来个姐姐'],
    win2: ['talk3', '终于出来了，你灌水就为个球'],
    win3: ['talk2', '球还在下面，姐姐再下去一趟'],
    not_5: ['talk1', '锁太高够不着，先让我浮上去'],
    not_10: ['talk1', '链子太高砍不着，先让我浮上去'],
    lid: ['talk1', '头顶着盖子了，蹲下才有劲蹦'],
    unlocked: ['talk1', '这层没锁可砍，找根空心的'],
    else: ['talk1', '别放那儿，我够不着'],
  },
  vain: {
    before_1: { lock1: 'not_5' },
    before_2: { lock1: 'not_5' },
    before_3: { lock1: 'not_5' },
    lock1: ['talk1', '钥匙给我，我来开'],
    before_6: { lock2: 'not_10' },
    before_7: { lock2: 'not_10' },
    before_8: { lock2: 'not_10' },
    lock2: ['talk1', '斧子给我，我来砍'],
    mainNode: { axe2Box: 'unlocked' },
    wellLid3: { axe2Box: 'unlocked' },
    bambooNode: ['talk1', '竹子长在井里，拔不动'],
    snakeBox: ['talk1', '蛇别递下来，我腿软'],
    sweetPotatoBox: ['talk1', '红薯太实，一吃我就沉'],
    brought: 'else',
  },
  steps: [
    { id: 1, tips: '拖动塑料袋给女孩', says: ['talk1', '袋子吹满气，能浮'], next: ['talk1', '漏了，一股蒜味'] },
    { id: 2, tips: '拖动木头给女孩', says: ['talk1', '踩着木头，稳'], next: ['talk1', '刚才井底有个球，让我踩瘪了'] },
    { id: 3, tips: '拖动乌龟给女孩', says: ['talk1', '龟大哥，捎我一段'], next: ['talk1', '它让我别催'] },
    {
      id: 5,
      after: [1, 2, 3],
      tips: '拖动钥匙给女孩',
      says: ['talk1', '泡了十年，还能开'],
      next: ['talk1', '锁开了，水也跟来了'],
    },
    {
      id: 6,
      after: 5,
      tips: '长按气球，|拖动气球给女孩',
      says: ['talk1', '气球带我飞一层'],
      next: ['talk1', '它恐高，不干了'],
    },
    {
      id: 7,
      after: 5,
      tips: '双击河豚，|拖动河豚给女孩',
      says: ['talk1', '河豚鼓起来，当坐垫'],
      next: ['talk1', '有点扎，我站着吧'],
    },
    {
      id: 8,
      after: 5,
      tips: '拖动喇叭花给女孩',
      says: ['talk1', '喇叭花，帮我喊救命'],
      next: ['talk1', '它只会喊早上好'],
    },
    {
      id: 10,
      after: [6, 7, 8],
      tips: '拖动斧子给女孩',
      says: ['talk1', '链子我砍了，回头赔一条'],
      next: ['talk1', '还有一层，谁修的井'],
    },
    {
      id: 11,
      after: 10,
      tips: '拖动斧子到竹子，|拖动竹筒给女孩',
      says: ['talk1', '竹子空心的，浮得高'],
      next: ['talk1', '里面还有半碗米饭'],
    },
    {
      id: 12,
      after: 10,
      tips: '拖动小鸟给女孩',
      says: ['talk1', '小鸟，往上拽一把'],
      next: ['talk1', '它说这趟得加钱'],
    },
    {
      id: 13,
      after: 10,
      tips: '拖动鸭子给女孩',
      says: ['talk1', '鸭子会游，我会坐'],
      next: ['talk1', '嘎，终点站到了'],
    },
    { id: 14, after: [11, 12, 13], tips: '下滑女孩', says: ['talk1', '蹲好，一，二，顶'] },
    { id: 4, says: ['talk1', '妈呀，蛇，我腿软了'], errorTips: '您已游戏失败，不能拖动蛇给女孩' },
    { id: 9, says: ['talk1', '真甜，咦，我怎么往下沉'], errorTips: '您已游戏失败，不能拖动红薯给女孩' },
  ],
  game: {
    winNode: group(
      {
        village: picture(backdrop('village')),
        boy: figure(person('boy', { mood: 'joy', slots: { bucket: { icon: 'bucket', at: 'handRight', size: 130 } } }), {
          at: [-200, -340],
          scale: 0.85,
        }),
        out: figure(person('girl', { mood: 'angry', slots: { wet: { look: 'wet' } }, acts: { animation: 'argue' } }), {
          at: [215, -258],
          scale: 0.72,
        }),
        rim: picture('well', { stands: [155, -400], size: 430 }),
        brimful: picture(water, { at: [155, -226], size: [300, 56] }),
      },
      { hidden },
    ),
  },
  boxes: {
    mapRoot: group({
      shaft: group({
        sky: picture(backdrop('village'), { at: [0, 2 * STOREY] }),
        one: storey(0),
        two: storey(1),
        three: storey(2),
      }),
      wellLid1: lid(0, 'icon:locked'),
      wellLid2: lid(1, 'icon:chains'),
      wellLid3: lid(2, 'icon:spider-web'),
      lock1: area([200, 170], { at: [0, 310] }),
      lock2: area([200, 170], { at: [0, 310 + STOREY] }),
      humanRoot: group(
        {
          mainSk: figure(girl, { at: [0, 0], scale: 0.78 }),
          mainNode: area([230, 330], { at: [0, 150] }),
          bodyBox: touched([230, 330], { at: [0, 150], hidden }),
        },
        { at: [0, GROUND] },
      ),
      water: picture('flood', { at: [0, GROUND + 165], anchor: [0.5, 1], size: 800 }),
      afloat1: group({
        plasticBagBox: carried('plasticBag', { at: [-240, -238], size: 100, has: [floats] }),
        woodBox: carried('icon:wood', { at: [245, -242], size: 110, has: [floats] }),
      }),
      seaTurtleBox: carried('icon:turtle', { at: [-245, -420], size: 130, has: [floats] }),
      snakeBox: carried('icon:snake', { at: [245, -430], size: 110, has: [floats] }),
      keyBox: carried('icon:old-key', { at: [-245, -60], size: 95 }),
      upper: group(
        {
          balloon1: touched('icon:balloon', { at: [-240, 90], size: 84 }),
          balloon2Box: carried('icon:balloon', { at: [-240, 90], size: 125, hidden, has: [floats] }),
          pufferBox: touched('icon:blowfish', { at: [-240, -300], size: 76 }),
          puffer2Box: carried('icon:blowfish', { at: [-240, -300], size: 125, hidden, has: [floats] }),
          flowerBox: carried('morningGlory', { at: [245, 60], size: 110 }),
          sweetPotatoBox: carried('icon:roasted-sweet-potato', { at: [245, -320], size: 105, has: [floats] }),
          aex1Box: carried('icon:axe', { at: [245, -130], size: 110 }),
        },
        { at: [0, STOREY] },
      ),
      top: group(
        {
          bambooNode: picture('bamboo', { stands: [-250, -420], size: 130 }),
          bambooBox: carried('bambooPipe', { at: [-245, -280], size: 120, reach: [130, 100], hidden }),
          axe2Box: carried('icon:axe', { at: [-250, 30], size: 110 }),
          birdBox: carried('icon:bird', { at: [245, 110], size: 105, has: [floats] }),
          afloat3: group({ duckBox: carried('icon:duck', { at: [245, -235], size: 120, has: [floats] }) }),
        },
        { at: [0, 2 * STOREY] },
      ),
    }),
  },
});
