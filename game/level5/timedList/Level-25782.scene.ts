// Four pilgrims walk west across a board game, and at each trial somebody hands them something from today. They arrive on a Monday.

import { dot, line, rect, repeat } from '../../../art/draw.ts';
import { animal, drawing, type PropName, person } from '../../../art/index.ts';
import { figure, fitted, group, picture, words } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

/** The trials, on a road of forty-seven fields. */
const PLACES = [
  [-262, 216],
  [-10, 232],
  [232, 210],
  [262, 46],
  [20, 44],
  [-226, 40],
  [-262, -130],
  [-20, -136],
  [220, -130],
] as const;
const [START, END] = [
  [-80, 300],
  [240, -330],
] as const;
const road = [START, ...PLACES, [262, -230], END].map(([x, y]) => [x + 375, 667 - y]);
const fields = road.slice(1).flatMap(([x, y], i) => {
  const [fromX, fromY] = road[i]!;
  return [0, 0.2, 0.4, 0.6, 0.8].map(share => [fromX! + (x! - fromX!) * share, fromY! + (y! - fromY!) * share]);
});
const game = drawing(
  () =>
    rect(0, -150, 750, 1634, '#f2d9a8') +
    repeat(24, i => dot((i * 173) % 750, 60 + ((i * 97) % 1000), 26, '#ead0a0')) +
    line(road, '#d9a860', 46) +
    fields.map(([x, y], i) => dot(x!, y!, 15, i % 2 ? '#fff4de' : '#ffc9a8')).join(''),
  () => ({ x: 0, y: -150, width: 750, height: 1634 }),
);

const trial = <const Id extends number>(
  id: Id,
  name: string,
  icon: PropName,
  danger: PropName,
  what: string,
  says: string,
) => {
  const [x, y] = PLACES[id - 1]!;
  return {
    danger,
    what,
    id,
    name,
    icon,
    at: [x + 48, y - 4] as const,
    size: 84,
    says: ['', says] as const,
    tip: `拖动${name}到${what}`,
    ...(id > 1 && { needs: [id - 1] }),
  };
};
const TRIALS = [
  trial(1, '撬棍', 'crowbar', 'icon:mountain', '压着猴的山', '五百年了，就没人带根撬棍'),
  trial(2, '狗', 'icon:dog', 'icon:bone', '白骨精', '白骨精见了狗，跑得比马快'),
  trial(3, '灭火器', 'icon:fire-extinguisher', 'icon:volcano', '火焰山', '借啥扇子，一瓶就够'),
  trial(4, '拖鞋', 'slippers', 'icon:spider', '蜘蛛精', '啪，下一个'),
  trial(5, '公鸡', 'icon:rooster', 'icon:scorpion', '蝎子精', '喔喔一声，她扭头就走'),
  trial(6, '香蕉', 'icon:banana', 'icon:monkey', '假猴王', '真的那个先剥皮，假的问价钱'),
  trial(7, '青草', 'grass', 'icon:ox', '牛魔王', '有的吃，谁还跟你打架'),
  trial(8, '救生圈', 'icon:ring-buoy', 'icon:water-wave', '通天河', '师父套上了，卡住了'),
  trial(9, '防晒霜', 'tube', 'icon:sun', '大太阳', '师兄脸红，不是晒的'),
] as const;
export default placing({
  id: 25782,
  name: '西游故事对对碰',
  title: '帮师徒一路走到头',
  levelType: '搞笑',
  view: { at: [0, 236], width: 740 },
  messageAt: [-90, -415],
  teller: 'man',
  bubbles: {
    monk: { at: [30, -250], voice: 'man' },
    keeper: { at: [285, -232], tail: 'right', voice: 'oldMan' },
  },
  lines: {
    start: ['', '十万八千里，一关一关过'],
    win: ['monk', '走了十四年，总算到了'],
    win2: ['keeper', '今天周一，藏经阁不开门'],
  },
  vain: { else: ['', '妖怪看了一眼，笑了'] },
  behind: {
    game: picture(game),
    temple: picture('icon:japanese-castle', { at: [END[0], END[1] + 20], size: 130 }),
    sign: words('藏经阁', { letters: 28, rim: '#ffffff' }, { at: [END[0], END[1] - 58] }),
    dangers: group(
      Object.fromEntries(
        TRIALS.map(({ id, danger, what }) => {
          const [x, y] = PLACES[id - 1]!;
          return [
            `trial${id}`,
            group(
              {
                [`before_${id}`]: picture(danger, { at: [-44, 14], size: fitted(danger, 86) }),
                what: words(what, { letters: 24, rim: '#ffffff' }, { at: [0, -58] }),
              },
              { at: [x, y] },
            ),
          ];
        }),
      ),
    ),
  },
  before: {
    team: group(
      {
        monkSk: figure(
          person('scholar', { color: 'red', hair: 'none', slots: { cap: { look: 'beanieHat', color: 'gold' } } }),
          {
            at: [0, 0],
            scale: 0.2,
          },
        ),
        apeSk: figure(animal('monkey'), { at: [-40, -6], scale: 0.27 }),
        pigSk: figure(animal('pig'), { at: [42, -6], scale: 0.27 }),
      },
      { at: [START[0], START[1] - 20] },
    ),
  },
  cards: TRIALS,
});
