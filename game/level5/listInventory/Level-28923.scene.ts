// The power fails on New Year's Eve, and the dumplings are boiled in the yard: sixteen things,
// and each has its turn. It is so cold that the well water is a lump of ice before there is a fire, and snow keeps the pot from
// boiling over. When they are done, it turns out that only a fuse has blown, and that mum has cooked indoors.

import { dot, line, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, collage, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { forbidden, toDrag } from '../../stagecraft/tipWords.ts';
import { toolJobScene } from './toolJob.scene.ts';

/**
 * What comes into view later, such as the pot at after_2, is given this and starts out of sight.
 * The snow at before_5 is there from the start and goes without it.
 */
const hidden = true;
/**
 * The middle of the stove and the ground it is built on. In the scene y grows upwards: the pot
 * stands at FLOOR + 122, which is -213, and the lid lies above it at FLOOR + 278, which is -57.
 * Inside a drawing y grows downwards. The parts of the stove and the area that takes the tools are
 * all placed from these two, so they move together.
 */
const [X, FLOOR] = [60, -335];
const snow = drawing(
  () => oval(-90, 0, 130, 42, '#dfe9f7') + oval(60, -6, 150, 54, '#eef4fc') + oval(0, 10, 190, 34, '#ffffff'),
);
/**
 * One picture for the tool and for what floats in the pot at after_10, so the player sees the same
 * five dumplings go in.
 */
const raw = collage(
  ['icon:dumpling', -46, -14, 66],
  ['icon:dumpling', 46, -14, 66],
  ['icon:dumpling', 0, -18, 66],
  ['icon:dumpling', -24, 16, 66],
  ['icon:dumpling', 24, 16, 66],
);
/**
 * Five skins in a pile, drawn from the lowest (y 24) to the highest (y -24), so that each lies
 * over the one before. The light oval sits 4 higher than the dark one, which leaves a rim showing
 * below. Turned round, the list would show the pile from underneath.
 */
const skins = drawing(() =>
  [24, 12, 0, -12, -24].map(y => oval(0, y, 62, 24, '#e3d3b4') + oval(0, y - 4, 60, 22, '#fff6e0')).join(''),
);
/**
 * The handle is drawn first, and the bowl covers its end. Five columns of three holes follow, and
 * every second column is raised by 8: the column at x -42 has holes at -8, 14 and 36, the next one
 * at -16, 6 and 28.
 */
const skimmer = drawing(
  () =>
    line('20,-14 92,-74', '#a8713f', 13) +
    oval(-16, 18, 50, 40, '#8d8aa3') +
    oval(-16, 14, 46, 36, '#d9dbe6') +
    [-42, -28, -16, -4, 10].flatMap((x, i) => [-8, 14, 36].map(y => dot(x, y - (i % 2) * 8, 5, '#5d5470'))).join(''),
);
const lump = drawing(
  () =>
    shape('-44,30,0 -46,-8,0 -22,-34,0 4,-22,0 26,-42,0 46,-6,0 42,30,0', '#bfe6fb') +
    shape('-32,24,0 -34,-6,0 -18,-22,0 0,-10,0 -6,24,0', '#f2fbff'),
);
/**
 * The ice has to be seen before the water is dragged, because step 3 waits for the match of step
 * 14. The line not_3 says the same in words.
 */
const frozen = collage([lump, 0, 54, 88], ['icon:bucket', 0, 0, 110], ['icon:snowflake', 0, -14, 50]);
/**
 * The white disc is smaller and moved up and to the left, so the bluish one shows as a shadow at
 * the lower right.
 */
const snowball = drawing(() => dot(0, 0, 50, '#c3d6ee') + dot(-4, -5, 45, '#ffffff') + dot(16, 14, 6, '#dbe7f6'));
/**
 * Used three times: as the tool, on the stove at after_2, and burnt in after_lose. That last group
 * stands in for the whole of before_lose, so the stove and what is on it go when the game is lost.
 */
const pot = drawProp('pot', { open: 1, color: '#5a5868' });
/**
 * Offsets are counted from the stove. The four bricks make two columns at X - 105 and X + 105,
 * which are -45 and 165. The 210 between their middles leaves room for the wood at size 110 and
 * the fire at size 120.
 */
const brick = (x: number, y: number) => picture('icon:brick', { at: [X + x, FLOOR + y], size: 74 });
/** The power is off, though not next door. */
const darkWindow = (at: readonly [number, number]) =>
  picture(
    drawing(() => rect(0, 0, 52, 52, '#3a3c63')),
    { at },
  );
/**
 * Shared by the fire, the dumplings and the foam, so a new size or pace shows in all three. The
 * foam has two conditions: it is from12to15 inside the hidden after_3c, so a lid on a pot without
 * water brings none.
 */
const boils = component('NodeAnimation', { motion: 'float', size: 6, seconds: 1 });

/**
 * The keys of his acts go with the lines below. He cries at lose and is glad at win, and at win3
 * he stands shocked, because that is when mum appears with dumplings of her own.
 */
const father = person('father', {
  wears: 'hoodie',
  color: 'red',
  mood: 'happy',
  slots: { hat: { look: 'beanieHat', color: 'yellow' } },
  acts: {
    while_each: { motion: 'point', mood: 'happy' },
    at_lose: { motion: 'cry', mood: 'cry' },
    at_win: { motion: 'happy', mood: 'joy' },
    at_win3: { motion: 'still', mood: 'shocked' },
  },
});
/**
 * Her two acts hang on lose2 and win2, which are her own lines, and not on lose and win, which are
 * her father's.
 */
const girl = person('girl', {
  wears: 'santa',
  mood: 'hungry',
  acts: { at_lose2: { motion: 'eat', mood: 'disgusted' }, at_win2: { motion: 'point', mood: 'joy' } },
});
/**
 * She has a single act and no cues, since she is seen just in the hidden group after_win3. At
 * scale 0.6 against 0.82 for the other two she looks farther off, by the house.
 */
const mother = person('mother', {
  mood: 'happy',
  acts: { animation: { motion: 'still', mood: 'happy' } },
});
/** Meat that swims in the pot as it is. */
const lumps = drawing(() =>
  [-56, -20, 18, 54]
    .map((x, i) => oval(x, (i % 2) * -9, 19, 12, '#f0807a') + dot(x + 5, (i % 2) * -9 - 3, 4, '#ffc2b8'))
    .join(''),
);

/**
 * The ids are not the order of play. Shovel 5 clears the ground for bricks 1, then come pot 2 and
 * wood 13, match 14 when both are there, water 3, and after it salt 4 and dumplings 10. Ladle 11
 * waits for 10, and snow 15 for lid 12. The lid asks just for the pot, so it can come too early,
 * and then it ends 3, 4, 10 and 11. Plate 16 waits for nothing, so a spoilt meal can still be
 * served and lost. Traps 6 to 9 use up an ingredient, so they end step 10.
 */
export default toolJobScene({
  id: 28923,
  name: '顺序错了全完',
  title: '按顺序煮好年夜饺子',
  sounds: { works: { sound: 'done' } },
  loses: { at: 'end' },
  levelType: '动脑',
  view: { at: [20, -110], width: 740 },
  bubbles: {
    dad: { at: [-250, 130], who: 'fatherSk', mood: 'happy' },
    kid: { at: [285, 30], who: 'girlSk', tail: 'right' },
    mum: { at: [-120, 40], who: 'mother' },
  },
  lines: {
    start: ['dad', '停电了，饺子去院子里煮'],
    start2: ['kid', '爸，去年你煮成了面汤'],
    filling: ['dad', '肉和葱抱一块，就是馅'],
    dumplings: ['kid', '这个露馅的，像爸爸'],
    apart: ['dad', '水热了，葱和肉还各躺各的'],
    warn_lid: ['dad', '盖上就揭不开了，该下的都下了没'],
    wish_10: ['dad', '水滚了，就等饺子下锅'],
    wish_11: ['dad', '饺子挤成一团，谁也不肯动'],
    wish_15: ['dad', '沫子扑出来了，盖子烫得揭不开'],
    no_1: ['dad', '灶还没垒，放地上吗'],
    no_2: ['dad', '锅都没有，忙活啥呢'],
    not_3: ['dad', '整桶冻成一坨，倒不出来'],
    no_3: ['dad', '锅还是干的，煮空气呢'],
    no_5: ['dad', '雪这么厚，先铲出块地方'],
    no_10: ['dad', '饺子还没下锅呢'],
    no_13: ['dad', '没柴，拿我眉毛烧锅吗'],
    no_14: ['dad', '灶是冷的，我也是'],
    no_4: ['dad', '没放盐，饺子非打起来不可'],
    no_11: ['dad', '没人推它们，全粘锅底了'],
    no_12: ['dad', '锅盖没盖，皮熟了馅还生着'],
    no_15: ['dad', '沫子还往外扑，盘子都漂走了'],
    not_15: ['kid', '爸，吃饱了再打雪仗'],
    lose: ['dad', '又煮砸了，跟去年一样'],
    lose2: ['kid', '爸，我去泡面，泡两桶'],
    win: ['dad', '熟了熟了，一个都没破'],
    win2: ['kid', '爸，就咱家跳闸，妈推上去了'],
    win3: ['mum', '饺子早出锅了，你俩在院里玩啥呢'],
  },
  vain: {
    girlSk: {
      snow: ['kid', '别塞我领子里'],
      skins: ['kid', '光皮呀，里面得有馅'],
      meat: ['kid', '生的呀，葱还在底下等它呢'],
      onion: ['kid', '葱辣嘴，给肉送去'],
    },
    fatherSk: {
      skins: ['dad', '光皮呀，里面得有馅'],
      meat: ['dad', '生肉给我干啥，给葱送去'],
      onion: ['dad', '别找我，葱得找肉去'],
      filling: ['dad', '馅还光着，给它披层皮'],
    },
    skins: { meat: ['dad', '光有肉，香味还没进去呢'], onion: ['dad', '光包葱，你妈又得说我抠'] },
    meat: { skins: ['dad', '光有肉，香味还没进去呢'], salt: ['dad', '肉腌过了，再咸你妈要骂我'] },
    filling: { salt: ['dad', '肉腌过了，再咸你妈要骂我'] },
    onion: { skins: ['dad', '光包葱，你妈又得说我抠'] },
    brought: ['kid', '爸，这个能吃吗'],
  },
  tools: {
    bricks: ['icon:brick', '砖头'],
    pot: [pot, '铁锅'],
    water: [frozen, '井水'],
    salt: ['icon:salt', '盐'],
    shovel: ['shovel', '雪铲'],
    meat: ['mince', '肉末'],
    skins: [skins, '饺子皮'],
    onion: ['springOnion', '大葱'],
    filling: [drawProp('mince', { full: 1 }), '肉馅'],
    dumplings: [raw, '饺子'],
    ladle: [skimmer, '漏勺'],
    lid: ['lid', '锅盖'],
    wood: ['icon:wood', '柴火'],
    match: ['match', '火柴'],
    snow: [snowball, '雪球'],
    plate: ['plate', '盘子'],
  },
  mixes: { filling: ['onion', 'meat'], dumplings: ['filling', 'skins'] },
  places: { stove: '灶台' },
  last: 16,
  steps: [
    { id: 5, takes: 'shovel', onto: 'stove', works: 'rub', says: ['dad', '铲干净了，堆给雪人'] },
    {
      id: 1,
      takes: 'bricks',
      onto: 'stove',
      after: 5,
      says: [
        ['kid', '爸，隔壁咋亮着呀'],
        ['dad', '人家点蜡烛呢，快垒灶'],
      ],
    },
    { id: 2, takes: 'pot', onto: 'stove', after: 1, says: ['dad', '锅比你妈年纪都大'] },
    { id: 3, takes: 'water', onto: 'stove', works: 'pour', after: 14, says: ['kid', '咚，冰坨泡上热水澡了'] },
    { id: 13, takes: 'wood', onto: 'stove', after: 1, says: ['dad', '劈了一秋天，就剩这一根'] },
    { id: 14, takes: 'match', onto: 'stove', works: 'rub', after: [13, 2], says: ['kid', '着了，我来烤烤屁股'] },
    { id: 4, takes: 'salt', onto: 'stove', works: 'shake', after: 3, says: ['dad', '放点盐，饺子不打架'] },
    {
      id: 10,
      takes: 'dumplings',
      onto: 'stove',
      works: 'pour',
      after: 3,
      tips: '拖动大葱到肉末，|拖动肉馅到饺子皮，|拖动饺子到灶台',
      says: ['kid', '扑通扑通，都会游泳'],
    },
    { id: 11, takes: 'ladle', onto: 'stove', works: 'rub', after: 10, says: ['dad', '推一推，别粘锅底'] },
    {
      id: 12,
      takes: 'lid',
      onto: 'stove',
      after: 2,
      unless: [3, 4, 10, 11],
      ends: [3, 4, 10, 11],
      errorTips: '您的操作已失误，盖上锅盖后什么也放不进去',
      says: ['dad', '盖上盖，谁也别掀'],
    },
    { id: 15, takes: 'snow', onto: 'stove', works: 'dab', after: 12, says: ['kid', '锅也怕冷，一下就老实了'] },
    { id: 16, takes: 'plate', onto: 'stove', says: ['dad', '开锅，上盘'] },
    ...(
      [
        [6, 'meat', '肉末', '这下是肉汤了'],
        [7, 'skins', '饺子皮', '面片下去了，馅呢'],
        [8, 'onion', '大葱', '整根葱，站在锅里'],
        [9, 'filling', '肉馅', '没穿衣服就下水了'],
      ] as const
    ).map(([id, takes, name, text]) => ({
      id,
      takes,
      onto: 'stove',
      after: 3,
      ends: [10],
      extra: true as const,
      trap: forbidden(`直接${toDrag(name, '灶台')}`),
      says: ['kid', text] as const,
    })),
  ],
  game: {
    yard: picture(backdrop('village', 'night')),
    before_win2: group({
      far: darkWindow([-304, -112]),
      left: darkWindow([-143, -112]),
    }),
    before_5: picture(snow, { at: [X, FLOOR + 20] }),
    after_win3: group(
      {
        mother: figure(mother, { at: [-128, FLOOR + 60], scale: 0.6 }),
        dish: picture('dumplings', { at: [-126, FLOOR + 178], size: 100 }),
      },
      { hidden },
    ),
    after_5: picture('icon:snowman-without-snow', { stands: [-118, FLOOR + 40], size: 100, hidden }),
    before_lose: group({
      after_1: group({ a: brick(-105, 30), b: brick(105, 30), c: brick(-105, 92), d: brick(105, 92) }, { hidden }),
      before_16: group({
        after_13: picture('icon:wood', { at: [X, FLOOR + 22], size: 110, hidden }),
        after_14: picture('fire', { at: [X, FLOOR + 60], size: 120, hidden, has: [boils] }),
      }),
      after_2: picture(pot, { stands: [X, FLOOR + 122], size: 290, hidden }),
      after_3: picture(
        drawing(() => oval(0, 0, 92, 13, '#7fc4ee')),
        { at: [X, FLOOR + 250], hidden },
      ),
      before_12: group({ after_10: picture(raw, { at: [X, FLOOR + 258], size: 150, hidden, has: [boils] }) }),
      after_6: picture(lumps, { at: [X, FLOOR + 252], hidden }),
      after_7: picture(skins, { at: [X, FLOOR + 258], size: 120, hidden }),
      after_8: picture('springOnion', { at: [X, FLOOR + 280], size: 130, hidden }),
      after_9: picture(lumps, { at: [X, FLOOR + 252], hidden }),
      after_3b: picture('steam', { at: [X, FLOOR + 310], size: 130, hidden }),
      before_win: group({ after_12: picture('lid', { at: [X, FLOOR + 278], size: 235, hidden }) }),
      after_3c: group(
        { from12to15: picture('foam', { at: [X, FLOOR + 238], size: 270, hidden, has: [boils] }) },
        { hidden },
      ),
    }),
    after_lose: group(
      {
        burnt: picture(pot, { stands: [X, FLOOR], size: 230 }),
        smoke: picture('smoke', { stands: [X, FLOOR + 130], size: 170 }),
      },
      { hidden },
    ),
    stove: area([330, 440], { at: [X, FLOOR + 200] }),
    fatherSk: figure(father, { at: [-250, FLOOR], scale: 0.82 }),
    girlSk: figure(girl, { at: [290, FLOOR], scale: 0.82 }),
    after_win: picture('dumplings', { at: [X, FLOOR + 275], size: 230, hidden }),
  },
});
