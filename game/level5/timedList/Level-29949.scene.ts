// An imperial banquet at which everybody may sit where he likes. The
// emperor picks the children's table: nobody wants anything of him there.

import { rect } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { type Actor, backdrop, fullLength, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { closing } from './chart.scene.ts';
import { placing } from './placing.scene.ts';

/** The middles of the tables, in three rows. */
const TABLES = [
  [-245, 60],
  [0, 96],
  [245, 60],
  [-278, -150],
  [-93, -150],
  [93, -150],
  [278, -150],
  [-278, -385],
  [-93, -385],
  [93, -385],
  [278, -385],
] as const;
const lowTable = drawing(
  () =>
    rect(0, 0, 168, 26, '#8c2f2f', 8) +
    rect(8, 22, 152, 62, '#a83b3b', 4) +
    rect(8, 22, 152, 8, '#74252a') +
    rect(20, 74, 128, 4, '#f2c14e'),
  () => ({ x: 0, y: 0, width: 168, height: 86 }),
);

const guest = <const Id extends number>(
  id: Id,
  name: string,
  who: Actor,
  mark: PropName,
  seat: string,
  lifted: string,
) => {
  const [x, y] = TABLES[id - 1]!;
  return {
    mark,
    id,
    name,
    icon: portrait(who),
    full: fullLength(who),
    empty: null,
    at: [x, y + (id === 2 ? 58 : 34)] as const, // a baby has to be lifted
    size: id === 2 ? 130 : 200,
    lifted,
    tip: `拖动${name}到${seat}`,
  };
};
const GUESTS = [
  guest(
    1,
    '太后',
    person('oldWoman', { wears: 'palace', color: 'purple', hair: 'palace', hairColor: 'grey' }),
    'gong',
    '锣那桌',
    '离响的近点，哀家耳背',
  ),
  guest(2, '小皇子', person('baby', { mood: 'happy' }), 'throne', '龙椅', '谁的椅子大，我睡谁的'),
  guest(3, '皇后', person('empress'), 'icon:red-paper-lantern', '灯笼那桌', '亮一点，谁偷吃本宫要看清'),
  guest(4, '将军', person('soldier'), 'sword', '剑那桌', '没把刀，我不会切肉'),
  guest(5, '贵妃', person('consort'), 'icon:mirror', '镜子那桌', '看着我自己，我才吃得下'),
  guest(6, '丞相', person('official'), 'pillow', '枕头那桌', '我就眯一会儿，开席别叫我'),
  guest(7, '太医', person('scholar', { color: 'green' }), 'steamedFish', '鱼那桌', '总有人卡刺，我守着'),
  guest(8, '才子', person('scholar'), 'writingBrush', '毛笔那桌', '吃一口，得写八句诗'),
  guest(9, '宫女', person('servant'), 'roastChicken', '烧鸡那桌', '我不饿，我就看着鸡'),
  guest(10, '皇上', person('emperor'), 'ragDoll', '布娃娃那桌', '找个没人敬酒的地方'),
  guest(11, '公公', person('eunuch'), 'icon:hiking-boot', '靴子那桌', '坐门口，跑腿方便'),
] as const;

export default placing({
  id: 29949,
  name: '宫宴谁坐哪',
  title: '安排大家入座',
  set: { isRandomList: true },
  levelType: '搞笑',
  loses: { at: 3, back: 'mistake', seconds: 60 },
  view: { at: [0, -320], width: 740 },
  cardVoice: 'man',
  bubbles: {
    emperor: { at: [93, -235], voice: 'man' },
    eunuch: { at: [278, -235], tail: 'right', voice: 'man' },
  },
  lines: {
    late: ['', '菜凉了，大家端着碗走了'],
    win: ['eunuch', '皇上，奏折抬来了'],
    win2: ['emperor', '谁坐龙椅，就给谁'],
  },
  teller: 'man',
  vain: { else: ['', '他一坐下，又站起来了'] },
  behind: { hall: picture(backdrop('palace', 'festive')) },
  sounds: { '10001': { sound: 'bell' } },
  before: {
    tables: group(
      Object.fromEntries(TABLES.map((at, i) => [`table${i + 1}`, picture(lowTable, { at: [at[0], at[1] - 30] })])),
    ),
    marks: group(
      Object.fromEntries(
        GUESTS.map(({ id, mark }, i) => [
          `mark${id}`,
          picture(mark, { at: [TABLES[i]![0], TABLES[i]![1] + 2], size: 74 }),
        ]),
      ),
    ),
    start: closing('icon:red-paper-lantern', '今晚不分大小，想坐哪就坐哪'),
  },
  cards: GUESTS,
});
