// A holiday diary, all of it written on the last evening. The weather gives him away.
// Two months on three pages.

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
    '今天放【署→暑】假，我【绝→决】定每天写一【扁→篇】日记，从不偷懒。',
    '早上六点【越→起】床，看【树→书】，跑【布→步】，帮妈妈洗【腕→碗】。',
    '',
    '七月二日　晴',
    '今天和【咋→昨】天一样，明天和今天一【羊→样】。',
    '妈妈【门→问】我日记写了没有，我说写了，她就【任→信】了。',
    '',
    '八月三十一日　晴',
    '今天我一口【汽→气】写了六十【无→天】的日记，手都【蒜→酸】了。',
    '【朋→明】天就开学，我的暑假过得真【允→充】实。',
  ],
  says: [
    '暑假，把名字署上就放假',
    '决定，说的时候是真的',
    '一篇，压扁了也是一篇',
    '起床，就起过那一次',
    '看书，看了一天的树',
    '跑步，布跑了我才追',
    '洗碗，洗手腕比较快',
    '昨天，咋了，就是一样',
    '一样，羊也是这么数的',
    '问我，站门口问的',
    '她信了，所以是亲妈',
    '一口气，中间喝了瓶汽水',
    '六十天，其实是一晚上',
    '手酸，闻着像蒜',
    '明天，朋友也没写完',
    '充实，允许我睡会儿',
  ],

  wrong: ['这个字没错，我编得很认真', '也没错，我翻过日历的', '不交了，就说本子掉河里了'],
  bubbles: { talkEnd: { at: [150, 60], tail: 'right', voice: 'woman' } },
  lines: {
    start: ['', '明天开学，日记全是今晚写的'],
    end: ['talkEnd', '六十天全是晴，我家怎么淹了'],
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
