// The draw has him run against the chairman, and whoever wants to stay must come second
// without being seen to try. In the end he brings the finishing line to the chairman.

import { rect } from '../../../art/draw.ts';
import { drawing, drawUi, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, picture, SHOWS_COUNT, words } from '../../../workshop/kit/index.ts';
import { spectators, speedGateScene } from './speedGate.scene.ts';

/**
 * Lets each slot below say hidden in one word. They start out of sight, and the level's looks name
 * the ones to show.
 */
const hidden = true;
/**
 * The slot names are the ones that looks in the level class shows and hides, so both have to be
 * renamed together. Slippers, running shoes and the two faces take the place of what he has on,
 * which is why looks hides shoes or face along with them. Goose and wheelbarrow both stand at dx
 * 150, so the goose has to go when the barrow comes. For the double choice of step 9, flag and
 * barrow show together, and z 94 against 95 keeps the flag behind. The clerk of the opening isn't
 * among the dressed figures and stays as he is here.
 */
const clerk = (view: 'side' | 'front') =>
  person('man', {
    view,
    wears: 'casual',
    color: 'white',
    shoes: 'loafers',
    shoeColor: 'black',
    mood: 'happy',
    slots: {
      xizhuang: { wear: 'suit', hidden },
      yundongfu: { wear: 'hoodie', color: 'red', hidden },
      tuoxie: { shoes: 'slippers', color: 'pink', hidden },
      paoxie: { shoes: 'sneakers', color: 'white', hidden },
      beiguo: { icon: 'draw:pan', at: 'behind', size: 330, hidden },
      chibang: { look: 'wings', hidden },
      heiyanquan: { look: 'eyeBags', hidden },
      kun: { face: 'sleepy', hidden },
      jingshen: { face: 'joy', hidden },
      paopao: { icon: 'bubbles', at: 'face', size: 60, dy: -35, hidden },
      liuhai: { look: 'longFringe', hidden },
      mojing: { look: 'sunglasses', hidden },
      jie: { icon: 'ribbon', at: 'feet', size: 100, dx: 30, dy: -25, z: 96, hidden },
      // It walks before him.
      e: { icon: 'goose', at: 'feet', size: 170, dx: 150, dy: 0, flip: true, z: 95, hidden },
      // He pushes the finishing line before him.
      xian: { icon: 'chequered-flag', at: 'feet', size: 150, dx: 150, dy: -70, z: 94, hidden },
      che: { icon: 'draw:wheelbarrow', at: 'feet', size: 230, dx: 150, dy: 35, z: 95, flip: true, hidden },
    },
    acts: {
      animation: 'run',
      rest: 'idle',
      worry: { motion: 'think', mood: 'worried' },
      at_win3: { motion: 'idle', mood: 'shocked' },
      at_lose: { motion: 'shake', mood: 'cry' },
    },
  });
/**
 * The bottle is on him and not on the clerk, as step 8 has the clerk hand it over; the slot bears
 * the number of the step and of the choice. That is also why the level's looks have no entry for
 * choice 1 of step 8. His at_win and at_lose poses go with the lines he speaks himself.
 */
const chairman = (view: 'side' | 'front') =>
  person('boss', {
    view,
    mood: 'smug',
    slots: { after_8_1: { icon: 'draw:waterBottle', at: 'handLeft', size: 110, hidden } },
    acts: {
      animation: 'run',
      rest: 'handsOnHips',
      at_win: { motion: 'laugh', mood: 'joy' },
      at_lose: { motion: 'point', mood: 'angry' },
    },
  });
/**
 * The white line is 4 high and starts at 31, so its middle is at 33, half of 66. At 900 the strip
 * is wider than the view of 740 and reaches 80 beyond it on either side, so its round ends stay
 * out of sight.
 */
const lane = drawing(
  () => rect(0, 0, 900, 66, '#dd8a68', 12) + rect(0, 31, 900, 4, '#ffffff'),
  () => ({ x: 0, y: 0, width: 900, height: 66 }),
);

/**
 * Lines such as 4_2 are keyed by step and choice: 1 is right, 2 is wrong and 3 is both. Only step
 * 9 has a both, so only it needs a third line, and the winning play ends on it rather than on the
 * right choice alone. A bubble's who lists the figures it can belong to, which is why the chairman
 * has a name for the opening, the win and the loss; yuan3 is in no list, as the clerk says nothing
 * when he loses. The rival nan starts at y 30, the height of lane1, and has the runner's scale of
 * 0.45. The talkRun bubble belongs to mainSk2, the large clerk on the panel, and not to the small
 * one on the track.
 */
