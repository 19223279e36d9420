/*
 * Carries out what egg steps 1 to 8 change on the fighters, lets the hen lay, and plays the draw
 * after a win. Steps 9 to 16 have no entry, as they belong to the food and the crowds, which have
 * looks of their own in the scene.
 */
import type scene from './Level-27470.scene.ts';
import { UpgradeContestLevelBase } from './UpgradeContestLevelBase.ts';

/** Somebody in the audience lays the last egg. */
export default class Level27470 extends UpgradeContestLevelBase<typeof scene> {
  /**
   * Either bird may be dragged onto the other; both ways carry id 100 and end in #lay.
   */
  protected override readonly boxes = {
    muji: { id: 100, onto: 'gongji', stays: true, does: () => this.#lay() },
    gongji: { id: 100, onto: 'muji', stays: true, does: () => this.#lay() },
  } as const;
  protected override readonly changes = {
    1: () => this.change('zuo', { shows: ['quan1', 'quan2'] }),
    2: () => this.change('you', { shows: ['quan1', 'quan2'] }),
    3: () => this.#cheer('zuo'),
    4: () => this.#cheer('you'),
    5: () => this.change('zuo', { shows: ['dan'] }),
    6: () => this.change('you', { shows: ['dan'] }),
    7: () => this.change('zuo', { shows: ['dan2'] }),
    8: () => this.change('you', { shows: ['dan2'] }),
  };

  #lay() {
    this.putBack('muji', 'gongji');
    this.show('pre_item');
  }

  #cheer(who: 'zuo' | 'you') {
    // The plain face must go as the glad one comes, for both sit in the same spot.
    this.change(who, { shows: ['pifeng', 'xiao'], hides: ['lian'] });
    this.playAnimation(who, 'animation2');
  }

  /** Both end in the same bowl. */
  protected override async winAnim() {
    await this.speak('win');
    await this.changeScene(() => {
      this.hide('win_left', 'win_right', 'border');
      // The bowl is 330 wide around x 0, so the birds move left of it; the hen still has win3 to
      // say.
      Object.assign(this.at('gongji'), { x: -305, y: -330 });
      Object.assign(this.at('muji'), { x: -225, y: -345 });
      this.show('wan');
      this.playAnimation('caipan', 'eat');
    });
    await this.speak('win2', 'win3');
    this.suc();
  }
}
