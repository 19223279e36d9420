// A hotpot at a third of its price, and a night on the couple's toilets: one of the two can't stop, the other can't start.

import { dot, line } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { FEELS, seatSwapScene } from './seatSwap.scene.ts';

const hidden = true;
const held = (icon: string, size = 96) => ({ icon, at: 'handRight', size, hidden }) as const;
const onBelly = (icon: string) => ({ icon, at: 'chest', size: 76, dy: 45, hidden }) as const;

const onTable = (icon: string, dx: number) => ({ icon, at: 'feet', size: 62, dx, dy: -82, z: 94, hidden }) as const;

/** They stick in his head. */
const needles = drawing(
  () =>
    ['20,10 44,100', '60,0 60,100', '100,10 76,100'].map(at => line(at, '#9aa3b5', 5)).join('') +
    ['20,10 28,40', '60,0 60,32', '100,10 92,40'].map(at => line(at, '#e8a92c', 11)).join('') +
    [20, 60, 100].map(x => dot(x, x === 60 ? 0 : 10, 8, '#e8a92c')).join(''),
  () => ({ x: 8, y: -10, width: 104, height: 112 }),
);
/** Things that a wall can bring, in the hand or on a little table, and the paper that they begin with. */
const things = {
  zhijin: { icon: 'roll-of-paper', at: 'handLeft', size: 74 },
  zhuozi: { icon: 'draw:table', at: 'feet', size: 130, dx: 95, dy: 0, z: 93, hidden },
  bingyin: onTable('cup-with-straw', 68),
  reshui: onTable('draw:cup', 68),
  zhengchangwan: held('draw:porridge', 110),
  kaisailu: { ...held('draw:bottle', 110), color: 'purple' },
  bingdai: { ...held('draw:hotWaterBottle'), color: 'sky' },
  nuanlu: { ...held('draw:heater', 120), drawn: { on: true } },
  retang: onTable('draw:soup', 122),
  xiangjiao: onTable('banana', 122),
  tongbiantie: onBelly('adhesive-bandage'),
  nuanbaobao: onBelly('draw:plasterPad'),
  yanshui: held('draw:waterBottle', 110),
  zhenjiu: { icon: needles, at: 'head', size: 90, hidden },
  kafei: held('hot-beverage'),
} as const;
const sits = { mood: 'sick', pose: 'sit', wears: 'pyjamas', slots: things, acts: FEELS } as const;
/** They have run out without their paper. */
const ill = { mood: 'sick', wears: 'pyjamas' } as const;
const husband = person('man', { ...sits, color: 'teal' });
const wife = person('woman', { ...sits, color: 'pink' });

const eats = { pose: 'desk', mood: 'happy', acts: { chi: { motion: 'eat', mood: 'joy' } } } as const;
/** His and hers. */
const toilet = (color: 'sky' | 'yellow') =>
  picture(drawProp('toilet', { open: true, color }), { stands: [0, -67], scale: 1.5 });

