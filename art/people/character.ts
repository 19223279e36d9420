// People: from a recipe to pictures, bones and tracks.
import { dark, group, type Svg } from '../draw.ts';
import { drawing, type Drawing as ThingDrawing } from '../things/drawing.ts';
import { turned } from './aside.ts';
import {
  assembled,
  type Character,
  type Drawing,
  drawn,
  lazy,
  lazyPicture,
  type Moment,
  type Picture,
  type PlacedAnchor,
  shown,
} from './assemble.ts';
import { type AnchorName, anchorsOf, type Body, bonesOf, type Figure, measure, type Piece } from './body.ts';
import { type OutfitName, shoes, wear } from './clothes.ts';
import { face } from './face.ts';
import type { Cut, Garment } from './garments.ts';
import { hair } from './hair.ts';
import { held } from './held.ts';
import { lacksPhone, loadOf, motionOf, PHONE, phone } from './load.ts';
import { look } from './looks.ts';
import { apply, type Matrix, matrix, times, type XY } from './matrix.ts';
import { posed, tracksOf } from './motion.ts';
import { stanceOf, viewOf } from './poses.ts';
import type { Act, Layer, Recipe } from './recipe.ts';
import { nakedBody, nakedHead } from './skin.ts';

const isBody = (layer: Layer) => 'body' in layer;
const buildOf = (layer: Layer) => ('body' in layer ? layer.body : layer.build);

function piecesOf(m: Figure, layer: Layer, over?: 'bun' | 'buns'): Piece[] {
  if ('body' in layer) return [...nakedBody(m), ...nakedHead(m)];
  if ('hair' in layer) return hair(m, layer.hair, layer);
  if ('face' in layer) return face(m, layer.face, layer);
  if ('wear' in layer) return wear(m, layer.wear, layer);
  if ('shoes' in layer) return shoes(m, layer.shoes, layer);
  if ('look' in layer) return look(m, layer.look, { ...layer, over });
  return held(m, layer.icon, layer);
}

/** Hair that is higher than a head. */
const pinnedUp = (slots: Recipe['slots']) => {
  const styles = Object.values(slots).flatMap(layer => ('hair' in layer && !layer.hidden ? [layer.hair] : []));
  if (styles.includes('palace')) return 'buns';
  return styles.some(style => style === 'bun' || style === 'topknot') ? 'bun' : undefined;
};

