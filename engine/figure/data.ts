// The data of a figure once its files have been read.

import type { Bone } from './bone.ts';
import type { BoneFile, EventFile, SlotFile } from './format.ts';
import type { Shape } from './shape.ts';
import type { Slot } from './slot.ts';

/** The parts that animations and rules move. */
export interface Body {
  readonly bones: readonly Bone[];
  readonly slots: readonly Slot[];
  /** From back to front. */
  order: readonly Slot[];
  /** How strongly each rule works now. */
  readonly rules: readonly number[][];
  bone(name: string): Bone;
  /** Hangs something else on a slot, or nothing. */
  show(slot: Slot, attachment: string | null | undefined): void;
  /** Writes where the corners of a slot's shape are. */
  corners(slot: Slot, into: number[]): void;
}

/** Something that an animation tells the code at one of its moments. */
export interface FigureEvent extends EventFile {
  readonly name: string;
  readonly time: number;
}

export interface Animation {
  readonly seconds: number;
  /** It stays at its last moment, even when it is asked to go on: whoever faints doesn't get up to faint again. */
  readonly once: boolean;
  /** It is meant for somebody: pointing, offering, scolding. To the right, or -1: to the left. */
  readonly aims?: 1 | -1;
  /** He falls over. To the right, or -1: to the left. */
  readonly falls?: 1 | -1;
  /** His feet touch no ground. */
  readonly hangs?: true;
  readonly moves: readonly ((body: Body, time: number) => void)[];
  readonly events: readonly FigureEvent[];
}

export interface Rule {
  /** Its kind and its name. */
  readonly id: string;
  readonly order: number;
  /** Only works while a skin that names it is worn. */
  readonly ofSkin: boolean;
  /** The strength with which it works, which animations can change. */
  readonly strength: readonly number[];
  apply(body: Body, strength: readonly number[]): void;
}

export interface Skin {
  /** By slot and name. */
  readonly shapes: ReadonlyMap<string, ReadonlyMap<string, Shape>>;
  /** Bones and rules that are only there while the skin is worn. */
  readonly bones: ReadonlySet<string>;
  readonly rules: ReadonlySet<string>;
}

export interface SkeletonData {
  readonly bones: readonly BoneFile[];
  readonly slots: readonly SlotFile[];
  readonly skins: ReadonlyMap<string, Skin>;
  readonly rules: readonly Rule[];
  readonly animations: Readonly<Record<string, Animation>>;
}
