// Five from a myth want to look well in a photo. It is taken by a speed camera, and the dragon only swam.

import { animal, drawProp, moving, person } from '../../../art/index.ts';
import { backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

/**
 * Used for slots that fill up once something is given, and for things lying about that another
 * move has to bring out first.
 */
const hidden = true;
/**
 * The rows are 360 apart, and the front one is drawn slightly larger.
 */
const BACK = { y: -210, scale: 0.7 } as const;
const FRONT = { y: -570, scale: 0.74 } as const;
/**
 * For example, `stands(-120, FRONT)` gives `at: [-120, -570]` and `scale: 0.74`.
 */
const stands = (x: number, { y, scale }: typeof BACK | typeof FRONT) => ({ at: [x, y], scale }) as const;
/**
 * Said from three places: on the lotus root, on the hero while only the mud is left, and together
 * with `BARE` while the sash is wanting too.
 */
const MUDDY = ['hero_talk', '我脸上有泥，就缺点藕粉'] as const;
/**
 * Nested under both `before_4` and `before_6` it follows `MUDDY`; under `before_6` alone it is his
 * whole answer.
 */
const BARE = ['hero_talk', '我的红绫呢，腰上空空的'] as const;
/**
 * Shared by all five, the pig included, so one name starts the fright on any of them.
 */
const acts = { caught: { motion: 'scared', mood: 'shocked' } } as const;
/**
 * One horn for two heads. The uses differ in `dx`, `flip` and `hidden`, so the horn that leaves
 * the hero looks the same when it turns up on the prince.
 */
const horn = { icon: 'draw:antler', at: 'head', size: 90, grip: [0.35, 0.95] } as const;
/**
 * The sorcerer holds it as it is and the immortal has a hidden copy, so giving it away is one slot
 * going out and another coming on.
 */
const whisk = { icon: 'draw:whisk', at: 'handRight', size: 140 } as const;

/**
 * His right hand starts empty, as the whisk there is hidden. The happy face has a slot of its own,
 * which `immortal_face` shows while it hides `face`.
 */
const immortal = person('oldMan', {
  wears: 'scholar',
  color: 'teal',
  hair: 'topknot',
  slots: {
    face: { face: 'scared' },
    immortal_weinan: { face: 'happy', hidden },
    beard: { look: 'longBeard' },
    immortal_wuqi: { ...whisk, hidden },
  },
  acts,
});
/**
 * Everything in his slots is there to be lost: whisk, cape and beard go with three faults, and
 * nothing takes their place on him.
 */
const sorcerer = person('scholar', {
  color: 'purple',
  mood: 'smug',
  slots: {
    sorcerer_fuchen: whisk,
    sorcerer_pifa2: { look: 'cape', color: 'green' },
    sorcerer_bianzi1: { look: 'beard', color: 'black' },
  },
  acts,
});
/**
 * He starts with one horn. `other` stays at -28, flipped, and the one he lacks waits hidden at 28,
 * so that the pair is even once the hero's horn is given.
 */
const prince = person('scholar', {
  hairColor: 'blue',
  color: 'sky',
  slots: {
    prince_longjiao: { ...horn, dx: 28, hidden },
    other: { ...horn, dx: -28, flip: true },
    prince_yinji1: { icon: 'mosquito', at: 'face', size: 64, dy: -46, z: 99 },
    prince_wuqi: { icon: 'lollipop', at: 'handRight', size: 130, hidden },
  },
  acts,
});
/**
 * The first three slots are wrong on him and get taken away: mud, dark eyes and a horn. The four
 * hidden ones are what he lacks. The fire wheels sit 40 to either side of his feet and come on
 * together, since the fault `wheels` names both slots for a single drag.
 */
const hero = person('boy', {
  hair: 'buns',
  hairColor: 'black',
  wears: 'playsuit',
  color: 'green',
  slots: {
    hero_ganglie: { look: 'dirty' },
    hero_heiyanquan: { look: 'eyeBags' },
    hero_longjiao: { ...horn, dx: 10 },
    hero_biye: { look: 'sash', color: 'red', hidden },
    hero_wuqi: { icon: 'draw:spear', at: 'handRight', size: 190, hidden },
    hero_lun1: { icon: 'draw:fireWheel', at: 'feet', size: 90, dx: -40, hidden },
    hero_lun2: { icon: 'draw:fireWheel', at: 'feet', size: 90, dx: 40, hidden },
  },
  acts,
});
/**
 * This lollipop is only a picture in the pig's hand. The fault `mouse` hides it and opens the
 * thing `lollipop`, and that one can be dragged to the prince.
 */
const pig = animal('pig', {
  mood: 'bored',
  slots: {
    clothes: { wear: 'scholar', color: 'navy' },
    zhu_wuqi: { icon: 'lollipop', at: 'handRight', size: 150 },
  },
  acts,
});

/**
 * Some faults take two moves. `mouse` opens `lollipop` and `root` opens `powder`; the openers have
 * no tips, so the tip of the thing they open tells both moves, parted by a bar. The numbers in
 * `before_` keys match the place among faults with tips: `powder` is the fourth and `sash` the
 * sixth, hence the hero's lines about mud and sash. Moving an entry shifts that place. The
 * lollipop lies at -560, 115 below the mouse at -445, and the powder appears beside the spot of
 * the root, at almost the same x.
 */
export default groupPhotoScene({
  id: 30804,
  name: '神仙拍照太难了',
  title: '给神仙拍张好照片',
  set: { swipeReach: 30 },
  TimerNum: 0,
  levelType: '找茬',
  photo: '云道超速，每位扣六分',
  teller: 'woman',
  view: { at: [0, 10], width: 750 },
  voices: { immortal: 'oldMan', sorcerer: 'man', prince: 'man', hero: 'boy', pig: 'man' },
  vain: {
    camera: ['immortal_talk', '这相机真讲究，挂那么高'],
    root: MUDDY,
    limit: ['hero_talk', '八十？我风火轮起步就两百'],
    mouse: ['hero_talk', '老鼠赖着不走，准有好吃的'],
    lollipop: ['prince_talk', '我没带兵器，是根棍就行'],
    hero: {
      whisk: ['hero_talk', '我不掸灰，我闯祸'],
      lollipop: ['hero_talk', '三千岁了，不吃糖'],
    },
    before_4: { before_6: { hero: [MUDDY, BARE] }, hero: MUDDY },
    before_6: { hero: BARE },
    prince: {
      whisk: ['prince_talk', '掸灰的归胡子最长的'],
      spear: ['prince_talk', '这枪扎过我，别给我'],
      wheels: ['prince_talk', '我走水路，用不着轮子'],
      powder: ['prince_talk', '我一下水就成藕粉羹了'],
    },
    before_12: { prince: ['prince_talk', '我头上咋一边轻一边重'] },
    immortal: {
      horn: ['immortal_talk', '我长胡子，不长角'],
      spear: ['immortal_talk', '我拿惯了软的'],
      wheels: ['immortal_talk', '我腿脚不好，慢点走'],
    },
    before_2: { immortal: ['immortal_talk', '我手里空着，站不踏实'] },
    pig: { horn: ['pig_talk', '我是猪，不是羊'], wheels: ['pig_talk', '刚从我鼻子里出去，别回来'] },
    before_7: { nose: ['pig_talk', '鼻子里硌得慌，像塞了轮子'] },
  },
  lines: {
    wish_7: ['pig_talk', '我鼻子咋老想转圈'],
    win: ['', '云道限速八十，您开了两百'],
    win2: ['hero_talk', '这不是照相，是测速的'],
    win3: ['prince_talk', '我游过来的，也扣分'],
  },
  print: {
    su: picture(
      ground('#1c1528').art!,
      { at: [205, -215], size: [230, 66] },
      { zi: words('时速 200', { letters: 38, color: '#ff5a66' }) },
    ),
  },
  people: {
    immortal: figure(immortal, stands(-250, BACK)),
    prince: figure(prince, stands(0, BACK)),
    sorcerer: figure(sorcerer, stands(250, BACK)),
    hero: figure(hero, stands(-120, FRONT)),
    pig: figure(pig, stands(175, FRONT)),
  },
  faults: {
    immortal_face: {
      on: ['immortal', 'face'],
      hides: 'face',
      shows: 'immortal_weinan',
      tips: '点击仙人紧张的脸',
      says: '不紧张，谁把相机挂这么高',
    },
    whisk: {
      on: ['sorcerer', 'handRight'],
      onto: 'immortal',
      hides: 'sorcerer_fuchen',
      gives: { immortal: 'immortal_wuqi' },
      tips: '拖动妖人手里的拂尘给仙人',
      says: ['sorcerer_talk', '我就借来掸掸灰'],
    },
    lollipop: {
      on: ['pig', 'handLeft', 120, 0],
      thing: 'icon:lollipop',
      place: { at: [318, -560], size: 100, hidden },
      onto: 'prince',
      gives: { prince: 'prince_wuqi' },
      tips: '下滑老鼠，|拖动棒棒糖给龙太子',
      says: ['prince_talk', '兵器忘带了，这个也能打牙'],
    },
    mouse: {
      on: ['pig', 'handLeft'],
      thing: 'icon:rat',
      place: { at: [318, -445], size: 90 },
      swipe: 'down',
      hides: 'zhu_wuqi',
      opens: 'lollipop',
    },
    powder: {
      on: ['hero', 'feet'],
      thing: drawProp('sack', { show: 'lotus' }),
      place: { at: [-300, -590], size: 90, hidden },
      onto: 'hero',
      takes: { hero: 'hero_ganglie' },
      tips: '双击莲藕，|拖动藕粉给男孩',
      says: '藕粉敷脸，我本来就是藕',
    },
    root: {
      on: ['hero', 'feet'],
      thing: 'lotusRoot',
      place: { at: [-295, -590], size: 140 },
      double: true,
      opens: 'powder',
    },
    spear: {
      on: ['hero', 'handRight'],
      thing: 'spear',
      place: { at: [15, -560], size: 130 },
      onto: 'hero',
      shows: 'hero_wuqi',
      tips: '拖动长枪给男孩',
      says: '枪我拿着，保证不戳人',
    },
    sash: {
      on: ['hero', 'belly'],
      swipe: 'up',
      shows: 'hero_biye',
      tips: '上滑男孩的肚子，给他系红绫',
      says: '红绫系上，省得老绊脚',
    },
    wheels: {
      on: ['pig', 'feet'],
      thing: 'fireWheel',
      place: { at: [175, -480], size: 100, hidden },
      onto: 'hero',
      gives: { hero: ['hero_lun1', 'hero_lun2'] },
      tips: '长按猪鼻子，|拖动风火轮给男孩',
      says: ['hero_talk', '找了三天，原来变成了猪'],
    },
    nose: { on: ['pig', 'face', 0, -20] },
    eyes: {
      on: ['hero', 'face'],
      hides: 'hero_heiyanquan',
      tips: '点击男孩的黑眼圈',
      says: '风火轮冒烟，熏的',
    },
    cape: {
      on: ['sorcerer', 'knees'],
      place: { size: [190, 160] },
      hides: 'sorcerer_pifa2',
      tips: '点击妖人的绿披风',
      says: '披风一脱，谁还看得出我是妖',
    },
    beard: {
      on: ['sorcerer', 'face', 0, 20],
      hides: 'sorcerer_bianzi1',
      tips: '点击妖人的胡子',
      says: '贴的，我才三百岁',
    },
    mark: {
      on: ['prince', 'face'],
      hides: 'prince_yinji1',
      tips: '点击龙太子额头上的蚊子',
      says: '我还以为长了第三只眼',
    },
    horn: {
      on: ['hero', 'hat'],
      onto: 'prince',
      hides: 'hero_longjiao',
      gives: { prince: 'prince_longjiao' },
      tips: '拖动男孩头上的龙角给龙太子',
      says: ['prince_talk', '轻点插，上次插反了'],
    },
  },
  game: {
    heaven: picture(backdrop('heaven', 'evening')),
    gan1: picture(ground('#8a93a8').art!, { at: [330, 40], size: [14, 420] }),
    gan2: picture(ground('#8a93a8').art!, { at: [-300, 40], size: [14, 420] }),
    wheelsSk: figure(moving({ wheel: 'fireWheel' }, { animation: 'spin' }), {
      at: [175, -530],
      scale: 0.7,
      hidden,
      loop: false,
    }),
    camera: picture('cctv', { at: [285, 235], size: 110 }),
    limit: picture(
      ground('#e0313a').art!,
      { at: [-300, 235], size: [104, 90] },
      {
        plate: picture(ground('#ffffff').art!, { size: [84, 70] }),
        text: words('80', { letters: 44 }),
      },
    ),
  },
});
