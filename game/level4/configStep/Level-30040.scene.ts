// His wife asks eight questions, and the right answer is somewhere on the screen. Then he asks one: it's his birthday, and there are no words left.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { wordGridScene } from './wordGrid.scene.ts';

const FLOOR = -150;
const right = { motion: 'still', mood: 'love' } as const;
const wife = person('woman', {
  hair: 'wavy',
  color: 'red',
  mood: 'neutral',
  acts: {
    animation: { motion: 'crossArms', mood: 'neutral' },
    at_1_2: right,
    at_3_2: { motion: 'hug', mood: 'love' },
    at_4: { motion: 'handsOnHips', mood: 'smug' },
    at_5_2: { motion: 'clap', mood: 'joy' },
    at_7: { motion: 'handsOnHips', mood: 'angry' },
    at_8_2: right,
    at_wrong: { motion: 'angry', mood: 'angry' },
    at_wrong_2: { motion: 'angry', mood: 'angry' },
    at_wrong_3: { motion: 'angry', mood: 'angry' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win3: { motion: 'lookAround', mood: 'worried' },
    at_lose: { motion: 'point', mood: 'angry' },
  },
});
const husband = person('father', {
  mood: 'worried',
  slots: { han: { look: 'sweat' } },
  acts: {
    animation: { motion: 'think', mood: 'worried' },
    at_win: { motion: 'handsOnHips', mood: 'smug', hides: ['han'] },
    at_win4: { motion: 'crossArms', mood: 'smug', hides: ['han'] },
    at_lose2: { motion: 'carry', mood: 'cry' },
  },
});

export default wordGridScene({
  id: 30040,
  name: '满屏找词语',
  title: '老婆问八句，找出该说的词',
  levelType: '搞笑',
  view: { at: [0, 70], width: 660 },
  bubbles: {
    talk1: { at: [-170, 190], voice: 'man' },
    talk2: { at: [170, 185], tail: 'right', voice: 'woman' },
  },
  lines: {
    start: ['talk2', '老公，我随便问问'],
    start2: ['talk1', '她一说随便，我就冒汗'],
    wrong: ['talk2', '你再说一遍'],
    wrong_2: ['talk2', '哦，你是这么想的'],
    wrong_3: ['talk2', '呵呵'],
    lose: ['talk2', '沙发给你铺好了'],
    lose2: ['talk1', '我抱被子，我熟'],
    win: ['talk1', '那我问你，今天是谁生日'],
    win2: ['talk2', '今天，今天是'],
    win3: ['talk2', '这满屏的字，怎么没有你名字'],
    win4: ['talk1', '不急，你慢慢找'],
  },
  grid: { columns: 7, rows: 5, between: '的了吗呢吧呀哦嗯' },
  steps: [
    { id: 1, word: '剪头发', asks: ['talk2', '看看我今天哪不一样'], says: ['talk1', '剪头发了，短了整整半厘米'] },
    { id: 2, word: '都好看', asks: ['talk2', '红的和绿的，哪件好'], says: ['talk1', '都好看，衣架也好看'] },
    { id: 3, word: '纪念日', asks: ['talk2', '今天几号，你想想'], says: ['talk1', '纪念日，第一次一起等公交'] },
    { id: 4, word: '都会游', asks: ['talk2', '我和你妈掉河里，救谁'], says: ['talk1', '都会游，掉下去的是我'] },
    { id: 5, word: '我洗碗', asks: ['talk2', '水池里，怎么还堆着呢'], says: ['talk1', '我洗碗，我从小就爱洗'] },
    { id: 6, word: '盖被子', asks: ['talk2', '半夜我冷了，你干什么'], says: ['talk1', '盖被子，先给你，再给猫'] },
    { id: 7, word: '没想谁', asks: ['talk2', '你刚才发呆，想谁呢'], says: ['talk1', '没想谁，在想晚上吃啥'] },
    { id: 8, word: '老婆对', asks: ['talk2', '那咱俩，到底谁对'], says: ['talk1', '老婆对，错的时候也对'] },
  ],
  game: {
    room: picture(backdrop('livingRoom')),
    laogong: figure(husband, { at: [-170, FLOOR], scale: 0.74 }),
    laopo: figure(wife, { at: [170, FLOOR], scale: 0.74 }),
  },
});
