// Grandfather washes carpets, and has lost his glasses. What this customer left on the grass
// yawns, has a bone in it, and wags its tail. The carpet lies under his own feet. Nobody who can see washes this carpet twice.

import { dot, line, oval, repeat, shape } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const HERE = { stands: [60, -320] } as const;

/** A dog as flat as a carpet: only who looks well finds his nose. */
const shaggy = (fur: string, lock: string, face = '') =>
  drawing(
    () =>
      shape('-250,-10 -262,-80 -210,-150 -90,-180 60,-184 190,-160 256,-100 258,-20 200,0 0,6 -190,4', lock) +
      [...Array(52)]
        .map((_, i) => {
          const x = -236 + ((i * 83) % 470);
          const y = -150 + ((i * 37) % 130) + Math.abs(x) * 0.12;
          return line(
            [
              [x, y],
              [x - 5, y + 22],
              [x + 4, y + 44],
            ],
            i % 2 ? fur : lock,
            17,
          );
        })
        .join('') +
      face,
    () => ({ x: -290, y: -260, width: 580, height: 270 }),
  );
const NOSE = oval(206, -62, 19, 14, '#402a32');
const FACE =
  NOSE +
  dot(168, -104, 11, '#402a32') +
  dot(228, -106, 11, '#402a32') +
  shape('194,-42 220,-42 216,-4 200,-4', '#ff7f97');
/** Under the dust it could well be a carpet: there even is a pattern of mud. */
const MUD = '#a39379';
const dirty = shaggy(
  '#8e8070',
  '#776a5c',
  line('-206,-40,0 -176,-136,0 176,-136,0 206,-40,0 -206,-40,0', MUD, 7) +
    repeat(3, i =>
      shape(`${i * 110 - 146},-88,0 ${i * 110 - 110},-118,0 ${i * 110 - 74},-88,0 ${i * 110 - 110},-58,0`, MUD),
    ),
);
const clean = shaggy('#ffffff', '#dfe3f2', NOSE);
const awake = shaggy('#ffffff', '#dfe3f2', FACE);
const tail = drawing(
  () => shape('0,0 -30,-60 -16,-120 20,-140 34,-110 22,-50', '#ffffff') + line('4,-20 -6,-80 12,-124', '#dfe3f2', 9),
);
const tongue = drawing(() => shape('-16,-14 16,-14 12,26 -10,26', '#ff7f97'));
const suds = drawing(() =>
  [...Array(13)]
    .map(
      (_, i) =>
        dot(-190 + ((i * 137) % 390), -130 + ((i * 47) % 100), 36 + (i % 3) * 7, '#ffffff', 'opacity=".93"') +
        dot(-196 + ((i * 137) % 390), -138 + ((i * 47) % 100), 9, '#bfe6ff'),
    )
    .join(''),
);

const grandpa = person('oldMan', {
  wears: 'overalls',
  mood: 'happy',
  slots: { lost: { icon: 'glasses', at: 'head', size: 96, dy: 34 } },
  acts: {
    at_start2: { motion: 'still', mood: 'joy' },
    while_each: { motion: 'wipe', mood: 'joy' },
    at_win: { motion: 'think', mood: 'neutral' },
    at_win3: { motion: 'still', mood: 'shocked' },
    at_lose: { motion: 'still', mood: 'shocked' },
  },
});
const customer = person('woman', {
  mood: 'happy',
  acts: {
    animation: { motion: 'idle', mood: 'happy' },
    at_win: { motion: 'still', mood: 'shocked' },
    at_win3: { motion: 'clap', mood: 'joy' },
    at_lose: { motion: 'stomp', mood: 'angry' },
  },
});
const breathes = component('NodeAnimation', { motion: 'beat', size: 2, seconds: 1.7 });

