// A snake wants to carry grandfather off, and he grows gourds with children in them. They love whom they see first, and he sees to
// it that they keep their eyes shut until she comes. Then he goes fishing.
// Fourteen steps from a bare yard to seven children.

import { dot, drop, line, oval, rect, shape } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, collage, component, figure, fullLength, group, picture } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const COLOURS = ['#e8304f', '#f0922e', '#ffd04a', '#5fb85a', '#4ab8c4', '#4a7fe0', '#9a6ad0'] as const;
const swings = component('NodeAnimation', { motion: 'swing', size: 8, seconds: 1.4 });

/** A bed of earth: cracked, or with furrows. */
const earth = (isSoft: boolean) =>
  drawing(
    () =>
      shape('-235,45,0.2 -205,-45,0.2 205,-45,0.2 235,45,0.2', isSoft ? '#8a5a3c' : '#c39a6b') +
      (isSoft
        ? [-24, -2, 22]
            .map(y =>
              line(
                [
                  [-206 - y / 3, y],
                  [206 + y / 3, y],
                ],
                '#6d432b',
                9,
              ),
            )
            .join('')
        : ['-150,-30 -120,-6 -136,22', '-30,-34 -8,-10 -26,10 4,30', '110,-28 86,-2 118,24', '178,-30 190,6']
            .map(crack => line(crack, '#94704a', 5))
            .join('')),
    () => ({ x: -235, y: -45, width: 470, height: 90 }),
  );
type Face = 'none' | 'shut' | 'peeking' | 'open';
const EYES = {
  none: '',
  shut: line('-17,-30 -11,-27 -5,-30', '#402a32', 4) + line('5,-30 11,-27 17,-30', '#402a32', 4),
  peeking: line('-17,-30 -11,-27 -5,-30', '#402a32', 4) + dot(11, -31, 14, '#ffffff') + dot(5, -31, 8, '#402a32'),
  open: dot(-11, -30, 5, '#402a32') + dot(11, -30, 5, '#402a32'),
};
const gourd = (colour: string, face: Face) =>
  drawing(
    () =>
      rect(-4, -104, 8, 20, '#5a7a3a') +
      dot(0, -70, 24, colour) +
      dot(0, -30, 34, colour) +
      dot(-12, -40, 7, '#ffffff', 'opacity=".6"') +
      EYES[face] +
      (face === 'none' ? '' : line('-8,-18 0,-13 8,-18', '#402a32', 4)),
  );
const row = (face: Face, plain = false) =>
  Object.fromEntries(
    COLOURS.map((colour, i) => [
      `${face}${plain ? 'Plain' : ''}${i}`,
      picture(gourd(plain ? '#9fc46a' : colour, face === 'shut' && i === 1 ? 'peeking' : face), {
        at: [-150 + i * 50, i % 2 ? -14 : 10],
        scale: 0.74,
        has: [swings],
      }),
    ]),
  );
/** Over the eyes, or as others wear them. */
const caps = (how: 'low' | 'high', up: number) =>
  Object.fromEntries(
    COLOURS.map((_, i) => [
      `${how}${i}`,
      picture('knittedHat', { stands: [-150 + i * 50, (i % 2 ? -14 : 10) + up], size: how === 'low' ? 54 : 36 }),
    ]),
  );
