import type { Play } from '../../../player/player.ts';
import { laying } from './changeCards.play.ts';
import type scene from './Level-27654.scene.ts';

type Level = Play<typeof scene>;

const renew: Level = player =>
  laying('zhi', 10)(
    player,
    'area_1',
    'area_2',
    'area_3',
    'area_4',
    'area_5',
    'area_6',
    'area_7',
    'area_8',
    'area_9',
    'area_10',
  );

export const win: Level = async player => {
  await renew(player);
  await player.drag('birdBox', 'windowNode');
  await player.tap('doorNode');
};

/** Once with papers left, and once without the prince. */
export const lose: Level = async player => {
  await player.tap('doorNode');
  await player.revive();
  await renew(player);
  await player.tap('doorNode');
  await player.revive();
  await player.drag('birdBox', 'windowNode');
  await player.tap('doorNode');
};
