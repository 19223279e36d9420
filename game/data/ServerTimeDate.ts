import { clock } from '../../engine/clock.ts';
import { get, OPERATIONS_SERVER } from '../services/http.ts';
import { getTime } from '../services/MyTool.ts';

/** Whose days begin when the server says so. */
interface Dated {
  getUseLocTimeFlag(): number;
  checkResetDateDay(): void;
}

/** The date by the server: it is asked once, and the device says how long ago that was. */
export class ServerTimeDate {
  static #instance: ServerTimeDate | undefined;
  static GetInstance(): ServerTimeDate {
    ServerTimeDate.#instance ??= new ServerTimeDate();
    return ServerTimeDate.#instance;
  }

  /** Seconds that the server is ahead of the device. */
  #ahead: number | undefined;

  /** Without a server the device's own date has to do. */
  async initTime(player: Dated): Promise<void> {
    try {
      if (player.getUseLocTimeFlag() === 1) return this.setServerTime(getTime());
      const reply = await get(`${OPERATIONS_SERVER}common/common/time`, { app_name: 'vazever' });
      const time = Number((reply as { data?: { time?: unknown } } | null)?.data?.time);
      if (!(time > 0)) throw new Error('it does not tell the time');
      this.setServerTime(time);
    } catch (error) {
      console.warn('## common/common/time:', error);
    } finally {
      player.checkResetDateDay();
    }
  }

  setServerTime(seconds: number): void {
    this.#ahead = seconds - clock.now() / 1000;
  }

  /** Whole seconds since 1970; -1 while nobody knows. */
  getCurServerTime(): number {
    return this.#ahead === undefined ? -1 : Math.floor(clock.now() / 1000 + this.#ahead);
  }

  /** The day of the month here, or -1. */
  getDay(): number {
    const time = this.getCurServerTime();
    const today = time === -1 ? -1 : new Date(time * 1000).getDate();
    console.info('## today: ', today);
    return today;
  }

  getSecondsUntilTomorrowMidnight(): number {
    const served = this.getCurServerTime() * 1000;
    const time = served < 0 ? clock.now() : served;
    return Math.floor((new Date(time).setHours(24, 0, 0, 0) - time) / 1000);
  }
}
