import { LEVEL_WIDTH } from '../../common/window.ts';
import type scene from './Level-31189.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

/** A rose makes anything look happy. One more is wanted in the wardrobe, and the last one at the door. */
export default class Level31189 extends TrayLevelBase<typeof scene> {
  protected override readonly door = 19;
  protected override readonly kicksOut = 'humanSk';
  protected override readonly goals = {
    9: { does: () => this.change('mainSk', { shows: ['rose'] }) },
    10: { does: () => this.change('mainSk', { shows: ['pin'] }) },
  };

  protected override readonly boxes = {
    cabinetBox: { doubleTap: 'cabinet', brings: ['cabinet1', 'area_13'] },
  } as const;

  /** His mother comes in beside him, and not behind his head. She looks about before she says anything. */
  protected override async comeIn() {
    this.glide('nvSk', { x: this.at('humanSk').x - 125 }, 0.7);
    await super.comeIn();
    await this.wait(1.5);
  }

  protected override async loseAnim() {
    await this.speak('lose');
    this.playAnimation('mainSk', 'cries');
    for (const who of ['humanSk', 'nvSk'] as const) this.playAnimation(who, 'leaves');
    await this.glide('guests', { x: -LEVEL_WIDTH }, 1.5);
  }
}
