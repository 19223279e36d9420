import type scene from './Level-28533.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

const LIST = 5;

/** A sheet of paper and a pencil are a doctor's advice. */
export default class Level28533 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    baizhi: { onto: 'meibi', when: () => this.curStep === LIST, brings: ['zhengrong'] },
  } as const;
}
