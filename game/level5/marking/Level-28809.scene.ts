// For once a pupil marks the teacher's paper: on break, home, snacks and holidays. What he wears and holds tells on him.
// Sixty points, just enough, and his mother has to sign it. She is eighty.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { markingScene, redPen } from './marking.scene.ts';

/** His face and what he holds answer some questions: he laughs at a mistake until the next line only. */
const calm = Object.fromEntries(
  Array.from({ length: 17 }, (_, i) => [`at_${i + 1}`, { motion: 'still', mood: 'sleepy' } as const]),
);

/**
 * A row holds a question, the teacher's answer, whether it earns a tick, and a remark. Ten rows
 * are true, and at 6 points each they make the sixty of "win": 12, 18, 12 and 18 by parts. The
 * counts in parts (4, 4, 4, 5) must add up to the 17 rows; row 4 names that number too, and calm
 * has a face for each. The figures are evidence: the ball speaks against row 2, the lollipop
 * against row 10, the medal against row 14, the sleepy mood against row 16. Without them those
 * answers couldn't be judged.
 */
export default markingScene({
  id: 28809,
  name: '今天我来改卷',
  title: '给老师的卷子画钩画叉',
  levelType: '搞笑',
  loses: { at: 'end', tells: 'last' },
  view: {
    at: [0, -130],
    width: 700,
    of: {
      room: picture(backdrop('classroom')),
      pupil: figure(
        person('schoolboy', {
          hair: 'spiky',
          mood: 'smug',
          slots: { glasses: { look: 'glasses' }, pen: { icon: redPen, at: 'handRight', size: 100 } },
        }),
        { at: [-150, -420] },
      ),
      teacher: figure(person('boss', { color: 'brown', mood: 'worried' }), { at: [160, -480] }),
    },
  },
  marker: 'talk1',
  score: 6,
  parts: [
    ['一、学校', 4],
    ['二、家里', 4],
    ['三、零食', 4],
    ['四、放假', 5],
  ],
  answers: [
    ['下课铃响了，同学们想', '再听五分钟', false, '下课就是下课'],
    ['体育课的球，让谁拿走了', '反正不是我', false, '那他脚边那个，是西瓜呀'],
    ['【就讲两句】是几句', '四十句', true, '原来他心里清楚'],
    ['这张卷子一共几道题', '十七道', true, '他还真数过，数学老师放心了'],
    ['妈妈喊你全名，说明', '要表扬你', false, '老师没被喊过吧'],
    ['爸爸说的【下次】是哪次', '没有那次', true, '老师也有爸爸'],
    ['考了五十九分，先告诉谁', '奶奶', true, '标准答案'],
    ['遥控器一般在哪', '爸爸屁股下面', true, '满分，还是热的'],
    ['最好吃的零食是', '同桌的', true, '不用解释'],
    ['老师上班偷吃零食吗', '从来不吃', false, '那他手里的棒棒糖，是麦克风呀'],
    ['一包薯片里有多少薯片', '半包', true, '另外半包是空气'],
    ['那同桌的零食，你吃过吗', '没吃过', false, '没吃过，咋知道最好吃'],
    ['暑假作业，老师都看了吗', '看了封面', true, '怪不得我抄菜谱，也得了优'],
    ['假期比赛，老师得第一了吗', '没有，重在参与', false, '那他胸口挂的，是门牌号呀'],
    ['寒假有几天', '不够', true, '扣一分都对不起他'],
    ['开学前一晚睡得怎么样', '很香', false, '眼皮都快掉地上了，还很香'],
    ['上面这些，全是实话吗', '有几句不是', true, '全卷就这句最老实'],
  ],
  bubbles: {
    talk1: { at: [-185, -452], who: 'pupil' },
    talk2: { at: [110, -470], who: 'teacher', tail: 'right' },
  },
  lines: {
    start: ['talk1', '今天换我改，说实话的才算对'],
    unclear: ['talk1', '这算钩还是叉，老师说要写清楚'],
    wrong: ['talk2', '嘿嘿，这题批错了，红笔擦不掉'],
    wrong_2: ['talk2', '又错一题，今天谁也别回家'],
    lose: ['talk2', '有改错的，留下来陪我'],
    win: ['talk1', '六十分，拿回去让家长签字'],
    win2: ['talk2', '我妈八十了，盖手印行吗'],
  },
  game: {
    room: picture(backdrop('classroom')),
    pupil: figure(
      person('schoolboy', {
        hair: 'spiky',
        mood: 'smug',
        slots: { glasses: { look: 'glasses' }, pen: { icon: redPen, at: 'handRight', size: 100 } },
        acts: { animation: 'write' },
      }),
      { at: [-265, -660], scale: 0.5 },
    ),
    ball: picture('icon:soccer-ball', { stands: [14, -662], size: 66 }),
    teacher: figure(
      person('boss', {
        color: 'brown',
        mood: 'sleepy',
        slots: {
          candy: { icon: 'lollipop', at: 'handRight', size: 150 },
          medal: { icon: '1st-place-medal', at: 'chest', size: 130 },
        },
        acts: {
          animation: 'still',
          at_wrong: { motion: 'laugh', mood: 'joy' },
          ...calm,
          at_lose: { motion: 'still', mood: 'smug' },
          at_win2: { motion: 'still', mood: 'worried' },
        },
      }),
      {
        at: [110, -660],
        scale: 0.42,
      },
    ),
  },
});
