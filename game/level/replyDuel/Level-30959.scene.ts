// A boy eats the apples behind a statue, and answers whoever comes to pray. A god sees everything: what they say and what they
// hold doesn't go together. The statue listens, and likes it. It has a core in its own beard.

import { dot, line, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, picture, touched } from '../../../workshop/kit/index.ts';

/**
 * Used twice: in front of the altar's table and, turned by 35 at size 42, in the beard of the god,
 * which gives away who ate the fourth apple. The flesh is 36 wide at the ends and 14 in the
 * middle, so it looks gnawed down. The bounds run from -52 to 38 in height, to hold the stem's tip
 * at -50 and the lower oval, which ends at 28 + 8 = 36.
 */
const core = drawing(
  () =>
    line('0,-30 8,-50', '#7a4630', 5) +
    shape('-18,-28 18,-28 7,0 18,28 -18,28 -7,0', '#fff0cf') +
    oval(0, -28, 22, 9, '#e0303f') +
    oval(0, 28, 19, 8, '#e0303f') +
    dot(0, 2, 4, '#7a4630'),
  () => ({ x: -22, y: -52, width: 44, height: 90 }),
);

/** Eight points. */
const paper = drawing(
  () =>
    rect(-40, -52, 80, 104, '#fffdf6', 6) +
    oval(0, -18, 15, 15, 'none', 'stroke="#e0303f" stroke-width="8"') +
    oval(0, 16, 19, 18, 'none', 'stroke="#e0303f" stroke-width="8"') +
    line('-26,43 26,43', '#e0303f', 4),
  () => ({ x: -40, y: -52, width: 80, height: 104 }),
);

/**
 * Shared by the four visitors. The level plays these by name: `kaixin` from `chooseRight`, `da`
 * from `loseAnim` and `shengqi` from `winAnim`, so a key has to be renamed on both sides together.
 * `kaixin` runs once for 1.2 seconds, as long as the god's `touxiao`, because `chooseRight` waits
 * for the two of them at once.
 */
const ACTS = {
  shuohua: 'talk',
  kaixin: { motion: 'bow', mood: 'happy', seconds: 1.2, loop: false },
  beida: { motion: 'scared', mood: 'shocked' },
  shengqi: { motion: 'scared', mood: 'shocked' },
  da: { motion: 'attack', mood: 'angry' },
} as const;
/**
 * All four visitors start hidden, and the negative x scale mirrors them. Where one differs the
 * spread has to come first, since later keys win: the schoolgirl is set to 1.42 and the old man to
 * x 200. `visitorFor` picks them by their place in the group through `TURNS`: steps 1 and 2 get
 * `v1`, 3 and 4 `v2`, 5 `v3`, 6 and 7 `v4`, so their order in `visitors` matters.
 */
const COMES = { at: [225, -465], scale: [-1.08, 1.08], hidden: true } as const;
/**
 * `daiji` is also the idle name in the level's `acts`, and the two have to agree.
 */
const idle = { idle: 'daiji', acts: ACTS } as const;

/**
 * Things move with the talk. In step 5 `before_5` takes the incense off the altar while the thief
 * holds it, and his answer to the first reply, `501_1`, takes it from his hand and puts it back.
 * The mahjong tile leaves the first visitor's hand in the same way at `101_1`. Step 7 is a trap
 * where talking loses: it takes a double tap on `box7`, which lies over the god at x -60 and is
 * open in the last step only. Its `id` 7 in the level has to match that step's number.
 */
