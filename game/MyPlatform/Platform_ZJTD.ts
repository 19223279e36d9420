/*
 * Adapts the shared mini-game code to the host object `tt`. The constructor reads the launch
 * options for invitations, news cards and the side bar, and the last two are looked for again on
 * each return to the game. What is found goes into the shared `switches`, from where invitations
 * and analytics take the openid. The rest turns the game's calls for banners, shares,
 * subscriptions and recordings into calls of this host, with its callbacks mapped to the game's
 * answer codes.
 */
import { clock } from '../../engine/clock.ts';
import { attempt } from '../../engine/errors.ts';
import { events } from '../../engine/events.ts';
import { storage } from '../../engine/storage.ts';
import { switches } from '../common/switches.ts';
import type { HostRecord } from '../SdkConfig.ts';
import { CAMPAIGN, campaignTexts, reportVideo } from './adTrace.ts';
import { type Answer, player, RECORDING_SHARE, type RecordingShareCode, SHARE, type ShareCode } from './Host.ts';
import { MiniGame } from './MiniGame.ts';
import type { HostError, Launch } from './runtimes.ts';

/** Ways in that count as the side bar. */
const SIDE_BAR = ['021001', '101001', '021036', '021012', '101036'];
const START_SCENE = 7001;
const FEED = { type: 'play', scene: 3 } as const;
/** Shorter ones are no ids of advertisements. */
const AD_ID_LENGTH = 19;
/**
 * Far enough to the right and below to keep the banner out of sight until its size is known.
 */
const OFF_SCREEN = 9999;

export class Platform_ZJTD extends MiniGame {
  protected override readonly ways = { report: reportVideo };

  constructor(config?: HostRecord) {
    super(config, 'tt');
    const { api } = this;
    if (!api) return;
    // An empty object stands for missing options, so the methods below can take fields from it
    // without checking.
    const launch = attempt(() => api.getLaunchOptionsSync?.()) ?? {};
    this.noteInvitation(launch);
    this.#lookForCard(launch);
    this.startAnalytics('ruvi_guid');
    this.#lookForSideBar(launch);
    // The host may call back with nothing; the default keeps the look-ups from failing.
    const comeBack = (back: Launch = {}) => {
      console.info('## tt onShow', back.query);
      this.#lookForCard(back);
      this.#lookForSideBar(back);
    };
    const noteFavourite = ({ isFavorited }: { readonly isFavorited?: boolean }) => {
      console.info(isFavorited ? '## 收藏成功' : '## 收藏失败');
      if (isFavorited) player.noteFavourite();
    };
    attempt(() => api.onShow?.(comeBack));
    attempt(() => api.onFavoriteStateChange?.(noteFavourite));
  }

