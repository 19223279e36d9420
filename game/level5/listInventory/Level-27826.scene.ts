// A phone is taken apart and mended for a whole afternoon. It starts, and has one per cent left, as it had when it came: nothing else was wrong.
// Things that it has eaten make room for what it needs. The bill grows with each part, and its first letters have said so all along.

import { dot, line, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import type { Item } from '../../common/scene.ts';
import { LEFT, RIGHT, toolJobScene } from './toolJob.scene.ts';

/**
 * Draws the phone in its several states, builds the two people and the bill, and hands them to
 * toolJobScene together with the steps, lines and tools. Step numbers tie it all together: a cue
 * such as before_5 or after_6 names the step that changes a picture, a slot or a line of the bill,
 * and a letter behind the number only keeps the names apart. Level-27826.ts uses steps 1, 2 and 5
 * to 9 and names such as after_5b, torn and dry, so renumbering or renaming must reach there too.
 * Drawings count y downwards, scene positions count it upwards.
 */
const hidden = true;
/**
 * The middle of the phone on the table. The new cover, the group `lying` and the drop area share
 * it, so they move together. The stains, the sparkles and the smoke have positions of their own
 * and must be moved by hand.
 */
const HERE = [45, -164] as const;

/**
 * The closed phone, with `inside` painted last and so on top of the dark glass. The second
 * function gives a fixed box, three units wider than the case on each side. `screws` and `open`
 * repeat that box, so they fit over this drawing without an offset, although the screws fill only
 * a strip of it.
 */
const body = (inside: string) =>
  drawing(
    () => rect(-122, -215, 244, 430, '#3a3346', 34) + rect(-108, -200, 216, 400, '#2a2336', 24) + inside,
    () => ({ x: -125, y: -218, width: 250, height: 436 }),
  );
/**
 * Serves both as the broken phone and as the one with its new screen, and comes back once more at
 * after_win3: from outside the repair has changed nothing.
 */
const black = body(line('-60,-160 -20,-190', '#574d6b', 10));
/** At its lower rim. */
const screws = drawing(
  () => [-84, 84].map(x => dot(x, 196, 13, '#c9cbd8') + line(`${x - 7},189 ${x + 7},203`, '#574d6b', 5)).join(''),
  () => ({ x: -125, y: -218, width: 250, height: 436 }),
);
/**
 * The bays must agree with the parts laid into them in `lying`, where y is turned round. The
 * battery bay starts at -84, -20 and measures 100 by 190, so its middle is -34, 75, and the
 * battery is placed at -34, -74. Moving a bay means moving its part.
 */
const open = drawing(
  () =>
    rect(-122, -215, 244, 430, '#8d8aa3', 34) +
    rect(-108, -200, 216, 400, '#2f8f6b', 22) +
    rect(-84, -20, 100, 190, '#3a3346', 10) +
    rect(34, -180, 56, 56, '#1f5f4a', 8) +
    dot(62, -152, 20, '#8fd4ff') +
    rect(-86, -176, 84, 50, '#1f5f4a', 6) +
    line('-60,-110 -60,-40', '#ffd04a', 5) +
    line('40,-100 40,60 90,60', '#ffd04a', 5) +
    [0, 1, 2, 3].map(i => rect(40 + (i % 2) * 28, 90 + Math.floor(i / 2) * 34, 18, 22, '#e8e4f5', 3)).join(''),
  () => ({ x: -125, y: -218, width: 250, height: 436 }),
);
/**
 * The bright glass has the same measures as the dark one in `body` and covers it completely, so
 * only the rim of the case stays.
 */
const screen = body(
  rect(-108, -200, 216, 400, '#8fd4ff', 24) +
    dot(0, -40, 60, '#ffffff') +
    dot(-20, -52, 8, '#402a32') +
    dot(20, -52, 8, '#402a32') +
    line('-22,-26 0,-12 22,-26', '#402a32', 6),
);
/**
 * Without a fill the dark glass shows through the outline. The bar inside is 9 wide in a frame of
 * 92, which leaves the battery almost empty.
 */
const empty = body(
  rect(-46, -28, 92, 46, 'none', 8, 'stroke="#e8304f" stroke-width="8"') +
    rect(48, -16, 9, 22, '#e8304f', 3) +
    rect(-38, -20, 9, 30, '#e8304f'),
);
/**
 * Used twice: as the tool on the shelf, and at size 100 in the phone, just where the noodles were.
 */
const board = drawing(
  () =>
    rect(-50, -34, 100, 68, '#1f5f4a', 8) +
    rect(-45, -29, 90, 58, '#63c79a', 5) +
    rect(-34, -18, 34, 34, '#1f5f4a', 4) +
    line('10,-18 36,-18 36,18', '#ffd04a', 5) +
    dot(16, 10, 8, '#c9cbd8'),
);
/**
 * Wider than the phone, because it lies behind it. At scale 1.06 its 256 become about 271 against
 * 244 for the case, so some 14 units stick out on each side. That is all that can be seen of it.
 */
const cover = drawing(() => rect(-128, -221, 256, 442, '#ff8fb1', 40) + dot(0, 196, 10, '#ffffff'));
/**
 * Only the tool looks like this. Once it is fitted, the phone shows `black` instead, at after_11.
 */
const display = drawing(() => rect(-42, -70, 84, 140, '#3a3346', 12) + rect(-35, -62, 70, 124, '#8fd4ff', 8));
/** Thin enough for any gap, and it pays for a meal. */
const canteen = drawing(
  () =>
    rect(-58, -38, 116, 76, '#d9772e', 12) +
    rect(-53, -33, 106, 66, '#ffb45a', 9) +
    rect(-53, -22, 106, 14, '#5a3b26') +
    shape('-22,2 22,2 14,24 -14,24', '#ffffff') +
    dot(-8, 0, 9, '#fff4de') +
    dot(8, 0, 9, '#fff4de'),
);
/**
 * Lies in the place of the board until step 6, then turns up again below, outside the bay, as the
 * thing that was taken out.
 */
const noodle = drawing(() => line('-60,0 -40,-24 -20,6 0,-22 20,8 40,-20 60,4', '#ffdf8a', 13));

/**
 * He has no act for win2, which is her line. His smugness lasts until win4, when she offers five.
 */
const master = person('oldMan', {
  wears: 'overalls',
  mood: 'smug',
  slots: { glasses: { look: 'glasses' } },
  acts: {
    while_each: { motion: 'nod', mood: 'happy' },
    at_win: { motion: 'handsOnHips', mood: 'smug' },
    at_win3: { motion: 'thumbsUp', mood: 'smug' },
    at_win4: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * Shared by both drawings of her, so that her moods cannot drift apart. `as const` keeps the moods
 * and motions as literal types; a plain object would widen them to string.
 */
const GIRL = {
  mood: 'sad',
  acts: {
    while_each: { motion: 'still', mood: 'shy' },
    at_win: { motion: 'jump', mood: 'joy' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win4: { motion: 'still', mood: 'bored' },
  },
} as const;
/**
 * Empty-handed, for the game page: there the phone lies on the table.
 */
const girl = person('girl', GIRL);
/**
 * For page0, where she holds the phone and it has to show the same progress as the one on the
 * table. The z values settle what covers what: stains at 64.2, the open phone at 64.4, the new
 * screen at 64.6. A stain that was not wiped off thus disappears under the opened phone. The cover
 * is 107 against 100, which leaves a rim here too.
 */
const owner = person('girl', {
  ...GIRL,
  slots: {
    after_10: { icon: cover, at: 'handLeft', size: 107, hidden },
    phone: { icon: black, at: 'handLeft', size: 100 },
    after_5: { icon: open, at: 'handLeft', size: 100, z: 64.4, hidden },
    after_11: { icon: black, at: 'handLeft', size: 100, z: 64.6, hidden },
    before_2: { icon: 'draw:stain', at: 'handLeft', size: 38, dx: 2, dy: -24, z: 64.2 },
    before_1: { icon: 'draw:stain', at: 'handLeft', size: 38, dx: -3, dy: 19, turn: -15, z: 64.2 },
  },
});

/** What else the phone has eaten: it is seen as soon as the phone is open, whatever opened it. */
const eaten = (copy: string) => ({
  [`before_7${copy}`]: picture('icon:cooked-rice', { at: [66, 150], size: 80 }),
  [`before_8${copy}`]: picture('soil', { at: [60, -150], size: 90 }),
});

/** A line for each part that was put in, by its step. Read downwards, the first letters own up. */
const BILL: Readonly<Record<string, string>> = {
  after_6c: '其貌不扬主板',
  after_7b: '实心眼的镜头',
  after_8b: '只会喊的喇叭',
  after_9b: '是真的新电池',
  after_10b: '没人要的外壳',
  after_11b: '电视大的屏幕',
};
const ROW = 29;
/**
 * Centres six rows on the paper: row 0 is at 72.5, row 5 at -72.5. A seventh line in BILL would
 * need another middle than 2.5 and a taller paper, as six rows of 29 take 174 of the 176 inside
 * the border.
 */
const rowAt = (i: number) => (2.5 - i) * ROW;
const billPaper = drawing(() => rect(-136, -94, 272, 188, '#b97a40', 10) + rect(-130, -88, 260, 176, '#fffaf0', 7));
/**
 * Splits off the first letter so that it stands in a column of its own. For i = 1 that puts 实 at x
 * -106 and the rest with its price at x 16, both at height 43.5. The order of the keys in BILL is
 * the order of the rows, and so of the hidden sentence. The paper belongs to row 0 and comes with
 * the first part.
 */
const bill = Object.entries(BILL).map(([cue, [first, ...rest]], i): [string, Item] => {
  const row = {
    ...(i === 0 && { billPaper: picture(billPaper) }),
    [`first${i}`]: words(first!, { letters: 27 }, { at: [-106, rowAt(i)] }),
    [`rest${i}`]: words(`${rest.join('')}　八十`, { letters: 24 }, { at: [16, rowAt(i)] }),
  };
  // Letter, text and price hang on one cue, so a row appears as a whole.
  return [cue, group(row, { hidden })];
});
/**
 * The same first letters at the same places, in red and two sizes larger, to cover the black ones.
 * They are taken from BILL again, so a changed line changes the confession with it.
 */
const confession = Object.values(BILL).map(([letter], i): [string, Item] => [
  `owns${i}`,
  words(letter!, { letters: 29, color: '#e8304f', rim: '#fffaf0', rimWidth: 4 }, { at: [-106, rowAt(i)] }),
]);

/**
 * A function, since page0 and the game each need a price list of their own. The numbers carry the
 * joke: six rows at eighty make 480, while charging would have cost five.
 */
const prices = () =>
  group(
    {
      plate: picture(drawing(() => rect(-92, -46, 184, 92, '#b97a40', 12) + rect(-84, -38, 168, 76, '#fff4de', 8))),
      repair: words('修机 八十', { letters: 30 }, { at: [0, 18] }),
      charging: words('充电 五块', { letters: 30, color: '#e8304f' }, { at: [0, -18] }),
    },
    { at: [-236, 210] },
  );

/**
 * The screen may go on before the cover, as the winning run does it. Then 10_after_11 speaks for
 * step 10, whose usual line about having no face would be untrue. Groups inside groups add up
 * their conditions: the stains go with step 5 or with step 6, because the board can go in without
 * the canteen card. In `lying` the order matters as well: the new screen, the smile, the empty
 * battery and the dark phone are all full size and come later than what they have to cover.
 */
export default toolJobScene({
  id: 27826,
  name: '手机开不了机',
  title: '让手机开机',
  badlySeen: ['after_10'], // only the rim of the new cover is seen from the front
  levelType: '动脑',
  warns: true,
  view: { at: [0, -80], width: 740 },
  sounds: { once_lose: { sound: 'electric' } },
  bubbles: {
    talk1: { at: [-265, 35], who: 'master' },
    talk2: { at: [274, 35], who: 'girl', tail: 'right' },
  },
  lines: {
    start: ['talk2', '只剩百分之一，它就没声了'],
    start2: ['talk1', '放这儿，我修过大哥大'],
    begin: ['talk1', '外面黏，螺丝紧，胶也硬，硬来就废了'],
    ready: ['talk1', '卡一插就开机，看看全装好没'],
    dry: ['talk2', '干擦呀，还是黏的'],
    torn: ['talk1', '你手劲真大，徒手掰开的'],
    '10_after_11': ['talk1', '套个壳，下回摔得好看点'],
    '2_after_6': ['talk2', '连肚子里都擦了，真讲究'],
    '5_after_6': ['talk1', '早掰开了，饭卡白掏了'],
    soak: ['talk1', '酒精直接倒手机上，再拿棉片擦'],
    warn_cotton: ['talk1', '干擦呀，越擦越黏'],
    warn_canteen: ['talk1', '急啥，擦拧吹，三样还没做全'],
    warn_display: ['talk1', '脸一装上，肚子就打不开了'],
    lift_tray: ['talk1', '空着手上门，人家不开机'],
    warn_ready: ['talk1', '这一插就开机，看看全不全'],
    no_1: ['talk1', '酒精还在瓶里，手机黏得甩不掉'],
    no_2: ['talk1', '外面还是黏的，开机键按不动'],
    no_3: ['talk1', '硬撬的，螺丝还拧在上面'],
    no_4: ['talk1', '胶没吹软就撬，撬弯了'],
    no_5: ['talk1', '旧屏幕还没撬下来呢'],
    ends_5: ['talk1', '该擦该拧该吹的，没做全就硬撬'],
    no_6: ['talk2', '师傅，主板呢，里面还是面条'],
    no_7: ['talk2', '师傅，没摄像头，它瞎了'],
    no_8: ['talk2', '师傅，没喇叭，它哑了'],
    no_9: ['talk2', '师傅，没新电池，它饿晕了'],
    no_10: ['talk1', '手机壳没套，一开机摔了'],
    no_11: ['talk1', '新屏幕没装，亮给谁看'],
    not_4: ['talk1', '盖子上的螺丝还拧着呢，先拧下来'],
    not_7: ['talk1', '主板没装，往哪儿插'],
    not_8: ['talk1', '先装摄像头，它挡着喇叭'],
    not_9: ['talk1', '喇叭没装，电池会占地方'],
    not_10: ['talk1', '先装电池，壳子最后套'],
    shut: ['talk1', '手机还合着呢，往哪儿塞'],
    lose: ['talk2', '师傅，它冒烟了'],
    lose2: ['talk1', '说明有电，五十块检测费'],
    win: ['talk2', '亮了亮了，它冲我笑'],
    win2: ['talk2', '又黑了呀'],
    win3: ['talk1', '账单上一笔没瞒你', 3],
    win4: ['talk2', '那我只付五块'],
  },
  vain: {
    cotton: { alcohol: 'soak' },
    alcohol: { cotton: 'soak' },
    card: ['talk1', '光一张卡，它坐都没处坐'],
    tray: { canteen: ['talk1', '塞饭卡呀，它只会喊加个蛋'] },
    prices: ['talk1', '充电才五块，哪用得着我出手'],
    else: ['talk2', '师傅，轻点，里面有我的猫'],
    brought: ['talk1', '不是用在这儿的，换个地方'],
  },
  tools: {
    alcohol: ['medicineBottle', '酒精'],
    cotton: [drawProp('foam', { color: '#ff9fc0' }), '棉片'],
    screwdriver: ['icon:screwdriver', '螺丝刀'],
    blower: ['hairDryer', '热风筒'],
    canteen: [canteen, '饭卡'],
    board: [board, '主板'],
    camera: ['icon:camera', '摄像头'],
    speaker: ['loudspeaker', '喇叭'],
    battery: ['icon:low-battery', '新电池'],
    cover: [cover, '手机壳'],
    display: [display, '新屏幕'],
    card: [drawing(() => rect(-30, -40, 60, 80, '#ffd04a', 8) + rect(-16, -16, 32, 32, '#c99a2a', 5)), '电话卡'],
    tray: [drawing(() => rect(-46, -30, 92, 60, '#b9b4cc', 8) + rect(-28, -18, 56, 36, '#fff4de', 5)), '卡槽'],
    ready: [drawing(() => rect(-46, -30, 92, 60, '#b9b4cc', 8) + rect(-28, -18, 56, 36, '#ffd04a', 5)), '装好的卡'],
  },
  places: { phone: '手机' },
  mixes: { ready: ['card', 'tray'] },
  last: 14,
  judged: ['win4', 'lose2'],
  page0: {
    list: prices(),
    master: figure(master, LEFT),
    girl: figure(owner, RIGHT),
  },
  steps: [
    {
      id: 1,
      takes: 'alcohol',
      onto: 'phone',
      works: 'pour',
      tips: '拖动酒精到手机',
      says: ['talk1', '泡掉三层，奶茶，指纹，还是奶茶'],
    },
    {
      id: 2,
      takes: 'cotton',
      onto: 'phone',
      works: 'rub',
      ends: 1,
      tips: '拖动棉片到手机',
      says: ['talk2', '原来我的手机是黑的'],
    },
    {
      id: 3,
      takes: 'screwdriver',
      onto: 'phone',
      works: 'shake',
      tips: '拖动螺丝刀到手机',
      says: ['talk1', '两颗螺丝，数好了，就两颗'],
    },
    {
      id: 4,
      takes: 'blower',
      onto: 'phone',
      works: 'shake',
      after: 3,
      tips: '拖动热风筒到手机',
      says: ['talk1', '鸡蛋能吹熟，胶松了一条细缝'],
    },
    {
      id: 5,
      takes: 'canteen',
      onto: 'phone',
      works: 'dab',
      ends: [3, 4, 2],
      tips: '拖动饭卡到手机',
      says: ['talk1', '刷开了，里面真有饭，换新的'],
    },
    {
      id: 6,
      takes: 'board',
      onto: 'phone',
      tips: '拖动主板到手机',
      says: [
        ['talk2', '面条，是上次边吃边聊'],
        ['talk1', '脑子有了，可它谁也不认得'],
      ],
    },
    {
      id: 7,
      takes: 'camera',
      onto: 'phone',
      after: 6,
      tips: '拖动摄像头到手机',
      says: [
        ['talk2', '大米，是上次进水埋米缸里'],
        ['talk1', '认得人了，疼也不会喊'],
      ],
    },
    {
      id: 8,
      takes: 'speaker',
      onto: 'phone',
      after: 7,
      tips: '拖动喇叭到手机',
      says: [
        ['talk2', '沙子，是上次给海浪打电话'],
        ['talk1', '会喊了，喊的是饿'],
      ],
    },
    {
      id: 9,
      takes: 'battery',
      onto: 'phone',
      after: 8,
      tips: '拖动新电池到手机',
      says: ['talk1', '吃饱了，背后凉飕飕的'],
    },
    {
      id: 10,
      takes: 'cover',
      onto: 'phone',
      after: 9,
      tips: '拖动手机壳到手机',
      says: ['talk1', '穿好了，就是没脸见人'],
    },
    {
      id: 11,
      takes: 'display',
      onto: 'phone',
      ends: [6, 7, 8, 9],
      tips: '拖动新屏幕到手机',
      says: ['talk1', '装上了，多出来一颗螺丝，送你'],
    },
    {
      id: 14,
      takes: 'ready',
      onto: 'phone',
      tips: '拖动电话卡到卡槽，|拖动装好的卡到手机',
      errorTips: '您已操作错误步骤,请重新开始游戏',
      says: ['talk1', '都装好了，闭上眼，按开机'],
    },
    {
      id: 13,
      trap: true,
      takes: 'tray',
      onto: 'phone',
      ends: 14,
      errorTips: '您已操作失败，不能直接使用卡槽',
      says: ['talk1', '卡槽进去了，卡还在外头等'],
    },
  ],
  game: {
    street: picture(backdrop('shop')),
    prices: prices(),
    bill: group(
      { ...Object.fromEntries(bill), after_win2: group(Object.fromEntries(confession), { hidden }) },
      { at: [40, 294] },
    ),
    master: figure(master, { at: [-265, -345], scale: 0.86 }),
    girl: figure(girl, { at: [274, -345], scale: 0.97 }),
    table: picture('table', { stands: [45, -448], size: [330, 76] }),
    // The insides of the phone lie below the table, and one screw is left over.
    after_7c: picture('icon:cooked-rice', { at: [45, -424], size: 48, hidden }),
    after_8c: picture('soil', { at: [138, -430], size: 62, hidden }),
    after_3b: group(
      {
        before_11: picture('screw', { at: [-100, -360], size: 36 }),
        left: picture('screw', { at: [192, -360], size: 36 }),
      },
      { hidden },
    ),
    after_10: picture(cover, { at: HERE, scale: 1.06, hidden }),
    lying: group(
      {
        before_6b: group({ before_5: group({ shut: picture(black), before_3: picture(screws) }) }),
        after_5: picture(open, { hidden }),
        after_6b: picture(open, { hidden }), // whoever puts something in has it open
        after_5b: group({ before_6: picture(noodle, { at: [-46, 126] }), ...eaten('b') }, { hidden }),
        after_6d: group(eaten('d'), { hidden }),
        after_6: group(
          {
            brain: picture(board, { at: [-46, 126], size: 100 }),
            out: picture(noodle, { at: [-97, -264], size: 70 }),
          },
          { hidden },
        ),
        after_7: picture('icon:camera', { at: [62, 150], size: 70, hidden }),
        after_8: picture('loudspeaker', { at: [62, -150], size: 66, hidden }),
        after_9: picture('icon:low-battery', { at: [-34, -74], size: 130, hidden }),
        from4to5: picture(
          drawing(() => line('0,-160 0,160', '#ffe9b8', 6)),
          { at: [116, 0], hidden },
        ),
        after_11: picture(black, { hidden }),
        after_win: picture(screen, { hidden }),
        after_win2: picture(empty, { hidden }),
        after_win3: picture(black, { hidden }),
      },
      { at: HERE },
    ),
    before_6c: group({
      before_5b: group({
        before_2: picture('stain', { at: [60, -104], size: 180, opacity: 230 }),
        before_1: picture('stain', { at: [20, -240], size: 190, angle: 160, opacity: 230 }),
      }),
    }),
    after_lose: picture('smoke', { at: [45, -44], size: 300, hidden }),
    before_5c: group({ after_2: picture('sparkles', { at: [-40, -319], size: 70, hidden }) }),
    phone: area([280, 460], { at: HERE }),
  },
});
