/*
 * Fills the popup of a lost level from what `initData` is given, and answers its buttons. Revive,
 * skip and the explanation pass through `sell` and do their work in the function handed to it;
 * replay needs only an accepted click.
 */
import { Label } from '../engine/label.ts';
import type { Click } from '../engine/widgets/index.ts';
import { levelEvents } from './common/levelEvents.ts';
import { levelPopup } from './levelPopup.ts';
import { ManageCtl } from './ManageCtl.ts';

interface Loss {
  readonly world: string;
  /** Puts the level back to where it went wrong. */
  readonly call?: () => void;
  readonly failTipsStr: string;
}

/** Lost: go on from the mistake, hear what it was, skip the level, or try it again. */
export class popup_gameLoseView extends levelPopup {
  _callback: (() => void) | undefined;
  _failTipsStr = '';

  initData(loss: Loss): void {
    console.log('## gameLose param: ', loss.world, loss.failTipsStr);
    this._callback = loss.call;
    this._failTipsStr = loss.failTipsStr;
    this.#write(loss.world || '你失败了');
    const [revive, wrong, skip] = ['btnRevive', 'btnWhatWrong', 'btnSkip'].map(name => this.named(name));
    revive!.active = loss.call !== undefined;
    wrong!.active = loss.failTipsStr !== '';
    // The buttons close ranks.
    if (!revive!.active && wrong!.active) wrong!.worldPosition = revive!.worldPosition;
    // With neither button, skip takes the place of revive; with one, it goes to the middle, and a
    // lone explanation has already moved to where revive was.
    if (!revive!.active && !wrong!.active) skip!.worldPosition = revive!.worldPosition;
    else if (!revive!.active || !wrong!.active) skip!.x = 0;
  }

  #write(text: string): void {
    this.named('lbText').get(Label)!.text = text;
  }

  btnClick_revive(click: Click): void {
    this.sell(click, 'revive', () => {
      // The level hears of it first, then it is put back, and only then does the popup close.
      this.tell('Level_Revive');
      this._callback?.();
      this.close();
    });
  }

  btnClick_skip(click: Click): void {
    this.sell(click, 'skip', () => {
      levelEvents.emit('game_success2');
      this.close();
    });
  }

  btnClick_whatWrong(click: Click): void {
    this.sell(click, 'whywrong', () => {
      // The popup stays open here, so the remaining buttons move to the middle.
      this.named('btnWhatWrong').active = false;
      this.named('btnSkip').x = 0;
      if (!this.named('btnRevive').active) this.named('btnReplay').x = 0;
      this.#write(this._failTipsStr);
    });
  }

  btnClick_replay(click: Click): void {
    if (!this.accepts(click)) return;
    ManageCtl.myMsgCtl.emit('gameRestart');
    this.close();
  }
}
