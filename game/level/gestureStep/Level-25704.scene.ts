// A parcel station in a mess, and its price has lost its point. She has two minutes, and what comes then is not a customer.

import { oval, rect, repeat } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import {
  area,
  backdrop,
  figure,
  group,
  onShelf,
  picture,
  shape,
  story,
  timeLabel,
  window,
  words,
} from '../../../workshop/kit/index.ts';

const hidden = true;

const girl = person('woman', {
  hair: 'ponytail',
  wears: 'overalls',
  color: 'blue',
  mood: 'worried',
  slots: {
    kouzhao2: { look: 'mask', hidden },
    spray: { icon: 'draw:sprayBottle', at: 'handRight', size: 90, hidden },
    rag: { icon: 'draw:rag', at: 'handRight', size: 80, hidden },
    duster: { icon: 'draw:featherDuster', at: 'handRight', size: 140, hidden },
    broom: { icon: 'broom', at: 'handRight', size: 170, hidden },
  },
  acts: {
    animation: { motion: 'idle', mood: 'worried' },
    at_start2: { motion: 'scared', mood: 'scared' },
    at_1: { motion: 'happy', mood: 'happy' },
    at_2: { motion: 'point', mood: 'evil', shows: ['spray'] },
    at_3: { motion: 'idle', mood: 'shy', hides: ['rag', 'spray', 'duster', 'broom'] },
    at_4: { motion: 'wipe', mood: 'happy', shows: ['rag'], hides: ['spray', 'duster', 'broom'] },
    at_5: { motion: 'wipe', mood: 'happy', shows: ['duster'], hides: ['rag', 'spray', 'broom'] },
    at_6: { motion: 'wipe', mood: 'happy', shows: ['broom'], hides: ['rag', 'spray', 'duster'] },
    at_8: { motion: 'wave', mood: 'joy', hides: ['rag', 'spray', 'duster', 'broom'] },
    at_9: { motion: 'pull', mood: 'angry', hides: ['rag', 'spray', 'duster', 'broom'] },
    at_10: { motion: 'happy', mood: 'happy', hides: ['rag', 'spray', 'duster', 'broom'] },
    at_win: { motion: 'happy', mood: 'joy', hides: ['rag', 'spray', 'duster', 'broom'] },
    at_win2: { motion: 'faint', mood: 'dizzy', hides: ['rag', 'spray', 'duster', 'broom'] },
  },
});
const customer = person('oldMan', { mood: 'angry', acts: { animation: { motion: 'argue', mood: 'angry' } } });
const courier = person('worker', {
  mood: 'happy',
  acts: { animation: { motion: 'wave', mood: 'happy' } },
});
const board = drawing(
  () => rect(0, 0, 250, 150, '#8a5a3c', 14) + rect(10, 10, 230, 130, '#fff6e3', 8),
  () => ({ x: 0, y: 0, width: 250, height: 150 }),
);
const rack = drawing(
  () => rect(0, 0, 220, 470, '#a8744c', 12) + rect(10, 10, 200, 450, '#f6e3c5', 6),
  () => ({ x: 0, y: 0, width: 220, height: 470 }),
);
/** As wide as the shop's counter. */
const grime = drawing(
  () =>
    rect(0, 0, 588, 150, '#94795a', 8) +
    [
      [70, 40, 46],
      [190, 96, 38],
      [330, 50, 52],
      [440, 104, 34],
      [530, 44, 30],
    ]
      .map(([x, y, r]) => oval(x!, y!, r!, r! * 0.6, '#7b6247'))
      .join(''),
  () => ({ x: 0, y: 0, width: 588, height: 150 }),
);
/** Scans the parcels that people take away. */
const checker = drawing(
  () =>
    rect(40, 70, 20, 54, '#8f97ad') +
    rect(16, 118, 68, 14, '#5b6178', 6) +
    rect(0, 0, 100, 78, '#4a5578', 12) +
    rect(9, 9, 82, 60, '#e3f4fb', 6) +
    repeat(8, i => rect(20 + i * 8, 18, i % 3 === 0 ? 5 : 3, 42, '#2c2238')) +
    rect(13, 36, 74, 5, '#f2303f', 2),
  () => ({ x: 0, y: 0, width: 100, height: 132 }),
);
const price = (text: string, y: number, color: string) =>
  words(text, { letters: 48, color }, { at: [0, y], size: [210, 60] });

