// All that she has bought for a better life has run off, since she never used it, and has found work: with the dog, the hen, the
// frog, as the pot of a tree. The mat lies below her, and what runs towards her is only her lunch. One thing has never left: her
// drink stands on the gym card. It will all come back if she runs two laps, and she will: tomorrow.

import { line, rect } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { type Art, artOf, backdrop, collage, figure, picture, touched } from '../../../workshop/kit/index.ts';
import { toTap } from '../../stagecraft/tipWords.ts';
import { findTargets, type Hideout } from './findTargets.scene.ts';

/** On its own feet. */
const runaway = (what: Art | PropName, size: number) => {
  const { width, height } = artOf(what).box();
  const low = -(size * height) / Math.max(width, height) / 2;
  const hip = what === 'icon:running-shoe' ? low + 14 : low - 8; // its heel is higher than its toe
  return collage(['shortLegs', 0, hip, 50], [what, 0, 0, size]);
};

const mat = drawing(() => rect(-150, -17, 300, 34, '#9b6bd0', 12) + rect(-138, -9, 276, 5, '#c3a0ea', 2));

/** Its neck is a trunk. */
const upright = collage(['icon:guitar', 0, 0, 120, 45]);
/** The new handle of a basket. */
const handle = drawing(
  () =>
    line('-38,20 -36,-20 0,-44 36,-20 38,20', '#ff8a3c', 8) +
    [-38, 38].map(x => rect(x - 7, 12, 14, 36, '#3f78e0', 6) + rect(x - 7, 16, 14, 7, '#ffd23f', 2)).join(''),
  () => ({ x: -46, y: -50, width: 92, height: 100 }),
);

/** The picture, size, place and name of each, and its complaint about her. */
const GOODS = {
  dumbbell: ['dumbbell', 86, [-262, 96], '哑铃', '小狗都比你\n举得多'],
  guitar: [upright, 150, [-90, 146], '吉他', '当花盆也好，起码有人浇水'],
  hoop: ['hulaHoop', 130, [34, 160], '呼啦圈', '松鼠一分钟转我两百圈'],
  book: ['icon:blue-book', 62, [248, 76], '单词书', '垫桌脚，总算有人用我了'],
  scales: ['scales', 100, [296, -36], '体重秤', '青蛙才三两，天天来笑你'],
  rope: [handle, 96, [-290, -366], '跳绳', '拎零食，总比捆快递强'],
  clock: ['icon:alarm-clock', 90, [-150, -30], '闹钟', '母鸡孵我，你只会打我'],
  bicycle: ['icon:bicycle', 140, [90, -50], '自行车', '哪儿都一样，就是晾衣架'],
  mat: [mat, 300, [178, -452], '瑜伽垫', '找半天，你一直坐着我呢'],
  thermos: ['thermos', 90, [290, -216], '保温杯', '插花可比装奶茶体面'],
  shoes: ['icon:running-shoe', 110, [-150, -230], '跑鞋', '鸟都住下了，你还没跑'],
} as const satisfies Readonly<
  Record<string, readonly [PropName | Art, number, readonly [number, number], string, string]>
>;
type Good = keyof typeof GOODS;
/** The others are too busy to show their legs. */
const LEGGED: readonly string[] = ['bicycle', 'shoes'];
/** What they are on their cards. */
const ICONS: { readonly [G in Good]?: PropName } = { guitar: 'icon:guitar', mat: 'yogaMat', rope: 'skippingRope' };

/** What stands before some of them: where, and how large it is. */
const SCREENS: { readonly [G in Good]?: readonly [PropName, readonly [number, number], number] } = {
  guitar: ['icon:evergreen-tree', [-90, 166], 116],
  scales: ['icon:frog', [296, -10], 62],
  clock: ['chicken', [-150, -6], 60],
  bicycle: ['icon:t-shirt', [70, -34], 76],
};

export default findTargets({
  id: 26255,
  name: '东西长腿跑了',
  title: '找回12样跑掉的东西',
  levelType: '找茬',
  set: { swipeReach: 80 },
  view: { at: [0, -292], width: 750 },
  unseen: 'plain',
  bubbles: { she: { at: [150, -230], who: 'sheSk', tail: 'right' } },
  lines: {
    start: ['she', '东西都跑了，我还没站起来'],
    start_2: ['she', '听说，都在外面找着活干了'],
    last: ['she', '还差一样，准是比我还能躺的'],
    win: ['boy', '回去也行，你先跑两圈'],
    win_2: ['she', '好，明天开始'],
  },
  vain: {
    sheSk: ['she', '别拉我，我刚坐下'],
    dogSk: ['boy', '汪，这是我的骨头，有点沉'],
    ball: ['boy', '我倒想跑，没长腿'],
    lunch: ['boy', '我没跑掉，我是跑腿的'],
    basket: ['she', '篮子没跑，零食在里面'],
    cardCover: ['she', '可乐没跑，它压着人家呢'],
    quilt: ['boy', '我是毯子，躺着就是上班'],
  },
  picture: {
    park: picture(backdrop('meadow')),
    ball: picture('icon:soccer-ball', { at: [-60, -150], size: 60 }),
    lunch: picture(runaway('icon:takeout-box', 76), { at: [40, -236] }),
    basket: picture('icon:basket', { at: [-290, -400], size: 110 }),
    quilt: picture('quilt', { at: [-160, -408], size: [130, 80] }),
    dogSk: picture('dog', { stands: [-306, 60], size: 130 }),
    squirrel: picture('icon:chipmunk', { at: [38, 160], size: 76 }),
    table: picture('table', { stands: [200, 58], size: 130, angle: 4 }),
    bird: picture('bird', { at: [-166, -178], size: 72 }),
    tulip: picture('icon:tulip', { at: [290, -150], size: 84 }),
    hollow1: picture('bush', { stands: [210, -40], size: 110 }),
    hollow2: picture('icon:sunflower', { at: [-20, -30], size: 90 }),
  },
  targets: {
    ...(Object.fromEntries(
      Object.entries(GOODS).map(([name, [what, size, at, card, says]], i): [string, Hideout] => {
        const screen = SCREENS[name as Good];
        return [
          name,
          {
            what: LEGGED.includes(name) ? runaway(what, size) : collage([what, 0, 0, size]),
            place: { at },
            card,
            icon: ICONS[name as Good] ?? what,
            tip: toTap(card),
            ...(screen && {
              behind: { [`${name}Screen`]: picture(screen[0], { stands: screen[1], size: screen[2] }) },
            }),
            says: [(['boy', 'man', 'girl', 'oldWoman'] as const)[i % 4]!, says],
          },
        ];
      }),
    ) as { readonly [G in Good]: Hideout }),
    card: {
      what: 'icon:identification-card',
      found: runaway('icon:identification-card', 100),
      place: { at: [-36, -440], size: [96, 34] },
      foundAt: { at: [-48, -396] },
      size: [110, 110],
      card: '健身卡',
      icon: 'icon:identification-card',
      tip: '上滑可乐，|点击健身卡',
      says: ['boy', '垫了一年可乐，还剩两天到期'],
      cover: {
        what: touched('icon:cup-with-straw', { at: [-36, -392], size: 92 }),
        gesture: 'up',
        quiet: true,
        lies: [48, -400],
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
