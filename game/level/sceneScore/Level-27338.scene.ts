// A man washes his hair for the first time in years, before a date. The last thing he puts into it is hair oil.

import { line, oval } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { toolTrayScene } from './toolTray.scene.ts';

/** Has fallen out of his hair. */
const seed = drawing(
  () => oval(14, 22, 12, 20, '#3d3348') + line('9,10 9,34', '#f3ead8', 3) + line('18,10 18,34', '#f3ead8', 3),
  () => ({ x: 0, y: 0, width: 28, height: 44 }),
);
/**
 * Makes the ghost hover beside his head once the first tool has brought it out. It is a component
 * and not a picture, so it goes into the has list of the picture that it moves.
 */
const floats = component('NodeAnimation', { motion: 'float', size: 14, seconds: 2 });

/**
 * His five hairstyles are slots of one figure, and only the slick one shows at first. In the level
 * class the shower changes it to hair_base, the dryer to dry, the comb to soft, the crochet hook
 * to curls, and the hair oil back to hair, so he ends with the slot he began with. A new style
 * needs a slot here and a place in the list that the level hides before it shows one. The acts
 * serve both as the faces he makes at the tools and as the mood in which the other figures of him
 * start.
 */
const man = person('man', {
  color: 'white',
  slots: {
    hair: { hair: 'slick', color: 'black' },
    hair_base: { hair: 'messy', color: 'black', hidden: true },
    dry: { hair: 'spiky', color: 'black', hidden: true },
    soft: { hair: 'short', color: 'black', hidden: true },
    curls: { hair: 'curly', color: 'black', hidden: true },
  },
  acts: {
    worried: { motion: 'idle', mood: 'worried' },
    pleased: { motion: 'idle', mood: 'joy' },
    amazed: { motion: 'idle', mood: 'shocked' },
    sly: { motion: 'idle', mood: 'smug' },
    sorry: { motion: 'idle', mood: 'scared' },
    bliss: { motion: 'idle', mood: 'sleepy' },
  },
});
/**
 * She appears in both endings, at x 180 opposite him at -180, and differs only in how she starts:
 * she stares when he has lost and waits, bored, when he has won. The two figures need names of
 * their own, nv3 and nv4, and the bubble nv_talk lists both so that it can belong to whichever is
 * there.
 */
const date = person('beauty', {
  acts: { waits: { motion: 'idle', mood: 'bored' }, stares: { motion: 'idle', mood: 'shocked' } },
});
/**
 * The same evening backdrop lies behind both endings, as restaurant3 and restaurant4. The number
 * goes with the figures beside it: 3 for nan3 and nv3 when he loses, 4 for nan4 and nv4 when he
 * wins.
 */
const restaurant = picture(backdrop('restaurant', 'evening'));

/**
 * A tool's id is a name and not its turn: the fine comb, 3, comes before the shampoo, 4, but so do
 * 5 and 6. The lines follow these ids. wish_4 hints at tool 4, and not_4 answers when it comes too
 * early. There is no not_1 or not_3, because those two wait for nothing. Whatever lies on his hair
 * is inside the group head together with hair_box and face_box, so moving the group keeps them in
 * line: hair_box at y 80 in a group at -75 ends up at 5.
 */
