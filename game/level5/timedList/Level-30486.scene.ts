// Who breaks the cups? The cat gives out the posts for the inquiry, and each goes to whoever is worst at it: so whoever gets
// the cups has broken them. Only the parrot repeats what it has heard.

import { dot, line, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, type PropName } from '../../../art/index.ts';
import { type Art, backdrop, group, picture, winkingOwl, words } from '../../../workshop/kit/index.ts';
import { quoted, toGive } from '../../stagecraft/tipWords.ts';
import { board, placing, wordCard } from './placing.scene.ts';

/**
 * Spacing of the four-column, three-row meeting: columns fall at x -276, -92, 92 and 276, rows at
 * y 196, -20 and -236. Desks, signs, people and the loose props are all offset from these, so a
 * change here moves them together.
 */
const [ACROSS, DOWN, TOP] = [184, 216, 196];
/**
 * Kept as a fixed pair because it is spread into the first two arguments of `board`; a plain
 * number array would not type-check there.
 */
const SIGN = [164, 46] as const;
/**
 * As wide as the view (740), so one desk spans a whole row. The front starts at 24, two units
 * under the top's lower edge at 26, which leaves no gap between them; 24 + 62 gives the box height
 * of 86.
 */
const desk = drawing(
  () => rect(0, 0, 740, 26, '#c98a52', 6) + rect(0, 24, 740, 62, '#a8683a'),
  () => ({ x: 0, y: 0, width: 740, height: 86 }),
);

/** What two of them have done in their posts so far. */
const gnawed = drawing(
  () => shape('0,0,0 10,14 22,8,0 34,20 46,8,0 60,16 70,0,0', '#e3d9f2'),
  () => ({ x: 0, y: 0, width: 70, height: 20 }),
);
/**
 * The drip reaches from 4 to 32 (centre 18, radius 14), which is why the box is 32 high although
 * the puddle itself ends at 12.
 */
const spilt = drawing(
  () => oval(30, 6, 30, 6, '#ffb627') + oval(44, 18, 6, 14, '#ffb627'),
  () => ({ x: 0, y: 0, width: 60, height: 32 }),
);

/** The cat hasn't seen anything. */
const shutEye = drawing(() => dot(0, 0, 7, '#f3ad61') + line('-5,-1 0,3 5,-1', '#212121', 2.5));

/**
 * Ids count from 1, so one is taken off before the column and row are worked out. Id 7 gives
 * column 2 and row 1, so x = 0.5 * 184 = 92 and y = 196 - 216 = -20, with the sign 66 lower at
 * [92, -86]. `onto` names the picture that the `people` group makes under the same id.
 */
const member = <const Id extends number>(id: Id, title: string, who: Art | PropName, name: string, says: string) => {
  const [x, y] = [(((id - 1) % 4) - 1.5) * ACROSS, TOP - Math.floor((id - 1) / 4) * DOWN];
  return {
    own: { who },
    ...wordCard({
      id,
      name: title,
      at: [x, y - 66],
      size: SIGN,
      empty: board(...SIGN, '#8f6ad0', '#efe8f5'),
      full: board(...SIGN, '#e2850f', '#fff4de'),
      tip: toGive(quoted(title), name),
      onto: `who${id}`,
      says: ['', says],
    }),
  };
};
/**
 * Ids must run from 1 without gaps or repeats, since each one fixes a seat and two equal ones
 * would share it. Other parts rely on these numbers: `TOO_GOOD` is keyed by them, the parrot's
 * bubble points at `who4`, and `CHAIR` takes its position from index 11, which is id 12.
 */
const MEMBERS = [
  member(1, '白班主任', winkingOwl, '猫头鹰', '他准时到岗，睁一只闭一只'),
  member(2, '加急快递', 'icon:snail', '蜗牛', '加急件，明年保证送到'),
  member(3, '卫生组长', 'icon:spider', '蜘蛛', '扫了一上午，墙角全是新网'),
  member(4, '保密科长', 'icon:parrot', '鹦鹉', '保密，保密，咣当，喵，保密'),
  member(5, '电梯司机', 'icon:elephant', '大象', '他一进门，电梯就喊满员'),
  member(6, '端汤师傅', 'icon:kangaroo', '袋鼠', '碗端来了，汤在路上'),
  member(7, '家具保管', 'icon:beaver', '河狸', '家具都在，就是没腿了'),
  member(8, '睡眠顾问', 'icon:rooster', '公鸡', '凌晨四点，挨个问睡得香不香'),
  member(9, '叫醒服务', 'icon:sloth', '树懒', '已经在叫了，后天能叫完'),
  member(10, '拥抱大使', 'icon:honeybee', '蜜蜂', '抱一下，肿三天'),
  member(11, '低调代表', 'icon:peacock', '孔雀', '今天很低调，就开了一次屏'),
  member(12, '护杯队长', 'icon:cat', '猫', '杯子归它管，就剩这一个了'),
] as const;

