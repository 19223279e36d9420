// Methods that a prefab binds to a widget, by their names.

import type { Component } from '../component.ts';
import { attempt } from '../errors.ts';
import { Node } from '../node.ts';
import { componentClass } from '../prefab.ts';

export interface Call {
  /** The component's node, or its path in the prefab. Left out, it is the nearest one above the widget that has it. */
  readonly node?: Node | { readonly node: string };
  readonly component: string;
  readonly handler: string;
  /** Handed over after the event: tells apart the widgets that share a handler. */
  readonly data?: string;
}

/** The first thing found on the way from a node up to the root. */
function above<T>(node: Node, look: (node: Node) => T | undefined): T | undefined {
  for (let at: Node | undefined = node; at; at = at.parent) {
    const found = look(at);
    if (found) return found;
  }
  return undefined;
}

function ownerOf({ node, component }: Call, widget: Node): Component | undefined {
  const kind = componentClass(component);
  if (!kind) return undefined;
  if (!node) return above(widget, at => at.get(kind));
  // A copy of the widget finds the node beside it, not the original's.
  const named = node instanceof Node ? node : above(widget, at => at.find(node.node));
  return named?.get(kind);
}

export function makeCalls(calls: readonly Call[], widget: Node, event: unknown): void {
  for (const call of calls) {
    attempt(() => {
      const owner = ownerOf(call, widget) as Record<string, unknown> | undefined;
      const method = owner?.[call.handler];
      if (typeof method !== 'function') {
        throw new Error(`"${widget.name}" calls ${call.handler} of ${call.component}, which nobody there has`);
      }
      method.call(owner, event, call.data ?? '');
    });
  }
}
