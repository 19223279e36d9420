// The handsomest man of the village chooses a wife, and ten women queue because their mothers
// sent them. He looks for somebody who eats, sleeps and likes pomelos. It is his pig.

import { animal, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, collage, figure, group, picture, queue, words } from '../../../workshop/kit/index.ts';
import { carried, partInfoScene, touched } from './partInfo.scene.ts';

/**
 * The y on which the people in front stand. Areas and boxes around them are reckoned from it and
 * move along: area_nv lies at -325 + 215 = -110.
 */
const GROUND = -325;
/**
 * The head of the queue. Touch boxes are placed from here and not from the woman's figure, so they
 * fit whoever has moved up: slideBox_7, for the pencil in her hair, lies at 75 + 50 = 125 and -325
 * + 400 = 75.
 */
const HER = [75, GROUND] as const;
/**
 * The groom's place; area_nan shares its x, so that things brought to him land on his figure.
 */
const HIM = [-275, GROUND] as const;
/**
 * Scale of the people in front. The women waiting are smaller, from 0.59 for the second down to
 * 0.51 for the tenth.
 */
const SIZE = 0.8;

/**
 * A slot for something held in the right hand, hidden until it is wanted. The const assertion
 * keeps the place and the flag as literal types instead of a plain string and boolean.
 */
const inHand = (icon: string, size = 110) => ({ icon, at: 'handRight', size, hidden: true }) as const;

/**
 * One colour for each woman. The queue is built by mapping over this list, so its length is the
 * number of women and has to agree with the ten steps that send one away.
 */
const COLOURS = ['pink', 'teal', 'yellow', 'purple', 'sky', 'orange', 'green', 'red', 'white', 'blue'] as const;
/**
 * Five styles for ten women, so each comes round twice, while hair colour and clothes repeat every
 * three. Women 0 and 5 both wear a bun, but 0 % 3 gives brown and 5 % 3 gives chestnut.
 */
const HAIR = ['bun', 'ponytail', 'wavy', 'bob', 'braid'] as const;
/** Two sausages. */
const LIPS = collage(['sausage', 0, 14, 90, -22], ['sausage', 0, -14, 90, -22]);
/**
 * Steps can be done in a different order, so every woman carries the slots for all outcomes, and
 * only the three before_ slots show from the start. The number in has_ and gets_ is the step's id;
 * has_8 is absent because that mushroom goes to the groom. Glasses, missing shoes and missing hair
 * come from the acts and not from has_ slots, which is why steps 3, 5 and 10 have their own
 * leaves_ acts: with plain leaves she would walk off without the glasses, or with shoes or hair
 * back. The index must stay below the length of COLOURS.
 */
