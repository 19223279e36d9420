import { Component } from '../../../engine/component.ts';
import type { TorqueWorld } from '../../physics/torque.ts';
import type { Solid } from './TorqueLevelBase.ts';

/** Where stones leave the game, in their own space. */
const EDGE = -550;

/** Takes its stone away when it has fallen out of the game, and tells it once. */
export class StoneOutWatcher extends Component {
  declare _torque: TorqueWorld;
  onOutView: (stone: Solid) => void = () => {};

  override lateUpdate(): void {
    const stone: Solid = this.node;
    if (stone.y > EDGE) return;
    stone.active = false;
    this.onOutView(stone);
    this._torque.remove(stone.focus);
  }
}
