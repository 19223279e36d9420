// Ten songs that everybody born in the nineties knows, though nobody has sung them. Each is about what became of the last one.
// Ten songs and their best lines. A wrong line only vanishes.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { lineMatchScene } from './lineMatch.scene.ts';

const listener = person('woman', {
  wears: 'hoodie',
  color: 'sky',
  hair: 'ponytail',
  mood: 'joy',
  slots: { music: { look: 'headphones' } },
  acts: {
    animation: { motion: 'dance', mood: 'joy' },
    at_start: { motion: 'think', mood: 'worried' },
    at_win: { motion: 'cry', mood: 'cry' },
    at_win2: { motion: 'scared', mood: 'shocked' },
  },
});

export default lineMatchScene({
  id: 24175,
  name: '九零后的歌单',
  title: '90后歌曲连线',
  TimerNum: 90,
  levelType: '搞笑',
  view: { at: [0, -588], width: 330 },
  messageAt: [0, 325],
  bubbles: {
    song: { at: [0, 0], voice: 'man', mood: 'happy' },
    mum: { at: [250, -500], tail: 'right', who: 'after_win2', voice: 'woman', mood: 'angry' },
  },
  lines: {
    start: ['', '歌名还记得，歌词全忘了'],
    win: ['', '怎么每一首都是我'],
    win2: ['mum', '别唱了，下楼，这次菜真好了'],
  },
  pairs: [
    ['song', '《早八》', '闹钟响了八遍，我还在做第九个梦'],
    ['song', '《同桌的橡皮》', '借走整整一块，还我一粒渣'],
    ['song', '《五毛的夏天》', '一包辣条，辣哭整个小卖部'],
    ['song', '《没有后座的单车》', '说好带你去远方，你只能跑着来'],
    ['song', '《月光族》', '月亮刚刚圆，钱包已经弯'],
    ['song', '《已读》', '我写了一千字，你回了一个嗯'],
    ['song', '《明天减肥》', '今天的我负责吃，明天的我负责哭'],
    ['song', '《伞》', '刚刚买好它，太阳就出来'],
    ['song', '《大人》', '小时候想长大，长大了想放假'],
    ['song', '《妈妈喊吃饭》', '喊了三遍才下楼，菜还没下锅'],
  ],
  order: [4, 7, 10, 2, 9, 1, 6, 3, 8, 5],
  tips: ([, , second], number) => `歌曲${number}--${second}`,
  widths: [264, 400],
  row: 80,
  behind: {
    room: picture(backdrop('bedroom')),
    she: figure(listener, { at: [0, -990], scale: 0.95 }),
    after_win2: figure(person('mother', { mood: 'angry' }), { at: [255, -990], scale: 0.95, hidden: true }),
  },
});
