import { changeScenery, followLine } from '../../stagecraft/cues.ts';
import { EscapeLevelBase } from './EscapeLevelBase.ts';
import type scene from './Level-29097.scene.ts';

const [START, DOOR, OUT] = [40, 230, 560];

/** What is done stays seen. He goes to the door on tiptoe, and whoever still hears him says so. */
export default class Level29097 extends EscapeLevelBase<typeof scene> {
  protected override readonly boxes = {
    you: { id: 11, onto: 'men1' },
    naozhong: { id: 12, hold: 1, stays: true },
    zhentou: { id: 13, onto: 'beizi1', does: () => changeScenery(this.dict, '13') },
    naizui: { id: 21, onto: 'lan', does: () => changeScenery(this.dict, '21') },
    yazi: { id: 22, swipe: 'left', does: () => changeScenery(this.dict, '22') },
    tanzi: { id: 31, onto: 'shafa', does: () => changeScenery(this.dict, '31') },
    tuoxie: { id: 32, onto: 'nan' },
    dianshi: { id: 33, tap: 30, stays: true },
    gutou: { id: 41, onto: 'gou', does: () => followLine(this.dict, '41') },
    yugan: { id: 42, tap: 30, does: () => this.updataSlot('nan', 'gan', 1) },
  } as const;

  protected async pursue(isSafe: boolean): Promise<void> {
    this.playAnimation('nan', 'zou');
    await this.glide('nan', { x: DOOR }, 0.9);
    if (isSafe) await this.glide('nan', { x: OUT }, 0.8);
    else {
      this.playAnimation('nan', 'jing');
      await this.tell(`caught${this.curStep}`);
    }
  }

  protected override nextScene(): void {
    super.nextScene();
    this.at('nan').x = START;
    this.playAnimation('nan', 'animation');
  }

  protected override async winAnim(): Promise<void> {
    this.state = 'over';
    await this.showTransition(() => {
      this.hide('scene4', 'nan');
      this.show('waimian');
    });
    await this.tell('10002', 'win2', 'win3');
    this.suc();
  }
}
