import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type scene from './Level-25824.scene.ts';
import { RenovationLevelBase } from './RenovationLevelBase.ts';

const [SCISSORS, SHIRT, PILLOW, MARKER, HAIR, SHOES, VOICE, DOOR, DIRTY, KICK] = [1, 2, 3, 4, 5, 6, 7, 8, 9, 14];

/** A policeman goes to the gang in disguise. Everything that he needs is in his own room, and most of it is hidden. */
export default class Level25824 extends RenovationLevelBase<typeof scene> {
  protected override readonly boxes = {
    jiandao: { id: SCISSORS, onto: 'nanrenTarget', does: () => this.#cutHair() },
    yigui: { swipe: 'right', brings: ['yiguikai', 'huachenshan'] },
    huachenshan: { id: SHIRT, onto: 'nanrenTarget', does: () => this.#wear('shirt') },
    zhentou: { id: PILLOW, onto: 'nanrenTarget', does: () => this.#wear('belly') },
    lajitong: { swipe: 'left', brings: ['lajidao', 'makebi'] },
    makebi: { id: MARKER, onto: 'nanrenTarget', does: () => this.change('nanren', { shows: ['tattoo'] }) },
    toufa: { id: HAIR, onto: 'nanrenTarget', does: () => this.change('nanren', { shows: ['beard'] }) },
    mabu: { onto: 'zangxie', hides: ['zangxie'], brings: ['pixie'] },
    zangxie: { id: DIRTY, onto: 'nanrenTarget', does: () => this.#wearDirty() },
    pixie: {
      id: SHOES,
      onto: 'nanrenTarget',
      does: () => this.change('nanren', { shows: ['boots'], hides: ['shoes'] }),
    },
    bao: { doubleTap: 'bag', brings: ['bianshengqi'] },
    bianshengqi: { id: VOICE, onto: 'nanrenTarget', does: () => this.change('nanren', { shows: ['horn'] }) },
    men: { id: DOOR, tap: 30, when: () => this.completed.size === DOOR - 1, does: () => this.#knock() },
    jiao: { id: KICK, swipe: 'left', does: () => this.#kick() },
  } as const;

  /** A belly under the shirt is green as well. */
  #wear(what: 'shirt' | 'belly'): void {
    const other = what === 'shirt' ? 'belly' : 'shirt';
    const isBoth = this.figure('nanren').shownAlpha(other) > 0;
    this.change('nanren', { shows: isBoth ? [what, 'round', 'hua'] : [what] });
  }

  #cutHair(): void {
    this.change('nanren', { hides: ['hair', 'hat'] });
    this.show('toufa');
  }

  /** He has shoes now, and nobody cleans them any more. */
  #wearDirty(): void {
    this.change('nanren', { shows: ['boots', 'mud'], hides: ['shoes'] });
    for (const him of ['kicker', 'him'] as const) this.change(him, { shows: ['mud'] });
    this.complete(SHOES);
  }

  /** Nobody opens. */
  async #knock(): Promise<void> {
    await this.changeScene(() => {
      this.hide('shelf', 'props', 'nanren', 'yigui', 'yiguikai', 'men', 'lajitong', 'lajidao');
      this.show('scene2');
    });
    await this.tell('10', '11', '12', '13');
    this.show('jiao');
  }
  async #kick(): Promise<void> {
    await this.playAnimation('kicker', 'kick', false);
    this.playRemoteSound(AUDIO_URL.HIT);
    await tween(this.at('damen')).to(0.5, { x: -420, angle: 70 }, 'quadIn').start().done();
  }

  /** Inside they look at his shoes. */
  protected override async loseAnim(trap?: number): Promise<void> {
    await this.changeScene(() => {
      this.hide('scene2');
      this.show('new_win');
    });
    return super.loseAnim(trap);
  }
  protected override winAnim(): Promise<void> {
    this.hide('scene2');
    return super.winAnim();
  }
}
