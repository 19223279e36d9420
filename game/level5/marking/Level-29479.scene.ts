// A teacher marks an exercise book, and some of the maddest answers are right.
// She wonders whose child that is; it is her own book from primary school.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { markingScene, redPen } from './marking.scene.ts';

/**
 * Some rows speak of others, so their order and their truth belong together. Row 7 says that two
 * of the six before it are wrong: rows 2 and 5. Row 11 asks for the points so far and its remark
 * says seventy, as seven true rows stand before it at 10 each. Eight true rows in all make the
 * eighty of "win", and "win3" adds twenty for a full hundred. Row 10 counts the teacher's braids,
 * so her hair in the game has to stay. Rows 8 and 9 differ by tree and cage alone, which turns
 * false into true.
 */
export default markingScene({
  id: 29479,
  name: '批改作业',
  title: '批改作业',
  levelType: '搞笑',
  view: {
    at: [0, -130],
    width: 700,
    of: {
      room: picture(backdrop('office', 'evening')),
      teacher: figure(person('teacher', { hair: 'braid', mood: 'shocked' }), { at: [-150, -480] }),
      book: picture('exerciseBook', { at: [120, -130], size: 260 }),
    },
  },
  marker: 'talk1',
  score: 10,
  answers: [
    ['一只手五个指头，十只手几个', '五十个', true, '对，没数成一百，这手丑字好眼熟'],
    ['【马上】的反义词', '马下', false, '错了，该写再玩五分钟'],
    ['用【一边一边】造句', '我一边写作业，一边哭', true, '造得真好，一看就是真事'],
    ['一加一什么时候等于三', '算错的时候', true, '没法反驳，给他对'],
    ['三人三个馒头吃三分钟，九人九个呢', '九分钟', false, '还是三分钟，又没让他们排队'],
    ['穿棉袄的时候，谁冷', '我妈', true, '对，我妈刚还打电话问秋裤'],
    ['前面六题，我错了几题', '两题', true, '对，错几题他倒算得准'],
    ['树上十只鸟，放一个鞭炮，剩几只', '十只', false, '早飞光了，我都想跟着飞'],
    ['笼里十只鸟，放一个鞭炮，剩几只', '十只', true, '对，想飞也飞不了，我小时候也养过'],
    ['老师扎几条辫子', '一条', true, '对，我从小就扎一条'],
    ['我现在多少分', '一百分', false, '才七十，他想得美'],
    ['把【我爱妈妈】改成问句', '我爱妈妈吗', true, '对是对，他妈得哭'],
    ['写一个四字成语', '明天再写', false, '跟我小时候一样懒，不对'],
  ],
  bubbles: {
    talk1: { at: [-185, -452], who: 'teacher' },
    talk2: { at: [110, -470], who: 'pupil', tail: 'right' },
  },
  lines: {
    start: ['talk1', '最后一本，在纸上画钩画叉就行'],
    unclear: ['talk1', '我画的啥，自己都没看清'],
    wrong: ['talk1', '不对不对，他答的再看一遍'],
    wrong_2: ['talk1', '改错了，明天他得来找我'],
    lose: ['talk1', '改得比他写的还错，重来'],
    win: ['talk1', '八十分，这孩子到底是谁'],
    win2: ['talk2', '老师，这是您小学的本子'],
    win3: ['talk1', '我说字咋这么漂亮，加二十分'],
  },
  game: {
    room: picture(backdrop('office', 'evening')),
    teacher: figure(
      person('teacher', {
        hair: 'braid',
        mood: 'sleepy',
        slots: { pen: { icon: redPen, at: 'handRight', size: 100 } },
        acts: {
          animation: 'write',
          at_win2: { motion: 'still', mood: 'shocked' },
          at_win3: { motion: 'still', mood: 'smug' },
        },
      }),
      {
        at: [-265, -660],
        scale: 0.37,
      },
    ),
    pupil: figure(person('schoolgirl', { mood: 'smug', acts: { animation: 'still' } }), {
      at: [110, -660],
      scale: 0.44,
    }),
  },
});
