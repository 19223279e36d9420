import type { Play } from '../../../player/player.ts';
import type scene from './Level-30796.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('mirrorBox', 'mainNode');
  for (const thing of ['electricDrillBox', 'shovelBox', 'sandpaperBox', 'nvBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.drag('cup1Box', 'cupNode');
  await player.tap('switchBox');
  await player.drag('cup2Box', 'mainNode');
  await player.swipe('deskBox', 'up');
  await player.tap('boxBox');
  await player.drag('awlBox', 'mainNode');
  await player.tap('fanheaterBox');
  await player.swipe('carbinetBox', 'right');
  await player.drag('saltBox', 'mainNode');
  await player.doubleTap('windowBox');
  await player.drag('mirrorBox', 'mainNode');
};

/** The hammer is too much for the ice. */
export const lose: Level = async player => {
  await player.drag('hammerBox', 'mainNode');
  await player.revive();
  await win(player);
};
