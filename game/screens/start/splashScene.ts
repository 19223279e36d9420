import { clock } from '../../../engine/clock.ts';
import { attempt } from '../../../engine/errors.ts';
import { events } from '../../../engine/events.ts';
import { stage } from '../../../engine/stage.ts';
import { storage } from '../../../engine/storage.ts';
import { openToApps, switches } from '../../common/switches.ts';
import { gameData } from '../../data/gameData.ts';
import { myJsonCtl } from '../../data/myJsonCtl.ts';
import { ServerData } from '../../data/ServerData.ts';
import { ServerTimeDate } from '../../data/ServerTimeDate.ts';
import { TaskCtl } from '../../data/TaskCtl.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { ttPostbackCtl } from '../../MyPlatform/adTrace.ts';
import { HuaWeiLoginCtl } from '../../MyPlatform/HuaWeiLoginCtl.ts';
import { MyPlatform } from '../../MyPlatform/MyPlatform.ts';
import { tellApp } from '../../MyPlatform/shell.ts';
import { has, MyConstans } from '../../SdkConfig.ts';
import { AudioManager } from '../../services/AudioManager.ts';
import { BmsCtl } from '../../services/BmsCtl.ts';
import { InviteCtl } from '../../services/InviteCtl.ts';
import { speak } from '../../services/Language.ts';
import * as MyAdCtl from '../../services/MyAdCtl.ts';
import { MyMsgCtl } from '../../services/MyMsgCtl.ts';
import { whenLineRests } from '../../services/patience.ts';
import { retry } from '../../services/retry.ts';
import { sendEventShuShu } from '../../services/statsCtl.ts';
import { baseCompont } from '../baseCompont.ts';
import { UIManage } from '../parts/UIManage.ts';
import { uiPath } from '../parts/uiPathManage.ts';
import { MyLoadSubAssetsCtl } from './MyLoadSubAssetsCtl.ts';
import { changeScene } from './scenes.ts';

/** An iOS app that has not told its version by then will not: the operations server hears the one of this build. */
const VERSION_PATIENCE_SECONDS = 7;
/** Nor will one that has told no record: the player goes on without it. */
const APP_PATIENCE_SECONDS = 10;
/** A first screen that takes longer is waited for in the main scene. */
const LONGEST_PRELOAD_SECONDS = 8;
/** An answer that the operations server has not given by then may come while the player plays. */
const SERVER_PATIENCE_SECONDS = 3;
/** A shorter one would lose its round ends. */
const SHORTEST_BAR = 0.1;
/** The part of the way that the bar makes up for in a second. */
const BAR_SPEED = 5;
/** The first screen, and those after the player's first touch: he may need them soon, or when the network has gone. */
const FIRST_SCREENS = ['levelView', 'mainPageView'];
const NEXT_SCREENS = [
  'gameView',
  'popup_gameWinView',
  'popup_flyGoldView',
  'popup_gameLoseView',
  'popup_reloadView',
  'buildView',
];
/** Of the line, before it brings the next one of them. */
const REST_SECONDS = 0.4;

/** Functions that the apps around the game call; they may do so for as long as it runs. */
interface HostPage {
  huaweiLoginFail?: () => void;
  hauweiLoginDone?: () => void;
  sendBMSVersion?: (version: string) => void;
}
const page = globalThis as HostPage;

/** Brings the game up, and shows the player how far it is. */
export class splashScene extends baseCompont {
  onLoadDoneFalg = false;
  startDoneFalg = false;
  /** The player has to agree to something, or to log in. */
  showPrivacyViewFlag = false;
  _needLoadSubAssetsFlag = false;
  /** The operations server has been asked. */
  _getBmsFlag = false;
  _loadScene = false;
  #preloaded: Promise<unknown> = Promise.resolve();
  #seconds = 0;
  /** Steps of the way: all of them, and those that are done. */
  #steps = 0;
  #stepsDone = 0;
  #fullBar = 0;
  #shownShare = 0;

