// Tells the makers' collector what players do. Nobody waits for it, and what it does not take is lost.

import { clock } from '../../engine/clock.ts';
import { events } from '../../engine/events.ts';
import { postRecord } from '../services/http.ts';
import type { EventProperties } from './Host.ts';

/** Where events go: VITE_ANALYTICS_SERVER. Without it they stay here. */
export const ANALYTICS_SERVER: string = import.meta.env?.VITE_ANALYTICS_SERVER ?? '';

interface Options {
  readonly appId: string;
  readonly serverUrl: string;
  readonly autoTrack: { readonly appShow: boolean; readonly appHide: boolean };
}

export class ThinkingAnalyticsAPI {
  readonly #options: Options;
  #player = '';
  #always: EventProperties = {};

  constructor(options: Options) {
    this.#options = options;
  }

  login(player: string): void {
    this.#player = player;
  }

  init(): void {
    const { appShow, appHide } = this.#options.autoTrack;
    if (appShow) events.on('shown', () => this.track('app_show', {}), this);
    if (appHide) events.on('hidden', () => this.track('app_hide', {}), this);
  }

  /** Goes along with every event from now on, in the place of what went along before. */
  setSuperProperties(properties: EventProperties): void {
    this.#always = properties;
  }

  userSet(properties: EventProperties): void {
    this.#send('user_set', properties);
  }

  track(name: string, properties: EventProperties): void {
    this.#send('track', { ...this.#always, ...properties }, name);
  }

  #send(type: string, properties: EventProperties, name?: string): void {
    const { appId, serverUrl } = this.#options;
    if (!serverUrl) return;
    const record = { type, ...(name && { event: name }), account_id: this.#player, time: clock.now(), properties };
    postRecord(serverUrl, { appid: appId, data: [record] }).catch(error => console.warn('## analytics:', error));
  }
}
