// A monkey hero is held by nine locks of heaven, and each wants something of its own. His jailer has a tenth one, on himself.

import { dot, line, oval, rect } from '../../../art/draw.ts';
import { animal, byItself, drawing, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const FLOOR = -655;
const GROUND = -455;
const hidden = true;

const hero = animal('monkey', {
  mood: 'angry',
  slots: { chains: { icon: 'chains', at: 'chest', size: 190 } },
  acts: {
    animation: { motion: 'shake', mood: 'angry' },
    while: { motion: 'jump', mood: 'joy' },
    while_9: { motion: 'shake', mood: 'dizzy' },
    while_10: { motion: 'shake', mood: 'dizzy' },
    at_win: { motion: 'dance', mood: 'joy', hides: ['chains'] },
    at_win2: { motion: 'idle', mood: 'shocked', hides: ['chains'] },
    at_win3: { motion: 'walk', mood: 'happy', hides: ['chains'] },
  },
});
const jailer = person('official', {
  color: 'navy',
  mood: 'smug',
  slots: {
    beard: { look: 'beard', color: 'black' },
    shouji: { icon: 'mobile-phone', at: 'chest', size: 90, dx: 20, dy: 60, hidden },
    own: { icon: 'chains', at: 'chest', size: 200, hidden },
    lock: { icon: 'locked', at: 'chest', size: 90, dy: 30, hidden },
  },
  acts: {
    animation: { motion: 'crossArms', mood: 'smug' },
    while: { motion: 'lookAround', mood: 'shocked' },
    at_lose: { motion: 'laugh', mood: 'joy' },
    at_win2: { motion: 'pray', mood: 'cry', shows: ['own', 'lock'] },
    at_win3: { motion: 'walk', mood: 'joy', shows: ['own', 'lock'] },
  },
});
/** The jailer's. */
const boots = byItself({ shoes: 'boots', color: 'black' });
/** The pineapple without its skin and its leaves. */
const peeled = drawing(
  () =>
    oval(45, 60, 42, 56, '#ffd84a') +
    [24, 44, 64, 84].map(y => line(`${y < 50 ? 14 : 8},${y + 10} ${y < 50 ? 76 : 82},${y - 6}`, '#e0a321', 5)).join(''),
  () => ({ x: 0, y: 0, width: 90, height: 120 }),
);
/** Folded of a newspaper, and stiff with mud. */
const paperKey = drawing(
  () =>
    dot(30, 30, 34, '#8d879c') +
    rect(54, 19, 78, 23, '#8d879c') +
    dot(30, 30, 30, '#e4dfd2') +
    dot(30, 30, 12, '#a59fb4') +
    rect(54, 23, 74, 15, '#e4dfd2') +
    [92, 112].map(x => rect(x, 34, 11, 24, '#e4dfd2')).join('') +
    [58, 72, 86, 100, 114].map(x => rect(x, 29, 9, 3, '#8d879c')).join('') +
    dot(16, 18, 5, '#8a5c3c') +
    dot(44, 44, 6, '#8a5c3c') +
    dot(104, 30, 5, '#8a5c3c'),
  () => ({ x: -4, y: -4, width: 138, height: 68 }),
);
const pig = animal('pig', { mood: 'hungry', acts: { eats: { motion: 'eat', mood: 'joy' } } });

type What = Parameters<typeof picture>[0];
/** Nine in an arch over him, and on each what it is like. It takes what it is given with it. */
const lock = (n: number, nature: What, given: What) => {
  const angle = ((190 - (n - 1) * 25) * Math.PI) / 180;
  return picture(
    'icon:locked',
    { at: [Math.round(295 * Math.cos(angle)), Math.round(15 + 250 * Math.sin(angle))], size: 108 },
    {
      face: picture('icon:white-circle', { at: [0, -20], size: 72 }),
      nature: picture(nature, { at: [0, -20], size: 52 }),
      [`after_${n}`]: picture(given, { at: [26, -48], size: 64, hidden }),
    },
  );
};

export default partInfoScene({
  id: 30397,
  name: '九道天锁',
  title: '打开九道天锁',
  loses: { at: 1, back: 'mistake', unmarked: true },
  levelType: '动脑',
  view: { at: [0, 110], width: 750 },
  bubbles: {
    talk1: { at: [-10, -40], who: 'mainSk', voice: 'boy' },
    talk2: { at: [230, -85], who: 'badManSk', tail: 'right' },
  },
  lines: {
    start: ['talk2', '你生来就得在天庭的枷锁下过日子', 3.5],
    start2: ['talk1', '困得住我？枷锁全打开，我就自由了', 2.5],
    lose: ['talk2', '你也太蠢了吧', 1.5],
    win: ['talk1', '自由了，你怎么还不走'],
    win2: ['talk2', '我也锁着呢，三千年没下班'],
    win3: ['talk1', '来，一起翘班'],
    pig: ['talk1', '师弟只管吃的'],
    else: ['talk1', '看看锁上画的啥'],
    sleepy: ['talk1', '它困得很，给它刷刷手机'],
    key: ['talk1', '没钥匙，拿泥往报纸上糊一把'],
    pocket: ['talk2', '别翻我口袋，手机是公家的'],
  },
  ownCues: ['forged'],
  vain: {
    manNode: {
      cheeseBox: ['talk1', '师弟嫌它臭，老鼠才爱奶酪'],
      pineapple2Box: ['talk1', '师弟只啃皮，肉留给嘴馋的锁'],
      else: 'pig',
    },
    before_2: { badManSk: 'pocket', pocketBox: 'pocket' },
    holeNode: ['talk1', '洞里有只老鼠，就听奶酪的'],
    before_forged: { newspaperNode: 'key', lock6: { else: 'key' } },
    lock2: { else: 'sleepy' },
    lock4: { else: ['talk1', '它光着脚，想要双鞋'] },
    lock8: { pineapple1Box: ['talk1', '带皮的扎嘴，它下不了口'], else: ['talk1', '它流着口水，想吃点甜的'] },
    lock7: { fireBox: ['talk1', '火先燎着我的毛，得找个牙口好的'] },
    lock9: { brought: ['talk1', '它鼻子灵着呢，这点味不够'] },
    lockRoot: { brought: 'else' },
  },
  steps: [
    { id: 1, tips: '拖动火到第一道锁上', says: ['talk1', '冻住的锁，烤烤就开心了'] },
    { id: 2, tips: '上滑狱卒的口袋，|拖动手机到打哈欠的锁上', says: ['talk1', '刷上手机，它忘了锁门'] },
    { id: 3, tips: '拖动海报到追星的锁上', says: ['talk1', '见着偶像，嘴都合不上了'] },
    { id: 4, tips: '拖动狱卒的鞋子到光脚的锁上', says: ['talk1', '有鞋了，它自己走了'] },
    { id: 5, tips: '拖动唇印到送飞吻的锁上', says: ['talk1', '亲一口，心锁也开了'] },
    { id: 6, tips: '拖动泥土到报纸，|拖动纸钥匙到画着钥匙的锁上', says: ['talk1', '纸糊的钥匙，锁也是糊的'] },
    { id: 7, tips: '拖动奶酪到老鼠洞，|拖动老鼠到绳结锁上', says: ['talk1', '专业开锁，收费一块奶酪'] },
    { id: 8, tips: '拖动菠萝给猪，|拖动削好的菠萝到流口水的锁上', says: ['talk1', '菠萝真甜，它乐得合不拢嘴'] },
    { id: 9, tips: '点击马桶，|拖动便便到鼻子锁上', says: ['talk1', '它熏晕了，我也快了'] },
    { id: 10, says: ['talk1', '哎哟，弹我脑门上了'], errorTips: '您已游戏失败，不能拖动石头砸锁' },
  ],
  game: {
    place: picture(backdrop('heaven')),
    lockRoot: group(
      {
        lock1: lock(1, 'icon:ice', 'icon:fire'),
        lock2: lock(2, 'icon:yawning-face', 'icon:mobile-phone'),
        lock3: lock(3, 'icon:star-struck', 'poster'),
        lock4: lock(4, 'icon:foot', boots),
        lock5: lock(5, 'icon:face-blowing-a-kiss', 'lipPrint'),
        lock6: lock(6, 'icon:old-key', paperKey),
        lock7: lock(7, 'icon:knot', 'icon:mouse'),
        lock8: lock(8, 'icon:drooling-face', peeled),
        lock9: lock(9, 'icon:nose', 'icon:pile-of-poo'),
      },
      { size: [720, 400], at: [0, 50] },
    ),
    mainSk: figure(hero, { at: [-10, GROUND + 50], scale: 0.82 }),
    manNode: figure(pig, { at: [-255, GROUND], scale: 0.6 }),
    badManSk: figure(jailer, { at: [240, GROUND], scale: 0.66 }),
    stoneSk: picture('stone', { size: 80, hidden }),
    newspaperNode: picture('icon:newspaper', { at: [-110, -505], size: 110 }),
    holeNode: picture('icon:hole', { at: [95, -500], size: 110 }),
    water: picture('puddle', { at: [318, FLOOR + 8], size: 130, hidden }),
  },
  boxes: {
    pocketBox: touched([110, 90], { at: [240, -300] }),
    phoneBox: carried(undefined, { at: [250, -300], size: [100, 100], hidden }),
    shoesBox: carried(undefined, { at: [240, -440], size: [120, 70] }),
    paperKeyBox: carried(paperKey, { at: [-110, -500], size: 100, reach: [100, 80], hidden }),
    mouseBox: carried('icon:mouse', { at: [95, -490], size: 90, hidden }),
    pineapple2Box: carried(peeled, { at: [-180, -390], size: 80, hidden }),
    handleBox: touched('toilet', { stands: [330, FLOOR], size: 84, tint: '#9fcdf5' }),
    shitBox: carried('icon:pile-of-poo', { at: [325, -510], size: 76, hidden }),
    fireBox: carried('icon:fire', { stands: [-325, FLOOR], size: 80 }),
    posterBox: carried('poster', { stands: [-230, FLOOR], size: 76 }),
    lipPrintBox: carried('lipPrint', { stands: [-130, FLOOR + 15], size: 90, reach: [90, 80] }),
    cheeseBox: carried('icon:cheese-wedge', { stands: [-30, FLOOR], size: 84 }),
    soilBox: carried('soil', { at: [65, FLOOR + 40], size: 95, reach: [95, 80] }),
    pineapple1Box: carried('icon:pineapple', { stands: [160, FLOOR], size: 90 }),
    stoneBox: carried('stone', { at: [252, FLOOR + 40], size: 90, reach: [90, 80] }),
  },
});
