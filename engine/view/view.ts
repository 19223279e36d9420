// Draws the stage. Nothing is drawn that the model does not have; nothing is copied that has not changed.

import { Container, Texture as PixiTexture, type TextureSource } from 'pixi.js';
import { attempt } from '../errors.ts';
import type { Box } from '../geometry.ts';
import { Label } from '../label.ts';
import { Mask } from '../mask.ts';
import { Node } from '../node.ts';
import type { SpriteFrame } from '../picture.ts';
import { Skeleton } from '../skeleton.ts';
import { Sprite } from '../sprite.ts';
import { stage } from '../stage.ts';
import { MotionStreak } from '../streak.ts';
import { paintFigure } from './figure.ts';
import { INK, Piece } from './piece.ts';
import { bring, pixelsOf, returns } from './pixels.ts';
import { rendererWith } from './renderer.ts';
import { layFrame, layStencil, layStreak } from './shapes.ts';
import { Cut, CutPipe, PiecesPipe, Shown } from './shown.ts';
import { Desk, Writing } from './writing.ts';

/** Pictures that nobody has shown for so long leave the card: players go from level to level, and each brings its own. */
const REST = { gcMaxUnusedTime: 15_000, gcFrequency: 5_000 };
/** They do so when something is drawn: a still picture is drawn anew so often. */
const TIDY_MS = 5_000;

/** Ends the browser's task here. Several short ones feel lighter than one in which the page stands still. */
const breathe = () => new Promise<void>(resolve => setTimeout(resolve));

export class View {
  readonly #renderer = rendererWith(PiecesPipe, CutPipe);
  readonly #desk = new Desk(this.#renderer);
  /** Turns design units into pixels. */
  readonly #screen = new Container();
  #root: Node | undefined;
  #frame = 0;
  #stale = true;
  /** Something is shown that the card may lack. */
  #hasNews = true;
  #drawnAt = 0;

  private constructor() {}

