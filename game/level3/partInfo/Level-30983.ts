import { Skeleton } from '../../../engine/skeleton.ts';
import { tween } from '../../../engine/tween.ts';
import { shuffle } from '../../common/LevelUtils.ts';
import { LEVEL_WIDTH } from '../../common/window.ts';
import type scene from './Level-30983.scene.ts';
import { given, PartInfoLevelBase } from './PartInfoLevelBase.ts';

const [RULER, PAPER, SHUTTLECOCK] = [1, 2, 5];
/** Some of it stands so near to the queue that it has to be carried a little. */
const carried = (id: number) => ({ ...given(id), beyond: 50 }) as const;

/** With each thing that he shows them one or two of the queue remember something better to do. The vendor is the last to run. */
export default class Level30983 extends PartInfoLevelBase<typeof scene> {
  protected override readonly boxes = {
    flexibleRulerBox: carried(RULER),
    paperBox: carried(PAPER),
    masterBox: { ...carried(3), ...this.drawn('master'), brings: ['masterSk'] },
    spearBox: { ...carried(4), ...this.drawn('mainSk', 'wuqi') },
    shuttlecockBox: { ...carried(SHUTTLECOCK), onto: 'heroNode' },
    mirrorBox: carried(6),
    beadBox: carried(7),
    hammerBox: carried(8),
    knifeBox: carried(9),
    windowBox: { doubleTap: 'window', brings: ['chair', 'master', 'masterBox'] },
    pocketBox: { doubleTap: 'pocket', hides: ['bead'], brings: ['beadBox'], does: () => this.follow('emptied') },
  } as const;

  /** Those who have just lost their courage. */
  leavers: string[] = [];

  protected override async act(id: number) {
    const customers = this.at('humanRoot').children.filter(({ active }) => active);
    const here = [...shuffle(customers), this.at('bossSk')];
    this.leavers = here.slice(0, id === RULER || id === PAPER ? 2 : 1).map(({ name }) => name);
    for (const who of here) who.get(Skeleton)!.play(this.leavers.includes(who.name) ? 'caught' : 'stays', true);
    await this.wait(0.8);
  }

  protected override async checkWin() {
    const humans = [...this.at('humanRoot').children, this.at('bossSk')];
    const leave = humans
      .filter(({ name }) => this.leavers.includes(name))
      .map(async who => {
        who.get(Skeleton)!.play('flees', true);
        await tween(who)
          .by(0.7, { x: who.x >= 0 ? LEVEL_WIDTH : -LEVEL_WIDTH })
          .start()
          .done();
        who.active = false;
      });
    await Promise.all(leave);
    this.leavers = [];
    this.hide('masterSk');
    for (const who of humans) who.get(Skeleton)!.play('animation', true);
    if (!this.at('humanRoot').children.some(({ active }) => active)) this.follow('alone');
    super.checkWin();
  }

  /** At the counter he is as small as everybody was there. */
  protected override async winAnim() {
    tween(this.at('mainSk')).to(1.2, { x: -70, y: -95, scaleX: 0.5, scaleY: 0.5 }).start();
    await super.winAnim();
  }
}
