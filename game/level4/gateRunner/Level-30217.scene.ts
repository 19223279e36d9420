// Horse and cow, that is what she calls herself at the office. Value by value she puts down the
// report, the coffee, the badge and both loans, until a contract comes along that buys the whole
// company. A clerk puts down all that is on her shoulders, and signs the contract of her life.

import { person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, type Look, runScene } from './run.scene.ts';

/** The things on her shoulders, and in her hands. */
const looks: readonly Look[] = [
  {
    has: {
      yi: { wear: 'blouseAndSkirt', color: 'grey' },
      yan: { look: 'eyeBags' },
      matou: { icon: 'horse-face', at: 'head', size: 270, dx: -12, dy: 160, z: 99 },
      baogao: { icon: 'draw:exerciseBook', at: 'handLeft', size: 130 },
      kafei: { icon: 'hot-beverage', at: 'handRight', size: 110 },
      nainiu: { icon: 'cow-face', at: 'chest', size: 120, dy: 30, z: 95 },
      gongpai: { icon: 'identification-card', at: 'neck', size: 80, dx: 75, z: 96 },
      fangdai: { icon: 'house', at: 'behind', size: 260, dx: -130, dy: -20 },
      chedai: { icon: 'automobile', at: 'behind', size: 220, dx: 130, dy: 20 },
    },
  },
  { at: 130, has: { matou: 'none' } },
  { at: 360, has: { baogao: 'none', yan: 'none' } },
  { at: 411, has: { kafei: 'none' } },
  { at: 461, has: { nainiu: 'none', gongpai: 'none' } },
  { at: 730, has: { fangdai: 'none' } },
  { at: 780, has: { chedai: 'none' } },
  { at: 10_000, has: { yi: { wear: 'evening', color: 'red' }, jing: { look: 'sunglasses' } } },
];
/**
 * The heels are put on here because no look has a slot for shoes; blouse, skirt and burdens all
 * come from the looks. There is no choice of view as in other levels: the same figure runs and
 * stands in the opening and both endings. The slots of the first look stay filled until a later
 * entry clears them by name, so a new burden needs a threshold of its own at which it is put down.
 * She has acts for the first won line and both lost ones, but none for won_2 and won_3.
 */
const woman = person('woman', {
  wears: 'nothing',
  shoes: 'heels',
  mood: 'happy',
  acts: {
    at_open_2: { motion: 'think', mood: 'sleepy' },
    at_won: { motion: 'handsOnHips', mood: 'smug' },
    at_lost: { motion: 'idle', mood: 'shy' },
    at_lost_2: { motion: 'shake', mood: 'cry' },
  },
});
/**
 * He is one figure in three scenes, and his acts follow the lines whoever is speaking: at_won and
 * at_lost are how he takes her words, at_open, at_won_2 and at_lost_2 go with his own. He falls
 * from shocked to begging when it is won, and rises from smug to laughing when it is lost. Her
 * last won line is his opening line word for word, so the joke needs both to be changed together.
 */
const boss = person('boss', {
  mood: 'smug',
  acts: {
    at_open: { motion: 'point', mood: 'angry' },
    at_won: { motion: 'idle', mood: 'shocked' },
    at_won_2: { motion: 'pray', mood: 'scared' },
    at_lost: { motion: 'handsOnHips', mood: 'smug' },
    at_lost_2: { motion: 'laugh', mood: 'joy' },
  },
});

/**
 * With three catches of 10 at each stage the best way goes 130, 320, 370, 400, 730, 760 and 1000,
 * which is just the goal. At the two stages marked onlyNeither even the thing called right costs
 * something. Taking the first pie costs 40 and leads to 960 in the end. Doubling comes at 160 and
 * gives 320, where +99 would give 259. The contract adds 9000, and 1000 + 9000 is the 10_000 at
 * which the last look puts on the evening dress; the road alone does not come near it. So use,
 * goal and that threshold belong together.
 */
