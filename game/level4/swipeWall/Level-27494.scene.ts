// A toad becomes a beauty, or he fails his last trial: somebody has to fall in love with him. Somebody does, and he is a swan.
// A toad dresses up for his trial of love.

import { outfit, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture } from '../../../workshop/kit/index.ts';
import { dressUpScene } from '../../level/flyingPanel/dressUp.scene.ts';

/**
 * Used both for the picture on the choice and for the dress she then wears, so the two cannot
 * drift apart.
 */
const FAIRY = { color: '#ffd3e3', trim: 'pink', sleeve: 'puff', length: 0.96, flare: 46, hem: 'wavy' } as const;
/**
 * Shared between picture and worn dress in the same way, for the wrong choice of that step.
 */
const LEAVES = { color: 'green', sleeve: 'none', length: 0.4, hem: 'torn' } as const;

/**
 * Serves the three dishes of the last step, so they differ in the food alone. The type lets only
 * names with the icon: prefix through.
 */
const plate = (food: `icon:${string}`) => collage(['plate', 0, 0, 130], [food, 0, 26, 76]);
/**
 * Five plasters spread over the face, each given as an offset from it. The index turns each one 40
 * further than the one before, from 0 to 160, so they don't all lie the same way.
 */
const plasters = (
  [
    [-34, 24],
    [34, 26],
    [-24, -32],
    [26, -34],
    [0, -14],
  ] as const
).map(([dx, dy], i) => ({ icon: 'adhesive-bandage', at: 'face', size: 30, dx, dy, turn: i * 40 }) as const);
/**
 * One person drawn in four places: the view, the start page and both later scenes. The slots are
 * the parts that the steps take off by name: geda goes at the step about the face, yifu at the one
 * about clothes, and lv only if the powder is picked, so the cucumber juice leaves her green. Hair
 * and shoes start as none, for the steps to fill. Acts named at_ go with the line of the same key,
 * so at_won_3 shows her shocked while he owns up to being a swan.
 */
const toad = person('woman', {
  skin: 'fair',
  hair: 'none',
  wears: 'nothing',
  shoes: 'none',
  slots: {
    lv: { body: 'normal', skin: 'green' },
    yifu: { wear: 'playsuit', color: 'green' },
    geda: { look: 'spots' },
  },
  acts: {
    gaoxing: { motion: 'happy', mood: 'shy' },
    at_start_2: { motion: 'thumbsUp', mood: 'happy' },
    at_over: { motion: 'dance', mood: 'shy' },
    at_won: { motion: 'still', mood: 'shy' },
    at_won_2: { motion: 'talk', mood: 'shy' },
    at_won_3: { motion: 'still', mood: 'shocked' },
    at_lost: { motion: 'talk', mood: 'shy' },
    at_lost_2: { motion: 'hop', mood: 'cry' },
  },
});
/**
 * Stands in the view, on the start page and in the first scene, but not in the last one. Besides
 * his opening line he reacts to the picks, clapping at a right one and covering his eyes at a
 * wrong one.
 */
const turtle = person('oldMan', {
  skin: 'green',
  slots: { shell: { look: 'shell' } },
  acts: {
    at_start: { motion: 'talk', mood: 'happy' },
    at_right: { motion: 'clap', mood: 'joy' },
    at_wrong: { motion: 'coverEyes', mood: 'worried' },
  },
});
/**
 * His wings are hidden from the outset and come out at won_3, the line in which he tells what he
 * is. The next act names them again, so they are still there at won_4. There is no act for lost_2,
 * because by then goes has taken him up from -540 to -1400.
 */
const swan = person('scholar', {
  color: 'white',
  slots: { chibang: { look: 'wings', hidden: true } },
  acts: {
    at_won: { motion: 'give', mood: 'love' },
    at_won_2: { motion: 'still', mood: 'shocked' },
    at_won_3: { motion: 'bow', mood: 'shy', shows: ['chibang'] },
    at_won_4: { motion: 'no', mood: 'worried', shows: ['chibang'] },
    at_lost: { motion: 'still', mood: 'shocked' },
  },
});

/**
 * Nine steps, each with a left and a right choice; a choice gives its label, its picture, the line
 * said on picking it and, where there is one, what is put on. The last two steps have a third
 * choice, opened by a gesture, and there both visible choices are wrong. The step's own hides is
 * separate from the list at the end of a choice, which belongs to that choice alone. A loss comes
 * only at the end, after all the picks, and a revive goes back to the very first mistake.
 * Reordering steps or changing an answer means changing the scripted picks too.
 */
