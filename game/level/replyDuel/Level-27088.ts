import { CheckpointLevel } from './CheckpointLevel.ts';
import type scene from './Level-27088.scene.ts';

const DEEDS = { 3: 'qunzi', 4: 'lalian', 7: 'baobao' } as const;

/** The animals of a zoo want to go home with the visitors. */
export default class Level27088 extends CheckpointLevel<typeof scene> {
  protected override readonly boxes = {
    qunzi: { id: 3, swipe: 'up' },
    lalian: { id: 4, swipe: 'up' },
    baobao: { id: 7, hold: 1.5 },
  } as const;

  protected override updateChooseView(): void {
    for (const [step, box] of Object.entries(DEEDS)) this.setShown(box, Number(step) === this.curStep);
    super.updateChooseView();
  }
}
