import { GateRunnerLevelBase } from './GateRunnerLevelBase.ts';

/** The fewer weapons a mother has left, the more she is feared. */
export default class Level29958 extends GateRunnerLevelBase {
  override readonly _rolePosX = [0, -110, 110] as const;
}
