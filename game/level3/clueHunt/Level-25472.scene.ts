// She sits in a stranger's car, and her own driver rings up: he has just
// picked her up. Two women took each other's cars, and both drivers cry.

import { group as layer, line, path, rect } from '../../../art/draw.ts';
import { drawing, drawProp, drawUi, moving, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  area,
  backdrop,
  collage,
  component,
  figure,
  picture,
  portrait,
  window,
  words,
} from '../../../workshop/kit/index.ts';
import { clue, clueHunt } from './clueHunt.scene.ts';

/**
 * The passenger of scene 1, placed on the left seat. Trench coat and sunglasses come back in me
 * and wife, and that likeness carries the whole mix-up, so change them in all three.
 */
const sitting = person('woman', {
  pose: 'sit',
  wears: 'trenchCoat',
  mood: 'scared',
  slots: { shades: { look: 'sunglasses' } },
  acts: { animation: 'still' },
});
/**
 * The same woman on her feet, for the talk with the policeman in scene 4. She has no pose of her
 * own here, and her mood has gone from scared to worried.
 */
const me = person('woman', {
  wears: 'trenchCoat',
  mood: 'worried',
  slots: { shades: { look: 'sunglasses' } },
  acts: { animation: { motion: 'talk', mood: 'worried' } },
});
/**
 * Builds the seated driver in one of two moods, so that tou1 (worried) and tou2 (crying) differ in
 * nothing but the face. Both sit at the same place and scale, with tou2 hidden at first, which
 * lets one replace the other without a jump. The bubble talkDriver belongs to tou2.
 */
const driving = (mood: 'worried' | 'cry') =>
  person('father', {
    pose: 'sit',
    wears: 'casual',
    color: 'green',
    hair: 'messy',
    mood,
    acts: { animation: 'shake', shou2: { motion: 'coverEyes', mood } },
  });
/**
 * The man from driving, now standing in scene 4. Clothes, colour and hair are written out again
 * here, so a change to one has to be made in the other too.
 */
const driver = person('father', {
  wears: 'casual',
  color: 'green',
  hair: 'messy',
  mood: 'cry',
  acts: { animation: { motion: 'shake', mood: 'cry' } },
});
/**
 * Waits hidden in scene 4 as wife4 and speaks the line win1. Her portrait is also the picture for
 * a wrong answer, captioned as the lock screen of his phone, so a new look here shows in both
 * places.
 */
const wife = person('mother', {
  hair: 'curly',
  wears: 'trenchCoat',
  mood: 'angry',
  slots: { shades: { look: 'sunglasses' } },
  acts: { animation: { motion: 'handsOnHips', mood: 'angry' } },
});
/**
 * Drives the taxi that took the wrong woman. He stands beside it in scene 4 and has the last word,
 * win2, through the bubble talkTaxi.
 */
const taxiDriver = person('clerk', {
  hairColor: 'black',
  wears: 'casual',
  color: 'yellow',
  acts: { animation: { motion: 'cry', mood: 'cry' } },
});
/**
 * The act jc2 is a frightened pose of this one policeman and not a second figure; the figure
 * itself is called jc1 in scene 4.
 */
const policeman = person('policeman', {
  acts: { animation: { motion: 'write', mood: 'neutral' }, jc2: { motion: 'scared', mood: 'shocked' } },
});
/**
 * Headrest, back and a lighter panel, all centred on x 150: 70 + 160/2, 300/2 and 36 + 228/2. The
 * back begins at 84 while the headrest reaches down to 110, and this overlap of 26 leaves no gap
 * between them.
 */
const frontSeat = drawing(
  () =>
    rect(70, 0, 160, 110, '#4c4372', 40) +
    rect(0, 84, 300, 560, '#574d80', 60) +
    rect(36, 120, 228, 520, '#655a92', 40),
);
/**
 * The words for fetching his wife are lettered onto the hand. As the clue wrist it starts hidden
 * under the towel yixiu, with the same place and size, so move the two together.
 */
const reminder = collage(
  ['bigHand', 0, 0, 150],
  [drawing(() => written('接老婆', 0, 0, 66, 30, '#3f4f9e')), 6, -34, 66],
);
/**
 * The buckle is a square of 44 around (8, 500), so it covers the lower end of the strap at (0,
 * 500).
 */
const belt = drawing(() => line('230,0 0,500', '#2c2645', 26) + rect(-14, 478, 44, 44, '#d8434f', 8));
/**
 * The second function gives a box taller than the plate: from -32 to 72, which is 32 more above
 * and below its height of 40, with the middle still at 20. The final 8 matters, because the clue
 * sets it against the 3 of the car she had ordered.
 */
