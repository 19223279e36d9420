// Opens a level to be played, and listens to how it ends. The same in Node and in a browser: only the `Hands` differ.

import { assets } from '../engine/assets.ts';
import type { Component } from '../engine/component.ts';
import { Node } from '../engine/node.ts';
import { componentClass, type NodeData, Prefab } from '../engine/prefab.ts';
import { stage } from '../engine/stage.ts';
import { BlockInput } from '../engine/touch.ts';
import { levelEvents } from '../game/common/levelEvents.ts';
import type { ZovivLevelBase } from '../game/stagecraft/ZovivLevelBase.ts';
import { TOOL } from './sight.ts';

export type Outcome = 'won' | 'lost' | 'offered a revive';

/** The public parts of a level that players and judges use. */
type Public =
  | 'dict'
  | 'func_getTips'
  | 'gestureOn'
  | 'isEnd'
  | 'named'
  | 'refuse'
  | 'showsHow'
  | 'soFar'
  | 'takesTouches'
  | 'tipHelper';

/** A level as players and judges see it. Much of this is protected, as nobody else needs it. */
export interface Level extends Component, Pick<ZovivLevelBase, Public> {
  readonly clock: ZovivLevelBase['clock'];
  readonly extraTip: ZovivLevelBase['extraTip'];
  readonly mistakes: ZovivLevelBase['mistakes'];
  readonly table: ZovivLevelBase['table'];
  doable: ZovivLevelBase['doable'];
  follow: ZovivLevelBase['follow'];
  guide: ZovivLevelBase['guide'];
  hear: ZovivLevelBase['hear'];
  moment: ZovivLevelBase['moment'];
  resume: ZovivLevelBase['resume'];
  stepOf: ZovivLevelBase['stepOf'];
  wayTo: ZovivLevelBase['wayTo'];
  // Only some families have these.
  readonly boxes?: object;
  readonly opened?: readonly string[];
  boxOf?(thing: Node): object;
  handedOut?(touched: Node): Node;
}

/** How a level has ended so far. */
interface Ends {
  outcome(): Outcome | undefined;
  /** Results so far: a level tells one, and one more after each revive. */
  results(): number;
  /** The first result that was no win. */
  firstLoss(): Outcome | undefined;
  leave(): void;
}

export interface Room extends Ends {
  readonly level: Node;
  /** The level's own component. */
  readonly component: Level;
  revive(): Promise<void> | void;
}

/** Listens to the results of a level until `leave`. */
export function listenToEnds(): Ends & { goOn(): (() => void) | undefined } {
  let outcome: Outcome | undefined;
  let firstLoss: Outcome | undefined;
  let back: (() => void) | undefined;
  let results = 0;
  const ear = {};
  const end = (how: Outcome, revive?: () => void) => {
    [outcome, back, results] = [how, revive, results + 1];
    if (how !== 'won') firstLoss ??= how;
  };
  levelEvents.on('game_success2', () => end('won'), ear);
  levelEvents.on('levelFailEvent', (_text, revive) => end(revive ? 'offered a revive' : 'lost', revive), ear);
  return {
    outcome: () => outcome,
    results: () => results,
    firstLoss: () => firstLoss,
    /** Forgets the end, and returns the revive that was offered. */
    goOn() {
      const way = back;
      [outcome, back] = [undefined, undefined];
      return way;
    },
    leave() {
      levelEvents.off('game_success2', undefined, ear);
      levelEvents.off('levelFailEvent', undefined, ear);
    },
  };
}

/** The places of the game's own buttons on a short phone: nothing that a player needs may be beneath them. */
export const TOOLS = [
  { x: -303, y: 453, width: 104, height: 104 },
  { x: 303, y: 390, width: 104, height: 232 },
];

function addTools(): Node {
  const tools = stage.root.add(new Node('tools'));
  for (const place of TOOLS) Object.assign(tools.add(new Node(TOOL)), place).put(new BlockInput());
  return tools;
}

export const prefabAddress = (id: number) => `bundle/level/prefab/level/vulko_qiv_level-${id}.json`;

export async function openLevel(id: number): Promise<Room> {
  const prefab = await Prefab.load(await assets.json<NodeData>(prefabAddress(id)), 'bundle/level/');
  const level = prefab.build();
  const { goOn, ...ends } = listenToEnds();
  stage.root.add(level);
  const tools = addTools();
  const type = prefab.data.components![0]!.type;
  return {
    ...ends,
    level,
    component: level.get(componentClass(type)!) as Level,
    revive() {
      const back = goOn();
      if (!back) throw new Error('nobody offers a revive');
      back();
    },
    leave() {
      ends.leave();
      level.destroy();
      tools.destroy();
    },
  };
}
