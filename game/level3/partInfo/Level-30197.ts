import type scene from './Level-30197.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

/** Half of the guests have to be found, called or knocked free. */
export default class Level30197 extends TrayLevelBase<typeof scene> {}
