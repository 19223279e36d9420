import type { Play } from '../../../player/player.ts';
import { choosing } from './flyingPanel.play.ts';
import type scene from './Level-27652.scene.ts';

type Level = Play<typeof scene>;

const makeOver = choosing(['left', 'left', 'right', 'right', 'right', 'left', 'right', 'right', 'double, left']);

export const win: Level = async player => {
  await player.drag('nver_move', 'kc_csm_box');
  await makeOver.win(player);
  await player.drag('ba_move', 'jiesuan_nv');
};

/** With soy sauce on her face nobody wants her, and her daughter fades. */
export const lose: Level = async player => {
  await player.drag('nver_move', 'kc_csm_box');
  await makeOver.lose(player);
  await player.drag('ba_move', 'jiesuan_nv');
};
