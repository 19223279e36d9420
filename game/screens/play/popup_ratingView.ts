import type { Click } from '../../../engine/widgets/index.ts';
import { ManageCtl } from '../../ManageCtl.ts';
import { levelPopup } from '../levelPopup.ts';

const ALL_STARS = 5;

/** Asks how the game is. Only the happiest are sent to the store. */
export class popup_ratingView extends levelPopup {
  _curRatingCount = 0;

  btnClick_star(click: Click, stars: string): void {
    if (!this.accepts(click, 0.1)) return;
    this._curRatingCount = Number.parseInt(stars, 10);
    for (const [i, star] of this.named('layoutNode').children.entries()) {
      const isFull = i < this._curRatingCount;
      star.child('star2')!.opacity = isFull ? 255 : 0;
      star.child('star1')!.opacity = isFull ? 0 : 255;
    }
  }

  btnClick_ratingOK(click: Click): void {
    if (!this.accepts(click)) return;
    if (this._curRatingCount === 0) {
      this.toast('请先评价');
      return;
    }
    ManageCtl.gameData.setCanShowRatingView(0);
    if (this._curRatingCount >= ALL_STARS) ManageCtl.platform.instance.onCommentBtn();
    this.close();
  }

  btnClick_close(click: Click): void {
    if (this.accepts(click)) this.close();
  }
}
