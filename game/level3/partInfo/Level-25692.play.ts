import type { Play } from '../../../player/player.ts';
import type scene from './Level-25692.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('sofaBox', 'riceNode'); // a pillow lies on it
  for (const thing of ['chiliJarBox', 'garlicBox', 'fingernailBox', 'pillowBox', 'candleBox', 'sofaBox'] as const)
    await player.drag(thing, 'riceNode');
  await player.drag('dryPepper1Box', 'riceNode');
  await player.drag('dryPepper2Box', 'riceNode'); // once is enough
  await player.drag('dryPepper2Box', 'chickenNode');
  await player.drag('spicyChickenBox', 'riceNode');
  await player.drag('dryPepper3Box', 'fishTank');
  await player.drag('boiledFishBox', 'riceNode');
  await player.tap('carbinetBox');
  await player.drag('spicyStripBox', 'riceNode');
  await player.swipe('refrigeratorBox', 'left');
  await player.drag('chilliSauceBox', 'riceNode');
  await player.swipe('curtainFullBox', 'right');
  await player.drag('curtainBox', 'riceNode');
  await player.drag('lameiBox', 'riceNode');
  await player.drag('hairBox', 'riceNode');
};

/** She won't wait for cold rice. */
export const lose: Level = async player => {
  for (let i = 0; i < 4; i++) await player.wait(50);
};
