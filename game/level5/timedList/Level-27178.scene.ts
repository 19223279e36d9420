// The ten cities with most people, by the last census. Somebody has hidden in the census where nobody goes on holiday.

import { type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, collage, picture, portrait } from '../../../workshop/kit/index.ts';
import { chart } from './chart.scene.ts';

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
    ['重庆', 'icon:pot-of-food', 3205, '离海远，离辣近', '三楼出门是马路，导航也晕'],
    ['上海', 'filledBun', 2487, '江两边都贵', '地铁里，脚可以不沾地'],
    ['北京', 'icon:duck', 2189, '皇上没了还收票', '堵车的时候，能认识半条街'],
    ['成都', 'icon:panda', 2094, '少一人，急死仨', '熊猫没算，它不填表'],
    ['广州', 'icon:teapot', 1868, '喊你靓仔别当真', '数人那天，都在喝早茶'],
    ['深圳', 'icon:office-building', 1756, '告别渔网四十年', '凌晨数的，灯都亮着'],
    ['天津', 'friedDough', 1387, '诉苦都有捧哏', '数一个人，得听一段相声'],
    ['西安', 'icon:stuffed-flatbread', 1295, '八千站岗的别数', '地底下站着的，没算进去'],
    ['苏州', 'icon:crab', 1275, '辞官修院丢过人', '园子里绕进去的，还没出来'],
    ['郑州', 'icon:steaming-bowl', 1260, '都来过没出站呀', '火车站里那些，只是转车'],
  ];
/**
 * The position in CITIES is the rank: i + 1 goes into the hint and the tip, and people is merely
 * printed, so the rows have to be kept in falling order by hand. Row 0 gives the tip 第1名：重庆 and
 * the sign 重庆3205万. The text in reads takes one character from the about of each row in turn: 海
 * from the first, 边 from the second, 没 from the third, down to 呀 at the end of the tenth.
 * Rewording an about must therefore keep its character, and swapping two rows can break the
 * sentence as well as the ranking.
 */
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
    win: ['', '放心，我就跟一个人说了'],
    win2: ['', '他也就跟一个人说了'],
  },
  around: { street: picture(backdrop('street')) },
  headline: '2020年普查人口前十名',
  columns: 3,
  cell: [230, 212],
  sheet: ['#eaf3fb', '#8fb3d6'],
  reads: '海边没人别告诉别人呀',
  hints: { letters: 29 },
  cards: CITIES.map(([name, icon, people, about, says], i) => ({
    name,
    icon,
    says,
    hint: `第${i + 1}名\n${about}`,
    tip: `第${i + 1}名：${name}`,
    sign: `${name}${people}万`,
    size: 88,
    signAt: -58,
    signLetters: 29,
  })),
  finale: [BEACH, '没人的海边：三千万人'],
});
