// A couple sings a duet on a stage. It begins with the moon and ends with the washing-up, and every line rhymes with the last.

import { person } from '../../../art/index.ts';
import { backdrop, conversation, DUEL, figure, hearts, picture, STRUCK } from '../../../workshop/kit/index.ts';

/** The first line, and then the right line of each step with one that doesn't rhyme and one that only the other singer could sing. */
const OPENING = '月亮爬到高高的山上';
const SONG = [
  ['我的心儿在为你歌唱', '我的心儿等你来敲门', '老婆的眼睛比它还亮'],
  ['你的眼睛像星星一样亮', '你的眼睛像星星一样多', '老公的肚子圆得像月亮'],
  ['那咋没看见那堆脏衣裳', '那咋没看见满地的灰', '老婆你笑起来真漂亮'],
  ['我只看见锅里的鸡汤', '我只看见锅里的鸡腿', '老公快去把衣服洗光'],
  ['喝完记得把锅也刷光', '喝完记得把锅也洗了', '老婆炖的鸡汤就是香'],
  ['刷锅的水怎么这么凉', '刷锅的水怎么这么冷', '老公你别想赖在床上'],
  ['结婚那天你说你最强', '结婚那天你说你最酷', '娶你那天你温柔善良'],
  ['那是司仪逼我上台讲', '那是司仪教我这么说', '嫁你那天我真没多想'],
  ['今晚你就睡在沙发上', '今晚你就睡在客厅里', '老婆你就饶我这一趟'],
  ['沙发太短我的腿太长', '沙发太短我的脚太大', '老公的呼噜实在太响'],
  ['多出来的就伸到走廊', '多出来的就挂在门口', '领带勒得我脖子好痒'],
  ['走廊的邻居都在鼓掌', '走廊的邻居都没睡着', '我的裙子还晾在绳上'],
  ['原来他们等着听下一场', '原来他们早就听见了', '西装脏了谁来给我烫'],
] as const;

/** Each singer holds his notes for so long, whatever there is to read. */
const HELD_SECONDS = [4, 6, 4, 6, 7, 3, 7, 9, 5, 7, 6, 5, 6] as const;

const singer = (who: 'beauty' | 'clerk') =>
  person(who, {
    mood: 'happy',
    slots: { ...STRUCK, mic: { icon: 'microphone', at: 'handLeft', size: 100 } },
    acts: {
      animation2: DUEL.animation2,
      animation3: { motion: 'dance', mood: 'joy' },
      at_win: { motion: 'bow', mood: 'joy' },
      at_lose: { motion: 'coverEyes', mood: 'cry' },
    },
  });

const scene = conversation({
  id: 23168,
  name: '下一句我来唱',
  title: '接一句押韵的',
  levelType: '动脑',
  view: { at: [0, -165], width: 740 },
  messageAt: [0, 300],
  bubbles: {
    lyrics: { at: [-170, 40], mood: 'happy', who: 'singer0' },
    lyrics2: { at: [170, 40], tail: 'right', mood: 'happy', who: 'singer1' },
  },
  asks: 'lyrics2',
  replies: 'lyrics',
  lines: {
    start: ['', '押韵就接得住，别唱了对方的词'],
    lose: ['', '台下退票了，楼上也睡着了'],
    win: ['', '明晚几点吵，我好早点占座'],
  },
  steps: SONG.map((replies, i) => ({ asks: SONG[i - 1]?.[0] ?? OPENING, replies })),
  game: {
    stage: picture(backdrop('stage')),
    singer0: figure(singer('beauty'), { at: [-170, -490], scale: 0.9 }),
    singer1: figure(singer('clerk'), { at: [170, -490], scale: 0.9 }),
    hearts: hearts(3),
  },
});

/** She sings the odd steps, he the even ones, and the last line stands over whoever sang it. */
const turned = Object.entries(scene.lines).map(([name, line]) => {
  const step = Number(name.length > 2 ? name.slice(0, -2) : Number(name) - 1);
  const isSung = Number(name) < 10000;
  const held = name === `${step}01` && { seconds: HELD_SECONDS[step - 1] };
  return [name, isSung ? { ...line, ...held, by: step % 2 === 1 ? 'lyrics' : 'lyrics2' } : line];
});
export default { ...scene, lines: Object.fromEntries(turned) as typeof scene.lines };
