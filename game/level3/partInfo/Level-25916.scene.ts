// The bridge is broken, a crocodile lies below, and grandmother gets her granddaughter
// across with all that she has on her. Then the school bag is still over there.

import { oval, pair, rect, repeat } from '../../../art/draw.ts';
import { animal, byItself, drawing, moving, person } from '../../../art/index.ts';
import { type Actor, area, backdrop, figure, fullLength, group, picture, window } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, results } from './partInfo.scene.ts';

/** From the far bank into the river. */
const BRIDGE = { at: [-190, -22], size: [140, 130] } as const;
const GRANDMA = [-225, -640] as const;
const CROCODILE = [275, -425] as const;
const TREE = { stands: [280, 45], size: 170 } as const;
const BOAT = { at: [-290, -270], size: 150 } as const;

/** Seen from its end, where it was never finished. Cut, it has lost that end. */
const walkway = (isCut = false) =>
  drawing(
    () =>
      pair(s => rect(70 + s * 58 - 6, 84, 12, isCut ? 0 : 46, '#7d4f2e', 3)) +
      repeat(isCut ? 4 : 7, i => rect(20 - i * 3, i * 15, 100 + i * 6, 13, i % 2 ? '#c9824c' : '#d59562', 3)) +
      pair(s => rect(70 + s * 48 - 5, -30, 10, 42, '#7d4f2e', 3)),
    () => ({ x: 0, y: -30, width: 140, height: 160 }),
  );
const ring = drawing(
  () => oval(80, 16, 74, 13, '#8fd2f2') + oval(80, 14, 56, 8, '#5dbde8'),
  () => ({ x: 0, y: 0, width: 160, height: 32 }),
);
/** Somebody in the river: only so much of him looks out of it. */
const swimming = (who: Actor, scale: number, high: number, sunk: number) =>
  group(
    {
      ring: picture(ring, { size: 150 }),
      out: window([180, high], { who: figure(who, { at: [0, -high / 2 - sunk], scale }) }, { at: [0, high / 2] }),
    },
    { hidden: true },
  );

const stunned = fullLength(animal('crocodile', { mood: 'dizzy' }));
const grandma = person('oldWoman', {
  mood: 'worried',
  shoes: 'none',
  slots: {
    nainaiguaizhang: { icon: 'crutch', at: 'handLeft', size: 190 },
    nainaishan: { icon: 'draw:umbrella', at: 'handRight', size: 150 },
    nainaiwazi: { look: 'longSocks', color: 'gold' },
  },
});
const girl = person('schoolgirl', {
  mood: 'scared',
  acts: { walks: 'sneak', safe: { motion: 'hug', mood: 'happy' } },
});
const stone = (what: Parameters<typeof picture>[0], size = 105, angle = 0) => picture(what, { size, angle });

