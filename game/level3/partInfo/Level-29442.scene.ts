// Four pilgrims have mixed up all that tells them apart, which was the safest thing they could do. The photographer is a demon.

import { animal, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const hidden = true;
const GROUND = -450;
const HOOP = { icon: 'draw:hulaHoop', at: 'head', size: 92, dy: 46, color: 'gold' } as const;
const BEADS = { icon: 'prayer-beads', at: 'chest', size: 96 } as const;
const CASE = { stands: [-285, -490], size: 120 } as const;

const monkey = animal('monkey', {
  mood: 'smug',
  slots: {
    jingu: { ...HOOP, hidden },
    fozhu: BEADS,
    bang: { icon: 'draw:magicStaff', at: 'handRight', size: 240, turn: -34, hidden },
  },
  acts: { jing: { motion: 'scared', mood: 'shocked' } },
});
const pig = animal('pig', {
  mood: 'happy',
  slots: {
    jiasha: { wear: 'robe', color: 'red' },
    jingu: HOOP,
    baozi: { icon: 'draw:steamedBun', at: 'face', size: 80, dy: 26 },
    pa: { icon: 'draw:rake', at: 'handRight', size: 170, turn: -34, hidden },
  },
  acts: { jing: { motion: 'scared', mood: 'shocked' } },
});
const monk = person('man', {
  hair: 'none',
  wears: 'robe',
  color: 'yellow',
  slots: {
    face: { face: 'asleep' },
    zhengyan: { face: 'happy', hidden },
    jiasha: { wear: 'robe', color: 'red', hidden },
    pa: { icon: 'draw:rake', at: 'handLeft', size: 190, turn: -34, dy: 20 },
  },
  acts: { jing: { motion: 'scared', mood: 'shocked' } },
});
const friar = person('man', {
  hair: 'messy',
  wears: 'robe',
  color: 'navy',
  mood: 'worried',
  slots: {
    huzi: { look: 'beard', color: 'brown' },
    fozhu: { ...BEADS, hidden },
    bang: { icon: 'draw:magicStaff', at: 'handLeft', size: 240, turn: -34 },
    xingli: { icon: 'luggage', at: 'handLeft', size: 150, hidden },
  },
  acts: { jing: { motion: 'scared', mood: 'shocked' } },
});
const demon = person('witch', {
  mood: 'evil',
  slots: { zhaopian: { icon: 'draw:photo', size: 120 } },
  acts: { xiao: { motion: 'laugh', mood: 'evil' } },
});

export default partInfoScene({
  id: 29442,
  name: '八戒戴了紧箍',
  title: '帮师徒四人拍好合影',
  loses: { seconds: 180 },
  levelType: '找茬',
  photo: '西天取经留念',
  view: { at: [0, -150], width: 750 },
  bubbles: {
    talk1: { at: [-270, -20], voice: 'boy' },
    talk2: { at: [-80, -40], voice: 'man' },
    talk3: { at: [100, 60], tail: 'right', voice: 'man' },
    talk4: { at: [270, 60], tail: 'right', voice: 'oldMan' },
    talk5: { at: [0, 110], voice: 'woman' },
  },
  lines: {
    start: ['talk5', '各位站好，东西拿自己的，别穿错'],
    win: ['talk5', '可算认清了，哪个是唐僧'],
    win2: ['talk1', '妖怪，照片先发我一张'],
  },
  vain: { shaseng: ['talk4', '大师兄说得对，二师兄说得也对'], houzi: ['talk1', '我怎么这么高，你别管'] },
  steps: [
    { id: 1, tips: '拖动二师兄身上的袈裟给师父', says: ['talk2', '还你，勒得我少吃半碗'] },
    { id: 2, tips: '拖动二师兄头上的紧箍给大师兄', says: ['talk1', '我就说今天头怎么不疼'] },
    { id: 3, tips: '拖动大师兄胸前的佛珠给沙师弟', says: ['talk4', '佛珠回来了，差点被他盘成弹珠'] },
    { id: 4, tips: '拖动沙师弟手里的金箍棒给大师兄', says: ['talk4', '快拿走，一万三千斤，我手都麻了'] },
    { id: 5, tips: '拖动师父手里的钉耙给二师兄', says: ['talk3', '为师刚才用它梳头，梳了个空'] },
    { id: 6, tips: '拖动大师兄脚下的行李给沙师弟', says: ['talk1', '别抽呀，我垫脚用的'] },
    { id: 7, tips: '点击二师兄嘴里的包子', says: ['talk2', '我没吃，我在给它保温'] },
    { id: 8, tips: '点击师父闭着的眼睛', says: ['talk3', '为师没睡，念到第三页了'] },
  ],
  game: {
    hill: picture(backdrop('meadow')),
    xingli: picture('icon:luggage', CASE),
    houzi: figure(monkey, { at: [-285, GROUND + 80], scale: 1.05 }),
    bajie: figure(pig, { at: [-100, GROUND], scale: 1.2 }),
    shifu: figure(monk, { at: [95, GROUND], scale: 0.92 }),
    shaseng: figure(friar, { at: [275, GROUND], scale: 0.92 }),
    yaojing: figure(demon, { at: [0, -560], scale: 1.15, hidden }),
  },
  boxes: {
    jiashaBox: carried(undefined, { at: [-100, -375], size: [130, 120], inHand: 'icon:kimono' }),
    jinguBox: carried(undefined, { at: [-95, -85], size: [160, 80], inHand: 'hulaHoop' }),
    fozhuBox: carried(undefined, { at: [-285, -240], size: [110, 90], inHand: 'icon:prayer-beads' }),
    bangBox: carried(undefined, { at: [205, -210], size: [90, 190], inHand: 'magicStaff' }),
    paBox: carried(undefined, { at: [-15, -220], size: [140, 120], inHand: 'rake' }),
    xingliBox: carried(undefined, { at: [-285, -430], size: [120, 120], inHand: 'icon:luggage' }),
    baoziBox: touched([120, 80], { at: [-100, -215] }),
    yanjingBox: touched([130, 90], { at: [95, -75] }),
  },
});
