/*
 * Describes the layout of the warning before a level: its picture, its name, a button to play and
 * a video button to skip. The first block's height, 249, repeats the height of the picture in it,
 * so change both together.
 */
import { person, UI } from '../../../art/index.ts';
import { block, screen } from '../../../workshop/kit/interface.ts';
import { words } from '../../../workshop/kit/scene.ts';
import { levelPicture } from '../lists/levelView_pieces.scene.ts';

const { act, also, popup } = screen('popup_gameWarningView');

export default popup({
  title: '前方高能',
  kind: 'slate',
  close: 'btnClick_close',
  guests: [{ who: person('ghost', { mood: 'smug' }) }],
  blocks: [
    block(249, levelPicture([0, 0], [524, 249], 32, UI.cream)),
    block(44, { lbLevelName: words('', { letters: 40 }, { at: [0, 0], size: [520, 50] }) }),
    act('btnPlay', 'primary', '我不怕', 'btnClick_play'),
    also('btnSkip', 'video', '跳过', 'btnClick_skip'),
  ],
});
