/*
 * Decides who may eat when, and serves the second batch. The reactions look at completed each time
 * they are asked, so spot 2 opens once 3 is done, and grandma's once the other ten are. After a
 * spot's sound, itemSound shows the five further plates if six have been eaten.
 */
import type scene from './Level-25401.scene.ts';
import { RenovationLevelBase } from './RenovationLevelBase.ts';

const MORE = ['more1', 'more2', 'more3', 'more4', 'more5'] as const;
const ANY_PLATE = { takes: ['new', ...MORE] } as const;
const GRANDMA = 11;
const BIN = 12;
/** Who eats only after somebody else has. */
const WAITS_FOR: Readonly<Record<number, number>> = { 1: 9, 2: 3, 3: 4, 4: 5 };
/** Plates on the first table. */
const FIRST = 6;

/** When everything is eaten, grandma cooks again, until somebody makes her sit down. */
export default class Level25401 extends RenovationLevelBase<typeof scene> {
  protected override readonly reactions = {
    ...Object.fromEntries(
      Array.from({ length: GRANDMA - 1 }, (_, i) => {
        // Undefined for 5 to 10, and spreading that adds no condition.
        const first = WAITS_FOR[i + 1];
        return [i + 1, { ...ANY_PLATE, ...(first && { when: () => this.completed.has(first) }) }];
      }),
    ),
    [BIN]: ANY_PLATE,
    [GRANDMA]: { takes: MORE, when: () => this.completed.size === GRANDMA - 1 },
  };

  override onAssetLoadedAllFinishHandle(): Promise<void> {
    this.initNodeEvent(this.at('potful'));
    return super.onAssetLoadedAllFinishHandle();
  }

  protected override async itemSound(id: number): Promise<void> {
    await super.itemSound(id);
    // A potful already on the table is not served or announced again.
    if (this.completed.size !== FIRST || this.at('potful').active) return;
    this.show('potful');
    await this.tell('more');
  }
}
