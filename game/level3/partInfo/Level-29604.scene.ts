// A girl is alone at home, and six times somebody knocks. One of them has his picture on the wall, and without him the
// police come a minute too late.

import { dot, line, oval, path, rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, moving, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  button,
  cover,
  figure,
  group,
  type Place,
  picture,
  portrait,
  type Thing,
  tipRow,
  words,
} from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { toChoose } from '../../stagecraft/tipWords.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

const hidden = true;
const SILL = [135, -345] as const;

// ---- the door ------------------------------------------------------------------------------------

const frame =
  rect(-166, -616, 332, 616, '#7d5140', 10) +
  rect(-146, -598, 292, 598, '#a9b4c8') +
  rect(-146, -90, 292, 90, '#8f9ab0');
const doorway = drawing(() => frame);
const leaf = drawing(
  () =>
    rect(-146, -598, 292, 598, '#c98a55') +
    [-560, -250].map((y, i) => rect(-112, y, 224, i ? 210 : 270, '#b5763f', 12)).join('') +
    dot(0, -440, 34, '#f7d774') +
    dot(0, -440, 24, '#3a3346') +
    dot(-8, -448, 7, '#ffffff') +
    rect(96, -304, 30, 76, '#f0b429', 12) +
    dot(111, -290, 8, '#8a5a16'),
);
const ajar = drawing(() => rect(-146, -598, 54, 598, '#b5763f') + rect(-112, -304, 14, 60, '#f0b429', 6));
const fallen = drawing(() => path('M-170 30L150 30L230 96L-120 96Z', '#b5763f') + line('-60,50 90,80', '#7d5140', 6));
/** As long as the door is wide. */
const wrench = drawing(
  () =>
    rect(-150, -17, 300, 34, '#8794ab', 17) +
    rect(-110, -6, 220, 10, '#c5cfdd', 5) +
    [-1, 1].map(side => dot(side * 166, 0, 44, '#8794ab') + rect(side * 190 - 28, -15, 56, 30, '#3a3346', 6)).join(''),
);
const door = moving(
  {
    doorway,
    leaf,
    ajar: { what: ajar, hidden },
    fallen: { what: fallen, hidden },
    wrench: { what: wrench, at: [0, -330], hidden },
  },
  {
    men_guang: 'still',
    qiaomen: { motion: 'shake', seconds: 0.35 },
    men_kai: { shows: ['ajar'], hides: ['leaf'] },
    kabanshou: { motion: 'shake', shows: ['wrench'] },
    pomen1: { motion: 'shake', seconds: 0.2 },
    pomen2: { shows: ['fallen'], hides: ['leaf'] },
  },
);

/** Seen from the side: its drawer comes out to the right. */
const cabinet = drawing(
  () =>
    rect(-58, -168, 116, 168, '#b5713c', 8) +
    rect(-66, -178, 132, 20, '#c98a55', 8) +
    rect(-46, -146, 104, 72, '#e5b27c', 6) +
    rect(56, -120, 18, 22, '#f0b429', 8),
);
const drawer = drawing(
  () =>
    rect(-52, -44, 104, 60, '#e5b27c', 6) + rect(50, -44, 14, 66, '#c98a55', 4) + rect(62, -22, 18, 22, '#f0b429', 8),
);

// ---- who knocks ----------------------------------------------------------------------------------

