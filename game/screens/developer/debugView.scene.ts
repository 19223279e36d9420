// For developers on a real phone.

import { drawUi, UI } from '../../../art/index.ts';
import { block, screen } from '../../../workshop/kit/interface.ts';
import { component, picture, words } from '../../../workshop/kit/scene.ts';

/**
 * Describes the developers' popup: two toggles, a field for a level number and a button to go
 * there. The node names and handler names given here are those that debugNode.ts looks up and
 * defines.
 */
const { act, popup } = screen('debugNode');

/**
 * The name becomes that of the node on which debugNode finds the Toggle, and the handler is its
 * method for a change. The on and off pictures lie at the same place.
 */
const toggle = (name: string, says: string, handler: string) =>
  block(100, {
    [name]: picture(
      drawUi('row', 520, 100),
      {
        at: [0, 0],
        has: [
          component('Toggle', {
            changes: [{ component: 'debugNode', handler }],
          }),
        ],
      },
      {
        words: words(says, { letters: 32, align: 'left' }, { at: [-50, 2], size: [380, 46] }),
        off: picture(drawUi('toggle'), { at: [182, 2] }),
        on: picture(drawUi('toggle', true), { at: [182, 2] }),
      },
    ),
  });

/**
 * The field takes six characters at most, and its text is read only when the button is pressed.
 */
export default popup({
  title: '开发工具',
  close: 'btnClick_close',
  blocks: [
    toggle('toggleVideo', '视频算看完', 'toggle_video'),
    toggle('toggleNumber', '显示关卡编号', 'toggle_number'),
    block(100, {
      editBoxLevel: picture(
        drawUi('field', 500, 100),
        { at: [0, 0], has: [component('EditBox', { placeholder: '关卡编号', maxLength: 6 })] },
        { text: words('', { letters: 34, color: UI.ink }, { at: [0, 0], size: [440, 50] }) },
      ),
    }),
    act('btnGo', 'primary', '去这一关', 'btnClick_go'),
  ],
});
