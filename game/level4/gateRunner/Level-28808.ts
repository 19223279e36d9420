/*
 * Dresses the physician by what he picks and adds a third way past the ninth wall. Each step and
 * pick looks up the slots to show and hide on the four figures in dressed. Taking the eighth wall
 * brings up the swipe box; its jump then takes the wall's movement over from the base class and
 * hands in pick 3 at the end.
 */
import { tween } from '../../../engine/tween.ts';
import type scene from './Level-28808.scene.ts';
import { type Pick, SpeedGateLevelBase } from './SpeedGateLevelBase.ts';

/** He jumps when the wall is so near. */
const TAKE_OFF = 150;
const LEAP = { up: 120, seconds: 1 } as const;

/** The slower he gets, the better. Over the last wall he may jump. */
export default class Level28808 extends SpeedGateLevelBase<typeof scene, 'mainSk' | 'mainSk2' | 'tai2' | 'tai3'> {
  override curScore = 100;
  protected override readonly dressed = ['mainSk', 'mainSk2', 'tai2', 'tai3'] as const;
  protected override readonly rival = 'huangPao';
  protected override readonly unwrapped = [3] as const; // he jumps
  /**
   * A pick without an entry, such as the second at step 4, changes nothing on him. From step 5 on,
   * hides empties the right hand of whatever either earlier pick may have left there.
   */
  protected readonly looks = {
    1: { 1: { shows: ['houpao'] }, 2: { shows: ['duanda'], hides: ['clothes'] } },
    2: { 1: { shows: ['muji'], hides: ['shoes'] }, 2: { shows: ['caoxie'], hides: ['shoes'] } },
    3: { 1: { shows: ['yaogui'] }, 2: { shows: ['fengzheng'] } },
    4: { 1: { shows: ['maizhen'] } },
    5: { 1: { shows: ['caoyao'], hides: ['maizhen'] }, 2: { shows: ['shentang'], hides: ['maizhen'] } },
    6: { 1: { shows: ['wugui'] } },
    7: { 1: { shows: ['maobi'], hides: ['caoyao', 'shentang'] }, 2: { shows: ['bohe'] } },
    8: { 1: { shows: ['laba'], hides: ['caoyao', 'maobi', 'shentang'] } },
  } as const;
  protected override readonly boxes = {
    USlideTiao: { id: 9, does: () => this.#jump() },
  } as const;

  protected override updateWall(): void {
    super.updateWall();
    this.tell(`hint_${this.curStep}`);
  }
  protected override happens(step: number, _pick: Pick) {
    if (step === 8) this.show('USlideTiao');
  }
  /** It passes beneath him. */
  async #jump(): Promise<void> {
    const wall = this.named('wall');
    this.state = 'checkWin';
    wall.stopTweens();
    // Wall and runner have different parents, so his place is put into the wall's coordinates
    // first. With the wall at 450 and him at -50, way is 450 + 50 - 150 = 350, covered at the
    // usual pace; at 0 or less he jumps at once.
    const { x } = wall.parent!.toLocal(this.named('mainNode').worldPosition);
    const way = wall.x - x - TAKE_OFF;
    if (way > 0)
      await tween(wall)
        .to(way / this.pace, { x: x + TAKE_OFF })
        .start()
        .done();
    const runner = this.at('mainSk');
    const { y } = runner;
    wall.putBehind(runner.parent!);
    this.playAnimation('mainSk', 'leaps');
    // Not awaited, so that wall and leap run together. It goes from 150 before him to 150 behind
    // in the second he is in the air, and is under him about when he is highest.
    tween(wall)
      .to(LEAP.seconds, { x: x - TAKE_OFF })
      .start();
    await tween(runner)
      .to(LEAP.seconds / 2, { y: y + LEAP.up }, 'quadOut')
      .to(LEAP.seconds / 2, { y }, 'quadIn')
      .start()
      .done();
    await this.take(3);
  }
}
