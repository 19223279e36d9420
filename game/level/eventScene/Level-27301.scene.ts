// Ten pirates lie in each other's hammocks, and nobody can sleep. The dreaded captain can't without his rag doll.

import { dot, line, rect, shape } from '../../../art/draw.ts';
import { type Drawing, drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { backdrop, group, picture } from '../../../workshop/kit/index.ts';
import { changing } from './changePlaces.scene.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

/**
 * Drawn around x = 0 with y growing downward, the other way round from the scene, so the posts
 * reach from -112 at the top to 16 at the feet. Later pieces lie over earlier ones: posts, then
 * ropes, then the cloth, and its coloured hem last.
 */
const hammock = drawing(
  () =>
    line('-88,-112 -88,16', '#8a5c47', 9) +
    line('88,-112 88,16', '#8a5c47', 9) +
    line('-84,-92 -62,-34', '#e8d3a8', 5) +
    line('84,-92 62,-34', '#e8d3a8', 5) +
    shape('-66,-40,0.2 -30,-20 30,-20 66,-40,0.2 44,4 -44,4', '#f3e3c2') +
    line('-60,-32 -28,-12 28,-12 60,-32', '#d9587a', 6),
);
/** With a skull, as captains wear it. */
const pirateHat = drawing(
  () =>
    shape('-90,20 -84,-14 -40,-58 0,-66 40,-58 84,-14 90,20 0,4', '#3a3350') +
    line('-86,16 0,0 86,16', '#f2b53c', 7) +
    dot(0, -34, 15, '#ffffff') +
    rect(-8, -24, 16, 12, '#ffffff', 3) +
    dot(-6, -35, 4, '#3a3350') +
    dot(6, -35, 4, '#3a3350'),
);
/** Signs over the hammocks tell whose they are, and each of them would suit somebody else better. */
const SIGNS: readonly (PropName | Drawing)[] = [
  'icon:teddy-bear',
  'icon:stethoscope',
  'icon:lollipop',
  'icon:bomb',
  'comb',
  'icon:money-bag',
  'icon:mirror',
  drawProp('steeringWheel', { color: '#d99a55' }),
  'pan',
  'icon:fish',
];
/**
 * Four hammocks in the top row, 188 apart, then two rows of three, 240 apart. Index 3 gives -282 +
 * 564 = 282. Index 5 is the second of its row: (5 - 4) % 3 = 1, so [0, -190]. Index 9 ends the
 * last row at [240, -420].
 */
const placeOf = (i: number) =>
  i < 4 ? ([-282 + i * 188, 40] as const) : ([-240 + ((i - 4) % 3) * 240, i < 7 ? -190 : -420] as const);
/**
 * How they wait. It is spread first, so a mood written after it wins: the captain cries, the cook
 * is sick and the one with the beard is angry.
 */
const sits = { pose: 'sit', mood: 'bored' } as const;
/**
 * The act for the right hammock, under at_ and the pirate's own number.
 */
const sleeps = { pose: 'lie', mood: 'asleep' } as const;
/**
 * Captain, cook and gunner take this one instead, because a hat would stay on the pillow side of a
 * lying head. The name must match the slot, as the captain's hat does.
 */
const hatless = { ...sleeps, hides: ['hat'] } as const;
/**
 * One size for the ten of them, so that any pirate fits any hammock.
 */
const scale = 0.34;
/**
 * pair counts from 1 and at from 0: the cook has pair 2 and at 7, so he starts in hammock 8 and
 * belongs in place1. The starting places are all different and nobody starts at home. Captain and
 * beard have an act in between, at_11 and at_12, which cheers them up before they may sleep. The
 * names are cut at the spaces and follow the hammocks, so there must be ten of them with no space
 * inside a name.
 */
const seats = changing(
  SIGNS.map((_, i) => [...placeOf(i), i + 1] as const),
  {
    captain: {
      who: person('captain', {
        ...sits,
        mood: 'cry',
        wears: 'burglar',
        slots: {
          hat: { icon: pirateHat, at: 'head', size: 170, dy: 26 },
          patch: { look: 'eyepatch' },
          after_11: { icon: 'draw:ragDoll', at: 'handRight', size: 130, hidden: true },
        },
        acts: { at_11: { motion: 'idle', mood: 'happy' }, at_1: hatless },
      }),
      pair: 1,
      at: 3,
      scale,
    },
    cook: { who: person('chef', { ...sits, mood: 'sick', acts: { at_2: hatless } }), pair: 2, at: 7, scale },
    gunner: { who: person('soldier', { ...sits, acts: { at_3: hatless } }), pair: 3, at: 0, scale },
    ship: { who: person('boy', { ...sits, wears: 'burglar', acts: { at_4: sleeps } }), pair: 4, at: 8, scale },
    beard: {
      who: person('oldMan', {
        ...sits,
        mood: 'angry',
        wears: 'burglar',
        color: 'red',
        slots: { before_12: { look: 'longBeard' }, beard: { look: 'moustache', color: 'grey' } },
        acts: { at_12: { motion: 'idle', mood: 'happy' }, at_5: sleeps },
      }),
      pair: 5,
      at: 1,
      scale,
    },
    beauty: {
      who: person('beauty', {
        ...sits,
        slots: { sums: { icon: 'abacus', at: 'handRight', size: 110 } },
        acts: { at_6: sleeps },
      }),
      pair: 6,
      at: 9,
      scale,
    },
    thief: { who: person('thief', { ...sits, acts: { at_7: { ...sleeps, hides: ['mask'] } } }), pair: 7, at: 5, scale },
    mermaid: { who: person('mermaid', { ...sits, acts: { at_8: sleeps } }), pair: 8, at: 4, scale },
    doctor: { who: person('doctor', { ...sits, acts: { at_9: sleeps } }), pair: 9, at: 2, scale },
    strong: { who: person('athlete', { ...sits, acts: { at_10: sleeps } }), pair: 10, at: 6, scale },
  },
  {
    size: [120, 180],
    stands: true,
    numbered: true,
    mark: 'icon:zzz',
    markAt: [56, 156],
    names: '抱着才睡的 吃坏肚子的 在戒烟的 爱听响的 没头发的 管账的 靠脸吃饭的 不看地图的 饭后吃药的 只长肉的'.split(
      ' ',
    ),
  },
);

/**
 * Steps 1 to 10 are the hammocks; 11 and 12 are doll and scissors, and step 1 waits for the one,
 * step 5 for the other. In vain, nested keys add up: the captain's line under after_11 and
 * before_1 is for the time between getting the doll and lying down. longHair is a line kept by
 * name because mermaid and beauty share it. The shut and the open cupboard need the same stand and
 * size, or the cupboard jumps when it opens.
 */
export default eventScene({
  id: 27301,
  name: '布娃娃是谁的',
  title: '让海盗们睡对吊床',
  levelType: '找茬',
  data: seats.data,
  view: { at: [0, 130], width: 740 },
  messageAt: [0, 336],
  bubbles: {},
  lines: {
    longHair: ['', '别剪，留了八年才这么长'],
    start: ['', '昨晚喝多了，谁的床也不认识'],
    start2: ['', '船长喊了一夜小花，小花是谁'],
    wants_1: ['', '床是我的，可小花不在，睡不着'],
    wants_5: ['', '床对了，胡子躺不下'],
    win: ['', '船长梦里喊，谁陪我上厕所'],
  },
  vain: {
    before_11: { captain: ['', '我没哭，就是怀里有点空'] },
    after_11: { before_1: { captain: ['', '小花怕生，得睡她熟悉的床'] } },
    before_12: {
      beard: ['', '胡子一躺就勒脖子，头上又没有'],
      mermaid: { scissorsBox: 'longHair' },
      beauty: { scissorsBox: 'longHair' },
    },
    after_12: { before_5: { beard: ['', '胡子没了，头上那几根得梳梳'] } },
    before_3: { gunner: ['', '我在戒烟，嘴里得含点甜的'] },
    before_4: { ship: ['', '我要能响的，别的不玩'] },
    strong: ['', '这身肉全是海里来的，一顿六条'],
    cook: ['', '昨晚那锅，我自己也喝了一口'],
    beauty: ['', '船上一个铜板，都得过我的手'],
    thief: ['', '金盆洗手了，我现在靠这张脸'],
    mermaid: ['', '这片海，我闭着眼都认路'],
    before_9: { doctor: ['', '药得饭后吃，可饭呢'] },
    place0: { strong: ['', '熊太轻，不够我举的'], ship: ['', '我六岁了，早不抱熊了'] },
    place1: { doctor: ['', '上班挂脖子，下班还挂呀'] },
    place2: { ship: ['', '糖是小孩吃的，我要能响的'] },
    place3: { gunner: ['', '天天放炮，晚上让我静静'] },
    place4: { mermaid: ['', '我头发顺，梳子都打滑'] },
    place5: { thief: ['', '快拿走，我戒了，手又痒了'] },
    place6: { beauty: ['', '照过了，还是数钱好看'] },
    place7: { captain: ['', '我是路痴，这事就你知道'] },
    place8: { cook: ['', '炒了一天，梦里别再有锅'] },
    place9: { mermaid: ['', '那是我表妹，挨着睡多尴尬'] },
    cupboard: ['', '里面有人喊爸爸，按住柜门看看'],
  },
  steps: [
    { id: 11, extra: true, tips: '长按柜子，|拖动布娃娃给船长' },
    { id: 12, extra: true, tips: '拖动剪刀给长胡子海盗', gone: true },
    { id: 1, after: 11, tips: '拖动船长到挂着小熊的吊床', says: ['', '晚安小花，晚安小的们'] },
    { id: 2, tips: '拖动厨师到挂着听诊器的吊床', says: ['', '明天的饭，还是你们先尝'] },
    { id: 3, tips: '拖动士兵到挂着棒棒糖的吊床', says: ['', '戒烟第三天，别跟我抢糖'] },
    { id: 4, tips: '拖动男孩到挂着炸弹的吊床', says: ['', '放心，里面装的是作业'] },
    { id: 5, after: 12, tips: '拖动剪了胡子的海盗到挂着梳子的吊床', says: ['', '没胡子盖了，有点冷'] },
    { id: 6, tips: '拖动拿算盘的美女到挂着钱袋的吊床', says: ['', '船长的零花钱，一天一块'] },
    { id: 7, tips: '拖动小偷到挂着镜子的吊床', says: ['', '蒙了十年面，真可惜这张脸'] },
    { id: 8, tips: '拖动美人鱼到挂着船舵的吊床', says: ['', '再往左拐，就是我妈家'] },
    { id: 9, tips: '拖动医生到挂着平底锅的吊床', says: ['', '吃三碗，再吃药，病就好了'] },
    { id: 10, tips: '拖动壮汉到挂着鱼的吊床', says: ['', '睡着也得长，明早再来六条'] },
  ],
  game: {
    hold: picture(backdrop('shipHold', 'night')),
    beds: group(
      Object.fromEntries(
        SIGNS.flatMap((what, i) => {
          // The seats ask the same function, so hammock, sign and sleeper move together when the
          // rows change.
          const [x, y] = placeOf(i);
          // Two entries for one sign, which flatMap lays out in a single list. For index 0 at
          // [-282, 40] the hammock stands at [-282, 50] and the sign hangs at [-344, 168], up and
          // to the left.
          return [
            [`hammock${i + 1}`, picture(hammock, { stands: [x, y + 10] })],
            [`sign${i + 1}`, picture(what, { at: [x - 62, y + 128], size: 62 })],
          ];
        }),
      ),
    ),
    places: seats.places,
    roles: seats.guests,
    marks: seats.marks,
    scissorsBox: carried('icon:scissors', { at: [-240, -590], size: 110 }),
    cupboard: touched('cupboard', { stands: [210, -655], size: 190 }),
    openCupboard: picture(drawProp('cupboard', { open: 1 }), { stands: [210, -655], size: 190, hidden: true }),
    dollBox: carried('ragDoll', { at: [50, -590], size: 110, hidden: true }),
  },
});
