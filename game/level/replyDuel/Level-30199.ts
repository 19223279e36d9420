import { tween } from '../../../engine/tween.ts';
import type { ReplyTable } from '../../stagecraft/ReplyLevel.ts';
import type scene from './Level-30199.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

const LINES = ['txt1', 'txt2', 'txt3'] as const;

/** The flaws of a young man stand on a board, and a friend has to say them kindly. */
export default class Level30199 extends ReplyDuelLevel<typeof scene> {
  declare protected readonly table: ReplyTable & { readonly traits: readonly (readonly string[])[] };
  protected override readonly acts = { idle: 'daiji', talk: 'shuohua', hit: 'dianji' };
  protected override readonly reactsToDeeds = false; // in the end he speaks for himself
  protected override readonly boxes = {
    action1: this.uncovering({
      past: 50,
      hides: ['after_8'],
      brings: ['action2'],
      does: () => void this.playAnimation('nan', 'na'),
    }),
    action2: { id: 8 },
  } as const;

  protected override async ask(): Promise<void> {
    await super.ask();
    await this.#write(this.#traits);
  }

  get #traits(): readonly string[] {
    return this.table.traits[this.curStep - 1]!;
  }
  /** One line after the other. */
  async #write(texts: readonly string[]): Promise<void> {
    for (const [i, name] of LINES.entries()) {
      this.setText(name, texts[i]!);
      this.at(name).opacity = i === 0 ? 255 : 0;
    }
    this.show('markbg');
    for (const name of LINES.slice(1)) {
      await this.wait(0.2);
      await tween(this.at(name)).to(0.2, { opacity: 255 }).start().done();
    }
  }
  /** Shows a flaw of his, or what has been made of it. */
  #retell(index: number): Promise<void> {
    const { [this.replyId(index)]: said = '' } = this.table.options;
    return this.#write([this.#traits[0]!, '说成了', said]);
  }

  protected override deed(): Promise<void> {
    this.hide('markbg');
    return super.deed();
  }

  protected override async chooseRight(index: number): Promise<void> {
    await this.#retell(index);
    this.playAnimation('nv', 'deyi');
    await this.act('dianji', this.figure('nan'));
    await this.act('mianyi', this.figure('girl'));
    this.playAnimation('nv', 'daiji');
  }
  protected override async chooseWrong(index: number): Promise<void> {
    await this.#retell(index);
    await this.act('dianji', this.figure('nv'));
  }

  /** She has won him, and he is at a loss for words. */
  protected override async winAnim(): Promise<void> {
    await super.winAnim();
    this.playAnimation('nv', 'deyi');
  }
}
