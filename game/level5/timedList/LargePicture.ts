import { boxesMeet, distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { doubleFingerScaleCtl } from '../../common/component/doubleFingerScale/doubleFingerScaleCtl.ts';

const SEEN_SECONDS = 0.8;
const NEARER_SECONDS = 0.6;
/** So near to the edge of the window a carried card pushes the picture on, so fast, after so long. */
const EDGE = { units: 46, speed: 520, waits: 0.25 } as const;
const RIM = 14;
const TURN_SECONDS = 0.3;
/** So far a page is pushed before the next one comes. */
const PUSHED = 60;
/** Words on a picture can still be read when it is so small. */
const READABLE = 0.71;
/** Smaller, a picture shows nothing. */
const SEEN_AT_ALL = 0.4;

/** A picture larger than its window: two fingers zoom it, one moves it, and so does a card that is held at its edge. */
export class LargePicture {
  #atEdge = 0;

  constructor(
    readonly view: doubleFingerScaleCtl,
    map: Node,
    /** Shows which place lies under a card. */
    readonly aim: Node,
    /** The buttons, where the picture consists of pages. */
    readonly turners: readonly (Node | undefined)[] = [],
  ) {
    view.map = map;
    if (turners[0]) this.#show(0, 0);
  }

  // ---- pages ---------------------------------------------------------------------------------------

  /** The page that is seen, from 0. */
  #page = 0;
  get #pages(): number {
    return Math.round(this.view.map!.width / this.view.node.width);
  }
  #place(page: number): number {
    return ((this.#pages - 1) / 2 - page) * this.view.node.width;
  }
  #show(page: number, seconds = TURN_SECONDS): void {
    this.#page = Math.max(0, Math.min(this.#pages - 1, page));
    const [before, after] = this.turners;
    if (before) before.active = this.#page > 0;
    if (after) after.active = this.#page < this.#pages - 1;
    tween(this.view.map!)
      .to(seconds, { x: this.#place(this.#page) }, 'quadOut')
      .start();
  }
  turn(way: number): void {
    this.#show(this.#page + way);
  }
  /** Shows the next page to players who have pushed one aside. False when none was pushed. */
  settle(): boolean {
    const pushed = this.turners[0] ? this.view.map!.x - this.#place(this.#page) : 0;
    if (pushed !== 0) this.#show(this.#page + (Math.abs(pushed) > PUSHED ? -Math.sign(pushed) : 0));
    return pushed !== 0;
  }

  /** A part of it lies outside the window. */
  get isCut(): boolean {
    const { map, minScale } = this.view;
    return !this.turners[0] && map!.scaleX > minScale * 1.2;
  }
  /** The loupe changes between the whole and the part that was seen before. */
  change(): void {
    const { map, maxScale } = this.view;
    const { x, y } = map!;
    if (this.isCut) {
      this.#nearer = { x, y };
      this.showAll();
    } else
      tween(map!)
        .to(TURN_SECONDS, { scaleX: maxScale, scaleY: maxScale, ...(this.#nearer ?? this.#top) }, 'sineInOut')
        .start();
  }
  #nearer: Point | undefined;
  /** The upper end, as near as it comes. */
  get #top(): Point {
    const { map, maxScale, node } = this.view;
    return { x: 0, y: Math.min(0, (node.height - map!.height * maxScale) / 2) };
  }

  /** The whole is seen first, at least as long as something is `said`; if it is too small to be read, its upper end comes nearer. */
  async open(said?: Promise<void>): Promise<void> {
    const { view } = this;
    if (this.turners[0] || view.defaultScaling === 1) return; // it fills its window
    const map = view.map!;
    view.resetMap();
    if (view.defaultScaling >= READABLE) return;
    const scale = view.maxScale;
    await said;
    await tween(map)
      .wait(SEEN_SECONDS)
      .to(NEARER_SECONDS, { scaleX: scale, scaleY: scale, ...this.#top }, 'sineInOut')
      .start()
      .done();
  }

  /** Back to the whole, unless that consists of pages or is too long to be seen at once. */
  async showAll(): Promise<void> {
    const { map, defaultScaling } = this.view;
    if (this.turners[0] || defaultScaling < SEEN_AT_ALL) return;
    const whole = { scaleX: defaultScaling, scaleY: defaultScaling, x: 0, y: 0 };
    await tween(map!).to(NEARER_SECONDS, whole, 'sineInOut').start().done();
  }

  /** A place that `isMeant` where the card is now shows it. */
  follow(
    thing: Node | undefined,
    places: readonly Node[],
    seconds: number,
    isMeant: (place: Node, at: Point) => boolean = () => true,
  ): void {
    const under = thing && this.placeUnder(thing, places);
    const place = under && isMeant(under, thing.worldPosition) ? under : undefined;
    this.aim.active = place !== undefined;
    if (place) {
      const { width, height, scaleX, scaleY, worldPosition } = place;
      Object.assign(this.aim, { width: width * scaleX + RIM, height: height * scaleY + RIM, worldPosition });
    }
    if (thing) this.#push(thing, seconds);
  }

  /** The nearest of the places that wait below a card. */
  placeUnder(thing: Node, places: readonly Node[]): Node | undefined {
    const box = thing.worldBox();
    const away = (place: Node) => distance(thing.worldPosition, place.worldPosition);
    return places
      .filter(place => !place.active && boxesMeet(box, place.worldBox()))
      .sort((one, other) => away(one) - away(other))[0];
  }

  #push(thing: Node, seconds: number): void {
    const { node } = this.view;
    const { x, y } = node.toLocal(thing.worldPosition);
    const [right, up] = [node.width / 2 - EDGE.units, node.height / 2 - EDGE.units];
    const isInside = Math.abs(y) < node.height / 2; // below lies the list
    const [across, along] = [Math.abs(x) > right ? Math.sign(x) : 0, Math.abs(y) > up ? Math.sign(y) : 0];
    this.#atEdge = isInside && (across || along) ? this.#atEdge + seconds : 0;
    const way = EDGE.speed * seconds;
    if (this.#atEdge > EDGE.waits) this.view.push(-across * way, -along * way);
  }
}
