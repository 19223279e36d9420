// Mother looks in on her boy, who ought to do his homework and plays. There is a second controller, and its owner sits in the wardrobe.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, propBoxScene, touched } from './propBox.scene.ts';

/**
 * Lets an entry be marked by writing just hidden. It marks what must not be seen at the start,
 * such as the drawn curtain, the lit lamp, the open wardrobe and the father.
 */
const hidden = true;
/**
 * Describes something for the right hand which starts out hidden. An act brings it out by naming
 * its slot in shows, so the phone is seen in while_11 and the cup in while_12. The const assertion
 * keeps 'handRight' a literal instead of widening it to string. Size falls back to 100, as for the
 * cup; the phone asks for 90.
 */
const held = (icon: string, size = 100) => ({ icon, at: 'handRight', size, hidden }) as const;

/**
 * The names of her slots and the names in shows must agree, or an act would call for something she
 * doesn't carry. Three acts end in a step's id: while_6 worries her when the wardrobe makes a
 * noise, while_11 has her on the phone, and while_12 goes with the trap, so she looks delighted
 * just when the player has lost. The at_win acts share their endings with the lines win2 and win4.
 */
const mother = person('mother', {
  wears: 'cardigan',
  color: 'purple',
  mood: 'neutral',
  slots: { phone: held('mobile-phone', 90), cup: held('draw:cup') },
  acts: {
    animation: { motion: 'lookAround', mood: 'neutral' },
    walk: 'walk',
    while: { motion: 'nod', mood: 'happy' },
    while_6: { motion: 'lookAround', mood: 'worried' },
    while_11: { motion: 'phone', mood: 'happy', shows: ['phone'] },
    while_12: { motion: 'happy', mood: 'love', shows: ['cup'] },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win4: { motion: 'handsOnHips', mood: 'angry' },
  },
});
/**
 * Both the figure and its three acts say pose: 'desk'. A new act should say it too, since he is
 * placed behind the table and his other poses are all seated ones.
 */
const boy = person('boy', {
  pose: 'desk',
  mood: 'worried',
  acts: {
    animation: { motion: 'lookAround', pose: 'desk', mood: 'worried' },
    while: { motion: 'write', pose: 'desk', mood: 'smug' },
    at_win2: { motion: 'still', pose: 'desk', mood: 'scared' },
  },
});
/**
 * His controller is written out instead of made with held, because held would hide it and no act
 * of his has a shows to bring it out. It can be visible from the start, since the whole figure is
 * hidden in the scene.
 */
const father = person('father', {
  mood: 'joy',
  slots: { controller: { icon: 'video-game', at: 'handRight', size: 110 } },
  acts: { animation: { motion: 'happy', mood: 'joy' }, at_win4: { motion: 'still', mood: 'scared' } },
});

/**
 * The ids tie the parts together. Step 5, for example, has slideBox_5 to swipe and before_5 and
 * after_5 to swap, and step 3 has propBox_3 and area_3. Steps 1 and 8 both go to the boy, and 11
 * and 12 to the mother, so these share area_boy and area_role. No step is numbered 10. Steps 1 to
 * 9 and 11 each have a back_ line of their own; the trap, 12, has none. Pictures that replace one
 * another share a place, as both curtains and their touch box do at [-60, 250], so they must be
 * moved together.
 */
