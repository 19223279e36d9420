import type { Play } from '../../../player/player.ts';
import type scene from './Level-25746.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const thing of ['shoesBox', 'toiletPaperBox', 'curtainBox', 'brushPenBox', 'noodleBox'] as const) {
    await player.drag(thing, 'mainNode');
    await player.wait(1.5);
  }
  await player.doubleTap('doorBox');
  await player.drag('scissorBox', 'manHair');
  await player.drag('manHairBox', 'mainNode');
  await player.drag('hammerBox', 'gap');
  await player.drag('barBox', 'mainNode');
  await player.doubleTap('refrigeratorDoor2Box');
  await player.drag('vagetableBox', 'mainNode');
  await player.swipe('numberRootBox', 'down');
  await player.doubleTap('refrigeratorDoor1Box');
  await player.drag('iceBox', 'mainNode');
  await player.drag('mainSkBox', 'view');
};

/** Hair on a chicken is no whisker. */
export const lose: Level = player => player.drag('hairBox', 'mainNode');
