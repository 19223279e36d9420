// An old woman gets on the bus, and all at once everybody is asleep. Six of them only
// pretend, and whoever does says the opposite of what is true. One keeps a second seat with her own photo, and the old woman checks the tickets.

import { rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, portrait } from '../../../workshop/kit/index.ts';
import { goodAndBad } from './goodAndBad.scene.ts';

const aunt = person('mother', { mood: 'asleep', hair: 'curly' });

export default goodAndBad({
  id: 29527,
  name: '翻开才知道',
  title: '找出六个装睡的',
  levelType: '动脑',
  loses: { at: 5, back: 'mistake', seconds: 180, lateToo: true, offer: '复活恢复全部选择次数和错误次数' },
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
  hasSeats: true,
  tips: ['翻开C3和B4，再|双击B4', '点击“选坏人”，再点击保安、教练、学生、老板、美女、大妈'],
  lines: {
    start: '司机没睡，先翻他，他是好人',
    choose: '先按下面，说他是好人还是坏人',
    photo: '一个人占俩座，她也是装的',
    late: '奶奶都到站了，他们还在打呼',
    win: '奶奶说查票，全车又睡着了',
  },
  endings: {
    after_win: group(
      {
        panel: picture(
          drawing(() => rect(-230, -290, 460, 580, '#fff6e3', 40)),
          { at: [0, -90] },
        ),
        inspector: figure(
          person('oldWoman', {
            mood: 'smug',
            slots: {
              ticket: { icon: 'ticket', at: 'handRight', size: 130 },
            },
          }),
          { at: [0, -350], scale: 0.95 },
        ),
      },
      { hidden: true },
    ),
  },
  people: [
    { name: '厨师', who: person('chef', { mood: 'asleep' }), says: '呼，我买票了，呼' },
    { name: '宝宝', who: person('baby', { mood: 'asleep' }), says: '呼，奶，呼' },
    { name: '保安', who: person('policeman', { mood: 'sleepy' }), isBad: true, says: '我睡了，学生也睡了' },
    { name: '教练', who: person('athlete', { mood: 'sleepy' }), isBad: true, says: '厨师是装的，美女真睡了' },
    { name: '学生', who: person('schoolboy', { mood: 'sleepy' }), isBad: true, says: '呼，老板睡得可香了' },
    { name: '老板', who: person('boss', { mood: 'sleepy' }), isBad: true, says: '教练睡了，没喊口令' },
    { name: '美女', who: person('beauty', { mood: 'sleepy' }), isBad: true, says: '新娘是装的，快抓她' },
    { name: '大妈', who: aunt, says: '呼，我妹也睡了', hide: '那是我占座的照片' },
    { name: '新娘', who: person('bride', { mood: 'asleep' }), says: '呼，B4没装睡，一吹就晃' },
    { name: '司机', who: person('father', { mood: 'worried', color: 'green' }), says: '大盖帽在装，装睡的只说反话' },
    { name: '妹妹', who: aunt, says: '呼，翻了新娘，也别点我两下', hide: '纸板，B3占座用' },
    { name: '大爷', who: person('oldMan', { mood: 'asleep' }), says: '呼，美女刚还补口红呢' },
  ],
});
