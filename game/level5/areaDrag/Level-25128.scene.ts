// Grandpa wears what he found this morning, a fish for a shoe and a pudding for a hat, and she knows every piece: her door
// was gone already, and he stands on it. But who says that it's hers? The one thing that does is for sale as well.
// Only teapot and abacus are his own. What she gives him buys her the last thing that he has, her own bag. That isn't his
// to sell, though: a squirrel lives in it.

import { line, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, collage, figure, group, picture, touched } from '../../../workshop/kit/index.ts';
import { renovationScene } from './renovation.scene.ts';

const hidden = true;
/**
 * Ground line of the woman and the bin. Grandpa's feet are at -405, 40 higher, because he stands
 * on the board at -418.
 */
const FRONT = -445;

/**
 * Her home, cut open: a box of 330 by 560 drawn from its top left corner, with the floor as the
 * lowest 130. Placed at [-215, 20], that floor runs from about -130 down to -260, so fridge and
 * table at -240 stand on it. The yellow plates on the right edge are where the door hung. The
 * join('') is needed, as an array added to a string would bring commas with it.
 */
const wall = drawing(
  () =>
    rect(0, 0, 330, 560, '#c9b3a4', 8) +
    rect(14, 14, 302, 546, '#fff3dc') +
    rect(14, 430, 302, 130, '#e6c49a') +
    [250, 400].map(y => rect(312, y, 18, 34, '#ffcf4a', 4)).join(''),
  () => ({ x: 0, y: 0, width: 330, height: 560 }),
);
/** He has found a fine board for his stall, with a handle. */
const frontDoor = drawing(
  () =>
    shape('-180,-50,0 184,-50,0 205,40,0 -205,40,0', '#d08a48') +
    shape('-205,40,0 205,40,0 205,50,0 -205,50,0', '#9c5f2c') +
    shape('-138,-38,0 4,-38,0 4,28,0 -152,28,0', '#b8733a') +
    shape('24,-38,0 168,-38,0 182,28,0 24,28,0', '#b8733a') +
    oval(-172, -6, 10, 8, '#ffcf4a') +
    oval(-176, 14, 4, 5, '#4a3040'),
  () => ({ x: -205, y: -50, width: 410, height: 100 }),
);
/**
 * The wood comes first and the six ovals of leaves over it. The pairs are typed as plain number
 * arrays, whose items can count as undefined, hence the exclamation marks; they hold as long as
 * each pair has both its numbers. As branch it hangs over the squirrel and the bag until it's
 * swiped aside.
 */
const bough = drawing(
  () =>
    line('-90,40 0,6 90,-10', '#7a4a38', 12) +
    [
      [-60, 14],
      [-20, -22],
      [30, -30],
      [70, -20],
      [10, 16],
      [50, 18],
    ]
      .map(([x, y]) => oval(x!, y!, 36, 27, '#3f9150'))
      .join(''),
);
/**
 * Tapers from 60 at the foot to 48 at the top. Crown, branch, squirrel and bag sit around the same
 * x of 310, so they have to move together.
 */
const trunk = drawing(() => shape('-24,-150,0 24,-150,0 30,0,0 -30,0,0', '#9b6241'));
const silk = drawProp('silkStockings', { color: '#e58aa8' });
/** Two pairs, or they would be as green as his coat. */
const stockings = collage([silk, 0, 0, 100], [silk, 0, 0, 100]);
/**
 * Card, durian and pudding are slots on him, which is why spots 2, 6 and 5 have no was. Stockings,
 * screw and fish belong to their spots and are laid over him at fixed points, so moving or scaling
 * him means moving those too, and the reach of all six. The bag of after_win goes into the hand
 * that held the durian, and the act at_win shows it.
 */
const grandpa = person('oldMan', {
  mood: 'smug',
  slots: {
    before_2: { icon: 'identification-card', at: 'handLeft', size: 90 },
    before_6: { icon: 'draw:durian', at: 'handRight', size: 130 },
    before_5: { icon: 'custard', at: 'head', size: 130, dy: 20 },
    after_win: { icon: 'draw:handbag', at: 'handRight', size: 110, hidden },
  },
  acts: { at_9: { motion: 'happy', mood: 'joy' }, at_win: { motion: 'give', mood: 'happy', shows: ['after_win'] } },
});
/**
 * Her acts follow the names of lines as well as of spots: she points while start2 is spoken and
 * stands frozen for win2 and win3, her own two lines after his win. A line and its act have to be
 * renamed together.
 */