export default seatSwapScene({
  id: 30455,
  name: '一个拉一个堵',
  title: '治好两个人的肚子',
  closes: 'winCoffee',
  levelType: '搞笑',
  view: {
    at: [0, -285],
    width: 660,
    of: {
      bathroom: picture(backdrop('bathroom')),
      one: group({ toilet: toilet('sky'), who: figure(husband) }, { at: [-150, -590] }),
      other: group({ toilet: toilet('yellow'), who: figure(wife) }, { at: [150, -590] }),
    },
  },
  bubbles: {
    talk1: { at: [-170, -95], who: ['eater1', 'nv1', 'stuck'], mood: 'sad' },
    talk2: { at: [170, -95], who: ['eater2', 'nv2', 'runs'], tail: 'right', mood: 'sad' },
    talkSon: { at: [60, -30], who: 'son' },
  },
  lines: {
    '10001': ['talk1', '这锅打三折，吃不完就亏了'],
    '10002': ['talk2', '肉有点酸，可能是送了醋'],
    start: ['talk1', '坐了三个钟头，一点消息都没有'],
    start2: ['talk2', '我的消息太多了，一条接一条'],
    '10006': ['talk1', '大夫，我从打折那天堵到现在'],
    '10007': ['talk2', '大夫你先看他，厕所在哪'],
    '2_12': ['talk1', '咖啡一闻，肚子先醒了'],
    '1_12': ['talk1', '别给她提神了，她跑得够快了'],
    win: ['talkSon', '你俩好了没，那锅我也吃了'],
    winCoffee: ['talkSon', '咖啡都喝了，怎么还不出来，我急'],
  },
  vain: { moveBox: ['talk2', '先别告诉他，最后一轮再给'] },
  calls: '老公',
  steps: [
    {
      left: ['冷饮', 'icon:cup-with-straw'],
      right: ['热水', 'cup'],
      first: 'left',
      says: ['冰得一激灵，里面有人应了', '热水一下去，肚子肯听话了'],
      wrong: ['热水真舒服，更不想动了', '冰的一下去，我又得冲一次'],
    },
    {
      left: ['白粥', 'porridge'],
      right: ['西梅汁', drawProp('bottle', { color: 'purple' })],
      first: 'right',
      says: ['一杯下去，里面终于有人开会了', '喝碗白粥，腿总算不抖了'],
      wrong: ['又添一碗，里面更挤了', '我都这样了，你还给我加速'],
    },
    {
      left: ['冰袋', drawProp('hotWaterBottle', { color: 'sky' })],
      right: ['暖炉', drawProp('heater', { on: true })],
      first: 'left',
      says: ['冻得它自己想出来了', '暖和了，肚子不打雷了'],
      wrong: ['烤得我都快睡着了', '肚子又打雷了，还带闪电'],
    },
    {
      left: ['热汤', 'soup'],
      right: ['香蕉', 'icon:banana'],
      first: 'right',
      says: ['香蕉说，它先下去探探路', '喝口热汤，终于像个人了'],
      wrong: ['汤是热的，里面还是堵的', '香蕉太滑，我也跟着滑'],
    },
    {
      left: ['通便贴', 'icon:adhesive-bandage'],
      right: ['暖宝宝', 'plasterPad'],
      first: 'left',
      says: ['贴上了，它说在路上了', '贴着它，比你的手管用'],
      wrong: ['暖得我想在这儿过夜', '谁给我贴的，站出来'],
    },
    {
      left: ['止泻盐水', 'waterBottle'],
      right: ['针灸', needles],
      first: 'right',
      says: ['扎一下，上周的都想起来了', '终于能让冲水键歇会儿了'],
      wrong: ['喝成咸鱼了，还是没动静', '一扎我就跑，纸都没带'],
    },
  ],
  game: {
    map1: group({
      restaurant: picture(backdrop('restaurant', 'evening')),
      eater1: figure(person('man', { ...eats, color: 'teal' }), { at: [-170, -560] }),
      eater2: figure(person('woman', { ...eats, wears: 'sundress', color: 'pink' }), { at: [170, -560] }),
      table: picture('roundTable', { stands: [0, -718], scale: 1.8 }),
      hotpot: picture('hotpot', { stands: [0, -404], scale: 1.3 }),
    }),
    map3: group(
      {
        hall: picture(backdrop('hallway')),
        son: figure(
          person('boy', { wears: 'pyjamas', mood: 'sick', acts: { deng: { motion: 'stomp', mood: 'sick' } } }),
          {
            at: [40, -430],
            scale: 1.1,
            starts: 'deng',
          },
        ),
      },
      { hidden },
    ),
    map4: group(
      {
        hospital: picture(backdrop('hospital')),
        daifu: figure(person('doctor', { mood: 'worried' }), { at: [0, -540], scale: 0.85 }),
        stuck: figure(person('man', { ...ill, color: 'teal' }), { at: [-150, -610] }),
        runs: figure(person('woman', { ...ill, color: 'pink', acts: { pao: { motion: 'run', mood: 'sick' } } }), {
          at: [150, -610],
          starts: 'pao',
        }),
      },
      { hidden },
    ),
  },
  map2: { bathroom: picture(backdrop('bathroom')) },
  ground: -590,
  first: { toilet1: toilet('sky'), nv1: figure(husband, { at: [0, 0] }) },
  second: { toilet2: toilet('yellow'), nv2: figure(wife, { at: [0, 0] }) },
  props: { moveBox: picture('icon:hot-beverage', { stands: [0, -640], size: 90, hidden }) },
});
