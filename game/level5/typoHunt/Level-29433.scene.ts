// A teacher writes reports at four in the morning, and her slips, read one after the other, are what she really
// thinks: she can't cope with this child any more. The father is relieved that he isn't the only one.

import { drawProp, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

const ending = {
  place: picture(backdrop('classroom')),
  one: figure(person('teacher', { mood: 'sleepy', acts: { animation: 'talk' } }), { at: [-170, -480] }),
  two: figure(
    person('father', {
      mood: 'happy',
      slots: { report: { icon: 'memo', at: 'handLeft', size: 100 } },
      acts: { animation: 'still' },
    }),
    { at: [170, -480] },
  ),
};

export default typoHuntScene({
  id: 29433,
  name: '班主任的评语',
  title: '改好家长会要念的评语',
  levelType: '找茬',
  view: { at: [0, -110], width: 700, of: ending },
  text: [
    '期末评语',
    '【这→该】生性格活泼，【孩→孝】顺父母，勤奋【子→好】学，总能【我→找】到答案。',
    '上课【□→不】睡觉，考试【□→不】作弊，成绩【真→直】线上升，字写【的→得】不错。',
    '五【管→官】端正，下课【不→还】会帮我擦黑板。看书的样【了→子】很认真，爱【啦→拉】小提琴。',
  ],
  says: [
    '该生，写到这儿我叹了口气',
    '孝顺，他爸的签名都帮着签',
    '好学，同桌写啥他学啥',
    '找到答案，这孩子，我，我想说啥',
    '直线上升，升了两分',
    '写得不错，就是没人认得',
    '五官端正，睡着了也端正',
    '还会擦，把作业题擦没了',
    '样子认真，他在画我',
    '拉小提琴，咦，我都写了些啥',
  ],
  gaps: ['long1_touchBox_f29433:show_11', 'long2_touchBox_f29433:show_12'],
  gapTips: ['长按“睡觉”前面的空格', '长按“作弊”前面的空格'],
  wrong: ['这字是对的，我还没困到那份上', '放过它吧，我天亮还上课呢', '不改了，让他爸自己看'],
  bubbles: {
    talkOne: { at: [-150, 60], who: 'one' },
    talkEnd: { at: [150, 60], who: 'two', tail: 'right' },
  },
  lines: {
    start: ['', '四点了，还剩最后一份评语'],
    odd: ['', '还空着两个地方，念着像告状'],
    hold: ['', '按住别松，这字我得咬咬牙'],
    show_11: ['', '不睡觉，他是闭着眼听'],
    show_12: ['', '不作弊，抄也抄不对'],
    end: ['talkOne', '这孩子，我真的管不了啦'],
    end2: ['talkEnd', '太好了，原来不止我一个'],
  },
  messageAt: [-60, -470],
  element: {
    lamp: picture(drawProp('lamp', { on: 1 }), { at: [230, -560], size: 130 }),
  },
  endPage: ending,
  game: { place: picture(backdrop('classroom', 'night')) },
});
