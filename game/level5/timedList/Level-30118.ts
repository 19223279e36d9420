import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { doubleFingerScaleCtl } from '../../common/component/doubleFingerScale/doubleFingerScaleCtl.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { fisherYatesShuffle, getRandomInt } from '../../common/LevelUtil.ts';
import { AskingLevelBase, type Round } from './AskingLevelBase.ts';
import { LargePicture } from './LargePicture.ts';
import type scene from './Level-30118.scene.ts';

const [SLIDES, FLIES, AWAY] = [0.5, 0.25, 800] as const;
/** Turned further, nobody knows a hat from a bowl. */
const TILT = 50;
/** Two fingers bring the heap so near. */
const CLOSEST = 1.7;
/** So many things are all seen at once. */
const IN_SIGHT = 36;
/** What a thing says stays so long, and so far from the edge of the screen. */
const [SAYS_SECONDS, SAYS_ASIDE, SAYS_ABOVE] = [1.8, 190, 66] as const;
/** From there up it says so below itself, as the bubble would cover it. */
const BELOW_TALK = 170;

/** One kind after the other is called out, and what belongs to it flies into the boxes below. */
export default class Level30118 extends AskingLevelBase<typeof scene> {
  protected left = 0;
  /** Where things can lie, from the middle outwards. */
  protected places: readonly Point[] = [];
  protected readonly placeOf = new Map<Node, Point>();

  override onAssetLoadedAllFinishHandle(): void {
    this.left = this.rounds.flatMap(({ picks }) => picks).length;
    this.#scatter();
    super.onAssetLoadedAllFinishHandle();
    const view = this.named('touchNode').get(doubleFingerScaleCtl)!;
    this.#open(view);
  }

  async #open(view: doubleFingerScaleCtl): Promise<void> {
    await new LargePicture(view, this.named('root'), this.named('aim')).open();
    view.maxScale = CLOSEST;
  }

  /** No two removals look alike. */
  #scatter(): void {
    const things = this.named('things').children;
    const places = fisherYatesShuffle(things.map(({ position }) => position));
    for (const [i, thing] of things.entries()) {
      this.placeOf.set(thing, places[i]!);
      thing.position = { x: places[i]!.x + getRandomInt(-6, 6), y: places[i]!.y + getRandomInt(-5, 5) };
      thing.child('look')!.angle = getRandomInt(-TILT, TILT);
    }
    const away = ({ x, y }: Point) => Math.max(Math.abs(x), Math.abs(y)) + Math.hypot(x, y) / 100; // corners come last
    this.places = places.sort((one, other) => away(one) - away(other));
  }

  /** What lies farthest out fills the gaps, so that nobody searches an empty carpet. */
  #closeUp(): void {
    const things = this.named('things').children;
    const inner = new Set(this.places.slice(0, things.length));
    const outer = things.filter(thing => !inner.delete(this.placeOf.get(thing)!));
    for (const [i, place] of [...inner].entries()) {
      this.placeOf.set(outer[i]!, place);
      tween(outer[i]!).to(SLIDES, place, 'sineInOut').start();
    }
    if (things.length <= IN_SIGHT) tween(this.named('root')).to(SLIDES, { x: 0, y: 0 }, 'sineInOut').start();
  }

  get #boxes(): readonly Node[] {
    return this.named('dx').children;
  }

  /** A kind of more than four things is called out twice, and any of them will do the first time. */
  protected override isWanted(name: string): boolean {
    return name.split('_')[0] === this.round?.asks && !this.found.has(name);
  }
  protected override get isAnswered(): boolean {
    return this.found.size === this.rounds.slice(0, this.turn + 1).flatMap(({ picks }) => picks).length;
  }

  /** The sign brings the next kind, and there are as many boxes as it has things. */
  protected override async announce({ asks, picks }: Round): Promise<void> {
    const sign = this.named('typeStringBG');
    this.#dim();
    this.setText('countLabel', `剩余:${this.left}`);
    this.#closeUp();
    if (this.found.size > 0) await tween(sign).to(SLIDES, { x: AWAY }, 'quadIn').start().done();
    for (const [i, box] of this.#boxes.entries()) {
      for (const thing of [...box.children]) thing.destroy();
      box.active = i < picks.length;
    }
    this.setText('typeString', `${asks}:`);
    this.playRemoteSound(AUDIO_URL.PAGE);
    sign.x = -AWAY;
    await tween(sign).to(SLIDES, { x: 0 }, 'quadOut').start().done();
  }

  protected override async putAway(thing: Node): Promise<void> {
    const box = this.#boxes.find(one => one.active && one.children.length === 0);
    this.setText('countLabel', `剩余:${--this.left}`);
    this.#dim();
    if (!box) return;
    await this.wait(0.1); // the picture hears first that the finger is gone
    thing.moveTo(box);
    tween(thing.child('look')!).to(FLIES, { angle: 0 }).start();
    await tween(thing).to(FLIES, { x: 0, y: 0, scaleX: 1.2, scaleY: 1.2 }, 'quadIn').start().done();
  }

  /** Something of another kind costs nothing. It stands up and says what it is waiting for. */
  protected override miss(thing: Node): void {
    this.playClickSound();
    tween(thing.child('look')!).to(FLIES, { angle: 0 }).start();
    const says = this.named('says');
    const { x, y } = says.parent!.toLocal(thing.worldPosition);
    says.stopTweens();
    this.setText('says', `人家是${thing.name.split('_')[0]}`);
    const above = y > BELOW_TALK ? -SAYS_ABOVE : SAYS_ABOVE;
    says.position = { x: Math.max(-SAYS_ASIDE, Math.min(SAYS_ASIDE, x)), y: y + above };
    says.active = true;
    tween(says).wait(SAYS_SECONDS).set({ active: false }).start();
    tween(thing).to(0.1, { scaleX: 1.2, scaleY: 1.2 }).to(0.1, { scaleX: 1, scaleY: 1 }).start();
  }

  // ---- the tip: all that belongs to the kind glows ---------------------------------------------------

  #dim(): void {
    for (const glow of this.named('guang').children) glow.active = false;
  }

  override func_getTips(): string {
    const wanted = Object.keys(this.table.names).filter(name => this.isWanted(name));
    for (const [i, glow] of this.named('guang').children.entries()) {
      const thing = wanted[i] && this.dict.get(wanted[i]);
      glow.active = thing !== undefined && thing !== '';
      if (thing) glow.worldPosition = thing.worldPosition;
    }
    return super.func_getTips();
  }
}
