import { tween } from '../../../engine/tween.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { RegisterEventLevelBase } from './RegisterEventLevelBase.ts';

/** Her words stand above her head, but below the task. */
const HIGHEST_WORDS = 330;

/**
 * Somebody wants to phone in peace, and somebody else may listen anywhere. Each step closes one hiding place; whoever phones
 * too early meets her in the first that is still open: "mama3" says "found3", and the phone is gone.
 */
export abstract class EavesdropLevelBase<S extends Scene = Scene> extends RegisterEventLevelBase<S> {
  protected override readonly talkLocks = false;
  /** The last step: the phone, given to whoever wants to talk. */
  protected abstract readonly call: { readonly id: number; readonly phone: NodeName<S> };

  protected override async fix(id: number): Promise<void> {
    const open = this.rows.find(row => Number(row.id) !== this.call.id && !this.completed.has(Number(row.id)));
    if (id !== this.call.id || !open) return super.fix(id);
    this.state = 'over';
    await this.#popUp(Number(open.id));
    await this.mistake(`缺少步骤：${open.tips}`);
  }

  /** She comes out of her hiding place, has her say, and is gone. */
  async #popUp(id: number): Promise<void> {
    const who = this.at(`mama${id}` as NodeName<S>);
    const { scaleX: scale, x, y, height } = who;
    Object.assign(this.named('mama_talk'), { x, y: Math.min(HIGHEST_WORDS, y + height * scale) });
    who.active = true;
    await tween(who)
      .set({ scale: scale * 0.4 })
      .to(0.2, { scale: scale * 1.1 })
      .to(0.1, { scale })
      .start()
      .done();
    await this.tell(`found${id}`);
    who.active = false;
  }
}
