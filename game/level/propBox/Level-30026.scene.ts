// It is forty-five degrees, and the air conditioner only blows warm. Ten cool things, and at twenty-five she is cold.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture, words } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
const ROW = -500;
const SHELF = -620;
const held = (icon: string, size = 100) => ({ icon, at: 'handRight', size }) as const;

const pipe = drawing(
  () => rect(0, 0, 16, 500, '#e0303f'),
  () => ({ x: 0, y: 0, width: 16, height: 500 }),
);
/** It hangs from the ceiling on a red pipe. */
const sprinkler = drawing(
  () =>
    rect(-9, -150, 18, 100, '#e0303f') +
    rect(-20, -62, 40, 22, '#b3202e', 6) +
    rect(-8, -42, 16, 24, '#c9ced9') +
    rect(-38, -20, 76, 14, '#9aa3b8', 7),
  () => ({ x: -40, y: -150, width: 80, height: 146 }),
);

const COLA = drawProp('oilBottle', { color: '#5a2a20' });
const EMPTY = drawProp('oilBottle', { color: '#5a2a20', full: 0 });
/** Without its bottom. */
const CUT = drawing(
  () =>
    `<clipPath id="cutBottle"><rect x="-40" y="-120" width="80" height="94"/></clipPath>` +
    `<g clip-path="url(#cutBottle)">${EMPTY.svg()}</g><ellipse cy="-26" rx="23" ry="7" fill="#43262a" stroke="#ffffff" stroke-width="5"/>`,
  () => ({ x: -28, y: -118, width: 56, height: 100 }),
);
/** Ghost stories. */
const STORIES = collage(['exerciseBook', 0, 0, 120], ['icon:ghost', 5, -10, 62]);

/** Whatever has cooled her, soon she is hot again. */
const HOT = { motion: 'wipe', mood: 'worried' } as const;
const girl = person('woman', {
  hair: 'bun',
  wears: 'nothing',
  mood: 'sick',
  slots: {
    before_count_5: { look: 'sweat' },
    before_5: { wear: 'hoodie' },
    after_5: { wear: 'sundress', color: 'sky', hidden },
    after_win2: { look: 'blanket', hidden },
  },
  acts: {
    animation: { motion: 'wipe', mood: 'sick' },
    at_5: { motion: 'idle', mood: 'happy' },
    while: { motion: 'happy', mood: 'joy' },
    while_8: { motion: 'scared', mood: 'cold' },
    while_11: { motion: 'wipe', mood: 'sick' },
    while_12: { motion: 'still', mood: 'shocked' },
    ...Object.fromEntries([2, 3, 4, 5, 6, 9, 10].map(id => [`at_wish_${id}`, HOT] as const)),
    at_lose: { motion: 'faint', mood: 'dizzy' },
    at_win: { motion: 'dance', mood: 'joy' },
    at_win2: { motion: 'shake', mood: 'cold' },
    at_win3: { motion: 'pointUp', mood: 'cold' },
  },
});

