import { ErrandLevelBase } from './ErrandLevelBase.ts';
import type scene from './Level-27203.scene.ts';

const SOUND_SECONDS = 1.5;
const LENSES = 6;
/** Her faces with open eyes, in their new colour. */
const COLOURED = { 1: 'lv_1', 3: 'lv_3', 5: 'lv_5', 7: 'lv_7', 11: 'lv_11', 14: 'lv_14' } as const;

/** Fourteen steps to beauty. One bottle has to do for two of them. */
export default class Level27203 extends ErrandLevelBase<typeof scene> {
  override placesAreExact = true;
  protected override readonly deeds = { 20: () => this.#soak() } as const;

  /** Nobody can carry one to the other while the shelf scrolls. */
  protected override get sideBySide() {
    return [['item14', 'item15']];
  }

  /** Each thing has its sound, and she has a face for it. Only what stings makes her speak. */
  protected override async sayStep(id: number) {
    this.playLevelSound(`s${id}`);
    const said = super.sayStep(id);
    const face = COLOURED[id as keyof typeof COLOURED];
    if (face && this.isDone(LENSES)) this.playAnimation('nv', face);
    await Promise.all([said, this.wait(SOUND_SECONDS)]);
  }

  protected override opening() {
    return this.speak('start', '10001', 'start2');
  }

  /** The former patch is the serum now, and half of the bottle is left. */
  #soak() {
    this.hide('item14', 'item15');
    this.show('item1', 'item2');
  }

  protected override async winAnim() {
    await this.speak('10003', 'win2', 'win3', 'win4');
    this.suc();
  }
  protected override loseAnim() {
    return this.speak('10002', 'lose2');
  }
}
