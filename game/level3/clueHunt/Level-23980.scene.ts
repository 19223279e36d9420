// The nanny has not come to work for two days, and the wardrobe sneezes. Somebody still plays hide and seek.

import { dot, path } from '../../../art/draw.ts';
import { armWith, drawing, drawProp, moving, person } from '../../../art/index.ts';
import { backdrop, collage, figure, photoOf, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { clue, clueHunt } from './clueHunt.scene.ts';

const girl = person('girl', {
  wears: 'pyjamas',
  acts: { scared: { motion: 'scared', mood: 'scared' }, oh: { motion: 'think', mood: 'shy' } },
});
const nanny = person('oldWoman', { mood: 'joy', acts: { animation: { motion: 'wave', mood: 'joy' } } });
const together = photoOf([nanny, person('girl', { mood: 'joy' })]);

const circled = collage(
  ['icon:tear-off-calendar', 0, 0, 180],
  [drawing(() => dot(30, 30, 25, 'none', 'stroke="#f2455f" stroke-width="7"')), 42, -20, 58],
);
const cord = drawing(
  () =>
    path('M40 22C70 22 70 44 96 44C122 44 122 20 160 20', 'none', 'stroke="#b9aee0" stroke-width="8"') +
    path('M16 6H42V38H16ZM0 12H16V18H0ZM0 26H16V32H0Z', '#b9aee0'),
  () => ({ x: 0, y: -28, width: 160, height: 100 }),
);
/** With the mark of a red mouth. */
const kissed = collage(['cup', 0, 0, 100], ['icon:kiss-mark', -4, 12, 46]);
/** One door stands ajar. */
const gap = drawing(() => path('M8 0L34 8V232L8 240Z', '#241c33') + path('M0 0H8V240H0Z', '#8f5a38'));
/** The wardrobe's foot, and the lock on its doors. */
const WARDROBE = [75, -330] as const;
const LOCK = [75, -100] as const;

export default clueHunt({
  id: 23980,
  name: '柜子里有人',
  levelType: '找茬',
  view: { at: [0, -110], width: 750 },
  TimerNum: 300,
  teller: 'girl',
  bubbles: {
    talkGuizi: { at: [90, 130], who: 'wardrobe', voice: 'oldWoman' },
    talkAyi: { at: [90, 110], who: 'nvayi1', mood: 'joy' },
    talkGirl: { at: [-240, -70], who: 'girl', mood: 'shy' },
  },
  lines: {
    sneeze: ['talkGuizi', '阿嚏'],
    afraid: ['talkGirl', '我不敢掀，先找够十条线索'],
    enough: ['talkGirl', '十条够了，把衣服扯开'],
    noLock: ['talkGirl', '钥匙有了，还得找到锁'],
    look: ['talkGirl', '钥匙有了，先看看那把锁'],
    crisps: ['talkGuizi', '有没有黄瓜味的'],
    win1: ['talkAyi', '两天了才找到我，我赢了'],
    win2: ['talkGirl', '那天我数到十，就去吃饭了'],
  },
  ownCues: ['bare'],
  vain: {
    yifuDrag1: 'afraid',
    yifuDrag2: 'afraid',
    after_sneeze: {
      yifuDrag1: 'enough',
      yifuDrag2: 'enough',
    },
    before_bare: { yaoshiDrag: 'noLock', wardrobe: { yaoshiDrag: 'noLock' } },
    after_bare: { before_1_lock: { yaoshiDrag: 'look', wardrobe: { yaoshiDrag: 'look' } } },
    after_1_lock: { yaoshiDrag: ['talkGirl', '钥匙得往锁眼里插'] },
    lock: {
      yifuDrag1: 'afraid',
      yifuDrag2: 'afraid',
    },
    wardrobe: ['talkGirl', '里面好像有人在憋笑'],
  },
  sounds: { crunch: { sound: 'crunch' }, door: { sound: 'door' } },
  scenes: {
    1: {
      title: '看看柜子里是谁',
      opens: ['阿姨两天没来上班\n今晚柜子打了个喷嚏', 3],
      picture: {
        bedroom: picture(backdrop('bedroom', 'night')),
        wardrobe: figure(moving({ shut: 'wardrobe' }, { animation: 'still', sneeze: 'shake' }), {
          at: WARDROBE,
          scale: 1.1,
        }),
        guizi: picture(drawProp('wardrobe', { open: 1 }), {
          stands: [WARDROBE[0], WARDROBE[1] - 22],
          scale: 1.1,
          hidden: true,
        }),
        nvayi1: figure(nanny, { at: [75, -318], scale: 0.85, hidden: true }),
        ajar: picture(gap, { at: [86, -208], size: [50, 222], hidden: true }),
        shouspine: picture(armWith('hand-with-fingers-splayed', { sleeve: 'purple' }), {
          at: [75, -300],
          angle: 180,
          size: 120,
          hidden: true,
        }),
        girl: figure(girl, { at: [-270, -430], starts: 'scared' }),
      },
      clues: {
        bread: clue(
          'icon:bread',
          { at: [-140, -395], size: 90 },
          '面包',
          '面包切走一半，我又不会用刀',
          '点击地上的面包',
        ),
        slippers: clue(
          'slippers',
          { at: [200, -385], size: 100 },
          '拖鞋',
          '阿姨的拖鞋在这，阿姨不在',
          '点击柜子前的拖鞋',
        ),
        plug: clue(cord, { at: [-130, -285], size: 130 }, '充电线', '充电线一直伸进柜子里', '点击柜子左边的充电线'),
        calendar: clue(
          circled,
          { at: [-45, 285], size: 100 },
          '日历',
          '前天画了个圈，那天玩了啥来着',
          '点击墙上的日历，|看完再点一下',
          {
            calendarLarge: picture(circled, { at: [0, 60], size: 480 }),
            calendarWords: words('前天：跟阿姨玩', { letters: 56, color: '#ffffff' }, { at: [0, -250] }),
          },
        ),
        photo: clue(
          together,
          { at: [-290, 130], size: 110 },
          '合影',
          '阿姨说，跟我玩她从没输过',
          '点击墙上的合影，|看完再点一下',
          {
            photoLarge: picture(together, { at: [0, 60], size: 460 }),
            photoWords: words('背面写着：别出声', { letters: 48, color: '#ffffff' }, { at: [0, -250] }),
          },
        ),
        phone: clue(
          drawProp('phone', { chat: [-1, -1, -1] }),
          { at: [-35, -400], angle: -12, size: 60 },
          '手机',
          '阿姨说她腿麻了，也不说在哪',
          '点击地上的手机，|看完再点一下',
          {
            phoneLarge: picture(drawProp('phone', { chat: [-1, -1, -1], high: 760 }), { at: [0, 20], size: 420 }),
            said1: words('你数完了吗', { letters: 32 }, { at: [-12, 210] }),
            said2: words('我腿麻了', { letters: 32 }, { at: [-12, 96] }),
            said3: words('还有薯片吗', { letters: 32 }, { at: [-12, -18] }),
          },
        ),
        cup: clue(kissed, { at: [290, -90], size: 80 }, '杯子', '杯子上有口红，我才七岁', '点击床头柜上的杯子'),
        remote: clue(
          'remote',
          { at: [10, 162], angle: 110, size: 70 },
          '遥控器',
          '遥控器还是热的，可我没看电视',
          '点击柜子上面的遥控器',
        ),
        hand: clue(
          armWith('raised-hand', { sleeve: 'purple' }),
          { at: [80, -300], angle: 180, size: 80, hidden: true },
          '手',
          '那只手拿走薯片，还跟我说谢谢',
          '点击两次薯片，再|点击那只手',
        ),
        bin: clue(
          drawProp('bin', { inside: ['melon seeds'] }),
          { stands: [315, -440], size: 110 },
          '垃圾桶',
          '桶里全是瓜子壳，嗑得真干净',
          '点击右下角的垃圾桶',
        ),
        lock: clue(
          'icon:locked',
          { at: LOCK, size: 100, hidden: true },
          '锁',
          '这把锁是假的，阿姨怕我赖皮',
          '拖开柜子上的两件衣服，|点击锁',
        ),
        ayi: clue(
          portrait(nanny),
          { at: [75, 30], size: 170, unseen: true, of: 'nvayi1', hidden: true },
          '阿姨',
          '原来阿姨没旷工，她在捉迷藏',
          '拖动钥匙到锁，|点击阿姨',
        ),
      },
      above: {
        yifuDrag1: picture('icon:coat', { at: [25, -80], size: 220 }),
        yifuDrag2: picture('icon:dress', { at: [130, -100], size: 220 }),
        shouBtn: picture('snackBag', { at: [75, -390], size: 100 }),
        yaoshiDrag: picture('icon:key', { at: [-270, -250], size: 75 }),
      },
    },
  },
});
