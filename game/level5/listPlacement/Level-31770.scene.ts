// Nine people are one small thing short of a great idea. They get it, and have another one.
// Nine great ideas, and what becomes of them.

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

const robotBody = drawing(
  () =>
    line('-62,-108 -112,-70 -104,-20', '#9aa0b8', 20) +
    line('62,-108 112,-70 104,-20', '#9aa0b8', 20) +
    rect(-48, -34, 34, 84, '#9aa0b8', 10) +
    rect(14, -34, 34, 84, '#9aa0b8', 10) +
    rect(-66, -130, 132, 112, '#cdc6d6', 20) +
    dot(0, -76, 20, '#ffb02e'),
);
const robot = collage([robotBody, 0, 0, 250], ['icon:robot', 0, 155, 190]);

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
    win: ['boy', '他们发明了这么多，我啥都有了'],
    win2: ['robot', '你还差一样，写作业'],
  },
  pages: [
    {
      name: '树下的先生',
      who: { role: 'man', hair: 'curly', hairColor: 'white', wears: 'trenchCoat', color: 'purple', mood: 'bored' },
      voice: 'man',
      place: backdrop('park'),
      waits: 'think',
      asks: '站三天了，就差个东西砸我一下',
      refuses: '砸完了，没想出好吃的',
      declines: { 西瓜: '这个砸下来，我就啥也不想了' },
      gifts: [
        {
          name: '苹果',
          icon: 'icon:red-apple',
          says: '咚，有了，苹果派',
          worn: { icon: 'pie', at: 'handRight', size: 120 },
        },
      ],
      behind: { appleTree: picture('tree', { stands: [-40, -320], size: 520 }) },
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
          says: '小亭子，能收能放，起名叫伞',
          worn: { icon: 'umbrella', at: 'handRight', size: 210 },
        },
      ],
      things: { rain: picture('icon:cloud-with-rain', { at: [190, 150], size: 170 }) },
    },
    {
      name: '看星星的老师',
      who: { role: 'teacher', mood: 'worried', slots: { glass: { icon: 'telescope', at: 'handRight', size: 150 } } },
      voice: 'woman',
      place: backdrop('rooftop', 'night'),
      asks: '地是圆的，可我拿啥给他们讲',
      refuses: '后排说看不清，还问能不能吃',
      gifts: [
        {
          name: '西瓜',
          icon: 'melon',
          says: '看，圆的，讲着讲着就被啃成半圆了',
          worn: { icon: 'watermelon', at: 'handLeft', size: 130 },
        },
      ],
    },
  ],
  finale: {
    room: picture(backdrop('bedroom', 'evening')),
    boySk: figure(
      person('schoolboy', {
        mood: 'smug',
        slots: { pad: { icon: 'video-game', at: 'handRight', size: 110 } },
        acts: { at_win2: { motion: 'still', mood: 'shocked' } },
      }),
      { at: [-140, -335], scale: 0.95 },
    ),
    robotSk: picture(robot, { stands: [180, -335], size: 350 }),
  },
});
