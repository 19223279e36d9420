// A wife is back from a week away, and her husband has to look as she left him. She has let herself go as well, under her coat.

import { line, shape } from '../../../art/draw.ts';
import { byItself, drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, portrait, story, words } from '../../../workshop/kit/index.ts';

const hidden = true;
const LOST = '不能拖动生发水、脱毛蜡纸、宽松长裤给男生';

const crumpledPaper = drawing(
  () =>
    shape('12,40 30,10 62,4 90,18 98,52 84,86 48,96 16,80', '#f4f1e8') +
    line('30,14 46,40 20,62', '#cfc8b8', 4) +
    line('46,40 78,30 94,50', '#cfc8b8', 4) +
    line('78,30 66,62 40,92', '#cfc8b8', 4) +
    line('66,62 86,82', '#cfc8b8', 4),
  () => ({ x: 4, y: 0, width: 98, height: 100 }),
);
/** The child's collar, caught on the door handle. */
const strap = drawing(
  () => line('6,16 34,6 64,12 34,24 6,16', '#d9702a', 7),
  () => ({ x: 0, y: 0, width: 70, height: 30 }),
);
const wig = { hair: 'short', color: 'black' } as const;
const husband = person('man', {
  hair: 'tuft',
  shoes: 'none',
  wears: 'shorts',
  color: 'teal',
  mood: 'scared',
  slots: {
    jiafa: { ...wig, hidden },
    xiong: { look: 'armHair' },
    tuimao: { look: 'legHair' },
    huzi: { look: 'beard', color: 'black', hidden },
    wazi: { look: 'longSocks', color: 'yellow' },
    hanbao: { icon: 'hamburger', at: 'handLeft', size: 90 },
    baozhen: { look: 'roundBelly' },
    paopao: { icon: 'draw:foam', at: 'head', size: 150, hidden },
    yaling: { icon: 'draw:barbell', at: 'handRight', size: 200, hidden },
    hong: { look: 'slap', hidden },
    xifu: { wear: 'suit', color: 'navy', hidden },
    kuzi: { wear: 'trousers', color: '#00a6ed', hidden },
    xie: { shoes: 'loafers', color: 'black', hidden },
  },
  acts: {
    animation: { motion: 'scared', mood: 'scared' },
    at_1: { motion: 'happy', mood: 'happy', shows: ['paopao'] },
    at_2: { motion: 'idle', mood: 'smug' },
    at_3: { motion: 'shake', mood: 'shocked' },
    at_4: { motion: 'jump', mood: 'shocked', shows: ['yaling'] },
    at_5: { motion: 'idle', mood: 'happy', hides: ['yaling'] },
    at_6: { motion: 'handsOnHips', mood: 'worried', hides: ['yaling'] },
    at_8: { motion: 'idle', mood: 'shy', hides: ['yaling'] },
    at_10: { motion: 'thumbsUp', mood: 'smug', hides: ['yaling'] },
    at_12: { motion: 'jump', mood: 'cry', shows: ['hong'], hides: ['yaling'] },
    at_13: { motion: 'handsOnHips', mood: 'smug', hides: ['yaling'] },
    at_11: { motion: 'cry', mood: 'cry', hides: ['yaling'] },
    at_lose: { motion: 'scared', mood: 'shy', hides: ['yaling'] },
    at_win: { motion: 'wave', mood: 'happy', hides: ['yaling'] },
    at_win2: { motion: 'scared', mood: 'shocked', hides: ['yaling'] },
  },
});
const child = person('boy', {
  color: 'orange',
  mood: 'cry',
  acts: {
    animation: { motion: 'cry', mood: 'cry' },
    at_6: { motion: 'idle', mood: 'bored' },
    at_7: { motion: 'stomp', mood: 'angry' },
    at_9: { motion: 'clap', mood: 'joy' },
  },
});
/** As she left him. */
const before = person('man', { hair: 'short', hairColor: 'black', wears: 'suit', color: 'navy', mood: 'smug' });
const AT_DOOR = { stands: [270, -215], size: 200 } as const;
const INSIDE = { at: [262, -226], scale: 0.7 } as const;
const openDoor = drawProp('door', { open: 1 });
const wife = person('woman', {
  hair: 'long',
  wears: 'trenchCoat',
  color: 'red',
  mood: 'happy',
  slots: { luan: { hair: 'tangled', color: 'brown', hidden }, shuiyi: { wear: 'pyjamas', color: 'pink', hidden } },
  acts: {
    animation: { motion: 'wave', mood: 'happy' },
    at_win2: { motion: 'idle', mood: 'bored', shows: ['luan', 'shuiyi'], hides: ['hair', 'clothes'] },
    at_lose: { motion: 'scared', mood: 'shocked' },
  },
});

