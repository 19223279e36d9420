// He drives and weeps, and she tells him the way. He is comforted in ten ways, and she goes up with a balloon, from where she sees even better.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const hidden = true;
const ROOF = { at: [-150, 300], size: [230, 84] } as const;
/** A hatch over her head: a lid, and behind it the sky. */
const hatch = (inside: string) =>
  drawing(
    () => rect(0, 0, 230, 84, '#a08a7c', 22) + rect(12, 12, 206, 60, inside, 14),
    () => ({ x: 0, y: 0, width: 230, height: 84 }),
  );

const driver = person('man', {
  pose: 'desk',
  mood: 'cry',
  slots: {
    after_9: { look: 'sunglasses', hidden },
    after_6: { icon: 'teddy-bear', at: 'chest', size: 130, dx: -70, hidden },
  },
  acts: {
    animation: { motion: 'cry', mood: 'cry' },
    right: { motion: 'drive', mood: 'happy' },
    at_win: { motion: 'drive', mood: 'joy' },
    at_win3: { motion: 'cry', mood: 'cry' },
  },
});
const woman = person('woman', {
  pose: 'desk',
  mood: 'angry',
  slots: {
    before_1: { icon: 'hot-beverage', at: 'handRight', size: 90 },
    after_8: { icon: 'lollipop', at: 'handLeft', size: 100, hidden },
    after_11: { icon: 'balloon', at: 'handRight', size: 190, hidden },
    laba: { icon: 'megaphone', at: 'handRight', size: 150, hidden },
  },
  acts: {
    animation: { motion: 'argue', mood: 'angry' },
    at_8: { motion: 'eat', mood: 'love' },
    at_11: { motion: 'dangle', mood: 'shocked' },
    at_12: { motion: 'shout', mood: 'joy', shows: ['laba'] },
  },
});

export default partInfoScene({
  id: 29588,
  name: '司机哭着开车',
  title: '哄好哭着开车的司机',
  levelType: '搞笑',
  view: { at: [0, -115], width: 750 },
  bubbles: {
    talk1: { at: [190, 20], tail: 'right', voice: 'man' },
    talk2: { at: [-190, 20], voice: 'woman' },
    talk3: { at: [-150, 180], voice: 'woman' },
  },
  lines: {
    start: ['talk2', '左转呀，我说的是我的左'],
    start2: ['talk1', '咱俩坐一排，哪来两个左'],
    not_11: ['talk1', '先把我哄好，再把天窗打开'],
    lose: ['talk1', '我现在连耳朵都哭了'],
    win: ['talk1', '终于清静了，我都会左转了'],
    win2: ['talk3', '上面看得真清楚，前面左转'],
    win3: ['talk1', '完了，这下全城都知道我不会开'],
  },
  steps: [
    { id: 1, tips: '拖动咖啡给司机', says: ['talk1', '真苦，但没我苦'] },
    { id: 2, tips: '点击旋钮', says: ['talk1', '座椅会按摩，它比你温柔'] },
    { id: 3, tips: '点击收音机', says: ['talk1', '这首好听，路也不堵了'] },
    { id: 4, tips: '上滑纸箱，拖动鸡腿给司机', says: ['talk1', '好吃，眼泪正好当盐'] },
    { id: 5, tips: '拖动纸巾给司机', says: ['talk1', '擦干净了，原来前面是红灯'] },
    { id: 6, tips: '点击行李箱，拖动小熊给司机', says: ['talk1', '它不认路，所以不说话'] },
    { id: 7, tips: '上滑手提包，拖动钱包给司机', says: ['talk1', '这不是我丢了三年的私房钱吗'] },
    { id: 8, tips: '拖动棒棒糖给女人', says: ['talk2', '唔，唔唔唔唔'] },
    { id: 9, tips: '拖动墨镜给司机', says: ['talk1', '戴上它，哭也像在耍帅'] },
    { id: 10, tips: '左滑天窗', says: ['talk2', '开天窗干嘛，我头发刚做的'] },
    { id: 11, tips: '拖动气球给女人', says: ['talk2', '等等，我安全带呢'] },
    { id: 12, says: ['talk2', '喂喂，左转左转左转'], errorTips: '您已游戏失败，不能点击大喇叭' },
  ],
  game: {
    car: picture(backdrop('carInside', 'day')),
    before_10: picture(hatch('#cdbcae'), ROOF, { name: words('天窗', { letters: 34, color: '#7a6353' }) }),
    after_10: picture(hatch('#6fc8ff'), { ...ROOF, hidden }),
    nvSk: figure(woman, { at: [-190, -500], scale: 1.28 }),
    mainSk: figure(driver, { at: [190, -500], scale: 1.28 }),
    fangxiangpan: picture('steeringWheel', { at: [190, -375], size: 190 }),
    mainNode: area([280, 400], { at: [190, -200] }),
    nvNode: area([260, 400], { at: [-190, -200] }),
    dashboard: picture(drawProp('counter', { color: 'plum' }), { at: [0, -575], size: [900, 320] }),
    bao: picture('icon:handbag', { at: [-300, -600], size: 110 }),
  },
  boxes: {
    skylightBox: touched(ROOF.size, { at: ROOF.at }),
    coffeeBox: carried(undefined, { at: [33, -187], size: [110, 120], inHand: 'icon:hot-beverage' }),
    rightSwitchBox: touched('icon:control-knobs', { at: [60, -500], size: 100 }),
    leftSwitchBox: touched('icon:megaphone', { at: [-65, -500], size: 100 }),
    soundBox: touched('icon:radio', { at: [300, -500], size: 110 }),
    garbage1Box: touched('carton', { at: [180, -620], size: 110 }),
    foodBox: carried('icon:poultry-leg', { at: [180, -590], size: 100, hidden }),
    paperBox: carried('icon:roll-of-paper', { at: [180, -495], size: 90 }),
    trunkBox: touched('suitcase', { at: [300, -615], size: 100 }),
    teddyBox: carried('icon:teddy-bear', { at: [300, -610], size: 110, hidden }),
    handbagBox: touched([120, 120], { at: [-300, -600] }),
    welletBox: carried('icon:purse', { at: [-300, -560], size: 90, hidden }),
    lollipopBox: carried('icon:lollipop', { at: [-185, -495], size: 90 }),
    glassesBox: carried('icon:sunglasses', { at: [-60, -615], size: 100, reach: [100, 80] }),
    balloon2Box: carried('icon:balloon', { at: [60, -615], size: 100 }),
  },
});
