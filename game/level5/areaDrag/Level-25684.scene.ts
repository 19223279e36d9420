// A woman hangs from a roof, and her rope ends ten floors too early. Whatever
// people at their windows have is tied on; the last bit she has to fall. She had gone up
// for her quilt, which hangs up there now, and the others come down for their things.

import { dot, line, rect, repeat } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { area, backdrop, carried, figure, group, picture, touched, window } from '../../../workshop/kit/index.ts';
import { propBoxScene } from '../../level/propBox/propBox.scene.ts';

const hidden = true;
/** Two things bring her down one floor. */
const FLOOR = 600;
const wall = drawing(
  () => rect(0, 0, 100, 100, '#e9c9a6'),
  () => ({ x: 0, y: 0, width: 100, height: 100 }),
);
const frame = drawing(
  () => rect(0, 0, 100, 124, '#ffffff', 6),
  () => ({ x: 0, y: 0, width: 100, height: 124 }),
);
const rope = drawing(
  () => rect(0, 0, 12, 100, '#b98a55'),
  () => ({ x: 0, y: 0, width: 12, height: 100 }),
);
/** The edge of the roof, and the sky over it. */
const edge = drawing(
  () =>
    rect(0, 0, 900, 700, '#bfe3f7') +
    repeat(
      5,
      i => dot(170 + i * 26, 420 - (i % 2) * 16, 24, '#ffffff') + dot(640 + i * 22, 300 - (i % 2) * 14, 20, '#ffffff'),
    ) +
    rect(0, 640, 900, 60, '#cfa988') +
    rect(0, 628, 900, 20, '#b98d6a', 6),
  () => ({ x: 0, y: 0, width: 900, height: 700 }),
);
const lead = drawing(
  () =>
    line('0,0 0,250', '#3f7fd0', 12) +
    line('0,-30 -18,-10 0,8 18,-10 0,-30', '#3f7fd0', 8) +
    dot(0, 258, 10, '#b9b3c9'),
);
const wig = byItself({ hair: 'curly', color: 'pink' });
const coat = outfit('coat', { color: 'red', gap: 16 });
const blanket = drawProp('towel', { color: '#ef9a52' });
const spot = (floor: number, x: number, y: number) => [x, y - floor * FLOOR] as const;
/** What his noodles are worth as a rope: they hang over the sill in bits. */
const crumbs = drawing(() =>
  ['-78,-8 -74,14 -80,30', '-40,-8 -44,10', '-8,-8 -2,16 -10,38', '34,-8 30,12', '70,-8 76,10 70,24']
    .map(bit => line(bit, '#c98a2e', 10) + line(bit, '#ffe08a', 6))
    .join(''),
);
/** Somebody at his window. Each has a name of his own, or nobody but the first would ever change. */
const at = (floor: number, x: number, who?: Parameters<typeof figure>[0]) =>
  group(
    {
      frame: picture(frame, { size: [250, 310] }),
      pane: window([220, 280], {
        room: picture(backdrop('room', 'evening'), { at: [0, -100] }),
        ...(who && { [`who${floor}${x < 0 ? 'left' : 'right'}`]: figure(who, { at: [0, -210], scale: 0.62 }) }),
      }),
    },
    { at: spot(floor, x, -100) },
  );
/** Something that is tied on: it reaches from where her hands were to where they are now. */
const tied = (what: Parameters<typeof picture>[0], width: number) => picture(what, { size: [width, 320], hidden });

