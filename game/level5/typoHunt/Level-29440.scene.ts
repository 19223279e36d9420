// A composition about his teacher. With every letter mended she is still his pupil, until one word turns the sentence round.
// Every letter can be right, and the sentence wrong.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture, shadowless } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

const ending = {
  room: picture(backdrop('classroom')),
  teacher: figure(
    person('teacher', {
      mood: 'cry',
      slots: { sheet: { icon: 'memo', at: 'handRight', size: 100 } },
      acts: { animation: 'still' },
    }),
    { at: [170, -480] },
  ),
  boy: figure(person('schoolboy', { mood: 'happy', acts: { animation: 'wave' } }), { at: [-170, -480] }),
};

export default typoHuntScene({
  id: 29440,
  name: '语文老师气哭了',
  title: '改好作文我的老师',
  levelType: '找茬',
  view: { at: [0, -110], width: 700, of: ending },
  text: [
    '我的老师',
    '【俄→我】的语文老师姓张，戴着眼镜，爱穿红色【约→的】裙子。她说话实在，五十了也不显【小→老】，像我姐。别的老【板→师】下课就走，【他→她】还站着等我抄完。',
    '【明→昨】晚她改作业到十点，今【夭→天】又第一个到。她【听→讲】的故事我们都爱听，上【棵→课】从不拖堂，她写【得→的】粉笔字像印出来的。',
    '放学【对→时】下大雨，她等【侯→候】在门口，背着【你→我】去医院，【丁→一】路小跑，鞋丢了还【值→直】说不累。',
    '同学们【部→都】喜欢她，我长大了也要【再→在】讲台上站着。她劝我早点【起→睡】，可我不【学→觉】得困。她真好【哑→呀】！',
    '《她~我》是《我~她》的学生，我很骄傲。',
  ],
  says: [
    '我的老师，别的班别想抢',
    '红色的，开家长会那条最红',
    '不显老，我妈说我显老',
    '别的老师，他们又不发工资',
    '她还等着，穿红裙子那个',
    '昨晚，明晚她还没改呢',
    '今天，我踩着铃到的',
    '她讲的，我记住了开头',
    '上课，木头都听得懂',
    '她的字，我的像蚂蚁爬的',
    '放学时，就我没带伞',
    '等候，站得比树还直',
    '背着我，你又没发烧',
    '一路小跑，我在背上喊加油',
    '直说不累，说完真喘上了',
    '都喜欢，全班举过手',
    '在讲台，那儿看不见我',
    '早点睡，我一般睡得很早',
    '不觉得困，学校里除外',
    '真好呀，教这字那天我醒着',
  ],
  turnCounts: 1,
  wrong: ['这个字没错，对对前后句', '也没错，老师你别哭', '作文撕了，重写三遍'],
  bubbles: { talkEnd: { at: [150, 60], who: 'teacher', tail: 'right', mood: 'cry' } },
  lines: {
    start: ['', '写得可快了，十分钟八百字'],
    odd: ['', '字全对了，可谁是谁的学生呀'],
    inOrder: ['', '我是她的学生，差点当她老师了'],
    end: ['talkEnd', '写得真好，下次别写了'],
    end2: ['talkEnd', '我讲课你睡觉，明天站着听'],
  },
  messageAt: [-60, -625],
  element: {
    pencil: picture(shadowless('icon:pencil'), { at: [285, -610], size: 100, angle: -45 }),
  },
  endPage: ending,
  game: { place: picture(backdrop('bedroom', 'evening')) },
});
