// A robber waits under the street lamp for a woman who passes again and again. In the light
// she is only a woman. She has asked for the dark all evening. Ten times she is sent round
// the block. Only in the dark she shows who she is, so the lamp has to go out before.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, cover, figure, onShelf, picture } from '../../../workshop/kit/index.ts';
import { ghostFrom, propBoxScene, scratched } from './propBox.scene.ts';

/**
 * Marks what is drawn but starts out of sight, such as the umbrella that at_back_5 brings out
 * through its shows.
 */
const hidden = true;
/**
 * Where the woman stands. The mouth area of step 2, the head of step 9, the rain and the opened
 * pocket all repeat x = 185 by hand, so they have to move with her. On a loss, goes takes mainRole
 * to x = -70 at the same height, which leaves 165 between her and the robber at -235.
 */
const HER = [185, -440] as const;
/** The bin lies on its side. */
const SPILT = collage(['bin', 30, 45, 115, -90], ['rubbish', -60, 25, 80]);
/**
 * Puts a thing into her right hand. Names work the other way round than in the list: a bare name
 * is an icon here and drawings need 'draw:', so the apple is 'red-apple' here and 'icon:red-apple'
 * there, while the wallet is 'draw:wallet' here and plain 'wallet' there.
 */
const held = (icon: string, size = 110) => ({ icon, at: 'handRight', size }) as const;
/**
 * The takeout box sits in the right hand, where held also puts the phone, the apple and the
 * wallet. Steps 1, 4, 5, 6 and 7 hide it while she acts, so two things don't share one hand.
 */
const hides = ['waimai'] as const;

/**
 * The at_back acts go with the back lines of steps 5, 6 and 11, so their numbers have to follow
 * the step ids. Umbrella and broom take the left hand and therefore hide the handbag, while the
 * mask is a look on her face and leaves the bag alone.
 */
const woman = person('woman', {
  mood: 'worried',
  slots: {
    waimai: { icon: 'takeout-box', at: 'handRight', size: 90 },
    bao: { icon: 'handbag', at: 'handLeft', size: 100 },
    san: { icon: 'umbrella', at: 'handLeft', size: 420, dx: 60, dy: -60, z: -10, hidden },
    kouzhao: { look: 'mask', hidden },
    saoba: { icon: 'broom', at: 'handLeft', size: 200, hidden },
  },
  acts: {
    at_back_5: { motion: 'still', mood: 'worried', shows: ['san'], hides: ['bao'] },
    at_back_6: { motion: 'still', mood: 'worried', shows: ['kouzhao'] },
    at_back_11: { motion: 'still', mood: 'happy', shows: ['saoba'], hides: ['bao'] },
    at_lose: { motion: 'scared', mood: 'scared' },
  },
});
/**
 * His acts are keyed by lines, except at_10, which belongs to the step that puts out the lamp. The
 * handbag stays hidden until win2, and win3 names it again because he is still holding it when he
 * offers it back.
 */
const robber = person('thief', {
  mood: 'smug',
  slots: { bao: { icon: 'handbag', at: 'handRight', size: 100, hidden } },
  acts: {
    at_10: { motion: 'scared', mood: 'scared' },
    at_lose: { motion: 'laugh', mood: 'evil' },
    at_win: { motion: 'argue', mood: 'angry' },
    at_win2: { motion: 'still', mood: 'shocked', shows: ['bao'] },
    at_win3: { motion: 'give', mood: 'cry', shows: ['bao'] },
  },
});

/**
 * Twelve steps are listed, but ten make the count: 1 to 9 and 11. Step 10, the lamp, is extra, so
 * the errands can be finished without it, and the level class then asks whether it was done. Step
 * 12 is a trap that shares the mouse with step 3: on the grass it is an errand, on the woman it
 * loses. Step 1 waits behind the pocket, and step 11 waits behind step 6 at the same spot, since
 * the open bin is the one tipped over. before_10 and after_10 trade the light beam for the dark
 * cover.
 */
