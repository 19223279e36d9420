// A dog and a cat get exactly as much as each other, and grow up as people. Each has taken the other's bowl and toy to its side.
// Each morning one of them takes the other's turn to walk their master.

import { line, oval, rect, shape } from '../../../art/draw.ts';
import { animal, drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { looks, upgradeContest } from './upgradeContest.scene.ts';

/**
 * For what comes later: the neckwear, the room after the years, the first scene, the leash and the
 * older master.
 */
const hidden = true; /** Pictures on the wall, of whoever lives there. */
/**
 * Each entry of a collage is a picture with its x, y and size, and later ones lie over earlier
 * ones. The frame therefore comes first, with the picture at 110 inside its 200.
 */
const framed = (what: PropName) => collage([drawProp('pictureFrame'), 0, 0, 200], [what, 0, 0, 110]);
/**
 * The food comes first and the bowl second, so the bowl covers its lower part and the food, raised
 * by 34, looks out over the rim. In `signed` the order is the other way round, which puts a small
 * picture on the front of the bowl. Swapping the entries would turn one into the other.
 */
const inBowl = (what: PropName) => collage([what, 0, 34, 84], ['bowl', 0, 0, 110]);
/** Whose it is stands on it. */
const signed = (what: PropName) => collage(['bowl', 0, 0, 110], [what, 0, 8, 46]);
/** A litter tray with sand, and the same with a lid. */
const litter = (lid: string) =>
  drawing(
    () =>
      rect(-62, -52, 124, 24, '#e9d3a1', 10) +
      lid +
      shape('-70,-42,0.2 70,-42,0.2 58,0,0.3 -58,0,0.3', '#5fa8e8') +
      line('-52,-30 52,-30', '#8cc4f2', 6),
    () => ({ x: -72, y: -112, width: 144, height: 114 }),
  );
/**
 * Hangs lower in the middle: y grows downwards here, and the middle point is at 34 between ends at
 * 8 and 14. The bounds of 130 by 40 are the size `shengzi` is given in the scene, so the line
 * keeps its proportions; change them together.
 */
const leash = drawing(
  () => line('4,8 60,34 126,14', '#d24b4b', 7),
  () => ({ x: 0, y: 0, width: 130, height: 40 }),
);
/**
 * The loose end of the leash is drawn first, so that the band and the round tag lie over it. It
 * has the same red as `leash`, which is shown as a picture of its own and should match.
 */
const collar = drawing(
  () =>
    line('12,20 30,44 18,72', '#d24b4b', 6) +
    shape('-40,-10 0,4 40,-10 40,4 0,20 -40,4', '#d24b4b') +
    oval(0, 24, 12, 12, '#ffc83d'),
  () => ({ x: -40, y: -12, width: 80, height: 50 }),
);
/** Of what each has taken from the other, which can't be carried back. */
const TAKEN = ['gou_talk', '我们俩什么都抢，你看清楚再花'] as const;
/** With more than the other one, and with less. */
const treated = {
  spoilt: { motion: 'handsOnHips', mood: 'smug' },
  neglected: { motion: 'still', mood: 'cry' },
} as const;
/**
 * Serves twice, as the small puppy of scene1 and as `gou`, where money can be spent. Other things
 * get better through the pictures in `looks`, but a figure has none, so the collar of step 7 and
 * the bow tie of step 15 are hidden slots on the neck. The grown dogs in `ends` are separate
 * figures, and changes here don't reach them.
 */
const dog = animal('dog', {
  slots: {
    xiangquan: { icon: collar, at: 'neck', size: 84, z: 95, hidden },
    lingjie: { icon: 'ribbon', at: 'neck', size: 80, z: 95, hidden },
  },
  acts: { animation: { motion: 'idle', mood: 'happy' }, ...treated },
});
/**
 * Has no slots, as no step betters `mao`: the cat's money goes into its things, and one of its
 * lines in `vain` says so. It shares the acts in `treated` with the dog, so either of them can be
 * shown spoilt or neglected.
 */
const cat = animal('cat', {
  acts: { animation: { motion: 'idle', mood: 'bored' }, ...treated },
});

/**
 * `left` and `right` are places on the screen, while `side` in a step says whose money it is:
 * gouwan stands on the right, but steps 3 and 13 count for the dog. A thing with three pictures
 * has two steps, one for each change: gouqiu is a softball, a football after step 1 and a
 * basketball after step 11. The two beds have two pictures and one step. That makes nine steps a
 * side, more than the six in `wants`, so there is a choice. Odd ids are the dog's and even ones
 * the cat's.
 */
export default upgradeContest({
  id: 25682,
  name: '偏心会被咬',
  title: '一碗水端平，养大狗和猫',
  levelType: '搞笑',
  TimerNum: 180,
  limits: true,
  wants: 6,
  props: { what: 'banknotes' },
  sides: {
    left: { who: '狗', button: '狗变身', errorTips: '您已游戏失败，给狗花多了' },
    right: { who: '猫', button: '猫变身', errorTips: '您已游戏失败，给猫花多了' },
  },
  bubbles: {
    gou_talk: { at: [-190, 130], who: ['yeye', 'gouren', 'gou'], voice: 'boy' },
    mao_talk: { at: [190, 130], who: ['maoren', 'mao'], tail: 'right', voice: 'girl' },
    ren_talk: { at: [0, 40], who: ['master', 'zhuren'] },
  },
  vain: {
    before_ready: {
      gou: [['gou_talk', '先看看它有多少'], TAKEN],
      mao: ['mao_talk', '我不收现金，给我的东西换好的'],
      maowan: TAKEN,
      maoxian: TAKEN,
      gouwan: TAKEN,
      gouqiu: TAKEN,
    },
  },
  lines: {
    wish_3: ['gou_talk', '我这碗里，怎么老有股鱼味'],
    wish_8: ['mao_talk', '上厕所没遮没拦，邻居都认识我了'],
    wish_1: ['gou_talk', '我想要个扔出去，还能追回来的'],
    wish_4: ['mao_talk', '这碗画根骨头，当我牙口多好'],
    wish_5: ['gou_talk', '一下雨，我家就软了'],
    wish_2: ['mao_talk', '我的玩具，闻着一股狗味'],
    wish_7: ['gou_talk', '我上街，连张名片都没有'],
    wish_10: ['mao_talk', '墙上这人谁呀，又不能吃'],
    '10001': ['ren_talk', '欢迎回家，我一碗水端平，绝不偏心'],
    full: ['', '这个顶好了，给别的花'],
    years: ['', '十年后'],
    ready: ['mao_talk', '十岁了，绳子也够长，变身吧'],
    won_left: ['gou_talk', '我长大了，今天谁遛谁'],
    won_right: ['mao_talk', '我也大了，账本我还留着'],
    few_left: ['gou_talk', '我不生气，我就咬会儿拖鞋'],
    few_right: ['mao_talk', '少一块，这账我记一辈子'],
    lost_left: ['gou_talk', '惯坏了，你去看门，我看电视'],
    lost_right: ['mao_talk', '惯坏了，罐头你开，碗你舔'],
    win: ['gou_talk', '一三五我遛你，二四六它遛你'],
    win2: ['ren_talk', '那周日呢'],
    win3: ['mao_talk', '周日你自己拆家'],
  },
  steps: [
    {
      id: 1,
      side: 'left',
      betters: 'gouqiu',
      tips: '拖动钱到右边的球',
      says: ['gou_talk', '扔呀，不对，还我，快扔呀'],
    },
    {
      id: 3,
      side: 'left',
      betters: 'gouwan',
      tips: '拖动钱到右边画着骨头的碗',
      says: ['gou_talk', '是我的碗，它偷过去的'],
    },
    { id: 5, side: 'left', betters: 'gouwo', tips: '拖动钱到狗窝', says: ['gou_talk', '有窗户了，骂街更方便'] },
    {
      id: 7,
      side: 'left',
      betters: 'gou',
      tips: '拖动钱给狗买项圈',
      says: ['gou_talk', '项圈！这绳子我先收着，以后用'],
    },
    { id: 9, side: 'left', betters: 'gouqiang', tips: '拖动钱到狗的墙', says: ['gou_talk', '墙上有骨头，睡着都香'] },
    { id: 11, side: 'left', betters: 'gouqiu', says: ['gou_talk', '更大的球，我咬不住，我爱它'] },
    { id: 13, side: 'left', betters: 'gouwan', says: ['gou_talk', '一整只！这屋都不够埋了'] },
    { id: 15, side: 'left', betters: 'gou', says: ['gou_talk', '领结？今天谁结婚'] },
    { id: 17, side: 'left', betters: 'gouqiang', says: ['gou_talk', '墙上那条狗，真帅，哦是我'] },
    {
      id: 2,
      side: 'right',
      betters: 'maoxian',
      tips: '拖动钱到左边的毛线',
      says: ['mao_talk', '我的毛线，在狗家长成围巾了'],
    },
    {
      id: 4,
      side: 'right',
      betters: 'maowan',
      tips: '拖动钱到左边画着鱼的碗',
      says: ['mao_talk', '它偷我的碗，我也偷它的'],
    },
    { id: 6, side: 'right', betters: 'maowo', tips: '拖动钱到猫床', says: ['mao_talk', '沙发不错，我还是睡纸箱'] },
    { id: 8, side: 'right', betters: 'masha', tips: '拖动钱到猫砂盆', says: ['mao_talk', '带盖的，总算有点隐私'] },
    {
      id: 10,
      side: 'right',
      betters: 'maoqiang',
      tips: '拖动钱到猫的墙',
      says: ['mao_talk', '画的鱼，看得着吃不着，损'],
    },
    { id: 12, side: 'right', betters: 'maoxian', says: ['mao_talk', '会动的，我先假装没看见'] },
    { id: 14, side: 'right', betters: 'maowan', says: ['mao_talk', '寿司，米饭给狗'] },
    { id: 16, side: 'right', betters: 'masha', says: ['mao_talk', '会冲水的，你这铲屎官下岗了'] },
    { id: 18, side: 'right', betters: 'maoqiang', says: ['mao_talk', '我的画像，挂高点，再高点'] },
  ],
  game: {
    room: picture(backdrop('room'), { at: [0, 195], scale: 1.22 }),
    after_years: picture(backdrop('livingRoom'), { at: [0, 195], scale: 1.22, hidden }),
    scene1: group(
      {
        master: figure(person('man', { wears: 'casual', mood: 'happy', acts: { animation: 'wave' } }), {
          at: [0, -430],
          scale: 0.9,
        }),
        puppy: figure(dog, { at: [-190, -430], scale: 0.6 }),
        kitten: figure(cat, { at: [190, -430], scale: 0.6 }),
      },
      { hidden },
    ),
    shengzi: picture(leash, { at: [-62, -172], size: [130, 40], hidden }),
    zhuren: figure(
      person('man', {
        wears: 'casual',
        mood: 'worried',
        slots: { huzi: { look: 'beard', color: 'black' } },
        acts: { animation: 'walk' },
      }),
      { at: [0, -435], scale: 0.8, hidden },
    ),
  },
  left: {
    gouqiang: looks(120, [-290, 190], 'poster', 'icon:bone', framed('icon:dog-face')),
    gouwo: looks(150, [-300, -90], 'carton', 'icon:house'),
    gou: figure(dog, { at: [-170, -190], scale: 0.9 }),
    maowan: looks(110, [-90, -250], signed('icon:fish'), inBowl('icon:fish'), 'icon:sushi'),
    maoxian: looks(110, [-265, -330], 'icon:yarn', 'icon:scarf', 'icon:mouse'),
  },
  right: {
    maoqiang: looks(120, [290, 190], 'poster', framed('icon:fish'), framed('icon:cat-face')),
    maowo: looks(150, [300, -90], 'carton', collage(['sofa', 0, 0, 190], ['carton', 0, 34, 80])),
    mao: figure(cat, { at: [160, -190], scale: 0.9 }),
    gouwan: looks(110, [90, -250], signed('icon:bone'), inBowl('icon:meat-on-bone'), 'roastChicken'),
    gouqiu: looks(116, [295, -290], 'icon:softball', 'icon:soccer-ball', 'icon:basketball'),
    masha: looks(
      130,
      [185, -375],
      litter(''),
      litter(shape('-60,-40,0 -54,-96 0,-108 54,-96 60,-40,0', '#8cc4f2') + rect(-24, -84, 48, 44, '#35629a', 18)),
      'toilet',
    ),
  },
  ends: {
    win_left: {
      gouren: figure(
        animal('dog', {
          mood: 'joy',
          slots: { yifu: { wear: 'suit', color: 'navy' } },
          acts: { animation: 'wave', qian: 'pull' },
        }),
        { at: [-210, -430], scale: 1.4 },
      ),
    },
    win_right: {
      maoren: figure(
        animal('cat', {
          mood: 'smug',
          slots: { qunzi: { wear: 'sundress', color: 'purple' } },
          acts: { animation: 'crossArms' },
        }),
        { at: [210, -430], scale: 1.4 },
      ),
    },
    fail_left: {
      yeye: figure(animal('dog', { mood: 'smug', slots: { mao: { look: 'topHat' } } }), {
        at: [-190, -400],
        scale: 1.2,
      }),
      dianshi: picture(drawProp('television', { on: 1 }), { at: [-310, -335], size: 140 }),
    },
    fail_right: {
      niangniang: figure(animal('cat', { mood: 'smug', slots: { jing: { look: 'sunglasses' } } }), {
        at: [190, -400],
        scale: 1.2,
      }),
      guantou: picture('can', { at: [300, -350], size: 100 }),
    },
  },
});
