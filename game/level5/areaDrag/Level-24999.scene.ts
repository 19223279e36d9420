// Everything that is warm in her student room wants electricity, and her battery is good
// for five things. What warms her is the bicycle that she bought and never rode: it lies below the laundry.
// It warms her so well that she needs the fan, which needs so much power that she has to ride faster.

import { rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, cover, figure, group, picture, touched } from '../../../workshop/kit/index.ts';
import { renovationScene } from './renovation.scene.ts';

/**
 * For use as a shorthand property: the dark, spot 8 and the sweat drops begin out of sight.
 */
const hidden = true;
/**
 * Floor lines for stands. What lies on furniture adds to them: the desk stands on BACK, its lamp
 * and memo at BACK + 95, which is -155, the height of the desk top.
 */
const [BACK, FRONT] = [-250, -445];

/**
 * Later pieces paint over earlier ones, so the order matters: the light rect cuts the opening of
 * the handle out of the first, and the case then covers the lower ends of both. The dark strip
 * near the bottom, 150 wide, is where the row of lamps lies, which measures 108 from the first
 * centre to the last.
 */
const battery = drawing(
  () =>
    rect(-50, -74, 100, 30, '#8d86a8', 12) +
    rect(-38, -62, 76, 30, '#efe6f5', 6) +
    rect(-85, -50, 170, 104, '#4a4468', 14) +
    rect(-75, 8, 150, 34, '#332f4d', 10) +
    shape('6,-40,0 -20,-12,0 -3,-12,0 -8,6,0 20,-22,0 3,-22,0', '#ffd84a'),
);

/**
 * The level reaches in here by name: paying for 2 hides quilt and plays warm, so slot and act
 * can't be renamed alone. Until then she shivers in the scared animation. Once the bicycle is
 * bought, the level hides her and rider takes her place.
 */
const girl = person('woman', {
  hair: 'bun',
  wears: 'casual',
  color: 'pink',
  mood: 'cold',
  slots: { quilt: { look: 'blanket', color: 'blue' }, scarf: { look: 'scarf', color: 'red' } },
  acts: {
    animation: 'scared',
    warm: { motion: 'idle', mood: 'happy' },
    at_9: { motion: 'scared', mood: 'shocked' },
  },
});
/**
 * Has to match girl in hair, clothes and color, because she replaces her in the same moment: spot
 * 8 brings rider while the level's reaction hides mainSk. That's also why talk1 lists both of them
 * as speakers.
 */
const rider = person('woman', {
  hair: 'bun',
  wears: 'casual',
  color: 'pink',
  mood: 'joy',
  pose: 'sit',
  acts: { animation: 'drive' },
});
/**
 * lamp1 to lamp5 at x -319, -292, -265, -238 and -211, centred on the battery at -265. The level
 * puts them out from the right: the first thing bought darkens lamp5, the fifth lamp1. The length
 * has to equal FULL there, or the lamps would no longer tell when the battery is empty.
 */
const lamps = Array.from({ length: 5 }, (_, i) => [`lamp${i + 1}`, -319 + i * 27] as const);

/**
 * Six things want the battery, 1 to 5 and 7, but it has five lamps, so one of them must wait for
 * the bicycle, 8; the fan, 6, comes last. Spot 9 has no place or picture, because the level's
 * trapFor leads to it when another note is spent on an empty battery. The white circles lie at the
 * same points as the green ones and remain when those go out. The cast to Record<never, never>
 * keeps the loose string keys of Object.fromEntries out of the scene's type.
 */
