/*
 * Runs a level in which a centipede crawls along a fixed curve while the player throws shoes at
 * its parts. The opening story brings it near the end of the curve and then hands over the gun;
 * from there update() drives the clocks, held shots, the crawl and the flying shoes, in that
 * order. Each member keeps its own distance along the curve, and bodies and parts share the same
 * Member objects, so a hit found through a part changes what the crawl moves. The level ends when
 * no part is left, or when the head comes within END of the curve's end.
 */
import { distance, type Point } from '../../../engine/geometry.ts';
import { Label } from '../../../engine/label.ts';
import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import { random } from '../../../engine/random.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { LEVEL_EVENT } from '../../common/LevelConstant.ts';
import { onClickEvent, playSpineCallBack, touchEvent } from '../../common/LevelUtil.ts';
import { levelEvents } from '../../common/levelEvents.ts';
import type { Fleeting } from '../../stagecraft/remember.ts';
import { type LevelTable, ZovivLevelBase } from '../../stagecraft/ZovivLevelBase.ts';
import { Curve, type Path } from './curve.ts';
import type scene from './Level-29257.scene.ts';

const at = (x: number, y: number): Point => ({ x, y });
/**
 * With the control point halfway, the bend falls out of the formula and the steps are even: from x
 * -420 to 260 the control is -80, and at half way 0.25 * -420 + 0.5 * -80 + 0.25 * 260 is -80 too.
 */
const straight = (from: Point, to: Point): Path => [from, to, at((from.x + to.x) / 2, (from.y + to.y) / 2)];
/** To and fro down the room, to the bed. */
const CURVE = new Curve([
  straight(at(-420, 240), at(260, 240)),
  [at(260, 240), at(260, 110), at(380, 175)],
  straight(at(260, 110), at(-260, 110)),
  [at(-260, 110), at(-260, -20), at(-380, 45)],
  straight(at(-260, -20), at(260, -20)),
  [at(260, -20), at(260, -150), at(380, -85)],
  straight(at(260, -150), at(-120, -150)),
  [at(-120, -150), at(-60, -290), at(-290, -260)],
  [at(-60, -290), at(215, -430), at(200, -290)],
]);

/**
 * It goes from 'start' to 'sprint' to 'normal', and then between 'normal' and 'combo'. 'sprint' is
 * the swaying on the spot, and 'combo' is the run that hits bring on.
 */
type MoveState = 'normal' | 'start' | 'sprint' | 'combo';
/** Units a second. */
const SPEEDS: Readonly<Record<MoveState | 'back', number>> = {
  normal: 24,
  start: 560,
  sprint: 22,
  combo: 170,
  back: 460,
};
/**
 * Units along the curve between neighbours. With PER_PART members to a part, a part that leaves
 * opens a gap of 150.
 */
const ITEM_DISTANCE = 15;
const PER_PART = 10;
/** How far from the end of the way the head stops and sways, where a rush ends, and where the girl is lost. */
const [SPRINT, COMBO, END] = [80, 500, 40];
/** It sways so far to either side. */
const SWAY = 10;
/**
 * The sway lasts at most 8 seconds from the moment the gun may shoot, and a run at most 5. Big
 * shoes last 15, and each stop adds 10.
 */
const SECONDS = { sprint: 8, combo: 5, power: 15, stop: 10 } as const;
/** So many hits in so many seconds make it run. */
const RUSH = { hits: 3, seconds: 20 } as const;
/**
 * At SPEEDS.back this takes about 2.2 seconds to walk off.
 */
const REVIVE_BACK = 1000;
/** When so many parts are left, somebody else looks in. */
const HALF = 6;
/**
 * At 60 frames a second a shoe flies about 23 units a frame. That is less than HIT_REACH, so it
 * can't jump over a segment; a much higher speed could.
 */
const GUNS = { simple: { damage: 2, speed: 1400 }, big: { damage: 10, speed: 1400 } } as const;
/** While a finger rests there, the gun goes on by itself, though slower than one that taps. */
const [SHOT_SECONDS, HOLD_SECONDS] = [0.08, 0.3];
/**
 * Measured from middle to middle, in the nodes' own coordinates without conversion, so the parents
 * of shoes and segments must share one space.
 */
