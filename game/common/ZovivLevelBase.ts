// Every level is a ZovivLevelBase: a playfield with its art and sounds, a title, two marks, and one result.

import { assets } from '../../engine/assets.ts';
import type { Point } from '../../engine/geometry.ts';
import { Node } from '../../engine/node.ts';
import type { Texture } from '../../engine/picture.ts';
import { copy } from '../../engine/prefab.ts';
import { Sprite } from '../../engine/sprite.ts';
import type { Touch } from '../../engine/touch.ts';
import { tween } from '../../engine/tween.ts';
import { LevelArt } from './level/art.ts';
import { enterNames } from './level/names.ts';
import { _addAssetsDef, _downloadSpriteFrame, _releaseCacheAudioAsset, giveBack, shared } from './level/store.ts';
import { levelEvents } from './levelEvents.ts';
import { shield, TOPMOST } from './shield.ts';

/** Pictures that come with the game itself. */
const BUILT_IN = 'resources/';
/** Sounds of earlier levels are let go at every sixth level. */
const LOADS_BEFORE_RELEASE = 5;

const MARK_GROWS_SECONDS = 0.25;
/** A mark is seen for this long before anything follows it. */
const MARK_SECONDS = 0.8;

/** Where a mark is shown: at a node, at a finger, or where the prefab has it. */
export type MarkPlace = Node | Touch | null | undefined;

export class ZovivLevelBase extends LevelArt {
  /** The level's tables; most levels read the entry under their id. */
  levelJSON: { readonly json: Readonly<Record<string, unknown>> } | undefined;
  /** The nodes of the playfield by name. */
  readonly dict = new Map<string, Node>();
  dgNode: Node | undefined;
  cwNode: Node | undefined;
  titleNode: Node | undefined;
  /** Whether the level counts down by itself. */
  useCountDown = false;
  #isEnd = false;
  #cover: Node | undefined;

  /** Somebody acts or speaks: what comes of the last touch is not settled yet. */
  get isBusy(): boolean {
    return false;
  }
  /** The level knows how it ends, though it may still be telling. */
  get isDecided(): boolean {
    return this.isEnd;
  }

  // ---- hooks, in the order of their first call (those of the art stand in LevelArt) -----------------

  /** Before anything is bound, named or loaded. */
  onLevelInitial(): void {}
  /** All nodes have their names; the art is on its way. */
  onLevelLoad(): void {}
  onLevelEnable(): void {}
  onLevelUpdate(_seconds: number): void {}
  onLevelDisable(): void {}
  onLevelDestory(): void {}

  // ---- life ----------------------------------------------------------------------------------------

  override onLoad(): void {
    this.onLevelInitial();
    this.#releaseOldSounds();
    this._installDafaultData();
    this._installLevelCWDGSprite();
    this._installNodesAsset();
    this._installNodeTree();
    this.onLevelLoad();
  }

  override onEnable(): void {
    this.onLevelEnable();
  }
  override update(seconds: number): void {
    this.onLevelUpdate(seconds);
  }
  override onDisable(): void {
    this.onLevelDisable();
  }

  override onDestroy(): void {
    this.closePipe();
    this.stopLevelAllSound();
    giveBack(this._loadedUrls);
    this._loadedUrls = [];
    this.onLevelDestory();
  }

