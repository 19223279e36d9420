import { tween } from '../../../engine/tween.ts';
import type scene from './Level-27166.scene.ts';
import { ToolTrayLevelBase } from './ToolTrayLevelBase.ts';

const [WORK, WON] = [2, 4];
const [RUN_UNITS, FALL_SECONDS] = [750, 0.5];
/** How the heir takes it. */
const FACES = { 2: 'puzzled', 4: 'sorry', 8: 'sorry', 10: 'sly', 13: 'puzzled', 14: 'sly', 16: 'sly' } as const;

/** Yard, walls, roof and tea table of an old house. Lime and water only make the wash for its walls, and bring no points. */
export default class Level27166 extends ToolTrayLevelBase<typeof scene> {
  protected override readonly endsThere = 'won';
  protected override readonly crashes = true;
  protected override readonly watcher = { who: 'owner', faces: FACES } as const;
  protected readonly tools = {
    1: { onto: 'yard_box', rubs: true, shows: ['hay'], hides: ['weeds'] },
    2: { onto: 'yard_box', after: [1], rubs: true, shows: ['heap', 'tuoxie'], hides: ['hay'] },
    3: { onto: 'yard_box', shows: ['car3'] },
    4: { onto: 'yard_box', after: [2, 3], rubs: true, hides: ['heap', 'tuoxie', 'car3'] },
    5: { onto: 'pillar_box', shows: ['zhuzi_new'], hides: ['zhuzi_old'] },
    6: { onto: 'window_box', rubs: true, shows: ['hulu'], hides: ['web'] },
    7: { onto: 'wall_box', shows: ['patch'], hides: ['dong'] },
    8: { onto: 'tub_box', rubs: true, shows: ['lime'] },
    9: { onto: 'tub_box', after: [8], rubs: true },
    10: {
      onto: 'front_box',
      after: [7, 8, 9],
      rubs: true,
      shows: ['fresh'],
      hides: ['old', 'patch'],
    },
    11: { onto: 'roof_box', shows: ['slats'], hides: ['leak'] },
    12: { onto: 'roof_box', after: [11], ruinsBefore: [5], shows: ['tiles'], hides: ['slats'] },
    13: {
      onto: 'desk_box',
      rubs: true,
      shows: ['desk_new', 'chair_new', 'quanjiafu'],
      hides: ['desk_old', 'chair_old'],
    },
    14: { onto: 'desk_box', after: [13], shows: ['tea'] },
    15: { onto: 'yard_box', after: [4], shows: ['pots'] },
    16: { onto: 'house_box', after: [12], shows: ['lanterns'] },
  } as const;

  /** Whoever it belongs to comes into the yard as it is now. */
  protected override updateScene() {
    super.updateScene();
    if (this.sceneIndex !== WON) return;
    this.named('scene').child(`${WORK}`)!.active = true;
    this.hide('owner', 'hulu');
  }

  /** He runs out while the house comes down. */
  protected override showEnd(isWon: boolean) {
    if (isWon) return;
    this.glide('pao', { x: this.at('pao').x + RUN_UNITS }, FALL_SECONDS);
    this.#collapse();
  }
  async #collapse() {
    const stroke = FALL_SECONDS / 4;
    const house = tween(this.at('wei'));
    for (const angle of [2, -3, 4, -5]) house.to(stroke, { angle });
    await house.start().done();
    this.hide('wei');
    this.show('daota');
  }
}
