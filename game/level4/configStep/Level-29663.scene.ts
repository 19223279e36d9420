// A cleaner's parents come to see the office that he has told them of, and his rag makes it one.
// The real manager sleeps in a carton; once dressed and combed, in this order, he brings the tea.

import { dot, group, line, oval, rect } from '../../../art/draw.ts';
import { drawIcon, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture, group as together, words } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * For what the rag, the suit or an ending has yet to bring out.
 */
const hidden = true;
/**
 * A blank board with a border of 6 on each side: 150 - 12 = 138 and 60 - 12 = 48. The lettering is
 * kept apart as old_1 and new_1, so step 1 can change the words and leave the board hanging.
 */
const plate = drawing(
  () => rect(0, 0, 150, 60, '#8a5a38', 8) + rect(6, 6, 138, 48, '#ffe9c0', 6),
  () => ({ x: 0, y: 0, width: 150, height: 60 }),
);
/**
 * Drawn once here and placed inside the green, so the broom of step 7 is still there as the golf
 * club. It is the tallest part: the rest of the green begins near y 6, and the box starts at -26
 * to make room for the broom.
 */
const broom = drawIcon('broom', { high: 96 });
/** A putting green of the size that offices have, and what one plays with there. */
const green = drawing(
  () =>
    oval(80, 66, 78, 20, '#5fc06c') +
    oval(112, 64, 14, 5, '#2c5a34') +
    line('112,62 112,6', '#f3f0ea', 5) +
    rect(112, 6, 40, 24, '#e0344a') +
    dot(66, 64, 9, '#ffffff') +
    group('translate(30 72)', broom.svg()),
  () => ({ x: -8, y: -26, width: 168, height: 114 }),
);

/**
 * Heights are chosen for each other: the bottle is 100 and the bucket 80, so the neck still stands
 * out once the bottle is set in.
 */
const [bottle, bucket] = [drawIcon('bottle-with-popping-cork', { high: 100 }), drawIcon('bucket', { high: 80 })];
/**
 * The bucket is drawn last and hides the foot of the bottle, which is raised by 48. In the other
 * order the bottle would stand in front of the bucket. Step 4 shows this at 120 where the plain
 * bucket had 82, as the bottle adds to the height.
 */
const iced = drawing(() => group('translate(0 -48)', bottle.svg()) + bucket.svg());

/**
 * Step 6 changes three slots together: the overalls go, the grey suit comes and the rag turns up
 * at the chest as a pocket square. The base wears nothing, so there must be one outfit before and
 * one after the step. His win acts follow the talk: proud at first, shocked when the real manager
 * serves tea, in tears at the last line.
 */
