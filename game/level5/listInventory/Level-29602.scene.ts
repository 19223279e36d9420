// A pizza on television costs ninety-eight. Mother has gone out to buy one, and a girl makes one for three. It tastes of a hundred:
// the flour, which mother's note asks her to leave alone, is where she keeps her money.
// Dough, then what the one on television wears, from below: its last layer isn't to be had, and has to be made.

import { dot, line, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { area, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { LEFT, toolJobScene } from './toolJob.scene.ts';

/**
 * Shorthand for the slots, pictures and groups that start out unseen, until the step or the ending
 * in their name.
 */
const hidden = true;
/**
 * The middle of the rolled-out dough: for the layers in view, for the pizza group and for the area
 * pie that things are dropped on. The plate below it and the steam above have numbers of their own
 * and don't follow when this is moved.
 */
const FLAT = [60, -158] as const;

/**
 * A round thing seen from the side, so 0.42 as high as it is wide. wide is half of its width: 150
 * gives a rim of 150 by 63 and a face of 129 by 51. The face sits 3 higher, which leaves the rim
 * 15 thick in front and only 9 at the back. The same colour twice gives a plain disc, as for the
 * sauce in the advert.
 */
const disc = (colour: string, rim: string, wide = 150) =>
  drawing(() => oval(0, 0, wide, wide * 0.42, rim) + oval(0, -3, wide * 0.86, wide * 0.34, colour));
/** It has slept well. */
const ball = drawing(
  () =>
    shape('-94,0 -104,-52 -62,-108 0,-122 62,-108 104,-52 94,0', '#e8c98a') +
    shape('-84,-4 -93,-52 -56,-100 0,-113 56,-100 93,-52 84,-4', '#fff1cf') +
    line('-52,-72 -30,-90', '#ffffff', 11),
);
/** All over the pizza: each thing is turned on by the golden angle. */
const spread = (count: number, turn: number) =>
  [...Array(count)].map((_, i) => {
    // The root spreads them evenly, since the area of a circle grows with the square of its
    // radius; without it they would crowd in the middle. The 0.6 keeps the first off the centre
    // and the last inside the edge: of nine, they are at 0.26 and 0.98 of the way. turn keeps one
    // layer from lying exactly on another.
    const [far, angle] = [Math.sqrt((i + 0.6) / count), i * 2.4 + turn];
    // Flattens the circle to suit the disc, whose face is 129 by 51. The first of nine with no
    // turn comes to about (28, 0).
    return [108 * far * Math.cos(angle), 40 * far * Math.sin(angle)] as const;
  });
/**
 * flat is the height of a spot as a part of its width: 1 makes round grains, such as the sugar,
 * and 0.5 slices that lie down. The frame is given by hand and is the same for all layers, since
 * the spots don't fall evenly round the middle, and a frame drawn tightly around them would shift
 * one layer against the next. The layers in view repeat the numbers of those in game, so change
 * both.
 */
const scattered = (colour: string, count: number, size: number, flat = 0.5, turn = 0) =>
  drawing(
    () =>
      spread(count, turn)
        .map(([x, y]) => oval(x, y, size, size * flat, colour))
        .join(''),
    () => ({ x: -130, y: -56, width: 260, height: 112 }),
  );
/**
 * Cheese that has been grated: the tool, the top layer in game and the top of the advert. It has
 * the same frame as the scattered layers, so it lies squarely on them.
 */
const crumbs = drawing(
  () =>
    spread(22, 0.7)
      .flatMap(([x, y], i) => {
        // Each is 14 long, and its slope goes round in threes, falling by 3, 6 or 9, so that they
        // don't all lie parallel.
        const way = `${x - 7},${y - 3} ${x + 7},${y + (i % 3) * 3}`;
        // The thick dark line goes first and the thin bright one on top of it, which leaves a
        // brown edge of 3 on each side.
        return [line(way, '#c9761a', 12), line(way, '#ffd04a', 6)];
      })
      .join(''),
  () => ({ x: -130, y: -56, width: 260, height: 112 }),
);
/**
 * The cheese in one piece, which is only a tool: no step takes it, as it has to become shreds with
 * the grater first.
 */
const block = drawing(
  () =>
    rect(-56, -34, 112, 68, '#f5ae2e', 10) +
    rect(-56, -34, 112, 24, '#ffd35c', 10) +
    dot(-26, 12, 9, '#d98c1a') +
    dot(14, 6, 12, '#d98c1a') +
    dot(38, 20, 7, '#d98c1a'),
);

/**
 * One slice, for the tool and for the advert. On the pizza itself the ham is a scattered layer
 * with a pink of its own.
 */
const ham = drawing(
  () => oval(0, 0, 56, 46, '#c9485f') + oval(0, 0, 49, 39, '#ff9fae') + oval(10, 6, 13, 9, '#fff0ea'),
);

/**
 * It shows up three times: in the basin once the flour is in, at the rim of the rolled-out dough,
 * and in her hand at win2. The first two give the ending away to whoever looks closely, and have a
 * line in vain when touched.
 */
const money = drawing(
  () =>
    rect(-44, -22, 88, 44, '#e8637a', 4, 'stroke="#b8324c" stroke-width="3"') +
    written('100', -28, -13, 56, 26, '#ffffff'),
);
/**
 * The same figure is on page0, in view and in game. She eats a pizza in both endings, and only her
 * mood tells them apart, joy or disgust. At win2 the banknote comes into the same right hand,
 * smaller than the pizza and 20 lower.
 */
const girl = person('girl', {
  hair: 'ponytail',
  wears: 'playsuit',
  mood: 'hungry',
  slots: {
    after_win: { icon: 'icon:pizza', at: 'handRight', size: 110, hidden },
    after_lose: { icon: 'icon:pizza', at: 'handRight', size: 110, hidden },
    after_win2: { icon: money, at: 'handRight', size: 70, dy: 20, hidden },
  },
  acts: {
    while_each: { motion: 'still', mood: 'joy' },
    at_win: { motion: 'eat', mood: 'joy' },
    at_win2: { motion: 'still', mood: 'smug' },
    at_win3: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'eat', mood: 'disgusted' },
    at_lose2: { motion: 'shake', mood: 'disgusted' },
  },
});
/**
 * She is only on page0, under the name after_win2, and that is the name the bubble talk2 points to
 * for win3. If the node gets another name, the bubble has to follow.
 */
const mother = person('mother', {
  mood: 'worried',
  slots: { purse: { icon: 'icon:purse', at: 'handLeft', size: 100 } },
  acts: { animation: { motion: 'still', mood: 'worried' } },
});

/**
 * The frame is that of the case alone, without the antenna, which rises to -164 and so out of it.
 * This keeps the middle of the case at the middle of the picture, from where the advert counts the
 * places of its layers.
 */
const television = drawing(
  () =>
    line('-40,-164 0,-124 40,-164', '#4a4660', 8) +
    rect(-104, -128, 208, 256, '#4a4660', 16) +
    rect(-93, -117, 186, 234, '#fff3d6', 8),
  () => ({ x: -104, y: -128, width: 208, height: 256 }),
);
/** As television shows it: every layer floats above the one that it lies on. */
const LAYERS = [crumbs, 'icon:tomato', 'icon:brown-mushroom', ham, 'icon:cheese-wedge'] as const;
/**
 * The first in LAYERS is the topmost: row 0 is at 84 and each further one 33 lower, so the cheese
 * in row 4 is at -48, with sauce and crust beneath. The steps go the other way, from the sauce,
 * 13, to the shreds, 20. Crumbs come once and large, the others three times. x + 42 keeps the
 * minus sign out of the names: layer1_0, layer1_42, layer1_84.
 */
const advert = group(
  {
    television: picture(television),
    price: words('98元', { letters: 26, color: '#e8304f' }, { at: [-58, 100] }),
    ...Object.fromEntries(
      LAYERS.flatMap((layer, row) =>
        (layer === crumbs ? [0] : [-42, 0, 42]).map(x => [
          `layer${row}_${x + 42}`,
          picture(layer, { at: [x + 8, 84 - row * 33], size: layer === crumbs ? 104 : 38 }),
        ]),
      ),
    ),
    red: picture(disc('#e8432e', '#e8432e', 66), { at: [8, -85], scale: 0.9 }),
    crust: picture(disc('#fff1cf', '#e8c98a', 74), { at: [8, -97], scale: 0.9 }),
  },
  { at: [196, 60] },
);

/**
 * after names the step that has to come first, and ends the steps that are closed from then on:
 * stirring, 7, needs the flour, 2, and closes 3 to 6, so what isn't in the basin by then stays
 * out. In mixes, block and grater make the shreds, and the 17 beside them is the tomato, which
 * finds no place once the cheese is grated, as no_17 says. That is how the game gets lost in the
 * play. The numbers in names like from2to7 are ids of steps as well, 18 and 19 are not in use, and
 * last is the oven.
 */
export default toolJobScene({
  id: 29602,
  name: '帮女孩做披萨',
  title: '帮女孩做披萨',
  loses: { at: 'end', tells: 'last' },
  levelType: '动脑',
  warns: true,
  view: {
    at: [0, -130],
    width: 740,
    of: {
      kitchen: picture(backdrop('kitchen', 'evening')),
      girl: figure(girl, { at: [-235, -345], scale: 0.88 }),
      tableTop: picture('table', { stands: [60, -352], size: [440, 120] }),
      plate: picture('plate', { at: [60, -165], size: 350 }),
      pie: picture(disc('#e8432e', '#e8c98a'), { at: FLAT }),
      cheese: picture(scattered('#ffd35c', 9, 30), { at: FLAT }),
      ham: picture(scattered('#ff8f9f', 7, 20, 0.5, 1), { at: FLAT }),
      mushrooms: picture(scattered('#f7ead6', 6, 14, 0.8, 2), { at: FLAT }),
    },
  },
  bubbles: {
    talk1: { at: [-235, 40], who: 'girl' },
    talk2: { at: [285, 70], who: 'after_win2', tail: 'right' },
  },
  lines: {
    start: ['talk1', '电视上的披萨，九十八一个'],
    start2: ['talk1', '妈看完就出门了，我自己做，才三块'],
    no_1: ['talk1', '桌上空空的，先拿个盆'],
    no_2: ['talk1', '盆里还没面粉呢'],
    no_7: ['talk1', '还是一堆粉，料齐了拿筷子搅'],
    ends_7: ['talk1', '晚了，面都搅上了'],
    no_17: ['talk1', '芝士擦碎了，番茄没地方躺了'],
    ends: ['talk1', '上面铺满了，塞不进底下了'],
    no_9: ['talk1', '得先有面团，还要睡一觉'],
    no_10: ['talk1', '一坨面，先擀成饼'],
    '11_after_12': ['talk1', '躺盘子里，有披萨的样子了'],
    '9_after_7': ['talk1', '睡醒了，胖成球，躺不平'],
    ends_9: ['talk1', '盖早了，面都没搅呢'],
    ends_13: ['talk1', '酱都抹匀了，没法扎孔了'],
    '8_after_10': ['talk1', '捏个花边，跟包饺子学的'],
    '8_after_9': ['talk1', '刚睡醒，给它揉揉脸'],
    shreds: ['talk1', '擦成丝了，差点擦到指甲'],
    warn_chopsticks: ['talk1', '一搅就加不进了，五样都下盆没'],
    warn_film: ['talk1', '面团都没有，盖啥被子'],
    warn_sauce: ['talk1', '一抹上，就扎不了孔了'],
    warn_cheese: ['talk1', '等等，铺上去底下就够不着了'],
    warn_ham: ['talk1', '等等，铺上去底下就够不着了'],
    warn_mushroom: ['talk1', '等等，铺上去底下就够不着了'],
    warn_tomato: ['talk1', '等等，铺上去底下就够不着了'],
    warn_shreds: ['talk1', '等等，铺上去底下就够不着了'],
    warn_grater: ['talk1', '擦碎的放最上面，别的放齐没'],
    warn_block: ['talk1', '擦碎的放最上面，别的放齐没'],
    warn_oven: ['talk1', '进了炉子就晚了，东西都用上没'],
    lose: ['talk1', '啊呜，呸'],
    lose2: ['talk1', '难怪人家要九十八'],
    win: ['talk1', '啊呜，跟九十八的一个味'],
    win2: ['talk1', '妈，我省了九十五'],
    win3: ['talk2', '披萨没买成，钱还在面粉袋里呢'],
  },
  vain: {
    block: ['talk1', '这么一大块，像给饼盖了块砖'],
    grater: ['talk1', '把它烤进去，得掉两颗牙'],
    girl: ['talk1', '做好了再叫我，我饿了'],
    note: ['talk1', '妈的字，我就当没看见'],
    advert: ['talk1', '九十八，难怪都飘起来了'],
    from2to7b: ['talk1', '这面粉真高级，还带标签'],
    after_10b: ['talk1', '这面粉真高级，还带标签'],
    brought: ['talk1', '做披萨呢，放桌上'],
  },
  tools: {
    basin: ['basin', '盆'],
    flour: [drawProp('sack', { show: 'sheaf-of-rice' }), '面粉'],
    sugar: [drawProp('sack', { show: 'lollipop' }), '白糖'],
    yeast: [drawProp('sack', { show: 'bubbles' }), '酵母'],
    water: ['kettle', '热水'],
    oil: ['oilBottle', '油'],
    chopsticks: ['icon:chopsticks', '筷子'],
    hand: ['icon:raised-hand', '手'],
    film: ['clingFilm', '保鲜膜'],
    pin: ['rollingPin', '擀面杖'],
    plate: ['plate', '盘子'],
    fork: ['fork', '叉子'],
    sauce: ['sauceJar', '番茄酱'],
    cheese: ['icon:cheese-wedge', '芝士'],
    ham: [ham, '火腿'],
    mushroom: ['icon:brown-mushroom', '蘑菇'],
    tomato: ['icon:tomato', '番茄'],
    block: [block, '芝士块'],
    grater: ['grater', '擦丝板'],
    shreds: [crumbs, '芝士碎'],
    oven: ['oven', '烤箱'],
  },
  places: { table: '桌上', pie: '面饼' },
  mixes: { shreds: ['block', 'grater', 17] },
  last: 21,
  page0: {
    advert,
    girl: figure(girl, LEFT),
    after_win2: figure(mother, { at: [215, -620], scale: 1.15, hidden }),
  },
  steps: [
    { id: 1, takes: 'basin', onto: 'table', says: ['talk1', '洗脚那个吗，哦，新的'] },
    {
      id: 2,
      takes: 'flour',
      onto: 'table',
      works: 'pour',
      after: 1,
      tips: '拖动面粉到盆里',
      says: ['talk1', '阿嚏，下雪了'],
    },
    {
      id: 3,
      takes: 'sugar',
      onto: 'table',
      works: 'pour',
      after: 1,
      tips: '拖动白糖到盆里',
      says: ['talk1', '先尝一口，确认是糖'],
    },
    {
      id: 4,
      takes: 'yeast',
      onto: 'table',
      works: 'pour',
      after: 1,
      tips: '拖动酵母到盆里',
      says: ['talk1', '酵母，起床干活了'],
    },
    {
      id: 5,
      takes: 'water',
      onto: 'table',
      works: 'pour',
      after: 1,
      tips: '拖动热水到盆里',
      says: ['talk1', '给它们泡个澡'],
    },
    {
      id: 6,
      takes: 'oil',
      onto: 'table',
      works: 'pour',
      after: 1,
      tips: '拖动油到盆里',
      says: ['talk1', '滑溜溜的，多来点'],
    },
    {
      id: 7,
      takes: 'chopsticks',
      onto: 'table',
      works: 'shake',
      after: 2,
      ends: [3, 4, 5, 6],
      tips: '拖动筷子到盆里',
      errorTips: '您已操作错误步骤,请重新开始游戏',
      says: ['talk1', '搅成棉花了，筷子都拔不出来'],
    },
    {
      id: 8,
      takes: 'hand',
      onto: 'table',
      works: 'rub',
      after: 7,
      tips: '拖动手到盆里',
      says: ['talk1', '像我弟的脸，该哄它睡了'],
    },
    {
      id: 9,
      takes: 'film',
      onto: 'table',
      ends: 7,
      tips: '拖动保鲜膜到盆里',
      says: ['talk1', '盖好了，里面谁也没睡'],
    },
    {
      id: 10,
      takes: 'pin',
      onto: 'table',
      works: 'rub',
      after: 9,
      tips: '拖动擀面杖到面团',
      says: ['talk1', '圆的，谁说不圆我跟谁急'],
    },
    { id: 11, takes: 'plate', onto: 'pie', after: 10, says: ['talk1', '躺好了，它闷得慌，要透透气'] },
    { id: 12, takes: 'fork', onto: 'pie', works: 'dab', after: 10, says: ['talk1', '能喘气了，脸太白，化个妆吧'] },
    { id: 13, takes: 'sauce', onto: 'pie', works: 'rub', after: 10, ends: 12, says: ['talk1', '抹匀了，手指归我'] },
    { id: 14, takes: 'cheese', onto: 'pie', after: 10, ends: [12, 13], says: ['talk1', '拉丝全靠你了'] },
    { id: 15, takes: 'ham', onto: 'pie', after: 10, ends: [12, 13, 14], says: ['talk1', '猪说，薄一点'] },
    {
      id: 16,
      takes: 'mushroom',
      onto: 'pie',
      after: 10,
      ends: [12, 13, 14, 15],
      says: ['talk1', '一朵一朵，像小伞兵'],
    },
    {
      id: 17,
      takes: 'tomato',
      onto: 'pie',
      after: 10,
      ends: [12, 13, 14, 15, 16],
      says: ['talk1', '番茄酱上放番茄，一家团圆'],
    },
    {
      id: 20,
      takes: 'shreds',
      onto: 'pie',
      works: 'shake',
      after: 10,
      ends: [12, 13, 14, 15, 16, 17],
      says: ['talk1', '最上面这层，值九十八'],
    },
    { id: 21, takes: 'oven', onto: 'pie', after: 10, says: ['talk1', '叮，出炉'] },
  ],
  game: {
    kitchen: picture(backdrop('kitchen', 'evening')),
    note: group(
      {
        paper: picture(drawing(() => rect(-92, -36, 184, 72, '#fff6c9', 4) + dot(0, -30, 7, '#e8304f'))),
        text: words('面粉别动，等我', { letters: 24, color: '#4a3558' }, { at: [0, 6] }),
        from: words('妈', { letters: 22, color: '#e8304f' }, { at: [68, -20] }),
      },
      { at: [-130, 232], angle: 3 },
    ),
    advert,
    girl: figure(girl, { at: [-235, -345], scale: 0.88 }),
    tableTop: picture('table', { stands: [60, -352], size: [440, 120] }),
    from1to10: picture('basin', { stands: [60, -248], size: 250, hidden }),
    from2to7b: picture(money, { at: [104, -152], size: 60, angle: 50, hidden }),
    from2to7: picture(disc('#fffdf4', '#efe6d0', 84), { at: [60, -172], hidden }),
    from5to7: picture(disc('#cdeaff', '#a5d3f0', 62), { at: [60, -172], hidden }),
    from6to7: picture(disc('#ffdf7a', '#f2c542', 26), { at: [76, -170], hidden }),
    from3to7: picture(scattered('#a9c4ff', 12, 9, 1), { at: [60, -172], scale: 0.5, hidden }),
    from4to7: picture(scattered('#a9743a', 10, 9, 1, 1.3), { at: [60, -172], scale: 0.5, hidden }),
    from7to10: picture(disc('#fff1cf', '#e8c98a', 84), { at: [60, -172], hidden }),
    from7to8: picture('icon:chopsticks', { at: [72, -116], size: 130, hidden }),
    from8to9: picture(ball, { stands: [60, -200], scale: 0.72, hidden }),
    from9to10: group(
      {
        after_7: picture(ball, { stands: [60, -206], hidden }),
        wrap: picture(disc('#e3f5ff', '#9fd4f0', 104), { at: [60, -174], opacity: 120 }),
      },
      { hidden },
    ),
    after_11: picture('plate', { at: [60, -165], size: 350, hidden }),
    pizza: group(
      {
        after_10b: picture(money, { at: [-118, -34], size: 64, angle: 130, hidden }),
        after_10: picture(disc('#fff1cf', '#e8c98a'), { hidden }),
        after_12: picture(scattered('#d9b26a', 14, 5), { hidden }),
        after_13: picture(disc('#e8432e', '#e8c98a'), { hidden }),
        after_14: picture(scattered('#ffd35c', 9, 30), { hidden }),
        after_15: picture(scattered('#ff8f9f', 7, 20, 0.5, 1), { hidden }),
        after_16: picture(scattered('#f7ead6', 6, 14, 0.8, 2), { hidden }),
        after_17: picture(scattered('#c4301f', 6, 17, 0.5, 3.2), { hidden }),
        after_20: picture(crumbs, { hidden }),
        click: area([0, 0]),
      },
      { at: FLAT, size: [310, 140] },
    ),
    table: area([420, 260], { at: [60, -210] }),
    pie: area([400, 220], { at: FLAT }),
    done: group({
      after_21: picture('steam', { at: [60, -50], size: 130, hidden }),
      after_21b: picture('oven', { stands: [60, -350], size: 100, hidden }),
    }),
  },
});
