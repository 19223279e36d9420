import type { Node } from '../../../engine/node.ts';
import { clearEvent, setChildrenActive, touchEvent } from '../../common/LevelUtil.ts';
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-23971.scene.ts';

const POSES = 3;
/** After so many clues the curtain gives itself away. */
const MOST = 7;
/** The curtain flies up by itself from there on. */
const RAISED = 300;

/** So far the one who comes for the rubbish gets. */
const AWAY = -190;

/** A star who searches her own rubbish, since nobody else does. Only the last scene asks. */
export default class Level23971 extends ClueHuntLevelBase<typeof scene> {
  protected left = 0;
  protected right = 0;

  protected override readonly rooms = {
    2: {
      flicks: { lajitongDrag: ['down', () => this.#tip(), 1] },
      ends: () => this.#passBy(),
    },
    3: {
      behind: { film: ['youshouBtn', 'yaoshiDrag'], coat: ['mubu'] },
      begun: { film: () => Number(this.at('yaoshiDrag').active) },
      taps: { zuoshouBtn: () => this.#pose(), youshouBtn: () => this.#openHand() },
      tools: { yaoshiDrag: { to: 'yaoshiRect', does: () => this.#unlock() } },
      listed: () => this.clueCount === MOST && this.playAnimation('mubu', 'animation'),
      begins: () => this.#hang(),
    },
  } as const;

  #tip() {
    this.playSound('clang');
    this.hide('lajitongDrag', 'lajitong1');
    this.show('lajitong2', 'song');
  }

  /** Somebody comes for the rubbish, sees us and goes home. */
  async #passBy() {
    this.playSound('steps');
    this.show('renying');
    this.#goHome();
    await this.zoomOn({ x: AWAY, y: -150 }, 2);
    await this.wait(1);
    this.checkWin();
  }

  async #goHome() {
    await this.glide('renying', { x: AWAY }, 1);
    await this.playFadeOutAnim('renying', 0.6);
  }

  #pose() {
    this.answered();
    this.left = (this.left + 1) % POSES;
    setChildrenActive(this.at('zuoshou'), this.left);
  }

  /** The golden fist opens, and at the last tap it lets the key go. */
  #openHand() {
    this.answered();
    this.right++;
    if (this.right < POSES) return setChildrenActive(this.at('youshou'), this.right);
    this.hide('youshouBtn');
    this.show('yaoshiDrag');
    this.glide('yaoshiDrag', { x: 235, y: -400 }, 0.6);
  }

  #unlock() {
    this.playSound('creak');
    this.hide('yaoshiRect');
    this.show('chouti', 'film');
  }

  /** Once it has given itself away, it can be pushed up bit by bit, and stays where the finger leaves it. */
  #hang() {
    const cloth = this.at('mubu');
    const hung = cloth.y;
    const top = hung + RAISED;
    touchEvent(cloth, {
      sFunc: () => {
        this.map.locked = this.#isLoose;
      },
      mFunc: ({ delta }) => {
        if (!this.#isLoose || delta.y <= 0) return;
        if (cloth.y === hung) this.show('coat'); // it hangs there, however far the curtain is pushed
        cloth.y += delta.y;
        if (cloth.y >= top) this.#raise(cloth);
      },
      eFunc: () => {
        this.map.locked = false;
      },
    });
  }
  get #isLoose() {
    return this.clueCount >= MOST;
  }

  override gestureOn(thing: Node) {
    return thing.name === 'mubu' ? (this.#isLoose ? 'up' : undefined) : super.gestureOn(thing);
  }

  async #raise(cloth: Node) {
    clearEvent(cloth);
    this.map.locked = false;
    this.playSound('cloth');
    await this.glide('mubu', { y: 1000 }, 1.5);
    this.hide('mubu');
  }

  /** She steps up herself. */
  protected override loseAnim() {
    this.hide('nvhai1');
    return super.loseAnim();
  }

  protected override async ending() {
    this.hide('nvhai1', 'coat');
    this.show('nvhai2');
    await this.speak('win1', 'win2');
  }
}
