/*
 * Plays the level through to its win and to two of its losses, as lists of drags and touches. A
 * pair is a thing and where it is dropped, and a single name is something pressed or tapped. All
 * three runs begin with move1 and move11, which finish step 1, and then part ways.
 */
import type { Play } from '../../../player/player.ts';
import { doing } from './gestures.play.ts';
import type scene from './Level-27380.scene.ts';

type Level = Play<typeof scene>;

/**
 * Takes her from step 2 to the open door. Step 1 has to be done before the call, because move2 and
 * move21 wait for it.
 */
const becomes = async (player: Parameters<Level>[0]) => {
  // The cream in move3 is hidden until longClick3 brings it, and it waits for steps 1 and 2, so
  // the brushing comes first.
  await doing(player, ['move2', 'move21'], ['move22', 'move5'], 'longClick3', ['move3', 'move5']);
  // The faucet needs inPen, which dropping move4 on pen brings. The gem comes out of that rinse,
  // and guang, where she is dropped last, comes with the mirror's double tap.
  await doing(player, ['move4', 'pen'], 'doubleClick4', ['move44', 'move5'], 'doubleClick5', ['move5', 'guang']);
  await doing(player, 'doubleClick6');
};

export const win: Level = async player => {
  await doing(player, ['move1', 'area1'], ['move11', 'move5']);
  await becomes(player);
};

/** She goes out with a green face. */
export const lose: Level = async player => {
  // Steps 2 to 5 are still open here, so the door's first entry doesn't hold and step 10 is taken.
  await doing(player, ['move1', 'area1'], ['move11', 'move5'], 'doubleClick6');
};

/** The jar smells as if it had been made against snakes. */
export const loseByWine: Level = async player => {
  // The toothpaste goes to the brush here, the other way round than in the winning run. Both ways
  // bring move22.
  await doing(player, ['move1', 'area1'], ['move11', 'move5'], ['move21', 'move2']);
  await doing(player, ['move22', 'move5'], ['move7', 'move5']);
};
