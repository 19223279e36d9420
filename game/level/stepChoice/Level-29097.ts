import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { EscapeLevelBase } from './EscapeLevelBase.ts';
import type scene from './Level-29097.scene.ts';

const [START, WIRE, DOOR, OUT] = [40, 130, 230, 560];
const [FLOOR, AIR] = [-440, -330];
const CHOPPING_SECONDS = 1.5;
/** Two blows of the broom. */
const STRIKES_SECONDS = 2.4;
const TURNED_OFF = 22;
const PULLED_DOWN = 23;

/** He goes to the door on tiptoe, or on a wire, and whoever still hears him says so. */
export default class Level29097 extends EscapeLevelBase<typeof scene> {
  protected override readonly boxes = {
    waitao: { uses: [], lifted: () => this.#dress(false), putBack: () => this.#dress(true) },
  } as const;
  protected override readonly deeds = {
    43: async () => {
      this.hide('new_43');
      this.show('pi');
      await this.wait(CHOPPING_SECONDS);
      this.hide('pi', 'men4');
      this.show('new_43');
    },
    /** The fridge slides on by itself. */
    31: async () => {
      const fridge = this.at('after_31');
      const { x } = fridge;
      fridge.x = this.at('bx1').x;
      await this.glide('after_31', { x }, 0.5);
    },
  };

  #dress(isDressed: boolean): void {
    this.updataSlot('nan', 'before_32', isDressed ? 1 : 0);
  }

  protected async pursue(isSafe: boolean): Promise<void> {
    if (this.curStep === 2 && this.completed.has(PULLED_DOWN)) return this.#swing(isSafe);
    this.playAnimation('nan', 'zou');
    await this.glide('nan', { x: DOOR }, 0.9);
    this.#openDoor();
    if (isSafe) return this.glide('nan', { x: OUT }, 0.8);
    this.#wake();
    const gap = `gap${this.missing[0]?.id}`;
    await this.#isCaught(this.table.lines?.[gap] ? gap : `caught${this.curStep}`);
  }
  /** The fourth one is locked, and has to be chopped. */
  #openDoor(): void {
    if (!this.dict.has(`kai${this.curStep}`)) return;
    this.setShown(`men${this.curStep}`, false);
    this.setShown(`kai${this.curStep}`, true);
  }
  /** The baby cries, or grandmother looks up. */
  #wake(): void {
    if (this.curStep === 2) this.playAnimation('ying', 'xing');
    if (this.curStep === 3) this.playAnimation('zhangmu', 'xing');
    if (this.curStep < 4) this.hide(`z${this.curStep}` as 'z1');
  }
  async #isCaught(line: string): Promise<void> {
    this.playAnimation('nan', 'jing');
    await this.tell(line);
  }

  /** Over the ducks. The wire bites whoever has not turned it off. */
  async #swing(isSafe: boolean): Promise<void> {
    this.playAnimation('nan', 'zhua');
    await this.glide('nan', { x: WIRE, y: AIR }, 0.3);
    if (!this.completed.has(TURNED_OFF)) {
      this.playAnimation('nan', 'dian');
      this.playLevelSound('shock');
      return this.tell('shocked');
    }
    if (!isSafe) {
      this.#wake();
      return this.#isCaught('crying');
    }
    await this.glide('nan', { x: DOOR }, 0.3);
    await this.glide('nan', { y: FLOOR }, 0.3);
    this.#openDoor();
    this.playAnimation('nan', 'zou');
    await this.glide('nan', { x: OUT }, 0.5);
  }

  /** She wakes at once, and he doesn't get as far as the door. */
  protected override async spring(trap: number): Promise<void> {
    this.hide('excapeBtnBox');
    this.playAnimation('nan', 'jing');
    this.#wake();
    await this.mistake(this.row(trap)!.errorTips!, async () => {
      await this.tell(`${trap}`);
      this.playAnimation('zhangmu', 'da');
      this.playRemoteSound(AUDIO_URL.HIT);
      await this.wait(STRIKES_SECONDS);
    });
  }

  protected override nextScene(): void {
    super.nextScene();
    this.at('nan').position = { x: START, y: FLOOR };
    this.playAnimation('nan', 'animation');
  }

  /** Somebody turns on the light. */
  protected override async loseAnim(): Promise<void> {
    await this.wait(1);
    await this.showTransition(() => this.setShown('loseNode', true));
    this.playRemoteSound(AUDIO_URL.DANGER);
    await this.tell('10003');
  }

  protected override async winAnim(): Promise<void> {
    this.state = 'over';
    await this.showTransition(() => {
      this.hide('scene4', 'nan');
      this.show('waimian');
    });
    await this.tell('10002', 'win2', 'win3');
    this.suc();
  }
}
