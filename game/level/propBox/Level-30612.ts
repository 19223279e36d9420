import type scene from './Level-30612.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

const REAL = 8;
const EARLY = 9;

/** Each false bride says what she can't resist. The door opens for whoever stands before it. */
export default class Level30612 extends VisitorLevelBase<typeof scene> {
  protected override readonly boxes = {
    gate: {
      uses: [
        { id: REAL, tap: 60, stays: true, when: () => this._curStep === REAL - 1 },
        { id: EARLY, tap: 60, stays: true, when: () => this._curStep < REAL - 1 },
      ],
    },
  } as const;
}
