import { clock } from '../../../engine/clock.ts';
import type { SkeletonData } from '../../../engine/figure/data.ts';
import type { Node } from '../../../engine/node.ts';
import type { Insets, SpriteFrame, Texture } from '../../../engine/picture.ts';
import { notices } from '../../services/notices.ts';
import { retry } from '../../services/retry.ts';
import { levelEvents } from '../levelEvents.ts';
import { switches } from '../switches.ts';
import { type AssetRequest, type AssetType, findRequests } from './names.ts';
import type { SpriteAtlas } from './sprite-sheet.ts';
import {
  _addAssetsDef,
  _releaseCacheSpineAsset,
  _releaseCacheTextureAsset,
  download,
  giveBack,
  type Texts,
} from './store.ts';

const PIPE_WIDTH = 20;
/** Unused pictures and figures are let go at every sixth level. */
const LOADS_BEFORE_RELEASE = 5;
const UNMARKED = 99;

interface PipeEntry {
  readonly url: string;
  readonly assetType: AssetType;
  /** After the download, whether it went well or not. */
  readonly complete: () => void;
}

/** A file, and everything on the playfield that waits for it. */
interface Wanted {
  readonly url: string;
  readonly assetType: AssetType;
  readonly list: readonly AssetRequest[];
  readonly seq: number;
}

/** The part of a level that its art needs, and the hooks that it calls. */
interface Pictured {
  readonly node: Node;
  readonly levelID: number;
  readonly ownFolder: string;
  readonly preloadAsset: boolean;
  readonly texts: Texts;
  playMusic(): void;
  onLevelAssetsLoaded(file: string): void;
  onLevelImportantReady(): void;
  onAssetLoadedAllFinishHandle(): void;
  onLevelAllAssetsLoaded(): void;
  onLevelReady(): void;
  onLevelReadyOnEditor(): void;
}

/** Fills the empty pictures, figures and masks of a level's playfield, the important ones first. */
export class LevelArt {
  readonly #level: Pictured;
  /** Being downloaded now. Gone when the level is gone. */
  _loadAssetPipe: PipeEntry[] | undefined = [];
  _loadAssetPipeList: PipeEntry[] = [];
  _loadAssetPipeMax = PIPE_WIDTH;
  _loadAssetCount = 0;
  _loadAssetTotal = 0;
  _loadImportantAssetCount = 0;
  _loadImportantAssetTotal = 0;
  /** 1: each file is put in its place when it arrives. 2: all of them together. */
  _assetAssignmentType: 1 | 2 = 1;
  _assetAssignmentList: readonly Wanted[] = [];
  _assetLoadTimer: (() => void) | undefined;
  _assetImportLoadTimer: (() => void) | undefined;
  /** Files that this level needs of the shared store. */
  _loadedUrls: string[] = [];
  #wanted: readonly Wanted[] = [];
  /** Neither there nor missing yet. */
  #awaited: readonly Wanted[] = [];
  #isHidden = false;
  /** The sign that something is on its way. */
  #rest = () => {};

  constructor(level: Pictured) {
    this.#level = level;
  }

