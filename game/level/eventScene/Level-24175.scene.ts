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
  view: { at: [0, -616], width: 212 },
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
    ['song', '《早八》', '月亮还没下班，我已经迟到了'],
    ['song', '《同桌的橡皮》', '借走整整一块，还我一粒渣'],
    ['song', '《五毛的夏天》', '两个人一根冰棍，你只分到棍'],
    ['song', '《没有后座的单车》', '说好带你去远方，你只能跑着来'],
    ['song', '《月光族》', '一号像国王，三十号喝汤'],
    ['song', '《已读》', '一千字寄出去，一个嗯飞回来'],
    ['song', '《明天减肥》', '今天的我负责吃，明天的我负责哭'],
    ['song', '《伞》', '带着你天天晴，忘了你就下雨'],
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
