import { Component } from '../../../engine/component.ts';
import { Sprite } from '../../../engine/sprite.ts';
import { domain } from '../LevelConstant.ts';
import { _downloadSpriteFrame } from '../level/store.ts';

/** Fills the empty pictures of a tip. Each is named like its file. */
export class ZovivLevelTips extends Component {
  /** The folder of the pictures. Without one the level's number stands for it. */
  folder = '';

  override start(): void {
    for (const node of this.node.all()) {
      const sprite = node.get(Sprite);
      if (sprite && !sprite.frame) this.#fill(sprite);
    }
  }

  getDomain(): string {
    return domain;
  }

  async #fill(sprite: Sprite): Promise<void> {
    const { name } = sprite.node;
    const address = `tips/${this.folder || name}/${name}`;
    try {
      const texture = await _downloadSpriteFrame(address);
      if (!sprite.node.valid) return;
      sprite.frame = { texture };
    } catch (error) {
      console.warn(`a tip goes without its picture ${address}:`, error);
    }
  }
}
