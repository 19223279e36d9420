import type { Scene } from '../../common/scene.ts';
import { StepLevel } from '../../stagecraft/StepLevel.ts';

/** A story in several scenes, "scene1", "scene2" …, that begins under the black cover. */
export abstract class StepChoiceLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  protected override readonly startsDark = true;
  /** The number of the scene on show. */
  curStep = 0;

  override onAssetLoadedAllFinishHandle(): void {
    this.initTips();
    this.initNodeEvent(this.named('maskNode'));
    this.initSk();
  }

  /** The opening, in the first scene. */
  protected async initSk(): Promise<void> {
    this.nextScene();
    await this.uncover();
    await this.tell('10001', '10001_2');
    this.state = 'waitTouch';
  }

  protected nextScene(): void {
    this.setShown(`scene${this.curStep}`, false);
    this.curStep++;
    this.setShown(`scene${this.curStep}`, true);
  }
}
