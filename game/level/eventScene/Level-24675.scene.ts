// The air conditioner is as cold as it can be, and nobody finds the remote.
// So he needs something to cover himself: all that is in the flat.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, outfit, person } from '../../../art/index.ts';
import { area, backdrop, figure, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';

const hidden = { hidden: true } as const;
/** Open, seen from above. */
const pizzaBox = drawing(
  () => rect(0, 0, 110, 110, '#c99760', 8) + rect(9, 9, 92, 92, '#f1d9b0', 5),
  () => ({ x: 0, y: 0, width: 110, height: 110 }),
);

const CUPBOARD = { stands: [125, -130], size: [130, 220] } as const;
const WARDROBE = { stands: [290, -130], size: [160, 370] } as const;

export default eventScene({
  id: 24675,
  name: '沙发也能当被子',
  title: '盖被子将温度升到25°C',
  loses: { seconds: 150 },
  levelType: '动脑',
  view: { at: [-20, -500], width: 700 },
  bubbles: { nan_talk: { at: [-235, -470] } },
  lines: {
    start: ['nan_talk', '冻死了，快给我床被子'],
    start2: ['nan_talk', '空调开到底了，遥控器找不着了'],
    not_12: ['nan_talk', '先把沙发搬空，都给我盖上'],
    not_64: ['nan_talk', '箱子里不是还有床被子吗'],
    late: ['nan_talk', '完了，我冻成冰棍了，别舔'],
    win: ['nan_talk', '终于暖和了，咦，我躺着啥了'],
    win2: ['nan_talk', '遥控器呀，那帮我开低点，热'],
  },
  steps: [
    { id: 59, tips: '拖动红衣服给男人', says: ['nan_talk', '还冷'] },
    { id: 60, tips: '拖动蓝衣服给男人', says: ['nan_talk', '再来'] },
    { id: 58, tips: '拖动紫衣服给男人', says: ['nan_talk', '这是我老婆的吧，不管了'] },
    { id: 57, tips: '拖动塑料袋给男人', says: ['nan_talk', '塑料袋也挡风，就是一动就响'] },
    { id: 61, tips: '拖动狗的衣服给男人', says: ['nan_talk', '借我穿会，回头还你骨头'] },
    { id: 5, tips: '点击打开衣柜，|拖动被子给男人', says: ['nan_talk', '终于有床正经被子了'] },
    { id: 62, tips: '点击打开衣柜，|拖动风衣给男人', says: ['nan_talk', '风衣，挡风的'] },
    { id: 63, tips: '点击打开衣柜，|拖动红裙子给男人', says: ['nan_talk', '我老婆结婚那件，穿上真暖和'] },
    { id: 7, tips: '拖动电脑给男人', says: ['nan_talk', '电脑发烫，正好'] },
    { id: 6, tips: '拖动桌布给男人', says: ['nan_talk', '有股红烧肉味'] },
    { id: 11, tips: '双击打开橱柜，|拖动锅给男人', says: ['nan_talk', '锅里还有昨天的汤，热乎'] },
    { id: 16, tips: '拖动财神画给男人', says: ['nan_talk', '财神爷保佑我别感冒'] },
    { id: 17, tips: '拖动地毯给男人', says: ['nan_talk', '地毯也是毯'] },
    { id: 65, tips: '右滑打开行李箱，|拖动小被子给男人', says: ['nan_talk', '出差从酒店，不，从家带的'] },
    { id: 64, tips: '拿走小被子，|拖动行李箱给男人', says: ['nan_talk', '箱子关严点，漏风'] },
    { id: 19, tips: '拖动剪刀到抱枕，|拖动抱枕给男人', says: ['nan_talk', '剪开才知道，里面是羽绒的'] },
    { id: 13, tips: '上滑打开披萨盒，|拖动披萨盒给男人', says: ['nan_talk', '好大一张暖宝宝，还带芝士'] },
    { id: 12, tips: '拿走沙发上的东西，|拖动沙发给男人', says: ['nan_talk', '沙发也是被，就是腿多'] },
  ],
  sounds: { cut: { sound: 'scratch' } },
  vain: {
    jiandao: ['nan_talk', '剪刀不能盖，看看哪儿缝住了'],
    remote: ['nan_talk', '啥东西硌着我，冷得不想翻身'],
    kongtiao: ['nan_talk', '够不着，遥控器也不知道在哪'],
    yijia: ['nan_talk', '那几件是夏天的，越盖越凉'],
    yigui_open: ['nan_talk', '厚的都给我，短袖就算了'],
    shafa_baozhen: ['nan_talk', '抱枕缝在沙发上，得剪开'],
    gou: ['nan_talk', '狗不能盖，它会跑'],
    nan_box: ['nan_talk', '别挪我，一动就漏风'],
    else: [
      ['nan_talk', '屋里搬得动的，都往我身上盖'],
      ['nan_talk', '还冷，接着盖'],
    ],
  },
  game: {
    room: picture(backdrop('room', 'night')),
    kongtiao: picture(drawProp('airConditioner', { on: 1 }), { at: [70, 255], size: 240 }),
    wendu: words('7度', { letters: 64, color: '#4f8fe0', rim: '#ffffff', rimWidth: 8 }, { at: [70, 140] }),
    caishenye: carried(
      'scrollPainting',
      { at: [-135, 255], size: 120 },
      { god: picture(portrait(person('official', { color: 'red', mood: 'joy' })), { size: 76 }) },
    ),
    yijia: picture(drawProp('clothesRack', { full: 0 }), { stands: [-265, -140], size: [220, 330] }),
    yicha_yifu1: carried(outfit('tshirt', { color: 'red' }), { at: [-335, 105], size: 92 }),
    yicha_yifu2: carried(outfit('tshirt', { color: 'blue' }), { at: [-265, 105], size: 92 }),
    yicha_yifu4: carried(outfit('sundress', { color: 'purple' }), { at: [-195, 90], size: 84 }),
    yicha_yifu3: carried('plasticBag', { at: [-265, -35], size: 84 }),
    yigui_open: picture(drawProp('wardrobe', { open: 1 }), { ...WARDROBE, ...hidden }),
    beizi_yigui: carried('quilt', { at: [290, -60], size: 130, ...hidden }),
    yifu1_yigui: carried(outfit('trenchCoat'), { at: [252, 110], size: 80, ...hidden }),
    yifu2_yigui: carried(outfit('evening', { color: 'red' }), { at: [330, 110], size: 74, ...hidden }),
    yigui_door_close: touched('wardrobe', WARDROBE),
    chugui_open: picture(drawProp('cupboard', { open: 1, inside: [] }), { ...CUPBOARD, ...hidden }),
    chuju: carried('pot', { at: [125, 10], size: 100, ...hidden }),
    chufang_door: touched('cupboard', CUPBOARD),
    zhuozi: picture('table', { stands: [-40, -225], size: 230 }),
    desk_bu: carried('tablecloth', { at: [-40, -110], size: 210 }),
    tv: carried('computer', { stands: [-40, -101], size: 120 }),
    shafa: carried(drawProp('sofa', { color: 'orange' }), { stands: [-215, -330], size: 280 }),
    shafa_baozhen: touched([100, 80], { at: [-285, -225] }, { look: picture('pillow', { size: 96 }) }),
    pisa_box: carried(
      pizzaBox,
      { at: [-165, -225], size: 104, ...hidden },
      { pizza: picture('icon:pizza', { size: 74 }) },
    ),
    pisa_gaizi: touched('carton', { at: [-165, -225], size: 104 }),
    gou: picture('dog', { stands: [100, -345], size: 150 }),
    gou_yifu: carried(outfit('tshirt', { color: 'orange' }), { at: [95, -285], size: 84 }),
    gap: carried(drawProp('suitcase', { open: 1, inside: [] }), { stands: [280, -370], size: 115, ...hidden }),
    beizi_gap: carried('quilt', { at: [280, -300], size: 96, ...hidden }),
    gap_top: touched('suitcase', { stands: [285, -370], size: 130 }),
    maotang: carried('carpet', { at: [0, -600], size: 520 }),
    jiandao: carried('icon:scissors', { at: [320, -450], size: 92 }),
    remote: touched([100, 80], { at: [-100, -618] }, { look: picture('remote', { size: 60, angle: 80 }) }),
    shafa_baozhen_po: carried(
      'pillow',
      { at: [-285, -225], size: 96, reach: [100, 80], ...hidden },
      { down: picture('icon:feather', { at: [22, 26], size: 54 }) },
    ),
    nan: figure(
      person('man', {
        wears: 'shorts',
        color: 'white',
        mood: 'cold',
        pose: 'lie',
        idle: 'freezes',
        acts: { warm: { motion: 'still', mood: 'happy' }, freezes: 'shake' },
      }),
      { at: [-60, -680], scale: 0.72 },
    ),
    after_late: picture('iceBlock', { at: [-60, -580], size: [430, 190], opacity: 170, ...hidden }),
    nan_box: area([420, 170], { at: [-60, -570] }),
  },
});
