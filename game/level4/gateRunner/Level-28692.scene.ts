// The trousers were too large last year, and today they end at her thumb. She runs until they close, with a burger in one hand
// and an ice cream in the other. They close; her son wore them when he was one month old. A woman runs until her trousers close.

import { rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, cover, figure, group, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, runScene, slimming } from './run.scene.ts';

/**
 * Shorthand for whatever starts out of sight: the slot jin, the pacifier and the dark cover of the
 * lost picture are written with it.
 */
const hidden = true;
/**
 * One description for the same pair wherever she has it on: in the last of the looks, in the slot
 * jin and on the woman of the won picture. Change the colour or the length here, and all three
 * stay alike.
 */
const JEANS = { wear: 'trousers', color: 'denim', length: 0.42 } as const;

/** Her looks by each waist, and what is left of her provisions. */
const looks = slimming([888, 798, 648, 570, 400, 220], (build, i) => ({
  kuzi: { ...(i === 5 ? JEANS : { wear: 'trousers', color: 'grey' }), build },
  t: { wear: 'top', color: 'pink', ease: 5, build },
  xie: { shoes: 'sneakers', color: 'red', build },
  hanbao: { icon: 'hamburger', at: 'handLeft', size: 150 - i * 22 },
  bingqilin: { icon: 'soft-ice-cream', at: 'handRight', size: 150 - i * 22 },
}));
/**
 * She is drawn bare because looks dresses her at each waist through the slots kuzi, t and xie, in
 * the build that goes with it; clothes given here would be there as well. Her food shrinks by 22 a
 * look, from 150 at i = 0 to 40 at i = 5. The sixth stage drops hanbao and bingqilin by these slot
 * names, so they must be renamed in both places.
 */
const runner = person('woman', { view: 'back', hair: 'ponytail', wears: 'nothing', shoes: 'none' });

/** She has them on. */
const SQUEEZED = { shows: ['jin'], hides: ['yundongku', 'kuzi', 'hanbao'] } as const;
/**
 * The build is a parameter because she is round in the title picture and the opening, but only
 * plump when she has lost after running. The jeans are here twice: kuzi is an icon in her right
 * hand, and jin is the pair she wears, unseen until she squeezes into it. Both losing acts spread
 * SQUEEZED, so that in each of them the sweatpants, the icon and the burger are gone and jin is
 * on.
 */
const before = (build: 'round' | 'plump') =>
  person('woman', {
    build,
    hair: 'ponytail',
    wears: 'tshirt',
    color: 'pink',
    shoes: 'sneakers',
    mood: 'worried',
    slots: {
      yundongku: { wear: 'trousers', color: 'grey' },
      kuzi: { icon: 'jeans', at: 'handRight', size: 120 },
      hanbao: { icon: 'hamburger', at: 'handLeft', size: 130 },
      jin: { ...JEANS, hidden },
    },
    acts: {
      at_open: { motion: 'no', mood: 'worried' },
      at_open_2: { motion: 'point', mood: 'happy' },
      at_lost: { motion: 'shake', mood: 'worried', ...SQUEEZED },
      at_lost_2: { motion: 'still', mood: 'shocked', ...SQUEEZED },
    },
  });
/** The lamp of the bedroom, without its light. */
const putOut = drawing(
  () => rect(44, 52, 16, 60, '#4f4a78') + shape('22,0,0.2 82,0,0.2 104,56,0 0,56', '#7d79a8'),
  () => ({ x: 0, y: 0, width: 104, height: 112 }),
);
/**
 * Her slim self for the won picture, in what the last look gave the runner: the jeans, the pink
 * top and red sneakers. The pacifier is hidden and bears the name of the line won_3, which tells
 * of finding it in the pocket; the act for that line lifts the left hand, where it sits.
 */
const after = person('woman', {
  build: 'slim',
  hair: 'ponytail',
  wears: 'nothing',
  shoes: 'sneakers',
  shoeColor: 'red',
  mood: 'joy',
  slots: {
    kuzi: JEANS,
    t: { wear: 'top', color: 'pink', ease: 5 },
    after_won_3: { icon: drawProp('pacifier', { color: 'blue' }), at: 'handLeft', size: 95, hidden },
  },
  acts: { at_won: { motion: 'dance', mood: 'joy' }, at_won_3: { motion: 'holdUpLeft', mood: 'shy' } },
});
/**
 * He is in the won picture alone, and his one act goes with won_2, the line he speaks.
 */
const son = person('boy', {
  wears: 'shorts',
  color: 'white',
  mood: 'worried',
  acts: { at_won_2: { motion: 'point', mood: 'worried' } },
});

/**
 * The numbers leave nothing over. The stages let 16 good things fall, at -10 each, and the right
 * cards add up to -508, so 888 - 160 - 508 = 220, which is the goal; one cucumber missed makes it
 * 230. Whoever changes a card or a fall must balance the sum again. Walls four and six count 0, so
 * taking nothing there costs nothing. In the lost picture the lit bedroom liang3 lies over the
 * dead lamp until the line lost_2; then the cover darkens the room. That needs the order in which
 * the entries stand.
 */
