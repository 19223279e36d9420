import type { Play } from '../../../player/player.ts';
import type scene from './Level-30009.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const thing of ['grassBox', 'frogBox', 'balloonBox', 'plasticBagBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.hold('bodyNode');
  await player.hold('pufferNode');
  await player.drag('shovelBox', 'mainNode');
  await player.drag('shovelBox', 'chopNode');
  await player.drag('shovelBox', 'digNode');
  await player.drag('shovelBox', 'lifeBuoy1Box');
  await player.doubleTap('schoolBagBox');
  for (const thing of ['puffer2Box', 'bambooBox', 'earthwormBox', 'lifeBuoy2Box', 'colaBox'] as const)
    await player.drag(thing, 'mainNode');
};

export const lose: Level = async player => {
  await player.drag('lifeBuoy1Box', 'mainNode');
  await player.revive();
  await player.drag('woodBox', 'mainNode');
  await player.revive();
  await win(player);
};
