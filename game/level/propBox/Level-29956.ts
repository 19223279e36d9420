import type { Node } from '../../../engine/node.ts';
import type { Gesture } from '../../stagecraft/gestures.ts';
import type scene from './Level-29956.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** Anything goes with rice. The girl goes with it as well, but not in her pyjamas. */
export default class Level29956 extends PropBoxLevelBase<typeof scene> {
  protected override async startGame(): Promise<void> {
    await super.startGame();
    this.playAnimation('mainRole', 'animation');
  }

  /** She sits with him for a bowl, and goes back to her place. What he is too hungry to see, she knows. */
  protected override async react(id: number): Promise<void> {
    await super.react(id);
    if (id === 10) this.putBack('nvSk');
  }
  /** After that nobody is told to carry her there again. */
  override gestureOn(thing: Node): Gesture | undefined {
    return thing === this.at('nvSk') && this.isDone(10) ? undefined : super.gestureOn(thing);
  }
  protected override sayStep(id: number): Promise<void> {
    return id === 10 && !this.isDone('yifu') ? this.tell('pyjamas') : super.sayStep(id);
  }

  protected override async updateRoleState(): Promise<void> {
    await this.playAnimation('mainRole', 'eats', false);
    this.playAnimation('mainRole', 'animation');
  }
}
