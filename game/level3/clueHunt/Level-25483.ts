import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-25483.scene.ts';

/** Units a second; what is far away passes at a fifth. */
const SPEED = 300;
const BRAKE = 150;
/** After so much the same things come again. */
const [START, ROUND] = [-450, 900];
/** The cow stands there in its layer. */
const COW = 300;
/** So many clues, and somebody is too slow for his tree. */
const SEEN_AFTER = 5;

/** A village plays train for an old man. In the end it has to catch its breath. */
export default class Level25483 extends ClueHuntLevelBase<typeof scene> {
  protected pace = SPEED;
  #stopped: (() => void) | undefined;

  protected override readonly rooms = {
    2: { tools: { kouzhaoDrag: { away: 30, does: () => this.#unmask() } }, ends: () => this.#ask('whisper') },
    3: {
      flicks: { men: ['right', () => this.#openDoor()] },
      listed: () => this.clueCount === SEEN_AFTER && this.#runPast(),
      ends: () => this.#stop(),
    },
  } as const;

  override onLevelUpdate(seconds: number) {
    super.onLevelUpdate(seconds);
    for (const layer of ['near1', 'MoveBg'] as const) this.#pass(layer, this.pace * seconds);
    for (const layer of ['far1', 'MoveBg2'] as const) this.#pass(layer, (this.pace * seconds) / 5);
    const cow = this.at('MoveBg').x + COW;
    this.at('cow').x = cow < START ? cow + ROUND : cow; // found where it is seen
    if (!this.#stopped) return;
    this.pace = Math.max(0, this.pace - BRAKE * seconds);
    if (this.pace > 0) return;
    this.#stopped();
    this.#stopped = undefined;
  }

  #pass(layer: 'near1' | 'far1' | 'MoveBg' | 'MoveBg2', way: number) {
    const node = this.at(layer);
    node.x -= way;
    if (node.x < START - ROUND) node.x += ROUND;
  }

  #unmask() {
    this.playAnimation('aunt2', 'wink');
    this.show('aunt');
  }

  #openDoor() {
    this.playSound('door');
    this.hide('men');
    this.show('doorway', 'home3', 'laundry');
  }

  async #runPast() {
    this.playSound('puff');
    this.show('youling');
    await this.glide('youling', { x: 20 }, 1);
    this.hide('youling');
    this.show('sweat');
  }

  async #ask(line: 'whisper' | 'stopped') {
    await this.speak(line);
    this.ShowChooseBtn();
  }

  async #stop() {
    await new Promise<void>(resolve => {
      this.#stopped = resolve;
    });
    await this.#ask('stopped');
  }

  /** He has been told. */
  protected override kill() {
    if (this.currentSceneIndex < 3) this.playAnimation(this.currentSceneIndex === 1 ? 'grandpa1' : 'grandpa2', 'told');
    return super.kill();
  }

  protected override async ending() {
    await this.closeWith('close', () => this.show('yard'));
    await this.speak('win1', 'win2', 'win3');
  }
}
