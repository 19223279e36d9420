// Somebody plays the piano when the lights are out. The husband, who says he golfs, has lessons from a girl of six.

import { dot, path, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, moving, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  collage,
  cover,
  figure,
  group,
  photoOf,
  picture,
  portrait,
  seatIn,
  words,
} from '../../../workshop/kit/index.ts';
import { clue, clueHunt, struckBy, written } from './clueHunt.scene.ts';

/**
 * In the bedroom she is wife1, in the living room scene3_nv, who also speaks the last line through
 * talkWife. There she starts hidden at x -600 in her running act. The view is 735 wide around x
 * -5, so its left edge lies near -372 and she is well outside it, ready to come in from the left.
 */
const wife = person('beauty', {
  wears: 'pyjamas',
  color: 'purple',
  acts: {
    animation: { motion: 'think', mood: 'worried' },
    found: { motion: 'run', mood: 'joy' },
    moved: { motion: 'clap', mood: 'love' },
  },
});
/**
 * The 'desk' pose is what seats him: seatIn takes this same person to work out his place in the
 * crate, and the clue for finding him uses his portrait. Changing pose or build therefore affects
 * how he fits between the two halves of the box, not just how he looks.
 */
const husband = person('clerk', {
  hair: 'balding',
  wears: 'casual',
  color: 'white',
  mood: 'scared',
  pose: 'desk',
  acts: { animation: { motion: 'drive', mood: 'scared' }, shy: { motion: 'still', mood: 'shy' } },
});
/**
 * The couple is described anew here with happy faces, not taken from wife and husband. His hair,
 * clothes and colour repeat those of the husband, so a change there has to be made here too, or
 * the man in the picture stops matching the one in the box.
 */
const wedding = photoOf([
  person('beauty', { mood: 'joy' }),
  person('clerk', { hair: 'balding', wears: 'casual', color: 'white', mood: 'joy' }),
]);
/**
 * She appears twice, as girl3 in the living room and larger, at scale 1.5, as the figure of the
 * lost game. The candy of the clue 'fee' is tied to girl3 and placed at [-105, -215] to lie in her
 * outstretched hand, so another motion or position for her leaves the candy hanging in the air.
 */
const teacher = person('schoolgirl', {
  hair: 'braid',
  mood: 'smug',
  acts: { animation: { motion: 'point', mood: 'angry' } },
});
/** What hangs out under the lid. */
const toe = drawing(
  () =>
    shape('-28,-84,0 25,-84,0 24,-62 60,-40 68,-14 44,0 -6,0 -30,-20', '#4a9bff') +
    shape('42,-50 62,-38 68,-14 44,0 34,-2', '#3b5bdb') +
    shape('-28,-40 -8,-30 -2,0 -24,-8', '#3b5bdb'),
);
/**
 * Four places on one glove, measured from the middle of the pair. The other glove gets them by
 * turning the sign of x, so [29, 35] also gives [-29, 35]. This relies on the drawing of the
 * gloves being symmetrical about x 0; if that drawing changes, these numbers have to be measured
 * again.
 */
const FINGERTIPS = [
  [29, 35],
  [43, 47],
  [57, 49],
  [71, 37],
] as const;
/**
 * Drawn around its own origin so that the collage can put it on a fingertip by that point's
 * coordinates alone. With a radius of 5 it is 10 wide, and neighbouring fingertips are 14 apart in
 * x, so the holes stay separate.
 */
const hole = drawing(() => dot(0, 0, 5, '#c98d66'));
/**
 * The gloves come first and the holes after them, so that the holes lie on top. Two sides times
 * four fingertips make eight entries, and flatMap joins them into one flat list for the spread.
 * The inner 'as const' keeps each entry a tuple of drawing, x and y; without it TypeScript would
 * infer a plain array of mixed values. As one drawing the whole is then sized to 112 in the clue.
 */
const golfGloves = collage(
  [drawProp('gloves', { color: 'white' }), 0, 0],
  ...[-1, 1].flatMap(side => FINGERTIPS.map(([x, y]) => [hole, side * x, y] as const)),
);
/** Its cord ends in the air. */
const unplugged = collage(
  ['icon:headphone', 0, 0, 84],
  [
    drawing(
      () =>
        path('M4 30C4 62 40 62 40 34V18', 'none', 'stroke="#d8434f" stroke-width="5" stroke-linecap="round"') +
        rect(34, 2, 12, 18, '#ffc83d', 3),
      () => ({ x: 0, y: 0, width: 48, height: 60 }),
    ),
    -14,
    -14,
    46,
  ],
);
/**
 * The crate's place, shared by its shut form, its open halves and the man inside. The halves add 7
 * and 17 and so stand at [157, -403], an offset that goes with this scale and makes them meet the
 * shut crate. The drop area for the ball and the clue for finding him take just the x from here;
 * their heights, -340 and -215, are literal, as is the whole position of the sock, so moving the
 * crate means moving those as well.
 */
