import type { Node } from '../../../engine/node.ts';
import { ScrollView } from '../../../engine/widgets/index.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName } from '../../common/scene.ts';
import { isAt, isOn } from '../../stagecraft/shapes.ts';
import { type CardRow, TimedListLevelBase } from '../../stagecraft/TimedListLevelBase.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import { beforehand } from '../../stagecraft/ways.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-29948.scene.ts';

const CHILD = 5;
const [LIT, PLAIN] = ['#11ea00', '#ffffff'] as const;

/** The child sits down when a burger waits on his seat. It comes with the trolley. */
export default class Level29948 extends TimedListLevelBase<typeof scene> {
  override isRandomList = true;
  override swipeReach = 60;
  protected override readonly boxes: { readonly [box in NodeName<typeof scene>]?: Handling<NodeName<typeof scene>> } = {
    action: { swipe: 'up', brings: ['bao1'], does: () => this.#serve() },
    bao1: { onto: 'place5', does: () => this.#give() },
  };

  /** First the trolley, then his burger. */
  protected override wayTo(step: TipId): WayTo | undefined {
    const isHungry = Number(step) === CHILD && !this.at('bao2').active;
    return isHungry ? (beforehand(this.wayWith('bao1')) ?? beforehand(this.wayWith('action'), 2)) : super.wayTo(step);
  }

  async #serve() {
    this.playRemoteSound(AUDIO_URL.SUC);
    await this.glide('che', { y: -250 });
  }

  #give() {
    this.playRemoteSound(AUDIO_URL.SUC);
    this.show('bao2');
  }

  /** Time stands still while somebody tells where he wants to sit. */
  protected override readonly stopsClock = true;

  protected lit = 0;
  /** The seat of whoever is lifted comes first on the board, and shines. */
  protected override pick(card: Node) {
    super.pick(card);
    this.#dim();
    this.lit = this.pieceOf(card)!.id;
    const row = this.named(`row${this.lit}`);
    row.zIndex = Math.min(...row.parent!.children.map(({ zIndex }) => zIndex)) - 1;
    this.named(`clue${this.lit}`).color = LIT;
    row.closest(ScrollView)!.scrollToStart();
  }
  #dim() {
    if (this.lit > 0) this.named(`clue${this.lit}`).color = PLAIN;
    this.lit = 0;
  }
  protected override refreshLine() {
    super.refreshLine();
    for (const slot of this.slots) this.setShown(slot.name.replace('slot', 'done'), slot.active);
  }

  #said: Promise<void> | void = undefined;
  protected override sayOver(icon: Node, line: string) {
    this.#said = super.sayOver(icon, line);
    return this.#said;
  }

  protected override async ending() {
    await this.#said; // one after the other
    await super.ending();
  }

  /** Without a burger he refuses his own seat, and nothing is lost by it; the others are as wrong for him as ever. */
  protected override usesOf(row: CardRow) {
    return this.#isHungry(row) ? [] : super.usesOf(row);
  }
  protected override misplaced(card: Node) {
    if (card.worldBox().y < this.named('seat').worldBox().y) return; // a thumb that scrolls has only slipped off the tray
    if (this.#isHungry(this.pieceOf(card)!) && this.#isHome(card)) this.speakIn('talk1', '5_2');
    else if (this.#isOnSeat(card)) super.misplaced(card);
    else this.refuse(card, card.worldPosition); // he stands in the aisle
  }
  #isHome(card: Node) {
    const place = this.at('place5');
    return isAt(card.worldPosition, place) || (isOn(card, place) && !this.#isOnSeat(card));
  }
  #isOnSeat({ worldPosition }: Node) {
    return this.rows.some(({ id }) => isAt(worldPosition, this.named(`place${id}`)));
  }
  #isHungry({ id }: CardRow) {
    return id === CHILD && !this.at('bao2').active;
  }

  protected override back(card: Node) {
    this.#dim();
    super.back(card);
  }
  protected override fill(slot: Node, row: CardRow) {
    this.#dim();
    super.fill(slot, row);
  }
}
