// A name that is misspelt in a scene or in the code behind it would only show on the screen.

import { readdirSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { expect, test } from 'vitest';
import type { NodeData } from '../../engine/prefab.ts';
import { screenFiles, screenNames } from '../../workshop/screens.ts';
import { findModule } from '../modules.ts';

const files = readdirSync(import.meta.dirname, { recursive: true, encoding: 'utf8' });
const codeOf = (name: string) => {
  const file = files.find(file => basename(file) === `${name}.ts`);
  return file ? readFileSync(join(import.meta.dirname, file), 'utf8') : '';
};

/** The code of a component and of what it is built on; each class has a file of its name. */
async function codeBehind(type: string): Promise<string> {
  if (!codeOf(type)) return ''; // the engine's
  let code = '';
  for (let kind = await findModule(type); kind.name; kind = Object.getPrototypeOf(kind)) code += codeOf(kind.name);
  return code;
}

/** As the game knows them: "a=b" is found under b. */
const namesIn = ({ name, children = [] }: NodeData): string[] => [
  name.split('=')[1] ?? name,
  ...children.flatMap(namesIn),
];

/** The paths in a component's fields, however deep. */
function* pathsIn(value: unknown): Generator<string> {
  if (typeof value !== 'object' || value === null) return;
  if ('node' in value && typeof value.node === 'string') yield value.node;
  else for (const each of Object.values(value)) yield* pathsIn(each);
}
const leadsTo = (root: NodeData, path: string) =>
  path
    .split('/')
    .filter(Boolean)
    .reduce<NodeData | undefined>((at, name) => at?.children?.find(child => child.name === name), root);

async function* faultsIn(node: NodeData, root = node): AsyncGenerator<string> {
  const names = namesIn(node);
  for (const { type, set = {} } of node.components ?? []) {
    for (const [, name] of (await codeBehind(type)).matchAll(/\.(?:named|write)\('(\w+)'/g)) {
      if (!names.includes(name!)) yield `${type} asks for "${name}"`;
    }
    for (const path of pathsIn(set)) if (!leadsTo(root, path)) yield `${type} looks for "${path}", which isn't there`;
    for (const { component, handler } of Object.values(set).flat() as { component?: string; handler?: string }[]) {
      const owner = handler && component && (await findModule(component));
      if (owner && !(handler in owner.prototype)) yield `${component} has no ${handler}`;
    }
  }
  for (const child of node.children ?? []) yield* faultsIn(child, root);
}

test('scenes have all nodes and handlers that are asked for', async () => {
  const faults: string[] = [];
  for (const name of await screenNames()) {
    for await (const fault of faultsIn((await screenFiles(name))!.prefab)) faults.push(`${name}: ${fault}`);
  }
  expect(faults).toEqual([]);
});
