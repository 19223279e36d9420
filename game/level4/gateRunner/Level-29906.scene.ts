// The film begins at eight, and between them and the cinema lie seven shops. He
// pulls her past them all. The last one sells fishing rods, and then she pulls.

import { drawUi, person } from '../../../art/index.ts';
import { backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { endlessWay, type Look, runScene } from './run.scene.ts';

/**
 * The view is 'back' while he runs up the road and 'front' in the scenes before and after it, with
 * the same acts either way. Acts that begin with at_ go with a key in lines: at_won_3 makes him
 * pull while he says won_3. The won_2 and lost lines are hers, and he has no act for either. His
 * 'leads' belongs with her 'follows', so change the two together. What he gathers on the way comes
 * from looks, where the slot he holds first the cup and from 780 the party hat, one in place of
 * the other.
 */
const man = (view: 'front' | 'back') =>
  person('man', {
    view,
    wears: 'casual',
    color: 'sky',
    mood: 'happy',
    acts: {
      runs: 'leads',
      at_open: { motion: 'pull', mood: 'worried' },
      at_won: { motion: 'idle', mood: 'love' },
      at_won_3: { motion: 'pull', mood: 'love' },
    },
  });
/** The things he has ready for the film, and in the end himself. */
const looks: readonly Look[] = [
  {},
  { at: 360, has: { hua: { icon: 'popcorn', at: 'handRight', size: 130 } } },
  { at: 411, has: { piao: { icon: 'ticket', at: 'chest', size: 90, dx: 30, dy: 110, z: 95 } } },
  { at: 461, has: { he: { icon: 'cup-with-straw', at: 'handLeft', size: 100 } } },
  { at: 730, has: { wai: { wear: 'suit' } } },
  { at: 780, has: { he: { look: 'partyHat' } } },
  { at: 1000, has: { xin: { icon: 'draw:hearts', at: 'behind', size: 230, dx: 30, dy: -215 } } },
];
/**
 * Seen from the back she is ta, who runs along on the road; from the front she is nv, nv2 and nv3
 * in the three scenes around it. at_open_2 sets a view of its own, so she turns to the left while
 * she promises to take just one look. Her mood is love unless an act says otherwise: bored at won,
 * angry at won_2, and joyful at lost, where the shopping bags stand beside them. The looks are
 * made for the runner, so her sundress has to be given here.
 */
const woman = (view: 'front' | 'back') =>
  person('woman', {
    view,
    hair: 'wavy',
    wears: 'sundress',
    color: 'pink',
    mood: 'love',
    acts: {
      runs: 'follows',
      at_open_2: { motion: 'lookAround', mood: 'love', view: 'left' },
      at_won: { motion: 'idle', mood: 'bored' },
      at_won_2: { motion: 'handsOnHips', mood: 'angry' },
      at_lost: { motion: 'happy', mood: 'joy' },
    },
  });

/**
 * Five good things and the right first wall make 50 + 110 = 160, the wrong one 50 - 50 = 0.
 * Doubling is therefore better than +88 only above 88: 160 would become 320 rather than 248, but 0
 * would stay 0. Later /1 keeps the total and /2 loses half. On the last wall right and wrong both
 * add 10, and third adds 140. The lines won_2 and won_3 repeat open and open_2 with the speakers
 * swapped, so reword them in pairs. The level class looks up ta by name as the owner of talkHou.
 */
export default runScene({
  id: 29906,
  name: '牵着她往前冲',
  title: '牵着她冲1000米去看电影',
  loses: { at: 'score' },
  levelType: '搞笑',
  voice: 'man',
  speaksAt: [60, -130],
  bubbles: {
    talkNan: { at: [150, 35], who: ['runner1', 'runner2'], tail: 'right' },
    talkNv: { at: [-150, 35], who: ['nv', 'nv3', 'nv2'] },
    talkHou: { at: [-130, -190], who: 'ta' },
  },
  lines: {
    open: ['talkNan', '电影八点开始，别逛了'],
    open_2: ['talkNv', '我就看一眼，真的一眼'],
    open_3: ['talkNan', '上一眼，看了四个小时'],
    start: ['talkRun', '爆米花接住，高跟鞋绕开'],
    missed: ['', '漏了一个，她回头看了一眼橱窗'],
    caught: ['', '她又想逛了，拉都拉不动'],
    nothing: ['talkRun', '我一犹豫，她就进店了'],
    won: ['talkNan', '到了，等等，这家卖鱼竿'],
    won_2: ['talkNv', '电影八点开始，别逛了'],
    won_3: ['talkNan', '我就看一眼，真的一眼'],
    lost: ['talkNv', '电影不看了，帮我拎一下'],
  },
  runner: man('back'),
  looks,
  sums: 'assigned',
  company: { ta: figure(woman('back'), { at: [-52, -10], scale: 0.8, starts: 'runs' }) },
  counts: 'icon:cinema',
  from: 0,
  goal: 1000,
  reach: 90,
  unit: 10,
  good: { 爆米花: 'icon:popcorn', 电影票: 'icon:ticket' },
  bad: { 高跟鞋: 'highHeel', 优惠券: 'icon:label' },
  hintsFirst: true, // her bubble would hide what a wall offers
  stages: [
    {
      falls: [5, 5],
      hint: ['talkHou', '前面有两条路呀'],
      right: ['五金店街', 'icon:hammer-and-wrench', 110, '她摸了摸锤子，没说话'],
      wrong: ['口红店街', 'icon:lipstick', -50, '红的和红的，她说完全不一样'],
    },
    {
      hint: ['talkHou', '老公，哪条路近呀'],
      right: ['*2', '', '*2', '翻倍，她还以为到了'],
      wrong: ['+88', '', '+88', '八十八，是那家店的折扣价'],
    },
    {
      falls: [5, 5],
      hint: ['talkHou', '我渴了'],
      right: ['带了保温杯', 'thermos', 50, '枸杞水一喝，她走得真快'],
      wrong: ['去买奶茶', 'icon:bubble-tea', -60, '前面还有两百杯'],
    },
    {
      hint: ['talkHou', '我这样穿好看吗'],
      right: ['好看得想跑', 'icon:smiling-face-with-heart-eyes', 30, '她害羞了，一路小跑'],
      wrong: ['都差不多', 'icon:neutral-face', -70, '她决定全部重买'],
    },
    {
      falls: [5, 5],
      hint: ['talkHou', '那边有小猫'],
      right: ['它也去看电影', 'icon:cat', 120, '她一听，走得比猫还快'],
      wrong: ['就摸一下', 'icon:paw-prints', -80, '一下，摸了四十分钟'],
    },
    {
      hint: ['talkHou', '我脚疼'],
      right: ['背着她', 'icon:kangaroo', 120, '刚蹲下，她怕裙子皱，自己走了'],
      wrong: ['换双新鞋', 'icon:womans-sandal', -70, '试了二十双，脚更疼了'],
    },
    {
      falls: [5, 5],
      hint: ['talkHou', '换条路走嘛'],
      right: ['/1', '', '/1', '除以一，白问了，挺好'],
      wrong: ['/2', '', '/2', '绕回刚才那家鞋店了'],
    },
    {
      hint: ['talkHou', '你是不是不爱我了'],
      right: ['边跑边爱', 'icon:heart-on-fire', 50, '喘成这样，她信了'],
      wrong: ['先坐下聊聊', 'bench', -90, '从咱俩还不认识那天聊起'],
    },
    {
      falls: [5, 5],
      hint: ['talkHou', '一个理由哪够呀'],
      right: ['电影很好看', 'icon:clapper-board', 10, '她说，网上能搜到结局'],
      wrong: ['座位很软', 'icon:seat', 10, '她说，家里的也软'],
      third: ['女主角穿得美', 'icon:dress', 140, '话没说完，她拉着我跑了'],
    },
  ],
  road: {
    ...endlessWay(
      ['#f3c9b5', '#e9e2d8', '#cdbfae'],
      [
        picture('icon:department-store', { stands: [-325, -80], size: 110 }),
        picture('stall', { stands: [345, -150], scale: 0.45 }),
        picture('icon:convenience-store', { stands: [-325, -420], size: 110 }),
        picture('streetLamp', { stands: [361, -546], scale: 0.6 }),
        picture('stall', { stands: [-345, -670], scale: 0.45 }),
      ],
    ),
  },
  before: {
    street1: picture(backdrop('street', 'evening')),
    runner1: figure(man('front'), { at: [150, -480] }),
    nv: figure(woman('front'), { at: [-140, -480] }),
  },
  won: {
    street2: picture(backdrop('street', 'night')),
    pai: picture(drawUi('panel', 92, 206), { at: [0, 306] }),
    dian: words('渔\n具\n店', { letters: 50, color: '#ffffff', rim: '#1f5f8b' }, { at: [0, 306], size: [80, 195] }),
    // In the shop window.
    gan: picture('icon:fishing-pole', { at: [-10, -115], size: 190 }),
    runner2: figure(man('front'), { at: [175, -480] }),
    nv2: figure(woman('front'), { at: [-185, -480] }),
  },
  lost: {
    street3: picture(backdrop('street', 'night')),
    runner3: figure(man('front'), { at: [150, -480] }),
    nv3: figure(woman('front'), { at: [-140, -480] }),
    dai: picture('icon:shopping-bags', { stands: [30, -520], size: 150 }),
    dai2: picture('icon:shopping-bags', { stands: [260, -540], size: 170 }),
  },
});
