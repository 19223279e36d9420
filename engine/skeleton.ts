// Figures that move by themselves: bones, pictures hanging on them, and animations by name.

import { Component, HAIR } from './component.ts';
import { attempt } from './errors.ts';
import { apply, IDENTITY, inverse, type Matrix, type Point, times } from './geometry.ts';
import type { Texture } from './picture.ts';

/** Keys of a bone's movement: a share of the animation's time, and the value then. */
export type Track<T> = readonly (readonly [time: number, value: T])[];

export interface BoneData {
  readonly name: string;
  readonly parent?: string;
  /** Where it turns, in the figure's space. */
  readonly x: number;
  readonly y: number;
}

/** One picture, drawn where it rests. Several pictures may belong to one slot and are shown and hidden with it. */
export interface SlotPicture {
  readonly slot: string;
  readonly bone: string;
  /** The name of its part in the atlas. */
  readonly region: string;
  /** The middle of the picture. */
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly hidden?: boolean;
  /** Eyes and mouth: nothing that is said may cover them. */
  readonly isFace?: true;
  /** Shown only while the figure wears this skin. */
  readonly skin?: string;
}

export interface AnimationData {
  readonly seconds: number;
  /** It stays at its last moment, even when it is asked to go on: whoever faints doesn't get up to faint again. */
  readonly once?: true;
  /** It is meant for somebody: pointing, offering, scolding. To the right, or -1: to the left. */
  readonly aims?: 1 | -1;
  readonly bones?: Readonly<
    Record<
      string,
      {
        readonly rotate?: Track<number>;
        readonly move?: Track<readonly [number, number]>;
        readonly scale?: Track<readonly [number, number]>;
      }
    >
  >;
  /** What is shown (1) or hidden (0) while it runs. */
  readonly slots?: Readonly<Record<string, number>>;
}

export interface SkeletonData {
  readonly bones: readonly BoneData[];
  readonly pictures: readonly SlotPicture[];
  readonly animations: Readonly<Record<string, AnimationData>>;
  readonly skins?: readonly string[];
  /** Where the pictures are. */
  readonly regions?: Readonly<Record<string, Region>>;
}

export interface Region {
  readonly page: Texture;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

interface Playing {
  readonly name: string;
  readonly loop: boolean;
  seconds: number;
  time: number;
}

const MIRROR: Matrix = [-1, 0, 0, 1, 0, 0];

/** An unknown animation takes this long, so that whoever waits for its end goes on. */
const STAND_IN_SECONDS = 1;

let awake: Skeleton[] = [];

export class Skeleton extends Component {
  static override readonly copied = ['loop', 'speed', 'data', 'skin'];

  /** Told of every animation name that a figure does not have. */
  static unknown: (figure: Skeleton, animation: string) => void = (figure, animation) =>
    console.warn(`"${figure.node.name}" has no animation "${animation}"`);

  /** Asked when somebody begins what is meant for another: whether that one stands behind him, so that he must turn. */
  static turnsRound: (figure: Skeleton, aims: 1 | -1) => boolean = () => false;

  /** Whether the first animation, started with the data, loops. */
  loop = true;
  /** 0 freezes the figure. */
  speed = 1;
  /** Called when an animation of the first track has ended, and after each round of one that loops. */
  onComplete: (() => void) | undefined;
  #data: SkeletonData | undefined;
  #skin = 'default';
  #tracks: (Playing | undefined)[] = [];
  #queue: { name: string; loop: boolean }[] = [];
  #alphas = new Map<string, number>();
  /** Of this moment, once somebody has asked for it. */
  #pose: ReadonlyMap<string, Matrix> | undefined;
  /** Mirrored as long as he does what he does now. */
  #turned: boolean | undefined;

  override onEnable(): void {
    awake = [...awake, this];
  }
  override onDisable(): void {
    awake = awake.filter(other => other !== this);
  }