  _installNodesAsset(): void {
    const wanted = this.#wantedFiles();
    const important = wanted.filter(({ seq }) => seq === 1).length;
    this._loadAssetTotal = wanted.length;
    this._loadImportantAssetTotal = important;
    if (important > 0) this._loadAssetPipeMax = important;
    if (this._assetAssignmentType === 2) this._assetAssignmentList = wanted;

    this._loadedUrls = wanted.map(({ url }) => url);
    _addAssetsDef(this._loadedUrls);
    if (switches.ZovivLevelBaseReleaseAssetC++ >= LOADS_BEFORE_RELEASE) {
      _releaseCacheTextureAsset();
      _releaseCacheSpineAsset();
      switches.ZovivLevelBaseReleaseAssetC = 0;
    }

    if (wanted.length === 0 || !this.#level.preloadAsset) this._handleAssetLoadFinish('', false);
    this.#wanted = wanted;
    this.#awaited = wanted.filter(({ url }) => !switches.ZovivLevelBaseCaches.has(url));
    this._loadAndSetNodesAsset(wanted);
    if (this.#awaited.length > 0 && this.#level.preloadAsset) this.#hide();
  }

  /** A level is seen when everything is there that it opens with. What comes later in it may come later. */
  #hide(): void {
    this.#isHidden = true;
    this.#level.node.opacity = 0;
    this.#rest = notices.root?.showBusy() ?? this.#rest;
    this.#nextTurn(() => this.#reveal()); // by then the level has put away what it doesn't open with
  }

  /** A level that fades in by itself has nothing to show before but its count. */
  #reveal(): void {
    const areSeen = (files: readonly Wanted[]) =>
      files.some(({ list }) => list.some(({ target }) => this.#isInSight(target.node)));
    const isEmpty = this.#awaited.length > 0 && !areSeen(this.#wanted);
    if (!this.#isHidden || isEmpty || areSeen(this.#awaited)) return;
    this.#isHidden = false;
    this.#level.node.opacity = 255;
  }

  #isInSight(node: Node): boolean {
    for (let one: Node | undefined = node; one && one !== this.#level.node; one = one.parent)
      if (!one.active || one.opacity === 0) return false;
    return true;
  }

  _getNodesAssetInfo(): Map<string, AssetRequest[]> {
    const game = this.#level.node.child('game');
    return game ? findRequests(game, this.#level.ownFolder) : new Map();
  }

  #wantedFiles(): Wanted[] {
    const wanted = [...this._getNodesAssetInfo()].map(([url, list]) => {
      const seq = list.find(request => request.seq)?.seq ?? UNMARKED;
      return { url, assetType: list[0]!.assetType, list, seq };
    });
    return wanted.sort((a, b) => a.seq - b.seq);
  }

  _loadAndSetNodesAsset(wanted: readonly Wanted[]): void {
    for (const { url, assetType, list } of wanted) {
      const finish = () => {
        this.#awaited = this.#awaited.filter(other => other.url !== url);
        if (this._assetAssignmentType === 1) this._setNodesAsset(url, list);
        this._handleAssetLoadFinish(
          url.slice(url.lastIndexOf('/') + 1),
          list.some(request => request.seq === 1),
        );
        this.#reveal();
      };
      if (switches.ZovivLevelBaseCaches.has(url)) finish();
      else this._pushAssetToLoadHandle(url, assetType, finish);
    }
  }

  // ---- the pipe ----------------------------------------------------------------------------------

  _pushAssetToLoadHandle(url: string, assetType: AssetType, complete: () => void): void {
    this._loadAssetPipeList.push({ url, assetType, complete });
    this._assetLoadHandle();
  }

  /** Starts as many downloads as the pipe has room for. */
  _assetLoadHandle(): void {
    while (this._loadAssetPipe && this._loadAssetPipe.length < this._loadAssetPipeMax) {
      const entry = this._loadAssetPipeList.shift();
      if (!entry) return;
      this._loadAssetPipe.push(entry);
      this.#load(entry);
    }
  }

  async #load(entry: PipeEntry): Promise<void> {
    const { url, assetType, complete } = entry;
    const caches = switches.ZovivLevelBaseCaches;
    try {
      if (!caches.has(url)) caches.set(url, await download(url, assetType, this.#level.texts));
    } catch (error) {
      this.reportMissing(url, error);
      this.#askAgain(url, assetType);
    }
    if (!this._loadAssetPipe) return;
    this._loadAssetPipe = this._loadAssetPipe.filter(other => other !== entry);
    complete();
    if (this._loadImportantAssetTotal === 0) this._assetLoadHandle();
  }

  /** The level goes on without the file. When it comes after all, it is put in its place. */
  async #askAgain(url: string, assetType: AssetType): Promise<void> {
    const isWanted = () => this._loadAssetPipe !== undefined;
    const asset = await retry(() => download(url, assetType, this.#level.texts), isWanted).catch(() => undefined);
    if (!asset || !isWanted()) return;
    switches.ZovivLevelBaseCaches.set(url, asset);
    for (const { url: other, list } of this.#wanted) if (other === url) this._setNodesAsset(url, list);
  }

  /** Nobody misses a file of a level that he has left. */
  reportMissing(url: string, error: unknown): void {
    if (!this._loadAssetPipe) return;
    console.warn(`level ${this.#level.levelID} goes on without "${url}":`, error);
    levelEvents.emit('game_asset_download_fail');
  }

  _handleAssetLoadFinish(file: string, important: boolean): void {
    this._loadAssetCount++;
    if (important) this._loadImportantAssetCount++;
    this.#level.onLevelAssetsLoaded(file);

    if (this._loadImportantAssetTotal > 0 && this._loadImportantAssetCount >= this._loadImportantAssetTotal) {
      this._loadAssetPipeMax = PIPE_WIDTH;
      this._loadImportantAssetTotal = 0;
      this._handleAssetAssignment();
      this._assetImportLoadTimer = this.#nextTurn(() => this.#level.onLevelImportantReady());
    }
    const complete = this._loadAssetCount >= this._loadAssetTotal || !this.#level.preloadAsset;
    if (!complete || this._assetLoadTimer) return;
    this.#rest();
    this._assetLoadTimer = this.#nextTurn(() => {
      this._handleAssetAssignment();
      this.#level.playMusic();
      this.#level.onAssetLoadedAllFinishHandle();
      this.#level.onLevelAllAssetsLoaded();
      this.#level.onLevelReady();
      if (switches.inEditor) this.#level.onLevelReadyOnEditor();
    });
  }

  #nextTurn(act: () => void): () => void {
    return clock.after(0, () => {
      if (this.#level.node.valid) act();
    });
  }

  /** This level needs the file as well, as long as it is there. */
  keep(url: string): void {
    _addAssetsDef([url]);
    this._loadedUrls.push(url);
  }

  /** The level is gone: nothing that still arrives concerns it. */
  close(): void {
    this.#rest();
    this._loadAssetPipe = undefined;
    this._loadAssetPipeList = [];
    this._assetLoadTimer?.();
    this._assetImportLoadTimer?.();
    giveBack(this._loadedUrls);
    this._loadedUrls = [];
  }

  // ---- putting things in their places ------------------------------------------------------------

  _handleAssetAssignment(): void {
    if (this._assetAssignmentType !== 2) return;
    const here = this._assetAssignmentList.filter(({ url }) => switches.ZovivLevelBaseCaches.has(url));
    this._assetAssignmentList = this._assetAssignmentList.filter(wanted => !here.includes(wanted));
    for (const { url, list } of here) this._setNodesAsset(url, list);
  }

  _setNodesAsset(url: string, requests: readonly AssetRequest[]): void {
    const asset = switches.ZovivLevelBaseCaches.get(url);
    if (!asset) return;
    for (const request of requests) {
      if (!request.target.node.valid) continue;
      if (request.ct === 'SP_SKELETON') setFigure(request, asset as SkeletonData);
      else if (request.ct === 'MASK') setMask(request, asset as Texture | SpriteAtlas);
      else if (request.ct === 'MOTIONSTREAK') setStreak(request, asset as Texture | SpriteAtlas);
      else setPicture(request, asset as Texture | SpriteAtlas);
    }
  }
}

type RequestOf<K extends AssetRequest['ct']> = Extract<AssetRequest, { ct: K }>;

function setPicture({ target, extra }: RequestOf<'SPRITE'>, asset: Texture | SpriteAtlas): void {
  const isSheet = 'frames' in asset;
  const frame = extra.textureName === undefined ? whole(asset) : isSheet && asset.frames.get(extra.textureName);
  if (!frame) {
    console.warn(`"${target.node.name}" stays empty: its sheet has no "${extra.textureName}"`);
    return;
  }
  if (target.addsLight || (extra.nsgrid?.length === 1 && extra.nsgrid[0] === 'one')) {
    target.addsLight = true;
    frame.texture.premultiplied = true;
  }
  target.frame = _handleSpriteFrameNSGrid(frame, extra.nsgrid);
}

function setMask({ target, extra }: RequestOf<'MASK'>, asset: Texture | SpriteAtlas): void {
  const frame = whole(asset);
  target.node.width = frame.texture.width;
  target.node.height = frame.texture.height;
  target.frame = _handleSpriteFrameNSGrid(frame, extra.nsgrid);
}

function setStreak({ target }: RequestOf<'MOTIONSTREAK'>, asset: Texture | SpriteAtlas): void {
  const { texture } = whole(asset);
  target.node.width = texture.width;
  target.node.height = texture.height;
  target.texture = texture;
}

function setFigure({ target, extra }: RequestOf<'SP_SKELETON'>, data: SkeletonData): void {
  target.data = data;
  target.skin = extra.skinName || 'default';
  const first = extra.animationName || target.animations[0];
  // An animation that the level has asked for meanwhile goes on: somebody may wait for its end.
  if (first && !target.current) target.play(first, target.loop);
}

const whole = (asset: Texture | SpriteAtlas): SpriteFrame => ({ texture: 'frames' in asset ? asset.texture : asset });

/** The frame with edges that keep their size. Anything but four numbers leaves it as it is. */
export function _handleSpriteFrameNSGrid(frame: SpriteFrame, nsgrid: readonly string[] = []): SpriteFrame {
  const sizes = nsgrid.map(Number);
  if (sizes.length !== 4 || sizes.some(Number.isNaN)) return frame;
  const [left, right, top, bottom] = sizes as [number, number, number, number];
  return { ...frame, insets: { left, right, top, bottom } satisfies Insets };
}
