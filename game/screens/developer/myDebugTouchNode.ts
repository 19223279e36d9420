import { events } from '../../../engine/events.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { baseCompont } from '../baseCompont.ts';

const TAPS = 8;
/** A longer pause begins a new row of taps. */
const PAUSE_SECONDS = 1;

/** The developers' door, where the operations server opens it. */
export class myDebugTouchNode extends baseCompont {
  _canTouchFlag = false;
  m_continuouTouchDotCount = 0;

  override onLoad(): void {
    super.onLoad();
    this.node.touchThrough = true;
    this.node.on('touchEnd', () => this.#tap());
    this.hear('httpRequestConfigSuccess', () => this.onHttpRequestConfigSuccess());
    this.onHttpRequestConfigSuccess();
  }

  onHttpRequestConfigSuccess(): void {
    this._canTouchFlag = Number(ManageCtl.bmsCtl.getConditionValueByType('GM')) > 0;
    this.node.opacity = this._canTouchFlag ? 255 : 0;
  }

  #tap(): void {
    this.m_continuouTouchDotCount++;
    this.cancel(this.#forget);
    this.after(PAUSE_SECONDS, this.#forget);
    this.gotoCheck();
  }
  readonly #forget = (): void => void (this.m_continuouTouchDotCount = 0);

  gotoCheck(): void {
    if (!this._canTouchFlag || this.m_continuouTouchDotCount < TAPS) return;
    this.#forget();
    this.open();
  }

  /** With a BaseID, leads to that level. */
  open(baseId?: number): void {
    events.emit('showDebugView', baseId);
  }
}
