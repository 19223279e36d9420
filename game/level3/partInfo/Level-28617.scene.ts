// A boy tries everything to wake his mother, or he will be late for school. So will the whole class: she is the teacher.

import { drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  component,
  figure,
  group,
  picture,
  portrait,
  seatIn,
  window,
} from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const BED = [-120, -415] as const;
const BED_SCALE = 1.45;
const FLOOR = -650;
const WALL = -215;
const hidden = true;

const mother = person('mother', {
  wears: 'pyjamas',
  pose: 'desk',
  mood: 'asleep',
  slots: { mask: { look: 'eyeMask', hidden } },
  acts: {
    animation: { motion: 'sleep', mood: 'asleep' },
    next: { motion: 'sleep', mood: 'asleep' },
    while: { motion: 'shake', mood: 'sleepy' },
    while_4: { motion: 'coverEyes', mood: 'shy' },
    while_6: { motion: 'coverEars', mood: 'sleepy' },
    while_8: { motion: 'nod', mood: 'sleepy' },
    while_11: { motion: 'thumbsUp', mood: 'love' },
    at_lose: { motion: 'sleep', mood: 'asleep', shows: ['mask'] },
  },
});
/** Lower than who sits there: her head is on the pillow. */
const seat = seatIn('bed', BED, mother, BED_SCALE);
const LIES = { ...seat, at: [seat.at[0], seat.at[1] - 62] } as const;
const up = person('mother', {
  wears: 'pyjamas',
  mood: 'happy',
  acts: { animation: 'wave', at_win2: { motion: 'scared', mood: 'shocked' } },
});
const boy = person('schoolboy', {
  mood: 'worried',
  acts: { while: 'jump', at_lose: { motion: 'cry', mood: 'cry' }, at_win: { motion: 'happy', mood: 'joy' } },
});
const idol = person('prince', { hair: 'wavy', mood: 'wink', acts: { animation: 'dance' } });
const pupil = (mood: 'angry' | 'bored' | 'joy') => person('schoolgirl', { mood, acts: { animation: 'wave' } });
const blows = component('NodeAnimation', { motion: 'beat', size: 10, seconds: 0.8 });
const comes = { hidden, has: [blows] } as const;
const phone = drawProp('phone', { on: 1, show: 'icon:alarm-clock' });

const WARDROBE = { stands: [95, WALL], size: 170 } as const;
const CURTAINS = { stands: [-245, 100], scale: 0.8 } as const;
const DOOR = { stands: [322, WALL], size: 125 } as const;

