import type scene from './Level-26205.scene.ts';
import { PartDialLevelBase } from './PartDialLevelBase.ts';

/** The last customer needs a pass as well, once he looks right. */
export default class Level26205 extends PartDialLevelBase<typeof scene> {
  protected readonly model = 'ren';
  protected override readonly boxes = {
    tuomeng: { onto: 'visitor4', when: () => this.isRight, does: () => super.confirm() },
  } as const;

  protected override nextVisitor(): void {
    super.nextVisitor();
    this.setShown('tuomeng', this.visitor === this.rows.length);
  }

  protected override async confirm(): Promise<void> {
    if (this.visitor < this.rows.length || !this.isRight) return super.confirm();
    await this.tell('kapian');
  }
}
