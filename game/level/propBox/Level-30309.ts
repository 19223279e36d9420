import type { Node } from '../../../engine/node.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName } from '../../common/scene.ts';
import type { Handling } from '../../stagecraft/uses.ts';
import type { TipId } from '../../stagecraft/ZcTipHelper.ts';
import type { WayTo } from '../../stagecraft/ZovivLevelBase.ts';
import type scene from './Level-30309.scene.ts';
import { VisitorLevelBase, type VisitTable } from './VisitorLevelBase.ts';

const CLUES = 3;
type Name = NodeName<typeof scene>;

/**
 * Nobody says what he wants: three things about a guest tell it, and
 * only then the cook begins. What is called done can't be changed.
 */
export default class Level30309 extends VisitorLevelBase<typeof scene> {
  declare protected readonly table: VisitTable & { readonly names: Readonly<Record<string, string>> };
  protected override readonly loses = { at: 'end' } as const;
  protected override readonly orders = [
    [1, 2, 3, 5, 5, 6, 6, 7, 7, 8, 8],
    [2, 4, 5],
    [2, 3, 4, 5, 6],
    [1, 2, 4, 5, 6, 7, 8],
  ];
  found: string[] = [];
  isMade = false;

  protected override canAdd(): boolean {
    return this.found.length === CLUES && !this.isMade;
  }
  protected override get isReady(): boolean {
    return this.isMade;
  }

  protected override boxOf(node: Node): Handling<Name> {
    const [, clue] = /^clue_(\d_\d)$/.exec(node.name) ?? [];
    if (clue) return { tap: 40, does: () => this.#find(clue, node.name as Name) };
    if (node.name === 'okClickBox')
      return this.inBowl.length > 0
        ? { tap: 40, does: () => this.#finish() }
        : { tap: 40, stays: true, does: () => this.remark('empty') };
    return super.boxOf(node);
  }

  protected override wayTo(step: TipId): WayTo | undefined {
    const clue = [...this.dict.keys()].find(name => /^clue_/.test(name) && this.named(name).live);
    if (clue) return this.wayWith(clue as Name);
    const way = super.wayTo(step);
    return way ?? this.wayWith('okClickBox');
  }

  /** What has been found out is read while the cook speaks. */
  override get overhead(): readonly Node[] {
    return [...super.overhead, this.named('names')];
  }

  /** Nobody is sent to look when all has been found. */
  override remark(line: string, about?: Node): void {
    super.remark(line === 'wait' && this.found.length === CLUES ? 'seen' : line, about);
  }

  #find(clue: string, place: Name): void {
    const { names } = this.table;
    this.found.push(clue);
    this.playRemoteSound(AUDIO_URL.RIGHT);
    this.setText('names', this.found.map(one => `${names[one]}：${this.table.lines![`sees_${one}`]!.text}`).join('\n'));
    this.at('ring').position = this.at(place).position;
    this.show('ring');
    this.after(0.6, () => this.hide('ring'));
    this.tell(`sees_${clue}`);
    if (this.found.length === CLUES) this.show('okClickBox');
  }
  /** Nothing can be added any more: what is missing is a mistake by now. */
  #finish(): void {
    this.isMade = true;
    if (this.inBowl.length < this.orders[this.curStep]!.length) this.tellWrongOrder();
  }

  protected override react(id: number): Promise<void> {
    this.found = [];
    this.isMade = false;
    this.setText('names', '');
    this.setShown(`after_ask_${id}`, false);
    return super.react(id);
  }
}