const BOX = [150, -420] as const;
/**
 * Used for the shut crate, both open halves and the seat. If one of them had another scale, the
 * box would jump when it opens or he would sit beside his place in it.
 */
const BOX_SCALE = 0.85;
/**
 * One text for the questions of all three scenes, so losing in any of them offers the same
 * revival.
 */
const AGAIN = '您被留下来练琴了，是否复活';

/**
 * In the study the dark cover lies above the clues and would dim them, so scene2_dark repeats eyes
 * and phone on top of it at the same places and sizes as the clues 'glow' and 'ring'; 'through'
 * lets taps reach those beneath. Move a clue and its copy together. Nine of the eleven clues there
 * can be found with the light on, so the five needed for the dark are within reach. The living
 * room has ten, and he is the one that waits for the other nine. In its hall of pieces he sits
 * listed between boxBack and boxFront, which puts him inside the crate.
 */
export default clueHunt({
  id: 23977,
  name: '关灯后的琴声',
  levelType: '暖心',
  view: { at: [-5, -100], width: 735 },
  TimerNum: 300,
  teller: 'woman',
  bubbles: {
    talkHusband: { at: [270, -235], who: 'scene3_man', tail: 'right', mood: 'sad' },
    talkWife: { at: [40, 110], who: 'scene3_nv', mood: 'happy' },
  },
  lines: {
    dark: ['', '线索够五条，我才敢关灯'],
    win1: ['talkHusband', '明天你生日，我就学会了这一首'],
    win2: ['talkWife', '小星星弹成这样，也就我听得出来'],
  },
  vain: {
    light_turn_off: 'dark',
    lampOff: ['', '灯我够不着，开关在墙上'],
    golf: ['', '等线索找齐了，我一杆把球打进箱子'],
    song_top_box: ['', '箱子里有人哼小星星，盖子打不开'],
    vent: ['', '风口里没人，琴声往下飘了'],
    piano2: ['', '琴在这儿，弹琴的呢'],
  },
  sounds: { piano: { sound: 'sparkle' }, click: { sound: 'pop' }, glass: { sound: 'crash' } },
  scenes: {
    1: {
      title: '查查半夜的琴声',
      opens: ['我家没有钢琴\n可一关灯，就有人弹小星星', 3],
      picture: {
        bedroom: picture(backdrop('bedroom', 'night', ['lamp'])),
        wife1: figure(wife, { at: [-235, -430], scale: 0.92 }),
        vent: picture('vent', { at: [-40, 300], size: 110 }),
      },
      clues: {
        bed: clue('pillow', { at: [20, -170], size: 110 }, '枕头', '老公那半边床是凉的', '点击床上的枕头'),
        wind: clue(
          'icon:musical-notes',
          { at: [-40, 230], size: 84 },
          '琴声',
          '琴声从风口飘出来，跑调了',
          '点击风口下面的音符',
        ),
        lamp: clue(
          'lamp',
          { stands: [254, -108], size: 140 },
          '台灯',
          '台灯一亮琴声就停，弹琴的怕羞',
          '点击床头的台灯',
        ),
        bag: clue(
          'icon:flag-in-hole',
          { at: [280, -404], size: 110 },
          '高尔夫',
          '他说天天打高尔夫，球洞在家里地板上',
          '点击右下角的球洞',
        ),
        chat: clue(
          drawProp('phone', { on: 1 }),
          { at: [170, -404], size: 74 },
          '短信',
          '他的手机亮了，有人催他交作业',
          '点击地上的手机，|看完再点一下',
          {
            large: picture(drawProp('phone', { chat: [-1, 1, -1], high: 760 }), { at: [0, 20], size: 420 }),
            said1: words('今天练了吗', { letters: 32 }, { at: [-19, 221] }),
            said2: words('老师，我手疼', { letters: 32 }, { at: [-9, 96] }),
            said3: words('手疼也要练', { letters: 32 }, { at: [5, -23] }),
          },
        ),
      },
      question: { asks: '琴声又响了，在书房那边', right: '关灯，悄悄过去', answer: '嘘', revive: AGAIN },
    },
    2: {
      title: '搜查他的书房',
      opens: ['书房锁了三个月\n他说里面放的是客户的合同', 3],
      picture: {
        study: picture(backdrop('office', 'night')),
        lampOff: picture('ceilingLamp', { at: [-40, 349], scale: 1.1 }),
        lampOn: picture(drawProp('ceilingLamp', { on: 1 }), { at: [-40, 250], scale: 1.1 }),
        switchOff: picture('lightSwitch', { at: [150, 60], size: 80 }),
        guizi: picture('cupboard', { stands: [-260, -384], scale: 0.85 }),
        guizi_open: picture(drawProp('cupboard', { open: 1 }), { stands: [-260, -384], scale: 0.85, hidden: true }),
        piano2: picture('icon:musical-keyboard', { at: [40, -200], size: 240 }),
      },
      clues: {
        cup: clue(
          'icon:beverage-box',
          { stands: [-300, -198], size: 74 },
          '果汁',
          '锁了三个月的书房，有盒果汁，吸管咬扁了',
          '点击柜子上的果汁',
        ),
        stars: clue(
          'icon:star',
          { at: [230, 200], size: 90 },
          '星星',
          '窗上贴了颗星星，不是奖给他的',
          '点击窗户上的星星',
        ),
        poem: clue(
          'icon:memo',
          { at: [-260, 150], size: 90 },
          '评语',
          '老师给他写了评语，还挺客气',
          '点击窗户上的评语，|看完再点一下',
          written('态度很好\n手指像\n擀面杖'),
        ),
        stool: clue(
          'stool',
          { stands: [250, -421], scale: 0.85 },
          '小凳子',
          '这凳子这么矮，坐的是谁',
          '点击右下角的凳子',
        ),
        score: clue(
          'exerciseBook',
          { at: [40, -60], size: 110 },
          '琴谱',
          '琴谱第二页写着：明天弹给老婆听',
          '左滑琴谱翻页，|看完再点一下',
          {
            ...written('第二页\n明天弹给\n老婆听'),
            titlePage: picture(drawProp('exerciseBook', { high: 690 }), { at: [0, 60] }),
          },
        ),
        plaster: clue(
          'icon:adhesive-bandage',
          { at: [-90, -404], size: 84 },
          '创可贴',
          '一盒十张创可贴，就剩这一张了',
          '点击地上的创可贴',
        ),
        gloves: clue(
          golfGloves,
          { at: [-275, -310], size: 112, hidden: true },
          '手套',
          '高尔夫手套是新的，只有指尖磨破了',
          '左滑柜子，|点击手套',
        ),
        headphones: clue(unplugged, { at: [15, -404], size: 84 }, '耳机', '他戴着耳机练的，线没插上', '点击地上的耳机'),
        contract: clue(
          'icon:page-with-curl',
          { at: [50, 170], size: 90 },
          '合同',
          '客户的合同就一条：每天练两小时',
          '点击窗户上的合同',
        ),
        glow: clue(
          'icon:eyes',
          { at: [-102, 78], size: 84, hidden: true },
          '眼睛',
          '关了灯，电脑后面有双眼睛',
          '找到五条线索，|关灯，|点击眼睛',
        ),
        ring: clue(
          'icon:mobile-phone',
          { at: [120, -404], size: 80, hidden: true },
          '闹钟',
          '手机定了闹钟：老婆睡着，开始',
          '关灯，|点击亮起来的手机，|看完再点一下',
          {
            alarm: picture(drawProp('phone', { show: 'alarm-clock', high: 700 }), { at: [0, 40] }),
            alarmWords: words('老婆睡着\n开始', { letters: 46 }, { at: [0, -180], size: [300, 130] }),
          },
        ),
      },
      above: {
        yepu_move: area([150, 130], { at: [40, -60] }),
        light_turn_off: picture(drawProp('lightSwitch', { on: 1 }), { at: [150, 60], size: 80 }),
        scene2_dark: group(
          {
            night: cover({ opacity: 130 }),
            stares: picture('icon:eyes', { at: [-102, 78], size: 84 }),
            shines: picture('icon:mobile-phone', { at: [120, -404], size: 80 }),
          },
          { hidden: true, through: true },
        ),
      },
      question: {
        asks: '他到底在书房学什么',
        right: '学钢琴',
        wrong: '学做生意',
        answer: '生意？我六岁，我只教钢琴',
        revive: AGAIN,
      },
    },
    3: {
      title: '把他找出来',
      opens: ['老师说他刚才还在\n一听见我的脚步声，人就没了', 3],
      picture: {
        living: picture(backdrop('livingRoom', 'night')),
        piano3: picture('icon:musical-keyboard', { at: [-60, -240], size: 230 }),
        girl3: figure(teacher, { at: [-265, -430], scale: 1 }),
        scene3_nv: figure(wife, { at: [-600, -445], scale: 0.9, starts: 'found', hidden: true }),
        laji_w: picture(drawProp('bin', { tipped: 1 }), { stands: [-170, -420], scale: 0.6, hidden: true }),
        door_open: picture(drawProp('drawers', { open: 2 }), { stands: [300, -264], scale: 0.7, hidden: true }),
        boxBack: picture(drawProp('crate', { open: 1, part: 'back' }), {
          stands: [BOX[0] + 7, BOX[1] + 17],
          scale: BOX_SCALE,
          hidden: true,
        }),
        scene3_man: figure(husband, { ...seatIn('crate', BOX, husband, BOX_SCALE), hidden: true }),
        boxFront: picture(drawProp('crate', { open: 1, part: 'front' }), {
          stands: [BOX[0] + 7, BOX[1] + 17],
          scale: BOX_SCALE,
          hidden: true,
        }),
        xiangzi: figure(
          moving(
            { shut: 'crate', open: { what: drawProp('crate', { open: 1 }), hidden: true } },
            { animation: 'still', animation2: 'shake' },
          ),
          { at: BOX, scale: BOX_SCALE },
        ),
      },
      clues: {
        tie: clue(
          'icon:necktie',
          { at: [88, -404], size: 84 },
          '领带',
          '他为弹琴买了领带，可惜不会打',
          '点击地上的领带',
        ),
        rose: clue('icon:rose', { at: [165, 70], size: 90 }, '玫瑰', '玫瑰挂在墙上，他管这叫藏好了', '点击墙上的玫瑰'),
        photo: clue(wedding, { at: [60, 80], size: 96 }, '合影', '结婚照背面写着：她想听我弹琴', '点击墙上的合影'),
        card: clue(
          'icon:admission-tickets',
          { at: [300, -180], size: 84, hidden: true },
          '演奏会票',
          '抽屉里有张票：观众一名，我老婆',
          '左滑抽屉，|点击票',
        ),
        foot: clue(toe, { at: [205, -322], size: 84 }, '袜子', '箱子缝里夹着半只袜子', '点击箱子边的袜子'),
        cake: clue(
          'icon:shortcake',
          { at: [5, -106], size: 84 },
          '蛋糕',
          '琴上有块蛋糕，是留给我明天吃的',
          '点击琴上的蛋糕',
        ),
        fee: clue(
          'icon:candy',
          { at: [-105, -215], size: 80, of: 'girl3' },
          '学费',
          '一节课的学费是一颗糖',
          '点击老师手里的糖',
        ),
        paper: clue(
          'icon:page-facing-up',
          { at: [-58, -404], size: 76, hidden: true },
          '废纸',
          '废纸写着：老婆我爱你，后面划掉了',
          '左滑垃圾桶，|点击废纸',
        ),
        news: clue(
          'icon:newspaper',
          { at: [285, 130], size: 100 },
          '报纸',
          '报纸上有人登寻人启事：找会弹琴的',
          '点击右边墙上的报纸，|看完再点一下',
          {
            sheet3: picture(drawProp('icon:newspaper', { high: 420 }), { at: [0, 60] }),
            sheet3Words: words(
              '急招钢琴老师\n学生四十二岁，手笨',
              { letters: 44, color: '#ffffff' },
              { at: [0, -230] },
            ),
          },
        ),
        him: clue(
          portrait(husband),
          { at: [BOX[0], -215], size: 170, unseen: true, of: 'scene3_man', hidden: true },
          '老公',
          '箱子里的人小声弹着空气',
          '找齐九条线索，|拖动高尔夫球到箱子，|点击箱子里的他',
        ),
      },
      above: {
        laji_z: picture('bin', { stands: [-150, -420], size: 96 }),
        door_close: picture('drawers', { stands: [300, -264], scale: 0.7 }),
        drawer_top_box: area([140, 150], { at: [300, -178] }),
        song_top_box: area([160, 170], { at: [BOX[0], -340] }),
        golf: picture('icon:white-circle', { at: [20, -404], size: 64 }),
      },
      question: {
        asks: '他弹完了，好听吗',
        right: '好听',
        wrong: '再练练',
        answer: '听见没有，从头再来一百遍',
        revive: AGAIN,
      },
    },
  },
  wrong: { strict: figure(teacher, { at: [0, -520], scale: 1.5, hidden: true }) },
  kill: struckBy('icon:musical-keyboard'),
});