export default toolTrayScene({
  id: 27338,
  name: '油头先生洗剪吹',
  title: '洗好他的油头',
  levelType: '变美',
  view: { at: [0, -85], width: 740 },
  bubbles: {
    nan_talk: { at: [60, 160], who: 'nan2' },
    nan1_talk: { at: [40, 130] },
    nan3_talk: { at: [-170, 100], who: 'nan4' },
    nv_talk: { at: [170, 100], who: ['nv3', 'nv4'], tail: 'right' },
  },
  vain: {
    before_8: {
      face_box: ['nan_talk', '脸我洗过了，是头没洗'],
      brought: ['nan_talk', '身上不油，油都在头顶'],
    },
    after_8: {
      face_box: ['nan_talk', '脸够帅了，还差头发'],
      brought: ['nan_talk', '身上不用弄，弄头发'],
    },
  },
  lines: {
    wish_2: ['nan_talk', '一摸像钢丝，能刷锅了'],
    wish_4: ['nan_talk', '年过完了，头上想飘朵白云'],
    wish_5: ['nan_talk', '油都热了，就差裹层粉'],
    wish_6: ['nan_talk', '粉撒上了，咋一点动静没有'],
    wish_7: ['nan_talk', '云里头痒，手指够不着'],
    wish_8: ['nan_talk', '这朵云，憋着一场雨呢'],
    wish_9: ['nan_talk', '雨停了，头上还在滴答'],
    wish_10: ['nan_talk', '洗得太干净，它有点想家'],
    wish_11: ['nan_talk', '左边右边，不知道听谁的'],
    wish_12: ['nan_talk', '分了家，左边还老去串门'],
    wish_13: ['nan_talk', '头发在打架，谁去拉开'],
    wish_14: ['nan_talk', '哪儿都好，就是不像我了'],
    wish_15: ['nan_talk', '直得像挂面，我想吃方便面'],
    start: ['nan1_talk', '今晚相亲，我的头油能炒三个菜'],
    start2: ['nan1_talk', '谁在我头发里嗑瓜子，抓又抓不着'],
    wish_3: ['nan_talk', '嗑瓜子的那位，壳都吐我头缝里'],
    wish_1: ['nan_talk', '头舒服了，魂还绷着'],
    warn_item9: ['nan_talk', '头上还有云呢，一吹就定型了'],
    no_9: ['nan_talk', '泡沫还没冲，要吹成蛋糕了'],
    not_2: ['nan_talk', '没洗干净，抹上就成奶油'],
    not_4: ['nan_talk', '油太厚，洗发水都打滑'],
    not_5: ['nan_talk', '上面还有住户，先请人家走'],
    not_6: ['nan_talk', '没有粉，它响不起来'],
    not_7: ['nan_talk', '没有洗发水，梳的都是油'],
    not_8: ['nan_talk', '还没搓呢，冲了也是油'],
    not_9: ['nan_talk', '还没洗，你吹的是锅盖'],
    not_10: ['nan_talk', '洗完吹干再抹，油才站得住'],
    not_11: ['nan_talk', '还打着架，分不了家'],
    not_12: ['nan_talk', '还没分家，夹谁呀'],
    not_13: ['nan_talk', '齿太宽，该掉的不掉，不该掉的掉'],
    not_14: ['nan_talk', '别急，这个得等我美完'],
    not_15: ['nan_talk', '它老串门，钩不着'],
    lose: ['nv_talk', '你怎么把蛋糕顶头上来了'],
    win: ['nv_talk', '你是不是没洗头就来了'],
    win2: ['nan3_talk', '洗了三个小时，就抹了点油'],
  },
  tools: [
    {
      id: 1,
      name: '灵魂提取器',
      icon: 'headMassager',
      sound: 'sparkle',
      tips: '拖动灵魂提取器到头顶',
      says: ['nan_talk', '旁边飘着的，好像是我'],
    },
    {
      id: 2,
      name: '护发素',
      icon: 'pumpBottle',
      sound: 'pop',
      tips: '拖动护发素到头顶',
      says: ['nan_talk', '它这辈子头一回做水疗'],
    },
    {
      id: 3,
      name: '篦子',
      icon: 'fineComb',
      sound: 'scratch',
      tips: '拖动篦子到头顶',
      says: ['nan_talk', '刮出一颗瓜子，焦糖味的'],
    },
    {
      id: 4,
      name: '洗发水',
      icon: drawProp('detergent', { color: 'teal' }),
      sound: 'pour',
      tips: '拖动洗发水到头顶',
      says: ['nan_talk', '上次洗头，手机还有按键'],
    },
    {
      id: 5,
      name: '小苏打',
      icon: 'sack',
      sound: 'pour',
      tips: '拖动小苏打到头顶',
      says: ['nan_talk', '再加俩鸡蛋，我就能出锅了'],
    },
    {
      id: 6,
      name: '洗发苏打',
      icon: drawProp('creamJar', { color: 'sky' }),
      sound: 'bubbles',
      tips: '拖动洗发苏打到头顶',
      says: ['nan_talk', '噼里啪啦的，头皮在过年'],
    },
    {
      id: 7,
      name: '洗头梳',
      icon: drawProp('scrubBrush', { color: 'pink' }),
      sound: 'scratch',
      tips: '拖动洗头梳到头顶',
      says: ['nan_talk', '左边点，再左边点，对对对'],
    },
    {
      id: 8,
      name: '花洒',
      icon: 'icon:shower',
      sound: 'rain',
      tips: '拖动花洒到头顶',
      says: ['nan_talk', '冲下来的油，够车跑到外婆家'],
    },
    {
      id: 9,
      name: '吹风筒',
      icon: 'hairDryer',
      sound: 'wind',
      tips: '拖动吹风筒到头顶',
      says: ['nan_talk', '头发全站起来了，欢迎谁呢'],
    },
    {
      id: 10,
      name: '护发精油',
      icon: 'oilBottle',
      sound: 'pop',
      tips: '拖动护发精油到头顶',
      says: ['nan_talk', '刚洗掉的油，怎么又买回来了'],
    },
    {
      id: 11,
      name: '尖尾梳',
      icon: 'tailComb',
      sound: 'swipe',
      tips: '拖动尖尾梳到头顶',
      says: ['nan_talk', '三七分，三分发型，七分胆子'],
    },
    {
      id: 12,
      name: '发夹',
      icon: 'hairClip',
      sound: 'click',
      tips: '拖动发夹到头顶',
      says: ['nan_talk', '别拍照，我妈会发家族群'],
    },
    {
      id: 13,
      name: '梳子',
      icon: 'comb',
      sound: 'scratch',
      tips: '拖动梳子到头顶',
      says: ['nan_talk', '头发不打了，都说对方先动手'],
    },
    {
      id: 14,
      name: '发油',
      icon: drawProp('creamJar', { color: 'black' }),
      sound: 'pop',
      tips: '拖动发油到头顶',
      says: ['nan_talk', '最后来点发油，完美'],
    },
    {
      id: 15,
      name: '钩针',
      icon: 'crochetHook',
      sound: 'boing',
      tips: '拖动钩针到头顶',
      says: ['nan_talk', '我奶奶织毛衣也是这手法'],
    },
  ],
  intro: {
    room1: picture(backdrop('bathroom')),
    nan1: figure(man, { at: [-20, -620], scale: 1.35, starts: 'worried' }),
    flies1: picture('flies', { at: [-20, 150], size: 240 }),
  },
  work: {
    salon: picture(backdrop('washroom')),
    warning: words('危险动作，请勿模仿', { letters: 22, color: '#ffffff', rim: '#4a3558' }, { at: [0, 364] }),
    head: group(
      {
        nan2: figure(man, { at: [-20, -960], scale: 2.05 }),
        flies: picture('flies', { at: [-20, 190], size: 300 }),
        guazi: picture(seed, { at: [-150, -234], size: 46, angle: -60, hidden: true }),
        soul: picture('icon:ghost', { at: [225, 60], size: 150, opacity: 200, hidden: true, has: [floats] }),
        soda: picture('snow', { at: [-20, 130], size: 300, hidden: true }),
        fizz: picture('bubbles', { at: [-20, 140], size: 330, hidden: true }),
        lather: group(
          {
            left: picture('foam', { at: [-110, 80], size: 210 }),
            right: picture('foam', { at: [90, 80], size: 210 }),
            top: picture('foam', { at: [-10, 140], size: 250 }),
          },
          { at: [-10, 0], hidden: true },
        ),
        peak: picture('foam', { at: [-20, 205], size: 170, hidden: true }),
        wet: group(
          {
            left: picture('drops', { at: [-150, 50], size: 100 }),
            right: picture('drops', { at: [120, 50], size: 100 }),
          },
          { hidden: true },
        ),
        gloss: picture('sparkles', { at: [90, 130], size: 150, hidden: true }),
        clip: picture('hairClip', { at: [-92, 70], size: 100, hidden: true }),
        hair_box: area([400, 270], { at: [-20, 80] }),
        face_box: area([300, 130], { at: [-20, -115] }),
      },
      { at: [0, -75] },
    ),
  },
  lost: {
    restaurant3: restaurant,
    nan3: figure(man, { at: [-180, -520], starts: 'sorry' }),
    cake: group(
      {
        foam: picture('foam', { size: 190 }),
        icing: picture('foam', { at: [0, 50], size: 120 }),
        cherry: picture('icon:cherries', { at: [0, 96], size: 64 }),
      },
      { at: [-180, 10] },
    ),
    nv3: figure(date, { at: [180, -520], starts: 'stares' }),
  },
  won: {
    restaurant4: restaurant,
    nan4: figure(man, { at: [-180, -520], starts: 'sly' }),
    shine: picture('sparkles', { at: [-130, 0], size: 100 }),
    nv4: figure(date, { at: [180, -520], starts: 'waits' }),
  },
});
