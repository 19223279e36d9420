// A plain girl has taken the looks of the campus beauty. One works to get them back, the other stops working at all.

import { drawProp, moving, outfit, person } from '../../../art/index.ts';
import { backdrop, component, figure, group, noted, picture, seatIn, words } from '../../../workshop/kit/index.ts';
import { sortingScene, TAKES } from './sorting.scene.ts';

const LEFT = [-185, -395] as const;
const RIGHT = [185, -395] as const;
const BED = [-130, -330] as const;
const SPORTS = { color: 'sky', printColor: 'white' } as const;

const plainLook = { hair: 'curly', hairColor: 'brown', wears: 'casual', color: 'grey' } as const;
const beautyLook = { hair: 'long', hairColor: 'black', wears: 'sundress', color: 'red' } as const;

const sleeper = person('woman', {
  ...beautyLook,
  pose: 'desk',
  mood: 'asleep',
  slots: { lian: { hair: 'curly', color: 'brown', hidden: true } },
});
const envious = person('woman', {
  ...plainLook,
  mood: 'sad',
  slots: {
    doudou: { look: 'spots' },
    lian: { hair: 'long', color: 'black', hidden: true },
    nv3yifu2: { wear: 'sundress', color: 'red', hidden: true },
  },
  acts: {
    daiji2: { motion: 'pray', mood: 'evil', seconds: 1.6, loop: false },
    daiji3: { motion: 'happy', mood: 'joy' },
    daiji4: { motion: 'jump', mood: 'joy', seconds: 0.9, loop: false },
  },
});
const puff = moving({ puff: 'puff' }, { animation: 'pop' });
const suitor = person('man', {
  mood: 'love',
  slots: { hua: { icon: 'bouquet', at: 'handRight', size: 110 } },
});

const rival = person('man', {
  hair: 'curly',
  wears: 'hoodie',
  color: 'purple',
  mood: 'love',
  slots: { hua: { icon: 'tulip', at: 'handRight', size: 110 } },
});

/** The beauty, with the looks of the other. */
const real = person('woman', {
  ...plainLook,
  idle: 'daiji',
  mood: 'sad',
  slots: {
    nv1lian3: { look: 'spots' },
    nv1lian1: { face: 'happy', hidden: true },
    nv1toufa2: { hair: 'ponytail', color: 'brown', hidden: true },
    nv1toufa1: { hair: 'long', color: 'black', hidden: true },
    nv1yundongfu1: { wear: 'playsuit', ...SPORTS, hidden: true },
    nv1yifu1: { wear: 'sundress', color: 'red', hidden: true },
    nv1qunzi2: { wear: 'princess', hidden: true },
    nv1yanjing: { look: 'glasses', hidden: true },
    nv1han: { look: 'sweat', hidden: true },
  },
  acts: { ...TAKES, tiao: { motion: 'hop', mood: 'dizzy', shows: ['nv1han'] }, ku: { motion: 'cry', mood: 'cry' } },
});
/** The plain one, with the looks of the beauty. */
const fake = person('woman', {
  ...beautyLook,
  idle: 'daiji',
  mood: 'smug',
  slots: {
    nv2zhuang: { look: 'makeup', hidden: true },
    nv2kouhong: { look: 'lipstick', hidden: true },
    nv2toufa2: { hair: 'tangled', color: 'black', hidden: true },
    nv2qunzi1: { wear: 'princess', hidden: true },
    nv2yundongfu: { wear: 'playsuit', ...SPORTS, hidden: true },
    nv2youzi: { look: 'oily', hidden: true },
    nv2doudou: { look: 'spots', hidden: true },
  },
  acts: { ...TAKES, xiao: { motion: 'laugh', mood: 'joy' } },
});

const tag = (text: string, x: number) =>
  words(text, { letters: 30, color: '#ffffff', rim: '#4a3558' }, { at: [x, -432], size: [200, 40] });

