import type { Play } from '../../../player/player.ts';
import type scene from './Level-30319.scene.ts';
import { deal } from './tray.play.ts';

type Level = Play<typeof scene>;

export const win: Level = async player => {
  await deal(player, 1, [6, 1, 2, 3, 4, 5, 7, 8, 9]);
  await player.drag('spearBox', 'mainNode');
  await player.drag('elixirBox', 'mainNode');
  await player.drag('spearBox', 'mainNode');
  await player.drag('gold10', 'area_12');
};

/** The arrow upgrades his belly, and neither elixir nor spear help him. The door tells, and only the belly is undone. */
export const lose: Level = async player => {
  await player.drag('gold1', 'area_13');
  await deal(player, 2, [1, 6]);
  await player.drag('elixirBox', 'mainNode');
  await player.drag('spearBox', 'mainNode');
  await player.drag('gold4', 'area_12');
  await player.revive();
  await player.drag('elixirBox', 'mainNode');
  await player.drag('spearBox', 'mainNode');
  await player.drag('gold1', 'area_2');
  await deal(player, 4, [3, 4, 5, 7, 8, 9, 12]);
};

/** With a belly like that the spear doesn't help, and no arrow is left for the door. */
export const loseForGood: Level = async player => {
  await player.drag('gold1', 'area_13');
  await deal(player, 2, [6, 1, 2, 3, 4]);
  await player.drag('spearBox', 'mainNode');
  await deal(player, 7, [5, 7, 8, 9]);
};

/** He opens before he is ready. */
export const loseAtTheDoor: Level = async player => {
  await player.drag('gold1', 'area_12');
  await player.revive();
  await win(player);
};
