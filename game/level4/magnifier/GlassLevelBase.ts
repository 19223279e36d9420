import { distance, type Point } from '../../../engine/geometry.ts';
import { Mask } from '../../../engine/mask.ts';
import type { Node } from '../../../engine/node.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { follow, touchEvent } from '../../common/LevelUtil.ts';
import type { Scene } from '../../common/scene.ts';
import { TAP_REACH } from '../../stagecraft/gestures.ts';
import type { Losing } from '../../stagecraft/Losing.ts';
import { StepLevel } from '../../stagecraft/StepLevel.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type { TipRow } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';

const HOME_SECONDS = 0.2;
/** A thing so near to the middle of the lens is seen, as a share of its width. */
const SIGHT = 0.45;

/**
 * Every step is drawn twice: as everybody sees it, and as it really is. The truth shows inside a magnifying glass. Let
 * the glass go there, or tap it, and everybody sees it. Each step ends with a verdict; a wrong one loses the level, but only
 * at its end, and so does one that came before everything was found.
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
  /** True for things that only a tap looks at, not a glass that happens to stay there. */
  protected isPrivate(_area: Node): boolean {
    return false;
  }
  /** There is nothing to find, or no longer. */
  protected missed(_at: Point): void {}
  /** The level's last words. */
  protected abstract closing(won: boolean): Promise<void>;

  protected get maxStep(): number {
    return this.named(this.frontLayer).children.length;
  }
  protected override get rows(): readonly TipRow[] {
    return this.table.rows as readonly TipRow[];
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
    this.glassHome = glass.position;
    touchEvent(glass, {
      sFunc: ({ startAt }) => (held = isAt(startAt, this.named('targetNodeBox'))),
      mFunc: touch => {
        if (!held) return;
        follow(glass, touch);
        this.updateMask();
      },
      eFunc: touch => touch.lifted && this.#tap(touch),
    });
  }

  #tap({ at, startAt }: Touch): void {
    if (this.state !== 'waitTouch') return;
    const isTap = distance(at, startAt) < TAP_REACH;
    const place = isTap ? startAt : this.named('viewNode').worldPosition;
    const reach = isTap ? 0 : SIGHT * this.named('viewNode').width;
    const away = (one: Node) => (isAt(place, one) ? 0 : distance(place, one.worldMiddle));
    const there = this.areas.filter(one => one.active && away(one) <= reach && (isTap || !this.isPrivate(one)));
    const [area] = there.filter(one => !this.found.has(one)).sort((one, other) => away(one) - away(other));
    if (area) {
      this.found.add(area);
      if (!this.isPrivate(area)) this.playRemoteSound(AUDIO_URL.RIGHT);
      this.updateMask();
      this.finishStepFindArea(area);
    } else if (isTap && there.length === 0) this.missed(place);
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

  protected wayToArea(area: Node): WayTo {
    return { thing: this.named('glassBox'), gesture: 'carry', onto: area };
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
