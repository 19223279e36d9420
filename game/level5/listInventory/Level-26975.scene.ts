// A rabbit sits on the television as its aerial, and one ear hangs. Whoever buys a real aerial puts it out of work.

import { line, oval, rect, shape } from '../../../art/draw.ts';
import { drawing, drawProp, person } from '../../../art/index.ts';
import { area, backdrop, component, figure, group, picture } from '../../../workshop/kit/index.ts';
import { toolJobScene } from './toolJob.scene.ts';

const hidden = true;
const FUR = '#f4edfb';
const SHADE = '#d8cbea';
const SEAT = [20, -60] as const;

const head = (eyes: string) =>
  drawing(
    () =>
      oval(0, -60, 112, 66, SHADE) +
      oval(0, -64, 106, 62, FUR) +
      oval(0, -140, 92, 78, SHADE) +
      oval(0, -143, 87, 74, FUR) +
      oval(-52, -118, 16, 10, '#ffc0d4') +
      oval(52, -118, 16, 10, '#ffc0d4') +
      eyes +
      oval(0, -128, 11, 8, '#f2708a') +
      oval(-46, -8, 34, 16, SHADE) +
      oval(46, -8, 34, 16, SHADE),
  );
const FROWN = line('-16,-108 0,-116 16,-108', '#402a32', 5);
const SMILE = line('-20,-118 0,-104 20,-118', '#402a32', 5);
const sad = head(FROWN + line('-50,-150 -30,-156', '#402a32', 7) + line('30,-156 50,-150', '#402a32', 7));
const glad = head(SMILE + oval(-38, -152, 11, 14, '#402a32') + oval(38, -152, 11, 14, '#402a32'));
const ear = drawing(
  () =>
    shape('-30,0 -40,-120 -22,-230 0,-250 22,-230 40,-120 30,0', SHADE) +
    shape('-24,0 -34,-120 -16,-224 0,-242 16,-224 34,-120 24,0', FUR) +
    shape('-10,-30 -16,-120 0,-206 16,-120 10,-30', '#ffc0d4'),
);
const fallenEar = drawing(
  () =>
    shape('-26,0 -30,-60 10,-104 70,-70 96,20 84,110 50,116 34,50 26,-20', SHADE) +
    shape('-20,0 -22,-56 12,-94 64,-64 88,22 78,102 54,106 42,46 22,-24', FUR),
);
const foil = drawing(() => shape('-26,46 -30,-10 0,-42 30,-10 26,46', '#cfd6e2') + line('-10,26 -12,-8', '#ffffff', 7));
const burrs = drawing(() =>
  [
    [0, 0],
    [34, 44],
    [-10, 60],
  ]
    .map(
      ([x, y]) =>
        oval(x!, y!, 15, 12, '#9a7a3a') +
        line(
          [
            [x! - 18, y!],
            [x! + 18, y!],
          ],
          '#7a5c28',
          4,
        ),
    )
    .join(''),
);
const noise = drawing(
  () =>
    rect(-150, -90, 300, 180, '#8d93a6') +
    [...Array(60)]
      .map((_, i) =>
        rect(-150 + ((i * 97) % 284), -90 + ((i * 53 + (i % 7) * 11) % 170), 22, 9, i % 2 ? '#f4f4fa' : '#4a4f60'),
      )
      .join(''),
);
const match = drawing(
  () =>
    rect(-150, -90, 300, 180, '#5fc46a') +
    rect(-150, -90, 300, 46, '#8fd4ff') +
    rect(-3, -44, 6, 134, '#ffffff') +
    oval(0, 20, 40, 26, 'none', 'stroke="#ffffff" stroke-width="6"'),
);
const hiss = component('NodeAnimation', { motion: 'beat', size: 3, seconds: 0.4 });

const grandpa = person('oldMan', {
  mood: 'angry',
  acts: {
    while_each: { motion: 'nod', mood: 'happy' },
    at_5: { motion: 'jump', mood: 'joy' },
    at_win: { motion: 'still', mood: 'shocked' },
  },
});

