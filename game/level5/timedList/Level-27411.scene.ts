// Twelve girls in costume count off for an outing, and each shows her number without a word. The teacher counts thirteen:
// a pale one has sat there from the start.

import { rect } from '../../../art/draw.ts';
import { drawing, type PropName, person, type Recipe } from '../../../art/index.ts';
import { grandstand } from '../../../workshop/kit/crowd.ts';
import {
  type Actor,
  type Art,
  backdrop,
  figure,
  group,
  picture,
  standee,
  tag,
  touched,
} from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

/**
 * Both the positions and the row named in a tip are worked out from this, so the two can't drift
 * apart.
 */
const COLUMNS = 5;
/**
 * The feet of whoever has this spot, counted from 0 at the top left, row by row. Spot 7 is column
 * 2 of the second row: x = 0 * 146 - 14 = -14 and y = 36 - 240 = -204.
 */
const place = (spot: number) => [((spot % COLUMNS) - 2) * 146 - 14, 36 - Math.floor(spot / COLUMNS) * 240] as const;

/**
 * Indexed by the row of a spot. Three names cover the spots 0 to 14.
 */
const ROWS = ['上排', '中排', '下排'];

/** The deed that uncovers a girl's number. */
const FIRST: Readonly<Record<number, string>> = { 5: '上滑雨伞，|', 7: '点击礼物，|', 12: '长按手帕，|' };
/**
 * The nurse's sign, drawn on a square box like an icon, so it can be passed to girl in the same
 * way.
 */
const cross = drawing(
  () => rect(0, 0, 60, 60, '#ffffff', 12) + rect(23, 8, 14, 44, '#f23d55', 3) + rect(8, 23, 44, 14, '#f23d55', 3),
  () => ({ x: 0, y: 0, width: 60, height: 60 }),
);

/**
 * Builds the card for one number together with what its girl is drawn from, which travels in own.
 * The spot must be free: the girls fill 0 to 9, 12 and 13, the teacher has 10 and the ghost 14.
 * The tip takes its row from the spot, so it stays right when a girl is moved; for number 5 it
 * asks for the umbrella first and then names the middle row.
 */
const girl = <const Id extends number>(
  id: Id,
  spot: number,
  who: Actor,
  shows: Art | PropName,
  clue: string,
  says: string,
) => {
  // The second value is where she stands, and her number goes 88 above it. For number 1, on spot
  // 7, that makes -204 + 88 = -116.
  const [x, feet] = place(spot);
  return {
    own: { who, shows, spot },
    id,
    name: `${id}号`,
    icon: tag,
    empty: tag,
    word: `${id}`,
    at: [x, feet + 88] as const,
    size: 66,
    onto: `girl${id}`,
    tip: `${FIRST[id] ?? ''}${id}：${ROWS[Math.floor(spot / COLUMNS)]}${clue}`,
    says: ['', says] as const,
  };
};
/** Scattered over the rows. */
const GIRLS = [
  girl(
    1,
    7,
    person('woman', { wears: 'shorts', hair: 'ponytail' }),
    'icon:1st-place-medal',
    '拿金牌的',
    '一，后面十一个都是我甩的',
  ),
  girl(
    2,
    3,
    person('woman', { wears: 'evening', color: 'white', hair: 'bun' }),
    'icon:swan',
    '带天鹅的',
    '二，它脖子弯着，我脖子酸',
  ),
  girl(
    3,
    9,
    person('woman', { wears: 'palace', color: 'green', hair: 'braid', slots: { hat: { look: 'wreathHat' } } }),
    'icon:shamrock',
    '戴花环的',
    '三，我就比她少一片',
  ),
  girl(
    4,
    0,
    person('woman', { wears: 'sundress', color: 'teal', hair: 'twinTails' }),
    'icon:four-leaf-clover',
    '拿四片叶子的',
    '四，多一片，手气好多了',
  ),
  girl(
    5,
    5,
    person('consort', { color: 'red', slots: { hat: { look: 'phoenixHat' } } }),
    'icon:star',
    '唱戏的',
    '五，少一个角，这戏不唱',
  ),
  girl(
    6,
    13,
    person('woman', { wears: 'palace', color: 'sky', hair: 'braid', slots: { hat: { look: 'beanieHat' } } }),
    'icon:snowflake',
    '戴毛帽的',
    '六，我旁边怎么这么凉',
  ),
  girl(7, 2, person('angel'), 'icon:rainbow', '长翅膀的', '七，背到绿就忘了'),
  girl(8, 6, person('mermaid'), 'icon:octopus', '美人鱼', '八，饭前洗手得洗半天'),
  girl(
    9,
    1,
    person('woman', { wears: 'evening', color: 'black', slots: { ears: { look: 'catEarsHat' } } }),
    'icon:black-cat',
    '戴猫耳朵的',
    '九，九条命，一条没用过',
  ),
  girl(10, 8, person('nurse'), cross, '护士', '十，帽子上写着呢'),
  girl(
    11,
    12,
    person('woman', { wears: 'playsuit', hair: 'short' }),
    'icon:soccer-ball',
    '拿足球的',
    '十一，没替补，谁也别上厕所',
  ),
  girl(12, 4, person('princess'), 'icon:twelve-oclock', '拿钟的公主', '十二，坏了，我的南瓜车'),
] as const;
/**
 * A point up and to the right of a number's frame, where the girl's sign is shown. Number 1 has
 * its frame at -14, -116 and so its sign at 36, -70.
 */
