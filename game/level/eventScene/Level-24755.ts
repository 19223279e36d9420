import { AnswerLevelBase } from './AnswerLevelBase.ts';
import type scene from './Level-24755.scene.ts';

/** The right answers begin with what is embroidered on the wall, one character after the other. */
export default class Level24755 extends AnswerLevelBase<typeof scene> {
  protected override showPrologue(): Promise<void> {
    return this.tell('start', 'hint', 'rule');
  }
}
