import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { GoodAndBadLevelBase } from './GoodAndBadLevelBase.ts';
import type scene from './Level-29526.scene.ts';

/** He has a note in his pocket, and it makes her a bad one. */
const [CLUE_HOLDER, TURNCOAT] = [4, 2] as const;

export default class Level29526 extends GoodAndBadLevelBase<typeof scene> {
  readonly #shown = new Set<number>();

  protected override doubleTapped(id: number): void {
    if (this.#shown.has(id)) return;
    if (id === CLUE_HOLDER) this.#findClue();
    else if (id === TURNCOAT && this.#shown.has(CLUE_HOLDER)) {
      this.#confess(TURNCOAT);
      this.setMark(TURNCOAT);
      this.foundBad(TURNCOAT);
    }
  }

  #findClue(): void {
    this.#confess(CLUE_HOLDER);
    this.person(TURNCOAT).act = '坏人';
    if (this.isOpen(TURNCOAT)) this.speak('again');
    else this.tell(`hide${CLUE_HOLDER}`);
  }

  #confess(id: number): void {
    this.#shown.add(id);
    this.playRemoteSound(AUDIO_URL.SUC);
    this.card(id).find('face/hide')!.active = true;
    if (id === TURNCOAT) this.tipHelper!.delete('1');
  }

  /** Opened after the clue, she confesses at once. */
  protected override openBox(id: number): void {
    super.openBox(id);
    if (id === TURNCOAT && this.#shown.has(CLUE_HOLDER) && !this.#shown.has(id)) this.#confess(id);
  }
}
