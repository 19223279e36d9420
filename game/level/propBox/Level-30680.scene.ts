// A star comes down at night and hears twelve wishes on a roof. It takes each of them
// at its word, and one of them is for the star. A star takes every wish at its word.

import { rect } from '../../../art/draw.ts';
import { type Act, drawing, drawProp, type Layer, type PropName, person } from '../../../art/index.ts';
import { type Art, backdrop, collage, figure, group, photoOf, picture } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

/**
 * Starts a layer or group out of sight until the step or line in its name is reached.
 */
const hidden = true;
/**
 * A layer for somebody's hand, which goes into the slot `after_` plus the wish's id and so appears
 * once the wish is granted. Mind the names: here a plain `kite` is an icon and a drawn prop needs
 * `draw:`, while in `gets` a plain `ragDoll` is the drawn prop and an icon needs `icon:`.
 */
const held = (icon: string | Art, size = 130, at: 'handLeft' | 'handRight' = 'handRight') =>
  ({ icon, at, size, hidden }) as const;
/** At eighteen. */
const PHOTO = photoOf([person('beauty', { mood: 'joy' })]);
/**
 * Scale of the twelve on the roof, who stand 125 apart in rows of six.
 */
const HIGH = 0.47;

/**
 * Taken from `person` itself, so a wisher it cannot draw is a type error.
 */
type Who = Parameters<typeof person>[0];
/**
 * `gets` lies on the shelf and is dragged, while `has` is what is seen on the person afterwards.
 * They may differ: the man who wants to be red gets a palette and has a painted face. A wish has
 * no id of its own, its place in `WISHES` is the id. Moving an entry would therefore also mean
 * changing `MADE`, `vain`, the rise of `role3`, and the shelf places of doll and lamp.
 */
interface Wish {
  readonly who: Who;
  readonly looks?: Parameters<typeof person>[1];
  readonly asks: string;
  readonly gets: Art | PropName;
  readonly tips: string;
  readonly says: string;
  readonly act: Act;
  readonly has?: Layer;
}
/** Each one's wish, what he gets, and what he has of it. */
const WISHES: readonly Wish[] = [
  {
    who: 'girl',
    looks: { color: 'pink', hair: 'twinTails', mood: 'shy' },
    asks: '我想当姐姐',
    gets: collage(['ragDoll', 0, 0, 100], ['icon:dress', 0, -14, 62]),
    tips: '拖动衣服给娃娃，|拖动娃娃给想当姐姐的女孩',
    says: '妹妹真乖，从来不抢我零食',
    act: { motion: 'hug', mood: 'love' },
    has: held('draw:ragDoll'),
  },
  {
    who: 'woman',
    looks: { color: 'red', hair: 'bob', mood: 'love' },
    asks: '我想要个有钱的男朋友',
    gets: 'piggyBank',
    tips: '拖动存钱罐给想要男朋友的女人',
    says: '他有钱，就是不爱说话',
    act: { motion: 'hug', mood: 'shocked' },
    has: held('draw:piggyBank'),
  },
  {
    who: 'schoolgirl',
    looks: { mood: 'happy' },
    asks: '我想飞到天上去',
    gets: 'icon:kite',
    tips: '拖动风筝给想飞的女孩',
    says: '真飞起来了，谁来收线',
    act: { motion: 'float', mood: 'shocked' },
    has: held('kite', 190),
  },
  {
    who: 'man',
    looks: { wears: 'hoodie', color: 'teal', mood: 'smug' },
    asks: '我想红，越红越好',
    gets: 'icon:artist-palette',
    tips: '拖动颜料给想红的人',
    says: '脸是红了，就是洗不掉',
    act: { motion: 'shake', mood: 'shocked' },
    has: { look: 'facePaint', hidden },
  },
  {
    who: 'oldWoman',
    looks: { mood: 'sad' },
    asks: '家里太静，想有个伴',
    gets: 'icon:hatching-chick',
    tips: '拖动鸡蛋到灯下，|拖动小鸡给想有个伴的奶奶',
    says: '它叽叽喳喳，比你爷爷能说',
    act: { motion: 'laugh', mood: 'joy' },
    has: held('hatching-chick'),
  },
  {
    who: 'schoolboy',
    looks: { mood: 'worried' },
    asks: '保佑我明天考得好',
    gets: 'icon:roasted-sweet-potato',
    tips: '拖动烤红薯给想考好的男孩',
    says: '是烤得好，外焦里嫩',
    act: { motion: 'eat', mood: 'joy' },
    has: held('roasted-sweet-potato', 84),
  },
  {
    who: 'boss',
    looks: { mood: 'worried' },
    asks: '我想睡个踏实觉',
    gets: 'icon:ewe',
    tips: '拖动羊给睡不着的老板',
    says: '羊先数我，我是第一只',
    act: { motion: 'fallAsleep', mood: 'asleep', loop: false },
    has: { icon: 'ewe', at: 'feet', size: 150, dx: 70, hidden },
  },
  {
    who: 'clerk',
    looks: { mood: 'sleepy' },
    asks: '明天我不想上班',
    gets: 'icon:cyclone',
    tips: '拖动台风给不想上班的人',
    says: '放假了，在家上班',
    act: { motion: 'still', mood: 'cry' },
    has: held('cyclone'),
  },
  {
    who: 'father',
    looks: { mood: 'happy' },
    asks: '我想见见大世面',
    gets: 'icon:globe-showing-asia-australia',
    tips: '拖动地球仪给想见世面的人',
    says: '见着了，就这么大，还会转',
    act: { motion: 'still', mood: 'happy' },
    has: held('globe-showing-asia-australia'),
  },
  {
    who: 'farmer',
    looks: { mood: 'worried' },
    asks: '求一场雨，地都干了',
    gets: 'wateringCan',
    tips: '拖动洒水壶给求雨的人',
    says: '下了，就下我一个人',
    act: { motion: 'shake', mood: 'cold' },
    has: { look: 'wet', hidden },
  },
  {
    who: 'beauty',
    looks: { mood: 'worried' },
    asks: '我想永远十八岁',
    gets: PHOTO,
    tips: '拖动照片给想永远十八岁的人',
    says: '照片上十八，够用了',
    act: { motion: 'dance', mood: 'joy' },
    has: held(PHOTO),
  },
  {
    who: 'boy',
    looks: { color: 'sky', mood: 'shy' },
    asks: '我没啥想要的，星星你累不累',
    gets: 'stool',
    tips: '拖动凳子给问星星累不累的男孩',
    says: '给你坐，站一晚上了吧',
    act: { motion: 'still', mood: 'happy' },
    has: held('draw:stool', 130, 'handLeft'),
  },
];
/**
 * Twelve wishes fill two rows of six. `spot` and `shelf` know no third row: a thirteenth, i = 12,
 * would land exactly on the seventh.
 */
