// A tour guide has lost a whole bus on a map, and all of them ring up. The last one who is lost is himself: "you are here".

import { dot, line, oval, rect, scatter, shape } from '../../../art/draw.ts';
import { drawing, type PropName, person } from '../../../art/index.ts';
import { type Actor, group, picture, portrait, words } from '../../../workshop/kit/index.ts';
import { placing } from './placing.scene.ts';

const land = drawing(
  () =>
    rect(0, -150, 750, 1634, '#7cc4d8') +
    rect(14, 236, 722, 882, '#8a5a34', 26) +
    rect(24, 246, 702, 862, '#cfe3a8', 20) +
    shape('24,760 150,700 270,760 300,880 190,960 24,930', '#8fd0e8') +
    shape('470,246,0 726,246,0 726,470,0 600,420 520,330', '#b9c98a') +
    line('110,330 250,420 390,360 600,420 620,560 420,600 200,560 110,640', '#f6e6b8', 26) +
    line('420,600 480,760 640,800 600,980 380,1000 330,900', '#f6e6b8', 26) +
    scatter('70,470,22 100,500,26 560,690,24 690,640,22 690,690,26 330,480,22 500,900,22 60,1050,24', ([x, y, r]) =>
      dot(x!, y!, r!, '#7fb86a'),
    ) +
    oval(150, 850, 60, 14, '#bfe6f2'),
  () => ({ x: 0, y: -150, width: 750, height: 1634 }),
);

/** Somebody, where he is, and how that place is called. `at` is the place of his picture; the sign stands beside it. */
const tourist = <const Id extends number>(
  id: Id,
  name: string,
  who: Actor,
  where: string,
  sign: PropName,
  at: readonly [number, number],
  lifted: string,
) => ({ where, sign, id, name, icon: portrait(who), at, size: 92, lifted, tip: `拖动${name}到${where}` });

const TOURISTS = [
  tourist(1, '奶奶', person('oldWoman'), '猴山', 'icon:monkey', [-230, 212], '这儿的猴，比你爷爷听话'),
  tourist(2, '弟弟', person('boy'), '迷宫', 'icon:puzzle-piece', [-10, 222], '这堵墙，我见过八回了'),
  tourist(
    3,
    '大叔',
    person('father', { mood: 'worried' }),
    '厕所',
    'icon:restroom',
    [230, 204],
    '前面还有十二个，我快不行了',
  ),
  tourist(4, '美女', person('beauty'), '观景台', 'icon:telescope', [-230, 46], '风一吹，假睫毛飞下去了'),
  tourist(5, '小明', person('schoolboy', { mood: 'happy' }), '小吃街', 'tanghulu', [0, 54], '第九串了，还没逛到头'),
  tourist(6, '阿姨', person('mother'), '礼品店', 'icon:shopping-bags', [236, 40], '买三送一，你说值不值'),
  tourist(7, '小两口', person('groom'), '划船的湖', 'boat', [-230, -136], '划了一个钟头，还在原地转'),
  tourist(8, '爷爷', person('oldMan', { mood: 'sleepy' }), '长椅', 'bench', [0, -118], '我就眯一会儿，别锁门'),
  tourist(9, '司机', person('captain'), '停车场', 'icon:bus', [230, -128], '空调都吹凉了，人呢'),
  tourist(
    10,
    '导游',
    person('clerk', { mood: 'scared', slots: { h: { look: 'strawHat' } } }),
    '您在此处',
    'icon:round-pushpin',
    [0, -296],
    '我在哪，我也想问你',
  ),
] as const;

export default placing({
  id: 27097,
  name: '地图上找他们',
  title: '在地图上找到游客',
  levelType: '动脑',
  view: { at: [0, -38], width: 740 },
  cardVoice: 'man',
  messageAt: [0, -420],
  teller: 'man',
  bubbles: {
    driver: { at: [230, -72], tail: 'right', voice: 'man' },
    guide: { at: [0, -246], voice: 'man' },
  },
  lines: {
    start: ['', '喂，都别挂，说说你旁边有啥'],
    win: ['driver', '人齐了，就差导游'],
    win2: ['guide', '我在地图前面，地图在哪'],
  },
  vain: { else: ['', '他说旁边不长这样'] },
  behind: {
    land: picture(land),
    signs: group(
      Object.fromEntries(
        TOURISTS.map(({ id, where, sign, at: [x, y] }) => [
          `sign${id}`,
          group(
            {
              thing: picture(sign, { at: [66, 14], size: 62 }),
              name: words(where, { letters: 26, rim: '#ffffff' }, { at: [10, -64] }),
            },
            { at: [x, y] },
          ),
        ]),
      ),
    ),
  },
  cards: TOURISTS,
});
