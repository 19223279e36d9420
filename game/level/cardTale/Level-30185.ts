import { MakeOverLevelBase } from '../sceneScore/MakeOverLevelBase.ts';
import type scene from './Level-30185.scene.ts';

/** The best shoes are those she came in. */
export default class Level30185 extends MakeOverLevelBase<typeof scene> {
  protected override readonly boxes = { jiuxie: { id: 8, onto: 'nv' } } as const;
}