  /** The canvas should have its size already: another one later takes long. Fails where the device cannot draw with WebGL. */
  static async on(canvas: HTMLCanvasElement, background: string, pixelRatio: number): Promise<View> {
    const view = new View();
    const antialias = pixelRatio < 2; // small pixels hide the steps of an edge
    const { width, height } = canvas;
    await breathe();
    await view.#renderer.init({ canvas, width, height, background, antialias, skipExtensionImports: true, ...REST });
    await breathe();
    returns.add(() => void (view.#stale = true));
    canvas.addEventListener?.('webglcontextrestored', () => {
      view.#renderer.resetState(); // it believes that some pictures are still on the card
      view.redraw();
    });
    return view;
  }

  /** Follows the size of the canvas, in real pixels. The stage must fit already. */
  resize(width: number, height: number): void {
    this.#renderer.resize(width, height);
    const pixelsPerUnit = width / stage.width;
    this.#screen.scale.set(pixelsPerUnit);
    this.#stale = true;
    if (pixelsPerUnit === this.#desk.pixelsPerUnit) return; // only more or less to see, as when an address bar goes
    this.#desk.pixelsPerUnit = pixelsPerUnit;
    this.redraw();
  }

  /** Copies everything anew: the screen has changed, or a font has come. */
  redraw(): void {
    this.#desk.edition++;
    for (const node of stage.root.all()) node.changed();
    this.#stale = true;
    this.#hasNews = true;
  }

  /** Shows what has changed since the last call. A still picture costs next to nothing. */
  draw(): void {
    this.#copyChanges();
    this.#render();
  }

  /** The same, but the last picture stays until all that the next one shows is on the card. */
  drawWhole(): void {
    this.#copyChanges();
    if (this.#stale && this.#hasNews) this.#hasNews = !bring(sourcesIn(this.#screen), this.#renderer);
    if (!this.#stale || !this.#hasNews) this.#render();
  }

  #copyChanges(): void {
    this.#frame++;
    const changed = Node.takeChanged();
    if (this.#root !== stage.root) this.#begin(stage.root);
    for (const node of changed) attempt(() => this.#follow(node));
  }

  #render(): void {
    const now = performance.now();
    if (!this.#stale && now - this.#drawnAt < TIDY_MS) return;
    this.#stale = false;
    this.#drawnAt = now;
    this.#screen.y = this.#renderer.height;
    this.#renderer.render(this.#screen);
  }

  #begin(root: Node): void {
    for (const node of this.#root?.all() ?? []) forget(node);
    this.#root = root;
    this.#stale = true;
    this.#screen.removeChildren();
    this.#screen.addChild(this.#make(root));
  }

  /** What changes out of sight is copied, but nothing is drawn for it. */
  #follow(node: Node): void {
    const shown = node.drawn as Shown | undefined;
    this.#stale ||= isInSight(shown);
    if (!node.valid) forget(node);
    else if (shown) this.#copy(node, shown);
    else if (node.active && node.parent?.drawn) this.#order(node.parent, node.parent.drawn as Shown); // shown for the first time
    this.#stale ||= isInSight(node.drawn as Shown | undefined);
  }

  #make(node: Node): Shown {
    const shown = new Shown();
    node.drawn = shown;
    node.repaints = true;
    this.#copy(node, shown);
    return shown;
  }

  #copy(node: Node, shown: Shown): void {
    if (shown.frame === this.#frame) return;
    shown.frame = this.#frame;
    const isVisible = node.active && node.opacity > 0;
    this.#hasNews ||= isVisible && !shown.visible;
    shown.visible = isVisible;
    shown.alpha = node.opacity / 255;
    shown.position.set(node.x, -node.y);
    shown.scale.set(node.scaleX, node.scaleY);
    shown.angle = -node.angle;
    if (node.repaints && (node.components.length > 0 || shown.pieces.length > 0)) this.#paint(node, shown);
    node.repaints = false;
    shown.ceiling = node.drawnUnder?.drawn as Shown | undefined;
    if (shown.order !== node.children) this.#order(node, shown);
  }

  /** Children get what is drawn of them when they are first active, and keep it while they are hidden. */
  #order(node: Node, shown: Shown): void {
    shown.order = node.children;
    let place = 0;
    for (const child of node.children) {
      if (!child.valid || !(child.active || child.drawn)) continue;
      const drawn = (child.drawn as Shown | undefined) ?? this.#make(child);
      if (shown.children[place] !== drawn) {
        shown.addChildAt(drawn, Math.min(place, shown.children.length));
        this.#hasNews = true;
      }
      place++;
    }
    if (shown.children.length > place) shown.removeChildren(place);
  }

  #paint(node: Node, shown: Shown): void {
    const { width, height, color } = node;
    const box = { x: -node.anchorX * width, y: (node.anchorY - 1) * height, width, height };
    const { pieces } = shown;
    let used = 0;
    let cut: Mask | undefined;
    const next = () => {
      const piece = (pieces[used++] ??= new Piece(shown)).clear();
      piece.color = color;
      piece.alpha = 1;
      piece.ink = INK.plain;
      piece.blendMode = 'normal';
      return piece;
    };
    for (const part of node.components) {
      if (!part.enabled) continue;
      if (part instanceof Sprite) {
        if (part.frame) paintSprite(next(), part, part.frame, box);
      } else if (part instanceof Label) {
        const piece = next();
        piece.color = '#ffffff';
        piece.ink = INK.letters;
        shown.writing ??= new Writing(this.#desk);
        shown.writing.show(part, box, color, piece);
      } else if (part instanceof Skeleton) paintFigure(next, part);
      else if (part instanceof Mask) cut = part;
      else if (part instanceof MotionStreak && part.texture) {
        const piece = next();
        piece.texture = pixelsOf(part.texture);
        layStreak(piece, part.line);
      }
    }
    pieces.length = used;
    cutOut(shown, cut, box);
    shown.renew();
    for (const piece of shown.parts) {
      this.#hasNews ||= piece.texture !== piece.asked;
      piece.asked = piece.texture;
    }
  }
}

/** The pictures that are drawn. */
function sourcesIn(container: Container, found = new Set<TextureSource>()): Set<TextureSource> {
  if (!container.visible) return found;
  if (container instanceof Shown) for (const piece of container.parts) found.add(piece.texture.source);
  for (const child of container.children) sourcesIn(child, found);
  return found;
}

function isInSight(shown: Shown | undefined): boolean {
  for (let one: Container | null | undefined = shown; one; one = one.parent) if (!one.visible) return false;
  return shown !== undefined;
}

function forget(node: Node): void {
  (node.drawn as Shown | undefined)?.destroy();
  node.drawn = undefined;
}

function paintSprite(piece: Piece, { fill, share, grey, addsLight }: Sprite, frame: SpriteFrame, box: Box): void {
  piece.texture = pixelsOf(frame.texture);
  if (grey) piece.ink = INK.grey;
  else if (addsLight && !frame.texture.premultiplied) piece.ink = INK.light;
  layFrame(piece, frame, box, fill, share);
}

function cutOut(shown: Shown, mask: Mask | undefined, box: Box): void {
  if (shown.cut && shown.cut.inverted !== mask?.inverted) {
    shown.removeEffect(shown.cut);
    shown.cut = undefined;
  }
  if (!mask) return;
  if (!shown.cut) shown.addEffect((shown.cut = new Cut(shown, mask.inverted)));
  const shape = shown.cut.shape.clear();
  shape.texture = mask.kind === 'picture' && mask.frame ? pixelsOf(mask.frame.texture) : PixiTexture.WHITE;
  if (mask.kind === 'drawn') for (const each of mask.shapes) layStencil(shape, each);
  else if (mask.kind === 'picture' && mask.frame) layFrame(shape, mask.frame, box, 'stretched', 1);
  else layStencil(shape, { corner: { x: box.x, y: -box.y - box.height }, width: box.width, height: box.height });
}
