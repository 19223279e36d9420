import { Skeleton } from '../../engine/skeleton.ts';
import { type Click, Toggle } from '../../engine/widgets/index.ts';
import { obeySwitches } from '../common/level/sounds.ts';
import { switches } from '../common/switches.ts';
import { ManageCtl } from '../ManageCtl.ts';
import { has, MyConstans, targetName } from '../SdkConfig.ts';
import * as MyAdCtl from '../services/MyAdCtl.ts';
import { giftCodes } from './gifts/popup_exchangeView.ts';
import { levelPopup } from './levelPopup.ts';

/** Music and sounds; on pages without advertisements also how levels end. Everything counts at once, and is kept. */
export class popup_setView extends levelPopup {
  override onLoad(): void {
    super.onLoad();
    if (has('bannerUnderPopups')) MyAdCtl.showBanner();
    const { gameData } = ManageCtl;
    const toggles = {
      toggleReplay: gameData.getAlwaysReplay(),
      togglePath: gameData.getShowPath(),
      toggleErrorToEnd: gameData.getErrorToEnd(),
      toggleOpenLoseView: gameData.getOpenLoseView(),
    };
    const hasToggles = has('ownRules');
    for (const [name, isOn] of Object.entries(toggles)) {
      this.named(name).active = hasToggles;
      this.named(name).get(Toggle)!.checked = hasToggles && isOn === 1;
    }
    this.named('btnExchange').active = giftCodes().length > 0;
    const filing = MyConstans.projectConst[targetName()]?.filing;
    this.named('lbFiling').active = filing !== undefined;
    this.write('lbFiling', `备案号：${filing}`);
    this.closeUp();
  }

  override onDestroy(): void {
    if (has('bannerUnderPopups')) MyAdCtl.hideBanner();
    super.onDestroy();
  }

  override start(): void {
    this.#showStates();
  }

  #showStates(): void {
    const { isMusicOn, isAudioOn } = ManageCtl.audioManager;
    this.named('musicClose').active = isMusicOn;
    this.named('musicOpen').active = !isMusicOn;
    this.named('soundClose').active = isAudioOn;
    this.named('soundOpen').active = !isAudioOn;
    this.named('guest1')
      .get(Skeleton)!
      .play(isMusicOn ? 'animation' : 'quiet');
  }

  btnCLick_music(click: Click): void {
    if (!this.accepts(click, 0.1)) return;
    const { audioManager, gameData } = ManageCtl;
    gameData.setMusicSwitch(!audioManager.isMusicOn);
    this.#apply();
    if (!audioManager.isMusicOn) audioManager.pauseBGM();
    else if (gameData.showBgmFlag) audioManager.resumeBGM(); // a level has its own
  }

  btnCLick_sound(click: Click): void {
    if (!this.accepts(click, 0.1)) return;
    const { audioManager, gameData, persistRootNode } = ManageCtl;
    gameData.setSoundSwitch(!audioManager.isAudioOn);
    this.#apply();
    if (audioManager.isAudioOn) {
      audioManager.resumeAllEffect();
      persistRootNode.playBtnSound();
    } else audioManager.stopAllEffect();
  }

  #apply(): void {
    ManageCtl.gameData.applySwitches();
    obeySwitches();
    this.#showStates();
  }

  // ---- how levels end ------------------------------------------------------------------------------------

  #flipped(name: string): 0 | 1 {
    ManageCtl.persistRootNode.playBtnSound();
    return this.named(name).get(Toggle)!.checked ? 1 : 0;
  }

  toogleChange(): void {
    ManageCtl.gameData.setAlwaysReplay(this.#flipped('toggleReplay'));
  }
  toogleChange_path(): void {
    ManageCtl.gameData.setShowPath(this.#flipped('togglePath'));
  }
  toogleChange_errorToEnd(): void {
    const isOn = this.#flipped('toggleErrorToEnd');
    ManageCtl.gameData.setErrorToEnd(isOn);
    switches.isBrowser = !isOn;
  }
  toogleChange_openLoseView(): void {
    ManageCtl.gameData.setOpenLoseView(this.#flipped('toggleOpenLoseView'));
  }

  // ---- buttons -------------------------------------------------------------------------------------------

  btnClick_exchange(click: Click): void {
    if (this.accepts(click)) ManageCtl.myMsgCtl.emit('showPopup_exchangeView');
  }

  btnClick_close(click: Click): void {
    if (this.accepts(click)) this.close();
  }
}
