// Six people stand before her in the corridor to the only toilet of the office, and each has
// time. Whoever walks off lets slip what will move the next one. Nobody has to let her pass, if he wants to leave anyway.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, conversation, figure, group, picture, touched } from '../../../workshop/kit/index.ts';
import { MEETS, PAIR, PAST, QUEUES, queueRoad } from './replyDuel.scene.ts';

const hidden = true;
/**
 * Taken from `person` itself, so it follows that signature. `NonNullable` drops the undefined that
 * an optional parameter adds.
 */
type Options = NonNullable<Parameters<typeof person>[1]>;
/**
 * Works in two calls: the first says who waits and with what, the second gets the place, so the
 * list for `queueRoad` holds functions and not figures. `slots` and `acts` come after `...how` and
 * replace any given there, so an extra slot can't be passed that way. The slot's name can carry a
 * condition: the last man holds his tangerine in `before_604`, which ends with the deed of step 6.
 */
const waiting =
  (role: Parameters<typeof person>[0], icon: string, how: Options = {}, slot = 'wu') =>
  (at: readonly [number, number]) =>
    figure(person(role, { ...how, slots: { [slot]: { icon, at: 'handRight', size: 90 } }, acts: QUEUES }), { at });

/**
 * The opening is 252 wide with 9 of wall on either side, and the door of 246 fits it with 3 to
 * spare at each edge. The wall is 600 high and centred at y -175, so its foot is at -475, where
 * `DOOR` stands.
 */
const wall = drawing(() => rect(0, 0, 270, 600, '#f2d9e6', 10) + rect(9, 124, 252, 476, '#b98ba6', 6));
/**
 * Drawn by two pictures with a gap between them: the door is there until `win`, away while the
 * clerk shows himself and runs off at `win2`, and back from `win3`.
 */
const DOOR = { stands: [0, -475], size: 246 } as const;
/** It is the corridor's own door. */
const toilet = group({
  ce: group(
    {
      qiang: picture(wall, { at: [0, -175], size: 270 }),
      pai: picture('icon:restroom', { at: [0, 70], size: 74 }),
      after_win: figure(
        person('clerk', {
          mood: 'shocked',
          slots: { bao: { icon: 'newspaper', at: 'handRight', size: 90 } },
          acts: { animation1: { motion: 'scared', mood: 'shocked' }, at_win2: { motion: 'run', mood: 'shocked' } },
        }),
        { at: [0, -465], scale: 0.86, hidden },
      ),
      before_win: picture('door', DOOR),
      after_win3: picture('door', { ...DOOR, hidden }),
    },
    { at: [-40, 259] },
  ),
});
/**
 * Stands both in the view and in the game, so a change shows in both. `at_604` belongs to the deed
 * of step 6, where she eats the orange herself.
 */
const her = person('woman', {
  wears: 'suit',
  color: 'pink',
  hair: 'bun',
  slots: { han: { look: 'sweat' } },
  acts: {
    animation: { motion: 'shake', mood: 'worried', seconds: 0.9 },
    animation1: { motion: 'talk', mood: 'worried' },
    at_604: { motion: 'eat', mood: 'smug' },
    at_lose: { motion: 'cry', mood: 'cry' },
  },
});

/**
 * What the one who leaves says in steps 1 to 4 is the clue to the next step: the green light, the
 * man eating ice downstairs, the echo, the butler. So the steps have to keep their order, and the
 * six people given to `queueRoad` stand in that same order. One wrong word loses. Step 6 has no
 * good reply: the way on is a tap on `juzi`, which is there from `after_6` until the deed ends
 * `before_604`. Step 7 has no replies at all and takes a double tap on `after_7`.
 */
