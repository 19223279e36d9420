import type scene from './Level-24613.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

const JOBS = ['job1', 'job2', 'job3', 'job4', 'job5', 'job6', 'job7'] as const;

/** Mother-in-law and daughter-in-law. Each good retort is another job for the man between them. */
export default class Level24613 extends ReplyDuelLevel<typeof scene> {
  protected override async chooseRight(index: number): Promise<void> {
    this.change('son', { hides: JOBS, shows: [JOBS[this.curStep - 1]!] });
    this.playAnimation('son', 'busy');
    await super.chooseRight(index);
  }

  /** Nobody has a job for him any more. */
  protected override async loseAnim(): Promise<void> {
    this.change('son', { hides: JOBS });
    await super.loseAnim();
    this.playAnimation('son', 'plays');
  }

  protected override async winAnim(): Promise<void> {
    this.playAnimation('wife', 'animation4');
    await super.winAnim();
  }
}
