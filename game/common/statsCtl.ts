// What the makers learn of how the game is played: events for the analytics, and counters for native apps.

import { clock } from '../../engine/clock.ts';
import type { EventProperties } from '../MyPlatform/Host.ts';
import { MyPlatform } from '../MyPlatform/MyPlatform.ts';
import { callShell } from '../MyPlatform/shell.ts';
import { MyConstans } from '../SdkConfig.ts';
import { GAME_DATA_SERVER, post } from './http.ts';

/** What a counter says when it has nothing to say. */
const NOTHING = ' ';
/** Later levels are not counted one by one. */
const LAST_COUNTED_LEVEL = 400;

export function sendEventShuShu(name: string, properties: EventProperties): void {
  console.info('## 数数埋点 ', name, JSON.stringify(properties));
  MyPlatform.instance.sendEventShuShu(name, properties);
}

// ---- counters ----------------------------------------------------------------------------------------

export function sendMsg(name: string, payload: unknown = NOTHING): void {
  if (MyConstans.noAds) return;
  console.info(`## 端埋点：${name}   ${JSON.stringify(payload)}`);
  if (MyPlatform.isANDROID) subEvent(name, payload);
  else if (MyPlatform.isIOS) iOSCustomTrackerWithName(name, payload);
}

export function subEvent(name: string, payload: unknown = NOTHING): void {
  callShell('AppActivity', 'sendMsg', name, JSON.stringify(payload === NOTHING ? { value: NOTHING } : payload));
}

export function iOSCustomTrackerWithName(name: string, payload: unknown = NOTHING): void {
  callShell('AppController', 'customTrackerWithName:andDictString:', name, JSON.stringify(payload));
}

/** 7 is 007, as counters have it in their names. */
export const getLevelReportNum = (number: number): string => String(number).padStart(3, '0');
export const getLevelReportNum2 = (number: number): string => String(number).padStart(2, '0');

export function sendMsgWithLv(name: string, mode: number, lv: number, payload?: unknown): void {
  if (MyPlatform.isANDROID_HW) sendMsg(name, { mode, lv });
  else sendMsg(`${name}_${getLevelReportNum2(mode)}_${getLevelReportNum(lv)}`, payload);
}

export function sendMsgWithAllLv(name: string, lv: number, payload?: unknown): void {
  if (lv <= LAST_COUNTED_LEVEL) sendMsg(name + getLevelReportNum(lv), payload);
}

// ---- operation records -------------------------------------------------------------------------------

/** Waiting for the next `sendEvents`. */
export const events: unknown[] = [];

export function sendEvents(): void {
  if (events.length === 0) return;
  post(`${GAME_DATA_SERVER}common/user_op/save_op_data`, {
    app_name: MyPlatform.BMS_APP_NAME,
    version: MyPlatform.BMS_VERSION,
    platform_name: 'ks',
    open_id: '123',
    d_data: JSON.stringify(events.splice(0)),
    b_t: Math.floor(clock.now() / 1000),
  }).catch(error => console.warn('## save_op_data:', error));
}
