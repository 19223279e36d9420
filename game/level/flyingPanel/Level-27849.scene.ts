// Two devils find a child without horns, and bring her up by a book for people. They even come along on her first day at school.

import { path, rect } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { BY_PANELS, dressUpScene } from './dressUp.scene.ts';

/**
 * Starts two things out of sight: the candy, which at_hint_6 brings out, and the grown child in
 * s1, whom wear() shows after step 2 in place of the baby.
 */
const hidden = true;
/**
 * Panel and look of step 7 both spread this. The panel sets its color after the spread, where the
 * later key wins: '#cfdaee' up there, white on her. Put before the spread, it would turn white
 * too.
 */
const UNIFORM = { color: 'white', collar: 'navy', tie: 'red', to: 'waist', drop: 8, sleeve: 'short' } as const;
/**
 * Picture and look of step 8 share these values, so a change here reaches both.
 */
const PLEATS = { color: 'navy', length: 0.42, folds: 7 } as const;
/**
 * The wrong skirt of step 8: a length of 0.8 against 0.42 for PLEATS, and the wide flare that the
 * reply about knocked-over classmates needs.
 */
const TUTU = { color: 'pink', length: 0.8, flare: 60, hem: 'wavy', folds: 6 } as const;

/** Under her feet, from one hand to the other. */
const swung = drawing(
  () =>
    path('M-122 -220C-142 72 142 72 122 -220', 'none', 'stroke="#ff8a3c" stroke-width="9"') +
    [-122, 122].map(x => rect(x - 8, -246, 16, 40, '#3f6fe0', 6)).join(''),
  () => ({ x: -136, y: -246, width: 272, height: 256 }),
);

/**
 * Steps take slots off by name: step 2 on the left drops shenti, step 7 hides yifu, step 8 kuzi.
 * In act names the step comes first, then 1 for left or 2 for right, so at_4_2 is the skipping
 * rope. The candy comes out with the hint of step 6 and goes with 6_2; after 6_1 no act here puts
 * it away.
 */
const child = person('girl', {
  hair: 'twinTails',
  hairColor: 'brown',
  wears: 'nothing',
  shoes: 'none',
  slots: {
    shenti: { body: 'fat' },
    kuzi: { wear: 'trousers', color: 'orange', length: 0.42, flare: 5 },
    yifu: { wear: 'top', color: 'yellow', print: 'dots' },
    tang: { icon: 'candy', at: 'chest', size: 54, dx: 36, dy: 86, z: 70, hidden },
  },
  acts: {
    at_4_2: { motion: 'hop', mood: 'joy' },
    at_hint_6: { motion: 'idle', mood: 'smug', shows: ['tang'] },
    at_6_2: { motion: 'happy', mood: 'joy', hides: ['tang'] },
    at_over: { motion: 'happy', mood: 'joy' },
    at_won_2: { motion: 'talk', mood: 'happy' },
    at_lost: { motion: 'dance', mood: 'joy' },
  },
});
/**
 * Two acts have plain names because wear() plays them itself after step 1: 'happy' for the right
 * side, 'cries' for the left and also when nothing was taken. Rename them together with that call.
 */
const baby = person('baby', {
  acts: {
    happy: { motion: 'happy', mood: 'joy' },
    cries: { motion: 'cry', mood: 'cry' },
    at_start: { motion: 'cry', mood: 'cry' },
  },
});
/**
 * Both parents spread this, so they react alike at the start, to right and wrong catches and in
 * both endings. The tears of step 10 differ and are added after the spread.
 */
const ACTS = {
  at_start: { motion: 'scared', mood: 'shocked' },
  at_right: { motion: 'clap', mood: 'joy' },
  at_wrong: { motion: 'coverEyes', mood: 'worried' },
  at_won: { motion: 'wave', mood: 'love' },
  at_won_2: { motion: 'still', mood: 'happy' },
  at_won_3: { motion: 'still', mood: 'shy' },
  at_lost: { motion: 'still', mood: 'shocked' },
  at_lost_2: { motion: 'still', mood: 'shy' },
} as const;
const cry = { motion: 'cry', mood: 'cry' } as const;
/**
 * He cries at 10_1, when the mother was picked: the key names the choice, not the one who acts.
 * His portrait is also the right-hand picture of that step.
 */
const father = person('devil', { mood: 'happy', acts: { ...ACTS, at_10_1: cry } });
/**
 * She is built from the plain 'woman', so the red skin and the horns slot have to make a devil of
 * her; step 3 offers the child the same 'devilHornsHat'. Her tears come at 10_2, when the father
 * was picked.
 */
