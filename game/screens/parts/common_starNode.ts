import { Component } from '../../../engine/component.ts';
import { tween } from '../../../engine/tween.ts';

/** A star that breathes. */
export class common_starNode extends Component {
  override onEnable(): void {
    this.node.stopTweens();
    this.node.scale = 1;
    tween(this.node).to(3, { scaleX: 1.2, scaleY: 1.2 }).to(3, { scaleX: 1, scaleY: 1 }).forever().start();
  }
}
