import type { Play } from '../../../player/player.ts';
import type scene from './Level-28061.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

const give = async (player: Player, ...items: readonly number[]) => {
  for (const item of items) await player.drag(`${item}`, 'box');
  await player.tap('clickItem');
};
async function wash(player: Player) {
  await player.swipe('DSlide1', 'down');
  await player.drag('moveRole', [-260, -240]);
  await player.drag('moveRole', [240, -240]);
  await player.tap('clickItem');
}
async function makeUp(player: Player) {
  await player.drag('322', '323');
  await give(player, 311, 321);
  await player.drag('422', '423');
  await give(player, 411, 421);
}
async function tidy(player: Player, things = 5) {
  await player.doubleTap('doubleClick601');
  for (const i of ([1, 2, 3, 4, 5] as const).slice(0, things)) await player.drag(`move602${i}`, `area602${i}`);
  await player.drag('move603', [215, -420]);
  await player.tap('click604');
}

export const win: Level = async player => {
  await wash(player);
  await give(player, 211, 221, 231, 241, 251);
  await makeUp(player);
  await tidy(player);
};

/** Slippers, and everything else right: he only sees it in the end. */
export const lose: Level = async player => {
  await wash(player);
  await give(player, 211, 221, 231, 241, 252);
  await makeUp(player);
  await tidy(player);
};

export const loseHoleInTheFloor: Level = async player => {
  await wash(player);
  await give(player, 211, 221, 231, 241, 251);
  await makeUp(player);
  await tidy(player, 4);
};
