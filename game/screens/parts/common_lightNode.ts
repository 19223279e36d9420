import { Component } from '../../../engine/component.ts';
import { events } from '../../../engine/events.ts';
import { stage } from '../../../engine/stage.ts';
import { rotateAnimation } from './MyAnimationTool.ts';

/** Light that turns behind a prize, and reaches from edge to edge. */
export class common_lightNode extends Component {
  override onEnable(): void {
    this.node.stopTweens();
    rotateAnimation(this.node, -360, 4);
    this.#reach();
    events.on('resized', this.#reach, this);
  }
  override onDisable(): void {
    events.off('resized', undefined, this);
  }

  #reach(): void {
    const farthest = Math.hypot(stage.width / 2, stage.height);
    this.node.scale = Math.max(1, farthest / (this.node.width / 2));
  }
}