export default renovationScene({
  id: 24999,
  name: '宿舍只剩五格电',
  title: '让冷宿舍暖起来',
  TimerNum: 180,
  levelType: '动脑',
  view: { at: [0, -130], width: 750 },
  bubbles: {
    talk1: { at: [-70, -75], who: ['mainSk', 'rider'] },
    talk2: { at: [190, 0], who: 'rider', tail: 'right' },
  },
  lines: {
    start: ['talk1', '冷死了，这屋啥都得塞钱才肯动'],
    start2: ['talk1', '电就剩五格，一样吃一格'],
    not_8: ['talk1', '还有电呢，谁要动腿呀'],
    wish_8: ['talk1', '五格全用光了，就剩两条腿闲着'],
    not_6: ['talk1', '大冬天的，谁吹风扇'],
    wish_6: ['talk2', '骑得我汗都滴车把上了'],
    win: ['talk2', '费电，那我骑快点'],
    win2: ['talk2', '咋越吹越热'],
  },
  vain: {
    battery: ['talk1', '说明书写着，没电就自己出汗'],
    window: ['talk1', '窗早关严了，它就管冷'],
    laundry: { gold: ['talk1', '堆了两年，底下有啥我都忘了'] },
    pa_8: { else: ['talk1', '它也得塞钱才肯动'] },
    new_8: { gold: ['talk2', '不用塞钱，我自己会动'] },
    mainSk: { brought: ['talk1', '我又不插电，给会发热的'] },
    after_wish_8: { mainSk: { brought: ['talk1', '腿我有，钱给能蹬的'] } },
  },
  tray: { what: 'banknotes', count: 8, size: 116 },
  behind: {
    room: picture(backdrop('room', 'evening')),
    window: picture('window', { at: [-265, 225], size: 130 }),
    snow: picture('icon:snowflake', { at: [-265, 225], size: 50 }),
    battery: picture(battery, { at: [-265, 85], size: 170 }),
    off: group(
      Object.fromEntries(
        lamps.map(([name, x]) => [`${name}off`, picture('icon:white-circle', { at: [x, 51], size: 20, opacity: 90 })]),
      ),
    ),
    ...(Object.fromEntries(
      lamps.map(([name, x]) => [name, picture('icon:green-circle', { at: [x, 51], size: 22 })]),
    ) as Record<never, never>),
  },
  spots: [
    {
      id: 1,
      tips: '拖动钱到冰凉的床',
      stands: [-265, BACK],
      reach: [180, 130],
      was: group({
        bed: picture('bed', { stands: [-265, BACK], size: 190 }),
        ice: picture('icon:ice', { at: [-260, -155], size: 50 }),
      }),
      becomes: group({
        bed: picture('bed', { stands: [-265, BACK], size: 190 }),
        steam: picture('steam', { at: [-260, -120], size: 80 }),
      }),
      says: ['talk1', '电热毯，被窝有反应了'],
    },
    {
      id: 5,
      tips: '拖动钱到台灯',
      stands: [0, BACK + 95],
      reach: [120, 130],
      under: {
        desk: picture('desk', { stands: [10, BACK], size: 200 }),
        homework: picture('icon:memo', { stands: [70, BACK + 95], size: 50 }),
      },
      was: ['lamp', 80],
      becomes: group({
        lamp: picture('lamp', { stands: [0, BACK + 95], size: 80 }),
        glow: picture('glow', { at: [0, -100], size: 190 }),
      }),
      says: ['talk1', '灯亮了，原来作业还没写'],
    },
    {
      id: 4,
      tips: '拖动钱到吹风机和湿袜子',
      at: [60, 210],
      reach: [170, 170],
      under: { rail: picture('wallShelf', { at: [60, 165], size: 190 }) },
      was: group({
        dryer: picture('hairDryer', { at: [110, 212], size: 80 }),
        socks: picture('icon:socks', { at: [15, 128], size: 70 }),
      }),
      becomes: group({
        dryer: picture('hairDryer', { at: [110, 212], size: 80 }),
        wind: picture('wind', { at: [50, 222], size: 55, angle: 180 }),
        socks: picture('icon:socks', { at: [-5, 212], size: 80 }),
      }),
      says: ['talk1', '袜子站起来了，比我先暖'],
    },
    {
      id: 3,
      tips: '拖动钱到烧水壶',
      at: [285, 190],
      under: { ledge: picture('wallShelf', { at: [270, 130], size: 190 }) },
      was: ['kettle', 85],
      becomes: group({
        kettle: picture('kettle', { at: [285, 190], size: 85 }),
        steam: picture('steam', { at: [250, 260], size: 70 }),
      }),
      says: ['talk1', '先暖手，再喝'],
    },
    {
      id: 2,
      tips: '拖动钱到电暖器',
      stands: [-270, FRONT],
      reach: [130, 150],
      was: [drawProp('heater', { color: 'grey' }), 110],
      becomes: group({
        heater: picture('heater', { stands: [-270, FRONT], size: 110 }),
        glow: picture('glow', { at: [-270, -365], size: 170 }),
      }),
      says: ['talk1', '脚趾头又听我的了'],
    },
    {
      id: 8,
      tips: '点击衣服堆，|拖动钱到自行车',
      stands: [210, BACK],
      reach: [180, 190],
      hidden,
      was: ['icon:bicycle', 190],
      becomes: group({
        rider: figure(rider, { at: [195, -215], scale: 0.42 }),
        bicycle: picture('icon:bicycle', { stands: [210, BACK], size: 190 }),
        spark: picture('icon:high-voltage', { at: [310, -100], size: 70 }),
      }),
      says: ['talk2', '自己发电，买了两年第一次骑'],
    },
    {
      id: 6,
      tips: '拖动钱到电风扇',
      stands: [95, FRONT],
      reach: [120, 150],
      was: group({
        fan: picture('fan', { stands: [95, FRONT], size: 130 }),
        after_wish_6: picture('icon:sweat-droplets', { at: [262, -60], size: 50, hidden }),
      }),
      becomes: group({
        fan: picture(drawProp('fan', { on: 1 }), { stands: [95, FRONT], size: 130 }),
        wind: picture('wind', { at: [165, -215], size: 110, angle: -50 }),
      }),
      says: ['talk2', '凉快，可电咋就剩一格了'],
    },
    {
      id: 7,
      tips: '拖动钱到洗衣机',
      stands: [275, FRONT],
      reach: [150, 170],
      was: ['washingMachine', 135],
      becomes: group({
        machine: picture('washingMachine', { stands: [275, FRONT], size: 135, angle: 6 }),
        bubbles: picture('bubbles', { at: [330, -290], size: 70 }),
      }),
      says: ['talk1', '它抖啥呀，它又不冷'],
    },
    { id: 9, errorTips: '您已游戏失败，五格电用完了，要先骑自行车发电', says: ['talk1', '没电了，我连自己都看不见'] },
  ],
  body: {
    laundry: touched(
      [210, 190],
      { at: [212, -165] },
      {
        jeans: picture('icon:jeans', { at: [66, -18], size: 140 }),
        coat: picture('icon:coat', { at: [-56, -18], size: 150 }),
        dress: picture('icon:dress', { at: [10, -38], size: 130, angle: 60 }),
        shirt: picture('icon:t-shirt', { at: [0, 38], size: 130 }),
      },
    ),
    mainSk: figure(girl, { at: [-90, FRONT], scale: 0.62 }),
    dark: cover({ opacity: 190, hidden }),
  },
});
