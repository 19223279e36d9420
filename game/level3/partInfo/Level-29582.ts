import type { NodeName } from '../../common/scene.ts';
import type { ToolMotion } from '../../stagecraft/toolWork.ts';
import type scene from './Level-29582.scene.ts';
import { given, PartInfoLevelBase, trap } from './PartInfoLevelBase.ts';

type Name = NodeName<typeof scene>;
const [WORKER, WINDOW, FIRE, QUILT] = [6, 7, 8, 11];
/** Degrees of the ice, and how much warmer each part makes it. */
const COLD = -18;
const WARMER = 3;
/** A deed without a tool, and how long he has spoken when a piece melts. */
const [DEED_SECONDS, MELTS_AFTER] = [1, 0.8];

/** With every part a piece of ice melts. A quilt keeps it cold, and cold water freezes. */
export default class Level29582 extends PartInfoLevelBase<typeof scene> {
  protected override readonly boxes = {
    switchBox: { id: 3 },
    workerBox: { ...given(WORKER), lifted: () => this.hide('workerSk'), putBack: () => this.show('workerSk') },
    windowBox: { id: WINDOW, hides: ['chuang'], brings: ['kaichuang'] },
    kettle1Box: { onto: 'huo', when: () => this.completed.has(FIRE), brings: ['kettle2Box'] },
    quiltBox: trap(QUILT),
  } as const;

  /** Pieces of ice. The last one comes back with a trap, until that is taken back. */
  melted = 0;

  #melt(pieces: number) {
    this.melted = Math.max(0, this.melted + pieces);
    for (const [i, piece] of this.at('iceRoot').children.entries()) piece.active = i >= this.melted;
  }

  /** Tools work on the piece that melts next. */
  protected override workWith(tool: Name, place: Name, motion: ToolMotion) {
    const piece = this.at('iceRoot').children[this.melted]!;
    return super.workWith(tool, place === 'mainNode' ? (piece.name as Name) : place, motion);
  }

  protected override async act(id: number) {
    if (!this.partIds.includes(id)) return this.#melt(-1);
    if (!this.row(id)!.works) await this.wait(DEED_SECONDS);
    this.after(MELTS_AFTER, () => this.#melt(1));
  }

  /** It is warmer when he has spoken. */
  protected override checkWin() {
    const done = this.completed.size;
    this.setText('temperatureLbl', `${COLD + WARMER * done}°`);
    for (const [i, degree] of this.at('colorMask').children.entries()) degree.active = i < done;
    super.checkWin();
  }
}
