// Three geese keep grandfather up a tree. His family rides out with a backpack
// full of money, and is so splendid in the end that he needs no rescue.

import { line, rect, repeat, star } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, shape, window } from '../../../workshop/kit/index.ts';
import { chapter } from './chapters.scene.ts';
import { carried, eventScene } from './eventScene.scene.ts';

const ROAD = -395;
const ARMOUR = { shows: ['kaijia', 'pifeng', 'toukui', 'yaodai', 'kou', 'guang'], hides: ['clothes'] } as const;

const girl = person('girl', {
  mood: 'worried',
  slots: {
    toukui: { look: 'builderHat', color: 'red', hidden: true },
  },
  acts: {
    at_5: { motion: 'jump', mood: 'joy', shows: ['toukui'] },
    at_win: { motion: 'clap', mood: 'joy', shows: ['toukui'] },
  },
});
const grandmother = person('oldWoman', {
  mood: 'angry',
  slots: {
    zhanpao: { wear: 'soldier', hidden: true },
    muer: { look: 'soldierHat', hidden: true },
    guochan: { icon: 'draw:spatula', at: 'handLeft', size: 120 },
  },
  acts: {
    at_3: { motion: 'handsOnHips', mood: 'smug', shows: ['zhanpao', 'muer'], hides: ['clothes', 'guochan'] },
  },
});
const rider = person('oldWoman', {
  wears: 'soldier',
  pose: 'ride',
  mood: 'joy',
  slots: { muer: { look: 'soldierHat' } },
});
/** With the helmet that she has got for it. */
const passenger = person('girl', {
  pose: 'ride',
  mood: 'joy',
  slots: { toukui: { look: 'builderHat', color: 'red' } },
});
/** As big as the sun could make it. */
const buckle = drawing(
  () => rect(0, 0, 74, 56, '#8a4b2f', 14) + rect(6, 6, 62, 44, '#fff6d0', 10) + star(37, 29, 19, '#f2435d'),
  () => ({ x: 0, y: 0, width: 74, height: 56 }),
);
const grandfather = person('oldMan', {
  mood: 'scared',
  slots: {
    kaijia: { wear: 'soldier', color: 'gold', hidden: true },
    pifeng: { look: 'cape', color: 'red', hidden: true },
    yaodai: { look: 'belt', color: 'brown', hidden: true },
    kou: { icon: buckle, at: 'chest', size: 74, dy: 56, hidden: true },
    toukui: { look: 'soldierHat', hidden: true },
    guang: { icon: 'draw:sparkles', at: 'chest', size: 430, dy: 20, z: -60, hidden: true },
  },
  acts: {
    at_start: { motion: 'scared', mood: 'scared' },
    at_10: { motion: 'handsOnHips', mood: 'smug', ...ARMOUR },
    at_win2: { motion: 'thumbsUp', mood: 'happy', ...ARMOUR },
  },
});

const WIDTH = 800;
/** The road through the village, as it was and as it will be. */
const road = (isPaved: boolean) =>
  drawing(
    () =>
      rect(0, 0, WIDTH, 130, isPaved ? '#6f7387' : '#a9794e') +
      repeat(8, i =>
        isPaved
          ? rect(i * 104 + 12, 60, 60, 10, '#ffe28a', 4)
          : rect(i * 104 + 12, 24 + (i % 3) * 32, 78, 16, '#8a5d39', 8),
      ),
    () => ({ x: 0, y: 0, width: WIDTH, height: 130 }),
  );

/** All of the road, but for those who stand on it. */
const MUD = shape([75, 65], [75, -65], [-675, -65], [-675, 65], [-560, 65], [-560, -33], [-80, -33], [-80, 65]);

/** A tyre hangs on it as a swing. */
const rope = drawing(
  () => line('0,0 0,60', '#c99a5b', 8),
  () => ({ x: -4, y: 0, width: 8, height: 60 }),
);

const honks = component('NodeAnimation', { motion: 'beat', size: 6, seconds: 0.8 });
const goose = (x: number) => picture('icon:goose', { stands: [x, -215], size: 92, has: [honks] });
/** Whoever pulls at the bag takes the uppermost one. */
const note = (i: number) =>
  carried(
    undefined,
    { at: [-145, -540], size: [130, 190] },
    { look: picture('banknotes', { at: [-6 + (i % 3) * 6, 46 - i * 3], size: 96 }) },
  );

/** The notes stand in it, between its back and its front. */
const bag = drawProp('icon:backpack', { open: 1 });

