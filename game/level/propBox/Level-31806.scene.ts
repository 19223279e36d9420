// He cooks for the first time, for her, with a video. All that is left in the pan is black, and has the shape of a heart.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, fitted, group, picture, words } from '../../../workshop/kit/index.ts';
import { CHOPPED } from './bowl.scene.ts';
import { propBoxScene } from './propBox.scene.ts';

/**
 * Short form for the options of pictures that a later step or part brings out.
 */
const hidden = true;
/**
 * The line along the bottom where the ingredients lie, together with the egg, knife, gift, plate
 * and candle that belong to steps. Places are used again once their first owner is spent: the
 * knife at x 60 comes after step 4, when the salt at 0 and the chopsticks at 115 are done with.
 * The mould lies at -20, just where its gift box was, and the plate of step 13 takes the batter's
 * place at 200. Check what is out at the same time before moving anything.
 */
const ROW = -540;
/**
 * One place for the two bubbling pictures in the pan. The first is seen from the oil in step 8
 * until the batter in step 11, the second from the flip in step 12 until the plate in step 13.
 * Such a span is made by nesting: an after_ picture, hidden at first, inside a before_ group that
 * ends it. The hearts in the pan use the same trick and the same x of -30, which together with the
 * pan group's own 30 puts the food at x 0 of the scene.
 */
const FRYING = { at: [-30, 20], size: 110, hidden } as const;
/**
 * The bowl, pan and plate parts each draw their own table from this, so it seems to stay put when
 * one part gives way to the next. Its foot is level with the two people at -400, and a height of
 * 190 puts its top edge at -210. The stove stands at -232, a little below that edge, so that it
 * looks set on the table and not behind it. The bowl and the last plate share its x of 10.
 */
const TABLE = { stands: [10, -400], size: [420, 190] } as const;
/** The things he does in the video, one after the other. */
const video = (...icons: readonly Parameters<typeof picture>[0][]) =>
  group({
    screen: picture('tablet', { at: [0, 318], size: [440, 110] }),
    ...Object.fromEntries(
      icons.map((icon, i) => [
        `video${i}`,
        picture(icon, {
          at: [(i - (icons.length - 1) / 2) * Math.min(62, 400 / icons.length), 318],
          size: fitted(icon, 46),
        }),
      ]),
    ),
  });

/**
 * Drawn twice, in the opening view and as nanSk in the game, so a change here shows in both. His
 * usual act during a step is a happy nod, but step 5 has its own, since cutting the spring onion
 * makes him cry. Step 8 shakes him when the oil spits. The numbers are step ids and must follow
 * the steps if these are renumbered. The win acts skip the second line, which is hers.
 */
const cook = person('man', {
  wears: 'casual',
  color: 'sky',
  mood: 'worried',
  slots: { apron: { wear: 'apron', color: 'yellow' } },
  acts: {
    animation: { motion: 'lookAround', mood: 'worried' },
    while: { motion: 'nod', mood: 'happy' },
    while_5: { motion: 'cry', mood: 'cry' },
    at_8: { motion: 'shake', mood: 'shocked' },
    at_lose: { motion: 'cry', mood: 'cry' },
    at_win: { motion: 'nod', mood: 'shy' },
    at_win3: { motion: 'happy', mood: 'love' },
  },
});
/**
 * Both things in her hands start hidden and are brought out by the shows lists, whose entries have
 * to match the slot names. When the game is lost she eats from the takeout box; when it is won she
 * first eats a piece of the burnt heart, then hugs herself with the box. The piece has the same
 * icon as the heart in the pan and on the plate, so it reads as a bit of that dinner. They sit in
 * different hands and so don't cover each other.
 */
const girl = person('woman', {
  color: 'pink',
  mood: 'hungry',
  slots: {
    food: { icon: 'takeout-box', at: 'handLeft', size: 110, hidden },
    piece: { icon: 'black-heart', at: 'handRight', size: 50, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'hungry' },
    at_lose2: { motion: 'eat', mood: 'neutral', shows: ['food'] },
    at_win2: { motion: 'eat', mood: 'joy', shows: ['piece'] },
    at_win3: { motion: 'hugSelf', mood: 'love', shows: ['food'] },
  },
});

