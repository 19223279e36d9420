// Somebody in a red suit brings wedding sweets, and whoever takes some
// has to give money. A man barricades four rooms. It is his own wedding, and so
// the money comes to him.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, stepChoiceScene, touched } from './stepChoice.scene.ts';

/**
 * One description serves nan1 to nan4 and the groom on page 10002. The level class plays the acts
 * by name: hides during the knocking, flees when he runs for the next room or for the rope, cold
 * while the quilt is lifted off him in scene3, and caught once the visitor stands beside him. The
 * two at_ acts carry the ids of the last two lines told in winAnim, 10002_2 and 10002_3, so
 * renaming a line means renaming its act too.
 */
const host = person('man', {
  wears: 'pyjamas',
  mood: 'worried',
  acts: {
    hides: { motion: 'coverEars', mood: 'scared' },
    flees: { motion: 'sneak', mood: 'worried' },
    cold: { motion: 'shake', mood: 'cold' },
    caught: { motion: 'scared', mood: 'shocked' },
    at_10002_2: { motion: 'coverEyes', mood: 'shocked' },
    at_10002_3: { motion: 'clap', mood: 'joy' },
  },
});
/** He holds on to the rope. */
const swinger = person('man', {
  wears: 'pyjamas',
  acts: {
    animation: { motion: 'dangle', pose: 'hang', mood: 'joy' },
    tingles: { motion: 'shake', pose: 'hang', mood: 'dizzy' },
    caught: { motion: 'dangle', pose: 'hang', mood: 'shocked' },
  },
});
/**
 * The same man is bigSk, who comes in when a room was left open, and the visitor on page 10002, so
 * a change of clothes shows in both places. bigSk starts hidden at x 250, right in the doorway.
 * The level shows him only after the closed door is gone, glides him to x 150 and then plays
 * found.
 */
const visitor = person('man', {
  wears: 'suit',
  hair: 'slick',
  mood: 'happy',
  slots: {
    sweets: { icon: 'draw:gift', at: 'handLeft', size: 110, dy: -30 },
    rose: { icon: 'icon:rosette', at: 'chest', size: 70, dx: -34 },
  },
  acts: { animation: 'walk', found: { motion: 'wave', mood: 'joy' } },
});

/** So high above his feet he holds the rope. */
const HANDS = 520;
/**
 * The host stands here in scenes 1, 2 and 4; the kitchen gives him a spot of its own. It also has
 * to suit the swing in scene2, where nan2 is hidden and the swinger takes over. The rope hangs
 * from y 900, its hands group sits 670 below that, and his feet another HANDS lower: 900 - 670 -
 * 520 = -290. That is 40 above the -330 here, so he lifts off the floor a little when he takes the
 * rope.
 */
const FEET = [-60, -330] as const;
/**
 * The closed and the open door share this spot in each of the four rooms, so hiding one and
 * showing the other looks like a door swinging open. Knocking moves the closed door 8 to the left
 * and back to its first x each time, which leaves it in place after three knocks. The bar and the
 * plank are placed by hand at the same x of 250, and the brick at 225, so they have to be moved
 * along with the door.
 */
const DOOR = { stands: [250, -215] } as const;
/**
 * All four windows stand here, but what covers them does not take its place from this constant.
 * Paper, quilt and curtains each repeat x -235 with a y of about 100 and a size of their own, so
 * moving the window means moving those three as well. The bathroom window is drawn open and takes
 * no cover, since he leaves through it on the rope.
 */
const WINDOW = { stands: [-235, -40] } as const;
/**
 * Drawn once for open1 to open4, which start hidden. When he is caught, the level hides the closed
 * door together with bar, brick and plank, and then shows the open door of the current room, so
 * that no barrier is left hanging in an open doorway.
 */
const open = drawProp('door', { open: 1 });
/** Hangs from above, with a knot to hold on to. */
const rope = drawing(
  () => rect(-7, -400, 14, 590, '#c79a5b', 7) + rect(-16, 150, 32, 34, '#a87a3f', 14),
  () => ({ x: -50, y: -400, width: 100, height: 590 }),
);

/** The same in one piece, from its upper end down to the knot, once it is pulled down. */
const longRope = drawing(
  () => rect(-7, 0, 14, 930, '#c79a5b', 7) + rect(-16, 890, 32, 34, '#a87a3f', 14),
  () => ({ x: -50, y: 0, width: 100, height: 930 }),
);
/** It hangs from somewhere, however far it is pulled down. */
const ropeAbove = drawing(
  () => rect(-7, -200, 14, 400, '#c79a5b'),
  () => ({ x: -7, y: -200, width: 14, height: 400 }),
);

/**
 * Names here are a contract with the level class, which builds them from numbers. For room 2 it
 * looks up door2Box, nan2, open2 and safe2. A step id is the room followed by its place in the
 * room, and gap plus that id is the line told when the step is missing: without the brick, step 22
 * gives gap22. A new step therefore needs a gap line, and a new tool needs a line named like its
 * box without the ending, as broom and axe have. Each line names its bubble first and its words
 * second.
 */
