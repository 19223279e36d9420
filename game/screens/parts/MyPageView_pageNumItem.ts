import { Component } from '../../../engine/component.ts';
import { Label } from '../../../engine/label.ts';

const PALE = 120;

/** The number of a page, which opens it. The current one stands out. */
export class MyPageView_pageNumItem extends Component {
  #open = () => {};

  override onEnable(): void {
    this.node.on('touchEnd', () => this.#open(), this);
  }
  override onDisable(): void {
    this.node.off('touchEnd', undefined, this);
  }

  /** `index` counts from 0. */
  updateData(index: number, isCurrent: boolean, open: (index: number) => void): void {
    this.node.get(Label)!.text = index + 1;
    this.node.opacity = isCurrent ? 255 : PALE;
    this.#open = () => open(index);
  }
}
