import { Component } from '../component.ts';
import type { Node } from '../node.ts';
import { TOUCH_KINDS, type Touch } from '../touch.ts';
import { type Tween, tween } from '../tween.ts';
import { type Call, makeCalls } from './call.ts';

const ZOOM_SECONDS = 0.1;

export interface Click {
  /** The button's node. */
  readonly target: Node;
}

/** Clicks when the finger that pressed it is lifted on it. */
export class Button extends Component {
  static override readonly copied: readonly string[] = ['interactable', 'zoom', 'clicks'];

  /** Switched off, it still keeps touches from what lies beneath but never clicks. */
  interactable = true;
  /** How much it grows while pressed; 1 for not at all. */
  zoom = 1;
  /** The prefab's calls: each handler gets the click and its own text. */
  clicks: readonly Call[] = [];
  onClick: ((click: Click) => void) | undefined;
  /** One is pressed at a time: two fingers would open two popups. */
  static #pressed: Button | undefined;
  #finger: number | undefined;
  #zooming: Tween<Node> | undefined;
  /** The scale to go back to; none when it is not zoomed. */
  #scale: { readonly scaleX: number; readonly scaleY: number } | undefined;

  override onEnable(): void {
    this.node.on('touchStart', this.#press, this);
    this.node.on('touchEnd', this.#lift, this);
    this.node.on('touchCancel', this.#lift, this);
  }

  override onDisable(): void {
    for (const kind of TOUCH_KINDS) this.node.off(kind, undefined, this);
    this.#finger = undefined;
    this.#zooming?.stop();
    Object.assign(this.node, this.#scale);
    this.#scale = undefined;
  }

  /** Forgets the finger: lifting it will not click. */
  letGo(): void {
    if (this.#finger === undefined) return;
    this.#finger = undefined;
    this.#zoomTo(1);
  }

  protected click(): void {
    const click: Click = { target: this.node };
    makeCalls(this.clicks, this.node, click);
    this.onClick?.(click);
  }

  #press(touch: Touch): void {
    if (!this.interactable || (Button.#pressed && Button.#pressed.#finger !== undefined)) return;
    Button.#pressed = this;
    this.#finger = touch.id;
    if (this.zoom !== 1) this.#zoomTo(this.zoom);
  }

  #lift(touch: Touch): void {
    if (touch.id !== this.#finger) return;
    this.letGo();
    if (touch.kind === 'touchEnd' && this.interactable) this.click();
  }

  #zoomTo(factor: number): void {
    const { node } = this;
    if (factor !== 1) this.#scale ??= { scaleX: node.scaleX, scaleY: node.scaleY };
    if (!this.#scale) return;
    const { scaleX, scaleY } = this.#scale;
    this.#zooming?.stop();
    this.#zooming = tween(node).to(ZOOM_SECONDS, { scaleX: scaleX * factor, scaleY: scaleY * factor });
    if (factor === 1) this.#zooming.call(() => void (this.#scale = undefined));
    this.#zooming.start();
  }
}
