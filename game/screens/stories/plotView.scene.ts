// The stories: a card for each chapter, with its heroine.

import { drawUi, UI } from '../../../art/index.ts';
import { atEdges, page, screen } from '../../../workshop/kit/interface.ts';
import { area, component, group, picture, window, words } from '../../../workshop/kit/scene.ts';

/**
 * Buttons made with `knob` name methods of the page, those made with `item` name methods of the
 * card.
 */
const { knob } = screen('plotView');
const item = screen('plotView_plotItemNode');
const CARD = [694, 304] as const;
/**
 * Width of the track. The fill keeps 5 free at each end: it starts at 5 - 190 = -185 and is 370
 * wide when full. Its anchor is at the left, so a smaller width shortens it from the right.
 */
const BAR = 380;

/**
 * Both buttons share one place, and so do the bar and the waiting text. The card's component shows
 * either btnGo with proNode or btnVideo with lbWaiting, never both pairs.
 */
const plotItem = group(
  {
    imgBg: area(CARD, { has: [component('Sprite')] }),
    imgIcon: area([666, 176], { at: [0, 50], has: [component('Sprite')] }),
    lbPlotName: words(
      '',
      { letters: 60, color: UI.paper, rim: UI.ink, rimWidth: 11, align: 'left' },
      { at: [-104, 50], size: [390, 90] },
    ),
    proNode: group(
      {
        track: picture(drawUi('track', 120, 44), { at: [0, 0], size: [BAR, 44] }),
        imgPro: picture(drawUi('fill', 'primary', 120, 34), {
          at: [5 - BAR / 2, 0],
          size: [BAR - 10, 34],
          anchor: [0, 0.5],
        }),
        lbPro: words('', { letters: 28, color: UI.paper }, { at: [0, 0] }),
      },
      { at: [-129, -89] },
    ),
    lbWaiting: words('', { letters: 28, align: 'left' }, { at: [-119, -89], size: [400, 80] }),
    btnGo: item.press('primary', '开始', 'btnClick_go', { at: [215, -89], width: 216, height: 96 }),
    btnVideo: item.press('video', '催更', 'btnClick_video', { at: [215, -89], width: 216, height: 96 }),
  },
  { size: CARD, has: [component('plotView_plotItemNode')] },
);

const head = group(
  {
    btnClose: knob('close', 'btnClick_close', { at: [-303, -84] }),
    title: words('剧情', { letters: 48 }, { at: [0, -84] }),
  },
  { size: [750, 0], anchor: [0.5, 1], has: atEdges({ top: 0 }) },
);

/**
 * The page and its list find nodes by these names, so renaming scrollView or plotItemNode means
 * changing the code that looks them up as well.
 */
export default group(
  {
    page: page('#fbe0e6', { has: [component('BlockInput')] }),
    scrollView: window(
      [750, 1030],
      { content: group({}, { size: [750, 1030], anchor: [0.5, 1] }) },
      {
        has: [
          ...atEdges({ top: 144, bottom: 152 }),
          component('ScrollView', { vertical: true }),
          component('GridListView', { GridListItem: { node: 'plotItemNode' }, _padding: 16, spaceY: 16 }),
        ],
      },
    ),
    plotItemNode: plotItem,
    head,
  },
  { size: [750, 1334], has: [component('plotView')] },
);
