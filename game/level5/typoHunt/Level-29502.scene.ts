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
      slots: { drum: { icon: 'megaphone', at: 'handRight', size: 110 } },
      acts: { animation: 'talk' },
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
    '通【和→知】',
    '各位邻居：本周【未→末】上午九点，全体大【打→扫】除。',
    '请带好【少→扫】把、【末→抹】布、水【捅→桶】和一【匹→双】手套。',
    '重点打扫楼道和花【团→园】，不要【瑞→踹】门，不要从楼上【奶→扔】东西。',
    '扫完发【各→冰】棍一根。',
  ],
  says: [
    '通知，和谁都没关系',
    '周末，没到的那是未来',
    '大扫除，不是大打一架',
    '扫把，少了一半怎么扫',
    '抹布，不是布的末尾',
    '水桶，捅了就漏',
    '一双手套，一匹那是马',
    '花园，团里没有花',
    '踹门，门没惹你',
    '扔，谁家从楼上扔奶',
    '冰棍，各个都有',
  ],
  wrong: ['这个字没错，我老花也看清了', '也没错，别闹，大家等着呢', '不发冰棍了，都回去吧'],
  bubbles: { talkEnd: { at: [15, 60], tail: 'right', voice: 'woman' } },
  lines: {
    start: ['', '我用左手写的，右手在打太极'],
    end: ['talkEnd', '通知上说带一匹，我把马牵来了'],
  },
  messageAt: [-60, -470],
  element: {
    broom: picture('icon:broom', { at: [220, -560], size: 130 }),
  },
  endPage: ending,
  game: { place: picture(backdrop('street')) },
});
