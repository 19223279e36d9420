import type { Play } from '../../../player/player.ts';
import type scene from './Level-26428.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

async function lastStep(player: Player) {
  await player.drag('move22', 'area22');
  await player.tap('slot2');
}

async function makeOver(player: Player) {
  await player.tap('slot3');
  await player.tap('slot2');
  await player.drag('slot1', 'slot2');
  await player.tap('slot4');
  await player.drag('move3', 'slot1');
  await player.tap('slot4');
  await player.tap('slot2');
  await player.tap('slot1');
  await lastStep(player);
}

export const win: Level = async player => {
  await player.tap('click2');
  await player.swipe('USlide1', 'up');
  await makeOver(player);
};

/** Everything that should never touch a face. After the revive all goes well. */
export const lose: Level = async player => {
  for (const slot of ['slot1', 'slot1', 'slot3', 'slot3', 'slot1', 'slot3', 'slot1'] as const) await player.tap(slot);
  await player.revive();
  await win(player);
};

/** No mistake, but the other one was not called off: the revive comes back to the last step. */
export const loseByForgetting: Level = async player => {
  await player.tap('click2');
  await makeOver(player);
  await player.revive();
  await player.swipe('USlide1', 'up');
  await player.tap('slot2');
};
