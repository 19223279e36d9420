import { tween } from '../../../engine/tween.ts';
import type scene from './Level-27822.scene.ts';
import { SeatedPairJudgeLevelBase } from './SeatedPairJudgeLevelBase.ts';

const BOXES = 7;

/** No mother stays in a box while a door is open. */
export default class Level27822 extends SeatedPairJudgeLevelBase<typeof scene> {
  protected override async answers(id: number): Promise<void> {
    if (id !== BOXES) return super.answers(id);
    this.act('real', 'try7');
    await this.answer('real', '7_real');
    const mother = this.somebody('fake')!;
    const { x } = mother;
    this.act('fake', 'try7');
    await tween(mother)
      .to(0.5, { x: x * 0.4 })
      .start()
      .done();
    await this.answer('fake', '7_fake');
    await tween(mother).to(0.5, { x }).start().done();
    this.act('fake', 'first7');
  }
}
