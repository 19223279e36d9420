// A village gets money and also time, and not everything there can be bought: the bus comes once a year whatever one pays,
// while no pickles ripen in a jar that leaks.
// an old woman sits at the gate with two bowls and waits for her son. She has time enough. He has none: he stands twenty
// steps away and hands it out to everybody else. And the girl at the bus stop, who lets the bus go, is no passenger.

import { line, oval, rect, repeat, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, row } from '../../../workshop/kit/index.ts';
import { board, renovationScene } from './renovation.scene.ts';

/**
 * Ground heights of the two rows; up is positive. People at the back are drawn at scale 0.34 and
 * those in front at 0.52 to 0.55, so moving somebody between rows means changing both numbers.
 */
const [BACK, FRONT] = [-190, -445];

/** The road runs through the whole village. */
const paved = drawing(
  () =>
    rect(0, 0, 1000, 66, '#a39b8d') +
    repeat(57, i => {
      // Three rows of 19 stones, 52 wide on a step of 56. Stone 20 becomes x 1, y 1 and lands at
      // 28, 24: the middle row is moved half a step so that the joints don't line up. That shift
      // makes 19 necessary, since stone 17 of that row, counted from 0, ends at 976 and only the
      // next one covers the edge at 1000.
      const [x, y] = [i % 19, Math.floor(i / 19)];
      return rect(x * 56 - (y % 2) * 28, 3 + y * 21, 52, 18, y % 2 ? '#d6cfc2' : '#c4bcae', 4);
    }),
  () => ({ x: 0, y: 0, width: 1000, height: 66 }),
);
/**
 * Has the same 1000 by 66 box as the paved road, and both are placed at one point without a size,
 * so the swap in spot 1 moves nothing. The ruts are drawn last because they cut across the edges
 * of the puddles.
 */
const mud = drawing(
  () =>
    shape(
      '0,8,0 120,0 260,10 420,2 600,10 760,0 900,8 1000,4,0 1000,62,0 860,56 700,66 520,58 330,66 160,56 0,62,0',
      '#8a6242',
    ) +
    [150, 330, 560, 640, 850].map((x, i) => oval(x, 32 + (i % 2) * 8, 44, 9, '#a9cfe0')).join('') +
    line('0,22 1000,20', '#6f4c31', 5) +
    line('0,48 1000,46', '#6f4c31', 5),
  () => ({ x: 0, y: 0, width: 1000, height: 66 }),
);
/**
 * The second oval reaches 88 to the right while the first stops at 66, so the puddle runs off to
 * the side where the jar is cracked.
 */
const brine = drawing(() => oval(0, 0, 66, 13, '#b9c94a') + oval(48, 8, 40, 9, '#b9c94a'));
/**
 * The last picture in its group, so that it lies over the jar. Mending just leaves it out: the jar
 * in becomes has the same place and size, and those must be kept equal or the jar jumps.
 */
const crack = drawing(
  () =>
    line('-6,-34,0 8,-16,0 -8,0,0 8,16,0 0,34,0', '#2c1a1a', 5) +
    oval(6, 28, 6, 9, '#d3e25c') +
    oval(-9, 8, 5, 8, '#d3e25c'),
);
/**
 * The keys of the acts follow the spots and lines below: at_9 belongs to spot 9, at_win to the
 * line win. She holds one of the two bowls herself; the other is before_9 in the body, waiting on
 * the ground for her son.
 */
const granny = person('oldWoman', {
  pose: 'sit',
  mood: 'sad',
  slots: { bowl: { icon: 'steaming-bowl', at: 'handRight', size: 80 } },
  acts: { at_9: { motion: 'still', mood: 'joy' }, at_win: { motion: 'wave', mood: 'joy' } },
});
/**
 * Spot 9 has no was and no becomes, so its result shows on him: the ledger is tied to before 9,
 * the bowl to after 9. The bowl on the ground goes by the same number, which makes it look handed
 * over. If the spot is renumbered, all these keys must follow.
 */
