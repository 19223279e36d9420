import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import { onClickEvent, playSpineCallBack } from '../../common/LevelUtil.ts';
import type { NodeName } from '../../common/scene.ts';
import type { StepTable } from '../../stagecraft/StepLevel.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { Change, WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import { GlassLevelBase } from './GlassLevelBase.ts';
import type scene from './Level-28834.scene.ts';

type S = typeof scene;

/** Where guests come from and go to. */
const AWAY = { x: 500, opacity: 0 };
const STEP_SECONDS = 0.25;
const CAPTION_SECONDS = 0.4;
const SPIDER = 5;

/**
 * Guests come one by one. The glass shows what each of them hides; then he is let in or sent away. Nobody here deserves
 * to be let in, and who judges before everything has been found was wrong.
 */
export default class Level28834 extends GlassLevelBase<S> {
  declare protected readonly table: StepTable & { readonly secrets: Readonly<Record<string, Change>> };
  protected override readonly frontLayer = 'roleMaskLayer';
  protected override readonly backLayer = 'roleLayer';

  /** The last guest has nothing to find. She gives herself away when a fly comes near. */
  protected override readonly boxes = {
    step5Box: { onto: 'guest', when: () => this.curStep === SPIDER, does: () => this.reveal('5_1') },
  } as const;

  /** The secrets that are out. */
  protected known: string[] = [];

  override onLevelReady(): void {
    this.setTips(this.rows);
    this.initNodeEvent(this.named('imgNode'));
    this.initGlassTouchEvent();
    for (const [id, change] of Object.entries(this.#secrets)) {
      const [step, area] = id.split('_');
      const truth = this.named(this.backLayer).find(`step${step}`)!;
      if (truth.find(`findArea/area${step}_${area}`)) dress(truth.child('roleSk')!, change);
    }
    for (const pick of [1, 2]) onClickEvent(this.named(`choose${pick}`), () => this.#choose(pick === 2), true);
    onClickEvent(this.named('guest'), () => this.state === 'waitTouch' && this.#beckon());
    this.#open();
  }

  async #open(): Promise<void> {
    await this.#hostSays('start', 'shuohua2');
    this.updateStep(1);
  }

  get #secrets(): Readonly<Record<string, Change>> {
    return this.table.secrets;
  }
  #node(name: string): NodeName<S> {
    return name as NodeName<S>;
  }

  /** The host says a line, and looks like it meanwhile. */
  async #hostSays(line: string, act: 'shuohua2' | 'kaixin2' | 'ku2' | 'shengqi2'): Promise<void> {
    playSpineCallBack(this.named('mainRole'), act, true);
    await this.speakIn(this.#node('talk1'), line);
    playSpineCallBack(this.named('mainRole'), 'daiji2', true);
  }

  /** Reminds of the glass when a guest is touched with bare fingers. */
  #beckon(): void {
    const glass = this.named('glassBox');
    glass.stopTweens();
    tween(glass).to(0.12, { scaleX: 1.15, scaleY: 1.15 }).to(0.12, { scaleX: 1, scaleY: 1 }).repeat(2).start();
  }

  // ---- a guest -----------------------------------------------------------------------------------

  protected override async updateStep(step: number): Promise<void> {
    this.state = 'checkWin';
    const title = `朋友${step}`;
    const stage = () => {
      super.updateStep(step);
      this.state = 'checkWin';
      this.setText('sceneTitle', title);
      this.#count();
      Object.assign(this.front(), AWAY);
    };
    await this.changeScene(stage, CAPTION_SECONDS, title);
    this.show(this.#node('glassBox'));
    await tween(this.front()).to(STEP_SECONDS, { x: 0, opacity: 255 }).start().done();
    await this.#hostSays(`${step}`, 'shuohua2');
    this.state = 'waitTouch';
  }

  #count(): void {
    this.setText('secrets', this.areas.length > 0 ? `秘密${this.foundNow}/${this.areas.length}` : '秘密？');
  }

  protected override finishStepFindArea(area: Node): void {
    this.#count();
    this.reveal(area.name.slice('area'.length));
  }

  protected override missed(at: Point): void {
    if (isAt(at, this.named('guest'))) this.speakIn(this.#node('talk2'), 'nothing');
  }

  /** Now everybody sees it, and the guest explains himself. */
  protected reveal(id: string): void {
    for (const layer of [this.front('roleSk'), this.behind('roleSk')]) dress(layer, this.#secrets[id]!);
    this.tipHelper!.delete(id);
    this.known.push(id);
    this.named('chooseBtns').active = true;
    this.speakIn(this.#node('talk2'), id);
  }
  get #knowsAll(): boolean {
    return Object.keys(this.#secrets).every(id => !id.startsWith(`${this.curStep}_`) || this.known.includes(id));
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    if (Number(step) === this.curStep)
      return this.#knowsAll ? { thing: this.named('choose2'), gesture: 'tap' } : undefined;
    const area = this.areas.find(({ name }) => name === `area${step}`);
    return area ? this.wayToArea(area) : step === `${SPIDER}_1` ? this.wayWith('step5Box') : undefined;
  }

  async #choose(isSentAway: boolean): Promise<void> {
    if (this.state !== 'waitTouch') return;
    this.saveDeed();
    this.judged = this.curStep;
    this.state = 'checkWin';
    const isKnown = this.#knowsAll;
    this.playClickSound();
    this.named('chooseBtns').active = false;
    this.playGlassBackAnim();
    if (isSentAway && isKnown) await this.#hostSays(`${this.curStep}_disagree1`, 'ku2');
    else if (isSentAway) await this.#hostSays('disagree2', 'shengqi2');
    else await this.#hostSays('agree', 'kaixin2');
    await tween(this.front()).to(STEP_SECONDS, AWAY).start().done();
    for (const { id } of this.rows) if (`${id}`.startsWith(`${this.curStep}_`)) this.tipHelper!.delete(id);
    this.finishStep(isSentAway && isKnown);
  }

  protected closing(won: boolean): Promise<void> {
    this.hide(this.#node('glassBox'));
    playSpineCallBack(this.named('mainRole'), won ? 'kaixin2' : 'loses', true);
    return this.speakIn(this.#node('talk1'), won ? 'win' : 'lose');
  }
}

function dress(figure: Node, { shows = [], hides = [] }: Change): void {
  const skeleton = figure.get(Skeleton)!;
  for (const slot of hides) skeleton.setSlot(slot, 0);
  for (const slot of shows) skeleton.setSlot(slot, 1);
}