export default propBoxScene({
  id: 30175,
  name: '屋里还有别人',
  title: '别让妈妈看出在打游戏',
  levelType: '动脑',
  counts: true,
  view: { at: [0, -110], width: 720 },
  bubbles: {
    talk1: { at: [205, 110], tail: 'right', voice: 'woman' },
    talk2: { at: [-130, 30], voice: 'boy' },
    talk3: { at: [-130, 90], voice: 'man' },
  },
  lines: {
    start: ['talk2', '就差一关，妈上楼了'],
    start2: ['talk1', '作业写得咋样了'],
    lose: ['talk1', '那妈坐这儿，陪你写到十二点'],
    back_1: ['talk1', '写到哪了，念给妈听听'],
    back_2: ['talk1', '电视没开，咋是热的'],
    back_3: ['talk1', '床底下咋一闪一闪的'],
    back_4: ['talk1', '你嘴边是啥，哦，橡皮'],
    back_5: ['talk1', '楼下看着，你屋灯亮着呀'],
    back_6: ['talk1', '老鼠咋还会打喷嚏'],
    back_7: ['talk1', '灯亮着，插头咋在地上'],
    back_8: ['talk1', '书拿倒了，随你爸'],
    back_9: ['talk1', '这奖状，咋是你爸的名字'],
    back_11: ['talk1', '他说在公司，可鞋在门口'],
    win: ['talk1', '这么乖，奖你打会儿游戏'],
    win2: ['talk3', '太好了，我先来一局'],
    win3: ['talk1', '你不是在加班吗'],
    win4: ['talk3', '这关，是挺像上班的'],
  },
  vain: {
    area_boy: ['talk2', '别往我这儿塞，快藏起来'],
    else: ['talk2', '放这儿，她一眼就看见'],
  },
  steps: [
    { id: 1, tips: '拖动作业本给男孩', says: ['talk1', '在写作业呀，妈不吵你'] },
    { id: 2, tips: '点击电视', says: ['talk1', '电视关着，真自觉'] },
    { id: 3, tips: '拖动游戏机到床底', says: ['talk1', '屋里收拾得真干净'] },
    { id: 4, tips: '拖动薯片到书包', says: ['talk1', '没吃零食，晚饭多吃点'] },
    { id: 5, tips: '左滑拉上窗帘', says: ['talk1', '怕晒呀，那妈给你关门'] },
    { id: 6, tips: '长按会动的衣柜', says: ['talk1', '柜子响了？准是老鼠'] },
    { id: 7, tips: '双击台灯', says: ['talk1', '开着灯学，眼睛不累'] },
    { id: 8, tips: '拖动课本给男孩', says: ['talk1', '还预习呢，比你爸强'] },
    { id: 9, tips: '拖动奖状到墙上', says: ['talk1', '又得奖了，妈去炖个鸡'] },
    { id: 11, tips: '拖动手机给妈妈', says: ['talk1', '你爸发的，说今晚加班'] },
    { id: 12, trap: true, errorTips: '您已游戏失败，不能拖动水杯给妈妈', says: ['talk1', '还给妈倒水，那我坐会儿'] },
  ],
  game: {
    bedroom: picture(backdrop('room', 'evening')),
    window: picture(drawProp('window', { night: 1 }), { at: [-60, 250], size: 180 }),
    before_5: picture(drawProp('curtains', { color: 'sky', open: 1 }), { at: [-60, 250], size: [220, 210] }),
    after_5: picture(drawProp('curtains', { color: 'sky' }), { at: [-60, 250], size: [220, 210], hidden }),
    slideBox_5: touched([220, 210], { at: [-60, 250] }),
    area_9: area([150, 150], { at: [125, 220] }),
    after_9: picture('certificate', { at: [125, 220], size: 110, hidden }),
    nail: picture('nail', { at: [125, 260], size: 40 }),
    before_win2: picture('wardrobe', { stands: [-275, -340], size: 190 }),
    after_win2: picture(drawProp('wardrobe', { open: 1 }), { stands: [-275, -340], size: 240, hidden }),
    longBox_6: touched([180, 330], { at: [-275, -180] }),
    lid: picture('icon:video-game', { at: [-275, -90], size: 60, angle: 14 }),
    shelf: picture('wallShelf', { at: [-300, 40], size: 150 }),
    screenOn: picture(drawProp('television', { on: 1 }), { at: [-300, 95], size: 150 }),
    after_2: picture('television', { at: [-300, 95], size: 150, hidden }),
    clickBox_2: touched([150, 110], { at: [-300, 95] }),
    boySk: figure(boy, { at: [-60, -400], scale: 1.05 }),
    desk: picture('table', { stands: [-60, -480], size: [300, 185] }),
    area_boy: area([200, 220], { at: [-60, -170] }),
    before_7: picture('lamp', { stands: [30, -298], size: 90 }),
    after_7: picture(drawProp('lamp', { on: 1 }), { stands: [30, -298], size: 90, hidden }),
    doubleBox_7: touched([100, 110], { at: [30, -260] }),
    fatherSk: figure(father, { at: [-150, -460], scale: 0.95, hidden }),
    mainRole: figure(mother, { at: [210, -460], scale: 1 }),
    area_role: area([230, 450], { at: [210, -250] }),
    area_3: area([260, 120], { at: [-240, -545] }),
    bed: picture('bed', { stands: [-245, -610], size: [260, 150] }),
    area_4: area([130, 130], { at: [-40, -590] }),
    bag: picture('icon:backpack', { stands: [-40, -650], size: 120 }),
    propBox_3: carried('icon:video-game', { stands: [70, -540], size: 100 }),
    propBox_4: carried('snackBag', { stands: [165, -560], size: 90 }),
    propBox_1: carried('exerciseBook', { stands: [270, -550], size: 85 }),
    propBox_8: carried('icon:open-book', { stands: [60, -655], size: 100 }),
    propBox_9: carried('certificate', { stands: [165, -655], size: 95 }),
    propBox_11: carried('phone', { stands: [255, -655], size: 56, reach: [80, 100] }),
    propBox_12: carried('cup', { stands: [330, -655], size: 70 }),
  },
});
