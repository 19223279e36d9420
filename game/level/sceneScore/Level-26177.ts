import { tween } from '../../../engine/tween.ts';
import type scene from './Level-26177.scene.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

/** Things that he carries from then on, by the steps. */
const LOADS = {
  3: 'penzai',
  4: 'lajitong',
  5: 'matong',
  6: 'shuitong',
  7: 'xianshiqi',
  8: 'yizi',
  9: 'tiebing1',
} as const;
const POWDER = 1;
const CHICKEN = 2;
const BOYS_FACE = 10;
const CARRIED_OFF = 14;
/** So many things a weak man can hold. */
const WEAK_HOLDS = 4;

/** He has to be heavier than the storm is strong. Who hangs too much on him before he has eaten sees him fly. */
export default class Level26177 extends SceneScoreLevelBase<typeof scene> {
  takeCounter = 0;

  /** The boy's face counts twice. */
  protected override get stepCount() {
    return super.stepCount + 1;
  }
  protected override get stepsDone() {
    return super.stepsDone + Number(this.isDone(BOYS_FACE));
  }

  protected override readonly boxes = {
    drawer_box: { swipe: 'down', brings: ['drawer', 'protein_powder'] },
    protein_powder: { id: POWDER, onto: 'nan' },
    chijitui: { id: 2, onto: 'nan' },
    plant: { id: 3, onto: 'nan' },
    bin: { id: 4, onto: 'nan' },
    door_toilet: { doubleTap: 'toilet', brings: ['loo', 'toilet'] },
    toilet: { id: 5, onto: 'nan' },
    door1: { doubleTap: 'outside', brings: ['outside', 'barrel'] },
    barrel: { id: 6, onto: 'nan' },
    monitor: { id: 7, onto: 'nan' },
    chair: { id: 8, onto: 'nan' },
    iron: { id: 9, onto: 'nan' },
    nanhai: { onto: 'nan', brings: ['nanhai2', 'boyFace'] },
    boyFace: { id: 10, swipe: 'down', does: () => void this.playAnimation('nanhai2', 'daiji3') },
  } as const;

  protected override opening() {
    return this.tell('16');
  }

  /** Whoever is too weak says so before it is too late. */
  protected override wishNow() {
    const isWarned = !this.isDone(POWDER) && this.takeCounter >= WEAK_HOLDS - 1;
    return isWarned ? [`weak_${this.takeCounter}`] : super.wishNow();
  }

  protected override missingFor({ id = 0 }: { readonly id?: number }) {
    return id in LOADS && !this.isDone(POWDER) && this.takeCounter === WEAK_HOLDS ? [POWDER] : [];
  }

  protected override takeStep(id: number) {
    const load = LOADS[id as keyof typeof LOADS];
    if (load) {
      this.takeCounter++;
      this.change('nan', { shows: [load] });
      if (!this.isDone(POWDER) && this.takeCounter > WEAK_HOLDS) return this.#flyOff();
    }
    this.#stand(id);
    super.takeStep(id);
  }

  #stand(id: number): void {
    if (id === CHICKEN) this.playAnimation('nan', 'eats');
    else if (this.isDone(POWDER) || id === POWDER) this.playAnimation('nan', 'ju2');
    else this.playAnimation('nan', this.takeCounter > 2 ? 'ju3' : 'ju1');
  }

  #flyOff(): void {
    this.show('feng1', 'feng2');
    this.playAnimation('nan', 'ju3');
    tween(this.at('nan')).wait(1).to(1.5, { y: 1000 }).start();
    super.takeStep(CARRIED_OFF);
  }

  protected override async winAnim() {
    const card = this.at('jieshu');
    this.change('nan5', { shows: Object.values(LOADS) });
    card.scale = 0;
    card.active = true;
    this.hide('imgNode', 'progress');
    await tween(card).to(0.3, { scale: 1 }).start().done();
    await this.speak('15', 'win');
    this.suc();
  }
}
