/*
 * Runs three rooms in which the people present remark on certain finds. `takeClue` notes the find
 * in `last` and may keep touch locked through `isHeard` until `#comment` has spoken. When a room
 * is complete its `ends` handler speaks the final remark itself, zooms in and opens the question.
 * The third room unfolds by the number of clues found and is left by the curtain, not by a button.
 */
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { LineName } from '../../common/scene.ts';
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23978.scene.ts';

/** The people in the room comment on a find. */
const COMMENTS: Readonly<Record<string, LineName<typeof scene>>> = {
  seeds1: 'seeds',
  bed1: 'bed',
  record1: 'record',
  paper1: 'paper',
  mirror1: 'mirror',
  bell1: 'bell',
  weight: 'receipt',
  tape2: 'tape',
  leg3: 'leg',
};
/** After so many clues the nurse comes. */
const VISIT = 5;

/** A detective hears voices, and is a parrot. The last question is answered by a mirror. */
export default class Level23978 extends ClueHuntLevelBase<typeof scene> {
  /**
   * The newest find. After each wait `takeClue` compares it with its own clue, to see whether
   * another has come in between.
   */
  protected last: Node | undefined;
  /** Somebody has something to say to this find, and until then no other one is taken. */
  protected isHeard = true;

  protected override readonly rooms = {
    1: {
      begun: { paper1: () => Number(this.isFound(this.at('seeds1'))) },
      tools: {
        yanjingDrag: { away: 50, when: () => this.isFound(this.at('seeds1')), does: () => this.show('paper1') },
      },
      ends: () => this.#lookAtMe(),
    },
    2: { taps: { guiziBtn2: () => this.#openCupboard() }, ends: () => this.#fetchMe() },
    3: {
      wayOut: 'menlianDrag',
      listed: () => this.#comeNearer(),
      flicks: { rijibenDrag: ['up', () => this.#openDiary(), 1], menlianDrag: ['left', () => this.#faceMyself(), 1] },
      // The swipe area appears only once the trap question is up, so the curtain cannot be opened
      // early.
      goesOn: () => (this.question?.trap ? this.show('menlianDrag') : undefined),
    },
  } as const;

  /** Later the next clue may be found before anybody has spoken. */
  protected override async takeClue(clue: Node) {
    this.last = clue;
    // False for every find in the first room and for `weight`: these hold touch until the remark
    // is over. Later finds do not wait.
    this.isHeard = this.currentSceneIndex > 1 && clue !== this.at('weight');
    await super.takeClue(clue);
    // An open question means the `ends` handler has already spoken.
    if (this.last !== clue || this.at('btnLayer').active || (this.isHeard && this.state !== 'waitTouch')) return;
    await this.#comment();
    if (this.last === clue) this.isDisableTouch(false); // or the next one is on its way
  }

  async #comment() {
    const said = COMMENTS[this.last!.name];
    if (said) await this.speak(said);
    // Set even when there was nothing to say, for instance after `drool`; otherwise touch would
    // stay locked.
    this.isHeard = true;
  }

  override isDisableTouch(blocked: boolean) {
    // While a remark is due, a request to unlock still locks.
    super.isDisableTouch(blocked || !this.isHeard);
  }

  async #lookAtMe() {
    await this.#comment();
    this.change('grandpa1', { shows: ['xlyanjing'] });
    this.playAnimation('grandpa1', 'look');
    await this.zoomOn({ x: -240, y: -70 }, 2);
    this.ShowChooseBtn();
  }

  #openCupboard() {
    this.playSound('open');
    this.hide('guiziBtn2', 'guizi1');
    this.show('guizi2', 'tape2');
  }

  async #fetchMe() {
    await this.#comment();
    await this.zoomOn({ x: 275, y: -40 }, 2);
    this.hide('hushi1');
    this.show('hushi2');
    this.ShowChooseBtn();
  }

  async #comeNearer() {
    if (this.clueCount === 1) {
      this.playSound('cloth');
      await this.playFadeOutAnim('anmu3', 1);
      this.hide('sky', 'skyTip');
      this.show('swing3', 'bath3', 'feather3', 'lock3', 'menlianguan');
    }
    // Five is `sky` and the four clues it uncovers, all that can be found by then. A higher
    // `VISIT` would never be reached, and the nurse would not come.
    if (this.clueCount !== VISIT) return;
    this.playSound('boo');
    await tween(this.at('hushidachangtui')).to(1, { opacity: 255 }).start().done();
    this.show('leg3', 'finger3', 'rijibenDrag');
  }

  #openDiary() {
    this.hide('rijibenDrag');
    this.show('piciure3');
  }

  async #faceMyself() {
    this.isDisableTouch(true);
    this.playSound('cloth');
    // The question goes away unanswered; `passTrap` settles it after the zoom.
    this.hide('btnLayer', 'menlianDrag', 'menlianguan');
    this.show('menliankai', 'me3');
    await this.zoomOn({ x: -265, y: -175 }, 2);
    this.passTrap();
  }

  protected override async ending() {
    await this.speak('win1');
    this.show('grandpa3');
    await this.speak('win2');
  }
}
