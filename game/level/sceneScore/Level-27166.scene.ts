// A man makes his grandfather's house new from the ground to the roof. His key doesn't fit: it is the house next door.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { toolTrayScene } from './toolTray.scene.ts';

const FOOT = { stands: [0, 0] } as const;

const heir = person('man', {
  color: 'sky',
  acts: {
    puzzled: { motion: 'think', mood: 'worried' },
    pleased: { motion: 'idle', mood: 'joy' },
    amazed: { motion: 'idle', mood: 'shocked' },
    sly: { motion: 'idle', mood: 'smug' },
    sorry: { motion: 'idle', mood: 'worried' },
  },
});
const neighbour = person('oldMan', {
  acts: { thanks: { motion: 'point', mood: 'joy' }, stares: { motion: 'idle', mood: 'shocked' } },
});
const village = picture(backdrop('village'));
const old = picture(drawProp('farmhouse', { color: '#b39a78', dirty: 1 }), FOOT);
const fresh = picture(drawProp('farmhouse', { color: '#fff1d6' }), FOOT);
const door = picture('door', { stands: [-250, 0], size: [84, 230] });
const ruin = (x: number, y: number, size: number) => picture('icon:derelict-house', { stands: [x, y], size });

export default toolTrayScene({
  id: 27166,
  name: '荒宅变小院',
  title: '翻新爷爷的老房子',
  levelType: '动脑',
  view: { at: [0, -130], width: 720 },
  bubbles: {
    nan_talk: { at: [-220, 40], voice: 'man' },
    nan1_talk: { at: [-170, 60], voice: 'man' },
    nan4_talk: { at: [-190, 40], voice: 'man' },
    old_talk: { at: [150, 40], tail: 'right', voice: 'oldMan' },
  },
  vain: {
    owner: ['nan_talk', '我不用翻新，我才三十'],
    web: ['nan_talk', '这网粘得很，得用吸的'],
    else: ['nan_talk', '不是弄这儿的，换个地方'],
  },
  lines: {
    start: ['nan1_talk', '爷爷给我留了座老房子'],
    start2: ['nan1_talk', '钥匙插不进去，准是锁锈了'],
    no_12: ['nan_talk', '瓦这么重，柱子还是歪的呢'],
    not_2: ['nan_talk', '草都没割，扫把进去就迷路'],
    not_4: ['nan_talk', '先扫成堆，再推车来装'],
    not_9: ['nan_talk', '石灰还没倒呢，干喝水啊'],
    not_10: ['nan_talk', '先堵上洞，石灰兑好水，再刷墙'],
    not_12: ['nan_talk', '木条还没钉，柱子也还歪着'],
    not_14: ['nan_talk', '桌腿还断着，先拿锤子敲敲'],
    not_15: ['nan_talk', '院子还乱着，花也嫌弃'],
    not_16: ['nan_talk', '屋顶漏着呢，灯笼要淋湿'],
    lose: ['old_talk', '小伙子，我午觉让你震没了'],
    win: ['nan4_talk', '修好了，就是钥匙还打不开'],
    win2: ['old_talk', '这是我家，你家在隔壁'],
  },
  tools: [
    {
      id: 1,
      name: '镰刀',
      icon: 'sickle',
      sound: 'swipe',
      tips: '拖动镰刀到院子里的草',
      says: ['nan_talk', '给院子剃了个平头'],
    },
    {
      id: 2,
      name: '扫把',
      icon: 'icon:broom',
      sound: 'scratch',
      tips: '拖动扫把到院子',
      says: ['nan_talk', '扫出一只拖鞋，不是爷爷的码'],
    },
    {
      id: 3,
      name: '斗车',
      icon: 'wheelbarrow',
      sound: 'drop',
      tips: '拖动斗车到院子',
      says: ['nan_talk', '一个轮子，跟我一样单着'],
    },
    {
      id: 4,
      name: '铲子',
      icon: 'shovel',
      sound: 'scratch',
      tips: '拖动铲子到草堆',
      says: ['nan_talk', '草铲完了，腰也铲完了'],
    },
    {
      id: 5,
      name: '木柱',
      icon: drawProp('plank', { color: 'brown' }),
      sound: 'planks',
      tips: '拖动木柱到歪柱子',
      says: ['nan_talk', '柱子一换，房子都站直了'],
    },
    {
      id: 6,
      name: '吸尘器',
      icon: 'vacuum',
      sound: 'wind',
      tips: '拖动吸尘器到窗户',
      says: ['nan_talk', '蜘蛛搬走了，房租没结'],
    },
    {
      id: 7,
      name: '土砖',
      icon: 'brick',
      sound: 'drop',
      tips: '拖动土砖到墙上的洞',
      says: ['nan_talk', '洞堵上了，风得走正门'],
    },
    {
      id: 8,
      name: '石灰',
      icon: drawProp('sack', { color: '#c3ccd6' }),
      sound: 'pour',
      extra: true,
      tips: '拖动石灰到盆',
      says: ['nan_talk', '一袋石灰，半袋在我脸上'],
    },
    {
      id: 9,
      name: '水瓢',
      icon: 'ladle',
      sound: 'pour',
      extra: true,
      tips: '拖动水瓢到盆',
      says: ['nan_talk', '搅匀了，千万别当豆浆'],
    },
    {
      id: 10,
      name: '石灰浆',
      icon: drawProp('paintBucket', { color: '#c3ccd6' }),
      sound: 'splash',
      tips: '拖动石灰浆到墙',
      says: ['nan_talk', '白得晚上不用开灯'],
    },
    {
      id: 11,
      name: '木条',
      icon: 'plank',
      sound: 'planks',
      tips: '拖动木条到屋顶',
      says: ['nan_talk', '以后看星星，得出门看了'],
    },
    {
      id: 12,
      name: '瓦片',
      icon: 'roofTiles',
      sound: 'drop',
      tips: '拖动瓦片到屋顶',
      says: ['nan_talk', '下雨天睡觉，不用打伞了'],
    },
    {
      id: 13,
      name: '锤子',
      icon: 'icon:hammer',
      sound: 'hammer',
      tips: '拖动锤子到断腿的桌子',
      says: ['nan_talk', '桌下有张全家福，一个都不认识'],
    },
    {
      id: 14,
      name: '茶具',
      icon: 'icon:teapot',
      sound: 'pour',
      tips: '拖动茶具到桌子',
      says: ['nan_talk', '泡上茶，就等爷爷夸我了'],
    },
    {
      id: 15,
      name: '盆栽',
      icon: 'icon:potted-plant',
      sound: 'drop',
      tips: '拖动盆栽到院子',
      says: ['nan_talk', '种点绿的，拍照好看'],
    },
    {
      id: 16,
      name: '灯笼',
      icon: 'icon:red-paper-lantern',
      sound: 'sparkle',
      tips: '拖动灯笼到屋顶',
      says: ['nan_talk', '灯笼一挂，天天过年'],
    },
  ],
  intro: {
    village1: village,
    next1: ruin(-300, 10, 190),
    house1: group(
      { old1: old, door1: door, weeds1: picture('grass', { stands: [-160, -20], size: 240 }) },
      { at: [110, -290], scale: 0.8 },
    ),
    ren1: figure(heir, { at: [-170, -470], starts: 'puzzled' }),
    key: picture('icon:old-key', { at: [-60, -230], size: 90 }),
  },
  work: {
    village,
    next: ruin(-330, 20, 150),
    warning: words('危险动作，请勿模仿', { letters: 22, color: '#ffffff', rim: '#4a3558' }, { at: [0, 364] }),
    house: group(
      {
        old,
        fresh: { ...fresh, place: { ...fresh.place, hidden: true } },
        door,
        dong: picture('icon:hole', { at: [-150, 200], size: 150 }),
        patch: picture('icon:brick', { at: [-150, 200], size: 130, hidden: true }),
        web: picture('icon:spider-web', { at: [150, 296], size: 170 }),
        leak: picture('icon:hole', { at: [-130, 512], size: 150 }),
        slats: picture('plank', { at: [-130, 512], size: 190, hidden: true }),
        tiles: picture('roofTiles', { at: [-130, 512], size: 170, hidden: true }),
        zhuzi_old: picture(drawProp('plank', { dirty: 1 }), { at: [-8, 232], size: 470, angle: 62 }),
        zhuzi_new: picture(drawProp('plank', { color: 'brown' }), { at: [0, 228], size: 470, angle: 73, hidden: true }),
        lanterns: group(
          {
            left: picture('icon:red-paper-lantern', { at: [-270, 380], size: 110 }),
            right: picture('icon:red-paper-lantern', { at: [310, 380], size: 110 }),
          },
          { hidden: true },
        ),
        front_box: area([640, 340], { at: [0, 220] }),
        wall_box: area([250, 300], { at: [-170, 220] }),
        window_box: area([240, 220], { at: [150, 290] }),
        pillar_box: area([130, 430], { at: [0, 220] }),
        roof_box: area([720, 160], { at: [0, 500] }),
      },
      { at: [70, -270], scale: 0.78 },
    ),
    weeds: group({
      one: picture('grass', { stands: [-40, -350], size: 190 }),
      two: picture('grass', { stands: [90, -380], size: 210 }),
      three: picture('grass', { stands: [-120, -420], size: 170 }),
    }),
    hay: group(
      {
        one: picture('icon:sheaf-of-rice', { at: [-70, -330], size: 100, angle: 80 }),
        two: picture('icon:sheaf-of-rice', { at: [70, -350], size: 110, angle: -70 }),
      },
      { hidden: true },
    ),
    heap: picture('haystack', { stands: [60, -400], size: [150, 100], hidden: true }),
    car3: picture('wheelbarrow', { stands: [-70, -430], size: 190, hidden: true }),
    pots: group(
      {
        one: picture('icon:potted-plant', { stands: [-60, -400], size: 110 }),
        two: picture('icon:potted-plant', { stands: [50, -410], size: 110 }),
      },
      { hidden: true },
    ),
    desk_old: picture(drawProp('table', { broken: 1 }), { stands: [255, -330], size: 190 }),
    desk_new: picture('table', { stands: [255, -330], size: 190, hidden: true }),
    tea: picture('icon:teapot', { stands: [255, -222], size: 84, hidden: true }),
    tub: picture('basin', { stands: [270, -450], size: 150 }),
    lime: picture('foam', { at: [270, -375], size: 120, hidden: true }),
    owner: figure(heir, { at: [-235, -440], scale: 0.88 }),
    yard_box: area([330, 180], { at: [0, -370] }),
    desk_box: area([190, 130], { at: [260, -270] }),
    tub_box: area([190, 110], { at: [270, -405] }),
  },
  lost: {
    village3: village,
    next3: ruin(-330, 20, 150),
    daota: picture(drawProp('farmhouse', { broken: 1, color: '#b39a78' }), { stands: [40, -163], scale: 0.6 }),
    pao: figure(heir, { at: [-190, -500], starts: 'amazed' }),
    old3: figure(neighbour, { at: [200, -500], scale: 0.95, starts: 'stares' }),
  },
  won: {
    village4: village,
    house4: group(
      {
        fresh4: fresh,
        door4: door,
        left4: picture('icon:red-paper-lantern', { at: [-270, 380], size: 110 }),
        right4: picture('icon:red-paper-lantern', { at: [310, 380], size: 110 }),
      },
      { at: [90, -270], scale: 0.78 },
    ),
    next4: ruin(-290, -20, 230),
    zuo: figure(heir, { at: [-190, -500], starts: 'puzzled' }),
    old4: figure(neighbour, { at: [190, -500], scale: [-0.95, 0.95], starts: 'thanks' }),
  },
});
