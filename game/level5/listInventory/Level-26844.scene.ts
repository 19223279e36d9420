// A giant sleeps with his foot in a village, and his toenails have grown as tall as the inn. Then he turns round.
// A village has no instruments: a pig roots, an ox pulls, and a goose gets into any gap.

import { dot, line, rect, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, type Place, picture } from '../../../workshop/kit/index.ts';
import { foot, kicked, longNail, NAIL } from './feet.scene.ts';
import { toolJobScene } from './toolJob.scene.ts';

/** Nobody overlooks who jumps with fright when the wrong tool is lifted. */
const frightened = { motion: 'scared', mood: 'shocked' } as const;
const chief = person('oldMan', {
  mood: 'worried',
  acts: {
    while_warn: frightened,
    while_each: { motion: 'nod', mood: 'happy' },
    at_12: { motion: 'happy', mood: 'joy' },
    at_win: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'scared', mood: 'shocked' },
  },
});
const boy = person('boy', {
  mood: 'happy',
  acts: { while_warn: frightened, at_win: frightened, at_lose: frightened },
});
const sways = component('NodeAnimation', { motion: 'swing', size: 6, seconds: 1 });

/** Behind the roofs something white looks out. The giant has two feet. */
const towers = (has: Place['has'], up: number) =>
  group(
    Object.fromEntries(
      [150, 104, 84, 66, 50].map((high, i) => [
        `tower${i + 1}`,
        picture(longNail, { stands: [-330 + i * 27, 46 + up], size: [high * 0.2, high], has }),
      ]),
    ),
  );

/** The village has built doors into them, and takes them for a temple. */
const doors = drawing(
  () =>
    [0, 27, 54]
      .map((x, i) => {
        const [wide, high] = [13 - i * 2, 24 - i * 4];
        return rect(x - wide / 2, -high, wide, high, '#b5483c', 4) + dot(x, -high - 18 + i * 3, 4 - i * 0.6, '#7a5a4a');
      })
      .join('') + line('0,-70 0,-62', '#7a5a4a', 5),
  () => ({ x: -8, y: -72, width: 72, height: 72 }),
);

const temple = () => ({ towers: towers([], -12), doors: picture(doors, { at: [-302, 102] }) });
/** The ridge of the nearest house, before whatever stands behind it. */
const ridge = picture(
  drawing(() => shape('-98,-204,0 -70,-244,0.2 70,-244,0.2 98,-204,0', '#db927c')),
  { at: [-215, 33], scale: 1.1 },
);

/** What a shepherd catches a neck with. */
const crook = drawing(() => line('0,70 0,-40 8,-64 28,-68 42,-52 38,-34', '#a8703c', 12));

const toe = drawing(() => rect(-17, -60, 34, 60, '#e8ab8b', 16) + rect(-14, -57, 28, 57, '#ffcfae', 14));
const toes = () =>
  group(
    Object.fromEntries(
      [34, 29, 26, 24, 22].map((wide, i) => [
        `toe${i + 1}`,
        picture(toe, { stands: [-330 + i * 27, 28], size: [wide, 72 - i * 4] }),
      ]),
    ),
  );

