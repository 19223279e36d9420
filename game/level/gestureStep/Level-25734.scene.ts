// A young man dresses up his girlfriend, and everything is taken from
// his favourite game. The last thing is the one that she wanted.

import { byItself, drawProp, outfit, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, story, words } from '../../../workshop/kit/index.ts';

const hidden = true;
const cheongsam = {
  color: 'red',
  neck: 'high',
  sleeve: 'cap',
  length: 0.95,
  flare: 2,
  print: 'flowers',
  printColor: 'gold',
} as const;
const loose = { color: 'brown', ease: 7, flare: 6 } as const;
const wig = { hair: 'twinTails', color: 'pink' } as const;
const evening = { color: 'black', neck: 'strap', length: 0.5, flare: 0 } as const;

const girl = person('woman', {
  hair: 'tangled',
  hairColor: 'black',
  wears: 'pyjamas',
  color: 'grey',
  mood: 'bored',
  slots: {
    maomao: { look: 'catHair' },
    shun: { hair: 'long', color: 'black', hidden },
    toufahong: { ...wig, hidden },
    maoyi: { wear: 'top', color: 'sky', neck: 'high', sleeve: 'long', hidden },
    yifu1: { wear: 'maid', hidden },
    yifu2: { wear: 'dress', ...cheongsam, hidden },
    yifu3: { wear: 'dress', ...evening, hidden },
    kuzi: { wear: 'trousers', ...loose, hidden },
    diaole: { look: 'fallenTrousers', color: 'brown', hidden },
    gaogenxie: { shoes: 'heels', color: 'red', hidden },
    huazhuang: { look: 'makeup', hidden },
    tuer: { look: 'bunnyEarsHat', hidden },
    paopao: { icon: 'draw:foam', at: 'head', size: 150, hidden },
    xianka: { icon: 'draw:graphicsCard', at: 'handRight', size: 130, hidden },
    erji: { look: 'headphones', hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'bored' },
    at_1: { motion: 'happy', mood: 'happy', shows: ['paopao'] },
    at_10: { motion: 'jump', mood: 'love' },
    at_win: { motion: 'idle', mood: 'joy', shows: ['erji'] },
    at_11: { motion: 'angry', mood: 'angry' },
    at_12: { motion: 'shout', mood: 'cry' },
    at_13: { motion: 'argue', mood: 'disgusted' },
    at_lose: { motion: 'idle', mood: 'angry' },
  },
});
const boy = person('man', {
  hair: 'spiky',
  wears: 'hoodie',
  color: 'green',
  mood: 'happy',
  slots: { bags: { icon: 'shopping-bags', at: 'handRight', size: 120, hidden } },
  acts: {
    animation: { motion: 'idle', mood: 'happy' },
    at_10: { motion: 'cry', mood: 'cry' },
    at_win: { motion: 'idle', mood: 'shocked', shows: ['bags'] },
    at_lose: { motion: 'still', mood: 'shocked' },
    at_lose2: { motion: 'cry', mood: 'cry' },
  },
});

const trap = (id: number, what: string, said: string) =>
  ({
    id,
    trap: true,
    errorTips: '不能拖动生发水、脱毛蜡纸、宽松长裤给女生',
    says: ['talkNv', said],
    what,
  }) as const;