/** Said when the cat finds somebody too good for a post, on his sign as well as on himself. */
const TOO_GOOD = {
  1: { item8: ['', '他白天睡得可香了，猫说换人'], item9: ['', '他夜里叫得可响了，猫说换人'] },
  2: { item4: ['', '往壳里一缩，谁也问不出来，换人'], item6: ['', '一滴没洒，猫不高兴了'] },
  3: {
    item5: ['', '他天天一根线上下，从没停过电'],
    item6: ['', '八条腿端汤，一滴没洒，猫不高兴'],
    item10: ['', '八条胳膊，抱得太周到，猫说换人'],
  },
  5: { item3: ['', '鼻子一喷全干净了，猫不高兴'], item12: ['', '鼻子一卷，稳稳的，还给倒满了'] },
  6: { item2: ['', '三步就送到了，猫说换人'], item12: ['', '揣兜里一个没碎，猫脸都黑了'] },
  8: { item1: ['', '天不亮就到岗了，猫说换人'], item9: ['', '他一叫全醒了，猫也醒了，不高兴'] },
  9: { item8: ['', '他睡得太专业，猫说换人'], item2: ['', '他是慢，可还有带壳的'] },
  10: { item2: ['', '飞着就送到了，猫说换人'] },
  12: { item7: ['', '它只挠沙发，又不吃'], item8: ['', '它太会睡了，自己都说不行'] },
} as const;

/** The one that doesn't stay where it is. */
const CHAIR = picture(
  board(...SIGN, '#e2850f', '#fff4de'),
  { at: MEMBERS[11].at },
  { written: words('护杯队长', { letters: 32 }) },
);

/**
 * Each `TOO_GOOD` entry is entered twice in `vain`, so 2 becomes both `place2` and `who2` with the
 * same answers. Card 12 has its `full` picture set to null because `CHAIR` draws that sign
 * instead, inside a group that can vanish before the fallen copy appears; a normal `full` would
 * leave a second sign standing. The cast keeps the literal types of `MEMBERS`, which `map` would
 * lose.
 */
export default placing({
  id: 30486,
  name: '名字牌贴错了',
  title: '摆好会议名牌',
  set: { isRandomList: true },
  levelType: '搞笑',
  view: { at: [0, 160], width: 740 },
  messageAt: [0, -415],
  teller: 'man',
  bubbles: {
    parrot: { at: [200, 288], who: 'who4', tail: 'right', voice: 'boy' },
  },
  lines: {
    start: ['', '杯子又碎了，开会查，猫来派活'],
    win: ['', '请护杯队长说说，谁摔的'],
    win2: ['', '猫说查清了，没人看见'],
    win3: ['parrot', '咣当，喵'],
  },
  vain: {
    ...Object.fromEntries(
      Object.entries(TOO_GOOD).flatMap(([id, says]) => [`place${id}`, `who${id}`].map(where => [where, says])),
    ),
    brought: ['', '猫摇头，说这位还算靠谱'],
  },
  behind: {
    hall: picture(backdrop('room')),
    people: group(
      Object.fromEntries(
        MEMBERS.map(({ id, own: { who }, at: [x, y] }) => [`who${id}`, picture(who, { at: [x, y + 84], size: 118 })]),
      ),
    ),
    desks: group(Object.fromEntries([0, 1, 2].map(i => [`desk${i}`, picture(desk, { at: [0, TOP - i * DOWN - 66] })]))),
    gnawed: picture(gnawed, { at: [ACROSS / 2 + 74, TOP - DOWN - 33] }),
    spilt: picture(spilt, { at: [0, TOP - DOWN - 36] }),
    emptied: picture('bowl', { at: [-6, TOP - DOWN - 8], size: 46, angle: 75 }),
  },
  before: {
    broken: picture('shards', { at: [326, -428], size: 66 }),
    before_win3: group({
      cup: picture('cup', { stands: [196, -262], size: 44 }),
      after_12: group({ chair: CHAIR }, { hidden: true }),
    }),
    after_win3: group(
      {
        shut: picture(shutEye, { at: [236, -199] }),
        dropped: picture('cup', { at: [96, -436], size: 44, angle: 100 }),
        fallen: picture(
          board(...SIGN, '#e2850f', '#fff4de'),
          { at: [215, -420], angle: 14 },
          { written: words('护杯队长', { letters: 32 }) },
        ),
      },
      { hidden: true },
    ),
  },
  cards: MEMBERS.map(one => (one.id === 12 ? { ...one, full: null } : one)) as unknown as typeof MEMBERS,
});
