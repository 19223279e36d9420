// A woman comes for a job, and the right answer to each question is somewhere on the screen.
// In the end the boss gives her his own job: he has been wanting to leave for years.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { wordGridScene } from './wordGrid.scene.ts';

/**
 * Where the feet of both people are, so that they stand on one line. The chair is 40 higher, which
 * puts it further back in the office.
 */
const FLOOR = -420;
/**
 * Placed twice: for the view she is already at x 190, and in the game she starts at 480 with
 * `comes`, beyond the edge at 350, and walks in.
 */
const applicant = person('woman', {
  wears: 'blouseAndSkirt',
  color: 'sky',
  mood: 'happy',
  slots: { jianli: { icon: 'draw:handkerchief', color: 'white', at: 'handLeft', size: 90 } },
  acts: {
    animation: { motion: 'idle', mood: 'happy' },
    comes: { motion: 'walk', mood: 'happy' },
    at_lose: { motion: 'hit', mood: 'dizzy' },
    at_win2: { motion: 'still', mood: 'shocked' },
    at_win3: { motion: 'happy', mood: 'joy' },
  },
});
/**
 * One temper for all three wrong answers; `as const` keeps the motion and mood as literal types.
 */
const angry = { motion: 'angry', mood: 'angry' } as const;
/**
 * The pillow is in his hand from the start but hidden, and is seen when `at_lose` names it in
 * `shows`. The slot's name and the one in `shows` have to agree.
 */
const boss = person('boss', {
  mood: 'neutral',
  slots: { pillow: { icon: 'draw:pillow', at: 'handRight', size: 130, hidden: true } },
  acts: {
    animation: { motion: 'crossArms', mood: 'neutral' },
    at_wrong: angry,
    at_wrong_2: angry,
    at_wrong_3: angry,
    at_last: { motion: 'handsOnHips', mood: 'smug' },
    at_lose: { motion: 'attack', mood: 'angry', shows: ['pillow'] },
    at_win: { motion: 'give', mood: 'joy' },
    at_win3: { motion: 'wave', mood: 'joy' },
  },
});

/**
 * Spread into the view and into the game, so that both have the same office, chair and boss.
 */
const room = {
  office: picture(backdrop('office')),
  yi: picture('officeChair', { stands: [-20, FLOOR + 40], size: 130 }),
  nan: figure(boss, { at: [-190, FLOOR], scale: 0.9 }),
};

/**
 * The grid has 7 × 12 = 84 cells, and the fifteen answers need 44 of them, so longer words eat
 * into the room for the rest. The plays pass the same 7 to `spell`, and have to change with
 * `columns`. Steps 12 and 14 both ask for praise, and `any` lets either word serve for either: the
 * winning play says 真帅 first, though step 12 lists 真年轻.
 */
export default wordGridScene({
  id: 30040,
  name: '满屏找词语',
  title: '老板问十五句，满屏找回答',
  levelType: '搞笑',
  view: { at: [0, -60], width: 700, of: { ...room, woman: figure(applicant, { at: [190, FLOOR], scale: 0.9 }) } },
  bubbles: {
    talk1: { at: [190, 75], who: 'walkSk', tail: 'right', mood: 'happy' },
    talk2: { at: [-190, 80], who: 'nan' },
  },
  lines: {
    start: ['talk2', '来面试的吧，我随便问几句'],
    wrong: ['talk2', '我问的是这个吗'],
    wrong_2: ['talk2', '你再想想，算了别想了'],
    wrong_3: ['talk2', '呵呵，我记下了'],
    last: ['talk2', '问完了，结果已经写我脸上了'],
    lose: ['talk2', '拿好这个枕头，回家睡吧'],
    lose2: ['talk1', '老板，枕头有大一号的吗'],
    win: ['talk2', '欢迎欢迎，这把椅子归你了'],
    win2: ['talk1', '这不是您的椅子吗'],
    win3: ['talk2', '我早就不想干了，再见'],
  },
  grid: { columns: 7, rows: 12, between: '的了吗呢吧呀哦嗯和是就也' },
  steps: [
    { id: 1, word: '起太早', asks: ['talk2', '面试就迟到，起晚了吧'], says: ['talk1', '起太早，等着等着睡着了'] },
    { id: 2, word: '吃得少', asks: ['talk2', '招了你，食堂会不会亏'], says: ['talk1', '吃得少，食堂能省一半'] },
    { id: 3, word: '太准时', asks: ['talk2', '听说六点一到，你人就没了'], says: ['talk1', '太准时，表都跟着我走'] },
    { id: 4, word: '省纸', asks: ['talk2', '简历怎么写在纸巾上'], says: ['talk1', '省纸，背面我还能用'] },
    { id: 5, word: '一上午', asks: ['talk2', '上一份工作干了多久'], says: ['talk1', '一上午，下午公司没了'] },
    { id: 6, word: '按错了', asks: ['talk2', '好好的公司，怎么会没了'], says: ['talk1', '按错了，那个按钮太红'] },
    { id: 7, word: '会关机', asks: ['talk2', '电脑会用吗'], says: ['talk1', '会关机，关得可快了'] },
    { id: 8, word: '有肉就行', asks: ['talk2', '晚上加班吃盒饭，行吗'], says: ['talk1', '有肉就行，两块起'] },
    { id: 9, word: '地太硬', asks: ['talk2', '杯子摔碎了，算谁的'], says: ['talk1', '地太硬，杯子尽力了'] },
    { id: 10, word: '哈哈哈', asks: ['talk2', '我要讲个笑话了'], says: ['talk1', '哈哈哈，您讲，我先笑着'] },
    { id: 11, word: '救工资', asks: ['talk2', '我和工资掉水里，你救谁'], says: ['talk1', '救工资，工资不会游泳'] },
    {
      id: 12,
      any: true,
      word: '真年轻',
      asks: ['talk2', '夸我一句，随便夸'],
      says: ['talk1', '真年轻，像我爷爷的同学'],
    },
    { id: 13, word: '您看着给', asks: ['talk2', '你想要多少钱一个月'], says: ['talk1', '您看着给，别看太久'] },
    { id: 14, any: true, word: '真帅', asks: ['talk2', '没听够，再随便夸一句'], says: ['talk1', '真帅，关了灯更帅'] },
    { id: 15, word: '明年', asks: ['talk2', '最后一句，什么时候能来'], says: ['talk1', '明年，我先把年假休了'] },
  ],
  game: {
    ...room,
    walkSk: figure(applicant, { at: [480, FLOOR], scale: 0.9, starts: 'comes' }),
  },
});
