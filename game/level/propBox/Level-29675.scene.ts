// Eleven suitors queue for a girl who wants none of them, and the landlord's son, who wants her
// himself, glares at each. With music in his ears he wouldn't notice a thing. All that makes the
// girl look bad, or her rival loud, drives a suitor away. Only the earphones make him blind.

import { drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  counter,
  cover,
  figure,
  group,
  onTwoShelves,
  picture,
  queue,
} from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
const GROUND = -330;
/** The trap included. */
const STEPS = 12;

const COLOURS = [
  'pink',
  'green',
  'purple',
  'brown',
  'teal',
  'grey',
  'orange',
  'blue',
  'wine',
  'black',
  'yellow',
] as const;
const HAIR = ['short', 'slick', 'spiky', 'messy'] as const;
const place = (i: number) =>
  i === 0
    ? ({ at: [60, GROUND], scale: 0.85 } as const)
    : ({ at: [0 - i * 34, -262 + i * 3], scale: 0.6 - i * 0.01 } as const);

const ADVERT = drawProp('poster', { text: '专治/脚臭' });
const girl = person('woman', {
  wears: 'sundress',
  hair: 'ponytail',
  mood: 'bored',
  slots: {
    after_1: { icon: 'jeans', at: 'handLeft', size: 100, hidden },
    after_10: { look: 'sunglasses', hidden },
    after_2: { icon: 'briefcase', at: 'handRight', size: 90, hidden },
    hua: { icon: 'draw:morningGlory', at: 'handRight', size: 100, hidden },
    guanggao: { icon: ADVERT, at: 'handRight', size: 100, hidden },
    shoupa: { icon: 'draw:handkerchief', at: 'handRight', size: 100, hidden },
    tuoba: { icon: 'draw:mop', at: 'handRight', size: 120, hidden },
    dengpao: { icon: 'light-bulb', at: 'handRight', size: 90, dx: 45, dy: -60, z: 100, hidden },
  },
  acts: {
    while: { motion: 'handsOnHips', mood: 'smug' },
    while_4: { motion: 'handsOnHips', mood: 'smug', shows: ['hua'] },
    while_5: { motion: 'handsOnHips', mood: 'smug', shows: ['guanggao'] },
    while_7: { motion: 'handsOnHips', mood: 'smug', shows: ['dengpao'] },
    while_8: { motion: 'handsOnHips', mood: 'smug', shows: ['shoupa'] },
    while_9: { motion: 'handsOnHips', mood: 'smug', shows: ['tuoba'] },
    at_lose: { motion: 'still', mood: 'shocked' },
    at_win: { motion: 'happy', mood: 'joy' },
    at_win3: { motion: 'point', mood: 'smug' },
  },
});
const rival = person('boss', {
  mood: 'angry',
  slots: { after_11: { look: 'headphones', color: 'grey', hidden } },
  acts: {
    animation: { motion: 'crossArms', mood: 'angry' },
    at_6: { motion: 'shout', mood: 'angry' },
    at_11: { motion: 'dance', mood: 'joy' },
    at_win2: { motion: 'bow', mood: 'love' },
    at_win3: { motion: 'still', mood: 'shocked' },
  },
});

