import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName } from '../../common/scene.ts';
import type scene from './Level-30319.scene.ts';
import { BLOW_SECONDS, TrayLevelBase } from './TrayLevelBase.ts';

const [CHEESE, RAT, ELIXIR, SPEAR, DOOR, BODY, TOO_HEAVY] = [8, 9, 10, 11, 12, 13, 14];

/**
 * An arrow makes anything better, only not the hero himself: no elixir helps him then, and the spear is no
 * use to him, though only the door tells. A revive takes the arrow back out of him, and leaves all else as it is. The rat moves to
 * where the cheese is. Who has no arrow left for the door has lost for good.
 */
export default class Level30319 extends TrayLevelBase<typeof scene> {
  protected override readonly door = DOOR;
  protected override readonly kicksOut = 'human2';
  protected override readonly goals = {
    1: { brings: ['elixirBox'] },
    6: { brings: ['spearBox'] },
    [CHEESE]: { does: () => this.#moves() },
    [BODY]: { does: (arrow?: NodeName<typeof scene>) => void (this.eaten = arrow) },
  } as const;
  /** The arrow that went into the hero himself. */
  protected eaten: NodeName<typeof scene> | undefined;

  protected override readonly boxes = {
    elixirBox: {
      id: ELIXIR,
      onto: 'mainNode',
      when: () => !this.received.has(BODY),
      hides: ['area_13'],
    },
    spearBox: {
      uses: [
        { id: SPEAR, onto: 'mainNode', when: () => !this.received.has(BODY) },
        { id: TOO_HEAVY, onto: 'mainNode', when: () => this.received.has(BODY), unchecked: true },
      ],
    },
  } as const;

  /** With that arrow in him only the door leads on, and a revive there. */
  protected override get extraTip() {
    const thing = this.eaten && this.at('gold').children.find(({ active }) => active);
    return thing && ({ thing, gesture: 'carry', onto: this.at('area_12'), tip: this.row(DOOR)!.tips! } as const);
  }

  #moves() {
    if (this.completed.has(RAT)) return;
    this.glide('rat', { x: -20, y: 125 }, 0.6);
    this.at('area_9').position = { x: -15, y: 165 };
  }

  protected override actOut(line: string) {
    const isOx = line === `${CHEESE}` && this.completed.has(RAT);
    return super.actOut(isOx ? 'feast' : line);
  }

  protected override async partAnim(id: number) {
    if (id !== BODY) return super.partAnim(id);
    this.state = 'waitTouch';
    this.tellMistake(this.row(BODY)!.errorTips!);
    await this.tell(`${BODY}`);
    this.checkWin();
  }

  protected override resume() {
    super.resume();
    this.initTips();
    if (!this.eaten) return;
    this.change('mainSk', { hides: ['after_13', 'new_13', 'after_14'] });
    this.playAnimation('mainSk', 'animation');
    this.putBack(this.eaten);
    if (this.received.has(TOO_HEAVY)) this.putBack('spearBox');
    for (const id of [BODY, TOO_HEAVY]) this.received.delete(id);
    this.show('area_13');
    this.eaten = undefined;
  }

  protected override checkWin(): void {
    if (this.named('gold').children.some(arrow => arrow.active)) super.checkWin();
    else this.#giveUp();
  }
  async #giveUp() {
    if (this.state === 'over') return;
    this.state = 'over';
    await this.wait(1.5);
    await this.tell('none');
    this.fail();
  }

  protected override async loseAnim() {
    await this.tell('lose');
    this.playAnimation('human2', 'strikes', false);
    this.playAnimation('mainSk', 'flies', false);
    await this.wait(BLOW_SECONDS);
    this.playRemoteSound(AUDIO_URL.HIT);
    await this.wait(1);
  }
}
