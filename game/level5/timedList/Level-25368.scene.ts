// Twelve things have vanished from a small town at noon, and its people go on as if they were there. Whoever goes by their looks is
// wrong: the boy has tea on the bench, and it is grandpa who swings, with the key of the bus. The gentleman plays for buttons, and the
// one in a shirt has a rose.

import { dot, line, group as moved, oval, rect, shape } from '../../../art/draw.ts';
import { COVERED, drawing, type PropName, person } from '../../../art/index.ts';
import type { VoiceName } from '../../../art/sound/index.ts';
import {
  type Actor,
  type Art,
  area,
  artOf,
  figure,
  fullLength,
  group,
  picture,
  portrait,
} from '../../../workshop/kit/index.ts';
import { toDrag, toGive } from '../../stagecraft/tipWords.ts';
import { placing } from './placing.scene.ts';

/**
 * Painted back to front, since later shapes cover earlier ones: sky, hills, grass, road, house.
 * The hills run down to 560 although the grass starts at 480, so no sky shows between the two. The
 * grass borrows the full height of COVERED and so reaches the lower edge as long as COVERED.y is
 * not beyond 480. The roof spans 56 to 284 over walls from 70 to 270, which makes eaves of 14 on
 * both sides. In here y grows downwards, whereas the positions in the scene grow upwards.
 */
const town = drawing(
  () =>
    rect(0, COVERED.y, 750, COVERED.height, '#cde9f8') +
    shape('0,470,0 140,400 300,450 470,380 640,440 750,410 750,560,0 0,560,0', '#b9dfc4') +
    rect(0, 480, 750, COVERED.height, '#a9d69a') +
    rect(0, 742, 750, 96, '#b8b4c2') +
    rect(0, 786, 750, 6, '#ffffff', 0, 'stroke="#b8b4c2" stroke-width="0" opacity=".7"') +
    rect(70, 330, 200, 290, '#f7dcb4') +
    rect(70, 602, 200, 18, '#d8b48a') +
    shape('56,330,0 170,262,0 284,330,0', '#d9705a') +
    rect(210, 380, 36, 44, '#8fc7e0'),
  () => COVERED,
);
/** The taut end of a lead that holds nothing. */
const lead = drawing(
  () => line('0,0 40,16 72,42', '#c0392b', 5),
  () => ({ x: 0, y: 0, width: 72, height: 46 }),
);
/** It walks ahead of her. */
const dog = drawing(() => moved('scale(-1 1)', artOf('icon:dog').svg()));
/**
 * Gives a whole `slots` record, to be spread into the options of a person. Two such records in one
 * literal do not merge, the later one wins; that is why the lady, with two slots of her own,
 * spells hers out. The `as const` keeps 'handRight' a literal type instead of a mere string.
 */
const holds = (icon: string, size = 100) => ({ slots: { thing: { icon, at: 'handRight', size } } }) as const;

/** A gap in somebody: the middle of the missing thing, his name, and where he speaks. */
const gap = <const Id extends number>(
  id: Id,
  name: string,
  icon: Art | PropName,
  size: number,
  at: readonly [number, number],
  onto: string,
  head: readonly [number, number],
  whom: string,
  voice: VoiceName,
  says: string,
) => ({
  id,
  name,
  icon,
  size,
  at,
  onto,
  head: [head[0] - at[0], head[1] - at[1]] as const,
  empty: null,
  voice,
  says,
  tip: whom === '天上' ? toDrag(name, whom) : toGive(name, whom),
});
/**
 * One disc and four holes, each 4 away from the middle both ways: button(32, 36) has them at (28,
 * 32), (28, 40), (36, 32) and (36, 40). The join matters, because an array added to a string would
 * put commas into the SVG. With a radius of 14 the topmost button, at y = 29, ends at 15, just
 * within the hat's box that begins at 14.
 */