  get data(): SkeletonData | undefined {
    return this.#data;
  }
  set data(data: SkeletonData | undefined) {
    this.#data = data;
    this.#pose = undefined;
    this.#turned = undefined;
    // What was asked for before the figure came now takes its real time.
    for (const playing of data ? this.#tracks : []) if (playing) playing.seconds = this.#secondsOf(playing.name);
    this.node?.changed();
  }

  get skin(): string {
    return this.#skin;
  }
  set skin(skin: string) {
    this.#skin = skin;
    this.node?.changed();
  }

  get animations(): string[] {
    return Object.keys(this.#data?.animations ?? {});
  }

  /** The animation on the first track. */
  get current(): { readonly name: string; readonly loop: boolean } | undefined {
    return this.#tracks[0];
  }

  /**
   * Starts an animation; whatever ran on the track is over and never completes. What a further track does goes over the
   * first one, and is gone when it has ended.
   */
  play(name: string, loop = true, track = 0): void {
    if (track === 0) this.#queue = [];
    this.#start(name, loop, track, 0);
  }

  /** Starts when the animation that runs now has ended. */
  queue(name: string, loop = true): void {
    if (this.#tracks[0]) this.#queue.push({ name, loop });
    else this.play(name, loop);
  }

  stop(track = 0): void {
    this.#tracks[track] = undefined;
    this.#pose = undefined;
    this.node.changed();
  }

  // ---- slots ---------------------------------------------------------------------------------------

  get slots(): string[] {
    return [...new Set(this.#data?.pictures.map(picture => picture.slot))];
  }

  /** 1 shown, 0 hidden. Outlives changes of animation and can be set before the figure has its data. */
  setSlot(slot: string, alpha: number): void {
    if (!slot) return;
    this.#alphas.set(slot, alpha);
    this.node.changed();
  }

  /** What code has shown and hidden so far. Give it back, or to another figure of the same kind, to bring the look back. */
  get look(): ReadonlyMap<string, number> {
    return new Map(this.#alphas);
  }
  set look(look: ReadonlyMap<string, number>) {
    this.#alphas = new Map(look);
    this.node.changed();
  }

  slotAlpha(slot: string): number {
    return this.#alphas.get(slot) ?? (this.#data?.pictures.find(picture => picture.slot === slot)?.hidden ? 0 : 1);
  }

  /** As set by code, times what the animation shows. */
  shownAlpha(slot: string): number {
    const animated = this.#tracks.reduce<number | undefined>(
      (alpha, track) => this.#running(track)?.slots?.[slot] ?? alpha,
      undefined,
    );
    const set = this.#alphas.get(slot);
    if (animated === undefined) return this.slotAlpha(slot);
    return animated * (set ?? 1);
  }

  // ---- time ----------------------------------------------------------------------------------------

  /** @internal */
  advance(seconds: number): void {
    const moves = this.speed > 0 && this.#data && this.#tracks.some(playing => playing && playing.time >= 0);
    if (moves) this.node.changed();
    for (const [track, playing] of this.#tracks.entries()) {
      if (!playing || playing.time < 0) continue;
      playing.time += seconds * this.speed;
      this.#pose = undefined;
      while (this.#tracks[track] === playing && playing.time >= playing.seconds - HAIR) {
        const over = Math.max(0, playing.time - playing.seconds);
        if (track === 0) this.lookRound();
        const loops = playing.loop && !this.#running(playing)?.once;
        if (loops) playing.time = over;
        else if (track > 0) this.stop(track);
        else playing.time = -1; // stays at its last moment
        const next = track === 0 && !loops ? this.#queue.shift() : undefined;
        if (next) this.#start(next.name, next.loop, track, over);
        if (this.onComplete && track === 0) attempt(this.onComplete);
        if (!loops) break;
      }
    }
  }

  /** Where every bone is now, as a movement from its place at rest. */
  pose(): ReadonlyMap<string, Matrix> {
    return (this.#pose ??= this.#takePose());
  }
  #takePose(): ReadonlyMap<string, Matrix> {
    const result = new Map<string, Matrix>();
    const aims = this.#running(this.#tracks[0])?.aims;
    this.#turned ??= aims !== undefined && Skeleton.turnsRound(this, aims);
    const ground = this.#turned ? MIRROR : IDENTITY;
    for (const bone of this.#data?.bones ?? []) {
      const parent = (bone.parent && result.get(bone.parent)) || ground;
      let [moveX, moveY, turn, scaleX, scaleY] = [0, 0, 0, 1, 1];
      for (const playing of this.#tracks) {
        const track = this.#running(playing)?.bones?.[bone.name];
        if (!playing || !track) continue;
        const share = playing.time < 0 ? 1 : Math.min(1, playing.time / playing.seconds);
        if (track.rotate) turn = valueAt(track.rotate, share, mix);
        if (track.move) [moveX, moveY] = valueAt(track.move, share, mixPair);
        if (track.scale) [scaleX, scaleY] = valueAt(track.scale, share, mixPair);
      }
      result.set(
        bone.name,
        times(parent, around(bone, { x: bone.x + moveX, y: bone.y + moveY }, turn, scaleX, scaleY)),
      );
    }
    return result;
  }

  /** Others may have come or gone: whoever means one of them turns again. */
  lookRound(): void {
    if (!this.#running(this.#tracks[0])?.aims) return;
    this.#turned = undefined;
    this.#pose = undefined;
    this.node.changed();
  }

  /** Whether he has turned to whom he means. */
  get isTurned(): boolean {
    this.pose();
    return this.#turned === true;
  }

  /** Whether any of its pictures lies at a place of the node now. Between the arms and beside the legs there is none. */
  covers(place: Point): boolean {
    const pose = this.pose();
    return (this.#data?.pictures ?? []).some(({ slot, skin, bone, x, y, width, height }) => {
      const at = apply(inverse(pose.get(bone) ?? IDENTITY), place);
      const isThere = Math.abs(at.x - x) <= width / 2 && Math.abs(at.y - y) <= height / 2;
      return isThere && (!skin || skin === this.#skin) && this.shownAlpha(slot) > 0;
    });
  }

  #running(playing: Playing | undefined): AnimationData | undefined {
    return playing && this.#data?.animations[playing.name];
  }

  #start(name: string, loop: boolean, track: number, time: number): void {
    const known = this.#data?.animations[name];
    const before = this.#tracks[track];
    // A figure keeps its look when it is asked for something that it cannot do.
    const shown = known || !this.#data ? name : (before?.name ?? name);
    if (track === 0) this.#turned = undefined;
    this.#tracks[track] = { name: shown, loop, seconds: this.#secondsOf(name), time };
    this.#pose = undefined;
    this.node.changed();
  }

  #secondsOf(name: string): number {
    const known = this.#data?.animations[name];
    if (!known && this.#data) Skeleton.unknown(this, name);
    return known?.seconds || STAND_IN_SECONDS;
  }
}

const soft = (share: number) => share * share * (3 - 2 * share);
const mix = (a: number, b: number, share: number) => a + (b - a) * share;
const mixPair = (a: readonly [number, number], b: readonly [number, number], share: number) =>
  [mix(a[0], b[0], share), mix(a[1], b[1], share)] as const;

function valueAt<T>(track: Track<T>, time: number, between: (a: T, b: T, share: number) => T): T {
  let i = track.findIndex(([at]) => at >= time);
  if (i === 0) return track[0]![1];
  if (i < 0) i = track.length - 1;
  const [before, a] = track[i - 1] ?? track[i]!;
  const [after, b] = track[i]!;
  return between(a, b, soft(after === before ? 1 : Math.min(1, (time - before) / (after - before))));
}

/** Turns and scales about `from`, and brings that point to `to`. */
function around(from: Point, to: Point, degrees: number, scaleX: number, scaleY: number): Matrix {
  const turn = (degrees * Math.PI) / 180;
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  const here: Matrix = [cos * scaleX, sin * scaleX, -sin * scaleY, cos * scaleY, 0, 0];
  const now = apply(here, from);
  return [here[0], here[1], here[2], here[3], to.x - now.x, to.y - now.y];
}

export function updateSkeletons(seconds: number): void {
  for (const skeleton of awake) if (skeleton.moves) skeleton.advance(seconds);
}

export function forgetSkeletons(): void {
  awake = [];
}