const woman = (i: number) =>
  person('woman', {
    hair: HAIR[i % HAIR.length]!,
    hairColor: (['brown', 'black', 'chestnut'] as const)[i % 3]!,
    wears: (['sundress', 'modern', 'blouseAndSkirt'] as const)[i % 3]!,
    color: COLOURS[i]!,
    mood: 'worried',
    slots: {
      before_pencil: { icon: 'draw:browPencil', at: 'head', size: 90, dx: 62, dy: 20, turn: 30 },
      before_phone: { icon: 'mobile-phone', at: 'chest', size: 74, dx: 44, dy: 120 },
      before_5: { icon: 'draw:stink', at: 'feet', size: 70, dx: 62 },
      pencil: { icon: 'draw:browPencil', at: 'handLeft', size: 90, hidden: true },
      phone: { icon: 'mobile-phone', at: 'handRight', size: 90, hidden: true },
      has_1: { icon: 'draw:pillow', at: 'chest', size: 150, dy: 70, hidden: true },
      has_2: inHand('open-book', 130),
      has_3: inHand('crutch', 190),
      glasses: { look: 'sunglasses', hidden: true },
      has_4: { icon: 'draw:demonMask', at: 'face', size: 190, hidden: true },
      has_5: { icon: 'draw:stink', at: 'feet', size: 130, hidden: true },
      has_6: { icon: LIPS, at: 'face', size: 90, dy: 44, hidden: true },
      has_7: { look: 'inkSpots', hidden: true },
      has_9: inHand('mobile-phone', 90),
      has_10: { icon: 'draw:pomeloPeel', at: 'head', size: 200, dy: 30, hidden: true },
      has_11: { look: 'puffyCheeks', hidden: true },
      meal: inHand('draw:rice', 90),
      has_12: { icon: 'mushroom', at: 'chest', size: 150, dy: 70, hidden: true },
      has_13: { icon: 'draw:pomelo', at: 'chest', size: 120, dy: 70, hidden: true },
    },
    acts: {
      gets_1: { motion: 'handsOnHips', mood: 'smug' },
      gets_2: { motion: 'talk', mood: 'happy' },
      gets_3: { motion: 'lookAround', mood: 'neutral', shows: ['glasses'] },
      gets_4: { motion: 'wave' },
      gets_5: { motion: 'still', mood: 'shy', hides: ['shoes'] },
      gets_6: { motion: 'kiss', mood: 'love' },
      gets_7: { motion: 'nod', mood: 'happy' },
      gets_8: { motion: 'wave', mood: 'smug' },
      gets_9: { motion: 'phone', mood: 'angry' },
      gets_10: { motion: 'pray', mood: 'asleep', hides: ['hair'] },
      gets_11: { motion: 'eat', mood: 'joy', shows: ['meal'] },
      gets_12: { motion: 'still', mood: 'asleep' },
      gets_13: { motion: 'handsOnHips', mood: 'smug' },
      at_lose: { motion: 'scared', mood: 'shocked' },
      leaves: { motion: 'walk', mood: 'joy' },
      leaves_3: { motion: 'walk', mood: 'joy', shows: ['glasses'] },
      leaves_5: { motion: 'run', mood: 'joy', hides: ['shoes'] },
      leaves_10: { motion: 'walk', mood: 'joy', hides: ['hair'] },
    },
  });

/**
 * His acts follow the step ids. For 1 to 10 he is put off in some way or falls asleep; for 11 to
 * 13 he claps with love, since those are the gifts that make him choose. The mushroom of step 8 is
 * his own cushion slot, shown by at_8, and so the counterpart of the women's has_ slots.
 */
const groom = person('man', {
  hair: 'slick',
  wears: 'suit',
  color: 'wine',
  mood: 'smug',
  slots: {
    flower: { icon: 'rosette', at: 'chest', size: 70, dx: 20 },
    plaster: { look: 'plaster', hidden: true },
    cushion: { icon: 'mushroom', at: 'chest', size: 130, dy: 60, hidden: true },
  },
  acts: {
    at_1_2: { motion: 'no', mood: 'shocked' },
    at_2_2: { motion: 'fallAsleep', mood: 'sleepy' },
    at_3: { motion: 'still', mood: 'shocked' },
    at_4: { motion: 'scared', mood: 'scared' },
    at_5: { motion: 'still', mood: 'sick' },
    at_6: { motion: 'no', mood: 'scared' },
    at_7_2: { motion: 'no', mood: 'disgusted' },
    at_8: { motion: 'fallAsleep', mood: 'asleep', shows: ['cushion'] },
    at_9_2: { motion: 'scared', mood: 'scared' },
    at_10_2: { motion: 'pray', mood: 'worried' },
    at_11_2: { motion: 'clap', mood: 'love' },
    at_12_2: { motion: 'clap', mood: 'love' },
    at_13_2: { motion: 'clap', mood: 'love' },
    at_win: { motion: 'lookAround', mood: 'sad' },
    at_win3: { motion: 'happy', mood: 'love' },
  },
});

/**
 * She has two scenes: step 9, where the second line is hers, and the ending, where she speaks
 * win2. The duster is not hidden, so she brings it along. Her place at x -150 leaves the fight
 * cloud, at -220, between her and the groom at -275.
 */
const mother = person('mother', {
  mood: 'angry',
  slots: { duster: { icon: 'draw:featherDuster', at: 'handRight', size: 150 } },
  acts: {
    at_9_2: { motion: 'attack', view: 'left', mood: 'angry' },
    at_win2: { motion: 'lookAround', mood: 'worried' },
    at_win3: { motion: 'still', mood: 'shocked' },
  },
});
/** Along the fence, as far as one sees. */
const place = (i: number) =>
  i === 0
    ? ({ at: HER, scale: SIZE } as const)
    : ({ at: [155 + i * 48, -268 + i * 2], scale: 0.6 - i * 0.01 } as const);

