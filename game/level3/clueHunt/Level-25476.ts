import { tween } from '../../../engine/tween.ts';
import { ClueHuntLevelBase } from './ClueHuntLevelBase.ts';
import type scene from './Level-25476.scene.ts';

/** A question comes in the middle of each scene: after so many clues. */
const ASKED_AFTER: Readonly<Record<number, number>> = { 1: 4, 2: 6 };
/** So many clues of the second scene, and the bell is there. */
const BELL_AFTER = 11;
const TAPS = 3;
const RINGS = 3;
/** How clearly his mind is still seen after each ring. */
const SOUL = [127.5, 0] as const;
/** The mouth of the man in the bed. */
const BODY = { x: -149, y: -215, scaleX: 0.1, scaleY: 0.1 };

/** A man's soul is looked for in two rooms and called back by a bell. Nothing that is chosen here loses. */
export default class Level25476 extends ClueHuntLevelBase<typeof scene> {
  protected taps = 0;
  protected rings = 0;

  protected override readonly rooms = {
    1: {
      taps: {
        yaoping: () => this.#knockBottle(),
        man1: () => this.speak('called'),
      },
      listed: () => this.#askInBetween(),
    },
    2: {
      behind: { phone: ['lingdang'] },
      taps: {
        lingdang: () => this.#ring(),
      },
      listed: () => this.#askInBetween(),
    },
  } as const;

  /** The question has its place among the clues. */
  protected override getClickNode() {
    const tips = super.getClickNode();
    tips.splice(ASKED_AFTER[this.currentSceneIndex]!, 0, tips.pop()!);
    return tips;
  }

  async #askInBetween() {
    if (this.currentSceneIndex === 2 && this.clueCount === BELL_AFTER) this.show('lingdang');
    if (this.clueCount !== ASKED_AFTER[this.currentSceneIndex]) return;
    await this.wait(3);
    this.ShowChooseBtn();
  }

  protected override async chosen(right: boolean) {
    const isFirst = this.currentSceneIndex === 1;
    if (!right && !isFirst) return super.chosen(false);
    if (!right)
      this.clueNodeList.length = this.clueCount; // what the mirror shows stays unseen
    else if (isFirst) this.#lookThroughHisEyes();
    else this.#turnOffLight();
    await super.chosen(true);
    if (right) this.isDisableTouch(false);
  }

  async #knockBottle() {
    this.taps++;
    if (this.taps > TAPS) return;
    this.playSound(this.taps < TAPS ? 'tap' : 'glass');
    if (this.taps < TAPS) {
      this.remark(this.taps === 1 ? 'cracked' : 'cracked2');
      return this.playAnimation('yaoping', 'animation', false);
    }
    this.show('bug');
    await this.playAnimation('yaoping', 'animation2', false);
    this.hide('yaoping');
    this.show('guihun1');
    await this.playAnimation('guihun1', 'animation', false);
    this.hide('guihun1');
  }

  #lookThroughHisEyes() {
    this.playSound('haunt');
    this.hide('classroom', 'teacher1', 'redDot');
    this.show('daydream', 'sheep1', 'flock', 'pillow', 'clock');
    this.#hideMarks();
  }

  #turnOffLight() {
    this.playSound('haunt');
    this.hide('sickroom', 'monitor', 'thermometer', 'record', 'card', 'snack');
    this.show('s2_bg_dark', 's2_sishen', 's2_linghun', 'death', 'diary', 'ball', 'candle', 'ghost');
    this.#hideMarks();
  }

  #hideMarks() {
    for (const mark of this.scene('clue_tips').children) mark.active = false;
  }

  async #ring() {
    if (this.ongoing.has('rings')) return;
    this.ongoing.add('rings');
    this.rings++;
    this.playSound('ring');
    const rung = this.playAnimation('lingdang', 'animation2', false);
    if (this.rings < RINGS) await this.#drawIn();
    await rung;
    if (this.rings === RINGS) return this.#wakeUp();
    this.ongoing.delete('rings');
  }

  /** A part of him flies back into his body, and what stays is paler. */
  async #drawIn() {
    const part = this.at('s2_xiguihun');
    const { x, y, scaleX, scaleY } = part;
    this.show('s2_xiguihun');
    this.at('s2_linghun').opacity = SOUL[this.rings - 1]!;
    await tween(part).to(0.8, BODY, 'quadIn').start().done();
    this.hide('s2_xiguihun');
    if (this.rings === SOUL.length) this.hide('ball', 'ballTip', 'ghost', 'ghostTip');
    Object.assign(part, { x, y, scaleX, scaleY });
  }

  #wakeUp() {
    this.hide(
      'lingdang',
      's2_bg_dark',
      's2_sishen',
      's2_linghun',
      's2_man',
      'bag',
      'death',
      'diary',
      'ball',
      'candle',
      'ghost',
    );
    this.show('sickroom', 'card', 'xindiantu', 's2_yanjing', 'phone', 'packed', 'shoe');
    this.#hideMarks();
  }

  protected override async ending() {
    this.playAnimation('s2_yanjing', 'think');
    await this.speak('win1');
    this.show('teacher2');
    await this.speak('win2');
  }
}
