import { PropBoxLevelBase } from '../../level/propBox/PropBoxLevelBase.ts';
import { overdue } from '../../stagecraft/tipWords.ts';
import type scene from './Level-26120.scene.ts';

const HIS = [1, 2, 3, 4, 5, 6, 10] as const;
const HERS = [7, 8, 9] as const;
const [BOX, STOCKINGS, GINSENG, SLIM] = [6, 7, 8, 9];
const BEYOND = 700;

/** With his seventh gift he looks at her. */
export default class Level26120 extends PropBoxLevelBase<typeof scene> {
  /** She runs out, comes back slimmer, and tells of it. */
  protected override async react(id: number) {
    if (id === SLIM) {
      const { x } = this.at('fupo');
      await this.glide('fupo', { x: BEYOND }, 0.4);
      this.follow(`${SLIM}`);
      this.change('fupo', { hides: ['yi', 'wa', 'jiao'], shows: ['yi2'] });
      if (this.completed.has(STOCKINGS)) this.change('fupo', { shows: ['wa2', 'jiao2'] });
      await this.glide('fupo', { x }, 0.4);
    }
    if (id === STOCKINGS) this.change('fupo', { shows: this.completed.has(SLIM) ? ['wa2', 'jiao2'] : ['wa', 'jiao'] });
    await super.react(id);
  }

  get #his(): readonly number[] {
    return HIS.filter(id => !this.completed.has(id));
  }
  get #hers(): readonly number[] {
    return HERS.filter(id => !this.completed.has(id));
  }
  /** Hers come before the last one of his, and the gift box before them: the ginseng is in it. */
  protected override missingFor({ id }: { readonly id?: number }) {
    const others = this.#his.filter(one => one !== id);
    if (others.length === this.#his.length) return super.missingFor({ id });
    if (others.length === 0) return this.#hers.filter(one => id !== BOX || one !== GINSENG);
    return others.length === 1 && others[0] === BOX && this.#hers.length > 0 ? [BOX] : super.missingFor({ id });
  }
  protected override checkIsWin() {
    const isTooLate = this.#his.length === 1 && this.#his[0] === BOX && !this.completed.has(GINSENG);
    if (isTooLate) this.tellMistake(overdue(this.row(BOX)!.tips, '早点'));
    super.checkIsWin();
  }

  protected override isFinish() {
    return this.#his.length === 0;
  }
  protected override async finish() {
    const [missing] = this.#hers;
    if (missing) await this.mistake(overdue(this.row(missing)!.tips));
    return super.finish();
  }
}
