import { GestureStoryLevelBase } from './GestureStoryLevelBase.ts';
import type scene from './Level-25470.scene.ts';

/** Each thing belongs somewhere on her. The front door waits for all of them, and for her father's hands. */
export default class Level25470 extends GestureStoryLevelBase<typeof scene> {
  protected override readonly boxes = {
    move1: { onto: 'areaHead', id: 1, does: () => this.change('nv', { hides: ['hair'], shows: ['shun'] }) },
    move2: { onto: 'areaHand', id: 2, sound: 'e2' },
    click3: { brings: ['wardrobe', 'move3'], sound: 'e1' },
    move3: { onto: 'areaBody', id: 3, does: () => this.change('nv', { hides: ['clothes'], shows: ['qunzi'] }) },
    move4: { onto: 'areaShoulder', id: 4, does: () => this.change('nv', { shows: ['pijian'] }) },
    move5: { onto: 'areaLeg', id: 5, sound: 'e2', does: () => this.change('nv', { shows: ['chuangketie'] }) },
    click6: { brings: ['inside', 'mama', 'move6'], sound: 'e1' },
    move6: { onto: 'area8', id: 6 },
    click7: { id: 7, after: [6, 1, 2, 3, 4, 5], brings: ['outside', 'nan'], sound: 'e1' },
    move7: { onto: 'areaBody', id: 11, does: () => this.change('nv', { shows: ['dijie'] }) },
    move8: { onto: 'areaBody', id: 12, does: () => this.change('nv', { shows: ['mei'] }) },
    move9: { onto: 'areaBody', id: 13, does: () => this.slip() },
  } as const;
}
