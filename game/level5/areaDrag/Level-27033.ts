import type scene from './Level-27033.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

const [TEACHER, RICH] = [3, 5];

/** Thirty years pass for whoever gets a clock. The rich one doesn't come, until the teacher telephones. */
export default class Level27033 extends MakeoverLevelBase<typeof scene> {
  protected override readonly reactions = {
    10: {
      takes: ['phone'],
      when: () => this.completed.has(TEACHER) && this.completed.has(RICH),
      does: () => this.hide('new_3', 'new_5'),
    },
  } as const;
}
