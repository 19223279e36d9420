import { tween } from '../../../engine/tween.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** A woman who gives herself away comes up by so much. */
const RISE = 200;

/**
 * "mainSk" hides, and "nanSk" looks for her. What helps her is a part, what gives her away a trap: she comes up, and he has the
 * line "found". The way back leads to the moment before.
 */
export abstract class HidingLevelBase<S extends Scene = Scene> extends PartInfoLevelBase<S> {
  /** His words when he has found her. */
  protected abstract readonly found: string;

  protected async comesUp(by = RISE): Promise<void> {
    await tween(this.named('mainSk')).by(0.5, { y: by }).start().done();
  }

  protected override async loseAnim(_trap: number): Promise<void> {
    this.state = 'over';
    await this.comesUp();
    this.setShown('loseNode', true);
    await this.tell(this.found);
  }

  /** He goes out of the scene, and she is free to show herself as "winNode". */
  protected async leaves(name: NodeName<S>, by: number): Promise<void> {
    this.figure(name).play('walks', true);
    await tween(this.at(name)).by(1, { x: by }).start().done();
    this.setShown('mainSk', false);
    this.setShown('winNode', true);
  }
}
