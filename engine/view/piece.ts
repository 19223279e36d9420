// Pieces that are drawn: quads, four-cornered parts of pictures, batched so that many of them are drawn in one go.

import {
  type Batch,
  type BatchableMeshElement,
  Batcher,
  BatcherPipe,
  BatchGeometry,
  type BLEND_MODES,
  GlProgram,
  getBatchSamplersUniformGroup,
  type InstructionSet,
  type Matrix,
  Shader,
  Texture,
} from 'pixi.js';

/** How the colours of a picture are used. The numbers stand in the shader below. */
export const INK = {
  plain: 0,
  /** On whole pixels, so that letters stay sharp. */
  letters: 1,
  grey: 2,
  /** Added to what lies below. */
  glow: 3,
  /** Bright where the picture is dark. */
  negative: 4,
  /** Only the shape counts, for masks. */
  shape: 5,
  /** Colours as if they had been multiplied by their alpha already: soft edges shine. Can be added to the others. */
  light: 8,
} as const;

/** Where a piece is: the node that it belongs to. */
export interface Holder {
  readonly groupTransform: Matrix;
  readonly groupAlpha: number;
}

/** Two triangles for every four corners, shared by all pieces. */
let triangles = new Uint32Array();

/** One picture, or a part of it, as any number of four-cornered patches. y grows downwards here. */
export class Piece implements BatchableMeshElement {
  readonly batcherName = 'piece';
  readonly packAsQuad = false;
  readonly topology = 'triangle-list';
  blendMode: BLEND_MODES = 'normal';
  /** The same when the piece last got its place among the others. */
  placedMode: BLEND_MODES = 'normal';
  readonly indexOffset = 0;
  readonly attributeOffset = 0;
  readonly holder: Holder;
  texture: Texture = Texture.WHITE;
  /** The last one that was asked for on the card. */
  asked: Texture = Texture.WHITE;
  ink: number = INK.plain;
  /** Blue, green and red, as the graphics card reads them. */
  tint = 0xffffff;
  alpha = 1;
  /** Corners drawn. */
  attributeSize = 0;
  /** Corners when the piece last got its place among the others. */
  placed = 0;
  positions = new Float32Array(8);
  uvs = new Float32Array(8);
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  declare _batcher: Batcher;
  declare _batch: Batch;

  constructor(holder: Holder) {
    this.holder = holder;
  }

  get indices(): Uint32Array {
    return triangles;
  }
  get indexSize(): number {
    return (this.attributeSize / 4) * 6;
  }

  /** Adds a corner: its place, and the place in the texture as shares of its size. Four make a patch. */
  corner(x: number, y: number, u: number, v: number): void {
    const at = this.attributeSize++ * 2;
    if (at === this.positions.length) {
      this.positions = twice(this.positions);
      this.uvs = twice(this.uvs);
    }
    this.positions[at] = x;
    this.positions[at + 1] = y;
    this.uvs[at] = u;
    this.uvs[at + 1] = v;
    if (this.indexSize > triangles.length) triangles = trianglesFor(this.attributeSize / 2);
  }

  set color(color: string) {
    const rgb = Number.parseInt(color.slice(1), 16);
    this.tint = ((rgb & 255) << 16) | (rgb & 0xff00) | (rgb >> 16);
  }

  /** Mixes another colour into its own; red, green and blue from 0 to 1. */
  mix(rgb: readonly number[]): void {
    const part = (shift: number, share: number) => Math.round(((this.tint >> shift) & 255) * share) << shift;
    this.tint = part(0, rgb[0]!) | part(8, rgb[1]!) | part(16, rgb[2]!);
  }

  /** Starts anew, with as many corners as come next. */
  clear(): this {
    this.attributeSize = 0;
    return this;
  }
}

function twice(numbers: Float32Array): Float32Array<ArrayBuffer> {
  const more = new Float32Array(numbers.length * 2);
  more.set(numbers);
  return more;
}

function trianglesFor(patches: number): Uint32Array<ArrayBuffer> {
  const all = new Uint32Array(Math.ceil(patches) * 6);
  for (let i = 0; i < all.length; i++) all[i] = Math.floor(i / 6) * 4 + [0, 1, 2, 0, 2, 3][i % 6]!;
  return all;
}

