/*
 * Mixes up where the loose tools lie, hints at the filling when the water is in too soon, and
 * changes the yard before the losing lines.
 */
import { fisherYatesShuffle } from '../../common/LevelUtil.ts';
import { followed } from '../../stagecraft/cues.ts';
import type scene from './Level-28923.scene.ts';
import { StepGateListLevelBase } from './StepGateListLevelBase.ts';

/**
 * These two are step ids of the scene and have to change along with them.
 */
const WATER = 3;
const FIRE = 14;
/** They lie elsewhere each time. */
const MIXED = ['water', 'salt', 'shovel', 'ladle', 'lid', 'wood', 'match', 'snow', 'plate'] as const;

export default class Level28923 extends StepGateListLevelBase<typeof scene> {
  protected override initNode(): void {
    // All nine places are read before the first is written. Read one by one in the loop below, a
    // place could already have been changed.
    const places = fisherYatesShuffle(MIXED.map(tool => this.at(tool).position));
    for (const [i, tool] of MIXED.entries()) this.at(tool).position = places[i]!;
    super.initNode();
  }

  /** The water waits for dumplings that nobody has begun to make. */
  protected override wishNow() {
    const isMissed = this.completed.has(WATER) && this.at('onion').live && this.at('meat').live;
    return isMissed && !followed(this.dict).has('apart') ? ['apart'] : super.wishNow();
  }

  /** Later that evening. */
  protected override async loseAnim(): Promise<void> {
    await this.wait(1);
    // Without a fire there is no smoke: after shovel and plate alone, step 14 is not completed.
    if (!this.completed.has(FIRE)) this.hide('smoke');
    await this.changeScene(() => this.follow('lose'));
    await super.loseAnim();
  }
}
