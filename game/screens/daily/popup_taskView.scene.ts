// Tasks, as a page among the tabs. A policeman counts along.

import { drawIcon, drawUi, person, UI } from '../../../art/index.ts';
import { goldCounter } from '../../../workshop/kit/gold.ts';
import { atEdges, block, say, screen, show, tabPage } from '../../../workshop/kit/interface.ts';
import { component, group, picture, words } from '../../../workshop/kit/scene.ts';

/**
 * Builds the task page: a line of speech, a picture for when there is nothing to do, and a window
 * with the list. The list starts empty. taskItemNode beside it is a pattern, which
 * popup_taskView.ts hides and copies into content once for each open task.
 */
const { popup } = screen('popup_taskView');
/**
 * The row has a screen name of its own, as its buttons call popup_taskItemNode and not the page.
 */
const item = screen('popup_taskItemNode');
/**
 * Three rows and two gaps make the list block 3 * 160 + 2 * 16 = 512 high.
 */
const [WIDTH, HEIGHT, GAP] = [636, 160, 16];
const BAR = 286;

/**
 * Both icons share one place and so do both buttons; updateInfo shows one of each pair. imgPro is
 * anchored at its left edge, since its width is what changes: the track begins at -176, the fill 5
 * further in at -171, and at its full 276 it ends 5 before the track does.
 */
const taskItem = group(
  {
    row: picture(drawUi('row', WIDTH, HEIGHT), { at: [0, 0] }),
    iconGold: picture(drawUi('coin', 42), { at: [-258, 18] }),
    iconTip: picture(drawIcon('light-bulb'), { at: [-258, 18], size: 84 }),
    lbGetCount: words('', { letters: 22, color: UI.soft }, { at: [-250, -48], size: [136, 32] }),
    lbName: words('', { letters: 34, align: 'left' }, { at: [-33, 32], size: [BAR, 48] }),
    track: picture(drawUi('track', 120, 36), { at: [-33, -22], size: [BAR, 36] }),
    imgPro: picture(drawUi('fill', 'video', 120, 26), {
      at: [5 - 33 - BAR / 2, -22],
      size: [BAR - 10, 26],
      anchor: [0, 0.5],
    }),
    lbPro: words('', { letters: 22, color: UI.paper }, { at: [-33, -22] }),
    btnGo: item.press('secondary', '前往', 'btnClick_Go', { at: [216, 2], width: 172, height: 96, letters: 34 }),
    btnGet: item.press('primary', '领取', 'btnClick_get', { at: [216, 2], width: 172, height: 96, letters: 34 }),
  },
  { size: [WIDTH, HEIGHT], has: [component('popup_taskItemNode')] },
);

/**
 * The content has no height of its own at first. The page arranges its Layout, then reads that
 * height to fit the panel.
 */
export default tabPage(
  '#ffe0c7',
  popup({
    title: '任务',
    width: 700,
    gap: 18,
    close: 'btnClick_close',
    guests: [{ who: person('policeman', { mood: 'joy', acts: { animation: 'wave' } }), scale: 0.95 }],
    blocks: [
      say('lbSays', '', { letters: 28, color: UI.soft }),
      show('restNode', 'icon:teacup-without-handle', 150),
      block(3 * HEIGHT + 2 * GAP, {
        content: group(
          {},
          {
            size: [WIDTH, 0],
            has: [
              component('Mask'),
              component('common_WxComputerRemoveMask'),
              component('Layout', { kind: 'column', spacingY: GAP }),
            ],
          },
        ),
        taskItemNode: taskItem,
      }),
    ],
    beside: {
      purse: group(
        { gold: goldCounter({ at: [-240, -84] }) },
        { size: [750, 0], anchor: [0.5, 1], has: atEdges({ top: 0 }) },
      ),
    },
  }),
);