  // ---- load step -----------------------------------------------------------------------------------

  override onLoad(): void {
    super.onLoad();
    speak();
    this.#fullBar = this.dict.get('imgPro')?.width ?? 0;
    events.on('network', () => tellApp('gainIOSBMSVersion'), this);
    page.huaweiLoginFail = () => {
      console.info('## [window][huaweiLoginFail]');
      this.#showOnTop('popup_huaweiLoginView');
    };
    page.hauweiLoginDone = () => {
      console.info('## [window][hauweiLoginDone]');
      stage.nextFrame(() => this.#loginDone());
    };
    page.sendBMSVersion = version => this.#takeVersion(version);
    switches.splashCustomPlatform = MyConstans.getCustomPlatform();
    switches.initGameTime = Math.round(clock.now());
    switches.isBrowser = has('webPage');
    openToApps({ AudioManager: AudioManager.instance });
    const login = HuaWeiLoginCtl.GetInstance(); // Android apps may report a login of their own, too

    ManageCtl.init({
      myMsgCtl: MyMsgCtl.GetInstance(),
      uiManage: UIManage.GetInstance(),
      gameData: gameData.GetInstance(),
      audioManager: AudioManager.instance,
      bmsCtl: BmsCtl.GetInstance(),
      platform: MyPlatform,
      ads: MyAdCtl,
      login: has('login') ? login : undefined,
    });
    if (has('servedProgress')) {
      ServerTimeDate.GetInstance().initTime(ManageCtl.gameData);
      ServerData.GetInstance().awaitPlayer(ManageCtl.gameData);
    }
    const doTask = () => void TaskCtl.GetInstance().doTask(MyConstans.TaskKind.inGame, ManageCtl.gameData);
    for (const sideBar of ['canGetWelfareLimited', 'canGetWelfareLimited_ks']) events.on(sideBar, doTask, TaskCtl);
    ttPostbackCtl.GetInstance().init();
    InviteCtl.GetInstance().tellArrival();
    MyLoadSubAssetsCtl.GetInstance().loadSubAssets();

    if (!has('progressInApp')) this.#tellOfLogin();
    if (!has('versionFromApp')) {
      this.#askOperationsServer();
      this._getBmsFlag = true;
    }
    if (ManageCtl.gameData.getOpenGameCount() <= 1 && has('levelsFirst')) this.#loadLevelScripts();
    this.onLoadDoneFalg = true;
  }

  #tellOfLogin(): void {
    const { gameData } = ManageCtl;
    const OpenNum = gameData.getStartNumber();
    sendEventShuShu('user_Login', { IsNew: OpenNum <= 1, OpenNum, PlayDays: gameData.getLoginDay() });
  }

