// The animals hold a meeting, and every title is earned. The chairman is a cat, who pushes its own off the table.

import { dot, line, rect } from '../../../art/draw.ts';
import { drawing, type PropName } from '../../../art/index.ts';
import { type Art, backdrop, collage, group, picture, words } from '../../../workshop/kit/index.ts';
import { board, placing, wordCard } from './placing.scene.ts';

const [ACROSS, DOWN, TOP] = [184, 216, 196];
const SIGN = [164, 46] as const;
const desk = drawing(
  () => rect(0, 0, 740, 26, '#c98a52', 6) + rect(0, 24, 740, 62, '#a8683a'),
  () => ({ x: 0, y: 0, width: 740, height: 86 }),
);

const lid = drawing(() => dot(0, 0, 26, '#6d4534') + line('-20,4 0,12 20,4', '#3a241b', 6));
const winking = collage(['icon:owl', 0, 0, 100], [lid, 20, 35, 27]);

const member = <const Id extends number>(id: Id, title: string, who: Art | PropName, name: string, says: string) => {
  const [x, y] = [(((id - 1) % 4) - 1.5) * ACROSS, TOP - Math.floor((id - 1) / 4) * DOWN];
  return {
    who,
    ...wordCard({
      id,
      name: title,
      at: [x, y - 66],
      size: SIGN,
      empty: board(...SIGN, '#8f6ad0', '#efe8f5'),
      full: board(...SIGN, '#e2850f', '#fff4de'),
      tip: `拖动“${title}”给${name}`,
      says: ['', says],
    }),
  };
};
const MEMBERS = [
  member(1, '夜班主任', winking, '猫头鹰', '白天开会，他睁一只闭一只'),
  member(2, '房产老板', 'icon:snail', '蜗牛', '房子全款买的，天天背着看'),
  member(3, '网络主管', 'icon:spider', '蜘蛛', '网是他织的，苍蝇秒连'),
  member(4, '会议记录', 'icon:parrot', '鹦鹉', '会议记录，会议记录'),
  member(5, '消防队长', 'icon:elephant', '大象', '自带水管，顺便洗了个澡'),
  member(6, '托儿所长', 'icon:kangaroo', '袋鼠', '就收一个娃，还是自家的'),
  member(7, '水利局长', 'icon:beaver', '河狸', '大坝修好了，桌腿没了'),
  member(8, '早会主持', 'icon:rooster', '公鸡', '早会四点开，就他一个到'),
  member(9, '睡眠专家', 'icon:sloth', '树懒', '鼓掌呢，去年就开始鼓了'),
  member(10, '甜品主管', 'icon:honeybee', '蜜蜂', '甜品随便尝，后果自负'),
  member(11, '开屏广告', 'icon:peacock', '孔雀', '他一开屏，后排点不掉'),
  member(12, '董事长', 'icon:cat', '猫', '他一拍桌子，杯子就没了'),
] as const;

/** The one that doesn't stay where it is. */
const CHAIR = picture(
  board(...SIGN, '#e2850f', '#fff4de'),
  { at: MEMBERS[11].at },
  { written: words('董事长', { letters: 32 }) },
);

export default placing({
  id: 30486,
  name: '名字牌贴错了',
  title: '摆好会议名牌',
  set: { isRandomList: true },
  levelType: '搞笑',
  view: { at: [0, 160], width: 740 },
  messageAt: [0, -415],
  teller: 'man',
  bubbles: { cat: { at: [276, -190], tail: 'right', voice: 'woman' } },
  lines: {
    start: ['', '职务是猫起的，念两遍就懂'],
    win: ['', '下面请董事长讲话'],
    win2: ['cat', '这牌子摆边上，我忍不住'],
  },
  vain: { else: ['', '他说这活他干不了'] },
  behind: {
    hall: picture(backdrop('room')),
    people: group(
      Object.fromEntries(
        MEMBERS.map(({ id, who, at: [x, y] }) => [`who${id}`, picture(who, { at: [x, y + 84], size: 118 })]),
      ),
    ),
    desks: group(Object.fromEntries([0, 1, 2].map(i => [`desk${i}`, picture(desk, { at: [0, TOP - i * DOWN - 66] })]))),
  },
  before: {
    before_12: picture('cup', { stands: [196, -262], size: 44 }),
    after_12: group(
      { before_win2: CHAIR, dropped: picture('cup', { at: [334, -438], size: 44, angle: 100 }) },
      { hidden: true },
    ),
    after_win2: group(
      {
        fallen: picture(
          board(...SIGN, '#e2850f', '#fff4de'),
          { at: [215, -420], angle: 14 },
          { written: words('董事长', { letters: 32 }) },
        ),
      },
      { hidden: true },
    ),
  },
  cards: MEMBERS.map(one => (one.id === 12 ? { ...one, full: null } : one)) as unknown as typeof MEMBERS,
});
