// Grandfather rides a train for the first time. It stands in the barn, and the village runs past the windows with its trees.

import { line, path, rect } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  collage,
  figure,
  group,
  type Piece,
  picture,
  portrait,
  seatIn,
  type Thing,
} from '../../../workshop/kit/index.ts';
import { clue, clueHunt, struckBy } from './clueHunt.scene.ts';

/**
 * Sits in the same seat in all three scenes. When the wrong answer is given in scene 1 or 2, kill
 * plays told on grandpa1 or grandpa2, so the act must keep its name.
 */
const grandpa = person('oldMan', {
  pose: 'sit',
  mood: 'joy',
  acts: { animation: { motion: 'lookAround', mood: 'joy' }, told: { motion: 'no', mood: 'sad' } },
});
/**
 * Used for grandpa4 in the yard, which is hidden until the ending. The bubble talkGrandpa is tied
 * to that figure and not to the seated ones.
 */
const standing = person('oldMan', { mood: 'joy', acts: { animation: { motion: 'wave', mood: 'joy' } } });
/**
 * Sad from the start, where grandpa turns sad only in his act told. He takes the same SEAT, so he
 * appears exactly where the old man sat.
 */
const disappointed = person('oldMan', {
  pose: 'sit',
  mood: 'sad',
  acts: { animation: { motion: 'no', mood: 'sad' } },
});
/**
 * Sits beside his grandfather in scenes 1 and 3. Scene 2 leaves him out, and the trolley stands
 * near his place there.
 */
const grandson = person('schoolboy', {
  pose: 'sit',
  mood: 'worried',
  acts: { animation: { motion: 'lookAround', mood: 'worried' } },
});
/**
 * The mood is the only thing that differs between the two uses, so hat and suit stay alike. The
 * figure aunt2 is built happy and the clue's portrait winking; #unmask plays wink on the figure,
 * which brings its face in line with the portrait.
 */
const auntIn = (mood: 'happy' | 'wink') =>
  person('mother', {
    hair: 'long',
    wears: 'suit',
    color: 'navy',
    mood,
    slots: { cap: { look: 'captainHat' } },
    acts: { animation: { motion: 'idle', mood: 'happy' }, wink: { motion: 'idle', mood: 'wink' } },
  });
/** He runs past with a tree. */
const chief = person('farmer', {
  mood: 'dizzy',
  slots: { tree: { icon: 'draw:tree', size: 330 } },
  acts: { animation: { motion: 'run', mood: 'dizzy' } },
});
/**
 * The same farmer after the run, without the tree slot of chief. In the yard the tree lies next to
 * him as a picture of its own, felled, turned by 80 degrees.
 */
const worn = person('farmer', { pose: 'floor', mood: 'dizzy', acts: { animation: { motion: 'no', mood: 'dizzy' } } });
/**
 * Seat back, sitter and seat front are all placed from this point, in that order, so he sits
 * inside the chair. Moving it moves him in every scene.
 */
const SEAT = [-215, -400] as const;
/**
 * The seat to the right, at the same height and 205 further on.
 */
const NEXT = [-10, -400] as const;
/**
 * Length of one round of scenery. It has to equal ROUND in the level class, which puts a layer
 * back by that much; with another value the trees would jump at each turn.
 */
const FAR = 900;

/** Things pass the window: the same ones again and again. */
const passing = (foot: number, size: number, ...things: PropName[]): Thing => {
  // Everything is laid out twice, so the second set is already in the window when the first has
  // left it.
  const places = [...things, ...things].map((thing, i) => {
    // Three things stand 300 apart: 0, 300 and 600, then 900, 1200 and 1500 for the second set.
    // The cow is second in its layer, hence at 300, the number the level class keeps as COW.
    // Another order or count in that layer would take the clue off the cow.
    const x = (i * FAR) / things.length;
    // The foot height in the name keeps the far and near layers of a scene apart, as in
    // passing120_0 and passing10_0.
    return [`passing${foot}_${i}`, picture(thing, { stands: [x, foot], size })] as const;
  });
  // Starts at -450, the START of the level class. A layer runs down to -1350 and is then moved up
  // by 900 to about -450, where the second set stood in the same places as the first does now. The
  // level code moves the group as a whole, so the built names need not be known to the type.
  return group(Object.fromEntries(places), { at: [-450, 0] }) as Thing;
};
/**
 * Split in two so that a figure can be listed between them and have the front of the seat before
 * it.
 */
