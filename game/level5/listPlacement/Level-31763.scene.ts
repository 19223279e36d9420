// Eight people at the market want one thing each, and hardly any of them to eat it: one says an aubergine for a photograph, one
// drives to a ball in a pumpkin. The egg has a door of its own, and its mother has a bill to settle.

import { dot, line, rect } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { rolePagesScene } from './rolePages.scene.ts';
import { snowBody } from './things.scene.ts';

/**
 * Painted from the back to the front, so the order counts. The brown disc of 42 under the yellow
 * one of 32 leaves a rim 10 wide. The two spokes run from -34 to 34, which is 2 past the yellow
 * edge, so they join the rim without a gap. The hub comes last and covers their crossing. The
 * pumpkin's page uses the wheel twice, at x 70 and 235, on either side of the coach at 152, and
 * with size 84, the drawing's own width of twice 42.
 */
const coachWheel = drawing(
  () =>
    dot(0, 0, 42, '#7a4a2e') +
    dot(0, 0, 32, '#ffdf8e') +
    line('-34,0 34,0', '#7a4a2e', 6) +
    line('0,-34 0,34', '#7a4a2e', 6) +
    dot(0, 0, 9, '#7a4a2e'),
);
/**
 * The coach window. The frame is a filled square of 80 with a dark one of 62 on top, which leaves
 * a border of (80 - 62) / 2 = 9 on each side. The inner corners are rounded less, 16 against 22,
 * to follow the outer ones. The bar goes on last, or the dark square would hide it; it runs from
 * -34 to 34, 3 past the glass at both ends, and has the frame's colour, so it melts into it. On
 * the page it shares x 152 with the pumpkin, so move the two together.
 */
const pane = drawing(
  () => rect(-40, -40, 80, 80, '#ffc83d', 22) + rect(-31, -31, 62, 62, '#5b4a86', 16) + rect(-4, -34, 8, 68, '#ffc83d'),
);
/** They have their picture taken. */
const family = (mood: 'neutral' | 'joy') =>
  group({
    [`dad_${mood}`]: figure(person('father', { mood }), { at: [85, -330], scale: 0.55 }),
    [`mum_${mood}`]: figure(person('mother', { mood }), { at: [255, -330], scale: 0.55 }),
    [`son_${mood}`]: figure(person('boy', { mood }), { at: [170, -345], scale: 0.5 }),
  });

/**
 * Page numbers in keys count from 1: `raw_6` and `new_6` are the photographer's family before and
 * after, `new_8` the finished coach, and 109 the egg while it is shut. Moving a page means
 * renaming these, the `who9` lines and the numbers in the play file. Keys in `declines` are names
 * of other pages' gifts, so 南瓜 under the weightlifter, the iron head and the snowman must match
 * the eighth gift. The magician is given the carrot but holds the rabbit, since it lured it out.
 * In the finale seven wares stand 96 apart, from -290 to 286.
 */
