import { GateRunnerLevelBase } from './GateRunnerLevelBase.ts';

/** A man runs until a balloon carries him. The right thing always stands on the same side. */
export default class Level29603 extends GateRunnerLevelBase {
  override readonly _randomItem = false;
}
