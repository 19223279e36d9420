/*
 * Turns the scene's props into moves: opening or packing something brings the next box into view,
 * and a box with a step number puts its thing on the student. Once everything is on him he walks
 * off, and then the shared ending runs.
 */
import type scene from './Level-30212.scene.ts';
import { given, PartInfoLevelBase } from './PartInfoLevelBase.ts';

/** Eleven things end up on a student, and all of them stay on him. */
export default class Level30212 extends PartInfoLevelBase<typeof scene> {
  protected override readonly pauseSeconds = 0;
  /**
   * She comes in from x -560 to -230, the same x as her bubble `talk2`.
   */
  protected override readonly goes = { win: [['motherSk', { x: -230 }, 0.7]] } as const;

  /** He sets off with all of it. */
  override async suc(delay?: number) {
    // Awaited first, so that he is gone before the base class goes on with the win.
    await this.goesOut('mainSk', 'right', 1.6);
    await super.suc(delay);
  }

  /**
   * A loose thing completes no step itself: the quilt only swaps `sack1` for `sack2Box`, and that
   * one counts as step 1.
   */
  protected override readonly boxes = {
    quiltBox: { onto: 'sack1', hides: ['sack1'], brings: ['sack2Box'] },
    sack2Box: given(1),
    bedBox: { onto: 'bag1', hides: ['bag1'], brings: ['bag2Box'] },
    bag2Box: given(2),
    clothBox: { onto: 'trunk1', hides: ['trunk1'], brings: ['trunk2Box'] },
    trunk2Box: given(3),
    fruitBox: { onto: 'plasticBag1', hides: ['plasticBag1'], brings: ['plasticBag2Box'] },
    plasticBag2Box: given(4),
    gasCylinderBox: given(5),
    towelBox: given(6),
    cockroachBox: given(7),
    plungerBox: given(8),
    potBox: given(9),
    routerBox: given(10),
    washBox: given(11),
    doorBox: { swipe: 'right', brings: ['bathroom', 'towelBox', 'washBox', 'plungerBox'] },
    closetBox: { doubleTap: 'closet', brings: ['closet', 'clothBox'] },
    refrigeratorBox: { doubleTap: 'fridge', brings: ['refrigerator2', 'fruitBox'] },
    carbinetBox: { doubleTap: 'cupboard', brings: ['carbinet', 'gasCylinderBox'] },
    hangingCarbinetBox: { doubleTap: 'shelf', brings: ['hangingCarbinet', 'cockroachBox'] },
  } as const;
}
