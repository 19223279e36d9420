// Nine strangers at the door of a cave, and each says that he is the great
// monkey king. The lady of the cave spins, and has waited for him with a thread.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, button, figure, group, picture, queue } from '../../../workshop/kit/index.ts';
import { propBoxScene, touched } from './propBox.scene.ts';

const hidden = true;
const GROUND = -330;
/**
 * Upper of the two rows of things. The rows are 138 apart and the biggest thing, the boulder,
 * measures 116, so the rows keep clear of each other. A thing much bigger than that would reach
 * into the other row.
 */
const ROW = -470;
const SHELF = -608;
/**
 * Shared by the closed and the open gate so that the door stays put when one takes the place of
 * the other.
 */
const DOOR = { stands: [-95, -262], scale: 0.78 } as const;
/**
 * Both the drawer with the axe and step 9 wait for this whole list, so the peach can't be had
 * while one of the eight is still untested. A further stranger would need his id in here.
 */
const EIGHT = [1, 2, 3, 4, 5, 6, 7, 8] as const;
/** A thing with somebody's head on it, or an animal's face. */
const body = (icon: string) => ({ icon, at: 'chest', size: 270, dy: 60, z: 90 }) as const;
/**
 * Drawn over the face at z 99, between two of the stranger's own slots: above the web at 95 and
 * below the gold band at 100. That is how the band stays visible on the monkey's face. body() has
 * z 90 and lies under both.
 */
const face = (icon: string) => ({ icon, at: 'face', size: 190, z: 99 }) as const;

/**
 * The one at the front is large, the others small and close together: i = 1 stands at [178, -252]
 * with scale 0.57, i = 8 at [444, -231] with 0.5, past the view's edge at x 370.
 */
const place = (i: number) =>
  i === 0
    ? ({ at: [60, GROUND], scale: 0.85 } as const)
    : ({ at: [140 + i * 38, -255 + i * 3], scale: 0.58 - i * 0.01 } as const);

/**
 * The nine in the queue are this same person, so looks give nothing away and the has of a step is
 * what tells them apart. The crown is a before_9 slot and makes room for the gold band, which sits
 * high on the face by dy -45. Rope, band and web start hidden and belong to the ending with the
 * ninth.
 */
const stranger = person('man', {
  wears: 'emperor',
  color: 'yellow',
  mood: 'smug',
  slots: {
    before_9: { icon: 'crown', at: 'head', size: 90 },
    after_bound: { look: 'rope', hidden },
    after_win: { icon: 'spider-web', at: 'chest', size: 210, dy: 30, z: 95, hidden },
    after_zhou: { icon: 'draw:goldBand', at: 'face', size: 150, dy: -45, z: 100, hidden },
  },
  acts: {
    at_zhou: { motion: 'coverEars', mood: 'worried' },
    at_bound: { motion: 'still', mood: 'shocked' },
    at_win: { motion: 'still', mood: 'worried' },
  },
});
/**
 * Her acts follow the ending: she throws at 'bound', is joyful at 'win' and hugs at 'win2', or
 * cries at 'lose'. The spider starts hidden and belongs to after_bound, the moment she gives
 * herself away.
 */
const lady = person('consort', {
  mood: 'smug',
  slots: { after_bound: { icon: 'spider', at: 'chest', size: 84, hidden } },
  acts: {
    while: { motion: 'think', mood: 'worried' },
    at_bound: { motion: 'throw', mood: 'evil' },
    at_lose: { motion: 'cry', mood: 'cry' },
    at_win: { motion: 'happy', mood: 'joy' },
    at_win2: { motion: 'hug', mood: 'love' },
  },
});
/**
 * Both buttons share size and height and differ in x. At -105 and 105 with a width of 180 they
 * reach from -195 to -15 and from 15 to 195, which leaves a gap of 30 between two opposite
 * answers.
 */
const plate = (name: string, x: number) =>
  button(name, [180, 84], { at: [x, 300] }, { parts: { click: area([0, 0]) } });

/**
 * The last proof is a chain: the drawer waits for EIGHT, the axe is behind the drawer, the peach
 * behind the axe. The boulder, size 116, has the same centre as the peach, size 100, and hides it
 * until it is split. Steps 1 to 8 have no after of their own; step 9 has EIGHT. zhouBox and kunBox
 * both lie at x 60, over whoever is at the front, so they must move along with place(0). The two
 * gates and the cave called inside are swapped by sight, which is why openDoor and inside start
 * hidden.
 */