const HIT_REACH = 36;

/**
 * hp may end below zero. all keeps the value it began with, as the whole against which the share
 * of shod feet is reckoned.
 */
interface Part {
  hp: number;
  readonly all: number;
  readonly label: Node;
  readonly items: readonly Member[];
}
/** The head, or a segment. */
interface Member {
  /**
   * The crawl overwrites its position in every step, so nothing else can move it while the member
   * is in bodies.
   */
  readonly node: Node;
  /** Along the curve; before its beginning nobody sees it. */
  way: number;
  /** How far it still has to go back, to close a gap. */
  back: number;
  /** No further than this. */
  most: number;
  /**
   * The offset, from -SWAY to SWAY, that is already contained in way.
   */
  sway: number;
  swaysBack: boolean;
}
/**
 * way is a direction of length 1, not a distance along the curve. gun is fixed at the shot, so a
 * big shoe in the air keeps its damage when the power runs out.
 */
interface Bullet {
  readonly node: Node;
  readonly way: Point;
  readonly gun: keyof typeof GUNS;
}

/** A centipede crawls to a warm bed. Each of its parts leaves when all its feet have shoes, and the others close up. */
export default class Level29257 extends ZovivLevelBase<typeof scene> {
  /**
   * One row of hp for each part, from front to back; low and high can both come up.
   */
  declare protected readonly table: LevelTable & {
    readonly typeConfigs: { readonly hp: readonly { readonly low: number; readonly high: number }[] };
  };
  override readonly showsHow = false;
  /**
   * The head first, then the segments from front to back. removeBodyPart relies on this order to
   * tell who is before and who is behind a gap.
   */
  protected bodies: Member[] = [];
  protected parts: Part[] = [];
  protected moveState: MoveState = 'normal';
  /**
   * Seconds since the last #move, save that the story sets it back once more when the gun arrives.
   */
  protected moveSeconds = 0;
  /**
   * While this is false, update() leaves all clocks, members and shoes as they are.
   */
  #isMoving: Fleeting = false;
  #isShooting: Fleeting = false;
  protected readonly bullets = new Set<Bullet>();
  /**
   * Times of the latest hits by the clock of now, RUSH.hits of them at most.
   */
  protected hits: number[] = [];
  /**
   * Counts only while the centipede is moving, so time spent in a story or after a loss doesn't
   * count between hits or shots.
   */
  protected now = 0;
  protected lastShot = 0;
  #aim: Fleeting<Point | undefined>;
  /** What lies in front of a gap has come back once, and everybody knows why. */
  #hasWaited: Fleeting = false;
  protected stopMoveTime = 0;
  protected powerTime = 0;

  /**
   * The centipede has to be built before the story, which throws slippers at its head and points
   * the guide at its first part.
   */
  override async onAssetLoadedAllFinishHandle() {
    this.setTips(this.table.rows!);
    this.initNode();
    this.state = 'init';
    await this.#playStart();
    await this.#playMap2StartSprint();
  }

  // ---- the story before it ---------------------------------------------------------------------------

