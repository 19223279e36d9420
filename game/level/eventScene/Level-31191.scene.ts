// Monsters are back from their holidays, and their luggage goes round. Some of it has company
// inside, and the last trunk snores: in it sleeps the pilot who ought to have flown them.

import { dot, line, group as moved, oval, rect, repeat, type Svg } from '../../../art/draw.ts';
import { animal, type Drawing, drawing, drawProp, type PropName, person } from '../../../art/index.ts';
import { written } from '../../../art/lettering.ts';
import {
  type Actor,
  area,
  artOf,
  backdrop,
  carried,
  collage,
  figure,
  group,
  picture,
  READABLE,
  standee,
  touched,
  triesLeft,
  words,
} from '../../../workshop/kit/index.ts';
import type { Item } from '../../common/scene.ts';
import { inTurn, toGive, toTap } from '../../stagecraft/tipWords.ts';
import { eventScene } from './eventScene.scene.ts';

const belt = drawing(
  () =>
    rect(-400, -74, 800, 150, '#4a4560', 12) +
    repeat(14, i => rect(-392 + i * 58, -68, 50, 118, '#5d5876', 6)) +
    repeat(9, i => dot(-360 + i * 90, 66, 14, '#8f8aa0')),
);
/** A floor above the hall, with the doors. */
const upstairs = drawing(
  () =>
    rect(-400, -800, 800, 800, '#e6e0f0') +
    rect(-400, -34, 800, 34, '#cfc6e0') +
    rect(-400, 0, 800, 26, '#8f89a8') +
    rect(-400, 26, 800, 8, '#00000018'),
);
/** Something is to be seen on it, drawn in hundredths of its picture. */
const marked = (icon: `icon:${string}`, marks: () => Svg) => {
  const art = artOf(icon as PropName);
  const place = () => {
    const { x, y, width, height } = art.box();
    return `translate(${x} ${y}) scale(${width / 100} ${height / 100})`;
  };
  return drawing(
    () => art.svg() + moved(place(), marks()),
    () => art.box(),
  );
};
const bitten = marked('icon:red-apple', () => {
  const bite = (x: number, y: number) => dot(x, y, 13, '#fff1cf');
  return bite(82, 50) + bite(86, 66) + bite(72, 60);
});
const hairy = marked(
  'icon:mirror',
  () =>
    line('34,16 28,46 36,80', '#2b2433', 4) +
    line('46,12 44,50 50,86', '#2b2433', 4) +
    line('58,14 62,44 56,74', '#2b2433', 4) +
    line('68,20 72,46 66,66', '#2b2433', 3),
);
const fragile = marked(
  'icon:bone',
  () => rect(26, 38, 48, 25, '#e0344a', 4) + written('易碎', 28, 39, 44, 23, '#ffffff'),
);
const chewed = marked(
  'icon:tennis',
  () => dot(66, 24, 8, '#4a3558') + dot(75, 30, 7, '#4a3558') + dot(62, 34, 6, '#4a3558'),
);
const trodden = marked('icon:package', () => {
  const hoof = (x: number, y: number) => oval(x - 4, y, 3.4, 7, '#6b4226') + oval(x + 4, y, 3.4, 7, '#6b4226');
  return hoof(18, 48) + hoof(34, 70) + hoof(66, 74) + hoof(84, 54);
});
const grassy = marked(
  'icon:scarf',
  () => line('30,62 24,46', '#5fc23c', 6) + line('52,40 60,24', '#5fc23c', 6) + line('70,78 78,62', '#5fc23c', 6),
);
const spring = drawing(() => line('-30,-30 30,-20 -30,-8 30,4 -30,16 30,28', '#c9ced9', 8));
const springy = collage([spring, 6, -44, 50], ['icon:sneaker', 0, 14, 100]);
/** He has lost his nose and his hat. */
const snowman = drawing(
  () =>
    line('-40,-70 -84,-104', '#8a5c47', 6) +
    line('40,-70 84,-104', '#8a5c47', 6) +
    dot(0, -46, 48, '#ffffff') +
    dot(0, -122, 36, '#ffffff') +
    dot(-12, -130, 5, '#4a3558') +
    dot(12, -130, 5, '#4a3558') +
    line('-12,-104 0,-100 12,-104', '#4a3558', 4) +
    dot(0, -62, 5, '#4a3558') +
    dot(0, -38, 5, '#4a3558'),
);
const snoring = collage(['suitcase', 0, 0, 120], ['icon:zzz', 60, 60, 70]);

