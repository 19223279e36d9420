/*
 * Dropping `you` onto `qianzi` counts only while `curStep` is 3, and then it brings in `youqian`.
 */
import type scene from './Level-30007.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

const ZIP = 3;

export default class Level30007 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = {
    you: { onto: 'qianzi', when: () => this.curStep === ZIP, brings: ['youqian'] },
  } as const;
}
