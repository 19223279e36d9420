// Reads the animations of a figure: each is a list of movements that bring a pose to a moment.

import type { Animation, Body, Rule } from './data.ts';
import type { AnimationFile, FigureFile, KeyFile } from './format.ts';
import { Keys } from './keys.ts';
import { mixesOf } from './rule.ts';
import { colorOf, type Shape } from './shape.ts';

/** An event of this name keeps its animation from starting again. */
export const STAYS = 'stays';
/** An event of this name means somebody: at the right, or at the left when its number is below 0. */
export const AIMS = 'aims';
/** An event of this name lets somebody fall over: to the right, or to the left when its number is below 0. */
export const FALLS = 'falls';
/** An event of this name says that somebody's feet touch no ground. */
export const HANGS = 'hangs';

/** The parts that animations refer to. */
export interface Parts {
  readonly file: FigureFile;
  /** Written before 4.0. */
  readonly isOld: boolean;
  readonly rules: readonly Rule[];
  shapeOf(skin: string, slot: string, name: string): Shape | undefined;
  /** Says that the figure has something which is not shown. */
  leaveOut(what: string): void;
}

type Timeline = readonly KeyFile[];
type Turnable = 'rotation' | 'x' | 'y' | 'scaleX' | 'scaleY' | 'shearX' | 'shearY';

/** The fields that a movement of a bone changes, and how its keys call them. */
const OF_BONES: Readonly<Record<string, readonly (readonly [field: Turnable, key: string])[]>> = {
  rotate: [['rotation', 'value']],
  translate: [
    ['x', 'x'],
    ['y', 'y'],
  ],
  translatex: [['x', 'value']],
  translatey: [['y', 'value']],
  scale: [
    ['scaleX', 'x'],
    ['scaleY', 'y'],
  ],
  scalex: [['scaleX', 'value']],
  scaley: [['scaleY', 'value']],
  shear: [
    ['shearX', 'x'],
    ['shearY', 'y'],
  ],
  shearx: [['shearX', 'value']],
  sheary: [['shearY', 'value']],
};

/** Which of red, green, blue and alpha a change of colours sets: the first one, and how many. */
const OF_COLORS: Readonly<Record<string, readonly [first: number, count: number]>> = {
  color: [0, 4],
  rgba: [0, 4],
  rgb: [0, 3],
  alpha: [3, 1],
  twoColor: [0, 4],
  rgba2: [0, 4],
  rgb2: [0, 3],
};

const SECTIONS: readonly string[] = [
  ...['bones', 'slots', 'ik', 'transform', 'path', 'paths', 'deform', 'attachments'],
  ...['drawOrder', 'draworder', 'events'],
];

/** A share of a step that calculating with fractions may lose. */
const HAIR = 1e-5;

const numberIn = (key: KeyFile, name: string, other = 0) => (key[name] as number | undefined) ?? other;

/** Up to 3.8 a bone turns the shorter way to the next angle. */
function unwound(angles: readonly number[]): number[] {
  let before = angles[0] ?? 0;
  return angles.map(angle => (before = angle - Math.round((angle - before) / 360) * 360));
}

