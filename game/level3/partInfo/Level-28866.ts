import { HandOutLevelBase } from './HandOutLevelBase.ts';
import type scene from './Level-28866.scene.ts';

/** Ten get what makes them who they are. Five are not ready for it; the innkeeper's purse is on the swordsman. */
export default class Level28866 extends HandOutLevelBase<typeof scene> {
  protected override readonly needs = {
    5: ['foodBox'],
    6: ['ren1Box', 'bagBox'],
    8: ['censerBox'],
    9: ['beltBox'],
    10: ['clothNode'],
  } as const;
  protected override readonly boxes = {
    foodBox: { onto: 'area5', does: () => this.makeReady(5) },
    ren1Box: { uses: [{ brings: ['bagBox'] }, { swipe: 'down', brings: ['bagBox'] }] }, // asked for it, or robbed
    bagBox: { onto: 'area6', does: () => this.makeReady(6) },
    censerBox: { onto: 'area8', does: () => this.makeReady(8) },
    beltBox: { onto: 'area9', does: () => this.makeReady(9) },
    clothNode: { hold: 1, does: () => this.makeReady(10) },
  } as const;
}
