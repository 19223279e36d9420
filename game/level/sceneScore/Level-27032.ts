import { distance } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { fisherYatesShuffle } from '../../common/LevelUtil.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Handling, Use } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-27032.scene.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

const NUMBERS = [1, 2, 3, 4, 5, 6, 7, 8] as const;
type Name = NodeName<typeof scene>;
type Nr = (typeof NUMBERS)[number];
const PROPS = { 1: 'saoba', 8: 'bao' } as const;
/** From the middle of a place to the ground, and how long a line keeps the next one waiting. */
const GROUND = -160;
const LINE_SECONDS = 3;
const DENIALS = 3;

const numberOf = (node: Node) => Number(/^person(\d)$/.exec(node.name)?.[1]) as Nr;

/** Everybody stands in somebody else's place. Whoever is put on one changes places with who stood there. */
export default class Level27032 extends SceneScoreLevelBase<typeof scene> {
  /** The people by the places where they stand. */
  protected readonly standing = new Map<Nr, Nr>();
  protected readonly settled = new Set<Nr>();
  protected readonly equipped = new Set<Nr>();
  protected denials = 0;

  protected override readonly boxes = {
    saoba: { onto: 'person1', does: () => this.#equip(1) },
    bao: { onto: 'person8', does: () => this.#equip(8) },
  } as const;

  override onLevelReady(): void {
    super.onLevelReady();
    // Everybody a few places further: nobody is where he belongs.
    const order = fisherYatesShuffle([...NUMBERS]);
    for (const [i, who] of order.entries()) this.#put(who, order[(i + 1) % order.length]!);
  }

  /** The message lies where those in the upper row speak. */
  protected override showTalk(bubble: Name, text: string, sound: string, hold?: number): Promise<void> {
    if (bubble !== 'msg') this.hide('msg');
    return super.showTalk(bubble, text, sound, hold);
  }

  #put(who: Nr, place: Nr): void {
    this.standing.set(place, who);
    const { x, y } = this.at(`pos${place}`);
    this.moveHome(this.at(`person${who}`), { x, y: y + GROUND });
  }
  #placeOf(who: Nr): Nr {
    return NUMBERS.find(place => this.standing.get(place) === who)!;
  }

  protected override boxOf(node: Node): Handling<Name> {
    const who = numberOf(node);
    if (!who) return super.boxOf(node);
    if (this.settled.has(who)) return { uses: [] };
    const middle = node.worldMiddle;
    const away = (place: Nr) => distance(middle, this.at(`pos${place}`).worldMiddle);
    const free = NUMBERS.filter(place => !this.settled.has(this.standing.get(place)!));
    const uses = free
      .sort((one, other) => away(one) - away(other))
      .map((place): Use<Name> => ({ onto: `pos${place}`, stays: true, does: () => this.#swap(who, place) }));
    return { uses };
  }

  #swap(who: Nr, place: Nr): void {
    const former = this.#placeOf(who);
    const other = this.standing.get(place)!;
    this.#put(other, former);
    this.#put(who, place);
    const isRight = this.#settle(who);
    const isOtherRight = other !== who && this.#settle(other, isRight ? LINE_SECONDS : 0);
    if (!isRight && !isOtherRight && place !== who && other !== who) this.#deny();
  }

  /** Nobody owns up to somebody else's words; the first ones tell why. */
  #deny(): void {
    this.denials++;
    if (this.denials <= DENIALS) this.tell(`wrong${this.denials}`);
  }

  /** Counts somebody who is where he belongs, and has what belongs to him. */
  #settle(who: Nr, delay = 0): boolean {
    if (this.#placeOf(who) !== who || this.settled.has(who)) return false;
    if (who in PROPS && !this.equipped.has(who)) {
      this.tell(`needs${who}`);
      return false;
    }
    this.settled.add(who);
    this.clearEvent(this.at(`person${who}`));
    const tick = this.named(`gou${who}`);
    Object.assign(tick, { active: true, scale: 0 });
    tween(tick).to(0.2, { scale: 1 }).start();
    if (delay) this.after(delay, () => this.takeStep(who));
    else this.takeStep(who);
    return true;
  }

  #equip(who: 1 | 8): void {
    this.equipped.add(who);
    if (who === 1) this.change('person1', { shows: ['saoba'] });
    else this.change('person8', { shows: ['bao'] });
    this.#settle(who);
  }

  /** Two may find their places at once, and one of them still has his line to say. */
  override get isDecided(): boolean {
    return super.isDecided || this.settled.size === NUMBERS.length;
  }

  protected override wayTo(step: TipId): WayTo {
    const who = Number(step) as Nr;
    const person = this.at(`person${who}`);
    const needs = (who === 1 || who === 8) && !this.equipped.has(who);
    const thing = needs ? this.at(PROPS[who]) : person;
    return { thing, gesture: 'carry', onto: needs ? person : this.at(`pos${who}`), before: needs ? 1 : 0 };
  }

  protected override async winAnim(): Promise<void> {
    await this.speak('win');
    this.playLevelSound('kacha');
    await this.speak('win2');
    this.suc();
  }
}
