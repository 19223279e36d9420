import type { Player } from '../../../player/player.ts';

async function doOne(player: Player, deed: string): Promise<void> {
  const [one, other] = deed.split(' ') as [string, string];
  if (one === 'tap') await player.tap(other);
  else if (one === 'double') await player.doubleTap(other);
  else if (one === 'hold') await player.hold(other);
  else if (/^(up|down|left|right)$/.test(other)) await player.swipe(one, other as 'up');
  else await player.drag(one, other);
}

/** A job in its order: "rag foot" is a tool and where it is used, "tap switch" and "plug down" are done by hand. A mistake may end it. */
export async function work(player: Player, ...deeds: readonly string[]): Promise<void> {
  for (const deed of deeds) {
    try {
      await doOne(player, deed);
    } catch (error) {
      if (player.isOver) return;
      throw error;
    }
  }
}

/** Working so wins, or loses where that comes of it. */
export const job =
  (...deeds: readonly string[]) =>
  (player: Player) =>
    work(player, ...deeds);
