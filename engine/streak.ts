import { Component } from './component.ts';
import type { Point } from './geometry.ts';
import type { Texture } from './picture.ts';

/** A ribbon behind a node that moves: where it was a moment ago, thinner and thinner. */
export class MotionStreak extends Component {
  static override readonly copied = ['texture', 'fadeSeconds', 'stroke'];
  #texture: Texture | undefined;
  fadeSeconds = 1;
  /** How wide the ribbon is at the node. */
  stroke = 64;
  /** Places in the world, the latest last. */
  #trail: { readonly at: Point; age: number }[] = [];

  get texture(): Texture | undefined {
    return this.#texture;
  }
  set texture(texture: Texture | undefined) {
    this.#texture = texture;
    this.node?.changed();
  }

  override onDisable(): void {
    this.#trail = [];
  }

  override lateUpdate(seconds: number): void {
    for (const point of this.#trail) point.age += seconds;
    if (this.#trail.length > 0) this.node.changed();
    this.#trail = this.#trail.filter(({ age }) => age < this.fadeSeconds);
    const at = this.node.worldPosition;
    const last = this.#trail.at(-1);
    if (last && last.at.x === at.x && last.at.y === at.y) last.age = 0;
    else this.#trail.push({ at, age: 0 });
  }

  /** The ribbon's middle line as the node sees it, and its width there. */
  get line(): readonly (Point & { readonly width: number })[] {
    return this.#trail.map(({ at, age }) => ({
      ...this.node.toLocal(at),
      width: this.stroke * (1 - age / this.fadeSeconds),
    }));
  }
}
