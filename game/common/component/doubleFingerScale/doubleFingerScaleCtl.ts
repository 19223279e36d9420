import { Component } from '../../../../engine/component.ts';
import { boxAround, distance, type Point } from '../../../../engine/geometry.ts';
import type { Node } from '../../../../engine/node.ts';
import { fingers, TOUCH_KINDS, type Touch } from '../../../../engine/touch.ts';
import { tween } from '../../../../engine/tween.ts';

/** Calls that a level may want from the gestures: it defines those that it needs. */
interface MapWatcher {
  /** A first finger is down. */
  singleTouchCb?(): void;
  /** The map was zoomed a little. */
  imgScaleCb?(): void;
  /** The map was moved a little. */
  touchMoveCb?(): void;
  /** The last finger was lifted. */
  touchEndCb?(): void;
}

const middle = (a: Point, b: Point): Point => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });
const clamp = (value: number, a: number, b: number) => Math.min(Math.max(value, Math.min(a, b)), Math.max(a, b));

/** So far from the middle, as a share of the width, no button of the game lies over the picture. */
const CLEAR = 0.32;
/** The mouse wheel zooms so much with each unit. */
const WHEEL_RATE = 0.002;

/**
 * Explores a picture larger than its view: two fingers or the mouse wheel zoom it,
 * one finger moves it. Sits on the view; taps still reach what lies in the picture.
 */
export class doubleFingerScaleCtl extends Component {
  /** The scale that `resetMap` gives. */
  defaultScaling = 1;
  minScale = 1;
  maxScale = 2;
  /** How far one finger goes before the picture follows it: taps tremble. */
  moveOffset = 10;
  /** Above 1 the picture grows faster than the fingers part. */
  fingerIncreaseRate = 1;
  /** Whether the picture begins at `defaultScaling`, and not as the scene has it. */
  startResetMapBool = false;
  /** Whether the picture always covers its view, or stays inside it when it is smaller. */
  isStrict = true;
  /** While a level drags something across the picture, the picture stays where it is. */
  locked = false;
  #map: Node | undefined;
  #fingers = new Map<number, Point>();
  #moving = false;
  /** Where the picture was when the finger came down. */
  #from: Point = { x: 0, y: 0 };
  readonly #restPlaces = new WeakMap<Node, Point>();

