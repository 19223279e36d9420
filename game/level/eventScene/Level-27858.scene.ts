// Nine times two brides come under red veils, and one of them is something else. The groom is glad to have found the last real
// one, and has something to confess: so has she.

import { animal, type Layer, person } from '../../../art/index.ts';
import { type Actor, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';
import { inTurn } from './turns.scene.ts';

const [LEFT, RIGHT] = [-150, 150];
const GROUND = -330;
type Mood = 'shocked' | 'shy' | 'smug' | 'happy' | 'love' | 'hungry' | 'sleepy' | 'angry';

/** What is seen of a bride once she has been tested. */
const bride = (
  test: number,
  mood: Mood,
  motion: 'idle' | 'dance' | 'hop' | 'bow' | 'shake' | 'float' | 'eat' = 'idle',
  more: Readonly<Record<string, Layer>> = {},
  looks: object = {},
): Actor =>
  person('oldBride', {
    ...looks,
    slots: {
      veil: { look: 'redVeil', hidden: true },
      [`before_${test}`]: { look: 'redVeil' },
      ...Object.fromEntries(Object.entries(more).map(([name, layer]) => [name, { ...layer, hidden: true }])),
    },
    acts: { [`at_${test}`]: { motion, mood, shows: Object.keys(more) } },
  } as never) as Actor;
const held = (icon: string, size = 120, at: 'handRight' | 'head' | 'face' | 'beside' = 'handRight'): Layer =>
  ({ icon, at, size }) as Layer;

/** The pair of each round, left and right. */
const PAIRS: readonly (readonly [Actor, Actor])[] = [
  [
    bride(11, 'shy'),
    bride(11, 'smug', 'idle', { ears: { look: 'catEarsHat' }, tail: held('draw:furTail', 130, 'beside') }),
  ],
  [bride(12, 'shy'), bride(12, 'happy', 'idle', { beard: { look: 'beard', color: 'black' } })],
  [bride(13, 'hungry', 'shake', { tongue: { look: 'forkedTongue' }, snake: held('snake') }), bride(13, 'shy')],
  [bride(14, 'happy', 'bow'), bride(14, 'shocked', 'hop', { note: { look: 'talisman' } }, { skin: 'green' })],
  [bride(15, 'smug', 'float', { halo: { look: 'haloHat' } }, { skin: 'pale' }), bride(15, 'angry')],
  [bride(16, 'hungry', 'eat', { carrot: held('draw:carrot'), ears: { look: 'bunnyEarsHat' } }), bride(16, 'shy')],
  [bride(17, 'shocked', 'shake', { robot: held('robot', 200, 'face') }), bride(17, 'love')],
  [bride(18, 'happy'), bride(18, 'love', 'dance', { wool: held('draw:wool'), ears: { look: 'catEarsHat' } })],
  [bride(19, 'smug', 'idle', { mask: held('see-no-evil-monkey', 190, 'face') }), bride(19, 'shy')],
];
const pair = ([left, right]: readonly [Actor, Actor], i: number) =>
  carried(
    undefined,
    { at: [0, GROUND], size: [90, 90], hidden: true },
    {
      [`left${i}`]: figure(left, { at: [LEFT, 0], scale: 0.84 }),
      [`right${i}`]: figure(right, { at: [RIGHT, 0], scale: 0.84 }),
    },
  );

/** While both show what they are. */
const TESTED = [
  '脸一样，看看头顶',
  '嗓子挺细，下巴呢',
  '伸舌头，啊',
  '一拜天地',
  '咚咚，都站稳了吗',
  '谁在嚼东西',
  '滴，滴滴，谁身上响',
  '球过去了，都别动',
  '看镜头，茄子',
];
const says = (text: string) => ['groom', text] as const;

export default eventScene({
  id: 27858,
  name: '两个新娘留一个',
  title: '试一试，点真新娘',
  loses: { at: 'end' },
  levelType: '真假',
  view: {
    at: [20, 30],
    width: 560,
    of: {
      hall: picture(backdrop('weddingRoom')),
      left: figure(person('oldBride', { mood: 'shy', slots: { veil: { look: 'redVeil', hidden: true } } }), {
        at: [-90, GROUND],
        scale: 0.84,
      }),
      right: figure(bride(11, 'smug'), { at: [150, GROUND], scale: 0.84 }),
    },
  },
  bubbles: {
    groom: { at: [-230, -390], voice: 'man' },
    her: { at: [140, 110], tail: 'right', voice: 'woman' },
  },
  ...inTurn(
    [
      {
        to: 'leftBox',
        test: 11,
        asks: says('来了两个，掀开盖头看看'),
        tips: '上滑盖头，点击左边的新娘',
        says: says('右边那位，尾巴露了'),
      },
      {
        to: 'leftBox',
        test: 12,
        asks: says('又来一个，再掀'),
        tips: '上滑盖头，点击左边的新娘',
        says: says('右边胡子比我还密'),
      },
      {
        to: 'rightBox',
        test: 13,
        asks: says('这位怎么一直嘶嘶响'),
        tips: '上滑盖头，点击右边的新娘',
        says: says('左边的，舌头分叉了'),
      },
      {
        to: 'leftBox',
        test: 14,
        asks: says('拜个天地，会弯腰的留下'),
        tips: '下滑红绸，点击左边的新娘',
        says: says('右边只会蹦，回去躺着吧'),
      },
      {
        to: 'rightBox',
        test: 15,
        asks: says('敲敲地，看谁有脚'),
        tips: '双击地板，点击右边的新娘',
        says: says('左边飘起来了，没挨地'),
      },
      {
        to: 'rightBox',
        test: 16,
        asks: says('闻见萝卜味了，掀开看看'),
        tips: '上滑盖头，点击右边的新娘',
        says: says('左边把贺礼的萝卜啃了'),
      },
      {
        to: 'rightBox',
        test: 17,
        asks: says('刷下卡，听听谁滴滴响'),
        tips: '拖动银行卡到两个新娘中间，点击右边的新娘',
        says: says('左边没电了，自己关机'),
      },
      {
        to: 'leftBox',
        test: 18,
        asks: says('毛线球一滚，谁追谁是猫'),
        tips: '拖动毛线球到两个新娘中间，点击左边的新娘',
        says: says('右边追到门外去了'),
      },
      {
        to: 'rightBox',
        test: 19,
        asks: says('来，拍张合影'),
        tips: '拖动手机到两个新娘中间，点击右边的新娘',
        says: says('左边一照相就挠屁股'),
      },
    ],
    {
      start: says('花轿里下来俩，我就订了一个'),
      miss_leftBox: ['her', '你再看看她那样子'],
      miss_rightBox: ['her', '你再看看她那样子'],
      ...(Object.fromEntries(
        Array.from({ length: 9 }, (_, i) => [
          `not_${i + 1}`,
          says(['先试，再选', '蒙着呢，看不出来', '别急，选错不能退'][i % 3]!),
        ]),
      ) as unknown as {
        readonly not_1: readonly ['groom', string];
      }),
      lose: says('选错了，她说她属黄鼠狼'),
      win: says('我也坦白，其实我是狐狸变的'),
      win2: ['her', '巧了，我是母鸡变的'],
    },
    TESTED.map((text, i) => ({ id: 11 + i, tips: '先试一试两个新娘', says: says(text) })),
  ),
  game: {
    hall: picture(backdrop('weddingRoom')),
    come1: pair(PAIRS[0]!, 1),
    come2: pair(PAIRS[1]!, 2),
    come3: pair(PAIRS[2]!, 3),
    come4: pair(PAIRS[3]!, 4),
    come5: pair(PAIRS[4]!, 5),
    come6: pair(PAIRS[5]!, 6),
    come7: pair(PAIRS[6]!, 7),
    come8: pair(PAIRS[7]!, 8),
    come9: pair(PAIRS[8]!, 9),
    middle: touched([560, 440], { at: [0, -130] }),
    leftBox: touched([240, 440], { at: [LEFT, -130] }),
    rightBox: touched([240, 440], { at: [RIGHT, -130] }),
    groomSk: figure(
      person('groom', {
        wears: 'scholar',
        color: 'red',
        slots: {
          after_win: { look: 'catEarsHat', hidden: true },
          tail: { icon: 'draw:furTail', at: 'beside', size: 130, hidden: true },
        },
        acts: {
          at_win: { motion: 'idle', mood: 'shy', shows: ['tail'] },
          at_win2: { motion: 'shake', mood: 'hungry', shows: ['tail'] },
        },
      }),
      { at: [-270, -660], scale: 0.52 },
    ),
    after_win: group(
      {
        last: figure(person('oldBride', { mood: 'shy', slots: { veil: { look: 'redVeil', hidden: true } } }), {
          at: [120, GROUND],
          scale: 0.84,
        }),
      },
      { hidden: true },
    ),
    after_win2: group(
      { hen: figure(animal('chicken', { mood: 'shy' }), { at: [300, GROUND], scale: 0.6 }) },
      { hidden: true },
    ),
    brides: touched([560, 440], { at: [0, -130] }),
    card7: carried('icon:credit-card', { at: [60, -570], size: 120, hidden: true }),
    wool8: carried('wool', { at: [60, -570], size: 120, hidden: true }),
    phone9: carried('phone', { at: [60, -570], size: 80, hidden: true }),
  },
});
