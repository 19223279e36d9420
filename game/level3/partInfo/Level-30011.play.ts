import type { Play } from '../../../player/player.ts';
import type scene from './Level-30011.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('hammerBox', 'painting');
  for (const thing of ['whipBox', 'strawBox', 'sweetPotatoBox', 'feedBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.drag('clothBox', 'nanNode');
  await player.drag('cloudBox', 'nanNode');
  await player.hold('moonNode');
  await player.swipe('doorBox', 'left');
  await player.drag('charmBox', 'nanNode');
  await player.doubleTap('wineJarBox');
  await player.drag('drinkJarBox', 'mainNode');
  await player.drag('hammerBox', 'iron');
  await player.drag('horseshoeBox', 'mainNode');
  await player.drag('flowerBox', 'painting');
  await player.drag('paintingBox', 'mainNode');
  await player.until(() => player.reads('carriageSpeedLbl').includes('1000'), 'it is not fast enough');
};

/** A horse in a hurry needs no massage, no noise and no wine. */
export const lose: Level = async player => {
  await player.drag('massageDeviceBox', 'mainNode');
  await player.revive();
  await player.drag('hammerBox', 'mainNode');
  await player.revive();
  await player.drag('wineJarBox', 'mainNode');
  await player.revive();
  await win(player);
};
