// Joins the files of a figure: its parsed JSON text, its atlas text, and the pages with its pictures.

import type { Texture } from '../picture.ts';
import { type Parts, readAnimation } from './animation.ts';
import { readAtlas } from './atlas.ts';
import { checkShape, untilBroken, withoutStrays } from './broken.ts';
import type { Animation, SkeletonData, Skin } from './data.ts';
import type { AttachmentFile, FigureFile, SkinFile } from './format.ts';
import { readRules } from './rule.ts';
import { readShape, type Shape } from './shape.ts';

const KNOWN = ['skeleton', 'bones', 'slots', 'ik', 'transform', 'path', 'skins', 'events', 'animations'];
const SHAPES = ['region', 'mesh', 'linkedmesh', 'boundingbox', 'point', 'clipping', 'path'];

/** `pages` are in the order of the atlas. Without any the figure moves, but nothing of it is seen. */
export function readSkeleton(whole: FigureFile, atlas = '', pages: readonly Texture[] = []): SkeletonData {
  const left = new Set<string>();
  const leaveOut = (what: string) => {
    if (!left.has(what)) console.warn(`${pages[0]?.address ?? 'a figure'} is shown without ${what}`);
    left.add(what);
  };
  for (const part of Object.keys(whole)) if (!KNOWN.includes(part)) leaveOut(`"${part}"`);
  const file = withoutStrays(whole, leaveOut);

  const skins = readSkins(file, atlas, pages, leaveOut);
  const parts: Parts = {
    file,
    isOld: Number.parseFloat(file.skeleton?.spine ?? (Array.isArray(file.skins) ? '4' : '3')) < 4,
    rules: readRules(file).map(rule => ({
      ...rule,
      apply: untilBroken(rule.apply, why => leaveOut(`the rule "${rule.id}": ${why}`)),
    })),
    shapeOf: (skin, slot, name) => skins.get(skin)?.shapes.get(slot)?.get(name),
    leaveOut,
  };
  const animations: Record<string, Animation> = {};
  for (const [name, animation] of Object.entries(file.animations ?? {})) {
    let read: Animation | undefined;
    // Most levels play a few of many.
    Object.defineProperty(animations, name, {
      enumerable: true,
      get: () => (read ??= readable(name, () => readAnimation(animation, parts), leaveOut)),
    });
  }
  return { bones: file.bones, slots: file.slots ?? [], skins, rules: parts.rules, animations };
}

/** Longer ones are damage. */
const LONGEST_SECONDS = 3600;

/** A broken animation is a still one: whoever waits for its end goes on. */
function readable(name: string, read: () => Animation, leaveOut: (what: string) => void): Animation {
  const tell = (why: string) => leaveOut(`movements of the animation "${name}": ${why}`);
  try {
    const animation = read();
    if (!(animation.seconds <= LONGEST_SECONDS)) throw new Error('they never end');
    return { ...animation, moves: animation.moves.map(move => untilBroken(move, tell)) };
  } catch (error) {
    tell((error as Error).message);
    return { seconds: 0, once: false, moves: [], events: [] };
  }
}

function readSkins(
  file: FigureFile,
  atlas: string,
  pages: readonly Texture[],
  leaveOut: (what: string) => void,
): ReadonlyMap<string, Skin> {
  const skins = file.skins ?? [];
  const list: readonly SkinFile[] = Array.isArray(skins)
    ? skins
    : Object.entries(skins).map(([name, attachments]) => ({ name, attachments }));
  const regions = readAtlas(atlas, pages);
  const made = new Map<AttachmentFile, Shape | undefined>();
  const find = (skin: string, slot: string, name: string) =>
    list.find(other => other.name === skin)?.attachments?.[slot]?.[name];

  const shapeOf = (attachment: AttachmentFile, name: string, slot: string, skin: string): Shape | undefined => {
    if (made.has(attachment)) return made.get(attachment);
    const { type = 'region', parent = attachment.source, skin: ofSkin = skin } = attachment;
    if (!SHAPES.includes(type)) leaveOut(`"${type}" on slots`);
    made.set(attachment, undefined);
    const source = parent ? (find(ofSkin, slot, parent) ?? find('default', slot, parent)) : undefined;
    let shape: Shape | undefined;
    try {
      if (SHAPES.includes(type))
        shape = readShape(attachment, name, regions, source && shapeOf(source, parent!, slot, ofSkin));
      if (shape) checkShape(shape, file.bones.length);
    } catch (error) {
      leaveOut(`"${name}": ${(error as Error).message}`);
      return undefined;
    }
    made.set(attachment, shape);
    if (pages.length > 0 && shape?.kind === 'picture' && !shape.region)
      leaveOut(`"${shape.name}", which its atlas lacks`);
    return shape;
  };

  return new Map(
    list.map(({ name: skin, attachments = {}, bones = [], ik = [], transform = [], path = [] }) => {
      const shapes = Object.entries(attachments ?? {}).map(([slot, named]) => {
        const own = Object.entries(named ?? {}).flatMap(([name, attachment]) => {
          const shape = attachment && shapeOf(attachment, name, slot, skin);
          return shape ? [[name, shape] as const] : [];
        });
        return [slot, new Map(own)] as const;
      });
      const kinds = { ik, transform, path };
      const rules = Object.entries(kinds).flatMap(([kind, names]) => names.map(name => `${kind} ${name}`));
      return [skin, { shapes: new Map(shapes), bones: new Set(bones), rules: new Set(rules) }] as const;
    }),
  );
}
