import type scene from './Level-27311.scene.ts';
import { WalkStoryLevel } from './WalkStoryLevel.ts';

/** He had never looked at her. */
export default class Level27311 extends WalkStoryLevel<typeof scene> {}
