// A consort sells the emperor's things second-hand, and her courier is still there
// when he comes. He brings her a vase that he has just bought, and it looks like hers.

import { line, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture, words } from '../../../workshop/kit/index.ts';
import { DOOR, door, doorScene } from './doorCheck.scene.ts';

/**
 * Carried by the slots, words and figures that start out of sight. The shorthand form ties the
 * constant to the name of the option.
 */
const hidden = true;
/** A folded length of yellow silk. */
const silk = drawing(
  () =>
    rect(4, 0, 112, 30, '#d98f1c', 14) +
    rect(0, 12, 120, 66, '#ffc533', 8) +
    line('26,18 18,72', '#f3a81f', 5) +
    line('50,18 46,72', '#f3a81f', 5) +
    line('74,18 76,72', '#f3a81f', 5) +
    line('98,18 104,72', '#f3a81f', 5) +
    [6, 22, 38, 54, 70, 86, 102].map(x => line(`${x + 4},80 ${x + 4},94`, '#d8342c', 6)).join(''),
  () => ({ x: 0, y: 0, width: 120, height: 98 }),
);

/**
 * She has no clothes of her own, because step 11 changes the whole outfit from overalls to palace
 * dress; the gold flats are set on the person and go with both. Step 12 adds the cape over the
 * dress without removing anything. At step 13 the headphones make room for the phoenix hat, which
 * is what the dragged crown becomes on her head. At win2, her own line, she turns shy.
 */
const consort = person('consort', {
  wears: 'nothing',
  shoes: 'flats',
  shoeColor: 'gold',
  mood: 'worried',
  slots: {
    before_11: { wear: 'overalls', color: 'red' },
    after_11: { wear: 'palace', color: 'purple', hidden },
    after_12: { look: 'cape', color: 'gold', hidden },
    before_13: { look: 'headphones' },
    after_13: { look: 'phoenixHat', hidden },
  },
  acts: {
    at_11: { motion: 'lookAround', mood: 'neutral' },
    at_12: { motion: 'handsOnHips', mood: 'happy' },
    at_13: { motion: 'nod', mood: 'smug' },
    at_win: { motion: 'bow', mood: 'happy' },
    at_win2: { motion: 'still', mood: 'shy' },
    at_lose: { motion: 'pray', mood: 'cry' },
  },
});
/**
 * Unlike the consort he keeps his overalls for good: step 9 only swaps the helmet for a cape. The
 * package is in an unnumbered slot and stays in his hand, which the line of step 9 relies on when
 * it explains the box away. The win3 page places this same person again, so changes here show
 * there too.
 */
const courier = person('man', {
  wears: 'overalls',
  color: 'red',
  mood: 'worried',
  slots: {
    before_9: { look: 'builderHat' },
    bao: { icon: 'package', at: 'handLeft', size: 110 },
    after_9: { look: 'cape', color: 'gold', hidden },
  },
  acts: { at_9: { motion: 'still', mood: 'neutral' } },
});
/**
 * Placed twice, as ta on the start page and as the hidden guest at the door. The vase has no step
 * number, so he carries it in both places, and the story depends on that: he announces it at the
 * start and gives it at win.
 */
const emperor = person('emperor', {
  mood: 'joy',
  slots: { hat: { look: 'emperorHat' }, ping: { icon: 'amphora', at: 'handLeft', size: 130 } },
  acts: {
    at_come: { motion: 'walk', mood: 'joy' },
    at_win: { motion: 'give', mood: 'joy' },
    at_lose: { motion: 'argue', mood: 'angry' },
  },
});
/**
 * A person of his own for the win3 page, because here the left hand holds a phone where the other
 * emperor has the vase. The hat is repeated so that he is recognised as the same man.
 */
const buyer = person('emperor', {
  mood: 'love',
  slots: { hat: { look: 'emperorHat' }, ji: { icon: 'mobile-phone', at: 'handLeft', size: 90 } },
  acts: { animation: { motion: 'talk', mood: 'love' } },
});
/**
 * For the lose2 page only. He sits with empty hands at the same x as the smaller carton, -20, so
 * moving either one alone would take him off his seat.
 */
