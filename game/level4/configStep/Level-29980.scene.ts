// A factory pays its wages in plungers, and a family finds a use for each of them. Then the toilet is blocked.

import { dot, line, oval, rect, repeat, group as turned } from '../../../art/draw.ts';
import { animal, drawIcon, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { doorScene } from './doorCheck.scene.ts';

/**
 * Marks what is not to be seen at the start. Most of it is named after_ with the step or opener
 * that brings it on, but the coats old_10 and new_10 and the father's hat carry it too.
 */
const hidden = true;
/**
 * The father's feet. The others stand lower on the screen, grandma at -330 - 30 = -360 and the
 * girl at -330 - 60 = -390, so moving this line moves all three and keeps their distances.
 */
const FLOOR = -330;
/**
 * Shared by two pictures of the bulb, the bright one and, listed after it, the dark one named
 * before_deng. When the lamp is switched on the dark one goes and the bright one is left in
 * exactly the same place. The angle of 180 turns the bulb over, so that it hangs from its cord.
 */
const BULB = { at: [-80, 290], size: 74, angle: 180 } as const;
/**
 * The name as pictures, the tray and the gets of the steps use it. The slots of the people spell
 * it with the prefix draw: and do not follow a change here.
 */
const plunger = 'plunger';
/**
 * A plunger that waits out of sight under the key it is given, for places where a step has no
 * gets: the lampshade after_1 at size 80 and the coat hook after_10 at the default 62.
 */
const put = (at: readonly [number, number], size = 62, angle = 0) => picture(plunger, { at, size, angle, hidden });

/**
 * The cord of the lamp, long enough to leave the room at the top. Centred on y 925, its 1200 units
 * end at 925 - 600 = 325, just inside the bulb, whose upper edge is at 290 + 37 = 327. A change of
 * its length therefore needs a new position as well.
 */
const cord = drawing(
  () => line('3,0 3,1200', '#8a7a70', 5),
  () => ({ x: 0, y: 0, width: 6, height: 1200 }),
);
/**
 * The halo of the lit lamp. It is listed before the bulb, so that the bulb lies on top of it, and
 * comes on as after_deng together with the end of the dark bulb.
 */
const glow = drawing(
  () => oval(60, 60, 60, 60, '#fff0a0', 'opacity="0.7"'),
  () => ({ x: 0, y: 0, width: 120, height: 120 }),
);

/** The wall clock without its hands. */
const dial = drawing(
  () =>
    dot(80, 80, 80, '#f2596f') +
    dot(80, 80, 64, '#ffffff') +
    repeat(12, i => turned(`rotate(${i * 30} 80 80)`, rect(77, 22, 6, i % 3 ? 7 : 13, '#9aa6b8', 3))),
  () => ({ x: 0, y: 0, width: 160, height: 160 }),
);
/**
 * Used upright for the coat on its hook and as the source of the lying one, so both show the same
 * garment.
 */
const coat = drawIcon('coat');
/**
 * The quarter turn sends a point (x, y) to (-y, x), so the top of the coat at (0, -78) lands at
 * (78, 0). The box has to be written for the turned shape: a coat 92 wide and 80 high becomes 80
 * wide and 92 high. With the upright box the drawing would be cut off or misplaced.
 */
const lying = drawing(
  () => turned('rotate(90)', coat.svg()),
  () => ({ x: -2, y: -46, width: 80, height: 92 }),
);

/**
 * The hat slot is there to hide the builder's hat, so that his head is bare until step 2 puts the
 * plunger on it. His shock at win2 goes with his own line, when he sees that no plunger is free.
 */
const father = person('worker', {
  mood: 'sad',
  slots: {
    hat: { look: 'builderHat', hidden },
    after_2: { icon: 'draw:plunger', at: 'head', size: 170, dy: 14, hidden },
  },
  acts: { at_2: { motion: 'handsOnHips', mood: 'smug' }, at_win2: { motion: 'still', mood: 'shocked' } },
});
/**
 * The plunger is turned on its side and pushed 60 away from the middle of the chest, as a cupping
 * glass; the high z keeps it in front of her other parts. At win3 she offers this very one, hence
 * the giving motion.
 */
const grandma = person('oldWoman', {
  mood: 'neutral',
  slots: { after_8: { icon: 'draw:plunger', at: 'chest', size: 130, turn: 90, dx: 60, z: 99, hidden } },
  acts: { at_8: { motion: 'still', mood: 'love' }, at_win3: { motion: 'give', mood: 'wink' } },
});
/**
 * Turned over by 180, the plunger is her microphone. Her step also sets off the cat's story: when
 * 9 is done the cat in before_9 disappears and the carton, which is behind 9, can be opened.
 */
const daughter = person('girl', {
  mood: 'happy',
  slots: { after_9: { icon: 'draw:plunger', at: 'handRight', size: 110, turn: 180, hidden } },
  acts: { at_9: { motion: 'dance', mood: 'joy' }, at_win2: { motion: 'still', mood: 'shocked' } },
});

/**
 * Drawn in two places that are not in view together: beside the girl until step 9, then in the
 * open carton until step 11. After that the other cat takes over, outside the carton.
 */
const cat = animal('cat', { mood: 'bored' });
/** On its plunger. */
const playing = animal('cat', { mood: 'joy', acts: { animation: { motion: 'jump', mood: 'joy' } } });

/**
 * The tray holds sixteen plungers for sixteen steps, none of which takes anything else, so the two
 * numbers must change together. Steps 6 and 7 share the whole window as their area; 7 waits for 6,
 * and their plungers land at x 30 and x 92, one on each side of the blind. Things on the shelf
 * stand 14 above its own y, at 100 + 14 = 114. The lamp's opener has no picture of its own: what
 * changes to the eye are before_deng and after_deng in the room.
 */
export default doorScene({
  id: 29980,
  name: '这堆东西放哪',
  title: '工资发了十六个马桶吸，全用上',
  set: { doubleTapSeconds: 0.25, swipeReach: 30 },
  levelType: '搞笑',
  view: { at: [0, -60], width: 750 },
  bubbles: {
    talk1: { at: [-170, 65], who: 'baba' },
    talk2: { at: [300, 60], who: 'men', tail: 'right', voice: 'woman', mood: 'angry' },
    talk3: { at: [20, 20], who: 'nainai' },
    talk4: { at: [150, -60], who: 'nv' },
  },
  lines: {
    start: ['talk1', '厂里没钱，工资发的马桶吸'],
    start2: ['talk3', '发都发了，总有用处'],
    not_6: ['talk1', '帘子卷在上头，先拉下来'],
    not_7: ['talk1', '帘子卷在上头，先拉下来'],
    win: ['talk2', '马桶堵了，快拿马桶吸'],
    win2: ['talk1', '完了，它们都上岗了'],
    win3: ['talk3', '我身上这个，借你用会'],
  },
  vain: {
    mao: ['talk4', '猫先不急，我要练练嗓子'],
    deng: { brought: ['talk1', '灯还黑着，先点两下点亮它'] },
    san: { brought: ['talk1', '伞还收着呢，先撑开'] },
    yigui: { brought: ['talk1', '柜门关着，里面才缺东西'] },
    xiangzi: { brought: ['talk3', '箱子先打开，我的鼓在里面'] },
    zhixiang: { brought: ['talk4', '纸箱先打开，猫还在里面呢'] },
  },
  handsOut: 'last',
  tray: { what: plunger, count: 16, size: 130, heap: [0, -560] },
  letsIn: false,
  room: {
    room: picture(backdrop('room'), { tint: '#f7ead2' }),
    men: picture('door', { stands: [300, -222], scale: 0.85 }),
    jia: picture('wallShelf', { at: [10, 100], size: 330 }),
    tv: picture(drawProp('television', { on: 1 }), { at: [-300, 200], size: 140 }),
    chuang: picture('window', { at: [60, 275], size: 140 }),
    before_lianzi: group({ juan: picture(drawProp('blind', { rolled: 1 }), { at: [60, 330], size: 140 }) }),
    xian: picture(cord, { at: [-80, 925] }),
    after_deng: picture(glow, { at: [-80, 285], size: 130, hidden }),
    bao: picture('icon:light-bulb', BULB),
    before_deng: picture('icon:light-bulb', { ...BULB, tint: '#5d5a70' }),
    after_1: put([-80, 318], 80),
  },
  openers: {
    deng: { by: 'double', was: [110, 120], at: [-80, 290], size: [110, 120], says: '灯亮了，晃眼睛' },
    lianzi: {
      by: 'down',
      was: [140, 140],
      now: 'blind',
      at: [60, 275],
      size: [140, 140],
      says: '这帘子一松手就缩回去',
    },
    yigui: {
      by: 'double',
      was: 'wardrobe',
      now: drawProp('wardrobe', { open: 1, inside: [] }),
      stands: [-315, -235],
      scale: 0.6,
      says: '衣架呢，大衣都躺着',
    },
    zhixiang: {
      by: 'double',
      was: drawProp('carton'),
      stands: [245, -455],
      size: 120,
      behind: 9,
      front: true,
      says: ['talk4', '我一唱歌，猫就躲这里'],
    },
    san: { by: 'double', was: 'icon:closed-umbrella', at: [70, 150], size: 80, says: '伞是好伞，就是站不住' },
    xiangzi: {
      by: 'double',
      was: 'chest',
      now: drawProp('chest', { open: 1, inside: [] }),
      stands: [-295, -455],
      size: 140,
      front: true,
      says: ['talk3', '我年轻时打过鼓，嫌槌太轻'],
    },
  },
  scene: {
    old_10: picture(lying, { at: [-308, -184], size: 88, hidden }),
    new_10: picture(coat, { at: [-322, -140], size: 110, hidden }),
    after_10: put([-322, -75]),
    baba: figure(father, { at: [-170, FLOOR], scale: 0.82 }),
    nainai: figure(grandma, { at: [20, FLOOR - 30], scale: 0.78 }),
    nv: figure(daughter, { at: [150, FLOOR - 60], scale: 0.74 }),
    before_9: group({ mao: figure(cat, { at: [245, -430], scale: 0.38 }) }),
    after_zhixiang: group(
      {
        before_11: group({ mao1: figure(cat, { at: [245, -425], scale: 0.38 }) }),
        xiang1: picture(drawProp('carton', { open: 1 }), { stands: [245, -455], size: 120 }),
        after_11: figure(playing, { at: [320, -430], scale: 0.38, hidden }),
      },
      { hidden },
    ),
  },
  steps: [
    {
      id: 1,
      tips: '双击打开灯，|拖动马桶吸到灯泡',
      says: '灯罩有了，光往下走',
      area: [110, 120, { at: [-80, 290] }],
      behind: 'deng',
    },
    { id: 2, tips: '拖动马桶吸给爸爸', says: '安全帽，台风都刮不掉', area: [140, 200, { at: [-170, -60] }] },
    {
      id: 3,
      tips: '拖动马桶吸到手机',
      says: '手机架，就是取不下来',
      on: [-110, 114],
      size: 70,
      was: 'phone',
      gets: [plunger, 50],
    },
    {
      id: 4,
      tips: '拖动马桶吸到电视',
      says: ['talk3', '天线一插，多了两个外国台'],
      area: [130, 110, { at: [-300, 200] }],
      at: [-300, 270],
      gets: [plunger, 60],
    },
    {
      id: 5,
      tips: '拖动马桶吸到厕所门',
      says: ['talk2', '谁装的门把手，里面有人'],
      area: [120, 200, { at: [300, -80] }],
      at: [262, -90],
      gets: [plunger, 56],
    },
    {
      id: 6,
      tips: '下滑窗帘，|拖动马桶吸到窗帘',
      says: '这边吸住了，那边还往上缩',
      area: [140, 130, { at: [60, 275] }],
      at: [30, 240],
      gets: [plunger, 56],
      behind: 'lianzi',
    },
    {
      id: 7,
      tips: '再拖动一个马桶吸到窗帘',
      says: '两边都吸住了，看它还缩不缩',
      area: [140, 130, { at: [60, 275] }],
      at: [92, 240],
      gets: [plunger, 56],
      after: 6,
    },
    { id: 8, tips: '拖动马桶吸给奶奶', says: ['talk3', '拔火罐，这力道正好'], area: [130, 210, { at: [20, -150] }] },
    { id: 9, tips: '拖动马桶吸给女孩', says: ['talk4', '话筒还带回音，噗噗的'], area: [110, 190, { at: [150, -220] }] },
    {
      id: 10,
      tips: '双击打开衣柜，|拖动马桶吸到大衣',
      says: '挂钩结实，能挂三个我',
      area: [110, 190, { at: [-315, -140] }],
      behind: 'yigui',
    },
    {
      id: 11,
      tips: '双击打开纸箱，|拖动马桶吸给猫',
      says: ['talk4', '它一踩就噗，玩了一下午'],
      area: [120, 130, { at: [245, -390] }],
      at: [320, -430],
      gets: [plunger, 84],
      behind: 'zhixiang',
    },
    {
      id: 12,
      tips: '双击打开伞，|拖动马桶吸到伞',
      says: '伞把装反了，正好能立着',
      on: [70, 114],
      size: 90,
      was: 'icon:umbrella',
      gets: [plunger, 50],
      behind: 'san',
    },
    {
      id: 13,
      tips: '双击打开箱子，|拖动马桶吸到鼓',
      says: ['talk3', '咚咚咚，噗'],
      on: [-295, -405],
      size: 90,
      was: 'icon:drum',
      gets: [plunger, 56],
      behind: 'xiangzi',
    },
    {
      id: 14,
      tips: '拖动马桶吸到花',
      says: ['talk3', '花盆有了，花站得比我直'],
      on: [-20, 114],
      size: 80,
      was: 'icon:tulip',
      gets: [plunger, 50],
    },
    {
      id: 15,
      tips: '拖动马桶吸到奖状',
      says: ['talk3', '年度优秀员工奖，杯口朝下'],
      at: [185, 290],
      size: 90,
      was: 'certificate',
      gets: [plunger, 50],
    },
    {
      id: 16,
      tips: '拖动马桶吸到钟',
      says: ['talk3', '指针换成它，永远六点下班'],
      at: [-195, 300],
      size: 90,
      was: 'wallClock',
      now: dial,
      gets: [plunger, 70],
    },
  ],
});
