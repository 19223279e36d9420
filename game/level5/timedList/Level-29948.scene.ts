// A cabin full of people who can't find their seats: whoever snores takes the coffin, and the vampire
// wants a present. One of them should be flying, and the dog has done it for him. Neither of them has learnt to land.

import { dot, flip, mirrored, pair, rect, repeat, scatter, shape, group as svgGroup } from '../../../art/draw.ts';
import { animal, COVERED, drawing, drawProp, person } from '../../../art/index.ts';
import { area, carried, component, group, picture, touched, window, words } from '../../../workshop/kit/index.ts';
import { type Guest, seating } from './seating.scene.ts';

const GLASS = '#4f9fd0';
/** From above, with the nose at the upper end; long phones see more of the sky and of the cabin. */
const plane = drawing(
  () =>
    rect(0, COVERED.y, 750, COVERED.height, '#a8dcf5') +
    scatter('60,150,40 112,136,54 170,152,38 640,-30,44 700,-44,56 690,330,40 735,318,50', ([x, y, r]) =>
      dot(x, y, r, '#ffffff'),
    ) +
    svgGroup(
      'translate(375 0)',
      mirrored('0,236 150,250 270,330 346,470 372,640,0.3 372,1567,0 0,1567,0', '#d3dbe6'),
      mirrored('0,248 146,262 260,340 332,476 356,640,0.3 356,1567,0 0,1567,0', '#f6f8fb'),
      pair(s => shape(flip('8,262,0.2 120,270,0.3 196,308,0.3 168,322,0.3 8,296,0.2', s), GLASS)),
      rect(-90, 520, 180, 1047, '#b9c6de'),
      repeat(5, i => pair(s => rect(s * 364 - 8, 560 + i * 130, 16, 56, GLASS, 8))),
    ),
  () => COVERED,
);
const happy = { pose: 'sit', mood: 'happy' } as const;

const GUESTS = [
  {
    id: 1,
    name: '机长',
    who: person('clerk', { ...happy, slots: { cap: { look: 'policeHat' } } }),
    voice: 'man',
    says: '我就上个厕所，飞机谁在开',
    at: [0, 150],
    mark: 'steeringWheel',
    seat: '方向盘',
  },
  {
    id: 2,
    name: '吸血鬼',
    who: person('vampire', happy),
    voice: 'man',
    says: '一千岁了，生日一件都没收过',
    at: [-295, -245],
    mark: 'gift',
    seat: '礼物',
  },
  {
    id: 3,
    name: '大美女',
    who: person('beauty', happy),
    voice: 'woman',
    says: '要块布当背景，拍照显精神',
    at: [240, -35],
    mark: 'curtains',
    seat: '窗帘',
  },
  {
    id: 4,
    name: '呼噜大叔',
    who: person('father', { ...happy, mood: 'sleepy' }),
    voice: 'man',
    says: '我打呼噜，得找个能躺能盖的',
    at: [165, -245],
    mark: 'coffin',
    seat: '棺材',
  },
  {
    id: 5,
    name: '小朋友',
    who: person('boy', happy),
    voice: 'boy',
    says: '有汉堡，我就坐得住',
    sulks: '汉堡呢，我闻见餐车上有',
    at: [-165, -245],
    mark: 'icon:teddy-bear',
    seat: '小熊',
    tip: '上滑餐车，|拖动汉堡到小熊，再|拖动小朋友到小熊',
  },
  {
    id: 6,
    name: '当家阿姨',
    who: person('mother', happy),
    voice: 'woman',
    says: '全家大小事，都得我点头',
    at: [-295, -450],
    mark: 'throne',
    seat: '宝座',
  },
  {
    id: 7,
    name: '老板',
    who: person('boss', happy),
    voice: 'man',
    says: '开会烦了，我就躲它那半小时',
    at: [-240, -35],
    mark: 'toilet',
    seat: '马桶',
  },
  {
    id: 8,
    name: '圣诞老人',
    who: person('santa', happy),
    voice: 'oldMan',
    says: '雪橇铃听惯了，太静我睡不着',
    at: [295, -245],
    mark: 'loudspeaker',
    seat: '音箱',
  },
  {
    id: 9,
    name: '小狗',
    who: animal('dog', { mood: 'happy' }),
    voice: 'boy',
    says: '前面那个圈太硬，换个好啃的',
    at: [165, -450],
    mark: 'icon:bone',
    seat: '骨头',
  },
  {
    id: 10,
    name: '女鬼',
    who: person('ghost', happy),
    voice: 'ghost',
    says: '硬座硌得慌，我平时都飘着',
    at: [295, -450],
    mark: 'cloud',
    seat: '云朵',
  },
  {
    id: 11,
    name: '恐高大哥',
    who: person('worker', { ...happy, mood: 'scared' }),
    voice: 'man',
    says: '我恐高，先求个保平安的',
    at: [-165, -450],
    mark: 'talisman',
    seat: '符咒',
  },
] as const satisfies readonly Guest[];

