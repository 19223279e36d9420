// A room for one level: opens it, listens to how it ends, and counts what it leaves behind.
// The same in Node and in a browser; only who moves the clock and the finger differs.

import { assets } from '../engine/assets.ts';
import type { Component } from '../engine/component.ts';
import { Node } from '../engine/node.ts';
import { componentClass, type NodeData, Prefab } from '../engine/prefab.ts';
import { stage } from '../engine/stage.ts';
import { BlockInput } from '../engine/touch.ts';
import { levelEvents } from '../game/common/levelEvents.ts';
import { TOOL } from './sight.ts';

export type Outcome = 'won' | 'lost' | 'offered a revive';

export interface Room {
  readonly level: Node;
  /** The level's own component. */
  readonly component: Component & { readonly takesTouches?: boolean };
  outcome(): Outcome | undefined;
  revive(): Promise<void> | void;
  /** Results so far: a level tells one, and one more after each revive. */
  results(): number;
  /** How it was lost the first time, if it was. */
  firstLoss(): Outcome | undefined;
  leave(): void;
}

/** Where the game's own buttons lie on a short phone: nothing that a player needs may be beneath them. */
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
  let outcome: Outcome | undefined;
  let results = 0;
  let firstLoss: Outcome | undefined;
  let back: (() => void) | undefined;
  const room = {};
  levelEvents.on(
    'game_success2',
    () => {
      outcome = 'won';
      results++;
    },
    room,
  );
  levelEvents.on(
    'levelFailEvent',
    (_text, revive) => {
      outcome = revive ? 'offered a revive' : 'lost';
      back = revive;
      firstLoss ??= outcome;
      results++;
    },
    room,
  );
  stage.root.add(level);
  const tools = addTools();
  const type = prefab.data.components![0]!.type;
  return {
    level,
    component: level.get(componentClass(type)!)!,
    outcome: () => outcome,
    results: () => results,
    firstLoss: () => firstLoss,
    revive() {
      if (!back) throw new Error('nobody offers a revive');
      const act = back;
      [back, outcome] = [undefined, undefined];
      act();
    },
    leave() {
      levelEvents.off('game_success2', undefined, room);
      levelEvents.off('levelFailEvent', undefined, room);
      level.destroy();
      tools.destroy();
    },
  };
}