export function readAnimation(animation: AnimationFile, parts: Parts): Animation {
  const reader = new Reader(parts);
  const { bones, slots: slotFiles = [] } = parts.file;
  /** The things that movements are for, without those that the figure lacks. */
  function* known<T>(list: readonly { readonly name: string }[], named: Readonly<Record<string, T>> = {}) {
    for (const [name, value] of Object.entries(named)) {
      if (list.some(each => each.name === name)) yield [name, value] as const;
      else parts.leaveOut(`movements of "${name}", which it lacks`);
    }
  }
  for (const [bone, timelines] of known(bones, animation.bones)) {
    for (const [kind, keys] of Object.entries(timelines)) reader.bone(bone, kind, keys);
  }
  for (const [slot, timelines] of known(slotFiles, animation.slots)) {
    for (const [kind, keys] of Object.entries(timelines)) reader.slot(slot, kind, keys);
  }
  for (const kind of ['ik', 'transform'] as const) {
    for (const [name, keys] of Object.entries(animation[kind] ?? {}))
      reader.rule(`${kind} ${name}`, keys, mixesOf[kind]);
  }
  for (const [name, timelines] of Object.entries(animation.path ?? animation.paths ?? {})) {
    const { position = [], spacing = [], mix = [] } = timelines;
    reader.rule(`path ${name}`, position, key => [numberIn(key, 'value', numberIn(key, 'position'))]);
    reader.rule(`path ${name}`, spacing, key => [numberIn(key, 'value', numberIn(key, 'spacing'))], 1);
    reader.rule(`path ${name}`, mix, mixesOf.path, 2);
  }
  for (const [skin, slots] of Object.entries(animation.deform ?? {})) {
    for (const [slot, shapes] of known(slotFiles, slots)) {
      for (const [name, keys] of Object.entries(shapes)) reader.bend(slot, parts.shapeOf(skin, slot, name), keys);
    }
  }
  for (const [skin, slots] of Object.entries(animation.attachments ?? {})) {
    for (const [slot, shapes] of known(slotFiles, slots)) {
      for (const [name, { deform = [], sequence = [] }] of Object.entries(shapes)) {
        reader.bend(slot, parts.shapeOf(skin, slot, name), deform);
        reader.sequence(slot, sequence);
      }
    }
  }
  reader.order(animation.drawOrder ?? animation.draworder ?? []);
  const events = (animation.events ?? []).map(key => {
    const name = `${key.name}`;
    return { ...parts.file.events?.[name], ...key, name, time: key.time ?? 0 };
  });
  const wayOf = (event: string): 1 | -1 | undefined => {
    const found = events.find(({ name }) => name === event);
    return found && ((found.int ?? 0) < 0 ? -1 : 1);
  };
  const [aims, falls] = [wayOf(AIMS), wayOf(FALLS)];
  for (const name of Object.keys(animation)) if (!SECTIONS.includes(name)) parts.leaveOut(`"${name}" in animations`);
  return {
    seconds: events.reduce((last, { time }) => Math.max(last, time), reader.seconds),
    once: events.some(({ name }) => name === STAYS),
    ...(aims && { aims }),
    ...(falls && { falls }),
    ...(events.some(({ name }) => name === HANGS) && { hangs: true }),
    moves: reader.moves,
    events,
  };
}

class Reader {
  readonly moves: ((body: Body, time: number) => void)[] = [];
  seconds = 0;
  readonly #parts: Parts;

  constructor(parts: Parts) {
    this.#parts = parts;
  }