const seats = {
  back: drawProp('planeSeat', { part: 'back', color: 'green' }),
  front: drawProp('planeSeat', { part: 'front', color: 'green' }),
};
/**
 * Does double duty in the first question, as reply to the wrong choice and as revive text, so it
 * has to read well in both.
 */
const WAITED = '爷爷等了七十年，你两站都等不了';
/**
 * Revive text for scenes 2 and 3.
 */
const GONE = '火车开走了，是否复活';

/** A row of cobs, each as far from the next. */
const drying = collage(...[0, 1, 2, 3, 4].map((i): Piece => ['icon:ear-of-corn', i * 56, 0, 74, 40]));
/** With a washing line from one side to the other. */
const ourYard = drawing(
  () =>
    rect(0, 0, 150, 170, '#c4e8f8') +
    rect(0, 150, 150, 166, '#a9d68c') +
    rect(22, 92, 106, 76, '#f3dfc4') +
    path('M8 96L75 40L142 96Z', '#d8755a') +
    rect(38, 112, 26, 56, '#a8653f') +
    rect(84, 112, 28, 26, '#8fc7e8') +
    line('0,176 75,184 150,176', '#7a5a48', 4),
  () => ({ x: 0, y: 0, width: 150, height: 316 }),
);
/**
 * Shared by the closed door and the open one, so that #openDoor can swap them without a shift. The
 * yard behind and the trousers on the line repeat x 290 in their own numbers and have to be moved
 * by hand.
 */
const DOOR = { stands: [290, -377], scale: 0.78 } as const;

/**
 * Order matters in the pictures: the passing layers and the runner youling come before the wall,
 * so they are seen through its windows only. The level class moves near1, far1, MoveBg and MoveBg2
 * by name. It also sets the x of the clue cow on each update, so the 185 written there is replaced
 * at once: with the layer at -450 the cow is at -150. What is hidden waits for an event: the
 * trousers for the door, aunt for the mask, sweat for the runner. The yard is in above so that it
 * covers the carriage at the end.
 */
