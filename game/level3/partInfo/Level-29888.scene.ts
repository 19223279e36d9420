// A killer has seen somebody in the bathtub. He has forgotten that she
// was his last victim, and she only waits until the mirror breaks.

import { recoloured } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  component,
  cover,
  figure,
  group,
  picture,
  portrait,
  seatIn,
} from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const FLOOR = -645;
const TUB = [135, -455] as const;
const TUB_SCALE = 1.3;
const MIRROR = [-178, 265] as const;
const LAMP = { at: [20, 330], size: 90 } as const;
const hidden = true;

const girl = person('woman', {
  hair: 'long',
  skin: 'pale',
  pose: 'floor',
  mood: 'shy',
  wears: 'sundress',
  color: 'white',
  slots: {
    cap: { icon: 'draw:showerCap', color: 'white', at: 'head', size: 180, dy: 66, hidden },
    wet: { look: 'wet', hidden },
  },
  acts: {
    animation: { motion: 'lookAround', mood: 'shy' },
    while_5: { motion: 'idle', mood: 'smug', shows: ['cap'] },
    while_5_2: { motion: 'idle', mood: 'smug', shows: ['cap'] },
    while_12: { motion: 'scared', mood: 'shocked', shows: ['wet'] },
    at_back: { motion: 'scared', mood: 'shocked' },
  },
});
/** Out of the water, and not on her feet. */
const risen = person('woman', {
  hair: 'long',
  skin: 'pale',
  wears: 'sundress',
  color: 'white',
  shoes: 'none',
  slots: { wet: { look: 'wet' } },
  acts: { animation: { motion: 'haunt', mood: 'smug' }, at_win3: { motion: 'haunt', mood: 'love' } },
});
const killer = person('man', {
  hair: 'slick',
  wears: 'trenchCoat',
  color: 'black',
  mood: 'evil',
  slots: {
    torch: { icon: 'flashlight', at: 'handRight', size: 110 },
    towel: { icon: 'draw:towel', at: 'face', size: 190, hidden },
    cloud: { icon: 'draw:steam', at: 'face', size: 190, hidden },
    wet: { look: 'wet', hidden },
  },
  acts: {
    animation: 'lookAround',
    while_1: { motion: 'still', mood: 'wink' },
    while_2: { motion: 'lookAround', mood: 'joy' },
    while_3: { motion: 'idle', mood: 'neutral' },
    while_4: { motion: 'nod', mood: 'love' },
    while_6: { motion: 'shake', shows: ['towel'] },
    while_7: { motion: 'idle', mood: 'disgusted' },
    while_8: { motion: 'pinchNose', mood: 'disgusted', hides: ['torch'] },
    while_9: { motion: 'idle', mood: 'shy' },
    while_10: { motion: 'dance', mood: 'love', shows: ['cloud'] },
    while_12: { motion: 'scared', mood: 'cold', shows: ['wet'] },
    at_lose: { motion: 'point', mood: 'joy', shows: ['wet'] },
    at_away: 'walk',
    at_back: { motion: 'point', mood: 'smug' },
    at_win: { motion: 'scared', mood: 'shocked' },
    at_win2: { motion: 'scared', mood: 'cry' },
    at_win3: { motion: 'cry', mood: 'cry' },
  },
});
/** Blue water becomes red, and steams. */
const steaming = drawProp('icon:shower', { over: 'steam' });
const hotShower = drawing(
  () => recoloured('0 0 1 0 0 0.3 0.5 0 0 0 1 0 0 0 0 0 0 0 1 0', steaming.svg()),
  steaming.box,
);
const swims = component('NodeAnimation', { size: 8, seconds: 2 });
const over = (what: Parameters<typeof picture>[0], size = 150) =>
  picture(what, { at: [125, -262], size, hidden, has: [swims] });

/** In the foam up to her shoulders. */
const seat = seatIn('bathtub', TUB, girl, TUB_SCALE);
const DUCKS = { ...seat, at: [seat.at[0], seat.at[1] - 85] } as const;