export default runScene({
  id: 30217,
  name: '还清贷款签大单',
  title: '帮打工人放下重担签大单',
  levelType: '搞笑',
  voice: 'woman',
  bubbles: {
    talkNv: { at: [-160, 50], who: ['runner1', 'runner3', 'runner2'] },
    talkLao: { at: [190, 50], who: ['lao1', 'lao3', 'lao2'], tail: 'right', voice: 'oldMan', mood: 'smug' },
  },
  lines: {
    open: ['talkLao', '年轻人，多压点担子是好事'],
    open_2: ['talkNv', '房子车子都压着呢，排队吧'],
    start: ['talkRun', '钱一分别漏，账单一张别接'],
    missed: ['', '漏了一笔钱，房贷笑了一声'],
    caught: ['', '又来个催我的，还是加急的'],
    won: ['talkNv', '老板，你这公司我买下了'],
    won_2: ['talkLao', '王总，我能早点下班吗'],
    won_3: ['talkNv', '年轻人，多压点担子是好事'],
    lost: ['talkNv', '老板，就差一点，能预支吗'],
    lost_2: ['talkLao', '行，先把下个月的班加完'],
  },
  runner: woman,
  looks,
  counts: 'icon:money-bag',
  from: 0,
  goal: 1000,
  unit: 10,
  good: { 钱: 'icon:dollar-banknote', 金币: 'icon:coin' },
  bad: { 账单: 'icon:receipt', 闹钟: 'icon:alarm-clock' },
  calls: '打工人',
  tool: {
    what: 'icon:page-with-curl',
    onto: 'role',
    use: 9000,
    says: ['', '九千万，签名的手都在抖'],
    wears: { icon: 'page-with-curl', at: 'handLeft', size: 130 },
  },
  vain: {
    moveTool: ['talkRun', '这个大单，最后一关再签'],
    after_13: { moveTool: ['talkRun', '这个大单，我得亲手签'] },
  },
  runsOn: true,
  stages: [
    {
      falls: [3, 2],
      right: ['到点下班', 'icon:six-oclock', 100],
      wrong: ['自愿加班', 'icon:crescent-moon', -20],
    },
    {
      falls: [3, 3],
      hint: '年终奖二选一，我选多的',
      right: ['*2', '', '*2'],
      wrong: ['+99', '', 99],
    },
    {
      falls: [3, 3],
      right: ['让猫写报告', 'icon:cat', 20],
      wrong: ['通宵改报告', 'icon:memo', -30],
    },
    {
      falls: [3, 3],
      hint: '老板又来画饼了，两张',
      right: ['明年加薪', collage(['icon:pie', 0, 0, 150], ['icon:dollar-banknote', 0, 10, 84]), -40],
      wrong: ['升你当组长', collage(['icon:pie', 0, 0, 150], ['icon:crown', 0, 10, 82]), -60],
      neither: true,
      onlyNeither: true,
    },
    {
      falls: [3, 3],
      right: ['摆摊卖奶茶', 'icon:bubble-tea', 300],
      wrong: ['买彩票', 'icon:ticket', -50],
    },
    {
      falls: [3, 3],
      hint: '银行来电话了，又有好消息',
      right: ['再贷一笔', 'icon:bank', -90],
      wrong: ['换辆大车', 'icon:sport-utility-vehicle', -90],
      neither: true,
      onlyNeither: true,
    },
    {
      falls: [3, 2],
      hint: '角落那份大单，就差我签字',
      right: ['握个手', 'icon:handshake', 210],
      wrong: ['擦个汗', 'icon:sweat-droplets', -50],
      third: ['合作愉快', 'icon:clinking-beer-mugs', 210],
      firstWillDo: true,
    },
  ],
  road: endlessWay(
    ['#c9d3e0', '#8f97ad', '#ffffff'],
    [
      picture('icon:office-building', { stands: [-325, 0], size: 150 }),
      picture('streetLamp', { stands: [361, -260], scale: 0.6 }),
      picture('icon:bank', { stands: [-325, -420], size: 140 }),
      picture('icon:convenience-store', { stands: [325, -620], size: 140 }),
      picture('tree', { stands: [-372, -780], scale: 0.6 }),
    ],
  ),
  before: {
    ban1: picture(backdrop('office')),
    runner1: figure(woman, { at: [-150, -480], scale: 0.95 }),
    lao1: figure(boss, { at: [200, -480] }),
  },
  won: {
    ban2: picture(backdrop('office')),
    runner2: figure(woman, { at: [-150, -480], scale: 0.95 }),
    lao2: figure(boss, { at: [180, -480] }),
  },
  lost: {
    ban3: picture(backdrop('office', 'evening')),
    runner3: figure(woman, { at: [-150, -480], scale: 0.95 }),
    lao3: figure(boss, { at: [200, -480] }),
  },
});