export default conversation({
  id: 31141,
  component: 'ToiletQueueLevel',
  name: '厕所插队话术',
  title: '让前面的人自己走开',
  set: { doubleTapSeconds: 0.8 },
  sounds: { once_win: { sound: 'door' } },
  loses: { at: 1 },
  levelType: '搞笑',
  view: {
    ...PAIR,
    of: {
      hall: picture(backdrop('hallway')),
      er: figure(her, { at: [190, -465], scale: [-1, 1] }),
      yi: figure(person('man', { hair: 'tuft', slots: { shu: { icon: 'open-book', at: 'handLeft', size: 110 } } }), {
        at: [-75, -465],
      }),
    },
  },
  visits: { to: PAST, road: ['lu', MEETS] },
  bubbles: {
    dui_talk: { at: [-75, 125], voice: 'man', who: 'anybody' },
    nv_talk: { at: [195, 125], tail: 'right', who: 'after_start' },
    li_talk: { at: [-75, 95], who: 'after_win' },
    yuan_talk: { at: [-290, 60], voice: 'man', who: '' },
    men_talk: { at: [-75, 95], voice: 'woman', who: '' },
  },
  faces: {
    '102_1': 'joy',
    '201_1': 'shocked',
    '202_1': 'smug',
    '301_1': 'angry',
    '401_1': 'shocked',
    '501_1': 'shocked',
    '601_1': 'joy',
  },
  asks: 'dui_talk',
  replies: 'nv_talk',
  lines: {
    start: ['nv_talk', '早上那三杯豆浆，不该喝的'],
    lose: ['nv_talk', '算了，我请假回家上'],
    win: ['li_talk', '我的车，我的车'],
    win2: ['yuan_talk', '等等，我没有车呀'],
    win3: ['men_talk', '等等，我补个妆，四十分钟'],
  },
  steps: [
    {
      asks: '这儿真闷，哪凉快我上哪',
      replies: [
        ['楼上有空调', '楼上有空调，比扇子凉快', '走了，里面的灯，照得我脸发绿'],
        ['我给您扇', '我来给您扇', '好孩子，手劲大，别停'],
        ['楼上有沙发', '楼上有沙发，您去坐坐', '沙发捂得慌，那更闷'],
      ],
    },
    {
      asks: '镜子我带了，补个妆，四十分钟',
      replies: [
        ['灯是绿的', '里面灯是绿的，补完像青蛙', '那去窗边补，咦，楼下大叔偷吃冰棍'],
        ['你够好看了', '你已经够好看了', '嘴真甜，那我多补一会'],
        ['里面没镜子', '里面没镜子', '所以我带了三面'],
      ],
    },
    {
      asks: '我爸让我来占位置，他在楼下',
      replies: [
        ['他在吃独食', '你爸在楼下吃冰棍，没叫你', '他说卖完了，爸，咦，这儿有回声'],
        ['给你糖', '给你颗糖，让让我', '我嘴里这根还没吃完'],
        ['他在叫你', '你爸在楼下叫你', '他叫我，从来不用嘴'],
      ],
    },
    {
      asks: '里面安静，我进去开个视频会',
      replies: [
        ['冲水声大', '一冲水就有回声，全公司都听见', '那我上楼开，他那书，是管家干的'],
        ['信号不好', '里面信号不好', '网线我带了，十米'],
        ['几点开完', '几点开完呀', '开完这个，还有一个'],
      ],
    },
    {
      asks: '还有八百页，我就想知道谁是凶手',
      replies: [
        ['是管家', '是管家，不用看了', '你怎么说出来了'],
        ['是园丁', '是园丁，不用看了', '园丁第二页就死了'],
        ['是司机', '是司机，不用看了', '他家穷得没有车'],
      ],
    },
    {
      asks: '手里这橘子一没，我立马就走',
      replies: [
        ['甜不甜', '甜不甜呀', '甜，我再剥一个'],
        ['别吃了', '别吃了，上火', '上火，那更得上厕所了'],
        ['我先去', '那我先去', '不行，我马上就吃完'],
      ],
      deed: ['nv_talk', '我帮你吃完了'],
      by: 'tap',
      of: 'juzi',
      tips: '点击男人的橘子',
    },
    {
      asks: ['nv_talk', '里面还有人，我敲两下'],
      deed: ['nv_talk', '谁的车，让拖车拖走啦'],
      by: 'double',
      of: 'after_7',
      tips: '双击厕所的门',
    },
  ],
  goes: { win2: { after_win: [-700, -465] } },
  room: {
    lu: queueRoad(
      backdrop('hallway'),
      [
        waiting('oldWoman', 'folding-hand-fan'),
        waiting('beauty', 'lipstick'),
        waiting('boy', 'lollipop'),
        waiting('boss', 'laptop'),
        waiting('man', 'open-book', { hair: 'tuft', wears: 'cardigan' }),
        waiting('man', 'tangerine', { wears: 'overalls', hair: 'messy' }, 'before_604'),
      ],
      toilet,
    ),
  },
  game: {
    before_win3: group({ after_start: figure(her, { at: [195, -465], scale: [-1, 1], hidden }) }),
    before_604: group({ after_6: group({ juzi: touched([130, 130], { at: [25, -285] }) }, { hidden }) }),
    // She has done her make-up, and hears through the door what she said herself.
    hou: figure(
      person('beauty', {
        slots: { kou: { icon: 'lipstick', at: 'handRight', size: 90 } },
        acts: { animation: { motion: 'shake', mood: 'worried', seconds: 0.9 } },
      }),
      { at: [195, -465], scale: [-1, 1], name: 'after_win3', hidden },
    ),
    while_wrong: picture('anger', { at: [15, 95], size: 100, hidden }),
    after_7: touched([240, 440], { at: [-115, -10], hidden }),
  },
});