/**
 * Seventeen steps in one strict chain: after names the step before, while behind says when a thing
 * comes out. The openers stove and plate split the game into bowl, pan and plate, each with its
 * own video strip. Icons there are 62 apart, or 400 divided by their number if that is less: six
 * run from x -155 to 155, and eight, 50 apart, from -175 to 175, within a screen 440 wide. Steps
 * 12 and 14 swipe the same spot on the pan, so behind keeps the second closed until step 13 is
 * done.
 */
export default propBoxScene({
  id: 31806,
  name: '爱心晚餐要糊了',
  title: '跟着视频做爱心晚餐',
  touchedInPart: ['old_14'], // the arrow beside the pan only tells the way
  loses: { at: 10, back: 'mistake' },
  levelType: '暖心',
  counts: true,
  triesLabel: '剩余错误次数:',
  view: {
    at: [0, 20],
    width: 740,
    of: {
      kitchen: picture(backdrop('kitchen')),
      cook: figure(cook, { at: [-225, -325], scale: 0.95 }),
      girl: figure(girl, { at: [240, -325], scale: 0.92 }),
      pan: picture('pan', { at: [10, -100], size: 210 }),
      fire: picture('fire', { at: [0, 10], size: 190 }),
    },
  },
  bubbles: {
    talk1: { at: [-245, 98], who: 'nanSk' },
    talk2: { at: [255, 100], who: 'nvSk', tail: 'right' },
  },
  lines: {
    start: ['talk1', '这视频看八遍了，只拍食材的老家'],
    start2: ['talk2', '那我买八份外卖备着'],
    not_2: ['talk1', '蛋打在桌上了，面粉呢'],
    not_3: ['talk1', '盐撒完了，才想起没放蛋'],
    not_4: ['talk1', '盐还没放，我搅了个寂寞'],
    not_6: ['talk1', '整根葱进去了，插着像香'],
    not_8: ['talk1', '没开火，油凉得像泡脚水'],
    not_9: ['talk1', '油还没倒，我先拆了礼盒'],
    not_10: ['talk1', '盒子还没开，我放了个盒子'],
    not_11: ['talk1', '没放模子，摊得满锅都是'],
    not_14: ['talk1', '还是生的，盘子上直流汤'],
    not_16: ['talk1', '花先放，酱一挤，花没了'],
    not_17: ['talk1', '灯关早了，盘子还没摆好'],
    lose: ['talk1', '八遍白看了'],
    lose2: ['talk2', '没事，我的外卖到了'],
    win: ['talk1', '有点糊，但它是心形的'],
    win2: ['talk2', '嘎嘣脆，像在吃锅'],
    win3: ['talk2', '我带了外卖，你的心我收下'],
  },
  vain: {
    nvSk: { hua: ['talk2', '花先摆盘里，我拍个照'], else: ['talk2', '我只管吃，不管做'] },
    brought: ['talk1', '视频里不是这么弄的'],
  },
  ownCues: ['empty'],
  // No finger opens these: they are the next parts of the video.
  openers: { stove: { by: 'tap' }, plate: { by: 'tap' } },
  things: {
    mianfen: { what: 'sack', at: [-230, ROW], size: 110 },
    yan: { what: 'icon:salt', at: [0, ROW], size: 95 },
    kuaizi: { what: 'icon:chopsticks', at: [115, ROW], size: 95 },
    cong: { what: 'springOnion', at: [235, ROW], size: 105, behind: 4, turns: { 5: CHOPPED } },
    you: { what: 'oilBottle', at: [-230, ROW], size: 110, behind: 'stove' },
    muzi: { what: 'icon:heart-decoration', at: [-20, ROW], size: 95, behind: ['stove', 9] },
    mianhu: { what: drawProp('bowl', { full: 1 }), at: [200, ROW], size: 95, behind: 'stove' },
    jiang: { what: drawProp('sauceBottle', { color: 'red' }), at: [-200, ROW], size: 105, behind: 'plate' },
    hua: { what: 'icon:rose', at: [0, ROW], size: 95, behind: 'plate' },
  },
  steps: [
    { id: 1, tips: '拖动面粉到碗里', takes: 'mianfen', onto: 'wan', says: ['talk1', '少许，我倒了半袋'] },
    {
      id: 2,
      after: 1,
      tips: '长按鸡蛋，捏进碗里',
      by: 'hold',
      at: [-115, ROW],
      size: 90,
      was: 'icon:egg',
      says: ['talk1', '壳也进去了，补钙'],
    },
    { id: 3, after: 2, tips: '拖动盐到碗里', takes: 'yan', onto: 'wan', says: ['talk1', '一勺，两勺，咦，刚才那是糖'] },
    { id: 4, after: 3, tips: '拖动筷子到碗里', takes: 'kuaizi', onto: 'wan', says: ['talk1', '搅出爱心了，这是爱情'] },
    {
      id: 5,
      after: 4,
      tips: '点击菜刀',
      by: 'tap',
      behind: 4,
      at: [60, ROW],
      size: 110,
      was: 'icon:kitchen-knife',
      says: ['talk1', '切葱，我哭了，是感动'],
    },
    {
      id: 6,
      after: 5,
      tips: '拖动葱到碗里',
      takes: 'cong',
      onto: 'wan',
      says: ['talk1', '葱花一撒，下一段，改打比方了'],
    },
    {
      id: 7,
      after: 6,
      tips: '点击灶台开火',
      by: 'tap',
      behind: 'stove',
      at: [10, -225],
      size: 110,
      says: ['talk1', '火开了，手还在，很好'],
    },
    { id: 8, after: 7, tips: '拖动油到锅里', takes: 'you', onto: 'guo', says: ['talk1', '它在骂我，噼里啪啦的'] },
    {
      id: 9,
      after: 8,
      tips: '上滑盒子',
      by: 'up',
      behind: 'stove',
      at: [-20, ROW],
      size: 110,
      was: 'gift',
      says: ['talk1', '心形模子，买它花了八十'],
    },
    {
      id: 10,
      after: 9,
      tips: '拖动心形模子到锅里',
      takes: 'muzi',
      onto: 'guo',
      says: ['talk1', '放正，歪了就成桃子了'],
    },
    {
      id: 11,
      after: 10,
      tips: '拖动面糊到锅里',
      takes: 'mianhu',
      onto: 'guo',
      says: ['talk1', '冒烟了，快翻，往上颠'],
    },
    {
      id: 12,
      after: 11,
      tips: '上滑锅翻个面',
      by: 'up',
      behind: 11,
      at: [10, -160],
      size: 200,
      says: ['talk1', '接住了，原来底下是黑的'],
    },
    {
      id: 13,
      after: 12,
      tips: '点击盘子',
      by: 'tap',
      behind: 12,
      at: [200, ROW],
      size: 190,
      was: 'plate',
      says: ['talk1', '盘子擦了三遍，快，倒右边'],
    },
    {
      id: 14,
      after: 13,
      tips: '右滑锅倒进盘子',
      by: 'right',
      behind: 13,
      at: [10, -160],
      size: 200,
      says: ['talk1', '倒出来了，锅还冒着烟'],
    },
    {
      id: 15,
      after: 14,
      tips: '拖动番茄酱到盘子',
      takes: 'jiang',
      onto: 'panzi',
      says: ['talk1', '我想写爱你，写成了受你'],
    },
    { id: 16, after: 15, tips: '拖动玫瑰到盘子', takes: 'hua', onto: 'panzi', says: ['talk1', '花一摆，贵了八十块'] },
    {
      id: 17,
      after: 16,
      tips: '点击蜡烛',
      by: 'tap',
      behind: 'plate',
      at: [200, ROW],
      size: 110,
      was: 'waxCandle',
      says: ['talk1', '关灯点蜡烛，黑的看不出来'],
    },
  ],
  room: {
    kitchen: picture(backdrop('kitchen')),
    after_17: picture(backdrop('kitchen', 'night'), { hidden }),
  },
  game: {
    nanSk: figure(cook, { at: [-245, -400], scale: 0.95 }),
    nvSk: figure(girl, { at: [260, -400], scale: 0.92 }),
    // the bowl
    before_stove: group({
      video: video('icon:sheaf-of-rice', 'icon:hen', 'icon:water-wave', 'bamboo', 'icon:kitchen-knife', 'springOnion'),
      table: picture('table', TABLE),
      wan: group(
        {
          bowl: picture('bowl', { size: 170 }),
          before_4: group({
            after_1: picture('icon:cloud', { at: [0, 45], size: 90, hidden }),
            after_2: picture('icon:egg', { at: [-25, 55], size: 46, hidden }),
          }),
          before_empty: group({ after_4: picture('icon:red-heart', { at: [0, 62], size: 74, hidden }) }),
          after_not_6: picture('springOnion', { stands: [0, 26], size: 64, hidden }),
          after_6: picture(CHOPPED, { at: [0, 45], size: 80, hidden }),
        },
        { at: [10, -160], size: [190, 190] },
      ),
    }),
    // the pan
    after_stove: group(
      {
        before_plate: group({
          video: video(
            'icon:fire-engine',
            'icon:sunflower',
            'gift',
            'icon:heart-with-arrow',
            drawProp('bowl', { full: 1 }),
            'icon:person-cartwheeling',
            'icon:flying-saucer',
            'icon:right-arrow',
          ),
          table: picture('table', TABLE),
          stove: picture('stove', { stands: [10, -232], size: 230 }),
          after_7: picture('fire', { at: [10, -185], size: 70, hidden }),
          guo: group(
            {
              pan: picture('pan', { size: 250 }),
              before_10: group({ after_7: picture('smoke', { at: [-30, 80], size: 80, hidden }) }),
              before_13: group({ after_12: picture('bubbles', FRYING) }),
              after_11: picture('smoke', { at: [-30, 110], size: 130, hidden }),
              before_11: group({
                after_8: picture('bubbles', FRYING),
                after_10: picture('icon:heart-decoration', { at: [-30, 15], size: 80, hidden }),
              }),
              before_12: group({ after_11: picture('icon:yellow-heart', { at: [-30, 22], size: 84, hidden }) }),
              before_14: group({ after_12: picture('icon:black-heart', { at: [-30, 22], size: 84, hidden }) }),
            },
            { at: [30, -130], size: [260, 170] },
          ),
          jiantou: group(
            { after_11: group({ before_12: picture('icon:up-arrow', { size: 90 }) }, { hidden }) },
            { at: [10, 70] },
          ),
          zhuoPan: group(
            {
              new_13: picture('plate', { size: 130, hidden }),
              after_14: picture('icon:black-heart', { at: [0, 16], size: 60, hidden }),
            },
            { at: [172, -203] },
          ),
          before_14: group({ after_13: picture('icon:right-arrow', { size: 90, hidden }) }, { at: [150, -60] }),
        }),
      },
      { hidden },
    ),
    // the plate
    after_plate: group(
      {
        video: video('icon:tomato', 'icon:rose', 'icon:honeybee'),
        table: picture('table', TABLE),
        panzi: group(
          {
            plate: picture('plate', { size: 260 }),
            heart: picture('icon:black-heart', { at: [0, 30], size: 110 }),
            after_15: words('受你', { letters: 34, color: '#ff5a4d' }, { at: [0, 36], hidden }),
            after_16: picture('icon:rose', { at: [95, 40], size: 90, hidden }),
            after_17: picture(drawProp('waxCandle', { on: 1 }), { at: [-110, 60], size: 110, hidden }),
          },
          { at: [10, -190], size: [270, 170] },
        ),
        stars: group({ after_17: picture('sparkles', { at: [10, 20], size: 240, hidden }) }),
      },
      { hidden },
    ),
  },
});
