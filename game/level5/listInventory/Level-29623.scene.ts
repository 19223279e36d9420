// A girl cooks soup in a cold cave, and leans on a stone that is warm and furry. It smells the soup, and has brought a bowl.
// The stone is hungry, too, and its bed of hay keeps the ceiling from dripping. It has had such a guest before: a blonde one.

import { dot, line, oval, rect, shape } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, collage, component, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

/**
 * Marks the parts that start invisible, by shorthand. Pairs such as `before_3` and `after_3b`
 * depend on it: the standing girl is visible at first, the sitting one is not, and step 3 swaps
 * them.
 */
const hidden = true;
/**
 * Foot of the wood and of both tripods, so the steady tripod that step 5 brings stands exactly
 * where the swinging one stood. The flames have their own point, [20, -326], four units higher,
 * and the soup, the steam, the bubbles and the drop areas have their own coordinates too. Moving
 * this point alone would pull the wood and the tripod away from them.
 */
const FIRE = [20, -330] as const;
/**
 * Shared by the small flame of step 1 (size 92) and the flare of burning grass (size 200). Both
 * stand on the same point and beat at the same pace, so the flare reads as the same fire grown
 * larger.
 */
const burns = component('NodeAnimation', { motion: 'beat', size: 8, seconds: 0.7 });
/**
 * Used by three wind faces. The draught at the mouth weakens in two stages: the plank replaces the
 * face of size 120 with one of 60 inside `after_8`, and the web of step 12 removes that one.
 * Because the small face is itself a `before_12`, hanging the web first also works.
 */
const blows = component('NodeAnimation', { size: 12 });
/**
 * Much slower than the fire, 2.4 seconds against 0.7, so the stone seems asleep. Both copies of
 * the stone, in `page0` and in `game`, carry it and should stay alike.
 */
const breathes = component('NodeAnimation', { motion: 'beat', size: 4, seconds: 2.4 });

/**
 * Drawn upward from y 0, which is where `stands` sets it down. The 22 tufts are scattered by
 * remainders instead of by chance, so the fur is the same at each drawing: for i = 1 a tuft runs
 * from -39,-87 to -45,-69. On `page0` the stone is scaled by 1.15, and the plaster's offset from
 * its foot grows with it, from (-35, 90) to about (-40, 104). Move one plaster and the other has
 * to follow in that ratio.
 */
const furryStone = drawing(
  () =>
    shape('-150,0 -160,-90 -110,-170 -10,-196 90,-172 146,-96 150,0', '#6f4a35') +
    shape('-136,-6 -144,-90 -100,-156 -10,-180 80,-158 130,-92 134,-6', '#8a5d43') +
    [...Array(22)]
      .map((_, i) =>
        line(
          [
            [-110 + ((i * 71) % 220), -130 + ((i * 43) % 110)],
            [-116 + ((i * 71) % 220), -112 + ((i * 43) % 110)],
          ],
          '#6f4a35',
          7,
        ),
      )
      .join('') +
    dot(128, -14, 26, '#6f4a35'),
);
/**
 * The darker shape lies under a paler one that is 10 units smaller at the sides and the top, which
 * leaves a hem. It covers the sitting girl, so step 11 takes `after_4` as a target as well as
 * `girl`; the bowl is listed after it in order to show in front.
 */
const wrapped = drawing(
  () =>
    shape('-112,0,0.3 -104,-60 -66,-112 0,-124 66,-112 104,-60 112,0,0.3', '#3f8fd0') +
    shape('-102,-6,0.3 -94,-60 -60,-104 0,-114 60,-104 94,-60 102,-6,0.3', '#6bb5ee') +
    line('0,-112 -14,-6', '#bfe0ff', 8) +
    line('-62,-98 -76,-10', '#3f8fd0', 5) +
    line('62,-98 76,-10', '#3f8fd0', 5),
);
/**
 * The legs meet 230 above the foot, and the pot hangs from there between 176 and 98. With the foot
 * at -330 this puts the pot at -154 to -232 in the scene, inside the `pot` area, which reaches
 * from -120 to -250. A change of the pot's height here means moving that area, the soup and the
 * steam by hand.
 */
