import type { NodeName } from '../../common/scene.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type scene from './Level-29111.scene.ts';
import { StepGateListLevelBase } from './StepGateListLevelBase.ts';

/** The coat at first, and what each thing adds. His face stays out of it. */
const AT_FIRST = [0.6, 0.9] as const;
const [WIDER, HIGHER] = [0.048, 0.015];
/** With so many things on, the coat covers his hands, and what he has on them sticks out of the sleeves. */
const COVERS_HANDS = 11;
/** From the middle of the coat to a hand that hangs down, and to the end of a sleeve. */
const HAND = { x: 99, y: -51 } as const;
const SLEEVE = 122;

/** With each thing he is a little rounder, and his hands are further away. */
export default class Level29111 extends StepGateListLevelBase<typeof scene> {
  protected override used(use: Use<NodeName<typeof scene>>) {
    super.used(use);
    const coat = this.at('coat');
    const scaleX = AT_FIRST[0] + WIDER * this.completed.size;
    Object.assign(coat, { active: true, scaleX, scaleY: AT_FIRST[1] + HIGHER * this.completed.size });
    const hangs = this.completed.size < COVERS_HANDS;
    const [x, y] = hangs ? [HAND.x, HAND.y] : [SLEEVE * scaleX, 0];
    for (const name of ['glove1', 'hand'] as const) this.at(name).position = { x: coat.x - x, y: coat.y + y };
    for (const name of ['glove2', 'hand2'] as const) this.at(name).position = { x: coat.x + x, y: coat.y + y };
    this.at('glove1').angle = hangs ? 180 : 90;
    this.at('glove2').angle = hangs ? 180 : -90;
  }
}
