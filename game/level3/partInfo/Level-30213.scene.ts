// Two parents on a business trip watch by video how their son eats. He does, and they forget to hang up before they eat themselves.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const SCREEN = 50;
const FRIDGE = { stands: [314, -331], scale: 0.72 } as const;
const DOOR = { stands: [-310, -350], size: 150 } as const;
const POT = { stands: [295, -660], size: 150 } as const;
const DRAWERS = { stands: [-290, -650], size: 150 } as const;

const boy = person('boy', {
  mood: 'bored',
  pose: 'desk',
  slots: { full: { look: 'puffyCheeks', hidden: true } },
  acts: {
    right: { motion: 'eat', mood: 'happy', shows: ['full'], seconds: 0.8 },
    at_9: { motion: 'drink', mood: 'joy' },
    at_win: { motion: 'happy', mood: 'joy' },
    at_win4: { motion: 'point', mood: 'shocked' },
  },
});
const parent = (who: 'father' | 'mother') =>
  person(who, {
    pose: 'desk',
    mood: 'neutral',
    slots: { after_win3: { icon: 'draw:cupNoodles', at: 'handRight', size: 130, hidden: true } },
    acts: {
      while_each: { motion: 'point', mood: 'happy' },
      while_lose: { motion: 'angry', mood: 'angry' },
      at_win2: { motion: 'wave', mood: 'love' },
      at_win3: { motion: 'eat', mood: 'joy', seconds: 0.7 },
      at_win4: { motion: 'still', mood: 'shocked' },
    },
  });
const blows = component('NodeAnimation', { motion: 'beat', size: 8, seconds: 1.2 });

/** A heap of eight, of which the uppermost goes first. */
const riceBall = (x: number, y: number) => picture('icon:rice-ball', { at: [x, y], size: 54 });

