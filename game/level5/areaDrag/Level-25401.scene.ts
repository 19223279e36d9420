// After the New Year's dinner there are dumplings left, and whenever they are gone grandma cooks
// more. Nobody wants to be the first: the boy waits for the dog, the dog for the cat, and the cat for the fish, which are its television. She has been standing all evening,
// and has never tasted her own: the salt has cobwebs, and the sugar is always gone.

import { line, oval, rect, shape } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  area,
  backdrop,
  collage,
  component,
  figure,
  group,
  picture,
  portrait,
  row,
  words,
} from '../../../workshop/kit/index.ts';
import { renovationScene } from './renovation.scene.ts';

/**
 * Used for what is there from the start but seen later: the coin in the boy's hand and the second
 * batch of plates. Grandma's slots work out the flag from whether she sits.
 */
const hidden = true;
/**
 * Floor lines, with y growing upwards. Door, fridge, stove and drawers stand on BACK, and the
 * family, the dog, the thermos and the bin on FRONT. What is written as FRONT plus a number moves
 * along with the line, like the dumplings in the bin at FRONT + 116; the plain numbers in a spot's
 * own at do not, and have to be changed by hand.
 */
const [BACK, FRONT] = [-250, -445];

/**
 * Both forms share one set of slots, and sits picks which are seen: standing she has apron and
 * ladle, sitting a bowl with a dumpling. The acts are shared as well: at_more and at_12 come while
 * she still stands, the winning ones when she is already in her chair. There she is shocked at
 * win, when the sugar is found out, and glad again at win3.
 */
const grandma = (sits: boolean) =>
  person('oldWoman', {
    color: 'red',
    mood: sits ? 'joy' : 'happy',
    pose: sits ? 'sit' : 'stand',
    slots: {
      apron: { wear: 'apron', hidden: sits },
      ladle: { icon: 'draw:ladle', at: 'handRight', size: 110, hidden: sits },
      bowl: { icon: 'dumpling', at: 'handLeft', size: 90, hidden: !sits },
    },
    acts: {
      at_more: { motion: 'give', mood: 'joy' },
      at_12: { motion: 'still', mood: 'cry' },
      at_win: { motion: 'still', mood: 'shocked' },
      at_win3: { motion: 'still', mood: 'joy' },
    },
  });
/**
 * Spot 1 shows this same figure before and after, so nothing on him is swapped and only the acts
 * change him: he eats at 1, is shy at win2, his own line, and shocked at win3, when six more
 * plates are promised.
 */
const dad = person('father', {
  mood: 'sleepy',
  acts: {
    at_1: { motion: 'eat', mood: 'happy' },
    while_start: 'think',
    at_win2: { motion: 'still', mood: 'shy' },
    at_win3: { motion: 'scared', mood: 'shocked' },
  },
});
/**
 * Like his father, the same figure before and after the plate. The coin's slot is keyed after_2
 * and starts hidden, to go with what spot 2 says, that he has bitten on a coin; the number is that
 * spot's id.
 */
const child = person('boy', {
  mood: 'bored',
  slots: { after_2: { icon: 'coin', at: 'handRight', size: 64, hidden } },
  acts: { at_2: { motion: 'jump', mood: 'joy' } },
});
/** At first only his nose is there, and his bowl. */
const neighbour = person('man', {
  color: 'orange',
  mood: 'love',
  slots: {
    bowl: {
      icon: collage(['icon:dumpling', -18, 26, 50], ['icon:dumpling', 18, 26, 50], ['bowl', 0, 0, 100]),
      at: 'handRight',
      size: 110,
    },
  },
  acts: { animation: 'eat' },
});
/**
 * Its spot is 3, and the boy at 2 waits for it, so its happy act is the sign that he may eat now.
 */
