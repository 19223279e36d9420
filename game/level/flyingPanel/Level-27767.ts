import { DressUpLevel } from './DressUpLevel.ts';
import type scene from './Level-27767.scene.ts';

/** Whoever joins her and is of the mosquito's kind goes over to it before the fight. */
const TRAITORS = ['after_5_1', 'after_6_2', 'after_7_1', 'after_8_2'] as const;
const OVER_THERE = [
  [150, -250],
  [290, -330],
  [150, -420],
  [290, -500],
] as const;

/** A girl arms herself against one mosquito, and looks for friends who would eat it. */
export default class Level27767 extends DressUpLevel<typeof scene> {
  protected override showResult(): void {
    super.showResult();
    this.at('duiyou').setParent(this.at('s2'));
  }

  /** Friends stand around her from now on; whoever is on the wrong side changes it when the fight begins. */
  protected override async showTalk(...said: Parameters<DressUpLevel<typeof scene>['showTalk']>): Promise<void> {
    if (said[2] === 'lost')
      for (const [i, name] of TRAITORS.entries()) {
        const [x, y] = OVER_THERE[i]!;
        this.glide(name, { x, y }, 0.6);
      }
    return super.showTalk(...said);
  }
}
