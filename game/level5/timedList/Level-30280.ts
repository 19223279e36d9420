import type scene from './Level-30280.scene.ts';
import { PlacingLevelBase } from './PlacingLevelBase.ts';

/** Who is whose child is told by those who have their places: time stands still while they speak. */
export default class Level30280 extends PlacingLevelBase<typeof scene> {
  override onLoad(): void {
    super.onLoad();
    const clock = this.clock!;
    const { seconds, waits } = clock;
    clock.waits = () => waits() || (clock.seconds < seconds && this.isSpeaking); // it has to begin
  }
}
