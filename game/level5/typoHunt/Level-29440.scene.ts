// A composition about his teacher. With every letter mended she is still his pupil, until one word turns the sentence round.
// Every letter can be right, and the sentence wrong.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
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
    '我的老【帅→师】',
    '我的语文老师【性→姓】张，头【法→发】长长的，戴一副眼【竟→镜】。她每天早【辰→晨】来得比公【鸣→鸡】还早，讲课声音很【想→响】亮，连【格→隔】壁班都能听见。',
    '有一次我发【绕→烧】了，老师【皆→背】着我去医院，跑得满头大【汉→汗】。我感动得【留→流】下了眼泪，眼泪和鼻【弟→涕】都【插→擦】在她衣服上，她一点也不生【汽→气】。',
    '我【绝→决】定好好学【刁→习】，长大了给她买大【芳→房】子。',
    '《她~我》【事→是】《我~她》的学生，我很骄【做→傲】。',
  ],
  says: [
    '老师，虽然也挺帅',
    '姓张，性子急也是真的',
    '头发，被我气掉两根',
    '眼镜，她一摘我就跑',
    '早晨，过诞辰才有蛋糕',
    '公鸡，还没鸣她就到了',
    '响亮，我想睡都不行',
    '隔壁班，他们也学会了',
    '发烧，我可没绕路',
    '背着我，我刚吃了三碗饭',
    '大汗，不是来了个大汉',
    '流眼泪，没留住',
    '鼻涕，跟我弟弟没关系',
    '擦的，她衣服最软',
    '不生气，脸是自己红的',
    '决定，从下礼拜开始',
    '学习，刁的不学',
    '大房子，先欠着',
    '是对的，可谁是谁的学生呀',
    '骄傲，做人就得这样',
  ],
  turnCounts: 1,
  wrong: ['这个字没错，是真的', '也没错，老师你别哭', '作文撕了，重写三遍'],
  bubbles: { talkEnd: { at: [150, 60], tail: 'right', voice: 'woman', mood: 'cry' } },
  lines: {
    start: ['', '写得可快了，十分钟八百字'],
    odd: ['', '字全对了，可谁是谁的学生呀'],
    inOrder: ['', '我是她的学生，差点当她老师了'],
    end: ['talkEnd', '写得真好，下次别写了'],
  },
  messageAt: [-60, -625],
  element: {
    pencil: picture('icon:pencil', { at: [285, -610], size: 100 }),
  },
  endPage: ending,
  game: { place: picture(backdrop('bedroom', 'evening')) },
});
