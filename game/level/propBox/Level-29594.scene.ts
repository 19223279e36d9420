// Somebody climbs the stairs to fetch a girl, and her dead grandmother lets every floor
// be the fourth one. She only has what stands about. Nobody leaves: he climbs and
// climbs, and it is always the fourth floor. Her charm and a cold basin let him through.

import { oval, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, photoOf, picture, words } from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
const SHELF = -610;

const granddaughter = photoOf([person('girl', { mood: 'joy' })]);

const man = person('boss', {
  mood: 'smug',
  slots: {
    before_6: { icon: 'prayer-beads', at: 'chest', size: 100 },
    zhaopian: { icon: granddaughter, at: 'handRight', size: 90, grip: [0.5, 0.05], hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'smug' },
    climbs: { motion: 'walk', mood: 'smug' },
    at_lose: { motion: 'laugh', mood: 'evil' },
    at_win: { motion: 'cry', mood: 'cry' },
    at_win2: { motion: 'run', mood: 'scared' },
  },
});
const granny = person('ghost', {
  hair: 'bun',
  hairColor: 'grey',
  mood: 'angry',
  slots: {
    coat: { wear: 'cardigan', color: 'purple' },
    /** What she gets hangs here, as her hand is before the drawers. */
    given: { icon: granddaughter, at: 'chest', size: 60, dy: 55, grip: [0.5, 0.5], z: 100, hidden },
  },
  acts: {
    animation: { motion: 'float', mood: 'angry' },
    while: { motion: 'haunt', mood: 'evil' },
    while_10: { motion: 'shake', mood: 'evil' },
    while_11: { motion: 'cry', mood: 'cry' },
    while_12: { motion: 'cry', mood: 'cry' },
    at_lose: { motion: 'cry', mood: 'cry' },
    at_win2: { motion: 'wave', mood: 'happy' },
    at_win3: { motion: 'float', mood: 'love' },
  },
});
const girl = person('girl', { mood: 'happy', acts: { animation: 'still', at_win3: { motion: 'wave', mood: 'joy' } } });

/** Rice on the floor. */
const GRAINS = drawing(
  () => repeat(26, i => oval(((i * 61) % 149) + 8, ((i * i * 7) % 33) + 6, 6, 3.5, i % 3 ? '#ffffff' : '#e9e2d2')),
  () => ({ x: 0, y: 0, width: 166, height: 46 }),
);

const PLATE = { at: [10, 170], size: 110 } as const;
const RED = { letters: 40, color: '#a5302f' } as const;

