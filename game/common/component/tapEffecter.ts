/*
 * Gives a node a pressed look, tinted or smaller, while a finger is on it. A touch start makes a
 * new effect object, which notes the node's colour or scale before changing it. The end or
 * cancelling of the touch, or disabling the component, brings the noted look back. The effect
 * under way is kept in one field, and while that is empty no touch is being answered.
 */
import { Component } from '../../../engine/component.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';

/** How a node gives way under a finger. */
const EffectKind = { Color: 0, Scale: 1 } as const;

const SECONDS = 0.08;

export abstract class TapEffect {
  protected readonly node: Node;
  constructor(node: Node) {
    this.node = node;
  }
  abstract press(): void;
  abstract release(): void;
}

export class TapEffect_Color extends TapEffect {
  #color = '';
  press(): void {
    this.#color = this.node.color;
    this.node.color = '#b8b0c4';
  }
  release(): void {
    this.node.color = this.#color;
  }
}

export class TapEffect_Scale extends TapEffect {
  #scale = { scaleX: 1, scaleY: 1 };
  press(): void {
    const { scaleX, scaleY } = this.node;
    this.#scale = { scaleX, scaleY };
    tween(this.node)
      .to(SECONDS, { scaleX: scaleX * 0.92, scaleY: scaleY * 0.92 })
      .start();
  }
  release(): void {
    tween(this.node).to(SECONDS, this.#scale).start();
  }
}

/** Lets a node answer the finger by itself. */
export class tapEffecter extends Component {
  /** Which of the effects: a value of `EffectKind`. */
  radio: number = EffectKind.Color;
  #pressed: TapEffect | undefined;

  /**
   * The listeners stay from here to onDestroy, also while the node is hidden. So they keep their
   * place before listeners added later, which then find the colour already restored at touchEnd.
   */
  override onLoad(): void {
    this.node.on('touchStart', this.#press, this);
    for (const kind of ['touchEnd', 'touchCancel']) this.node.on(kind, this.release, this);
  }
  override onDisable(): void {
    this.release();
  }
  override onDestroy(): void {
    for (const kind of ['touchStart', 'touchEnd', 'touchCancel']) this.node.off(kind, undefined, this);
  }

  #press(): void {
    if (this.#pressed || !this.enabled) return; // a second finger
    this.#pressed = this.radio === EffectKind.Scale ? new TapEffect_Scale(this.node) : new TapEffect_Color(this.node);
    this.#pressed.press();
  }
  /** The node looks again as before the touch. */
  release(): void {
    this.#pressed?.release();
    this.#pressed = undefined;
  }
}
