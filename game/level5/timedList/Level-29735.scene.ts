// A man marries a widow, his father marries her daughter, and five people have fifteen names for each other.

import { rect, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, collage, picture, portrait } from '../../../workshop/kit/index.ts';
import { chart, nameFor } from './chart.scene.ts';

/**
 * The order is that of the columns in NAMES, since a card takes its face by index % 5: 外婆 at index
 * 6 gets face 1, the wife, and 外公 at index 10 gets face 0, the man himself. Moving one face
 * renames three cards.
 */
const US = [
  portrait(person('clerk', { mood: 'shocked' })),
  portrait(person('mother', { mood: 'happy' })),
  portrait(person('bride')),
  portrait(person('oldMan', { wears: 'suit', mood: 'happy' })),
  portrait(person('baby', { mood: 'joy' })),
] as const;
/** Each column is one and the same. */
const NAMES: readonly (readonly [name: string, hint: string, says?: string])[] = [
  ['我', '我'],
  ['老婆', '我娶的人', '这总错不了吧'],
  ['女儿', '我老婆的女儿', '她比我小三岁，也行'],
  ['爸爸', '我弟也管他叫', '这个没变，先稳一稳'],
  ['弟弟', '我爸的儿子', '弟弟，哥抱抱'],
  ['岳父', '我爸管我叫', '爸，别，爸，你先坐'],
  ['外婆', '我后妈的妈', '老婆，你别笑'],
  ['后妈', '我爸的老婆', '刚才叫闺女，现在叫妈'],
  ['女婿', '我女儿的老公', '爸，叫声爸听听'],
  ['外孙', '我女儿的儿子', '放下，外公抱抱'],
  ['外公', '我外婆的老公', '外婆的老公，不就是'],
  ['丈母娘', '我爸管我老婆叫', '她还管我爸叫爸呢'],
  ['妈妈', '我弟弟管她叫', '弟弟的妈妈，是我闺女'],
  ['公公', '儿媳妇管我爸叫', '我爸说，他忘了自己是谁'],
  ['小叔子', '他嫂子管他叫', '他还不会说话，辈分已经乱了'],
];

/**
 * The coin is listed between the open flap and the body, so that the body covers its lower part
 * and it looks half pulled out. With the body listed earlier it would lie on the envelope.
 */
const OPENED = collage(
  [drawing(() => shape('-90,0,0 -70,-74 70,-74 90,0,0', '#b8142f')), 0, 66],
  ['icon:coin', 0, 46, 92],
  [drawing(() => rect(-90, -70, 180, 140, '#f2303f', 8) + shape('-90,-66,0 0,-14 90,-66,0', '#d3202f')), 0, -40],
);

/** Long ones stand in two lines, or nobody could read them. */
const inTwo = (hint: string) => (hint.length < 6 ? hint : hint.replace(/(?<=^.{3})/, '\n'));

/**
 * Numbers in `vain` count NAMES from 1: place11 is 外公, item4 爸爸. The first card is given and has
 * no hint. Links join each of the first ten names with the one five further on, so every column
 * becomes a chain of three, such as 我, 岳父, 外公. They go by name, so no name may occur twice. A hint
 * of five signs stays whole; one of six breaks after the third.
 */
export default chart({
  id: 29735,
  name: '关系乱成一团麻',
  title: '他们都是我的谁',
  levelType: '动脑',
  teller: 'man',
  bubbles: {},
  lines: {
    start: ['', '我和我爸，同一天结婚'],
    start2: ['', '我娶了妈，他娶了她闺女'],
    win: ['', '那我就是我自己的外公'],
    win2: ['', '过年了，外公得给我包红包'],
    win3: ['', '打开一看，一块，这外公真抠'],
  },
  vain: {
    place5: { item10: ['', '外孙是从我闺女那边叫的'] },
    place6: { item9: ['', '我娶的是他丈母娘，反了'] },
    place8: { item13: ['', '我爸的老婆，不是我亲妈'] },
    place9: { item14: ['', '公公是我老婆叫的，乱了吧'] },
    place10: { item5: ['', '弟弟是从我爸那边叫的'], item15: ['', '小叔子是我老婆叫的'] },
    place11: { item4: ['', '这张脸是我，我没生我'] },
    place12: { item2: ['', '老婆是我叫的，他敢'] },
    place13: { item8: ['', '我叫后妈，弟弟可是亲生的'] },
    place14: { item9: ['', '丈母娘才叫女婿，这是儿媳妇'] },
    place15: { item5: ['', '我叫弟弟，她可不能跟着叫'] },
    brought: ['', '不对，越叫越乱'],
    else: ['', '慢点，我拿笔记一下'],
  },
  around: { wedding: picture(backdrop('wedding')) },
  headline: '一家五口',
  sheet: ['#fdeee6', '#d98a6a'],
  columns: 5,
  hints: { goes: true, letters: 29 },
  cell: [168, 236],
  cards: NAMES.map(([name, hint, says], i) => ({
    ...nameFor(name, US[i % 5]!, {
      size: 100,
      signLetters: 29,
      hint: i > 0 ? inTwo(hint) : '',
    }),
    ...(says && { says }),
    ...(i === 0 && { given: true as const }),
  })),
  links: NAMES.slice(0, 10).map(([name], i) => [name, NAMES[i + 5]![0], '', '#d98a6a'] as const),
  finale: [OPENED, '外公说，多了怕我乱花'],
});
