// A genie grants a wish to whoever holds a plank for an hour. After that there is only one thing left to wish for.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, component, disguise, figure, group, picture } from '../../../workshop/kit/index.ts';
import { fallingPropsScene } from './fallingProps.scene.ts';

/**
 * Taken from the signature of `person`, so the moods allowed here follow whatever it accepts.
 * NonNullable lets `mood` be read even where that argument may be left out.
 */
type Look = NonNullable<Parameters<typeof person>[1]>;
/**
 * Mood is all that varies, so he holds the same pose through all eight looks and in the picture
 * under `view`.
 */
const planks = (mood: Look['mood']) => person('athlete', { pose: 'plank', view: 'side', mood });

/** The longer, the less he smiles. */
const man = disguise({
  animation: [planks('smug'), 'still'],
  animation2: [planks('happy'), 'still'],
  animation3: [planks('neutral'), 'still'],
  animation4: [planks('bored'), 'still'],
  animation5: [planks('worried'), 'shake'],
  animation6: [planks('angry'), 'shake'],
  animation7: [planks('cry'), 'shake'],
  animation8: [planks('dizzy'), 'shake'],
});
/**
 * One genie serves the picture under `view`, the flight (`qiche`) and the end (`shen3`), so a
 * change to his looks shows in three places. The level plays his acts by name: `pao` when a sign
 * on either side is taken, `kaixin` at a new stage and on a win, `shengqi` on a loss. `daiji` is
 * the rest he returns to. `wan` comes last on a win, after the wish, and its crouch is the bow he
 * can't get up from in the line `yao`.
 */
const genie = person('man', {
  skin: 'blue',
  build: 'muscular',
  hair: 'topknot',
  mood: 'smug',
  slots: { beard: { look: 'beard', color: 'black' }, gold: { look: 'necklace' } },
  acts: {
    daiji: { motion: 'crossArms', mood: 'smug' },
    kaixin: { motion: 'clap', mood: 'joy' },
    pao: { motion: 'run', mood: 'happy' },
    wan: { pose: 'crouch', motion: 'shake', mood: 'cry' },
    shengqi: { motion: 'no', mood: 'bored' },
  },
});
/**
 * `tired` is where he starts, and where he stays on a win, as the level plays nothing else on him
 * then. The four lost acts are picked by how long he held out, the worst mood for the longest try.
 */
const lying = person('athlete', {
  pose: 'lie',
  view: 'side',
  mood: 'dizzy',
  acts: {
    tired: { motion: 'idle', pose: 'lie' },
    lost: { motion: 'idle', pose: 'lie', mood: 'bored' },
    lost2: { motion: 'idle', pose: 'lie', mood: 'worried' },
    lost3: { motion: 'shake', pose: 'lie', mood: 'cry' },
    lost4: { motion: 'shake', pose: 'lie', mood: 'dizzy' },
  },
});
/**
 * Only the genie in flight has this; at the end he stays put until he glides off.
 */
const floats = component('NodeAnimation', { motion: 'float', size: 8, seconds: 2.4 });
/**
 * Place and size are all that differs between the two clouds.
 */
const cloud = (x: number, y: number, size: number) => picture('cloud', { at: [x, y], size, opacity: 200 });

/**
 * The right way, from the 20 seconds the level starts with: 20 + 10 = 30, x2 is 60; + 14 = 74,
 * then the middle; + 20 = 94, x2.5 is 235; + 40 = 275, x2 is 550; + 60 = 610, 5^4 makes 1235; + 80
 * and 8^3 make 1827; + 100 and 5! make 2047; x2 is 4094. With 1500 at the last sign it would be
 * 3547, just under the 3585 he needs. A change to one worth or sign moves every total after it, so
 * work the road out again to the end.
 */
