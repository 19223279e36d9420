import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { corrected, toPress } from '../../stagecraft/tipWords.ts';
import { AreaPartLevelBase } from './AreaPartLevelBase.ts';
import type scene from './Level-25693.scene.ts';

/** Half a screen: so far the world moves to the right at a swipe. */
const HALF = 376;
const AMBITION = ['shang1', 'shang2', 'shang3'] as const;
/** The steps of the good story. */
const LAST = 10;

/** Taking the poor one at once makes a poor marriage, without a second choice. The rich one has to leave her first. */
export default class Level25693 extends AreaPartLevelBase<typeof scene> {
  protected readonly tipsCatch = [];
  protected override readonly opening = ['start', '17'] as const;
  protected override readonly waitsForTalk = false;
  protected swipe: 'none' | 'bicycle' | 'house' = 'none';

  protected override readonly reactions = {
    2: { brings: ['area_3'], does: () => this.#rich('animation1') },
    3: { brings: ['area_4'], does: () => this.#rich('animation2', 'animation4') },
    4: { brings: ['area_5'], does: () => this.#rich('animation3', 'animation4') },
    5: { brings: ['area_11', 'nvzhuren', 'huadong'], hides: ['new_4'], does: () => this.#leaveHer() },
    7: { takes: AMBITION, brings: ['area_8'], does: () => void this.playAnimation('nanzhu', 'animation2') },
    8: {
      takes: AMBITION,
      brings: ['area_9', 'shop'],
      hides: ['jiufangzi'],
      does: () => void this.playAnimation('nanzhu', 'animation3'),
    },
    9: { takes: AMBITION, brings: ['xinfangzi', 'lingdai', 'huadong'], does: () => void (this.swipe = 'house') },
    11: { does: () => this.#loseHeart() },
    12: { brings: ['area_13', 'jiehunzhao'] },
    13: { brings: ['area_14'], does: () => void this.playAnimation('cj2', 'animation2') },
    14: { brings: ['area_15'], hides: ['new_13'], does: () => void this.playAnimation('cj2', 'animation3') },
    15: { brings: ['area_16'], hides: ['new_14'], does: () => void this.playAnimation('cj2', 'animation4') },
    16: { does: () => this.#starve() },
  } as const;

  protected override readonly boxes = {
    anniu1: { tap: 30, stays: true, harms: true, does: () => this.#choose('poor') },
    anniu2: { for: 1, tap: 30, stays: true, does: () => this.#choose('rich') },
    huadong: {
      uses: [
        { for: 6, swipe: 'right', when: () => this.swipe === 'bicycle', does: () => this.#meetPoor() },
        { for: 10, swipe: 'right', when: () => this.swipe === 'house', does: () => this.finish() },
      ],
    },
  } as const;

  override onLoad(): void {
    super.onLoad();
    this.hide('shelf', 'gold', 'shangjinxin_2', 'anniu1', 'anniu2');
  }

  /** She hears both of them before she chooses. */
  protected override async startAnimation(): Promise<void> {
    this.setTips(this.rows.filter(({ id }) => Number(id) <= LAST));
    await super.startAnimation();
    this.show('anniu1', 'anniu2');
  }

  override onAssetLoadedAllFinishHandle(): Promise<void> {
    this.initNodeEvent(this.at('shangjinxin_2'));
    return super.onAssetLoadedAllFinishHandle();
  }

  /** It ends by what happens, not by an empty tray. */
  protected override check(): void {}

  #choose(who: 'rich' | 'poor'): Promise<void> {
    if (who === 'rich') this.tipHelper!.delete(1);
    else this.tellMistake(this.row(12)!.tips!); // nothing but a new beginning helps
    return this.changeScene(() => {
      this.hide('scene1');
      this.show(
        'shelf',
        'gold',
        ...(who === 'rich' ? (['scene2', 'area_2'] as const) : (['scene3', 'area_12'] as const)),
      );
    }, 0.4);
  }

  // ---- the rich one ------------------------------------------------------------------------------

  #rich(act: 'animation1' | 'animation2' | 'animation3' | 'animation4', hers?: 'animation4'): void {
    this.playAnimation('cj3', act);
    if (hers) this.playAnimation('pa_5', hers);
  }

  #leaveHer(): void {
    this.#rich('animation4');
    this.swipe = 'bicycle';
  }

  /** He has left, and gets another heart. */
  async #loseHeart(): Promise<void> {
    this.hide('huadong');
    await this.mistake('您已游戏失败，不能再拖动真心给富二代', async () => {
      await this.changeScene(() => {
        this.hide('scene2', 'shelf', 'gold');
        this.show('scene4');
      }, 0.4);
      await this.tellFor('11');
    });
  }

  // ---- the poor one ------------------------------------------------------------------------------

  async #meetPoor(): Promise<void> {
    this.hide('gold', 'area_11');
    const come = (['jiufangzi', 'nanzhu', 'zixingche', 'nvzhuren'] as const).map(one => [one, HALF] as const);
    const go = (['cj3', 'new_5', 'che'] as const).map(one => [one, 2 * HALF] as const);
    await Promise.all([...come, ...go].map(([one, far]) => this.glide(one, { x: this.at(one).x + far })));
    this.show('shangjinxin_2', 'area_7');
    this.finishByIndex(6);
  }

  /** He asks to be pulled again. */
  override remarkOn(thing: Node, at: Point): boolean {
    if (thing !== this.at('huadong')) return super.remarkOn(thing, at);
    this.speak(this.swipe === 'house' ? 'house' : 'pull');
    return true;
  }

  protected override async winAnim(): Promise<void> {
    this.tipHelper!.delete(10);
    this.hide('shop', 'new_5', 'shelf');
    this.playAnimation('nanzhu', 'animation4');
    await this.glide('xinfangzi', { x: -90 });
    this.playAnimation('nvzhuren', 'animation3');
    await this.glide('nvzhuren', { x: 0 }, 0.5);
    this.playAnimation('cj3', 'animation5');
    await this.glide('cj3', { x: 230 }, 0.5);
    await this.speak('10', '18');
    await this.suc();
  }

  async #starve(): Promise<void> {
    this.state = 'over';
    this.playAnimation('cj2', 'animation5');
    this.playAnimation('wife', 'animation2');
    await this.wait(4);
    await this.mistake(corrected(toPress('选富二代')));
  }
}
