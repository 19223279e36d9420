// It is fifty degrees in the flat, and each good idea makes it three degrees
// cooler. At seventeen he wants his quilt back, and it is on the neighbour.

import { drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  figure,
  group,
  onLongShelf,
  picture,
  shape,
  window,
  words,
} from '../../../workshop/kit/index.ts';
import { propBoxScene } from './propBox.scene.ts';

const hidden = true;
const AGAIN = '您已操作错误步骤,请重新开始游戏';

const man = person('man', {
  wears: 'nothing',
  mood: 'dizzy',
  slots: {
    before_4: { wear: 'trenchCoat', color: 'brown' },
    after_4: { wear: 'shorts', color: 'green', hidden },
    vest: { wear: 'tshirt', color: 'white', hidden },
    sweat: { look: 'sweat' },
    cola: { icon: 'draw:can', at: 'handRight', size: 70, hidden },
  },
  acts: {
    animation: { motion: 'wipe', mood: 'dizzy' },
    while: { motion: 'happy', mood: 'joy' },
    while_11: { motion: 'drink', mood: 'joy', shows: ['cola'] },
    at_12: { motion: 'faint', mood: 'dizzy' },
    at_13: { motion: 'hop', mood: 'shocked' },
    at_lose: { motion: 'cry', mood: 'cry', pose: 'floor' },
    at_win: { motion: 'dance', mood: 'joy', hides: ['sweat'] },
    at_win2: { motion: 'shake', mood: 'cold', hides: ['sweat'] },
    at_win3: { motion: 'shake', mood: 'shocked', hides: ['sweat'] },
  },
});

const neighbour = person('oldWoman', {
  mood: 'joy',
  slots: { quilt: { icon: 'draw:quilt', at: 'head', size: 250, dy: 45, z: 99 } },
  acts: { animation: { motion: 'wave', mood: 'joy' } },
});

/** Insect spray that is let go beside him harms nobody. */
const onHead = shape([-75, 90], [80, 90], [80, 245], [-75, 245]);
const onBody = shape([-105, -60], [130, -60], [130, 120], [-105, 120]);
const onLegs = shape([-55, -235], [65, -235], [65, -60], [-55, -60]);

