import type scene from './Level-30319.scene.ts';
import { TrayLevelBase } from './TrayLevelBase.ts';

const [CHEESE, RAT, ELIXIR, SPEAR, DOOR, BODY] = [8, 9, 10, 11, 12, 13];

/** An arrow makes anything better, only not the hero himself: no elixir helps him then. The rat moves to where the cheese is. */
export default class Level30319 extends TrayLevelBase<typeof scene> {
  protected override readonly partInfo = {
    ...Object.fromEntries(Array.from({ length: DOOR }, (_, i) => [i + 1, {}])),
    [SPEAR]: { precondition: [ELIXIR] },
  };
  protected override readonly door = DOOR;
  protected override readonly goals = {
    1: { shows: ['elixirBox'] },
    6: { shows: ['spearBox'] },
    [CHEESE]: { does: () => this.#moves() },
  } as const;

  protected override readonly boxes = {
    elixirBox: {
      id: ELIXIR,
      onto: 'mainNode',
      when: () => !this.received.has(BODY),
      does: () => this.hide('area_13'),
    },
    spearBox: { id: SPEAR, onto: 'mainNode' },
  } as const;

  #moves() {
    if (this.completed.has(RAT)) return;
    this.glide('rat', { x: -20, y: 125 }, 0.6);
    this.at('area_9').position = { x: -15, y: 165 };
  }

  protected override async winAnim() {
    await this.tell('win');
    this.glide('guests', { x: -260, y: 700 }, 1.6);
    await this.tell('win2', 'win3');
    this.suc();
  }
}