/** The door, and the floor in front of it. */
const DOORWAY = shape([-190, 165], [190, 165], [190, -165], [-30, -165], [-30, -375], [-190, -375]);

export default story({
  id: 25704,
  name: '快递站大作战',
  title: '帮美女搞好大扫除',
  loses: { seconds: 120 },
  levelType: '动脑',
  view: { at: [0, -100], width: 740 },
  sounds: { e1: { sound: 'page' }, e2: { sound: 'swipe' }, e3: { sound: 'drop' } },
  bubbles: {
    talkNv: { at: [-20, 20], who: 'nv' },
    talkMen: { at: [-200, 130], who: ['before_1', 'doorOpen', 'doubleClick6'], mood: 'angry' },
    talkSong: { at: [-200, 130], who: 'who', mood: 'happy' },
  },
  lines: {
    wish_8: ['talkNv', '外面都等急了，得有人去笑一笑'],
    wish_7: ['talkNv', '门口得有个站岗的，还不要工资'],
    start: ['talkMen', '取个快递一百块，你咋不去抢'],
    start2: ['talkNv', '完了，小数点掉了，快收拾'],
    no_1: ['talkNv', '先把价格改好，我再过去'],
    not_2: ['talkNv', '味儿太大，先给我个口罩'],
    mask: ['talkNv', '戴上了，现在谁也不认识我'],
    win: ['talkNv', '干干净净，今天可以早点下班'],
    win2: ['talkSong', '隔壁突然全是灰，三百件都归你'],
    late: ['talkMen', '还没收拾好呀，我去隔壁取'],
  },
  vain: {
    zhanglang: ['talkNv', '这只小强有工牌，普通办法不走'],
    move4: ['talkNv', '抹布给我，它自己不会擦'],
    move5: ['talkNv', '掸子给我，鸡毛又不会自己飞'],
    move7: ['talkNv', '放门口去，让它站岗'],
    before_1: { ASlide1: ['talkNv', '小数点呢，把价格拨一拨'] },
    moveRole: ['talkNv', '我在这呢，要我去哪'],
    jiazi: ['talkNv', '小的放上面，大的压底下'],
    before_9: { ads: ['talkNv', '贴太高了，得我自己过去撕'] },
    before_8: { doorOpen: ['talkNv', '外面排着队呢，我得去招呼一声'] },
    nv: { brought: ['talkNv', '这个我用不上，别耽误时间'] },
    else: ['talkNv', '快点快点，门外都等急了'],
  },
  steps: [
    { id: 1, tips: '滑动告示的价格修改价格', says: ['talkNv', '这下不一样了，一块钱一件'] },
    { id: 2, tips: '拖动口罩给女孩，随后|拖动杀虫剂给女孩', says: ['talkNv', '它走了，工牌都没交'] },
    {
      id: 3,
      tips: '拖动垃圾到垃圾桶三次',
      says: [
        ['talkNv', '这是上个月的宵夜'],
        ['talkNv', '这是上上个月的'],
        ['talkNv', '行了，别数了，给我留点面子'],
      ],
    },
    { id: 4, tips: '拖动抹布到女孩', says: ['talkNv', '柜台擦出来了，原来是绿的'] },
    { id: 5, tips: '拖动鸡毛掸子给女孩', says: ['talkNv', '灰都飞了，飞到隔壁去了'] },
    { id: 6, tips: '双击打开门，|拖动扫把给女孩', says: ['talkNv', '扫出三块钱，今天先赚了'] },
    { id: 7, tips: '上滑验收机，随后拖动到门口位置', says: ['talkNv', '站好岗，谁拿错就叫'] },
    { id: 8, tips: '拖动女孩到门口', says: ['talkNv', '去门口笑了笑，咋都抱着箱子'] },
    { id: 9, tips: '拖动女孩到小广告位置', says: ['talkNv', '撕下来一看，隔壁只收九毛'] },
    {
      id: 10,
      tips: '拖动快递放回快递架，从上到下以由小到大摆放',
      says: [
        ['talkNv', '这件住下了，房费一块'],
        ['talkNv', '又来一位，晚上别打呼噜'],
        ['talkNv', '从小到大，跟全家福一样'],
      ],
    },
  ],
  game: {
    garage: picture(backdrop('shop')),
    lblTime: timeLabel([0, 405]),
    before_4: picture(grime, { at: [0, -204], opacity: 225 }),
    scene: group({
      menkou: area([380, 330], { at: [-150, 30], has: [DOORWAY] }),
      ASlide1: window(
        [250, 150],
        { board: picture(board), before: price('¥100', 0, '#e0414f'), after: price('¥1.00', -110, '#2e9e6b') },
        { at: [-60, 290] },
      ),
      zijin: words('当前资金\n600000', { letters: 26, color: '#5a4a42', rim: '#fff6e3' }, { at: [-200, 175] }),
      ads: group(
        {
          one: picture('poster', { at: [-24, 10], size: 62, angle: 8 }),
          two: picture('poster', { at: [24, -8], size: 62, angle: -9 }),
        },
        { at: [35, 120], size: [130, 120] },
      ),
      doubleClick6: picture('door', { stands: [-288, -215], size: 165 }),
      doorOpen: picture(drawProp('door', { open: 1 }), { stands: [-288, -215], size: 165, hidden }),
      guke: group({ before_1: figure(customer, { at: [-205, -245], scale: 0.75 }) }),
      jiazi: group(
        {
          back: picture(rack, { at: [0, 10] }),
          top: picture('wallShelf', { at: [0, 130], size: 200 }),
          middle: picture('wallShelf', { at: [0, -10], size: 200 }),
          bottom: picture('wallShelf', { at: [0, -170], size: 200 }),
        },
        { at: [250, 60], size: [200, 420] },
      ),
      area1: area([200, 100], { at: [250, 235] }),
      area2: area([200, 120], { at: [250, 110] }),
      area3: area([200, 140], { at: [250, -40] }),
      xiao: picture('icon:package', { stands: [250, 197], size: 70, hidden }),
      zhong: picture('icon:package', { stands: [250, 57], size: 104, hidden }),
      da: picture('icon:package', { stands: [250, -103], size: 140, hidden }),
      zhanglang: picture('icon:cockroach', { at: [130, -300], size: 80 }),
      bin: picture('bin', { stands: [-320, -445], size: 100 }),
      move31: picture('rubbishBag', { stands: [-215, -445], size: 96 }),
      move32: picture('rubbish', { stands: [-235, -320], size: 100 }),
      move33: picture('can', { stands: [-130, -445], size: 70 }),
      move7: picture(checker, { at: [300, -225], size: 100, hidden }),
      USlide7: picture('dustSheet', { at: [300, -225], size: 140 }),
      move103: picture('icon:package', { stands: [300, -445], size: 140 }),
      move102: picture('icon:package', { stands: [190, -445], size: 104 }),
      move101: picture('icon:package', { stands: [205, -345], size: 74 }),
      moveRole: area([170, 430], { at: [-10, -240] }, { nv: figure(girl, { at: [0, -215], scale: 0.88 }) }),
      move6: picture('icon:broom', { at: [-300, -100], size: 170, hidden }),
      after_win2: group(
        {
          who: figure(courier, { at: [-240, -330], scale: 0.85 }),
          ...Object.fromEntries(
            [0, 1, 2, 3, 4, 5, 6].map(i => [
              `box${i}`,
              picture('icon:package', { at: [-30 + (i % 4) * 110, -390 + Math.floor(i / 4) * 100], size: 120 }),
            ]),
          ),
        },
        { hidden },
      ),
      list: onShelf({
        move2: ['faceMask', '口罩'],
        move22: ['sprayBottle', '杀虫剂'],
        move4: ['rag', '抹布'],
        move5: ['featherDuster', '鸡毛掸子'],
      }),
    }),
  },
});