export default sortingScene({
  id: 26245,
  name: '我成了校花',
  title: '帮真校花变回来',
  closes: '10005',
  loses: { at: 'end', back: 'first', offer: '', tells: 'last' },
  levelType: '变美',
  view: { at: [35, -75], width: 690 },
  sounds: { magic: { sound: 'sparkle' }, e2: { sound: 'swipe' } },
  bubbles: {
    nodeTalk: { at: [150, 110], who: 'spine1', tail: 'right', voice: 'boy', mood: 'love' },
    nodeTalk2: { at: [90, 90], who: 'spine3', mood: 'sad' },
    talkLeft: { at: [-235, 75], who: 'leftSpine1', voice: 'girl' },
    talkRight: { at: [235, 75], who: 'rightSpine1', tail: 'right', mood: 'smug' },
    talkSuitor: { at: [205, -170], who: 'suitor', tail: 'right', mood: 'love' },
    talkBeauty: { at: [-20, 185], who: 'leftSpine1', voice: 'girl', mood: 'happy' },
    talkPlain: { at: [-250, -95], who: 'nv3', mood: 'cry' },
  },
  lines: {
    '101': ['nodeTalk', '校花还没醒，我们晚点再表白', 1.9],
    '102': ['nodeTalk2', '凭什么呀，她生下来啥都有', 1.9],
    '1': ['nodeTalk2', '我也要人见人爱', 1.2],
    '2': ['talkLeft', '你就躺着美吧，我自己挣回来'],
    spoilt: ['talkLeft', '给错一样，我变不回来了', 1.9],
    '10001': ['talkLeft', '我那么努力，还是没变回来', 2.5],
    '10002': ['talkRight', '现在我才是校花', 1.1],
    '10003': ['talkSuitor', '现在有空喜欢我了吗', 1.6],
    '10004': ['talkBeauty', '我要去名校读研了，你考得上就来', 2.4],
    '10005': ['talkPlain', '完了，我又变回我了', 1],
  },
  vain: {
    area1: { else: ['talkLeft', '我自己挣，有用的都给我'] },
    area2: { else: ['talkRight', '我躺着就美，别累着我'] },
  },
  items: [
    {
      name: '护肤品',
      what: noted('creamJar', '无痘退款'),
      to: 'left',
      left: '先从脸开始救',
      right: '天生丽质，用不着这些',
      rests: { at: [-325, 249], size: 62 },
    },
    {
      name: '化妆品',
      what: noted('icon:lipstick', '躺着也美'),
      to: 'right',
      left: '脸还没养好，粉都挂不住',
      right: '美上加美，吓死她们',
    },
    {
      name: '课本',
      what: noted('icon:books', '不是枕头'),
      to: 'left',
      left: '一觉醒来全忘了，连忘了啥都忘了',
      right: '长这么美还读什么书',
      rests: { at: [-250, 250], size: 66 },
    },
    {
      name: '电影票',
      what: noted('icon:admission-tickets', '连看三场'),
      to: 'right',
      left: '没心情看，脸都没了',
      right: '灯一关，正好连睡三场',
    },
    {
      name: '考研笔记',
      what: noted('icon:notebook-with-decorative-cover', '抄一百遍'),
      to: 'left',
      left: '脸可以丢，考研不能丢',
      right: '有脸又有才，还复习啥',
      rests: { at: [-175, 249], size: 62 },
    },
    {
      name: '记忆枕',
      what: noted('pillow', '睡着才灵'),
      to: 'right',
      left: '一睡脸就没了，我可记着呢',
      right: '美人是睡出来的，我先睡到毕业',
      rests: { at: [290, -455], size: 110, angle: -12 },
    },
    {
      name: '运动服',
      what: noted(outfit('playsuit', SPORTS), '越跑越大'),
      to: 'left',
      left: '跑一圈大一号，下月改窗帘',
      right: '这么土，我妈都不穿',
    },
    {
      name: '公主裙',
      what: noted(outfit('princess'), '穿上别跑'),
      to: 'right',
      left: '不能跑，那我八圈咋跑',
      right: '谁要跑了，拉链咋卡住了',
    },
    {
      name: '奶油蛋糕',
      what: noted('icon:shortcake', '只许闻'),
      to: 'left',
      left: '我得少吃糖，闻三口，跑八圈',
      right: '光闻没味道，你当我是蚊子呀',
      rests: { at: [-95, 247], size: 62 },
    },
    {
      name: '炸鸡',
      what: noted('icon:poultry-leg', '半夜开吃'),
      to: 'right',
      left: '拿走拿走，我闻着都胖',
      right: '校花吃炸鸡，那叫真实',
      rests: { at: [125, -485], size: 74, angle: 30 },
    },
    {
      name: '体检单',
      what: noted('icon:clipboard', '专说实话'),
      to: 'left',
      left: '样样都正常，就差这张脸',
      right: '我这么完美，病都不好意思来',
      rests: { at: [-320, 152], size: 58 },
    },
    {
      name: '少爷的花',
      what: noted('icon:bouquet', '只认脸'),
      to: 'right',
      left: '昨天送我，今天不认识这张脸',
      right: '少爷说花随我，得天天哄',
      rests: { at: [215, -515], size: 90, angle: -40 },
    },
    {
      name: '闹钟',
      what: noted('icon:alarm-clock', '鸡还没醒'),
      to: 'left',
      left: '五点起床，我去把鸡叫醒',
      right: '校花只会自然醒',
      rests: { at: [-240, 152], size: 58 },
    },
    {
      name: '减肥茶',
      what: noted('icon:teacup-without-handle', '躺着就瘦'),
      to: 'right',
      left: '躺着瘦，那我五点起来干嘛',
      right: '喝了就算减过，鸡腿再来两个',
    },
    {
      name: '体重秤',
      what: noted('scales', '不认美颜'),
      to: 'left',
      left: '全屋就它不夸人，留着',
      right: '这秤坏了，它不认得我',
    },
    {
      name: '跳绳',
      what: noted('skippingRope', '能吊外卖'),
      to: 'right',
      left: ['我太重了，跳不动绳', 1.9],
      right: '绳子一放，奶茶自己上楼了',
    },
  ],
  game: {
    map1: group({
      dorm: picture(backdrop('bedroom')),
      bedBack: picture(drawProp('bed', { part: 'back' }), { stands: [BED[0], BED[1] - 37], scale: 1.35 }),
      sleeper: figure(sleeper, seatIn('bed', BED, sleeper, 1.35)),
      bedFront: picture(drawProp('bed', { part: 'front' }), { stands: [BED[0], BED[1] - 37], scale: 1.35 }),
      spine1: figure(suitor, { at: [155, -300], scale: 0.75 }),
      spine2: figure(rival, { at: [268, -320], scale: 0.75 }),
      spine3: figure(envious, { at: [120, -560], scale: 0.95, hidden: true }),
      magic: group(
        {
          one: figure(puff, { at: [120, -530], scale: 2.6, loop: false }),
          other: figure(puff, { at: [-215, -270], scale: 2, loop: false }),
        },
        { hidden: true },
      ),
    }),
    map2: group(
      {
        room: picture(backdrop('bedroom')),
        shelf1: picture('wallShelf', { stands: [-205, 179] }),
        shelf2: picture('wallShelf', { stands: [-205, 84] }),
        // She jumps once.
        after_left_16: picture('crack', { at: [LEFT[0], LEFT[1] - 2], size: [210, 70], hidden: true }),
        left1: group({ leftSpine1: figure(real, { at: LEFT, scale: 0.88, z: -1 }) }),
        right1: group({ rightSpine1: figure(fake, { at: RIGHT, scale: 0.88, z: -1 }) }),
        leftName: tag('真校花', -190),
        rightName: tag('假校花', 190),
      },
      { hidden: true },
    ),
    map3: group({ stage: picture(backdrop('stage')) }, { hidden: true }),
    map4: group(
      {
        campus: picture(backdrop('park')),
        suitor: figure(suitor, { at: [215, -590], scale: 0.85 }),
        nv3: figure(envious, { at: [-250, -570], scale: 0.88 }),
        shiningParticle: picture('confetti', {
          at: [0, 260],
          size: 640,
          hidden: true,
          has: [component('NodeAnimation')],
        }),
      },
      { hidden: true },
    ),
  },
});