const sweat = drawing(
  () => COLOURS.map((_, i) => drop(-132 + i * 50, i % 2 ? -16 : -40, 10, '#5fc4ff')).join(''),
  () => ({ x: -180, y: -80, width: 360, height: 160 }),
);
const trellis = drawing(
  () =>
    [-170, -60, 60, 170].map(x => rect(x - 7, -330, 14, 330, '#b9a04a', 6)).join('') +
    [-300, -210].map(y => rect(-190, y, 380, 12, '#c9b45a', 6)).join(''),
);
/** Where the canes of the trellis cross. */
const knots = drawing(() =>
  [-170, -60, 60, 170].flatMap(x => [-294, -204].map(y => rect(x - 12, y - 10, 24, 20, '#a8642a', 6))).join(''),
);
const vine = drawing(
  () =>
    line('0,0 -20,-90 30,-180 -120,-290 -40,-310 40,-296 130,-308 176,-290', '#5a9a3a', 14) +
    [
      [-60, -306],
      [20, -300],
      [100, -306],
      [-10, -120],
      [24, -200],
    ]
      .map(([x, y]) => oval(x!, y!, 24, 15, '#6fb84a'))
      .join(''),
);
/** Tells a humidifier from a bottle. */
const mist = drawing(() =>
  [-34, 0, 34].map(x => line(`${x * 0.5},0 ${x - 8},18 ${x + 6},36 ${x * 1.2},54`, '#3f9fe0', 9)).join(''),
);
/** Where a hole was. */
const mound = drawing(
  () => shape('-38,4 -24,-20 2,-28 26,-18 38,4', '#6d432b') + dot(-12, -9, 5, '#a06f4b') + dot(11, -13, 4, '#a06f4b'),
);
const sprout = drawing(
  () => line('0,0 0,-50', '#5a9a3a', 10) + oval(-18, -56, 20, 11, '#6fb84a') + oval(18, -56, 20, 11, '#6fb84a'),
);

const grandpa = person('oldMan', {
  wears: 'overalls',
  mood: 'happy',
  slots: { hat: { look: 'strawHat' }, after_win4: { icon: 'draw:fishingRod', at: 'handRight', size: 190, hidden } },
  acts: {
    while_each: { motion: 'nod', mood: 'joy' },
    at_win3: { motion: 'laugh', mood: 'joy' },
    at_win4: { motion: 'still', mood: 'smug' },
    at_lose: { motion: 'scared', mood: 'shocked' },
  },
});
const snake = animal('snake', {
  mood: 'smug',
  slots: { crown: { icon: 'crown', at: 'head', size: 70 } },
  acts: {
    animation: { motion: 'idle', mood: 'smug' },
    at_win: { motion: 'still', mood: 'shocked' },
    at_win3: { motion: 'still', mood: 'cry' },
  },
});

