// She puts bridal veils on everything, bares her arm and plays the lute. Who is she waiting for? For
// the mosquito that has kept her awake for three nights, and whoever might eat him must not see him.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { cord, doorScene } from './doorCheck.scene.ts';

/**
 * Shorthand flag for what starts out of sight, such as the red dress, the open window and the
 * swarm.
 */
const hidden = true;
/**
 * The tray, the covered swatter and most steps use this one name. Steps 7 and 10 show the veil as
 * something else, a red sundress and a table with a red cloth, so their colours don't follow a
 * change here.
 */
const veil = 'redVeil';
/**
 * Shared by the closed window, the open one and the drop area of step 15, so the three stay on one
 * spot. The mosquito's own place, [230, 0], is written out separately and doesn't follow.
 */
const WINDOW = [255, 30] as const;
/**
 * Shared by the cupboard before it opens, while it is open and after it is shut again, so that it
 * doesn't jump between the three. The cobweb of step 6 and the lute inside have the same x of -275
 * written out, and have to be moved by hand.
 */
const CUPBOARD = { stands: [-275, -235], scale: 0.66 } as const;
/**
 * She wears nothing of her own because her clothes are slots: the grey hoodie belongs to the time
 * before step 7 and the red dress to the time after it. From at_win2 on, each act shows the
 * swatter in her hand and hides the lute. The room does the other half at the same moment, taking
 * the swatter off the wall and laying a lute on the floor, so these changes have to stay on win2
 * together. at_lose has no such swap, so the lute stays with her.
 */
const lady = person('beauty', {
  wears: 'nothing',
  mood: 'smug',
  slots: {
    before_7: { wear: 'hoodie', color: 'grey' },
    after_7: { wear: 'sundress', color: 'red', hidden },
    after_8: { icon: 'draw:pipa', at: 'chest', size: 190, z: 90, hidden },
    pai: { icon: 'draw:swatter', at: 'handRight', size: 150, hidden },
  },
  acts: {
    at_7: { motion: 'handsOnHips', mood: 'kiss' },
    at_8: { motion: 'clap', mood: 'happy' },
    at_win: { motion: 'wave', mood: 'love' },
    at_win2: { motion: 'attack', mood: 'evil', shows: ['pai'], hides: ['after_8'] },
    at_win3: { motion: 'still', mood: 'smug', shows: ['pai'], hides: ['after_8'] },
    at_win4: { motion: 'still', mood: 'shocked', shows: ['pai'], hides: ['after_8'] },
    at_lose: { motion: 'angry', mood: 'angry' },
  },
});
/**
 * Makes one mosquito, for the visitor as well as for the four of the swarm after win4. The
 * visitor's is at [0, 0] because it sits inside a group that has the real position and can be
 * moved as a whole.
 */
const guest = (at: readonly [number, number], size: number) => picture('icon:mosquito', { at, size });

/**
 * The tray holds 14 veils for 15 steps, since step 8 takes the lute. Getting it is a chain: step 6
 * clears the cobweb, then gui can be opened, the lute lies behind gui, and step 8 also waits for
 * the dress of step 7. The open cupboard, in before_8 inside after_gui, gives way to the shut one
 * at step 8. Under goes, step 11 lifts the frog from y -105 to -72, onto the covered tank, where
 * the area of step 12 is centred. At lose2 the guest flies to x 640, beyond the view.
 */
