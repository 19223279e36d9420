// The operations server: what the game's owners switch without a new version. Nobody waits for it.
// Meant to be whole: it answers all that this server can be asked, whatever the game asks now.

import { attempt } from '../../engine/errors.ts';
import { switches } from '../common/switches.ts';
import { callShell } from '../MyPlatform/shell.ts';
import { build, has } from '../SdkConfig.ts';
import { type Fields, get, OPERATIONS_SERVER } from './http.ts';
import { MyMsgCtl } from './MyMsgCtl.ts';

/** The cipher of what iOS apps are told: 16 letters each, the same as on the server. */
const KEY: string | undefined = import.meta.env?.VITE_LAUNCH_KEY;
const IV: string | undefined = import.meta.env?.VITE_LAUNCH_IV;

/** The share cards that players see stand at this position of the server's list. */
const CARDS = 3;

/** The first level after which an advertisement comes, and the number of levels from one to the next. */
type Rhythm = readonly [first: number, interval: number] | readonly [];

interface LaunchValues {
  /** Above 0 the developers' door is open. */
  GM: number;
  ScreenAd20: number;
  AdCheckpoint: Rhythm;
  ReturnHomeAD: Rhythm;
  /** How often each order of the main line is drawn. */
  type1weight: number;
  type1_1weight: number;
  type1_2weight: number;
  type1_3weight: number;
  type1_4weight: number;
  type1_5weight: number;
  type1_6weight: number;
  type1order: readonly number[];
  /** BaseIDs that are offered to the player now and then, and how often, in percent. */
  MasterLevels: readonly number[];
  MasterLevelsRate: number;
  MasterLevelsFirstRate: number;
  /** BaseIDs that no list shows. */
  hideLv: readonly number[];
  /** Levels to pass before the stories open. */
  plotunlock: number;
}

const USUAL: LaunchValues = {
  GM: 0,
  ScreenAd20: 1,
  AdCheckpoint: [3, 3],
  ReturnHomeAD: [],
  type1weight: 1,
  type1_1weight: 0,
  type1_2weight: 0,
  type1_3weight: 0,
  type1_4weight: 0,
  type1_5weight: 0,
  type1_6weight: 0,
  type1order: [],
  MasterLevels: [],
  MasterLevelsRate: 0,
  MasterLevelsFirstRate: 0,
  hideLv: [],
  plotunlock: 5,
};

interface ShareEntry {
  readonly id: number;
  readonly position: number | string;
  readonly title: string;
  /** The picture's address. */
  readonly image: string;
  readonly weight: number;
}

type Json = Readonly<Record<string, unknown>>;

const isRecord = (value: unknown): value is Json => typeof value === 'object' && value !== null;
const isAbsent = (value: unknown) => value === undefined || value === null;
/** 1, "1" and true are the same to the owners; so are 0, "0", false and nothing at all between quotes. */
const means = (value: unknown, number: number) => !isAbsent(value) && Number(value) === number;

/** "ip" leaves it to the player's address. */
function isOn(value: unknown, byAddress: boolean, otherwise: boolean): boolean {
  if (value === 'all' || means(value, 1)) return true;
  if (value === 'no' || means(value, 0)) return false;
  return value === 'ip' ? byAddress : otherwise;
}

function listOf<Entry>(data: unknown): readonly Entry[] {
  return isRecord(data) && Array.isArray(data.list) ? (data.list.filter(isRecord) as Entry[]) : [];
}

async function decipher(secret: string): Promise<unknown> {
  try {
    const { qttUS, USUAL_KEY, USUAL_IV } = await import('./cipher.ts'); // for one host only
    return JSON.parse(qttUS(secret, KEY ?? USUAL_KEY, IV ?? USUAL_IV));
  } catch (error) {
    console.warn('## the launch configuration cannot be deciphered:', error);
    return undefined;
  }
}

export class BmsCtl {
  static #instance: BmsCtl | undefined;
  static GetInstance(): BmsCtl {
    BmsCtl.#instance ??= new BmsCtl();
    return BmsCtl.#instance;
  }

  /** Asked for with the share cards. */
  _adsList: readonly unknown[] = [];
  #config: Json = {};
  #usual: Json = { ...USUAL };
  /** 0 while a store looks at the game, and until the server has spoken. */
  #isAuditing: unknown = 0;
  #isShieldIP = 0;
  #shareList: readonly ShareEntry[] = [];
  #hasConfig = false;
  #hasShieldIP = false;
  #hasShareList = false;
  #tracksAds = false;

  // ---- launch configuration ----------------------------------------------------------------------------

