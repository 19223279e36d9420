import type { Play } from '../../../player/player.ts';
import type scene from './Level-26252.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('clothBox', 'mainArea'); // not as the first step
  for (const thing of ['bagBox', 'calendarBox', 'cupBox', 'toyBox', 'leafBox', 'clothBox'] as const)
    await player.drag(thing, 'mainArea');
  await player.swipe('drawerBox', 'down');
  await player.drag('paperBox', 'mainArea');
  await player.doubleTap('soundBox');
  await player.doubleTap('airConditionerBox');
};

/** He has just written it on one of these screens. */
export const lose: Level = player => player.drag('computer3Box', 'mainArea');

/** There is no way yet, and now he looks at her. */
export const loseByNoise: Level = player => player.doubleTap('soundBox');
