// Forty-one degrees, and a girl fries eggs on the bonnet of a parked car. She washes it first, for
// her little sister is hungry. A man queues for a pancake: the owner, who had
// written "wash me" into the dust. It has worked, and he writes what else the car needs.

import { dot, line, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, touched, words } from '../../../workshop/kit/index.ts';
import { CLEANERS, CLEANING, scrubbing } from './griddle.scene.ts';
import { toolJobScene } from './toolJob.scene.ts';

/**
 * Named so that it fits as a shorthand property. Pictures that come up during play carry it: keys
 * such as `after_12` or `from4to5` begin hidden, while `before_5` and the like begin in view
 * because they show the dirt that a step takes away. Keep to that pairing when a stage is added.
 */
const hidden = true;
/**
 * Mud, foam, lemon spots, butter, the layers of the pancake and the drop area `hood` all take this
 * one point, so they move together. The car itself doesn't depend on it, nor do the greens,
 * sausage and crisp, and `dish` repeats the same numbers by hand; those need moving separately.
 * `as const` keeps it a pair instead of a list of any length.
 */
const HOOD = [0, -190] as const;

/**
 * Pieces are joined in painting order, so the pale glass must follow the cabin, and the light
 * panel the darker body. Here y grows downwards, with the roof at -330 and the lamps at 40,
 * whereas in the scene a higher y is further up. The box is stated by hand: it runs from -320 to
 * 320 and from -340 to 70, just around a body that reaches 316 sideways and 60 down. A wider or
 * taller outline needs a new box.
 */
const car = drawing(
  () =>
    shape('-170,-330,0.4 170,-330,0.4 240,-170,0.2 -240,-170,0.2', '#3f7fd6') +
    shape('-150,-312,0.3 150,-312,0.3 206,-184,0.1 -206,-184,0.1', '#bfe6ff') +
    line('-90,-300 -130,-200', '#ffffff', 14) +
    shape('-246,-176,0.3 246,-176,0.3 316,20,0.4 300,60,0.3 -300,60,0.3 -316,20,0.4', '#2f67b8') +
    shape('-232,-168,0.3 232,-168,0.3 292,14,0.4 -292,14,0.4', '#4a8fe0') +
    oval(-250, 40, 44, 24, '#fff4b0') +
    oval(250, 40, 44, 24, '#fff4b0') +
    rect(-110, 24, 220, 30, '#1f3f73', 12),
  () => ({ x: -320, y: -340, width: 640, height: 410 }),
);
/**
 * Scatters spots without chance, so a picture comes out the same each time. The remainders keep x
 * from -200 to 199 and y from -140 to -11: the first four spots fall at -200,-140, then -51,-79,
 * then 98,-18, then -153,-87. Sizes cycle through `size`, 7 more and 14 more. Places depend on the
 * index alone, so mud, lemon, watermarks and butter share their first spots and differ in colour,
 * count and size. The box doesn't grow with `size`; check it before asking for much larger spots.
 */
const spots = (colour: string, count: number, size: number) =>
  drawing(
    () =>
      [...Array(count)]
        .map((_, i) => dot(-200 + ((i * 149) % 400), -140 + ((i * 61) % 130), size + (i % 3) * 7, colour))
        .join(''),
    () => ({ x: -250, y: -170, width: 500, height: 190 }),
  );
/**
 * The upper oval sits 5 higher and is 6 narrower than the brown one, which leaves a baked rim
 * showing, thickest at the front. At 150 the base is 150 by 63 and the top 144 by 57. The poured
 * batter is 90 wide and isn't taken away when the roller has been used; the 150 one comes later in
 * its group and simply covers it, egg and all.
 */
const cake = (colour: string, wide: number) =>
  drawing(() => oval(0, 0, wide, wide * 0.42, '#d79a45') + oval(0, -5, wide - 6, wide * 0.38, colour));
/** The badge of a car, in sauce. */
const badge = drawing(
  () =>
    oval(0, 0, 36, 24, 'none', 'stroke="#a8322a" stroke-width="9"') +
    line('0,-20 0,20', '#a8322a', 8) +
    line('-38,0 -92,-12', '#a8322a', 9) +
    line('38,0 92,-12', '#a8322a', 9),
);
/**
 * The handle starts at y 0, inside a blade that begins at -4, so the blade has to be painted after
 * it to hide the joint. Each slit is 8 wide and is shifted left by 4 to sit centred on its x: -16
 * gives a slit from -20 to -12.
 */