/** The thing, its name, whose it is, and what he says to it. Numbers 18 and 28 are who comes out of 16 and 25. */
const LUGGAGE: Readonly<Record<number, readonly [what: PropName | Drawing, name: string, to: Owner, says: string]>> = {
  1: ['cauldron', '冒泡的锅', 'witch', '汤洒了一路，海关都睡着了'],
  2: ['icon:broom', '超速的扫帚', 'witch', '扫帚托运，我坐飞机，亏了'],
  3: ['icon:black-cat', '坐头等舱的猫', 'witch', '下回你坐扫帚，我坐头等舱'],
  4: [bitten, '谁吃谁睡的苹果', 'witch', '谁咬了一口，人呢'],
  5: ['fishTank', '坐着表弟的鱼缸', 'mermaid', '这是我表弟，不算超重'],
  6: ['icon:spiral-shell', '没信号的电话', 'mermaid', '喂，妈，我下飞机了'],
  7: [drawProp('comb', { color: '#ff7f6e' }), '珊瑚梳子', 'mermaid', '海风吹的，都打结了'],
  8: ['icon:bikini', '只穿上半截的泳衣', 'mermaid', '我买它干嘛，我又不下水'],
  9: ['icon:candle', '半夜照镜子的蜡烛', 'ghost', '停电也不怕，我怕黑'],
  10: ['icon:shampoo', '半夜用的洗发水', 'ghost', '一瓶就够洗一边'],
  11: [hairy, '全是头发的镜子', 'ghost', '嗯，前面后面一个样'],
  12: ['icon:sled', '去海边带的雪橇', 'santa', '去海边带它，我也是糊涂'],
  13: ['icon:wrapped-gift', '别人的礼物', 'santa', '没有一个是我的'],
  14: ['sock', '挂床头的袜子', 'santa', '这只谁的，有味'],
  15: [snoring, '打呼噜的箱子', 'pilot', '副驾驶找着了，那昨晚谁开的'],
  16: ['suitcase', '半夜叹气的箱子', 'ghost', '呀，你怎么跟来了'],
  17: ['icon:baby-bottle', '半夜要喝的奶瓶', 'child', '咕嘟，漏了'],
  19: [fragile, '贴着易碎的骨头', 'dog', '汪，托运费比骨头贵'],
  20: [chewed, '咬过的球拍', 'dog', '汪，没有方向盘好咬'],
  21: ['iceBlock', '减下来的肉', 'snowman', '我去了趟海南，瘦了八十斤'],
  22: ['icon:carrot', '备用鼻子', 'snowman', '上一根让兔子吃了'],
  23: ['icon:top-hat', '高帽子', 'snowman', '戴上又是一米八'],
  24: ['talisman', '贴脑门的登机牌', 'undead', '又一张登机牌，脑门贴不下了'],
  25: [trodden, '有蹄子印的箱子', 'santa', '你不是说你自己走回去吗'],
  26: ['icon:leafy-green', '路上吃的草', 'deer', '飞机餐没有草，差评'],
  27: ['icon:bell', '拉车戴的铃铛', 'deer', '安检响了八回'],
  29: ['coffin', '不透光的长箱子', 'vampire', '头等舱的床，不如自己带'],
  30: [springy, '弹簧鞋', 'undead', '终于不用一个劲蹦了'],
  31: [grassy, '沾着草的围巾', 'deer', '绕了三圈，还能跳绳'],
};
/** They would like it too, but something about it isn't theirs. */
const REFUSALS = {
  no_7_ghost: ['ghost', '我一梳，脸就露出来了'],
  no_8_santa: ['santa', '我穿这个，驯鹿要报警'],
  no_8_witch: ['witch', '我的泳衣有下半截'],
  no_9_vampire: ['vampire', '我就爱黑，拿走'],
  no_9_witch: ['witch', '我锅底下有火'],
  no_10_mermaid: ['mermaid', '我泡水里长大，不用洗'],
  no_10_witch: ['witch', '我有帽子，三年洗一回'],
  no_11_vampire: ['vampire', '我照不出来，它照出一头长发'],
  no_17_ghost: ['ghost', '我断奶那年，还没有电灯'],
  no_21_mermaid: ['mermaid', '我没胖过，哪来的肉'],
  no_22_deer: ['deer', '这根有股雪味，不是饭'],
  no_23_witch: ['witch', '没有尖，不算帽子'],
  no_27_dog: ['dog', '汪，太响，没法偷鸡腿'],
  no_29_undead: ['undead', '我不怕光，我站着睡'],
  no_31_snowman: ['snowman', '我不吃草，也围不了热的'],
} as const;
type Owner =
  'witch' | 'mermaid' | 'ghost' | 'child' | 'santa' | 'deer' | 'undead' | 'dog' | 'vampire' | 'snowman' | 'pilot';