export default partInfoScene({
  id: 29888,
  name: '帮女孩躲藏坏人',
  title: '帮女孩躲藏坏人',
  levelType: '动脑',
  ownCues: ['hot', 'flat'],
  bubbles: {
    talk1: {
      at: [120, 5],
      who: ['after_win', 'while_4', 'while_8', 'while_9', 'mainSk', 'mainNode'],
      tail: 'right',
      voice: 'ghost',
    },
    talk2: { at: [-200, 95], who: 'nanSk' },
  },
  lines: {
    start: ['talk2', '刚才浴缸里好像有个女人'],
    start2: ['talk1', '怎么又是他，快帮我藏起来'],
    awake: ['talk2', '凉死我了，这下眼睛都亮了'],
    lose: ['talk2', '果然有人，咱俩见过吧'],
    away: ['talk2', '是不是在那边，我去看看'],
    mirror: ['talk1', '快，镜子还镇着我，柜里有硬家伙', 4.5],
    back: ['talk2', '原来你还在这，我回来了'],
    win: ['talk1', '他忘了，上回吓跑他的就是我'],
    win2: ['talk2', '你不是人，救命呀'],
    win3: ['talk1', '别走呀，先帮我递下毛巾'],
    wall: ['talk1', '镜子厚，得拿硬的敲'],
    ball: ['talk1', '球太鼓了，扎一下才能戴'],
    not_5: ['talk1', '球太鼓了，扎一下才能戴'],
    door: ['talk1', '柜门一响他就听见，等他走开'],
    cold: ['talk2', '谁呀，碰我一下怪冷的'],
  },
  vain: {
    mainNode: {
      towelBox: ['talk1', '我不冷，拿去盖他脸上'],
      showerHeadBox: ['talk1', '水是凉的，谁冲谁精神'],
      hammerBox: ['talk1', '别砸我，砸镜子'],
      cactusBox: ['talk1', '别扎我，扎那个球'],
    },
    before_away: { mainNode: { else: ['talk1', '我出不来，别让他看见我'] } },
    after_hot: { mainNode: { showerHeadBox: ['talk1', '我够热了，去冲他'] } },
    before_flat: { ballBox: 'ball' },
    cabinetBox: 'door',
    mirrorFrame: 'wall',
    nanSk: { cactusBox: ['talk2', '哎哟，谁扎我'], else: 'cold' },
  },
  steps: [
    {
      id: 1,
      gone: true,
      tips: '拖动鸭子给女孩',
      says: ['talk1', '鸭子你顶着，我下潜'],
      next: ['talk1', '他跟鸭子对视，先眨眼了'],
    },
    { id: 2, tips: '点击灯', says: ['talk1', '灯一关，就没我这个人了'], next: ['talk1', '他以为跳闸了，还挺高兴'] },
    {
      id: 3,
      gone: true,
      tips: '拖动报纸给女孩',
      says: ['talk1', '报纸盖上，我是旧闻'],
      next: ['talk1', '他还真看，那是八年前的天气'],
    },
    {
      id: 4,
      gone: true,
      tips: '拖动花给女孩',
      says: ['talk1', '我现在是一盆花'],
      next: ['talk1', '他看上这盆花了，可别搬走'],
    },
    {
      id: 5,
      tips: '拖动仙人掌到皮球，|拖动皮球给女孩',
      says: ['talk1', '扎扁了，正好当浴帽'],
      next: ['talk1', '漏气的是球，不是我'],
    },
    { id: 6, tips: '拖动毛巾给坏人', says: ['talk1', '盖住他，他以为天黑了'], next: ['talk2', '今天天黑得真急'] },
    {
      id: 7,
      gone: true,
      tips: '拖动肥皂给女孩',
      says: ['talk1', '泡泡多了，我就少了'],
      next: ['talk1', '他嫌浴缸没冲干净，不看了'],
    },
    {
      id: 8,
      gone: true,
      tips: '拖动垃圾袋给女孩',
      says: ['talk1', '垃圾袋挡前面，谁也不想翻'],
      next: ['talk1', '他臭得舌头都吐出来了'],
    },
    {
      id: 9,
      gone: true,
      tips: '长按河豚，|拖动河豚给女孩',
      says: ['talk1', '它鼓着脸，替我站岗'],
      next: ['talk1', '它瞪赢了，他不看了'],
    },
    {
      id: 10,
      tips: '点击热水器，|拖动花洒给坏人',
      says: ['talk1', '热气一熏，他啥也看不见'],
      next: ['talk1', '他说到仙境了，别叫醒他'],
    },
    {
      id: 11,
      tips: '点击柜子，|拖动锤子到镜子',
      says: ['talk1', '碎碎平安，我能出来了'],
      errorTips: '缺少步骤：点击柜子，拖动锤子到镜子',
    },
    { id: 12, says: ['talk1', '凉水溅我脸上，气都喘不上来'], errorTips: '您已游戏失败，不能把凉水浇给坏人' },
  ],
  game: {
    bathroom: picture(backdrop('bathroom')),
    lamp: picture('icon:light-bulb', LAMP),
    mirrorFrame: area([190, 190], { at: MIRROR }),
    before_11: picture('talisman', { at: MIRROR, size: 62 }),
    after_11: group(
      {
        face: picture(
          portrait(
            person('woman', { hair: 'long', skin: 'pale', mood: 'joy', wears: 'sundress', color: 'white' }),
            '#cfe3f5',
          ),
          { size: 170 },
        ),
        broken: picture('crack', { size: 150, opacity: 150 }),
      },
      { at: MIRROR, hidden },
    ),
    cabinet: picture(drawProp('cupboard', { open: 1 }), { stands: [0, 165], size: 150, hidden }),
    temperature: picture('steam', { at: [150, 335], size: 90, hidden, has: [swims] }),
    tubBack: picture(drawProp('bathtub', { part: 'back' }), { stands: [TUB[0], TUB[1] - 52], scale: TUB_SCALE }),
    mainSk: figure(girl, DUCKS),
    tubFront: picture(drawProp('bathtub', { part: 'front', bubbles: true }), {
      stands: [TUB[0], TUB[1] - 52],
      scale: TUB_SCALE,
    }),
    foam: picture('foam', { at: [50, -292], size: 200 }),
    while_1: over('icon:duck'),
    while_3: over('icon:newspaper', 190),
    while_4: over('icon:bouquet', 190),
    while_7: over('foam', 260),
    while_8: over('rubbishBag', 190),
    while_9: over('icon:blowfish', 180),
    after_win: figure(risen, { at: [135, -330], scale: 0.85, hidden }),
    nanSk: figure(killer, { at: [-215, -400], scale: 0.85 }),
    while_12: picture('icon:shower', { at: [-315, 85], size: 110, scale: [-1, 1], hidden }),
    lampOff: picture('icon:light-bulb', { ...LAMP, tint: '#5d5a70', name: 'while_2', hidden }),
    while_2: cover({ opacity: 130, hidden }),
    mainNode: area([360, 330], { at: [130, -250] }),
    nanSkNode: area([210, 440], { at: [-215, -190] }),
    after_lose: group({ mark: picture('exclamation', { at: [-110, 60], size: 80 }) }, { hidden }),
    after_back: group({ mark: picture('exclamation', { at: [190, -60], size: 80 }) }, { hidden }),
  },
  boxes: {
    lampBox: touched([90, 90], { at: LAMP.at }),
    geyserBox: touched('waterHeater', { at: [150, 220], size: 120 }),
    cabinetBox: touched('cupboard', { stands: [0, 165], size: 150 }),
    hammerBox: carried('icon:hammer', { at: [0, 225], size: 110, hidden }),
    Mirror: area([190, 200], { at: MIRROR, through: true }),
    showerHeadBox: carried(
      undefined,
      { at: [310, 130], size: [110, 110] },
      { before_hot: picture('icon:shower', { size: 110 }), after_hot: picture(hotShower, { size: 100, hidden }) },
    ),
    pufferNode: touched('icon:blowfish', { stands: [-310, -530], size: 74 }),
    pufferBox: carried('icon:blowfish', { stands: [-310, -530], size: 120, hidden }),
    towelBox: carried('towel', { stands: [-320, FLOOR], size: 100 }),
    duckBox: carried('icon:duck', { stands: [-215, FLOOR], size: 90 }),
    paperBox: carried('icon:newspaper', { stands: [-115, FLOOR], size: 90 }),
    flowersBox: carried('icon:bouquet', { stands: [-15, FLOOR], size: 95 }),
    soapBox: carried('icon:soap', { stands: [85, FLOOR], size: 90 }),
    cactusBox: carried('icon:cactus', { stands: [180, FLOOR], size: 85 }),
    ballBox: carried('icon:volleyball', { stands: [290, FLOOR], size: 120 }),
    plasticBagBox: carried('rubbishBag', { stands: [-190, -530], size: 100 }),
  },
});
