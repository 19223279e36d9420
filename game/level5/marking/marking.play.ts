import type { Player } from '../../../player/player.ts';

/** A tick in two strokes, as a careful teacher draws it. */
export async function tick(player: Player): Promise<void> {
  await player.slide([-60, 20], [-20, -40]);
  await player.slide([-20, -40], [80, 90]);
  await player.wait(1.5);
}
export async function cross(player: Player): Promise<void> {
  await player.slide([-60, 60], [60, -60]);
  await player.slide([60, 60], [-60, -60]);
  await player.wait(1.5);
}

/** "√" for a tick, anything else for a cross. */
export async function mark(player: Player, marks: string): Promise<void> {
  for (const one of marks) await (one === '√' ? tick : cross)(player);
}
