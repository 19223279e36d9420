import type { Scene } from '../../common/scene.ts';
import { type Acts, ReplyLevel } from '../../stagecraft/ReplyLevel.ts';

/** Animations of a duel of words. Lightning strikes the loser of a step, and the one who has lost more of them faints. */
export const DUEL_ACTS: Acts = {
  idle: 'animation',
  talk: 'animation1',
  hit: 'animation2',
  loses: 'animation3',
  triumphs: 'animation4',
};

export class ReplyDuelLevel<S extends Scene = Scene> extends ReplyLevel<S> {
  protected override readonly acts: Acts = DUEL_ACTS;
}