const woman = person('woman', {
  hair: 'bob',
  wears: 'casual',
  color: 'teal',
  mood: 'shocked',
  acts: {
    while_start2: 'point',
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win3: { motion: 'still', mood: 'shocked' },
    at_9: 'scared',
  },
});

/** Whatever she wants before she has her card. */
const UNPROVEN = ['talk1', '你说是你的，我还说是我的呢'] as const;
/** These are really his. */
const POT = ['talk1', '这壶是我自己的，不卖'] as const;
/**
 * Serves both gold and else, like POT, so a banknote gets the same answer as anything else.
 * Neither thing has a spot, so neither can be bought.
 */
const ABACUS = ['talk1', '我的算盘，还得用它算你的钱'] as const;

/**
 * The card, 2, comes first: 1, 3, 4, 5, 6 and 8 have UNPROVEN as their refusal, which the winning
 * play meets by offering gold1 for the fish. Bought things turn up in the home on the left, the
 * fish going from x 166 to the fridge at -305. Spot 3 holds the crooked picture along with the
 * screw, so one note hangs it straight. After 7, the empty area vacant still answers for the bag.
 * The dust lies over the piggy bank of spot 8 until it's tapped, and the bin, 9, loses.
 */
export default renovationScene({
  id: 25128,
  name: '爷爷捡到宝了',
  title: '把自家东西买回来',
  TimerNum: 180,
  levelType: '搞笑',
  view: { at: [0, -130], width: 750 },
  bubbles: {
    talk1: { at: [120, 60], who: 'grandpaSk', tail: 'right' },
    talk2: { at: [-20, -90], who: 'mainSk' },
  },
  lines: {
    start: ['talk1', '随便挑，捡来的我都用上了'],
    start2: ['talk2', '我就倒了个垃圾，连包都没了'],
    not_1: UNPROVEN,
    not_3: UNPROVEN,
    not_4: UNPROVEN,
    not_5: UNPROVEN,
    not_6: UNPROVEN,
    not_8: UNPROVEN,
    win: ['talk1', '今天赚的，给你买个新包'],
    win2: ['talk2', '爷爷，这也是我的'],
    win3: ['talk2', '等等，您站的是我家大门'],
  },
  vain: {
    teapot: { gold: POT, else: POT },
    abacus: { gold: ABACUS, else: ABACUS },
    dust: { gold: ['talk1', '这堆灰一碰就叮当响，古董'] },
    bench: { gold: ['talk1', '摊板不卖，卖了我站哪'] },
    before_2: { grandpaSk: ['talk1', '我又不认得你，不敢乱卖'] },
    after_2: { grandpaSk: ['talk1', '先看货，给钱就拿走'] },
    mainSk: ['talk2', '花自己的钱，买自己的东西'],
    branch: { gold: ['talk1', '树枝不卖，后面那位也不肯走'] },
    home: { gold: ['talk1', '这包有人住，我可做不了主'] },
    vacant: { gold: ['talk1', '刚空出来，这包我要送人的'] },
    pa_7: { gold: ['talk1', '它伸爪了，叶子太密，够不着'] },
  },
  tray: { what: 'banknotes', count: 8, size: 116 },
  behind: {
    yard: picture(backdrop('village')),
    trunk: picture(trunk, { stands: [310, -250] }),
    tree: picture('tree', { at: [310, 40], size: 230 }),
    flat: picture(wall, { at: [-215, 20] }),
    fridge: picture(drawProp('fridge', { open: 1, inside: [] }), { stands: [-300, -240], size: 150 }),
    ledge: picture('wallShelf', { at: [-150, 60], size: 160 }),
    small: picture('roundTable', { stands: [-150, -240], size: 130 }),
    bench: picture(frontDoor, { at: [168, -418], size: [410, 96] }),
    teapot: picture('icon:teapot', { at: [58, -412], size: 84 }),
    grandpaSk: figure(grandpa, { at: [185, -405], scale: 0.74 }),
    abacus: picture('icon:abacus', { at: [262, -425], size: 70 }),
  },
  spots: [
    {
      id: 2,
      tips: '拖动钱到爷爷手里的身份证',
      at: [118, -265],
      reach: [80, 100],
      becomes: picture('icon:identification-card', { at: [-200, 92], size: 55 }),
      says: ['talk1', '哟，真是你，那都卖给你'],
    },
    {
      id: 1,
      tips: '拖动钱到爷爷脖子上的丝袜',
      at: [185, -200],
      reach: [120, 70],
      was: [stockings, 68],
      becomes: picture(stockings, { at: [-310, 60], size: 70 }),
      says: ['talk1', '这围巾还长脚，暖和'],
    },
    {
      id: 6,
      tips: '拖动钱到爷爷拎着的榴莲',
      at: [255, -270],
      reach: [90, 110],
      becomes: picture('durian', { at: [-150, -136], size: 80 }),
      says: ['talk1', '这刺猬乖，不咬人'],
    },
    {
      id: 3,
      tips: '拖动钱到爷爷胸前的螺丝',
      at: [185, -268],
      reach: [60, 66],
      was: group({
        screw: picture('screw', { at: [185, -272], size: 56 }),
        picture: picture('icon:framed-picture', { at: [-150, 200], size: 110, angle: 35 }),
      }),
      becomes: picture('icon:framed-picture', { at: [-150, 200], size: 110 }),
      says: ['talk1', '墙上长的，别衣服正好'],
    },
    {
      id: 4,
      tips: '拖动钱到爷爷脚上的鱼',
      at: [166, -398],
      reach: [70, 76],
      was: ['icon:fish', 84],
      becomes: picture('icon:fish', { at: [-305, -112], size: 55 }),
      says: ['talk1', '白柜子里捡的，冰冰凉，跟脚'],
    },
    {
      id: 5,
      tips: '拖动钱到爷爷头上的布丁',
      at: [185, -58],
      reach: [120, 90],
      becomes: picture('icon:custard', { at: [-305, -165], size: 42 }),
      says: ['talk1', '这帽子软和，苍蝇都喜欢'],
    },
    {
      id: 8,
      tips: '点击灰尘，|拖动钱到存钱罐',
      at: [350, -392],
      reach: [50, 110],
      hidden: true,
      was: picture('piggyBank', { at: [325, -392], size: 70 }),
      becomes: picture('piggyBank', { at: [-110, 115], size: 80 }),
      says: ['talk1', '擦亮了？那得加五块'],
    },
    {
      id: 7,
      tips: '右滑树枝，|拖动钱给松鼠',
      at: [310, 82],
      reach: [120, 100],
      hidden: true,
      was: group({
        squirrel: picture('icon:chipmunk', { at: [312, 66], size: 96 }),
        home: picture('handbag', { at: [310, -16], size: 100 }),
      }),
      becomes: group({
        vacant: area([110, 110], { at: [310, -10] }),
        before_win: picture('handbag', { at: [310, 10], size: 90 }),
        squirrel: picture('icon:chipmunk', { at: [310, 150], size: 100 }),
        note: picture('banknotes', { at: [270, 130], size: 60 }),
      }),
      says: ['talk1', '搬家费一到，它就搬楼上了'],
    },
    {
      id: 9,
      errorTips: '您已游戏失败，不能把钱扔进垃圾桶',
      stands: [-290, FRONT],
      reach: [120, 160],
      was: ['bin', 105],
      becomes: group({
        bin: picture('bin', { stands: [-290, FRONT], size: 105 }),
        one: picture('icon:ant', { at: [-210, -430], size: 50 }),
        two: picture('icon:ant', { at: [-150, -440], size: 50 }),
        three: picture('icon:ant', { at: [-90, -430], size: 50 }),
      }),
      says: ['talk1', '垃圾桶也值钱，那我全捡回来'],
    },
  ],
  body: {
    mainSk: figure(woman, { at: [-50, FRONT], scale: 0.58 }),
    branch: touched(bough, { at: [310, 10], size: 170 }),
    dust: touched('dust', { at: [322, -396], size: [104, 78] }),
  },
});
