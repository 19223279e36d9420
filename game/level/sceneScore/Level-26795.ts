import type scene from './Level-26795.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

/** The first step whose cards belong together. */
const JOINS = 2;
const SEEN_SECONDS = 0.6;

/** Three cards become one. A hand shows it once, and then she knows. */
export default class Level26795 extends MakeOverLevelBase<typeof scene> {
  protected override updateChooseView(): void {
    super.updateChooseView();
    if (this.curStep !== JOINS) return;
    this.after(SEEN_SECONDS, () => {
      const way = this.isAsking && this.curStep === JOINS ? this.wayTo(JOINS) : undefined;
      if (way) this.guide(way);
    });
  }
}
