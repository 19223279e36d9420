// For prefabs that were made in an editor and name this component. Here the row `loses` of a scene says where a revive leads.

import { Component } from '../../../engine/component.ts';
import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/node.ts';
import { Skeleton } from '../../../engine/skeleton.ts';
import type { TipId, TipRow, ZcTipHelper } from '../../stagecraft/ZcTipHelper.ts';
import { enterNames } from '../level/names.ts';

/** A level's own part in a revive. */
interface RevivableLevel {
  readonly node: Node;
  readonly tipHelper: ZcTipHelper;
  readonly sceneIndex?: number;
  readonly curStep?: number;
  curScore?: number;
  /** The key under which its nodes say that they are done. */
  readonly mIsFinish?: PropertyKey;
  /** Where things that can be dragged belong. */
  readonly nodeDict?: Readonly<Record<string, { readonly startPos?: Point } | undefined>>;
  revive?(): void;
}

interface NodeInfo {
  readonly name: string;
  readonly active: boolean;
  readonly zIndex: number | undefined;
  readonly position: Point;
  readonly mIsFinish: unknown;
  readonly slotList: readonly (readonly [slot: string, alpha: number])[];
}

type Marks = Record<PropertyKey, unknown>;
const marksOf = (node: Node) => node as unknown as Marks;

/** Keeps a level's tips, score and playfield as they are when the first thing goes wrong, for the player who revives. */
export class TipReviveData extends Component {
  levelTS!: RevivableLevel;
  tipHelper!: ZcTipHelper;
  isRecord = false;
  /** The level's tip rows. */
  config: readonly TipRow[] = [];
  sceneIndex = 1;
  stepIndex = 1;
  score = 0;
  readonly delete_ids: TipId[] = [];
  finishTipsData: TipRow[] = [];
  unfinishTipsDataData: TipRow[] = [];
  nodeMap = new Map<string, Node>();
  nodeInfo: NodeInfo[] = [];

  init(level: RevivableLevel): void {
    this.levelTS = level;
    this.tipHelper = level.tipHelper;
    this.nodeMap = this.readAllNode();
  }

  readAllNode(): Map<string, Node> {
    const dict = new Map<string, Node>();
    const game = this.levelTS.node.child('game');
    if (!game) return dict;
    dict.set('game', game);
    enterNames(game, dict);
    return dict;
  }

  /** Only the first one counts, until `clear`. */
  record(rows: readonly TipRow[]): void {
    if (this.isRecord) return;
    this.isRecord = true;
    if (this.config.length === 0) this.config = rows;
    const { sceneIndex = 1, curStep = 1, curScore = 0 } = this.levelTS;
    Object.assign(this, { sceneIndex, stepIndex: curStep, score: curScore });

    const known = new Set(this.delete_ids.map(Number));
    this.delete_ids.push(...this.tipHelper.delete_ids.filter(id => !known.has(Number(id))));
    const done = new Set(this.delete_ids.map(Number));
    const told = rows.filter(row => row.tips);
    this.finishTipsData = told.filter(row => done.has(Number(row.id)));
    this.unfinishTipsDataData = told.filter(row => !done.has(Number(row.id)));

    this.nodeMap = this.readAllNode();
    this.nodeInfo = [...this.nodeMap].map(([name, node]) => this.#infoOf(name, node));
  }

  #infoOf(name: string, node: Node): NodeInfo {
    const { mIsFinish, nodeDict } = this.levelTS;
    const figure = node.get(Skeleton);
    return {
      name,
      active: node.active,
      zIndex: marksOf(node).mIndex as number | undefined,
      position: nodeDict?.[name]?.startPos ?? { x: node.x, y: node.y },
      mIsFinish: mIsFinish && marksOf(node)[mIsFinish],
      slotList: figure?.slots.map(slot => [slot, figure.slotAlpha(slot)] as const) ?? [],
    };
  }

  revive(): void {
    this.levelTS.curScore = this.score;
    this.tipHelper.clearRecordTip();
    this.tipHelper.initWordTip(this.config);
    for (const { id } of this.finishTipsData) this.tipHelper.delete(id);
    for (const info of this.nodeInfo) {
      const node = this.nodeMap.get(info.name);
      if (node?.valid) this.#bringBack(node, info);
    }
  }

  #bringBack(node: Node, { active, zIndex, position, mIsFinish, slotList }: NodeInfo): void {
    Object.assign(node, { active, x: position.x, y: position.y });
    if (this.levelTS.mIsFinish) marksOf(node)[this.levelTS.mIsFinish] = mIsFinish;
    if (zIndex !== undefined) node.siblingIndex = zIndex;
    for (const [slot, alpha] of slotList) this.updataSlot(node.get(Skeleton), slot, alpha);
  }

  clear(): void {
    Object.assign(this, { isRecord: false, sceneIndex: 1, stepIndex: 1 });
    this.finishTipsData = [];
    this.unfinishTipsDataData = [];
    this.nodeInfo = [];
  }

  updataSlot(figure: Skeleton | undefined, slot: string, alpha: number): void {
    figure?.setSlot(slot, alpha);
  }

  /** For the developer at a keyboard. */
  enterKeyInput({ key }: { readonly key: string }): void {
    if (/^[tr]$/i.test(key)) this.levelTS.revive?.();
  }
}