/** The doors of those who wait, and what a tip calls them. */
const DOORS: Readonly<Partial<Record<Owner, string>>> = { vampire: '左边', snowman: '中间', pilot: '右边' };
const NAMES: Readonly<Record<Owner, string>> = {
  witch: '女巫',
  mermaid: '美人鱼',
  ghost: '女鬼',
  child: '小鬼',
  santa: '圣诞老人',
  deer: '小鹿',
  undead: '僵尸',
  dog: '小狗',
  vampire: '吸血鬼',
  snowman: '雪人',
  pilot: '机长',
};
const rows = Object.entries(LUGGAGE).map(([id, [, name, to, says]]) => ({
  id: Number(id),
  tips: inTurn(DOORS[to] ? toTap(`${DOORS[to]}的门`) : '', toGive(name, NAMES[to])),
  says: [to, says] as const,
}));
/** The names of what lies side by side on the belt. A long one takes two lines. */
const NAMED = { letters: READABLE, lineHeight: READABLE, color: '#ffffff', rim: '#4a3558' } as const;
const luggage = Object.entries(LUGGAGE).map(([id, [what, name]]) => {
  const isLong = name.length > 6;
  const label = words(isLong ? name.replace('的', '的\n') : name, NAMED, { at: [0, isLong ? -70 : -64] });
  return [`item${id}`, carried(what, { size: [100, 100] }, { hide: label })];
});

/** Where they stand, and what they have got lies round their feet. */
const FEET: Readonly<Record<Owner, readonly [x: number, y: number]>> = {
  witch: [-310, -340],
  mermaid: [-190, -340],
  ghost: [-70, -340],
  child: [-5, -450],
  santa: [70, -340],
  deer: [140, -450],
  undead: [200, -340],
  dog: [318, -400],
  vampire: [-230, -20],
  snowman: [5, -20],
  pilot: [245, -20],
};
/** What is worn or put up, and how large. */
const PUT: Readonly<Record<number, readonly [x: number, y: number, size: number]>> = {
  22: [20, 96, 34],
  23: [12, 164, 70],
  29: [-298, 52, 84],
  31: [124, -410, 34],
};
const given = (id: number) => {
  const [what, , to] = LUGGAGE[id]!;
  const [x, y] = FEET[to];
  const place = rows.filter(row => LUGGAGE[row.id]![2] === to).findIndex(row => row.id === id);
  const worn = PUT[id];
  if (worn) return picture(what, { at: [worn[0], worn[1]], size: worn[2] });
  return picture(what, { at: [x + [-44, 42, -16, 14][place]!, y + [18, 16, -6, -8][place]!], size: 40 });
};
const gifts = rows
  .filter(({ id }) => id !== 16 && id !== 25)
  .map(({ id }) => [`after_${id}`, group({ [`img${id}`]: given(id) }, { hidden: true })] as const);

const stands = (who: Actor, x: number, y: number, scale = 0.44) => figure(who, { at: [x, y], scale });
const spot = (x: number, y: number, width = 122, height = 230) => touched([width, height], { at: [x, y + height / 2] });
type DoorColour = '#6b5a8f' | '#8fc7ee' | '#f2a94b';
const door = (x: number, color: DoorColour) => touched(drawProp('door', { color }), { stands: [x, -30], size: 150 });
const open = (color: DoorColour) => drawProp('door', { color, open: 1 });

