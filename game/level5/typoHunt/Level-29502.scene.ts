// The whole block is to clean on Sunday, and the notice asks for things that nobody
// has. They come all the same, with what they understood. People bring what is written.

import { animal, person } from '../../../art/index.ts';
import { backdrop, figure, picture } from '../../../workshop/kit/index.ts';
import { typoHuntScene } from './typoHunt.scene.ts';

const horse = animal('horse', { view: 'left', acts: { animation: 'idle' } });
const ending = {
  place: picture(backdrop('street')),
  one: figure(
    person('oldMan', {
      mood: 'happy',
      slots: {
        one: { icon: 'draw:popsicle', at: 'handLeft', size: 100 },
        two: { icon: 'draw:popsicle', at: 'handRight', size: 100 },
      },
      acts: { animation: 'still' },
    }),
    { at: [-215, -480] },
  ),
  two: figure(
    person('mother', {
      mood: 'happy',
      acts: { animation: 'still' },
    }),
    { at: [15, -480] },
  ),
  horse: figure(horse, { at: [210, -480] }),
};

export default typoHuntScene({
  id: 29502,
  name: '错别字大扫荡',
  title: '改好小区的通知',
  levelType: '找茬',
  view: { at: [0, -135], width: 750, of: { ...ending, horse: figure(horse, { at: [210, -390] }) } },
  text: [
    '通知',
    '周末大扫除，干完发【各→冰】棍。没扫把的带根【混→棍】子，手机【织→只】许看时间。',
    '抹布【友→有】洞也行，楼道先扫【丁→一】遍。每人带一【匹→双】手套，垃圾袋要【太→大】的。',
    '躲【嫁→家】里的，窗户也擦【块→快】点。八点就【未→来】，不许【枪→抢】着偷懒。',
  ],
  says: [
    '冰棍，放心，管够',
    '棍子，别混进来打架',
    '只许看时间，不许织毛衣',
    '有洞，露俩手指正好',
    '一遍，丁点灰都算',
    '一双手套，一匹？外头咋有马叫',
    '大的，别大到把我装走',
    '躲家里，嫁出去的也得扫',
    '快点，别一块一块数',
    '就来，未来可不算',
    '抢着，冰棍还剩几根来着',
  ],
  wrong: ['这字干净着呢，不用扫它', '这个也干净，大家等着扫楼呢', '不发冰棍了，都回去吧'],
  bubbles: { talkEnd: { at: [15, 60], who: 'two', tail: 'right' } },
  lines: {
    start: ['', '我用左手写的，右手在打太极'],
    end: ['talkEnd', '通知上说带一匹，我把马牵来了'],
    end2: ['talkEnd', '冰棍就一双呀，我和马正好'],
  },
  messageAt: [-60, -470],
  element: {
    broom: picture('icon:broom', { at: [220, -560], size: 130 }),
  },
  endPage: ending,
  game: { place: picture(backdrop('street')) },
});