  /** A card among the host's news may lead here while the game is still open. */
  #lookForCard({ query = {} }: Launch): void {
    const { feed_game_scene, feed_game_extra = '' } = query;
    // A return without a card leaves the switches as they are and wakes nobody.
    if (!feed_game_scene) return;
    // The query holds texts: '3' is stored as the number 3. The switches are filled before the
    // event, so listeners can read them at once.
    Object.assign(switches, { feed_game_scene: Number(feed_game_scene), feed_game_extra });
    events.emit('getFeed_game_sceneDone');
  }

  #lookForSideBar({ scene, launch_from, location }: Launch): void {
    const isSideBar = SIDE_BAR.includes(String(scene)) || launch_from === 'homepage' || location === 'sidebar_card';
    // A launch without a scene is not counted, even if its `location` names the side bar.
    if (scene !== undefined && isSideBar) this.noteSideBar('belox_canGetWelfareLimited');
  }

  // ---- analytics -------------------------------------------------------------------------------------

  override setUserSet(): void {
    const openid = switches.nopaTT_openidStr;
    // Without an openid no mark is written, so a later call can still send the data; after the
    // mark it is not sent again.
    if (!openid || storage.getItem('dorap_setUser')) return;
    this.keep('dorap_setUser', 'ok');
    console.info('## user in');
    const { ad_id = '' } = campaignTexts({ ad_id: 'ad_id' });
    // An id of 19 characters or more goes along. With a shorter one the expression is false, and
    // spreading false adds no field.
    this.analytics?.userSet({ openid, ...(ad_id.length >= AD_ID_LENGTH && { ad_id }) });
  }

  override setSuperProperties(): void {
    // `ad_id` is taken out of the rest, because it is sent under a condition of its own.
    const { ad_id = '', ...campaign } = campaignTexts({ ad_id: 'ad_id', ...CAMPAIGN });
    const { leveltype1, type1order } = player.orderOfLevels();
    // A player with a full `ad_id` is sent with it; any other, also one whose id is '', is sent
    // with `type1order` instead.
    this.analytics?.setSuperProperties({
      version: this.config.bms_version ?? '',
      ...campaign,
      leveltype1,
      ...(ad_id.length >= AD_ID_LENGTH ? { ad_id } : { type1order }),
    });
  }

  override reportScene(): void {
    // Milliseconds since the start that `switches` has noted, measured against the game's clock.
    const costTime = Math.round(clock.now()) - switches.initGameTime;
    this.api?.reportScene?.({ sceneId: START_SCENE, costTime });
  }

  // ---- advertisements --------------------------------------------------------------------------------

  /** Its size is known when it is there: until then it stands beside the screen. */
  override showBanner(): void {
    this.openBanner({ style: { left: OFF_SCREEN, top: OFF_SCREEN }, adIntervals: 60 });
    // Read after `openBanner`, so that the listener goes to the banner just opened.
    const { banner, api } = this;
    banner?.onResize?.(({ width, height }) => {
      const { windowWidth = 0, windowHeight = 0 } = api?.getSystemInfoSync?.() ?? {};
      // In a window of 400 by 800, a banner of 300 by 100 moves to top 700 and left 50, centred at
      // the lower edge. The fields of the existing style object are changed, and the object is not
      // replaced.
      Object.assign(banner.style ?? {}, { top: windowHeight - height, left: (windowWidth - width) / 2 });
    });
  }

  // ---- friends ---------------------------------------------------------------------------------------

  override share(answer?: Answer<ShareCode>): void {
    this.send({ templateId: this.config.shareId ?? '', query: '' }, answer);
  }

  override invite(answer?: Answer<ShareCode>): void {
    const { shareId = '' } = this.config;
    // With no openid the query ends in the text `null`.
    const query = `share_id=${shareId}&open_id=${switches.nopaTT_openidStr ?? null}`;
    this.send({ templateId: shareId, query }, answer, '邀请');
  }

  override follow(answer?: Answer<ShareCode>): void {
    this.api?.openAwemeUserProfile?.({
      success: () => answer?.(SHARE.shared),
      fail: () => answer?.(SHARE.failed),
    });
  }

  override requestFeedSubscribe(): void {
    const { api } = this;
    // Empty ids are dropped first, so a list holding nothing else counts as empty and the host is
    // not asked.
    const contentIDs = (this.config.content_id ?? []).filter(Boolean);
    if (!api?.checkFeedSubscribeStatus || !api.requestFeedSubscribe || contentIDs.length === 0) return;
    const fail = (error: HostError) => console.warn('## feed:', error);
    // The `!` is needed because the check above does not narrow a property inside a later
    // callback.
    const subscribe = () =>
      api.requestFeedSubscribe!({
        ...FEED,
        contentIDs,
        // The event is sent when the host reports success, not when the question is put to the
        // player.
        success: () => this.sendEventShuShu('Subscribe_Pack', {}),
        fail,
      });
    // The status is asked first, so a player who has already subscribed is not asked again.
    api.checkFeedSubscribeStatus({
      ...FEED,
      success: ({ status }) => {
        console.info(status ? '## 已经订阅' : '## 未订阅');
        if (!status) subscribe();
      },
      fail,
    });
  }

  // ---- recording of the screen -----------------------------------------------------------------------

  override startRecordCap(duration = 30): void {
    // A recorder already in use is taken again; the host is asked for one when there is none yet.
    this.record(this.recorder ?? this.api?.getGameRecorderManager?.(), { duration });
  }

  override shareRecordCap(answer?: Answer<RecordingShareCode>): void {
    // No recorder means that nothing was ever recorded; a recorder without a film means that the
    // host has not delivered it yet.
    if (!this.recorder) answer?.(RECORDING_SHARE.neverRecorded);
    else if (!this.film) answer?.(RECORDING_SHARE.notFinished);
    else {
      this.api?.shareAppMessage?.({
        channel: 'video',
        extra: { videoPath: this.film },
        success: () => answer?.(RECORDING_SHARE.shared),
        // No length is measured here: the host refuses a short film, and the word `short` in its
        // message sets that apart from other failures. A missing message counts as `failed`.
        fail: ({ errMsg = '' }) =>
          answer?.(errMsg.includes('short') ? RECORDING_SHARE.tooShort : RECORDING_SHARE.failed),
      });
    }
  }
}