export default eventScene({
  id: 24804,
  name: '开摩托救爷爷',
  title: '凑齐队伍，去救爷爷',
  levelType: '动脑',
  view: { at: [0, -5], width: 740 },
  bubbles: {
    nvhai_talk: { at: [-260, -384] },
    nainai_talk: { at: [-165, -60] },
    qishou_talk: { at: [0, -70] },
    yeye_talk: { at: [180, 195], tail: 'right' },
    taiyang_talk: { at: [-60, 205], voice: 'baby', mood: 'smug' },
    e_talk: { at: [160, -130], who: 'e1', tail: 'right', voice: 'baby', mood: 'angry' },
  },
  lines: {
    start: ['yeye_talk', '快来人，鹅说我上树没买票'],
    start2: ['nvhai_talk', '压岁钱我带来了，全家先打扮一下'],
    wish_2: ['nvhai_talk', '狗子见了鹅就腿软，得壮壮胆'],
    wish_3: ['nainai_talk', '我这身去，鹅以为我来喂食'],
    wish_4: ['nvhai_talk', '路口那边咋烤得慌'],
    wish_5: ['nainai_talk', '坐我的车，脑袋可得看好'],
    wish_6: ['nainai_talk', '还没上车，假牙先颠掉了'],
    wish_7: ['nainai_talk', '摩托没备胎，咱村谁家有闲轮子'],
    wish_8: ['nvhai_talk', '草里谁在吱吱叫，它也想去'],
    no_1: ['nvhai_talk', '这么去，连鹅都笑我们'],
    not_9: ['taiyang_talk', '排队，先把地上的办完'],
    scene2: ['nainai_talk', '都齐了，就头顶那位太晃眼'],
    scene3: ['nainai_talk', '我骑车，谁也别拦我'],
    win: ['qishou_talk', '老头子，我们来救你了'],
    win2: ['yeye_talk', '早知道能变身，我自己回去了'],
    win3: ['e_talk', '爷爷慢走，票不用补了'],
  },
  steps: [
    ...chapter(1, [
      { id: 1, tips: '拖动钱给摩托车', says: ['nainai_talk', '车变新了，嗓门也大了'] },
      { id: 2, tips: '拖动钱给小狗', says: ['nvhai_talk', '狗子冲，墨镜别掉了'] },
      { id: 3, tips: '拖动钱给奶奶', says: ['nainai_talk', '战袍穿上，锅铲放下'] },
      { id: 4, tips: '拖动钱到着火的树林', says: ['nvhai_talk', '先把火灭了，顺路'] },
      { id: 5, tips: '拖动钱给女孩', says: ['nvhai_talk', '骑车戴头盔，坐车也戴'] },
      { id: 6, tips: '拖动钱到泥路', says: ['nainai_talk', '路平了，牙都不打架了'] },
      { id: 7, tips: '拖动钱到车轮', says: ['nvhai_talk', '备胎镀金了，谁舍得换'] },
      { id: 8, tips: '拖动钱给小老鼠', says: ['nvhai_talk', '它说它也要去，管饭就行'] },
    ]),
    ...chapter(2, [
      { id: 9, tips: '拖动钱给太阳', says: ['taiyang_talk', '收了，送你们一条变身腰带'] },
      { id: 10, after: [9], tips: '拖动腰带给爷爷', says: ['yeye_talk', '腰不酸了，还能发光'] },
    ]),
    ...chapter(3, [{ id: 11, tips: '拖动奶奶到摩托车', says: ['qishou_talk', '坐稳了，奶奶只会加速'] }]),
  ],
  vain: {
    before_1: { moto: ['nainai_talk', '这车比你爸岁数大'] },
    before_6: { lu: ['nainai_talk', '这路一骑，假牙能飞出去'] },
    after_1: { moto: ['nainai_talk', '够亮了，再擦能照镜子'] },
    after_6: { lu: ['nainai_talk', '路够平了，钱省着点'] },
    before_10: { yeye: ['yeye_talk', '别扔钱，扔个梯子'] },
    after_10: {
      yeye: { nainai: 'scene3', else: '10' },
      shu: ['yeye_talk', '下来了，树还给鹅'],
      nvhai: ['nvhai_talk', '奶奶先上车，我没驾照'],
    },
    e_di: { qian: ['e_talk', '这纸有股书包味，不收'], else: ['e_talk', '这树我们家的，他没买票'] },
    before_4: { shulin: ['nvhai_talk', '路口着火了，过不去'] },
    lunzi: ['nvhai_talk', '咱家秋千，以前也是跑公路的'],
    laoshu: ['nvhai_talk', '个头小，胆子比狗大'],
    nainai: { yaodai: ['nainai_talk', '我够威风了，给树上那个'] },
    nvhai: { yaodai: ['nvhai_talk', '太大了，能当呼啦圈'], else: ['nvhai_talk', '压岁钱花光了，值'] },
    before_9: {
      taiyang: 'not_9',
      nainai: ['nainai_talk', '先花钱，再打鹅'],
      nvhai: ['nvhai_talk', '包里都是压岁钱，随便花'],
    },
    before_2: { gou: ['nvhai_talk', '狗子见了鹅，比爷爷跑得快'] },
    after_2: { gou: ['nvhai_talk', '墨镜一戴，谁也不怕了'] },
    e: ['e_talk', '这树我们家的，他没买票'],
    shu: ['yeye_talk', '别摇，我就剩这根树枝了'],
    lin: ['nvhai_talk', '火灭了，还送条彩虹'],
  },
  game: {
    village: picture(backdrop('village')),
    sky: group({
      before_9: picture('icon:sun', { at: [-60, 280], size: 150 }),
      after_9: picture('icon:smiling-face-with-sunglasses', { at: [-60, 280], size: 150, hidden: true }),
    }),
    taiyang: area([170, 160], { at: [-60, 280] }),
    lin: group({
      t1: picture('tree', { stands: [-290, -170], size: 150 }),
      t2: picture('tree', { stands: [-180, -180], size: 140 }),
      before_4: group({
        f1: picture('fire', { stands: [-285, -150], size: 120 }),
        f2: picture('fire', { stands: [-175, -160], size: 100 }),
      }),
      after_4: picture('icon:rainbow', { at: [-235, 90], size: 130, hidden: true }),
    }),
    shulin: area([250, 210], { at: [-235, -60] }),
    shu: picture(drawProp('tree', { bare: 1 }), { stands: [255, -205], size: 270 }),
    e: group({ e1: goose(160), e2: goose(250), e3: goose(335) }, { size: [10, 10] }),
    yeye: figure(grandfather, { at: [245, -20], scale: 0.46 }),
    e_di: area([270, 110], { at: [250, -170] }),
    before_6: picture(road(false), { at: [0, ROAD + 15] }),
    after_6: picture(road(true), { at: [0, ROAD + 15], hidden: true }),
    lu: area([130, 110], { at: [300, ROAD + 15], has: [MUD] }),
    nainai: group(
      { move: area([0, 0]), nainai_sk: figure(grandmother, { at: [0, -150], scale: 0.58 }) },
      { at: [-190, -255], size: [130, 310] },
    ),
    moto: group(
      {
        before_1: picture(drawProp('icon:motor-scooter', { dirty: 1 }), { size: 190 }),
        after_1: picture(drawProp('icon:motorcycle', { shiny: 1 }), { size: 220, hidden: true }),
        chengke: figure(passenger, { at: [-62, -48], scale: 0.5, hidden: true }),
        qishou: figure(rider, { at: [-10, -60], scale: 0.58, hidden: true }),
      },
      { at: [-20, -330], size: [220, 170] },
    ),
    gou: group(
      {
        before_2: picture('dog', { size: 100 }),
        after_2: group(
          { d: picture('dog', { size: 120 }), m: picture('icon:sunglasses', { at: [16, 26], size: 54 }) },
          { hidden: true },
        ),
      },
      { at: [160, -350], size: [120, 120] },
    ),
    nvhai: figure(girl, { at: [-290, -655], scale: 0.62 }),
    swing: picture(rope, { at: [152, 40], anchor: [0.5, 1] }),
    lunzi: group(
      {
        before_7: picture(drawProp('wheel', { dirty: 1 }), { size: 92 }),
        after_7: picture(drawProp('wheel', { color: 'gold', shiny: 1 }), { size: 100, hidden: true }),
      },
      { at: [152, -60], size: [100, 100] },
    ),
    laoshu: group(
      {
        before_8: picture('icon:mouse', { size: 100 }),
        after_8: picture(drawProp('icon:mouse', { shiny: 1 }), { size: 120, hidden: true }),
      },
      { at: [285, -572], size: [130, 120] },
    ),
    bush: picture('bush', { stands: [262, -645], size: 150 }),
    yaodai: carried('belt', { at: [85, 250], size: 130, hidden: true }),
    bag: picture(bag, { stands: [-145, -655], size: 150 }),
    qian: group(
      Object.fromEntries(Array.from({ length: 9 }, (_, i) => [`qian${i + 1}`, note(i)])) as {
        readonly [name in `qian${1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9}`]: ReturnType<typeof carried>;
      },
    ),
    bagFront: window([150, 109], { bag: picture(bag, { stands: [0, -54.5], size: 150 }) }, { at: [-145, -600.5] }),
  },
});
