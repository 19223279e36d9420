// Somebody in black with a scythe has come into the hospital, and the doctor keeps him busy until morning. He has an appointment: it's his neck.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, propBoxScene, touched } from './propBox.scene.ts';

const hidden = true;
const held = (icon: string, size = 100) => ({ icon, at: 'handRight', size, hidden }) as const;

const reaper = person('vampire', {
  mood: 'neutral',
  slots: {
    hood: { look: 'cape' },
    scythe: { icon: 'draw:sickle', at: 'handLeft', size: 170 },
    phone: held('mobile-phone', 90),
    cat: held('cat', 130),
    tea: held('hot-beverage'),
    mirror: held('draw:mirror'),
    money: held('red-envelope'),
    list: held('scroll'),
  },
  acts: {
    while_1: { motion: 'phone', mood: 'joy', shows: ['phone'] },
    while_2: { motion: 'hug', mood: 'love', shows: ['cat'] },
    while_3: { motion: 'clap', mood: 'joy' },
    while_4: { motion: 'coverEars', mood: 'scared' },
    while_5: { motion: 'drink', mood: 'happy', shows: ['tea'] },
    while_6: { motion: 'run', mood: 'shocked' },
    while_7: { motion: 'shake', mood: 'cold' },
    while_8: { motion: 'coverEyes', mood: 'scared' },
    while_9: { motion: 'scared', mood: 'shocked', shows: ['mirror'] },
    while_10: { motion: 'happy', mood: 'love', shows: ['money'] },
    at_lose: { motion: 'point', mood: 'smug', shows: ['list'] },
    at_win2: { motion: 'nod', mood: 'shy' },
  },
});
const doctor = person('doctor', {
  mood: 'worried',
  slots: { mic: held('microphone', 80), dryer: held('draw:hairDryer', 100) },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    while_4: { motion: 'shout', mood: 'joy', shows: ['mic'] },
    while_7: { motion: 'attack', mood: 'angry', shows: ['dryer'] },
    at_win: { motion: 'wipe', mood: 'happy' },
    at_win3: { motion: 'laugh', mood: 'joy' },
  },
});

export default propBoxScene({
  id: 29770,
  name: '死神和医生抢人',
  title: '拖住黑衣人到天亮',
  levelType: '搞笑',
  counts: true,
  view: { at: [0, -60], width: 740 },
  bubbles: { talk1: { at: [180, 115], tail: 'right', voice: 'man' }, talk2: { at: [-200, 105], voice: 'woman' } },
  lines: {
    start: ['talk2', '拿镰刀的，病人刚睡着，您别进去'],
    start2: ['talk1', '我不急，我就等到天亮'],
    lose: ['talk1', '王大夫，值夜班的，下月全是你'],
    win: ['talk2', '天亮了，您可以走了吧'],
    win2: ['talk1', '我挂了号的，镰刀太沉，脖子疼'],
    win3: ['talk2', '你早说呀，坐，我给你按按'],
  },
  vain: { else: ['talk2', '拿这个拦不住他'] },
  steps: [
    { id: 1, tips: '拖动手机给黑衣人', says: ['talk1', '小视频呀，我就看一个'] },
    { id: 2, tips: '拖动小猫给黑衣人', says: ['talk1', '它不怕我，它还蹭我'] },
    { id: 3, tips: '点击电视看球赛', says: ['talk1', '踢完再说，谁也别喊我'] },
    { id: 4, tips: '拖动话筒给医生', says: ['talk2', '下面这首，送给黑衣服的朋友'] },
    { id: 5, tips: '拖动热茶给黑衣人', says: ['talk1', '八百年没人给我倒过茶'] },
    { id: 6, tips: '下滑墙上的打卡机', says: ['talk1', '坏了，我今天还没打卡'] },
    { id: 7, tips: '拖动吹风筒给医生', says: ['talk1', '别吹，我这斗篷得手洗'] },
    { id: 8, tips: '双击窗户', says: ['talk1', '太亮了，我上夜班的'] },
    { id: 9, tips: '拖动镜子给黑衣人', says: ['talk1', '妈呀，这谁，哦是我'] },
    { id: 10, tips: '拖动红包给黑衣人', says: ['talk1', '加班费？我们那儿没这个'] },
    { id: 11, trap: true, errorTips: '您已游戏失败，不能拖动名单给黑衣人', says: ['talk1', '哦，差点忘了正事'] },
  ],
  game: {
    ward: picture(backdrop('hospital')),
    before_win: picture(backdrop('hospital', 'night')),
    before_8: picture(drawProp('window', { night: 1 }), { at: [-55, 245], size: 180 }),
    after_8: picture(drawProp('window', { open: 1 }), { at: [-55, 245], size: 180, hidden }),
    doubleBox_8: touched([190, 190], { at: [-55, 245] }),
    clickBox_3: touched('television', { at: [-275, 190], size: 150 }),
    while_3: picture('icon:soccer-ball', { at: [-275, 195], size: 60, hidden }),
    slideBox_6: touched('icon:timer-clock', { at: [110, 190], size: 90 }),
    bed: picture('bed', { stands: [-10, -250], size: 250 }),
    while: picture('icon:zzz', { at: [-20, -20], size: 90, hidden }),
    doctorSk: figure(doctor, { at: [-220, -455], scale: 1 }),
    area_4: area([200, 440], { at: [-220, -240] }),
    area_7: area([200, 440], { at: [-220, -240] }),
    mainRole: figure(reaper, { at: [200, -455], scale: 1.02 }),
    area_role: area([240, 450], { at: [200, -240] }),
    propBox_1: carried('phone', { stands: [-330, -650], size: 62, reach: [80, 110] }),
    propBox_2: carried('icon:cat', { stands: [-245, -650], size: 95 }),
    propBox_4: carried('icon:microphone', { stands: [-155, -650], size: 80 }),
    propBox_5: carried('icon:hot-beverage', { stands: [-70, -650], size: 84 }),
    propBox_7: carried('hairDryer', { stands: [20, -650], size: 84 }),
    propBox_9: carried('mirror', { stands: [105, -655], size: 56, reach: [80, 110] }),
    propBox_10: carried('icon:red-envelope', { stands: [195, -650], size: 80 }),
    propBox_11: carried('icon:scroll', { stands: [295, -650], size: 90 }),
  },
});
