import type { Play } from '../../../player/player.ts';
import type scene from './Level-25079.scene.ts';

type Level = Play<typeof scene>;

const dressUp: Level = async player => {
  await player.drag('hat', 'bin');
  await player.drag('coat', 'lamp');
  await player.drag('tie', 'dog');
  await player.drag('shades', 'snowman');
  await player.drag('bag', 'post');
  await player.drag('umbrella', 'statue');
  await player.drag('glasses', 'cat');
  await player.hold('shop');
  await player.drag('wig', 'dummy');
};

export const win: Level = async player => {
  await player.tap('trunk');
  await player.drag('hat', 'girl');
  await dressUp(player);
};

export const lose: Level = async player => {
  await player.tap('trunk');
  await player.drag('light', 'road');
  await player.revive();
  await dressUp(player);
};
