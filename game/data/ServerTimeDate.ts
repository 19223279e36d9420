import { clock } from '../../engine/clock.ts';
import { events } from '../../engine/events.ts';
import { get, OPERATIONS_SERVER } from '../services/http.ts';
import { getTime } from '../services/MyTool.ts';

/** Records whose days begin when the server says so. */
interface Dated {
  getUseLocTimeFlag(): number;
  checkResetDateDay(): void;
}

/**
 * The date by the server, which nobody moves by turning the device's clock: it goes on with the game's frames. After a
 * time away the device says how long that was, and the server is asked again.
 */
export class ServerTimeDate {
  static #instance: ServerTimeDate | undefined;
  static GetInstance(): ServerTimeDate {
    ServerTimeDate.#instance ??= new ServerTimeDate();
    return ServerTimeDate.#instance;
  }

  /** Seconds since 1970 when the game's frames began. */
  #start: number | undefined;
  #hiddenAt: number | undefined;

  /** Without a server nobody knows the date. */
  async initTime(player: Dated): Promise<void> {
    events.off('hidden', undefined, this);
    events.off('shown', undefined, this);
    events.on('hidden', () => this.#goAway(), this);
    events.on('shown', () => this.#comeBack(player), this);
    await this.#ask(player);
  }

  async #ask(player: Dated): Promise<void> {
    try {
      if (player.getUseLocTimeFlag() === 1) this.setServerTime(getTime());
      else {
        const reply = await get(`${OPERATIONS_SERVER}common/common/time`, { app_name: 'vazever' });
        const time = Number((reply as { data?: { time?: unknown } } | null)?.data?.time);
        if (!(time > 0)) throw new Error('it does not tell the time');
        this.setServerTime(time);
      }
      player.checkResetDateDay();
    } catch (error) {
      console.warn('## common/common/time:', error);
    }
  }

  #goAway(): void {
    console.info('## hide');
    this.#hiddenAt = clock.now();
  }

  #comeBack(player: Dated): void {
    console.info('## show');
    const seconds = (clock.now() - (this.#hiddenAt ?? clock.now())) / 1000;
    this.#hiddenAt = undefined;
    if (this.#start !== undefined && seconds > 0) {
      console.info('## diff : ', seconds);
      this.#start += seconds;
    }
    this.#ask(player);
  }

  setServerTime(seconds: number): void {
    this.#start = seconds - clock.elapsed / 1000;
  }

  /** Whole seconds since 1970; -1 while nobody knows. */
  getCurServerTime(): number {
    return this.#start === undefined ? -1 : Math.floor(this.#start + clock.elapsed / 1000);
  }

  /** The day of the month here, or -1. */
  getDay(): number {
    const time = this.getCurServerTime();
    const today = time === -1 ? -1 : new Date(time * 1000).getDate();
    console.info('## today: ', today);
    return today;
  }

  /** In milliseconds. The device's clock has to do while nobody knows better. */
  get #now(): number {
    const served = this.getCurServerTime() * 1000;
    return served < 0 ? clock.now() : served;
  }

  /** The end of today, in milliseconds. */
  getTomorrowMidnight(): number {
    return new Date(this.#now).setHours(24, 0, 0, 0);
  }

  getSecondsUntilTomorrowMidnight(): number {
    return Math.floor((this.getTomorrowMidnight() - this.#now) / 1000);
  }
}
