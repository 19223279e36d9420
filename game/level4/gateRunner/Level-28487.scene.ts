// Five thousand kilometres to go until the moon is full, and he brings his mother
// all that he can carry. She is so glad: the dishes of the whole family are waiting.

import { type PropName, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { endlessWay, type Look, runScene } from './run.scene.ts';

/**
 * Lets an options object be written as the shorthand { hidden }. The dish pile and the sink in
 * after_won_3 need it: they are the joke of the mother's last line, about thirty bowls, and would
 * give it away if they were seen from the start of the won scene.
 */
const hidden = true;
/**
 * Clothes and hair are left off because the looks put them on through their own slots. The
 * backpack changes its place with the view: from the back it hangs at 'chest' with z 88, so it
 * covers his body, and from the front it goes 'behind', a little larger at 215 so that it still
 * shows around him. The road uses the back view, the other scenes the front one.
 */
const man = (view: 'front' | 'back') =>
  person('clerk', {
    view,
    wears: 'nothing',
    hair: 'none',
    shoes: 'loafers',
    mood: 'happy',
    slots: {
      bao:
        view === 'back'
          ? { icon: 'backpack', at: 'chest', size: 200, z: 88 }
          : { icon: 'backpack', at: 'behind', size: 215, dy: -25 },
    },
    acts: {
      at_won: { motion: 'nod', mood: 'joy' },
      at_won_3: { motion: 'idle', mood: 'shocked' },
      at_fallen: { motion: 'faint', mood: 'dizzy' },
      at_lost: { motion: 'shake', mood: 'cry' },
    },
  });
/** His suit stays the same; he doesn't. */
const WASTES = [
  ['stout', 5000],
  ['fat', 4775],
  ['plump', 4345],
  ['normal', 3610],
  ['slim', 2770],
  ['slim', 1530],
] as const;
/**
 * The index i picks the details, so a row put in or taken out of WASTES shifts them too. He is wet
 * only in rows 1 and 2 (4775 and 4345), and 'none' is written out for the others so that he dries
 * again at 3610. The hair turns messy from row 4 (2770), and the suit becomes rags in row 5
 * (1530), which is why 'slim' stands there twice. The build goes to both body and clothes, so that
 * they fit each other.
 */
const looks = WASTES.map(
  ([build, at], i): Look => ({
    at,
    has: {
      ti: { body: build },
      yi: { wear: i < 5 ? 'suit' : 'rags', build },
      han: i === 1 || i === 2 ? { look: 'wet' } : 'none',
      fa: { hair: i < 4 ? 'short' : 'messy', color: 'black' },
    },
  }),
);

/** A cake with its filling lying on it. */
const filled = (filling: PropName) => collage(['icon:moon-cake', 0, 0, 100], [filling, 30, -26, 56]);

/**
 * Her change of pose shares its key with won_2, the line in which she says she has kept something
 * for him, so the hands go to the hips before the bowls are mentioned in won_3.
 */
const mother = person('oldWoman', {
  wears: 'cardigan',
  color: 'wine',
  mood: 'joy',
  acts: { at_won_2: { motion: 'handsOnHips', mood: 'happy' } },
});
/**
 * He has no bubble and no line; eating during won_2 is his whole part. He stands at x 245, and the
 * dish pile and sink come up at x 258, so they appear where he is.
 */
const father = person('oldMan', { mood: 'happy', acts: { at_won_2: { motion: 'eat', mood: 'joy' } } });

/**
 * The distance counts down and the numbers leave nothing to spare. The first numbers in falls add
 * up to 44 good things at 5 each, which is 220, and the best signs give 200 + 400 + 700 + 800 +
 * 1200 + 1480 = 4780, together exactly 5000. The looks follow the same sum: 5000 - 5 * 5 - 200 =
 * 4775, then 4345, 3610, 2770 and 1530 after the next walls. On the last wall the car gives 1475,
 * one unit short of the ticket. Change a sign or a falls count and WASTES has to be worked out
 * again.
 */
export default runScene({
  id: 28487,
  name: '中秋回家倒计时',
  title: '回家还有5000公里',
  loses: { at: 'score' },
  levelType: '搞笑',
  view: {
    at: [0, -70],
    width: 740,
    of: {
      sky: picture(backdrop('village', 'night')),
      moon: picture('icon:full-moon-face', { at: [190, 20], size: 190 }),
      cake: picture('icon:moon-cake', { at: [190, -170], size: 130 }),
      runner9: figure(man('front'), { at: [-130, -480] }),
    },
  },
  sounds: { bgm: { music: 'home' } },
  voice: 'man',
  bubbles: {
    talkZi: { at: [-120, 35], who: ['runner1', 'runner3', 'runner2'] },
    talkMa: { at: [90, 10], who: 'ma' },
  },
  lines: {
    open: ['talkZi', '中秋快到了，我得准备好回家', 2.268],
    missed: ['', '漏了一块月饼，离家又远五公里'],
    missed_2: ['', '又漏一块，我妈数过的'],
    caught: ['', '接这个干嘛，又走了五公里回头路'],
    fallen: ['talkRun', '啊！', 3],
    nothing: ['talkRun', '少带一样，我妈没意见，我爸有'],
    won: ['talkZi', '这个中秋和家人在一起真开心', 2.124],
    won_2: ['talkMa', '回来就好，妈给你留了一样'],
    won_3: ['talkMa', '三十个碗，都在水池里'],
    lost: ['talkZi', '阖家团圆我却孤独一人', 1.692],
  },
  runner: man('back'),
  counts: 'icon:house',
  from: 5000,
  goal: 0,
  unit: -5,
  looks,
  good: { 豆沙: filled('icon:beans'), 莲蓉: filled('icon:lotus'), 蛋黄月饼: filled('icon:egg') },
  bad: { 乌云: 'icon:cloud-with-lightning-and-rain', 文件夹: 'icon:file-folder', 病毒: 'icon:microbe' },
  calls: '男人',
  // This text repeats by hand the names in good and bad and the winning sign of each wall in
  // order, so a change there has to be made here as well. The last answer is the third thing of
  // its wall, reached by tapping between the other two, where the level class puts clickWall at x
  // 0.
  errorTipOf: () =>
    '您的操作已失误，正确操作为：1,接住全部的月饼，躲开全部的乌云、文件夹、病毒2,选择：精致包装、大闸蟹、茶叶、月圆、麻将、高铁票3,高铁票点击摩托车和汽车自驾的中间出现',
  runsOn: true,
  stages: [
    {
      falls: [5, 3],
      hint: '送爸妈的月饼，得有面子',
      right: [
        '精致包装',
        'icon:wrapped-gift',
        -200,
        '盒子里还是盒子，一看就贵',
        { icon: 'wrapped-gift', at: 'handRight', size: 170 },
      ],
      wrong: [
        '塑料袋',
        'plasticBag',
        -100,
        '一路晃，晃成了月饼渣',
        { icon: 'draw:plasticBag', at: 'handRight', size: 130 },
      ],
    },
    {
      falls: [6, 8],
      hint: '路上饿，得带个我不敢偷吃的',
      right: [
        '大闸蟹',
        'icon:crab',
        -400,
        '它隔着书包夹我，我跑得更快了',
        { icon: 'crab', at: 'behind', size: 110, dx: -85, dy: 95 },
      ],
      wrong: ['辣条', 'snackBag', -200, '车没开，已经吃完了', { icon: 'draw:snackBag', at: 'handLeft', size: 100 }],
    },
    {
      falls: [7, 9],
      hint: '爸妈种了一院子菜，还缺点啥',
      right: [
        '茶叶',
        'teaTin',
        -700,
        '我爸说，茶好不好，看罐子',
        { icon: 'draw:teaTin', at: 'behind', size: 130, dx: -110 },
      ],
      wrong: [
        '蔬菜',
        'icon:leafy-green',
        -500,
        '我妈种了一院子，让我再带回来',
        { icon: 'leafy-green', at: 'behind', size: 130, dx: -110 },
      ],
    },
    {
      falls: [8, 10],
      hint: '看看天上，今天走得成吗',
      right: ['月圆', 'icon:full-moon-face', -800, '它一笑，路灯都不用开'],
      wrong: ['月牙', 'icon:crescent-moon', -20, '早了半个月，我妈还没买菜'],
    },
    {
      falls: [8, 12],
      hint: '爸妈和邻居，干坐着等我',
      right: ['麻将', 'icon:mahjong-red-dragon', -1200, '三缺一，全家都打电话催我'],
      wrong: [
        '灯笼',
        'icon:red-paper-lantern',
        -1000,
        '路上有人跟着我，以为是旅行团',
        { icon: 'red-paper-lantern', at: 'behind', size: 150, dx: 110 },
      ],
    },
    {
      falls: [10, 10],
      hint: '骑车太慢，开车太堵，还有啥呀',
      right: ['摩托车', 'icon:motorcycle', -1000, '骑到一半，想起来是共享的'],
      wrong: ['汽车自驾', 'icon:automobile', -1475, '就差五公里，没油了'],
      third: [
        '高铁票',
        'icon:high-speed-train',
        -1480,
        '抢到了，站票也是票',
        { icon: 'ticket', at: 'chest', size: 90, dx: 90, z: 95 },
      ],
      opening: 'tapRight',
      tip: '点击“摩托车”和“汽车自驾”的中间，|站到“高铁票”下面',
    },
  ],
  road: endlessWay(
    ['#5b6aa0', '#7d88b5', '#f4e3a8'],
    [
      picture('tree', { stands: [-372, 0], scale: 0.6 }),
      picture('icon:red-paper-lantern', { stands: [330, -260], size: 90 }),
      picture('icon:house', { stands: [-325, -420], size: 120 }),
      picture('tree', { stands: [372, -540], scale: 0.6 }),
      picture('icon:red-paper-lantern', { stands: [-335, -780], size: 90 }),
    ],
  ),
  before: {
    office: picture(backdrop('office', 'evening')),
    runner1: figure(man('front'), { at: [-120, -480] }),
    li: picture('suitcase', { stands: [110, -490], scale: 1 }),
  },
  won: {
    home: picture(backdrop('kitchen', 'evening')),
    ba: figure(father, { at: [245, -470] }),
    ma: figure(mother, { at: [80, -480] }),
    runner2: figure(man('front'), { at: [-150, -480] }),
    after_won_3: group(
      {
        wan: picture('dishPile', { stands: [258, -480], size: 165 }),
        chi: picture('sink', { stands: [258, -630], size: 215 }),
      },
      { hidden },
    ),
  },
  lost: {
    station: picture(backdrop('rooftop', 'night')),
    runner3: figure(man('front'), { at: [-120, -480] }),
  },
});
