// An imperial banquet at which everybody may sit where he likes, and hardly anybody likes what suits his rank: the sword cuts the
// chancellor's meat, and the emperor picks the children's table, as nobody wants anything of him there.

import { dot, oval, rect } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import {
  type Actor,
  type Art,
  backdrop,
  collage,
  fullLength,
  group,
  picture,
  portrait,
  words,
} from '../../../workshop/kit/index.ts';
import { toDrag } from '../../stagecraft/tipWords.ts';
import { closing } from './chart.scene.ts';
import { placing } from './placing.scene.ts';

/** The middles of the tables, in three rows. */
const TABLES = [
  [-245, 60],
  [0, 60],
  [245, 60],
  [-278, -150],
  [-93, -150],
  [93, -150],
  [278, -150],
  [-278, -385],
  [-93, -385],
  [93, -385],
  [278, -385],
] as const;
const lowTable = drawing(
  () =>
    rect(0, 0, 168, 26, '#8c2f2f', 8) +
    rect(8, 22, 152, 62, '#a83b3b', 4) +
    rect(8, 22, 152, 8, '#74252a') +
    rect(20, 74, 128, 4, '#f2c14e'),
  () => ({ x: 0, y: 0, width: 168, height: 86 }),
);

/** The little prince's seal. */
const wet = drawing(
  () => oval(30, 20, 28, 16, '#f5c211') + oval(14, 28, 12, 9, '#f5c211') + oval(24, 15, 9, 4, '#ffe680'),
  () => ({ x: 0, y: 0, width: 60, height: 40 }),
);

/** The high table stands on a platform before the throne. */
const platform = drawing(
  () =>
    rect(0, 0, 750, 64, '#c98a6a') +
    rect(0, 58, 750, 12, '#f2c14e') +
    rect(0, 70, 750, 175, '#8c3a34') +
    rect(0, 100, 750, 6, '#74252a'),
  () => ({ x: 0, y: 0, width: 750, height: 245 }),
);

/** A baby has to be lifted onto the table, and still has his place where grown-ups have theirs. */
const lifted = (who: Actor) => {
  const { svg, box } = fullLength(who);
  return drawing(svg, () => ({ ...box(), height: 1.37 * box().height }));
};

const petitions = collage(['icon:scroll', -20, 0, 56], ['icon:scroll', 20, 0, 56], ['icon:scroll', 0, 30, 56]);

const glow = drawing(
  () => dot(60, 60, 60, '#ff4a3d', 'opacity=".22"') + dot(60, 60, 44, '#ff6a4a', 'opacity=".35"'),
  () => ({ x: 0, y: 0, width: 120, height: 120 }),
);
/** Whoever sits behind it has red cheeks. */
const redLight = collage([glow, 0, 0, 120], ['icon:red-paper-lantern', 0, 0, 72]);

type Person = Extract<Actor, { readonly slots: object }>;
/** He is glad of his seat, and cries in any other. */
const feeling = (who: Person, face: 'joy' | 'cry') => ({ ...who, slots: { ...who.slots, face: { face } } }) as Person;

const guest = <const Id extends number>(id: Id, name: string, who: Person, mark: Art | PropName, says: string) => {
  const [x, y] = TABLES[id - 1]!;
  return {
    own: { mark },
    id,
    name,
    icon: portrait(who),
    on: { [`cries${id}`]: picture(portrait(feeling(who, 'cry')), { size: 92, hidden: true }) },
    full: (id === 2 ? lifted : fullLength)(feeling(who, 'joy')),
    empty: null,
    at: [x, y + 34] as const,
    size: id === 2 ? 178 : 200,
    lifted: says,
    onto: `table${id}`,
    tip: toDrag(name, `${id}号桌`),
  };
};
const GUESTS = [
  guest(
    1,
    '太后',
    person('oldWoman', { wears: 'palace', color: 'purple', hair: 'palace', hairColor: 'grey' }),
    'gong',
    '离响的近点，哀家耳背',
  ),
  guest(2, '小皇子', person('baby', { mood: 'happy' }), 'throne', '谁的椅子大，我睡谁的'),
  guest(3, '皇后', person('empress'), 'icon:mirror', '谁在背后偷吃，本宫都得看见'),
  guest(
    4,
    '藩王',
    person('boss', { wears: 'scholar', color: 'purple', hair: 'topknot' }),
    'pillow',
    '进京三天，没敢合眼',
  ),
  guest(5, '贵妃', person('consort'), redLight, '没空抹腮红，脸上得红扑扑的'),
  guest(6, '丞相', person('official'), 'sword', '牙口不好，啥都得切小了吃'),
  guest(7, '太医', person('scholar', { color: 'green' }), 'steamedFish', '总有人卡刺，我守着'),
  guest(8, '淑妃', person('consort', { color: 'sky' }), 'icon:folding-hand-fan', '冷宫我住过，都比这凉快'),
  guest(
    9,
    '奶娘',
    person('mother', { wears: 'palace', hair: 'palace', color: 'green' }),
    'roastChicken',
    '小皇子没牙，腿我替他啃',
  ),
  guest(10, '皇上', person('emperor'), 'ragDoll', '找个没人敬酒的地方'),
  guest(11, '公公', person('eunuch'), 'icon:hiking-boot', '皇上一喊，我得先到'),
] as const;

