// 圈 is a sheep pen as well: who knows whom in there. One of them nobody knows, and his teeth are rather good for grass.

import { dot, line, oval, pair, rect, repeat, scatter, shape } from '../../../art/draw.ts';
import { drawing, type Svg } from '../../../art/index.ts';
import type { VoiceName } from '../../../art/sound/index.ts';
import { type Art, backdrop, group, picture } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

interface Looks {
  readonly wool?: string;
  readonly face?: string;
  readonly size?: number;
  /** On top of the head. */
  readonly more?: Svg;
  readonly shorn?: true;
}
const sheep = ({ wool = '#ffffff', face = '#f7d9bd', size = 1, more = '', shorn }: Looks): Art =>
  drawing(
    () => {
      const curls = scatter('24,58,17 30,34,17 50,22,18 70,34,17 76,58,17 66,76,16 34,76,16', ([x, y, r]) =>
        dot(x!, y!, r!, wool),
      );
      const head =
        pair(s => oval(50 + s * 33, 56, 13, 7, face, `transform="rotate(${s * 24} ${50 + s * 33} 56)"`)) +
        oval(50, 58, 23, 27, face) +
        (shorn ? '' : scatter('36,34,10 50,30,11 64,34,10', ([x, y, r]) => dot(x!, y!, r!, wool))) +
        pair(s => dot(50 + s * 10, 54, 4, '#402a32')) +
        line('44,72 50,76 56,72', '#402a32', 3.5) +
        oval(50, 66, 4, 3, '#c9806a');
      const shift = 50 - 50 * size;
      return `<g transform="translate(${shift} ${shift}) scale(${size})">${shorn ? oval(50, 60, 30, 34, '#ffe9dc') : curls}${head}${more}</g>`;
    },
    () => ({ x: 0, y: 0, width: 100, height: 100 }),
  );
const bow = shape('50,24,0 34,12 34,34 50,24,0 66,12 66,34', '#f2457c') + dot(50, 24, 5, '#b3173f');
const specs =
  pair(s => dot(50 + s * 11, 54, 10, 'none', 'stroke="#4a3558" stroke-width="3"')) + rect(47, 53, 6, 3, '#4a3558');
const horns = pair(s =>
  line(
    [
      [50 + s * 18, 32],
      [50 + s * 36, 22],
      [50 + s * 40, 42],
      [50 + s * 28, 44],
    ],
    '#a37440',
    9,
  ),
);
const rollers = repeat(3, i => rect(28 + i * 16, 18 - (i % 2) * 5, 13, 16, '#ff86b0', 5));
const wolf = drawing(
  () =>
    scatter('24,58,17 30,34,17 50,22,18 70,34,17 76,58,17 66,78,16 34,78,16', ([x, y, r]) =>
      dot(x!, y!, r!, '#ffffff'),
    ) +
    pair(s =>
      shape(
        [
          [50 + s * 14, 34, 0],
          [50 + s * 30, 8, 0],
          [50 + s * 34, 40, 0],
        ],
        '#7d7a8c',
      ),
    ) +
    oval(50, 58, 25, 27, '#8f8ca0') +
    oval(50, 70, 15, 13, '#d5d2de') +
    pair(s => dot(50 + s * 11, 52, 5, '#ffd23f') + dot(50 + s * 11, 52, 2.4, '#402a32')) +
    oval(50, 63, 5, 4, '#402a32') +
    line('40,72 50,77 60,72', '#402a32', 3) +
    pair(s =>
      shape(
        [
          [50 + s * 8, 74, 0],
          [50 + s * 4, 75, 0],
          [50 + s * 6, 82, 0],
        ],
        '#ffffff',
      ),
    ),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);

const PLACES = [
  [-250, 190],
  [0, 214],
  [250, 190],
  [-250, 0],
  [0, 10],
  [250, 0],
  [-250, -190],
  [0, -196],
  [250, -190],
] as const;
const pen = drawing(
  () =>
    rect(0, 0, 740, 640, '#c5e0a0', 40) +
    scatter('90,120 640,90 330,300 120,480 560,520 400,150 220,600', ([x, y]) =>
      line(
        [
          [x!, y!],
          [x! + 5, y! - 14],
          [x! + 10, y!],
        ],
        '#8fbf6a',
        4,
      ),
    ) +
    [0, 600]
      .map(
        y =>
          rect(0, y, 740, 10, '#a8683a', 4) +
          rect(0, y + 20, 740, 10, '#a8683a', 4) +
          repeat(8, i => rect(i * 103, y - 16, 18, 62, '#c98a52', 6)),
      )
      .join(''),
  () => ({ x: 0, y: -20, width: 740, height: 670 }),
);

const member = <const Id extends number>(
  id: Id,
  name: string,
  icon: Art,
  hint: string,
  voice: VoiceName,
  says: string,
) => ({ id, name, icon, at: PLACES[id - 1]!, size: 128, hint, voice, head: [0, 62], says }) as const;

export default placing({
  id: 30318,
  name: '圈里谁认识谁',
  title: '羊圈里谁认识谁',
  levelType: '搞笑',
  view: { at: [0, -268], width: 720 },
  bubbles: {
    dog: { at: [-120, -330], voice: 'boy' },
    stranger: { at: [250, -128], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['dog', '点名，谁都得有个熟人'],
    win: ['dog', '你谁介绍进来的'],
    win2: ['stranger', '广告上写的，包吃包住'],
  },
  hints: { letters: 25, width: 236 },
  vain: { else: ['dog', '不认识，别硬装熟'] },
  behind: {
    meadow: picture(backdrop('meadow')),
    pen: picture(pen, { at: [0, -24] }),
    guard: group({ dogFace: picture('icon:dog-face', { at: [-170, -398], size: 110 }) }),
  },
  cards: [
    member(1, '羊爸', sheep({ more: horns }), '头上长角的', 'man', '孩子他妈在我右边'),
    member(2, '羊妈', sheep({ more: bow }), '羊爸送的蝴蝶结', 'woman', '结婚十年，就送过这一个'),
    member(3, '小羊', sheep({ size: 0.72 }), '羊妈刚生的', 'baby', '咩，断奶了能喝奶茶吗'),
    member(4, '卷卷', sheep({ more: rollers }), '在羊妈那借的卷发器', 'woman', '羊还卷头发，卷给谁看'),
    member(5, '光光', sheep({ shorn: true }), '毛都输给黑皮了', 'man', '打牌输的，就剩条底裤'),
    member(6, '黑皮', sheep({ wool: '#4a4458', face: '#6d6877' }), '赢了光光一身毛', 'man', '穿两件，热得睡不着'),
    member(7, '老师', sheep({ more: specs }), '教人数羊的', 'oldWoman', '数到三，我自己先睡了'),
    member(8, '粉粉', sheep({ wool: '#ffc1d8' }), '跟红袜子一起洗过', 'girl', '别笑，甩干我都晕了'),
    member(9, '新来的', wolf, '谁都不认识的', 'man', '咩，我也爱吃草'),
  ],
});