export default stepChoiceScene({
  id: 28389,
  name: '把门堵死',
  title: '别让送喜糖的进来',
  closes: '10002_3',
  levelType: '动脑',
  view: { at: [60, 55], width: 640 },
  ready: '堵好了',
  sounds: { knock: { sound: 'knock' } },
  bubbles: {
    talk1: { at: [-60, 142], who: ['groom', 'nan1', 'nan3', 'nan2', 'nan4'] },
    talk2: {
      at: [200, 95],
      who: ['visitor', 'bigSk', 'door1Box', 'door2Box', 'door3Box', 'door4Box'],
      tail: 'right',
    },
  },
  vain: {
    nan1: 'talk',
    nan2: 'talk',
    nan3: 'talk',
    nan4: 'talk',
    door1Box: { pigBox: ['talk1', '他就是冲着它来的'], catBox: ['talk1', '它见谁都开门，靠不住'] },
    door2Box: { duckBox: ['talk1', '鸭子顶门，门顶鸭子'] },
    door3Box: { cakeBox: ['talk1', '拿蛋糕堵门，那是请他吃'] },
    door4Box: { pillowBox: ['talk1', '枕头太软，一推就开'] },
    sofa: ['talk1', '沙发一推嘎吱响，他准听见'],
    window4Box: { plankBox: ['talk1', '就一块木板，留给门'], pillowBox: ['talk1', '枕头太小，挡不住窗户'] },
    pigBox: ['talk1', '里面就剩八块，离八百差点'],
    duckBox: ['talk1', '它负责陪我，不负责打架'],
    cakeBox: ['talk1', '等他走了我再吃'],
    pillowBox: ['talk1', '这时候我哪睡得着'],
    catBox: ['talk1', '猫说它在放假'],
    brought: ['talk1', '这儿用不上，快找别的'],
  },
  lines: {
    '10001': ['talk2', '在家吗，我送喜糖来了'],
    '10001_2': ['talk1', '吃一颗糖，随八百块，门窗都堵上'],
    start2: ['talk2', '那我从后门进，别客气'],
    start2_2: ['talk1', '后门就在浴室，还好有根绳子'],
    start3: ['talk2', '厨房这门看着也挺好推'],
    start3_2: ['talk1', '我上个月都吃了八家喜糖了'],
    start4: ['talk2', '就剩卧室了，我数三下啊'],
    start4_2: ['talk1', '最后一扇门了，兄弟你顶住'],
    '10002': ['talk2', '新郎官，新娘都等急了'],
    '10002_2': ['talk1', '坏了，今天是我结婚'],
    '10002_3': ['talk1', '等下，那今天是我收八百'],
    '10003': ['talk2', '可算找到你了，快跟我走'],
    safe1: ['talk2', '门推不动，窗也看不见'],
    safe2: ['talk2', '里面黑漆漆的，真没人'],
    safe3: ['talk2', '怎么有扇门是凉的'],
    safe4: ['talk2', '门都钉上了，还真不想去呀'],
    gap11: ['talk2', '门没闩，我自己进来了'],
    gap12: ['talk2', '窗户没糊，我都看见你了'],
    gap21: ['talk2', '绳子够不着吧，我扶你'],
    gap22: ['talk2', '门没顶，绳子一荡，我接住你了'],
    gap23: ['talk2', '电没关，头发都竖起来了，真喜庆'],
    gap31: ['talk2', '这门后头啥也没有，谢谢啊'],
    gap32: ['talk2', '窗户没挡，你躲冰箱边上干嘛'],
    gap41: ['talk2', '窗帘没有，那我打个招呼'],
    gap42: ['talk2', '三，二，一，门开了'],
    broom: ['talk1', '窗户扫干净了，他看得更清楚'],
    axe: ['talk1', '门没事，我手麻了'],
    talk: ['talk1', '小点声，他耳朵可灵了'],
    drawer: ['talk1', '抽屉里还有团毛线'],
  },
  steps: [
    { id: 11, tips: '拖动木棍到门', says: ['talk1', '门闩上了，八百块保住了'] },
    { id: 12, tips: '拖动报纸到窗户', says: ['talk1', '糊上窗户，我今天好像有啥事'] },
    { id: 21, tips: '下滑绳子', says: ['talk1', '待会儿从这荡出窗，咋还麻手呢'] },
    { id: 22, tips: '拖动砖头到门', says: ['talk1', '盖房剩的，今天派上用场'] },
    { id: 23, tips: '长按电灯开关', says: ['talk1', '电关了，绳子不咬人了'] },
    { id: 31, tips: '右滑冰箱', says: ['talk1', '冰箱上贴着今天，今天咋了'] },
    { id: 32, tips: '拖动被子到窗户', says: ['talk1', '他要问，就说我在晒被子'] },
    { id: 41, tips: '下滑打开抽屉，|拖动毛线到窗户', says: ['talk1', '现织的窗帘，就是费手'] },
    { id: 42, tips: '拖动木板到门', says: ['talk1', '钉死了，这八百谁也别想拿'] },
  ],
  pages: {
    '10002': {
      hall: picture(backdrop('weddingRoom')),
      bride: figure(person('bride', { mood: 'smug' }), { at: [-265, -420], scale: 0.9 }),
      visitor: figure(visitor, { at: [200, -420], scale: 0.95 }),
      groom: figure(host, { at: [-60, -420] }),
    },
  },
  scenes: {
    scene1: {
      home: picture(backdrop('room')),
      sofa: picture('sofa', { stands: [-20, -235], size: 330 }),
      window1Box: touched('window', WINDOW),
      paper: picture('icon:newspaper', { at: [-235, 100], size: [262, 292], hidden: true }),
      open1: picture(open, { ...DOOR, hidden: true }),
      door1Box: touched('door', DOOR),
      bar: picture(drawProp('stick'), { at: [250, -60], size: 240, hidden: true }),
      nan1: figure(host, { at: FEET }, { click: area([0, 0]) }),
      pigBox: carried('piggyBank', { stands: [-250, -520], size: 130 }),
      catBox: carried(drawProp('cat', { mood: 'happy' }), { stands: [20, -500], size: 130 }),
      barBox: carried('stick', { at: [180, -440], size: 200 }),
      paperBox: carried('icon:newspaper', { at: [255, -550], size: 120 }),
    },
    scene2: {
      bath: picture(backdrop('bathroom')),
      dark: picture(backdrop('bathroom'), { hidden: true, tint: '#6a70a8' }),
      window2: picture(drawProp('window', { open: 1 }), WINDOW),
      line: picture(ropeAbove, { at: [-215, 700] }),
      lineBox: touched(rope, { at: [-215, 405] }),
      spark: picture('icon:high-voltage', { at: [-275, 175], size: 90 }),
      open2: picture(open, { ...DOOR, hidden: true }),
      door2Box: touched('door', DOOR),
      brick: picture('brick', { stands: [225, -232], size: 120, hidden: true }),
      switchBox: touched(drawProp('lightSwitch', { on: 1 }), { at: [90, 20], size: 90 }),
      off: picture('lightSwitch', { at: [90, 20], size: 90, hidden: true }),
      nan2: figure(host, { at: FEET }, { click: area([0, 0]) }),
      swing: picture(
        longRope,
        { at: [-215, 900], anchor: [0.5, 1], hidden: true },
        { hands: group({ swinger: figure(swinger, { at: [0, -HANDS] }) }, { at: [0, -670] }) },
      ),
      duckBox: carried('icon:duck', { at: [-250, -450], size: 120 }),
      brickBox: carried('brick', { at: [240, -460], size: 130 }),
    },
    scene3: {
      kitchen: picture(backdrop('kitchen', 'evening')),
      glassBox: touched('window', WINDOW),
      cloth: picture('quilt', { at: [-235, 100], size: [262, 290], hidden: true }),
      open3: picture(open, { ...DOOR, hidden: true }),
      door3Box: touched('door', DOOR),
      refrigeratorBox: touched('fridge', { stands: [90, -235] }),
      nan3: figure(host, { at: [-130, -400] }, { click: area([0, 0]) }),
      clothBox: carried('quilt', { at: [-250, -470], size: 150 }),
      broomBox: carried('icon:broom', { at: [250, -470], size: 150 }),
      cakeBox: carried('icon:shortcake', { at: [70, -460], size: 110 }),
    },
    scene4: {
      bedroom: picture(backdrop('room', 'night')),
      bed: picture('bed', { stands: [-60, -235], size: 380 }),
      window4Box: touched(drawProp('window', { night: 1 }), WINDOW),
      curtain: picture(drawProp('curtains', { color: 'blue' }), { at: [-235, 98], size: [290, 300], hidden: true }),
      open4: picture(open, { ...DOOR, hidden: true }),
      door4Box: touched('door', DOOR),
      plank: picture('plank', { at: [250, -60], size: 250, angle: 14, hidden: true }),
      nan4: figure(host, { at: FEET }, { click: area([0, 0]) }),
      drawerBox: touched('nightstand', { stands: [-270, -330], size: 170 }),
      drawer: picture(drawProp('nightstand', { open: 1 }), { stands: [-270, -330], size: 170, hidden: true }),
      clewBox: carried('icon:yarn', { at: [-270, -420], size: 110, hidden: true }),
      plankBox: carried('plank', { at: [150, -420], size: 230 }),
      axeBox: carried('icon:axe', { at: [260, -540], size: 130 }),
      pillowBox: carried('pillow', { at: [-60, -470], size: 130 }),
    },
  },
  beside: {
    bigSk: figure(visitor, { at: [250, -335], scale: 0.95, hidden: true }),
  },
  lost: {
    packet: picture('icon:red-envelope', { stands: [135, -600], size: 100 }),
  },
});
