// A man fights a fish that is larger than he is, and never sees its other fin. It holds a rod, too,
// and the hook is in his hat. What is too small is thrown back.

import { dot, line } from '../../../art/draw.ts';
import { animal, drawing, drawProp, moving, person } from '../../../art/index.ts';
import { backdrop, component, figure, picture } from '../../../workshop/kit/index.ts';
import { corrected } from '../../stagecraft/tipWords.ts';
import { carried, makeOverScene, touched } from './makeOver.scene.ts';

const hidden = true;
/**
 * What the rods in his hand have in common. The grip is at the left edge and 0.84 of the way down,
 * where the handle is drawn, so a card that swaps the rod spreads this and changes only what
 * differs: the golden one adds a colour, the broken one a smaller size and a lower grip.
 */
const ROD = { icon: 'draw:fishingRod', at: 'handRight', size: 300, grip: [0, 0.84] } as const;
/** It keeps his feet where they are, on a plank that slopes. */
const STONE = { icon: 'draw:stone', at: 'feet', size: 150, turn: -14 } as const;
/**
 * The straight rod is kept for its box, which the bent and the broken one borrow. With the same
 * frame, the same size and grip put the handle into his hand at the same scale. A box fitted to
 * each drawing would make the short stump as large as a whole rod.
 */
const usual = drawProp('fishingRod');
/** Its tip is where that of a straight one is. */
const bentRod = drawing(
  () =>
    line('-150,0 -40,-60', '#3b3350', 17) +
    line('-60,-49 6,-110 30,-210 96,-280 160,-276', '#2fb5ac', 14) +
    line('150,-278 194,-268 196,-244', '#8fe0da', 10) +
    dot(-52, -36, 20, '#b4bccb'),
  usual.box,
);
/** The rest of it is a toothpick by now. */
const brokenRod = drawing(
  () =>
    line('-150,0 -40,-60', '#3b3350', 17) +
    line('-60,-49 16,-95', '#9a5f3a', 15) +
    line('16,-95 30,-112', '#d9a878', 6) +
    line('18,-90 36,-98', '#d9a878', 6) +
    dot(-52, -36, 20, '#b4bccb'),
  usual.box,
);
/**
 * What the fish makes of the wooden rod. The line is 13 thick, so it reaches 6.5 beyond its ends,
 * and the box leaves 7 on each side: 120 + 14 = 134 wide and 70 + 14 = 84 high. A thicker line
 * needs a larger box.
 */
const toothpick = drawing(
  () => line('0,0 120,70', '#9a5f3a', 13),
  () => ({ x: -7, y: -7, width: 134, height: 84 }),
);
/**
 * Shared by the picture on the card and the stone that then lies at his feet, so that the two
 * match.
 */
const JADE = '#d3f5e2';
/**
 * The hidden `suliao` and `shitou` bear the names of the cards that bring the bent rod and the
 * stone, and the acts name them in `hides`. `ying` and `dai` belong to the win and put everything
 * away. `qiao` and `shibai` drop the rods but keep the stone, as he is still standing against it.
 * `la` is his pull on most steps, `lei` the tired one of the fourth, `xi` and `ku` answer a right
 * and a wrong card. The hook has a high `z` to lie on top of the hat.
 */
const angler = person('man', {
  wears: 'casual',
  color: 'green',
  mood: 'worried',
  slots: {
    hat: { look: 'strawHat' },
    gou: { icon: 'draw:fishHook', at: 'head', size: 70, dx: 34, dy: 30, z: 99 },
    gan: ROD,
    suliao: { ...ROD, icon: bentRod, hidden },
    shitou: { ...STONE, hidden },
  },
  acts: {
    la: { motion: 'holdUp', mood: 'angry' },
    lei: { motion: 'holdUp', mood: 'sad' },
    xi: { motion: 'holdUp', mood: 'joy' },
    ku: { motion: 'holdUp', mood: 'cry' },
    ying: { motion: 'happy', mood: 'joy', hides: ['gan', 'suliao', 'shitou'] },
    dai: { motion: 'still', mood: 'shocked', hides: ['gan', 'suliao', 'shitou'] },
    qiao: { motion: 'attack', mood: 'angry', loop: false, away: true, hides: ['gan', 'suliao'] },
    shibai: { motion: 'still', mood: 'cry', hides: ['gan', 'suliao'] },
  },
});
/**
 * The parts are placed in the fish's own small measure, since the game draws it at scale 4.1.
 * Three of them start hidden and come out with an act: the toothpick with `ti`, after the wooden
 * rod has broken, the rod with `shuai`, when it tells him who caught whom, and rod and camera with
 * `pai`, for the last photo. `zheng` is its short struggle after a right card, `daiji` its calm
 * sway after a wrong one.
 */
