import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { onClickEvent } from '../../common/LevelUtil.ts';
import type { NodeName } from '../../common/scene.ts';
import { showPicture } from '../../stagecraft/pictures.ts';
import type { CardRow } from '../../stagecraft/TimedListLevelBase.ts';
import { corrected } from '../../stagecraft/tipWords.ts';
import type scene from './Level-27580.scene.ts';
import { idOf, ListPictureLevelBase } from './ListPictureLevelBase.ts';

/** Of a herb in its place. */
const ROOM = [100, 94] as const;
const [DOOR, WALK_SECONDS] = [-600, 0.6] as const;

/** Any herb goes anywhere, and another one may take its place. What is wrong is told when the prescription has been sent. */
export default class Level27580 extends ListPictureLevelBase<typeof scene> {
  /** The herb in each place. */
  readonly herbs: { [place: number]: CardRow } = {};
  /** She talks about herbs, and brews them, when she stands before them. */
  isInShop = false;

  protected override initUI(): void {
    super.initUI();
    onClickEvent(this.at('send'), () => this.#send());
  }

  /** She comes in by the door, and speaks when she is there. */
  protected override async tell(...lines: string[]): Promise<void> {
    if (lines[0] === 'start') {
      const shopper = this.named('after_start');
      const { x } = shopper;
      this.setShown('before_start', false);
      this.setShown('after_start', true);
      await tween(shopper).set({ x: DOOR }).to(WALK_SECONDS, { x }, 'quadOut').start().done();
      this.isInShop = true;
      this.#offerSend();
    }
    await super.tell(...lines);
  }

  /** The drawer never runs out of a herb. */
  protected override usesOf(row: CardRow) {
    const places = this.slots.flatMap(slot => [slot.name, slot.name.replace('slot', 'place')]);
    return places.map(onto => ({
      ...(onto.replace(/\D+/, '') === `${row.id}` && { id: row.id }),
      onto: onto as NodeName<typeof scene>,
      returns: true as const,
      does: () => this.fill(this.named(onto.replace('place', 'slot')), row),
    }));
  }
  protected override used() {
    this.state = 'waitTouch';
  }

  protected override fill(slot: Node, row: CardRow): void {
    const place = idOf(slot);
    if (this.herbs[place]?.id === place) this.tipHelper?.undo(place); // another one lies there now
    this.herbs[place] = row;
    slot.active = true;
    this.setShown(`place${place}`, false);
    if (row.id === place) this.tipHelper?.delete(place);
    showPicture(slot, this.named(`item${row.id}`).child('look')!, ...ROOM);
    this.playRemoteSound(AUDIO_URL.SUC);
    this.answered();
    this.refreshCount();
    if (this.isInShop) this.tell(`herb${row.id}`);
    this.#offerSend();
  }

  #offerSend(): void {
    if (this.isInShop && this.slots.every(one => one.active)) this.show('send');
  }

  /** Beside the prescription nothing is wrong. */
  protected override misplaced(): void {}

  /** All is in its place. */
  protected override get extraTip() {
    const thing = this.at('send');
    const isReady = thing.live && this.tipHelper!.idList.length === 0;
    return isReady ? ({ thing, gesture: 'tap', tip: '点击【煎药】' } as const) : undefined;
  }

  async #send(): Promise<void> {
    if (!this.takesTouches) return;
    this.state = 'over';
    this.hide('send');
    await this.tell('full');
    this.setShown('after_start', false);
    this.setShown('before_start', true);
    await this.picture?.showAll();
    const wrong = this.slots.find(slot => this.herbs[idOf(slot)]!.id !== idOf(slot));
    if (wrong) this.missed(corrected(this.rowOf(idOf(wrong))!.tips, { after: '：' }));
    await this.finish();
  }
  /** It has to be sent as well. */
  protected override get isComplete() {
    return false;
  }
}
