// A teacher writes reports at four in the morning, and each slip of the pen is what she really thinks. The father
// would rather have had the first version. What slipped from her pen is the truth, and so is what she left out.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

const ending = {
  place: picture(backdrop('classroom')),
  one: figure(person('teacher', { mood: 'sleepy', acts: { animation: 'talk' } }), { at: [-170, -480] }),
  two: figure(person('father', { mood: 'happy', acts: { animation: 'clap' } }), { at: [170, -480] }),
};

export default typoHuntScene({
  id: 29433,
  name: '班主任的评语',
  title: '改好家长会要念的评语',
  levelType: '找茬',
  view: { at: [0, -110], width: 700, of: ending },
  text: [
    '期末【平→评】语',
    '该生性格活【跑→泼】，老师提问时总是【饭→反】应很快。',
    '上课【□→不】睡觉，考试【□→不】作弊，作业经常【抄→超】额完成，字写得龙飞【鸡→凤】舞。',
    '与同学【打→友】好相处，热爱【捞→劳】动，尤其爱【着→看】窗外的小鸟。',
    '希望下学期【在→再】接再厉，【饶→让】老师放心。',
  ],
  says: [
    '是评，虽然他很平',
    '活泼，虽然他真的老跑',
    '反应，一说吃饭他反应最快',
    '超额，虽然也是抄的',
    '凤舞，鸡没那么会写字',
    '友好，他俩刚打完',
    '劳动，不是捞鱼缸里的鱼',
    '爱看小鸟，着急的是我',
    '再接再厉，别再在这里',
    '让老师放心，咋越改越不像他',
  ],
  gaps: ['long1_touchBox_f29433:show_11', 'long2_touchBox_f29433:show_12'],
  gapTips: ['长按睡觉前面的空格', '长按作弊前面的空格'],
  wrong: ['这个字没错，错的是他', '这个也没错，我明天还上课呢', '不改了，让他爸自己看'],
  bubbles: {
    talkEnd: { at: [150, 60], tail: 'right', voice: 'man' },
    talkTeacher: { at: [-150, 60], voice: 'woman' },
  },
  lines: {
    start: ['', '四点了，还剩最后一份评语'],
    odd: ['', '还空着两个地方，念着像告状'],
    hold: ['', '按住别松，这字我得咬咬牙'],
    show_11: ['', '不睡觉，他是闭着眼听'],
    show_12: ['', '不作弊，抄也抄不对'],
    end: ['talkEnd', '老师，您把我儿子写得真好，是他吗'],
    end2: ['talkTeacher', '没改的那版，才是他'],
  },
  messageAt: [-60, -470],
  element: {
    lamp: picture(drawProp('lamp', { on: 1 }), { at: [230, -560], size: 130 }),
  },
  endPage: ending,
  game: { place: picture(backdrop('classroom', 'night')) },
});
