// Nine people are one small thing short of a great idea. They get it, and have another one.
// Apples have fallen on the first one for three days. In the end a boy has all that they thought of and a robot for his homework, and lacks one thing.

import { dot, line, rect } from '../../../art/draw.ts';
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

export default rolePagesScene({
  id: 31770,
  name: '他就差这一样',
  title: '给发明家补上那一样',
  levelType: '动脑',
  captions: 'scene',
  data: { larger: 1.8 },
  inOneList: 'shuffled',
  bubbles: {
    boy: { at: [-130, 60], voice: 'boy' },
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
      voice: 'man',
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
      voice: 'oldMan',
      place: backdrop('bathroom'),
      asks: '我一坐进去，水就跑了，有道理',
      refuses: '它沉了，道理也沉了',
      declines: { 气球: '飞上去了，我要浮着的' },
      gifts: [
        {
          name: '小黄鸭',
          icon: 'rubberDuck',
          almost: { 苹果: '它也浮，可我越看越饿' },
          says: '它会浮，道理就是，可爱',
          worn: { icon: 'draw:rubberDuck', at: 'head', size: 110 },
        },
      ],
      things: { raw_3: area([740, 400], { at: [0, -240] }) }, // the bath takes it as well
    },
    {
      name: '梳头的叔叔',
      who: {
        role: 'man',
        hair: 'messy',
        wears: 'suit',
        color: 'brown',
        mood: 'happy',
        slots: { comb: { icon: 'draw:comb', at: 'handRight', size: 100 } },
      },
      voice: 'man',
      place: backdrop('bedroom', 'evening'),
      cheers: { motion: 'nod', mood: 'joy' },
      asks: '头发梳出电了，我拿啥接下来',
      refuses: '不带电，白梳一晚上',
      gifts: [
        {
          name: '充电线',
          icon: chargingCable('#3f78e0'),
          says: '接上了，手机百分之百，头发没劲了',
          worn: { icon: 'mobile-phone', at: 'handLeft', size: 100 },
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
      voice: 'woman',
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
      voice: 'oldMan',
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
        slots: { cup: { icon: 'teacup-without-handle', at: 'handLeft', size: 90 } },
      },
      voice: 'man',
      place: backdrop('forest'),
      asks: '水烧开了，没味，风也不帮忙',
      refuses: '捞出来吧，水脏了',
      declines: { 荷叶: '太大，杯子戴上帽子了' },
      gifts: [
        {
          name: '树叶',
          icon: 'icon:leaf-fluttering-in-wind',
          says: '苦的，贵的，我管它叫茶',
          worn: { icon: 'leaf-fluttering-in-wind', at: 'handLeft', size: 60, dy: -30 },
        },
      ],
    },
    {
      name: '淋雨的木匠',
      who: { role: 'worker', mood: 'sad', slots: { wet: { look: 'wet' } } },
      voice: 'man',
      place: backdrop('village', 'evening'),
      asks: '亭子能躲雨，就是搬着累',
      refuses: '顶着它，耳朵还是湿的',
      gifts: [
        {
          name: '荷叶',
          icon: 'lotusLeaf',
          almost: { 气球: '雨没挡住，亭子飞了' },
          says: '小亭子，能收能放，起名叫伞',
          worn: { icon: 'umbrella', at: 'handRight', size: 210 },
        },
      ],
      things: { rain: picture('icon:cloud-with-rain', { at: [190, 150], size: 170 }) },
    },
    {
      name: '想飞的姑娘',
      who: { role: 'girl', hair: 'ponytail', wears: 'overalls', mood: 'worried' },
      voice: 'girl',
      place: backdrop('cliff'),
      waits: 'dance',
      cheers: { motion: 'float', mood: 'joy' },
      asks: '胳膊扇了一上午，离地三厘米',
      refuses: '更沉了，倒扣两厘米',
      declines: { 树叶: '它会飞，就是只往下飞' },
      gifts: [
        {
          name: '气球',
          icon: 'icon:balloon',
          says: '飞了飞了，离地整整五厘米',
          worn: { icon: 'balloon', at: 'handRight', size: 230 },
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
    brolly: picture('umbrella', { at: [-295, -200], size: 130 }),
    duck: picture('rubberDuck', { at: [-215, -395], size: 76 }),
    phone: picture('icon:mobile-phone', { at: [-125, -395], size: 54 }),
    tofu: picture('tofu', { at: [-35, -398], size: 76 }),
    tea: picture('icon:teacup-without-handle', { at: [55, -398], size: 70 }),
    globe: picture('icon:red-apple', { at: [140, -398], size: 66 }),
  },
});
