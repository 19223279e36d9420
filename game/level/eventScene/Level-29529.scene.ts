// Seven in the morning, one bathroom, and everybody stretches out a hand with soap in his eyes. When all have what they need,
// the water is off.

import { animal, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, counter, figure, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';
import { inTurn } from './turns.scene.ts';

/**
 * The soap that the three at the basins have in their eyes. Each spreads it and then overrides
 * what differs: the mother moves it to her head and keeps size 120, the father shrinks it to 84,
 * and the girl lowers it and takes 80. The overrides have to come after the spread, or these
 * values would win.
 */
const foam = { icon: 'draw:bubbles', at: 'face', size: 120 } as const;
/**
 * The mood `asleep` is what keeps the eyes shut. It is spread with `motion: 'give'` put after it,
 * so whoever waits holds out a hand without looking. In `gladAt(3, 8)`, for example, the mother
 * nods at `at_3` and `at_8`, and goes back to this at `at_ask4` and `at_ask9`, when the next thing
 * is asked for.
 */
const waits = { motion: 'idle', mood: 'asleep' } as const;
/** Whoever gets the right thing takes his hand back and is glad, until the next question. */
const gladAt = (...steps: readonly number[]) =>
  Object.fromEntries(
    steps.flatMap(step => [
      [`at_${step}`, { motion: 'nod', mood: 'joy' } as const],
      [`at_ask${step + 1}`, { ...waits, motion: 'give' } as const],
    ]),
  );
/**
 * Shared by mother, father and girl as their act on losing; the dog and the grandfather have none
 * for it.
 */
const cross = { motion: 'idle', mood: 'angry' } as const;
/**
 * Everything to be handed over starts hidden at the same spot at the bottom, so only the thing
 * whose turn it is should be in view there. The nodes are called `come1` to `come12` and must
 * follow the order of the turns. The parameter's type is borrowed from `carried`, so a drawing
 * such as the perfume bottle is accepted as well as a name.
 */
const thing = (what: Parameters<typeof carried>[0], size = 120) => carried(what, { at: [0, -570], size, hidden: true });

/**
 * The open and the shut door share this place and size, so that one replaces the other without a
 * jump. With its foot at y = -172 and a height of 507, the door reaches up to 335. What differs is
 * the order in `game`: the open door comes before the seat and the grandfather and lies behind
 * them, while the shut one, `doorBox`, comes after them and covers both.
 */
const DOOR = { stands: [314, -172], size: [126, 507] } as const;

/**
 * The position in the list is the number of the turn, which `after_`, `before_` and `at_` names
 * rely on, so inserting a turn means renumbering them. The effect may be on somebody else: the
 * lipstick goes to the girl in turn 7, but `after_7` is the red nose on her father. Turn 4 needs
 * the door first, since `toiletBox` stays hidden until `doorBox` brings it; the door's id 20 keeps
 * clear of the twelve turns. `misses` holds special replies for one turn and place, beside the
 * general `miss_` lines for each place.
 */
export default eventScene({
  id: 29529,
  name: '递错就尴尬了',
  title: '闭着眼的人要啥递啥',
  loses: { at: 'end' },
  levelType: '动脑',
  view: { at: [0, -70], width: 740 },
  sounds: { bgm: { music: 'playful' } },
  bubbles: {
    girl: { at: [-290, 0], who: 'girlSk' },
    dad: { at: [-120, 60], who: 'dadSk' },
    mum: { at: [60, 60], who: 'mumSk', tail: 'right' },
    dog: { at: [305, -130], who: 'dogSk', tail: 'right', voice: 'boy' },
    old: { at: [270, 150], who: 'grandpa', tail: 'right' },
    me: { at: [-190, -440], who: 'boySk' },
  },
  ...inTurn(
    [
      { to: 'girlBox', asks: ['me', '牙刷，谁满嘴泡沫'], tips: '拖动牙刷给女孩', says: ['girl', '谢谢，草莓味的'] },
      {
        to: 'dadBox',
        asks: ['me', '刮胡刀，谁下巴上养了刺猬'],
        tips: '拖动刮胡刀给爸爸',
        says: ['dad', '刮光了，下巴凉飕飕的'],
      },
      {
        to: 'mumBox',
        asks: ['me', '梳子，谁毛打结了，泡着那位不算'],
        tips: '拖动梳子给妈妈',
        says: ['mum', '轻点，这是最后一撮顺的'],
      },
      {
        to: 'toiletBox',
        asks: ['me', '卷纸，谁光喊，死活不出来'],
        tips: '双击厕所门，|拖动卷纸给爷爷',
        says: ['old', '再晚一分钟，我就撕墙上那通知了'],
      },
      {
        to: 'dogBox',
        asks: ['me', '大刷子，谁洗澡不脱毛衣'],
        tips: '拖动大刷子给小狗',
        says: ['dog', '左边点，对，汪'],
        misses: { dadBox: ['dad', '我刮脸，不是刷锅'] },
      },
      {
        to: 'toiletBox',
        asks: ['me', '马桶吸，谁刚才要的纸太多'],
        tips: '拖动马桶吸给爷爷',
        says: ['old', '纸用多了，别告诉你奶奶'],
        misses: { girlBox: ['girl', '这牙刷怎么这么大，呕'], mumBox: ['mum', '这把梳子，味道不对'] },
      },
      {
        to: 'girlBox',
        asks: ['me', '口红，谁的作业缺个红鼻子'],
        tips: '拖动口红给女孩',
        says: ['girl', '画好了，爸爸你别洗脸'],
        misses: { mumBox: ['mum', '我缺的是眉毛，不是鼻子'], dadBox: ['dad', '我是模特，不是画画的'] },
      },
      {
        to: 'mumBox',
        asks: ['me', '画笔，谁出门前得先画张脸'],
        tips: '拖动画笔给妈妈',
        says: ['mum', '闭着眼画，眉毛连成一条了'],
        misses: { girlBox: ['girl', '画爸爸，用不着这个'] },
      },
      {
        to: 'toiletBox',
        asks: ['me', '老花镜，谁老管狗叫乖孙'],
        tips: '拖动老花镜给爷爷',
        says: ['old', '通知上写的，今天停啥来着'],
      },
      {
        to: 'dadBox',
        asks: ['me', '须后水，谁的刺猬刚搬走'],
        tips: '拖动须后水给爸爸',
        says: ['dad', '嘶，辣，真精神'],
      },
      {
        to: 'toiletBox',
        asks: ['me', '小黄鸭，谁坐在水上，又不洗澡'],
        tips: '拖动小黄鸭给爷爷',
        says: ['old', '它老盯着我，我更出不来了'],
        misses: { dogBox: ['dog', '汪，我泡在水里，不是坐水上'] },
      },
      {
        to: 'dogBox',
        asks: ['me', '报纸，不是看的，谁从来不坐马桶'],
        tips: '拖动报纸给小狗',
        says: ['dog', '汪，今天的头条湿了'],
        misses: { toiletBox: ['old', '我都坐半天了，还用它'] },
      },
    ],
    {
      start: ['dad', '眼睛进肥皂了，谁帮忙递一下'],
      start2: ['me', '来了，都伸着手别动'],
      miss_girlBox: ['girl', '放嘴里了，不是我的'],
      miss_dadBox: ['dad', '闭着眼也摸得出，不是我的'],
      miss_mumBox: ['mum', '这是往头上用的吗'],
      miss_dogBox: ['dog', '汪，能吃吗'],
      miss_toiletBox: ['old', '蹲着呢，用不上'],
      shut: ['old', '门关着呢，敲两下'],
      lose: ['mum', '递错东西了，我用手洗吧'],
      win: ['dad', '都齐了，开水龙头，冲脸'],
      win2: ['girl', '爷爷，通知上停的是水'],
      win3: ['dog', '汪，我这盆热着，先叫声哥'],
    },
    [{ id: 20, says: ['old', '敲两下就开，也不等我说请'] }],
  ),
  vain: { stall: ['old', '隔壁没人，我在这间'] },
  game: {
    bathroom: picture(backdrop('washroom')),
    openDoor: picture(drawProp('door', { open: 1, color: '#b08fd0' }), { ...DOOR, hidden: true }),
    notice: picture(drawProp('poster', { text: '通知' }), { at: [318, 170], size: 84 }),
    seat: picture('toilet', { stands: [314, -160], size: 100 }),
    grandpa: figure(
      person('oldMan', {
        pose: 'sit',
        mood: 'worried',
        acts: {
          at_4: { motion: 'nod', mood: 'happy' },
          at_6: { motion: 'nod', mood: 'shy' },
          at_9: { motion: 'nod', mood: 'happy' },
          at_11: { motion: 'idle', mood: 'worried' },
        },
        slots: {
          after_9: { look: 'glasses', hidden: true },
          after_11: { icon: 'draw:rubberDuck', at: 'chest', size: 110, dy: 50, z: 90, hidden: true },
        },
      }),
      { at: [314, -150], scale: 0.5 },
    ),
    stall: area([120, 360], { at: [180, 90] }),
    doorBox: touched(drawProp('door', { color: '#b08fd0' }), DOOR),
    // Each holds out a hand before the next one.
    mumSk: figure(
      person('mother', {
        wears: 'pyjamas',
        color: 'pink',
        hair: 'tangled',
        slots: {
          foam: { ...foam, at: 'head', dy: 10 },
          after_8: { look: 'monobrow', hidden: true },
          new_8: { icon: 'paintbrush', at: 'handRight', size: 100, turn: 180, hidden: true },
        },
        acts: {
          animation: { ...waits, motion: 'give' },
          ...gladAt(3, 8),
          at_lose: cross,
          at_win2: { motion: 'shake', mood: 'cry' },
        },
      }),
      { at: [60, -340], scale: 0.72 },
    ),
    dadSk: figure(
      person('father', {
        wears: 'pyjamas',
        slots: {
          before_2: { look: 'beard', color: 'brown' },
          foam: { ...foam, dy: -8, size: 84 },
          after_7: { icon: 'red-circle', at: 'face', size: 32, dy: 12, z: 98, hidden: true },
        },
        acts: {
          animation: { ...waits, motion: 'give' },
          ...gladAt(2, 10),
          at_lose: cross,
          at_win2: { motion: 'shake', mood: 'cry' },
        },
      }),
      { at: [-158, -340], scale: 0.72 },
    ),
    girlSk: figure(
      person('girl', {
        ...{ mood: 'asleep' },
        slots: { foam: { ...foam, dy: 40, size: 80 } },
        acts: {
          animation: { ...waits, motion: 'give' },
          ...gladAt(1, 7),
          at_lose: cross,
          at_win2: { motion: 'shake', mood: 'cry' },
        },
      }),
      { at: [-290, -330], scale: 0.72 },
    ),
    dogSk: figure(animal('dog', { mood: 'asleep', acts: { at_5: { motion: 'dance', mood: 'joy' } } }), {
      at: [250, -330],
      scale: 0.62,
    }),
    after_5: picture('scrubBrush', { at: [186, -250], size: 88, angle: 60, hidden: true }),
    tub: picture('bathtub', { stands: [250, -400], size: 260 }),
    after_12: picture('icon:newspaper', { at: [150, -425], size: 90, hidden: true }),
    toiletBox: touched([126, 420], { at: [314, 20], hidden: true }), // its middle is his face, too
    girlBox: touched([130, 300], { at: [-295, -180] }),
    dadBox: touched([150, 640], { at: [-150, -20] }), // its middle is his face: before the rest of him somebody else holds out a hand
    mumBox: touched([150, 380], { at: [60, -150] }),
    dogBox: touched([240, 260], { at: [250, -270] }),
    boySk: figure(person('schoolboy', { mood: 'happy' }), { at: [-230, -670], scale: 0.62 }),
    progressText: counter(),
    come1: thing('icon:toothbrush'),
    come2: thing('icon:razor'),
    come3: thing('fineComb'),
    come4: thing('icon:roll-of-paper'),
    come5: thing('scrubBrush', 130),
    come6: thing('icon:plunger'),
    come7: thing('icon:lipstick'),
    come8: thing('icon:paintbrush'),
    come9: thing('icon:glasses'),
    come10: thing(drawProp('perfume', { color: '#5aa9e6' })),
    come11: thing('rubberDuck'),
    come12: thing('icon:newspaper'),
  },
});
