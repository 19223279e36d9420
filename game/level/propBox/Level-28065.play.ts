import type { Play } from '../../../player/player.ts';
import type scene from './Level-28065.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.doubleTap('cesuoGui');
  await player.doubleTap('mwGui');
  for (const id of [2, 6] as const) await player.drag('mabu', `area_${id}`);
  await player.drag('guahua', 'area_1');
  await player.drag('xichenqi', 'area_3');
  await player.swipe('old_4', 'up');
  await player.drag('pichuaizi', 'area_5');
  await player.swipe('old_7', 'up');
  await player.drag('luosidao', 'area_8');
  await player.drag('gunshua', 'area_9');
  await player.hold('nvArea', 1.6);
  await player.drag('kouzhao', 'nvSk');
  await player.doubleTap('old_11');
  await player.drag('penhu', 'area_15');
};