export default clueHunt({
  id: 25483,
  name: '窗外倒退的影子',
  levelType: '暖心',
  view: { at: [0, -90], width: 740 },
  TimerNum: 300,
  teller: 'boy',
  bubbles: {
    talkGrandpa: { at: [-190, 80], who: 'grandpa4', mood: 'happy' },
    talkChief: { at: [200, -25], who: 'chief4', tail: 'right', mood: 'sad' },
  },
  lines: {
    whisper: ['', '二婶小声说：别出声，全村都在外面跑呢'],
    stopped: ['', '景色停了，窗外有人喊：歇会儿'],
    close: ['', '到站了', 2],
    win1: ['talkGrandpa', '首都真像咱家院子'],
    win2: ['talkGrandpa', '下回咱们坐飞机'],
    win3: ['talkChief', '飞机我可扛不动'],
  },
  vain: { aunt2: ['', '戴着口罩呢，认不出是谁'] },
  sounds: { door: { sound: 'door' }, puff: { sound: 'steps' } },
  scenes: {
    1: {
      title: '查查这趟火车',
      opens: ['爷爷一辈子没坐过火车\n今天我终于陪他坐上了', 3],
      picture: {
        meadow1: picture(backdrop('meadow')),
        far1: passing(120, 70, 'tree', 'tree', 'tree'),
        near1: passing(10, 130, 'tree', 'cow', 'fence'),
        wall1: picture('trainWall', { at: [0, -50] }),
        seat1: picture(seats.back, { stands: SEAT }),
        grandpa1: figure(grandpa, seatIn('planeSeat', SEAT, grandpa)),
        seat1Front: picture(seats.front, { stands: SEAT }),
        seat2: picture(seats.back, { stands: NEXT }),
        boy1: figure(grandson, seatIn('planeSeat', NEXT, grandson)),
        seat2Front: picture(seats.front, { stands: NEXT }),
      },
      clues: {
        ticket: clue(
          'icon:ticket',
          { at: [130, -404], size: 90 },
          '车票',
          '车票是手写的，座位写着：炕边',
          '点击地上的车票',
        ),
        timetable: clue(
          'icon:clipboard',
          { at: [0, 130], size: 76 },
          '时刻表',
          '发车时间：等二叔吃完饭',
          '点击两扇窗中间的时刻表',
        ),
        corn: clue(drying, { at: [60, 342], size: 280 }, '玉米', '行李架上晒着玉米，晒得挺整齐', '点击行李架上的玉米'),
        lunch: clue(
          'icon:takeout-box',
          { at: [230, -395], size: 100 },
          '盒饭',
          '盒饭一打开，是我妈的手艺',
          '点击地上的盒饭',
        ),
        speaker: clue(
          'icon:loudspeaker',
          { at: [150, -110], size: 96 },
          '广播',
          '广播报站先咳两声，跟村长一样',
          '点击墙上的广播',
        ),
        thermos: clue(
          'thermos',
          { stands: [325, -430], size: 70 },
          '暖壶',
          '热水随便喝，暖壶是我家的',
          '点击右下角的暖壶',
        ),
      },
      question: {
        asks: '这火车不对劲，告诉爷爷吗',
        right: '先不说',
        wrong: '现在就说',
        answer: WAITED,
        revive: WAITED,
      },
    },
    2: {
      title: '查查乘务员',
      opens: ['乘务员推着餐车来了\n戴着口罩，走路像我家亲戚', 3],
      picture: {
        meadow2: picture(backdrop('meadow')),
        wall2: picture('trainWall', { at: [0, -50] }),
        blindLeft: picture('blind', { at: [-185, 145], size: [300, 256] }),
        blindRight: picture('blind', { at: [185, 145], size: [300, 256] }),
        seat3: picture(seats.back, { stands: SEAT }),
        grandpa2: figure(grandpa, seatIn('planeSeat', SEAT, grandpa)),
        seat3Front: picture(seats.front, { stands: SEAT }),
        aunt2: figure(auntIn('happy'), { at: [215, -430], scale: 0.95 }),
        cart: picture('trolley', { stands: [20, -430], size: 190 }),
      },
      clues: {
        trolley: clue(
          'trolley',
          { stands: [20, -430], size: 190, unseen: true },
          '餐车',
          '餐车是我家床头柜，装了四个轮子',
          '点击餐车',
        ),
        pickles: clue(
          drawProp('sauceJar', { color: 'green' }),
          { at: [20, -170], size: 90 },
          '咸菜',
          '餐车只卖咸菜，十块，爷爷还到一毛',
          '点击餐车上的咸菜',
        ),
        hammer: clue(
          'icon:hammer',
          { at: [0, 90], size: 84 },
          '安全锤',
          '安全锤是二叔的，昨天还砸过核桃',
          '点击墙上的锤子',
        ),
        cap: clue(
          byItself({ look: 'captainHat' }),
          { at: [215, 55], size: 135, unseen: true },
          '大檐帽',
          '帽子里面写着：庙会专用',
          '点击乘务员的帽子',
        ),
        aunt: clue(
          portrait(auntIn('wink')),
          { at: [215, -30], size: 110, unseen: true, of: 'aunt2', hidden: true },
          '乘务员',
          '乘务员是我二婶，她冲我眨眼',
          '拖开乘务员的口罩，|点击乘务员的脸',
        ),
      },
      above: { kouzhaoDrag: picture('faceMask', { at: [215, -62], size: [124, 72] }) },
      question: {
        asks: '爷爷问开到哪了，怎么说',
        right: '快到首都了',
        wrong: '还在村口',
        answer: '还在村口呀，那我先回去把猪喂了',
        revive: GONE,
      },
    },
    3: {
      title: '看看窗外的影子',
      opens: ['窗外的树一直往后退\n退着退着，打了个喷嚏', 3],
      picture: {
        meadow3: picture(backdrop('meadow')),
        MoveBg2: passing(120, 70, 'tree', 'tree', 'tree'),
        MoveBg: passing(10, 130, 'tree', 'cow', 'fence'),
        youling: figure(chief, { at: [350, -190], scale: 0.65, hidden: true }),
        wall3: picture('trainWall', { at: [0, -50] }),
        pane: area([250, 210], { at: [185, 145] }),
        seat4: picture(seats.back, { stands: SEAT }),
        grandpa3: figure(grandpa, seatIn('planeSeat', SEAT, grandpa)),
        seat4Front: picture(seats.front, { stands: SEAT }),
        seat5: picture(seats.back, { stands: NEXT }),
        boy3: figure(grandson, seatIn('planeSeat', NEXT, grandson)),
        seat5Front: picture(seats.front, { stands: NEXT }),
        doorway: picture(drawProp('door', { open: 1, beyond: '#bfe6a8' }), { ...DOOR, hidden: true }),
        home3: picture(ourYard, { at: [290, -213], size: [154, 324], hidden: true }),
      },
      clues: {
        laundry: clue(
          'icon:jeans',
          { at: [290, -281], size: 96, hidden: true },
          '裤子',
          '车门外是我家院子，还晾着我的裤子',
          '右滑右边的车门，|点击裤子',
        ),
        tree: clue(
          'tree',
          { at: [-185, 130], size: 250, unseen: true, of: 'pane' },
          '树',
          '这棵树过去八回了，还换了个肩膀',
          '点击窗外的树',
        ),
        cow: clue(
          'cow',
          { at: [185, 120], size: 280, unseen: true },
          '牛',
          '牛是倒着走的，后面有人拽着',
          '点击窗外的牛',
        ),
        map: clue(
          'icon:world-map',
          { at: [0, 130], size: 76 },
          '路线图',
          '下一站李家，再下一站还是李家',
          '点击两扇窗中间的路线图',
        ),
        fan: clue('fan', { stands: [110, -430], size: 76 }, '电风扇', '窗缝里的风，三档，还会摇头', '点击地上的电风扇'),
        sheet: clue(
          'steelSheet',
          { at: [190, -380], size: 100 },
          '铁皮',
          '轰隆轰隆的声音，是三叔在晃铁皮',
          '点击地上的铁皮',
        ),
        sweat: clue(
          'icon:sweat-droplets',
          { at: [110, 70], size: 84, hidden: true },
          '汗',
          '飘过去的是村长，扛着树，喘得像火车头',
          '点击右边窗上的汗',
        ),
      },
      above: {
        men: picture('door', DOOR),
        yard: group(
          {
            village3: picture(backdrop('village')),
            grandpa4: figure(standing, { at: [-215, -430], scale: 0.95 }),
            felled: picture('tree', { at: [40, -390], angle: 80, size: 190 }),
            chief4: figure(worn, { at: [215, -430], scale: 0.95 }),
          },
          { hidden: true },
        ),
      },
      question: {
        asks: '火车停了，跟爷爷怎么说',
        right: '到站了',
        wrong: '都是假的',
        answer: '全村跑了一下午，你四个字就给说没了',
        comes: 'chiefTired',
        revive: GONE,
      },
    },
  },
  wrong: {
    grandpaWaits: figure(disappointed, { ...seatIn('planeSeat', SEAT, disappointed), hidden: true }),
    chiefTired: figure(worn, { at: [0, -480], scale: 1.25, hidden: true }),
  },
  kill: struckBy('icon:locomotive'),
});