export default story({
  id: 25734,
  name: '直男给女友打扮',
  title: '帮他把女友打扮好',
  loses: { at: 1 },
  levelType: '变美',
  view: { at: [30, -150], width: 720 },
  sounds: { e1: { sound: 'swipe' }, e2: { sound: 'bubbles' }, e3: { sound: 'sparkle' } },
  bubbles: {
    talkNv: { at: [80, -5], who: 'nv' },
    talkNan: { at: [-270, -110], who: 'nan', mood: 'happy' },
  },
  lines: {
    wish_10: ['talkNv', '美不美再说，我游戏老卡'],
    wish_2: ['talkNv', '信号就一格，得竖两根天线'],
    wish_3: ['talkNv', '头发换个色，可别再长了'],
    wish_5: ['talkNv', '一身猫毛得弄掉，我可怕疼'],
    wish_7: ['talkNv', '游戏里一天换三套，我咋就一身'],
    wish_8: ['talkNv', '来条合身的，我不想一路提着'],
    lift_move11: ['talkNv', '我头发够多了，别再生了'],
    lift_move12: ['talkNv', '那纸一撕，我得疼哭'],
    lift_move13: ['talkNv', '那裤腰，装得下俩我'],
    lose: ['talkNv', '街你自己逛，我去打游戏了'],
    lose2: ['talkNan', '她都说不要了，我咋还硬塞'],
    win: ['talkNv', '不逛街了，我先打两把'],
    win2: ['talkNan', '那我这妆，白给你化了'],
  },
  vain: {
    move11: 'lift_move11',
    move12: 'lift_move12',
    move13: 'lift_move13',
    after_4: { before_10: { nv: ['talkNv', '打扮半天，我游戏还是卡'] } },
    before_9: { nv: ['talkNv', '他比我高，我够不着他脑门'] },
    nv: ['talkNv', '快点打扮，我等着开局'],
    bush: ['talkNan', '花盆别搬，我就这一盆活的'],
    nan: { brought: ['talkNan', '别给我，我天生丽质'], else: ['talkNan', '我不用打扮，我负责审美'] },
    RSlide6: ['talkNan', '帘子后面是我攒的好东西'],
    brought: ['talkNan', '这个得给她用'],
  },
  steps: [
    { id: 1, tips: '右滑窗帘,|拖动洗发水给女友洗头', says: ['talkNv', '轻点，你这是搓衣服呢'] },
    { id: 2, tips: '拖动墙上的兔耳头饰给女生戴上', says: ['talkNv', '戴上了，信号满格'] },
    { id: 3, tips: '拖动假发给女生换上', says: ['talkNv', '我游戏里也是这个粉，一样俩辫子'] },
    { id: 4, tips: '拖动化妆品给女友化妆', says: ['talkNv', '你画画倒数第一，看着还行'] },
    { id: 5, tips: '拖动桌上的脱毛膏给女友', says: ['talkNv', '终于不像猫了，猫毛全掉了'] },
    { id: 6, tips: '右滑窗帘，|拖动女仆装给女友', says: ['talkNv', '穿上可以，地还是你拖'] },
    { id: 7, tips: '右滑窗帘，|拖动旗袍给女友', says: ['talkNv', '这个好看，就是不能吃饭'] },
    { id: 8, tips: '右滑窗帘，|拖动紧身黑裙给女友', says: ['talkNv', '吸口气就进去了，别逗我笑'] },
    {
      id: 9,
      tips: '左滑桌子下方右边的位置，出现高跟鞋，|拖动高跟鞋给女友',
      says: ['talkNv', '比你高了，你去垫两本书'],
    },
    { id: 10, tips: '拖动花丛后面的顶级显卡大力9999给女友', says: ['talkNv', '这才叫礼物，别的都是包装'] },
    ...[
      trap(11, '生发水', '头发少是吧，你自己出门吧'),
      trap(12, '蜡纸', '疼死我了，你自己试试'),
      trap(13, '长裤', '裤子掉了，我不去了'),
    ].map(({ what: _, ...row }) => row),
  ],
  game: {
    room: picture(backdrop('room'), { tint: '#ffe9cf' }),
    scene: group({
      niche: picture(drawProp('clothesRack', { full: false }), { stands: [-225, -190], size: 270 }),
      move6: picture(outfit('maid'), { at: [-305, 20], size: 100, hidden }),
      move7: picture(outfit('dress', cheongsam), { at: [-215, 10], size: 74, hidden }),
      move8: picture(outfit('dress', evening), { at: [-135, 40], size: 74, hidden }),
      move1: picture('pumpBottle', { stands: [-90, -205], size: 70, hidden }),
      move10: picture('graphicsCard', { at: [-130, -110], size: 120, angle: 18, hidden }),
      bush: picture('plant', { stands: [-155, -205], size: 120 }),
      RSlide6: picture('curtains', { at: [-220, 0], size: [300, 400] }),
      hook: picture('wallShelf', { at: [30, 120], size: 170 }),
      move3: picture(byItself(wig), { at: [-10, 163], size: 90 }),
      move2: picture('bunnyEars', { stands: [70, 130], size: 90 }),
      peg: picture('wallShelf', { at: [240, 130], size: 130 }),
      move13: picture(drawProp('flares', { color: 'brown' }), { at: [240, 50], size: 140 }),
      table: picture('table', { stands: [250, -250], size: 240 }),
      move4: picture('makeup', { stands: [165, -118], size: 80 }),
      move5: picture('tube', { stands: [238, -118], size: 70 }),
      move11: picture(
        'medicineBottle',
        { stands: [310, -118], size: 76 },
        { label: words('生发', { letters: 22 }, { at: [0, -14] }) },
      ),
      move9: picture('icon:high-heeled-shoe', { at: [300, -215], size: 90, hidden }),
      LSlide9: picture('carton', { stands: [300, -262], size: 110 }),
      nan: figure(boy, { at: [-250, -600], scale: 0.98 }),
      nv: figure(girl, { at: [60, -600], scale: 0.9 }),
      move12: picture(
        'icon:page-with-curl',
        { at: [-105, -570], size: 100 },
        { label: words('蜡纸', { letters: 30, rim: '#f1eef6' }, { at: [0, 4] }) },
      ),
    }),
  },
});
