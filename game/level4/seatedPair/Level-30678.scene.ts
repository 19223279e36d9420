// Sixteen girls stand in a field at midnight, and half of them are ghosts.
// Somebody saves every girl. They were playing hide-and-seek, and had nearly won.

import { dot, line, oval, pair, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { seatedPairScene } from './seatedPair.scene.ts';

/** The flame that one of them blows out. */
const lit = [
  { icon: 'draw:lighter', size: 76 },
  { icon: 'fire', size: 62, dy: -62 },
] as const;
const blownOut = [
  { icon: 'draw:lighter', size: 76 },
  { icon: 'dashing-away', size: 70, dy: -62 },
] as const;
const shadow = { icon: 'draw:shade', at: 'feet', size: 150, dx: -70, dy: -6, z: 1 } as const;
/** In the mud, and seen at night. */
const prints = drawing(
  () => pair(s => oval(s * 17, s * 9 - 6, 11, 17, '#f0dfa8') + dot(s * 17, s * 9 + 21, 9, '#f0dfa8')),
  () => ({ x: -32, y: -36, width: 64, height: 80 }),
);
const grass = (x: number) => picture('grass', { stands: [x, -330], size: 130 });
const television = drawProp('television', { snow: 1 });
const rice = collage(['rice', 0, 0, 98], ['icon:chopsticks', 8, 52, 74]);
const flowers = collage(
  ['grass', 0, 0, 96],
  ['icon:tulip', -24, 26, 62],
  ['icon:tulip', 26, 30, 62],
  ['icon:hibiscus', 0, 44, 44],
);
/** Of a lonely hut, with its roof, behind them all. */
const wall = drawing(
  () =>
    rect(0, 30, 790, 540, '#5b5480') +
    repeat(7, i => line(`0,${100 + i * 72} 790,${100 + i * 72}`, '#4d4670', 5)) +
    rect(0, 0, 790, 40, '#3a3460'),
  () => ({ x: 0, y: 0, width: 790, height: 570 }),
);

export default seatedPairScene({
  id: 30678,
  name: '她是人还是诡',
  title: '分辨人和诡，救下所有女孩',
  levelType: '真假',
  loses: { at: 1, back: 'step' },
  view: { at: [0, 25], width: 660 },
  pick: '拉她走',
  saves: true,
  voice: 'girl',
  them: '两个女孩',
  right: '谢谢你',
  wrong: '嘿嘿，拉错人啦',
  host: {
    who: person('man', {
      wears: 'overalls',
      color: 'orange',
      slots: { deng: { icon: 'flashlight', at: 'handLeft', size: 80 } },
      acts: {
        pulls: { motion: 'pull', mood: 'worried' },
        at_win: { motion: 'thumbsUp', mood: 'smug' },
        at_win2: { motion: 'still', mood: 'shocked' },
        at_win3: { motion: 'scared', mood: 'scared' },
        at_lose: { motion: 'scared', mood: 'scared' },
      },
    }),
    voice: 'man',
    scale: 0.78,
  },
  cast: [
    person('woman', { wears: 'sundress', color: 'white', hair: 'long', hairColor: 'black' }),
    person('woman', { wears: 'sundress', color: 'white', hair: 'fringe', hairColor: 'black' }),
  ],
  bubbles: {
    talk2: { at: [170, 152], who: 'after_win', tail: 'right', voice: 'girl' },
    talk3: { at: [-170, 152], who: 'after_win3' },
  },
  lines: {
    start: ['host', '大半夜，田那头站着十六个姑娘'],
    pair_1: ['host', '八个是人，我得把她们拉走'],
    pair_2: ['host', '下一对，穿裙子不怕蚊子吗'],
    pair_3: ['host', '这两个都冲我笑，更吓人了'],
    pair_4: ['host', '我腿没抖，是田在抖'],
    pair_5: ['host', '一半了，我的胆也剩一半了'],
    pair_6: ['host', '远处谁在数数，九十七，九十八'],
    pair_7: ['host', '奶奶说了，千万别回头'],
    pair_8: ['host', '最后一对，回去请吃红薯'],
    lose: ['host', '手是凉的，一松开人就没了'],
    win: ['host', '八个都救出来了，别怕'],
    win2: ['talk2', '谁让你救了，我们在捉迷藏'],
    win3: ['talk3', '找到你们了，下一个他来找'],
  },
  openers: {
    hua: { by: 'double', was: flowers, called: '花丛', says: ['host', '花里插着双筷子'] },
    men: {
      by: 'tap',
      was: 'door',
      now: drawProp('door', { open: 1 }),
      called: '门',
      stands: [-300, -205],
      size: 365,
    },
    kaiguan: { by: 'tap', was: 'lightSwitch', now: drawProp('lightSwitch', { on: 1 }), called: '开关', behind: 'men' },
    chuang: {
      by: 'tap',
      was: drawProp('window', { night: 1, moonless: 1 }),
      now: drawProp('window', { night: 1, moonless: 1, open: 1 }),
      called: '窗户',
      at: [300, 190],
      size: 142,
    },
  },
  tools: {
    kuaizi: { what: ['icon:chopsticks', '筷子'], behind: 'hua', onto: 'fan', where: '石头上的米饭', ends: 'fan' },
  },
  tests: [
    {
      id: 1,
      what: ['lighter', '打火机'],
      says: ['host', '点个火，诡一吹就灭'],
      clue: '火没灭的才是人',
      first: ['still', 'neutral', '', ...lit],
      fake: ['still', 'happy', '', ...lit],
      real: ['still', 'shy', '', ...blownOut],
    },
    {
      id: 2,
      what: ['icon:cat', '猫'],
      says: ['host', '猫比我懂，看看它跟谁亲'],
      clue: '抱着猫的才是人',
      fake: ['carry', 'love'],
      real: ['haunt', 'angry', '', { icon: 'cat', at: 'beside', size: 98, flip: true }],
    },
    {
      id: 3,
      what: [rice, '插筷子的饭'],
      behind: 'kuaizi',
      says: ['host', '筷子插饭上，谁看了还吃得下'],
      clue: '吃不下的才是人',
      fake: ['still', 'disgusted'],
      real: ['eat', 'love'],
    },
    {
      id: 4,
      what: [drawProp('lamp', { on: 1 }), '台灯'],
      behind: 'kaiguan',
      says: ['host', '灯一照，数数几个影子'],
      clue: '有影子的才是人',
      fake: ['still', 'happy', '', shadow],
      real: ['still', 'shy'],
    },
    {
      id: 5,
      what: [television, '旧电视'],
      behind: 'chuang',
      inHand: true, // it stands before them
      says: ['host', '没插电，谁想往里钻'],
      clue: '不往电视里钻的才是人',
      fake: ['still', 'bored'],
      real: ['crawl', 'love'],
    },
    {
      id: 6,
      what: ['peachSword', '桃木剑'],
      says: ['host', '木头的，看看谁要躲'],
      clue: '不怕桃木剑的才是人',
      fake: ['still', 'neutral'],
      real: ['scared', 'scared'],
    },
    {
      id: 7,
      by: 'double',
      part: 'legs',
      tips: '双击一个女孩脚下的草丛',
      says: ['host', '草里有没有脚印'],
      clue: '留下脚印的才是人',
      fake: ['still', 'shy', '', { icon: prints, at: 'feet', size: 90, dx: 95, dy: -20 }],
      real: ['float', 'smug'],
    },
    {
      id: 8,
      by: 'hold',
      part: 'hands',
      tips: '长按一个女孩的手',
      says: ['host', '把手给我，热的跟我走'],
      clue: '手是热的才是人',
      fake: ['give', 'happy', '', { icon: 'hot-springs', size: 80 }],
      real: ['give', 'shy', '', { icon: 'ice', size: 80 }],
    },
  ],
  room: {
    place: picture(backdrop('meadow', 'night')),
    wall: picture(wall, { at: [0, 75] }),
    shitou: picture('stone', { stands: [300, -235], size: 130 }),
  },
  game: {
    before_7: group({ cao1: grass(-190), cao2: grass(190) }),
    while_5: group(
      {
        dianshi1: picture(television, { stands: [-85, -312], size: 150 }),
        dianshi2: picture(television, { stands: [295, -312], size: 150 }),
      },
      { hidden: true },
    ),
    after_lose: picture(drawProp('scratches', { color: '#efe6ff' }), { at: [185, 30], size: 150, hidden: true }),
    fan: picture(drawProp('rice'), { at: [305, -150], size: 80 }),
    after_win: figure(
      person('woman', {
        wears: 'sundress',
        color: 'white',
        hair: 'fringe',
        hairColor: 'black',
        acts: { at_win2: { motion: 'argue', mood: 'angry' }, at_win3: { motion: 'still', mood: 'sad' } },
      }),
      { at: [190, -300], scale: 0.86, hidden: true },
    ),
    after_win3: figure(person('ghost', { acts: { animation: { motion: 'point', mood: 'joy' } } }), {
      at: [-190, -300],
      scale: 0.86,
      hidden: true,
    }),
  },
});
