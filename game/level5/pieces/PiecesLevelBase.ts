import { distance } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { random } from '../../../engine/random.ts';
import { tween } from '../../../engine/tween.ts';
import { AUDIO_URL } from '../../common/LevelConstant.ts';
import type { NodeName, Scene } from '../../common/scene.ts';
import { changeScenery } from '../../stagecraft/cues.ts';
import { StepLevel, type StepRow, type StepTable } from '../../stagecraft/StepLevel.ts';
import { isAt } from '../../stagecraft/shapes.ts';
import { type Handling, type Use, usesOf } from '../../stagecraft/uses.ts';

/** A piece, and what has to be in place before it. */
export interface PieceRow extends StepRow {
  readonly needs?: readonly number[];
  /** All that look like this one, and itself: each fits where any of them belongs. */
  readonly twins?: readonly number[];
}
export interface PieceTable extends StepTable {
  readonly rows: readonly PieceRow[];
  /** A piece that is let go at this place doesn't only lie about: it is answered. */
  readonly answers?: string;
}

/** A piece counts as in its place when the middles are so near. */
const NEAR = 60;
const SETTLE_SECONDS = 0.15;
/** A piece that fits nowhere turns away by so many degrees, and lies askew until it is taken again. */
const ASKEW = [10, 20] as const;
const PIECE = /^piece(\d+)$/;

/**
 * A picture or a thing has come apart, and its pieces lie about. "piece3" belongs on "slot3"; dropped elsewhere it stays there.
 * With piece 3, "before_3" goes, "after_3" comes, and the line "3" is said; "half" comes in the middle, "win" at the end.
 */
export class PiecesLevelBase<S extends Scene = Scene> extends StepLevel<S> {
  declare protected readonly table: PieceTable;
  protected override readonly talkLocks = false;
  get #pieces(): readonly PieceRow[] {
    return this.rows.filter(({ id }) => this.dict.has(`piece${id}`));
  }

  override onAssetLoadedAllFinishHandle(): void {
    this.initTips();
    this.initNodeEvent(this.named('boxes'));
    this.initNodeEvent(this.named('pieces'));
    this.state = 'waitTouch';
    this.tell('start', 'start_2');
  }

  protected override boxOf(node: Node): Handling<NodeName<S>> {
    const id = Number(PIECE.exec(node.name)?.[1]);
    if (!id) return super.boxOf(node);
    const { twins = [id] } = this.row(id) as PieceRow;
    const places = twins.filter(twin => this.dict.has(`slot${twin}`));
    return {
      uses: places.map(twin => ({ id: twin, onto: `slot${twin}` as NodeName<S>, within: this.nearFor(node) })),
      lifted: () => void tween(node).to(SETTLE_SECONDS, { angle: 0 }).start(),
    };
  }

  /** So near to its place a piece counts as in it. */
  protected nearFor(_piece: Node): number {
    return NEAR;
  }
  /** A piece that fits nowhere stays where it was let go, unless it sticks to something. */
  protected sticks(_piece: Node): boolean {
    return false;
  }

  protected override comesFirst(step: number | string): readonly number[] {
    const { needs = [] } = (this.row(step) ?? {}) as Partial<PieceRow>;
    return needs.filter(id => !this.completed.has(id));
  }
  protected override allows(use: Use<NodeName<S>>): boolean {
    return super.allows(use) && (use.id === undefined || this.comesFirst(use.id).length === 0);
  }

  /** A piece is in its place. */
  protected override async react(id: number): Promise<void> {
    this.playRemoteSound(AUDIO_URL.SUC);
    const slot = this.named(`slot${id}`);
    const { scale } = slot;
    Object.assign(slot, { active: true, scale: scale * 1.15 });
    tween(slot).to(SETTLE_SECONDS, { scaleX: scale, scaleY: scale }).start();
    changeScenery(this.dict, `${id}`);
    const all = this.#pieces.filter(row => this.dict.has(`slot${row.id}`));
    const done = all.filter(row => this.completed.has(Number(row.id))).length;
    const told = this.tell(`${id}`, `${id}_2`);
    if (done === Math.ceil(all.length / 2)) this.tell('half');
    this.#takeWaiting(id);
    await told;
  }

  /** Pieces that were laid right too early settle with the last one that they needed. */
  #takeWaiting(under: number): void {
    const isReady = (id: number) => {
      const { needs = [] } = this.row(id) as PieceRow;
      return needs.includes(under) && !this.completed.has(id) && this.comesFirst(id).length === 0;
    };
    for (const { id, twins = [Number(id)] } of this.#pieces) {
      const piece = this.named(`piece${id}`);
      const isOn = (slot?: Node) => slot && distance(piece.worldMiddle, slot.worldMiddle) < this.nearFor(piece);
      const place = twins.find(twin => isReady(twin) && isOn(this.dict.get(`slot${twin}`)));
      if (!piece.live || place === undefined) continue;
      piece.active = false;
      this.takeStep(place);
    }
  }

  protected override ending(): Promise<void> {
    return this.tell('win', 'win_2', 'win_3');
  }

  /** Tells of a piece that lies right, but before those that belong under it. */
  #tellWhatIsMissing(piece: Node): void {
    const isThere = ({ onto }: Use) =>
      onto !== undefined && distance(piece.worldMiddle, this.named(onto).worldMiddle) < this.nearFor(piece);
    const early = usesOf(this.boxOf(piece)).find(use => isThere(use) && this.comesFirst(use.id!).length > 0);
    if (early) this.tellEarly(early.id!, piece.worldMiddle);
    else if (this.#isOnLid(piece) || this.#isTried(piece)) this.refuse(piece, piece.worldMiddle);
  }
  /** Where the scene names a place for its `answers`, a piece that was let go there doesn't only lie about. */
  #isTried(piece: Node): boolean {
    const place = this.dict.get(this.table.answers ?? '');
    return place?.live === true && place !== piece && !this.sticks(piece) && isAt(piece.worldMiddle, place);
  }
  /** Something that is still closed takes nothing. */
  #isOnLid(piece: Node): boolean {
    return [...this.dict].some(([name, node]) => /^touchBox_/.test(name) && node.live && isAt(piece.worldMiddle, node));
  }

  protected override back(box: Node): void {
    if (PIECE.test(box.name)) this.#tellWhatIsMissing(box);
    if (!PIECE.test(box.name) || this.sticks(box)) {
      super.back(box);
      return;
    }
    this.leaveThere(box);
    const turn = ASKEW[0] + Math.floor(random() * (ASKEW[1] - ASKEW[0] + 1));
    tween(box)
      .by(SETTLE_SECONDS, { angle: random() < 0.5 ? -turn : turn })
      .start();
  }
}
