import type scene from './Level-29485.scene.ts';
import { VisitorLevelBase } from './VisitorLevelBase.ts';

/** They go in as they stand there, each with what he lacks, and are seen on the steps behind. */
export default class Level29485 extends VisitorLevelBase<typeof scene> {}
