import type { Player } from '../../../player/player.ts';

/** Takes each thing to its place as it comes. `before` prepares the places that need it. */
export async function handOut(
  player: Player,
  count: number,
  before: { readonly [id: number]: () => Promise<void> } = {},
): Promise<void> {
  const ids = Array.from({ length: count }, (_, i) => i + 1);
  for (let left = count; left > 0; left--) {
    const isOut = (id: number) => player.sees(`item${id}Box`);
    await player.until(() => ids.some(isOut), 'nothing comes');
    const id = ids.find(isOut)!;
    await before[id]?.();
    await player.drag(`item${id}Box`, `area${id}`);
    await player.until(() => player.isOver || !isOut(id), `nobody takes thing ${id}`);
  }
}
