// A holiday diary, all of it written on the last evening. The weather gives him away.
// Two months on three pages, and some slips are good words that only the rest of the day gives away.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

const ending = {
  room: picture(backdrop('classroom')),
  teacher: figure(
    person('teacher', {
      hair: 'bun',
      mood: 'angry',
      slots: { umbrella: { icon: 'umbrella-with-rain-drops', at: 'handLeft', size: 150 } },
      acts: { animation: 'still' },
    }),
    { at: [170, -480] },
  ),
  boy: figure(person('schoolboy', { hair: 'spiky', mood: 'sleepy', acts: { animation: 'nod' } }), { at: [-170, -480] }),
};

export default typoHuntScene({
  id: 29369,
  name: '日记本里的错字',
  title: '改好三页暑假日记',
  levelType: '找茬',
  view: { at: [0, -125], width: 700, of: ending },
  text: [
    '七月一日　晴',
    '今天放暑假，尤【期→其】高兴。老【头→实】说，【找→我】决定每天写日记。',
    '现【再→在】六点，我在【卖→看】书。手机没【丢→电】也不充，我只重【规→视】学习。',
    '',
    '七月二日　晴',
    '今天【不→还】是六点起床，跟昨天一样。【离→在】家帮妈妈洗碗。',
    '妈妈【听→看】了很感动，眼睛都没眨，说我真乖【牙→呀】。',
    '',
    '八月三十一日　晴',
    '日记我【着→看】过，六十二篇，一天没漏，手【倒→到】现在还酸。',
    '明天就【放→开】学，我也【觉→学】会了坚持，暑假过得太充实【子→了】。',
  ],
  says: [
    '尤其，没人管的时候',
    '老实，头一天最老实',
    '我决定，决定是真的',
    '在六点，晚上六点',
    '看书，书在遥控器底下',
    '没电，丢了我早哭了',
    '重视学习，重得搬不动',
    '还是六点，还是那个六点',
    '在家，外头雨声可真大',
    '看了，感动得去买菜了',
    '真乖呀，我自己都信了',
    '看过，刚数了两遍',
    '到现在，一晚上没停',
    '开学，要是放学就好了',
    '学会了，一晚写六十二篇',
    '充实了，沙发都坐出坑了',
  ],

  wrong: ['别动它，它前后对得上', '这个也对，我翻过日历的', '不交了，就说本子掉河里了'],
  bubbles: { talkEnd: { at: [150, 60], who: 'teacher', tail: 'right' } },
  lines: {
    start: ['', '明天开学，日记全是今晚写的'],
    end: ['talkEnd', '两个月全是晴，我家怎么淹了'],
    end2: ['talkEnd', '你家电视没淹吧，还在看呀'],
  },
  messageAt: [-110, -250],
  element: {
    writer: figure(
      person('schoolboy', {
        hair: 'spiky',
        mood: 'bored',
        slots: {
          pen: { icon: 'pencil', at: 'handRight', size: 90 },
          diary: { icon: 'open-book', at: 'handLeft', size: 130 },
        },
        acts: { animation: 'write' },
      }),
      { at: [215, -655] },
    ),
  },
  endPage: ending,
  game: { place: picture(backdrop('bedroom', 'night')) },
});
