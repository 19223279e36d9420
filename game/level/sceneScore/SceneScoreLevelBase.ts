import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName, Scene, SlotsOf } from '../../common/scene.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { StepLevel } from '../../stagecraft/StepLevel.ts';
import type { Use } from '../../stagecraft/uses.ts';

const POINTS = 10;

/**
 * A scene in which things are put right, in any order: each is a box with the number of its step, has its line and brings
 * ten points. Lines in the message box let the player go on, lines in bubbles do not. Wrong things are remembered for the
 * ending.
 */
export class SceneScoreLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  protected override readonly startsDark = true;
  protected override readonly loses: Losing = { at: 1 };
  override swipeReach = 20;
  override swipesAtOnce = true;
  override doubleTapSeconds = 1;
  /** A thing that missed is home at once. */
  override speed = Number.POSITIVE_INFINITY;

  /** The scene that is played, where the level has several in its node "scene". */
  sceneIndex = 1;
  /** Called when a scene is entered. */
  protected readonly scenes: { readonly [scene: number]: () => void | Promise<void> } = {};
  protected readonly entered = new Set<string>();

  override get soFar(): string {
    return `${super.soFar} ${this.sceneIndex}`;
  }

  get curScore(): number {
    return POINTS * this.stepsDone;
  }
  /** So many points complete the level. */
  get totalScore(): number {
    return POINTS * this.stepCount;
  }

  // ---- start -------------------------------------------------------------------------------------

  override onLevelReady(): void {
    this.initTips();
    this.initLevelNode();
    this.showProgress();
    const things = this.dict.get('imgNode');
    if (things) this.initNodeEvent(things);
    if (this.dict.has('scene')) this.updateScene();
    this.#begin();
  }

  async #begin(): Promise<void> {
    await this.uncover();
    this.state = 'waitTouch';
    await this.opening();
  }

  /** Prepares the scene while it is still dark. */
  protected initLevelNode(): void {}
  /** The first words. The player may begin meanwhile, unless they are in a bubble. */
  protected opening(): Promise<void> {
    return this.tell('10001', 'start');
  }

  /** Shows scene `sceneIndex` alone. What can be touched in it is found when it is first entered. */
  protected updateScene(): void {
    const name = `${this.sceneIndex}`;
    for (const scene of this.named('scene').children) {
      scene.active = scene.name === name || scene.name === `scene_${name}`;
      if (!scene.active || this.entered.has(scene.name)) continue;
      this.entered.add(scene.name);
      this.initNodeEvent(scene);
    }
    this.scenes[this.sceneIndex]?.();
  }

  /** Another scene, under a black cover. */
  protected async goTo(scene: number): Promise<void> {
    if (this.state !== 'over') this.state = 'init';
    await this.showTransition(() => {
      this.sceneIndex = scene;
      this.updateScene();
    });
    if (this.state === 'init') this.state = 'waitTouch';
  }

  /** The scene above this one: both come down by its height. */
  protected async comeDown(height: number): Promise<void> {
    const scenes = this.named('scene').children;
    const gone = scenes.find(scene => scene.active)!;
    this.sceneIndex++;
    this.updateScene();
    const next = scenes.find(scene => scene.active)!;
    next.y = height;
    gone.active = true;
    const fall = (scene: Node) => tween(scene).to(0.5, { y: scene.y - height });
    await Promise.all([gone, next].map(scene => fall(scene).start().done()));
    gone.active = false;
  }

  // ---- figures -----------------------------------------------------------------------------------

  protected haveSlot<N extends NodeName<S>>(name: N, slot: SlotsOf<S, N>): boolean {
    return this.figure(name).slotAlpha(slot as string) === 1;
  }

  // ---- steps -------------------------------------------------------------------------------------

  protected override used({ id }: Use<NodeName<S>>, _box: Node): void {
    if (this.state === 'checkWin') this.state = 'waitTouch';
    if (id !== undefined) this.takeStep(id);
  }

  /** The step that was done last: the end waits for its line. */
  protected latest = 0;

  /**
   * Something is right now, and so is the score. The end waits for the line, even if the next one has cut it short. A trap
   * counts at once.
   */
  protected override takeStep(id: number): void {
    if (this.isTrap(id)) return void this.#fallFor(id);
    this.complete(id);
    if (!this.row(id)?.extra) this.score();
    this.latest = id;
    this.sayStep(id).then(() => this.checkWin(id));
  }
  protected override async sayStep(id: number): Promise<void> {
    await this.tellFor(`${id}`);
    if (id === this.latest) this.tell(...this.wishNow());
  }

  async #fallFor(trap: number): Promise<void> {
    this.latest = trap;
    this.state = 'checkWin';
    if (!(await this.mistake(this.row(trap)!.errorTips ?? '', () => this.tellFor(`${trap}`)))) return;
    this.state = 'waitTouch';
    this.checkWin();
  }

  // ---- score -------------------------------------------------------------------------------------

  protected override resume(): void {
    super.resume();
    this.checkWin();
  }
  protected override checkWin(told = this.latest): void {
    if (this.state !== 'over' && told === this.latest && this.isComplete) this.finish();
  }

  /** Between what is reached and what there is. */
  protected readonly slash: string = '/';
  protected override showProgress(): void {
    const score = this.curScore - POINTS * this.wrongSteps;
    this.fillBar(score / this.totalScore, `${score}${this.slash}${this.totalScore}`);
  }
}