/** Of so many pictures the card draws pieces in one go: each card has room for them, and more would make the shader slow. */
export const TEXTURES = 8;

const VERTEX = `
precision highp float;
attribute vec2 aPosition;
attribute vec2 aUV;
attribute vec4 aColor;
attribute vec2 aTextureIdAndRound;
varying vec2 vUV;
varying vec4 vColor;
varying vec2 vInkAndTexture;
uniform mat3 uProjectionMatrix;
uniform mat3 uWorldTransformMatrix;
uniform vec4 uWorldColorAlpha;
uniform vec2 uResolution;
void main(void) {
  vec2 place = (uProjectionMatrix * uWorldTransformMatrix * vec3(aPosition, 1.0)).xy;
  if (aTextureIdAndRound.x == 1.0) place = floor((place * 0.5 + 0.5) * uResolution + 0.5) / uResolution * 2.0 - 1.0;
  gl_Position = vec4(place, 0.0, 1.0);
  vUV = aUV;
  vColor = vec4(aColor.rgb * aColor.a, aColor.a) * uWorldColorAlpha;
  vInkAndTexture = aTextureIdAndRound;
}`;

/** Small pictures are read from their halved copies, but a little later than usual: that keeps them sharp. */
const FRAGMENT = `
precision mediump float;
varying vec2 vUV;
varying vec4 vColor;
varying vec2 vInkAndTexture;
uniform sampler2D uTextures[${TEXTURES}];
void main(void) {
  vec4 color;
  ${Array.from({ length: TEXTURES }, (_, i) => `if (vInkAndTexture.y < ${i}.5) color = texture2D(uTextures[${i}], vUV, -0.7);`).join('\n  else ')}
  float ink = vInkAndTexture.x;
  if (ink > 7.5) { color.rgb /= max(color.a, 0.004); ink -= 8.0; }
  if (ink > 4.5) { if (color.a < 0.5) discard; }
  else if (ink > 3.5) color.rgb = color.a - color.rgb;
  else if (ink > 2.5) color.a = 0.0;
  else if (ink > 1.5) color.rgb = vec3(dot(color.rgb, vec3(0.3, 0.59, 0.11)));
  gl_FragColor = color * vColor;
}`;

/** Made without PixiJS's constructor: that opens a second WebGL context, only to ask it how exactly it counts. */
const program = () =>
  Object.assign(Object.create(GlProgram.prototype) as GlProgram, { vertex: VERTEX, fragment: FRAGMENT, _key: 0 });

let shader: Shader | undefined;

class PieceBatcher extends Batcher {
  readonly name = 'piece';
  readonly geometry = new BatchGeometry();
  readonly vertexSize = 6;
  readonly shader: Shader;

  constructor() {
    super({ maxTextures: TEXTURES });
    this.shader = shader ??= new Shader({
      glProgram: program(),
      resources: { batchSamplers: getBatchSamplersUniformGroup(TEXTURES) },
    });
  }

  packAttributes(piece: Piece, floats: Float32Array, ints: Uint32Array, at: number, textureId: number): void {
    const { positions, uvs, holder } = piece;
    const { a, b, c, d, tx, ty } = holder.groupTransform;
    const color = (Math.round(holder.groupAlpha * piece.alpha * 255) << 24) | piece.tint;
    const inkAndTexture = (textureId << 16) | piece.ink;
    for (let i = 0, to = at; i < piece.attributeSize * 2; i += 2, to += 6) {
      const x = positions[i]!;
      const y = positions[i + 1]!;
      floats[to] = a * x + c * y + tx;
      floats[to + 1] = b * x + d * y + ty;
      floats[to + 2] = uvs[i]!;
      floats[to + 3] = uvs[i + 1]!;
      ints[to + 4] = color;
      ints[to + 5] = inkAndTexture;
    }
  }

  packQuadAttributes(): void {} // there are only pieces
}

type Batchers = Record<number, Readonly<Record<string, Batcher>>>;

/** PixiJS's own batcher would come along for nothing, with a shader that nobody uses. */
export class PieceBatches extends BatcherPipe {
  override buildStart(instructions: InstructionSet): void {
    const batchers = (this as unknown as { _batchersByInstructionSet: Batchers })._batchersByInstructionSet;
    batchers[instructions.uid] ??= { default: new PieceBatcher() };
    super.buildStart(instructions);
  }
}