const plate = drawing(
  () =>
    rect(0, 0, 100, 40, '#3f78e0', 6) +
    path('M5 5H95V35H5Z', 'none', 'stroke="#ffffff" stroke-width="3"') +
    written('A·668', 12, 8, 76, 24, '#ffffff'),
  () => ({ x: 0, y: -32, width: 100, height: 104 }),
);
/** A car window that bursts in front of the eyes. */
const burst = drawing(
  () =>
    layer(
      'translate(-375 -860)',
      rect(0, 0, 750, 860, '#dff3ff', 0, 'opacity=".3"'),
      path(
        'M370 420L300 210L330 0M370 420L520 230L610 0M370 420L570 400L750 330M370 420L540 560L750 690M370 420L420 640L390 860M370 420L230 600L130 860M370 420L190 450L0 540M370 420L180 270L0 190M318 265L470 293L510 407L489 518L403 565L272 546L235 442L237 315ZM306 110L570 110L660 365L640 620L405 750L180 730L90 495L90 230Z',
        'none',
        'stroke="#ffffff" stroke-width="8" stroke-linejoin="round"',
      ),
    ),
  () => ({ x: -375, y: -860, width: 750, height: 860 }),
);
/**
 * The x of the left and the right seat, not a point. In scene 1 the left one holds her and the
 * right one the phone; in scene 2 the driver and the wheel are on the left.
 */
const SEAT = [-180, 180] as const;
/**
 * The pillar stands 12 below this point, at -312, and the drop area shares its x. That area is 300
 * wide and anchored at 0.2, so it reaches 60 to the left and 240 to the right, from -290 to 10,
 * and takes in the sign at -90.
 */
const PILLAR = [-230, -300] as const;
/**
 * The revive text for all three questions of the level, one in scene 2 and two in scene 4. It says
 * that the driver's wife has caught up, which fits the portrait of her under wrong.
 */
const FOUND_YOU = '司机的老婆追上来了，是否复活';
/**
 * Width and height of the car window in scene 1. The key view in the level below is a different
 * thing, with its own object, and doesn't read this.
 */
const view = [478, 270] as const;
/**
 * Makes a new bluish tree or lamp in the middle of the car window. The four made for scene 1 take
 * turns, tree then lamp, and start hidden, so the window shows none of them until they are
 * switched on.
 */
const passing = (what: 'tree' | 'streetLamp') => picture(what, { at: [0, 0], tint: '#7f86cc', hidden: true });

/**
 * Scene 1 has one clue and no question, 2 has clues and a question, 3 has neither and is solved by
 * dragging shalou onto shizhuTarget, and 4 has clues followed by two questions in a list. In scene
 * 3 the barrier, the car and the target all answer a useless tap with the line unpaid. In scene 4
 * a second street, 750 to the right, carries the background on to where the taxi and its people
 * stand. The breaking window used for kill has loop off, so it bursts once.
 */
