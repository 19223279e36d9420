import { clock } from '../../engine/clock.ts';
import { switches } from '../common/switches.ts';
import { build, has, MyConstans, targetName } from '../SdkConfig.ts';
import { GAME_DATA_SERVER, post } from './http.ts';
import { retry } from './retry.ts';

const LOOK_AGAIN_MS = 1000;
const REMEMBERED_SECONDS = 30 * 24 * 3600;
const KS_SHARE = '111';

interface Reply {
  readonly data?: { readonly list?: object; readonly share_times?: number };
}

/** Invitations and the players who came through them, as the game-data server counts them. */
export class InviteCtl {
  static #instance: InviteCtl | undefined;
  static GetInstance(): InviteCtl {
    InviteCtl.#instance ??= new InviteCtl();
    return InviteCtl.#instance;
  }

  get #shareId(): string {
    return has('oneInvitation') ? KS_SHARE : (MyConstans.projectConst[targetName()]?.shareId ?? '');
  }

  /** The friends who came, one entry each; nothing when the server or the player's id cannot be had. */
  async getInviteList(): Promise<object | undefined> {
    const player = switches.nopaTT_openidStr;
    if (!player) return undefined;
    try {
      const reply = await this.#post('info', {
        app_name: build.BMS_APP_NAME,
        open_id: player,
        share_id: this.#shareId,
      });
      console.info('## getInviteList list: ', JSON.stringify(reply?.list));
      return reply?.list;
    } catch (error) {
      console.warn('## getInviteList:', error);
      return undefined;
    }
  }

  /** Tells whose invitation has led here, as soon as the host has told who came. */
  async tellArrival(): Promise<void> {
    if (!switches.m_open_id || !switches.m_share_id) return;
    while (!switches.nopaTT_openidStr) await clock.wait(LOOK_AGAIN_MS);
    await retry(() => this.hitInvite()); // the server counts each friend once
  }

  /** How many have come through that invitation. Nobody invites himself. */
  async hitInvite(): Promise<number | undefined> {
    const { m_open_id, m_share_id, nopaTT_openidStr } = switches;
    if (!m_open_id || !m_share_id || !nopaTT_openidStr || nopaTT_openidStr === m_open_id) return undefined;
    const reply = await this.#post('hit', {
      app_name: build.BMS_APP_NAME,
      expire_time: REMEMBERED_SECONDS,
      hit_open_id: nopaTT_openidStr,
      open_id: m_open_id,
      share_id: m_share_id,
    });
    console.info('## hitInvite share_times: ', reply?.share_times);
    return reply?.share_times;
  }

  /** The server wants the fields in the order of their names. */
  async #post(what: 'info' | 'hit', fields: Readonly<Record<string, string | number>>): Promise<Reply['data']> {
    const address = `${GAME_DATA_SERVER}common/share/${what}`;
    console.info('Post', address, JSON.stringify(fields));
    const reply = (await post(address, fields)) as Reply | null;
    console.info('## response', JSON.stringify(reply));
    console.info('## dataJson', reply);
    console.info(what === 'info' ? '## getInviteList: ' : '## hitInvite: ', JSON.stringify(reply));
    return reply?.data;
  }
}
