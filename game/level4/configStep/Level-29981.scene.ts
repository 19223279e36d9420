// A mountain of bowls, and everybody washes as he can: the dog, the rain, grandfather's foot bath, a burst
// pipe. Who borrows a bowl must give it back clean. Then somebody has to say which one the dog has had.

import { group as drawn, oval } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { doorScene } from './doorCheck.scene.ts';

/**
 * Keeps a piece out of view until the step or opener in its after_ name is done. On a group it
 * covers all that is inside, so the neighbour and her open door need no mark of their own.
 */
const hidden = true;
/**
 * Where mother and the boy stand. Grandfather is placed 20 lower and the washing machine 30 lower,
 * at -355 and -365, and both move with it; the basin at -365 is a fixed number and would stay
 * behind if only this line changed.
 */
const FLOOR = -335;
/**
 * The one bowl from which the dirty and the clean ones are made, so a bowl keeps its shape when it
 * has been washed.
 */
const bowl = drawProp('bowl');
/**
 * The leftovers are painted after the bowl and so lie on top of it. Their places are in the bowl's
 * own coordinates, where y grows downwards: the ovals at -66 and -68 lie higher than those at -36
 * and -34. Taking over the box of the plain bowl makes both come out equally large at the same
 * size.
 */
const dirty = drawing(
  () =>
    drawn('translate(0 0)', bowl.svg()) +
    oval(-26, -66, 16, 6, '#a8642a') +
    oval(12, -68, 20, 6, '#c0392b') +
    oval(30, -36, 9, 14, '#8a4a22') +
    oval(-14, -34, 7, 10, '#8a4a22'),
  bowl.box,
);
/**
 * A washed bowl with its sparkle, as one hidden group, so that both appear together under the
 * after_ key of a step. The sparkle sits 24 to the right and 24 up, whatever the size:
 * clean([-285, 52], 56) puts the bowl at (-285, 52) and the sparkle at (-261, 76). For a much
 * smaller bowl the offset is too wide, which is why after_11 writes its group out with a sparkle
 * of 26.
 */
const clean = ([x, y]: readonly [number, number], size = 66) =>
  group(
    { wan: picture(bowl, { at: [x, y], size }), liang: picture('icon:sparkles', { at: [x + 24, y + 24], size: 36 }) },
    { hidden },
  );

/** Out of the water pistol. */
const jet = drawing(() =>
  [
    [-12, 0, 90],
    [-40, 3, 78],
    [-66, 15, 52],
    [-86, 37, 34],
    [-101, 66, 22],
    [-112, 98, 14],
    [-119, 132, 8],
  ]
    .map(([x, y, turn]) => drawn(`translate(${x} ${y}) rotate(${turn})`, oval(0, 0, 6, 12, '#4db8f0')))
    .join(''),
);

/**
 * She is a target for bowls only in vain, with one answer before step 2 and another once she has
 * washed her own at the sink. Her shock at win3 goes with her line that she cannot tell the bowls
 * apart.
 */
