// The wedding night, and sixteen guests hide in the bedroom. He sends them all out, and one of them was no guest.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  button,
  counter,
  figure,
  group,
  headOf,
  picture,
  story,
  window,
  words,
} from '../../../workshop/kit/index.ts';

const hidden = true;
const BED = [-185, -161] as const;
/** Under a bed one sees little more than eyes. */
const DARK = '#86708c';

const friend = person('man', { hair: 'spiky', color: 'teal', mood: 'happy', acts: { animation: 'run' } });
const late = person('man', { hair: 'balding', color: 'yellow', mood: 'happy', acts: { animation: 'run' } });
const witness = person('woman', { hair: 'bob', color: 'purple', mood: 'shy', acts: { animation: 'run' } });
const lodger = person('man', { hair: 'curly', color: 'orange', mood: 'smug', acts: { animation: 'lookAround' } });
const floating = person('woman', {
  hair: 'bun',
  color: 'sky',
  mood: 'happy',
  acts: { animation: 'float', at_7: 'holdUp' },
});
const guest = person('girl', { wears: 'pyjamas', color: 'pink', mood: 'sleepy', acts: { animation: 'walk' } });
const bride = person('bride', {
  mood: 'sleepy',
  slots: { veil: { look: 'redVeil' } },
  acts: { animation: { motion: 'walk', mood: 'sleepy' }, at_win2: { motion: 'angry', mood: 'angry' } },
});
const groom = person('groom', {
  color: 'red',
  mood: 'worried',
  slots: {
    mian: { icon: 'draw:noodles', at: 'handRight', size: 84 },
    rope: { look: 'rope' },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    at_11: { motion: 'eat', mood: 'joy' },
    at_12: { motion: 'happy', mood: 'joy', hides: ['mian', 'rope'] },
    at_win: { motion: 'lookAround', mood: 'worried', hides: ['mian', 'rope'] },
    at_win2: { motion: 'scared', mood: 'shocked', hides: ['mian', 'rope'] },
  },
});
const bestMan = person('man', { wears: 'suit', color: 'navy', mood: 'joy', acts: { animation: 'hug' } });
const bridesmaid = person('woman', { wears: 'evening', color: 'pink', mood: 'joy', acts: { animation: 'hug' } });

const gap = drawing(
  () => rect(0, 0, 330, 92, '#4b3048'),
  () => ({ x: 0, y: 0, width: 330, height: 92 }),
);
/** In the floor. */
const hole = drawing(
  () => rect(0, 0, 290, 84, '#c9a183', 42) + rect(8, 6, 274, 70, '#4b3048', 35),
  () => ({ x: 0, y: 0, width: 290, height: 84 }),
);
/** People who look out from below something. */
const heads = (
  at: readonly [number, number],
  ...who: ('girl' | 'boy' | 'man' | 'bride' | 'oldMan' | 'father' | 'mother')[]
) => {
  const face = (role: (typeof who)[number], i: number) =>
    [
      `one${i}`,
      picture(headOf(role === 'bride' ? bride : person(role, { mood: 'joy' })), {
        at: [(i - (who.length - 1) / 2) * 62, 0],
        size: 84,
      }),
    ] as const;
  return group(Object.fromEntries(who.map(face)), { at, hidden });
};
const badge = (text: string, at: readonly [number, number]) => button(text, [104, 70], { at }, { letters: 26 });

const DOOR = { stands: [290, -215], size: 165 } as const;

