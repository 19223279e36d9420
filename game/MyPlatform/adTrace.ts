// Which advertisement brought a player, and which ones he watches now: for those who paid for the first one.

import { clock } from '../../engine/clock.ts';
import { attempt } from '../../engine/errors.ts';
import { switches } from '../common/switches.ts';
import { build, serverAt } from '../SdkConfig.ts';
import { post } from '../services/http.ts';
import { retry } from '../services/retry.ts';
import { runtime } from './runtimes.ts';

/** The server that counts it: VITE_AD_TRACE_SERVER. Without it nobody is told. */
const SERVER = serverAt(import.meta.env?.VITE_AD_TRACE_SERVER);

/** Reports wait for one another until there are so many, or for so long. */
const LIMIT_REPORT_COUNT = 10;
const LIMIT_REPORT_INTERVAL = 30_000;
const FLUSH_MS = 500;

/** On the way of a video from the wish to its end. */
export type VideoStep = 'adRequest' | 'adFill' | 'adClick' | 'adImpression' | 'adImpressionDone';

type Texts = Readonly<Partial<Record<string, string>>>;

/** Collects reports and sends them together. */
export class Report {
  /** How the game was opened; what the server knows of the player comes to it. */
  static campaign: Texts = {};
  readonly reportQueue: object[] = [];
  #firstReportTime: number | undefined;

  adRequest(adType: string): void {
    this.#add('ad_request', '广告请求', adType);
  }
  adFill(adType: string): void {
    this.#add('ad_fill', '广告填充', adType);
  }
  adClick(adType: string): void {
    this.#add('ad_click', '广告触发', adType);
  }
  adImpression(adType: string): void {
    this.#add('ad_impression', '广告展示', adType);
  }
  adImpressionDone(adType: string): void {
    this.#add('ad_impression_done', '广告播放完成', adType);
  }

  #add(act: string, wds: string, adType: string): void {
    this.reportQueue.push({
      d_type: 'ad_ac',
      t: clock.now(),
      clickid: Report.campaign.clickid ?? '',
      act,
      wds,
      ad_t: adType,
      tab1: runtime('ks') ? '快手' : '字节',
    });
    this.checkReportQueue();
  }

  checkReportQueue(marksFirst = true): void {
    const now = clock.now();
    if (marksFirst) this.#firstReportTime ??= now;
    const isLong = this.reportQueue.length >= LIMIT_REPORT_COUNT;
    const isOld = this.#firstReportTime !== undefined && now - this.#firstReportTime >= LIMIT_REPORT_INTERVAL;
    if (this.reportQueue.length > 0 && (isLong || isOld)) clock.after(FLUSH_MS, () => this.#flush());
  }

  #flush(): void {
    const records = this.reportQueue.splice(0);
    this.#firstReportTime = undefined;
    if (records.length === 0 || !SERVER) return;
    const fields = { app_name: build.BMS_APP_NAME, d_data: JSON.stringify(records) };
    post(`${SERVER}ad-trace/report`, fields).catch(error => console.warn('## ad-trace:', error));
  }
}

export class ttPostbackCtl {
  static #instance: ttPostbackCtl | undefined;
  static GetInstance(): ttPostbackCtl {
    ttPostbackCtl.#instance ??= new ttPostbackCtl();
    return ttPostbackCtl.#instance;
  }

  readonly _sdk = new Report();

  /** The server knows the player by a word that the host gives it through the game. */
  init(): void {
    const { BMS_APP_NAME: app_name, BMS_VERSION: version } = build;
    console.info('## init mappName:', app_name);
    const host = runtime('ks') ?? runtime('tt');
    if (!host) return;
    Report.campaign = { ...attempt(() => host.getLaunchOptionsSync?.())?.query };
    if (!SERVER || !host.login) return;
    const channel = runtime('ks') ? 'ks_minigame' : 'tt_minigame';
    let isKnown = true;
    const askHost = () =>
      new Promise<string>((take, refuse) => {
        const fail = (error: unknown) => {
          isKnown = false;
          refuse(error);
        };
        host.login!({ success: ({ code }) => take(code), fail });
      });
    const enter = async () => {
      const code = await askHost(); // each is good for one try
      const fields = { app_name, channel, version, log_level: 'info', code };
      const reply = (await post(`${SERVER}ad-trace/login`, fields)) as { data?: Texts } | null;
      Report.campaign = { ...Report.campaign, ...reply?.data };
      switches.nopaTT_openidStr = reply?.data?.openid;
    };
    // A host that does not know the player may ask him to log in, so it is not asked twice.
    retry(enter, () => isKnown).catch(error => console.warn('## login:', error));
  }
}

export const reportVideo = (step: VideoStep): void => ttPostbackCtl.GetInstance()._sdk[step]('激励视频');

/** The texts about the player's campaign; an unknown one is empty. */
export const campaignTexts = (names: Readonly<Record<string, string>>): Record<string, string> =>
  Object.fromEntries(Object.entries(names).map(([as, name]) => [as, Report.campaign[name] ?? '']));

const same = (...names: string[]) => Object.fromEntries(names.map(name => [name, name]));
export const CAMPAIGN = same('video_id', 'projectid', 'promotionid', 'mid1', 'mid2', 'mid3', 'mid4', 'mid5', 'mid6');
