import type { Player } from '../../../player/player.ts';

/** Where a place can be seen and no host's button lies above it. */
const CLEAR = { x: 340, top: 240, bottom: -380 } as const;
const FINGER = 320;
const OPENING = 1.5;

/** Brings a place of a large picture into sight, as a finger does. */
export async function reach(player: Player, place: string, group = 'cardPlaces'): Promise<void> {
  if (!player.sees('touchNode')) return;
  const look = () => player.looksAt(group).find(({ name }) => name === place)!;
  for (let sight = look(), before = sight; ; before = sight) {
    const { x, y } = sight;
    const [across, along] = [Math.abs(x) > CLEAR.x ? -x : 0, y > CLEAR.top || y < CLEAR.bottom ? -y : 0];
    if (across === 0 && along === 0) return;
    const short = (way: number) => Math.max(-FINGER, Math.min(FINGER, way));
    await player.slide([0, 0], [short(across), short(along)]);
    await player.wait(0.4); // pages turn by themselves
    sight = look();
    if (Math.hypot(sight.x - before.x, sight.y - before.y) < 20) return; // the picture ends here
  }
}

/** Places cards all over a large picture: "item3" on "place3", or where the pair says. */
export async function placeAll(player: Player, cards: Iterable<number | readonly [card: number, place: number]>) {
  await player.wait(OPENING); // the picture comes nearer
  for (const card of cards) {
    const [item, place] = typeof card === 'number' ? [card, card] : card;
    if (!player.sees(`place${place}`)) continue; // filled from the start
    await reach(player, `place${place}`);
    await player.drag(`item${item}`, `place${place}`);
    await player.wait(0.3);
  }
}

/** 1, 2, 3 … */
export const upTo = (last: number): readonly number[] => Array.from({ length: last }, (_, i) => i + 1);