/**
 * Steps 1 to 10 each send a woman away and carry tips; 11 to 13 get one chosen and carry errorTips
 * instead. The receiver can decide which it is: the mushroom, propBox_8, is step 8 when brought to
 * area_nan and step 12 when brought to area_nv. Pencil, phone and peel begin hidden, since each
 * has to be uncovered first. The peel lies on the pomelo's own spot, to take its place after the
 * sickle: the peel serves step 10, the whole fruit step 13.
 */
export default partInfoScene({
  id: 29802,
  name: '谁都不想嫁他',
  title: '帮十个姑娘落选',
  loses: { at: 1 },
  levelType: '搞笑',
  view: { at: [0, -40], width: 740 },
  bubbles: {
    talk1: { at: [60, 140], who: 'anybody', tail: 'right' },
    talk2: { at: [-265, 135], who: 'badManSk' },
    talk3: { at: [-150, 118], who: 'nv2', mood: 'angry' },
  },
  sounds: { fight: { sound: 'fight' } },
  lines: {
    start: ['talk2', '能吃能睡爱柚子，我就娶谁'],
    start2: ['talk1', '我妈非让我来，得让他看不上我'],
    start3: ['talk1', '排了三天队，鞋里都闷坏了'],
    pencil: ['talk1', '画眉毛的，画点别的也行'],
    phone: ['talk1', '阿姨的号码，我妈早给我了'],
    lose: ['talk2', '妈，选好了，放鞭炮'],
    win: ['talk2', '十个姑娘，没一个能吃能睡的'],
    win2: ['talk3', '儿子，看见咱家的猪没'],
    win3: ['talk2', '妈，能吃能睡爱柚子，就是它'],
  },
  vain: {
    slideBox_5: ['talk1', '脱了鞋，我自己都怕'],
    area_nan: {
      propBox_6: ['talk2', '太辣，帅哥不能出汗'],
      propBox_11: ['talk2', '留着考姑娘的，我不吃'],
      propBox_13: ['talk2', '留着考姑娘的，我不吃'],
      brought: ['talk2', '这个不能吃，我不收'],
    },
    propBox_11: { propBox_8: ['talk1', '这是蘑菇抱枕，下不了饭'] },
    area_nv: {
      touchBox_liandao: ['talk1', '我不砍人，我就想回家'],
      else: ['talk1', '快想个招，让他看不上我'],
    },
  },
  steps: [
    {
      id: 1,
      tips: '拖动枕头给女孩',
      says: ['talk1', '慢点，我肚子里还有一个'],
      next: ['talk2', '奶粉那么贵，你先走吧'],
    },
    { id: 2, tips: '拖动书给女孩', says: ['talk1', '嫁你行，先陪我考个博士'], next: ['talk2', '一看见字，我就困了'] },
    {
      id: 3,
      tips: '拖动拐杖给女孩',
      says: ['talk1', '谁家的牛，怎么还穿西装'],
      next: ['talk2', '看不见我的帅，那我白长了'],
    },
    { id: 4, tips: '拖动面具给女孩', says: ['talk1', '这是我卸了妆的样子'], next: ['talk2', '快，把妆化回去'] },
    { id: 5, tips: '下滑女孩的鞋子', says: ['talk1', '排了三天队，脚也没洗'], next: ['talk2', '快开窗，哦，这是外边'] },
    { id: 6, tips: '拖动辣椒给女孩', says: ['talk1', '嘴肿了，来，亲一个'], next: ['talk2', '这两根香肠，我吃不下'] },
    {
      id: 7,
      tips: '上滑女孩头上的眉笔，|拖动眉笔给女孩',
      says: ['talk1', '芝麻饼吃多了，都长脸上了'],
      next: ['talk2', '我最怕芝麻塞牙'],
    },
    {
      id: 8,
      tips: '拖动蘑菇给男人',
      says: ['talk1', '蘑菇抱枕，一抱就困，您试试'],
      next: ['talk2', '真软，你先走吧，我眯一会'],
    },
    {
      id: 9,
      tips: '上滑女孩的口袋，|拖动手机给女孩',
      says: ['talk1', '阿姨，您儿子在村口选媳妇呢'],
      next: ['talk3', '让你打酱油，你在这打光棍'],
    },
    {
      id: 10,
      tips: '拖动镰刀到柚子，|拖动柚子皮给女孩',
      says: ['talk1', '贫尼昨天刚出的家'],
      next: ['talk2', '师太慢走，头上有片叶子'],
    },
    {
      id: 11,
      says: ['talk1', '就尝一口，怎么停不下来了'],
      next: ['talk2', '能吃，就你了'],
      errorTips: '您的操作已失误，不能拖动饭菜给女孩',
    },
    {
      id: 12,
      says: ['talk1', '真软，我站着眯一会'],
      next: ['talk2', '站着都能睡，就你了'],
      errorTips: '您的操作已失误，不能拖动蘑菇给女孩',
    },
    {
      id: 13,
      says: ['talk1', '慢点，我肚子里还有一个'],
      next: ['talk2', '柚子味的，就你了'],
      errorTips: '您的操作已失误，不能拖动柚子给女孩',
    },
  ],
  game: {
    village: picture(backdrop('village')),
    sign: picture(drawProp('sign', { plain: 1 }), { stands: [-105, -275], size: 220 }),
    wanted: words('招媳妇\n能吃 能睡\n爱柚子', { letters: 28, lineHeight: 32, color: '#a5302f' }, { at: [-105, -117] }),
    roleLayer: queue(
      COLOURS.map((_, i) => woman(i)),
      place,
    ),
    movePos0: area([10, 10], { at: [-470, -190], scale: 0.6 }),
    badManSk: figure(groom, { at: HIM, scale: SIZE }),
    area_nv: area([170, 430], { at: [HER[0], GROUND + 215] }),
    area_nan: area([170, 430], { at: [HIM[0], GROUND + 215] }),
    besidePig: area([10, 10], { at: [225, GROUND] }),
    nv2: figure(mother, { at: [-150, GROUND], scale: SIZE, hidden: true }),
    dajia: picture('fightCloud', { at: [-220, GROUND + 170], size: 380, hidden: true }),
    pigSk: figure(
      animal('pig', {
        mood: 'happy',
        slots: {
          meal: { icon: 'draw:rice', at: 'handRight', size: 100 },
          pomelo: { icon: 'draw:pomelo', at: 'handLeft', size: 90 },
        },
        acts: { animation: 'eat' },
      }),
      {
        at: [40, GROUND],
        hidden: true,
      },
    ),
    loseNode: group({ hearts: picture('hearts', { at: [-100, 60], size: 130 }) }, { hidden: true }),
  },
  boxes: {
    slideBox_5: touched([130, 80], { at: [HER[0], GROUND + 20] }),
    slideBox_7: touched([130, 100], { at: [HER[0] + 50, GROUND + 400] }),
    slideBox_9: touched([100, 110], { at: [HER[0] + 45, GROUND + 150] }),
    propBox_7: carried(undefined, {
      at: [HER[0] - 80, GROUND + 175],
      size: [100, 110],
      hidden: true,
    }),
    propBox_9: carried(undefined, {
      at: [HER[0] + 80, GROUND + 175],
      size: [100, 110],
      hidden: true,
    }),
    propBox_1: carried('pillow', { stands: [-300, -478], size: 120 }),
    propBox_2: carried('icon:open-book', { stands: [-160, -478], size: 110 }),
    propBox_3: carried('icon:crutch', { stands: [-20, -478], size: 120 }),
    propBox_4: carried('demonMask', { stands: [120, -478], size: 110 }),
    propBox_6: carried('icon:hot-pepper', { stands: [260, -478], size: 100 }),
    propBox_8: carried(drawProp('icon:mushroom', { over: 'zzz' }), { stands: [-275, -640], size: 100 }),
    area_youzi: area([120, 120], { at: [250, -590] }),
    propBox_13: carried('pomelo', { stands: [250, -640], size: 110 }),
    propBox_10: carried('pomeloPeel', { stands: [250, -640], size: 110, hidden: true }),
    propBox_11: carried(drawProp('rice', { over: 'steam' }), { stands: [-100, -640], size: 110 }),
    touchBox_liandao: carried('sickle', { stands: [80, -640], size: 110 }),
  },
});