  /** A level played again does not let sounds go, it only counts. */
  #releaseOldSounds(): void {
    const isOther = this.levelID !== shared.ZovivLevelBaseReleaseAudioL;
    if (shared.ZovivLevelBaseReleaseAudioC >= LOADS_BEFORE_RELEASE && isOther) {
      _releaseCacheAudioAsset();
      shared.ZovivLevelBaseReleaseAudioC = 0;
    } else shared.ZovivLevelBaseReleaseAudioC++;
    shared.ZovivLevelBaseReleaseAudioL = this.levelID;
  }

  _installDafaultData(): void {
    this.cwNode = this.node.child('cw');
    this.dgNode = this.node.child('dg');
    this.titleNode = this.node.child('title');
    for (const mark of [this.cwNode, this.dgNode]) if (mark) mark.active = false; // only prints of them are shown
  }

  _installNodeTree(): void {
    const game = this.node.child('game');
    if (!game) return;
    this.dict.set('game', game);
    enterNames(game, this.dict);
    const temp = this.node.child('temp');
    if (!temp) return;
    this.dict.set('temp', temp);
    enterNames(temp, this.dict);
  }

  /** A node that the level cannot do without. */
  named(name: string): Node {
    const node = this.dict.get(name);
    if (!node) throw new Error(`level ${this.levelID} has no node "${name}"`);
    return node;
  }

  // ---- marks ---------------------------------------------------------------------------------------

  _installLevelCWDGSprite(): void {
    this.#givePicture(this.cwNode, 'cw');
    this.#givePicture(this.dgNode, 'dg');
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
    const caches = shared.ZovivLevelBaseCaches;
    try {
      const texture = (caches.get(url) as Texture | undefined) ?? (await _downloadSpriteFrame(url));
      caches.set(url, texture);
      if (!mark.valid) return undefined;
      _addAssetsDef([url]);
      this._loadedUrls.push(url);
      return texture;
    } catch (error) {
      if (mark === this.cwNode) this.reportMissing(url, error);
      else console.warn(`level ${this.levelID} has no picture for its right mark:`, error);
      return undefined;
    }
  }

  /** Won: the host hears of it when `delay` seconds have passed and the mark has been seen. */
  playRight(target?: MarkPlace, delay = 0): void {
    this.#end(this.dgNode, target, delay, () => levelEvents.emit('game_success2'));
  }

  /** Lost for good. A loss that can be revived is `playErrorOnce` and an offer by `levelReviveHelper`. */
  playError(target?: MarkPlace, delay = 0): void {
    this.#end(this.cwNode, target, delay, () => levelEvents.emit('levelFailEvent', ''));
  }

  /** Only the mark. It comes at once, so that it answers the finger; a longer `delay` keeps it longer. */
  playErrorOnce(target?: MarkPlace, delay = 0): void {
    this.#stamp(this.cwNode, target, delay);
  }
  playRightOnce(target?: MarkPlace, delay = 0): void {
    this.#stamp(this.dgNode, target, delay);
  }

  /** Set by the first result; no second one follows. A level that revives itself sets it back. */
  get isEnd(): boolean {
    return this.#isEnd;
  }
  set isEnd(isEnd: boolean) {
    if (isEnd === this.#isEnd) return;
    this.#isEnd = isEnd;
    if (isEnd) this.#cover = shield(this.node);
    else this.#cover!.destroy(); // with the mark on it, and a result that has not been told yet
  }

  #end(mark: Node | undefined, target: MarkPlace, delay: number, tell: () => void): void {
    if (this.isEnd || !this.node.valid) return;
    const place = placeOf(target); // now: the node may be gone in a moment
    this.isEnd = true;
    const cover = this.#cover!;
    tween(cover)
      .wait(delay)
      .call(() => mark && print(mark, cover, place))
      .wait(MARK_SECONDS)
      .call(tell)
      .start();
  }

  #stamp(mark: Node | undefined, target: MarkPlace, seconds: number): void {
    if (!mark?.valid) return;
    const shown = print(mark, this.node, placeOf(target));
    tween(shown)
      .wait(Math.max(MARK_SECONDS, seconds))
      .to(0.15, { opacity: 0 })
      .call(() => shown.destroy())
      .start();
  }
}

const placeOf = (target: MarkPlace): Point | undefined =>
  target instanceof Node ? target.worldPosition : target ? target.at : undefined;

/** Several prints of one mark can be seen at once. */
function print(mark: Node, on: Node, place: Point | undefined): Node {
  const shown = on.add(copy(mark));
  if (place) shown.worldPosition = place;
  Object.assign(shown, { active: true, zIndex: TOPMOST, scaleX: 0, scaleY: 0 });
  tween(shown).to(MARK_GROWS_SECONDS, { scaleX: mark.scaleX, scaleY: mark.scaleY }, 'backOut').start();
  return shown;
}
