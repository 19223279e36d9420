// A grandmother uses every drop five times: rice, greens, feet, floor, flowers. Then it comes back to her as rain.

import { dot, oval, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const BOWL = [70, -250] as const;

const water = (colour: string, wide = 104) =>
  drawing(
    () => oval(0, 0, wide, wide * 0.26, colour) + oval(-wide * 0.3, -4, wide * 0.24, 6, '#ffffff', 'opacity=".6"'),
  );
const feet = drawing(() =>
  [-30, 30]
    .map(
      x => rect(x - 16, -60, 32, 70, '#ffd0ad', 14) + [-10, -3, 4, 11].map(t => dot(x + t, 8, 5, '#ffd0ad')).join(''),
    )
    .join(''),
);
const rains = component('NodeAnimation', { size: 20, seconds: 0.8 });

const grandma = person('oldWoman', {
  mood: 'happy',
  acts: {
    while_each: { motion: 'nod', mood: 'joy' },
    at_win: { motion: 'happy', mood: 'joy' },
    at_win2: { motion: 'give', mood: 'smug' },
  },
});
const grandpa = person('oldMan', {
  pose: 'sit',
  mood: 'sleepy',
  acts: { animation: { motion: 'still', mood: 'sleepy' }, while_each: { motion: 'still', mood: 'joy' } },
});

export default toolJobScene({
  id: 31771,
  name: '一壶水跑五趟',
  title: '一壶水用五次',
  levelType: '搞笑',
  view: { at: [0, -120], width: 740 },
  bubbles: {
    talk1: { at: [-255, 10], voice: 'oldWoman' },
    talk2: { at: [180, 50], tail: 'right', voice: 'oldMan' },
  },
  lines: {
    start: ['talk1', '水费涨了一分钱，今天就烧一壶'],
    start2: ['talk1', '一壶水，得跑五趟'],
    scene2: ['talk1', '淘米水别倒，洗菜正好'],
    scene3: ['talk1', '洗菜水别倒，老头子，脚伸出来'],
    scene4: ['talk1', '洗脚水别倒，地还没拖'],
    scene5: ['talk1', '拖地水别倒，花等着呢'],
    no_1: ['talk1', '盆里还没东西，水先别动'],
    no_4: ['talk1', '菜还没放呢'],
    no_7: ['talk2', '我还没脱袜子呢'],
    no_10: ['talk1', '先扫干净再洒水'],
    no_13: ['talk1', '花盆还空着，浇地板呀'],
    win: ['talk1', '下雨了，我的水回来了'],
    win2: ['talk1', '一滴没少，明天接着用'],
  },
  vain: { grandma: ['talk1', '我不用，我上个月洗过了'], else: ['talk1', '这个不费水，先放着'] },
  tools: {
    kettle: ['kettle', '那壶水'],
    rice: [drawProp('sack', { show: 'sheaf-of-rice' }), '大米'],
    hand: ['icon:raised-hand', '手'],
    greens: ['icon:leafy-green', '青菜'],
    socks: ['icon:socks', '脱袜子'],
    towel: ['towel', '毛巾'],
    broom: ['icon:broom', '扫把'],
    mop: ['mop', '拖把'],
    seedling: ['icon:seedling', '花苗'],
    sun: ['icon:sun', '太阳'],
    bucket: ['icon:bucket', '空桶'],
  },
  places: { riceBowl: '盆里', greenBowl: '盆里', feetBowl: '给老头', floor: '地上', pot: '花盆' },
  steps: [
    { id: 1, with: 'rice', on: 'riceBowl', works: 'pour', says: ['talk1', '两碗米，一粒掉地上我都听得见'] },
    { id: 2, with: 'kettle', on: 'riceBowl', works: 'pour', needs: [1], says: ['talk1', '第一趟，倒准点'] },
    { id: 3, with: 'hand', on: 'riceBowl', works: 'rub', needs: [2], says: ['talk1', '淘三遍，用的是同一碗水'] },
    { id: 4, with: 'greens', on: 'greenBowl', chapter: 2, says: ['talk1', '菜叶子排好队，一起洗便宜'] },
    {
      id: 5,
      with: 'kettle',
      on: 'greenBowl',
      works: 'pour',
      chapter: 2,
      needs: [4],
      says: ['talk1', '第二趟，水都认识我了'],
    },
    {
      id: 6,
      with: 'hand',
      on: 'greenBowl',
      works: 'rub',
      chapter: 2,
      needs: [5],
      says: ['talk1', '洗出一只蜗牛，送你半天假'],
    },
    { id: 7, with: 'socks', on: 'feetBowl', chapter: 3, says: ['talk2', '别脱，里面有我的私房钱'] },
    {
      id: 8,
      with: 'kettle',
      on: 'feetBowl',
      works: 'pour',
      chapter: 3,
      needs: [7],
      says: ['talk2', '水里怎么有片菜叶子'],
    },
    { id: 9, with: 'towel', on: 'feetBowl', works: 'rub', chapter: 3, needs: [8], says: ['talk2', '脚丫子有股米香'] },
    { id: 10, with: 'broom', on: 'floor', works: 'rub', chapter: 4, says: ['talk1', '扫出来五毛钱，今天赚了'] },
    {
      id: 11,
      with: 'kettle',
      on: 'floor',
      works: 'pour',
      chapter: 4,
      needs: [10],
      says: ['talk1', '第四趟，颜色越来越有文化'],
    },
    {
      id: 12,
      with: 'mop',
      on: 'floor',
      works: 'rub',
      chapter: 4,
      needs: [11],
      says: ['talk1', '拖完一拧，又是满满一壶'],
    },
    { id: 13, with: 'seedling', on: 'pot', chapter: 5, says: ['talk1', '站直了，给你喝好的'] },
    {
      id: 14,
      with: 'kettle',
      on: 'pot',
      works: 'pour',
      chapter: 5,
      needs: [13],
      says: ['talk1', '米油，菜汁，脚香，全是营养'],
    },
    { id: 15, with: 'sun', on: 'pot', works: 'shake', chapter: 5, needs: [14], says: ['talk1', '哎，水让太阳偷走了'] },
    {
      id: 16,
      with: 'bucket',
      on: 'pot',
      chapter: 5,
      needs: [15],
      early: ['talk1', '天还没阴，桶先空着'],
      says: ['talk1', '云上有我的水，桶在这等它'],
    },
  ],
  game: {
    scene1: group({
      kitchen: picture(backdrop('kitchen')),
      table1: picture('table', { stands: [70, -352], size: [330, 90] }),
      bowl1: picture('basin', { stands: [70, -272], size: 240 }),
      after_1: picture('icon:cooked-rice', { at: [70, -190], size: 80, hidden }),
      after_2: picture(water('#e9f4ff'), { at: [70, -200], hidden }),
      riceBowl: area([300, 260], { at: BOWL }),
    }),
    scene2: group(
      {
        kitchen2: picture(backdrop('kitchen', 'evening')),
        table2: picture('table', { stands: [70, -352], size: [330, 90] }),
        bowl2: picture('basin', { stands: [70, -272], size: 240 }),
        after_4: group(
          {
            leaf1: picture('icon:leafy-green', { at: [30, -178], size: 84 }),
            leaf2: picture('icon:leafy-green', { at: [104, -184], size: 76 }),
          },
          { hidden },
        ),
        after_5: picture(water('#dbe9d2'), { at: [70, -200], hidden }),
        greenBowl: area([300, 260], { at: BOWL }),
      },
      { hidden },
    ),
    scene3: group(
      {
        bathroom: picture(backdrop('livingRoom', 'evening')),
        chair: picture('armchair', { stands: [150, -330], size: 260 }),
        grandpa: figure(grandpa, { at: [150, -335], scale: 0.95 }),
        bowl3: picture('basin', { stands: [90, -352], size: 210 }),
        from7to9: picture(feet, { at: [90, -280], hidden }),
        after_8: picture(water('#c9d9a8', 92), { at: [90, -290], hidden }),
        feetBowl: area([320, 420], { at: [120, -170] }),
      },
      { hidden },
    ),
    scene4: group(
      {
        hall: picture(backdrop('hallway')),
        before_10: picture('dust', { at: [90, -300], size: 260 }),
        from10to12: picture('stain', { at: [90, -300], size: 230, hidden }),
        from11to12: picture('puddle', { at: [90, -320], size: 330, tint: '#b9b48a', hidden }),
        after_12: picture('sparkles', { at: [120, -270], size: 150, hidden }),
        floor: area([420, 190], { at: [90, -280] }),
      },
      { hidden },
    ),
    scene5: group(
      {
        balcony: picture(backdrop('rooftop')),
        potted: picture(
          drawing(
            () =>
              rect(-80, -100, 160, 100, '#d9784a', 14) +
              rect(-92, -112, 184, 26, '#c4663a', 10) +
              oval(0, -104, 76, 12, '#7a5238'),
          ),
          { stands: [90, -345] },
        ),
        from13to14: picture('icon:seedling', { stands: [90, -240], size: 90, hidden }),
        after_14: picture('icon:sunflower', { stands: [90, -245], size: 210, hidden }),
        after_15b: picture('steam', { at: [90, 40], size: 130, hidden }),
        after_15: picture('cloud', { at: [60, 230], size: 330, hidden }),
        after_16: picture('icon:bucket', { stands: [240, -345], size: 110, hidden }),
        after_win: group({ drops: picture('rain', { at: [60, 20], size: [330, 420], has: [rains] }) }, { hidden }),
        pot: area([320, 380], { at: [110, -180] }),
      },
      { hidden },
    ),
    grandma: figure(grandma, { at: [-255, -345], scale: 0.9 }),
  },
});
