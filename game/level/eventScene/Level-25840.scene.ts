// A rich lady needs a bodyguard, and twelve men in sunglasses have come. The one who is left is afraid of mice.

import { dot, rect, scatter, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { carried, eventScene, touched } from './eventScene.scene.ts';
import { inRows } from './lineup.scene.ts';

const guard = { wears: 'suit', mood: 'neutral' } as const;
const shades = { look: 'sunglasses' } as const;
const hidden = { hidden: true } as const;
const barbell = { icon: 'draw:barbell', at: 'feet', size: 280, dy: -60, ...hidden } as const;
const acts = {
  leaves: { motion: 'run', view: 'side', mood: 'sad' },
  passes: { motion: 'thumbsUp', mood: 'smug' },
} as const;
const [b1, b2, b3, b4, b5, b6, b7, b8, b9, b10, b11, b12] = inRows([3, 4, 5], [-192, 0.46], [-405, 0.55], 690);

/** The bottle of the water dispenser, red with goji berries. */
const tonic = drawing(
  () =>
    shape('-20,-8,0 20,-8,0 50,-30 52,-126,0.4 -52,-126,0.4 -50,-30', '#f59a86') +
    rect(-52, -98, 104, 8, '#e5604f') +
    scatter('-30,-62 -8,-44 16,-66 32,-44 -24,-110 8,-84 30,-110 -4,-20', ([x, y]) => dot(x, y, 8, '#c9253a')),
  () => ({ x: -52, y: -126, width: 104, height: 118 }),
);
const DISPENSER = { stands: [290, -655] } as const;
const WARDROBE = { stands: [288, -205], size: [165, 420] } as const;

export default eventScene({
  id: 25840,
  name: '十二个保镖面试',
  title: '十二个保镖，只留一个',
  loses: { seconds: 150 },
  levelType: '动脑',
  view: { at: [0, 60], width: 740 },
  bubbles: {
    fupo_talk: { at: [-150, 137], mood: 'happy' },
    baobiao_talk: { at: [110, 60], who: 'b12' },
  },
  lines: {
    shaven: ['fupo_talk', '胡子一刮，还是没到我腰'],
    start: ['fupo_talk', '十二个都戴墨镜，我选谁呀'],
    start2: ['baobiao_talk', '选我，我啥都不怕'],
    wish_1: ['fupo_talk', '刷锅的老是丢，谁嘴里有锈味'],
    wish_2: ['fupo_talk', '有人脚底发飘，穿堂风都躲'],
    wish_3: ['fupo_talk', '我的包可沉，里头全是发票'],
    wish_5: ['fupo_talk', '手脚都快，不知道舌头灵不灵'],
    wish_6: ['fupo_talk', '有一个，胡子比个子长得快'],
    wish_7: ['fupo_talk', '硬汉好找，心软的我哄不过来'],
    wish_4: ['fupo_talk', '光喝白水，看不出谁上火'],
    wish_8: ['fupo_talk', '谁老冲着我的包偷偷笑'],
    late: ['fupo_talk', '选累了，我自己保护自己吧'],
    win: ['baobiao_talk', '妈呀，有老鼠'],
    win2: ['fupo_talk', '别怕，以后我保护你'],
  },
  steps: [
    {
      id: 1,
      gone: true,
      tips: '双击打开柜门，|拖动钢丝球给保镖们',
      says: ['fupo_talk', '钢丝球是刷糊锅的，谁让你吃了'],
    },
    { id: 2, gone: true, tips: '拖动吹风机给保镖们', says: ['fupo_talk', '风一吹就跑的，不要'] },
    {
      id: 3,
      gone: true,
      tips: '拖动杠铃给保镖们',
      says: [
        ['fupo_talk', '杠铃都拿不动，咋拿我的包'],
        ['baobiao_talk', '我行，就是那块奶酪能拿走吗'],
      ],
    },
    { id: 4, tips: '拖动枸杞到饮水机，|拖动水桶给保镖们', says: ['fupo_talk', '喝口枸杞水头顶就冒烟，不要'] },
    { id: 5, gone: true, tips: '拖动红绳给保镖们', says: ['fupo_talk', '舌头给绳子打结都不会，不要'] },
    { id: 6, gone: true, tips: '拖动卷尺给保镖们', says: ['fupo_talk', '量完一米三，胡子还是画的'] },
    { id: 7, gone: true, tips: '拖动诗集给保镖们', says: ['fupo_talk', '床前明月光，你哭啥'] },
    { id: 8, gone: true, tips: '上滑打开包包，|拖动手机给保镖们', says: ['fupo_talk', '自拍比我还久的，都不要'] },
  ],
  vain: {
    herself: ['fupo_talk', '考他们，又不是考我'],
    b12: [
      ['baobiao_talk', '我啥都不怕', 1.5],
      ['baobiao_talk', '地上那块奶酪先拿走，会招那个'],
    ],
    b6: { tixudao: 'shaven', else: ['fupo_talk', '他说三十八了，还在换牙'] },
    b5: ['fupo_talk', '问他话，他舌头直打结'],
    b7: ['fupo_talk', '墨镜里进沙子了？下雨呢'],
    b8: ['fupo_talk', '别老侧脸，我看见你了'],
    b1: ['fupo_talk', '嘴里嘎吱响，嚼啥呢'],
    b2: ['fupo_talk', '我打个喷嚏，你退三步'],
    nailao: ['baobiao_talk', '拿走拿走，会招那个的'],
    tixudao: 'shaven',
    after_6: { tixudao: ['fupo_talk', '画胡子的都走了，刮谁呀'] },
    zheng: ['fupo_talk', '保镖证谁没有，我家狗有两张'],
    baobiao: { gouqi: ['fupo_talk', '一杯算啥，得来一桶'], else: ['fupo_talk', '光看看不出来，得考考'] },
    houpai_box: { gouqi: ['fupo_talk', '一杯算啥，得来一桶'] },
    shuitong_t: ['fupo_talk', '白水喝不倒人，得加点料'],
    door_open: ['fupo_talk', '那都是我的衣服，别看'],
  },
  sounds: { mouse: { sound: 'boing' } },
  game: {
    room: picture(backdrop('livingRoom')),
    fupo: figure(
      person('beauty', {
        hair: 'curly',
        color: 'purple',
        mood: 'smug',
        slots: { pearls: { look: 'necklace' }, rings: { look: 'earrings' } },
        acts: { brave: { motion: 'handsOnHips', mood: 'happy' } },
      }),
      { at: [-262, -228], scale: 0.86 },
    ),
    // Only as far as she is seen above the men, who answer for themselves.
    herself: area([180, 280], { at: [-262, 104], through: true }),
    baobao_open: picture('icon:handbag', { at: [-330, -38], size: 96, angle: 20, hidden: true }),
    phone: carried('phone', { at: [-325, 32], size: 54, reach: [90, 110], hidden: true }),
    baobao_box: touched('icon:handbag', { at: [-330, -38], size: 96 }),
    door_open: picture(drawProp('wardrobe', { open: 1 }), { ...WARDROBE, hidden: true }),
    gangsiqiu: carried(drawProp('wool', { color: 'grey' }), { at: [285, 110], size: 96, hidden: true }),
    door_close: touched('wardrobe', WARDROBE),
    baobiao: group({
      b1: figure(
        person('man', {
          ...guard,
          slots: { shades, wool: { icon: 'draw:wool', color: 'grey', at: 'handRight', size: 110, ...hidden } },
          acts: { ...acts, found: { motion: 'eat', mood: 'joy', shows: ['wool'], hides: ['shades'] } },
        }),
        b1,
      ),
      b2: figure(
        person('man', {
          ...guard,
          hair: 'slick',
          slots: { shades },
          acts: { ...acts, found: { motion: 'float', mood: 'scared', hides: ['shades'] } },
        }),
        b2,
      ),
      b3: figure(
        person('man', {
          ...guard,
          hair: 'balding',
          slots: { shades, barbell },
          acts: {
            ...acts,
            found: { motion: 'shake', pose: 'crouch', mood: 'dizzy', shows: ['barbell'], hides: ['shades'] },
          },
        }),
        b3,
      ),
      b4: figure(
        person('man', {
          ...guard,
          hair: 'spiky',
          slots: { shades, steam: { icon: 'draw:steam', at: 'head', size: 150, ...hidden } },
          acts: { ...acts, found: { motion: 'shake', mood: 'dizzy', shows: ['steam'], hides: ['shades'] } },
        }),
        b4,
      ),
      b5: figure(
        person('man', {
          ...guard,
          hair: 'none',
          slots: { shades, string: { icon: 'draw:rope', color: 'red', at: 'face', dy: 50, size: 90, ...hidden } },
          acts: { ...acts, found: { motion: 'shake', mood: 'worried', shows: ['string'], hides: ['shades'] } },
        }),
        b5,
      ),
      b6: figure(
        person('boy', {
          ...guard,
          hair: 'slick',
          slots: {
            shades,
            beard: { look: 'moustache', color: 'black' },
            tape: { icon: 'draw:tapeMeasure', at: 'handRight', size: 120, ...hidden },
          },
          acts: {
            ...acts,
            found: { motion: 'cry', mood: 'cry', shows: ['tape'], hides: ['shades', 'beard'] },
            leaves: { ...acts.leaves, hides: ['beard'] },
          },
        }),
        b6,
      ),
      b7: figure(
        person('man', {
          ...guard,
          slots: { shades, book: { icon: 'open-book', at: 'handRight', size: 110, ...hidden } },
          acts: { ...acts, found: { motion: 'cry', mood: 'cry', shows: ['book'], hides: ['shades'] } },
        }),
        b7,
      ),
      b8: figure(
        person('man', {
          ...guard,
          hair: 'curly',
          slots: { shades, phone: { icon: 'draw:phone', at: 'handRight', size: 90, ...hidden } },
          acts: { ...acts, found: { motion: 'wave', mood: 'kiss', shows: ['phone'], hides: ['shades'] } },
        }),
        b8,
      ),
      b9: figure(
        person('man', {
          ...guard,
          hair: 'slick',
          slots: { shades, barbell },
          acts: {
            ...acts,
            found: { motion: 'shake', pose: 'crouch', mood: 'cry', shows: ['barbell'], hides: ['shades'] },
          },
        }),
        b9,
      ),
      b10: figure(
        person('man', {
          ...guard,
          hair: 'messy',
          slots: { shades },
          acts: { ...acts, found: { motion: 'float', mood: 'dizzy', hides: ['shades'] } },
        }),
        b10,
      ),
      b11: figure(
        person('man', {
          ...guard,
          hair: 'topknot',
          slots: { shades, phone: { icon: 'draw:phone', at: 'handRight', size: 90, ...hidden } },
          acts: { ...acts, found: { motion: 'wave', mood: 'wink', shows: ['phone'], hides: ['shades'] } },
        }),
        b11,
      ),
      b12: figure(
        person('man', {
          ...guard,
          slots: { shades },
          acts: { ...acts, afraid: { motion: 'scared', mood: 'scared', hides: ['shades'] } },
        }),
        b12,
      ),
    }),
    baobiao_box: area([720, 370], { at: [0, -245], through: true }),
    houpai_box: area([390, 200], { at: [10, 80], through: true }),
    dianchuifeng: carried('hairDryer', { at: [-310, -490], size: 104 }),
    juzhong: carried('barbell', { at: [-160, -490], size: 150 }),
    hongsheng: carried(drawProp('rope', { color: 'red' }), { at: [-10, -490], size: 100 }),
    juangchi_s: carried('tapeMeasure', { at: [-320, -605], size: 100 }),
    tixudao: carried('icon:razor', { at: [-220, -605], size: 84 }),
    book: carried('icon:blue-book', { at: [-125, -605], size: 76 }),
    gouqi: carried('goji', { at: [-20, -605], size: 104 }),
    zheng: carried(drawProp('certificate', { text: '保镖证' }), { at: [125, -605], size: 110 }),
    nailao: carried('icon:cheese-wedge', { at: [135, -490], size: 84 }),
    shuitong_t: picture('waterDispenser', { ...DISPENSER, size: [110, 230] }),
    yinshuiji: picture(drawProp('waterDispenser', { empty: 1 }), { ...DISPENSER, size: [110, 150], hidden: true }),
    shuitong_y: carried(tonic, { at: [290, -466], size: 84, hidden: true }),
    mouse: picture('mouse', { at: [430, -380], size: 120, hidden: true }),
  },
});
