import { RunLevelBase } from './RunLevelBase.ts';

/** A man runs until a balloon carries him. The right thing always stands on the same side. */
export default class Level29603 extends RunLevelBase {
  override readonly _randomItem = false;
}
