// A streamer has one viewer left, who finds fault with his trousers and
// his supper. It's his mother, and he hasn't phoned for three years.

import { line } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { makeOverScene, touched } from '../sceneScore/makeOver.scene.ts';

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
    mai: { icon: 'microphone', at: 'handRight', size: 90 },
    shouji: { icon: 'draw:phone', at: 'handRight', size: 90, hidden },
  },
  acts: {
    daiji: { motion: 'idle', mood: 'worried' },
    qi: { motion: 'wave', mood: 'joy' },
    hao: { motion: 'dance', mood: 'joy' },
    huai: { motion: 'scared', mood: 'shocked' },
    da: { motion: 'phone', mood: 'cry', hides: ['mai'], shows: ['shouji'] },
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
  loses: { at: 1 },
  levelType: '动脑',
  who: 'nan',
  speaks: 'nan_talk',
  view: { at: [0, -10], width: 740 },
  bubbles: {
    ma_talk: { at: [-170, 168], voice: 'oldWoman' },
    zou_talk: { at: [-250, 190], voice: 'man' },
    nan_talk: { at: [150, 190], tail: 'right', voice: 'man' },
  },
  vain: { before_7: { kou: ['nan_talk', '直播呢，不能看手机'] } },
  lines: {
    '10001': ['nan_talk', '播了三年，就剩一个观众了'],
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
      asks: ['ma_talk', '大冷天的，腿冷不冷'],
      hides: ['kuzi'],
      cards: {
        qiuku: ['红秋裤', outfit('jeans', { color: 'red' }), '穿上了，红的，喜庆吧', { wear: 'jeans', color: 'red' }],
        duanku: ['短裤', 'icon:shorts', '露腿涨粉，您不懂', { wear: 'shorts', color: 'green' }],
        caoqun: ['草裙', 'grass', '看我给您跳个热带的', { wear: 'skirt', color: 'green', length: 0.4, flare: 20 }],
      },
    },
    {
      asks: ['ma_talk', '这么晚了，吃饭了没有'],
      cards: {
        mifan: ['一大碗饭', 'icon:cooked-rice', '第三碗了，碗给您看看', inHand('cooked-rice', 120)],
        naicha: ['奶茶', 'icon:bubble-tea', '喝这个，管饱', inHand('bubble-tea')],
        meiyan: ['美颜', 'icon:magic-wand', '加个滤镜，看着就饱', inHand('magic-wand')],
      },
    },
    {
      asks: ['ma_talk', '屋里这么暗，眼睛还要不要'],
      hides: ['mifan'],
      cards: {
        taideng: ['台灯', 'lamp', '亮了，地毯是蓝的，我才知道'],
        mojing: ['墨镜', 'icon:sunglasses', '黑的配黑的，酷', { look: 'sunglasses' }],
        lazhu: ['蜡烛', 'waxCandle', '这叫氛围，有人点歌吗', inHand('draw:waxCandle')],
      },
    },
    {
      asks: ['ma_talk', '头发都扎眼睛了'],
      cards: {
        fajia: [
          '发夹',
          'hairClip',
          '夹上了，原来屋里有窗户',
          { icon: 'draw:hairClip', at: 'head', size: 70, dx: -44, dy: 34 },
        ],
        fengshan: ['电风扇', 'fan', '吹起来，它就扎别人了', inHand('draw:fan', 150)],
        ranfa: [
          '绿油漆',
          drawProp('paintBucket', { color: 'green' }),
          '染绿了，就当是草',
          { hair: 'messy', color: 'green' },
          ['hair'],
        ],
      },
    },
    {
      asks: ['ma_talk', '唱首歌吧，你小时候会的'],
      cards: {
        laohu: ['两只老虎', 'icon:tiger-face', '两只老虎，跑得快'],
        yaogun: ['摇滚', 'icon:guitar', '啊啊啊啊，隔壁敲墙了', inHand('guitar', 190)],
        qingge: ['分手情歌', 'icon:broken-heart', '你走吧，别回头'],
      },
    },
    {
      asks: ['ma_talk', '我儿子这个点，早该盖上了'],
      cards: {
        beizi: ['被子', 'quilt', '裹上了，站着睡也是睡', { look: 'cape', color: 'sky' }],
        kafei: ['咖啡', 'icon:hot-beverage', '才十二点，我刚醒', inHand('hot-beverage')],
        huoguo: ['火锅', 'hotpot', '夜宵开播，涮到天亮', inHand('draw:hotpot', 140)],
      },
    },
    {
      asks: ['ma_talk', '我得下了，等儿子电话，等三年了'],
      tips: '上滑他的口袋，点击手机',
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
    ask: { nan: 'daiji' },
    right: { nan: 'hao' },
    wrong: { nan: 'huai' },
    taideng: { an: false, deng: true },
    '7': { lou: true, daikou: true },
    did7: { nan: 'da' },
    win: { jia: true, ma: 'daiji' },
    lose: { lian: false, ren: false, ling: true, meiren: true, nan: 'ku' },
    lose3: { nan: { x: -600 } },
  },
  game: {
    room: picture(backdrop('room', 'night')),
    chuang: picture(drawProp('window', { night: true }), { at: [-60, 60], size: 200 }),
    zhuozi: picture('nightstand', { stands: [285, -310], size: 140 }),
    deng: picture('lamp', { stands: [285, -175], size: 130, hidden }),
    an: picture(ground('#1b1640', { size: [760, 1700] }).art!, { size: [760, 1700], opacity: 70 }),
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
    dianhua: touched(drawProp('phone'), { at: [150, -190], size: 96, hidden }),
  },
});
