// Eight people at the market want one thing each, and one egg in the basket peeps. Its mother has a bill to settle.
// The last customer comes when something in a basket peeps.

import { dot, line, rect } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { backdrop, component, figure, picture } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';

/** All of him but the head. */
const snowBody = drawing(
  () =>
    line('-84,-190 -160,-240', '#7a5236', 9) +
    line('84,-190 160,-240', '#7a5236', 9) +
    line('-136,-224 -150,-196', '#7a5236', 7) +
    line('136,-224 150,-196', '#7a5236', 7) +
    dot(0, -96, 112, '#dfe8f7') +
    dot(0, -100, 108, '#ffffff') +
    dot(0, -196, 88, '#dfe8f7') +
    dot(0, -199, 85, '#ffffff') +
    [-220, -184, -110, -70].map(y => dot(0, y, 8, '#3a3346')).join('') +
    rect(-72, -282, 144, 32, '#e8304f', 16) +
    rect(24, -268, 32, 86, '#e8304f', 10),
);

export default rolePagesScene({
  id: 31763,
  name: '道具会变身',
  title: '帮菜摊卖出九样东西',
  levelType: '动脑',
  data: { larger: 1.8 },
  bubbles: {
    seller: { at: [-130, 150], voice: 'oldMan' },
    hen: { at: [170, 20], tail: 'right', voice: 'oldWoman' },
  },
  lines: {
    win: ['seller', '哎，这颗蛋还没给钱呢'],
    win2: ['hen', '你先把三年的蛋钱给我结了'],
    new_9: ['who9', '老六，谁把你当茶叶蛋了'],
    no_9_109: ['who9', '隔着壳抱不着，先敲敲门'],
  },
  pages: [
    {
      name: '小男孩',
      who: { role: 'boy', mood: 'worried' },
      voice: 'boy',
      place: backdrop('ancientStreet'),
      asks: '我妈让我来打那个黑黑的',
      refuses: '拿这个回去，黑的就是我妈的脸',
      declines: { 茄子: '这个发紫，还倒不进瓶子' },
      gifts: [
        {
          name: '酱油',
          icon: 'sauceBottle',
          says: '找的钱买糖，别告诉她',
          worn: { icon: 'draw:sauceBottle', at: 'handRight', size: 130 },
        },
      ],
    },
    {
      name: '新娘',
      who: { role: 'bride', mood: 'worried' },
      voice: 'woman',
      place: backdrop('wedding'),
      asks: '花店关门了，来个能捧着的',
      refuses: '捧这个，宾客会笑场',
      declines: { 胡萝卜: '捧着它，兔子跟了我一路' },
      gifts: [
        {
          name: '西兰花',
          icon: 'icon:broccoli',
          says: '远看是花，晚上还能炒',
          worn: { icon: 'broccoli', at: 'handRight', size: 150 },
        },
      ],
    },
    {
      name: '魔术师',
      who: { role: 'man', wears: 'suit', mood: 'worried', slots: { hat: { look: 'topHat' } } },
      voice: 'man',
      place: backdrop('stage'),
      asks: '兔子钻帽子里，死活不出来',
      refuses: '兔子看了一眼，又缩回去了',
      declines: { 小辣椒: '兔子咬一口，我帽子着火了' },
      gifts: [
        {
          name: '胡萝卜',
          icon: 'icon:carrot',
          says: '出来了，还问有没有第二根',
          worn: { icon: 'rabbit', at: 'handRight', size: 130 },
        },
      ],
    },
    {
      name: '举重的',
      who: { role: 'athlete', mood: 'angry' },
      voice: 'man',
      place: backdrop('gym'),
      asks: '哑铃太轻了，有没有实在的',
      refuses: '太轻了，我要搬家那么沉的',
      declines: { 南瓜: '太圆，一举就滚，要长条的' },
      gifts: [
        {
          name: '冬瓜',
          icon: 'winterMelon',
          says: '四十斤，还不用擦汗，它解暑',
          worn: { icon: 'draw:winterMelon', at: 'handRight', size: 210 },
        },
      ],
    },
    {
      name: '没牙爷爷',
      who: { role: 'oldMan', mood: 'sad', slots: { gap: { look: 'missingTeeth' } } },
      voice: 'oldMan',
      place: backdrop('village'),
      asks: '来个不用牙的，牙在家里泡着',
      refuses: '这个得拿锤子吃',
      declines: { 茄子: '生的咬不动，要一抿就化的' },
      gifts: [
        { name: '豆腐', icon: 'tofu', says: '我俩都是软脾气', worn: { icon: 'draw:tofu', at: 'handRight', size: 120 } },
      ],
    },
    {
      name: '保安',
      who: { role: 'policeman', mood: 'sleepy' },
      voice: 'man',
      place: backdrop('street', 'night'),
      asks: '值夜班，来个咬一口就醒的',
      refuses: '嚼着嚼着，睡着了',
      gifts: [
        {
          name: '小辣椒',
          icon: 'icon:hot-pepper',
          says: '醒了，全小区都听见我醒了',
          worn: { icon: 'fire', at: 'face', size: 80, dy: 44 },
        },
      ],
    },
    {
      name: '雪人',
      who: {
        role: 'man',
        hair: 'none',
        wears: 'robe',
        color: 'white',
        mood: 'sad',
        slots: { hat: { look: 'beanieHat' }, scarf: { look: 'scarf' } },
        skin: 'pale',
      },
      voice: 'monster',
      waits: 'still',
      cheers: { motion: 'still', mood: 'joy' },
      place: backdrop('park', 'sunless'),
      behind: { field: picture('snowField', { stands: [0, -400], size: [750, 230] }) },
      things: {
        body: picture(snowBody, { stands: [-125, -345], scale: 1.2 }),
        flakes: picture('snow', { at: [190, 60], size: 190 }),
      },
      asks: '我感冒了，鼻子擤掉了',
      refuses: '按上去，闻啥都一个味',
      declines: { 南瓜: '这么大，是给我换个头吧', 胡萝卜: '年年都戴它，今年想换个色' },
      gifts: [
        {
          name: '茄子',
          icon: 'icon:eggplant',
          says: '鼻子冻紫了，照样神气',
          worn: { icon: 'eggplant', at: 'face', size: 80, dy: 30 },
        },
      ],
    },
    {
      name: '小女孩',
      who: { role: 'girl', mood: 'happy' },
      voice: 'girl',
      place: backdrop('livingRoom', 'night'),
      asks: '今晚我要吓人，来个脸圆的',
      refuses: '脸太小，吓不着我爸',
      gifts: [
        {
          name: '南瓜',
          icon: 'pumpkin',
          says: '里面挖出来的，够喝三天粥',
        },
      ],
      things: { new_8: picture('icon:jack-o-lantern', { stands: [130, -335], size: 200 }) },
    },
    {
      name: '母鸡',
      isAway: true,
      who: { animal: 'chicken', mood: 'angry' },
      voice: 'oldWoman',
      place: backdrop('village', 'evening'),
      scale: 1.1,
      asks: '老六在哪个筐，敲两下壳，妈就来',
      behind: {
        basket: picture('icon:basket', { stands: [130, -335], size: 170 }),
        before_comes_9: figure(animal('chicken', { mood: 'worried' }), { at: [-125, -275], scale: 0.36 }),
      },
      refuses: '这不是我家的，不像我',
      gifts: [
        {
          name: '小鸡',
          icon: 'icon:hatching-chick',
          says: '跟妈回家，你又不是菜',
          lies: { stands: [120, -335], size: 130 },
          was: { name: '会叫的蛋', icon: 'icon:egg', tips: '双击会叫的蛋' },
        },
      ],
    },
  ],
  finale: {
    market: picture(backdrop('shop')),
    ...Object.fromEntries(
      (['leafy-green', 'carrot', 'tomato', 'eggplant', 'cucumber', 'broccoli', 'onion'] as const).map((what, i) => [
        `ware${i}`,
        picture(`icon:${what}`, { stands: [-290 + i * 96, -122], size: 74 }),
      ]),
    ),
    sellerSk: figure(
      person('oldMan', {
        wears: 'apron',
        hair: 'short',
        hairColor: 'black',
        mood: 'worried',
        acts: { at_win2: { motion: 'still', mood: 'shocked' } },
      }),
      {
        at: [-140, -335],
        scale: 0.9,
      },
    ),
    henSk: figure(
      animal('chicken', { mood: 'angry', slots: { bill: { icon: 'scroll', at: 'handRight', size: 120 } } }),
      { at: [150, -335] },
    ),
    chick: picture('icon:hatching-chick', {
      stands: [270, -335],
      size: 100,
      has: [component('NodeAnimation', { size: 10, seconds: 0.6 })],
    }),
  },
});