export default propBoxScene({
  id: 29576,
  name: '九位怪客敲门',
  title: '只请真大圣进门',
  levelType: '真假',
  loses: { at: 'end' },
  counts: true,
  view: { at: [0, -60], width: 740 },
  bubbles: {
    talk1: { at: [60, 80], who: 'anybody' },
    talk2: { at: [-255, 80], who: 'nvSk' },
  },
  lines: {
    start: ['talk2', '今天只请大圣，嘴上说的不算'],
    start2: ['talk1', '俺老孙来也，让俺进洞'],
    ask_2: ['talk1', '俺才是老孙，金箍棒忘带了'],
    ask_3: ['talk1', '老孙到，先给红包'],
    ask_4: ['talk1', '我姓孙，叫大圣，有身份证'],
    ask_5: ['talk1', '俺老孙，就是长得秀气点'],
    ask_6: ['talk1', '妖怪哪里跑，我先进来坐坐'],
    ask_7: ['talk1', '俺七十二变，今天变的是人'],
    ask_8: ['talk1', '让一让，老孙憋不住了'],
    ask_9: ['talk1', '谁在冒充俺，气得俺想挠头'],
    lfBtn: ['talk2', '请进，里面坐'],
    rgBtn: ['talk2', '请回吧，当心脚下有丝'],
    rgLast: ['talk2', '请回吧，后头没人了'],
    no_8: ['talk2', '前头还有八个，先一个个看'],
    sage: ['talk2', '他进门准跑，头上那圈得紧一紧'],
    zhou: ['talk1', '头疼，谁在念经'],
    bound: ['talk2', '总算抓到你了，大圣'],
    lose: ['talk2', '大圣来了，饭让妖精吃光了'],
    gone: ['talk2', '大圣走了，我这丝白吐了'],
    fled: ['talk2', '一进门，翻个跟头就没影了'],
    win: ['talk1', '盘丝洞呀，我说怎么这么多丝'],
    win2: ['talk2', '别动，量个尺寸，给你织件毛衣'],
    win3: ['talk1', '早说呀，毛我自己有'],
  },
  vain: {
    before_sage: { nvSk: ['talk2', '我是真的，试他'] },
    nvSk: 'sage',
    else: ['talk1', '看我，俺老孙在这儿呢'],
  },
  openers: {
    men: { by: 'double', was: 'safe', at: [130, ROW], size: 100, front: true },
    chouti: { by: 'double', was: 'nightstand', at: [240, ROW], size: 100, front: true, behind: EIGHT },
    futou: { by: 'carry', was: 'icon:axe', at: [240, ROW], size: 109, behind: 'chouti', onto: 'faku', ends: 'faku' },
  },
  things: {
    huluobo: { what: 'carrot', at: [-320, ROW], size: 95 },
    chuifeng: { what: 'hairDryer', at: [-210, ROW], size: 95 },
    jiaojuan: { what: 'icon:film-frames', at: [-100, ROW], size: 90 },
    qian: { what: 'icon:money-bag', at: [15, ROW], size: 90 },
    shuihu: { what: 'wateringCan', at: [130, ROW], size: 100, behind: 'men' },
    huo: { what: 'icon:fire', at: [-320, SHELF], size: 90 },
    kouhong: { what: 'lipstick', at: [-210, SHELF], size: 90 },
    zhi: { what: 'icon:roll-of-paper', at: [-100, SHELF], size: 90 },
    taozi: { what: 'icon:peach', at: [60, SHELF], size: 100, behind: 'futou' },
  },
  steps: [
    { id: 1, tips: '拖动胡萝卜给客人', takes: 'huluobo', says: '娘娘真美，俺老孙从不拍马屁', has: face('horse-face') },
    {
      id: 2,
      tips: '拖动吹风机给客人',
      takes: 'chuifeng',
      works: 'blow',
      says: '俺是大圣，就是热了有点粘人',
      has: body('draw:glue'),
    },
    { id: 3, tips: '拖动胶卷给客人', takes: 'jiaojuan', says: '俺火眼金睛，咔嚓，谁也跑不了', has: body('camera') },
    { id: 4, tips: '拖动钱袋给客人', takes: 'qian', says: '一个筋斗十万八，俺给你算算', has: body('abacus') },
    {
      id: 5,
      tips: '双击柜子，|拖动水壶给客人',
      takes: 'shuihu',
      works: 'pour',
      says: '俺从石头缝里蹦的，浇水就长',
      has: body('sunflower'),
    },
    {
      id: 6,
      tips: '拖动火给客人',
      takes: 'huo',
      says: '火焰山的火，就是俺灭的',
      has: body('fire-extinguisher'),
    },
    { id: 7, tips: '拖动口红给客人', takes: 'kouhong', says: '七十二变，你长啥样俺就啥样', has: body('draw:mirror') },
    { id: 8, tips: '拖动卷纸给客人', takes: 'zhi', says: '如来手心里那泡尿，俺最清楚', has: body('draw:toilet') },
    {
      id: 9,
      tips: '双击抽屉，|拖动斧头到石头，|拖动桃子给客人',
      takes: 'taozi',
      after: EIGHT,
      says: '桃子！吱，说漏嘴了',
      acts: ['joy', 'happy'],
      has: face('monkey-face'),
    },
  ],
  room: {
    cave: picture(backdrop('cave', 'evening')),
    web: picture('icon:spider-web', { at: [-280, 250], size: 150 }),
    high: picture('icon:spider-web', { at: [190, 330], size: 190 }),
    low: picture('icon:spider-web', { at: [-335, -250], size: 130 }),
    path: picture('icon:spider-web', { at: [215, -385], size: [190, 90] }), // on the way out
  },
  game: {
    inside: picture(backdrop('cave', 'creepy'), { hidden }),
    closedDoor: picture(drawProp('palaceGate', { color: '#8a6a86' }), DOOR),
    openDoor: picture(drawProp('palaceGate', { color: '#8a6a86', open: 1 }), { ...DOOR, hidden }),
    pos1: area([10, 10], { at: [240, -560], scale: 0.7 }),
    pos2: area([10, 10], { at: [520, -700], scale: 0.5 }),
    roleLayer: queue(
      Array.from({ length: 9 }, () => stranger),
      place,
    ),
    area_role: area([340, 420], { at: [115, GROUND + 210] }),
    nvSk: figure(lady, { at: [-255, GROUND], scale: 0.85 }),
    faku: picture('boulder', { at: [60, SHELF], size: 116 }),
    zhouBox: touched('goldBand', { at: [60, 105], size: 130, hidden }),
    kunBox: touched([170, 500], { at: [60, -85], hidden }),
    chooseBtns: group({ lfBtnBox: plate('请进', -105), rgBtnBox: plate('请走', 105) }, { hidden }),
  },
});