const shaded = (svg: Svg, share: number) => svg.replace(/#[0-9a-f]{6}\b/g, colour => dark(colour, share));
/** From before the trunk to behind it. */
const BEHIND = 45;
/** A piece as view, pose and motions want it. From the side the left limbs are the far ones: behind the body, in its shadow. */
function placed(m: Figure, piece: Piece, moving: ReadonlySet<string>): Piece {
  const { bone, z, svg } = piece;
  const { over, under, behind } = m.rig.stance;
  const leg = /^(leg|shin|foot)/.test(bone);
  const hand = /^(hand|finger)/.test(bone);
  if (behind?.test(bone) && !moving.has(`foreArm${bone.slice(-1)}`)) return { ...piece, z: z - BEHIND };
  if (m.side && bone.endsWith('L'))
    return { ...piece, z: leg ? 13 + z / 20 : 11 + z / 100, svg: bone === 'heldL' ? svg : shaded(svg, 0.13) };
  // Forearms that act come before the head (or behind somebody's back), hands before all sleeves.
  if ((hand || /^(foreArm|held)/.test(bone)) && moving.has(`foreArm${bone.slice(-1)}`) && !under)
    return { ...piece, z: m.back ? z - BEHIND : z + (hand && z < 61 ? 25 : 22) };
  if (m.side) return { ...piece, svg: turned(m, piece) };
  if (m.back && z < 20) return { ...piece, z: z + (bone === 'head' ? 70 : 54) }; // capes, veils, wings
  return leg && over && !m.back ? { ...piece, z: z + 12, svg: /leg/.test(bone) ? svg : shaded(svg, 0.1) } : piece;
}

const onLimb = ({ bone }: Piece) => /[LR]$/.test(bone);
/** Pieces of one slot that move together and lie close in depth become one picture, unless skirt and trunk take turns. */
function merged(pieces: readonly Piece[]): Piece[] {
  const list: Piece[] = [];
  for (const piece of [...pieces].sort((a, b) => a.z - b.z)) {
    const limb = onLimb(piece);
    const i = list.findLastIndex(p => p.bone === piece.bone && piece.z - p.z < (limb ? 2 : 20));
    if (i >= 0 && (limb || list.slice(i + 1).every(onLimb))) list[i] = { ...piece, svg: list[i]!.svg + piece.svg };
    else list.push(piece);
  }
  return list;
}

/** A body in its pose, and the spaces that its bones draw in. */
function rigged(body: Body) {
  const m = posed(measure(body));
  const space: Record<string, Matrix> = {};
  for (const [name, bone] of Object.entries(m.rig.bones)) space[name] = bone.matrix;
  const placeOf = (bone: string, point: XY) => {
    const [x, y] = apply(space[bone]!, point);
    return { x, y };
  };
  const bones = bonesOf(m).map(({ name, parent, at }) => ({ name, parent, ...placeOf(name, at) }));
  space.head = times(space.head!, [m.headAt.scale, 0, 0, m.headAt.scale, 0, m.headAt.y]);
  for (const { name, x, y } of bones)
    if (name.startsWith('held')) space[name] = [m.view === 'left' ? -1 : 1, 0, 0, 1, x, y]; // held things stay upright
  return { m, space, bones, placeOf };
}
type Rigged = ReturnType<typeof rigged>;

type Slots = Recipe['slots'];
/** One figure in one pose; `id` tells its bones and pictures from those of other poses. */
export function figure(body: Body, slots: Slots, acts: Recipe['animations'], id: string): Drawing {
  const own = lazy(() => rigged(body));
  const others = new Map<string, Rigged>();
  /** Hangs a layer on the bones of the body's own, whatever build and skin it is for. */
  const rigFor = ({ build = body.build, skin = body.skin }: Pick<Body, 'build' | 'skin'>): Rigged => {
    if (build === body.build && skin === body.skin) return own();
    const key = `${build} ${skin}`;
    const rig = others.get(key) ?? rigged({ ...body, build, skin });
    others.set(key, rig);
    return rig;
  };
  const tracks = Object.fromEntries(
    Object.entries(acts).map(([name, act]) => [
      name,
      lazy(() => tracksOf(own().m, motionOf(act, slots), loadOf(act, slots))),
    ]),
  );

  const pictures = lazy((): Picture[] => {
    const { m, bones } = own();
    // Lower limbs, hands, feet and skirts that no animation moves by themselves are drawn with what they hang on.
    const acting = Object.values(tracks).flatMap(track => Object.keys(track()));
    const moving = new Set(['root', 'body', 'head', 'armL', 'armR', 'legL', 'legR', ...acting]);
    const parents = new Map(bones.map(bone => [bone.name, bone.parent ?? 'root']));
    const carrier = (bone: string): string => (moving.has(bone) ? bone : carrier(parents.get(bone) ?? 'root'));
    const seen = ({ bone, svg }: Piece) =>
      svg !== '' && !m.rig.stance.without?.test(bone) && (moving.has(bone) || !bone.startsWith('finger'));

    const draw = (slot: string, pieces: readonly Piece[], hidden = false, alias = slot, rig = own()): Picture[] => {
      const { m, space } = rig;
      const parts = pieces
        .filter(seen)
        .map(piece => placed(m, piece, moving))
        .map(({ bone, z, svg }) => ({ bone: carrier(bone), z, svg: group(matrix(space[bone]!), svg) }));
      const list = merged(parts);
      const main = list.findLast(p => !onLimb(p)) ?? list[0];
      return list.map((picture, i) => {
        const twins = list.slice(0, i).filter(p => p.bone === picture.bone).length;
        const name = id + (picture === main ? alias : `${alias}@${picture.bone}${twins || ''}`);
        return lazyPicture({ ...picture, name, slot, hidden, bone: id + picture.bone });
      });
    };
    const bare = [
      // A recipe may have a "head" or a "body" of its own.
      ...draw('body', nakedBody(m), false, 'body' in slots ? 'bare body' : 'body'),
      ...draw('head', nakedHead(m), false, 'head' in slots ? 'bare head' : 'head'),
    ];
    const layers = Object.entries(slots).flatMap(([name, layer]) => {
      const rig = rigFor({ build: buildOf(layer), skin: layer.skin });
      return draw(name, piecesOf(rig.m, layer, pinnedUp(slots)), layer.hidden, name, rig);
    });
    return Object.values(slots).some(isBody) ? layers : [...bare, ...layers];
  });

  return {
    root: `${id}root`,
    bones: () => own().bones.map(bone => ({ ...bone, name: id + bone.name, parent: bone.parent && id + bone.parent })),
    anchors: () => {
      const { m, placeOf } = own();
      const all = Object.entries(anchorsOf(m)).map(([name, a]) => [name, { ...a, ...placeOf(a.bone, [a.x, a.y]) }]);
      return Object.fromEntries(all) as Record<AnchorName, PlacedAnchor>;
    },
    pictures,
    tracks: (act: string) =>
      Object.fromEntries(Object.entries(tracks[act]!()).map(([bone, track]) => [id + bone, track])),
  };
}

/** The body in the pose and view that an animation wants. */
function wayOf(body: Body, act: Act): Body {
  const pose = act.pose ?? body.pose ?? 'stand';
  return { ...body, pose, view: viewOf(pose, act.view ?? body.view ?? 'front') };
}
/** Things that belong to a pose or a motion, unless the recipe brings its own. */
function extrasOf({ pose = 'stand', view = 'front' }: Body, slots: Slots, acts: readonly Act[]): Slots {
  const own = Object.values(slots).flatMap(layer => ('look' in layer ? [layer.look] : []));
  const missing = (stanceOf(pose, view).with ?? []).filter(name => !own.includes(name));
  const calls = acts.some(act => lacksPhone(act, slots));
  return { ...Object.fromEntries(missing.map(name => [name, { look: name }])), ...(calls && { [PHONE]: phone }) };
}

export const makeCharacter = <Acts extends string, Names extends string>(
  recipe: Recipe<Acts, Names>,
): Character<Acts> => assembled(recipe, { wayOf, extras: extrasOf, figure });

/** The whole person as one piece of SVG; feet at 0,560. */
export const drawCharacter = ({ body, slots }: Pick<Recipe, 'body' | 'slots'>, moment: Moment = {}): Svg =>
  drawn(makeCharacter({ body, slots, animations: shown(moment) }), moment);

/** Clothes by themselves, as they lie in a shop or on a shelf. */
export const outfit = (name: OutfitName | Garment, cut: Cut = {}): ThingDrawing =>
  drawing(() => drawCharacter({ body: {}, slots: { clothes: { wear: name, ...cut } } }, { hide: ['body', 'head'] }));

/** A hat, a wig, glasses: whatever somebody can wear, by itself. */
export const byItself = (layer: Layer): ThingDrawing =>
  drawing(() => drawCharacter({ body: {}, slots: { it: layer } }, { hide: ['body', 'head'] }));
