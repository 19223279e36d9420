// New Year, and all the relatives are there. He has to call each by the right word, and the highest of them is a baby.

import { person } from '../../../art/index.ts';
import type { VoiceName } from '../../../art/sound/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { board, placing, wordCard } from './placing.scene.ts';

const [BACK, MIDDLE, FRONT] = [18, -207, -435];
const stands = (who: Parameters<typeof figure>[0], x: number, feet: number, scale = 0.54) =>
  figure(who, { at: [x, feet], scale });

const SIGN = [150, 46] as const;
/** Somebody with a sign before his chest. */
const relative = <const Id extends number>(
  id: Id,
  [x, feet]: readonly [number, number],
  hint: string,
  name: string,
  voice: VoiceName,
  says: string,
) =>
  wordCard({
    id,
    name,
    hint,
    at: [x, feet],
    empty: board(...SIGN),
    full: board(...SIGN, '#e0453a', '#ffe9b8'),
    size: SIGN,
    voice,
    head: [0, 138],
    says,
  });

export default placing({
  id: 25573,
  name: '这张脸叫什么',
  title: '给亲戚叫对称呼',
  levelType: '动脑',
  view: { at: [62, -244], width: 620 },
  loses: { at: 3 },
  bubbles: {
    me: { at: [-10, -190], voice: 'man' },
    baby: { at: [180, -250], tail: 'right', voice: 'baby' },
    mother: { at: [-300, -170], voice: 'woman' },
  },
  lines: {
    start: ['me', '一年没回家，这些脸都叫啥'],
    win: ['me', '小爷爷，给您拜年了'],
    win2: ['baby', '乖孙，工作别太累'],
    win3: ['mother', '快站好，楼梯上还有二十个'],
  },
  hints: { on: true, letters: 24 },
  vain: { else: ['mother', '这孩子，脸盲随他爸'] },
  behind: {
    room: picture(backdrop('livingRoom', 'evening')),
    back: group({
      uncle: stands(
        person('clerk', { hair: 'spiky', wears: 'hoodie', color: 'green', acts: { once_1: 'laugh' } }),
        -270,
        BACK,
      ),
      aunt: stands(person('woman', { hair: 'curly', acts: { once_2: 'wave' } }), -90, BACK),
      sister: stands(person('beauty', { wears: 'blouseAndSkirt', color: 'purple', hair: 'bob' }), 90, BACK),
      hers: stands(person('worker', { wears: 'cardigan', slots: { hat: { look: 'glasses' } } }), 270, BACK),
    }),
    middle: group({
      brother: stands(person('father', { slots: { beard: { look: 'moustache' } } }), -270, MIDDLE),
      his: stands(person('mother', { hair: 'bun', color: 'orange' }), -90, MIDDLE),
      eldest: stands(person('teacher', { wears: 'cardigan', color: 'red' }), 90, MIDDLE),
      granny: stands(person('oldWoman'), 270, MIDDLE),
    }),
    front: group({
      mum: stands(person('mother', { wears: 'cardigan', color: 'red' }), -292, FRONT),
      boy: stands(person('boy'), -170, FRONT, 0.66),
      young: stands(
        person('clerk', { mood: 'worried', acts: { at_win: { motion: 'bow', mood: 'happy' } } }),
        -25,
        FRONT,
        0.6,
      ),
      girl: stands(person('schoolgirl'), 130, FRONT, 0.66),
      little: stands(
        person('baby', { mood: 'smug', acts: { at_12: { motion: 'clap', mood: 'joy' } } }),
        285,
        FRONT,
        0.9,
      ),
    }),
  },
  cards: [
    relative(1, [-270, BACK + 104], '妈妈的弟弟', '舅舅', 'man', '叫对了，红包还是没有'),
    relative(2, [-90, BACK + 104], '舅舅的老婆', '舅妈', 'woman', '他没有，我有'),
    relative(3, [90, BACK + 104], '爸爸的姐姐', '姑姑', 'woman', '去年你叫我大爷'),
    relative(4, [270, BACK + 104], '姑姑的老公', '姑父', 'man', '我也认不全，我跟着笑就行'),
    relative(5, [-270, MIDDLE + 104], '爸爸的弟弟', '叔叔', 'man', '小时候抱你，你尿我一身'),
    relative(6, [-90, MIDDLE + 104], '叔叔的老婆', '婶婶', 'woman', '那件衣服现在还没洗'),
    relative(7, [90, MIDDLE + 104], '妈妈的姐姐', '姨妈', 'woman', '当着外人，叫姐'),
    relative(8, [270, MIDDLE + 104], '妈妈的妈妈', '外婆', 'oldWoman', '叫啥都行，先吃饺子'),
    relative(9, [-170, FRONT + 60], '舅舅的儿子', '表弟', 'boy', '哥，你手机密码多少'),
    relative(10, [130, FRONT + 60], '叔叔的女儿', '堂妹', 'girl', '哥，你当年考了几分'),
    relative(11, [-292, FRONT + 104], '给我做饭的', '妈', 'woman', '还行，没把我忘了'),
    relative(12, [285, FRONT + 40], '爷爷的弟弟', '小爷爷', 'baby', '平身'),
  ],
});