/** A parcel with an address, eyes and shoes. */
const parcel = moving(
  {
    legs: drawing(() =>
      [-52, 52].map(x => rect(x - 20, -76, 40, 64, '#3f6fb5') + oval(x, -10, 36, 16, '#e0394a')).join(''),
    ),
    box: drawing(
      () =>
        rect(-150, -350, 300, 286, '#d9a566', 10) +
        rect(-150, -350, 300, 60, '#c98f4f', 10) +
        rect(-26, -350, 52, 96, '#f3e3b8') +
        rect(-104, -236, 208, 56, '#2b2233', 26) +
        [-46, 46].map(x => dot(x, -208, 21, '#ffffff') + dot(x + 5, -206, 10, '#2b2233')).join('') +
        rect(-120, -150, 130, 66, '#ffffff', 6) +
        [-136, -120, -104].map(y => rect(-108, y, 100, 6, '#8f9ab0')).join(''),
    ),
  },
  { animation: { motion: 'hop', seconds: 1.6 } },
);
const talks = { animation: 'talk' } as const;
/** Until the police come. */
const boasts = { ...talks, at_win: { motion: 'idle', mood: 'sad' } } as const;
const impostor = person('man', {
  wears: 'police',
  color: 'teal',
  mood: 'smug',
  hair: 'messy',
  slots: {
    cap: { look: 'policeHat' },
    mask: { look: 'thiefMask' },
    crowbar: { icon: 'draw:crowbar', at: 'handLeft', size: 190 },
  },
  acts: boasts,
});
const guard = person('oldMan', {
  wears: 'police',
  mood: 'happy',
  slots: {
    cap: { look: 'policeHat' },
    moustache: { look: 'moustache', color: 'grey' },
    torch: { icon: 'icon:flashlight', at: 'handLeft', size: 110 },
  },
  acts: {
    ...talks,
    walks: 'walk',
    sleeps: { motion: 'still', mood: 'asleep' },
    shields: { motion: 'handsOnHips', mood: 'angry' },
  },
});
const wolf = animal('wolf', {
  mood: 'smug',
  slots: { curlers: { look: 'curlersHat' }, scarf: { look: 'scarf', color: 'pink' } },
  acts: boasts,
});
const uncle = person('man', {
  wears: 'suit',
  mood: 'smug',
  slots: { mask: { look: 'thiefMask' }, sweet: { icon: 'icon:lollipop', at: 'handLeft', size: 150 } },
  acts: boasts,
});

type Spot = readonly [x: number, y: number];
/** All of them with their tent. */
const gang = ([x, y]: Spot, scale: number, place: Place = {}) => {
  const beside = (by: number, size = 0.72): Place => ({ at: [x + by * scale, y], scale: scale * size });
  return group(
    {
      tent: picture('tent', { stands: [x, y + 60 * scale], size: 440 * scale }),
      second: figure(impostor, beside(-195)),
      fifth: figure(uncle, beside(195)),
      first: figure(parcel, beside(-75, 0.66)),
      fourth: figure(wolf, beside(75, 0.9)),
    },
    place,
  );
};

/** Everybody by the step at which he knocks. */
const callers = (place: string, at: Spot, scale: number) => {
  const alone: Place = { at, scale, hidden };
  return {
    [`${place}1`]: figure(parcel, { ...alone, scale: scale * 1.15 }),
    [`${place}2`]: figure(impostor, alone),
    [`${place}3`]: figure(guard, alone),
    [`${place}4`]: figure(wolf, { ...alone, scale: scale * 1.3 }),
    [`${place}5`]: figure(uncle, alone),
    [`${place}6`]: gang(at, scale, { hidden }),
  };
};

// ---- through the spyhole ---------------------------------------------------------------------------

const HOLE = 338;
const EYE = [0, -130] as const;
/** As large as the window, as a tap anywhere leads back. */
const landing = drawing(
  () =>
    rect(-375, -800, 750, 1600, '#1c1426') +
    dot(0, 0, HOLE + 10, '#cfd8e6') +
    path(`M-${HOLE} 150H${HOLE}A${HOLE} ${HOLE} 0 0 1 0 ${HOLE}A${HOLE} ${HOLE} 0 0 1 -${HOLE} 150Z`, '#a9b4c8') +
    rect(-250, -170, 150, 320, '#8fa0ba', 8) +
    dot(-118, 0, 8, '#f0b429') +
    rect(150, -160, 90, 70, '#eef3fa', 8) +
    rect(-HOLE, 140, HOLE * 2, 10, '#93a0b8'),
);
const dark = drawing(
  () =>
    path(
      `M-1200 -1200H1200V1200H-1200ZM-${HOLE} 0A${HOLE} ${HOLE} 0 1 0 ${HOLE} 0A${HOLE} ${HOLE} 0 1 0 -${HOLE} 0Z`,
      '#1c1426',
      'fill-rule="evenodd"',
    ) + dot(0, 0, HOLE, 'none', 'stroke="#b98a2e" stroke-width="22"'),
  () => ({ x: -1200, y: -1200, width: 2400, height: 2400 }),
);

