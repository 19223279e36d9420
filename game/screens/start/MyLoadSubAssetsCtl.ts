import { ManageCtl } from '../../ManageCtl.ts';
import { isTarget, type Target } from '../../SdkConfig.ts';
import { loadPatiently } from '../../services/patience.ts';

/** How the host brings a piece of the game's code. Where the code comes by itself, all of it is there. */
export const subpackages = { load: async (_name: string): Promise<void> => {} };

const LEVEL_SCRIPTS = ['commonScript', 'level3Script', 'levelScript', 'level4Script', 'level5Script'] as const;

/** On these a new player waits for all levels before the first one. */
export const LOADS_BEFORE_FIRST_START: readonly Target[] = [
  'ZJTD_morul',
  'ZJTD_lirum',
  'ZJTD_kepla',
  'ZJTD_dasop',
  'ZJTD_pamor',
  'KS_sarevin',
  'KS_tusol',
  'KS_rimek',
  'KS_belox',
  'KS_quram',
  'KS_lirum',
  'KS_dasop',
  'KS_tomek',
  'KS_pibu',
  'KS_pamor',
  'KS_sunoba',
  'WX_fenik',
  'WX_262mep',
  'Bilibili',
  'Bilibili_sunoba',
  'WX_sunoba',
];
const LOADS_IN_BACKGROUND: readonly Target[] = [
  'ZJTD',
  'KS',
  'KS_vemo',
  'KS_halutemiro',
  'KS_modix',
  'KS_ferano',
  'KS_ruvi',
  'KS_bemol',
  'KS_morul',
  'KS_lotak',
  'KS_nurip',
  'KS_kovem',
  'KS_pelar',
  'WX',
  'HUAWEI',
  'DEV',
];

export const loadsLevelsApart = (target: Target): boolean =>
  LOADS_BEFORE_FIRST_START.includes(target) || LOADS_IN_BACKGROUND.includes(target);

/** Hosts that split the game's code: its screens must come before anything else. */
export const loadsScreensApart = (target: Target): boolean => /^(?:WX|ZJTD|KS|QQ|HUAWEI)/.test(target);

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
    if (isTarget(...LOADS_IN_BACKGROUND) || (isTarget(...LOADS_BEFORE_FIRST_START) && !isFirstStart)) this.loadAll();
  }

  /** All of it, piece by piece. */
  async loadAll(): Promise<void> {
    this._needLoadSubCount = LEVEL_SCRIPTS.length;
    this._loadSubDoneCount = 0;
    for (const name of LEVEL_SCRIPTS) {
      await loadPatiently(() => subpackages.load(name));
      this._loadSubDoneCount++;
    }
  }

  isLoadSubDone(): boolean {
    return this._loadSubDoneCount >= this._needLoadSubCount;
  }
}
