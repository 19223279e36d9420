import { ANYWHERE } from '../../stagecraft/gestures.ts';
import type scene from './Level-31004.scene.ts';
import { PropBoxLevelBase } from './PropBoxLevelBase.ts';

/** One thing gives way after the other, and then he has to be slapped five times. */
export default class Level31004 extends PropBoxLevelBase<typeof scene> {
  protected override readonly boxes = {
    lockLeft: { uses: [{ id: 1, tap: ANYWHERE, behind: ['lockRight'] }, { tap: ANYWHERE }] },
    lockRight: { uses: [{ id: 1, tap: ANYWHERE, behind: ['lockLeft'] }, { tap: ANYWHERE }] },
    bannerBox: { id: 2, swipe: 'down' },
    lidBox: { id: 3, doubleTap: 'lid' },
    ladderBox: { id: 4, swipe: 'down' },
    tap: { id: 5, hold: 1, stays: true },
    body: {
      uses: [
        { id: 6, swipe: 'down', stays: true },
        { id: 7, tap: 60, times: 5, stays: true },
      ],
    },
  } as const;
}
