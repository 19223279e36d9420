// Two couples share the price of one wedding photo. They get what they have paid for: one photo, to be torn in half.
// Only the price can't be halved.

import { dot, line, oval, path, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { groupPhotoScene } from './groupPhoto.scene.ts';

const hidden = true;
/** The middle of everybody. */
const BODY = -265;
const stands = (x: number) => ({ at: [x, -525], scale: 0.98 }) as const;

/** Two hands that don't belong together. */
const HELD = { icon: 'handshake', at: 'handLeft', size: 96, dx: -26 } as const;
const groom1 = person('groom', {
  color: 'wine',
  slots: {
    nan1biaoqing: { look: 'tears' },
    texiao1: { look: 'catEarsHat', color: 'black' },
  },
  acts: {
    animation: { motion: 'idle', mood: 'happy' },
    animation2: { motion: 'idle', mood: 'sad' },
    pulls: { motion: 'argue', mood: 'angry' },
  },
});
const groom2 = person('groom', {
  color: 'blue',
  slots: {
    texiao2: { look: 'catEarsHat', color: 'black' },
    nan2tiaomei: { look: 'raisedBrows', color: 'black' },
    nan2shou: HELD,
  },
  acts: {
    animation: { motion: 'idle', mood: 'happy' },
    animation2: { motion: 'idle', mood: 'joy' },
    pulls: { motion: 'argue', mood: 'angry' },
  },
});
const bride1 = person('bride', {
  slots: {
    sash: { look: 'sash', color: 'wine' },
    nv1maozi: { look: 'phoenixHat', hidden },
    nv1pijian: { look: 'shawl', hidden },
    nv1youshou1: { icon: 'victory-hand', at: 'handLeft' },
    nv1jiezhi1: { icon: 'ring', at: 'handLeft', size: 76 },
    nv1xiezi1: { shoes: 'slippers', color: 'green' },
    nv1xiezi2: { shoes: 'heels', color: 'red', hidden },
    shoes: { shoes: 'none' },
  },
  acts: {
    animation: { motion: 'idle', mood: 'happy' },
    fang: { motion: 'idle', mood: 'happy', hides: ['nv1youshou1'] },
    pulls: { motion: 'argue', mood: 'angry' },
  },
});
const bride2 = person('bride', {
  hair: 'bob',
  hairColor: 'black',
  slots: {
    veil: { look: 'longVeil', hidden },
    wreath: { look: 'veilHat', hidden },
    sash: { look: 'sash', color: 'blue' },
    nv2maozi: { look: 'phoenixHat' },
    nv2pijian: { look: 'shawl' },
    nv2zuoshou2: HELD,
    nv2jiezhi: { icon: 'ring', at: 'handLeft', size: 76, hidden },
  },
  acts: { pulls: { motion: 'argue', mood: 'angry' } },
});

/** A hoop of flowers to be put on a head, and fine stuff through which the floor is seen. */
const veil = drawing(
  () =>
    path('M-62 -4Q-96 40 -104 74Q-52 92 0 78Q52 92 104 74Q96 40 62 -4Q0 40 -62 -4Z', '#ffffff', 'opacity=".75"') +
    line('-104,74 -52,86 0,78 52,86 104,74', '#e3b8cf', 5) +
    oval(0, 0, 62, 24, 'none', 'stroke="#6fae7a" stroke-width="7"') +
    repeat(9, i => {
      const [x, y] = [Math.cos((i * Math.PI * 2) / 9), Math.sin((i * Math.PI * 2) / 9)];
      return dot(62 * x, 24 * y, 13, i % 2 ? '#ffffff' : '#f58fb0') + dot(62 * x, 24 * y, 5, '#ffd45e');
    }),
  () => ({ x: -108, y: -40, width: 216, height: 130 }),
);

/** Written on the floor: who has to stand there. */
const mark = (who: string, x: number, color: string) =>
  picture(
    drawing(
      () => oval(0, 0, 84, 22, color),
      () => ({ x: -84, y: -22, width: 168, height: 44 }),
    ),
    { at: [x, -554] },
    { zi: words(who, { letters: 28, color: '#ffffff' }) },
  );

export default groupPhotoScene({
  id: 28046,
  name: '这对新人有点怪',
  title: '找出新人的十二处不对劲',
  set: { doubleTapSeconds: 0.25 },
  teller: 'oldMan',
  photo: '拼团婚纱照，九十九一张',
  view: { at: [0, -150], width: 740 },
  voices: { nan1: 'man', nv2: 'girl', nv1: 'woman', nan2: 'man' },
  vain: {
    move9: ['nv1_talk', '这戒指勒手，好像不是我的'],
    nv1: { veil: ['nv1_talk', '我是红的那边，白纱不归我'] },
    nv2: { shoes: ['nv2_talk', '红鞋呀，我是蓝的那边'] },
    nan1: { brought: ['nan1_talk', '给我干啥，我是来付钱的'] },
    nan2: { brought: ['nan2_talk', '让我穿戴，得加九十九'] },
  },
  lines: {
    '10001': ['', '九十九拼团，站好，中间留条缝'],
    wish_1: ['', '红的拍中式，蓝的拍西式，谁串了'],
    mixed: ['', '等等，四个人全站错了，看地上'],
    not_4: ['nv2_talk', '我凤冠还没摘呢'],
    not_12: ['', '先收拾利索，再换位置'],
    hands: ['nv1_talk', '先松手，牵着别人老公咋换'],
    wish_5: ['nv1_talk', '手攥得生疼，这谁的手呀'],
    wish_8: ['nv2_talk', '牵着我的这位，我不认识'],
    wish_9: ['nv1_talk', '手指勒得慌，这戒指谁的'],
    win: ['', '拍好了，就一张，两家撕着分'],
    win2: ['nan1_talk', '一家四十九，剩那一块谁出'],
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
      onto: 'nv1',
      hides: 'nv2maozi',
      takes: { nv1: ['veil', 'wreath'] },
      gives: { nv1: 'nv1maozi' },
      tips: '拖动短发新娘的凤冠给盘发新娘',
      says: '凤冠是她租的，我替她压两小时',
    },
    move2: {
      on: ['nv2', 'chest'],
      onto: 'nv1',
      hides: 'nv2pijian',
      gives: { nv1: 'nv1pijian' },
      tips: '拖动短发新娘的披肩给盘发新娘',
      says: '披肩也是她的，里面还夹着吊牌',
    },
    click3: {
      on: ['nv1', 'handLeft'],
      hides: 'nv1youshou1',
      acts: 'fang',
      tips: '点击新娘比耶的手',
      says: '拍照不比耶，手往哪放',
    },
    veil: {
      on: ['nv2', 'feet', -20, -50],
      thing: veil,
      place: { at: [-184, -614], size: 124 },
      onto: 'nv2',
      after: 'move1',
      gives: { nv2: ['veil', 'wreath'] },
      tips: '拖动地上的头纱给短发新娘',
      says: '头纱九块九，还包邮',
    },
    doubleClick5: {
      on: ['nan2', 'handLeft'],
      double: true,
      hides: 'nan2shou',
      tips: '双击蓝新郎牵着的手',
      says: '牵错了？我说她今天怎么不掐我',
    },
    click6: {
      on: ['nan2', 'face', 0, -10],
      hides: 'nan2tiaomei',
      tips: '点击蓝新郎挑起的眉毛',
      says: '没抛媚眼，是眼睛进彩纸了',
    },
    move7: {
      on: ['nan1', 'face'],
      swipe: 'right',
      hides: 'nan1biaoqing',
      tips: '右滑红新郎的眼泪',
      says: '我没哭，我是想起了尾款',
    },
    move8: {
      on: ['nan1', 'handRight', -30, 90],
      swipe: 'down',
      takes: { nv2: 'nv2zuoshou2' },
      clears: 'move88',
      tips: '下滑红新郎牵着的手',
      says: '快松手，我老婆就站旁边',
    },
    move88: { on: ['nv2', 'handLeft'], swipe: 'down', like: 'move8', hides: 'nv2zuoshou2', clears: 'move8' },
    move9: {
      on: ['nv1', 'handLeft'],
      onto: 'nv2',
      hides: 'nv1jiezhi1',
      gives: { nv2: 'nv2jiezhi' },
      tips: '拖动盘发新娘的戒指给短发新娘',
      says: '勒得这么紧，我还以为是爱情',
    },
    doubleClick10: {
      on: ['nan2', 'hat'],
      double: true,
      hides: 'texiao2',
      takes: { nan1: 'texiao1' },
      clears: 'ears',
      tips: '双击蓝新郎的猫耳朵',
      says: ['', '特效关了，修图得加钱'],
    },
    ears: {
      on: ['nan1', 'hat'],
      double: true,
      like: 'doubleClick10',
      hides: 'texiao1',
      takes: { nan2: 'texiao2' },
      clears: 'doubleClick10',
    },
    shoes: {
      on: ['nv1', 'feet'],
      thing: 'icon:high-heeled-shoe',
      place: { at: [184, -616], size: 74 },
      onto: 'nv1',
      takes: { nv1: 'nv1xiezi1' },
      gives: { nv1: 'nv1xiezi2' },
      tips: '拖动地上的高跟鞋给盘发新娘',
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
  },
});