export default runScene({
  id: 28692,
  name: '裤子扣不上了',
  title: '腰围从888跑到220',
  levelType: '搞笑',
  view: {
    at: [0, -90],
    width: 740,
    of: {
      room: picture(backdrop('bedroom')),
      woman: figure(before('round'), { at: [0, -480] }),
    },
  },
  sounds: { bgm: { music: 'playful' } },
  voice: 'woman',
  bubbles: {
    talkMa: { at: [105, 30], who: ['kaichang', 'kaichang2', 'jiesuan'] },
    talkEr: { at: [-245, -80], who: 'er' },
  },
  lines: {
    open: ['talkMa', '去年还松呢，今年扣不上，兜里还硌人'],
    open_2: ['talkMa', '我去跑到腰围220，回来再扣'],
    start: ['talkRun', '绿的一口别漏，甜的一口别沾'],
    missed: ['', '漏了一口绿的，腰还是那个腰'],
    missed_2: ['', '又漏一口，裤子叹了口气'],
    caught: ['', '甜的进嘴了，腰记着呢'],
    caught_2: ['', '又一口甜的，扣子又远了一寸'],
    nothing: ['talkRun', '光跑不选，裤子不答应'],
    won: ['talkMa', '扣上了，还能蹦两下'],
    won_2: ['talkEr', '妈，那是我满月穿的'],
    won_3: ['talkMa', '怪不得，兜里有个奶嘴'],
    lost: ['talkMa', '就差那么一口，我硬扣试试'],
    lost_2: ['talkMa', '扣子飞了，把灯打灭了'],
  },
  runner,
  looks,
  counts: 'icon:straight-ruler',
  from: 888,
  goal: 220,
  unit: -10,
  good: { 黄瓜: 'icon:cucumber', 西兰花: 'icon:broccoli' },
  bad: { 奶茶: 'icon:bubble-tea', 蛋糕: 'icon:shortcake' },
  calls: '妈妈',
  runsOn: true,
  stages: [
    {
      falls: [2, 1],
      right: ['跟着狗跑', 'icon:dog', -90, '不是我跟它，是它追我'],
      wrong: ['跟着奶奶遛弯', 'icon:old-woman', 50, '遛到一半，她带我去喝早茶'],
    },
    {
      falls: [2, 1],
      right: ['绕开小吃街', 'icon:no-entry', -130, '我绕开了，香味又追上来'],
      wrong: ['穿过小吃街', 'icon:oden', 80, '穿过去用了三个小时'],
    },
    {
      falls: [2, 2],
      right: ['爬楼梯', 'stairs', -80, '爬到十八楼，才想起家在三楼'],
      wrong: ['坐电梯', 'icon:elevator', 40, '电梯里有人拎着炸鸡'],
    },
    {
      falls: [3, 1],
      hint: '免费试吃，光闻闻总行吧',
      right: ['闻一闻', 'icon:nose', 0, '闻了八家，一口没吃，鼻子饱了'],
      wrong: ['尝一尝', 'icon:dumpling', 80, '尝了八家，还办了张卡'],
      neither: '谢谢不用，裤子在等我',
    },
    {
      falls: [2, 2],
      right: ['跳广场舞', 'icon:woman-dancing', -120, '跳了两首，大妈让我领舞'],
      wrong: ['看广场舞', 'icon:popcorn', 60, '看着看着，有人发瓜子'],
    },
    {
      falls: [3, 2],
      drops: ['hanbao', 'bingqilin'],
      hint: '哎呀，手一滑，吃的全掉了',
      right: ['扫进垃圾桶', 'icon:wastebasket', 0, '三十块钱，我默哀三秒'],
      wrong: ['三秒内捡起来', 'icon:hamburger', 90, '三秒内不算脏，算夜宵'],
      neither: '不能回头，一回头就想捡',
    },
    {
      falls: [2, 2],
      hint: '就差一点点，两招能一起使',
      right: ['吸口气', 'icon:lungs', -88, '吸住了，谁也别跟我说话'],
      wrong: ['往上一跳', 'icon:kangaroo', 20, '跳起来了，裤子没跳'],
      third: ['边跳边吸', 'icon:person-cartwheeling', -88, '咔哒一声，天籁呀'],
      firstWillDo: true,
    },
  ],
  road: endlessWay(
    ['#cfe8c2', '#e3836b', '#ffffff'],
    [
      picture('tree', { stands: [-372, 0], scale: 0.6 }),
      picture('streetLamp', { stands: [361, -186], scale: 0.6 }),
      picture('bench', { stands: [-340, -386], scale: 0.6 }),
      picture('tree', { stands: [372, -540], scale: 0.6 }),
      picture('bin', { stands: [-340, -743], scale: 0.5 }),
    ],
  ),
  before: {
    room1: picture(backdrop('bedroom')),
    kaichang: figure(before('round'), { at: [80, -480] }),
  },
  won: {
    room2: picture(backdrop('bedroom')),
    jiesuan: figure(after, { at: [140, -480] }),
    er: figure(son, { at: [-250, -480] }),
  },
  lost: {
    room3: picture(backdrop('bedroom', 'night', ['lamp'])),
    deng3: picture(putOut, { at: [255, -49] }),
    before_lost_2: group({ liang3: picture(backdrop('bedroom', 'night')) }),
    kaichang2: figure(before('plump'), { at: [80, -480] }),
    after_lost_2: cover({ hidden, opacity: 140 }),
  },
});