export default toolJobScene({
  id: 26844,
  name: '帮助修剪趾甲',
  title: '帮助修剪趾甲',
  levelType: '动脑',
  warns: true,
  view: { at: [0, 235], width: 750 },
  sounds: { once_lose: { sound: 'growl' } },
  bubbles: {
    talk1: { at: [-300, -170], who: 'chief' },
    talk2: { at: [290, -160], who: 'boy', tail: 'right' },
    giant: { at: [60, 240], who: ['paint2', 'long3'], voice: 'monster', mood: 'happy' },
  },
  lines: {
    start: ['talk1', '巨人睡过头，趾甲长得比云还高'],
    start2: ['talk2', '小心，上回手一滑，他踢飞半个村'],
    warn_pig: ['talk1', '慢着，脚这么滑，猪站不住'],
    warn_ox: ['talk1', '根扎得深呢，硬拔他会蹬腿'],
    warn_saw: ['talk2', '树枝还戳着他，锯子一响他就蹬'],
    warn_spatula: ['talk1', '大件先搬，锅还没烧热呢'],
    warn_chopsticks: ['talk2', '脚上全是泥，筷子都脏了'],
    warn_crook: ['talk2', '脚上还夹着车，一拽他就蹬'],
    warn_tape: ['talk1', '一粘就收工，全弄完没，纱布垫没'],
    no_1: ['talk1', '脚上全是泥，啥都打滑'],
    no_2: ['talk1', '松树根还没松，硬拔他会疼'],
    no_3: ['talk1', '松树还卡着呢，一碰他就蹬腿'],
    no_4: ['talk2', '趾甲还比客栈高，先弄短再说'],
    no_5: ['talk1', '自行车还夹着，一使劲就扎他'],
    no_9: ['talk1', '药膏都没抹，包啥呀'],
    no_6: ['talk1', '脚缝里的蘑菇还没刮'],
    no_7: ['talk2', '仙人掌还扎着他呢'],
    no_8: ['talk2', '羊还在里面睡觉'],
    no_10: ['talk2', '不涂红的，大雁会撞上'],
    no_11: ['talk1', '药膏上啥也没盖，胶布粘不住'],
    wish_1: ['talk2', '满脚是泥，站上去就打滑'],
    wish_2: ['talk1', '松树根钻进肉里了，可别硬拽'],
    wish_3: ['talk2', '松树站不稳了，风一吹他就想蹬'],
    wish_4: ['talk2', '客栈的客人一开窗，全是趾甲'],
    wish_5: ['talk1', '甲缝里叮铃一声，谁在按车铃'],
    wish_6: ['talk2', '脚缝里长了一锅汤的料'],
    wish_7: ['talk1', '他睡着还哼哼，准是哪儿扎得慌'],
    wish_8: ['talk2', '有只羊在数自己，数到一就睡了'],
    wish_10: ['talk2', '大雁夜里看不清，老撞他趾甲'],
    wish_11: ['talk1', '药膏没干，他一蹭就没了'],
    lose: ['giant', '谁在挠我'],
    lose2: ['talk2', '村长，咱俩飞起来了'],
    win: ['giant', '舒服，换一只脚'],
    win2: ['talk2', '村长，那塔你上月还拜过'],
    win3: ['talk1', '怪不得灵，脚气都好了'],
  },
  vain: {
    pagoda: ['talk1', '别碰，那塔灵着呢，就是有脚味'],
    chief: { crook: ['talk1', '我腿脚好着呢，那是当年放羊用的'] },
    else: ['talk1', '别碰疼他，他一蹬腿村就没了'],
    before_1: { toes: { brought: 'no_1' } },
    before_2: { pine: { brought: ['talk2', '根扎在肉里，得有人先松松土'] } },
    before_3: {
      pine: {
        saw: ['talk2', '锯了树，根还在他肉里'],
        spatula: ['talk1', '锅铲太软，一撬就卷边'],
        crook: ['talk2', '钩住树杈了，根理都不理你'],
        brought: ['talk2', '根松了，还得来个力气大的'],
      },
    },
    before_4: { toes: { brought: ['talk2', '趾甲还比客栈高，先弄短再说'] } },
    before_5: {
      bicycle: {
        crook: ['talk1', '钩着车轱辘，它原地转圈'],
        brought: ['talk2', '缝太窄，得脖子长的进去叼'],
      },
    },
    before_6: {
      mushrooms: { pig: ['talk1', '它一口吃光，今晚谁炖汤'], chopsticks: ['talk1', '粘得太牢，一夹就断'] },
    },
    before_7: { cactus: { brought: ['talk2', '一身的刺，离远点才好下手'] } },
    before_8: { ewe: { brought: ['talk2', '放羊的都咋拽羊脖子来着'] } },
    brought: ['talk2', '这儿使不上劲，他还在打呼噜'],
  },
  tools: {
    rag: ['rag', '擦布'],
    pig: ['icon:pig', '猪'],
    ox: ['icon:ox', '牛'],
    saw: ['icon:carpentry-saw', '锯子'],
    goose: ['icon:goose', '大鹅'],
    spatula: ['spatula', '锅铲'],
    chopsticks: ['icon:chopsticks', '筷子'],
    crook: [crook, '拐杖'],
    salve: ['creamJar', '药膏'],
    paint: ['paintBucket', '红漆'],
    net: ['mosquitoNet', '蚊帐'],
    tape: ['icon:adhesive-bandage', '胶布'],
  },
  places: {
    foot: '脚',
    toes: '趾甲',
    before_1: '泥巴',
    before_3: '松树',
    before_5: '自行车',
    before_6: '蘑菇',
    before_7: '仙人掌',
    before_8: '羊',
  },
  last: 12,
  judged: ['win2', 'lose2'],
  page0: {
    before_lose2: group({
      temple: group(
        {
          before_win2: group(temple()),
          after_win2: group({ below: toes(), above: towers([sways], 38) }, { hidden: true }),
        },
        { at: [205, -23], scale: 1.5 },
      ),
      ridge,
      chief: figure(chief, { at: [10, -620], scale: 1.3 }),
      boy: figure(boy, { at: [240, -620], scale: 1.3 }),
    }),
    after_lose2: kicked({
      chief: figure(chief, { at: [-90, -200], scale: 0.9 }),
      boy: figure(boy, { at: [110, -200], scale: 0.9 }),
    }),
  },
  steps: [
    { id: 1, takes: 'rag', onto: ['foot', 'toes'], works: 'rub', says: ['talk1', '擦出来一双鞋，去年谁丢的'] },
    { id: 2, takes: 'pig', onto: 'before_3', works: 'dab', unless: 1, says: ['talk1', '拱松了，它当是在找红薯'] },
    {
      id: 3,
      takes: 'ox',
      onto: 'before_3',
      works: 'shake',
      unless: 2,
      says: ['talk2', '拔出一棵松树，过年有着落了'],
    },
    { id: 4, takes: 'saw', onto: NAIL, works: 'dab', unless: 3, says: ['talk1', '一片够做一条船，一共五条'] },
    {
      id: 5,
      takes: 'goose',
      onto: 'before_5',
      works: 'shake',
      after: 4,
      says: ['talk2', '甲缝里有辆自行车，还能骑'],
    },
    {
      id: 6,
      takes: 'spatula',
      onto: 'before_6',
      works: 'rub',
      unless: [3, 5],
      says: ['talk1', '脚缝里长的蘑菇，拿去集上卖'],
    },
    {
      id: 7,
      takes: 'chopsticks',
      onto: 'before_7',
      works: 'dab',
      unless: 1,
      says: ['talk2', '夹出一棵仙人掌，难怪他哼哼'],
    },
    {
      id: 8,
      takes: 'crook',
      onto: 'before_8',
      works: 'shake',
      after: 4,
      unless: 5,
      says: ['talk1', '钩出一只羊，它说里面暖和'],
    },
    {
      id: 9,
      takes: 'salve',
      onto: ['foot', 'toes'],
      works: 'rub',
      after: 5,
      says: ['talk1', '药膏抹了一桶，才够半只脚'],
    },
    { id: 10, takes: 'paint', onto: NAIL, works: 'dab', after: 4, says: ['talk2', '涂红了，大雁改撞隔壁白塔去了'] },
    {
      id: 11,
      takes: 'net',
      onto: ['foot', 'toes'],
      after: 9,
      says: [
        ['talk1', '全村的蚊帐都在这，今晚喂蚊子'],
        ['talk2', '胶布留到最后，先看看漏了啥'],
      ],
    },
    { id: 12, takes: 'tape', onto: 'foot', says: ['talk2', '粘牢了，小声点，别吵醒他'] },
  ],
  game: {
    village: picture(backdrop('village')),
    temple: group(temple(), { at: [-20, 0], scale: 0.85 }),
    ridge,
    pagoda: area([150, 150], { at: [-282, 118] }),
    footRoot: foot({
      stuck: {
        before_1: picture('stain', { at: [30, -200], size: 330 }),
        before_3: group(
          {
            pine: area([110, 130]),
            before_2: picture('icon:evergreen-tree', { at: [0, 0], size: 130 }),
            after_2: picture('icon:evergreen-tree', { at: [0, 0], size: 130, angle: 24, hidden: true, has: [sways] }),
          },
          { at: [172, -150], size: [110, 130] },
        ),
        before_5: picture('icon:bicycle', { at: [-42, 70], size: 100, angle: -30 }, { bicycle: area([100, 100]) }),
        before_6: group(
          {
            mushroom1: picture('icon:mushroom', { at: [-30, 6], size: 80 }),
            mushroom2: picture('icon:brown-mushroom', { at: [34, 0], size: 66 }),
            mushrooms: area([150, 90]),
          },
          { at: [60, -30], size: [150, 90] },
        ),
        before_7: picture('icon:cactus', { at: [0, -275], size: 90 }, { cactus: area([90, 90]) }),
        before_8: picture('icon:ewe', { at: [165, -10], size: 96 }, { ewe: area([96, 96]) }),
      },
    }),
    after_1: picture('leatherShoes', { stands: [225, -372], size: 74, hidden: true }),
    after_3: picture('icon:evergreen-tree', { stands: [-215, -432], size: 84, hidden: true }),
    after_4: group(
      Object.fromEntries(
        [130, 100, 80, 62, 46].map((long, i) => [
          `sawn${i + 1}`,
          picture(longNail, { at: [290, [-427, -406, -391, -380, -371][i]!], size: [long * 0.2, long], angle: 90 }),
        ]),
      ),
      { hidden: true },
    ),
    after_5: picture('icon:bicycle', { stands: [-120, -432], size: 84, hidden: true }),
    after_6: picture('icon:mushroom', { stands: [-35, -432], size: 56, hidden: true }),
    after_7: picture('icon:cactus', { stands: [35, -432], size: 64, hidden: true }),
    after_8: picture('icon:ewe', { stands: [125, -432], size: 90, hidden: true }),
    chief: figure(chief, { at: [-305, -425], scale: 0.58 }),
    boy: figure(boy, { at: [300, -352], scale: 0.58 }),
  },
  goes: { win: { giant: [-30, 225] } },
});