  #askOperationsServer(): void {
    const { bmsCtl } = ManageCtl;
    retry(async () => {
      const answer = bmsCtl.requestConfig();
      bmsCtl.requestShare(); // a bad line loses the share cards, too
      await answer;
      if (!bmsCtl.getRequestConfigSuccess()) throw new Error('the operations server says nothing');
    });
  }

  #takeVersion(version: string): void {
    attempt(() => tellApp(`sendBMSVersion-${version}`));
    MyPlatform.BMS_VERSION = version;
    this.#askOperationsServer();
    clock.after(200, () => void (this._getBmsFlag = true));
  }

  async #loadLevelScripts(): Promise<void> {
    this._needLoadSubAssetsFlag = true;
    await MyLoadSubAssetsCtl.GetInstance().loadAll();
    this._needLoadSubAssetsFlag = false;
  }

  // ---- start step ----------------------------------------------------------------------------------

  override start(): void {
    if (ManageCtl.login) this.#letIn(ManageCtl.login);
    this.readyLoadView();
    this.startDoneFalg = true;
  }

  /** Where nobody plays without a login, the player agrees once and logs in at each visit. */
  #letIn(host: { login(): void }): void {
    if (storage.getItem('privacypolicy') !== '1') {
      this.showPrivacyPolicyView();
      return;
    }
    this.showPrivacyViewFlag = true;
    host.login();
  }

  showPrivacyPolicyView(): void {
    this.showPrivacyViewFlag = true;
    this.#showOnTop('popup_privacyPolicyView', {
      showContentFlag: true,
      acceptCallback: () => ManageCtl.login?.login(),
    });
  }

  #showOnTop(name: string, record = {}): void {
    ManageCtl.uiManage.showUI(uiPath.uiName[name]!, this.node, record);
  }

  #loginDone(): void {
    console.info('## loadScene splashScene');
    ManageCtl.loadData();
    clock.after(300, () => void (this.showPrivacyViewFlag = false));
  }

  /** Fetches the first screen while the player looks at this one. All else comes when he touches something. */
  readyLoadView(): void {
    const { uiManage, gameData } = ManageCtl;
    const first = FIRST_SCREENS.map(name => this.#step(uiManage.prestrainLoadUI([name])));
    const tables = this.#step(gameData.loadTables().catch(() => {}));
    this.#preloaded = Promise.race([Promise.all([...first, tables]), clock.wait(LONGEST_PRELOAD_SECONDS * 1000)]);
    events.once('touched', async () => {
      const loads = NEXT_SCREENS.map(name => () => uiManage.prestrainLoadUI([name]));
      for (const load of [...loads, () => myJsonCtl.getJson('level_end')]) {
        await whenLineRests(REST_SECONDS);
        await load();
      }
    });
  }

  // ---- on to the game ------------------------------------------------------------------------------

  override update(seconds: number): void {
    this.#seconds += seconds;
    this.#showProgress(seconds);
    if (this._loadScene || !this.#mayGoOn()) return;
    this._loadScene = true;
    if (has('progressInApp')) {
      this.#tellOfLogin();
      ManageCtl.gameData.startWithoutRecord();
    }
    this.#step(changeScene('mainScene', this.#preloaded));
  }

  #mayGoOn(): boolean {
    const isReady =
      this.onLoadDoneFalg && this.startDoneFalg && !this.showPrivacyViewFlag && !this._needLoadSubAssetsFlag;
    if (!this._getBmsFlag && this.#seconds >= VERSION_PATIENCE_SECONDS) {
      this._getBmsFlag = true;
      this.#askOperationsServer();
    }
    const hasSpoken = ManageCtl.bmsCtl.getRequestConfigSuccess() || this.#seconds >= SERVER_PATIENCE_SECONDS;
    if (!hasSpoken) return false;
    if (!isReady || !this._getBmsFlag) return false;
    if (ManageCtl.gameData.iosLoadDataDone) return true;
    if (this.#seconds < APP_PATIENCE_SECONDS) return false;
    this.toast('没有读到存档，先玩起来吧', 3);
    return true;
  }

  /** Counts something that takes its time as a part of the way. */
  #step<T>(work: Promise<T>): Promise<T> {
    this.#steps++;
    const done = () => void this.#stepsDone++;
    work.then(done, done);
    return work;
  }

  /** The bar runs after what has come, so it neither jumps nor goes back. */
  #showProgress(seconds: number): void {
    const bar = this.dict.get('imgPro');
    if (!bar) return;
    const { _loadSubDoneCount, _needLoadSubCount } = MyLoadSubAssetsCtl.GetInstance();
    const [done, all] = this._needLoadSubAssetsFlag ? [_loadSubDoneCount, _needLoadSubCount] : [0, 0];
    const share = (this.#stepsDone + done) / (this.#steps + all + 1); // the last step is the next scene
    this.#shownShare += Math.max(0, share - this.#shownShare) * Math.min(1, seconds * BAR_SPEED);
    bar.width = this.#fullBar * Math.max(SHORTEST_BAR, this.#shownShare);
  }
}
