// A boy has forgotten the words of a song at the school concert. It's
// about two tigers, and they have bought seats in the front row.

import { animal, drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { wordGridScene } from './wordGrid.scene.ts';

/**
 * He worries as long as nothing happens. `at_wrong` is his act for a mistake, whereas the scene
 * has three different lines for the first, second and third one. He bows at `win`, before the
 * rabbit speaks at `win2`.
 */
const singer = person('schoolboy', {
  mood: 'worried',
  slots: { mic: { icon: 'microphone', at: 'handLeft', size: 80 } },
  acts: {
    animation: { motion: 'think', mood: 'worried' },
    at_wrong: { motion: 'shake', mood: 'scared' },
    at_win: { motion: 'bow', mood: 'happy' },
  },
});
/** Their tails are spoken of, and are seen on it. */
const armchair = drawProp('armchair', { color: '#5b86c9' });
/**
 * The mood is used twice, for the figure and for its idle act, so that the one doesn't undo the
 * other. This is all that tells the two tigers apart; both clap at `win2`.
 */
const tiger = (mood: 'smug' | 'happy') =>
  animal('tiger', {
    mood,
    acts: { animation: { motion: 'idle', mood }, at_win2: { motion: 'clap', mood: 'joy' } },
  });

/**
 * The steps are the song's lines in singing order, and each asks for its own word. Together they
 * have 4 + 3 + 4 + 4 + 3 = 18 characters, and the grid of 7 by 5 has 35 cells, so a longer song
 * needs a larger grid. Three mistakes lose the level, which is why there are just three `wrong`
 * lines. The third bubble belongs to the rabbit through the name `after_win2`. It is hidden until
 * then, so only a line from `win2` onwards can use that bubble.
 */
export default wordGridScene({
  id: 30315,
  name: '字里藏着歌',
  title: '连出五句歌词',
  loses: { at: 3, back: 'mistake' },
  levelType: '搞笑',
  view: { at: [20, 10], width: 700 },
  bubbles: {
    talk1: { at: [-215, 165], who: 'boy' },
    talk2: { at: [150, 60], who: 'tiger1', tail: 'right', voice: 'monster' },
    talk3: { at: [-40, 60], who: 'after_win2', tail: 'right', voice: 'girl' },
  },
  lines: {
    start: ['talk1', '糟了，一上台歌词全忘了'],
    start2: ['talk2', '唱吧，我俩专门买的第一排'],
    wrong: ['talk1', '这句好像在后面'],
    wrong_2: ['talk1', '又唱串了，他俩在看我'],
    wrong_3: ['talk1', '不对，他俩坐直了'],
    lose: ['talk2', '别急，我俩上台帮你'],
    win: ['talk2', '唱得好，晚饭一起吃吧'],
    win2: ['talk3', '老师，我能不能换到最后一排'],
  },
  grid: { columns: 7, rows: 5, between: '小星兔河山花月船' },
  steps: [
    {
      id: 1,
      word: '两只老虎',
      tips: '选择“两只老虎”',
      asks: ['talk1', '第一句，是两只啥来着'],
      says: ['talk2', '叫我俩呢，坐直了'],
    },
    {
      id: 2,
      word: '跑得快',
      tips: '选择“跑得快”',
      asks: ['talk1', '它俩跑得怎么样来着'],
      says: ['talk2', '过奖，我们是打车来的'],
    },
    {
      id: 3,
      word: '没有耳朵',
      tips: '选择“没有耳朵”',
      asks: ['talk1', '一只头上好像少了啥'],
      says: ['talk2', '谁说的，我听得清清楚楚'],
    },
    {
      id: 4,
      word: '没有尾巴',
      tips: '选择“没有尾巴”',
      asks: ['talk1', '另一只后面好像少了啥'],
      says: ['talk2', '有的，都翘半天了'],
    },
    {
      id: 5,
      word: '真奇怪',
      tips: '选择“真奇怪”',
      asks: ['talk1', '最后一句，全场都得说'],
      says: ['talk2', '是挺奇怪，谁写的，叫他来'],
    },
  ],
  game: {
    hall: picture(backdrop('stage')),
    boy: figure(singer, { at: [-215, -130], scale: 0.78 }),
    seat1: picture(armchair, { at: [90, -70], size: 210 }),
    seat2: picture(armchair, { at: [265, -70], size: 210 }),
    tiger1: figure(tiger('smug'), { at: [90, -145], scale: 0.5 }),
    tiger2: figure(tiger('happy'), { at: [265, -145], scale: 0.5 }),
    after_win2: figure(animal('rabbit', { mood: 'scared', acts: { animation: { motion: 'shake', mood: 'scared' } } }), {
      at: [-50, -140],
      scale: 0.4,
      hidden: true,
    }),
  },
});
