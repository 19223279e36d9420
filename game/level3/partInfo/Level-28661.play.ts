import type { Play } from '../../../player/player.ts';
import type scene from './Level-28661.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.swipe('leaveBox', 'up');
  for (const thing of ['sweetPotatoBox', 'plasticBagBox', 'flowerBox', 'oxygenTankBox', 'moonBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.drag('clothBox', 'clothNode');
  await player.hold('pufferNode');
  await player.drag('puffer2Box', 'mainNode');
  await player.drag('hairpinBox', 'bambooNode');
  await player.drag('bambooBox', 'mainNode');
  await player.drag('hairpinBox', 'balloonNode');
  await player.drag('balloon2Box', 'mainNode');
  await player.swipe('boxBox', 'up');
  await player.drag('foodBox', 'mainNode');
};

/** The balloon is too large yet, and lifts her. */
export const loseByBalloon: Level = async player => {
  await player.drag('balloon1Box', 'mainNode');
  await player.revive();
  await win(player);
};

/** Nobody stays dead beside a gong. */
export const lose: Level = async player => {
  await player.swipe('lineBox', 'down');
  await player.revive();
  await win(player);
};
