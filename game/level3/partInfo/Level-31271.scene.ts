// Grandfather sits on a stool, and whatever is pushed under it lifts him
// to his cat. It fled up there from his violin, which he brings along.

import { pair, rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, results, touched } from './partInfo.scene.ts';

const hidden = true;
const [LEFT, RIGHT, GROUND] = [-285, 285, -650];

const grandfather = person('oldMan', {
  pose: 'sit',
  mood: 'happy',
  slots: { violin: { icon: 'icon:violin', at: 'handLeft', size: 150 } },
  acts: {
    animation: { motion: 'lookAround', mood: 'happy' },
    right: { motion: 'clap', mood: 'joy' },
    falls: { motion: 'float', mood: 'shocked' },
    at_win: { motion: 'wipe', mood: 'joy' },
    at_win3: { motion: 'idle', mood: 'sad' },
  },
});
const cat = animal('cat', {
  mood: 'bored',
  acts: {
    animation: 'idle',
    at_win: { motion: 'scared', mood: 'shocked' },
    at_win2: { motion: 'walk', mood: 'happy' },
  },
});
/** It carries the wires of the village, and is the quietest place there. */
const pole = drawing(
  () =>
    rect(-11, 0, 22, 800, '#8a6a5c', 6) +
    rect(-75, 18, 150, 16, '#a07c6a', 6) +
    pair(side => rect(side * 56 - 8, 0, 16, 20, '#f3ead8', 5)),
  () => ({ x: -75, y: 0, width: 150, height: 800 }),
);
const floats = component('NodeAnimation', { size: 8, seconds: 2.2 });
const piece = (what: Parameters<typeof picture>[0], size: number) => picture(what, { size });

export default partInfoScene({
  id: 31271,
  name: '叠高高救猫咪',
  title: '垫十二样东西，把爷爷升上去',
  levelType: '动脑',
  view: { at: [-60, 155], width: 560 },
  bubbles: {
    talk1: { at: [0, 0], voice: 'oldMan' },
    talk2: { at: [0, 0], voice: 'baby' },
  },
  lines: {
    start: ['talk1', '猫咪别怕，爷爷上去拉琴陪你'],
    start2: ['talk1', '腿脚不行，你往我凳子下面垫'],
    win: ['talk1', '到了到了，想听哪首'],
    win2: ['talk2', '我就是躲你拉琴才上来的'],
    win3: ['talk1', '那你走了，我怎么下去'],
    early: ['talk1', '这个不急，先垫别的'],
    cat: ['talk2', '上面挺好，安静'],
    grandpa: ['talk1', '我坐得稳，你只管垫'],
  },
  vain: { catSk: 'cat', mainSk: 'grandpa' },
  steps: [
    { id: 1, tips: '拖动空调外机到凳子下面', says: ['talk1', '屁股下面还带热风'] },
    { id: 2, tips: '拖动石头到凳子下面', says: ['talk1', '石头稳当，比我儿子稳当'] },
    { id: 3, tips: '拖动椅子到凳子下面', says: ['talk1', '椅子上放凳子，凳子上放我'] },
    { id: 4, tips: '拖动禁止攀爬的牌子到凳子下面', says: ['talk1', '禁止攀爬，我这叫乘坐'] },
    { id: 5, tips: '拖动自行车到凳子下面', says: ['talk1', '慢点，我还没考驾照'] },
    { id: 6, tips: '拖动横幅到凳子下面', says: ['talk1', '垫条横幅，升得隆重点'] },
    { id: 7, tips: '双击门，拖动电视到凳子下面', says: ['talk1', '电视别关，我听个响'] },
    { id: 8, tips: '双击纸箱，拖动报纸到凳子下面', says: ['talk1', '垫张报纸也算，积少成多'] },
    { id: 9, tips: '右滑窗帘，双击窗户，拖动书桌到凳子下面', says: ['talk1', '孙子说，作业没法写了'] },
    { id: 10, tips: '拖动卡车到凳子下面', says: ['talk1', '师傅别按喇叭，马上就好'] },
    { id: 11, tips: '双击云，拖动老鹰到凳子下面', says: ['talk1', '你会飞，你出点力'] },
    { id: 12, tips: '拖动卡车后面的垃圾桶到凳子下面', says: ['talk1', '风往上吹，垃圾桶放低点'] },
    { id: 13, errorTips: '您已游戏失败，不能拖动歪砖头到凳子下面', says: ['talk1', '歪了歪了，地心引力来了'] },
  ],
  game: {
    village: picture(backdrop('village')),
    pole: picture(pole, { at: [-140, -270] }),
    catSk: figure(cat, { at: [-140, 122], scale: 0.36 }, { click: area([0, 0]) }),
    itemRoot: results(
      {
        1: piece('outdoorUnit', 110),
        2: piece('stone', 120),
        3: piece('chair', 70),
        4: piece(drawProp('sign', { show: 'no-pedestrians' }), 100),
        5: piece('icon:bicycle', 120),
        6: piece('banner', 150),
        7: piece('television', 110),
        8: piece('icon:newspaper', 90),
        9: piece('schoolDesk', 110),
        10: piece('icon:delivery-truck', 130),
        11: piece('icon:eagle', 110),
        12: piece('icon:trash', 76),
        13: piece('brick', 90),
      },
      { at: [30, -610] },
    ),
    riser: group({
      stool: picture('stool', { stands: [30, -640], size: 84 }),
      mainSk: figure(grandfather, { at: [30, -590], scale: 0.5 }, { click: area([0, 0]) }),
    }),
    mainNode: area([250, 260], { at: [30, -520] }),
  },
  boxes: {
    eagleBox: carried('icon:eagle', { at: [LEFT, 150], size: 120, hidden, has: [floats] }),
    cloudBox: touched('icon:cloud', { at: [LEFT, 150], size: 170, has: [floats] }),
    window2: picture(drawProp('window', { open: true }), { at: [LEFT, 5], size: 150, hidden }),
    deskBox: carried('schoolDesk', { at: [LEFT, 0], size: 110, hidden }),
    windowBox: touched('window', { at: [LEFT, 5], size: 130, hidden }),
    curtain12: picture(drawProp('curtains', { open: 1 }), { at: [LEFT, 10], size: 170, hidden }),
    curtain1Box: touched('curtains', { at: [LEFT, 10], size: 170 }),
    chairBox: carried('chair', { stands: [LEFT, -250], size: 90 }),
    bicycleBox: carried('icon:bicycle', { at: [LEFT, -340], size: 140 }),
    trashCanBox: carried('icon:trash', { stands: [LEFT, -540], size: 96, hidden }),
    truckBox: carried('icon:delivery-truck', { at: [LEFT, -480], size: 150 }),
    airconditionalBox: carried('outdoorUnit', { at: [LEFT, -600], size: 120 }),
    bannerBox: carried('banner', { at: [RIGHT, 130], size: 170, reach: [170, 90] }),
    tvBox: carried('television', { at: [RIGHT, -70], size: 120, hidden }),
    door1Box: touched('door', { stands: [RIGHT, -180], size: 130 }),
    signBox: carried(drawProp('sign', { show: 'no-pedestrians' }), { at: [RIGHT, -270], size: 110 }),
    newspaperBox: carried('icon:newspaper', { at: [RIGHT, -390], size: 100, hidden }),
    boxBox: touched('carton', { at: [RIGHT, -400], size: 130 }),
    stoneBox: carried('stone', { at: [RIGHT, -510], size: 120 }),
    brickBox: carried('brick', { stands: [RIGHT, GROUND], size: 110, angle: 16 }),
  },
});