const turner = drawing(
  () =>
    line('0,0 0,-74', '#8a5a34', 13) +
    rect(-32, -4, 64, 66, '#9aa3b8', 10) +
    [-16, 0, 16].map(x => rect(x - 4, 10, 8, 38, '#5d6478', 4)).join(''),
);
/**
 * The three white blobs overlap into one splash, and the greenish specks must come after them or
 * they would vanish beneath. `parked` uses it twice, at sizes 90 and 66, inside the group that
 * step 1 clears along with the leaf.
 */
const droppings = drawing(
  () =>
    dot(0, 0, 30, '#ffffff') +
    dot(24, 16, 17, '#ffffff') +
    dot(-26, 14, 14, '#ffffff') +
    oval(8, 2, 12, 6, '#8f9a78') +
    dot(-12, -8, 5, '#8f9a78'),
);
/**
 * The hose begins at -20,-60, within the box, and is painted first so that the box covers its end.
 * The wheels come last because they straddle the lower edge at y 60. The switch isn't part of this
 * drawing: `switchBox` is a separate thing laid over the machine, and `after_6` puts a green one
 * on the same spot, so all three positions belong together.
 */
const steamer = drawing(
  () =>
    line('-20,-60 -60,-120 -110,-110', '#4a4660', 12) +
    rect(-52, -66, 104, 126, '#e8643c', 20) +
    dot(-30, 62, 15, '#33304a') +
    dot(30, 62, 15, '#33304a'),
);
/**
 * Makes the steam of `from6to12` bob gently, from the steaming until the coconut wax is on.
 */
const sizzles = component('NodeAnimation', { motion: 'float', size: 10, seconds: 1.2 });

/**
 * Her acts are tied to moments by key, and the closing ones follow the dialogue: worried at
 * `win2`, when she urges the customer to eat before the owner turns up, and shocked at `win3`,
 * when he says he is the owner. If those lines are renumbered, these keys must follow. The same
 * person serves the start page and the game, at different scales.
 */
