// Ten years married, and he hasn't looked up from his phone since the wedding. She
// makes herself up until even her zip gives in. He does look up: his battery is empty.

import { drawProp, outfit, person } from '../../../art/index.ts';
import { standee } from '../../../workshop/kit/crowd.ts';
import { backdrop, figure, picture, window } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { carried, makeOverScene, together } from './makeOver.scene.ts';

const hidden = true;
const DRESS = { wear: 'sundress', color: 'red' } as const;
const BUNNY = { wear: 'playsuit', color: 'pink' } as const;
const SCHOOL = { wear: 'school' } as const;
const STOCKINGS = { look: 'tights' } as const;
/** What the tape leaves of her legs. */
const RED = { look: 'stockings', color: '#f48f84' } as const;
const TOES = { shoes: 'loafers', color: 'black' } as const;

/** The zip is the villain. She has a figure for before it and one for after. */
const her = person('woman', {
  wears: 'nothing',
  shoes: 'none',
  hair: 'bun',
  mood: 'bored',
  slots: {
    pang: { body: 'fat' },
    shuiyi: { wear: 'pyjamas', color: 'sky', build: 'fat' },
    tuimao: { look: 'legHair', build: 'fat' },
    thin_tuimao: { look: 'legHair', build: 'slim', hidden },
    thin_hong: { ...RED, build: 'slim', hidden },
    thin_heisi: { ...STOCKINGS, build: 'slim', hidden },
    thin_jiao: { ...TOES, build: 'slim', hidden },
    gali: { look: 'dirty', color: '#d08a14' },
    yandai: { look: 'eyeBags' },
    thin_lifu: { ...DRESS, build: 'slim', hidden },
    thin_tuzi: { ...BUNNY, build: 'slim', hidden },
    thin_tuzi_er: { look: 'bunnyEarsHat', hidden },
    thin_xiaofu: { ...SCHOOL, build: 'slim', hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'bored' },
    mei: { motion: 'happy', mood: 'joy' },
    chou: { motion: 'stomp', mood: 'angry' },
    wen: { motion: 'handsOnHips', mood: 'smug' },
    dai: { motion: 'still', mood: 'shocked' },
  },
});
const him = person('man', {
  wears: 'hoodie',
  color: 'grey',
  slots: { face: { face: 'neutral', gaze: 'down' }, ji: { icon: 'draw:phone', at: 'handRight', size: 80 } },
  acts: {
    animation: { motion: 'carry' },
    kan: { motion: 'still', mood: 'love' },
    zhao: { motion: 'give', mood: 'happy' },
  },
});

/** On their wedding day she wore the red dress, and he looked at his phone. */
const bride = person('woman', { hair: 'bun', ...{ wears: 'sundress', color: 'red' }, mood: 'joy' });
const groom = person('man', {
  wears: 'suit',
  slots: { face: { face: 'neutral', gaze: 'down' }, ji: { icon: 'draw:phone', at: 'handRight', size: 80 } },
  acts: { animation: { motion: 'carry' } },
});

