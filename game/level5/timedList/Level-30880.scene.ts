// Haircuts are called after things, and the new barber takes the names at their word. Nobody has ordered the last one: he wears it under his cap.

import { line, oval, pair, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, type PropName, person, type RoleName } from '../../../art/index.ts';
import type { Layer } from '../../../art/people/recipe.ts';
import type { VoiceName } from '../../../art/sound/index.ts';
import { type Art, backdrop, group, type Place, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const [ACROSS, DOWN, TOP] = [184, 226, 112];
const dough = drawing(
  () => line('30,10 60,30 30,50 60,70 30,90', '#c98a3f', 18) + line('60,10 30,30 60,50 30,70 60,90', '#e8b765', 18),
  () => ({ x: 16, y: 0, width: 58, height: 100 }),
);
const horns = drawing(
  () =>
    pair(s =>
      shape(
        [
          [60 + s * 14, 56, 0],
          [60 + s * 48, 30],
          [60 + s * 42, 2, 0],
          [60 + s * 28, 24],
          [60 + s * 4, 34, 0],
        ],
        '#e8dcc0',
        'stroke="#b9a07a" stroke-width="4"',
      ),
    ),
  () => ({ x: 6, y: 0, width: 108, height: 60 }),
);
const sea = drawing(
  () =>
    oval(60, 34, 58, 30, '#f2cf8c') +
    oval(60, 32, 40, 19, '#4fb3e0') +
    repeat(3, i =>
      line(
        [
          [36 + i * 16, 32],
          [44 + i * 16, 27],
          [52 + i * 16, 32],
        ],
        '#ffffff',
        3,
      ),
    ) +
    rect(16, 4, 6, 26, '#a8683a') +
    shape('4,8 18,0 36,8 18,10', '#4aa84f'),
  () => ({ x: 0, y: 0, width: 120, height: 66 }),
);

const client = <const Id extends number>(
  id: Id,
  who: RoleName,
  wants: string,
  thing: string,
  icon: Art | PropName,
  size: number,
  voice: VoiceName,
  says: string,
) => {
  const [x, y] = [(((id - 1) % 4) - 1.5) * ACROSS, TOP - Math.floor((id - 1) / 4) * DOWN];
  return {
    face: portrait(person(who, { hair: 'none' }), id % 2 ? '#cfe9f7' : '#ffe7a8'),
    wants,
    id,
    name: thing,
    icon,
    at: [x, y + 62] as const,
    size,
    empty: null,
    voice,
    head: [0, 44] as const,
    says,
    tip: id === 12 ? '拖动地中海给理发师' : `拖动${thing}给要${wants}的客人`,
  };
};
const CLIENTS = [
  client(1, 'schoolboy', '锅盖头', '锅盖', 'lid', 110, 'boy', '我要的是头，不是盖'),
  client(2, 'man', '鸡窝头', '鸡窝', 'icon:nest-with-eggs', 112, 'man', '还带俩蛋，早饭有了'),
  client(3, 'girl', '丸子头', '丸子', 'icon:falafel', 84, 'girl', '别凑过来闻'),
  client(4, 'beauty', '大波浪', '海浪', 'icon:water-wave', 108, 'woman', '等等，鞋湿了'),
  client(5, 'schoolgirl', '羊角辫', '羊角', horns, 112, 'girl', '同桌再也不敢借我橡皮了'),
  client(6, 'woman', '麻花辫', '麻花', dough, 62, 'woman', '扎完了，能咬一口吗'),
  client(7, 'father', '蘑菇头', '蘑菇', 'icon:mushroom', 106, 'man', '下雨天，它会不会再长'),
  client(8, 'athlete', '爆炸头', '炸弹', 'icon:bomb', 92, 'man', '师傅，那根线别点'),
  client(9, 'mother', '西瓜头', '西瓜', 'icon:watermelon', 108, 'woman', '凉快，就是老有人敲我'),
  client(10, 'clerk', '刺猬头', '刺猬', 'icon:hedgehog', 106, 'man', '它睡着了，大家小点声'),
  client(11, 'teacher', '马尾辫', '马', 'icon:horse', 108, 'woman', '我就要个尾巴，你给一整匹'),
  client(12, 'man', '理发师', '地中海', sea, 112, 'man', '哎哎，谁告诉你的'),
] as const;

const [BX, BY] = CLIENTS[11].at;
const barber = (slots: Readonly<Record<string, Layer>>, place: Place) =>
  picture(portrait(person('man', { hair: 'balding', wears: 'chef', slots }), '#ffc1d8'), {
    at: [BX, BY - 62],
    size: 132,
    ...place,
  });

export default placing({
  id: 30880,
  name: '这发型叫啥',
  title: '将全部的发型归位',
  levelType: '搞笑',
  loses: { at: 3, back: 'mistake', seconds: 120, offer: '复活恢复全部错误次数' },
  view: { at: [0, 150], width: 740 },
  bubbles: { barber: { at: [276, -230], tail: 'right', voice: 'man' } },
  lines: {
    start: ['barber', '头回上班，说啥我给做啥'],
    late: ['barber', '打烊了，您先戴个帽子'],
    win: ['barber', '这款我最熟，十年没换过'],
  },
  vain: { else: ['barber', '客人要的不是这个'] },
  behind: {
    salon: picture(backdrop('washroom')),
    faces: group(
      Object.fromEntries(
        CLIENTS.slice(0, 11).map(({ id, face, at: [x, y] }) => [
          `face${id}`,
          picture(face, { at: [x, y - 62], size: 132 }),
        ]),
      ),
    ),
    names: group(
      Object.fromEntries(
        CLIENTS.map(({ id, wants, at: [x, y] }) => [
          `want${id}`,
          words(wants, { letters: 28, rim: '#ffffff' }, { at: [x, y - 142] }),
        ]),
      ),
    ),
    before_12: barber({ cap: { look: 'beanieHat', color: 'wine' } }, {}),
    after_12: barber({}, { hidden: true }),
  },
  cards: CLIENTS,
});
