import type { SlotsOf } from '../../common/scene.ts';
import type scene from './Level-26244.scene.ts';
import { PhotoFixLevelBase } from './PhotoFixLevelBase.ts';

type Somebody = 'nan1Sk' | 'mainSk' | 'nan2Sk';

/** Twelve things make them presentable. The last one is the button that somebody has broken. */
export default class Level26244 extends PhotoFixLevelBase<typeof scene> {
  protected override readonly boxes = {
    touch1Box: { id: 1, does: () => this.change('nan1Sk', { hides: ['nan1shou1'], shows: ['nan1shou2'] }) },
    touch2Box: { id: 2, swipe: 'down', does: () => this.#without('nan1Sk', 'nan1nanzuoduzi') },
    touch3Box: { id: 3, swipe: 'left', does: () => this.#without('nan1Sk', 'nan1zuoyanjing') },
    touch4Box: { id: 4, brings: ['nan1dengmie'] },
    touch5Box: { id: 5, swipe: 'up', does: () => this.#without('mainSk', 'nvtou1') },
    touch6Box: { id: 6, swipe: 'up', does: () => this.change('mainSk', { hides: ['nvyifu1'], shows: ['clothes'] }) },
    touch7Box: { id: 7, swipe: 'down', does: () => this.#without('mainSk', 'nvshou1') },
    touch8Box: { id: 8, swipe: 'down', does: () => this.change('mainSk', { hides: ['nvtui1'], shows: ['shoes'] }) },
    touch9Box: { id: 9, swipe: 'right', does: () => this.#without('mainSk', 'nvqiaopi') },
    touch10Box: { id: 10, does: () => this.#takeHandAway() },
    touch11Box: {
      id: 11,
      does: () => this.change('nan2Sk', { hides: ['nan2youtui1', 'hairy'], shows: ['clothes'] }),
    },
    raw11Box: { id: 12, onto: 'raw12Box', does: () => this.#join() },
    raw12Box: { id: 12, onto: 'raw11Box', does: () => this.#join() },
  } as const;

  #without<Who extends Somebody>(who: Who, slot: SlotsOf<typeof scene, Who>) {
    this.change(who, { hides: [slot] });
  }

  #takeHandAway() {
    this.#without('mainSk', 'nvshou5');
    this.change('nan2Sk', { shows: ['nan2youshou1'] });
  }

  #join() {
    this.hide('raw11Box', 'raw12Box');
    this.show('new_12');
  }

  protected override async winAnim() {
    this.hide('nan1Sk', 'mainSk', 'nan2Sk', 'new_12');
    this.show('nan1', 'nv', 'nan2');
    this.playLevelSound('dance_bgm');
    await this.speak('paused', 'legs');
    this.suc();
  }
}