export default propBoxScene({
  id: 29640,
  name: '屋里五十度',
  title: '把屋里降到十七度',
  loses: { at: 1 },
  levelType: '搞笑',
  counts: true,
  view: { at: [0, -30], width: 740 },
  bubbles: {
    talk1: { at: [20, 40], who: 'mainRole' },
    talk2: { at: [-105, 235], who: 'she', tail: 'right' },
  },
  lines: {
    start: ['talk1', '五十度，可乐都冒热气了'],
    start2: ['talk1', '十七度，一度都不能差'],
    warm: ['talk1', '热可乐，才凉快一度'],
    tepid: ['talk1', '脚是得凉凉，可水不够冰'],
    lose: ['talk1', '度数不对，全乱套了'],
    win: ['talk1', '十七度，舒服'],
    win2: ['talk1', '阿嚏，有点冷，我被子呢'],
    win3: ['talk2', '被子掉我头上了，罚你请吃瓜'],
    wish_4: ['talk1', '我身上怎么一股羊味'],
    wish_6: ['talk1', '谁把冬天塞冰箱里了'],
    wish_9: ['talk1', '地上那位，火气比我还大'],
    start3: ['talk1', '不是蚊子，是我脑袋在嗡嗡'],
    wish_3: ['talk1', '那位喝多了，一肚子水不走'],
    wish_7: ['talk1', '风扇站了一天，脚底板都烫'],
    wish_10: ['talk1', '西瓜也中暑了，想泡个澡'],
  },
  vain: {
    bingxiang: {
      shui: ['talk1', '冰箱塞满了，先把棉被弄走'],
      xigua: ['talk1', '它太胖，进不去，找个能躺的'],
      shuitong: ['talk1', '冰箱没着火，着火的在旁边'],
    },
    before_8: {
      dianshi: {
        shui: ['talk1', '就一口，火都不够喝，冻上还有用'],
        pen: ['talk1', '盆要留着泡澡，桶里水多'],
        mianbei: ['talk1', '别烧，半夜我还得盖'],
        bing: ['talk1', '还没碰着就化了，给会吹风的'],
      },
    },
    before_3: { matong: { shuitong: ['talk1', '它不缺水，缺条出路'], shui: ['talk1', '它都喝撑了'] } },
    fengshan: {
      shuitong: ['talk1', '浇它，我就真没风了'],
      shui: 'tepid',
      pen: 'tepid',
    },
    di: {
      kele: ['talk1', '水不够冰，冰箱才够'],
      xigua: ['talk1', '放地上不凉，得有个盆'],
      bing: ['talk1', '冰给风扇，它也热得慌'],
    },
    xigua: ['talk1', '晒热的西瓜，得泡泡凉水'],
    before_pen: {
      xigua: { pen: ['talk1', '盆别压着它，放地毯上'] },
      pen: { xigua: ['talk1', '先把盆放地毯上'] },
    },
    mianbei: ['talk1', '看着都热，给我搭窗外去'],
    taiyang: ['talk1', '这是电暖器，让它冷静冷静'],
    mainRole: {
      bing: ['talk1', '别冰我，谁替我干活给谁'],
      mianbei: ['talk1', '五十度盖被子，你先来'],
      shuitong: ['talk1', '我还没着，那边着了'],
      xigua: ['talk1', '热的呀，吃着像刚煮的'],
      brought: ['talk1', '给我干嘛，我热得不想动'],
      else: ['talk1', '别碰我，烫手'],
    },
    before_2: {
      kongtiao: {
        chatou: ['talk1', '它有电，就是脑子拧反了'],
        bing: ['talk1', '它在吹热风，给冰也白给'],
        else: ['talk1', '开了一夜，越吹越热'],
      },
    },
    before_5: {
      fengshan: {
        luosidao: ['talk1', '它没坏，它饿了，要吃电'],
        else: ['talk1', '它不转，也不知道差点啥'],
      },
    },
    before_1: { chuang: ['talk1', '太阳就站在窗户外头'] },
    brought: ['talk1', '放这儿不凉快'],
  },
  openers: {
    shui: {
      by: 'carry',
      onto: 'bingxiang',
      after: 6,
      says: ['talk1', '冻上了，一秒就成冰'],
    },
    pen: {
      by: 'carry',
      onto: 'di',
      says: ['talk1', '盆放好了，泡点啥'],
    },
    kele: {
      by: 'carry',
      onto: 'bingxiang',
      says: ['talk1', '冰一冰，冒凉气了'],
    },
  },
  things: {
    mianbei: { what: 'quilt', at: [310, -60], size: 90 },
    bing: { what: 'icon:ice', at: [310, -150], size: 80, behind: 'shui' },
    taiyang: { what: drawProp('heater', { on: 1 }), at: [205, -395], size: 100 },
    xigua: { what: 'icon:watermelon', at: [318, -400], size: 90 },
    bingkele: { what: 'can', at: [310, -212], size: 66, behind: 'kele' },
  },
  steps: [
    { id: 1, tips: '拖动窗帘到窗户', takes: 'chuanglian', onto: 'chuang', says: '太阳，你明天再来' },
    {
      id: 2,
      tips: '拖动螺丝刀到空调',
      takes: 'luosidao',
      onto: 'kongtiao',
      works: 'rub',
      says: '空调好了，原来一直开的制热',
    },
    {
      id: 3,
      tips: '拖动马桶吸到马桶',
      takes: 'chuaizi',
      onto: 'matong',
      works: 'dab',
      says: '通了，水哗哗的，听着就凉',
    },
    { id: 4, tips: '拖动短裤给男人', takes: 'duanku', says: '早该脱了，这大衣是羊毛的' },
    { id: 5, tips: '拖动插头到风扇', takes: 'chatou', onto: 'fengshan', says: '转了，原来是没插电' },
    { id: 6, tips: '拖动冰箱里的棉被到窗户', takes: 'mianbei', onto: 'chuang', says: '搭窗台上，谁把被子放冰箱的，我' },
    {
      id: 7,
      tips: '拖动水到冰箱，|拖动冰块到风扇',
      takes: 'bing',
      onto: 'fengshan',
      says: '给风扇脚底垫块冰，它也热',
    },
    {
      id: 8,
      tips: '拖动水桶到着火的电视',
      takes: 'shuitong',
      onto: 'dianshi',
      works: 'pour',
      says: '先拔插头再浇水，电视热了三天了',
    },
    { id: 9, tips: '拖动电暖器到冰箱', takes: 'taiyang', onto: 'bingxiang', says: '你也进去冷静冷静' },
    {
      id: 10,
      tips: '拖动盆到地上，|拖动西瓜到盆里',
      takes: 'xigua',
      onto: 'di',
      after: 'pen',
      says: '西瓜泡一泡，我也想泡一泡',
    },
    {
      id: 11,
      tips: '拖动可乐到冰箱，|拖动冰可乐给男人',
      takes: ['bingkele', 'kele'],
      onto: 'shenti',
      errorTips: AGAIN,
      says: '咕咚咕咚，嗝',
    },
    { id: 12, takes: 'shachong', onto: 'shenti', works: 'shake', trap: AGAIN, says: '我不是蚊子，我就是嗡嗡响' },
    { id: 13, takes: 'chuanglian', onto: 'matong', trap: AGAIN, says: '马桶堵死了，我正好想上' },
  ],
  room: { wall: picture(backdrop('room')) },
  game: {
    chuang: group(
      {
        frame: picture('window', { size: 170 }),
        before_1: picture('icon:sun', { at: [0, 8], size: 112 }),
        after_1: picture(drawProp('curtains', { color: 'purple' }), { size: [200, 190], hidden }),
        before_win2: group({ after_6: picture('quilt', { at: [0, -78], size: 130, hidden }) }),
      },
      { at: [-40, 230], size: [180, 170] },
    ),
    kongtiao: group(
      {
        unit: picture('airConditioner', { size: 170 }),
        before_2: picture('fire', { at: [0, -50], size: 50 }),
        after_2: picture('iceCrystals', { at: [0, -60], size: 70, hidden }),
      },
      { at: [-275, 180], size: [170, 100] },
    ),
    matong: group(
      {
        before_3: picture(drawProp('toilet', { open: 1, full: 1 }), { size: 120 }),
        after_3: picture(drawProp('toilet', { open: 1 }), { size: 120, hidden }),
        after_13: group(
          {
            lian: picture(drawProp('curtains', { color: 'purple' }), { at: [0, 22], size: 62 }),
            chou: picture('stinkCloud', { at: [0, 80], size: 110 }),
          },
          { hidden },
        ),
      },
      { at: [-315, -190], size: [120, 140] },
    ),
    fengshan: group(
      {
        before_5: picture('fan', { size: 130 }),
        after_5: picture(drawProp('fan', { on: 1 }), { size: 130, hidden }),
        after_7: picture('icon:ice', { at: [0, -62], size: 56, hidden }),
      },
      { at: [-185, -150], size: [130, 190] },
    ),
    dianshi: group(
      {
        set: picture('television', { at: [0, -45], size: 130 }),
        before_8: picture('fire', { at: [8, 47], size: 90 }),
      },
      { at: [185, -85], size: [140, 190] },
    ),
    bingxiang: group(
      {
        box: picture(drawProp('fridge', { open: 1 }), { stands: [0, -150], size: 130 }),
        after_9: picture('heater', { at: [0, 45], size: 62, hidden }),
      },
      { at: [310, -100], size: [130, 280] },
    ),
    di: area(
      [620, 240],
      { at: [-65, -380] },
      {
        after_10: picture('icon:watermelon', { at: [-85, -15], size: 74, hidden }),
        after_pen: picture(drawProp('basin', { full: 1 }), { at: [-85, -50], size: 130, hidden }),
      },
    ),
    after_win3: group(
      {
        sky: picture('window', { size: 170 }),
        pane: window([150, 130], { she: figure(neighbour, { at: [0, -185], scale: 0.5 }) }),
      },
      { at: [-40, 230], hidden },
    ),
    mainRole: figure(man, { at: [0, -440], scale: 0.92 }),
    shenti: area([240, 480], { at: [0, -230], has: [onHead, onBody, onLegs] }),
    wendu: picture('icon:thermometer', { at: [62, 305], size: 90 }),
    lblValue: words('50°', { letters: 56, color: '#d8323f' }, { at: [182, 305] }),
    list: onLongShelf({
      chuanglian: [drawProp('curtains', { color: 'purple' }), '窗帘'],
      shui: ['glassOfWater', '水'],
      luosidao: ['icon:screwdriver', '螺丝刀'],
      shachong: ['insectSpray', '杀虫剂'],
      duanku: ['icon:shorts', '短裤'],
      kele: [drawProp('can', { over: 'steam' }), '可乐'],
      chuaizi: ['icon:plunger', '马桶吸'],
      shuitong: ['icon:bucket', '水桶'],
      chatou: ['icon:electric-plug', '插头'],
      pen: [drawProp('basin', { full: 1 }), '盆'],
    }),
  },
});
