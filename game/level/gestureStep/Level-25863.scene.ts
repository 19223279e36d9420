// She has been on the toilet for two hours, and he tries all that
// is said to help. It was the last episode, and he has to go, too.

import { line, rect } from '../../../art/draw.ts';
import { COVERED, drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, story, window, words } from '../../../workshop/kit/index.ts';

/**
 * Marks what is out of sight at the start. The level's boxes bring such things in by name:
 * doubleClick1 brings cupboardOpen, move1 and move2. A closed piece and its open twin share place
 * and size, as doubleClick7 and drawer do at [315, -260] with size 116, so move or resize both
 * together or the furniture jumps when it opens. The same holds for doubleClick3 and the open
 * window in view3, at [250, 55] with size 190.
 */
const hidden = true;

/**
 * The number in at_1 to at_10 is that of a step, with at_song in the place of 8. Gloves and book
 * stay in her hands after their step, so later acts must put them away: after 6, 7 and 9 in turn,
 * the book has replaced the gloves and the kettle the book. The foods appear in no hides list.
 * Both at_9 and at_10 show the kettle, for it is drunk either way, in time or too soon. The level
 * plays pushes twice after a remedy and then goes back to animation, so those two names must stay.
 */
const girlfriend = person('woman', {
  hair: 'bun',
  wears: 'pyjamas',
  color: 'yellow',
  pose: 'sit',
  mood: 'worried',
  slots: {
    mogu: { icon: 'brown-mushroom', at: 'handRight', size: 76, hidden },
    xiangjiao: { icon: 'banana', at: 'handRight', size: 76, hidden },
    hanbao: { icon: 'hamburger', at: 'handRight', size: 76, hidden },
    gloves: { icon: 'boxing-glove', at: 'handLeft', size: 90, hidden },
    book: { icon: 'open-book', at: 'handRight', size: 110, hidden },
    shouji: { icon: 'draw:phone', at: 'handRight', size: 90, hidden },
    cup: { icon: 'draw:kettle', at: 'handRight', size: 110, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    pushes: { motion: 'shake', mood: 'angry' },
    at_1: { motion: 'shake', mood: 'dizzy' },
    at_2: { motion: 'eat', mood: 'happy', shows: ['mogu'] },
    at_3: { motion: 'eat', mood: 'joy', shows: ['xiangjiao'] },
    at_4: { motion: 'dance', mood: 'happy' },
    at_5: { motion: 'eat', mood: 'love', shows: ['hanbao'] },
    at_6: { motion: 'shake', mood: 'shocked', shows: ['gloves'] },
    at_7: { motion: 'nod', mood: 'bored', shows: ['book'], hides: ['gloves'] },
    at_song: { motion: 'clap', mood: 'joy', hides: ['gloves', 'book'] },
    at_9: { motion: 'drink', mood: 'happy', shows: ['cup'], hides: ['gloves', 'book'] },
    at_10: { motion: 'drink', mood: 'happy', shows: ['cup'], hides: ['gloves', 'book'] },
    at_win: { motion: 'happy', mood: 'joy', shows: ['shouji'], hides: ['gloves', 'book', 'cup'] },
  },
});
/**
 * The song uses animation2, which shows the phone, and after four seconds the level goes back to
 * animation. That act names no phone, so the level then shows nanshouji by itself, and he keeps it
 * in his hand. The slot starts hidden because until then the phone is in his pocket, as the
 * picture inside USlide8. The act at_win3 belongs to the line win3, which is his.
 */
const boyfriend = person('man', {
  wears: 'casual',
  color: 'teal',
  mood: 'worried',
  slots: { nanshouji: { icon: 'draw:phone', at: 'handRight', size: 90, hidden } },
  acts: {
    animation: { motion: 'shake', mood: 'worried' },
    animation2: { motion: 'shout', mood: 'joy', shows: ['nanshouji'] },
    at_win3: { motion: 'run', mood: 'scared' },
  },
});

/** It leads behind her back, and nobody asks what for. */
const charger = drawing(
  () =>
    line(
      [
        [32, 36],
        [34, 78],
        [60, 92],
        [92, 120],
      ],
      '#3a3346',
      7,
    ) +
    rect(0, 0, 64, 64, '#ffffff', 10) +
    rect(4, 4, 56, 56, '#e4e0ee', 8) +
    rect(18, 14, 28, 36, '#3a3346', 7),
  () => ({ x: 0, y: 0, width: 100, height: 124 }),
);
/**
 * The second function gives the bounds and has to agree with the first: 22 wide and as high as
 * COVERED. The lighter stripe runs from x 5 to x 10 inside that. It is placed at x 0, where the
 * toilet ends: that window is 386 wide around x -193, so its right edge is at -193 + 193 = 0. A
 * new width for the window needs a new place for both.
 */
const wall = drawing(
  () => rect(0, 0, 22, COVERED.height, '#d8b48c') + rect(5, 0, 5, COVERED.height, '#ecd3b3'),
  () => ({ x: 0, y: 0, width: 22, height: COVERED.height }),
);

/**
 * Step ids must match those in the level's boxes, and the keys under game are the names that
 * boxes, vain and the scripted runs use. The kettle, move9, has two steps: given to nv while 2 is
 * open it counts as 10, the trap, and once 2 is done as 9. After 10, the raw mushroom gets its own
 * answer through after_10. Cooking swaps move9 for shuihu, whose y of -110 is half the kettle's
 * size of 100 above the -160 where move9 stands, so the pot seems to stay put.
 */
export default story({
  id: 25863,
  name: '蹲坑两小时',
  title: '帮女友早点出来',
  levelType: '搞笑',
  view: { at: [0, -200], width: 740 },
  sounds: {
    '13': { sound: 'bubbles' },
    '14': { sound: 'flower' },
    e1: { sound: 'door' },
    e2: { sound: 'pour' },
  },
  bubbles: {
    talkNv: { at: [-250, -55], who: 'nv' },
    talkNan: { at: [250, -130], who: 'nan', tail: 'right' },
  },
  lines: {
    wish_8: ['talkNv', '太安静了，我使不上劲'],
    wish_2: ['talkNan', '锅坏了，今天都拿壶当锅'],
    warn_move9: ['talkNan', '先别给她喝，还得拿它煮东西'],
    wish_3: ['talkNv', '肚子里太干，想吃点滑溜的'],
    wish_4: ['talkNv', '腿麻了，谁帮我抻开'],
    wish_5: ['talkNv', '肚子是空的，拿啥往外挤'],
    wish_6: ['talkNv', '肚子不肯动，谁来给它上上课'],
    start: ['talkNan', '老婆，两小时了，我也想上'],
    start2: ['talkNv', '催什么催，还差一点点'],
    song: ['talkNan', '出来吧，出来吧，我的老婆'],
    lose: ['talkNan', '壶都空了，我也憋不住了'],
    win: ['talkNv', '出来了出来了，片尾曲'],
    win2: ['talkNv', '大结局真好看，没白蹲'],
    win3: ['talkNan', '让一让，让一让'],
  },
  vain: {
    move2: ['talkNv', '生的怎么吃，你去煮熟了'],
    moveSai: ['talkNv', '堵的是我，不是马桶'],
    chongdian: ['talkNv', '别拔，一拔我就前功尽弃了'],
    moveZhi: ['talkNv', '还没到用它那一步'],
    nan: { brought: ['talkNan', '别给我，我夹着腿呢'] },
    after_10: { move2: ['talkNv', '水都喝光了，拿啥煮'] },
    else: ['talkNan', '快点，我快站不住了'],
  },
  steps: [
    { id: 1, tips: '双击打开厕所内的柜子，|拖动开塞露给女友', says: ['talkNv', '办法老是老，就是还差一点'] },
    { id: 2, tips: '拖动蘑菇到厕所外的热水壶煮熟，随后拖给女友吃', says: ['talkNv', '蘑菇熟了，我这边还早'] },
    { id: 3, tips: '双击打开窗户，随后|从香蕉树上拖香蕉给女友', says: ['talkNv', '滑溜溜的，进度过半了'] },
    { id: 4, tips: '拖动顶柜上的瑜伽垫给女友', says: ['talkNv', '抻一抻，腿麻得没知觉了'] },
    { id: 5, tips: '双击打开窗户，随后|从华莱事拖汉堡给女友', says: ['talkNv', '真香，正好中场休息'] },
    { id: 6, tips: '拖动拳套给女友', says: ['talkNv', '揉肚子就行，别照脸来'] },
    { id: 7, tips: '双击打开厕所外的柜子，|拖动书本给女友', says: ['talkNv', '这页一念，肚子就听懂了'] },
    { id: 8, tips: '上滑男友裤兜，随后|双击手机' },
    { id: 9, tips: '拖动热水壶给女友', says: ['talkNv', '喝口热水，快出来了'] },
    {
      id: 10,
      trap: true,
      errorTips: '您已操作失误，请重新开始游戏（热水壶还有其他用处）',
      says: ['talkNv', '水我喝光了，蘑菇你自己啃吧'],
    },
  ],
  game: {
    hall: picture(backdrop('room'), { tint: '#fff0d0' }),
    toilet: window(
      [386, COVERED.height],
      { tiles: picture(backdrop('bathroom'), { at: [190, 0] }) },
      { at: [-193, 0] },
    ),
    wall: picture(wall, { at: [0, 0] }),
    scene: group({
      cupboard: picture('wallShelf', { at: [100, 200], size: 170 }),
      move4: picture('yogaMat', { at: [100, 250], size: 180 }),
      view3: group(
        {
          open: picture(drawProp('window', { open: 1 }), { size: 190 }),
          tree: picture(drawProp('tree', { inside: ['banana', 'banana', 'banana'] }), { at: [-44, 6], size: 110 }),
          shop: picture(
            'icon:convenience-store',
            { at: [42, -14], size: 84 },
            { sign: words('华莱事', { letters: 22, color: '#ffffff', rim: '#e0414f' }, { at: [0, 42] }) },
          ),
        },
        { at: [250, 55], hidden },
      ),
      doubleClick3: picture(
        'window',
        { at: [250, 55], size: 190 },
        {
          banana: picture('icon:banana', { at: [-42, 38], size: 52, opacity: 190 }),
          burger: picture('icon:hamburger', { at: [42, 34], size: 50, opacity: 190 }),
        },
      ),
      move3: picture('icon:banana', { at: [215, 70], size: 76, hidden }),
      move5: picture('icon:hamburger', { at: [295, 40], size: 76, hidden }),
      move6: picture('icon:boxing-glove', { at: [60, 60], size: 90 }),
      doubleClick7: picture('nightstand', { stands: [315, -260], size: 116 }),
      drawer: picture(drawProp('nightstand', { open: 1 }), { stands: [315, -260], size: 116, hidden }),
      move7: picture('icon:blue-book', { at: [315, -180], size: 84, hidden }),
      table: picture('table', { stands: [110, -260], size: 180 }),
      move9: picture(
        'kettle',
        { stands: [110, -160], size: 100 },
        { tie: words('今日\n当锅', { letters: 24, color: '#ffffff', rim: '#7a2030' }, { at: [0, -16] }) },
      ),
      shuihu: group(
        { pot: picture('kettle', { size: 100 }), steam: picture('steam', { at: [0, 90], size: 80 }) },
        { at: [110, -110], hidden },
      ),
      doubleClick1: picture('cupboard', { stands: [-90, -240], size: 130 }),
      cupboardOpen: picture(drawProp('cupboard', { open: 1 }), { stands: [-90, -240], size: 130, hidden }),
      seat: picture('toilet', { stands: [-235, -590], size: 210 }),
      moveZhi: picture('icon:roll-of-paper', { at: [-325, -95], size: 84 }),
      chongdian: picture(charger, { at: [-295, -250] }),
      moveSai: picture('plunger', { at: [-70, -560], size: 100 }),
      nv: figure(girlfriend, { at: [-235, -560], scale: 0.9 }),
      move1: picture('icon:lotion-bottle', { at: [-120, -120], size: 74, hidden }),
      move2: picture('icon:brown-mushroom', { at: [-55, -190], size: 78, hidden }),
      move22: picture(
        'icon:brown-mushroom',
        { at: [110, -110], size: 90, hidden },
        { steam: picture('steam', { at: [0, 60], size: 60 }) },
      ),
      nan: figure(
        boyfriend,
        { at: [195, -620], scale: 0.9 },
        {
          USlide8: area(
            [100, 120],
            { at: [40, 170] },
            { pocket: picture('phone', { at: [0, 0], size: 44, angle: -10 }) },
          ),
        },
      ),
      doubleClick8: picture('phone', { at: [238, -432], size: 90, hidden }),
      yinfu: picture('notes', { at: [290, -200], size: 130, hidden }),
    }),
  },
});
