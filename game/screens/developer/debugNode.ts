/*
 * Lets a developer switch two flags and jump to a level by number. The flags live on
 * persistRootNode, not here: start copies them into the toggles, and each toggle writes its own
 * back when changed.
 */
import { events } from '../../../engine/events.ts';
import { type Click, EditBox, Toggle } from '../../../engine/widgets/index.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { baseCompont } from '../baseCompont.ts';

/** For developers on a real phone: to any level, without videos, and with the levels' numbers to be seen. */
export class debugNode extends baseCompont {
  override start(): void {
    const { lookVidepDebugFlag, debug } = ManageCtl.persistRootNode;
    this.named('toggleVideo').get(Toggle)!.checked = lookVidepDebugFlag;
    this.named('toggleNumber').get(Toggle)!.checked = debug;
  }

  toggle_video(): void {
    ManageCtl.persistRootNode.lookVidepDebugFlag = this.named('toggleVideo').get(Toggle)!.checked;
  }
  toggle_number(): void {
    ManageCtl.persistRootNode.debug = this.named('toggleNumber').get(Toggle)!.checked;
  }

  btnClick_go(click: Click): void {
    if (!this.accepts(click)) return;
    // A typed minus is dropped, so 12 and -12 both send -12. The sign matters: myDebugTouchNode
    // sends a BaseID through the same event without negating it.
    const number = Math.abs(Number.parseInt(this.named('editBoxLevel').get(EditBox)!.text, 10));
    events.emit('showDebugView', -number);
  }

  btnClick_close(click: Click): void {
    if (this.accepts(click)) this.close();
  }
}
