// The flat has to shine by midnight, and her husband shells melon
// seeds on the sofa. Whoever sweeps before he gets up sweeps twice.

import { drawProp, moving, person } from '../../../art/index.ts';
import { area, backdrop, figure, fitted, group, type Place, picture, words } from '../../../workshop/kit/index.ts';
import { carried, eventScene, onShelf, touched } from './eventScene.scene.ts';

const hidden = true;

const wife = person('mother', {
  wears: 'cardigan',
  color: 'red',
  mood: 'angry',
  slots: { cloth: { icon: 'draw:rag', at: 'handRight', size: 80, hidden } },
  acts: {
    animation: { motion: 'handsOnHips', mood: 'angry' },
    at_2: { motion: 'wipe', mood: 'happy', shows: ['cloth'] },
    at_9: { motion: 'happy', mood: 'joy', hides: ['cloth'] },
    at_not_10: { motion: 'angry', mood: 'angry' },
    at_win: { motion: 'clap', mood: 'joy', hides: ['cloth'] },
    once_win2: { motion: 'faint', mood: 'dizzy', hides: ['cloth'] },
  },
});
const husband = person('man', {
  wears: 'pyjamas',
  color: 'teal',
  pose: 'sit',
  mood: 'bored',
  slots: { seeds: { icon: 'draw:snackBag', at: 'handLeft', size: 90 } },
  acts: { animation: { motion: 'eat', mood: 'bored' } },
});
const washer = person('man', { wears: 'pyjamas', color: 'teal', view: 'back', acts: { animation: 'wipe' } });
const guest = (who: 'oldMan' | 'oldWoman' | 'girl') =>
  person(who, {
    mood: 'joy',
    slots: { bag: { icon: 'draw:snackBag', at: 'handRight', size: 110 } },
    acts: { animation: 'wave' },
  });

const fortune = (place: Place) =>
  picture('icon:red-square', { size: 92, ...place }, { word: words('福', { letters: 56, color: '#ffe08a' }) });
const litter = (at: readonly [number, number], what: Parameters<typeof fitted>[0]) =>
  carried(what, { at, size: fitted(what, 84), reach: [90, 84] });

