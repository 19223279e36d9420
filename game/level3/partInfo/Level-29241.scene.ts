// When the jigsaw puzzle is finished, the man on it asks for a rope: he has hung from his cliff for three years. There are others in the box.

import { oval, path, rect } from '../../../art/draw.ts';
import { drawing, person } from '../../../art/index.ts';
import { backdrop, figure, group, onShelf, picture } from '../../../workshop/kit/index.ts';
import { jigsaw } from './jigsaw.scene.ts';
import { partInfoScene } from './partInfo.scene.ts';

const hidden = true;
const BOARD = [0, 130] as const;
const SIDE = 420;
const cliff = drawing(
  () =>
    rect(0, 0, 420, 420, '#bfe6fb') +
    oval(90, 70, 52, 20, '#ffffff') +
    oval(330, 110, 60, 22, '#ffffff') +
    path('M0 420 L0 330 L120 300 L230 340 L420 310 V420 Z', '#8fc98a') +
    path('M420 0 V420 H300 L330 300 L280 230 L320 140 L270 60 L300 0 Z', '#b98a66') +
    path('M420 0 V420 H360 L380 280 L340 180 L370 80 L350 0 Z', '#a07250') +
    path('M290 176 C240 170 200 172 170 164', 'none', 'stroke="#7a5238" stroke-width="13" stroke-linecap="round"') +
    oval(166, 158, 16, 9, '#5fc06c') +
    oval(196, 182, 14, 8, '#5fc06c'),
  () => ({ x: 0, y: 0, width: SIDE, height: SIDE }),
);
/** As he is printed. */
const printed = drawing(
  () =>
    rect(176, 172, 9, 50, '#ffcfa0') +
    rect(206, 172, 9, 50, '#ffcfa0') +
    oval(196, 212, 23, 25, '#ffcfa0') +
    path('M173 208 C170 180 222 180 219 208 C206 196 186 196 173 208 Z', '#4a3028') +
    oval(188, 214, 3, 4, '#2b2230') +
    oval(204, 214, 3, 4, '#2b2230') +
    oval(196, 226, 5, 3, '#a8323e') +
    rect(176, 236, 40, 56, '#f2574f', 8) +
    rect(179, 288, 15, 46, '#3b6fc0') +
    rect(199, 288, 15, 46, '#3b6fc0'),
  () => ({ x: 0, y: 0, width: SIDE, height: SIDE }),
);

const puzzle = jigsaw({
  what: { di: picture(cliff), yin: picture(printed) },
  size: [SIDE, SIDE],
  grid: [3, 3],
  at: BOARD,
  heap: [
    [152, -570],
    [-296, -400],
    [0, -570],
    [296, -400],
    [-148, -400],
    [-296, -570],
    [148, -400],
    [-148, -570],
    [0, -400],
  ],
});

const climber = person('man', {
  color: 'red',
  pose: 'hang',
  mood: 'worried',
  acts: { animation: { motion: 'dangle', mood: 'worried' }, at_16: { motion: 'dangle', mood: 'joy' } },
});
const girl = person('girl', {
  mood: 'happy',
  acts: { at_9: { motion: 'still', mood: 'shocked' }, at_win2: { motion: 'still', mood: 'shocked' } },
});
const knot = (id: number, what: Parameters<typeof picture>[0], size = 46) => ({
  [`after_${id}`]: picture(what, { at: [0, 0], size, hidden }),
});

export default partInfoScene({
  id: 29241,
  name: '拼好图再救人',
  title: '拼好图，再结一条绳子救人',
  levelType: '动脑',
  view: {
    at: [0, 60],
    width: 700,
    of: {
      room1: picture(backdrop('room'), { tint: '#fbeedd' }),
      kuang1: picture('pictureFrame', { at: BOARD, size: [520, 540] }),
      ya1: picture(cliff, { at: BOARD }),
      ren1: figure(climber, { at: [-20, -75], scale: 0.5 }),
    },
  },
  bubbles: {
    talk1: { at: [-280, 55], voice: 'girl' },
    talk2: { at: [-20, 110], voice: 'man' },
    talk3: { at: [160, 50], tail: 'right', voice: 'man' },
  },
  lines: {
    start: ['talk1', '三年前的拼图，终于有空拼了'],
    win: ['talk3', '谢谢，里面挂得胳膊都长了'],
    win2: ['talk1', '叔叔，你真的出来了呀'],
    win3: ['talk3', '先别收，盒子里还有人'],
    win4: ['talk3', '下一盒，海滩，一千个人'],
  },
  vain: { huo: ['talk2', '接不上，要长一点的'], else: ['talk1', '对着边拼，蓝的是天'] },
  steps: [
    ...[1, 2, 3, 4, 5, 6, 7, 8].map(id => ({ id, tips: '拖动散落的拼图到画框里' })),
    { id: 9, tips: '拖动散落的拼图到画框里' },
    { id: 10, tips: '拖动围巾给画里的人', says: ['talk2', '暖和是暖和，短了点'] },
    { id: 11, tips: '拖动牛仔裤给画里的人', says: ['talk2', '两条腿，能接两段'] },
    { id: 12, tips: '拖动耳机线给画里的人', says: ['talk2', '还有歌听，抓紧'] },
    { id: 13, tips: '拖动面条给画里的人', says: ['talk2', '劲道，我先咬一口'] },
    { id: 14, tips: '拖动领带给画里的人', says: ['talk2', '打个结，正式多了'] },
    { id: 15, tips: '拖动海带给画里的人', says: ['talk2', '有点滑，还有点咸'] },
    { id: 16, tips: '拖动跳绳给画里的人', says: ['talk2', '这根早点拿出来多好'] },
    { id: 17, says: ['talk2', '这是灯绳吧，谁把灯拉了'], errorTips: '您已游戏失败，不能拖动灯绳给画里的人' },
  ],
  game: {
    room: picture(backdrop('room'), { tint: '#fbeedd' }),
    kuang: picture('pictureFrame', { at: BOARD, size: [520, 540] }),
    ban: puzzle.board,
    huole: group(
      {
        ya: picture(cliff, { at: BOARD }),
        ren: figure(climber, { at: [-20, -75], scale: 0.5 }),
      },
      { hidden },
    ),
    sheng: group({
      ...knot(10, 'icon:scarf'),
      ...knot(11, 'icon:jeans'),
      ...knot(12, 'icon:headphone'),
      ...knot(13, 'noodles'),
      ...knot(14, 'icon:necktie'),
      ...knot(15, 'kelp'),
      ...knot(16, 'skippingRope'),
      ...knot(17, 'wire'),
    }),
    nv: figure(girl, { at: [-285, -330], scale: 0.72, hidden }),
    after_win: figure(
      person('man', { color: 'red', mood: 'joy', acts: { at_win4: { motion: 'point', mood: 'happy' } } }),
      {
        at: [160, -440],
        scale: 0.88,
        hidden,
      },
    ),
  },
  boxes: {
    suipian: puzzle.pieces,
    huo: group(
      {
        dongxi: onShelf({
          weijin: ['icon:scarf', '围巾'],
          kuzi: ['icon:jeans', '牛仔裤'],
          erji: ['icon:headphone', '耳机线'],
          miantiao: ['noodles', '面条'],
          lingdai: ['icon:necktie', '领带'],
          haidai: ['kelp', '海带'],
          dengsheng: ['wire', '灯绳'],
          tiaosheng: ['skippingRope', '跳绳'],
        }),
      },
      { hidden },
    ),
  },
});
