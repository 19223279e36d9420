import type scene from './Level-28595.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

/** Eleven slices for eleven mouths, three of which aren't there yet. */
export default class Level28595 extends TrayLevelBase<typeof scene> {}