export default eventScene({
  id: 25420,
  name: '新年大扫除',
  title: '新年大扫除',
  loses: { seconds: 150 },
  levelType: '动脑',
  view: { at: [0, -150], width: 740 },
  bubbles: {
    nv_talk: { at: [-250, -70] },
    nan_talk: { at: [60, 0] },
    xiwan_talk: { at: [-170, 40], who: 'xiwan' },
    door_talk: { at: [240, -40], who: 'guest1', tail: 'right' },
  },
  lines: {
    start: ['nv_talk', '客人快到了，家里还跟仓库一样'],
    start2: ['nan_talk', '你忙你的，我给你加油'],
    not_10: ['nan_talk', '你扫你的，我嗑我的'],
    not_7: ['nv_talk', '福字得贴墙上，先把小广告撕了'],
    not_2: ['nv_talk', '干抹越抹越黑，得先让它起泡'],
    not_3: ['nv_talk', '干拖越拖越花，得先让它起泡'],
    wish_1: ['nv_talk', '有五样东西，去年就该出门了'],
    wish_2: ['nv_talk', '池子里长的啥，客人还当火锅'],
    wish_3: ['nv_talk', '那块地真亮，谁踩谁给我拜年'],
    wish_4: ['nv_talk', '还没喝就躺下仨，架子倒空着'],
    wish_5: ['nv_talk', '墙角滴答滴答，我当是钟'],
    wish_6: ['nv_talk', '客人一抬头，以为咱家通下水'],
    wish_7: ['nv_talk', '年都到了，墙上的福还没到'],
    wish_8: ['nv_talk', '对面喊我，说咱家汤咸了'],
    wish_9: ['nv_talk', '这瓜子壳，咋越扫越多'],
    whole: ['nv_talk', '扫来扫去还在屋里，得扔出门'],
    wiped: ['nan_talk', '别擦我，我不脏'],
    upright: ['nv_talk', '贴正了，人家的福可都是倒着的'],
    late: ['nv_talk', '门铃响了，都先踩着垃圾进吧'],
    win: ['nv_talk', '终于干净了，谁都不许掉渣'],
    win2: ['door_talk', '过年好呀，瓜子放哪'],
  },
  vain: {
    guazi: { dituo: ['nv_talk', '越拖越黏，还带咸味'] },
    before_3: {
      floor_box: {
        mabu: ['nv_talk', '这块擦碗的，擦完地谁还吃饭'],
        saoba: ['nv_talk', '油让你一扫，成地图了'],
      },
    },
    before_5: {
      loushui: { mabu: ['nv_talk', '布一堵喷更高，它认手'], else: ['nv_talk', '滴得我心慌，谁捂一捂'] },
    },
    door_open: {
      pingzi_w: ['nv_talk', '那是酒，还没喝呢'],
      beizi: ['nv_talk', '喜庆的留着，能遮丑'],
    },
    nan_box: {
      saoba: ['nan_talk', '扫我干啥，我又不是壳'],
      qingjieji_s: ['nan_talk', '别喷，我上个月刚洗的'],
      mabu: 'wiped',
      dituo: 'wiped',
    },
    nan: ['nan_talk', '等我嗑完这把就起来'],
    nv: ['nv_talk', '别管我，看看哪儿还脏'],
    before_8: { chuanglian: ['nv_talk', '破成这样，对面都看见咱家吃啥'] },
    door_close: ['nv_talk', '门关着呢，往哪扔'],
    laji: 'whole',
    laji2: 'whole',
    laji3: 'whole',
    laji4: 'whole',
    laji5: 'whole',
    patch: { fu: 'not_7' },
    fu_zheng: 'upright',
    xiwan: ['xiwan_talk', '别催，碗比瓜子难对付'],
    xiwaitai_box: ['nv_talk', '碗不用你管，谁吃的谁洗'],
    brought: ['nv_talk', '不是用在这儿的'],
  },
  steps: [
    { id: 1, tips: '点击打开房门，|拖动五堆垃圾到门外', says: ['nv_talk', '有的还是去年的'] },
    { id: 2, tips: '拖动清洁剂到洗碗池，再|拖动抹布到泡沫', says: ['nv_talk', '原来这池子是白的'] },
    { id: 3, tips: '拖动清洁剂到地上的油，再|拖动拖把到泡沫', says: ['nv_talk', '地板亮得我都想穿袜子滑'] },
    { id: 4, tips: '拖动倒着的瓶子到架子', says: ['nv_talk', '站好了，过年要有过年的样子'] },
    { id: 5, tips: '长按漏水的地方', says: ['nv_talk', '行，不漏了，手也洗了'] },
    { id: 6, tips: '左滑墙上的小广告', says: ['nv_talk', '开锁的贴得比春联还早'] },
    { id: 7, tips: '拖动福字到墙上，再|双击福字', says: ['nv_talk', '福倒了，福到了'] },
    { id: 8, tips: '拖动花被子到破窗帘', says: ['nv_talk', '先挂被子，看着还喜庆'] },
    { id: 9, tips: '上滑沙发上的男人', says: ['xiwan_talk', '我起来还不行吗，碗呢'] },
    { id: 10, tips: '拖动扫把到瓜子壳', says: ['nv_talk', '够炒一盘了，可惜是壳'] },
  ],
  game: {
    room: picture(backdrop('room')),
    chuanglian: group(
      {
        glass: picture('window', { size: 190 }),
        torn: picture(drawProp('curtains', { broken: 1 }), { size: [260, 230] }),
        after_8: picture(drawProp('quilt', { color: 'red' }), { size: [270, 220], hidden }),
      },
      { at: [-60, 150], size: [230, 210] },
    ),
    ad: touched(
      drawProp('sheet', { color: 'yellow' }),
      { at: [112, 195], size: 112 },
      { word: words('开锁\n通下水', { letters: 22, color: '#d8222f' }) },
    ),
    patch: area([120, 130], { at: [112, 195] }),
    fu_zheng: group({ click: group({}), look: fortune({}) }, { at: [112, 195], size: [110, 110], hidden }),
    fu_dao: fortune({ at: [112, 195], angle: 180, hidden }),
    zhiwujia_box: group(
      {
        board: picture('wallShelf', { size: 170 }),
        one: picture('vase', { stands: [-45, 14], size: 44 }),
        after_4: group(
          Object.fromEntries(
            [0, 28, 56].map(x => [`pingzi_z_${x / 28 + 1}`, picture('wineBottle', { stands: [x, 14], size: 34 })]),
          ),
          { hidden },
        ),
      },
      { at: [-285, 225], size: [170, 130] },
    ),
    xiwaitai_box: group(
      {
        sink: picture('sink', { stands: [0, 0], size: 170 }),
        before_9: picture('dishPile', { at: [40, 190], size: 96 }),
        after_9: group(
          Object.fromEntries(
            Array.from({ length: 5 }, (_, i) => [
              `plate${i}`,
              picture('plate', { stands: [46, 148 + i * 9], size: 70 }),
            ]),
          ),
          { hidden },
        ),
        youwu: picture('stain', { at: [-20, 110], size: 120 }),
        paomo: picture('foam', { at: [-20, 115], size: 150, hidden }),
        shine: picture('sparkles', { at: [-20, 120], size: 110, hidden }),
      },
      { at: [-275, -140], size: [160, 190], anchor: [0.5, 0] },
    ),
    drain: picture('pipe', { at: [-150, -45], size: 90 }),
    loushui: touched([112, 130], { at: [-125, -85] }, { leak: picture('leak', { at: [17, -23], size: 74 }) }),
    door_open: picture(drawProp('door', { open: 1 }), { stands: [290, -215], size: 180, hidden }),
    door_close: touched('door', { stands: [290, -215], size: 180 }),
    xiwan: figure(washer, { at: [-190, -330], scale: [-0.6, 0.6], hidden }),
    shafa: picture('sofa', { stands: [70, -340], size: 330 }),
    nan: figure(husband, { at: [70, -350], scale: 0.64 }),
    nan_box: touched([120, 210], { at: [70, -170] }),
    floor_box: area([170, 90], { at: [-60, -410] }),
    youwu_diban: picture('stain', { at: [-60, -412], size: 150 }),
    paomo_diban: picture('foam', { at: [-60, -410], size: 170, hidden }),
    shine_diban: picture('sparkles', { at: [-60, -410], size: 110, hidden }),
    guazi: figure(moving({ shells: 'seeds' }, { animation: 'still', at_not_10: 'hop' }), {
      at: [130, -445],
      scale: 1.3,
    }),
    laji: litter([235, -345], 'rubbishBag'),
    laji2: litter([320, -420], 'icon:banana'),
    laji3: litter([240, -435], 'carton'),
    laji4: litter([-170, -420], 'rubbish'),
    laji5: litter([325, -310], 'can'),
    pingzi_w: carried(
      undefined,
      { at: [30, -420], size: [130, 90] },
      Object.fromEntries(
        [-20, 4, 28].map((y, i) => [`lies${i}`, picture('wineBottle', { at: [i * 12 - 12, y], size: 36, angle: 80 })]),
      ),
    ),
    nv: figure(wife, { at: [-285, -455], scale: 0.64 }),
    after_win2: group(
      Object.fromEntries(
        Array.from({ length: 9 }, (_, i) => {
          const row = Math.floor(i / 3);
          const at = [130 + (i % 3) * 90 - row * 14, -280 - row * 75] as const;
          return [
            `guest${i}`,
            figure(guest((['oldMan', 'oldWoman', 'girl'] as const)[(i + row) % 3]!), { at, scale: 0.5 }),
          ];
        }),
      ),
      { hidden },
    ),
    list: onShelf({
      qingjieji_s: ['sprayBottle', '清洁剂'],
      mabu: ['rag', '抹布'],
      dituo: ['mop', '拖把'],
      fu: ['icon:red-square', '福字', '福'],
      beizi: [drawProp('quilt', { color: 'red' }), '花被子'],
      saoba: ['icon:broom', '扫把'],
    }),
  },
});