const beside = ([x, y]: readonly [number, number]) => [x + 50, y + 46] as const;
/**
 * Lays a cover on the same point as the sign it hides; the covers measure 74 to 84 against the
 * sign's 56. Looking up id - 1 works because GIRLS is listed in the order of the ids.
 */
const covered = (id: number) => beside(GIRLS[id - 1]!.at);

/** Each girl waves when her number is seen, and is glad when she has it. */
const posing = (who: Actor, id: number): Actor => {
  // The names are made to fit the cues: shown5 comes from ownCues below and is sent by the level
  // class when the umbrella goes up, and at_shown5 answers to it. As these acts are spread last,
  // they win over an animation of the same name in the recipe.
  const acts = { [`at_shown${id}`]: { motion: 'wave', mood: 'happy' }, [`at_${id}`]: { motion: 'happy', mood: 'joy' } };
  return { ...who, animations: { ...(who as Recipe).animations, ...acts } } as Actor;
};

/**
 * The ghost is there twice on spot 14, faint before the win and as a full figure after it, so the
 * thirteenth can be found from the start. Both bubbles take their x from the spots of their
 * speakers. The teacher's reply to a useless touch changes once 5, 7 and 12 have all been shown,
 * as nothing is left to uncover then.
 */
export default placing({
  id: 27411,
  name: '十二个姑娘报数',
  title: '给姑娘们排号',
  levelType: '动脑',
  TimerNum: 130,
  zoom: 2,
  view: { at: [0, 150], width: 740 },
  sounds: { works: { sound: 'done' } },
  teller: 'girl',
  messageAt: [0, 335],
  bubbles: {
    teacher: { at: [place(10)[0], -222], who: 'teacherSk' },
    ghost: { at: [place(14)[0], -222], who: 'after_win', tail: 'right' },
  },
  lines: {
    start: ['teacher', '来报个数，号码在手上'],
    win: ['teacher', '十二，咦，十三个'],
    win2: ['ghost', '老师，我也想去春游'],
    win3: ['teacher', '行，车满了，你飘着去'],
  },
  vain: {
    else: ['teacher', '再数一数，挡着的掀开'],
    after_shown5: { after_shown7: { after_shown12: { else: ['teacher', '都亮出来了，再数一数'] } } },
  },
  behind: {
    park: picture(backdrop('park'), { at: [70, 0], scale: 1.2 }), // the cloud is no hat on anybody
    stand: grandstand(36),
    girls: group(
      Object.fromEntries(
        GIRLS.map(({ id, own: { who, spot } }) => [
          `girl${id}`,
          figure(posing(who, id), { at: place(spot), scale: 0.47 }),
        ]),
      ),
    ),
    signs: group(
      Object.fromEntries(
        GIRLS.map(({ id, own: { shows }, at }) => [`sign${id}`, picture(shows, { at: beside(at), size: 56 })]),
      ),
    ),
    teacherSk: figure(person('teacher', { acts: { at_win: { motion: 'still', mood: 'shocked' } } }), {
      at: place(10),
      scale: 0.5,
    }),
    before_win: picture(standee(person('ghost', { mood: 'shy' }), 0.5), {
      stands: place(14),
      opacity: 80,
    }),
    after_win: figure(person('ghost', { mood: 'shy' }), { at: place(14), scale: 0.5, hidden: true }),
  },
  before: {
    box: touched('gift', { at: covered(7), size: 74 }),
    parasol: touched('icon:umbrella', { at: covered(5), size: 84 }),
    cloth: touched('handkerchief', { at: covered(12), size: 78 }),
  },
  ownCues: GIRLS.map(({ id }) => `shown${id}`),
  cards: GIRLS,
});
