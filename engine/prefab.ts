// Trees of nodes as data, and the nodes made from them.

import { assets } from './assets.ts';
import { PolygonCollider } from './collider.ts';
import type { Component } from './component.ts';
import type { SkeletonData } from './figure/data.ts';
import type { FigureFile } from './figure/format.ts';
import { readSkeleton } from './figure/read.ts';
import { Label } from './label.ts';
import type { Look } from './look.ts';
import { Mask } from './mask.ts';
import { Node } from './node.ts';
import type { SpriteFrame, Texture } from './picture.ts';
import { Skeleton } from './skeleton.ts';
import { Sprite } from './sprite.ts';
import { MotionStreak } from './streak.ts';
import { BlockInput } from './touch.ts';

export interface ComponentData {
  readonly type: string;
  readonly enabled?: false;
  /** Fields of the component. A value { node: 'a/b' } stands for the node at that path from the prefab's root. */
  readonly set?: Readonly<Record<string, unknown>>;
}

export interface NodeData extends Partial<Look> {
  readonly name: string;
  readonly active?: false;
  readonly zIndex?: number;
  readonly touchThrough?: true;
  readonly components?: readonly ComponentData[];
  readonly children?: readonly NodeData[];
}

export type ComponentClass = new () => Component;

const classes = new Map<string, ComponentClass>(
  Object.entries({ Sprite, Label, Mask, Skeleton, MotionStreak, PolygonCollider, BlockInput }),
);
let find: (name: string) => Promise<ComponentClass> = name =>
  Promise.reject(new Error(`nobody knows a component "${name}"`));

/** Components that the engine itself offers to prefabs. */
export function offerComponents(offered: Readonly<Record<string, ComponentClass>>): void {
  for (const [name, kind] of Object.entries(offered)) classes.set(name, kind);
}

/** How the code of a component is fetched when a prefab first names it. */
export function findComponentsWith(finder: (name: string) => Promise<ComponentClass>): void {
  find = finder;
}

/** The class behind a module name, once a prefab has brought it in. */
export const componentClass = (name: string) => classes.get(name);

function* componentsIn(data: NodeData): Generator<ComponentData> {
  yield* data.components ?? [];
  for (const child of data.children ?? []) yield* componentsIn(child);
}

/** A prefab with everything that its nodes need before they can be made. */
export class Prefab {
  readonly data: NodeData;
  readonly #textures = new Map<string, Texture>();
  readonly #skeletons = new Map<string, SkeletonData>();

  private constructor(data: NodeData) {
    this.data = data;
  }

  /** Brings in the code and the pictures that the prefab names. `base` is the address that its pictures are relative to. */
  static async load(data: NodeData, base = ''): Promise<Prefab> {
    const prefab = new Prefab(data);
    const parts = [...componentsIn(data)];
    const missing = [...new Set(parts.map(part => part.type))].filter(type => !classes.has(type));
    const fetched = missing.map(async type => void classes.set(type, await assets.during(find(type))));
    const frames = parts.flatMap(part => Object.values(part.set ?? {}).filter(isFrame));
    const textures = [...new Set(frames.map(frame => frame.picture))].map(
      async address => void prefab.#textures.set(address, await assets.texture(`${base}${address}.${assets.pictures}`)),
    );
    const figures = parts.flatMap(part => Object.values(part.set ?? {}).filter(isFigure));
    const skeletons = [...new Set(figures.map(figure => figure.figure))].map(async address => {
      const [json, atlas] = await Promise.all([
        assets.json<FigureFile>(`${base}${address}.json`),
        assets.text(`${base}${address}.atlas`),
      ]);
      const page = await assets.texture(`${base}${address}.${assets.pictures}`);
      prefab.#skeletons.set(address, readSkeleton(json, atlas, [page]));
    });
    await Promise.all([...fetched, ...textures, ...skeletons]);
    return prefab;
  }

  /** A fresh tree. It comes to life when it gets a parent on the stage. */
  build(): Node {
    const nodes = new Map<NodeData, Node>();
    const root = this.#nodes(this.data, nodes);
    for (const [data, node] of nodes) {
      for (const { type, enabled = true, set = {} } of data.components ?? []) {
        const Kind = classes.get(type)!;
        const given = Object.fromEntries(Object.entries(set).map(([name, value]) => [name, this.#value(value, root)]));
        const component = node.put(new Kind(), { given } as Partial<Component>);
        Object.assign(component, given);
        component.enabled = enabled;
      }
    }
    return root;
  }

  #nodes(data: NodeData, made: Map<NodeData, Node>): Node {
    const { name, active = true, components, children = [], ...look } = data;
    const node = new Node(name);
    Object.assign(node, look);
    made.set(data, node);
    for (const child of children) node.add(this.#nodes(child, made));
    node.active = active;
    return node;
  }

  #value(value: unknown, root: Node): unknown {
    if (Array.isArray(value)) return value.map(each => this.#value(each, root));
    if (isNodePath(value)) return value.node === '' ? root : root.find(value.node);
    if (isFigure(value)) return this.#skeletons.get(value.figure);
    if (isFrame(value)) {
      const { picture, ...rest } = value;
      return { texture: this.#textures.get(picture)!, ...rest } satisfies SpriteFrame;
    }
    return value;
  }
}

const has = <K extends string>(value: unknown, key: K): value is Record<K, string> =>
  typeof value === 'object' && value !== null && typeof (value as Record<string, unknown>)[key] === 'string';
const isNodePath = (value: unknown) => has(value, 'node');
const isFrame = (value: unknown): value is { picture: string } & Omit<SpriteFrame, 'texture'> => has(value, 'picture');
const isFigure = (value: unknown) => has(value, 'figure');

/** A copy of a node with everything below it: looks and components, but no listeners, movements or marks. */
export function copy(original: Node): Node {
  const twins = new Map<Node, Node>();
  const made = copyNodes(original, twins);
  for (const [node, twin] of twins) {
    for (const part of node.components) {
      const Kind = part.constructor as ComponentClass & { copied: readonly string[] };
      const component = twin.put(new Kind(), { given: part.given } as Partial<Component>);
      const values = part as unknown as Record<string, unknown>;
      for (const name of [...Object.keys(part.given), ...Kind.copied]) {
        const value = values[name];
        Object.assign(component, { [name]: value instanceof Node ? (twins.get(value) ?? value) : value });
      }
      component.enabled = part.enabled;
    }
  }
  return made;
}

function copyNodes(node: Node, twins: Map<Node, Node>): Node {
  const twin = new Node(node.name);
  twins.set(node, twin);
  const { x, y, scaleX, scaleY, angle, anchorX, anchorY, width, height, opacity, color, zIndex, touchThrough } = node;
  Object.assign(twin, {
    x,
    y,
    scaleX,
    scaleY,
    angle,
    anchorX,
    anchorY,
    width,
    height,
    opacity,
    color,
    zIndex,
    touchThrough,
  });
  for (const child of node.children) if (child.valid) twin.add(copyNodes(child, twins));
  twin.active = node.active;
  return twin;
}
