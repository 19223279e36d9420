/*
 * Ties the things in the bedroom to eight steps that help and two that lose, and adds small scenes
 * for the mosquito, the photo and the ending. Some things depend on others: the towel at the basin
 * brings the wet one for the photo, and the cloth has to be lifted to get at the burglar's mask.
 */
import type scene from './Level-30036.scene.ts';
import { given, PartInfoLevelBase, trap } from './PartInfoLevelBase.ts';

/** Things that make the girl look asleep are parts of the puzzle; the phone and the water keep her awake. */
export default class Level30036 extends PartInfoLevelBase<typeof scene> {
  protected override readonly work = { seconds: 2, scale: 1 };
  /**
   * `towel2Box` and `clothBox` have no id and so stand for no step: wiping the photo is an extra,
   * and the cloth is the way to `blinderBox`. The candle's animation is started with `void` and
   * not waited for, so the flame burns on while the step proceeds.
   */
  protected override readonly boxes = {
    blinderBox: { ...given(1), ...this.drawn('nvSk', 'before_1') },
    milkBox: given(2),
    bookBox: given(3),
    massageDeviceBox: given(4),
    lighterBox: { id: 5, onto: 'aromaNode', does: () => void this.playAnimation('aromaSk', 'animation2') },
    swatterBox: { id: 6, onto: 'mosquitoNode', does: () => this.#swat() },
    towel1Box: { id: 7, onto: 'washbasin1', hides: ['drips'], brings: ['towel2Box'] },
    lampBox: { id: 8, hold: 1, stays: true, hides: ['light'] },
    phoneBox: { id: 9, unchecked: true, brings: ['phone2'] },
    waterBox: trap(10),
    towel2Box: { onto: 'picture1', does: () => this.#wipe() },
    clothBox: { swipe: 'up', brings: ['nvSk', 'blinderBox'] },
  } as const;

  async #swat() {
    await this.playAnimation('mosquitoSk', 'animation2', false);
    // Comes after the awaited fall; hidden any earlier, the mosquito would vanish in mid-air.
    this.hide('mosquitoSk');
  }

  async #wipe() {
    await this.workWith('towel2Box', 'picture1', 'rub');
    // Waits for the rubbing to end, so that the photo turns clear as its result, and the girl
    // remarks on it when it can be seen.
    this.swap('picture1', 'picture2');
    await this.speak('photo');
  }

  protected override async winAnim() {
    await this.speak('win', 'win2', 'win3', 'win4');
    // The ghosts go when the girl has called after them in `win4`. The burglar speaks and runs
    // after that, and `suc` waits until he is out of the picture.
    this.hide('nanSk', 'nainaiSk');
    await this.speak('flee');
    await this.goesOut('nvSk', 'left', 0.8);
    this.suc();
  }
}
