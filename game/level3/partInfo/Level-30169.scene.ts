// A creature looks for something to wear, and calls the girl in the
// vat its new clothes. Behind the window hangs the washing.

import { path, rect } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, moving, outfit, person } from '../../../art/index.ts';
import { area, backdrop, bubbleGum, component, figure, group, picture, window } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const FLOOR = -655;
const VAT = { stands: [-20, -590], size: 500 } as const;
const WATER = 'M-207 -276C-242 -170 -214 -50 -156 -22H156C214 -50 242 -170 207 -276Z';
const HER = [-20, -562] as const;
const WINDOW = { at: [-235, 175], size: 210 } as const;
const CHAIR = [270, -290] as const;
const CLOSET = { stands: [-300, -209], scale: 0.62 } as const;

const VAT_BOX = () => ({ x: -250, y: -330, width: 500, height: 330 });
/** Only we look into it, as if it were cut open. */
const vat = drawing(
  () =>
    path('M-222 -306C-270 -180 -240 -40 -172 0H172C240 -40 270 -180 222 -306Z', '#a85f38') +
    path('M-198 -306C-244 -180 -216 -50 -156 -22H156C216 -50 244 -180 198 -306Z', '#6e3d25') +
    path(WATER, '#5cc8f5') +
    rect(-240, -330, 480, 34, '#8a4b2b', 15) +
    rect(-226, -324, 452, 8, '#c07a4e', 4),
  VAT_BOX,
);
/** Before her, as she sits in it. */
const water = drawing(() => path(WATER, '#58c4f2'), VAT_BOX);
const held = (icon: string, size = 110) => ({ icon, at: 'handRight', size, hidden: true }) as const;
const girl = person('woman', {
  pose: 'floor',
  mood: 'worried',
  slots: {
    cheeks: { look: 'puffyCheeks' },
    gourd: held('draw:gourd', 130),
    turtle: held('turtle', 130),
    plant: { icon: drawProp('plant'), at: 'head', size: 130, dy: 24, hidden: true },
    brush: { icon: 'draw:writingBrush', at: 'face', size: 190, dy: 20, hidden: true },
    shade: { icon: 'draw:lampshade', at: 'head', size: 190, dy: 60, hidden: true },
    bubble: { icon: bubbleGum, at: 'face', size: 76, dy: 48, z: 99, hidden: true },
    phone: held('mobile-phone', 90),
    socks: { icon: byItself({ look: 'longSocks', color: 'gold' }), at: 'face', size: 80, hidden: true },
    painting: { icon: 'draw:scrollPainting', at: 'face', size: 210, hidden: true },
    mush: { look: 'dirty', hidden: true },
  },
  acts: {
    animation1: { motion: 'drink', mood: 'happy', shows: ['gourd'] },
    animation2: { motion: 'talk', mood: 'kiss', shows: ['turtle'] },
    animation3: { motion: 'still', mood: 'smug', shows: ['plant'] },
    animation4: { motion: 'still', mood: 'happy', shows: ['brush'] },
    animation5: { motion: 'nod', mood: 'joy', shows: ['shade'] },
    animation6: { motion: 'still', mood: 'kiss', shows: ['bubble'] },
    animation7: { motion: 'phone', mood: 'happy', shows: ['phone'] },
    animation8: { motion: 'shake', mood: 'disgusted', shows: ['socks'] },
    animation10: { motion: 'still', mood: 'smug', shows: ['painting'] },
    animation12: { motion: 'still', mood: 'disgusted', shows: ['mush'] },
    animation11: { motion: 'cry', mood: 'cry' },
    at_win: { motion: 'happy', mood: 'joy', pose: 'stand', hides: ['cheeks'] },
  },
});
const creature = person('monster', {
  mood: 'hungry',
  slots: { hanger: { icon: 'draw:coatHanger', at: 'handRight', size: 120 } },
  acts: {
    walks: { motion: 'walk', mood: 'worried' },
    at_9: { motion: 'lookAround', mood: 'shocked' },
    at_9_2: { motion: 'dance', mood: 'love' },
    at_lose: { motion: 'haunt', mood: 'joy' },
  },
});
const dressed = person('monster', {
  mood: 'joy',
  slots: { dress: { wear: 'sundress', color: 'pink' } },
  acts: { animation: { motion: 'dance', mood: 'joy' } },
});
const grandpa = person('oldMan', {
  pose: 'sit',
  mood: 'asleep',
  wears: 'pyjamas',
  slots: {
    hole: { icon: 'hole', at: 'chest', size: 40, dx: 18, dy: -20 },
    wazi: { look: 'longSocks', color: 'gold' },
  },
  acts: { at_win2: { motion: 'lookAround', mood: 'worried' } },
});
const rises = component('NodeAnimation', { size: 14, seconds: 2 });

