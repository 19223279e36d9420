import { MakeOverLevelBase } from '../sceneScore/MakeOverLevelBase.ts';
import type scene from './Level-27452.scene.ts';

/** He has a phone of his own in his pocket. */
export default class Level27452 extends MakeOverLevelBase<typeof scene> {
  protected override readonly onlyHeld = ['mifan'];
  protected override readonly boxes = {
    kou: {
      swipe: 'up',
      when: () => this.curStep === 7,
      hides: ['lou'],
      brings: ['dianhua'],
      does: () => this.change('nan', { shows: ['dianhua1'] }),
    },
    dianhua: { id: 7, tap: 30 },
  } as const;

  /** He hangs up on her before she can praise the last one. */
  protected override tell(...names: string[]): Promise<void> {
    return super.tell(...names.filter(name => name !== 'praise' || this.curStep < 7));
  }
}
