// An old immortal has a boy hero in his furnace, and steams him through
// four rooms. It is a sauna, and the boy has paid for two hours.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture, words } from '../../../workshop/kit/index.ts';
import { ground } from '../../../workshop/kit/interface.ts';
import { HERO, heroSlots } from '../../level3/partInfo/myths.scene.ts';
import { carried, stepChoiceScene, touched } from './stepChoice.scene.ts';

const hidden = true;
const YOUNG = { ...HERO, wears: 'nothing' } as const;
const clothes = {
  ...heroSlots,
  top: { wear: 'top', color: 'red', sleeve: 'none', neck: 'v' },
  shorts: { wear: 'shorts', color: 'orange' },
} as const;
const SLIPPERS = { shoes: 'slippers', color: 'pink' } as const;
const worried = {
  ...YOUNG,
  hair: 'none',
  mood: 'worried',
  acts: {
    runs: { motion: 'run', mood: 'joy' },
    burnt: { motion: 'hop', mood: 'cry' },
    stopped: { motion: 'no', mood: 'worried' },
  },
} as const;
const hair = {
  buns: { hair: 'buns', color: 'black' },
  roots: { hair: 'spiky', color: 'brown', hidden },
} as const;
const barefoot = person('boy', { ...worried, slots: { ...hair, ...clothes, slippers: { ...SLIPPERS, hidden } } });
/** He keeps the slippers on in the rooms that follow. */
const hero = person('boy', { ...worried, slots: { ...hair, ...clothes, slippers: SLIPPERS } });
/** The wire has given him hair like the root of a ginseng. */
const rooted = person('boy', {
  ...worried,
  slots: { roots: { ...hair.roots, hidden: false }, ...clothes, slippers: SLIPPERS },
});
const shocked = person('boy', {
  ...YOUNG,
  hair: 'spiky',
  mood: 'shocked',
  slots: {
    ...clothes,
    slippers: SLIPPERS,
    line: { icon: 'draw:wire', at: 'handLeft', size: 150 },
    flash: { icon: 'draw:lightning', at: 'beside', size: 130 },
  },
  acts: { animation: 'shake' },
});
const freed = person('boy', {
  ...YOUNG,
  hair: 'spiky',
  hairColor: 'brown',
  mood: 'shocked',
  slots: { ...clothes, slippers: SLIPPERS, piao: { icon: 'ticket', at: 'handLeft', size: 110 } },
  acts: { animation: { motion: 'lookAround', mood: 'shocked' } },
});
const immortal = person('oldMan', {
  wears: 'scholar',
  color: 'purple',
  mood: 'happy',
  slots: {
    beard: { look: 'longBeard', color: 'white' },
    fan: { icon: 'icon:folding-hand-fan', at: 'handLeft', size: 130 },
  },
  acts: { animation: 'wave', found: { motion: 'no', mood: 'happy' } },
});
const servant = { wears: 'scholar', color: 'teal', hair: 'buns' } as const;
const sleeper = person('boy', { ...servant, mood: 'sleepy', acts: { animation: { motion: 'nod', mood: 'sleepy' } } });
const asleep = person('boy', { ...servant, pose: 'lie', mood: 'asleep', slots: { pillow: { look: 'pillow' } } });

const FEET = [90, -330] as const;
const DOOR = { stands: [-250, -215], scale: [-1, 1] } as const;
const open = drawProp('door', { open: 1 });
const rises = component('NodeAnimation', { size: 14, seconds: 2.6 });

/** What hangs on the walls tells how to get out, and what kind of furnace it is. */
const notice = (text: string) =>
  picture(
    ground('#fff2b8', { size: [330, 66] }).art!,
    { at: [60, 345], size: [330, 66] },
    { zi: words(text, { letters: 32, color: '#8a4b2a' }) },
  );

