// The clothes have run away from the wardrobe, each to where it was never taken.
// Only the bath robe is left, and she is in it. Red letters tell why they left: so that she comes and fetches them.
// She would rather send a courier. They have sent him already, for her, and the shorts from the
// gym have written the address.

import { dot, line, rect } from '../../../art/draw.ts';
import { drawing, outfit, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, collage, fullLength, picture } from '../../../workshop/kit/index.ts';
import { quoted, toDrag } from '../../stagecraft/tipWords.ts';
import { chart, vignette } from './chart.scene.ts';

const DOWN = outfit('downJacket', { color: 'red' });
/** Without the trousers, so that it is seen to be a down jacket. */
const JACKET = drawing(
  () => {
    const { x, y, width, height } = DOWN.box();
    return `<clipPath id="downJacket"><rect x="${x}" y="${y}" width="${width}" height="${height * 0.5}"/></clipPath><g clip-path="url(#downJacket)">${DOWN.svg()}</g>`;
  },
  () => ({ ...DOWN.box(), height: DOWN.box().height * 0.5 }),
);
/** It hangs on what was never worn. */
const PRICE = drawing(
  () =>
    line('4,-22,0 30,8,0', '#8a6a4a', 4) +
    rect(6, 4, 60, 84, '#c0322b', 10) +
    rect(11, 9, 50, 74, '#ffffff', 7) +
    dot(36, 19, 5, '#c0322b') +
    line('22,32,0 36,50,0 50,32,0', '#c0322b', 6) +
    line('36,50,0 36,76,0', '#c0322b', 6) +
    line('23,54,0 49,54,0', '#c0322b', 6) +
    line('23,65,0 49,65,0', '#c0322b', 6),
  () => ({ x: 0, y: -24, width: 68, height: 114 }),
);
const COURIER = person('man', {
  wears: 'hoodie',
  color: 'yellow',
  mood: 'happy',
  slots: {
    cap: { icon: 'billed-cap', at: 'head', size: 104, dy: 30 },
    food: { icon: 'takeout-box', at: 'handLeft', size: 100 },
  },
});
/** Until the clothes are there, only a trace of the place is seen. */
const CLOTHES: readonly (readonly [clothes: Art, where: string, clue: PropName, place: PropName, says: string])[] = [
  [
    outfit('shorts', { color: 'red' }),
    '年卡闲着结网',
    'icon:spider-web',
    'icon:person-lifting-weights',
    '年卡办了，我一次也没去过',
  ],
  [
    collage([outfit('wedding', { color: 'pink' }), 0, 0, 180], ['icon:bouquet', 46, 10, 96]),
    '别散席，没跳够',
    'icon:musical-notes',
    'icon:mirror-ball',
    '捧花都接着了，舞还没跳呢',
  ],
  [
    collage([outfit('sundress', { color: 'yellow' }), 0, 0, 180], ['icon:sunglasses', 0, 84, 84]),
    '下周我一定去',
    'icon:tear-off-calendar',
    'icon:beach-with-umbrella',
    '下周就去，她周周都这么说',
  ],
  [
    outfit('evening', { color: 'wine' }),
    '每回只出红包',
    'icon:red-envelope',
    'icon:wedding',
    '红包去了八回，我一回没去',
  ],
  [outfit('pyjamas'), '天天开会光露脸', 'icon:laptop', 'icon:office-building', '会没少开，头一回进公司'],
  [
    outfit('trenchCoat'),
    '情侣们分手专用',
    'icon:broken-heart',
    'icon:umbrella-with-rain-drops',
    '买我那天说，要有故事感',
  ],
  [
    collage(['apron', 0, 0, 180], ['spatula', 62, -10, 130]),
    '只有外卖来过',
    'icon:takeout-box',
    'icon:cooking',
    '这个家，就外卖认识路',
  ],
  [
    collage([JACKET, -6, -10, 140], ['icon:feather', 46, 48, 84]),
    '躺着也被拔毛',
    'icon:goose',
    'icon:goose',
    '羽绒回来了，鹅已经不认它了',
  ],
  [outfit('school'), '毕业才想回呀', 'icon:bell', 'icon:school', '毕业八年了，我还想做个操'],
  [
    collage([outfit('suit'), 0, 0, 180], [PRICE, 52, 20, 100]),
    '七天内，有人来接',
    'icon:package',
    'icon:department-store',
    '吊牌没剪，我还能回娘家',
  ],
];

export default chart({
  id: 29164,
  name: '衣服走丢了',
  title: '送衣服去想去的地方',
  levelType: '搞笑',
  loses: { seconds: 60 },
  set: { deductTime: 5, remaining: '剩余穿搭:' },
  teller: 'woman',
  bubbles: {},
  lines: {
    start: ['', '衣服全离家出走了，就剩身上这件'],
    start2: ['', '先想好，你一碰它们，表就走'],
    late: ['', '天黑了，它们自己回来了'],
    win: ['', '出门多累，叫外卖小哥去接吧'],
    win2: ['', '小哥来了，单子是短裤下的'],
  },
  vain: {
    place1: { item3: ['', '裙子举铁，线会开'] },
    place2: { item4: ['', '它一顿席都没吃过'] },
    place3: { item1: ['', '短裤也想晒，可年卡先办的'] },
    place4: { item2: ['', '它到过场，花还在手里呢'], item10: ['', '它连门都没出过'] },
    place5: { item10: ['', '吊牌都没剪，它开过谁的会'] },
    place6: { item8: ['', '羽绒一淋雨，就剩个皮'] },
    place7: { item5: ['', '睡衣只管吃，不管做'] },
    place9: { item10: ['', '它是新的，还没上过学'] },
    place10: { item5: ['', '睡衣都洗起球了，店里不收'], item1: ['', '短裤说，它能跑到马路对面'] },
    else: ['', '想想它从哪来，平时穿到哪'],
  },
  around: { room: picture(backdrop('bedroom')) },
  headline: '它们一直想去的地方',
  reads: '别光躺着出来接我们呀',
  sheet: ['#fdf1f6', '#d78fae'],
  columns: 4,
  mixed: true,
  cell: [230, 226],
  hints: { letters: 28 },
  cards: CLOTHES.map(([icon, where, clue, place, says], i) => ({
    name: `穿搭${i + 1}`,
    icon,
    says,
    empty: vignette([clue], '#fffaf0'),
    full: vignette([place, icon], '#ffe7a8'),
    size: 150,
    hint: where,
    tip: toDrag(`穿搭${i + 1}`, quoted(where)),
  })),
  marks: 'icon:check-mark-button',
  finale: [
    collage(
      [fullLength(person('woman', { wears: 'robe', color: 'white', mood: 'shocked' })), -130, 30, 270],
      ['carton', -130, -70, 170],
      [fullLength(COURIER), 42, 0, 290],
      [outfit('shorts', { color: 'red' }), 222, 16, 84],
      ['icon:motor-scooter', 195, -60, 190],
    ),
    '取件一位，送到健身房',
  ],
});