const COLUMNS = 6;
/**
 * Where a wisher's feet are, counted from 0: i = 7 is the second column of the lower row, x -187
 * and y -380. The tap areas are 112 wide and 225 high, set 110 above the feet, so they touch
 * neither the neighbour 125 away nor the other row.
 */
const spot = (i: number) => [-312 + (i % COLUMNS) * 125, i < COLUMNS ? -106 : -380] as const;
/** Where their things lie. */
const shelf = (i: number) => [-325 + (i % COLUMNS) * 105, i < COLUMNS ? -515 : -618] as const;
/** Made first, and not there at once. */
const MADE: { readonly [wish: number]: 'yifu' | 'dan' } = { 1: 'yifu', 5: 'dan' };
/**
 * Ids start at 1 and the places at 0, which is why callers pass `id - 1` to `spot` and `shelf`.
 */
const byId = <T>(part: (wish: Wish, id: number) => T) => WISHES.map((wish, i) => part(wish, i + 1));
/** The same as a table: "yuan1", "yuan2" … */
const named = <N extends string, T>(name: N, part: (wish: Wish, id: number) => T) =>
  Object.fromEntries(byId((wish, id) => [`${name}${id}`, part(wish, id)])) as Record<`${N}${number}`, T>;

/** A higher part of the roof, for those who stand behind. */
const terrace = drawing(
  () => rect(0, 0, 800, 150, '#4a4c8c') + rect(0, 0, 800, 22, '#7176b8'),
  () => ({ x: 0, y: 0, width: 800, height: 150 }),
);

/**
 * The given acts are spread last, so they add to the floating or replace it. The star after the
 * win uses this to fall asleep sitting at `win2`.
 */
const star = (acts = {}) =>
  person('angel', {
    mood: 'happy',
    slots: { star: { icon: 'glowing-star', at: 'handRight', size: 130 } },
    acts: { animation: { motion: 'float', mood: 'happy' }, ...acts },
  });

/**
 * Steps, things and tap areas are all made from `WISHES`, and no step has an `after`, so the
 * wishes can be granted in any order. Two things must be made first: the doll lies at `shelf(0)`
 * and the lamp at `shelf(4)`, just where `gei1` and `gei5` appear once dress and egg have been
 * brought. `talk2` moves above whoever is tapped. The day lies in `room` beneath everything, so
 * morning comes when the win removes the night. At `win2` the stool goes from x 170 to 0, under
 * the star.
 */
