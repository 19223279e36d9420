import type { Scene } from '../../common/scene.ts';
import { type Acts, ReplyLevel } from '../../stagecraft/ReplyLevel.ts';

/**
 * Somebody asks and wants one particular answer, to which something in the scene leads: the line "hear_3" is heard before
 * question 3. After a wrong one the same question comes again.
 */
export class AnswerLevelBase<S extends Scene = Scene> extends ReplyLevel<S> {
  protected override readonly acts: Acts = { idle: 'daiji', talk: 'shuohua', hit: 'jingya' };

  protected override async ask(): Promise<void> {
    await this.tell(`hear_${this.curStep}`, `hear_${this.curStep}_2`);
    await super.ask();
  }

  protected override chooseRight(index: number): Promise<void> {
    return this.act('kaixin', this.whoSays(this.replyId(index)));
  }
  protected override chooseWrong(): Promise<void> {
    return this.act('shengqi', this.whoSays(`${this.curStep}`));
  }

  protected override get isComplete(): boolean {
    return this.isRight && super.isComplete;
  }
  protected override async updateHp(isRight: boolean): Promise<void> {
    if (!isRight) {
      if (!(await this.mistake(this.errorTips))) return;
      this.completed.delete(this.curStep);
      this.tipHelper!.undo(this.curStep--);
    }
    this.checkIsWin();
  }
}
