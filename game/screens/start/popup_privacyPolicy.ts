/*
 * Switches between three sheets of one popup: the question of consent and the two texts.
 * `initData` picks what is shown from the caller's wish, which is kept because accepting and
 * closing depend on it later. The links open a text over the question, and closing a text leads
 * back to the question if there was one.
 */
import { Label } from '../../../engine/label.ts';
import { storage } from '../../../engine/storage.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { has } from '../../SdkConfig.ts';
import { baseCompont } from '../baseCompont.ts';
import { showViewAnimation } from '../parts/MyAnimationTool.ts';

interface Wish {
  /** Asks for consent. */
  readonly showContentFlag?: boolean;
  readonly acceptCallback?: () => void;
  readonly showPrivacyPanelFlag?: boolean;
  readonly showUserPanelFlag?: boolean;
}

/** The user agreement and the privacy policy: to be agreed to at the start, or only to be read. */
export class popup_privacyPolicy extends baseCompont {
  #wish: Wish = {};

  initData(wish: Wish): void {
    console.info('## PrivacyPolicy 2 initData');
    this.#wish = wish;
    // A flag that is left out hides its sheet, so nothing stays up from an earlier wish.
    this.#show('nodeContent', wish.showContentFlag === true);
    this.#show('nodePrivacyPanel', wish.showPrivacyPanelFlag === true);
    this.#show('nodeUserPanel', wish.showUserPanelFlag === true);
  }

  override start(): void {
    if (has('plainConsent')) {
      this.#write('btnOK', '同意');
      this.#write('btnCancel', '不同意');
    }
    // With only one link left, it moves from 134 to the middle, and the question no longer names
    // the user agreement.
    if (!has('hostsAgreement')) return;
    this.named('linkUser').active = false;
    this.named('linkPrivacy').x = 0;
    this.named('lbAsk').get(Label)!.text = '开始之前，请先阅读并同意\n隐私政策';
  }

  #write(button: string, text: string): void {
    this.named(button).child('words')!.get(Label)!.text = text;
  }

  #show(name: string, isShown: boolean): void {
    const sheet = this.named(name);
    sheet.active = isShown;
    // Only the panel is animated, not the dimmed page behind it.
    if (isShown) showViewAnimation(sheet.child('panel')!);
  }

  privacyHandle(): void {
    ManageCtl.persistRootNode.playBtnSound();
    this.#show('nodePrivacyPanel', true);
  }
  userHandle(): void {
    ManageCtl.persistRootNode.playBtnSound();
    this.#show('nodeUserPanel', true);
  }

  acceptHandle(): void {
    ManageCtl.persistRootNode.playBtnSound();
    try {
      // The splash scene compares with exactly this '1' to skip the question at later starts.
      storage.setItem('privacypolicy', '1');
    } catch (error) {
      console.warn('the consent cannot be saved:', error);
    }
    // Runs even if saving failed: the player goes on now, and is asked again next time.
    this.#wish.acceptCallback?.();
    this.close();
  }

  /** Players who do not agree may think about it. */
  refuseHandle(): void {
    ManageCtl.persistRootNode.playBtnSound();
    ManageCtl.persistRootNode.showTipsUI('不急，想好了再点，我们等您', 2);
    // The question is still up, so this only plays its animation again.
    this.#show('nodeContent', true);
  }

  /** Back to the question, or out of what was only to be read. */
  closeHandle(): void {
    ManageCtl.persistRootNode.playBtnSound();
    for (const name of ['nodePrivacyPanel', 'nodeUserPanel']) this.named(name).active = false;
    if (!this.#wish.showContentFlag) this.close();
  }
}
