// A captain comes home from half a year at sea without a single fish. His wife looks for the sea.

import { line, path, rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, collage, figure, picture, portrait, seatIn } from '../../../workshop/kit/index.ts';
import { clue, clueHunt, struckBy } from './clueHunt.scene.ts';

const wife = person('woman', {
  skin: 'tan',
  mood: 'angry',
  acts: {
    engry: { motion: 'handsOnHips', mood: 'angry' },
    imaze: { motion: 'still', mood: 'shocked' },
    scold: { motion: 'shout', mood: 'angry' },
    sorry: { motion: 'crossArms', mood: 'shy' },
  },
});
const captain = person('captain', {
  skin: 'fair',
  acts: { proud: { motion: 'handsOnHips', mood: 'smug' }, boast: { motion: 'talk', mood: 'joy' } },
});
const hidden = person('captain', { skin: 'fair', mood: 'sick', pose: 'desk', acts: { animation: 'still' } });
/** He holds on to his crowbar. */
const guard = person('captain', { skin: 'fair', mood: 'worried', acts: { animation: 'hugSelf' } });

/** The ship sits deep in it. */
const dune = drawing(
  () => rect(0, 0, 600, 76, '#f3dfb4', 38),
  () => ({ x: 0, y: 0, width: 600, height: 76 }),
);
/** The socks dry on it, and both are one clue. */
const dryAnchor = collage(['icon:anchor', 0, 0, 130], ['icon:socks', 0, -45, 90]);
/** One short line between two piers. */
const chart = drawing(
  () =>
    rect(0, 0, 120, 96, '#c99a5e', 6) +
    rect(7, 7, 106, 82, '#cfeaf5') +
    rect(7, 30, 26, 13, '#8f5a38', 2) +
    rect(87, 54, 26, 13, '#8f5a38', 2) +
    line('36,37 58,40 64,56 84,60', '#e0303f', 5),
  () => ({ x: 0, y: 0, width: 120, height: 96 }),
);
/** The sea, as he has stuck it on the window. One corner comes off. */
const sticker = drawing(
  () =>
    path('M0 0H150V118L118 150H0Z', '#ffffff') +
    rect(8, 8, 134, 80, '#bfe5f8') +
    path('M8 84Q42 74 75 84T142 84V114L114 142H8Z', '#4fb3d0') +
    path('M150 118L118 150L114 114Z', '#d9d3dd'),
  () => ({ x: 0, y: 0, width: 150, height: 150 }),
);
const takeaway = collage(['icon:takeout-box', 0, 0, 110], ['icon:receipt', 26, -22, 50, 8]);
const BOX = [40, -400] as const;
const BOX_SCALE = 1.15;

