import { Component } from '../../../engine/component.ts';
import { rotateAnimation } from './MyAnimationTool.ts';

/** Light that turns behind a prize. */
export class common_lightNode extends Component {
  override onEnable(): void {
    this.node.stopTweens();
    rotateAnimation(this.node, -360, 4);
  }
}