const girl = person('woman', {
  hair: 'ponytail',
  wears: 'casual',
  color: 'yellow',
  mood: 'scared',
  acts: {
    animation: { motion: 'dangle', pose: 'hang', mood: 'scared' },
    at_12: { motion: 'fall', mood: 'shocked' },
    at_win: { motion: 'wipe', mood: 'happy', pose: 'sit' },
    at_win2: { motion: 'still', mood: 'happy', pose: 'sit' },
    at_win3: { motion: 'still', mood: 'shocked', pose: 'sit' },
  },
});
/** For the picture of the level, on which nobody moves. */
const hanging = person('woman', {
  hair: 'ponytail',
  wears: 'casual',
  color: 'yellow',
  mood: 'scared',
  pose: 'hang',
});
const fan = person('woman', {
  hair: 'none',
  mood: 'smug',
  slots: {
    jiafa: { hair: 'curly', color: 'pink' },
    before_4: { icon: 'icon:label', at: 'head', size: 70, z: 95 },
    zipai: { icon: 'draw:selfieStick', at: 'handLeft', size: 130 },
  },
  acts: {
    animation: { motion: 'idle', mood: 'smug', shows: ['before_4'] },
    without_jiafa: { motion: 'still', mood: 'shocked', hides: ['before_4'] },
    at_4: { motion: 'phone', mood: 'shocked' },
  },
});
const eater = person('man', {
  wears: 'pyjamas',
  mood: 'happy',
  slots: {
    lanyi: { wear: 'top', color: 'blue' },
    hongyi: { wear: 'coat', color: 'red', gap: 16 },
    miantiao: { icon: 'draw:noodles', at: 'handRight', size: 120 },
  },
  acts: {
    animation: { motion: 'eat', mood: 'joy' },
    at_miantiao: { motion: 'still', mood: 'sad' },
    at_11: { motion: 'still', mood: 'sad' },
    at_7: { motion: 'shake', mood: 'cold' },
  },
});
const uncle = person('father', { wears: 'pyjamas', mood: 'shocked' });
const sleeper = (who: 'father' | 'mother', cold: 'at_9' | 'at_10') =>
  person(who, {
    wears: 'pyjamas',
    mood: 'asleep',
    acts: { animation: { motion: 'sleep', mood: 'asleep' }, [cold]: { motion: 'shake', mood: 'cold' } },
  });
const robbed = (who: 'man' | 'father', mood: 'cold') =>
  person(who, { wears: 'pyjamas', mood, acts: { animation: { motion: 'hugSelf', mood } } });
const fireman = person('worker', {
  color: 'red',
  mood: 'happy',
  slots: { hat: { look: 'builderHat', color: 'red' } },
  acts: { at_win: { motion: 'point' }, at_win3: { motion: 'lookAround', mood: 'worried' } },
});

const catcher = person('worker', {
  color: 'red',
  mood: 'dizzy',
  pose: 'cradle',
  slots: { hat: { look: 'builderHat', color: 'red' } },
  acts: { animation: 'shake' },
});
const caught = person('woman', {
  hair: 'ponytail',
  wears: 'casual',
  color: 'yellow',
  mood: 'shy',
  pose: 'carried',
});