  async requestConfig(merged?: () => void): Promise<void> {
    if (this.#hasConfig) return;
    const config = await this.#askForConfig();
    if (!config) return;
    if (Object.keys(config).length === 0) {
      switches.level_showAutoBtn = this.#config.auto;
    } else {
      this.#config = { ...this.#config, ...config };
      this.#isAuditing = config.isAuditing;
      switches.lauchConfig = this.#config;
      if (!has('adFree')) console.info('## 启动common.lauchConfig配置：', JSON.stringify(this.#config));
      merged?.();
    }
    this.#hasConfig = true;
    MyMsgCtl.GetInstance().emit('httpRequestConfigSuccess');
  }

  async #askForConfig(): Promise<Json | undefined> {
    const { BMS_APP_NAME: app_name, BMS_VERSION: version } = build;
    const isCiphered = has('cipheredLaunch');
    if (!has('adFree')) console.info(`## MyPlatform.BMS_APP_NAME: ${app_name} MyPlatform.BMS_VERSION: ${version}`);
    const data = await this.#ask(isCiphered ? 'common/stat-info/info' : 'common/config/info', { app_name, version });
    const config = isCiphered && data ? await decipher(String(data)) : data;
    const isNonsense = !isRecord(config) || (Array.isArray(config) && config.length > 0); // [] is an empty record
    return isNonsense ? undefined : config;
  }

  /** True once the server has told its configuration, even an empty one. */
  getRequestConfigSuccess(): boolean {
    return this.#hasConfig;
  }

  /** The server's value, or the usual one. Where a list is usual, only a list will do. */
  getConditionValueByType<Key extends keyof LaunchValues>(key: Key): LaunchValues[Key];
  getConditionValueByType(key: string): unknown;
  getConditionValueByType(key: string): unknown {
    const [value, usual] = [this.#config[key], this.checkDefaultCount(key)];
    return isAbsent(value) || (Array.isArray(usual) && !Array.isArray(value)) ? usual : value;
  }

  checkDefaultCount(key: string): unknown {
    return this.#usual[key];
  }
  setBmsDefaultCount(key: string, value: unknown): void {
    this.#usual = { ...this.#usual, [key]: value };
  }

  /** Whether a store looks at the game, which is then a plain row of levels. */
  getIsAuditing(): boolean {
    return means(this.#isAuditing, 0);
  }

  // ---- switches ----------------------------------------------------------------------------------------

  getConfigByTag(key: string): boolean {
    return this.getConditionByTagOutAudit(key);
  }

  getConditionByTagOutAudit(key: string, honourReview = true): boolean {
    const { isAuditing, [key]: value } = this.#config;
    if (isAbsent(isAuditing)) return this.checkDefaultTrue(key);
    if (isAuditing && honourReview) return false;
    return isAbsent(value) ? this.checkDefaultTrue(key) : isOn(value, this.#isShieldIP !== 0, true);
  }

  checkDefaultTrue(key: string): boolean {
    return key === 'isAdsTrack';
  }

  /** The signs of videos on buttons vanish for some addresses; other things appear for them. */
  getConditionByVideoicon(key: string): boolean {
    const value = this.#config[key];
    const isSign = key === 'videoicon' || key === 'videoicon1';
    return isAbsent(value) || isOn(value, isSign === (this.#isShieldIP === 0), isSign);
  }

  // ---- the rest of what the server knows ---------------------------------------------------------------

  async requestShare(): Promise<void> {
    if (this.#hasShareList) return;
    await Promise.all([this.#requestShareList(), this.#requestAdsList()]);
  }

  async #requestShareList(): Promise<void> {
    const data = await this.#ask('common/game/share_list', { app_name: build.BMS_APP_NAME });
    if (!data) return;
    console.info('## 分享信息：', JSON.stringify(data));
    this.#shareList = listOf<ShareEntry>(data).filter(({ position }) => Number(position) === CARDS);
    this.#hasShareList = true;
  }

  async #requestAdsList(): Promise<void> {
    const data = await this.#ask('common/game/v2/ads', { app_name: build.BMS_APP_NAME });
    console.info('广告信息：', JSON.stringify(data));
    this._adsList = listOf(data);
  }

  /** The cards that shares may show. */
  getShareList(): readonly ShareEntry[] {
    return this.#shareList;
  }

  async requestShieldIP(): Promise<void> {
    if (this.#hasShieldIP) return;
    if (this.#hasConfig) MyMsgCtl.GetInstance().emit('httpRequestConfigSuccess');
    const data = await this.#ask('common/ip/is_enable', { app_name: build.BMS_APP_NAME });
    if (!isRecord(data)) return;
    this.#isShieldIP = Number.parseInt(String(data.is_enable), 10);
    this.#hasShieldIP = true;
  }

  /** Has the iOS app follow advertisements, once a run. */
  adTrace(): void {
    if (this.#tracksAds) return;
    this.#tracksAds = true;
    if (has('tracksCampaigns') && this.getConditionByTagOutAudit('isAdsTrack'))
      attempt(() => callShell('AppController', 'adTrace'));
  }

  /** The `data` of the server's reply. A server that is down or talks nonsense has none. */
  async #ask(path: string, fields: Fields): Promise<unknown> {
    try {
      const reply = await get(OPERATIONS_SERVER + path, fields);
      return isRecord(reply) ? reply.data : undefined;
    } catch (error) {
      console.warn(`## ${path}:`, error);
      return undefined;
    }
  }
}
