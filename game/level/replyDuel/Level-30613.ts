import { BarredWayLevel } from './BarredWayLevel.ts';
import type scene from './Level-30613.scene.ts';

/** A ghost is late back from her holiday, and has a kind word for everybody at the gate. */
export default class Level30613 extends BarredWayLevel<typeof scene> {}
