import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type scene from './Level-31513.scene.ts';
import { PartInfoLevelBase } from './PartInfoLevelBase.ts';

const RUN = 7;
const AWAY = 400;
const toHer = (id: number) => ({ id, onto: 'nvNode' }) as const;

/** Everything he does gets her out of the car for a moment. Money and charms unmask her. */
export default class Level31513 extends PartInfoLevelBase<typeof scene> {
  protected override readonly boxes = {
    barBox: { id: 1, swipe: 'down', brings: ['bar2'] },
    bagBox: toHer(2),
    pocketBox: { swipe: 'up', brings: ['sweetPotatoBox'] },
    sweetPotatoBox: { id: 3, onto: 'nanBox' },
    sleeveBox: { swipe: 'left', brings: ['hairTieBox'] },
    hairTieBox: toHer(4),
    spiderBox: toHer(5),
    boxBox: { tap: 15, brings: ['glove2', 'gasCanBox'] },
    gasCanBox: { id: 6, onto: 'gaugeNode' },
    coverBox: { swipe: 'up', brings: ['holdNode'] },
    nanBox: {
      id: RUN,
      onto: 'holdNode',
      hides: ['holdNode'],
      lifted: () => this.#sit(false),
      putBack: () => this.#sit(true),
    },
    paperMoneyBox: { id: 8, onto: 'nvSeen' },
    charmBox: { id: 9, onto: 'nvSeen' },
  } as const;

  /** The things in his pocket and up his sleeve go where he goes. The steering wheel stays. */
  #sit(isThere: boolean) {
    for (const thing of ['pocketBox', 'sleeveBox', 'sweetPotatoBox', 'hairTieBox'] as const)
      this.at(thing).opacity = isThere ? 255 : 0;
    this.change('nanBox', { [isThere ? 'shows' : 'hides']: ['wheel'] });
    this.setShown('steering', !isThere);
  }

  protected override resume(): void {
    super.resume();
    this.#sit(true); // he may have been in the hand
  }

  protected override initSk(): Promise<void> {
    tween(this.at('road')).to(0, { scale: 1.6 }).to(2.5, { scale: 0.2 }).forever().start();
    return super.initSk();
  }

  protected override async partAnim(id: number) {
    if (!this.partIds.includes(id)) {
      this.swap('nvSk', 'nvSk2');
      return super.partAnim(id);
    }
    await this.tell(`${id}`);
    if (id === RUN) {
      this.putBack('nanBox');
    }
    await this.#shakeOff();
    this.calmDown();
    this.checkWin();
  }

  /** She slides out of the car. Who has nothing left to try may hope that she stays away. */
  async #shakeOff() {
    const { x } = this.at('nvSk');
    this.playRemoteSound(AUDIO_URL.DROP);
    await this.glide('nvSk', { x: x - AWAY }, 0.3);
    this.playAnimation('nvSk', 'animation');
    await this.wait(0.5);
    if (!this.isComplete) await this.glide('nvSk', { x }, 0.3);
  }

  protected override async winAnim() {
    await this.tell('win');
    this.show('winNode');
    await this.tell('win2');
    this.suc();
  }

  protected override async loseAnim() {
    this.playAnimation('nvSk2', 'scratches');
    await this.wait(1);
    this.playRemoteSound(AUDIO_URL.SCRATCH);
    this.show('scratchSk');
    await this.wait(1);
  }
}
