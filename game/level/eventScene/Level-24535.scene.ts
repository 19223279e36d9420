// Grandma has pressed pause one second before everything comes down. Accidents can't be stopped, but they can land well.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, type Place, picture } from '../../../workshop/kit/index.ts';
import { eventScene, onShelf, touched } from './eventScene.scene.ts';

const hidden = true;
const shakes = component('NodeAnimation', { motion: 'swing', size: 5, seconds: 0.6 });

/** Where something will land: its shadow waits there already. */
const spot = (
  id: number,
  at: readonly [number, number],
  what: Parameters<typeof picture>[0],
  size: number,
  place: Place = {},
) =>
  group(
    {
      shade: picture('icon:black-circle', { at: [0, 6], size: [100, 22], opacity: 80 }),
      [`after_${id}`]: picture(what, { stands: [0, 0], size, hidden, ...place }),
    },
    { at, size: [90, 110], anchor: [0.5, 0] },
  );
const inAir = (what: Parameters<typeof picture>[0], place: Place) => picture(what, place);

const gran = person('oldWoman', {
  mood: 'smug',
  slots: {
    remote: { icon: 'draw:remote', at: 'handRight', size: 140, hidden },
    flowers: { icon: 'bouquet', at: 'handLeft', size: 110, hidden },
  },
  acts: {
    at_start: { motion: 'point', mood: 'worried' },
    at_9: { motion: 'coverEyes', mood: 'scared', shows: ['remote'] },
    at_10: { motion: 'still', mood: 'shocked' },
    at_win: { motion: 'idle', mood: 'joy', shows: ['remote', 'flowers'] },
  },
});
const grandpa = person('oldMan', {
  pose: 'sit',
  mood: 'happy',
  acts: { animation: 'still', at_10: { motion: 'still', mood: 'dizzy' }, at_win: 'idle' },
});
const dad = person('father', {
  mood: 'shocked',
  acts: {
    animation: { motion: 'still', mood: 'shocked' },
    at_10: { motion: 'faint', mood: 'dizzy' },
    at_win: { motion: 'happy', mood: 'joy' },
  },
});

/** Said of what is tried in vain below each thing, or on the thing itself. */
const WRONG = {
  underGrandpa: {
    pillow: ['gran_talk', '太软，他坐下去还接着往下掉'],
    cake: ['gran_talk', '别，去年他就坐了一个'],
    board: ['gran_talk', '他一坐，人就到对门了'],
    brought: ['gran_talk', '别，不是湿一身，就是挨一口'],
  },
  underVase: {
    stool: ['gran_talk', '硬碰硬，那不还是碎'],
    tank: ['gran_talk', '花有水了，那鱼睡哪儿'],
    dog: ['gran_talk', '它接得住，就是从来不还'],
    brought: ['gran_talk', '落上去一歪，还是得碎'],
  },
  underCandle: {
    tank: ['gran_talk', '一落水就灭了，拿啥许愿'],
    pillow: ['gran_talk', '枕头着了，许啥愿都晚了'],
    brought: ['gran_talk', '蜡烛掉这上头，往哪儿插呀'],
  },
  underFish: {
    dog: ['gran_talk', '你看它那嘴，都张好了'],
    pillow: ['gran_talk', '摔不着，可它快憋不住了'],
    brought: ['gran_talk', '它憋着气呢，这上头又没水'],
  },
  underSoup: {
    cake: ['gran_talk', '那今年的生日，真泡汤了'],
    tank: ['gran_talk', '鱼说太咸，它刚从海里搬来'],
    brought: ['gran_talk', '接是接住了，谁来喝呀'],
  },
  underDad: {
    stool: ['gran_talk', '踩着凳子滑，摔得更狠'],
    pillow: ['gran_talk', '脚底下软的，滑得更远'],
    brought: ['gran_talk', '这一脚踩下去，两样都完了'],
  },
} as const;

