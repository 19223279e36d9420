// Two pupils guard the school gate and write down who is late. Time is whatever the clock says, and
// somebody takes the clock. Their teacher is glad about it. As long as the clock hangs there, he is late.

import { rect } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { backdrop, conversation, figure, hearts, picture, words } from '../../../workshop/kit/index.ts';
import { PAIR, TALKS } from './replyDuel.scene.ts';

/**
 * Shorthand for the teacher's entry, who stays unseen on the last page until the win brings him
 * in.
 */
const hidden = true;
/**
 * How both pupils on guard behave, the girl and the boy alike. Their moods run against the
 * player's: a bad excuse makes them smug, a good one worries them, because they want to write his
 * name down. TALKS is spread first, so the two reactions here replace any of the same name in it.
 */
const guard = {
  ...TALKS,
  while_wrong: { motion: 'handsOnHips', mood: 'smug' },
  while_right: { motion: 'think', mood: 'worried' },
} as const;

/** What the late one lacks. */
const BADGE = { icon: 'identification-card', at: 'chest', size: 32, dx: -25, dy: -8 } as const;

/** The front of a school, as wide as the screen. */
const school = drawing(
  () =>
    rect(0, 0, 750, 640, '#f5dcae') +
    rect(0, 0, 750, 34, '#b8694d') +
    rect(0, 606, 750, 34, '#dcb983') +
    [40, 170, 480, 610]
      .map(x => rect(x, 250, 100, 130, '#ffffff', 6) + rect(x + 8, 258, 84, 114, '#a9dcf5', 4))
      .join('') +
    rect(293, 380, 164, 260, '#b8694d', 8) +
    rect(305, 392, 67, 248, '#8d4c37', 4) +
    rect(378, 392, 67, 248, '#8d4c37', 4),
  () => ({ x: 0, y: 0, width: 750, height: 640 }),
);
/**
 * Where the school front stands, both in the room and on page 804. The two pages share it so that
 * the building doesn't jump when one takes the place of the other.
 */
const WALL = { at: [0, 90] } as const;
/**
 * Makes a new sign on each call, as the school's name is needed twice: as pai in the room and as
 * pai2 on page 804. Wording, colour and place stay the same on both because they are written only
 * here.
 */
const sign = () => words('第一小学', { letters: 46, color: '#a8432f' }, { at: [110, 330] });
/** He has run, and had his milk on the way. */
const late = {
  shubao: { icon: 'backpack', at: 'behind', size: 200, dy: 10 },
  han: { look: 'sweat' },
  nai: { icon: 'white-circle', at: 'face', size: 15, dx: 22, dy: 32 },
} as const;

/** Their answers to all that is no good: the boy's to the second reply, the girl's to the others. */
const MING = ['ming_talk', '这句昨天就有人说过'] as const;
/**
 * The girl says she knows this one by heart and that he should write his name large, which suits
 * any worn excuse, so five steps share it. Where he asks something of her, to lend her badge or
 * wipe his mouth, she needs a line of her own, and so do her two retorts in the last step. The
 * boy's line serves the second reply of all eight steps.
 */
const HONG = ['hong_talk', '这句我会背，名字写大点'] as const;

/**
 * Seven steps have a first reply without retort; in the eighth every reply gets one, and only
 * dragging zhong onto nan helps. The times must agree: the clock shows 8:10 for the first
 * question, turns to 8:20 at step 8, where the girl says twenty past, and reads 8:00 in his hand
 * on page 804. That page repeats the three children at the same places and scales, so the change
 * of page doesn't shift them. On the win ming2 moves from x 250 to 122, which clears the spot at
 * 258 for the teacher coming from 520.
 */
