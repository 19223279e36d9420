// A giant sleeps with his foot in a village, and his toenail has grown as tall as the inn. Then they hear how many more he has.

import { line, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const FOOT = [11, -311] as const;

/** What has grown since he fell asleep, and what is left of it. */
const longNail = drawing(
  () =>
    shape('-58,0 -60,-150 -44,-300 10,-352 48,-300 56,-150 54,0', '#d9b79a') +
    shape('-50,0 -52,-150 -36,-292 8,-338 40,-292 48,-150 46,0', '#fff1d6') +
    line('-26,-40 -26,-230', '#ffffff', 12),
);
const paint = drawing(
  () =>
    shape('-50,30 -56,-20 -34,-62 0,-72 34,-62 56,-20 50,30 0,44', '#ff4f6d') + line('-24,-34 -30,4', '#ffb3c0', 10),
);

const sock = drawing(
  () =>
    shape('-232,-330 -250,-250 -214,-110 -196,0,0.3 196,0,0.3 222,-130 262,-250 250,-340 0,-400', '#3f7fd6') +
    shape('-226,-330 -120,-500 30,-540 180,-470 252,-350 120,-380 -60,-372', '#ffc23d') +
    line('-238,-250 0,-290 256,-250', '#ffffff', 26) +
    line('-218,-150 0,-180 228,-150', '#ffffff', 26) +
    line('-200,-50 0,-70 202,-50', '#ffffff', 26),
);

const chief = person('oldMan', {
  mood: 'worried',
  acts: {
    while_each: { motion: 'nod', mood: 'happy' },
    at_12: { motion: 'happy', mood: 'joy' },
    at_win: { motion: 'still', mood: 'shocked' },
  },
});
const boy = person('boy', { mood: 'happy', acts: { at_win: { motion: 'scared', mood: 'shocked' } } });
const sways = component('NodeAnimation', { motion: 'swing', size: 4, seconds: 2 });

export default toolJobScene({
  id: 26844,
  name: '帮助修剪趾甲',
  title: '帮助修剪趾甲',
  levelType: '动脑',
  view: { at: [0, 235], width: 750 },
  bubbles: {
    talk1: { at: [-300, -90], voice: 'oldMan' },
    talk2: { at: [290, -160], tail: 'right', voice: 'boy' },
    giant: { at: [60, 240], voice: 'monster', mood: 'happy' },
  },
  lines: {
    not_7: ['talk1', '先量好再锯，上面还住着鸟呢'],
    not_10: ['talk2', '漆还没刷，吹啥呀'],
    not_11: ['talk1', '漆没干，花会粘歪'],
    not_12: ['talk2', '还没弄完呢，穿上又得脱'],
    start: ['talk1', '巨人一觉睡了三年，趾甲比客栈高'],
    start2: ['talk2', '村长，昨晚它又戳到月亮了'],
    no_1: ['talk1', '够不着，先来个梯子'],
    no_4: ['talk2', '全是泥，分不清哪是脚哪是山'],
    no_7: ['talk1', '长的先锯掉，再打扮'],
    no_5: ['talk1', '黑点还没刷呢，像没洗脚'],
    no_8: ['talk1', '还扎手呢，先磨圆'],
    win: ['giant', '舒服，还有九个'],
    win2: ['talk1', '孩子，回去把全县的锯都借来'],
  },
  vain: {
    else: [
      ['talk1', '别碰疼他，他一蹬腿村就没了'],
      ['talk2', '这个巨人用不上，太迷你'],
    ],
  },
  tools: {
    ladder: ['icon:ladder', '梯子'],
    basket: ['icon:basket', '篮子'],
    hoe: ['hoe', '锄头'],
    washer: ['pressureWasher', '水枪'],
    brush: ['scrubBrush', '刷子'],
    tape: ['tapeMeasure', '卷尺'],
    saw: ['icon:carpentry-saw', '锯子'],
    sandpaper: ['sandpaper', '砂纸'],
    paint: ['paintBucket', '红漆'],
    fan: ['fan', '风扇'],
    flower: ['icon:hibiscus', '大红花'],
    sock: ['icon:socks', '袜子'],
    feather: ['icon:feather', '羽毛'],
  },
  places: {
    foot: '巨人的脚',
    nail: '长趾甲',
    before_2: '鸟窝',
    before_3: '蘑菇',
    before_4: '泥巴',
    before_5: '黑点',
  },
  steps: [
    { id: 1, takes: 'ladder', onto: 'foot', says: ['talk1', '上楼，趾甲在三层'] },
    { id: 2, takes: 'basket', onto: 'before_2', unless: [1], says: ['talk2', '鸟妈妈，拆迁了，包吃包住'] },
    { id: 3, takes: 'hoe', onto: 'before_3', works: 'hit', says: ['talk1', '脚缝里长的蘑菇，拿去集上卖'] },
    { id: 4, takes: 'washer', onto: 'before_4', works: 'rub', says: ['talk2', '冲出来一双鞋，是我去年丢的'] },
    { id: 5, takes: 'brush', onto: 'before_5', after: 4, works: 'rub', says: ['talk1', '刷完了，刷子都不想活了'] },
    { id: 6, takes: 'tape', onto: 'nail', unless: [1], works: 'dab', says: ['talk2', '三丈二，卷尺不够，加上我'] },
    { id: 7, takes: 'saw', onto: 'nail', unless: [2, 6], works: 'rub', says: ['talk1', '锯下来这块，够做一条船'] },
    {
      id: 8,
      takes: 'sandpaper',
      onto: 'foot',
      unless: [7],
      works: 'rub',
      says: ['talk2', '磨圆点，省得他翻身割了麦子'],
    },
    { id: 9, takes: 'paint', onto: 'foot', after: [5, 8], works: 'dab', says: ['talk1', '涂个红的，大雁看见会绕开'] },
    { id: 10, takes: 'fan', onto: 'foot', after: 9, works: 'shake', says: ['talk2', '别动啊，没干'] },
    { id: 11, takes: 'flower', onto: 'foot', after: 10, says: ['talk1', '贴朵花，隔壁村看了眼红'] },
    { id: 12, takes: 'sock', onto: 'foot', unless: [3, 11], says: ['talk2', '全村的毛衣拆了，才织出一只'] },
    {
      id: 13,
      trap: true,
      takes: 'feather',
      onto: 'foot',
      works: 'rub',
      errorTips: '您已游戏失败，不能拖动羽毛到巨人的脚',
      says: ['talk2', '村长，我就挠了一下下'],
    },
  ],
  game: {
    village: picture(backdrop('village')),
    footRoot: group({
      before_7: group(
        {
          longNail: picture(longNail, { stands: [0, 0] }),
          before_2: picture('icon:nest-with-eggs', { at: [10, 316], size: 120, has: [sways] }),
        },
        { at: [-102, 40] },
      ),
      bigFoot: picture('bigFoot', { stands: FOOT, scale: 0.86 }),
      after_9: picture(paint, { at: [-110, 139], scale: 0.92, hidden }),
      after_11: picture('icon:hibiscus', { at: [-110, 136], size: 84, hidden }),
      before_5: picture('dots', { at: [70, -70], size: 190, tint: '#8a6248' }),
      before_4: picture('stain', { at: [30, -200], size: 330 }),
      before_3: group({
        mushroom1: picture('icon:mushroom', { at: [-36, 10], size: 80 }),
        mushroom2: picture('icon:brown-mushroom', { at: [38, 0], size: 66 }),
      }),
      after_12: picture(sock, { stands: FOOT, scale: 0.9, hidden }),
    }),
    after_1: picture('ladder', { stands: [-205, -352], size: [90, 560], angle: -8, hidden }),
    nail: area([150, 330], { at: [-100, 200] }),
    foot: area([440, 480], { at: [10, -110] }),
    after_7: group(
      {
        boat: picture(longNail, { angle: 84, scale: 0.7 }),
        sail: picture('icon:triangular-flag', { at: [-20, 66], size: 90 }),
      },
      { at: [40, -318], hidden },
    ),
    after_win: group(
      {
        nails: group(
          Object.fromEntries(
            [-98, -8, 62, 122, 170].map((x, i) => [
              `nail${i}`,
              picture(longNail, {
                stands: [x, 300 - i * i * 7 + (i === 0 ? 33 : 82)],
                scale: i === 0 ? 0.8 : 0.5,
                angle: -6 * i,
              }),
            ]),
          ),
        ),
        otherFoot: picture('bigFoot', { stands: [3, 82], scale: 0.72 }),
      },
      { at: [180, -352], hidden },
    ),
    chief: figure(chief, { at: [-305, -352], scale: 0.58 }),
    boy: figure(boy, { at: [300, -352], scale: 0.58 }),
  },
});
