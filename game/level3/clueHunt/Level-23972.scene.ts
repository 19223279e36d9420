// Wanted abroad: somebody to lie beside pandas for a hundred thousand a month. Whoever looks well finds out that he is dreaming.

import { rect } from '../../../art/draw.ts';
import { animal, drawing, drawProp, person } from '../../../art/index.ts';
import { written as letters } from '../../../art/lettering.ts';
import {
  area,
  backdrop,
  collage,
  component,
  figure,
  group,
  headOf,
  picture,
  portrait,
} from '../../../workshop/kit/index.ts';
import { clue, clueHunt, struckBy } from './clueHunt.scene.ts';

const dreamer = person('man', {
  hair: 'messy',
  wears: 'pyjamas',
  mood: 'happy',
  acts: { animation: { motion: 'jump', mood: 'joy' }, awake: { motion: 'run', mood: 'shocked' } },
});
const driver = animal('duck', { mood: 'smug', acts: { animation: { motion: 'talk', mood: 'smug' } } });
const panda = animal('panda', {
  mood: 'asleep',
  slots: { deal: { icon: 'scroll', at: 'handRight', size: 90 } },
  acts: { animation: { motion: 'still', mood: 'asleep' }, sells: { motion: 'wave', mood: 'evil' } },
});
const sleeper = animal('panda', {
  mood: 'asleep',
  slots: { snore: { icon: 'zzz', at: 'head', size: 80, dx: 90, dy: 60 } },
  acts: { animation: { motion: 'still', mood: 'asleep' } },
});
/** In crayon, by somebody who can't write the word for pay. */
const leaflet = drawing(
  () =>
    rect(0, 0, 96, 120, '#ffffff', 6, 'stroke="#cfc4dc" stroke-width="3"') +
    letters('月xin', 10, 16, 76, 38, '#e8364f') +
    letters('十万', 10, 64, 76, 40, '#2f9df4'),
  () => ({ x: -2, y: -2, width: 100, height: 124 }),
);
const toBed = collage(['icon:world-map', 0, 0, 110], ['bed', 0, 0, 62]);
const manager = collage(['icon:cloud', 0, 0, 140], [headOf(person('boss', { mood: 'angry' })), 0, -8, 66]);
/** The one on its photo winks. */
const visa = collage(
  ['icon:identification-card', 0, 0, 120],
  [portrait(person('man', { hair: 'messy', wears: 'pyjamas', mood: 'wink' })), -28, 4, 50],
);
const DREAMT = '您梦见自己在写检讨，是否复活';

