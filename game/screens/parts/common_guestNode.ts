import { Component } from '../../../engine/component.ts';
import { Skeleton } from '../../../engine/skeleton.ts';

/** Somebody who looks on: does what he does first, over and over. */
export class common_guestNode extends Component {
  override onEnable(): void {
    const figure = this.node.get(Skeleton);
    const [first] = figure?.animations ?? [];
    if (first) figure!.play(first);
  }
}
