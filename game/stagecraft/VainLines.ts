// Answers to what does no good: the scene's own line for it, and whoever stands nearest shakes his head. The
// right thing at the wrong time gets a nod.

import { type Box, boxesMeet, distance, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import type { Aside } from '../common/scene.ts';
import { levelBox } from '../common/window.ts';
import { followed } from './cues.ts';
import { isAt } from './shapes.ts';
import type { ZcTipHelper } from './ZcTipHelper.ts';

/** Lines for what is tried in vain, as the scene has them: with this thing, on that place, or anything else. */
export interface VainRow {
  readonly thing?: string;
  readonly place?: string;
  /** Speaks of what was brought there: said to an empty hand it would make no sense. */
  readonly brought?: true;
  /** Only as long as none of these steps is done, or line said, and only when all of those are. */
  readonly before?: readonly string[];
  readonly after?: readonly string[];
  readonly lines: readonly string[];
}

/** The part of a level that these lines need. */
export interface Answering {
  /** The nodes of the scene by name. */
  readonly dict: ReadonlyMap<string, Node>;
  readonly tipHelper: ZcTipHelper | undefined;
  /** Says a line of the scene for which nobody waits, about a thing or a place. */
  remark(line: string, about?: Node): void;
}

export class VainLines {
  readonly #level: Answering;
  /** How often each of the rows was wanted. */
  readonly #times = new Map<VainRow, number>();

  /** The scene's table `vain`. */
  readonly #rows: () => readonly VainRow[] | undefined;

  constructor(level: Answering, rows: () => readonly VainRow[] | undefined) {
    this.#level = level;
    this.#rows = rows;
  }

  /** The scene's next line for what was tried there, if it has any. An empty hand only touched it. */
  answer(thing: Node | undefined, at: Point, isHandEmpty: boolean): void {
    this.#say(this.#rowFor(thing, at, isHandEmpty));
  }

  /** Only what the scene has about the thing itself, or about this moment. True when there was something to say. */
  remarkOn(thing: Node, at: Point, isHandEmpty: boolean): boolean {
    const row = this.#rowFor(thing, at, isHandEmpty);
    const isMeant = row?.thing !== undefined || row?.after !== undefined;
    if (isMeant) this.#say(row);
    return isMeant;
  }

  #say(row: VainRow | undefined): void {
    if (!row) return;
    const times = this.#times.get(row) ?? 0;
    this.#times.set(row, times + 1);
    this.#level.remark(row.lines[times % row.lines.length]!, this.#level.dict.get(row.place ?? row.thing ?? ''));
  }

  #rowFor(thing: Node | undefined, at: Point, isHandEmpty: boolean): VainRow | undefined {
    const isOf = (node: Node | undefined, name: string): boolean =>
      node !== undefined && (node.name === name || isOf(node.parent, name));
    /** In a group something has to be: its own box would reach over all that lies between. */
    const isIn = (place: Node): boolean =>
      place.live && (place.width > 0 || place.children.length === 0 ? isAt(at, place) : place.children.some(isIn));
    const isThere = (name: string) => {
      const place = this.#level.dict.get(name);
      return place !== undefined && isIn(place);
    };
    const steps = this.#level.tipHelper?.delete_ids.map(String) ?? [];
    const isOver = (cue: string) => followed(this.#level.dict).has(cue) || steps.includes(cue);
    return this.#rows()?.find(
      row =>
        !row.before?.some(isOver) &&
        (row.after ?? []).every(isOver) &&
        !(row.brought && isHandEmpty) &&
        (!row.thing || isOf(thing, row.thing)) &&
        (!row.place || isThere(row.place)),
    );
  }
}

/** The nearest person who is awake shakes his head, or nods. */
export function moveHead(aside: Aside, at: Point, game: Node): Node | undefined {
  const people = game.all().flatMap(node => {
    const figure = node.live && node.opacity > 0 ? node.get(Skeleton) : undefined;
    if (!figure?.animations.includes(aside) || sleeps(figure)) return [];
    const box = node.worldBox();
    return boxesMeet(box, levelBox()) ? [{ node, figure, away: awayFrom(at, box) }] : [];
  });
  const [nearest] = people.sort((one, other) => one.away - other.away);
  nearest?.figure.play(aside, false, 1);
  return nearest?.node;
}

const sleeps = (figure: Skeleton): boolean =>
  ['face:asleep', 'face:dizzy'].some(face => figure.slots.includes(face) && figure.shownAlpha(face) > 0);

/** Nothing inside of the box. */
const awayFrom = ({ x, y }: Point, box: Box): number =>
  distance({ x, y }, { x: within(x, box.x, box.width), y: within(y, box.y, box.height) });
const within = (at: number, from: number, size: number) => Math.min(Math.max(at, from), from + size);
