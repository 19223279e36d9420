// Forty-five degrees, and the air conditioner is on strike. A girl gets cold shivers from all that life has to offer. Then she wants hotpot.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { carried, propBoxScene, touched } from './propBox.scene.ts';

const hidden = true;
const held = (icon: string, size = 110) => ({ icon, at: 'handRight', size, hidden }) as const;

const girl = person('woman', {
  wears: 'sundress',
  color: 'sky',
  hair: 'bun',
  mood: 'bored',
  slots: {
    sweat: { look: 'sweat' },
    book: held('draw:exerciseBook'),
    report: held('draw:certificate'),
    photo: held('draw:photo'),
    melon: held('watermelon', 140),
    price: held('draw:banknotes'),
    egg: held('ice', 100),
  },
  acts: {
    animation: { motion: 'dangle', mood: 'bored' },
    while: { motion: 'shake', mood: 'cold', hides: ['sweat'] },
    while_2: { motion: 'wave', mood: 'happy', hides: ['sweat'] },
    while_3: { motion: 'happy', mood: 'joy', shows: ['egg'], hides: ['sweat'] },
    while_4: { motion: 'scared', mood: 'cold', shows: ['book'], hides: ['sweat'] },
    while_6: { motion: 'still', mood: 'cold', shows: ['report'], hides: ['sweat'] },
    while_8: { motion: 'crossArms', mood: 'cold', shows: ['photo'], hides: ['sweat'] },
    while_9: { motion: 'eat', mood: 'joy', shows: ['melon'], hides: ['sweat'] },
    at_win: { motion: 'happy', mood: 'joy', hides: ['sweat'] },
    at_win2: { motion: 'eat', mood: 'love', hides: ['sweat'] },
    at_lose: { motion: 'faint', mood: 'dizzy' },
  },
});

export default propBoxScene({
  id: 30026,
  name: '热到四十五度',
  title: '给她降到25度',
  levelType: '搞笑',
  view: { at: [0, 25], width: 740 },
  bubbles: { talk1: { at: [-10, 115], voice: 'woman' } },
  lines: {
    start: ['talk1', '四十五度，空调说它也中暑了'],
    start2: ['talk1', '有啥能让我凉一下的，都拿来'],
    lose: ['talk1', '熟了，撒点孜然吧'],
    win: ['talk1', '二十五度，真舒服'],
    win2: ['talk1', '这么凉快，那就吃火锅吧'],
  },
  vain: {
    area_melon: ['talk1', '整个抱着啃？先切开'],
    area_role: { knife: ['talk1', '我要降温，不要降血压'], else: ['talk1', '你光看着我，我更热了'] },
    else: ['talk1', '放那儿没用，往我这儿来'],
  },
  steps: [
    { id: 1, tips: '拖动风扇给女孩', says: ['talk1', '风是热的，就当有人哈气'] },
    { id: 2, tips: '左滑窗帘', says: ['talk1', '太阳先生，今天先到这'] },
    { id: 3, tips: '双击冰箱，拖动冰块给女孩', says: ['talk1', '刚见面就化了，谢谢它来过'] },
    { id: 4, tips: '拖动鬼故事给女孩', says: ['talk1', '后背凉了，谁在我后面'] },
    { id: 5, tips: '点击手机，看看老板发了啥', says: ['talk1', '周末加班？我心先凉了'] },
    { id: 6, tips: '下滑抽屉，拖动成绩单给女孩', says: ['talk1', '十年前的成绩单，手脚还冰凉'] },
    { id: 7, tips: '点击电视看球赛', says: ['talk1', '零比八，整个人都冷静了'] },
    { id: 8, tips: '拖动前男友的照片给女孩', says: ['talk1', '我们冷战三年，现在还冒凉气'] },
    { id: 9, tips: '拖动刀到西瓜，拖动西瓜给女孩', says: ['talk1', '总算有个正经凉的'] },
    { id: 10, tips: '长按话筒，讲个冷笑话', says: ['talk1', '企鹅走着走着，哈，好冷'] },
    { id: 11, trap: true, errorTips: '您已游戏失败，不能点击取暖器', says: ['talk1', '谁开的，我眉毛卷了'] },
  ],
  game: {
    room: picture(backdrop('room')),
    lblValue: words('温度：45', { letters: 46, color: '#d8323f' }, { at: [0, 385] }),
    window: picture('window', { at: [-60, 240], size: 180 }),
    sun: picture('icon:sun', { at: [-60, 250], size: 90 }),
    before_2: picture(drawProp('curtains', { color: 'yellow', open: 1 }), { at: [-60, 240], size: [220, 210] }),
    after_2: picture(drawProp('curtains', { color: 'yellow' }), { at: [-60, 240], size: [220, 210], hidden }),
    slideBox_2: touched([220, 210], { at: [-60, 240] }),
    shelf: picture('wallShelf', { at: [-290, 68], size: 150 }),
    clickBox_7: touched('television', { at: [-290, 120], size: 150 }),
    while_7: picture('icon:soccer-ball', { at: [-290, 125], size: 70, hidden }),
    opened: picture(drawProp('fridge', { open: 1 }), { stands: [282, -298], scale: 0.85, hidden }),
    doubleBox_fridge: touched('fridge', { stands: [275, -298], scale: 0.85 }),
    propBox_3: carried('icon:ice', { at: [275, -110], size: 100, hidden }),
    mainRole: figure(girl, { at: [0, -455], scale: 1.08 }),
    area_role: area([260, 470], { at: [0, -230] }),
    after_win2: picture(drawProp('hotpot', { over: 'steam' }), { stands: [130, -450], size: 170, hidden }),
    clickBox_11: touched('heater', { stands: [-270, -420], size: 130 }),
    longBox_10: touched('icon:microphone', { stands: [180, -480], size: 84 }),
    slideBox_drawer: touched('nightstand', { stands: [300, -655], size: 120 }),
    propBox_6: carried('certificate', { stands: [300, -545], size: 90, hidden }),
    area_melon: area([130, 120], { at: [175, -600] }),
    uncut: picture('melon', { stands: [175, -655], size: 110 }),
    propBox_9: carried('icon:watermelon', { stands: [175, -655], size: 110, hidden }),
    propBox_1: carried('fan', { stands: [-320, -655], size: 90 }),
    propBox_4: carried('icon:closed-book', { stands: [-225, -655], size: 84 }),
    clickBox_5: touched('phone', { stands: [-135, -655], size: 66 }),
    propBox_8: carried('photo', { stands: [-40, -650], size: 95 }),
    knife: carried('icon:kitchen-knife', { stands: [65, -650], size: 84 }),
  },
});
