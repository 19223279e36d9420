import type { Node } from '../../../engine/node.ts';
import type { Scene } from '../../common/scene.ts';
import type { Body, BodyOptions } from '../../physics/body/body.ts';
import { Util } from '../../physics/common/util.ts';
import { Torque, type TorqueWorld } from '../../physics/torque.ts';
import { ZovivLevelBase } from '../../stagecraft/ZovivLevelBase.ts';

/** A node that a body of the world stands behind. */
export type Solid = Node & { focus?: Body | undefined };

/** A level in which things fall, roll and pile up. Their world lies in the space of `simulateT`, upright and to scale. */
export abstract class TorqueLevelBase<S extends Scene = Scene> extends ZovivLevelBase<S> {
  override readonly showsHow = false;
  protected _torque!: TorqueWorld;

  protected initTorque(): void {
    this._torque = new Torque(900, 2000, { fps: 60, gravity: Torque.vector(0, -9.8) });
    Object.assign(globalThis, { torque: this._torque }); // to look into from the browser's console
  }

  override update(seconds: number): void {
    super.update(seconds);
    this._torque?.advance(seconds);
  }

  override onLevelDestory(): void {
    this._torque?.pause();
    Object.assign(globalThis, { torque: undefined });
  }

  /** A ball around a point of the screen. */
  createCircleByTorque(x: number, y: number, radius: number, options?: BodyOptions): Body {
    const place = this.named('simulateT').toLocal({ x, y });
    return Torque.body.Circle(place.x, place.y, radius, options);
  }
  /** A box around a point of the screen. */
  createBoxByTorque(x: number, y: number, width: number, height: number, options?: BodyOptions): Body {
    const place = this.named('simulateT').toLocal({ x, y });
    return Torque.body.Rect(place.x - width / 2, place.y - height / 2, width, height, options);
  }

  /** The node holds up whatever falls on it. */
  protected makeWall(node: Solid, width = node.width, height = node.height): Body {
    const { x, y } = node.worldPosition;
    node.focus = this.createBoxByTorque(x, y, width, height, { static: true });
    this._torque.append(node.focus);
    return node.focus;
  }

  /** From now on the node is where its ball has come. */
  protected makeBall(node: Solid, radius: number, options?: BodyOptions): void {
    const { x, y } = node.worldPosition;
    node.focus = this.createCircleByTorque(x, y, radius, options);
    node.focus.setRender(({ position, rotation }) => {
      if (!node.valid) return;
      node.worldPosition = this.named('simulateT').toWorld(position);
      node.angle = Util.radian2Angle(rotation);
    });
    this._torque.append(node.focus);
  }

  protected removeBody(node: Solid): void {
    if (node.focus) this._torque.remove(node.focus);
    node.focus = undefined;
  }
}