export default propBoxScene({
  id: 30680,
  name: '今晚许什么愿',
  title: '满足十二个愿望',
  loses: {},
  levelType: '暖心',
  counts: 'bar',
  view: {
    at: [0, -60],
    width: 740,
    of: {
      night: picture(backdrop('rooftop', 'night')),
      star: figure(star(), { at: [0, -380], scale: 1 }),
      girl: figure(person('girl', { mood: 'love' }), { at: [-230, -420], scale: 0.9 }),
      boy: figure(person('boy', { mood: 'love' }), { at: [230, -420], scale: 0.9 }),
    },
  },
  messageAt: [0, 330],
  bubbles: {
    talk1: { at: [0, 120], who: ['mainRole', 'tired'], voice: 'girl' },
    talk2: { at: [0, 0], who: 'anybody' },
  },
  lines: {
    start: ['talk1', '我是流星，天一黑就来收愿望'],
    start2: ['', '天黑了，点谁，谁说愿望'],
    win: ['talk1', '天亮了，头一回有人问我累不累'],
    win2: ['talk1', '凳子我坐了，我的愿望是下班'],
  },
  vain: {
    yuan1: { yifu: ['', '光有衣服，还缺个妹妹穿'] },
    yuan3: { gei8: ['', '坐台风上去，就下不来了'] },
    yuan5: { dan: ['', '鸡蛋不会作伴，它还没捂热'], gei7: ['', '羊一晚上就会一个字，咩'] },
    yuan10: { gei8: ['', '台风一来，雨有了，地没了'] },
    before_yifu: { wawa: ['', '娃娃没许愿，就是身上冷'] },
    before_dan: { deng: ['', '灯没许愿，它只管发热'] },
    brought: ['', '这不是他许的愿，点他听听'],
  },
  openers: Object.assign(
    named('yuan', ({ asks }, id) => ({
      by: 'tap' as const,
      was: [112, 225] as const,
      at: [spot(id - 1)[0], spot(id - 1)[1] + 110] as const,
      stays: true as const,
      says: ['talk2', asks] as const,
    })),
    {
      yifu: { by: 'carry', was: 'icon:dress', at: [318, -515], size: 92, onto: 'wawa', front: true },
      dan: { by: 'carry', was: 'icon:egg', at: [318, -618], size: 97, onto: 'deng', front: true },
    } as const,
  ),
  things: named('gei', ({ gets }, id) => ({
    what: gets,
    at: shelf(id - 1),
    size: 84,
    ...(MADE[id] && { behind: MADE[id] }),
  })),
  steps: byId(({ tips, says }, id) => ({
    id,
    tips,
    takes: `gei${id}`,
    onto: `yuan${id}`,
    ends: `yuan${id}`,
    says: ['', says] as const,
  })),
  goes: {
    ...named('yuan', (_, id) => ({ talk2: [spot(id - 1)[0], spot(id - 1)[1] + 245] as const })),
    3: { role3: [spot(2)[0], spot(2)[1] + 60] },
  },
  room: { day: picture(backdrop('rooftop')) },
  game: {
    before_start2: group({ mainRole: figure(star(), { at: [0, -380], scale: 1 }) }),
    after_start2: group(
      {
        before_win: group({
          night: picture(backdrop('rooftop', 'night')),
          terrace: picture(terrace, { at: [0, -170], size: [800, 150] }),
          ...named('role', ({ who, looks, act, has }, id) =>
            figure(person(who, { ...looks, slots: has && { [`after_${id}`]: has }, acts: { [`at_${id}`]: act } }), {
              at: spot(id - 1),
              scale: HIGH,
            }),
          ),
          wawa: group({ before_yifu: picture('ragDoll', { size: 84 }) }, { at: shelf(0), size: [90, 90] }),
          deng: group(
            { before_dan: picture(drawProp('lamp', { on: 1 }), { size: 84 }) },
            { at: shelf(4), size: [90, 90] },
          ),
        }),
      },
      { hidden },
    ),
    after_win: group(
      {
        before_win2: picture('stool', { stands: [170, -400], size: 130 }),
        after_win2: picture('stool', { stands: [0, -400], size: 130, hidden }),
        tired: figure(star({ at_win2: { motion: 'sleep', mood: 'asleep', pose: 'sit' } }), { at: [0, -380], scale: 1 }),
      },
      { hidden },
    ),
  },
});
