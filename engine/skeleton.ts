// Figures that move by themselves: animations by name, and slots that the game shows and hides.

import { Component, HAIR } from './component.ts';
import { attempt } from './errors.ts';
import type { Bone } from './figure/bone.ts';
import type { Animation, FigureEvent, SkeletonData } from './figure/data.ts';
import { type Moment, Pose } from './figure/pose.ts';
import type { Gift, Shape } from './figure/shape.ts';
import type { Slot } from './figure/slot.ts';
import type { Box, Point } from './geometry.ts';

interface Playing {
  readonly name: string;
  readonly loop: boolean;
  seconds: number;
  time: number;
}

export interface FigureMoment {
  readonly data: SkeletonData | undefined;
  readonly skin: string;
  readonly look: ReadonlyMap<string, number>;
  readonly tracks: readonly (Playing | undefined)[];
  /** What its slots show at rest: some were given another picture. */
  readonly hung: readonly (Shape | undefined)[];
  readonly isTurned: boolean;
}

interface Reach {
  readonly from: number;
  readonly to: number;
}

/** An unknown animation takes this long, so that whoever waits for its end goes on. */
const STAND_IN_SECONDS = 1;
/** A loop that is shorter than this would never let a frame end. */
const SHORTEST_SECONDS = 0.001;

/** Used again for each slot that is measured. */
const corners: number[] = [];

let awake: Skeleton[] = [];

export class Skeleton extends Component {
  static override readonly copied = ['loop', 'speed', 'data', 'skin'];

  /** Told of every animation name that a figure does not have. */
  static unknown: (figure: Skeleton, animation: string) => void = (figure, animation) =>
    console.warn(`"${figure.node.name}" has no animation "${animation}"`);

  /**
   * Asked when somebody begins what is meant for another, or falls over: whether that one stands behind him, or there is no room to
   * lie, so that he must turn.
   */
  static turnsRound: (figure: Skeleton, animation: Animation) => boolean = () => false;

  /** Whether the first animation, started with the data, loops. */
  loop = true;
  /** 0 freezes the figure. */
  speed = 1;
  /** Called when an animation of the first track has ended, and after each round of one that loops. */
  onComplete: (() => void) | undefined;
  /** Called with what the animations tell at their moments. */
  onEvent: ((event: FigureEvent) => void) | undefined;
  #data: SkeletonData | undefined;
  #skin = 'default';
  #tracks: (Playing | undefined)[] = [];
  #queue: { name: string; loop: boolean }[] = [];
  #alphas = new Map<string, number>();
  #pose: Pose | undefined;
  /** Whether the pose is that of this moment. */
  #isPosed = false;
  /** Mirrored as long as he does what he does now. */
  #turned: boolean | undefined;
  /** How high his head comes in what he does, when somebody has asked. */
  #reach:
    | {
        readonly animation: Animation;
        readonly skin: string;
        readonly isTurned: boolean;
        readonly heights: readonly Reach[];
      }
    | undefined;
  /** Goes up whenever he is given another look: what he wears, hides and holds. */
  edition = 0;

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
    this.edition++;
    this.#pose = data && new Pose(data);
    this.#isPosed = false;
    this.#turned = undefined;
    // Animations that were asked for before the figure came now take their real time.
    for (const playing of data ? this.#tracks : []) if (playing) playing.seconds = this.#secondsOf(playing.name);
    this.node?.changed();
  }

  get skin(): string {
    return this.#skin;
  }
  set skin(skin: string) {
    this.#skin = skin;
    this.edition++;
    this.#isPosed = false;
    this.node?.changed();
  }

