import type { Play } from '../../../player/player.ts';
import type scene from './Level-28617.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.doubleTap('windowBox');
  await player.drag('childBox', 'mainNode');
  await player.drag('childBox', 'bathRoomNode');
  await player.drag('childBox', 'carbinetNode');
  await player.hold('tvNode');
  await player.drag('hammerBox', 'holeNode');
  for (const thing of ['phoneBox', 'cupBox', 'pictureBox', 'toyBox', 'potCoverBox'] as const)
    await player.drag(thing, 'mainNode');
};

/** Nobody gets up when it is so nice and cool. */
export const lose: Level = async player => {
  await player.tap('switchBox');
  await player.revive();
  await win(player);
};
