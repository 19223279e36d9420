import type scene from './Level-25401.scene.ts';
import { MakeoverLevelBase } from './MakeoverLevelBase.ts';

const MORE = ['more1', 'more2', 'more3', 'more4', 'more5'] as const;
const ANY_PLATE = { takes: ['new', ...MORE] } as const;
const GRANDMA = 11;
const BIN = 12;
/** Plates on the first table. */
const FIRST = 6;

/** When everything is eaten, grandma cooks again, until somebody makes her sit down. */
export default class Level25401 extends MakeoverLevelBase<typeof scene> {
  protected override readonly reactions = {
    ...Object.fromEntries(Array.from({ length: GRANDMA - 1 }, (_, i) => [i + 1, ANY_PLATE])),
    [BIN]: ANY_PLATE,
    [GRANDMA]: { takes: MORE, when: () => this.completed.size === GRANDMA - 1 },
  };

  override onAssetLoadedAllFinishHandle(): Promise<void> {
    this.initNodeEvent(this.at('potful'));
    return super.onAssetLoadedAllFinishHandle();
  }

  protected override async itemSound(id: number): Promise<void> {
    await super.itemSound(id);
    if (this.completed.size !== FIRST || this.at('potful').active) return;
    this.show('potful');
    await this.tell('more');
  }
}
