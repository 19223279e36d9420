/*
 * Plays the escape once straight through and three times by way of a mistake that `revive` takes
 * back. The moves are shared in `dig` and `rest`, and after a revival each play goes on with what
 * is still to be done.
 */
import type { Play } from '../../../player/player.ts';
import type scene from './Level-29040.scene.ts';

type Level = Play<typeof scene>;

/**
 * The hole is hidden behind the poster at first, so the spoon has to come second.
 */
const dig: Level = async player => {
  await player.hold('posterNode');
  await player.drag('spoonBox', 'hole1');
};
/**
 * The hair needs both the paper ball and the pulled handle, and the quilt needs pillow and head.
 */
const rest: Level = async player => {
  await player.drag('paperBox', 'paperNode');
  await player.swipe('handleBox', 'down');
  await player.drag('hairBox', 'paperBall');
  await player.swipe('pillowBox', 'down');
  await player.drag('headBox', 'headNode');
  await player.drag('quiltBox', 'paperNode');
  await player.drag('garbageBagBox', 'mainNode');
  await player.tap('checkWinBox');
};

export const win: Level = async player => {
  await dig(player);
  await rest(player);
};

/** A hammer is heard all over the house. */
export const lose: Level = async player => {
  await player.hold('posterNode');
  await player.drag('hammerBox', 'hole1');
  await player.revive();
  await player.drag('spoonBox', 'hole1');
  await rest(player);
};

/** He leaves before there is anybody in his bed. */
export const loseInHaste: Level = async player => {
  await dig(player);
  await player.tap('checkWinBox');
  await player.revive();
  await rest(player);
};

/** A spoon in his hand when the captor looks in. */
export const loseSeen: Level = async player => {
  await player.drag('spoonBox', 'mainNode', () => player.sees('eyes'));
  await player.revive();
  await player.until(() => player.sees('eyes'), 'he never looks in again');
  await win(player);
};
