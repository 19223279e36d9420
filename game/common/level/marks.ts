import { assets } from '../../../engine/assets.ts';
import type { Point } from '../../../engine/geometry.ts';
import { Node } from '../../../engine/node.ts';
import type { Texture } from '../../../engine/picture.ts';
import { copy } from '../../../engine/prefab.ts';
import { Sprite } from '../../../engine/sprite.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { levelEvents } from '../levelEvents.ts';
import { shield, TOPMOST } from '../shield.ts';
import { switches } from '../switches.ts';
import { insideLevel } from '../window.ts';
import type { LevelArt } from './art.ts';
import { _downloadSpriteFrame } from './store.ts';

/** Pictures that come with the game itself. */
const BUILT_IN = 'resources/';
const MARK_GROWS_SECONDS = 0.25;
/** A mark is seen for this long before anything follows it. */
const MARK_SECONDS = 0.8;

/** Where a mark is shown: at a node, at a finger, or where the prefab has it. */
export type MarkPlace = Node | Touch | null | undefined;

/** The part of a level that its marks need. */
interface Marked {
  readonly node: Node;
  readonly levelID: number;
  readonly cwNode: Node | undefined;
  readonly dgNode: Node | undefined;
}

/** The marks for right and wrong, and the one result of a level. */
export class LevelMarks {
  readonly #level: Marked;
  readonly #art: LevelArt;
  #isEnd = false;
  #cover: Node | undefined;

  constructor(level: Marked, art: LevelArt) {
    this.#level = level;
    this.#art = art;
  }

  _installLevelCWDGSprite(): void {
    this.#givePicture(this.#level.cwNode, 'cw');
    this.#givePicture(this.#level.dgNode, 'dg');
  }

  async #givePicture(mark: Node | undefined, name: 'cw' | 'dg'): Promise<void> {
    if (!mark) return;
    const texture = await assets
      .texture(`${BUILT_IN}vulko_qiv/level/${name}.png`)
      .catch(() => this.#sharedPicture(mark, `texture/common/${name}`));
    const sprite = mark.get(Sprite);
    if (texture && sprite && mark.valid) sprite.frame = { texture };
  }

  async #sharedPicture(mark: Node, url: string): Promise<Texture | undefined> {
    const caches = switches.ZovivLevelBaseCaches;
    try {
      const texture = (caches.get(url) as Texture | undefined) ?? (await _downloadSpriteFrame(url));
      caches.set(url, texture);
      if (!mark.valid) return undefined;
      this.#art.keep(url);
      return texture;
    } catch (error) {
      if (mark === this.#level.cwNode) this.#art.reportMissing(url, error);
      else console.warn(`level ${this.#level.levelID} has no picture for its right mark:`, error);
      return undefined;
    }
  }

  /** Won: the host keeps it at once, and shows it when `delay` seconds have passed and the mark has been seen. */
  playRight(target?: MarkPlace, delay = 0): void {
    const isWon = this.#end(this.#level.dgNode, target, delay, () => levelEvents.emit('game_success2'));
    if (isWon) levelEvents.emit('level_won');
  }

  /** Lost for good. A loss that can be revived is `playErrorOnce` and an offer by `levelReviveHelper`. */
  playError(target?: MarkPlace, delay = 0): void {
    this.#end(this.#level.cwNode, target, delay, () => levelEvents.emit('levelFailEvent', ''));
  }

  /** Only the mark. It comes at once, so that it answers the finger; a longer `delay` keeps it longer. */
  playErrorOnce(target?: MarkPlace, delay = 0): void {
    this.#stamp(this.#level.cwNode, target, delay);
  }
  playRightOnce(target?: MarkPlace, delay = 0): void {
    this.#stamp(this.#level.dgNode, target, delay);
  }

  /** Set by the first result; no second one follows. A level that revives itself sets it back. */
  get isEnd(): boolean {
    return this.#isEnd;
  }
  set isEnd(isEnd: boolean) {
    if (isEnd === this.#isEnd) return;
    this.#isEnd = isEnd;
    if (isEnd) this.#cover = shield(this.#level.node);
    else this.#cover!.destroy(); // with the mark on it, and a result that has not been told yet
  }

  /** False after the first result. */
  #end(mark: Node | undefined, target: MarkPlace, delay: number, tell: () => void): boolean {
    if (this.isEnd || !this.#level.node.valid) return false;
    const place = placeOf(target); // now: the node may be gone in a moment
    this.isEnd = true;
    const cover = this.#cover!;
    tween(cover)
      .wait(delay)
      .call(() => mark && print(mark, cover, place))
      .wait(MARK_SECONDS)
      .call(tell)
      .start();
    return true;
  }

  #stamp(mark: Node | undefined, target: MarkPlace, seconds: number): void {
    if (!mark?.valid) return;
    const shown = print(mark, this.#level.node, placeOf(target));
    tween(shown)
      .wait(Math.max(MARK_SECONDS, seconds))
      .to(0.15, { opacity: 0 })
      .call(() => shown.destroy())
      .start();
  }
}

const placeOf = (target: MarkPlace): Point | undefined =>
  target instanceof Node ? target.worldPosition : target ? target.at : undefined;

/** The nearest place where all of a mark is seen. */
const inSight = (place: Point, { width, height, scaleX, scaleY }: Node): Point =>
  insideLevel(place, (width * Math.abs(scaleX)) / 2, (height * Math.abs(scaleY)) / 2);

/** Several prints of one mark can be seen at once. */
function print(mark: Node, on: Node, place: Point | undefined): Node {
  const shown = on.add(copy(mark));
  if (place) shown.worldPosition = inSight(place, mark);
  Object.assign(shown, { active: true, zIndex: TOPMOST, scaleX: 0, scaleY: 0 });
  tween(shown).to(MARK_GROWS_SECONDS, { scaleX: mark.scaleX, scaleY: mark.scaleY }, 'backOut').start();
  return shown;
}
