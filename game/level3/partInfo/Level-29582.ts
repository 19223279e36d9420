import type scene from './Level-29582.scene.ts';
import { given, PartInfoLevelBase, trap } from './PartInfoLevelBase.ts';

const [WORKER, WINDOW, FIRE, HOT_WATER, QUILT, COLD_WATER] = [6, 7, 8, 10, 11, 12];
/** Degrees of the ice, and how much warmer each part makes it. */
const COLD = -18;
const WARMER = 3;

/** With every part a piece of ice melts. A quilt keeps it cold, and cold water freezes. */
export default class Level29582 extends PartInfoLevelBase<typeof scene> {
  protected override readonly boxes = {
    hammerBox: given(1),
    hairDryerBox: given(2),
    switchBox: { id: 3 },
    planerToolBox: given(4),
    saltBox: given(5),
    workerBox: { ...given(WORKER), lifted: () => this.hide('workerSk'), putBack: () => this.show('workerSk') },
    windowBox: { id: WINDOW, hides: ['chuang'], brings: ['kaichuang'] },
    lighterBox: { id: FIRE, onto: 'huo' },
    pepperBox: given(9),
    kettle1Box: {
      uses: [{ onto: 'huo', when: () => this.completed.has(FIRE), brings: ['kettle2Box'] }, trap(COLD_WATER)],
    },
    kettle2Box: given(HOT_WATER),
    quiltBox: trap(QUILT),
  } as const;

  /** A piece that has melted comes back with a trap, until it is taken back. */
  frozenAgain = 0;

  protected override react(id: number) {
    if (!this.partIds.includes(id)) this.frozenAgain = 1;
    this.showProgress();
    super.react(id);
  }

  protected override showProgress() {
    super.showProgress();
    const done = this.completed.size;
    this.setText('temperatureLbl', `${COLD + WARMER * done}°`);
    for (const [i, piece] of this.at('iceRoot').children.entries()) piece.active = i >= done - this.frozenAgain;
    for (const [i, degree] of this.at('colorMask').children.entries()) degree.active = i < done;
  }
}
