import { distance, type Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { actMeanwhile } from '../../stagecraft/cues.ts';
import type { Visits } from '../../stagecraft/deeds.ts';
import { type Acts, ReplyLevel } from '../../stagecraft/ReplyLevel.ts';
import type { Box, Use } from '../../stagecraft/uses.ts';

/** Right of the screen. */
const BESIDE = 540;
const ROAD_SECONDS = 1;
const LAST_WORDS = ['', '_2', '_3', '_4', '_5'] as const;

/**
 * A duel of words. Whoever loses a step is struck by lightning, and whoever has lost more of them in the end faints.
 * Animations have numbers: idle, 1 talks, 2 is struck, 3 has lost, 4 triumphs. Somebody called "last" comes in when it is
 * won, and the lines "10003", "10003_2", "10003_3" … are the last words, "10002" … those of who has lost.
 * "visitors" come one by one, or stand in a queue, or along a road; whoever has an animation "zou" walks with it.
 */
export class ReplyDuelLevel<S extends Scene = Scene> extends ReplyLevel<S> {
  protected override readonly acts: Acts = {
    idle: 'animation',
    talk: 'animation1',
    hit: 'animation2',
    loses: 'animation3',
    triumphs: 'animation4',
  };
  /** What is hidden until the last step comes to light. */
  protected uncovering(use: Pick<Use<NodeName<S>>, 'hides' | 'brings' | 'does'>): Box<NodeName<S>> {
    return { swipe: 'up', when: () => this.isLastStep, ...use };
  }

  // ---- visitors: one after the other stands before the player's side -------------------------------------

  /** They have had their turn. */
  protected readonly gone = new Set<Node>();
  /** Where the queue stands, the first one in front. */
  protected readonly queue: Point[] = [];

  protected get visits(): Visits {
    return (this.table.visits ?? {}) as Visits;
  }

  override onLevelReady(): void {
    const waiting = (this.dict.get('visitors')?.children ?? []).filter(one => one.active);
    this.queue.push(...waiting.map(one => one.position));
    super.onLevelReady();
  }

  /** Who is there now, or first in the queue. */
  protected get visitor(): Node | undefined {
    return this.dict.get('visitors')?.children.find(one => one.active && !this.gone.has(one));
  }

  /** Whose turn it is at a step; each has one unless the level says otherwise. */
  protected visitorFor(step: number): Node | undefined {
    return this.dict.get('visitors')?.children[step - 1];
  }

  /** A bubble may belong to whoever is there. */
  protected override speakerOf(bubble: string): Skeleton | undefined {
    const speakers = this.table.speakers as Readonly<Record<string, string>> | undefined;
    return speakers?.[bubble] === 'visitors' ? this.visitor?.get(Skeleton) : super.speakerOf(bubble);
  }

  protected override async ask(): Promise<void> {
    const next = this.visitorFor(this.curStep);
    if (this.visitor && next && next !== this.visitor) await this.visitorLeaves(this.visitor);
    if (next?.active === false) await this.visitorComes(next);
    if (next && this.visits.road) await this.#walkTo(next, ...this.visits.road);
    else await this.#moveUp();
    await super.ask();
  }

  /** The road is seen from its end on, and then who stands first. */
  protected override async showPrologue(): Promise<void> {
    const first = this.visits.road && this.visitorFor(1);
    if (first) await this.#walkTo(first, ...this.visits.road!);
    await super.showPrologue();
  }

  protected async visitorComes(visitor: Node): Promise<void> {
    const there = visitor.position;
    const { from } = this.visits;
    visitor.position = from ? this.#placeOf(from, visitor) : { ...there, x: BESIDE };
    visitor.active = true;
    await this.#walk(visitor, there);
  }

  protected async visitorLeaves(visitor: Node): Promise<void> {
    const { to, past = to, stay } = this.visits;
    const { x, y, scaleX, scaleY } = visitor;
    const way = this.isRight ? to : past;
    const place = way ? this.#placeOf(way, visitor) : { x: BESIDE, y };
    const isLetIn = !this.isRight && past !== to;
    if (isLetIn) this.#openGate(true);
    const before = this.gone.size;
    this.gone.add(visitor);
    const [aside, above] = stay ?? [0, 0];
    const size = way?.[2] ?? 1;
    await this.#walk(visitor, {
      x: place.x + aside * before,
      y: place.y + above * before,
      scaleX: scaleX * size,
      scaleY: scaleY * size,
    });
    if (!stay) Object.assign(visitor, { x, y, scaleX, scaleY, active: false });
    if (isLetIn) this.#openGate(false);
  }

  /** Whoever has talked himself in passes through "open", which is "shut" for all others. */
  #openGate(isOpen: boolean): void {
    this.setShown('open', isOpen);
    this.setShown('shut', !isOpen);
  }

  /** A spot of the scene, for somebody who stands on a road or in a crowd. */
  #placeOf([x, y]: NonNullable<Visits['to']>, visitor: Node): Point {
    return visitor.parent!.toLocal(this.named('game').toWorld({ x, y }));
  }

  /** Everybody in the queue takes the place of the one before him. */
  async #moveUp(): Promise<void> {
    if (this.queue.length === 0) return;
    const waiting = this.named('visitors').children.filter(one => one.active && !this.gone.has(one));
    const late = waiting.flatMap((one, i) =>
      distance(one.position, this.queue[i]!) > 1 ? [[one, this.queue[i]!] as const] : [],
    );
    await Promise.all(late.map(([one, place]) => this.#walk(one, place)));
  }

  /** The road slides until he stands before the player's side. Whoever has an animation "while_walking" does it then. */
  async #walkTo(visitor: Node, ...[name, meets]: NonNullable<Visits['road']>): Promise<void> {
    const road = this.named(name);
    const there = meets && this.#placeOf(meets, visitor);
    const to = there
      ? { x: road.x + there.x - visitor.x, y: road.y + there.y - visitor.y }
      : { x: -road.child(`place${visitor.siblingIndex + 1}`)!.x };
    const arrive = actMeanwhile(this.dict, 'while_walking');
    await tween(road).to(ROAD_SECONDS, to, 'sineInOut').start().done();
    arrive();
  }

  /** Whoever was answered wrongly does not come alone. */
  async #chase(): Promise<void> {
    const { catches } = this.visits;
    const chaser = catches && this.visitor?.child('chaser');
    if (chaser) await this.#walk(chaser, this.#placeOf(catches, chaser));
  }

  async #walk(visitor: Node, to: Partial<Node>): Promise<void> {
    const figure = visitor.get(Skeleton);
    const walks = figure?.animations.includes('zou');
    if (walks) figure!.play('zou');
    await tween(visitor)
      .to(walks ? 0.8 : 0.4, to, 'sineInOut')
      .start()
      .done();
    if (walks && figure!.current?.name === 'zou') figure!.play(this.acts.idle);
  }

  // ---- who has won ---------------------------------------------------------------------------------------

  protected override async chooseRight(index: number): Promise<void> {
    const winner = this.whoSays(this.replyId(index));
    const { triumphs = '' } = this.acts;
    const isProud = winner?.animations.includes(triumphs);
    if (isProud) winner!.play(triumphs);
    await super.chooseRight(index);
    if (isProud) winner!.play(this.acts.idle);
  }

  protected override async winAnim(): Promise<void> {
    this.#faint(`${this.curStep}`);
    if (this.dict.has('last')) {
      if (this.table.visits && this.visitor) await this.visitorLeaves(this.visitor); // there is his place
      await this.playFadeInAnim('last' as NodeName<S>);
    }
    await this.tell(...LAST_WORDS.map(more => `10003${more}`));
    this.suc();
  }

  protected override async loseAnim(): Promise<void> {
    this.#faint(this.replyId(0));
    await this.#chase();
    await super.loseAnim();
    this.#faint(this.replyId(0), true);
  }

  /** Whoever said that has lost the duel, and may show it; once more if he has got up for his last words. */
  #faint(line: string, isUpAgain = false): void {
    const loser = this.whoSays(line);
    const { loses, idle } = this.acts;
    if (isUpAgain && loser?.current?.name !== idle) return;
    if (loses && loser?.animations.includes(loses)) loser.play(loses, false);
  }
}