  /** The picture. */
  get map(): Node | undefined {
    return this.#map;
  }
  set map(map: Node | undefined) {
    this.#map = map;
    if (map && !this.#restPlaces.has(map)) this.#restPlaces.set(map, map.position);
  }

  /** The finger has moved the picture, and not only trembled. */
  get hasMoved(): boolean {
    return this.#map?.valid === true && distance(this.#map.position, this.#from) > this.moveOffset;
  }

  override start(): void {
    if (this.startResetMapBool) this.resetMap();
  }

  override onEnable(): void {
    this.node.on('touchStart', this.#down, this);
    this.node.on('touchMove', this.#move, this);
    this.node.on('touchEnd', this.#up, this);
    this.node.on('touchCancel', this.#up, this);
  }
  override onDisable(): void {
    for (const kind of TOUCH_KINDS) this.node.off(kind, undefined, this);
    this.#fingers.clear();
  }

  /** As a new scene begins: where the prefab has the picture, at `defaultScaling`. */
  resetMap(): void {
    const { map } = this;
    if (!map) return;
    map.scale = this.defaultScaling;
    map.position = this.#restPlaces.get(map)!;
    this.#cover(map);
  }

  /**
   * Brings something in the picture to the middle of the view, or as near as the picture reaches. False when it is seen already, and not under a button.
   */
  show(thing: Node, seconds = 0): boolean {
    const { map, node } = this;
    const place = thing.worldMiddle;
    const isClear = Math.abs(node.toLocal(place).x) < CLEAR * node.width;
    if (!map?.valid || (isClear && node.holds(place))) return false;
    const from = map.position;
    this.#shift(map, place, node.worldMiddle);
    this.#cover(map);
    const to = map.position;
    map.position = from;
    tween(map).to(seconds, to).start();
    return true;
  }

  /** So large, around something in the picture, or around its middle. */
  zoomTo(scale: number, thing?: Node): void {
    const { map, node } = this;
    if (!map?.valid) return;
    const held = thing && map.toLocal(thing.worldMiddle);
    map.scale = clamp(scale, this.minScale, this.maxScale);
    if (held) this.#shift(map, map.toWorld(held), node.worldMiddle);
    this.#cover(map);
  }

  /** Moves the picture a little, as far as it reaches. */
  push(x: number, y: number): void {
    const { map } = this;
    if (!map?.valid) return;
    map.position = { x: map.x + x, y: map.y + y };
    this.#cover(map);
  }

  /** The mouse wheel over a place of the view. */
  turnWheel(_x: number, y: number, place: Point): void {
    const { map } = this;
    if (!map?.valid || this.locked) return;
    this.#zoom(map, Math.exp(-y * WHEEL_RATE), place, place);
    this.#tell('imgScaleCb');
  }

  #down(touch: Touch): void {
    for (const id of [...this.#fingers.keys()]) if (!fingers.isDown(id)) this.#fingers.delete(id); // its thing has gone
    this.#fingers.set(touch.id, touch.at);
    if (this.#fingers.size > 1) return;
    this.#moving = false;
    this.#from = this.#map?.position ?? this.#from;
    this.#tell('singleTouchCb');
  }

  #up(touch: Touch): void {
    if (this.#fingers.delete(touch.id) && this.#fingers.size === 0) this.#tell('touchEndCb');
  }

  #move(touch: Touch): void {
    const { map } = this;
    const before = this.#fingers.get(touch.id);
    if (!before) return;
    this.#fingers.set(touch.id, touch.at);
    if (!map?.valid || this.locked) return;
    const other = [...this.#fingers].find(([id]) => id !== touch.id)?.[1];
    if (other) {
      const factor = distance(touch.at, other) / Math.max(1, distance(before, other));
      this.#zoom(map, factor ** this.fingerIncreaseRate, middle(before, other), middle(touch.at, other));
      this.#moving = true;
      this.#tell('imgScaleCb');
    } else if (this.#moving || distance(touch.startAt, touch.at) > this.moveOffset) {
      this.#moving = true;
      this.#shift(map, before, touch.at);
      this.#cover(map);
      this.#tell('touchMoveCb');
    }
  }

  /** Keeps the place between the fingers between them. */
  #zoom(map: Node, factor: number, before: Point, now: Point): void {
    const held = map.toLocal(before);
    map.scale = clamp(map.scale * factor, this.minScale, this.maxScale);
    this.#shift(map, map.toWorld(held), now);
    this.#cover(map);
  }

  /** Moves the map as a finger that went from one place on the screen to another. */
  #shift(map: Node, from: Point, to: Point): void {
    const [a, b] = [map.parent!.toLocal(from), map.parent!.toLocal(to)];
    map.position = { x: map.x + b.x - a.x, y: map.y + b.y - a.y };
  }

  #cover(map: Node): void {
    if (!this.isStrict) return;
    const view = boxAround(this.node.worldCorners().map(corner => map.parent!.toLocal(corner)));
    const [width, height] = [map.width * map.scaleX, map.height * map.scaleY];
    const [left, bottom] = [map.anchorX * width, map.anchorY * height];
    map.position = {
      x: clamp(map.x, view.x + left, view.x + view.width - width + left),
      y: clamp(map.y, view.y + bottom, view.y + view.height - height + bottom),
    };
  }

  /** Tells the nearest component that wants to know, from here up to the level. */
  #tell(gesture: keyof MapWatcher): void {
    let watcher: (Component & MapWatcher) | undefined;
    for (let node: Node | undefined = this.node; node && !watcher; node = node.parent) {
      watcher = node.components.find(part => gesture in part);
    }
    watcher?.[gesture]?.();
  }
}
