// The clothes have run away from the wardrobe, each to where it was never taken.
// Only the bath robe is left, and she is in it. Red letters tell why they left: so that she comes and fetches them.
// She would rather send a courier. They have sent him already, for her, and the shorts from the
// gym have written the address.

import { drawing, outfit, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, collage, fullLength, picture } from '../../../workshop/kit/index.ts';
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
    collage([outfit('evening', { color: 'wine' }), 0, 0, 180], ['icon:label', 56, 50, 60]),
    '别关灯，没转够',
    'icon:musical-notes',
    'icon:mirror-ball',
    '吊牌都没剪，我还没见过灯光',
  ],
  [
    collage([outfit('sundress', { color: 'yellow' }), 0, 0, 180], ['icon:sunglasses', 0, 84, 84]),
    '下周我一定去',
    'icon:tear-off-calendar',
    'icon:beach-with-umbrella',
    '下周就去，这话我听了三年',
  ],
  [
    collage([outfit('wedding', { color: 'pink' }), 0, 0, 180], ['icon:bouquet', 40, 10, 76]),
    '每回只出红包',
    'icon:red-envelope',
    'icon:wedding',
    '我不催她，我自己先去看看',
  ],
  [outfit('suit'), '早八晚九不见光', 'icon:alarm-clock', 'icon:office-building', '面试穿过我一回，没成，怪我'],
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
    '羽绒回娘家，鹅已经不认它了',
  ],
  [outfit('school'), '毕业才想回呀', 'icon:bell', 'icon:school', '毕业八年了，我还想做个操'],
  [outfit('pyjamas'), '下楼接完就回', 'icon:package', 'icon:package', '我也出过门，取完快递就回'],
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
    place2: { item4: ['', '这是喝喜酒的，坐得住'] },
    place3: { item1: ['', '短裤也想晒，可年卡先办的'] },
    place4: { item2: ['', '这件去了，新娘得哭'], item5: ['', '西装只送过自己的简历'] },
    place5: { item9: ['', '校服想走的，是放学铃'] },
    place6: { item8: ['', '羽绒一淋雨，就剩个皮'] },
    place7: { item10: ['', '睡衣只管下楼拿，不管做'] },
    place9: { item5: ['', '西装毕业了，就是没班上'] },
    place10: { item7: ['', '围裙连厨房都没去过'], item1: ['', '短裤说，它能跑到马路对面'] },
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
    tip: `拖动穿搭${i + 1}到“${where}”`,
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