const mother = person('woman', {
  skin: 'red',
  hair: 'bun',
  hairColor: 'black',
  wears: 'modern',
  color: 'plum',
  slots: { horns: { look: 'devilHornsHat' }, book: { icon: 'open-book', at: 'handLeft', size: 90 } },
  acts: { ...ACTS, at_10_2: cry },
});

/**
 * Her acts go with the lines: at_won_2 she prays and cries while the girl says that the teacher
 * cried, and at_lost she points while asking who taught this child.
 */
const teacher = person('teacher', {
  acts: {
    animation: { motion: 'scared', mood: 'scared' },
    at_won_2: { motion: 'pray', mood: 'cry' },
    at_lost: { motion: 'point', mood: 'angry' },
  },
});

/**
 * Step order ties in with other code: wear() in Level27849 acts on steps 1, 2, 4 and 5, acts above
 * name 4, 6 and 10, and WAYS lists one answer per step. Move a step and these must follow. An
 * option reads name, picture, reply, what she puts on, slots to take off. In step 10, pulling one
 * parent to the other opens the third option, numbered 0, so 10_0 in goes brings both from about
 * 300 to 200 off the middle. nvhai starts at scale 1 and grows in step 5 to the 1.28 of
 * jiesuan_nvhai.
 */
export default dressUpScene({
  id: 27849,
  loses: BY_PANELS,
  name: '女儿怎么养',
  title: '照着书把女儿养大',
  waits: true,
  set: { flightSeconds: 4, takesOnTheWay: true },
  levelType: '搞笑',
  who: 'nvhai',
  seat: 'nan_box',
  copies: ['jiesuan_nvhai', 'jiesuan_nvhai2'],
  view: {
    at: [0, -195],
    width: 740,
    of: {
      home0: picture(backdrop('hauntedHouse', 'night')),
      ba0: figure(father, { at: [-220, -520], scale: 0.9 }),
      ma0: figure(mother, { at: [220, -520], scale: 0.9 }),
      baby0: figure(baby, { at: [0, -540], scale: 1.2 }),
    },
  },
  bubbles: {
    nv_talk: { at: [0, -20], who: 'nvhai' },
    baby_talk: { at: [0, -260], who: 'baobao' },
    ba_talk: { at: [-270, -50] },
    ma_talk: { at: [290, -60], tail: 'right' },
    ba_talk2: { at: [-230, 0], who: ['baba2', 'baba'], mood: 'happy' },
    nv_talk2: { at: [20, -30], who: 'jiesuan_nvhai' },
    shi_talk: { at: [240, -130], who: ['laoshi2', 'laoshi'], tail: 'right', mood: 'scared' },
  },
  speaks: 'nv_talk',
  lines: {
    start: ['ba_talk', '谁家的娃，头上怎么没长角'],
    start_2: ['ma_talk', '人的娃，幸好我有本书'],
    over: ['nv_talk', '爸妈快点，要迟到了'],
    won: ['ba_talk2', '宝贝，头一天上学哭了没'],
    won_2: ['nv_talk2', '没哭，老师哭了'],
    won_3: ['shi_talk', '二位家长，能不能在门口等'],
    lost: ['shi_talk', '这孩子，谁教的'],
    lost_2: ['ba_talk2', '照着书教的，好像拿倒了'],
    nothing: ['ma_talk', '书上可没写站着不动'],
  },
  goes: {
    '10_0': { ba: [-200, -500], ma: [200, -500] },
    '10_1': { ma: [185, -500] },
    '10_2': { ba: [-185, -500] },
    over: { ba: [-200, -500], ma: [200, -500] },
  },
  steps: [
    {
      asks: '半夜哭了，小肚子咕咕叫',
      left: ['可乐', 'can', ['baby_talk', '嗝，这下都别睡了']],
      right: ['母乳', 'icon:baby-bottle', ['baby_talk', '嗝，这家不错，我住下了']],
      answer: 'right',
    },
    {
      asks: '长牙了，能吃正经饭了',
      left: ['青菜鸡胸肉', 'icon:green-salad', '吃完了，我长高了一截', { body: 'normal' }, ['shenti']],
      right: [
        '炸鸡糖果',
        collage(['icon:poultry-leg', -22, 16, 90], ['icon:candy', 30, -24, 64]),
        '鸡腿真硬，牙留里面了',
        { look: 'missingTeeth' },
      ],
      answer: 'left',
    },
    {
      asks: '她问，为什么就我没有角',
      left: ['尖角头饰', 'head', '有了，现在我像爸爸', { look: 'devilHornsHat' }],
      right: ['小红花', 'icon:hibiscus', '好看，可是顶不动爸爸', { icon: 'hibiscus', at: 'head', size: 90, dx: 40 }],
      answer: 'left',
    },
    {
      asks: '在家坐了三天，得动一动',
      left: ['游戏机', 'icon:video-game', '动了，两个大拇指', { icon: 'video-game', at: 'handRight', size: 90 }],
      right: ['跳绳', 'skippingRope', '跳了两百下，楼下的妖怪搬走了', { icon: swung, at: 'feet', size: 265, dy: 45 }],
      answer: 'right',
    },
    {
      asks: '长大了，明天上小学，给她带啥',
      hides: ['游戏机', '跳绳'],
      left: ['书包', 'icon:backpack', '装了三本书，还有一只蝙蝠', { icon: 'backpack', at: 'handLeft', size: 110 }],
      right: [
        '雪糕',
        'icon:soft-ice-cream',
        '真甜，就是作业往哪装',
        { icon: 'soft-ice-cream', at: 'handLeft', size: 90 },
      ],
      answer: 'left',
    },
    {
      asks: '她兜里有别人的糖，先补哪门课',
      left: ['烫头发', 'head', '学会了，先烫了爸爸的', { hair: 'curly', color: 'blonde' }, ['hair']],
      right: ['思想品德', 'icon:closed-book', '原来抢了糖，是要还的呀'],
      answer: 'right',
    },
    {
      asks: '书上说，上学得能混进人堆里',
      hides: ['yifu'],
      left: [
        '校服',
        outfit('top', { ...UNIFORM, color: '#cfdaee' }),
        '三十个人一样，爸爸找不着我',
        { wear: 'top', ...UNIFORM },
      ],
      right: [
        '黑披风',
        drawProp('cloak', { color: 'black' }),
        '老师说，教室里不许飞',
        [
          { wear: 'top', color: 'black' },
          { look: 'cape', color: 'black' },
        ],
      ],
      answer: 'left',
    },
    {
      asks: '裙子得能跑能跳',
      hides: ['kuzi'],
      left: ['拖地大裙摆', outfit('skirt', TUTU), '我一转身，扫倒三个同学', { wear: 'skirt', ...TUTU }],
      right: ['校裙', outfit('skirt', PLEATS), '跑起来呼呼的，真凉快', { wear: 'skirt', ...PLEATS }],
      answer: 'right',
    },
    {
      asks: '还光着脚呢',
      hides: ['shoes'],
      left: ['小布鞋', 'clothShoes', '妈妈缝的，针脚会咬人', { shoes: 'flats', color: 'red' }],
      right: [
        '高跟鞋',
        drawProp('highHeel', { color: 'red' }),
        '我比妈妈高了，我说了算',
        { shoes: 'heels', color: 'red' },
      ],
      answer: 'left',
    },
    {
      asks: '头一天上学，爸妈得凑到一起送',
      left: ['妈妈陪伴', portrait(mother), '妈妈牵我，爸爸跟在后面哭'],
      right: ['爸爸陪伴', portrait(father), '爸爸牵我，妈妈跟在后面哭'],
      third: ['父母陪伴', 'icon:two-hearts', '都来，我走中间'],
      opening: 'join',
      tips: '右滑妈妈陪伴，|左滑爸爸陪伴。|选父母陪伴',
      answer: 'third',
    },
  ],
  s1: {
    home: picture(backdrop('hauntedHouse', 'night')),
    ba: figure(father, { at: [-300, -470], scale: 0.78 }),
    ma: figure(mother, { at: [305, -470], scale: 0.78 }),
    nan_box: group(
      { baobao: figure(baby, { scale: 1.2 }), nvhai: figure(child, { scale: 1, hidden }) },
      { at: [0, -540], size: [200, 200], anchor: [0.5, 0] },
    ),
  },
  s2: {
    classroom: picture(backdrop('classroom')),
    baba: figure(father, { at: [-230, -500], scale: 0.98 }),
    mama: figure(mother, { at: [-110, -420], scale: 0.9 }),
    laoshi: figure(teacher, { at: [240, -520], scale: 0.9 }),
    jiesuan_nvhai: figure(child, { at: [20, -560], scale: 1.28 }),
  },
  pages: {
    lost: {
      office: picture(backdrop('office')),
      baba2: figure(father, { at: [-230, -500], scale: 0.98 }),
      mama2: figure(mother, { at: [-110, -420], scale: 0.9 }),
      laoshi2: figure(teacher, { at: [240, -520], scale: 0.9 }),
      jiesuan_nvhai2: figure(child, { at: [20, -560], scale: 1.28 }),
    },
  },
});