export default doorScene({
  id: 29365,
  name: '她在等谁来',
  title: '布置好屋子，再开窗等他',
  set: { doubleTapSeconds: 0.8 },
  levelType: '搞笑',
  view: { at: [0, -60], width: 750 },
  sounds: { once_gui: { sound: 'done' } },
  bubbles: {
    talk1: { at: [-70, 65], who: 'mainSk' },
    talk2: { at: [235, 60], who: 'before_win3', tail: 'right', voice: 'girl' },
  },
  lines: {
    start: ['talk1', '他连来了三晚，都在我睡着以后'],
    start2: ['talk1', '今晚我等他'],
    no_6: ['talk1', '柜门粘着蜘蛛网，先掸掉'],
    no_7: ['talk1', '穿这身弹琵琶，像在练功'],
    not_15: ['talk1', '先别开窗，他喜欢有气氛'],
    win: ['talk2', '美女，今天没睡呀'],
    win2: ['talk1', '等你呢，啪'],
    win3: ['talk1', '终于能睡了'],
    win4: ['', '姐妹们，这家有现场演奏'],
    lose: ['', '嗡，这家不安全'],
    lose2: ['', '改天再来'],
  },
  vain: { after_7: { mainSk: { brought: ['talk1', '头就别盖了，我得看着他来'] } } },
  tray: { what: veil, count: 14, size: 88 },
  room: {
    room: picture(backdrop('room', 'evening')),
    chuang: group({
      new_15: picture(drawProp('window', { open: 1, night: 1 }), { at: WINDOW, size: 230, hidden }),
      old_15: picture(drawProp('window', { night: 1 }), { at: WINDOW, size: 230 }),
    }),
    xian: picture(cord, { at: [20, 675], size: [4, 600] }),
    before_win2: group({
      pai: picture('swatter', { at: [-225, 130], size: 110 }),
      after_4: picture(veil, { at: [-225, 130], size: 76, hidden }),
    }), // until she has it in her hand
    ji: picture('nightstand', { stands: [85, -250], size: 120 }),
    zhuo: picture('table', { stands: [265, -260], size: 190 }),
    xiangkuang: picture('pictureFrame', { at: [-125, 285], size: 130 }),
    after_gui: group({ before_8: picture(drawProp('wardrobe', { open: 1 }), CUPBOARD) }, { hidden }),
    after_8: picture('wardrobe', { ...CUPBOARD, hidden }),
  },
  openers: { gui: { by: 'double', was: 'wardrobe', ...CUPBOARD, after: 6, says: '琵琶落灰了，他应该不挑' } },
  things: { pipa: { what: 'pipa', at: [-275, -120], size: 130, behind: 'gui' } },
  goes: { 11: { qingwa: [265, -72] }, lose2: { guest: [640, 60] } },
  scene: {
    after_win2: picture('pipa', { at: [-185, -355], size: 150, angle: 12, hidden }),
    mainSk: figure(lady, { at: [-70, -420], scale: 0.94 }),
    qingwa: picture('icon:frog', { at: [265, -105], size: 64 }),
    guest: group({ before_win3: guest([0, 0], 130) }, { at: [230, 0], size: [140, 140], hidden }),
    after_win4: group(
      { a: guest([150, 90], 90), b: guest([250, 130], 110), c: guest([310, -20], 90), d: guest([200, -60], 80) },
      { hidden },
    ),
  },
  steps: [
    {
      id: 1,
      tips: '拖动红盖头到吊灯',
      says: '灯太亮，他会害羞',
      at: [20, 320],
      size: 120,
      was: drawProp('ceilingLamp', { on: 1 }),
      gets: [veil, 80],
    },
    {
      id: 2,
      tips: '拖动红盖头到电风扇',
      says: '风扇罩上，他站不稳',
      at: [55, -380],
      size: 150,
      was: drawProp('fan', { on: 1 }),
      gets: [veil, 118],
    },
    {
      id: 3,
      tips: '拖动红盖头到花露水',
      says: '花露水盖住，他闻不了这味',
      on: [85, -168],
      size: 90,
      was: drawProp('sprayBottle', { on: 1 }),
      gets: [veil, 64],
    },
    {
      id: 4,
      tips: '拖动红盖头到墙上的拍子',
      says: '这个先藏好，别吓着他',
      area: [110, 110, { at: [-225, 130] }],
    },
    {
      id: 5,
      tips: '拖动红盖头到闹钟',
      says: '钟也蒙上，今晚不赶时间',
      at: [140, 290],
      size: 90,
      was: 'icon:alarm-clock',
      gets: [veil, 64],
    },
    {
      id: 6,
      tips: '拖动红盖头到柜门上的蜘蛛网',
      says: '掸掉，那是他前任的房子',
      at: [-275, -90],
      size: 120,
      was: 'icon:spider-web',
    },
    {
      id: 7,
      tips: '拖动红盖头给女人',
      says: '裹成裙子，他就爱看胳膊',
      area: [150, 260, { at: [-70, -220] }],
    },
    {
      id: 8,
      tips: '双击打开柜子，|拖动琵琶给女人',
      says: '来首曲子，他就爱嗡嗡的',
      area: [160, 280, { at: [-70, -220] }],
      takes: 'pipa',
      after: 7,
    },
    {
      id: 9,
      tips: '拖动红盖头给壁虎',
      says: '壁虎蒙上，它到饭点了',
      at: [-280, 290],
      size: 110,
      was: 'icon:lizard',
      gets: [veil, 70],
    },
    {
      id: 10,
      tips: '拖动红盖头到桌子',
      says: '桌布铺好，今晚的菜是我',
      area: [170, 90, { at: [265, -215] }],
      on: [265, -260],
      size: 190,
      now: drawProp('table', { cloth: '#e0303f' }),
    },
    {
      id: 11,
      tips: '拖动红盖头到鱼缸',
      says: '鱼缸一盖，青蛙坐到盖头上了',
      on: [265, -165],
      size: 84,
      was: 'fishTank',
      gets: [veil, 60],
    },
    {
      id: 12,
      tips: '拖动红盖头给青蛙',
      says: '青蛙舌头长，不许看',
      area: [96, 76, { at: [265, -72] }],
      at: [265, -78],
      gets: [veil, 52],
      front: true,
    },
    {
      id: 13,
      tips: '拖动红盖头给猫',
      says: '猫见了飞的就扑，也蒙上',
      on: [285, -455],
      size: 110,
      was: 'icon:cat',
      gets: [veil, 70],
    },
    {
      id: 14,
      tips: '拖动红盖头到前男友的照片',
      says: '前男友也蒙上，都是吸血的',
      at: [-125, 285],
      size: 84,
      was: 'icon:man',
      gets: [veil, 70],
    },
    { id: 15, tips: '最后拖动红盖头到窗户', area: [220, 190, { at: WINDOW }] },
  ],
});