export default story({
  id: 25744,
  name: '老婆到楼下了',
  title: '老婆上楼前恢复原样',
  levelType: '变美',
  view: { at: [0, -200], width: 740 },
  sounds: { e1: { sound: 'bubbles' }, e2: { sound: 'swipe' }, e3: { sound: 'drop' } },
  bubbles: {
    talkNan: { at: [60, -85], who: 'baba' },
    talkHai: { at: [230, 60], who: 'child', tail: 'right' },
    talkOut: { at: [-190, 300], who: 'window', voice: 'woman', mood: 'happy' },
    talkQi: { at: [265, 92], who: ['qi2', 'qi'], tail: 'right', mood: 'happy' },
  },
  lines: {
    wish_10: ['talkNan', '照片里我穿得笔挺，衣服呢'],
    wish_4: ['talkNan', '肚子收不回去，得举点重的'],
    warn_move13: ['talkNan', '这裤腰松得很，照片里可没它'],
    match: ['talkNan', '别光看我，跟墙上那张对着改'],
    no_6: ['talkHai', '先抱我下来，挂着看头晕'],
    '101': ['talkOut', '老公，我到楼下了，补个妆就上来'],
    start2: ['talkNan', '坏了，我跟墙上照片对不上了'],
    lose: ['talkQi', '才一周没见，你怎么变成这样了'],
    lose2: ['talkNan', '刚才乱试的东西，后劲上来了'],
    win: ['talkQi', '老公真棒，跟我走的时候一样'],
    win2: ['talkQi', '那我也不装了，累死我了'],
  },
  vain: {
    before_6: ['talkHai', '爸，我挂在门把上了，抱我下来'],
    move6: ['talkHai', '我要爸爸抱，还要看动画片'],
    after_9: { move6: ['talkHai', '别吵，正看到要紧的地方'] },
    after_6: { move6: ['talkHai', '抱过了，还得看动画片'] },
    DSlide4: ['talkNan', '杠铃卡沙发底下了，往外拽'],
    zhaopian: ['talkNan', '她走那天拍的，那时候我还有脖子'],
    bin: {
      move8: ['talkNan', '垃圾桶都嫌它臭，扔远点'],
      move7: ['talkHai', '扔桶里，我还能翻出来'],
      move2: ['talkNan', '别扔，那是我最后的头发'],
    },
    window: {
      move105: ['talkNan', '楼下是我老婆，别砸着她'],
      move55: ['talkNan', '楼下是我老婆，别砸着她'],
    },
    baba: {
      move6: ['talkNan', '刚抱过，让他自己待会儿'],
      brought: ['talkNan', '这个救不了我，快换一个'],
      else: 'match',
    },
    after_11: { baba: { else: 'match' } },
    after_12: { baba: { else: 'match' } },
    after_13: { baba: { else: 'match' } },
    after_1: {
      after_2: {
        after_3: {
          after_4: { after_5: { after_8: { after_10: { baba: { else: ['talkNan', '我这边齐了，就怕娃说漏嘴'] } } } } },
        },
      },
    },
    brought: ['talkNan', '不管用，她都快到门口了'],
  },
  steps: [
    { id: 1, tips: '拖动窗边洗发水给男生的头', says: ['talkNan', '七天没洗，搓出来一朵云'] },
    { id: 2, tips: '拖动墙上挂着的假发给男人戴上', says: ['talkNan', '真头发被娃剪去做手工了'] },
    { id: 3, tips: '拖动窗边脱毛液给男人脱毛', says: ['talkNan', '演了七天大熊，终于下班了'] },
    { id: 4, tips: '下滑沙发出现杠铃，|拖动杠铃给男人', says: ['talkNan', '肚子掉了，原来是个抱枕'] },
    {
      id: 5,
      tips: '拖动男人手上的汉堡和地上的纸团到垃圾桶',
      says: [
        ['talkNan', '扔得好，我自己下不了手'],
        ['talkNan', '地上能走人了'],
      ],
    },
    { id: 6, tips: '拖动门把上的小孩给男人', says: ['talkNan', '你在这儿挂了多久了'] },
    { id: 7, tips: '拖动小孩手上的辣条到窗口丢掉', says: ['talkHai', '那是我的晚饭'] },
    { id: 8, tips: '拖动男人脚上的臭袜子到窗外丢掉', says: ['talkNan', '楼下的鸽子怎么都走了'] },
    {
      id: 9,
      tips: '拖动平板电脑给小孩，然后|点击2次屏幕切换播放的视频为动画片',
      says: ['talkHai', '爸爸最好了，这句我能说一天'],
    },
    { id: 10, tips: '拖动窗外的衣服给男生', says: ['talkNan', '还有点潮，就说急出汗了'] },
    { id: 11, trap: true, errorTips: LOST, says: ['talkNan', '完了，大熊又回来上班了'] },
    { id: 12, trap: true, errorTips: LOST, says: ['talkNan', '撕下来一层皮，毛还在'] },
    { id: 13, trap: true, errorTips: LOST, says: ['talkNan', '这裤子真松快，我再吃十斤'] },
  ],
  game: {
    room: picture(backdrop('room'), { tint: '#e4f5dc' }),
    scene: group({
      window: picture('window', { at: [-190, 200], size: 260 }),
      move10: picture(outfit('suit', { color: 'navy' }), { at: [-241, 205], size: 88 }),
      frame: picture('windowFrame', { at: [-190, 200], size: 260, through: true }), // the suit hangs outside
      sill: picture('wallShelf', { at: [-190, 10], size: 270 }),
      move1: picture('pumpBottle', { stands: [-275, 20], size: 74 }),
      move3: picture('tube', { stands: [-190, 20], size: 72 }),
      move11: picture(
        'medicineBottle',
        { stands: [-105, 20], size: 78 },
        { label: words('全身\n生发', { letters: 22, lineHeight: 22 }, { at: [0, -14] }) },
      ),
      move2: picture(byItself(wig), { at: [50, 190], size: 110 }),
      zhaopian: picture(portrait(before), { at: [185, 262], size: 112 }),
      door: picture('door', AT_DOOR),
      mama: group({
        after_win: group({ opened: picture(openDoor, AT_DOOR), qi: figure(wife, INSIDE) }, { hidden }),
        after_lose: group({ opened2: picture(openDoor, AT_DOOR), qi2: figure(wife, INSIDE) }, { hidden }),
      }),
      gang: picture('barbell', { at: [-275, -350], size: 200 }),
      sofa: picture('sofa', { stands: [-170, -340], size: 330 }),
      after_4: picture('pillow', { at: [-110, -245], size: 110, hidden }),
      DSlide4: area([355, 225], { at: [-192, -302] }),
      move13: picture('icon:jeans', { at: [-270, -215], size: 110, angle: 70 }),
      move4: picture('barbell', { at: [-190, -370], size: 210, hidden }),
      bin: picture('bin', { stands: [-310, -640], size: 120 }),
      move55: picture(crumpledPaper, { at: [-190, -595], size: 80 }),
      before_6: area([150, 260], { at: [295, -40] }, { strap: picture(strap, { at: [22, 4] }) }),
      move6: area(
        [130, 260],
        { at: [268, -40] },
        {
          child: figure(child, { at: [0, -130], scale: 0.62 }),
          move7: picture('snackBag', { at: [-62, 0], size: 76 }),
        },
      ),
      baba: figure(husband, { at: [50, -580] }),
      move105: area([130, 270], { at: [-50, -290] }, { burger: picture('icon:hamburger', { size: 90, hidden }) }),
      smell: picture('stinkCloud', { at: [-20, -560], size: 44 }),
      move8: area([150, 110], { at: [55, -545] }),
      move12: picture('sheet', { at: [320, -610], size: 80 }, { label: words('过期\n蜡纸', { letters: 24 }) }),
      move9: picture(drawProp('tablet', { on: 1, show: 'play-button' }), { at: [205, -590], size: 120 }),
      click9: picture(drawProp('tablet', { on: 1, show: 'play-button' }), { at: [205, -545], size: 120, hidden }),
      click999: picture(drawProp('tablet', { on: 1, show: 'chart-increasing' }), {
        at: [205, -545],
        size: 120,
        hidden,
      }),
      click99: picture(drawProp('tablet', { on: 1, show: 'soccer-ball' }), { at: [205, -545], size: 120, hidden }),
      after_9: picture(drawProp('tablet', { on: 1, show: 'bear' }), { at: [205, -545], size: 120, hidden }),
    }),
  },
});
