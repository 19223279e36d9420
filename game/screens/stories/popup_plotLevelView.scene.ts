// A story: its sections along a path, and the neighbour who tells it.

import { line } from '../../../art/draw.ts';
import { drawing, drawUi, person, UI } from '../../../art/index.ts';
import { atEdges, corners, page, screen } from '../../../workshop/kit/interface.ts';
import { portrait } from '../../../workshop/kit/portrait.ts';
import { area, component, group, type Place, picture, window, words } from '../../../workshop/kit/scene.ts';

/**
 * `tapped` makes the whole section answer to btnClick_play, so the target of the click is the
 * section's own node, by which the page looks it up.
 */
const { knob, tapped } = screen('popup_plotLevelView');
const PALE = '#fbe0e6';
const CARD = [400, 218] as const;
/** From one section to the next. */
const STEP = 250;

/** Leaves a card at its lower corner and ends under the next one. */
const path = drawing(
  () => line('106,0 11,40 47,150', '#e79ab0', 12, 'stroke-dasharray="2 26" stroke-linecap="round"'),
  () => ({ x: -10, y: -10, width: 130, height: 170 }),
);

/**
 * The template for each section, 250 high with a card of 218, which leaves 32 between cards. Drawn
 * for an odd place: the words are centred at 328 and 240 wide, so they run from 208 to 448. With
 * the section moved to -80 they end at 368, just inside the page's half width of 375. For even
 * places the page's code mirrors the positions. The hidden marks are switched on there as well.
 */
const plotLevelItem = group(
  {
    lineNode: group({ path: picture(path, { at: [55, -116] }) }, { at: [-256.91, 0] }),
    bg: area(CARD, { has: [component('Sprite')] }),
    nowNode: picture(drawUi('row', ...CARD, UI.primary), { at: [0, 0], hidden: true }),
    imgIcon: area([300, 142], { at: [-40, 28], has: [component('Sprite')] }),
    corners: corners(UI.paper, 24, { at: [-40, 28], size: [302, 144] }),
    lbLv: words('', { letters: 28, color: UI.plum }, { at: [152, 62], size: [96, 40] }),
    lbName: words('', { letters: 28 }, { at: [-40, -72], size: [300, 44] }),
    lockNode: picture(drawUi('mark', 'lock'), { at: [-40, 28] }),
    playNode: picture(drawUi('mark', 'play', 'primary'), {
      at: [152, -60],
      hidden: true,
      has: [component('NodeAnimation', { motion: 'beat', size: 9, seconds: 1.4 })],
    }),
    doneNode: picture(drawUi('star', true, 32), { at: [176, -64], hidden: true }),
    lbLead: words('', { letters: 26, lineHeight: 36 }, { at: [328, 40], size: [240, 150] }),
  },
  { size: [CARD[0], STEP], has: [tapped('btnClick_play')] },
);

/** The words of the neighbour from below. He is never seen without a drink. */
const told = (name: string, place: Place = {}) =>
  group(
    {
      neighbour: picture(portrait(person('oldMan', { mood: 'happy' })), { at: [-260, 0], size: 140 }),
      drink: picture('icon:bubble-tea', { at: [-208, -40], size: 76 }),
      bubble: picture(drawUi('row', 500, 150), { at: [80, 0] }),
      [name]: words('', { letters: 34 }, { at: [80, 4], size: [450, 130] }),
    },
    { size: [750, 200], ...place },
  );

/**
 * Has no height of its own and hangs from the top edge, so its parts sit at negative y. It stands
 * outside the scroll view and stays put while the sections move.
 */
const head = group(
  {
    btnClose: knob('back', 'btnClick_close', { at: [-303, -84] }),
    ribbon: picture(
      drawUi('ribbon', 430, 'rose'),
      { at: [0, -100] },
      { lbName: words('', { letters: 48, color: UI.paper }, { at: [0, 14], size: [330, 62] }) },
    ),
  },
  { size: [750, 0], anchor: [0.5, 1], has: atEdges({ top: 0 }) },
);

/**
 * The column holds opening, template and ending; the sections are added as copies of the template.
 * The scroll view starts 150 below the top to clear the head, which leaves 1334 - 150 = 1184.
 */
export default group(
  {
    page: page(PALE, { has: [component('BlockInput')] }),
    scrollView: window(
      [750, 1184],
      {
        content: group(
          {
            openingNode: told('lbOpening'),
            plotLevelItemNode: plotLevelItem,
            endingNode: told('lbEnding', { z: 1 }), // behind the sections, which are added later
          },
          {
            size: [750, 0],
            anchor: [0.5, 1],
            has: [component('Layout', { kind: 'column', padding: { top: 10, bottom: 30 } })],
          },
        ),
      },
      {
        has: [...atEdges({ top: 150, bottom: 0 }), component('ScrollView', { vertical: true })],
      },
    ),
    head,
  },
  { size: [750, 1334], has: [component('popup_plotLevelView')] },
);
