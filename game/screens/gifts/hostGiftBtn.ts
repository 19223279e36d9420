import { ManageCtl } from '../../ManageCtl.ts';
import type { HostError } from '../../MyPlatform/runtimes.ts';
import { baseCompont } from '../baseCompont.ts';

/** The host cannot do that, or not on this device. */
const UNABLE = -10005;

/** A button for something that only its host can do. It shows itself when the host has said that it can. */
export abstract class hostGiftBtn extends baseCompont {
  override onLoad(): void {
    super.onLoad();
    this.node.active = false;
    this.look();
  }

  /** Finds out whether there is anything to offer. */
  protected abstract look(): void;

  protected offer(isThere = true): void {
    if (this.node.valid) this.node.active = isThere;
  }

  /** Keeps silent to players who only change their mind, unless there is something to `say`. */
  protected failed(what: string, error: HostError, say = ''): void {
    console.warn(`## ${what}:`, error.errMsg ?? error.msg ?? error.message);
    const words = (error.code ?? error.errCode) === UNABLE ? '暂不支持该功能' : say;
    if (words) this.toast(words);
  }

  protected giveFreeLevel(): void {
    ManageCtl.gameData.addFreeUnlockCount(1);
    this.toast('恭喜获得免费解锁关卡次数+1', 2);
  }
}
