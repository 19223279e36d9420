// How somebody plays who looks for three equal things at the front of the shelf.

import type { Player, SeenThing } from '../../../player/player.ts';

type Kind = string | undefined;
export interface SeenBox {
  /** Things that stand in front, slot by slot. */
  readonly fronts: readonly Kind[];
  /** How many things are seen behind them. */
  readonly behind: number;
}
type Spot = readonly [box: number, slot: number];

type Move = readonly [Spot, Spot];

const firstFree = ({ fronts }: SeenBox) => fronts.findIndex(kind => !kind);

/** Brings a triple together where most of it is; if there is none in front, clears the way to what lies behind. */
export function nextMove(boxes: readonly SeenBox[]): Move | undefined {
  const spots = boxes.flatMap(({ fronts }, box) => fronts.map((kind, slot) => ({ kind, at: [box, slot] as const })));
  let best: { cost: number; box: number; kind: string } | undefined;
  for (const kind of new Set(spots.flatMap(spot => spot.kind ?? []))) {
    if (spots.filter(spot => spot.kind === kind).length < 3) continue;
    for (const [box, { fronts }] of boxes.entries()) {
      const missing = fronts.filter(one => one !== kind).length;
      const inTheWay = fronts.filter(one => one && one !== kind).length;
      const cost = missing + 3 * inTheWay;
      if (missing > 0 && cost < (best?.cost ?? Number.POSITIVE_INFINITY)) best = { cost, box, kind };
    }
  }
  if (!best) return uncover(boxes);
  const { box, kind } = best;
  const slot = firstFree(boxes[box]!);
  if (slot >= 0) return [spots.find(spot => spot.kind === kind && spot.at[0] !== box)!.at, [box, slot]];
  const other = spots.find(spot => !spot.kind && spot.at[0] !== box);
  return other && [[box, boxes[box]!.fronts.findIndex(one => one !== kind)], other.at];
}

/** Takes things out of the way, whatever they are. */
export function uncover(boxes: readonly SeenBox[]): Move | undefined {
  const left = (box: SeenBox) => box.fronts.filter(Boolean).length;
  // Three equal things that have come forward together wait until one is put to them anew.
  const isTriple = ({ fronts }: SeenBox) => fronts.every(kind => kind && kind === fronts[0]);
  const rank = (box: SeenBox) => (isTriple(box) ? 0 : left(box));
  const covered = boxes
    .filter(box => left(box) > 0 && (box.behind > 0 || isTriple(box)))
    .sort((a, b) => rank(a) - rank(b));
  for (const box of covered) {
    const from = boxes.indexOf(box);
    const others = boxes.map((_, i) => i).filter(i => i !== from && firstFree(boxes[i]!) >= 0);
    const to = others.sort((a, b) => left(boxes[b]!) - left(boxes[a]!))[0];
    if (to !== undefined)
      return [
        [from, box.fronts.findIndex(Boolean)],
        [to, firstFree(boxes[to]!)],
      ];
  }
  return undefined;
}

const SLOT = 72;
const MOST_MOVES = 150;

/** Pulls everything to the front, until there is no room left at all. */
export function fillUp(boxes: readonly SeenBox[]): Move | undefined {
  const room = boxes.flatMap(({ fronts }) => fronts.filter(kind => !kind)).length;
  const fits = boxes.map(box => (room < 6 && box.behind !== (room % 3 || 3) ? { ...box, behind: 0 } : box));
  return uncover(fits) ?? nextMove(boxes); // there is more room after a sale
}

/** Goes on until the shelf is empty, or nothing can be done. */
export async function sortShelf(player: Player<'container'>, choose = nextMove): Promise<void> {
  const thingsIn = (box: SeenThing) => player.looksAt(`game/scene1/container/${box.name}/itemRoot` as 'container');
  await player.until(() => player.looksAt('container').length > 0, 'no shelf is seen');
  for (let moves = 0; !player.isOver; moves++) {
    if (moves > MOST_MOVES) throw new Error(`the shelf is not empty after ${MOST_MOVES} moves`);
    const boxes = player.looksAt('container');
    const seen = boxes.map((box): SeenBox => {
      const things = thingsIn(box);
      const fronts = [-1, 0, 1].map(slot => {
        const isHere = ({ x, shows }: SeenThing) =>
          shows.includes('picture') && Math.abs(x - box.x - slot * SLOT) < SLOT / 2;
        return things.find(isHere)?.name;
      });
      return { fronts, behind: things.filter(({ shows }) => shows.includes('mask')).length };
    });
    const move = choose(seen);
    if (!move) return;
    const [from, to] = move.map(([box, slot]) => [boxes[box]!.x + (slot - 1) * SLOT, boxes[box]!.y - 10] as const);
    await player.slide(from!, to!);
    await player.wait(0.6);
  }
}