const girl = person('girl', {
  hair: 'buns',
  wears: 'casual',
  color: 'pink',
  mood: 'happy',
  slots: { apron: { look: 'sweat' } },
  acts: {
    while_each: { motion: 'nod', mood: 'happy' },
    at_win2: { motion: 'lookAround', mood: 'worried' },
    at_win3: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * Steps 2 and 3 are the two blunders, cleaner poured straight on the car and an empty can sprayed,
 * and both disgust her. The onion of step 10 makes her cry, and the tissue of step 11 puts her
 * back to hungry, which is why `forWhoCries` lets that tissue land on her. The box in her hand
 * waits for step 23. She appears as `sister` in the game and `sister2` on the start page, so
 * `talk3` lists both names.
 */
const sister = person('girl', {
  hair: 'twinTails',
  mood: 'hungry',
  slots: { after_23: { icon: 'takeout-box', at: 'handRight', size: 90, hidden } },
  acts: {
    at_10: { motion: 'still', mood: 'cry' },
    at_11: { motion: 'still', mood: 'hungry' },
    at_2: { motion: 'shake', mood: 'disgusted' },
    at_3: { motion: 'shake', mood: 'disgusted' },
    at_23: { motion: 'eat', mood: 'joy' },
    at_lose: { motion: 'shake', mood: 'disgusted' },
  },
});
/**
 * The customer of the start page, who takes the sister's place there once the level is won. His
 * burrito arrives after `win2`, the line that tells him to eat up; he turns smug at `win3`, as he
 * admits to writing the plea, and pleased at `win4`, as he writes another. He has the same role as
 * `watcher`, so the man behind the car can be recognised.
 */
const owner = person('boss', {
  mood: 'hungry',
  slots: { after_win2: { icon: 'icon:burrito', at: 'handLeft', size: 100, hidden } },
  acts: {
    animation: { motion: 'still', mood: 'hungry' },
    at_win3: { motion: 'still', mood: 'smug' },
    at_win4: { motion: 'think', mood: 'joy' },
  },
});
/** He ducks behind his own car and lets them wash it. */
const watcher = person('boss', { mood: 'smug', acts: { animation: 'still' } });

/** After the onion it isn't the car that drips. */
const forWhoCries = <Row extends { readonly id: number }>(rows: readonly Row[]) =>
  rows.map(row => (row.id === 11 ? { ...row, onto: ['sister', 'hood'] } : row));

/** With all its dirt, and what is written on its windscreen. */
const parked = () =>
  group({
    car: picture(car, { stands: [0, -281], scale: 1.08 }),
    before_5b: group({
      dust: picture(
        drawing(() => oval(0, 0, 104, 44, '#b59c78')),
        { at: [24, 2] },
      ),
      plea: words('求洗', { letters: 46, color: '#fff6e3' }, { at: [24, 13] }),
      days: words('第90天', { letters: 26, color: '#fff6e3' }, { at: [24, -21] }),
    }),
    before_5: picture(spots('#a58a63', 18, 24), { at: HOOD, scale: 1.05, opacity: 210 }),
    before_1: group({
      leaf: picture('icon:fallen-leaf', { at: [-140, -250], size: 90 }),
      splat1: picture(droppings, { at: [120, -200], size: 90 }),
      splat2: picture(droppings, { at: [-40, -170], size: 66 }),
    }),
  });

/**
 * A function, like `parked`, because the start page and the game both show it: each call builds a
 * picture of its own instead of putting one object into two trees.
 */
const sun = () =>
  picture('icon:sun-with-face', {
    at: [50, 305],
    size: 120,
    has: [component('NodeAnimation', { motion: 'beat', size: 6 })],
  });

/**
 * `ends` closes earlier steps for good: butter ends the cleaning, and sauce, greens, sausage,
 * crisp or turner end step 15, so a topping laid before the egg shuts the egg out. `after` only
 * makes a step wait. With `loses` at the end, a skipped job isn't punished at once, and the `no_…`
 * lines tell what was missing. In `game` the order is depth: `watcher` precedes `parked` and so
 * stands behind the car. `after_win4` repeats the positions of `dust`, `plea` and `days`, so that
 * the new wish appears exactly where the old one was; shift them together.
 */
export default toolJobScene({
  id: 29907,
  name: '铁板煎蛋香',
  title: '在车盖上煎个蛋饼',
  levelType: '搞笑',
  warns: true,
  sounds: { once_23: { sound: 'crunch' } },
  loses: { at: 'end' },
  view: { at: [0, -20], width: 750 },
  bubbles: {
    talk1: { at: [-270, 140], who: 'girl' },
    talk2: { at: [150, 245], who: 'after_win', tail: 'right' },
    talk3: { at: [285, 120], who: ['sister', 'sister2'], tail: 'right' },
  },
  lines: {
    start: ['talk1', '四十一度，煤气都不用开'],
    start2: ['talk3', '姐姐，我要吃蛋饼'],
    begin: ['talk1', '这铁板真大，先蒸个桑拿洗洗'],
    no_1: ['talk1', '鸟屎不铲，算谁放的酱'],
    no_5: ['talk1', '泡沫不擦，饼会吐泡泡'],
    no_7: ['talk1', '柠檬没切，味道盖不住'],
    no_8: ['talk1', '黄印子没搓掉，全烤糊了'],
    no_4: ['talk1', '清洁剂没喷，泥还在上面'],
    no_9: ['talk1', '脏水先刮走'],
    no_10: ['talk1', '还有股鸟味，来点呛的压压'],
    no_11: ['talk1', '车又没漏水，咋还滴答滴答的'],
    no_12: ['talk1', '没打蜡，饼粘在车上了'],
    no_13: ['talk1', '黄油没抹，全得粘车上'],
    no_14: ['talk1', '面糊没倒，放啥都滑到轮子上'],
    no_15: ['talk1', '光有饼，蛋呢'],
    no_21: ['talk1', '还摊着呢，卷起来再装'],
    no_6: ['talk1', '桑拿还没蒸，缝里全是灰'],
    '16_after_22': ['talk1', '隔着盒子擀两下，就当按摩'],
    '17_after_22': ['talk1', '掀开盖子补一刷，没人看见'],
    '16_after_21': ['talk1', '卷好了还擀，给它捶捶背'],
    '17_after_21': ['talk1', '里面卷好了，外面也刷刷'],
    '20_after_21': ['talk1', '硬塞进去，咔嚓一声'],
    '2_2': ['talk3', '姐姐，这下洗不好了，重来吧'],
    '3_2': ['talk3', '壶没装就喷，姐姐，重来吧'],
    '5_after_6': ['talk1', '亮得能照镜子，车主别认错了'],
    lift_cleaner: ['talk1', '好浓，得省着喷'],
    lift_can: ['talk1', '空壶一个，喷出来全是风'],
    warn_lemon: ['talk1', '桑拿还没蒸，酸味进不去'],
    warn_wool: ['talk1', '干搓呀，掉了漆算谁的'],
    warn_scraper: ['talk1', '印子还没松口，刮了白刮'],
    warn_butter: ['talk1', '下了油就洗不了车了，干净没'],
    warn_batter: ['talk1', '面糊一倒，底下可就定了'],
    warn_sauce: ['talk1', '先别刷，蛋还没影呢'],
    warn_greens: ['talk3', '姐姐，蛋呢'],
    warn_sausage: ['talk3', '姐姐，蛋呢'],
    warn_crisp: ['talk3', '姐姐，蛋呢'],
    warn_turner: ['talk3', '姐姐，蛋呢'],
    lose: ['talk3', '闻着，一股车的味道'],
    lose2: ['talk1', '那是芥末，别声张'],
    win: ['talk2', '老板，蛋饼一个，多加葱'],
    win2: ['talk1', '快点吃，车主来了得跑'],
    win3: ['talk2', '我就是，求洗那俩字我写的'],
    win4: ['talk2', '真灵，我再写一条'],
  },
  vain: {
    hood: ['talk1', '别摸，这车盖烫得能煎蛋'],
    sister: { brought: ['talk3', '我要吃蛋饼，不要这个'], else: ['talk3', '姐姐，好了没，我饿扁了'] },
    watcher: ['talk3', '这个叔叔盯着车，咽了半天口水'],
    girl: ['talk1', '别碰我，我都快熟了'],
    cleaner: ['talk1', '这么浓，得灌进喷壶兑着使'],
    can: ['talk1', '喷壶空的，先灌点啥'],
    before_22: { brought: ['talk1', '放车盖上，那儿最烫'] },
  },
  tools: {
    ...CLEANERS,
    butter: ['icon:butter', '黄油'],
    batter: ['bowl', '面糊'],
    egg: ['icon:egg', '鸡蛋'],
    roller: ['rollingPin', '摊饼棍'],
    sauce: ['icon:paintbrush', '酱刷'],
    greens: ['icon:leafy-green', '生菜'],
    sausage: ['sausage', '火腿肠'],
    crisp: ['icon:rice-cracker', '脆饼'],
    turner: [turner, '卷饼铲'],
    box: ['icon:takeout-box', '饭盒'],
  },
  places: { hood: '车盖', sister: '给妹妹' },
  mixes: { spray: ['cleaner', 'can'] },
  last: 23,
  things: { dish: { what: 'icon:takeout-box', at: [0, -190], size: 130, behind: 22 } },
  page0: {
    sun2: sun(),
    parked: parked(),
    after_win4: group(
      {
        mist: picture(
          drawing(() => oval(0, 0, 116, 46, '#f4fbff')),
          { at: [24, 2] },
        ),
        wish: words('求加油', { letters: 46, color: '#2f67b8' }, { at: [24, 13] }),
        day: words('第1天', { letters: 26, color: '#2f67b8' }, { at: [24, -21] }),
      },
      { hidden },
    ),
    girl: figure(girl, { at: [-215, -620], scale: 1.12 }),
    before_win: group({ sister2: figure(sister, { at: [215, -620], scale: 1.05 }) }),
    after_win: figure(owner, { at: [205, -620], scale: 1.25, hidden }),
  },
  steps: [
    ...forWhoCries(
      scrubbing('hood', '您的操作已失误，请重新开始游戏（清洁剂要灌进空喷壶）', {
        1: ['talk1', '鸟屎铲了，树叶也请走'],
        2: ['talk1', '全倒车上了，这味洗不掉了'],
        3: ['talk1', '空的，喷了口气'],
        4: ['talk1', '喷得全是泡，车都找不着了'],
        5: ['talk1', '亮是亮了，说好的桑拿还没蒸呢'],
        6: ['talk1', '车冒汗了，得来点酸的提神'],
        7: ['talk1', '柠檬汁晒干了，得使劲搓'],
        8: ['talk1', '搓完一道水印，反正不是我的车'],
        9: ['talk1', '水印刮了，还一股鸟味，得呛回去'],
        10: ['talk3', '姐姐，我没哭，是洋葱'],
        11: ['talk1', '不哭了，这天气，像在海边'],
        12: ['talk1', '椰子水打蜡，蛋不粘锅'],
      }),
    ),
    { id: 13, takes: 'butter', onto: 'hood', works: 'rub', ends: CLEANING, says: ['talk1', '滋啦，太阳，调小一点'] },
    {
      id: 14,
      takes: 'batter',
      onto: 'hood',
      works: 'pour',
      ends: [13, ...CLEANING],
      says: ['talk1', '滋，太阳都闻饿了'],
    },
    { id: 15, takes: 'egg', onto: 'hood', works: 'hit', after: 14, says: ['talk1', '双黄的，车主有福气'] },
    { id: 16, takes: 'roller', onto: 'hood', works: 'rub', after: 15, says: ['talk1', '转一圈，比方向盘还圆'] },
    { id: 17, takes: 'sauce', onto: 'hood', works: 'rub', after: 14, ends: 15, says: ['talk1', '刷酱，画个车标'] },
    { id: 18, takes: 'greens', onto: 'hood', after: 14, ends: 15, says: ['talk3', '菜可以不放的，真的'] },
    { id: 19, takes: 'sausage', onto: 'hood', after: 14, ends: 15, says: ['talk3', '就一根呀，那姐姐别吃了'] },
    { id: 20, takes: 'crisp', onto: 'hood', after: 14, ends: 15, says: ['talk1', '咔嚓，别怕，是脆饼不是车'] },
    {
      id: 21,
      takes: 'turner',
      onto: 'hood',
      works: 'shake',
      after: 14,
      ends: 15,
      says: ['talk1', '卷起来，漂亮，没掉地上'],
    },
    { id: 22, takes: 'box', onto: 'hood', after: 21, says: ['talk1', '打包好了，端稳，别吃盒子'] },
    { id: 23, takes: 'dish', onto: 'sister', tips: '拖动蛋饼给妹妹', says: ['talk3', '好吃，姐姐，再煎一辆'] },
  ],
  game: {
    street: picture(backdrop('street', 'sunless')),
    sun: sun(),
    girl: figure(girl, { at: [-275, -200], scale: 0.86 }),
    watcher: figure(watcher, { at: [130, -300], scale: 0.95 }),
    sister: figure(sister, { at: [285, -200], scale: 0.66 }),
    parked: parked(),
    from4to5: picture('foam', { at: HOOD, size: 420, hidden }),
    from7to8: picture(spots('#fff08a', 10, 14), { at: HOOD, hidden }),
    from8to9: picture(spots('#d9efff', 12, 14), { at: HOOD, opacity: 190, hidden }),
    after_12: picture('sparkles', { at: [170, -150], size: 110, hidden }),
    from13to14: picture(spots('#ffe08a', 8, 12), { at: HOOD, hidden }),
    before_21: group({
      after_14: picture(cake('#fff1c9', 90), { at: HOOD, hidden }),
      from15to16: picture(
        drawing(() => oval(0, 0, 74, 30, '#ffffff') + dot(-20, -4, 17, '#ffb62e') + dot(22, -2, 17, '#ffb62e')),
        { at: HOOD, hidden },
      ),
      after_16: picture(cake('#ffd873', 150), { at: HOOD, hidden }),
      after_17: picture(badge, { at: HOOD, hidden }),
      after_18: picture('icon:leafy-green', { at: [-60, -180], size: 90, hidden }),
      after_19: picture('sausage', { at: [46, -176], size: 110, hidden }),
      after_20: picture('icon:rice-cracker', { at: [0, -206], size: 80, hidden }),
    }),
    from21to22: picture('icon:burrito', { at: HOOD, size: 170, hidden }),
    from6to12: picture('steam', { at: [-130, -90], size: 150, hidden, has: [sizzles] }),
    machine: picture(steamer, { stands: [305, -372], size: 180 }),
    switchBox: touched('lightSwitch', { at: [305, -310], size: 74 }),
    after_6: picture('lightSwitch', { at: [305, -310], size: 74, tint: '#9fe08a', hidden }),
    hood: area([520, 200], { at: HOOD }),
  },
});
