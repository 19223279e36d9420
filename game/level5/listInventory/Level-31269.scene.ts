// Her white shoes are white again. Whoever has new shoes gets stepped on, and these look new. What a step costs is written on
// her insole, and he has laid in a sack of sweets.
// The shoes first, and then what was in them. The soles of whoever did it hang on the line all the time.

import { dark, type Hex, group as layers, line, oval, rect, shape, star } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { LEFT, toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const HERE = { stands: [75, -250] } as const;
/** The line with the washing keeps clear of her words. */
const LINE = [130, 200] as const;
/** Large enough to be read there. */
const HUNG = 0.9;

const oneShoe = (upper: string, sole: string) =>
  shape('-210,-40,0.3 -216,-190 -180,-214 -110,-190 -60,-150 30,-118 130,-104 200,-80 216,-34,0.3', upper) +
  shape('-196,-180,0.3 -170,-200 -110,-178 -80,-150 -110,-130 -180,-140,0.3', '#8d8aa3') +
  rect(-222, -44, 444, 44, sole, 20) +
  rect(-222, -30, 444, 7, '#b9b4cc') +
  line('-190,-120 -120,-60 -60,-46', '#ff8fb1', 14);
const shoe = (upper: string, sole: string) =>
  drawing(
    () => oneShoe(upper, sole),
    () => ({ x: -230, y: -224, width: 460, height: 226 }),
  );
/** Its sister stands behind it. */
const behind = (upper: string, sole: string) =>
  drawing(
    () => layers('translate(16 -58)', oneShoe(dark(upper, 0.08), dark(sole, 0.08))),
    () => ({ x: -238, y: -282, width: 476, height: 284 }),
  );
/** Trodden shut, and a sweet sticks on it. */
const tongue = drawing(
  () =>
    shape('-204,-182,0.3 -170,-208 -104,-184 -70,-150 -104,-122 -188,-132,0.3', '#c4b39b') +
    line('-184,-150 -96,-140', '#ab9a80', 6) +
    oval(-104, -150, 34, 18, '#ff8fb1') +
    oval(-112, -155, 12, 5, '#ffc2d4'),
  () => ({ x: -230, y: -224, width: 460, height: 226 }),
);
const lace = (colour: string) =>
  drawing(
    () =>
      [0, 1, 2, 3]
        .map(
          i =>
            line(
              [
                [-70 + i * 44, -160 + i * 14],
                [-34 + i * 44, -108 + i * 10],
              ],
              colour,
              13,
            ) +
            line(
              [
                [-34 + i * 44, -150 + i * 12],
                [-70 + i * 44, -118 + i * 12],
              ],
              colour,
              13,
            ),
        )
        .join(''),
    () => ({ x: -90, y: -175, width: 210, height: 100 }),
  );
const looseLace = (colour: string) =>
  drawing(() => line('-60,50 -70,-20 -20,-50 10,0 -20,50 40,40 60,-30 40,-56', colour, 13));
/** Down the insole; the last words come out of the dirt last. */
const price = (words: string, color: Hex) =>
  [...words].map((word, i) => written(word, -18, -104 + i * 33, 36, 33, color)).join('');
const insole = (colour: string, print = '') =>
  drawing(
    () =>
      shape('-30,-110 26,-110 40,-40 22,30 32,90 0,116 -32,90 -24,30 -42,-40', colour) +
      oval(0, 70, 16, 22, '#ffc2d4') +
      print,
  );
/** They hang there from the start, star, strawberry gum and all. */
const starSole = insole('#2f8f86', star(0, -44, 24, '#f3e4c8'));
const splashes = drawing(
  () =>
    [
      [-160, -90, 44],
      [-70, -70, 34],
      [40, -70, 40],
      [140, -60, 32],
      [-10, -110, 22],
    ]
      .map(([x, y, r]) => oval(x!, y!, r!, r! * 0.7, '#8a6a4a'))
      .join(''),
  () => ({ x: -230, y: -224, width: 460, height: 226 }),
);
/** It comes out of the shoe, however white that is, as long as its insole is in there. */
const smell = drawing(() =>
  [-34, 0, 34].map(x => line(`${x},40 ${x - 12},18 ${x + 10},-6 ${x - 8},-30 ${x + 4},-48`, '#8db33a', 9)).join(''),
);
/** Of a sole with a star on it. */
const print = drawing(
  () => rect(-52, -22, 66, 44, '#6f4f34', 18) + rect(20, -19, 30, 38, '#6f4f34', 12) + star(-20, 0, 16, '#f3e4c8'),
);

const girl = person('schoolgirl', {
  hair: 'fringe',
  mood: 'sad',
  acts: {
    while_each: { motion: 'still', mood: 'happy' },
    at_4: { motion: 'still', mood: 'sick' },
    at_5: { motion: 'still', mood: 'shocked' },
    at_6: { motion: 'still', mood: 'happy' },
    at_12: { motion: 'still', mood: 'happy' },
    at_15: { motion: 'clap', mood: 'joy' },
    at_win: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'still', mood: 'shocked' },
  },
});
const classmate = person('schoolboy', {
  mood: 'smug',
  acts: { animation: { motion: 'stomp', mood: 'smug' }, at_win3: { motion: 'handsOnHips', mood: 'joy' } },
});

