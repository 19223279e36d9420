import type { NodeName, Scene } from '../../common/scene.ts';
import { MakeOverLevelBase } from '../sceneScore/MakeOverLevelBase.ts';

/**
 * A story told in cards. Whoever chooses wrong hears the end at once, and may choose again. A place called "scene3" is where
 * the story goes with step 3; the line "scene3" has no words, but its cues.
 */
export abstract class CardTaleLevelBase<S extends Scene = Scene> extends MakeOverLevelBase<S> {
  protected override async nextStep(): Promise<void> {
    if (this.isFail) return this.check();
    const next = `scene${this.curStep + 1}`;
    if (this.curStep > 0 && this.dict.has(next)) await this.showTransition(() => this.#goTo(next));
    super.nextStep();
  }

  #goTo(next: string): void {
    for (let step = 1; step <= this.curStep; step++) this.setShown(`scene${step}`, false);
    this.show(next as NodeName<S>);
    this.cue(next);
  }
}