export default partInfoScene({
  id: 25916,
  name: '奶奶的臭袜子',
  title: '用十样东西铺路过河',
  loses: { at: 'end' },
  levelType: '动脑',
  view: { at: [0, -455], width: 750 },
  bubbles: {
    talk1: { at: [-185, 165], who: 'mainSk' },
    talk2: { at: [-215, -355], who: ['10', 'grandmaSk'], voice: 'woman' },
  },
  lines: {
    start: ['talk2', '别怕，奶奶来救你', 1],
    not_8: ['talk2', '它还醒着，先让它闻点什么'],
    stunned: ['talk2', '攒了一冬天的味，它没顶住'],
    tree: ['talk2', '这树还活着，得用斧头'],
    boat: ['talk2', '我晕船，劈了当桥才稳'],
    stump: ['talk2', '树桩留着，明年还得长'],
    cut: ['talk1', '奶奶，那是桥，不是柴'],
    sinks: ['talk2', '斧头下水就沉，踩不住'],
    lift_sockBox: ['talk2', '小心点，这味鳄鱼都受不了'],
    lift_axeBox: ['talk2', '这斧头，碰着啥砍啥'],
    nose: ['talk2', '鳄鱼鼻子灵，最怕难闻的'],
    snake: ['talk2', '蛇用舌头闻，熏不着它'],
    first: ['talk1', '书包先放着，我过河要紧'],
    bag: ['talk1', '奶奶，我书包忘在对面了'],
    end: ['talk2', '你先写作业，我去拿'],
  },
  vain: {
    tree: 'tree',
    tree2: 'stump',
    boat: 'boat',
    bag: 'first',
    snakeBox: { sockBox: 'snake' },
    before_9: { grandmaSk: ['talk2', '我压轴，东西先下水'] },
    mainNode: { axeBox: 'sinks' },
    before_stunned: { after_9: { sniffed: ['talk2', '最臭的那双，给你垫脚了'] }, sniffed: 'nose' },
  },
  steps: [
    {
      id: 9,
      tips: '拖动臭袜子到河里',
      says: ['talk1', '袜子怎么是硬的，还站得住'],
      errorTips: '需要先用奶奶的臭袜子熏死右下角的鳄鱼，现在袜子已经被用掉，无法通关，请重新开始',
    },
    {
      id: 8,
      tips: '拖动奶奶的臭袜子给右下角的鳄鱼，|拖动晕倒的鳄鱼到河里',
      says: ['talk1', '鳄鱼晕了，踩着还挺稳'],
    },
    { id: 1, tips: '拖动左边的船桨到河里', says: ['talk1', '奶奶，桨是这么用的吗'] },
    { id: 2, tips: '拖动右边的船桨到河里', says: ['talk1', '一条腿一根，挺公平'] },
    { id: 3, tips: '拖动奶奶的拐杖到河里', says: ['talk1', '拐杖给我了，您站稳'] },
    { id: 4, tips: '拖动蛇到河里', says: ['talk1', '它说它是水蛇，会漂'] },
    { id: 5, tips: '拖动奶奶的雨伞到河里', says: ['talk1', '伞倒过来，就是小船'] },
    { id: 6, tips: '拖动斧头到小船，|拖动船板到河里', says: ['talk1', '船劈了，咱为啥不划船'] },
    { id: 7, tips: '拖动斧头到树上，|拖动木头到河里', says: ['talk1', '这树是我种的，算它还我'] },
    { id: 10, tips: '拖动奶奶到河里', says: ['talk1', '奶奶，您会游泳不早说'] },
    { id: 11, errorTips: '您已游戏失败，不能拖动斧头到桥上' },
  ],
  game: {
    meadow: picture(backdrop('meadow')),
    river: picture('river', { at: [0, -185], size: [1400, 500] }),
    bag: picture('icon:backpack', { at: [-90, 85], size: 80 }),
    tree2: picture('icon:wood', { at: [280, 62], size: [80, 44], hidden: true }),
    tree: picture('tree', TREE),
    boat: picture('boat', BOAT),
    boatNode: area([160, 110], { at: BOAT.at }),
    brokenBridge: picture(walkway(true), { ...BRIDGE, hidden: true }),
    normalBridge: picture(walkway(), BRIDGE),
    /** With the bridge. */
    mainNode: area([580, 490], { at: [-80, -125] }),
    itemRoot: results({
      1: stone('paddle', 50, 80),
      2: stone('paddle', 50, 100),
      3: stone('icon:crutch', 110, 50),
      4: stone('icon:snake'),
      5: stone('umbrella', 105, 180),
      6: stone('plank', 130),
      7: stone('icon:wood', 105, 90),
      8: stone(stunned, 150, 80),
      9: stone(byItself({ look: 'longSocks', color: 'gold' }), 90),
      10: stone(fullLength(person('oldWoman', { pose: 'crawl', mood: 'smug' })), 105),
      11: stone('icon:droplet', 10),
    }),
    eyu: figure(
      animal('crocodile', {
        mood: 'hungry',
        acts: {
          animation3: { motion: 'shake', mood: 'sick' },
          animation4: { motion: 'still', mood: 'dizzy' },
        },
      }),
      { at: CROCODILE, scale: 0.5 },
    ),
    eyuSwims: swimming(animal('crocodile', { mood: 'hungry' }), 0.5, 105, 60),
    girlSwims: swimming(person('schoolgirl', { mood: 'cry' }), 0.42, 130, 60),
    eyuRef: area([10, 10], { at: [225, -225] }),
    sniffed: area([190, 150], { at: [CROCODILE[0], CROCODILE[1] + 60] }),
    grandmaSk: figure(grandma, { at: GRANDMA, scale: 0.58 }),
    chouqi: picture('stink', { at: [-225, -560], size: 90 }),
    mainSk: figure(girl, { at: [-190, -60], scale: 0.42 }),
    axeSk: figure(moving({ axe: 'icon:axe' }, { animation: 'strike' }), { hidden: true }),
  },
  boxes: {
    snakeBox: carried('icon:snake', { at: [300, -500], size: 90 }),
    paddle1Box: carried('paddle', { at: [30, -540], size: 60, reach: [80, 160], angle: 12 }),
    paddle2Box: carried('paddle', { at: [120, -540], size: 60, reach: [80, 160], angle: -12 }),
    axeBox: carried('icon:axe', { at: [230, -590], size: 100 }),
    boatPlankBox: carried('plank', { at: BOAT.at, size: 120, reach: [120, 80], hidden: true }),
    treePlankBox: carried('icon:wood', { at: [200, 62], size: 100, angle: 90, hidden: true }),
    deadEyuBox: carried(undefined, {
      at: [CROCODILE[0], CROCODILE[1] + 60],
      size: [170, 140],
      hidden: true,
    }),
    grandmaBox: carried(undefined, {
      at: [GRANDMA[0], GRANDMA[1] + 180],
      size: [110, 130],
      hidden: true,
    }),
    walkingStickBox: carried(undefined, { at: [-273, -530], size: [105, 110] }),
    umbrallaBox: carried(undefined, { at: [-175, -520], size: [100, 100] }),
    sockBox: carried(undefined, { at: [-225, -615], size: [120, 80] }),
  },
});