/** What the passengers are told about their seats, in their order. */
const NOTES = [
  '别松手',
  '拆了不退',
  '拉得上',
  '躺着坐',
  '能抱着睡',
  '别人得站',
  '久坐腿麻',
  '别贴耳朵',
  '越啃越香',
  '坐不实',
  '千万别撕',
];
/** The board in the aisle. Whose seat is meant has to be guessed. */
const BOARD = { width: 172, height: 186, row: 36 } as const;
const board = window(
  [BOARD.width, BOARD.height],
  {
    content: group(
      Object.fromEntries(
        GUESTS.map(({ id }) => [
          `row${id}`,
          area(
            [BOARD.width, BOARD.row],
            {},
            {
              [`clue${id}`]: words(NOTES[id - 1]!, { letters: 25, color: '#ffffff' }, { at: [-8, 0] }),
              [`done${id}`]: picture('icon:check-mark-button', { at: [66, 0], size: 26, hidden: true }),
            },
          ),
        ]),
      ),
      {
        size: [BOARD.width, BOARD.height],
        at: [0, BOARD.height / 2],
        anchor: [0.5, 1],
        has: [component('Layout', { kind: 'column' })],
      },
    ),
  },
  { at: [0, 42], has: [component('ScrollView', { vertical: true })] },
);

export default seating({
  id: 29948,
  view: { at: [0, 224], width: 730 },
  name: '飞机上坐错位',
  title: '让乘客坐对座位',
  levelType: '搞笑',
  loses: { at: 3, back: 'mistake', seconds: 60, lateToo: true },
  late: ['', '要颠了，站着的抓好扶手'],
  messageAt: [0, -440],
  lose: ['', '坐错三回了，空姐请您先下飞机'],
  vain: {
    bao1: ['', '放小熊那座上，他闻着就去了'],
    action: { item5: ['talk1', '闻着了，可餐车上不让坐人'] },
    brought: [
      ['talk1', '这不是我的座，我再说一遍'],
      ['talk1', '我要的东西，不在这座上'],
    ],
    else: ['', '谁坐哪儿，听他自己咋说'],
  },
  win: ['', '刚才是小狗在开，它没学过降落'],
  win2: ['', '机长说，巧了，我也没学过'],
  chair: 'planeSeat',
  guests: GUESTS,
  behind: { plane: picture(plane) },
  info: {
    boardBack: picture(
      drawing(() => rect(-92, -100, 184, 200, '#2b3a5c', 14)),
      { at: [0, 42] },
    ),
    board,
  },
  before: {
    bao2: picture('icon:hamburger', { at: [-165, -190], size: 60, hidden: true }),
    che: group(
      {
        trolley: picture('trolley', { stands: [0, -100] }),
        bao1: carried('icon:hamburger', { stands: [0, 95], size: 90, hidden: true }),
      },
      { at: [0, -470] },
    ),
    action: touched(drawProp('trolley', { inside: ['lid'] }), { stands: [0, -570] }),
  },
});
