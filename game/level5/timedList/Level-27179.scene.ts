// Fifteen animals lie down on a tape that sneezes, tickles and comes out from under a hat: it is the village head's beard.
// The whale isn't the longest, a jellyfish has longer legs; and the dinosaur has hatched this morning.

import { line, oval, shape } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, collage, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { chart } from './chart.scene.ts';

/** What it has just come out of is still round its feet. */
const hatched = collage(
  ['icon:sauropod', 0, 14, 92],
  [
    drawing(() =>
      shape(
        '-44,-12,0 -30,4,0 -15,-12,0 0,4,0 15,-12,0 30,4,0 44,-12,0 36,28 0,40 -36,28',
        '#fff6e2',
        'stroke="#c9b48c" stroke-width="3"',
      ),
    ),
    0,
    -26,
  ],
);

/** The longest first. */
const ANIMALS: readonly (readonly [name: string, icon: Art | PropName, length: string, about: string, says: string])[] =
  [
    ['水母', 'icon:jellyfish', '36米', '九成是腿', '头两米，剩下的全是腿'],
    ['蓝鲸', 'icon:whale', '30米', '奖状都写好了', '它一翻身，尺子喊了声疼'],
    ['大蟒蛇', 'icon:snake', '8米', '得先解开', '解开八米，解了一上午'],
    ['大象', 'icon:elephant', '6米', '鼻子吵着要算', '算上鼻子，后面的不服'],
    ['鳄鱼', 'icon:crocodile', '5米', '没人敢量嘴', '量嘴的那位，跑了第一名'],
    ['河马', 'icon:hippopotamus', '4米', '一大半是肚子', '吸口气，短了半米'],
    ['骆驼', 'icon:camel', '3米', '背上按不平', '它打喷嚏，尺子也跟着打'],
    ['老虎', 'icon:tiger', '2米', '长短听它的', '它说两米，没人问第二遍'],
    ['山羊', 'icon:goat', '1米3', '胡子另外算', '它闻了闻尺子，叫了声大哥'],
    ['狐狸', 'icon:fox', '70厘米', '尾巴不许算', '不算尾巴，它说不公平'],
    ['小猫', 'icon:cat', '50厘米', '非要团着量', '它挠了两下，尺子直笑'],
    ['恐龙', hatched, '30厘米', '今早才报上名', '它管量它的人叫妈'],
    ['刺猬', 'icon:hedgehog', '25厘米', '量一次疼一次', '量的人，手还没好'],
    ['小鱼', 'icon:tropical-fish', '8厘米', '量完它就忘', '你好，今天来量啥'],
    ['蚂蚁', 'icon:ant', '半厘米', '站直也这样', '它在尺子里迷路了'],
  ];

/**
 * The first stretch of the beard, kept apart so that the same curve can be drawn again over the
 * head after the win.
 */
const CHIN = 'M-376,-284 Q-376,-248 -408,-244 Q-440,-240 -440,-212';
/**
 * One continuous path in three rows, at heights -170, 40 and 250. They lie 210 apart, the same as
 * the cell height in the chart, so each row of five animals has its stretch of tape. Changing the
 * cell or the columns means redrawing this path.
 */
const BEARD = `${CHIN} Q-440,-170 -390,-170 H390 Q440,-170 440,-120 V-10 Q440,40 390,40 H-390 Q-440,40 -440,90 V200 Q-440,250 -390,250 H424`;
/** White hair, and the marks of a tape on it. */
const tape = (way: string) => {
  const stroke = (colour: string, width: number, more = '') =>
    `<path d="${way}" fill="none" stroke="${colour}" stroke-width="${width}" ${more}/>`;
  // Wide strokes come first, since SVG paints later ones on top. Each white stroke leaves the rim
  // of the grey one beneath: 40 under 35 shows 2.5 on either side. The last is dashed 3 on and 57
  // off, which makes a tick every 60 units.
  return (
    stroke('#a3a8b5', 40) +
    stroke('#ffffff', 35) +
    stroke('#d3d7e1', 23) +
    stroke('#ffffff', 19) +
    stroke('#d3d7e1', 8) +
    stroke('#ffffff', 4) +
    stroke('#8d93a3', 20, 'stroke-dasharray="3 57"')
  );
};
/**
 * The tip starts at 423, one unit inside the end of the path, so no gap shows. The box reaches 460
 * to each side: 440 for the outermost line plus half of the stroke of 40.
 */
const beard = drawing(
  () =>
    tape(BEARD) +
    shape('423,231,0 440,236 456,252 438,258 423,269,0', '#ffffff') +
    line('424,232 442,238 456,252 440,260 424,268', '#a3a8b5', 3),
  () => ({ x: -460, y: -320, width: 920, height: 590 }),
);
const hat = drawing(
  () =>
    shape('-44,6,0 -34,-40 0,-56 34,-40 44,6,0', '#f7cf78') +
    shape('-45,6,0 -42,-14,0 42,-14,0 45,6,0', '#e2552c') +
    oval(0, 10, 74, 17, '#f3bd5a'),
  () => ({ x: -74, y: -56, width: 148, height: 84 }),
);
const head = portrait(person('oldMan', { mood: 'smug' }));
/**
 * The box is centred on -408, -248. The chart puts it at -408, 248, as heights count upwards
 * there, so it lies exactly on the start of the beard.
 */
const chin = drawing(
  () => tape(CHIN),
  () => ({ x: -460, y: -284, width: 104, height: 72 }),
);
const champion = drawing(
  () => head.svg() + tape('M0,27 V66 Q0,92 30,92 H92 Q120,92 120,64 V-20 Q120,-48 148,-48 H200'),
  () => ({ x: -90, y: -70, width: 290, height: 184 }),
);

/**
 * Order in ANIMALS gives the rank; length is plain text that nothing here compares. On winning,
 * the hat gives way to the head and chin, which start hidden.
 */
export default chart({
  id: 27179,
  name: '动物界谁最长',
  title: '从长到短排一排',
  levelType: '搞笑',
  teller: 'oldMan',
  set: { isRanking: true },
  bubbles: {},
  lines: {
    start: ['', '村长又睡哪去了，不等他了'],
    start2: ['', '都趴尺子上，轻点踩'],
    higher: ['', '它比这长，往前挪'],
    lower: ['', '它没这么长，往后挪'],
    win: ['', '量完了？那我起来了'],
    win2: ['', '我是村长，哪能不长'],
  },
  vain: { place1: { item2: ['', '他也以为是他，感言都背好了'] } },
  around: { village: picture(backdrop('village')) },
  headline: '全村动物身长大赛',
  behind: {
    beard: picture(beard, { at: [0, 25] }),
    before_win: picture(hat, { at: [-376, 316] }),
    after_win: group(
      { head: picture(head, { at: [-376, 316], size: 128 }), chin: picture(chin, { at: [-408, 248] }) },
      { hidden: true },
    ),
  },
  columns: 5,
  cell: [180, 210],
  sheet: ['#f4f7e3', '#9fb860'],
  hints: { goes: true, letters: 28 },
  cards: ANIMALS.map(([name, icon, length, about, says], i) => ({
    name,
    icon,
    hint: `第${i + 1}名\n${about}`,
    tip: `第${i + 1}名：${name}`,
    sign: length,
    size: 98,
    signAt: 74,
    signLetters: 27,
    says,
  })),
  finale: [champion, '第0名：村长的胡子，37米'],
});