export default speedGateScene({
  id: 28388,
  name: '跑赢董事长',
  title: '不露馅地输给董事长',
  levelType: '搞笑',
  view: { at: [0, -60], width: 740 },
  calls: '员工',
  bubbles: {
    talkYuan: { at: [-140, 50], who: ['yuan', 'yuan2'] },
    talkDong: { at: [170, 50], who: ['dong', 'dong3', 'dong2'], tail: 'right', voice: 'oldMan' },
    talkRun: { at: [185, -245], who: 'mainSk2', tail: 'right' },
  },
  lines: {
    start: ['talkYuan', '抽签抽到跟董事长一起比赛跑步，以后的日子就看这一役了'],
    start1: ['talkDong', '小伙子，放开跑，我不记仇'],
    start2: ['talkRun', '一划，我跟董事长就换道'],
    '1_1': ['talkRun', '领带勒着，喘气都有格局'],
    '1_2': ['talkRun', '拉链一拉，腿自己想跑'],
    '2_1': ['talkRun', '跑三步，回头捡一次'],
    '2_2': ['talkRun', '弹性太好，刹不住了'],
    '3_1': ['talkRun', '全部门的锅，我一个人背'],
    '3_2': ['talkRun', '飞起来了，保安在下面喊'],
    '4_1': ['talkRun', '方案改到六版，眼睛睁不开'],
    '4_2': ['talkRun', '睡了八小时，浑身都是劲，坏了'],
    '5_1': ['talkRun', '看不见路，跑得很谦虚'],
    '5_2': ['talkRun', '太帅了，观众都在喊我名字'],
    '6_1': ['talkRun', '它一步，我一步，谁也不催谁'],
    '6_2': ['talkRun', '它一追我，我超了董事长两圈'],
    '7_1': ['talkRun', '脚上系个蝴蝶结，拆了重系'],
    '7_2': ['talkRun', '近路一抄，终点就在我脚边'],
    '8_1': ['talkRun', '您先喝，终点能送过来多好'],
    '8_2': ['talkRun', '嚼着嚼着，腿跟上节奏了'],
    '9_1': ['talkRun', '我一抬手，线就断在我身上'],
    '9_2': ['talkRun', '推着车空跑，跑到了第一'],
    '9_3': ['talkRun', '董事长别动，终点给您送来了'],
    win: ['talkDong', '你工作能力非常好，你已经晋升到经理的位置了'],
    win2: ['talkDong', '下周比游泳，你也来'],
    win3: ['talkYuan', '我今晚就去学沉底'],
    lose: ['talkDong', '你因为今天上班左脚先踏进公司门，所以被开除了'],
  },
  steps: [
    { right: ['西装', 'suit'], wrong: ['运动服', outfit('hoodie', { color: 'red' })] },
    { right: ['拖鞋', 'slippers'], wrong: ['跑鞋', 'icon:running-shoe'] },
    { right: ['背锅', 'pan'], wrong: ['翅膀', 'icon:wing'] },
    { right: ['熬夜改方案', 'icon:laptop'], wrong: ['睡个好觉', 'icon:bed'] },
    { right: ['挡眼刘海', 'comb'], wrong: ['墨镜', 'icon:sunglasses'] },
    { right: ['陪鹅散步', 'icon:goose'], wrong: ['跟鹅吵架', 'icon:anger-symbol'] },
    { right: ['系鞋带', 'icon:knot'], wrong: ['抄近路', 'icon:motorway'] },
    { right: ['给他递水', 'waterBottle'], wrong: ['嚼口香糖', 'gum'] },
    {
      right: ['终点线', 'icon:chequered-flag'],
      wrong: ['手推车', 'wheelbarrow'],
      both: ['送货上门', 'icon:delivery-truck'],
    },
  ],
  opening: {
    park: picture(backdrop('park')),
    yuan: figure(clerk('front'), { at: [-150, -470], starts: 'worry' }),
    dong: figure(chairman('front'), { at: [160, -470], starts: 'rest' }),
  },
  ground: {
    meadow: picture(backdrop('meadow')),
    lane1: picture(lane, { at: [0, 30] }),
    lane2: picture(lane, { at: [0, -210] }),
  },
  scenery: [
    picture('tree', { stands: [-259, 190], scale: 0.5 }),
    picture('icon:stadium', { stands: [40, 100], size: 170 }),
    ...spectators(235),
    picture('tree', { stands: [470, 175], scale: 0.6 }),
    picture('banner', { stands: [690, 165], scale: 0.4 }),
    picture('stone', { stands: [-120, -76], scale: 0.4 }),
    picture('grass', { stands: [330, -94], scale: 0.5 }),
  ],
  runner: { mainSk: figure(clerk('side'), { scale: 0.45 }) },
  beside: {
    panel: picture(drawUi('panel', 730, 400), { at: [0, -470] }),
    scoreLabel: words('', { letters: 34 }, { at: [-130, -420], size: [400, 60], has: SHOWS_COUNT }),
    nan: figure(chairman('side'), { at: [-250, 30], scale: 0.45 }),
    mainSk2: figure(clerk('front'), { at: [185, -655], scale: 0.66, starts: 'rest' }),
  },
  won: {
    office: picture(backdrop('office')),
    yuan2: figure(clerk('front'), { at: [-150, -470], starts: 'rest' }),
    dong2: figure(chairman('front'), { at: [160, -470], starts: 'rest' }),
    jiang: picture('icon:trophy', { stands: [290, -490], size: 120 }),
  },
  lost: {
    office3: picture(backdrop('office', 'evening')),
    yuan3: figure(clerk('front'), { at: [-150, -470], starts: 'worry' }),
    dong3: figure(chairman('front'), { at: [160, -470], starts: 'rest' }),
  },
});