export default partInfoScene({
  id: 30169,
  name: '缸里藏着女孩',
  title: '帮缸里的女孩喘气',
  levelType: '动脑',
  view: { at: [-10, -420], width: 700 },
  sounds: { once_lost: { sound: 'danger' } },
  bubbles: {
    talk1: { at: [130, -215], who: 'mainSk' },
    talk2: { at: [0, 170], who: 'badManSk' },
    talk3: { at: [270, 10], who: 'nanSk', tail: 'right' },
  },
  lines: {
    start: ['talk1', '要缺氧了，得想想办法，不能被它发现', 2.5],
    not_9: ['talk1', '先别扔，我气还没换够'],
    shut: ['talk1', '窗户还关着，扔不出去'],
    lose: ['talk2', '我看到你了，我的新衣服', 2.5],
    win: ['talk1', '它走了，终于能大口喘气了'],
    win2: ['talk3', '走了吗，我这睡衣破，它没看上'],
    fish: ['talk1', '鱼说它也挤'],
    pocket: ['talk3', '呼，口袋里没有手机，真没有'],
    enough: ['talk1', '气够了，它要新衣服，外头多着呢'],
    wants: ['talk2', '我的新衣服呢，刚才还在这'],
  },
  vain: {
    window1: { stoneBox: 'shut', else: ['talk1', '推开窗，看看外头有啥'] },
    window2: {
      else: ['talk1', '衣服挂那么远，没点动静它不看'],
    },
    vat2: 'fish',
    bubbles: ['talk1', '泡泡是鱼吐的，一碰就破'],
    badManSk: 'wants',
    before_7: { pocketBox: 'pocket', nanSk: 'pocket' },
  },
  steps: [
    {
      id: 1,
      tips: '拖动葫芦给缸里的女孩',
      says: ['talk1', '葫芦里卖的什么气，真甜'],
      next: ['talk1', '就卖一口，小气'],
    },
    {
      id: 2,
      tips: '拖动乌龟给缸里的女孩',
      says: ['talk1', '乌龟一口气能活三天'],
      next: ['talk1', '它不教，说要收学费'],
    },
    { id: 3, tips: '拖动盆栽给缸里的女孩', says: ['talk1', '头顶绿叶，自产氧气'], next: ['talk1', '它说晚上不营业'] },
    {
      id: 4,
      tips: '拖动毛笔给缸里的女孩',
      says: ['talk1', '笔杆当吸管，有文化的气'],
      next: ['talk1', '一吸气，想起作文还没写'],
    },
    {
      id: 5,
      tips: '拖动灯罩给缸里的女孩',
      says: ['talk1', '灯罩一扣，就是潜水头盔'],
      next: ['talk1', '忘了，它上面漏'],
    },
    {
      id: 8,
      tips: '拖动爷爷的袜子给缸里的女孩',
      says: ['talk1', '闻完这个，我不想呼吸了'],
      next: ['talk1', '鱼问我，能不能换个缸'],
    },
    {
      id: 6,
      tips: '双击书包，|拖动泡泡糖给缸里的女孩',
      says: ['talk1', '吹个泡泡，存着慢慢吸'],
      next: ['talk1', '草莓味的空气，破了'],
    },
    {
      id: 7,
      tips: '下滑爷爷的口袋，|拖动手机给缸里的女孩',
      says: ['talk1', '喂，外卖吗，来一份空气'],
      next: ['talk1', '他说空气不单送'],
    },
    {
      id: 9,
      after: [1, 2, 3, 4, 5, 6, 7, 8],
      tips: '双击窗户，下滑柜子，|拖动石头到窗外',
      says: ['talk1', '看准那个衣架，走你'],
      next: ['talk2', '那边有件碎花的，我去试试'],
    },
    {
      id: 10,
      says: ['talk1', '躲在画后面，谁也看不见我'],
      next: ['talk1', '画泡烂了，糊我一脸'],
      errorTips: '您已游戏失败，不能拖动画给缸里的女孩',
    },
    {
      id: 11,
      says: ['talk1', '别往这儿扔，缸是借的'],
      next: ['talk1', '缸漏了，鱼先跑了'],
      errorTips: '您已游戏失败，不能拖动石头到缸上',
    },
  ],
  game: {
    room: picture(backdrop('room')),
    yard: window(
      [166, 186],
      {
        sky: picture(backdrop('village'), { at: [0, 40], scale: 0.5 }),
        stone1Sk: figure(moving({ stone: 'boulder' }, { animation: 'leaveLeft' }), {
          at: [70, -35],
          scale: 0.4,
          hidden: true,
        }),
      },
      { at: [-235, 180] },
    ),
    washing: picture('clothesRack', { stands: [-235, 92], size: 110 }),
    before_win: picture(outfit('sundress', { color: 'pink' }), { at: [-272, 150], size: 64 }),
    goast2: figure(dressed, { at: [-235, 95], scale: 0.3, hidden: true }),
    window2: picture('windowFrame', { ...WINDOW, hidden: true }),
    window1: picture('window', WINDOW),
    cord: picture('sheet', { at: [40, 342], size: [6, 90], tint: '#5b4b6b' }),
    bulb: picture('icon:light-bulb', { at: [40, 280], size: 60, angle: 180 }),
    painting: picture('scrollPainting', { at: [170, 230], size: 120 }),
    badManSk: figure(creature, { at: [0, -250], scale: 0.78 }),
    closet2: picture(drawProp('drawers', { open: 1 }), { ...CLOSET, hidden: true }),
    chair: picture('armchair', { stands: CHAIR, size: 230 }),
    nanSk: figure(grandpa, { at: [CHAIR[0], CHAIR[1] - 20], scale: 0.62 }),
    vat3: group(
      {
        spilt: picture('puddle', { at: [-20, -590], size: 460 }),
        sherds: picture(drawProp('shards', { color: '#a85f38' }), { at: [-20, -570], size: 330 }),
      },
      { hidden: true },
    ),
    vat1: picture(vat, VAT),
    mainSk: figure(girl, { at: HER, scale: 0.72 }),
    water: picture(water, { ...VAT, opacity: 48 }),
    vat2: picture('icon:tropical-fish', { at: [-165, -440], size: 80 }),
    bubbles: picture('bubbles', { at: [140, -400], size: 80, has: [rises] }),
    mainNode: area([440, 290], { at: [-20, -430] }),
    bag2: picture('icon:backpack', { stands: [310, FLOOR], size: 110, angle: 80, hidden: true }),
    stone2Sk: picture('boulder', { at: [-170, -170], size: 96, hidden: true }),
  },
  boxes: {
    windowBox: touched([210, 210], { at: WINDOW.at }),
    paintingBox: carried(undefined, { at: [170, 230], size: [110, 130] }),
    lampshadeBox: carried('lampshade', { at: [40, 285], size: 110 }),
    closetBox: touched('drawers', CLOSET),
    plantBox: carried('plant', { stands: [-300, -105], size: 96 }),
    stoneBox: carried('boulder', { at: [-300, -190], size: 96, hidden: true }),
    phoneBox: carried('icon:mobile-phone', { at: [246, -202], size: 50, reach: [100, 100], hidden: true }),
    pocketBox: touched([120, 110], { at: [230, -140] }),
    socksBox: carried(undefined, { at: [270, -285], size: [130, 90] }),
    gourdBox: carried('gourd', { stands: [-325, FLOOR + 130], size: 100 }),
    tortoiseBox: carried('icon:turtle', { stands: [-315, FLOOR], size: 110 }),
    writingBrushBox: carried('writingBrush', { at: [320, -455], size: 120, reach: [90, 120] }),
    bagBox: touched('icon:backpack', { stands: [310, FLOOR], size: 120 }),
    gumBox: carried('gum', { at: [225, FLOOR + 35], size: 90, hidden: true }),
  },
});
