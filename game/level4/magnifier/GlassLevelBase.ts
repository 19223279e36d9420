import { distance, type Point } from '../../../engine/geometry.ts';
import { Mask } from '../../../engine/mask.ts';
import type { Node } from '../../../engine/node.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { follow, touchEvent } from '../../common/LevelUtil.ts';
import type { Scene } from '../../common/scene.ts';
import { bringIntoReach } from '../../common/window.ts';
import { SHORT_TAP_REACH } from '../../stagecraft/gestures.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { StepLevel } from '../../stagecraft/StepLevel.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';

const HOME_SECONDS = 0.2;

/**
 * Every step is drawn twice: as everybody sees it, and as it really is. The truth shows inside a magnifying glass. Tap
 * the glass there, and everybody sees it. Each step ends with a verdict; a wrong one loses the level, but only at its end,
 * and so does one that came before everything was found.
 */
export abstract class GlassLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  /** The two layers; their children "step1", "step2" … are shown in turn. */
  protected readonly frontLayer: string = 'chairFrontMaskLayer';
  protected readonly backLayer: string = 'chairBackMaskLayer';
  protected override readonly loses: Losing = { at: 'end' };
  protected curStep = 1;
  protected readonly found = new Set<Node>();
  protected glassHome = { x: 0, y: 0 };

  /** A truth was found through the glass. */
  protected abstract finishStepFindArea(area: Node): void;
  /** True for things that are nobody's business: finding them is no success. */
  protected isPrivate(_area: Node): boolean {
    return false;
  }
  /** A tap with the glass where there is nothing to find, or no longer. */
  protected missed(_at: Point): void {}
  /** The glass was let go here. That finds nothing yet: a hand taps it, until the player has done so once. */
  protected rested(at: Point): void {
    const isThere = this.areas.some(one => one.active && !this.found.has(one) && isAt(at, one));
    if (isThere) this.showTap();
  }
  protected showTap(): void {
    if (this.found.size === 0) this.guide({ thing: this.named('glassBox'), gesture: 'tap' });
  }
  /** The level's last words. */
  protected abstract closing(won: boolean): Promise<void>;

  protected get maxStep(): number {
    return this.named(this.frontLayer).children.length;
  }

  /** Somebody or something of the current step, as everybody sees it, or as it really is. */
  protected front(name?: string): Node {
    return this.#ofStep(this.frontLayer, name);
  }
  protected behind(name?: string): Node {
    return this.#ofStep(this.backLayer, name);
  }
  #ofStep(layer: string, name?: string): Node {
    const path = `step${this.curStep}${name ? `/${name}` : ''}`;
    const node = this.named(layer).find(path);
    if (!node) throw new Error(`"${layer}" of level ${this.levelID} has no "${path}"`);
    return node;
  }

  // ---- the glass -----------------------------------------------------------------------------------

  protected initGlassTouchEvent(glass = this.named('glassBox')): void {
    let held = false;
    const handle = this.named('glassHandle');
    this.glassHome = glass.position;
    touchEvent(handle, { sFunc: () => {} }); // or it would take no fingers beside the glass's own box
    touchEvent(glass, {
      sFunc: ({ startAt }) => (held = [this.named('targetNodeBox'), handle].some(part => isAt(startAt, part))),
      mFunc: touch => {
        if (!held) return;
        follow(glass, touch);
        this.updateMask();
      },
      eFunc: touch => touch.lifted && this.#letGo(glass, touch),
    });
  }

  #letGo(glass: Node, { at, startAt }: Touch): void {
    if (this.state !== 'waitTouch') return;
    if (distance(at, startAt) >= SHORT_TAP_REACH) {
      bringIntoReach(glass);
      this.updateMask();
      this.rested(this.named('viewNode').worldPosition);
      return;
    }
    if (!isAt(startAt, this.named('targetNodeBox'))) return; // a tap on the handle looks at nothing
    const there = this.areas.filter(one => one.active && isAt(startAt, one));
    const area = there.find(one => !this.found.has(one));
    if (area) this.expose(area);
    else if (there.length === 0) this.missed(startAt);
  }

  protected expose(area: Node): void {
    this.found.add(area);
    if (!this.isPrivate(area)) this.playRemoteSound(AUDIO_URL.RIGHT);
    this.updateMask();
    this.finishStepFindArea(area);
  }

  /** The truth shows where the lens is, and nothing else there. */
  protected updateMask(): void {
    const lens = this.named('viewNode');
    for (const name of [this.frontLayer, this.backLayer]) {
      const layer = this.named(name);
      layer.get(Mask)!.shapes = [{ circle: layer.toLocal(lens.worldPosition), radius: lens.width / 2 }];
    }
  }

  protected clearMask(): void {
    for (const name of [this.frontLayer, this.backLayer]) this.named(name).get(Mask)!.shapes = [];
  }

  protected playGlassBackAnim(): Promise<void> {
    this.clearMask();
    return tween(this.named('glassBox')).to(HOME_SECONDS, this.glassHome).start().done();
  }

  /** There the glass is tapped. */
  protected wayToArea(area: Node): WayTo {
    const thing = this.named('glassBox');
    const isThere = isAt(this.named('viewNode').worldPosition, area);
    return isThere ? { thing, gesture: 'tap' } : { thing, gesture: 'carry', onto: area, before: 1 };
  }

  // ---- steps ---------------------------------------------------------------------------------------

  /** Areas that there are to find in this step. */
  protected get areas(): readonly Node[] {
    return this.behind('findArea').children;
  }
  protected get foundNow(): number {
    return this.areas.filter(area => this.found.has(area)).length;
  }
  protected get foundAll(): boolean {
    return this.foundNow === this.areas.length;
  }

  protected updateStep(step: number): Promise<void> | void {
    this.curStep = step;
    this.front().active = true;
    this.behind().active = true;
    this.state = 'waitTouch';
  }

  /** The last step with a verdict. */
  protected judged = 0;
  protected override get isComplete(): boolean {
    return this.judged >= this.maxStep;
  }

  /** The words to the player when the current step was judged wrong. */
  protected get failTip(): string {
    return this.rows.find(({ id }) => id === this.curStep)?.errorTips ?? '';
  }

  protected async finishStep(right: boolean): Promise<void> {
    this.front().active = false;
    this.behind().active = false;
    this.tipHelper!.delete(this.curStep);
    if (!right && !(await this.mistake(this.failTip))) return;
    if (this.curStep < this.maxStep) this.updateStep(this.curStep + 1);
    else this.finish();
  }

  protected override async winAnim(): Promise<void> {
    await this.closing(true);
    this.playRight();
  }
  protected override loseAnim(): Promise<void> {
    return this.closing(false);
  }
}
