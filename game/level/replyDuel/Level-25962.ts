import type scene from './Level-25962.scene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** The joke has to be about what the other one shows. */
export default class Level25962 extends ReplyDuelLevel<typeof scene> {
  protected override readonly boxes = {
    yumao_box: { id: 5, onto: 'you' },
  } as const;
}
