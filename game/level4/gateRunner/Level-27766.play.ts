import type { Play } from '../../../player/player.ts';
import type scene from './Level-27766.scene.ts';
import { meet } from './speedGate.play.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

const RIGHT = ['item1', 'item2', 'item1', 'item1', 'item2', 'item1', 'item2'] as const;

async function from(player: Player, step: number) {
  for (const item of RIGHT.slice(step - 1)) await meet(player, item);
  await player.until(() => player.sees('wall'), 'no wall comes');
  await player.wait(3); // it comes from beside the screen
  await player.drag('moveTool', 'item1');
  await player.swipe('HSlideRole', 'up');
  await player.until(() => !player.sees('wall'), 'the wall does not arrive');
}

export const win: Level = player => from(player, 1);

/** Milk tea, a bicycle and firecrackers: she catches up. Then all goes well from the water on. */
export const lose: Level = async player => {
  for (const item of ['item1', 'item1', 'item1', 'item1', 'item2', 'item1', 'item1', 'item1'] as const)
    await meet(player, item);
  await player.revive();
  await from(player, 2);
};
