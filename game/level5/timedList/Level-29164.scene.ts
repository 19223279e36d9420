// Her clothes have run away, each to where it has always wanted to go. Only the pyjamas have stayed: she never goes out.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const COLUMNS = 3;
const [WIDTH, HEIGHT] = [234, 146];
const view = (colour: string) =>
  drawing(
    () => rect(0, 0, WIDTH - 12, HEIGHT - 10, '#ffffff', 20) + rect(6, 6, WIDTH - 24, HEIGHT - 22, colour, 15),
    () => ({ x: 0, y: 0, width: WIDTH - 12, height: HEIGHT - 10 }),
  );
const spot = (id: number) =>
  [(((id - 1) % COLUMNS) - 1) * WIDTH, 196 - Math.floor((id - 1) / COLUMNS) * HEIGHT] as const;

const wish = <const Id extends number>(
  id: Id,
  name: string,
  icon: Art | PropName,
  where: string,
  there: PropName,
  colour: string,
  lifted: string,
) => {
  const [x, y] = spot(id);
  return {
    where,
    there,
    colour,
    id,
    name,
    icon,
    lifted,
    tip: `拖动${name}到${where}`,
    at: [x + 50, y] as const,
    size: 104,
  };
};
const WISHES = [
  wish(1, '运动服', 'icon:running-shirt', '健身房', 'dumbbell', '#ffd6c9', '年卡办了，我一次也没去过'),
  wish(
    2,
    '晚礼服',
    outfit('evening', { color: 'purple' }),
    '舞会',
    'icon:mirror-ball',
    '#d9c9f5',
    '吊牌都没剪，我还没见过灯光',
  ),
  wish(3, '泳衣', 'icon:one-piece-swimsuit', '海边', 'icon:beach-with-umbrella', '#bfe6f7', '下周就去，这话我听了三年'),
  wish(4, '婚纱', outfit('wedding'), '婚礼', 'icon:wedding', '#ffdfea', '我不催她，我自己先去看看'),
  wish(
    5,
    '西装',
    outfit('suit', { color: 'navy' }),
    '公司',
    'icon:office-building',
    '#d5dde8',
    '面试穿过我一回，没成，怪我',
  ),
  wish(6, '风衣', outfit('trenchCoat'), '雨里', 'icon:cloud-with-rain', '#c9d3e6', '人家风衣淋雨，我天天落灰'),
  wish(7, '围裙', 'apron', '厨房', 'pan', '#fff0c2', '这个家，就外卖认识路'),
  wish(8, '羽绒服', 'icon:coat', '雪山', 'icon:snow-capped-mountain', '#e3f1fb', '鼓了一整年，就等下雪'),
  wish(9, '校服', outfit('school'), '学校', 'icon:school', '#d8efd0', '毕业八年了，我还想做个操'),
] as const;

export default placing({
  id: 29164,
  name: '衣服走丢了',
  title: '送衣服去想去的地方',
  levelType: '搞笑',
  loses: { seconds: 60 },
  view: { at: [0, -240], width: 740 },
  cardVoice: 'girl',
  bubbles: {
    she: { at: [75, -262], voice: 'woman' },
    pyjamas: { at: [90, -395], voice: 'girl' },
  },
  lines: {
    start: ['she', '衣柜空了，它们离家出走了'],
    late: ['she', '天黑了，它们自己回来了'],
    win: ['she', '那我明天穿啥出门'],
    win2: ['pyjamas', '出啥门，你不有我吗'],
  },
  vain: { else: ['she', '它想去的不是那儿吧'] },
  behind: {
    room: picture(backdrop('room', 'evening')),
    places: group(
      Object.fromEntries(
        WISHES.map(({ id, where, there, colour }) => [
          `view${id}`,
          picture(
            view(colour),
            { at: spot(id) },
            {
              there: picture(there, { at: [-52, 12], size: 78 }),
              name: words(where, { letters: 24 }, { at: [-52, -46] }),
            },
          ),
        ]),
      ),
    ),
    wardrobe: picture(drawProp('wardrobe', { open: 1, inside: [] }), { stands: [-230, -348], scale: 0.42 }),
    girl: figure(
      person('woman', { wears: 'pyjamas', mood: 'shocked', acts: { at_win: { motion: 'think', mood: 'worried' } } }),
      { at: [70, -560], scale: 0.62 },
    ),
  },
  cards: WISHES,
});