const cleaner = person('man', {
  wears: 'nothing',
  shoes: 'sneakers',
  mood: 'worried',
  slots: {
    before_6: { wear: 'overalls', color: 'teal' },
    after_6: { wear: 'suit', color: 'grey', hidden },
    new_6: { icon: 'draw:rag', at: 'chest', size: 44, dx: 32, dy: -12, hidden },
  },
  acts: {
    at_6: { motion: 'handsOnHips', mood: 'smug' },
    at_win: { motion: 'hugSelf', mood: 'happy' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win4: { motion: 'bow', mood: 'cry' },
    at_lose: { motion: 'still', mood: 'shy' },
  },
});
/**
 * Hair, shoes and clothes are left out of the base because steps change them. Step 12 brings suit
 * and shoes, step 13 the combed hair. In the trap, step 15, the level class plays cue 13 first and
 * then 15, so the hair is combed while rags and bare feet remain, and at_15 has the last word on
 * his pose. The tea is named in both win2 and win4, since an act lists what it shows. The basket
 * on his head is for lose2 alone.
 */
const manager = person('boss', {
  wears: 'nothing',
  shoes: 'none',
  hair: 'none',
  mood: 'sleepy',
  slots: {
    before_12: { wear: 'rags' },
    after_12: { wear: 'suit', color: 'navy', hidden },
    before_13: { hair: 'tangled', color: 'black' },
    after_13: { hair: 'slick', color: 'black', hidden },
    new_12: { shoes: 'loafers', hidden },
    cha: { icon: 'teacup-without-handle', at: 'handRight', size: 90, dx: -30, hidden },
    after_lose2: { icon: 'basket', at: 'head', size: 120, hidden },
  },
  acts: {
    at_11: { motion: 'lookAround', mood: 'sleepy' },
    at_12: { motion: 'still', mood: 'dizzy' },
    at_13: { motion: 'handsOnHips', mood: 'smug' },
    at_15: { motion: 'still', mood: 'smug' },
    at_win: { motion: 'still', mood: 'happy' },
    at_win2: { motion: 'bow', mood: 'happy', shows: ['cha'] },
    at_win4: { motion: 'talk', mood: 'wink', shows: ['cha'] },
    at_lose: { motion: 'angry', mood: 'angry' },
    at_lose2: { motion: 'faint', mood: 'dizzy' },
  },
});
/**
 * Her basket is in her hand from the start and leaves it at lose2, the same cue that puts a basket
 * on the manager's head. The two slots make one throw, so they have to keep the same cue.
 */
const mother = person('oldWoman', {
  color: 'red',
  slots: { lan: { icon: 'basket', at: 'handRight', size: 90 } },
  acts: {
    at_come: 'walk',
    at_win: { motion: 'clap', mood: 'joy' },
    at_lose: { motion: 'still', mood: 'sad' },
    once_lose2: { motion: 'throw', mood: 'angry', hides: ['lan'] },
  },
});
/**
 * He has no act for the first win line, where his wife does the talking, and gives his thumbs up
 * at win3, which is his own line.
 */
const father = person('oldMan', {
  color: 'brown',
  slots: { hat: { look: 'strawHat' } },
  acts: { at_come: 'walk', at_win3: { motion: 'thumbsUp', mood: 'joy' }, at_lose: { motion: 'still', mood: 'sad' } },
});

/**
 * After the carton, 11, there are two ways on: 12 dresses the manager and 15 combs him first,
 * which is the trap. Each ends the other, so once he is dressed the rag on the same area counts as
 * 13. That is why 13 rags are enough: 1 to 11, 13 and 14, with the suit for 12. The door is 14,
 * not the last id, hence letsIn. Bubble talk3 names both manager and carton because he speaks from
 * inside it at the start. A loss moves him to -75, as he is seen then even if the carton was left
 * shut.
 */
export default doorScene({
  id: 29663,
  name: '打工人的体面',
  title: '把办公室擦体面再开门',
  levelType: '动脑',
  view: { at: [-20, -130], width: 750 },
  bubbles: {
    talk1: { at: [35, 30], who: 'mainSk' },
    talk2: { at: [180, 10], who: 'ma', tail: 'right' },
    talk3: { at: [-160, 0], mood: 'sleepy', who: ['after_11', 'old_11'] },
    talk4: { at: [295, 25], who: 'ba', tail: 'right' },
  },
  lines: {
    start: ['talk1', '爸妈来看我，我说我是经理'],
    start2: ['talk3', '小点声，真经理在纸箱里补觉'],
    no_11: ['talk1', '先把纸箱擦开，人还在里头'],
    not_14: ['talk1', '等等，这样一看就露馅'],
    win: ['talk2', '儿啊，这么大屋子都归你管'],
    win2: ['talk3', '经理，您的茶'],
    win3: ['talk4', '这小伙子不错，给他涨工资'],
    win4: ['', '谢谢叔，经理要先给自己涨'],
    nearly: ['talk2', '公司挺体面，就差那么一点'],
    lose: ['talk2', '儿啊，当经理比种地还苦呀'],
    lose_15: ['talk2', '儿啊，你们公司怎么不发鞋'],
    lose2: ['', '走，都跟我回家种地'],
  },
  vain: {
    mainSk: { yi: ['talk1', '这件是真经理的，我穿像偷的'] },
    yi: { gold: ['talk1', '这件不用擦，真经理等着穿'] },
    old_11: { yi: 'no_11' },
  },
  goes: { lose: { after_11: [-75, -420] } },
  tray: { what: 'rag', count: 13, size: 88 },
  letsIn: 14,
  room: {
    office: picture(backdrop('room'), { tint: '#dbe6f2' }),
    men: door(),
    gou: picture('nail', { at: [-285, 196], size: 36 }),
    paizi: picture(plate, { at: [150, 252], size: 130 }),
    old_1: words('保洁间', { letters: 28 }, { at: [150, 252] }),
    new_1: words('经理室', { letters: 28, color: '#c0392b' }, { at: [150, 252], hidden }),
  },
  things: { yi: { what: 'suit', at: [-285, 110], size: 150 } },
  scene: {
    after_11: figure(manager, { at: [-165, -420], scale: 0.84, hidden }),
    mainSk: figure(cleaner, { at: [35, -420], scale: 0.86 }),
    guest: together(
      {
        ma: figure(mother, { at: [-65, -240], scale: [-0.8, 0.8] }),
        ba: figure(father, { at: [42, -250], scale: 0.82 }),
      },
      { at: [240, -180], size: [280, 480], hidden },
    ),
  },
  steps: [
    {
      id: 1,
      tips: '拖动抹布到保洁间的牌子',
      says: '擦一擦牌子，升职真快',
      area: [140, 90, { at: [150, 252] }],
    },
    {
      id: 2,
      tips: '拖动抹布到蜘蛛网',
      says: '擦掉灰，底下是幅名画',
      at: [-50, 280],
      size: 130,
      was: 'icon:spider-web',
      now: 'icon:framed-picture',
    },
    {
      id: 3,
      tips: '拖动抹布到枯花',
      says: '叶子一擦，它以为下雨了',
      on: [300, -455],
      size: 110,
      was: 'icon:wilted-flower',
      now: 'icon:potted-plant',
    },
    {
      id: 4,
      tips: '拖动抹布到水桶',
      says: '香槟桶，昨天还泡拖把',
      on: [-45, -455],
      size: 82,
      was: 'icon:bucket',
      now: [iced, 120],
    },
    {
      id: 5,
      tips: '拖动抹布到保温杯',
      says: '擦亮了，就是年度奖杯',
      on: [-235, -258],
      size: 80,
      was: 'thermos',
      now: 'icon:trophy',
      front: false,
    },
    {
      id: 6,
      tips: '拖动抹布给穿工装的男人',
      says: '抹布往胸口一塞，就是口袋巾',
      area: [150, 380, { at: [35, -160] }],
    },
    {
      id: 7,
      tips: '拖动抹布到扫把',
      says: '扫把擦亮，就能打高尔夫',
      on: [160, -455],
      size: 110,
      was: 'icon:broom',
      now: green,
    },
    {
      id: 8,
      tips: '拖动抹布到破板凳',
      says: '灰一擦，板凳长出了靠背',
      on: [-65, -250],
      size: 100,
      was: 'stool',
      now: ['officeChair', 170],
      front: false,
    },
    {
      id: 9,
      tips: '拖动抹布到桌子',
      says: '桌子一擦，擦出一排抽屉',
      on: [-270, -345],
      size: 190,
      was: 'table',
      now: 'desk',
      front: false,
    },
    {
      id: 10,
      tips: '拖动抹布到算盘',
      says: '算盘擦着擦着，联网了',
      on: [-320, -258],
      size: 80,
      was: 'icon:abacus',
      now: drawProp('computer', { on: 1 }),
      front: false,
    },
    {
      id: 11,
      tips: '拖动抹布到纸箱',
      says: ['talk3', '西装给我，扣子缝死了，得套头穿'],
      on: [-165, -455],
      size: 150,
      was: 'carton',
      moves: 'beat',
    },
    {
      id: 12,
      tips: '擦开纸箱，|拖动西装给经理',
      says: ['talk3', '一套头，头发全炸了'],
      area: [160, 430, { at: [-165, -180] }],
      takes: 'yi',
      after: 11,
      ends: 15,
    },
    {
      id: 13,
      tips: '穿好西装，|拖动抹布给经理',
      says: ['talk3', '头发擦亮了，苍蝇都劈叉'],
      area: [160, 430, { at: [-165, -180] }],
      after: 12,
    },
    { id: 14, tips: '最后拖动抹布到门', area: DOOR },
    {
      id: 15,
      says: ['talk3', '头发梳好了，那西装还怎么套'],
      area: [160, 430, { at: [-165, -180] }],
      after: 11,
      ends: 12,
      trap: '您已游戏失败，应先拖动西装给经理，再擦头发',
    },
  ],
});
