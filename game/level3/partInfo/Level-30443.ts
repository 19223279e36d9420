import type scene from './Level-30443.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

/** What father and mother say as long as they haven't got them all. */
const WISHES = ['more_1_1', 'more_1_2', 'more_4_1'] as const;

/** Four of them are not to be seen at first. Father wants three pairs, mother two. */
export default class Level30443 extends TrayLevelBase<typeof scene> {
  protected override readonly wants = { 1: 3, 4: 2 };
  protected override readonly goals = {
    2: { needs: ['door2'] },
    8: { needs: ['screen2'] },
    9: { needs: ['dragonSk'] },
    10: { needs: ['room10'] },
  } as const;

  protected override takeStep(id: number): void {
    super.takeStep(id);
    const wish = WISHES.find(line => line === `more_${id}_${this.received.get(id)}`);
    if (wish) void this.speak(wish);
  }

  protected override readonly boxes = {
    windowBox: { doubleTap: 'window', hides: ['window1'], brings: ['room10'] },
    doorBox: { swipe: 'left', hides: ['door1'], brings: ['door2'] },
    tvNode: { hold: 1, hides: ['screen1'], brings: ['screen2'] },
    cloudNode: { for: 9, hold: 1, does: () => void this.playFadeInAnim('dragonSk', 0.5) },
  } as const;
}
