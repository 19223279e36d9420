// Ten people queue for free eggs, and granny is the eleventh. Whoever hears of something better, or of any price, goes.
// Ten people stand before granny. Anything makes the first one leave, but for a stool and the word free.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { type Art, area, backdrop, cover, figure, picture, queue } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
const GROUND = -330;
const ROW = -465;
const SHELF = -598;
const sign = (text: string) =>
  drawing(
    () => rect(0, 0, 100, 128, '#fff4de', 5) + written(text, 7, 14, 86, 100, '#a5302f'),
    () => ({ x: 0, y: 0, width: 100, height: 128 }),
  );
/** The clown's sign, before and after somebody has written on it. */
const [FREE, PRICED] = [sign('免费'), sign('一毛/一个')];
/** In the hand that nobody queues behind. */
const held = (icon: string | Art, size = 110) => ({ icon, at: 'handLeft', size }) as const;

const PEOPLE = ['mother', 'clerk', 'oldMan', 'chef', 'woman', 'worker', 'nurse', 'father', 'teacher', 'boss'] as const;
const place = (i: number) =>
  i === 0
    ? ({ at: [35, GROUND], scale: 0.8 } as const)
    : ({ at: [115 + i * 40, -265 + i * 2], scale: 0.58 - i * 0.008 } as const);

const clown = person('man', {
  hair: 'curly',
  hairColor: 'red',
  wears: 'overalls',
  color: 'yellow',
  mood: 'joy',
  slots: {
    nose: { icon: 'red-circle', at: 'face', size: 36, dy: 10 },
    egg: { icon: 'egg', at: 'handLeft', size: 70 },
  },
  acts: {
    animation: { motion: 'wave', mood: 'joy' },
    at_6_2: { motion: 'run', mood: 'scared' },
    at_10: { motion: 'holdUpLeft', mood: 'sad' },
    at_11_2: { motion: 'laugh', mood: 'joy' },
    at_12_2: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'no', mood: 'happy', hides: ['egg'] },
    at_win: { motion: 'still', mood: 'sleepy' },
    at_win3: { motion: 'give', mood: 'joy', hides: ['egg', 'nose'] },
  },
});
const granny = person('oldWoman', {
  mood: 'worried',
  slots: {
    egg: { icon: 'egg', at: 'handLeft', size: 70, dy: -5, hidden },
    basket: { icon: 'basket', at: 'handLeft', size: 110 },
    after_win3: { icon: 'red-circle', at: 'face', size: 36, dy: 10, hidden },
  },
  acts: {
    at_lose: { motion: 'cry', mood: 'cry' },
    at_win2: { motion: 'happy', mood: 'joy' },
    at_win3: { motion: 'still', mood: 'shocked', shows: ['egg'] },
  },
});

