// Ten titles that all sound like love songs, and ten lines that tell what each is really about: a rubber, a bus, an umbrella.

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
    at_win3: { motion: 'cry', mood: 'cry' },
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
    song: { at: [0, 0], who: '', voice: 'man', mood: 'happy' },
    mum: { at: [250, -500], tail: 'right', who: 'after_win2', mood: 'angry' },
  },
  lines: {
    start: ['', '歌名都像情歌，唱的是啥来着'],
    win: ['', '怎么每一首都是我'],
    win2: ['mum', '喊你三遍了，咋不下楼'],
    win3: ['mum', '锅热好了，就差你去买菜'],
  },
  pairs: [
    ['song', '《你只来一天》', '一号发工资，二号喝西北风'],
    ['song', '《你带走我的一切》', '借你整块橡皮，还我一粒渣'],
    ['song', '《有你的一半》', '两个人一根冰棍，你分到棍'],
    ['song', '《带你去远方》', '单车没有后座，你跟着跑来'],
    ['song', '《你走得太早》', '七点五十的车，我五十一到'],
    ['song', '《等你回信》', '一千字寄出去，一个嗯飞回来'],
    ['song', '《明天一定》', '今天先吃饱，才有力气减肥'],
    ['song', '《下雨才想你》', '晴天丢在车上，司机攒了九把'],
    ['song', '《快点长大》', '长大那天，又想放暑假了'],
    ['song', '《喊你三遍》', '跑下楼一看，菜还没下锅'],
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
