import type scene from './Level-27509.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** What lies under something else goes in before it. */
export default class Level27509 extends ToolJobLevelBase<typeof scene> {}