const head = person('farmer', {
  mood: 'happy',
  slots: {
    before_9: { icon: 'ledger', at: 'handLeft', size: 90 },
    after_9: { icon: 'steaming-bowl', at: 'handRight', size: 80, hidden: true },
  },
  acts: {
    at_9: { motion: 'still', mood: 'shy' },
    at_win2: { motion: 'eat', mood: 'joy' },
    at_win3: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * Appears only in what spot 2 becomes, at the left end of the bridge. At 0.24 he is the smallest
 * figure here, being the farthest away.
 */
const ferryman = person('oldMan', {
  mood: 'smug',
  slots: { hat: { look: 'strawHat' } },
  acts: { animation: 'give' },
});
/**
 * One flag turns mood, tea and motion together, so the two states can't get mixed. In both groups
 * of spot 8 the old man is called one, which is how talk3 finds its speaker before and after the
 * quarrel.
 */
const neighbour = (who: 'oldMan' | 'father', friends: boolean) =>
  person(who, {
    mood: friends ? 'joy' : 'angry',
    slots: { tea: { icon: 'teacup-without-handle', at: 'handRight', size: 80, hidden: !friends } },
    acts: { animation: friends ? 'laugh' : 'crossArms' },
  });

/**
 * She has no act for win, only for win2 and win3, the two lines that tell what she is waiting for.
 */
const girl = person('woman', {
  hair: 'ponytail',
  color: 'pink',
  slots: { flowers: { icon: 'bouquet', at: 'handRight', size: 90 } },
  acts: {
    animation: 'lookAround',
    at_win2: { motion: 'wave', mood: 'love' },
    at_win3: { motion: 'wave', mood: 'love' },
  },
});
/**
 * Exists only in what spot 7 becomes, to the right of the mended jar, and has the scale of the
 * back row.
 */
const sniffer = person('man', {
  color: 'orange',
  mood: 'joy',
  acts: { animation: { motion: 'sneak', mood: 'joy' } },
});

/** With the school on it, and a brook that the bridge should cross. */
const hill = drawing(
  () =>
    shape('-400,240,0 -400,-80 -230,-100 -90,-84 60,-150 180,-196 400,-200 400,240,0', '#bcd8a9') +
    shape(
      '222,-197,0 278,-198,0 262,-110 300,0 280,110 320,200 400,240,0 400,330,0 270,290 206,150 236,0 206,-110',
      '#7fcbea',
    ),
  () => ({ x: -400, y: -200, width: 800, height: 530 }),
);

/**
 * Five notes pay for spots 1, 2, 3, 4 and 7, and four clocks for 5, 6, 8 and 9, so none is spare.
 * A refused one has to stay usable: the win play offers gold1 to the old woman first and still
 * pays for a spot with it. The vain lines answer such drops, some of them only before or after a
 * given spot. not_8 and not_9 match the two reactions that have a when. Ids, not list order, tie
 * spots to reactions and area_ names. The area neighbours repeats the place and reach of spot 8;
 * move them together.
 */
export default renovationScene({
  id: 24646,
  name: '村口有人在等',
  title: '把钱和时间分给村子',
  TimerNum: 120,
  levelType: '暖心',
  view: { at: [0, -285], width: 750 },
  bubbles: {
    talk1: { at: [-30, -90], who: 'headSk' },
    talk2: { at: [-240, -190], who: 'mother' },
    talk3: { at: [230, -90], who: 'one', tail: 'right' },
    talk4: { at: [-215, 25], who: 'girl', mood: 'happy' },
  },
  lines: {
    start: ['talk1', '上面拨了钱，还拨了点时间'],
    start2: ['talk2', '儿子说忙完就来吃面'],
    win: ['talk1', '妈，我老想着明天有空'],
    win2: ['talk2', '快吃，那姑娘等的不是车'],
    win3: ['talk4', '说好明天相亲，是哪个明天呀'],
    not_8: ['talk3', '井都干了，就剩这桶水，归谁'],
    not_9: ['talk1', '我哪有空歇，先分给大伙'],
  },
  vain: {
    grannySk: { gold: ['talk2', '钱收到了，人呢'], clocks: ['talk2', '我闲得很，是他没空'] },
    before_5: { busNode: { gold: ['talk1', '司机不差钱，差日子'] } },
    after_5: { busNode: ['talk1', '车够了，缺个肯上车的'] },
    before_6: { sapling: { gold: ['talk1', '买棵塑料的？它得自己长'] } },
    after_6: { sapling: ['talk1', '都长这么高了，让它歇歇'] },
    before_8: { neighbours: { gold: ['talk3', '给他不给我？这下更没完'] } },
    after_8: { neighbours: ['talk3', '喝着茶呢，啥也不缺'] },
    girl: { gold: ['talk4', '票我早买了，不急着走'], clocks: ['talk4', '我不缺时间，缺个有空的'] },
    headSk: { gold: ['talk1', '别给我，我忙着记账呢'] },
    area_2: { clocks: ['talk1', '等河自己长出桥？我等过'] },
    area_3: { clocks: ['talk1', '再等下去，屋顶就剩那朵云了'] },
    area_4: { clocks: ['talk1', '它一直干等着，真的是干等'] },
    area_7: { clocks: ['talk1', '再腌下去，全让路喝了'] },
    area_1: { clocks: ['talk1', '越等坑越深，鞋都陷进去两双'] },
    clocks: ['talk1', '这儿不缺时间，缺的在别处'],
  },
  tray: { what: 'banknotes', count: 5, size: 116, raised: 48 },
  onShelf: {
    clocks: row({ what: 'icon:alarm-clock', count: 4, size: 100, raised: -48 }, 'hour'),
  },
  behind: { village: picture(backdrop('meadow')), hill: picture(hill, { at: [0, -45] }) },
  spots: [
    {
      id: 2,
      tips: '拖动钱到断桥',
      at: [250, 215],
      reach: [190, 130],
      was: group({
        left: picture('plank', { at: [190, 205], size: 90, angle: 24 }),
        right: picture('plank', { at: [310, 205], size: 90, angle: -24 }),
      }),
      becomes: group({
        bridge: picture('bridge', { at: [250, 215], size: 210 }),
        ferryman: figure(ferryman, { at: [148, 172], scale: 0.24 }),
      }),
      says: ['talk1', '桥通了，船夫改收过桥费'],
    },
    {
      id: 3,
      tips: '拖动钱到漏雨的学校',
      at: [-230, 180],
      reach: [210, 170],
      was: group({
        ruin: picture('icon:derelict-house', { at: [-230, 165], size: 160 }),
        rain: picture('icon:cloud-with-rain', { at: [-230, 245], size: 110 }),
      }),
      becomes: group({
        school: picture('icon:school', { at: [-230, 180], size: 200 }),
        notes: picture('notes', { at: [-120, 260], size: 70 }),
      }),
      says: ['talk1', '上课不用打伞了，歌都响了'],
    },
    {
      id: 6,
      tips: '拖动闹钟到小树苗',
      stands: [50, -165],
      reach: [80, 170],
      was: ['icon:seedling', 70],
      becomes: ['tree', 210],
      says: ['talk2', '栽的时候才筷子高'],
    },
    {
      id: 4,
      tips: '拖动钱到枯井',
      stands: [-300, BACK + 10],
      reach: [120, 170],
      was: ['well', 110],
      becomes: ['icon:fountain', 130],
      says: ['talk1', '水自己上来了，桶下岗了'],
    },
    {
      id: 5,
      tips: '拖动闹钟到站牌',
      stands: [-125, BACK + 10],
      reach: [130, 170],
      was: group({
        stop: picture('icon:bus-stop', { stands: [-125, BACK + 10], size: 85 }),
        timetable: picture(board('每年一班', '#8a2f4a'), { at: [-112, -62], size: 136 }),
      }),
      becomes: ['bus', 190],
      says: ['talk1', '车来了，那姑娘咋不上'],
    },
    {
      id: 7,
      tips: '拖动钱到漏水的坛子',
      stands: [130, BACK],
      reach: [110, 120],
      was: group({
        puddle: picture(brine, { at: [140, BACK - 2], size: 130 }),
        old: picture('wineJar', { stands: [130, BACK], size: 96 }),
        crack: picture(crack, { at: [142, BACK + 44], size: 26 }),
      }),
      becomes: group({
        jar: picture('wineJar', { stands: [130, BACK], size: 96 }),
        smell: picture('steam', { at: [130, -60], size: 80 }),
        neighbour: figure(sniffer, { at: [185, BACK + 40], scale: 0.34 }),
      }),
      says: ['talk1', '不漏了，邻村闻着味来了'],
    },
    {
      id: 1,
      tips: '拖动钱到烂泥路',
      at: [0, FRONT + 22],
      reach: [750, 90],
      was: picture(mud, { at: [0, FRONT + 22] }),
      becomes: picture(paved, { at: [0, FRONT + 22] }),
      says: ['talk1', '鞋终于不用提着走了'],
    },
    {
      id: 8,
      tips: '拖动闹钟给吵架的邻居',
      at: [265, -290],
      reach: [190, 290],
      was: group({
        one: figure(neighbour('oldMan', false), { at: [215, FRONT], scale: 0.52 }),
        other: figure(neighbour('father', false), { at: [315, FRONT], scale: 0.52 }),
        anger: picture('anger', { at: [265, -130], size: 60 }),
        water: picture('icon:bucket', { stands: [265, FRONT - 15], size: 64 }),
      }),
      becomes: group({
        one: figure(neighbour('oldMan', true), { at: [215, FRONT], scale: 0.52 }),
        other: figure(neighbour('father', true), { at: [315, FRONT], scale: 0.52 }),
      }),
      says: ['talk3', '当年为啥吵来着，喝茶喝茶'],
    },
    {
      id: 9,
      tips: '拖动闹钟给记账的村长',
      at: [-65, -290],
      reach: [120, 250],
      says: ['talk2', '就二十步路，面热了又热'],
    },
  ],
  body: {
    girl: figure(girl, { at: [-222, BACK - 10], scale: 0.34 }),
    mother: figure(granny, { at: [-270, FRONT], scale: 0.55 }),
    before_9: picture('icon:steaming-bowl', { stands: [-175, FRONT], size: 70 }),
    headSk: figure(head, { at: [-50, FRONT + 30], scale: 0.52 }),
    grannySk: area([190, 230], { at: [-240, -330] }),
    neighbours: area([190, 290], { at: [265, -290] }),
    sapling: area([150, 170], { at: [50, -80] }),
    busNode: area([130, 170], { at: [-125, -95] }),
  },
});
