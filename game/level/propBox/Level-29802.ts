import type scene from './Level-29802.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** Everybody gives away what he is afraid of. Beer frightens nobody. */
export default class Level29802 extends VisitorLevelBase<typeof scene> {
  protected override readonly boxes = {
    propBox_11: { id: 11, onto: 'area_role', warning: 'beer' },
  } as const;

  /** The last guest goes as well. */
  protected override winAnim(): Promise<void> {
    const { x, y } = this.at('guest10').position;
    this.glide('guest10', { x: x + this.way.x, y }, 0.6);
    return super.winAnim();
  }
}