export default clueHunt({
  id: 23972,
  name: '高薪招工的陷阱',
  levelType: '搞笑',
  view: { at: [0, -110], width: 745 },
  TimerNum: 300,
  teller: 'man',
  bubbles: { talkDreamer: { at: [-40, 80], who: 'dreamer3', mood: 'scared' } },
  lines: {
    '3138_14': ['', '您可算来了，快上车，熊猫都困了', 3],
    win1: ['talkDreamer', '完了，睡过头了，今天还扣全勤'],
    early: ['', '闹钟没睡，它在等熊猫开口', 1.5],
    locked: ['', '床头柜说，先找到四条线索再来'],
  },
  sounds: { alarm: { sound: 'alarm' } },
  scenes: {
    1: {
      title: '看看这工作靠谱吗',
      opens: ['国外招人陪熊猫睡觉\n月薪十万，包枕头', 3],
      picture: {
        home: picture(backdrop('bedroom', 'festive')),
        sky: picture('icon:airplane', { at: [100, 300], size: 150, hidden: true }),
        dengzi: picture('stool', { stands: [-65, -430], scale: 1 }),
        book: picture('icon:blue-book', { at: [-65, -262], size: 110 }),
        cp: picture(visa, { at: [240, -130], size: 84, hidden: true }),
        nightstand: area([150, 170], { at: [254, -181] }),
        dreamer1: figure(dreamer, { at: [-255, -430], scale: 0.9 }),
      },
      clues: {
        leaflet: clue(
          leaflet,
          { at: [100, -404], size: 96 },
          '传单',
          '传单是用蜡笔写的，薪字还用拼音',
          '点击地上的传单',
        ),
        clock: clue('wallClock', { at: [-20, 190], size: 110 }, '挂钟', '我问挂钟几点，它说你看着办', '点击墙上的挂钟'),
        contract: clue(
          'icon:scroll',
          { at: [-65, -268], size: 96, hidden: true },
          '合同',
          '合同第一条：不许醒',
          '上滑凳子上的书，|点击合同',
        ),
        fish: clue('icon:fish', { at: [150, 225], size: 90 }, '鱼', '窗外飞过一条鱼，跟我打了个招呼', '点击窗外的鱼'),
        visa: clue(
          visa,
          { at: [240, -130], size: 100, unseen: true },
          '签证',
          '签证上的照片在冲我眨眼',
          '找到四条线索后，|点击两次床头柜',
        ),
      },
    },
    2: {
      title: '查查接我的车',
      opens: ['楼下停了辆豪车\n方向盘是个煎饼', 3],
      picture: {
        car: picture(backdrop('carInside', 'festive')),
        driver2: figure(driver, { at: [-190, -345], scale: 1.3 }),
        wheel: picture('icon:pancakes', { at: [-60, -130], size: 120 }),
        clothopen: figure(sleeper, { at: [210, -345], scale: 0.68, hidden: true }),
        pingzi_open: group(
          {
            bottle: picture(drawProp('bottle', { open: 1 }), { at: [14, -334], size: 60 }),
            snores: picture('icon:bubbles', { at: [28, -258], size: 90 }),
          },
          { hidden: true },
        ),
      },
      clues: {
        feet: clue(
          portrait(driver),
          { at: [-190, 20], size: 130, unseen: true, of: 'driver2' },
          '司机',
          '司机够不着刹车，他说他会飞',
          '点击司机',
        ),
        map: clue(toBed, { at: [180, 130], size: 110 }, '地图', '地图上的目的地是一张床', '点击右上角的地图'),
        passenger: clue(
          portrait(sleeper),
          { at: [210, -150], size: 120, unseen: true, of: 'clothopen', hidden: true },
          '乘客',
          '副驾上已经睡了一位老员工',
          '拖开副驾上的外套，|点击外套下面的乘客',
        ),
        drink: clue(
          'icon:bubbles',
          { at: [28, -258], size: 90, unseen: true, of: 'bottle', hidden: true },
          '饮料',
          '瓶子里装的是呼噜声',
          '滑开瓶子，|点击冒出来的泡泡',
        ),
        fare: clue(
          'icon:leaf-fluttering-in-wind',
          { at: [290, -60], size: 90 },
          '车费',
          '车费两片树叶，他还找了我一片',
          '点击右边的树叶',
        ),
      },
      above: {
        clothclose: picture('icon:coat', { at: [210, -215], size: 270 }),
        pingzi_close: picture('bottle', { at: [14, -330], size: 60 }),
      },
      question: {
        asks: '司机说路上要睡三天三夜',
        right: '下车看看',
        wrong: '太好了',
        answer: '好什么好\n你的枕头得自己买，一个三万',
        revive: DREAMT,
      },
    },
    3: {
      title: '醒醒',
      opens: ['到了，一片草地全是床\n熊猫举着合同朝我走来', 3],
      picture: {
        meadow: picture(backdrop('meadow', 'festive')),
        far1: picture('bed', { stands: [-255, -60], scale: 0.4 }),
        far2: picture('bed', { stands: [-60, -40], scale: 0.36 }),
        far3: picture('bed', { stands: [130, -55], scale: 0.38 }),
        far4: picture('bed', { stands: [300, -45], scale: 0.36 }),
        awake3: picture(backdrop('room'), { hidden: true }),
        bed3: picture('bed', { stands: [70, -411], scale: 1.2 }),
        panda3: figure(panda, { at: [170, -440], scale: 1, starts: 'sells' }),
        table3: picture('nightstand', { stands: [-250, -393], scale: 1.05 }),
        naozhong: picture('icon:alarm-clock', {
          at: [-250, -197],
          size: 100,
          has: [component('NodeAnimation', { motion: 'swing', size: 12, seconds: 0.5 })],
        }),
        dreamer3: figure(dreamer, { at: [-20, -440], starts: 'awake', hidden: true }),
      },
      clues: {
        sun: clue('icon:sun-with-face', { at: [180, 250], size: 120 }, '太阳', '太阳在喊：起来上班了', '点击太阳'),
        boss: clue(manager, { at: [-180, 290], size: 140 }, '云', '那朵云长得像我经理，还在喊我名字', '点击左边的云'),
      },
      above: { naozhongBtn: area([150, 160], { at: [-250, -197] }) },
      question: {
        asks: '熊猫问你签不签',
        right: '签',
        wrong: '再睡五分钟',
        answer: ['签吧，签完你就是我的床了', 2.5],
        comes: 'mankill2',
        other: { answer: ['据报道，一男子轻信国外高薪招工，至今没醒', 3.5], notice: true },
        revive: DREAMT,
        trap: '选择“点击左边桌子上的闹钟”',
      },
    },
  },
  wrong: {
    mankill: figure(driver, { at: [0, -480], scale: 2, hidden: true }),
    mankill2: figure(panda, { at: [0, -560], scale: 1.6, starts: 'sells', hidden: true }),
  },
  kill: struckBy('pillow'),
});
