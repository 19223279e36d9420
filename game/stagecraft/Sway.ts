// Moves a thing a little, as an answer to a touch: in the direction of the gesture that it wants, or else from side to side.

import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import { type Gesture, PULLS } from './gestures.ts';

type Bend = Readonly<Partial<Record<'x' | 'y' | 'angle' | 'scaleX' | 'scaleY', number>>>;
/** How far a thing has given way after so many seconds; nothing when it is at rest again. */
type Movement = (seconds: number) => Bend | undefined;

const SECONDS = 1.2;

const giving = (gesture: Gesture | undefined, isFigure: boolean): Movement => {
  const bend = (share: number): Bend => {
    const there = Math.sin(Math.PI * share);
    const shaken = Math.sin(Math.PI * 8 * share) * (1 - share * share);
    if (gesture === undefined) return isFigure ? { x: 12 * shaken } : { angle: 11 * shaken };
    if (gesture === 'double') return { x: 12 * shaken, angle: 3 * shaken };
    if (gesture === 'carry') return { scaleX: 0.14 * there, scaleY: 0.14 * there };
    if (!(gesture in PULLS)) return { scaleX: -0.1 * there, scaleY: -0.1 * there };
    const { x, y } = PULLS[gesture as keyof typeof PULLS];
    return { x: 26 * x * there, y: 26 * y * there };
  };
  return seconds => (seconds < SECONDS ? bend(seconds / SECONDS) : undefined);
};

/** Trembles, and ever more strongly: something is held. */
const trembling: Movement = seconds => {
  const strength = Math.min(1, seconds);
  return { scaleX: -0.08 * strength, scaleY: -0.08 * strength, angle: 3 * strength * Math.sin(seconds * 45) };
};

/** A thing as it was before it moved, and as it was moved last. */
interface Swaying {
  readonly node: Node;
  readonly rest: Readonly<Record<string, number>>;
  wrote: Bend;
}

/** Moves one thing at a time, or several that are alike. What the level moves meanwhile is left alone. */
export class Sway {
  #now: { readonly all: readonly Swaying[]; readonly way: Movement; seconds: number } | undefined;

  get node(): Node | undefined {
    return this.#now?.all[0]?.node;
  }

  give(node: Node, gesture?: Gesture, alike: readonly Node[] = []): void {
    this.#start([node, ...alike], giving(gesture, node.get(Skeleton) !== undefined));
  }
  /** Lets a thing tremble until `rest`. */
  tremble(node: Node): void {
    this.#start([node], trembling);
  }

  #start(nodes: readonly Node[], way: Movement): void {
    this.rest();
    const names = Object.keys(way(0)!) as (keyof Bend)[];
    const all = nodes.map((node): Swaying => {
      const rest = Object.fromEntries(names.map(name => [name, node[name]]));
      return { node, rest, wrote: rest };
    });
    this.#now = { all, way, seconds: 0 };
  }

  update(seconds: number): void {
    const now = this.#now;
    if (!now) return;
    now.seconds += seconds;
    const bend = this.node!.live ? now.way(now.seconds) : undefined;
    if (bend) this.#bend(bend);
    else this.rest();
  }

  rest(): void {
    if (!this.#now) return;
    this.#bend({});
    this.#now = undefined;
  }

  #bend(by: Bend): void {
    for (const one of this.#now!.all) {
      const { node, rest, wrote } = one;
      const bent: Record<string, number> = {};
      for (const name of Object.keys(wrote) as (keyof Bend)[]) {
        if (node[name] !== wrote[name]) continue;
        const grows = name.startsWith('scale');
        bent[name] = node[name] = grows ? rest[name]! * (1 + (by[name] ?? 0)) : rest[name]! + (by[name] ?? 0);
      }
      one.wrote = bent;
    }
  }
}
