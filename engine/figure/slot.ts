// A slot of a figure at a moment: what hangs on one of its bones, and in which colours.

import type { Bone } from './bone.ts';
import type { SlotFile } from './format.ts';
import { type Color, colorOf, type Shape } from './shape.ts';

/** Slots whose names end so show eyes and mouth: nothing that is said may cover them. */
export const FACE = '@face';

/** The slot in somebody's hand for what he is given. */
export const GIVEN = 'given';

const WHITE: Color = [1, 1, 1, 1];

export class Slot {
  readonly file: SlotFile;
  readonly index: number;
  readonly bone: Bone;
  /** A slot "dress@arm" is shown and hidden with "dress". */
  readonly name: string;
  readonly isFace: boolean;
  readonly #color: Color;
  readonly #dark: Color | undefined;
  shape: Shape | undefined;
  /** The shape that it shows when no animation says otherwise. */
  resting: Shape | undefined;
  color: number[] = [];
  dark: Color | undefined;
  /** Whether an animation says how much is seen. */
  fades = false;
  /** How far the places of a shape have moved, and which shape's. */
  bent: readonly number[] | undefined;
  bentShape: Shape | undefined;

  constructor(file: SlotFile, index: number, bone: Bone) {
    this.file = file;
    this.index = index;
    this.bone = bone;
    this.name = file.name.split('@')[0]!;
    this.isFace = file.name.endsWith(FACE);
    this.#color = file.color ? colorOf(file.color) : WHITE;
    this.#dark = file.dark ? colorOf(file.dark) : undefined;
  }

  get restingAlpha(): number {
    return this.#color[3]!;
  }

  rest(): void {
    for (let i = 0; i < 4; i++) this.color[i] = this.#color[i]!;
    this.dark = this.#dark;
    this.shape = this.resting;
    this.fades = false;
    this.bent = undefined;
  }
}
