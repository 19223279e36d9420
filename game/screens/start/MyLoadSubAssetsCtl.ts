import { clock } from '../../../engine/clock.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { has } from '../../SdkConfig.ts';
import { loadPatiently } from '../../services/patience.ts';

/** How the host brings a piece of the game's code. Where the code comes by itself, all of it is there. */
export const subpackages = { load: async (_name: string): Promise<void> => {} };

/** A host that has said nothing by then is asked again. One that is still busy with it has only one more to tell. */
const PATIENCE_MS = 30_000;

/** Waits until a piece of the code is there. */
export const bringCode = (name: string): Promise<void> =>
  loadPatiently(() => clock.within(PATIENCE_MS, subpackages.load(name)));

const LEVEL_SCRIPTS = ['commonScript', 'level3Script', 'levelScript', 'level4Script', 'level5Script'] as const;

/** Brings the levels' code at hosts that split it off. Until it is there, no level can start. */
export class MyLoadSubAssetsCtl {
  static #instance: MyLoadSubAssetsCtl | undefined;
  static GetInstance(): MyLoadSubAssetsCtl {
    MyLoadSubAssetsCtl.#instance ??= new MyLoadSubAssetsCtl();
    return MyLoadSubAssetsCtl.#instance;
  }

  _needLoadSubCount = 0;
  _loadSubDoneCount = 0;

  /** In the background, unless the start itself waits for it. */
  loadSubAssets(): void {
    const isFirstStart = ManageCtl.gameData.getOpenGameCount() <= 1;
    if (has('levelsMeanwhile') || (has('levelsFirst') && !isFirstStart)) this.loadAll();
  }

  /** Over when all code of the levels is there that was asked for. */
  loading: Promise<void> = Promise.resolve();

  loadAll(): Promise<void> {
    this.loading = this.#bringAll();
    return this.loading;
  }

  /** Piece by piece. */
  async #bringAll(): Promise<void> {
    this._needLoadSubCount = LEVEL_SCRIPTS.length;
    this._loadSubDoneCount = 0;
    for (const name of LEVEL_SCRIPTS) {
      await bringCode(name);
      this._loadSubDoneCount++;
    }
  }

  isLoadSubDone(): boolean {
    return this._loadSubDoneCount >= this._needLoadSubCount;
  }
}
