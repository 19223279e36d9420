// The challenge of the day: a leaf of the calendar, and what the month's wins bring.

import { path, rect } from '../../../art/draw.ts';
import { drawIcon, drawing, drawUi, LIP, person, UI } from '../../../art/index.ts';
import { block, screen, tabPage } from '../../../workshop/kit/interface.ts';
import { component, group, picture, type Thing, words } from '../../../workshop/kit/scene.ts';

const { act, popup, tapped } = screen('popup_dailychallengeView');

/**
 * Two sheets of one size, the lower one 10 further down, so that it shows as an edge; this also
 * gives the height of 302, from 30 + 272. The two rings stand 90 to either side of the middle at
 * 160, and begin 20 above the paper.
 */
const leaf = drawing(
  () =>
    rect(0, 30, 320, 272, LIP.paper, 34) +
    rect(0, 20, 320, 272, UI.paper, 34) +
    path('M0 106v-52a34 34 0 0 1 34-34h252a34 34 0 0 1 34 34v52z', UI.rose) +
    [70, 250].map(x => rect(x - 9, 0, 18, 44, UI.ink, 9)).join(''),
  () => ({ x: 0, y: 0, width: 320, height: 302 }),
);
const white = { letters: 34, color: UI.paper };

/**
 * The view has the same 396 as BAR_WIDTH, from which it sets the fill and places the awards.
 * Change both together, or the awards no longer stand where the fill reaches them.
 */
const BAR = 396;
/** It stands on the bar where the month's wins reach it. */
const award = (icon: string, count: string, step: number): Thing =>
  group(
    {
      icon: picture(drawIcon(icon), { at: [0, 62], size: 72 }),
      count: words(count, { letters: 24, color: UI.paper, rim: UI.ink }, { at: [26, 40] }),
      plate: picture(drawUi('knob', undefined, 'quiet', 22), { at: [0, -2] }),
      lbStep: words(`${step}`, { letters: 22 }, { at: [0, 1] }),
      done: picture(drawUi('mark', 'tick', 'right', 25), { at: [0, 0], hidden: true }),
    },
    { size: [88, 130], anchor: [0.5, 0.2], has: [tapped('btnClick_award', `${step}`)] },
  );

/**
 * The view finds these nodes by name and throws if one is missing, so names such as lbPro, imgPro
 * and award7 are part of its code. The fill is anchored at its left end, so a new width grows to
 * the right. The awards' group begins at the same -198, and all four lie at its start until the
 * view spreads them out. The track is 10 wider than the bar, which leaves 5 at each end. Both
 * btnPlay and btnDone are here, and the view leaves one of them active.
 */
export default tabPage(
  '#cbecdc',
  popup({
    title: '每日挑战',
    close: 'btnClick_close',
    guests: [{ who: person('consort', { color: 'red', mood: 'joy', acts: { animation: 'happy' } }), scale: 0.85 }],
    blocks: [
      block(286, {
        leaf: picture(leaf, { at: [0, 8] }),
        month: group(
          {
            lbYear: words('', white),
            year: words('年', white),
            lbMonth: words('', white),
            month: words('月', white),
          },
          { at: [0, 96], size: [0, 44], has: [component('Layout', { kind: 'row' })] },
        ),
        mmlbCurDay: words('', { letters: 140 }, { at: [0, -36] }),
      }),
      block(170, {
        track: picture(drawUi('track', 120, 44), { at: [0, -20], size: [BAR + 10, 44] }),
        imgPro: picture(drawUi('fill', 'primary', 120, 34), {
          at: [-BAR / 2, -20],
          size: [BAR, 34],
          anchor: [0, 0.5],
        }),
        awards: group(
          {
            award7: award('old-key', 'x1', 7),
            award14: award('old-key', 'x2', 14),
            award21: award('light-bulb', 'x2', 21),
            award28: award('trophy', '', 28),
          },
          { at: [-BAR / 2, -20] },
        ),
        lbWon: words(
          '这个月赢了',
          { letters: 28, color: UI.soft, align: 'right' },
          { at: [-80, -68], size: [200, 40] },
        ),
        lbPro: words('', { letters: 28, color: UI.soft }, { at: [64, -68], size: [88, 40] }),
        lbDays: words('天', { letters: 28, color: UI.soft }, { at: [122, -68] }),
      }),
      block(104, {
        ...act('btnPlay', 'primary', '开始挑战', 'btnClick_play').parts,
        ...act('btnDone', 'secondary', '再玩一次', 'btnClick_done').parts,
      }),
    ],
  }),
);
