/*
 * Lays out the popup for a single closed level: the shared level offer above one video button,
 * whose tap arrives as btnClick_unlockLv.
 */
import { person } from '../../../art/index.ts';
import { screen } from '../../../workshop/kit/interface.ts';
import { levelOffer } from './levelView_pieces.scene.ts';

const { act, popup } = screen('popup_hotView');

export default popup({
  title: '大师关卡',
  kind: 'rose',
  festive: true,
  close: 'btnClick_close',
  guests: [{ who: person('detective', { mood: 'smug' }) }],
  blocks: [levelOffer, act('btnUnlockLv', 'video', '免费挑战', 'btnClick_unlockLv')],
});