const dog = animal('dog', { mood: 'smug', acts: { at_3: 'happy' } });
/** Somebody isn't at the table tonight. */
const rings = component('NodeAnimation', { size: 5, seconds: 0.4 });
/** A jar with a sign on it, filled so high. */
const jar = (sign: string, high: number, extra = '') =>
  drawing(
    () =>
      rect(-34, -84, 68, 84, '#cfe6f2', 12) +
      rect(-28, -6 - high, 56, high, '#ffffff', 6) +
      rect(-24, -58, 48, 46, '#ffe9c2', 5) +
      written(sign, -19, -54, 38, 38, '#4a3558') +
      extra,
    () => ({ x: -40, y: -100, width: 80, height: 100 }),
  );
/**
 * Painted last on the jar, through the third argument of jar, so that it covers the rim: it
 * reaches from -98 to -82, and the glass begins at -84. That keeps it inside the bounds jar
 * declares, 40 to either side and 100 up. The sugar jar gets an open oval rim instead.
 */
const lid = rect(-37, -98, 74, 16, '#b5623c', 6);
/**
 * In the jar's own coordinates, starting at the upper left corner of the glass, -34,-84. Only the
 * salt has it, and the fillings tell the same tale: each rests at -6, so 74 of salt reaches up to
 * -80, while 5 of sugar ends at -11, a thin strip just below the sign, whose lower edge is at -12.
 */
const cobweb = line('-34,-84 4,-50 -30,-40', '#9a93ab', 3) + line('-34,-60 -12,-64 -8,-84', '#9a93ab', 3);
/** Stuck to the fridge by whoever isn't there. */
const note = drawing(() => rect(-40, -20, 80, 40, '#ffe27a', 3) + written('妈夜班', -36, -16, 72, 32, '#4a3558'));
/** Sugar browns quickly. */
const fried = drawing(() =>
  [-36, 0, 36]
    .map(
      x =>
        shape(`${x - 23},0,0 ${x - 16},-20 ${x},-29 ${x + 16},-20 ${x + 23},0,0`, '#e5a23c') +
        line(`${x - 17},-4 ${x + 17},-4`, '#a45e1c', 8) +
        line(`${x - 7},-19 ${x - 4},-13`, '#b9742a', 3) +
        line(`${x + 7},-19 ${x + 4},-13`, '#b9742a', 3),
    )
    .join(''),
);
/**
 * Shared by the tray and the potful, so that the plates of both batches look alike and have one
 * size. Only the count differs, 6 on the tray and 5 in the potful.
 */
const full = { what: 'dumplings', size: 106 } as const;

/**
 * Six plates and then five make eleven, one for each of spots 1 to 11; the bin, spot 12, loses, so
 * it has errorTips in place of tips. The second batch goes by more1 to more5, and the level class
 * lists those names, so a new count here needs a change there. Spots 1 to 4 and 11 can be refused,
 * hence their not_ lines. A speaker such as grandma is listed under two names, pa_11 and her,
 * because the spot's picture is replaced when she sits down.
 */
