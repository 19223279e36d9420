import type { Play } from '../../../player/player.ts';
import type scene from './Level-25809.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('chocolateBox', 'mainNode'); // he is too round for it
  await player.drag('ropeBox', 'mainNode');
  for (const thing of ['chocolateBox', 'tian1Box', 'tian2Box', 'muscle2Box', 'canBox', 'muscle3Box'] as const)
    await player.drag(thing, 'itemMan');
  await player.swipe('ren1Box', 'down');
  await player.drag('muscle1Box', 'itemMan');
  await player.drag('barbellBox', 'ren4Sk');
  await player.drag('muscle5Box', 'itemMan');
  await player.swipe('calendar1Box', 'up');
  await player.swipe('calendar2Box', 'up');
  await player.drag('franchFryBox', 'itemMan');
};