const fish = moving(
  {
    yu: 'icon:fish',
    // It loves gold, and eats greens.
    lian: { what: 'necklace', at: [-16, -6], scale: 0.28 },
    cai: { what: drawProp('icon:leafy-green'), at: [-41, -17], scale: 0.2 },
    gan: { what: 'fishingRod', at: [20, -24], scale: 0.12, hidden },
    qian: { what: toothpick, at: [-50, -22], scale: 0.22, hidden },
    xiangji: { what: drawProp('icon:camera'), at: [-18, -12], scale: 0.3, hidden },
  },
  {
    daiji: 'sway',
    zheng: { motion: 'shake', seconds: 0.8 },
    taotao: 'leaveRight',
    ti: { motion: 'sway', shows: ['qian'] },
    shuai: { motion: 'sway', shows: ['gan'] },
    pai: { motion: 'hop', shows: ['gan', 'xiangji'] },
  },
);
/** From the tip of his rod to its mouth. */
const string = (colour: string, width: number) =>
  drawing(
    () => line('80,-131 14,4 -80,131', colour, width),
    () => ({ x: -86, y: -137, width: 172, height: 274 }),
  );
/** What is left of a line that tastes good hangs out of its mouth. */
const bitten = (colour: string) =>
  drawing(
    () => line('12,0 0,40 16,80 4,110', colour, 11),
    () => ({ x: -6, y: -6, width: 30, height: 122 }),
  );
/**
 * Hung on the splash through `has`, so it goes away together with `shui` on a win or a loss.
 */
const ripples = component('NodeAnimation', { size: 10, seconds: 1.8 });

/**
 * The first card of each step is the right one. One wrong card loses, and the player returns to
 * the same step. Each card of the third step has a cue that takes `xian` away and puts in what
 * became of the line: `lan` holds, while `jin0` and `cao` are bitten off. From then on the line is
 * `lan`, which is why hammer and scissors remove that one. The cards of the fifth step name
 * `hanbao_2` and `hanbao_3`, the second and third thing the burger card put on, so burger and full
 * cheeks go and the round belly stays.
 */
