import type { Play } from '../../../player/player.ts';
import type scene from './Level-27510.scene.ts';

type Level = Play<typeof scene>;
type Player = Parameters<Level>[0];

/** Gives whatever comes down; the two of a pair come in any order. */
async function giveAll(player: Player, swapped: readonly number[] = []): Promise<void> {
  const given: number[] = [];
  while (given.length < 12) {
    const come = () =>
      player
        .looksAt('itemRoot')
        .map(({ name }) => Number(/\d+/.exec(name)))
        .find(id => !given.includes(id));
    await player.until(() => come() !== undefined, 'nothing comes down');
    const id = come()!;
    given.push(id);
    const box = `item${id}Box` as const;
    if (id === 8) await player.doubleTap(box);
    if (id === 12) await player.hold(box);
    const isLeft = (id % 2 === 1) !== swapped.includes(id);
    await player.drag(box, isLeft ? 'man1Node' : 'man2Node');
  }
}

export const win: Level = player => giveAll(player);

export const lose: Level = player => giveAll(player, [3, 7, 12]);
