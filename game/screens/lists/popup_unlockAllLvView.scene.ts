/*
 * Lays out the popup that opens all levels in steps: a row of locks, a bar with its count, and a
 * video button. The popup's class finds locks, track, imgPro and the texts by their names, so a
 * name changed here has to change there. The sentence in lbText stands only until that class
 * writes the real offer.
 */
import { drawIcon, drawUi, person, UI } from '../../../art/index.ts';
import { block, say, screen } from '../../../workshop/kit/interface.ts';
import { component, group, picture, words } from '../../../workshop/kit/scene.ts';

const { act, popup } = screen('popup_unlockAllLvView');

/**
 * Locks beyond the number needed get hidden, but no more can appear than are built here.
 */
const MOST_STEPS = 5;
/**
 * Five locks of 84 and four gaps of 20 fill exactly this.
 */
const WIDTH = 500;
/** A lock for each step. Keys open single levels. */
const lock = group(
  {
    shut: picture(drawIcon('locked'), { at: [0, 0], size: 84 }),
    open: picture(drawIcon('unlocked'), { at: [0, 0], size: 84, hidden: true }),
  },
  { size: [84, 84] },
);

/**
 * imgPro hangs by its left edge, 5 units inside the track, so a new width moves only its right
 * end.
 */
export default popup({
  title: '全部解锁',
  close: 'btnClick_close',
  guests: [
    {
      who: person('chef', {
        mood: 'joy',
        acts: { animation: 'wave' },
        slots: { lock: { icon: 'unlocked', at: 'handRight', size: 130 } },
      }),
      scale: 0.9,
    },
  ],
  blocks: [
    say('lbText', '看5次视频，全部关卡畅玩24小时'),
    block(84, {
      locks: group(Object.fromEntries(Array.from({ length: MOST_STEPS }, (_, i) => [`lock${i + 1}`, lock])), {
        size: [WIDTH, 84],
        has: [component('Layout', { kind: 'row', spacingX: 20 })],
      }),
    }),
    block(48, {
      track: picture(drawUi('track', 120, 48), { at: [0, 0], size: [WIDTH, 48] }),
      imgPro: picture(drawUi('fill', 'video', 120, 38), {
        at: [5 - WIDTH / 2, 0],
        size: [WIDTH - 10, 38],
        anchor: [0, 0.5],
      }),
      lbAllUnloclNum: words('', { letters: 28, color: UI.paper }, { at: [0, 0] }),
    }),
    act('btnUnlockAll', 'video', '看视频', 'btnClick_unlockAllLv', { label: 'lbStep' }),
  ],
});