  bone(name: string, kind: string, keys: Timeline): void {
    const i = this.#parts.file.bones.findIndex(bone => bone.name === name);
    const fields = OF_BONES[kind];
    if (kind === 'inherit') {
      this.#follow(keys, [], (body, _, key) => {
        body.bones[i]!.inherits = `${keys[key]!.inherit ?? 'normal'}`;
      });
    } else if (!fields) this.#parts.leaveOut(`"${kind}" of bones`);
    else {
      const grows = kind.startsWith('scale');
      const isWound = keys.some(key => 'angle' in key);
      const values = isWound
        ? unwound(keys.map(key => numberIn(key, 'angle'))).map(angle => [angle])
        : keys.map(key => fields.map(([, value]) => numberIn(key, value, grows ? 1 : 0)));
      const rest = fields.map(([field]) => this.#parts.file.bones[i]?.[field] ?? (grows ? 1 : 0));
      this.#follow(keys, values, (body, now) => {
        const bone = body.bones[i]!;
        for (let k = 0; k < fields.length; k++) {
          bone[fields[k]![0]] = grows ? rest[k]! * now[k]! : rest[k]! + now[k]!;
        }
      });
    }
  }

  slot(name: string, kind: string, keys: Timeline): void {
    const i = this.#slot(name);
    const colors = OF_COLORS[kind];
    if (kind === 'attachment') {
      this.#follow(keys, [], (body, _, key) => body.show(body.slots[i]!, keys[key]!.name as string | null));
    } else if (!colors) this.#parts.leaveOut(`"${kind}" of slots`);
    else {
      const [first, count] = colors;
      const read = ({ color, light = color, dark }: KeyFile) => [
        ...colorOf(light).slice(0, count),
        ...(dark === undefined ? [] : colorOf(dark).slice(0, 3)),
      ];
      this.#follow(keys, keys.map(kind === 'alpha' ? key => [numberIn(key, 'value')] : read), (body, now) => {
        const slot = body.slots[i]!;
        for (let k = 0; k < count; k++) slot.color[first + k] = now[k]!;
        if (now.length > count) slot.dark = now.slice(count);
        if (first + count === 4) slot.fades = true;
      });
    }
  }

  /** `first` is where the numbers stand among those of the rule. */
  rule(id: string, keys: Timeline, read: (key: KeyFile) => readonly number[], first = 0): void {
    const i = this.#parts.rules.findIndex(rule => rule.id === id);
    if (i < 0) return;
    this.#follow(keys, keys.map(read), (body, now) => {
      for (let k = 0; k < now.length; k++) body.rules[i]![first + k] = now[k]!;
    });
  }

  bend(name: string, shape: Shape | undefined, keys: Timeline): void {
    if (!shape) return;
    const i = this.#slot(name);
    const ways = keys.map(({ offset = 0, vertices = [] }) => {
      const way = new Array<number>(shape.points.length).fill(0);
      if ((offset as number) + (vertices as readonly number[]).length > way.length)
        throw new Error(`"${name}" bends where it ends`);
      for (const [k, far] of (vertices as readonly number[]).entries()) way[(offset as number) + k] = far;
      return way;
    });
    // The curves lead from 0 to 1 between two keys; here they lead from each key's number to the next one's.
    const counted = keys.map((key, i) => {
      const { curve } = key;
      const isNew = !this.#parts.isOld && Array.isArray(curve);
      return isNew ? { ...key, curve: curve.map((number, k) => (k % 2 ? number + i : number)) } : key;
    });
    const places = keys.map((_, i) => [i]);
    const bent = new Array<number>(shape.points.length);
    this.#follow(counted, places, (body, [place], key) => {
      const [a, b = a] = [ways[key]!, ways[key + 1]];
      for (let k = 0; k < a.length; k++) bent[k] = a[k]! + (b[k]! - a[k]!) * (place! - key);
      Object.assign(body.slots[i]!, { bent, bentShape: shape });
    });
  }

  /** Shows pictures that follow each other, from each key's on. */
  sequence(name: string, keys: Timeline): void {
    const i = this.#slot(name);
    let delay = 0;
    const delays = keys.map(key => (delay = numberIn(key, 'delay', delay)));
    this.#follow(keys, [], (body, _, key, time) => {
      const slot = body.slots[i]!;
      const shapes = slot.shape?.sequence;
      if (!shapes) return;
      const { mode = 'hold', time: from = 0 } = keys[key]!;
      const steps = mode === 'hold' || !delays[key] ? 0 : Math.floor((time - from) / delays[key]! + HAIR);
      slot.shape = shapes[pictureAt(numberIn(keys[key]!, 'index') + steps, shapes.length, `${mode}`)];
    });
  }

  order(keys: Timeline): void {
    const slots = this.#parts.file.slots ?? [];
    const orders = keys.map(({ offsets = [] }) => {
      const moved = (offsets as readonly { slot: string; offset: number }[]).flatMap(({ slot, offset }) => {
        const i = this.#slot(slot);
        return i < 0 ? [] : [[i + offset, i] as const];
      });
      const others = slots.map((_, i) => i).filter(i => !moved.some(([, slot]) => slot === i));
      for (const [place, i] of moved.sort(([a], [b]) => a - b)) others.splice(place, 0, i);
      return others;
    });
    this.#follow(keys, [], (body, _, key) => {
      body.order = orders[key]!.map(i => body.slots[i]!);
    });
  }

  #slot(name: string): number {
    return (this.#parts.file.slots ?? []).findIndex(slot => slot.name === name);
  }

  /** Hands the values of a moment to `set`, and which key holds then. */
  #follow(
    keys: Timeline,
    values: readonly (readonly number[])[],
    set: (body: Body, now: readonly number[], key: number, time: number) => void,
  ): void {
    if (keys.length === 0) return;
    this.seconds = Math.max(this.seconds, keys.at(-1)!.time ?? 0);
    const track = new Keys(keys, values, this.#parts.isOld);
    const now: number[] = [];
    this.moves.push((body, time) => {
      const key = track.read(time, now);
      if (key >= 0) set(body, now, key, time);
    });
  }
}

/** Which of some pictures comes after so many steps. */
function pictureAt(steps: number, count: number, mode: string): number {
  const last = count - 1;
  const there = mode.endsWith('Reverse') ? (place: number) => last - place : (place: number) => place;
  if (mode.startsWith('loop')) return there(steps % count);
  if (mode.startsWith('pingpong')) return there(last - Math.abs(last - (steps % (last * 2 || 1))));
  return there(Math.min(steps, last));
}
