// A figure at a moment: where its bones are, and what each slot shows.

import { Bone } from './bone.ts';
import type { Animation, Body, SkeletonData } from './data.ts';
import { type Gift, layCorners, type Shape, shapeOf } from './shape.ts';
import { Slot } from './slot.ts';

/** An animation at one of its moments. */
export interface Moment {
  readonly animation: Animation;
  readonly time: number;
}

export class Pose implements Body {
  readonly data: SkeletonData;
  readonly bones: readonly Bone[];
  readonly slots: readonly Slot[];
  /** From back to front. */
  order: readonly Slot[];
  /** How strongly each rule works now. */
  readonly rules: readonly number[][];
  readonly #bones = new Map<string, Bone>();
  #skin: string | undefined;

  constructor(data: SkeletonData) {
    this.data = data;
    this.bones = data.bones.map(file => {
      const bone = new Bone(file, this.#bones.get(file.parent ?? ''));
      this.#bones.set(file.name, bone);
      return bone;
    });
    this.slots = data.slots.map((file, i) => new Slot(file, i, this.bone(file.bone)));
    this.order = this.slots;
    this.rules = data.rules.map(rule => [...rule.strength]);
  }

  bone(name: string): Bone {
    const bone = this.#bones.get(name);
    if (!bone) throw new Error(`the figure has no bone "${name}"`);
    return bone;
  }

  /**
   * Takes the place that the animations lead to, perhaps looking the other way. What a later one moves is no matter of
   * the earlier ones.
   */
  take(skin: string, moments: readonly Moment[], isTurned = false): void {
    const { data } = this;
    if (skin !== this.#skin) {
      this.#skin = skin;
      for (const slot of this.slots) slot.resting = this.#shapeOf(slot, slot.file.attachment);
    }
    this.order = this.slots;
    for (const bone of this.bones) bone.rest();
    for (const slot of this.slots) slot.rest();
    for (const [i, { strength }] of data.rules.entries()) this.rules[i]!.splice(0, strength.length, ...strength);
    for (const { animation, time } of moments) for (const move of animation.moves) move(this, time);
    this.place();
    for (const [i, rule] of data.rules.entries()) {
      if (rule.ofSkin && !this.#wears('rules', rule.id)) continue;
      rule.apply(this, this.rules[i]!);
      this.place();
    }
    if (isTurned) for (const bone of this.bones) bone.mirror();
  }

  place(): void {
    for (const bone of this.bones) bone.place();
  }

  /** Hangs something else on a slot, or nothing. */
  show(slot: Slot, attachment: string | null | undefined): void {
    slot.shape = this.#shapeOf(slot, attachment);
  }

  /** The skin's own shape of that name, or else the one that all skins share. */
  #shapeOf({ file, bone }: Slot, attachment: string | null | undefined): Shape | undefined {
    if (!attachment || (bone.file.skin && !this.#wears('bones', bone.file.name))) return undefined;
    const find = (skin: string) => this.data.skins.get(skin)?.shapes.get(file.name)?.get(attachment);
    return find(this.#skin!) ?? find('default');
  }

  /**
   * Another picture in the place of a slot's own, at rest, whatever pose it is drawn for. Its grip, or what is below its middle,
   * is there where the own one has its middle.
   */
  hang(name: string, gift: Gift, high: number, grip?: readonly [x: number, y: number]): void {
    for (const slot of this.slots) {
      const own = slot.file.name.endsWith(name) && this.#shapeOf(slot, slot.file.attachment);
      if (!own) continue;
      const side = /[LR]$/.exec(slot.bone.file.name)?.[0]; // animals have it at their feet
      slot.resting = shapeOf(gift, own.file, high, side ? grip : undefined, side === 'L');
      slot.shape = slot.resting;
    }
  }

  #wears(what: 'bones' | 'rules', name: string): boolean {
    return ['default', this.#skin!].some(skin => this.data.skins.get(skin)?.[what].has(name));
  }

  /** Writes where the corners of a slot's shape are. */
  corners(slot: Slot, into: number[]): void {
    const shape = slot.shape!;
    const isBent = slot.bent && (slot.bentShape === shape || slot.bentShape === shape.bendsWith);
    layCorners(shape, slot.bone, this.bones, isBent ? slot.bent : undefined, into);
  }
}