export default rolePagesScene({
  id: 31763,
  name: '道具会变身',
  title: '帮菜摊卖出九样东西',
  levelType: '动脑',
  larger: 1.8,
  bubbles: {
    seller: { at: [-130, 150], who: 'sellerSk' },
    hen: { at: [170, 20], who: 'henSk', tail: 'right', voice: 'oldWoman' },
  },
  lines: {
    win: ['seller', '哎，这颗蛋还没给钱呢'],
    win2: ['hen', '行，你先把卖掉的那些给我结了'],
    new_9: ['who9', '老六，谁把你当茶叶蛋了'],
    no_5_109: ['who5', '它在里头喊妈，我撞不下去'],
    no_9_109: ['who9', '抱不着，他家门还关着呢'],
  },
  pages: [
    {
      name: '小男孩',
      who: { role: 'boy', mood: 'neutral' },
      place: backdrop('ancientStreet'),
      asks: '别看我，我啥也不买，就是路过',
      refuses: '我真是路过，兜里就一个空瓶',
      gifts: [
        {
          name: '酱油',
          icon: 'sauceBottle',
          says: '你咋知道我是打酱油的',
          worn: { icon: 'draw:sauceBottle', at: 'handRight', size: 130 },
        },
      ],
    },
    {
      name: '新娘',
      who: { role: 'bride', mood: 'worried' },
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
      place: backdrop('stage'),
      asks: '兔子钻帽子里，死活不出来',
      refuses: '兔子瞄了一眼，不要',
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
      place: backdrop('gym'),
      asks: '哑铃太轻，来个又长又沉的',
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
      name: '练铁头功的',
      who: {
        role: 'athlete',
        wears: 'robe',
        color: 'orange',
        hair: 'none',
        mood: 'worried',
        slots: { hurt: { look: 'bandage' } },
      },
      place: backdrop('village'),
      asks: '我练铁头功，头一天，得撞碎一样',
      refuses: '早上撞过硬的，你看这绷带',
      declines: { 冬瓜: '早上就是它，它没事', 南瓜: '撞完了，我看见六个南瓜' },
      gifts: [
        {
          name: '豆腐',
          icon: 'tofu',
          says: '碎了，师父，我练成了',
          worn: { icon: 'draw:tofu', at: 'head', size: 110, dy: 20 },
        },
      ],
    },
    {
      name: '拍照的',
      who: {
        role: 'man',
        view: 'side',
        mood: 'worried',
        slots: { camera: { icon: 'camera', at: 'handRight', size: 100 } },
      },
      waits: 'holdUp',
      cheers: { motion: 'holdUp', mood: 'joy' },
      place: backdrop('livingRoom'),
      things: { raw_6: family('neutral'), new_6: family('joy') },
      asks: '一，二，三，怎么没一个笑的',
      refuses: '举着它，他们更不笑了',
      declines: { 小辣椒: '嘴是张开了，眼泪也下来了', 胡萝卜: '喊了，嘴是圆的，像在吹蜡烛' },
      gifts: [
        {
          name: '茄子',
          icon: 'icon:eggplant',
          says: '对，一起喊它，牙都露出来了',
          worn: { icon: 'eggplant', at: 'handLeft', size: 110 },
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
      asks: '感冒了，鼻子擤掉了，来个暖和的',
      refuses: '按上去，还是直流鼻涕',
      declines: { 南瓜: '这么大，是给我换个头吧', 胡萝卜: '去年戴的就是它，所以感冒了', 茄子: '紫的，一看就是冻坏的' },
      gifts: [
        {
          name: '小辣椒',
          icon: 'icon:hot-pepper',
          says: '真暖和，等下，我是不是在化',
          worn: { icon: 'hot-pepper', at: 'face', size: 72, dy: 16 },
        },
      ],
    },
    {
      name: '赶舞会的',
      who: { role: 'woman', wears: 'evening', color: 'sky', hair: 'bun', mood: 'worried' },
      place: backdrop('village', 'night'),
      asks: '舞会差辆车，十二点前准还',
      refuses: '这个装上轮子也坐不下',
      declines: { 冬瓜: '坐上去打滑，裙子还蹭绿了' },
      gifts: [{ name: '南瓜', icon: 'pumpkin', says: '快走，过了十二点，它就是粥' }],
      things: {
        new_8: group({
          far: picture(coachWheel, { at: [70, -300], size: 84 }),
          near: picture(coachWheel, { at: [235, -300], size: 84 }),
          coach: picture('pumpkin', { stands: [152, -318], size: 250 }),
          pane: picture(pane, { at: [152, -210], size: 74 }),
        }),
      },
    },
    {
      name: '母鸡',
      isAway: true,
      who: { animal: 'chicken', mood: 'angry' },
      voice: 'oldWoman',
      place: backdrop('village', 'evening'),
      scale: 1.1,
      asks: '老六睡过头了，谁去敲敲他家门',
      behind: {
        basket: picture('icon:basket', { stands: [130, -335], size: 170 }),
        before_comes_9: figure(animal('chicken', { mood: 'worried' }), { at: [-125, -300], scale: 0.5 }),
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
