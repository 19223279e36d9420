import { Label } from '../../../engine/label.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type scene from './Level-26252.scene.ts';
import { STEP_SECONDS, SteppingLevelBase } from './SteppingLevelBase.ts';

const PATH = [1, 2, 3, 4, 5, 6, 7];
const TOWEL = 7;
const COOLER = 8;
const SPEAKER = 9;
const SCREEN = 10;
const WINDOW = 11;
const NOISE = 12;

const laid = (id: number) => ({ id, onto: 'mainArea', beyond: 10 }) as const;

/**
 * Seven steps lead over the glass. Then he has to look away twice: once until
 * she is at the door, and once more. Any earlier, noise makes him look at her.
 */
export default class Level26252 extends SteppingLevelBase<typeof scene> {
  protected override readonly uncounted = [COOLER, SPEAKER];
  protected readonly spots = Array.from({ length: 8 }, (_, i) => ({ x: -210 + i * 62, y: i % 2 ? -455 : -525 }));
  /** Where she can wait unseen, and the door. */
  protected readonly ways = [
    { x: 245, y: -430 },
    { x: 300, y: -285 },
  ];

  protected override readonly boxes = {
    bagBox: laid(1),
    calendarBox: laid(2),
    cupBox: laid(3),
    toyBox: laid(4),
    leafBox: laid(5),
    paperBox: laid(6),
    clothBox: { ...laid(TOWEL), when: () => this.curStep > 0 },
    computer1Box: this.#screen(1),
    computer2Box: this.#screen(2),
    computer3Box: this.#screen(3),
    computer4Box: this.#screen(4),
    computer5Box: this.#screen(5),
    drawerBox: { swipe: 'down', brings: ['deskOpen', 'paperBox'] },
    windowBox: { id: WINDOW, doubleTap: 'window', unchecked: true },
    airConditionerBox: {
      uses: [
        { id: COOLER, doubleTap: 'cooler', hides: ['airConditioner1'], brings: ['airConditioner2'] },
        { id: NOISE, doubleTap: 'cooler', hides: ['airConditioner1'], brings: ['airConditioner2'] },
      ],
    },
    soundBox: {
      uses: [
        { id: SPEAKER, doubleTap: 'speaker', does: () => void this.playAnimation('soundSk', 'xiang') },
        { id: NOISE, doubleTap: 'speaker', does: () => void this.playAnimation('soundSk', 'xiang') },
      ],
    },
  } as const;

  /** On the floor it still shows what he has written. */
  #screen(number: 1 | 2 | 3 | 4 | 5) {
    const written = () => this.at(`computer${number}Box`).child('letter')!.get(Label)!.text;
    return { ...laid(SCREEN), unchecked: true, does: () => this.setText('trodden', written()) } as const;
  }

  protected override async initSk() {
    await this.uncover();
    this.state = 'waitTouch';
    await this.speak('12');
  }

  /** She speaks of a step when she stands on it. */
  protected override async tell(...names: string[]) {
    if (PATH.includes(Number(names[0]))) await this.wait(STEP_SECONDS);
    await super.tell(...names);
  }

  protected override async partAnim(id: number) {
    if (id === COOLER || id === SPEAKER) return this.#distract(id);
    if (id === WINDOW) return this.spring(id, () => this.#openWindow());
    if (id === NOISE) return this.spring(id, () => this.#rush());
    if (id === SCREEN) {
      this.lay(SCREEN);
      await this.speak('borrowed');
    }
    await super.partAnim(id);
    if (!PATH.every(part => this.completed.has(part))) return;
    this.show('windowBox');
    this.speak('laid');
  }

  async #distract(id: number) {
    this.playAnimation('badMan', 'daiji3');
    await this.tell(`${id}`);
    await this.walks(this.ways.shift()!, 1.2);
    this.playAnimation('badMan', 'daiji1');
    this.checkWin();
    if (this.state !== 'over') this.speak('again');
  }

  /** He looks away, but there is no way yet: the first step tells him. */
  async #rush() {
    this.playAnimation('badMan', 'daiji3');
    this.lay(NOISE);
    await this.tell(`${this.at('airConditioner2').active ? COOLER : SPEAKER}`);
    await this.stepsOnto(NOISE);
  }

  async #openWindow() {
    this.swap('window', 'windowOpen');
    await this.wait(0.5);
    this.playAnimation('curtainSk', 'animation2');
    await this.wait(0.5);
  }

  protected override async loseAnim(trap: number) {
    this.state = 'over';
    if (trap !== WINDOW) this.playRemoteSound(AUDIO_URL.DANGER);
    this.playAnimation('badMan', 'catches');
    if (trap === SCREEN) await this.speak('signed');
    await this.speak('15');
  }

  protected override async winAnim() {
    this.swap('door', 'wayOut');
    this.playAnimation('mainSk', 'daiji2');
    await this.speak('13');
    await this.playFadeOutAnim('mainSk', 0.5);
    this.playAnimation('badMan', 'daiji2');
    await this.speak('last');
    this.suc();
  }
}