export default propBoxScene({
  id: 30026,
  name: '热到四十五度',
  title: '帮女孩降到25度',
  levelType: '搞笑',
  view: { at: [0, -100], width: 740 },
  bubbles: { talk1: { at: [-60, 15], who: 'mainRole' } },
  lines: {
    start: ['talk1', '四十五度，风扇一天没理我'],
    start2: ['talk1', '空调坏了，一开就吹热风'],
    start3: ['talk1', '消防喷头也别碰，上回淹了三层'],
    lose: ['talk1', '我成一道菜了，撒点葱花吧'],
    win: ['talk1', '二十五度，舒服'],
    win2: ['talk1', '阿嚏，有棉袄吗'],
    wish_2: ['talk1', '窗户又不是暖气，咋还烤人'],
    wish_8: ['talk1', '能让我后背发凉的，也算'],
    wish_1: ['talk1', '想打个嗝，从头凉到脚'],
    wish_3: ['talk1', '我这脑门，能煎鸡蛋了'],
    wish_4: ['talk1', '我快蔫了，跟棵青菜似的'],
    wish_5: ['talk1', '我怎么越穿越热'],
    wish_6: ['talk1', '太阳穴一跳一跳的，抹点啥好'],
    wish_7: ['talk1', '风扇不理我，它是不是饿着'],
    wish_9: ['talk1', '风太散，给它安张小嘴就好了'],
    wish_10: ['talk1', '脚底板也是板，快烙熟了'],
    win3: ['talk1', '快，把吹热风的空调打开'],
  },
  vain: {
    mainRole: {
      dao: ['talk1', '刀是凉的，可我怕'],
      chatou: ['talk1', '我又不转，插我没用'],
      pingzi: ['talk1', '喝光了，谁嘴里有风给谁'],
    },
    area_7: {
      bing: ['talk1', '它不热，热的是我'],
      shuipen: ['talk1', '泼上去，它就真不理我了'],
      penwu: ['talk1', '它不渴，它饿，要吃电'],
      dao: ['talk1', '别削它，削个嘴长的'],
      pingzi: ['talk1', '嘴是有了，可它饿得没劲吹'],
    },
    dao: ['talk1', '刀是凉的，可我怕'],
    after_1: {
      mainRole: { dao: ['talk1', '别对着我，碍事的是瓶底'] },
      new_1: ['talk1', '瓶嘴挺细，可底堵着，不透风'],
    },
    after_bingxiang: { after_bingxiang: ['talk1', '冰箱是室友的，我就买了块冰'] },
    brought: ['talk1', '放这儿不凉快'],
  },
  openers: {
    bingxiang: {
      by: 'tap',
      was: 'fridge',
      now: drawProp('fridge', { open: 1 }),
      stands: [-275, -235],
      size: 330,
      says: '冰箱一开，我想搬进去住',
    },
    baobao: { by: 'down', was: 'icon:handbag', now: 'icon:handbag', at: [-320, ROW], size: 90, front: true },
    yigui: {
      by: 'double',
      was: 'wardrobe',
      now: drawProp('wardrobe', { open: 1 }),
      stands: [160, -235],
      size: 372,
    },
    chouti: {
      by: 'left',
      was: 'nightstand',
      now: drawProp('nightstand', { open: 1 }),
      at: [-215, ROW],
      size: 90,
      front: true,
    },
    gui: { by: 'double', was: 'carton', at: [-105, ROW], size: 90, front: true },
    pen: { by: 'double', was: 'chest', at: [5, ROW], size: 90, front: true },
    dao: {
      by: 'carry',
      was: 'icon:kitchen-knife',
      at: [115, ROW],
      size: 90,
      onto: 'new_1',
      after: 1,
      ends: 'new_1',
      says: '瓶底切了，套上就是风筒',
    },
  },
  things: {
    kele: { what: COLA, at: [-320, SHELF], size: 90 },
    bing: { what: 'icon:ice', at: [-275, -130], size: 80, behind: 'bingxiang' },
    penwu: { what: 'sprayBottle', at: [-320, ROW], size: 95, behind: 'baobao' },
    qunzi: { what: 'icon:dress', at: [160, -110], size: 90, behind: 'yigui' },
    qingliang: { what: 'creamJar', at: [-215, ROW], size: 80, behind: 'chouti' },
    chatou: { what: 'icon:electric-plug', at: [-105, ROW], size: 90, behind: 'gui' },
    guishu: { what: STORIES, at: [-205, SHELF], size: 90 },
    pingzi: { what: CUT, at: [220, -455], size: 78, behind: 'dao' },
    shuipen: { what: drawProp('basin', { full: 1 }), at: [5, ROW], size: 100, behind: 'pen' },
  },
  steps: [
    {
      id: 1,
      tips: '拖动可乐给女孩',
      takes: 'kele',
      now: [EMPTY, 100],
      at: [220, -455],
      area: [230, 420, { at: [-60, -210] }],
      says: '喝完打个嗝，凉到脚后跟',
      acts: ['joy', 'drink'],
      has: { icon: COLA, at: 'handRight', size: 90 },
    },
    {
      id: 2,
      tips: '左滑窗帘',
      by: 'sideways',
      at: [-168, 275],
      size: 320,
      was: drawProp('curtains', { open: 1 }),
      now: 'curtains',
      says: '太阳关外面了，让它晒别人',
    },
    { id: 3, tips: '点击冰箱，|拖动冰块给女孩', takes: 'bing', says: '敷哪哪凉，敷钱包最凉', has: held('ice', 90) },
    {
      id: 4,
      tips: '下滑包包，|拖动喷雾给女孩',
      takes: 'penwu',
      says: '滋滋，我是一棵小青菜',
      has: held('draw:sprayBottle', 90),
    },
    { id: 5, tips: '双击衣柜，|拖动裙子给女孩', takes: 'qunzi', says: '四十五度穿卫衣，我也是狠人' },
    {
      id: 6,
      tips: '左滑抽屉，|拖动清凉油给女孩',
      takes: 'qingliang',
      says: '抹多了，眼睛都凉了',
      acts: ['cry', 'wipe'],
    },
    {
      id: 7,
      tips: '双击纸箱，|拖动插头到风扇',
      takes: 'chatou',
      on: [-335, -425],
      size: 170,
      was: 'fan',
      now: drawProp('fan', { on: 1 }),
      says: '原来没插电，我瞪了它一天',
    },
    {
      id: 8,
      tips: '拖动鬼故事给女孩',
      takes: 'guishu',
      says: '别讲了，后背全是凉风',
      has: { icon: STORIES, at: 'handRight', size: 100 },
    },
    {
      id: 9,
      tips: '拖动刀到瓶子，|拖动瓶子到风扇',
      takes: 'pingzi',
      onto: 'new_7',
      after: 7,
      says: '这风细，专吹膝盖',
      acts: ['love', 'still'],
    },
    { id: 10, tips: '双击箱子，|拖动水盆给女孩', takes: 'shuipen', says: '脚一放，水开了', acts: ['joy', 'happy'] },
    {
      id: 11,
      by: 'tap',
      at: [60, 215],
      size: 170,
      was: 'airConditioner',
      now: drawProp('airConditioner', { on: 1, hot: 1 }),
      trap: '您已游戏失败，不要点击空调',
      says: '热风，谁让你开的',
    },
    {
      id: 12,
      by: 'tap',
      at: [215, 330],
      size: 130,
      was: sprinkler,
      now: sprinkler,
      trap: '您已游戏失败，不要点击消防喷头',
      says: '消防喷头，我家成鱼缸了',
    },
  ],
  // No pictures on the wall: a finger that means one of them would hit the air conditioner.
  room: {
    wall: picture(backdrop('room')),
    chuang: picture('window', { at: [-168, 275], size: 230 }),
    pipe: picture(pipe, { at: [215, 640] }),
  },
  game: {
    after_12: picture('flood', { at: [0, -350], size: 750, hidden }),
    mainRole: figure(girl, { at: [-60, -430], scale: 0.95 }),
    while_10: picture(drawProp('basin', { full: 1, over: 'steam' }), { stands: [-60, -455], size: 170, hidden }), // her feet are in it
    after_9: picture(CUT, { at: [-280, -345], size: 70, angle: -90, hidden }), // the wind comes out of its neck
    lblValue: words('温度：45', { letters: 40, color: '#a5302f', rim: '#ffffff' }, { at: [0, 370] }),
  },
});
