// Two couples share the price of one wedding photo. They get what they have paid for: one photo, to be torn in half.

import { dot, line, oval, path, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

const hidden = true;
/** The middle of everybody. */
const BODY = -330;
const stands = (x: number) => ({ at: [x, -545], scale: 0.98 }) as const;

const groom1 = person('groom', {
  color: 'wine',
  slots: {
    nan1biaoqing: { look: 'tears' },
    nan1shou2: { icon: 'victory-hand', at: 'handLeft', size: 90, dx: 30, dy: -40 },
  },
  acts: {
    animation2: { motion: 'idle', mood: 'sad' },
    glad: { motion: 'idle', mood: 'joy' },
    pulls: { motion: 'argue', mood: 'angry' },
  },
});
const groom2 = person('groom', {
  color: 'blue',
  slots: {
    texiao: { look: 'catEarsHat', color: 'black' },
    nan2tiaomei: { look: 'leafOnTeeth' },
    nan2shou: { icon: 'mobile-phone', at: 'handLeft', size: 96 },
  },
  acts: { animation2: { motion: 'idle', mood: 'joy' }, pulls: { motion: 'argue', mood: 'angry' } },
});
const bride1 = person('bride', {
  slots: {
    sash: { look: 'sash', color: 'wine' },
    nv1youshou1: { icon: 'victory-hand', at: 'face', size: 96, dx: 30 },
    nv1jiezhi1: { icon: 'ring', at: 'handLeft', size: 76 },
    nv1xiezi1: { shoes: 'slippers', color: 'green' },
    nv1xiezi2: { shoes: 'heels', color: 'white', hidden },
    shoes: { shoes: 'none' },
  },
  acts: { glad: { motion: 'idle', mood: 'joy' }, pulls: { motion: 'argue', mood: 'angry' } },
});
const bride2 = person('bride', {
  hair: 'bob',
  hairColor: 'black',
  slots: {
    veil: { look: 'longVeil', hidden },
    sash: { look: 'sash', color: 'blue' },
    nv2maozi: { icon: 'draw:helmet', at: 'head', size: 170, dy: 44 },
    nv2pijian: { look: 'blanket', color: 'green' },
    nv2jiezhi: { icon: 'ring', at: 'handLeft', size: 76, hidden },
  },
  acts: { glad: { motion: 'idle', mood: 'joy' }, pulls: { motion: 'argue', mood: 'angry' } },
});

/** Fine white stuff below a row of flowers, as she wears it. */
const veil = drawing(
  () =>
    path('M-34 6Q-74 60 -70 128Q-35 148 0 132Q35 148 70 128Q74 60 34 6Z', '#ffffff') +
    line('-20,24 -36,120', '#e6dcef', 4) +
    line('0,24 0,122', '#e6dcef', 4) +
    line('20,24 36,120', '#e6dcef', 4) +
    repeat(5, i => dot(-36 + i * 18, 8 - (i % 2) * 6, 12, i % 2 ? '#ffffff' : '#f58fb0')),
  () => ({ x: -74, y: -12, width: 148, height: 156 }),
);

/** Written on the floor: who has to stand there. */
const mark = (who: string, x: number, color: string) =>
  picture(
    drawing(
      () => oval(0, 0, 84, 22, color),
      () => ({ x: -84, y: -22, width: 168, height: 44 }),
    ),
    { at: [x, -596] },
    { zi: words(who, { letters: 28, color: '#ffffff' }) },
  );

export default groupPhotoScene({
  id: 28046,
  name: '这对新人有点怪',
  title: '找出新人的十二处不对劲',
  teller: 'oldMan',
  photo: '拼团婚纱照，九十九一张',
  view: { at: [0, -150], width: 740 },
  voices: { nan1: 'man', nv2: 'girl', nv1: 'woman', nan2: 'man' },
  vain: {
    move9: ['nv1_talk', '怎么戴了俩戒指，有个不是我的'],
    daoju: ['', '用不上的，都往箱子里扔'],
  },
  lines: {
    '10001': ['', '两对拼团，九十九一张，站好了'],
    mixed: ['', '等等，四个人全站错了，看地上'],
    not_4: ['nv2_talk', '我头盔还没摘呢'],
    not_12: ['', '先收拾利索，再换位置'],
    win: ['', '拍好了，就一张，两家撕着分'],
    win2: ['nv1_talk', '那我要有我的那半张'],
  },
  people: {
    nan1: figure(groom1, { ...stands(-276), starts: 'animation2' }),
    nv2: figure(bride2, stands(-92)),
    nv1: figure(bride1, stands(92)),
    nan2: figure(groom2, { ...stands(276), starts: 'animation2' }),
  },
  faults: {
    move1: {
      on: ['nv2', 'hat'],
      inHand: 'helmet',
      onto: 'daoju',
      hides: 'nv2maozi',
      tips: '拖动新娘的头盔到箱子',
      says: '骑电动车来的，省了婚车钱',
    },
    move2: {
      on: ['nv2', 'dress'],
      inHand: drawProp('quilt', { color: 'green' }),
      onto: 'daoju',
      hides: 'nv2pijian',
      tips: '拖动新娘身上的毯子到箱子',
      says: '婚纱是夏天的，我裹了条被子',
    },
    click3: {
      on: ['nv1', 'face'],
      hides: 'nv1youshou1',
      tips: '点击新娘比耶的手',
      says: '拍照不比耶，手往哪放',
    },
    veil: {
      on: ['nv2', 'feet', -20, -50],
      thing: veil,
      place: { at: [-190, -610], size: 96 },
      onto: 'nv2',
      after: 'move1',
      gives: { nv2: 'veil' },
      tips: '拖动地上的头纱给短发新娘',
      says: '头纱九块九，还包邮',
    },
    doubleClick5: {
      on: ['nan2', 'handLeft'],
      double: true,
      hides: 'nan2shou',
      tips: '双击新郎的手机',
      says: '老板说，结完婚记得回去开会',
    },
    click6: {
      on: ['nan2', 'face', 0, -30],
      hides: 'nan2tiaomei',
      tips: '点击新郎牙上的韭菜',
      says: '早上那个韭菜盒子，真香',
    },
    move7: {
      on: ['nan1', 'face'],
      swipe: 'right',
      hides: 'nan1biaoqing',
      acts: 'glad',
      tips: '右滑新郎的眼泪',
      says: '我没哭，我是想起了尾款',
    },
    move8: {
      on: ['nan1', 'handLeft'],
      swipe: 'down',
      hides: 'nan1shou2',
      tips: '下滑新郎比耶的手',
      says: '大家都比，我也比一个',
    },
    move9: {
      on: ['nv1', 'handLeft'],
      inHand: 'icon:ring',
      onto: 'nv2',
      hides: 'nv1jiezhi1',
      gives: { nv2: 'nv2jiezhi' },
      tips: '拖动长发新娘的戒指给短发新娘',
      says: '我说怎么戴了俩，买一送一呢',
    },
    doubleClick10: {
      on: ['nan2', 'hat'],
      double: true,
      hides: 'texiao',
      tips: '双击新郎的猫耳朵',
      says: ['', '特效关了，修图得加钱'],
    },
    shoes: {
      on: ['nv1', 'feet'],
      thing: 'icon:high-heeled-shoe',
      place: { at: [190, -610], size: 90 },
      onto: 'nv1',
      takes: { nv1: 'nv1xiezi1' },
      gives: { nv1: 'nv1xiezi2' },
      tips: '拖动地上的高跟鞋给长发新娘',
      says: '拖鞋多舒服，反正拍不到脚',
    },
    moveNv1: {
      on: ['nv1', 'body'],
      moves: true,
      onto: 'areaNv1',
      after: 'all',
      tips: '拖动每个人到地上写的位置',
      says: ['nan1_talk', '我说她今天怎么不认识我'],
    },
    moveNv2: { on: ['nv2', 'body'], moves: true, like: 'moveNv1', onto: 'areaNv2', after: 'all' },
    moveNan1: { on: ['nan1', 'body'], moves: true, like: 'moveNv1', onto: 'areaNan1', after: 'all' },
    moveNan2: { on: ['nan2', 'body'], moves: true, like: 'moveNv1', onto: 'areaNan2', after: 'all' },
  },
  print: { tear: picture(drawProp('lightning', { color: 'white' }), { size: [70, 800] }) },
  game: {
    studio: picture(backdrop('wedding')),
    di: group({
      wei1: mark('红新娘', -276, '#e8364f'),
      wei2: mark('红新郎', -92, '#e8364f'),
      wei3: mark('蓝新郎', 92, '#3d7be0'),
      wei4: mark('蓝新娘', 276, '#3d7be0'),
    }),
    areaNv1: area([100, 300], { at: [-276, BODY] }),
    areaNan1: area([100, 300], { at: [-92, BODY] }),
    areaNan2: area([100, 300], { at: [92, BODY] }),
    areaNv2: area([100, 300], { at: [276, BODY] }),
    daoju: picture('crate', { stands: [0, -655], size: [150, 110] }),
  },
});