const mother = person('mother', {
  mood: 'bored',
  slots: { weiqun: { icon: 'draw:apron', at: 'chest', size: 160 } },
  acts: {
    animation: { motion: 'handsOnHips', mood: 'bored' },
    at_2: { motion: 'still', mood: 'happy' },
    at_win: { motion: 'clap', mood: 'joy' },
    at_win3: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * The basin is listed after him, so it covers his feet. The area of step 5 reaches from -210 - 165
 * = -375 to -210 + 165 = -45 and takes in man and basin, so a bowl may be dropped on either. He
 * turns sick at win3, when it is plain that the dog's bowl cannot be found.
 */
const grandpa = person('oldMan', {
  pose: 'sit',
  mood: 'happy',
  slots: { seat: { look: 'stool' } },
  acts: { at_5: { motion: 'still', mood: 'love' }, at_win3: { motion: 'still', mood: 'sick' } },
});
/**
 * His figure is mirrored by the scale of -0.78, so that he shoots to the left, where the jet and
 * the two bowls are. He takes two bowls over one area: 8 is behind 7, and the clean bowls appear
 * side by side at x -135 and x -82. The jet starts with step 7 and ends at win3, when his act
 * changes to shock.
 */
const boy = person('boy', {
  mood: 'joy',
  slots: { qiang: { icon: 'water-pistol', at: 'handRight', size: 90 } },
  acts: {
    at_7: { motion: 'still', mood: 'joy' },
    at_8: { motion: 'still', mood: 'smug' },
    at_win3: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * He sleeps until the bone is carried onto him; at_gutou wakes him, and step 1 lies behind that
 * opener. Before it a bowl gets the hint about the bone from before_gutou in vain. The last
 * closing line is his, so at_win4 has to keep that number.
 */
const dog = animal('dog', {
  mood: 'asleep',
  acts: {
    at_gutou: { motion: 'still', mood: 'hungry' },
    at_1: { motion: 'eat', mood: 'love' },
    at_win4: { motion: 'still', mood: 'smug' },
  },
});
/**
 * She stands in the group after_men beside an open door with the same foot and scale as the closed
 * one, so the door seems to open in its place. The bowl she gets in step 9 stays a dirty one, in
 * keeping with her promise to wash it before she returns it.
 */
const neighbour = person('oldWoman', {
  color: 'orange',
  mood: 'happy',
  acts: { at_9: { motion: 'wave', mood: 'joy' } },
});

/**
 * There are thirteen steps for twelve bowls, because step 10 is a tap on the fan and uses none.
 * Step 13 comes first and lays a dirty bowl before the fan; 10 is behind it, and its tap ends the
 * group before_10 with the resting fan and that bowl. Only 10 has tips, and they cover both moves.
 * In vain, the words dry and again are keys of lines, so they must be renamed in both places. Step
 * 6 shows its clean bowl through gets, which is why jing has no after_6.
 */
export default doorScene({
  id: 29981,
  name: '碗堆成山了',
  title: '帮助洗完全部的碗',
  set: { doubleTapSeconds: 0.25, swipeReach: 30 },
  levelType: '搞笑',
  view: { at: [0, -110], width: 750 },
  bubbles: {
    talk1: { at: [-150, 55], who: 'mama' },
    talk2: { at: [190, -270], who: 'gou', tail: 'right', voice: 'monster' },
    talk3: { at: [100, -75], who: 'nanhai' },
    talk4: { at: [-280, -90], who: 'yeye' },
    talk5: { at: [285, 60], who: 'linju', tail: 'right' },
  },
  lines: {
    start: ['talk1', '过完年，碗堆得跟山一样'],
    start2: ['talk1', '谁沾水谁洗'],
    win: ['talk1', '全洗完了，开饭'],
    win2: ['talk3', '妈，哪个是狗舔的'],
    win3: ['talk1', '都一样亮，我也认不出'],
    win4: ['talk2', '我记得，我不说'],
    again: ['talk1', '这儿洗过了，换个地方'],
    dry: ['talk1', '还没水呢，先把水龙头抬上去'],
  },
  vain: {
    chuang: ['talk1', '外头下雨呢，窗户打开才淋得到'],
    men: ['talk1', '门外有人敲半天了，先开门'],
    longtou: 'dry',
    before_longtou: { guan: { gold: 'dry' } },
    xiyiji: ['talk1', '洗衣机门还关着'],
    before_gutou: { gou: ['talk1', '狗睡着呢，拿骨头叫它'] },
    liefeng: ['talk1', '墙里有水声，就差一锤子'],
    before_2: { mama: { gold: ['talk1', '谁沾水谁洗，我可没沾'] } },
    mama: { gold: ['talk1', '我洗过一个了，别想赖给我'] },
    after_1: { gou: { gold: 'again' } },
    after_2: { shuichi: { gold: 'again' } },
    after_3: { shuiguan: { gold: 'again' } },
    after_4: { gang: { gold: 'again' } },
    after_5: { yeye: { gold: 'again' }, pen: { gold: 'again' } },
    after_8: { nanhai: { gold: 'again' } },
    after_12: { huasa: { gold: 'again' } },
    jing: { gold: 'again' },
  },
  handsOut: 'last',
  tray: { what: dirty, count: 12, size: 104, heap: [0, -560] },
  letsIn: false,
  room: {
    kitchen: picture(backdrop('room'), { tint: '#dff2ea' }),
    huasa: picture(drawProp('shower', { on: 1 }), { at: [-150, 260], size: 100 }),
    jia: picture('wallShelf', { at: [-285, 165], size: 170 }),
    gang: picture('fishTank', { stands: [-285, 180], size: 130 }),
    jia2: picture('wallShelf', { at: [-150, 176], size: 100 }),
    jia3: picture('wallShelf', { at: [170, 176], size: 110 }),
  },
  openers: {
    gutou: {
      by: 'carry',
      was: 'icon:bone',
      at: [-80, -430],
      size: 84,
      onto: 'gou',
      front: true,
      says: ['talk2', '谁喊我，有活还是有肉'],
    },
    longtou: { by: 'up', was: [130, 130], at: [-285, 50], size: [130, 130], says: '水来了，就这一个龙头' },
    chuizi: {
      by: 'carry',
      was: 'icon:hammer',
      at: [-315, -480],
      size: 96,
      onto: 'liefeng',
      works: 'hit',
      front: true,
      says: '墙里那根水管，总算找到了',
    },
    chuang: {
      by: 'double',
      was: 'window',
      now: [drawProp('window', { open: 1 }), 150],
      at: [10, 260],
      size: 152,
      says: '雨挺大，别浪费了',
    },
    men: {
      by: 'double',
      was: 'door',
      stands: [295, -235],
      scale: 0.85,
      says: ['talk5', '我想借个碗'],
    },
    xiyiji: {
      by: 'double',
      was: 'washingMachine',
      now: drawProp('washingMachine', { open: 1 }),
      stands: [-15, FLOOR - 30],
      scale: 0.52,
      says: '还有袜子在里头，挤挤',
    },
  },
  scene: {
    before_longtou: group({ guan: picture('sink', { at: [-285, 0], size: 150 }) }),
    after_longtou: group({ shuichi: picture(drawProp('sink', { on: 1 }), { at: [-285, 0], size: 150 }) }, { hidden }),
    yu: picture('rain', { at: [5, 217], size: 56 }),
    before_chuizi: group({ liefeng: picture('crack', { at: [160, 270], size: 110 }) }),
    after_chuizi: group(
      { shuiguan: picture(drawProp('pipe', { broken: 1 }), { at: [160, 270], size: 140 }) },
      { hidden },
    ),
    after_men: group(
      {
        men1: picture(drawProp('door', { open: 1 }), { stands: [295, -235], scale: 0.85 }),
        linju: figure(neighbour, { at: [290, -240], scale: 0.7 }),
      },
      { hidden },
    ),
    yeye: figure(grandpa, { at: [-280, FLOOR - 20], scale: 0.74 }),
    pen: picture(drawProp('basin', { full: 1 }), { at: [-280, -365], size: 140 }),
    mama: figure(mother, { at: [-150, FLOOR], scale: 0.84 }),
    nanhai: figure(boy, { at: [100, FLOOR], scale: [-0.78, 0.78] }),
    before_win3: group({ after_7: picture(jet, { at: [-58, -290], hidden }) }),
    gou: figure(dog, { at: [195, -430], scale: 0.48 }),
    before_10: group({
      shan: picture('fan', { stands: [325, -455], size: 110 }),
      after_13: picture(dirty, { at: [245, -430], size: 66, hidden }),
    }),
    jing: group({
      after_1: clean([140, -430]),
      after_2: clean([-285, 52], 56),
      after_3: clean([170, 203], 60),
      after_4: clean([-285, 215], 56),
      after_5: clean([-280, -335], 60),
      after_7: clean([-135, -400], 50),
      after_8: clean([-82, -400], 50),
      after_9: picture(dirty, { at: [250, -90], size: 56, hidden }),
      after_11: group(
        {
          wazi: picture('icon:socks', { at: [-36, -306], size: 36 }),
          wan: picture(bowl, { at: [-14, -324], size: 42 }),
          liang: picture('icon:sparkles', { at: [2, -310], size: 26 }),
        },
        { hidden },
      ),
      after_12: clean([-150, 203], 60),
    }),
  },
  steps: [
    {
      id: 1,
      tips: '拖动骨头给狗，再|拖动碗给狗',
      says: ['talk2', '比洗洁精亮，还没泡沫'],
      area: [120, 150, { at: [195, -365] }],
      behind: 'gutou',
    },
    {
      id: 2,
      tips: '上滑水龙头，|拖动碗到水池',
      says: '我也洗一个，规矩是我定的',
      area: [140, 170, { at: [-285, 10] }],
      behind: 'longtou',
    },
    {
      id: 3,
      tips: '拖动锤子到墙缝，再|拖动碗到墙上的水',
      says: '水管是漏了点，水压真大',
      area: [130, 130, { at: [160, 270] }],
      behind: 'chuizi',
    },
    {
      id: 4,
      tips: '拖动碗到鱼缸',
      says: '鱼说今天的水，有红烧肉味',
      area: [140, 110, { at: [-285, 230] }],
    },
    {
      id: 5,
      tips: '拖动碗给泡脚的爷爷',
      says: ['talk4', '泡个脚，顺便泡个碗'],
      area: [160, 330, { at: [-280, -210] }],
    },
    {
      id: 6,
      tips: '双击打开窗户，|拖动碗到雨里',
      says: '老天爷洗的，不收水费',
      area: [150, 150, { at: [10, 260] }],
      at: [10, 225],
      gets: [bowl, 60],
      behind: 'chuang',
    },
    {
      id: 7,
      tips: '拖动碗给拿水枪的男孩',
      says: ['talk3', '隔空洗碗，射程三米'],
      area: [120, 290, { at: [105, -180] }],
      gone: true,
    },
    {
      id: 8,
      tips: '再拖动一个碗给拿水枪的男孩',
      says: ['talk3', '再来一个，子弹还多着'],
      area: [120, 290, { at: [105, -180] }],
      gone: true,
      behind: 7,
    },
    {
      id: 9,
      tips: '双击打开门，|拖动碗给邻居',
      says: ['talk5', '借我呀，还的时候一定洗好'],
      area: [130, 260, { at: [285, -110] }],
      behind: 'men',
    },
    {
      id: 13,
      says: '这碗谁也不想碰，吹走吧',
      area: [120, 175, { at: [315, -383] }],
    },
    {
      id: 10,
      tips: '拖动碗到风扇前，|点击风扇',
      says: '吹到隔壁去了，归他们洗',
      by: 'tap',
      area: [130, 140, { at: [325, -400] }],
      on: [325, -455],
      size: 110,
      now: [drawProp('fan', { on: 1 }), 165],
      behind: 13,
    },
    {
      id: 11,
      tips: '双击打开洗衣机，|拖动碗到洗衣机',
      says: '跟袜子一起转，脱水特别干',
      area: [120, 130, { at: [-15, -300] }],
      behind: 'xiyiji',
    },
    {
      id: 12,
      tips: '拖动碗到花洒',
      says: '碗洗个澡，还想抹沐浴露',
      area: [110, 170, { at: [-150, 250] }],
    },
  ],
});