  async #playStart() {
    await this.speak('1');
    this.playAnimation('kaichang', '3');
    this.playSound('afraid_effect');
    await this.playFadeInAnim('kaichang');
    await this.speak('2');
    this.playAnimation('kaichang', '5');
    await this.speak('3');
    await this.changeScene(() => {
      this.hide('map1');
      this.show('map2');
    });
    // This comes before #move, since #updateMoveSound stays silent while nothing moves.
    this.#isMoving = true;
    this.#move('start');
  }

  /** While it sways before the bed, somebody throws slippers, and somebody else comes with a gun. */
  async #playMap2StartSprint() {
    // #changeState ends 'start' once the head is SPRINT before the end, so this waits for the
    // crawl itself and not for a fixed time.
    while (this.moveState === 'start') await this.wait(0.1);
    const throws = this.#throwSlippers();
    await this.speak('6');
    throws.stop();
    this.playSound('open_effect');
    this.show('huangshang');
    await this.speak('7', '8');
    this.playSound('gun_effect');
    this.show('fireman');
    this.playAnimation('huangshang', 'animation3');
    await this.speak('9');
    // The sway has gone on during the talk. Without this its 8 seconds might be over as soon as
    // the player can shoot.
    this.moveSeconds = 0;
    this.#isShooting = true;
    this.show('touchNode');
    this.state = 'waitTouch';
    this.tell('guide');
    this.guide({ thing: this.parts[0]!.items[PER_PART / 2]!.node, gesture: 'tap' });
  }
  #throwSlippers() {
    const from = this.at('nan').position;
    // Each slipper aims at where the head is at that moment. It isn't added to bullets, so it hits
    // nothing and has to destroy itself.
    const one = () => {
      this.playSound('diu_effect');
      const slipper = this.#shoe('simple', { x: from.x, y: from.y + 120 });
      const { x, y } = this.bodies[0]!.node.position;
      tween(slipper)
        .to(0.25, { x, y: y - 30, angle: 300 })
        .to(0.3, { x: x + 60, y: y - 160, opacity: 0 }, 'quadIn')
        .start()
        .done()
        .then(() => slipper.destroy());
    };
    return tween(this.at('nan')).call(one).wait(0.35).forever().start();
  }

  // ---- the centipede -----------------------------------------------------------------------------

  protected initNode() {
    const rows = this.table.typeConfigs.hp;
    // Member 10 begins at -150 and may go no further than 230 before the end. As way and most are
    // shifted alike, all keep their distances when the head stops at 80 before it.
    const member = (node: Node, i: number): Member => {
      const way = -ITEM_DISTANCE * i;
      return { node, way, back: 0, most: CURVE.length - SPRINT + way, sway: 0, swaysBack: false };
    };
    this.bodies = [member(this.at('head'), 0)];
    this.parts = rows.map(({ low, high }, n) => {
      // With low 20, high 30 and a random number of 0.5 this gives 20 + floor(5.5), which is 25.
      // The + 1 lets high come up.
      const hp = low + Math.floor(random() * (high - low + 1));
      const items = Array.from({ length: PER_PART }, () => {
        const node = this.named('bodies').add(copy(this.named(`body${n % 2}`)));
        node.name = `segment${this.bodies.length}`;
        // Each new segment goes before the others in the list of children, so that list runs from
        // the tail to the front.
        node.siblingIndex = 0;
        // The head already has index 0, so the length before the push is this segment's own index.
        const segment = member(node, this.bodies.length);
        this.bodies.push(segment);
        return segment;
      });
      const label = this.named('hpTxts').add(copy(this.at('pre_hpTxt')));
      return { hp, all: hp, label, items };
    });
    // Puts everybody in place and fills the labels before the first frame. Nothing moves yet, so
    // no state can change here.
    this.moveInUpdate(0);
    touchEvent(this.at('touchNode'), {
      sFunc: touch => this.#aimAt(touch),
      mFunc: touch => this.#aimAt(touch),
      eFunc: () => {
        this.#aim = undefined;
      },
    });
    onClickEvent(this.at('btnStopMove10s'), () => this.#ask('StopMove10s', () => this.handleStopMove10s()));
    onClickEvent(this.at('btn5PowerBullet'), () => {
      // The power is set and not added up, so asking again is refused while it lasts; the stop may
      // be asked for again and adds up.
      if (this.powerTime > 0) levelEvents.emit('level_showTip', '暂不可用');
      else this.#ask('AddBullet', () => this.handle5PowerBullet());
    });
  }

  #move(state: MoveState) {
    this.moveState = state;
    this.moveSeconds = 0;
    this.#updateMoveSound();
  }
  /** A hundred feet are heard from afar, and its breath while it only sways. */
  #updateMoveSound() {
    // Both loops end first, so that a change of state never leaves the old one running under the
    // new.
    this.stopLevelSound('move_effect');
    this.stopLevelSound('breathe_effect');
    if (!this.#isMoving || this.stopMoveTime > 0) return;
    if (this.moveState === 'start') this.playLevelSound('move_effect', true);
    if (this.moveState === 'sprint') this.playLevelSound('breathe_effect', true);
  }

  override update(seconds: number) {
    super.update(seconds);
    if (!this.#isMoving) return;
    this.now += seconds;
    // This goes on during a stop as well, so a run of 5 seconds can pass while the centipede
    // stands still.
    this.moveSeconds += seconds;
    this.stopMoveTime = Math.max(0, this.stopMoveTime - seconds);
    this.powerTime = Math.max(0, this.powerTime - seconds);
    this.#showTime('stopMove_lblTime', this.stopMoveTime);
    this.#showTime('powerBullet_lblTime', this.powerTime);
    if (this.#aim && this.now - this.lastShot >= HOLD_SECONDS) this.createBullet(this.#aim);
    this.moveInUpdate(seconds);
    // The crawl may just have lost the game, and then #stop has destroyed the shoes.
    if (this.#isMoving) this.moveBulletsInUpdate(seconds);
  }
  #showTime(label: 'stopMove_lblTime' | 'powerBullet_lblTime', seconds: number) {
    // Rounded up, so 9.2 shows as 10 and the label is gone exactly when the time is.
    this.at(label).active = seconds > 0;
    this.setText(label, `${Math.ceil(seconds)}`);
  }

  protected moveInUpdate(seconds: number) {
    for (const member of this.bodies) {
      // Closing a gap of 150 with steps of 0.1 seconds goes 46, 46, 46 and then the last 12, never
      // further than what is owed.
      const back = Math.min(member.back, SPEEDS.back * seconds);
      member.back -= back;
      member.way -= back;
      // A stop holds back the way forward only; gaps still close.
      if (this.stopMoveTime <= 0) this.#advance(member, SPEEDS[this.moveState] * seconds);
      const { position, angle } = CURVE.at(member.way);
      Object.assign(member.node, { ...position, active: member.way > 0 });
      // The head stays upright, while the segments turn with the curve.
      if (member !== this.bodies[0]) member.node.angle = angle;
    }
    for (const { label, items, hp } of this.parts) {
      // The label rides on the sixth member of its part and is hidden as long as that one hasn't
      // come into the room.
      const { node } = items[PER_PART / 2]!;
      Object.assign(label, { ...node.position, active: node.active });
      label.get(Label)!.text = `${hp}`;
    }
    if (this.#isMoving) this.#changeState(this.bodies[0]!.way);
  }
  #advance(member: Member, by: number) {
    if (this.moveState !== 'sprint') {
      // most holds back whoever is before it, but doesn't pull back anybody who is already past
      // it.
      if (member.way < member.most) member.way = Math.min(member.most, member.way + by);
      return;
    }
    // way changes by the change in sway, not by the whole step: from 9.9 a step of 0.4 is cut to
    // 10, way grows by 0.1, and the next step goes back.
    const sway = Math.max(-SWAY, Math.min(SWAY, member.sway + (member.swaysBack ? -by : by)));
    member.way += sway - member.sway;
    member.sway = sway;
    if (Math.abs(sway) === SWAY) member.swaysBack = sway > 0;
  }

  #changeState(head: number) {
    // Swaying brings the head to 70 before the end at most, so it can't lose the game. When the
    // sway begins, every limit moves forward by SPRINT, and from then on the head can reach END.
    const { length } = CURVE;
    if (head >= length - END) this.#lose();
    else if (this.moveState === 'start' && head >= length - SPRINT) {
      this.#move('sprint');
      for (const [j, member] of this.bodies.entries())
        Object.assign(member, { sway: 0, swaysBack: false, most: length - ITEM_DISTANCE * j });
    } else if (this.moveState === 'combo' && (head >= length - COMBO || this.moveSeconds > SECONDS.combo))
      this.#move('normal');
    else if (this.moveState === 'sprint' && this.#isShooting && this.moveSeconds > SECONDS.sprint) this.#move('normal');
  }

  /** All its feet are warm: it goes home. What is in front is pulled back, and the rest closes up. */
  protected removeBodyPart(part: Part) {
    this.playSound('part');
    // Has to be found before the part is filtered out of bodies.
    const first = this.bodies.indexOf(part.items[0]!);
    const gap = PER_PART * ITEM_DISTANCE;
    for (const member of this.bodies.slice(0, first)) member.back += gap;
    // Those behind move up in the row, so their limit does too: without members 11 to 20, member
    // 21 follows as number 11, and its limit goes from 315 before the end to 165.
    for (const member of this.bodies.slice(first + PER_PART)) member.most += gap;
    this.bodies = this.bodies.filter(member => !part.items.includes(member));
    this.parts = this.parts.filter(one => one !== part);
    // The first part begins at index 1, right behind the head. Only a later one leaves segments in
    // front that have to come back.
    if (first > 1 && !this.#hasWaited) {
      this.#hasWaited = true;
      this.tell('gap');
    }
    part.label.destroy();
    // These are no longer in bodies, so the crawl doesn't overwrite the tween.
    for (const { node } of part.items)
      tween(node)
        .to(0.5, { y: node.y + 70, opacity: 0 }, 'quadOut')
        .call(() => node.destroy())
        .start();
    // The first part to leave during the sway ends it early. A run goes on.
    if (this.moveState === 'sprint') this.#move('normal');
    if (this.parts.length === HALF) this.playFadeInAnim('waits');
    if (this.parts.length === 0) this.finish();
  }

  // ---- shoes -------------------------------------------------------------------------------------

  #aimAt({ at: finger, kind }: Touch) {
    if (!this.#isShooting || !this.takesTouches) return;
    this.#aim = finger;
    const gun = this.at('fireman');
    // The gun's own position is in its parent's space, so the finger is taken there before the
    // angle is measured.
    const { x, y } = gun.parent!.toLocal(finger);
    gun.angle = (Math.atan2(y - gun.y, x - gun.x) * 180) / Math.PI;
    // A move of the finger just changes the aim; shots while it rests come from update().
    if (kind === 'touchStart' && this.now - this.lastShot >= SHOT_SECONDS) this.createBullet(finger);
  }

  #shoe(gun: keyof typeof GUNS, from: Point): Node {
    const shoe = this.at('bullets').add(copy(this.named(gun)), from);
    shoe.active = true;
    return shoe;
  }
  protected createBullet(finger: Point) {
    // Taps and held shots share this clock, so a tap puts off the next held shot by HOLD_SECONDS.
    this.lastShot = this.now;
    this.answered();
    const gun = this.powerTime > 0 ? 'big' : 'simple';
    const { x, y } = this.at('fireman');
    const goal = this.at('bullets').toLocal(finger);
    // A finger 300 across and 400 up is 500 away and gives the direction 0.6, 0.8. The 1 keeps a
    // finger right on the gun from dividing zero by zero.
    const length = distance({ x, y }, goal) || 1;
    const node = this.#shoe(gun, { x, y });
    this.bullets.add({ node, gun, way: { x: (goal.x - x) / length, y: (goal.y - y) / length } });
    this.playSound(gun === 'big' ? 'biu2_effect' : 'biu_effect');
    this.playAnimation('huangshang', gun === 'big' ? 'animation6' : 'animation4');
  }

  protected moveBulletsInUpdate(seconds: number) {
    // A copy, since the loop deletes from the set and a hit may empty it altogether.
    for (const bullet of [...this.bullets]) {
      const { node, way, gun } = bullet;
      node.x += way.x * GUNS[gun].speed * seconds;
      node.y += way.y * GUNS[gun].speed * seconds;
      node.angle += 720 * seconds;
      // Segments that haven't come into the room yet can't be hit. If two parts are in reach, the
      // one further in front takes the shoe.
      const part = this.parts.find(({ items }) =>
        items.some(({ node: item }) => item.active && distance(item, node) < HIT_REACH),
      );
      if (!part && Math.abs(node.x) < 420 && node.y < 460) continue;
      this.bullets.delete(bullet);
      if (part) this.#hit(part, GUNS[gun].damage, node.position);
      node.destroy();
      // The hit has ended the game, and #stop has already destroyed the rest of this copy.
      if (!this.#isMoving) return;
    }
  }

  #hit(part: Part, damage: number, place: Point) {
    this.playSound('hit');
    const hearts = this.named('bullets').add(copy(this.at('pre_baozha')), place);
    Object.assign(hearts, { active: true, scale: damage > 2 ? 1 : 0.5 });
    playSpineCallBack(hearts, 'animation', false, () => hearts.destroy());
    part.hp -= damage;
    // With 17 of 25 left, 0.32 * 10 gives three segments with shoes. Below zero the number exceeds
    // ten, and slice simply takes them all.
    const shod = Math.floor((1 - part.hp / part.all) * PER_PART);
    for (const { node } of part.items.slice(0, shod)) {
      node.child('bare')!.active = false;
      node.child('shod')!.active = true;
    }
    if (part.hp <= 0) this.removeBodyPart(part);
    // Without the last part the game may be over, and then no run should begin.
    if (this.#isMoving) this.addCleanTime();
  }

  /** The centipede begins to run when it is hit again and again. */
  protected addCleanTime() {
    // So close to the bed no run begins, and hits there aren't even counted.
    if (this.bodies[0]!.way >= CURVE.length - COMBO) return;
    this.hits = [...this.hits, this.now].slice(-RUSH.hits);
    // Hits at 1, 9 and 20 seconds make it run, as 19 is within the limit. At 1, 9 and 22 they
    // don't, and the next hit pushes out the first.
    if (this.hits.length < RUSH.hits || this.now - this.hits[0]! > RUSH.seconds) return;
    // Emptied in any state, so three hits during a sway or a run are used up without effect.
    this.hits = [];
    if (this.moveState !== 'normal') return;
    this.#move('combo');
    this.tell('rush');
  }

  // ---- helps -------------------------------------------------------------------------------------

  #ask(name: string, help: () => void) {
    // The help is handed over with the event and takes effect when the listener calls it. Before
    // the gun is there, the buttons do nothing.
    if (this.#isShooting) levelEvents.emit(LEVEL_EVENT.REWARDVIDEO, help, name);
  }
  protected handleStopMove10s() {
    this.stopMoveTime += SECONDS.stop;
    // After the time has been added, since the sounds depend on it.
    this.#updateMoveSound();
    this.tell('stop');
  }
  protected handle5PowerBullet() {
    this.powerTime = SECONDS.power;
    this.tell('big');
  }

  // ---- endings -----------------------------------------------------------------------------------

  #stop() {
    // This has to be false before #updateMoveSound below, which then only silences the loops.
    this.#isMoving = false;
    this.#isShooting = false;
    this.#aim = undefined;
    this.state = 'over';
    for (const { node } of this.bullets) node.destroy();
    this.bullets.clear();
    this.#updateMoveSound();
    this.playAnimation('huangshang', 'animation3');
  }

  protected override async winAnim() {
    this.#stop();
    this.hide('btnStopMove10s', 'btn5PowerBullet', 'stopMove_lblTime', 'powerBullet_lblTime');
    this.tipHelper!.delete(1);
    await this.playFadeOutAnim('head', 0.6);
    this.hide('nan', 'huangshang', 'fireman');
    this.show('nanWin');
    await this.playFadeInAnim('parade');
    await this.speak('14', '15', '16');
    this.suc();
  }

  #lose() {
    this.#stop();
    this.mistakes.begins(() => {
      // Only noted here; moveInUpdate walks it off once #isMoving is true again. The first step
      // already takes the head out of END, where it would otherwise lose again at once.
      for (const member of this.bodies) member.back += REVIVE_BACK;
      this.powerTime = SECONDS.power;
    });
    this.mistake('');
  }

  protected override resume() {
    super.resume();
    this.playAnimation('nv', 'animation');
    this.playAnimation('nan', 'animation');
    this.#move('normal');
    this.#isMoving = true;
    this.#isShooting = true;
  }
}
