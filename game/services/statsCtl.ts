// Statistics for the makers of how the game is played.

import { clock } from '../../engine/clock.ts';
import type { EventProperties } from '../MyPlatform/Host.ts';
import { MyPlatform } from '../MyPlatform/MyPlatform.ts';
import { iOSCustomTrackerWithName, sendMsg, subEvent } from '../MyPlatform/shell.ts';
import { has } from '../SdkConfig.ts';
import { GAME_DATA_SERVER, post } from './http.ts';

/** Later levels are not counted one by one. */
const LAST_COUNTED_LEVEL = 400;

/** An event for the analytics of the host. */
export function sendEventShuShu(name: string, properties: EventProperties): void {
  console.info('## 数数埋点 ', name, JSON.stringify(properties));
  MyPlatform.instance.sendEventShuShu(name, properties);
}

// ---- counters of the native apps -----------------------------------------------------------------

export { iOSCustomTrackerWithName, sendMsg, subEvent };

/** The 7th level of the main line is counted under name_01_007. */
export function sendMsgWithLv(name: string, mode: number, lv: number, payload?: unknown): void {
  if (has('oneCounterForLevels')) sendMsg(name, { mode, lv });
  else sendMsg(`${name}_${getLevelReportNum2(mode)}_${getLevelReportNum(lv)}`, payload);
}

export function sendMsgWithAllLv(name: string, lv: number, payload?: unknown): void {
  if (lv <= LAST_COUNTED_LEVEL) sendMsg(name + getLevelReportNum(lv), payload);
}

export const getLevelReportNum = (number: number): string => String(number).padStart(3, '0');
export const getLevelReportNum2 = (number: number): string => String(number).padStart(2, '0');

// ---- operation records ---------------------------------------------------------------------------

/** Wait for the next `sendEvents`. */
export const events: unknown[] = [];

export function sendEvents(): void {
  if (events.length === 0) return;
  const record = {
    app_name: MyPlatform.BMS_APP_NAME,
    version: MyPlatform.BMS_VERSION,
    platform_name: 'ks',
    open_id: '123',
    d_data: JSON.stringify(events.splice(0)),
    b_t: Math.floor(clock.now() / 1000),
  };
  console.info('report()', record);
  post(`${GAME_DATA_SERVER}common/user_op/save_op_data`, record).catch(error =>
    console.warn('## save_op_data:', error),
  );
}
