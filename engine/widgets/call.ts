// Methods that a prefab binds to a widget, by their names.

import { attempt } from '../errors.ts';
import type { Node } from '../node.ts';
import { componentClass } from '../prefab.ts';

export interface Call {
  /** The node with the component. Left out, it is the nearest one above the widget that has it. */
  readonly node?: Node;
  readonly component: string;
  readonly handler: string;
  /** Handed over after the event: tells apart the widgets that share a handler. */
  readonly data?: string;
}

export function makeCalls(calls: readonly Call[], from: Node, event: unknown): void {
  for (const { node, component, handler, data = '' } of calls) {
    attempt(() => {
      const owner = ownerOf(component, node ?? from, node === undefined);
      const method = owner?.[handler];
      if (typeof method !== 'function') {
        const where = owner ? 'which it does not have' : `but there is no ${component}`;
        throw new Error(`"${from.name}" calls ${handler} of ${component}, ${where}`);
      }
      method.call(owner, event, data);
    });
  }
}

function ownerOf(component: string, node: Node, climb: boolean): Record<string, unknown> | undefined {
  const kind = componentClass(component);
  if (!kind) return undefined;
  for (let at: Node | undefined = node; at; at = climb ? at.parent : undefined) {
    const owner = at.get(kind);
    if (owner) return owner as unknown as Record<string, unknown>;
  }
  return undefined;
}
