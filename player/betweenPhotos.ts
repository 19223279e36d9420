// Finds moments between two photographs that show something which is seen in neither: a person who comes, goes or turns, or a
// tool at work.

import { type Box, boxesMeet, boxUnder, distance, middleOf } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { stage } from '../engine/stage.ts';
import { ScrollView } from '../engine/widgets/index.ts';
import { picturesIn } from './layers.ts';

/** Larger pictures are the ground, and smaller ones tell nothing. */
const [LARGEST, SMALLEST] = [500, 24];
/** A picture has moved when it is so many times its size away. */
const MOVED = 0.6;
/** The least area that has to be new, in square units: a small tool. */
const LEAST_NEWS = 4500;
/** Signs that come with any deed, and are no news. */
const SIGNS = /^(glint|tipHand|tipRing|word)$/;

/** All that is seen on the screen: the parts of each person or thing, and where they are. */
type Look = ReadonlyMap<Node, ReadonlyMap<string, Box>>;

const areaOf = ({ width, height }: Box) => width * height;
const sizeOf = ({ width, height }: Box) => Math.max(width, height);

/** Whether a thing lies in a list, whose cards only make room for each other. */
function isInList(node: Node, box: Box): boolean {
  const list = node.closest(ScrollView)?.node;
  return list !== undefined && boxesMeet(box, boxUnder(list.worldMatrix, list.box));
}

function lookAt(scene: Node): Look {
  const look = new Map<Node, Map<string, Box>>();
  const screen = { x: 0, y: 0, width: stage.width, height: stage.height };
  for (const { node, slot, box } of picturesIn(scene)) {
    if (sizeOf(box) < SMALLEST || sizeOf(box) > LARGEST || !boxesMeet(box, screen)) continue;
    if (SIGNS.test(node.name) || isInList(node, box)) continue;
    const parts = look.get(node) ?? new Map<string, Box>();
    look.set(node, parts.set(slot?.name ?? '', box));
  }
  return look;
}

/** The area of a person or thing that is seen in none of the other looks. One who only moves his arms is no news. */
function newsOf(node: Node, parts: ReadonlyMap<string, Box>, others: readonly Look[]): number {
  let [all, fresh, moved] = [0, 0, 0];
  for (const [name, box] of parts) {
    const places = others.flatMap(look => look.get(node)?.get(name) ?? []);
    all += areaOf(box);
    if (places.length === 0) fresh += areaOf(box);
    else if (places.every(place => distance(middleOf(place), middleOf(box)) >= MOVED * sizeOf(box)))
      moved += areaOf(box);
  }
  const news = fresh + moved > all / 2 ? fresh + moved : fresh;
  return others.every(look => look.has(node)) ? news : 2 * news; // he comes or goes
}

function newsIn(look: Look, ...others: readonly Look[]): { readonly size: number; readonly who: Node | undefined } {
  let [size, most, who] = [0, 0, undefined as Node | undefined];
  for (const [node, parts] of look) {
    const news = newsOf(node, parts, others);
    size += news;
    if (news > most) [most, who] = [news, node];
  }
  return { size, who };
}

export interface News<Picture> {
  readonly picture: Picture;
  /** The name of the person or thing that has changed most. */
  readonly who: string;
  /** The area that is new, divided by how often that person or thing was news. */
  readonly size: number;
}

/** Watches a scene between its photographs. */
export class Between<Picture> {
  #last: Look = new Map();
  #moments: { readonly look: Look; readonly picture: Picture }[] = [];
  readonly #times = new Map<Node, number>();

  /** Remembers this moment if it shows anything new. */
  watch(scene: Node, draw: () => Picture): void {
    const look = lookAt(scene);
    const before = this.#moments.at(-1)?.look;
    if (newsIn(look, this.#last).size > LEAST_NEWS && (!before || newsIn(look, before).size > 0))
      this.#moments.push({ look, picture: draw() });
  }

  /** A photograph is taken. Returns the moment since the last one that is least like either. */
  end(scene: Node): News<Picture> | undefined {
    const now = lookAt(scene);
    const told = this.#moments.map(({ look, picture }) => ({ picture, ...newsIn(look, this.#last, now) }));
    [this.#last, this.#moments] = [now, []];
    const { picture, size, who } = told.toSorted((one, other) => other.size - one.size)[0] ?? {};
    if (!picture || !who || size! <= LEAST_NEWS) return undefined;
    const times = (this.#times.get(who) ?? 0) + 1;
    this.#times.set(who, times);
    return { picture, who: who.name === 'look' ? who.parent!.name : who.name, size: size! / times };
  }
}