export default propBoxScene({
  id: 29594,
  component: 'VisitorLevelBase',
  name: '奶奶的鬼打墙',
  title: '维持鬼打墙救下孙女',
  levelType: '动脑',
  counts: true,
  view: { at: [0, -90], width: 720 },
  bubbles: {
    talk1: { at: [195, 15], who: 'mainRole', tail: 'right' },
    talk2: { at: [-215, 10], who: 'grannySk' },
    talk3: { at: [30, -40], who: 'after_win' },
  },
  lines: {
    start: ['talk1', '那丫头住五楼，抓回去抵债'],
    start2: ['talk2', '想抓我孙女，你先上得了五楼'],
    start3: ['talk2', '我怕符，他怕火，可不怕盆'],
    lose: ['talk1', '五楼到了，原来就差一层'],
    lose2: ['talk2', '孙女，快插门，从里面插'],
    win: ['talk1', '又是四楼，债不要了，放我下楼'],
    win2: ['talk2', '总算走了，我也下去了，三缺一呢'],
    win3: ['talk3', '奶奶，这回别输太多'],
    wish_6: ['talk2', '他那串佛珠，怎么没有木头味'],
    wish_7: ['talk2', '他咋认得我孙女长啥样'],
    wish_10: ['talk2', '他还当我是邻居，我得亮一亮'],
    wish_1: ['talk1', '门上写几楼，我就信几楼'],
    wish_2: ['talk2', '他有个毛病，见了碎的就得数'],
    wish_3: ['talk2', '他光会往上走，得让他上下不分'],
    wish_4: ['talk2', '推楼梯缺人手，我又雇不起'],
    wish_5: ['talk2', '新娘子才敢跨的，他准不敢'],
    wish_8: ['talk2', '他鼻子灵，几楼的味都闻得出'],
    wish_9: ['talk1', '这么静，我数着步子呢，别想蒙我'],
  },
  vain: {
    mainRole: {
      zhiqian: ['talk1', '我要的是人民币，这钱谁花得了'],
      jingzi: ['talk1', '照我干嘛，墙上正好缺一面'],
      menpai: ['talk1', '贴我脑门上，我也是五楼的'],
      mi: ['talk1', '我不饿，撒地上我还得数'],
      brought: ['talk1', '别往我身上扔'],
      else: ['talk1', '四楼的东西，怎么都往我身上飞'],
    },
    grannySk: {
      xiang: ['talk2', '我天天闻，腻了，谁喘气谁闻'],
      jingzi: ['talk2', '别照我，我脸多白我知道'],
      mi: ['talk2', '我早不吃饭了，让他慢慢数'],
      fu: ['talk2', '快拿开，我怕符'],
      brought: ['talk2', '我拿着没用，得拦住他'],
      else: ['talk2', '你摸不着我，快去拦他'],
    },
    ranpen: { zhiqian: ['talk2', '别烧了，我就在这，直接给我'] },
    brought: ['talk2', '这个放这儿，挡不住他'],
  },
  openers: {
    dahuo: {
      by: 'carry',
      was: 'lighter',
      at: [-290, SHELF],
      size: 120,
      onto: 'huopen',
      ends: 'huopen',
      says: ['talk2', '火着了，小心烫'],
    },
    chouti: {
      by: 'double',
      was: 'nightstand',
      now: drawProp('nightstand', { open: 1 }),
      stands: [-95, -238],
      size: 110,
    },
    bao: { by: 'up', was: 'icon:handbag', now: 'icon:handbag', stands: [310, -455], size: 90, front: true },
  },
  things: {
    menpai: { what: 'sheet', at: [-180, SHELF], size: 90, word: '4楼' },
    mi: { what: 'rice', at: [-70, SHELF], size: 95 },
    jingzi: { what: 'mirror', at: [40, SHELF], size: 110 },
    zhiqian: { what: 'paperMoney', at: [-95, -130], size: 90, behind: 'chouti' },
    huopen: { what: 'basin', at: [150, SHELF], size: 100 },
    ranpen: { what: drawProp('basin', { over: 'fire' }), at: [150, SHELF], size: 100, behind: 'dahuo' },
    xiang: { what: drawProp('incense', { on: 1 }), at: [245, SHELF], size: 90 },
    fu: { what: 'talisman', at: [325, SHELF], size: 110 },
    zhaopian: { what: granddaughter, at: [255, -250], size: 100, worn: true, behind: 'bao' },
  },
  steps: [
    {
      id: 1,
      stays: true,
      tips: '拖动四楼的门牌到门上',
      takes: 'menpai',
      area: [170, 170, { at: [10, 150] }],
      says: ['talk2', '门牌一换，五楼也是四楼'],
      acts: ['shocked', 'lookAround'],
    },
    {
      id: 2,
      stays: true,
      tips: '拖动米到门口',
      takes: 'mi',
      on: [10, -440],
      size: 80,
      area: [560, 190, { at: [10, -425] }],
      now: [GRAINS, 150],
      says: ['talk2', '撒一把米，一粒一层楼'],
      acts: ['dizzy', 'walk'],
    },
    {
      id: 3,
      stays: true,
      tips: '拖动镜子到墙上',
      takes: 'jingzi',
      at: [-115, 170],
      size: 130,
      now: 'mirror',
      area: [720, 190, { at: [0, 205] }],
      says: ['talk2', '镜子照着楼梯，上去就是下来'],
      acts: ['shocked', 'point'],
    },
    {
      id: 4,
      stays: true,
      tips: '双击柜子，|拖动纸钱给奶奶',
      takes: 'zhiqian',
      onto: 'grannySk',
      says: ['talk2', '有钱了，我喊三个牌友来推楼梯'],
      acts: ['scared', 'shake'],
    },
    {
      id: 5,
      stays: true,
      tips: '拖动打火机到火盆，|拖动火盆到楼梯',
      takes: 'ranpen',
      area: [190, 170, { at: [30, -170] }],
      says: ['talk2', '火盆挡楼梯，过年才跨呢'],
      acts: ['scared', 'jump'],
    },
    {
      id: 6,
      stays: true,
      tips: '下滑男人的佛珠',
      by: 'down',
      at: [195, -170],
      size: 120,
      says: ['talk2', '佛珠是塑料的，我放心了'],
      acts: ['scared', 'scared'],
    },
    {
      id: 7,
      stays: true,
      tips: '上滑男人的包，|拖动照片给奶奶',
      takes: 'zhaopian',
      onto: 'grannySk',
      says: ['talk2', '我孙女的照片，轮不到你拿'],
      acts: ['worried', 'no'],
    },
    {
      id: 8,
      stays: true,
      tips: '拖动香给男人',
      takes: 'xiang',
      says: ['talk2', '闻一闻，四楼的香比五楼香'],
      acts: ['dizzy', 'drink'],
    },
    {
      id: 9,
      stays: true,
      tips: '长按收音机',
      by: 'hold',
      on: [-95, -455],
      size: 100,
      was: 'icon:radio',
      now: 'icon:radio',
      says: ['talk2', '放首老歌，陪你慢慢爬'],
      acts: ['scared', 'coverEars'],
    },
    {
      id: 10,
      stays: true,
      tips: '长按奶奶',
      by: 'hold',
      at: [-215, -220],
      size: 190,
      says: ['talk2', '我是诡，我自己会发光'],
      acts: ['shocked', 'scared'],
    },
    {
      id: 11,
      takes: 'fu',
      area: [150, 130, { at: [10, -410] }],
      trap: true,
      says: ['talk2', '别贴，这符是镇我的'],
      acts: ['joy', 'happy'],
    },
    {
      id: 12,
      stays: true,
      takes: 'huopen',
      onto: 'area_5',
      trap: true,
      says: ['talk2', '盆里没火，他一脚就跨过来了'],
      acts: ['joy', 'happy'],
    },
  ],
  goes: { win2: { mainRole: [700, -440] }, win3: { grannySk: [-215, -1500] } },
  room: {
    hall: picture(backdrop('hallway', 'evening')),
    stairs: picture('stairs', { stands: [30, -238], size: 260 }),
  },
  game: {
    loupai: words('3楼', { letters: 46, color: '#ffffff', rim: '#a5302f' }, { at: [130, 250] }),
    before_1: picture('sheet', PLATE, { rest: words('楼', RED, { at: [20, 0] }) }), // its number has come off
    after_1: picture('sheet', { ...PLATE, hidden }, { floor: words('4楼', RED) }),
    after_5: picture(drawProp('basin', { over: 'fire' }), { stands: [40, -250], size: 130, hidden }), // before the stairs
    after_11: picture('talisman', { at: [60, -395], size: 110, hidden }),
    after_12: picture('basin', { stands: [40, -250], size: 130, hidden }),
    while_9: picture('notes', { at: [-80, -320], size: 100, hidden }),
    while_10: picture('ghostFire', { at: [-215, -260], size: 380, hidden }),
    after_win: figure(girl, { at: [30, -440], scale: 0.9, hidden }),
    grannySk: figure(granny, { at: [-215, -430], scale: 0.95 }),
    mainRole: figure(man, { at: [195, -440], scale: 0.95 }),
  },
});
