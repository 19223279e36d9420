// Mother is out. The boy wants to be the man of the house, and his grandfather wants to be spoilt.

import { line } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { area, backdrop, collage, figure, group, picture } from '../../../workshop/kit/index.ts';
import { resultBoards } from './careContest.scene.ts';
import { carried, sceneScoreScene } from './sceneScore.scene.ts';

const hidden = true;
const [HIGH, LOW] = [-462, -592];

const string = drawing(
  () => line('0,0 110,290', '#ffffff', 4),
  () => ({ x: 0, y: 0, width: 110, height: 290 }),
);
/** It flies above his hand. */
const flyingKite = collage([string, 55, 145, 290], ['icon:kite', 0, 290, 150]);

const grandson = person('boy', {
  mood: 'bored',
  slots: {
    nanhai2dayi1: { wear: 'trenchCoat', hidden },
    nanhai2beilou1: { icon: 'basket', at: 'behind', size: 230, hidden },
    baozhi: { icon: 'newspaper', at: 'handLeft', size: 120, hidden },
    cha: { icon: 'draw:thermos', at: 'handRight', size: 120, hidden },
    after_10: { icon: 'mobile-phone', at: 'handRight', hidden },
  },
  acts: {
    animation: { motion: 'crossArms', mood: 'bored' },
    happy: { motion: 'handsOnHips', mood: 'smug' },
    at_10: { motion: 'phone', mood: 'joy', hides: ['cha'] },
  },
});
const grandpa = person('oldMan', {
  mood: 'sad',
  slots: {
    yeyedayi: { wear: 'trenchCoat' },
    tang: { icon: 'lollipop', at: 'handRight', size: 110, hidden },
    fengzheng: { icon: flyingKite, at: 'handLeft', size: 365, dx: -84, dy: -122, hidden },
    yeyetudou: { icon: 'potato', at: 'chest', size: 90, hidden },
    xiong: { icon: 'teddy-bear', at: 'chest', size: 150, z: 95, hidden },
    fan: { look: 'puffyCheeks', hidden },
    after_11: { icon: 'mahjong-red-dragon', at: 'handRight', size: 100, hidden },
  },
  acts: {
    animation: { motion: 'stomp', mood: 'sad' },
    happy: { motion: 'laugh', mood: 'joy' },
    at_11: { motion: 'holdUp', mood: 'joy', hides: ['tang'] },
  },
});

