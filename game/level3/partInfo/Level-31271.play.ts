import type { Play } from '../../../player/player.ts';
import type scene from './Level-31271.scene.ts';

type Level = Play<typeof scene>;

const FREE = [
  'airconditionalBox',
  'stoneDeskBox',
  'chairBox',
  'signBox',
  'bicycleBox',
  'bannerBox',
  'truckBox',
] as const;
const FOUND = ['trashCanBox', 'tvBox', 'newspaperBox', 'deskBox', 'eagleBox'] as const;

export const win: Level = async player => {
  for (const thing of FREE) await player.drag(thing, 'mainNode');
  await player.swipe('curtain1Box', 'right');
  for (const cover of ['cloudBox', 'door1Box', 'boxBox', 'windowBox'] as const) await player.doubleTap(cover);
  for (const thing of FOUND) await player.drag(thing, 'mainNode');
};

/** The brick is crooked, and he sits on it. */
export const lose: Level = async player => {
  await player.drag('stoneDeskBox', 'mainNode');
  await player.drag('brickBox', 'mainNode');
  await player.revive();
  await player.drag('chairBox', 'mainNode');
  await player.doubleTap('cloudBox');
  for (const thing of ['eagleBox', 'airconditionalBox', 'signBox', 'bicycleBox', 'bannerBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.drag('truckBox', 'mainNode');
  await player.swipe('curtain1Box', 'right');
  for (const cover of ['door1Box', 'boxBox', 'windowBox'] as const) await player.doubleTap(cover);
  for (const thing of ['trashCanBox', 'tvBox', 'newspaperBox', 'deskBox'] as const)
    await player.drag(thing, 'mainNode');
};
