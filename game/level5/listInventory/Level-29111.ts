import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type scene from './Level-29111.scene.ts';
import { ToolJobLevelBase } from './ToolJobLevelBase.ts';

/** The coat at first, and what each thing adds. His face stays out of it. */
const AT_FIRST = [0.9, 0.95] as const;
const [WIDER, HIGHER] = [0.035, 0.013];
/** From the middle of the coat to the end of a sleeve. */
const SLEEVE = 122;

/** With each thing he is a little rounder, and his hands are further away. */
export default class Level29111 extends ToolJobLevelBase<typeof scene> {
  protected override used(use: Use<NodeName<typeof scene>>) {
    super.used(use);
    const coat = this.at('coat');
    const scaleX = AT_FIRST[0] + WIDER * this.completed.size;
    Object.assign(coat, { active: true, scaleX, scaleY: AT_FIRST[1] + HIGHER * this.completed.size });
    this.at('glove1').position = { x: coat.x - SLEEVE * scaleX, y: coat.y };
    this.at('glove2').position = { x: coat.x + SLEEVE * scaleX, y: coat.y };
  }
}
