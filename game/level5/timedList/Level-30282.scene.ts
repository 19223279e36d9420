// The life of a tomato and an egg, told like that of two people. At the wedding their families quarrel: salt or sugar.

import { line, rect } from '../../../art/draw.ts';
import { animal, drawing, type PropName, person } from '../../../art/index.ts';
import { backdrop, figure, fitted, group, picture } from '../../../workshop/kit/index.ts';
import { board, placing, wordCard } from './placing.scene.ts';

/** Two roads that become one. */
const PLACES = [
  [-262, 200],
  [-262, 26],
  [262, 182],
  [262, 8],
  [0, 200],
  [0, 26],
  [-186, -164],
  [0, -164],
  [186, -164],
] as const;
const onPaper = (...places: readonly number[]) =>
  places.map(i => `${PLACES[i]![0] + 375},${400 - PLACES[i]![1]},0`).join(' ');
const road = drawing(
  () =>
    line(onPaper(0, 1, 5), '#f2c14e', 16) +
    line(onPaper(2, 3, 5), '#e0705a', 16) +
    line(onPaper(4, 5, 6, 7, 8), '#ff8a6b', 18, 'stroke-linejoin="round" stroke-linecap="round"'),
  () => ({ x: 0, y: 0, width: 750, height: 800 }),
);
const frame = (rim: string) =>
  drawing(
    () => rect(0, 0, 172, 162, rim, 22) + rect(6, 6, 160, 150, '#fffaf0', 17),
    () => ({ x: 0, y: 0, width: 172, height: 162 }),
  );
const SIGN = [140, 42] as const;

const stage = <const Id extends number>(
  id: Id,
  name: string,
  one: PropName,
  other: PropName,
  what: string,
  says: string,
) => {
  const [x, y] = PLACES[id - 1]!;
  return {
    shows: [one, other],
    ...wordCard({
      id,
      name,
      at: [x, y - 50],
      size: SIGN,
      empty: board(...SIGN, '#d9cfe2', '#efe8f5'),
      full: board(...SIGN, '#e0453a', '#ffe3dc'),
      says: ['', says],
      tip: `拖动“${name}”到${what}`,
    }),
  };
};
const STAGES = [
  stage(1, '出生', 'icon:nest-with-eggs', 'icon:chicken', '鸡窝', '六斤二两，不对，六十二克'),
  stage(2, '合租', 'icon:egg', 'carton', '鸡蛋盒', '一盒住十个，谁都不敢翻身'),
  stage(3, '发芽', 'icon:seedling', 'icon:sun', '小苗', '妈说多晒太阳，才好找对象'),
  stage(4, '害羞', 'icon:tomato', 'icon:eyes', '红番茄', '隔壁黄瓜看了一眼，脸就红了'),
  stage(5, '相亲', 'icon:basket', 'icon:tomato', '菜篮子', '超市里碰了一下，就碰了一下'),
  stage(6, '同居', 'fridge', 'icon:snowflake', '冰箱', '热恋归热恋，屋里就四度'),
  stage(7, '吵架', 'icon:bowl-with-spoon', 'icon:egg', '打蛋的碗', '一个气炸了，一个哭出了汁'),
  stage(8, '结婚', 'icon:cooking', 'fire', '炒锅', '锅一热，谁还记得为啥吵'),
  stage(9, '蜜月', 'rice', 'icon:palm-tree', '米饭', '去了趟米饭海边，回不来了'),
] as const;

export default placing({
  id: 30282,
  name: '番茄炒蛋的一生',
  title: '排好它俩的一生',
  levelType: '搞笑',
  loses: { at: 3, back: 'mistake', seconds: 60 },
  view: { at: [0, 108], width: 740 },
  messageAt: [0, -420],
  teller: 'oldMan',
  bubbles: {
    hen: { at: [-250, -300], voice: 'oldWoman' },
    farmer: { at: [230, -290], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['', '一个蛋，一个番茄，本来不认识'],
    late: ['', '再不下锅，蛋都孵出来了'],
    win: ['hen', '我家孩子，得放盐'],
    win2: ['farmer', '我家孩子，得放糖'],
    win3: ['', '亲家吵到天黑，菜早吃光了'],
  },
  vain: { else: ['hen', '还没到那一步呢'] },
  behind: {
    yard: picture(backdrop('wedding')),
    road: picture(road, { at: [0, 0] }),
    frames: group(
      Object.fromEntries(
        STAGES.map(({ id, shows: [one, other] }) => [
          `frame${id}`,
          picture(
            frame(id < 3 ? '#f2c14e' : id < 5 ? '#e0705a' : '#ff8a6b'),
            { at: PLACES[id - 1] },
            {
              one: picture(one!, { at: [-20, 24], size: fitted(one!, 84) }),
              other: picture(other!, { at: [46, 14], size: fitted(other!, 52) }),
            },
          ),
        ]),
      ),
    ),
    henSk: figure(animal('chicken', { mood: 'happy', acts: { at_win: { motion: 'argue', mood: 'angry' } } }), {
      at: [-260, -480],
      scale: 0.55,
    }),
    farmerSk: figure(person('farmer', { acts: { at_win2: { motion: 'argue', mood: 'angry' } } }), {
      at: [250, -600],
      scale: 0.56,
    }),
  },
  cards: STAGES,
});
