import type scene from './Level-27246.scene.ts';
import { SceneScoreLevelBase } from './SceneScoreLevelBase.ts';

const FACES = { 1: 'jingya', 2: 'wet', 7: 'jingya' } as const;
const STEPS = [1, 2, 3, 4, 5, 6, 7, 8] as const;

/** Everything that is put right behind her back was her own idea. Those who watch her see it all, and can be asked. */
export default class Level27246 extends SceneScoreLevelBase<typeof scene> {
  protected override readonly boxes = {
    ipad: {
      doubleTap: 'ipad',
      stays: true,
      does: () => void this.tell(`wish_${STEPS.find(step => !this.isDone(step))}`),
    },
    chatou: { id: 1, swipe: 'down', hides: ['spark'] },
    window: {
      doubleTap: 'window',
      brings: ['window2', 'nan2', 'window_shuiqiang'],
      does: () => void this.playAnimation('nan2', 'animation2'),
    },
    window_shuiqiang: { id: 2, onto: 'fire_box', hides: ['huo', 'candle'] },
    bigui1: { swipe: 'right', brings: ['shisan'] },
    huaban2: { id: 3, onto: 'shisan', brings: ['huaban3'] },
    gangling: { id: 4, onto: 'floor_box', brings: ['gangling2'] },
    banana: { id: 5, onto: 'bin' },
    knife: { id: 6, onto: 'shisan', brings: ['knife3'] },
    yizi: { id: 7, swipe: 'sideways', does: () => void this.glide('nv', { y: -560 }) },
    shirt: { id: 8, swipe: 'any' },
  } as const;

  protected override takeStep(id: number) {
    this.playAnimation('nv', FACES[id as keyof typeof FACES] ?? 'proud');
    super.takeStep(id);
  }

  protected override async sayStep(id: number) {
    await super.sayStep(id);
    if (id === this.latest) this.playAnimation('nv', 'normal');
  }

  protected override async winAnim() {
    this.hide('door_close', 'dianzi');
    this.show('door_open', 'dianzi2');
    await this.speak('10002');
    this.show('nan1');
    this.glide('nv', { x: -110 });
    this.playAnimation('nv', 'jingya');
    await this.speak('win');
    this.suc();
  }
}
