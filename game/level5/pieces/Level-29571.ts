import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import type { NodeName } from '../../common/scene.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import type { Use } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type scene from './Level-29571.scene.ts';
import { PiecesLevelBase } from './PiecesLevelBase.ts';

type Opener = 'lfDrawer' | 'rgDrawer' | 'pull';

/** The things in the drawers and behind the curtain. */
const INSIDE: Readonly<Record<Opener, readonly number[]>> = {
  lfDrawer: [32, 33, 34, 35],
  rgDrawer: [39, 40],
  pull: [43],
};

/** From one corner of a cupboard to the opposite compartment. */
const CUPBOARD = 80;
/** From the top of the window to the dog's place. */
const WINDOW = 130;
/** Before the cupboards. */
const FLOOR = -290;
const DOG = 'piece43';

/** A home in pieces, some of which belong out of sight. */
export default class Level29571 extends PiecesLevelBase<typeof scene> {
  protected readonly closed = new Set<Opener>(['lfDrawer', 'rgDrawer', 'pull']);

  protected override readonly boxes = {
    touchBox_lfDrawer: { for: INSIDE.lfDrawer, swipe: 'down', does: () => this.#open('lfDrawer') },
    touchBox_rgDrawer: { for: INSIDE.rgDrawer, swipe: 'down', does: () => this.#open('rgDrawer') },
    touchBox_pull: { for: INSIDE.pull, swipe: 'down', does: () => this.#open('pull') },
  } as const;

  #open(opener: Opener) {
    this.closed.delete(opener);
    if (opener !== 'pull') this.show(opener);
    else tween(this.named('curtain')).by(0.2, { y: 300 }).set({ active: false }).start();
    this.tell(opener);
  }

  /** Half of itself, and for what belongs in a cupboard anywhere in it. */
  protected override nearFor({ name, width, height, scale }: Node) {
    if (name === DOG) return WINDOW;
    const isSmall = [...INSIDE.lfDrawer, ...INSIDE.rgDrawer].some(id => name === `piece${id}`);
    return Math.max((Math.max(width, height) * scale) / 2, isSmall ? CUPBOARD : 0);
  }

  protected override allows(use: Use<NodeName<typeof scene>>) {
    return super.allows(use) && ![...this.closed].some(opener => INSIDE[opener].includes(use.id!));
  }

  /** A cupboard that is still closed has a line of its own. */
  protected override lineForEarly(step: TipId) {
    return INSIDE.pull.includes(Number(step)) ? undefined : 'shut';
  }

  /** What doesn't belong in a cupboard, or meets a closed one, falls before it. The dog goes back, or pieces would cover him. */
  protected override back(box: Node) {
    const isOn = (name: 'lfDrawer' | 'rgDrawer' | 'touchBox_lfDrawer' | 'touchBox_rgDrawer' | 'curtain') =>
      this.at(name).active && isAt(box.worldMiddle, this.at(name));
    const cupboard = (['lfDrawer', 'rgDrawer'] as const).find(isOn);
    const isShutOut = isOn('touchBox_lfDrawer') || isOn('touchBox_rgDrawer');
    const isHidden = isOn('curtain');
    const home = this.homeOf(box);
    super.back(box);
    if (box.name === DOG) this.moveHome(box, home);
    else if (cupboard || isShutOut) this.moveHome(box, { x: box.x, y: FLOOR });
    if (box.name === DOG) this.tell(isHidden ? 'before' : 'seen');
    else if (cupboard) this.tell(cupboard === 'lfDrawer' ? 'found' : 'lost');
  }

  /** What is offered to the dog lies before him, where it can be seen. */
  override onAssetLoadedAllFinishHandle() {
    this.at(DOG).siblingIndex = 0;
    for (const id of Object.values(INSIDE).flat()) this.dict.get(`trace${id}`)!.active = false;
    super.onAssetLoadedAllFinishHandle();
  }

  /** The curtain falls again, and moves. */
  protected override async ending() {
    const curtain = this.named('curtain');
    curtain.active = true;
    await tween(curtain).by(0.2, { y: -300 }).start().done();
    const { x } = curtain;
    tween(curtain)
      .to(0.15, { x: x + 8 })
      .to(0.15, { x: x - 8 })
      .forever()
      .start();
    await super.ending();
  }
}
