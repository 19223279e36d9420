// A woman puts a husband together from a catalogue. He opens his eyes and takes out a list: he has ordered something, too.
// A husband comes in parts, and she has a choice of each.

import { dot, type Hex, line, oval } from '../../../art/draw.ts';
import { byItself, drawing, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';
import { corrected } from '../../stagecraft/tipWords.ts';

const SHIRT = { color: '#f1f4ff', collar: '#c3cfea', buttons: '#a9b6d6', sleeve: 'long' } as const;
const BLACK = '#3a2c3a';
const AMBER = '#e09a2a';
const eyes = (color: Hex) =>
  drawing(
    () =>
      [-36, 36].map(x => oval(x, 0, 30, 24, '#ffffff') + dot(x, 0, 16, color) + dot(x + 5, -6, 5, '#ffffff')).join(''),
    () => ({ x: -70, y: -30, width: 140, height: 60 }),
  );
const pendant = drawing(
  () =>
    line('8,6 24,52 60,78 96,52 112,6', '#8e9bbd', 6) +
    dot(60, 98, 26, '#8e9bbd') +
    dot(60, 98, 20, '#ffffff') +
    dot(53, 91, 5, '#d7def0'),
  () => ({ x: 0, y: 0, width: 120, height: 126 }),
);
const gold = (x: number) => dot(x, 0, 15, '#f5b32e') + dot(x - 4, -4, 5, '#fff3c4');
const studs = drawing(
  () => gold(-34) + gold(34),
  () => ({ x: -70, y: -50, width: 140, height: 100 }),
);
const stud = (dx: number) => ({ icon: drawing(() => gold(0)), at: 'face', size: 15, dx, dy: 22 }) as const;
/** Parted in the middle. */
const parted = (color: 'purple' | 'black') =>
  [
    { hair: 'short', color },
    { look: 'curtainBangs', color },
  ] as const;
const ROLLNECK = { color: 'black', neck: 'high', sleeve: 'long' } as const;
const TROUSERS = { color: 'navy' } as const;
/** Over whatever shirt he has on. */
const OVERALLS = [
  { wear: 'trousers', color: 'blue' },
  { wear: 'bib', color: 'blue', to: 'hip' },
] as const;

const husband = person('man', {
  hair: 'none',
  wears: 'nothing',
  shoes: 'none',
  slots: {
    face: { face: 'happy' },
    qiuku: { wear: 'trousers', color: 'grey', ease: 3 },
    qiuyi: { wear: 'top', color: 'grey', sleeve: 'long', neck: 'round' },
    dingdan: { icon: 'scroll', at: 'handRight', size: 110, hidden: true },
  },
  acts: {
    animation: { motion: 'still', mood: 'asleep' },
    gaoxing: { motion: 'nod', mood: 'asleep' },
    jingya: { motion: 'shake', mood: 'asleep' },
    at_over: { motion: 'walk' },
    at_won: { motion: 'wave' },
    at_won_2: { motion: 'talk', shows: ['dingdan'] },
    at_won_3: { motion: 'still', shows: ['dingdan'] },
    at_lost: { motion: 'walk' },
    at_lost_2: { motion: 'laugh' },
  },
});
const woman = person('woman', {
  wears: 'sundress',
  color: 'yellow',
  hair: 'bob',
  acts: {
    at_start: { motion: 'clap', mood: 'joy' },
    at_right: { motion: 'clap', mood: 'love' },
    at_wrong: { motion: 'coverEyes', mood: 'worried' },
    at_won: { motion: 'still', mood: 'love' },
    at_won_2: { motion: 'still', mood: 'shocked' },
    at_won_3: { motion: 'phone', mood: 'worried' },
    at_lost_2: { motion: 'still', mood: 'shocked' },
    at_lost_3: { motion: 'angry', mood: 'angry' },
  },
});

export default dressUpScene({
  id: 27524,
  name: '定制一个老公',
  title: '拼出满意的老公',
  levelType: '搞笑',
  mistake: (tip, step) => (step === 9 ? tip : corrected(tip)),
  who: 'nan',
  endsEarly: true,
  waits: true,
  isLostHere: true,
  copies: ['jiesuan_nan'],
  view: { at: [60, -165], width: 700 },
  bubbles: {
    she_talk: { at: [280, -60], who: 'nv', tail: 'right' },
    he_talk: { at: [-170, 30], who: ['nan', 'jiesuan_nan'] },
    she_talk2: { at: [190, 10], who: 'nv2', tail: 'right' },
  },
  speaks: 'she_talk',
  goes: { over: { nan: [550, -540] }, lost: { nan: [-20, -540] } },
  lines: {
    start: ['she_talk', '老公到货了，得自己装'],
    over: ['she_talk', '装好了，老公你上哪去'],
    won: ['he_talk', '老婆好，我也下了个单'],
    won_2: ['he_talk', '会修车，爱洗碗，不许买包'],
    won_3: ['she_talk2', '喂，厂家吗，能退货不'],
    lost: ['', '', 0.5],
    lost_2: ['he_talk', '妈，几点开饭'],
    lost_3: ['she_talk', '我订的是老公，不是儿子'],
    nothing: ['she_talk', '站中间，零件都掉地上了'],
  },
  steps: [
    {
      asks: '装个头发，人堆里得好找',
      left: ['紫色中分', 'head', '真好，逛街走丢了不用喊', parted('purple')],
      right: ['黑色中分', 'head', '满街都是这个头，我牵错过', parted('black')],
      answer: 'left',
    },
    {
      asks: '眼睛要像猫，夜里不用开灯',
      left: ['黑眼睛', eyes(BLACK), '一关灯，就找不着他了', { face: 'happy', iris: BLACK }, ['face']],
      right: ['琥珀眼睛', eyes(AMBER), '等他睁眼，地上的袜子藏不住了', { face: 'happy', iris: AMBER }, ['face']],
      answer: 'right',
    },
    {
      asks: '耳朵上加点时髦的，别太响',
      left: ['小耳钉', studs, '闪一下，说明他听见了', [stud(-57), stud(57)]],
      right: ['大耳环', 'earrings', '他一点头，全楼都开门', { look: 'earrings' }],
      answer: 'left',
    },
    {
      asks: '秋衣是送的，换件露脖子的',
      hides: ['qiuyi'],
      left: ['白衬衫', outfit('top', SHIRT), '兜里有张单子，写着会修车', { wear: 'top', ...SHIRT }],
      right: ['黑高领', outfit('top', ROLLNECK), '脖子呢，我付了脖子的钱', { wear: 'top', ...ROLLNECK }],
      answer: 'left',
    },
    {
      asks: '胸前空着，来个上班能用的',
      left: ['白吊坠', pendant, '同事都找他算命', { icon: pendant, at: 'chest', size: 76, dy: -8 }],
      right: ['领带', 'necktie', '打好了，他自己都不敢低头', { icon: 'draw:necktie', at: 'chest', size: 120, dy: 10 }],
      answer: 'right',
    },
    {
      asks: '穿秋裤可领不了证',
      hides: ['qiuku'],
      left: [
        '背带裤',
        drawing(() => OVERALLS.map(one => byItself(one).svg()).join('')),
        '他问我玉米地怎么走',
        OVERALLS,
      ],
      right: ['长裤', outfit('trousers', TROUSERS), '腿真长，原来是拧上去的', { wear: 'trousers', ...TROUSERS }],
      answer: 'right',
    },
    {
      asks: '脚上要稳，他老往沙发那边倒',
      left: ['大皮靴', 'alone', '站得真稳，风都绕着走', { shoes: 'boots', color: 'brown' }],
      right: ['黑皮鞋', 'leatherShoes', '亮是亮，一走就打滑', { shoes: 'loafers', color: 'black' }],
      answer: 'left',
    },
    {
      asks: '脑子是空的，两门课中间好像夹着啥',
      left: ['舞蹈教程', 'icon:man-dancing', '会跳了，就是关不掉'],
      right: ['体力训练', 'barbell', '门是开了，门也没了'],
      third: ['智力提升', 'icon:brain', '会算账了，算完都交给我'],
      opening: 'split',
      tip: '左滑体力训练和舞蹈教程中间的接缝',
      answer: 'third',
    },
    {
      asks: '专一和多金，为啥只能选一个',
      left: ['专一', 'icon:heart-with-ribbon', '很专一，专一地打游戏'],
      right: ['多金', 'icon:money-bag', '有钱，就是没空回家'],
      third: ['有颜有钱有闲', 'icon:sparkling-heart', '我全都要，厂家直摇头'],
      opening: 'merge',
      tips: '右滑专一到中间位置，|左滑多金到中间的位置，合成有颜有钱有闲',
      answer: 'third',
    },
  ],
  s1: {
    room: picture(backdrop('livingRoom')),
    box: picture('carton', { stands: [-285, -470], size: 190 }),
    nv: figure(woman, { at: [285, -490], scale: 0.82 }),
    nan: figure(husband, { at: [-20, -540] }),
  },
  s2: {
    room2: picture(backdrop('livingRoom', 'evening')),
    jiesuan_nan: figure(husband, { at: [-150, -540] }),
    nv2: figure(woman, { at: [175, -540], scale: 0.95 }),
  },
});