const button = (x: number, y: number, color: string) =>
  dot(x, y, 14, color) +
  [-4, 4].map(right => dot(x + right, y - 4, 2.4, '#3b3145') + dot(x + right, y + 4, 2.4, '#3b3145')).join('');
/** What people have thrown into his hat so far. */
const BUTTONS = drawing(
  () =>
    shape('20,44 80,44 74,92 26,92', '#3b3145') +
    shape('20,54 80,54 79,66 21,66', '#e0364a') +
    oval(50, 44, 48, 13, '#4f4460') +
    oval(50, 42, 34, 8, '#1f1928') +
    button(32, 36, '#ff6b6b') +
    button(68, 36, '#4d9de0') +
    button(50, 29, '#ffc93c'),
  () => ({ x: 0, y: 14, width: 100, height: 82 }),
);
/**
 * Her looks are kept in one place because she is drawn twice, without the rose and with it. A
 * change made to just one of the two would turn her into somebody else once she is at her place.
 */
const PARTNER = { wears: 'evening', color: 'sky', hair: 'bun', mood: 'happy' } as const;
/**
 * The picture on card 11, empty-handed. That card names the other drawing of her as its `full`,
 * and the rose in it matches the dancer's slot `before_11`.
 */
const partner = fullLength(person('woman', PARTNER));
/** She has his rose. */
const courted = fullLength(
  person('woman', { ...PARTNER, slots: { rose: { icon: 'icon:rose', at: 'handLeft', size: 100 } } }),
);
/** Somebody behind a pane. */
const inBus = (who: Actor, x: number) =>
  picture(
    drawing(
      () => {
        // The same rectangle as the box given below, so nothing sticks out of the picture. All
        // three heads in the bus share the id `pane`, which works because their rectangles are
        // identical: whichever one a browser finds first cuts the same way. A pane of another
        // shape would need an id of its own.
        const pane = '<clipPath id="pane"><rect x="-34" y="-34" width="68" height="62" rx="6"/></clipPath>';
        // The clip sits on a group around the portrait, so head and pale blue ground are cut
        // together, at y = 28 below and with rounded corners. The picture is then shown at 46 by
        // 42, about 0.68 of the 68 by 62 drawn here, which keeps the proportions nearly exact.
        return `${pane}<g clip-path="url(#pane)">${portrait(who, '#bfe6fa').svg()}</g>`;
      },
      () => ({ x: -34, y: -34, width: 68, height: 62 }),
    ),
    { at: [x, 0], size: [46, 42] },
  );
/**
 * One drawing serves for every shadow. It is partly transparent, so grass and road show through,
 * and its box fits the ellipse exactly, which makes a position in the list below the position of
 * the shadow itself.
 */
const SHADE = drawing(
  () => oval(60, 12, 60, 12, '#2f5d3a', 'opacity=".35"'),
  () => ({ x: 0, y: 0, width: 120, height: 24 }),
);
/**
 * Where the shadows lie, bottom up in scene units, close to the feet of those above them. The
 * painter is the exception: he stands at y = 110, but his shadow is on the ground at 18, beneath
 * the ladder. The bus has one for all its passengers, at [-200, -196]. The index of an entry
 * becomes part of a name, `shade0` to `shade10`, in the group `after_12`, which starts hidden.
 * Whoever is moved in the scene needs his entry here moved too.
 */
const FEET = [
  [-95, 26],
  [-270, 18],
  [90, 26],
  [275, 26],
  [-200, -196],
  [90, -196],
  [265, -196],
  [-300, -432],
  [-120, -432],
  [75, -432],
  [240, -432],
] as const;

/**
 * The number of a card ties the parts together: card 5 goes with `before_5`, three people sitting
 * in a row, and the hidden `after_5`, the same three behind panes in the same order from left to
 * right. The bubble `rider` therefore names two speakers, `passenger` from the hidden group and
 * the row itself. Where a card spreads `gap` and then sets `says` or `full`, the spread has to
 * come first, or the values of `gap` would win. For card 1 the head becomes [-95 + 95, 225 - 62] =
 * [0, 163], measured from the gap and not from the scene.
 */