export default toolJobScene({
  id: 30667,
  name: '地毯又脏了',
  title: '帮爷爷把地毯洗白',
  levelType: '搞笑',
  warns: true,
  view: {
    at: [0, -150],
    width: 750,
    of: {
      yard: picture(backdrop('village')),
      rug: picture(dirty, HERE),
      grandpa: figure(grandpa, { at: [-285, -310], scale: 0.72 }),
    },
  },
  bubbles: {
    talk1: { at: [-270, 120], who: 'grandpa' },
    talk2: { at: [240, 150], who: 'customer', tail: 'right' },
    rug: { at: [120, -440], who: '', tail: 'right', voice: 'monster', mood: 'happy' },
  },
  lines: {
    start: ['talk2', '师傅，地毯在草地上，洗一下'],
    start2: ['talk1', '放心，我洗了四十年，闭着眼洗'],
    start3: ['talk1', '眼镜找三天了，算了，摸着洗'],
    '1_after_2': ['talk1', '一拍就哼哼，真是好羊毛'],
    no_1: ['talk1', '灰还没拍呢，别的先等等'],
    no_2: ['talk1', '里面叮当响，先拿磁铁吸吸'],
    no_3: ['talk1', '干搓呀，先浇热水'],
    no_4: ['talk1', '一点沫子都没有，白忙活'],
    no_5: ['talk1', '弄不动，硬得都能磨刀了'],
    no_6: ['talk1', '沫子还没冲呢'],
    no_7: ['talk1', '黑水先刮走'],
    no_8: ['talk1', '还得来一遍洗衣液'],
    no_9: ['talk1', '它还往我腿上蹭呢'],
    no_10: ['talk1', '第二遍还没冲呢'],
    no_11: ['talk1', '水没刮干，一梳全打结'],
    no_12: ['talk1', '毛还乱着，先梳梳'],
    warn_soap: ['talk1', '还没弄干净呢，一沾水全是泥'],
    warn_polisher: ['talk1', '凉着就磨呀，毛要磨秃的'],
    warn_comb: ['talk1', '现在就梳，非打结不可'],
    warn_dryer: ['talk1', '想好了，这个一响我就收工'],
    win: ['talk2', '师傅，眼镜在您头顶，这是我的狗'],
    win2: ['talk1', '我说它怎么老蹭我，那地毯呢'],
    win3: ['talk2', '您踩着呢，踩了一早上'],
    lose: ['talk2', '你把我的狗洗成这样'],
    lose2: ['rug', '汪，差评'],
  },
  vain: {
    realOne: {
      brought: ['talk1', '往那边使，这是我站的地方'],
      else: ['talk1', '别拽，就站这儿脚底下软和'],
    },

    grandpa: ['talk1', '先别管我，头顶夹得慌'],
    brought: ['talk1', '往地毯上用，它今天真厚'],
  },
  tools: {
    beater: ['icon:ping-pong', '拍子'],
    magnet: ['icon:magnet', '磁铁'],
    kettle: ['kettle', '热水'],
    soap: ['detergent', '洗衣液'],
    polisher: ['polisher', '打磨机'],
    gun: ['pressureWasher', '水枪'],
    squeegee: ['scraper', '刮板'],
    brush: ['scrubBrush', '刷子'],
    comb: ['comb', '梳子'],
    dryer: ['hairDryer', '吹风机'],
  },
  places: { carpet: '地毯' },
  last: 13,
  page0: {
    realOne: picture('carpet', { stands: [-190, -415], size: 300, tint: '#9fa878' }),
    grandpa: figure(grandpa, { at: [-195, -375], scale: 1.15 }),
    customer: figure(customer, { at: [195, -375], scale: 1.15 }),
    dog: group(
      {
        after_win: picture(tail, {
          stands: [-200, -200],
          hidden,
          has: [component('NodeAnimation', { motion: 'swing', size: 20, seconds: 0.5 })],
        }),
        before_5: picture(dirty, { ...HERE, has: [breathes] }),
        after_5: picture(awake, { ...HERE, scale: 1.1, hidden }),
      },
      { at: [-90, -345], scale: 0.75 },
    ),
  },
  steps: [
    { id: 1, takes: 'beater', onto: 'carpet', works: 'hit', says: ['talk1', '一拍就哼哼，里面还叮当响'] },
    { id: 2, takes: 'magnet', onto: 'carpet', works: 'dab', says: ['talk1', '吸出个铃铛，泥壳硬得像锅巴'] },
    {
      id: 3,
      takes: 'kettle',
      onto: 'carpet',
      works: 'pour',
      after: [1, 2],
      says: ['talk1', '抖了我一身水，这味儿真冲'],
    },
    {
      id: 4,
      takes: 'soap',
      onto: 'carpet',
      works: 'pour',
      unless: [1, 2],
      says: ['talk1', '谁打喷嚏，泥壳滑了，还是没掉'],
    },
    {
      id: 5,
      takes: 'polisher',
      onto: 'carpet',
      works: 'rub',
      after: 4,
      unless: [1, 2, 3],
      says: ['talk1', '那头会蹬腿，沫子甩我一脸'],
    },
    { id: 6, takes: 'gun', onto: 'carpet', works: 'rub', after: 5, says: ['talk1', '它叹了口气，底下一滩黑水'] },
    { id: 7, takes: 'squeegee', onto: 'carpet', works: 'rub', after: 6, says: ['talk1', '凑近一闻，还有股骨头汤味'] },
    { id: 8, takes: 'soap', onto: 'carpet', works: 'pour', after: 6, says: ['talk1', '香了，它老往我腿上蹭背'] },
    { id: 9, takes: 'brush', onto: 'carpet', works: 'rub', after: 8, says: ['talk1', '它叼走刷子，啃了一嘴沫子'] },
    { id: 10, takes: 'gun', onto: 'carpet', works: 'rub', after: 9, says: ['talk1', '它张嘴接水，身上还滴着呢'] },
    {
      id: 11,
      takes: 'squeegee',
      onto: 'carpet',
      works: 'rub',
      after: 10,
      says: ['talk1', '刮出根骨头，毛乱得像我年轻时'],
    },
    { id: 12, takes: 'comb', onto: 'carpet', works: 'rub', unless: 11, says: ['talk1', '梳顺了，底下还有两颗扣子'] },
    { id: 13, takes: 'dryer', onto: 'carpet', works: 'shake', says: ['talk1', '吹蓬了，厚了一倍，收工'] },
  ],
  game: {
    yard: picture(backdrop('village')),
    carpetRoot: group({
      before_5: picture(dirty, { ...HERE, has: [breathes] }),
      after_5: group(
        {
          washed: picture(clean, HERE),
          after_12: picture(awake, { ...HERE, hidden }),
          after_13: picture(awake, { ...HERE, scale: 1.15, hidden }),
        },
        { hidden },
      ),
    }),
    from1to3: picture('puff', { at: [20, -118], size: 150, hidden }),
    from4to6: picture(suds, { at: [60, -230], hidden }),
    from8to10: picture(suds, { at: [60, -230], hidden }),
    from6to7: picture('puddle', { at: [60, -330], size: 560, tint: '#8f7f78', hidden }),
    from10to11: picture('puddle', { at: [60, -330], size: 560, hidden }),
    from9to10: picture('scrubBrush', { at: [290, -286], size: 90, angle: -20, hidden }),
    from10to11b: picture(tongue, { at: [270, -282], hidden }),
    after_2: picture('icon:bell', { stands: [-120, -432], size: 76, hidden }),
    after_11: picture('icon:bone', { stands: [-120, -345], size: 100, hidden }),
    carpet: area([520, 260], { at: [60, -230] }),
    realOne: picture('carpet', { stands: [-268, -338], size: 230, tint: '#9fa878' }),
    grandpa: figure(grandpa, { at: [-280, -300], scale: 0.9 }),
    from3to4: picture('drops', { at: [-276, -140], size: 100, hidden }),
    from5to6: picture('foam', { at: [-276, 6], size: 96, hidden }),
  },
});
