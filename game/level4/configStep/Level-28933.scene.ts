// An official sends a whole family away, one after the other, each time with another word. All they want is to give him back his purse.

import { person } from '../../../art/index.ts';
import { backdrop, figure, group, picture } from '../../../workshop/kit/index.ts';
import { wordGridScene } from './wordGrid.scene.ts';

const hidden = true;
const FLOOR = -150;
const official = person('official', {
  color: 'teal',
  mood: 'bored',
  pose: 'desk',
  slots: { beard: { look: 'moustache', color: 'black' }, hat: { look: 'officialHat' } },
  acts: {
    animation: { motion: 'idle', mood: 'bored' },
    at_wrong: { motion: 'think', mood: 'worried' },
    at_win: { motion: 'still', mood: 'shocked' },
    at_win3: { motion: 'pray', mood: 'cry' },
  },
});
const asks = { animation: { motion: 'talk', mood: 'happy' } } as const;
const guest = (who: Parameters<typeof figure>[0]) => figure(who as never, { at: [195, FLOOR], scale: 0.72, hidden });

export default wordGridScene({
  id: 28933,
  name: '拼字打发他们',
  title: '拼出八个词，把人打发走',
  loses: { at: 1 },
  levelType: '搞笑',
  view: { at: [0, 80], width: 700 },
  bubbles: {
    talk1: { at: [-190, 195], voice: 'man' },
    talk2: { at: [195, 195], tail: 'right', voice: 'man', mood: 'happy' },
  },
  lines: {
    start: ['talk1', '衙门开门，最好谁都别来'],
    start2: ['talk1', '来一个，打发一个'],
    wrong: ['talk1', '这句留着，一会有用'],
    wrong_2: ['talk1', '不对不对，得让他没话说'],
    wrong_3: ['talk1', '这么说，他就坐下不走了'],
    lose: ['talk2', '大人没话了，那我从头说'],
    lose2: ['talk1', '完了，要听八个时辰'],
    win: ['talk2', '那算了，其实是您钱袋掉了'],
    win2: ['talk2', '我们全家送了八趟'],
    win3: ['talk1', '快给我，里面是三年的俸禄'],
    win4: ['talk2', '按规矩，您明天来领'],
  },
  grid: { columns: 7, rows: 5, between: '云山水月风花鸟鱼石木' },
  steps: [
    { id: 1, word: '排队', asks: ['talk2', '大人，就我一个，能说了吗'], says: ['talk1', '排队，你前面是你自己'] },
    { id: 2, word: '填表', asks: ['talk2', '我爹排完了，空白的纸怎么办'], says: ['talk1', '填表，一式十二份'] },
    { id: 3, word: '盖章', asks: ['talk2', '都写满了，还缺个红的'], says: ['talk1', '盖章，方的圆的各一个'] },
    { id: 4, word: '没印泥', asks: ['talk2', '章就在您手上，盖一下呗'], says: ['talk1', '没印泥，去年就干了'] },
    { id: 5, word: '找隔壁', asks: ['talk2', '我自己带了，那现在找谁'], says: ['talk1', '找隔壁，隔壁是茅房'] },
    { id: 6, word: '明天来', asks: ['talk2', '茅房说归您，今天能办吗'], says: ['talk1', '明天来，明天也这么说'] },
    { id: 7, word: '下班了', asks: ['talk2', '昨天的明天，就是今天'], says: ['talk1', '下班了，太阳都走了'] },
    { id: 8, word: '关门', asks: ['talk2', '那我在屋里坐着等'], says: ['talk1', '关门，从外面关'] },
  ],
  game: {
    hall: picture(backdrop('palace')),
    zuo: group({
      guan: figure(official, { at: [-190, FLOOR - 20], scale: 0.74 }),
      zhuo: picture('desk', { stands: [-190, FLOOR - 20], size: 250 }),
    }),
    only_1: guest(person('oldMan', { wears: 'scholar', color: 'brown', acts: asks })),
    only_2: guest(person('boy', { wears: 'scholar', color: 'orange', hair: 'topknot', acts: asks })),
    only_3: guest(person('servant', { color: 'pink', acts: asks })),
    only_4: guest(person('farmer', { acts: asks })),
    only_5: guest(person('oldWoman', { wears: 'palace', color: 'purple', acts: asks })),
    only_6: guest(person('soldier', { acts: asks })),
    only_7: guest(person('scholar', { color: 'sky', acts: asks })),
    only_8: guest(person('girl', { wears: 'palace', color: 'yellow', hair: 'buns', acts: asks })),
    after_win: figure(
      person('oldMan', {
        wears: 'scholar',
        color: 'brown',
        mood: 'happy',
        slots: { qian: { icon: 'money-bag', at: 'handLeft', size: 110 } },
        acts: { at_win4: { motion: 'wave', mood: 'wink' } },
      }),
      { at: [195, FLOOR], scale: 0.72, hidden },
    ),
  },
});