export default fallingPropsScene({
  id: 28060,
  name: '平板支撑一小时',
  title: '撑够3585秒',
  closes: 'yao',
  levelType: '大师',
  loses: { at: 'score' },
  view: {
    at: [0, -130],
    width: 740,
    of: {
      sky0: picture(backdrop('heaven')),
      shen0: figure(genie, { at: [225, -310], scale: 0.64 }),
      tan0: picture('carpet', { at: [-110, -258], size: [420, 80] }),
      nan0: figure(planks('dizzy'), { at: [-110, -248], scale: 0.82 }),
    },
  },
  teller: 'man',
  messageAt: [0, -600],
  bubbles: {
    shen_talk: { at: [200, 250], who: 'qiche', tail: 'right', voice: 'monster', mood: 'happy' },
    nan_talk: { at: [-60, -20], voice: 'man' },
    shen3_talk: { at: [190, 130], tail: 'right', voice: 'monster' },
    nan3_talk: { at: [-190, -240] },
  },
  lines: {
    '10001': ['shen_talk', '平板支撑一小时，许你一个愿望'],
    '10002': ['nan_talk', '小意思，你这飞毯别晃'],
    how: ['', '用角色中心位置接住物品', 1.5],
    '10003': ['shen3_talk', '我的表快十五秒，算你赢，许愿吧'],
    over: ['shen3_talk', '早过一小时了，我看入迷了，许愿吧'],
    wish: ['nan3_talk', '扶我起来'],
    yao: ['shen3_talk', '三千年没弯腰，卡住了，你扶我'],
    spoilt: ['', '再撑也不够一小时了，重来吧'],
    '10004': ['shen3_talk', '没撑够，飞毯我先收走了'],
    '10005': ['nan3_talk', '等等，那我怎么下去'],
  },
  sideways: true,
  counts: '坚持',
  good: ['waterBottle', 'whistle', 'dumbbell'],
  bad: ['icon:bubble-tea', 'icon:optical-disk'],
  rule: '牌子先算好，再选',
  run: [
    ['++', 5],
    { gives: { left: '10', right: 'x2' }, takes: ['right'] },
    ['+-+', 7],
    { gives: { left: '/2', right: '-30' }, takes: ['middle'] },
    ['++', 10],
    { gives: { left: 'x2.5', right: '90' }, takes: ['left'] },
    ['+-+', 20],
    { gives: { left: '5!', right: 'x2' }, takes: ['right'] },
    ['+-+', 30],
    { gives: { left: '5^4', right: '300' }, takes: ['left'] },
    ['-++', 40],
    { gives: { left: '8^3', right: '400' }, takes: ['left'] },
    ['+-+', 50],
    { gives: { left: '99', right: '5!' }, takes: ['right'] },
    { gives: { left: 'x2', right: '1500' }, takes: ['left'] },
  ],
  steps: [
    { id: 1, tips: '上下拖动飞毯，接住水、哨子和哑铃，牌子选x2' },
    { id: 2, tips: '/2和-30都不选，拖动飞毯到中间' },
    { id: 3, tips: '拖动飞毯到x2.5前面' },
    { id: 4, tips: '拖动飞毯到x2前面' },
    { id: 5, tips: '拖动飞毯到5^4前面，它是六百多' },
    { id: 6, tips: '拖动飞毯到8^3前面，它是五百多' },
    { id: 7, tips: '拖动飞毯到5!前面，它是一百二' },
    { id: 8, tips: '拖动飞毯到x2前面' },
  ],
  failTips: '您的操作已失误，正确操作为【接住水、哨子和哑铃，牌子选算出来更大的，都变少就站中间】',
  role: group({
    tan: picture(drawProp('carpet', { high: 150 }), { at: [0, -108], size: [360, 60] }),
    nan: figure(man, { at: [0, -100], scale: 0.68 }),
  }),
  events: {},
  end: {
    tian: picture(backdrop('heaven')),
    shen3: figure(genie, { at: [262, -380], scale: 0.88, starts: 'daiji' }),
    tan3: picture('carpet', { at: [-60, -450], size: [520, 110] }),
    nan3: figure(lying, { at: [-60, -440], starts: 'tired' }),
  },
  game: {
    sky: picture(backdrop('heaven')),
    yun1: cloud(250, -480, 260),
    yun2: cloud(-280, 100, 180),
    qiche: figure(genie, { at: [215, -260], scale: 0.86, starts: 'daiji', has: [floats] }),
  },
});
