import { GAME_DATA_SERVER, post } from '../common/http.ts';
import { switches } from '../common/switches.ts';
import { MyPlatform } from '../MyPlatform/MyPlatform.ts';

/** What a player would miss most on a new phone. */
export type ServerKey =
  'unlockLvArr' | 'unlockAllInfo' | 'passLvList' | 'getFreeKey' | 'buildInfoList' | 'limitedTimePack';

/** Keeps the dearest part of the progress on the game-data server, for the one build whose players have an id there. */
export class ServerData {
  static #instance: ServerData | undefined;
  static GetInstance(): ServerData {
    ServerData.#instance ??= new ServerData();
    return ServerData.#instance;
  }

  /** Nobody waits for it: what is lost goes along with the next change. */
  checkSaveServerData(key: ServerKey, text: string): void {
    const player = switches.nopaTT_openidStr;
    if (MyPlatform.isZJTD_morul && player) this.saveServerData(MyPlatform.BMS_APP_NAME, player, key, text);
  }

  /** What the server answers to it; an empty record if it does not. */
  async saveServerData(app_name: string, uuid: string, d_key: ServerKey, d_data: string): Promise<object> {
    console.info('## saveServerData  d_key:   ', d_key, '  d_data:  ', d_data);
    try {
      const reply = await post(`${GAME_DATA_SERVER}common/game-data/save`, { app_name, uuid, d_key, d_data });
      console.info('##  saveServerData ', JSON.stringify(reply));
      return (reply as { data?: object } | null)?.data ?? {};
    } catch (error) {
      console.warn('## saveServerData:', error);
      return {};
    }
  }
}