export default placing({
  id: 25368,
  name: '小镇缺了点啥',
  title: '补上小镇缺的东西',
  set: { isRandomList: true },
  levelType: '搞笑',
  view: { at: [60, -330], width: 560 },
  zoom: 2,
  bubbles: {
    grandpa: { at: [265, -15], who: 'swinger', tail: 'right' },
    shadeless: { who: 'lady', at: [90, 200] },
    rider: { who: ['passenger', 'before_5'], at: [-240, -60] },
    steerer: { who: 'three', at: [-116, -60], voice: 'man' },
  },
  lines: {
    start: ['shadeless', '站着站着，影子没了'],
    win: ['rider', '师傅，这车咋不动'],
    win2: ['steerer', '我也坐车的，方向盘是捡的'],
    win3: ['grandpa', '不急，钥匙在我手里'],
  },
  vain: {
    place1: { item7: ['by1', '我不荡，我等爷爷下来'], item9: ['by1', '我喝茶，不泡澡'] },
    place2: { item1: ['by2', '站凳子上？我在二楼呢'] },
    place3: { item12: ['by3', '别，我就是怕晒'] },
    place4: { item11: ['by4', '跳一支舞，帽子里又没人扔钱'] },
    place5: { item1: ['rider', '坐长凳，几点到单位'], item10: ['rider', '这条路没水'] },
    place6: { item7: ['by6', '我蹬着呢，不是荡着'] },
    place7: {
      item5: ['by7', '不急，还没荡到点呢'],
      item1: ['by7', '坐啥坐，再推高点'],
      item6: ['by7', '不骑，我脚不想沾地'],
    },
    place9: { item10: ['by9', '在船上搓澡，全湖都看见'] },
    place10: { item9: ['by10', '划浴缸，塞子一拔就沉'] },
    place11: { item4: ['by11', '花给它，它也不会脸红'], item8: ['by11', '它老踩我脚'] },
    item12: ['shadeless', '挂这么低，影子还是没回来'],
    brought: ['shadeless', '缺的不是这个，看手看脚'],
  },
  behind: {
    town: picture(town),
    sky: area([750, 640], { at: [0, 530], through: true }),
    after_12: group(Object.fromEntries(FEET.map((at, i) => [`shade${i}`, picture(SHADE, { at })])), { hidden: true }),
    strummer: figure(
      person('groom', {
        mood: 'happy',
        pose: 'hold',
        slots: { after_4: { icon: 'guitar', at: 'chest', size: 200, hidden: true } },
      }),
      { at: [275, 30], scale: 0.46 },
    ),
    hat: picture(BUTTONS, { at: [192, 50], size: 76 }),
    bather: figure(person('farmer', { ...holds('sponge', 70), acts: { animation: 'wipe' } }), {
      at: [-105, -440],
      scale: 0.46,
    }),
    rower: figure(person('father', { wears: 'nothing', ...holds('draw:paddle', 150) }), {
      at: [75, -440],
      scale: 0.46,
    }),
    dancer: figure(
      person('man', {
        mood: 'happy',
        slots: { before_11: { icon: 'icon:rose', at: 'handRight', size: 100 } },
        acts: { animation: { motion: 'hug', away: true }, at_11: 'dance' },
      }),
      { at: [230, -440], scale: 0.46 },
    ),
  },
  before: {
    sitter: figure(person('boy', { pose: 'sit', ...holds('draw:cup', 80) }), {
      at: [-95, 30],
      scale: 0.46,
    }),
    painter: figure(person('worker', holds('paintbrush', 80)), { at: [-270, 110], scale: 0.44 }),
    lady: figure(
      person('beauty', {
        slots: {
          before_3: { icon: 'draw:umbrellaHandle', at: 'handRight', size: 150 },
          after_3: { icon: 'umbrella', at: 'handRight', size: 400, z: -50, hidden: true },
        },
      }),
      { at: [90, 30], scale: 0.46 },
    ),
    before_5: group({
      driver: figure(
        person('policeman', {
          pose: 'sit',
          slots: { wheel: { icon: 'draw:steeringWheel', at: 'handRight', size: 90 } },
        }),
        { at: [-110, -170], scale: 0.4 },
      ),
      one: figure(person('clerk', { pose: 'sit' }), { at: [-205, -170], scale: 0.4 }),
      two: figure(person('woman', { pose: 'sit' }), { at: [-300, -170], scale: 0.4 }),
    }),
    after_5: group(
      {
        one: inBus(person('woman'), -100),
        passenger: inBus(person('clerk'), -40),
        three: inBus(person('policeman'), 84),
        wheel: picture('steeringWheel', { at: [84, -35], size: 28 }),
      },
      { at: [-200, -104], hidden: true },
    ),
    cyclist: figure(person('girl', { pose: 'ride' }), { at: [90, -180], scale: [-0.46, 0.46] }),
    swinger: figure(person('oldMan', { pose: 'sit', mood: 'joy', ...holds('icon:key', 80) }), {
      at: [265, -180],
      scale: 0.46,
    }),
    walker: figure(person('schoolgirl'), { at: [-310, -440], scale: 0.46 }),
    lead: picture(lead, { at: [-252, -381] }),
  },
  cards: [
    gap(1, '长凳', 'bench', 170, [-95, 62], 'sitter', [-95, 225], '喝茶的小男孩', 'boy', '喝个茶，腿咋酸成这样'),
    gap(2, '梯子', 'ladder', 170, [-270, 72], 'painter', [-270, 300], '半空中的师傅', 'man', '刷了一上午，才敢往下看'),
    {
      ...gap(
        3,
        '雨伞',
        'icon:umbrella',
        150,
        [120, 160],
        'lady',
        [90, 240],
        '拿着伞柄的女士',
        'woman',
        '怪不得刚才那么轻',
      ),
      full: null,
    },
    {
      ...gap(
        4,
        '吉他',
        'icon:guitar',
        130,
        [275, 130],
        'strummer',
        [275, 240],
        '弹空气的先生',
        'man',
        '难怪帽子里全是扣子',
      ),
      full: null,
    },
    {
      ...gap(5, '公交车', 'bus', 350, [-200, -130], 'before_5', [-200, 10], '排排坐的乘客', 'man', ''),
      says: ['rider', '我说呢，窗户咋全开着'] as const,
    },
    gap(
      6,
      '自行车',
      'icon:bicycle',
      160,
      [90, -140],
      'cyclist',
      [90, -15],
      '蹬腿的小姑娘',
      'girl',
      '有个座，就是不一样',
    ),
    gap(7, '秋千', 'swing', 200, [265, -95], 'swinger', [265, -15], '飘着的爷爷', 'oldMan', '再高点，我还没到八十呢'),
    gap(8, '小狗', dog, 84, [-230, -416], 'walker', [-310, -260], '牵着绳的女孩', 'girl', '我还以为风这么大'),
    gap(9, '浴缸', 'bathtub', 170, [-95, -420], 'bather', [-110, -225], '搓澡的大叔', 'man', '衣服一起洗，省水'),
    gap(10, '小船', 'boat', 170, [75, -420], 'rower', [75, -225], '划桨的大哥', 'man', '怕湿了衣服，先脱了'),
    {
      ...gap(
        11,
        '舞伴',
        partner,
        236,
        [318, -328],
        'dancer',
        [230, -225],
        '拿着玫瑰的小伙',
        'man',
        '你可算来了，我跳了三首',
      ),
      full: courted,
    },
    {
      ...gap(12, '太阳', 'icon:sun', 110, [180, 345], 'sky', [90, 245], '天上', 'woman', ''),
      says: ['shadeless', '哎，我的影子回来了'] as const,
    },
  ],
});
