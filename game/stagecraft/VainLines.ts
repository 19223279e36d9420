// Finds the line for a touch in vain, in the scene's table `vain`. `moveHead` lets the nearest person shake his head or nod.

import { type Box, boxesMeet, distance, type Point } from '../../engine/geometry.ts';
import { isInWindow } from '../../engine/mask.ts';
import type { Node } from '../../engine/node.ts';
import { Skeleton } from '../../engine/skeleton.ts';
import type { Aside } from '../common/scene.ts';
import { levelBox } from '../common/window.ts';
import { followed } from './cues.ts';
import { isBehindSomebody } from './onPeople.ts';
import { isAt } from './shapes.ts';
import type { ZcTipHelper } from './ZcTipHelper.ts';

/** The lines for what is tried in vain with this thing, on that place, or at all. They are said in turn. */
export interface VainRow {
  readonly thing?: string;
  readonly place?: string;
  /** Only for a thing that was brought there, as the lines speak of it. */
  readonly brought?: true;
  /** Only as long as none of these steps is done and none of these lines said. */
  readonly before?: readonly string[];
  /** Only when all of these are. */
  readonly after?: readonly string[];
  readonly lines: readonly string[];
}

const isPartOf = (node: Node | undefined, name: string | undefined): boolean =>
  node !== undefined && (node.name === name || isPartOf(node.parent, name));

/** The part of a level that these lines need. */
interface Answering {
  /** The nodes of the scene by name. */
  readonly dict: ReadonlyMap<string, Node>;
  readonly tipHelper: ZcTipHelper | undefined;
  /** Says a line of the scene for which nobody waits, about a thing or a place. */
  remark(line: string, about?: Node): void;
}

export class VainLines {
  readonly #level: Answering;
  /** How often each row had its turn. */
  readonly #times = new Map<VainRow, number>();

  /** The scene's table `vain`. */
  readonly #rows: () => readonly VainRow[] | undefined;

  constructor(level: Answering, rows: () => readonly VainRow[] | undefined) {
    this.#level = level;
    this.#rows = rows;
  }

  /** Says the scene's next line for what was tried there, if it has any. `isHandEmpty`: nothing was carried there. */
  answer(thing: Node | undefined, at: Point, isHandEmpty: boolean): void {
    this.#say(this.#rowFor(thing, at, isHandEmpty));
  }

  /** The same, but only with lines about the thing itself, or about this moment. False where there are none. */
  remarkOn(thing: Node, at: Point, isHandEmpty: boolean): boolean {
    const row = this.#rowFor(thing, at, isHandEmpty);
    const isMeant = row?.thing !== undefined || row?.after !== undefined || isPartOf(thing, row?.place);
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
    /** Of a group one of its parts has to be there: the group's own box would reach over all that lies between them. */
    const isIn = (place: Node): boolean =>
      place.live &&
      isInWindow(place, at) &&
      (place.get(Skeleton)?.covers(place.toLocal(at)) ||
        (place.width > 0 || place.children.length === 0 ? isAt(at, place) : place.children.some(isIn)));
    const isThere = (name: string) => {
      const place = this.#level.dict.get(name);
      return place !== undefined && isIn(place);
    };
    const steps = this.#level.tipHelper?.delete_ids.map(String) ?? [];
    const isOver = (cue: string) => followed(this.#level.dict).has(cue) || steps.includes(cue);
    const fitting = (this.#rows() ?? []).filter(
      row =>
        !row.before?.some(isOver) &&
        (row.after ?? []).every(isOver) &&
        !(row.brought && isHandEmpty) &&
        (!row.thing || isPartOf(thing, row.thing)) &&
        (!row.place || isThere(row.place)),
    );
    const [first] = fitting;
    /** The place lies behind somebody at this point: he speaks, if he has anything to say. */
    const isHidden = ({ place }: VainRow) =>
      isBehindSomebody(
        this.#level.dict.get(place!)!,
        at,
        this.#level.dict.get('game')!,
        isHandEmpty ? undefined : thing,
      );
    if (!first?.place || !isHidden(first)) return first;
    return fitting.find(row => row.place && !isHidden(row)) ?? first;
  }
}

/** The nearest person who is awake shakes his head, or nods: `first` the one who is meant, if he is. Returns him. */
export function moveHead(aside: Aside, at: Point, game: Node, first?: Node): Node | undefined {
  const people = game.all().flatMap(node => {
    const figure = node.live && node.opacity > 0 ? node.get(Skeleton) : undefined;
    if (!figure?.animations.includes(aside) || sleeps(figure)) return [];
    const box = node.worldBox();
    return boxesMeet(box, levelBox()) ? [{ node, figure, away: node === first ? -1 : awayFrom(at, box) }] : [];
  });
  const [nearest] = people.sort((one, other) => one.away - other.away);
  nearest?.figure.play(aside, false, 1);
  return nearest?.node;
}

const sleeps = (figure: Skeleton): boolean =>
  ['face:asleep', 'face:dizzy'].some(face => figure.slots.includes(face) && figure.shownAlpha(face) > 0);

/** The distance from a box: 0 inside of it. */
const awayFrom = ({ x, y }: Point, box: Box): number =>
  distance({ x, y }, { x: within(x, box.x, box.width), y: within(y, box.y, box.height) });
const within = (at: number, from: number, size: number) => Math.min(Math.max(at, from), from + size);
