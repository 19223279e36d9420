// Around a level: the way back, its number and time, and what helps a player who is stuck.

import { drawIcon, drawUi, type PropName } from '../../../art/index.ts';
import { atEdges, BESIDE, filmMark, ground, screen, wings } from '../../../workshop/kit/interface.ts';
import { component, group, type Place, picture, type Thing, words } from '../../../workshop/kit/scene.ts';

const { knob, sticker } = screen('gameView_content');

const COST = { x: 34, y: 46 };

/** A tool at the edge: its picture on a plate, its name, and that it costs a video. */
const tool = (what: PropName, name: string, handler: string, place: Place, more = {}): Thing => {
  const button = sticker(what, name, handler, place, 62);
  const parts = {
    plate: picture(drawUi('knob', undefined, 'paper', 46), { at: [0, 12] }),
    ...(button.parts as object),
    video: filmMark([COST.x, COST.y]),
    ...more,
  };
  return { ...button, parts };
};

const left = (row: number) => ({ at: [-303, -214 - row * 128] as const });
const right = (row: number) => ({ at: [303, -214 - row * 128] as const });

const head = group(
  {
    btnBack: knob('back', 'btnClick_back', { at: [-303, -84] }),
    plate: picture(drawUi('pill', 392, 88), { at: [-43, -84] }),
    lbLevel: words('关卡', { letters: 34, color: '#ffffff' }, { at: [-43, -66] }),
    lbTitle: words('', { letters: 26, color: '#ffd36b' }, { at: [-43, -104], size: [350, 34] }),
    timeNode: group(
      { lbTime: words('', { letters: 28 }, { at: [0, 0] }) },
      { at: [-43, -104], hidden: true, has: [component('gameView_timeNode')] },
    ),
    btnAddTime: tool('icon:alarm-clock', '加时', 'btnClick_addTime', { ...left(0), hidden: true }),
    btnSlowDown: tool('icon:snail', '减速', 'btnClick_slowDown', { ...left(0), hidden: true }),
    btnAddBundleTen: tool('icon:package', '加十个', 'btnClick_addTen', { ...left(0), hidden: true }),
    btnClean: tool('icon:broom', '清理', 'btnClick_clean', { ...left(0), hidden: true }),
    btnMoveBack: tool('icon:right-arrow-curving-left', '后退', 'btnClick_moveBack', { ...left(1), hidden: true }),
    btnTip: tool('icon:light-bulb', '提示', 'btnClick_tip', right(0), {
      propTipNode: picture(
        drawUi('badge', 20),
        { at: [COST.x, COST.y], hidden: true },
        { lbPropTip: words('', { letters: 24, color: '#ffffff' }, { at: [0, 0], size: [30, 30] }) },
      ),
    }),
    btnSkip: tool('icon:next-track-button', '跳过', 'btnClick_skip', right(1)),
    // On the task, which whoever asks for a tip has read: all else may be needed, also the count at its lower edge.
    tipNode: picture(
      drawUi('row', 500, 84, '#fff1b8'),
      { at: [0, -172], hidden: true },
      {
        bulb: picture(drawIcon('light-bulb'), { at: [-196, 3], size: 62 }),
        lbTip: words('', { letters: 28, overflow: 'growDown' }, { at: [40, 3], size: [380, 74] }),
      },
    ),
    lbDevLevel: words('', { letters: 24 }, { at: [-43, -140], hidden: true }),
    toggleHideBtn: group(
      { eye: picture('icon:eye', { at: [0, 0], size: 52 }) },
      {
        at: [-303, -470],
        size: [88, 88],
        hidden: true,
        has: [component('Toggle', { changes: [{ component: 'gameView_content', handler: 'click_hideBtnToogle' }] })],
      },
    ),
    pathNode: group(
      { lbPath: words('', { letters: 22, color: '#ffffff', rim: '#4a3558' }, { at: [0, 0], size: [700, 30] }) },
      { at: [0, -22], hidden: true },
    ),
  },
  { size: [750, 0], anchor: [0.5, 1], has: atEdges({ top: 0 }) },
);

export default group(
  {
    waiting: ground(BESIDE),
    content: group(
      { contentNode: group({}, { size: [750, 1334] }), ...wings(), head },
      { size: [750, 1334], has: [component('gameView_content')] },
    ),
  },
  { size: [750, 1334], has: [component('gameView')] },
);