// ---- what becomes of it ----------------------------------------------------------------------------

const girl = person('girl', {
  wears: 'playsuit',
  mood: 'worried',
  acts: {
    shut: { motion: 'handsOnHips', mood: 'smug' },
    open: { motion: 'wave', mood: 'happy' },
    at_stuck: { motion: 'scared', mood: 'scared' },
    at_morning: { motion: 'scared', mood: 'shocked' },
    at_inside: { motion: 'happy', mood: 'joy' },
    at_behind: { motion: 'clap', mood: 'joy' },
    cries: { motion: 'cry', mood: 'cry' },
  },
});
const mother = person('mother', {
  mood: 'happy',
  slots: { bag: { icon: 'icon:handbag', at: 'handLeft', size: 110 } },
  acts: { animation: 'wave' },
});
const policeman = person('policeman', {
  mood: 'happy',
  slots: { cuffs: { icon: 'draw:handcuffs', at: 'handLeft', size: 110 } },
  acts: { animation: 'thumbsUp' },
});

const YARD = -430;
/** A thief who was let in has the flat to himself. */
const robbed = (who: Items[string], loot: Items) => group({ ...loot, who }, { hidden: true });
const thief = { at: [130, YARD], scale: 0.92 } as const;

const tips = (choice: string) => `点击门看猫眼，再|${toChoose(choice)}`;

