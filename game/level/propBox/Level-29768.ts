import type scene from './Level-29768.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** Whatever happens downstairs reminds her of something upstairs. Only a running tap brings her all the way down. */
export default class Level29768 extends VisitorLevelBase<typeof scene> {}