export default propBoxScene({
  id: 29947,
  component: 'VisitorLevelBase',
  name: '灯光下的女人',
  title: '别让女人走近劫匪',
  levelType: '搞笑',
  counts: true,
  view: { at: [0, -90], width: 720 },
  bubbles: {
    talk1: { at: [185, 10], tail: 'right', voice: 'woman' },
    talk2: { at: [-230, 10], voice: 'man' },
  },
  lines: {
    start: ['talk2', '这条路就她走，等她过来'],
    start2: ['talk1', '这灯真亮，照得我浑身难受'],
    start3: ['talk2', '她一害怕，准往我怀里跑'],
    lose: ['talk2', '灯真亮，包里几块钱我都看见了'],
    lose2: ['', '后来，他脸上多了三道印子'],
    win: ['talk2', '不等了，黑灯瞎火的，包给我'],
    win2: ['talk1', '灯总算灭了，我能现形了'],
    win3: ['talk2', '姐，包给你，我的也给你'],
  },
  vain: {
    robberSk: { brought: ['talk2', '别给我，我在这儿装路灯呢'] },
    else: ['talk1', '大晚上的，这路上东西真多'],
  },
  openers: {
    koudai: { by: 'up', was: [110, 110], at: [185, -230], says: '谁这么晚给我打电话' },
  },
  things: {
    waimai: { what: 'icon:takeout-box', at: [250, -275], size: 100, worn: true },
  },
  steps: [
    {
      id: 10,
      extra: true,
      tips: '下滑路灯',
      errorTips: '缺少步骤：\n下滑路灯',
      by: 'down',
      on: [-25, -238],
      size: 540,
      was: drawProp('streetLamp', { on: 1 }),
      now: 'streetLamp',
      says: ['talk2', '谁把灯弄灭了，我怕黑'],
    },
    {
      id: 1,
      tips: '上滑女人的口袋，点击手机',
      by: 'tap',
      at: [85, -400],
      size: 114,
      was: drawProp('phone', { over: 'sparkles' }),
      behind: 'koudai',
      says: '老板叫我回去加班',
      acts: { motion: 'phone', mood: 'sad', hides },
      has: held('draw:phone', 70),
      back: '公司大门，我直接穿过去了',
    },
    {
      id: 2,
      tips: '拖动女人手里的外卖到她嘴边',
      takes: 'waimai',
      area: [170, 150, { at: [185, -80] }],
      says: '吃急了，我找个没人的地方',
      acts: ['shy', 'shake'],
      has: { icon: 'draw:stink', at: 'feet', size: 130 },
      back: '好了，反正也没人闻得见我',
    },
    {
      id: 3,
      tips: '拖动老鼠到草丛',
      takes: 'laoshu',
      on: [10, -440],
      size: 110,
      was: 'grass',
      says: '草里有东西，我绕一圈',
      acts: ['scared', 'scared'],
      back: '绕了一圈，还是这盏灯',
    },
    {
      id: 4,
      tips: '拖动苹果给女人',
      takes: 'pingguo',
      says: '没洗呢，我去河边洗洗',
      acts: { motion: 'eat', mood: 'happy', hides },
      has: held('red-apple', 80),
      back: '洗好了，河里没有我的影子',
    },
    {
      id: 5,
      tips: '拖动乌云给女人',
      takes: 'yun',
      says: '下雨了，我回去拿伞',
      acts: { motion: 'shake', mood: 'sad', hides },
      has: { look: 'wet' },
      back: '伞拿来了，雨从我身上漏过去了',
    },
    {
      id: 6,
      tips: '上滑垃圾桶',
      by: 'up',
      on: [-115, -455],
      size: 120,
      was: 'bin',
      now: drawProp('bin', { open: 1 }),
      says: '什么味呀，我去买口罩',
      acts: { motion: 'pinchNose', mood: 'disgusted', hides },
      back: '戴上才想起来，我不喘气',
    },
    {
      id: 7,
      tips: '拖动钱包给女人',
      takes: 'qianbao',
      says: '谁的钱包，我去交给警察',
      acts: { motion: 'lookAround', mood: 'shocked', hides },
      has: held('draw:wallet', 80),
      back: '警察没理我，打了个冷战',
    },
    {
      id: 8,
      tips: '拖动烟花到路上',
      takes: 'yanhua',
      area: [260, 110, { at: [0, -420] }],
      says: '放烟花了，我去高处看',
      acts: ['joy', 'clap'],
      back: '真好看，要是再黑点就好了',
    },
    {
      id: 9,
      tips: '长按女人的头',
      by: 'hold',
      at: [185, -50],
      size: 130,
      says: '谁摸我头，我回去看看',
      acts: ['worried', 'lookAround'],
      back: '后面没人，是我自己的手',
    },
    {
      id: 11,
      tips: '左滑垃圾桶',
      by: 'left',
      on: [-115, -455],
      size: 120,
      behind: 6,
      now: [SPILT, 170],
      ends: 'new_6',
      says: '垃圾倒了，我去拿扫把',
      acts: ['angry', 'stomp'],
      back: '拿来了，这是我平时骑的',
    },
    {
      id: 12,
      takes: 'laoshu',
      onto: 'mainRole',
      trap: true,
      says: '老鼠，救命，前面的大哥',
      acts: ['scared', 'run'],
    },
  ],
  goes: { 12: { mainRole: [-70, -440] }, lose: { mainRole: [-70, -440] } },
  pages: { lose2: scratched('street') },
  room: { street: picture(backdrop('street', 'night')) },
  game: {
    before_10: picture(drawProp('lightBeam', { color: 'yellow' }), { at: [-25, 20], size: [420, 420], opacity: 120 }),
    after_10: cover({ opacity: 110, hidden }),
    while_5: picture('rain', { at: [185, -40], size: 220, hidden }),
    while_8: picture('firework', { at: [0, 260], size: 230, hidden }),
    robberSk: figure(robber, { at: [-235, -440], scale: 0.95 }),
    ...ghostFrom('win2', woman, { at: HER, scale: 0.98 }),
    list: onShelf({
      laoshu: ['icon:mouse', '老鼠'],
      pingguo: ['icon:red-apple', '苹果'],
      yun: [drawProp('cloud', { dark: 1 }), '乌云'],
      qianbao: ['wallet', '钱包'],
      yanhua: ['icon:fireworks', '烟花'],
    }),
  },
});
