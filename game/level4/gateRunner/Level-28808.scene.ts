// Nobody has ever beaten the emperor at running, and the physician won't be the first. He gets
// slower and slower; so does the emperor, who would like to lose for once. The winner is a snail.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, drawUi, outfit, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, SHOWS_COUNT, words } from '../../../workshop/kit/index.ts';
import { speedGateScene } from './speedGate.scene.ts';

/**
 * Shorthand for what waits unseen: his slots, the two ladies who pass by at the ninth wall, and
 * the area for the swipe.
 */
const hidden = true;
/**
 * Kept by itself because the clog needs both its picture and its box.
 */
const sandal = drawProp('icon:thong-sandal');
/**
 * A wooden clog made by repainting the sandal: the two blues become browns and the yellow becomes
 * red. The colours are matched as text, so if the icon came with other ones, nothing would be
 * replaced and no error would say so. The sandal's own box goes with it, since the shapes stay as
 * they are.
 */
const clog = drawing(
  () => sandal.svg().replaceAll('#5092ff', '#c08a55').replaceAll('#3f5fff', '#8f5f38').replaceAll('#ffb02e', '#c2303f'),
  sandal.box,
);
/**
 * Nearly everything he can pick up is a hidden slot here, and the looks of the level show it by
 * these names, so a slot renamed here has to be renamed there. Six of them share the right hand:
 * maizhen, shentang, caoyao, yao, maobi and laba. Whoever shows one must therefore hide what was
 * there before. The herb exists twice because yao belongs to the last line of the won picture:
 * at_win3 shows it and puts laba away, whatever became of caoyao on the road. The view is side for
 * the track and front for the rest.
 */
const physician = (view: 'side' | 'front') =>
  person('official', {
    view,
    color: 'teal',
    mood: 'worried',
    slots: {
      houpao: { wear: 'emperor', color: 'brown', hidden },
      duanda: { wear: 'shorts', color: 'green', hidden },
      muji: { shoes: 'slippers', color: 'brown', hidden },
      caoxie: { shoes: 'flats', color: 'yellow', hidden },
      yaogui: { icon: 'draw:drawers', at: 'behind', size: 330, hidden },
      fengzheng: { icon: 'kite', at: 'behind', size: 260, dx: 90, dy: -60, hidden },
      maizhen: { icon: 'draw:pillow', at: 'handRight', size: 90, hidden },
      shentang: { icon: 'pot-of-food', at: 'handRight', size: 110, hidden },
      caoyao: { icon: 'herb', at: 'handRight', size: 110, hidden },
      yao: { icon: 'herb', at: 'handRight', size: 110, hidden },
      wugui: { icon: 'turtle', at: 'handLeft', size: 130, hidden },
      bohe: { icon: 'leafy-green', at: 'face', size: 46, dx: 16, dy: 34, hidden },
      maobi: { icon: 'draw:writingBrush', at: 'handRight', size: 110, hidden },
      laba: { icon: 'megaphone', at: 'handRight', size: 120, hidden },
    },
    acts: {
      animation: 'run',
      rest: 'idle',
      leaps: { motion: 'jump', mood: 'happy' },
      at_win3: { motion: 'give', mood: 'happy', shows: ['yao'], hides: ['laba'] },
      at_lose: { motion: 'shake', mood: 'cry' },
    },
  });
/**
 * He walks where the physician runs, at 2.4 seconds a round, since the joke needs him to be slow
 * too. In the lost picture he points left because the physician stands there, at x -150 against
 * his 160. The acts at_win2 and at_lose go with the two lines he speaks at the end.
 */
const emperor = (view: 'side' | 'front') =>
  person('emperor', {
    view,
    mood: 'smug',
    acts: {
      animation: { motion: 'walk', seconds: 2.4 },
      rest: 'handsOnHips',
      at_win2: { motion: 'laugh', mood: 'joy' },
      at_lose: { motion: 'pointLeft', mood: 'angry' },
    },
  });
/** They come to see how it ends. */
const lady = (color: 'pink' | 'sky') =>
  person('consort', {
    color,
    acts: { animation: { motion: 'clap', mood: 'joy' }, at_9_1: { motion: 'still', mood: 'shocked' } },
  });
/**
 * The winner that the line win announces, placed between the two men at -190 and 190. The small
 * snail beside the emperor during the race is a picture of its own.
 */
const snail = picture('icon:snail', { stands: [10, -500], size: 150 });
/**
 * A strip of track, laid twice, at y 30 and at -210. At 900 it is wider than the view of 740,
 * which leaves 80 over on either side, so its rounded ends stay out of sight. The box repeats the
 * size of the rectangle and has to change with it.
 */
const lane = drawing(
  () => rect(0, 0, 900, 66, '#e0cfae', 12),
  () => ({ x: 0, y: 0, width: 900, height: 66 }),
);

