import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import { ANYWHERE } from '../../stagecraft/gestures.ts';
import type scene from './Level-26373.scene.ts';
import { MakeOverLevelBase } from './MakeOverLevelBase.ts';

/** White things of this flat are in the kitchen cupboard. */
export default class Level26373 extends MakeOverLevelBase<typeof scene> {
  protected override readonly hitWith = ['lose2'];
  protected override readonly boxes = {
    // The powder before the cupboard shows where it is: it opens for whoever pulls at that, too.
    flour_box: {
      uses: [{ swipe: 'right' } as const, { tap: ANYWHERE }].map(by => ({
        ...by,
        hides: ['chugui', 'fen'] as const,
        brings: ['flourDoor', 'flour'] as const,
      })),
    },
    flour: { id: 5, onto: 'nv' },
  } as const;

  protected override updateChooseView() {
    super.updateChooseView();
    if (this.curStep === 5) this.show('flour_box', 'fen');
  }

  /** Tools are seen at work: the hair dryer nearly blows her away, and she skips until her neighbours knock. */
  protected override async atWork(tool: Node) {
    if (this.curStep > 4) return;
    const isSkipping = this.myChoose.at(-1) === 'tiaosheng';
    if (isSkipping) {
      tool.opacity = 0;
      this.show('sheng');
      this.playAnimation('nv', 'tiaosheng');
    }
    if (this.myChoose.at(-1) === 'ganmian') this.playRemoteSound(AUDIO_URL.HIT);
    if (this.myChoose.at(-1) === 'chuifeng') this.playAnimation('nv', 'fengtong');
    for (const angle of [24, -24, 24, -24, 0]) await tween(tool).to(0.3, { angle }, 'sineInOut').start().done();
    this.hide('sheng');
    this.playAnimation('nv', 'daiji');
  }
}
