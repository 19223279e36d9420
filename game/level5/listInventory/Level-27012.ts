import type scene from './Level-27012.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** The better it looks, the less it earns. */
export default class Level27012 extends ToolJobLevelBase<typeof scene> {}