export default partInfoScene({
  id: 28617,
  name: '叫妈妈起床',
  badlySeen: ['after_8'],
  title: '用十个办法叫妈妈起床',
  levelType: '动脑',
  sounds: { once_2: { sound: 'alarm' }, once_8: { sound: 'hammer' }, once_9: { sound: 'hen' } },
  view: { at: [0, -250], width: 750 },
  bubbles: {
    talk1: { at: [-110, -90], who: ['after_win', 'mainSk'], mood: 'sad' },
    talk2: { at: [190, -190], who: 'childSk', tail: 'right' },
    talk5: { at: [20, 40], who: 'idolSk' },
    talk6: { at: [280, 50], who: 'three', tail: 'right' },
  },
  lines: {
    start: ['talk2', '妈妈快起床，要迟到了'],
    start2: ['talk2', '昨晚热得她三点才睡着'],
    lose: ['talk1', '又迟到了呀，那不急了'],
    win: ['talk1', '不睡了，走，上学去'],
    win2: ['talk6', '老师，第一节是您的课'],
    win3: ['talk2', '全班都在门口，等您开教室呢'],
    door: ['talk2', '门外怎么这么吵'],
    called: ['talk2', '我喊过了，喊不醒'],
    awake: ['talk2', '我醒着呢，给妈妈'],
  },
  vain: {
    door1: 'door',
    before_7: { carbinetNode: ['talk2', '柜子里塞满了，我还钻得进去'] },
    before_5: { bathRoomNode: ['talk2', '一着急，我都忘了上厕所'] },
    mainNode: { childBox: 'called', hammerBox: ['talk2', '妈妈可不能敲，敲点别的'], else: 'called' },
    childBox: { phoneBox: 'awake', cupBox: 'awake', pictureBox: 'awake', toyBox: 'awake', potCoverBox: 'awake' },
  },
  steps: [
    { id: 1, tips: '双击窗帘', says: ['talk1', '谁把太阳打开了'], next: ['talk1', '太困了，麻烦关一下'] },
    { id: 2, tips: '拖动手机给妈妈', says: ['talk1', '闹钟呀，天天见'], next: ['talk1', '太困了，这题谁上来做'] },
    { id: 3, tips: '拖动咖啡给妈妈', says: ['talk1', '咖啡真香，喝完更好睡'], next: ['talk1', '太困了，第二杯明天喝'] },
    { id: 4, tips: '拖动明星照片给妈妈', says: ['talk5', '姐姐，起床追星啦'], next: ['talk1', '太困了，没化妆不睁眼'] },
    { id: 5, tips: '拖动男孩到马桶', says: ['talk1', '什么味，谁炸臭豆腐了'], next: ['talk1', '太困了，给我留两块'] },
    { id: 6, tips: '长按电视', says: ['talk1', '这集看过，最后都睡了'], next: ['talk1', '太困了，下课再叫我'] },
    { id: 7, tips: '拖动男孩到衣柜', says: ['talk1', '衣柜翻了天，省得叠了'], next: ['talk1', '太困了，我陪衣服躺着'] },
    {
      id: 8,
      tips: '拖动锤子到墙上的裂缝',
      says: ['talk1', '隔壁装修，还挺有节奏'],
      next: ['talk1', '太困了，咚，咚，呼'],
    },
    { id: 9, tips: '拖动玩具鸡给妈妈', says: ['talk1', '谁家的鸡，炖了吧'], next: ['talk1', '太困了，鸡汤晚上喝'] },
    {
      id: 10,
      tips: '拖动锅盖给妈妈',
      says: ['talk1', '开饭了，碗先放枕头边'],
      next: ['talk1', '太困了，梦里吃不长胖'],
    },
    { id: 11, says: ['talk1', '好凉快，谢谢宝贝，晚安'], errorTips: '您已操作错误，不能点击空调' },
  ],
  game: {
    bedroom: picture(backdrop('room')),
    sunshine: group(
      { light: picture('lightBeam', { at: [-190, -60], angle: 24, opacity: 150 }) },
      { name: 'after_1', hidden },
    ),
    open: picture(drawProp('window'), { stands: [-245, 94], scale: 0.9 }),
    before_8: picture('crack', { at: [-40, 225], size: 100 }),
    holeNode: area([120, 120], { at: [-40, 225] }),
    tv: picture('television', { at: [115, 190], size: 170 }),
    after_6: picture(drawProp('television', { on: 1, show: 'icon:sleeping-face' }), {
      at: [115, 190],
      size: 170,
      hidden,
    }),
    after_8: picture('icon:hole', { at: [-40, 225], size: [120, 110], hidden }),
    while_8: picture(portrait(person('worker', { mood: 'joy' })), { at: [-40, 225], size: 120, hidden }),
    carbinetNode: picture('wardrobe', WARDROBE),
    while_7: group(
      {
        open: picture(drawProp('wardrobe', { open: 1 }), WARDROBE),
        inside: figure(person('schoolboy', { mood: 'dizzy' }), { at: [95, WALL + 20], scale: 0.45 }),
        heap: picture('fightCloud', { at: [95, WALL + 30], size: 170, has: [blows] }),
      },
      { hidden },
    ),
    bathroom: window(
      [120, 290],
      { tiles: picture(backdrop('washroom'), { at: [-180, 60] }) },
      { at: [215, WALL + 145] },
    ),
    bathRoomNode: picture('toilet', { stands: [225, WALL - 10], size: 100 }),
    while_5: group(
      {
        busy: figure(person('schoolboy', { pose: 'sit', mood: 'shy' }), { at: [225, WALL - 45], scale: 0.5 }),
      },
      { hidden },
    ),
    after_5: picture('stink', { at: [225, 0], size: 130, hidden, has: [blows] }),
    door1: picture('door', DOOR),
    after_win2: group(
      {
        open: picture(drawProp('door', { open: 1 }), DOOR),
        one: figure(pupil('joy'), { at: [325, WALL - 8], scale: 0.42 }),
        two: figure(pupil('bored'), { at: [215, -265], scale: 0.46 }),
        three: figure(pupil('angry'), { at: [290, -285], scale: 0.48 }),
      },
      { hidden },
    ),
    bedBack: picture(drawProp('bed', { part: 'back' }), { stands: [BED[0], BED[1] - 48], scale: BED_SCALE }),
    mainSk: figure(mother, LIES),
    bedFront: picture(drawProp('bed', { part: 'front' }), { stands: [BED[0], BED[1] - 48], scale: BED_SCALE }),
    after_win: figure(up, { at: [-150, -490], scale: 0.8, hidden }),
    mainNode: area([340, 270], { at: [-120, -290] }),
    while_2: picture(phone, { at: [20, -230], size: 64, ...comes }),
    while_3: picture('icon:hot-beverage', { at: [-20, -250], size: 90, ...comes }),
    while_4: group({ idolSk: figure(idol, { scale: 0.62 }) }, { at: [60, -300], hidden }),
    while_9: picture('rubberChicken', { at: [30, -220], size: 130, ...comes }),
    while_10: picture('lid', { at: [20, -210], size: 150, ...comes }),
    while_11: picture('wind', { at: [60, 180], size: 230, ...comes }),
  },
  boxes: {
    aside: picture(drawProp('curtains', { color: 'purple', open: 1 }), { ...CURTAINS, name: 'after_1', hidden }),
    windowBox: touched(drawProp('curtains', { color: 'purple' }), CURTAINS),
    switchBox: touched('airConditioner', { at: [110, 330], scale: 0.75 }),
    tvNode: touched([180, 130], { at: [115, 190] }),
    childBox: carried(
      undefined,
      { at: [215, -395], size: [130, 290] },
      { childSk: figure(boy, { at: [0, -145], scale: 0.75 }) },
    ),
    phoneBox: carried(phone, { stands: [-315, FLOOR], size: 60, reach: [95, 110] }),
    cupBox: carried('icon:hot-beverage', { stands: [-200, FLOOR], size: 85 }),
    pictureBox: carried(portrait(idol), { at: [-85, FLOOR + 50], size: 105 }),
    hammerBox: carried('icon:hammer', { stands: [30, FLOOR], size: 100 }),
    toyBox: carried('rubberChicken', { stands: [145, FLOOR], size: 95 }),
    potCoverBox: carried('lid', { at: [275, FLOOR + 40], size: 130, reach: [130, 90] }),
  },
});
