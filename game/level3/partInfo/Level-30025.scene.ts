// The bridge to the office is gone, and a man is nearly late. His
// colleagues help with all they have on them. They know what day it is.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { carried, inWater, partInfoScene, results, touched } from './partInfo.scene.ts';

const FLOOR = -655;
const BANK = -620;
const stone = (what: Parameters<typeof picture>[0], size = 130, angle = 0) => picture(what, { size, angle });

/** What stands on the other side stands on this. */
const farBank = drawing(
  () => rect(0, 0, 1472, 110, '#c3bfca') + rect(0, 0, 1472, 8, '#aaa5b4'),
  () => ({ x: 0, y: 0, width: 1472, height: 110 }),
);

const name = words('天天公司', { letters: 26, color: '#5b3a1e' }, { at: [0, 30] });
const signboard = (place: Parameters<typeof picture>[1]) =>
  picture(drawProp('sign', { plain: 1 }), place, { zi: name });

const man = person('clerk', {
  mood: 'worried',
  slots: { case: { icon: 'briefcase', at: 'handLeft', size: 100 } },
  acts: {
    walks: { motion: 'run', mood: 'worried' },
    falls: { motion: 'float', mood: 'scared' },
    at_win2: { motion: 'happy', mood: 'joy' },
    at_win3: { motion: 'faint', mood: 'dizzy', loop: false },
  },
});
const sleepless = (slots: Parameters<typeof person>[1]) =>
  person('zombie', {
    wears: 'cardigan',
    color: 'black',
    mood: 'sleepy',
    ...slots,
    acts: {
      while_mates: 'wave',
      at_win: { motion: 'still', mood: 'shocked' },
      at_win3: { motion: 'laugh', mood: 'joy' },
    },
  });

