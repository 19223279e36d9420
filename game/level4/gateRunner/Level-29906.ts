import type { Node } from '../../../engine/node.ts';
import { GateRunnerLevelBase } from './GateRunnerLevelBase.ts';

/** He leads her past every shop on the way to the cinema. */
export default class Level29906 extends GateRunnerLevelBase {
  override ownerOf(plate: Node): Node | null | undefined {
    return plate.name === 'talkHou' ? this.named('ta') : super.ownerOf(plate);
  }
}