export default dressUpScene({
  id: 27494,
  name: '癞蛤蟆要渡情劫',
  title: '把癞蛤蟆打扮成美人',
  levelType: '变美',
  view: {
    at: [0, -165],
    width: 700,
    of: {
      lake0: picture(backdrop('lake')),
      toad0: figure(toad, { at: [-125, -560] }),
      gui0: figure(turtle, { at: [150, -560], scale: 0.9 }),
    },
  },
  bubbles: {
    nv_talk: { at: [0, 0], who: ['nv1', 'nv'] },
    gui_talk0: { at: [-255, -190], who: 'gui1' },
    gui_talk: { at: [275, -80], tail: 'right' },
    nv_talk2: { at: [-150, 20], who: 'jiesuan_nv' },
    e_talk: { at: [200, 40], tail: 'right' },
  },
  goes: { lost_2: { e: [165, -1400] } },
  speaks: 'nv_talk',
  loses: { at: 'end', back: 'veryFirst' },
  isSilent: true,
  waits: true,
  lines: {
    start: ['gui_talk0', '蛤蟆，得有人爱上你，才能成仙'],
    start_2: ['nv_talk', '懂了，给我半小时'],
    there: ['nv_talk', '上岸了，先从头收拾'],
    over: ['nv_talk', '好看得我自己都想跳水里照照'],
    won: ['e_talk', '姑娘，我对你一见钟情'],
    won_2: ['nv_talk2', '公子，其实我是癞蛤蟆'],
    won_3: ['e_talk', '巧了，其实我是天鹅'],
    won_4: ['e_talk', '先说好，只谈恋爱，不许吃肉'],
    lost: ['nv_talk2', '我真不是蛤蟆，呱'],
    lost_2: ['nv_talk2', '就呱了一声，人咋没影了'],
    nothing: ['gui_talk', '站中间，那是等苍蝇呢'],
  },
  steps: [
    {
      asks: '头上光溜溜，一看就刚出水',
      hides: ['hair'],
      left: ['长头发', 'head', '头一回有刘海，挡着捉虫了', { hair: 'fringe', color: 'black' }],
      right: [
        '荷叶',
        'lotusLeaf',
        '戴上就想蹲下',
        { icon: 'draw:lotusLeaf', at: 'head', size: 150, dy: -115, turn: 180 },
      ],
      answer: 'left',
    },
    {
      asks: '一身绿，上街会被当成菜',
      left: ['珍珠粉', 'creamJar', '白了，我妈游过去都没认出我', { body: 'normal', skin: 'fair' }, ['lv']],
      right: ['黄瓜汁', 'icon:cucumber', '更绿了，还挺爽口', { look: 'facePaint', color: 'green' }],
      answer: 'left',
    },
    {
      asks: '脸上的疙瘩，得藏起来',
      hides: ['geda'],
      left: ['粉饼', 'compact', '盖住了，千万别笑，会掉渣', { look: 'makeup' }],
      right: ['创可贴', 'icon:adhesive-bandage', '贴了一脸，像修过的车胎', plasters],
      answer: 'left',
    },
    {
      asks: '我这嘴，一咧能到耳朵根',
      left: ['辣椒', 'icon:hot-pepper', '辣肿了，又宽了两寸', { look: 'puffyCheeks' }],
      right: ['口红', 'lipstick', '红得晃眼，谁还看它宽不宽', { look: 'lipstick' }],
      answer: 'right',
    },
    {
      asks: '换身有仙气的衣裳',
      hides: ['yifu'],
      left: ['仙女裙', outfit('dress', FAIRY), '里面还能藏两条小鱼', { wear: 'dress', ...FAIRY }],
      right: ['荷叶裙', outfit('dress', LEAVES), '露水没擦干，我先喝了', { wear: 'dress', ...LEAVES }],
      answer: 'left',
    },
    {
      asks: '我脚大，可走路不能呱呱响',
      hides: ['shoes'],
      left: ['大雨靴', 'alone', '啪嗒啪嗒，虫子听见全跑了', { shoes: 'boots', color: 'green' }],
      right: ['绣花鞋', 'clothShoes', '四十六码，绣花的累哭了', { shoes: 'flats', color: 'red' }],
      answer: 'right',
    },
    {
      asks: '拿个扇风的，别让我看了流口水',
      left: ['团扇', 'roundFan', '扇归扇，别把点心吓跑了', { icon: 'draw:roundFan', at: 'handRight', size: 100 }],
      right: ['苍蝇拍', 'swatter', '拍什么拍，那是我的午饭', { icon: 'draw:swatter', at: 'handRight', size: 150 }],
      answer: 'left',
    },
    {
      asks: '声音也得像人，这俩都不会说话',
      left: ['呱呱叫', 'icon:frog', '一开口，全池塘都答应了'],
      right: ['汪汪叫', 'icon:dog-face', '他会问我，绳子谁牵着'],
      third: ['唱小曲', 'icon:musical-notes', '唱得挺好，就是老想鼓腮帮'],
      opening: 'away',
      answer: 'third',
    },
    {
      asks: '他扑腾着来了，左边那盘能换不',
      left: ['一盘苍蝇', plate('icon:fly'), '舌头比脑子快，吃完了'],
      right: ['一盘蚊子', plate('icon:mosquito'), '就尝一只，真的就一只'],
      third: [
        '月饼',
        plate('icon:moon-cake'),
        '小口小口吃，舌头忍住了',
        { icon: 'moon-cake', at: 'handLeft', size: 60 },
      ],
      opening: 'double',
      tip: '双击左边那盘',
      answer: 'third',
    },
  ],
  pages: {
    start: {
      lake: picture(backdrop('lake')),
      gui1: figure(turtle, { at: [-265, -600], scale: 0.76 }),
      nv1: figure(toad, { at: [-10, -610] }),
    },
  },
  s1: {
    shore: picture(backdrop('meadow')),
    gui: figure(turtle, { at: [290, -510], scale: 0.76 }),
    nv: figure(toad, { at: [-10, -540] }),
  },
  s2: {
    park: picture(backdrop('park', 'evening')),
    e: figure(swan, { at: [165, -540] }),
    jiesuan_nv: figure(toad, { at: [-150, -540] }),
  },
});