const sitter = person('emperor', {
  mood: 'bored',
  slots: { hat: { look: 'emperorHat' } },
  acts: { animation: { motion: 'still', pose: 'sit', mood: 'bored' } },
});
/**
 * A silent onlooker on the lose2 page. Without acts he simply keeps the shocked mood.
 */
const minister = person('official', { mood: 'shocked', slots: { beard: { look: 'longBeard', color: 'grey' } } });

/**
 * Twelve lengths of silk serve 14 steps, since 10 is a double tap and 13 takes the crown. The
 * crown lies behind step 10 and goes on last, after 11 and 12, so its step needs both branches
 * done. Its area covers her upper body, y -210 to 20, while the silk may land on nearly all of
 * her, -415 to -15. Step 1 has no `was`: the room holds both banner texts as old_1 and new_1.
 * Lines in talk4 belong to ta, who stands only on the start, win3 and lose2 pages, so such a line
 * needs a page of its own name.
 */
export default doorScene({
  id: 28869,
  name: '妃子的秘密客人',
  title: '用黄绸盖好再开门',
  levelType: '动脑',
  view: { at: [-20, -60], width: 750 },
  bubbles: {
    talk1: { at: [-225, 70], who: 'mainSk' },
    talk2: { at: [230, 95], who: 'guest', tail: 'right' },
    talk3: { at: [10, 55], who: 'xiaoge' },
    talk4: { at: [-20, 110], who: 'ta' },
  },
  lines: {
    start: ['talk4', '朕淘了个二手花瓶，送爱妃去'],
    start2: ['talk1', '完了，皇上不知道我卖他东西'],
    start3: ['talk3', '娘娘，先把黄绸盖上，还有我'],
    no_11: ['talk1', '先换身衣裳，哪有娘娘穿工服的'],
    no_12: ['talk1', '先披好黄绸，再戴凤冠'],
    not_14: ['talk1', '先别开，还有露馅的'],
    win: ['talk2', '爱妃，这花瓶跟你以前那个真像'],
    win2: ['talk1', '就是那，不是，真巧'],
    win3: ['talk4', '龙椅丢了，巧了，这店有把一样的'],
    nearly: ['talk2', '爱妃，布没盖严，朕都认出来了'],
    lose_10: ['talk2', '爱妃，朕送你的凤冠呢'],
    lose_11: ['talk2', '爱妃，你这身工服朕没见过'],
    lose_12: ['talk2', '爱妃，朕送你的凤冠呢'],
    lose_13: ['talk2', '爱妃，朕送你的凤冠呢'],
    lose: ['talk2', '爱妃，你背着朕开店呢'],
    lose2: ['talk4', '龙椅卖了，今天坐纸箱上朝'],
  },
  vain: { old_10: ['talk1', '这箱是退货，先拆开看看'] },
  tray: { what: silk, count: 12, size: 96 },
  room: {
    palace: picture(backdrop('room'), { tint: '#ffdfe8' }),
    men: door('palaceGate'),
    jia: picture('wallShelf', { at: [-60, 150], size: 300 }),
    pai: picture('banner', { at: [-70, 315], size: 240 }),
    old_1: words('全场包邮', { letters: 38, color: '#ffe08a' }, { at: [-70, 315] }),
    new_1: words('全场保佑', { letters: 38, color: '#ffe08a' }, { at: [-70, 315], hidden }),
  },
  scene: {
    mainSk: figure(consort, { at: [-225, -420], scale: 0.88 }),
    xiaoge: figure(courier, { at: [10, -420], scale: 0.85 }),
    guest: figure(emperor, { at: [230, -420], scale: 0.92, hidden }),
  },
  things: { fengguan: { what: 'icon:crown', at: [45, 225], size: 90, behind: 10 } },
  pages: {
    start: {
      jie: picture(backdrop('ancientStreet')),
      ta: figure(emperor, { at: [-20, -420], scale: 1 }),
    },
    win3: {
      dian: picture(backdrop('palace', 'day', ['throne'])),
      longyi: picture('carton', { stands: [0, -250], size: 400 }),
      ta: figure(buyer, { at: [-20, -420], scale: 1 }),
      xiaoge: figure(courier, { at: [220, -420], scale: 0.85 }),
    },
    lose2: {
      dian: picture(backdrop('palace', 'day', ['throne'])),
      longyi: picture('carton', { stands: [0, -250], size: 400 }),
      xiang: picture('carton', { stands: [-20, -430], size: 220 }),
      ta: figure(sitter, { at: [-20, -390], scale: 1 }),
      chen: figure(minister, { at: [220, -420], scale: 0.85 }),
    },
  },
  steps: [
    { id: 1, tips: '拖动黄绸到横幅', says: '全场包邮，改成全场保佑', area: [230, 110, { at: [-70, 315] }] },
    {
      id: 2,
      tips: '拖动黄绸到大纸箱',
      says: '箱子盖块布，皇上管它叫茶几',
      on: [-315, -455],
      size: 130,
      was: 'carton',
      now: drawProp('table', { cloth: '#ffc533' }),
    },
    {
      id: 3,
      tips: '拖动黄绸到小包裹',
      says: '这是鼓，千万别敲，里面是碗',
      on: [-180, 165],
      size: 90,
      was: 'icon:package',
      now: 'icon:long-drum',
    },
    {
      id: 4,
      tips: '拖动黄绸到胶带',
      says: '胶带缠块绸子，就是玉镯',
      on: [-70, 165],
      size: 80,
      was: 'tape',
      now: 'bracelet',
    },
    {
      id: 5,
      tips: '拖动黄绸到发货单',
      says: '发货单卷起来，像圣旨',
      at: [-290, 210],
      size: 100,
      was: 'icon:receipt',
      now: 'icon:scroll',
    },
    {
      id: 6,
      tips: '拖动黄绸到电动车',
      says: '电动车，宫里叫汗血宝马',
      on: [135, -455],
      size: 150,
      was: 'icon:motor-scooter',
      now: 'icon:carousel-horse',
    },
    {
      id: 7,
      tips: '拖动黄绸到钱袋',
      says: '钱袋缝个边，就是枕头',
      on: [-110, -460],
      size: 90,
      was: 'icon:money-bag',
      now: 'pillow',
    },
    {
      id: 8,
      tips: '拖动黄绸到手机',
      says: '手机擦亮点，就是铜镜',
      at: [155, 270],
      size: 100,
      was: 'icon:mobile-phone',
      now: 'icon:mirror',
      moves: 'swing',
    },
    {
      id: 9,
      tips: '拖动黄绸给快递小哥',
      says: ['talk3', '我是大侠，这箱子是盘缠'],
      area: [160, 390, { at: [10, -230] }],
    },
    {
      id: 11,
      tips: '拖动黄绸给娘娘',
      says: '工服换宫服，就差一个字',
      area: [180, 400, { at: [-225, -215] }],
    },
    {
      id: 12,
      tips: '再拖动一块黄绸给娘娘',
      says: '披上更贵气，头上还空着',
      area: [180, 400, { at: [-225, -215] }],
      after: 11,
    },
    {
      id: 13,
      tips: '双击打开退货箱，|拖动凤冠给娘娘',
      says: '现在本宫谁也不认识',
      area: [130, 230, { at: [-225, -95] }],
      takes: 'fengguan',
      after: 12,
    },
    {
      id: 10,
      tips: '双击打开退货箱',
      by: 'double',
      on: [45, 165],
      size: 110,
      was: 'carton',
      now: drawProp('carton', { open: 1, inside: [] }),
      says: '退货的凤冠，嫌沉，我不嫌',
    },
    { id: 14, tips: '最后拖动黄绸到门', area: DOOR },
  ],
});