export default makeOverScene({
  id: 30885,
  name: '这鱼比我还大',
  title: '把大鱼拉上来',
  set: { swipeReach: 30 },
  loses: { at: 1, back: 'step' },
  levelType: '动脑',
  who: 'nan',
  speaks: 'nan_talk',
  // The step plays no part: a tip is worded in the same way on whichever step it is given, with
  // the full-width colon as the mark handed to `corrected`.
  errorTipOf: (_step, tip) => corrected(tip, { after: '：' }),
  view: { at: [0, 45], width: 740 },
  bubbles: {
    nan_talk: { at: [-170, 175] },
    yu_talk: { at: [190, 130], who: 'yuSk', tail: 'right', voice: 'oldMan' },
    long_talk: { at: [-300, -60], who: 'longSk', voice: 'monster' },
  },
  vain: {
    yuSk: { binggan: ['yu_talk', '我吃素，减肥呢'], else: ['yu_talk', '别摸，我在用力'] },
    nan: { binggan: ['nan_talk', '正咬着牙呢，张不开嘴'], else: ['nan_talk', '帽子老往水里跑，哪来的风'] },
  },
  lines: {
    '10001': ['nan_talk', '上钩了，这鱼比我还大'],
    '10002': ['yu_talk', '上钩了，这人比我还小'],
    win: ['nan_talk', '我钓到了，来，咱俩合个影'],
    win2: ['yu_talk', '谁钓谁呀，你帽子上是我的钩'],
    win3: ['yu_talk', '太小了，拍张照就放生吧'],
    lose: ['yu_talk', '线一松，你就游走了，可惜'],
    rests: ['yu_talk', '你不拉了？那我也歇会儿'],
  },
  steps: [
    {
      asks: '脚底打滑，搬个沉的来，别招它眼红',
      cards: {
        shitou: ['大石头', 'stone', '石头顶住脚，现在是二打一', STONE],
        yushi: [
          '玉石',
          drawProp('stone', { color: JADE }),
          '它看见玉，眼睛更亮了',
          { icon: 'draw:stone', color: JADE, at: 'feet', size: 150, turn: -14 },
        ],
        maojin: ['擦汗毛巾', 'towel', '汗擦干了，人也滑出去了', { icon: 'draw:towel', at: 'head', size: 100 }],
      },
    },
    {
      asks: '这竿宁折不弯，换个会低头的',
      hides: ['gan'],
      cards: {
        suliao: [
          '塑料竿',
          drawProp('fishingRod', { color: 'teal' }),
          '弯成问号了，像在问我行不行',
          { ...ROD, icon: bentRod },
        ],
        jin: ['纯金竿', drawProp('fishingRod', { color: 'gold' }), '太沉了，先下水的是我', { ...ROD, color: 'gold' }],
        mu: [
          '木头竿',
          drawProp('fishingRod', { color: 'brown' }),
          '咔嚓，它拿去当牙签了',
          { ...ROD, icon: brokenRod, size: 165, grip: [0, 0.9] },
        ],
      },
    },
    {
      asks: '线快断了，换一根它不馋的',
      cards: {
        suliaoxian: ['塑料线', 'icon:thread', '它嚼了半天，塞牙了'],
        jinxian: ['金链子', 'necklace', '它咬了咬，是真金，叼走了'],
        caoxian: ['草绳', 'rope', '它当青菜吃了，还要'],
      },
    },
    {
      asks: '手软了，可响的是肚子',
      cards: {
        hanbao: [
          '汉堡',
          'icon:hamburger',
          '吃饱了，肚子也能帮着拉',
          [
            { look: 'roundBelly', color: 'green' },
            { icon: 'hamburger', at: 'handLeft', size: 110, dx: 50 },
            { look: 'puffyCheeks' },
          ],
        ],
        huwan: ['绷带', 'bandage', '手不疼了，肚子还在叫', { icon: 'draw:bandage', at: 'handLeft', size: 80, dx: 40 }],
        huxi: ['深呼吸', 'icon:dashing-away', '吸了一肚子风，更飘了', { look: 'puffyCheeks' }],
      },
    },
    {
      asks: '它拿水面当镜子，一个劲摆姿势',
      cards: {
        xiangji: [
          '照相机',
          'icon:camera',
          '来，靠近点，笑一个',
          { icon: 'camera', at: 'handLeft', size: 110, dx: 50 },
          ['hanbao_2', 'hanbao_3'],
        ],
        chuizi: [
          '锤子',
          'icon:hammer',
          '我敲它一下，它敲我三下',
          { icon: 'hammer', at: 'handRight', size: 120 },
          ['hanbao_2', 'hanbao_3'],
        ],
        jiandao: [
          '剪刀',
          'icon:scissors',
          '咔嚓，线断了，我图啥',
          { icon: 'scissors', at: 'handLeft', size: 110, dx: 50 },
          ['hanbao_2', 'hanbao_3'],
        ],
      },
    },
  ],
  extras: [{ id: 6, says: ['long_talk', '谁请客呀，我帮你拉，鱼头归我'] }],
  cues: {
    '6': { longSk: true },
    '1': { nan: 'la' },
    '2': { nan: 'la' },
    '3': { nan: 'la' },
    '4': { nan: 'lei' },
    '5': { nan: 'la' },
    mu: { xian: false, yuSk: 'ti' },
    jiandao: { lan: false },
    chuizi: { lan: false, nan: 'qiao' },
    rests: { nan: 'shibai' },
    suliaoxian: { xian: false, lan: true },
    jinxian: { xian: false, jin0: true },
    caoxian: { xian: false, cao: true },
    right: { yuSk: 'zheng', nan: 'xi' },
    wrong: { yuSk: 'daiji', nan: 'ku' },
    win: { xian: false, lan: false, shui: false, yuSk: { x: 190, y: -300 }, nan: 'ying' },
    win2: { yuSk: 'shuai' },
    win3: { nan: 'dai', yuSk: 'pai' },
    lose: { xian: false, lan: false, jin0: false, cao: false, shui: false, yuSk: { x: 640 } },
  },
  game: {
    lake: picture(backdrop('lakeside')),
    shui: picture('icon:sweat-droplets', { at: [80, -20], size: 120, has: [ripples] }),
    xian: picture(string('#7a86a8', 4), { at: [160, 64] }),
    lan: picture(string('#2f6bff', 8), { at: [160, 64], hidden }),
    yuSk: figure(fish, { at: [230, -223], scale: 4.1 }),
    jin0: picture(bitten('#f5b52e'), { at: [76, -132], hidden }),
    cao: picture(bitten('#a8743f'), { at: [76, -132], hidden }),
    ma: picture('plank', { at: [-190, -360], size: 330 }),
    longSk: figure(animal('dragon', { mood: 'joy', acts: { animation: { motion: 'pull', mood: 'joy' } } }), {
      at: [-300, -345],
      scale: 0.7,
      hidden,
    }),
    nan: figure(angler, { at: [-170, -345], scale: 0.95, starts: 'la' }),
    liefeng: picture('crack', { at: [-310, -385], size: 100 }),
  },
  boxes: {
    koudai: touched([90, 90], { at: [-130, -190] }),
    binggan: carried('icon:cookie', { at: [-60, -330], size: 84, hidden }),
  },
});
