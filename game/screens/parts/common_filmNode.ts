import { Component } from '../../../engine/component.ts';
import { Label } from '../../../engine/label.ts';
import { has } from '../../SdkConfig.ts';

/** The sign that something costs a video. Where rewards are free nobody sees it, and the words beside it move to the middle. */
export class common_filmNode extends Component {
  /** How far it keeps the words from the middle. */
  room = 0;

  override onLoad(): void {
    if (!has('freeRewards')) return;
    this.node.opacity = 0;
    for (const words of this.node.parent!.children) if (words.get(Label)) words.x -= this.room;
  }
}
