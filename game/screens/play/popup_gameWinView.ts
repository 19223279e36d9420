import { Sprite } from '../../../engine/sprite.ts';
import { tween } from '../../../engine/tween.ts';
import type { Click } from '../../../engine/widgets/index.ts';
import type { RowOf } from '../../data/jsonName.ts';
import { myJsonCtl } from '../../data/myJsonCtl.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { has, MODE_BY_VIDEOS } from '../../SdkConfig.ts';
import * as MyAdCtl from '../../services/MyAdCtl.ts';
import { loadImg } from '../../services/MyTool.ts';
import type { Winnings } from '../../services/messages.ts';
import { leaveLevel, levelPopup } from '../levelPopup.ts';
import { flyGold } from '../parts/common_goldNode.ts';

const AFTER_SKIPPING = '跳过去了，当它没来过';

interface Win {
  readonly modeId: number;
  readonly devLv: number;
  readonly curLevelId: number;
  readonly isSkipped?: boolean;
  readonly winnings?: Winnings;
}

/** For whoever looks at the popup without a win. */
const NOTHING: Winnings = { isNew: false, gold: 0, buildId: -1, next: Promise.resolve({ nextModeId: -1, devLv: -1 }) };

/** Won: tells what that has brought, which is kept already, and leads on. */
export class popup_gameWinView extends levelPopup {
  _nextModeId = -1;
  _nextDevId = -1;
  _nextLevelId = 1;
  /** For the first time. */
  _newPassFlag = false;
  _curWaitBuildId = -1;
  /** Known once the tables have told which level follows. */
  #next: Promise<void> = Promise.resolve();

  override onEnable(): void {
    super.onEnable();
    this.named('winEffect').active = true;
  }

  override start(): void {
    if (has('interstitialAfterWins')) this.checkShowInsertAd();
    if (has('rating')) this.checkShowRatingView();
    this.named('btnBack').active = !ManageCtl.bmsCtl.getIsAuditing();
  }

  async initData({ modeId, devLv, curLevelId, isSkipped, winnings = NOTHING }: Win): Promise<void> {
    const { audioManager } = ManageCtl;
    this.after(0.2, () => audioManager.PlayEffect('a_success'));
    Object.assign(this, {
      _curModeId: modeId,
      _curDevId: devLv,
      _curLevelId: curLevelId,
      _nextLevelId: curLevelId + 1,
    });
    this._curWaitBuildId = winnings.buildId;
    this.write('lbEnd', isSkipped ? AFTER_SKIPPING : '');
    if (!isSkipped) this.#tellEnd(devLv);
    this._newPassFlag = winnings.isNew;
    this.named('btnShare').active = has('films');
    if (winnings.gold > 0) this.after(0.1, () => flyGold(winnings.gold));
    this.#next = this.#showNext(winnings.next, curLevelId);
    await this.#next;
    if (this.node.valid) this.checkShowBuildNode();
  }

