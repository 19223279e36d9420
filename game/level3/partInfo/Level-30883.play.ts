import type { Play } from '../../../player/player.ts';
import type scene from './Level-30883.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  for (const thing of ['dogBox', 'trashCanBox', 'airconditionalBox', 'shoesBox', 'paperBox', 'bushBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.doubleTap('cloudBox');
  await player.swipe('curtain1Box', 'right');
  await player.swipe('curtain2Box', 'right');
  for (const thing of ['bannerBox', 'eagleBox', 'deskBox', 'basketballBox', 'bathtubBox', 'bodyWashBox'] as const)
    await player.drag(thing, 'mainNode');
};

/** The carton has no bottom. */
export const lose: Level = async player => {
  await player.drag('brokenBoxBox', 'mainNode');
  await player.revive();
  await win(player);
};