  get animations(): string[] {
    return Object.keys(this.#data?.animations ?? {});
  }

  /** The animation on the first track. Each start of one is another object. */
  get current():
    | { readonly name: string; readonly loop: boolean; readonly seconds: number; readonly time: number }
    | undefined {
    return this.#tracks[0];
  }

  /**
   * Starts an animation; whatever ran on the track is over and never completes. What a further track does goes over the
   * first one, and is gone when it has ended, or when the first one turns to something else.
   */
  play(name: string, loop = true, track = 0): void {
    if (track === 0) this.#queue = [];
    if (track === 0 && name !== this.current?.name) this.#tracks.length = Math.min(1, this.#tracks.length);
    this.#start(name, loop, track, 0);
  }

  /** Starts when the animation that runs now has ended. */
  queue(name: string, loop = true): void {
    if (this.#tracks[0]) this.#queue.push({ name, loop });
    else this.play(name, loop);
  }

  stop(track = 0): void {
    this.#tracks[track] = undefined;
    this.#isPosed = false;
    this.node.changed();
  }

  // ---- slots ---------------------------------------------------------------------------------------

  get slots(): string[] {
    return [...new Set(this.#pose?.slots.map(slot => slot.name))];
  }

  /** 1 shown, 0 hidden. Outlives changes of animation and can be set before the figure has its data. */
  setSlot(slot: string, alpha: number): void {
    if (!slot || this.#alphas.get(slot) === alpha) return;
    this.#alphas.set(slot, alpha);
    this.edition++;
    this.node.changed();
  }

  /** The parts that code has shown and hidden. Give it back, or to another figure of the same kind, to bring the look back. */
  get look(): ReadonlyMap<string, number> {
    return new Map(this.#alphas);
  }
  set look(look: ReadonlyMap<string, number>) {
    this.#alphas = new Map(look);
    this.edition++;
    this.node.changed();
  }

  /** All that it looks like and does at this moment. Give it to another figure to see the same there. */
  get moment(): FigureMoment {
    const tracks = this.#tracks.map(playing => playing && { ...playing });
    const hung = this.pose()?.slots.map(({ resting }) => resting) ?? [];
    return { data: this.#data, skin: this.#skin, look: this.look, tracks, hung, isTurned: this.isTurned };
  }
  set moment({ data, skin, look, tracks, hung, isTurned }: FigureMoment) {
    this.data = data;
    this.skin = skin;
    this.look = look;
    this.#tracks = tracks.map(playing => playing && { ...playing });
    this.#turned = isTurned;
    for (const [i, slot] of (this.pose()?.slots ?? []).entries()) slot.resting = hung[i];
    this.#isPosed = false;
  }

  slotAlpha(slot: string): number {
    return this.#alphas.get(slot) ?? this.#pose?.slots.find(({ name }) => name === slot)?.restingAlpha ?? 1;
  }

  /** As set by code, times what the animation shows. */
  shownAlpha(slot: string): number {
    const shown = this.pose()?.slots.find(({ name }) => name === slot);
    return shown ? this.alphaOf(shown) : this.slotAlpha(slot);
  }

  /** The same for a slot of the pose. */
  alphaOf({ name, shape, fades, color }: Slot): number {
    const set = this.#alphas.get(name);
    if (!shape) return 0;
    return fades ? color[3]! * (set ?? 1) : (set ?? color[3]!);
  }

  /**
   * Shows any picture in the place of a slot's own: what somebody is given, in his hand. `high` is the longer side, and `grip`
   * the place of its handle, as a share of a square of that size.
   */
  hang(slot: string, gift: Gift, high: number, grip?: readonly [x: number, y: number]): void {
    this.pose()?.hang(slot, gift, high, grip);
    this.edition++;
    this.node.changed();
  }

  // ---- time ----------------------------------------------------------------------------------------

  /** @internal */
  advance(seconds: number): void {
    const moves = this.speed > 0 && this.#data && this.#tracks.some(playing => playing && playing.time >= 0);
    if (moves) this.node.changed();
    for (let track = 0; track < this.#tracks.length; track++) {
      const playing = this.#tracks[track];
      if (!playing || playing.time < 0) continue;
      let from = playing.time;
      playing.time += seconds * this.speed;
      this.#isPosed = false;
      while (this.#tracks[track] === playing && playing.time >= playing.seconds - HAIR) {
        this.#tell(playing, from, Number.POSITIVE_INFINITY);
        if (this.#tracks[track] !== playing) break;
        from = 0;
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
      if (this.#tracks[track] === playing && playing.time >= 0) this.#tell(playing, from, playing.time);
    }
  }

  #tell(playing: Playing, from: number, to: number): void {
    if (!this.onEvent) return;
    for (const event of this.#running(playing)?.events ?? []) {
      if (event.time >= from && event.time < to) attempt(() => this.onEvent?.(event));
    }
  }

  /** Where its bones are now, and what its slots show. None before it has its data. */
  pose(): Pose | undefined {
    if (!this.#isPosed) this.#pose?.take(this.#skin, this.#moments(), this.isTurned);
    this.#isPosed = true;
    return this.#pose;
  }

  /**
   * How much higher than now the running animation lifts the head, and how far it moves it up and down, in the figure's own
   * units. Of several in one figure it is the one that moves most: the others are those of another pose.
   */
  riseOfHead(): { readonly up: number; readonly all: number } {
    const playing = this.#tracks[0];
    const [animation, pose] = [this.#running(playing), this.pose()];
    const most = { up: 0, all: 0 };
    if (!animation || !pose || playing!.time < 0) return most;
    const heads = pose.bones.filter(({ isHead }) => isHead);
    const now = heads.map(({ worldY }) => worldY);
    for (const [i, { from, to }] of this.#reachOf(heads, animation).entries()) {
      const [lowest, highest] = [Math.min(from, now[i]!), Math.max(to, now[i]!)];
      if (highest - lowest > most.all) Object.assign(most, { up: highest - now[i]!, all: highest - lowest });
    }
    return most;
  }

  /** Between which heights an animation moves these bones. */
  #reachOf(bones: readonly Bone[], animation: Animation): readonly Reach[] {
    const { isTurned } = this;
    const known = this.#reach;
    if (known?.animation === animation && known.skin === this.#skin && known.isTurned === isTurned)
      return known.heights;
    const moments = [0, 0.25, 0.5, 0.75].map(share => {
      this.#pose!.take(this.#skin, [{ animation, time: animation.seconds * share }], isTurned);
      return bones.map(({ worldY }) => worldY);
    });
    this.#isPosed = false;
    const heights = bones.map((_, i) => {
      const at = moments.map(moment => moment[i]!);
      return { from: Math.min(...at), to: Math.max(...at) };
    });
    this.#reach = { animation, skin: this.#skin, isTurned, heights };
    return heights;
  }

  #moments(): Moment[] {
    return this.#tracks.flatMap(playing => {
      const animation = this.#running(playing);
      if (!playing || !animation) return [];
      return { animation, time: playing.time < 0 ? animation.seconds : Math.min(playing.time, animation.seconds) };
    });
  }

  /** Others may have come or gone: whoever means one of them turns again. */
  lookRound(): void {
    if (!this.#running(this.#tracks[0])?.aims) return;
    this.#turned = undefined;
    this.#isPosed = false;
    this.node.changed();
  }

  /** Whether he has turned to whom he means. */
  get isTurned(): boolean {
    const animation = this.#running(this.#tracks[0]);
    this.#turned ??= Boolean(animation && (animation.aims || animation.falls)) && Skeleton.turnsRound(this, animation!);
    return this.#turned;
  }

  /** Whether his feet touch no ground, whatever their height. */
  get isHanging(): boolean {
    return this.#running(this.#tracks[0])?.hangs ?? false;
  }

  /** The upright box on the screen around what a slot of the pose shows. */
  worldBoxOf(slot: Slot): Box {
    this.pose()!.corners(slot, corners);
    const [a, b, c, d, x, y] = this.node.worldMatrix;
    let [left, right, low, high] = [Infinity, -Infinity, Infinity, -Infinity];
    for (let i = 0; i < corners.length; i += 2) {
      const [across, up] = [corners[i]!, corners[i + 1]!];
      const [atX, atY] = [a * across + c * up + x, b * across + d * up + y];
      left = Math.min(left, atX);
      right = Math.max(right, atX);
      low = Math.min(low, atY);
      high = Math.max(high, atY);
    }
    return { x: left, y: low, width: right - left, height: high - low };
  }

  /** Whether any of its pictures lies at a place of the node now. Between the arms and beside the legs there is none. */
  covers(place: Point): boolean {
    return this.slotAt(place) !== undefined;
  }
  /** The topmost slot whose picture lies there. */
  slotAt(place: Point): Slot | undefined {
    const pose = this.pose();
    return pose?.slots.findLast(slot => {
      if (slot.shape?.kind !== 'picture' || this.alphaOf(slot) === 0) return false;
      pose.corners(slot, corners);
      return trianglesHold(corners, slot.shape.triangles, place);
    });
  }

  #running(playing: Playing | undefined): Animation | undefined {
    return playing && this.#data?.animations[playing.name];
  }

  #start(name: string, loop: boolean, track: number, time: number): void {
    const known = this.#data?.animations[name];
    const before = this.#tracks[track];
    // A figure keeps its look when it is asked for something that it cannot do.
    const shown = known || !this.#data ? name : (before?.name ?? name);
    if (track === 0) this.#turned = undefined;
    this.#tracks[track] = { name: shown, loop, seconds: this.#secondsOf(name), time };
    this.#isPosed = false;
    this.node.changed();
  }

  #secondsOf(name: string): number {
    const known = this.#data?.animations[name];
    if (!known && this.#data) Skeleton.unknown(this, name);
    return known && known.seconds > SHORTEST_SECONDS ? known.seconds : STAND_IN_SECONDS;
  }
}

/** Whether a place is in one of some triangles, or on its edge. */
function trianglesHold(corners: readonly number[], triangles: readonly number[], { x, y }: Point): boolean {
  /** On which side of an edge the place is. */
  const side = (from: number, to: number) => {
    const [fromX, fromY] = [corners[from * 2]!, corners[from * 2 + 1]!];
    return (corners[to * 2]! - fromX) * (y - fromY) - (corners[to * 2 + 1]! - fromY) * (x - fromX);
  };
  for (let i = 0; i < triangles.length; i += 3) {
    const [a, b, c] = [triangles[i]!, triangles[i + 1]!, triangles[i + 2]!];
    const sides = [side(a, b), side(b, c), side(c, a)];
    const isFlat = sides.every(each => each === 0);
    if (!isFlat && (sides.every(each => each >= 0) || sides.every(each => each <= 0))) return true;
  }
  return false;
}

export function updateSkeletons(seconds: number): void {
  for (const skeleton of awake) if (skeleton.moves) skeleton.advance(seconds);
}

export function forgetSkeletons(): void {
  awake = [];
}
