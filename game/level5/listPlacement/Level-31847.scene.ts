// The heroine of a costume drama has read the script, and dresses for what will happen to her. Then it is rewritten.
// She knows what comes, and dresses for it.

import { line, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';

const canopy = drawing(
  () =>
    shape('-200,0 -190,-90 -100,-150 0,-165 100,-150 190,-90 200,0 100,-18 0,0 -100,-18', '#ffb02e') +
    shape('-100,-18 -70,-120 0,-165 70,-120 100,-18 0,0', '#f8312f') +
    line('-195,0 -40,190', '#c8c2d6', 6) +
    line('195,0 40,190', '#c8c2d6', 6),
);

const she = { role: 'consort' } as const;

export default rolePagesScene({
  id: 31847,
  name: '女主十套行头',
  title: '按剧本给女主配行头',
  levelType: '变美',
  captions: 'scene',
  data: { larger: 1.8 },
  inOneList: 'shuffled',
  bubbles: {
    director: { at: [215, 165], tail: 'right', voice: 'man' },
    star: { at: [-130, 200], voice: 'woman' },
    writer: { at: [190, 160], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['director', '第一场，准备，演员别看剧本'],
    win: ['star', '十场全活下来了，收工'],
    win2: ['writer', '观众嫌不虐，从头改'],
  },
  pages: [
    {
      name: '选秀的女主',
      who: { ...she, mood: 'smug' },
      voice: 'woman',
      place: backdrop('palace'),
      asks: '第一场，站三个时辰等皇上',
      refuses: '这个站着没用，腿先断',
      cheers: { motion: 'nod', mood: 'smug', pose: 'sit' },
      gifts: [{ name: '小马扎', icon: 'stool', says: '裙子一盖，谁知道我坐着' }],
      behind: { new_1: picture('stool', { stands: [-125, -335], size: 150 }) },
    },
    {
      name: '水边的女主',
      who: { ...she, color: 'sky', mood: 'bored' },
      voice: 'woman',
      place: backdrop('lakeside'),
      asks: '第二场，丽妃从后面推我下水',
      refuses: '戴着这个，沉得更快',
      gifts: [
        {
          name: '救生圈',
          icon: 'icon:ring-buoy',
          says: '推吧，推轻点，妆是新画的',
          worn: { icon: 'ring-buoy', at: 'chest', size: 230, dy: 50 },
        },
      ],
    },
    {
      name: '罚跪的女主',
      who: { ...she, color: 'white', mood: 'cold', pose: 'kneel' },
      voice: 'woman',
      place: backdrop('ancientStreet', 'sunless'),
      things: { snowfall: picture('snow', { at: [120, 0], size: 430 }) },
      asks: '第三场，雪地里跪到晕倒',
      refuses: '膝盖说它不同意',
      gifts: [
        {
          name: '护膝',
          icon: 'kneePads',
          says: '再跪两集都行，有点困',
          worn: { icon: 'draw:kneePads', at: 'feet', size: 120, dy: -125 },
        },
      ],
    },
    {
      name: '赴宴的女主',
      who: { ...she, color: 'purple', mood: 'worried' },
      voice: 'woman',
      place: backdrop('palace', 'festive'),
      asks: '第四场，每道菜里都有药',
      refuses: '带这个去，还是得张嘴',
      gifts: [
        {
          name: '自带饭盒',
          icon: 'icon:bento-box',
          says: '臣妾肠胃弱，自己带了饭',
          worn: { icon: 'bento-box', at: 'handRight', size: 120 },
        },
      ],
    },
    {
      name: '台中间的女主',
      who: { ...she, color: 'green', mood: 'angry' },
      voice: 'woman',
      place: backdrop('palace', 'evening'),
      asks: '第五场，头顶那盏灯会掉下来',
      refuses: '挡不住灯，灯很大',
      gifts: [
        {
          name: '头盔',
          icon: 'helmet',
          says: '咣，灯碎了，我没碎，过',
          worn: { icon: 'draw:helmet', at: 'head', size: 190, dy: 96 },
        },
      ],
    },
    {
      name: '偷听的女主',
      who: { ...she, color: 'navy', mood: 'neutral' },
      voice: 'woman',
      place: backdrop('palace', 'night'),
      asks: '第六场，躲窗外听秘密，蚊子多',
      refuses: '听见了，蚊子也听见了',
      gifts: [{ name: '蚊帐', icon: 'mosquitoNet', says: '秘密听全了，一个包没有', worn: { look: 'longVeil' } }],
    },
    {
      name: '打入冷宫的女主',
      who: { ...she, color: 'grey', mood: 'bored' },
      voice: 'woman',
      place: backdrop('palace', 'creepy'),
      asks: '第七场，冷宫三年，没人说话',
      refuses: '这个陪不了我三年',
      gifts: [
        {
          name: '三年的剧',
          icon: drawProp('television', { on: 1 }),
          says: '别放我出去，还没看到大结局',
          lies: { stands: [130, -335], size: 210 },
        },
      ],
    },
    {
      name: '逃跑的女主',
      who: { ...she, color: 'brown', mood: 'scared' },
      voice: 'woman',
      place: backdrop('forest', 'evening'),
      asks: '第八场，穿花盆底跑十里山路',
      refuses: '跑两步，崴了',
      gifts: [
        {
          name: '运动鞋',
          icon: 'icon:running-shoe',
          says: '追兵呢，怎么就我一个到了',
          worn: { icon: 'running-shoe', at: 'feet', size: 130 },
        },
      ],
    },
    {
      name: '飞下城楼的女主',
      who: { ...she, color: 'red', mood: 'cry' },
      voice: 'woman',
      place: backdrop('rooftop', 'evening'),
      asks: '第九场，轻功飞下城楼，没威亚',
      refuses: '这个落地不温柔',
      cheers: { motion: 'float', mood: 'joy' },
      behind: { new_9: picture(canopy, { at: [-125, 70], size: 400 }) },
      gifts: [
        {
          name: '降落伞',
          icon: 'icon:parachute',
          says: '飘到隔壁剧组去了，演仙女',
        },
      ],
    },
    {
      name: '当太后的女主',
      who: { role: 'empress', mood: 'sleepy' },
      voice: 'woman',
      place: backdrop('palace'),
      asks: '第十场，凤冠八斤，戴到剧终',
      refuses: '脖子还是短了一截',
      gifts: [
        {
          name: '护颈枕',
          icon: 'pillow',
          says: '都退下吧，哀家要落枕了',
          worn: { icon: 'draw:pillow', at: 'neck', size: 150 },
        },
      ],
    },
  ],
  finale: {
    set: picture(backdrop('stage')),
    starSk: figure(
      person('consort', { wears: 'pyjamas', mood: 'joy', acts: { at_win2: { motion: 'faint', mood: 'shocked' } } }),
      { at: [-140, -335], scale: 0.95 },
    ),
    writerSk: figure(
      person('man', {
        hair: 'messy',
        wears: 'hoodie',
        mood: 'smug',
        slots: { page: { icon: 'scroll', at: 'handLeft', size: 110 }, glasses: { look: 'glasses' } },
      }),
      { at: [190, -335], scale: 0.92 },
    ),
  },
});