export default partInfoScene({
  id: 30025,
  name: '桥断了怎么过',
  title: '铺十一样东西，送他去上班',
  levelType: '动脑',
  view: { at: [0, -330], width: 750 },
  bubbles: {
    talk1: { at: [0, -60], who: 'mainSk' },
    talk2: { at: [-230, -285], who: 'zombine3Sk' },
  },
  lines: {
    start: ['talk1', '快点帮我把桥搭起来让我过去', 1.5],
    more: ['talk1', '还不够，快点想办法', 1.5],
    mates: ['talk2', '看上啥随便拿，我们又不上班'],
    snake: ['talk1', '树下有蛇，先请它过来'],
    lift_axeBox: ['talk1', '这斧头，碰着啥砍啥'],
    lift_breadBox: ['talk1', '面包一泡就软，鱼倒是爱吃'],
    axe: ['talk1', '斧头一下水就沉，铺不了路'],
    win: ['', '好了够了，快跑，谢谢你', 2.5],
    win2: ['talk1', '八点五十九，打上卡了'],
    win3: ['talk2', '小李，今天星期天'],
  },
  vain: {
    water: { axeBox: 'axe', brought: ['talk1', '放那儿我跨不过去，铺我脚前面'] },
    farWater: { axeBox: 'axe', brought: ['talk1', '放那儿我跨不过去，铺我脚前面'] },
    before_3: { zombine3Sk: 'mates' },
    before_4: { zombine1Sk: 'mates' },
    before_5: { zombine1Sk: 'mates' },
    zombine2Sk: 'mates',
    tree: { axeBox: 'snake', else: ['talk1', '手推不倒，得用斧头'] },
    shopSign: ['talk1', '招牌钉得真牢，得用斧头'],
    office: ['talk1', '那是公司大门，拆了我上哪打卡'],
  },
  steps: [
    { id: 1, tips: '拖动蛇到桥上', says: ['talk1', '蛇兄，盘紧点，就一会'] },
    { id: 3, tips: '拖动最左边同事的球棒到桥上', says: ['talk1', '球棒，圆的，我得小碎步'] },
    { id: 4, tips: '拖动右边同事的拐杖到桥上', says: ['talk1', '拐杖拿来了，他站着都睡着了'] },
    { id: 5, tips: '拖动右边同事的领带到桥上', says: ['talk1', '领带铺路，这才叫上班'] },
    { id: 7, tips: '拖动绳子到桥上', says: ['talk1', '走钢丝也行，反正今天没堵车'] },
    { id: 8, tips: '拖动酒瓶到桥上', says: ['talk1', '年会剩的酒，总算有用了'] },
    { id: 10, tips: '拖动救生圈到桥上', says: ['talk1', '救生圈，踩着像老板的沙发'] },
    { id: 11, tips: '上滑萝卜叶子，|拖动胡萝卜到桥上', says: ['talk1', '胡萝卜补眼睛，路都看清了'] },
    { id: 6, tips: '拖动面包到右边的水里，|拖动鱼到桥上', says: ['talk1', '借过借过，鱼背有点滑'] },
    { id: 2, tips: '拖动斧头到大树，|拖动木板到桥上', says: ['talk1', '终于有块正经木板了'] },
    { id: 9, tips: '拖动斧头到招牌，|拖动招牌到桥上', says: ['talk1', '招牌都倒了，老板还没到'] },
    { id: 12, says: ['talk1', '桥没了，我游泳上班'], errorTips: '您已游戏失败，不能拖动斧头到桥上' },
    { id: 13, says: ['talk1', '面包软了，我要沉了'], errorTips: '您已游戏失败，不能拖动面包到桥上' },
  ],
  game: {
    meadow: picture(backdrop('street', 'day')),
    farBank: picture(farBank, { at: [0, 9] }),
    office: picture(drawProp('door', { color: 'blue' }), { stands: [0, 10], size: 110 }),
    tree: picture('tree', { stands: [-270, 0], size: 190 }),
    treeNode: area([190, 240], { at: [-270, 115] }),
    shopSign: signboard({ stands: [210, 0], size: 130 }),
    river: picture('river', { at: [0, -185], size: [1472, 400] }),
    water: area([230, 330], { at: [240, -170] }),
    farWater: area([230, 330], { at: [-240, -170] }),
    fishSk: figure(moving({ fish: 'icon:fish' }, { animation: 'hop' }), { at: [230, -230], scale: 1.1, hidden: true }),
    bridge: picture(drawProp('bridge', { broken: 1 }), { at: [0, -400], size: 190 }),
    mainNode: area([150, 450], { at: [10, -235] }),
    itemRoot: results({
      1: stone('icon:snake', 110),
      2: stone('plank', 150),
      3: stone('baseballBat', 150, 80),
      4: stone('icon:crutch', 150, 50),
      5: stone('necktie', 60, 80),
      6: stone('icon:fish', 120),
      7: stone('rope', 130),
      8: stone('wineBottle', 50, 90),
      9: signboard({ size: 130, angle: 80 }),
      10: stone('icon:ring-buoy', 120),
      11: stone('icon:carrot', 110, 40),
      13: stone('icon:bread', 120),
    }),
    zombine3Sk: figure(sleepless({ slots: { gunzi: { icon: 'draw:baseballBat', at: 'handRight', size: 190 } } }), {
      at: [-290, BANK + 20],
      scale: 0.58,
    }),
    zombine1Sk: figure(
      sleepless({
        slots: {
          guaizhang: { icon: 'crutch', at: 'handLeft', size: 170 },
          lingdai: { icon: 'draw:necktie', at: 'chest', size: 120, dy: 30 },
        },
      }),
      { at: [295, BANK + 20], scale: 0.58 },
    ),
    zombine2Sk: figure(sleepless({ slots: { futou: { icon: 'axe', at: 'handRight', size: 130 } } }), {
      at: [-125, BANK + 20],
      scale: 0.58,
    }),
    lifeBuoySk: picture('icon:ring-buoy', { at: [-260, -160], size: 100 }),
    mainSk: figure(man, { at: [0, -420], scale: 0.5 }),
    inWater: inWater(man, 0.5),
    farRef: area([10, 10], { at: [0, 0] }),
    axeSk: figure(moving({ axe: 'icon:axe' }, { animation: 'strike' }), { hidden: true, scale: 0.9 }),
  },
  boxes: {
    fishBox: carried(undefined, { at: [230, -190], size: [120, 100], hidden: true }),
    lifeBuoyBox: carried(undefined, { at: [-260, -160], size: [110, 110] }),
    treePlankBox: carried('plank', { at: [-270, 60], size: 130, reach: [130, 80], hidden: true }),
    shopSignBox: carried(
      drawProp('sign', { plain: 1 }),
      { at: [210, 40], size: 110, angle: -70, hidden: true },
      { zi: name },
    ),
    snakeBox: carried('icon:snake', { at: [-180, 30], size: 90 }),
    batBox: carried(undefined, { at: [-228, BANK + 150], size: [90, 130] }),
    walkingStickBox: carried(undefined, { at: [232, BANK + 150], size: [80, 130] }),
    tieBox: carried(undefined, { at: [300, BANK + 185], size: [80, 90] }),
    axeBox: carried(undefined, { at: [-62, BANK + 150], size: [90, 120] }),
    ropeBox: carried('rope', { stands: [55, FLOOR], size: 96 }),
    wineBottleBox: carried('wineBottle', { at: [140, FLOOR + 60], size: 40, reach: [80, 120] }),
    breadBox: carried('icon:bread', { stands: [215, FLOOR], size: 90 }),
    ginsengBox: carried('icon:carrot', { stands: [-205, FLOOR], size: 90, hidden: true }),
    plantBox: touched('icon:leafy-green', { stands: [-205, FLOOR], size: 90 }),
  },
});