export default propBoxScene({
  id: 25684,
  ownCues: ['lachang', 'miantiao'],
  name: '她高得离谱',
  title: '接长绳子，把女孩放下来',
  loses: { at: 1, seconds: 180 },
  levelType: '搞笑',
  counts: true,
  view: {
    at: [0, -70],
    width: 750,
    of: {
      wall: picture(wall, { size: [900, 2000] }),
      left: at(0, -240),
      right: at(0, 240, uncle),
      beizi: picture('quilt', { at: [-240, -185], size: 170 }),
      sheng: picture(rope, { at: [0, 95], anchor: [0.5, 0], size: [12, 200] }),
      girl: figure(hanging, { at: [0, -180], scale: 0.5 }),
    },
  },
  teller: 'woman',
  messageAt: [0, 330],
  bubbles: {
    talk1: { at: [-20, -130], who: 'mainRole', tail: 'right' },
    talk2: { at: [240, -20], who: 'sk', tail: 'right' },
    talk3: { at: [-170, -20], who: 'bald' },
  },
  lines: {
    start: ['', '救命', 1],
    wish_4: ['', '听说头发能吊起一头大象'],
    wish_5: ['', '要是有啥能越拉越长就好了'],
    wish_12: ['', '就差这么一点点了'],
    late: ['', '手酸了，我先爬回去了'],
    reng: ['', '面条可不行，扔了扔了'],
    lose: ['', '消防叔叔空手接的，手都麻了'],
    win: ['talk2', '接住了，你上楼顶干嘛'],
    win2: ['talk1', '收被子'],
    win3: ['talk2', '被子呢'],
    win4: ['talk3', '先别管被子，我头发呢'],
  },
  vain: {
    miantiao: ['', '面条一拉就断，别往上接'],
    before_miantiao: ['', '他捧着面呢，袖子脱不下来'],
    chuanglian: ['', '窗帘钉死了，后面倒有人打呼'],
    chuanglian2: ['', '窗帘钉死了，后面倒有人打呼'],
    dimian: ['', '没东西接了，我手又不敢松'],
    brought: ['', '接到我手上面这一截'],
  },
  steps: [
    { id: 1, tips: '拖动被子给女孩', takes: 'beizi', onto: 'shengzi', says: ['', '这是我家被子，先绑上'] },
    { id: 2, tips: '拖动裤子给女孩', takes: 'kuzi', onto: 'shengzi', says: ['', '邻居裤腿真长，谢谢大叔'] },
    { id: 3, tips: '拖动自拍杆给女孩', takes: 'zipai', onto: 'shengzi', says: ['', '接上了，顺便拍一张'] },
    { id: 4, tips: '拖动假发给女孩', takes: 'jiafa', onto: 'shengzi', says: ['', '阿姨对不起，我还以为是真的'] },
    {
      id: 5,
      tips: '右滑小狗，|拖动腊肠狗给女孩',
      takes: 'lachanggou',
      onto: 'shengzi',
      says: ['', '它一拉就长，还舔我手'],
    },
    { id: 6, tips: '拖动狗绳给女孩', takes: 'gousheng', onto: 'shengzi', says: ['', '总算有根真绳子'] },
    {
      id: 7,
      tips: '把面条扔到楼下，|拖动红衣服给女孩',
      takes: 'hongyi',
      onto: 'shengzi',
      says: ['', '袖子打个结，真结实'],
    },
    {
      id: 8,
      tips: '把面条扔到楼下，|拖动蓝衣服给女孩',
      takes: 'lanyi',
      onto: 'shengzi',
      says: ['', '叔叔你穿这么多，热不热'],
    },
    { id: 9, tips: '右滑窗帘，|拖动毯子给女孩', takes: 'tanzi', onto: 'shengzi', says: ['', '嘘，他们还没醒'] },
    { id: 10, tips: '右滑窗帘，|拖动围巾给女孩', takes: 'weijin', onto: 'shengzi', says: ['', '围巾漏风，好在不漏我'] },
    {
      id: 11,
      takes: 'miantiao',
      onto: 'shengzi',
      trap: '您已游戏失败，不能拖动面条给女孩',
      says: ['', '面条？啪，断了'],
    },
    {
      id: 12,
      tips: '左滑消防员，|双击女孩',
      by: 'double',
      of: 'nvclick',
      after: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10],
      trap: '您已游戏失败，先左滑消防员，再双击女孩',
      unless: 'xiaofangTouch',
      says: ['', '我松手啦'],
    },
  ],
  goes: { 12: { nvzu: [0, -270] } },
  pages: {
    lose: {
      street: picture(backdrop('street')),
      him: figure(catcher, { at: [0, -460], scale: 0.95 }),
      her: figure(caught, { at: [45, -385], scale: 0.7 }),
    },
  },
  room: { wall: picture(wall, { size: [900, 2000] }) },
  game: {
    lou: group({
      ceng0: group({ edge: picture(edge, { at: [0, 590] }), left: at(0, -240), right: at(0, 240, uncle) }),
      ceng1: group({ zipaiSk: at(1, -240, fan) }, { hidden }),
      ceng2: group(
        {
          kennel: at(2, 240),
          before_lachang: picture('icon:dog', { at: spot(2, 240, -180), size: [120, 130] }),
          empty: at(2, -240),
        },
        { hidden },
      ),
      ceng3: group(
        {
          mianSk: at(3, -240, eater),
          crumbs: picture(crumbs, { at: spot(3, -235, -262) }),
          before_miantiao: area([240, 350], { at: spot(3, -240, -135) }),
        },
        { hidden },
      ),
      ceng4: group(
        {
          shui1: at(4, 240, sleeper('father', 'at_9')),
          shui2: at(4, -240, sleeper('mother', 'at_10')),
          chuanglian: touched('curtains', { at: spot(4, 240, -100), size: [250, 310] }),
          chuanglian2: touched('curtains', { at: spot(4, -240, -100), size: [250, 310] }),
        },
        { hidden },
      ),
      ceng5: group(
        {
          street: picture(backdrop('street'), { at: spot(5, 0, 0) }),
          house: picture(wall, { at: spot(5, 0, 285), size: [440, 1000] }),
          door: picture('door', { stands: spot(5, -120, -215), size: 140 }),
          after_win4: group(
            {
              cold: figure(robbed('man', 'cold'), { at: spot(5, -305, -330), scale: 0.62 }),
              bald: figure(person('woman', { hair: 'none', mood: 'angry', acts: { animation: 'handsOnHips' } }), {
                at: spot(5, -195, -350),
                scale: 0.66,
              }),
            },
            { hidden },
          ),
          dimian: area([750, 1334], { at: spot(5, 0, 0) }),
          xiaofangTouch: touched([590, 600], { at: spot(5, 270, -300) }),
        },
        { hidden },
      ),
      xiaofangQu: group(
        {
          sk: figure(fireman, { at: [30, 0], scale: 0.85 }),
          wang: picture('rescueNet', { at: [-170, 10], size: 260 }),
        },
        { at: spot(5, 330, -470) },
      ),
    }),
    nvzu: group({
      shengzi: area([180, 760], { at: [0, 120] }),
      mainRole: figure(girl, { at: [0, -180], scale: 0.5 }),
      nvclick: touched([170, 330], { at: [0, -20] }),
    }),
    dongxi: group({
      sheng: picture(rope, { at: [0, 85], anchor: [0.5, 0], size: [12, 190] }),
      duan1: tied('quilt', 90),
      duan2: tied('icon:jeans', 120),
      duan3: tied('selfieStick', 70),
      duan4: tied(wig, 110),
      duan5: picture('icon:dog', { size: [320, 110], angle: 90, hidden }),
      duan6: tied(lead, 40),
      duan7: tied(coat, 130),
      duan8: tied(outfit('top', { color: 'blue' }), 130),
      duan9: tied(blanket, 110),
      duan10: tied(drawProp('towel', { color: 'red' }), 50),
      duan11: group(
        {
          upper: picture('strands', { at: [0, 80], size: [70, 165] }),
          lower: picture('strands', { at: [0, -80], size: [70, 165] }),
        },
        { hidden },
      ),
      beizi: carried('quilt', { at: spot(0, -240, -190), size: 180 }),
      kuzi: carried('icon:jeans', { at: spot(0, 240, -190), size: 130 }),
      zipai: carried(undefined, { at: spot(1, -310, -120), size: [100, 130], hidden }),
      jiafa: carried(undefined, { at: spot(1, -230, 10), size: [130, 110], hidden }),
      lachangQu: touched([220, 260], { at: spot(2, 240, -110), hidden }),
      lachanggou: carried('icon:dog', { at: spot(2, 240, -180), size: [240, 130], hidden }),
      gousheng: carried(lead, { at: spot(2, -240, -165), size: [24, 140], reach: [140, 170], hidden }),
      miantiao: carried(undefined, { at: spot(3, -224, -114), size: [92, 72], hidden }), // and not his sleeves
      hongyi: carried(undefined, {
        at: spot(3, -290, -130),
        size: [80, 130],
        hidden,
      }),
      lanyi: carried(undefined, {
        at: spot(3, -205, -130),
        size: [90, 130],
        hidden,
      }),
      louxia: area([740, 1500], { at: spot(3, 0, -450) }),
      tanzi: carried(blanket, { at: spot(4, 240, -175), size: [190, 130], hidden }),
      weijin: carried('icon:scarf', { at: spot(4, -240, -150), size: 110, hidden }),
    }),
  },
});
