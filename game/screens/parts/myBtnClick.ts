import { clock } from '../../../engine/clock.ts';
import { ManageCtl } from '../../ManageCtl.ts';

/** Keeps a button from acting twice. Every press is heard, also one that is refused. */
export class myBtnClick {
  static readonly instance = new myBtnClick();

  readonly _btnClickList = new Set<string>();

  /** Whether a press may act. The key names the screen and the button. */
  baseBtnClick(key: string, guardSeconds = 1): boolean {
    ManageCtl.persistRootNode?.playBtnSound();
    if (this._btnClickList.has(key)) return false;
    this._btnClickList.add(key);
    clock.after(guardSeconds * 1000, () => this._btnClickList.delete(key));
    return true;
  }
}
