/*
 * Stages a chat on a sleeping man's phone, from the ringing to the moment he is shaken awake. The
 * opening state is set before the base class gets ready, and the prologue then swaps the ringing
 * phone for the chat and puts a phone in her hand. Right and wrong replies are answered by her
 * figure alone. The double tap on the dream runs the waking, and the win scene follows with him
 * awake.
 */
import { tween } from '../../../engine/tween.ts';
import { ChatReplyLevel } from './ChatReplyLevel.ts';
import type scene from './Level-27151.scene.ts';

/** She answers her sleeping friend's phone, and reads numbers aloud until one of them is a sum. */
export default class Level27151 extends ChatReplyLevel<typeof scene> {
  /**
   * The values are act names of her figure in the scene, so a rename there has to be made here
   * too.
   */
  protected override readonly acts = { idle: 'daiji', talk: 'shuohua', hit: 'shengqi' };
  /**
   * Id 9 is the ninth step, the one with a deed in the scene. The arrow function keeps this bound
   * to the level when the box calls it.
   */
  protected override readonly boxes = {
    qipao_box: { id: 9, doubleTap: 'dream', does: () => this.#wake() },
  } as const;

  /** His phone rings, and she takes it. */
  override onLevelReady(): void {
    // The scene starts with the chat visible and the phone hidden, so both are turned round before
    // the ringing.
    this.hide('chat');
    this.show('shouji');
    // Her hand is empty while the phone still rings; the prologue gives the slot back.
    this.change('nv', { hides: ['phone'] });
    // Comes last, so that whatever the base class starts finds the stage already set.
    super.onLevelReady();
  }
  protected override async showPrologue(): Promise<void> {
    await this.wait(0.5);
    this.playLevelSound('ding');
    const rocks = tween(this.at('shouji'));
    // Four turns of 0.15 seconds make 0.6 in all. The phone ends tilted at 15 degrees, which does
    // not show because it is hidden right after.
    for (const angle of [-15, 15, -15, 15]) rocks.to(0.15, { angle });
    // Without this wait the chat would open over a phone that is still rocking.
    await rocks.start().done();
    this.hide('shouji');
    this.show('chat');
    this.change('nv', { shows: ['phone'] });
  }

  async #wake(): Promise<void> {
    // Not awaited: the bubble bursts in 0.15 seconds, while her knock takes 0.8.
    tween(this.at('paopao')).to(0.15, { scale: 1.4, opacity: 0 }).start();
    this.playAnimation('nan', 'beida');
    // The one wait in here, so the deed lasts as long as her knock; his shaking runs beside it.
    await this.playAnimation('nv', 'da', false);
    this.playAnimation('nv', 'qi');
  }

  protected override chooseRight(): Promise<void> {
    // Handing back the promise lets the caller wait until the nod is over.
    return this.act('nod', this.figure('nv'));
  }
  protected override chooseWrong(): Promise<void> {
    return this.act('shengqi', this.figure('nv'));
  }

  protected override async winAnim(): Promise<void> {
    // Started before the talk, so that he is no longer asleep when he speaks the first line.
    this.playAnimation('nan', 'xing');
    await this.speak('win', 'win2', 'win3', 'win4');
    // Success is reported after the friend's last message, or the ending would cut the talk short.
    this.suc();
  }
}
