// The floor is lava, and the cola is in the fridge at the other end of the room. His brother has been standing in it all the time.

import { rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { area, backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, propBoxScene } from './propBox.scene.ts';

/**
 * For what waits out of sight: the pieces on the lava, the flames on the bare fence, the open
 * fridge.
 */
const hidden = true;
/**
 * What the boy lays in front of him. The pieces share one spot in the middle of the lava and start
 * hidden, and their numbers are those of the steps. The type is borrowed from picture, so a name
 * and a finished drawing both fit.
 */
const piece = (what: Parameters<typeof picture>[0], size = 110) => picture(what, { at: [0, -470], size, hidden });

/**
 * The bare fence, used three times: as propBox_10 to carry, as piece_10 on the lava, and inside
 * FENCE under the two strands of kelp. A new colour here therefore keeps the dry and the wrapped
 * fence alike.
 */
const WOOD = drawProp('fence', { color: 'brown' });
/** Too wet to burn. */
const FENCE = collage([WOOD, 0, 0, 120], ['kelp', -30, 0, 60], ['kelp', 25, 0, 60]);
/** Full marks. */
const PAPER = drawing(
  () =>
    rect(0, 0, 80, 100, '#ffffff', 4) +
    written('100', 8, 8, 64, 40, '#e0303f') +
    repeat(3, i => rect(12, 58 + i * 13, 56, 5, '#b7bdd0', 2)),
  () => ({ x: 0, y: 0, width: 80, height: 100 }),
);
/**
 * The bin with its lid up. propBox_7 has the same place and size as the closed bin of the opener
 * tong, [130, -610] and 96, so swiping the lid looks like one bin opening. Move one and the other
 * has to follow.
 */
const BIN = drawProp('bin', { open: 1 });

/**
 * He crawls while at rest and on his way, and those two acts are the ones that set the pose. The
 * acts for losing and winning leave it out. at_win and at_win3 match the lines he speaks himself;
 * win2 and win4 are his brother's. The can is in his hand only after the win.
 */
const boy = person('boy', {
  mood: 'worried',
  slots: { after_lose: { look: 'dirty', hidden }, after_win: { icon: 'draw:can', at: 'handRight', size: 70, hidden } },
  acts: {
    animation: { motion: 'still', pose: 'crawl', mood: 'worried' },
    crawls: { motion: 'crawl', pose: 'crawl', mood: 'happy' },
    at_lose: { motion: 'jump', mood: 'dizzy' },
    at_win: { motion: 'drink', mood: 'joy' },
    at_win3: { motion: 'point', mood: 'shocked' },
  },
});
/**
 * He answers the boy in win2 and win4, so his acts carry those numbers. at_10 belongs to a step
 * instead: he laughs when the bare fence catches fire.
 */
const brother = person('schoolboy', {
  mood: 'bored',
  acts: {
    animation: { motion: 'handsOnHips', mood: 'bored' },
    at_10: { motion: 'laugh', mood: 'joy' },
    at_win2: { motion: 'shake', mood: 'bored' },
    at_win4: { motion: 'jump', mood: 'scared' },
  },
});

/**
 * Steps 1 to 9 name nothing to take, because propBox_N goes with step N. The bare fence is
 * propBox_10 and so springs the trap of step 10. Carrying the kelp onto it ends it and brings out
 * propBox_8, the wrapped one, at the same place. Step 7 comes after 6: the test paper has to leave
 * the bin before the bin can go, and until then the boy asks for the paper. On the win he moves
 * from x = -290 to 140, near the fridge at 300. His bubble rises by 170, from -235 to -65, on a
 * win and a loss alike.
 */
export default propBoxScene({
  id: 29957,
  name: '趴着也要过去',
  title: '地板是岩浆，铺路去冰箱',
  levelType: '动脑',
  counts: true,
  view: {
    at: [0, -330],
    width: 620,
    of: {
      room: picture(backdrop('livingRoom')),
      fridge: picture('fridge', { stands: [230, -330], scale: 0.8 }),
      fire1: picture('fire', { stands: [-250, -470], size: 110 }),
      fire2: picture('fire', { stands: [130, -460], size: 120 }),
      way: picture('pillow', { at: [-90, -430], size: 190 }),
      boy: figure(person('boy', { pose: 'crawl', mood: 'worried' }), { at: [-90, -420], scale: 0.95 }),
    },
  },
  bubbles: {
    talk1: { at: [-290, -235], who: 'mainRole' },
    talk2: { at: [5, 70], who: 'nansheng' },
  },
  lines: {
    start: ['talk1', '地板全是岩浆，可乐在对面'],
    start2: ['talk1', '东西递给我，我垫着爬过去'],
    start3: ['talk1', '木头一烤就着，得包点湿的'],
    lose: ['talk1', '啊，我熟了'],
    win: ['talk1', '可乐，我翻山越岭来看你了'],
    win2: ['talk2', '你就不能走过来吗'],
    win3: ['talk1', '哥，你站在岩浆里'],
    win4: ['talk2', '烫烫烫，快给我个枕头'],
    wish_6: ['talk1', '我那张一百分的卷子，哪去了'],
    wish_1: ['talk1', '膝盖硌得慌，来块软的'],
    wish_2: ['talk1', '有样东西，我早就想踩它了'],
    wish_3: ['talk1', '来个见过世面的，别怕烫'],
    wish_4: ['talk1', '趴饿了，脚下要是能吃就好了'],
    wish_5: ['talk1', '手心烫，擦完脸没拧的那块呢'],
    wish_7: ['talk1', '要是有条船就好了，臭点也行'],
    wish_8: ['talk1', '那道篱笆想下火海，得穿湿衣服'],
    wish_9: ['talk1', '我的可乐，当初装在啥里来的'],
  },
  vain: {
    area_ma: {
      propBox_1: ['talk2', '枕头？我站着又不烫'],
      propBox_2: ['talk2', '他的作业，他自己踩'],
      brought: ['talk2', '别给我，我站着挺好'],
    },
    teng: [
      ['talk1', '我身上够湿了，谁怕火给谁披'],
      ['talk1', '木头最怕火，给篱笆披上'],
    ],
    drawer: ['talk1', '抽屉缝里滴水呢，往下拉'],
    old_win: ['talk1', '可乐就在里头，我还没爬到'],
    propBox_10: { propBox_5: ['talk1', '毛巾太小，裹不住篱笆'] },
    before_6: { propBox_7: 'wish_6' },
    before_8: { propBox_10: ['talk1', '光木头会着，先包点湿的'] },
    else: ['talk1', '递给我，我自己垫'],
  },
  steps: [
    { id: 1, gone: true, tips: '拖动枕头给男孩', says: ['talk1', '对不起了枕头，晚上再哄你'] },
    { id: 2, gone: true, tips: '拖动作业本给男孩', says: ['talk1', '作业终于有用了'] },
    { id: 3, gone: true, tips: '拖动行李箱给男孩', says: ['talk1', '这箱子去过海边，不怕烫'] },
    { id: 4, gone: true, tips: '拖动披萨给男孩', says: ['talk1', '踩着还热乎，谁没吃完'] },
    { id: 5, gone: true, tips: '下滑抽屉，|拖动毛巾给男孩', says: ['talk1', '湿毛巾，专门灭火的'] },
    { id: 6, gone: true, tips: '上滑垃圾桶，|拖动试卷给男孩', says: ['talk1', '一百分的卷子，哥你扔的'] },
    { id: 7, gone: true, tips: '拖动垃圾桶给男孩', after: 6, says: ['talk1', '坐船喽，就是味有点大'] },
    { id: 8, gone: true, tips: '拖动青藤到篱笆，|拖动篱笆给男孩', says: ['talk1', '青藤是湿的，岩浆烧不着'] },
    { id: 9, gone: true, tips: '拖动纸箱给男孩', says: ['talk1', '踩着纸箱，闻到可乐味了'] },
    {
      id: 10,
      trap: '你已游戏失败，应拖动青藤到篱笆，再拖动篱笆给男孩',
      says: ['talk1', '着了，我就说木头会着吧'],
    },
  ],
  openers: {
    drawer: {
      by: 'down',
      was: 'nightstand',
      now: drawProp('nightstand', { open: 2 }),
      stands: [-320, -655],
      size: 100,
    },
    tong: { by: 'up', was: 'bin', at: [130, -610], size: 96 },
    teng: { by: 'carry', was: 'kelp', at: [315, -515], size: 92, onto: 'propBox_10', ends: 'propBox_10' },
  },
  things: {
    propBox_5: { what: 'towel', at: [-320, -530], size: 80, behind: 'drawer' },
    propBox_6: { what: PAPER, at: [130, -530], size: 80, behind: 'tong' },
    propBox_7: { what: BIN, at: [130, -610], size: 96, behind: 'tong' },
    propBox_8: { what: FENCE, at: [225, -615], size: 100, behind: 'teng' },
  },
  goes: { win: { mainRole: [140, -440], talk1: [140, -65] }, lose: { talk1: [-290, -65] } },
  game: {
    room: picture(backdrop('livingRoom')),
    old_win: picture('fridge', { stands: [300, -287], scale: 0.8 }),
    new_win: picture(drawProp('fridge', { open: 1 }), { stands: [300, -287], scale: 0.8, hidden }),
    fire1: picture('fire', { stands: [-300, -500], size: 70, opacity: 150 }),
    fire2: picture('fire', { stands: [-60, -395], size: 60, opacity: 150 }),
    fire3: picture('fire', { stands: [170, -500], size: 70, opacity: 150 }),
    before_drawer: picture('icon:sweat-droplets', { at: [-262, -556], size: 46 }),
    nansheng: figure(brother, { at: [5, -245], scale: 0.82 }),
    area_ma: area([150, 330], { at: [5, -60] }),
    yanjiang: area([750, 190], { at: [0, -385] }), // what is laid on the lava is for him as well
    piece_1: piece('pillow'),
    piece_2: piece('exerciseBook', 80),
    piece_3: piece('suitcase', 100),
    piece_4: piece('icon:pizza'),
    piece_5: piece('towel', 90),
    piece_6: piece(PAPER, 90),
    piece_7: piece(BIN, 100),
    piece_8: piece(FENCE, 110),
    piece_9: piece('carton'),
    piece_10: piece(WOOD, 110),
    burns: picture('fire', { stands: [0, -505], size: 130, hidden }),
    mainRole: figure(boy, { at: [-290, -440], scale: 0.8 }),
    propBox_1: carried('pillow', { stands: [-220, -650], size: 100 }),
    propBox_2: carried('exerciseBook', { stands: [-130, -650], size: 72 }),
    propBox_3: carried('suitcase', { stands: [-45, -650], size: 84 }),
    propBox_4: carried('icon:pizza', { stands: [45, -650], size: 80 }),
    propBox_9: carried('carton', { at: [320, -615], size: 84, reach: [90, 80] }),
    propBox_10: carried(WOOD, { at: [225, -615], size: 110, reach: [110, 80] }),
  },
});