export default story({
  id: 25738,
  name: '闹洞房的快出来',
  title: '把闹洞房的都请出去',
  levelType: '动脑',
  view: { at: [0, -170], width: 740 },
  sounds: { e1: { sound: 'swipe' }, e2: { sound: 'hammer' }, e3: { sound: 'pop' } },
  bubbles: {
    talkNan: { at: [-265, -190], who: 'nan' },
    talkBed: { at: [-295, -150], who: 'LSlide1', voice: 'man', mood: 'happy' },
    talkDog: { at: [-185, -140], who: 'LSlide2', voice: 'monster', mood: 'happy' },
    talkMaid: { at: [-75, -140], who: 'RSlide3', voice: 'woman', mood: 'happy' },
    talkHead: { at: [-50, 30], who: 'nvhai', mood: 'happy' },
    talkAir: { at: [-240, 200], who: 'bn2', mood: 'happy' },
    talkWall: { at: [60, 120], who: 'bl3', mood: 'happy' },
    talkFloor: { at: [230, -360], who: 'after_8', tail: 'right', voice: 'girl', mood: 'happy' },
    talkHole: { at: [230, -520], tail: 'right', who: 'ren2', voice: 'man', mood: 'happy' },
    talkPair: { at: [-10, -235], who: 'bl', mood: 'happy' },
    talkDoor: { at: [270, 140], who: ['bl2', 'after_win2'], tail: 'right', mood: 'angry' },
  },
  lines: {
    wish_4: ['talkNan', '我家窗帘，什么时候穿鞋了'],
    wish_9: ['talkNan', '楼下的笑声，咋这么近'],
    wish_8: ['talkNan', '地毯底下，谁在喊对三'],
    wish_7: ['talkNan', '我头顶上，谁在笑'],
    start: ['talkNan', '终于只剩我和我老婆了'],
    start2: ['talkBed', '阿嚏'],
    start3: ['talkNan', '老婆，你打喷嚏怎么是男的'],
    no_11: ['talkNan', '先给我来点辣的，这面没味道'],
    not_12: ['talkNan', '绳子还绑着呢，拿剪刀来'],
    cut: ['talkNan', '谁绑的，还打了个蝴蝶结'],
    win: ['talkNan', '十六个都走了，我老婆呢'],
    win2: ['talkDoor', '老公，你把我也请出来了'],
  },
  vain: {
    xiong: ['talkNan', '它是陪嫁的，它不用走'],
    hongxie: ['talkNan', '我老婆的鞋在这，她人呢'],
    before_10: { blbn: { move12: ['talkPair', '别剪，气球还没挤爆呢'] } },
    blbn: ['talkPair', '我俩在做游戏，别打扰'],
    USlide7: { brought: ['talkNan', '别弄破，它自己会往上飘'] },
    his: ['talkNan', '这牌子是她的，我的在她那儿'],
    nan: ['talkNan', '别管我，先看看还有谁'],
    else: ['talkNan', '没人吗，我怎么听见有人笑'],
  },
  steps: [
    { id: 1, tips: '左滑跪在床底的兄弟', says: ['talkBed', '我找鞋呢，新娘的鞋'] },
    { id: 2, tips: '左滑跪在床底的狗子', says: ['talkDog', '汪，我可什么都没看见'] },
    { id: 3, tips: '右滑跪在床底的伴娘', says: ['talkMaid', '我帮他找鞋，找了两小时'] },
    { id: 4, tips: '右滑窗帘', says: ['talkWall', '还早呢，我不想回家'] },
    { id: 5, tips: '左滑门', says: ['talkDoor', '行吧，我回家蹲着去'] },
    { id: 6, tips: '上滑床单鼓起的位置', says: ['talkHead', '我是压床的，红包还没给呢'] },
    { id: 7, tips: '上滑床上方的气球装饰', says: ['talkAir', '我不走，是气球要走'] },
    { id: 8, tips: '上滑右边的地毯', says: ['talkFloor', '老公等下，这把牌还没打完'] },
    { id: 9, tips: '拖动地上的锤子给地板的裂缝', says: ['talkHole', '我们是楼下的，你家漏人'] },
    { id: 10, tips: '点击前面挤气球的伴郎伴娘中间的气球', says: ['talkNan', '吓我一跳，还以为床塌了'] },
    { id: 11, gone: true, tips: '拖动辣酱给红西装新郎', says: ['talkNan', '香多了，比喜酒还上头'] },
    {
      id: 12,
      tips: '先拖动边柜上的剪刀给红西装新郎，然后|拖动伴娘（挤气球的）的新郎胸牌和新郎的伴娘胸牌交换',
      says: ['talkPair', '闹太疯，牌子都戴反了'],
    },
  ],
  game: {
    room: picture(backdrop('room', 'festive')),
    joy: words('囍', { letters: 130, color: '#e0414f' }, { at: [20, 270] }),
    countLabel: counter(),
    scene: group({
      openDoor: picture(drawProp('door', { open: 1 }), { ...DOOR, hidden }),
      bl2: figure(late, { at: [290, -215], scale: 0.62, hidden }),
      LSlide5: picture('door', DOOR),
      bn2: figure(floating, { at: [-235, 5], scale: 0.36 }),
      USlide7: group(
        {
          one: picture('icon:balloon', { at: [-70, 0], size: 110 }),
          two: picture('icon:balloon', { at: [0, 25], size: 120 }),
          three: picture('icon:balloon', { at: [70, -5], size: 110 }),
        },
        { at: [-235, 135], size: [230, 150] },
      ),
      bedBack: picture(drawProp('bed', { part: 'back', color: 'red' }), { stands: BED, scale: 1.1 }),
      nvhai: figure(guest, { at: [-130, -170], scale: 0.6, hidden }),
      bedFront: picture(drawProp('bed', { part: 'front', color: 'red' }), { stands: BED, scale: 1.1 }),
      USlide6: picture(drawProp('quilt', { color: 'red' }), { at: [-115, -50], size: [160, 110] }),
      underBed: window(
        [330, 92],
        {
          dark: picture(gap),
          LSlide1: picture(headOf(friend), { at: [-110, -12], size: 84, tint: DARK }),
          LSlide2: picture('icon:dog-face', { at: [0, -8], size: 82, tint: DARK }),
          RSlide3: picture(headOf(witness), { at: [110, -12], size: 84, tint: DARK }),
        },
        { at: [-185, -190] },
      ),
      bl3: figure(lodger, { at: [45, -215], scale: 0.56 }),
      RSlide4: picture('curtains', { at: [45, -40], size: [190, 300] }),
      xiong: picture('icon:teddy-bear', { at: [-270, -20], size: 84 }),
      hongxie: picture('icon:high-heeled-shoe', { at: [-165, -278], size: 56 }),
      table: picture('nightstand', { stands: [165, -250], size: 130 }),
      after_8: picture(hole, { at: [235, -410], hidden }),
      ren1: heads([235, -375], 'girl', 'oldMan', 'bride', 'boy'),
      USlide8: picture('carpet', { at: [235, -395], size: 220 }),
      after_9: picture(hole, { at: [235, -595], hidden }),
      ren2: heads([240, -560], 'father', 'mother', 'boy'),
      area9: area([150, 150], { at: [235, -585] }, { before_9: picture('crack', { size: 150 }) }),
      move9: picture('icon:hammer', { at: [320, -480], size: 100 }),
      nan: figure(groom, { at: [-265, -650], scale: 0.78 }),
      before_12: group({ his: badge('伴娘', [0, 0]) }, { at: [-230, -425] }),
      after_12: group({ text: badge('新郎', [0, 0]) }, { at: [-230, -425], hidden }),
      blbn: group({
        bl: figure(bestMan, { at: [-90, -640], scale: 0.7 }),
        bn: figure(bridesmaid, { at: [85, -640], scale: 0.7 }),
        hers: group({ text: badge('伴娘', [0, 0]) }, { at: [85, -430], hidden }),
        move13: badge('新郎', [85, -430]),
      }),
      click10: picture('icon:balloon', { at: [0, -480], size: 100 }),
      move11: picture('chilliJar', { stands: [125, -125], size: 72 }),
      move12: picture('icon:scissors', { at: [205, -90], size: 80 }),
      after_win2: figure(bride, { at: [290, -215], scale: 0.62, hidden }),
    }),
  },
});
