// Pictures as the model knows them: sizes and edges. The view knows the pixels.

import type { Box } from './geometry.ts';

/** Pixels of a picture file for each unit of the design. */
export const PICTURE_SCALE = 1.5;

export interface Insets {
  readonly left: number;
  readonly right: number;
  readonly top: number;
  readonly bottom: number;
}

export class Texture {
  readonly address: string;
  /** In design units, as all places in it. */
  readonly width: number;
  readonly height: number;
  premultiplied = false;
  /** The device's own form of the file. */
  readonly pixels: unknown;

  constructor(address: string, width: number, height: number, pixels?: unknown) {
    this.address = address;
    this.width = width;
    this.height = height;
    this.pixels = pixels;
  }
}

/** The outline of a picture that is no rectangle: corners in the picture and in the texture, three of them a triangle. */
export interface Mesh {
  readonly triangles: readonly number[];
  readonly x: readonly number[];
  readonly y: readonly number[];
  readonly u: readonly number[];
  readonly v: readonly number[];
}

/** A texture or a part of one, as a sprite shows it. */
export interface SpriteFrame {
  readonly texture: Texture;
  readonly name?: string;
  /** The part of the texture, y down from its upper left corner. */
  readonly area?: Box;
  /** Turned by 90 degrees in the texture. */
  readonly rotated?: boolean;
  /** The size before empty edges were cut away, and how far the middle moved by it. */
  readonly sourceWidth?: number;
  readonly sourceHeight?: number;
  readonly offsetX?: number;
  readonly offsetY?: number;
  /** Edges that keep their size when the picture is stretched. */
  readonly insets?: Insets;
  readonly mesh?: Mesh;
}

export const frameWidth = (frame: SpriteFrame) => frame.sourceWidth ?? frame.area?.width ?? frame.texture.width;
export const frameHeight = (frame: SpriteFrame) => frame.sourceHeight ?? frame.area?.height ?? frame.texture.height;