export default makeOverScene({
  id: 29043,
  name: '另一半看呆了',
  title: '打扮到老公肯抬头看一眼',
  loses: { at: 'end', back: 'first' },
  levelType: '变美',
  who: 'nv',
  speaks: 'nv_talk',
  view: { at: [0, -95], width: 740 },
  bubbles: {
    nan_talk: { at: [-190, 75] },
    nv_talk: { at: [150, 100], tail: 'right' },
  },
  vain: { qian: ['nv_talk', '这钱要请个会拿笔的'], zhaopian: ['nv_talk', '结婚那天，他也没抬头'] },
  lines: {
    '10001': ['nan_talk', '打完这局就看你，还剩三格呢'],
    '10002': ['nv_talk', '这局，从结婚打到结婚纪念日'],
    win: ['nan_talk', '哇，老婆，你真好看'],
    win2: ['nv_talk', '你终于抬头了'],
    win3: ['nan_talk', '我没电了，插座在你后面'],
    lose: ['nv_talk', '我打扮了一天，你看看我'],
    lose2: ['nan_talk', '往左点，你挡信号了'],
  },
  steps: [
    {
      asks: '换上那天那件',
      hides: ['shuiyi'],
      cards: {
        lifu: ['红裙子', outfit('sundress', { color: 'red' }), '结婚那年买的，拉链先不拉', { ...DRESS, build: 'fat' }],
        tuzi: ['兔子装', 'bunnyEars', '他说，快递放门口就行', [{ ...BUNNY, build: 'fat' }, { look: 'bunnyEarsHat' }]],
        xiaofu: ['旧校服', outfit('school'), '扣子飞出去，打中他手机了', { ...SCHOOL, build: 'fat' }],
      },
    },
    {
      asks: '腿毛不能见人，别太慢，也别让我喊',
      hides: ['tuimao'],
      cards: {
        heisi: [
          '黑丝袜',
          drawProp('silkStockings', { color: 'black' }),
          '一套就看不见了，他说手机还剩两格',
          [
            { ...STOCKINGS, build: 'fat' },
            { ...TOES, build: 'fat' },
          ],
        ],
        niezi: ['镊子', 'tweezers', '拔了两根，天都黑了', { look: 'legHair', build: 'fat' }],
        jiaodai: ['胶带', 'tape', '刺啦，楼上报警了', [{ look: 'tears' }, { ...RED, build: 'fat' }]],
      },
    },
    {
      asks: '脸上够一盘咖喱了，别再加料',
      cards: {
        mianmo: ['湿毛巾', 'towel', '擦下来的，够拌半碗饭', undefined, ['gali']],
        lvse: ['海藻泥', 'kelp', '他说绿灯了，快走', { look: 'facePaint', color: 'green' }, ['gali']],
        baofen: ['面粉', 'sack', '咖喱裹粉，能下锅炸了'],
      },
    },
    {
      asks: '眼袋肿得发烫，盖上它还在长',
      cards: {
        yanmo: ['冰勺子', 'icon:spoon', '眼袋下班了，他说还剩一格', undefined, ['yandai']],
        chuangke: ['创可贴', 'icon:adhesive-bandage', '他问，谁打你了，没抬头', { look: 'plaster' }],
        fendi: ['墨镜', 'icon:sunglasses', '是看不见了，我也看不见了', { look: 'sunglasses' }],
      },
    },
    {
      asks: '该画脸了，可我就会画圈',
      tips: '拖动钱到眉笔，|选“化妆师”',
      cards: {
        meibi: ['眉笔', 'browPencil', '一边高一边低，看着像不服', { look: 'crookedBrows' }],
        kouhong: ['口红', 'lipstick', '涂到腮帮子上了，像自己亲自己', [{ look: 'lipstick' }, { look: 'kissMark' }]],
        yanying: ['眼影', 'makeup', '他抬了半个头，说熊猫', { look: 'smokyEyes' }],
      },
      of: ['meibi'],
      made: {
        huazhuang: [
          '化妆师',
          together('browPencil', 'banknotes'),
          '一百块一只眼，值',
          [{ look: 'makeup' }, { look: 'lipstick' }],
        ],
      },
    },
    {
      asks: '拉链差一厘米，怪我没动没睡没忌嘴',
      tips: '拖动跳绳、早睡和青菜合成一张，|选“好好生活”',
      cards: {
        tiaosheng: ['跳绳', 'skippingRope', '跳晕了，拉链没动', { icon: 'draw:dizzy', at: 'head', size: 120 }],
        naozhong: ['早睡', 'icon:alarm-clock', '睡醒了，更饿了'],
        qingcai: ['青菜', 'greens', '吃了一片，拉链笑了', { look: 'leafOnTeeth' }],
      },
      of: ['tiaosheng', 'naozhong', 'qingcai'],
      halfway: '还少一样，只瘦了一半',
      made: {
        jiankang: [
          '好好生活',
          together('skippingRope', 'icon:alarm-clock', 'greens'),
          '三样一起来，拉链它服了',
          { body: 'slim' },
          ['pang', 'lifu', 'tuzi', 'xiaofu', 'heisi', 'niezi'],
        ],
      },
    },
  ],
  cues: {
    ask: { nv: 'animation' },
    right: { nv: 'mei' },
    wrong: { nv: 'chou' },
    niezi: { ye: true },
    win: { nan: 'kan' },
    win2: { nv: 'wen' },
    win3: { nan: 'zhao', nv: 'dai' },
    lose: { nv: 'wen' },
    lose2: { nv: 'chou' },
  },
  game: {
    room: picture(backdrop('livingRoom')),
    ye: picture(backdrop('livingRoom', 'night'), { hidden }),
    kuang: picture(ground('#b97a4a').art!, { at: [-25, 345], size: [172, 152] }),
    zhaopian: window(
      [152, 132],
      {
        di: picture(ground('#fde7c7').art!, { size: [152, 132] }),
        ta: picture(standee(groom, 0.32), { at: [-36, -112], anchor: [0.5, 0] }),
        wo: picture(standee(bride, 0.32), { at: [36, -112], anchor: [0.5, 0] }),
      },
      { at: [-25, 345] },
    ),
    nan: figure(him, { at: [-190, -395], scale: 0.92 }),
    nv: figure(her, { at: [150, -395], scale: 0.95 }),
    chazuo: picture(drawProp('socket'), { at: [320, -60], size: 70 }),
  },
  boxes: { qian: carried('banknotes', { at: [300, -400], size: 110 }) },
});
