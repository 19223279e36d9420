// Five fairy-tale brides compare notes over tea. They have all married a prince on a white horse, and it is the same horse.

import { line, oval } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import type { VoiceName } from '../../../art/sound/index.ts';
import { type Actor, backdrop, group, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const MIDDLE = [0, -62] as const;
const round = (place: number, radius = 1) => {
  const angle = Math.PI / 2 + (place / 8) * Math.PI * 2;
  return [
    Math.round(MIDDLE[0] + Math.cos(angle) * 268 * radius),
    Math.round(MIDDLE[1] + Math.sin(angle) * 282 * radius),
  ] as const;
};
const threads = drawing(
  () =>
    Array.from({ length: 8 }, (_, i) => {
      const [x, y] = round(i);
      return line(
        [
          [375, 400 - MIDDLE[1]],
          [375 + x, 400 - y],
        ],
        '#f2607c',
        6,
        'stroke-dasharray="14 10"',
      );
    }).join('') + oval(375, 400 - MIDDLE[1], 104, 104, '#ffdfea'),
  () => ({ x: 0, y: 0, width: 750, height: 800 }),
);

const witness = <const Id extends number>(
  id: Id,
  name: string,
  who: Actor,
  hint: string,
  tie: string,
  voice: VoiceName,
  says: string,
) => ({
  tie,
  id,
  name,
  icon: portrait(who, '#ffe7f0'),
  at: round(id - 1),
  size: 122,
  hint,
  voice,
  head: [0, 66] as const,
  says,
});
const WITNESSES = [
  witness(
    1,
    '白雪公主',
    person('princess', { hair: 'bob', hairColor: 'black', color: 'yellow' }),
    '被苹果噎着的',
    '老公',
    'woman',
    '他说，这辈子只亲过我一个',
  ),
  witness(
    2,
    '灰姑娘',
    person('princess', { hair: 'bun', color: 'sky' }),
    '半夜跑丢鞋的',
    '老公',
    'woman',
    '鞋还在他那，说是留个念想',
  ),
  witness(
    3,
    '睡美人',
    person('princess', { mood: 'sleepy' }),
    '一觉睡了百年',
    '老公',
    'woman',
    '他说等了我一百年，他才二十',
  ),
  witness(
    4,
    '王后',
    person('empress', { mood: 'smug' }),
    '天天问镜子的',
    '丈母娘',
    'woman',
    '魔镜呀，女婿咋又来收红包',
  ),
  witness(5, '小美人鱼', person('mermaid'), '上岸忘带腿的', '老公', 'girl', '他说他最爱游泳，他下水了吗'),
  witness(6, '青蛙', animal('frog'), '他小时候的样子', '童年照', 'boy', '我那会儿，眼睛可老实了'),
  witness(
    7,
    '豌豆公主',
    person('princess', { hair: 'twinTails', color: 'green' }),
    '二十床被子硌腰',
    '老公',
    'girl',
    '床底下那豆，是别人的耳环吧',
  ),
  witness(8, '白马', animal('horse', { color: 'white' }), '按天租出去的', '员工', 'man', '一天跑五家，蹄子都磨平了'),
] as const;

export default placing({
  id: 23441,
  name: '童话里的八卦',
  title: '理清童话里的八卦',
  levelType: '搞笑',
  view: { at: [0, -62], width: 640 },
  bubbles: {
    prince: { at: [10, 30], voice: 'man' },
    bride: { at: round(0, 1.2), voice: 'woman' },
    horse: { at: round(7, 1.3), tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['bride', '都说说自己老公'],
    win: ['prince', '都在呀，那我先走了'],
    win2: ['horse', '上来可以，今晚得加钱'],
  },
  hints: { letters: 24 },
  vain: { else: ['bride', '串门了，那是隔壁童话'] },
  behind: {
    hall: picture(backdrop('wedding', 'evening')),
    threads: picture(threads, { at: [0, 0] }),
    line: group(
      Object.fromEntries(
        WITNESSES.map(({ id, tie }) => [
          `line_${id}_9`,
          words(tie, { letters: 30, color: '#ffffff', rim: '#e0453a' }, { at: round(id - 1, 0.47), hidden: true }),
        ]),
      ),
    ),
  },
  cards: [
    ...WITNESSES,
    {
      id: 9,
      name: '王子',
      icon: portrait(person('prince', { mood: 'smug' }), '#ffe7f0'),
      at: MIDDLE,
      size: 150,
      needs: [1, 2, 3, 4, 5, 6, 7, 8],
      early: ['prince', '我忙着呢，等大家到齐再说'],
      says: ['bride', '手机都拿出来，对一对'],
      tip: '拖动王子到正中间',
    },
  ],
});
