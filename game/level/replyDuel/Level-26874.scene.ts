// Two monitors at the school gate catch a boy who is late, and he has a reason for each of them. Then he looks at the calendar: it is Sunday.

import { person } from '../../../art/index.ts';
import {
  backdrop,
  conversation,
  DUEL,
  figure,
  group,
  hearts,
  picture,
  STRUCK,
  touched,
} from '../../../workshop/kit/index.ts';
import { PAIR } from './replyDuel.scene.ts';

export default conversation({
  id: 26874,
  name: '两张嘴一起怼我',
  title: '迟到了还要说赢值日生',
  loses: { at: 1 },
  levelType: '搞笑',
  view: PAIR,
  bubbles: {
    nan_talk: { at: [-215, 60], voice: 'boy', who: 'nan' },
    hong_talk: { at: [60, 180], voice: 'girl', who: 'hong' },
    ming_talk: { at: [245, 55], tail: 'right', voice: 'boy', who: 'ming' },
  },
  asks: 'hong_talk',
  replies: 'nan_talk',
  lines: {
    '10001': ['hong_talk', '站住，迟到了，写名字'],
    '10002': ['ming_talk', '扣两分，扫厕所，再见'],
    '10003': ['nan_talk', '今天星期天，那你俩来干嘛'],
    '10003_2': ['hong_talk', '我，我也不知道呀'],
  },
  steps: [
    {
      asks: '八点上课，现在八点十分',
      also: ['ming_talk', '十分，就是六百秒'],
      replies: [
        ['大门早到了', '我八点就到了，是门来晚了', ['ming_talk', '门，门确实是我开的']],
        ['睡过头了', '我睡过头了', '老实人，写大点'],
        ['表快了', '你们的表快了', ['ming_talk', '这是广播里的表']],
      ],
    },
    {
      asks: '红领巾呢，怎么没戴',
      also: ['ming_talk', '没戴扣一分'],
      replies: [
        ['戴在里面', '戴在毛衣里面，它怕冷', '那，那它现在暖和了吗'],
        ['忘了', '忘在家里了', ['ming_talk', '脑袋忘了没有']],
        ['借我一条', '你的借我戴一下', '借了我不就没了'],
      ],
    },
    {
      asks: '书包怎么是瘪的，作业呢',
      also: ['ming_talk', '打开看看'],
      replies: [
        ['都在脑子里', '作业写完了，都装脑子里了', ['ming_talk', '怪不得你头这么大']],
        ['狗吃了', '让狗吃了', '狗今年都吃八本了'],
        ['没带', '没带', ['ming_talk', '两分，你还剩负一分']],
      ],
    },
    {
      asks: '那你说，为什么跑得一头汗',
      also: ['ming_talk', '做贼心虚'],
      replies: [
        ['怕你们等', '怕你俩站门口等我，站累了', '他还挺会心疼人'],
        ['天热', '天太热了', ['ming_talk', '现在下着雪']],
        ['被狗追', '被狗追的', '又是那条吃作业的'],
      ],
    },
    {
      asks: '说什么都没用，跟我见老师',
      also: ['ming_talk', '走，现在就走'],
      replies: [
        ['求求你们', '求求你们了', '求谁都没用'],
        ['给你糖', '给你们吃糖', ['ming_talk', '先放这儿，人还得走']],
        ['我哭了', '我哭给你们看', '哭吧，哭完再走'],
      ],
      deed: ['nan_talk', '等等，今天星期几'],
      tips: '上滑墙上的日历',
    },
  ],
  game: {
    school: picture(backdrop('hallway')),
    sunday: picture('icon:sun-with-face', { at: [-235, 255], size: 140, hidden: true }),
    nan: figure(person('schoolboy', { mood: 'worried', slots: STRUCK, acts: DUEL }), { at: [-215, -465], scale: 1.18 }),
    hong: figure(
      person('schoolgirl', {
        slots: { ...STRUCK, band: { icon: 'clipboard', at: 'handRight', size: 80 } },
        acts: DUEL,
      }),
      { at: [60, -465], scale: 1.12 },
    ),
    ming: figure(
      person('schoolboy', { hair: 'slick', slots: { ...STRUCK, glasses: { look: 'glasses' } }, acts: DUEL }),
      {
        at: [245, -465],
        scale: 1.12,
      },
    ),
    imgNode: group({ rili_box: touched('icon:tear-off-calendar', { at: [-235, 255], size: 150 }) }),
    hearts: hearts(1, [0, 395]),
  },
});
