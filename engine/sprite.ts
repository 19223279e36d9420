import { Component } from './component.ts';
import { frameHeight, frameWidth, type SpriteFrame } from './picture.ts';

/** How a picture fills its node: stretched (edges kept where the frame has insets), repeated, or only a share of it. */
export type Fill = 'stretched' | 'tiled' | 'leftToRight' | 'bottomToTop' | 'round';

export class Sprite extends Component {
  static override readonly copied = ['frame', 'fill', 'share', 'grey', 'addsLight', 'ownSize'];
  #frame: SpriteFrame | undefined;
  #fill: Fill = 'stretched';
  #share = 1;
  #grey = false;
  /** The node takes the size of each picture that it is given. */
  ownSize = false;
  #addsLight = false;

  get frame(): SpriteFrame | undefined {
    return this.#frame;
  }
  set frame(frame: SpriteFrame | undefined) {
    this.#frame = frame;
    if (frame && this.ownSize && this.node) {
      this.node.width = frameWidth(frame);
      this.node.height = frameHeight(frame);
    }
    this.node?.changed();
  }

  get fill(): Fill {
    return this.#fill;
  }
  set fill(fill: Fill) {
    this.#fill = fill;
    this.node?.changed();
  }

  /** The visible part of a filled picture, 0 to 1. */
  get share(): number {
    return this.#share;
  }
  set share(share: number) {
    this.#share = Math.min(1, Math.max(0, share));
    this.node?.changed();
  }

  /** Source blend factor ONE: the picture's colours count as already multiplied by its alpha. */
  get addsLight(): boolean {
    return this.#addsLight;
  }
  set addsLight(addsLight: boolean) {
    this.#addsLight = addsLight;
    this.node?.changed();
  }

  get grey(): boolean {
    return this.#grey;
  }
  set grey(grey: boolean) {
    this.#grey = grey;
    this.node?.changed();
  }
}
