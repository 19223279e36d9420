// Eleven little girls call on their aunt, who is on holiday. When all are busy at last, it turns out that she isn't their aunt.

import { line } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  figure,
  group,
  onShelf,
  picture,
  seatIn,
  story,
  type Thing,
} from '../../../workshop/kit/index.ts';

const hidden = true;
const BED = [-205, -215] as const;
const DRAWERS = { stands: [-40, 214], size: 120 } as const;

/** Five looks, worn in turn by all who come. Whoever is busy somewhere has them all, and shows that of the girl who went there. */
const LOOKS = [
  { hair: 'twinTails', color: 'pink' },
  { hair: 'bob', color: 'sky' },
  { hair: 'ponytail', color: 'yellow' },
  { hair: 'buns', color: 'green' },
  { hair: 'braid', color: 'purple' },
] as const;
const others = {
  hair1: { hair: 'bob', hidden },
  hair2: { hair: 'ponytail', hidden },
  hair3: { hair: 'buns', hidden },
  hair4: { hair: 'braid', hidden },
  dress1: { wear: 'sundress', color: 'sky', hidden },
  dress2: { wear: 'sundress', color: 'yellow', hidden },
  dress3: { wear: 'sundress', color: 'green', hidden },
  dress4: { wear: 'sundress', color: 'purple', hidden },
} as const;
const nieces = LOOKS.map(look => person('girl', { ...look, mood: 'joy' }));
const GIRLS = Array.from({ length: 11 }, (_, i) => nieces[i % LOOKS.length]!);
type Girls = { readonly [N in 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 as `moveRole${N}`]: Thing };

/** They stand in the door, four rows of them. */
const heap = Object.fromEntries(
  GIRLS.map((girl, i) => {
    const [x, y] = [218 + (i % 3) * 62, -95 - Math.floor(i / 3) * 88];
    return [
      `moveRole${i + 1}`,
      area([74, 170], { at: [x, y], hidden }, { it: figure(girl, { at: [0, -85], scale: 0.42 }) }),
    ];
  }),
) as Girls;

const busy = (mood: 'joy' | 'happy' | 'asleep', act: Parameters<typeof person>[1] = {}) =>
  person('girl', { ...LOOKS[0], mood, ...act, slots: { ...others, ...act.slots } } as { slots: typeof others });

const aunt = person('woman', {
  hair: 'long',
  hairColor: 'black',
  wears: 'pyjamas',
  color: 'sky',
  pose: 'desk',
  mood: 'happy',
  slots: { after_10: { look: 'moustache', color: 'black', hidden } },
  acts: {
    at_start2: { motion: 'scared', mood: 'shocked' },
    at_start3: { motion: 'scared', mood: 'shocked' },
    at_1: { motion: 'sleep', mood: 'asleep' },
    at_2: { motion: 'idle', mood: 'shocked' },
    at_5: { motion: 'idle', mood: 'worried' },
    at_8: { motion: 'idle', mood: 'bored' },
    at_10: { motion: 'idle', mood: 'dizzy' },
    at_win: { motion: 'idle', mood: 'shocked' },
    at_win3: { motion: 'cry', mood: 'cry' },
  },
});

/** She listens until the story has put them both to sleep. */
const inBed = busy('happy', { pose: 'desk', acts: { at_1: { motion: 'sleep', mood: 'asleep' } } });

/** The dog's, drawn by a child. */
const brows = drawing(() => line('-19,-5 -4,3', '#2b2230', 5) + line('4,-9 19,-8', '#2b2230', 5));

/** The bubble of a girl who has something to do. */
const says = (x: number, y: number, who: string | readonly string[]) =>
  ({ at: [x, y], who, tail: x > 0 ? 'right' : 'left', voice: 'girl', mood: 'happy' }) as const;