export default partInfoScene({
  id: 29604,
  name: '独自在家谁敲门',
  title: '别给坏人开门',
  loses: { at: 1, back: 'step' },
  levelType: '动脑',
  view: {
    at: EYE,
    width: 750,
    of: {
      landing: picture(landing, { at: EYE }),
      first: figure(parcel, { at: [0, -350], scale: 1.2 }),
      dark: picture(dark, { at: EYE }),
    },
  },
  sounds: { knock: { sound: 'knock' }, crash: { sound: 'planks' }, ring: { sound: 'phone' } },
  bubbles: {
    nv_talk: { at: [-70, 15] },
    mum_talk: { at: [135, 190], who: ['home', 'leaving'], tail: 'right' },
    hole: { at: [30, 165], who: ['view1', 'view2', 'view5', 'fourth', 'doorBox'], tail: 'right' },
    hole3: { at: [30, 165], who: ['view3', 'doorBox'], tail: 'right' },
    hole4: { at: [30, 165], who: ['view4', 'doorBox'], tail: 'right', voice: 'oldWoman' },
    door: { at: [150, 160], who: ['stand1', 'stand2', 'stand5', 'fourth'], tail: 'right' },
    door3: { at: [150, 160], who: 'stand3', tail: 'right' },
    door4: { at: [150, 160], who: 'stand4', tail: 'right', voice: 'oldWoman' },
    behind: { at: [150, 160], tail: 'right', voice: 'man', who: 'doorBox' },
    behind3: { at: [150, 160], tail: 'right', voice: 'oldMan', who: 'doorBox' },
    behind4: { at: [150, 160], tail: 'right', voice: 'oldWoman', who: 'doorBox' },
    guard_talk: { at: [285, 95], who: ['porter', 'security2', 'security'], tail: 'right' },
    phone_talk: { at: [-40, 190], voice: 'man' },
    police_talk: { at: [-215, 125] },
  },
  lines: {
    start: ['mum_talk', '妈妈去加班，不认识的别开门'],
    start2: ['mum_talk', '认识的就一个，照片在墙上'],
    look: ['nv_talk', '谁呀，我先看看猫眼'],
    shut_1: ['nv_talk', '我没买过带脚的'],
    goes_1: ['behind', '那我自己走回去'],
    open_1: ['nv_talk', '来了来了，我最爱拆快递'],
    comes_1: ['door', '里面是我，惊不惊喜'],
    shut_2: ['nv_talk', '照片上的有胡子'],
    goes_2: ['behind', '糟了，胡子落家里了'],
    open_2: ['nv_talk', '周爷爷，您今天真年轻'],
    comes_2: ['door', '那是，我今年才二十三'],
    shut_3: ['nv_talk', '刚才那个也这么说'],
    goes_3: ['behind3', '那我回岗亭了，今晚没人看门咯'],
    open_3: ['nv_talk', '胡子对上了，快请进'],
    inside: ['guard_talk', '有我在，苍蝇进门也得登记'],
    shut_4: ['nv_talk', '外婆，你尾巴露出来了'],
    goes_4: ['behind4', '坏了，出门急没塞好'],
    open_4: ['nv_talk', '外婆快进来，外面冷'],
    comes_4: ['door4', '不冷，我有毛'],
    shut_5: ['nv_talk', '那您说说，我爸叫什么'],
    goes_5: ['behind', '叫，叫，他就叫爸'],
    open_5: ['nv_talk', '好呀，等我穿个鞋'],
    comes_5: ['door', '你慢慢穿，我先把家搬了'],
    stuck: ['nv_talk', '不开门也没用，这回真急了'],
    shut_6: ['nv_talk', '不开，看谁熬得过谁'],
    goes_6: ['behind', '行，那我们先睡了，明早见'],
    open_6: ['nv_talk', '都进来吧，地上凉'],
    comes_6: ['door', '谢谢啊，帐篷白带了'],
    morning: ['door', '等你一晚上了，借个厕所'],
    police: ['phone_talk', '别怕，我们三分钟就到'],
    mocks: ['behind', '三分钟？撬门只要两分钟'],
    behind: ['guard_talk', '我把门别住了，够他们撬到过年'],
    win: ['police_talk', '四个人，一顶帐篷，全带走'],
    win2: ['mum_talk', '宝贝，妈妈加完班了'],
    win3: ['guard_talk', '这位女同志，先登记'],
  },
  vain: {
    drawerBox: ['nv_talk', '妈妈说了，真急了就拉开'],
    glassBox: [
      ['nv_talk', '贴门上听听，外面在咽口水'],
      ['nv_talk', '又听了听，外面也在听我'],
    ],
    photo: ['nv_talk', '周爷爷，我就认得他的胡子'],
    after_stuck: { else: 'stuck' },
    else: ['nv_talk', '开门前，先看清是谁'],
  },
  steps: [
    { ...tipRow(1, tips('不开')), says: ['hole', '你的快递到了，抱我进去'] },
    { ...tipRow(2, tips('不开')), says: ['hole', '我是保安周爷爷，开门'] },
    { ...tipRow(3, tips('请进')), says: ['hole3', '有人冒充我，让我进去守着'] },
    { ...tipRow(4, tips('不开')), says: ['hole4', '乖孙女，外婆来看你了'] },
    { ...tipRow(5, tips('不开')), says: ['hole', '你爸让我来接你，快走'] },
    { ...tipRow(6, '右滑打开抽屉，|点击手机'), says: ['hole', '我们四个拼团来的，今晚不走'] },
  ],
  game: {
    room: picture(backdrop('room', 'evening')),
    photo: group(
      {
        paper: picture(drawing(() => rect(-80, -105, 160, 200, '#fff8e6', 8) + dot(0, -96, 9, '#e0394a'))),
        face: picture(portrait(guard), { at: [0, 14], size: 132 }),
        name: words('周爷爷', { letters: 30 }, { at: [0, -70] }),
      },
      { at: [-268, 150], angle: 3 },
    ),
    doorSk: figure(door, { at: SILL }),
    standRoot: group(callers('stand', [SILL[0], SILL[1] + 6], 0.92), { hidden }),
    cabinet: picture(cabinet, { stands: [-312, -440] }),
    urgent: words('急用', { letters: 34, color: '#e0394a' }, { at: [-312, -330] }),
    security: figure(guard, { at: SILL, scale: 0.92, hidden }),
    securityRef: area([10, 10], { at: [285, -430] }),
    nv: figure(girl, { at: [-85, -455], scale: 1.12 }),
    security2: figure(guard, { at: [285, -430], scale: 0.95, starts: 'shields', hidden }),
    startNode: group(
      {
        leaving: figure(mother, { at: [135, -400], scale: 0.95 }),
      },
      { hidden },
    ),
  },
  boxes: {
    doorBox: touched([300, 600], { at: [SILL[0], SILL[1] + 300] }),
    drawerBox: touched([150, 110], { at: [-300, -330] }),
    phoneBox: touched('phone', { stands: [-208, -345], size: 78, hidden }),
    drawer2: picture(drawer, { stands: [-208, -384], hidden }),
    glassBox: carried('cup', { stands: [-318, -272], size: 74 }),
    spyhole: picture(
      landing,
      { at: EYE, hidden },
      {
        views: group(callers('view', [0, -240], 0.98)),
        dark: picture(dark),
        click: area([0, 0]),
      },
    ),
    chooseBtns: group(
      Object.fromEntries(
        ['不开', '开条门缝', '请进'].map((text, i) => [
          `choose${i + 1}`,
          button(text, [228, 118], { at: [(i - 1) * 238, -572] }),
        ]),
      ) as unknown as { readonly [N in 'choose1' | 'choose2' | 'choose3']: Thing },
      { hidden },
    ),
    phoneRoot: group(
      {
        shade: cover({ opacity: 150 }),
        phone: picture(drawProp('phone', { call: 'man-police-officer', high: 560 }), { at: [0, -120], size: 300 }),
      },
      { hidden },
    ),
    nextDay: group(
      {
        sky: picture(backdrop('rooftop')),
        words: words('第二天早上', { letters: 64, color: '#ffffff', rim: '#4a3558' }, { at: [0, 60] }),
      },
      { hidden },
    ),
    dangerRoot: group(
      {
        flat: picture(backdrop('room', 'night')),
        danger1: robbed(figure(parcel, { ...thief, scale: 1.1 }), {
          packed1: picture('carton', { stands: [280, YARD + 60], size: 190 }),
          packed2: picture('television', { stands: [280, YARD + 200], size: 170 }),
          packed3: picture('carton', { stands: [-40, YARD + 70], size: 150 }),
        }),
        danger2: robbed(figure(impostor, thief), {
          fridge: picture('fridge', { stands: [270, YARD + 30], size: 190 }),
        }),
        danger3: group({}),
        danger4: robbed(figure(wolf, { ...thief, scale: 1.25 }), {
          chicken: picture('roastChicken', { stands: [280, YARD - 20], size: 140 }),
        }),
        danger5: robbed(figure(uncle, thief), {
          sofa: picture('sofa', { stands: [250, YARD + 70], size: 300 }),
          lamp: picture('floorLamp', { stands: [320, YARD + 100], size: 110 }),
        }),
        danger6: robbed(gang([130, YARD], 0.85), {
          light: picture(backdrop('room', 'evening')),
          hotpot: picture('hotpot', { stands: [130, YARD - 70], size: 170 }),
        }),
        victim: figure(girl, { at: [-210, -455], scale: 1.12, starts: 'cries' }),
      },
      { hidden },
    ),
    winNode: group(
      {
        yard: picture(backdrop('hallway', 'evening')),
        before_win2: group({
          caught: gang([90, -430], 0.95),
          police: figure(policeman, { at: [-240, -440], scale: 0.98 }),
        }),
        after_win2: group(
          {
            home: figure(mother, { at: [80, -420], scale: 0.95 }),
            porter: figure(guard, { at: [265, -450], scale: 0.95 }),
            safe: figure(girl, { at: [-170, -455], scale: 1.12 }),
            list: picture('icon:clipboard', { at: [180, -240], size: 110 }),
          },
          { hidden },
        ),
      },
      { hidden },
    ),
  },
});
