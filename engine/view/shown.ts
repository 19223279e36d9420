// The screen's side of a node: its place, its pieces, and the shape that it is cut to.

import {
  type Effect,
  ExtensionType,
  type Instruction,
  type InstructionSet,
  STENCIL_MODES,
  ViewContainer,
  type WebGLRenderer,
} from 'pixi.js';
import type { Node } from '../node.ts';
import { INK, Piece } from './piece.ts';
import type { Writing } from './writing.ts';

export class Shown extends ViewContainer {
  override readonly renderPipeId = 'pieces';
  readonly batched = true;
  /** The children that are shown, as the node had them when they were last put in order. */
  order: readonly Node[] | undefined;
  /** The frame in which the node was last copied. */
  frame = 0;
  pieces: Piece[] = [];
  /** How many pieces got their places when the batch was last put together. */
  placed = 0;
  cut: Cut | undefined;
  writing: Writing | undefined;
  /** What is drawn right below this one, wherever it lies. */
  readonly #below = new Set<Shown>();
  #ceiling: Shown | undefined;

  constructor() {
    super({});
    this.allowChildren = true;
  }

  /** Says that the pieces are not as they were. */
  renew(): void {
    this.onViewUpdate();
  }

  /** The one below which it is drawn, when that isn't where it lies. */
  set ceiling(ceiling: Shown | undefined) {
    if (ceiling === this.#ceiling) return;
    if (this.#ceiling) this.#ceiling.#below.delete(this);
    if (ceiling) ceiling.#below.add(this);
    this.#ceiling = ceiling;
    if (this.parentRenderGroup) this.parentRenderGroup.structureDidChange = true;
  }

  override collectRenderables(...to: Parameters<ViewContainer['collectRenderables']>): void {
    for (const raised of this.#below) super.collectRenderables.apply(raised, to);
    if (!this.#ceiling) super.collectRenderables(...to);
  }

  /** All that is drawn for the node itself. */
  get parts(): readonly Piece[] {
    return this.cut ? [...this.cut.parts, ...this.pieces] : this.pieces;
  }

  override destroy(): void {
    this.writing?.destroy();
    this.ceiling = undefined;
    for (const raised of this.#below) raised.ceiling = undefined;
    super.destroy();
  }

  protected updateBounds(): void {} // the model knows the sizes
}

/** Far beyond every edge of the screen. */
const FAR = 1e5;

/** Keeps what a node shows inside a shape, or outside of it. */
export class Cut implements Effect {
  readonly pipe = 'cut';
  readonly priority = 0;
  readonly inverted: boolean;
  readonly shape: Piece;
  /** The whole that is let in before the shape is taken out of it. */
  readonly everything: Piece | undefined;
  /** The drawing of the part that is let in, which is drawn once more to end the cut. */
  drawing: Instruction[] = [];

  constructor(holder: Shown, inverted: boolean) {
    this.inverted = inverted;
    this.shape = new Piece(holder);
    this.shape.ink = INK.shape;
    if (!inverted) return;
    this.everything = new Piece(holder);
    for (const [x, y] of [
      [-FAR, -FAR],
      [FAR, -FAR],
      [FAR, FAR],
      [-FAR, FAR],
    ] as const)
      this.everything.corner(x, y, 0, 0);
  }

  get parts(): Piece[] {
    return this.everything ? [this.everything, this.shape] : [this.shape];
  }

  destroy(): void {}
}

/** Hands the pieces of a node to the batch, and tells when they no longer fit into their places there. */
export class PiecesPipe {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'pieces' };
  readonly #renderer: WebGLRenderer;

  constructor(renderer: WebGLRenderer) {
    this.#renderer = renderer;
  }

  addRenderable(shown: Shown, instructions: InstructionSet): void {
    shown.placed = shown.pieces.length;
    for (const piece of shown.pieces) place(piece, this.#renderer, instructions);
  }

  validateRenderable(shown: Shown): boolean {
    if (shown.globalDisplayStatus < 7) return false; // hidden: gets its place when it is shown
    if (shown.placed !== shown.pieces.length) return true;
    for (const piece of shown.parts) {
      if (piece.placed !== piece.attributeSize || piece.placedMode !== piece.blendMode) return true;
      if (piece.placed && !piece._batcher.checkAndUpdateTexture(piece, piece.texture)) return true;
    }
    return false;
  }

  updateRenderable(shown: Shown): void {
    for (const piece of shown.parts) if (piece.placed) piece._batcher.updateElement(piece);
  }

  destroy(): void {}
}

function place(piece: Piece, renderer: WebGLRenderer, instructions: InstructionSet): void {
  piece.placed = piece.attributeSize;
  piece.placedMode = piece.blendMode;
  if (piece.placed) renderer.renderPipes.batch.addToBatch(piece, instructions);
}

interface CutStep extends Instruction {
  readonly mode: STENCIL_MODES;
  readonly depth: number;
}

/**
 * Cuts lie inside each other. The stencil counts for each pixel how many of them let it through,
 * and only pixels with the full count are drawn.
 */
export class CutPipe {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'cut' };
  readonly #renderer: WebGLRenderer;
  #depth = 0;

  constructor(renderer: WebGLRenderer) {
    this.#renderer = renderer;
  }

  push(cut: Cut, _: Shown, instructions: InstructionSet): void {
    const { RENDERING_MASK_ADD, RENDERING_MASK_REMOVE } = STENCIL_MODES;
    this.#step(instructions, RENDERING_MASK_ADD, this.#depth++);
    const from = instructions.instructionSize;
    this.#draw(cut.everything ?? cut.shape, instructions);
    cut.drawing = instructions.instructions.slice(from, instructions.instructionSize);
    if (cut.everything) {
      this.#step(instructions, RENDERING_MASK_REMOVE, this.#depth);
      this.#draw(cut.shape, instructions);
    }
    this.#step(instructions, STENCIL_MODES.MASK_ACTIVE, this.#depth);
  }

  pop(cut: Cut, _: Shown, instructions: InstructionSet): void {
    this.#step(instructions, STENCIL_MODES.RENDERING_MASK_REMOVE, this.#depth--);
    for (const instruction of cut.drawing) instructions.add(instruction);
    this.#step(instructions, this.#depth ? STENCIL_MODES.MASK_ACTIVE : STENCIL_MODES.DISABLED, this.#depth);
  }

  execute({ mode, depth }: CutStep): void {
    const { stencil, colorMask } = this.#renderer;
    const draws = mode === STENCIL_MODES.MASK_ACTIVE || mode === STENCIL_MODES.DISABLED;
    stencil.setStencilMode(mode, depth);
    colorMask.setMask(draws ? 15 : 0);
  }

  destroy(): void {}

  #step(instructions: InstructionSet, mode: STENCIL_MODES, depth: number): void {
    this.#renderer.renderPipes.batch.break(instructions);
    instructions.add({ renderPipeId: 'cut', canBundle: false, mode, depth } as CutStep);
  }

  #draw(piece: Piece, instructions: InstructionSet): void {
    place(piece, this.#renderer, instructions);
    this.#renderer.renderPipes.batch.break(instructions);
  }
}