export default toolJobScene({
  id: 27495,
  name: '爷爷种葫芦',
  title: '帮爷爷种出葫芦弟弟',
  set: { swipeReach: 5 },
  loses: { at: 1, back: 'mistake', seconds: 300 },
  levelType: '搞笑',
  view: { at: [0, -90], width: 740 },
  bubbles: {
    talk1: { at: [-260, 20], who: 'grandpa' },
    talk2: { at: [265, -30], who: 'snake', tail: 'right', voice: 'woman' },
    talk3: { at: [60, 10], voice: 'baby', mood: 'happy', who: 'fruit' },
  },
  lines: {
    not_7: ['talk1', '架子和坑都弄好，再下种'],
    not_14: ['talk2', '一个娃都没弄好，谁拦我呀'],
    start: ['talk2', '老头，不交出仙丹，我就抓你'],
    start2: ['talk1', '你等等，我种几个葫芦弟弟收拾你'],
    no_1: ['talk1', '一院子落叶，先扫扫'],
    no_2: ['talk1', '地还硬着，先犁一遍'],
    no_3: ['talk1', '没个靠头，一刮风全倒'],
    no_6: ['talk1', '坑都没挖，种天上呀'],
    no_7: ['talk1', '还没种子呢'],
    no_8: ['talk1', '旁边那堆土，还没给种子盖上'],
    no_9: ['talk1', '还没浇水，它不肯动'],
    no_10: ['talk1', '长得太快，一个个满头是汗'],
    no_11: ['talk1', '都还闭着眼，怎么叫也不醒'],
    no_21: ['talk1', '还是绿的，一个颜色分不清谁是谁'],
    warn_nanny: ['talk1', '她一来就抓我，七个娃都弄好没'],
    wish_5: ['talk1', '架子直晃，扎牢了才能下种'],
    wish_14: ['talk1', '帽子一掀就认亲，七张嘴谁喂呀'],
    wish_12: ['talk1', '老二眯着缝瞅我，我可没空带娃'],
    wish_13: ['talk1', '天太干，七张小嘴全起皮了'],
    late: ['talk2', '老头，等得我都饿了'],
    lose: ['talk2', '没人拦呀，老头，那跟我走吧'],
    win: ['talk3', '妖怪，离我爷爷远点'],
    win2: ['talk3', '咦，妈妈，饿了'],
    win3: ['talk2', '我是来抓老头的，不是来带娃的'],
    win4: ['talk1', '一天喂八顿，我钓鱼去了'],
  },
  vain: {
    snake: { pill: ['talk2', '我要的是仙丹，这个多了一个字'], else: ['talk2', '别急，你种完我再抓'] },
    after_12: { after_13: { snake: { else: ['talk2', '都种完了，还拦着我干啥'] } } },
    soilPile: ['talk1', '这土得往右推'],
    manure: ['talk1', '光上肥，七个娃全是一个色'],
    paint: ['talk1', '刷外面呀，一浇水全掉了'],
    brought: ['talk1', '给我干啥，往地里使'],
  },
  tools: {
    broom: ['icon:broom', '扫把'],
    plough: ['plough', '犁'],
    pillar: ['stonePillar', '石柱'],
    bamboo: ['bambooPipe', '竹子'],
    ties: ['rope', '扎带'],
    hoe: ['hoe', '锄头'],
    seeds: ['seeds', '种子'],
    water: ['wateringCan', '水'],
    towel: ['towel', '毛巾'],
    manure: [drawProp('sack', { show: 'seedling' }), '肥料'],
    paint: ['icon:artist-palette', '颜料'],
    mixture: [drawProp('sack', { show: 'rainbow' }), '彩色肥料'],
    pill: ['baitBall', '仙力丹'],
    cap: ['knittedHat', '针织帽'],
    humidifier: [collage(['humidifier', 0, -22, 92], [mist, 0, 48, 84]), '加湿器'],
    nanny: [fullLength(snake), '蛇精'],
  },
  places: { field: '地里' },
  mixes: { mixture: ['manure', 'paint'] },
  steps: [
    { id: 1, takes: 'broom', onto: 'field', works: 'rub', tips: '使用扫把', says: ['talk1', '落叶扫走，蛇也挪一挪'] },
    {
      id: 2,
      takes: 'plough',
      onto: 'field',
      works: 'rub',
      after: 1,
      tips: '使用犁',
      says: ['talk1', '土松了，腰紧了，得有东西扶着'],
    },
    {
      id: 3,
      takes: 'pillar',
      onto: 'field',
      works: 'hit',
      after: 2,
      tips: '使用石柱',
      says: ['talk1', '稳了，十级风也不怕'],
    },
    { id: 4, takes: 'bamboo', onto: 'field', after: 3, tips: '使用竹子', says: ['talk1', '架子搭好，娃们有得爬'] },
    {
      id: 5,
      takes: 'ties',
      onto: 'field',
      works: 'shake',
      after: 4,
      tips: '使用扎带',
      says: ['talk2', '这结打得，跟我一样'],
    },
    {
      id: 6,
      takes: 'hoe',
      onto: 'field',
      works: 'hit',
      after: 2,
      tips: '使用锄头',
      says: ['talk1', '一锄头一个坑，手酸'],
    },
    {
      id: 7,
      takes: 'seeds',
      onto: 'field',
      works: 'shake',
      after: [5, 6],
      tips: '使用种子',
      says: ['talk1', '下去吧，挨着睡，别挤'],
    },
    { id: 8, of: 'soilPile', by: 'right', after: 7, tips: '向右滑动把土埋回小坑', says: ['talk1', '盖好被子，别踢'] },
    {
      id: 9,
      takes: 'water',
      onto: 'field',
      works: 'pour',
      after: 8,
      tips: '使用水',
      says: ['talk1', '喝得咕咚咕咚，像我儿子'],
    },
    {
      id: 10,
      takes: 'towel',
      onto: 'field',
      works: 'rub',
      after: 9,
      tips: '使用毛巾',
      says: ['talk1', '长太快，出了一头汗，擦擦'],
    },
    {
      id: 21,
      extra: true,
      takes: 'mixture',
      onto: 'field',
      works: 'pour',
      after: 9,
      says: ['talk1', '七个颜色齐了，就差口仙气'],
    },
    {
      id: 11,
      takes: 'pill',
      onto: 'field',
      after: [10, 21],
      tips: '拖动肥料与颜料组合，随后|使用仙力丹',
      says: ['talk1', '快睁眼了，先看见谁就跟谁亲'],
    },
    { id: 12, takes: 'cap', onto: 'field', after: 11, tips: '使用针织帽', says: ['talk1', '拉低点，谁也别先看见爷爷'] },
    {
      id: 13,
      takes: 'humidifier',
      onto: 'field',
      works: 'shake',
      after: 11,
      tips: '使用加湿器',
      says: ['talk2', '这待遇，我也想长藤上'],
    },
    {
      id: 14,
      takes: 'nanny',
      onto: 'field',
      unless: [12, 13],
      tips: '使用蛇精',
      says: ['talk2', '种完了吧，老头，跟我走'],
    },
  ],
  game: {
    yard: picture(backdrop('village')),
    before_2: picture(earth(false), { at: [20, -330] }),
    after_2: picture(earth(true), { at: [20, -330], hidden }),
    before_1: group({
      l1: picture('icon:fallen-leaf', { at: [-90, -310], size: 70 }),
      l2: picture('icon:fallen-leaf', { at: [60, -320], size: 80 }),
      l3: picture('icon:maple-leaf', { at: [170, -300], size: 70 }),
    }),
    after_3: picture('stonePillar', { stands: [215, -330], size: [70, 330], hidden }),
    after_4: picture(trellis, { stands: [10, -325], hidden }),
    from6to8: group(
      {
        hole1: picture('icon:hole', { at: [-60, -312], size: 60 }),
        hole2: picture('icon:hole', { at: [20, -312], size: 60 }),
        hole3: picture('icon:hole', { at: [100, -312], size: 60 }),
      },
      { hidden },
    ),
    from7to8: group(
      {
        seeds1: picture('seeds', { at: [-60, -306], size: 46 }),
        seeds2: picture('seeds', { at: [20, -306], size: 46 }),
        seeds3: picture('seeds', { at: [100, -306], size: 46 }),
      },
      { hidden },
    ),
    after_5: picture(knots, { at: [10, -78], hidden }),
    after_6b: group(
      { soilPile: picture('soil', { stands: [-140, -345], size: [150, 84] }, { click: area([0, 0]) }) },
      { hidden },
    ),
    after_8: group(
      {
        filled1: picture(mound, { at: [-60, -308] }),
        filled2: picture(mound, { at: [20, -308] }),
        filled3: picture(mound, { at: [100, -308] }),
      },
      { hidden },
    ),
    from8to9: picture(sprout, { stands: [10, -318], hidden }),
    after_9: picture(vine, { stands: [10, -318], hidden }),
    fruit: group(
      {
        from9to21: group(row('none', true), { hidden }),
        from21to11: group(row('none'), { hidden }),
        from9to10: picture(sweat, { hidden }),
        after_11: group(
          {
            before_win2: group({ ...row('shut'), after_12: group(caps('low', -20), { hidden }) }),
            after_win2: group({ ...row('open'), ...caps('high', 34) }, { hidden }),
          },
          { hidden },
        ),
      },
      { at: [10, -60] },
    ),
    after_13: picture('humidifier', { stands: [-130, -345], size: 90, hidden }),
    after_13b: picture('steam', { at: [-130, -190], size: 110, hidden }),
    grandpa: figure(grandpa, { at: [-265, -345], scale: 0.84 }),
    snake: figure(snake, { at: [225, -345], scale: 0.72 }),
    field: area([370, 380], { at: [15, -170] }),
  },
  goes: { 1: { snake: [285, -345] }, 14: { snake: [95, -345] }, lose: { snake: [95, -345] } },
});
