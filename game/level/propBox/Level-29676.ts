import type scene from './Level-29676.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** Ten people stand before granny. Anything makes the first one leave, but for a stool and the word free. */
export default class Level29676 extends VisitorLevelBase<typeof scene> {}