  async #tellEnd(devLv: number): Promise<void> {
    const end = await myJsonCtl.getJsonInfoByKey('level_end', devLv);
    if (end && this.node.valid) this.write('lbEnd', end.PassText);
  }

  async #showNext(found: Winnings['next'], levelId: number): Promise<void> {
    const { gameData } = ManageCtl;
    const next = await found;
    if (!this.node.valid) return;
    this._nextDevId = next.devLv;
    this._nextModeId = next.nextModeId;
    if (next.reInLv !== undefined) this._nextLevelId = next.reInLv;
    if (this.#isAside) this.named('btnNext').active = next.devLv !== -1;
    this.named('btnLeave').active = !this.named('btnNext').active;
    const tale = gameData.isPlotLvFlag && (await gameData.getPlotWords(gameData.curPlotId, levelId));
    if (tale && this.node.valid) this.write('lbEnd', tale);
  }

  /** Not on the road of levels: a challenge of the day or a story. */
  get #isAside(): boolean {
    return ManageCtl.gameData.isChallengeFlag || ManageCtl.gameData.isPlotLvFlag;
  }

  #piece(): Promise<RowOf<'build'> | undefined> {
    return myJsonCtl.getJsonInfoByKey('build', this._curWaitBuildId) as Promise<RowOf<'build'> | undefined>;
  }

  // ---- between levels --------------------------------------------------------------------------------

  checkShowInsertAd(): void {
    if (has('interstitialAfterEachWin')) {
      MyAdCtl.showInsertAd();
      return;
    }
    const { bmsCtl } = ManageCtl;
    if (!(Number(bmsCtl.getConditionValueByType('ScreenAd20')) > 0)) return;
    const [first, step] = ([] as unknown[]).concat(bmsCtl.getConditionValueByType('AdCheckpoint')).map(Number);
    if (first === undefined || step === undefined || (first === 0 && step === 0)) return;
    const later = this._curLevelId - first;
    if (later === 0 || (later > 0 && step > 0 && later % step === 0)) MyAdCtl.showInsertAd();
  }

  checkShowRatingView(): void {
    const { bmsCtl, gameData, myMsgCtl } = ManageCtl;
    const counts = bmsCtl.getConditionValueByType('evaluate');
    if (!Array.isArray(counts) || counts.length === 0 || !gameData.getCanShowRatingView()) return;
    if (counts.map(Number).includes(gameData.addShowStageResultViewCount())) myMsgCtl.emit('showPopup_ratingView');
  }

  // ---- the home --------------------------------------------------------------------------------------

  /** How this pass brings the next piece of furniture closer. */
  async checkShowBuildNode(): Promise<void> {
    const { gameData, bmsCtl } = ManageCtl;
    const counts = !bmsCtl.getIsAuditing() && has('home') && this._newPassFlag && !this.#isAside;
    const piece = counts ? await this.#piece() : undefined;
    if (!this.node.valid) return;
    this.named('buildNode').active = piece !== undefined;
    this.named('lbBuildStories').active = gameData.getPassLvCount() > gameData.getMainPassLvCount();
    this.named('lbEnd').active = piece === undefined;
    for (const name of ['btnGotoBuild', 'gotoBuildRedNode']) this.named(name).active = false;
    if (!piece) return;

    const { unlock, goalitem } = piece;
    const passed = gameData.getPassLvCount();
    const [before, now] = passed > unlock ? [unlock - 1, unlock] : [passed - 1, passed];
    loadImg(`/buildItem/${this._curWaitBuildId}`, this.named('imgBuildItem').get(Sprite)!);
    const bar = this.named('imgBuildPro').get(Sprite)!;
    bar.fill = 'leftToRight';
    bar.share = before / unlock;
    this.write('lbBuildPro', `${before}/${unlock}`);
    this.write('lbBuildUnlock', `再通关${unlock - before}关获得`);
    this.write('lbBuildDoneName', goalitem);
    this.named('lbBuildDoneName').active = false;
    const isReached = now === unlock;
    tween(bar, this.node)
      .wait(0.5)
      .to(0.6, { share: now / unlock })
      .call(() => (isReached ? this.#showPiece() : this.write('lbBuildUnlock', `再通关${unlock - now}关获得`)))
      .start();
    this.after(1.1, () => this.write('lbBuildPro', `${passed}/${unlock}`));
  }

  #showPiece(): void {
    for (const name of ['lbBuildDoneName', 'btnGotoBuild', 'gotoBuildRedNode']) this.named(name).active = true;
    for (const name of ['imgBuildPro', 'imgBuildPro2', 'lbBuildUnlock', 'lbBuildPro', 'lbBuildStories'])
      this.named(name).active = false;
    const dot = this.named('gotoBuildRedNode');
    dot.stopTweens();
    const rock = tween(dot);
    for (const angle of [20, 0, -20, 0]) rock.to(0.2, { angle });
    rock.forever().start();
  }

  // ---- buttons ---------------------------------------------------------------------------------------

  async btnClick_next(click: Click): Promise<void> {
    if (!this.accepts(click, 0.3)) return;
    await this.#next;
    if (!this.node.valid) return;
    if (ManageCtl.gameData.getCurModeId() !== MODE_BY_VIDEOS && this._nextDevId !== -1) {
      this.gotoNext();
      return;
    }
    ManageCtl.myMsgCtl.emit('showLevelView');
    this.close();
  }

  gotoNext(): void {
    const { gameData, myMsgCtl } = ManageCtl;
    const changesMode = this._nextModeId !== -1;
    const replays = has('ownRules') && gameData.getResetLvFlag() === 1 && gameData.getResetLvArr().length > 0;
    if (changesMode) gameData.setCurModeId(this._nextModeId);
    if (changesMode && !replays) this._nextLevelId = 1;
    gameData.setCurDevId(this._nextDevId);
    if (!(changesMode && replays)) gameData.setCurLevelId(this._nextLevelId); // the replay list has set its own place
    myMsgCtl.emit('gameNextLevel');
    this.close();
  }

  btnClick_replay(click: Click): void {
    if (!this.accepts(click)) return;
    ManageCtl.myMsgCtl.emit('gameRestart');
    this.close();
  }

  btnClick_back(click: Click): void {
    if (!this.accepts(click, 0.3)) return;
    leaveLevel();
    this.close();
  }

  btnClick_share(click: Click): void {
    if (!this.accepts(click, 0.3)) return;
    ManageCtl.platform.instance.shareRecordCap(code => {
      if (code === 0) this.toast('分享成功');
      else if (code === -1) this.toast('录屏时间过短，无法分享');
    });
  }

  btnClick_gotoBuild(click: Click): void {
    if (!this.accepts(click)) return;
    ManageCtl.myMsgCtl.emit('showBuildView');
    this.close();
  }
}
