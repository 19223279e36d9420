// The running tree and its frames.

import { audio } from './audio.ts';
import { clock } from './clock.ts';
import {
  aliveTimers,
  forgetComponents,
  HAIR,
  updateComponents,
  updateComponentsLate,
  updateTimers,
} from './component.ts';
import { attempt } from './errors.ts';
import { events } from './events.ts';
import { Node } from './node.ts';
import { forgetSkeletons, updateSkeletons } from './skeleton.ts';
import { fingers } from './touch.ts';
import { aliveTweens, forgetTweens, updateTweens } from './tween.ts';

/** The design size. Taller phones show more above and below, wider windows more at the sides. */
export const DESIGN = { width: 750, height: 1334 } as const;
/** Screens taller than this, height by width, fit the width; others fit the height. */
const TALL = 1.6;
/** A sleeping page must not eat a countdown when it wakes. */
const LONGEST_FRAME = 0.25;
/** What takes longer is played in several steps, so that nothing depends on how long a frame took. */
const LONGEST_STEP = 0.05;

class Stage {
  /** Its children stand in the middle of the screen. World places count from the lower left corner. */
  root = newRoot();
  width: number = DESIGN.width;
  height: number = DESIGN.height;
  #paused = false;
  #beforeFrame: (() => void)[] = [];
  /** The date of the last step, if there was one, and the seconds of the coming frame that are over. */
  #playedTo = Number.POSITIVE_INFINITY;
  #ahead = 0;
  #persistent = new Set<Node>();

  /** Fits the design into a window of any size and returns how many of its pixels one unit takes. */
  fit(frameWidth: number, frameHeight: number): number {
    const fitsWidth = frameHeight / frameWidth > TALL;
    const scale = fitsWidth ? frameWidth / DESIGN.width : frameHeight / DESIGN.height;
    this.width = frameWidth / scale;
    this.height = frameHeight / scale;
    Object.assign(this.root, { x: this.width / 2, y: this.height / 2, width: this.width, height: this.height });
    events.emit('resized');
    return scale;
  }

  /** Shows a scene in place of the last one. Nodes that persist stay. */
  show(scene: Node): void {
    for (const child of this.root.children) if (!this.#persistent.has(child)) child.destroy();
    this.root.add(scene);
    for (const node of this.#persistent) node.siblingIndex = Number.MAX_SAFE_INTEGER;
  }

  /** The node outlives changes of scene and stands before them. */
  persist(node: Node): void {
    this.#persistent.add(node);
    if (node.parent !== this.root) node.setParent(this.root);
  }

  /** Stops frames' time: components, timers, tweens and figures. Page timers, files and drawing go on. */
  pause(): void {
    this.#paused = true;
  }
  resume(): void {
    this.#paused = false;
  }
  get paused(): boolean {
    return this.#paused;
  }

  /** Runs once at the beginning of the next frame, paused or not. */
  nextFrame(act: () => void): void {
    this.#beforeFrame.push(act);
  }

  /** One frame. */
  step(seconds: number): void {
    const calls = this.#beforeFrame;
    this.#beforeFrame = [];
    for (const act of calls) attempt(act);
    this.#play(Math.max(0, seconds - this.#ahead));
    this.#ahead = 0;
  }

  /**
   * Called before a finger is heard while a frame takes long. What has passed of it is played first, so that a hold lasts as long as
   * it was. Where a touch begins that time is left out: it is meant for what is seen.
   */
  catchUp(begins: boolean): void {
    const late = (clock.now() - this.#playedTo) / 1000;
    if (late <= LONGEST_STEP) return;
    if (begins) this.#playedTo = clock.now();
    else this.#play(late);
    this.#ahead += late;
  }

  #play(seconds: number): void {
    const time = Math.min(seconds, LONGEST_FRAME);
    const steps = Math.max(1, Math.ceil(time / LONGEST_STEP - HAIR));
    for (let i = 0; i < steps; i++) this.#goOn(time / steps);
    this.#playedTo = clock.now();
  }

  /** The clock, components, timers, tweens, figures, late updates; then the tree is put in order. */
  #goOn(seconds: number): void {
    clock.advance(seconds * 1000);
    fingers.sweep();
    if (!this.#paused) {
      updateComponents(seconds);
      updateTimers(seconds);
      updateTweens(seconds);
      updateSkeletons(seconds);
      updateComponentsLate(seconds);
    }
    Node.tidy();
  }

  /** Everything that is still there: the question that every test of an ending asks. */
  alive() {
    return {
      nodes: Node.count() - 1,
      tweens: aliveTweens(),
      timers: aliveTimers(),
      listeners: events.count(),
      sounds: audio.count,
    };
  }

  /** A new world, with nothing left of the old one. */
  reset(): void {
    this.root.destroy();
    Node.tidy();
    forgetComponents();
    forgetTweens();
    forgetSkeletons();
    fingers.clear();
    events.clear();
    audio.reset();
    Node.forget();
    this.#paused = false;
    this.#beforeFrame = [];
    this.#playedTo = Number.POSITIVE_INFINITY;
    this.#ahead = 0;
    this.#persistent.clear();
    this.root = newRoot();
    this.fit(DESIGN.width, DESIGN.height);
  }
}

function newRoot(): Node {
  const root = new Node('stage');
  Object.assign(root, { x: DESIGN.width / 2, y: DESIGN.height / 2, ...DESIGN });
  root.enterStage();
  return root;
}

export const stage = new Stage();
fingers.comes = begins => stage.catchUp(begins);