export default propBoxScene({
  id: 29675,
  component: 'VisitorLevelBase',
  name: '情敌在旁边看着',
  title: '把十一个相亲的都吓跑',
  levelType: '搞笑',
  view: { at: [0, -90], width: 740 },
  bubbles: {
    talk1: { at: [60, 62], who: 'anybody', tail: 'right' },
    talk2: { at: [245, 62], who: 'girlSk', tail: 'right' },
    talk3: { at: [-270, 62], who: 'rivalSk', mood: 'angry' },
  },
  sounds: Object.fromEntries(Array.from({ length: STEPS }, (_, i) => [`once_${i + 1}`, { sound: 'boing' } as const])),
  lines: {
    start: ['talk2', '我妈约了十一个，我一个都不想见'],
    start2: ['talk3', '我就在这儿盯着，看谁敢娶她'],
    warn_erji: ['talk3', '我一听歌就闭眼，可没空瞪人'],
    lose: ['talk1', '没人拦着，那我去叫阿姨了'],
    lose2: ['talk2', '你把耳机摘了，你倒是瞪他呀'],
    win: ['talk2', '总算走光了，清净'],
    win2: ['talk3', '都走了，那就轮到我了'],
    win3: ['talk2', '你先去排队，从第一个排起'],
    wish_3: ['talk2', '下一个感冒刚好，没穿秋裤'],
    wish_6: ['talk3', '光瞪眼不够，我嗓门也太小'],
    wish_12: ['talk2', '下一个抠门，一分钱掰两半'],
    start3: ['talk2', '头一个怕黑，后头的各有各怕'],
    wish_1: ['talk2', '下一个爱臭美，衣服不过夜'],
    wish_2: ['talk2', '下一个刚让卖保险的追了三条街'],
    wish_4: ['talk2', '下一个刚离婚，前妻是个大嗓门'],
    wish_5: ['talk2', '下一个鼻子灵，先闻鞋再说话'],
    wish_8: ['talk2', '下一个最怕女人哭'],
    wish_9: ['talk2', '下一个在家，油瓶倒了都不扶'],
    wish_10: ['talk2', '下一个胆小，见了大姐就鞠躬'],
  },
  vain: {
    girlSk: { laba: ['talk2', '我嗓子疼，谁爱喊给谁'], erji: ['talk2', '我戴上，还怎么听他们求饶'] },
    rivalSk: {
      dengpao: ['talk3', '我是情敌，不是电灯泡'],
      mojing: ['talk3', '戴上它，我瞪眼给谁看'],
      hua: ['talk3', '送我花？我要娶的是她'],
      shoupa: ['talk3', '我不哭，我等着他们哭'],
      tuoba: ['talk3', '在我家，我也不拖地'],
      piku: ['talk3', '这裤子，我十年前就扔了'],
      zhangdan: ['talk3', '她的账，等娶了再说'],
      brought: ['talk3', '有这喇叭，别的都不要'],
    },
    after_start3: { lianzi: ['talk2', '帘子卡住了，得来阵风吹开'] },
    before_6: { rivalSk: { brought: ['talk3', '我啥都有，就缺个大嗓门'] } },
    brought: ['talk2', '他啥都收，得让他看不上我'],
  },
  openers: {
    chuanghu: {
      by: 'double',
      was: 'window',
      now: drawProp('window', { open: 1 }),
      at: [165, 235],
      size: 142,
      says: ['talk2', '风把帘子吹开了，露出个衣柜'],
    },
    yigui: {
      by: 'tap',
      was: 'wardrobe',
      now: drawProp('wardrobe', { open: 1 }),
      stands: [165, -238],
      size: 223,
      behind: 'chuanghu',
    },
    nvhai: { by: 'hold', was: [120, 330], at: [270, -160], says: ['talk2', '我兜里呀，全是账单'] },
  },
  things: {
    piku: { what: 'icon:jeans', at: [165, -100], size: 90, behind: 'yigui' },
    zhangdan: { what: 'icon:receipt', stands: [330, -335], size: 84, behind: 'nvhai' },
  },
  steps: [
    {
      id: 1,
      tips: '双击窗户，|点击衣柜，|拖动牛仔裤给女孩',
      takes: 'piku',
      onto: 'girlSk',
      says: '这是去年的款？那我先走了',
      acts: ['disgusted', 'coverEyes'],
    },
    {
      id: 2,
      tips: '拖动公文包给女孩',
      takes: 'bao',
      onto: 'girlSk',
      says: '你也卖保险？我刚买过',
      acts: ['scared', 'no'],
    },
    {
      id: 3,
      tips: '双击空调',
      by: 'double',
      at: [-60, 245],
      size: 170,
      was: 'airConditioner',
      now: drawProp('airConditioner', { on: 1 }),
      says: '太冷了，我鼻涕要结冰了',
      acts: ['cold', 'shake'],
    },
    {
      id: 4,
      tips: '拖动喇叭花给女孩',
      takes: 'hua',
      onto: 'girlSk',
      says: '花开口就骂人，跟我前妻一样',
      acts: ['shocked', 'coverEars'],
    },
    {
      id: 5,
      tips: '拖动小广告给女孩',
      takes: 'guanggao',
      onto: 'girlSk',
      says: '专治脚臭？那我可不敢进屋',
      acts: ['disgusted', 'still'],
    },
    {
      id: 6,
      tips: '拖动喇叭给情敌',
      takes: 'laba',
      onto: 'rivalSk',
      says: '耳朵，我的耳朵，不娶了',
      acts: ['scared', 'coverEars'],
    },
    {
      id: 7,
      tips: '拖动灯泡给女孩',
      takes: 'dengpao',
      onto: 'girlSk',
      says: '灯泡让她拧走了，妈，我怕黑',
      acts: ['scared', 'scared'],
    },
    {
      id: 8,
      tips: '拖动手帕给女孩',
      takes: 'shoupa',
      onto: 'girlSk',
      says: '这手帕拧得出水，她得多能哭',
      acts: ['sick', 'coverEyes'],
    },
    {
      id: 9,
      tips: '拖动拖把给女孩',
      takes: 'tuoba',
      onto: 'girlSk',
      says: '还没进门，就让我拖地',
      acts: ['worried', 'wipe'],
    },
    {
      id: 10,
      tips: '拖动墨镜给女孩',
      takes: 'mojing',
      onto: 'girlSk',
      says: '原来是大姐，小弟走错门了',
      acts: ['scared', 'bow'],
    },
    {
      id: 12,
      tips: '长按女孩，|拖动账单给女孩',
      takes: 'zhangdan',
      onto: 'girlSk',
      says: '这一串零，都要我还',
      acts: ['cry', 'shake'],
    },
    {
      id: 11,
      takes: 'erji',
      onto: 'rivalSk',
      trap: '您已游戏失败，不能拖动耳机给坏人',
      says: '咦，他不瞪我了，那我求婚了',
      acts: ['love', 'kiss'],
    },
  ],
  room: { wall: picture(backdrop('room')) },
  game: {
    progressText: counter([-195, 412]), // left of the bubbles
    before_chuanghu: group({
      curtain: picture('curtains', { at: [165, -118], size: [210, 245] }), // before the wardrobe
      lianzi: area([86, 230], { at: [141, -118] }), // what people leave of it to be seen
    }),
    while_3: picture('wind', { at: [-40, 150], size: 200, hidden }),
    pos1: area([10, 10], { at: [480, GROUND], scale: 0.85 }),
    roleLayer: queue(
      COLOURS.map((color, i) => person('man', { wears: 'suit', color, hair: HAIR[i % HAIR.length]!, mood: 'love' })),
      place,
    ),
    rivalSk: figure(rival, { at: [-270, GROUND], scale: 0.85 }),
    after_gone_9: picture('mop', { at: [-98, -312], size: 165, angle: -45, hidden }), // on the floor
    girlSk: figure(girl, { at: [255, GROUND], scale: 0.85 }),
    before_nvhai: picture('icon:receipt', { at: [285, -170], size: 56, angle: 15 }), // looks out of her pocket
    after_gone_4: picture('morningGlory', { stands: [130, 165], size: 56, hidden }), // on the window sill
    after_gone_5: picture(ADVERT, { at: [58, 235], size: 70, hidden }), // on the wall
    after_gone_8: picture('handkerchief', { at: [205, 150], size: 60, hidden }), // hung up to dry
    while_7: cover({ opacity: 140, hidden }),
    list: onTwoShelves({
      bao: ['icon:briefcase', '公文包'],
      hua: ['morningGlory', '喇叭花'],
      guanggao: [ADVERT, '小广告'],
      laba: ['icon:loudspeaker', '喇叭'],
      dengpao: ['icon:light-bulb', '灯泡'],
      shoupa: ['handkerchief', '手帕'],
      tuoba: ['mop', '拖把'],
      mojing: ['icon:sunglasses', '墨镜'],
      erji: ['icon:headphone', '耳机'],
    }),
  },
});
