/*
 * Runs a matching level against two closing walls, and loses it if play is still going on when
 * they have come all the way in. The wall pictures are moved by tweens, and their physics bodies
 * copy each shift before the world updates, so picture and body stay together. The bodies must
 * therefore be fetched in initTorque before playMove links them. The same allTime sets the speed
 * of the walls, the moment of losing and the remark on the way.
 */
import type { Node } from '../../../engine/node.ts';
import { random } from '../../../engine/random.ts';
import { tween } from '../../../engine/tween.ts';
import type { Body } from '../../physics/body/body.ts';
import { FallingStonesLevelBase } from './FallingStonesLevelBase.ts';
import type scene from './Level-29886.scene.ts';
import type { Solid } from './TorqueLevelBase.ts';

/** How far each wall comes in while the time runs. */
const CLOSES_BY = 150;

/** The stones in the upper right corner at first: nothing is in a row, and at least four moves are possible. */
export const _cleanStyles = [
  ['1231', '2123', '2332'],
  ['1232', '2323', '1211'],
  ['3232', '1321', '3232'],
  ['1323', '2132', '1213'],
  ['3123', '1232', '2121'],
] as const;
const CORNER = { row: 0, column: 6 };

/** Walls push the balls together over the board. */
export default class Level29886 extends FallingStonesLevelBase<typeof scene> {
  protected override readonly columns = 10;
  protected override readonly counted = '总球：';
  protected override readonly releaseSeconds = 0.01;
  protected override readonly sounds = { win: '4', lose: '3' };
  /** The walls that move, and the pictures that they follow. */
  protected _torqueWall!: Body;
  protected _torqueWall2!: Body;

  protected override playStart() {
    super.playStart();
    this.playSound('1');
    this.after(2.5, () => this.playSound('2'));
    this.hide('testNode');
  }

  protected override initTorque() {
    super.initTorque();
    // playMove gives this body the leftward shifts of qiang and the next one the rightward shifts
    // of topqiang, so swapping the two names would drive the walls apart.
    this._torqueWall = (this.named('wallArea6') as Solid).focus!;
    this._torqueWall2 = (this.named('wallArea7') as Solid).focus!;
  }

  /** Whatever gets past him is a goal. */
  protected override count() {
    super.count();
    // Set after super.count(), so that the text shows the total it leaves in fallen.
    this.setText('away', `${this.fallen} 对面`);
  }

  /** All balls are in the world from the beginning; they are only shown one after the other. */
  protected override genStone() {
    const ball = super.genStone();
    // The body's radius is 5 less than half the drawn width: a ball drawn 52 wide gets 21.
    this.makeBall(ball, (ball.width * ball.scaleX) / 2 - 5, { density: 10, mass: 50 });
    return ball;
  }
  protected override releaseStone(ball: Solid) {
    ball.active = true;
  }

  protected override initColorPool() {
    const pool: string[] = [];
    const style = _cleanStyles[Math.floor(random() * _cleanStyles.length)]!;
    const colors = Object.keys(this.table.typeConfigs);
    // Shuffles the types, so the digits of a style stand for other coins each time.
    for (let i = colors.length - 1; i > 0; i--) {
      const other = Math.floor(random() * (i + 1));
      [colors[i], colors[other]] = [colors[other]!, colors[i]!];
    }
    // With 10 columns the three lines fill indices 6 to 9, 16 to 19 and 26 to 29; the rest of the
    // pool stays unset here.
    for (const [row, line] of style.entries()) {
      const first = (CORNER.row + row) * this.columns + CORNER.column;
      for (const [i, index] of [...line].entries()) pool[first + i] = colors[Number(index) - 1]!;
    }
    return pool;
  }

  protected override playMove() {
    const [qiang, topqiang] = [this.at('qiang'), this.at('topqiang')];
    // Moves from 430 to 280. The state check keeps a finished level from being lost afterwards.
    tween(qiang)
      .by(this.allTime, { x: -CLOSES_BY })
      .call(() => this.state === 'waitTouch' && this.lose())
      .start();
    tween(topqiang).by(this.allTime, { x: CLOSES_BY }).start();
    // Remembers where the picture was last and passes on only the difference, so the body keeps
    // its own offset and height.
    const follow = (body: Body, wall: Node) => {
      let { x } = wall;
      return () => {
        body.setPosition(body.position.x + wall.x - x, body.position.y);
        x = wall.x;
      };
    };
    const moves = [follow(this._torqueWall, qiang), follow(this._torqueWall2, topqiang)];
    this._torque.on('beforeUpdate', () => {
      for (const move of moves) move();
    });
    this.after(this.allTime / 4, () => this.state === 'waitTouch' && this.speak('half'));
  }
  protected override stopMove() {
    // Stopping the tween of qiang also cancels the loss waiting at its end.
    for (const wall of [this.at('qiang'), this.at('topqiang')]) wall.stopTweens();
  }

  protected async ending() {
    this.playAnimation('nan', 'animation2');
    this.playAnimation('coach', 'claps');
    await this.comeForward({ nan: -150, coach: 150 });
    await this.speak('win', 'win2', 'win3');
    this.hide('coach');
    this.show('secondHalf');
    this.playSound('3');
    // Awaited, so the last line comes only after the animation.
    await this.playAnimation('secondHalf', 'animation', false);
    await this.speak('win4');
  }

  /** All balls at once. */
  protected override collapse() {
    this._torque.pause();
    this._torque.destroy();
    for (const name of ['stoneContainer', 'grid']) this.named(name).active = false;
  }
  protected loseAnim() {
    this.comeForward({ coach: 255 });
    return this.bury('nan');
  }
}
