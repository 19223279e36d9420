import { distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { copy } from '../../../engine/prefab.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { StepLevel } from '../../stagecraft/StepLevel.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type scene from './Level-29904.scene.ts';

type Name = NodeName<typeof scene>;

const PERSON = /^r(\d)$/;
const PEOPLE = [1, 2, 3, 4, 5, 6, 7, 8] as const;
/** A person dropped so near to an exit goes there, also when it is still hidden. */
const NEAR = 80;
/** So near to his own place nobody has gone anywhere. */
const HOME = 100;
const GHOST = { steps: 0.2, glides: 0.1, stops: 100 } as const;
/** How they get away, from their exit on. */
const LEAVES: Readonly<Record<number, readonly [seconds: number, by: Partial<Point>, others?: readonly Name[]]>> = {
  1: [0.5, {}, ['gateOpen']],
  2: [1.5, { y: 500 }, ['balloonThing']],
  3: [0.6, { x: 500, y: 0 }, ['chuan', 'boatSide']],
  4: [0.6, { x: 450, y: -100 }, ['che', 'carSide', 'inCar']],
  6: [0.6, { x: -400, y: -100 }],
  7: [0.6, { x: 300, y: 60 }, ['floats']],
  8: [0.3, {}],
};

/** Eight people and eight ways out. Whoever takes somebody else's is caught, and the end tells. */
export default class Level29904 extends StepLevel<typeof scene> {
  override swipeReach = 90;
  override doubleTapSeconds = 0.8;
  protected override readonly loses: Losing = { at: 'end', back: 'step' };
  /** The people who are still to go, the next one first. */
  turns: number[] = [...PEOPLE];
  readonly caught = new Set<number>();
  protected ghostRests = 0;

  protected override readonly boxes = {
    action1: { swipe: 'up', brings: ['key'], does: () => this.#rejoice() },
    key: { onto: 'che', brings: ['c4', 'inCar'], does: () => this.#rejoice() },
    action2: { swipe: 'up', brings: ['action4'] },
    action4: { doubleTap: 'plank', hides: ['gai'], brings: ['qiang1', 'c5'], does: () => this.#rejoice() },
    shoes: { onto: 'r6', brings: ['c6'], does: () => this.#putOn() },
    action3: { doubleTap: 'bin', hides: ['tong'], brings: ['tong2', 'quan1', 'c8'], does: () => this.#rejoice() },
    quan1: { onto: 'water', brings: ['floats', 'c7'], does: () => this.#rejoice() },
  } as const;

  override async onLevelReady() {
    this.setTips(this.rows);
    this.initNodeEvent(this.named('maskNode'));
    await this.speak('start');
    this.state = 'waitTouch';
    this.setupIndexAction();
  }

  /** There is one more way out. */
  #rejoice() {
    this.playRemoteSound(AUDIO_URL.SUC);
  }

  #putOn() {
    this.setShown('shoes2', true);
    this.#rejoice();
  }

  // ---- turns -------------------------------------------------------------------------------------

  /** The next one says how he would like to go. */
  protected setupIndexAction() {
    const [next] = this.turns;
    if (next === undefined) return void this.finish();
    this.mistakes.begins(() => this.#fuhuoAction(), true);
    this.#say(next, this.#wishOf(next));
  }
  /** What he no longer lacks he doesn't miss. */
  #wishOf(id: number): string {
    return [4, 6, 7].includes(id) && this.at(`c${id}` as Name).active ? `ready${id}` : `ask${id}`;
  }
  #say(id: number, line: string) {
    this.speaker = this.named(`r${id}Sk`);
    return this.tell(line);
  }

  /** Only who was caught tries again. */
  #fuhuoAction() {
    this.turns = [...this.caught].sort();
    this.caught.clear();
    this.setTips(this.rows.filter(({ id }) => this.turns.includes(Number(id))));
    for (const id of this.turns) {
      const person = this.named(`r${id}`);
      this.putBack(person.name as Name);
      this.#poseOf(id).play('animation', true);
      person.child('cuo')?.destroy();
    }
    this.playAnimation('gui', 'daiji');
  }
  protected override resume() {
    super.resume();
    this.setupIndexAction();
  }

  // ---- people ------------------------------------------------------------------------------------

  protected override boxOf(node: Node): Handling<Name> {
    const id = Number(PERSON.exec(node.name)?.[1]);
    if (!id) return super.boxOf(node);
    if (id !== this.turns[0]) return { uses: [], follows: () => ({ x: 0, y: 0 }) };
    const others = PEOPLE.filter(one => one !== id);
    const isAway = () => this.awayFromHome(node) >= HOME;
    return {
      lifted: () => {
        if (!this.isSpeaking) this.#say(id, this.#wishOf(id));
      },
      uses: [
        { id, onto: `c${id}` as Name, stays: true, does: () => this.#escapes(id, node) },
        ...others.map(one => ({
          onto: `c${one}` as Name,
          within: NEAR,
          stays: true as const,
          when: isAway,
          does: () => this.#isCaught(id, node, `c${one}` as Name),
        })),
      ],
    };
  }

  /** Somebody who waits for his turn, or has been caught, stays where he is. */
  #isFixed(node: Node | undefined): boolean {
    const id = Number(PERSON.exec(node?.name ?? '')?.[1]);
    return id > 0 && id !== this.turns[0];
  }
  protected override back(box: Node) {
    if (!this.#isFixed(box)) super.back(box);
  }
  override gestureOn(thing: Node) {
    return this.#isFixed(thing) ? undefined : super.gestureOn(thing);
  }
  /** Whoever touches somebody else hears again whose turn it is. */
  override refuse(thing: Node | undefined, at: Point) {
    const [next] = this.turns;
    if (next === undefined || !(this.#isFixed(thing) || this.#isFixed(thing?.parent))) super.refuse(thing, at);
    else if (!this.isSpeaking) this.#say(next, this.#wishOf(next));
  }

  /** Whoever escapes has told all of it by then. */
  protected override takeStep(): void {}

  async #escapes(id: number, person: Node) {
    this.tipHelper!.delete(id);
    this.playRemoteSound(AUDIO_URL.SUC);
    if (id === 1) this.playRemoteSound(AUDIO_URL.Door);
    person.position = this.#placeOf(`c${id}` as Name, person);
    this.#poseOf(id).play('away', true);
    this.#mark('dui', person);
    this.playAnimation('gui', 'jusang');
    this.playSound('jusang');
    const told = this.#say(id, `away${id}`);
    const [seconds, by, others = []] = LEAVES[id] ?? [0, {}];
    for (const name of others) this.show(name);
    for (const node of [person, ...others.map(name => this.at(name))]) tween(node).by(seconds, by, 'quadIn').start();
    await this.wait(seconds);
    if (id === 5) this.show('qiang2');
    if (id === 8) {
      this.hide('tong2');
      this.show('tong'); // he pulls the lid over him
    }
    person.active = false;
    for (const name of others) this.hide(name);
    this.hide(`c${id}` as Name);
    await told;
    this.#next();
  }

  async #isCaught(id: number, person: Node, exit: Name) {
    this.caught.add(id);
    for (const bubble of this.named('talk').children) bubble.active = false; // his wish would hang over the ghost
    this.playAnimation('gui', 'kaixin');
    person.position = this.#placeOf(exit, person);
    await this.mistake(`您已失误，${this.rows[id - 1]!.tips}`, async () => {
      await this.glide('gui', { x: person.x + 70, y: person.y - 60 }, 0.4);
      this.#poseOf(id).play('caught', true);
      this.#mark('cuo', person);
      await this.tell(this.nextOf('caught'));
    });
    this.#next();
  }
  #placeOf(exit: Name, person: Node): Point {
    return person.parent!.toLocal(this.at(exit).worldPosition);
  }
  #poseOf(id: number): Skeleton {
    return this.named(`r${id}Sk`).get(Skeleton)!;
  }
  /** Above his head. A tick stays at the exit when he is gone, and a cross goes home with him. */
  #mark(kind: 'dui' | 'cuo', person: Node) {
    const [on, at] = kind === 'dui' ? [person.parent!, person.position] : [person, { x: 0, y: 0 }];
    const mark = on.add(copy(this.at(kind)), { x: at.x, y: at.y + 100 });
    mark.active = true;
  }

  #next() {
    this.turns.shift();
    this.playAnimation('gui', 'daiji');
    this.state = 'waitTouch';
    this.setupIndexAction();
  }

  // ---- the ghost ---------------------------------------------------------------------------------

  /** She comes after whoever is carried, and always stops a little short of him. */
  override onLevelUpdate(seconds: number) {
    super.onLevelUpdate(seconds);
    this.ghostRests -= seconds;
    const person = this.dict.get(`r${this.turns[0]}`);
    if (!person || !this.isTouched || this.ghostRests > 0 || this.awayFromHome(person) < 1) return;
    const ghost = this.at('gui');
    const to = { x: person.x + (ghost.x > person.x ? GHOST.stops : -GHOST.stops), y: person.y - 80 };
    if (distance(ghost.position, to) < GHOST.stops) return;
    this.ghostRests = GHOST.steps;
    ghost.stopTweens();
    tween(ghost)
      .to(GHOST.glides, { x: to.x + (ghost.x - to.x) / 3, y: to.y + (ghost.y - to.y) / 3 }, 'quadOut')
      .start();
  }

  // ---- endings -----------------------------------------------------------------------------------

  protected override async winAnim() {
    await this.speak('win', 'win2');
    this.suc();
  }
  protected override async loseAnim() {
    this.playAnimation('gui', 'kaixin');
    await this.speak('lose');
  }
}