export default story({
  id: 30032,
  name: '十一个熊孩子',
  title: '让小女孩们都有事干',
  levelType: '搞笑',
  view: {
    at: [0, -95],
    width: 560,
    of: {
      room: picture(backdrop('room')),
      ...Object.fromEntries(
        GIRLS.slice(0, 8).map((girl, i) => [
          `girl${i}`,
          figure(girl, { at: [-230 + i * 66, i % 2 ? -285 : -225], scale: 0.62, z: i % 2 }),
        ]),
      ),
    },
  },
  sounds: { e1: { sound: 'knock' }, e2: { sound: 'dog' }, e3: { sound: 'zip' } },
  bubbles: {
    nodeTalk2: { at: [-275, 45], who: 'xiaoyi' },
    nodeTalk: { at: [285, 25], who: 'it', tail: 'right', mood: 'happy' },
    inBed: says(-120, -40, 'chuang1'),
    atDog: says(-245, -220, 'gou2'),
    atDesk: says(120, -40, 'after_3'),
    onHorse: says(-160, -165, 'after_4'),
    atWall: says(-15, -105, 'after_5'),
    withBird: says(55, -95, 'after_6'),
    doctor: says(-20, -220, ['yisheng', 'bingren']),
    withCat: says(160, -220, 'after_9'),
    painter: says(-305, -90, 'after_10'),
    talkGirls: { at: [60, -95], who: 'after_6', tail: 'right', mood: 'scared' },
    talkDoor: { at: [290, 85], who: 'after_win', tail: 'right', mood: 'happy' },
  },
  lines: {
    wish_9: ['nodeTalk', '地上那床被子，咋自己在喘气'],
    wish_6: ['nodeTalk', '窗户那边叽叽叫，谁在说话'],
    wish_3: ['nodeTalk', '小姨的老板又找她，谁去回句话'],
    start: ['nodeTalk2', '放假真好，今天谁也别叫我'],
    start2: ['nodeTalk', '咚咚咚，小姨，你咋又变样了'],
    start3: ['nodeTalk2', '说好来一个，怎么来了一支足球队'],
    book: ['inBed', '小姨，我要听故事'],
    alone: ['nodeTalk2', '念给谁听呀，床上还空着一半'],
    dull: ['nodeTalk', '小姨，这个不好玩'],
    dog: ['atDog', '狗狗晚上约会，抽屉借它用用'],
    win: ['talkDoor', '你们怎么在这儿，我才是小姨'],
    win2: ['talkGirls', '哎呀，敲错门了'],
    win3: ['nodeTalk2', '那我脸上的胡子算谁的'],
  },
  vain: {
    after_book: { move1: 'book' },
    move11: ['nodeTalk2', '敲这个，楼上楼下都得来做客'],
    move1: 'alone',
    gou: { move2: ['nodeTalk', '它自己不会画，谁来帮帮它'] },
    move2: ['nodeTalk', '狗狗脸太素，怎么见对象'],
    click3: ['nodeTalk', '电脑还黑着，先点一下'],
    DSlide2: ['nodeTalk', '最下面的抽屉，往下拉就开'],
    RSlide6: ['nodeTalk', '窗帘后面叽叽叫，往右拉'],
    USlide9: ['nodeTalk', '地上的被子在动，往上掀'],
    xiaoyi: {
      move1: 'alone',
      brought: ['nodeTalk2', '别找我，找她们，我在休假'],
      else: ['nodeTalk2', '别叫我，我在休假'],
    },
    before_9: { mao: { brought: 'dull', else: ['nodeTalk', '小猫不肯挪窝，谁过去陪它'] } },
    brought: 'dull',
  },
  steps: [
    {
      id: 1,
      gone: true,
      tips: '拖动一个小女孩到小姨床上，然后|拖动童话书给小姨',
      says: ['nodeTalk2', '念到第二只小猪，我先睡着了'],
    },
    {
      id: 2,
      tips: '拖动小女孩到狗的位置，下滑最下层柜子，然后|拖动化妆品给小女孩',
      says: ['atDog', '眉毛画歪了，它说对方近视'],
    },
    { id: 3, tips: '点击打开电脑，|拖动小女孩到椅子上', says: ['atDesk', '小姨，我帮你给老板回了个好'] },
    { id: 4, tips: '拖动小女孩到木马', says: ['onHorse', '上回来你家，还没有木马呢'] },
    { id: 5, gone: true, tips: '拖动积木给小女孩', says: ['atWall', '墙砌好了，小姨你出不来了'] },
    { id: 6, gone: true, tips: '右滑窗帘，然后|拖动小鸟给小女孩', says: ['withBird', '它说我的头发，比树上软'] },
    {
      id: 7,
      gone: true,
      tips: '拖动听诊器给其中一个小女孩，然后|拖动破旧的布娃娃给另一个小女孩',
      says: [
        ['doctor', '一个看病，一个抱娃，缺谁都不行'],
        ['doctor', '娃娃发烧了，吃三颗糖就好'],
      ],
    },
    { id: 8, gone: true, tips: '拖动手机给小女孩', says: ['nodeTalk2', '手机一拿，屋里突然没声了'] },
    { id: 9, tips: '上划被子，看到一个猫咪，|拖动一个小女孩给猫咪', says: ['withCat', '猫说被子是它的，我只能盖一半'] },
    { id: 10, gone: true, tips: '拖动画笔给小女孩', says: ['painter', '小姨别动，还差三根胡子'] },
  ],
  game: {
    room: picture(backdrop('room')),
    after_start2: picture(drawProp('door', { open: 1 }), { stands: [285, -215], size: [180, 370], hidden }),
    before_start2: picture('door', { stands: [285, -215], size: [180, 370] }),
    bedBack: picture(drawProp('bed', { part: 'back' }), { stands: [BED[0], BED[1] - 5], scale: 1.05 }),
    xiaoyi: figure(aunt, seatIn('bed', BED, aunt, 1.05)),
    chuang1: figure(inBed, { ...seatIn('bed', [BED[0] + 128, BED[1]], inBed, 1.05), hidden }),
    bedFront: picture(drawProp('bed', { part: 'front' }), { stands: [BED[0], BED[1] - 5], scale: 1.05 }),
    after_1: picture('icon:open-book', { at: [-212, -122], size: 84, hidden }),
    scene: group({
      window: picture('window', { at: [-250, 235], size: 150 }),
      move6: picture('icon:bird', { at: [-250, 220], size: 84, hidden }),
      RSlide6: picture('curtains', { at: [-250, 235], size: [210, 180] }),
      nv: area([130, 170], { at: [-300, -60], hidden }),
      chuang: area([170, 150], { at: [-165, -120] }),
      jia: picture('wallShelf', { at: [-40, 205], size: 190 }),
      guizi: picture('drawers', DRAWERS),
      kaigui: picture(drawProp('drawers', { open: 3, inside: [] }), { ...DRAWERS, hidden }),
      DSlide2: area([130, 70], { at: [-40, 244] }),
      move2: picture('makeup', { at: [-40, 222], size: 90, hidden }),
      zhuo: picture('desk', { stands: [125, -215], size: 145 }),
      click3: picture('laptop', { stands: [125, -142], size: 124 }),
      on3: picture(drawProp('laptop', { on: 1 }), { stands: [125, -142], size: 124, hidden }),
      yizi: area([150, 150], { at: [125, -130], hidden }),
      deng: picture('chair', { stands: [120, -315], size: 74 }),
      gou: picture('dog', { stands: [-320, -430], size: 110 }),
      after_2: group(
        { bow: picture('icon:ribbon', { at: [-297, -345], size: 50 }), brows: picture(brows, { at: [-291, -369] }) },
        { hidden },
      ),
      gou2: figure(busy('joy'), { at: [-245, -440], scale: 0.42, hidden }),
      muma: picture('icon:carousel-horse', { stands: [-155, -440], size: 130 }),
      USlide9: picture(drawProp('quilt', { color: 'purple' }), { stands: [100, -445], size: 140 }),
      mao: picture('cat', { stands: [100, -445], size: 100, hidden }),
      pile: area([200, 440], { at: [280, -230] }),
      after_3: figure(busy('joy', { view: 'back' }), { at: [120, -265], scale: 0.42, hidden }),
      after_4: figure(busy('joy', { pose: 'ride' }), { at: [-160, -420], scale: 0.42, hidden }),
      after_5: group(
        {
          wall: picture('blocks', { stands: [0, 0], size: 120 }),
          who5: figure(busy('joy'), { at: [70, 0], scale: 0.42 }),
        },
        { at: [-85, -325], hidden },
      ),
      after_6: group(
        {
          who6: figure(busy('happy'), { at: [0, 0], scale: 0.42 }),
          bird: picture('icon:bird', { at: [28, 174], size: 54 }),
        },
        { at: [55, -315], hidden },
      ),
      yisheng: figure(busy('happy', { slots: { ting: { look: 'stethoscope' } } }), {
        at: [-20, -440],
        scale: 0.42,
        hidden,
      }),
      bingren: figure(busy('happy', { slots: { wa: { icon: 'draw:ragDoll', at: 'handRight', size: 130 } } }), {
        at: [40, -440],
        scale: 0.42,
        hidden,
      }),
      after_8: figure(busy('happy', { slots: { ji: { icon: 'draw:phone', at: 'handRight', size: 90 } } }), {
        at: [155, -330],
        scale: 0.42,
        hidden,
      }),
      after_9: group(
        {
          who9: figure(busy('asleep'), { at: [60, 0], scale: 0.42 }),
          bei: picture(drawProp('quilt', { color: 'purple' }), { stands: [62, -16], size: 84 }),
        },
        { at: [100, -440], hidden },
      ),
      after_10: figure(busy('joy', { slots: { bi: { icon: 'paintbrush', at: 'handRight', size: 100 } } }), {
        at: [-305, -310],
        scale: 0.42,
        hidden,
      }),
      ...heap,
      list: onShelf({
        move1: ['icon:books', '童话书'],
        move5: ['blocks', '积木'],
        move7: ['icon:stethoscope', '听诊器'],
        move77: ['ragDoll', '布娃娃'],
        move11: ['icon:drum', '小鼓'],
        move8: ['phone', '手机'],
        move10: ['icon:paintbrush', '画笔'],
      }),
    }),
    after_win: figure(person('woman', { hair: 'bun', wears: 'pyjamas', color: 'pink', mood: 'sleepy' }), {
      at: [285, -240],
      scale: 0.72,
      hidden,
    }),
  },
});