export default toolJobScene({
  id: 26975,
  name: '帮助修复耳朵',
  title: '帮助修复耳朵',
  levelType: '动脑',
  view: { at: [0, 215], width: 720 },
  bubbles: {
    talk1: { at: [-255, 15], voice: 'oldMan' },
    talk2: { at: [-30, 130], tail: 'right', voice: 'boy' },
  },
  lines: {
    not_4: ['talk2', '耳朵里还有东西，撑不直'],
    start: ['talk1', '球赛开始了，天线咋耷拉了'],
    start2: ['talk2', '昨天刮风，吹折了一只'],
    no_1: ['talk2', '先摘苍耳，扎得慌'],
    no_4: ['talk1', '还耷拉着呢，先立起来'],
    win: ['talk1', '进了进了，快看'],
    win2: ['talk2', '我干的活，我选台，看种菜'],
  },
  vain: { grandpa: ['talk1', '修它，别修我，我这耳朵够用'], else: ['talk2', '往我耳朵上使，别碰电视'] },
  tools: {
    comb: ['comb', '梳子'],
    tweezers: ['tweezers', '镊子'],
    dryer: ['hairDryer', '吹风机'],
    sticks: ['icon:chopsticks', '筷子'],
    foil: [drawProp('sheet', { color: '#cfd6e2' }), '锡纸'],
    hammer: ['icon:hammer', '锤子'],
    aerial: ['icon:satellite-antenna', '新天线'],
  },
  places: { ear: '兔子耷拉的耳朵', telly: '电视' },
  steps: [
    { id: 1, takes: 'comb', onto: 'ear', works: 'rub', says: ['talk2', '粘了一路苍耳，全是我的粉丝'] },
    { id: 2, takes: 'tweezers', onto: 'ear', works: 'dab', unless: [1], says: ['talk2', '别看，那是我存的粮'] },
    { id: 3, takes: 'dryer', onto: 'ear', works: 'shake', unless: [1], says: ['talk1', '湿的呀，难怪台台都在下雨'] },
    { id: 4, takes: 'sticks', onto: 'ear', after: [2, 3], says: ['talk1', '有影了，就是人脸绿'] },
    { id: 5, takes: 'foil', onto: 'ear', unless: [4], says: ['talk2', '包上锡纸，月亮台都能收'] },
    {
      id: 6,
      trap: true,
      takes: 'hammer',
      onto: 'telly',
      works: 'hit',
      errorTips: '您已游戏失败，不能拖动锤子到电视',
      says: ['talk1', '完了，这下只剩收音机了'],
    },
    {
      id: 7,
      trap: true,
      takes: 'aerial',
      onto: 'telly',
      errorTips: '您已游戏失败，不能拖动新天线到电视',
      says: ['talk2', '行，你看它，我找别家去'],
    },
  ],
  game: {
    room: picture(backdrop('livingRoom', 'evening')),
    table: picture('table', { stands: [20, -352], size: [430, 110] }),
    telly: picture(drawProp('television', { on: 1 }), { stands: [20, -252], size: [380, 250] }, {}),
    screen: group(
      {
        before_4: picture(noise, { size: [348, 212], has: [hiss] }),
        after_4: picture(match, { size: [348, 212], tint: '#b9ffb0', hidden }),
        after_5: group(
          {
            field: picture(match, { size: [348, 212] }),
            player: picture('icon:soccer-ball', {
              at: [60, -30],
              size: 60,
              has: [component('NodeAnimation', { motion: 'swing', size: 30 })],
            }),
          },
          { hidden },
        ),
        after_win2: picture('gardenBed', { size: [348, 212], hidden }),
      },
      { at: [20, -112] },
    ),
    rabbit: group(
      {
        rightEar: picture(ear, { stands: [-42, 195], angle: 8 }),
        after_4b: picture(ear, { stands: [44, 195], angle: -8, hidden }),
      },
      { at: SEAT },
    ),
    before_4b: picture(fallenEar, { stands: [64, 150] }),
    before_5: picture(sad, { stands: [20, -10] }),
    after_5b: picture(glad, { stands: [20, -10], hidden }),
    after_5c: group(
      { left: picture(foil, { at: [-44, 420], angle: 8 }), right: picture(foil, { at: [88, 420], angle: -8 }) },
      { hidden },
    ),
    before_1: picture(burrs, { at: [138, 200] }),
    before_2: picture('icon:carrot', { at: [92, 210], size: 90 }),
    before_3: picture('sweat', { at: [170, 120], size: 70 }),
    ear: area([340, 350], { at: [80, 185] }),
    grandpa: figure(grandpa, { at: [-265, -352], scale: 0.86 }),
  },
});
