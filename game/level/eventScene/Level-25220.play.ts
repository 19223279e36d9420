import type { Play } from '../../../player/player.ts';
import type scene from './Level-25220.scene.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await player.drag('rooster', 'pilot');
  await player.drag('chilli', 'tank');
  await player.doubleTap('trunk');
  await player.drag('wok', 'top');
  await player.drag('rice', 'hole');
  await player.drag('wool', 'chair');
  await player.drag('pin', 'panel');
  await player.drag('quilt', 'tip');
  await player.drag('packed', 'cabin');
  await player.drag('rooster', 'porthole');
};

export const lose: Level = async player => {
  await player.drag('wok', 'bin');
  await player.revive();
  await win(player);
};
