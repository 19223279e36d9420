// Two tailors sell clothes that only clever people can see, and the emperor comes for his. He pays with money of the same kind.

import { oval, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { clothesline, DOOR, door, doorScene } from './doorCheck.scene.ts';

const hidden = true;
const hanger = 'coatHanger';

/** A roll of cloth, with its end hanging out. */
const bolt = drawing(
  () =>
    rect(20, 0, 120, 56, '#4f8fd8', 26) +
    rect(30, 28, 104, 52, '#6aa8ea', 5) +
    rect(30, 66, 104, 6, '#ffd76a') +
    oval(24, 28, 20, 28, '#3b74b8') +
    oval(24, 28, 11, 16, '#8fc0f2') +
    oval(24, 28, 4, 7, '#3b74b8'),
  () => ({ x: 4, y: 0, width: 136, height: 80 }),
);

const master = person('oldMan', {
  wears: 'nothing',
  mood: 'smug',
  slots: {
    before_9: { wear: 'scholar', color: 'teal' },
    after_9: { wear: 'pyjamas', color: 'white', hidden },
    chi: { icon: 'draw:tapeMeasure', at: 'handRight', size: 80 },
  },
  acts: {
    at_9: { motion: 'handsOnHips', mood: 'smug' },
    at_win: { motion: 'bow', mood: 'joy' },
    at_win3: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'shake', mood: 'scared' },
  },
});
const mate = person('boy', {
  wears: 'scholar',
  color: 'green',
  hair: 'topknot',
  mood: 'worried',
  slots: { before_7: { icon: 'draw:apron', at: 'chest', size: 150 } },
  acts: { at_7: { motion: 'dance', mood: 'smug' }, at_win4: { motion: 'think', mood: 'worried' }, at_lose: 'cry' },
});
const emperor = person('emperor', {
  wears: 'nothing',
  mood: 'smug',
  slots: {
    before_win: { wear: 'emperor' },
    after_win: { wear: 'pyjamas', color: 'red', hidden },
    hat: { look: 'emperorHat' },
  },
  acts: {
    at_come: { motion: 'walk', mood: 'smug' },
    at_win: { motion: 'dance', mood: 'joy' },
    at_win2: { motion: 'give', mood: 'smug' },
    at_win3: { motion: 'wave', mood: 'smug' },
    at_lose: { motion: 'argue', mood: 'angry' },
    at_lose2: { motion: 'walk', mood: 'angry', view: 'side' },
  },
});

