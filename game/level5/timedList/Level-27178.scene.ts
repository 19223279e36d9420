// The ten cities with most people, by the last census. Each brings what it is known to eat or do.

import { dot, line, rect, shape } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, collage, picture, portrait } from '../../../workshop/kit/index.ts';
import { chart } from './chart.scene.ts';

/** A moon gate in a white wall, with bamboo behind it. */
const GARDEN = drawing(
  () =>
    rect(4, 22, 92, 72, '#f8f5ee') +
    shape('0,24,0 12,8,0 88,8,0 100,24,0', '#5d6470') +
    dot(50, 60, 29, '#8d949e') +
    dot(50, 60, 25, '#cfeac8') +
    line('42,84 42,38', '#4c9a4a', 5) +
    line('56,84 56,40', '#5fb05a', 5) +
    line('42,52 32,46', '#4c9a4a', 4) +
    line('56,56 67,49', '#5fb05a', 4) +
    rect(0, 92, 100, 6, '#b9b4aa'),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);
/** Everybody had the same idea. */
const BEACH = collage(
  ['icon:beach-with-umbrella', 0, 40, 300],
  ...(
    [
      'father',
      'girl',
      'oldWoman',
      'boss',
      'beauty',
      'boy',
      'oldMan',
      'mother',
      'clerk',
      'baby',
      'teacher',
      'man',
    ] as const
  ).map(
    (who, i) =>
      [portrait(person(who, { mood: 'worried' }), '#ffe0a0'), -200 + (i % 6) * 80, i < 6 ? -84 : -148, 78] as const,
  ),
);
/** In ten thousands. */
const CITIES: readonly (readonly [name: string, icon: PropName | Art, people: number, about: string, says: string])[] =
  [
    ['重庆', 'icon:pot-of-food', 3205, '导航到这就哭', '三楼出门是马路，导航也晕'],
    ['上海', 'filledBun', 2487, '包子插着吸管吃', '地铁里，脚可以不沾地'],
    ['北京', 'icon:duck', 2189, '鸭子最不想去', '堵车的时候，能认识半条街'],
    ['成都', 'icon:panda', 2094, '先打四圈再说', '熊猫没算，它不填表'],
    ['广州', 'icon:teapot', 1868, '早饭吃到中午', '数人那天，都在喝早茶'],
    ['深圳', 'icon:laptop', 1756, '晚饭等到半夜', '凌晨数的，灯都亮着'],
    ['天津', 'friedDough', 1387, '问个路像听书', '数一个人，得听一段相声'],
    ['西安', 'icon:stuffed-flatbread', 1295, '一挖地就出兵', '地底下站着的，没算进去'],
    ['苏州', GARDEN, 1275, '逛个院子要导航', '园子里绕进去的，还没出来'],
    ['郑州', 'icon:steaming-bowl', 1260, '来了都没出站', '火车站里那些，只是转车'],
  ];
export default chart({
  id: 27178,
  name: '哪个城市人最多',
  title: '按人数给城市排名',
  levelType: '动脑',
  teller: 'woman',
  set: { isRanking: true },
  bubbles: {},
  lines: {
    start: ['', '人口普查，从多到少排好队'],
    higher: ['', '人比这多，往前站'],
    lower: ['', '没这么多人，往后站'],
    win: ['', '数完了，放假去个人少的地方吧'],
    win2: ['', '全国人民都是这么想的'],
  },
  around: { street: picture(backdrop('street')) },
  headline: '全国人口前十名',
  columns: 3,
  cell: [230, 204],
  sheet: ['#eaf3fb', '#8fb3d6'],
  hints: { goes: true, letters: 28 },
  cards: CITIES.map(([name, icon, people, about, says], i) => ({
    name,
    icon,
    says,
    hint: `第${i + 1}名\n${about}`,
    tip: `第${i + 1}名：${name}`,
    sign: `${i + 1}.${name}${people}万`,
    size: 96,
    signAt: 74,
  })),
  finale: [BEACH, '人少的地方：三千万人'],
});
