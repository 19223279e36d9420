import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-28240.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

type Scene = typeof scene;

export default class Level28240 extends MakeOverLevelBase<Scene> {
  /** A card that is pulled goes home. */
  protected override get pullChooses() {
    return false;
  }

  /** The rival comes in before she says a word. */
  protected override async showTalk(bubble: NodeName<Scene>, text: string, sound: string, hold?: number) {
    if (sound === '10002') await this.glide('pei', { x: -225 }, 0.5);
    return super.showTalk(bubble, text, sound, hold);
  }
}
