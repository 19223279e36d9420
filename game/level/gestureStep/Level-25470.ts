import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-25470.scene.ts';

/** Each thing belongs somewhere on her. The front door waits for all of them, and for her father's hands. */
export default class Level25470 extends GestureStoryLevelBase<typeof scene> {
  protected override readonly deeds = {
    move1: { onto: 'areaHead', tip: 1, does: () => this.change('nv', { hides: ['hair'], shows: ['shun'] }) },
    move2: { onto: 'areaHand', tip: 2, sound: 'e2' },
    click3: { brings: ['wardrobe', 'move3'], sound: 'e1' },
    move3: { onto: 'areaBody', tip: 3, does: () => this.change('nv', { hides: ['clothes'], shows: ['qunzi'] }) },
    move4: { onto: 'areaShoulder', tip: 4, does: () => this.updataSlot('nv', 'pijian', 1) },
    move5: { onto: 'areaLeg', tip: 5, sound: 'e2', does: () => this.updataSlot('nv', 'chuangketie', 1) },
    click6: { brings: ['inside', 'mama', 'move6'], sound: 'e1' },
    move6: { onto: 'area8', tip: 6 },
    click7: { tip: 7, after: [6, 1, 2, 3, 4, 5], brings: ['outside', 'nan'], sound: 'e1' },
    move7: { onto: 'areaBody', tip: 11 },
    move8: { onto: 'areaBody', tip: 12 },
    move9: { onto: 'areaBody', tip: 13 },
  } as const;
}