export default propBoxScene({
  id: 29676,
  component: 'VisitorLevelBase',
  name: '小丑也来凑热闹',
  title: '让奶奶领到免费鸡蛋',
  levelType: '搞笑',
  counts: true,
  view: { at: [0, -60], width: 740 },
  bubbles: {
    talk1: { at: [35, 85], who: 'anybody', tail: 'right', voice: 'woman' },
    talk2: { at: [-260, 85], who: 'clownSk' },
    talk3: { at: [270, -40], who: 'grannySk', tail: 'right' },
  },
  lines: {
    start: ['talk2', '免费鸡蛋，排队领，先到先得'],
    start2: ['talk3', '就冲免费俩字，前头排了十个'],
    start3: ['talk3', '站累了就走，可别给他们坐'],
    lose: ['talk2', '鸡蛋发完了，明天请早'],
    lose2: ['talk3', '我这篮子，白拎了'],
    win: ['talk2', '没人啦，那我下班了'],
    win2: ['talk3', '等等，到我了，我的鸡蛋呢'],
    win3: ['talk2', '给您留着呢，再送个红鼻子'],
    wish_8: ['talk3', '下一位住十八楼，最怕啥呢'],
    wish_9: ['talk3', '牌子要是不写免费，他们还排吗'],
    wish_10: ['talk3', '小丑拿蛋的手一抬，像不像散场'],
    wish_1: ['talk3', '下一位鼻子娇气，闻不得冲的'],
    wish_2: ['talk3', '下一位，天天让老师叫去谈话'],
    wish_3: ['talk3', '下一位上班，从来没准时过'],
    wish_4: ['talk3', '下一位今天，请的是病假'],
    wish_5: ['talk3', '下一位爱占便宜，哪儿多去哪儿'],
    wish_6: ['talk3', '下一位答应孩子，带个玩具回去'],
    wish_7: ['talk3', '下一位刚晒了一院子被子'],
  },
  vain: {
    clownSk: {
      she: ['talk2', '拿远点，我就怕这个'],
      yun: ['talk2', '别淋我，我妆会掉'],
      naozhong: ['talk2', '我不急，急的在排队'],
      dengzi: ['talk2', '我站着发，他们站着等'],
      brought: ['talk2', '我只发鸡蛋，不收礼'],
      else: ['talk2', '拍我也没用，都得排队'],
    },
    grannySk: {
      dengzi: ['talk3', '我不坐，他们更不能坐'],
      chuandan: ['talk3', '送两盒？我就要这一盒'],
      mianfei: ['talk3', '免费俩字别举了，越举人越多'],
      brought: ['talk3', '别给我，给排第一的那个'],
      else: ['talk3', '我不急，前头那个你哄哄'],
    },
    mianfei: { brought: ['talk2', '别碰我牌子，就俩字，免费'] },
    huabi: ['talk3', '这笔能改字，牌子上的字'],
  },
  openers: {
    shubao: { by: 'double', was: 'icon:backpack', at: [-320, SHELF], size: 112, front: true },
    baobao: { by: 'double', was: 'icon:handbag', at: [-215, SHELF], size: 90, front: true },
    guizi: { by: 'double', was: 'safe', at: [-105, SHELF], size: 90, front: true },
    huabi: {
      by: 'carry',
      was: 'marker',
      at: [-105, SHELF],
      size: 90,
      behind: 'guizi',
      onto: 'mianfei',
      ends: 'mianfei',
    },
  },
  things: {
    lajiao: { what: 'icon:hot-pepper', at: [-320, ROW], size: 90 },
    zuoye: { what: 'exerciseBook', at: [-320, SHELF], size: 90, behind: 'shubao' },
    naozhong: { what: 'icon:alarm-clock', at: [-215, ROW], size: 90 },
    shouji: { what: 'icon:mobile-phone', at: [-215, SHELF], size: 90, behind: 'baobao' },
    chuandan: { what: drawProp('poster', { text: '隔壁/送俩' }), at: [-105, ROW], size: 90 },
    she: { what: 'icon:snake', at: [0, ROW], size: 90 },
    yun: { what: drawProp('cloud', { dark: 1 }), at: [110, ROW], size: 75 },
    dengzi: { what: 'stool', at: [5, SHELF], size: 90 },
    mianfei: { what: FREE, at: [135, SHELF], size: 100 },
    shoufei: { what: PRICED, at: [135, SHELF], size: 100, behind: 'huabi' },
  },
  steps: [
    {
      id: 1,
      tips: '拖动辣椒给排第一的人',
      takes: 'lajiao',
      says: '阿嚏，我得回家换条手绢',
      acts: ['sick', 'shake'],
      next: '别往鸡蛋上打喷嚏',
    },
    {
      id: 2,
      tips: '双击书包，|拖动作业本给排第一的人',
      takes: 'zuoye',
      says: '坏了，孩子作业还没写',
      acts: ['shocked', 'write'],
      has: held('draw:exerciseBook', 90),
      next: '是你写，还是孩子写',
    },
    {
      id: 3,
      tips: '拖动闹钟给排第一的人',
      takes: 'naozhong',
      says: '闹钟都响了，我上班要迟到了',
      acts: ['scared', 'run'],
      next: '今天是星期天，算了，不说了',
    },
    {
      id: 4,
      tips: '双击手提包，|拖动手机给排第一的人',
      takes: 'shouji',
      says: '老板来电话，说我在装病',
      acts: ['worried', 'phone'],
      has: { icon: 'mobile-phone', at: 'handRight', size: 80 },
      next: '快走，我替你咳两声',
    },
    {
      id: 5,
      tips: '拖动传单给排第一的人',
      takes: 'chuandan',
      says: '隔壁送两盒，我去隔壁',
      acts: ['joy', 'point'],
      has: { icon: drawProp('poster', { text: '隔壁/送俩' }), at: 'handLeft', size: 90 },
      next: '隔壁那家，也是我开的',
    },
    {
      id: 6,
      tips: '拖动蛇给排第一的人',
      takes: 'she',
      says: '橡皮的，拿回去吓我家孩子',
      acts: ['evil', 'laugh'],
      has: held('snake', 100),
      next: '蛇！鸡蛋不要了，我要命',
    },
    {
      id: 7,
      tips: '拖动乌云给排第一的人',
      takes: 'yun',
      says: '下雨了，我家被子还在外面',
      acts: ['sad', 'coverEyes'],
      has: { look: 'wet' },
      next: '这雨，怎么就下你一个人',
    },
    {
      id: 8,
      tips: '点击电灯开关',
      by: 'tap',
      at: [4, 330],
      size: 90,
      was: 'lightSwitch',
      now: 'lightSwitch',
      says: '停电了，我得赶紧爬十八楼',
      acts: ['scared', 'lookAround'],
      next: '谁摸我鼻子',
    },
    {
      id: 9,
      wishedUntil: 'huabi',
      tips: '双击柜子，|拖动笔到免费的牌子，|拖动牌子给排第一的人',
      takes: 'shoufei',
      says: '一毛一个？抢钱呀，不排了',
      acts: ['angry', 'stomp'],
      has: held(PRICED, 100),
      next: '我写的是免费，谁改的',
    },
    {
      id: 10,
      tips: '上滑小丑拿鸡蛋的手',
      by: 'up',
      at: [-335, -175],
      size: 110,
      says: '他摆手了，那就是发完了',
      acts: ['sad', 'nod'],
      next: '我就伸个懒腰',
    },
    {
      id: 11,
      takes: 'dengzi',
      trap: true,
      says: '有凳子，那我坐到天黑',
      acts: { motion: 'still', mood: 'smug', pose: 'sit' },
      next: '坐着的，一人领三份',
    },
    {
      id: 12,
      takes: 'mianfei',
      trap: true,
      says: '真免费呀，我叫全家都来',
      acts: { motion: 'phone', mood: 'joy', shows: ['dianhua'] },
      has: held(FREE, 100),
      next: '你全家，是四十口人呀',
    },
  ],
  goes: {
    '6_2': { clownSk: [-560, GROUND] },
    gone_6: { clownSk: [-260, GROUND] },
    10: { clownSk: [-222, GROUND] }, // his raised hand stays in the picture
  },
  room: { shop: picture(backdrop('shop')) },
  game: {
    pos1: area([10, 10], { at: [-470, -190], scale: 0.6 }),
    while_8: cover({ opacity: 130, hidden }),
    after_11: picture('stool', { stands: [35, GROUND - 5], size: 100, hidden }),
    // Whoever goes passes behind the clown.
    roleLayer: queue(
      PEOPLE.map(who =>
        person(who, { slots: { dianhua: { icon: 'mobile-phone', at: 'handRight', size: 80, hidden } } }),
      ),
      place,
    ),
    table: picture('crate', { stands: [-140, -330], size: 120 }),
    before_lose: picture('icon:egg', { stands: [-140, -255], size: 60 }),
    clownSk: figure(clown, { at: [-260, GROUND], scale: 0.8 }),
    area_role: area([170, 420], { at: [35, GROUND + 210] }),
    grannySk: figure(granny, { at: [275, -395], scale: 0.68 }),
  },
});
