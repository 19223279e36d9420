// A thief can't stand disorder, and puts eleven things right before he can steal anything. The owner never locks his door on Fridays.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

/**
 * Marks what starts out of sight: the owner, and the `after_` pictures that show a thing put
 * right. Steps 4 and 6 have no such picture. With the drawer gone the nightstand `gui` behind it
 * is what remains, and the banana skin just ends in the bin.
 */
const hidden = true;
/**
 * Ground height for the two people. The thief stands on it; the owner stands at FLOOR - 20, which
 * is -460, and so a little nearer to the viewer.
 */
const FLOOR = -440;
/**
 * His `at_` acts follow the lines of the ending: smug at `win`, when he means to begin, shocked at
 * `win2`, when the owner thanks him, and in tears at `win4`. No act is named for `win3`, which is
 * the owner's line.
 */
const thief = person('thief', {
  mood: 'worried',
  slots: { mask: { look: 'thiefMask' }, hat: { look: 'beanieHat', color: 'black' } },
  acts: {
    animation: { motion: 'sneak', mood: 'worried' },
    right: { motion: 'nod', mood: 'happy' },
    at_win: { motion: 'handsOnHips', mood: 'smug' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win4: { motion: 'cry', mood: 'cry' },
  },
});
/**
 * Hidden until the thief has said `win`, so his acts begin with `win2`; the two of them go with
 * the two lines he speaks himself.
 */
const owner = person('oldMan', {
  wears: 'pyjamas',
  shoes: 'slippers',
  mood: 'happy',
  slots: { cha: { icon: 'hot-beverage', at: 'handLeft', size: 80 } },
  acts: { at_win2: { motion: 'wave', mood: 'happy' }, at_win3: { motion: 'thumbsUp', mood: 'smug' } },
});

/**
 * A thing that is put right where it is takes three entries at one spot. For the painting, step 1,
 * `before_1` hangs at angle 16, `after_1` is the same picture hung straight, and the box `hua` is
 * a touch area of 160 by 150, all at [-130, 270]; move one and the others must follow. Things that
 * are dragged, such as the books `shu`, are their own mess and need no `before_`. They show up
 * tidied at the target: the books at [290, 60] on the shelf `jia`, the cup above its saucer
 * `dian`, although its drop target is the table `zhuo`.
 */
export default partInfoScene({
  id: 30035,
  name: '家里乱了十六处',
  title: '小偷爱整齐，收拾最乱的十一处',
  loses: {},
  levelType: '搞笑',
  view: { at: [0, -160], width: 750 },
  bubbles: {
    talk1: { at: [-30, 25], voice: 'man' },
    talk2: { at: [250, 25], tail: 'right', voice: 'oldMan' },
  },
  lines: {
    start: ['talk1', '我是来偷东西的'],
    start2: ['talk1', '可这也太乱了，我下不去手'],
    win: ['talk1', '舒服了，现在开始偷'],
    win2: ['talk2', '辛苦了，这周收拾得真干净'],
    win3: ['talk2', '我周五晚上从来不锁门'],
    win4: ['talk1', '怪不得，我来过三回了'],
  },
  vain: { else: ['talk1', '别碰贵的，先弄整齐的'] },
  steps: [
    { id: 1, tips: '点击歪了的画', says: ['talk1', '歪了三度，我手都抖'] },
    { id: 2, tips: '拖动地上的书到书架', says: ['talk1', '书要按高矮排，跟做人一样'] },
    { id: 3, tips: '拖动袜子到另一只袜子', says: ['talk1', '失散多年，终于成双'] },
    { id: 4, tips: '点击没关的抽屉', says: ['talk1', '抽屉露条缝，我睡不着'] },
    { id: 5, tips: '左滑卷起来的地毯', says: ['talk1', '地毯铺平，上次我还绊了一跤'] },
    { id: 6, tips: '拖动香蕉皮到垃圾桶', says: ['talk1', '干我们这行，最怕这个'] },
    { id: 7, tips: '长按滴水的花洒', says: ['talk1', '滴答滴答，听着费钱'] },
    { id: 8, tips: '点击倒着挂的钟', says: ['talk1', '钟倒着挂，我差点下班'] },
    { id: 9, tips: '拖动靠垫到沙发', says: ['talk1', '拍两下，中间捏个窝'] },
    { id: 10, tips: '拖动杯子到杯垫', says: ['talk1', '桌上有水印，比抓到我还难受'] },
    { id: 11, tips: '双击乱糟糟的台灯', says: ['talk1', '灯关了，省电又安全'] },
  ],
  game: {
    room: picture(backdrop('room', 'night')),
    before_1: picture('icon:framed-picture', { at: [-130, 270], size: 140, angle: 16 }),
    after_1: picture('icon:framed-picture', { at: [-130, 270], size: 140, hidden }),
    before_8: picture('wallClock', { at: [50, 270], size: 120, angle: 180 }),
    after_8: picture('wallClock', { at: [50, 270], size: 120, hidden }),
    before_7: picture(drawProp('shower', { on: 1 }), { at: [-300, 190], size: 100 }),
    after_7: picture('shower', { at: [-300, 190], size: 100, hidden }),
    jia: picture(drawProp('bookshelf'), { stands: [290, -180], scale: 0.75 }),
    shafa: picture('sofa', { stands: [-215, -235], size: 280 }),
    after_9: picture('pillow', { at: [-260, -140], size: 100, hidden }),
    gui: picture('nightstand', { stands: [110, -230], size: 150 }),
    before_4: picture('drawer', { at: [110, -175], size: 130 }),
    before_11: picture(drawProp('lamp', { on: 1 }), { stands: [110, -92], size: 100, angle: 12 }),
    after_11: picture('lamp', { stands: [110, -92], size: 100, hidden }),
    before_5: picture(drawProp('carpet', { rolled: 1 }), { at: [-110, -560], size: 180 }),
    after_5: picture('carpet', { at: [-60, -560], size: 330, hidden }),
    after_2: picture('icon:books', { at: [290, 60], size: 90, hidden }),
    zhuo: picture('table', { stands: [270, -440], size: 190 }),
    dian: picture('plate', { at: [250, -322], size: 90 }),
    after_10: picture('icon:hot-beverage', { at: [250, -290], size: 80, hidden }),
    wazi2: picture('icon:socks', { at: [-290, -430], size: 90 }),
    after_3: group({ xin: picture('icon:red-heart', { at: [-290, -370], size: 50 }) }, { hidden }),
    tong: picture('bin', { stands: [150, -620], size: 110 }),
    mainSk: figure(thief, { at: [-30, FLOOR], scale: 0.85 }),
    zhuren: figure(owner, { at: [250, FLOOR - 20], scale: 0.84, hidden }),
  },
  boxes: {
    hua: touched([160, 150], { at: [-130, 270] }),
    zhong: touched([130, 130], { at: [50, 270] }),
    huasa: touched([110, 160], { at: [-300, 190] }),
    chouti: touched([150, 90], { at: [110, -180] }),
    taideng: touched([120, 140], { at: [110, -25] }),
    ditan: touched([190, 110], { at: [-110, -560] }),
    shu: carried('icon:books', { at: [60, -560], size: 100 }),
    wazi: carried('icon:socks', { at: [-150, -480], size: 90, has: [component('NodeAnimation', { motion: 'swing' })] }),
    xiangjiao: carried('icon:banana', { at: [-300, -580], size: 100 }),
    kaodian: carried('pillow', { at: [285, -560], size: 110 }),
    beizi: carried('icon:hot-beverage', { at: [130, -400], size: 90 }),
  },
});