export default placing({
  id: 29949,
  name: '宫宴谁坐哪',
  title: '听愿望，安排入座',
  set: { isRandomList: true, near: 60, shakes: true },
  levelType: '搞笑',
  loses: { at: 3, back: 'mistake', seconds: 120, lateToo: true },
  view: { at: [0, -320], width: 740 },
  cardVoice: 'man',
  bubbles: {},
  messageAt: [0, 250],
  lines: {
    late: ['', '菜凉了，大家端着碗走了'],
    lose: ['', '坐错三回，太后喊散席了'],
    win: ['', '公公喊，皇上，奏折抬来了'],
    win2: ['', '皇上说，谁坐龙椅，就给谁'],
    win3: ['', '小皇子当场批完，盖了个尿印'],
  },
  teller: 'man',
  goes: { win: { msg: [0, -540] } },
  vain: {
    place1: { item4: ['', '藩王刚趴下，锣响了'] },
    place2: { item10: ['', '皇上说，那椅子坐得腰疼'], item1: ['', '太后说，椅子太高，脚够不着'] },
    place3: { item5: ['', '贵妃说，脸还是白的，照它干啥'] },
    place4: { item6: ['', '丞相说，软是软，我咬不动'], item2: ['', '小皇子说，太小，不够打滚'] },
    place5: {
      item3: ['', '皇后说，前头亮了，后头呢'],
      item8: ['', '淑妃说，这儿更热'],
    },
    place6: { item4: ['', '藩王说，看见它，更睡不着了'] },
    place7: { item9: ['', '奶娘说，鱼没有腿'] },
    place9: {
      item6: ['', '丞相说，这么大一只，咋下嘴'],
      item7: ['', '太医说，鸡没有刺，他白来了'],
      item2: ['', '小皇子张开嘴，一颗牙也没有'],
    },
    place10: { item2: ['', '小皇子一翻身，把娃娃挤掉了'] },
    place11: { item4: ['', '藩王说，门口有脚步声，睡不着'] },
    brought: ['', '刚坐下，又站起来了'],
  },
  behind: {
    hall: picture(backdrop('palace', 'festive')),
    platform: picture(platform, { at: [0, -92] }),
  },
  sounds: { '10001': { sound: 'bell' } },
  before: {
    tables: group(
      Object.fromEntries(
        GUESTS.map(({ id, own: { mark } }, i) => [
          `table${id}`,
          picture(
            lowTable,
            { at: [TABLES[i]![0], TABLES[i]![1] - 30] },
            {
              number: words(`${id}`, { letters: 26, color: '#ffe08a' }, { at: [0, -22] }),
              mark: picture(mark, { at: [0, 40], size: mark === redLight ? 112 : 68 }),
            },
          ),
        ]),
      ),
    ),
    ticks: group(
      Object.fromEntries(
        TABLES.map(([x, y], i) => [
          `after_${i + 1}`,
          picture('icon:check-mark-button', { at: [x + 62, y - 50], size: 30, hidden: true }),
        ]),
      ),
    ),
    before_win2: group({ after_win: picture(petitions, { at: [322, -344], size: 84, hidden: true }) }),
    after_win2: picture(petitions, { at: [58, 106], size: 84, hidden: true }),
    after_win3: picture(wet, { at: [62, 92], size: 46, hidden: true }),
    start: closing('icon:red-paper-lantern', '今晚随便坐，点谁谁说想坐哪'),
  },
  cards: GUESTS,
});
