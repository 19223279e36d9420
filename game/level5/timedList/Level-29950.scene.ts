// Good and bad people, as the dog sees it: the burglar threw a sausage, the vet did not.

import { dot, rect } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import {
  type Actor,
  type Art,
  backdrop,
  collage,
  figure,
  fitted,
  group,
  picture,
  portrait,
  SHELF,
  shelf,
  words,
} from '../../../workshop/kit/index.ts';
import { quoted, toDrag } from '../../stagecraft/tipWords.ts';
import { known as withBadge } from './chart.scene.ts';
import { placing } from './placing.scene.ts';

const ROWS = [
  ['大好人', '#ffd54d', '给我吃的'],
  ['小好人', '#bfe6a8', '惯着我的'],
  ['小坏蛋', '#c9d3e6', '欺负我的'],
  ['大坏蛋', '#f2a7a7', '见了就躲'],
] as const;
const [TOP, DOWN, ACROSS] = [222, 116, 152];
const row = (colour: string) =>
  drawing(
    () => rect(0, 0, 700, 110, '#ffffff', 22) + rect(6, 6, 688, 98, colour, 17),
    () => ({ x: 0, y: 0, width: 700, height: 110 }),
  );

/** The one who comes forward stands here; the others wait on the shelf below. */
const HERE = [-240, -402] as const;
const APART = 108;
type Person = Extract<Actor, { readonly slots: object }>;
/** His face in his row, and in a wrong one. */
const feeling = (who: Person, face: 'joy' | 'shocked' | 'cry') =>
  ({ ...who, slots: { ...who.slots, face: { face } } }) as Person;
const known = <const Id extends number>(
  id: Id,
  name: string,
  who: Person | Art,
  says: string,
  look: (who: Person) => Art = portrait,
) => {
  const rank = Math.floor((id - 1) / 3);
  return {
    id,
    name,
    icon: 'svg' in who ? who : look(who),
    own:
      'svg' in who ? {} : { right: look(feeling(who, rank < 2 ? 'joy' : 'shocked')), wrong: look(feeling(who, 'cry')) },
    kind: ROWS[rank]![0],
    at: [-98 + ((id - 1) % 3) * ACROSS + 60, TOP + 5 - rank * DOWN] as const,
    size: 92,
    lies: HERE,
    isNamed: true as const,
    sign: name,
    signAt: 36,
    hidden: true,
    says,
    tip: toDrag(name, `${quoted(ROWS[rank]![0])}那一排`),
  };
};
/** In a circle like everybody's head, and clear of its name. */
const VACUUM = collage(
  [
    drawing(
      () => dot(0, 0, 50, '#ffe7a3'),
      () => ({ x: -50, y: -50, width: 100, height: 100 }),
    ),
    0,
    0,
    100,
  ],
  ['vacuum', 0, 8, 66],
);
const PEOPLE = [
  known(1, '小偷', person('thief'), '它没叫，嘴里叼着我的香肠'),
  known(2, '卖肉大叔', person('chef'), '我切肉手滑，一天滑八回'),
  known(3, '宝宝', person('baby'), '我吃一口，掉三口'),
  known(4, '奶奶', person('oldWoman'), '饭不归我喂，我管挠背'),
  known(5, '快递小哥', person('man', { wears: 'hoodie', color: 'blue' }), '天天让它吼，我都不还嘴', who =>
    withBadge(who, 'icon:package'),
  ),
  known(6, '小学生', person('schoolboy'), '拖鞋它咬的，我说是我咬的'),
  known(7, '爸爸', person('father', { mood: 'smug' }), '我假装扔球，它回回都去捡'),
  known(8, '猫', animal('cat', { mood: 'smug' }), '它的窝，我天天替它暖着'),
  known(9, '姐姐', person('schoolgirl'), '我天天给它打扮，可上心了'),
  known(10, '兽医', person('doctor'), '我带饼干来，它咋在床底不出来'),
  known(11, '洗澡大姐', person('maid'), '我最会挠痒痒，可每次都找不着它'),
  known(12, '吸尘器', VACUUM, '呜呜呜呜呜'),
];

export default placing({
  id: 29950,
  name: '善恶排行榜',
  title: '狗眼看人排个榜',
  levelType: '搞笑',
  loses: { at: 3, back: 'mistake', seconds: 90, lateToo: true },
  view: { at: [0, -250], width: 740 },
  bubbles: {
    person: {
      at: [-150, -385],
      who: [
        'item8',
        'item1',
        'item6',
        'item9',
        'item12',
        'item2',
        'item4',
        'item10',
        'item7',
        'item3',
        'item11',
        'item5',
      ],
      voice: 'man',
    },
    dog: { at: [196, -352], who: 'dogSk', tail: 'right', voice: 'boy' },
    master: { at: [-200, -268], who: 'after_win' },
  },
  lines: {
    start: ['dog', '好坏，我一闻就知道'],
    late: ['dog', '她回来了，没排完'],
    ...(Object.fromEntries(PEOPLE.map(({ id, says }) => [`come_${id}`, ['person', says]])) as Record<
      `come_${number}`,
      ['person', string]
    >),
    win: ['master', '宝贝，我下班了'],
    win2: ['dog', '重排，第一名回来了'],
    win3: ['master', '咦，谁咬了我的拖鞋'],
    win4: ['dog', '小学生咬的，他自己说的'],
  },
  vain: {
    item1: ['dog', '香肠都给了，还能是坏人吗'],
    item4: ['dog', '她不给吃的，可挠得舒服'],
    item5: ['dog', '他让着我，又没喂过我'],
    item7: ['dog', '他没撒过手，我白跑了一年'],
    item8: ['dog', '暖完不走，我睡了半年地板'],
    item9: ['dog', '你扎两个小辫试试'],
    item10: ['dog', '饼干里有针，我躲着他'],
    item11: ['dog', '她一开水龙头，我就没影了'],
    brought: ['dog', '汪，我可不这么看'],
  },
  set: { isRandomList: true, near: 66 },
  behind: {
    room: picture(backdrop('livingRoom', 'evening')),
    rows: group(
      Object.fromEntries(
        ROWS.map(([name, colour, why], i) => [
          `row${i + 1}`,
          picture(
            row(colour),
            { at: [0, TOP - i * DOWN] },
            {
              name: words(name, { letters: 38 }, { at: [-220, 18] }),
              why: words(why, { letters: 26 }, { at: [-220, -26] }),
            },
          ),
        ]),
      ),
    ),
    shelf,
    queue: group(
      Object.fromEntries(
        PEOPLE.map(({ id, icon }, i) => [
          `queue${id}`,
          picture(icon, { at: [i * APART - 310, SHELF.cards + 18], size: fitted(icon, 92) }),
        ]),
      ),
    ),
    faces: group(
      Object.fromEntries(
        PEOPLE.flatMap(({ id, own }) =>
          Object.entries(own).map(([name, look]) => [`${name}${id}`, picture(look, { size: fitted(look, 92) })]),
        ),
      ),
      { hidden: true },
    ),
    dogSk: figure(
      animal('dog', {
        mood: 'smug',
        acts: { at_win: { motion: 'jump', mood: 'joy' }, at_win4: { motion: 'still', mood: 'smug' } },
      }),
      {
        at: [276, -462],
        scale: 0.6,
      },
    ),
    after_win: figure(
      person('woman', { mood: 'happy', acts: { at_win2: 'hug', at_win3: { motion: 'handsOnHips', mood: 'angry' } } }),
      {
        at: [-240, -462],
        scale: 0.42,
        hidden: true,
      },
    ),
  },
  cards: PEOPLE.map(({ says: _, ...card }) => card),
});
