import type { Play } from '../../../player/player.ts';
import type scene from './Level-30089.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('cloudBox', 'lightNode');
  await player.swipe('coverBox', 'up');
  await player.drag('woodenFishBox', 'nvNode');
  for (const thing of ['charmBox', 'rearviewMirror1Box', 'statueBox', 'cloudBox', 'swordBox', 'cockroachBox'] as const)
    await player.drag(thing, 'mainNode');
  await player.drag('moonBox', 'lightNode');
  await player.swipe('handBrakeBox', 'up');
  await player.tap('handleBox');
};

export const lose: Level = async player => {
  await player.drag('woodenFishBox', 'mainNode');
  await player.revive();
  await player.drag('moonBox', 'mainNode');
  await player.revive();
  await win(player);
};