export default sceneScoreScene({
  id: 25708,
  name: '一老一小都要哄',
  title: '哄好爷爷和孙子',
  closes: 'right_win',
  levelType: '动脑',
  view: {
    at: [0, -90],
    width: 740,
    of: {
      yard: picture(backdrop('meadow')),
      boss: figure(
        person('boy', {
          mood: 'smug',
          wears: 'trenchCoat',
          slots: { cha: { icon: 'draw:thermos', at: 'handRight', size: 120 } },
        }),
        { at: [-190, -400], scale: 1.25 },
      ),
      baby: figure(
        person('oldMan', {
          mood: 'joy',
          slots: {
            tang: { icon: 'lollipop', at: 'handLeft', size: 130 },
            xiong: { icon: 'teddy-bear', at: 'chest', size: 150 },
          },
        }),
        { at: [175, -480], scale: 1.15 },
      ),
    },
  },
  bubbles: {
    boy_talk: { at: [-190, 112], who: 'boy2_stand' },
    yeye_talk: { at: [185, 135], tail: 'right' },
    left_talk: { at: [-200, 215], who: 'boy2_stand' },
    right_talk: { at: [185, 215], who: 'yeye', tail: 'right' },
  },
  vain: {
    shouji: ['boy_talk', '手机拿走，我一玩就变回小孩'],
    majiang: ['yeye_talk', '麻将别给我看，看见就想跑'],
    boy_box: {
      majiang: ['boy_talk', '我够不着桌子，不打牌'],
      tang: ['boy_talk', '我在管家呢，舔着糖谁听我的'],
      fengzheng: ['boy_talk', '我哪有空，一大家子等我养'],
      xiong: ['boy_talk', '给怕黑的那位吧'],
    },
    yeye_box: {
      shouji: ['yeye_talk', '字太小，我不认识'],
      baozhi: ['yeye_talk', '都是字，没有画，不看'],
      cha: ['yeye_talk', '苦的，我不喝'],
      beilou: ['yeye_talk', '太沉了，让家里的大人背'],
    },
    before_1: {
      boy_box: { else: ['boy_talk', '先找件像样的衣服，我才镇得住'] },
      yeye_box: { else: ['yeye_talk', '这衣服重，谁当家谁穿'] },
    },
    after_1: { boy_box: { brought: ['boy_talk', '好吃的先给爷爷，当家的不馋'] } },
  },

  lines: {
    wish_3: ['boy_talk', '当家的吃完饭，都拿啥挡着脸'],
    wish_9: ['yeye_talk', '困了，可我不敢一个人睡'],
    '10001': ['boy_talk', '妈赶集去了，家里总得有个大人'],
    start: ['yeye_talk', '我当了六十年，今天不想当了'],
    left_win: ['left_talk', '妈，小点声，爷爷刚哄睡'],
    left_now: ['left_talk', '妈，爷爷跑了，不怪我'],
    left_lose: ['left_talk', '妈，别急，打完这局就做饭'],
    right_win: ['right_talk', '明天还是你当爷爷'],
    right_now: ['right_talk', '孙子不理我，没人哄我了'],
    right_lose: ['right_talk', '再打一圈就回，别告诉你奶奶'],
  },
  steps: [
    { id: 1, tips: '拖动爷爷的大衣给孙子', says: ['boy_talk', '这就对了，以后叫我老李'] },
    { id: 5, tips: '拖动棒棒糖给爷爷', says: ['yeye_talk', '你妈不让我吃，趁她不在'] },
    { id: 2, tips: '拖动背篓给孙子', says: ['boy_talk', '我下地刨土豆了，爷爷别乱跑'] },
    { id: 7, tips: '拖动土豆给爷爷', says: ['yeye_talk', '孙子刨的，每个都长得像我'] },
    { id: 3, tips: '拖动报纸给孙子', says: ['boy_talk', '字认不全，架子先摆上'] },
    { id: 6, tips: '拖动风筝给爷爷', says: ['yeye_talk', '它飞就行，我负责喊'] },
    { id: 4, tips: '拖动保温杯给孙子', says: ['boy_talk', '泡点枸杞，七岁的人了'] },
    { id: 8, tips: '拖动盖着的米饭给爷爷', says: ['yeye_talk', '你喂我，不然我不张嘴'] },
    { id: 9, tips: '拖动小熊给爷爷', says: ['yeye_talk', '抱着它我才睡，别告诉奶奶'] },
    {
      id: 10,
      extra: true,
      errorTips: '您已游戏失败，不能拖动手机给孙子',
      says: ['boy_talk', '当家的也得放松，就一局'],
    },
    { id: 11, extra: true, errorTips: '您已游戏失败，不能拖动麻将给爷爷', says: ['yeye_talk', '三缺一，爷爷先溜了'] },
  ],
  game: {
    yuan: picture(backdrop('meadow')),
    boy2_stand: figure(grandson, { at: [-190, -380], scale: 1.15 }),
    yeye: figure(grandpa, { at: [185, -380], scale: 1.02 }),
    ...resultBoards(
      {
        lost: {
          boy0: figure(
            person('boy', {
              mood: 'joy',
              pose: 'sit',
              slots: { after_1: { wear: 'trenchCoat', hidden }, ji: { icon: 'mobile-phone', at: 'handRight' } },
              acts: { animation: 'phone' },
            }),
            { at: [0, -260], scale: 1.05 },
          ),
        },
        won: {
          boy1: figure(
            person('boy', {
              mood: 'smug',
              wears: 'trenchCoat',
              slots: { cha: { icon: 'draw:thermos', at: 'handRight', size: 110 } },
            }),
            { at: [0, -270], scale: 0.98 },
          ),
        },
        now: { leftNow: figure(grandson, { at: [0, -270], scale: 0.98 }) },
      },
      {
        lost: {
          yeye0: figure(
            person('oldMan', {
              mood: 'joy',
              slots: {
                before_1: { wear: 'trenchCoat' },
                ma: { icon: 'mahjong-red-dragon', at: 'handRight', size: 100 },
              },
              acts: { animation: 'run' },
            }),
            { at: [0, -270], scale: 0.95 },
          ),
        },
        won: {
          yeye1: figure(
            person('oldMan', {
              mood: 'asleep',
              wears: 'pyjamas',
              pose: 'floor',
              slots: { xiong: { icon: 'teddy-bear', at: 'chest', size: 170 } },
            }),
            { at: [0, -270], scale: 0.95 },
          ),
          zzz: picture('zzz', { at: [95, 130], size: 90 }),
        },
        now: { rightNow: figure(grandpa, { at: [0, -270], scale: 0.95 }) },
      },
    ),
  },
  boxes: {
    boy_box: area([230, 440], { at: [-190, -160] }),
    yeye_box: area([250, 500], { at: [185, -130] }),
    yeye_cloth: carried(undefined, { at: [185, -175], size: [200, 230] }),
    tudou: carried('icon:potato', { at: [-5, -345], size: 110, hidden }),
    beilou: carried('icon:basket', { at: [-290, LOW], size: 124 }),
    tang: carried('icon:lollipop', { at: [-145, LOW], size: 116 }),
    baozhi: carried('icon:newspaper', { at: [0, LOW], size: 116 }),
    fengzheng: carried('icon:kite', { at: [145, LOW], size: 116 }),
    rice: carried(
      'rice',
      { at: [290, LOW - 8], size: 110 },
      { hide: group({ rice_cover: picture('lid', { at: [0, 30], size: 118 }) }) },
    ),
    shouji: carried('phone', { at: [-220, HIGH], size: [58, 102], reach: [86, 106] }),
    cha: carried('thermos', { at: [-75, HIGH], size: [50, 106], reach: [86, 110] }),
    majiang: carried('icon:mahjong-red-dragon', { at: [75, HIGH], size: 92 }),
    xiong: carried('icon:teddy-bear', { at: [220, HIGH], size: 112 }),
  },
});