const tripod = drawing(
  () =>
    line('-90,0 0,-230', '#8a6a4a', 14) +
    line('90,0 0,-230', '#8a6a4a', 14) +
    line('0,-230 0,-176', '#4a4660', 7) +
    rect(-64, -176, 128, 78, '#4a4660', 20) +
    rect(-72, -182, 144, 16, '#5d5470', 8),
);

/**
 * Makes the pot's contents in one colour: blue water at first, green after the spider of step 18.
 * The outer oval has the same 60 by 22 radii as the one in `soup`, whose box leaves out the ladle,
 * so the contents keep their size when step 10 turns water into soup.
 */
const filled = (colour: string) => drawing(() => oval(0, 0, 60, 22, '#4a4660') + oval(0, 0, 52, 16, colour));

/** Seen in the pot, with the ladle that it is given with. */
const soup = drawing(
  () =>
    line('34,-4 62,-62', '#c98a52', 9) +
    oval(0, 0, 60, 22, '#4a4660') +
    oval(0, 0, 52, 16, '#f0a447') +
    oval(-20, -2, 15, 7, '#a3563f') +
    oval(14, 5, 13, 6, '#a3563f') +
    dot(-2, -8, 4, '#6fbf5a') +
    dot(30, -3, 4, '#6fbf5a'),
  () => ({ x: -60, y: -22, width: 120, height: 44 }),
);

/**
 * Three overlapping ovals, the white one last. The picture is itself the target of the broom,
 * under its key `before_2`, with no separate area, so its outline of about 344 by 56 also decides
 * how easy the snow is to hit.
 */
const snow = drawing(
  () => oval(-66, 6, 106, 24, '#dfe9f7') + oval(60, 4, 112, 28, '#e9f1fb') + oval(0, 10, 150, 20, '#ffffff'),
);

/** The mouth of the cave, with the snowstorm outside. */
const opening = drawing(
  () =>
    shape('-70,-96 -84,0 -70,92 0,112 62,70 74,-6 52,-84 -6,-110', '#3a3a72') +
    shape('-70,-84 -80,0 -66,80 0,98 50,60 62,-6 42,-74 -6,-96', '#1f2350') +
    [...Array(14)].map((_, i) => dot(-58 + ((i * 47) % 104), -70 + ((i * 61) % 146), 4 + (i % 3), '#ffffff')).join(''),
);

/**
 * The numbers after each part are x, y and size, and y grows upward here, whereas in the drawing
 * functions it grows downward. So the stick sits at -28 and the flame at 34, above it. The stick
 * ends at 14 and the flame begins at about -2, an overlap that keeps them joined.
 */
const torch = collage([drawing(() => rect(-9, 0, 18, 84, '#8a6a4a', 6)), 0, -28, 84], ['icon:fire', 0, 34, 72]);

/**
 * Builds the girl in either pose with one table of moods, so the standing and the sitting figure
 * react alike whichever is visible when a step happens. She shivers until the fire of step 1. The
 * keys `at_N` follow the step ids: 11 is the soup, 16 the bucket over her, 18 the spider in the
 * pot. A renumbered step needs its key changed here too.
 */
const girl = (pose: 'stand' | 'floor') =>
  person('girl', {
    pose,
    hair: 'braid',
    wears: 'hoodie',
    color: 'red',
    mood: 'cold',
    acts: {
      animation: { motion: 'scared', mood: 'cold' },
      while_each: { motion: 'still', mood: 'happy' },
      at_1: { motion: 'still', mood: 'happy' },
      at_11: { motion: 'eat', mood: 'joy' },
      at_16: { motion: 'scared', mood: 'cold' },
      at_18: { motion: 'still', mood: 'disgusted' },
      at_lose: { motion: 'still', mood: 'cold' },
      at_win: { motion: 'still', mood: 'shocked' },
    },
  });
/**
 * Takes the place of the furry stone once the level is won. The plaster is worn from the start,
 * without `hidden`, because winning includes step 9, which puts it on the stone. If that step
 * became optional, the bear would wear a plaster nobody gave it.
 */