export default eventScene({
  id: 24535,
  name: '就差这一秒',
  title: '给每样东西找好落脚的地方',
  loses: { at: 1, back: 'mistake' },
  levelType: '动脑',
  view: { at: [0, -150], width: 740 },
  sounds: { pop: { sound: 'pop' }, crash: { sound: 'crash' }, bell: { sound: 'bell' } },
  bubbles: {
    gran_talk: { at: [-265, -70] },
    grandpa_talk: { at: [-130, 60] },
    dad_talk: { at: [290, 90], tail: 'right' },
  },
  lines: {
    start: ['gran_talk', '我按了暂停，还差一秒就全砸了'],
    start2: ['gran_talk', '你快去收拾，我一放手家就没了'],
    wish_1: ['gran_talk', '寿星往下坐呢，他从来不看后面'],
    wish_3: ['gran_talk', '寿星一年就等这一口气'],
    wish_7: ['gran_talk', '球要出门，总得有人开门'],
    wish_8: ['gran_talk', '那猫爱软的，你爸头上就挺软'],
    wish_9: ['gran_talk', '都有着落了，我这手指头也酸了'],
    not_9: ['gran_talk', '再看看，还有东西没地方落'],
    off: ['gran_talk', '那儿用不上，看看地上的影子'],
    win: ['dad_talk', '谁给我戴的帽子，还打呼噜'],
    win2: ['grandpa_talk', '坐下的工夫，我又老了一岁'],
  },
  vain: {
    ...WRONG,
    before_1: { grandpa: { ...WRONG.underGrandpa, else: ['gran_talk', '别拽他，拽不动，给他垫一个'] } },
    before_2: { vase: { ...WRONG.underVase, else: ['gran_talk', '定住了，拿不动，看看地上'] } },
    before_3: { candle: { ...WRONG.underCandle, else: ['gran_talk', '火苗朝下呢，得让它落在该落的地方'] } },
    before_4: { goldfish: { ...WRONG.underFish, else: ['gran_talk', '它憋着气呢，找点水接住'] } },
    before_5: { soup: { ...WRONG.underSoup, else: ['gran_talk', '倒了可惜，看谁爱喝'] } },
    before_6: {
      dad: { ...WRONG.underDad, else: ['gran_talk', '他踩着香蕉皮，得让他滑得稳点'] },
      brought: 'off',
      else: ['gran_talk', '大的都定住了，就下面这几样拿得动'],
    },
    before_7: { ball: ['gran_talk', '球要出门，就看窗户了'] },
    before_wish_9: { gran: ['gran_talk', '别碰我，一抖就按下去了'] },
    brought: 'off',
    else: ['gran_talk', '都让我定住了，碰也白碰'],
  },
  steps: [
    { id: 1, tips: '拖动凳子到爷爷下面', says: ['gran_talk', '坐稳了，今天你最大'] },
    { id: 2, tips: '拖动枕头到花瓶下面', says: ['gran_talk', '花瓶比我还会挑地方躺'] },
    { id: 3, tips: '拖动蛋糕到蜡烛下面', says: ['gran_talk', '掉得真准，省得我再点'] },
    { id: 4, tips: '拖动鱼缸到金鱼下面', says: ['gran_talk', '再憋一会儿，马上到家'] },
    { id: 5, tips: '拖动狗子到汤下面', says: ['gran_talk', '嘴张大点，一滴都别浪费'] },
    { id: 6, tips: '拖动滑板到爸爸脚下', says: ['gran_talk', '反正要滑，不如滑帅点'] },
    { id: 7, tips: '上滑窗户', says: ['gran_talk', '球出去就是邻居家的事了'] },
    { id: 8, tips: '右滑飞着的小猫', says: ['gran_talk', '别扑蛋糕，扑你爸去'] },
    { id: 9, tips: '点击遥控器', says: ['gran_talk', '都接好了，我放手啦'] },
    {
      id: 10,
      trap: true,
      errorTips: '您已游戏失败，不能太早点击遥控器',
      says: ['gran_talk', '我就眨了下眼，家没了'],
    },
  ],
  game: {
    room: picture(backdrop('room')),
    before_9: touched('icon:pause-button', { at: [-120, 330], size: 90 }),
    before_7: picture('window', { at: [90, 250], size: 180 }),
    after_7: picture(drawProp('window', { open: 1 }), { at: [90, 250], size: 180, hidden }),
    pane: touched([180, 150], { at: [90, 250] }),
    ball: inAir('icon:soccer-ball', { at: [-60, 205], size: 80 }),
    underGrandpa: spot(1, [-130, -330], 'stool', 100),
    underVase: spot(2, [-25, -440], 'pillow', 120),
    underCandle: spot(3, [60, -300], 'icon:birthday-cake', 110),
    underFish: spot(4, [130, -440], 'fishTank', 130),
    underSoup: spot(5, [232, -300], 'dog', 130, { scale: [-1, 1] }),
    underDad: spot(6, [305, -430], 'icon:skateboard', 120, { stands: [0, -36], angle: -48 }),
    grandpa: figure(grandpa, { at: [-130, -285], scale: 0.56 }),
    vase: inAir('vase', { at: [-25, -160], size: 70, angle: 24 }),
    candle: inAir(drawProp('waxCandle', { on: 1 }), { at: [60, -40], size: 66, angle: 160 }),
    goldfish: inAir('icon:tropical-fish', { at: [130, -190], size: 84, angle: 30 }),
    soup: inAir('soup', { at: [180, 12], size: 96, angle: -120 }),
    dad: figure(dad, { at: [305, -380], scale: 0.62, angle: 10 }),
    after_10: picture('shards', { stands: [-25, -465], size: 130, hidden }),
    peel: picture('bananaPeel', { at: [300, -385], size: 70 }),
    cat: touched('cat', { at: [-235, 175], size: 150 }),
    after_8: picture(drawProp('cat'), { at: [190, 130], size: 150, hidden }),
    gran: figure(gran, { at: [-285, -450], scale: 0.66 }),
    remote: touched([90, 180], { at: [-222, -300], has: [shakes] }, { button: picture('remote', { size: 46 }) }),
    list: onShelf({
      stool: ['stool', '凳子'],
      pillow: ['pillow', '枕头'],
      cake: ['icon:birthday-cake', '蛋糕'],
      tank: ['fishTank', '鱼缸'],
      dog: ['dog', '狗子'],
      board: ['icon:skateboard', '滑板'],
    }),
  },
});
