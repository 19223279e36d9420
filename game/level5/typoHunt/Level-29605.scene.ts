// He has written her a letter, and a single stroke turns it into an insult. With all of them mended he posts it. She has had the first draft since Monday.

import { person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

export default typoHuntScene({
  id: 29605,
  name: '这信不能寄',
  title: '改好这封情书',
  levelType: '找茬',
  view: {
    at: [0, -200],
    width: 700,
    of: {
      place0: picture(backdrop('park')),
      one: figure(person('man', { wears: 'suit', mood: 'shy', acts: { animation: 'still' } }), { at: [-170, -480] }),
      two: figure(
        person('woman', {
          wears: 'sundress',
          mood: 'smug',
          slots: { letter: { icon: 'love-letter', at: 'handLeft', size: 110 } },
          acts: { animation: 'handsOnHips' },
        }),
        { at: [170, -480] },
      ),
    },
  },
  text: [
    '亲爱的小【厨→丽】',
    '我【恨→很】想你，很想很想你。',
    '你的眼【晴→睛】像星星，你的【睑→脸】像苹果，你笑起来真【妖→好】看。',
    '我想天天【赔→陪】着你，给你【绕→烧】饭，等我攒够钱就【取→娶】你。',
    '【猪→祝】你生日快【东→乐】！',
  ],
  says: [
    '小丽，我写的时候在做饭',
    '很想你，差一点就结仇了',
    '眼睛，天晴了也不行',
    '脸，眼睑像苹果那得去医院',
    '好看，妖也是好看的一种',
    '陪着你，赔不起',
    '烧饭，别绕弯子',
    '娶你，取件的是快递',
    '祝你，还好改了',
    '快乐，没有快东',
  ],
  wrong: ['这个字没错，是真心话', '也没错，别删我的真心', '不寄了，我还是打电话吧'],
  bubbles: { talkEnd: { at: [150, 60], tail: 'right', voice: 'woman' } },
  lines: {
    start: ['', '明天她生日，这封信可不能错'],
    end: ['talkEnd', '猪我生日快东，星期一我就收到了'],
  },
  messageAt: [-60, -470],
  element: {
    heart: picture('icon:love-letter', { at: [220, -560], size: 130 }),
  },
  endPage: {
    place1: picture(backdrop('park')),
    one: figure(person('man', { wears: 'suit', mood: 'shy', acts: { animation: 'still' } }), { at: [-170, -480] }),
    two: figure(
      person('woman', {
        wears: 'sundress',
        mood: 'smug',
        slots: { letter: { icon: 'love-letter', at: 'handLeft', size: 110 } },
        acts: { animation: 'handsOnHips' },
      }),
      { at: [170, -480] },
    ),
  },
  game: { place: picture(backdrop('bedroom', 'night')) },
});
