import { DialogueChoiceLevelBase } from './DialogueChoiceLevelBase.ts';
import type scene from './Level-30916.scene.ts';

/** Where his window ends: in most rooms, in the office and in the gym. */
const [TOP, SILL] = [370, 154];
const SILLS: Readonly<Record<number, number>> = { 2: 116, 5: 12 };

/** A ghost among people: with each she must talk as they do, until one of them is none. */
export default class Level30916 extends DialogueChoiceLevelBase<typeof scene> {
  protected override readonly boxes = {
    longBox_7: { hold: 1, makes: ['coffin', 'moveBox_7'], does: () => this.#unmask() },
    moveBox_7: { id: 7, onto: 'coffin' },
  } as const;

  protected override async showPrologue(): Promise<void> {
    await super.showPrologue();
    await this.glide('ren0', { x: 0 }, 0.5);
    await this.speak('warns');
    await this.glide('ren0', { x: 400 }, 0.5);
  }

  /** Everybody asks in a place of his own. */
  protected override async ask(): Promise<void> {
    const places = this.at('scene').children;
    if (this.curStep > 1)
      await this.changeScene(() => {
        for (const [index, place] of places.entries()) place.active = index === this.curStep - 1;
        this.#fitWindow(SILLS[this.curStep] ?? SILL);
      });
    await super.ask();
  }

  /** He is seen down to the sill of the window that he stands behind. */
  #fitWindow(sill: number): void {
    const pane = this.at('window_box');
    const { y } = pane;
    pane.height = TOP - sill;
    pane.y = (TOP + sill) / 2;
    this.at('ren0').y += y - pane.y;
  }

  async #unmask(): Promise<void> {
    for (const reply of this.buttons) reply.active = false;
    await this.playAnimation('ren7', 'bian', false);
    this.change('ren7', { hides: ['clothes', 'rose'] });
    await this.speak('bian');
    this.hide('ren7');
  }

  protected override chooseRight(): Promise<void> {
    return this.act('kaixin', this.figure('mainRole'));
  }

  protected override chooseWrong(): Promise<void> {
    return this.act('jingya', this.whoSays(`${this.curStep}`));
  }

  protected override async loseAnim(): Promise<void> {
    await this.glide('ren0', { x: 0 }, 0.5);
    this.playAnimation('mainRole', 'jingya');
    this.playAnimation('ren0', 'gongji');
    await this.speak(this.curStep === 7 ? 'lose7' : 'lose');
    this.playAnimation('ren0', 'shengqi');
  }

  protected override async winAnim(): Promise<void> {
    await this.changeScene(() => {
      this.hide('scene', 'window_box');
      this.show('endPage');
    });
    await this.speak('win', 'win2');
    this.suc();
  }
}