export default clueHunt({
  id: 25472,
  name: '别上那辆车',
  levelType: '找茬',
  view: { at: [0, -180], width: 720 },
  TimerNum: 300,
  teller: 'woman',
  bubbles: {
    talkDriver: { at: [-120, 120], who: 'tou2', mood: 'scared' },
    talkWife: { at: [60, 90], who: 'wife4', mood: 'angry' },
    talkTaxi: { at: [245, 60], who: 'taxiDriver4', tail: 'right', mood: 'sad' },
  },
  lines: {
    mercy: ['talkDriver', '女侠饶命，我还得去接老婆'],
    win1: ['talkWife', '老公，这司机怎么见我就哭'],
    win2: ['talkTaxi', '这趟不收钱，二位快换回去吧'],
    unpaid: ['', '还没交停车费，走不了'],
  },
  vain: { gan: 'unpaid', car3: 'unpaid', shizhuTarget: 'unpaid' },
  sounds: { engine: { sound: 'car' }, put: { sound: 'put' }, gate: { sound: 'planks' }, glass: { sound: 'glass' } },
  scenes: {
    1: {
      title: '看看手机谁打来的',
      opens: ['半夜打车，我上了门口那辆\n司机一句话都没说', 3],
      picture: {
        car1: picture(backdrop('carInside', 'night')),
        chewaibg: window(
          view,
          {
            obj0: passing('tree'),
            obj1: passing('streetLamp'),
            obj2: passing('tree'),
            obj3: passing('streetLamp'),
            behind1: picture(drawProp('carFront', { color: 'yellow' }), { at: [0, -55], size: 130, hidden: true }),
          },
          { at: [0, 256] },
        ),
        me1: figure(sitting, { at: [SEAT[0], -500], scale: 1.1 }),
      },
      clues: {
        call: clue(
          drawProp('phone', { call: 'man' }),
          { at: [SEAT[1], -250], size: 110 },
          '来电',
          '司机来电：我接到您了，您怎么不说话',
          '点击座位上的手机',
        ),
      },
    },
    2: {
      title: '看看这个司机是谁',
      opens: ['他说接到我了\n那我现在，坐的是谁的车', 3],
      picture: {
        car2: picture(backdrop('carInside', 'night')),
        seat1: picture(frontSeat, { at: [SEAT[0], -200] }),
        seat2: picture(frontSeat, { at: [SEAT[1], -200] }),
        tou1: figure(driving('worried'), { at: [SEAT[0], -500], scale: 1.1 }),
        tou2: figure(driving('cry'), { at: [SEAT[0], -500], scale: 1.1, hidden: true }),
        glass2: picture(drawUi('card', 220, 100), { at: [40, 180] }),
        wheel2: picture('steeringWheel', { at: [SEAT[0], -300], size: 230 }),
      },
      clues: {
        bottle: clue(
          'icon:baby-bottle',
          { at: [130, -330], size: 100 },
          '奶瓶',
          '副驾驶放着奶瓶，还系了安全带',
          '点击座位上的奶瓶',
        ),
        list: clue(
          'icon:memo',
          { at: [245, -325], size: 100 },
          '清单',
          '清单写着：萝卜，尿布，接老婆',
          '点击座位上的清单',
        ),
        sweat: clue('icon:droplet', { at: [-92, -55], size: 76 }, '冷汗', '司机一头冷汗，比我还多', '点击司机的冷汗'),
        mirror2: clue(
          'icon:eyes',
          { at: [40, 180], size: 96, of: 'glass2' },
          '眼神',
          '他三秒偷看我一眼，看一眼抖一下',
          '点击后视镜里的眼神',
        ),
      },
      above: { belt2: picture(belt, { at: [190, -200], through: true }) },
      question: {
        asks: '他为什么一直偷看我',
        right: '他怕我',
        wrong: '他要害我',
        revive: FOUND_YOU,
      },
    },
    3: {
      title: '让车开出去',
      opens: ['他一慌，开进了景区停车场\n这里按沙漏收费', 3],
      picture: {
        lot: picture(backdrop('forest', 'night')),
        shizhu: picture('stonePillar', { stands: [PILLAR[0], PILLAR[1] - 12], scale: 1.1 }),
        price: picture(drawProp('sign', { show: 'hourglass-not-done' }), { stands: [-90, -268], scale: 0.85 }),
        car3: picture('car', { stands: [152, -324], scale: [-0.95, 0.95] }),
        gan: picture('icon:construction', { at: [-60, -350], size: 210 }),
      },
      above: {
        shalou: picture('icon:hourglass-not-done', { at: [270, -395], size: 100 }),
        shizhuTarget: area(
          [300, 340],
          { at: [PILLAR[0], -130], anchor: [0.2, 0.5] }, // with the sign beside it
          {
            mark: picture('question', {
              at: [0, 130],
              size: 80,
              has: [component('NodeAnimation', { motion: 'float' })],
            }),
          },
        ),
      },
    },
    4: {
      title: '跟警察解释清楚',
      opens: ['刚出停车场就被警察拦下了\n有人报警说车上有劫匪', 3.5],
      picture: {
        street4: picture(backdrop('street', 'night')),
        further: picture(backdrop('street', 'night'), { at: [750, 0] }),
        taxi4: picture('taxi', { stands: [590, -284], scale: 0.95 }),
        wife4: figure(wife, { at: [455, -430], scale: 0.92, hidden: true }),
        taxiDriver4: figure(taxiDriver, { at: [625, -430], scale: 0.9 }),
        car4: picture('car', { stands: [20, -284], scale: 0.95 }),
        me4: figure(me, { at: [-255, -430], scale: 0.9 }),
        driver4: figure(driver, { at: [60, -430], scale: 0.9 }),
        jc1: figure(policeman, { at: [265, -430], scale: 0.92 }),
      },
      clues: {
        reports: clue(
          'icon:spiral-notepad',
          { at: [165, -404], size: 90 },
          '报警记录',
          '两个人报的警，报的是对方',
          '点击地上的记录本',
        ),
        plate: clue(
          plate,
          { at: [-106, -228], size: 76 },
          '车牌',
          '我叫的车尾号3，这辆是8，天太黑了',
          '点击车牌上的数字',
        ),
        sauce: clue(
          'icon:carrot',
          { stands: [-65, -435], size: 60 },
          '萝卜',
          '后备箱里没有绳子，只有萝卜',
          '点击地上的萝卜',
        ),
        missed: clue(
          'icon:mobile-phone',
          { at: [-150, -404], size: 84 },
          '消息',
          '他老婆发来：我上车了，你咋不说话',
          '点击地上的手机',
        ),
        wrist: clue(
          reminder,
          { at: [-5, -215], size: 90, unseen: true, hidden: true },
          '手背',
          '手背上写着：接老婆，千万别接错',
          '左滑司机手上的毛巾，|点击司机的手',
        ),
      },
      above: { yixiu: picture(drawProp('towel', { color: 'white' }), { at: [-5, -215], size: 90 }) },
      question: [
        {
          asks: '警察问，到底谁劫了谁',
          right: '我上错车了',
          wrong: '他劫了我',
          answer: '那他怎么哭得比你还惨',
          revive: FOUND_YOU,
        },
        {
          asks: '那我叫的车，接走了谁',
          right: '他老婆',
          wrong: '没接到人',
          answer: '没接到人，那谁在车上骂了一路',
          revive: FOUND_YOU,
        },
      ],
    },
  },
  wrong: {
    zhaop: picture(
      portrait(wife),
      { at: [0, -230], size: 330, hidden: true },
      {
        home: words('他手机的屏保', { letters: 40, color: '#ffffff' }, { at: [0, -205] }),
      },
    ),
  },
  kill: figure(moving({ burst }, { animation: 'strike' }), { at: [0, -430], loop: false }),
});
