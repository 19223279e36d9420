// Six film stills with open mouths and empty bubbles. The line never comes from the mouth one thinks.

import { rect, shape } from '../../../art/draw.ts';
import { animal, drawing, person } from '../../../art/index.ts';
import { type Art, backdrop, figure, picture, type Thing, tag, window, words } from '../../../workshop/kit/index.ts';
import type { Items } from '../../common/scene.ts';
import { placing } from './placing.scene.ts';

const STILL = [700, 640] as const;
const still = (caption: string, where: Art, parts: Items): Items => ({
  film: window(STILL, { wall: picture(where, { at: [0, 60] }), ...parts }, { at: [0, -20] }) as Thing,
  caption: words(caption, { letters: 30, color: '#ffffff', rim: '#4a3558' }, { at: [0, 330] }),
});
const frame = drawing(
  () => rect(0, 0, 740, 700, '#3b3145', 22),
  () => ({ x: 0, y: 0, width: 740, height: 700 }),
);
/** An empty bubble over somebody's head. */
const bubble = (colour: string) =>
  drawing(
    () => rect(0, 0, 230, 74, colour, 26) + shape('96,70,0 116,98,0 130,70,0', colour),
    () => ({ x: 0, y: 0, width: 230, height: 98 }),
  );
const EMPTY = bubble('#e3d9ee');
const FULL = bubble('#ffffff');

const line = <const Id extends number>(
  id: Id,
  scene: number,
  name: string,
  [x, y]: readonly [number, number],
  whose: string,
) => ({
  id,
  scene,
  name,
  icon: tag,
  word: name,
  at: [x, y] as const,
  size: [230, 98] as const,
  empty: EMPTY,
  full: FULL,
  tip: `拖动“${name}”给${whose}`,
});
const [LEFT, RIGHT] = [
  [-165, 190],
  [165, 160],
] as const;
const at = (x: number) => ({ at: [x, -290] as const, scale: 0.86 });

export default placing({
  id: 27388,
  name: '给剧照配个音',
  title: '这话到底是谁说的',
  levelType: '搞笑',
  view: { at: [0, 20], width: 740 },
  bubbles: {},
  lines: {
    start: ['', '声音丢了，台词都在下面'],
    win: ['', '核对三遍了，还真没配错'],
  },
  messageAt: [0, -415],
  teller: 'man',
  vain: { else: ['', '嘴型对不上'] },
  behind: {
    hall: picture(backdrop('stage', 'night')),
    frame: picture(frame, { at: [0, -20] }),
  },
  scenes: [
    still('诊所里', backdrop('hospital'), {
      doctor: figure(
        person('doctor', { mood: 'scared', slots: { s: { icon: 'syringe', at: 'handRight', size: 110 } } }),
        at(-165),
      ),
      boy: figure(person('boy', { mood: 'smug' }), at(165)),
    }),
    still('半夜走廊', backdrop('hallway', 'creepy'), {
      ghost: figure(person('ghost', { mood: 'shocked' }), at(-165)),
      girl: figure(person('woman', { wears: 'pyjamas', mood: 'bored', slots: { m: { look: 'mask' } } }), at(165)),
    }),
    still('派出所', backdrop('office'), {
      thief: figure(person('thief', { mood: 'cry' }), at(-165)),
      police: figure(person('policeman', { mood: 'shocked' }), at(165)),
    }),
    still('会议室', backdrop('office', 'evening'), {
      boss: figure(person('boss', { mood: 'sleepy' }), at(-165)),
      clerk: figure(person('clerk', { mood: 'worried' }), at(165)),
    }),
    still('婚礼上', backdrop('wedding'), {
      groom: figure(person('groom', { mood: 'cry' }), at(-165)),
      bride: figure(person('bride', { mood: 'bored' }), at(165)),
    }),
    still('狼来了', backdrop('meadow'), {
      wolf: figure(animal('wolf', { mood: 'cry' }), at(-165)),
      sheep: figure(animal('sheep', { mood: 'smug' }), at(165)),
    }),
  ],
  cards: [
    line(1, 1, '我晕针', LEFT, '医生'),
    line(2, 1, '我帮您扶着', RIGHT, '小男孩'),
    line(3, 2, '有鬼呀', LEFT, '女鬼'),
    line(4, 2, '别吵刚敷上', RIGHT, '敷面膜的姑娘'),
    line(5, 3, '家里进贼了', LEFT, '小偷'),
    line(6, 3, '哪家先报的', RIGHT, '警察'),
    line(7, 4, '啥时候散会', LEFT, '老板'),
    line(8, 4, '等您讲完', RIGHT, '员工'),
    line(9, 5, '我想我妈了', LEFT, '新郎'),
    line(10, 5, '她坐第一桌', RIGHT, '新娘'),
    line(11, 6, '她又涨房租', LEFT, '大灰狼'),
    line(12, 6, '不租就搬走', RIGHT, '小羊'),
  ],
});