export default renovationScene({
  id: 25401,
  name: '剩菜清零行动',
  title: '把年夜饭剩的饺子吃光',
  TimerNum: 180,
  levelType: '暖心',
  view: { at: [0, -130], width: 750 },
  bubbles: {
    talk1: { at: [-90, -70], who: ['her', 'pa_11'] },
    talk2: { at: [80, -60], who: ['pa_1', 'new_1'], tail: 'right' },
    talk3: { at: [220, -160], who: ['new_2', 'pa_2'], tail: 'right' },
    talk4: { at: [-270, 70], who: 'new_7' },
    talk5: { at: [150, -50], tail: 'right', voice: 'woman', who: 'new_10' },
  },
  lines: {
    start: ['talk2', '饺子剩了六盘，今晚谁也别想跑'],
    start2: ['talk1', '咸不咸呀？我一口还没尝'],
    more: ['talk1', '锅里还有五盘，没到的也有份'],
    not_1: ['talk2', '水煮的吃腻了，有没有脆的'],
    not_2: ['talk3', '小狗都不动嘴，我可不敢尝'],
    not_3: ['talk3', '没人跟它抢，它吃着不香'],
    not_4: ['talk3', '它看电视才吃饭，还没开演呢'],
    not_11: ['talk1', '有人还没吃上，我再站会儿'],
    win: ['talk1', '咦，我放的是糖呀'],
    win2: ['talk2', '妈，您都放三十年了'],
    win3: ['talk1', '爱吃甜的早说呀，再包六盘'],
  },
  vain: {
    grandmaSk: ['talk1', '我不饿，光闻就闻饱了'],
    jars: ['talk3', '糖罐又空了，真不是我吃的'],
    new_1: ['talk2', '皮带松到最后一个眼了'],
    new_2: ['talk3', '再吃，我就圆成饺子了'],
    new_3: ['talk3', '它打嗝都是韭菜味'],
    new_7: ['talk4', '嘴里还有俩，等我咽下去'],
    new_9: ['talk1', '锅里的还烫，先端桌上的'],
  },
  tray: { ...full, count: 6 },
  onShelf: { potful: { ...row({ ...full, count: 5 }, 'more'), place: { hidden } } },
  behind: {
    room: picture(backdrop('room', 'festive')),
    spices: picture('wallShelf', { at: [-70, 190], size: 200 }),
    jars: group(
      {
        salt: picture(jar('盐', 74, lid + cobweb), { stands: [-42, 0] }),
        sugar: picture(jar('糖', 5, oval(0, -84, 34, 6, '#a9cfe0')), { stands: [42, 0] }),
      },
      { at: [-70, 198], size: [170, 110] },
    ),
  },
  spots: [
    {
      id: 7,
      tips: '拖动饺子给门口的鼻子',
      at: [-285, -100],
      reach: [130, 270],
      under: { door: picture(drawProp('door', { open: 1 }), { stands: [-285, BACK], size: 165 }) },
      was: group({
        nose: picture('icon:nose', { at: [-236, -72], size: 52 }),
        empty: picture('bowl', { at: [-238, -150], size: 74 }),
      }),
      becomes: figure(neighbour, { at: [-265, BACK], scale: 0.4 }),
      says: ['talk4', '我闻着味来的，碗都带了'],
    },
    {
      id: 6,
      tips: '拖动饺子到冰箱',
      at: [-130, -85],
      reach: [120, 110],
      was: group({
        fridge: picture(drawProp('fridge', { plain: true }), { stands: [-130, BACK], size: 115 }),
        note: picture(note, { at: [-130, -62], size: 74, angle: -6 }),
      }),
      becomes: picture(drawProp('fridge', { open: 1, inside: ['dumplings'] }), { stands: [-130, BACK], size: 115 }),
      says: ['talk2', '冻上一盘，等她下夜班吃'],
    },
    {
      id: 9,
      tips: '拖动饺子到平底锅',
      at: [-20, -100],
      reach: [90, 90],
      under: { stove: picture('table', { stands: [40, BACK], size: 200 }) },
      was: picture('pan', { at: [-5, -120], size: 120 }),
      becomes: group({
        pan: picture('pan', { at: [-5, -120], size: 120 }),
        one: picture(fried, { at: [-20, -104], size: 75 }),
        steam: picture('steam', { at: [-15, -40], size: 70 }),
      }),
      says: ['talk1', '煎一煎，咋一下就焦黄了'],
    },
    {
      id: 5,
      tips: '拖动饺子到鱼缸',
      stands: [205, 95],
      reach: [110, 120],
      under: { ledge: picture('wallShelf', { at: [255, 85], size: 210 }) },
      was: ['fishTank', 112],
      becomes: group({
        tank: picture('fishTank', { stands: [205, 95], size: 112 }),
        heart: picture('notes', { at: [205, 200], size: 60 }),
      }),
      says: ['talk2', '鱼年年有余，也不差这一口'],
    },
    {
      id: 10,
      tips: '拖动饺子到手机',
      at: [270, -95],
      reach: [110, 120],
      under: { chest: picture('drawers', { stands: [270, BACK], size: 140 }) },
      was: group({ ringing: picture('icon:mobile-phone', { at: [270, -102], size: 74, has: [rings] }) }),
      becomes: group({
        phone: picture('icon:mobile-phone', { at: [270, -78], size: 130 }),
        mum: picture(portrait(person('nurse', { mood: 'love' })), { at: [270, -72], size: 74 }),
      }),
      says: ['talk5', '妈值着班呢，端近点，我闻闻'],
    },
    {
      id: 4,
      tips: '拖动饺子给架子上的小猫',
      stands: [310, 95],
      reach: [100, 120],
      was: ['icon:black-cat', 88],
      becomes: group({
        cat: picture('icon:black-cat', { stands: [310, 95], size: 88 }),
        stars: picture('hearts', { at: [325, 195], size: 50 }),
      }),
      says: ['talk3', '鱼演吃播，它跟着吃了一盘'],
    },
    {
      id: 11,
      tips: '大家都吃完了，|拖动饺子给奶奶',
      at: [-110, -270],
      reach: [140, 300],
      was: figure(grandma(false), { at: [-110, FRONT], scale: 0.62 }),
      becomes: group({
        chair: picture('armchair', { stands: [-110, FRONT], size: 210 }),
        her: figure(grandma(true), { at: [-110, FRONT + 10], scale: 0.62 }),
      }),
      says: ['talk1', '我也坐？一晚上了，腿是有点酸'],
    },
    {
      id: 1,
      tips: '拖动饺子给爸爸',
      at: [92, -270],
      reach: [130, 300],
      was: figure(dad, { at: [92, FRONT], scale: 0.62 }),
      becomes: figure(dad, { at: [92, FRONT], scale: 0.62 }),
      says: ['talk2', '最后一盘了吧？我松松皮带'],
    },
    {
      id: 2,
      tips: '拖动饺子给小男孩',
      at: [205, -330],
      reach: [110, 210],
      was: figure(child, { at: [205, FRONT], scale: 0.52 }),
      becomes: figure(child, { at: [205, FRONT], scale: 0.52 }),
      says: ['talk3', '我吃到硬币了，再来一盘'],
    },
    {
      id: 3,
      tips: '拖动饺子给小狗',
      at: [315, -390],
      reach: [100, 130],
      was: figure(dog, { at: [315, FRONT], scale: 0.4 }),
      becomes: figure(dog, { at: [315, FRONT], scale: 0.4 }),
      says: ['talk3', '它尝都没尝，直接咽了'],
    },
    {
      id: 8,
      tips: '拖动饺子到保温桶',
      stands: [-215, FRONT],
      reach: [80, 120],
      was: ['thermos', 55],
      becomes: group({
        can: picture('thermos', { stands: [-215, FRONT], size: 55 }),
        heart: picture('hearts', { at: [-215, -300], size: 60 }),
      }),
      says: ['talk1', '这桶送门卫，他躲我三天了'],
    },
    {
      id: 12,
      errorTips: '您已游戏失败，不能把饺子倒进垃圾桶',
      stands: [-310, FRONT],
      reach: [100, 140],
      was: ['bin', 95],
      becomes: group({
        one: picture('icon:dumpling', { at: [-328, FRONT + 116], size: 46, angle: 20 }),
        other: picture('icon:dumpling', { at: [-294, FRONT + 112], size: 46, angle: -25 }),
        bin: picture('bin', { stands: [-310, FRONT], size: 95 }),
      }),
      says: ['talk1', '倒了？那我明年不包了'],
    },
  ],
  body: {
    funds: words('当前资金 0元，全是饺子', { letters: 30, color: '#ffffff', rim: '#4a3558' }, { at: [-50, 405] }),
    grandmaSk: area([140, 300], { at: [-110, -270] }),
  },
});
