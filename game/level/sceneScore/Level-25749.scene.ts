// A boy can't stop spinning his hoop. So everything that has to be turned goes to him, and what comes out is for grandma.

import { drawProp, person } from '../../../art/index.ts';
import { area, backdrop, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { resultBoards } from './careContest.scene.ts';
import { carried, sceneScoreScene } from './sceneScore.scene.ts';

const hidden = true;
const BOY = [-185, -410] as const;
const WAIST = [-185, -240] as const;
const FLOOR = -585;
/** On his board. */
const HOOP = { stands: [0, -182], size: 244 } as const;
const CREAM = '#f3dca6';
/** The cat's. */
const GLASSES = { icon: 'glasses', at: 'face', size: 108, z: 99 } as const;

const brother = person('boy', {
  mood: 'joy',
  slots: {
    shan1: { icon: 'folding-hand-fan', at: 'handLeft', size: 120, hidden },
    after_10: { icon: 'cup-with-straw', at: 'handRight', size: 110, hidden },
  },
  acts: {
    animation: 'dance',
    animation3: { motion: 'dance', mood: 'shocked' },
  },
});
const grandma = person('oldWoman', {
  pose: 'sit',
  mood: 'sad',
  slots: {
    glasses: { ...GLASSES, hidden },
    scarf: { look: 'scarf', color: 'blue', hidden },
    coat: { wear: 'trenchCoat', color: CREAM, hidden },
    tang: { icon: 'draw:cottonCandy', at: 'handRight', size: 130, hidden },
    after_11: { icon: 'mobile-phone', at: 'handRight', hidden },
  },
  acts: { happy: { motion: 'idle', mood: 'joy' }, at_11: { motion: 'phone', mood: 'smug', hides: ['tang'] } },
});

export default sceneScoreScene({
  id: 25749,
  name: '弟弟停不下来',
  title: '照顾弟弟和奶奶',
  closes: 'right_win',
  levelType: '动脑',
  view: { at: [0, -105], width: 740 },
  bubbles: {
    didi_talk: { at: [-185, 110], mood: 'happy' },
    nainai_talk: { at: [190, 80], tail: 'right' },
    left_talk: { at: [-200, 215], who: ['didi0', 'didi1', 'leftNow'], mood: 'happy' },
    right_talk: { at: [200, 215], who: ['nainai0', 'nainai1', 'rightNow'], tail: 'right' },
  },
  vain: {
    kele: ['didi_talk', '喝了这个，我能转到天上去'],
    shouji: ['nainai_talk', '有了这个，我可谁都不理了'],
    didi_box: {
      shouji: 'dizzy',
      brought: ['didi_talk', '我停不下来，这个转不了'],
      else: ['didi_talk', '转着呢，停不下来'],
    },
    after_9: {
      before_4: { didi_box: { shouji: 'dizzy', else: ['didi_talk', '腰空了，手也空着'] } },
      didi_box: { shouji: 'dizzy', else: ['didi_talk', '腰空了，手还没空'] },
    },
    nainai_box: {
      shiyifu: ['nainai_talk', '湿的，谁给我甩干就好了'],
      maoxian: ['nainai_talk', '这么乱，我绕到天黑也绕不完'],
      tang: ['nainai_talk', '硬的咬不动，要是能变成一团云'],
      shanzi: ['nainai_talk', '我手酸，谁的手闲不住呀'],
      brought: ['nainai_talk', '这个我用不上'],
    },
  },

  lines: {
    dizzy: ['didi_talk', '不看，转着看头晕'],
    wish_3: ['nainai_talk', '想吃糖，可惜我没牙'],
    wish_8: ['nainai_talk', '老有个影子在晃，那是谁呀'],
    '10001': ['nainai_talk', '上回他喝可乐，是从屋顶接下来的'],
    start: ['didi_talk', '奶奶一刷手机，连我都不认识'],
    mine: ['didi_talk', '抢一次不算，还我'],
    left_win: ['left_talk', '妈，我停下了，是家在转'],
    left_now: ['left_talk', '奶奶，是我呀，你孙子'],
    left_lose: ['left_talk', '妈，我看见咱家屋顶了'],
    right_win: ['right_talk', '别停呀，我还缺条毛裤'],
    right_now: ['right_talk', '得，又要上屋顶接他'],
    right_lose: ['right_talk', '别催，我再刷一条'],
  },
  steps: [
    { id: 1, tips: '拖动湿衣服给弟弟', says: ['didi_talk', '我是洗衣机，还带甩干'] },
    { id: 5, tips: '拖动甩干的衣服给奶奶', says: ['nainai_talk', '刚出炉的衣服，热乎'] },
    { id: 2, tips: '拖动毛线给弟弟', says: ['didi_talk', '完了，我成毛线球了'] },
    { id: 6, tips: '拖动毛线球给奶奶', says: ['nainai_talk', '一个结都没有，明天还让他转'] },
    { id: 3, tips: '拖动糖给弟弟', says: ['didi_talk', '转着转着，糖就胖了'] },
    { id: 7, tips: '拖动棉花糖给奶奶', says: ['nainai_talk', '这个好，不用牙'] },
    { id: 4, tips: '拖动扇子给弟弟', says: ['didi_talk', '开三档了，奶奶坐稳'] },
    { id: 8, tips: '拖动小猫的眼镜给奶奶', says: ['nainai_talk', '看清了，一直晃的是我孙子'] },
    { id: 9, tips: '拖动两次呼啦圈给奶奶', says: ['nainai_talk', '这绣花绷子大，能绣全家福'] },
    { id: 10, extra: true, errorTips: '您已游戏失败，不能拖动可乐给弟弟', says: ['didi_talk', '好喝，我感觉要起飞了'] },
    {
      id: 11,
      extra: true,
      errorTips: '您已游戏失败，不能拖动手机给奶奶',
      says: ['nainai_talk', '这小视频好看，都别叫我'],
    },
  ],
  game: {
    room: picture(backdrop('livingRoom')),
    chair: picture('armchair', { stands: [190, -468], scale: 1.4 }),
    nainai: figure(grandma, { at: [190, -470], scale: 1.18 }),
    xiu: group(
      {
        cloth: picture('icon:white-circle', { size: [170, 100] }),
        she: picture(portrait(person('oldWoman', { mood: 'joy' }), '#ffffff'), { at: [-30, 0], size: 60 }),
        he: picture(portrait(person('boy', { mood: 'joy' }), '#ffffff'), { at: [30, 0], size: 60 }),
        hoop: picture('hulaHoop', { size: 180 }),
      },
      { at: [190, -345], hidden },
    ),
    mao: picture('cat', { stands: [5, -330], size: 200 }),
    quanHou: picture(drawProp('hulaHoop', { part: 'back' }), { stands: [WAIST[0], WAIST[1] - 77], size: 290 }),
    didi: figure(brother, { at: BOY, scale: 1.25 }),
    wind: picture('wind', { at: [10, -20], size: 150, hidden }),
    ...resultBoards(
      {
        lost: {
          cloud: picture('cloud', { at: [0, -190], size: 280 }),
          jia0: picture('icon:house', { at: [-78, -228], size: 110 }),
          didi0: figure(person('boy', { mood: 'shocked', acts: { animation: 'float' } }), {
            at: [0, -230],
            scale: 1.05,
          }),
          quan0: picture('hulaHoop', { at: [0, 165], size: 230 }),
        },
        won: {
          didi1: figure(person('boy', { mood: 'dizzy', pose: 'floor' }), { at: [0, -260], scale: 1.15 }),
          xing: picture('dizzy', { at: [0, 130], size: 160 }),
        },
        now: {
          hou: group({ before_9: picture(drawProp('hulaHoop', { part: 'back' }), HOOP) }),
          leftNow: figure(brother, { at: [0, -260], scale: 1.05 }),
          qian: group({ before_9: picture(drawProp('hulaHoop', { part: 'front' }), HOOP) }),
        },
      },
      {
        lost: {
          nainai0: figure(
            person('oldWoman', {
              mood: 'smug',
              slots: {
                after_5: { wear: 'trenchCoat', color: CREAM, hidden },
                after_6: { look: 'scarf', color: 'blue', hidden },
                after_8: { ...GLASSES, hidden },
                phone: { icon: 'mobile-phone', at: 'handRight' },
              },
              acts: { animation: 'phone' },
            }),
            { at: [0, -270], scale: 0.98 },
          ),
        },
        won: {
          nainai1: figure(
            person('oldWoman', {
              mood: 'joy',
              wears: 'trenchCoat',
              color: CREAM,
              slots: { glasses: GLASSES, scarf: { look: 'scarf', color: 'blue' } },
            }),
            { at: [0, -270], scale: 0.98 },
          ),
        },
        now: {
          chair2: picture('armchair', { stands: [0, -268], scale: 1.05 }),
          rightNow: figure(grandma, { at: [0, -270], scale: 0.88 }),
        },
      },
    ),
  },
  boxes: {
    didi_box: area([230, 460], { at: [-185, -180] }),
    nainai_box: area([250, 460], { at: [210, -210] }),
    hulahoop: area(
      [290, 165],
      { at: WAIST },
      {
        move: area([0, 0]),
        hide: picture(drawProp('hulaHoop', { part: 'front' }), { stands: [0, -77], size: 290 }),
        sp: picture('hulaHoop', { size: 290, hidden }),
      },
    ),
    qiu: carried('icon:yarn', { at: [-185, -215], size: 220, hidden }),
    ganyifu: carried('icon:coat', { at: [-315, -385], size: 120, hidden }),
    mianhuatang: carried('cottonCandy', { at: [-50, -110], size: 120, hidden }),
    yanjing: carried('icon:glasses', { at: [62, -213], size: 94 }),
    shiyifu: carried(drawProp('icon:coat', { wet: 1 }), { at: [-305, FLOOR], size: 110 }),
    maoxian: carried('wool', { at: [-183, FLOOR], size: 100 }),
    tang: carried('icon:candy', { at: [-61, FLOOR], size: 100 }),
    shanzi: carried('icon:folding-hand-fan', { at: [61, FLOOR], size: 110 }),
    kele: carried('icon:cup-with-straw', { at: [183, FLOOR], size: 110 }),
    shouji: carried('phone', { at: [305, FLOOR], size: 66 }),
  },
});
