/*
 * Runs a level in which gestures uncover hidden things and a find is answered with a pillow blow.
 * The handlers in boxes reveal a thing at once or go through #give and #wipe first. A find passes
 * through found, which lets the base class finish and then starts #hit beside the spoken answer.
 * Finds may overlap, so latest and blows carry the state between them.
 */
import type { Node } from '../../../engine/node.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName } from '../../common/scene.ts';
import { FindTargetsLevelBase } from './FindTargetsLevelBase.ts';
import type scene from './Level-30805.scene.ts';

type Name = NodeName<typeof scene>;

const WIPES = [
  [51, 40],
  [-63, 20],
  [52, 0],
  [-55, -20],
  [60, -40],
  [46, -60],
] as const;
/** So many blows make a mess that he has to explain. */
const MESS = 7;

/** He has an excuse for everything, and she has a pillow. */
export default class Level30805 extends FindTargetsLevelBase<typeof scene> {
  /**
   * Counts blows struck, not finds: a find overtaken by another adds none. It also picks the
   * feather, starting with feather1.
   */
  protected blows = 0;
  protected latest = '';

  protected override readonly boxes = {
    slide3: { swipe: 'up', brings: ['x3'] },
    x3: { onto: 'sheSk', does: () => this.#give() },
    move_8: { onto: 'box_8', does: () => this.#wipe() },
    doublelick9: { doubleTap: 'drawer', brings: ['drawer', 'phone9'] },
    phone9: { tap: 20, does: () => this.reveal('phone') },
  } as const;

  #give() {
    this.reveal('flowers');
    this.find(this.at('flowersArea'));
  }

  async #wipe() {
    const cloth = this.at('bu');
    const { x, y } = cloth;
    cloth.active = true;
    const wiping = tween(cloth);
    // Offsets count from the starting place, not from the last stop: a cloth at (100, 200) goes to
    // (151, 240), then (37, 220).
    for (const [right, up] of WIPES) wiping.to(0.3, { x: x + right, y: y + up });
    await wiping.to(0.1, { scaleX: 0, scaleY: 0 }).start().done();
    this.hide('steam');
    this.playRemoteSound(AUDIO_URL.SUC);
    this.reveal('paw');
  }

  /** His excuse, and her answer. Whoever finds the next thing meanwhile hears only that. */
  protected override async found(name: Name) {
    this.latest = name;
    await super.found(name);
    if (this.isDecided || this.latest !== name) return;
    // Not awaited, so blow and words run together. blows has risen already, as #hit runs at once
    // up to its first await.
    this.#hit();
    await this.speak('10001');
    if (this.blows === MESS) await this.speak('feathers');
  }
  async #hit() {
    this.blows++;
    // Looked up before the waits, so that a later blow can't change which feather this one shows.
    const feather: Node = this.named(`feather${this.blows}`);
    await this.wait(0.1);
    this.playAnimation('sheSk', 'da', false).then(() => this.playAnimation('sheSk', 'animation'));
    await this.wait(0.2);
    feather.active = true;
    this.playRemoteSound(AUDIO_URL.HIT);
    await this.playAnimation('heSk', 'beida', false);
    this.playAnimation('heSk', 'animation');
  }

  protected override async ending() {
    this.playAnimation('sheSk', 'tifei', false).then(() => this.playAnimation('sheSk', 'animation'));
    await this.playAnimation('heSk', 'tifei', false);
    await super.ending();
  }
}
