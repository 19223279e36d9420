import type scene from './Level-30199.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** What is wrong with a young man stands on a board, and a friend has to say it kindly. */
export default class Level30199 extends ReplyDuelLevel<typeof scene> {
  protected override readonly acts = { idle: 'daiji', talk: 'shuohua', hit: 'dianji' };
  protected override readonly boxes = {
    action1: this.uncovering({ brings: ['action2'] }),
    action2: { id: 8 },
  } as const;

  protected override async ask(): Promise<void> {
    await super.ask();
    this.setText('trait', (this.table.traits as readonly string[])[this.curStep - 1]!);
    this.show('markbg');
  }

  protected override deed(): Promise<void> {
    this.hide('markbg');
    return super.deed();
  }

  protected override async chooseRight(): Promise<void> {
    this.hide('markbg');
    this.playAnimation('nv', 'deyi');
    await this.act('mianyi', this.figure('girl'));
    this.playAnimation('nv', 'daiji');
  }
  protected override chooseWrong(): Promise<void> {
    this.hide('markbg');
    return this.act('dianji', this.figure('nan'), this.figure('girl'));
  }
}
