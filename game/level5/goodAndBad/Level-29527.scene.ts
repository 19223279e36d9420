// An old woman gets on the bus, and all at once everybody is asleep. Six of them only pretend, and she gets off at the next stop.

import { person } from '../../../art/index.ts';
import { backdrop, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { goodAndBad } from './goodAndBad.scene.ts';

export default goodAndBad({
  id: 29527,
  name: '翻开才知道',
  title: '找出六个装睡的',
  levelType: '动脑',
  view: {
    at: [0, 20],
    width: 620,
    of: {
      bus: picture(backdrop('carInside')),
      row: group(
        Object.fromEntries(
          (['policeman', 'boss', 'beauty', 'schoolboy'] as const).map((who, i) => [
            who,
            picture(portrait(person(who, { mood: i === 1 ? 'wink' : 'asleep' })), {
              at: [(i - 1.5) * 150, -30],
              size: 158,
            }),
          ]),
        ),
      ),
      grandma: picture(portrait(person('oldWoman', { mood: 'bored' })), { at: [0, 100], size: 130 }),
    },
  },
  place: backdrop('carInside'),
  banner: '奶奶一上车，全车都睡着了',
  tips: ['点开学生，再双击他', '选坏人，点击保安、美女、学生、厨师、老板、教练'],
  lines: {
    start: '司机没睡，先翻他，他是好人',
    choose: '先按下面，说他是好人还是坏人',
    again: '厨师也是装的，双击他',
    win: '座位让出来六个，奶奶下一站就下',
  },
  people: [
    { name: '厨师', who: person('chef', { mood: 'asleep' }), says: '呼，糖醋排骨，呼', hide: '排骨是我编的' },
    { name: '宝宝', who: person('baby', { mood: 'asleep' }), says: '呼，奶，呼' },
    { name: '保安', who: person('policeman', { mood: 'sleepy' }), isBad: true, says: '我睡了，学生睁眼看见的' },
    { name: '教练', who: person('athlete', { mood: 'sleepy' }), isBad: true, says: '呼，一二，呼，三四' },
    {
      name: '学生',
      who: person('schoolboy', { mood: 'sleepy' }),
      isBad: true,
      says: '别点我两下，我怕痒',
      hide: '厨师冲我眨眼',
    },
    { name: '老板', who: person('boss', { mood: 'sleepy' }), isBad: true, says: '我在开会，教练才是装的' },
    { name: '护士', who: person('nurse', { mood: 'asleep' }), says: '下夜班，打雷也不醒' },
    { name: '美女', who: person('beauty', { mood: 'sleepy' }), isBad: true, says: '补觉呢，大爷才是真睡' },
    { name: '新娘', who: person('bride', { mood: 'asleep' }), says: '昨天结婚，三天没合眼' },
    { name: '司机', who: person('worker', { mood: 'worried' }), says: '保安和美女，刚才还在聊天' },
    { name: '农民', who: person('farmer', { mood: 'asleep' }), says: '我站着睡的，没占座' },
    { name: '大爷', who: person('oldMan', { mood: 'asleep' }), says: '呼，老板的手机，还亮着' },
  ],
});
