// Nine people are one small thing short of a great idea. They get it, and have another one.
// Apples have fallen on the first one for three days. The balloon isn't for who flies already, and a lotus leaf doesn't cover six. In the end a boy has all that they thought of and a robot for his homework, and lacks one thing.

import { dot, line, rect, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';
import { chargingCable } from './things.scene.ts';

const squareRock = drawing(
  () =>
    rect(-85, -160, 170, 160, '#a7a2b5', 10) +
    rect(-73, -148, 70, 26, '#c3bfce', 8) +
    rect(15, -56, 44, 34, '#8f8aa0', 8),
);

const windfall = collage(
  ['icon:red-apple', 0, 0, 56],
  ['icon:red-apple', 52, -8, 56, 50],
  ['icon:red-apple', 170, 4, 56, -30],
  ['icon:red-apple', 26, 38, 56, 20],
);

const robotBody = drawing(
  () =>
    line('-62,-108 -112,-70 -104,-20', '#9aa0b8', 20) +
    line('62,-108 112,-70 104,-20', '#9aa0b8', 20) +
    rect(-48, -34, 34, 84, '#9aa0b8', 10) +
    rect(14, -34, 34, 84, '#9aa0b8', 10) +
    rect(-66, -130, 132, 112, '#cdc6d6', 20) +
    dot(0, -76, 20, '#ffb02e'),
);
const robot = collage([robotBody, 0, 0, 250], ['icon:robot', 0, 155, 190], ['icon:pencil', -104, 4, 84]);

const pavilion = drawing(
  () =>
    [-110, 110].map(x => rect(x - 8, -190, 16, 190, '#b5533f', 3)).join('') +
    rect(-124, -196, 248, 16, '#8a3a32', 4) +
    shape('-165,-186,0 -80,-226,.5 0,-290,0 80,-226,.5 165,-186,0', '#3f9170') +
    dot(0, -288, 12, '#ffcf4a'),
);
/** They all want to be dry. */
const family = (mood: 'worried' | 'joy') => ({
  [`${mood}Mother`]: figure(person('mother', { mood }), { at: [160, -342], scale: 0.5 }),
  [`${mood}Girl`]: figure(person('girl', { mood }), { at: [95, -345], scale: 0.42 }),
  [`${mood}Boy`]: figure(person('boy', { mood }), { at: [225, -345], scale: 0.42 }),
});

export default rolePagesScene({
  id: 31770,
  name: '他就差这一样',
  title: '给发明家补上那一样',
  levelType: '动脑',
  captions: 'scene',
  larger: 1.8,
  inOneList: 'shuffled',
  bubbles: {
    who9: { at: [140, 240], who: 'ren9', tail: 'right' }, // over the leaf
    boy: { at: [-130, 60], who: 'boySk' },
    robot: { at: [190, 110], tail: 'right', voice: 'man', who: 'robotSk' },
  },
  lines: {
    win: ['boy', '机器人替我写作业，啥都不差了'],
    win2: ['robot', '就差一样，本子呢'],
    win3: ['boy', '忘学校了'],
  },
  pages: [
    {
      name: '树下的先生',
      who: { role: 'man', hair: 'curly', hairColor: 'white', wears: 'trenchCoat', color: 'purple', mood: 'bored' },
      place: backdrop('park'),
      waits: 'think',
      asks: '苹果砸了我三天，一个主意没有',
      refuses: '砸着不疼，没主意',
      gifts: [
        {
          name: '西瓜',
          icon: 'melon',
          almost: { 苹果: '又是苹果，轻飘飘的，砸习惯了' },
          says: '咚，好大一个包，有了，头盔',
          worn: { icon: 'draw:helmet', at: 'head', size: 176, dy: 60, z: 98 },
        },
      ],
      behind: {
        appleTree: picture('tree', { stands: [-40, -320], size: 520 }),
        fallen: picture(windfall, { at: [90, -285] }),
      },
    },
    {
      name: '原始人',
      who: {
        role: 'man',
        hair: 'tangled',
        wears: 'rags',
        shoes: 'none',
        mood: 'worried',
        slots: { beard: { look: 'beard' } },
      },
      voice: 'monster',
      place: backdrop('cave'),
      asks: '石头方的，滚不动，急死人',
      refuses: '还是方的',
      declines: { 西瓜: '它圆它的，我石头还是方的' },
      gifts: [{ name: '砂纸', icon: 'sandpaper', says: '磨圆了，我管它叫，枕头' }],
      things: {
        raw_2: picture(squareRock, { stands: [150, -335], size: 170 }),
        new_2: picture('boulder', { stands: [150, -335], size: 170 }),
      },
    },
    {
      name: '泡澡的先生',
      who: { role: 'oldMan', hair: 'balding', wears: 'robe', color: 'white', mood: 'shocked' },
      place: backdrop('bathroom'),
      asks: '我一坐进去，水就跑了，有道理',
      refuses: '它沉了，道理也沉了',
      declines: { 气球: '飞上去了，我要浮着的' },
      gifts: [
        {
          name: '小黄鸭',
          icon: 'rubberDuck',
          almost: {
            苹果: '它也浮，可我越看越饿',
            西瓜: '它也浮，可我没地方坐了',
            荷叶: '浮是浮，就是不会陪我洗',
            树叶: '浮是浮，就是不会陪我洗',
          },
          says: '它会浮，道理就是，可爱',
          lies: { at: [140, -2], size: 110 },
        },
      ],
      things: { raw_3: area([740, 400], { at: [0, -240] }) }, // the bath takes it as well
    },
    {
      name: '梳头的叔叔',
      who: {
        role: 'man',
        hair: 'none',
        wears: 'suit',
        color: 'brown',
        mood: 'happy',
        slots: { comb: { icon: 'draw:comb', at: 'handRight', size: 100 } },
      },
      place: backdrop('bedroom', 'evening'),
      cheers: { motion: 'nod', mood: 'joy' },
      asks: '头发梳出电了，我拿啥接下来',
      refuses: '不带电，白梳一晚上',
      gifts: [
        {
          name: '充电线',
          icon: chargingCable('#3f78e0'),
          almost: { 气球: '它粘头发上了，电还是没处去' },
          says: '接上了，手机百分之百，头发没劲了',
          worn: { icon: 'mobile-phone', at: 'handLeft', size: 100 },
          also: { hair: 'long', color: 'black' },
          insteadOf: { hair: 'messy', color: 'black' },
          lies: { at: [-222, -40], size: 240, angle: 80 },
        },
      ],
      things: {
        raw_4: group({
          spark1: picture('icon:high-voltage', { at: [-30, 120], size: 62 }),
          spark2: picture('icon:high-voltage', { at: [-218, 128], size: 48 }),
        }),
      },
    },
    {
      name: '看星星的老师',
      who: { role: 'teacher', mood: 'worried', slots: { glass: { icon: 'telescope', at: 'handRight', size: 150 } } },
      place: backdrop('rooftop', 'night'),
      asks: '地是圆的，可我就剩一只手讲',
      refuses: '后排说看不清，还问能不能吃',
      gifts: [
        {
          name: '苹果',
          icon: 'icon:red-apple',
          almost: { 西瓜: '圆是圆，一只手举不动地球', 气球: '圆是圆，手一松，地球飞了' },
          says: '看，圆的，别咬，还没讲到中国',
          worn: { icon: 'red-apple', at: 'handLeft', size: 90 },
        },
      ],
    },
    {
      name: '炼仙丹的',
      who: {
        role: 'oldMan',
        hair: 'topknot',
        hairColor: 'white',
        wears: 'scholar',
        color: 'teal',
        mood: 'sad',
        slots: { beard: { look: 'longBeard' } },
      },
      place: backdrop('ancientStreet'),
      asks: '长生丹就差一味，锅里只有豆浆',
      refuses: '放进去，豆浆骂我',
      gifts: [
        {
          name: '盐卤',
          icon: 'icon:salt',
          almost: { 树叶: '豆浆绿了，我脸也绿了' },
          says: '仙丹没成，成了豆腐，真嫩',
          worn: { icon: 'draw:tofu', at: 'handRight', size: 120 },
        },
      ],
      things: {
        kettle: picture('cauldron', { stands: [150, -335], size: 200 }),
        raw_6: area([220, 220], { at: [150, -235] }),
      },
    },
    {
      name: '喝白水的大叔',
      who: {
        role: 'farmer',
        mood: 'bored',
        slots: { cup: { icon: 'draw:glassOfWater', at: 'handLeft', size: 84 } },
      },
      place: backdrop('forest'),
      asks: '水烧开了，没味，风也不帮忙',
      refuses: '捞出来吧，水脏了',
      declines: { 荷叶: '太大，杯子戴上帽子了' },
      gifts: [
        {
          name: '树叶',
          icon: 'icon:leaf-fluttering-in-wind',
          almost: { 盐卤: '有味了，越喝越渴' },
          says: '苦的，贵的，我管它叫茶',
          worn: { icon: 'leaf-fluttering-in-wind', at: 'handLeft', size: 60, dy: -30 },
        },
      ],
    },
    {
      name: '淋雨的木匠',
      who: { role: 'worker', mood: 'sad', slots: { wet: { look: 'wet' } } },
      place: backdrop('village', 'evening'),
      asks: '亭子够一家躲雨，就是抬不动',
      refuses: '更沉了，下雨还得多抬一样',
      gifts: [
        {
          name: '气球',
          icon: 'icon:balloon',
          almost: { 荷叶: '我不淋了，那三个呢' },
          says: '亭子飘，全家跟，起名叫旅游',
        },
      ],
      behind: { rain: picture('icon:cloud-with-rain', { at: [240, 190], size: 150 }) },
      things: {
        raw_8: group({
          heavy: picture(pavilion, { stands: [160, -335], size: 300 }),
          ...family('worried'),
        }),
        new_8: group({
          lift: picture('icon:balloon', { at: [182, 92], size: 150 }),
          light: picture(pavilion, { stands: [160, -265], size: 300 }),
          ...family('joy'),
        }),
      },
    },
    {
      name: '天上的姑娘',
      who: {
        role: 'girl',
        hair: 'ponytail',
        wears: 'overalls',
        mood: 'worried',
        slots: { lift: { icon: 'balloon', at: 'handRight', size: 190 } },
      },
      at: [175, -240],
      voice: 'girl',
      place: backdrop('cliff'),
      waits: 'float',
      cheers: { motion: 'holdUpLeft', mood: 'joy' },
      asks: '飞成了，就是没想过咋下来',
      refuses: '拿着它，我还在天上',
      gifts: [
        {
          name: '荷叶',
          icon: 'lotusLeaf',
          almost: {
            气球: '再来一个，我就到月亮了',
            西瓜: '这个下去是快，太快了',
            树叶: '它慢慢下去了，没带我',
            充电线: '放下去了，还差三公里',
          },
          says: '慢慢落，起名叫降落伞，明天到',
          worn: { icon: 'draw:lotusLeaf', at: 'handLeft', size: 250, grip: [0.5, 0.86] },
        },
      ],
    },
  ],
  finale: {
    room: picture(backdrop('bedroom', 'evening')),
    boySk: figure(
      person('schoolboy', {
        mood: 'smug',
        slots: {
          pad: { icon: 'video-game', at: 'handRight', size: 110 },
          hat: { icon: 'draw:helmet', at: 'head', size: 156, dy: 52, z: 98 },
        },
        acts: { at_win2: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [-140, -335], scale: 0.95 },
    ),
    robotSk: picture(robot, { stands: [180, -335], size: 350 }),
    balloon: picture('icon:balloon', { at: [-310, 40], size: 130 }),
    pillow: picture('boulder', { stands: [-290, -345], size: 120 }),
    chute: picture('icon:parachute', { at: [-295, -200], size: 130 }),
    duck: picture('rubberDuck', { at: [-215, -395], size: 76 }),
    phone: picture('icon:mobile-phone', { at: [-125, -395], size: 54 }),
    tofu: picture('tofu', { at: [-35, -398], size: 76 }),
    tea: picture('icon:teacup-without-handle', { at: [55, -398], size: 70 }),
    globe: picture('icon:red-apple', { at: [140, -398], size: 66 }),
  },
});