export default eventScene({
  id: 31191,
  name: '传送带别漏了',
  title: '把行李送到主人手里',
  sounds: { works: { sound: 'done' } },
  loses: { at: 10, back: 'mistake' },
  levelType: '动脑',
  view: { at: [0, -130], width: 740 },
  messageAt: [0, 345],
  bubbles: {
    witch: { at: [-310, -110], who: 'witchSk' },
    mermaid: { at: [-190, -110], who: 'mermaidSk' },
    ghost: { at: [-70, -110], who: 'ghostSk' },
    child: { at: [-10, -300], who: 'childSk', voice: 'baby' },
    santa: { at: [70, -110], who: 'santaSk', tail: 'right' },
    deer: { at: [140, -320], who: ['deerSk', 'deerFace'], tail: 'right', voice: 'boy' },
    undead: { at: [200, -110], who: 'undeadSk', tail: 'right', voice: 'monster' },
    dog: { at: [315, -260], who: 'dogSk', tail: 'right', voice: 'boy' },
    vampire: { at: [-240, 190], who: 'vampireSk' },
    snowman: { at: [0, 190], who: ['img23', 'snowmanSk'], voice: 'boy' },
    pilot: { at: [240, 190], who: 'pilotSk', tail: 'right' },
  },
  lines: {
    start: ['', '妖怪航班到了，请认领行李'],
    open1: ['vampire', '轻点开，太阳下山没'],
    open2: ['snowman', '快关上，冷气跑了'],
    open3: ['pilot', '嘘，机组休息室'],
    wrong: ['', '送错了，没人认领'],
    wrong_2: ['', '不是本人的，名字看清楚'],
    hidden: ['', '主人还没露面呢'],
    ...REFUSALS,
    lose: ['', '送错十件，传送带都气停了'],
    win: ['dog', '汪，飞机我开的'],
  },
  vain: {
    witchAt: { else: ['witch', '我飞得快，行李老跟不上'] },
    mermaidAt: { else: ['mermaid', '我没腿，麻烦送到跟前'] },
    ghostAt: { else: ['ghost', '别从我身上穿过去'] },
    santaAt: { else: ['santa', '平时我送货，今天我取货'] },
    undeadAt: { else: ['undead', '我不急，上回等了两个朝代'] },
    after_5: { after_6: { after_7: { after_8: { mermaidAt: ['mermaid', '都齐了，谁抱我回海里'] } } } },
    dogAt: { else: ['dog', '汪，别摸头，我闻行李呢'] },
  },
  steps: rows,
  game: {
    hall: picture(backdrop('room')),
    upstairs: picture(upstairs, { stands: [0, -30] }),
    openGuimen_1: group(
      {
        room1: picture(open('#6b5a8f'), { stands: [-240, -30], size: 150 }),
        vampireSk: stands(person('vampire'), -228, -24, 0.38),
        vampireAt: spot(-230, -30, 150, 210),
      },
      { hidden: true },
    ),
    openGuimen_2: group(
      {
        room2: picture(open('#8fc7ee'), { stands: [0, -30], size: 150 }),
        snowmanSk: picture(snowman, { stands: [12, -20] }),
        snowmanAt: spot(5, -30, 150, 210),
      },
      { hidden: true },
    ),
    openGuimen_3: group(
      {
        room3: picture(open('#f2a94b'), { stands: [240, -30], size: 150 }),
        pilotSk: stands(person('captain'), 252, -24, 0.38),
        pilotAt: spot(245, -30, 150, 210),
      },
      { hidden: true },
    ),
    witchSk: stands(person('witch', { slots: { shades: { look: 'sunglasses' } } }), -310, -340),
    mermaidSk: stands(person('mermaid', { mood: 'happy' }), -190, -340),
    ghostSk: stands(person('ghost'), -70, -340),
    santaSk: stands(person('santa', { wears: 'shorts' }), 70, -340),
    undeadSk: stands(person('undead'), 200, -340),
    dogSk: stands(animal('dog', { mood: 'happy' }), 318, -400, 0.34),
    witchAt: spot(-310, -340),
    mermaidAt: spot(-190, -340),
    ghostAt: spot(-70, -340),
    santaAt: spot(70, -340),
    undeadAt: spot(200, -340),
    dogAt: spot(318, -400, 110, 140),
    after_16: group(
      {
        childSk: picture(standee(person('ghost', { mood: 'happy' }), 0.26), { stands: [-5, -450] }),
        childAt: spot(-5, -450, 100, 130),
        img16: given(16),
      },
      { hidden: true },
    ),
    after_25: group(
      {
        deerSk: picture('icon:deer', { stands: [140, -450], size: 110 }),
        deerAt: spot(140, -450, 120, 120),
        deerFace: area([84, 168], { at: [122, -424] }), // no bubble covers it
        img25: given(25),
      },
      { hidden: true },
    ),
    gifts: group(Object.fromEntries(gifts)),
    clickBox_1: door(-240, '#6b5a8f'),
    clickBox_2: door(0, '#8fc7ee'),
    clickBox_3: door(240, '#f2a94b'),
    belt0: picture(belt, { at: [0, -565] }),
    content: group(Object.fromEntries(luggage) as { readonly [item in `item${number}`]: Item }, { at: [0, -540] }),
    tries: triesLeft(10),
  },
  data: { owners: Object.fromEntries(Object.entries(LUGGAGE).map(([id, [, , to]]) => [id, to])) },
});
