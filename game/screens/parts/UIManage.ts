import { clock } from '../../../engine/clock.ts';
import { attempt } from '../../../engine/errors.ts';
import type { Node } from '../../../engine/node.ts';
import type { Prefab } from '../../../engine/prefab.ts';
import { BlockInput } from '../../../engine/touch.ts';
import { type BundleName, loadPrefab } from '../../common/bundle.ts';
import { shield } from '../../common/shield.ts';
import { loadPatiently } from '../../services/patience.ts';
import { uiPath } from './uiPathManage.ts';

type ScreenRecord = object;

/** A screen is told what it is about right after it was made. */
interface Screen {
  initData?(record: ScreenRecord): void;
}

type Shown = (node: Node) => void;

/** A screen that has just come into sight takes no touch for so long: the second tap was meant for what was there. */
const REST_SECONDS = 0.45;

function rest(screen: Node): void {
  const cover = shield(screen);
  clock.after(REST_SECONDS * 1000, () => cover.destroy());
}

/** Coins that fly over a screen hide none of it. */
const coversOthers = (screen: Node) => screen.all().some(node => node.get(BlockInput));

/** Shows screens by their names. There is one of each at most, however often the player taps. */
export class UIManage {
  static #instance: UIManage | undefined;
  static GetInstance(): UIManage {
    UIManage.#instance ??= new UIManage();
    return UIManage.#instance;
  }

  readonly m_path = '/prefab/';
  readonly m_uiList = new Map<string, Node>();
  readonly m_loading = new Set<string>();
  /** Screens come back often, so their prefabs stay. */
  readonly m_prefabList = new Map<string, Prefab>();

  /**
   * Shows a screen on `parent` and gives its node, or nothing when it was not shown: it is already on its way, or the
   * parent has gone. A screen that is there already only comes back, as it was: it hears nothing of the new record.
   */
  showUI(name: string, parent: Node, record: ScreenRecord = {}, shown?: Shown): Promise<Node | undefined> {
    return this.#show('local', name, parent, record, shown);
  }

  /** The same for the few screens that must be there without a network. */
  showUILocal(name: string, parent: Node, record: ScreenRecord = {}, shown?: Shown): Promise<Node | undefined> {
    return this.#show('local2', name, parent, record, shown);
  }

  /** Fetches a popup, and shows it if it is still wanted then. */
  async showWanted(name: string, parent: Node, record: unknown, isWanted: () => boolean): Promise<void> {
    if (this.has(name) || (await this.bring(name, isWanted))) this.showUI(name, parent, (record ?? {}) as ScreenRecord);
  }

  /** The screen that is there now, hidden or not. */
  live(name: string): Node | undefined {
    const node = this.m_uiList.get(name);
    return node?.valid ? node : undefined;
  }

  gotoDestroyUI(name: string, node?: Node): void {
    const screen = this.live(name) ?? node;
    this.m_uiList.delete(name);
    if (screen?.live) this.#uncover(screen);
    screen?.destroy();
  }

  hideUI(name: string, node?: Node): void {
    this.gotoDestroyUI(name, node);
  }

  /** Out of sight, and back as it was at the next call. */
  hideUI2(name: string, node?: Node): void {
    const live = this.live(name);
    if (live?.live) this.#uncover(live);
    if (live) live.active = false;
    else node?.destroy();
  }

  /** What lies below a screen that goes comes into sight. */
  #uncover(screen: Node): void {
    if (!coversOthers(screen)) return;
    for (const other of this.m_uiList.values())
      if (other !== screen && other.live && other.zIndex <= screen.zIndex) rest(other);
  }

  destroyAllUI(): void {
    for (const name of [...this.m_uiList.keys()]) this.gotoDestroyUI(name);
  }

  /** Forgets a screen that somebody else takes away. */
  setUIKeyNull(name: string): void {
    this.m_uiList.delete(name);
  }

  /** Whether the screen can be shown at once. */
  has(name: string): boolean {
    return this.live(name) !== undefined || this.m_prefabList.has(name);
  }

  /** Fetches a screen while the player waits for it. False when it was no longer wanted. */
  async bring(name: string, isWanted: () => boolean, bundle: BundleName = 'local'): Promise<boolean> {
    const prefab = await loadPatiently(() => this.#fetch(bundle, name), isWanted).catch(() => undefined);
    return prefab !== undefined && isWanted();
  }

  /** Fetches screens before they are asked for. One that does not come now is fetched then. */
  async prestrainLoadUI(names: readonly string[]): Promise<void> {
    const failed = (name: string) => (error: unknown) => console.warn(`"${name}" is not there yet:`, error);
    await Promise.all(names.map(name => this.#fetch('local', name).catch(failed(name))));
  }

  clear(): void {
    this.m_uiList.clear();
    this.m_prefabList.clear();
    this.m_loading.clear();
  }

  async #show(bundle: BundleName, name: string, parent: Node, record: ScreenRecord, shown?: Shown) {
    if (this.m_loading.has(name)) return undefined;
    const live = this.live(name);
    if (live) {
      if (!live.active) rest(live);
      live.active = true;
      shown?.(live);
      return live;
    }
    this.m_loading.add(name);
    const isThere = this.has(name) || (await this.bring(name, () => parent.valid, bundle));
    this.m_loading.delete(name);
    return isThere && parent.valid ? this.#build(name, parent, record, shown) : undefined;
  }

  #build(name: string, parent: Node, record: ScreenRecord, shown?: Shown): Node {
    const node = this.m_prefabList.get(name)!.build();
    node.zIndex = uiPath.layerIndex[name]!;
    this.m_uiList.set(name, node);
    parent.add(node);
    rest(node);
    attempt(() => shown?.(node));
    attempt(() => (node.components[0] as Screen | undefined)?.initData?.(record));
    return node;
  }

  async #fetch(bundle: BundleName, name: string): Promise<Prefab> {
    const prefab = this.m_prefabList.get(name) ?? (await loadPrefab(bundle, this.m_path + name));
    this.m_prefabList.set(name, prefab);
    return prefab;
  }
}