export default conversation({
  id: 26874,
  name: '两张嘴一起怼我',
  title: '迟到了也要说赢值日生',
  loses: { at: 1 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nan_talk: { at: [0, 60] },
    hong_talk: { at: [-240, 60] },
    ming_talk: { at: [250, 35], tail: 'right' },
    nan2_talk: { at: [0, 60] },
    shi_talk: { at: [235, 130], tail: 'right', who: 'after_win' },
    hong2_talk: { at: [-240, 40] },
  },
  asks: 'hong_talk',
  replies: 'nan_talk',
  lines: {
    page: ['', '迟到十分钟，老借口值日生都会背了'],
    lose: ['ming_talk', '扣两分，扫厕所，再见'],
    win: ['shi_talk', '几点都行，老师也刚到'],
    win2: ['hong2_talk', '老师，请写名字'],
    not_8: ['nan_talk', '先挂着，我还没编完呢'],
  },
  faces: { '801_1': 'smug' },
  steps: [
    {
      asks: '八点上课，现在八点十分',
      also: ['ming_talk', '十分，就是六百秒'],
      replies: [
        ['门来晚了', '我八点就到了，是门来晚了'],
        ['表快了', '你们的表快了', MING],
        ['睡过头了', '我睡过头了', HONG],
      ],
    },
    {
      asks: '校牌呢，怎么没戴',
      also: ['ming_talk', '没戴扣一分'],
      replies: [
        ['戴在里面', '戴在衣服里面，它怕冷'],
        ['忘在家了', '忘在家里了', MING],
        ['借我一个', '你的借我戴一下', ['hong_talk', '借你，那我扣谁的分']],
      ],
    },
    {
      asks: '书包这么鼓，作业在里面吗',
      also: ['ming_talk', '打开看看'],
      replies: [
        ['都在脑子里', '作业写完了，都装脑子里了'],
        ['没带', '没带', MING],
        ['狗吃了', '让狗吃了', HONG],
      ],
    },
    {
      asks: '那你为什么跑得一头汗',
      also: ['ming_talk', '做贼心虚'],
      replies: [
        ['怕你们等', '怕你俩站门口等我，站累了'],
        ['天热', '天太热了', MING],
        ['被狗追', '被狗追的', HONG],
      ],
    },
    {
      asks: '你这头发，怎么站起来了',
      also: ['ming_talk', '没梳头，扣一分'],
      replies: [
        ['它在罚站', '它知道迟到了，先替我罚站'],
        ['梳子丢了', '梳子丢了', MING],
        ['这是流行', '今年流行这么站', HONG],
      ],
    },
    {
      asks: '嘴边上白白的，是什么',
      also: ['ming_talk', '边走边吃，扣一分'],
      replies: [
        ['是胡子', '胡子，在门口等你们放行等出来的'],
        ['是早饭', '是早饭', MING],
        ['帮我擦擦', '那你帮我擦擦', ['hong_talk', '擦了就没证据了']],
      ],
    },
    {
      asks: '名字写这儿，字要工整',
      also: ['ming_talk', '不许写别人的'],
      replies: [
        ['笔没喝水', '笔没水了，它也迟到过，没喝上'],
        ['写你的', '那我写你的名字', MING],
        ['不会写', '我不会写名字', HONG],
      ],
    },
    {
      asks: '八点二十了，见老师去',
      also: ['ming_talk', '钟就在墙上，你赖不掉'],
      replies: [
        ['求求你们', '求求你们了', ['hong_talk', '求也没用，名字写大点']],
        ['给你们糖', '给你们吃糖', MING],
        ['我哭了', '我哭给你们看', ['hong_talk', '哭完了，再把名字写上']],
      ],
      deed: ['nan2_talk', '钟在我这儿，我说几点就几点'],
      takes: 'zhong',
      onto: 'nan',
      tips: '拖动墙上的钟给迟到的男孩',
    },
  ],
  goes: { win: { ming2: [122, -440], after_win: [258, -440] } },
  things: {
    zhong: {
      what: drawProp('wallClock', { time: [8, 10] }),
      at: [-135, 310],
      size: 135,
      turns: { 8: drawProp('wallClock', { time: [8, 20] }) },
    },
  },
  room: { park: picture(backdrop('park')), school: picture(school, WALL), pai: sign() },
  game: {
    hearts: hearts(1),
    nan: figure(
      person('schoolboy', {
        mood: 'worried',
        hair: 'messy',
        slots: late,
        acts: { ...TALKS, at_lose: { motion: 'cry', mood: 'cry' } },
      }),
      { at: [0, -465], scale: 1.18 },
    ),
    hong: figure(
      person('schoolgirl', {
        slots: { ban: { icon: 'clipboard', at: 'handRight', size: 80 }, pai: BADGE },
        acts: guard,
      }),
      { at: [-240, -465], scale: 1.12 },
    ),
    ming: figure(
      person('schoolboy', { hair: 'slick', slots: { glasses: { look: 'glasses' }, pai: BADGE }, acts: guard }),
      {
        at: [250, -465],
        scale: [-1.12, 1.12],
      },
    ),
  },
  pages: {
    '804': {
      park2: picture(backdrop('park')),
      school2: picture(school, WALL),
      pai2: sign(),
      ming2: figure(
        person('schoolboy', { hair: 'slick', mood: 'shocked', slots: { glasses: { look: 'glasses' }, pai: BADGE } }),
        {
          at: [250, -465],
          scale: [-1.12, 1.12],
        },
      ),
      nan2: figure(
        person('schoolboy', {
          hair: 'messy',
          mood: 'smug',
          slots: { ...late, zhong2: { icon: 'draw:wallClock', drawn: { time: [8, 0] }, at: 'handLeft', size: 130 } },
          acts: TALKS,
        }),
        { at: [0, -465], scale: 1.18 },
      ),
      after_win: figure(
        person('teacher', {
          mood: 'shy',
          hair: 'messy',
          slots: { bing: { icon: 'bagel', at: 'handLeft', size: 80 }, han: { look: 'sweat' } },
          acts: {
            ...TALKS,
            animation: { motion: 'sneak', mood: 'shy' },
            at_win2: { motion: 'still', mood: 'shocked' },
          },
        }),
        { at: [520, -440], scale: [-0.98, 0.98], hidden },
      ),
      hong2: figure(
        person('schoolgirl', {
          mood: 'shocked',
          slots: { ban: { icon: 'clipboard', at: 'handRight', size: 80 }, pai: BADGE },
          acts: { animation1: { motion: 'give', mood: 'smug' } },
        }),
        { at: [-240, -465], scale: 1.12 },
      ),
    },
  },
});
