// All that she has bought for a better life has grown legs and run off, since she never used it. It will come back if she
// runs two laps, and she will: tomorrow.

import { type PropName, person } from '../../../art/index.ts';
import { type Art, artOf, backdrop, collage, figure, picture, touched } from '../../../workshop/kit/index.ts';
import { findTargets, type Hideout } from './findTargets.scene.ts';

/** On its own feet. */
const runaway = (what: Art | PropName, size: number) => {
  const { width, height } = artOf(what).box();
  const low = -(size * height) / Math.max(width, height) / 2;
  return collage(['shortLegs', 0, low - 8, 50], [what, 0, 0, size]);
};

/** The picture, size, place and name of each, and its complaint about her. */
const GOODS = {
  dumbbell: ['dumbbell', 100, [-290, 150], '哑铃', '两年举过一次，搬家那次'],
  guitar: ['icon:guitar', 120, [-150, 176], '吉他', '弦断了，你都没听出来'],
  hoop: ['hulaHoop', 120, [26, 170], '呼啦圈', '在你床底转了三年灰'],
  book: ['icon:blue-book', 90, [200, 150], '单词书', '第一个词没背完，你就放弃了'],
  scales: ['scales', 100, [300, -10], '体重秤', '你一站上来就骂我'],
  rope: ['skippingRope', 100, [-300, -30], '跳绳', '你拿我捆过快递'],
  clock: ['icon:alarm-clock', 96, [-150, -20], '闹钟', '我叫你起床，你打我头'],
  bicycle: ['icon:bicycle', 140, [90, -30], '自行车', '我现在的工作是晾衣架'],
  mat: ['yogaMat', 110, [-310, -210], '瑜伽垫', '你在我身上只睡过觉'],
  thermos: ['thermos', 90, [290, -200], '保温杯', '说好多喝水，装的全是奶茶'],
  shoes: ['icon:running-shoe', 110, [-150, -210], '跑鞋', '最远跑到楼下奶茶店'],
} as const satisfies Readonly<Record<string, readonly [PropName, number, readonly [number, number], string, string]>>;
type Good = keyof typeof GOODS;

/** Hiding places: the thing in front, where it stands, and how large it is. */
const SCREENS = {
  dumbbell: ['bush', [-286, 66], 140],
  guitar: ['icon:evergreen-tree', [-82, 96], 100],
  hoop: ['icon:evergreen-tree', [88, 92], 96],
  book: ['fence', [214, 70], 150],
  scales: ['stone', [284, -80], 120],
  rope: ['grass', [-300, -110], 110],
  clock: ['icon:sunflower', [-130, -104], 100],
  bicycle: ['bush', [106, -118], 150],
  mat: ['stone', [-292, -282], 100],
  thermos: ['grass', [300, -286], 110],
  shoes: ['bush', [-132, -292], 120],
} as const satisfies Readonly<Record<Good, readonly [PropName, readonly [number, number], number]>>;

export default findTargets({
  id: 26255,
  name: '东西长腿跑了',
  title: '找回12样跑掉的东西',
  levelType: '找茬',
  view: { at: [0, -262], width: 750 },
  unseen: 'plain',
  bubbles: { she: { at: [150, -230], tail: 'right', voice: 'woman' } },
  lines: {
    start: ['she', '东西都跑了，我还没站起来'],
    last: ['she', '还差一样，准是比我还能躺的'],
    win: ['boy', '回去也行，你先跑两圈'],
    win_2: ['she', '好，明天开始'],
  },
  vain: {
    sheSk: ['she', '别拉我，我刚坐下'],
    cola: ['she', '可乐没跑，它最懂我'],
    ball: ['boy', '我倒想跑，没长腿'],
    basket: ['she', '篮子没跑，零食在里面'],
  },
  picture: {
    park: picture(backdrop('meadow')),
    cola: picture('icon:cup-with-straw', { at: [262, -400], size: 80 }),
    ball: picture('icon:soccer-ball', { at: [-20, -200], size: 70 }),
    basket: picture('icon:basket', { at: [-280, -400], size: 110 }),
    hollow1: picture('bush', { stands: [210, -40], size: 110 }),
    hollow2: picture('icon:sunflower', { at: [-20, -30], size: 90 }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(GOODS).map(([name, [what, size, at, card, says]], i): [string, Hideout] => [
        name,
        {
          what: runaway(what, size),
          place: { at },
          card,
          icon: what,
          tip: `点击${card}`,
          behind: {
            [`${name}Screen`]: picture(SCREENS[name as Good][0], {
              stands: SCREENS[name as Good][1],
              size: SCREENS[name as Good][2],
            }),
          },
          says: [(['boy', 'man', 'girl', 'oldWoman'] as const)[i % 4]!, says],
        },
      ]),
    ) as { readonly [G in Good]: Hideout }),
    card: {
      what: runaway('icon:identification-card', 100),
      place: { at: [-20, -400] },
      card: '健身卡',
      icon: 'icon:identification-card',
      tip: '上滑毯子，点击健身卡',
      says: ['boy', '还剩两天到期，让我躺会儿'],
      cover: {
        what: touched('quilt', { at: [-20, -390], size: [190, 130] }),
        gesture: 'up',
      },
    },
  },
  front: {
    sheSk: figure(
      person('woman', {
        pose: 'floor',
        wears: 'pyjamas',
        mood: 'bored',
        slots: { snack: { icon: 'draw:snackBag', at: 'handRight', size: 120 } },
        acts: { at_win_2: { motion: 'eat', mood: 'joy' } },
      }),
      { at: [170, -455], scale: 0.56 },
    ),
  },
});