export default speedGateScene({
  id: 28808,
  name: '太医跑赢皇上',
  title: '让皇上跑在前面',
  levelType: '搞笑',
  view: { at: [0, -60], width: 740 },
  badlySeen: ['after_hint_9'], // they pass by when it is their turn
  calls: '太医',
  messageAt: [0, 375],
  bubbles: {
    talkTai: { at: [-140, 60], who: ['tai', 'tai2'] },
    talkHuang: { at: [170, 60], who: ['huang', 'huang3', 'huang2'], tail: 'right', voice: 'oldMan' },
    talkRun: { at: [-175, -245], who: 'mainSk2' },
  },
  lines: {
    start: ['talkTai', '今年春猎陪皇上跑一场，跑好了就升院使'],
    start1: ['talkHuang', '爱卿放开跑，朕还没输过'],
    start2: ['talkRun', '皇上没输过，臣不敢当第一个'],
    '1_1': ['talkRun', '穿三层，风一吹，人还在原地'],
    '1_2': ['talkRun', '太凉快了，腿不听话'],
    '2_1': ['talkRun', '嗒，嗒，嗒，有节奏地慢'],
    '2_2': ['talkRun', '草鞋轻，臣慌得很'],
    '3_1': ['talkRun', '背着它，走一步，歇三步'],
    '3_2': ['talkRun', '起风了，皇上变小了，糟糕'],
    '4_1': ['talkRun', '给大娘把脉，聊了三代人'],
    '4_2': ['talkRun', '扎错了穴位，腿停不下来'],
    '5_1': ['talkRun', '蹲下一看，满地都是宝贝'],
    '5_2': ['talkRun', '劲上来了，谁来拉住臣'],
    '6_1': ['talkRun', '它说往前走，它陪我'],
    '6_2': ['talkRun', '它说往前走，然后不见了'],
    '7_1': ['talkRun', '写了二十味药，墨还没干'],
    '7_2': ['talkRun', '含了一片，凉得一路小跑'],
    '8_1': ['talkRun', '皇上好快，蜗牛快跟不上了'],
    '8_2': ['talkRun', '喊完发现，只有自己一个人听见'],
    hint_9: ['', '单做哪样都欺君，合一块就不算'],
    '9_1': ['talkRun', '冲过去了，全场没人敢鼓掌'],
    '9_2': ['talkRun', '皇上回头给臣把脉，更慢了'],
    '9_3': ['talkRun', '皇上您先请，臣还在原地'],
    win: ['', '第一名，御花园的蜗牛'],
    win2: ['talkHuang', '朕总算输了一回，爱卿升院使'],
    win3: ['talkTai', '谢皇上，臣给蜗牛也开一副'],
    lose: ['talkHuang', '爱卿的影子踩了朕的影子，推出去斩了'],
  },
  steps: [
    { right: ['三层官袍', outfit('emperor', { color: 'brown' })], wrong: ['短裤', 'icon:shorts'] },
    { right: ['木屐', clog], wrong: ['草鞋', drawProp('clothShoes', { color: 'yellow' })] },
    { right: ['背着药柜', 'drawers'], wrong: ['背着风筝', 'icon:kite'] },
    { right: ['给大娘把脉', 'icon:old-woman'], wrong: ['给自己扎针', 'icon:sewing-needle'] },
    { right: ['采草药', 'icon:herb'], wrong: ['喝参汤', 'icon:pot-of-food'] },
    { right: ['跟乌龟问路', 'icon:turtle'], wrong: ['跟兔子问路', 'icon:rabbit'] },
    { right: ['开个药方', 'writingBrush'], wrong: ['含片薄荷', 'icon:leafy-green'] },
    { right: ['给皇上喊加油', 'icon:megaphone'], wrong: ['给自己喊加油', 'icon:speaking-head'] },
    {
      right: ['冲刺', 'icon:person-running'],
      wrong: ['装晕', 'icon:face-with-spiral-eyes'],
      both: ['跑晕了', 'dizzy'],
      tip: '上滑太医，原地起跳',
    },
  ],
  opening: {
    forest: picture(backdrop('forest')),
    tai: figure(physician('front'), { at: [-150, -470], starts: 'rest' }),
    huang: figure(emperor('front'), { at: [160, -470], starts: 'rest' }),
  },
  ground: {
    meadow: picture(backdrop('meadow')),
    lane1: picture(lane, { at: [0, 30] }),
    lane2: picture(lane, { at: [0, -210] }),
  },
  scenery: [
    picture('bamboo', { stands: [-260, 191], scale: 0.5 }),
    picture('tent', { stands: [40, 191], scale: 0.5 }),
    picture('tree', { stands: [260, 185], scale: 0.55 }),
    group(
      {
        after_hint_9: group(
          { nv1: figure(lady('pink'), { scale: 0.3 }), nv2: figure(lady('sky'), { at: [75, 0], scale: 0.3 }) },
          { hidden },
        ),
      },
      { at: [125, 80] },
    ),
    picture('icon:deer', { stands: [470, 95], size: 130 }),
    picture('bamboo', { stands: [690, 191], scale: 0.5 }),
    picture('stone', { stands: [-120, -76], scale: 0.4 }),
    picture('grass', { stands: [330, -94], scale: 0.5 }),
  ],
  runner: { mainSk: figure(physician('side'), { scale: 0.45 }) },
  touched: { USlideTiao: area([250, 420], { at: [-250, 10], hidden }) },
  beside: {
    panel: picture(drawUi('panel', 730, 400), { at: [0, -470] }),
    scoreLabel: words('', { letters: 34 }, { at: [75, -310], size: [500, 60], has: SHOWS_COUNT }),
    huangPao: figure(emperor('side'), { at: [190, -650], scale: 0.53 }),
    wo: picture('icon:snail', { stands: [0, -650], size: 80 }),
    mainSk2: figure(physician('front'), { at: [-180, -650], scale: 0.53, starts: 'rest' }),
  },
  won: {
    forest2: picture(backdrop('forest')),
    tai2: figure(physician('front'), { at: [-190, -470], starts: 'rest' }),
    huang2: figure(emperor('front'), { at: [190, -470], starts: 'rest' }),
    wo2: snail,
  },
  lost: {
    forest3: picture(backdrop('forest', 'evening')),
    tai3: figure(physician('front'), { at: [-150, -470], starts: 'rest' }),
    huang3: figure(emperor('front'), { at: [160, -470], starts: 'rest' }),
  },
});