export default clueHunt({
  id: 23973,
  name: '船舱里的木箱',
  levelType: '找茬',
  view: { at: [0, 20], width: 700 },
  TimerNum: 300,
  bubbles: {
    talkWife: { at: [235, 70], who: 'scene3_nv', tail: 'right' },
    talkCaptain: { at: [40, 60], who: 'hider', mood: 'sick' },
  },
  lines: {
    win1: ['talkWife', '晕船你早说呀，我还以为你嫌我做饭难吃'],
    win2: ['talkCaptain', '那个也是真的'],
  },
  vain: { xiangzi_close: ['', '箱子钉死了，光靠手掰不开'] },
  sounds: { planks: { sound: 'planks' } },
  scenes: {
    1: {
      title: '看看老公哪不对劲',
      opens: ['老公出海打鱼半年\n一条鱼都没带回来', 3],
      picture: {
        beach: picture(backdrop('seaside')),
        scene1_man: figure(captain, { at: [-130, -400], starts: 'proud' }),
        scene1_nv: figure(wife, { at: [130, -410], starts: 'engry' }),
      },
      clues: {
        nan_top_box: clue(
          portrait(captain),
          { at: [-130, -20], size: 200, unseen: true, of: 'scene1_man' },
          '脸',
          '晒了半年太阳，他比我还白',
          '点击船长的脸',
        ),
        nv_top_box: clue(
          'icon:nose',
          { at: [130, -60], size: 210, tint: '#eed9c1', unseen: true, of: 'scene1_nv' },
          '鼻子',
          '我闻了半天，一点鱼腥味都没有',
          '点击老婆的鼻子',
        ),
        rod: clue(
          'icon:fishing-pole',
          { at: [-290, -190], size: 150 },
          '鱼竿',
          '鱼竿上这条鱼是塑料的',
          '点击左边的鱼竿',
        ),
        suitcase: clue(
          'suitcase',
          { stands: [-285, -440], size: 120 },
          '行李箱',
          '出海带了一箱漫画，一本都没湿',
          '点击左下角的行李箱',
        ),
        letter: clue(
          'icon:love-letter',
          { at: [290, -390], angle: -12, size: 110 },
          '信',
          '每月从太平洋寄来的信，邮戳是楼下的',
          '点击右下角的信',
        ),
      },
    },
    2: {
      title: '搜查他的船',
      opens: ['他说船停在太平洋\n我在小区后面找到了', 3],
      picture: {
        shore: picture(backdrop('seaside')),
        ship: picture('icon:ship', { at: [20, -60], size: 520 }),
        sand: picture(dune, { at: [20, -296] }),
      },
      clues: {
        chick: clue(
          'icon:hatching-chick',
          { at: [-130, 18], size: 96 },
          '小鸡',
          '船头的鸡蛋都孵出来了',
          '点击船头的小鸡',
        ),
        fan: clue(
          'fan',
          { stands: [-280, -314], scale: 0.9 },
          '电风扇',
          '他说海风大，原来开的是三档',
          '点击左边的电风扇',
        ),
        speaker: clue(
          'loudspeaker',
          { stands: [285, -350], size: 110 },
          '音箱',
          '音箱里一直在放海浪声',
          '点击右边的音箱',
        ),
        socks: clue(dryAnchor, { at: [215, -77], size: 130 }, '袜子', '船锚没下过水，天天晾袜子', '点击船锚上的袜子'),
        takeaway: clue(
          takeaway,
          { at: [110, -400], size: 110 },
          '外卖',
          '外卖单上写着，放船边就行',
          '点击沙滩上的外卖',
        ),
        ship_top_box: clue(
          'icon:mushroom',
          { at: [-60, -245], size: 120 },
          '蘑菇',
          '船底长蘑菇了，够炒一盘',
          '点击船底的蘑菇',
        ),
      },
      question: {
        asks: '这船到底去过哪',
        right: '哪都没去',
        wrong: '太平洋',
        answer: '有眼光，坐下听我讲三天',
        revive: '您被船长留下听他吹牛了，是否复活',
      },
    },
    3: {
      title: '打开船舱里的木箱',
      opens: ['船舱里有个钉死的木箱\n他说里面装着太平洋的风', 3.5],
      picture: {
        hold: picture(backdrop('shipHold')),
        sticker: picture(sticker, { at: [-165, 337], size: 134, angle: 14 }),
        shelf3: picture('wallShelf', { at: [40, 95], size: 230 }),
        scene3_man: figure(guard, { at: [-200, -400], scale: 0.95 }),
        boxBack: picture(drawProp('crate', { open: 1, part: 'back' }), {
          stands: [BOX[0] - 7, BOX[1] - 17],
          scale: BOX_SCALE,
          hidden: true,
        }),
        hider: figure(hidden, { ...seatIn('crate', BOX, hidden, BOX_SCALE), hidden: true }),
        xiangzi: picture(drawProp('crate', { open: 1, part: 'front' }), {
          stands: [BOX[0] - 7, BOX[1] - 17],
          scale: BOX_SCALE,
          hidden: true,
        }),
      },
      clues: {
        sea: clue(
          'icon:water-wave',
          { at: [-165, 337], size: 160, unseen: true },
          '大海',
          '窗外的大海是贴纸，还贴歪了',
          '点击左边的圆窗',
        ),
        qiaozi_top_box: clue(
          'crowbar',
          { at: [-200, -150], size: 130 },
          '撬棍',
          '撬棍磨得锃亮，他拿来挠背',
          '点击船长怀里的撬棍',
        ),
        bucket: clue(
          'icon:bucket',
          { at: [-315, -400], size: 120 },
          '水桶',
          '这个桶他天天抱着，都抱出感情了',
          '点击地上的水桶',
        ),
        pills: clue(
          'medicineBottle',
          { at: [BOX[0], -172], size: 110, hidden: true },
          '药瓶',
          '一箱晕船药，吃得就剩这一瓶',
          '拖动撬棍到木箱，|点击药瓶',
        ),
        fishTank: clue('fishTank', { stands: [40, 101], size: 160 }, '鱼缸', '鱼缸里起了点浪，他就扶墙', '点击鱼缸'),
        chart: clue(
          chart,
          { at: [-255, 192], size: 100 },
          '航海图',
          '航海图上就一条线，从码头到码头',
          '点击左边墙上的航海图',
        ),
      },
      above: {
        xiangzi_close: picture('crate', { stands: [BOX[0] - 7, BOX[1] - 17], scale: BOX_SCALE }),
        scene3_nv: figure(wife, { at: [225, -420], scale: 0.95, starts: 'engry' }),
        qiaozi: picture('crowbar', { at: [-200, -150], size: 130 }),
      },
      question: {
        asks: '他在船上躲了半年，躲什么',
        right: '躲海浪',
        wrong: '躲老婆',
        answer: '躲我是吧，半年的碗都给你留着',
        comes: 'scolder',
        revive: '您被留下洗半年的碗了，是否复活',
      },
    },
  },
  wrong: {
    boaster: figure(captain, { at: [0, -600], scale: 1.1, starts: 'boast', hidden: true }),
    scolder: figure(wife, { at: [0, -600], scale: 1.1, starts: 'scold', hidden: true }),
  },
  kill: struckBy('splash'),
});
