// Dust shows where everything has stood on her dressing table. Only the lipstick is missing, and the dog looks very well today.

import { dot, oval, rect, repeat } from '../../../art/draw.ts';
import { animal, drawing, type PropName, person } from '../../../art/index.ts';
import { backdrop, figure, group, picture, touched } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const top = drawing(
  () =>
    rect(0, 0, 740, 400, '#c98a52', 26) +
    rect(12, 12, 716, 360, '#e3cdb6', 20) +
    repeat(46, i => oval(40 + ((i * 157) % 660), 30 + ((i * 89) % 320), 5 + (i % 3), 3, '#f3e6d8')),
  () => ({ x: 0, y: 0, width: 740, height: 400 }),
);
const mirror = drawing(
  () =>
    oval(170, 130, 170, 130, '#f2c14e') +
    oval(170, 130, 152, 113, '#cfeaf5') +
    dot(60, 60, 14, '#ffffff', 'opacity=".6"'),
  () => ({ x: 0, y: 0, width: 340, height: 260 }),
);

const thing = <const Id extends number>(
  id: Id,
  name: string,
  icon: PropName,
  size: number,
  at: readonly [number, number],
  lies: readonly [number, number, number],
  says: string,
) => ({ id, name, icon, size, at, lies, shape: true, says: ['she', says], tip: `拖动${name}到它的印子` }) as const;

export default placing({
  id: 26319,
  name: '口红滚哪去了',
  title: '把化妆品放回印子上',
  levelType: '搞笑',
  view: { at: [0, 110], width: 740 },
  bubbles: {
    she: { at: [30, 246], voice: 'woman' },
    dog: { at: [215, -395], tail: 'right', voice: 'girl' },
  },
  lines: {
    start: ['she', '幸好三年没擦灰，印子都在'],
    found: ['she', '口红在你肚子底下，你还装睡'],
    win: ['she', '这口红咋短了一截'],
    win2: ['dog', '约会带上我吧，我都化好了'],
  },
  vain: { tummy: ['she', '它装睡呢，多摸它一会儿'], else: ['she', '灰里的印子对不上'] },
  behind: {
    bedroom: picture(backdrop('room', 'evening')),
    glass: picture(mirror, { at: [0, 136] }),
    girl: figure(
      person('woman', {
        mood: 'worried',
        acts: { at_win: { motion: 'think', mood: 'worried' }, at_win2: { motion: 'still', mood: 'shocked' } },
      }),
      {
        at: [0, -66],
        scale: 0.58,
      },
    ),
    table: picture(top, { at: [0, -150] }),
    before_found: group({
      peeps: picture('lipstick', { at: [178, -632], angle: 80, size: 40 }),
      asleep: figure(animal('dog', { mood: 'asleep' }), { at: [240, -655], scale: 0.66 }),
    }),
    after_found: group(
      {
        awake: figure(
          animal('dog', {
            mood: 'smug',
            slots: { lips: { look: 'lipstick' } },
            acts: { at_win2: { motion: 'happy', mood: 'joy' } },
          }),
          { at: [240, -655], scale: 0.66 },
        ),
      },
      { hidden: true },
    ),
  },
  before: { tummy: touched([190, 250], { at: [240, -540] }) },
  cards: [
    thing(1, '香水', 'perfume', 100, [-300, -60], [-300, -430, 70], '一喷，邻居都知道我出门了'),
    thing(2, '粉饼', 'compact', 96, [-180, -60], [-180, -420, 0], '镜子碎了，正好一人两张脸'),
    thing(3, '面霜', 'creamJar', 92, [-60, -60], [-60, -430, 0], '省着用，就剩一勺了'),
    thing(4, '吹风机', 'hairDryer', 130, [80, -64], [80, -430, 30], '一开它，楼道灯就灭'),
    thing(5, '发梳', 'comb', 110, [220, -60], [-300, -520, 40], '上面的头发，比我头上多'),
    thing(6, '指甲油', 'icon:nail-polish', 90, [-300, -190], [-190, -520, 0], '干要十分钟，蹭掉要一秒'),
    thing(7, '眉笔', 'browPencil', 100, [-180, -190], [-70, -525, -20], '左眉右眉，从来不熟'),
    thing(8, '耳环', 'earrings', 84, [-60, -190], [60, -540, 0], '两只都在，不敢相信'),
    thing(9, '项链', 'necklace', 100, [80, -190], [-285, -612, 0], '解它花的时间，够我再睡一觉'),
    thing(10, '手镜', 'icon:mirror', 100, [220, -190], [-165, -612, 30], '照一下，还是我'),
    thing(11, '发夹', 'hairClip', 84, [-120, -280], [-40, -618, 0], '买一百个，只剩这一个'),
    {
      ...thing(12, '口红', 'lipstick', 90, [60, -280], [120, -600, 80], '终于齐了，我来抹上'),
      hidden: true,
      tip: '长按小狗，拖动口红到它的印子',
    },
  ],
});