export default toolJobScene({
  id: 31269,
  name: '小白鞋洗白白',
  title: '帮女生洗干净鞋子',
  set: { swipeReach: 30 },
  loses: { at: 1, back: 'mistake' },
  levelType: '搞笑',
  warns: true,
  view: { at: [0, -130], width: 740 },
  bubbles: {
    talk1: { at: [-255, 35], who: 'girl' },
    talk2: { at: [270, 60], who: 'after_win', tail: 'right' },
  },
  lines: {
    useIt: ['talk1', '哪儿脏往哪儿使，别客气'],
    start: ['talk1', '小白鞋变小花鞋了，明天体育课'],
    begin: ['talk1', '谁踩的，脚印里还有颗星'],
    warn_dryer: ['talk1', '鞋上还有没拆下来的，先别吹'],
    no_1: ['talk1', '这壳比鞋还硬，敲门都没人应'],
    no_2: ['talk1', '鞋口粘死了，脚都进不去'],
    no_3: ['talk1', '鞋带还在鞋上，硬得像面条'],
    no_5: ['talk1', '鞋上全是干灰，先冲冲鞋'],
    no_9: ['talk1', '鞋还滴着水，穿上像踩鱼'],
    no_14: ['talk1', '鞋带鞋垫还没晾好呢'],
    no_4: ['talk1', '鞋垫还在里面，捂熟了'],
    no_6: ['talk1', '鞋冲过了，还是黄的'],
    no_7: ['talk1', '泡泡自己不会动手'],
    no_8: ['talk1', '鞋上还有沫，走一步冒一串'],
    no_10: ['talk1', '鞋带鞋垫还是两块干泥'],
    no_11: ['talk1', '泥走了，黄的没走'],
    no_12: ['talk1', '光泡着，也没人给它挠挠'],
    no_13: ['talk1', '绳子上全是泡泡，晾不干'],
    wish_3: ['talk1', '鞋带是死结，一下解不开'],
    wish_4: ['talk1', '脚我洗过了，那谁还在冒味儿'],
    win: ['talk2', '哟，新鞋呀，踩一脚，糖给你'],
    win2: ['talk1', '价目表不是藏好了吗'],
    win3: ['talk2', '晾我隔壁呢，糖囤了一麻袋'],
  },
  vain: {
    soles: ['talk1', '隔壁男生晾的，他也天天洗鞋'],
    before_14: { girl: ['talk1', '我洗过了，洗鞋'] },
    after_2: {
      insoleBox: {
        brought: 'useIt',
        else: ['talk1', '越往上拽越卡，往下才抽得出来'],
      },
    },
    after_14: {
      girl: ['talk1', '白是白了，咋还少点啥'],
      brought: ['talk1', '别乱放，该回鞋上了'],
    },
    brought: 'useIt',
  },
  tools: {
    hammer: ['icon:hammer', '小锤子'],
    opener: ['icon:screwdriver', '起子'],
    gun: ['icon:water-pistol', '水枪'],
    cleaner: ['detergent', '清洁剂'],
    brush: ['scrubBrush', '刷子'],
    dryer: ['hairDryer', '吹风机'],
  },
  places: { shoe: '鞋子', rack: '鞋带和鞋垫' },
  page0: {
    girl: figure(girl, LEFT),
    after_win3: group(
      {
        sweet1: picture('icon:candy', { at: [-34, 118], size: 62, angle: -20 }),
        sweet2: picture('icon:candy', { at: [28, 122], size: 62, angle: 25 }),
        sweet3: picture('icon:candy', { at: [-2, 142], size: 62 }),
        sack: picture('sack', { stands: [0, 0], size: 130 }),
        sweet4: picture('icon:candy', { at: [-70, 12], size: 50, angle: 40 }),
      },
      { at: [25, -530], scale: 1.2, hidden },
    ),
    onFloor: group(
      {
        before_7: group({
          other1: picture(behind('#d8c9b4', '#b9a58c'), { stands: [0, 0] }),
          muddy: picture(shoe('#d8c9b4', '#b9a58c'), { stands: [0, 0] }),
          mud: picture(splashes, { stands: [0, 0] }),
          knotted: picture(lace('#b09a7c'), { at: [17, 125] }),
        }),
        after_7: group(
          {
            other2: picture(behind('#ffffff', '#f0eef8'), { stands: [0, 0] }),
            white: picture(shoe('#ffffff', '#f0eef8'), { stands: [0, 0] }),
            laced: picture(lace('#ff8fb1'), { at: [17, 125] }),
          },
          { hidden },
        ),
      },
      { at: [40, -630], scale: 0.54 },
    ),
    after_win: figure(classmate, { at: [200, -620], scale: 1.3, hidden }),
    after_win2: picture(print, { at: [90, -575], size: 78, hidden }),
  },
  steps: [
    { id: 1, takes: 'hammer', onto: 'shoe', works: 'hit', says: ['talk1', '泥掉了，谁粘了颗糖，抠不动'] },
    {
      id: 2,
      takes: 'opener',
      onto: 'shoe',
      works: 'shake',
      after: 1,
      says: ['talk1', '草莓味的，踩完还请客呀'],
    },
    { id: 3, of: 'laces', by: 'double', after: 2, tips: '双击鞋带拆下来', says: ['talk1', '死结开了，我系了半学期'] },
    { id: 4, of: 'insoleBox', by: 'down', after: 2, tips: '下滑抽出鞋垫', says: ['talk1', '呕，别闻，我替你闻过了'] },
    { id: 5, takes: 'gun', onto: 'shoe', works: 'dab', after: 2, says: ['talk1', '糟了，星星脚印，证据冲走了'] },
    { id: 6, takes: 'cleaner', onto: 'shoe', works: 'pour', after: 5, says: ['talk1', '鞋在吐泡泡，像在骂人'] },
    { id: 7, takes: 'brush', onto: 'shoe', works: 'rub', after: 6, says: ['talk1', '白了白了，戴墨镜刷'] },
    { id: 8, takes: 'gun', onto: 'shoe', works: 'dab', after: 7, says: ['talk1', '泡沫冲走，楼下以为下雪了'] },
    {
      id: 9,
      takes: 'dryer',
      onto: 'shoe',
      works: 'shake',
      after: 8,
      unless: [3, 4],
      says: ['talk1', '吹干了，鞋带鞋垫还脏着'],
    },
    { id: 10, takes: 'gun', onto: 'rack', works: 'dab', after: 9, says: ['talk1', '鞋垫上有字，后半截糊了'] },
    { id: 11, takes: 'cleaner', onto: 'rack', works: 'pour', after: 10, says: ['talk1', '后半截到底写的啥，急死我'] },
    { id: 12, takes: 'brush', onto: 'rack', works: 'rub', after: 11, says: ['talk1', '这字，是我一年级写的'] },
    { id: 13, takes: 'gun', onto: 'rack', works: 'dab', after: 12, says: ['talk1', '那会儿一颗糖，能吃一下午'] },
    { id: 14, takes: 'dryer', onto: 'rack', works: 'shake', after: 13, says: ['talk1', '干了，这价钱可别让人看见'] },
    {
      id: 16,
      takes: 'cleanInsole',
      onto: 'shoe',
      after: 14,
      tips: '拖动鞋垫到鞋子',
      says: ['talk1', '价目表藏好了'],
    },
    {
      id: 15,
      takes: 'cleanLace',
      onto: 'shoe',
      after: 14,
      tips: '拖动鞋带到鞋子',
      says: ['talk1', '白得发光，舍不得踩地'],
    },
  ],
  game: {
    yard: picture(backdrop('rooftop')),
    string: picture(
      drawing(() => line('-400,-6 0,18 400,-6', '#8d9db8', 6)),
      { at: [0, 262] },
    ),
    girl: figure(girl, { at: [-255, -345], scale: 0.86 }),
    soles: group(
      {
        sole1: picture(starSole, { at: [-27, 0], scale: 0.56, angle: 4 }),
        sole2: picture(starSole, { at: [27, 0], scale: 0.56, angle: -4 }),
      },
      { at: [310, 196], size: [110, 130] },
    ),
    stool: picture('table', { stands: [75, -352], size: [440, 100] }),
    others: group({
      before_7b: picture(behind('#d8c9b4', '#b9a58c'), HERE),
      after_7b: picture(behind('#ffffff', '#f0eef8'), { ...HERE, hidden }),
    }),
    after_2: group(
      {
        insoleBox: group(
          { insole: picture(insole('#a58a63'), { scale: 0.8, angle: 10 }), click: area([0, 0]) },
          { at: [-72, -92], size: [180, 190] },
        ),
      },
      { hidden },
    ),
    after_16: picture(insole('#ffffff'), { at: [-72, -92], scale: 0.8, angle: 10, hidden }),
    shoes: group({
      before_7: picture(shoe('#d8c9b4', '#b9a58c'), HERE),
      after_7: picture(shoe('#ffffff', '#f0eef8'), { ...HERE, hidden }),
    }),
    before_5: group({
      splashes: picture(splashes, HERE),
      print1: picture(print, { at: [226, -168], size: 92, angle: -14 }),
    }),
    before_1: group({
      mud1: picture('soil', { at: [170, -208], size: 110 }),
      mud2: picture('soil', { at: [-50, -205], size: 130 }),
    }),
    before_2: picture(tongue, HERE),
    before_4: picture(smell, {
      at: [-98, 6],
      size: 96,
      has: [component('NodeAnimation', { motion: 'float', size: 8, seconds: 1 })],
    }),
    laces: picture(lace('#b09a7c'), { at: [92, -125] }, { click: area([0, 0]) }),
    from5to6: picture('drops', { at: [75, -160], size: 200, hidden }),
    from6to8: picture('foam', { at: [75, -170], size: 380, hidden }),
    from8to9: picture('drops', { at: [75, -160], size: 200, hidden }),
    after_15: picture(lace('#ff8fb1'), { at: [92, -125], hidden }),
    after_9: picture('sparkles', { at: [230, -130], size: 110, hidden }),
    hung: group({
      after_3: group({ before_12: picture(looseLace('#b09a7c')) }, { at: [LINE[0] - 70, LINE[1]], hidden }),
      after_4: group(
        {
          before_12b: picture(insole('#a58a63'), { scale: HUNG }),
          after_10: group(
            { before_12c: picture(insole('#a58a63', price('踩一脚', '#5a3f28')), { scale: HUNG }) },
            { hidden },
          ),
        },
        { at: [LINE[0] + 70, LINE[1] - 20], hidden },
      ),
    }),
    from10to11: picture('drops', { at: [LINE[0] - 26, 150], size: 104, hidden }),
    from11to13: picture('foam', { at: [LINE[0], 190], size: 260, hidden }),
    after_12b: group(
      {
        cleanLace: picture(looseLace('#ff8fb1'), { at: [LINE[0] - 70, LINE[1]] }, { move: area([0, 0]) }),
        cleanInsole: picture(
          insole('#ffffff', price('踩一脚赔颗糖', '#e0457b')),
          { at: [LINE[0] + 70, LINE[1] - 20], scale: HUNG },
          { move: area([0, 0]) },
        ),
      },
      { hidden },
    ),
    from13to14: picture('drops', { at: [LINE[0] - 26, 150], size: 104, hidden }),
    shoe: area([440, 230], { at: [75, -160] }),
    rack: area([330, 210], { at: [LINE[0], 185] }),
  },
});