export default stepChoiceScene({
  id: 30928,
  name: '逃出炼丹炉',
  title: '帮小英雄逃出炼丹炉',
  loses: { at: 1, back: 'mistake' },
  levelType: '动脑',
  view: { at: [0, -85], width: 680 },
  closes: '10002',
  ready: '逃离',
  messageAt: [0, -600],
  sounds: { sizzle: { sound: 'smoke' }, shock: { sound: 'electric' } },
  bubbles: {
    talk1: { at: [90, 40], who: ['nan3', 'nan1', 'nan2', 'nan4'], tail: 'right' },
    talk2: { at: [-200, 130], who: 'bigSk' },
    outside: { at: [-200, 130], who: '', voice: 'oldMan' },
  },
  vain: {
    before_11: { after_12: { nan1: 'floor' }, nan1: 'hot' },
    before_12: { nan1: 'handle' },
    nan1: { coalBox: 'coal', else: ['talk1', '脚不烫，手不烫，快跑'] },
    before_21: { mist: 'start2_2' },
    after_22: {
      after_23: { nan2: ['talk1', '他打呼了，铃铛没声了，快跑'] },
      nan2: 'no_23',
    },
    after_21: { door2Box: { pillowBox: 'no_22' }, nan2: 'no_22' },
    nan2: { soapBox: 'soap', else: 'no_21' },
    nan3: { bunBox: 'bun' },
    after_31: { after_32: { nan3: ['talk1', '参须有了，后门有了，快跑'] }, nan3: 'no_32' },
    before_31: {
      after_32: { nan3: { herbBox: ['talk1', '叶子不行，人参得有须'], else: 'no_31' } },
      nan3: { herbBox: ['talk1', '叶子不行，人参得有须'], else: 'herbs' },
    },
    after_41: { after_42: { nan4: 'free' }, nan4: '41' },
    after_42: { nan4: 'locked' },
    nan4: { ticketBox: 'ticket', else: 'no_41' },
    herbBox: ['talk1', '这是葱吧'],
    coalBox: 'coal',
    pai1: ['talk1', '炼丹炉还挺讲卫生'],
    pai2: ['talk1', '这妖怪，素质还挺高'],
    pai3: ['talk1', '人参还用泡澡呀'],
    pai4: ['talk1', '还卖票，谁花钱来挨蒸呀'],
    bunBox: 'bun',
    soapBox: 'soap',
    ticketBox: 'ticket',
    sleepBox: ['talk1', '别吵醒他，他守着门呢'],
  },
  lines: {
    '10001': ['outside', '火候正好，再蒸一会儿'],
    '10001_2': ['talk1', '他要把我炼成丹，快帮我逃'],
    start2: ['outside', '蒸汽加大，毛孔才打得开'],
    start2_2: ['talk1', '白茫茫的，门在哪呀'],
    start3: ['outside', '只有药材，才能从后门出去'],
    start3_2: ['talk1', '我头发太顺了，一看就不是参'],
    start4: ['outside', '最后一锅，急啥，你时间还没到'],
    start4_2: ['talk1', '时间到了，我不就熟了吗'],
    '10002': ['', '小朋友，票还剩一小时，不蒸了呀', 3],
    '10003': ['talk2', '火候没到，坐回去'],
    burnt: ['talk1', '烫烫烫，出不去'],
    hot: ['talk1', '地板烫脚，门把手烫手'],
    floor: ['talk1', '门把手不烫了，地板还烫脚'],
    handle: ['talk1', '脚不烫了，门把手还烫手'],
    no_21: ['talk1', '先把蒸汽弄走，再管看门的'],
    no_22: ['talk1', '看门的没枕头，睡得可浅了'],
    no_23: ['talk1', '门上那铃铛，一碰就喊人'],
    coal: ['talk1', '这个烫手，谁爱拿谁拿'],
    soap: ['talk1', '炼丹炉里咋还有香皂'],
    bun: ['talk1', '先逃，包子路上吃'],
    ticket: ['talk1', '上面写着两小时，啥意思'],
    herbs: ['talk1', '冰箱后面有风，电线还漏电'],
    no_31: ['talk1', '没长参须的，后门不让走'],
    no_32: ['talk1', '冰箱堵着后门，挤不过去'],
    no_41: ['talk1', '炉门锁着，还卡得死死的'],
    locked: ['talk1', '棍子撬着呢，就差把锁打开'],
    no_42: ['talk1', '锁是开了，门还卡着呢'],
    free: ['talk1', '锁也开了，快跑'],
    lift_fan2Box: ['talk1', '这扇子对着火，可不兴扇呀'],
    key: ['talk1', '抽屉里有把钥匙'],
    not_22: ['talk1', '雾太大，我连他在哪都看不见'],
    not_23: ['talk1', '雾太大，哪有铃铛'],
  },
  steps: [
    { id: 11, tips: '拖动拖鞋给男孩', says: ['talk1', '脚底不烫了，还挺合脚'] },
    { id: 12, tips: '拖动毛巾到门', says: ['talk1', '包上毛巾，把手不咬人了'] },
    { id: 21, tips: '点击风扇', says: ['talk1', '雾散了，门口还睡着一个'] },
    { id: 22, tips: '拖动枕头给看门的', says: ['talk1', '你睡踏实点，我轻轻走'] },
    { id: 23, tips: '拖动袜子到门上的铃铛', says: ['talk1', '塞双袜子，铃铛不敢出气'] },
    { id: 31, tips: '拖动电线给男孩', says: ['talk1', '炸出参须了，凡人可别学'] },
    { id: 32, tips: '右滑冰箱', says: ['talk1', '后门露出来了'] },
    { id: 41, tips: '下滑打开抽屉，|拖动钥匙到门', says: ['talk1', '锁开了，就差顶开它'] },
    { id: 42, tips: '拖动木棍到门', says: ['talk1', '撬着呢，我数三下'] },
    {
      id: 43,
      trap: true,
      errorTips: '您已游戏失败，不能拖动扇子到火',
      says: ['talk1', '越扇越旺，我快熟了'],
    },
  ],
  pages: {
    '10002': {
      jie: picture(backdrop('ancientStreet')),
      lu: picture('cauldron', { stands: [-60, -380], size: 330 }),
      pai: picture(
        ground('#fff2b8', { size: [330, 150] }).art!,
        { at: [-150, 190], size: [330, 150] },
        {
          zi: words('神仙汗蒸馆', { letters: 52, color: '#c8372d' }, { at: [0, 28] }),
          shi: words('一票两小时', { letters: 36 }, { at: [0, -36] }),
        },
      ),
      laoban: figure(immortal, { at: [-200, -480], scale: 0.95 }),
      ta: figure(freed, { at: [190, -480] }),
    },
  },
  scenes: {
    scene1: {
      furnace1: picture(backdrop('cave', 'evening')),
      pai1: notice('请换拖鞋入内'),
      fire1: picture('fire', { stands: [280, -235], size: 130, has: [rises] }),
      open1: picture(open, { ...DOOR, hidden }),
      door1Box: touched('door', DOOR),
      towel: picture('towel', { at: [-322, -26], size: 72, hidden }),
      nan1: figure(barefoot, { at: FEET }, { click: area([0, 0]) }),
      clothBox: carried('towel', { at: [250, -460], size: 120 }),
      slippersBox: carried('slippers', { at: [-90, -470], size: 120 }),
      coalBox: carried('kettle', { at: [-260, -450], size: 120 }),
    },
    scene2: {
      furnace2: picture(backdrop('cave')),
      pai2: notice('客人休息，请轻声'),
      open2: picture(open, { ...DOOR, hidden }),
      door2Box: touched('door', DOOR),
      bellNode: picture('icon:bell', { at: [-250, 60], size: 90 }),
      sock: picture('icon:socks', { at: [-250, 40], size: 80, hidden }),
      sleepBox: figure(sleeper, { at: [-130, -360], scale: 0.8 }, { click: area([0, 0]) }),
      asleep: figure(asleep, { at: [-70, -480], scale: 0.8, hidden }),
      mist: group({
        low: picture('icon:cloud', { at: [-110, -290], size: 480, has: [rises] }),
        middle: picture('icon:cloud', { at: [-260, -120], size: 460, has: [rises] }),
        high: picture('icon:cloud', { at: [-160, 40], size: 420, has: [rises] }),
      }),
      nan2: figure(hero, { at: [130, -340] }, { click: area([0, 0]) }),
      fanBox: touched('fan', { stands: [290, -330], size: 140 }),
      pillowBox: carried('pillow', { at: [240, -470], size: 130 }),
      sockBox: carried('icon:socks', { at: [-290, -500], size: 100 }),
      soapBox: carried('icon:soap', { at: [110, -490], size: 100 }),
    },
    scene3: {
      furnace3: picture(backdrop('cave', 'creepy')),
      pai3: notice('人参浴，没须不让进'),
      open3: picture(open, { ...DOOR, hidden }),
      door3Box: touched('door', DOOR),
      refrigeratorBox: touched('fridge', { stands: [-240, -240], size: 230 }),
      nan3: figure(hero, { at: [130, -340] }, { click: area([0, 0]) }),
      lineManSk1: figure(shocked, { at: [130, -340], hidden }),
      lineManSk2: picture('skeleton', { stands: [130, -340], size: 125, hidden }),
      lineBox: carried(drawProp('wire', { broken: 1 }), { at: [-270, -470], size: 150, reach: [150, 100] }),
      herbBox: carried('icon:herb', { at: [250, -470], size: 130 }),
      bunBox: carried('steamedBun', { at: [-100, -480], size: 110 }),
    },
    scene4: {
      furnace4: picture(backdrop('cave', 'evening')),
      pai4: notice('没到钟点，概不退票'),
      fireNode: picture('fire', { stands: [-20, -400], size: 140, has: [rises] }),
      open4: picture(open, { ...DOOR, hidden }),
      door4Box: touched('door', DOOR),
      lock: picture('icon:locked', { at: [-250, -60], size: 100 }),
      bar: picture('stick', { at: [-250, -130], size: 200, hidden }),
      nan4: figure(rooted, { at: [130, -340] }, { click: area([0, 0]) }),
      drawerBox: touched('nightstand', { stands: [280, -340], size: 160 }),
      drawer: picture(drawProp('nightstand', { open: 1 }), { stands: [280, -340], size: 160, hidden }),
      keyBox: carried('icon:key', { at: [280, -420], size: 100, hidden }),
      barBox: carried('stick', { at: [170, -430], size: 170 }),
      fan2Box: carried('icon:folding-hand-fan', { at: [-250, -470], size: 120 }),
      ticketBox: carried('icon:ticket', { at: [-90, -470], size: 110 }),
    },
  },
  beside: {
    bigSk: figure(immortal, { at: [-250, -335], scale: 0.95, hidden }),
  },
  lost: {
    steamer: picture('steamer', { stands: [60, -600], size: 210 }),
  },
});
