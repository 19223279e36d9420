import { Label } from '../../../engine/label.ts';
import type { Touch } from '../../../engine/touch.ts';
import { tween } from '../../../engine/tween.ts';
import { touchEvent } from '../../common/LevelUtil.ts';
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-25478.scene.ts';

/** After so many clues the witness has tasted the evidence, and she comes for her bag. */
const TASTED = 4;
const SHE_COMES = 6;
const LETTER_SECONDS = 0.05;
const FLICKER = [0.4, 0.25, 0.4, 0.3, 4, 0.25];

/** A woman with a red mouth. Whoever neither runs nor fights finds a handkerchief in her bag. */
export default class Level25478 extends ClueHuntLevelBase<typeof scene> {
  protected override readonly rooms = {
    1: {
      behind: { tears: ['baobaoClick'] },
      taps: { baobaoClick: () => this.#openBag() },
      listed: () => this.clueCount === TASTED && this.#taste(),
      ends: () => this.#answerPhone(),
    },
    2: {
      behind: { oil: ['koudaiclick', 'shoupo'] },
      begun: { oil: () => Number(!this.at('koudaiclick').active) },
      wayOut: 'koudaiclick',
      begins: () => {
        this.blink('dengguang', ...FLICKER);
        touchEvent(this.at('koudaiclick'), { eFunc: touch => this.#giveBack(touch) });
      },
      taps: { koudaiclick: () => this.#findHandkerchief() },
      tools: {
        shoupo: {
          to: 'xxgtou',
          lifted: () => this.playAnimation('xixuegui', 'ku3'),
          putBack: () => this.playAnimation('xixuegui', 'ku2'),
          does: () => this.#wipe(),
        },
      },
      listed: () => this.clueCount === SHE_COMES && this.#attack(),
    },
  } as const;

  #openBag() {
    this.playSound('zip');
    this.hide('baobaoClick', 'qiandai1');
    this.show('qiandai2', 'packs');
  }

  #taste() {
    this.playSound('sob');
    this.hide('jingkong');
    this.show('liulei', 'tears');
  }

  async #answerPhone() {
    await this.speak('call');
    this.ShowChooseBtn();
  }

  async #attack() {
    this.isDisableTouch(true);
    await tween(this.scene()).wait(1).to(0.3, { scaleX: 1.15, scaleY: 1.15, x: -56, y: 50 }).start().done();
    await this.speak('comes');
    this.ShowChooseBtn();
    this.sign(this.at('bag2')); // neither answer is right
  }

  /** She doesn't take her bag, but when she comes for it, it is opened on the way to her. */
  #giveBack({ at }: Touch) {
    if (this.state !== 'waitTouch' || this.at('koudaiclick').holds(at) || !this.at('xixuegui').holds(at)) return;
    if (this.at('btnLayer').active) this.#findHandkerchief();
    else this.speak('busy');
  }

  /** Before she has come nobody opens a stranger's bag. */
  async #findHandkerchief() {
    if (!this.at('btnLayer').active) return this.speak('early');
    this.playSound('zip');
    this.hide('koudaiclick', 'bag2');
    this.playAnimation('xixuegui', 'ku2');
    this.show('bag2Open', 'shoupo');
    this.passTrap();
  }

  #wipe() {
    this.playSound('wipe');
    this.playAnimation('xixuegui', 'ca');
    this.show('oil');
    this.speak('wiped');
  }

  /** With such a tongue she speaks letter by letter. */
  protected override async sayWrong() {
    const said = super.sayWrong();
    if (this.currentSceneIndex === 2) {
      const words = this.named('choosetext').get(Label)!;
      const { text } = words;
      for (let i = 1; i <= text.length; i++) {
        words.text = text.slice(0, i);
        await this.wait(LETTER_SECONDS);
      }
    }
    await said;
  }

  protected override async ending() {
    this.hide('word');
    await this.speak('win1', 'win2', 'win3');
  }
}
