// Grandfather wants to get to his cat, and sits on whatever was put on the scaffold last, high
// or low. The cat fled up there from his violin, which he brings along.

import { pair, rect, repeat, shape } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, results, touched } from './partInfo.scene.ts';

const WELCOME = drawProp('banner', { text: '欢迎回家' });
const hidden = true;
const [LEFT, RIGHT, GROUND] = [-285, 285, -650];

const grandfather = person('oldMan', {
  pose: 'sit',
  mood: 'happy',
  slots: {
    violin: { icon: 'icon:violin', at: 'handLeft', size: 150 },
    cat: { icon: 'cat', at: 'chest', size: 150, dy: 90, z: 90, hidden: true },
  },
  acts: {
    animation: { motion: 'lookAround', mood: 'happy' },
    right: { motion: 'clap', mood: 'joy' },
    while_13: { motion: 'lookAround', mood: 'shocked' },
    falls: { motion: 'float', mood: 'shocked' },
    shengli: { motion: 'wipe', mood: 'joy' },
  },
});
const cat = animal('cat', {
  mood: 'bored',
  acts: { animation: 'idle' },
});
/** It carries the wires of the village, and is the quietest place there. */
const pole = drawing(
  () =>
    rect(-11, 0, 22, 800, '#8a6a5c', 6) +
    rect(-75, 18, 150, 16, '#a07c6a', 6) +
    pair(side => rect(side * 56 - 8, 0, 16, 20, '#f3ead8', 5)),
  () => ({ x: -75, y: 0, width: 150, height: 800 }),
);
/** The front of a house, so that its door and its window are not in the air. */
const house = drawing(
  () =>
    rect(0, 60, 190, 290, '#f3e2c4') +
    rect(0, 338, 190, 12, '#c9b3a4') +
    shape('-14,64,0 20,0,0 170,0,0 204,64,0', '#c9685a'),
  () => ({ x: -14, y: 0, width: 218, height: 350 }),
);
const telly = drawProp('television', { on: 1 });
const stoneTable = drawProp('roundTable', { color: 'grey' });
/** A board for each thing. */
const BOARD = 46;
const scaffold = drawing(
  () =>
    repeat(14, i => rect(-86, 650 - i * BOARD, 172, 9, '#d9b877', 3)) +
    pair(side => rect(side * 80 - 7, 0, 14, 670, '#b98d4a', 6)),
  () => ({ x: -90, y: 0, width: 180, height: 670 }),
);
const floats = component('NodeAnimation', { size: 8, seconds: 2.2 });
const onBoard = (board: number, what: Parameters<typeof picture>[0], size: number) =>
  picture(what, { at: [0, (board - 1) * BOARD], size });

const WINDOW = { at: [LEFT, 5], size: 130 } as const;
const CARTON = { at: [RIGHT, -400], size: 130 } as const;