export default doorScene({
  id: 29057,
  name: '柜子里有名堂',
  title: '把布全换成隐形布再开门',
  levelType: '动脑',
  view: { at: [0, -110], width: 750 },
  sounds: { once_guizi: { sound: 'done' } },
  bubbles: {
    talk1: { at: [-175, 55], who: 'shifu' },
    talk2: { at: [230, 95], who: 'guest', tail: 'right' },
    talk3: { at: [25, -70], who: 'tudi' },
  },
  lines: {
    start: ['talk1', '皇上来取新衣了，咱一针没缝'],
    start2: ['talk3', '师父，真布收走，就说聪明人才看得见'],
    not_12: ['talk3', '师父，还有没弄好的呢'],
    win: ['talk2', '好衣裳，凉快，朕买了'],
    win2: ['talk2', '一万两，收好'],
    win3: ['talk1', '皇上，您手里没钱呀'],
    win4: ['talk3', '师父，聪明人才看得见'],
    nearly: ['talk2', '别的都看不见，这个朕看得见'],
    lose_11: ['talk2', '别的都挺好，朕的龙袍呢'],
    lose: ['talk2', '这块破布朕看得见，你骗谁'],
    lose2: ['talk1', '皇上慢走，明天保证看不见'],
  },
  vain: { guizi: ['talk3', '柜门要敲两下，里面空得满满的'], yijia: ['talk3', '这件是龙袍，得挂绳子上'] },
  tray: { what: hanger, count: 11, size: 96 },
  room: {
    shop: picture(backdrop('room'), { tint: '#efe0ff' }),
    men: door('palaceGate'),
    chuang: picture('window', { at: [-260, 215], size: 170 }),
    sheng: picture(clothesline, { at: [25, 338], size: 370 }),
    yizi: picture('table', { stands: [-290, -330], size: 150 }),
  },
  scene: {
    shifu: figure(master, { at: [-175, -420], scale: 0.9 }),
    tudi: figure(mate, { at: [25, -430], scale: 0.82 }),
    guest: figure(emperor, { at: [230, -420], scale: 0.92, hidden }),
  },
  openers: {
    guizi: {
      by: 'double',
      was: 'wardrobe',
      now: drawProp('wardrobe', { open: 1, inside: [] }),
      stands: [60, -187],
      scale: 0.8,
      says: ['talk3', '师父，柜里那件最贵，我没看见'],
    },
  },
  things: { yijia: { what: hanger, at: [60, -10], size: 120, behind: 'guizi' } },
  goes: { win: { tudi: [-25, -430], talk3: [-25, -70] }, lose2: { guest: [640, -420] } },
  steps: [
    {
      id: 1,
      tips: '拖动衣架到窗帘',
      says: '新款窗帘，一点不挡光',
      at: [-260, 215],
      size: 200,
      was: 'curtains',
      now: ['sparkles', 70],
    },
    {
      id: 2,
      tips: '拖动衣架到桌布',
      says: '桌布洗都不用洗',
      on: [-290, -330],
      size: 150,
      was: drawProp('table', { cloth: '#f78fb0' }),
      now: ['sparkles', 70],
    },
    {
      id: 3,
      tips: '拖动衣架到裙子',
      says: '这条裙子百搭，配啥都一样',
      at: [-95, 280],
      size: 125,
      was: 'icon:dress',
      now: hanger,
    },
    {
      id: 4,
      tips: '拖动衣架到袜子',
      says: ['talk3', '袜子穿了跟没穿一样'],
      at: [100, 300],
      size: 90,
      was: 'icon:socks',
      now: ['sparkles', 70],
    },
    {
      id: 5,
      tips: '拖动衣架到地毯',
      says: '地毯真薄，踩着像地',
      on: [-90, -465],
      size: 170,
      was: 'carpet',
      now: ['sparkles', 80],
    },
    {
      id: 6,
      tips: '拖动衣架到帽子',
      says: '帽子透气，头发都晒得到',
      on: [-320, -455],
      size: 100,
      was: 'icon:womans-hat',
      now: ['sparkles', 70],
    },
    {
      id: 7,
      tips: '拖动衣架到徒弟的围裙',
      says: ['talk3', '我的围裙呢，哦，真好看'],
      area: [130, 150, { at: [25, -240] }],
    },
    {
      id: 8,
      tips: '拖动衣架到布料',
      says: ['talk3', '这匹布十两，小心别踩着'],
      on: [140, -455],
      size: 110,
      was: bolt,
      now: ['sparkles', 80],
    },
    {
      id: 9,
      tips: '拖动衣架到师父的长衫',
      says: '我也穿上新款，就是有点透风',
      area: [150, 340, { at: [-175, -170] }],
    },
    {
      id: 10,
      tips: '拖动衣架到围巾',
      says: '围巾戴上，脖子都没感觉',
      at: [180, 290],
      size: 100,
      was: 'icon:scarf',
      now: ['sparkles', 70],
    },
    {
      id: 11,
      tips: '双击柜子，|拖动柜里的衣架到绳子',
      says: '龙袍挂好了，别碰掉扣子',
      area: [370, 170, { at: [25, 300] }],
      at: [10, 285],
      size: 130,
      now: hanger,
      takes: 'yijia',
      behind: 'guizi',
    },
    { id: 12, tips: '最后拖动衣架到门', says: '皇上驾到，快把没有的都摆好', area: DOOR },
  ],
});
