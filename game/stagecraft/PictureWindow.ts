import { Component } from '../../engine/component.ts';
import { BlockInput } from '../../engine/touch.ts';
import { clearEvent, onClickEvent } from '../common/LevelUtil.ts';
import { Attention } from './Attention.ts';

/** The tap that opened the window, and quick ones after it, must not close it. */
const OPEN_SECONDS = 2;

/** A picture over the whole screen, which the player taps away. Its node "close" is shown as soon as that can be done. */
export class PictureWindow extends Component {
  ShowPW(onClose: () => void): void {
    this.ShowPW2(onClose, () => true);
  }

  /** Stays open while `mayClose` says no. */
  ShowPW2(onClose: () => void, mayClose: () => boolean): void {
    this.node.active = true;
    const bg = this.node.child('bg');
    if (!bg) throw new Error(`the window "${this.node.name}" has no "bg" to tap`);
    const sign = this.node.child('close');
    if (sign) sign.active = false;
    clearEvent(bg);
    if (!bg.get(BlockInput)) bg.put(new BlockInput()); // nothing behind it is touched meanwhile
    this.cancelAll();
    this.after(OPEN_SECONDS, () => {
      if (sign) sign.active = true;
      onClickEvent(bg, () => {
        if (!mayClose()) return;
        this.node.closest(Attention)?.answered();
        clearEvent(bg); // first: closing may open the window again
        this.node.active = false;
        onClose();
      });
    });
  }
}
