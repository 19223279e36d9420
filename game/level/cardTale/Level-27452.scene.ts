// A streamer has one viewer left, who finds fault with his trousers and
// his supper. It's his mother, and he hasn't phoned for three years.

import { line } from '../../../art/draw.ts';
import { COVERED, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { makeOverScene, together, touched } from '../sceneScore/makeOver.scene.ts';

const hidden = true;
const tripod = drawing(
  () =>
    line('0,-330 0,-90', '#5b5468', 12) + line('-70,0 0,-96 70,0', '#5b5468', 12) + line('0,-96 0,-6', '#5b5468', 12),
  () => ({ x: -80, y: -336, width: 160, height: 342 }),
);

const inHand = (icon: string, size = 110) => ({ icon, at: 'handLeft', size }) as const;

const him = person('man', {
  hair: 'messy',
  mood: 'happy',
  slots: {
    clothes: { wear: 'tshirt', color: 'purple' },
    kuzi: { wear: 'shorts', color: 'black' },
    liuhai: { look: 'longFringe', color: 'black' },
    mai: { icon: 'microphone', at: 'handRight', size: 90 },
    shouji: { icon: 'draw:phone', at: 'handRight', size: 90, hidden },
    dianhua1: { icon: 'draw:phone', at: 'handLeft', size: 90, hidden },
  },
  acts: {
    daiji: { motion: 'idle', mood: 'worried' },
    ting: { motion: 'idle', mood: 'worried', view: 'left' },
    qi: { motion: 'wave', mood: 'joy' },
    hao: { motion: 'dance', mood: 'joy' },
    huai: { motion: 'scared', mood: 'shocked' },
    da: { motion: 'phone', mood: 'cry', hides: ['mai', 'dianhua1'], shows: ['shouji'] },
    ku: { motion: 'shake', mood: 'cry', hides: ['mai'] },
  },
});
const mother = person('mother', {
  slots: { jing: { look: 'glasses' }, shouji: { icon: 'draw:phone', at: 'handRight', size: 80 } },
  acts: { daiji: { motion: 'phone', mood: 'joy' } },
});

export default makeOverScene({
  id: 27452,
  name: '选错她就走人',
  title: '留住直播间最后一个观众',
  set: { swipeReach: 30 },
  loses: { at: 1 },
  levelType: '动脑',
  who: 'nan',
  speaks: 'nan_talk',
  view: { at: [0, -10], width: 740 },
  bubbles: {
    ma_talk: { at: [-170, 168], who: ['ma', 'lian', 'ling'], voice: 'oldWoman' },
    zou_talk: { at: [-250, 190], who: 'ling', voice: 'man' },
    nan_talk: { at: [150, 190], tail: 'right' },
  },
  vain: { before_7: { kou: ['nan_talk', '直播呢，不能看手机'] } },
  lines: {
    '10001': ['nan_talk', '观众走了一半，还剩一个'],
    '10002': ['ma_talk', '小伙子，你长得真像一个人'],
    praise: ['ma_talk', '乖，接着播'],
    win: ['ma_talk', '儿子呀，妈正忙着呢'],
    win2: ['ma_talk', '有个主播，长得跟你一模一样'],
    win3: ['ma_talk', '就是比你听话'],
    lose: ['ma_talk', '又一个不听劝的，我走了'],
    lose2: ['nan_talk', '别呀，您可是榜一大姐'],
    lose3: ['zou_talk', '您等等我'],
  },
  steps: [
    {
      asks: ['ma_talk', '大冷天，又是本命年，腿冷不冷'],
      hides: ['kuzi'],
      cards: {
        qiuku: ['红秋裤', outfit('jeans', { color: 'red' }), '穿上了，红的，喜庆吧', { wear: 'jeans', color: 'red' }],
        duanku: [
          '红短裤',
          outfit('shorts', { color: 'red' }),
          '红的，够喜庆吧，阿嚏',
          { wear: 'shorts', color: 'red' },
        ],
        huiku: [
          '灰秋裤',
          outfit('jeans', { color: 'grey' }),
          '暖和，咦，刚穿上麦就没电了',
          { wear: 'jeans', color: 'grey' },
        ],
      },
    },
    {
      asks: ['ma_talk', '这么晚了，吃完饭了没有'],
      cards: {
        mifan: ['空碗', 'bowl', '第三碗了，您看，舔得多干净', inHand('draw:bowl', 120)],
        manfan: ['满碗饭', 'icon:cooked-rice', '满满一碗，我马上就吃', inHand('cooked-rice', 120)],
        paomian: ['泡面', 'cupNoodles', '面有了，水还没烧', inHand('draw:cupNoodles')],
      },
    },
    {
      asks: ['ma_talk', '屋里黑得，就剩你一张脸了'],
      cards: {
        taideng: ['台灯', 'lamp', '亮了，地毯是蓝的，我才知道'],
        shoudian: ['手电筒', 'icon:flashlight', '照脸上了，这下脸更亮', inHand('flashlight')],
        lazhu: [
          '蜡烛',
          'waxCandle',
          '点上了，还多照亮一个鼻孔',
          { ...inHand(''), icon: drawProp('waxCandle', { on: 1 }) },
        ],
      },
    },
    {
      asks: ['ma_talk', '头发扎眼睛了，大正月可别剪'],
      cards: {
        fajia: [
          '发夹',
          'hairClip',
          '夹上了，原来屋里有窗户',
          { icon: 'draw:hairClip', at: 'head', size: 70, dx: -44, dy: 34 },
          ['liuhai'],
        ],
        jiandao: ['剪刀', 'icon:scissors', '就剪一点，哎，舅舅来电话了', inHand('scissors')],
        maozi: ['帽子', 'icon:billed-cap', '一压，全扎眼睛里了', { icon: 'billed-cap', at: 'head', size: 130 }],
      },
    },
    {
      asks: ['ma_talk', '唱首歌吧，没尾巴还跑得快那首'],
      cards: {
        laohu: ['两只老虎', together('icon:tiger-face', 'icon:tiger-face'), '两只老虎，真奇怪'],
        baitu: ['小白兔', 'icon:rabbit', '小白兔跑得快，哎，它有尾巴'],
        yazi: ['数鸭子', 'icon:duck', '嘎嘎嘎，一只都跑不快'],
      },
    },
    {
      asks: ['ma_talk', '十二点了，我儿子睡觉老忘了盖'],
      cards: {
        beizi: ['被子', 'quilt', '裹上了，站着睡也是睡', { icon: 'draw:quilt', at: 'chest', size: 230 }],
        guogai: ['锅盖', 'lid', '盖上了，就是有点凉', { icon: 'draw:lid', at: 'head', size: 170, dy: 44 }],
        yinzhang: ['印章', 'stampSeal', '盖了，又盖了一个，停不下来', inHand('draw:stampSeal')],
      },
    },
    {
      asks: ['ma_talk', '我得下了，万一今天儿子打来呢'],
      tips: '上滑他的口袋，|点击手机',
      hides: ['beizi'],
      cards: {
        laba: ['大喇叭', 'icon:megaphone', '大姐别走，马上抽奖了', inHand('megaphone')],
        meigui: ['玫瑰', 'icon:rose', '送您一朵，再坐五分钟', inHand('rose')],
        jidan: ['鸡蛋', 'icon:egg', '点个关注，送您十个鸡蛋', inHand('egg', 80)],
      },
      deed: ['等等，我也给我妈打一个'],
    },
  ],
  cues: {
    '10001': { nan: 'qi' },
    ask: { nan: 'ting' },
    right: { nan: 'hao' },
    wrong: { nan: 'huai' },
    taideng: { an: false, deng: true },
    '7': { nan: 'daiji', lou: true, daikou: true }, // his pocket is in front
    did7: { nan: 'da' },
    win: { jia: true, ma: 'daiji' },
    lose: { nan: 'ku' },
    lose2: { lian: false, ren: false, ling: true, meiren: true },
    lose3: { nan: { x: -600 }, lou: false, daikou: false },
  },
  game: {
    room: picture(backdrop('room', 'night')),
    chuang: picture(drawProp('window', { night: true }), { at: [-60, 60], size: 200 }),
    zhuozi: picture('nightstand', { stands: [285, -310], size: 140 }),
    deng: picture('lamp', { stands: [285, -175], size: 130, hidden }),
    an: picture(ground('#1b1640', { size: [760, COVERED.height] }).art!, { size: [760, COVERED.height], opacity: 70 }),
    jiazi: picture(tripod, { stands: [-215, -400] }),
    ping: group(
      {
        ke: picture(drawProp('phone', { on: 1 }), { size: 330 }),
        bai: picture(ground('#ffe9f1', { size: [274, 452] }).art!, { at: [0, -20], size: [274, 464] }),
        lian: picture('icon:lotus', { at: [0, 50], size: 190 }),
        ren: words('1人在看', { letters: 40 }, { at: [0, -100] }),
        meiren: words('0人在看', { letters: 40 }, { at: [0, -100], hidden }),
        ling: picture('icon:dashing-away', { at: [0, 50], size: 170, hidden }),
      },
      { at: [-215, -60] },
    ),
    nan: figure(him, { at: [90, -400], scale: 1.06 }),
    lou: picture(drawProp('phone'), { at: [120, -212], size: 62, angle: -8, hidden }),
    daikou: picture(ground('#c42a44', { size: [48, 42] }).art!, { at: [120, -232], size: [48, 42], hidden }),
    jia: group(
      {
        keting: picture(backdrop('livingRoom', 'night')),
        shafa: picture('armchair', { stands: [180, -380], size: 360 }),
        ma: figure(mother, { at: [-110, -400], scale: 1.1 }),
      },
      { hidden },
    ),
  },
  boxes: {
    kou: touched([110, 120], { at: [125, -205] }),
    dianhua: touched([100, 110], { at: [-12, -160], hidden }),
  },
});