export default partInfoScene({
  id: 30213,
  name: '爸妈看你吃饭',
  title: '让孩子吃完八个饭团',
  levelType: '动脑',
  view: { at: [0, -385], width: 750 },
  bubbles: {
    talk1: { at: [30, -205], voice: 'boy' },
    talk2: { at: [-75, 210], voice: 'man' },
    talk3: { at: [80, 205], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['talk2', '老婆你看这些小孩都在好好吃饭', 2.5],
    start2: ['talk3', '还没呢，这里就有一个没好好吃饭的', 2.5],
    each: ['talk2', '老婆你看他真的好好在吃饭', 2.5],
    each_2: ['talk3', '慢点，你爸看饿了'],
    each_3: ['talk2', '谁饿了，我们晚上吃的大餐'],
    each_4: ['talk3', '对，大餐，别看桌子'],
    dirty: ['talk1', '屏幕擦干净了，妈，那是泡面吗'],
    lose: ['talk3', '我就知道你不肯好好吃饭', 1.5],
    win: ['talk1', '吃完了，一粒都没剩'],
    win2: ['talk3', '真乖，那爸妈挂了啊'],
    win3: ['talk2', '快快快，泡面要坨了'],
    win4: ['talk1', '爸，妈，视频没挂'],
    towel: ['talk1', '我嘴不脏，电视脏'],
  },
  vain: { mainNode: { towelBox: 'towel' }, phoneBox: ['talk1', '手机黑着，没下饭的看'] },
  steps: [
    { id: 1, tips: '拖动辣椒给孩子', says: ['talk1', '好辣，快拿饭堵嘴'], next: ['talk1', '嘴肿了，下一口更大'] },
    { id: 2, tips: '拖动鸡腿给孩子', says: ['talk1', '一口肉两口饭，骨头都香'], next: ['talk1', '肉没了，饭还有'] },
    {
      id: 6,
      tips: '双击手机',
      says: ['talk1', '看人吃播，他一口我一口'],
      next: ['talk1', '他吃了八碗，我认输'],
    },
    { id: 7, tips: '双击空调', says: ['talk1', '一凉快，肚子就醒了'], next: ['talk1', '肚子又睡了'] },
    { id: 8, tips: '长按锅盖', says: ['talk1', '锅一开，隔壁都来敲门'], next: ['talk1', '别开门，不够分'] },
    {
      id: 5,
      tips: '下滑抽屉，拖动辣酱给孩子',
      says: ['talk1', '拌上这个，鞋垫都好吃'],
      next: ['talk1', '我说着玩的，不吃鞋垫'],
    },
    {
      id: 3,
      tips: '双击冰箱，拖动樱桃给孩子',
      says: ['talk1', '酸得流口水，正好泡饭'],
      next: ['talk1', '牙软了，饭也得软点'],
    },
    {
      id: 4,
      tips: '双击冰箱，拖动香蕉给孩子',
      says: ['talk1', '香蕉当勺子，勺子也能吃'],
      next: ['talk1', '勺子吃完了，咋办'],
    },
    { id: 9, says: ['talk1', '一杯可乐下去，饱了'], errorTips: '您已游戏失败，不能拖动可乐给孩子' },
  ],
  game: {
    room: picture(backdrop('livingRoom', 'evening')),
    tv: picture(drawProp('television', { on: 1, screen: '#ffe3b0' }), { at: [0, SCREEN + 20], size: 500 }),
    nanSk: figure(parent('father'), { at: [-75, -195], scale: 0.7 }),
    mamaSk: figure(parent('mother'), { at: [80, -195], scale: 0.68 }),
    noodles: picture('cupNoodles', { at: [190, -30], size: 60 }),
    picture1: picture('stain', { at: [185, -20], size: 130 }),
    console: picture('counter', { stands: [0, -260], size: 420 }),
    airSk1: picture(drawProp('wind'), { at: [-180, 120], size: 130, hidden: true, has: [blows] }),
    refrigerator2: picture(
      drawProp('fridge', { open: 1, inside: ['glass-of-milk', 'cheese-wedge', 'egg', 'leafy-green'] }),
      { ...FRIDGE, hidden: true },
    ),
    door: picture(drawProp('door', { open: 1 }), { ...DOOR, hidden: true }),
    drawer2: picture(drawProp('drawers', { open: 1 }), { ...DRAWERS, hidden: true }),
    pot: picture('soup', POT),
    airSk2: picture(drawProp('steam'), { at: [295, -520], size: 120, hidden: true, has: [blows] }),
    mainSk: figure(boy, { at: [0, -590], scale: 1.2 }),
    mainNode: area([260, 260], { at: [0, -340] }),
    table: picture('table', { stands: [0, -690], size: 470 }),
    rice: picture('plate', { at: [0, -507], size: 230 }),
    rice1: riceBall(0, -420),
    rice2: riceBall(-28, -454),
    rice3: riceBall(28, -454),
    rice4: riceBall(-56, -488),
    rice5: riceBall(56, -488),
    rice6: riceBall(-19, -488),
    rice7: riceBall(19, -488),
    rice8: riceBall(0, -492),
    phone2: picture(drawProp('phone', { on: 1, show: 'steaming-bowl' }), {
      at: [165, -500],
      size: 70,
      hidden: true,
    }),
  },
  boxes: {
    airBox: touched('airConditioner', { at: [-245, 215], size: 210 }),
    doorBox: touched('door', DOOR),
    towelBox: carried('towel', { at: [-310, -200], size: 100, hidden: true }),
    refrigeratorBox: touched('fridge', FRIDGE),
    plumBox: carried('icon:cherries', { at: [290, -170], size: 84, hidden: true }),
    bananaBox: carried('icon:banana', { at: [290, -270], size: 90, hidden: true }),
    coverBox: touched('lid', { at: [295, -560], size: 150 }),
    drawerBox: touched('drawers', DRAWERS),
    sauceBox: carried('sauceJar', { at: [-290, -530], size: 80, hidden: true }),
    phoneBox: touched('phone', { at: [165, -500], size: 70 }),
    chilliBox: carried('icon:hot-pepper', { at: [-180, -500], size: 84 }),
    chickenWingBox: carried('icon:poultry-leg', { at: [-165, -620], size: 100 }),
    colaBox: carried('icon:cup-with-straw', { at: [165, -620], size: 90 }),
  },
});
