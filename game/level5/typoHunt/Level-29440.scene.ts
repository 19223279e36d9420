// An essay called My Mother, and in each sentence a slip makes her somebody else. The teacher weeps. Mother has signed it without reading.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

export default typoHuntScene({
  id: 29440,
  name: '语文老师气哭了',
  title: '改好作文我的妈妈',
  levelType: '找茬',
  view: {
    at: [0, -200],
    width: 700,
    of: {
      place0: picture(backdrop('classroom')),
      one: figure(person('teacher', { mood: 'cry', acts: { animation: 'cry' } }), { at: [-170, -480] }),
      two: figure(person('schoolboy', { mood: 'happy', acts: { animation: 'wave' } }), { at: [170, -480] }),
    },
  },
  text: [
    '我的妈【马→妈】',
    '我的妈妈有一双大【服→眼】睛，长长的【兔→头】发，说话很【问→温】柔。',
    '她每天早上六【占→点】起床，给我煮面条，还要喂我家的猫。',
    '妈妈工作很【幸→辛】苦，下班还【倍→陪】我写作业。我写错了，她就【孝→教】我。',
    '我【受→爱】妈妈，妈妈也【受→爱】我。',
  ],
  says: [
    '妈妈，少个女字，成马了',
    '眼睛，衣服没有睛',
    '头发，兔子的是兔毛',
    '温柔，一问就不温柔了',
    '六点，没人占她的床',
    '辛苦，差一横就幸福了',
    '陪我，不是翻倍',
    '教我，孝是我对她',
    '爱妈妈，少了心就成了受',
    '这个也是爱，她受了十年了',
  ],
  wrong: ['这个字没错，是真的', '也没错，老师你别哭', '作文撕了，重写三遍'],
  bubbles: { talkEnd: { at: [150, 60], tail: 'right', voice: 'boy' } },
  lines: {
    start: ['', '写得可快了，十分钟八百字'],
    end: ['talkEnd', '老师别哭，我还有一篇我的爸爸'],
  },
  messageAt: [-60, -470],
  element: {
    pencil: picture('icon:pencil', { at: [220, -560], size: 110 }),
  },
  endPage: {
    place1: picture(backdrop('classroom')),
    one: figure(person('teacher', { mood: 'cry', acts: { animation: 'cry' } }), { at: [-170, -480] }),
    two: figure(person('schoolboy', { mood: 'happy', acts: { animation: 'wave' } }), { at: [170, -480] }),
  },
  game: { place: picture(backdrop('bedroom', 'evening')) },
});