export default partInfoScene({
  id: 31271,
  name: '叠高高救猫咪',
  title: '放满十二层，让爷爷够到猫咪',
  levelType: '动脑',
  view: { at: [-60, 155], width: 560 },
  bubbles: {
    talk1: { at: [0, 0], who: 'mainSk' },
    talk2: { at: [0, 0], who: 'catSk', voice: 'baby' },
  },
  lines: {
    start: ['talk1', '猫咪别怕，爷爷上去拉琴陪你'],
    start2: ['talk1', '腿脚不行，你放哪样，我坐哪样'],
    win: ['', '猫咪：我就是躲他拉琴才上来的', 3],
    early: ['talk1', '这个不急，先放别的'],
    cat: ['talk2', '上面挺好，安静'],
    grandpa: ['talk1', '我坐得稳，你只管放'],
  },
  vain: { catSk: 'cat', mainSk: 'grandpa' },
  steps: [
    { id: 1, tips: '拖动空调外机到架子', says: ['talk1', '屁股下面吹热风，真舒服'] },
    { id: 2, tips: '拖动石桌到架子', says: ['talk1', '石桌稳当，就是凉'] },
    { id: 3, tips: '拖动椅子到架子', says: ['talk1', '椅子上放凳子，双份的座'] },
    { id: 4, tips: '拖动禁止攀爬的牌子到架子', says: ['talk1', '禁止攀爬，我这叫乘坐'] },
    { id: 5, tips: '拖动自行车到架子', says: ['talk1', '慢点放，我还没考驾照'] },
    { id: 6, tips: '拖动横幅到架子', says: ['talk1', '有横幅，比我过寿还隆重'] },
    { id: 7, tips: '双击门，|拖动电视到架子', says: ['talk1', '电视别关，你放你的'] },
    { id: 8, tips: '双击纸箱，|拖动报纸到架子', says: ['talk1', '一张报纸也算，积少成多'] },
    { id: 9, tips: '右滑窗帘，|双击窗户，|拖动书桌到架子', says: ['talk1', '作业写不成了，孙子说快放'] },
    { id: 10, tips: '拖动卡车到架子', says: ['talk1', '师傅别按喇叭，猫咪胆小'] },
    { id: 11, tips: '双击云，|拖动老鹰到架子', says: ['talk1', '你会飞，你再多出点力'] },
    { id: 12, tips: '拖动卡车后面的垃圾桶到架子', says: ['talk1', '垃圾桶也行，我憋着气等'] },
    { id: 13, errorTips: '您已游戏失败，不能拖动歪砖头到架子', says: ['talk1', '歪了歪了，地心引力来了'] },
  ],
  game: {
    village: picture(backdrop('village')),
    left: picture(house, { at: [-282, -50] }),
    right: picture(house, { at: [282, -15] }),
    pole: picture(pole, { at: [-140, -270] }),
    catSk: figure(cat, { at: [-140, 122], scale: 0.36 }, { click: area([0, 0]) }),
    scaffold: picture(scaffold, { at: [30, -325] }),
    itemRoot: results(
      {
        1: onBoard(1, 'outdoorUnit', 110),
        2: onBoard(2, stoneTable, 110),
        3: onBoard(3, 'chair', 70),
        4: onBoard(4, drawProp('sign', { show: 'no-pedestrians' }), 100),
        5: onBoard(5, 'icon:bicycle', 120),
        6: onBoard(6, WELCOME, 150),
        7: onBoard(7, telly, 110),
        8: onBoard(8, 'icon:newspaper', 90),
        9: onBoard(9, 'schoolDesk', 110),
        10: onBoard(10, 'icon:delivery-truck', 130),
        11: onBoard(11, 'icon:eagle', 110),
        12: onBoard(12, 'icon:trash', 76),
        13: picture('brick', { at: [0, 12 * BOARD], size: 90, angle: 16 }),
      },
      { at: [30, -610] },
    ),
    riser: group({
      stool: picture('stool', { stands: [30, -640], size: 84 }),
      mainSk: figure(grandfather, { at: [30, -590], scale: 0.5 }, { click: area([0, 0]) }),
    }),
    mainNode: area([230, 900], { at: [30, -210] }),
  },
  boxes: {
    eagleBox: carried('icon:eagle', { at: [LEFT, 150], size: 120, hidden, has: [floats] }),
    cloudBox: touched('icon:cloud', { at: [LEFT, 150], size: 170, has: [floats] }),
    window2: picture(drawProp('window', { open: true }), { ...WINDOW, hidden }),
    deskBox: carried('schoolDesk', { at: [LEFT, 0], size: 110, hidden }),
    windowBox: touched('window', { ...WINDOW, hidden }),
    curtain12: picture(drawProp('curtains', { open: 1 }), { at: [LEFT, 10], size: 170, hidden }),
    curtain1Box: touched('curtains', { at: [LEFT, 10], size: 170 }),
    chairBox: carried('chair', { stands: [LEFT, -250], size: 90 }),
    bicycleBox: carried('icon:bicycle', { at: [LEFT, -340], size: 140 }),
    trashCanBox: carried('icon:trash', { stands: [LEFT, -540], size: 96, hidden }),
    truckBox: carried('icon:delivery-truck', { at: [LEFT, -480], size: 150 }),
    airconditionalBox: carried('outdoorUnit', { at: [LEFT, -600], size: 120 }),
    bannerBox: carried(WELCOME, { at: [RIGHT, 130], size: 170, reach: [170, 90] }),
    door2: picture(drawProp('door', { open: 1 }), { stands: [RIGHT, -180], size: 130, hidden }),
    tvBox: carried(telly, { at: [RIGHT, -110], size: 100, hidden }),
    door1Box: touched('door', { stands: [RIGHT, -180], size: 130 }),
    signBox: carried(drawProp('sign', { show: 'no-pedestrians' }), { at: [RIGHT, -270], size: 110 }),
    box2: picture(drawProp('carton', { open: 1 }), { ...CARTON, hidden }),
    newspaperBox: carried('icon:newspaper', { at: [RIGHT, -370], size: 90, hidden }),
    boxBox: touched('carton', CARTON),
    stoneDeskBox: carried(stoneTable, { at: [RIGHT, -510], size: 120 }),
    brickBox: carried('brick', { stands: [RIGHT, GROUND], size: 110, angle: 16 }),
  },
});
