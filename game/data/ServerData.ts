import { clock } from '../../engine/clock.ts';
import { switches } from '../common/switches.ts';
import { build, has } from '../SdkConfig.ts';
import { GAME_DATA_SERVER, get, post } from '../services/http.ts';
import { MyMsgCtl } from '../services/MyMsgCtl.ts';
import { retry } from '../services/retry.ts';

/** Data that a player would miss most on a new phone, and who takes it in there. */
const RESTORED_BY = {
  unlockLvArr: 'setUnlockLvArr',
  unlockAllInfo: 'setUnlockAllInfo',
  passLvList: 'setPassLvList',
  getFreeKey: 'setGetFreeKeyByStr',
  buildInfoList: 'setBuildInfoList',
  limitedTimePack: 'setLimitedTimePack',
} as const;
export type ServerKey = keyof typeof RESTORED_BY;
const KEYS = Object.keys(RESTORED_BY) as ServerKey[];

/** The progress that is kept there. */
type Kept = Readonly<Record<(typeof RESTORED_BY)[ServerKey], (served: unknown) => void>> & {
  textOf(key: ServerKey): string;
  noteServed(key: ServerKey, text: string): void;
};

const LOOK_AGAIN_SECONDS = 1;

type Reply<T> = { readonly data?: T } | null;

/**
 * Keeps the dearest part of the progress on the game-data server, for the one build whose players have an id there.
 * It stores nothing before it has read what is there: the empty record of a new phone would take its place.
 */
export class ServerData {
  static #instance: ServerData | undefined;
  static GetInstance(): ServerData {
    ServerData.#instance ??= new ServerData();
    return ServerData.#instance;
  }

  #progress: Kept | undefined;
  #isReading = false;
  #hasRead = false;
  /** Texts that the server is to have, and those that it has for sure. */
  readonly #wanted = new Map<ServerKey, string>();
  readonly #held = new Map<ServerKey, string>();
  readonly #onTheirWay = new Set<ServerKey>();

  get #player(): string | undefined {
    return has('servedProgress') ? switches.nopaTT_openidStr : undefined;
  }

  /** Brings the player's progress as soon as the host has told who plays. */
  awaitPlayer(progress: Kept): void {
    this.#progress = progress;
    if (this.#player) this.checkGetServerData();
    else clock.after(LOOK_AGAIN_SECONDS * 1000, () => this.awaitPlayer(progress));
  }

  async checkGetServerData(): Promise<void> {
    const player = this.#player;
    if (!player || this.#isReading) return;
    this.#isReading = true;
    await retry(() => this.getServerData(build.BMS_APP_NAME, player, KEYS.join(',')));
    this.#isReading = false;
  }

  /** Joins the server's copy with what is here, and sends back what it lacks. Fails when there is none to be had. */
  async getServerData(app_name: string, uuid: string, d_keys: string): Promise<void> {
    const reply = await get(`${GAME_DATA_SERVER}common/game-data/multi-get`, { app_name, uuid, d_keys });
    const data = (reply as Reply<Partial<Record<ServerKey, unknown>>>)?.data;
    if (!data) throw new Error('the game-data server tells nothing');
    console.info('## getServerData getData: ', JSON.stringify(data));
    this.#hasRead = true;
    const progress = this.#progress!;
    const myMsgCtl = MyMsgCtl.GetInstance();
    for (const key of KEYS) {
      const served = data[key];
      if (served) progress[RESTORED_BY[key]](served);
      if (typeof served === 'string') this.#note(key, served);
      this.checkSaveServerData(key, progress.textOf(key));
    }
    myMsgCtl.emit('loadServerDataDone');
    myMsgCtl.emit('unlockAllLvDone'); // lists of levels look again
  }

  /** Saves without being waited for: a lost text goes along with the next change, or after the next start. */
  checkSaveServerData(key: ServerKey, text: string): void {
    if (!this.#player || !this.#hasRead) return;
    this.#wanted.set(key, text);
    for (const one of this.#wanted.keys()) this.#send(one, this.#player);
  }

  /** One text of a kind at a time, or an old one might come last. */
  async #send(key: ServerKey, player: string): Promise<void> {
    if (this.#onTheirWay.has(key)) return;
    this.#onTheirWay.add(key);
    try {
      for (let text = ''; (text = this.#wanted.get(key)!) !== this.#held.get(key); ) {
        this.#held.delete(key); // it may arrive although no answer does
        await this.saveServerData(build.BMS_APP_NAME, player, key, text);
        this.#note(key, text);
      }
    } catch (error) {
      console.warn('## saveServerData:', error);
    }
    this.#onTheirWay.delete(key);
  }

  #note(key: ServerKey, text: string): void {
    this.#held.set(key, text);
    this.#progress?.noteServed(key, text);
  }

  /** Gives the server's answer. Fails when the text may not have come. */
  async saveServerData(app_name: string, uuid: string, d_key: ServerKey, d_data: string): Promise<object> {
    console.info('## saveServerData  d_key:   ', d_key, '  d_data:  ', d_data);
    const reply = await post(`${GAME_DATA_SERVER}common/game-data/save`, { app_name, uuid, d_key, d_data });
    console.info('[BMS] 参数', JSON.stringify(reply));
    console.info('##  saveServerData ', reply);
    return (reply as Reply<object>)?.data ?? {};
  }
}