const bear = animal('bear', {
  mood: 'happy',
  slots: {
    bowl: { icon: 'bowl-with-spoon', at: 'handRight', size: 120 },
    cap: { look: 'beanieHat' },
    plaster: { icon: 'adhesive-bandage', at: 'chest', size: 70, dx: 52, dy: 10, z: 96 },
  },
  acts: { animation: { motion: 'give', mood: 'hungry' } },
});

/**
 * On the winning way twelve steps add 5 each: -35 + 12 × 5 = 25, the number in the title. Adding
 * or dropping a step, or changing `by`, breaks that sum; the `trap` steps 15 to 18 stand outside
 * it. Ids are names, not an order: 6 is listed after 12. Parts, lines and `turns` refer to them,
 * so renumbering means renaming those keys. Order comes from `after`, as when the soup waits for 3
 * and 4. Nested keys need both steps: the steam, `after_1b` inside `after_6`, wants fire and
 * water, in either order.
 */
export default toolJobScene({
  id: 29623,
  name: '荒野一锅热汤',
  title: '煮锅热汤，暖到25°',
  levelType: '暖心',
  warns: true,
  loses: { at: 'end', tells: 'last' },
  view: { at: [0, -130], width: 740 },
  bubbles: {
    talk1: { at: [-165, 35], who: ['guest', 'before_3', 'after_3b'] },
    talk2: { at: [225, -110], who: ['fur', 'after_win'], tail: 'right', voice: 'monster', mood: 'happy' },
  },
  lines: {
    start: ['talk1', '零下三十五度，幸好有个山洞'],
    start2: ['talk1', '那块石头还带毛，看着真暖和'],
    '11_after_1': ['talk1', '第一口，从嗓子热到脚'],
    lift_grass: ['talk1', '草就一捆，顶上的风直吹我脖子'],
    no_1: ['talk1', '火都没点呢'],
    not_12: ['talk1', '蜘蛛冻僵了，火旺了它才肯搬家'],
    no_3: ['talk1', '站着没法盖，先给我垫个屁股'],
    no_4: ['talk1', '手露在外面，端不住碗'],
    no_6: ['talk1', '锅里还没水'],
    no_10: ['talk1', '一锅白开水，肉呢'],
    lose: ['talk1', '怎么还是冷，哪儿不对'],
    lose2: ['talk2', '我闻着就不对'],
    win: ['talk2', '好香，给我也来一碗，碗自带'],
    win2: ['talk1', '你，你不是石头'],
    win3: ['talk2', '我是房东，上回来了个金发姑娘'],
    win4: ['talk2', '她就睡了我的床，你给挂房顶了'],
  },
  vain: {
    stone: { soup: ['talk1', '石头又不饿，我先喝一口'], else: ['talk1', '石头哼了一声，山里回音真多'] },
    before_2: { bucket: ['talk1', '桶里是满的，留着煮汤'] },
    spider: { broom: ['talk1', '别扫，它会织门帘'], else: ['talk1', '别赶它，它会织门帘'] },
    girl: { torch: ['talk1', '别点我，点柴火'], meat: ['talk1', '生的呀，先下锅煮煮'] },
    fire: { plank: ['talk1', '木板别烧，留着挡风'] },
    mouth: { quilt: ['talk1', '被子别堵洞口，我还要裹呢'] },
    wrench: ['talk1', '拧紧点啥吧，锅架晃得我头晕'],
    else: ['talk1', '石头好像摇了摇头'],
    brought: ['talk1', '这个不搁那儿'],
  },
  tools: {
    torch: [torch, '火把'],
    broom: ['icon:broom', '扫把'],
    mat: ['carpet', '地毯'],
    quilt: ['quilt', '棉被'],
    wrench: ['icon:wrench', '扳手'],
    bucket: [drawProp('icon:bucket', { over: 'drops' }), '水桶'],
    grass: ['haystack', '干草'],
    plank: ['plank', '木板'],
    plaster: ['icon:adhesive-bandage', '创可贴'],
  },
  places: {
    fire: '火堆',
    ceiling: '漏风的洞顶',
    girl: '给女孩',
    pot: '锅里',
    before_2: '雪',
    mouth: '洞口',
    stone: '石头',
    hearth: '锅架',
    floor: '女孩脚下',
  },
  gauge: { from: -35, by: 5, unit: '°' },
  things: {
    meat: { what: 'icon:meat-on-bone', at: [-310, -310], size: 90 },
    soup: { what: filled('#8fd3ff'), at: [20, -180], size: 120, behind: 6, turns: { 10: soup, 18: filled('#7fd06a') } },
    spider: { what: 'icon:spider', at: [170, 100], size: 84 },
  },
  page0: {
    after_7: picture('haystack', { at: [0, 330], size: [330, 120], angle: 180, hidden }),
    guest: figure(girl('stand'), { at: [-185, -620], scale: 1.5 }),
    after_16b: picture('iceBlock', { at: [-185, -350], size: [366, 575], opacity: 170, hidden }),
    before_win: group({
      fur: picture(furryStone, { stands: [190, -560], scale: 1.15, has: [breathes] }),
      after_9b: picture('icon:adhesive-bandage', { at: [150, -456], size: 92, hidden }),
    }),
    after_win: figure(bear, { at: [185, -620], scale: 1.4, hidden }),
  },
  steps: [
    { id: 1, takes: 'torch', onto: ['fire', 'hearth'], says: ['talk1', '着了，牙不打架了'] },
    { id: 2, takes: 'broom', onto: 'before_2', works: 'rub', says: ['talk1', '扫雪出门，顺便扫了我的脚印'] },
    { id: 3, takes: 'mat', onto: 'floor', says: ['talk1', '屁股终于有了自己的家'] },
    { id: 4, takes: 'quilt', onto: 'girl', after: 3, says: ['talk1', '裹紧了，就露个脑袋喝汤'] },
    { id: 5, takes: 'wrench', onto: 'hearth', works: 'shake', says: ['talk1', '锅架不晃了，头也不晕了'] },
    { id: 7, takes: 'grass', onto: ['ceiling', 'before_7'], says: ['talk1', '风堵住了，这草咋还是温的'] },
    { id: 8, takes: 'plank', onto: 'mouth', says: ['talk1', '风只能侧着身子进来了'] },
    { id: 9, takes: 'plaster', onto: 'stone', works: 'dab', says: ['talk1', '石头破皮了，还会吸气'] },
    { id: 12, takes: 'spider', onto: 'mouth', after: 1, tips: '拖动蜘蛛到洞口', says: ['talk1', '去门口织个门帘吧'] },
    { id: 6, takes: 'bucket', onto: 'pot', works: 'pour', says: ['talk1', '咕咚，石头响了一声，水声吧'] },
    { id: 10, takes: 'meat', onto: 'hearth', after: 6, tips: '拖动肉到锅里', says: ['talk1', '香吧，石头都咽口水了'] },
    {
      id: 11,
      takes: 'soup',
      onto: ['girl', 'after_4'],
      after: [3, 4],
      unless: 10,
      atOnce: true,
      wrongly: 3,
      tips: '拖动汤给女孩',
      errorTips: '您已游戏失败，需要先拖动肉到锅',
      says: ['talk1', '冰镇肉汤，就差把火了'],
    },
    {
      id: 15,
      takes: 'torch',
      onto: 'ceiling',
      atOnce: true,
      wrongly: -238,
      trap: '您已游戏失败，不能拖动火把到天花板',
      says: ['talk1', '下雨了，洞里下雨了'],
    },
    {
      id: 16,
      takes: 'bucket',
      onto: 'body',
      atOnce: true,
      works: 'pour',
      wrongly: -238,
      trap: '您已游戏失败，不能拖动水桶到女孩',
      says: ['talk1', '咔，我动不了了'],
    },
    {
      id: 17,
      takes: 'grass',
      onto: 'fire',
      after: 1,
      ends: 7,
      trap: '您已游戏失败，不能拖动草到火',
      says: ['talk1', '呼，就暖和了三秒'],
    },
    {
      id: 18,
      takes: 'spider',
      onto: 'pot',
      after: 6,
      ends: 12,
      trap: '您已游戏失败，不能拖动蜘蛛到锅',
      says: ['talk1', '它自己会游，汤变绿了'],
    },
  ],
  game: {
    cave: picture(backdrop('cave', 'night')),
    gauge: group(
      {
        plate: picture(drawing(() => rect(-84, -40, 168, 80, '#fff6e3', 20) + rect(-84, 26, 168, 14, '#f3d9b1', 7))),
        degrees: words('', { letters: 50, color: '#3f7fd6' }, { at: [0, 6] }),
      },
      { at: [-268, 230] },
    ),
    ice: group({
      icicle1: picture('icicle', { at: [-90, 300], size: 60 }),
      icicle2: picture('icicle', { at: [0, 310], size: 80 }),
      icicle3: picture('icicle', { at: [90, 300], size: 60 }),
      thaw: picture('drops', { at: [0, 215], size: 170, hidden, has: [component('NodeAnimation')] }),
    }),
    before_7: picture('icon:wind-face', { at: [-10, 205], size: 120, scale: [-1, 1], angle: 40, has: [blows] }),
    ceiling: area([330, 120], { at: [0, 300] }),
    after_7: picture('haystack', { at: [0, 330], size: [330, 120], angle: 180, hidden }),
    opening: picture(opening, { at: [-310, 60] }),
    before_8: picture('icon:wind-face', { at: [-290, 60], size: 120, has: [blows] }),
    after_8: group(
      {
        before_12: picture('icon:wind-face', { at: [-310, 20], size: 60, has: [blows] }),
        board: picture('plank', { at: [-290, 80], size: 190, angle: 20 }),
      },
      { hidden },
    ),
    after_12: picture('icon:spider-web', { at: [-290, 60], size: 150, hidden }),
    mouth: area([160, 200], { at: [-285, 50] }),
    fur: picture(furryStone, { stands: [225, -340], has: [breathes] }),
    before_9: picture('dots', { at: [190, -250], size: 40, tint: '#ff5a5a' }),
    after_9: picture('icon:adhesive-bandage', { at: [190, -250], size: 80, hidden }),
    stone: area([320, 225], { at: [215, -255] }),
    before_2: picture(snow, { at: [-150, -325] }),
    after_3: picture('carpet', { at: [-170, -335], size: [260, 70], hidden }),
    floor: area([280, 110], { at: [-170, -320] }),
    girl: area([170, 320], { at: [-170, -190] }),
    before_3: figure(girl('stand'), { at: [-170, -345], scale: 0.86 }),
    after_3b: figure(girl('floor'), { at: [-170, -330], scale: 0.86, hidden }),
    body: area([130, 180], { at: [-170, -80] }),
    after_15: picture('drops', { at: [104, 190], size: 100, hidden }),
    after_16: picture('iceBlock', { at: [-170, -190], size: [210, 330], opacity: 170, hidden }),
    after_4: picture(wrapped, { stands: [-170, -340], hidden }),
    after_11: picture('icon:bowl-with-spoon', { at: [-170, -252], size: 92, hidden }),
    wood: picture('icon:wood', { stands: FIRE, size: 90 }),
    after_1: picture('icon:fire', { stands: [20, -326], size: 92, hidden, has: [burns] }),
    while_17: picture('icon:fire', { stands: [20, -326], size: 200, hidden, has: [burns] }),
    before_5: picture(tripod, {
      stands: FIRE,
      has: [component('NodeAnimation', { motion: 'swing', size: 14, seconds: 0.7 })],
    }),
    after_5: picture(tripod, { stands: FIRE, hidden }),
    after_6: group({ after_1b: picture('steam', { at: [20, -90], size: 90, hidden }) }, { hidden }),
    after_10: group({ after_11b: picture(soup, { at: [20, -180], size: 120, hidden }) }, { hidden }),
    after_18: picture('bubbles', { at: [20, -140], size: 110, tint: '#7fd06a', hidden }),
    pot: area([190, 130], { at: [20, -185] }),
    hearth: area([230, 280], { at: [40, -207] }),
    fire: area([180, 150], { at: [20, -280] }),
    before_12b: group({
      moonlight: picture(
        drawing(() => dot(0, 0, 62, '#b9bfe6')),
        { at: [170, 100] },
      ),
      web: picture('icon:spider-web', { at: [170, 100], size: 140, opacity: 200 }),
      thread: picture(
        drawing(() => line('0,0 0,-190', '#ffffff', 4)),
        { at: [170, 205] },
      ),
    }),
  },
  goes: { 3: { talk1: [-165, -15] } },
});
