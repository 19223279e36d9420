import { copy } from '../../../engine/prefab.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type scene from './Level-28652.scene.ts';
import { dress } from './secrets.ts';
import { UnderGlassLevelBase } from './UnderGlassLevelBase.ts';

const DOOR_SECONDS = 0.8;
const FADE_SECONDS = 0.5;
/** An open door has gone into the wall, and only its edge is seen. */
const OPEN = { x: 172, width: 0.1 } as const;
const SHUT = 90;
const LET_IN = 0;
/** Where they stand behind her in the lift, and before its door. */
const INSIDE = { xs: [-330, -110, -20, -285, -150, -60, -200], y: -300, scale: 0.62 } as const;
const OUTSIDE = { xs: [-135, -87, -39, 57, 105, -10], y: -262, scale: 0.5 } as const;
/** The child comes last and steps forward at the end, or a bag of snacks would hide his face. */
const AT_THE_DOOR = [1, 2, 3, 5, 6, 4];
const STEPS_FORWARD = { y: -345 } as const;

/** The doors open on each floor. Who is let in stays, and the last one needs no verdict when all others were right. */
export default class Level28652 extends UnderGlassLevelBase<typeof scene> {
  protected override readonly away = { x: 0, opacity: 0 };
  protected isLetIn = false;

  protected override async updateStep(step: number): Promise<void> {
    this.state = 'checkWin';
    this.setText('floor', `${this.maxStep - step + 1}`);
    await this.#moveDoors(true);
    await super.updateStep(step);
  }

  protected override get endsByItself(): boolean {
    return this.curStep === this.maxStep && this.mistakes.made === 0;
  }

  protected override judge(button: number): Promise<void> {
    this.isLetIn = button === LET_IN;
    return super.judge(button);
  }

  protected override async finishStep(right: boolean): Promise<void> {
    if (this.isLetIn) this.#place(this.curStep, 'inside');
    this.isLetIn = false;
    await this.#moveDoors(false);
    await super.finishStep(right);
  }

  /** He looks as he was last seen: what has been found on him stays found. */
  #place(step: number, where: 'inside' | 'outside'): Skeleton {
    const guest = this.named(this.frontLayer).find(`step${step}/person1`)!;
    const { xs, y, scale } = where === 'inside' ? INSIDE : OUTSIDE;
    const twin = copy(guest);
    this.at(where).add(twin);
    Object.assign(twin, { x: xs[this.at(where).children.length - 1], y, scaleX: scale, scaleY: scale });
    const figure = twin.get(Skeleton)!;
    figure.look = guest.get(Skeleton)!.look;
    figure.play('animation', true);
    return figure;
  }

  /**
   * When the baby has slept through it all, the door shows once more who was there, and what everybody had on him. Otherwise
   * the whole house is awake.
   */
  protected override async closing(won: boolean): Promise<void> {
    if (won) {
      this.setText('floor', 'B1');
      const secrets = Object.values(this.table.secrets);
      for (const step of AT_THE_DOOR) {
        const { node } = this.#place(step, 'outside');
        for (const secret of secrets) if (secret.step === step) dress(node, secret);
      }
      this.hide('inside');
      this.playFadeInAnim('outside', FADE_SECONDS);
      await this.#moveDoors(true);
      await tween(this.at('outside').children.at(-1)!).to(FADE_SECONDS, STEPS_FORWARD).start().done();
    } else {
      this.hide('mainSk', 'wa');
      await this.playFadeInAnim('lou', FADE_SECONDS);
    }
    await super.closing(won);
  }

  async #moveDoors(areOpen: boolean): Promise<void> {
    const [x, scaleX] = areOpen ? [OPEN.x, OPEN.width] : [SHUT, 1];
    const doors = [
      tween(this.at('doorLeft')).to(DOOR_SECONDS, { x: -x, scaleX }),
      tween(this.at('doorRight')).to(DOOR_SECONDS, { x, scaleX }),
    ];
    await Promise.all(doors.map(door => door.start().done()));
  }
}