export default conversation({
  id: 30959,
  name: '轮到谁说话了',
  title: '躲好了，替神仙答话',
  set: { doubleTapSeconds: 0.8 },
  sounds: { once_lost: { sound: 'thunder' } },
  loses: { strictly: { at: 1, back: 'step', offer: '复活到错误的问题' } },
  levelType: '搞笑',
  view: { at: [0, -105], width: 750 },
  bubbles: {
    long5_talk: { at: [-205, -30], who: 'long5' },
    ta_talk: { at: [195, 165], tail: 'right', who: 'anybody' },
    god_talk: { at: [-60, 175], mood: 'happy', who: 'god' },
  },
  asks: 'ta_talk',
  replies: 'long5_talk',
  faces: { '301_1': 'worried' },
  lines: {
    start: ['long5_talk', '神仙啥都看得见，我得看仔细点'],
    lose: ['long5_talk', '别打别打，我就吃了三个'],
    win: ['long5_talk', '妈耶，他真会说话呀'],
    win2: ['god_talk', '嘘，第四个真是我吃的'],
  },
  steps: [
    {
      asks: '神仙，保佑我老公戒了麻将',
      replies: [
        ['你先放下', '你先把手里那张放下', '哎呀，这都让您看见了'],
        ['心诚则灵', '心诚则灵', '我心诚，他手不诚呀'],
        ['我妈也打', '我妈也打，管不住', '神仙还有妈呀'],
      ],
    },
    {
      asks: '我给您供了十个大苹果',
      replies: [
        ['才一个', '我怎么只看见一个', '那九个，路上吃了'],
        ['真大方', '真大方，放下吧', '您也不数数，是真神仙吗'],
        ['洗过没有', '苹果洗过没有呀', '神仙还怕拉肚子'],
      ],
    },
    {
      asks: '神仙，上回我考了八十分',
      replies: [
        ['零在哪呢', '八后面那个零，在哪呢', '零让风吹走了'],
        ['真棒', '真棒，接着努力', '嘿嘿，您也看不见呀'],
        ['我才六分', '八十分？我才考六分', '神仙也要考试呀'],
      ],
    },
    {
      asks: '那您说，七乘八多少，别糊弄我',
      replies: [
        ['五十六', '五十六', '对了，您比我同桌厉害'],
        ['天机', '天机不可泄露', '我不会的时候，也这么说'],
        ['五十四', '五十四', '神仙，您是几年级的'],
      ],
    },
    {
      asks: '神仙，我就是路过，啥也没拿',
      replies: [
        ['香炉放下', '香炉放下，还烫着呢', '坏了，神仙真在家'],
        ['慢走', '慢走，不送', '这神仙好骗，明天还来'],
        ['我也路过', '我也是路过的', '听声音，还没我腰高'],
      ],
    },
    {
      asks: '怪了，供的苹果怎么少了五个',
      replies: [
        ['你吃了一个', '你手里不就有一个', '咳，我就尝了一个，还有四个呢'],
        ['贼偷的', '让刚才那个贼偷了', '我搜过他，兜里就一把瓜子'],
        ['化作清风', '都化作清风了', '清风可不打饱嗝'],
      ],
    },
    {
      asks: '那您说说，那四个是谁吃的',
      replies: [
        ['是风吃的', '也是清风吃的', '行，我来看看风躲在哪'],
        ['不是我', '反正不是我', '那你是谁，出来'],
        ['是你孙子', '是你孙子吃的', '我孙子在家写作业呢'],
      ],
      deed: ['god_talk', '是我吃的，轮到我说话了吧'],
      tips: '双击偷笑的神像',
      trap: true,
    },
  ],
  game: {
    temple: picture(backdrop('palace')),
    long5: figure(
      person('boy', {
        idle: 'daiji',
        build: 'fat',
        pose: 'crouch',
        slots: { apple: { icon: 'red-apple', at: 'handLeft', size: 80 } },
        acts: {
          shuohua: 'talk',
          beida: { motion: 'scared', mood: 'scared', seconds: 1, loop: false },
          wen: { motion: 'scared', mood: 'shocked' },
        },
      }),
      { at: [-155, -405], scale: 1.1 },
    ),
    god: figure(
      person('oldMan', {
        idle: 'daiji',
        wears: 'emperor',
        color: 'gold',
        skin: 'pale',
        slots: {
          hat: { look: 'officialHat' },
          beard: { look: 'longBeard' },
          hu: { icon: core, at: 'face', size: 42, dx: 20, dy: 66, turn: 35, z: 99 },
        },
        acts: {
          shuohua: { motion: 'talk', mood: 'joy' },
          touxiao: { motion: 'still', mood: 'wink', seconds: 1.2, loop: false },
          xiao: { motion: 'laugh', mood: 'wink' },
        },
      }),
      { at: [-60, -375], scale: 0.86 },
    ),
    altar: group({
      table: picture(drawProp('table', { cloth: '#c81e3c' }), { stands: [-60, -490], size: 340 }),
      before_5: picture('incense', { stands: [-60, -340], size: 90 }),
      after_501_1: picture('incense', { stands: [-60, -340], size: 90, hidden: true }),
      apple1: picture('icon:red-apple', { stands: [30, -340], size: 70 }),
      apple2: picture('icon:red-apple', { stands: [85, -340], size: 70 }),
      he: picture(core, { stands: [75, -515], size: 66 }),
    }),
    visitors: group({
      v1: figure(
        person('mother', {
          ...idle,
          color: 'pink',
          hair: 'curly',
          slots: {
            before_101_1: { icon: 'mahjong-red-dragon', at: 'handLeft', size: 84 },
            guo: { icon: 'red-apple', at: 'handRight', size: 76 },
          },
        }),
        COMES,
      ),
      v2: figure(person('schoolgirl', { ...idle, slots: { juan: { icon: paper, at: 'handLeft', size: 84 } } }), {
        ...COMES,
        scale: [-1.42, 1.42],
      }),
      v3: figure(
        person('thief', { ...idle, slots: { before_501_1: { icon: 'draw:incense', at: 'handRight', size: 96 } } }),
        COMES,
      ),
      v4: figure(
        person('oldMan', {
          ...idle,
          slots: {
            broom: { icon: 'broom', at: 'handRight', size: 140 },
            guo: { icon: 'red-apple', at: 'handLeft', size: 76 },
          },
        }),
        {
          ...COMES,
          at: [200, -465],
        },
      ),
    }),
    imgNode: group({ box7: touched([200, 410], { at: [-60, -100] }) }),
  },
});
